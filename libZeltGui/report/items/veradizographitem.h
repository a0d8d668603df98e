#pragma once
#include "veradizoitem.h"
#include <QCoreApplication>
#include <optional>

class VERadizoGraphRenderer;

class VERadizoGraphData : public VERadizoItemData
{
public:
    QString definition;                                 // for the renderer: static text, or the column's value
    QString classID = QStringLiteral("none");
};

// A rectangle that the application draws. Uses the renderer that is registered for the item's
// type id, or else the one for its class id.
class VERadizoGraphItem : public VERadizoItem
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoGraphItem)
public:
    explicit VERadizoGraphItem(VERadizoDef *def, QGraphicsItem *parent = nullptr);

    VERadizoGraphData *graphData() const { return static_cast<VERadizoGraphData *>(itemData()); }
    VERadizoGraphRenderer *renderer() const;            // or null
    bool isParameterMode() const { return hasParameter(); }             // in a run, parameters() returns the record's values

    bool read(VERadizoXMLReader *reader) override;
    bool write(VERadizoXMLWriter *writer) override;
    bool isDynamic() const override { return VERadizoItem::isDynamic() || isParameterMode(); }
    void updateValue(VERadizoOutput *output, VERadizoEvaluator *evaluator) override;
    bool applyValue(VERadizoEvaluator *) override;
    using VERadizoItem::adjustSize;
    void adjustSize(VERadizoOutput *output) override;
    QPixmap toPixmap(VERadizoOutput *output, QSize const &size);
    void paint(VERadizoOutput *output, QPointF const &origin) override;

    void setDefaultForEditor() override { resize({30, 30}); }
    bool isValidLocation(int sectionType) const override;
    void paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *) override;
    void paintEditor(QPainter *painter, QRectF const &rect);

private:
    void draw(QPainter *painter, VERadizoOutput *output, QRectF const &rect);
    void evaluateParameters(VERadizoEvaluator *evaluator);

    std::optional<QHash<QString, QVariant>> m_expressions;              // original parameters, with tokens
};
