#include "vcventanaentorno.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "campotecleado.h"
#include "editviews/base/vcmapobjetoeditview.h"
#include "model/values/vcidentificadortotal.h"
#include "services/sessions/vcsitio.h"
#include "shell/mdi/vctabwidgetwidthmenucontext.h"
#include "shell/vcapplicationmap.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/vcsettingsmainwindow.h"
#include "vchistorial.h"
#include "vcsolucionabierta.h"
#include <QAbstractItemView>
#include <QApplication>
#include <QCloseEvent>
#include <QDialog>
#include <QDockWidget>
#include <QMenuBar>
#include <QScreen>
#include <QStatusBar>
#include <QTimer>
#include <QUndoStack>

static QTimer *NuevoAplazado(QObject *pParent)
{
    auto *pReloj = new QTimer(pParent);
    pReloj->setSingleShot(true);
    return pReloj;
}

VCVentanaEntorno::VCVentanaEntorno()
    : VCMainWindowMapMDI(QStringLiteral("Drafton")), m_pSolucion(new VCSolucionAbierta(this)), m_pHistorial(new VCHistorial(*this)),
      m_pRelojComandos(NuevoAplazado(this)), m_pRelojHistoricos(NuevoAplazado(this))
{
    setWindowIcon(GetGestorRecursos()->GetIcono(VCGestorRecursos::ma_drafton, 2));
    setCorner(Qt::BottomLeftCorner, Qt::LeftDockWidgetArea);
    setCorner(Qt::BottomRightCorner, Qt::RightDockWidgetArea);
    createTabMDI(eCerrarConTeclas);
    m_pTabMDI->setDocumentMode(true);
    m_pTabMDI->hide();                                   // while it has no views
    m_pUndoStackProyecto = m_pHistorial->GetPilaProyecto();

    connect(m_pRelojComandos, &QTimer::timeout, this, &VCVentanaEntorno::OnActualizar);
    connect(m_pRelojHistoricos, &QTimer::timeout, this, &VCVentanaEntorno::OnRelojHistoricos);
    connect(m_pHistorial, &VCHistorial::cambiado, this, &VCVentanaEntorno::ActualizaComandos);
    connect(qApp, &QApplication::focusChanged, this, [this](QWidget *pDejado, QWidget *pNuevo) { OnFoco(pDejado, pNuevo); });
    ConectaSolucion();
    AddExtensiones();
    CreaMenus();
    resize(QSize(1400, 860).boundedTo(screen()->availableSize() - QSize(8, 40)));    // room for the window's own frame
    LoadSettings(VCSettingsMainWindow::eTodo);
    OnActualizar();
}

// Deletes docks and views first, as they point to the window.
VCVentanaEntorno::~VCVentanaEntorno()
{
    qApp->disconnect(this);
    GetEstibador()->disconnect(this);
    CierraVistas([](QWidget *) { return true; });
    SaleView(this);
    qDeleteAll(findChildren<QDockWidget *>(QString(), Qt::FindDirectChildrenOnly));
}

void VCVentanaEntorno::closeEvent(QCloseEvent *pEvento)
{
    pEvento->setAccepted(m_pSolucion->Cierra());
    if (pEvento->isAccepted())
        SaveSettings(VCSettingsMainWindow::eTodo);       // before Qt hides floating docks
}

QString VCVentanaEntorno::GetUrlServidorKurio()
{
    return m_pSolucion->GetServidor();
}

QString VCVentanaEntorno::GetUsuarioKurio()
{
    return m_pSolucion->GetUsuario();
}

QString VCVentanaEntorno::GetClaveConexionKurio()
{
    return m_pSolucion->GetClave();
}

int VCVentanaEntorno::GetAnchoDock(int nAncho, int nMinimo) const
{
    return qBound(nMinimo, nAncho * screen()->availableSize().width() / 1600, nAncho);
}

void VCVentanaEntorno::Informa(QString const &szTexto)
{
    statusBar()->showMessage(szTexto, 8000);
}

void VCVentanaEntorno::PonTitulo()
{
    VCSitio const *pSitio = m_pSolucion->GetSitio();
    const QString szPrograma = QStringLiteral("Korlan %1").arg(m_szNombre);
    QString szSolucion = pSitio ? pSitio->m_szNombre : QString();
    if (pSitio && !pSitio->EsLocal())                    // the user may be connected to several servers
        szSolucion += QStringLiteral(" · %1").arg(pSitio->m_szServidor.section(QLatin1String("//"), 1));
    setWindowTitle(pSitio ? QStringLiteral("%1[*] — %2").arg(szSolucion, szPrograma) : szPrograma);
    setWindowModified(pSitio && GetEstibador()->HayCajasModificadas());
}

// --- Current box, object and focus ---------------------------------------------------------------------------------------

VCMapCaja *VCVentanaEntorno::GetCajaActual() const
{
    return VCSolucionAbierta::EsAccesible(m_pCajaActual) ? m_pCajaActual.data() : nullptr;
}

