/*
 * Holds the page geometry, default font, languages, table of contents and label settings of one
 * report, and reads and writes them as XML. The inline setters store their argument unchecked.
 * Paper id, orientation and page size belong together: choosing a paper or an orientation
 * recomputes the size, while the direct size setters leave the id alone. Set the orientation
 * before a custom size, because a later change to landscape swaps its sides. read() and write()
 * share the table elements(), which ties XML elements to members.
 */
#pragma once
#include "veradizoprinter.h"
#include "veradizotypes.h"
#include <QColor>
#include <QCoreApplication>
#include <QFont>
#include <QSizeF>
#include <QVector>

class VERadizoXMLReader;
class VERadizoXMLWriter;

// The page and the general settings of a report. Lengths are in millimetres.
class VERadizoPageOption
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoPageOption)
public:
    // The number itself is stored in the file, as "0" or "1", so the order of the two values must
    // not change.
    enum MultiLanguageRole : int { UseDefaultLanguage, LeaveBlank };    // for texts without a translation
    // A row of the paper table. Width and height are whole millimetres for portrait use, or -1 for
    // the custom paper.
    struct PageData {
        QString name;
        VERadizoPrinter::PageSize id;
        int width;
        int height;
    };

    // Call it when the reader stands on the start of "options". An element that the file doesn't
    // have leaves its member unchanged, except for the double pass mode, which is switched off
    // first. Read into a new object if the defaults should apply.
    bool read(VERadizoXMLReader *reader);               // the element "options"; true: reading has failed
    // Leaves out some settings that have their usual value, such as flags that are off, to be
    // restored from the defaults.
    bool write(VERadizoXMLWriter *writer) const;

    // Neither the name nor the type of the report has a row in elements(), so write() doesn't put
    // them into "options".
    void setReportName(QString const &name) { m_reportName = name; }
    QString reportName() const { return m_reportName; }
    void setReportType(VERadizoTypes::ReportType type) { m_reportType = type; }
    void setReportType(QString const &name);
    VERadizoTypes::ReportType reportType() const { return m_reportType; }
    QString reportTypeName() const;

    // Each of these functions calls adjustPageSize(), which in landscape swaps width and
    // height of a custom size on every call.
    void setPaperSize(VERadizoPrinter::PageSize id);
    // Sets both values before the size is computed, so that the size is adjusted just once.
    void setPaperSize(VERadizoPrinter::PageSize id, VERadizoPrinter::Orientation orientation);
    void setOrientation(VERadizoPrinter::Orientation orientation);
    void swapOrientation();
    void adjustPageSize();

    // The name is compared without regard to case. For a known paper the size is taken from the
    // table and the argument is ignored.
    void setPaperSize(QString const &name, QSizeF const &size);         // size: for custom and unknown names
    VERadizoPrinter::PageSize paperSize() const { return m_paperSize; }
    VERadizoPrinter::Orientation pageOrientation() const { return m_orientation; }
    // Changes only the id and size passed in, not an object. Fill both beforehand, since an
    // unknown name leaves them as they are, apart from the swap for landscape.
    static void setPaperSizeByName(QString const &name, VERadizoPrinter::Orientation orientation, VERadizoPrinter::PageSize &id,
                                   QSizeF &sizeMM);
    // Returns "CUSTOM" for an id that isn't in the table.
    static QString paperSizeToName(VERadizoPrinter::PageSize id);
    // Appends to the vector; entries already in it stay.
    static void loadPageDataVector(QVector<PageData> &papers);

    // For a named paper the size set here lasts until the next adjustPageSize(), which takes the
    // size from the table again.
    void setPageSizeMM(QSizeF const &size) { m_pageSize = size; }       // width and height as printed; keeps paperSize()
    QSizeF pageSizeMM() const { return m_pageSize; }
    // Changes one side only; neither the orientation nor the paper id follows, even if the page
    // becomes wider than high.
    void setPageWidthMM(double width) { m_pageSize.setWidth(width); }
    double pageWidthMM() const { return m_pageSize.width(); }
    void setPageHeightMM(double height) { m_pageSize.setHeight(height); }
    double pageHeightMM() const { return m_pageSize.height(); }
    QSizeF purePageSize() const;                                        // without the margins
    void setEndless(bool on) { m_endless = on; }
    bool isEndless() const { return m_endless; }

    void setTopMarginMM(double margin) { m_topMargin = margin; }
    double topMarginMM() const { return m_topMargin; }
    void setBottomMarginMM(double margin) { m_bottomMargin = margin; }
    double bottomMarginMM() const { return m_bottomMargin; }
    void setLeftMarginMM(double margin) { m_leftMargin = margin; }
    double leftMarginMM() const { return m_leftMargin; }
    void setRightMarginMM(double margin) { m_rightMargin = margin; }
    double rightMarginMM() const { return m_rightMargin; }

    void setColumnCount(int count) { m_columnCount = count; }
    int columnCount() const { return m_columnCount; }
    void setColumnWidth(double width) { m_columnWidth = width; }
    double columnWidth() const { return m_columnWidth; }
    void setColumnSpacing(double spacing) { m_columnSpacing = spacing; }
    double columnSpacing() const { return m_columnSpacing; }
    void setZoneSpacing(double spacing) { m_zoneSpacing = spacing; }
    double zoneSpacing() const { return m_zoneSpacing; }
    void setSectionSpacing(double spacing) { m_sectionSpacing = spacing; }
    double sectionSpacing() const { return m_sectionSpacing; }

    // Replaces the whole font, including family, size and style set before. The three setters
    // below change single properties of it.
    void setDefaultFont(QFont const &font) { m_defaultFont = font; }
    QFont defaultFont() const { return m_defaultFont; }
    void setDefaultFontFamily(QString const &family) { m_defaultFont.setFamily(family); }
    void setDefaultFontSize(int points);
    void setDefaultFontStyle(QString const &letters);                   // bold, italic, underline, strikeout: "BIUS"
    QString defaultFontStyle() const;
    // The file stores the colour as "#rrggbb", so transparency is lost when the report is written.
    void setBackColor(QColor const &color) { m_backColor = color; }
    QColor backColor() const { return m_backColor; }
    void setEncoding(QString const &encoding) { m_encoding = encoding; }
    QString encoding() const { return m_encoding; }

    void setLanguages(QString const &codes);                            // "en,es"; "00": only one language
    QString languages() const { return m_languages; }
    // Takes the first two characters, so the list must begin with a code of two letters: "en,es"
    // gives "en". For "00" the result is "00".
    QString defaultLanguage() const { return m_languages.left(2); }
    bool isMultiLanguage() const { return m_languages != QLatin1String("00"); }
    // The code isn't checked against the list here. The next setLanguages() replaces it if the new
    // list doesn't contain it.
    void setCurrentLanguage(QString const &code) { m_currentLanguage = code; }
    QString const &currentLanguage() const { return m_currentLanguage; }
    void setLanguageRole(MultiLanguageRole role) { m_languageRole = role; }
    MultiLanguageRole languageRole() const { return m_languageRole; }

    // read() switches this off before it looks at the elements, because the file has "doublePass"
    // only when the mode is on.
    void setDoublePassMode(bool on) { m_doublePassMode = on; }
    bool isDoublePassMode() const { return m_doublePassMode; }
    void setZonesAreBreakable(bool on) { m_zonesAreBreakable = on; }
    bool zonesAreBreakable() const { return m_zonesAreBreakable; }
    void setSubReportOnNewPage(bool on) { m_subReportOnNewPage = on; }
    bool subReportOnNewPage() const { return m_subReportOnNewPage; }
    // On by default, and therefore written only when it is off.
    void setDataTrimming(bool on) { m_dataTrimming = on; }
    bool isDataTrimming() const { return m_dataTrimming; }
    void setupdateOnlyCurrentDataSourceVariables(bool on) { m_updateOnlyCurrentDataSourceVariables = on; }
    bool updateOnlyCurrentDataSourceVariables() const { return m_updateOnlyCurrentDataSourceVariables; }
    void setVariableErrorAlert(bool on) { m_variableErrorAlert = on; }
    bool variableErrorAlert() const { return m_variableErrorAlert; }

    // An empty style isn't written, so a new object that reads the file gets "{DEFAULT}" back.
    void setHtmlBodyStyle(QString const &style) { m_htmlBodyStyle = style; }
    QString htmlBodyStyle() const { return m_htmlBodyStyle; }
    void setHtmlHead(QString const &head) { m_htmlHead = head; }
    QString htmlHead() const { return m_htmlHead; }
    void setCustomData(QString const &data) { m_customData = data; }
    QString customData() const { return m_customData; }

    void setTableOfContentsGeneration(bool on) { m_tableOfContentsGeneration = on; }
    bool isTableOfContentsGeneration() const { return m_tableOfContentsGeneration; }
    void setTableOfContentsReset(bool on) { m_tableOfContentsReset = on; }
    bool isTableOfContentsReset() const { return m_tableOfContentsReset; }
    void setTableOfContentsFileName(QString const &name) { m_tableOfContentsFileName = name; }
    QString tableOfContentsFileName() const { return m_tableOfContentsFileName; }
    // Stored in the file as numbers, so the values of the section types must stay stable. An empty
    // list isn't written.
    void setTableOfContentsSectionTypes(QList<int> const &types) { m_tableOfContentsSectionTypes = types; }
    QList<int> tableOfContentsSectionTypes() const { return m_tableOfContentsSectionTypes; }

    void setLabelDirection(VERadizoTypes::LabelDirection direction) { m_labelDirection = direction; }
    VERadizoTypes::LabelDirection labelDirection() const { return m_labelDirection; }
    void setLabelColumnCount(int count) { m_labelColumnCount = count; }
    int labelColumnCount() const { return m_labelColumnCount; }
    void setLabelRowCount(int count) { m_labelRowCount = count; }
    int labelRowCount() const { return m_labelRowCount; }
    void setLabelHorizontalGap(double gap) { m_labelHorizontalGap = gap; }
    double labelHorizontalGap() const { return m_labelHorizontalGap; }
    void setLabelVerticalGap(double gap) { m_labelVerticalGap = gap; }
    double labelVerticalGap() const { return m_labelVerticalGap; }
    // The file keeps width and height as two separate elements, and each is read without touching
    // the other.
    void setLabelSize(QSizeF const &size) { m_labelSize = size; }
    QSizeF labelSize() const { return m_labelSize; }

