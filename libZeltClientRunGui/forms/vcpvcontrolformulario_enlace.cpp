/*
 * Moves values between the records that a form works on and the widgets that show them. A
 * control's content is a formula, and GetFichaDelControl finds the record that it refers to: the
 * form's own or an additional one. FichaToControles shows the records, ControlesToFicha and
 * onControlCambiado write back what was typed, and MarcaControl keeps the contents last shown, so
 * that edits can be told from values that were merely displayed. Two flags tie this together:
 * m_bEnFichaToControles silences the signals of widgets being filled, and m_bEnControlesToFicha
 * gathers several changes into one contenidoChanged.
 */
#include "catalogue/frames/action.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/forms/fichaextension.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/dictionary/tabla.h"
#include "formula/vccalculador.h"
#include "forms/kinds/tipocontrolformulario.h"
#include "processes/vcprocesadorfichaclient.h"
#include "records/vcregistro.h"
#include "processes/vcrunvariables.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "vcpvcontrolformulario.h"
#include <QImage>
#include <QScopedValueRollback>
#include <QTimer>

// --- What a control shows ----------------------------------------------------------------------------------------------

VCClientFicha *VCPVControlFormulario::GetFichaDelControl(VCMapObjeto const *pControl) const
{
    // A null pControl yields the form's own record. The result can be null, for example if the
    // process of an extension has returned no record.
    VCMapObjeto const *pExtension = pControl ? GetMapFichaExtensionControl(pControl) : nullptr;
    return pExtension ? GetFichaExtension(pExtension) : GetFicha();
}

VCDato VCPVControlFormulario::GetResultContenidoControl(VCMapObjeto const *pControl)
{
    VCClientFicha *pFicha = GetFichaDelControl(pControl);
    VCFormula const &contenido = GetFormulaContenidoControl(pControl);
    // The formula goes to the form's process if the control shows the form's record, and also if
    // its additional record is missing.
    return pFicha && pFicha != GetFicha() ? pFicha->m_pCalculador->Calcular(contenido) : m_pProcesador->CalcularFormula(contenido);
}

bool VCPVControlFormulario::HayContenidoControl(VCMapObjeto const *pControl) const
{
    return !GetFormulaContenidoControl(pControl).IsEmpty();
}

QString VCPVControlFormulario::GetTextoControl(VCMapObjeto const *pControl)
{
    return HayContenidoControl(pControl) ? GetResultContenidoControl(pControl).GetTexto() : pControl->GetNombre();
}

bool VCPVControlFormulario::CumpleCondicion(VCFormula const &formula)
{
    // An empty formula gives false, like one that results in zero. Where a missing condition must
    // count as fulfilled, as for active controls, the caller has to test IsEmpty first.
    return !formula.IsEmpty() && !m_pProcesador->CalcularFormula(formula).GetValor().IsZero();
}

// Returns true for a combo box that selects an item of a static table. With the content "#ESTADOS.NAME" it works as
// with "#ESTADOS": it sets the pointer field.
static bool EligePorNombreEstatico(VCMapObjeto const *pControl)
{
    VCMapObjeto const *pPuntero = GetTipoControl(pControl) == EMITipoControl::ComboBox ? GetCampoPunteroContenidoControl(pControl) : nullptr;
    return pPuntero && GetTipoCampoPuntero(pPuntero) == EMITipoCampoPuntero::Estatica;
}

VCMapObjeto const *VCPVControlFormulario::GetMapCampoControl(VCMapObjeto const *pControl) const
{
    VCFormula const &contenido = GetFormulaContenidoControl(pControl);
    VCClientFicha const *pFicha = GetFichaDelControl(pControl);
    const bool bCampo = contenido.GetClase() == VCFormula::eCampo || EligePorNombreEstatico(pControl);
    // Calculated contents, variables and paths other than those of static combo boxes give null,
    // and so does a missing record. GetCampoEscribible relies on this: if there is a field, there
    // is also a record.
    return pFicha && bCampo ? GetMapCampoFormula(contenido, pFicha->GetMapTabla()) : nullptr;
}

bool VCPVControlFormulario::EsCampoDeLaTablaDelFormulario(VCMapObjeto const *pControl) const { return GetMapCampoControl(pControl); }
bool VCPVControlFormulario::isControlCampoPunteroMaestro(VCMapObjeto const *pControl) const { return GetCampoPunteroContenidoControl(pControl); }

