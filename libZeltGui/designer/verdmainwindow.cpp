/*
 * Keeps the reports that are open in the designer, from creating or loading them to saving and
 * closing. A document comes from createDocument(), gets its subwindow and its place in the undo
 * group in afterCreateDocument(), and leaves through deleteDocument() if loading fails. The MDI
 * area is the only list of open documents: activeDocument() and openedDocuments() ask it each
 * time, and the menus are brought up to date from their answers. File commands pass through load()
 * or save(), which also maintain the recent files in the settings and the folder that the next
 * file dialog starts in.
 */
#include "verdmainwindow.h"
#include "data/verddatasourcetree.h"
#include "data/verddatasourcetreedockwidget.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizolog.h"
#include "report/definition/veradizosection.h"
#include "report/files/veradizosource.h"
#include "shell/vcsettings.h"
#include "toolbars/verdshapepropertymanager.h"
#include "toolbars/verdtextpropertymanager.h"
#include "verddocument.h"
#include <QApplication>
#include <QClipboard>
#include <QCloseEvent>
#include <QFileDialog>
#include <QMdiArea>
#include <QMdiSubWindow>
#include <QMenu>
#include <QMessageBox>
#include <QMimeData>
#include <QStatusBar>
#include <QUndoGroup>
#include <QUndoStack>

static constexpr char const *reportFileFilter = "VERadizo (*.xml *.vrz)";
static constexpr char const *recentFilesKey = "recentFileList";
static constexpr int statusMilliseconds = 2000;

VERDMainWindow::VERDMainWindow(QWidget *parent, Qt::WindowFlags flags)
    : VERDBaseWindow(parent, flags), m_dummyDef(new VERadizoDef(this))
{
    setWindowTitle(QStringLiteral("%1 %2 %3").arg(VERDDocument::designerName, VERadizoTypes::engineVersion, ""));
    m_managers.insert("pmtxt", new VERDTextPropertyManager(this));
    m_managers.insert("pmshape", new VERDShapePropertyManager(this));
    createEditors();
    createActions();
    createMenus();
    createToolBars();
    createStatusBar();
    // Needs the actions and menus from the calls above, since it enables and hides them. No
    // document is open yet, so the commands that need one start disabled.
    updateMenus();
    readSettings();
    updateConnectionMenu();
    dataSourceTree()->updateParameters(m_dummyDef);
    activate_Arrow();
}

// Deletes the documents here, not later as children: their destructors call functions of this window. This includes closed
// documents that are still waiting for their deletion.
VERDMainWindow::~VERDMainWindow()
{
    // Deleting the documents below can make the area and the dock emit signals. Without these two
    // lines their slots would run in a window that is already being destroyed.
    m_mdiArea->disconnect(this);
    m_treeDock->disconnect(this);
    qDeleteAll(findChildren<VERDDocument *>());
}

void VERDMainWindow::closeEvent(QCloseEvent *event)
{
    closeAllSubWindows();
    // A document that is still open after closeAllSubWindows() keeps the whole window open, and so
    // does a trial run. Settings are written and aboutToClose() is emitted only when closing is
    // certain.
    if (m_running || !openedDocuments().isEmpty()) {
        event->ignore();
        return;
    }
    writeSettings();
    event->accept();
    emit aboutToClose();
}

// Not activeSubWindow(): it is null while the program is in the background.
VERDDocument *VERDMainWindow::activeDocument() const
{
    const QMdiSubWindow *window = m_mdiArea->currentSubWindow();
    return window ? qobject_cast<VERDDocument *>(window->widget()) : nullptr;
}

// The list is in order of creation, the default of subWindowList(), so activating another window
// doesn't renumber the entries of the Window menu.
QList<VERDDocument *> VERDMainWindow::openedDocuments() const
{
    QList<VERDDocument *> documents;
    for (QMdiSubWindow *window : m_mdiArea->subWindowList()) {
        if (auto *document = qobject_cast<VERDDocument *>(window->widget()))
            documents.append(document);
    }
    return documents;
}

