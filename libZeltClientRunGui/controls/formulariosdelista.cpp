// Record forms of lists: show, add, change and delete records.
#include "catalogue/forms/fichaextension.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/codigos.h"
#include "records/vcclientficha.h"
#include "session/vcgestorsucursalesrun.h"
#include "records/vcmainsucursalrundata.h"
#include "session/vcmotivofallo.h"
#include "shell/vcmainwindowdezazodaz.h"
#include "forms/vcpvcontrolficha.h"
#include "vcpvcontrollista.h"
#include <QModelIndex>

// A record form opens as a view of the main window only if all of this holds: the form doesn't
// insist on a dialog, this control isn't in one itself, no transaction is running, and the main
// window is of the class that has such views. In all other cases the callers use a modal dialog.
bool VCPVControl::AbreFichaEnVista(VCMapObjeto const *pFormulario) const
{
    return !GetSiempreCuadroDeDialogo(pFormulario) && !EstaEnCuadroDialogo() && !GetTransaccionEnCurso()
        && qobject_cast<VCMainWindowDezAzodaz *>(GetMainWindow());
}

// The cast is unchecked, so call this only after AbreFichaEnVista() has returned true, which tests
// the class of the window.
static VCMainWindowDezAzodaz *Ventana() { return static_cast<VCMainWindowDezAzodaz *>(GetMainWindow()); }

void VCPVControlLista::SetFormularios(VCIdentificadorTotal const &alta, VCIdentificadorTotal const &modificacion, VCIdentificadorTotal const &baja,
                                      int nOpciones)
{
    m_formularios[eAlta] = alta;
    m_formularios[eModificacion] = modificacion;
    m_formularios[eBaja] = baja;
    m_nOpcionesFormularios = nOpciones;
}

void VCPVControlLista::CedeFormularios()
{
    m_bFormulariosDelAnfitrion = true;
    ActualizaMenus();
}

bool VCPVControlLista::Permite(EFormulario eFormulario) const
{
    // An operation is allowed if its form exists. An identifier without a map object therefore
    // switches it off.
    return m_formularios[eFormulario].GetMapObjeto();
}

// Creates the processor for a record form, with this record; nDir 0: a new one. Null if there is no such form, if the
// record can't be read, or if AseguraBloqueo() returns false.
std::unique_ptr<VCProcesadorFichaClient> VCPVControlLista::CreaProcesadorFormulario(EFormulario eFormulario, unsigned int nDir)
{
    VCMapObjeto const *pFormulario = m_formularios[eFormulario].GetMapObjeto();
    if (!pFormulario || !AseguraBloqueo())
        return nullptr;
    std::unique_ptr<VCProcesadorFichaClient> pFicha(static_cast<VCProcesadorFichaClient *>(GetLista()->CrearProcesadorFichaMismaTabla()));
    pFicha->InitObjetoMain(pFormulario);
    pFicha->m_bParaEliminar = eFormulario == eBaja;
    // A new record has nothing to read and just gets its initial contents.
    if (!nDir) {
        pFicha->GetFicha()->InitContenidos();
        return pFicha;
    }
    auto &ficha = *static_cast<VCClientFicha *>(pFicha->GetFicha());
    if (ficha.GetSucursal())                              // gets what other users have just saved
        GetGestorSucursalesRun()->PreguntaCambios(ficha.GetSucursal());
    if (ficha.Leer(nDir))
        return pFicha;
    // Only a missing record is reported here and taken out of the list. After any other read error
    // the caller simply gets null.
    if (ficha.GetResultado().GetClase() == VCResultado::NoHay) {             // deleted by another user; its row is blank
        GetGestorMensajes()->Send(VCMotivoFallo::GetTexto(eFichaNoExiste), VCGestorMensajes::Aviso, 0);
        onFichaBorrada(nDir);
    }
    return nullptr;
}

bool VCPVControlLista::onFormularioModificacion()
{
    // If a view inside this control is active, the command is meant for that one, and the base
    // class passes it on.
    return GetPVCActivo() != this ? VCPVControl::onFormularioModificacion() : ModificaConFormulario(GetDirActual());
}

bool VCPVControlLista::onFormularioBaja()
{
    if (GetPVCActivo() != this)
        return VCPVControl::onFormularioBaja();
    const unsigned int nDir = GetDirActual();
    // False also covers a form that was opened as a view: nothing has been deleted yet at that
    // point, so the row must stay.
    if (!BorraConFormulario(nDir, QModelIndex()))
        return false;
    onFichaBorrada(nDir);
    return true;
}

