#include "vcsettingsmainwindow.h"
#include "vcdockwidget.h"
#include <QGuiApplication>
#include <QMainWindow>
#include <QScreen>
#include <QStyle>
#include <QToolBar>
#include <QWindow>

VCSettingsMainWindow::VCSettingsMainWindow(QString const &szGrupo) : VCSettings(szGrupo)
{
}

bool VCSettingsMainWindow::GetMaximized() const
{
    return value(QStringLiteral("Maximized"), false).toBool();
}

// Returns the stored place of a window, moved and reduced if a part of it would be out of sight: screens and
// their scale may have changed. A window whose screen no longer exists comes to the first one. The frame
// isn't known yet, so nMarco is reserved for it.
static QRect AjustaAPantalla(QRect const &rect, int nMarco)
{
    QRegion fuera(rect);
    QRect pantalla, comun;
    for (QScreen const *pPantalla : QGuiApplication::screens()) {
        const QRect libre = pPantalla->availableGeometry(), parte = libre & rect;
        fuera -= libre;
        if (pantalla.isNull() || parte.width() * parte.height() > comun.width() * comun.height()) {
            pantalla = libre;
            comun = parte;
        }
    }
    if (fuera.isEmpty())
        return rect;
    pantalla.adjust(0, 0, -nMarco, -nMarco);
    QRect ajustada(rect.topLeft(), rect.size().boundedTo(pantalla.size()));
    ajustada.moveLeft(qBound(pantalla.left(), ajustada.left(), pantalla.right() + 1 - ajustada.width()));
    ajustada.moveTop(qBound(pantalla.top(), ajustada.top(), pantalla.bottom() + 1 - ajustada.height()));
    return ajustada;
}

// Also sets the position of the native window. Qt doesn't if a hidden window is moved to where it already was, and the
// window manager would then choose another position.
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
    const QVariant pos = value(QStringLiteral("Pos")), size = value(QStringLiteral("Size"));
    const QRect lugar = AjustaAPantalla(QRect(pos.toPoint(), size.isValid() ? size.toSize() : pVentana->size()),
                                        pVentana->style()->pixelMetric(QStyle::PM_TitleBarHeight));
    if ((nFlags & ePosicion) && !bMaximizada) {
        if (!pos.isValid())
            bTodo = false;
        else
            ColocaVentana(pVentana, lugar.topLeft());
    }
    if (nFlags & eSize) {
        if (!size.isValid())
            bTodo = false;
        else if (bMaximizada && bMostrarMaximizada)
            pVentana->showMaximized();
        else if (!bMaximizada && !size.toSize().isEmpty())
            pVentana->resize(pos.isValid() ? lugar.size() : size.toSize());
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
    // The state is stored with the side toolbars hidden. The docks show them again when they are restored.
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
