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

    int valueDecimals = -1;                             // decimals of the value's column; -1: unknown

    // Where the evaluator has found the field's column: later records are read directly from there.
    VERadizoDataSource *lookupDataSource = nullptr;
    VERadizoDataSource const *lookupFrom = nullptr;     // current source at that time: a column may be named without a source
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

    bool isEmpty() const override;                      // also true for repeated values; call it once for each record
    void clearLastValue() { fieldData()->lastValue.clear(); }          // the next value is printed even if it is the same

    void adjustSize() override { }                      // the field's text isn't what is printed
    using VERadizoLabelItem::adjustSize;
    void paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *) override;
    using VERadizoLabelItem::paint;

protected:
    void updateText(VERadizoEvaluator *evaluator) override;
};
