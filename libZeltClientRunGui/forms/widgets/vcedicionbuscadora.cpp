#include "vcedicionbuscadora.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/dictionary/subindexador.h"
#include "catalogue/dictionary/tabla.h"
#include "controls/vcpvcontrollista.h"
#include "formula/vcformula.h"
#include "palabras.h"
#include "records/vckeydirarray.h"
#include "model/vcgestormensajes.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "session/vcmotivofallo.h"
#include "shell/browsers/vceditorpopup.h"
#include "shell/vcwaitcursor.h"
#include "textorico.h"
#include <QAbstractButton>
#include <QAbstractItemView>
#include <QApplication>
#include <QKeyEvent>
#include <QLineEdit>
#include <QScopedValueRollback>
#include <QStyleOptionComboBox>
#include <QStylePainter>
#include <QTimer>
#include <QToolTip>

VCEdicionBuscadora::VCEdicionBuscadora(QWidget *pParent)
    : QAbstractSpinBox(pParent)
    , m_pTimer(new QTimer(this))
{
    constexpr int nPausa = 500;                           // milliseconds between the last key and the search
    setSizePolicy(QSizePolicy(QSizePolicy::Expanding, QSizePolicy::Minimum, QSizePolicy::LineEdit));
    m_pTimer->setSingleShot(true);
    m_pTimer->setInterval(nPausa);
    connect(m_pTimer, &QTimer::timeout, this, [this] {
        if (!lineEdit()->hasSelectedText())               // the user is about to replace a selected text
            Busca();
    });
    connect(lineEdit(), &QLineEdit::textEdited, this, [this](QString const &szTexto) {
        if (m_hallada)                                    // after Ctrl+Z the text can differ from the found record
            lineEdit()->setModified(true);
        if (szTexto.endsWith(' '))                        // the found name would replace the blank before the next word
            TimerStop();
        else if (m_bAutocompletar)
            TimerStart();
    });
    connect(this, &QAbstractSpinBox::editingFinished, this, [this] {
        onEditingFinished();
        if (!SigueEnEl())
            m_hallada.reset();
    });
}

// --- Typing ------------------------------------------------------------------------------------------------------------

void VCEdicionBuscadora::SetAutocompletar(bool bAutocompletar)
{
    m_bAutocompletar = bAutocompletar;
    if (!bAutocompletar)
        TimerStop();
}

void VCEdicionBuscadora::TimerStart() { m_pTimer->start(); }
void VCEdicionBuscadora::TimerStop() { m_pTimer->stop(); }

// Opens the list again after the search if it was open. A message, or the notice that the server is slow, may have closed
// it: Return, meant to select from the list, would then accept the form.
bool VCEdicionBuscadora::Busca()
{
    if (s_bAvisa)
        return true;
    const bool bAbierta = EsVisibleVistaDatos();
    m_bTecleado = true;
    if (m_hallada != GetDirElegido())
        m_nDirAntes = GetDirElegido();
    const bool bHallada = FinalEdicion();
    m_hallada = GetDirElegido();
    if (bAbierta && !EsVisibleVistaDatos() && hasFocus())
        m_pPopup->show();
    return bHallada;
}

void VCEdicionBuscadora::DescartaTexto()
{
    if (EstaEnOtroPrograma())
        return lineEdit()->setModified(true);             // the user may be looking up the spelling in the other program
    QApplication::beep();
    // Shows the tip later, as the change of focus would close it at once. By then this field may be
    // deleted, so the tip belongs to its parent.
    const QString szAviso = TalCual(tr("No se ha encontrado: %1").arg(lineEdit()->text()));
    QTimer::singleShot(150, parentWidget(), [=, p = parentWidget(), punto = mapToGlobal({0, height() / 2})] { QToolTip::showText(punto, szAviso, p); });
    lineEdit()->clear();
    QWidget const *pFoco = window()->focusWidget();
    m_pFocoAlVaciarse = pFoco == this || qobject_cast<QAbstractButton const *>(pFoco) ? pFoco : nullptr;
}

bool VCEdicionBuscadora::AcabaDeVaciarse()
{
    onEditingFinished();
    return m_pFocoAlVaciarse && m_pFocoAlVaciarse == window()->focusWidget() && lineEdit()->text().isEmpty();
}

