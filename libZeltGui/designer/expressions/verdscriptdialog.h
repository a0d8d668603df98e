#pragma once
#include "designer/structure/verdlistdialog.h"
#include <memory>

class Ui_VERDScriptDialog;
class VERDDocument;

// The report's named scripts. OK only closes it: whoever opened it applies the changes.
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
    enum Role { OldIdRole = Qt::UserRole };             // as the report still has it

    void setupModel();
    bool check() override;

    std::unique_ptr<Ui_VERDScriptDialog> ui;
    VERDDocument *m_document;
    bool m_changed = false;
};
