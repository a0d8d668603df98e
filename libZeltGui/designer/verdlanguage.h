#pragma once
#include <QHash>
#include <QObject>
#include <QVector>

class QActionGroup;
class QComboBox;
class QCompleter;
class QDialog;
class QMenu;
class QTabWidget;
class VERadizoItem;
class VERDDocument;
class VERDFieldExpWidget;

// The languages of a report: their names, their menu, and a tab for each in the dialogs of labels and fields. Languages are
// identified by their codes. "00" is the default language.
class VERDLanguage : public QObject
{
    Q_OBJECT
public:
    enum AssignMode : int { ToTabs, FromTabs };
    using Translations = QHash<QString, QString>;

    explicit VERDLanguage(QObject *parent = nullptr);

    void setLanguages(QString const &list) { m_languages = list.split(',', Qt::SkipEmptyParts); }
    void setCurrentLanguage(QString const &code) { m_currentLanguage = code; }
    void setTabWidget(QTabWidget *tabWidget) { m_tabWidget = tabWidget; }

    QString languageName(QString const &code) const;    // empty for an unknown code
    void fillComboBox(QComboBox *combo);                // adds all known languages; item data: the code

    // Creates empty tabs: for the languages of the report, and for any other language in which the item has a text.
    void createTabs(VERDDocument *document, VERadizoItem *item, QComboBox *sourceTypeCombo, QString const &label,
                    bool showExpressionButton, Translations &translations, QCompleter *completer, QDialog *dialog);
    void buildLanguageCodeList(Translations &translations);
    void assignTranslations(AssignMode mode, Translations &translations);      // adds the codes of all tabs to the table
    void setCompleter(QCompleter *completer);
    void setValueToAllTabs(QString const &text);
    bool isMultiEdited() const;                         // true: a language other than the current one has a text
    bool hasMultiLine() const { return m_multiLine; }   // true: the last assignTranslations() has read several lines

    // Returns the group to pass next time: a new one, or `group` itself if the report has no languages.
    QActionGroup *buildLanguageMenu(QMenu *menu, QActionGroup *group, QWidget *parent);

signals:
    void itemSourceTypeChanged(int type);

private:
    struct Language {
        QString code;
        QString name;
    };

    void loadLanguages();
    VERDFieldExpWidget *tab(QString const &code) const;

    QString m_currentLanguage;
    QStringList m_languages;
    QTabWidget *m_tabWidget = nullptr;
    QVector<Language> m_known;
    QStringList m_tabCodes;
    bool m_multiLine = false;
};
