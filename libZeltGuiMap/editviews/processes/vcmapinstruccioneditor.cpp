/*
 * Edits one instruction: a combo box for its command and an editor for each parameter, either as a
 * panel with labels or in a single row. SetModel() comes first, then SetCurrentModelIndex() shows
 * a line and creates the editors its command needs. What the user enters goes to the model,
 * through OnComandoSelChanged() or the commitData signal of the delegate, and returns as
 * dataChanged to OnModelDataChanged(), which refreshes the rest. A command still being chosen with
 * keys waits in m_bComandoPendiente until ConfirmaComando() stores it. VCMapInstruccionesDelegate
 * opens the row form inside a view.
 */
#include "vcmapinstruccioneditor.h"
#include "ayudacomando.h"
#include "browse/commands/vccomandosdlg.h"
#include "campotecleado.h"
#include "catalogue/processes/instruccion.h"
#include "model/values/vcenumlist.h"
#include "model/vcmaperrorinfo.h"
#include "properties/sheet/vcmapdelegate.h"
#include "shell/itemviews/vccomboletras.h"
#include "shell/itemviews/vcmodelindex.h"
#include "shell/vcgestorrecursos.h"
#include "shell/widgets/vcframecolor.h"
#include "vcmapinstruccionesmodel.h"
#include <QApplication>
#include <QBoxLayout>
#include <QComboBox>
#include <QFocusEvent>
#include <QLabel>
#include <QScopedValueRollback>
#include <QToolButton>

static const QColor colorSinFoco(104, 104, 104);         // dark enough for white text

// The vertical form adds the search button, help, band, notice and labels. The horizontal one
// leaves m_pBuscador, m_pBanda and m_pAviso unset, so code for both forms tests them before use.
VCMapInstruccionEditor::VCMapInstruccionEditor(Qt::Orientation eOrientacion, QWidget *pParent)
    : QWidget(pParent), m_pComando(new VCComboLetras), m_pDelegate(new VCMapDelegate(this))
{
    m_pComando->setStyleSheet(QStringLiteral("QComboBox { combobox-popup: 0 }"));      // else its list fills the screen
    m_pComando->setMaxVisibleItems(20);
    // The width follows the 20 characters set below and not the longest command, so it doesn't
    // change when the list is filled again.
    m_pComando->setSizeAdjustPolicy(QComboBox::AdjustToMinimumContentsLengthWithIcon);
    m_pComando->setMinimumContentsLength(20);
    m_pComando->setFocusPolicy(Qt::StrongFocus);
    m_pComando->installEventFilter(this);
    if (eOrientacion == Qt::Vertical) {
        CreaFormaVertical();
    } else {
        m_pColumna = new QHBoxLayout(this);
        m_pColumna->setContentsMargins(0, 0, 0, 0);
        m_pColumna->addWidget(m_pComando);
    }
    // Whoever gives the focus to this widget gives it to the command.
    setFocusProxy(m_pComando);
    setAutoFillBackground(true);
    // Stays disabled until SetCurrentModelIndex() finds an instruction.
    setEnabled(false);

    m_pDelegate->m_bPasarFlechas = false;
    // activated is sent for a choice of the user and not by setCurrentIndex(), so showing a line
    // doesn't write its command back.
    connect(m_pComando, qOverload<int>(&QComboBox::activated), this, &VCMapInstruccionEditor::OnComandoSelChanged);
    connect(m_pDelegate, &QAbstractItemDelegate::closeEditor, this, &VCMapInstruccionEditor::OnCierraEditor);
    // The editors live outside a view, so their data must be stored here. An editor that is no
    // longer in m_aParametros has no valid cell, and its late commit is dropped.
    connect(m_pDelegate, &QAbstractItemDelegate::commitData, this, [this](QWidget *pEditor) {
        if (const QModelIndex celda = GetCelda(pEditor); celda.isValid())
            m_pDelegate->setModelData(pEditor, m_pModel, celda);
    });
}

