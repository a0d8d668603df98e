#pragma once
#include <QHash>
#include <QObject>
#include <QVariant>

// Copies values between a table and the editors inside a widget. The key is the editor's object name. Supports only Qt's
// own editor classes, not classes derived from them.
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
    QWidget *m_widget = nullptr;                        // m_widget and m_data aren't owned
    QHash<QString, QVariant> *m_data = nullptr;
};
