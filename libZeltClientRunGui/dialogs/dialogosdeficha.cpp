// The record forms that controls open as dialogs.
#include "controls/vcpvcontrol.h"
#include "forms/vcpvcontrolformulario.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorpropio.h"
#include "vcformulariodlg.h"
#include <QScopeGuard>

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
    if (!pDialogo->InitOrigenFicha(pProcesador) || pDialogo->exec() != QDialog::Accepted || !pDialogo || !pDialogo->Cierra())
        return eFichaIgual;
    VCPVControlFormulario *pFormulario = pDialogo->GetFormulario();
    if (pnDir)
        *pnDir = pFormulario->GetDir();
    if (pbOtra)
        *pbOtra = pFormulario->m_bAceptadoSinCerrar;
    if (pDialogo->m_bFichaEliminada)
        return eFichaBorrada;
    return pbOtra || pFormulario->m_bFichaModificada ? eFichaGuardada : eFichaIgual;
}
