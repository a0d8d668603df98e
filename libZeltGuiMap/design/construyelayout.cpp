// Creates the Qt layouts that a form defines.
#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "shell/browsers/vabstractbrowser.h"
#include "vcmapformulariocontroles.h"
#include <QApplication>
#include <QGridLayout>
#include <QHash>
#include <QStyle>

using Redimension = EMITipoRedimensionEnLayoutControl;

namespace {
// Forms and layout controls have separate accessors for the same settings. This brings both into
// one shape, so that Construye and TerminaLayout needn't know which of the two the container is.
struct VCAjustesLayout
{
    EMITipoLayout eTipo = EMITipoLayout::Ninguno;
    Qt::Alignment alineacion;
    int nEspaciado = -1;                                 // here and below, -1: as the style defines
    int anMargenes[4] = {-1, -1, -1, -1};                // left, top, right, bottom

    explicit VCAjustesLayout(VCMapObjeto const *p)
    {
        if (p->GetTipo() == EMITipoMapObjeto::Formulario)
            *this = VCAjustesLayout(GetTipoLayoutFormulario(p), GetAlineamientoQtFormulario(p), GetEspaciadoFormulario(p),
                                    {GetMargenIzquierdoFormulario(p), GetMargenSuperiorFormulario(p), GetMargenDerechoFormulario(p), GetMargenInferiorFormulario(p)});
        else
            *this = VCAjustesLayout(GetTipoLayoutControl(p), GetAlineamientoQtControl(p), GetEspaciadoControl(p),
                                    {GetMargenIzquierdoControl(p), GetMargenSuperiorControl(p), GetMargenDerechoControl(p), GetMargenInferiorControl(p)});
    }

private:
    // The values are copied without a bounds check, so margenes must not have more than the four
    // that anMargenes holds, in the same order.
    VCAjustesLayout(EMITipoLayout e, Qt::Alignment a, int n, std::initializer_list<int> margenes) : eTipo(e), alineacion(a), nEspaciado(n)
    {
        std::copy(margenes.begin(), margenes.end(), anMargenes);
    }
};

// Creates the layouts of one form, from the hierarchy of its controls, and puts the widgets into them.
class VCConstructorLayouts
{
public:
    // Pairs controls and widgets by position, so aWidgets must be in the order of the form's
    // control list. If one list is longer, its rest is ignored; a control without widget is later
    // found as null in m_widgets. Only a reference to jerarquia is kept, so it must outlive this
    // object.
    VCConstructorLayouts(VCMapFormularioControles::Jerarquia const &jerarquia, VCMapObjeto const *pFormulario, QList<QWidget *> const &aWidgets)
        : m_jerarquia(jerarquia)
    {
        auto const *pControles = pFormulario ? pFormulario->GetSublista(EMITipoMapObjeto::Control) : nullptr;
        for (int i = 0; pControles && i < qMin(pControles->size(), aWidgets.size()); i++)
            m_widgets.insert(pControles->at(i), aWidgets.at(i));
    }
    // The returned layout has no owner yet: the caller must set it on a widget or add it to
    // another layout. Null if the container's layout type is Ninguno.
    QLayout *Construye(VCMapObjeto const *pContenedor) const;

    // Optional output. Receives the layout items of placed controls that have no widget, because
    // their rectangles can be read only from there. The items belong to the layouts, so the
    // pointers are valid only as long as those exist.
    VCMapFormularioControles::Items *m_pItems = nullptr;

private:
    QLayout *ConstruyeConNombre(VCMapObjeto const *pContenedor) const;
    void PonEspaciador(QBoxLayout *pCaja, VCMapObjeto const *pControl, bool bHorizontal) const;
    void RellenaControl(VCMapObjeto const *pControl, QWidget *pWidget) const;

    VCMapFormularioControles::Jerarquia const &m_jerarquia;
    QHash<VCMapObjeto const *, QWidget *> m_widgets;     // not owned
};
}

