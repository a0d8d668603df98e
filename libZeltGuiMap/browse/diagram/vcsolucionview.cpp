/*
 * Shows the diagram scene in a graphics view between two toolbars, one for the diagram and one
 * that switches shared solutions on and off. Init() keeps the chosen source as a function, and
 * onModoCargaChanged() runs it again when the user picks another load mode. The scene holds the
 * boxes and the selection; changes to its boxes pass through this widget, which then updates the
 * actions that need boxes. The selected box travels the other way, from the scene's signal into
 * the data of the caller's project action. Printer and PDF output share one painting method.
 */
#include "vcsolucionview.h"
#include "boxes/vcmapcaja.h"
#include "editviews/base/listado.h"
#include "model/vcgestormensajes.h"
#include "services/sessions/vcsitio.h"
#include "shell/vcgestorrecursos.h"
#include "vcsolucionscene.h"
#include <QBoxLayout>
#include <QButtonGroup>
#include <QComboBox>
#include <QFileDialog>
#include <QGraphicsView>
#include <QLabel>
#include <QPdfWriter>
#include <QPrintDialog>
#include <QPrinter>
#include <QToolBar>
#include <QToolButton>

static QIcon IconoEsquema(VCGestorRecursos::EIdIcono eIcono)
{
    return GetGestorRecursos()->GetIcono(eIcono);
}

static QIcon IconoSitioVisible(VCSitio const *pSitio)
{
    return IconoEsquema(pSitio->m_bVisible ? VCGestorRecursos::tr_selsi : VCGestorRecursos::tr_selno);
}

// The actions passed in may be null: createActionsAndToolbar() drops null ones, and
// m_pActionProyecto is tested before use.
VCSolucionView::VCSolucionView(QAction *pActionPrimera, QAction *pActionSegunda, QAction *pActionTercera, QAction *pActionProyecto,
                               QWidget *pParent)
    : QWidget(pParent), m_pScene(new VCSolucionScene(this)), m_pGraphicsView(new QGraphicsView(m_pScene)),
      m_pToolBar(new QToolBar(tr("Esquema de solucion"))), m_pToolBarShared(new QToolBar(tr("Soluciones compartidas"))),
      m_pActionProyecto(pActionProyecto)
{
    m_pGraphicsView->setRenderHints(QPainter::Antialiasing | QPainter::SmoothPixmapTransform);
    m_pGraphicsView->setFrameShape(QFrame::NoFrame);
    connect(m_pScene, &QGraphicsScene::selectionChanged, this, &VCSolucionView::onSceneSelectionChanged);
    connect(m_pScene, &VCSolucionScene::signalProyectoActivado, this, &VCSolucionView::onProyectoActivado);
    createActionsAndToolbar({{pActionPrimera}, {pActionSegunda, pActionTercera}, {pActionProyecto}});
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->setSpacing(0);
    pLayout->addWidget(m_pToolBar);
    pLayout->addWidget(m_pGraphicsView);
    pLayout->addWidget(m_pToolBarShared);
    // Focus given to this widget goes to the view, so that the arrow keys reach the scene.
    setFocusProxy(m_pGraphicsView);
}

// --- Toolbars ------------------------------------------------------------------------------------------------------------

void VCSolucionView::createActionsAndToolbar(QList<QList<QAction *>> const &gruposAjenos)
{
    using I = VCGestorRecursos;
    m_pToolBar->setObjectName(QStringLiteral("TbarEsqSol"));
    // Works on a copy of each group, because null actions are taken out. A group left empty adds
    // no separator.
    for (QList<QAction *> grupo : gruposAjenos) {
        grupo.removeAll(nullptr);
        m_pToolBar->addActions(grupo);
        if (!grupo.isEmpty())
            m_pToolBar->addSeparator();
    }
    CreaBotonesModo();
    CreaListas();
    // m_aConCajas collects the actions that EnDisableActions() turns off while the scene has no
    // boxes of its own.
    m_aConCajas += m_pToolBar->addAction(IconoEsquema(I::tg_refrescar), tr("Recalcular la escena"), m_pScene, &VCSolucionScene::Reinit);
    QAction *pFiltrar = m_pToolBar->addAction(IconoEsquema(I::ti_goma), tr("Filtrar herencia redundante"));
    pFiltrar->setCheckable(true);
    // Matches the scene's initial filter setting. Set before connecting, so it doesn't trigger the
    // handler.
    pFiltrar->setChecked(true);
    connect(pFiltrar, &QAction::toggled, this, &VCSolucionView::onFiltrarHerenciaRedundante);
    m_aConCajas += m_pToolBar->addAction(IconoEsquema(I::tg_imprimir), tr("Imprimir"), this, &VCSolucionView::onPrint);
    m_aConCajas += m_pToolBar->addAction(IconoEsquema(I::tg_print_pdf), tr("Imprimir a fichero"), this, &VCSolucionView::onPrintToFile);
    // Sets the initial state: no boxes and no selection yet, so these actions start disabled.
    EnDisableActions();
    onSceneSelectionChanged();

    m_pToolBarShared->setObjectName(QStringLiteral("TbarSolShared"));
    m_pToolBarShared->setToolButtonStyle(Qt::ToolButtonTextBesideIcon);
    m_pToolBarShared->hide();
}

