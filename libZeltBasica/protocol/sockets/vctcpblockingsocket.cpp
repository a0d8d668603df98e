/*
 * Connects, sends and receives with blocking calls that wait in short steps, so that a time limit
 * or a cancellation can end them. Conecta() looks up the host, tries its addresses in turn on a
 * plain descriptor and hands the connected one to Qt, which adds TLS if wanted. Unencrypted data
 * then bypasses Qt: EscribeDirecto() writes to the descriptor, and HayDatos() fills m_pEntrada,
 * from which readData() serves the readers. Encrypted data goes through QSslSocket. Failures to
 * send or receive are first recorded as the socket's error and then thrown as VCSocketException,
 * which copies them.
 */
#include "vctcpblockingsocket.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "protocol/sockets/vcsocketexception.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include <QCoreApplication>
#include <QDeadlineTimer>
#include <QHostAddress>
#include <QHostInfo>
#include <QNetworkProxy>
#include <QProgressBar>
#include <QThread>
#include <QtEndian>
#include <cerrno>
#include <cstring>
#include <future>
#include <optional>
#include <net/if.h>
#include <netinet/in.h>
#include <netinet/tcp.h>
#include <poll.h>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>
#include <utility>

static constexpr int nTamEntrada = 64 * 1024;

VCTcpBlockingSocket::VCTcpBlockingSocket()
{
    setProxy(QNetworkProxy::NoProxy);        // the application's proxy is for the web browser
}

VCTcpBlockingSocket::~VCTcpBlockingSocket() = default;

// --- connection

// Finds the addresses of a host. Qt's lookup can't be interrupted, and takes half a minute if the
// network has failed: so it has its own thread.
static QList<QHostAddress> BuscaHost(QString const &szHost, QDeadlineTimer const &plazo, VCEsperaServidor &espera)
{
    // A numeric address parses and is returned as the only entry, without a thread. A host name
    // leaves the address null.
    const QHostAddress direccion(szHost);
    if (!direccion.isNull())
        return {direccion};
    // The thread owns the promise and a copy of the name, so it can outlive this call: after a
    // timeout it finishes the lookup and sets a result that nobody reads. The future of a promise
    // doesn't block in its destructor, as one from std::async would.
    std::promise<QHostInfo> promesa;
    std::future<QHostInfo> hallado = promesa.get_future();
    std::thread([szHost, promesa = std::move(promesa)]() mutable { promesa.set_value(QHostInfo::fromName(szHost)); }).detach();
    while (hallado.wait_for(std::chrono::milliseconds(VCEsperaServidor::nTramo)) != std::future_status::ready) {
        if (plazo.hasExpired() || !espera.Sigue())
            return {};
    }
    // A failed lookup gives an empty list, so Conecta() tries nothing and reports
    // HostNotFoundError.
    return hallado.get().addresses();
}

// Starts a connection without Qt, which gives up an attempt as soon as a wait for it ends. Qt gets the finished connection.
void VCTcpBlockingSocket::EmpiezaConexion(QHostAddress const &direccion, unsigned short nPuerto)
{
    sockaddr_in6 a6 {};
    sockaddr_in a4 {};
    const bool bV4 = direccion.protocol() == QAbstractSocket::IPv4Protocol;
    a4.sin_family = AF_INET;
    a6.sin6_family = AF_INET6;
    // Both structures are filled, but connect() gets the one that bV4 selects. Port and IPv4
    // address are numbers in host order and must be swapped; the IPv6 address is already an array
    // of bytes in network order.
    a4.sin_port = a6.sin6_port = qToBigEndian(nPuerto);
    a4.sin_addr.s_addr = qToBigEndian(direccion.toIPv4Address());
    const Q_IPV6ADDR crudo = direccion.toIPv6Address();
    memcpy(&a6.sin6_addr, &crudo, sizeof crudo);
    // A link-local IPv6 address is ambiguous without its interface. if_nametoindex() returns 0 if
    // it finds none, which leaves the scope unset.
    a6.sin6_scope_id = if_nametoindex(direccion.scopeId().toLatin1().constData());
    // Non-blocking, so connect() normally returns at once with EINPROGRESS and
    // waitForConnected_PorPasos() does the waiting. If socket() fails, connect() on -1 fails too,
    // and DejaConexion() then has nothing to close.
    m_nEnCamino = ::socket(bV4 ? AF_INET : AF_INET6, SOCK_STREAM | SOCK_NONBLOCK | SOCK_CLOEXEC, 0);
    if (::connect(m_nEnCamino, bV4 ? reinterpret_cast<sockaddr *>(&a4) : reinterpret_cast<sockaddr *>(&a6), bV4 ? sizeof a4 : sizeof a6) != 0
        && errno != EINPROGRESS)
        DejaConexion(QAbstractSocket::NetworkError, QString::fromLocal8Bit(strerror(errno)));        // failed at once, e.g. no route
}

