/*
 * Takes an open report from creation or loading to saving and closing. newFile() and load() first
 * prepare the definition with initReportDef(), then fill it and have the bands built from it. A
 * successful load() or save() ends in updateReportSource(), which sets name, title, digest and
 * modified mark together; the next save() compares that digest with the file before replacing it.
 * The other functions collect keywords, switch the language, and fill or leave the main window's
 * data source tree, which reports must leave before they are deleted.
 */
#include "verddocument.h"
#include "data/verddatasourcetree.h"
#include "report/definition/veradizolog.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/files/veradizosource.h"
#include "shell/vcwaitcursor.h"
#include "surface/verddesignsection.h"
#include "surface/verdpropertyeditor.h"
#include "surface/verdsectionscene.h"
#include "toolbars/verdtextpropertymanager.h"
#include "verddef.h"
#include "verdlanguage.h"
#include "verdmainwindow.h"
#include <QCryptographicHash>
#include <QCloseEvent>
#include <QFile>
#include <QFileInfo>
#include <QMdiSubWindow>
#include <QMessageBox>
#include <QUndoGroup>
#include <QUndoStack>

VERDDocument::VERDDocument(VERDMainWindow *mainWindow)
    : QScrollArea(mainWindow), m_mainWindow(mainWindow), m_undoStack(new QUndoStack(this)), m_def(new VERDDef(mainWindow, this, this))
{
    setAttribute(Qt::WA_DeleteOnClose);
    VERadizoSourceFactory *factory = mainWindow->reportSourceFactory();
    m_source.reset(factory ? factory->createReportSource() : new VERadizoSource);
    m_def->setZintPath(mainWindow->zintPath());
    buildContent();
}

// Deletes the commands before the items that they point to, and the sections while the
// document can still remove their bands.
VERDDocument::~VERDDocument()
{
    // The tree may still use the error object of m_def, so it must be switched to another one
    // before m_def is deleted.
    leaveDataSourceTree();
    m_undoStack->clear();
    delete m_def;
    // Another document may have taken over the property editor by now; then it is left alone.
    if (VERDPropertyEditor *editor = m_mainWindow->propertyEditor(); editor->document() == this) {
        editor->setDocument(nullptr);
        editor->setSection(nullptr);
        m_mainWindow->resetManagers(nullptr);
    }
}

VERadizoDef *VERDDocument::reportDef() const
{
    return m_def;
}

void VERDDocument::setSubWindow(QMdiSubWindow *window)
{
    m_subWindow = window;
    if (window)
        window->setWindowIcon(VERDMainWindow::icon("veradizotemplate"));
}

void VERDDocument::initReportDef()
{
    m_def->setItemModels(m_mainWindow->itemModels());
    m_def->addGraphItemRenderers(m_mainWindow->graphItemRenderers());
    m_def->setDataSources(m_mainWindow->customDataSources());
}

void VERDDocument::setDefaultFont(QFont const &font)
{
    m_def->option()->setDefaultFont(font);
}

void VERDDocument::newFile(QString const &nameTemplate)
{
    // Shared by all documents, so that two new reports get different numbers: "%1" becomes 1, then
    // 2.
    static int untitledCount = 0;
    initReportDef();
    m_untitled = true;
    m_source->setFileName(nameTemplate.arg(++untitledCount));
    // Qt shows the modified mark in place of "[*]".
    setWindowTitle(fileName() + "[*]");
    if (QLocale().measurementSystem() == QLocale::ImperialUSSystem)
        m_def->option()->setPaperSize(VERadizoPrinter::Letter);              // the usual paper where US units are used
    m_def->addPageHeader();
    m_def->addDetail()->hideIfBlank = true;             // otherwise a report with only a cross table prints a blank band per record
    m_def->addPageFooter();
    setDefaultFont(m_mainWindow->defaultFont());
    updateSectionsByReportDef();
    m_mainWindow->resetManagers(this);
    // Otherwise the colour of another report would remain.
    static_cast<VERDTextPropertyManager *>(m_mainWindow->propertyManager("pmtxt"))->colorChanged(Qt::black);
    m_mainWindow->updateLanguageMenu();
    setModified(false);
}

void VERDDocument::showError()
{
    QMessageBox::warning(m_mainWindow, designerName, m_def->error()->errorMsg(), QMessageBox::Ok);
    m_def->error()->setError({});
}

bool VERDDocument::load(QString const &fileName)
{
    bool loaded;
    {
        // The inner block ends the wait cursor before showError() opens a message.
        const VCWaitCursor wait;
        initReportDef();
        m_source->setFileName(fileName);
        m_source->setReportDef(m_def);
        VERDXMLDefReader reader(m_def);
        loaded = m_source->load(reader);
        if (loaded)
            updateSectionsByReportDef();
    }
    if (!loaded) {
        showError();
        return false;
    }
    // Shows the texts that the program would print. setLanguages() selects the first language if the report lacks this one.
    m_def->option()->setCurrentLanguage(QLocale().name().section(QLatin1Char('_'), 0, 0));
    // Sets the list to itself just for that check. The code looked for is the part of the locale's
    // name before the underscore: "de" for "de_AT".
    m_def->option()->setLanguages(m_def->option()->languages());
    m_mainWindow->resetManagers(this);
    updateReportSource(fileName);
    return true;
}