void VCSolucionView::CreaBotonesModo()
{
    const std::pair<QString, VCGestorRecursos::EIdIcono> aModos[] = {                  // in the order of VCSolucionScene::EModo
        {tr("Edición"), VCGestorRecursos::te_cursor},
        {tr("Ver"), VCGestorRecursos::tg_mano},
        {tr("Crear herencia"), VCGestorRecursos::tee_enlaceplural}};
    m_pPointerGroup = new QButtonGroup(this);
    // The index becomes the button's ID and later the scene's mode. eSoloShared has no button.
    for (int n = 0; n < int(std::size(aModos)); n++) {
        auto *pBoton = new QToolButton;
        pBoton->setText(aModos[n].first);
        pBoton->setIcon(IconoEsquema(aModos[n].second));
        pBoton->setToolTip(tr("Modo: %1").arg(aModos[n].first));
        pBoton->setCheckable(true);
        pBoton->setChecked(n == VCSolucionScene::eEdicion);
        m_pPointerGroup->addButton(pBoton, n);
        // A widget in a toolbar is enabled and disabled through the action that addWidget()
        // returns, so that is what the list keeps.
        m_aConCajas += m_pToolBar->addWidget(pBoton);
    }
    // idClicked comes from clicks and not from setChecked(), so code that checks a button must
    // call the handler itself, as onModoCargaChanged() does.
    connect(m_pPointerGroup, &QButtonGroup::idClicked, this, &VCSolucionView::onPointerGroupClicked);
}

void VCSolucionView::CreaListas()
{
    auto *pZoom = new QComboBox;
    // Each entry carries its factor as data: 150 shows "150%" and stores 1.5.
    for (const int nTanto : {50, 75, 100, 125, 150, 200})
        pZoom->addItem(IconoEsquema(VCGestorRecursos::tg_lupa), tr("%1%").arg(nTanto), nTanto / 100.0);
    // 100 / 100.0 is exactly 1.0, so the search finds the entry. Done before connecting, so the
    // scale isn't set here.
    pZoom->setCurrentIndex(pZoom->findData(1.0));
    pZoom->setToolTip(tr("Zoom"));
    connect(pZoom, qOverload<int>(&QComboBox::currentIndexChanged), this,
            [this, pZoom] { SetSceneScale(pZoom->currentData().toDouble()); });
    m_pComboModoCarga = new QComboBox;
    // The index is passed on as the load mode, so the order must match
    // VCSolucionScene::EModoCarga.
    m_pComboModoCarga->addItems({tr("Todos"), tr("Datos"), tr("Aplicación")});
    m_pComboModoCarga->setToolTip(tr("Ver proyectos"));
    connect(m_pComboModoCarga, qOverload<int>(&QComboBox::currentIndexChanged), this, &VCSolucionView::onModoCargaChanged);

    const auto separa = [this] { m_pToolBar->addWidget(new QLabel(QStringLiteral(" "))); };
    separa();
    m_aConCajas += m_pToolBar->addWidget(pZoom);
    separa();
    // Not added to m_aConCajas: if a load mode finds no boxes, the user must still be able to
    // choose another.
    m_pToolBar->addWidget(m_pComboModoCarga);
    separa();
}

