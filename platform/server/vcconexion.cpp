#include "vcconexion.h"
#include "commands/comandos.h"
#include "protocol/secuenciaficheros.h"
#include "protocol/trozosfichero.h"
#include "protocol/sockets/vcsocketexception.h"
#include "runs/vcejecucion.h"
#include "runs/vcficheroscerrados.h"
#include "vccatalogo.h"
#include "vcservidor.h"
#include <QCryptographicHash>
#include <QElapsedTimer>
#include <QHostAddress>
#include <QScopeGuard>
#include <QSocketNotifier>
#include <QtEndian>
#include <linux/inet_diag.h>
#include <linux/netlink.h>
#include <linux/sock_diag.h>
#include <netinet/in.h>
#include <netinet/tcp.h>
#include <new>
#include <poll.h>
#include <sys/socket.h>
#include <unistd.h>

static constexpr quint32 nMaximoImagen = 64u << 20;
static constexpr quint32 nMaximoCaja = 512u << 20;         // also for a record with its contents
static constexpr quint32 nMaximoLista = 10000;           // images, which together may have nMaximoImagen bytes
static constexpr int nMaximoRespuesta = 1 << 30;
static constexpr int nSegundosOciosa = 60;
static constexpr int nSegundosOciosaCompartida = 3600;
static const QByteArray rechazoSinMas = QByteArray::fromHex("00000c");   // eErrorOperacion

// --- the connection's life

VCConexion::VCConexion(VCServidor &servidor, VCHiloConexion &hilo)
    : m_servidor(servidor), m_hilo(hilo)
{
    static std::atomic<unsigned> s_nConexiones {0};
    m_nNumero = int(s_nConexiones++ % 4096);
}

// Returns the first byte from the client, without removing it. It distinguishes TLS from plain commands,
// which use the same port. 0: nothing received.
static char PrimerByte(VCServidor const &servidor, int nDescriptor)
{
    for (int i = 0; i < nSegundosOciosa * 2 && !servidor.EstaParando(); i++) {
        pollfd espera {nDescriptor, POLLIN, 0};
        if (::poll(&espera, 1, 500) == 0)
            continue;
        char c = 0;
        return ::recv(nDescriptor, &c, 1, MSG_PEEK) == 1 ? c : 0;
    }
    return 0;
}

void VCConexion::Atiende(VCServidor &servidor, VCHiloConexion &hilo, qintptr nDescriptor)
{
    const char cPrimero = PrimerByte(servidor, int(nDescriptor));
    const bool bCifrada = cPrimero == 0x16 && servidor.TieneTls();
    if (!bCifrada && cPrimero != 'V') {
        ::close(int(nDescriptor));
        return;
    }
    VCConexion conexion(servidor, hilo);
    if (!conexion.setSocketDescriptor(nDescriptor))
        return;
    if (!bCifrada && !conexion.peerAddress().isLoopback() && !servidor.m_opciones.bSinCifrar)
        return;
    conexion.setSocketOption(QAbstractSocket::LowDelayOption, 1);
    if (bCifrada) {
        servidor.CifraConexion(conexion);
        conexion.startServerEncryption();
        if (!conexion.waitForEncrypted(10000))
            return;
    }
    try {
        while (conexion.AtiendeComando()) { }
        conexion.Cierra();
    } catch (VCSocketException const &) {    // the client has gone, or sends invalid data
        conexion.abort();
    } catch (VCCargaCorrupta const &) {
        conexion.abort();
    } catch (VCErrorAlmacen const &error) {  // a full disk must not end the server
        servidor.Avisa(error.m_szTexto);
        conexion.abort();
    } catch (std::bad_alloc const &) {       // a request must not end the server
        servidor.Avisa(QStringLiteral("A connection asked for more memory than there is"));
        conexion.abort();
    }
    if (conexion.m_pGuardada)
        servidor.m_repeticiones.AcabaConexion(conexion.m_pGuardada);
}

