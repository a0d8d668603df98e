/*
 * Serves the administration commands: passwords and permissions for all users, and the upkeep of
 * users and groups for administrators. Handlers read from the catalogue that the request holds,
 * but write to the store inside a VCEscritura, confirm it and then call AnotaCambio(). The
 * request's catalogue therefore keeps the old state while a handler runs. Changes that can take
 * away rights also end the sessions that depended on them, within the same write. Digests of
 * passwords don't leave with a user's record: forty zeros take their place.
 */
#include "comandosgrupos.h"
#include "correo.h"
#include "latin1.h"
#include "protocol/users/vcusuariosdir.h"
#include "protocol/users/vuser.h"
#include "script/admin/vusergroup.h"
#include "services/sessions/vcengancheinfo.h"
#include "sesion.h"
#include "vcacceso.h"
#include "vccatalogo.h"
#include "vcconexion.h"
#include "vcservidor.h"

static unsigned short Conectar(VCPeticion &peticion)
{
    return EntraConClave(peticion, VCEngancheInfo::eAdministracion);
}

// --- for all users

static unsigned short UsuariosYGrupos(VCPeticion &peticion)
{
    VCUsuariosDir todos;
    for (auto const &pUsuario : peticion.pCatalogo->m_usuarios)
        todos.AddUsuario(*pUsuario);
    // Groups travel in the same directory as users, as plain entries with only a number and a
    // name.
    for (auto const &pGrupo : peticion.pCatalogo->m_grupos) {
        VCUsuariosEntry entrada(pGrupo->m_nID);
        entrada.m_szNombre = pGrupo->m_szNombre;
        todos.AddUsuario(entrada);
    }
    peticion.conexion.AddToEnvio(todos);
    return eBien;
}

// Accepts 40 hexadecimal digits in lower case. "AB" at the start is enough to refuse a text, and
// forty zeros pass.
static bool EsDigest(QString const &szTexto)
{
    return szTexto.size() == 40 && std::all_of(szTexto.begin(), szTexto.end(), [](QChar c) {
        return (c >= QLatin1Char('0') && c <= QLatin1Char('9')) || (c >= QLatin1Char('a') && c <= QLatin1Char('f'));
    });
}

// The pointer belongs to the catalogue, so it is valid only as long as the request holds that.
// Null if the user is missing or isn't a VUser.
static VUser const *Usuario(VCPeticion const &peticion, quint32 nID)
{
    return dynamic_cast<VUser const *>(peticion.pCatalogo->GetUsuario(nID));
}

static unsigned short CambiaPassword(VCPeticion &peticion)
{
    // The user comes from the session and not from a parameter, so that nobody can change another
    // user's password with this command.
    VUser const *pGuardado = Usuario(peticion, peticion.pSesion->nUsuario);
    if (!pGuardado || !EsDigest(peticion.Param(1)))
        return eUsuarioOPassword;
    VCAlmacen &almacen = peticion.servidor.m_almacen;
    // The old password must be proved again, although there is a session. Errors of the login
    // check go to the client unchanged.
    const VCResultadoLogin resultado = CompruebaLogin(almacen, pGuardado->m_szNombre, peticion.Param(0).toLatin1(), peticion.conexion.EsDeEstaCuenta());
    if (resultado.nError != eBien)
        return resultado.nError;
    VUser usuario(*pGuardado);
    usuario.m_dtPassword = QDateTime::currentDateTime();
    // Without this, DebeCambiarPassword() would go on asking for a new password after the change.
    usuario.SetFlag(VUser::eCambiarPassword, false);
    VCEscritura escritura(almacen);
    GuardaPassword(almacen, usuario.m_nID, peticion.Param(1).toLatin1());
    GuardaUsuario(almacen, usuario);
    // The family of the calling session is excepted, so that the program that changed the password
    // can go on working.
    CierraSesiones(almacen, usuario.m_nID, peticion.pSesion->nFamilia);      // opened with the old password
    escritura.Confirma();
    almacen.AnotaCambio();
    return eBien;
}

// The error code is the answer here: eUsuarioOPassword means that the password must be changed,
// eBien that it needn't be.
static unsigned short DebeCambiarPassword(VCPeticion &peticion)
{
    VUser const *pUsuario = Usuario(peticion, peticion.pSesion->nUsuario);
    return pUsuario && pUsuario->changePasswordNextConnect() ? eUsuarioOPassword : eBien;
}

