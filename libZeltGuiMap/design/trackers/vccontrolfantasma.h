#pragma once
#include <QRect>

class VCCtrlBase;
class VCMapObjeto;
class VCTrackerContenedor;

// Stands for a control in the designer. Mouse and keyboard don't reach the control's widget:
// they change its rectangle through Coloca().
class VCControlFantasma
{
public:
    VCControlFantasma(VCCtrlBase *pControl, VCTrackerContenedor *pTracker) : m_pControl(pControl), m_pTracker(pTracker) {}

    VCMapObjeto *GetMapObjeto() const;
    QRect GetRect() const;
    void Coloca(QRect const &rect);                      // stores and shows a new rectangle, and emits a signal

    VCCtrlBase *m_pControl;                              // owned by the container

private:
    VCTrackerContenedor *m_pTracker;
};