void VCVentanaEntorno::SetCajaActual(VCMapCaja *pCaja)
{
    m_pCajaActual = pCaja;
    if (GetCajaActual() == m_pCajaAnunciada)
        return;
    m_pCajaAnunciada = GetCajaActual();
    static_cast<VCApplicationMap *>(GetApplication())->SetIdiomasCaja(m_pCajaAnunciada);
    emit cajaActualCambiada(m_pCajaAnunciada);
    ActualizaComandos();
}

// Also selects a language that the object's own box has, as its texts are shown and edited in it.
void VCVentanaEntorno::SetObjetoActual(VCMapObjeto *pObjeto)
{
    static_cast<VCApplicationMap *>(GetApplication())->SetIdiomasCaja(GetCajaDe(pObjeto));
    if (pObjeto && pObjeto == m_pObjetoActual)
        return;
    m_pObjetoActual = pObjeto;
    emit objetoActualCambiado(pObjeto);
    ActualizaComandos();
}

void VCVentanaEntorno::Localiza(VCMapObjeto *pObjeto)
{
    if (!m_pSolucion->PideAcceso(pObjeto->GetCaja()))
        return;
    SetCajaActual(pObjeto->GetCaja());
    emit localizarPedido(pObjeto);
    SetObjetoActual(pObjeto);
}

void VCVentanaEntorno::OnFoco(QWidget const *pDejado, QWidget *pNuevo)
{
    QWidget const *pPadre = pNuevo;
    while (pPadre && pPadre != this && !qobject_cast<QDialog const *>(pPadre) && pPadre != menuBar())
        pPadre = pPadre->parentWidget();
    if (pPadre != this)
        return;
    const QPointer<QWidget> pAnterior = std::exchange(m_pFoco, pNuevo);
    // Cell editors stay open while the user is in another program. If the user returns to another
    // window, the editor loses the focus only now.
    if (!pDejado && pAnterior && pAnterior->window() != pNuevo->window()) {
        QFocusEvent sale(QEvent::FocusOut, Qt::ActiveWindowFocusReason);
        QApplication::sendEvent(pAnterior, &sale);
    }
    Pestana const *pPestana = GetPestana(GetCurrentVistaMDI());
    if (pPestana && pPestana->pObjeto && pPestana->pVista->isAncestorOf(pNuevo) && !pPestana->pVista->isAncestorOf(pAnterior))
        SetObjetoActual(pPestana->pElegido ? pPestana->pElegido : pPestana->pObjeto);
    ActualizaComandos();
}

bool VCVentanaEntorno::TieneFoco(QWidget const *pWidget) const
{
    const bool bVuelve = !QApplication::focusWidget() && !QApplication::activeModalWidget();
    return pWidget->isAncestorOf(bVuelve ? m_pFoco.data() : QApplication::focusWidget());
}

// Commits the editor of a cell: it writes its value when it loses the focus.
void VCVentanaEntorno::TerminaEdicion()
{
    const bool bFuera = EstaEnOtroPrograma();            // then the editor is still open
    const QPointer<QWidget> pFoco = bFuera ? m_pFoco.data() : QApplication::focusWidget();
    if (!pFoco || pFoco != m_pFoco || qobject_cast<QAbstractItemView *>(pFoco))
        return;
    pFoco->clearFocus();
    if (bFuera) {
        QFocusEvent sale(QEvent::FocusOut);
        QApplication::sendEvent(pFoco, &sale);
    }
    QWidget *pQueda = pFoco;                             // the view around it, if the editor was closed
    while (pQueda && !pQueda->isVisible())
        pQueda = pQueda->parentWidget();
    if (pQueda && !QApplication::focusWidget())
        pQueda->setFocus();
}

// --- The solution and its boxes ------------------------------------------------------------------------------------------

void VCVentanaEntorno::ConectaSolucion()
{
    connect(m_pSolucion, &VCSolucionAbierta::abierta, this, &VCVentanaEntorno::OnAbierta);
    connect(m_pSolucion, &VCSolucionAbierta::antesDeCerrar, this, &VCVentanaEntorno::OnAntesDeCerrar);
    connect(m_pSolucion, &VCSolucionAbierta::antesDeQuitar, this, &VCVentanaEntorno::OnAntesDeQuitar);
    connect(m_pSolucion, &VCSolucionAbierta::antesDeGuardar, this, &VCVentanaEntorno::TerminaEdicion);
    connect(m_pSolucion, &VCSolucionAbierta::cajasCambiadas, this, &VCVentanaEntorno::ActualizaComandos);
    connect(m_pSolucion, &VCSolucionAbierta::servidorCambiado, this, &VCVentanaEntorno::ActualizaComandos);
    connect(GetEstibador(), &VCMapEstibador::signalBloqueoCaja, this, &VCVentanaEntorno::OnBloqueo);
    connect(GetEstibador(), &VCMapEstibador::signalAntesReleerCaja, this, [this](VCMapCaja *pCaja) {
        const int nVistas = GetNumeroVistasMDI();
        OnAntesReleer(pCaja);
        if (GetNumeroVistasMDI() < nVistas)
            Informa(Drafton::tr("El proyecto %1 se ha leído de nuevo; sus pestañas se han cerrado.").arg(pCaja->m_szNombre));
    });
    connect(GetEstibador(), &VCMapEstibador::signalCajaReleida, this, [this](VCMapCaja *pCaja) {
        NotificaUpdate(this, eHintDeshechoProyecto, pCaja);
        m_pRelojHistoricos->start();
        ActualizaComandos();
    });
}