// Asks the kernel for the owner of the client's socket.
bool VCConexion::EsDeEstaCuenta() const
{
    struct {
        nlmsghdr cabeza;
        union {
            inet_diag_req_v2 pregunta;
            inet_diag_msg respuesta;
        };
    } mensaje {{NLMSG_LENGTH(sizeof mensaje.pregunta), SOCK_DIAG_BY_FAMILY, NLM_F_REQUEST, 0, 0}, {}};
    // AF_INET6: finds IPv4 connections, too, by their mapped addresses.
    mensaje.pregunta = {AF_INET6, IPPROTO_TCP, 0, 0, 0, {htons(peerPort()), htons(localPort()), {}, {}, 0, {INET_DIAG_NOCOOKIE, INET_DIAG_NOCOOKIE}}};
    memcpy(mensaje.pregunta.id.idiag_src, peerAddress().toIPv6Address().c, 16);
    memcpy(mensaje.pregunta.id.idiag_dst, localAddress().toIPv6Address().c, 16);
    const int nNucleo = ::socket(AF_NETLINK, SOCK_RAW | SOCK_CLOEXEC, NETLINK_SOCK_DIAG);
    const bool bResponde = ::send(nNucleo, &mensaje, mensaje.cabeza.nlmsg_len, 0) > 0
        && ::recv(nNucleo, &mensaje, sizeof mensaje, MSG_DONTWAIT) > 0 && mensaje.cabeza.nlmsg_type == SOCK_DIAG_BY_FAMILY;
    ::close(nNucleo);
    // For a closed socket the kernel names root.
    const bool bSuya = mensaje.respuesta.idiag_state == TCP_ESTABLISHED && mensaje.respuesta.idiag_uid == ::geteuid();
    return peerAddress().isLoopback() && (bSuya || !bResponde);
}

bool VCConexion::EsperaComando()
{
    QElapsedTimer reloj;
    reloj.start();
    while (!HayDatos(500)) {
        if (m_servidor.EstaParando() || reloj.elapsed() > 1000ll * (m_bCompartida ? nSegundosOciosaCompartida : nSegundosOciosa))
            return false;
    }
    return true;
}

// --- receiving

VCSesionPtr VCConexion::BuscaSesion(QByteArray const &clave)
{
    if (m_pUltimaSesion && clave == m_ultimaClave && m_servidor.m_sesiones.EstaViva(*m_pUltimaSesion))
        return m_pUltimaSesion;
    m_ultimaClave = clave;
    m_pUltimaSesion = m_servidor.m_sesiones.Busca(clave);
    m_pLinea = m_pUltimaSesion ? m_pUltimaSesion->pLinea : nullptr;
    return m_pUltimaSesion;
}

// bGuarda false: skips the bytes, because the next command follows them.
QByteArray VCConexion::LeeBytes(quint32 nTam, quint32 nMaximo, bool bGuarda)
{
    if (nTam > nMaximo)
        throw VCCargaCorrupta();
    QByteArray datos;
    for (quint32 nLeidos = 0; nLeidos < nTam;) {
        const int n = int(qMin(nTam - nLeidos, bGuarda ? 1u << 20 : 64u << 10));
        const int nSitio = bGuarda ? int(nLeidos) : 0;
        if (datos.size() < nSitio + n)
            datos.resize(nSitio + n);
        ReadResponse(datos.data() + nSitio, n, 60);
        nLeidos += quint32(n);
    }
    return bGuarda ? datos : QByteArray();
}

void VCConexion::LeeLista(VCPeticion &peticion, bool bGuarda)
{
    unsigned int nCuantas = 0;
    ReadResponse(nCuantas);
    if (nCuantas > nMaximoLista)
        throw VCCargaCorrupta();
    for (quint32 nSitio = nMaximoImagen; nCuantas > 0; nCuantas--) {
        unsigned int nTam = 0;
        ReadResponse(nTam);
        peticion.cargas.append(LeeBytes(nTam, nSitio, bGuarda));
        nSitio -= nTam;
    }
}

void VCConexion::LeeCargas(VCFilaComando const &fila, VCPeticion &peticion, bool bGuarda)
{
    const auto imagen = [&](quint32 nMaximo) {
        unsigned int nTam = 0;
        ReadResponse(nTam);
        return LeeBytes(nTam, nMaximo, bGuarda);
    };
    for (const char *p = fila.pszCargas; *p; p++) {
        switch (*p) {
        case 'n': peticion.cargas.append(LeeBytes(4, 4, bGuarda)); break;
        case 'b': peticion.cargas.append(imagen(nMaximoImagen)); break;
        case 'B': peticion.cargas.append(imagen(nMaximoCaja)); break;
        case 's': peticion.cargas.append(imagen(256)); break;
        case 'v':
            if (peticion.parametros.contains(QLatin1String("v")))
                peticion.cargas.append(imagen(nMaximoImagen));
            break;
        case 'l': LeeLista(peticion, bGuarda); break;
        case 'k': {
            unsigned int nTam = 0;
            ReadResponse(nTam);
            peticion.cargas.append(LeeBytes(nTam, nMaximoImagen, bGuarda));
            peticion.cargas.append(LeeBytes(nTam, nMaximoImagen, bGuarda));
            break;
        }
        case 'r': {
            // The second number of the record's image is the length of its buffer, and so of the old buffer.
            unsigned int nTam = 0;
            ReadResponse(nTam);
            if (nTam < 8)
                throw VCCargaCorrupta();
            const QByteArray cabeza = LeeBytes(8, 8, true);
            peticion.cargas.append(cabeza + LeeBytes(nTam - 8, nMaximoCaja, bGuarda));
            peticion.cargas.append(LeeBytes(qFromBigEndian<quint32>(cabeza.constData() + 4), nMaximoImagen, bGuarda));
            break;
        }
        default:                             // files: the command reads them, or they are skipped later
            m_cPendiente = *p;
            return;
        }
    }
}

