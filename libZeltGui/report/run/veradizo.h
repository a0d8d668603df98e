#pragma once
#include "report/definition/veradizoprinter.h"
#include "report/definition/veradizotypes.h"
#include "report/files/veradizosource.h"
#include <QColor>
#include <QPointer>
#include <QVariant>
#include <memory>

class LMailSender;
class QAbstractItemModel;
class QAbstractItemView;
class QTextDocument;
class VERadizoDataSource;
class VERadizoDataSourceFactory;
class VERadizoDirector;
class VERadizoEvaluator;
class VERadizoGraphRenderer;
class VERadizoOutput;
class VERadizoPreviewWindow;
class VERadizoUserFunction;

// The one object through which a report is run: give it a definition and what that names, then an output and runReport(),
// or one of the shortcuts. Each run reads the definition anew, in the thread that made this object, and a failure is in
// lastErrorMsg(). While a run is going another one, and a reset, return at once and touch nothing.
class VERadizo : public QObject, public VERadizoTypes
{
    Q_OBJECT
public:
    explicit VERadizo(QObject *parent = nullptr);
    ~VERadizo() override;

    virtual void customizeReportDef(VERadizoDef *) { }  // after each reading, before the output is set up

    static QString version() { return QLatin1String(engineVersion); }
    static QString info();
    static VERadizoOutput *createOutput(int type, QObject *parent = nullptr);      // null for a number that is no kind's

    // The definition.
    VERadizoDef *reportDef() const { return m_def.get(); }              // it has sections only during a run
    void setReportFile(QString const &fileName);
    QString reportFile() const { return m_source ? m_source->fileName() : QString(); }
    void setReportDefXml(QString const &xml);
    void setReportDef(QString const &xml) { setReportDefXml(xml); }
    QString reportDefXml() const { return m_source ? m_source->reportDefXML() : QString(); }
    void setReportSourceType(VERadizoSource::ReportSourceType type);
    void setReportSource(VERadizoSource const *source);                 // a copy of it
    void createReportSource();
    VERadizoSource *reportSource() const { return m_source.get(); }
    void setReportSourceFactory(VERadizoSourceFactory *factory) { m_sourceFactory = factory; }
    VERadizoSourceFactory *reportSourceFactory() const { return m_sourceFactory; }

    // What it may name. All of these stay the application's, but for data sources that are not of the custom kind.
    void addParameter(QString const &name, QVariant const &value);
    QVariant getParameter(QString const &name, QVariant const &defaultValue, QWidget *parent, QString const &title,
                          QString const &label, bool *ok = nullptr);   // asks the user; with ok, the answer is stored
    void addItemModel(QAbstractItemModel *model, QString const &id) { addItemModel(id, model); }
    void addItemModel(QString const &id, QAbstractItemModel *model);
    void addItemView(QString const &id, QAbstractItemView *view);
    void addStringList(QStringList const &list, QString const &id) { addStringList(id, list); }
    void addStringList(QString const &id, QStringList const &list);
    void addDataSource(VERadizoDataSource *source);
    void addCustomDataSource(VERadizoDataSource *source) { addDataSource(source); }
    VERadizoDataSource *dataSource(QString const &id) const;
    void addUserFunction(QString const &name, VERadizoUserFunction *function);
    void addGraphItemRenderer(VERadizoGraphRenderer *renderer);
    void addItemRenderingClass(VERadizoGraphRenderer *renderer) { addGraphItemRenderer(renderer); }
    void setCustomDataSourceFactory(VERadizoDataSourceFactory *factory);
    void setTextDocument(QTextDocument *document) { m_textDocument = document; }
    QTextDocument *textDocument() const { return m_textDocument; }
    void setEvaluator(VERadizoEvaluator *evaluator) { m_evaluator = evaluator; }
    VERadizoEvaluator *evaluator() const { return m_evaluator; }
    void setConnectionID(QString const &id);
    QString connectionID() const;
    void setZintPath(QString const &folder);
    QString zintPath() const;
    void setCurrentLanguage(QString const &code);
    void setRootDir(QString const &folder);
    void setCustomData(QString const &data) { m_customData = data; }
    QString customData() const { return m_customData; }