void VCSolucionView::createActionsShared()
{
    // Starts afresh because each action's handler holds a pointer to its site. Deleting an action
    // also removes it from the toolbar.
    qDeleteAll(m_pToolBarShared->actions());
    for (VCSitio *pSitio : m_pScene->GetSitiosShared()) {
        QAction *pAction = m_pToolBarShared->addAction(IconoSitioVisible(pSitio), pSitio->m_szNombre);
        pAction->setStatusTip(tr("On/Off la solución %1").arg(pSitio->m_szNombre));
        pAction->setCheckable(true);
        pAction->setChecked(pSitio->m_bVisible);
        // triggered reports the user's clicks; toggled would also report setChecked().
        connect(pAction, &QAction::triggered, this, [this, pAction, pSitio] { onShowHideShared(pAction, pSitio); });
    }
    m_pToolBarShared->show();
}

void VCSolucionView::onShowHideShared(QAction *pAction, VCSitio *pSitio)
{
    // Must precede Reinit(): ConstruyeSolucionShared() draws no frame for a site whose flag is
    // false. It still lists that site, so the solution can be switched on again.
    pSitio->m_bVisible = pAction->isChecked();
    pAction->setIcon(IconoSitioVisible(pSitio));
    m_pScene->Reinit();
}

void VCSolucionView::EnDisableActions()
{
    // GetCajas() leaves out shared solutions, so a scene that shows nothing else disables these
    // actions.
    for (QAction *pAction : qAsConst(m_aConCajas))
        pAction->setEnabled(!m_pScene->GetCajas().isEmpty());
}

void VCSolucionView::onSceneSelectionChanged()
{
    VCMapCaja *pCaja = m_pScene->GetCajaElegida();
    // If only a node of a shared solution is selected, the action keeps its previous box. With
    // nothing selected it gets null and is disabled.
    if (!m_pActionProyecto || (!pCaja && !m_pScene->selectedItems().isEmpty()))
        return;
    m_pActionProyecto->setData(QVariant::fromValue(pCaja));
    m_pActionProyecto->setEnabled(pCaja);
}

void VCSolucionView::onFiltrarHerenciaRedundante(bool bChecked)
{
    m_pScene->SetFiltrarHerenciaRedundante(bChecked);
}

void VCSolucionView::onPointerGroupClicked(int nPointerType)
{
    m_pGraphicsView->setDragMode(nPointerType == VCSolucionScene::eVer ? QGraphicsView::ScrollHandDrag : QGraphicsView::NoDrag);
    // The scene needs the width before it lays out shared solutions, because their frames wrap by
    // it. The shared toolbar is filled after SetModo(), since it reads the scene's list of sites.
    m_pScene->m_sizeVista = size();
    m_pScene->SetModo(nPointerType);
    if (nPointerType == VCSolucionScene::eCrearHerencia)
        createActionsShared();
    else
        m_pToolBarShared->hide();
}

// --- Choosing the boxes --------------------------------------------------------------------------------------------------

void VCSolucionView::Init(std::function<void(int)> const &carga, int nModoCarga)
{
    m_carga = carga;
    // setCurrentIndex() signals only if the index changes: going from 0 to 1 would load twice,
    // staying at 0 not at all. With signals blocked, the explicit call below loads exactly once.
    const QSignalBlocker callada(m_pComboModoCarga);
    m_pComboModoCarga->setCurrentIndex(nModoCarga);
    onModoCargaChanged(nModoCarga);
}

void VCSolucionView::onModoCargaChanged(int nModoCarga)
{
    // Empty before the first Init() and after InitFromServerSharedOnly(), when there is nothing to
    // reload.
    if (!m_carga)
        return;
    m_carga(nModoCarga);
    // Each load returns to edit mode. Checking the button doesn't emit idClicked, hence the direct
    // call.
    m_pPointerGroup->button(VCSolucionScene::eEdicion)->setChecked(true);
    onPointerGroupClicked(VCSolucionScene::eEdicion);
    m_pGraphicsView->centerOn(m_pScene->sceneRect().center());
    // InitFromServerSharedOnly() may have hidden it.
    m_pToolBar->show();
    EnDisableActions();
}

void VCSolucionView::InitFromEstibadorEnDisco(int nModoCarga)
{
    Init([this](int nModo) { m_pScene->InitFromEstibadorEnDisco(nModo); }, nModoCarga);
}

void VCSolucionView::InitFromEstibadorEnMemoria(int nModoCarga)
{
    Init([this](int nModo) { m_pScene->InitFromEstibadorEnMemoria(nModo); }, nModoCarga);
}

