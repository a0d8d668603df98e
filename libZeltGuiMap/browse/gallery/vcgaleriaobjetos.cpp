/*
 * Shows the kinds of object that a box offers in a tree or a list, two views over one shared
 * model, with a help page beside them. A change of mode goes through MuestraVista(), which
 * reshapes the model, shows the matching view and selects the last kind again. Moving the current
 * row or the mouse records a kind and updates the help. Application boxes and other boxes remember
 * their last kind in separate fields. Settings are read before the widgets are built and written
 * back on destruction.
 */
#include "vcgaleriaobjetos.h"
#include "boxes/vcmapcaja.h"
#include "model/vcmapobjeto.h"
#include "shell/itemviews/vclistview.h"
#include "shell/itemviews/vctreeview.h"
#include "shell/vcgestorrecursos.h"
#include "shell/vcsettings.h"
#include "vcgaleriaobjetosmodel.h"
#include "web/estiloayuda.h"
#include <QActionGroup>
#include <QFile>
#include <QTextCodec>
#include <QToolBar>
#include <QToolButton>
#include <QVBoxLayout>
#include <QWebEngineView>

QList<int> VCGaleriaObjetos::m_aListExpandedNodes;

VCGaleriaObjetos::VCGaleriaObjetos(VCMapCaja *pCaja, QWidget *pParent, EViewMode eModo) : QWidget(pParent), m_pCaja(pCaja)
{
    LoadSettings();
    // An explicit mode wins over the stored one, so this has to follow LoadSettings(). The
    // destructor then stores the mode in use, whichever way it was chosen.
    if (eModo != eSegunSettings)
        m_nViewMode = eModo;
    Init();
}

VCGaleriaObjetos::~VCGaleriaObjetos()
{
    SaveSettings();
    // The tree and the model still exist here, because QWidget deletes its children after this
    // body has run.
    SaveTreeState();
}

void VCGaleriaObjetos::LoadSettings()
{
    const VCSettings settings(QStringLiteral("GaleriaObjetos"));
    m_bVerAyuda = settings.value(QStringLiteral("VerAyuda"), true).toBool();
    m_nViewMode = settings.value(QStringLiteral("ViewMode"), -1).toInt();
    m_nUltimoObjApp = settings.value(QStringLiteral("UltimoObjApp"), -1).toInt();
    m_nUltimoObjData = settings.value(QStringLiteral("UltimoObjData"), -1).toInt();
}

void VCGaleriaObjetos::SaveSettings() const
{
    VCSettings settings(QStringLiteral("GaleriaObjetos"));
    settings.setValue(QStringLiteral("VerAyuda"), m_bVerAyuda);
    settings.setValue(QStringLiteral("ViewMode"), m_nViewMode);
    settings.setValue(QStringLiteral("UltimoObjApp"), m_nUltimoObjApp);
    settings.setValue(QStringLiteral("UltimoObjData"), m_nUltimoObjData);
}

// --- Building ------------------------------------------------------------------------------------------------------------

