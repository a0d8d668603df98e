#include "vcgestordllrun.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/registry/vcmapestibador.h"
#include "model/vcmapobjeto.h"
#include "vcdllrun.h"

VCGestorDllRun::~VCGestorDllRun()
{
    QObject::disconnect(m_conexion);
}

void VCGestorDllRun::InitFromEstibador(QString const &szServidor)
{
    VCMapEstibador *pEstibador = GetEstibador();
    const QMutexLocker cierre(&pEstibador->m_mutex);
    if (!m_conexion)
        m_conexion = QObject::connect(pEstibador, &VCMapEstibador::signalObjetoDeleted, pEstibador,
                                      [this](VCMapObjeto *pObjeto) { OnObjetoDeleted(pObjeto); }, Qt::DirectConnection);
    for (VCMapCajaAplicacion const *pCaja : pEstibador->GetCajasAplicacion()) {
        VCContenedorMapObjetos::Subcaja const *pLibrerias = pCaja->GetSubcaja(EMITipoMapObjeto::Dll);
        if (!pLibrerias)
            continue;
        const QMutexLocker cierreTabla(&m_mutex);
        for (VCMapObjeto const *pLibreria : *pLibrerias)
            m_librerias.insert(pLibreria->GetFullID().GetTexto(), std::make_shared<VCDllRun>(pLibreria, szServidor));
    }
}

std::shared_ptr<VCDllRun> VCGestorDllRun::GetDll(QString const &szReferencia) const
{
    const QMutexLocker cierre(&m_mutex);
    return m_librerias.value(szReferencia);
}

void VCGestorDllRun::OnObjetoDeleted(VCMapObjeto const *pObjeto)
{
    const QMutexLocker cierre(&m_mutex);
    for (auto it = m_librerias.begin(); it != m_librerias.end();)
        it = it.value()->GetMapObjeto() == pObjeto ? m_librerias.erase(it) : std::next(it);
}