void VCMapInstruccionEditor::CreaFormaVertical()
{
    m_pBuscador = new VCEditBrowserComandos;
    m_pBuscador->SetWidget(m_pComando, false);
    m_pBuscador->SetTeclaAceleradora(QKeySequence(QStringLiteral("Shift+F4")));
    auto *pAyuda = new QToolButton;
    pAyuda->setIcon(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_ayuda));
    pAyuda->setShortcut(QKeySequence(QStringLiteral("Ctrl+F1")));
    pAyuda->setToolTip(tr("Ayuda (%1)").arg(pAyuda->shortcut().toString(QKeySequence::NativeText)));
    pAyuda->setAutoRaise(true);
    auto *pArriba = new QHBoxLayout;
    pArriba->addWidget(m_pBuscador, 1);
    pArriba->addWidget(pAyuda);

    m_pBanda = new VCFrameColor;
    m_pBanda->setFixedWidth(18);
    // The text runs from bottom to top or top to bottom, so its width decides the height: a text
    // of 70 pixels needs 82.
    m_pBanda->setMinimumHeight(fontMetrics().horizontalAdvance(tr("Parámetros")) + 12);
    m_pBanda->setTexto(tr("Parámetros"), Qt::Vertical);
    m_pBanda->setColorFondo(colorSinFoco);
    m_pBanda->setColorTexto(Qt::white);
    m_pAviso = new QLabel;
    m_pAviso->setWordWrap(true);
    m_pAviso->hide();
    m_pColumna = new QVBoxLayout;
    m_pColumna->setSpacing(2);
    m_pColumna->setAlignment(Qt::AlignTop);
    // Gives the band some height while there are no parameters. BorraDesmapeaParametros() counts
    // on this space being the first item of the column.
    m_pColumna->addSpacing(150);
    auto *pAbajo = new QHBoxLayout;
    pAbajo->setSpacing(3);
    pAbajo->addWidget(m_pBanda);
    pAbajo->addLayout(m_pColumna, 1);

    auto *pLayout = new QVBoxLayout(this);
    pLayout->addLayout(pArriba);
    pLayout->addWidget(m_pAviso);
    pLayout->addLayout(pAbajo);
    pLayout->addStretch(1);
    connect(pAyuda, &QToolButton::clicked, this, &VCMapInstruccionEditor::ayudaPedida);
    connect(m_pBuscador, &VCEditBrowserComandos::ComandoActivated, this, &VCMapInstruccionEditor::OnComandoSelChanged);
    // Listens to the whole application, since the band must also change when the focus goes to a
    // widget outside this panel.
    connect(qApp, &QApplication::focusChanged, this, &VCMapInstruccionEditor::OnFocusChanged);
}

void VCMapInstruccionEditor::SetModel(VCMapInstruccionesModel *pModel)
{
    // Must be called before SetCurrentModelIndex(), because without a model no instruction counts
    // as current and the widget stays disabled.
    m_pModel = pModel;
    connect(pModel, &QAbstractItemModel::dataChanged, this, &VCMapInstruccionEditor::OnModelDataChanged);
}

void VCMapInstruccionEditor::SetFiltroTeclas(QObject *pFiltro)
{
    // Parameter editors receive the filter when they are created, so set it before the first line
    // is shown. On the command it runs before the filter of this class, as Qt calls the last one
    // installed first.
    m_pFiltro = pFiltro;
    m_pComando->installEventFilter(pFiltro);
}

VCMapObjeto *VCMapInstruccionEditor::GetInstruccionActual() const
{
    // Null without a model as well as without a valid line, so callers need only one test.
    return m_pModel ? m_pModel->GetInstruccion(m_linea) : nullptr;
}

