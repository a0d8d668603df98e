/*
 * Holds a font setting as a kind plus a variant and turns it into a QFont, a description or stream
 * data. The kind tells how the variant is read: as a QFont, as the name of a box's font, or as a
 * text of flags. getFont() resolves the setting anew at each call, so a named font follows its
 * box, and getDescripcion() describes what getFont() returns.
 */
#include "vcfont.h"
#include "boxes/vcmapcaja.h"
#include "flujo.h"
#include "vcgestorpaletas.h"
#include <QCoreApplication>
#include <QStringList>

void VCFont::setFont(QFont const &font)
{
    m_nTipo = Fija;
    m_valor = font;
}

void VCFont::setDefineFont(QString const &szDefine)
{
    m_nTipo = Definida;
    m_valor = szDefine;
}

// Packs the settings into one text that getSistemaFont() splits at the commas, so the order here
// must match there: bold with two more points becomes "1,0,0,0,2".
void VCFont::setSistemaFont(bool bNegrita, bool bCursiva, bool bTachado, bool bSubrayado, double dPuntos)
{
    m_nTipo = Sistema;
    m_valor = QStringLiteral("%1,%2,%3,%4,%5").arg(bNegrita).arg(bCursiva).arg(bTachado).arg(bSubrayado)
                  .arg(QString::number(dPuntos));
}

// Leaves the arguments untouched if no flags are stored, so callers must initialise them first.
void VCFont::getSistemaFont(bool &bNegrita, bool &bCursiva, bool &bTachado, bool &bSubrayado, double &dPuntos) const
{
    if (m_nTipo != Sistema || m_valor.isNull() || m_valor.type() == QVariant::Font)      // left over from setFont()
        return;
    const QStringList aszPartes = m_valor.toString().split(QLatin1Char(','));
    const auto Marca = [&aszPartes](int n) { return aszPartes.value(n).toInt() != 0; };
    bNegrita = Marca(0);
    bCursiva = Marca(1);
    bTachado = Marca(2);
    bSubrayado = Marca(3);
    dPuntos = double(aszPartes.value(4).toFloat());
}

QFont VCFont::getFont() const
{
    if (m_nTipo == Fija)
        return m_valor.value<QFont>();
    if (m_nTipo == Definida) {
        QString szNombre;
        VCMapCaja const *pCaja = GetCajaDeDefine(m_valor.toString(), szNombre);
        QFont const *pFont = pCaja ? pCaja->findDefineFont(szNombre) : nullptr;
        // A missing box and an unknown name both end in the default font.
        return pFont ? *pFont : QFont();
    }
    QFont font;
    if (m_nTipo == Sistema && !m_valor.isNull()) {
        bool bNegrita = false, bCursiva = false, bTachado = false, bSubrayado = false;
        double dPuntos = 0;
        getSistemaFont(bNegrita, bCursiva, bTachado, bSubrayado, dPuntos);
        font.setWeight(bNegrita ? QFont::Bold : QFont::Normal);
        font.setItalic(bCursiva);
        font.setStrikeOut(bTachado);
        font.setUnderline(bSubrayado);
        // The sum is truncated: 9 points with an offset of 1.5 give 10. A pointSize() of -1 means
        // that the size is set in pixels, and Qt accepts only sizes above zero, so in these cases
        // the size stays.
        const int nPuntos = int(font.pointSize() + dPuntos);
        if (dPuntos != 0 && font.pointSize() != -1 && nPuntos > 0)
            font.setPointSize(nPuntos);
    }
    return font;
}

QString VCFont::getDefine() const
{
    return m_nTipo == Definida ? m_valor.toString() : QString();
}

// Each part starts with its own comma, so the result can follow a size directly; a plain font
// gives an empty text.
QString VCFont::getDescripcionEstilo(QFont const &font) const
{
    QString szEstilo;
    if (font.weight() >= 58)
        szEstilo += QCoreApplication::translate("VCFont", ", negrita");
    if (font.style() != QFont::StyleNormal)
        szEstilo += QCoreApplication::translate("VCFont", ", cursiva");
    if (font.strikeOut())
        szEstilo += QCoreApplication::translate("VCFont", ", tachado");
    if (font.underline())
        szEstilo += QCoreApplication::translate("VCFont", ", subrayado");
    return szEstilo;
}

QString VCFont::getDescripcion() const
{
    const QFont font = getFont();
    switch (m_nTipo) {
    case Fija:
        return QStringLiteral("%1,%2%3").arg(font.family(), QString::number(font.pointSize()), getDescripcionEstilo(font));
    case Definida: {
        QString szNombre;
        VCMapCaja const *pCaja = GetCajaDeDefine(getDefine(), szNombre);
        return !pCaja ? getDefine() : QStringLiteral("%1:%2(%3,%4%5)").arg(pCaja->m_szNombre, szNombre, font.family(),
                                                                           QString::number(font.pointSize()), getDescripcionEstilo(font));
    }
    case Sistema: {
        bool bMarca = false;
        double dPuntos = 0;
        getSistemaFont(bMarca, bMarca, bMarca, bMarca, dPuntos);
        // Positive offsets get an explicit plus sign: 2 becomes ",+2", -1 becomes ",-1", and 0
        // adds nothing.
        const QString szPuntos = dPuntos == 0 ? QString() : (dPuntos > 0 ? ",+" : ",") + QString::number(dPuntos);
        return QCoreApplication::translate("VCFont", "Sistema%1%2").arg(szPuntos, getDescripcionEstilo(font));
    }
    // The kind is a plain byte and may come from a stream, so it can lie outside the enum;
    // getFont() returns the default font for it.
    default:
        return QString();
    }
}

QDataStream &operator<<(QDataStream &flujo, VCFont const &font)
{
    return flujo << font.m_nTipo << font.m_valor;
}

QDataStream &operator>>(QDataStream &flujo, VCFont &font)
{
    flujo >> font.m_nTipo;
    LeeVariante(flujo, font.m_valor, {QMetaType::QFont, QMetaType::QString});
    // Without a value neither a fixed nor a named font can be resolved, so the setting becomes the
    // plain system font.
    if (font.m_valor.isNull())
        font.m_nTipo = VCFont::Sistema;
    return flujo;
}
