/*
 * Carries the stored properties of a grid object, its bands and its columns over to a GridKit
 * widget. The order of calls matters: the view type comes first, because bands need a banded view;
 * then the bands are built and returned as a map from identifier to band; last, each column looks
 * up its own band in that map. The functions keep no state between calls and only read the stored
 * objects.
 */
#include "aspectotitangrid.h"
#include "catalogue/genericos.h"
#include "catalogue/grids/titanband.h"
#include "catalogue/grids/titancol.h"
#include "catalogue/grids/titangrid.h"
#include "formula/vcformula.h"
#include "gridkit/grid.h"
#include "gridkit/gridviewbase.h"
#include "model/values/vccolor.h"
#include "model/vcmapobjeto.h"

int ConvertToGridKitSummaryType(EMISummaryTypeTitalCol eTipo)
{
    // The position in this table is the value of the enumerator, so both must keep the same order.
    // The unsigned cast also catches negative values: 1 gives Sum, while 6 and -1 (which becomes a
    // huge number) both fail the size test and give NoSummary.
    constexpr int anTipos[] = {GridKit::NoSummary, GridKit::Sum, GridKit::Minimum, GridKit::Maximum, GridKit::Count, GridKit::Average};
    return unsigned(eTipo) < std::size(anTipos) ? anTipos[int(eTipo)] : GridKit::NoSummary;
}

int GetViewTypeTitanGrid(VCMapObjeto const *pGrid)
{
    // One band is enough to need the banded view. InitBandsTitanGrid relies on this choice,
    // because it does nothing in a view of another class.
    return NumeroBandsTitanGrid(pGrid) ? GridKit::BandedTableView : GridKit::TableView;
}

VCBandasTitanGrid InitBandsTitanGrid(GridKit::GridViewBase *pVista, VCMapObjeto const *pGrid,
                                     std::function<QString(VCFormula const &)> const &titulo)
{
    VCBandasTitanGrid bandas;
    auto *pConBandas = qobject_cast<GridKit::GridBandedTableView *>(pVista);
    // In a plain table view the map stays empty, so InitColumnaTitanGrid later finds no band and
    // leaves the band settings alone.
    if (!pConBandas)
        return bandas;
    // Starting from no bands lets this run again on the same view without adding the bands twice.
    pConBandas->removeBands();
    for (int i = 0; i < NumeroBandsTitanGrid(pGrid); i++) {
        VCMapObjeto const *pMapBanda = GetBandTitanGrid(pGrid, i);
        VCFormula const &formula = GetContenidoTitanBand(pMapBanda);
        GridKit::GridTableBand *pBanda = pConBandas->addBand(formula.IsEmpty() ? pMapBanda->GetNombre() : titulo(formula));
        pBanda->setWidth(GetAnchoTitanBand(pMapBanda));
        // Only the horizontal part of the stored alignment is used; vertically a caption is
        // centred whatever the object says.
        pBanda->setTextAlignment((GetAlineamientoTextoTitanBand(pMapBanda) & Qt::AlignHorizontal_Mask) | Qt::AlignVCenter);
        bandas.insert(pMapBanda->GetIdentificador(), pBanda);
    }
    // Parents are set in a second pass because a band may come before its parent: if band 0
    // belongs to band 2, the map has no entry for band 2 until the first loop ends. A parent that
    // is not in the map gives null, and the band is left without one. The position i must mean the
    // same band in the view as in the object.
    for (int i = 0; i < NumeroBandsTitanGrid(pGrid); i++) {
        if (GridKit::GridTableBand const *pMadre = bandas.value(GetParentBandTitanBand(GetBandTitanGrid(pGrid, i))))
            pVista->getBand(i)->setBandIndex(pMadre->index());
    }
    return bandas;
}

