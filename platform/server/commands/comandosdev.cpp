#include "boxes/vcmapcaja.h"
#include "comandosgrupos.h"
#include "ficheros.h"
#include "protocol/secuenciaficheros.h"
#include "protocol/sockets/vcsocketexception.h"
#include "script/admin/vusergroup.h"
#include "services/sessions/vcengancheinfo.h"
#include "sesion.h"
#include "vccatalogo.h"
#include "vcconexion.h"
#include "vcservidor.h"
#include "versions/vcsoluciones.h"
#include <QDir>
#include <QTemporaryDir>
#include <cstdio>
#include <mutex>

// --- sessions

// Replies with a session key and the solutions that the user may see, or (bParaImportar)
// the shared ones that he may export.
static unsigned short EntraDev(VCPeticion &peticion, bool bParaImportar)
{
    QByteArray clave;
    quint32 nUsuario = 0;
    const unsigned short nError = EntraUsuario(peticion, VCEngancheInfo::eDesarrollo, clave, nUsuario);
    if (nError != eBien)
        return nError;
    QList<VCSitio *> sitios;
    for (auto const &pSolucion : peticion.pCatalogo->m_soluciones) {
        const quint32 nFlag = bParaImportar ? VUserGroup::SolutionFlagExport : VUserGroup::SolutionFlagView;
        if ((!bParaImportar || pSolucion->sitio.EsCompartida()) && peticion.pCatalogo->PuedeSolucion(nUsuario, pSolucion->sitio.m_szNombre, nFlag))
            sitios.append(&pSolucion->sitio);
    }
    peticion.conexion.AddToEnvio(QString::fromLatin1(clave));
    peticion.conexion.AddToEnvio(sitios);
    return eBien;
}

static unsigned short ConectarDev(VCPeticion &peticion) { return EntraDev(peticion, false); }
static unsigned short ConectarParaImportar(VCPeticion &peticion) { return EntraDev(peticion, true); }

static unsigned short EsValida(VCPeticion &peticion)
{
    VCUsuariosEntry const *pUsuario = peticion.pCatalogo->GetUsuario(peticion.pSesion->nUsuario);
    const bool bSuya = peticion.pSesion->nTipo == VCEngancheInfo::eDesarrollo && pUsuario && pUsuario->m_szNombre == peticion.Param(0);
    return bSuya ? eBien : eClaveIncorrecta;
}

// --- solutions

// Locks the solutions for a change, and updates the command's catalogue, because the
// solution may have been deleted meanwhile.
[[nodiscard]] static std::unique_lock<QMutex> TurnoDeSoluciones(VCPeticion &peticion)
{
    std::unique_lock turno(peticion.servidor.m_soluciones.m_mutex);
    peticion.pCatalogo = peticion.servidor.GetCatalogo();
    return turno;
}

// Returns eBien if the user has these rights on the solution that parameter 0 names.
static unsigned short Solucion(VCPeticion const &peticion, quint32 nFlags)
{
    if (!peticion.pCatalogo->m_soluciones.contains(peticion.Param(0)))
        return eSolucionDesconocida;
    return peticion.pCatalogo->PuedeSolucion(peticion.pSesion->nUsuario, peticion.Param(0), nFlags) ? eBien : eNoAutorizado;
}

static bool TieneInstancias(VCPeticion const &peticion, QString const &szSolucion, QString const &szCaja = QString())
{
    for (VCInstanciaServidor const &instancia : peticion.pCatalogo->m_instancias) {
        if (instancia.szSolucion == szSolucion && (szCaja.isEmpty() || instancia.szCaja == szCaja))
            return true;
    }
    return false;
}

static unsigned short CreaSolucion(VCPeticion &peticion)
{
    const auto turno = TurnoDeSoluciones(peticion);
    const QString szNombre = peticion.Param(0);
    if (!peticion.pCatalogo->PuedeDerecho(peticion.pSesion->nUsuario, VUserGroup::eCrearSoluciones))
        return eNoAutorizado;
    if (peticion.pCatalogo->m_soluciones.contains(szNombre))
        return eYaExiste;
    VCSoluciones &soluciones = peticion.servidor.m_soluciones;
    if (!VCSoluciones::EsNombreSolucion(szNombre) || !QDir().mkpath(soluciones.GetSenda(szNombre)))
        return eSolucionNoCreada;
    VCSitio sitio;
    sitio.m_szNombre = szNombre;
    sitio.SetEstilo(VCSitio::Compartida, peticion.Param(1) == QLatin1String("1"));
    sitio.SetEstilo(VCSitio::Importada, peticion.parametros.size() > 2);
    sitio.m_szServidorImportado = peticion.Param(2);
    {
        VCEscritura escritura(peticion.servidor.m_almacen);
        soluciones.GuardaSitio(sitio, peticion.pSesion->nUsuario);
        escritura.Confirma();
    }
    peticion.servidor.RecargaCatalogo();
    return eBien;
}

