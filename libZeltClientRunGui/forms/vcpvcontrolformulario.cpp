/*
 * Builds a form's widgets from the control list of its map object and keeps them in step with the
 * record. InitBasico creates and fills the controls and runs the start handlers. SetDir changes
 * the record: it asks handlers and pages, reads and locks through LeeFicha, fills the controls and
 * lets SigueFicha move the embedded views along. Refrescar instead takes in what others have saved
 * while the form stays on its record. m_aControles, m_aContenidos and the control list share one
 * numbering. Handlers may delete the form while it works, so the longer paths test a QPointer to
 * it.
 */
#include "vcpvcontrolformulario.h"
#include "campotecleado.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/genericos.h"
#include "catalogue/dictionary/tabla.h"
#include "design/vcmapformulariocontroles.h"
#include "forms/kinds/tipocontrolformulario.h"
#include "forms/widgets/vboundfieldedit.h"
#include "graphics/vcdrawer.h"
#include "model/values/vcidentificadortotal.h"
#include "model/values/vcimagen.h"
#include "processes/vcprocesadorfichaclient.h"
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "records/vcregistro.h"
#include "records/vcclientficha.h"
#include "shell/browsers/vceditorpopup.h"
#include "shell/vcgestorrecursos.h"
#include <QDialog>
#include <QHBoxLayout>
#include <QLabel>
#include <QMenu>
#include <QPainter>
#include <QPushButton>
#include <QTimer>

// m_pConexiones exists until destruction begins; eventFilter takes its absence as the sign that
// the form is being deleted.
VCPVControlFormulario::VCPVControlFormulario(QWidget *pParent)
    : VCPVControlFicha(DataViewForm, pParent)
    , m_pConexiones(std::make_unique<QObject>())
    , m_pMenuAltaTablaExtension(new QMenu(tr("Extender ficha"), this))
    , m_pMenuAltaTablaExtensionControlada(new QMenu(tr("Extender ficha"), this))
{
}

VCPVControlFormulario::~VCPVControlFormulario()
{
    m_pConexiones.reset();                                // disconnects the widgets before they are deleted
    delete m_pTimerEdicionRetardada;
    CloseBloqueoDuro();
    if (m_bFichaPropia)
        GetFicha()->m_bLimpiarPunterosHijos = false;      // a process may still use the record
    // The member list is emptied first, so code that runs during the deletions finds no
    // half-deleted control in it. The loop goes over QPointers: a control that another one has
    // already deleted reads as null, and deleting null does nothing.
    const auto controles = std::exchange(m_aControles, {});
    for (QPointer<QWidget> const &pControl : QList<QPointer<QWidget>>(controles.begin(), controles.end()))
        delete pControl;                                  // pages need the record until now; may delete other controls
    DeleteFichasExtension();
}

// --- Start -------------------------------------------------------------------------------------------------------------

bool VCPVControlFormulario::InitOrigenFicha(VCProcesadorFichaClient *pProcesador)
{
    VCFicha *pFicha = pProcesador->GetFicha();
    if (m_pPVCPadre && !pFicha->GetDir() && pFicha->m_pRegistro->IsEmpty()) {            // the user may type a new record here
        pFicha->InitContenidos();
        pFicha->m_pRegistro->ClearCampoObjetos();         // otherwise object fields would count as typed
        m_bufferPropuesto = pFicha->m_pRegistro->GetBuffer();
    }
    m_bFichaPropia = pFicha->m_bLimpiarPunterosHijos = true;
    // Taken after the proposed contents have been set, so these belong to the starting state and
    // don't count as typed. InitBasico, called through the base class, may replace m_bufferInicial
    // once more.
    m_bufferInicial = m_bufferVacio = pProcesador->GetFicha()->m_pRegistro->GetBuffer();
    return VCPVControlFicha::InitOrigenFicha(pProcesador);
}

// Returns true if another form with the same map object contains this one. Doesn't look beyond the dialog or popup.
bool VCPVControlFormulario::EstaDentroDeSiMismo()
{
    // Compares map objects, not widgets: if a customer form contains an order form that contains
    // the customer form again, the inner one meets the outer one here, and InitBasico stops
    // instead of nesting without end. The search starts at the parent; a form without a map object
    // matches none.
    for (QWidget *p = parentWidget(); p && !qobject_cast<QDialog *>(p) && !qobject_cast<VCEditorPopup *>(p); p = p->parentWidget()) {
        auto *pFormulario = qobject_cast<VCPVControlFormulario *>(p);
        if (pFormulario && GetObjetoMain() && pFormulario->GetObjetoMain() == GetObjetoMain())
            return true;
    }
    return false;
}

