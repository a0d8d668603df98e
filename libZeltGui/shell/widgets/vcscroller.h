#pragma once

class QWidget;

class VCScroller
{
public:
    // Makes a widget scroll by flicking with a finger or, except in a QScrollArea, with the left mouse button.
    static void GrabGesture(QWidget *pWidget);
};
