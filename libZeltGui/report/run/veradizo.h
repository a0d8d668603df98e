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

// Runs reports. Set a definition and the objects that it refers to, then an output, and call runReport(); or call one of
// the runReportTo functions. Each run reads the definition again, in the thread that created this object. If it fails,
// lastErrorMsg() has the reason. During a run, reset() and other runs return at once and change nothing.
class VERadizo : public QObject, public VERadizoTypes
{
    Q_OBJECT
public:
    explicit VERadizo(QObject *parent = nullptr);
    ~VERadizo() override;

    virtual void customizeReportDef(VERadizoDef *) { }  // called after reading, before the output is set up

    static QString version() { return QLatin1String(engineVersion); }
    static QString info();
    static VERadizoOutput *createOutput(int type, QObject *parent = nullptr);      // null for unknown types and Null

    // The definition.
    VERadizoDef *reportDef() const { return m_def.get(); }              // has sections only during a run
    void setReportFile(QString const &fileName);
    QString reportFile() const { return m_source ? m_source->fileName() : QString(); }
    void setReportDefXml(QString const &xml);
    void setReportDef(QString const &xml) { setReportDefXml(xml); }
    QString reportDefXml() const { return m_source ? m_source->reportDefXML() : QString(); }
    void setReportSourceType(VERadizoSource::ReportSourceType type);
    void setReportSource(VERadizoSource const *source);                 // copies the source
    void createReportSource();
    VERadizoSource *reportSource() const { return m_source.get(); }
    void setReportSourceFactory(VERadizoSourceFactory *factory) { m_sourceFactory = factory; }
    VERadizoSourceFactory *reportSourceFactory() const { return m_sourceFactory; }

    // The objects that a definition may refer to. The application remains their owner, except for data
    // sources that are neither custom nor API-only.
    void addParameter(QString const &name, QVariant const &value);
    QVariant getParameter(QString const &name, QVariant const &defaultValue, QWidget *parent, QString const &title,
                          QString const &label, bool *ok = nullptr);   // asks the user; stores the answer only if `ok` is given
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

    // Entries are file names (".xml", ".vrz") or whole definitions. If there are report objects too, only these are run.
    void setReportBatch(QStringList const &entries) { m_batchEntries = entries; }
    void addReportToBatch(QString const &entry, QHash<QString, QVariant> const &parameters = {});
    void addReportToBatch(VERadizo *report) { m_batchReports.append(report); }
    void clearBatch();
    bool isBatchMode() const { return !m_batchReports.isEmpty() || !m_batchEntries.isEmpty(); }

    void reset(bool all = false) { reset(all, all, all, all, all, true); }
    void reset(bool renderers, bool parameters, bool userFunctions, bool stringLists, bool batch, bool keepCustomDataSources);

    // Deletes the current output only if its auto-delete flag is set.
    void setOutput(VERadizoOutput *output, bool deleteCurrent = true);
    VERadizoOutput *output() const;

    // The preview window is modal, takes ownership of the output and deletes itself after closing. The functions that show
    // it return when it is closed; null after a failed run.
    VERadizoPreviewWindow *createPreviewWindow(QWidget *parent = nullptr);      // doesn't show it
    VERadizoPreviewWindow *execPreview(VERadizoOutput *output, QWidget *parent = nullptr, bool showMaximized = false);
    VERadizoPreviewWindow *runReportToShowPreview(QWidget *parent = nullptr, bool showMaximized = false);
    bool runReportToShowPreviewDonePrint();             // true: the user has printed the report

    void setForceCopies(int copies) { m_forceCopies = copies; }         // the whole report runs again for each copy
    int forceCopies() const { return m_forceCopies; }
    void setPrintQuality(VERadizoPrinter::PrinterMode quality) { m_printQuality = quality; }
    VERadizoPrinter::PrinterMode printQuality() const { return m_printQuality; }
    void setPrintResolution(int dpi) { m_printResolution = dpi; }       // below 1: the printer's resolution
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

    // Results of the last run. If the user cancelled the print dialog, the report isn't done, but there is no error either.
    bool isRunning() const { return m_running; }
    bool reportDone() const { return m_reportDone; }
    bool hasError() const;
    QString lastErrorMsg() const;
    QStringList warnings() const { return m_warnings; } // what is missing in the report, and why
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
    void runReportToPreview();                          // the caller must delete the output, which remains set
    void runReportToQtPreview();
    void runReportToPDF(QString const &filename) { runReportToPdf(filename); }
    void runReportToPdf(QString const &filename);
    void runReportToPdfWriter(QString const &filename, int dpi = 600);
    void runReportToPdfWriter(QIODevice *device, int dpi = 600);
    void runReportToPDFSendMail(QString const &filename, LMailSender *mailSender);     // keeps the file
    void runReportToPostScript(QString const &) { }     // does nothing: Qt no longer writes PostScript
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
    bool getParameters();                               // asks the user for parameters whose value is "{GET}"

private:
    bool fail(QString const &message);                  // always returns false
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
    std::unique_ptr<VERadizoDirector> m_director;       // only during a run
    QPointer<VERadizoOutput> m_output;
    VERadizoSourceFactory *m_sourceFactory = nullptr;   // this and the next three are not owned
    VERadizoEvaluator *m_evaluator = nullptr;
    QTextDocument *m_textDocument = nullptr;
    QWidget *m_parentWidget = nullptr;

    QStringList m_batchEntries;
    QList<QHash<QString, QVariant>> m_batchParameters;  // parameters of the entry at the same place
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