void VCPVControlFormulario::MuestraDentroDeSiMismo()
{
    auto *pIcono = new QLabel(this), *pTexto = new QLabel(tr("Error. Formulario incluido dentro de si mismo"), this);
    pIcono->setPixmap(GetGestorRecursos()->GetIcono(VCGestorRecursos::tf_verificar, 0).pixmap(16));
    QFont fuente = pTexto->font();
    fuente.setBold(true);
    pTexto->setFont(fuente);
    auto *pLayout = new QHBoxLayout(this);
    pLayout->addStretch();
    pLayout->addWidget(pIcono);
    pLayout->addWidget(pTexto);
    pLayout->addStretch();
}

bool VCPVControlFormulario::InitBasico()
{
    if (EstaDentroDeSiMismo()) {
        MuestraDentroDeSiMismo();
        return false;
    }
    VCMapObjeto const *pObjeto = GetObjetoMain();
    setGeometry(0, 0, GetAnchoFormulario(pObjeto), GetAltoFormulario(pObjeto));
    setSizePolicy(QSizePolicy::Minimum, QSizePolicy::Minimum);
    QPalette paleta = palette();
    paleta.setBrush(backgroundRole(), GetColorFondoFormulario(pObjeto).getColor(QPalette::Active));
    setPalette(paleta);
    // Comes before the controls, so that embedded forms of extension tables find their record when
    // InitSubFormulario asks for it through GetFichaExtensionParaTablaExtension.
    InitFichasExtension();
    if (!EmpiezaInit())
        return false;
    CrearControles();
    populateMenuTablasExtension();
    EnDisabledSubFormulariosTablasExtension();
    if (QLayout *pLayout = VCMapFormularioControles().CreaLayoutMOFormulario(pObjeto, m_aControles))
        setLayout(pLayout);
    if (!EsSubformulario())
        FichaToControles(-1);
    // The user has cancelled while the form waited for the server. An open form would keep its record locked.
    if (!m_pPVCPadre && !VCLlamadaRemota::EnSilencio() && VCEsperaServidor::PonCancelada(false))
        return false;
    // TerminaInit and AvisaOtraFicha run handlers that may close the form; members are used
    // afterwards only if this pointer is still set, and a closed form gives false.
    const QPointer<VCPVControl> este(this);
    TerminaInit(int(GetTimerFormulario(pObjeto)));
    if (este && m_pPVCPadre && GetFicha())
        m_bufferInicial = GetFicha()->m_pRegistro->GetBuffer();              // values set by handlers don't count as typed
    if (este)
        AvisaOtraFicha();
    return este;
}

void VCPVControlFormulario::CrearControles()
{
    auto const *pControles = GetObjetoMain()->GetSublista(EMITipoMapObjeto::Control);
    QPushButton *pAceptar = nullptr;
    bool bDefecto = false;
    for (int i = 0; pControles && i < pControles->size(); i++) {
        VCMapObjeto const *pControl = pControles->at(i);
        // A control that can't be created leaves null in its place. So the numbers still match the
        // control list: if the second of three isn't created, the third one still has number 2.
        m_aControles.append(nullptr);                     // the control's number is needed from now on
        m_aContenidos.append(QVariant());
        m_aControles[i] = CreaControl(pControl, i);
        const EMIComandosControl eComando = GetComandoControl(pControl);
        if (GetTipoControl(pControl) == EMITipoControl::Boton && (eComando == EMIComandosControl::Aceptar || eComando == EMIComandosControl::AceptarSinCerrar))
            pAceptar = qobject_cast<QPushButton *>(m_aControles[i]);
        bDefecto |= GetDefaultControl(pControl);
    }
    // If no control is marked as default, the accept button becomes the default one, the last if
    // there are several.
    if (pAceptar && !bDefecto)
        pAceptar->setDefault(true);
}