bool VCPVControlLista::onFormularioAlta()
{
    if (GetPVCActivo() != this)
        return VCPVControl::onFormularioAlta();
    const QPointer<VCPVControl> este(this);
    // Unfinished edits in the rows come first. If they can't be completed, no new record is begun.
    if (TerminaEdicion(eFilas) == eSigue || !este)
        return false;
    // Sent before FormulariosCedidos() is tested, so receivers of the signal learn of the request
    // even if this list opens no form itself.
    emit doInsert();
    if (!este || FormulariosCedidos())
        return false;
    bool bCambios = false;
    // Each round adds one record. bOtra is cleared at the start and set again by the dialog if the
    // user wants another one. Saving two records with that request after the first gives two
    // rounds and two calls of onFichaAgregada().
    for (bool bOtra = true; bOtra && este;) {
        bOtra = false;
        auto pFicha = CreaProcesadorFormulario(eAlta, 0);
        if (!pFicha || !InducirMaestrosTo(pFicha->GetFicha(), false))
            break;
        if (AbreFichaEnVista(pFicha->m_pMOMain)) {
            // The view runs on its own and takes the processor, so the loop ends here. The result
            // doesn't count this record, which isn't saved yet.
            Ventana()->addNewViewFormularioAlta(pFicha.release(), this);
            break;
        }
        unsigned int nDir = 0;
        // The continue goes to the loop condition, so a form closed without saving still leads to
        // another round if bOtra was set.
        if (ExecPVCFichaDlg(pFicha.release(), &bOtra, &nDir) != eFichaGuardada || !este)
            continue;
        onFichaAgregada(nDir);
        bCambios = true;
    }
    return bCambios;
}

bool VCPVControlLista::ModificaConFormulario(unsigned int nDir)
{
    if (!nDir || FormulariosCedidos() || TerminaEdicion(eFilas) == eSigue)
        return false;
    // A second form would find the record locked.
    if (VCPVControlFicha *pAbierta = GetPVControlPrincipal()->BuscaQuienBloquea(GetLista()->GetMapTabla(), nDir)) {
        pAbierta->setFocus(Qt::OtherFocusReason);
        return false;
    }
    auto pFicha = CreaProcesadorFormulario(eModificacion, nDir);
    if (!pFicha)
        return false;
    // Has to be found out before the dialog: it takes the processor with the record, and the user
    // may assign the record to another master there.
    const bool bDelMaestro = EsDelMaestro(*pFicha->GetFicha());
    if (AbreFichaEnVista(pFicha->m_pMOMain)) {
        Ventana()->addNewViewFormularioModificacion(pFicha.release(), this);
        return false;
    }
    const QPointer<VCPVControl> este(this);
    const EResultadoFicha eResultado = ExecPVCFichaDlg(pFicha.release());
    // An unchanged record needs no update of the list, so this counts as no change.
    if (!este || eResultado == eFichaIgual)
        return false;
    AnotaFila(GetMapTabla(), nDir, false);
    if (eResultado == eFichaBorrada)
        onFichaBorrada(nDir);
    else
        FichaCambiada(nDir, bDelMaestro);
    return true;
}

void VCPVControlLista::FichaCambiada(unsigned int nDir, bool bDelMaestro)
{
    const QPointer<VCPVControl> este(this);
    onFichaModificada(nDir);
    if (!este || !bDelMaestro)
        return;
    // A separate record object is used for reading, so the list's own one keeps its contents.
    VCClientFicha ficha(*static_cast<VCProcesadorListaClient *>(GetLista())->GetClientFicha());
    // The record belonged to the current master before the edit and no longer does, so the list
    // has to be built again without it. If it can't be read, the list stays as it is.
    if (ficha.Leer(nDir) && !EsDelMaestro(ficha))
        RecalculaDesdeMaestro();
}

bool VCPVControlLista::BorraConFormulario(unsigned int nDir, QModelIndex const &index)
{
    const QPointer<VCPVControl> este(this);
    if (TerminaEdicion(eFilas) == eSigue || !este)
        return false;
    // Sent even if nDir is 0 or the forms are ceded, because those tests come after it. The
    // handler may delete the control.
    if (m_nOpcionesFormularios & eAvisaBaja)
        emit doDelete(index);
    if (!este || !nDir || FormulariosCedidos())
        return false;
    auto pFicha = CreaProcesadorFormulario(eBaja, nDir);
    if (!pFicha)
        return false;
    if (EsMultiSeleccion())
        SelectDir(nDir);                                  // shows the user which of the selected records will be deleted
    if (AbreFichaEnVista(pFicha->m_pMOMain)) {
        Ventana()->addNewViewFormularioBaja(pFicha.release(), this);
        return false;
    }
    if (ExecPVCFichaDlg(pFicha.release()) != eFichaBorrada || !este)
        return false;
    // The row is noted as changed here, but removing it from the list is left to the caller, as
    // onFormularioBaja() does.
    AnotaFila(GetMapTabla(), nDir, false);
    return true;
}
