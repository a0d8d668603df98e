/*
 * Runs a main window whose views live either in a tab widget or in a stack with an optional list
 * or combo as selector. The functions for views ask for the tabs first, then for the stack. In a
 * stack, item n of the selector stands for view n: AddVistaMDI() adds the item before the view,
 * and the stack's widgetRemoved signal takes it out. A choice in the selector reaches
 * SetCurrentIndexMDI(), which moves the stack and then writes the stack's index back to the
 * selector with signals blocked, so the two don't call each other in a loop.
 */
#include "vcmainwindowmapmdi.h"
#include "shell/vcapplication.h"
#include "vctabwidgetwidthmenucontext.h"
#include "shell/vcgestorrecursos.h"
#include "web/vcwebview.h"
#include <QComboBox>
#include <QListWidget>
#include <QScopedValueRollback>
#include <QShortcut>
#include <QStackedWidget>
#include <QVBoxLayout>

// Returns 0 for top, 1 bottom, 2 left, 3 right.
static int GetLadoMDI(unsigned short nOpciones)
{
    // The result is also a QTabWidget::TabPosition. eDerecha has both bits, so it gives 2 | 1 = 3.
    return (nOpciones & VCMainWindowMapMDI::eIzquierda ? 2 : 0) | (nOpciones & VCMainWindowMapMDI::eAbajo ? 1 : 0);
}

VCMainWindowMapMDI::VCMainWindowMapMDI(QString const &szNombre, QWidget *pParent, Qt::WindowFlags flags)
    : VCMainWindowMap(szNombre, pParent, flags), m_pLayoutMDI(new QVBoxLayout)
{
    m_pLayoutMDI->setContentsMargins(0, 0, 0, 0);
    m_pLayoutMDI->setSpacing(0);
    // The central widget takes ownership of the layout, and the widgets added to the layout later
    // become its children.
    setCentralWidget(new QWidget(this));
    centralWidget()->setLayout(m_pLayoutMDI);
}

// --- Tabs or stack -------------------------------------------------------------------------------------------------------

void VCMainWindowMapMDI::createTabMDI(unsigned short nOpciones)
{
    m_pTabMDI = new VCTabWidgetWidthMenuContext(this);
    m_pTabMDI->setTabsClosable(!(nOpciones & eSinBotonCerrar));
    m_pTabMDI->setMovable(true);
    m_pTabMDI->setTabShape(nOpciones & eTriangulares ? QTabWidget::Triangular : QTabWidget::Rounded);
    m_pTabMDI->setTabPosition(QTabWidget::TabPosition(GetLadoMDI(nOpciones)));
    m_pLayoutMDI->addWidget(m_pTabMDI);
    connect(m_pTabMDI, &QTabWidget::currentChanged, this, &VCMainWindowMapMDI::currentChangedTabMDI);
    // closeVistaMDI() is overloaded; the signal carries the index of the tab, so it needs the
    // version with int.
    connect(m_pTabMDI, &QTabWidget::tabCloseRequested, this, qOverload<int>(&VCMainWindowMapMDI::closeVistaMDI));
    InitShortcuts(nOpciones);
}

void VCMainWindowMapMDI::createStackedMDI(int nModo, unsigned short nOpciones)
{
    // Flipping bit 1 turns the side into the QBoxLayout direction that puts the first widget
    // there: top 0 becomes 2 (TopToBottom), bottom 1 becomes 3 (BottomToTop), left 2 becomes 0
    // (LeftToRight) and right 3 becomes 1 (RightToLeft). The selector must therefore enter the
    // layout before the stack.
    m_pLayoutMDI->setDirection(QBoxLayout::Direction(GetLadoMDI(nOpciones) ^ 2));
    if (nModo == eLista || nModo == eIconos)
        CreateMenuLeft();
    if (nModo == eIconos) {
        m_pListMenuLeft->setViewMode(QListView::IconMode);
        m_pListMenuLeft->setResizeMode(QListView::Adjust);
        m_pListMenuLeft->setUniformItemSizes(true);
        m_pListMenuLeft->setWordWrap(true);
        m_pListMenuLeft->setMovement(QListView::Static);
    } else if (nModo == eCombo) {
        m_pComboMDI = new QComboBox(this);
        m_pLayoutMDI->addWidget(m_pComboMDI);
        connect(m_pComboMDI, qOverload<int>(&QComboBox::currentIndexChanged), this, &VCMainWindowMapMDI::SetCurrentIndexMDI);
    }
    m_pStackedMDI = new QStackedWidget(this);
    // The stretch gives the stack the space that the selector doesn't need.
    m_pLayoutMDI->addWidget(m_pStackedMDI, 100);
    connect(m_pStackedMDI, &QStackedWidget::currentChanged, this, &VCMainWindowMapMDI::currentChangedTabMDI);
    // The stack emits widgetRemoved also if a view was deleted.
    connect(m_pStackedMDI, &QStackedWidget::widgetRemoved, this, &VCMainWindowMapMDI::RemoveItemSelector);
    InitShortcuts(nOpciones);
}

