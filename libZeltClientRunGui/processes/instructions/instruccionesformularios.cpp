// Instructions that open dialogs: a form with a copy of the process's record, with a new master or with the selected record
// of a list; a locator; the image editor with a picture of the record.
#include "boxes/registry/vcmapestibador.h"
#include "dialogs/vcformulariodlg.h"
#include "editviews/image/vcimageeditordlg.h"
#include "forms/vcpvcontrolformulario.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcdato.h"
#include "processes/instructions/tablainstrucciones.h"
#include "processes/lanzador.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "records/vcclientficha.h"
#include "shell/windows/vcmainwindow.h"
#include <QApplication>

// Runs the instructions that put a modal dialog in front of the user and bring the answer back
// into the running process. The handlers follow one scheme: find the map object that the
// instruction refers to, check that the process works on a record or a list as needed, show the
// dialog, and then store a result or run the nested instructions. The three that open a form go
// through Muestra, which gives the dialog's processor the transaction of the main processor. A
// dialog owns the processor it shows, so whatever is taken from that processor is used while the
// dialog still exists.
static VCMapObjeto const *GetFormulario(VCMapObjeto const *pInstr, int n)
{
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, GetReferenciaInstruccion(pInstr, n));
}

// A process without a parent widget gets the main window instead, so that the dialog still has a
// window to belong to.
static QWidget *GetPadre(VCProcesador &proceso)
{
    QWidget *pPadre = proceso.GetProcesadorPrincipal()->m_pParentWidget;
    return pPadre ? pPadre : GetMainWindow();
}

// Shows the form in the dialog, which takes ownership of pFicha and uses the process's transaction. True: accepted.
static bool Muestra(VCProcesador &proceso, VCFormularioDlg &dialogo, VCProcesadorFichaClient *pFicha, VCMapObjeto const *pFormulario)
{
    const auto cursor = proceso.CursorNormal();
    // The form and the transaction are set before the dialog receives the processor, because
    // InitOrigenFicha() already works with it.
    pFicha->InitObjetoMain(pFormulario);
    pFicha->m_nTransaccion = proceso.GetProcesadorPrincipal()->m_nTransaccion;
    // If the dialog can't be initialised it isn't shown, and the caller gets the same false as
    // when the user cancels.
    return dialogo.InitOrigenFicha(pFicha) && dialogo.exec() == QDialog::Accepted;
}

static void AltaFichaMaestro(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    auto *pProceso = qobject_cast<VCProcesadorFichaClient *>(&proceso);
    VCMapObjeto const *pFormulario = GetFormulario(pInstr, 2);
    if (!pProceso || !pFormulario)
        return;
    VCClientFicha &ficha = *pProceso->GetClientFicha();
    // The field number is negative if the table has no such field. It is checked before the master
    // is requested and used again below to link the new record.
    const int nCampo = ficha.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, GetIdInstruccion(pInstr, 1));
    VCFicha const *pMaestro = nCampo >= 0 ? ficha.GetFichaMaestro(GetIdInstruccion(pInstr, 1)) : nullptr;
    if (!pMaestro)
        return;
    auto *pNuevo = new VCProcesadorFichaClient(static_cast<VCClientFicha const *>(pMaestro));
    VCClientFicha &nueva = *pNuevo->GetClientFicha();
    // The processor starts from the present master, passed as const; its contents are then
    // initialised so that the form begins with a new record.
    nueva.InitContenidos();
    // Declared at function level because it owns pNuevo and so the record behind nueva, which is
    // used until the nested instructions have finished.
    VCFormularioDlg dialogo(GetPadre(proceso));
    dialogo.GetFormulario()->m_bSubformularioEnDialogo = dialogo.GetFormulario()->m_bDeProceso = true;
    // The order matters: the record is added, and the transaction requested for it, only after the
    // user has accepted. If either step fails, the process's record keeps its master.
    if (!Muestra(proceso, dialogo, pNuevo, pFormulario) || !nueva.Agregar(proceso.ControlTransaccion()))
        return;
    // The link is made before the nested instructions run, so they already find the new master in
    // the process's record.
    ficha.SetMaestro(nCampo, &nueva);
    auto *pHijo = static_cast<VCProcesadorFichaClient *>(proceso.CrearSubProcesadorFicha(&nueva));
    pHijo->SetFichaDeTrabajo(&nueva);
    proceso.EjecutarSubProcesoEn(pHijo, pInstr);
}

