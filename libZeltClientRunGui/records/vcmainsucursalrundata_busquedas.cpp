#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/tabla.h"
#include "memory/vcruntablamemclient.h"
#include "model/values/vcdecimal.h"
#include "records/vckeyarray.h"
#include "records/vckeydirarray.h"
#include "session/operacionesrun.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "records/caches/vccacheregistrostabla.h"
#include "session/vcgestorsucursalesrun.h"
#include "vcmainsucursalrundata.h"

// Decides where to search: in a table in memory, or on the server. If the table or index is unknown, neither is
// set, and the search fails without a message.
struct VCMainSucursalRunData::Destino
{
    Destino(VCMainSucursalRunData const &sucursal, Id const &idTabla, Id const *pIndice)
        : pTabla(sucursal.GetMapTabla(idTabla))
    {
        if (!pTabla)
            return;
        bEnMemoria = GetResidenciaTabla(pTabla) == EMIResidenciaTabla::Memoria;
        if (bEnMemoria) {
            pEnMemoria = sucursal.GetTablaEnMemoria(idTabla);
        } else if (pIndice) {
            VCMapObjeto const *pMapIndice = pTabla->GetObjeto(EMITipoMapObjeto::Indice, *pIndice);
            bServidor = pMapIndice != nullptr;
            nKeylen = pMapIndice ? GetLongitudClaveIndice(pMapIndice) : 0;
        } else {
            bServidor = true;
        }
    }

    VCMapObjeto const *pTabla;
    VCRunTablaMemClient *pEnMemoria = nullptr;
    bool bEnMemoria = false;
    bool bServidor = false;
    int nKeylen = 0;
};

template <typename Salida>
VCResultado VCMainSucursalRunData::BuscaLista(int nOperacion, Id const &idTabla, Id const &idObjeto, QByteArray const &opcion,
                                              std::function<void(VCKrtlBlockingSocket &)> const &envia, Salida &salida)
{
    VCLlamadaRun llamada(*this, EOperacionRun(nOperacion));
    llamada.Tabla(idTabla);
    if (!idObjeto.IsEmpty())
        llamada.Param(idObjeto.GetTexto());
    if (!opcion.isEmpty())
        llamada.Param(opcion);
    return llamada.Ejecuta(envia, [&](VCKrtlBlockingSocket &s) { s.ReadResponse(salida); });
}

// --- One record --------------------------------------------------------------------------------------------------------

unsigned int VCMainSucursalRunData::BuscaNumero(int nOperacion, int nSelector, Id const &idTabla, Id const &idIndice, char const *pClave, QByteArray *pHallada)
{
    const Destino destino(*this, idTabla, &idIndice);
    if (destino.pEnMemoria)
        return destino.pEnMemoria->BusKeyCual(nSelector, idIndice, pClave, pHallada);
    if (!destino.bServidor)
        return 0;
    unsigned int nDir = 0;
    QByteArray hallada;
    VCLlamadaRun llamada(*this, EOperacionRun(nOperacion));
    llamada.Tabla(idTabla);
    llamada.Param(idIndice.GetTexto());
    if (nOperacion == eOpBusKeyCual)
        llamada.Param(qint64(nSelector), 10);
    const bool bHallada = llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { EnviaClave(s, pClave, destino.nKeylen); },
                                          [&](VCKrtlBlockingSocket &s) {
                                              s.ReadResponse(nDir);
                                              s.ReadResponse(hallada);
                                          });
    if (!bHallada)
        return 0;
    if (pHallada && !hallada.isEmpty())
        *pHallada = hallada;
    return nDir;
}

unsigned int VCMainSucursalRunData::BusKey(Id const &idTabla, Id const &idIndice, char const *pClave)
{
    return BuscaNumero(eOpBusKey, 0, idTabla, idIndice, pClave, nullptr);
}

unsigned int VCMainSucursalRunData::BusKeyCual(int nSelector, Id const &idTabla, Id const &idIndice, char const *pClave, QByteArray *pHallada)
{
    return BuscaNumero(eOpBusKeyCual, nSelector, idTabla, idIndice, pClave, pHallada);
}