// Shows the reason of a failure later: a message takes the focus, which would end editing in the middle of the search.
void VCEdicionBuscadora::AvisaDespues(VCMotivoFallo const &motivo)
{
    if (!motivo.GetError())
        return;
    s_bAvisa = true;
    QTimer::singleShot(0, qApp, [szMotivo = VCMotivoFallo::GetTexto(motivo.GetError())] {
        GetGestorMensajes()->Send(szMotivo, VCGestorMensajes::Aviso, 0);
        s_bAvisa = false;
    });
}

void VCEdicionBuscadora::Olvida()
{
    TimerStop();
    lineEdit()->setModified(false);
    m_hallada.reset();
    m_pFocoAlVaciarse = nullptr;
}

bool VCEdicionBuscadora::EstaTecleando() const { return m_pTimer->isActive() || (SigueEnEl() && lineEdit()->isModified()); }

QAbstractSpinBox::StepEnabled VCEdicionBuscadora::stepEnabled() const
{
    return isReadOnly() ? StepNone : StepUpEnabled | StepDownEnabled;
}

QString VCEdicionBuscadora::SinAcentos(QString szTexto)
{
    szTexto = szTexto.toUpper().replace(QChar::Nbsp, ' ');                   // texts from web pages may contain them
    QuitarAcentos(szTexto);
    return szTexto;
}

bool VCEdicionBuscadora::EsCampoNumerico(VCMapObjeto const *pCampo)
{
    const EMITipoCampo eTipo = GetTipoCampo(pCampo);
    return eTipo == EMITipoCampo::Numerico || eTipo == EMITipoCampo::Booleano || eTipo == EMITipoCampo::FormulaNumerica;
}

// --- Subindexers -------------------------------------------------------------------------------------------------------

QList<VCMapObjeto const *> VCEdicionBuscadora::GetSubindexadoresActivos() const
{
    QList<VCMapObjeto const *> activos;
    auto const *pTodos = m_pObjeto ? m_pObjeto->GetSublista(EMITipoMapObjeto::Subindexador) : nullptr;
    for (int i = 0; pTodos && i < pTodos->size(); i++) {
        VCFormula const &condicion = GetCondicionActivoSubindexador(pTodos->at(i));
        if (condicion.IsEmpty() || !CalculaEnSubindexador(condicion).GetValor().IsZero())
            activos.append(pTodos->at(i));
    }
    return activos;
}

VCMapObjeto const *VCEdicionBuscadora::GetIndiceSubindexador() const
{
    VCClientFicha const *pFicha = m_pSubindexador ? GetFichaBuscada() : nullptr;
    return pFicha ? pFicha->GetMapTabla()->GetObjeto(EMITipoMapObjeto::Indice, ::GetIndiceSubindexador(m_pSubindexador)) : nullptr;
}

// Calls visita for the first parts of the index, as far as the subindexer has formulas for them. Passes the part, the place
// of its field (-1: none) and the value of the formula.
template <typename Visita> void VCEdicionBuscadora::RecorreSubindexador(Visita visita) const
{
    VCMapObjeto const *pIndice = GetIndiceSubindexador();
    if (!pIndice)
        return;
    VCMapObjeto const *pTabla = GetFichaBuscada()->GetMapTabla();
    VCListaFormulas const &formulas = GetFormulasDeResolucionSubindexador(m_pSubindexador);
    for (int i = 0; i < qMin(formulas.size(), NumeroPartesIndice(pIndice)) && !formulas.at(i).IsEmpty(); i++) {
        VCMapObjeto const *pParte = GetParteIndice(pIndice, i);
        visita(pParte, pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, GetCampoParte(pParte)), CalculaEnSubindexador(formulas.at(i)));
    }
}

void VCEdicionBuscadora::ResuelveSubindexador(VCRegistro &registro) const
{
    RecorreSubindexador([&](VCMapObjeto const *, int nCampo, VCDato const &dato) { registro.SetCampo(nCampo, dato); });
}

bool VCEdicionBuscadora::CompruebaSubindexador(VCRegistro const &registro) const
{
    bool bIgual = true;
    RecorreSubindexador([&](VCMapObjeto const *, int nCampo, VCDato dato) {
        VCDato suyo;
        registro.GetCampo(nCampo, suyo);
        bIgual &= nCampo < 0 || suyo == dato;
    });
    return bIgual;
}

