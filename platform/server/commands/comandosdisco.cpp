#include "boxes/files/vccarpetacompartida.h"
#include "boxes/files/vcdosdir.h"
#include "boxes/files/vcdosfileinfomini.h"
#include "comandosgrupos.h"
#include "ficheros.h"
#include "protocol/trozosfichero.h"
#include "protocol/sockets/vcsocketexception.h"
#include "services/sessions/vcengancheinfo.h"
#include "sesion.h"
#include "vccarpetas.h"
#include "vccatalogo.h"
#include "vcconexion.h"
#include <QDir>
#include <QMutex>
#include <mutex>

static unsigned short ConectarDisco(VCPeticion &peticion)
{
    return EntraConClave(peticion, VCEngancheInfo::eDisco);
}

// --- folders

static QList<VCCarpetaCompartida> Carpetas(VCPeticion const &peticion)
{
    QList<VCCarpetaCompartida> carpetas;
    const auto nFiltro = static_cast<unsigned char>(peticion.Param(0).toUInt(nullptr, 16));
    for (auto it = peticion.pCatalogo->m_carpetas.cbegin(); it != peticion.pCatalogo->m_carpetas.cend(); ++it) {
        VCCarpetaCompartida carpeta;
        carpeta.m_szNombre = carpeta.m_szPath = it.key();        // clients must not know the path on this disk
        carpeta.m_nAtributos = it->nAtributos;
        if (carpeta.EsCarpetaConAlgunoDeLosFiltros(nFiltro) && peticion.pCatalogo->PuedeCarpeta(peticion.pSesion->nUsuario, it.key()))
            carpetas.append(carpeta);
    }
    return carpetas;
}

static unsigned short DaCarpetas(VCPeticion &peticion)
{
    const QList<VCCarpetaCompartida> carpetas = Carpetas(peticion);
    peticion.conexion.AddToEnvio(static_cast<unsigned int>(carpetas.size()));
    for (VCCarpetaCompartida const &carpeta : carpetas)
        peticion.conexion.AddToEnvio(carpeta);
    return eBien;
}

static unsigned short DaNombres(VCPeticion &peticion)
{
    QStringList nombres;
    const QList<VCCarpetaCompartida> carpetas = Carpetas(peticion);
    for (VCCarpetaCompartida const &carpeta : carpetas)
        nombres.append(carpeta.m_szNombre);
    peticion.conexion.AddToEnvio(nombres);
    return eBien;
}

// --- paths of the commands

static VCSendaCompartida Senda(VCPeticion const &peticion, QString const &szCliente)
{
    VCSendaCompartida senda;
    senda.Resuelve(*peticion.pCatalogo, peticion.pSesion->nUsuario, szCliente);
    return senda;
}

static VCSendaCompartida Senda(VCPeticion const &peticion, int nCarga = 0)
{
    return Senda(peticion, peticion.Texto(nCarga));
}

static unsigned short ListaDir(VCPeticion &peticion)
{
    const VCSendaCompartida senda = Senda(peticion);
    if (senda.nError != eBien)
        return senda.nError;
    if (!QFileInfo(senda.szDisco).isDir())
        return eNoExiste;
    const int nFiltros = int(peticion.Param(0).toLongLong(nullptr, 16));
    const int nOrden = int(peticion.Param(1).toLongLong(nullptr, 16));
    QDir::Filters filtros = nFiltros == 0 || nFiltros == -1 ? QDir::AllEntries | QDir::Hidden : QDir::Filters(nFiltros);
    QDir dir(senda.szDisco);
    dir.setFilter(filtros | QDir::NoDotAndDotDot);
    dir.setSorting(nOrden == -1 ? QDir::SortFlags(QDir::Name) : QDir::SortFlags(nOrden));
    VCDosDir listado(dir);
    listado.m_szPath = peticion.Texto(0);                        // the client derives the paths of the entries from it
    peticion.conexion.AddToEnvio(listado);
    return eBien;
}

