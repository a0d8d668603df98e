/*
 * Declares the data box instance, which adds one text to the base instance and streams it.
 */
#pragma once
#include "boxes/vcinstancia.h"

class VCMapCajaDatos;

// An instance of a data box.
class VCInstanciaDatos : public VCInstancia
{
public:
    VCInstanciaDatos() = default;
    // This constructor and the next fix the type to eDatos; the one that takes a box leaves the
    // type to the base class.
    VCInstanciaDatos(QString const &szSitio, QString const &szCaja) : VCInstancia(eDatos, szSitio, szCaja) {}
    VCInstanciaDatos(VCSitio const *pSitio, QString const &szCaja) : VCInstancia(eDatos, pSitio, szCaja) {}
    explicit VCInstanciaDatos(VCMapCajaDatos *pCaja);
    VCInstanciaDatos(VCInstanciaDatos const &otra) : VCInstancia(otra), m_szTexto(otra.m_szTexto) {}
    VCInstanciaDatos &operator=(VCInstanciaDatos const &otra);
    using VCInstancia::operator=;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    QString m_szTexto;                       // unused; read and written back unchanged
};
