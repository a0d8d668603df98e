// Instructions for the folders that a server shares. They use the session that the process
// has opened, or else the application's.
#include "boxes/files/vcdosdir.h"
#include "boxes/files/vcdosfileinfo.h"
#include "boxes/files/vcdosfileinfomini.h"
#include "protocol/remotodisco.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "tablainstrucciones.h"
#include "processes/vcintento.h"
#include "processes/vcprocesador.h"
#include <QScopeGuard>
#include <QScopedValueRollback>

// Works with files and folders that a server shares: connects, transfers, renames, deletes and
// lists them. The connect handler opens a session, puts its server and key into the processor and
// runs its nested instructions with them, then restores the old values and disconnects. The
// operations on files and folders get their session through EnSesion, so they work the same inside
// and outside such a block. Results go to return parameters, and the two listing handlers run the
// nested instructions once for each entry.
static void EjecutaSDXConectar(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    QString szServidor = CalculaTexto(proceso, pInstr, 1);
    const QString szUsuario = CalculaTexto(proceso, pInstr, 2), szPassword = CalculaTexto(proceso, pInstr, 3);
    if (!VCKrtlBlockingSocket::IsServerConProtocolo(szServidor))
        szServidor.prepend(QLatin1String("krtl://"));
    // A separate manager: the program's has only one session for each server, and would lose the one in use.
    VCGestorEnganchesClient gestor;
    QString szSesion;
    // Any result but 0 is a failure. The nested instructions are then skipped, so that they don't
    // run against the application's session by mistake.
    if (gestor.RemotoDiscoConectar(szServidor, szUsuario, szPassword, szSesion, nullptr) != 0)
        return;
    // Must be declared after gestor and before the rollbacks. Destruction goes in reverse order:
    // first the processor gets its old session back, then this one is closed, and last the manager
    // goes.
    const auto desconecta = qScopeGuard([&] { gestor.RemotoDiscoDesconectar(szServidor, szSesion, false); });
    // Restoring the old values instead of clearing them allows one connection inside another:
    // after the inner block, the outer session is in use again.
    const QScopedValueRollback<QString> servidor(proceso.m_szServidorSDX, szServidor), sesion(proceso.m_szSesionSDX, szSesion);
    proceso.EjecutarSubProceso(pInstr);
}

// Calls operacion(server, session key). False: failed, or there is no session.
template <typename Operacion>
static bool EnSesion(VCProcesador &proceso, Operacion operacion)
{
    QString szServidor, szSesion;
    // The operation isn't called if there is no session, so callers need no test of their own and
    // get false in both cases.
    return proceso.GetEngancheSDX(szServidor, szSesion) && operacion(szServidor, szSesion);
}

// --- Files -------------------------------------------------------------------------------------------------------------

static void EjecutaSDXActualizarFichero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    GuardaRetorno(proceso, pInstr, 3, false);
    GuardaRetorno(proceso, pInstr, 4, false);
}

static void EjecutaSDXEliminarFichero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szSenda = CalculaTexto(proceso, pInstr, 1);
    // The path is calculated before the session is looked up, and the lambdas can refer to local
    // variables because EnSesion calls them before it returns.
    GuardaRetorno(proceso, pInstr, 2, EnSesion(proceso, [&](QString const &szServidor, QString const &szSesion) {
        // The deletion is run through NoSeDeshace, since undoing a transaction doesn't bring back
        // a file on the server. Without a session this isn't reached, and nothing is reported.
        return VCIntento::NoSeDeshace(VCProcesador::tr("Fichero eliminado: %1").arg(szSenda), [&] { return RemotoDiscoDeleteFile(szServidor, szSesion, szSenda); });
    }));
}

static void EjecutaSDXExportarFichero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    // The local path comes first here, and the remote one first in the import: each instruction
    // takes the source and then the destination.
    const QString szLocal = CalculaTexto(proceso, pInstr, 1), szRemota = CalculaTexto(proceso, pInstr, 2);
    GuardaRetorno(proceso, pInstr, 3, EnSesion(proceso, [&](QString const &szServidor, QString const &szSesion) {
        return RemotoDiscoWriteFile(szServidor, szSesion, szLocal, szRemota, true);
    }));
}

static void EjecutaSDXImportarFichero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szRemota = CalculaTexto(proceso, pInstr, 1), szLocal = CalculaTexto(proceso, pInstr, 2);
    GuardaRetorno(proceso, pInstr, 3, EnSesion(proceso, [&](QString const &szServidor, QString const &szSesion) {
        return RemotoDiscoReadFile(szServidor, szSesion, szRemota, szLocal);
    }));
}

static void EjecutaSDXRenombrarFichero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szOrigen = CalculaTexto(proceso, pInstr, 1), szDestino = CalculaTexto(proceso, pInstr, 2);
    GuardaRetorno(proceso, pInstr, 3, EnSesion(proceso, [&](QString const &szServidor, QString const &szSesion) {
        // A rename stays in force after an undone transaction too, so it is run in the same way as
        // a deletion. The message names only the destination.
        return VCIntento::NoSeDeshace(VCProcesador::tr("Fichero movido a %1").arg(szDestino), [&] { return RemotoDiscoRenameFile(szServidor, szSesion, szOrigen, szDestino); });
    }));
}

