#include "vigiabloqueos.h"
#include "boxes/registry/cajasdeotros.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "protocol/mail/vcgestorkurioclient.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "services/sessions/vcengancheclient.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/sessions/vcsitio.h"
#include "vcsolucionabierta.h"
#include <QApplication>
#include <QPointer>
#include <QSet>
#include <QThreadPool>
#include <QTimer>

static QSet<VCSitio *> GetSitiosRemotos(VCSolucionAbierta const *pSolucion)
{
    QSet<VCSitio *> sitios;
    for (VCMapCaja const *pCaja : pSolucion->GetCajas()) {
        if (pCaja->m_pSitio && !pCaja->m_pSitio->EsLocal())
            sitios.insert(const_cast<VCSitio *>(pCaja->m_pSitio));
    }
    return sitios;
}

// Locks boxes again whose lock was lost while this program was silent. If others have changed such a box since,
// the user's further changes couldn't be saved.
static void RecuperaSueltos(VCSolucionAbierta *pSolucion, VCSitio const *pSitio)
{
    const QList<VCMapCaja *> sueltas = GetBloqueosSueltos(pSitio);
    if (!sueltas.isEmpty())
        emit pSolucion->antesDeGuardar();
    for (VCMapCaja *pCaja : sueltas)
        RecuperaBloqueo(pCaja);
}

static void RefrescaBloqueos(VCSolucionAbierta *pSolucion, QString const &szServidor)
{
    bool bCambiados = false;
    for (VCSitio *pSitio : GetSitiosRemotos(pSolucion)) {
        if (pSitio->m_szServidor != szServidor)
            continue;
        bCambiados = GetEstibador()->RefrescarDrafton(pSitio) || bCambiados;
        RecuperaSueltos(pSolucion, pSitio);
    }
    if (bCambiados)
        emit pSolucion->cajasCambiadas();
}

// Contacts the servers in threads, so that the window doesn't wait for one that no longer replies. Only those that
// have replied are then asked for their locks.
static void DaSenales(VCSolucionAbierta *pSolucion)
{
    QSet<QString> aszServidores;
    for (VCSitio const *pSitio : GetSitiosRemotos(pSolucion))
        aszServidores.insert(pSitio->m_szServidor);
    for (QString const &szServidor : qAsConst(aszServidores)) {
        VCEngancheClient const *pEnganche = GetGestorEnganchesClient()->GetEnganche(szServidor);
        if (!pEnganche)
            continue;
        QThreadPool::globalInstance()->start([solucion = QPointer<VCSolucionAbierta>(pSolucion), szServidor, szUsuario = pEnganche->m_szUsuario,
                                              szClave = pEnganche->m_szClave] {
            if (!GetGestorEnganchesClient()->RemotoDevEsValidoEnganche(szServidor, szUsuario, szClave))
                return;
            RemotoAdminSendReceiveKurio(szServidor, szClave);
            QMetaObject::invokeMethod(qApp, [=] {
                // Waits while another call is waiting for a server, such as a save. Does nothing while a dialog is open: it
                // uses the boxes as they are, and an import dialog may have a session of another user.
                VCEsperaServidor::Despues(qApp, [=] {
                    if (solucion && !QApplication::activeModalWidget())
                        RefrescaBloqueos(solucion, szServidor);
                });
            });
        });
    }
}

void VigilaBloqueos(VCSolucionAbierta *pSolucion)
{
    auto *pReloj = new QTimer(pSolucion);
    QObject::connect(pReloj, &QTimer::timeout, pSolucion, [pSolucion] { DaSenales(pSolucion); });
    pReloj->start(60000);
}
