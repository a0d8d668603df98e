/*
 * Answers the commands with which a program logs in, lists the instances that its user may open,
 * and opens one. The functions read text parameters from VCPeticion, append the reply to its
 * connection in a fixed order, and return an error code. A session can exist before it has an
 * instance; Abre() binds it to one and then sends the instance, its box and the attached files.
 * The catalogue decides what the user may see, and the session remembers which instance he has
 * open.
 */
#include "boxes/vcinstanciaapp.h"
#include "boxes/vcinstanciadatos.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "comandosgrupos.h"
#include "protocol/sockets/vcsocketexception.h"
#include "protocol/users/vuser.h"
#include "script/admin/vsysinfo.h"
#include "services/sessions/vcengancheinfo.h"
#include "sesion.h"
#include "vccatalogo.h"
#include "vcconexion.h"
#include "vcservidor.h"

// --- sessions

// If the client opens an address, there is a third parameter: the instance, which can be empty.
static unsigned short ConectarRun(VCPeticion &peticion)
{
    // Even an empty third parameter counts, because it changes the layout of the reply. With it,
    // three fields follow the key; without it, the key stands alone.
    const bool bDeDireccion = peticion.parametros.size() > 2;
    VCInstanciaServidor const *pInstancia = nullptr;
    QByteArray clave;
    quint32 nUsuario = 0;
    const unsigned short nError = EntraUsuario(peticion, VCEngancheInfo::eEjecucion, clave, nUsuario);
    if (nError != eBien)
        return nError;
    // The login comes first, so a client that can't log in isn't told whether an instance exists.
    if (bDeDireccion && !peticion.Param(2).isEmpty()) {
        pInstancia = peticion.pCatalogo->GetInstancia(peticion.Param(2));
        if (!pInstancia) {
            // EntraUsuario() has already made the session. The client won't receive its key, so
            // nobody else could end it.
            peticion.servidor.m_sesiones.Termina(peticion.servidor.m_sesiones.Busca(clave));
            return eInstanciaDesconocida;
        }
    }
    peticion.conexion.AddToEnvio(QString::fromLatin1(clave));
    // The three fields are sent without an instance too, as 0 and two empty texts, so that the
    // client can read the same layout in both cases.
    if (bDeDireccion) {
        peticion.conexion.AddToEnvio(pInstancia ? unsigned(pInstancia->nCodigo) : 0u);
        peticion.conexion.AddToEnvio(pInstancia ? pInstancia->szCaja : QString());
        peticion.conexion.AddToEnvio(pInstancia ? pInstancia->szNombre : QString());
    }
    return eBien;
}

static unsigned short Comprueba(VCPeticion &)
{
    return eBien;                            // the session key was checked before
}

static unsigned short UsuarioEnCurso(VCPeticion &peticion)
{
    // The result is null if the user is no longer in the catalogue, and also if his entry isn't a
    // VUser. Both end in eNoExiste.
    auto const *pUsuario = dynamic_cast<VUser const *>(peticion.pCatalogo->GetUsuario(peticion.pSesion->nUsuario));
    if (!pUsuario)
        return eNoExiste;
    // The entry in the catalogue is const and belongs to everybody, so the password is overwritten
    // in a copy.
    VUser usuario(*pUsuario);
    usuario.m_szPassword = QString(40, QLatin1Char('0'));        // the real digest would be enough to log in
    peticion.conexion.AddToEnvio(usuario);
    return eBien;
}

// --- instances

template <typename T> static T Registro(VCInstanciaServidor const &instancia)
{
    T registro;                              // field by field: the other constructors would load the box
    registro.m_nCodigo = instancia.nCodigo;
    registro.m_szNombre = instancia.szNombre;
    registro.m_nTipo = instancia.bAplicacion ? VCInstancia::eAplicacion : VCInstancia::eDatos;
    registro.m_szSitio = instancia.szSolucion;
    registro.m_szCaja = instancia.szCaja;
    registro.m_id = VCIdentificadorPrimario(instancia.szIdentificador);
    registro.m_herencias = instancia.herencias;
    return registro;
}