private:
    // Nested in the class so that its rows can point to the private members below.
    struct Element;                                     // an XML element in "options"
    static QVector<Element> const &elements();

    // Paper, orientation and page size must agree in their initial values, because no constructor
    // calls adjustPageSize(): A4 in portrait is 210 x 297.
    VERadizoPrinter::PageSize m_paperSize = VERadizoPrinter::A4;
    VERadizoPrinter::Orientation m_orientation = VERadizoPrinter::Portrait;
    VERadizoTypes::ReportType m_reportType = VERadizoTypes::Report;
    VERadizoTypes::LabelDirection m_labelDirection = VERadizoTypes::Horizontal;
    QString m_reportName = tr("Untitled");
    QSizeF m_pageSize {210, 297};
    double m_topMargin = 15;
    double m_bottomMargin = 15;
    double m_leftMargin = 20;
    double m_rightMargin = 20;
    int m_columnCount = 0;
    double m_columnWidth = 0;
    double m_columnSpacing = 0;
    QFont m_defaultFont {QStringLiteral("Arial"), 10};
    QString m_encoding = QStringLiteral("UTF-8");
    QColor m_backColor = Qt::white;
    double m_zoneSpacing = 0;
    double m_sectionSpacing = 0;
    bool m_doublePassMode = false;
    // Both start as "00", so a report has one language until setLanguages() gets a list of codes.
    QString m_languages = QStringLiteral("00");
    QString m_currentLanguage = QStringLiteral("00");
    MultiLanguageRole m_languageRole = UseDefaultLanguage;
    bool m_zonesAreBreakable = false;
    bool m_subReportOnNewPage = false;
    QString m_htmlBodyStyle = QStringLiteral("{DEFAULT}");
    QString m_htmlHead;
    QString m_customData;
    // If this default changes, the presence rule of "dataTrimming" in elements() must change too;
    // otherwise a file without the element is read with the wrong value.
    bool m_dataTrimming = true;
    bool m_updateOnlyCurrentDataSourceVariables = false;
    bool m_variableErrorAlert = false;
    bool m_tableOfContentsGeneration = false;
    bool m_tableOfContentsReset = false;
    QString m_tableOfContentsFileName;
    QList<int> m_tableOfContentsSectionTypes;
    int m_labelRowCount = 0;
    int m_labelColumnCount = 0;
    double m_labelHorizontalGap = 0;
    double m_labelVerticalGap = 0;
    // Negative sides make the size invalid in the sense of QSizeF::isValid() until both are set.
    QSizeF m_labelSize {-1, -1};
    bool m_endless = false;
};
