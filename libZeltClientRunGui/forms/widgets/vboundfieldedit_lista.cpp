/*
 * Gives the field a drop-down list of the linked table's records and the looks of a combo box.
 * RunVistaDatos() creates the list at the first opening, fills it through an index and selects the
 * linked record; a choice goes back through VistaDatosToEdit(), which changes the record copy and
 * emits valueChanged(). Both directions hold m_bEligiendo, so that setting one side doesn't count
 * as a choice from the other. The list is kept between openings and read again if it is marked as
 * out of date or its index or key prefix has changed.
 */
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/dictionary/subindexador.h"
#include "catalogue/dictionary/tabla.h"
#include "controls/vcpvcontrollista.h"
#include "formula/vccalculador.h"
#include "model/records/vckeydirarray.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/records/vcregistro.h"
#include "processes/records/vctabladir.h"
#include "session/vcclientficha.h"
#include "session/vcmainsucursalrundata.h"
#include "shell/browsers/vceditorpopup.h"
#include "shell/vcwaitcursor.h"
#include "vboundfieldedit.h"
#include <QKeyEvent>
#include <QLineEdit>
#include <QScopedValueRollback>
#include <QStyleOptionComboBox>
#include <QStylePainter>
#include <QTimer>

bool VBoundFieldEdit::EsVisibleVistaDatos() const { return m_pPopup && m_pPopup->isVisible(); }

// Expects a record and a valid m_nCampo, which RunVistaDatos() checks before. After false,
// m_pLista and m_pPopup are still null, so the next opening tries again.
bool VBoundFieldEdit::CreaVistaDatos()
{
    VCMapObjeto const *pTabla = GetMapTablaEnlazada(GetCampo(m_pFicha->GetMapTabla(), m_nCampo));
    if (!pTabla)
        return false;
    auto *pProcesador = new VCProcesadorListaClient(m_pFicha->GetSucursal(), pTabla->GetFullID());
    pProcesador->InitObjetoMain(m_idVista.GetMapObjeto());
    VCPVControl *pControl = VCPVControl::CrearPVC(pProcesador, true, nullptr, this);
    m_pLista = qobject_cast<VCPVControlLista *>(pControl);
    if (!m_pLista) {
        delete pControl;
        return false;
    }
    m_pLista->GetWidgetMain()->setFocusProxy(this);
    m_pPopup = new VCEditorPopup(this);
    m_pPopup->setEditor(m_pLista);
    m_pPopup->SetSizeGripEnabled(true);
    m_pPopup->SetWidgetMantenerFoco(this);
    // Moving to a row takes its record at once. Activating the row that was already selected at
    // opening gives no such change, so activated() takes the record, too, before it closes the
    // list.
    connect(m_pLista, &VCPVControl::currentChanged, this, &VBoundFieldEdit::VistaDatosToEdit);
    connect(m_pLista, &VCPVControl::activated, this, [this] {
        VistaDatosToEdit();
        m_pPopup->hide();
    });
    return true;
}

void VBoundFieldEdit::RunVistaDatos()
{
    if (!m_pFicha || m_nCampo < 0 || m_idVista.IsEmpty() || isReadOnly() || !isEnabled())
        return;
    if (EsVisibleVistaDatos()) {
        m_pPopup->hide();
        return;
    }
    if (!m_pPopup && !CreaVistaDatos())
        return;
    m_pSubindexador = CalculaSubindexador();
    VCMapObjeto const *pIndice = m_pSubindexador ? GetIndiceSubindexador(m_pSubindexador)
                                                 : GetIndiceDelCampo(m_pLista->GetProcesadorInterno()->GetFicha()->m_pRegistro->GetMapTabla(), m_idContenido);
    const QByteArray clave = m_pSubindexador && pIndice ? GetClaveSubindexador(pIndice) : QByteArray();
    // The subindexer's formulas are calculated with the edited record, so the key can differ
    // between openings though the index is the same. A prefix that goes from 00 07 to 00 08 makes
    // the list be read again; an equal one shows it as it was.
    if (m_bListaSucia || pIndice != m_pIndiceLista || clave != m_claveLista) {
        m_pIndiceLista = pIndice;
        m_claveLista = clave;
        DoBusquedaVistaDatos();
    }
    EditToVistaDatos();
    m_pPopup->show();
    update();
}

