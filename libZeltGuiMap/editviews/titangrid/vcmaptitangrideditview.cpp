#include "vcmaptitangrideditview.h"
#include "aspectotitangrid.h"
#include "catalogue/grids/titancol.h"
#include "catalogue/grids/titangrid.h"
#include "editviews/base/vcundocommandmo.h"
#include "gridkit/grid.h"
#include "gridkit/gridviewbase.h"
#include "formula/vcformula.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/vcaction.h"
#include "shell/windows/vckeysequence.h"
#include "vctitangrideditviewmodel.h"
#include <QMessageBox>
#include <QScopedValueRollback>
#include <QToolBar>

constexpr int FilaAnchoTitanCol = 0, FilaGrupoTitanCol = 20;

VCMapTitanGridEditView::VCMapTitanGridEditView(VCMapObjeto *pGrid, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapObjetoEditView(pGrid, pParent, flags)
    , m_pGrid(new GridKit::Grid(this))
    , m_pModelo(new VCTitanGridEditViewModel(this))
{
    setCentralWidget(m_pGrid);
    setFocusProxy(m_pGrid);
    for (QAction *pAction : m_pGrid->actions())           // the toolbar and the window have these keys
        pAction->setShortcut(QKeySequence());
    CreaToolBar();
    ConectaVista();
    Reset();
}

GridKit::GridViewBase *VCMapTitanGridEditView::GetVista() const { return m_pGrid->rootView(); }

void VCMapTitanGridEditView::CreaToolBar()
{
    using R = VCGestorRecursos;
    using V = VCMapTitanGridEditView;
    QToolBar *pBarra = addToolBar(tr("Rejillas"));
    pBarra->setObjectName(QStringLiteral("TbarRejillas"));
    const auto accion = [&](QIcon const &icono, QString const &szTexto, QKeySequence const &teclas, auto slot) {
        auto *pAction = new VCAction(icono, szTexto, this);
        pAction->SetShortcut(teclas, Qt::WidgetWithChildrenShortcut, true);
        connect(pAction, &QAction::triggered, this, slot);
        pBarra->addAction(pAction);
        addAction(pAction);
        return pAction;
    };
    const auto icono = [](R::EIdIcono eIcono) { return GetGestorRecursos()->GetIcono(eIcono); };
    accion(GetIconoTipo(EMITipoMapObjeto::TitanGrid), tr("Mostrar las propiedades de la rejilla"), VCKeySequence(VCKeySequence::eKeyPropiedades),
           &V::OnPropiedadesRejilla);
    pBarra->addSeparator();
    m_pActionAnadir = accion(icono(R::tr_addcolumna), tr("Añadir columna"), QKeySequence::New, [this] { OnNuevaColumna(); });
    m_pActionInsertar = accion(icono(R::tr_insertcolumna), tr("Insertar columna"), tr("Ins"), &V::OnInsertarColumna);
    m_pActionBorrar = accion(icono(R::tr_delcolumna), tr("Borrar columna"), QKeySequence::Delete, &V::OnDeleteObjetoSelect);
    pBarra->addSeparator();
    m_pActionAjustar = accion(icono(R::tr_anchocontenido), tr("Ajustar tamaño"), Qt::SHIFT + Qt::Key_F7, &V::OnAjustarSize);
    m_pActionIzquierda = accion(icono(R::tr_movcolumnaleft), tr("Mover a la izquierda"), tr("Alt+Left"), &V::OnMoverIzquierda);
    m_pActionDerecha = accion(icono(R::tr_movcolumnaright), tr("Mover a la derecha"), tr("Alt+Right"), &V::OnMoverDerecha);
}

void VCMapTitanGridEditView::ConectaVista()
{
    using G = GridKit::GridViewBase;
    connect(GetVista(), &G::focusColumnChanged, this, &VCMapTitanGridEditView::onFocusChanged);
    connect(GetVista(), &G::focusRowChanged, this, &VCMapTitanGridEditView::onFocusChanged);
    connect(GetVista(), &G::columnsUpdated, this, &VCMapTitanGridEditView::onColumnsUpdated);
    connect(GetVista(), &G::startGrouping, this, [this] {
        if (!m_bReiniciando)                              // the grid tells of it before it is done
            QMetaObject::invokeMethod(this, &VCMapTitanGridEditView::onStartGrouping, Qt::QueuedConnection);
    });
}

void VCMapTitanGridEditView::Reset()
{
    const QScopedValueRollback<bool> reiniciando(m_bReiniciando, true);
    const int nColumna = GetVista()->focusedColumnIndex();
    GetVista()->setModel(nullptr);
    m_pModelo->m_pMapTitanGrid = m_pMapObjeto;
    if (!m_pMapObjeto)
        return;
    if (m_pGrid->viewType() != GetViewTypeTitanGrid(m_pMapObjeto)) {
        m_pGrid->setViewType(GetViewTypeTitanGrid(m_pMapObjeto));
        ConectaVista();
    }
    const VCBandasTitanGrid bandas = InitBandsTitanGrid(GetVista(), m_pMapObjeto, [](VCFormula const &titulo) { return titulo.GetFormula(); });
    GetVista()->setModel(m_pModelo);
    InitGridOptionsTitanGrid(m_pGrid, m_pMapObjeto);
    GetVista()->options().setSelectionPolicy(GridKit::SingleCells);
    for (int i = 0; i < m_pModelo->columnCount(); i++) {
        InitColumnaTitanGrid(GetVista()->getColumn(i), m_pModelo->GetColumna(i), bandas);
        InitActivacionTitanCol(GetVista()->getColumn(i), m_pModelo->GetColumna(i));
    }
    Select(nColumna, false);
    ActualizaAcciones();
}

void VCMapTitanGridEditView::SetSoloLectura(bool bSoloLectura)
{
    VCMapObjetoEditView::SetSoloLectura(bSoloLectura);
    ActualizaAcciones();
}

void VCMapTitanGridEditView::ActualizaAcciones()
{
    const int nColumna = GetVista()->focusedColumnIndex();
    VCMapObjeto const *pColumna = m_pModelo->GetColumna(nColumna);
    const bool bColumna = !m_bSoloLectura && pColumna && !pColumna->EsObjetoAuto();
    m_pActionAnadir->setEnabled(!m_bSoloLectura);
    m_pActionAjustar->setEnabled(!m_bSoloLectura);
    m_pActionInsertar->setEnabled(bColumna);
    m_pActionBorrar->setEnabled(bColumna);
    m_pActionIzquierda->setEnabled(bColumna && nColumna > 0);
    m_pActionDerecha->setEnabled(bColumna && nColumna < m_pModelo->columnCount() - 1);
    GetVista()->options().setColumnSizingEnabled(!m_bSoloLectura);
    GetVista()->options().setColumnMovingEnabled(!m_bSoloLectura);
}

// --- Selection ---------------------------------------------------------------------------------------------------------

void VCMapTitanGridEditView::Select(VCMapObjeto *pObjeto, bool bAnunciar)
{
    if (bAnunciar)
        emit onMapObjetoSelectChange(pObjeto);
    if (!pObjeto || pObjeto->GetTipo() != EMITipoMapObjeto::TitanCol)
        return;
    const QScopedValueRollback<bool> callado(m_bReiniciando, true);
    const int nColumna = GetNumeroColumnaTitanGrid(pObjeto), nFila = qMax(GetVista()->focusedRowIndex(), 0);
    GetVista()->deselectAll();
    GetVista()->setFocusedColumnIndex(nColumna);
    GetVista()->selectRange(nFila, nFila, nColumna, nColumna, GridKit::Select);
    ActualizaAcciones();
}

void VCMapTitanGridEditView::Select(int nColumna, bool bAnunciar)
{
    if (VCMapObjeto *pColumna = m_pModelo->GetColumna(nColumna))
        Select(pColumna, bAnunciar);
}

void VCMapTitanGridEditView::onFocusChanged()
{
    if (!m_bReiniciando)
        Select(GetVista()->focusedColumnIndex(), true);
}

// --- Columns -----------------------------------------------------------------------------------------------------------

void VCMapTitanGridEditView::OnNuevaColumna(int nNumNewCol)
{
    if (!EsEditable())
        return;
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, m_pActionAnadir));
    VCMapObjeto *pColumna = m_pModelo->NuevaColumna(nNumNewCol);
    Reset();
    Select(pColumna, true);
}