static unsigned short Atributos(VCPeticion &peticion)
{
    const VCSendaCompartida senda = Senda(peticion);
    if (senda.nError != eBien)
        return senda.nError;
    const QFileInfo info(senda.szDisco);
    if (!info.exists())
        return eNoExiste;
    peticion.conexion.AddToEnvio(VCDosFileInfoMini(info));
    return eBien;
}

// --- contents

static unsigned short LeeFichero(VCPeticion &peticion)
{
    const VCSendaCompartida senda = Senda(peticion);
    if (senda.nError != eBien)
        return senda.nError;
    QFile fichero(senda.szDisco);
    if (!QFileInfo(senda.szDisco).isFile())
        return eNoExiste;
    if (!fichero.open(QIODevice::ReadOnly))
        return eErrorLectura;
    peticion.conexion.EnviaYa();
    // Ends the connection without the end mark, so that the client doesn't take the file for complete.
    if (EnviaTrozos(peticion.conexion, fichero, fichero.size(), true, 1) != EFinTrozos::Entero)
        throw VCSocketException(QAbstractSocket::OperationError, "The file can't be read to its end");
    return eBien;
}

static bool IgualFichero(QString const &szUno, QIODevice &otro)
{
    QFile uno(szUno);
    if (!uno.open(QIODevice::ReadOnly) || uno.size() != otro.size() || !otro.seek(0))
        return false;
    while (!uno.atEnd()) {
        if (uno.read(1 << 20) != otro.read(1 << 20))
            return false;
    }
    return true;
}

static unsigned short EscribeFicheroCliente(VCPeticion &peticion)
{
    const VCSendaCompartida senda = Senda(peticion);
    const bool bReemplaza = peticion.Param(0) == QLatin1String("1");
    if (senda.nError != eBien)
        return senda.nError;
    const QFileInfo info(senda.szDisco);
    if (info.isDir() || !QFileInfo(info.path()).isDir())
        return info.isDir() ? eYaExiste : eNoExiste;
    if (info.exists() && !bReemplaza && !peticion.bRepetida)
        return eYaExiste;

    unsigned short nError = eBien;
    // Locked from the check whether the name is free until the file has it.
    static QMutex mutexNombres;
    std::unique_lock<QMutex> turno(mutexNombres, std::defer_lock);
    const bool bEscrito = EscribeFichero(senda.szDisco, [&](QIODevice &fichero) {
        const EFinTrozos eFin = RecibeTrozos(peticion.conexion, &fichero);
        peticion.conexion.CargaLeida();
        turno.lock();
        if (eFin != EFinTrozos::Entero)
            nError = eErrorEscritura;
        // The client may repeat a transfer whose reply was lost, so an equal file is a
        // success. Another file isn't replaced.
        else if (!bReemplaza && QFileInfo::exists(senda.szDisco))
            nError = IgualFichero(senda.szDisco, fichero) ? eBien : eYaExiste;
        return nError == eBien;
    });
    if (!bEscrito && nError == eBien)
        nError = eErrorEscritura;
    return nError;
}

// --- names. A repeated command whose work is already done returns eBien

static unsigned short BorraFichero(VCPeticion &peticion)
{
    const VCSendaCompartida senda = Senda(peticion);
    if (senda.nError != eBien)
        return senda.nError;
    const QFileInfo info(senda.szDisco);
    if (!info.isSymLink() && !info.exists())
        return peticion.bRepetida ? eBien : eNoExiste;
    return !info.isDir() && QFile::remove(senda.szDisco) ? eBien : eErrorOperacion;
}

static unsigned short BorraFicheros(VCPeticion &peticion)
{
    QStringList sendas;
    peticion.LeeCarga(0, sendas);
    for (QString const &szSenda : qAsConst(sendas)) {
        const VCSendaCompartida senda = Senda(peticion, szSenda);
        const QFileInfo info(senda.szDisco);
        const bool bBorrado = senda.nError == eBien
            && (info.exists() || info.isSymLink() ? !info.isDir() && QFile::remove(senda.szDisco) : peticion.bRepetida);
        peticion.conexion.AddToEnvio(int(bBorrado), 1);
    }
    return eBien;
}