VCControlVivo VCPVControlFormulario::Control(int nControl, bool bParcial)
{
    return {*this, GetMapControl(nControl), nControl, m_aControles.value(nControl), bParcial};
}

VCTipoControlFormulario const &VCPVControlFormulario::Tipo(int nControl) const
{
    return GetTipoControlFormulario(GetTipoControl(GetMapControl(nControl)));
}

QWidget *VCPVControlFormulario::CreaControl(VCMapObjeto const *pControl, int nControl)
{
    VCTipoControlFormulario const &tipo = GetTipoControlFormulario(GetTipoControl(pControl));
    QWidget *pWidget = tipo.pCrea ? tipo.pCrea(Control(nControl)) : nullptr;
    if (!pWidget)
        return nullptr;
    pWidget->setObjectName(pControl->GetIdentificador().GetTexto());
    const EMITipoMenuContexto eMenu = GetTipoMenuContextoControl(pControl);
    if (eMenu == EMITipoMenuContexto::Personalizado) {
        CreaMenuContexto(pControl, pWidget);
    } else if (eMenu == EMITipoMenuContexto::Ninguno) {
        auto *pBrowser = qobject_cast<VAbstractBrowser *>(pWidget);
        (pBrowser ? pBrowser->GetWidget() : pWidget)->setContextMenuPolicy(Qt::NoContextMenu);
    }
    const VCMapFormularioControles aspecto;
    if (!tipo.bAspectoPropio)
        aspecto.AplicaAtributosGlobales(pControl, pWidget);
    pWidget->installEventFilter(this);
    aspecto.AplicaAtributosComunes(pControl, pWidget);
    return pWidget;
}

// --- Record ------------------------------------------------------------------------------------------------------------

bool VCPVControlFormulario::TienesLaFicha(VCFicha const *pFicha) const
{
    // Two record objects count as the same if table and number agree, as two forms may hold
    // separate objects of one stored record. Extension records are compared by address instead.
    VCRegistro const *pMio = GetFicha() ? GetFicha()->m_pRegistro : nullptr, *pSuyo = pFicha ? pFicha->m_pRegistro : nullptr;
    if (pMio && pSuyo && pMio->GetMapTabla() == pSuyo->GetMapTabla() && pMio->m_nDir == pSuyo->m_nDir)
        return true;
    if (pFicha && m_mapFichasTablasExtension.values().contains(static_cast<VCClientFicha *>(const_cast<VCFicha *>(pFicha))))
        return true;
    auto const *pExtensiones = m_pProcesador && pFicha ? m_pProcesador->m_pMOMain->GetSubcaja(EMITipoMapObjeto::FichaExtension) : nullptr;
    return pExtensiones && std::any_of(pExtensiones->begin(), pExtensiones->end(), [&](VCMapObjeto const *p) { return GetFichaExtension(p) == pFicha; });
}

VCPVControlFormulario *VCPVControlFormulario::GetPadreFormulario() const
{
    auto *pPadre = qobject_cast<VCPVControlFormulario *>(m_pPVCPadre);
    // Being embedded isn't enough: the parent must have the same kind of origin and hold this
    // form's record. Otherwise the form counts as independent. Without data there is no record to
    // compare, and the origin alone decides.
    if (!pPadre || !pPadre->m_pProcesador || !m_pProcesador || pPadre->m_pProcesador->m_eOrigen != m_pProcesador->m_eOrigen)
        return nullptr;
    return m_pProcesador->m_eOrigen == EMIOrigenDeDatos::Ninguno || pPadre->TienesLaFicha(GetFicha()) ? pPadre : nullptr;
}

bool VCPVControlFormulario::EsSubformulario() const { return GetPadreFormulario(); }

VCPVControlFormulario *VCPVControlFormulario::GetFormularioPrincipal()
{
    VCPVControlFormulario *pFormulario = this;
    // Climbs only while a form shares its parent's data, so a page within a page leads to the
    // outermost form, and an independent form returns itself.
    while (VCPVControlFormulario *pPadre = pFormulario->GetPadreFormulario())
        pFormulario = pPadre;
    return pFormulario;
}

void VCPVControlFormulario::ResetModel() { GetFormularioPrincipal()->FichaToControles(-1); }

