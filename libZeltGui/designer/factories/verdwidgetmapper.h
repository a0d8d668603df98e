#pragma once
#include <QHash>
#include <QObject>
#include <QVariant>

// Copies between a table and the editors inside a widget, each under its object name. It knows Qt's own editors only, by
// their exact class.
class VERDWidgetMapper : public QObject
{
    Q_OBJECT
public:
    enum MapDirection : int { ToWidgets, ToData };

    explicit VERDWidgetMapper(QObject *parent = nullptr) : QObject(parent) { }

    void setWidget(QWidget *widget) { m_widget = widget; }
    QWidget *widget() const { return m_widget; }
    void setDataContainer(QHash<QString, QVariant> *data) { m_data = data; }
    QHash<QString, QVariant> *dataContainer() const { return m_data; }
    void updateWidget() { mapWidgets(ToWidgets); }
    void updateData() { mapWidgets(ToData); }

    virtual void mapWidgets(MapDirection direction);
    virtual void mapping(MapDirection direction, QWidget *widget, QString const &key);

private:
    QWidget *m_widget = nullptr;                        // neither is owned
    QHash<QString, QVariant> *m_data = nullptr;
};
