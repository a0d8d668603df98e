/*
 * Opens the modal dialog that suits a processor and reports whether the user accepted it.
 * LanzarObjetoPVC sends lists to a grid or list dialog and forms to a form dialog, and turns down
 * other objects. The VCPVControl methods open a record form on behalf of a control and translate
 * its outcome into an EResultadoFicha.
 */
#include "catalogue/genericos.h"
#include "controls/vcpvcontrol.h"
#include "forms/vcpvcontrolformulario.h"
#include "grids/vcrejilladlg.h"
#include "model/vcmapobjeto.h"
#include "processes/lanzador.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "shell/windows/vcmainwindow.h"
#include "vcformulariodlg.h"
#include "vclistadlg.h"
#include <QScopeGuard>

// Takes the dialog as a temporary, which lives until the caller's full expression ends and so
// outlasts exec.
template <typename Dialogo> static bool Ejecuta(Dialogo &&dialogo, VCProcesadorListaClient *pLista)
{
    return dialogo.Init(pLista) && dialogo.exec() == QDialog::Accepted;
}

bool LanzarObjetoPVC(VCProcesador *pProcesador, QWidget *pParent)
{
    if (!pParent && GetMainWindow() && GetMainWindow()->isVisible())
        pParent = GetMainWindow();
    // Lists are tested first, so they never reach the check for a form. A list without a main
    // object gets the plain list dialog.
    if (auto *pLista = qobject_cast<VCProcesadorListaClient *>(pProcesador)) {
        const bool bRejilla = pLista->m_pMOMain && pLista->m_pMOMain->GetTipo() == EMITipoMapObjeto::Rejilla;
        return bRejilla ? Ejecuta(VCRejillaDlg(pParent, false), pLista) : Ejecuta(VCListaDlg(pParent), pLista);
    }
    if (!pProcesador->m_pMOMain || pProcesador->m_pMOMain->GetTipo() != EMITipoMapObjeto::Formulario) {
        const VCProcesadorPropio<VCProcesador> fuera(pProcesador);
        if (pProcesador->m_pMOMain)
            AvisaNoOfrecido(pProcesador->m_pMOMain);
        return false;
    }
    VCFormularioDlg dialogo(pParent);
    auto *pFicha = qobject_cast<VCProcesadorFichaClient *>(pProcesador);
    // The cast is unchecked: a form processor that is neither a list nor a record must be a
    // VCProcesadorSinOrigenClient.
    const bool bOK = pFicha ? dialogo.InitOrigenFicha(pFicha) : dialogo.InitSinOrigen(static_cast<VCProcesadorSinOrigenClient *>(pProcesador));
    return bOK && dialogo.exec() == QDialog::Accepted && dialogo.Cierra();
}

// --- Record forms that controls open -----------------------------------------------------------------------------------

VCFormularioDlg *VCPVControl::CreateFormularioDlg(QWidget *pParent)
{
    auto *pDialogo = new VCFormularioDlg(pParent);
    if (GetTransaccion().EstaAbierta())
        pDialogo->GetFormulario()->UneTransaccion(GetTransaccion());
    return pDialogo;
}

VCPVControl::EResultadoFicha VCPVControl::ExecPVCFichaDlg(VCProcesadorFichaClient *pProcesador, bool *pbOtra, unsigned int *pnDir)
{
    if (!pProcesador->m_pMOMain || pProcesador->m_pMOMain->GetTipo() != EMITipoMapObjeto::Formulario) {
        const VCProcesadorPropio<VCProcesador> fuera(pProcesador);
        return eFichaIgual;
    }
    const QPointer<VCFormularioDlg> pDialogo(CreateFormularioDlg());
    const auto borra = qScopeGuard([&pDialogo] { delete pDialogo; });
    // The order matters: exec can outlive the dialog, so the pointer is tested again before
    // Cierra, and Cierra runs only after acceptance.
    if (!pDialogo->InitOrigenFicha(pProcesador) || pDialogo->exec() != QDialog::Accepted || !pDialogo || !pDialogo->Cierra())
        return eFichaIgual;
    VCPVControlFormulario *pFormulario = pDialogo->GetFormulario();
    if (pnDir)
        *pnDir = pFormulario->GetDir();
    if (pbOtra)
        *pbOtra = pFormulario->m_bAceptadoSinCerrar;
    if (pDialogo->m_bFichaEliminada)
        return eFichaBorrada;
    // A caller that passes pbOtra gets eFichaGuardada even for an unmodified record; without it,
    // the same record gives eFichaIgual. Deletion has already taken precedence over both.
    return pbOtra || pFormulario->m_bFichaModificada ? eFichaGuardada : eFichaIgual;
}