template <typename T> static unsigned short DaInstancias(VCPeticion &peticion, bool bAplicacion, QString const &szSolucion)
{
    // The records are collected first because their number precedes them in the reply.
    QList<T> registros;
    for (VCInstanciaServidor const &instancia : peticion.pCatalogo->m_instancias) {
        // An empty szSolucion selects all solutions. Instances that the user may not open are left
        // out silently, not reported as an error.
        if (instancia.bAplicacion == bAplicacion && (szSolucion.isEmpty() || instancia.szSolucion == szSolucion)
            && peticion.pCatalogo->PuedeInstancia(peticion.pSesion->nUsuario, instancia))
            registros.append(Registro<T>(instancia));
    }
    peticion.conexion.AddToEnvio(static_cast<unsigned int>(registros.size()));
    for (T const &registro : qAsConst(registros))
        peticion.conexion.AddToEnvio(registro);
    return eBien;
}

static unsigned short InstanciasDatos(VCPeticion &peticion)
{
    // The solution is the second parameter here, but the first in InstanciasApp().
    return DaInstancias<VCInstanciaDatos>(peticion, false, peticion.Param(1));
}

static unsigned short InstanciasApp(VCPeticion &peticion)
{
    return DaInstancias<VCInstanciaApp>(peticion, true, peticion.Param(0));
}

// Sends a list without a count: each file is a 1, its name, its size and its contents, and a 0
// ends the list. So a file can still be skipped while the list is being sent.
static void EnviaAdjuntos(VCPeticion &peticion, VCInstanciaServidor const &instancia, VCVersiones::Version const &version)
{
    const auto eSistema = VSysInfo::ePlatformSO(peticion.pSesion->nSistema);
    peticion.conexion.EnviaYa();
    for (VCVersiones::Adjunto const &adjunto : version.adjuntos) {
        QFile fichero(peticion.servidor.m_soluciones.GetSendaAdjunto(instancia.szSolucion, adjunto.szNombre));
        // A file is skipped before anything about it is sent. The platform and the name are tested
        // before open(), so a file that fails these tests isn't even opened.
        if (!VSysInfo::PerteneceA(VSysInfo::ePlatformSO(adjunto.nPlataforma), eSistema)
            || !VCSoluciones::EsNombreAdjunto(adjunto.szNombre) || !fichero.open(QIODevice::ReadOnly))
            continue;
        qint64 nQuedan = fichero.size();
        peticion.conexion.AddToEnvio(1, 1);
        peticion.conexion.AddToEnvio(adjunto.szNombre);
        peticion.conexion.AddToEnvio(static_cast<unsigned long long>(nQuedan));
        // Reads pieces of at most 1 MiB, so that a large file is never wholly in memory. A file of
        // 2.5 MiB takes at least three reads. If it grows meanwhile, qMin() still stops at the
        // size that was announced. An empty file sends no piece.
        while (nQuedan > 0) {
            const QByteArray trozo = fichero.read(qMin<qint64>(nQuedan, 1 << 20));
            if (trozo.isEmpty())             // the file's size was already sent
                throw VCSocketException(QAbstractSocket::OperationError, "An attached file can't be read to its end");
            peticion.conexion.AddToEnvio(trozo.constData(), trozo.size());
            nQuedan -= trozo.size();
        }
    }
    peticion.conexion.AddToEnvio(0, 1);
}