void VCTcpBlockingSocket::DejaConexion(QAbstractSocket::SocketError error, QString const &szTexto)
{
    // Setting m_nEnCamino to -1 is also the signal that makes Conecta() leave its inner loop and
    // go on to the next address.
    if (m_nEnCamino >= 0)
        ::close(std::exchange(m_nEnCamino, -1));
    setSocketError(error);
    setErrorString(szTexto);
}

// Waits for one step. False: not connected yet, or failed.
bool VCTcpBlockingSocket::waitForConnected_PorPasos(int nMilisegundos)
{
    // A step that runs out, or is interrupted by a signal, returns false with the descriptor still
    // open. The caller tells this from a failure by m_nEnCamino, which is -1 after a failure.
    pollfd espera {m_nEnCamino, POLLOUT, 0};
    if (m_nEnCamino < 0 || ::poll(&espera, 1, nMilisegundos) <= 0)
        return false;
    // Being writable means only that the attempt has ended. SO_ERROR tells how: 0 if connected,
    // otherwise a code such as ECONNREFUSED.
    int nError = 0;
    socklen_t nTam = sizeof nError;
    ::getsockopt(m_nEnCamino, SOL_SOCKET, SO_ERROR, &nError, &nTam);
    if (nError)
        DejaConexion(QAbstractSocket::ConnectionRefusedError, QString::fromLocal8Bit(strerror(nError)));
    // Qt forgets the encryption of the last connection only when it starts a connection itself. So it starts one
    // that fails at once, without sending anything.
    if (!nError && !EsDirecta())
        connectToHost(QStringLiteral("0.0.0.0"), 0, QIODevice::ReadWrite, QAbstractSocket::IPv6Protocol);
    // Qt takes over the descriptor here. m_nEnCamino is given up in the same step, so that
    // DejaConexion() can't close a descriptor that Qt is using.
    return !nError && setSocketDescriptor(std::exchange(m_nEnCamino, -1), QAbstractSocket::ConnectedState, QIODevice::ReadWrite);
}

