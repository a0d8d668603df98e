#pragma once
#include <QRect>

class VCCtrlBase;
class VCMapObjeto;
class VCTrackerContenedor;

// What the mouse and the keys handle in place of a control's widget, and the only way by which they reach its object.
class VCControlFantasma
{
public:
    VCControlFantasma(VCCtrlBase *pControl, VCTrackerContenedor *pTracker) : m_pControl(pControl), m_pTracker(pTracker) {}

    VCMapObjeto *GetMapObjeto() const;
    QRect GetRect() const;
    void Coloca(QRect const &rect);                      // written, shown and told, if it is another one

    VCCtrlBase *m_pControl;                              // the container's

private:
    VCTrackerContenedor *m_pTracker;
};
