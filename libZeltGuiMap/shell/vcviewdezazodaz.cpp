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

// Returns the focus to the list. If another view becomes current while the user edits a cell, its editor closes. Qt would
// then set the focus to the first field, and the user would type there by mistake.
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