bool VCTcpBlockingSocket::Conecta(QString const &szHost, unsigned short nPuerto, QProgressBar *pBarra, bool bSsl,
                                  bool bExcepcion)
{
    constexpr int nLimite = 30000;
    // Unread input belongs to the earlier connection. Left in the buffer, it would be read as the
    // first answer of the new one.
    m_nIniEntrada = m_nFinEntrada = 0;
    abort();                                 // closes an earlier connection
    // One unit of the bar stands for one wait of nTramo milliseconds, so the full bar is the whole
    // limit of 30 seconds.
    if (pBarra)
        pBarra->setMaximum(nLimite / VCEsperaServidor::nTramo);
    const QDeadlineTimer plazo(nLimite);
    VCEsperaServidor espera;
    QList<QHostAddress> direcciones = BuscaHost(szHost, plazo, espera);
    // This error remains if there is no address to try. Otherwise a failed attempt replaces it
    // through DejaConexion().
    setSocketError(QAbstractSocket::HostNotFoundError);
    bool bConectado = false;
    while (!bConectado && !direcciones.isEmpty() && !VCEsperaServidor::CanceloElUsuario()) {
        // The divisor still includes the address about to be taken. With 30 s left and three
        // addresses the first gets 10 s; if it uses them up, the second gets 20 / 2 = 10 s, but if
        // it is refused at once, the second gets nearly 15 s.
        const QDeadlineTimer suyo(plazo.remainingTime() / direcciones.size());       // leaves time for the other addresses
        EmpiezaConexion(direcciones.takeFirst(), nPuerto);
        while (!(bConectado = waitForConnected_PorPasos(VCEsperaServidor::nTramo)) && m_nEnCamino >= 0) {
            if (suyo.hasExpired() || !espera.Sigue()) {
                DejaConexion(QAbstractSocket::SocketTimeoutError, tr("Tiempo de espera agotado"));
            } else if (pBarra) {
                pBarra->setValue(pBarra->value() + 1);
                pBarra->repaint();
                QCoreApplication::processEvents();
            }
        }
    }
    if (bConectado && bSsl) {
        setPeerVerifyMode(QSslSocket::VerifyPeer);
        // Qt was given a finished descriptor and not the host name, so it must be told which name
        // the certificate has to match.
        setPeerVerifyName(szHost);
        startClientEncryption();
        if (bExcepcion)
            ignoreSslErrors();               // after startClientEncryption(), which resets it
        // The handshake gets what is left of the same 30 seconds, not a new limit.
        bConectado = waitForEncrypted_CorrigeBugQt(int(plazo.remainingTime()));
    }
    if (pBarra && bConectado)
        pBarra->setValue(pBarra->maximum());
    if (bConectado) {
        setSocketOption(QAbstractSocket::LowDelayOption, 1);
        // Checks idle connections, so that a dead one is noticed soon. Otherwise the next request would wait for minutes.
        for (auto const &[nOpcion, nValor] : {std::pair(TCP_KEEPIDLE, 20), std::pair(TCP_KEEPINTVL, 10), std::pair(TCP_KEEPCNT, 6)})
            ::setsockopt(int(socketDescriptor()), IPPROTO_TCP, nOpcion, &nValor, sizeof nValor);
        // With the values above, a peer that has vanished is given up after 20 s of silence and 6
        // unanswered probes at intervals of 10 s, about 80 s in all.
        setSocketOption(QAbstractSocket::KeepAliveOption, 1);
    }
    return bConectado;
}

bool VCTcpBlockingSocket::waitForEncrypted_CorrigeBugQt(int nMilisegundos)
{
    const QDeadlineTimer plazo(nMilisegundos);
    VCEsperaServidor espera;
    while (!isEncrypted()) {
        if (waitForEncrypted(VCEsperaServidor::nTramo))
            return true;
        // waitForEncrypted() also returns false when just this step has run out. Only
        // UnconnectedState shows that the handshake itself has failed; otherwise the loop goes on
        // until the limit or a cancellation.
        if (state() == QAbstractSocket::UnconnectedState || plazo.hasExpired() || !espera.Sigue()) {
            abort();                         // half a handshake would look like a free connection
            return false;                    // refused, or the certificate was not accepted
        }
    }
    return true;
}

bool VCTcpBlockingSocket::Cierra()
{
    m_pDialogo = nullptr;
    disconnectFromHost();
    return EsperaCierre();
}

// Waits until the remaining data is sent and the connection is closed.
bool VCTcpBlockingSocket::EsperaCierre()
{
    const QDeadlineTimer plazo(30000);
    VCEsperaServidor espera;
    // The state is tested first because disconnectFromHost() may finish at once if nothing is left
    // to send, and waiting on a closed socket returns false.
    while (state() != QAbstractSocket::UnconnectedState && !waitForDisconnected(VCEsperaServidor::nTramo)) {
        if (plazo.hasExpired() || !espera.Sigue()) {
            abort();
            return false;
        }
    }
    return true;
}

void VCTcpBlockingSocket::Cleanup()
{
    // Our own buffer must be emptied first: readAll() goes through the overridden readData(),
    // which turns to Qt only when that buffer is empty.
    m_nIniEntrada = m_nFinEntrada = 0;
    if (QSslSocket::bytesAvailable() > 0)
        readAll();
    abort();
}

bool VCTcpBlockingSocket::SigueLibre()
{
    if (state() != QAbstractSocket::ConnectedState || bytesAvailable() > 0)
        return false;
    // The wait of 0 ms lets Qt process what has arrived, which may be the end of the connection.
    // So the state has to be checked again after it.
    if (!EsDirecta())
        return !waitForReadyRead(0) && state() == QAbstractSocket::ConnectedState;
    char c;
    // MSG_PEEK leaves any data in place. A result of 1 means unexpected data and 0 that the server
    // has closed; EAGAIN means open and silent, which is the state wanted here. Other errors, such
    // as ECONNRESET, count as not usable.
    return ::recv(int(socketDescriptor()), &c, 1, MSG_PEEK | MSG_DONTWAIT) < 0 && (errno == EAGAIN || errno == EINTR);
}

