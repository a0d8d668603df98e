#pragma once
#include <QMap>
#include <QObject>
#include <QPalette>

class QDataStream;
class VCMapCaja;

// The named palettes that a box defines.
class VCGestorPaletas : public QObject
{
    Q_OBJECT
public:
    VCGestorPaletas() = default;
    VCGestorPaletas(VCGestorPaletas const &otro) : QObject(), m_mapPaletas(otro.m_mapPaletas) {}
    VCGestorPaletas &operator=(VCGestorPaletas const &otro);

    QPalette const *getPaleta(QString szNombre) const;               // null if there is none with this name
    bool delPaleta(QString const &szNombre) { return m_mapPaletas.remove(szNombre) > 0; }
    static QString getDescripcionColorRole(QPalette::ColorRole eRol);
    static QString GetDescripcionPaleta(QString const &szDefine);    // szDefine: BOX:PALETTE

    QMap<QString, QPalette> m_mapPaletas;
};

// Returns the box of a font or palette that is named BOX:NAME, and sets szNombre to NAME. Null if
// there is no colon or the box isn't loaded.
VCMapCaja const *GetCajaDeDefine(QString const &szDefine, QString &szNombre);

QDataStream &operator<<(QDataStream &flujo, VCGestorPaletas const &gestor);
QDataStream &operator>>(QDataStream &flujo, VCGestorPaletas &gestor);
