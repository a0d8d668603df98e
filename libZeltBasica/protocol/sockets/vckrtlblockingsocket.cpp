/*
 * Translates between C++ values and the bytes of the protocol, on top of VCTcpBlockingSocket.
 * Output gathers in m_pBufferSalida and leaves when space runs out or FinalizarEnvio is called, so
 * a request must end with that call. ReadHeaderLine may receive more than its line; the surplus
 * stays in m_pBufferEntrada, and ReadResponse hands it out before it reads from the connection.
 * Numbers are big-endian, and byte arrays and lists begin with a 32-bit count. IsOKRespuesta and
 * EsperarEntretenedor read the status and number that precede a command's data.
 */
#include "vckrtlblockingsocket.h"
#include "model/vcgestormensajes.h"
#include "model/values/vcidentificadorprimario.h"
#include "processes/vclatido.h"
#include "protocol/codigos.h"
#include "protocol/sockets/krtltablas.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "protocol/sockets/vcsocketexception.h"
#include <QCoreApplication>
#include <QDeadlineTimer>
#include <QScopeGuard>
#include <QtEndian>
#include <cstring>

VCKrtlBlockingSocket::VCKrtlBlockingSocket()
    : m_pBufferEntrada(new char[nTamEntrada]), m_pBufferSalida(new char[nTamSalida])
{
}

VCKrtlBlockingSocket::~VCKrtlBlockingSocket() = default;

void VCKrtlBlockingSocket::Cleanup()
{
    // Bytes of the old connection must not mix with those of the next one.
    m_nEntrada = m_nSalida = 0;
    VCTcpBlockingSocket::Cleanup();
}

// --- output

void VCKrtlBlockingSocket::IniciarEnvio()
{
    // Discards what an earlier request left unsent.
    m_nSalida = 0;
    m_nMargenEnvio = 0;
}

void VCKrtlBlockingSocket::Vuelca(const char *pDatos, int nBytes)
{
    // The time limit grows with the size: a full buffer gets 30 + 30 = 60, a block of three
    // buffers 120. The product is computed in 64 bits because a large nBytes would overflow an
    // int.
    Send(pDatos, nBytes, 30 + int(30ll * nBytes / nTamSalida));
}

void VCKrtlBlockingSocket::EnviarBufferSalida()
{
    FinalizarEnvio();
}

void VCKrtlBlockingSocket::FinalizarEnvio()
{
    if (m_nSalida <= 0)
        return;
    Vuelca(m_pBufferSalida.get(), m_nSalida);
    m_nSalida = 0;
}

// Adds nBytes to the output buffer, at most a whole buffer, and returns where to write
// them. Sends the buffer first if it is too full.
char *VCKrtlBlockingSocket::HuecoSalida(int nBytes)
{
    // Sending frees the whole buffer, which is why nBytes may not exceed nTamSalida.
    if (nTamSalida - m_nSalida < nBytes)
        FinalizarEnvio();
    char *pHueco = m_pBufferSalida.get() + m_nSalida;
    m_nSalida += nBytes;
    // The caller must fill the space before it adds anything else, since a later call may send the
    // buffer and start again at its beginning.
    return pHueco;
}

void VCKrtlBlockingSocket::AddToEnvio(const char *pDatos, int nBytes)
{
    if (nBytes <= 0)
        return;
    if (nBytes <= nTamSalida) {
        memcpy(HuecoSalida(nBytes), pDatos, size_t(nBytes));
        return;
    }
    // Data larger than the buffer is sent directly, without a copy. What was added earlier has to
    // go first to keep the order.
    FinalizarEnvio();
    Vuelca(pDatos, nBytes);
}

void VCKrtlBlockingSocket::AddToEnvio(int nByte, int nVeces)
{
    while (nVeces > 0) {
        // Works in pieces of at most one buffer. For two and a half buffers, starting empty, it
        // sends two full ones and leaves the half in the buffer.
        const int n = qMin(nVeces, int(nTamSalida));
        memset(HuecoSalida(n), nByte, size_t(n));
        nVeces -= n;
        if (nVeces > 0)
            FinalizarEnvio();
    }
}

template <typename T> void VCKrtlBlockingSocket::AddNumero(T nValor)
{
    // Writes the highest byte first, so the unsigned short 0x1234 goes out as 12 34. The target
    // may have any alignment, which qToBigEndian allows.
    qToBigEndian(nValor, HuecoSalida(sizeof nValor));
}

