#pragma once
#include <QSizeF>
#include <QString>

class QPainter;
class QRectF;
class VERadizoDataSource;
class VERadizoGraphItem;
class VERadizoOutput;

// Code of the application that draws graph items. It is registered with the definition under its id and stays the application's.
class VERadizoGraphRenderer
{
public:
    virtual ~VERadizoGraphRenderer() = default;

    virtual void paintItem(QPainter *painter, VERadizoOutput *output, QRectF const &rect, QString const &definition) = 0;
    virtual void paintEditorItem(QPainter *painter, QRectF const &rect, QString const &text);      // the item's placeholder
    virtual double calculateHeightMM(VERadizoOutput *) const { return 0; }
    // A negative size is no answer.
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
    VERadizoDataSource *m_dataSource = nullptr;         // both only for the painting under way
    VERadizoGraphItem *m_item = nullptr;
    QString m_id;
};

// What applications derive their renderers from.
class VERadizoAbstractItemRendering : public VERadizoGraphRenderer
{
};
