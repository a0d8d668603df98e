/*
 * Carries out the commands that manage users and shared folders and that copy the data folder. The
 * verbs that change the database check their arguments, open a VCEscritura, read a VCCatalogo,
 * make the changes and end with Confirma() and AnotaCambio(). A refusal on the way returns through
 * Rechaza() without Confirma(), so the database stays as it was. VerboUser() collects flags and
 * memberships in a VUser object and stores it at the end, while its helper DaPermiso() writes
 * groups at once. VerboCopy() builds its copy under a temporary name and renames it when it is
 * complete.
 */
#include "verbos.h"
#include "ficheros.h"
#include "latin1.h"
#include "protocol/cargaskrtl.h"
#include "protocol/tasks/vtarea.h"
#include "protocol/users/vuser.h"
#include "script/admin/vusergroup.h"
#include "vcacceso.h"
#include "vcalmacen.h"
#include "vccatalogo.h"
#include <QDir>
#include <QScopeGuard>
#include <QTemporaryDir>
#include <QTextStream>
#include <cstdio>
#include <filesystem>
#include <termios.h>
#include <unistd.h>

int Rechaza(QString const &szTexto)
{
    QTextStream(stderr) << szTexto << '\n';
    return 1;
}

void Imprime(QString const &szTexto)
{
    QTextStream(stdout) << szTexto << '\n';
}

// --- user

static QString LeeLinea()
{
    return QTextStream(stdin, QIODevice::ReadOnly).readLine();
}

// Reads the password: at a terminal twice and without showing it, otherwise the first line
// of the input. False: the two differ.
static bool PidePassword(QString const &szUsuario, QString &szPassword)
{
    if (!::isatty(STDIN_FILENO)) {
        // If the input has already ended, this gives an empty password, which VerboUser() accepts.
        szPassword = LeeLinea().trimmed();
        return true;
    }
    termios antes {};
    ::tcgetattr(STDIN_FILENO, &antes);
    termios oculto = antes;
    // Only the echo goes off; the other settings of the terminal stay as they were.
    oculto.c_lflag &= ~tcflag_t(ECHO);
    ::tcsetattr(STDIN_FILENO, TCSANOW, &oculto);
    // Without this, the terminal would remain without echo after the verb has ended.
    const auto repone = qScopeGuard([&antes] { ::tcsetattr(STDIN_FILENO, TCSANOW, &antes); });
    QTextStream salida(stderr);
    // One stream reads both lines. A QTextStream reads ahead, so a second one could miss input
    // that the first has already buffered.
    QTextStream entrada(stdin, QIODevice::ReadOnly);
    salida << "Password of " << szUsuario << ": " << Qt::flush;
    szPassword = entrada.readLine().trimmed();
    // Starts with a line break because the user's Enter wasn't echoed either.
    salida << "\nAgain: " << Qt::flush;
    const bool bIguales = entrada.readLine().trimmed() == szPassword;
    salida << '\n';
    return bIguales;
}

// Adds the user to the group that may open this application or shared folder. The group has
// the same name, and is created if necessary.
static bool DaPermiso(VCAlmacen &almacen, VUser &usuario, QString const &szCosa, QString &szError)
{
    // Read anew in each call, so that a group which an earlier call in the same write has inserted
    // is found and not created twice.
    const VCCatalogo catalogo(almacen);
    VCInstanciaServidor const *pInstancia = catalogo.GetInstancia(szCosa);
    // An instance takes precedence over a shared folder with the same name.
    if (!pInstancia && !catalogo.m_carpetas.contains(szCosa)) {
        szError = QStringLiteral("%1: no such application instance or shared folder").arg(szCosa);
        return false;
    }
    const QString szGrupo = pInstancia ? pInstancia->szIdentificador : szCosa;           // szCosa may be the instance's name
    VUserGroup grupo;
    for (auto const &pGrupo : catalogo.m_grupos) {
        if (pGrupo->m_szNombre == szGrupo)
            grupo = *pGrupo;
    }
    if (pInstancia)
        grupo.addAppPermission(uint(pInstancia->nCodigo));
    else
        grupo.AddCarpetaPermitida(szCosa);
    // An ID of 0 means that the loop found no group of this name. InsertaGrupo() has to give the
    // new group its ID, which AddGrupo() needs below.
    if (grupo.m_nID == 0) {
        grupo.m_szNombre = szGrupo;
        InsertaGrupo(almacen, grupo);
    } else {
        GuardaGrupo(almacen, grupo);
    }
    // Only changes the object. The membership reaches the database when VerboUser() calls
    // GuardaUsuario().
    usuario.AddGrupo(grupo.m_nID);
    return true;
}

