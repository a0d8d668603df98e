/*
 * Common base of the property toolbars, which passes their changes on to the document. The toolbar
 * and menu stay null until a derived class sets them.
 */
#include "verdpropertymanager.h"
#include "surface/verdsectionscene.h"
#include "verddocument.h"
#include "verdmainwindow.h"
#include <QMenu>
#include <QToolBar>

VERDPropertyManager::VERDPropertyManager(VERDMainWindow *mainWindow) : QObject(mainWindow), m_mainWindow(mainWindow)
{
}

void VERDPropertyManager::setScene(VERDSectionScene *scene)
{
    m_scene = scene;
}

void VERDPropertyManager::setDocument(VERDDocument *document)
{
    m_document = document;
}

void VERDPropertyManager::setEnabled(bool enabled)
{
    if (m_toolBar)
        m_toolBar->setEnabled(enabled);
    if (m_menu)
        m_menu->setEnabled(enabled);
}

void VERDPropertyManager::applyChanges(int property)
{
    // The QPointer also becomes null when the document is deleted.
    if (m_document)
        m_document->actionManagerChanged(property);
}
