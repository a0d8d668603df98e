// Instructions for selecting a record in a grid, and for the record that is being edited there.
#include "boxes/registry/vcmapestibador.h"
#include "controls/widgetsproceso.h"
#include "controls/grids/advanced/vcpvcontroltitangrid.h"
#include "controls/grids/advanced/vctitangridmodel.h"
#include "controls/grids/vcpvcontrolrejilla.h"
#include "controls/grids/vcrejilladlg.h"
#include "controls/grids/vcrejillamodel.h"
#include "model/values/vcdato.h"
#include "processes/instructions/tablainstrucciones.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vctabladir.h"
#include "records/vcclientficha.h"
#include "shell/windows/vcmainwindow.h"

// Shows the grid in a dialog and returns the number of the selected record in nDir. False: the user hasn't accepted.
static bool Elige(VCProcesadorListaClient &lista, VCMapObjeto const *pRejilla, unsigned int &nDir)
{
    const auto cursor = lista.CursorNormal();
    // The grid becomes the main object of a duplicate, so the running list keeps its own.
    auto *pDuplicada = static_cast<VCProcesadorListaClient *>(lista.DuplicarProcesador());
    pDuplicada->InitObjetoMain(pRejilla);
    VCRejillaDlg dialogo(lista.GetProcesadorPrincipal()->m_pParentWidget, true);
    // A dialog with a parent inherits its style sheet in Qt; one without a parent has to be given
    // that of the main window.
    if (!dialogo.parentWidget() && GetMainWindow())
        dialogo.setStyleSheet(GetMainWindow()->styleSheet());
    if (!dialogo.Init(pDuplicada) || dialogo.exec() != QDialog::Accepted)
        return false;
    // Read while the dialog still exists. It can be 0 if the user accepts without a record, which
    // the caller allows for.
    nDir = static_cast<VCPVControlLista *>(dialogo.GetPVC())->GetDirActual();
    return true;
}

static void SeleccionaFichaDeLista(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    auto *pLista = qobject_cast<VCProcesadorListaClient *>(&proceso);
    VCMapObjeto const *pRejilla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Rejilla, GetReferenciaInstruccion(pInstr, 1));
    unsigned int nDir = 0;
    const bool bElegida = pLista && pRejilla && Elige(*pLista, pRejilla, nDir);
    if (bElegida) {
        // The place is looked up in the process's own list, which needn't contain the record
        // chosen in the duplicate; then it is NoEsta.
        const unsigned int nLugar = nDir ? pLista->GetPropietario()->m_pTabladir->LocalizarDir(nDir) : VCTabladir::NoEsta;
        // Owns the processor until release(), so it is destroyed if the record can't be read, and
        // the nested instructions are then skipped.
        VCProcesadorDestroyer pFicha(nDir ? pLista->CrearSubProcesadorFichaMismaTabla() : nullptr);
        if (pFicha && pFicha->GetFicha()->Leer(nDir))
            proceso.EjecutarSubProcesoEn(pFicha.release(), pInstr);
        // Set after the nested instructions, which therefore still see the former place in the
        // list.
        pLista->GetPropietario()->m_nDirActual = int(nLugar);            // NoEsta becomes -1: none
    }
    // Says whether the user accepted the dialog, not whether a record could be read.
    GuardaRetorno(proceso, pInstr, 2, bElegida);
}

// Returns the model of a grid of either kind; null for other controls.
static VCModeloDeCeldas *GetModeloDeRejilla(VCPVControl *pControl)
{
    if (auto const *pAvanzada = qobject_cast<VCPVControlTitanGrid *>(pControl))
        return pAvanzada->GetModelo();
    auto const *pRejilla = qobject_cast<VCPVControlRejilla *>(pControl);
    return pRejilla ? pRejilla->GetModelo() : nullptr;
}

static void ObtieneFichaEdicion(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    // The nested instructions can close the grid and destroy its model, so the pointer is guarded
    // and tested again after they have run.
    const QPointer<VCModeloDeCeldas> pModelo(GetModeloDeRejilla(ProcesadorClient_GetPVC(&proceso, pInstr)));
    VCClientFicha *pFicha = pModelo ? pModelo->GetFichaEdicion() : nullptr;
    if (!pFicha)
        return;
    auto *pProcesador = new VCProcesadorFichaClient(pFicha);
    // The nested instructions work on the grid's edited record itself, not on a copy. That is why
    // the model is told of the change afterwards.
    pProcesador->SetFichaDeTrabajo(pFicha);
    pProcesador->InitObjetoMain(nullptr);
    proceso.EjecutarSubProcesoEn(pProcesador, pInstr);
    if (pModelo)
        pModelo->onDataChangedFichaEdicion();
}

using C = EMIComandoInstruccion;
static const VCFilaInstruccion<VCProcesador> aFilasRejilla[] = {
    {C::SeleccionarFichaDeLista, SeleccionaFichaDeLista},
    {C::InterfazObtenerFichaEdicionRejilla, ObtieneFichaEdicion},
};
// Gives the const object external linkage, which the table of the client needs.
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesRejilla;
const VCFamiliaInstrucciones<VCProcesador> InstruccionesRejilla(aFilasRejilla);