static unsigned short Mueve(VCPeticion const &peticion, VCSendaCompartida const &desde, VCSendaCompartida const &hasta, bool bDir)
{
    if (desde.nError != eBien || hasta.nError != eBien)
        return desde.nError != eBien ? desde.nError : hasta.nError;
    if (desde.bEsCarpeta || hasta.bEsCarpeta)
        return eNoAutorizado;                // clients can't move the shared folder itself
    const QFileInfo info(desde.szDisco);
    const QFileInfo destino(hasta.szDisco);
    if (!info.exists() && peticion.bRepetida && destino.exists() && destino.isDir() == bDir)
        return eBien;
    if (!info.exists() || info.isDir() != bDir)
        return eNoExiste;
    if (destino.exists())
        return eYaExiste;
    // QFile::rename() can copy a file to another disk. Folders are only moved within one
    // disk, because a copy could be incomplete.
    const bool bMovido = bDir ? QDir().rename(desde.szDisco, hasta.szDisco) : QFile::rename(desde.szDisco, hasta.szDisco);
    return bMovido ? eBien : eErrorOperacion;
}

static unsigned short MueveFichero(VCPeticion &peticion)
{
    return Mueve(peticion, Senda(peticion), Senda(peticion, 1), false);
}

static unsigned short MueveDir(VCPeticion &peticion)
{
    const VCSendaCompartida desde = Senda(peticion);
    QString szHasta = peticion.Texto(1);     // a path, or the new name alone
    if (!szHasta.contains(QLatin1Char('/')))
        szHasta = desde.szCliente.section(QLatin1Char('/'), 0, -2) + QLatin1Char('/') + szHasta;
    return Mueve(peticion, desde, Senda(peticion, szHasta), true);
}

static unsigned short CreaDir(VCPeticion &peticion)
{
    const VCSendaCompartida senda = Senda(peticion);
    if (senda.nError != eBien)
        return senda.nError;
    const bool bRepetido = peticion.bRepetida && QFileInfo(senda.szDisco).isDir();
    if (QFileInfo::exists(senda.szDisco) && !bRepetido)
        return eYaExiste;
    const bool bConPadres = peticion.Param(0) == QLatin1String("1");
    if (!bRepetido && !(bConPadres ? QDir().mkpath(senda.szDisco) : QDir().mkdir(senda.szDisco)))
        return eErrorOperacion;
    peticion.conexion.AddToEnvio(senda.szCliente);
    return eBien;
}

static unsigned short BorraDir(VCPeticion &peticion)
{
    const VCSendaCompartida senda = Senda(peticion);
    if (senda.nError != eBien)
        return senda.nError;
    if (!QFileInfo(senda.szDisco).isDir())
        return peticion.bRepetida && !QFileInfo::exists(senda.szDisco) ? eBien : eNoExiste;
    return !senda.bEsCarpeta && QDir().rmdir(senda.szDisco) ? eBien : eErrorOperacion;       // only an empty folder
}

const VCFilaComando _aComandosDisco[] = {
    {0, "s", ConectarDisco, 0},
    {2, "", DaCarpetas},
    {3, "", DaNombres},
    {4, "b", ListaDir},
    {5, "b", LeeFichero},
    {6, "bc", EscribeFicheroCliente},
    {7, "b", BorraFichero},
    {8, "b", BorraFicheros},
    {9, "bb", MueveFichero},
    {10, "b", CreaDir},
    {11, "b", BorraDir},
    {12, "bb", MueveDir},
    {13, "", SaleUsuario, -1, eCualquierClave},
    {14, "b", Atributos},
};
const int _nComandosDisco = int(std::size(_aComandosDisco));