QWidget *VCMapInstruccionEditor::GetEditorParametro(int n) const
{
    // Searches by number and not by position, because a parameter for which the delegate creates
    // no editor is missing from the list.
    for (Parametro const &parametro : m_aParametros) {
        if (parametro.n == n)
            return parametro.pEditor;
    }
    return nullptr;
}

QModelIndex VCMapInstruccionEditor::GetCelda(int n) const
{
    // The parameters follow the command in the row: n = 0 is the command itself, n = 2 lies two
    // columns after it.
    return GetInstruccionActual() ? m_linea.sibling(m_linea.row(), VCMapInstruccionesModel::eColComando + n) : QModelIndex();
}

QModelIndex VCMapInstruccionEditor::GetCelda(QWidget const *pEditor) const
{
    for (Parametro const &parametro : m_aParametros) {
        if (parametro.pEditor == pEditor)
            return GetCelda(parametro.n);
    }
    return QModelIndex();
}

// --- Showing a line ------------------------------------------------------------------------------------------------------

// Keeps the editors while line and command stay the same: one of them may have the focus or an open dialog.
void VCMapInstruccionEditor::SetCurrentModelIndex(QModelIndex const &index)
{
    // Must run before m_linea changes, else a command still pending for the old line would be
    // stored in the new one.
    ConfirmaComando();
    m_linea = VCModelIndexSource(index).siblingAtColumn(0);
    VCMapObjeto *pInstr = GetInstruccionActual();
    setEnabled(pInstr);
    if (!pInstr)
        return;
    MuestraComando(pInstr);
    const EMIComandoInstruccion eComando = GetComandoInstruccion(pInstr);
    // -1 stands for a command that can't be used here. It then gets the notice and no parameters,
    // and the editors are built again as soon as the same command is allowed.
    const int nComando = GetPermiteComandoInstruccion(pInstr, eComando) ? int(eComando) : -1;
    if (m_pAviso) {
        m_pAviso->setText(nComando < 0 ? tr("Este comando no puede usarse aquí.") + QLatin1Char(' ') + GetOrigenesComando(eComando)
                                       : QString());
        m_pAviso->setVisible(nComando < 0);
    }
    if (pInstr != m_pConEditores || nComando != m_nComandoEditores) {
        BorraDesmapeaParametros();
        CreaMapeaParametros(nComando < 0 ? 0 : GetNumeroParametrosComandoInstruccion(eComando));
        m_pConEditores = pInstr;
        m_nComandoEditores = nComando;
    }
    // Also done for editors that were kept, since the values may have changed while line and
    // command stayed the same.
    for (Parametro const &parametro : qAsConst(m_aParametros))
        m_pDelegate->setEditorData(parametro.pEditor, GetCelda(parametro.n));
    MarcaErrores();
}

// Shows the labels of wrong parameters in red, with the reason as tool tip. An empty parameter doesn't count as wrong.
void VCMapInstruccionEditor::MarcaErrores()
{
    VCMapObjeto *pInstr = GetInstruccionActual();
    for (Parametro const &parametro : qAsConst(m_aParametros)) {
        // The row form has no labels, so nothing is marked there.
        if (!parametro.pEtiqueta)
            continue;
        const QString szError = GetParamInstruccion(pInstr, parametro.n).isEmpty() ? QString() : GetErrorDePropiedad(pInstr, parametro.n);
        parametro.pEtiqueta->setToolTip(szError);
        // A palette without colours of its own lets the label inherit the normal one again once
        // the error is gone.
        QPalette colores;
        if (!szError.isEmpty())
            colores.setColor(QPalette::WindowText, Qt::red);
        parametro.pEtiqueta->setPalette(colores);
    }
}