QString VCTcpBlockingSocket::GetIPLocal() const
{
    return localAddress().toString();
}

QString VCTcpBlockingSocket::GetIPRemota() const
{
    return peerAddress().toString();
}

unsigned short VCTcpBlockingSocket::GetPuertoLocal() const
{
    return localPort();
}

unsigned short VCTcpBlockingSocket::GetPuertoRemoto() const
{
    return peerPort();
}

// True: not encrypted. Qt's wait functions aren't used then, because they slow down small commands by about a third.
bool VCTcpBlockingSocket::EsDirecta() const
{
    // The mode changes when startClientEncryption() is called, before the handshake is complete,
    // so a connection in its handshake already counts as not direct.
    return mode() == QSslSocket::UnencryptedMode;
}

void VCTcpBlockingSocket::Falla(QAbstractSocket::SocketError error, QString const &szTexto)
{
    // The error must be set before throwing, because the exception's constructor copies code and
    // text from the socket.
    setSocketError(error);
    setErrorString(szTexto);
    throw VCSocketException(this);
}

// --- progress

void VCTcpBlockingSocket::InitDialogoProgreso(VCProgressModalDialog *pDialogo, int nMaximo)
{
    m_pDialogo = pDialogo;
    if (!pDialogo)
        return;
    pDialogo->setValue(0);
    pDialogo->m_nMaximo = nMaximo;
    pDialogo->setMaximum(nMaximo);
}

void VCTcpBlockingSocket::AvanzaDialogo(int nBytes)
{
    if (!m_pDialogo)
        return;
    // With nBytes = 0 the value stays the same, but a cancellation is still noticed. The receiving
    // methods use this before they start to wait.
    m_pDialogo->setValue(m_pDialogo->value() + nBytes);      // also handles events
    if (!m_pDialogo->wasCanceled())
        return;
    // Forgotten before the throw, so that the cancelled dialog can't stop a later transfer as
    // well. OperationError makes SeRepite() return false, so the command isn't repeated.
    m_pDialogo = nullptr;
    abort();
    Falla(QAbstractSocket::OperationError, tr("Operación cancelada"));
}

// --- sending

int VCTcpBlockingSocket::Send(char const *pDatos, int nBytes, int nSegundos)
{
    // One millisecond per 100 bytes, plus one. 1,000,000 bytes add 10,001 ms, so a limit of 30 s
    // becomes at least 40.001 s for each part sent below. The margin accumulates over calls until
    // OlvidaMargenes().
    m_nMargenEnvio += nBytes / 100 + 1;
    int nEnviados = 0;
    // 25,000 bytes go out as 10,240, 10,240 and 4,520 if each part is accepted whole. The loop
    // can't stall, because SendLoQuePuedas() throws when it sends nothing.
    while (nEnviados < nBytes)
        nEnviados += SendLoQuePuedas(pDatos + nEnviados, nBytes - nEnviados, nSegundos);
    return nEnviados;
}

int VCTcpBlockingSocket::SendLoQuePuedas(char const *pDatos, int nBytes, int nSegundos)
{
    OnSendIni();
    const int nMaximo = qMin(nBytes, 10240);
    const qint64 nLimite = qint64(nSegundos) * 1000 + m_nMargenEnvio;
    int nEscritos = -1;
    // Data that Qt still has queued must go first. Writing directly to the descriptor would
    // overtake it and mix up the order of the bytes.
    if (EsDirecta() && bytesToWrite() == 0) {
        nEscritos = EscribeDirecto(pDatos, nMaximo, nLimite);
    } else {
        const QDeadlineTimer plazo(nLimite);
        VCEsperaServidor espera;
        nEscritos = int(write(pDatos, nMaximo));
        // With TLS the wait may fail although everything was sent.
        while (nEscritos > 0 && !waitForBytesWritten(VCEsperaServidor::nTramo)
               && (bytesToWrite() > 0 || encryptedBytesToWrite() > 0 || state() != QAbstractSocket::ConnectedState)) {
            if (state() != QAbstractSocket::ConnectedState || plazo.hasExpired() || !espera.Sigue())
                nEscritos = -1;
        }
        // Once everything is written, a cancellation no longer matters here. After a failed wait
        // nEscritos is -1, so the test holds too, and the cancellation replaces the other error;
        // that keeps SeRepite() from asking for a repeat.
        if (nEscritos < nBytes && VCEsperaServidor::EstaCancelada()) {       // checked here, too: while data flows, no wait is long
            setSocketError(QAbstractSocket::OperationError);
            setErrorString(tr("Operación cancelada"));
            nEscritos = -1;
        }
    }
    // Sending zero bytes is no error. On failure OnSendFin(0) still runs before the throw, so that
    // each OnSendIni() has its counterpart.
    if (nEscritos <= 0 && nBytes > 0) {
        OnSendFin(0);
        throw VCSocketException(this);
    }
    OnSendFin(nEscritos);
    return nEscritos;
}

