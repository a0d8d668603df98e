/*
 * Puts a header and a row of buttons around a multi-view and enables the buttons to suit the
 * current page. The control keeps the pages and the chosen records; the dialog only asks it for
 * its state in EnDisableButtons(). That method runs after each change of the selection, after
 * turning a page and at the end of Init(). Finishing accepts the dialog, and the caller can then
 * read the choice through GetPVC().
 */
#include "vcmultivistawizard.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "shell/windows/vcheaderbox.h"
#include "vcpvcontrolmultivista.h"
#include <QPushButton>
#include <QStyle>
#include <QVBoxLayout>

VCMultiVistaWizard::VCMultiVistaWizard(QWidget *pParent)
    : QDialog(pParent)
    , m_pCabecera(new VCHeaderBox(Qt::white, QColor(0x42, 0x42, 0x42), QString(), 1.6))
    , m_pControl(new VCPVControlMultiVista)
    , m_pRetroceder(new QPushButton(tr("< &Retroceder")))
    , m_pSiguiente(new QPushButton(tr("&Siguiente >")))
    , m_pFinalizar(new QPushButton(tr("&Finalizar")))
{
    auto *pCancelar = new QPushButton(tr("Cancelar"));
    auto *pBotones = new QHBoxLayout;
    const auto margen = [this](QStyle::PixelMetric eCual) { return style()->pixelMetric(eCual); };
    pBotones->setContentsMargins(margen(QStyle::PM_LayoutLeftMargin), margen(QStyle::PM_LayoutTopMargin),
                                 margen(QStyle::PM_LayoutRightMargin), margen(QStyle::PM_LayoutBottomMargin));
    pBotones->setSpacing(margen(QStyle::PM_LayoutHorizontalSpacing));
    pBotones->addStretch();
    for (QPushButton *pBoton : {pCancelar, m_pRetroceder, m_pSiguiente, m_pFinalizar})
        pBotones->addWidget(pBoton);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->setSpacing(0);
    pLayout->addWidget(m_pCabecera);
    pLayout->addWidget(m_pControl, 1);
    pLayout->addLayout(pBotones);
    resize(680, 480);

    connect(pCancelar, &QPushButton::clicked, this, &QDialog::reject);
    connect(m_pRetroceder, &QPushButton::clicked, this, &VCMultiVistaWizard::backButtonClicked);
    connect(m_pSiguiente, &QPushButton::clicked, this, &VCMultiVistaWizard::nextButtonClicked);
    connect(m_pFinalizar, &QPushButton::clicked, this, &QDialog::accept);
    connect(m_pControl, &VCPVControlMultiVista::seleccionCambiada, this, &VCMultiVistaWizard::EnDisableButtons);
    connect(m_pControl, &VCPVControl::activated, this, &VCMultiVistaWizard::EnDisableButtons);
    // click() has no effect on a disabled button, so activating the last page closes the dialog
    // only if a record is chosen there.
    connect(m_pControl, &VCPVControlMultiVista::ultimaPaginaActivada, m_pFinalizar, &QPushButton::click);
}

bool VCMultiVistaWizard::Init(VCProcesadorListaClient *pProcesador)
{
    // The title is read first, because Init() of the control takes over the processor and may
    // refuse.
    setWindowTitle(pProcesador->m_pMOMain->GetNombre());
    m_pCabecera->SetTexto(windowTitle());
    const bool bOK = m_pControl->Init(pProcesador);
    EnDisableButtons();
    m_pControl->setFocus();
    return bOK;
}

void VCMultiVistaWizard::backButtonClicked()
{
    m_pControl->prevPage();
    // Needed here because prevPage() emits no signal that updates the buttons. nextPage() emits
    // activated, which is connected to this method.
    EnDisableButtons();
}

void VCMultiVistaWizard::nextButtonClicked() { m_pControl->nextPage(); }

void VCMultiVistaWizard::EnDisableButtons()
{
    // Going forward needs a chosen record on the current page, going back doesn't. The default
    // button moves to the last page's button as soon as that page is shown, even while it is still
    // disabled.
    const bool bUltima = m_pControl->isLastPage(), bElegida = m_pControl->hayItemSelectEnCurrentPage();
    m_pRetroceder->setEnabled(!m_pControl->isFirstPage());
    m_pSiguiente->setEnabled(!bUltima && bElegida);
    m_pFinalizar->setEnabled(bUltima && bElegida);
    (bUltima ? m_pFinalizar : m_pSiguiente)->setDefault(true);
}
