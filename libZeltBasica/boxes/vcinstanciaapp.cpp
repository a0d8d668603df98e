#include "vcinstanciaapp.h"
#include "boxes/vcmapcajaaplicacion.h"
#include <QDataStream>

VCInstanciaApp::VCInstanciaApp(VCMapCajaAplicacion *pCaja)
    : VCInstancia(pCaja)
{
}

VCInstanciaApp &VCInstanciaApp::operator=(VCInstanciaApp const &otra)
{
    VCInstancia::operator=(otra);
    return *this;
}

bool VCInstanciaApp::LoadBinary(QDataStream &flujo)
{
    qint8 nVersion = -1;
    if (!VCInstancia::LoadBinary(flujo))
        return false;
    flujo >> nVersion;
    return nVersion == 0;
}

void VCInstanciaApp::SaveBinary(QDataStream &flujo) const
{
    VCInstancia::SaveBinary(flujo);
    flujo << qint8(0);
}

bool VCInstanciaApp::EsEjecutable() const
{
    return GetCaja() && GetCaja()->GetNumeroObjetos(EMITipoMapObjeto::Marco) > 0;
}
