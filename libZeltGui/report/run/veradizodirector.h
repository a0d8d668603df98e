#pragma once
#include "report/data/veradizodatasource.h"
#include "report/definition/veradizovariable.h"
#include "veradizoabstractdirector.h"
#include <QQueue>
#include <QSet>
#include <QStack>
#include <array>
#include <memory>

class QTextDocument;
class VERadizo;
class VERadizoDataSourceRelation;
class VERadizoDef;
class VERadizoGroup;
class VERadizoItem;
class VERadizoOutput;
class VERadizoPageOption;

// Runs a report: reads its data sources and prints its sections on pages of VERadizo's output. Exists for one run, which
// calls reportProcess() for each copy and each report of a batch. Lengths are in millimetres. Any error that is set in the
// definition ends the process, and reportProcess() returns false.
class VERadizoDirector : public QObject, public VERadizoAbstractDirector
{
    Q_OBJECT
public:
    enum ProcessState { Running, Stopped, PageBegun, RowPrinted, PageEnding };
    enum PassState { SinglePass, CountingPass, FinalPass };
    enum VariableResetMode { AllVariables, CurrentDataSourceVariables };
    struct SectionInfo {
        int index = 0;
        double height = 0;
        bool lastOnPage = false;
        int groupLevel = 0;                             // 0 outside groups
        int pageNumber = 0;
        int globalPageNumber = 0;
        QString description;
        int sectionType = 0;
        int reportNumber = 0;
        VERadizoSection *section = nullptr;
    };

    explicit VERadizoDirector(VERadizo *report);
    ~VERadizoDirector() override;

    virtual void beforePageBreak() { }
    virtual void afterPageBreak();

    void setReportDef(VERadizoDef *def);
    VERadizoDef *reportDef() const { return m_def; }
    VERadizo *report() const { return m_report; }
    VERadizoOutput *output() const;
    VERadizoEvaluator *evaluator() const override { return m_evaluator; }

    bool reportProcess();
    bool reportSubProcess(bool withPageBegin, bool withPageEnd);
    bool normalReportProcess(bool withPageBegin, bool withPageEnd);
    bool documentReportProcess();
    bool labelProcess();
    bool writeTableOfContents() const;

    // Pages and sections.
    void pageBegin();
    void pageEnd();
    void pageBreak(bool stepBack, bool repeatHeaders) override;
    void setPageBreakStop() { m_pageBreakStop = true; }                 // the next page break does nothing
    bool renderSection(VERadizoSection *section, VERadizoGroup *group = nullptr);
    void renderReportHeader();
    void renderReportFooter();
    void anchorBottomPaintPosY(VERadizoSection *section);

    QPointF paintPosMM() const override { return m_paintPos; }
    void setPaintPosX(double mm) { m_paintPos.setX(mm); }
    void setPaintPosY(double mm) override { m_paintPos.setY(mm); }
    void translatePaintPosX(double mm) { m_paintPos.rx() += mm; }
    void translatePaintPosY(double mm) { m_paintPos.ry() += mm; }
    double bottomYPosMM() const override;               // returns -1 on an endless page
    double spaceToBottomMM(double fromY = -1) const;    // negative: from the paint position
    bool hasRoomFor(double height) const;
    double sectionWidthMM(VERadizoSection *) const;

    int pageNum() const override { return m_pageNum; }
    int globalPageNum() const override { return m_globalPageNum; }
    int pageCount() const override { return m_pageCount; }
    void resetPageNum() { m_pageNum = 0; }
    void resetGlobalPageNum() { m_globalPageNum = 0; }
    int nextPageNum();
    int pageStatus(int page) const;
    int currentPageStatus() const override { return m_pageStatus; }
    int currentRow() const override { return m_currentRow; }
    int reportNumber() const override { return m_reportNumber; }
    void setReportNumber(int number) { m_reportNumber = number; }
    int reportCount() const override { return m_reportCount; }
    void setReportCount(int count) { m_reportCount = count; }
    int numForceCopies() const override { return m_forceCopies; }
    void setForceCopies(int copies) { m_forceCopies = copies; }
    int currentForceCopy() const override { return m_currentForceCopy; }
    void setCurrentForceCopy(int copy) { m_currentForceCopy = copy; }
    PassState currentPassState() const { return m_passState; }
    ProcessState currentProcessState() const { return m_processState; }

