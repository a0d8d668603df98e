/*
 * Edits a grid through its preview and writes changes of columns, widths and heights to the grid's
 * object. Signals of the headers lead to handlers that ignore them while m_bReiniciando is true,
 * open an undo step, write the value and notify the other views. Reset() goes the other way: it
 * loads the object into the preview with that flag set, so that its own resizing isn't taken for
 * the user's. Toolbar commands use the same setters, but each makes an undo step of its own and
 * ends with a reset.
 */
#include "vcmaprejillaeditview.h"
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "editviews/base/barravista.h"
#include "editviews/base/vcundocommandmo.h"
#include "model/values/vcfont.h"
#include "vcmaprejillaedicion.h"
#include <QScopedValueRollback>
#include <QScrollBar>

VCMapRejillaEditView::VCMapRejillaEditView(VCMapObjeto *pRejilla, QWidget *pParent, Qt::WindowFlags flags)
    : VCMapColumnasEditView(pRejilla, EMITipoMapObjeto::Columna, pParent, flags)
    , m_pModelo(new VCMapRejillaEdicionModel(this))
    , m_pTabla(new VCMapRejillaEdicionTableView(this))
{
    using R = VCGestorRecursos;
    m_pActionFilas = AddAccionDeVista(m_pToolBar, R::tr_verticalheader, tr("Mostrar/Ocultar cambiar alto de filas"), {},
                                      [this] { ShowVerticalHeader(m_pActionFilas->isChecked()); });
    m_pActionFilas->setCheckable(true);
    m_pActionAltoTitulo = AddAccionDeVista(m_pToolBar, R::te_igualalto, tr("Alto de título"), {}, [this] { OnAltoTituloSegunFonts(); });
    m_pActionAnchoTitulo = AddAccionDeVista(m_pToolBar, R::tr_anchocabecera, tr("Ancho de título"), Qt::ALT + Qt::Key_F7,
                                            [this] { OnAnchoTitulo(); });
    m_pActionAnchoContenido = AddAccionDeVista(m_pToolBar, R::tr_anchocontenido, tr("Ancho de contenido"), Qt::SHIFT + Qt::Key_F7,
                                               [this] { OnAnchoContenido(); });
    AddAccionesMover();
    // setModel() creates the selection model that ConectaTabla() connects to, so it must come
    // first. Setting another model later would leave those connections on the old selection model.
    m_pTabla->setModel(m_pModelo);
    setCentralWidget(m_pTabla);
    setFocusProxy(m_pTabla);
    PonMenuDeBarra(m_pTabla, m_pToolBar);
    Reset();
    ConectaTabla();
}

void VCMapRejillaEditView::ConectaTabla()
{
    QHeaderView const *pTitulos = m_pTabla->horizontalHeader();
    // Moving between rows of the same column announces nothing. An invalid index has column -1,
    // for which Select() has no effect.
    connect(m_pTabla->selectionModel(), &QItemSelectionModel::currentChanged, this, [this](QModelIndex const &actual) {
        if (!m_bReiniciando && actual.column() != m_nColumna)
            Select(actual.column(), true);
    });
    connect(m_pTabla, &VCMapRejillaTableView::signalSimpleClickNoIndex, this, &VCMapRejillaEditView::OnPropiedadesRejilla);
    connect(pTitulos, &QHeaderView::sectionMoved, this, [this](int, int nDesde, int nHasta) { OnColumnMoved(nDesde, nHasta); });
    connect(pTitulos, &QHeaderView::sectionResized, this, [this](int n, int, int nAncho) { OnHorizontalSectionResized(n, nAncho); });
    connect(m_pTabla->verticalHeader(), &QHeaderView::sectionResized, this,
            [this](int, int, int nAlto) { OnVerticalSectionResized(nAlto); });
    // QTableView would fit the column to its cells, which here contain formulas. The new
    // connection fits it to its title instead and can be undone.
    disconnect(pTitulos, &QHeaderView::sectionHandleDoubleClicked, m_pTabla, nullptr);
    connect(pTitulos, &QHeaderView::sectionHandleDoubleClicked, this, [this](int n) {
        AjustaAncho(n, CalculaAnchoTituloColumna(GetColumna(n)), m_pActionAnchoTitulo);
    });
    // Any other step, undo or redo ends a series of resizes, so the next resize starts a new step.
    connect(m_pUndoStack, &QUndoStack::indexChanged, this, [this] { m_szPasoAbierto.clear(); });
    // The model keeps a plain pointer to the grid and would go on reading it after its deletion.
    connect(m_pMapObjeto, &QObject::destroyed, this, [this] { m_pModelo->SetMapRejilla(nullptr); });
}