VCResultado VCMainSucursalRunData::BusLee(Id const &idTabla, Id const &idIndice, char const *pClave, VCRegistro *pRegistro)
{
    const Destino destino(*this, idTabla, &idIndice);
    if (destino.pEnMemoria)
        return destino.pEnMemoria->BusLeeCual(0, idIndice, pClave, pRegistro);
    if (!destino.bServidor)
        return eIndiceDesconocido;
    VCCacheRegistrosTabla *pCache = GetCacheRegistros(idTabla);
    if (ValenCaches(EPara::Decidir) && pCache->GetRegistro(idIndice, QByteArray::fromRawData(pClave, destino.nKeylen), *pRegistro))
        return eBien;                                    // the cache only has unique keys
    VCCacheRegistrosTabla::Lectura lectura(pCache);
    VCLlamadaRun llamada(*this, eOpBusLee);
    llamada.Tabla(idTabla);
    llamada.Param(idIndice.GetTexto());
    if (!llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { EnviaClave(s, pClave, destino.nKeylen); },
                         [&](VCKrtlBlockingSocket &s) { s.ReadResponse(*pRegistro); }))
        return llamada.GetResultado();
    pRegistro->IgualaBuffers();
    lectura.Archiva(*pRegistro);
    return eBien;
}

VCResultado VCMainSucursalRunData::BusLeeCual(int nSelector, Id const &idTabla, Id const &idIndice, char const *pClave, VCRegistro *pRegistro)
{
    const Destino destino(*this, idTabla, &idIndice);
    if (destino.pEnMemoria)
        return destino.pEnMemoria->BusLeeCual(nSelector, idIndice, pClave, pRegistro);
    if (!destino.bServidor)
        return eIndiceDesconocido;
    VCCacheRegistrosTabla::Lectura lectura(GetCacheRegistros(idTabla));
    VCLlamadaRun llamada(*this, eOpBusLeeCual);
    llamada.Tabla(idTabla);
    llamada.Param(idIndice.GetTexto());
    llamada.Param(qint64(nSelector), 10);
    if (!llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { EnviaClave(s, pClave, destino.nKeylen); },
                         [&](VCKrtlBlockingSocket &s) { s.ReadResponse(*pRegistro); }))
        return Falla(pRegistro, llamada.GetResultado());
    pRegistro->IgualaBuffers();
    lectura.Archiva(*pRegistro);
    return eBien;
}

VCResultado VCMainSucursalRunData::BusLockLee(unsigned int nTransaccion, Id const &idTabla, Id const &idIndice, char const *pClave, VCRegistro *pRegistro)
{
    const Destino destino(*this, idTabla, &idIndice);
    if (destino.pEnMemoria) {
        const unsigned int nDir = destino.pEnMemoria->BusKeyCual(0, idIndice, pClave, nullptr);
        if (nDir == 0)
            return eFichaNoExiste;
        pRegistro->m_nDir = nDir;
        return destino.pEnMemoria->LockLeerRegistro(nTransaccion, pRegistro);
    }
    if (!destino.bServidor)
        return Falla(pRegistro, eIndiceDesconocido);
    VCCacheRegistrosTabla::Lectura lectura(GetCacheRegistros(idTabla));
    VCLlamadaRun llamada(*this, eOpBusLockLee);
    llamada.Transaccion(nTransaccion);
    llamada.Tabla(idTabla);
    llamada.Param(idIndice.GetTexto());
    if (!llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { EnviaClave(s, pClave, destino.nKeylen); },
                         [&](VCKrtlBlockingSocket &s) { s.ReadResponse(*pRegistro); })) {
        DescartaSiDeshecha(nTransaccion, llamada.GetResultado());
        return Falla(pRegistro, llamada.GetResultado());
    }
    pRegistro->IgualaBuffers();
    GetGestorSucursalesRun()->AnotaEscrita(nTransaccion, this, idTabla, pRegistro->m_nDir);
    lectura.ArchivaEscrita(*pRegistro);
    return eBien;
}

// --- Between two keys --------------------------------------------------------------------------------------------------

