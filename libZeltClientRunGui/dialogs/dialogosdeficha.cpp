// The record forms that controls open as dialogs.
#include "controls/vcpvcontrol.h"
#include "forms/vcpvcontrolformulario.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorpropio.h"
#include "session/vcgestorsucursalesrun.h"
#include "vcformulariodlg.h"
#include <QScopeGuard>

// The caller owns the dialog. If this control has an open transaction, the form joins it, so that
// both work within the same one.
VCFormularioDlg *VCPVControl::CreateFormularioDlg(QWidget *pParent)
{
    auto *pDialogo = new VCFormularioDlg(pParent);
    if (GetTransaccion().EstaAbierta())
        pDialogo->GetFormulario()->UneTransaccion(GetTransaccion());
    return pDialogo;
}

VCPVControl::EResultadoFicha VCPVControl::ExecPVCFichaDlg(VCProcesadorFichaClient *pProcesador, bool *pbOtra, unsigned int *pnDir)
{
    // The dialog can be destroyed while exec runs its event loop, for example along with its
    // parent. The QPointer then becomes null, which is checked before Cierra, and the deferred
    // delete of a null pointer does nothing.
    const QPointer<VCFichaDlg> pDialogo(VCFichaDlg::Crea(pProcesador->m_pMOMain, GetParentDeFormularios()));
    if (!pDialogo) {
        // No dialog exists to take the processor, so it is released here.
        VCSueltaProcesador()(pProcesador);
        return eFichaIgual;
    }
    const auto borra = qScopeGuard([&pDialogo] { delete pDialogo; });
    VCPVControlFicha *pControl = pDialogo->GetControl();
    if (GetTransaccion().EstaAbierta())
        pControl->UneTransaccion(GetTransaccion());
    // Read before the dialog runs, so that MuestraEfectos has the earlier value to start from.
    const quint32 nEfectos = GetGestorSucursalesRun()->GetEfectos();
    if (!pDialogo->InitOrigenFicha(pProcesador) || pDialogo->exec() != QDialog::Accepted || !pDialogo || !pDialogo->Cierra())
        return eFichaIgual;
    MuestraEfectos(nEfectos);
    if (pnDir)                                            // a new record
        AnotaFila(pControl->GetMapTabla(), *pnDir = pControl->GetDir());
    // On the early returns above, neither output parameter is written.
    if (pbOtra)
        *pbOtra = pControl->m_bAceptadoSinCerrar;
    if (pDialogo->m_bFichaEliminada)
        return eFichaBorrada;
    // A QML form doesn't report whether it has changed the record, so the record counts as saved.
    auto const *pFormulario = qobject_cast<VCPVControlFormulario *>(pControl);
    return pbOtra || !pFormulario || pFormulario->m_bFichaModificada ? eFichaGuardada : eFichaIgual;
}