// The new document isn't in the MDI area or the undo group yet. The caller passes it on to
// afterCreateDocument(), or to deleteDocument() if it can't be used.
VERDDocument *VERDMainWindow::createDocument()
{
    auto *document = new VERDDocument(this);
    document->reportDef()->setTemplateDir(m_preferences.templatedir);
    return document;
}

void VERDMainWindow::afterCreateDocument(VERDDocument *document)
{
    undoGroup()->addStack(document->undoStack());
    QMdiSubWindow *window = m_mdiArea->addSubWindow(document);
    for (QAction *own : window->systemMenu()->actions())
        own->setShortcuts(QList<QKeySequence>());       // the window's Ctrl+F4 would be ambiguous with that of the menu
    document->setSubWindow(window);
    document->setModified(false);
    window->resize(700, 500);
    // QMdiArea has placed the window before it had this size, or while the area was hidden and small. So a part
    // of the window may be outside: moves it back.
    const QSize room = (m_mdiArea->viewport()->size() - window->size()).expandedTo({0, 0}) * m_mdiArea->isVisible();
    // The top left corner may lie between 0 and the free room. With a viewport of 1000 x 600 and a
    // window of 700 x 500 the room is 300 x 100, so a window at x = 400 moves to 300. If the
    // viewport is smaller than the window, expandedTo() keeps the room at 0, because qBound()
    // needs a maximum that isn't below the minimum. For a hidden area the factor is 0, and the
    // window goes to the corner.
    window->move(qBound(0, window->x(), room.width()), qBound(0, window->y(), room.height()));
    refreshTools();
}

// Handles the pending events of the new scenes and scroll bars here. Later, in the event loop,
// each of them would repaint the whole document.
void VERDMainWindow::showDocument(VERDDocument *document)
{
    for (VERadizoSection *section : document->reportDef()->sections())
        QCoreApplication::sendPostedEvents(section, QEvent::MetaCall);
    if (m_preferences.showmaximized)
        document->showMaximized();
    else
        document->show();
    m_mdiArea->setActiveSubWindow(document->subWindow());              // a hidden area doesn't activate it by itself
    zoomOne();
    // Comes last, so that calls queued by showing and zooming are handled here too.
    QCoreApplication::sendPostedEvents(document, QEvent::MetaCall);
}

// Also works for a document that never reached afterCreateDocument(): removing an unknown stack
// from the group does nothing, and the window is null.
void VERDMainWindow::deleteDocument(VERDDocument *document)
{
    undoGroup()->removeStack(document->undoStack());
    QMdiSubWindow *window = document->subWindow();
    if (window)
        m_mdiArea->removeSubWindow(window);
    // The document goes before its window. The other way round, the window would delete the
    // document as its child, and this line would delete it a second time.
    delete document;
    delete window;
    documentClosed();
}

void VERDMainWindow::documentClosed()
{
    if (openedDocuments().isEmpty())
        dataSourceTree()->disableDataSources(m_dummyDef);
    updateMenus();
}

void VERDMainWindow::documentActivated(QMdiSubWindow *window)
{
    auto *document = window ? qobject_cast<VERDDocument *>(window->widget()) : nullptr;
    if (window && !document) {
        qCDebug(veradizoLog, "No document!");
        return;
    }
    if (!document) {                                    // the last document was closed, or the program is in the background
        // While the program is in the background documents are still open, so this call only
        // refreshes the menus and leaves the data sources in the tree alone.
        documentClosed();
        return;
    }
    updateMenus();
    showActiveDocumentInTree();
    // The managers have to know the new document before updateManagers() below fills them from it.
    for (VERDPropertyManager *manager : qAsConst(m_managers))
        manager->setDocument(document);
    document->initPropertyEditor();
    document->updateManagers();
    document->setToolMode();
}

QMdiSubWindow *VERDMainWindow::findSourceName(QString const &name) const
{
    for (VERDDocument *document : openedDocuments()) {
        if (document->fileName() == name)
            return document->subWindow();
    }
    return nullptr;
}

