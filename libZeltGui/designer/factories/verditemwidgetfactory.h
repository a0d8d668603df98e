#pragma once
#include <QObject>
#include <QPointer>
#include <QWidget>
#include <memory>

class VERadizoItem;
class VERDWidgetMapper;

// How an application brings widgets of its own into the field dialog. Their values are the item's parameters, each under
// its widget's object name.
class VERDItemWidgetFactory : public QObject
{
    Q_OBJECT
public:
    enum WidgetType : int { EditorWidget, OptionTab1, OptionTab2 };     // in place of the expression; two more pages

    explicit VERDItemWidgetFactory(QObject *parent = nullptr) : QObject(parent) { }
    ~VERDItemWidgetFactory() override;

    virtual QWidget *createWidget(VERadizoItem *item, WidgetType type, QWidget *parent) = 0;    // null: none for that place
    virtual VERDWidgetMapper *createMapper(VERadizoItem *item, QObject *parent);                // the caller's
    virtual void afterUpdateData(VERadizoItem *) { }

    void updateWidget(QWidget *widget, VERadizoItem *item);
    void updateData(QWidget *widget, VERadizoItem *item);
    // The same for all that createWidget() has registered since the last reset().
    void updateWidget(VERadizoItem *item);
    void updateData(VERadizoItem *item);
    void addWidget(QWidget *widget) { m_widgets.append(widget); }
    void reset() { m_widgets.clear(); }

signals:
    void descriptionChanged(QString const &txt);        // proposes one for the field

private:
    std::unique_ptr<VERDWidgetMapper> mapperFor(QWidget *widget, VERadizoItem *item);

    QList<QPointer<QWidget>> m_widgets;                 // their dialog's
};
