#pragma once
#include "report/definition/veradizopageoption.h"
#include "report/definition/veradizoscale.h"
#include <QObject>
#include <functional>
#include <memory>

class QIODevice;
class QPaintDevice;
class QPainter;
class QRectF;
class QWidget;
class VERadizoEvaluator;
class VERadizoItem;
class VERadizoSection;

// Where a report is printed: a printer, a file or a preview. For each report a run calls setPageOption() and setup(); for
// each copy begin(), newPage() before every page in range except the first, sectionStarts(), renderItem() and sectionEnds()
// for each section, and end(); last cleanup(). All this happens between beginRun() and endRun(): the reports and copies of
// a run form one document, and an existing file is replaced only if the run has succeeded.
class VERadizoOutput : public QObject
{
    Q_OBJECT
public:
    enum OutputType : int { Preview, QtPreview, Printer, Pdf, Svg = 5, Image, Text, Html = 9, ExcelHtml = 11, Null = 14, PdfWriter = 16 };
    enum GeneratingMode : int { Normal, Markup };       // Markup: items come in order, without zones or page breaks
    static constexpr int lastPage = 99999;

    explicit VERadizoOutput(QObject *parent = nullptr);
    ~VERadizoOutput() override;

    virtual void setCopies(int copies) { m_copies = copies; }
    virtual void setFileName(QString const &fileName) { m_fileName = fileName; }
    virtual bool setup() = 0;                           // false: the report is not run
    virtual void cleanup() = 0;
    virtual void begin() = 0;
    virtual void end() = 0;
    virtual void newPage() = 0;
    virtual void renderItem(VERadizoItem *, QRectF const &) { }        // called after the item was painted; in pixels
    virtual void renderNothing(VERadizoItem *, QRectF const &) { }     // called instead for items that aren't printed
    virtual int resolution() const { return int(m_scale.dpi()); }
    virtual void setResolution(int dpi) { m_scale.setDpi(dpi); }
    virtual QPaintDevice *device() const { return nullptr; }           // texts are measured on it
    virtual bool renderSection(VERadizoSection *, VERadizoEvaluator *) { return false; }   // only for template-based outputs
    virtual void sectionStarts(VERadizoSection *, VERadizoEvaluator *) { }
    virtual void sectionEnds(VERadizoSection *, VERadizoEvaluator *) { }
    virtual void adjustEndlessHeight(double /*mm*/) { }
    virtual void setOutput(OutputType type) { m_outputType = type; }
    virtual void setPainter(QPainter *painter);         // takes ownership
    virtual void deletePainter();
    virtual void rotatePainter(QPainter *painter);
    virtual void customizePainter(QPainter *) { }
    virtual bool hasValidRotationAngle() const;

    void beginRun();
    void endRun(bool succeeded);
    QString errorMsg() const { return m_errorMsg; }     // the run's first error; empty if the user cancelled a dialog
    static QString cannotWriteMessage(QString const &fileName, QString const &reason);

    OutputType outputType() const { return m_outputType; }
    QPainter *painter() const { return m_painter.get(); }
    bool drawsPages() const { return m_outputType <= Image || m_outputType == PdfWriter; }
    bool laysOutPages() const { return drawsPages() || m_outputType == Null; }
    QPainter *itemPainter() const { return drawsPages() ? painter() : nullptr; }
    VERadizoScale *scale() { return &m_scale; }
    VERadizoPageOption *option() { return &m_option; }
    void setPageOption(VERadizoPageOption const &option);
    virtual bool enlargesFonts() const { return m_outputType == Preview; }
    void adjustFont(QFont &font) const;

    void setPageRange(int from, int to);
    void setPageFromTo(int from, int to) { setPageRange(from, to); }
    void setPageFrom(int page) { m_pageFrom = page; }
    void setPageTo(int page) { m_pageTo = page; }
    int pageRangeFrom() const { return m_pageFrom; }
    int pageRangeTo() const { return m_pageTo; }
    void setPageRanges(QString const &selection);       // adds pages, "1,3-5"; an empty text clears the list
    void setPageRangeList(QList<int> const &pages) { m_pageRangeList = pages; }
    void addToPageRangeList(int page) { m_pageRangeList.append(page); }
    QList<int> pageRangeList() const { return m_pageRangeList; }
    bool isPageInRange(int page) const;