// How the keys begin of the records that the subindexer lets through.
QByteArray VBoundFieldEdit::GetClaveSubindexador(VCMapObjeto const *pIndice) const
{
    VCRegistro registro(GetMapTablaEnlazada(GetCampo(m_pFicha->GetMapTabla(), m_nCampo)));
    VCListaFormulas const &formulas = GetFormulasDeResolucionSubindexador(m_pSubindexador);
    int nBytes = 0;
    // Stops at the first part without a formula, as only the leading parts of a key make a prefix.
    // With parts of 4, 2 and 10 bytes and formulas for the first two, nBytes becomes 6.
    for (int i = 0; i < qMin(formulas.size(), NumeroPartesIndice(pIndice)) && !formulas.at(i).IsEmpty(); i++) {
        VCMapObjeto const *pParte = GetParteIndice(pIndice, i);
        const int nCampo = registro.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, GetCampoParte(pParte));
        if (nCampo >= 0)
            registro.SetCampo(nCampo, m_pFicha->m_pCalculador->Calcular(formulas.at(i)));
        nBytes += GetLongitudRealParte(pParte);
    }
    // The key is calculated whole from the scratch record, whose later parts aren't filled in,
    // then cut to nBytes to drop them.
    const int nIndice = registro.GetMapTabla()->LocalizaObjeto(pIndice);
    return registro.CalcularClaves(nIndice) ? registro.GetKeydirArray(nIndice)->GetEntrada(0).left(nBytes) : QByteArray();
}

void VBoundFieldEdit::DoBusquedaVistaDatos()
{
    const VCWaitCursor espera;
    auto pTabladir = std::make_unique<VCTabladir>();
    const EMITipoIndice eTipo = m_pIndiceLista ? GetTipoIndice(m_pIndiceLista) : EMITipoIndice::Palabras;
    // Without an index the type counts as Palabras. For this type and TrozosDePalabras nothing is
    // looked up, and the list gets an empty VCTabladir.
    if (eTipo != EMITipoIndice::Palabras && eTipo != EMITipoIndice::TrozosDePalabras) {
        auto const *pLista = static_cast<VCProcesadorListaClient *>(m_pLista->GetProcesadorInterno());
        VCClientFicha const *pFicha = pLista->GetClientFicha();
        pFicha->GetSucursal()->BusTdParte(pFicha->GetIDTabla(), m_pIndiceLista->GetIdentificador(), m_claveLista.constData(), m_claveLista.size(), *pTabladir);
    }
    m_bListaSucia = false;
    const QScopedValueRollback<bool> eligiendo(m_bEligiendo, true);
    m_pLista->SetTabladir(pTabladir.release());
}

void VBoundFieldEdit::EditToVistaDatos()
{
    if (!m_pLista || m_bEligiendo)
        return;
    const QScopedValueRollback<bool> eligiendo(m_bEligiendo, true);
    if (HayMaestro())
        m_pLista->SelectDir(m_pMaestro->m_pRegistro->m_nPosicion);
    else
        m_pLista->SelectPundir(0);
}

void VBoundFieldEdit::VistaDatosToEdit()
{
    const unsigned int nDir = m_pLista && !m_bEligiendo && m_pFicha && m_nCampo >= 0 ? m_pLista->GetDirActual() : 0;
    if (!nDir || (HayMaestro() && m_pMaestro->m_pRegistro->m_nPosicion == nDir))
        return;
    VCClientFicha elegida(*static_cast<VCClientFicha const *>(m_pFicha->GetFichaMaestro(m_idPuntero)));
    if (!elegida.Leer(nDir))
        return;
    const QScopedValueRollback<bool> eligiendo(m_bEligiendo, true);
    // A search still waiting for text typed before could replace the chosen record.
    m_pTimer->stop();
    m_pFicha->SetMaestro(m_nCampo, &elegida);
    // The earlier m_pMaestro belongs to the old pointer, so it is fetched again before
    // UpdateControl(). The signal comes last, when listeners can already read the new pointer.
    m_pMaestro = m_pFicha->TicarMaestro(m_idPuntero, 0);
    UpdateControl();
    emit valueChanged();
}

void VBoundFieldEdit::updateListDataView()
{
    m_bListaSucia = true;
    if (EsVisibleVistaDatos()) {
        DoBusquedaVistaDatos();
        EditToVistaDatos();
    }
}

void VBoundFieldEdit::showPopup()
{
    // RunVistaDatos() closes an open list, so without this test a second call would hide it.
    if (!EsVisibleVistaDatos())
        RunVistaDatos();
}

void VBoundFieldEdit::hidePopup()
{
    if (EsVisibleVistaDatos())
        m_pPopup->hide();
    update();
}

// --- Keys and mouse ----------------------------------------------------------------------------------------------------

bool VBoundFieldEdit::onEnterReturnPressAndEsVisibleVistaDatos()
{
    if (!EsVisibleVistaDatos())
        return false;
    // An empty field opens with place 0 selected in the list but not taken, as EditToVistaDatos()
    // holds m_bEligiendo. Return takes it here.
    if (lineEdit()->text().isEmpty())
        VistaDatosToEdit();
    hidePopup();
    return true;
}

