#include "vtoolbox.h"

QObject *VToolBox::insertForm(int nIndex, QString szIdRefForm, QString szText, VCImagen *pImagen)
{
    QWidget *pPagina = CreaPaginaFormulario(this, szIdRefForm);
    if (pPagina)
        insertItem(nIndex, pPagina, IconoDe(pImagen), szText);
    return pPagina;
}

void VToolBox::removeForm(int nIndex)
{
    QWidget *pPagina = widget(nIndex);
    removeItem(nIndex);
    if (pPagina)
        pPagina->deleteLater();
}