void VCKrtlBlockingSocket::AddToEnvio(unsigned short nValor) { AddNumero(nValor); }
void VCKrtlBlockingSocket::AddToEnvio(unsigned int nValor) { AddNumero(nValor); }
void VCKrtlBlockingSocket::AddToEnvio(unsigned long long nValor) { AddNumero(nValor); }
void VCKrtlBlockingSocket::AddToEnvio(double dValor)
{
    quint64 nBits;
    // Copies the bit pattern, not the value: 1.0 is sent as the 64-bit number 0x3FF0000000000000.
    memcpy(&nBits, &dValor, sizeof nBits);
    AddNumero(nBits);
}

void VCKrtlBlockingSocket::AddToEnvio(QByteArray const &datos)
{
    // An empty array still sends its length, four zero bytes.
    AddNumero(quint32(datos.size()));
    AddToEnvio(datos.constData(), datos.size());
}

template <typename T> void VCKrtlBlockingSocket::AddLista(QList<T> const &lista)
{
    AddNumero(quint32(lista.size()));
    for (T valor : lista)
        AddToEnvio(valor);
}

void VCKrtlBlockingSocket::AddToEnvio(QList<bool> const &lista)
{
    AddNumero(quint32(lista.size()));
    // Each bool takes one byte, unlike the numbers, which go through AddNumero.
    for (bool bValor : lista)
        *HuecoSalida(1) = bValor;
}
void VCKrtlBlockingSocket::AddToEnvio(QList<unsigned short> const &lista) { AddLista(lista); }
void VCKrtlBlockingSocket::AddToEnvio(QList<unsigned int> const &lista) { AddLista(lista); }
void VCKrtlBlockingSocket::AddToEnvio(QList<unsigned long long> const &lista) { AddLista(lista); }
void VCKrtlBlockingSocket::AddToEnvio(QList<double> const &lista) { AddLista(lista); }

// --- input

int VCKrtlBlockingSocket::ReadResponse(char *pDestino, int nBytes, int nSegundos)
{
    if (nBytes <= 0)
        return 0;
    // Bytes that ReadHeaderLine received beyond its line come first in the stream, so they are
    // used up before Receive is called.
    int nLeidos = qMin(nBytes, m_nEntrada);
    if (nLeidos > 0) {
        memcpy(pDestino, m_pBufferEntrada.get(), size_t(nLeidos));
        m_nEntrada -= nLeidos;
        // Moves the rest to the front, where the next read expects it. The areas may overlap, so
        // memcpy wouldn't do.
        memmove(m_pBufferEntrada.get(), m_pBufferEntrada.get() + nLeidos, size_t(m_nEntrada));
    }
    while (nLeidos < nBytes) {
        // Receive may deliver less than asked, hence the loop: a normal return means that all
        // nBytes have arrived. The time limit applies to each call of Receive, not to the whole
        // read.
        const int n = Receive(pDestino + nLeidos, qMin(nBytes - nLeidos, 64 * 1024), nSegundos);
        if (n <= 0)
            throw VCSocketException(this);
        nLeidos += n;
        // Asked only while bytes are missing, so data that is already complete isn't thrown away.
        if (nLeidos < nBytes && VCEsperaServidor::CanceloElUsuario())        // while data flows, no wait is long enough to check this
            throw VCSocketException(QAbstractSocket::OperationError, "Operación cancelada");
    }
    return nBytes;
}

template <typename T> int VCKrtlBlockingSocket::ReadNumero(T &nValor, int nSegundos)
{
    char crudo[sizeof nValor];
    ReadResponse(crudo, sizeof crudo, nSegundos);
    nValor = qFromBigEndian<T>(crudo);
    return sizeof crudo;
}

int VCKrtlBlockingSocket::ReadResponse(unsigned short &nValor) { return ReadNumero(nValor, 60); }
int VCKrtlBlockingSocket::ReadResponse(unsigned int &nValor) { return ReadNumero(nValor, 60); }
int VCKrtlBlockingSocket::ReadResponse(unsigned int &nValor, int nSegundos) { return ReadNumero(nValor, nSegundos); }
int VCKrtlBlockingSocket::ReadResponse(unsigned long long &nValor) { return ReadNumero(nValor, 60); }
int VCKrtlBlockingSocket::ReadResponse(double &dValor)
{
    quint64 nBits = 0;
    const int nLeidos = ReadNumero(nBits, 60);
    // Reverses AddToEnvio(double): the number is read as 64 bits and its pattern is copied into
    // the double.
    memcpy(&dValor, &nBits, sizeof nBits);
    return nLeidos;
}

int VCKrtlBlockingSocket::ReadResponse(QByteArray &datos)
{
    return ReadResponse(datos, nullptr);
}

