#pragma once
#include "verditemwidgetfactory.h"

class QDialog;

// Lets an application replace the dialog of graph items. The item's parameter "classID" selects the renderer.
class VERDGraphItemDialogFactory : public VERDItemWidgetFactory
{
    Q_OBJECT
public:
    explicit VERDGraphItemDialogFactory(QObject *parent = nullptr) : VERDItemWidgetFactory(parent) { }
    ~VERDGraphItemDialogFactory() override;

    QWidget *createWidget(VERadizoItem *, WidgetType, QWidget *) override { return nullptr; }
    void afterUpdateData(VERadizoItem *item) override;
    virtual QDialog *createDialog(VERadizoItem *item, QWidget *parent) = 0;     // the caller owns it; null: no dialog
};
