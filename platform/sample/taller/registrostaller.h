#pragma once
#include <QPair>
#include <QVariant>
#include <QVector>

// The records of the workshop. They are computed, so that they are always the same and tests know what to expect. Values
// don't include codes: the server assigns them, beginning with 1; for vehicles, with 1 for each client.
using VCValoresTaller = QVector<QPair<char const *, QVariant>>;              // by field

struct VCTablaTaller
{
    char const *pszTabla;
    int nRegistros;
    VCValoresTaller (*pRegistro)(int n);                                     // n begins with 1
};
QVector<VCTablaTaller> const &GetTablasTaller();                             // masters come before the tables that point to them
