#pragma once
#include "veradizomarkuplanguageoutput.h"

// Writes HTML for web browsers: a div for each section, and a table cell with a style rule for each item. Text from data is
// escaped; static labels and rich texts are inserted as markup.
class VERadizoHtmlOutput : public VERadizoMarkupLanguageOutput
{
    Q_OBJECT
public:
    enum ImageMode : int { Base64Images, ImageFiles };  // inside the document, or in the folder "<file name>_files"

    explicit VERadizoHtmlOutput(QObject *parent = nullptr);
    ~VERadizoHtmlOutput() override;

    void writeLabel(VERadizoLabelItem *label, QTextStream &style) override;
    void writeImage(VERadizoImageItem *item) override;
    void writeText(VERadizoTextItem *item) override;
    void writeBarcode(VERadizoBarcodeItem *item) override;
    void writeTable(VERadizoTableItem *item) override;
    void writeCrossTab(VERadizoCrossTabItem *item) override;
    void writeGraph(VERadizoGraphItem *item) override;
    void writeStyleOnly(VERadizoItem *item, QTextStream &style) override;
    void writeHeader() override;
    void writeFooter() override;
    void writeSectionStart(VERadizoSection *section) override;
    void writeSectionEnd(VERadizoSection *) override;
    void writeRowStart(VERadizoSection *section) override;
    void writeRowEnd(VERadizoSection *) override;
    void cellStarts(VERadizoItem *item, QTextStream &style) override;
    void cellEnds(VERadizoItem *) override;
    void writeSpace(VERadizoSection *section, int row, int pixels) override;
    QString styleSheetReference(QString const &path) const override;
    static QString alignmentName(Qt::Alignment alignment);
    virtual void cleanHtml(QString &html);              // prepares a rich text for insertion in a div

    void setImageMode(ImageMode mode) { m_imageMode = mode; }
    ImageMode imageMode() const { return m_imageMode; }
    QByteArray imageToHtml(QPixmap const &picture, QSize const &size, ImageMode mode);

protected:
    static QString classTag(char const *tag, QString const &className);
    QString labelMarkup(VERadizoLabelItem const *label) const;
    static bool isBold(QFont const &font) { return font.weight() >= 58; }
    QString richTextMarkup(VERadizoTextItem const *item);
    bool isForSpreadsheet() const override;             // true: the file's suffix is .xls, as in the preview's export
    static bool isNumber(QVariant const &value);        // by type: a text of digits may be a code
    // Marks a text cell for spreadsheets that ignore the style "vnd.ms-excel.numberformat".
    static constexpr char const *textMark = " sdnum=\"1033;0;@\"";
    static QString numberMark(QString const &text, QVariant const &value);      // empty if the text isn't just the number
    // True if a spreadsheet would convert the text, for example "08001" to 8001. Its cell needs the format "@".
    static bool needsTextFormat(QString const &text);
    bool needsTextFormat(VERadizoItem const *item);

private:
    // Return the attributes by which a spreadsheet, whatever its language, reads a cell as
    // text, or as the number that it shows.
    QString cellMarks(VERadizoItem const *item);
    QString cellMarks(QString const &text, QVariant const &value, bool isText = false) const;
    QString cellClass(VERadizoItem *item);
    void writeBodyStyle();
    void writeLabelStyle(VERadizoLabelItem const *label, QTextStream &style);
    void writeFontSize(QFont const &font, QTextStream &style);
    void writeTableRow(VERadizoTableItem const *item, int row);         // row -1: the header
    QString sectionTable(VERadizoSection const *section) const;

    ImageMode m_imageMode = Base64Images;
};
