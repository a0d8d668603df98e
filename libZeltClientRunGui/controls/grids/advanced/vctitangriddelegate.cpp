/*
 * Creates, fills and reads the editors of the advanced grid, and paints its cells as text. The
 * base class runs the cycle: createEditor() calls Crea(), setEditorData() calls Muestra() and
 * remembers what Recoge() returns right after, and setModelData() writes only if Recoge() later
 * gives something else. Between these steps, the cambiado callback sends changes to the model
 * through commitDataEditor(). m_bOcupado is set while a value travels, so that filling an editor
 * doesn't count as typing. The delegates for pointers borrow the editors of GetEditorCelda() and
 * let them work on a private copy of the row's record.
 */
#include "vctitangriddelegate.h"
#include "campotecleado.h"
#include "catalogue/grids/columna.h"
#include "catalogue/grids/titancol.h"
#include "controls/models/editorescelda.h"
#include "controls/models/limitesdecampo.h"
#include "forms/widgets/vboundfieldcombobox.h"
#include "forms/widgets/vboundfieldedit.h"
#include "graphics/vclockwidget.h"
#include "graphics/vgaugewidget.h"
#include "gridkit/grid.h"
#include "gridkit/gridcolumnbase.h"
#include "model/vcmapobjeto.h"
#include "processes/vcmetralleta.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcclientficha.h"
#include "shell/editors/vnumberspinbox.h"
#include "vcpvcontroltitangrid.h"
#include "vctitangridmodel.h"
#include <QAbstractSpinBox>
#include <QKeyEvent>
#include <QPainter>
#include <QProgressBar>
#include <QScopedValueRollback>
#include <QSlider>

using Cambiado = std::function<void()>;

void VCTitanGridDelegate::paint(QPainter *pPainter, QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    constexpr int nMargen = 4;
    // Keeps 4 pixels free at the left and right: a cell 100 wide leaves 92 for the text, and
    // elidedText() shortens what doesn't fit.
    const QRect lugar = opcion.rect.adjusted(nMargen, 0, -nMargen, 0);
    const QString szTexto = displayText(index.data(), opcion.locale);
    // The painter belongs to the caller, so font and pen must be as before when this returns.
    pPainter->save();
    pPainter->setFont(opcion.font);
    pPainter->setPen(opcion.palette.color(opcion.state & QStyle::State_Selected ? QPalette::HighlightedText : QPalette::Text));
    pPainter->drawText(lugar, index.data(Qt::TextAlignmentRole).toInt() | Qt::TextSingleLine,
                       pPainter->fontMetrics().elidedText(szTexto, opcion.textElideMode, lugar.width()));
    pPainter->restore();
}

QWidget *VCTitanGridDelegate::createEditor(QWidget *pParent, QStyleOptionViewItem const &, QModelIndex const &index) const
{
    // The callback needs the editor, which exists only after Crea() has returned, so both share a
    // pointer that is filled afterwards. A change reported during Crea() finds null there, and
    // commitDataEditor() ignores it.
    const auto ppEditor = std::make_shared<QWidget *>(nullptr);
    *ppEditor = Crea(pParent, index, [pEste = const_cast<VCTitanGridDelegate *>(this), ppEditor] { pEste->commitDataEditor(*ppEditor); });
    // Crea() returns null if there is nothing to edit with, as for a view whose record can't be
    // read. The background is filled so that the painted cell doesn't show through the editor.
    if (*ppEditor) {
        (*ppEditor)->setAutoFillBackground(true);
        if ((*ppEditor)->focusPolicy() == Qt::NoFocus)    // otherwise no key would close it
            (*ppEditor)->setFocusPolicy(Qt::StrongFocus);
    }
    return *ppEditor;
}

void VCTitanGridDelegate::commitDataEditor(QWidget *pEditor)
{
    // Busy means that setEditorData() is filling the editor or that an earlier commit is still
    // running. Reporting such a change would send a value back to where it has just come from.
    if (!pEditor || m_bOcupado)
        return;
    const QScopedValueRollback<bool> ocupado(m_bOcupado, true);
    // The view answers this signal with setModelData(), which can tell from EstaOcupado() that the
    // edit is still going on.
    emit commitData(pEditor);
}