    bool flag(Flags which) const override { return m_flags[which]; }
    void setFlag(Flags which, bool on) { m_flags[which] = on; }
    void finish() override { setFlag(Finished, true); }
    bool isFinished() const { return flag(Finished); }
    void fatalError(QString const &message) override;
    void expressionFailed(QString const &where, QString const &error) override;
    void warn(QString const &message) override;
    void currentRowIsRead(VERadizoDataSource *source) override;
    bool goesThrough(VERadizoSection const *detail, VERadizoDataSource const *source) const override;
    void sectionSizeError(VERadizoSection const *section);
    bool hasError() const;
    void setProcessEvents(bool on) { m_processEvents = on; }
    bool isProcessEvents() const { return m_processEvents; }
    void addSlicedItem(VERadizoItem *item) { m_slicedItems.enqueue(item); }

    // For VERadizoSectionDirector.
    int &sectionCounter() { return m_sectionCounter; }
    QList<SectionInfo> &sectionInfoList() { return m_sectionInfo; }
    void registerLastPrintedSection();
    bool wouldStandAlone(VERadizoGroup const *group) const;             // true: its header would be the last section on this page
    VERadizoSection *lastRenderedSection() const { return m_lastRenderedSection; }
    void setLastRenderedSection(VERadizoSection *section) { m_lastRenderedSection = section; }
    void setRecordPrinted() { m_recordPending = false; }                // the record counts on the page where it begins
    void setModifiersTakenBack(bool on) { m_modifiersTakenBack = on; }
    bool modifiersTakenBack() const { return m_modifiersTakenBack; }    // changes by a section that didn't fit were undone
    bool isRenderingDetail() const override { return m_renderingDetail; }

    // Data sources and records. In the functions that move to a record a null source is the current one.
    bool openDataSources(VERadizoDataSource::OpenRoles role);
    bool openDataSources();
    bool openDataSource(VERadizoDataSource *source) override;
    bool detailsHaveTheirSources();
    bool closeDataSources(bool all = true, VERadizoDataSource::OpenRoles role = VERadizoDataSource::Begin);
    bool updateDataSource(VERadizoDataSource *source);
    bool updateGroupDataSources(QString const &groupId);
    VERadizoSection *currentDetail() const override;
    VERadizoDataSource *currentDataSource() const override;
    bool firstRecord(VERadizoDataSource *source = nullptr);
    bool nextRecord(VERadizoDataSource *source = nullptr) override;
    bool previousRecord(VERadizoDataSource *source = nullptr);
    bool lastRecord(VERadizoDataSource *source = nullptr);
    int progressRowCount(VERadizoDataSource *source) const;
    int progressCurrentRow(VERadizoDataSource *source) const;

    // Details, groups and variables.
    bool renderDetailsAndGroups();                      // one record, after group footers and headers; false: the end
    bool activateNextDetail();
    bool isNextDetail() const;
    void initGroupStacks();
    void updateGroups(VERadizoSection *detail);
    bool groupIn();
    bool groupOut(bool final);
    void resetGroup(VERadizoGroup *group);
    bool renderRepeatedGroupHeaders();
    void setGroupHeaderPrintLocks(bool locked);
    void updateVariables() override;
    void resetVariables(VariableResetMode mode);
    void variableCorrections(bool begin, int id);       // begin: removes the current record from all totals; else adds it again
    void updateCurrentDetailItems() override;
    void resetImagesAll();
    void resetImages(VERadizoSection *section);

signals:
    void dataSourceOpen(QString const &dsID);
    void dataSourceOpened(QString const &dsID, int totalRows);
    void dataRowProgress(QString const &dsID, int row);
    void dataRowProgress(int row);
    void dataRowCount(int numRows);
    void sectionProgress(QString const &sectionID);
    void pageProgress(int page);

public slots:
    void cancel();

private:
    enum Correction { NoCorrection = -1, ReportHeaderCorrection = 100, GroupHeaderCorrection = 200, PageBreakCorrection = 300 };
    enum class FooterStep { None, Due, Taken };         // step back to a group's last record, for its footer
    struct DocumentBody;

