#include "vtabwidget.h"

QObject *VTabWidget::insertForm(int nIndex, QString szIdRefForm, QString szText, VCImagen *pImagen)
{
    QWidget *pPagina = CreaPaginaFormulario(this, szIdRefForm);
    if (pPagina)
        insertTab(nIndex, pPagina, IconoDe(pImagen), szText);
    return pPagina;
}

void VTabWidget::removeForm(int nIndex)
{
    QWidget *pPagina = widget(nIndex);
    removeTab(nIndex);
    if (pPagina)
        pPagina->deleteLater();                           // its own handler may be asking
}