static unsigned short CompruebaPassword(VCPeticion &peticion)
{
    return CompruebaLogin(peticion.servidor.m_almacen, peticion.Param(0), peticion.Param(1).toLatin1(), peticion.conexion.EsDeEstaCuenta()).nError;
}

static unsigned short PermisoSolucion(VCPeticion &peticion)
{
    // Checked first, so that the client can tell an unknown solution from a missing permission.
    if (!peticion.pCatalogo->m_soluciones.contains(peticion.Param(0)))
        return eSolucionDesconocida;
    // The permissions come as a hexadecimal number: "1f" asks for 31. Text that isn't one gives 0.
    return peticion.pCatalogo->PuedeSolucion(peticion.pSesion->nUsuario, peticion.Param(0), peticion.Param(1).toUInt(nullptr, 16))
        ? eBien : eNoAutorizado;
}

static unsigned short Soluciones(VCPeticion &peticion)
{
    const QStringList nombres = peticion.pCatalogo->m_soluciones.keys();
    // The number of names goes first, because each name is a payload of its own and the client
    // must know how many to read.
    peticion.conexion.AddToEnvio(static_cast<unsigned int>(nombres.size()));
    for (QString const &szNombre : nombres)
        peticion.conexion.AddToEnvio(szNombre);
    return eBien;
}

static unsigned short Correo(VCPeticion &peticion)
{
    IntercambiaCorreo(peticion);
    return eBien;
}

// --- users and groups, only for administrators

static const QString szSinDigest(40, QLatin1Char('0'));              // a real digest would be enough to log in

static void EnviaUsuario(VCPeticion &peticion, VCUsuariosEntry const &entrada)
{
    // The record is copied before its digest is replaced, because the catalogue's entry is shared.
    // The cast to a reference throws std::bad_cast if the entry isn't a VUser.
    VUser usuario(dynamic_cast<VUser const &>(entrada));
    usuario.m_szPassword = szSinDigest;
    peticion.conexion.AddToEnvio(usuario);
}

// Sends the users that sirve() accepts. They are collected first, because their number must
// precede them in the reply. The pointers stay valid, since the request holds the catalogue.
template <typename Sirve> static unsigned short EnviaUsuarios(VCPeticion &peticion, Sirve sirve)
{
    QList<VCUsuariosEntry const *> usuarios;
    for (auto const &pUsuario : peticion.pCatalogo->m_usuarios) {
        if (sirve(*pUsuario))
            usuarios.append(pUsuario.get());
    }
    peticion.conexion.AddToEnvio(static_cast<unsigned int>(usuarios.size()));
    for (VCUsuariosEntry const *pUsuario : qAsConst(usuarios))
        EnviaUsuario(peticion, *pUsuario);
    return eBien;
}

static unsigned short TodosLosUsuarios(VCPeticion &peticion)
{
    return EnviaUsuarios(peticion, [](VCUsuariosEntry const &) { return true; });
}

static unsigned short UsuariosDelGrupo(VCPeticion &peticion)
{
    const quint32 nGrupo = peticion.Param(0).toUInt();
    // Without this check an unknown group would look like one without members, which gets the
    // reply 0 and eBien.
    if (!peticion.pCatalogo->m_grupos.contains(nGrupo))
        return eNoExiste;
    return EnviaUsuarios(peticion, [nGrupo](VCUsuariosEntry const &usuario) { return usuario.PertenecesAlGrupo(nGrupo); });
}

// Returns the user or group that parameter 0 names: by its number, or by its name if
// parameter 1 is "1". Null if there is none.
template <typename T> static std::shared_ptr<T> Elemento(VCPeticion const &peticion, QMap<quint32, std::shared_ptr<T>> const &elementos)
{
    // Text that isn't a number gives 0 and so looks for number 0. If parameter 1 is missing,
    // parameter 0 is taken as a number.
    if (peticion.Param(1) != QLatin1String("1"))
        return elementos.value(peticion.Param(0).toUInt());
    // The map is ordered by number, and the comparison of names is exact, with upper and lower
    // case being different.
    for (auto const &pElemento : elementos) {
        if (pElemento->m_szNombre == peticion.Param(0))
            return pElemento;
    }
    return nullptr;
}