    // A batch of report objects holds over one of entries, which are file names (".xml", ".vrz") or whole definitions.
    void setReportBatch(QStringList const &entries) { m_batchEntries = entries; }
    void addReportToBatch(QString const &entry, QHash<QString, QVariant> const &parameters = {});
    void addReportToBatch(VERadizo *report) { m_batchReports.append(report); }
    void clearBatch();
    bool isBatchMode() const { return !m_batchReports.isEmpty() || !m_batchEntries.isEmpty(); }

    void reset(bool all = false) { reset(all, all, all, all, all, true); }
    void reset(bool renderers, bool parameters, bool userFunctions, bool stringLists, bool batch, bool keepCustomDataSources);

    // An output whose auto-delete flag is off is never deleted from here.
    void setOutput(VERadizoOutput *output, bool deleteCurrent = true);
    VERadizoOutput *output() const;

    // The window is modal, takes the output and deletes itself once closed. These return when it is; after a failed run
    // there is none.
    VERadizoPreviewWindow *createPreviewWindow(QWidget *parent = nullptr);      // only makes it
    VERadizoPreviewWindow *execPreview(VERadizoOutput *output, QWidget *parent = nullptr, bool showMaximized = false);
    VERadizoPreviewWindow *runReportToShowPreview(QWidget *parent = nullptr, bool showMaximized = false);
    bool runReportToShowPreviewDonePrint();             // whether the user has printed it

    void setForceCopies(int copies) { m_forceCopies = copies; }         // each is the whole report, run again
    int forceCopies() const { return m_forceCopies; }
    void setPrintQuality(VERadizoPrinter::PrinterMode quality) { m_printQuality = quality; }
    VERadizoPrinter::PrinterMode printQuality() const { return m_printQuality; }
    void setPrintResolution(int dpi) { m_printResolution = dpi; }       // below 1: the printer's own
    int printResolution() const { return m_printResolution; }
    void setRotationAngle(int degrees) { m_rotationAngle = degrees; }
    int rotationAngle() const { return m_rotationAngle; }
    void setPageRanges(QString const &selection) { m_pageRanges = selection; }
    QString pageRanges() const { return m_pageRanges; }
    void setPageProgressText(QString const &text) { m_pageProgressText = text; }
    QString pageProgressText() const { return m_pageProgressText; }
    void setShowWaitCursor(bool on) { m_showWaitCursor = on; }
    bool showWaitCursor() const { return m_showWaitCursor; }
    void setProcessEvents(bool on) { m_processEvents = on; }
    bool isProcessEvents() const { return m_processEvents; }
    void setAlternateRowBackgroundColor(QColor const &color) { m_alternateRowColor = color; }
    QColor alternateRowBackgroundColor() const { return m_alternateRowColor; }