void VCMapRejillaEditView::Reset()
{
    const QScopedValueRollback<bool> reiniciando(m_bReiniciando, true);
    // The reset of the model may scroll the table back, so the position is saved here and restored
    // once the columns have their widths.
    const int nDesplazada = m_pTabla->horizontalScrollBar()->value();
    m_pModelo->SetMapRejilla(m_pMapObjeto);
    // The reset has just set the header's visibility from the grid's object. The user's wish to
    // see it takes precedence.
    if (m_bCabeceraVertical)
        m_pTabla->verticalHeader()->show();
    m_pActionFilas->setChecked(!m_pTabla->verticalHeader()->isHidden());
    m_pTabla->horizontalScrollBar()->setValue(nDesplazada);
    ReponeSeleccion();
}

void VCMapRejillaEditView::MarcaColumna(int nColumna)
{
    // The sort indicator serves as the mark of the selected column.
    m_pTabla->horizontalHeader()->setSortIndicatorShown(nColumna >= 0);
    m_pTabla->horizontalHeader()->setSortIndicator(nColumna, Qt::DescendingOrder);
    QItemSelectionModel *pSeleccion = m_pTabla->selectionModel();            // not the view's setCurrentIndex(): it reacts to Ctrl
    // If the current cell is already in the column, its row is kept. Otherwise the first visible
    // row is used, so that the table needn't scroll vertically; rowAt() gives -1 without rows,
    // hence qMax().
    if (nColumna < 0)
        pSeleccion->clear();
    else if (m_pTabla->currentIndex().column() != nColumna)
        pSeleccion->setCurrentIndex(m_pModelo->index(qMax(m_pTabla->rowAt(0), 0), nColumna), QItemSelectionModel::ClearAndSelect);
}

void VCMapRejillaEditView::ActualizaAcciones()
{
    VCMapColumnasEditView::ActualizaAcciones();
    m_pActionFilas->setEnabled(!m_bSoloLectura);
    m_pActionAltoTitulo->setEnabled(!m_bSoloLectura);
    m_pActionAnchoTitulo->setEnabled(HayColumnaEditable());
    m_pActionAnchoContenido->setEnabled(HayColumnaEditable());
    // Fixed only stops the user from dragging: Reset() can still set the sizes.
    for (QHeaderView *pCabecera : {m_pTabla->horizontalHeader(), m_pTabla->verticalHeader()})
        pCabecera->setSectionResizeMode(m_bSoloLectura ? QHeaderView::Fixed : QHeaderView::Interactive);
    m_pTabla->horizontalHeader()->setSectionsMovable(!m_bSoloLectura);
}

void VCMapRejillaEditView::ShowVerticalHeader(bool bVisible)
{
    m_bCabeceraVertical = bVisible;
    m_pTabla->verticalHeader()->setVisible(bVisible);
    m_pActionFilas->setChecked(bVisible);
}

// Moves the header's section back and the object's column instead: the header always shows
// the order of the object's columns.
void VCMapRejillaEditView::OnColumnMoved(int nOldIndex, int nNewIndex)
{
    if (m_bReiniciando)
        return;
    // moveSection() emits sectionMoved() again, and the flag stops that second call. Dragging
    // section 0 to position 2 is thus taken back by moving 2 to 0, then MueveColumna(0, 2) changes
    // the object.
    m_bReiniciando = true;
    m_pTabla->horizontalHeader()->moveSection(nNewIndex, nOldIndex);
    m_bReiniciando = false;
    MueveColumna(nOldIndex, nNewIndex);
}

// --- Widths and heights ------------------------------------------------------------------------------------------------

// Consecutive resizes of the same object make one undo step: its command saves the final state only when it is undone.
void VCMapRejillaEditView::AbrePaso(VCMapObjeto *pObjeto, QString const &szTexto)
{
    const QString szPaso = szTexto.arg(pObjeto->GetIdentificador().GetTexto());
    // The text contains the object's identifier, so an equal text means the same object and the
    // same dimension. On a clean stack a new step is needed even then: otherwise the change would
    // leave the stack clean.
    if (szPaso != m_szPasoAbierto || m_pUndoStack->isClean())
        m_pUndoStack->push(new VCUndoCommandMO(pObjeto, szPaso));
    // Must follow push(), whose indexChanged() signal clears this text.
    m_szPasoAbierto = szPaso;
}

