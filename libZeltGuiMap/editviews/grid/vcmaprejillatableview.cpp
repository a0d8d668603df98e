#include "vcmaprejillatableview.h"
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "model/values/vccolor.h"
#include "shell/itemviews/activacion.h"
#include <QApplication>
#include <QMouseEvent>
#include <QScopedValueRollback>

QSize VCMapRejillaHeader::sizeHint() const
{
    QSize size = QHeaderView::sizeHint();
    if (!m_pMapRejilla || orientation() == Qt::Vertical)
        return size;
    constexpr int nMaximo = 500;                         // pixels; a typing error would leave no room for rows
    const int nAlto = GetAltoCabeceraRejilla(m_pMapRejilla);
    size.setHeight(nAlto > 0 ? qMin(nAlto, nMaximo) : size.height() + 2 * style()->pixelMetric(QStyle::PM_HeaderMargin, nullptr, this));
    return size;
}

int VCMapRejillaHeader::CalculaAltoSegunFonts() const
{
    int nAlto = 0;
    for (int i = 0; i < count(); i++)
        nAlto = qMax(nAlto, sectionSizeFromContents(i).height());
    return nAlto;
}

VCMapRejillaTableView::VCMapRejillaTableView(QWidget *pParent)
    : VCDragTableView(pParent), m_pCabecera(new VCMapRejillaHeader(Qt::Horizontal, this))
{
    setSelectionBehavior(QAbstractItemView::SelectRows);
    m_pCabecera->setSectionsClickable(true);
    m_pCabecera->setHighlightSections(true);
    setHorizontalHeader(m_pCabecera);
    m_pCabecera->setStretchLastSection(false);
    connect(qGuiApp, &QGuiApplication::paletteChanged, this, [this](QPalette paleta) {
        // Sets the text colour explicitly: otherwise the cell editors would inherit the
        // old one from a form around the table.
        paleta.setColor(QPalette::Text, paleta.color(QPalette::Text));
        PonColores(paleta);
    });
}

void VCMapRejillaTableView::Init(VCMapObjeto const *pRejilla)
{
    m_pMapRejilla = pRejilla;
    m_bModos = false;
    m_pCabecera->m_pMapRejilla = pRejilla;
    if (!pRejilla)
        return;
    m_pCabecera->adjustSize();
    updateGeometries();
    m_pCabecera->setVisible(IsVisibleCabeceraHorizontal(pRejilla));
    verticalHeader()->setVisible(IsVisibleCabeceraVertical(pRejilla));
    setShowGrid(MostrarLineasRejilla(pRejilla));
    if (GetAltoCuerpoRejilla(pRejilla) > 0)
        verticalHeader()->setDefaultSectionSize(GetAltoCuerpoRejilla(pRejilla));
    setSelectionMode(EsMultiseleccionRejilla(pRejilla) ? QAbstractItemView::ExtendedSelection : QAbstractItemView::SingleSelection);
    PonColores(palette());
}

// Applies the colours that the grid's object contains. All others come from resto.
void VCMapRejillaTableView::PonColores(QPalette const &resto)
{
    VCMapObjeto const *pRejilla = m_pMapRejilla;
    if (!pRejilla)
        return;
    const auto color = [](VCColor const &c) { return c.getColor(QPalette::Active); };
    const QColor fondo = color(GetColorFondoCuerpoRejilla(pRejilla)), fondoPar = color(GetColorFondoParCuerpoRejilla(pRejilla));
    QPalette paleta = m_pCabecera->palette();
    paleta.setColor(QPalette::Button, color(GetColorCaraCabeceraRejilla(pRejilla)));
    paleta.setColor(QPalette::Light, color(GetColorLuzCabeceraRejilla(pRejilla)));
    paleta.setColor(QPalette::Shadow, color(GetColorSombraCabeceraRejilla(pRejilla)));
    paleta.setColor(QPalette::Window, fondo);
    m_pCabecera->setPalette(paleta);

    paleta = resto;
    // Text of disabled cells in the row that is being edited.
    paleta.setColor(QPalette::Disabled, QPalette::HighlightedText, paleta.color(QPalette::Active, QPalette::Text));
    paleta.setColor(QPalette::Base, fondo);
    paleta.setColor(QPalette::AlternateBase, fondoPar);
    paleta.setColor(QPalette::Mid, color(GetColorLineasRejilla(pRejilla)));      // the style draws the grid lines in this colour
    setAlternatingRowColors(fondo != fondoPar);
    setPalette(paleta);
}

