#include "vtabwidget.h"
#include <QMouseEvent>
#include <QTabBar>

struct VBarraDePestanas : QTabBar
{
    using QTabBar::QTabBar;
    void mouseReleaseEvent(QMouseEvent *pEvento) override
    {
        QTabBar::mouseReleaseEvent(pEvento);
        if (pEvento->button() == Qt::LeftButton)
            DaFocoAPagina(static_cast<QTabWidget *>(parentWidget())->widget(tabAt(pEvento->pos())));
    }
};

VTabWidget::VTabWidget(QWidget *pParent) : QTabWidget(pParent) { setTabBar(new VBarraDePestanas(this)); }

QObject *VTabWidget::insertForm(int nIndex, QString szIdRefForm, QString szText, VCImagen *pImagen)
{
    QWidget *pPagina = CreaPaginaFormulario(this, szIdRefForm);
    if (pPagina)
        insertTab(nIndex, pPagina, IconoDe(pImagen), szText);
    return pPagina;
}

void VTabWidget::removeForm(int nIndex)
{
    QWidget *pPagina = widget(nIndex);
    removeTab(nIndex);
    if (pPagina)
        pPagina->deleteLater();                           // a handler of the page may be the caller
}
