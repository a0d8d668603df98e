/*
 * Shows a list in a table and lets the user edit its records in place. Init() hands the list to
 * the model, whose fields then decide the column widths. Activating a cell, adding a record and
 * failing to write one all lead to OnFichaModificar(index), which opens the editor.
 * TerminaEdicion() goes the other way: it takes over the editor's value and has the model store
 * the record, or discards it if the user agrees.
 */
#include "vctabladirrunview.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "controls/vcpvcontrol.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vctabladir.h"
#include "shell/itemviews/vctableview.h"
#include "shell/windows/vcaction.h"
#include "vctabladirdelegate.h"
#include <QEvent>
#include <QHeaderView>
#include <QMessageBox>

// With digits 8 pixels wide the default width is 15 * (8 + 1) = 135, which RedimensionaColumnas()
// divides by 15 again to get 9 pixels for a character.
static constexpr int LetrasPorSeccion = 15;               // characters in a column of default width

VCTabladirRunView::VCTabladirRunView(QWidget *pParent, Qt::WindowFlags flags)
    : VCRunViewLista(pParent, flags)
    , m_pModelo(new VCTabladirModel)
    , m_pVista(new VCTableView(this))
{
    m_pVista->setSelectionBehavior(QAbstractItemView::SelectRows);
    m_pVista->horizontalHeader()->setStretchLastSection(true);
    m_pVista->horizontalHeader()->setDefaultSectionSize(LetrasPorSeccion * (fontMetrics().horizontalAdvance(QLatin1Char('0')) + 1));
    m_pVista->horizontalHeader()->setHighlightSections(false);               // otherwise the header would check each selected cell
    // Creates the selection model, so the disconnect() below has to come later.
    m_pVista->setModel(m_pModelo.get());
    m_pVista->horizontalHeader()->setSortIndicator(-1, Qt::AscendingOrder);  // the list has its own order at first
    // Enabling sorts at once by the indicator's section, which therefore has to be -1 already.
    m_pVista->setSortingEnabled(true);
    connect(m_pModelo.get(), &QAbstractItemModel::modelReset, m_pVista, [this] { m_pVista->horizontalHeader()->setSortIndicator(-1, Qt::AscendingOrder); });
    auto *pDelegado = new VCTabladirDelegate(m_pModelo.get(), this);
    m_pVista->setItemDelegate(pDelegado);
    // Records are written when their editor closes. By default this happens whenever another row becomes current.
    disconnect(m_pVista->selectionModel(), &QItemSelectionModel::currentRowChanged, m_pModelo.get(), nullptr);
    connect(m_pVista, &QAbstractItemView::activated, this, QOverload<QModelIndex const &>::of(&VCTabladirRunView::OnFichaModificar));
    connect(pDelegado, &VCTabladirDelegate::otraFicha, this, &VCTabladirRunView::OnFichaAnadir);
    // Queued, because the view is still closing the editor of the row that couldn't be written.
    connect(m_pModelo.get(), &VCModeloDeCeldas::signalFalloEdicionFicha, this, [this] {
        OnFichaModificar(m_pModelo->index(m_pModelo->GetIndexEdicion().row(), m_pModelo->GetColumnaAbierta()));
    }, Qt::QueuedConnection);
    CreaMenu();
    // The focus proxy passes the focus on to the table, so it has to be noticed there.
    m_pVista->installEventFilter(this);
    setCentralWidget(m_pVista);
    setFocusProxy(m_pVista);
}

VCTabladirRunView::~VCTabladirRunView()
{
    // Members are destroyed before the base class deletes its children, so without this line the
    // model would go first.
    delete m_pVista;                                      // before the model; also deletes the editor
}

void VCTabladirRunView::CreaMenu()
{
    using M = VCMenuListas;
    M const *pMenu = CreaMenuContexto(m_pVista, M::eFichaLista, M::eModificarCampos | M::eCopiar);
    connect(pMenu->GetAction(M::eAccionAlta), &QAction::triggered, this, &VCTabladirRunView::OnFichaAnadir);
    connect(pMenu->GetAction(M::eAccionModificacion), &QAction::triggered, this, QOverload<>::of(&VCTabladirRunView::OnFichaModificar));
    connect(pMenu->GetAction(M::eAccionBaja), &QAction::triggered, this, &VCTabladirRunView::OnFichaEliminar);
    auto *pCopiar = static_cast<VCAction *>(pMenu->GetAction(M::eAccionCopiar));
    // The shortcut isn't for the whole window, which may contain two of these lists.
    pCopiar->SetShortcut(QKeySequence(tr("Ctrl+Shift+C")), Qt::WidgetWithChildrenShortcut, true);
    connect(pCopiar, &QAction::triggered, this, &VCTabladirRunView::onCopy);
}

void VCTabladirRunView::Init(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, VCTabladir *pTabladir)
{
    m_pModelo->Init(pSucursal, idTabla, pTabladir);
    RedimensionaColumnas();
    PonOrigenDeProcesos();
}

void VCTabladirRunView::Init(VCProcesadorListaClient *pProcesador)
{
    m_pModelo->Init(pProcesador);
    RedimensionaColumnas();
    PonOrigenDeProcesos();
}

