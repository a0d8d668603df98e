#include "vcviewdezazodaz.h"
#include <QAbstractItemView>
#include <QApplication>

VCViewDezAzodaz::VCViewDezAzodaz(QWidget *pParent, Qt::WindowFlags flags) : QMainWindow(pParent, flags)
{
    connect(qApp, &QApplication::focusChanged, this, [this](QWidget *, QWidget *pAhora) {
        if (!isAncestorOf(pAhora))
            return;
        while (pAhora != this && !qobject_cast<QAbstractItemView *>(pAhora))
            pAhora = pAhora->parentWidget();
        m_pLista = qobject_cast<QAbstractItemView *>(pAhora);
    });
}

// A cell's editor closes when another view comes to the front, and Qt would go on in the first field: what is typed there was for the list.
void VCViewDezAzodaz::showEvent(QShowEvent *pEvento)
{
    QMainWindow::showEvent(pEvento);
    if (m_pLista && !focusWidget())
        m_pLista->setFocus(Qt::OtherFocusReason);
}

QObject *VCViewDezAzodaz::Get_JS_VMdiView()
{
    if (!m_pVMdiView)
        Create_JS_VMdiView();
    return m_pVMdiView;
}
