#include "sesioncliente.h"
#include "boxes/vcinstanciaapp.h"
#include "model/vcgestormensajes.h"
#include "protocol/remotorun.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "session/vcdlgserverconnectrun.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "shell/instances/vcinstanciasselectdlg.h"
#include "shell/instances/vcinstanciasselectmodel.h"
#include "shell/login/vccambiarpassworddlg.h"
#include "shell/vcapplicationmap.h"
#include "shell/vcsettings.h"
#include <QCoreApplication>
#include <QUrl>

namespace {
struct Pellow
{
    Q_DECLARE_TR_FUNCTIONS(Pellow)
};
}

// Determines the application to open: the one in the address, the only one, or the one that the user selects. Ends the
// session if there is none, if the user cancels, or if he keeps a password that he must change.
VCDestino::EEleccion VCDestino::EligeInstancia()
{
    if (!RenuevaPasswordSiDebe(szServidor, szClave, nullptr)) {
        m_szMotivo = Pellow::tr("Debe cambiar la contraseña");
        GetGestorEnganchesClient()->RemotoRunDesconectar(szServidor, szClave, true);
        nInstancia = 0;
        return eNoHay;
    }
    if (nInstancia)                                       // given in the address
        return eElegida;
    QList<VCInstanciaApp> instancias;
    const bool bLeidas = RemotoRunGetInstanciasApp(szServidor, szClave, instancias);
    VCInstancia const *pElegida = instancias.size() == 1 ? &instancias.first() : nullptr;
    if (bLeidas && instancias.isEmpty()) {
        m_szMotivo = Pellow::tr("El usuario %1 no tiene ninguna aplicación en %2").arg(szUsuario, szServidor);
        SendMensajeError(m_szMotivo, VCGestorMensajes::Aviso);
    } else if (instancias.size() > 1) {
        VCInstanciasSelectDlg dialogo(Pellow::tr("Elija la aplicación"), nullptr);
        dialogo.m_pModel->SetInstanciasApp(&instancias);
        pElegida = dialogo.exec() == QDialog::Accepted ? dialogo.GetInstanciaSelect() : nullptr;
    }
    if (!pElegida) {
        GetGestorEnganchesClient()->RemotoRunDesconectar(szServidor, szClave, true);
        return instancias.isEmpty() ? eNoHay : eCancelada;
    }
    nInstancia = unsigned(pElegida->m_nCodigo);
    szCaja = pElegida->m_szCaja;
    szNombre = pElegida->m_szNombre;
    return eElegida;
}

// Shows the login dialog until a user with an application has logged in, or cancels.
bool VCDestino::Pregunta()
{
    VCSettings ultima(QStringLiteral("UltimaEntrada"));
    if (szServidor.isEmpty()) {
        szServidor = ultima.value(QStringLiteral("Servidor")).toString();
        szUsuario = ultima.value(QStringLiteral("Usuario")).toString();
    }
    EEleccion eEleccion = eNoHay;
    while (eEleccion == eNoHay && Dlg_And_RemotoRunConectarEnganche(szServidor, szUsuario, szClave, m_szMotivo)) {
        ultima.setValue(QStringLiteral("Servidor"), szServidor);
        ultima.setValue(QStringLiteral("Usuario"), szUsuario);
        GetGestorEnganchesClient()->SaveFile();           // saved now, because a logout removes the server from the list
        eEleccion = EligeInstancia();
    }
    return eEleccion == eElegida;
}

bool VCDestino::Entra(VCApplicationMap const &app)
{
    QUrl url;
    return app.GetLumoFromArgs(url) ? Entra(app, url) : Pregunta();
}

bool VCDestino::Entra(VCApplicationMap const &app, QUrl url)
{
    if (!app.ConectaLumoRun(url, szServidor, szUsuario, szClave, nInstancia, szCaja, szNombre))
        return false;
    GetGestorEnganchesClient()->SaveFile();
    const EEleccion eEleccion = EligeInstancia();
    return eEleccion == eNoHay ? Pregunta() : eEleccion == eElegida;
}

VCMainSucursalRunApp *AbreAplicacion(VCDestino const &destino)
{
    VCProgressModalDialog progreso(Pellow::tr("Abriendo %1").arg(destino.szNombre), QString(), 0);
    auto pRaiz = std::make_unique<VCMainSucursalRunApp>(nullptr);
    unsigned short nError = 0;
    if (!pRaiz->Conectar(destino.szServidor, destino.szClave, destino.nInstancia, destino.szCaja, &nError, false, &progreso)) {
        SendMensajeError(Pellow::tr("No se ha podido abrir %1").arg(destino.szNombre) + QStringLiteral("\n\n") + VCKrtlBlockingSocket::GetMensajeError(nError),
                         VCGestorMensajes::Aviso);
        return nullptr;
    }
    VCMainSucursalRunApp *pAbierta = pRaiz.release();     // now owned by the branch registry
    GetGestorSucursalesRun()->m_pRaiz = pAbierta;
    VUser usuario;
    if (RemotoRunGetCurrentUser(destino.szServidor, destino.szClave, usuario))
        pAbierta->SetUsuario(destino.szUsuario, usuario);
    return pAbierta;
}
