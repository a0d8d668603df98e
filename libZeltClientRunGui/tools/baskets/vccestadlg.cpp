/*
 * Shows baskets in a dialog, one grid alone or several as tabs. The caller adds each basket with
 * AddCesta and then calls NoMoreCestas, which places the grids and sizes the window. Until then
 * m_nCestaActual is -1, so GetActual returns null and the toolbar actions on the selection do
 * nothing. Moving and copying both accept the dialog, and only m_bMover tells them apart. The
 * removal waits for the destructor, so the caller can still get the selected records with
 * CrearProcesadorListaSelect after the dialog has closed.
 */
#include "vccestadlg.h"
#include "editviews/grid/vcmaprejillatableview.h"
#include "model/vcmapobjeto.h"
#include "session/cestas.h"
#include "shell/vcgestorrecursos.h"
#include "vcrejillacesta.h"
#include <QStatusBar>
#include <QTabWidget>
#include <QToolBar>
#include <QVBoxLayout>

VCCestaDlg::VCCestaDlg(QWidget *pParent)
    : QDialog(pParent)
    , m_pLayout(new QVBoxLayout(this))
    , m_pEstado(new QStatusBar)
{
    using R = VCGestorRecursos;
    auto *pBarra = new QToolBar;
    // The tool tip includes the shortcut.
    const auto accion = [this, pBarra](R::EIdIcono eIcono, QString const &szTexto, QKeySequence const &tecla, auto pSlot) {
        QAction *pAction = pBarra->addAction(GetGestorRecursos()->GetIcono(eIcono), szTexto, this, pSlot);
        pAction->setShortcut(tecla);
        // The exit action passes an empty key, so its tool tip stays plain text. Escape already
        // rejects a QDialog.
        if (!tecla.isEmpty())
            pAction->setToolTip(QStringLiteral("%1 (%2)").arg(szTexto, tecla.toString(QKeySequence::NativeText)));
    };
    accion(R::tg_mano, tr("Mover los seleccionados"), Qt::ALT + Qt::Key_M, &VCCestaDlg::accept);
    accion(R::tg_copiar, tr("Copiar los seleccionados"), Qt::ALT + Qt::Key_C, &VCCestaDlg::onCopiar);
    pBarra->addSeparator();
    accion(R::tce_vaciarcesta, tr("Quita de la cesta los seleccionados"), Qt::ALT + Qt::Key_Q, &VCCestaDlg::onLimpiar);
    pBarra->addSeparator();
    accion(R::tg_seleccionartodo, tr("Seleccionar todos"), QKeySequence::SelectAll, &VCCestaDlg::onSelectAll);
    pBarra->addSeparator();
    accion(R::tg_salir, tr("Salir"), QKeySequence(), &QDialog::reject);
    m_pLayout->setContentsMargins(0, 0, 0, 0);
    m_pLayout->setSpacing(0);
    m_pLayout->addWidget(pBarra);
    m_pLayout->addWidget(m_pEstado);
}

VCCestaDlg::~VCCestaDlg()
{
    VCRejillaCesta *pActual = GetActual();
    // This must come before the copy below, so that the basket receives the list without the moved
    // records.
    if (pActual && m_bMover)
        pActual->QuitaSeleccionadas();
    // Runs after a rejection too: leaving the dialog doesn't undo what was changed in its grids.
    for (VCRejillaCesta *pRejilla : qAsConst(m_aRejillas))
        pRejilla->onTabladirChanged();
    if (pActual)
        SetCestaCurrentDeLaTabla(pActual->GetMapTabla(), pActual->GetCesta());
}

bool VCCestaDlg::AddCesta(VCMapObjeto const *pCesta, VCMainSucursalRunApp *pSucursal)
{
    // The unique_ptr deletes the grid if InitCesta fails. After release() the grid belongs to its
    // Qt parent.
    auto pRejilla = std::make_unique<VCRejillaCesta>(this);
    pRejilla->m_bElegir = true;
    pRejilla->setBasketEnabled(true);                     // true disables the baskets
    pRejilla->CedeFormularios();
    if (!pRejilla->InitCesta(pCesta, pSucursal))
        return false;
    // Activating a row therefore moves the selection, like the first button, and doesn't copy it.
    connect(pRejilla.get(), &VCPVControl::activated, this, &VCCestaDlg::accept);
    connect(pRejilla.get(), &VCRejillaCesta::mensaje, m_pEstado, [this](QString const &szTexto) { m_pEstado->showMessage(szTexto); });
    m_aRejillas.append(pRejilla.release());
    return true;
}

QWidget *VCCestaDlg::CreaPestanas()
{
    auto *pPestanas = new QTabWidget;
    pPestanas->setDocumentMode(true);
    pPestanas->setUsesScrollButtons(m_aRejillas.size() > 5);                 // otherwise all tabs would widen the dialog
    VCMapObjeto const *pUltima = m_aRejillas.first()->GetCestaDefault();
    // Tabs are added in list order, so a tab's index is also its grid's index in m_aRejillas, as
    // GetActual needs.
    for (VCRejillaCesta *pRejilla : qAsConst(m_aRejillas)) {
        const int nPestana = pPestanas->addTab(pRejilla, pRejilla->GetCesta()->GetNombre());
        if (pRejilla->GetCesta() == pUltima)
            m_nCestaActual = nPestana;
    }
    pPestanas->setCurrentIndex(m_nCestaActual);
    // Connected last, because adding the first tab already emits currentChanged and would
    // overwrite the index chosen above. The status bar is the context since it is an older child
    // of the dialog and is deleted before the tabs, which ends the connection in time.
    connect(pPestanas, &QTabWidget::currentChanged, m_pEstado, [this](int nPestana) { m_nCestaActual = nPestana; });
    return pPestanas;
}

void VCCestaDlg::NoMoreCestas()
{
    if (m_aRejillas.isEmpty())
        return;
    // Stays 0 if no grid shows the default basket.
    m_nCestaActual = 0;
    VCRejillaCesta *pPrimera = m_aRejillas.first();
    QString szIcono;
    pPrimera->GetCesta()->GetMapInfoMimeSourceIcos(szIcono, 0);
    setWindowIcon(QIcon(szIcono));
    const bool bUna = m_aRejillas.size() == 1;
    setWindowTitle(bUna ? pPrimera->GetCesta()->GetNombre() : tr("Cestas de %1").arg(pPrimera->GetMapTabla()->GetNombre()));
    // Position 1 lies between the toolbar and the status bar, and the grid takes all the spare
    // height.
    m_pLayout->insertWidget(1, bUna ? pPrimera : CreaPestanas(), 1);
    GetActual()->setFocus();
    constexpr int nAltoMinimo = 370;
    // A hint of 500 x 300 with columns 800 wide gives 800 x 370.
    resize(sizeHint().expandedTo(QSize(GetActual()->GetVista()->CalculaAnchoOriginalMap(), nAltoMinimo)));
}

VCProcesadorListaClient *VCCestaDlg::CrearProcesadorListaSelect() { return GetActual() ? GetActual()->CrearProcesadorListaSelect() : nullptr; }

void VCCestaDlg::accept()
{
    m_bMover = true;
    QDialog::accept();
}

void VCCestaDlg::onLimpiar()
{
    if (GetActual())
        GetActual()->QuitaSeleccionadas();
}

void VCCestaDlg::onSelectAll()
{
    if (GetActual())
        GetActual()->selectAll();
}