void VCConexion::DescartaFicheros()
{
    const char cPendiente = std::exchange(m_cPendiente, 0);
    if (cPendiente == 'c') {
        RecibeTrozos(*this, nullptr);
    } else if (cPendiente == 'f') {
        RecibeSecuencia(*this, QString());
    } else if (cPendiente == 'a') {
        unsigned long long nTam = 0;
        RecibeCorta(*this);
        ReadResponse(nTam);
        for (; nTam > 0; nTam -= qMin<quint64>(nTam, 1u << 20))
            LeeBytes(quint32(qMin<quint64>(nTam, 1u << 20)), 1u << 20, false);
    }
}

// --- the reply

void VCConexion::Vuelca(const char *pDatos, int nBytes)
{
    if (m_bDirecto)
        VCKrtlBlockingSocket::Vuelca(pDatos, nBytes);
    else
        m_respuesta.append(pDatos, nBytes);
}

void VCConexion::EnviaYa()
{
    if (!m_respuesta.isEmpty()) {
        FinalizarEnvio();
        VCKrtlBlockingSocket::Vuelca(m_respuesta.constData(), m_respuesta.size());
        m_respuesta.clear();
    }
    m_bDirecto = true;
    FinalizarEnvio();
}

void VCConexion::ExigeSeguir()
{
    if (m_respuesta.size() < m_nMirada)
        return;
    m_nMirada = m_respuesta.size() + (1 << 20);
    if (SeHaIdo())
        throw VCEjecucionDetenida();
    if (m_respuesta.size() > nMaximoRespuesta)
        throw VCErrorAlmacen(QStringLiteral("An answer of more than %1 MB was asked for").arg(nMaximoRespuesta >> 20));
}

static QByteArray GetMensajeDeAvance(int nPorcentaje, QString const &szTexto)
{
    QByteArray mensaje;
    VCFlujo(&mensaje, QIODevice::WriteOnly) << quint8(2) << quint16(nPorcentaje) << ImagenKrtl(szTexto);
    return mensaje;
}

void VCConexion::Anuncia(int nPorcentaje, QString const &szTexto)
{
    if (m_bAvanza)
        m_anuncio = GetMensajeDeAvance(nPorcentaje, szTexto);
}

void VCConexion::Avanza(int nPorcentaje, QString const &szTexto)
{
    if (!m_bAvanza || SeHaIdo())
        return;
    const QByteArray mensaje = GetMensajeDeAvance(nPorcentaje, szTexto);
    try {
        VCKrtlBlockingSocket::Vuelca(mensaje.constData(), mensaje.size());
    } catch (VCSocketException const &) {    // the command continues: the client may repeat it to get the reply
        ::shutdown(int(socketDescriptor()), SHUT_RDWR);
    }
}

bool VCConexion::SeHaIdo() const
{
    return socketDescriptor() < 0 || VCEnCurso::SeHaIdo(int(socketDescriptor()));
}

void VCConexion::GuardaRespuesta()
{
    if (!m_pGuardada)
        return;
    FinalizarEnvio();
    m_servidor.m_repeticiones.Guarda(m_servidor.m_almacen, m_nNumero, m_pGuardada->peticion, m_anuncio + m_respuesta, true);
}

void VCConexion::GuardaFirme()
{
    if (!m_pGuardada)
        return;
    m_bFirme = true;
    const QByteArray anuncio = m_bAvanza ? GetMensajeDeAvance(nPorcentajeFirme, QString()) : QByteArray();
    m_servidor.m_repeticiones.Guarda(m_servidor.m_almacen, m_nNumero, m_pGuardada->peticion, anuncio + rechazoSinMas, false);
}

void VCConexion::OlvidaFirme()
{
    m_bFirme = false;
    if (m_pGuardada)
        m_servidor.m_repeticiones.Borra(m_servidor.m_almacen, m_nNumero);
}