// Calls visita for the embedded views and the pages of the form.
template <typename Visita> static void RecorreHijos(VCPVControlFormulario &formulario, Visita visita)
{
    for (int i = 0; i < formulario.GetNumeroControles(); i++) {
        if (VCPVControl *pVista = formulario.GetControlPVC(i))
            visita(pVista);
        for (VCPVControlFormulario *pPagina : formulario.GetPaginas(i))
            visita(pPagina);
    }
}

bool VCPVControlFormulario::PuedenDejarFicha()
{
    if (!PuedeDejarFicha())
        return false;
    // The pages that share the record are collected before the first is asked, since a handler may
    // delete some of them. A deleted page counts as willing, the first refusal ends the questions,
    // and the result is false if this form itself is gone.
    QList<QPointer<VCPVControlFormulario>> paginas;
    for (VCPVControlFormulario *pHijo : GetFormulariosHijos()) {
        if (pHijo->GetFicha() == GetFicha())
            paginas.append(pHijo);
    }
    const QPointer<VCPVControl> este(this);
    return std::all_of(paginas.begin(), paginas.end(), [](auto const &p) { return !p || p->PuedenDejarFicha(); }) && este;
}

bool VCPVControlFormulario::SetDir(unsigned int nDir)
{
    const QPointer<VCPVControl> este(this);
    AvisaEdicionPendiente();
    // The refusals come before LeeFicha, which ends the lock and overwrites the record. After a
    // refusal here the form still shows its old record.
    if (!este || TerminaHijos(eFilas) == eSigue || !PuedenDejarFicha())
        return false;
    OlvidaLoTecleadoEn(this);                             // an invalid text would stay if both records have the same value
    if (!este)
        return false;
    if (GetFicha()) {
        LeeFicha(nDir);
        // What was noted about the previous record is dropped, and the buffer just read becomes
        // the new state for comparisons.
        m_nTransaccionDeAlta = 0;
        m_bAltaGuardada = false;
        m_filasAnotadas.clear();
        m_bFilasCambiadas = false;
        m_bufferInicial = m_bufferVacio = GetFicha()->m_pRegistro->GetBuffer();
    }
    // The extension records follow the main record first, because the controls and embedded views
    // updated next may show them. SigueFicha may close the form, so no member is used after it.
    ReinitFichasExtension();
    FichaToControles(-1);
    SigueFicha();
    return true;
}

void VCPVControlFormulario::EmpiezaOtra()
{
    const QPointer<VCPVControl> este(this);
    // Asked before the handlers run. If the user hadn't typed anything, the values that handlers
    // set become the starting state; otherwise the old state stays, so the typed values still
    // count as a change.
    const bool bIntacta = GetFicha()->m_pRegistro->GetBuffer() == m_bufferInicial;
    emitSignalInitPVC();
    if (este && bIntacta)
        m_bufferInicial = GetFicha()->m_pRegistro->GetBuffer();
}

// Call this after the form's record has become another one. Updates the embedded views, which show data of the record, also
// those in pages that share it. This runs processes, which may close the form.
void VCPVControlFormulario::SigueFicha()
{
    const QPointer<VCPVControl> este(this);
    // A child that shares the record only has to pass the news on. One with a record of its own
    // gets SetDir with its own number, which reads that record again.
    const auto sigue = [](VCPVControlFormulario *pHijo) {
        if (pHijo->EsSubformulario())
            pHijo->SigueFicha();
        else
            pHijo->SetDir(pHijo->GetDir());
    };
    if (m_pFormularioPopup)
        sigue(m_pFormularioPopup);
    for (int i = 0; este && i < m_aControles.size(); i++) {
        auto *pFormulario = qobject_cast<VCPVControlFormulario *>(m_aControles[i]);
        QList<VCIdentificadorTotal> objetos;
        if (pFormulario)
            GetIdObjetosControl(GetMapControl(i), objetos);
        if (objetos.size() == 1)                          // with more objects, the first ones determine the record
            sigue(pFormulario);
        else if (GetControlPVC(i))
            RecalculaControlPVC(i);
        // The pointer is tested again after each step, because a process run by one view may have
        // closed the form; an empty list then ends the work without a call on it.
        const QList<VCPVControlFormulario *> paginas = este ? GetPaginas(i) : QList<VCPVControlFormulario *>();
        for (int n = 0; este && n < paginas.size(); n++)
            sigue(paginas[n]);
    }
    if (este)
        AvisaOtraFicha();
}

