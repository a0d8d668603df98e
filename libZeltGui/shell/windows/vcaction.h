#pragma once
#include <QAction>
#include <QPointer>

class QToolBar;
class VCEditorPopup;

// An action with a shortcut that its tip can show, and perhaps an editor that drops from its toolbar button.
class VCAction : public QAction
{
    Q_OBJECT
public:
    VCAction(QIcon const &icono, QString const &szTexto, QObject *pParent = nullptr);

    void SetShortcut(QKeySequence const &teclas, Qt::ShortcutContext contexto, bool bToolTip);
    // The action must be in the toolbar already. The popup stays hidden: whoever owns the action shows it.
    void SetWidgetPopup(QWidget *pEditor, QToolBar *pToolBar);
    VCEditorPopup *GetEditorPopup() const;

private:
    QPointer<VCEditorPopup> m_pEditorPopup;      // child of the toolbar's button
};
