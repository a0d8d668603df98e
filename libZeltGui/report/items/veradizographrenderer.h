#pragma once
#include <QSizeF>
#include <QString>

class QPainter;
class QRectF;
class VERadizoDataSource;
class VERadizoGraphItem;
class VERadizoOutput;

// Base of the application's code that draws graph items. Register a renderer with the
// definition; the application remains its owner.
class VERadizoGraphRenderer
{
public:
    virtual ~VERadizoGraphRenderer() = default;

    virtual void paintItem(QPainter *painter, VERadizoOutput *output, QRectF const &rect, QString const &definition) = 0;
    virtual void paintEditorItem(QPainter *painter, QRectF const &rect, QString const &text);      // draws a placeholder
    virtual double calculateHeightMM(VERadizoOutput *) const { return 0; }
    // A negative size: the renderer doesn't determine it.
    virtual QSizeF calculateSizeMM(VERadizoOutput *, QSizeF const &) const { return {}; }
    virtual QSizeF calculateSizeMM(VERadizoOutput *, QSizeF const &, QString const &) const { return {}; }
    virtual QString dataSourceID() const { return QStringLiteral("n/a"); }
    virtual bool isValidLocation(int /*sectionType*/) const { return true; }

    void setID(QString const &id) { m_id = id; }
    void setId(QString const &id) { m_id = id; }
    void setId(int id) { m_id = QString::number(id); }
    QString id() const { return m_id; }
    int intId() const { return m_id.toInt(); }
    void setItem(VERadizoGraphItem *item) { m_item = item; }
    VERadizoGraphItem *item() const { return m_item; }
    void setDataSource(VERadizoDataSource *source) { m_dataSource = source; }
    VERadizoDataSource *dataSource() const { return m_dataSource; }

private:
    VERadizoDataSource *m_dataSource = nullptr;         // this and the next are only valid while painting
    VERadizoGraphItem *m_item = nullptr;
    QString m_id;
};

// Base of the applications' renderers.
class VERadizoAbstractItemRendering : public VERadizoGraphRenderer
{
};
