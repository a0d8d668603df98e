#pragma once
#include <QList>
#include <QPointF>
#include <QString>

class VERadizoDataSource;
class VERadizoEvaluator;
class VERadizoSection;

// What expressions, data sources, items and outputs may ask of the one who runs the report.
class VERadizoAbstractDirector
{
public:
    enum Flags { Finished, ReportHeaderPending, ReportFooterPending, NoSpace, FirstRecord, SkipVariableUpdate, DataEnded };
    enum PageStatus { PageInRange, PageOutOfRange };    // outside the range a page is laid out, but nothing is drawn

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
    virtual bool nextRecord(VERadizoDataSource *source) = 0;            // null: the current one
    virtual void updateCurrentDetailItems() = 0;
    virtual void updateVariables() = 0;
    virtual bool isRenderingDetail() const = 0;         // the items being evaluated or painted are a detail's

    virtual bool flag(Flags which) const = 0;
    virtual void finish() = 0;
    virtual void fatalError(QString const &message) = 0;
    virtual void expressionFailed(QString const &where, QString const &error) = 0;     // what it should give is missing
    virtual void warn(QString const &) { }              // the run goes on in any case
    virtual void currentRowIsRead(VERadizoDataSource *) { }             // for what is printed or added up once for each record

    virtual QPointF paintPosMM() const = 0;
    virtual void setPaintPosY(double mm) = 0;
    virtual double bottomYPosMM() const = 0;
    virtual int currentPageStatus() const = 0;
    virtual void pageBreak(bool stepBack, bool repeatHeaders) = 0;

    // Whether the source's row is the report's place in its data, so that whoever moves it must put it back.
    bool walks(VERadizoDataSource const *source) const;
    // Whether all its rows come by in the detail: of several children of one source only those of the first do.
    virtual bool goesThrough(VERadizoSection const *detail, VERadizoDataSource const *source) const;
    // Whether the detail goes through it, or none does.
    bool mayFeed(VERadizoSection const *detail, VERadizoDataSource const *source, QList<VERadizoSection *> const &details) const;
    // Whether its row may come by again in a detail after the current one.
    bool comesAgain(VERadizoDataSource const *source, QList<VERadizoSection *> const &details) const;
    // The source for a VERadizoRowKeeper around reading all its rows, or null: a detail may use its own rows up that way.
    VERadizoDataSource *toKeepWhileScanning(VERadizoDataSource *source) const;
};
