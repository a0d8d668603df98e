#pragma once
#include <QFileInfo>
#include <QSaveFile>
#include <QString>
#include <functional>

// A name from a server or a file may become a path only when it is one plain name.
inline bool EsNombrePlano(QString const &szNombre)
{
    return !szNombre.isEmpty() && szNombre != QLatin1String(".") && szNombre != QLatin1String("..")
        && !szNombre.contains(QLatin1Char('/')) && !szNombre.contains(QLatin1Char('\\'))
        && !szNombre.contains(QChar(0));
}

enum class EPermisosFichero { Normales, SoloPropietario };

// Into the file itself. A regular file is opened for reading too: it would be emptied at once, although perhaps nothing comes.
inline bool EscribeEnSuSitio(QFileInfo const &info, std::function<bool(QIODevice &)> const &escribe, QString *pError)
{
    QFile fichero(info.filePath());
    const bool bEscrito = fichero.open(info.isFile() ? QIODevice::ReadWrite : QIODevice::WriteOnly) && escribe(fichero)
        && fichero.flush() && (!info.isFile() || fichero.resize(fichero.pos()));
    if (!bEscrito && pError)
        *pError = fichero.errorString();
    return bEscrito;
}

// The one way to write a file: a new file beside it takes its place once every byte is down; until then the old one
// stays whole. escribe answers false to give up. On failure pError, when given, says why.
inline bool EscribeFichero(QString const &szSenda, std::function<bool(QIODevice &)> const &escribe,
                           QString *pError = nullptr, EPermisosFichero permisos = EPermisosFichero::Normales)
{
    const QFileInfo info(szSenda);
    if (info.exists() && !info.isFile())            // pipes and devices: a QSaveFile would replace them
        return EscribeEnSuSitio(info, escribe, pError);
    const auto soloPropietario = QFileDevice::ReadOwner | QFileDevice::WriteOwner;
    QSaveFile fichero(szSenda);
    bool bEscrito = fichero.open(QIODevice::WriteOnly);
    if (!bEscrito && info.exists()                  // its folder takes no new file
        && (permisos == EPermisosFichero::Normales || QFile::setPermissions(szSenda, soloPropietario)))
        return EscribeEnSuSitio(info, escribe, pError);
    if (bEscrito && permisos == EPermisosFichero::SoloPropietario)
        bEscrito = fichero.setPermissions(soloPropietario);
    // commit() alone would put a cut file in place when the disk is full.
    bEscrito = bEscrito && escribe(fichero) && fichero.flush() && fichero.error() == QFileDevice::NoError;
    if (!bEscrito && fichero.isOpen()) {
        if (pError && fichero.error() == QFileDevice::NoError)
            fichero.write("\n") && fichero.flush();     // what was written in part fails without a reason: the next byte has it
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