void InitGridOptionsTitanGrid(GridKit::Grid *pWidget, VCMapObjeto const *pGrid)
{
    GridKit::GridTableViewOptions &opciones = pWidget->rootView()->options();
    opciones.setWindowsAirSupported(false);
    opciones.setRowAutoHeight(EsAutoHeightTitanGrid(pGrid));
    opciones.setCellHeight(GetAltoCeldillaTitanGrid(pGrid));
    opciones.setFastScrollEffect(EsFastScrollEffectTitanGrid(pGrid));
    opciones.setModelDecoration(true);
    opciones.setGroupsHeader(TieneGroupsHeaderTitanGrid(pGrid));
    opciones.setColumnsHeader(TieneColumnsHeaderTitanGrid(pGrid));
    opciones.setGroupRowStyle(int(GetGroupRowStyleTitanGrid(pGrid)));
    opciones.setGroupRowHeight(GetGroupRowHeightTitanGrid(pGrid));
    opciones.setFooterSummaryVisible(EsFooterSummaryVisibleTitanGrid(pGrid));
    opciones.setGroupSummaryPlace(EsGroupSummaryVisibleTitanGrid(pGrid) ? GridKit::BelowGroup : GridKit::NoGroupSummary);
    opciones.setGridLines(GetGridLineStyleTitanGrid(pGrid));
    opciones.setGridLineWidth(GetGridLineWidthTitanGrid(pGrid));
    // The grid takes a concrete colour, so a palette colour is resolved here, for the active state
    // of the window.
    opciones.setGridLineColor(GetGridLineColorTitanGrid(pGrid).getColor(QPalette::Active));
    opciones.setAlternatingRowColors(GetAlternatingRowColorsTitanGrid(pGrid));
    opciones.setMainMenuDisabled(GetTipoDeMenupopupTitanGrid(pGrid) == EMITipoDeMenupopupGeneric::Ninguno);
    opciones.setShowFocusDecoration(true);
    pWidget->themeManager()->setShadeBackground(QPixmap());
    opciones.setGroupsHeaderBrush(Qt::white);
    // This height comes from the widget's current style and not from the object, unlike the cell
    // and group row heights above.
    opciones.setColumnHeight(pWidget->style()->pixelMetric(QStyle::PM_HeaderDefaultSectionSizeVertical));
}

void InitColumnaTitanGrid(GridKit::GridColumnBase *pColumna, VCMapObjeto const *pMapColumna, VCBandasTitanGrid const &bandas)
{
    QIcon icono;
    GetIconoHeaderTitanCol(pMapColumna, icono);
    pColumna->setWidth(GetAnchoTitanCol(pMapColumna));
    pColumna->setTextAlignment(GetAlineamientoTextoTitanCol(pMapColumna));
    pColumna->setTextElideMode(GetTextElideModeTitanCol(pMapColumna));
    pColumna->setIconApperance(GetHeaderIconApperanceTitanCol(pMapColumna));
    pColumna->setIcon(icono);
    pColumna->setGroupIndex(GetGroupIndexTitanCol(pMapColumna));
    pColumna->setDefaultGroupSummary(ConvertToGridKitSummaryType(GetGroupSummaryTitanCol(pMapColumna)));
    pColumna->setFooterSummary(ConvertToGridKitSummaryType(GetFooterSummaryTitanCol(pMapColumna)));
    pColumna->setFixedKind(int(GetFixedKindTitanCol(pMapColumna)));
    // A column without a band, or with one that is not in the map, gets null here. Its row and row
    // span are then skipped too, since they place the column inside a band.
    if (GridKit::GridTableBand const *pBanda = bandas.value(GetParentBandTitanCol(pMapColumna))) {
        pColumna->setBandIndex(pBanda->index());
        pColumna->setRowIndex(GetRowIndexTitanCol(pMapColumna));
        pColumna->setRowSpan(GetRowSpanTitanCol(pMapColumna));
    }
}

void InitActivacionTitanCol(GridKit::GridColumnBase *pColumna, VCMapObjeto const *pMapColumna)
{
    // Check box columns keep the activation that their editor already has. The test reads the
    // editor type, which is why the editor must be set beforehand.
    if (pColumna->editorType() == GridKit::CheckBoxEditor)
        return;
    GridKit::GridEditorRepository *pEditor = pColumna->editorRepository();
    // The option to show the editor permanently wins over the stored focus policy, which is read
    // only when that option is off.
    pEditor->setEditorActivationPolicy(GetEditorAlwaysShowTitanCol(pMapColumna) ? int(GridKit::AlwaysActive)
                                                                                : GetEditorFocusPolicyTitanCol(pMapColumna));
    pEditor->setAutoSelect(GetEditorAutoSelectTitanCol(pMapColumna));
}

QVariant GetColorTextoTitan(VCColor const &color)
{
    return color == VCColor(QPalette::Text) ? QVariant() : color.getColor(QPalette::Active);
}
