// Toolbar, positions and scale of the panels.
#include "catalogue/genericos.h"
#include "catalogue/views/multipanel.h"
#include "shell/vcgestorrecursos.h"
#include "vcgraphicsview.h"
#include "vcpvcontrolmultipanel.h"
#include <QComboBox>
#include <QGraphicsScene>
#include <QGraphicsView>
#include <QLabel>
#include <QMouseEvent>
#include <QSlider>
#include <QToolBar>

// PreparaVista uses the combo box and the sliders made here without testing for null, so this has
// to run first.
void VCPVControlMultiPanel::CreateToolBarMutipanel()
{
    using R = VCGestorRecursos;
    using P = VCPVControlMultiPanel;
    QToolBar *pBarra = CreateToolBar(GetPosicionToolbarMultipanel(GetObjetoMain()) == EMIPosicionGeneric::Arriba);
    const auto paso = [&](QIcon const &icono, QString const &szTexto, Qt::Key eTecla, void (P::*pPaso)()) {
        QAction *pAction = pBarra->addAction(icono, szTexto, this, pPaso);
        pAction->setShortcut(Qt::CTRL + eTecla);          // the same keys as in form blocks
        pAction->setShortcutContext(Qt::WidgetWithChildrenShortcut);
        // The shortcut context counts from the widgets that own the action. Adding it to this
        // control too makes the keys work in the whole control and not only while the toolbar has
        // the focus.
        addAction(pAction);
    };
    paso(QIcon(QStringLiteral(":/Resources/tg_arrow_first.png")), tr("Primer panel"), Qt::Key_Home, &P::onFirstPVCPanel);
    paso(GetGestorRecursos()->GetIcono(R::tg_arrow_left), tr("Panel anterior"), Qt::Key_PageUp, &P::onPrevPVCPanel);
    paso(GetGestorRecursos()->GetIcono(R::tg_arrow_right), tr("Panel siguiente"), Qt::Key_PageDown, &P::onNextPVCPanel);
    paso(QIcon(QStringLiteral(":/Resources/tg_arrow_last.png")), tr("Ultimo panel"), Qt::Key_End, &P::onLastPVCPanel);
    pBarra->addSeparator();
    const QIcon lupa = GetGestorRecursos()->GetIcono(R::tg_lupa);
    m_pLupaAuto = pBarra->addAction(lupa, tr("Lupa automática"), this, &P::onLupaAuto);
    m_pLupaAuto->setCheckable(true);
    // The slot is connected to triggered, which setChecked doesn't emit, so onLupaAuto doesn't run
    // yet.
    m_pLupaAuto->setChecked(true);
    m_pZoom = new QComboBox;
    m_pZoom->setEditable(true);
    m_pZoom->setInsertPolicy(QComboBox::NoInsert);
    for (const int nPorcentaje : {10, 15, 20, 25, 33, 50, 75, 100, 125, 150, 200})
        m_pZoom->addItem(lupa, tr("%1%").arg(nPorcentaje));
    pBarra->addWidget(m_pZoom);
    pBarra->addSeparator();
    m_pAncho = CreaDeslizador(pBarra, tr("Ancho ítem:"), 1200);
    m_pAlto = CreaDeslizador(pBarra, tr("Alto ítem:"), 900);
}

QSlider *VCPVControlMultiPanel::CreaDeslizador(QToolBar *pBarra, QString const &szTexto, int nMaximo)
{
    auto *pDeslizador = new QSlider(Qt::Horizontal);
    // The minimum is above 0 because RedimAllPanels reads 0 as "keep the current value".
    pDeslizador->setRange(20, nMaximo);
    pDeslizador->setMaximumWidth(180);
    pBarra->addWidget(new QLabel(QStringLiteral(" %1 ").arg(szTexto)));
    pBarra->addWidget(pDeslizador);
    return pDeslizador;
}

void VCPVControlMultiPanel::PreparaVista()
{
    // A zoom below 1 in the catalogue counts as not set and becomes 50, which gives a scale of
    // 0.5.
    const int nZoom = GetZoomMultipanel(GetObjetoMain()) < 1 ? 50 : GetZoomMultipanel(GetObjetoMain());
    m_pVista->setScene(m_pEscena);
    m_pVista->setRenderHints(QPainter::Antialiasing | QPainter::SmoothPixmapTransform);
    m_pVista->setCacheMode(QGraphicsView::CacheBackground);
    m_pVista->setViewportUpdateMode(QGraphicsView::BoundingRectViewportUpdate);
    m_pVista->installEventFilter(this);
    m_pVista->viewport()->installEventFilter(this);
    SetSceneScale(nZoom / 100.0);
    SetMainWidget(m_pVista);
    // For a zoom that isn't in the list, such as 60, findText returns -1 and no entry is selected.
    // The next line then writes the text itself.
    m_pZoom->setCurrentIndex(m_pZoom->findText(tr("%1%").arg(nZoom)));
    m_pZoom->setEditText(tr("%1%").arg(nZoom));
    m_pAncho->setValue(int(m_sizeItem.width()));
    m_pAlto->setValue(int(m_sizeItem.height()));
    // Connected after the start values are set, so that these don't resize the panels: a slider
    // cuts a size outside its range, and the panels would take the cut value. Later,
    // editTextChanged comes with each key, so typing 75 passes through 7%.
    connect(m_pZoom, &QComboBox::editTextChanged, this, &VCPVControlMultiPanel::onSceneScaleChanged);
    connect(m_pAncho, &QSlider::valueChanged, this, &VCPVControlMultiPanel::onResizeItemWidth);
    connect(m_pAlto, &QSlider::valueChanged, this, &VCPVControlMultiPanel::onResizeItemHeight);
}