// Returns a digest of the report's file. Empty: there is no file, or it can't be read.
QByteArray VERDDocument::fileOnDisk() const
{
    QFile file(fileName());
    QCryptographicHash digest(QCryptographicHash::Sha1);
    const bool read = m_source->sourceType() == VERadizoSource::File && file.open(QIODevice::ReadOnly) && digest.addData(&file);
    // A file without content still has a digest of 20 bytes, so it is not mistaken for a missing
    // one.
    return read ? digest.result() : QByteArray();
}

bool VERDDocument::isChangedOnDisk() const
{
    // A new report or one from a database has no digest, so there is nothing to compare. A file
    // that has been deleted or can't be read now counts as unchanged, and save() doesn't ask.
    const QByteArray now = m_fileAsWeKnowIt.isEmpty() ? QByteArray() : fileOnDisk();
    return !now.isEmpty() && now != m_fileAsWeKnowIt;
}

bool VERDDocument::save()
{
    return save(fileName());
}

bool VERDDocument::save(QString const &fileName)
{
    // Kept for a failed save, which must leave the source as it was.
    const QString oldName = m_source->fileName();
    const VERadizoSource::ReportSourceType oldType = m_source->sourceType();
    const QString name = fileName.isEmpty() ? oldName : fileName;
    const QString question = tr("%1 has been changed elsewhere since it was opened here.\nDo you want to replace it?");
    // Comes before any change to the source: if finishTyping() returns false, name and type are
    // still the old ones.
    if (VERDPropertyEditor *editor = m_mainWindow->propertyEditor(); editor->document() == this && !editor->finishTyping())
        return false;
    // Asks only when saving under the same name, since the digest belongs to that file. Any answer
    // but Yes cancels.
    if (name == oldName && isChangedOnDisk()
        && QMessageBox::warning(m_mainWindow, designerName, question.arg(name), QMessageBox::Yes | QMessageBox::No, QMessageBox::No) != QMessageBox::Yes)
        return false;
    // A report from a database that is saved under another name becomes a file. Its row in the database doesn't change.
    if (name != oldName && oldType == VERadizoSource::Database && !m_mainWindow->reportSourceFactory())
        m_source->setSourceType(VERadizoSource::File);
    bool saved;
    {
        const VCWaitCursor wait;
        m_source->setReportDef(m_def);
        m_source->setFileName(name);
        VERDXMLDefWriter writer;
        writer.setReportDef(m_def);
        saved = m_source->save(writer);
    }
    if (saved) {
        updateReportSource(name);
    } else {
        // Without this, the next save() without a name would go to the target that has just
        // failed, and a report from a database might stay a file.
        m_source->setFileName(oldName);
        m_source->setSourceType(oldType);
        showError();
    }
    return saved;
}

// Writes past m_source, so name, digest and modified mark stay as they are.
QString VERDDocument::saveToString() const
{
    QString text;
    VERDXMLDefWriter writer(&text);
    writer.setReportDef(m_def);
    writer.write();
    return text;
}

void VERDDocument::updateReportSource(QString const &fileName)
{
    const bool isFile = m_source->sourceType() == VERadizoSource::File;
    // The canonical path is empty if the file doesn't exist; the name set by the caller then
    // remains.
    if (const QString canonical = QFileInfo(fileName).canonicalFilePath(); isFile && !canonical.isEmpty())
        m_source->setFileName(canonical);
    setWindowTitle((isFile ? m_source->fileName() : fileName) + "[*]");
    m_untitled = false;
    // Needs the final name, because fileOnDisk() reads the file of that name. After a save this
    // takes in our own changes, which would otherwise look like those of another program.
    m_fileAsWeKnowIt = fileOnDisk();
    setModified(false);
}

QString VERDDocument::fileName() const
{
    return m_source->fileName();
}

QString VERDDocument::strippedName(QString const &fullFileName)
{
    return VERDMainWindow::strippedName(fullFileName);
}

// Returns early: a drag calls this for each item at each step.
void VERDDocument::setModified(bool modified)
{
    // std::exchange() stores the new state and returns the old one, so the window and the menus
    // are updated only on a real change.
    if (std::exchange(m_modified, modified) == modified)
        return;
    setWindowModified(modified);
    m_mainWindow->updateMenus(this);
}

// Asks the user if there are items on the sections: they are deleted with the sections, and this can't be undone.
bool VERDDocument::mayRemove(QList<VERadizoSection *> const &sections, QWidget *dialog) const
{
    QString drawn;
    // The list may contain null for a section that doesn't exist. If no section has items, the
    // answer is true without a question.
    for (VERadizoSection const *section : sections) {
        if (section && !section->itemsBottomToTop().isEmpty())
            drawn += QLatin1Char('\n') + section->caption();
    }
    const QString question = tr("All that is drawn on these sections will be removed:%1").arg(drawn);
    return drawn.isEmpty() || QMessageBox::warning(dialog, designerName, question, QMessageBox::Yes | QMessageBox::No) == QMessageBox::Yes;
}