bool VCPVControlFormulario::isControlCampoPunteroTablaEstatica(VCMapObjeto const *pControl) const
{
    VCMapObjeto const *pCampo = GetMapCampoControl(pControl);
    return pCampo && GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Estatica;
}

bool VCPVControlFormulario::isControlCampoIconoTablaEstatica(VCMapObjeto const *pControl) const
{
    VCFormula const &contenido = GetFormulaContenidoControl(pControl);
    int nColumna = 0;
    VCClientFicha const *pFicha = GetFichaDelControl(pControl);
    // nColumna stays 0 if the content isn't a path, so the test for nIcono can't succeed by
    // accident.
    VCMapObjeto const *pCampo = pFicha && contenido.GetClase() == VCFormula::eRutaCampo
        ? GetMapCampoFormula(contenido, pFicha->GetMapTabla(), &nColumna) : nullptr;
    constexpr int nIcono = 2;
    return pCampo && nColumna == nIcono && GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Estatica;
}

// --- From the record to the widgets ------------------------------------------------------------------------------------

void VCPVControlFormulario::MarcaControl(int nControl)
{
    // Remembers what the widget contains now, as the reference for ControlesToFicha. It must
    // follow each change made by the program; otherwise ControlesToFicha would take that change
    // for an edit and write it to the record.
    if (auto pContenido = Tipo(nControl).pContenido)
        m_aContenidos[nControl] = pContenido(m_aControles[nControl]);
}

// Returns true if the field contains a text or picture that couldn't be read from the server. The user must not fill the
// empty control: that would replace the stored content.
static bool QuedaPorLeer(VCClientFicha const *pFicha, VCMapObjeto const *pCampo)
{
    // A field that is really empty has no object either, but IsEmpty tells the two cases apart,
    // and the user may fill it.
    return pCampo && GetTipoCampo(pCampo) == EMITipoCampo::Objeto && !pFicha->m_pRegistro->GetCampoObjeto(pCampo->GetIdentificador())
        && !pFicha->m_pRegistro->IsEmpty(pFicha->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, pCampo->GetIdentificador()));
}

// nControlExcluir: -1 shows everything anew. Otherwise the record is the same, and the user has edited this control, which
// keeps what he is typing (-2: a control of another form). The topmost form that shares the record is updated, too.
void VCPVControlFormulario::FichaToControles(int nControlExcluir)
{
    if (m_bEnFichaToControles || !m_pProcesador)
        return;                                           // called by a signal of a widget that is being filled
    const bool bParcial = nControlExcluir != -1;
    {
        const QScopedValueRollback<bool> mostrando(m_bEnFichaToControles, true);
        const VCMainSucursalRunData::SoloMuestra muestra;
        // Comes before the filling, as PonEstado sets the read-only state of the widgets. In the
        // other order it would unlock the controls that the loop below locks because their content
        // couldn't be read.
        EnDisableControles();
        if (m_pFormularioPopup)
            m_pFormularioPopup->FichaToControles(bParcial ? -2 : -1);
        for (int i = 0; i < m_aControles.size(); i++) {
            // -2 isn't the index of a control, so nothing is left out then, while bParcial is
            // still true.
            if (i == nControlExcluir || !m_aControles[i] || !Tipo(i).pMuestra)
                continue;
            VCClientFicha const *pFicha = GetFichaDelControl(i);
            const unsigned int nDir = pFicha ? pFicha->GetDir() : 0;
            // An update counts as partial for a control only if its record is still the one last
            // shown. Example: an edit changes the client from record 12 to 15. m_dirs[i] was 12
            // and nDir is 15, so bLaMisma is false and the control is shown anew; m_dirs[i] is 15
            // from then on.
            const bool bLaMisma = std::exchange(m_dirs[i], nDir) == nDir;
            Tipo(i).pMuestra(Control(i, bParcial && bLaMisma));
            if (Tipo(i).pSoloLectura && QuedaPorLeer(GetFichaDelControl(i), GetMapCampoControl(GetMapControl(i))))
                Tipo(i).pSoloLectura(m_aControles[i], true);
            MarcaControl(i);
        }
        // Runs while signals are still ignored, as it may recalculate controls.
        RefrescarFichasExtensionPendientes();
    }
    VCPVControlFormulario *pPrincipal = GetFormularioPrincipal();
    if (bParcial && pPrincipal != this) {
        const QScopedValueRollback<bool> mostrado(m_bEnFichaToControles, true);          // pPrincipal must not fill this form again
        pPrincipal->FichaToControles(-2);
    }
}

