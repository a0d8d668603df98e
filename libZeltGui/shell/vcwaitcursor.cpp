/*
 * Pushes the wait cursor on Qt's stack of override cursors and pops it on destruction, so these
 * objects can be nested.
 */
#include "vcwaitcursor.h"
#include <QApplication>

VCWaitCursor::VCWaitCursor()
{
    QApplication::setOverrideCursor(Qt::WaitCursor);
}

VCWaitCursor::~VCWaitCursor()
{
    QApplication::restoreOverrideCursor();
}
