/*
 * Keeps solutions as folders of box files and attached files, with a database row for each
 * solution's own image. Boxes are identified by what their image says: VCCabeceraCaja reads the
 * header, and GuardaCaja() takes the file name from it and lets Numera() adjust the history
 * number. Imports arrive as a whole folder, which Coloca() first renames and then empties file by
 * file, so that ColocaPendientes() can finish an interrupted import.
 */
#include "vcsoluciones.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "ficheros.h"
#include "protocol/cargaskrtl.h"
#include "services/sessions/vcsitio.h"
#include "vcalmacen.h"
#include <QBuffer>
#include <QDir>
#include <QtEndian>

bool VCCabeceraCaja::Lee(QByteArray const &imagen)
{
    VCMapCaja caja;
    VCFlujo flujo(imagen);
    if (!caja.LoadBinaryInfoDir(flujo) || flujo.status() != QDataStream::Ok)
        return false;
    szID = caja.m_szID;
    szAlias = caja.m_szAlias;
    szNombre = caja.m_szNombre;
    nHistoria = caja.m_nHistoria;
    heredadas = caja.m_aIDCajasHeredadas;

    // The history number follows magic (2 bytes), stream version (4), format (1), identifier and, since format 7, alias.
    QString szTexto;
    VCFlujo cabecera(imagen);
    // The 7 bytes are 2 + 4 + 1, so the format is the byte at position 6.
    cabecera.skipRawData(7);
    cabecera >> szTexto;
    if (imagen.at(6) >= 7)
        cabecera >> szTexto;
    nPosHistoria = imagen.at(6) >= 2 ? int(cabecera.device()->pos()) : 0;
    return true;
}

// --- names from clients

bool VCSoluciones::EsNombreSolucion(QString const &szNombre)
{
    // Refusing a leading dot also keeps the name of the placing folder out of reach for clients'
    // names.
    return EsNombrePlano(szNombre) && !szNombre.startsWith(QLatin1Char('.'));
}

bool VCSoluciones::EsNombreCaja(QString const &szCaja)
{
    return EsNombreSolucion(szCaja) && (szCaja.endsWith(QLatin1String(".kcd")) || szCaja.endsWith(QLatin1String(".kca")));
}

bool VCSoluciones::EsNombreAdjunto(QString const &szNombre)
{
    return EsNombreSolucion(szNombre);
}

QString VCSoluciones::GetSenda(QString const &szSolucion, QString const &szFichero) const
{
    // Joins the names unchecked, so names from clients must pass the EsNombre methods first.
    // Without szFichero the result is the folder, with a slash at its end.
    return m_almacen.GetSenda(QStringLiteral("solutions/")) + szSolucion + QLatin1Char('/') + szFichero;
}

QString VCSoluciones::GetSendaAdjunto(QString const &szSolucion, QString const &szNombre) const
{
    return GetSenda(szSolucion, QStringLiteral("attached/")) + szNombre;
}

QStringList VCSoluciones::GetCajas(QString const &szSolucion) const
{
    const QDir dir(GetSenda(szSolucion));            // data boxes first: applications inherit them
    return dir.entryList({QStringLiteral("*.kcd")}, QDir::Files, QDir::Name) + dir.entryList({QStringLiteral("*.kca")}, QDir::Files, QDir::Name);
}

// --- boxes

std::unique_ptr<VCMapCaja> VCSoluciones::CargaEntera(QString const &szCaja, QByteArray const &imagen)
{
    std::unique_ptr<VCMapCaja> pCaja;
    if (VCMapCaja::GetTipoCajaFromID(szCaja) == VCMapCaja::CajaDatos)
        pCaja = std::make_unique<VCMapCajaDatos>();
    else
        pCaja = std::make_unique<VCMapCajaAplicacion>();
    // The class was chosen by szCaja before reading, so the identifier inside the image must agree
    // with it.
    return LeeImagenKrtl(imagen, *pCaja) && pCaja->m_szID == szCaja ? std::move(pCaja) : nullptr;
}

