#include "vlabel.h"
#include "textorico.h"

void VLabel::SetTextoLlano(QString const &szTexto) { Pon(szTexto, true); }
void VLabel::setText(QString const &szTexto) { Pon(szTexto, false); }

void VLabel::Pon(QString const &szTexto, bool bLlano)
{
    if (!m_bLlano || textFormat() != Qt::PlainText)
        m_eFormato = textFormat();
    m_bLlano = (bLlano && m_eFormato == Qt::AutoText) || NombraDispositivos(szTexto);
    setTextFormat(m_bLlano ? Qt::PlainText : m_eFormato);
    QLabel::setText(szTexto);
}

QObject *VLabel::image()
{
    const QPixmap dibujo = pixmap(Qt::ReturnByValue);
    if (dibujo.isNull())
        return nullptr;
    auto *pImagen = new VCImagen(dibujo.toImage());
    pImagen->setParent(this);
    return pImagen;
}
