#pragma once
#include <QColor>
#include <QPalette>
#include <QVariant>

class QDataStream;

// A colour setting: fixed, a role of the application's palette, or a role of a palette that a box defines.
class VCColor
{
public:
    enum ETipo : quint8 { Fijo, RolAplicacion, RolPaleta };

    VCColor();                                                       // opaque black
    VCColor(QColor const &color) { *this = color; }
    explicit VCColor(QPalette::ColorRole eRol) : m_nTipo(RolAplicacion), m_nRol(eRol) {}
    VCColor &operator=(QColor const &color);

    QColor getColor(QPalette::ColorGroup eGrupo) const;
    QString getDefine() const;                                       // BOX:PALETTE; empty if m_nTipo isn't RolPaleta
    QString GetDescripcion() const;

    bool operator==(VCColor const &otro) const;
    bool operator!=(VCColor const &otro) const { return !(*this == otro); }

    quint8 m_nTipo = Fijo;
    quint8 m_nGrupo = QPalette::Active;                              // for RolAplicacion
    quint8 m_nRol = QPalette::Window;
    QVariant m_valor;                                                // Fijo: the QColor; RolPaleta: the text BOX:PALETTE
};
Q_DECLARE_METATYPE(VCColor)

QDataStream &operator<<(QDataStream &flujo, VCColor const &color);
QDataStream &operator>>(QDataStream &flujo, VCColor &color);
