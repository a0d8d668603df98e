#pragma once
#include <QAction>
#include <QPointer>

class QToolBar;
class VCEditorPopup;

// An action whose tip can show its shortcut, and whose toolbar button can open an editor.
class VCAction : public QAction
{
    Q_OBJECT
public:
    VCAction(QIcon const &icono, QString const &szTexto, QObject *pParent = nullptr);

    void SetShortcut(QKeySequence const &teclas, Qt::ShortcutContext contexto, bool bToolTip);
    // The action must be in the toolbar already. The popup stays hidden until the caller shows it.
    void SetWidgetPopup(QWidget *pEditor, QToolBar *pToolBar);
    VCEditorPopup *GetEditorPopup() const;

private:
    QPointer<VCEditorPopup> m_pEditorPopup;      // child of the toolbar's button
};