static unsigned short DaUsuario(VCPeticion &peticion)
{
    const auto pUsuario = Elemento(peticion, peticion.pCatalogo->m_usuarios);
    if (!pUsuario)
        return eNoExiste;
    EnviaUsuario(peticion, *pUsuario);
    return eBien;
}

static unsigned short DaGrupo(VCPeticion &peticion)
{
    const auto pGrupo = Elemento(peticion, peticion.pCatalogo->m_grupos);
    if (!pGrupo)
        return eNoExiste;
    peticion.conexion.AddToEnvio(*pGrupo);
    return eBien;
}

static unsigned short TodosLosGrupos(VCPeticion &peticion)
{
    peticion.conexion.AddToEnvio(static_cast<unsigned int>(peticion.pCatalogo->m_grupos.size()));
    for (auto const &pGrupo : peticion.pCatalogo->m_grupos)
        peticion.conexion.AddToEnvio(*pGrupo);
    return eBien;
}

// Checks that a login can send the name, and that the table doesn't contain it yet.
static unsigned short NombreNuevo(VCAlmacen &almacen, const char *pszTabla, QString const &szNombre)
{
    // Blanks at either end are refused and not removed: " ana" gives eErrorOperacion, so the
    // client never gets a name stored that differs from the one it sent.
    if (szNombre.isEmpty() || szNombre.trimmed() != szNombre || !CabeEnLatin1(szNombre))
        return eErrorOperacion;
    // SQL can't bind the name of a table, so it is put into the text and must be a constant of the
    // code. The name to look for comes from the client and is bound. Both callers open their
    // VCEscritura before this, so that the check and the insertion belong to one write.
    const QVariant hay = almacen.Valor(QStringLiteral("SELECT id FROM %1 WHERE nombre = ?").arg(QLatin1String(pszTabla)), {szNombre});
    return hay.isNull() ? eBien : eYaExiste;
}

// Ends the sessions of users who have lost the right to open their instance. Call this in the VCEscritura that changes
// users or groups. The right to open an instance includes those that it inherits.
static void CierraSesionesSinDerecho(VCPeticion &peticion)
{
    VCAlmacen &almacen = peticion.servidor.m_almacen;
    // Read anew from the store, since the request's catalogue still has the rights from before the
    // change. So the changes must have been written before this method is called.
    const VCCatalogo catalogo(almacen);
    for (VCSesionPtr const &pSesion : peticion.servidor.m_sesiones.GetTodas()) {
        // Sessions without an instance have no such right to lose.
        if (pSesion->nInstancia == 0)
            continue;
        QList<qint32> permitidas;
        // All sessions of the family count, not just this one: a session in an inherited instance
        // may stay because another session of the same program has the right to the instance that
        // inherits it.
        for (VCSesionPtr const &pOtra : peticion.servidor.m_sesiones.GetFamilia(pSesion->nFamilia)) {
            if (catalogo.PuedeInstancia(pOtra->nUsuario, catalogo.m_instancias.value(pOtra->nInstancia)))
                permitidas.append(pOtra->nInstancia);
        }
        // The list grows while the loop runs, so indirect inheritance is followed too. If 5 is
        // permitted, 5 inherits 7 and 7 inherits 9, it becomes 5, 7, 9. An instance is added only
        // once, which also ends the loop if instances inherit each other.
        for (int i = 0; i < permitidas.size(); i++) {
            for (quint32 nHeredada : catalogo.m_instancias.value(permitidas.at(i)).herencias) {
                if (!permitidas.contains(qint32(nHeredada)))
                    permitidas.append(qint32(nHeredada));
            }
        }
        if (permitidas.contains(pSesion->nInstancia))
            continue;
        // The locks go with their session, or they would remain without an owner to release them.
        almacen.Haz(QStringLiteral("DELETE FROM bloqueos WHERE sesion = ?"), {pSesion->nNumero});
        almacen.Haz(QStringLiteral("DELETE FROM sesiones WHERE numero = ?"), {pSesion->nNumero});
    }
}

