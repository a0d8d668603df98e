#pragma once
#include <QList>
#include <QPointF>
#include <QString>

class VERadizoDataSource;
class VERadizoEvaluator;
class VERadizoSection;

// The functions of the director, which runs a report, for expressions, data sources, items and outputs.
class VERadizoAbstractDirector
{
public:
    enum Flags { Finished, ReportHeaderPending, ReportFooterPending, NoSpace, FirstRecord, SkipVariableUpdate, DataEnded };
    enum PageStatus { PageInRange, PageOutOfRange };    // pages out of range are laid out, but not drawn

    virtual ~VERadizoAbstractDirector() = default;

    virtual int pageNum() const = 0;
    virtual int globalPageNum() const = 0;
    virtual int pageCount() const = 0;
    virtual int reportNumber() const = 0;
    virtual int reportCount() const = 0;
    virtual int numForceCopies() const = 0;
    virtual int currentForceCopy() const = 0;
    virtual int currentRow() const = 0;                 // from 0, in the current detail

    virtual VERadizoEvaluator *evaluator() const = 0;
    virtual VERadizoSection *currentDetail() const = 0;
    virtual VERadizoDataSource *currentDataSource() const = 0;
    virtual bool openDataSource(VERadizoDataSource *source) = 0;
    virtual bool nextRecord(VERadizoDataSource *source) = 0;            // null: the current source
    virtual void updateCurrentDetailItems() = 0;
    virtual void updateVariables() = 0;
    virtual bool isRenderingDetail() const = 0;         // true while items of a detail are evaluated or painted

    virtual bool flag(Flags which) const = 0;
    virtual void finish() = 0;
    virtual void fatalError(QString const &message) = 0;
    virtual void expressionFailed(QString const &where, QString const &error) = 0;     // the expression's result will be missing
    virtual void warn(QString const &) { }              // doesn't end the run
    virtual void currentRowIsRead(VERadizoDataSource *) { }             // called when a value of the source's current row is used

    virtual QPointF paintPosMM() const = 0;
    virtual void setPaintPosY(double mm) = 0;
    virtual double bottomYPosMM() const = 0;
    virtual int currentPageStatus() const = 0;
    virtual void pageBreak(bool stepBack, bool repeatHeaders) = 0;

    // True if the current detail depends on the source's row: code that moves the source must restore its row.
    bool walks(VERadizoDataSource const *source) const;
    // True if printing the detail goes through all rows of the source. When a source moves, only its first child source is
    // moved through all its rows; the others only show their first row.
    virtual bool goesThrough(VERadizoSection const *detail, VERadizoDataSource const *source) const;
    // True if the detail goes through the source, or if no detail does.
    bool mayFeed(VERadizoSection const *detail, VERadizoDataSource const *source, QList<VERadizoSection *> const &details) const;
    // True if a detail after the current one may show the source's row again.
    bool comesAgain(VERadizoDataSource const *source, QList<VERadizoSection *> const &details) const;
    // For code that reads all rows of a source. Returns the source if its row must be restored afterwards
    // (VERadizoRowKeeper), else null: an item of a detail may read the rows that the detail would print next.
    VERadizoDataSource *toKeepWhileScanning(VERadizoDataSource *source) const;
};
