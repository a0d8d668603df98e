#include "sesioncliente.h"
#include "boxes/vcinstanciaapp.h"
#include "model/vcgestormensajes.h"
#include "protocol/remotorun.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "services/vcgestorenganchesclient.h"
#include "services/vcprogressmodaldialog.h"
#include "session/vcdlgserverconnectrun.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "shell/vcapplicationmap.h"
#include <QCoreApplication>
#include <QInputDialog>
#include <QUrl>

static QString Texto(char const *pszTexto) { return QCoreApplication::translate("Pellow", pszTexto); }

// Of several applications the user takes one.
bool VCDestino::EligeInstancia()
{
    QList<VCInstanciaApp> instancias;
    if (!RemotoRunGetInstanciasApp(szServidor, szClave, instancias))
        return false;
    if (instancias.isEmpty()) {
        SendMensajeError(Texto("El usuario %1 no tiene ninguna aplicación en %2").arg(szUsuario, szServidor), VCGestorMensajes::Aviso);
        return false;
    }
    int nElegida = 0;
    if (instancias.size() > 1) {
        QStringList nombres;
        for (VCInstanciaApp const &instancia : qAsConst(instancias))
            nombres.append(instancia.m_szNombre);
        bool bAceptado = false;
        const QString szNombre = QInputDialog::getItem(nullptr, QCoreApplication::applicationName(), Texto("Aplicación:"), nombres, 0, false, &bAceptado);
        if (!bAceptado)
            return false;
        nElegida = nombres.indexOf(szNombre);
    }
    nInstancia = unsigned(instancias.at(nElegida).m_nCodigo);
    szCaja = instancias.at(nElegida).m_szCaja;
    szNombre = instancias.at(nElegida).m_szNombre;
    return true;
}

bool VCDestino::Entra(VCApplicationMap const &app)
{
    QUrl url;
    if (app.GetLumoFromArgs(url))
        return Entra(app, url);
    if (!Dlg_And_RemotoRunConectarEnganche(szServidor, szUsuario, szClave))
        return false;
    GetGestorEnganchesClient()->SaveFile();               // a logout takes the server out of the list
    return EligeInstancia();
}

bool VCDestino::Entra(VCApplicationMap const &app, QUrl url)
{
    if (!app.ConectaLumoRun(url, szServidor, szUsuario, szClave, nInstancia, szCaja, szNombre))
        return false;
    GetGestorEnganchesClient()->SaveFile();
    return nInstancia || EligeInstancia();
}

VCMainSucursalRunApp *AbreAplicacion(VCDestino const &destino)
{
    VCProgressModalDialog progreso(Texto("Abriendo %1").arg(destino.szNombre), QString(), 0);
    auto pRaiz = std::make_unique<VCMainSucursalRunApp>(nullptr);
    unsigned short nError = 0;
    if (!pRaiz->Conectar(destino.szServidor, destino.szClave, destino.nInstancia, destino.szCaja, &nError, false, &progreso)) {
        SendMensajeError(Texto("No se ha podido abrir %1").arg(destino.szNombre) + QStringLiteral("\n\n") + VCKrtlBlockingSocket::GetMensajeError(nError),
                         VCGestorMensajes::Aviso);
        return nullptr;
    }
    VCMainSucursalRunApp *pAbierta = pRaiz.release();     // the registry's
    GetGestorSucursalesRun()->m_pRaiz = pAbierta;
    VUser usuario;
    if (RemotoRunGetCurrentUser(destino.szServidor, destino.szClave, usuario))
        pAbierta->SetUsuario(destino.szUsuario, usuario);
    return pAbierta;
}
