#pragma once
#include "report/files/veradizoutils.h"
#include "veradizoitem.h"
#include <QCoreApplication>
#include <QFont>
#include <QImage>

class QTextDocument;

class VERadizoTextData : public VERadizoItemData
{
public:
    QTextDocument *document = nullptr;                  // owned by the item
    bool useFont = true;                                // font and forecolor are the document's defaults
    bool defPosAndSize = false;                         // in text documents: keeps the default position and width
    bool sizeFix = false;                               // the document has the item's size, not only its width
    bool plain = false;                                 // the content is plain text
    bool markdown = false;                              // only stored
    bool localized = false;                             // shows a template's values in the format of the user's country
    QColor forecolor = Qt::black;
    QFont font = VERadizoUtils::applicationFont();
    QString html;                                       // the content; a template's content has tokens
};

// Formatted text. It can grow with its content and continue on the next pages: breakTo() sets the available height, and
// paint() prints the lines that fit. Repeat both while isBroken().
class VERadizoTextItem : public VERadizoItem
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoTextItem)
public:
    explicit VERadizoTextItem(VERadizoDef *def, QGraphicsItem *parent = nullptr);
    ~VERadizoTextItem() override;

    VERadizoTextData *textData() const { return static_cast<VERadizoTextData *>(itemData()); }
    QList<int> availableSourceTypes() const override { return {Static, DataSource, Parameter, File, FileFromDataSource, Url}; }
    void setHtml(QString const &content);               // sets the content of the document, but not `html`
    QString toHtml() const;
    QString htmlContent() const;                        // for the markup outputs
    static QString convertPlainTextToHtml(QString const &text);

    bool read(VERadizoXMLReader *reader) override;
    bool write(VERadizoXMLWriter *writer) override;

    void updateValue(VERadizoOutput *output, VERadizoEvaluator *evaluator) override;
    bool isEmpty() const override;
    void adjustSize(VERadizoOutput *output) override;
    void paint(VERadizoOutput *output, QPointF const &origin) override;
    void dummyPaint(VERadizoOutput *output, QPointF const &origin) override;
    double breakTo(double heightMM, VERadizoOutput *output) override;  // ends the break if not even one line fits
    bool isBroken() const override { return m_printedTo >= 0; }
    void resetBreak();                                  // call it if the height that breakTo() has set isn't used
    void partialPaint(VERadizoOutput *output, QPointF &position, bool dummy);

    void setDefaultForEditor() override;
    void swapContent(VERadizoItem &other) override;
    void resize(QSizeF const &size) override;
    void adjustSize() override;
    void paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *) override;

private:
    struct PlacedLine;
    struct Part {                                       // the part that breakTo() allows, in document pixels
        int block = 0;                                  // the first text block that may be in the part
        double top = 0;                                 // top of the first line
        double lastLine = 0;                            // bottom of the last line
        double bottom = 0;
    };

    void readContent(QString const &text);
    void measureLike(QPaintDevice const *device);
    void measureForEditor();
    void layOutIn(QSizeF const &size);
    QVector<PlacedLine> placedLines(double foot) const;
    void drawLayout(QPainter *painter, QRectF const &clip);
    void drawDocument(QPainter *painter, QRectF const &rect);
    void drawPart(QPainter *painter, QRectF const &part, QVector<PlacedLine> &lines);
    QString placeholder() const;

    QImage m_measuringDevice;                           // with the output's resolution; the output's device may be deleted
    std::unique_ptr<QTextDocument> m_document;
    double m_printedTo = -1;                            // lines that end above this are printed; < 0: not broken
    Part m_part;
};
