#include "boxes/registry/vcmapestibador.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "services/vcgestorenganchesclient.h"
#include "services/vctraductorapp.h"
#include "sesioncliente.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "session/vcthreadcontrolclient.h"
#include "shell/windows/vcsettingsmainwindow.h"
#include "vcclientapplication.h"
#include "vcventanacliente.h"
#include <QApplication>

static int Ejecuta(VCClientApplication &app, VCMainSucursalRunApp *pRaiz)
{
    app.SetIdiomasCaja(GetEstibador()->GetCaja(pRaiz->GetInstancia()->m_szCaja));
    auto pVentana = std::make_unique<VCVentanaCliente>(pRaiz);
    VCThreadControlClient control(nullptr);
    QObject::connect(&control, &VCThreadControlClient::refrescoCache, pVentana.get(), &VCVentanaCliente::OnRefrescoCache);
    pVentana->show();
    control.start();
    const int nResultado = QApplication::exec();

    control.stop();
    control.wait();
    pVentana->SaveSettings(VCSettingsMainWindow::eTodo);
    pVentana.reset();
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);     // controls still point at branches
    return nResultado;
}

int main(int argc, char *argv[])
{
    VCApplication::OnInitMain();
    QApplication qtApp(argc, argv);
    VCClientApplication app(QStringLiteral("Pellow"));
    using T = VCTraductorApp;
    app.m_pTraductor->AddLibrerias({T::eQtBase, T::eZeltBasica, T::eZeltGui, T::eZeltGuiMap, T::eZeltClientRunGui});
    app.m_pTraductor->AddFicheroIdiomas(QStringLiteral("Pellow"), false);
    app.LoadSettings();
    VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;             // else each remote call makes a connection of its own
    GetGestorEnganchesClient()->LoadFile();

    VCDestino destino;
    VCMainSucursalRunApp *pRaiz = destino.Entra(app) ? AbreAplicacion(destino) : nullptr;
    const int nResultado = pRaiz ? Ejecuta(app, pRaiz) : 0;
    GetGestorSucursalesRun()->DeleteAllSucursalesRun();
    app.SaveSettings();
    return nResultado;
}