static unsigned short ModificaSolucion(VCPeticion &peticion)
{
    VCSitio pedido;
    peticion.LeeCarga(0, pedido);
    peticion.parametros = QStringList {pedido.m_szNombre};
    const auto turno = TurnoDeSoluciones(peticion);
    if (const unsigned short nError = Solucion(peticion, VUserGroup::SolutionFlagEdit))
        return nError;
    VCSitio sitio = peticion.pCatalogo->m_soluciones.value(pedido.m_szNombre)->sitio;
    sitio.m_szVersion = pedido.m_szVersion;
    sitio.m_szServidorImportado = pedido.m_szServidorImportado;
    sitio.SetEstilo(VCSitio::Compartida, pedido.EsCompartida());
    sitio.SetEstilo(VCSitio::Importada, !pedido.m_szServidorImportado.isEmpty());
    {
        VCEscritura escritura(peticion.servidor.m_almacen);
        peticion.servidor.m_soluciones.CuentaBuild(sitio);
        escritura.Confirma();
    }
    peticion.servidor.RecargaCatalogo();
    return eBien;
}

// --- locks of boxes. A lock belongs to a session and ends with it

static VCSesionPtr Bloqueador(VCPeticion const &peticion, QString const &szSolucion, QString const &szCaja)
{
    const QVariant sesion = peticion.servidor.m_almacen.Valor(
        QStringLiteral("SELECT sesion FROM bloqueos WHERE solucion = ? AND caja = ?"), {szSolucion, szCaja});
    return sesion.isNull() ? nullptr : peticion.servidor.m_sesiones.GetPorNumero(sesion.toUInt());
}

// True: the session's program is silent. It has probably crashed, or can't reach the server.
static bool EstaCallada(VCPeticion const &peticion, VCSesion const &sesion)
{
    return peticion.servidor.m_sesiones.GetSilencio(sesion.nFamilia) >= VCSesiones::nSegundosOlvidada;
}

static QString NombreBloqueador(VCPeticion const &peticion, QString const &szSolucion, QString const &szCaja, bool bSoloCallado = false)
{
    const VCSesionPtr pSesion = Bloqueador(peticion, szSolucion, szCaja);
    const bool bEste = pSesion && (!bSoloCallado || EstaCallada(peticion, *pSesion));
    VCUsuariosEntry const *pUsuario = bEste ? peticion.pCatalogo->GetUsuario(pSesion->nUsuario) : nullptr;
    return pUsuario ? pUsuario->m_szNombre : QString();
}

static void PonBloqueo(VCPeticion const &peticion, QString const &szSolucion, QString const &szCaja, bool bBloquea)
{
    if (bBloquea)
        peticion.servidor.m_almacen.Ejecuta(QStringLiteral("INSERT OR REPLACE INTO bloqueos VALUES (?, ?, ?)"),
                                            {szSolucion, szCaja, peticion.pSesion->nNumero});
    else
        peticion.servidor.m_almacen.Ejecuta(QStringLiteral("DELETE FROM bloqueos WHERE solucion = ? AND caja = ?"),
                                            {szSolucion, szCaja});
}

static unsigned short Desbloquea(VCPeticion &peticion)
{
    VCEscritura escritura(peticion.servidor.m_almacen);
    peticion.servidor.m_almacen.Ejecuta(QStringLiteral("DELETE FROM bloqueos WHERE caja = ? AND sesion = ?"),
                                        {peticion.Param(0), peticion.pSesion->nNumero});
    escritura.Confirma();
    return eBien;
}