QToolBar *VCGaleriaObjetos::CreaToolBar()
{
    using R = VCGestorRecursos;
    auto *pBarra = new QToolBar;
    pBarra->setAllowedAreas(Qt::TopToolBarArea);
    m_pModos = new QActionGroup(this);
    const auto creaModo = [&](R::EIdIcono eIcono, QString const &szTexto, QString const &szAyuda) {
        QAction *pModo = m_pModos->addAction(pBarra->addAction(GetGestorRecursos()->GetIcono(eIcono), szTexto));
        pModo->setToolTip(szAyuda);
        pModo->setCheckable(true);
    };
    // The position of each action is its EViewMode value: InitVista() picks the action by it and
    // onModosVer() converts it back. The order must stay tree 0, list 1, icons 2.
    creaModo(R::ta_encarpetado, tr("Modo arbolado"), tr("Muestra los objetos en un árbol agrupados por funcionalidad"));
    creaModo(R::ta_lineal, tr("Modo lista"), tr("Muestra todos los objetos en una lista"));
    creaModo(R::ta_mosaico, tr("Modo iconos"), tr("Muestra los objetos en una cuadrícula"));
    connect(m_pModos, &QActionGroup::triggered, this, &VCGaleriaObjetos::onModosVer);
    pBarra->addSeparator();

    QAction *pAyuda = pBarra->addAction(GetGestorRecursos()->GetIcono(R::tg_ayuda), tr("Ver ayuda"));
    pAyuda->setCheckable(true);
    pAyuda->setChecked(m_bVerAyuda);
    connect(pAyuda, &QAction::triggered, this, &VCGaleriaObjetos::onVerAyuda);
    pBarra->addSeparator();

    const auto creaBoton = [pBarra](R::EIdIcono eIcono, QString const &szTexto) {
        auto *pBoton = new QToolButton;
        pBoton->setIcon(GetGestorRecursos()->GetIcono(eIcono));
        pBoton->setText(szTexto);
        pBoton->setToolButtonStyle(Qt::ToolButtonTextBesideIcon);
        pBarra->addWidget(pBoton);
        return pBoton;
    };
    m_pBotonCrear = creaBoton(R::tg_add, tr("Crear objeto"));
    m_pBotonCancelar = creaBoton(R::tg_salir, tr("Cancelar"));
    return pBarra;
}

void VCGaleriaObjetos::Init()
{
    m_pModel = new VCGaleriaObjetosModel(m_pCaja, this);
    m_pTreeView = new VCTreeView;
    m_pTreeView->setHeaderHidden(true);
    m_pListView = new VCListView;
    m_pListView->setResizeMode(QListView::Adjust);
    auto *pFila = new QHBoxLayout;
    for (QAbstractItemView *pVista : std::initializer_list<QAbstractItemView *> {m_pTreeView, m_pListView}) {
        pVista->setIconSize(QSize(64, 64));
        // Without mouse tracking the view would emit entered() only while a button is pressed, and
        // the help wouldn't follow the mouse.
        pVista->setMouseTracking(true);
        pVista->setModel(m_pModel);
        connect(pVista, &QAbstractItemView::activated, this, &VCGaleriaObjetos::onObjetoNuevoGaleria);
        connect(pVista, &QAbstractItemView::entered, this, &VCGaleriaObjetos::onCambioFocoObjeto);
        // setModel() gives each view its own selection model, so this connection must come after
        // it.
        connect(pVista->selectionModel(), &QItemSelectionModel::currentChanged, this, &VCGaleriaObjetos::onCambioFocoObjeto);
        // Only one of the two views is visible at a time, so the visible one gets 32 parts of the
        // width and the help 68. With the help hidden, the view takes it all.
        pFila->addWidget(pVista, 32);
    }
    // Must exist before InitVista(): selecting the current row there can lead to
    // setCurrentAyuda(), which puts the help into this layout.
    m_pMarcoAyuda = new QWidget;
    (new QVBoxLayout(m_pMarcoAyuda))->setContentsMargins(0, 0, 0, 0);
    pFila->addWidget(m_pMarcoAyuda, 68);

    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->setSpacing(0);
    pLayout->addWidget(CreaToolBar());
    pLayout->addLayout(pFila, 1);
    InitVista();
    onVerAyuda(m_bVerAyuda);
}

// --- Modes ---------------------------------------------------------------------------------------------------------------

void VCGaleriaObjetos::InitVista()
{
    // A stored value without an action, such as the default -1, falls back to the first action,
    // the tree.
    QAction *pModo = m_pModos->actions().value(m_nViewMode, m_pModos->actions().first());
    m_nViewMode = eSegunSettings;                        // else SaveTreeState() would save an empty tree
    // Triggering also checks the action and reaches onModosVer() through the group, just as a
    // click does.
    pModo->trigger();
}