void VCSolucionView::InitFromSitioEnDisco(VCSitio *pSitio, int nModoCarga)
{
    // The stored function keeps pSitio for later changes of load mode, so the site must live until
    // another source replaces it.
    Init([this, pSitio](int nModo) { m_pScene->InitFromSitioEnDisco(pSitio, nModo); }, nModoCarga);
}

void VCSolucionView::InitFromSitioEnMemoria(VCSitio *pSitio, int nModoCarga)
{
    Init([this, pSitio](int nModo) { m_pScene->InitFromSitioEnMemoria(pSitio, nModo); }, nModoCarga);
}

void VCSolucionView::InitFromServerSharedOnly(QString const &szServidor, QSize size)
{
    // Drops the previous source, so that a change of load mode can't bring it back.
    m_carga = nullptr;
    // A size of 0 x 0 stands for the widget's own size. Set before the scene is filled, because
    // the layout depends on it.
    m_pScene->m_sizeVista = size.isNull() ? this->size() : size;
    m_pScene->InitFromServerSharedOnly(szServidor);
    // The mode buttons are hidden in this view, so dragging to scroll is switched on here.
    m_pGraphicsView->setDragMode(QGraphicsView::ScrollHandDrag);
    m_pGraphicsView->centerOn(m_pScene->sceneRect().center());
    EnDisableActions();
    m_pToolBar->hide();
    createActionsShared();
}

void VCSolucionView::onAddCaja(VCMapCaja *pCaja)
{
    m_pScene->AddCaja(pCaja);
    // The first box added enables the actions; in ReinitOnCajaDeleted(), removing the last one
    // disables them.
    EnDisableActions();
}

void VCSolucionView::ReinitOnCajaDeleted(VCMapCaja const *pCaja)
{
    m_pScene->ReinitOnCajaDeleted(pCaja);
    EnDisableActions();
}

void VCSolucionView::ReinitOnCajaModified(VCMapCaja const *pCaja)
{
    m_pScene->ReinitOnCajaModified(pCaja);
}

bool VCSolucionView::TienesElSitio(VCSitio *pSitio) const
{
    return m_pScene->TienesElSitio(pSitio);
}

// --- Zoom and printing ---------------------------------------------------------------------------------------------------

void VCSolucionView::SetSizeIcono(int nSize)
{
    // Only stores the value; nodes already placed keep their size until the scene is rebuilt.
    // Values other than 0 and 1 count as 2.
    m_pScene->m_nSizeIcono = nSize;
}

void VCSolucionView::SetSceneScale(double dScale)
{
    // Keeps the translation but not the old scale, so zoom values don't multiply: 50% followed by
    // 200% gives 200%, not 100%.
    const QTransform antes = m_pGraphicsView->transform();
    m_pGraphicsView->setTransform(QTransform::fromTranslate(antes.dx(), antes.dy()).scale(dScale, dScale));
}

bool VCSolucionView::Pinta(QPagedPaintDevice *pPapel) const
{
    QPainter painter;
    if (!painter.begin(pPapel))
        return false;
    painter.setRenderHint(QPainter::Antialiasing);
    // Without further arguments, render() fits the whole scene into the page and keeps its
    // proportions.
    m_pScene->render(&painter);
    return painter.end();
}

void VCSolucionView::onPrint()
{
    QPrinter impresora(QPrinter::ScreenResolution);
    if (QPrintDialog(&impresora, this).exec() != QDialog::Accepted)
        return;
    // Some printer errors show only in its state after painting, so both are checked.
    if (!Pinta(&impresora) || impresora.printerState() == QPrinter::Error)
        SendMensajeError(tr("No se ha podido imprimir el esquema"), VCGestorMensajes::Critico);
}

void VCSolucionView::onPrintToFile()
{
    const QString szSenda = QFileDialog::getSaveFileName(this, QObject::tr("Imprimir a fichero"), QStringLiteral("."),
                                                         QObject::tr("Ficheros PDF (*.pdf)"));
    if (szSenda.isEmpty())
        return;
    VCListado::EscribePdf(szSenda, tr("Esquema de solucion"), [this](QPagedPaintDevice *pPapel) {
        // Must come before Pinta(), which starts painting. The cast relies on EscribePdf() passing
        // a QPdfWriter.
        static_cast<QPdfWriter *>(pPapel)->setResolution(logicalDpiY());                 // node sizes are in screen pixels
        Pinta(pPapel);
    });
}