void VCMapTitanGridEditView::OnInsertarColumna()
{
    if (GetVista()->focusedColumnIndex() >= 0)
        OnNuevaColumna(GetVista()->focusedColumnIndex());
}

void VCMapTitanGridEditView::OnDeleteObjetoSelect()
{
    const int nColumna = GetVista()->focusedColumnIndex();
    const QPointer<VCMapObjeto> pColumna = m_pModelo->GetColumna(nColumna);
    if (!pColumna || !EsEditable())
        return;
    const QString szPregunta = tr("Esta seguro de eliminar el objeto %1: %2").arg(GetNombreTipo(pColumna->GetTipo()), pColumna->GetIdentificador().GetTexto());
    if (QMessageBox::question(this, QString(), szPregunta) != QMessageBox::Yes || !pColumna)
        return;
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(pColumna, VCUndoCommandMO::eBorrar));
    NotificaUpdate(this, eHintAntesEliminar, pColumna.data());
    m_pModelo->DeleteColumna(nColumna);
    NotificaUpdate(this, eHintEliminado, m_pMapObjeto.Get());
    Select(nColumna < m_pModelo->columnCount() ? m_pModelo->GetColumna(nColumna) : m_pMapObjeto.Get(), true);
    ActualizaAcciones();
}

void VCMapTitanGridEditView::MueveColumna(int nDesde, int nHasta)
{
    VCMapObjeto const *pUna = m_pModelo->GetColumna(nDesde), *pOtra = m_pModelo->GetColumna(nHasta);
    if (!pUna || !pOtra || !EsEditable())
        return;
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, VCUndoCommandMO::eOrdenFisico));
    m_pMapObjeto->MoverObjeto(pUna, nHasta);
    m_pMapObjeto->MoverObjeto(pOtra, nDesde);
    Reset();
    Select(nHasta, true);
}