// Removes a user's right. False: he doesn't have it, or has it as a member of another group.
static bool QuitaPermiso(VCAlmacen &almacen, VUser &usuario, QString const &szCosa, QString &szError)
{
    const VCCatalogo catalogo(almacen);
    VCInstanciaServidor const *pInstancia = catalogo.GetInstancia(szCosa);
    bool bQuitado = false;
    // Goes through a copy of the list, because RemoveGrupo() changes the original during the loop.
    for (quint32 nGrupo : QList<quint32>(usuario.m_aGrupos)) {
        VUserGroup const *pGrupo = catalogo.m_grupos.value(nGrupo).get();
        // Asks only the user's groups. Unlike DaPermiso(), this doesn't require that szCosa is
        // still in the catalogue.
        if (!pGrupo || !(pInstancia ? pGrupo->hasAppPermission(uint(pInstancia->nCodigo)) : pGrupo->isAuthorizedSharedFolder(szCosa)))
            continue;
        // Groups that --may has created only give this right.
        if (pGrupo->m_szNombre.compare(szCosa, Qt::CaseInsensitive) != 0 && (!pInstancia || pGrupo->m_szNombre != pInstancia->szIdentificador)) {
            // Leaving such a group could cost the user other rights, so the verb refuses. Groups
            // that an earlier turn of the loop has removed are gone only from the object, which is
            // then not stored.
            szError = QStringLiteral("%1 may %2 as a member of the group %3").arg(usuario.m_szNombre, szCosa, pGrupo->m_szNombre);
            return false;
        }
        bQuitado = usuario.RemoveGrupo(nGrupo);
    }
    if (!bQuitado)
        szError = QStringLiteral("%1 has no such right: %2").arg(usuario.m_szNombre, szCosa);
    return bQuitado;
}

// Prints a line for each user, with his rights.
int VerboUsers(VCAlmacen &almacen)
{
    const VCCatalogo catalogo(almacen);
    QStringList lineas;
    for (auto const &pUsuario : catalogo.m_usuarios) {
        QStringList puede;
        for (VCInstanciaServidor const &instancia : catalogo.m_instancias) {
            // Data instances are left out; only applications and shared folders are listed.
            if (instancia.bAplicacion && catalogo.PuedeInstancia(pUsuario->m_nID, instancia))
                puede.append(instancia.szIdentificador);
        }
        for (auto it = catalogo.m_carpetas.keyBegin(); it != catalogo.m_carpetas.keyEnd(); ++it) {
            if (catalogo.PuedeCarpeta(pUsuario->m_nID, *it))
                puede.append(*it);
        }
        // The end of a lock, in seconds since 1970: its start plus a wait that grows with
        // bloqueos. If the constant were 5, a lock from second 1000 with bloqueos 2 would end at
        // 1000 + 2 * 60 * 5 = 1600.
        const QVariant segundos = almacen.Valor(QStringLiteral("SELECT bloqueado + bloqueos * 60 * ? FROM usuarios WHERE id = ?"),
                                                {VUser::m_nMinutosEsperaPasswordBloqueada, pUsuario->m_nID});
        // A null result becomes 0, a time in 1970, and so counts as not locked.
        const QDateTime hasta = QDateTime::fromSecsSinceEpoch(segundos.toLongLong());
        const QString szPuede = puede.isEmpty() ? QStringLiteral("may nothing") : QStringLiteral("may ") + puede.join(QLatin1String(", "));
        lineas.append(pUsuario->m_szNombre + QLatin1String(": ")
                      + (pUsuario->TieneFlag(VUser::eDesactivado) ? QStringLiteral("disabled, ") : QString())
                      + (hasta > QDateTime::currentDateTime() ? hasta.toString(QStringLiteral("'locked until' hh:mm, ")) : QString())
                      + (catalogo.EsAdministrador(pUsuario->m_nID) ? QStringLiteral("administrator") : szPuede));
    }
    lineas.sort(Qt::CaseInsensitive);
    Imprime(lineas.join(QLatin1Char('\n')));
    return 0;
}

