#include "vtoolbox.h"
#include <QAbstractButton>

void VToolBox::itemInserted(int nIndex)
{
    QWidget *pPagina = widget(nIndex);
    auto const *pBoton = findChildren<QAbstractButton *>(QString(), Qt::FindDirectChildrenOnly).last();        // the page's new button
    connect(pBoton, &QAbstractButton::clicked, pPagina, [pPagina] { DaFocoAPagina(pPagina); });
}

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
