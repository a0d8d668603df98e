#include "model/vcmapobjeto.h"
#include "records/vcescrituraregistro.h"
#include "records/vckeyarray.h"
#include "records/vckeydirarray.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "vcindicememoria.h"
#include "vcruntablamemclient.h"

template <typename Busqueda> VCResultado VCRunTablaMemClient::EnIndice(Id const &idIndice, Busqueda busca) const
{
    const int nIndice = m_pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Indice, idIndice);
    if (nIndice < 0)
        return eIndiceDesconocido;
    const QMutexLocker cierre(&m_mutex);
    busca(*m_indices[size_t(nIndice)]);
    return eBien;
}

static QByteArray ClaveEn(VCIndiceMemoria const &indice, char const *pClave)
{
    return pClave ? QByteArray::fromRawData(pClave, indice.GetKeylen()) : QByteArray();
}

// --- One record --------------------------------------------------------------------------------------------------------

unsigned int VCRunTablaMemClient::Busca(int nSelector, int nIndice, QByteArray const &clave, QByteArray *pHallada) const
{
    const QMutexLocker cierre(&m_mutex);
    return m_indices[size_t(nIndice)]->Busca(VCClavesGuardadas::EModo(nSelector), clave, pHallada);
}

unsigned int VCRunTablaMemClient::BusKeyCual(int nSelector, Id const &idIndice, char const *pClave, QByteArray *pHallada) const
{
    const int nIndice = m_pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Indice, idIndice);
    return nIndice < 0 ? 0 : Busca(nSelector, nIndice, ClaveEn(*m_indices[size_t(nIndice)], pClave), pHallada);
}

VCResultado VCRunTablaMemClient::BusLeeCual(int nSelector, Id const &idIndice, char const *pClave, VCRegistro *pRegistro) const
{
    const unsigned int nPosicion = BusKeyCual(nSelector, idIndice, pClave, nullptr);
    if (!nPosicion) {
        pRegistro->m_nError = eFichaNoExiste;
        return eFichaNoExiste;
    }
    pRegistro->m_nDir = nPosicion;
    return LeerRegistro(pRegistro);
}

// --- Lists by an index -------------------------------------------------------------------------------------------------

VCResultado VCRunTablaMemClient::BusTdLimites(Id const &idIndice, char const *pDesde, char const *pHasta, VCTabladir &tabladir) const
{
    tabladir.LiberarAllBloques();
    return EnIndice(idIndice, [&](auto &indice) { indice.BuscaLimites(ClaveEn(indice, pDesde), ClaveEn(indice, pHasta), tabladir); });
}

bool VCRunTablaMemClient::BusTkLimites(Id const &idIndice, char const *pDesde, char const *pHasta, VCKeydirArray &claves) const
{
    claves.RemoveAll();
    return EnIndice(idIndice, [&](VCIndiceMemoria const &indice) {
        claves = VCKeydirArray(indice.GetTipo(), indice.GetKeylen());
        indice.BuscaLimites(ClaveEn(indice, pDesde), ClaveEn(indice, pHasta), claves);
    });
}

// Finding nothing isn't a failure, as on the server. Otherwise a search with several parts
// would be aborted at the first empty one.
VCResultado VCRunTablaMemClient::BusTdPalabras(Id const &idIndice, QString const &szPalabras, bool bTodas, VCTabladir &tabladir) const
{
    tabladir.LiberarAllBloques();
    return EnIndice(idIndice, [&](auto &indice) { indice.BuscaFrase(szPalabras, bTodas, tabladir); });
}

VCResultado VCRunTablaMemClient::BusTdTrozosPalabras(Id const &idIndice, QString const &szTrozos, VCTabladir &tabladir) const
{
    return BusTdPalabras(idIndice, szTrozos, true, tabladir);
}

bool VCRunTablaMemClient::BusKeyMulti(Id const &idIndice, VCKeyArray const &claves, VCTabladir &tabladir) const
{
    VCKeyArray noHalladas(claves.GetKeylen());
    return BusKeyMultiLeerRegistros(nullptr, idIndice, claves, tabladir, noHalladas);
}

VCResultado VCRunTablaMemClient::BusKeyMultiLeerRegistros(VCRegistro *, Id const &idIndice, VCKeyArray const &claves, VCTabladir &tabladir,
                                                   VCKeyArray &noHalladas) const
{
    tabladir.LiberarAllBloques();
    const VCResultado resultado = EnIndice(idIndice, [&](auto &indice) { indice.BuscaClaves(claves, tabladir, noHalladas); });
    return !resultado || int(tabladir.GetCuenta()) == claves.GetCuenta() ? resultado : eElementoNoExiste;
}

// --- Over all records --------------------------------------------------------------------------------------------------

bool VCRunTablaMemClient::BusAll(VCTabladir &tabladir) const
{
    tabladir.LiberarAllBloques();
    const QMutexLocker cierre(&m_mutex);
    for (unsigned int n = 1; n < GetSiguiente(); n++) {
        if (GetHueco(n))
            tabladir.Add(n);
    }
    return true;
}

bool VCRunTablaMemClient::BusCampoIgual(Id const &idCampo, QByteArray const &valor, VCTabladir &tabladir) const
{
    return BusCampoLimites(idCampo, valor, valor, tabladir);
}

bool VCRunTablaMemClient::BusCampoLimites(Id const &idCampo, QByteArray const &desde, QByteArray const &hasta, VCTabladir &tabladir) const
{
    tabladir.LiberarAllBloques();
    const VCFiltroCampo filtro(m_pTabla, idCampo, desde, hasta);
    if (!filtro.Existe())
        return false;
    const QMutexLocker cierre(&m_mutex);
    for (unsigned int n = 1; n < GetSiguiente(); n++) {
        Hueco const *pHueco = GetHueco(n);
        if (pHueco && filtro.Cumple(pHueco->buffer.constData()))
            tabladir.Add(n);
    }
    return true;
}