    // Of the last run. One whose print dialog was cancelled is not done, and has no error.
    bool isRunning() const { return m_running; }
    bool reportDone() const { return m_reportDone; }
    bool hasError() const;
    QString lastErrorMsg() const;
    QStringList warnings() const { return m_warnings; } // what is missing on its pages, and why
    void addWarning(QString const &message);
    int pageCount() const { return m_pageCount; }
    int runTimeElapsed() const { return m_runTimeElapsed; }             // milliseconds

signals:
    void reportStarts();
    void reportEnds();
    void dataSourceOpen(QString const &dsID);
    void dataSourceOpened(QString const &dsID, int totalRows);
    void dataRowProgress(QString const &dsID, int row);
    void dataRowProgress(int row);
    void dataRowCount(int numRows);
    void sectionProgress(QString const &sectionID);
    void pageProgress(int page);
    void pageProgress(QString const &text);
    void showQtPreviewDialog();
    void dataSourceUpdateRequestFKey(QString const &dataSourceID, QString const &foreignKeyValue);
    void dataSourceUpdateRequest(QString const &dataSourceID, QString const &data);
    void reportDefChange(VERadizoDef *def);

public slots:
    bool runReport();
    void runReportToPrinter(int copies = 1, bool showdialog = true, QWidget *parent = nullptr, QString const &printerName = QString());
    void runReportToPrinterNoDialog(int copies, QString const &printerName) { runReportToPrinter(copies, false, nullptr, printerName); }
    void runReportToPreview();                          // the output stays current, and is the caller's
    void runReportToQtPreview();
    void runReportToPDF(QString const &filename) { runReportToPdf(filename); }
    void runReportToPdf(QString const &filename);
    void runReportToPdfWriter(QString const &filename, int dpi = 600);
    void runReportToPdfWriter(QIODevice *device, int dpi = 600);
    void runReportToPDFSendMail(QString const &filename, LMailSender *mailSender);     // the file stays
    void runReportToPostScript(QString const &) { }     // Qt writes it no more
    void runReportToSVG(QString const &filename);
    void runReportToImage(QString const &filename);
    void runReportToHTML(QString const &filename, int strategy = 0, QString const &cssFile = QString());
    void runReportToHtml(QString const &filename, int strategy = 0, QString const &cssFile = QString());
    void runReportToExcelHtml(QString const &filename);
    void runReportToText(QString const &filename, QString const &templateFileName);
    void cancel();
    void setLastPagePositionMM(QPointF const &position) { m_lastPagePosition = position; }
    QPointF lastPagePositionMM() const { return m_lastPagePosition; }
    void setParentWidget(QWidget *parent) { m_parentWidget = parent; }
    QWidget *parentWidget() const { return m_parentWidget; }
    bool getParameters();                               // asks for those whose value is "{GET}"

private:
    bool fail(QString const &message);                  // always false
    void createDirector();
    bool runAll();
    bool runBatchOfReports();
    bool runBatchOfEntries();
    bool runOneReport(bool batchMode, bool first, bool last);
    bool loadDefinition();
    bool runCopies();
    void runTo(std::unique_ptr<VERadizoOutput> output);
    void runToFile(std::unique_ptr<VERadizoOutput> output, QString const &fileName);
    void refuse(QString const &message);
    template <class Output, class... Arguments> std::unique_ptr<Output> rotatedOutput(Arguments &&...arguments) const;

    std::unique_ptr<VERadizoDef> m_def;
    std::unique_ptr<VERadizoSource> m_source;
    std::unique_ptr<VERadizoDirector> m_director;       // during a run
    QPointer<VERadizoOutput> m_output;
    VERadizoSourceFactory *m_sourceFactory = nullptr;   // this and the next three are not owned
    VERadizoEvaluator *m_evaluator = nullptr;
    QTextDocument *m_textDocument = nullptr;
    QWidget *m_parentWidget = nullptr;

    QStringList m_batchEntries;
    QList<QHash<QString, QVariant>> m_batchParameters;  // by the position of the entry
    QList<VERadizo *> m_batchReports;                   // not owned

    int m_forceCopies = 1;
    VERadizoPrinter::PrinterMode m_printQuality = VERadizoPrinter::HighResolution;
    int m_printResolution = -1;
    int m_rotationAngle = 0;
    bool m_showWaitCursor = false;
    bool m_processEvents = false;
    QColor m_alternateRowColor {220, 220, 220};
    QString m_pageRanges;
    QString m_pageProgressText = tr("Report is running (page %1)...");
    QString m_customData;

    QStringList m_warnings;
    bool m_running = false;
    bool m_reportDone = false;
    int m_pageCount = 0;
    int m_runTimeElapsed = 0;
    QPointF m_lastPagePosition;
};

class VERadizoFactory
{
public:
    virtual ~VERadizoFactory() = default;
    virtual VERadizo *createReport(QObject *parent = nullptr) { return new VERadizo(parent); }
};