// The list of commands is the same for all lines, except for a line whose command is no
// longer offered: fills it only if needed.
void VCMapInstruccionEditor::MuestraComando(VCMapObjeto *pInstr)
{
    const int nComando = int(GetComandoInstruccion(pInstr));
    const auto eAnterior = EMIComandoInstruccion(m_pComando->currentData().toInt());
    // Filled again in two cases: the command is missing from the list, or the entry still selected
    // from the previous line is in the group Pendientes, so the list was made for that exception.
    if (m_pComando->findData(nComando) < 0 || GetGrupoInstrucciones(eAnterior) == EINGruposInstrucciones::Pendientes) {
        VCEnumList comandos;
        pInstr->GetItemsPropiedad(FilaInstruccion::Comando, comandos);
        comandos.Sort();
        m_pComando->clear();
        for (int i = 0; i < comandos.m_aValores.size(); i++)
            m_pComando->addItem(comandos.m_aszTextos.at(i), comandos.m_aValores.at(i));
    }
    // Selects by value, because sorting the texts makes the position of a command unrelated to its
    // number.
    m_pComando->setCurrentIndex(m_pComando->findData(nComando));
    if (m_pBuscador)
        m_pBuscador->m_pInstruccion = pInstr;
}

void VCMapInstruccionEditor::BorraDesmapeaParametros()
{
    // With the list already empty, GetCelda() finds no cell for an editor that commits now, so an
    // old value can't land in a parameter of the new command.
    const QList<Parametro> viejos = std::exchange(m_aParametros, {});        // first: editors commit when they lose the focus
    // Moves the focus to the command while the editors still exist. Otherwise Qt would choose
    // another widget when the focused one is hidden.
    if (isAncestorOf(QApplication::focusWidget()))
        m_pComando->setFocus(Qt::OtherFocusReason);
    for (Parametro const &parametro : viejos) {
        delete parametro.pEtiqueta;
        m_pColumna->removeWidget(parametro.pEditor);
        parametro.pEditor->hide();
        parametro.pEditor->deleteLater();                // deleteLater(): this may be called from its own event
    }
    // Only in the panel: in the row form item 0 is the command itself. On later calls the column
    // is already empty, takeAt() returns null and the delete does nothing.
    if (m_pBanda)
        delete m_pColumna->takeAt(0);                    // the space at the top, before any line was shown
}

void VCMapInstruccionEditor::CreaMapeaParametros(int nParametros)
{
    // Needs a current instruction, which SetCurrentModelIndex() has checked. Parameters count from
    // 1, as number 0 is the command, and with nParametros = 0 nothing is created.
    const EMIComandoInstruccion eComando = GetComandoInstruccion(GetInstruccionActual());
    for (int n = 1; n <= nParametros; n++) {
        QWidget *pFoco = nullptr;
        // pFoco receives the widget that takes the keys, which needn't be the editor itself. Focus
        // policy and key filter therefore go to pFoco, layout and values to pEditor.
        QWidget *pEditor = m_pDelegate->CreaEditor(this, QStyleOptionViewItem(), GetCelda(n), &pFoco);
        if (!pEditor)
            continue;
        pFoco->setFocusPolicy(Qt::StrongFocus);
        if (m_pFiltro)
            pFoco->installEventFilter(m_pFiltro);
        if (auto *pCombo = qobject_cast<QComboBox *>(pEditor))       // else a long entry would widen the panel
            pCombo->setSizeAdjustPolicy(QComboBox::AdjustToMinimumContentsLengthWithIcon);
        QLabel *pEtiqueta = nullptr;
        if (m_pBanda) {
            const QString szTexto = GetDescripcionParamInstruccion(eComando, n);
            // With a minimum of 1, parameter 1 shows its plain description and parameter 2 gets
            // "(opcional)".
            pEtiqueta = new QLabel(n > GetNumeroMinimoParametrosComandoInstruccion(eComando) ? tr("%1 (opcional)").arg(szTexto) : szTexto);
            // The width of the text is ignored, so a long description wraps instead of widening
            // the panel.
            pEtiqueta->setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Preferred);
            pEtiqueta->setWordWrap(true);
            pEtiqueta->setContentsMargins(2, n > 1 ? 4 : 0, 0, 0);
            m_pColumna->addWidget(pEtiqueta);
        }
        m_pColumna->addWidget(pEditor);
        pEditor->show();
        m_aParametros.append({n, pEditor, pEtiqueta});
    }
}