static void PideFormulario(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    auto *pProceso = qobject_cast<VCProcesadorFichaClient *>(&proceso);
    VCMapObjeto const *pFormulario = GetFormulario(pInstr, 1);
    bool bOK = false;
    if (pProceso && pFormulario) {
        // The user edits a duplicate, so cancelling leaves the process's record as it was.
        auto *pCopia = static_cast<VCProcesadorFichaClient *>(proceso.DuplicarProcesador());
        VCFormularioDlg dialogo(GetPadre(proceso));
        dialogo.GetFormulario()->m_bSubformularioEnDialogo = dialogo.GetFormulario()->m_bDeProceso = true;
        bOK = Muestra(proceso, dialogo, pCopia, pFormulario);
        if (bOK) {
            // Must stay inside this block: pCopia belongs to dialogo and goes with it. The masters
            // are checked after the copy, since the accepted values can refer to other ones.
            proceso.GetFicha()->CopyFrom(pCopia->GetFicha());
            proceso.GetFicha()->CheckAllFichasMaestros();
        }
    }
    // Reached on every path, so a process without a record or a missing form also stores false.
    GuardaRetorno(proceso, pInstr, 2, bOK);
}

static void ModificaFichaSeleccionada(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    auto *pLista = qobject_cast<VCProcesadorListaClient *>(&proceso);
    VCMapObjeto const *pFormulario = GetFormulario(pInstr, 1);
    // A place of -1 means that no record is selected. As unsigned it becomes 4294967295, which
    // fails the comparison with the count below, so nDir stays 0 and no form opens.
    const unsigned int nLugar = pLista ? unsigned(pLista->GetPropietario()->m_nDirActual) : 0;
    const unsigned int nDir = pLista && nLugar < pLista->GetTabladir().GetCuenta() ? pLista->GetTabladir().GetDir(nLugar) : 0;
    bool bOK = false;
    if (pFormulario && nDir) {
        const unsigned int nTransaccion = proceso.ControlTransaccion();
        // Held by a unique_ptr because LockLeer() can throw; release() hands it to the dialog only
        // once the record has been read and locked.
        std::unique_ptr<VCProcesadorFichaClient> pFicha(static_cast<VCProcesadorFichaClient *>(pLista->CrearProcesadorFichaMismaTabla()));
        if (nTransaccion && pFicha->GetFicha()->LockLeer(nDir, nTransaccion)) {      // throws if the record is locked
            VCFormularioDlg dialogo(GetPadre(proceso));
            bOK = Muestra(proceso, dialogo, pFicha.release(), pFormulario);
        }
    }
    GuardaRetorno(proceso, pInstr, 2, bOK);
}

static void EjecutaLocalizador(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pLocalizador = GetEstibador()->GetObjeto(EMITipoMapObjeto::Localizador, GetReferenciaInstruccion(pInstr, 1));
    // A lambda limits the life of the cursor object to the search: it is gone before the nested
    // instructions run on the result.
    const auto localiza = [&] {
        const auto cursor = proceso.CursorNormal();
        bool bOK = false;
        return EjecutarObjetoLocalizador(pLocalizador, &proceso, bOK, GetPadre(proceso));
    };
    if (pLocalizador)
        proceso.EjecutarSubProcesoEn(localiza(), pInstr);
}

// Does nothing if the stored picture can't be loaded: the editor would begin with an empty one and replace it.
static void EditaDibujo(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCFicha *pFicha = qobject_cast<VCProcesadorFichaClient *>(&proceso) ? proceso.GetFicha() : nullptr;
    VCIdentificadorPrimario const &id = GetIdInstruccion(pInstr, 1);
    // Stays -1 if the process doesn't work on a record, which also protects the uses of pFicha in
    // the next condition.
    const int nCampo = pFicha ? pFicha->m_pRegistro->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, id) : -1;
    // The tests go from cheap to costly: a picture already in memory is used, an empty field needs
    // no loading, and only otherwise is the stored picture read.
    if (nCampo < 0 || (!pFicha->m_pRegistro->GetCampoObjeto(id) && !pFicha->m_pRegistro->IsEmpty(nCampo) && !pFicha->LoadCampoObjeto(id)))
        return;
    VCCampoObjeto const *pObjeto = pFicha->m_pRegistro->GetCampoObjeto(id);
    const auto cursor = proceso.CursorNormal();
    VCImageEditorDlg dialogo(QApplication::activeWindow());
    dialogo.SetImage(pObjeto ? pObjeto->GetImage() : QImage());
    dialogo.setWindowTitle(CalculaTextoOpcional(proceso, pInstr, 2, dialogo.windowTitle()));
    // An accepted but unchanged picture isn't written back, so the field isn't touched needlessly.
    if (dialogo.exec() == QDialog::Accepted && dialogo.IsImagenModified())
        pFicha->SetCampo(nCampo, dialogo.GetImage());
}

using C = EMIComandoInstruccion;
static const VCFilaInstruccion<VCProcesador> aFilasFormularios[] = {
    {C::AltaFichaMaestroConFormulario, AltaFichaMaestro},
    {C::EjecutarLocalizador, EjecutaLocalizador},
    {C::PedirFormulario, PideFormulario},
    {C::EditorDibujos, EditaDibujo},
    {C::ModificarFichaSeleccionadaConFormulario, ModificaFichaSeleccionada},
};
// A const object at namespace scope has internal linkage by default; this declaration makes it
// visible to tablaclient.cpp.
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesFormularios;
const VCFamiliaInstrucciones<VCProcesador> InstruccionesFormularios(aFilasFormularios);
