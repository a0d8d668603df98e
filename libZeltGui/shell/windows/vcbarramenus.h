#pragma once
#include <QMenuBar>

// A menu bar whose Alt keys are safe while a field reacts to losing the focus with a box: that closes the menu that is being
// opened, and Qt goes on using it. The field hears of it a moment later, when the bar takes the focus.
// A double click on an entry without a menu runs it once.
class VCBarraMenus : public QMenuBar
{
    Q_OBJECT
public:
    using QMenuBar::QMenuBar;

protected:
    bool event(QEvent *pEvento) override;
};