// Returns the first bytes of the keys: those that all records allowed by the subindexer have in common.
// Empty, for example, if there is no subindexer.
QByteArray VCEdicionBuscadora::GetClaveSubindexador() const
{
    VCRegistro registro(GetFichaBuscada()->GetMapTabla());
    int nBytes = 0;
    RecorreSubindexador([&](VCMapObjeto const *pParte, int nCampo, VCDato const &dato) {
        registro.SetCampo(nCampo, dato);
        nBytes += GetLongitudRealParte(pParte);
    });
    const int nIndice = nBytes ? registro.GetMapTabla()->LocalizaObjeto(GetIndiceSubindexador()) : -1;
    return nIndice >= 0 && registro.CalcularClaves(nIndice) ? registro.GetKeydirArray(nIndice)->GetEntrada(0).left(nBytes) : QByteArray();
}

// --- The record that the text names ------------------------------------------------------------------------------------

// Reads the records that have the same key as the text into iguales. False, for example, if the record that the search has
// found has another key, or if reading has failed.
static bool LeeLasDeEsaClave(VCClientFicha const &hallada, int nCampo, QString const &szTecleado, VCMapObjeto const *pIndice, VCTabladir &iguales)
{
    if (!pIndice)
        return false;
    const int nIndice = hallada.GetMapTabla()->LocalizaObjeto(pIndice), nBytes = GetParteLongitudClaveIndice(pIndice, NumeroPartesIndice(pIndice));
    const auto clave = [&](VCRegistro &registro) {
        return registro.CalcularClaves(nIndice) ? registro.GetKeydirArray(nIndice)->GetEntrada(0).left(nBytes) : QByteArray();
    };
    VCRegistro tecleado(*hallada.m_pRegistro);
    tecleado.SetCampo(nCampo, szTecleado);
    const QByteArray buscada = clave(tecleado);
    return !buscada.isEmpty() && buscada == clave(*hallada.m_pRegistro)
        && hallada.GetSucursal()->BusTdParte(hallada.GetIDTabla(), pIndice->GetIdentificador(), buscada.constData(), buscada.size(), iguales)
        && hallada.GetSucursal()->MultiLeerRegistros(&tecleado, &iguales);
}

// Names that begin alike can have the same key in the index, and the search returns the first of them. Prefers an
// identical text, then an equal one according to coincide(), then one that begins with it. Of records with equal
// names, prefers the one that was selected before.
bool VCEdicionBuscadora::EsLaTecleada(VCClientFicha &hallada, int nCampo, QString const &szTecleado, VCMapObjeto const *pIndice,
                                      std::function<bool(QString const &szSuyo, bool bEntero)> const &coincide) const
{
    enum EGrado { eTalCual, eEntera, eParte };
    const auto esEsa = [&](EGrado eGrado) {
        QString szSuyo;
        hallada.GetCampo(nCampo, szSuyo);
        return (eGrado == eTalCual ? szSuyo == szTecleado : coincide(szSuyo, eGrado == eEntera)) && (!pIndice || CompruebaSubindexador(*hallada.m_pRegistro));
    };
    if ((!m_nDirAntes || m_nDirAntes == hallada.GetDir()) && esEsa(eTalCual))
        return true;
    VCTabladir iguales;
    if (!LeeLasDeEsaClave(hallada, nCampo, szTecleado, pIndice, iguales))
        return esEsa(eEntera) || esEsa(eParte);
    if (iguales.LocalizarDir(m_nDirAntes) != VCTabladir::NoEsta && hallada.Leer(m_nDirAntes) && esEsa(eEntera))
        iguales.InsertAt(0, m_nDirAntes);
    for (const EGrado eGrado : {eTalCual, eEntera, eParte}) {
        if (std::any_of(iguales.begin(), iguales.end(), [&](unsigned int nDir) { return hallada.Leer(nDir) && esEsa(eGrado); }))
            return true;
    }
    return false;
}

// --- The list ----------------------------------------------------------------------------------------------------------

bool VCEdicionBuscadora::EsVisibleVistaDatos() const { return m_pPopup && m_pPopup->isVisible(); }

bool VCEdicionBuscadora::CreaVistaDatos()
{
    VCClientFicha const *pFicha = hasListDataView() ? GetFichaBuscada() : nullptr;
    if (!pFicha || m_pLista)
        return pFicha;
    auto *pProcesador = new VCProcesadorListaClient(pFicha->GetSucursal(), pFicha->GetIDTabla());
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
    connect(m_pLista, &VCPVControl::currentChanged, this, [this] { VistaDatosToEdit(); });
    connect(m_pLista, &VCPVControl::itemClicked, this, [this] {
        if (!m_bElegida)                                  // otherwise currentChanged() has handled the click
            VistaDatosToEdit(lineEdit()->isModified());
        m_bElegida = false;
    });
    connect(m_pLista, &VCPVControl::activated, this, [this] {
        VistaDatosToEdit();
        m_pPopup->hide();
    });
    return true;
}