// Returns true if the table doesn't have the control's field any more: what the user types there would be lost.
bool VCPVControlFormulario::LeFaltaElCampo(VCMapObjeto const *pControl) const
{
    VCFormula const &contenido = GetFormulaContenidoControl(pControl);
    const bool bCampo = contenido.GetClase() == VCFormula::eCampo || contenido.GetClase() == VCFormula::eRutaCampo;
    // Concerns the form's own record only: a control of an additional record gives false, and so
    // does a calculated content, which has no field to miss.
    return bCampo && GetFicha() && !GetMapFichaExtensionControl(pControl) && !GetMapCampoFormula(contenido, GetFicha()->GetMapTabla());
}

void VCPVControlFormulario::PonEstado(int nControl, bool bActivo)
{
    VCMapObjeto const *pControl = GetMapControl(nControl);
    QWidget *pWidget = m_aControles[nControl];
    VCFormula const &visible = GetCondicionVisibleControl(pControl), &activo = GetCondicionActivoControl(pControl);
    // Without a condition, the visibility isn't touched here.
    if (!visible.IsEmpty())
        pWidget->setVisible(CumpleCondicion(visible));
    const EMITipoControl eTipo = GetTipoControl(pControl);
    const EMIComandosControl eComando = GetComandoControl(pControl);
    const bool bBoton = eTipo == EMITipoControl::Boton || eTipo == EMITipoControl::BotonSvg;
    // Overrides the visibility condition above: these buttons are shown only while an extension
    // table is registered in the form.
    if (bBoton && (eComando == EMIComandosControl::AltaEnTablaDeExtension || eComando == EMIComandosControl::AltaControladaEnTablaDeExtension))
        pWidget->setVisible(!m_mapFichasTablasExtension.isEmpty());
    if (bBoton && eComando == EMIComandosControl::Accion) {
        if (VCMapObjeto const *pAction = GetMapObjetoComandoControl(pControl))
            pWidget->setEnabled(pAction->TieneEstadoRun(VCMapObjeto::Habilitado) && pAction->TieneEstadoRun(VCMapObjeto::Visible));
    }
    // If the form has a condition, a control is enabled only while this condition and its own are true.
    const bool bDelFormulario = !GetCondicionActivoFormulario(GetObjetoMain()).IsEmpty();
    // A control that collects input but lacks its field may only show. If its type has a read-only
    // state, it can stay enabled and is locked below; if not, it is disabled.
    const bool bSoloMuestra = Tipo(nControl).pRecoge && LeFaltaElCampo(pControl);
    const auto pSoloLectura = Tipo(nControl).pSoloLectura;
    // If none of these reasons applies, setEnabled isn't called, and a button keeps the state that
    // its action has just given it.
    if (bDelFormulario || !activo.IsEmpty() || bSoloMuestra)
        pWidget->setEnabled(bActivo && (activo.IsEmpty() || CumpleCondicion(activo)) && (!bSoloMuestra || pSoloLectura));
    // An empty read-only formula doesn't lock, as CumpleCondicion gives false for it. A drawing
    // that shows the icon of a static table is locked in any case: its content is a path, for
    // which GetCampoEscribible finds no field.
    const bool bCerrado = pSoloLectura && (bSoloMuestra || CumpleCondicion(GetSoloLecturaControl(pControl))
                                           || (eTipo == EMITipoControl::ObjetoDibujo && isControlCampoIconoTablaEstatica(pControl)));
    if (pSoloLectura)
        pSoloLectura(pWidget, bCerrado);
    // Discards an invalid text that the user can't correct, as it would prevent him from accepting the form.
    if (bCerrado || pWidget->isHidden() || pWidget->testAttribute(Qt::WA_ForceDisabled))
        OlvidaLoTecleadoEn(pWidget);
}