// Fills the editor only once: while the user types, the row is repainted for many reasons, and this is called again.
void VCTitanGridDelegate::setEditorData(QWidget *pEditor, QModelIndex const &index) const
{
    // The QPointer becomes null when its editor is deleted, so a new editor at the same address is
    // still filled.
    if (std::exchange(m_pEditor, pEditor) == pEditor)
        return;
    const QScopedValueRollback<bool> ocupado(m_bOcupado, true);
    Muestra(pEditor, index);
    // Read back from the editor, not from the model: if 1.23456 is shown with two decimals, this
    // holds 1.23. Closing the editor unchanged then gives 1.23 again, and the model keeps 1.23456.
    m_mostrado = Recoge(pEditor);
}

void VCTitanGridDelegate::setModelData(QWidget *pEditor, QAbstractItemModel *pModelo, QModelIndex const &index) const
{
    const QVariant valor = Recoge(pEditor);
    // m_mostrado takes the new value before setData() runs, so a nested call with the same value
    // writes nothing. An invalid value leaves both m_mostrado and the model alone.
    if (valor.isValid() && !EsMismoContenido(valor, std::exchange(m_mostrado, valor)))
        pModelo->setData(index, valor);
}

// Passes keys such as the arrows on to the grid. Editors would use them to change the number or to select the next master.
// But if the editor shows a list, the keys are for the list.
bool VCTitanGridDelegate::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    // The base filter would commit and close the editor when it loses the focus. Returning false
    // skips that and lets the editor handle the event.
    if (pEvento->type() == QEvent::FocusOut && EstaEnOtroPrograma())
        return false;
    auto *pEditor = qobject_cast<QAbstractSpinBox *>(pObjeto);
    // The parent of an editor is the viewport, whose parent is the grid. For other events and
    // other kinds of editor, pGrid stays null and the base filter decides.
    auto const *pGrid = pEditor && pEvento->type() == QEvent::KeyPress ? qobject_cast<GridKit::Grid *>(pEditor->parentWidget()->parentWidget()) : nullptr;
    VCEdicionBuscadora const *pBuscadora = pGrid ? GetEdicionBuscadora(pEditor) : nullptr;
    if (!pGrid || (pBuscadora && pBuscadora->EsVisibleVistaDatos()) || !pGrid->takesFromEditor(*static_cast<QKeyEvent *>(pEvento)))
        return QStyledItemDelegate::eventFilter(pObjeto, pEvento);
    // An ignored key goes on to the parent widgets and so reaches the grid, while an accepted one
    // ends here. Returning true keeps it from the editor in both cases.
    pEvento->setAccepted(!TerminaDeTeclear(pEditor));     // text that can't be read keeps the focus
    return true;
}

// Makes dials and views larger than the cell.
void VCTitanGridDelegate::updateEditorGeometry(QWidget *pEditor, QStyleOptionViewItem const &opcion, QModelIndex const &) const
{
    constexpr int nLadoMinimo = 140;
    QRect lugar = opcion.rect;
    if (qobject_cast<VCDosCapasWidget *>(pEditor) || qobject_cast<VCPVControl *>(pEditor)) {
        const QRect visible = pEditor->parentWidget()->rect();
        // In a viewport of 600 x 400, a hint of 100 x 100 grows to 140 x 140, and one of 500 x 500
        // is cut to 300 x 200. A cell that is larger than this keeps its own size.
        lugar.setSize(lugar.size().expandedTo(pEditor->sizeHint().expandedTo({nLadoMinimo, nLadoMinimo}).boundedTo(visible.size() / 2)));
        // Moves the editor back if it would stick out at the right or bottom: 140 x 140 for a cell
        // at (560, 380) ends at (599, 399) and so starts at (460, 260).
        lugar.moveBottomRight({qMin(lugar.right(), visible.right()), qMin(lugar.bottom(), visible.bottom())});
    }
    pEditor->setGeometry(lugar);
}

// --- Numbers -----------------------------------------------------------------------------------------------------------

QString VCTitanGridDelegateDoubleSpinBox::displayText(QVariant const &valor, QLocale const &) const
{
    // Anything but a double gives an empty text, for example a cell without a value. %L1 uses the
    // default locale, not the parameter: 1234.5 with two decimals is 1,234.50 in English.
    return valor.type() == QVariant::Double ? QStringLiteral("%L1").arg(valor.toDouble(), 0, 'f', m_nDecimales) : QString();
}