QMdiSubWindow *VERDMainWindow::findDocument(QString const &fileName) const
{
    // The canonical path has no links or ".." parts: /a/b/../c.vrz is looked up as /a/c.vrz if it
    // exists. This finds an open file under any spelling, provided that its document holds the
    // canonical path. For a file that doesn't exist the path is empty.
    return findSourceName(QFileInfo(fileName).canonicalFilePath());
}

QMdiSubWindow *VERDMainWindow::findDocument(VERadizoSource const *source) const
{
    if (source->sourceType() == VERadizoSource::File)
        return findDocument(source->fileName());
    // The name of a database source is compared as it stands, because it need not be a path that
    // can be resolved.
    return findSourceName(source->sourceType() == VERadizoSource::Database ? source->fileName() : QString());
}

void VERDMainWindow::newFile()
{
    // The window comes before the content here. loadDocument() does it the other way round,
    // because loading can fail and should then leave no window behind.
    VERDDocument *document = createDocument();
    afterCreateDocument(document);
    document->newFile(tr("report%1.vrz"));
    dataSourceTree()->disableDataSources(document->reportDef());
    showDocument(document);
    document->updateDataSourceTree(dataSourceTree(), true, true, false, true);
}

QString VERDMainWindow::startFolder() const
{
    const VERDDocument *document = activeDocument();
    if (document && QFile::exists(document->fileName()))
        return QFileInfo(document->fileName()).path();
    // The condition covers both tests before the question mark. The home folder is used only if no
    // document is active and no report folder is set. An active document that isn't on disk gives
    // the report folder even if that is empty; m_lastFolder then stays empty, and the next dialog
    // asks this method again.
    return document || !m_preferences.reportdir.isEmpty() ? m_preferences.reportdir : QDir::homePath();
}

void VERDMainWindow::open(QString const &fileName)
{
    if (m_lastFolder.isEmpty())
        m_lastFolder = startFolder();
    const QString name
        = fileName.isEmpty() ? QFileDialog::getOpenFileName(this, tr("Open report file"), m_lastFolder, reportFileFilter) : fileName;
    if (name.isEmpty())
        return;
    load(name);
    m_lastFolder = QFileInfo(name).path();
}

void VERDMainWindow::load(QString const &fileName)
{
    if (fileName.isEmpty())
        return;
    QMdiSubWindow *window = findDocument(fileName);
    const auto *document = window ? qobject_cast<VERDDocument *>(window->widget()) : nullptr;
    // The order of the tests matters, as close() acts at once: it is reached only if the file has
    // changed on disk and the document has no unsaved changes. In the other cases, or if the
    // window refuses to close, the open document is just activated.
    if (document && document->isChangedOnDisk() && !document->isModified() && window->close())
        window = nullptr;                               // reads the changed file again
    if (window)
        setActiveSubWindow(window);
    else
        loadDocument(createDocument(), fileName);
}

// If an application has its own report sources, they only need the key.
void VERDMainWindow::loadFromDatabase(VERadizoSource const *source)
{
    if (m_reportSourceFactory) {
        load(source->keyValue);
        return;
    }
    for (VERDDocument *document : openedDocuments()) {
        const VERadizoSource *held = document->reportSource();
        // These five values together identify a stored report. The same key in another table or
        // over another connection is a different report and gets its own window.
        const auto row = [](VERadizoSource const *s) {
            return QStringList {s->connectionID(), s->table, s->reportColumn, s->keyColumn, s->keyValue};
        };
        if (held->sourceType() == VERadizoSource::Database && row(held) == row(source)) {
            setActiveSubWindow(document->subWindow());
            return;
        }
    }
    VERDDocument *document = createDocument();
    // The document must know its connection, table and key before loadDocument(), which is given
    // only a name.
    document->reportSource()->copyFrom(source);
    loadDocument(document, source->fileName());
}

void VERDMainWindow::loadDocument(VERDDocument *document, QString const &name)
{
    if (!document->load(name)) {
        deleteDocument(document);
        return;
    }
    afterCreateDocument(document);
    statusBar()->showMessage(tr("File loaded"), statusMilliseconds);
    setCurrentFile(name);
    showDocument(document);
}

