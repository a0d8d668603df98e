#pragma once
#include "ui_verdbarcodepropdialog.h"
#include "verditemdialog.h"

class QCompleter;

// It also has Apply, and what that wrote stays on Cancel.
class VERDBarcodePropDialog : public VERDItemDialog, private Ui::VERDBarcodePropDialogUI
{
    Q_OBJECT
public:
    VERDBarcodePropDialog(VERadizoItem *item, VERDDocument *document);

public slots:
    void sourceChanged(int index);
    void onEditExpression();
    void apply(QAbstractButton *button);

private:
    void listSymbologies();
    void bindOptions();
    void store() override;

    QCompleter *m_completer = nullptr;
};
