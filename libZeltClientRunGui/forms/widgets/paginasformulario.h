#pragma once
#include <QString>

class QWidget;

// The pages of tabs, tool boxes, stacks and splitters are forms. Scripts name a page by its map object: "BOX/FORM".

// Creates a page in the form that contains pContenedor. Null if there is no such form or object.
QWidget *CreaPaginaFormulario(QWidget *pContenedor, QString const &szIdRefForm);
QString GetIdRefPagina(QWidget const *pPagina);           // empty if pPagina isn't a form
// Moves the keyboard focus to a page whose tab was clicked, unless the page is hidden or has the focus already.
void DaFocoAPagina(QWidget *pPagina);

template <typename Contenedor> QWidget *GetPagina(Contenedor const *pContenedor, int nIndex)
{
    return nIndex >= 0 && nIndex < pContenedor->count() ? pContenedor->widget(nIndex) : nullptr;
}

template <typename Contenedor> int BuscaPagina(Contenedor const *pContenedor, QString const &szIdRefForm)
{
    for (int i = 0; i < pContenedor->count(); i++)
        if (GetIdRefPagina(pContenedor->widget(i)) == szIdRefForm)
            return i;
    return -1;
}