bool VERDMainWindow::save()
{
    VERDDocument *document = activeDocument();
    // Returns false if there is no document, if the user cancels or if writing fails, so a caller
    // can tell that nothing was saved.
    return document && (document->isUntitled() ? saveAs(document) : save(document, document->fileName()));
}

bool VERDMainWindow::save(VERDDocument *document, QString const &fileName)
{
    if (!document->save(fileName))
        return false;
    setCurrentFile(fileName);
    statusBar()->showMessage(tr("File saved"), statusMilliseconds);
    // The name of a report in a database has no folder that a file dialog could start in.
    if (document->reportSource()->sourceType() == VERadizoSource::File)
        m_lastFolder = QFileInfo(fileName).path();
    return true;
}

bool VERDMainWindow::saveAs()
{
    VERDDocument *document = activeDocument();
    return document && saveAs(document);
}

bool VERDMainWindow::saveAs(VERDDocument *document)
{
    if (m_lastFolder.isEmpty())
        m_lastFolder = startFolder();
    const QString name = getSaveFileName(document->isUntitled() ? QDir(m_lastFolder).filePath(document->fileName()) : document->fileName());
    if (name.isEmpty())
        return false;
    // Replacing the document's own file is allowed. The file of another open document is not,
    // since two windows would then stand for one file.
    if (const QMdiSubWindow *other = findDocument(name); other && other != document->subWindow()) {
        QMessageBox::warning(this, tr("Save As"), tr("%1 is open.\nClose it before you replace it, or choose another name.").arg(name));
        return false;
    }
    return save(document, name);
}

QString VERDMainWindow::getSaveFileName(QString const &proposed)
{
    const QString name = QFileDialog::getSaveFileName(this, tr("Save As"), proposed, reportFileFilter);
    // "plan.XML" stays as it is, while "plan" becomes "plan.vrz" and "plan.txt" becomes
    // "plan.txt.vrz".
    if (name.isEmpty() || name.endsWith(".xml", Qt::CaseInsensitive) || name.endsWith(".vrz", Qt::CaseInsensitive))
        return name;
    return withEnding(this, name, QStringLiteral(".vrz"));
}

QString VERDMainWindow::withEnding(QWidget *parent, QString const &chosen, QString const &ending)
{
    const QString name = chosen + ending;
    const QString question = tr("%1 already exists.\nDo you want to replace it?").arg(strippedName(name));
    // Any answer but Yes counts as a refusal, and No is the default button. The empty result makes
    // saveAs() stop without writing.
    if (QFile::exists(name)
        && QMessageBox::warning(parent, tr("Save As"), question, QMessageBox::Yes | QMessageBox::No, QMessageBox::No) != QMessageBox::Yes)
        return {};
    return name;
}

void VERDMainWindow::saveClipboard()
{
    if (const VERDDocument *document = activeDocument())
        QApplication::clipboard()->setText(document->saveToString());
}

QString VERDMainWindow::strippedName(QString const &fullFileName)
{
    return QFileInfo(fullFileName).fileName();
}

void VERDMainWindow::setCurrentFile(QString const &fileName)
{
    VCSettings settings;
    QStringList files = settings.value(recentFilesKey).toStringList();
    // Removing the name first moves a known file to the front instead of listing it twice: a, b, c
    // becomes c, a, b when c is opened. The oldest names beyond maxRecentFiles drop off the end.
    files.removeAll(fileName);
    files.prepend(fileName);
    settings.setValue(recentFilesKey, QStringList(files.mid(0, maxRecentFiles)));
    updateRecentFileActions();
}

void VERDMainWindow::updateRecentFileActions()
{
    const QStringList files = VCSettings().value(recentFilesKey).toStringList();
    for (int i = 0; i < maxRecentFiles; i++) {
        QAction *recent = m_recentFileActions[i];
        // The single ampersand makes the number the shortcut key, and doubled ones show an
        // ampersand that belongs to the file name. Beyond the end of the list value() returns an
        // empty string, and the action is hidden below.
        recent->setText(tr("&%1 %2").arg(i + 1).arg(files.value(i).replace('&', "&&")));
        // Holds the name unchanged, without doubled ampersands, because openRecentFile() loads the
        // file from it.
        recent->setData(files.value(i));
        recent->setVisible(i < files.size());
    }
}

