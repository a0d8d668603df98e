/*
 * Puts a form control into a dialog and ties the two together: the form's signals end the dialog,
 * and closing the dialog ends the edit in the form. The Init functions hand the form its data and
 * go through Termina, which calls PonVentana if that succeeded. The derived class therefore finds
 * an initialized form when it sets up the window.
 */
#include "vcfichadlg.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "shell/vcgestorrecursos.h"
#include "vcformulariodlg.h"
#include "vcformularioqmldlg.h"
#include <QVBoxLayout>

VCFichaDlg::VCFichaDlg(VCPVControlFicha *pControl, QWidget *pParent)
    : VCPVCDlg(pParent)
{
    QString szIcono;
    VCMapObjeto::GetMapInfoMimeSourceIcos(EMITipoMapObjeto::Formulario, szIcono, 0);
    setWindowIcon(QIcon(szIcono));
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setSpacing(0);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(pControl);
    pControl->setFrameShape(QFrame::NoFrame);
    m_pPVC = pControl;
    setFocusProxy(pControl);
    VCEsperaServidor::ConectaDespues(pControl, &VCPVControlFicha::aceptado, this, [this] { accept(); });
    // Uses done() because reject() is overridden here and would end the edit a second time,
    // although the form has already been cancelled.
    VCEsperaServidor::ConectaDespues(pControl, &VCPVControlFicha::cancelado, this, [this] {
        Cierra();
        done(Rejected);
    });
    connect(pControl, &VCPVControlFicha::signalEliminado, this, [this] { m_bFichaEliminada = true; });
}

VCFichaDlg *VCFichaDlg::Crea(VCMapObjeto const *pFormulario, QWidget *pParent)
{
    if (pFormulario && pFormulario->GetTipo() == EMITipoMapObjeto::Formulario)
        return new VCFormularioDlg(pParent);
    if (pFormulario && pFormulario->GetTipo() == EMITipoMapObjeto::FormularioQML)
        return new VCFormularioQMLDlg(pParent);
    return nullptr;
}

VCPVControlFicha *VCFichaDlg::GetControl() const { return static_cast<VCPVControlFicha *>(m_pPVC); }

void VCFichaDlg::UneTransaccionDe(VCProcesador *pProcesador)
{
    // Runs before the form's own Init, so that the form already works in the shared transaction
    // there. Number 0 means that there is none to share, and a form with a transaction in progress
    // keeps it.
    const unsigned int nTransaccion = pProcesador->GetProcesadorPrincipal()->m_nTransaccion;
    if (nTransaccion && !m_pPVC->GetTransaccionEnCurso())
        m_pPVC->UneTransaccion(VCTransaccion(nTransaccion));
}

bool VCFichaDlg::InitSinOrigen(VCMainSucursalRun *pSucursal, VCMapObjeto const *pFormulario)
{
    return Termina(GetControl()->InitSinOrigen(pSucursal, pFormulario));
}

bool VCFichaDlg::InitSinOrigen(VCProcesadorSinOrigenClient *pProcesador)
{
    UneTransaccionDe(pProcesador);
    return Termina(GetControl()->InitSinOrigen(pProcesador));
}

bool VCFichaDlg::InitOrigenFicha(VCProcesadorFichaClient *pProcesador)
{
    UneTransaccionDe(pProcesador);
    return Termina(GetControl()->InitOrigenFicha(pProcesador));
}

bool VCFichaDlg::Termina(bool bOK)
{
    if (bOK)
        PonVentana();
    return bOK;
}

void VCFichaDlg::setVisible(bool bVisible)
{
    VCPVCDlg::setVisible(bVisible);
    if (!bVisible)
        return;
    // If a field of the form already has the focus, its text is selected, so that typing replaces
    // it. Otherwise the dialog takes the focus, which the focus proxy passes on to the form.
    if (focusWidget() && focusWidget() != this)
        selectAllText(focusWidget());
    else
        setFocus(Qt::OtherFocusReason);
}

void VCFichaDlg::reject()
{
    // The window stays open on eSigue. On eGuardado the dialog ends as accepted, so the caller
    // gets the same result as when the user accepts the form itself.
    const VCPVControl::ETrasFin eFinal = GetControl()->TerminaEdicion(VCPVControl::ePregunta);
    if (eFinal == VCPVControl::eSigue)
        return;
    if (eFinal == VCPVControl::eGuardado) {
        accept();
        return;
    }
    Cierra();
    VCPVCDlg::reject();
}

bool VCFichaDlg::Cierra() { return GetControl()->SueltaFichas(); }