int VCTcpBlockingSocket::EscribeDirecto(char const *pDatos, int nBytes, qint64 nLimite)
{
    const int nDescriptor = int(socketDescriptor());
    const QDeadlineTimer plazo(nLimite);
    // Created only when the send buffer is full for the first time, so a send that succeeds at
    // once doesn't need it.
    std::optional<VCEsperaServidor> espera;
    while (state() == QAbstractSocket::ConnectedState) {
        // MSG_NOSIGNAL turns writing to a closed connection into an EPIPE error; without it,
        // SIGPIPE would by default end the process. The kernel may accept fewer bytes than
        // offered, and the callers loop for the rest.
        const ssize_t n = ::send(nDescriptor, pDatos, size_t(nBytes), MSG_NOSIGNAL | MSG_DONTWAIT);
        if (n >= 0)
            return int(n);
        if (errno == EINTR)
            continue;
        if (errno != EAGAIN)
            break;
        if (!espera)
            espera.emplace();
        pollfd hueco {nDescriptor, POLLOUT, 0};
        // Anything but a silent step goes back to send(): either there is room now, or send()
        // itself reports the error. So cancellation and limit are checked only after a step
        // without progress.
        if (::poll(&hueco, 1, VCEsperaServidor::nTramo) != 0)
            continue;
        const bool bCancelada = !espera->Sigue();
        // A cancellation takes precedence over a limit that expires in the same step. The
        // difference matters to the catcher: SeRepite() is false for OperationError but true for
        // SocketTimeoutError.
        if (bCancelada || plazo.hasExpired()) {
            setSocketError(bCancelada ? QAbstractSocket::OperationError : QAbstractSocket::SocketTimeoutError);
            setErrorString(bCancelada ? tr("Operación cancelada") : tr("Tiempo de espera agotado"));
            return -1;
        }
    }
    setSocketError(QAbstractSocket::RemoteHostClosedError);
    setErrorString(tr("La conexión se ha cerrado"));
    return -1;
}

template <typename T> int VCTcpBlockingSocket::SendNumero(T nValor, QSysInfo::Endian orden, int nSegundos)
{
    m_nMargenEnvio += 1;
    // The type of the argument fixes the size sent: 2, 4 or 8 bytes. The unsigned short 0x0102
    // goes out as 01 02 in big-endian order and as 02 01 in little-endian order.
    nValor = orden == QSysInfo::BigEndian ? qToBigEndian(nValor) : qToLittleEndian(nValor);
    char const *pDatos = reinterpret_cast<char const *>(&nValor);
    int nEnviados = 0;
    while (nEnviados < int(sizeof nValor))
        nEnviados += SendLoQuePuedas(pDatos + nEnviados, int(sizeof nValor) - nEnviados, nSegundos);
    return nEnviados;
}

int VCTcpBlockingSocket::Send(unsigned short nValor, QSysInfo::Endian orden, int nSegundos)
{
    return SendNumero(nValor, orden, nSegundos);
}

int VCTcpBlockingSocket::Send(unsigned int nValor, QSysInfo::Endian orden, int nSegundos)
{
    return SendNumero(nValor, orden, nSegundos);
}

int VCTcpBlockingSocket::Send(unsigned long long nValor, QSysInfo::Endian orden, int nSegundos)
{
    return SendNumero(nValor, orden, nSegundos);
}