// Returns the users who have locked boxes of a solution. Parameter 1 is "1": only those whose programs are silent.
static unsigned short DaBloqueadores(VCPeticion &peticion)
{
    const unsigned short nError = Solucion(peticion, VUserGroup::SolutionFlagView);
    if (nError != eBien)
        return nError;
    QList<QPair<QString, QString>> pares;
    const QStringList cajas = peticion.servidor.m_soluciones.GetCajas(peticion.Param(0));
    for (QString const &szCaja : cajas) {
        const QString szUsuario = NombreBloqueador(peticion, peticion.Param(0), szCaja, peticion.Param(1) == QLatin1String("1"));
        if (!szUsuario.isEmpty())
            pares.append({szCaja, szUsuario});
    }
    peticion.conexion.AddToEnvio(static_cast<unsigned short>(pares.size()));
    for (auto const &par : qAsConst(pares)) {
        peticion.conexion.AddToEnvio(par.first);
        peticion.conexion.AddToEnvio(par.second);
    }
    return eBien;
}

// --- boxes

static unsigned short ListaCajas(VCPeticion &peticion)
{
    const unsigned short nError = Solucion(peticion, VUserGroup::SolutionFlagView);
    if (nError != eBien)
        return nError;
    QStringList usuarios;
    QList<QByteArray> cabeceras;
    const QStringList cajas = peticion.servidor.m_soluciones.GetCajas(peticion.Param(0));
    for (QString const &szCaja : cajas) {
        QByteArray imagen;
        VCMapCaja caja, danada;
        danada.m_szID = danada.m_szNombre = szCaja;
        peticion.servidor.m_soluciones.LeeCaja(peticion.Param(0), szCaja, imagen);
        VCFlujo flujo(imagen);
        cabeceras.append(ImagenKrtl(caja.LoadBinaryInfoDir(flujo) ? caja : danada));     // a box without contents
        usuarios.append(NombreBloqueador(peticion, peticion.Param(0), szCaja));
    }
    peticion.conexion.AddToEnvio(static_cast<unsigned short>(cabeceras.size()));
    for (QByteArray const &cabecera : qAsConst(cabeceras))
        peticion.conexion.AddToEnvio(cabecera);
    for (QString const &szUsuario : qAsConst(usuarios))
        peticion.conexion.AddToEnvio(szUsuario);
    peticion.conexion.AddToEnvio(int(Solucion(peticion, VUserGroup::SolutionFlagCreate) == eBien), 1);
    return eBien;
}

// Reads the box that parameters 0 and 1 name, if the user has these rights on its solution.
static unsigned short Caja(VCPeticion const &peticion, quint32 nFlags, QByteArray &imagen)
{
    const unsigned short nError = Solucion(peticion, nFlags);
    if (nError != eBien)
        return nError;
    const bool bLeida = VCSoluciones::EsNombreCaja(peticion.Param(1))
        && peticion.servidor.m_soluciones.LeeCaja(peticion.Param(0), peticion.Param(1), imagen);
    return bLeida ? eBien : eCajaDesconocida;
}

static unsigned short LeeCaja(VCPeticion &peticion)
{
    QByteArray imagen;
    const unsigned short nError = Caja(peticion, VUserGroup::SolutionFlagView, imagen);
    if (nError != eBien)
        return nError;
    peticion.conexion.AddToEnvio(ComprimeKrtl(imagen));
    if (peticion.Param(2) == QLatin1String("E")) {
        const VCSesionPtr pSesion = Bloqueador(peticion, peticion.Param(0), peticion.Param(1));
        peticion.conexion.AddToEnvio(pSesion == peticion.pSesion ? QString()
                                                                 : NombreBloqueador(peticion, peticion.Param(0), peticion.Param(1)));
    }
    return eBien;
}

static unsigned short BloqueaCaja(VCPeticion &peticion)
{
    const auto turno = TurnoDeSoluciones(peticion);
    QByteArray imagen;
    const unsigned short nError = Caja(peticion, VUserGroup::SolutionFlagEdit, imagen);
    if (nError != eBien)
        return nError;
    // A user can take over the lock of another session of his own. Another user can get the lock of a
    // silent session if parameter 3 confirms this.
    const VCSesionPtr pSesion = Bloqueador(peticion, peticion.Param(0), peticion.Param(1));
    if (pSesion && pSesion->nUsuario != peticion.pSesion->nUsuario
        && !(peticion.Param(3) == QLatin1String("1") && EstaCallada(peticion, *pSesion)))
        return eCajaBloqueada;
    VCCabeceraCaja cabecera;
    if (!cabecera.Lee(imagen))
        return eErrorLectura;
    {
        VCEscritura escritura(peticion.servidor.m_almacen);
        PonBloqueo(peticion, peticion.Param(0), peticion.Param(1), true);
        escritura.Confirma();
    }
    const bool bActual = peticion.Param(2).toInt() == cabecera.nHistoria;
    peticion.conexion.AddToEnvio(int(bActual), 1);
    if (!bActual)
        peticion.conexion.AddToEnvio(ComprimeKrtl(imagen));
    return eBien;
}