bool VBoundFieldEdit::onEscapePressAndEsVisibleVistaDatos()
{
    // Asked before hiding, as the result tells keyPressEvent() whether Escape is used up: the
    // first one closes the list, the next goes on to QAbstractSpinBox.
    const bool bVisible = EsVisibleVistaDatos();
    hidePopup();
    return bVisible;
}

void VBoundFieldEdit::keyPressEvent(QKeyEvent *pEvento)
{
    const bool bVisible = EsVisibleVistaDatos();
    switch (pEvento->key()) {
    case Qt::Key_Escape:
        if (onEscapePressAndEsVisibleVistaDatos())
            return;
        break;
    case Qt::Key_Return:
    case Qt::Key_Enter:
        // The spin box ends editing on Return by itself, but with the list open the key doesn't
        // reach it, so this is done here.
        if (bVisible)
            onEditingFinished();
        if (onEnterReturnPressAndEsVisibleVistaDatos())
            return;
        break;
    case Qt::Key_F4: RunVistaDatos(); break;
    case Qt::Key_Up:
        // After typing, the arrow keys go to the spin box, which calls stepBy(). The page keys
        // move through an open list in either case.
        if (bVisible && !lineEdit()->isModified())
            return m_pLista->prevCurrentSelect();
        break;
    case Qt::Key_Down:
        if (bVisible && !lineEdit()->isModified())
            return m_pLista->nextCurrentSelect();
        break;
    case Qt::Key_PageUp:
        if (bVisible)
            return m_pLista->prevPageCurrentSelect();
        break;
    case Qt::Key_PageDown:
        if (bVisible)
            return m_pLista->nextPageCurrentSelect();
        break;
    }
    QAbstractSpinBox::keyPressEvent(pEvento);
}

// --- Looks: with a list it is an editable combo box ---------------------------------------------------------------------

static QStyleOptionComboBox OpcionCombo(QWidget const *pWidget, QStyleOptionSpinBox const &spin)
{
    QStyleOptionComboBox combo;
    combo.initFrom(pWidget);
    combo.editable = true;
    combo.frame = spin.frame;
    combo.subControls = QStyle::SC_All;
    // Copied after initFrom(), which sets a state of its own: this one carries the sunken and
    // disabled looks from initStyleOption().
    combo.state = spin.state;
    return combo;
}

void VBoundFieldEdit::initStyleOption(QStyleOptionSpinBox *pOpcion) const
{
    QAbstractSpinBox::initStyleOption(pOpcion);
    pOpcion->state.setFlag(QStyle::State_Sunken, EsVisibleVistaDatos());
    if (isReadOnly())
        pOpcion->state.setFlag(QStyle::State_Enabled, false);
}

void VBoundFieldEdit::paintEvent(QPaintEvent *pEvento)
{
    if (m_idVista.IsEmpty()) {
        QAbstractSpinBox::paintEvent(pEvento);
        return;
    }
    QStyleOptionSpinBox spin;
    initStyleOption(&spin);
    QStylePainter(this).drawComplexControl(QStyle::CC_ComboBox, OpcionCombo(this, spin));
}

void VBoundFieldEdit::resizeEvent(QResizeEvent *pEvento)
{
    QAbstractSpinBox::resizeEvent(pEvento);
    if (m_idVista.IsEmpty())
        return;
    QStyleOptionSpinBox spin;
    initStyleOption(&spin);
    const QStyleOptionComboBox combo = OpcionCombo(this, spin);
    // The base class has placed the line edit beside spin buttons; this moves it to where a combo
    // box has its text.
    lineEdit()->setGeometry(style()->subControlRect(QStyle::CC_ComboBox, &combo, QStyle::SC_ComboBoxEditField, this));
}

void VBoundFieldEdit::mousePressEvent(QMouseEvent *pEvento)
{
    if (!m_idVista.IsEmpty()) {
        QStyleOptionSpinBox spin;
        initStyleOption(&spin);
        const QStyleOptionComboBox combo = OpcionCombo(this, spin);
        if (style()->hitTestComplexControl(QStyle::CC_ComboBox, &combo, pEvento->pos(), this) == QStyle::SC_ComboBoxArrow) {
            pEvento->accept();
            // Opens the list once this press has been handled. The return keeps the press from the
            // spin box, which could take it for a step.
            QTimer::singleShot(0, this, &VBoundFieldEdit::RunVistaDatos);
            return;
        }
    }
    QAbstractSpinBox::mousePressEvent(pEvento);
}
