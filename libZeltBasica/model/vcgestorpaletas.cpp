/*
 * Looks up palettes by name, streams them as one map and makes texts for colour roles and
 * palettes. A palette can be referred to by a define, the ID of a box and a name joined by a
 * colon, which GetCajaDeDefine() takes apart.
 */
#include "vcgestorpaletas.h"
#include "boxes/vcmapcaja.h"
#include "boxes/vcmapestibador.h"
#include <QDataStream>

VCMapCaja const *GetCajaDeDefine(QString const &szDefine, QString &szNombre)
{
    // The first colon separates: "A:B:C" gives box "A" and name "B:C". Without a colon szNombre
    // keeps its value.
    const int nPuntos = szDefine.indexOf(QLatin1Char(':'));
    if (nPuntos < 0)
        return nullptr;
    szNombre = szDefine.mid(nPuntos + 1);
    return GetEstibador()->GetCaja(szDefine.left(nPuntos));
}

VCGestorPaletas &VCGestorPaletas::operator=(VCGestorPaletas const &otro)
{
    m_mapPaletas = otro.m_mapPaletas;
    return *this;
}

QPalette const *VCGestorPaletas::getPaleta(QString szNombre) const
{
    const auto it = m_mapPaletas.constFind(szNombre);
    // Points into the map, so don't keep it across changes to the map.
    return it == m_mapPaletas.constEnd() ? nullptr : &*it;
}

QString VCGestorPaletas::getDescripcionColorRole(QPalette::ColorRole eRol)
{
    // The value of QPalette::ColorRole is the index, so the order must be the same.
    static char const *const apszRoles[] = {
        QT_TR_NOOP("Texto ventana"), QT_TR_NOOP("Boton"), QT_TR_NOOP("Luz"), QT_TR_NOOP("Media luz"),
        QT_TR_NOOP("Oscuro"), QT_TR_NOOP("Medio"), QT_TR_NOOP("Texto"), QT_TR_NOOP("Texto brillante"),
        QT_TR_NOOP("Texto boton"), QT_TR_NOOP("Base"), QT_TR_NOOP("Ventana"), QT_TR_NOOP("Sombra"),
        QT_TR_NOOP("Resaltado"), QT_TR_NOOP("Texto resaltado"), QT_TR_NOOP("Enlace"), QT_TR_NOOP("Enlace visitado"),
        QT_TR_NOOP("Base alternativo"), QT_TR_NOOP("Ninguno"), QT_TR_NOOP("Base tooltip"), QT_TR_NOOP("Texto tooltip")};
    // The cast turns negative values into large ones, so one comparison covers both ends.
    return uint(eRol) < std::size(apszRoles) ? tr(apszRoles[eRol]) : QString();
}

QString VCGestorPaletas::GetDescripcionPaleta(QString const &szDefine)
{
    QString szNombre;
    VCMapCaja const *pCaja = GetCajaDeDefine(szDefine, szNombre);
    // "A:Rojo" becomes "Rojo@Ventas" if box A is named Ventas.
    return pCaja ? tr("%1%2%3").arg(szNombre, QStringLiteral("@"), pCaja->m_szNombre) : szDefine;
}

QDataStream &operator<<(QDataStream &flujo, VCGestorPaletas const &gestor)
{
    return flujo << gestor.m_mapPaletas;
}

QDataStream &operator>>(QDataStream &flujo, VCGestorPaletas &gestor)
{
    return flujo >> gestor.m_mapPaletas;
}