void VCEdicionBuscadora::RunVistaDatos()
{
    if (isReadOnly() || !isEnabled() || !CreaVistaDatos())
        return;
    if (EsVisibleVistaDatos()) {
        m_pPopup->hide();
        return;
    }
    m_bTecleado = false;
    DoBusquedaVistaDatos();
    m_pPopup->show();
    update();
}

// Reads the list if it is out of date, for example because the subindexer has other values
// now. Selects the field's record in it.
void VCEdicionBuscadora::DoBusquedaVistaDatos()
{
    VCMapObjeto const *pIndice = CalculaIndice();
    const QByteArray clave = GetClaveSubindexador();
    if (!m_bListaFija && (m_bListaSucia || pIndice != m_pIndiceLista || clave != m_claveLista)) {
        const VCWaitCursor espera;
        m_pIndiceLista = pIndice;
        m_claveLista = clave;
        auto pTabladir = std::make_unique<VCTabladir>();
        m_bListaSucia = !LlenaVistaDatos(*pTabladir);
        PonListaEnVista(pTabladir.release());
    }
    EditToVistaDatos();
}

bool VCEdicionBuscadora::LlenaVistaDatos(VCTabladir &candidatas) const
{
    const EMITipoIndice eTipo = m_pIndiceLista ? GetTipoIndice(m_pIndiceLista) : EMITipoIndice::Palabras;
    if (eTipo == EMITipoIndice::Palabras || eTipo == EMITipoIndice::TrozosDePalabras)
        return true;
    VCClientFicha const *pFicha = GetFichaBuscada();
    return pFicha->GetSucursal()->BusTdParte(pFicha->GetIDTabla(), m_pIndiceLista->GetIdentificador(), m_claveLista.constData(),
                                             m_claveLista.size(), candidatas);
}

void VCEdicionBuscadora::PonListaEnVista(VCTabladir *pTabladir)
{
    const QScopedValueRollback<bool> eligiendo(m_bEligiendo, true);
    m_pLista->SetTabladir(pTabladir);
}

void VCEdicionBuscadora::EditToVistaDatos()
{
    if (!m_pLista || m_bEligiendo)
        return;
    const QScopedValueRollback<bool> eligiendo(m_bEligiendo, true);
    m_bElegida = false;
    auto *pVista = qobject_cast<QAbstractItemView *>(m_pLista->GetWidgetMain());
    if (GetDirElegido())
        m_pLista->SelectDir(GetDirElegido());
    else if (!pVista || (lineEdit()->text().isEmpty() && !m_bTecleado))
        m_pLista->SelectPundir(0);
    else
        pVista->setCurrentIndex(QModelIndex());           // no match: Return must not select a record
    if (pVista)
        pVista->scrollTo(pVista->currentIndex(), QAbstractItemView::PositionAtTop);      // shows the following records, too
}

void VCEdicionBuscadora::VistaDatosToEdit(bool bAunLaMisma)
{
    const unsigned int nDir = m_pLista && !m_bEligiendo && GetFichaBuscada() ? m_pLista->GetDirActual() : 0;
    if (!nDir || (nDir == GetDirElegido() && !bAunLaMisma))
        return;
    m_bElegida = true;
    EligeDir(nDir);
}

bool VCEdicionBuscadora::EligeDir(unsigned int nDir)
{
    VCClientFicha elegida(*GetFichaBuscada());
    if (!elegida.Leer(nDir))
        return false;
    const QScopedValueRollback<bool> eligiendo(m_bEligiendo, true);
    TimerStop();
    Elige(elegida);
    emit valueChanged();
    return true;
}

void VCEdicionBuscadora::updateListDataView()
{
    m_bListaSucia = true;
    if (EsVisibleVistaDatos() && GetFichaBuscada())
        DoBusquedaVistaDatos();
}

void VCEdicionBuscadora::showPopup()
{
    if (!m_bCompone && !EsVisibleVistaDatos())            // opening a window would end an input method's composition
        RunVistaDatos();
}

void VCEdicionBuscadora::hidePopup()
{
    if (EsVisibleVistaDatos())
        m_pPopup->hide();
    update();
}

// --- Keys and mouse ----------------------------------------------------------------------------------------------------

