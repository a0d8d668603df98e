#pragma once
#include <QFont>
#include <QVariant>

class QDataStream;

// A font setting: fixed, a font that a box defines, or the system's font with some flags and a size offset.
class VCFont
{
public:
    enum ETipo : quint8 { Fija, Definida, Sistema };

    VCFont() = default;                                              // the plain system font
    VCFont(QFont const &font) { setFont(font); }

    void setFont(QFont const &font);
    void setDefineFont(QString const &szDefine);                     // BOX:FONT
    void setSistemaFont() { m_nTipo = Sistema; }
    void setSistemaFont(bool bNegrita, bool bCursiva, bool bTachado, bool bSubrayado, double dPuntos);
    void getSistemaFont(bool &bNegrita, bool &bCursiva, bool &bTachado, bool &bSubrayado, double &dPuntos) const;

    QFont getFont() const;
    QString getDefine() const;
    QString getDescripcion() const;
    QString getDescripcionEstilo(QFont const &font) const;

    bool operator==(VCFont const &otra) const { return m_nTipo == otra.m_nTipo && m_valor == otra.m_valor; }
    bool operator!=(VCFont const &otra) const { return !(*this == otra); }

    quint8 m_nTipo = Sistema;
    QVariant m_valor;        // Fija: the QFont; Definida: the text BOX:FONT; Sistema: null or flags and offset as a text
};
Q_DECLARE_METATYPE(VCFont)

QDataStream &operator<<(QDataStream &flujo, VCFont const &font);
QDataStream &operator>>(QDataStream &flujo, VCFont &font);