QWidget *VCTitanGridDelegateDoubleSpinBox::Crea(QWidget *pParent, QModelIndex const &, Cambiado const &cambiado) const
{
    constexpr int nMaxDecimales = 6;
    auto *pNumero = new VNumberSpinBox(pParent);
    // The editor has at most 6 decimals, though the cell may show more. A column with 8 keeps them
    // all if the number isn't changed, because setModelData() then writes nothing.
    pNumero->setDecimals(qMin(m_nDecimales, nMaxDecimales));
    if (m_escala.TieneRango())
        pNumero->setRange(m_escala.dMinimo, m_escala.dMaximo);
    pNumero->setFrame(false);
    pNumero->setFont(m_escala.fuente);
    pNumero->setAlignment(m_escala.alineacion);
    // Connected last, so that the settings above don't count as changes. With the editor as
    // context object, the connection ends when the editor is deleted.
    connect(pNumero, QOverload<double>::of(&QDoubleSpinBox::valueChanged), pNumero, cambiado);
    return pNumero;
}

void VCTitanGridDelegateDoubleSpinBox::Muestra(QWidget *pEditor, QModelIndex const &index) const
{
    // An empty cell opens as 0, or as the nearest limit if 0 is out of range, but stays empty in
    // the model until the user changes the number.
    static_cast<VNumberSpinBox *>(pEditor)->setValue(index.data(Qt::EditRole).toDouble());
}

QVariant VCTitanGridDelegateDoubleSpinBox::Recoge(QWidget *pEditor) const { return static_cast<VNumberSpinBox *>(pEditor)->value(); }

// --- Yes and no --------------------------------------------------------------------------------------------------------

static VCEditorCelda const &LineaDeCelda() { return *GetEditorCelda(EMITipoEditorColumna::EdicionAlfabetica); }

QString VCTitanGridDelegateSiNo::displayText(QVariant const &valor, QLocale const &) const { return GridKit::GridEditorRepository().valueToText(valor); }

QWidget *VCTitanGridDelegateSiNo::Crea(QWidget *pParent, QModelIndex const &, Cambiado const &cambiado) const
{
    // The line gets the field but no record, so the value passes through it as text, both here and
    // in Muestra() and Recoge().
    return LineaDeCelda().pCrea({m_pCampo, nullptr}, pParent, cambiado);
}

void VCTitanGridDelegateSiNo::Muestra(QWidget *pEditor, QModelIndex const &index) const
{
    LineaDeCelda().pMuestra({m_pCampo, nullptr}, pEditor, displayText(index.data(Qt::EditRole), QLocale()));
}

QVariant VCTitanGridDelegateSiNo::Recoge(QWidget *pEditor) const
{
    // ContenidoTecleado() turns the text into the field's content, and only "1" counts as yes. The
    // result is a bool and therefore valid, so setModelData() compares it with the one shown
    // first.
    return ContenidoTecleado(m_pCampo, LineaDeCelda().pRecoge({m_pCampo, nullptr}, pEditor).toString()) == QStringLiteral("1");
}

// --- Scales ------------------------------------------------------------------------------------------------------------

static int EnteroDeEscala(double dValor) { return int(qBound<double>(INT_MIN, dValor, INT_MAX)); }

QWidget *VCTitanGridDelegateSlider::Crea(QWidget *pParent, QModelIndex const &, Cambiado const &cambiado) const
{
    auto *pSlider = new QSlider(Qt::Horizontal, pParent);
    // Limits beyond the range of int are clamped before the cast, since casting a double that
    // doesn't fit is undefined. Decimals are cut off: 2.7 becomes 2.
    const int nMinimo = EnteroDeEscala(m_escala.dMinimo), nMaximo = EnteroDeEscala(m_escala.dMaximo);
    // Two limits of 0 stand for a column without a range, and the slider then runs from 0 to 100.
    pSlider->setRange(nMinimo, nMinimo || nMaximo ? nMaximo : 100);
    connect(pSlider, &QSlider::valueChanged, pSlider, cambiado);
    return pSlider;
}

void VCTitanGridDelegateSlider::Muestra(QWidget *pEditor, QModelIndex const &index) const
{
    // Rounds to a whole number: 7.6 shows as 8, and the model keeps 7.6 until the slider is moved.
    static_cast<QSlider *>(pEditor)->setValue(index.data(Qt::EditRole).toInt());
}

// The model holds numbers as double, so the slider's int is converted to the same type.
QVariant VCTitanGridDelegateSlider::Recoge(QWidget *pEditor) const { return double(static_cast<QSlider *>(pEditor)->value()); }

