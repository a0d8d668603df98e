/*
 * Removes the menus and actions for help, trial runs, output and parameters from the designer's
 * window when it is created.
 */
#include "vcveradizomainwindow.h"
#include <QMenu>
#include <QToolBar>

VCVERadizoMainWindow::VCVERadizoMainWindow(QWidget *pParent, Qt::WindowFlags flags) : VERDMainWindow(pParent, flags)
{
    using A = Action;
    deleteMenu(Menu::Help);
    deleteMenu(Menu::RunTo);
    for (A eOrden : {A::TestData, A::Parameters, A::RunDialog, A::Preview, A::Print, A::Pdf, A::Svg, A::Table}) {
        for (Menu eMenu : {Menu::File, Menu::Report, Menu::Insert})
            menu(eMenu)->removeAction(action(eOrden));
        for (ToolBar eBarra : {ToolBar::File, ToolBar::Report, ToolBar::Tools})
            toolBar(eBarra)->removeAction(action(eOrden));
    }
    QToolBar *pFichero = toolBar(ToolBar::File);
    // Removes the separators left at the end. One other action must remain, because constLast()
    // needs a list that isn't empty.
    while (pFichero->actions().constLast()->isSeparator())
        pFichero->removeAction(pFichero->actions().constLast());
}
