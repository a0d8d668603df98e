#include "vcviewdezazodaz.h"

VCViewDezAzodaz::VCViewDezAzodaz(QWidget *pParent, Qt::WindowFlags flags) : QMainWindow(pParent, flags)
{
}

QObject *VCViewDezAzodaz::Get_JS_VMdiView()
{
    if (!m_pVMdiView)
        Create_JS_VMdiView();
    return m_pVMdiView;
}
