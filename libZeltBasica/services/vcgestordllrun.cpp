/*
 * Keeps one VCDllRun for each library reference found in the loaded application boxes.
 * InitFromEstibador() fills the map under the registry's mutex, and OnObjetoDeleted() drops an
 * entry when the registry reports its object as deleted.
 */
#include "vcgestordllrun.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/registry/vcmapestibador.h"
#include "model/vcmapobjeto.h"
#include "vcdllrun.h"

VCGestorDllRun::~VCGestorDllRun()
{
    // The connection's context is the registry, so Qt doesn't end it with this object, and the
    // lambda would keep a dangling pointer.
    QObject::disconnect(m_conexion);
    qDeleteAll(m_librerias);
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
        for (VCMapObjeto const *pLibreria : *pLibrerias) {
            // Null for a new reference. For a known one it's the old object, whose pointers from
            // GetDll() become invalid here.
            VCDllRun *&pDll = m_librerias[pLibreria->GetFullID().GetTexto()];
            delete pDll;
            pDll = new VCDllRun(pLibreria, szServidor);
        }
    }
}

void VCGestorDllRun::OnObjetoDeleted(VCMapObjeto const *pObjeto)
{
    for (auto it = m_librerias.begin(); it != m_librerias.end();) {
        if (it.value()->GetMapObjeto() == pObjeto) {
            delete it.value();
            it = m_librerias.erase(it);
        } else {
            ++it;
        }
    }
}
