/*
 * Runs a wizard whose path isn't fixed: the current page names its successor, and historial keeps
 * the pages walked so far, the current one last. Next and back first change historial and then
 * call switchPage(), which shows the last page and takes the page being left as its argument.
 * setFirstPage() has to come first, because nextButtonClicked() and completeStateChanged() read
 * historial.last().
 */
#include "vccomplexwizard.h"
#include "vcwizardpage.h"
#include <QPushButton>

VCComplexWizard::VCComplexWizard(QWidget *pParent, QString const &szTitulo, QString const &szSettings)
    : VCBaseWizard(pParent, szTitulo, szSettings)
{
}

void VCComplexWizard::setFirstPage(VCWizardPage *pPagina)
{
    pPagina->resetPage();
    historial.append(pPagina);
    switchPage(nullptr);
}

void VCComplexWizard::nextButtonClicked()
{
    VCWizardPage *pActual = historial.last();
    VCWizardPage *pSiguiente = pActual->nextPage();
    if (!pSiguiente)                                     // no next page: stay here
        return;
    pSiguiente->resetPage();
    historial.append(pSiguiente);
    switchPage(pActual);
}

void VCComplexWizard::backButtonClicked()
{
    if (historial.size() < 2)
        return;
    VCWizardPage *pActual = historial.takeLast();
    // The page being left is reset here; the one that comes back isn't, so its state from before
    // is still there.
    pActual->resetPage();
    switchPage(pActual);
}

void VCComplexWizard::switchPage(VCWizardPage *pAnterior)
{
    VCWizardPage *pPagina = historial.last();
    if (pAnterior)
        disconnect(pAnterior, &VCWizardPage::completeStateChanged, this, &VCComplexWizard::completeStateChanged);
    PonPagina(pAnterior, pPagina);
    pPagina->onActivatedPage();
    pPagina->show();
    pPagina->setFocus();
    connect(pPagina, &VCWizardPage::completeStateChanged, this, &VCComplexWizard::completeStateChanged);

    botonBack->setEnabled(historial.size() != 1);
    // A signal sent from onActivatedPage() comes before the connect(), so the buttons are worked
    // out here in any case.
    completeStateChanged();
    PonFoco(pPagina->isLastPage());
    pPagina->onPostActivatedPage();
}

// A choice on the page may decide whether it is the last.
void VCComplexWizard::completeStateChanged()
{
    VCWizardPage *pPagina = historial.last();
    const bool bUltima = pPagina->isLastPage();
    const bool bCompleta = pPagina->isComplete();
    botonNext->setEnabled(!bUltima && bCompleta);
    botonFin->setEnabled(bUltima && bCompleta);
    (bUltima ? botonFin : botonNext)->setDefault(true);
}