// Refreshes the masters of the record, and their masters. True: one has changed.
static bool RefrescaMaestros(VCClientFicha &ficha)
{
    bool bAlguno = false;
    for (VCIdentificadorPrimario const &idCampo : ficha.GetCamposConFichaMaestro()) {
        auto *pMaestro = static_cast<VCClientFicha *>(ficha.m_mapFichasMaestros.value(idCampo));
        VCRegistro const *pRegistro = pMaestro ? pMaestro->m_pRegistro : nullptr;
        if (!pRegistro || !pRegistro->m_nDir)
            continue;
        const int nCampo = ficha.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo);
        // True if the user has changed the field and pMaestro is the master that it now points to,
        // so the choice itself has to survive the refresh.
        const bool bElegido = GetTipoCampoPuntero(GetCampo(ficha.GetMapTabla(), nCampo)) == EMITipoCampoPuntero::Maestro && ficha.HaCambiado(nCampo)
            && ficha.EsFichaMaestroDelCampo(nCampo, pMaestro);
        // Copied before the reading, which overwrites the record: the copy tells whether the
        // master has turned into another one, and restores it in that case.
        const VCRegistro antes(*pRegistro);
        const bool bTecleado = !pRegistro->EsIgualAlViejo(pRegistro->GetBuffer()) || pRegistro->IsModifiedAlgunCampoObjeto();
        const bool bOtro = bTecleado ? pMaestro->MezclaCambiosDeOtros(nullptr) : pMaestro->Refresh();
        if (bOtro && bElegido && pMaestro->HaPasadoAOtro(antes)) {
            *pMaestro->m_pRegistro = antes;               // keeps what the user has chosen: saving reports the change
            continue;
        }
        if (bOtro && bElegido)
            ficha.RenuevaMaestro(nCampo, pMaestro);       // the master's code may have changed
        // The recursive call stands first: || stops at the first true operand, so with bOtro or
        // bAlguno in front the masters of this master would be skipped.
        bAlguno = RefrescaMaestros(*pMaestro) || bOtro || bAlguno;
    }
    return bAlguno;
}

void VCPVControlFormulario::RefrescaFicha()
{
    VCClientFicha *pFicha = GetFicha();
    VCPVControlFormulario const *pPadre = GetPadreFormulario();
    const bool bPropia = GetDir() && !(pPadre && pPadre->GetFicha() == pFicha);          // the parent form refreshes a shared record
    // The code is kept to compare it after the reading. If it was 10 and is now 12, the embedded
    // views are read again; if only another field has changed, filling the controls is enough.
    QString szAntes, szAhora;
    if (bPropia)
        pFicha->m_pRegistro->GetCampoCodigo(szAntes);
    const bool bOtra = bPropia && (HaCambiadoFicha() ? pFicha->MezclaCambiosDeOtros(nullptr) : pFicha->Refresh());
    // The masters are refreshed even if the record itself hasn't changed or belongs to the parent,
    // and a change in either fills the controls again.
    if ((pFicha && RefrescaMaestros(*pFicha)) || bOtra)
        FichaToControles(-1);
    if (bOtra) {
        pFicha->m_pRegistro->GetCampoCodigo(szAhora);
        // Another code also changes the details that refer to it: embedded views read them
        // again. Not while the user types in a row.
        if (szAhora != szAntes && !TecleaEnCelda()) {
            ReinitFichasExtension();
            SigueFicha();
        }
    }
}

void VCPVControlFormulario::Refrescar()
{
    // The form's own record comes first: children that share it leave the reading to this form and
    // then find the new values.
    RefrescaFicha();
    for (int i = 0; i < m_aControles.size(); i++) {
        if (auto *pEnlazada = GetEditor<VBoundFieldEdit>(m_aControles[i]); pEnlazada && pEnlazada->Refrescar())
            MarcaControl(i);
    }
    update();
    if (m_pFormularioPopup)
        m_pFormularioPopup->Refrescar();
    RecorreHijos(*this, [](VCPVControl *pHijo) { pHijo->Refrescar(); });
}