VCResultado VCMainSucursalRunData::BusTdLimites(Id const &idTabla, Id const &idIndice, char const *pDesde, char const *pHasta, VCTabladir &tabladir)
{
    const Destino destino(*this, idTabla, &idIndice);
    if (destino.pEnMemoria)
        return destino.pEnMemoria->BusTdLimites(idIndice, pDesde, pHasta, tabladir);
    if (!destino.bServidor)
        return eIndiceDesconocido;
    return BuscaLista(eOpBusTdLimites, idTabla, idIndice, {}, [&](VCKrtlBlockingSocket &s) {
        EnviaClave(s, pDesde, destino.nKeylen);
        s.AddToEnvio(pHasta, destino.nKeylen);
    }, tabladir);
}

bool VCMainSucursalRunData::BusTkLimites(Id const &idTabla, Id const &idIndice, char const *pDesde, char const *pHasta, VCKeydirArray &claves)
{
    const Destino destino(*this, idTabla, &idIndice);
    if (destino.pEnMemoria)
        return destino.pEnMemoria->BusTkLimites(idIndice, pDesde, pHasta, claves);
    return destino.bServidor && BuscaLista(eOpBusTkLimites, idTabla, idIndice, {}, [&](VCKrtlBlockingSocket &s) {
        EnviaClave(s, pDesde, destino.nKeylen);
        s.AddToEnvio(pHasta, destino.nKeylen);
    }, claves);
}

bool VCMainSucursalRunData::BusTkParte(Id const &idTabla, Id const &idIndice, char const *pPrefijo, int nBytes, VCKeydirArray &claves)
{
    VCMapObjeto const *pTabla = GetMapTabla(idTabla);
    VCMapObjeto const *pIndice = pTabla ? pTabla->GetObjeto(EMITipoMapObjeto::Indice, idIndice) : nullptr;
    if (!pIndice)
        return false;
    const VCLimitesClave limites(GetLongitudClaveIndice(pIndice), pPrefijo, nBytes);
    return BusTkLimites(idTabla, idIndice, limites.desde.constData(), limites.hasta.constData(), claves);
}

// --- Other lists -------------------------------------------------------------------------------------------------------

VCResultado VCMainSucursalRunData::BusTdPalabras(Id const &idTabla, Id const &idIndice, QString const &szPalabras, bool bTodas, VCTabladir &tabladir)
{
    const Destino destino(*this, idTabla, &idIndice);
    if (destino.pEnMemoria)
        return destino.pEnMemoria->BusTdPalabras(idIndice, szPalabras, bTodas, tabladir);
    if (!destino.bServidor)
        return eIndiceDesconocido;
    return BuscaLista(eOpBusTdPalabras, idTabla, idIndice, bTodas ? "1" : "0",
                                           [&](VCKrtlBlockingSocket &s) { s.AddToEnvio(szPalabras); }, tabladir);
}

VCResultado VCMainSucursalRunData::BusTdTrozosPalabras(Id const &idTabla, Id const &idIndice, QString const &szTrozos, VCTabladir &tabladir)
{
    const Destino destino(*this, idTabla, &idIndice);
    if (destino.pEnMemoria)
        return destino.pEnMemoria->BusTdTrozosPalabras(idIndice, szTrozos, tabladir);
    if (!destino.bServidor)
        return eIndiceDesconocido;
    return BuscaLista(eOpBusTdTrozosPalabras, idTabla, idIndice, {},
                                           [&](VCKrtlBlockingSocket &s) { s.AddToEnvio(szTrozos); }, tabladir);
}

bool VCMainSucursalRunData::BusKeyMulti(Id const &idTabla, Id const &idIndice, VCKeyArray const &claves, VCTabladir &tabladir)
{
    tabladir.LiberarAllBloques();
    const Destino destino(*this, idTabla, &idIndice);
    if (destino.pEnMemoria)
        return destino.pEnMemoria->BusKeyMulti(idIndice, claves, tabladir);
    return destino.bServidor && BuscaLista(eOpBusKeyMulti, idTabla, idIndice, {},
                                           [&](VCKrtlBlockingSocket &s) { s.AddToEnvio(claves); }, tabladir);
}

