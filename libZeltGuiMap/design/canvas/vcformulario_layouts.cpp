#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "design/trackers/geometriadiseno.h"
#include "design/vcmapformulariocontroles.h"
#include "marcadores.h"
#include "vcctrlbase.h"
#include "vcformulario.h"
#include <QCoreApplication>
#include <QLayout>

// --- Grid lines --------------------------------------------------------------------------------------------------------

// Computes the ends of a grid's rows and columns, relative to its corner. False: the container has no grid.
static bool CalculaGridLayout(VCMapFormularioControles::Jerarquia const &jerarquia, VCMapObjeto const *pContenedor, QVector<int> &filas,
                              QVector<int> &columnas)
{
    const bool bControl = pContenedor->GetTipo() == EMITipoMapObjeto::Control;
    if (bControl && !EsLayoutControl(pContenedor))
        return false;
    if ((bControl ? GetTipoLayoutControl(pContenedor) : GetTipoLayoutFormulario(pContenedor)) != EMITipoLayout::Grid)
        return false;
    const QPoint origen = bControl ? GetRectControl(pContenedor).topLeft() : QPoint();
    const QList<VCMapObjeto const *> aControles = jerarquia.value(pContenedor);
    const auto celdas = VCMapFormularioControles().CalculaCeldasGrid(aControles);
    const auto alarga = [](QVector<int> &lineas, int n, int nFin) {
        lineas.resize(qMax(lineas.size(), n + 1));
        lineas[n] = qMax(lineas[n], nFin);
    };
    filas.clear();
    columnas.clear();
    for (VCMapObjeto const *pControl : aControles) {
        if (GetTipoControl(pControl) == EMITipoControl::Espaciador)
            continue;
        const QRect rect = GetRectControl(pControl).translated(-origen);
        const auto [nFila, nColumna, nColumnas] = celdas.value(pControl);
        alarga(filas, nFila, rect.y() + rect.height());
        alarga(columnas, nColumna + nColumnas - 1, rect.x() + rect.width());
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

// --- Rectangles from Qt's layouts --------------------------------------------------------------------------------------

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
// Reads the controls' rectangles from a form with active layouts. These rectangles alone determine which control contains
// which, so the new ones must result in the same hierarchy.
struct VCLectorLayouts
{
    QRect Lee(VCMapObjeto const *pControl, QWidget const *pDueno, QRect const &alrededor);
    void LeeHijos(VCMapObjeto const *pContenedor, QWidget const *pDueno, QRect const &suyo);
    void Desplaza(VCMapObjeto const *pControl, QPoint const &delta);
    bool SeTapan(QList<VCMapObjeto const *> const &aControles) const;
    void SeparaFilas(QList<VCMapObjeto const *> const &aControles);
    void Conserva(VCMapObjeto const *pControl, QPoint const &delta);

    VCFormulario const &formulario;
    VCMapFormularioControles::Jerarquia jerarquia;
    VCMapFormularioControles::Items items;
    QHash<VCMapObjeto const *, QWidget *> widgets;
    QHash<VCMapObjeto const *, QRect> rects;
};

// pDueno: the widget that has the layout with this control. Positions in the layout are relative to it.
QRect VCLectorLayouts::Lee(VCMapObjeto const *pControl, QWidget const *pDueno, QRect const &alrededor)
{
    QWidget *pWidget = widgets.value(pControl);
    QRect rect = GetRectControl(pControl);
    if (pWidget)
        rect = QRect(pWidget->mapTo(&formulario, QPoint()), pWidget->size());
    else if (QLayoutItem const *pItem = items.value(pControl))
        rect = pItem->geometry().translated(pDueno->mapTo(&formulario, QPoint()));
    // Makes the control large enough to be seen, and moves it into the area around it. A layout may have left it no room, a
    // picture without image has no size, and grids don't place spacers.
    const int nMinimo = pWidget ? GeometriaDiseno::LadoMinimo : 2;
    if (!pWidget || rect.width() < nMinimo || rect.height() < nMinimo) {
        // A widget only has to be inside the form: the controls that contain it are enlarged below.
        const QRect sitio = pWidget ? formulario.rect() : alrededor;
        rect.setSize(rect.size().boundedTo(sitio.size()).expandedTo(QSize(nMinimo, nMinimo)));
        rect.moveTopLeft(GeometriaDiseno::PosicionDentro(rect.translated(-sitio.topLeft()), sitio.size(), false) + sitio.topLeft());
    }
    if (auto const *pBrowser = qobject_cast<VAbstractBrowser *>(pWidget))
        pWidget = pBrowser->GetWidget();
    const QRect suyo = rect;
    LeeHijos(pControl, pWidget ? pWidget : pDueno, suyo);
    for (VCMapObjeto const *pHijo : jerarquia.value(pControl)) {
        const QRect rectHijo = rects.value(pHijo);
        rect |= rectHijo;
        if (rect == rectHijo && EsLayoutControl(pHijo))  // if both were equal, neither would contain the other
            rect.adjust(0, 0, 1, 1);
    }
    rects.insert(pControl, rect);
    return rect;
}

static bool EsEspaciador(VCMapObjeto const *pControl) { return GetTipoControl(pControl) == EMITipoControl::Espaciador; }

// Also restores the order of the controls. One that is squeezed to nothing begins at the same
// place as the next one, and would come after it.
void VCLectorLayouts::LeeHijos(VCMapObjeto const *pContenedor, QWidget const *pDueno, QRect const &suyo)
{
    QList<VCMapObjeto const *> aHijos = jerarquia.value(pContenedor);
    for (VCMapObjeto const *pHijo : qAsConst(aHijos))
        Lee(pHijo, pDueno, suyo);
    const bool bFormulario = pContenedor->GetTipo() == EMITipoMapObjeto::Formulario;
    const EMITipoLayout eTipo = bFormulario ? GetTipoLayoutFormulario(pContenedor) : GetTipoLayoutControl(pContenedor);
    if (eTipo == EMITipoLayout::Grid)                    // grids don't place spacers
        aHijos.erase(std::remove_if(aHijos.begin(), aHijos.end(), EsEspaciador), aHijos.end());
    if (SeTapan(aHijos)) {
        const QPoint delta = suyo.topLeft() - (bFormulario ? QPoint() : GetRectControl(pContenedor).topLeft());
        for (VCMapObjeto const *pHijo : jerarquia.value(pContenedor))
            Conserva(pHijo, delta);
        return;
    }
    if (eTipo == EMITipoLayout::Grid)
        SeparaFilas(aHijos);
    const Qt::Orientation eSentido = eTipo == EMITipoLayout::Vertical ? Qt::Vertical : Qt::Horizontal;
    for (int i = aHijos.size() - 2; i >= 0; i--) {
        const QRect rect = rects.value(aHijos.at(i)), siguiente = rects.value(aHijos.at(i + 1));
        const int nDetras = GeometriaDiseno::Inicio(rect, eSentido) - GeometriaDiseno::Inicio(siguiente, eSentido);
        const bool bMismaFila = eTipo != EMITipoLayout::Grid || rect.bottom() >= siguiente.top();
        if (nDetras >= 0 && bMismaFila)
            Desplaza(aHijos.at(i), GeometriaDiseno::Avance(eSentido, -nDetras - 1));
    }
    if (eTipo != EMITipoLayout::Grid || aHijos.isEmpty())
        return;
    QRect vecino = rects.value(aHijos.first()).translated(-2, 0);
    // Places each spacer at the control before it, in the same row. It is one pixel
    // taller, so that it isn't inside that control.
    for (VCMapObjeto const *pHijo : jerarquia.value(pContenedor)) {
        if (EsEspaciador(pHijo))
            rects[pHijo].setRect(vecino.x() + 1, vecino.y(), 2, vecino.height() + 1);
        else
            vecino = rects.value(pHijo);
    }
}

// True: controls overlap, because their container is too small. They keep the places where they were drawn,
// because their rows can't be recognised any more.
bool VCLectorLayouts::SeTapan(QList<VCMapObjeto const *> const &aControles) const
{
    for (int i = 1; i < aControles.size(); i++) {
        for (int j = 0; j < i; j++) {
            const QRect comun = rects.value(aControles.at(i)) & rects.value(aControles.at(j));
            if (qMin(comun.width(), comun.height()) > GeometriaDiseno::LadoMinimo)
                return true;
        }
    }
    return false;
}

// Moves rows apart that touch or nearly touch: they would be taken for one row.
void VCLectorLayouts::SeparaFilas(QList<VCMapObjeto const *> const &aControles)
{
    const auto celdas = VCMapFormularioControles().CalculaCeldasGrid(aControles);
    int nFin = INT_MIN / 2;                              // end of the rows above
    for (int i = 0, nHasta = 0; i < aControles.size(); i = nHasta) {
        int nInicio = INT_MAX;
        for (; nHasta < aControles.size() && celdas[aControles.at(nHasta)].nFila == celdas[aControles.at(i)].nFila; nHasta++)
            nInicio = qMin(nInicio, rects.value(aControles.at(nHasta)).top());
        const int nBaja = qMax(0, nFin + 3 - nInicio);
        for (int n = i; n < nHasta; n++) {
            Desplaza(aControles.at(n), QPoint(0, nBaja));
            nFin = qMax(nFin, rects.value(aControles.at(n)).bottom());
        }
    }
}

void VCLectorLayouts::Conserva(VCMapObjeto const *pControl, QPoint const &delta)
{
    rects.insert(pControl, GetRectControl(pControl).translated(delta));
    for (VCMapObjeto const *pHijo : jerarquia.value(pControl))
        Conserva(pHijo, delta);
}

void VCLectorLayouts::Desplaza(VCMapObjeto const *pControl, QPoint const &delta)
{
    rects[pControl].translate(delta);
    for (VCMapObjeto const *pHijo : jerarquia.value(pControl))
        Desplaza(pHijo, delta);
}
}

// Some widgets want another size once they are shown, and this changes the sizes around them. So the layouts are repeated
// until nothing moves, but not more than 20 times.
void VCFormulario::AsientaLayouts()
{
    constexpr int nPasadas = 20;
    const QList<QLayout *> layouts = findChildren<QLayout *>();
    QVector<QRect> antes, ahora;
    for (int n = 0; n < nPasadas && (antes.isEmpty() || antes != ahora); n++) {
        antes = std::exchange(ahora, {});
        QCoreApplication::sendPostedEvents(nullptr, QEvent::LayoutRequest);
        for (QLayout const *pLayout : layouts)
            ahora.append(pLayout->geometry());
    }
}

// Uses a copy of the form, which is deleted before it is painted. Showing the copy
// activates its layouts without waiting for events.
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
    copia.AsientaLayouts();
    VCMapFormularioControles().CalculaJerarquiaLayoutsMOFormulario(m_pMapObjeto, lector.jerarquia);
    for (VCCtrlBase const *pControl : copia.GetControles())
        lector.widgets.insert(pControl->GetMapObjeto(), pControl->GetWidget());
    lector.LeeHijos(m_pMapObjeto, &copia, copia.rect());
    for (QRect &rect : lector.rects)
        rect.moveTopLeft({qMax(0, rect.x()), qMax(0, rect.y())});
    return lector.rects;
}