    VERadizoPageOption const *option() const;
    void setError(QString const &message);
    void letEventsRun() const;
    bool countPages();
    bool runPass();
    void resetPass();
    void resetReport();
    void startData();
    bool runForEachBatchRecord();
    void countBatchRecordAlone();
    void beginOutput();
    void takeOutputError();
    void sectionTooLarge(QString const &message);
    bool placeSection(VERadizoSection *section, VERadizoGroup *group, bool secondAttempt);
    bool placeOnNextPage(VERadizoSection *section, VERadizoGroup *group);
    bool readsData(VERadizoSection const *section);
    bool pageIsBlank() const;                           // apart from headers
    void beginOnNewPage(bool stepBack, bool repeatHeaders);
    void takeFooterStep();

    bool hasRows(VERadizoDataSource const *source) const;
    void rewind(VERadizoDataSource *source);
    void refreshChildren(VERadizoDataSource *source);
    void refreshForBatchRecord();
    void takeParameters(VERadizoDataSource *source);
    void emitRowProgress(VERadizoDataSource *source);
    void repeatHeadersBeforeRecord();
    bool printsFooter(VERadizoGroup *group);
    bool leaveRecord(VERadizoSection *detail);
    bool renderGroupSection(VERadizoSection *section, VERadizoGroup *group);
    bool startsNewPage(VERadizoGroup const *group) const;

    void documentReportProcess_Items(VERadizoSection *section, DocumentBody &body, VERadizoDataSource *source);
    void collectDocument(DocumentBody &body);
    void printDocument(QTextDocument &document, QPointF const &originMM);
    bool fillLabelPage(VERadizoSection *label, double top);
    void updateVariablesAfterFirst();

    VERadizo *m_report;
    VERadizoDef *m_def = nullptr;
    std::unique_ptr<VERadizoEvaluator> m_ownEvaluator;  // if VERadizo has none
    VERadizoEvaluator *m_evaluator;
    std::unique_ptr<VERadizoDataSourceRelation> m_relation;
    VERadizoDataSource *m_batchDataSource = nullptr;    // the whole report is repeated for each of its records

    ProcessState m_processState = Running;
    PassState m_passState = SinglePass;
    int m_pageStatus = PageInRange;
    std::array<bool, DataEnded + 1> m_flags {};
    QPointF m_paintPos;
    double m_bodyTop = 0;                               // below the page header and the repeated group headers
    int m_pageNum = 0;
    int m_globalPageNum = 0;
    int m_pageCount = 0;
    int m_reportNumber = 0;
    int m_reportCount = 0;
    int m_forceCopies = 1;
    int m_currentForceCopy = 0;
    bool m_processEvents = false;
    bool m_pageOpen = false;
    bool m_pageBreakStop = false;
    bool m_pageBreakRunning = false;
    bool m_outputBegun = false;                         // in this pass
    bool m_outputEverBegun = false;                     // in this run, apart from counting passes
    bool m_outputPageStarted = false;

    int m_detailIndex = -1;
    int m_currentRow = 0;
    bool m_recordPending = false;                       // the current record is in the totals, but not yet on a page
    bool m_renderingDetail = false;
    bool m_modifiersTakenBack = false;
    int m_openCorrection = NoCorrection;
    FooterStep m_footerStep = FooterStep::None;
    bool m_breaksBeforeRecord = false;                  // true while a detail's own page break runs: ended groups are still open
    QStack<VERadizoGroup *> m_activeGroups;             // groups whose header is printed; the innermost on top
    QStack<VERadizoGroup *> m_waitingGroups;            // groups whose header isn't printed yet; the outermost on top

    VERadizoSection *m_lastRenderedSection = nullptr;
    int m_sectionCounter = 0;
    QList<SectionInfo> m_sectionInfo;                   // sections of this pass; without a table of contents only the last
    QSet<int> m_loneHeaders;                            // numbers of the group headers that were left alone on a page
    int m_firstLoneHeader = -1;                         // the first one in this counting pass; none: -1
    QHash<VERadizoSection const *, bool> m_readsData;
    QQueue<VERadizoItem *> m_slicedItems;
};
