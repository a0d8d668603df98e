#pragma once
#include "veradizolabelitem.h"

class VERadizoDataSource;

// For the meaning of the formats see VERadizoDataFormat.
class VERadizoFieldData : public VERadizoLabelData
{
public:
    int precision = -1;
    int numwidth = 0;
    char formatChar = 'f';
    bool localized = false;
    bool blankIfZero = false;
    bool formatting = false;
    int numChars = 0;
    QString dateFormat;
    QString arg;

    int valueDecimals = -1;                             // of the column that its value comes from; -1: not known

    // Where the evaluator found its column: later records are read straight from there.
    VERadizoDataSource *lookupDataSource = nullptr;
    VERadizoDataSource const *lookupFrom = nullptr;     // the source then current, which a column without a source's name means
    int lookupColumn = -1;
    int lookupRole = -1;
};

// A label whose text names a value: a column, a parameter, a variable, a script or a template.
class VERadizoFieldItem : public VERadizoLabelItem
{
public:
    explicit VERadizoFieldItem(VERadizoDef *def, QGraphicsItem *parent = nullptr);

    VERadizoFieldData *fieldData() const { return static_cast<VERadizoFieldData *>(itemData()); }
    QList<int> availableSourceTypes() const override { return {DataSource, Parameter, Variable, SystemVariable, Expression, Template}; }
    void readProps(VERadizoXMLReader *reader) override;
    void writeProps(VERadizoXMLWriter *writer) override;

    bool isEmpty() const override;                      // or repeated. It notes the value: ask once for each record
    void clearLastValue() { fieldData()->lastValue.clear(); }          // the next one prints even if it is the same

    void adjustSize() override { }                      // its text is not what it prints
    using VERadizoLabelItem::adjustSize;
    void paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *) override;
    using VERadizoLabelItem::paint;

protected:
    void updateText(VERadizoEvaluator *evaluator) override;
};