QWidget *VCTitanGridDelegateBarraProgreso::Crea(QWidget *pParent, QModelIndex const &, Cambiado const &) const
{
    auto *pBarra = new QProgressBar(pParent);
    pBarra->setFont(m_escala.fuente);
    // A QProgressBar with a range from 0 to 0 shows a busy animation, so a column without limits
    // keeps the default of 0 to 100.
    if (m_escala.TieneRango())
        pBarra->setRange(EnteroDeEscala(m_escala.dMinimo), EnteroDeEscala(m_escala.dMaximo));
    return pBarra;
}

void VCTitanGridDelegateBarraProgreso::Muestra(QWidget *pEditor, QModelIndex const &index) const
{
    static_cast<QProgressBar *>(pEditor)->setValue(EnteroDeEscala(index.data(Qt::EditRole).toDouble()));
}

// cambiado isn't needed, as Recoge() of the base returns an invalid value and setModelData()
// writes nothing.
QWidget *VCTitanGridDelegateReloj::Crea(QWidget *pParent, QModelIndex const &, Cambiado const &) const { return new VClockWidget(pParent); }

void VCTitanGridDelegateReloj::Muestra(QWidget *pEditor, QModelIndex const &index) const
{
    static_cast<VClockWidget *>(pEditor)->setUTC(index.data(Qt::EditRole).toInt());
}

QWidget *VCTitanGridDelegateManometro::Crea(QWidget *pParent, QModelIndex const &, Cambiado const &) const
{
    auto *pManometro = new VGaugeWidget(pParent);
    // Without limits the gauge keeps its own range. The nominal and critical values are set in
    // either case.
    if (m_escala.TieneRango())
        pManometro->SetRango(m_escala.dMinimo, m_escala.dMaximo);
    pManometro->setNominal(m_dNominal);
    pManometro->setCritical(m_dCritico);
    return pManometro;
}

void VCTitanGridDelegateManometro::Muestra(QWidget *pEditor, QModelIndex const &index) const
{
    static_cast<VGaugeWidget *>(pEditor)->setValue(index.data(Qt::EditRole).toDouble());
}

// --- Pointers ----------------------------------------------------------------------------------------------------------

VCTitanGridDelegatePuntero::VCTitanGridDelegatePuntero(VCMapObjeto const *pColumna, VCPVControlTitanGrid *pControl)
    : m_pColumna(pColumna), m_pControl(pControl), m_pFicha(new VCClientFicha(*pControl->GetModelo()->GetLista()->GetClientFicha()))
{
}

// Defined here, where VCClientFicha is a complete type, which unique_ptr needs to delete the
// record.
VCTitanGridDelegatePuntero::~VCTitanGridDelegatePuntero() = default;

// The editor gets the delegate's copy, so what it puts into the record doesn't touch the row until
// setModelData() writes the value.
VCCeldaEditada VCTitanGridDelegatePuntero::GetCelda() const { return {GetCampoPunteroContenidoTitanCol(m_pColumna), m_pFicha.get()}; }

QWidget *VCTitanGridDelegatePuntero::Crea(QWidget *pParent, QModelIndex const &, Cambiado const &cambiado) const
{
    return GetEditorCelda(GetTipoEditor())->pCrea(GetCelda(), pParent, cambiado);
}

// Copies the whole record, because the choice may depend on other fields, too.
void VCTitanGridDelegatePuntero::Muestra(QWidget *pEditor, QModelIndex const &index) const
{
    // There is one copy for all rows, so it must be refreshed before pMuestra(). Otherwise the
    // editor would work with the record of the row that was edited before.
    if (VCClientFicha *pFila = m_pControl->GetModelo()->GetFicha(index.row()))
        m_pFicha->CopyFrom(pFila);
    GetEditorCelda(GetTipoEditor())->pMuestra(GetCelda(), pEditor, index.data(Qt::EditRole));
}

QVariant VCTitanGridDelegatePuntero::Recoge(QWidget *pEditor) const
{
    VCEditorCelda const *pTipo = GetEditorCelda(GetTipoEditor());
    const VCCeldaEditada celda = GetCelda();
    // If pEntrega() returns true, the editor has put its value into the copied record, and the
    // code is read from there. Otherwise the editor's own value is the result.
    if (!celda.pCampo || !pTipo->pEntrega(celda, pEditor))
        return pTipo->pRecoge(celda, pEditor);
    QVariant codigo;
    m_pFicha->GetCampo(m_pFicha->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, celda.pCampo->GetIdentificador()), codigo);
    return codigo;
}