void VCGaleriaObjetos::onModosVer(QAction *pAction)
{
    const auto eModo = EViewMode(m_pModos->actions().indexOf(pAction));
    if (eModo == eArbol)
        onModoArbolado();
    else
        PonModoLineal(eModo);
}

void VCGaleriaObjetos::onModoArbolado()
{
    MuestraVista(eArbol);
    // Must follow MuestraVista(), whose model reset collapses the tree.
    RestoreTreeState();
}

void VCGaleriaObjetos::PonModoLineal(EViewMode eModo)
{
    const bool bIconos = eModo == eIconos;
    m_pListView->setViewMode(bIconos ? QListView::IconMode : QListView::ListMode);
    m_pListView->setFlow(bIconos ? QListView::LeftToRight : QListView::TopToBottom);
    m_pListView->setMovement(QListView::Static);
    // In icon mode a cell of 96 leaves 32 pixels beyond the icon of 64, which gives room for the
    // name. In list mode a row of 34 leaves 2 beyond the icon of 32.
    m_pListView->setGridSize(bIconos ? QSize(96, 96) : QSize(34, 34));
    m_pListView->setIconSize(bIconos ? QSize(64, 64) : QSize(32, 32));
    MuestraVista(eModo);
}

void VCGaleriaObjetos::MuestraVista(EViewMode eModo)
{
    // Must come first, while m_nViewMode and the model still describe the view being left. After
    // the reload below, the expanded groups would be lost.
    SaveTreeState();
    m_nViewMode = eModo;
    // Set before the reload, so that the views read the new alignment when they ask for the items
    // again.
    m_pModel->m_nAlineacion = eModo == eIconos ? Qt::AlignHCenter | Qt::AlignBottom : Qt::AlignLeft | Qt::AlignVCenter;
    m_pModel->SetSizeIcono(eModo == eLista ? 1 : 2);
    m_pModel->SetVistaLineal(eModo != eArbol);
    m_pTreeView->setVisible(eModo == eArbol);
    m_pListView->setVisible(eModo != eArbol);
    // The model reset has cleared the current row in both views, so it is looked up again from the
    // remembered kind. This needs the new mode and the reloaded model.
    GetVistaVisible()->setCurrentIndex(m_pModel->GetIndexTipoMapObjeto(GetCurrentTipoMapObjeto()));
    GetVistaVisible()->setFocus();
}

QAbstractItemView *VCGaleriaObjetos::GetVistaVisible() const
{
    return m_nViewMode == eArbol ? static_cast<QAbstractItemView *>(m_pTreeView) : m_pListView;
}

void VCGaleriaObjetos::focusInEvent(QFocusEvent *pEvento)
{
    QWidget::focusInEvent(pEvento);
    // Hands the focus on, so that the keyboard works in the view as soon as the gallery itself
    // gets the focus.
    GetVistaVisible()->setFocus();
}

void VCGaleriaObjetos::SaveTreeState() const
{
    // Other modes have no groups to save, and outside application boxes RestoreTreeState() expands
    // everything anyway.
    if (m_nViewMode != eArbol || !EsDeAplicacion())
        return;
    m_aListExpandedNodes.clear();
    for (int n = 0; n < m_pModel->rowCount(); n++) {
        // The list keeps row numbers, not group numbers. Application boxes leave out group 1, so
        // row 1 is group 2, "Interfaz".
        if (m_pTreeView->isExpanded(m_pModel->index(n, 0)))
            m_aListExpandedNodes.append(n);
    }
}

void VCGaleriaObjetos::RestoreTreeState()
{
    if (!EsDeAplicacion())
        return m_pTreeView->expandAll();
    // The list is static, so a gallery opened later takes over the groups left open by an earlier
    // one. Before the first save it is empty and nothing is expanded here.
    for (const int n : qAsConst(m_aListExpandedNodes))
        m_pTreeView->expand(m_pModel->index(n, 0));
}

// --- The choice and its help ---------------------------------------------------------------------------------------------