// Binds a session to the instance: the client's session, or a new one of the same family. Sends the box only if the
// client hasn't cached the deployed version.
template <typename Registrada, typename Caja> static unsigned short Abre(VCPeticion &peticion, bool bAplicacion)
{
    VCCatalogo const &catalogo = *peticion.pCatalogo;
    // The code is hexadecimal: "1F" finds instance 31. Text that can't be read as such gives 0,
    // the code that stands for no instance.
    const auto instancia = catalogo.m_instancias.constFind(peticion.Param(0).toInt(nullptr, 16));
    if (instancia == catalogo.m_instancias.cend() || instancia->bAplicacion != bAplicacion)
        return eInstanciaDesconocida;
    // Users who may open an application may also open the instances that it inherits.
    const VCInstanciaServidor abierta = catalogo.m_instancias.value(peticion.pSesion->nInstancia);
    // If the session has no instance yet, value() returns a default record, and the user's own
    // right decides. Otherwise the open instance itself and those it inherits need no right of
    // their own.
    const bool bHeredada = abierta.herencias.values().contains(quint32(instancia->nCodigo)) || abierta.nCodigo == instancia->nCodigo;
    if (!bHeredada && !catalogo.PuedeInstancia(peticion.pSesion->nUsuario, *instancia))
        return eNoAutorizado;
    // Passed to m_versiones.Abre() instead of being called here. If the second parameter is "1",
    // it creates a further session and puts its key into the reply; otherwise it binds the
    // client's session, and no key is sent.
    const auto ata = [&] {
        VCSesion const &sesion = *peticion.pSesion;
        VCSesiones &sesiones = peticion.servidor.m_sesiones;
        // Read inside the lambda, so that the mark belongs to the moment of binding and not to the
        // start of the command.
        const quint32 nMarca = peticion.servidor.m_fichas.GetSecuencia();
        if (peticion.Param(1) != QLatin1String("1"))
            return sesiones.Ata(peticion.pSesion, instancia->nCodigo, nMarca);
        const QByteArray clave = sesiones.Crea(VCEngancheInfo::eEjecucion, sesion.nUsuario, sesion.nFamilia, instancia->nCodigo,
                                               sesion.nSistema, nMarca);
        peticion.conexion.AddToEnvio(QString::fromLatin1(clave));
    };
    // Only the first instance that a session opens can cause a message about a new version that must wait.
    const quint32 nUsuario = peticion.pSesion->nInstancia == 0 ? peticion.pSesion->nUsuario : 0;
    const VCVersiones::VersionPtr pVersion = peticion.servidor.m_versiones.Abre(catalogo, *instancia, nUsuario, ata);
    if (!pVersion)
        return eCajaDesconocida;

    auto registro = Registro<Registrada>(*instancia);
    // The loop removes entries from m_herencias, so it runs over a copy of the keys. If the
    // instance inherits A and B but the version only knows A, B disappears from this reply; the
    // catalogue keeps both.
    const QStringList herencias = registro.m_herencias.keys();       // the deployed version may not inherit all of them
    for (QString const &szCaja : herencias) {
        if (!pVersion->heredadas.contains(szCaja))
            registro.m_herencias.remove(szCaja);
    }
    peticion.conexion.AddToEnvio(registro);
    // Hexadecimal again. A missing or unreadable number gives 0, which means that nothing is
    // cached. With "1A" and a deployed version 26, the client gets an empty box and uses its own;
    // with any other number it gets the whole compressed box.
    const int nEnCache = peticion.Param(2).toInt(nullptr, 16);
    if (nEnCache != 0 && nEnCache == pVersion->nHistoria) {
        Caja vacia;
        vacia.m_dtGuardada = pVersion->dtGuardada;       // so that the client can recognise another box with this number
        peticion.conexion.AddToEnvio(vacia);
    } else {
        peticion.conexion.AddToEnvio(pVersion->comprimida);
    }
    // The attached files follow even if the client has the box in its cache.
    EnviaAdjuntos(peticion, *instancia, *pVersion);
    return eBien;
}

static unsigned short AbreDatos(VCPeticion &peticion)
{
    return Abre<VCInstanciaDatos, VCMapCajaDatos>(peticion, false);
}

static unsigned short AbreAplicacion(VCPeticion &peticion)
{
    return Abre<VCInstanciaApp, VCMapCajaAplicacion>(peticion, true);
}

const VCFilaComando _aComandosRun[] = {
    {0, "s", ConectarRun, 0, eSinVersiones},
    {3, "", AbreDatos, 0, eSinVersiones},
    {4, "", AbreAplicacion, 0, eSinVersiones},
    {5, "", SaleUsuario, -1, eCualquierClave},
    {6, "", InstanciasDatos},
    {7, "", InstanciasApp},
    {45, "", Comprueba},
    {50, "", UsuarioEnCurso},
};
// Computed from the table, so a new row needs no other change here.
const int _nComandosRun = int(std::size(_aComandosRun));