void VCMapTitanGridEditView::OnMoverIzquierda() { MueveColumna(GetVista()->focusedColumnIndex(), GetVista()->focusedColumnIndex() - 1); }
void VCMapTitanGridEditView::OnMoverDerecha() { MueveColumna(GetVista()->focusedColumnIndex(), GetVista()->focusedColumnIndex() + 1); }

// --- What the user has done in the grid itself -------------------------------------------------------------------------

void VCMapTitanGridEditView::OnAjustarSize()
{
    GetVista()->bestFit();
    onColumnsUpdated();
}

// Only widths: a column dragged elsewhere keeps its place in the object.
void VCMapTitanGridEditView::onColumnsUpdated()
{
    if (m_bReiniciando || !EsEditable())
        return;
    const QString szPaso = tr("Redimensionar ancho columnas %1").arg(m_pMapObjeto->GetIdentificador().GetTexto());
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, szPaso));
    for (int i = 0; i < m_pModelo->columnCount(); i++) {
        VCMapObjeto *pColumna = m_pModelo->GetColumna(i);
        if (const int nAncho = GetVista()->getColumn(i)->width(); nAncho != GetAnchoTitanCol(pColumna)) {
            SetAnchoTitanCol(pColumna, quint16(nAncho));
            NotificaModificado(this, pColumna, FilaAnchoTitanCol, VCMapObjeto::NingunaComun);
        }
    }
}

// No step of its own.
void VCMapTitanGridEditView::onStartGrouping()
{
    for (int i = 0; EsEditable() && i < m_pModelo->columnCount(); i++) {
        VCMapObjeto *pColumna = m_pModelo->GetColumna(i);
        if (const int nGrupo = GetVista()->getColumn(i)->groupIndex(); nGrupo != GetGroupIndexTitanCol(pColumna)) {
            SetGroupIndexTitanCol(pColumna, qint16(nGrupo));
            NotificaModificado(this, pColumna, FilaGrupoTitanCol, VCMapObjeto::NingunaComun);
        }
    }
}
