#pragma once
#include <QColor>
#include <QGraphicsScene>
#include <optional>

class VERadizoDataSource;
class VERadizoGroup;
class VERadizoItem;

// A section (band) of a report. The engine stores the section's items in `items`, the designer's subclass in the scene.
// Create and delete sections through their VERadizoDef. The fields `items` and `height` hide functions of QGraphicsScene.
class VERadizoSection : public QGraphicsScene
{
    Q_OBJECT
public:
    enum Type : int { PageHeader, PageFooter, GroupHeader, GroupFooter, Detail, ReportHeader, ReportFooter, Custom };
    enum BreakRole : int { SectionOnly, SectionPlusDetail, OrphanedTolerance };     // what must fit on the page together
    enum AltBackRowMode : int { Disabled, OddRows, EvenRows };

    explicit VERadizoSection(QObject *parent = nullptr);
    ~VERadizoSection() override;

    virtual void addItemForEditor(VERadizoItem *, bool /*autoZ*/) { }
    virtual void addItemForEngine(VERadizoItem *item);                  // takes ownership
    virtual void emitContentChanged() { }
    virtual void emitItemChanged(VERadizoItem *) { }

    QString caption() const;
    QList<VERadizoItem *> itemsBottomToTop() const;                     // from `items` and from the scene

    int nextZValue() { return zValueCounter++; }
    void resetZValue() { zValueCounter = 0; }
    static int snapValue(int value, int step);
    double snapToX(double x) const;
    double snapToY(double y) const;
    QPointF snapToPoint(QPointF const &point) const { return {snapToX(point.x()), snapToY(point.y())}; }
    QFont const &screenFont(QFont const &font);         // enlarged as in the designer; valid until the next call

    void setUseDefaultAlternateRowColor(bool on) { m_useDefaultAlternateRowColor = on; }
    bool useDefaultAlternateRowColor() const { return m_useDefaultAlternateRowColor; }

    // For the designer. Grid steps are in scene pixels.
    bool showGrid = false;
    bool snapToGridX = false;
    bool snapToGridY = false;
    int gridX = 6;
    int gridY = 6;
    int zValueCounter = 0;
    int layoutIndex = -1;                               // order on the design page, from top to bottom

    Type type = Custom;
    QString tagName;                                    // name of the XML element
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
    VERadizoGroup *group = nullptr;                     // only in headers and footers of groups; not owned

    // Only for details.
    QString dataSourceId;
    QString secondaryDataSourceId;
    QString pageBreakExp;
    VERadizoDataSource *dataSource = nullptr;           // not owned; null if removed from the definition
    QList<VERadizoGroup *> groups;                      // owned; the outermost first

    // Used by the director during a run.
    bool groupsClosed = false;
    bool printLock = false;

private:
    bool m_useDefaultAlternateRowColor = true;
    std::optional<QFont> m_lastFont;
    QFont m_lastScreenFont;
};