bool VCMainSucursalRunData::BusAll(Id const &idTabla, VCTabladir &tabladir)
{
    const Destino destino(*this, idTabla, nullptr);
    if (destino.pEnMemoria)
        return destino.pEnMemoria->BusAll(tabladir);
    return destino.bServidor && BuscaLista(eOpBusAll, idTabla, Id(), {}, {}, tabladir);
}

// --- By the value of a field -------------------------------------------------------------------------------------------

bool VCMainSucursalRunData::BusCampoIgual(Id const &idTabla, Id const &idCampo, QByteArray const &valor, VCTabladir &tabladir)
{
    const Destino destino(*this, idTabla, nullptr);
    if (!destino.pTabla || !destino.pTabla->GetObjeto(EMITipoMapObjeto::Campo, idCampo))
        return false;
    if (destino.pEnMemoria)
        return destino.pEnMemoria->BusCampoIgual(idCampo, valor, tabladir);
    return destino.bServidor && BuscaLista(eOpBusCampoIgual, idTabla, idCampo, {},
                                           [&](VCKrtlBlockingSocket &s) { EnviaClave(s, valor.constData(), valor.size()); }, tabladir);
}

bool VCMainSucursalRunData::BusCampoLimites(Id const &idTabla, Id const &idCampo, QByteArray const &desde, QByteArray const &hasta, VCTabladir &tabladir)
{
    const Destino destino(*this, idTabla, nullptr);
    if (!destino.pTabla || !destino.pTabla->GetObjeto(EMITipoMapObjeto::Campo, idCampo) || hasta.size() < desde.size())
        return false;
    if (destino.pEnMemoria)
        return destino.pEnMemoria->BusCampoLimites(idCampo, desde, hasta, tabladir);
    return destino.bServidor && BuscaLista(eOpBusCampoLimites, idTabla, idCampo, {}, [&](VCKrtlBlockingSocket &s) {
        EnviaClave(s, desde.constData(), desde.size());
        s.AddToEnvio(hasta.constData(), desde.size());
    }, tabladir);
}

// Converts a value to the bytes that the field would contain. False: there is no such field.
template <typename Valor>
static bool GetBytesCampo(VCMapObjeto const *pTabla, VCIdentificadorPrimario const &idCampo, Valor const &valor, QByteArray &bytes)
{
    const int nCampo = pTabla ? pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo) : -1;
    if (nCampo < 0)
        return false;
    VCRegistro registro(pTabla);
    registro.SetCampo(nCampo, valor);
    registro.GetCampoBuffer(nCampo, bytes);
    return true;
}

bool VCMainSucursalRunData::BusCampoIgual(Id const &idTabla, Id const &idCampo, QString const &szValor, VCTabladir &tabladir)
{
    QByteArray valor;
    return GetBytesCampo(GetMapTabla(idTabla), idCampo, szValor, valor) && BusCampoIgual(idTabla, idCampo, valor, tabladir);
}

bool VCMainSucursalRunData::BusCampoIgual(Id const &idTabla, Id const &idCampo, VCDecimal nValor, VCTabladir &tabladir)
{
    QByteArray valor;
    return GetBytesCampo(GetMapTabla(idTabla), idCampo, nValor, valor) && BusCampoIgual(idTabla, idCampo, valor, tabladir);
}

bool VCMainSucursalRunData::BusCampoLimites(Id const &idTabla, Id const &idCampo, QString const &szDesde, QString const &szHasta, VCTabladir &tabladir)
{
    QByteArray desde, hasta;
    VCMapObjeto const *pTabla = GetMapTabla(idTabla);
    return GetBytesCampo(pTabla, idCampo, szDesde, desde) && GetBytesCampo(pTabla, idCampo, szHasta, hasta)
        && BusCampoLimites(idTabla, idCampo, desde, hasta, tabladir);
}

bool VCMainSucursalRunData::BusCampoLimites(Id const &idTabla, Id const &idCampo, VCDecimal nDesde, VCDecimal nHasta, VCTabladir &tabladir)
{
    QByteArray desde, hasta;
    VCMapObjeto const *pTabla = GetMapTabla(idTabla);
    return GetBytesCampo(pTabla, idCampo, nDesde, desde) && GetBytesCampo(pTabla, idCampo, nHasta, hasta)
        && BusCampoLimites(idTabla, idCampo, desde, hasta, tabladir);
}
