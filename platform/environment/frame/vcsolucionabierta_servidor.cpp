/*
 * Opens and closes development sessions on servers and keeps the known solutions in step with what
 * each server lists. Both ways to connect first settle a due password change in PuedeSeguir, then
 * reach OnConectado, which merges the list with PonSitios, makes the server the current one and
 * announces it. m_aszConectados holds the connected servers and m_szServidor the current one, on
 * which GetUsuario, GetClave and Desconecta work. The VCSitio objects received from a server pass
 * to PonSitios, which registers or deletes each one.
 */
#include "vcsolucionabierta.h"
#include "boxes/registry/cajasdeotros.h"
#include "boxes/registry/vcmapestibador.h"
#include "services/sessions/vcengancheclient.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/sessions/vcsitio.h"
#include "shell/login/vccambiarpassworddlg.h"
#include "shell/login/vcdlgserverconnect.h"
#include "shell/vcapplicationmap.h"
#include "shell/vcwaitcursor.h"
#include <QCoreApplication>
#include <QUrl>

namespace {
// The login dialog, with a connection step that opens a development session and collects the
// server's solutions in m_aSitios, where Conecta picks them up.
struct DlgConectarDesarrollo : VCDlgServerConnect
{
    using VCDlgServerConnect::VCDlgServerConnect;
    int doConectar() override
    {
        return GetGestorEnganchesClient()->RemotoDevConectar(m_szServidor, m_szUsuario, m_szPassword, m_szEnganche, m_aSitios,
                                                             m_pProgressBar);
    }
};
}

QString VCSolucionAbierta::GetUsuario() const
{
    VCEngancheClient const *pEnganche = GetGestorEnganchesClient()->GetEnganche(m_szServidor);
    return pEnganche ? pEnganche->m_szUsuario : QString();
}

QString VCSolucionAbierta::GetClave() const
{
    QString szClave;
    GetGestorEnganchesClient()->GetClave(m_szServidor, szClave);
    return szClave;
}

// False: the user had to change the password, but didn't, and is disconnected again.
static bool PuedeSeguir(QString const &szServidor, QList<VCSitio *> &sitios, QWidget *pVentana)
{
    QString szClave;
    GetGestorEnganchesClient()->GetClave(szServidor, szClave);
    if (RenuevaPasswordSiDebe(szServidor, szClave, pVentana))
        return true;
    GetGestorEnganchesClient()->RemotoDevDesconectar(szServidor, szClave, true);
    // Empties the caller's list as well, so neither the dialog nor the caller keeps pointers to
    // the deleted solutions.
    qDeleteAll(std::exchange(sitios, {}));
    return false;
}

bool VCSolucionAbierta::Conecta(QString const &szServidor)
{
    // Only a proposal: the user may choose another server in the dialog, so the code after exec()
    // asks the dialog for it.
    const QString szPropuesto = szServidor.isEmpty() ? m_szServidor : szServidor;
    VCEngancheClient const *pAnterior = GetGestorEnganchesClient()->GetEnganche(szPropuesto);
    DlgConectarDesarrollo dialogo(QCoreApplication::applicationName(), szPropuesto, pAnterior ? pAnterior->m_szUsuario : QString(),
                                  m_pVentana);
    QStringList aszServidores;
    GetGestorEnganchesClient()->GetServidores(aszServidores);
    dialogo.SetServidores(aszServidores);
    if (dialogo.exec() != QDialog::Accepted || !PuedeSeguir(dialogo.GetServer(), dialogo.m_aSitios, m_pVentana))
        return false;
    m_aszDePaso.removeOne(dialogo.GetServer());
    // Takes the solutions out of the dialog, as PonSitios may delete them. Must run before the
    // locks are repaired, because it sets m_szServidor.
    OnConectado(dialogo.GetServer(), std::exchange(dialogo.m_aSitios, {}));
    GetEstibador()->RepararBloqueosCajas(m_szServidor);  // the locks belonged to the previous session
    return true;
}

bool VCSolucionAbierta::Conecta(QUrl url)
{
    QString szServidor, szUsuario, szClave;
    QList<VCSitio *> sitios;
    if (!static_cast<VCApplicationMap *>(GetApplication())->ConectaLumoDev(url, szServidor, szUsuario, szClave, sitios)
        || !PuedeSeguir(szServidor, sitios, m_pVentana))
        return false;
    // Must be checked before OnConectado, which adds the server to m_aszServidores; afterwards
    // none would count as new. A later login through the dialog takes it off m_aszDePaso.
    if (!GetEstibador()->m_aszServidores.contains(szServidor))
        m_aszDePaso.append(szServidor);
    OnConectado(szServidor, sitios);
    return true;
}