int VerboUser(VCAlmacen &almacen, QString const &szNombre, VCCambiosUsuario const &cambios)
{
    if (szNombre.trimmed().isEmpty() || szNombre.trimmed() != szNombre)
        return Rechaza(QStringLiteral("A user's name is not empty and has no blanks at its ends"));
    if (!CabeEnLatin1(szNombre))
        return Rechaza(QStringLiteral("%1: only Latin-1 characters travel with a login").arg(szNombre));

    const bool bConocido = !almacen.Valor(QStringLiteral("SELECT id FROM usuarios WHERE nombre = ?"), {szNombre}).isNull();
    // A right can be granted while a user is being created, but taking one away or disabling needs
    // an existing user.
    if (!bConocido && (cambios.bDesactiva || !cambios.noPuede.isEmpty()))
        return Rechaza(QStringLiteral("%1: no such user").arg(szNombre));
    // A new user always needs a password. For a known one, the verb without any change means a new
    // password; with a change, such as an entry in puede, the old password stays and nothing is
    // asked.
    const bool bPassword = !bConocido || (!cambios.bAdministrador && cambios.puede.isEmpty() && cambios.noPuede.isEmpty() && !cambios.bDesactiva);
    QString szPassword;
    if (bPassword) {
        // Asked before the write begins, so that no write stays open while somebody types.
        if (!PidePassword(szNombre, szPassword))
            return Rechaza(QStringLiteral("The two passwords differ"));
        if (!CabeEnLatin1(szPassword))
            return Rechaza(QStringLiteral("A password holds only Latin-1 characters: others would all count as \"?\""));
    }

    QStringList hechos;
    // Covers all that follows, up to Confirma(). If the third of three rights is refused, the
    // first two are not kept either.
    VCEscritura escritura(almacen);
    // Shows the state before the changes below. The helpers read catalogues of their own.
    const VCCatalogo catalogo(almacen);
    VUser usuario;
    if (bConocido)
        usuario = *dynamic_cast<VUser const *>(catalogo.GetUsuario(szNombre));
    usuario.m_szNombre = szNombre;
    usuario.m_szPassword.clear();
    if (!bConocido) {
        // The first user becomes an administrator even if this wasn't requested, since there is
        // nobody else who could be one.
        usuario.SetFlag(VUser::eAdministrador, cambios.bAdministrador || catalogo.m_usuarios.isEmpty());
        // Has to come before the steps below, which use the new user's m_nID for the password and
        // the sessions.
        InsertaUsuario(almacen, usuario);
        hechos.append(usuario.isAdministrator() ? QStringLiteral("created, administrator") : QStringLiteral("created"));
    } else if (cambios.bAdministrador && !usuario.isAdministrator()) {
        usuario.SetFlag(VUser::eAdministrador, true);
        hechos.append(QStringLiteral("administrator"));
    }
    QString szError;
    for (QString const &szCosa : cambios.puede) {
        if (!DaPermiso(almacen, usuario, szCosa, szError))
            return Rechaza(szError);
        hechos.append(QStringLiteral("may %1").arg(szCosa));
    }
    int nSesiones = 0;
    // The subquery looks for families, not single sessions: if one session of a program has the
    // instance open, all sessions of this user in that family go, including those with another
    // instance. For a shared folder GetInstancia() finds nothing, and no session ends.
    for (QString const &szCosa : cambios.noPuede) {
        if (!QuitaPermiso(almacen, usuario, szCosa, szError))
            return Rechaza(szError);
        // Ends the programs that have the application open. The right to a shared folder is checked at each access.
        if (VCInstanciaServidor const *pInstancia = catalogo.GetInstancia(szCosa))
            nSesiones += almacen.Ejecuta(QStringLiteral("DELETE FROM sesiones WHERE usuario = ? AND familia IN"
                                                        " (SELECT familia FROM sesiones WHERE instancia = ?)"),
                                         {usuario.m_nID, pInstancia->nCodigo}).numRowsAffected();
        hechos.append(QStringLiteral("may not %1").arg(szCosa));
    }
    if (bPassword) {
        GuardaPassword(almacen, usuario.m_nID, EncriptaPassword(szPassword));
        usuario.m_dtPassword = QDateTime::currentDateTime();
        // A new password also opens a disabled or locked account again.
        usuario.SetFlag(VUser::eDesactivado, false);
        usuario.SetFlag(VUser::eBloqueado, false);
        if (bConocido) {
            // Assigns instead of adding: a known user gets here only if noPuede is empty, so
            // nothing has been counted yet.
            nSesiones = CierraSesiones(almacen, usuario.m_nID);
            hechos.append(QStringLiteral("new password"));
        }
        if (szPassword.isEmpty())
            hechos.append(QStringLiteral("without a password, which lets in only from the account of the server"));
    }
    if (cambios.bDesactiva) {
        // Relies on the catalogue from before the changes. A refusal at this point also drops
        // rights that were granted above.
        if (catalogo.m_usuarios.isEmpty() || catalogo.EsUltimoAdministrador(usuario.m_nID))
            return Rechaza(QStringLiteral("%1 is the last administrator").arg(szNombre));
        usuario.SetFlag(VUser::eDesactivado, true);
        nSesiones += CierraSesiones(almacen, usuario.m_nID);
        hechos.append(QStringLiteral("disabled"));
    }
    if (nSesiones > 0)
        hechos.append(QStringLiteral("%1 sessions ended").arg(nSesiones));
    // Writes what the steps above only changed in the object: flags and memberships. Without this
    // call, granted rights would exist as groups that the user isn't in.
    GuardaUsuario(almacen, usuario);
    escritura.Confirma();
    almacen.AnotaCambio();
    Imprime(szNombre + QLatin1String(": ") + (hechos.isEmpty() ? QStringLiteral("unchanged") : hechos.join(QLatin1String(", "))));
    return 0;
}

