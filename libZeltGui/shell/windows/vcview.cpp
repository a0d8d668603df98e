/*
 * Registers each view with the current main window, if there is one, removes it on destruction,
 * and passes change notices to the main windows.
 */
#include "vcview.h"
#include "vcmainwindow.h"
#include <QPointer>

VCView::VCView()
{
    if (VCMainWindow *pVentana = GetMainWindow())
        pVentana->EntraView(this);
}

VCView::~VCView()
{
    if (m_pMainWindow)
        m_pMainWindow->SaleView(this);
}

void VCView::OnUpdateView(VCView *, int, void *, void *, void *, void *, void *, void *)
{
}

void VCView::NotificaUpdate(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6)
{
    // All windows show the same project, so those that aren't current are notified too.
    QList<QPointer<VCMainWindow>> aVentanas;
    // Works on guarded copies: handling a notice may delete windows or change the global list.
    for (VCMainWindow *pVentana : qAsConst(g_aMainWindows))
        aVentanas.append(pVentana);
    if (aVentanas.isEmpty())
        aVentanas.append(GetMainWindow());
    for (auto const &pVentana : qAsConst(aVentanas))
        if (pVentana)
            pVentana->UpdateAllViews(pEmisor, nHint, p1, p2, p3, p4, p5, p6);
}
