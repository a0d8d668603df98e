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
    QTextDocument *document = nullptr;                  // the item's
    bool useFont = true;                                // font and forecolor are the document's defaults
    bool defPosAndSize = false;                         // in a text document: it leaves the body's place as it is
    bool sizeFix = false;                               // the document's page is the item's size, not only its width
    bool plain = false;                                 // the content is plain text
    bool markdown = false;                              // only stored
    bool localized = false;                             // of a template: its values as the user's country writes them
    QColor forecolor = Qt::black;
    QFont font = VERadizoUtils::applicationFont();
    QString html;                                       // the content; of a template, with its tokens
};

// Formatted text. It can grow with its content and go on over the following pages: breakTo() grants it a height, paint()
// prints the lines that fit, and so on while isBroken().
class VERadizoTextItem : public VERadizoItem
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoTextItem)
public:
    explicit VERadizoTextItem(VERadizoDef *def, QGraphicsItem *parent = nullptr);
    ~VERadizoTextItem() override;

    VERadizoTextData *textData() const { return static_cast<VERadizoTextData *>(itemData()); }
    QList<int> availableSourceTypes() const override { return {Static, DataSource, Parameter, File, FileFromDataSource, Url}; }
    void setHtml(QString const &content);               // into the document; `html` stays as it is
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
    double breakTo(double heightMM, VERadizoOutput *output) override;  // when not one line fits the break is over
    bool isBroken() const override { return m_printedTo >= 0; }
    void resetBreak();                                  // for a height that was granted and then not used
    void partialPaint(VERadizoOutput *output, QPointF &position, bool dummy);

    void setDefaultForEditor() override;
    void swapContent(VERadizoItem &other) override;
    void resize(QSizeF const &size) override;
    void adjustSize() override;
    void paint(QPainter *painter, QStyleOptionGraphicsItem const *, QWidget *) override;

private:
    struct PlacedLine;
    struct Part {                                       // what breakTo() has granted, in pixels of the document
        int block = 0;                                  // the first that it may touch
        double top = 0;                                 // of its first line
        double lastLine = 0;                            // where its last one ends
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

    QImage m_measuringDevice;                           // of the output's resolution: its own may go with each page
    std::unique_ptr<QTextDocument> m_document;
    double m_printedTo = -1;                            // all lines that end above it are printed; < 0: it is not broken
    Part m_part;
};