// Returns the number of characters. For pointers to a master, it is the length of the master's name.
static int LongitudMostrada(VCMapObjeto const *pCampo)
{
    // Other kinds of pointer, and masters whose table has no name field, are measured by the field
    // itself.
    VCMapObjeto const *pMaestra = GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Maestro ? GetMapTablaEnlazada(pCampo) : nullptr;
    return GetLongitudVisualIdealCampo(pMaestra && GetCampoNombre(pMaestra) ? GetCampoNombre(pMaestra) : pCampo);
}

// Gives a column room for the length of its field plus one character, but no less than its title
// and six digits. At 9 pixels a character, a field of 20 gets 21 * 9 = 189 pixels; a title of 150
// pixels with digits of 8 raises that to 150 + 48 = 198.
void VCTabladirRunView::RedimensionaColumnas()
{
    QHeaderView *pCabecera = m_pVista->horizontalHeader();
    if (QPalette const *pPaleta = m_pModelo->GetLista() ? GetPaletaTabla(m_pModelo->GetLista()->GetMapTabla()) : nullptr)
        pCabecera->setPalette(*pPaleta);
    // setColumnWidth() doesn't change the default size, so later calls start from the same value.
    const int nCaracter = pCabecera->defaultSectionSize() / LetrasPorSeccion;
    const QFontMetrics medidas(QFont {});
    for (int i = 0; i < m_pModelo->columnCount(); i++) {
        const int nLongitud = LongitudMostrada(m_pModelo->GetMapCampo(i));
        const QString szTitulo = m_pModelo->headerData(i, Qt::Horizontal).toString();
        const int nMinimo = medidas.horizontalAdvance(szTitulo) + 6 * medidas.horizontalAdvance(QLatin1Char('0'));
        if (nLongitud > 0)
            m_pVista->setColumnWidth(i, qMax((nLongitud + 1) * nCaracter, nMinimo));
    }
}

void VCTabladirRunView::Refrescar() { m_pVista->viewport()->update(); }

// True means that no edit is pending and the caller can go on, false that the user wants to keep
// editing.
bool VCTabladirRunView::TerminaEdicion()
{
    // The view answers this signal by writing the editor's value to the model. Without it,
    // submit() would miss what was typed last.
    if (QWidget *pEditor = m_pVista->indexWidget(m_pVista->currentIndex()))
        emit m_pVista->itemDelegate()->commitData(pEditor);
    if (m_pModelo->submit())
        return true;
    if (!VCPVControl::QuiereDescartar(this))
        return false;
    m_pVista->reset();                                    // also closes the editor, which would begin to edit the row again
    m_pModelo->DeleteFichaEdicion();
    return true;
}

bool VCTabladirRunView::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (pEvento->type() == QEvent::FocusIn)
        emit focusIn();
    return VCRunViewLista::eventFilter(pObjeto, pEvento);
}

// --- Selection ---------------------------------------------------------------------------------------------------------

int VCTabladirRunView::GetCurrentIndex() const { return m_pVista->currentIndex().row(); }

bool VCTabladirRunView::GetMultiSeleccion(VCTabladir *pTabladir) const
{
    return m_pModelo->GetFichasDe(m_pVista->selectionModel()->selection(), *pTabladir);
}

void VCTabladirRunView::SelectRow(int nRow)
{
    // The view's own setCurrentIndex() would apply its selection mode, which can drop the rows
    // already selected.
    m_pVista->selectionModel()->setCurrentIndex(m_pModelo->index(nRow, 0), QItemSelectionModel::Select | QItemSelectionModel::Rows);
}

void VCTabladirRunView::onCopy()
{
    // The edit ends first, so that the copied cells include what was typed. Nothing is copied if
    // the user goes back to editing.
    if (TerminaEdicion())
        m_pModelo->CopiaCeldas(m_pVista->selectionModel()->selectedIndexes(), m_pVista);
}

// --- Records -----------------------------------------------------------------------------------------------------------

void VCTabladirRunView::OnFichaAnadir()
{
    m_pVista->selectionModel()->clear();
    // If GetCuenta() is 5, the new record is edited in row 5, right behind rows 0 to 4.
    if (m_pModelo->AddNuevaFicha())
        OnFichaModificar(m_pModelo->index(m_pModelo->GetCuenta(), 0));
}

void VCTabladirRunView::OnFichaModificar() { OnFichaModificar(m_pVista->currentIndex()); }

void VCTabladirRunView::OnFichaModificar(QModelIndex const &index)
{
    if (!index.isValid())
        return;
    m_pVista->setCurrentIndex(index);
    // A field that can't be edited still becomes the current cell. A cell whose editor is already
    // open is left as it is.
    if (!m_pVista->indexWidget(index) && m_pModelo->EsEditable(index.column()))
        m_pVista->edit(index);
}

bool VCTabladirRunView::OnFichaEliminar()
{
    // The question runs its own event loop, in which rows can move or vanish. A persistent index
    // follows its row, or becomes invalid.
    const QPersistentModelIndex actual = m_pVista->currentIndex();
    if (!actual.isValid())
        return false;
    const QString szTabla = GetNombreSingularTabla(m_pModelo->GetLista()->GetMapTabla()).GetCurrentString(true);
    const QString szPregunta = tr("Esta seguro de eliminar: %1").arg(szTabla);
    return QMessageBox::question(this, GetGestorMensajes()->GetTitulo(), szPregunta) == QMessageBox::Yes && m_pModelo->EliminaFicha(actual);
}
