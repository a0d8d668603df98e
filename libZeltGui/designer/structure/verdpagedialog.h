#pragma once
#include "designer/verdbinding.h"
#include "ui_verdpagedialog.h"

class VERadizoPageOption;
class VERDDocument;

// Edits the report's page options, and which of the four optional bands the report has.
class VERDPageDialog : public QDialog, private Ui::VERDPageDialogUI
{
    Q_OBJECT
public:
    VERDPageDialog(VERDDocument *document, QWidget *parent);

    void applyChanges();
    void discardChanges() { }
    bool checkValidation() const;                       // false: invalid; has shown the user why
    QTabWidget *mainTabWidget() { return tabWidget; }

    void addLanguages(QString const &codes);            // "en,es"
    QString languages() const;
    void moveLangItem(int delta);

public slots:
    void accept() override;
    void pageSizeChanged(QString const &name);
    void addLang() { addLanguages(comboLang->currentData().toString()); }
    void removeLang() { delete listLang->currentItem(); }
    void langUp() { moveLangItem(-1); }
    void langDown() { moveLangItem(1); }

private:
    template <class T, class Argument>
    void bindOption(QWidget *widget, T (VERadizoPageOption::*read)() const, void (VERadizoPageOption::*write)(Argument));
    void fillLists();
    void setupPage();
    void bindGeneral();
    void bindFont();
    void bindPaper();
    void bindBands();
    void bindLanguages();
    void bindTableOfContents();
    void bindLabels();
    void enablePaperSize();
    void changeLanguages();

    VERDDocument *m_document;
    VERadizoPageOption *m_option;                       // owned by the definition
    VERDBinding m_binding;
    VERDBinding m_paperBinding;                         // name, orientation and size are written together
    QSizeF m_paperSize;
    QFont m_font;
};
