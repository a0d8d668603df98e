#pragma once
#include <QRect>

class VCCtrlBase;
class VCMapObjeto;
class VCTrackerContenedor;

// Represents a control for mouse and keyboard, which don't reach the control's widget.
// They change its rectangle through Coloca().
class VCControlFantasma
{
public:
    VCControlFantasma(VCCtrlBase *pControl, VCTrackerContenedor *pTracker) : m_pControl(pControl), m_pTracker(pTracker) {}

    VCMapObjeto *GetMapObjeto() const;
    QRect GetRect() const;
    void Coloca(QRect const &rect);                      // if it changes: writes and shows it, and emits a signal

    VCCtrlBase *m_pControl;                              // owned by the container

private:
    VCTrackerContenedor *m_pTracker;
};
