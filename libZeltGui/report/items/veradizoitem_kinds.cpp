/*
 * Connects each kind of item with its XML element name and the function that creates it. Both
 * create() overloads end in the same search by element name, so a new kind needs just one more row
 * in the table to be read and created.
 */
#include "tables/veradizocrosstabitem.h"
#include "tables/veradizotableitem.h"
#include "veradizobarcodeitem.h"
#include "veradizofielditem.h"
#include "veradizographitem.h"
#include "veradizoimageitem.h"
#include "veradizolineitem.h"
#include "veradizoshapeitem.h"
#include "veradizotextitem.h"

namespace {

struct ItemKind {
    VERadizoItem::ObjectType type;
    char const *tagName;                                // name of the XML element
    VERadizoItem *(*create)(VERadizoDef *);
};

// Gives all constructors the same signature, so that the table can hold them as plain function
// pointers. The class must be constructible from the definition alone.
template <typename Item>
VERadizoItem *newItem(VERadizoDef *def)
{
    return new Item(def);
}

// The kinds of items, for reading and writing definition files.
const ItemKind itemKinds[] = {
    {VERadizoItem::Label, "label", newItem<VERadizoLabelItem>},
    {VERadizoItem::Field, "field", newItem<VERadizoFieldItem>},
    {VERadizoItem::Text, "text", newItem<VERadizoTextItem>},
    {VERadizoItem::Line, "line", newItem<VERadizoLineItem>},
    {VERadizoItem::Rectangle, "rectangle", newItem<VERadizoRectItem>},
    {VERadizoItem::Ellipse, "ellipse", newItem<VERadizoEllipseItem>},
    {VERadizoItem::Image, "image", newItem<VERadizoImageItem>},
    {VERadizoItem::Barcode, "barcode", newItem<VERadizoBarcodeItem>},
    {VERadizoItem::Graph, "graph", newItem<VERadizoGraphItem>},
    {VERadizoItem::CrossTab, "crosstab", newItem<VERadizoCrossTabItem>},
    {VERadizoItem::Table, "table", newItem<VERadizoTableItem>},
};

}

// A type without a row, such as Chart, gets an empty name, which matches no row, so the result is
// null.
VERadizoItem *VERadizoItem::create(ObjectType type, VERadizoDef *def)
{
    return create(tagNameOf(type), def);
}

VERadizoItem *VERadizoItem::create(QString const &tagName, VERadizoDef *def)
{
    for (ItemKind const &kind : itemKinds) {
        // The comparison is case-sensitive: "Label" isn't found.
        if (tagName == QLatin1String(kind.tagName))
            return kind.create(def);
    }
    return nullptr;
}

QString VERadizoItem::tagNameOf(ObjectType type)
{
    for (ItemKind const &kind : itemKinds) {
        if (kind.type == type)
            return QLatin1String(kind.tagName);
    }
    return {};
}