static unsigned short AgregaUsuario(VCPeticion &peticion)
{
    VCAlmacen &almacen = peticion.servidor.m_almacen;
    VUser usuario;
    peticion.LeeCarga(0, usuario);
    // Taken out now, because the record's password is cleared before the record is stored.
    const QByteArray digest = usuario.m_szPassword.toLatin1();
    if (!EsDigest(usuario.m_szPassword))
        return eErrorOperacion;
    VCEscritura escritura(almacen);
    if (const unsigned short nError = NombreNuevo(almacen, "usuarios", usuario.m_szNombre))
        return nError;
    // The digest is stored only through GuardaPassword(), not as part of the record.
    usuario.m_szPassword.clear();
    InsertaUsuario(almacen, usuario);
    // Comes after InsertaUsuario(), because the password is stored under the user's number. The
    // client gets the same number as the reply.
    GuardaPassword(almacen, usuario.m_nID, digest);
    escritura.Confirma();
    almacen.AnotaCambio();
    peticion.conexion.AddToEnvio(usuario.m_nID);
    return eBien;
}

static unsigned short ModificaUsuario(VCPeticion &peticion)
{
    VCAlmacen &almacen = peticion.servidor.m_almacen;
    VUser usuario;
    peticion.LeeCarga(0, usuario);
    VUser const *pGuardado = Usuario(peticion, usuario.m_nID);
    if (!pGuardado)
        return eNoExiste;
    // Forty zeros mean that the password stays as it is: a client that reads a user, edits it and
    // sends it back returns the zeros that EnviaUsuario() put there.
    const QString szDigest = usuario.m_szPassword;
    // A disabled administrator counts as none, so the last one can neither be disabled nor lose
    // the role. Otherwise nobody could use the commands that are only for administrators.
    const bool bSinPoder = !usuario.isAdministrator() || usuario.isAccountDisabled();
    if ((szDigest != szSinDigest && !EsDigest(szDigest)) || (bSinPoder && peticion.pCatalogo->EsUltimoAdministrador(usuario.m_nID)))
        return eErrorOperacion;
    // This command doesn't rename: the stored name replaces the received one, which therefore
    // needs no check by NombreNuevo().
    usuario.m_szNombre = pGuardado->m_szNombre;
    usuario.m_szPassword.clear();
    VCEscritura escritura(almacen);
    if (szDigest != szSinDigest) {
        usuario.m_dtPassword = QDateTime::currentDateTime();
        GuardaPassword(almacen, usuario.m_nID, szDigest.toLatin1());
    }
    // A new password or a disabled account ends the user's sessions. Administrators who change
    // their own account keep the family they are working in; for another user the exception is 0.
    if (szDigest != szSinDigest || usuario.isAccountDisabled())
        CierraSesiones(almacen, usuario.m_nID, usuario.m_nID == peticion.pSesion->nUsuario ? peticion.pSesion->nFamilia : 0);
    // Blocks or unblocks the user according to the received flag. The blocking is stored in columns of its own.
    almacen.Ejecuta(usuario.isAccountBlocked() ? QStringLiteral("UPDATE usuarios SET bloqueado = max(bloqueado, strftime('%s', 'now')) WHERE id = ?")
                                               : QStringLiteral("UPDATE usuarios SET bloqueado = 0, intentos = 0, bloqueos = 0 WHERE id = ?"),
                    {usuario.m_nID});
    GuardaUsuario(almacen, usuario);
    // Must follow GuardaUsuario(), because it reads the new rights from the store.
    CierraSesionesSinDerecho(peticion);
    escritura.Confirma();
    almacen.AnotaCambio();
    return eBien;
}

static unsigned short BorraUsuario(VCPeticion &peticion)
{
    const quint32 nUsuario = peticion.Param(0).toUInt();
    if (!peticion.pCatalogo->GetUsuario(nUsuario))
        return eNoExiste;
    // A user with open sessions isn't deleted, and the sessions aren't ended either: the client
    // gets an error of its own for this case.
    const QList<VCSesionPtr> sesiones = peticion.servidor.m_sesiones.GetTodas();
    if (std::any_of(sesiones.begin(), sesiones.end(), [nUsuario](VCSesionPtr const &pSesion) { return pSesion->nUsuario == nUsuario; }))
        return eUsuarioConSesiones;
    if (peticion.pCatalogo->EsUltimoAdministrador(nUsuario))
        return eErrorOperacion;
    VCEscritura escritura(peticion.servidor.m_almacen);
    peticion.servidor.m_almacen.Ejecuta(QStringLiteral("DELETE FROM usuarios WHERE id = ?"), {nUsuario});
    escritura.Confirma();
    peticion.servidor.m_almacen.AnotaCambio();
    return eBien;
}

