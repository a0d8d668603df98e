/*
 * Maps a client's path to the disk in a fixed order: the form of its parts, the folder's entry in
 * the catalogue, the user's right, then the real location, with nError preset to eNoExiste until a
 * step changes it.
 */
#include "vccarpetas.h"
#include "protocol/codigos.h"
#include "ficheros.h"
#include "vccatalogo.h"
#include <QDir>

bool VCSendaCompartida::Resuelve(VCCatalogo const &catalogo, quint32 nUsuario, QString const &szSenda)
{
    szCliente = szSenda.startsWith(QLatin1Char('/')) ? szSenda.mid(1) : szSenda;
    nError = eNoExiste;
    const QStringList partes = szCliente.split(QLatin1Char('/'));
    for (QString const &szParte : partes) {
        if (!EsNombrePlano(szParte))
            return false;
    }
    const auto carpeta = catalogo.m_carpetas.constFind(partes.first());
    if (carpeta == catalogo.m_carpetas.cend())
        return false;
    if (!catalogo.PuedeCarpeta(nUsuario, partes.first())) {
        nError = eNoAutorizado;
        return false;
    }
    bEsCarpeta = partes.size() == 1;
    szDisco = QStringList(QStringList(carpeta->szSenda) + partes.mid(1)).join(QLatin1Char('/'));

    // Links may lead out of the shared folder: checks the real path of the file or its nearest existing parent.
    const QString szRaiz = QDir(carpeta->szSenda).canonicalPath();
    QFileInfo existente(szDisco);
    while (!existente.exists() && !existente.isSymLink() && existente.filePath() != carpeta->szSenda)
        existente.setFile(existente.path());
    const QString szReal = existente.canonicalFilePath();
    // A dangling link ends the loop above and has an empty real path, so it is refused here. The
    // added "/" keeps a root /srv/docs from also accepting /srv/docs2.
    if (szRaiz.isEmpty() || (szReal != szRaiz && !szReal.startsWith(szRaiz + QLatin1Char('/'))))
        return false;
    nError = eBien;
    return true;
}
