#pragma once
#include <QPair>
#include <QVariant>
#include <QVector>

// The workshop's records, made by rule: always the same ones, so that whoever looks at them can say what must be there.
// Codes are not among the values, for the server gives them, from 1 on; a vehicle's within its client.
using VCValoresTaller = QVector<QPair<char const *, QVariant>>;              // by field

struct VCTablaTaller
{
    char const *pszTabla;
    int nRegistros;
    VCValoresTaller (*pRegistro)(int n);                                     // n from 1 on
};
QVector<VCTablaTaller> const &GetTablasTaller();                             // masters before those that point to them
