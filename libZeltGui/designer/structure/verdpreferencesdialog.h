#pragma once
#include "designer/verdbinding.h"
#include "designer/verdpreferences.h"
#include "ui_verdpreferencesdialog.h"

// Edits the designer's preferences. The caller must store them.
class VERDPreferencesDialog : public QDialog, private Ui::VERDPreferencesDialogUI
{
    Q_OBJECT
public:
    explicit VERDPreferencesDialog(QWidget *parent);

    void load(VERDPreferences const &preferences);
    void save(VERDPreferences &preferences);            // assigns what was loaded, with the user's changes

public slots:
    void resetGrid();
    void showFontSample();

private:
    void bindEditor();
    void bindFiles();
    void bindMisc();
    void openDir(QLineEdit *path);

    VERDPreferences m_edited;
    VERDBinding m_binding;
};
