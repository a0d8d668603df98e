#pragma once
#include <QObject>
#include <QPointer>
#include <QWidget>
#include <memory>

class VERadizoItem;
class VERDWidgetMapper;

// Lets an application add its own widgets to the field dialog. Their values are stored as the item's
// parameters, under the object names of the widgets.
class VERDItemWidgetFactory : public QObject
{
    Q_OBJECT
public:
    // EditorWidget replaces the dialog's editor for the expression. The other two are further pages.
    enum WidgetType : int { EditorWidget, OptionTab1, OptionTab2 };

    explicit VERDItemWidgetFactory(QObject *parent = nullptr) : QObject(parent) { }
    ~VERDItemWidgetFactory() override;

    virtual QWidget *createWidget(VERadizoItem *item, WidgetType type, QWidget *parent) = 0;    // null: no widget there
    virtual VERDWidgetMapper *createMapper(VERadizoItem *item, QObject *parent);                // the caller owns it
    virtual void afterUpdateData(VERadizoItem *) { }

    void updateWidget(QWidget *widget, VERadizoItem *item);
    void updateData(QWidget *widget, VERadizoItem *item);
    // Call the function of the same name for each widget that addWidget() has registered since the last reset().
    void updateWidget(VERadizoItem *item);
    void updateData(VERadizoItem *item);
    void addWidget(QWidget *widget) { m_widgets.append(widget); }
    void reset() { m_widgets.clear(); }

signals:
    void descriptionChanged(QString const &txt);        // a new description for the field

private:
    std::unique_ptr<VERDWidgetMapper> mapperFor(QWidget *widget, VERadizoItem *item);

    QList<QPointer<QWidget>> m_widgets;                 // owned by their dialog
};