bool VCGaleriaObjetos::EsDeAplicacion() const
{
    return m_pCaja->m_eTipoCaja == VCMapCaja::CajaAplicacion;
}

// Returns Ninguno if this box doesn't offer the last kind: it may have been chosen in another box.
EMITipoMapObjeto VCGaleriaObjetos::GetCurrentTipoMapObjeto() const
{
    // The kind is checked against the box on each call, so a remembered number from the settings
    // is not returned unless this box offers it.
    const auto eTipo = EMITipoMapObjeto(EsDeAplicacion() ? m_nUltimoObjApp : m_nUltimoObjData);
    return m_pModel->EsTipoParaGaleria(eTipo) ? eTipo : EMITipoMapObjeto::Ninguno;
}

// Uses the current row, as the mouse passes over other kinds on its way to a button.
EMITipoMapObjeto VCGaleriaObjetos::GetTipoElegido()
{
    // The row of a group gives Ninguno, and then the remembered kind is kept.
    if (const EMITipoMapObjeto eTipo = m_pModel->GetTipoMapObjeto(GetVistaVisible()->currentIndex()); eTipo != EMITipoMapObjeto::Ninguno)
        Recuerda(eTipo);
    return GetCurrentTipoMapObjeto();
}

void VCGaleriaObjetos::onObjetoNuevoGaleria(QModelIndex const &index)
{
    const EMITipoMapObjeto eTipo = m_pModel->GetTipoMapObjeto(index);
    // Activating a group chooses nothing.
    if (eTipo == EMITipoMapObjeto::Ninguno)
        return;
    // Remembered before the signal, because the dialog closes in answer to it.
    Recuerda(eTipo);
    emit objetoNuevoGaleria(int(eTipo));
}

void VCGaleriaObjetos::onCambioFocoObjeto(QModelIndex const &index)
{
    if (!index.isValid())
        return;
    // Over a group this stores Ninguno, so the help changes to the general page.
    Recuerda(m_pModel->GetTipoMapObjeto(index));
    setCurrentAyuda();
}

void VCGaleriaObjetos::onVerAyuda(bool bVer)
{
    m_bVerAyuda = bVer;
    // Needs the new m_bVerAyuda, and fills the page before the frame is shown.
    setCurrentAyuda();
    m_pMarcoAyuda->setVisible(bVer);
}

QString VCGaleriaObjetos::GetPaginaAyuda(EMITipoMapObjeto eTipo)
{
    QString szPath;
    VCMapObjeto::GetMapInfoHtml(eTipo, szPath);
    QFile fichero(szPath);
    if (!fichero.open(QIODevice::ReadOnly))
        return tr("Documentación pendiente");
    const QByteArray baPagina = fichero.readAll();
    // Takes the encoding that the page itself declares. codecForHtml() falls back to Latin-1 if it
    // finds none, so the pointer isn't null.
    return QTextCodec::codecForHtml(baPagina)->toUnicode(baPagina);
}

void VCGaleriaObjetos::setCurrentAyuda()
{
    const EMITipoMapObjeto eTipo = GetCurrentTipoMapObjeto();
    // The order of the test matters: while the help is hidden, the exchange isn't reached and
    // m_nTipoAyuda keeps the page really loaded. When the help is shown again, a kind chosen
    // meanwhile differs from it and gets loaded. Moving within the same kind doesn't reload the
    // page.
    if (!m_bVerAyuda || std::exchange(m_nTipoAyuda, int(eTipo)) == int(eTipo))
        return;
    if (!m_pAyuda) {
        m_pAyuda = new QWebEngineView;
        m_pAyuda->setContextMenuPolicy(Qt::NoContextMenu);
        m_pMarcoAyuda->layout()->addWidget(m_pAyuda);
    }
    m_pAyuda->setEnabled(false);                         // else the page would get the focus
    m_pAyuda->setHtml(GetEstiloAyuda(this) + GetPaginaAyuda(eTipo));
    m_pAyuda->setEnabled(true);
}