// --- receiving

qint64 VCTcpBlockingSocket::bytesAvailable() const
{
    // Adds the unread part of our own buffer, which Qt doesn't know about: with 100 bytes received
    // and 30 taken, 70 count.
    return QSslSocket::bytesAvailable() + m_nFinEntrada - m_nIniEntrada;
}

qint64 VCTcpBlockingSocket::readData(char *pDestino, qint64 nMaximo)
{
    // Qt is asked only when our buffer is empty. One call never mixes the two sources, so it may
    // return fewer bytes than requested although more are waiting.
    if (m_nIniEntrada == m_nFinEntrada)
        return QSslSocket::readData(pDestino, nMaximo);
    const int n = int(qMin<qint64>(nMaximo, m_nFinEntrada - m_nIniEntrada));
    memcpy(pDestino, m_pEntrada.get() + m_nIniEntrada, size_t(n));
    m_nIniEntrada += n;
    return n;
}

bool VCTcpBlockingSocket::HayDatos(int nMilisegundos)
{
    if (bytesAvailable() > 0)
        return true;
    if (!EsDirecta()) {
        // The wait can return false although decrypted data is there, so the amount is checked
        // again before the state. Data that arrived before a close is thus still delivered.
        if (waitForReadyRead(nMilisegundos) || bytesAvailable() > 0)
            return true;
        if (state() != QAbstractSocket::ConnectedState)
            throw VCSocketException(this);
        return false;
    }
    if (state() == QAbstractSocket::ConnectedState) {
        const int nDescriptor = int(socketDescriptor());
        pollfd espera {nDescriptor, POLLIN, 0};
        const int nListos = ::poll(&espera, 1, nMilisegundos);
        // A signal counts as a step without data; the loop in EsperaDatos() simply calls again.
        // Other poll() errors go on to recv().
        if (nListos == 0 || (nListos < 0 && errno == EINTR))
            return false;
        if (!m_pEntrada)
            m_pEntrada.reset(new char[nTamEntrada]);
        const ssize_t n = ::recv(nDescriptor, m_pEntrada.get(), nTamEntrada, MSG_DONTWAIT);
        if (n < 0 && (errno == EAGAIN || errno == EINTR))
            return false;
        // Overwriting the buffer loses nothing, because the check at the top returns while unread
        // bytes remain. A closed connection (0) or an error (negative) leaves it empty and ends in
        // Falla().
        m_nIniEntrada = 0;
        m_nFinEntrada = int(qMax<ssize_t>(n, 0));
        if (n > 0)
            return true;
    }
    Falla(QAbstractSocket::RemoteHostClosedError, tr("La conexión se ha cerrado"));
}

void VCTcpBlockingSocket::EsperaDatos(int nSegundos)
{
    if (bytesAvailable() > 0)
        return;
    // Computed in 64 bits, so that a large number of seconds doesn't overflow when turned into
    // milliseconds.
    const QDeadlineTimer plazo(qint64(nSegundos) * 1000 + m_nMargenRecepcion);
    VCEsperaServidor espera;
    bool bCallada = false;
    // Waits at most nTramo at a time, and no longer than the time left, so that a cancellation is
    // noticed between steps and the last step doesn't overrun the limit.
    while (!HayDatos(int(qMin<qint64>(VCEsperaServidor::nTramo, plazo.remainingTime())))) {
        if (!bCallada && (bCallada = socketOption(QAbstractSocket::KeepAliveOption).toBool()))
            setSocketOption(QAbstractSocket::KeepAliveOption, 0);            // a running command survives a longer interruption
        if (!espera.Sigue())                 // only this thread may close the connection
            Falla(QAbstractSocket::OperationError, tr("Operación cancelada"));
        if (plazo.hasExpired())
            Falla(QAbstractSocket::SocketTimeoutError, tr("Tiempo de espera agotado"));
    }
    // Switched on again only if this call switched it off; a connection that never had it stays as
    // it was.
    if (bCallada)
        setSocketOption(QAbstractSocket::KeepAliveOption, 1);
}