void VCMainWindowMapMDI::CreateMenuLeft()
{
    m_pFrameMenuLeft = new QFrame(this);
    m_pFrameMenuLeft->setFrameStyle(QFrame::StyledPanel);
    auto *pLayout = new QVBoxLayout(m_pFrameMenuLeft);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->setSpacing(0);
    m_pListMenuLeft = new QListWidget;
    // setSpacingMDI() adds to this value instead of the current spacing, so calls don't
    // accumulate: if it is 0, asking for 4 and then for 2 ends at 2.
    m_nSpacingMDI = m_pListMenuLeft->spacing();
    pLayout->addWidget(m_pListMenuLeft);
    m_pLayoutMDI->addWidget(m_pFrameMenuLeft);
    connect(m_pListMenuLeft, &QListWidget::currentRowChanged, this, &VCMainWindowMapMDI::SetCurrentIndexMDI);
    // Without an application object the list keeps its default palette.
    if (VCApplication const *pApp = GetApplication()) {
        QPalette paleta = m_pListMenuLeft->palette();
        paleta.setColor(QPalette::Base, pApp->GetColorApp(VCApplication::eColorFondo));
        paleta.setColor(QPalette::Text, pApp->GetColorApp(VCApplication::eColorTextoAlterno));
        paleta.setColor(QPalette::Highlight, pApp->GetColorApp(VCApplication::eColorSeleccion));
        paleta.setColor(QPalette::HighlightedText, pApp->GetColorApp(VCApplication::eColorTextoSeleccion));
        m_pListMenuLeft->setPalette(paleta);
    }
}

void VCMainWindowMapMDI::InitShortcuts(unsigned short nOpciones)
{
    // The text in SLOT() selects the closeVistaMDI() without arguments, which closes the current
    // view.
    if (nOpciones & eCerrarConTeclas)
        new QShortcut(Qt::CTRL + Qt::Key_F4, this, SLOT(closeVistaMDI()));
    new QShortcut(Qt::CTRL + Qt::Key_F5, this, SLOT(prevVistaMDI()));
    new QShortcut(Qt::CTRL + Qt::Key_F6, this, SLOT(nextVistaMDI()));
}

void VCMainWindowMapMDI::setFontMDI(QFont const &fuente)
{
    if (m_pTabMDI)
        m_pTabMDI->setFont(fuente);
    else if (m_pListMenuLeft)
        m_pListMenuLeft->setFont(fuente);
    else if (m_pComboMDI)
        m_pComboMDI->setFont(fuente);
}

void VCMainWindowMapMDI::setIconSizeMDI(QSize const &size)
{
    if (m_pTabMDI)
        m_pTabMDI->setIconSize(size);
    else if (m_pListMenuLeft)
        m_pListMenuLeft->setIconSize(size);
    else if (m_pComboMDI)
        m_pComboMDI->setIconSize(size);
}

void VCMainWindowMapMDI::setSpacingMDI(int nEspacio)
{
    if (m_pListMenuLeft)
        m_pListMenuLeft->setSpacing(nEspacio + m_nSpacingMDI);
}

// --- Selector of the stack. Its signals are blocked, as the stack may not contain the new view yet -------------------------

