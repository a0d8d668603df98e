#pragma once
#include "designer/structure/verdlistdialog.h"
#include <memory>

class Ui_VERDScriptDialog;
class VERDDocument;

// Edits the report's named scripts. OK only closes the dialog: the caller must then call applyChanges().
class VERDScriptDialog : public VERDListDialog
{
    Q_OBJECT
public:
    explicit VERDScriptDialog(VERDDocument *document, QWidget *parent = nullptr);
    ~VERDScriptDialog() override;

public slots:
    void applyChanges();
    void discardChanges() { }
    void add();
    void remove();
    void onChanged() { m_changed = true; }
    void openExpressionBuilder();

private:
    enum Column { IdColumn, ScriptColumn, ColumnCount };
    enum Role { OldIdRole = Qt::UserRole };             // the script's name in the report

    void setupModel();
    bool check() override;

    std::unique_ptr<Ui_VERDScriptDialog> ui;
    VERDDocument *m_document;
    bool m_changed = false;
};
