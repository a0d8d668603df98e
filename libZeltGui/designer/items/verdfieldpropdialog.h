#pragma once
#include "ui_verdfieldpropdialog.h"
#include "verdlabelitemdialog.h"

class VERDFieldPropDialog : public VERDLabelItemDialog, private Ui::VERDFieldPropDialogUI
{
    Q_OBJECT
public:
    VERDFieldPropDialog(VERadizoItem *item, VERDDocument *document);

public slots:
    void sourceTypeChanged(int type);                   // offers the keywords of this type

private:
    QWidget *addFactoryWidgets();                       // returns the application's editor, or null
    void bindFormats();
    void store() override;

    QCompleter *m_completer = nullptr;
};
