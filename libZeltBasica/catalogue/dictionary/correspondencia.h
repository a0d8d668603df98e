#pragma once
#include "formatotabla.h"

class VCMapCaja;

// Which stored table and field a new version continues: the server, which holds the records, and all who are about to leave
// some behind go by this. Where the project knows what became of them nothing is guessed (boxes/historiatablas.h).

// Only one of that origin is the same thing.
inline bool EsOrigenConocido(QString const &szOrigen) { return szOrigen.contains(QLatin1Char('@')); }

inline bool MismoFormato(VCFormatoCampo const &a, VCFormatoCampo const &b)
{
    return a.eTipo == b.eTipo && a.nLongitud == b.nLongitud && a.nDecimales == b.nDecimales && a.bSigno == b.bSigno;
}

// For each field of a table's new version, the old one whose values it gets, or -1. To one without a known origin a field that
// nobody else continues is given: of the same identifier, of the same name and type, or of that place and format.
QVector<int> GetCamposDeOrigen(VCFormatoTabla const &vieja, VCFormatoTabla const &nueva);

// Whether each value of the old field certainly fits into the new one.
bool CabenTodos(VCFormatoCampo const &viejo, VCFormatoCampo const &nuevo);

struct VCTablaDeCaja {
    QString szCaja;
    VCIdentificadorPrimario id;
    QExplicitlySharedDataPointer<VCFormatoTabla const> pFormato;
};
using VCTablasDeCajas = QVector<VCTablaDeCaja>;
VCTablasDeCajas GetTablasGuardables(VCMapCaja const &caja);     // those that a server keeps

// For each new table the old one whose records it gets, or -1. To one without a known origin one that nobody else continues
// is given: of the same identifier, a vanished one of the same name, or one of both in another box.
QVector<int> GetTablasDeOrigen(VCTablasDeCajas const &viejas, VCTablasDeCajas const &nuevas);
