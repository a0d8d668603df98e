/*
 * Keeps the boxes received from each server on disk and clears superseded ones out of the
 * registry. Saving serializes a box to an image, removes the old file, replaces the box's script
 * folder and writes the compressed image last; loading expands that image and deserializes it. The
 * paths come from GetPathFileCajaEnCache(), and the functions that open, write or delete a box's
 * file first ask EsNombrePlano() about its name.
 */
#include "cachecajas.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "ficheros.h"
#include "flujo.h"
#include "protocol/comprime.h"
#include "services/carpetasusuario.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "records/vcmainsucursalrundata.h"
#include <QDir>
#include <QScopeGuard>

// Swaps the suffix, whatever its case: "a.b.KCA" gives "a.b.kha" in the server's directory, and
// ".kcd" gives ".khd". A name with another suffix loses it and gets none.
void GetPathFileCajaEnCache(QString const &szServidor, QString const &szCaja, QString &szPath)
{
    const QFileInfo info(szCaja);
    const QString szSufijo = info.suffix().toLower();
    GetPathDirCacheCajasServer(szServidor, szPath);
    szPath += info.completeBaseName();
    if (szSufijo == QLatin1String("kca"))
        szPath += QLatin1String(".kha");
    else if (szSufijo == QLatin1String("kcd"))
        szPath += QLatin1String(".khd");
}

static bool LeeImagen(QString const &szServidor, QString const &szCaja, QByteArray &imagen)
{
    QString szPath;
    GetPathFileCajaEnCache(szServidor, szCaja, szPath);
    QFile fichero(szPath);
    if (!EsNombrePlano(szCaja) || !fichero.open(QIODevice::ReadOnly))
        return false;
    return ExpandeKrtl(fichero.readAll(), imagen);
}

bool LoadInfoDirCajaFromCache(QString const &szServidor, QString const &szCaja, VCMapCaja *pCaja)
{
    QByteArray imagen;
    if (!LeeImagen(szServidor, szCaja, imagen))
        return false;
    VCFlujo flujo(imagen);
    // A stream that ends too soon throws nothing and only sets its status, so this is checked as
    // well. After false, pCaja may be partly filled.
    return pCaja->LoadBinaryInfoDir(flujo) && flujo.status() == QDataStream::Ok;
}

bool LoadCajaFromCache(QString const &szServidor, QString const &szCaja, VCMapCaja *pCaja)
{
    QByteArray imagen;
    if (!LeeImagen(szServidor, szCaja, imagen))
        return false;
    // Runs on success and on failure, so a box that loads badly doesn't stay locked or marked as
    // modified.
    const auto libera = qScopeGuard([pCaja] {
        pCaja->SetUnModified();
        pCaja->QuitaBloqueo();
    });
    pCaja->m_bBloqueada = true;
    VCFlujo flujo(imagen);
    return pCaja->LoadBinary(flujo) && flujo.status() == QDataStream::Ok;
}

bool SaveCajaToCache(QString const &szServidor, VCMapCaja const *pCaja)
{
    // The identifier names both the image and the script folder, so it is checked before anything
    // on disk changes.
    if (!EsNombrePlano(pCaja->m_szID))
        return false;
    AseguraDirCacheCajas(szServidor);
    QByteArray imagen;
    {
        const bool bProteger = !pCaja->TienePassword();
        if (bProteger)
            pCaja->AutoProteger();
        // Undoes the protection at the end of this block, before the scripts are exported, and
        // only if it was added here.
        const auto quita = qScopeGuard([&] {
            if (bProteger)
                pCaja->QuitarAutoProteger();
        });
        VCFlujo flujo(&imagen, QIODevice::WriteOnly);
        pCaja->SaveBinary(flujo);
    }
    // Removes the cached box first, and writes it again after its files. If this fails halfway, the next session finds no
    // box in the cache, requests all of it and writes the files again.
    QString szPath, szScripts;
    GetPathFileCajaEnCache(szServidor, pCaja->m_szID, szPath);
    QFile::remove(szPath);
    AseguraDirQML(szServidor);
    GetPathDirQML(szServidor, szScripts);
    const QFileInfo carpeta(szScripts + pCaja->m_szID);
    // Must come before isDir(), which follows links: otherwise the contents of the link's target
    // would be deleted.
    if (carpeta.isSymLink()) {
        QFile::remove(carpeta.filePath());
    } else if (carpeta.isDir()) {
        QDir dir(carpeta.filePath());
        DeleteAllContenidoDir(dir);
    }
    // If the export fails, no image is written.
    return pCaja->m_bankDir.ExportToDisco(QDir(szScripts), true) && EscribeFichero(szPath, qCompress(imagen, 1));
}

void DeleteCajaFromCache(QString const &szServidor, QString const &szCaja)
{
    QString szPath;
    GetPathFileCajaEnCache(szServidor, szCaja, szPath);
    if (EsNombrePlano(szCaja))
        QFile::remove(szPath);
}

void DeleteAllContenidoDir(QDir &dir)
{
    // Hidden and system entries count too: rmdir() fails on a directory that isn't empty.
    const QFileInfoList entradas = dir.entryInfoList(QDir::AllEntries | QDir::Hidden | QDir::System | QDir::NoDotAndDotDot, QDir::Unsorted);
    for (QFileInfo const &entrada : entradas) {
        if (entrada.isDir() && !entrada.isSymLink()) {
            QDir hija(entrada.filePath());
            DeleteAllContenidoDir(hija);
            dir.rmdir(entrada.fileName());
        } else {
            dir.remove(entrada.fileName());
        }
    }
}

void QuitaCaja(VCMapCaja *pCaja)
{
    if (auto *pDatos = qobject_cast<VCMapCajaDatos *>(pCaja))
        GetEstibador()->DeleteCajaDatos(pDatos);
    else if (auto *pApp = qobject_cast<VCMapCajaAplicacion *>(pCaja))
        GetEstibador()->DeleteCajaAplicacion(pApp);
}

void QuitaCajasAnteriores(VCMapCaja const *pCaja)
{
    // This list is separate from the registry, so removing boxes doesn't disturb the loop.
    const QList<VCMapCaja *> cajas = GetEstibador()->GetAllCajas();
    for (VCMapCaja *pOtra : cajas) {
        if (pOtra != pCaja && pOtra->m_szID == pCaja->m_szID && !GetGestorSucursalesRun()->EstaEnUso(pOtra))
            QuitaCaja(pOtra);
    }
}