static unsigned short AgregaGrupo(VCPeticion &peticion)
{
    VCAlmacen &almacen = peticion.servidor.m_almacen;
    VUserGroup grupo;
    peticion.LeeCarga(0, grupo);
    VCEscritura escritura(almacen);
    // Returns before Confirma(), with nothing inserted.
    if (const unsigned short nError = NombreNuevo(almacen, "grupos", grupo.m_szNombre))
        return nError;
    InsertaGrupo(almacen, grupo);
    escritura.Confirma();
    almacen.AnotaCambio();
    peticion.conexion.AddToEnvio(grupo.m_nID);
    return eBien;
}

static unsigned short ModificaGrupo(VCPeticion &peticion)
{
    VUserGroup grupo;
    peticion.LeeCarga(0, grupo);
    const auto pGuardado = peticion.pCatalogo->m_grupos.value(grupo.m_nID);
    if (!pGuardado)
        return eNoExiste;
    // As with users, the name can't be changed by this command.
    grupo.m_szNombre = pGuardado->m_szNombre;
    VCEscritura escritura(peticion.servidor.m_almacen);
    GuardaGrupo(peticion.servidor.m_almacen, grupo);
    CierraSesionesSinDerecho(peticion);
    escritura.Confirma();
    peticion.servidor.m_almacen.AnotaCambio();
    return eBien;
}

static unsigned short BorraGrupo(VCPeticion &peticion)
{
    VCAlmacen &almacen = peticion.servidor.m_almacen;
    const quint32 nGrupo = peticion.Param(0).toUInt();
    if (!peticion.pCatalogo->m_grupos.contains(nGrupo))
        return eNoExiste;
    VCEscritura escritura(almacen);
    // Membership is kept in the users' records, so the group must be taken out of each before its
    // row is deleted. RemoveGrupo() tells whether the user had it; the others aren't written.
    for (auto const &pUsuario : peticion.pCatalogo->m_usuarios) {
        VUser usuario(dynamic_cast<VUser const &>(*pUsuario));
        if (usuario.RemoveGrupo(nGrupo))
            GuardaUsuario(almacen, usuario);
    }
    almacen.Ejecuta(QStringLiteral("DELETE FROM grupos WHERE id = ?"), {nGrupo});
    // Only now does the store show both the deleted group and the changed members, so rights that
    // came through the group are gone from the new catalogue.
    CierraSesionesSinDerecho(peticion);
    escritura.Confirma();
    almacen.AnotaCambio();
    return eBien;
}

// Adding a user or a group keeps its reply: if the client repeats the command after losing the
// reply, a second run would find the name taken and answer eYaExiste instead of the new number.
// The handlers that change or list users and groups are wrapped in SoloAdministrador, except
// UsuariosYGrupos. Command 48 names no parameter for the log, because its parameters are
// passwords; command 55 names the user, in parameter 0.
const VCFilaComando _aComandosAdmin[] = {
    {0, "s", Conectar, 0},
    {3, "", UsuariosYGrupos},
    {4, "b", SoloAdministrador<AgregaUsuario>, -1, eGuardaRespuesta},
    {5, "", SoloAdministrador<DaUsuario>},
    {6, "", SoloAdministrador<BorraUsuario>},
    {7, "b", SoloAdministrador<ModificaUsuario>},
    {12, "", SoloAdministrador<TodosLosGrupos>},
    {13, "b", SoloAdministrador<AgregaGrupo>, -1, eGuardaRespuesta},
    {14, "", SoloAdministrador<DaGrupo>},
    {15, "", SoloAdministrador<BorraGrupo>},
    {16, "b", SoloAdministrador<ModificaGrupo>},
    {39, "", SaleUsuario, -1, eCualquierClave},
    {48, "", CambiaPassword},
    {49, "", DebeCambiarPassword},
    {51, "l", Correo},
    {52, "", PermisoSolucion, 0},
    {53, "", SoloAdministrador<UsuariosDelGrupo>},
    {54, "", SoloAdministrador<TodosLosUsuarios>},
    {55, "", CompruebaPassword, 0},
    {56, "", Soluciones},
};
const int _nComandosAdmin = int(std::size(_aComandosAdmin));