bool VCSoluciones::LeeCaja(QString const &szSolucion, QString const &szCaja, QByteArray &imagen) const
{
    QFile fichero(GetSenda(szSolucion, szCaja));
    if (!fichero.open(QIODevice::ReadOnly))
        return false;
    imagen = fichero.readAll();
    return fichero.error() == QFileDevice::NoError;
}

QByteArray VCSoluciones::Numera(QString const &szSolucion, QByteArray imagen) const
{
    VCCabeceraCaja nueva;
    VCCabeceraCaja guardada;
    QByteArray anterior;
    // Example: if 7 is stored, a changed box with number 5 gets 8, while one with 9 keeps it. An
    // identical image, a box not stored yet and an image without a history number stay as they
    // are.
    if (nueva.Lee(imagen) && LeeCaja(szSolucion, nueva.szID, anterior) && anterior != imagen && guardada.Lee(anterior)
        && nueva.nHistoria <= guardada.nHistoria && nueva.nPosHistoria > 0)
        qToBigEndian(guardada.nHistoria + 1, imagen.data() + nueva.nPosHistoria);
    return imagen;
}

bool VCSoluciones::GuardaCaja(QString const &szSolucion, QByteArray const &imagen)
{
    VCCabeceraCaja cabecera;
    return cabecera.Lee(imagen) && EscribeFichero(GetSenda(szSolucion, cabecera.szID), Numera(szSolucion, imagen));
}

// --- imports

static constexpr char szColocables[] = ".placing";

bool VCSoluciones::Coloca(VCSitio sitio, QString const &szEspera)
{
    QDir colocables(GetSenda(sitio.m_szNombre, QLatin1String(szColocables)));
    // This one rename marks the import as complete: from here on ColocaPendientes() can finish it.
    // That method passes the renamed folder itself, which needs no renaming.
    if (szEspera != colocables.path() && std::rename(QFile::encodeName(szEspera), QFile::encodeName(colocables.path())) != 0)
        return false;
    const QStringList ficheros = colocables.entryList(QDir::Files | QDir::Hidden);
    {
        // Counted before the first file moves, so boxes are never in place under the old build. A
        // resumed import counts once more.
        VCEscritura escritura(m_almacen);
        CuentaBuild(sitio);
        escritura.Confirma();
    }
    // Stops at the first file that can't be moved; the remaining ones are then deleted with the
    // folder.
    const bool bTodos = std::all_of(ficheros.cbegin(), ficheros.cend(), [&](QString const &szFichero) {
        const QString szDestino = EsNombreCaja(szFichero) ? GetSenda(sitio.m_szNombre, szFichero) : GetSendaAdjunto(sitio.m_szNombre, szFichero);
        return std::rename(QFile::encodeName(colocables.filePath(szFichero)), QFile::encodeName(szDestino)) == 0;
    });
    colocables.removeRecursively();          // the next start must not move files that have failed
    return bTodos;
}

void VCSoluciones::ColocaPendientes(VCSitio const &sitio)
{
    const QString szPendientes = GetSenda(sitio.m_szNombre, QLatin1String(szColocables));
    if (QDir(szPendientes).exists())
        Coloca(sitio, szPendientes);
}

// --- solutions

void VCSoluciones::GuardaSitio(VCSitio const &sitio, quint32 nCreador)
{
    m_almacen.Ejecuta(QStringLiteral("INSERT OR REPLACE INTO soluciones VALUES (?, ?, ?)"),
                      {sitio.m_szNombre, ImagenKrtl(sitio), nCreador});
}

// Changes the caller's object too. Only the image is updated, so the creator in the row stays.
void VCSoluciones::CuentaBuild(VCSitio &sitio)
{
    sitio.m_nBuild++;
    sitio.m_dtBuild = QDateTime::currentDateTime();
    m_almacen.Ejecuta(QStringLiteral("UPDATE soluciones SET imagen = ? WHERE nombre = ?"), {ImagenKrtl(sitio), sitio.m_szNombre});
}
