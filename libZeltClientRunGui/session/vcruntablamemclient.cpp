/*
 * Answers the calls on a table that has no records, without asking the server. Searches first
 * empty the caller's result and then tell by their return value whether the question was valid.
 * Reads and writes put an error number into the record and return false.
 */
#include "vcruntablamemclient.h"
#include "model/records/vckeyarray.h"
#include "model/records/vckeydirarray.h"
#include "model/vcmapobjeto.h"
#include "processes/records/vcregfileinfo.h"
#include "processes/records/vcregistro.h"
#include "processes/records/vctabladir.h"

VCRunTablaMemClient::VCRunTablaMemClient(VCMainSucursalRunData *pSucursal, VCMapObjeto const *pTabla)
    : m_pSucursal(pSucursal)
    , m_pTabla(pTabla)
{
}

bool VCRunTablaMemClient::LoadInfoTabla(VCRegFileInfo &info) const
{
    // The reset gives the fields that aren't set below their default values.
    info = VCRegFileInfo();
    VCRegFileInfo::CalculaFilename(VCRegFileInfo::eDatos, m_pTabla->GetIdentificador().GetTexto(), info.m_szFichero);
    info.m_nCampo5 = 1;
    info.m_nSiguiente = 1;
    info.m_nCreacion = info.m_nModificacion = qint32(m_dtCreacion.toSecsSinceEpoch());
    return true;
}

bool VCRunTablaMemClient::Rechaza(VCRegistro *pRegistro)
{
    constexpr unsigned short ErrorOperacion = 12;
    pRegistro->m_nError = ErrorOperacion;
    return false;
}

bool VCRunTablaMemClient::LeerRegistro(VCRegistro *pRegistro) const
{
    constexpr unsigned short NoExiste = 22;
    pRegistro->Init(true);
    // Set after Init(), so the error stays whatever Init() does to the record.
    pRegistro->m_nError = NoExiste;
    return false;
}

bool VCRunTablaMemClient::Busca(Id const &idIndice, VCTabladir &tabladir) const
{
    tabladir.LiberarAllBloques();
    // True means that the index exists, not that something was found. The list is emptied in both
    // cases, so old results can't pass for hits.
    return m_pTabla->GetObjeto(EMITipoMapObjeto::Indice, idIndice) != nullptr;
}

bool VCRunTablaMemClient::BusTkLimites(Id const &idIndice, char const *, char const *, VCKeydirArray &claves) const
{
    claves.RemoveAll();
    return m_pTabla->GetObjeto(EMITipoMapObjeto::Indice, idIndice) != nullptr;
}

bool VCRunTablaMemClient::BusKeyMulti(Id const &, VCKeyArray const &claves, VCTabladir &tabladir) const
{
    tabladir.LiberarAllBloques();
    // Three keys give false, because none can be found. No keys give true, because nothing is
    // missing.
    return claves.GetCuenta() == 0;
}

bool VCRunTablaMemClient::BusKeyMultiLeerRegistros(VCRegistro *, Id const &idIndice, VCKeyArray const &claves, VCTabladir &tabladir, VCKeyArray &noHalladas) const
{
    // The keys are appended; what noHalladas already contained stays in it.
    for (int i = 0; i < claves.GetCuenta(); i++)
        noHalladas.Add(claves.GetClave(i));
    return BusKeyMulti(idIndice, claves, tabladir);
}

bool VCRunTablaMemClient::BusAll(VCTabladir &tabladir) const
{
    tabladir.LiberarAllBloques();
    return true;
}
