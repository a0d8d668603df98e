#pragma once
#include "formatotabla.h"

inline bool MismoFormato(VCFormatoCampo const &a, VCFormatoCampo const &b)
{
    return a.eTipo == b.eTipo && a.nLongitud == b.nLongitud && a.nDecimales == b.nDecimales && a.bSigno == b.bSigno;
}

// For each field of a table's new version, the old one whose values it gets, or -1: that of the same identifier, else a
// vanished field of that place and format, which has been renamed.
inline QVector<int> GetCamposDeOrigen(VCFormatoTabla const &vieja, VCFormatoTabla const &nueva)
{
    QVector<int> origenes(nueva.m_campos.size(), -1);
    for (auto campo = nueva.m_numeros.cbegin(); campo != nueva.m_numeros.cend(); ++campo)
        origenes[campo.value()] = vieja.GetNumeroCampo(campo.key());
    for (int i = 0; i < qMin(origenes.size(), vieja.m_campos.size()); i++) {
        if (origenes.at(i) < 0 && !origenes.contains(i) && MismoFormato(vieja.GetCampo(i), nueva.GetCampo(i)))
            origenes[i] = i;
    }
    return origenes;
}
