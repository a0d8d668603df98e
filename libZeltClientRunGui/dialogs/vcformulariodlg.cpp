#include "vcformulariodlg.h"
#include "catalogue/forms/formulario.h"
#include "forms/vcpvcontrolformulario.h"
#include "model/vcmapobjeto.h"
#include "model/values/vcdato.h"
#include <QLayout>
#include <QScreen>
#include <QScrollArea>
#include <QScrollBar>
#include <QStyle>

VCFormularioDlg::VCFormularioDlg(QWidget *pParent)
    : VCFichaDlg(new VCPVControlFormulario, pParent)
{
    connect(GetControl(), &VCPVControlFicha::fichaAgregada, this, &VCFormularioDlg::SetTiTuloIconoMarco);
}

VCPVControlFormulario *VCFormularioDlg::GetFormulario() const { return static_cast<VCPVControlFormulario *>(m_pPVC); }

bool VCFormularioDlg::InitSubFormulario(VCMapObjeto const *pFormulario, VCProcesador *pProcesador)
{
    GetFormulario()->m_bSubformularioEnDialogo = true;
    return Termina(GetFormulario()->InitSubFormulario(pFormulario, pProcesador));
}

void VCFormularioDlg::PonVentana()
{
    SetStyleHints(nullptr);
    SetTiTuloIconoMarco();
    AjustaPosicionBugQt56();
}

void VCFormularioDlg::SetTiTuloIconoMarco()
{
    VCMapObjeto const *pFormulario = m_pPVC->GetObjetoMain();
    VCFormula const &titulo = GetTituloOpcionalFormulario(pFormulario);
    setWindowTitle(titulo.IsEmpty() ? pFormulario->GetNombre() : m_pPVC->GetProcesadorInterno()->CalcularFormula(titulo).GetTexto());
    QIcon icono = windowIcon();
    GetIconoFormulario(pFormulario, icono);
    setWindowIcon(icono);
}

// Adds scroll bars to a form that is larger than the screen: its buttons could be out of reach otherwise.
void VCFormularioDlg::DesplazaLoQueNoCabe(QSize const &sitio)
{
    const QSize minimo = minimumSizeHint();
    if (m_pPVC->parentWidget() != this || minimo.boundedTo(sitio) == minimo)
        return;
    auto *pArea = new QScrollArea(this);
    pArea->setFrameShape(QFrame::NoFrame);
    pArea->setWidgetResizable(true);
    pArea->setWidget(m_pPVC);
    pArea->setFocusProxy(m_pPVC);
    layout()->addWidget(pArea);
    layout()->activate();                                 // updates the minimum size, so that the window can shrink
    const int nBarra = pArea->verticalScrollBar()->sizeHint().width();
    resize((minimo + QSize(nBarra, nBarra)).boundedTo(sitio));
}

// If the parent is visible, Qt centres the dialog by itself.
void VCFormularioDlg::AjustaPosicionBugQt56()
{
    QWidget *pVisible = parentWidget();
    while (pVisible && !pVisible->isVisible())
        pVisible = pVisible->parentWidget();
    adjustSize();
    // A window without a height isn't shown, but exec() would still wait for it.
    resize(size().expandedTo({80, 24}));
    DesplazaLoQueNoCabe(screen()->availableGeometry().size() - QSize(0, style()->pixelMetric(QStyle::PM_TitleBarHeight)));
    if (pVisible && pVisible == parentWidget())
        return;
    const QRect zona = pVisible ? QRect(pVisible->mapToGlobal(QPoint()), pVisible->size()) : screen()->availableGeometry();
    move(zona.center() - rect().center());
}