// Starts from the widget's own policies, so a direction that is neither Proporcional nor Fijo
// keeps what the widget wants.
static void AjustaSize(VCMapObjeto const *pControl, QWidget *pWidget)
{
    QSizePolicy::Policy eHorizontal = pWidget->sizePolicy().horizontalPolicy();
    QSizePolicy::Policy eVertical = pWidget->sizePolicy().verticalPolicy();
    const Redimension eAncho = GetAnchoEnLayoutControl(pControl), eAlto = GetAltoEnLayoutControl(pControl);
    if (eAncho == Redimension::Proporcional)
        eHorizontal = QSizePolicy::Expanding;
    if (eAlto == Redimension::Proporcional)
        eVertical = QSizePolicy::Expanding;
    // The policy alone isn't enough: Fixed would hold the widget at its size hint, not at the
    // width stored in the form.
    if (eAncho == Redimension::Fijo) {
        pWidget->setFixedWidth(GetAnchoControl(pControl));
        eHorizontal = QSizePolicy::Fixed;
    }
    if (eAlto == Redimension::Fijo) {
        pWidget->setFixedHeight(GetAltoControl(pControl));
        eVertical = QSizePolicy::Fixed;
    }
    pWidget->setSizePolicy(eHorizontal, eVertical);
    if (GetTipoControl(pControl) == EMITipoControl::ObjetoDibujo && eAlto == Redimension::PorDefecto)
        pWidget->setMinimumHeight(GetAltoControl(pControl));             // else other widgets would take all of its height
}

static void TerminaLayout(QLayout *pLayout, VCAjustesLayout const &ajustes)
{
    pLayout->setAlignment(ajustes.alineacion);
    if (ajustes.nEspaciado >= 0)
        pLayout->setSpacing(ajustes.nEspaciado);
    static constexpr QStyle::PixelMetric aeMetricas[] = {
        QStyle::PM_LayoutLeftMargin, QStyle::PM_LayoutTopMargin, QStyle::PM_LayoutRightMargin, QStyle::PM_LayoutBottomMargin
    };
    int anMargenes[4];
    for (int i = 0; i < 4; i++)
        anMargenes[i] = ajustes.anMargenes[i] == -1 ? QApplication::style()->pixelMetric(aeMetricas[i]) : ajustes.anMargenes[i];
    // If all four are -1, nothing is set and Qt decides: the style's margins for a layout directly
    // on a widget, none for one inside another layout. Once one is set, all must be passed, so the
    // rest come from the style: {5, -1, -1, -1} gives 5 on the left and the style's values
    // elsewhere.
    if (std::any_of(std::begin(ajustes.anMargenes), std::end(ajustes.anMargenes), [](int n) { return n != -1; }))
        pLayout->setContentsMargins(anMargenes[0], anMargenes[1], anMargenes[2], anMargenes[3]);
}

QLayout *VCConstructorLayouts::ConstruyeConNombre(VCMapObjeto const *pContenedor) const
{
    QLayout *pLayout = Construye(pContenedor);
    if (pLayout)
        pLayout->setObjectName(pContenedor->GetIdentificador().GetTexto());
    // A control with a widget is left out, because VCLectorLayouts::Lee reads its rectangle from
    // the widget.
    if (pLayout && m_pItems && !m_widgets.value(pContenedor))
        m_pItems->insert(pContenedor, pLayout);
    return pLayout;
}

