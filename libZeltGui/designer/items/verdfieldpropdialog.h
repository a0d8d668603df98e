#pragma once
#include "ui_verdfieldpropdialog.h"
#include "verdlabelitemdialog.h"

class VERDFieldPropDialog : public VERDLabelItemDialog, private Ui::VERDFieldPropDialogUI
{
    Q_OBJECT
public:
    VERDFieldPropDialog(VERadizoItem *item, VERDDocument *document);

public slots:
    void sourceTypeChanged(int type);                   // other keywords to complete

private:
    QWidget *addFactoryWidgets();                       // answers its editor, or null
    void bindFormats();
    void store() override;

    QCompleter *m_completer = nullptr;
};
