#include "vcmainwindow.h"
#include "vcview.h"
#include <QPointer>
#include <QScopeGuard>

void VCMainWindow::EntraView(VCView *pView)
{
    m_aViews.append(pView);
    pView->m_pMainWindow = this;
}

void VCMainWindow::SaleView(VCView *pView)
{
    const int nView = m_aViews.indexOf(pView);
    if (nView < 0)
        return;
    m_aViews[nView] = nullptr;
    pView->m_pMainWindow = nullptr;
}

void VCMainWindow::UpdateAllViews(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6)
{
    const QPointer<VCMainWindow> pYo(this);              // a view may close the window
    m_nPasadas++;
    // Only the outermost call removes null views: the others still use places in the list.
    const auto fin = qScopeGuard([&pYo] {
        if (pYo && --pYo->m_nPasadas == 0)
            pYo->m_aViews.removeAll(nullptr);
    });
    for (int i = 0; pYo && i < m_aViews.size(); i++) {   // also reaches views that are added meanwhile
        VCView *pView = m_aViews.at(i);
        if (pView && pView != pEmisor)
            pView->OnUpdateView(pEmisor, nHint, p1, p2, p3, p4, p5, p6);
    }
}
