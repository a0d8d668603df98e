#include "vcformulariodlg.h"
#include "catalogue/forms/formulario.h"
#include "forms/vcpvcontrolformulario.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "shell/vcgestorrecursos.h"
#include <QScreen>
#include <QVBoxLayout>

VCFormularioDlg::VCFormularioDlg(QWidget *pParent)
    : VCPVCDlg(pParent)
    , m_pFormulario(new VCPVControlFormulario(this))
{
    QString szIcono;
    VCMapObjeto::GetMapInfoMimeSourceIcos(EMITipoMapObjeto::Formulario, szIcono, 0);
    setWindowIcon(QIcon(szIcono));
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setSpacing(0);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(m_pFormulario);
    m_pFormulario->setFrameShape(QFrame::NoFrame);
    m_pPVC = m_pFormulario;
    setFocusProxy(m_pFormulario);
    connect(m_pFormulario, &VCPVControlFormulario::aceptado, this, &QDialog::accept, Qt::QueuedConnection);
    connect(m_pFormulario, &VCPVControlFormulario::cancelado, this, [this] {
        m_pFormulario->SueltaFicha();
        done(Rejected);
    }, Qt::QueuedConnection);
    connect(m_pFormulario, &VCPVControlFormulario::fichaAgregada, this, [this] { SetTiTuloIconoMarco(m_pFormulario->GetObjetoMain()); });
    connect(m_pFormulario, &VCPVControlFormulario::signalEliminado, this, [this] { m_bFichaEliminada = true; });
}

static void Une(VCPVControlFormulario *pFormulario, VCProcesador *pProcesador)
{
    const unsigned int nTransaccion = pProcesador->GetProcesadorPrincipal()->m_nTransaccion;
    if (nTransaccion && !pFormulario->GetTransaccionEnCurso())
        pFormulario->UneTransaccion(VCTransaccion(nTransaccion));
}

bool VCFormularioDlg::InitSinOrigen(VCMainSucursalRun *pSucursal, VCMapObjeto const *pFormulario)
{
    return Termina(pFormulario, m_pFormulario->InitSinOrigen(pSucursal, pFormulario));
}

bool VCFormularioDlg::InitSinOrigen(VCProcesadorSinOrigenClient *pProcesador)
{
    VCMapObjeto const *pFormulario = pProcesador->m_pMOMain;
    Une(m_pFormulario, pProcesador);
    return Termina(pFormulario, m_pFormulario->InitSinOrigen(pProcesador));
}

bool VCFormularioDlg::InitOrigenFicha(VCProcesadorFichaClient *pProcesador)
{
    VCMapObjeto const *pFormulario = pProcesador->m_pMOMain;
    Une(m_pFormulario, pProcesador);
    return Termina(pFormulario, m_pFormulario->InitOrigenFicha(pProcesador));
}

bool VCFormularioDlg::InitSubFormulario(VCMapObjeto const *pFormulario, VCProcesador *pProcesador)
{
    m_pFormulario->m_bSubformularioEnDialogo = true;
    return Termina(pFormulario, m_pFormulario->InitSubFormulario(pFormulario, pProcesador));
}

bool VCFormularioDlg::Termina(VCMapObjeto const *pFormulario, bool bOK)
{
    if (!bOK)
        return false;
    SetStyleHints(pFormulario);
    SetTiTuloIconoMarco(pFormulario);
    AjustaPosicion();
    return true;
}

void VCFormularioDlg::SetTiTuloIconoMarco(VCMapObjeto const *pFormulario)
{
    VCFormula const &titulo = GetTituloOpcionalFormulario(pFormulario);
    setWindowTitle(titulo.IsEmpty() ? pFormulario->GetNombre() : m_pFormulario->GetProcesadorInterno()->CalcularFormula(titulo).GetTexto());
    QIcon icono = windowIcon();
    GetIconoFormulario(pFormulario, icono);
    setWindowIcon(icono);
}

// Over a visible parent Qt centres it by itself.
void VCFormularioDlg::AjustaPosicion()
{
    QWidget *pVisible = parentWidget();
    while (pVisible && !pVisible->isVisible())
        pVisible = pVisible->parentWidget();
    adjustSize();
    if (pVisible && pVisible == parentWidget())
        return;
    const QRect zona = pVisible ? QRect(pVisible->mapToGlobal(QPoint()), pVisible->size()) : screen()->availableGeometry();
    move(zona.center() - rect().center());
}

void VCFormularioDlg::setVisible(bool bVisible)
{
    VCPVCDlg::setVisible(bVisible);
    if (!bVisible)
        return;
    if (focusWidget() && focusWidget() != this)
        selectAllText(focusWidget());
    else
        setFocus(Qt::OtherFocusReason);
}

void VCFormularioDlg::reject()
{
    if (!m_pFormulario->PuedeCerrarse())
        return;
    m_pFormulario->SueltaFicha();
    VCPVCDlg::reject();
}

bool VCFormularioDlg::Cierra()
{
    return m_pFormulario->SueltaFicha();
}
