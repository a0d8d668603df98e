#pragma once
#include "formatotabla.h"

class VCMapCaja;

// Find the stored table or field that a table or field in a new version of a project continues. The server, which has the
// records, uses these functions. So does all code that warns before records are lost. If the origin of a table or field is
// known, nothing is guessed (boxes/historiatablas.h).

// True: only a table or field with the same origin can be an earlier version of this one.
inline bool EsOrigenConocido(QString const &szOrigen) { return szOrigen.contains(QLatin1Char('@')); }

inline bool MismoFormato(VCFormatoCampo const &a, VCFormatoCampo const &b)
{
    return a.eTipo == b.eTipo && a.nLongitud == b.nLongitud && a.nDecimales == b.nDecimales && a.bSigno == b.bSigno;
}

// Returns for each field in the new version of a table the old field whose values it gets, or -1. This is the field with
// the same origin. If the new field's origin isn't known, it can also be an unused field with the same identifier, with the
// same name and type, or with the same place and format.
QVector<int> GetCamposDeOrigen(VCFormatoTabla const &vieja, VCFormatoTabla const &nueva);

// Returns true if all values of the old field certainly fit into the new one.
bool CabenTodos(VCFormatoCampo const &viejo, VCFormatoCampo const &nuevo);

struct VCTablaDeCaja {
    QString szCaja;
    VCIdentificadorPrimario id;
    QExplicitlySharedDataPointer<VCFormatoTabla const> pFormato;
};
using VCTablasDeCajas = QVector<VCTablaDeCaja>;
VCTablasDeCajas GetTablasGuardables(VCMapCaja const &caja);     // tables that a server stores

// Returns for each new table the old one whose records it gets, or -1. This is the table with the same origin. If the new
// table's origin isn't known, it can also be an unused table with the same identifier, or a deleted one with the same name.
// In another box, a deleted table must have the same identifier and name.
QVector<int> GetTablasDeOrigen(VCTablasDeCajas const &viejas, VCTablasDeCajas const &nuevas);