    int copies() const { return m_copies; }
    QString fileName() const { return m_fileName; }
    void setGeneratingMode(GeneratingMode mode) { m_generatingMode = mode; }
    GeneratingMode generatingMode() const { return m_generatingMode; }
    void setParentWidget(QWidget *widget) { m_parentWidget = widget; }
    QWidget *parentWidget() const { return m_parentWidget; }
    void setShowPrintDialog(bool on) { m_showPrintDialog = on; }
    bool showPrintDialog() const { return m_showPrintDialog; }
    void setAutoDelete(bool on) { m_autoDelete = on; }                  // true: VERadizo deletes it
    bool isAutoDelete() const { return m_autoDelete; }
    void setDocumentTemplateBased(bool on) { m_documentTemplateBased = on; }
    bool isDocumentTemplateBased() const { return m_documentTemplateBased; }
    void setEndless(bool on) { m_endless = on; }
    bool isEndless() const { return m_endless; }
    void setBatchMode(bool on) { m_batchMode = on; }
    bool batchMode() const { return m_batchMode; }
    void setFlagFirst(bool on) { m_flagFirst = on; }
    bool flagFirst() const { return m_flagFirst; }
    void setFlagLast(bool on) { m_flagLast = on; }
    bool flagLast() const { return m_flagLast; }
    void setFlagPrintStarted(bool on) { m_flagPrintStarted = on; }
    bool flagPrintStarted() const { return m_flagPrintStarted; }
    void setReportNum(int number) { m_reportNum = number; }
    int reportNum() const { return m_reportNum; }
    void setRotationAngle(int degrees) { m_rotationAngle = degrees; }
    int rotationAngle() const { return m_rotationAngle; }
    void setFinalPosMM(QPointF const &position) { m_finalPos = position; }     // after the report footer
    QPointF finalPosMM() const { return m_finalPos; }

protected:
    virtual void closeDocument(bool /*keep*/) { }       // also called if no document is open
    void endReport();                                   // call it in end(): outside a run the last report closes the document
    bool fail(QString const &message);                  // always returns false
    bool needsFileName();
    bool writeFile(QString const &fileName, std::function<bool(QIODevice &)> const &write);
    bool writeFile(QString const &fileName, QByteArray const &content);
    bool isTurnedSideways() { return hasValidRotationAngle() && m_rotationAngle != 180; }
    QSizeF sheetSizeMM();                               // page size after the rotation

private:
    OutputType m_outputType = Preview;
    GeneratingMode m_generatingMode = Normal;
    std::unique_ptr<QPainter> m_painter;
    QWidget *m_parentWidget = nullptr;
    int m_copies = 1;
    int m_pageFrom = 1;
    int m_pageTo = lastPage;
    int m_reportNum = 0;
    int m_rotationAngle = 0;
    bool m_showPrintDialog = false;
    bool m_autoDelete = true;
    bool m_documentTemplateBased = false;
    bool m_endless = false;
    bool m_batchMode = false;
    bool m_flagFirst = false;
    bool m_flagLast = false;
    bool m_flagPrintStarted = false;
    bool m_inRun = false;
    QString m_errorMsg;
    QString m_fileName;
    QPointF m_finalPos;
    VERadizoPageOption m_option;
    VERadizoScale m_scale;
    QList<int> m_pageRangeList;                         // empty: every page of the range
};

// Replaces the real output while pages are counted. Measures texts like the real one, but has no page in its range.
class VERadizoNullOutput : public VERadizoOutput
{
    Q_OBJECT
public:
    explicit VERadizoNullOutput(VERadizoOutput *source, QObject *parent = nullptr);

    bool setup() override { return true; }
    void cleanup() override { }
    void begin() override { }
    void end() override { }
    void newPage() override { }
    QPaintDevice *device() const override { return m_source->device(); }
    bool enlargesFonts() const override { return m_source->enlargesFonts(); }

private:
    VERadizoOutput *m_source;                           // not owned
};
