#include "vsplitter.h"

QObject *VSplitter::insertForm(int nIndex, QString szIdRefForm)
{
    QWidget *pPagina = CreaPaginaFormulario(this, szIdRefForm);
    if (pPagina)
        insertWidget(nIndex, pPagina);
    return pPagina;
}

void VSplitter::removeForm(int nIndex)
{
    if (QWidget *pPagina = widget(nIndex)) {
        pPagina->hide();
        pPagina->setParent(nullptr);                      // removes the page from the splitter at once
        pPagina->deleteLater();
    }
}
