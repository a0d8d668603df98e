#include "vstackedwidget.h"

QObject *VStackedWidget::insertForm(int nIndex, QString szIdRefForm)
{
    QWidget *pPagina = CreaPaginaFormulario(this, szIdRefForm);
    if (pPagina)
        insertWidget(nIndex, pPagina);
    return pPagina;
}

void VStackedWidget::removeForm(int nIndex)
{
    if (QWidget *pPagina = widget(nIndex)) {
        removeWidget(pPagina);
        pPagina->deleteLater();
    }
}
