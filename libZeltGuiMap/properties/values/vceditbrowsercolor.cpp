#include "vceditbrowsercolor.h"
#include "vcdlgcolor.h"
#include <QIcon>

VCEditBrowserColor::VCEditBrowserColor(QWidget *pParent, QColor color) : VLineEditBrowser(pParent, true)
{
    SetAlignBoton(Qt::AlignLeft);
    m_pEditor->setReadOnly(true);
    SetColor(color);
}

void VCEditBrowserColor::SetColor(VCColor const &color)
{
    m_color = color;
    const QColor visto = color.getColor(QPalette::Active);
    setText(visto.name());
    SetIcono(GetIconoColor(visto, 14));
}

void VCEditBrowserColor::onPressBrowser()
{
    VCColor color = m_color;
    VCDlgColor::getColor(color, this, &m_paletas);
    if (color != m_color) {
        SetColor(color);
        emit editingFinished();
    }
    emit colorSelected(m_color);
}