void VCPVControlFormulario::EnDisableControles()
{
    VCFormula const &activo = GetCondicionActivoFormulario(GetObjetoMain());
    // Calculated once and handed to each control. The popup form calculates its own condition.
    const bool bActivo = activo.IsEmpty() || CumpleCondicion(activo);
    if (m_pFormularioPopup)
        m_pFormularioPopup->EnDisableControles();
    for (int i = 0; i < m_aControles.size(); i++)
        if (m_aControles[i])
            PonEstado(i, bActivo);
}

void VCPVControlFormulario::ClearControles()
{
    // Clearing makes widgets send signals. Without the guard, onControlCambiado would write the
    // empty values to the record.
    const QScopedValueRollback<bool> mostrando(m_bEnFichaToControles, true);
    if (m_pFormularioPopup)
        m_pFormularioPopup->ClearControles();
    for (int i = 0; i < m_aControles.size(); i++) {
        if (!m_aControles[i] || !Tipo(i).pLimpia)
            continue;
        Tipo(i).pLimpia(m_aControles[i]);
        // The empty content becomes the reference, so ControlesToFicha doesn't mistake the
        // clearing for an edit.
        MarcaControl(i);
    }
}

// --- From the widgets to the record ------------------------------------------------------------------------------------

// Returns the place of the field that the control's content names; -1 if the content isn't
// a single field. pFicha gets the record.
int VCPVControlFormulario::GetCampoEscribible(VCMapObjeto const *pControl, VCClientFicha *&pFicha) const
{
    VCMapObjeto const *pCampo = GetMapCampoControl(pControl);
    // Is set even if the result is -1, and may then be null, so callers must test the result
    // before they use it.
    pFicha = GetFichaDelControl(pControl);
    return pCampo ? pFicha->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, pCampo->GetIdentificador()) : -1;
}

void VCPVControlFormulario::ControlToFicha(VCMapObjeto const *pControl, VCDato const &dato)
{
    VCFormula const &contenido = GetFormulaContenidoControl(pControl);
    // A static combo box with a content like "#ESTADOS.NAME" has the class of a path and would end
    // in the default branch, which writes nothing. Treated as a field, it stores the choice in the
    // pointer field.
    switch (EligePorNombreEstatico(pControl) ? VCFormula::eCampo : contenido.GetClase()) {
    case VCFormula::eCampo: {
        VCClientFicha *pFicha;
        const int nCampo = GetCampoEscribible(pControl, pFicha);
        if (nCampo >= 0 && dato.GetTipo() == VCDato::eTexto)
            pFicha->SetCampo(nCampo, dato.GetTexto());
        else if (nCampo >= 0)
            pFicha->SetCampo(nCampo, dato);
        break;
    }
    case VCFormula::eVariableGlobal:
        // Setting a global variable isn't reported as a change of the form's content, unlike a
        // field or a local variable.
        m_pProcesador->SetDatoGlobal(contenido.GetReferencias().value(0), dato);
        return;
    case VCFormula::eVariableLocal:
        if (m_pProcesador->m_pRunVariables)
            m_pProcesador->m_pRunVariables->SetDato(contenido.GetVariableLocal(), dato);
        break;
    default: return;
    }
    // While ControlesToFicha collects the controls, the flag takes the place of the signal, so
    // handlers don't run before the remaining controls have been read.
    if (m_bEnControlesToFicha)
        m_bContenidoCambiado = true;
    else
        emit contenidoChanged();
}

void VCPVControlFormulario::ControlToFicha(VCMapObjeto const *pControl, QImage const &imagen)
{
    VCClientFicha *pFicha;
    const int nCampo = GetCampoEscribible(pControl, pFicha);
    // A picture can go only into a field. With another content it is dropped without a signal.
    if (nCampo < 0)
        return;
    pFicha->SetCampo(nCampo, imagen);
    if (m_bEnControlesToFicha)
        m_bContenidoCambiado = true;
    else
        emit contenidoChanged();
}

void VCPVControlFormulario::RecogeControl(int nControl)
{
    if (auto pRecoge = Tipo(nControl).pRecoge)
        pRecoge(Control(nControl));
    // With the new reference, the next ControlesToFicha skips this control unless it is edited
    // again.
    MarcaControl(nControl);
}

