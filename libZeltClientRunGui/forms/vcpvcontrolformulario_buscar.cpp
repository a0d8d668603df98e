/*
 * Finds the controls of a form by number, identifier, widget or composite path. The number links
 * the lookups: it is the index of the widget in m_aControles and of its definition in the form's
 * object, so both must keep the same order. A failed search gives -1 or null.
 */
#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "controls/rutascontrol.h"
#include "shell/browsers/vabstractbrowser.h"
#include "vcpvcontrolformulario.h"
#include <QPushButton>

using Formulario = VCPVControlFormulario;

VCMapObjeto const *Formulario::GetMapControl(int nControl) const
{
    // The processor must exist here; LocalizaControl tests for it, this method doesn't.
    return ::GetControl(m_pProcesador->m_pMOMain, nControl);
}

int Formulario::LocalizaControl(VCIdentificadorPrimario const &id) const
{
    return m_pProcesador && m_pProcesador->m_pMOMain ? m_pProcesador->m_pMOMain->LocalizaIdObjeto(EMITipoMapObjeto::Control, id) : -1;
}

int Formulario::GetControlNumber(QObject const *pWidget) const
{
    for (int i = 0; pWidget && i < m_aControles.size(); i++) {
        auto *pBrowser = qobject_cast<VAbstractBrowser *>(m_aControles[i]);
        // A browser is also found by its inner widget. A null pWidget ends the loop at once and
        // gives -1.
        if (m_aControles[i] == pWidget || (pBrowser && pBrowser->GetWidget() == pWidget))
            return i;
    }
    return -1;
}

VCPVControl *Formulario::GetControlPVC(int nControl) const { return qobject_cast<VCPVControl *>(GetWidgetControl(nControl)); }

QPushButton *Formulario::GetFirstBotonCancelarActivo() const
{
    // "First" follows the control numbers, not the position on the screen.
    for (int i = 0; i < m_aControles.size(); i++) {
        auto *pBoton = qobject_cast<QPushButton *>(m_aControles[i]);
        if (!pBoton || !pBoton->isVisible() || !pBoton->isEnabled())
            continue;
        const EMIComandosControl eComando = GetComandoControl(GetMapControl(i));
        if (eComando == EMIComandosControl::Cancelar || eComando == EMIComandosControl::CancelarControlado)
            return pBoton;
    }
    return nullptr;
}

// --- Paths -------------------------------------------------------------------------------------------------------------

VCPVControl *Formulario::ResolverIdCompuestoControl(QString const &szIDCompuesto, VCIdentificadorPrimario &idUltimo)
{
    return ResolverRutaControl(this, szIDCompuesto, idUltimo);
}

QWidget *Formulario::GetControl(QString const &szIDCompuesto) { return GetControlDeRuta(this, szIDCompuesto); }
VCPVControl *Formulario::GetControlPVC(QString const &szIDCompuesto) { return GetControlPVCDeRuta(this, szIDCompuesto); }

Formulario *Formulario::GetFormularioScrollArea(QString const &szIDCompuesto)
{
    VCIdentificadorPrimario id;
    auto *pFormulario = qobject_cast<Formulario *>(ResolverIdCompuestoControl(szIDCompuesto, id));
    // An empty id means that the path ended at the form found. Otherwise the last identifier is
    // still open, and that form resolves it.
    return !pFormulario || id.IsEmpty() ? pFormulario : pFormulario->GetFormularioScrollArea(id);
}
