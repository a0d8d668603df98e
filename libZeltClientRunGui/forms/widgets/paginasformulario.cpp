/*
 * Creates a form page by reference inside a container, gives it the focus and tells its reference.
 */
#include "paginasformulario.h"
#include "boxes/registry/vcmapestibador.h"
#include "forms/vcpvcontrolformulario.h"
#include "model/vcmapobjeto.h"

QWidget *CreaPaginaFormulario(QWidget *pContenedor, QString const &szIdRefForm)
{
    VCMapObjeto const *pObjeto = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, szIdRefForm);
    // The nearest enclosing form creates the page and lends it its processor. Without such a form
    // the result is null.
    for (QWidget *p = pContenedor->parentWidget(); p && pObjeto; p = p->parentWidget())
        if (auto *pFormulario = qobject_cast<VCPVControlFormulario *>(p))
            return pFormulario->CreaFormularioHijo(pContenedor, pObjeto);
    return nullptr;
}

void DaFocoAPagina(QWidget *pPagina)
{
    // Not QApplication::focusWidget(): for a form in a panel, this is the view that contains all panels.
    const QPointer<QWidget> pAntes(pPagina ? pPagina->window()->focusWidget() : nullptr);
    // Focus that is already inside the page stays on its field.
    if (!pPagina || !pPagina->isVisible() || pPagina->isAncestorOf(pAntes))
        return;
    pPagina->setFocus(Qt::MouseFocusReason);
    // If the focus ended up outside the page, it returns to the widget that had it.
    if (pAntes && !pPagina->isAncestorOf(pPagina->window()->focusWidget()))          // a page without fields passes the focus on
        pAntes->setFocus(Qt::OtherFocusReason);
}

QString GetIdRefPagina(QWidget const *pPagina)
{
    auto *pFormulario = qobject_cast<VCPVControlFormulario *>(const_cast<QWidget *>(pPagina));
    VCMapObjeto const *pObjeto = pFormulario ? pFormulario->GetObjetoMain() : nullptr;
    // Null or a widget that isn't a form gives an empty string.
    return pObjeto ? pObjeto->GetIdRefForJavaScript() : QString();
}