// --- share

// True: szSenda is szCarpeta or inside of it. Resolves links.
static bool EstaEn(QString const &szSenda, QString const &szCarpeta)
{
    // The slash at the end keeps /data2 from counting as a part of /data: "/data2/" doesn't start
    // with "/data/". The root is compared as it is, because it would become "//" here, with which
    // no canonical path starts.
    const auto real = [](QString const &sz) { return QFileInfo(sz).canonicalFilePath() + QLatin1Char('/'); };
    return real(szSenda).startsWith(szCarpeta == QLatin1String("/") ? szCarpeta : real(szCarpeta));
}

int VerboShare(VCAlmacen &almacen, QString const &szNombre, QString const &szCarpeta)
{
    if (!EsNombrePlano(szNombre) || szNombre.startsWith(QLatin1Char('.')))
        return Rechaza(QStringLiteral("%1 is no plain name").arg(szNombre));
    // Without szCarpeta the share gets its own folder below shared/ in the data folder.
    const QString szSenda = szCarpeta.isEmpty() ? almacen.GetSenda(QStringLiteral("shared/") + szNombre)
                                                : QDir(szCarpeta).absolutePath();
    VCEscritura escritura(almacen);
    // A name that isn't in the catalogue gives an empty path, which doesn't exist. A known name
    // whose folder is gone may be shared again; its row is then replaced.
    if (QFileInfo::exists(VCCatalogo(almacen).m_carpetas.value(szNombre).szSenda))       // false: new, or moved away
        return Rechaza(QStringLiteral("%1 is shared already").arg(szNombre));
    // Only the default folder is created; one that the caller names must exist. This has to
    // precede the next test, because EstaEn() can't resolve a path that doesn't exist.
    if (szCarpeta.isEmpty() ? !QDir().mkpath(szSenda) : !QFileInfo(szSenda).isDir())
        return Rechaza(QStringLiteral("%1 is no folder").arg(szSenda));
    // Refuses a folder that contains the data folder, or lies in it but outside of shared. With
    // the data in /srv/h and an existing /srv/h/shared, both /srv and /srv/h/solutions are
    // refused, while /srv/h/shared/x is accepted.
    if (EstaEn(almacen.GetSenda(), szSenda) || (EstaEn(szSenda, almacen.GetSenda()) && !EstaEn(szSenda, almacen.GetSenda(QStringLiteral("shared")))))
        return Rechaza(QStringLiteral("%1 would give away the server's own data").arg(szSenda));
    // The default folder gets a relative path, because the data folder can be moved.
    almacen.Ejecuta(QStringLiteral("INSERT OR REPLACE INTO carpetas VALUES (?, ?, 0)"),
                    {szNombre, szCarpeta.isEmpty() ? QStringLiteral("shared/") + szNombre : szSenda});
    escritura.Confirma();
    almacen.AnotaCambio();
    Imprime(szNombre + QLatin1String(": shared"));
    return 0;
}

// --- copy

namespace fs = std::filesystem;