static unsigned short PuedeGuardarCaja(VCPeticion &peticion)
{
    const bool bExiste = VCSoluciones::EsNombreCaja(peticion.Param(1))
        && QFile::exists(peticion.servidor.m_soluciones.GetSenda(peticion.Param(0), peticion.Param(1)));
    return Solucion(peticion, bExiste ? VUserGroup::SolutionFlagEdit : VUserGroup::SolutionFlagCreate);
}

static unsigned short GuardaCaja(VCPeticion &peticion)
{
    const QString szSolucion = peticion.Param(0);
    const QString szCaja = peticion.Param(1);
    VCSoluciones &soluciones = peticion.servidor.m_soluciones;
    QByteArray imagen;
    VCCabeceraCaja cabecera;
    if (!VCSoluciones::EsNombreCaja(szCaja) || !ExpandeKrtl(peticion.cargas.first(), imagen) || !cabecera.Lee(imagen)
        || !VCSoluciones::CargaEntera(szCaja, imagen))
        return eErrorOperacion;

    const auto turno = TurnoDeSoluciones(peticion);
    QByteArray guardada;
    const bool bNueva = !soluciones.LeeCaja(szSolucion, szCaja, guardada);
    if (const unsigned short nError = PuedeGuardarCaja(peticion))        // again: others may have created or deleted the box
        return nError;
    const VCSesionPtr pSesion = Bloqueador(peticion, szSolucion, szCaja);
    if (pSesion && pSesion != peticion.pSesion)
        return pSesion->nUsuario == peticion.pSesion->nUsuario ? eCajaNoBloqueada : eCajaBloqueada;
    if (!pSesion && !bNueva) {
        // The session with the lock has ended, or the client repeats a save that has already unlocked the box.
        VCCabeceraCaja anterior;
        if (imagen != guardada && (!anterior.Lee(guardada) || cabecera.nHistoria != anterior.nHistoria + 1))
            return eCajaNoBloqueada;
    }
    imagen = soluciones.Numera(szSolucion, imagen);
    if (!soluciones.GuardaCaja(szSolucion, imagen))
        return eErrorEscritura;
    VCSitio sitio = peticion.pCatalogo->m_soluciones.value(szSolucion)->sitio;
    {
        VCEscritura escritura(peticion.servidor.m_almacen);
        soluciones.CuentaBuild(sitio);
        PonBloqueo(peticion, szSolucion, szCaja, peticion.Param(2) != QLatin1String("1"));
        escritura.Confirma();
    }
    peticion.servidor.RecargaCatalogo();
    peticion.conexion.AddToEnvio(static_cast<unsigned int>(sitio.m_nBuild));
    peticion.conexion.AddToEnvio(sitio.m_dtBuild);
    return eBien;
}

static unsigned short BorraCaja(VCPeticion &peticion)
{
    const auto turno = TurnoDeSoluciones(peticion);
    QByteArray imagen;
    const unsigned short nError = Caja(peticion, VUserGroup::SolutionFlagDelete, imagen);
    if (nError != eBien)
        return nError;
    if (TieneInstancias(peticion, peticion.Param(0), peticion.Param(1)))
        return eCajasConInstancias;
    const VCSesionPtr pSesion = Bloqueador(peticion, peticion.Param(0), peticion.Param(1));
    if (pSesion && pSesion->nUsuario != peticion.pSesion->nUsuario)
        return eCajaBloqueada;
    if (!QFile::remove(peticion.servidor.m_soluciones.GetSenda(peticion.Param(0), peticion.Param(1))))
        return eErrorOperacion;
    VCEscritura escritura(peticion.servidor.m_almacen);
    PonBloqueo(peticion, peticion.Param(0), peticion.Param(1), false);
    escritura.Confirma();
    return eBien;
}