int VCKrtlBlockingSocket::ReadResponse(QByteArray &datos, VCProgressModalDialog *pDialogo)
{
    quint32 nTam = 0;
    ReadNumero(nTam, 60);
    // Emptied before the length is checked, so the caller has no old data left if the length is
    // refused.
    datos.clear();
    if (nTam > nMaximoCarga - 64)
        throw VCSocketException(QAbstractSocket::OperationError, "Longitud imposible en la respuesta");
    if (pDialogo)
        InitDialogoProgreso(pDialogo, int(nTam));
    // Detaches the dialog on every way out, including an exception from a read.
    const auto suelta = qScopeGuard([&] {
        if (pDialogo)
            InitDialogoProgreso(nullptr, 0);
    });
    for (quint32 nLeidos = 0; nLeidos < nTam;) {
        const quint32 n = qMin(nTam - nLeidos, 1u << 20);      // the length may be wrong: memory grows with the data
        // Grows to about double what has been read, but not beyond the announced length. For 10
        // MiB the reservations are 1, 3, 7 and 10 MiB, so few copies are needed and a false length
        // costs little memory.
        if (quint32(datos.capacity()) < nLeidos + n)
            datos.reserve(int(qMin<quint64>(nTam, quint64(nLeidos) * 2 + n)));
        datos.resize(int(nLeidos + n));
        ReadResponse(datos.data() + nLeidos, int(n), 60);
        nLeidos += n;
    }
    // The result includes the four bytes of the length, as in the lists below.
    return int(nTam) + 4;
}

template <typename T> int VCKrtlBlockingSocket::ReadLista(QList<T> &lista)
{
    quint32 nCuantos = 0;
    int nLeidos = ReadNumero(nCuantos, 60);
    for (qint32 i = 0; i < qint32(nCuantos); i++) {
        T valor {};
        nLeidos += ReadResponse(valor);
        // Appends to what the list already holds, whereas the QByteArray overload replaces its
        // contents. The overload for the elements is chosen by T. Three unsigned shorts give a
        // result of 4 + 3 * 2 = 10 bytes.
        lista.append(valor);
    }
    return nLeidos;
}

int VCKrtlBlockingSocket::ReadResponse(QList<bool> &lista)
{
    quint32 nCuantos = 0;
    int nLeidos = ReadNumero(nCuantos, 60);
    for (qint32 i = 0; i < qint32(nCuantos); i++) {
        char c = 0;
        nLeidos += ReadResponse(&c, 1, 60);
        // Any value other than 0 counts as true.
        lista.append(c != 0);
    }
    return nLeidos;
}
int VCKrtlBlockingSocket::ReadResponse(QList<unsigned short> &lista) { return ReadLista(lista); }
int VCKrtlBlockingSocket::ReadResponse(QList<unsigned int> &lista) { return ReadLista(lista); }
int VCKrtlBlockingSocket::ReadResponse(QList<unsigned long long> &lista) { return ReadLista(lista); }
int VCKrtlBlockingSocket::ReadResponse(QList<double> &lista) { return ReadLista(lista); }

int VCKrtlBlockingSocket::ReadHeaderLine(char *pDestino, int nTam, int nSegundos)
{
    char *pEntrada = m_pBufferEntrada.get();
    // An earlier read may have brought this line along already; then nothing is received.
    void const *pFin = memchr(pEntrada, '\n', size_t(m_nEntrada));
    while (!pFin) {
        // The buffer is full without a line end, so there is no room to receive more.
        if (m_nEntrada == nTamEntrada)
            throw VCSocketException(QAbstractSocket::OperationError, "La línea de comando no termina");
        const int n = Receive(pEntrada + m_nEntrada, nTamEntrada - m_nEntrada, nSegundos);
        if (n <= 0)
            throw VCSocketException(this);
        // Searches only the new bytes, as the earlier ones contain no line end.
        pFin = memchr(pEntrada + m_nEntrada, '\n', size_t(n));
        m_nEntrada += n;
    }
    const int nLinea = int(static_cast<char const *>(pFin) - pEntrada) + 1;
    // The line end is part of the copy if it fits, and one byte is kept for the closing 0, so nTam
    // must be at least 1. A longer line is cut but still removed whole: of 10 bytes with nTam 8, 7
    // are copied and 10 are consumed.
    const int nCopiados = qMin(nLinea, nTam - 1);
    memcpy(pDestino, pEntrada, size_t(nCopiados));
    pDestino[nCopiados] = 0;
    m_nEntrada -= nLinea;
    memmove(pEntrada, pEntrada + nLinea, size_t(m_nEntrada));
    return nCopiados;
}

// --- replies

