/*
 * Walks through numPaginas steps and asks createPage() for a page when the user moves on. The
 * state is paginas: its size is the current step counted from 1, and the code for the buttons and
 * the title compares it with numPaginas. Going back deletes the page, so reaching that step again
 * creates a new one. setNumPages() needs a fully constructed object, since it calls the pure
 * virtual createPage().
 */
#include "vcsimplewizard.h"
#include <QPushButton>

VCSimpleWizard::VCSimpleWizard(QWidget *pParent) : VCBaseWizard(pParent, QString(), QString())
{
    switchButtonsBackNextFin();
}

void VCSimpleWizard::setNumPages(int nPaginas)
{
    numPaginas = nPaginas;
    AvanzaPagina();
}

void VCSimpleWizard::nextButtonClicked()
{
    AvanzaPagina();
}

void VCSimpleWizard::AvanzaPagina()
{
    // The size is also the next step counted from 0: with two pages open this asks for page 2, the
    // third.
    QWidget *pPagina = createPage(paginas.size());
    if (!pPagina)
        return;
    QWidget *pAnterior = paginas.isEmpty() ? nullptr : paginas.last();
    paginas.append(pPagina);
    switchPage(pAnterior);
}

void VCSimpleWizard::backButtonClicked()
{
    if (paginas.size() < 2)
        return;
    QWidget *pAnterior = paginas.takeLast();
    switchPage(pAnterior);
    pAnterior->deleteLater();                            // one of its own buttons may have asked to go back
}

// switchPage() sets the buttons anew, so a call made before it, as from createPage(), has no
// lasting effect.
void VCSimpleWizard::setButtonEnabled(bool bEnabled)
{
    (paginas.size() == numPaginas ? botonFin : botonNext)->setEnabled(bEnabled);
}

void VCSimpleWizard::switchButtonsBackNextFin()
{
    const bool bUltima = paginas.size() == numPaginas;
    botonBack->setEnabled(paginas.size() != 1);
    botonNext->setEnabled(!bUltima);
    botonNext->setDefault(!bUltima);
    botonFin->setEnabled(bUltima);
    botonFin->setDefault(bUltima);
}

void VCSimpleWizard::switchPage(QWidget *pAnterior)
{
    PonPagina(pAnterior, paginas.last());
    paginas.last()->show();
    paginas.last()->setFocus();
    switchButtonsBackNextFin();
    setWindowTitle(mostrarPaso ? tr("%1 - Paso %2 de %3").arg(titulo).arg(paginas.size()).arg(numPaginas) : titulo);
    PonFoco(paginas.size() == numPaginas);
}