// Ignores files that a client deletes meanwhile.
static void CopiaFicheros(fs::path const &de, fs::path const &a)
{
    std::error_code error;
    // symlink_status() doesn't follow links, so a link to a folder is copied as a link and its
    // target isn't entered.
    if (!fs::is_directory(fs::symlink_status(de, error))) {
        fs::copy(de, a, fs::copy_options::copy_symlinks, error);
        // An error counts only if the source is still there; otherwise the file was deleted during
        // the copy. The exception carries the destination, which VerboCopy() then prints.
        if (error && fs::exists(fs::symlink_status(de)))
            throw fs::filesystem_error("", a, error);
        return;
    }
    fs::create_directory(a);
    for (fs::directory_entry const &hijo : fs::directory_iterator(de))
        CopiaFicheros(hijo.path(), a / hijo.path().filename());
}

int VerboCopy(VCAlmacen &almacen, QString const &szCarpeta)
{
    const QString szCopia = QDir(szCarpeta).absolutePath();
    if (QFileInfo::exists(szCopia))
        return Rechaza(QStringLiteral("%1 exists already").arg(szCopia));
    // A copy inside the source could be met again by the recursion that fills it. The slashes keep
    // a neighbour such as /data2 from being taken for a part of /data.
    if ((szCopia + QLatin1Char('/')).startsWith(almacen.GetSenda() + QLatin1Char('/')))
        return Rechaza(QStringLiteral("%1 lies in the folder that is to be copied").arg(szCopia));
    QDir().mkpath(QFileInfo(szCopia).path());
    // Lies next to the destination, so that the rename below stays within one file system and
    // needs no second copy.
    QTemporaryDir temporal(szCopia + QLatin1String("-XXXXXX"));          // only for its owner; deleted after a failure
    if (!temporal.isValid())
        return Rechaza(szCopia + QLatin1String(": ") + temporal.errorString());
    const fs::path nueva = QFile::encodeName(temporal.path()).toStdString();
    try {
        // The database first, so that it doesn't refer to newer files than those that are copied.
        almacen.Copia(temporal.filePath(QStringLiteral("server.db")));
        fs::permissions(nueva / "server.db", fs::perms::owner_read | fs::perms::owner_write);
        for (const char *pszSenda : {"solutions", "shared", "server.ini", ".config"}) {
            const fs::path de = QFile::encodeName(almacen.GetSenda(QLatin1String(pszSenda))).toStdString();
            if (fs::exists(de))                          // some are optional
                CopiaFicheros(de, nueva / pszSenda);
        }
        // The final name appears only now, so a folder with that name is never half filled by this
        // verb.
        fs::rename(nueva, QFile::encodeName(szCopia).toStdString());
        temporal.setAutoRemove(false);
    } catch (fs::filesystem_error const &error) {
        return Rechaza(QFile::decodeName(error.path1().c_str()) + QLatin1String(": ") + QString::fromLocal8Bit(error.code().message().c_str()));
    }
    Imprime(szCopia + QLatin1String(": copied"));
    // The copy has succeeded; what follows only warns and doesn't change the result. The copied
    // database still names shared folders outside the data folder by their absolute paths, so both
    // servers would use the same files.
    const VCCatalogo catalogo(almacen);
    for (auto it = catalogo.m_carpetas.cbegin(); it != catalogo.m_carpetas.cend(); ++it) {
        if (!QFileInfo::exists(it->szSenda))
            Imprime(QStringLiteral("%1 was not copied: %2 is missing").arg(it.key(), it->szSenda));
        else if (!it->szSenda.startsWith(almacen.GetSenda() + QLatin1Char('/')))
            Imprime(QStringLiteral("%1 lies in %2 and was not copied: both share that folder").arg(it.key(), it->szSenda));
    }
    for (VCConsulta fila(almacen, QStringLiteral("SELECT imagen FROM tareas"), {}); fila.next();) {
        VTarea tarea;
        // Leaves out images that don't load, tasks without an object, and tasks with the plan
        // eUnaVez that have no next start and so won't run again.
        if (LeeImagenKrtl(fila.value(0).toByteArray(), tarea) && !tarea.m_objeto.IsEmpty()
            && (tarea.m_dtNextStart.isValid() || tarea.m_nPlan != VTarea::eUnaVez))
            Imprime(QStringLiteral("%1 is a scheduled task: whoever serves the copy runs it there, too").arg(tarea.m_objeto.GetTexto()));
    }
    return 0;
}
