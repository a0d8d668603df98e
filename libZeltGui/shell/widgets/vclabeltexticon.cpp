/*
 * Lays an icon and a text side by side and passes the getters and setters on to their two labels.
 */
#include "vclabeltexticon.h"
#include <QHBoxLayout>

VCLabelTextIcon::VCLabelTextIcon(QWidget *pParent) : QWidget(pParent)
{
    labelIcono.setScaledContents(true);
    auto *pLayout = new QHBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    // The layout makes the labels children of this widget. As members they are destroyed before
    // QWidget deletes its children, so they aren't deleted twice.
    pLayout->addWidget(&labelIcono);
    pLayout->addWidget(&labelTexto);
    // Takes the spare width, which keeps both at the start of the row.
    pLayout->addStretch();
}

void VCLabelTextIcon::setIcono(QPixmap const &icono)
{
    // A text height of 50 gives 48, one of 30 gives 24, and smaller ones also give 24. The font
    // counts as it is at this call.
    const int nLado = qMax(24, labelTexto.fontMetrics().height() / 24 * 24);     // icons are drawn in multiples of 24
    labelIcono.setMaximumSize(nLado, nLado);
    labelIcono.setPixmap(icono);
}

QPixmap VCLabelTextIcon::getIcono() const
{
    return labelIcono.pixmap(Qt::ReturnByValue);
}

void VCLabelTextIcon::setTexto(QString const &szTexto)
{
    labelTexto.setText(szTexto);
}

QString VCLabelTextIcon::getTexto() const
{
    return labelTexto.text();
}

void VCLabelTextIcon::setBold(bool bBold)
{
    QFont font = labelTexto.font();
    font.setWeight(bBold ? QFont::Bold : QFont::Normal);
    labelTexto.setFont(font);
}
