#pragma once
#include "formatotabla.h"
#include <QMap>

// What a new version of a box makes of the old one's tables: whoever holds records, and whoever is about to leave some
// behind, goes by these.

inline bool MismoFormato(VCFormatoCampo const &a, VCFormatoCampo const &b)
{
    return a.eTipo == b.eTipo && a.nLongitud == b.nLongitud && a.nDecimales == b.nDecimales && a.bSigno == b.bSigno;
}

// For each field of a table's new version, the old one whose values it gets, or -1: that of the same identifier, else a
// vanished field that has been renamed: one of the same name and type, or one of that place and format.
QVector<int> GetCamposDeOrigen(VCFormatoTabla const &vieja, VCFormatoTabla const &nueva);

using VCFormatosTablas = QMap<VCIdentificadorPrimario, QExplicitlySharedDataPointer<VCFormatoTabla const>>;
VCFormatosTablas GetFormatosTablas(VCContenedorMapObjetos const &caja);          // of those that a server keeps

// The new tables that are old ones renamed, with their old identifiers: the same name tells them.
QMap<VCIdentificadorPrimario, VCIdentificadorPrimario> GetTablasRenombradas(VCFormatosTablas const &viejas, VCFormatosTablas const &nuevas);

// All that has another identifier now, "TABLA" or "TABLA.CAMPO", with the former one of the table or of the field.
QMap<QString, QString> GetRenombrados(VCFormatosTablas const &viejas, VCFormatosTablas const &nuevas);