void VCMainWindowMapMDI::AddItemSelector(QIcon const &icon, QString const &szTexto)
{
    // QSignalBlocker accepts null, so the selector that doesn't exist needs no test.
    const QSignalBlocker combo(m_pComboMDI), lista(m_pListMenuLeft);
    if (m_pListMenuLeft)
        m_pListMenuLeft->addItem(new QListWidgetItem(icon, szTexto));
    else if (m_pComboMDI)
        m_pComboMDI->addItem(icon, szTexto);
}

// Runs when the stack has already dropped the view and corrected its current index. Taking out the
// item can change the selector's own current row, so this happens with signals blocked and the row
// is then copied from the stack.
void VCMainWindowMapMDI::RemoveItemSelector(int nIndex)
{
    const QSignalBlocker combo(m_pComboMDI), lista(m_pListMenuLeft);
    if (m_pListMenuLeft)
        delete m_pListMenuLeft->takeItem(nIndex);
    else if (m_pComboMDI)
        m_pComboMDI->removeItem(nIndex);
    SigueSelector();
}

void VCMainWindowMapMDI::SigueSelector()
{
    // Each blocker restores the state it found, so after a call from RemoveItemSelector() the
    // signals are still blocked there.
    const QSignalBlocker combo(m_pComboMDI), lista(m_pListMenuLeft);
    if (m_pListMenuLeft)
        m_pListMenuLeft->setCurrentRow(m_pStackedMDI->currentIndex());
    else if (m_pComboMDI)
        m_pComboMDI->setCurrentIndex(m_pStackedMDI->currentIndex());
}

// --- Views ---------------------------------------------------------------------------------------------------------------

int VCMainWindowMapMDI::GetNumeroVistasMDI() const
{
    return m_pTabMDI ? m_pTabMDI->count() : m_pStackedMDI ? m_pStackedMDI->count() : 0;
}

int VCMainWindowMapMDI::GetCurrentIndexMDI() const
{
    return m_pTabMDI ? m_pTabMDI->currentIndex() : m_pStackedMDI ? m_pStackedMDI->currentIndex() : -1;
}

bool VCMainWindowMapMDI::hasFocusMDI() const
{
    // The focus of a view inside doesn't count, only that of the tab widget or the stack.
    return m_pTabMDI ? m_pTabMDI->hasFocus() : m_pStackedMDI && m_pStackedMDI->hasFocus();
}

QWidget *VCMainWindowMapMDI::GetVistaMDI(int nIndex) const
{
    return m_pTabMDI ? m_pTabMDI->widget(nIndex) : m_pStackedMDI ? m_pStackedMDI->widget(nIndex) : nullptr;
}

int VCMainWindowMapMDI::GetIndexOfVistaMDI(QWidget *pVista) const
{
    return m_pTabMDI ? m_pTabMDI->indexOf(pVista) : m_pStackedMDI ? m_pStackedMDI->indexOf(pVista) : -1;
}

void VCMainWindowMapMDI::SetCurrentIndexMDI(int nIndex)
{
    if (m_pTabMDI) {
        m_pTabMDI->setCurrentIndex(nIndex);
    } else if (m_pStackedMDI) {
        // An index without a view leaves the stack as it is, and SigueSelector() then returns the
        // selector to the view that is shown.
        m_pStackedMDI->setCurrentIndex(nIndex);
        SigueSelector();
    }
}

void VCMainWindowMapMDI::SetCurrentVistaMDI(QWidget *pVista)
{
    if (const int nIndex = GetIndexOfVistaMDI(pVista); nIndex != -1)
        SetCurrentIndexMDI(nIndex);
}

void VCMainWindowMapMDI::nextVistaMDI()
{
    // Wraps around: from index 2 of 3 views, (2 + 1) % 3 = 0. The test also avoids a modulo by
    // zero.
    if (const int nVistas = GetNumeroVistasMDI())
        SetCurrentIndexMDI((GetCurrentIndexMDI() + 1) % nVistas);
}

void VCMainWindowMapMDI::prevVistaMDI()
{
    // From index 0 of 3 views it goes to 3 - 1 = 2, and from 2 to 1.
    if (const int nVistas = GetNumeroVistasMDI())
        SetCurrentIndexMDI((GetCurrentIndexMDI() > 0 ? GetCurrentIndexMDI() : nVistas) - 1);
}

