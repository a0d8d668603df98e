/*
 * Shows a grid object in a real grid widget and writes the user's changes back to the object as
 * undo steps. Reset carries the object to the widget: it rebuilds the view, bands, model and
 * columns while m_bReiniciando is set. The slots carry widths and groups the other way, and ignore
 * signals raised while that flag is set, since those only echo what Reset is applying. Column
 * positions match between the model and the view, so one index serves for both.
 */
#include "vcmaptitangrideditview.h"
#include "aspectotitangrid.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/grids/titancol.h"
#include "catalogue/grids/titangrid.h"
#include "catalogue/reglas.h"
#include "editviews/base/barravista.h"
#include "editviews/base/vcundocommandmo.h"
#include "gridkit/grid.h"
#include "gridkit/gridviewbase.h"
#include "formula/vcformula.h"
#include "vctitangrideditviewmodel.h"
#include <QScopedValueRollback>

VCMapTitanGridEditView::VCMapTitanGridEditView(VCMapObjeto *pGrid, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapColumnasEditView(pGrid, EMITipoMapObjeto::TitanCol, pParent, flags)
    , m_pGrid(new GridKit::Grid(this))
    , m_pModelo(new VCTitanGridEditViewModel(this))
{
    setCentralWidget(m_pGrid);
    setFocusProxy(m_pGrid);
    for (QAction *pAction : m_pGrid->actions())           // the toolbar and the window use these keys
        pAction->setShortcut(QKeySequence());
    m_pActionAjustar = AddAccionDeVista(m_pToolBar, VCGestorRecursos::tr_anchocontenido, tr("Ajustar tamaño"), Qt::SHIFT + Qt::Key_F7,
                                        [this] { OnAjustarSize(); });
    AddAccionesMover();
    ConectaVista();
    Reset();
}

GridKit::GridViewBase *VCMapTitanGridEditView::GetVista() const { return m_pGrid->rootView(); }

// The connections belong to the current root view and not to the grid widget, so Reset must call
// this again after it changes the view type. Without that, clicks, widths and grouping in the new
// view would go unnoticed.
void VCMapTitanGridEditView::ConectaVista()
{
    using G = GridKit::GridViewBase;
    connect(GetVista(), &G::focusColumnChanged, this, &VCMapTitanGridEditView::onFocusChanged);
    connect(GetVista(), &G::rowClicked, this, &VCMapTitanGridEditView::onFocusChanged);
    connect(GetVista(), &G::focusRowChanged, this, [this] {                  // after grouping the grid selects a row by itself
        if (m_nColumna < 0)
            GetVista()->deselectAll();
    }, Qt::QueuedConnection);
    connect(GetVista(), &G::columnsUpdated, this, &VCMapTitanGridEditView::onColumnsUpdated);
    connect(GetVista(), &G::startGrouping, this, [this] {
        // The flag is tested when the signal arrives and not in the queued call, which runs later,
        // when Reset has already put the flag back.
        if (!m_bReiniciando)                              // the signal comes before the grid has finished grouping
            QMetaObject::invokeMethod(this, &VCMapTitanGridEditView::onStartGrouping, Qt::QueuedConnection);
    });
}

void VCMapTitanGridEditView::Reset()
{
    // The guard restores the old value on every way out, including the early return for a missing
    // object.
    const QScopedValueRollback<bool> reiniciando(m_bReiniciando, true);
    // The model is taken away before the bands are rebuilt and comes back once they exist, so the
    // view does not lay out columns while its bands are changing.
    GetVista()->setModel(nullptr);
    m_pModelo->m_pMapTitanGrid = m_pMapObjeto;
    if (!m_pMapObjeto)
        return;
    // The type changes when the grid gains its first band or loses its last one.
    if (m_pGrid->viewType() != GetViewTypeTitanGrid(m_pMapObjeto)) {
        m_pGrid->setViewType(GetViewTypeTitanGrid(m_pMapObjeto));
        ConectaVista();
    }
    // While editing, a band's caption shows the text of its formula, because there is no record to
    // evaluate it on.
    const VCBandasTitanGrid bandas = InitBandsTitanGrid(GetVista(), m_pMapObjeto,
                                                        [](VCFormula const &titulo) { return titulo.GetFormula(); });
    GetVista()->setModel(m_pModelo);
    InitGridOptionsTitanGrid(m_pGrid, m_pMapObjeto);
    GetVista()->options().setSelectionPolicy(GridKit::SingleCells);
    // This loop has to follow setModel, as the view's columns are fetched by the model's column
    // numbers.
    for (int i = 0; i < m_pModelo->columnCount(); i++) {
        InitColumnaTitanGrid(GetVista()->getColumn(i), m_pModelo->GetColumna(i), bandas);
        InitActivacionTitanCol(GetVista()->getColumn(i), m_pModelo->GetColumna(i));
    }
    // This still runs under the guard, so focus signals raised directly by restoring the selection
    // do not come back through onFocusChanged.
    ReponeSeleccion();
}

void VCMapTitanGridEditView::ActualizaAcciones()
{
    VCMapColumnasEditView::ActualizaAcciones();
    m_pActionAjustar->setEnabled(!m_bSoloLectura);
    GetVista()->options().setColumnSizingEnabled(!m_bSoloLectura);
    GetVista()->options().setColumnMovingEnabled(!m_bSoloLectura);
}

void VCMapTitanGridEditView::MarcaColumna(int nColumna)
{
    // The focused row is kept so that choosing a column does not make the view jump; with no
    // focused row (-1) the first row is used. For row 7 and column 2 just the cell (7, 2) ends up
    // selected. A negative column only clears the selection.
    const int nFila = qMax(GetVista()->focusedRowIndex(), 0);
    GetVista()->deselectAll();
    GetVista()->setFocusedColumnIndex(nColumna);
    if (nColumna >= 0)
        GetVista()->selectRange(nFila, nFila, nColumna, nColumna, GridKit::Select);
}

void VCMapTitanGridEditView::onFocusChanged()
{
    if (!m_bReiniciando)
        Select(GetVista()->focusedColumnIndex(), true);
}

void VCMapTitanGridEditView::IniciaColumna(VCMapObjeto *pColumna) const
{
    constexpr quint16 nAnchoParaTitulo = 100;
    SetAnchoTitanCol(pColumna, nAnchoParaTitulo);
}

bool VCMapTitanGridEditView::AddCampos(QByteArrayList const &formulas)
{
    constexpr int nAnchoMaximo = 300, nMargen = 12;
    // The table is needed to resolve the formulas to fields. All these tests come before the undo
    // step, so a refused call leaves no trace in the history.
    VCMapObjeto const *pTabla = m_pMapObjeto ? GetTablaAsociada(m_pMapObjeto) : nullptr;
    if (!pTabla || formulas.isEmpty() || !EsEditable())
        return false;
    // The step is opened before the first insertion and covers the whole function, so one undo
    // removes all the new columns together.
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, VCUndoCommandMO::eCrear, EMITipoMapObjeto::TitanCol));
    VCMapObjeto *pColumna = nullptr;
    // With column 2 selected the first new column goes to place 3; with none selected it goes to
    // the end. The place advances only when a column is really inserted, so skipped formulas leave
    // no gaps and the given order is kept.
    int nLugar = GetColumna(m_nColumna) ? m_nColumna + 1 : GetNumeroColumnas();
    for (QByteArray const &baFormula : formulas) {
        const VCFormula formula(QString::fromLatin1(baFormula));
        VCMapObjeto const *pCampo = GetMapCampoFormula(formula, pTabla);
        // A formula that does not lead to a field of the table is passed over, and the rest are
        // still added.
        if (!pCampo)
            continue;
        pColumna = m_pMapObjeto->InsertNewObjeto(EMITipoMapObjeto::TitanCol, nLugar++);
        pColumna->SetNombres(pCampo->GetNombres());
        SetContenidoCuerpoTitanCol(pColumna, formula);
        // The width is estimated from the length of the result, counted in zeros. If a zero takes
        // 7 pixels, a length of 10 with a title of 40 pixels gives max(70, 40) + 12 = 82, and a
        // length of 60 would give 432 but is cut to 300.
        const int nContenido = fontMetrics().horizontalAdvance(QLatin1Char('0')) * formula.GetLenResultado(pTabla);
        const int nTitulo = fontMetrics().horizontalAdvance(pColumna->GetNombre());
        SetAnchoTitanCol(pColumna, quint16(qMin(qMax(nContenido, nTitulo) + nMargen, nAnchoMaximo)));
        if (GetTipoCampo(pCampo) == EMITipoCampo::Numerico || GetTipoCampo(pCampo) == EMITipoCampo::FormulaNumerica)
            SetAlineamientoTextoHorizontalTitanCol(pColumna, EMIAlineacionHorizontalGeneric::Derecha);
        NotificaUpdate(this, eHintInsertado, pColumna);
    }
    // The view has to be rebuilt before selecting, as it does not know the new columns yet. The
    // last one inserted becomes the selection; if there was none, the pointer is null and the
    // result is false.
    Reset();
    Select(pColumna, true);
    return pColumna;
}

