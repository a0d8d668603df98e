#pragma once

class QWidget;

class VCScroller
{
public:
    // Scrolling by flicking, with the finger or, outside plain scroll areas, with the left mouse button.
    static void GrabGesture(QWidget *pWidget);
};
