#pragma once
#include "boxes/vcinstancia.h"

class VCMapCajaAplicacion;

// An instance of an application box.
class VCInstanciaApp : public VCInstancia
{
public:
    VCInstanciaApp() { m_nTipo = eAplicacion; }
    VCInstanciaApp(QString const &szSitio, QString const &szCaja) : VCInstancia(eAplicacion, szSitio, szCaja) {}
    VCInstanciaApp(VCSitio const *pSitio, QString const &szCaja) : VCInstancia(eAplicacion, pSitio, szCaja) {}
    explicit VCInstanciaApp(VCMapCajaAplicacion *pCaja);
    VCInstanciaApp(VCInstanciaApp const &otra) = default;
    VCInstanciaApp &operator=(VCInstanciaApp const &otra);
    using VCInstancia::operator=;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;
    bool EsEjecutable() const;               // true: the box has a frame (Marco)
};
