#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "design/trackers/geometriadiseno.h"
#include "design/vcmapformulariocontroles.h"
#include "marcadores.h"
#include "vcctrlbase.h"
#include "vcformulario.h"
#include <QLayout>

// --- The lines of grids ------------------------------------------------------------------------------------------------

// Where its rows and columns end, from its own corner. False for another layout.
static bool CalculaGridLayout(VCMapFormularioControles::Jerarquia const &jerarquia, VCMapObjeto const *pContenedor, QVector<int> &filas,
                              QVector<int> &columnas)
{
    const bool bControl = pContenedor->GetTipo() == EMITipoMapObjeto::Control;
    if (bControl && !EsLayoutControl(pContenedor))
        return false;
    if ((bControl ? GetTipoLayoutControl(pContenedor) : GetTipoLayoutFormulario(pContenedor)) != EMITipoLayout::Grid)
        return false;
    const VCMapFormularioControles reglas;
    const QPoint origen = bControl ? GetRectControl(pContenedor).topLeft() : QPoint();
    const QList<VCMapObjeto const *> aControles = jerarquia.value(pContenedor);
    QList<VCMapObjeto const *> aPorX;
    reglas.OrdenaMOControlesPorX(aControles, aPorX);
    const auto alarga = [](QVector<int> &lineas, int n, int nFin) {
        lineas.resize(qMax(lineas.size(), n + 1));
        lineas[n] = qMax(lineas[n], nFin);
    };
    filas.clear();
    columnas.clear();
    VCMapObjeto const *pAnterior = nullptr;
    int nFila = 0;
    for (VCMapObjeto const *pControl : aControles) {
        nFila += reglas.EmpiezaFilaEnGrid(pControl, std::exchange(pAnterior, pControl));
        if (GetTipoControl(pControl) == EMITipoControl::Espaciador)
            continue;
        const QRect rect = GetRectControl(pControl).translated(-origen);
        alarga(filas, nFila, rect.y() + rect.height());
        alarga(columnas, reglas.CalculaColumnaControlEnGrid(pControl, aPorX), rect.x() + rect.width());
    }
    return true;
}

void VCFormulario::RecalculaLayouts()
{
    if (m_eModo != eDiseno || !m_pMapObjeto || !isVisible())
        return;
    VCMapFormularioControles::Jerarquia jerarquia;
    VCMapFormularioControles().CalculaJerarquiaLayoutsMOFormulario(m_pMapObjeto, jerarquia);
    if (CalculaGridLayout(jerarquia, m_pMapObjeto, m_filas, m_columnas))
        update();
    for (VCCtrlBase const *pControl : GetControles()) {
        QVector<int> filas, columnas;
        if (!pControl->GetMapObjeto() || !CalculaGridLayout(jerarquia, pControl->GetMapObjeto(), filas, columnas))
            continue;
        QWidget *pWidget = pControl->GetWidget();
        auto *pDentro = pWidget->findChild<VCCtrlEdicionLayout *>();
        if (pDentro)
            pDentro->parentWidget()->layout()->activate();
        const QPoint origen = pDentro ? pDentro->mapTo(pWidget, QPoint()) : QPoint();
        for (int &y : filas)
            y -= origen.y();
        for (int &x : columnas)
            x -= origen.x();
        if (auto *pLayout = pDentro ? pDentro : qobject_cast<VCCtrlEdicionLayout *>(pWidget))
            pLayout->SetGrid(filas, columnas);
    }
}

// --- Real layouts ------------------------------------------------------------------------------------------------------

static bool PonLayoutsDeFormulario(VCFormulario *pFormulario, VCMapFormularioControles::Items *pItems)
{
    if (!pFormulario->GetMapObjetoContenedor() || pFormulario->layout())
        return false;
    QList<QWidget *> widgets;
    for (VCCtrlBase const *pControl : pFormulario->GetControles())
        widgets.append(pControl->GetWidget());
    QLayout *pLayout = VCMapFormularioControles().CreaLayoutMOFormulario(pFormulario->GetMapObjetoContenedor(), widgets, pItems);
    if (pLayout)
        pFormulario->setLayout(pLayout);
    return pLayout;
}

bool VCFormulario::AplicaLayouts()
{
    return PonLayoutsDeFormulario(this, nullptr);
}

namespace {
// Reads the rectangles off a form whose layouts are at work. Rectangles are all that says which control holds which: the
// new ones must say the same.
struct VCLectorLayouts
{
    QRect Lee(VCMapObjeto const *pControl, QWidget const *pDueno, QRect const &alrededor);

    VCFormulario const &formulario;
    VCMapFormularioControles::Jerarquia jerarquia;
    VCMapFormularioControles::Items items;
    QHash<VCMapObjeto const *, QWidget *> widgets;
    QHash<VCMapObjeto const *, QRect> rects;
};

// pDueno: the widget in whose coordinates the layout that holds the control works.
QRect VCLectorLayouts::Lee(VCMapObjeto const *pControl, QWidget const *pDueno, QRect const &alrededor)
{
    QWidget *pWidget = widgets.value(pControl);
    QRect rect = GetRectControl(pControl);
    if (pWidget)
        rect = QRect(pWidget->mapTo(&formulario, QPoint()), pWidget->size());
    else if (QLayoutItem const *pItem = items.value(pControl))
        rect = pItem->geometry().translated(pDueno->mapTo(&formulario, QPoint()));
    if (!pWidget) {                                      // squeezed to nothing, or a spacer that no grid places
        rect.setSize(rect.size().boundedTo(alrededor.size()).expandedTo(QSize(1, 1)));
        rect.moveTopLeft(GeometriaDiseno::PosicionDentro(rect.translated(-alrededor.topLeft()), alrededor.size(), false)
                         + alrededor.topLeft());
    }
    if (auto const *pBrowser = qobject_cast<VAbstractBrowser *>(pWidget))
        pWidget = pBrowser->GetWidget();
    const QRect suyo = rect;
    for (VCMapObjeto const *pHijo : jerarquia.value(pControl)) {
        const QRect rectHijo = Lee(pHijo, pWidget ? pWidget : pDueno, suyo);
        rect |= rectHijo;
        if (rect == rectHijo && EsLayoutControl(pHijo))  // of two equal ones neither holds the other
            rect.adjust(0, 0, 1, 1);
    }
    rects.insert(pControl, rect);
    return rect;
}
}

// On a copy that is gone before it can be painted. Showing it is what sets its layouts to work; no event has to be waited for.
QHash<VCMapObjeto const *, QRect> VCFormulario::CalculaRectsLayouts(QSize &size)
{
    VCFormulario copia(parentWidget(), eVista);
    copia.SetMapObjetoContenedor(m_pMapObjeto);
    VCLectorLayouts lector {copia, {}, {}, {}, {}};
    size = sizeHint();
    if (!PonLayoutsDeFormulario(&copia, &lector.items))
        return {};
    copia.ensurePolished();
    size = size.expandedTo(copia.minimumSizeHint());
    copia.resize(size);
    copia.show();
    VCMapFormularioControles().CalculaJerarquiaLayoutsMOFormulario(m_pMapObjeto, lector.jerarquia);
    for (VCCtrlBase const *pControl : copia.GetControles())
        lector.widgets.insert(pControl->GetMapObjeto(), pControl->GetWidget());
    for (VCMapObjeto const *pControl : lector.jerarquia.value(m_pMapObjeto))
        lector.Lee(pControl, &copia, copia.rect());
    return lector.rects;
}