// A click between the panels deactivates them.
bool VCPVControlMultiPanel::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    const bool bPulsada = pObjeto == m_pVista->viewport() && pEvento->type() == QEvent::MouseButtonPress;
    // Both pos() and itemAt() use viewport coordinates, so no conversion is needed. The event
    // isn't consumed and goes on to the base class.
    if (bPulsada && !m_pVista->itemAt(static_cast<QMouseEvent *>(pEvento)->pos()))
        DejaPaneles();
    return VCPVControlLista::eventFilter(pObjeto, pEvento);
}

// --- Positions of the panels -------------------------------------------------------------------------------------------

void VCPVControlMultiPanel::ColocaPaneles()
{
    // The gap is 5% of a panel: if the bounding rectangle is 400 wide, the columns start at 0, 420
    // and 840.
    constexpr double dConHueco = 1.05;
    QSizeF paso;
    for (VCPanel const &panel : qAsConst(m_paneles)) {
        panel.pVentana->resize(m_sizeItem);
        // A new QSizeF is invalid, so the step is taken once, from the first panel after its
        // resize, and the whole grid shares it.
        if (!paso.isValid())
            paso = panel.pVentana->boundingRect().size() * dConHueco;
        panel.pVentana->setPos(qRound(panel.nColumna * paso.width()), qRound(panel.nFila * paso.height()));
        panel.pVentana->GuardaInitPosSize();
    }
    AjustaSizeEscena();
}

// Leaves room around the panels, so that those at the edge can be enlarged.
void VCPVControlMultiPanel::AjustaSizeEscena()
{
    // With panels of 400 x 300, the scene grows by 400 on the left and right and by 300 above and
    // below.
    const qreal dAncho = m_sizeItem.width(), dAlto = m_sizeItem.height();
    m_pEscena->setSceneRect(m_pEscena->itemsBoundingRect().adjusted(-dAncho, -dAlto, dAncho, dAlto));
}

void VCPVControlMultiPanel::RedimAllPanels(double dAncho, double dAlto)
{
    if (dAncho > 0)
        m_sizeItem.setWidth(dAncho);
    if (dAlto > 0)
        m_sizeItem.setHeight(dAlto);
    // Before there is a scene the size is only stored; AjustaSizeEscena would use the null
    // pointer.
    if (!m_pEscena)
        return;
    ColocaPaneles();
    MuestraActivo();
}

void VCPVControlMultiPanel::MuestraActivo()
{
    if (m_pActiva)
        m_pVista->ensureVisible(m_pActiva);
}

void VCPVControlMultiPanel::VeAlPanel(int nPanel)
{
    // Also keeps the remainder below from dividing by zero.
    if (m_paneles.isEmpty())
        return;
    // Goes round at both ends. With 5 panels, 5 becomes 0 and -1 becomes 4; the size is added
    // first because the remainder of a negative number is negative in C++.
    ActivaPanel((nPanel + m_paneles.size()) % m_paneles.size());
    MuestraActivo();
}

// With no active panel, -1 + 1 leads to the first one.
void VCPVControlMultiPanel::onNextPVCPanel() { VeAlPanel(GetPanelActivo() + 1); }
// With no active panel, qMax turns -1 into 0, so the step gives -1, the last panel. Without it, -2
// would lead to the last but one.
void VCPVControlMultiPanel::onPrevPVCPanel() { VeAlPanel(qMax(0, GetPanelActivo()) - 1); }

// --- Scale -------------------------------------------------------------------------------------------------------------

void VCPVControlMultiPanel::onSceneScaleChanged(QString const &szScale) { SetSceneScale(szScale.section(tr("%"), 0, 0).toDouble() / 100); }

void VCPVControlMultiPanel::SetSceneScale(double dEscala)
{
    m_dEscala = qIsFinite(dEscala) ? qMax(dEscala, 0.01) : 0.01;
    m_pVista->setTransform(QTransform::fromScale(m_dEscala, m_dEscala));
    MuestraActivo();
    if (m_pLupaAuto)
        m_pLupaAuto->setEnabled(m_dEscala < 1);
    // The scale decides whether the panels can be enlarged, so both effects are set again.
    onLupaAuto();
}

// Panels at full size can't be enlarged.
void VCPVControlMultiPanel::onLupaAuto()
{
    // The null test comes first, so isChecked() isn't reached without a toolbar. For reduced
    // panels one of the two effects is on, as the button says; otherwise both are off.
    const bool bReducidos = m_pLupaAuto && m_dEscala <= 0.99;
    SetEfectoAutoLupa(bReducidos && m_pLupaAuto->isChecked());
    SetEfectoClickLupa(bReducidos && !m_pLupaAuto->isChecked());
}

void VCPVControlMultiPanel::SetEfectoAutoLupa(bool bActivo)
{
    for (VCPanel const &panel : qAsConst(m_paneles))
        panel.pVentana->SetEfectoAutoLupa(bActivo);
}

void VCPVControlMultiPanel::SetEfectoClickLupa(bool bActivo)
{
    for (VCPanel const &panel : qAsConst(m_paneles))
        panel.pVentana->SetEfectoClickLupa(bActivo);
}
