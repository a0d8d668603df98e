/*
 * Maps language codes to names, manages one tab per language for translating a text, and builds
 * the language menu. createTabs() needs the tab widget and the report's languages to be set
 * before. It stores the codes in m_tabCodes, and the other tab methods walk this list and find
 * each page by its object name. assignTranslations() copies the texts into the tabs and, after
 * editing, back into the table.
 */
#include "verdlanguage.h"
#include "expressions/verdfieldexpwidget.h"
#include "verdbinding.h"
#include "verdmainwindow.h"
#include <QActionGroup>
#include <QComboBox>
#include <QDialog>
#include <QMenu>
#include <QTabWidget>

VERDLanguage::VERDLanguage(QObject *parent) : QObject(parent)
{
    loadLanguages();
}

QString VERDLanguage::languageName(QString const &code) const
{
    for (Language const &language : m_known) {
        if (language.code == code)
            return language.name;
    }
    return {};
}

// Adds the default language first, then the others by their translated names.
void VERDLanguage::fillComboBox(QComboBox *combo)
{
    QVector<Language> languages = m_known;
    // Sorts a copy from the second entry on, so m_known must not be empty and must start with the
    // default language.
    std::stable_sort(languages.begin() + 1, languages.end(), [](Language const &a, Language const &b) {
        return QString::localeAwareCompare(a.name, b.name) < 0;
    });
    for (Language const &language : qAsConst(languages))
        combo->addItem(language.name, language.code);
}

void VERDLanguage::buildLanguageCodeList(Translations &translations)
{
    QStringList others = translations.keys();
    others.sort();
    // Example: report languages 00, de and texts in fr, de give 00, de, de, fr and finally 00, de,
    // fr. The sorting above is needed because a hash has no fixed order of keys.
    m_tabCodes = m_languages + others;
    m_tabCodes.removeDuplicates();
}

void VERDLanguage::createTabs(VERDDocument *document, VERadizoItem *item, QComboBox *sourceTypeCombo, QString const &label,
                              bool showExpressionButton, Translations &translations, QCompleter *completer, QDialog *dialog)
{
    // Deleting a page also removes its tab, so the count falls to 0. Old pages left behind could
    // be found by tab() instead of the new ones.
    while (m_tabWidget->count() > 0)
        delete m_tabWidget->widget(0);
    buildLanguageCodeList(translations);
    for (QString const &code : qAsConst(m_tabCodes)) {
        auto *page = new VERDFieldExpWidget;
        page->setObjectName(QStringLiteral("tab_%1").arg(code));
        page->setItem(item);
        page->setDocument(document);
        page->setSourceTypeCombo(sourceTypeCombo);
        if (!showExpressionButton)
            page->hideExpButton();
        page->editor->setCompleter(completer);
        connect(page->editor, &VERDFieldTextEdit::ctrlEnter, dialog, &QDialog::accept);
        // The tab of the default language shows the plain label; "de" with the label "Text" shows
        // "Text [de]".
        m_tabWidget->addTab(page, code == QLatin1String("00") ? label : label + QStringLiteral(" [%1]").arg(code));
    }
}

VERDFieldExpWidget *VERDLanguage::tab(QString const &code) const
{
    return m_tabWidget->findChild<VERDFieldExpWidget *>(QStringLiteral("tab_%1").arg(code));
}

void VERDLanguage::assignTranslations(AssignMode mode, Translations &translations)
{
    m_multiLine = false;
    for (QString const &code : qAsConst(m_tabCodes)) {
        VERDFieldExpWidget *page = tab(code);
        if (!page)
            continue;
        // Inserts an empty text for a code that is not in the table yet. Being a reference, it
        // lets FromTabs write straight into the table.
        QString &text = translations[code];
        if (mode == ToTabs) {
            page->editor->setPlainText(text);
        } else {
            text = VERDBinding::shown(page->editor).toString();
            m_multiLine |= text.contains('\n');
        }
        // Runs in both directions, so reading the texts also moves the focus to the current
        // language.
        if (code == m_currentLanguage) {
            m_tabWidget->setCurrentWidget(page);
            page->editor->setFocus(Qt::OtherFocusReason);
            page->editor->selectAll();
        }
    }
}

void VERDLanguage::setCompleter(QCompleter *completer)
{
    for (QString const &code : qAsConst(m_tabCodes)) {
        if (VERDFieldExpWidget *page = tab(code))
            page->editor->setCompleter(completer);
    }
}

void VERDLanguage::setValueToAllTabs(QString const &text)
{
    for (QString const &code : qAsConst(m_tabCodes)) {
        if (VERDFieldExpWidget *page = tab(code))
            page->editor->setPlainText(text);
    }
}

bool VERDLanguage::isMultiEdited() const
{
    // Checks the languages of the report only. A text in an additional tab from createTabs()
    // doesn't count.
    return std::any_of(m_languages.begin(), m_languages.end(), [this](QString const &code) {
        return code != m_currentLanguage && tab(code) && !tab(code)->editor->document()->isEmpty();
    });
}

QActionGroup *VERDLanguage::buildLanguageMenu(QMenu *menu, QActionGroup *group, QWidget *parent)
{
    if (m_languages.isEmpty())
        return group;
    menu->clear();
    if (group)
        group->deleteLater();                           // one of its actions may have caused this call
    group = new QActionGroup(parent);
    // For a parent of another class, the new group is returned without this connection.
    if (auto *window = qobject_cast<VERDMainWindow *>(parent))
        connect(group, &QActionGroup::triggered, window, &VERDBaseWindow::languageChangeByAction);
    for (QString const &code : qAsConst(m_languages)) {
        QAction *action = group->addAction(languageName(code));
        action->setCheckable(true);
        action->setData(code);
        // setChecked() doesn't emit triggered, so building the menu causes no change of language.
        action->setChecked(code == m_currentLanguage);
        menu->addAction(action);
    }
    return group;
}
