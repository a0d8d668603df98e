// Instructions for files and directories of the computer on which the process runs.
#include "processes/huellas.h"
#include "tablainstrucciones.h"
#include "processes/vcprocesador.h"
#include <QDateTime>
#include <QDir>
#include <QDirIterator>
#include <QFileInfo>

// --- Files -------------------------------------------------------------------------------------------------------------

static void EjecutaCopiarFichero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szOrigen = CalculaTexto(proceso, pInstr, 1), szDestino = CalculaTexto(proceso, pInstr, 2);
    GuardaRetorno(proceso, pInstr, 3, CopiaFichero(szOrigen, szDestino));
}

static void EjecutaEliminarFichero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    GuardaRetorno(proceso, pInstr, 2, EliminaFichero(CalculaTexto(proceso, pInstr, 1)));
}

static void EjecutaRenombrarFichero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szOrigen = CalculaTexto(proceso, pInstr, 1), szDestino = CalculaTexto(proceso, pInstr, 2);
    GuardaRetorno(proceso, pInstr, 3, MueveFichero(szOrigen, szDestino));
}

static void EjecutaExisteFichero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QFileInfo info(CalculaTexto(proceso, pInstr, 1));
    GuardaRetorno(proceso, pInstr, 2, info.exists());
    GuardaRetorno(proceso, pInstr, 3, info.exists() ? info.size() : 0);
}

static void EjecutaGetAtributosFichero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QFileInfo info(CalculaTexto(proceso, pInstr, 1));
    if (!info.exists())
        return;
    GuardaRetorno(proceso, pInstr, 2, info.lastModified().date());
    GuardaRetorno(proceso, pInstr, 3, info.lastModified().time());
    GuardaRetorno(proceso, pInstr, 4, info.size());
}

// --- Directories. Parameter 2 of two instructions: also the parent directories -------------------------------------------

static void EjecutaCambiarDirectorioPorDefecto(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    GuardaRetorno(proceso, pInstr, 2, CambiaDirectorio(CalculaTexto(proceso, pInstr, 1)));
}

static void EjecutaCrearDirectorio(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    GuardaRetorno(proceso, pInstr, 3, CreaCarpeta(CalculaTexto(proceso, pInstr, 1), GetEleccionInstruccion(pInstr, 2) == 1));
}

static void EjecutaEliminarDirectorio(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    GuardaRetorno(proceso, pInstr, 3, EliminaCarpeta(CalculaTexto(proceso, pInstr, 1), GetEleccionInstruccion(pInstr, 2) == 1));
}

static void EjecutaRenombrarDirectorio(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szOrigen = CalculaTexto(proceso, pInstr, 1), szDestino = CalculaTexto(proceso, pInstr, 2);
    GuardaRetorno(proceso, pInstr, 3, MueveCarpeta(szOrigen, szDestino));
}

static void EjecutaRecorrerDirectorio(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCProcesador const *pPrincipal = proceso.GetProcesadorPrincipal();
    const QString szSenda = CalculaTexto(proceso, pInstr, 1);
    const QStringList patrones = CalculaTexto(proceso, pInstr, 2).split(QLatin1Char(','));
    const bool bRecursivo = GetEleccionInstruccion(pInstr, 3) == 1;
    const QDir actual = QDir::current();                  // the nested instructions may change it

    // Reads all entries first. Otherwise entries that the nested instructions create could follow, perhaps endlessly.
    QStringList entradas;
    QDirIterator it(szSenda, patrones, bRecursivo ? QDir::Files | QDir::AllDirs : QDir::NoFilter,
                    bRecursivo ? QDirIterator::Subdirectories : QDirIterator::NoIteratorFlags);
    while (it.hasNext()) {
        const QString szEntrada = it.next();
        if (!bRecursivo || !it.fileInfo().isDir() || QDir::match(patrones, it.fileName()))
            entradas.append(szEntrada);
    }
    for (QString const &szEntrada : qAsConst(entradas)) {
        const QFileInfo info(actual, szEntrada);
        if (!info.exists())                               // deleted by the nested instructions
            continue;
        GuardaRetorno(proceso, pInstr, 4, szEntrada);
        GuardaRetorno(proceso, pInstr, 5, info.isDir());
        GuardaRetorno(proceso, pInstr, 6, !info.isWritable());
        proceso.EjecutarSubProceso(pInstr);
        if (pPrincipal->m_bFinalizar)
            return;
    }
}

static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesFicheros[] = {
    {EMIComandoInstruccion::CambiarDirectorioPorDefecto, EjecutaCambiarDirectorioPorDefecto},
    {EMIComandoInstruccion::CopiarFichero, EjecutaCopiarFichero},
    {EMIComandoInstruccion::CrearDirectorio, EjecutaCrearDirectorio},
    {EMIComandoInstruccion::EliminarDirectorio, EjecutaEliminarDirectorio},
    {EMIComandoInstruccion::RenombrarDirectorio, EjecutaRenombrarDirectorio},
    {EMIComandoInstruccion::EliminarFichero, EjecutaEliminarFichero},
    {EMIComandoInstruccion::RenombrarFichero, EjecutaRenombrarFichero},
    {EMIComandoInstruccion::ExisteFichero, EjecutaExisteFichero},
    {EMIComandoInstruccion::GetAtributosFichero, EjecutaGetAtributosFichero},
    {EMIComandoInstruccion::RecorrerDirectorio, EjecutaRecorrerDirectorio},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesFicheros(aInstruccionesFicheros);
