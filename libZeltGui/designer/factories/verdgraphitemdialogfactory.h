#pragma once
#include "verditemwidgetfactory.h"

class QDialog;

// How an application brings the whole dialog of graph items. Its parameter "classID" chooses the renderer.
class VERDGraphItemDialogFactory : public VERDItemWidgetFactory
{
    Q_OBJECT
public:
    explicit VERDGraphItemDialogFactory(QObject *parent = nullptr) : VERDItemWidgetFactory(parent) { }
    ~VERDGraphItemDialogFactory() override;

    QWidget *createWidget(VERadizoItem *, WidgetType, QWidget *) override { return nullptr; }
    void afterUpdateData(VERadizoItem *item) override;
    virtual QDialog *createDialog(VERadizoItem *item, QWidget *parent) = 0;     // the caller's; null opens nothing
};