EMITipoEditorColumna VCTitanGridDelegateEditMaestro::GetTipoEditor() const { return EMITipoEditorColumna::BoundFieldEdit; }

VCCeldaEditada VCTitanGridDelegateEditMaestro::GetCelda() const
{
    VCCeldaEditada celda = VCTitanGridDelegatePuntero::GetCelda();
    celda.pColumna = m_pColumna;                          // determines which field of the master is typed
    return celda;
}

QWidget *VCTitanGridDelegateEditMaestro::Crea(QWidget *pParent, QModelIndex const &index, Cambiado const &cambiado) const
{
    QWidget *pEditor = VCTitanGridDelegatePuntero::Crea(pParent, index, cambiado);
    GetEdicionEnlazada(pEditor)->setAlignment(GetAlineamientoTextoTitanCol(m_pColumna));
    return pEditor;
}

void VCTitanGridDelegateEditMaestro::setModelData(QWidget *pEditor, QAbstractItemModel *pModelo, QModelIndex const &index) const
{
    // A commit during typing comes through commitDataEditor(), which sets the busy flag, and must
    // not end the search early. If finishing it reports a change, a nested call writes the value,
    // and the call below finds it in m_mostrado and doesn't write it twice.
    if (!EstaOcupado())                                   // the edit ends: completes a search for the typed text
        GetEdicionEnlazada(pEditor)->onEditingFinished();
    VCTitanGridDelegatePuntero::setModelData(pEditor, pModelo, index);
}

EMITipoEditorColumna VCTitanGridDelegateComboBoxMaestroEstatica::GetTipoEditor() const { return EMITipoEditorColumna::ComboBox; }

QWidget *VCTitanGridDelegateComboBoxMaestro::Crea(QWidget *pParent, QModelIndex const &index, Cambiado const &cambiado) const
{
    QWidget *pEditor = VCTitanGridDelegatePuntero::Crea(pParent, index, cambiado);
    // Called for its second argument, which fills the combo's m_idCampo; the result isn't used.
    // This happens before setEditorData() fills the combo.
    if (auto *pCombo = qobject_cast<VBoundFieldComboBox *>(pEditor))
        GetCampoPunteroContenidoTitanCol(m_pColumna, &pCombo->m_idCampo);
    return pEditor;
}

// --- Views -------------------------------------------------------------------------------------------------------------

QWidget *VCTitanGridDelegateVistaDatos::Crea(QWidget *pParent, QModelIndex const &index, Cambiado const &) const
{
    VCProcesadorListaClient *pLista = m_pControl->GetModelo()->GetLista();
    const VCProcesadorDestroyer pFicha(pLista->CrearProcesadorFichaMismaTabla());
    // The view works on a record read by its own processor, not on the one in the grid's list. If
    // reading fails, null means that no editor opens.
    if (!pFicha->GetFicha()->Leer(m_pControl->GetModelo()->GetDir(index)))
        return nullptr;
    QList<VCIdentificadorTotal> objetos;
    GetIdObjetosTitanCol(m_pColumna, objetos);
    VCMetralletaPegaControles metralleta(m_pControl, pLista->GetSucursal());
    metralleta.DispararObjetos(objetos, pFicha.get());
    VCPVControl *pVista = metralleta.CapturarControl();
    if (pVista) {
        // As a child of pParent, the view lies inside the grid and is deleted with it at the
        // latest.
        pVista->setParent(pParent);
        pVista->setSizePolicy(QSizePolicy::Preferred, QSizePolicy::Preferred);
    }
    return pVista;
}

// Model and index aren't used: the view saves its record itself, and the comparison with
// m_mostrado in the base class is bypassed.
void VCTitanGridDelegateVistaDatos::setModelData(QWidget *pEditor, QAbstractItemModel *, QModelIndex const &) const
{
    const QPointer<VCPVControl> pVista(qobject_cast<VCPVControl *>(pEditor));
    // eGuarda follows only if the call with eMira returned eSigue and the view still exists. The
    // first call may delete it, which the QPointer shows.
    if (pVista && pVista->TerminaEdicion(VCPVControl::eMira) == VCPVControl::eSigue && pVista)
        pVista->TerminaEdicion(VCPVControl::eGuarda);
}