// Prefers a box that inherits the others as the current one: usually an application, where most work is done.
void VCVentanaEntorno::OnAbierta()
{
    VCMapCaja *pElegida = nullptr;
    for (VCMapCaja *pCaja : m_pSolucion->GetCajas()) {
        const bool bCandidata = pCaja->m_pSitio == m_pSolucion->GetSitio() && VCSolucionAbierta::EsAccesible(pCaja);
        if (bCandidata && !(pElegida && pElegida->HeredasDeLaCaja_Recursivo(pCaja->m_szID)))
            pElegida = pCaja;
    }
    SetCajaActual(pElegida);
    OnCajasCambiadas();
}

void VCVentanaEntorno::OnAntesDeCerrar()
{
    CierraPestanas([](Pestana const &) { return true; });
    SetObjetoActual(nullptr);
    SetCajaActual(nullptr);
    m_pUndoStackProyecto->clear();
}

void VCVentanaEntorno::OnCajasCambiadas()
{
    for (VCMapCaja *pCaja : m_pSolucion->GetCajas()) {
        // Queued: the signal is also emitted by destructors, during a change.
        connect(pCaja, &VCMapCaja::signalMapHistoricoAfectado, m_pRelojHistoricos, qOverload<>(&QTimer::start), Qt::UniqueConnection);
    }
    SetCajaActual(m_pCajaActual);                        // the user may have entered its password
    PonTitulo();
}

// For the views, reading a box again is the same as deleting all its objects.
void VCVentanaEntorno::OnAntesReleer(VCMapCaja *pCaja)
{
    CierraPestanas([pCaja](Pestana const &pestana) { return pestana.pCaja == pCaja; });
    if (GetCajaDe(m_pObjetoActual) == pCaja)
        SetObjetoActual(nullptr);
    m_pHistorial->OlvidaCaja(pCaja);
    QList<VCMapObjeto const *> objetos;
    for (int n = 0; n < NumeroTiposMapObjeto; n++)
        pCaja->GetObjetos(EMITipoMapObjeto(n), objetos);
    QList<VCIdentificadorTotal> ids;
    for (VCMapObjeto const *pObjeto : qAsConst(objetos))
        ids.append(GetIdTotal(pObjeto));
    NotificaUpdate(this, eHintAntesDeshacerProyecto, pCaja, &ids);
}

void VCVentanaEntorno::OnAntesDeQuitar(VCMapCaja *pCaja)
{
    QList<VCMapCaja *> quedan = m_pSolucion->GetCajas();
    quedan.removeOne(pCaja);
    if (m_pCajaActual == pCaja)
        SetCajaActual(quedan.value(quedan.size() - 1));
    OnAntesReleer(pCaja);
    NotificaUpdate(this, eHintDeshechoProyecto, pCaja);
}

// A dialog may be open during a change. Updating the plural links would then delete the editor that makes the change. So
// this waits until the dialog is closed, and once more so that the change can finish.
void VCVentanaEntorno::OnRelojHistoricos()
{
    constexpr int nEntreMiradas = 50;
    const bool bEspera = QApplication::activeModalWidget(), bEsperaba = m_pRelojHistoricos->interval() == nEntreMiradas;
    m_pRelojHistoricos->setInterval(bEspera ? nEntreMiradas : 0);
    if (bEspera || bEsperaba)
        m_pRelojHistoricos->start();
    else
        RenuevaHistoricos();
}

// Without the lock, clears the undo steps: others may change the box before it is locked again.
void VCVentanaEntorno::OnBloqueo(VCMapCaja *pCaja)
{
    const bool bEditable = PuedeModificarse(pCaja);
    for (Pestana const &pestana : qAsConst(m_aPestanas)) {
        auto *pVista = qobject_cast<VCMapObjetoEditView *>(pestana.pVista);
        if (!pVista || pestana.pCaja != pCaja)
            continue;
        pVista->SetSoloLectura(!bEditable);
        if (!bEditable && pVista->GetUndoStack())
            pVista->GetUndoStack()->clear();
    }
    if (!bEditable)
        m_pHistorial->OlvidaCaja(pCaja);
    RotulaPestanas();
    emit bloqueoCambiado(pCaja);
}
