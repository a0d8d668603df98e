#include "vcsettingsmainwindow.h"
#include "vcdockwidget.h"
#include <QGuiApplication>
#include <QMainWindow>
#include <QScreen>
#include <QToolBar>
#include <QWindow>

VCSettingsMainWindow::VCSettingsMainWindow(QString const &szGrupo) : VCSettings(szGrupo)
{
}

bool VCSettingsMainWindow::GetMaximized() const
{
    return value(QStringLiteral("Maximized"), false).toBool();
}

// False for a window that was left on a screen that is no longer connected.
static bool EstaEnPantalla(QRect const &rect)
{
    const auto aPantallas = QGuiApplication::screens();
    return std::any_of(aPantallas.begin(), aPantallas.end(), [&rect](QScreen const *pPantalla) {
        return pPantalla->availableGeometry().intersects(rect);
    });
}

// Qt tells nobody when a hidden window is moved to where it already was, and the window manager would place it anew.
static void ColocaVentana(QWidget *pVentana, QPoint const &pos)
{
    pVentana->move(pos);
    if (QWindow *pNativa = pVentana->windowHandle(); pNativa && pVentana->isHidden())
        pNativa->setPosition(pVentana->geometry().topLeft());
}

bool VCSettingsMainWindow::LoadSettings(QMainWindow *pVentana, unsigned short nFlags, bool bMostrarMaximizada) const
{
    const bool bMaximizada = GetMaximized();
    bool bTodo = true;
    if ((nFlags & ePosicion) && !bMaximizada) {
        const QVariant pos = value(QStringLiteral("Pos"));
        if (!pos.isValid())
            bTodo = false;
        else if (EstaEnPantalla(QRect(pos.toPoint(), value(QStringLiteral("Size"), pVentana->size()).toSize())))
            ColocaVentana(pVentana, pos.toPoint());
    }
    if (nFlags & eSize) {
        const QVariant size = value(QStringLiteral("Size"));
        if (!size.isValid())
            bTodo = false;
        else if (bMaximizada && bMostrarMaximizada)
            pVentana->showMaximized();
        else if (!bMaximizada && !size.toSize().isEmpty())
            pVentana->resize(size.toSize());
    }
    if (nFlags & eEstado) {
        if (contains(QStringLiteral("State"))) {
            pVentana->restoreState(value(QStringLiteral("State")).toByteArray());
            if (VCDockWidget::TieneDocks(pVentana))
                VCDockWidget::RestoreMainWindowState(pVentana, value(QStringLiteral("StateDocks")).toByteArray());
        } else {
            bTodo = false;
        }
    }
    pVentana->setUnifiedTitleAndToolBarOnMac(false);
    return bTodo;
}

void VCSettingsMainWindow::SaveSettings(QMainWindow const *pVentana, unsigned short nFlags)
{
    if (nFlags & ePosicion)
        setValue(QStringLiteral("Pos"), pVentana->pos());
    if (nFlags & eSize) {
        setValue(QStringLiteral("Size"), pVentana->size());
        setValue(QStringLiteral("Maximized"), pVentana->isMaximized());
    }
    if (!(nFlags & eEstado))
        return;
    const bool bDocks = VCDockWidget::TieneDocks(pVentana);
    QList<QToolBar *> aMostradas;
    // The state is stored with the side toolbars hidden: the docks bring them back when they are restored.
    for (int nLado = 0; bDocks && nLado < VCDockWidget::eLados; nLado++) {
        QToolBar *pToolbar = VCDockWidget::GetToolbarMain(pVentana, nLado);
        if (pToolbar && !pToolbar->isHidden()) {
            pToolbar->hide();
            aMostradas.append(pToolbar);
        }
    }
    setValue(QStringLiteral("State"), pVentana->saveState());
    for (QToolBar *pToolbar : qAsConst(aMostradas))
        pToolbar->show();
    if (bDocks)
        setValue(QStringLiteral("StateDocks"), VCDockWidget::SaveMainWindowState(pVentana));
}
