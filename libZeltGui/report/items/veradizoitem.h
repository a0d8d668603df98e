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

// Something placed in a section. In the designer it is a graphics item, measured in scene pixels. In a run it is in no
// scene, is measured in millimetres, and gets for each record updateValue(), the print-when decision, adjustSize(output)
// and paint(output, origin). All that a file says about it stands in its data.
class VERadizoItem : public QGraphicsItem
{
public:
    enum ObjectType : int {
        NoItem = 0x20000, Label, Field, Text, Line, Rectangle, Ellipse, Image, Barcode, Graph, CrossTab, Table, Chart
    };
    enum SourceType : int {
        Static, DataSource, File, FileFromDataSource, Parameter, Url, UrlFromDataSource, Internal, Variable, SystemVariable,
        Expression, Template, FieldDisplayValue         // the last is no item's source, only a kind of token
    };
    enum FitTo : int { FitNone, FitSection, FitZone, FitPageFooter };
    enum SelectionDirection : int {
        TopLeft, Top, TopRight, Right, BottomRight, Bottom, BottomLeft, Left, LineStart, LineEnd, NoHandle
    };

    // All that moving and resizing change. The millimetres are finer than the pixels, so undo needs both.
    struct Geometry {
        QPointF pos;
        QSizeF size;
        QLineF line;
        QPointF metricPos;
        QPointF metricPos2;
        QSizeF metricSize;
    };

    // Null for a kind that has no row in veradizoitem_kinds.cpp.
    static VERadizoItem *create(ObjectType type, VERadizoDef *def);
    static VERadizoItem *create(QString const &tagName, VERadizoDef *def);
    ~VERadizoItem() override;

    VERadizoItemData *itemData() const { return m_data.get(); }
    ObjectType objectType() const;
    VERadizoDef *reportDef() const;
    virtual void setReportDef(VERadizoDef *def);
    virtual QString text() const;
    virtual void setText(QString const &text, QString const &language = QString());
    QString nameInReport() const;                       // as its author knows it: its section, and its description or text
    virtual QList<int> availableSourceTypes() const { return {Static}; }
    QHash<QString, QVariant> const &parameters() const;
    QHash<QString, QVariant> &parametersRef();
    QVariant parameter(QString const &name) const { return parameters().value(name); }
    bool hasParameter() const { return !parameters().isEmpty(); }

    // Here the common attributes. A kind's read() goes on to its end tag; its write() starts and ends its element.
    virtual bool read(VERadizoXMLReader *reader);
    virtual bool write(VERadizoXMLWriter *writer);
    virtual bool hasSizeAndPosition() const { return true; }

    // In a run.
    virtual bool isDynamic() const;
    virtual void updateValue(VERadizoOutput *output, VERadizoEvaluator *evaluator);    // output may be null
    virtual bool applyValue(VERadizoEvaluator *) { return true; }      // the evaluator gave a picture, barcode or graph a new one
    virtual void updateContent() { }
    virtual bool evaluateProperty(VERadizoEvaluator *evaluator, QString const &expression, QString &result);     // false for no result
    virtual bool isEmpty() const { return false; }                      // without a print-when an empty item hides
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
    virtual void dummyPaint(VERadizoOutput *, QPointF const &) { }     // on a page outside the range
    using QGraphicsItem::paint;
    void setPaintRect(QRectF const &rect);
    QRectF paintRect() const;

    virtual bool isAbleToBreak() const;
    virtual void setAbleToBreak(bool on);
    virtual double breakTo(double /*heightMM*/, VERadizoOutput *) { return 0; }        // the height it will use; < 0: none fits
    virtual bool isBroken() const { return false; }
    virtual bool pinToLeft() const;
    virtual void setPinToLeft(bool on);
    virtual bool pinToRight() const;
    virtual void setPinToRight(bool on);

    // In the designer.
    VERadizoSection *sectionScene() const;
    virtual void setDefaultForEditor() = 0;
    virtual bool isValidLocation(int /*sectionType*/) const { return true; }
    virtual void updateForEditor();                     // millimetres to pixels
    virtual void updateSize();
    virtual void updatePosition();
    virtual void updateForSave();                       // pixels to millimetres, where they no longer agree
    virtual QSizeF currentSize() const;
    virtual QSizeF sizeHint() const { return {12, 12}; }
    virtual void resize(QSizeF const &size);
    virtual void resizeInMM(QSizeF const &size);
    virtual void adjustSize() { }
    virtual void setSnapPos(QPointF const &position);
    void setExactPos(QPointF const &position);          // neither snapped nor refused by the lock: for undo
    virtual void offsetPastePos();
    virtual void itemPositionChange(QPointF const &) { }

    virtual void swapContent(VERadizoItem &other);      // one of its kind; each keeps its place in a section
    virtual Geometry geometry() const;
    virtual void setGeometry(Geometry const &geometry); // exactly, locked or not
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
    VERadizoItem(ObjectType type, VERadizoItemData *data, VERadizoDef *def, QGraphicsItem *parent);    // takes the data

    void updateDynamicGeometry(VERadizoEvaluator *evaluator);
    QSizeF withDynamicSize(QSizeF const &size) const;   // mm, for the current record
    double rightMarginPixel(VERadizoOutput *output) const;              // these two need a definition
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

// Lengths are millimetres unless they say otherwise.
class VERadizoItemData : public VERadizoData
{
public:
    virtual ~VERadizoItemData() = default;

    VERadizoItem::ObjectType objectType = VERadizoItem::NoItem;
    QString tagName;
    VERadizoDef *reportDef = nullptr;                   // this and the next two are not owned
    VERadizoSection *section = nullptr;
    VERadizoAbstractDirector *director = nullptr;       // set before each painting

    int typeId = 0;                                     // of the designer's tool, or of a graph's renderer
    VERadizoItem::SourceType sourceType = VERadizoItem::Static;
    bool isTemplate = false;
    QString text;
    QString printWhen;
    QString description;
    QString htmlOptions;
    QString funcID;
    QHash<QString, QVariant> parameters;

    QPointF metricPos;                                  // in its section
    QSizeF metricSize {0, 0};
    int zoneID = 0;
    bool autoHeight = false;
    VERadizoItem::FitTo fitTo = VERadizoItem::FitNone;  // of a shape with autoHeight
    bool canBreak = false;
    bool pinToLeft = false;
    bool pinToRight = false;
    QString dynPosX;                                    // expressions; a position replaces both coordinates
    QString dynPosY;
    QString dynWidth;
    QString dynHeight;
    bool dynOffset = false;                             // they are added to the static values
    bool hasDynamicPos = false;
    bool hasDynamicSize = false;

    // For the current record.
    QPointF dynamicPos;
    QSizeF dynamicSize {0, 0};
    QSizeF adjustedMetricSize {0, 0};
    bool sizeAdjusted = false;
    bool printWhenResult = true;
    bool parameterEvaluated = false;                    // a parameter without tokens is fetched once
    QPointF offset;                                     // of its zone
    QSizeF sectionMetricSize {0, 0};
    QSizeF zoneMetricSize {-1, -1};
    QRectF partRect;                                    // pixels: the part of a broken text that is on this page
    QRectF paintRect;                                   // pixels: kept by the markup outputs

    // In the designer.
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
