/*
 * Builds the frame of a wizard: one vertical layout with an optional banner, the current page and
 * the row of buttons. Cancel and finish end the dialog directly, while back and next call slots
 * that the derived wizard must supply. That wizard changes pages with PonPagina() and then places
 * the focus with PonFoco().
 */
#include "vcbasewizard.h"
#include "shell/windows/vcheaderbox.h"
#include <QPushButton>
#include <QVBoxLayout>

VCBaseWizard::VCBaseWizard(QWidget *pParent, QString const &szTitulo, QString const &szSettings)
    : VCDialog(szTitulo, pParent, szSettings), botonCancel(new QPushButton), botonBack(new QPushButton), botonNext(new QPushButton),
      botonFin(new QPushButton), layoutBotones(CreaLayoutBotones()), layoutWizard(new QVBoxLayout)
{
    SetDefaultTextoBotonCancel();
    SetDefaultTextoBotonBack();
    SetDefaultTextoBotonNext();
    SetDefaultTextoBotonFin();
    // Return presses this button unless another push button has the focus.
    botonNext->setDefault(true);
    connect(botonCancel, &QPushButton::clicked, this, &QDialog::reject);
    connect(botonBack, &QPushButton::clicked, this, &VCBaseWizard::backButtonClicked);
    connect(botonNext, &QPushButton::clicked, this, &VCBaseWizard::nextButtonClicked);
    connect(botonFin, &QPushButton::clicked, this, &QDialog::accept);

    layoutBotones->addStretch();
    for (QPushButton *pBoton : {botonCancel, botonBack, botonNext, botonFin})
        layoutBotones->addWidget(pBoton);
    layoutWizard->setContentsMargins(0, 0, 0, 0);
    layoutWizard->addLayout(layoutBotones);
    // Must come before the next line, which uses m_pMainLayout. The buttons were created without a
    // parent and get one when their layout joins that of a widget.
    AseguraMainLayout();
    m_pMainLayout->addLayout(layoutWizard);
}

void VCBaseWizard::SetDefaultTextoBotonCancel() { SetTextoBotonCancel(tr("Cancelar")); }
void VCBaseWizard::SetDefaultTextoBotonBack() { SetTextoBotonBack(tr("< &Retroceder")); }
void VCBaseWizard::SetDefaultTextoBotonNext() { SetTextoBotonNext(tr("&Siguiente >")); }
void VCBaseWizard::SetDefaultTextoBotonFin() { SetTextoBotonFin(tr("&Finalizar")); }

void VCBaseWizard::SetTextoBotonCancel(QString const &szTexto) { botonCancel->setText(szTexto); }
void VCBaseWizard::SetTextoBotonBack(QString const &szTexto) { botonBack->setText(szTexto); }
void VCBaseWizard::SetTextoBotonNext(QString const &szTexto) { botonNext->setText(szTexto); }
void VCBaseWizard::SetTextoBotonFin(QString const &szTexto) { botonFin->setText(szTexto); }

void VCBaseWizard::SetVisibleBotonCancel(bool bVisible) { botonCancel->setVisible(bVisible); }
void VCBaseWizard::SetVisibleBotonBack(bool bVisible) { botonBack->setVisible(bVisible); }
void VCBaseWizard::SetVisibleBotonNext(bool bVisible) { botonNext->setVisible(bVisible); }
void VCBaseWizard::SetVisibleBotonFin(bool bVisible) { botonFin->setVisible(bVisible); }

// The banner is created at the first call; later calls only change its text. A wizard that never
// calls this has no banner.
void VCBaseWizard::SetTextoHeaderBox(QString const &szTexto)
{
    if (headerBox) {
        headerBox->SetTexto(szTexto);
        return;
    }
    headerBox = new VCHeaderBox(Qt::white, QColor(66, 66, 66), szTexto, 1.6);
    layoutWizard->insertWidget(0, headerBox);
}

void VCBaseWizard::PonPagina(QWidget *pAnterior, QWidget *pPagina)
{
    if (pAnterior) {
        pAnterior->hide();
        // The old page is only hidden and taken out of the layout, not deleted, so its owner keeps
        // it.
        layoutWizard->removeWidget(pAnterior);
    }
    // The page goes between banner and buttons: index 1 with a banner, 0 without one.
    layoutWizard->insertWidget(headerBox ? 1 : 0, pPagina);
}

void VCBaseWizard::PonFoco(bool bUltima)
{
    // Takes the next widget in the tab order. If the page has nothing that accepts the focus, this
    // can be the cancel button, and the focus then goes to finish on the last page or to next on
    // the others.
    focusNextPrevChild(true);
    if (focusWidget() == botonCancel)                // also before the window is shown, when nothing has the focus yet
        (bUltima ? botonFin : botonNext)->setFocus();
}
