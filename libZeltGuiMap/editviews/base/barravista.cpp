/*
 * Builds the toolbars of edit views and makes the shortcuts of their actions work within the view.
 * The toolbar must come from CreaBarraDeVista() or otherwise have the view as its parent, because
 * AddAccionDeVista() takes the view from there. AnteponTeclas() goes further and lets a widget
 * take an action's keys before Qt looks for shortcuts. PreguntaEliminar() is the question asked
 * before a deletion.
 */
#include "barravista.h"
#include "edicion.h"
#include "shell/windows/vcaction.h"
#include <QApplication>
#include <QKeyEvent>
#include <QMainWindow>
#include <QMessageBox>

QToolBar *CreaBarraDeVista(QMainWindow *pVista, QString const &szTitulo, char const *pszNombre)
{
    QToolBar *pBarra = pVista->addToolBar(szTitulo);
    // QMainWindow::saveState() and restoreState() recognise a toolbar by its object name.
    pBarra->setObjectName(QLatin1String(pszNombre));
    pBarra->setIconSize(QSize(16, 16));
    return pBarra;
}

QAction *AddAccionDeVista(QToolBar *pBarra, QIcon const &icono, QString const &szTexto, QKeySequence const &teclas,
                          std::function<void()> const &ejecuta)
{
    QWidget *pVista = pBarra->parentWidget();
    auto *pAction = new VCAction(icono, szTexto, pVista);
    if (!teclas.isEmpty())
        pAction->SetShortcut(teclas, Qt::WidgetWithChildrenShortcut, true);
    QObject::connect(pAction, &QAction::triggered, pVista, ejecuta);
    pBarra->addAction(pAction);
    // A shortcut with this context works in the widgets that have the action and in their
    // children. With the toolbar alone, the keys would do nothing while the focus is elsewhere in
    // the view.
    pVista->addAction(pAction);
    return pAction;
}

QAction *AddAccionDeVista(QToolBar *pBarra, VCGestorRecursos::EIdIcono eIcono, QString const &szTexto, QKeySequence const &teclas,
                          std::function<void()> const &ejecuta)
{
    return AddAccionDeVista(pBarra, GetGestorRecursos()->GetIcono(eIcono), szTexto, teclas, ejecuta);
}

void PonMenuDeBarra(QWidget *pWidget, QToolBar const *pBarra)
{
    pWidget->addActions(pBarra->actions());
    pWidget->setContextMenuPolicy(Qt::ActionsContextMenu);
}

namespace {

// Belongs to its action as a child and ends with it. Accepting ShortcutOverride makes Qt send the
// keys as a normal KeyPress instead of searching for shortcuts; that KeyPress then triggers the
// action.
class FiltroTeclasDeAccion : public QObject
{
public:
    using QObject::QObject;

    bool eventFilter(QObject *pWidget, QEvent *pEvento) override
    {
        const bool bPulsada = pEvento->type() == QEvent::KeyPress;
        if (!bPulsada && pEvento->type() != QEvent::ShortcutOverride)
            return false;
        auto *pAction = static_cast<QAction *>(parent());
        auto const *pTecla = static_cast<QKeyEvent *>(pEvento);
        // Without the keypad modifier, Ctrl and + on the numeric keypad also match the shortcut
        // Ctrl++.
        if (!pAction->isEnabled() || !pAction->shortcuts().contains(pTecla->key() | int(pTecla->modifiers() & ~Qt::KeypadModifier)))
            return false;
        if (pAction->shortcutContext() == Qt::WidgetShortcut && !static_cast<QWidget *>(pWidget)->hasFocus())
            return false;
        pEvento->accept();
        if (bPulsada)
            pAction->trigger();
        else if (QWidget *pFoco = QApplication::focusWidget(); pFoco && pFoco != pWidget)
            pFoco->installEventFilter(this);             // else a combo box in a cell would handle the key press
        return true;
    }
};
}

void AnteponTeclas(QAction *pAction, QWidget *pWidget)
{
    pWidget->installEventFilter(new FiltroTeclasDeAccion(pAction));
}

bool PreguntaEliminar(VCMapObjeto const *pObjeto, QWidget *pParent)
{
    const QString szPregunta = QCoreApplication::translate("VCMapObjetoEditView", "Esta seguro de eliminar el objeto %1: %2");
    const QString szTexto = szPregunta.arg(GetNombreTipo(pObjeto->GetTipo()), pObjeto->GetIdentificador().GetTexto());
    // Any answer but Yes, closing the box included, means no.
    return QMessageBox::question(pParent, QString(), szTexto + GetParrafoUsuarios({const_cast<VCMapObjeto *>(pObjeto)})) == QMessageBox::Yes;
}