void VCConstructorLayouts::PonEspaciador(QBoxLayout *pCaja, VCMapObjeto const *pControl, bool bHorizontal) const
{
    const int nSize = bHorizontal ? GetAnchoControl(pControl) : GetAltoControl(pControl);
    const bool bExpandible = GetTipoEspaciadorControl(pControl) == EMITipoEspaciadorControl::Expandible;
    QWidget *pWidget = m_widgets.value(pControl);
    if (!pWidget && bExpandible) {
        // The size serves as stretch factor: expandable spacers of 20 and 40 pixels share the free
        // space 1:2.
        pCaja->addStretch(nSize);
    } else if (!pWidget) {
        pCaja->addSpacing(nSize);
    } else {
        // The ignored policy lets the widget be squeezed across the box, whatever its size hint.
        // Along the box it is fixed at its current size, so it can't grow despite the stretch
        // factor passed below.
        if (!bExpandible) {
            pWidget->setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Ignored);
            if (bHorizontal)
                pWidget->setFixedWidth(pWidget->width());
            else
                pWidget->setFixedHeight(pWidget->height());
        }
        pCaja->addWidget(pWidget, nSize);
    }
    // addStretch and addSpacing don't return the item that they create, but at this point it is
    // the last one in the box.
    if (m_pItems && !pWidget)
        m_pItems->insert(pControl, pCaja->itemAt(pCaja->count() - 1));
}

// Sets the layout of a control that contains others: its own, or else that of the layout control inside it.
void VCConstructorLayouts::RellenaControl(VCMapObjeto const *pControl, QWidget *pWidget) const
{
    const QList<VCMapObjeto const *> aContenidos = m_jerarquia.value(pControl);
    if (aContenidos.isEmpty())
        return;
    // Without a layout of its own, a control contains just the one layout that
    // CalculaJerarquiaLayoutsMOFormulario assigned to it, so the first entry is that layout.
    const bool bPropio = EsLayoutControl(pControl) && GetTipoLayoutControl(pControl) != EMITipoLayout::Ninguno;
    VCMapObjeto const *pDueno = bPropio ? pControl : aContenidos.first();
    QLayout *pLayout = ConstruyeConNombre(pDueno);
    if (!pLayout)
        return;
    QWidget *pWidgetDueno = m_widgets.value(pDueno);
    // The inner layout control has its own widget, which must get the layout. A box without
    // margins or spacing makes that widget fill the outer one.
    if (pWidgetDueno && pWidgetDueno != pWidget) {
        auto *pEnvoltura = new QVBoxLayout(pWidget);
        pEnvoltura->setSpacing(0);
        pEnvoltura->setContentsMargins(0, 0, 0, 0);
        pEnvoltura->addWidget(pWidgetDueno);
        pWidgetDueno->setLayout(pLayout);
        return;
    }
    // The contents of a browser belong in its inner widget, if it has one. Lee measures positions
    // from the same widget, so both places must agree.
    auto *pBrowser = qobject_cast<VAbstractBrowser *>(pWidget);
    (pBrowser && pBrowser->GetWidget() ? pBrowser->GetWidget() : pWidget)->setLayout(pLayout);
}