int VCMainWindowMapMDI::AddVistaMDI(QWidget *pVista, QIcon const &icon, QString const &szTexto, QString const &szToolTip)
{
    // True while the view is added and made current, so an override of onChangedTabMDI() can
    // recognise these changes. It gets its old value back at the return.
    const QScopedValueRollback<bool> anadiendo(m_bAddingVistaMDI, true);
    int nIndex = -1;
    if (m_pTabMDI) {
        nIndex = m_pTabMDI->addTab(pVista, icon, szTexto);
        m_pTabMDI->setTabToolTip(nIndex, szToolTip);
    } else if (m_pStackedMDI) {
        // The item comes first because the first view in an empty stack makes it emit
        // currentChanged at once, and by then the selector must have its item.
        AddItemSelector(icon, szTexto);
        nIndex = m_pStackedMDI->addWidget(pVista);
    }
    if (nIndex != -1) {
        SetCurrentIndexMDI(nIndex);
        pVista->setFocus(Qt::OtherFocusReason);
    }
    return nIndex;
}

void VCMainWindowMapMDI::MDICreateVistaWeb(QUrl const &url, QString const &szTitulo, bool bToolBar, bool bSegundo)
{
    auto *pWeb = new VCWebView(bToolBar, bSegundo);
    pWeb->load(url);
    // A negative index means that the window didn't take the view, so it must be deleted here.
    if (AddVistaMDI(pWeb, QIcon(GetGestorRecursos()->GetPathResource(QStringLiteral("tc_visorhtml"), 0)), szTitulo) < 0)
        delete pWeb;
}

void VCMainWindowMapMDI::ModificaVistaMDI(QWidget *pVista, QIcon const &icon, QString const &szTexto)
{
    const int nIndex = GetIndexOfVistaMDI(pVista);
    if (nIndex == -1)
        return;
    if (m_pTabMDI) {
        m_pTabMDI->setTabIcon(nIndex, icon);
        m_pTabMDI->setTabText(nIndex, szTexto);
    } else if (m_pListMenuLeft) {
        // The index of the stack is valid here because the list has one item for each view, in the
        // same order.
        m_pListMenuLeft->item(nIndex)->setIcon(icon);
        m_pListMenuLeft->item(nIndex)->setText(szTexto);
    } else if (m_pComboMDI) {
        m_pComboMDI->setItemIcon(nIndex, icon);
        m_pComboMDI->setItemText(nIndex, szTexto);
    }
}

// In a stack, the signal widgetRemoved makes RemoveItemSelector() take out the item. GetVistaMDI()
// returns null if there is no stack, so the last branch can use m_pStackedMDI.
void VCMainWindowMapMDI::RemoveVistaMDI(int nIndex)
{
    if (m_pTabMDI)
        m_pTabMDI->removeTab(nIndex);
    else if (QWidget *pVista = GetVistaMDI(nIndex))
        m_pStackedMDI->removeWidget(pVista);
}

void VCMainWindowMapMDI::DeleteVistaMDI(int nIndex)
{
    QWidget *pVista = GetVistaMDI(nIndex);
    if (!pVista)
        return;
    // Selects a neighbour while the view still exists: the next one, or the previous one for the
    // last view. With 3 views, deleting the current 0 selects 1, which becomes 0 after the
    // removal; deleting the current 2 selects 1.
    if (nIndex == GetCurrentIndexMDI() && GetNumeroVistasMDI() > 1)
        SetCurrentIndexMDI(nIndex + 1 < GetNumeroVistasMDI() ? nIndex + 1 : nIndex - 1);
    RemoveVistaMDI(nIndex);
    delete pVista;
}

void VCMainWindowMapMDI::closeVistaMDI(int nIndex)
{
    // An index without a view, such as the -1 of closeVistaMDI() when there are no views, returns
    // before onPreCloseVistaMDI() is asked.
    if (!GetVistaMDI(nIndex) || !onPreCloseVistaMDI(nIndex))
        return;
    DeleteVistaMDI(nIndex);
    onPostCloseVistaMDI();
}