void VCMapRejillaTableView::RedimensionaColumnas(bool bModos)
{
    const int nColumnas = m_pMapRejilla ? NumeroColumnasRejilla(m_pMapRejilla) : 0;
    for (int i = 0; i < nColumnas; i++) {
        VCMapObjeto const *pColumna = GetColumnaRejilla(m_pMapRejilla, i);
        if (!pColumna)
            continue;
        setColumnWidth(i, GetAnchoColumna(pColumna));
        if (bModos && i < m_pCabecera->count())
            m_pCabecera->setSectionResizeMode(i, GetResizeModeQtColumna(pColumna));
    }
    m_bModos |= bModos;
    AjustaColumnasElasticas();
}

// Stretched columns share the width that the others leave. Where that is too little to read,
// they get a fixed width and the grid scrolls.
void VCMapRejillaTableView::AjustaColumnasElasticas()
{
    constexpr int nLegible = 120;
    QMap<int, int> minimos;                              // minimum width by column
    int nLibre = viewport()->width();
    for (int i = 0; m_bModos && i < qMin(NumeroColumnasRejilla(m_pMapRejilla), m_pCabecera->count()); i++) {
        VCMapObjeto const *pColumna = GetColumnaRejilla(m_pMapRejilla, i);
        if (GetResizeModeQtColumna(pColumna) == QHeaderView::Stretch && !isColumnHidden(i))
            minimos.insert(i, qMin(GetAnchoColumna(pColumna), nLegible));
        else
            nLibre -= columnWidth(i);
    }
    for (auto it = minimos.cbegin(); it != minimos.cend(); ++it) {
        const QHeaderView::ResizeMode eModo = nLibre / minimos.size() < *it ? QHeaderView::Fixed : QHeaderView::Stretch;
        if (m_pCabecera->sectionResizeMode(it.key()) != eModo)
            m_pCabecera->setSectionResizeMode(it.key(), eModo);
        if (eModo == QHeaderView::Fixed)
            setColumnWidth(it.key(), *it);
    }
}

void VCMapRejillaTableView::resizeEvent(QResizeEvent *pEvent)
{
    AjustaColumnasElasticas();
    VCDragTableView::resizeEvent(pEvent);
}

int VCMapRejillaTableView::CalculaAnchoOriginalMap() const
{
    int nAncho = 0;
    for (int i = 0; m_pMapRejilla && i < NumeroColumnasRejilla(m_pMapRejilla); i++) {
        if (VCMapObjeto const *pColumna = GetColumnaRejilla(m_pMapRejilla, i))
            nAncho += GetAnchoColumna(pColumna);
    }
    return nAncho;
}

int VCMapRejillaTableView::CalculaAltoHeaderSegunFonts() const
{
    return m_pCabecera->CalculaAltoSegunFonts();
}

void VCMapRejillaTableView::SetSiempreColoresActivos()
{
    QPalette paleta = palette();
    for (QPalette::ColorRole eRol : {QPalette::Highlight, QPalette::HighlightedText})
        paleta.setColor(QPalette::Inactive, eRol, paleta.color(QPalette::Active, eRol));
    setPalette(paleta);
}

// Not QApplication::focusWidget(): for a panel, which is embedded in a graphics view, that returns the view.
QWidget *VCMapRejillaTableView::GetFoco() const
{
    QWidget *pFoco = window()->focusWidget();
    return pFoco && pFoco->hasFocus() ? pFoco : nullptr;
}

