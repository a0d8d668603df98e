#pragma once
#include "ui_verdrunnerdialog.h"

class VERDDocument;
class VERDMainWindow;
class VERDParameterEditor;

// Options of a trial run: output, batch, parameters and pages. Changes to the parameters are kept, even on Cancel.
class VERDRunnerDialog : public QDialog, private Ui::VERDRunnerDialogUI
{
    Q_OBJECT
public:
    VERDRunnerDialog(VERDMainWindow *mainWindow, VERDDocument *document, QWidget *parent);
    ~VERDRunnerDialog() override;

    void runReport();

public slots:
    void enableBatchMode(bool enable) { batchListWidget->setEnabled(enable); }

private:
    VERDMainWindow *m_mainWindow;
    VERDDocument *m_document;
    VERDParameterEditor *m_parameterEditor;
};
