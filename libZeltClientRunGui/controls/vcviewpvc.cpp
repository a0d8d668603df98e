/*
 * Fits a data control into an MDI sub-window: it passes the keyboard focus on to the control,
 * exposes the control's script root and sets the title bar from its map object.
 */
#include "vcviewpvc.h"
#include "model/vcmapobjeto.h"
#include "scripts/vmdiview.h"
#include "vcpvcontrol.h"
#include <QMdiSubWindow>

void VCViewPVC::Create_JS_VMdiView() { m_pVMdiView = new VMdiView(this); }
void VCViewDezAzodazGenerico::Create_JS_VMdiView() { m_pVMdiView = new VMdiView(this); }
QObject *VCViewPVC::root() { return GetPVControl() ? GetPVControl()->root() : nullptr; }

void VCViewPVC::SetStyleHints()
{
    auto *pVentana = qobject_cast<QMdiSubWindow *>(parentWidget());
    VCMapObjeto const *pObjeto = GetPVControl() ? GetPVControl()->GetObjetoMain() : nullptr;
    if (!pVentana || !pObjeto)
        return;
    // The styles are negative, so each flag is the inverse of its style: an object with SinCerrar
    // loses the close button, and one without it gets the button.
    static constexpr std::pair<VCMapObjeto::EEstiloObjeto, Qt::WindowType> aEstilos[] = {
        {VCMapObjeto::SinBarraTitulo, Qt::WindowTitleHint}, {VCMapObjeto::SinMenuSistema, Qt::WindowSystemMenuHint},
        {VCMapObjeto::SinMinimizar, Qt::WindowMinimizeButtonHint}, {VCMapObjeto::SinMaximizar, Qt::WindowMaximizeButtonHint},
        {VCMapObjeto::SinCerrar, Qt::WindowCloseButtonHint}};
    // Without CustomizeWindowHint, Qt may keep its default title bar buttons whatever the other
    // hints say.
    Qt::WindowFlags flags = pVentana->windowFlags() | Qt::CustomizeWindowHint;
    for (auto const &estilo : aEstilos)
        flags.setFlag(estilo.second, !pObjeto->TieneEstilo(estilo.first));
    pVentana->setWindowFlags(flags);
}

void VCViewPVC::focusInEvent(QFocusEvent *pEvento)
{
    VCViewDezAzodaz::focusInEvent(pEvento);
    if (VCPVControl *pControl = GetPVControl())
        pControl->setFocus(Qt::OtherFocusReason);
}