// --- Changes that the user makes in the grid itself --------------------------------------------------------------------

void VCMapTitanGridEditView::OnAjustarSize()
{
    // The slot is called directly afterwards so that the fitted widths are stored.
    GetVista()->bestFit();
    onColumnsUpdated();
}

// Saves only the widths: a column dragged elsewhere keeps its place in the object.
void VCMapTitanGridEditView::onColumnsUpdated()
{
    if (m_bReiniciando || !EsEditable())
        return;
    const QString szPaso = tr("Redimensionar ancho columnas %1").arg(m_pMapObjeto->GetIdentificador().GetTexto());
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, szPaso));
    for (int i = 0; i < m_pModelo->columnCount(); i++) {
        VCMapObjeto *pColumna = m_pModelo->GetColumna(i);
        // Comparing first limits the writes and notifications to the columns whose width really
        // differs from the stored one.
        if (const int nAncho = GetVista()->getColumn(i)->width(); nAncho != GetAnchoTitanCol(pColumna)) {
            SetAnchoTitanCol(pColumna, quint16(nAncho));
            NotificaModificado(this, pColumna, FilaTitanCol::Ancho, VCMapObjeto::NingunaComun);
        }
    }
}

void VCMapTitanGridEditView::onStartGrouping()
{
    QVector<int> columnas;
    // Changes are collected before the undo step is made, so a signal that alters no group adds
    // nothing to the history. All columns are compared because one drag can change the group index
    // of several. In a read-only view the loop does not start and the list stays empty.
    for (int i = 0; EsEditable() && i < m_pModelo->columnCount(); i++) {
        if (GetVista()->getColumn(i)->groupIndex() != GetGroupIndexTitanCol(m_pModelo->GetColumna(i)))
            columnas.append(i);
    }
    if (columnas.isEmpty())
        return;
    const QString szPaso = tr("Agrupar %1").arg(m_pMapObjeto->GetIdentificador().GetTexto());
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, szPaso));
    for (const int i : qAsConst(columnas)) {
        VCMapObjeto *pColumna = m_pModelo->GetColumna(i);
        SetGroupIndexTitanCol(pColumna, qint16(GetVista()->getColumn(i)->groupIndex()));
        NotificaModificado(this, pColumna, FilaTitanCol::NumeroDeGrupo, VCMapObjeto::NingunaComun);
    }
}