void VCMapRejillaEditView::PonAncho(int nColumna, int nAncho)
{
    // The value is stored in 16 bits: 0 becomes 1, and 70000 becomes 65535 instead of wrapping
    // round.
    SetAnchoColumna(GetColumna(nColumna), quint16(qBound(1, nAncho, 0xFFFF)));
    // Repaints the row that shows the widths. A full Reset() would disturb the dragging that may
    // be going on.
    m_pTabla->viewport()->update();
    NotificaModificado(this, GetColumna(nColumna), FilaColumna::Ancho, VCMapObjeto::NingunaComun);
}

void VCMapRejillaEditView::OnHorizontalSectionResized(int nLogicalIndex, int nNewSize)
{
    if (m_bReiniciando || !GetColumna(nLogicalIndex) || !EsEditable())
        return;
    AbrePaso(GetColumna(nLogicalIndex), tr("Redimensionar ancho %1"));
    PonAncho(nLogicalIndex, nNewSize);
}

void VCMapRejillaEditView::AjustaAncho(int nColumna, int nAncho, QAction const *pAction)
{
    if (!EsEditable())
        return;
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(GetColumna(nColumna), pAction));
    PonAncho(nColumna, nAncho);
    // PonAncho() changes only the object. Unlike after dragging, the header doesn't have the new
    // width yet.
    Reset();
}

void VCMapRejillaEditView::OnAnchoTitulo()
{
    if (GetColumna(m_nColumna))
        AjustaAncho(m_nColumna, CalculaAnchoTituloColumna(GetColumna(m_nColumna)), m_pActionAnchoTitulo);
}

void VCMapRejillaEditView::OnAnchoContenido()
{
    if (GetColumna(m_nColumna))
        AjustaAncho(m_nColumna, CalculaAnchoContenidoColumna(GetColumna(m_nColumna)), m_pActionAnchoContenido);
}

// Returns the width that the title needs in bold and with a sort indicator, as it may be shown.
int VCMapRejillaEditView::CalculaAnchoTituloColumna(VCMapObjeto const *pColumna) const
{
    QHeaderView const *pTitulos = m_pTabla->horizontalHeader();
    QFont fuente = GetFuenteCabeceraColumna(pColumna).getFont();
    fuente.setBold(true);
    QStyleOptionHeader opcion;
    opcion.initFrom(pTitulos);
    opcion.state |= QStyle::State_Enabled | QStyle::State_Raised | QStyle::State_Active;
    opcion.section = GetNumeroColumnaRejilla(pColumna);
    opcion.text = pColumna->GetNombre();
    opcion.sortIndicator = QStyleOptionHeader::SortUp;
    // Replaces the metrics that initFrom() took from the header widget, as the style measures the
    // text with these.
    opcion.fontMetrics = QFontMetrics(fuente);
    return style()->sizeFromContents(QStyle::CT_HeaderSection, &opcion, QSize(), pTitulos).width()
        + style()->pixelMetric(QStyle::PM_HeaderMargin, &opcion, pTitulos);
}

// All rows have the same height.
void VCMapRejillaEditView::OnVerticalSectionResized(int nNewSize)
{
    if (m_bReiniciando || !EsEditable())
        return;
    AbrePaso(m_pMapObjeto, tr("Redimensionar alto %1"));
    SetAltoCuerpoRejilla(m_pMapObjeto, quint16(qBound(1, nNewSize, 0xFFFF)));
    {
        const QScopedValueRollback<bool> callado(m_bReiniciando, true);
        // Gives the other rows the same height. Each of them emits sectionResized(), which would
        // call this method again without the flag.
        m_pTabla->verticalHeader()->setDefaultSectionSize(nNewSize);
    }
    NotificaModificado(this, m_pMapObjeto, FilaRejilla::AltoDeCuerpo, VCMapObjeto::NingunaComun);
    // The height belongs to the grid, not to a column, so the grid becomes the selected object.
    OnPropiedadesRejilla();
}

void VCMapRejillaEditView::OnAltoTituloSegunFonts()
{
    if (!EsEditable())
        return;
    const VCUndoStacker paso(m_pUndoStack, new VCUndoCommandMO(m_pMapObjeto, m_pActionAltoTitulo));
    // Takes the tallest title: heights of 18, 32 and 25 give 32. Reset() then applies it through
    // the header's size hint.
    SetAltoCabeceraRejilla(m_pMapObjeto, quint16(m_pTabla->CalculaAltoHeaderSegunFonts()));
    Reset();
    NotificaModificado(this, m_pMapObjeto, FilaRejilla::AltoDeCabecera, VCMapObjeto::NingunaComun);
    OnPropiedadesRejilla();
}
