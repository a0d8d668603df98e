// The commands of a list: for the active panel, else for the list that all panels come from.
#include "vcpvcontrolmultipanel.h"

// Returns whether a panel was active, not whether the command did anything. The callers take false
// as the sign to run the list's own version, so the command runs in one place and not in both. A
// call through a pointer to a virtual method still reaches the override of the panel's class.
bool VCPVControlMultiPanel::PasaAlPanel(void (VCPVControl::*pComando)())
{
    // Read once, before the command runs, because the command could change which panel is active.
    VCPVControl *pPanel = GetPVCPanelActivo();
    if (pPanel)
        (pPanel->*pComando)();
    return pPanel;
}

void VCPVControlMultiPanel::onInvertirOrden()
{
    if (!PasaAlPanel(&VCPVControl::onInvertirOrden))
        VCPVControlLista::onInvertirOrden();
}

void VCPVControlMultiPanel::onFiltrar()
{
    if (!PasaAlPanel(&VCPVControl::onFiltrar))
        VCPVControlLista::onFiltrar();
}

void VCPVControlMultiPanel::onOrdenar()
{
    if (!PasaAlPanel(&VCPVControl::onOrdenar))
        VCPVControlLista::onOrdenar();
}

void VCPVControlMultiPanel::onQuitar()
{
    // The order of the tests matters: the question about an open edit is only put when no panel
    // took the command and there is a current record to remove. The answer eSigue leaves the list
    // as it is.
    if (!PasaAlPanel(&VCPVControl::onQuitar) && GetDirActual() && TerminaEdicion(ePregunta) != eSigue)
        VCPVControlLista::onQuitar();
}

void VCPVControlMultiPanel::onModificarCampo()
{
    if (!PasaAlPanel(&VCPVControl::onModificarCampo))
        VCPVControlLista::onModificarCampo();
}

void VCPVControlMultiPanel::onModificarCampoSi()
{
    if (!PasaAlPanel(&VCPVControl::onModificarCampoSi))
        VCPVControlLista::onModificarCampoSi();
}

// There is no second choice here: without an active panel nothing is copied.
void VCPVControlMultiPanel::onCopy() { PasaAlPanel(&VCPVControl::onCopy); }

void VCPVControlMultiPanel::AddDir(unsigned int nDir)
{
    // A record that is already in the list is left alone, without asking about the open edit.
    if (GetPosicion(nDir) == SinPosicion && TerminaEdicion(ePregunta) != eSigue)
        VCPVControlLista::AddDir(nDir);
}

// --- Of the active panel alone -----------------------------------------------------------------------------------------

bool VCPVControlMultiPanel::Permite(EFormulario eFormulario) const { return GetListaActiva() && GetListaActiva()->Permite(eFormulario); }
bool VCPVControlMultiPanel::onFormularioAlta() { return GetPVCPanelActivo() && GetPVCPanelActivo()->onFormularioAlta(); }
bool VCPVControlMultiPanel::onFormularioBaja() { return GetPVCPanelActivo() && GetPVCPanelActivo()->onFormularioBaja(); }
bool VCPVControlMultiPanel::onFormularioModificacion() { return GetPVCPanelActivo() && GetPVCPanelActivo()->onFormularioModificacion(); }

bool VCPVControlMultiPanel::GetMultiSeleccion(VCTabladir *pTabladir)
{
    // Without an active list the result is false and pTabladir isn't touched.
    return GetListaActiva() && GetListaActiva()->GetMultiSeleccion(pTabladir);
}

void VCPVControlMultiPanel::ClearMultiSeleccion()
{
    if (VCPVControlLista *pLista = GetListaActiva())
        pLista->ClearMultiSeleccion();
}

void VCPVControlMultiPanel::AddToMultiSeleccion(unsigned int nDir)
{
    if (VCPVControlLista *pLista = GetListaActiva())
        pLista->AddToMultiSeleccion(nDir);
}

void VCPVControlMultiPanel::RemoveFromMultiSeleccion(unsigned int nDir)
{
    if (VCPVControlLista *pLista = GetListaActiva())
        pLista->RemoveFromMultiSeleccion(nDir);
}
