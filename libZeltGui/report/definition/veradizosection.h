#pragma once
#include <QColor>
#include <QGraphicsScene>
#include <optional>

class VERadizoDataSource;
class VERadizoGroup;
class VERadizoItem;

// A band of the report. The engine keeps its items in `items`; the designer's subclass keeps them in the scene.
// Sections are made and deleted through their definition. The fields `items` and `height` hide the scene's functions.
class VERadizoSection : public QGraphicsScene
{
    Q_OBJECT
public:
    enum Type : int { PageHeader, PageFooter, GroupHeader, GroupFooter, Detail, ReportHeader, ReportFooter, Custom };
    enum BreakRole : int { SectionOnly, SectionPlusDetail, OrphanedTolerance };     // what must fit on the page
    enum AltBackRowMode : int { Disabled, OddRows, EvenRows };

    explicit VERadizoSection(QObject *parent = nullptr);
    ~VERadizoSection() override;

    virtual void addItemForEditor(VERadizoItem *, bool /*autoZ*/) { }
    virtual void addItemForEngine(VERadizoItem *item);                  // takes the item
    virtual void emitContentChanged() { }
    virtual void emitItemChanged(VERadizoItem *) { }

    QString caption() const;
    QList<VERadizoItem *> itemsBottomToTop() const;                     // the engine's and the scene's

    int nextZValue() { return zValueCounter++; }
    void resetZValue() { zValueCounter = 0; }
    static int snapValue(int value, int step);
    double snapToX(double x) const;
    double snapToY(double y) const;
    QPointF snapToPoint(QPointF const &point) const { return {snapToX(point.x()), snapToY(point.y())}; }
    QFont const &screenFont(QFont const &font);         // as large as the designer shows it; valid until the next call

    void setUseDefaultAlternateRowColor(bool on) { m_useDefaultAlternateRowColor = on; }
    bool useDefaultAlternateRowColor() const { return m_useDefaultAlternateRowColor; }

    // In the designer; steps are scene pixels.
    bool showGrid = false;
    bool snapToGridX = false;
    bool snapToGridY = false;
    int gridX = 6;
    int gridY = 6;
    int zValueCounter = 0;
    int layoutIndex = -1;                               // lower ones stand higher on the design page

    Type type = Custom;
    QString tagName;                                    // of the element it was read from
    QString id;
    QString descriptor;
    QString printWhen;
    QString htmlOpt;
    double height = 10;                                 // mm
    double orphanedTolerance = 0;                       // mm
    BreakRole breakRole = SectionOnly;
    bool shown = true;
    bool autoHeight = false;
    bool hideIfBlank = false;
    bool startsOnNewPage = false;
    bool anchorToPageFooter = false;
    bool notAlone = false;
    AltBackRowMode altBackRowMode = Disabled;
    QColor altBackRowColor {220, 220, 220};
    QList<VERadizoItem *> items;                        // owned
    VERadizoGroup *group = nullptr;                     // of a group's header or footer; not owned

    // Of a detail.
    QString dataSourceId;
    QString secondaryDataSourceId;
    QString pageBreakExp;
    VERadizoDataSource *dataSource = nullptr;           // not owned; null again once it has left the definition
    QList<VERadizoGroup *> groups;                      // owned; the outermost first

    // The director's, while it runs.
    bool groupsClosed = false;
    bool printLock = false;

private:
    bool m_useDefaultAlternateRowColor = true;
    std::optional<QFont> m_lastFont;
    QFont m_lastScreenFont;
};