bool VERDDocument::maybeSave()
{
    if (!m_modified)
        return true;
    const QString question = tr("'%1' has been modified.\nDo you want to save your changes?").arg(fileName());
    switch (QMessageBox::warning(this, designerName, question, QMessageBox::Save | QMessageBox::Discard | QMessageBox::Cancel)) {
    case QMessageBox::Save:
        // An untitled report has no file yet, so the main window must ask for a name. If saving
        // fails or is cancelled, false keeps the report open.
        return m_untitled ? m_mainWindow->saveAs(this) : save();
    case QMessageBox::Discard:
        return true;
    default:
        return false;
    }
}

void VERDDocument::closeEvent(QCloseEvent *event)
{
    // Tests for a running report first, so that the user isn't asked to save when the window can't
    // close anyway.
    event->setAccepted(!m_mainWindow->isRunningReport() && maybeSave());
    if (!event->isAccepted())
        return;
    // Only from here on is the close certain. A refused close must leave the report with its undo
    // stack and tree.
    m_mainWindow->undoGroup()->removeStack(m_undoStack);
    leaveDataSourceTree();
    m_mainWindow->documentClosed();
}

void VERDDocument::loadDataSourceColumnNames(QStringList &list, VERadizoDataSource *source) const
{
    // Appends to the list without clearing it or removing duplicates.
    for (VERadizoDataSource *each : source ? QList<VERadizoDataSource *> {source} : m_def->orderedDataSources())
        list += each->keywordList();
}

QStringList VERDDocument::dataSourceColumnNames(QString const &dataSourceId) const
{
    VERadizoDataSource *source = m_def->dataSource(dataSourceId);
    return source ? source->keywordList() : QStringList();
}

QStringList VERDDocument::allKeywords(VERadizoItem::SourceType type) const
{
    QStringList columns;
    switch (type) {
    case VERadizoItem::DataSource:
        loadDataSourceColumnNames(columns, nullptr);
        return columns;
    case VERadizoItem::Parameter:
        return m_mainWindow->parameterIDList();
    case VERadizoItem::Variable:
        return m_def->variableIdList();
    case VERadizoItem::SystemVariable:
        return VERadizoEvaluator::availableSystemVariables();
    case VERadizoItem::Expression:
    case VERadizoItem::Template:
        // Goes only one level deep: the types requested here have cases of their own that return
        // directly.
        return allKeywords(VERadizoItem::DataSource) + m_def->parameterIdList() + allKeywords(VERadizoItem::Variable)
            + allKeywords(VERadizoItem::SystemVariable);
    default:
        return {};
    }
}

void VERDDocument::setCurrentLanguage(QString const &code)
{
    m_def->option()->setCurrentLanguage(code);
    updateLanguage();
}

QString VERDDocument::currentLanguage() const
{
    return m_def->option()->currentLanguage();
}

void VERDDocument::updateLanguage()
{
    for (VERDDesignSection *band : qAsConst(m_bands))
        band->sectionScene()->update();
}

QActionGroup *VERDDocument::updateLanguageMenu(QMenu *menu, QActionGroup *group, QWidget *receiver) const
{
    VERDLanguage language;
    language.setLanguages(m_def->option()->languages());
    language.setCurrentLanguage(currentLanguage());
    return language.buildLanguageMenu(menu, group, receiver);
}

void VERDDocument::updateDataSourceTree(VERDDataSourceTree *tree, bool dataSources, bool variables, bool parameters, bool force)
{
    // Comes before the early return, because a document that leaves the tree resets the handler
    // even while the tree shows this one.
    tree->setErrorHandler(m_def->error());
    if (!force && tree->currentDocument() == this)
        return;
    // If the hidden tree showed this report, it is emptied and forgotten. So the next call fills
    // it once it is visible, even without `force`.
    if (!tree->isVisible()) {
        leaveDataSourceTree();
        return;
    }
    const VCWaitCursor wait;
    qCDebug(veradizoLog, "Update data source tree...");
    if (dataSources)
        tree->updateDataSources(m_def);
    if (variables)
        tree->updateVariables(m_def);
    if (parameters)
        tree->updateParameters(m_def);
    // From now on, calls without `force` return early, even if some of the three parts were not
    // requested this time.
    tree->setCurrentDocument(this);
}

void VERDDocument::leaveDataSourceTree()
{
    VERDDataSourceTree *tree = m_mainWindow->dataSourceTree();
    tree->setErrorHandler(m_mainWindow->dummyReportDef()->error());
    // The tree may show another report, whose contents must stay. This also makes a second call
    // harmless: closeEvent() and then the destructor both come here.
    if (tree->currentDocument() != this)
        return;
    tree->clearDataSources();
    tree->clearVariables();
    // Otherwise the tree would keep a pointer to a document that is about to be deleted.
    tree->setCurrentDocument(nullptr);
}
