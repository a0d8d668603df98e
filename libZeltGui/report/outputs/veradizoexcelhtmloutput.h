/*
 * Declares the spreadsheet variant of the HTML writer, which replaces header, sections, cells,
 * labels and texts but inherits row ends, tables and pictures. The stream parameters of
 * writeLabel() and cellStarts() have no name because formats go into the cell's tag and not into a
 * CSS rule.
 */
#pragma once
#include "veradizohtmloutput.h"

// Writes HTML that spreadsheet programs open as one worksheet: without a style sheet, with the
// formats in each cell and unformatted numbers.
class VERadizoExcelHtmlOutput : public VERadizoHtmlOutput
{
    Q_OBJECT
public:
    explicit VERadizoExcelHtmlOutput(QObject *parent = nullptr);
    ~VERadizoExcelHtmlOutput() override;

    void writeLabel(VERadizoLabelItem *label, QTextStream &) override;
    void writeText(VERadizoTextItem *item) override;
    void writeHeader() override;
    void writeSectionStart(VERadizoSection *section) override;
    void writeSectionEnd(VERadizoSection *) override;
    void writeRowStart(VERadizoSection *section) override;
    void cellStarts(VERadizoItem *item, QTextStream &) override;
    void cellEnds(VERadizoItem *) override;
    void writeSpace(VERadizoSection *, int, int pixels) override;

    void setFontAttributesStart(VERadizoLabelItem *label);
    void setFontAttributesEnd(VERadizoLabelItem *label);
    void setFontAttributes(VERadizoLabelItem *label, QString &text);
    void fixNumericStringValue(QString &text);

protected:
    // Fixed here whatever the file is called, while the base class looks at the ending of the file
    // name.
    bool isForSpreadsheet() const override { return true; }

private:
    static QStringList fontTags(VERadizoLabelItem const *label);
    QStringList cellStyle(VERadizoLabelItem const *label);
};
