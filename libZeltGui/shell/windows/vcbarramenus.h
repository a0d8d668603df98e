#pragma once
#include <QMenuBar>

// When an Alt key opens a menu, the field that had the focus gets its FocusOut event a moment later than in Qt. If the
// field shows a message box at that event, the menu that is being opened is closed, and Qt would go on using it. A double
// click on an entry without a menu runs it once.
class VCBarraMenus : public QMenuBar
{
    Q_OBJECT
public:
    using QMenuBar::QMenuBar;

protected:
    bool event(QEvent *pEvento) override;
};
