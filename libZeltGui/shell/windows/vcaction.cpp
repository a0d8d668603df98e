/*
 * Extends an action with a shortcut shown in its tip and with an editor popup that belongs to its
 * toolbar button. If the button is deleted, the popup goes with it and GetEditorPopup() returns
 * null.
 */
#include "vcaction.h"
#include "acciones.h"
#include "shell/browsers/vceditorpopup.h"
#include <QToolBar>

VCAction::VCAction(QIcon const &icono, QString const &szTexto, QObject *pParent) : QAction(icono, szTexto, pParent)
{
}

void VCAction::SetShortcut(QKeySequence const &teclas, Qt::ShortcutContext contexto, bool bToolTip)
{
    SetShortcutToAction(this, teclas, contexto, bToolTip);
}

void VCAction::SetWidgetPopup(QWidget *pEditor, QToolBar *pToolBar)
{
    delete m_pEditorPopup;
    m_pEditorPopup = new VCEditorPopup(pToolBar->widgetForAction(this));
    m_pEditorPopup->setEditor(pEditor);
    m_pEditorPopup->SetVerBotones(false);
    m_pEditorPopup->SetSizeGripEnabled(true);
    m_pEditorPopup->hide();
}

VCEditorPopup *VCAction::GetEditorPopup() const
{
    return m_pEditorPopup;
}
