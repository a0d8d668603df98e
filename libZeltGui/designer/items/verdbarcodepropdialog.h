#pragma once
#include "ui_verdbarcodepropdialog.h"
#include "verditemdialog.h"

class QCompleter;

// Dialog of barcodes. It also has an Apply button. Cancel doesn't undo what Apply has written.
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