static unsigned short BorraSolucion(VCPeticion &peticion)
{
    const auto turno = TurnoDeSoluciones(peticion);
    const QString szNombre = peticion.Param(0);
    if (!peticion.pCatalogo->m_soluciones.contains(szNombre))
        return eSolucionDesconocida;
    if (!peticion.pCatalogo->PuedeDerecho(peticion.pSesion->nUsuario, VUserGroup::eBorrarSoluciones))
        return eNoAutorizado;
    if (TieneInstancias(peticion, szNombre))
        return eCajasConInstancias;
    for (QString const &szCaja : peticion.servidor.m_soluciones.GetCajas(szNombre)) {
        const VCSesionPtr pSesion = Bloqueador(peticion, szNombre, szCaja);
        if (pSesion && pSesion->nUsuario != peticion.pSesion->nUsuario)
            return eCajaBloqueada;
    }
    {
        VCEscritura escritura(peticion.servidor.m_almacen);
        peticion.servidor.m_almacen.Ejecuta(QStringLiteral("DELETE FROM soluciones WHERE nombre = ?"), {szNombre});
        peticion.servidor.m_almacen.Ejecuta(QStringLiteral("DELETE FROM bloqueos WHERE solucion = ?"), {szNombre});
        escritura.Confirma();
    }
    QDir(peticion.servidor.m_soluciones.GetSenda(szNombre)).removeRecursively();
    peticion.servidor.RecargaCatalogo();
    return eBien;
}

// --- attached files

static unsigned short Adjunta(VCPeticion &peticion)
{
    const unsigned short nError = Solucion(peticion, VUserGroup::SolutionFlagEdit);
    if (nError != eBien)
        return nError;
    QString szNombre;
    unsigned long long nTam = 0;
    LeeImagenKrtl(RecibeCorta(peticion.conexion), szNombre);
    peticion.conexion.ReadResponse(nTam);
    VCSoluciones const &soluciones = peticion.servidor.m_soluciones;
    bool bEscrito = false;
    bool bLeido = false;
    const auto recibe = [&](QIODevice *pFichero) {
        QByteArray trozo(1 << 20, Qt::Uninitialized);
        bEscrito = pFichero;
        while (nTam > 0) {
            const int n = int(qMin<quint64>(nTam, quint64(trozo.size())));
            peticion.conexion.ReadResponse(trozo.data(), n, 60);
            bEscrito = pFichero && bEscrito && pFichero->write(trozo.constData(), n) == n;
            nTam -= quint64(n);
        }
        bLeido = true;
        return bEscrito;
    };
    const bool bNombre = VCSoluciones::EsNombreAdjunto(szNombre) && QDir().mkpath(soluciones.GetSendaAdjunto(peticion.Param(0), QString()));
    const bool bGuardado = bNombre && EscribeFichero(soluciones.GetSendaAdjunto(peticion.Param(0), szNombre),
                                                     [&](QIODevice &fichero) { return recibe(&fichero); });
    if (!bLeido)
        recibe(nullptr);
    peticion.conexion.CargaLeida();
    if (bGuardado)
        return eBien;
    return bNombre ? eErrorEscritura : eErrorOperacion;
}

static unsigned short DaAdjunto(VCPeticion &peticion)
{
    const unsigned short nError = Solucion(peticion, VUserGroup::SolutionFlagView);
    if (nError != eBien)
        return nError;
    QFile fichero(peticion.servidor.m_soluciones.GetSendaAdjunto(peticion.Param(0), peticion.Param(1)));
    if (!VCSoluciones::EsNombreAdjunto(peticion.Param(1)) || !fichero.open(QIODevice::ReadOnly))
        return eNoExiste;
    const QByteArray datos = fichero.readAll();
    if (fichero.error() != QFileDevice::NoError)
        return eErrorLectura;
    peticion.conexion.AddToEnvio(datos);
    return eBien;
}

// --- shared solutions