static void EjecutaSDXGetAtributosFichero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szSenda = CalculaTexto(proceso, pInstr, 1);
    // Declared outside the lambda, which fills it by reference, because it is read after the call.
    VCDosFileInfoMini info;
    const bool bOk = EnSesion(proceso, [&](QString const &szServidor, QString const &szSesion) {
        return RemotoDiscoGetAtributosFile(szServidor, szSesion, szSenda, info);
    });
    // The values are stored even if the call failed, and then say nothing about the file. A
    // process must look at parameter 6 before it uses them.
    GuardaRetorno(proceso, pInstr, 2, info.m_dtModificado.date());
    GuardaRetorno(proceso, pInstr, 3, info.m_dtModificado.time());
    GuardaRetorno(proceso, pInstr, 4, info.m_nSize);
    // The attributes are a set of bits, and the comparison turns the tested bit into a plain true
    // or false.
    GuardaRetorno(proceso, pInstr, 5, (info.m_nAtributos & eDosDirectorio) != 0);
    GuardaRetorno(proceso, pInstr, 6, bOk);
}

// --- Folders -----------------------------------------------------------------------------------------------------------

static void EjecutaSDXRecorrerCarpetas(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCProcesador const *pPrincipal = proceso.GetProcesadorPrincipal();
    const auto nClase = static_cast<unsigned char>(GetEleccionInstruccion(pInstr, 1));
    QStringList nombres;
    // The result isn't used: without a session the list of names is empty and the loop below
    // doesn't run.
    EnSesion(proceso, [&](QString const &szServidor, QString const &szSesion) {
        return RemotoDiscoLoadCarpetas(szServidor, szSesion, nClase, nombres);
    });
    // The names are complete before the first nested run, so what the nested instructions do on
    // the server doesn't disturb the loop. qAsConst avoids a needless copy of the Qt container.
    for (QString const &szNombre : qAsConst(nombres)) {
        GuardaRetorno(proceso, pInstr, 2, szNombre);
        proceso.EjecutarSubProceso(pInstr);
        // A nested instruction may have ended the run, and then the remaining folders aren't
        // visited.
        if (pPrincipal->m_bFinalizar)
            return;
    }
}

static void EjecutaSDXRecorrerDirectorio(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCProcesador const *pPrincipal = proceso.GetProcesadorPrincipal();
    VCDosDir dir;
    // The path must be set before the call, because dir carries the request as well as the
    // resulting entries.
    dir.m_szPath = CalculaTexto(proceso, pInstr, 1);
    if (!EnSesion(proceso, [&](QString const &szServidor, QString const &szSesion) {
            // Asks for entries without a filter and sorted by name, so files and folders come
            // mixed. Parameter 3 tells them apart.
            return RemotoDiscoLoadDir(szServidor, szSesion, dir, QDir::NoFilter, QDir::Name);
        }))
        return;
    for (VCDosFileInfo const *pInfo : qAsConst(dir.m_aFicheros)) {
        // Skips names that contain a separator: processes create local paths from them, which must not leave their folder.
        if (pInfo->m_szNombre.contains(QLatin1Char('/')) || pInfo->m_szNombre.contains(QLatin1Char('\\')))
            continue;
        // The return values are set before the nested run, which reads them as the data of the
        // current entry.
        GuardaRetorno(proceso, pInstr, 2, pInfo->m_szNombre);
        GuardaRetorno(proceso, pInstr, 3, (pInfo->m_nAtributos & eDosDirectorio) != 0);
        // Parameter 4 means read-only, so the bit for writing is inverted: an entry with that bit
        // set gives false.
        GuardaRetorno(proceso, pInstr, 4, !(pInfo->m_nAtributos & eDosEscribible));
        proceso.EjecutarSubProceso(pInstr);
        if (pPrincipal->m_bFinalizar)
            return;
    }
}

// Each row pairs a command with a plain function of the same signature, so a new instruction needs
// a handler and a row here.
static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesSdx[] = {
    {EMIComandoInstruccion::SDXConectar, EjecutaSDXConectar},
    {EMIComandoInstruccion::SDXActualizarFichero, EjecutaSDXActualizarFichero},
    {EMIComandoInstruccion::SDXEliminarFichero, EjecutaSDXEliminarFichero},
    {EMIComandoInstruccion::SDXExportarFichero, EjecutaSDXExportarFichero},
    {EMIComandoInstruccion::SDXImportarFichero, EjecutaSDXImportarFichero},
    {EMIComandoInstruccion::SDXRenombrarFichero, EjecutaSDXRenombrarFichero},
    {EMIComandoInstruccion::SDXGetAtributosFichero, EjecutaSDXGetAtributosFichero},
    {EMIComandoInstruccion::SDXRecorrerCarpetas, EjecutaSDXRecorrerCarpetas},
    {EMIComandoInstruccion::SDXRecorrerDirectorio, EjecutaSDXRecorrerDirectorio},
};
// A const object at namespace scope is local to its file by default; extern makes this one visible
// to the code that gathers the families.
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesSdx(aInstruccionesSdx);
