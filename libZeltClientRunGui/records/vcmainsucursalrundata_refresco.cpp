#include "protocol/mail/vcgestorkurioclient.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcmultitabladir.h"
#include "records/vctabladir.h"
#include "services/memoria.h"
#include "session/operacionesrun.h"
#include "session/vcgestorsucursalesrun.h"
#include "vcmainsucursalrundata.h"
#include <QThread>

bool VCMainSucursalRunData::RunControlRefresco(VCMultiTabladir &cambiados)
{
    VCLlamadaRun llamada(*this, eOpRunControlRefrescoDat);
    VCIntercambioKurio correo(!m_pRaiz);                 // only the root branch also sends the user's messages
    return llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { correo.Envia(s); },
                           [&](VCKrtlBlockingSocket &s) {
                               s.ReadResponse(cambiados);
                               correo.Recibe(s);
                           });
}

bool VCMainSucursalRunData::ActualizaCaches(bool &bCaidos)
{
    const quint32 nEfectos = GetGestorSucursalesRun()->GetEfectos();
    VCMultiTabladir cambiados;
    const bool bContestada = RunControlRefresco(cambiados);
    if (bContestada) {
        bCaidos = RefrescaCacheRegistros(cambiados);
        // The server reports each change in only two replies. If two were lost, any cached
        // record can be old: removes all of them.
        if (std::exchange(m_nSinRespuesta, 0) >= 2) {
            for (VCCacheRegistrosTabla *pCache : qAsConst(m_caches)) {
                bCaidos = bCaidos || pCache->GetCuenta() > 0;
                pCache->RemoveAllRegistros();
            }
        }
    } else {
        m_nSinRespuesta++;
    }
    m_nEfectosSabidos = bContestada ? nEfectos : nEfectos - 1;
    m_nEfectosPreguntados = nEfectos;
    return bContestada;
}

thread_local int VCMainSucursalRunData::SoloMuestra::s_nMuestran = 0;

// Returns true if the caches can be used. First asks the server for changes that they may lack. For records that are only
// shown it asks once, not again for each row, and then uses the caches even without a reply.
bool VCMainSucursalRunData::ValenCaches(EPara ePara)
{
    const quint32 nEfectos = GetGestorSucursalesRun()->GetEfectos();
    if (ePara == EPara::Escribir || m_nEfectosSabidos == nEfectos)
        return ePara != EPara::Escribir;
    const bool bMuestra = ePara == EPara::Mostrar || SoloMuestra::s_nMuestran > 0;
    if (bMuestra && m_nEfectosPreguntados == nEfectos)
        return true;
    // For records that are only shown the wait is so short that no notice appears. Views
    // show them again when the reply has arrived.
    constexpr int nParaMostrar = 1400;
    if (GetGestorSucursalesRun()->PreguntaCambios(this, bMuestra ? nParaMostrar : -1))
        return true;
    if (bMuestra && !QThread::currentThread()->isInterruptionRequested())
        m_nEfectosPreguntados = nEfectos;
    return bMuestra;
}

bool VCMainSucursalRunData::RefrescaCacheRegistros(VCMultiTabladir &cambiados)
{
    bool bCaidos = false;
    VCMultiTabladir::Tabladirs const &tablas = cambiados.GetTabladirs();
    for (auto it = tablas.begin(); it != tablas.end(); ++it) {
        VCCacheRegistrosTabla *pCache = GetCacheRegistros(it.key());
        if (!pCache)
            continue;
        for (quint32 nDir : *it.value())
            bCaidos = pCache->RemoveRegistro(nDir) || bCaidos;
    }
    return bCaidos;
}

// --- Memory ------------------------------------------------------------------------------------------------------------

static qint64 GetMemoria(VCCacheRegistrosTabla const &cache)
{
    return cache.GetSizeMemoriaAreaRegistros() + cache.GetSizeMemoriaAreaObjetos();
}

void VCMainSucursalRunData::LiberarCache(int nPorcentaje)
{
    const int nOcupada = GetPorcentajeMemoriaOcupada();
    if (nOcupada < 0 || nOcupada < nPorcentaje)
        return;
    qint64 nPresupuesto = GetSizeMemoriaTotal() / (nPorcentaje > 79 ? 64 : 32);
    for (int nUmbral : {90, 92, 95}) {
        if (nPorcentaje >= nUmbral)
            nPresupuesto /= 2;
    }
    for (VCCacheRegistrosTabla *pCache : qAsConst(m_caches)) {
        if (GetMemoria(*pCache) <= nPresupuesto)
            continue;
        pCache->RemoveAlgunosRegistros(pCache->GetCuenta() / 180 + 1);
        pCache->RemoveAlgunCampoObjeto();
    }
}

void VCMainSucursalRunData::LiberarCache()
{
    constexpr qint64 nMaximoTabla = 500ll << 20;
    constexpr qint64 nMaximoTodas = 600ll << 20;
    qint64 nTotal = 0;
    for (VCCacheRegistrosTabla *pCache : qAsConst(m_caches)) {
        if (GetMemoria(*pCache) > nMaximoTabla) {
            pCache->RemoveAlgunosRegistros(pCache->GetCuenta() / 200 + 1);
            pCache->RemoveAlgunCampoObjeto();
        }
        nTotal += GetMemoria(*pCache);
    }
    if (nTotal <= nMaximoTodas)
        return;
    for (VCCacheRegistrosTabla *pCache : qAsConst(m_caches)) {
        if (pCache->GetCuenta() > 400)
            pCache->RemoveAlgunosRegistros(pCache->GetCuenta() / 200);
        pCache->RemoveAlgunCampoObjeto();
    }
}
