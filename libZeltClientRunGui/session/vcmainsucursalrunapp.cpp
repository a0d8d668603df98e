/*
 * Opens an application box on the server and keeps the data of its branch. Conectar() only bundles
 * its arguments for the inherited Abre(). RecibeInstancia(), PonCaja() and Registra() override
 * steps of the base class: they read the instance and load its box, put the box into the instance,
 * and enter the branch in the managers.
 */
#include "vcmainsucursalrunapp.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/registry/vcmapestibador.h"
#include "operacionesrun.h"
#include "protocol/mail/vcgestorkurioclient.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "tools/reports/vcgestorimpresoraslogicas.h"
#include "vcgestorsucursalesrun.h"

VCMainSucursalRunApp::VCMainSucursalRunApp(VCMainSucursalRun *pRaiz)
    : VCMainSucursalRun(pRaiz)
{
}

VCMainSucursalRunApp::~VCMainSucursalRunApp()
{
    // The processors were constructed with a pointer to this branch, so they are deleted while its
    // members still exist.
    DestruyeCestas();
}

bool VCMainSucursalRunApp::Conectar(QString const &szServidor, QString const &szClave, unsigned int nInstancia, QString const &szCaja,
                                    unsigned short *pnError, bool bNuevaClave, VCProgressModalDialog *pProgreso)
{
    if (pProgreso) {
        pProgreso->setValue(0);
        pProgreso->setDescripcion(tr("Cargando proyectos de aplicación"));
    }
    // pnError must not be null, because it is passed on as a reference. pProgreso may be null.
    return Abre({szServidor, szClave, nInstancia, szCaja, bNuevaClave, pProgreso}, *pnError);
}

VCMapCaja *VCMainSucursalRunApp::RecibeInstancia(VCKrtlClientSocket &socket, VCProgressModalDialog *pProgreso)
{
    socket.m_pSocket->ReadResponse(m_instancia);
    return GetEstibador()->LoadCajaAplicacionFromKrtl(socket, pProgreso);
}

void VCMainSucursalRunApp::PonCaja(VCMapCaja *pCaja)
{
    // Saved around SetCajaInfoBase(), so the instance keeps the m_szSitio it already had, whatever
    // that call writes there.
    const QString szSolucion = m_instancia.m_szSitio;
    m_instancia.SetCajaInfoBase(pCaja);
    m_instancia.m_szSitio = szSolucion;
}

void VCMainSucursalRunApp::Registra()
{
    GetGestorSucursalesRun()->AddSucursalRunApp(this);
    if (VCMapCaja const *pCaja = m_instancia.GetCaja())
        GetGestorImpresorasLogicas()->RegistrarProyecto(m_szServidor, pCaja);
}

bool VCMainSucursalRunApp::RunControlRefresco()
{
    VCLlamadaRun llamada(*this, eOpRunControlRefrescoApp);
    VCIntercambioKurio correo(!m_pRaiz);                 // only the root branch also sends the user's messages
    return llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { correo.Envia(s); }, [&](VCKrtlBlockingSocket &s) { correo.Recibe(s); });
}
