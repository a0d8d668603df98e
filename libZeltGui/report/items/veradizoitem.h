#pragma once
#include "report/definition/veradizodata.h"
#include <QGraphicsItem>
#include <memory>

class VERadizoAbstractDirector;
class VERadizoDef;
class VERadizoEvaluator;
class VERadizoItemData;
class VERadizoOutput;
class VERadizoSection;
class VERadizoXMLReader;
class VERadizoXMLWriter;

// Base of everything that can be placed in a section. In the designer an item is a graphics item, with its size in scene
// pixels. In a run it isn't in a scene, and its size is in millimetres. For each record the engine then calls
// updateValue(), evaluates the print-when condition, and calls adjustSize(output) and paint(output, origin). The item's
// data contains all that is stored in a file.
class VERadizoItem : public QGraphicsItem
{
public:
    enum ObjectType : int {
        NoItem = 0x20000, Label, Field, Text, Line, Rectangle, Ellipse, Image, Barcode, Graph, CrossTab, Table, Chart
    };
    enum SourceType : int {
        Static, DataSource, File, FileFromDataSource, Parameter, Url, UrlFromDataSource, Internal, Variable, SystemVariable,
        Expression, Template, FieldDisplayValue         // FieldDisplayValue: only for tokens, not for items
    };
    enum FitTo : int { FitNone, FitSection, FitZone, FitPageFooter };
    enum SelectionDirection : int {
        TopLeft, Top, TopRight, Right, BottomRight, Bottom, BottomLeft, Left, LineStart, LineEnd, NoHandle
    };

    // Everything that moving and resizing change. Undo needs pixels and millimetres, as the latter are more exact.
    struct Geometry {
        QPointF pos;
        QSizeF size;
        QLineF line;
        QPointF metricPos;
        QPointF metricPos2;
        QSizeF metricSize;
    };

    // Both return null for kinds without a row in veradizoitem_kinds.cpp.
    static VERadizoItem *create(ObjectType type, VERadizoDef *def);
    static VERadizoItem *create(QString const &tagName, VERadizoDef *def);
    ~VERadizoItem() override;

    VERadizoItemData *itemData() const { return m_data.get(); }
    ObjectType objectType() const;
    VERadizoDef *reportDef() const;
    virtual void setReportDef(VERadizoDef *def);
    virtual QString text() const;
    virtual void setText(QString const &text, QString const &language = QString());
    QString nameInReport() const;                       // for messages: the section, and the item's description or text
    virtual QList<int> availableSourceTypes() const { return {Static}; }
    QHash<QString, QVariant> const &parameters() const;
    QHash<QString, QVariant> &parametersRef();
    QVariant parameter(QString const &name) const { return parameters().value(name); }
    bool hasParameter() const { return !parameters().isEmpty(); }

    // These two handle the common attributes. Overrides of read() continue to the element's end tag. Overrides
    // of write() also start and end the element.
    virtual bool read(VERadizoXMLReader *reader);
    virtual bool write(VERadizoXMLWriter *writer);
    virtual bool hasSizeAndPosition() const { return true; }

    // For a run.
    virtual bool isDynamic() const;
    virtual void updateValue(VERadizoOutput *output, VERadizoEvaluator *evaluator);    // output may be null
    virtual bool applyValue(VERadizoEvaluator *) { return true; }      // called when a picture, barcode or graph has a new value
    virtual void updateContent() { }
    virtual bool evaluateProperty(VERadizoEvaluator *evaluator, QString const &expression, QString &result);     // false: no result
    virtual bool isEmpty() const { return false; }                      // empty items without a print-when condition are hidden
    virtual void printWhenTrueAction(VERadizoEvaluator *) { }
    virtual void adjustSize(VERadizoOutput *) { }
    virtual QSizeF realMetricSize() const;
    virtual QSizeF sectionMetricSize() const;
    virtual QSizeF zoneMetricSize() const;
    virtual void enableOffsetPosition();
    virtual void disableOffsetPosition();
    virtual QRectF itemRect(VERadizoOutput *output, QPointF const &origin);            // output pixels; origin in mm
    virtual void adjustFont(QFont &font, VERadizoOutput *output);
    virtual void paint(VERadizoOutput *output, QPointF const &origin) = 0;
    virtual void dummyPaint(VERadizoOutput *, QPointF const &) { }     // called on pages outside the range
    using QGraphicsItem::paint;
    void setPaintRect(QRectF const &rect);
    QRectF paintRect() const;

    virtual bool isAbleToBreak() const;
    virtual void setAbleToBreak(bool on);
    virtual double breakTo(double /*heightMM*/, VERadizoOutput *) { return 0; }        // height used; < 0: nothing fits
    virtual bool isBroken() const { return false; }
    virtual bool pinToLeft() const;
    virtual void setPinToLeft(bool on);
    virtual bool pinToRight() const;
    virtual void setPinToRight(bool on);