static unsigned short Exporta(VCPeticion &peticion)
{
    const QString szSolucion = peticion.Param(0);
    if (const unsigned short nError = Solucion(peticion, VUserGroup::SolutionFlagExport))
        return nError;
    if (!peticion.pCatalogo->m_soluciones.value(szSolucion)->sitio.EsCompartida())
        return eNoAutorizado;
    VCSoluciones const &soluciones = peticion.servidor.m_soluciones;
    QFileInfoList ficheros;
    for (QString const &szCaja : soluciones.GetCajas(szSolucion))
        ficheros.append(soluciones.GetSenda(szSolucion, szCaja));
    for (QFileInfo const &adjunto : QDir(soluciones.GetSendaAdjunto(szSolucion, QString())).entryInfoList(QDir::Files, QDir::Name)) {
        if (!VCSoluciones::EsNombreCaja(adjunto.fileName()))     // the other server would take it for a box
            ficheros.append(adjunto);
    }
    if (!std::all_of(ficheros.cbegin(), ficheros.cend(), std::mem_fn(&QFileInfo::isReadable)))
        return eErrorLectura;
    peticion.conexion.EnviaYa();
    EnviaSecuencia(peticion.conexion, ficheros, 1);
    return eBien;
}

// Checks an imported file. If it is a changed box, makes its history number higher than the stored one.
static unsigned short PreparaImportado(VCPeticion const &peticion, QFileInfo const &info)
{
    if (!VCSoluciones::EsNombreCaja(info.fileName()))
        return VCSoluciones::EsNombreAdjunto(info.fileName()) ? eBien : eErrorOperacion;
    if (Bloqueador(peticion, peticion.Param(0), info.fileName()))
        return eCajaBloqueada;
    QFile fichero(info.filePath());
    const QByteArray imagen = fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : QByteArray();
    if (!VCSoluciones::CargaEntera(info.fileName(), imagen))
        return eErrorOperacion;
    return EscribeFichero(info.filePath(), peticion.servidor.m_soluciones.Numera(peticion.Param(0), imagen)) ? eBien : eErrorEscritura;
}

// Moves the files to their places when all were received and checked. Until then they are in a temporary folder.
static unsigned short Importa(VCPeticion &peticion)
{
    const QString szSolucion = peticion.Param(0);
    if (const unsigned short nError = Solucion(peticion, VUserGroup::SolutionFlagInstall))
        return nError;
    VCSoluciones &soluciones = peticion.servidor.m_soluciones;
    const QTemporaryDir espera(soluciones.GetSenda(szSolucion, QStringLiteral(".import-")));
    if (!espera.isValid() || !QDir().mkpath(soluciones.GetSendaAdjunto(szSolucion, QString())))
        return eErrorEscritura;
    const QStringList aszPerdidos = RecibeSecuencia(peticion.conexion, espera.path());
    peticion.conexion.CargaLeida();
    if (!aszPerdidos.isEmpty())
        return EsNombrePlano(aszPerdidos.first()) ? eErrorEscritura : eErrorOperacion;

    const auto turno = TurnoDeSoluciones(peticion);
    if (const unsigned short nError = Solucion(peticion, VUserGroup::SolutionFlagInstall))
        return nError;
    const QFileInfoList ficheros = QDir(espera.path()).entryInfoList(QDir::Files | QDir::Hidden);
    for (QFileInfo const &info : ficheros) {
        if (const unsigned short nError = PreparaImportado(peticion, info))
            return nError;
    }
    const bool bColocados = soluciones.Coloca(peticion.pCatalogo->m_soluciones.value(szSolucion)->sitio, espera.path());
    peticion.servidor.RecargaCatalogo();
    return bColocados ? eBien : eErrorEscritura;
}

const VCFilaComando _aComandosDev[] = {
    {0, "s", ConectarDev, 0},
    {1, "", EsValida},
    {2, "", CreaSolucion, 0},
    {4, "", ListaCajas, 0},
    {5, "", BloqueaCaja, 1},
    {6, "", LeeCaja, 1},
    {7, "", BloqueaCaja, 1},
    {8, "", LeeCaja, 1},
    {9, "B", GuardaCaja, 1, 0, PuedeGuardarCaja},
    {10, "B", GuardaCaja, 1, 0, PuedeGuardarCaja},
    {11, "", Desbloquea, 0},
    {12, "", SaleUsuario, -1, eCualquierClave},
    {13, "", BorraSolucion, 0},
    {14, "b", ModificaSolucion},
    {15, "", Exporta, 0},
    {16, "f", Importa, 0},
    {17, "", BorraCaja, 1},
    {18, "a", Adjunta, 0},
    {19, "", DaBloqueadores, 0},
    {20, "", DaAdjunto, 1},
    {21, "s", ConectarParaImportar, 0},
};
const int _nComandosDev = int(std::size(_aComandosDev));
