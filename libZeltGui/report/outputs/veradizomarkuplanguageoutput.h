#pragma once
#include "report/run/veradizooutput.h"
#include <QMap>
#include <QTextStream>
#include <optional>

class VERadizoBarcodeItem;
class VERadizoChartItem;
class VERadizoCrossTabItem;
class VERadizoGraphItem;
class VERadizoImageItem;
class VERadizoLabelItem;
class VERadizoLineItem;
class VERadizoRectItem;
class VERadizoTableItem;
class VERadizoTextItem;

// Writes a run as one document of tables with a style sheet, without pages. This class sorts the items of a section by
// position, divides them into rows, collects the style rules and writes the files. Subclasses write the markup.
class VERadizoMarkupLanguageOutput : public VERadizoOutput
{
    Q_OBJECT
public:
    enum SpreadStrategy : int { OneTablePerSection, OneTablePerRow };

    explicit VERadizoMarkupLanguageOutput(QObject *parent = nullptr);
    ~VERadizoMarkupLanguageOutput() override;

    bool setup() override;
    void cleanup() override { }
    void begin() override;
    void end() override;
    void newPage() override { }
    void renderItem(VERadizoItem *item, QRectF const &rect) override;
    void renderNothing(VERadizoItem *item, QRectF const &rect) override;
    void sectionStarts(VERadizoSection *section, VERadizoEvaluator *) override;
    void sectionEnds(VERadizoSection *section, VERadizoEvaluator *) override;

    // The stream is for the cell's style rule. It has a string only for the first cell that uses the rule.
    virtual void writeLabel(VERadizoLabelItem *, QTextStream &) { }
    virtual void writeLine(VERadizoLineItem *) { }
    virtual void writeRectangle(VERadizoRectItem *) { }
    virtual void writeImage(VERadizoImageItem *) { }
    virtual void writeText(VERadizoTextItem *) { }
    virtual void writeBarcode(VERadizoBarcodeItem *) { }
    virtual void writeChart(VERadizoChartItem *) { }
    virtual void writeTable(VERadizoTableItem *) { }
    virtual void writeCrossTab(VERadizoCrossTabItem *) { }
    virtual void writeGraph(VERadizoGraphItem *) { }
    virtual void writeStyleOnly(VERadizoItem *, QTextStream &) { }     // for an empty cell, which may be the first that uses its rule
    virtual void writeHeader() = 0;
    virtual void writeFooter() = 0;
    virtual void writeSectionStart(VERadizoSection *section) = 0;       // called once if a section is printed several times in a row
    virtual void writeSectionEnd(VERadizoSection *next) = 0;            // closes the open section
    virtual void writeRowStart(VERadizoSection *section) = 0;
    virtual void writeRowEnd(VERadizoSection *section) = 0;
    virtual void cellStarts(VERadizoItem *item, QTextStream &style) = 0;
    virtual void cellEnds(VERadizoItem *item) = 0;
    virtual void writeSpace(VERadizoSection *, int /*row*/, int /*pixels*/) { }        // left of an item; 0: the column's width
    virtual void writeDocumentFormats();                // call it after a run: also writes ".odt" and ".txt" files
    virtual QString fixedID(QString const &id) const;
    virtual QString penStyleName(int style) const;
    virtual QString itemClassId(VERadizoItem *item) const;
    virtual QString styleSheetReference(QString const & /*path*/) const { return {}; }

    void setStrategy(SpreadStrategy strategy) { m_strategy = strategy; }
    SpreadStrategy strategy() const { return m_strategy; }
    // Empty: the styles are in the document. "@": in a file with the document's name and ".css". A
    // relative path starts at the document's folder.
    void setStyleSheetFile(QString const &path) { m_styleSheetFile = path; }
    QString styleSheetFile() const { return m_styleSheetFile; }

    QString crlf() const { return QStringLiteral("\n"); }
    QString styleSheetMarker() const { return QStringLiteral("<!-- ##CSS## -->"); }
    int rowCounter() const { return m_rowCounter; }     // how often this section has been printed in a row, from 0
    int &fileCounter() { return m_fileCounter; }
    QTextStream &contentStream() { return m_contentStream; }
    QTextStream &styleStream() { return m_styleStream; }
    void initStyleStream(QTextStream &stream, QString const &selector);                // sets the stream's string only for a new rule
    void addCSSItem(QString const &selector, QString const &declarations) { m_cssItems.insert(selector, declarations); }
    void writeItem(VERadizoItem *item);
    void writeEmptyCell(VERadizoItem *item);

protected:
    int gapAfterCell() const { return m_gapAfterCell; } // up to the next cell, in pixels
    virtual bool isForSpreadsheet() const { return false; }             // true: aligns cells with the columns of the details
    void closeDocument(bool keep) override;
    QString itemName(VERadizoItem *item) const;
    QString cssItem(QString const &selector) const { return m_cssItems.value(selector); }
    void addSideFile(QString const &fileName, QByteArray const &content);              // written with the document

private:
    using Place = QPair<int, int>;                      // y and x, in hundredths of a millimetre
    struct Cell {
        VERadizoItem *item;
        bool prints;
    };

    void addCell(VERadizoItem *item, QRectF const &rect, bool prints);
    void openSection(VERadizoSection *section);
    void closeSection();
    QString sibling(char const *suffix) const;
    QString placeStyleSheet();

    SpreadStrategy m_strategy = OneTablePerSection;
    QString m_styleSheetFile;
    bool m_open = false;
    std::optional<QString> m_openSectionId;
    int m_rowCounter = 0;
    int m_fileCounter = 0;
    int m_gapAfterCell = 0;
    QMultiMap<Place, Cell> m_currentItems;
    QMap<QString, QString> m_cssItems;
    QMap<QString, QByteArray> m_sideFiles;
    QString m_content;
    QString m_style;
    QTextStream m_contentStream {&m_content};
    QTextStream m_styleStream {&m_style};
};