    // For the designer.
    VERadizoSection *sectionScene() const;
    virtual void setDefaultForEditor() = 0;
    virtual bool isValidLocation(int /*sectionType*/) const { return true; }
    virtual void updateForEditor();                     // millimetres to pixels
    virtual void updateSize();
    virtual void updatePosition();
    virtual void updateForSave();                       // pixels to millimetres, if these no longer match
    virtual QSizeF currentSize() const;
    virtual QSizeF sizeHint() const { return {12, 12}; }
    virtual void resize(QSizeF const &size);
    virtual void resizeInMM(QSizeF const &size);
    virtual void adjustSize() { }
    virtual void setSnapPos(QPointF const &position);
    void setExactPos(QPointF const &position);          // for undo: without snapping, even if locked
    virtual void offsetPastePos();
    virtual void itemPositionChange(QPointF const &) { }

    virtual void swapContent(VERadizoItem &other);      // with an item of the same kind; both keep their section
    virtual Geometry geometry() const;
    virtual void setGeometry(Geometry const &geometry); // without snapping, even if locked
    virtual void saveSelectState() { m_selectGeometry = geometry(); }
    Geometry const &selectGeometry() const { return m_selectGeometry; }
    QPointF selectPos() const { return m_selectGeometry.pos; }
    QSizeF selectSize() const { return m_selectGeometry.size; }
    SelectionDirection selectionHoverState() const { return m_hoverState; }
    virtual QRectF selectionRect(SelectionDirection direction, QSizeF const &size) const;
    virtual void updateCursor(SelectionDirection direction);
    virtual void preparePaintSelection(QPainter *painter);
    virtual void paintSelection(QPainter *painter);
    QRectF boundingRect() const override;
    QPainterPath shape() const override;

protected:
    VERadizoItem(ObjectType type, VERadizoItemData *data, VERadizoDef *def, QGraphicsItem *parent);    // takes ownership

    void updateDynamicGeometry(VERadizoEvaluator *evaluator);
    QSizeF withDynamicSize(QSizeF const &size) const;   // mm, for the current record
    double rightMarginPixel(VERadizoOutput *output) const;              // these two need reportDef()
    double pixelsToRightMargin(VERadizoOutput *output) const;           // from the item's left edge
    void announceChange();
    static QRectF handleAt(QPointF const &centre);
    static QPointF keptMillimetres(QPointF const &stored, QPointF const &pixels);

    QVariant itemChange(GraphicsItemChange change, QVariant const &value) override;
    void hoverMoveEvent(QGraphicsSceneHoverEvent *event) override;
    void mouseMoveEvent(QGraphicsSceneMouseEvent *event) override;

private:
    static QString tagNameOf(ObjectType type);
    void readSourceType(QString const &word);

    std::unique_ptr<VERadizoItemData> m_data;
    SelectionDirection m_hoverState = NoHandle;
    Geometry m_selectGeometry;
    bool m_movingExactly = false;
};

// Lengths are in millimetres unless noted otherwise.
class VERadizoItemData : public VERadizoData
{
public:
    virtual ~VERadizoItemData() = default;

    VERadizoItem::ObjectType objectType = VERadizoItem::NoItem;
    QString tagName;
    VERadizoDef *reportDef = nullptr;                   // this and the next two are not owned
    VERadizoSection *section = nullptr;
    VERadizoAbstractDirector *director = nullptr;       // set before each painting

    int typeId = 0;                                     // id of the designer's tool, or of a graph's renderer
    VERadizoItem::SourceType sourceType = VERadizoItem::Static;
    bool isTemplate = false;
    QString text;
    QString printWhen;
    QString description;
    QString htmlOptions;
    QString funcID;
    QHash<QString, QVariant> parameters;

    QPointF metricPos;                                  // relative to the section
    QSizeF metricSize {0, 0};
    int zoneID = 0;
    bool autoHeight = false;
    VERadizoItem::FitTo fitTo = VERadizoItem::FitNone;  // for shapes with autoHeight
    bool canBreak = false;
    bool pinToLeft = false;
    bool pinToRight = false;
    QString dynPosX;                                    // expressions; if only one position is set, the other is 0
    QString dynPosY;
    QString dynWidth;
    QString dynHeight;
    bool dynOffset = false;                             // true: the results are added to the static values
    bool hasDynamicPos = false;
    bool hasDynamicSize = false;

    // For the current record.
    QPointF dynamicPos;
    QSizeF dynamicSize {0, 0};
    QSizeF adjustedMetricSize {0, 0};
    bool sizeAdjusted = false;
    bool printWhenResult = true;
    bool parameterEvaluated = false;                    // a parameter without tokens is fetched once
    QPointF offset;                                     // of the zone in the section
    QSizeF sectionMetricSize {0, 0};
    QSizeF zoneMetricSize {-1, -1};
    QRectF partRect;                                    // pixels: the part of a broken text that is on this page
    QRectF paintRect;                                   // pixels: set by the markup outputs

    // For the designer.
    QSizeF currentSize {0, 0};                          // pixels
    bool editorMode = false;
    bool locked = false;
};

inline VERadizoItem::ObjectType VERadizoItem::objectType() const
{
    return m_data->objectType;
}

inline VERadizoDef *VERadizoItem::reportDef() const
{
    return m_data->reportDef;
}
