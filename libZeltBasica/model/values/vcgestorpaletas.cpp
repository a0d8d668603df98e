/*
 * Resolves texts of the form BOX:NAME, describes palettes and colour roles, and stores the palette
 * map in a stream. Writing is left to Qt, but reading goes brush by brush from operator>> through
 * LeePaleta() to LeeBrocha(), which peeks at the bytes before Qt decodes them. A rejected brush
 * sets the stream's status to ReadCorruptData, and that status ends the loop over the roles.
 */
#include "vcgestorpaletas.h"
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "flujo.h"
#include <QtEndian>

// Splits at the first colon, so "A:B:C" means the name "B:C" in box "A". Without a colon szNombre
// keeps its old value.
VCMapCaja const *GetCajaDeDefine(QString const &szDefine, QString &szNombre)
{
    const int nPuntos = szDefine.indexOf(QLatin1Char(':'));
    if (nPuntos < 0)
        return nullptr;
    szNombre = szDefine.mid(nPuntos + 1);
    return GetEstibador()->GetCaja(szDefine.left(nPuntos));
}

// A QObject can't be copied, so only the map is.
VCGestorPaletas &VCGestorPaletas::operator=(VCGestorPaletas const &otro)
{
    m_mapPaletas = otro.m_mapPaletas;
    return *this;
}

// The pointer leads into the map itself, so don't keep it after the map changes.
QPalette const *VCGestorPaletas::getPaleta(QString szNombre) const
{
    const auto it = m_mapPaletas.constFind(szNombre);
    return it == m_mapPaletas.constEnd() ? nullptr : &*it;
}

QString VCGestorPaletas::getDescripcionColorRole(QPalette::ColorRole eRol)
{
    // The role is the index, so the order must follow QPalette::ColorRole. The cast to uint below
    // turns negative roles into large numbers, and one comparison rejects both ends.
    static char const *const apszRoles[] = {
        QT_TR_NOOP("Texto ventana"), QT_TR_NOOP("Boton"), QT_TR_NOOP("Luz"), QT_TR_NOOP("Media luz"),
        QT_TR_NOOP("Oscuro"), QT_TR_NOOP("Medio"), QT_TR_NOOP("Texto"), QT_TR_NOOP("Texto brillante"),
        QT_TR_NOOP("Texto boton"), QT_TR_NOOP("Base"), QT_TR_NOOP("Ventana"), QT_TR_NOOP("Sombra"),
        QT_TR_NOOP("Resaltado"), QT_TR_NOOP("Texto resaltado"), QT_TR_NOOP("Enlace"), QT_TR_NOOP("Enlace visitado"),
        QT_TR_NOOP("Base alternativo"), QT_TR_NOOP("Ninguno"), QT_TR_NOOP("Base tooltip"), QT_TR_NOOP("Texto tooltip")};
    return uint(eRol) < std::size(apszRoles) ? tr(apszRoles[eRol]) : QString();
}

QString VCGestorPaletas::GetDescripcionPaleta(QString const &szDefine)
{
    QString szNombre;
    VCMapCaja const *pCaja = GetCajaDeDefine(szDefine, szNombre);
    return pCaja ? tr("%1%2%3").arg(szNombre, QStringLiteral("@"), pCaja->m_szNombre) : szDefine;
}

QDataStream &operator<<(QDataStream &flujo, VCGestorPaletas const &gestor)
{
    return flujo << gestor.m_mapPaletas;
}

// False: the stream is too short for the stops of its gradient, or a colour is invalid. Qt would allocate
// memory for as many stops as the data claims.
static bool TieneSusParadas(QDataStream &flujo)
{
    constexpr int nColor = 11, nParada = 8 + nColor;      // a stop: its position (8 bytes) and its colour
    const int nNumeros = flujo.version() >= QDataStream::Qt_4_5 ? 4 : flujo.version() >= QDataStream::Qt_4_3 ? 3 : 1;
    // From Qt_4_5 on this is 1 + 11 + 16 = 28, so the number of stops is in bytes 28 to 31. It is
    // read as big-endian, the default order of QDataStream.
    const int nPrevios = 1 + nColor + 4 * nNumeros;       // style and colour; then kind, spread and modes
    const QByteArray cabeza = flujo.device()->peek(nPrevios + 4);
    // 64 bits keep the product with nParada below from overflowing, whatever number the data
    // claims.
    const qint64 nParadas = cabeza.size() < nPrevios + 4 ? -1 : qint64(qFromBigEndian<quint32>(cabeza.constData() + nPrevios));
    if (nParadas < 0 || nParadas * nParada > flujo.device()->bytesAvailable())
        return false;
    const QByteArray paradas = flujo.device()->peek(nPrevios + 4 + nParadas * nParada).mid(nPrevios + 4);
    // The type byte of a colour follows the position of its stop: offsets 8, 27, 46 and so on.
    for (int i = 8; i < paradas.size(); i += nParada) {
        if (uchar(paradas.at(i)) > QColor::ExtendedRgb)
            return false;
    }
    return true;
}

// Reads a brush. Checks its style and the type of its colour first, because Qt doesn't.
static void LeeBrocha(QDataStream &flujo, QBrush &brocha)
{
    // The zeros stand in for bytes that a short stream lacks. They pass the check, and Qt's own
    // read then reports the end of the data.
    char aTipos[2] = {};
    flujo.device()->peek(aTipos, 2);
    const uchar nEstilo = uchar(aTipos[0]);
    const bool bDegradado = nEstilo >= Qt::LinearGradientPattern && nEstilo <= Qt::ConicalGradientPattern;
    if ((nEstilo > Qt::ConicalGradientPattern && nEstilo != Qt::TexturePattern) || uchar(aTipos[1]) > QColor::ExtendedRgb
        || (bDegradado && !TieneSusParadas(flujo)))
        flujo.setStatus(QDataStream::ReadCorruptData);
    else
        flujo >> brocha;
}

static void LeePaleta(QDataStream &flujo, QPalette &paleta)
{
    // The number of roles depends on the stream's version: 17 up to Qt_4_3, 20 before Qt_5_12,
    // then all that QPalette has. A wrong number would shift everything that follows.
    const int nRoles = flujo.version() <= QDataStream::Qt_4_3 ? QPalette::AlternateBase + 1
        : flujo.version() < QDataStream::Qt_5_12 ? QPalette::ToolTipText + 1 : QPalette::NColorRoles;
    for (int nGrupo = 0; nGrupo < QPalette::NColorGroups; nGrupo++) {
        for (int nRol = 0; nRol < nRoles && flujo.status() == QDataStream::Ok; nRol++) {
            QBrush brocha;
            LeeBrocha(flujo, brocha);
            // If the brush was rejected, an empty one is stored here, and the roles after it keep
            // what the palette had.
            paleta.setBrush(QPalette::ColorGroup(nGrupo), QPalette::ColorRole(nRol), brocha);
        }
    }
}

QDataStream &operator>>(QDataStream &flujo, VCGestorPaletas &gestor)
{
    gestor.m_mapPaletas.clear();
    quint32 nPaletas = 0;
    flujo >> nPaletas;
    LeeContados(flujo, nPaletas, [&gestor](QDataStream &f) {
        QString szNombre;
        f >> szNombre;
        // The entry is created before its palette is read, so a failure leaves it partly filled; a
        // repeated name is read over the earlier palette.
        LeePaleta(f, gestor.m_mapPaletas[szNombre]);
    });
    return flujo;
}