// --- Changes -------------------------------------------------------------------------------------------------------------

void VCMapInstruccionEditor::SeleccionaComando(int nComando)
{
    // A command that isn't in the list gives row -1, which has no data, so nothing is stored.
    OnComandoSelChanged(m_pComando->findData(nComando));
}

void VCMapInstruccionEditor::OnComandoSelChanged(int nFila)
{
    // While a key is being handled the choice is only noted: storing it would build the parameter
    // editors again for each command passed on the way.
    m_bComandoPendiente = m_pComando->EstaEnTecla();     // more keys may follow
    if (m_bComandoPendiente)
        return;
    const QVariant comando = m_pComando->itemData(nFila);
    // Choosing the command that the line already has doesn't write to the model.
    if (comando.isValid() && GetInstruccionActual() && comando != GetCelda(0).data(Qt::EditRole))
        m_pModel->setData(GetCelda(0), comando);
}

void VCMapInstruccionEditor::ConfirmaComando()
{
    // The flag is cleared first, and OnComandoSelChanged() sets it again if the combo box is still
    // handling a key.
    if (std::exchange(m_bComandoPendiente, false))
        OnComandoSelChanged(m_pComando->currentIndex());
}

// Updates all editors and stores what they show, except for parameter nSalvo. This removes values that are
// no longer offered and sets default values.
void VCMapInstruccionEditor::GuardaParametros(int nSalvo)
{
    // Works on a copy of the list, so the loop stays valid if storing a value leads to a change of
    // m_aParametros.
    for (Parametro const &parametro : QList<Parametro>(m_aParametros)) {
        m_pDelegate->setEditorData(parametro.pEditor, GetCelda(parametro.n));
        // nSalvo is the parameter whose change started this. Its value has just been stored, so it
        // is shown but not written again.
        if (parametro.n != nSalvo)
            m_pDelegate->GuardaLoMostrado(parametro.pEditor, m_pModel, GetCelda(parametro.n));
    }
}

void VCMapInstruccionEditor::OnModelDataChanged(QModelIndex const &celda)
{
    // n is the number of the property, with 0 for the command. Cells of other lines fail the
    // comparison with GetCelda(n) and are ignored.
    const int n = m_pModel->GetPropiedadMapInfo(celda);
    if (m_bRefrescando || n < 0 || celda != GetCelda(n))
        return;
    // GuardaParametros() writes to the model, whose signals come back here. The flag ends that
    // recursion, and the rollback resets it on return.
    const QScopedValueRollback<bool> refrescando(m_bRefrescando, true);
    // A new command needs other parameter editors, so they must exist before GuardaParametros()
    // stores their default values.
    if (n == 0)
        SetCurrentModelIndex(m_linea);
    GuardaParametros(n);
    MarcaErrores();
}

// --- Keys and focus ------------------------------------------------------------------------------------------------------

void VCMapInstruccionEditor::OnCierraEditor(QWidget *pEditor, QAbstractItemDelegate::EndEditHint eComo)
{
    // The editors here are permanent, so a request to close one doesn't remove it. Next and
    // previous move the focus, reverting shows the stored value again, and other hints do nothing.
    if (eComo == QAbstractItemDelegate::EditNextItem || eComo == QAbstractItemDelegate::EditPreviousItem)
        focusNextPrevChild(eComo == QAbstractItemDelegate::EditNextItem);
    else if (eComo == QAbstractItemDelegate::RevertModelCache && GetCelda(pEditor).isValid())
        m_pDelegate->setEditorData(pEditor, GetCelda(pEditor));
}