bool VCEdicionBuscadora::onEnterReturnPressAndEsVisibleVistaDatos()
{
    if (!EsVisibleVistaDatos())
        return false;
    if (lineEdit()->text().isEmpty() && !m_bTecleado)
        VistaDatosToEdit();
    hidePopup();
    m_pFocoAlVaciarse = nullptr;                          // the form stays open: the user sees the empty field
    return true;
}

bool VCEdicionBuscadora::onEscapePressAndEsVisibleVistaDatos()
{
    const bool bVisible = EsVisibleVistaDatos(), bDeNadie = lineEdit()->isModified() && !Busca();
    hidePopup();
    if (!bDeNadie || !m_nDirAntes || !EligeDir(m_nDirAntes))
        return bVisible;
    selectAll();                                          // the next letter begins another name
    return true;
}

// Doesn't search while an input method composes a text, as this would end the composition. An empty text doesn't count as
// one: some input methods send it after each plain key.
bool VCEdicionBuscadora::event(QEvent *pEvento)
{
    if (pEvento->type() != QEvent::InputMethod)
        return QAbstractSpinBox::event(pEvento);          // may delete this object
    const QScopedValueRollback<bool> compone(m_bCompone, !static_cast<QInputMethodEvent *>(pEvento)->preeditString().isEmpty());
    const bool bOK = QAbstractSpinBox::event(pEvento);
    if (m_bCompone)
        TimerStop();
    return bOK;
}

void VCEdicionBuscadora::keyPressEvent(QKeyEvent *pEvento)
{
    const bool bVisible = EsVisibleVistaDatos();
    switch (pEvento->key()) {
    case Qt::Key_Escape:
        if (onEscapePressAndEsVisibleVistaDatos())
            return;
        break;
    case Qt::Key_Return:
    case Qt::Key_Enter:
        if (bVisible)
            onEditingFinished();
        if (onEnterReturnPressAndEsVisibleVistaDatos() || (s_bAvisa && lineEdit()->isModified()))
            return;                                       // a text that couldn't be looked up must not be accepted
        break;
    case Qt::Key_F4: RunVistaDatos(); break;
    case Qt::Key_Up:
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

// --- Painting. A field with a list looks like an editable combo box -----------------------------------------------------

static QStyleOptionComboBox OpcionCombo(QWidget const *pWidget, QStyleOptionSpinBox const &spin)
{
    QStyleOptionComboBox combo;
    combo.initFrom(pWidget);
    combo.editable = true;
    combo.frame = spin.frame;
    combo.subControls = QStyle::SC_All;
    combo.state = spin.state;
    return combo;
}

void VCEdicionBuscadora::initStyleOption(QStyleOptionSpinBox *pOpcion) const
{
    QAbstractSpinBox::initStyleOption(pOpcion);
    pOpcion->state.setFlag(QStyle::State_Sunken, EsVisibleVistaDatos());
    if (isReadOnly())
        pOpcion->state.setFlag(QStyle::State_Enabled, false);
}

void VCEdicionBuscadora::paintEvent(QPaintEvent *pEvento)
{
    if (m_idVista.IsEmpty()) {
        QAbstractSpinBox::paintEvent(pEvento);
        return;
    }
    QStyleOptionSpinBox spin;
    initStyleOption(&spin);
    QStylePainter(this).drawComplexControl(QStyle::CC_ComboBox, OpcionCombo(this, spin));
}

void VCEdicionBuscadora::resizeEvent(QResizeEvent *pEvento)
{
    QAbstractSpinBox::resizeEvent(pEvento);
    if (m_idVista.IsEmpty())
        return;
    QStyleOptionSpinBox spin;
    initStyleOption(&spin);
    const QStyleOptionComboBox combo = OpcionCombo(this, spin);
    lineEdit()->setGeometry(style()->subControlRect(QStyle::CC_ComboBox, &combo, QStyle::SC_ComboBoxEditField, this));
}

void VCEdicionBuscadora::mousePressEvent(QMouseEvent *pEvento)
{
    if (!m_idVista.IsEmpty()) {
        QStyleOptionSpinBox spin;
        initStyleOption(&spin);
        const QStyleOptionComboBox combo = OpcionCombo(this, spin);
        if (style()->hitTestComplexControl(QStyle::CC_ComboBox, &combo, pEvento->pos(), this) == QStyle::SC_ComboBoxArrow) {
            pEvento->accept();
            QTimer::singleShot(0, this, &VCEdicionBuscadora::RunVistaDatos);
            return;
        }
    }
    QAbstractSpinBox::mousePressEvent(pEvento);
}