void VCMapRejillaTableView::mousePressEvent(QMouseEvent *pEvent)
{
    if (pEvent->buttons() == Qt::LeftButton && !m_bDobleClick && !indexAt(pEvent->pos()).isValid())
        emit signalSimpleClickNoIndex();
    VCDragTableView::mousePressEvent(pEvent);
    m_pRecienAbierto = indexWidget(indexAt(pEvent->pos()));
    if (!m_pRecienAbierto)
        return;
    m_pRecienAbierto->installEventFilter(this);
    for (QWidget *pParte : m_pRecienAbierto->findChildren<QWidget *>())
        pParte->installEventFilter(this);
}

// The first click of a double click has already opened the editor. The second one is ignored there: it
// would select a word or press an arrow button.
bool VCMapRejillaTableView::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (m_pRecienAbierto && (pObjeto == m_pRecienAbierto || m_pRecienAbierto->isAncestorOf(qobject_cast<QWidget *>(pObjeto)))) {
        if (pEvento->type() == QEvent::MouseButtonDblClick)
            return true;
        if (pEvento->type() == QEvent::MouseButtonPress)
            m_pRecienAbierto = nullptr;
    }
    return VCDragTableView::eventFilter(pObjeto, pEvento);
}

void VCMapRejillaTableView::mouseReleaseEvent(QMouseEvent *pEvent)
{
    m_bDobleClick = false;
    VCDragTableView::mouseReleaseEvent(pEvent);
}

void VCMapRejillaTableView::mouseDoubleClickEvent(QMouseEvent *pEvent)
{
    m_bDobleClick = true;                                // outside the cells, Qt then calls mousePressEvent()
    if (!indexAt(pEvent->pos()).isValid())
        emit signalDoubleClickNoIndex();
    VCDragTableView::mouseDoubleClickEvent(pEvent);
}

bool VCMapRejillaTableView::edit(QModelIndex const &index, EditTrigger eCausa, QEvent *pEvent)
{
    if (eCausa == CurrentChanged && (m_bBuscando || !isAncestorOf(GetFoco())))
        return false;                                        // the user goes on typing: in the search or in another widget
    if (m_porAbrir == index && eCausa & EditKeyPressed)      // F2 and Return open the editor without delay
        eCausa = DoubleClicked;
    const bool bAbre = VCDragTableView::edit(index, eCausa, pEvent);
    // Another click on the same cell: m_porAbrir stays.
    const bool bEspera = !bAbre && m_porAbrir == index && (eCausa == SelectedClicked || eCausa == NoEditTriggers);
    if (!bEspera)
        m_porAbrir = bAbre && eCausa == SelectedClicked ? index : QModelIndex();
    return bAbre;
}

// Selects the row that it finds, but opens no editor: there the next letter would replace the value.
void VCMapRejillaTableView::keyboardSearch(QString const &szTecleado)
{
    const QScopedValueRollback<bool> buscando(m_bBuscando, true);
    m_bSinHallar = true;                                 // until Qt calls selectionCommand() for the row found
    m_bOtroAbre = false;
    VCDragTableView::keyboardSearch(szTecleado);
    m_trasBuscar.start();
}

// After a pause a key no longer belongs to the search, but to the current row.
bool VCMapRejillaTableView::NoSeHallo(QKeyEvent const *pTecla) const { return m_bSinHallar && !m_trasBuscar.hasExpired(MideTecla(pTecla)); }

// Refuses Tab while NoSeHallo() is true: a user who types a new line before there is a row for it would otherwise move on to
// the form's buttons.
bool VCMapRejillaTableView::event(QEvent *pEvento)
{
    auto const *pTecla = pEvento->type() == QEvent::KeyPress ? static_cast<QKeyEvent *>(pEvento) : nullptr;
    if (!pTecla || pTecla->key() != Qt::Key_Tab || pTecla->modifiers() || !NoSeHallo(pTecla))
        return VCDragTableView::event(pEvento);
    m_trasBuscar.start();
    m_bOtroAbre = false;
    QApplication::beep();
    return true;
}