// Deletes the stored reply to an earlier equal command, which isn't valid for this one. Disables the socket notifiers:
// scripts process events, which must not close the socket.
void VCConexion::EmpiezaLargo()
{
    for (QSocketNotifier *pAviso : findChildren<QSocketNotifier *>())
        pAviso->setEnabled(false);
    if (m_pGuardada)
        m_servidor.m_repeticiones.OlvidaGuardadas(m_servidor.m_almacen, m_pGuardada->peticion);
}

void VCConexion::EmpiezaRespuesta(int nComando)
{
    IniciarEnvio();
    m_anuncio.clear();
    m_respuesta.clear();
    m_nMirada = 0;
    m_bFirme = false;
    AddToEnvio(1, 1);
    AddToEnvio(static_cast<unsigned short>(nComando));
}

void VCConexion::Responde(unsigned short nError, VCRepeticiones::EntradaPtr const &pEntrada)
{
    if (nError != eBien && !m_bDirecto) {
        IniciarEnvio();
        m_respuesta.clear();
        AddToEnvio(0, 1);
        AddToEnvio(nError);
    }
    if (!m_anuncio.isEmpty()) {
        FinalizarEnvio();
        m_respuesta.prepend(std::exchange(m_anuncio, QByteArray()));
    }
    if (pEntrada) {
        FinalizarEnvio();
        m_servidor.m_repeticiones.Acaba(pEntrada, m_respuesta);
    }
    if (m_bFirme) {
        try {
            VCEscritura escritura(m_servidor.m_almacen, false);
            GuardaRespuesta();
            escritura.Confirma();
        } catch (VCErrorAlmacen const &error) {          // the stored reply already reports the effects
            m_servidor.Avisa(error.m_szTexto);
        }
    }
    EnviaYa();
    m_bDirecto = false;
}

// --- one command

unsigned short VCConexion::Ejecuta(unsigned short (*pPaso)(VCPeticion &), VCPeticion &peticion)
{
    m_hilo.SetOcupado(true);
    const auto libre = qScopeGuard([this] { m_hilo.SetOcupado(false); });
    try {
        return pPaso(peticion);
    } catch (VCErrorAlmacen const &error) {
        m_servidor.Avisa(error.m_szTexto);
        return error.m_bDisco ? eErrorEscritura : eErrorOperacion;
    } catch (VCEjecucionDetenida const &) {
        return eTransaccionDeshecha;
    }
}

// For commands that must not run twice. True: the client has repeated the command, and has got the first reply.
bool VCConexion::RespondeComoEntonces(QByteArray const &linea, VCPeticion const &peticion)
{
    QCryptographicHash huella(QCryptographicHash::Sha256);
    huella.addData(linea);
    for (QByteArray const &carga : peticion.cargas)
        huella.addData(carga);
    QByteArray respuesta;
    if (peticion.bRepetida && m_servidor.m_repeticiones.Busca(huella.result(), respuesta, [this] { Avanza(0); })) {
        IniciarEnvio();
        m_respuesta = respuesta;
        Responde(eBien);
        return true;
    }
    m_pGuardada = m_servidor.m_repeticiones.Empieza(huella.result());
    return false;
}

unsigned short VCConexion::EjecutaEnSuVersion(int nGrupo, VCFilaComando const &fila, VCPeticion &peticion)
{
    // Only for commands of applications: a long upload would prevent others from opening an application.
    const bool bVersiones = nGrupo == 0 && !(fila.nOpciones & eSinVersiones);
    if (bVersiones)
        m_servidor.m_cerrojoVersiones.lockForRead();
    const auto libera = qScopeGuard([&] {
        if (bVersiones)
            m_servidor.m_cerrojoVersiones.unlock();
    });
    // A new version may have ended the session while the command waited for the lock.
    const bool bAcabada = peticion.pSesion && !peticion.pSesion->bViva && !(fila.nOpciones & eCualquierClave);
    if (nGrupo == 0 && peticion.pSesion)
        m_servidor.m_fichas.AcabaRotas(peticion.pSesion->nFamilia);
    const VCFicherosCerrados::EnCompartidas enCompartidas(nGrupo == 3);
    return bAcabada ? static_cast<unsigned short>(eClaveIncorrecta) : Ejecuta(fila.pEjecuta, peticion);
}

// Replaces unprintable characters, such as line breaks, so that a client can't add lines to the log.
static QString EnUnaLinea(QString szTexto)
{
    for (QChar &c : szTexto)
        c = c.isPrint() ? c : QLatin1Char('?');
    return szTexto.left(100);
}