// Replaces the known solutions of a server by its current list. Solutions that still exist keep their VCSitio, as boxes
// point to it. True: a solution was removed that views may still show.
static bool PonSitios(QString const &szServidor, QList<VCSitio *> const &sitios, VCSitio const *pAbierto)
{
    VCMapEstibador *pEstibador = GetEstibador();
    QList<VCSitio *> desaparecidos;
    // Starts with all known solutions and loses each one that the server still lists. With A and B
    // known and B and C received, B is updated, C is added and A is left over to be removed.
    pEstibador->GetSitiosDelServidor(szServidor, desaparecidos);
    for (VCSitio *pSitio : sitios) {
        VCSitio *pConocido = pEstibador->GetSitioRemoto(szServidor, pSitio->m_szNombre);
        if (!pConocido) {
            pEstibador->AddSitios({pSitio});
            continue;
        }
        // The assignment below overwrites the whole object, so these two values are kept aside and
        // put back.
        const bool bVisible = pConocido->m_bVisible, bPuedeCrear = pConocido->m_bPuedeCrearProyectos;
        *pConocido = *pSitio;
        pConocido->m_bCargado = pConocido == pAbierto;
        pConocido->m_bVisible = bVisible;
        pConocido->m_bPuedeCrearProyectos = bPuedeCrear;
        desaparecidos.removeOne(pConocido);
        delete pSitio;
    }
    bool bAlguno = false;
    // The open solution stays even if the server no longer lists it. The |= doesn't cut the
    // evaluation short, so the others are all deleted, also after the first success.
    for (VCSitio *pSitio : qAsConst(desaparecidos))
        bAlguno |= pSitio != pAbierto && pEstibador->DeleteSitioFromMemory(pSitio);
    pEstibador->m_bSitiosCambiados = true;
    return bAlguno;
}

void VCSolucionAbierta::RenuevaSitios()
{
    const VCWaitCursor espera;
    AddSitiosDeOtrosProgramas(*GetEstibador());
    bool bAlguno = false;
    for (QString const &szServidor : qAsConst(m_aszConectados)) {
        VCEngancheClient const *pEnganche = GetGestorEnganchesClient()->GetEnganche(szServidor);
        VCGestorEnganchesClient aparte;                  // a separate session: the locks belong to the existing one
        QString szClave;
        QList<VCSitio *> sitios;
        // If there is no session or the connection fails, the server's known solutions stay as
        // they are.
        if (!pEnganche || aparte.RemotoDevConectar(szServidor, pEnganche->m_szUsuario, pEnganche->m_szPassword, szClave, sitios, nullptr) != 0)
            continue;
        aparte.RemotoDevDesconectar(szServidor, szClave, true);
        bAlguno |= PonSitios(szServidor, sitios, m_pSitio);
    }
    if (bAlguno)
        emit servidorCambiado();
}

void VCSolucionAbierta::OnConectado(QString const &szServidor, QList<VCSitio *> const &sitios)
{
    VCMapEstibador *pEstibador = GetEstibador();
    PonSitios(szServidor, sitios, m_pSitio);
    // The three lists grow together, so that an index means the same server in each.
    if (!pEstibador->m_aszServidores.contains(szServidor)) {
        pEstibador->m_aszServidores.append(szServidor);
        pEstibador->m_aszServidores2.append(QString());
        pEstibador->m_aszServidores3.append(QString());
    }
    if (!EstaConectado(szServidor))
        m_aszConectados.append(szServidor);
    m_szServidor = szServidor;
    emit servidorCambiado();
}

bool VCSolucionAbierta::Desconecta()
{
    QList<VCSitio *> sitios;
    GetEstibador()->GetSitiosDelServidor(m_szServidor, sitios);
    // Closing is needed only if the open solution or some loaded box belongs to this server. If
    // Cierra is refused, nothing has been disconnected yet.
    const auto estaEnUso = [this](VCSitio const *pSitio) { return pSitio == m_pSitio || GetEstibador()->HayCajasSitio(pSitio); };
    if (std::any_of(sitios.cbegin(), sitios.cend(), estaEnUso) && !Cierra())
        return false;
    // GetClave looks up the session by m_szServidor, so this must come before the current server
    // changes.
    GetGestorEnganchesClient()->RemotoDevDesconectar(m_szServidor, GetClave(), true);
    GetEstibador()->DeleteServerAndSitiosFromMemory(m_szServidor);
    m_aszConectados.removeOne(m_szServidor);
    // Falls back to the last one in the list: with A, B and C connected and C left, B becomes
    // current.
    m_szServidor = m_aszConectados.isEmpty() ? QString() : m_aszConectados.last();
    emit servidorCambiado();
    return true;
}
