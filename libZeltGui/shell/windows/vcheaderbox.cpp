#include "vcheaderbox.h"
#include <QFontInfo>
#include <QLabel>
#include <QVBoxLayout>

static void PonColor(QWidget *pWidget, QPalette::ColorRole papel, QColor const &color)
{
    QPalette paleta = pWidget->palette();
    paleta.setBrush(papel, QBrush(color));
    pWidget->setPalette(paleta);
}

VCHeaderBox::VCHeaderBox(QColor const &colorTexto, QColor const &colorFondo, QString const &szTitulo, double dEscalaFont,
                         QString const &szSubtitulo, bool bLinea, QWidget *pParent)
    : QWidget(pParent), m_pLayout(new QVBoxLayout), m_pTitulo(new QLabel(szTitulo))
{
    if (dEscalaFont != 1.0) {
        QFont font = m_pTitulo->font();
        const qreal dPuntos = font.pointSizeF() > 0 ? font.pointSizeF() : QFontInfo(font).pointSizeF();   // a font may be set in pixels
        if (dPuntos * dEscalaFont >= 1)
            font.setPointSize(int(dPuntos * dEscalaFont));
        m_pTitulo->setFont(font);
    }
    m_pLayout->setSpacing(17);
    m_pLayout->setContentsMargins(20, szSubtitulo.isEmpty() ? 15 : 25, 20, 15);
    m_pLayout->addWidget(m_pTitulo);
    if (!szSubtitulo.isEmpty()) {
        m_pSubtitulo = new QLabel(szSubtitulo);
        m_pLayout->addWidget(m_pSubtitulo);
    }
    auto *pExterior = new QVBoxLayout(this);
    pExterior->setContentsMargins(0, 0, 0, 0);
    pExterior->setSpacing(0);
    pExterior->addLayout(m_pLayout);
    if (bLinea) {
        auto *pLinea = new QLabel;
        pLinea->setFixedHeight(1);
        PonColor(pLinea, QPalette::Window, Qt::black);
        pLinea->setAutoFillBackground(true);
        pExterior->addWidget(pLinea);
    }
    PonColor(this, QPalette::WindowText, colorTexto);
    PonColor(this, QPalette::Window, colorFondo);
    setAutoFillBackground(true);
    setSizePolicy(QSizePolicy::Preferred, QSizePolicy::Fixed);   // the remaining height is for what stands below
}

void VCHeaderBox::SetTexto(QString const &szTexto)
{
    m_pTitulo->setText(szTexto);
}