void VCPVControlFormulario::ControlesToFicha()
{
    const auto visita = [this](auto recoge) {
        for (int i = 0; i < m_aControles.size(); i++)
            if (m_aControles[i] && m_aControles[i]->isEnabled() && m_aControles[i]->isVisible())
                recoge(i, Tipo(i));
    };
    // pTermina runs for all these controls before the first one is read, so the comparison below
    // sees the contents that it leaves behind.
    visita([this](int i, VCTipoControlFormulario const &tipo) {
        if (tipo.pTermina)
            tipo.pTermina(m_aControles[i]);
    });
    {
        const QScopedValueRollback<bool> recogiendo(m_bEnControlesToFicha, true);
        m_bContenidoCambiado = false;
        if (m_pFormularioPopup)
            m_pFormularioPopup->ControlesToFicha();
        visita([this](int i, VCTipoControlFormulario const &tipo) {
            if (!tipo.pContenido && tipo.pRecoge)
                tipo.pRecoge(Control(i));                 // containers: reads their pages
            else if (tipo.pRecoge && tipo.pContenido(m_aControles[i]) != m_aContenidos[i] && GetFormulaContenidoControl(GetMapControl(i)).EsEditable())
                RecogeControl(i);
        });
    }
    // Three edited fields give one signal. The flag is cleared first and m_bEnControlesToFicha is
    // already restored, so a handler may collect the controls again.
    if (std::exchange(m_bContenidoCambiado, false))
        emit contenidoChanged();
}

// --- Changes by the user -----------------------------------------------------------------------------------------------

void VCPVControlFormulario::onControlCambiado(int nControl, EAviso eAviso, QWidget *pWidget)
{
    // Ignores widgets that are being filled. value() gives null for an index outside the list.
    if (m_bEnFichaToControles || !m_aControles.value(nControl))
        return;
    // The calls below can run handlers that close the form or delete the widget, so both are
    // watched and tested again before they are used.
    const QPointer<VCPVControlFormulario> este(this);
    const QPointer<QWidget> vivo(pWidget);
    RecogeControl(nControl);
    if (!este)
        return;                                           // a handler has closed the form
    FichaToControles(nControl);
    if (!este || !vivo || eAviso == eSinAviso)
        return;
    // With eSinAviso the record and the other controls are up to date, but no ValueChanged
    // follows. Otherwise it is emitted at once, unless the control has the style for a delay and
    // the caller doesn't insist on eAlMomento.
    if (eAviso == eAlMomento || !GetMapControl(nControl)->TieneEstilo(VCMapObjeto::RetardoValueChanged)) {
        emit signalPVC(EMISignalEventoConnect::ValueChanged, pWidget);
        return;
    }
    if (!m_pTimerEdicionRetardada) {
        constexpr int nPausa = 500;                       // milliseconds
        m_pTimerEdicionRetardada = new QTimer(this);
        m_pTimerEdicionRetardada->setSingleShot(true);
        m_pTimerEdicionRetardada->setInterval(nPausa);
        connect(m_pTimerEdicionRetardada, &QTimer::timeout, this, &VCPVControlFormulario::AvisaEdicionPendiente);
    }
    m_pControlEdicionRetardada = pWidget;
    // Begins the pause anew. Example: with keys pressed at 0, 300 and 600 ms, the timer runs out
    // at 1100 ms and ValueChanged is emitted once.
    m_pTimerEdicionRetardada->start();
}

// Runs the delayed handlers of ValueChanged at once, also those of embedded forms. Must be called before the record is
// saved or left: handlers may compute values from what was typed.
void VCPVControlFormulario::AvisaEdicionPendiente()
{
    const QPointer<VCPVControlFormulario> este(this);
    // A handler of one embedded form may close this form, hence the test before each of the
    // others.
    for (VCPVControlFormulario *pHijo : GetFormulariosHijos())
        if (este)
            pHijo->AvisaEdicionPendiente();
    if (!este)
        return;
    if (m_pTimerEdicionRetardada)
        m_pTimerEdicionRetardada->stop();
    // Is taken out before the signal, so a handler that gets here again finds nothing pending and
    // doesn't repeat it.
    const QPointer<QWidget> pWidget = std::exchange(m_pControlEdicionRetardada, nullptr);
    if (pWidget)
        emit signalPVC(EMISignalEventoConnect::ValueChanged, pWidget);
}