// Qt opens the editor of a clicked cell after a delay, in case of a double click. If a key is pressed meanwhile, opens the
// editor at once and sends the key there. False: no editor was about to open.
bool VCMapRejillaTableView::AbreYTeclea(QEvent *pTexto)
{
    const QPersistentModelIndex porAbrir = std::exchange(m_porAbrir, QPersistentModelIndex());
    if (!porAbrir.isValid() || porAbrir != currentIndex() || indexWidget(porAbrir) || !edit(porAbrir, DoubleClicked, nullptr))
        return false;
    if (QWidget *pEditor = indexWidget(porAbrir); pEditor && pEditor->isAncestorOf(GetFoco()))
        QApplication::sendEvent(GetFoco(), pTexto);
    else if (pEditor)
        QApplication::sendEvent(pEditor, pTexto);
    return true;
}

void VCMapRejillaTableView::keyPressEvent(QKeyEvent *pEvent)
{
    if (pEvent->key() == Qt::Key_Shift || pEvent->key() == Qt::Key_AltGr || pEvent->key() == Qt::Key_CapsLock)
        return VCDragTableView::keyPressEvent(pEvent);       // only a modifier: its letter follows
    const bool bTexto = !pEvent->text().isEmpty() && pEvent->text().at(0).isPrint() && !(pEvent->modifiers() & (Qt::ControlModifier | Qt::AltModifier));
    if ((bTexto || pEvent->key() == Qt::Key_Escape) && AbreYTeclea(pEvent))
        return;
    const bool bReturn = pEvent->key() == Qt::Key_Return || pEvent->key() == Qt::Key_Enter;
    if (pEvent->key() == Qt::Key_Space && NoSeHallo(pEvent))
        return keyboardSearch(pEvent->text());           // the space may be part of a name
    if (bReturn && NoSeHallo(pEvent) && !m_bOtroAbre) {
        m_bOtroAbre = m_bEnSitio && (currentIndex().flags() & Qt::ItemIsEditable);
        return QApplication::beep();
    }
    if (pEvent->text().isEmpty())
        m_bSinHallar = false;
    VCDragTableView::keyPressEvent(pEvent);
    if (bReturn)
        pEvent->accept();                                // else the dialog's default button would get it
}

// Letters with accents arrive here.
void VCMapRejillaTableView::inputMethodEvent(QInputMethodEvent *pEvent)
{
    const bool bIncompleta = m_porAbrir.isValid() && pEvent->commitString().isEmpty();
    if (!bIncompleta && !AbreYTeclea(pEvent))
        VCDragTableView::inputMethodEvent(pEvent);
}

void VCMapRejillaTableView::closeEditor(QWidget *pEditor, QAbstractItemDelegate::EndEditHint hint)
{
    const QPointer<QWidget> vivo(pEditor);
    if (!m_bIgnorarCloseEditor)
        emit signalCloseEditor(pEditor, hint);
    // If the row can't be saved, the slots of signalCloseEditor() ask the user. This editor may be deleted by then, and another
    // one open.
    if ((vivo || !pEditor) && !std::exchange(m_bIgnorarCloseEditor, false))
        VCDragTableView::closeEditor(pEditor, hint);
}

// Leaving an edited row saves it, which may change the rows. Qt's own indexes would then be invalid.
void VCMapRejillaTableView::currentChanged(QModelIndex const &actual, QModelIndex const &anterior)
{
    const QPersistentModelIndex nueva(actual), vieja(anterior);
    VCDragTableView::currentChanged(nueva, vieja);
}

// Ctrl+Home and Ctrl+End select the new row, too. By default Ctrl keeps the old selection, so that another row would be
// highlighted than the one that commands use.
QItemSelectionModel::SelectionFlags VCMapRejillaTableView::selectionCommand(QModelIndex const &index, QEvent const *pEvent) const
{
    m_bSinHallar = m_bBuscando && m_bEnSitio && (index.flags() & Qt::ItemIsEditable);
    auto const *pTecla = pEvent && pEvent->type() == QEvent::KeyPress ? static_cast<QKeyEvent const *>(pEvent) : nullptr;
    if (pTecla && pTecla->modifiers() == Qt::ControlModifier && (pTecla->key() == Qt::Key_Home || pTecla->key() == Qt::Key_End))
        return QItemSelectionModel::ClearAndSelect | QItemSelectionModel::Rows;
    return VCDragTableView::selectionCommand(index, pEvent);
}