void VCPVControlFormulario::RefrescarVariableGlobal(VCIdentificadorPrimario const &id)
{
    FichaToControles(-1);
    update();
    if (m_pFormularioPopup)
        m_pFormularioPopup->RefrescarVariableGlobal(id);
    RecorreHijos(*this, [&id](VCPVControl *pHijo) { pHijo->RefrescarVariableGlobal(id); });
}

// --- Window ------------------------------------------------------------------------------------------------------------

QSize VCPVControlFormulario::sizeHint() const
{
    VCMapObjeto const *pObjeto = m_pProcesador ? m_pProcesador->m_pMOMain : nullptr;
    return pObjeto ? QSize(GetAnchoFormulario(pObjeto), GetAltoFormulario(pObjeto)) : VCPVControl::sizeHint();
}

bool VCPVControlFormulario::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (!m_pConexiones)                                   // during destruction
        return false;
    // Outside a dialog, Qt removes the default state of an automatic default button when the button loses the focus. So the
    // form's own default button must not be automatic.
    auto *pPulsador = pEvento->type() == QEvent::FocusIn ? qobject_cast<QPushButton *>(pObjeto) : nullptr;
    if (pPulsador && !qobject_cast<QDialog *>(window()) && static_cast<QFocusEvent *>(pEvento)->reason() != Qt::PopupFocusReason)
        pPulsador->setAutoDefault(!pPulsador->isDefault());
    // Qt would click the button some time after its shortcut, when the next key may
    // already have been handled. Clicks at once.
    auto *pBoton = pEvento->type() == QEvent::Shortcut ? qobject_cast<QAbstractButton *>(pObjeto) : nullptr;
    // An ambiguous shortcut fits several controls; it is left to Qt, which clicks none of them.
    if (!pBoton || static_cast<QShortcutEvent *>(pEvento)->isAmbiguous())
        return VCPVControl::eventFilter(pObjeto, pEvento);
    if (pBoton->isCheckable() && pBoton->focusPolicy() & Qt::ClickFocus)
        pBoton->setFocus(Qt::ShortcutFocusReason);
    // The click may delete the form, so nothing of it is used afterwards. True keeps Qt from
    // clicking the button a second time.
    pBoton->click();
    return true;
}

void VCPVControlFormulario::paintEvent(QPaintEvent *pEvento)
{
    VCPVControl::paintEvent(pEvento);
    VCMapObjeto const *pObjeto = GetObjetoMain();
    if (VCImagen const *pFondo = pObjeto ? GetImagenFondoFormulario(pObjeto) : nullptr) {
        QPainter pintor(this);
        VCDrawer::DrawPixmapHdpi(&pintor, rect(), GetAspectoDibujoFormulario(pObjeto), QPixmap::fromImage(pFondo->GetImage()));
    }
}

void VCPVControlFormulario::focusInEvent(QFocusEvent *pEvento)
{
    QWidget::focusInEvent(pEvento);
    // The form passes the focus on: to the child that had it last or, if there is none, to the
    // next widget that accepts it.
    QWidget *pFoco = focusWidget();
    if (pFoco && pFoco != this)
        pFoco->setFocus(Qt::OtherFocusReason);
    else
        focusNextPrevChild(true);
}

bool VCPVControlFormulario::setFocusToFirst()
{
    for (int i = 0; i < m_aControles.size(); i++) {
        QWidget *pWidget = m_aControles[i];
        // Takes the first control in the order of the list, not the tab order, that exists, is
        // enabled and accepts Tab or is marked as selectable.
        if (!pWidget || !pWidget->isEnabled() || (!(pWidget->focusPolicy() & Qt::TabFocus) && !EsSeleccionableTabControl(GetMapControl(i))))
            continue;
        const QList<VCPVControlFormulario *> paginas = GetPaginas(i);
        if (auto *pFormulario = qobject_cast<VCPVControlFormulario *>(pWidget)) {
            pFormulario->setFocusToFirst();
        } else if (!paginas.isEmpty()) {
            // The page is shown first, because a widget on a hidden page can't take the focus at
            // once.
            ActivateSubFormulario(i, 0);
            paginas.first()->setFocusToFirst();
        } else {
            pWidget->setFocus(Qt::OtherFocusReason);
        }
        return true;
    }
    return false;
}