bool VCConexion::AtiendeComando()
{
    if (!EsperaComando())
        return false;
    const int nLinea = ReceiveHasta(m_linea, '\n', 16, 64 * 1024);
    const QByteArray linea = QByteArray::fromRawData(m_linea.constData(), nLinea);
    int nGrupo = -1;
    int nComando = -1;
    QStringList parametros;
    const bool bLinea = PartirComando(linea, nGrupo, nComando, parametros);
    if (nGrupo < 0)
        return false;
    m_servidor.AtiendeVerbos();

    if (nGrupo == 4) {                       // "MultiOn" doesn't need a valid key
        m_bCompartida = true;
        m_nMarcas++;
        EmpiezaRespuesta(nComando);
        Responde(eBien);
        return true;
    }
    QElapsedTimer reloj;
    reloj.start();
    const bool bAnunciada = m_nMarcas >= 2;
    m_nMarcas = 0;
    if (m_pGuardada) {
        m_servidor.m_repeticiones.Olvida(m_pGuardada);
        m_pGuardada.reset();
    }

    VCFilaComando const *pFila = BuscaComando(nGrupo, nComando);
    const bool bConClave = EsFirstParamEnganche(nGrupo, nComando);
    VCPeticion peticion {m_servidor, *this, m_servidor.GetCatalogo(), nullptr, parametros, {}, bAnunciada, {}, {}, 0};
    m_bAvanza = pFila && (pFila->nOpciones & eAvanza);
    if (bConClave && !parametros.isEmpty()) {
        peticion.clave = parametros.first().toLatin1();
        peticion.pSesion = BuscaSesion(peticion.clave);
        peticion.parametros.removeFirst();
    }
    if (peticion.pSesion)
        m_hilo.Reconoce();
    unsigned short nError = eBien;
    if (!bLinea || !pFila)
        nError = eComandoDesconocido;
    else if (bConClave && !peticion.pSesion && !(pFila->nOpciones & eCualquierClave))
        nError = eClaveIncorrecta;
    else if (pFila->pAdmite)
        nError = Ejecuta(pFila->pAdmite, peticion);
    // Reads the payloads even if the command is refused, but doesn't keep them then.
    if (pFila)
        LeeCargas(*pFila, peticion, nError == eBien);
    // First registers the command, then checks whether the client is still there. So if the client sends the next command
    // over another connection, this command doesn't run, or the next one waits for it (except for eNoSeEspera).
    const int nDescriptor = int(socketDescriptor());
    const bool bCambia = !pFila || !(pFila->nOpciones & eNoSeEspera);
    if (peticion.pSesion)
        peticion.pSesion->enCurso.Empieza(nDescriptor, bCambia);
    const auto acabado = qScopeGuard([&] {
        if (peticion.pSesion)
            peticion.pSesion->enCurso.Acaba(nDescriptor, bCambia);
    });
    if (VCEnCurso::SeHaIdo(nDescriptor))
        return false;

    EmpiezaRespuesta(nComando);
    if (nError == eBien && (pFila->nOpciones & eGuardaRespuesta) && RespondeComoEntonces(linea, peticion))
        return true;
    // After an exception stores an error, so that a repeated command doesn't wait for the reply for ever.
    auto sinAcabar = qScopeGuard([this] {
        if (m_pGuardada)
            m_servidor.m_repeticiones.Acaba(m_pGuardada, m_anuncio + rechazoSinMas);
    });
    if (nError == eBien)
        nError = EjecutaEnSuVersion(nGrupo, *pFila, peticion);
    if (m_cPendiente)
        DescartaFicheros();
    Responde(nError, m_pGuardada);
    sinAcabar.dismiss();
    if (peticion.alEntregar)
        peticion.alEntregar();
    if (!m_servidor.TieneLog())
        return pFila != nullptr;

    const int nSesion = peticion.pSesion ? int(peticion.pSesion->nNumero) : 0;
    const QString szObjeto = pFila && pFila->nLog >= 0 ? EnUnaLinea(peticion.Param(pFila->nLog)) : QString();
    // szQuien: the user, or the client's address before a login. The object of a login is the user's name.
    VCUsuariosEntry const *pUsuario = peticion.pCatalogo->GetUsuario(peticion.pSesion ? peticion.pSesion->nUsuario : peticion.nUsuario);
    const QString szQuien = pUsuario ? EnUnaLinea(pUsuario->m_szNombre) : peerAddress().toString();
    m_servidor.EscribeLog(QStringLiteral("%1\t%2%3\t%6\t%4\t%5\t%7").arg(nSesion).arg(QLatin1Char("RDAIS"[nGrupo])).arg(nComando)
                              .arg(reloj.elapsed()).arg(nError).arg(szObjeto, szQuien));
    return pFila != nullptr;
}
