/*
 * Forwards to the control's widget and map object, and turns a new rectangle into a noted change,
 * an update of the control and one signal.
 */
#include "vccontrolfantasma.h"
#include "design/canvas/vcctrlbase.h"
#include "vctrackercontenedor.h"

VCMapObjeto *VCControlFantasma::GetMapObjeto() const
{
    return m_pControl->GetMapObjeto();
}

QRect VCControlFantasma::GetRect() const
{
    return m_pControl->GetWidget()->geometry();
}

void VCControlFantasma::Coloca(QRect const &rect)
{
    const QRect antes = GetRect();
    if (rect == antes || !GetMapObjeto())
        return;
    // An unchanged rectangle never gets here, so it notes no change and emits nothing.
    m_pTracker->GetContenedor()->AnotaCambio();
    m_pControl->SetRect(rect);
    if (rect.size() == antes.size())
        emit m_pTracker->MapControlPosicionChanged(GetMapObjeto());
    else
        emit m_pTracker->MapControlGeometriaChanged(GetMapObjeto());
}