// Tab moves from the command through its parameters, and back to the command.
bool VCMapInstruccionEditor::focusNextPrevChild(bool bSiguiente)
{
    ConfirmaComando();                                   // creates the editors of its parameters, which come next
    QList<QWidget *> paradas {m_pComando};
    for (Parametro const &parametro : qAsConst(m_aParametros))
        paradas.append(parametro.pEditor);
    // isAncestorOf() is also true for the widget itself, so this finds the stop whether it has the
    // focus or a field inside it has.
    const auto actual = std::find_if(paradas.cbegin(), paradas.cend(), [](QWidget const *pParada) {
        return pParada->isAncestorOf(QApplication::focusWidget());
    });
    // With the focus on something else, such as the help button, Qt chooses the next widget.
    if (actual == paradas.cend() || !(*actual)->isEnabled())
        return QWidget::focusNextPrevChild(bSiguiente);
    // Going back adds the size less one, so the number stays positive: with 3 stops, back from 0
    // gives 2, and forward from 2 gives 3 % 3 = 0.
    const int nParada = int(actual - paradas.cbegin()) + (bSiguiente ? 1 : paradas.size() - 1);
    paradas.at(nParada % paradas.size())->setFocus(bSiguiente ? Qt::TabFocusReason : Qt::BacktabFocusReason);
    return true;
}

// The mouse wheel scrolls the panel and doesn't change the command.
bool VCMapInstruccionEditor::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    // Leaving the command stores a pending choice, except when SaleAOtroPrograma() holds for the
    // event.
    if (pObjeto == m_pComando && pEvento->type() == QEvent::FocusOut && !SaleAOtroPrograma(pEvento))
        ConfirmaComando();
    if (pEvento->type() != QEvent::Wheel)
        return false;
    // Returning true keeps the wheel from the filtered widget, and the ignored event goes on to
    // its parent, which can scroll.
    pEvento->ignore();
    return true;
}

void VCMapInstruccionEditor::OnFocusChanged()
{
    // Connected only by CreaFormaVertical(), so the band and the labels exist here. Without a
    // focus widget the pointer is null, isAncestorOf() gives false and all is shown as inactive.
    QWidget const *pFoco = QApplication::focusWidget();
    const QColor color = isAncestorOf(pFoco) ? palette().text().color() : colorSinFoco;
    if (color != m_pBanda->getColorFondo())
        m_pBanda->setColorFondo(color);
    for (Parametro const &parametro : qAsConst(m_aParametros)) {
        QFont fuente = parametro.pEtiqueta->font();
        // The label of the parameter being edited is bold, also when the focus is in a field
        // inside its editor.
        fuente.setBold(parametro.pEditor->isAncestorOf(pFoco));
        parametro.pEtiqueta->setFont(fuente);
    }
}

// --- Editor in the row ---------------------------------------------------------------------------------------------------

QWidget *VCMapInstruccionesDelegate::createEditor(QWidget *pParent, QStyleOptionViewItem const &, QModelIndex const &index) const
{
    // The view may show the lines through another model, so the source index decides. For a model
    // of another class there is no editor.
    auto const *pModel = qobject_cast<VCMapInstruccionesModel const *>(VCModelIndexSource(index).model());
    if (!pModel)
        return nullptr;
    auto *pEditor = new VCMapInstruccionEditor(Qt::Horizontal, pParent);
    // The index only gives a const model, but the editor writes its changes directly into it. The
    // model has to be set before the line is shown.
    pEditor->SetModel(const_cast<VCMapInstruccionesModel *>(pModel));
    pEditor->SetCurrentModelIndex(index);
    return pEditor;
}

QSize VCMapInstruccionesDelegate::sizeHint(QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    // Leaves room for the frame of the editor and keeps the width: with a font height of 16 a row
    // of 18 grows to 22, and one of 30 stays.
    return QItemDelegate::sizeHint(opcion, index).expandedTo(QSize(0, opcion.fontMetrics.height() + 6));
}