// Calls itself for nested containers through ConstruyeConNombre and RellenaControl. A box takes
// the controls in the order of the hierarchy, which must therefore be sorted by position already;
// a grid goes by the computed cells.
QLayout *VCConstructorLayouts::Construye(VCMapObjeto const *pContenedor) const
{
    const VCAjustesLayout ajustes(pContenedor);
    const bool bHorizontal = ajustes.eTipo == EMITipoLayout::Horizontal;
    QBoxLayout *pCaja = nullptr;
    QGridLayout *pGrid = nullptr;
    if (ajustes.eTipo == EMITipoLayout::Grid)
        pGrid = new QGridLayout;
    else if (ajustes.eTipo != EMITipoLayout::Ninguno)
        pCaja = new QBoxLayout(bHorizontal ? QBoxLayout::LeftToRight : QBoxLayout::TopToBottom);
    else
        return nullptr;

    const QList<VCMapObjeto const *> aControles = m_jerarquia.value(pContenedor);
    const auto celdas = pGrid ? VCMapFormularioControles().CalculaCeldasGrid(aControles) : VCMapFormularioControles::Celdas();
    for (VCMapObjeto const *pControl : aControles) {
        const bool bAnchoProporcional = GetAnchoEnLayoutControl(pControl) == Redimension::Proporcional;
        const bool bAltoProporcional = GetAltoEnLayoutControl(pControl) == Redimension::Proporcional;
        const int nAncho = GetAnchoControl(pControl), nAlto = GetAltoControl(pControl);
        // Stretch factor along the box. Proportional controls 100 and 300 wide in a horizontal box
        // share the width 1:3; 0 leaves the size to the control's policy.
        const int nEstirado = bHorizontal ? (bAnchoProporcional ? nAncho : 0) : bAltoProporcional ? nAlto : 0;
        const auto [nFila, nColumna, nColumnas] = celdas.value(pControl);

        QWidget *pWidget = m_widgets.value(pControl);
        const EMITipoControl eTipo = GetTipoControl(pControl);
        if (eTipo == EMITipoControl::Espaciador) {
            if (pCaja)
                PonEspaciador(pCaja, pControl, bHorizontal);
        } else if (eTipo == EMITipoControl::Layout) {
            // Null if the type is Ninguno. A widget is then still added below, but without
            // contents; without a widget, nothing is placed.
            QLayout *pInterior = ConstruyeConNombre(pControl);
            if (pInterior && pWidget) {
                // Must come after the layout is built, because TerminaLayout may have set margins.
                // Left alone, a layout on a widget would take the style's margins and shrink the
                // area of its controls.
                pInterior->setContentsMargins(0, 0, 0, 0);
                pWidget->setContentsMargins(0, 0, 0, 0);
                pWidget->setLayout(pInterior);
            } else if (pInterior && pCaja) {
                pCaja->addLayout(pInterior, nEstirado);
            } else if (pInterior) {
                pGrid->addLayout(pInterior, nFila, nColumna, 1, nColumnas);
            }
        } else if (pWidget) {
            AjustaSize(pControl, pWidget);
        }
        // The widget of a spacer is excluded, since PonEspaciador has added it to the box already.
        if (pWidget && eTipo != EMITipoControl::Espaciador) {
            if (pCaja)
                pCaja->addWidget(pWidget, nEstirado);
            else
                pGrid->addWidget(pWidget, nFila, nColumna, 1, nColumnas);
            if (eTipo != EMITipoControl::Layout)
                RellenaControl(pControl, pWidget);
        }
        // The largest proportional control determines the column's stretch: widths 80 and 120 give
        // 120. A control across several columns is left out, as its width can't be attributed to
        // one of them. Rows need no such test, because each control spans one row.
        if (pGrid && bAnchoProporcional && nColumnas == 1)
            pGrid->setColumnStretch(nColumna, qMax(nAncho, pGrid->columnStretch(nColumna)));
        if (pGrid && bAltoProporcional)
            pGrid->setRowStretch(nFila, qMax(nAlto, pGrid->rowStretch(nFila)));
    }
    QLayout *pLayout = pGrid ? static_cast<QLayout *>(pGrid) : pCaja;
    TerminaLayout(pLayout, ajustes);
    return pLayout;
}

// If pContenedor is a control, its parent must be the form whose control list aWidgets follows.
QLayout *VCMapFormularioControles::CreaLayoutMO(VCMapObjeto const *pContenedor, Jerarquia const &jerarquia, QList<QWidget *> const &aWidgets) const
{
    VCMapObjeto const *pFormulario = pContenedor->GetTipo() == EMITipoMapObjeto::Formulario ? pContenedor : pContenedor->GetObjetoPadre();
    return VCConstructorLayouts(jerarquia, pFormulario, aWidgets).Construye(pContenedor);
}

QLayout *VCMapFormularioControles::CreaLayoutMOFormulario(VCMapObjeto const *pFormulario, QList<QWidget *> const &aWidgets,
                                                          Items *pItems) const
{
    // The builder refers to this local hierarchy, so it has to be declared first and filled before
    // Construye runs.
    Jerarquia jerarquia;
    if (GetTipoLayoutFormulario(pFormulario) == EMITipoLayout::Ninguno || !CalculaJerarquiaLayoutsMOFormulario(pFormulario, jerarquia))
        return nullptr;
    VCConstructorLayouts constructor(jerarquia, pFormulario, aWidgets);
    constructor.m_pItems = pItems;
    return constructor.Construye(pFormulario);
}