void VERDMainWindow::openRecentFile()
{
    // sender() is null unless a signal led here. The name is then empty, and load() ignores it.
    const auto *recent = qobject_cast<QAction *>(sender());
    const QString name = recent ? recent->data().toString() : QString();
    if (name.startsWith(QLatin1String("DB:")))
        statusBar()->showMessage(tr("Cannot open report recently from database"), statusMilliseconds);
    else
        load(name);
}

void VERDMainWindow::updateMenus()
{
    using A = Action;
    const VERDDocument *document = activeDocument();
    action(A::Save)->setEnabled(document && document->isModified());
    enableActions({A::SaveAs, A::PageSettings, A::DataSources, A::Details, A::Variables, A::Scripts, A::RunDialog, A::Preview,
                   A::QtPreview, A::Pdf, A::Svg, A::TextFile, A::Print, A::EditItem, A::EditSection, A::Close, A::CloseAll, A::Tile,
                   A::Cascade, A::Next, A::Previous, A::CopySource, A::SetZone},
                  document);
    action(A::WindowSeparator)->setVisible(document);
    updateLanguageMenu();
    menu(Menu::Language)->setEnabled(document);
    // This menu may not exist, unlike the others used here, hence the test.
    if (QMenu *runTo = menu(Menu::RunTo))
        runTo->setEnabled(document);
    refreshTools();
}

void VERDMainWindow::updateMenus(VERDDocument *document)
{
    // The Save action shows the state of the active document only, so a change in a background
    // document must not touch it.
    if (document == activeDocument())
        action(Action::Save)->setEnabled(document->isModified());
}

void VERDMainWindow::updateWindowMenu()
{
    using A = Action;
    QMenu *windows = menu(Menu::Window);
    // Also deletes the document entries of the last call, which belong to the menu. They are built
    // anew below, so names and check marks are current.
    windows->clear();
    addEntries(windows, {A::Close, A::CloseAll, A::Separator, A::Tile, A::Cascade, A::Separator, A::Next, A::Previous, A::WindowSeparator});
    const QList<VERDDocument *> documents = openedDocuments();
    action(A::WindowSeparator)->setVisible(!documents.isEmpty());
    for (int i = 0; i < documents.size(); i++) {
        const QString name = documents.at(i)->userFriendlyCurrentFile().replace('&', "&&");
        // Only the entries 1 to 9 get a shortcut key. The tenth would otherwise have "1" as its
        // key, like the first.
        QAction *entry = windows->addAction((i < 9 ? tr("&%1 %2") : tr("%1 %2")).arg(i + 1).arg(name));
        entry->setCheckable(true);
        entry->setChecked(documents.at(i) == activeDocument());
        QMdiSubWindow *window = documents.at(i)->subWindow();
        // With the subwindow as context, the connection ends when the subwindow is destroyed, so
        // the captured pointer isn't used after that.
        connect(entry, &QAction::triggered, window, [this, window] { setActiveSubWindow(window); });
    }
}

void VERDMainWindow::about()
{
    QMessageBox::about(this, tr("About"),
                       QStringLiteral("<h3>%1 %2</h3><p>%3</p>")
                           .arg(VERDDocument::designerName, VERadizoTypes::engineVersion, tr("Application for designing VERadizo files")));
}

// Accepts a drag by its plain text, because dropEvent() passes just this text to open() as the
// file name.
void VERDMainWindow::dragEnterEvent(QDragEnterEvent *event)
{
    if (event->mimeData()->hasFormat("text/plain"))
        event->acceptProposedAction();
}

void VERDMainWindow::dropEvent(QDropEvent *event)
{
    open(event->mimeData()->text());
    event->acceptProposedAction();
}
