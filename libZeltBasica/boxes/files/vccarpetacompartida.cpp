/*
 * Copies and streams a shared folder's name, path and attribute bits, and pairs those bits with
 * the separately numbered filter bits that callers use to select folders and icons.
 */
#include "vccarpetacompartida.h"
#include <QDataStream>

VCCarpetaCompartida::VCCarpetaCompartida(VCCarpetaCompartida const &otra)
    : VCObjeto(otra), m_szNombre(otra.m_szNombre), m_szPath(otra.m_szPath), m_nAtributos(otra.m_nAtributos)
{
}

VCCarpetaCompartida &VCCarpetaCompartida::operator=(VCCarpetaCompartida const &otra)
{
    m_szNombre = otra.m_szNombre;
    m_szPath = otra.m_szPath;
    m_nAtributos = otra.m_nAtributos;
    return *this;
}

bool VCCarpetaCompartida::LoadBinary(QDataStream &flujo)
{
    flujo >> m_szNombre >> m_szPath >> m_nAtributos;
    return true;
}

void VCCarpetaCompartida::SaveBinary(QDataStream &flujo) const
{
    flujo << m_szNombre << m_szPath << m_nAtributos;
}

// One matching filter is enough, and a mask of 0 matches nothing. A folder with only
// eDestinoCopias passes eFiltroCopias and also eFiltroNormales, because that bit isn't among those
// that rule out a normal folder.
bool VCCarpetaCompartida::EsCarpetaConAlgunoDeLosFiltros(unsigned char nFiltros) const
{
    return ((nFiltros & eFiltroTercera) && (m_nAtributos & eTerceraClase))
        || ((nFiltros & eFiltroInstancias) && (m_nAtributos & eInstanciasDatos))
        || ((nFiltros & eFiltroCopias) && (m_nAtributos & eDestinoCopias))
        || ((nFiltros & eFiltroNormales) && !(m_nAtributos & (eInstanciasDatos | eTerceraClase)));
}

void VCCarpetaCompartida::GetMimeSourceIcos(unsigned char nClase, QString &szSenda)
{
    // nClase holds EFiltro bits, not attributes. If several are set, the first test that matches
    // decides.
    szSenda = QLatin1String(nClase & eFiltroTercera ? ":/Resources/tg_guardar.png"
                                : nClase & eFiltroInstancias ? ":/Resources/mc_db.png"
                                : nClase & eFiltroCopias ? ":/Resources/cp_10.png" : ":/Resources/ms_remoto.png");
}