int VCTcpBlockingSocket::Receive(char *pDestino, int nBytes, int nSegundos)
{
    m_nMargenRecepcion += nBytes / 100 + 1;
    // A cancellation is noticed here before OnReceiveIni(), and at the end after OnReceiveFin().
    // So the throw never separates that pair of calls.
    AvanzaDialogo(0);
    OnReceiveIni();
    int nLeidos = 0;
    try {
        EsperaDatos(nSegundos);
        // Data that Qt has buffered after an earlier read or peek comes first.
        nLeidos = int(QIODevice::bytesAvailable() > 0 ? read(pDestino, nBytes) : readData(pDestino, nBytes));
        if (nLeidos < 0)
            throw VCSocketException(this);
    } catch (VCSocketException const &) {
        OnReceiveFin(0);
        throw;
    }
    OnReceiveFin(nLeidos);
    AvanzaDialogo(nLeidos);
    return nLeidos;
}

int VCTcpBlockingSocket::ReceiveHasta(QByteArray &destino, char cFin, int nSegundos, int nTope)
{
    constexpr int nPaso = 8192;
    destino.resize(nPaso);
    m_nMargenRecepcion += nPaso / 100 + 1;
    AvanzaDialogo(0);
    OnReceiveIni();
    int nLeidos = 0;
    try {
        for (bool bFin = false; !bFin;) {
            EsperaDatos(nSegundos);
            // Takes as many bytes as possible from our own buffer, but only one at a time from Qt's.
            int n = 1;
            // Bytes that Qt holds from an earlier read or peek must be used up first. They are
            // taken singly because they can't be searched here, and whatever follows cFin has to
            // stay for the next read.
            const bool bPropios = QIODevice::bytesAvailable() == 0 && m_nIniEntrada < m_nFinEntrada;
            if (bPropios) {
                char const *pIni = m_pEntrada.get() + m_nIniEntrada;
                n = m_nFinEntrada - m_nIniEntrada;
                // Takes everything up to and including cFin, or the whole buffer if it isn't
                // there.
                if (void const *pFin = memchr(pIni, cFin, size_t(n)))
                    n = int(static_cast<char const *>(pFin) - pIni) + 1;
            }
            // Never writes past the end of destino: with 8,000 of 8,192 bytes filled and 500
            // waiting, 192 are copied now and the rest after it has grown.
            n = qMin(n, destino.size() - nLeidos);
            char *pHueco = destino.data() + nLeidos;
            if ((bPropios ? readData(pHueco, n) : read(pHueco, n)) != n)
                throw VCSocketException(this);
            nLeidos += n;
            bFin = destino.at(nLeidos - 1) == cFin;
            if (!bFin && nLeidos >= nTope)
                Falla(QAbstractSocket::OperationError, tr("El texto recibido no termina"));
            // Without more room n would be 0 in each further round, and the loop would never end.
            if (!bFin && nLeidos == destino.size()) {
                destino.reserve(nLeidos + qMax(nPaso, nLeidos / 2));
                destino.resize(nLeidos + nPaso);
            }
        }
    } catch (VCSocketException const &) {
        OnReceiveFin(0);
        throw;
    }
    OnReceiveFin(nLeidos);
    AvanzaDialogo(nLeidos);
    return nLeidos;
}

template <typename T> int VCTcpBlockingSocket::ReceiveNumero(T &nValor, QSysInfo::Endian orden, int nSegundos)
{
    T nCrudo = 0;
    const int nLeidos = Receive(reinterpret_cast<char *>(&nCrudo), int(sizeof nCrudo), nSegundos);
    // The bytes 01 02 give 258 as a big-endian unsigned short, and 513 as a little-endian one.
    nValor = orden == QSysInfo::BigEndian ? qFromBigEndian(nCrudo) : qFromLittleEndian(nCrudo);
    return nLeidos;
}

int VCTcpBlockingSocket::Receive(unsigned short &nValor, QSysInfo::Endian orden, int nSegundos)
{
    return ReceiveNumero(nValor, orden, nSegundos);
}

int VCTcpBlockingSocket::Receive(unsigned int &nValor, QSysInfo::Endian orden, int nSegundos)
{
    return ReceiveNumero(nValor, orden, nSegundos);
}

int VCTcpBlockingSocket::Receive(unsigned long long &nValor, QSysInfo::Endian orden, int nSegundos)
{
    return ReceiveNumero(nValor, orden, nSegundos);
}
