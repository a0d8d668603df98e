#pragma once
#include <QFileInfo>
#include <QSaveFile>
#include <QString>
#include <functional>

// True: a plain file name, without folders. Check names from a server or a file with this
// function before they become part of a path.
inline bool EsNombrePlano(QString const &szNombre)
{
    return !szNombre.isEmpty() && szNombre != QLatin1String(".") && szNombre != QLatin1String("..")
        && !szNombre.contains(QLatin1Char('/')) && !szNombre.contains(QLatin1Char('\\'))
        && !szNombre.contains(QChar(0));
}

enum class EPermisosFichero { Normales, SoloPropietario };

// Writes into the existing file itself. Opens a regular file with ReadWrite: WriteOnly would
// empty it at once, even if escribe then fails.
inline bool EscribeEnSuSitio(QFileInfo const &info, std::function<bool(QIODevice &)> const &escribe, QString *pError)
{
    QFile fichero(info.filePath());
    const bool bEscrito = fichero.open(info.isFile() ? QIODevice::ReadWrite : QIODevice::WriteOnly) && escribe(fichero)
        && fichero.flush() && (!info.isFile() || fichero.resize(fichero.pos()));
    if (!bEscrito && pError)
        *pError = fichero.errorString();
    return bEscrito;
}

// Writes a file; use this function for all files. The data go into a new file, which replaces the old one only when it is
// complete. Devices, and files whose folder accepts no new file, are written in place. escribe returns false to cancel. On
// failure pError, if given, gets the reason.
inline bool EscribeFichero(QString const &szSenda, std::function<bool(QIODevice &)> const &escribe,
                           QString *pError = nullptr, EPermisosFichero permisos = EPermisosFichero::Normales)
{
    const QFileInfo info(szSenda);
    if (info.exists() && !info.isFile())            // pipes and devices: a QSaveFile would replace them
        return EscribeEnSuSitio(info, escribe, pError);
    const auto soloPropietario = QFileDevice::ReadOwner | QFileDevice::WriteOwner;
    QSaveFile fichero(szSenda);
    bool bEscrito = fichero.open(QIODevice::WriteOnly);
    if (!bEscrito && info.exists()                  // the folder accepts no new file
        && (permisos == EPermisosFichero::Normales || QFile::setPermissions(szSenda, soloPropietario)))
        return EscribeEnSuSitio(info, escribe, pError);
    if (bEscrito && permisos == EPermisosFichero::SoloPropietario)
        bEscrito = fichero.setPermissions(soloPropietario);
    // Checks for errors first: when the disk is full, commit() alone would replace the old file by an incomplete one.
    bEscrito = bEscrito && escribe(fichero) && fichero.flush() && fichero.error() == QFileDevice::NoError;
    if (!bEscrito && fichero.isOpen()) {
        if (pError && fichero.error() == QFileDevice::NoError)
            fichero.write("\n") && fichero.flush();     // a partial write gives no reason, but writing one more byte does
        if (pError)
            *pError = fichero.errorString();
        fichero.cancelWriting();
        fichero.commit();                           // closes and removes the new file
        return false;
    }
    bEscrito = bEscrito && fichero.commit();
    if (!bEscrito && pError)
        *pError = fichero.errorString();
    return bEscrito;
}

inline bool EscribeFichero(QString const &szSenda, QByteArray const &datos, QString *pError = nullptr,
                           EPermisosFichero permisos = EPermisosFichero::Normales)
{
    const auto escribe = [&datos](QIODevice &f) { return f.write(datos) == datos.size(); };
    return EscribeFichero(szSenda, escribe, pError, permisos);
}
