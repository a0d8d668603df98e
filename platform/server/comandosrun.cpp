/*
 * Serves the session commands of programs that run an instance, and lists the commands of their
 * group. Logging in opens a session and replies with its key, which a later command brings along
 * so that its handler finds peticion.pSesion. The version query is the exception: it works without
 * a user and compares its parameters with the server's settings instead.
 */
#include "comandosgrupos.h"
#include "model/vcdato.h"
#include "protocol/vuser.h"
#include "services/vcengancheinfo.h"
#include "sesion.h"
#include "vccatalogo.h"
#include "vcconexion.h"
#include "vcservidor.h"
#include <QSettings>

// --- sessions

// From an address the login names an instance, perhaps an empty one: then there are three parameters.
static unsigned short Conectar(VCPeticion &peticion)
{
    // Kept for the whole method, because it also decides the form of the reply: a client that sent
    // two parameters gets only the key.
    const bool bDeDireccion = peticion.parametros.size() > 2;
    VCInstanciaServidor const *pInstancia = nullptr;
    QByteArray clave;
    quint32 nUsuario = 0;
    const unsigned short nError = EntraUsuario(peticion, VCEngancheInfo::eEjecucion, clave, nUsuario);
    if (nError != eBien)
        return nError;
    if (bDeDireccion && !peticion.Param(2).isEmpty()) {
        pInstancia = peticion.pCatalogo->GetInstancia(peticion.Param(2));
        if (!pInstancia) {
            // The session is open by now. The client gets an error and no key, so it could never
            // end this session itself.
            peticion.servidor.m_sesiones.Termina(peticion.servidor.m_sesiones.Busca(clave));
            return eInstanciaDesconocida;
        }
    }
    peticion.conexion.AddToEnvio(QString::fromLatin1(clave));
    if (bDeDireccion) {
        // An empty instance name gives 0 and two empty strings, so that a client coming from an
        // address can read the same four payloads in both cases.
        peticion.conexion.AddToEnvio(pInstancia ? unsigned(pInstancia->nCodigo) : 0u);
        peticion.conexion.AddToEnvio(pInstancia ? pInstancia->szCaja : QString());
        peticion.conexion.AddToEnvio(pInstancia ? pInstancia->szNombre : QString());
    }
    return eBien;
}

static unsigned short Comprueba(VCPeticion &)
{
    return eBien;                            // the key was looked up already
}

static unsigned short UsuarioEnCurso(VCPeticion &peticion)
{
    // Null if the catalogue no longer has the user, and also if its entry is of a type other than
    // VUser.
    auto const *pUsuario = dynamic_cast<VUser const *>(peticion.pCatalogo->GetUsuario(peticion.pSesion->nUsuario));
    if (!pUsuario)
        return eNoExiste;
    // A copy, because the catalogue is const and shared with other holders; the password must be
    // replaced only in the reply.
    VUser usuario(*pUsuario);
    usuario.m_szPassword = QString(40, QLatin1Char('0'));        // its digest would open the account
    peticion.conexion.AddToEnvio(usuario);
    return eBien;
}

// --- functions

// The one function that runs without a user's account: which version this server goes with. The four words of the
// call are a setting of both sides.
static unsigned short FuncionRemota(VCPeticion &peticion)
{
    // Opened for each call, so a changed setting counts without restarting the server.
    const QSettings ajustes(peticion.servidor.m_almacen.GetSenda(QStringLiteral("server.ini")), QSettings::IniFormat);
    const auto ajuste = [&ajustes](const char *pszNombre) { return ajustes.value(QLatin1String(pszNombre)).toString(); };
    const QString szFuncion = ajuste("version/function");
    // Without version/function the query is off. This test is needed because missing settings and
    // missing parameters both read as empty strings and would match each other. The settings hold
    // the password as plain text, while the client sends it as EncriptaPassword() returns it.
    if (!szFuncion.isEmpty() && peticion.Param(0) == ajuste("version/instance") && peticion.Param(1) == szFuncion
        && peticion.Param(2) == ajuste("version/user")
        && peticion.Param(3) == QLatin1String(EncriptaPassword(ajuste("version/password")))) {
        VCDato version;
        version.SetTexto(ajustes.value(QStringLiteral("version/answer"), QStringLiteral("23.1.3.16018")).toString());
        peticion.conexion.AddToEnvio(version);
        return eBien;
    }
    return eProcesoNoEjecutable;
}

const VCFilaComando _aComandosRun[] = {
    {0, "s", Conectar, -1, eNoSeRegistra},
    {3, "", nullptr, 0},
    {4, "", nullptr, 0},
    {5, "", SaleUsuario},
    {6, "", nullptr},
    {7, "", nullptr},
    {8, "n", nullptr, 0},
    {9, "b", nullptr, 0},
    {11, "n", nullptr, 1},
    {13, "b", nullptr, 1, eGuardaRespuesta},
    {14, "n", nullptr, 1, eGuardaRespuesta},
    {15, "b", nullptr, 1, eGuardaRespuesta},
    {16, "br", nullptr, 0},
    {17, "", nullptr, 0},
    {18, "b", nullptr, 0},
    {19, "b", nullptr, 0},
    {20, "b", nullptr, 0},
    {21, "b", nullptr, 0},
    {22, "k", nullptr, 0},
    {23, "b", nullptr, 0},
    {24, "b", nullptr, 0},
    {25, "b", nullptr},
    {26, "", nullptr},
    {27, "", nullptr},
    {29, "", nullptr, 0},
    {31, "", nullptr, 0},
    {33, "", nullptr, 0},
    {34, "", nullptr, 0},
    {35, "b", nullptr, 0},
    {37, "l", nullptr},
    {38, "k", nullptr, 0},
    {39, "b", nullptr, 0},
    {40, "", nullptr, 0},
    {41, "b", nullptr, 0},
    {42, "k", nullptr, 0},
    {43, "b", nullptr, 1},
    {44, "b", nullptr, 0},
    {45, "", Comprueba},
    {46, "l", FuncionRemota, -1, eNoSeRegistra},
    {47, "v", nullptr, 1},
    {48, "vb", nullptr, 1},
    {49, "vb", nullptr, 1},
    {50, "", UsuarioEnCurso},
    {51, "", nullptr, 0},
    {52, "b", nullptr, 0},
    {53, "b", nullptr, 0},
    {54, "b", nullptr, 1},
    {55, "k", nullptr, 0},
    {56, "b", nullptr, 0},
    {57, "b", nullptr, 0},
    {58, "", nullptr},
    {59, "v", nullptr, 0},
    {60, "vb", nullptr, 0},
    {61, "vb", nullptr, 0},
    {62, "v", nullptr, 0},
    {63, "b", nullptr, 0},
    {64, "B", nullptr},
};
const int _nComandosRun = int(std::size(_aComandosRun));