bool VCKrtlBlockingSocket::IsOKRespuesta(int nComando, unsigned short *pnError, int nSegundos)
{
    *pnError = eRespuestaIncorrecta;
    if (nComando != 0)
        m_nMargenRecepcion = 0;
    unsigned char nEstado = 0;
    unsigned short nNumero = 0;
    // Until the reply proves otherwise, *pnError holds eRespuestaIncorrecta. That value also
    // remains if a read throws or the reply belongs to another command.
    ReadResponse(reinterpret_cast<char *>(&nEstado), 1, nSegundos);
    ReadResponse(nNumero);
    // In a failed reply the number is the server's error code, in a good one it repeats the
    // command. The connection isn't closed here for an error.
    if (nEstado != 1) {
        *pnError = nNumero;
        return false;
    }
    if (nNumero != static_cast<unsigned short>(nComando)) {
        Cleanup();                           // closes the connection: another command's data would follow
        return false;
    }
    *pnError = 0;
    return true;
}

int VCKrtlBlockingSocket::EsperarEntretenedor(int nComando, unsigned short *pnError, unsigned short *pnPorcentaje,
                                              QString &szTexto)
{
    *pnError = eRespuestaIncorrecta;
    // Reads one message of a running command. The result is 1 for progress, after which the caller
    // has to call again, 2 when the command is done and its data follows, and 0 for an error or a
    // reply to another command.
    unsigned char nEstado = 0;
    unsigned short nNumero = 0;
    // The command may take long. Waits in short steps, so that Late() can end a run that is to be stopped.
    const QDeadlineTimer plazo(std::chrono::minutes(10));
    setSocketOption(KeepAliveOption, 0);     // a running command survives a longer interruption
    // Ends as soon as data arrives, the ten minutes are over or no VCLatido exists. In the last
    // case the read below does the waiting.
    while (VCLatido::Hay() && !plazo.hasExpired() && !HayDatos(VCLatido::nMilisegundos))
        VCLatido::Late();
    setSocketOption(KeepAliveOption, 1);
    // Converts the rest to whole seconds and adds one, so that the limit isn't 0 when the time is
    // nearly up: 400 ms left give 1 second, 599500 ms give 600.
    ReadResponse(reinterpret_cast<char *>(&nEstado), 1, int(plazo.remainingTime() / 1000) + 1);
    ReadResponse(nNumero);
    if (nEstado == 2) {
        *pnPorcentaje = nNumero;
        // Only a progress message carries a text. It must be read here, or its bytes would be
        // taken for the next status.
        ReadResponse(szTexto);
        VCLatido::Late();
        return 1;
    }
    if (nEstado != 1) {
        *pnError = nNumero;
        return 0;
    }
    *pnPorcentaje = 100;
    if (nNumero != static_cast<unsigned short>(nComando)) {
        // Closes the connection for the same reason as IsOKRespuesta.
        Cleanup();
        return 0;
    }
    *pnError = 0;
    return 2;
}

QString VCKrtlBlockingSocket::GetMensajeError(int nError)
{
    // The code comes from the server and may lie outside the table. With 58 entries, 57 is the
    // last one that has a text, and 58 gives "Desconocido".
    return tr(nError >= 0 && nError < nErroresKrtl ? _aszDescErroresKrtl[nError] : "Desconocido");
}

// --- error messages for the server's codes

void SendMensajeErrorKrtl(QString const &szFuncion, unsigned short nError, VCGestorMensajes::ETipoMensaje eTipo)
{
    // Passing all values to one arg() call replaces the markers in a single pass, so a "%1" inside
    // the function's name stays as it is.
    const QString szTexto = QCoreApplication::translate("QObject", "Función: %1. Error %2: %3")
                                .arg(szFuncion, QString::number(nError), VCKrtlBlockingSocket::GetMensajeError(nError));
    GetGestorMensajes()->Send(VCGestorMensajes::SalidaErrorLog, szTexto, QString(), eTipo, 0);
}

void SendMensajeErrorKrtl(VCIdentificadorPrimario const &idCaja, QString const &szFuncion, unsigned short nError,
                          VCGestorMensajes::ETipoMensaje eTipo)
{
    // An invalid session key gets a notice for the user first. The detailed message below follows
    // in this case too.
    if (nError == eClaveIncorrecta) {
        const QString szAviso = QCoreApplication::translate("QObject", "¡Atención! El enganche con el servidor ya no es válido");
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaError, szAviso, VCGestorMensajes::Informacion, 0);
    }
    const QString szTexto = QCoreApplication::translate("QObject", "%1. Función: %2. Error %3: %4")
                                .arg(idCaja.GetTexto(), szFuncion, QString::number(nError),
                                     VCKrtlBlockingSocket::GetMensajeError(nError));
    GetGestorMensajes()->Send(VCGestorMensajes::SalidaErrorLog, szTexto, QString(), eTipo, 0);
}
