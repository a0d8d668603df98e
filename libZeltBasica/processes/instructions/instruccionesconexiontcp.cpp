// Instructions that send and receive data over the connection of a TCP protocol. Texts are Latin-1, and
// times are in seconds. A file is sent as its size in 64 bits, big-endian, and its bytes. Every failure of
// the connection throws a VCSocketException.
#include "ficheros.h"
#include "model/vcgestormensajes.h"
#include "processes/vcintento.h"
#include "processes/vcprocesador.h"
#include "protocol/sockets/vcsocketexception.h"
#include "protocol/sockets/vctcpblockingsocket.h"
#include "tablainstrucciones.h"
#include <QPointer>
#include <QtEndian>
#include <algorithm>

namespace {

// The connection during one instruction.
class VCConexionDeProceso
{
public:
    static constexpr int TamBloque = 64 * 1024;

    VCConexionDeProceso(VCProcesador &proceso, VCMapObjeto const *pInstr, int nParametroEspera)
        : m_socket(*proceso.GetProcesadorPrincipal()->m_pSocketTcp)
        , m_nSegundos(qMax(0, CalculaEntero(proceso, pInstr, nParametroEspera)))
    {
    }

    void Envia(char const *pDatos, int nBytes)
    {
        VCIntento::NoSeDeshace(VCProcesador::tr("Datos enviados por TCP"));
        Socket().Send(pDatos, nBytes, m_nSegundos);
    }
    void Envia(QByteArray const &datos) { Envia(datos.constData(), datos.size()); }

    // Calls toma(bytes, count) for each block received. Doesn't allocate nBytes at once,
    // because the number may come from the peer.
    template <typename Toma>
    void Recibe(qint64 nBytes, Toma toma)
    {
        QByteArray bloque(int(qBound<qint64>(0, nBytes, TamBloque)), Qt::Uninitialized);
        while (nBytes > 0) {
            const int nLeidos = Socket().Receive(bloque.data(), int(qMin<qint64>(nBytes, TamBloque)), m_nSegundos);
            toma(bloque.constData(), nLeidos);
            Anota(bloque.constData(), nLeidos);
            nBytes -= nLeidos;
        }
    }

    QString RecibeHasta(char cMarca)
    {
        QByteArray datos;
        datos.truncate(Socket().ReceiveHasta(datos, cMarca, m_nSegundos, TextoMaximo));
        Anota(datos.constData(), datos.size());
        return QString::fromLatin1(datos);
    }

    template <typename Numero>
    void EnviaNumero(Numero nValor, bool bLittleEndian = false)
    {
        nValor = bLittleEndian ? qToLittleEndian(nValor) : qToBigEndian(nValor);
        Envia(reinterpret_cast<char const *>(&nValor), sizeof nValor);
    }

    template <typename Numero>
    Numero RecibeNumero(bool bLittleEndian = false)
    {
        QByteArray datos;
        Recibe(sizeof(Numero), [&datos](char const *p, int n) { datos.append(p, n); });
        return bLittleEndian ? qFromLittleEndian<Numero>(datos.constData()) : qFromBigEndian<Numero>(datos.constData());
    }

    static constexpr int TextoMaximo = (1 << 30) - 64;    // characters that a QString holds

private:
    // Keeps received data, because the peer sends it only once: a repeated run reads it again. If there
    // is too much of it, the run can't be undone.
    void Anota(char const *pDatos, int nBytes)
    {
        const QString szQue = VCProcesador::tr("Datos recibidos por TCP");
        if (!VCIntento::Guarda(nBytes))
            return VCIntento::NoSeDeshace(szQue);
        VCIntento::AlDeshacer(szQue, [pSocket = QPointer<VCTcpBlockingSocket>(&m_socket), datos = QByteArray(pDatos, nBytes)] {
            if (pSocket)                                  // null: the repeated run opens a new connection
                std::for_each(datos.crbegin(), datos.crend(), [&](char c) { pSocket->ungetChar(c); });
        });
    }

    // Resets the time that the socket adds for bytes already moved. Otherwise it could wait for
    // hours if the peer stops after a large file.
    VCTcpBlockingSocket &Socket()
    {
        m_socket.OlvidaMargenes();
        return m_socket;
    }

    VCTcpBlockingSocket &m_socket;
    const int m_nSegundos;
};

}

// --- Texts -------------------------------------------------------------------------------------------------------------

// Sends nBytes bytes: the text, and zeros after its end.
static void EjecutaTCPEnviarBuffer(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QByteArray datos = CalculaTexto(proceso, pInstr, 1).toLatin1();
    const int nBytes = CalculaEntero(proceso, pInstr, 2);
    VCConexionDeProceso conexion(proceso, pInstr, 3);
    if (nBytes <= 0)
        throw VCSocketException(QAbstractSocket::OperationError, "No hay bytes que enviar");
    conexion.Envia(datos.left(nBytes));
    for (int nFaltan = nBytes - datos.size(); nFaltan > 0; nFaltan -= VCConexionDeProceso::TamBloque)
        conexion.Envia(QByteArray(qMin(nFaltan, VCConexionDeProceso::TamBloque), 0));
}

static void EjecutaTCPEnviarLinea(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QByteArray datos = CalculaTexto(proceso, pInstr, 1).toLatin1();
    VCConexionDeProceso(proceso, pInstr, 2).Envia(datos.endsWith('\n') ? datos : datos + '\n');
}

static void EjecutaTCPRecibirBuffer(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    GuardaRetorno(proceso, pInstr, 1, QString());
    const int nBytes = CalculaEntero(proceso, pInstr, 2);
    if (nBytes > VCConexionDeProceso::TextoMaximo)
        throw VCSocketException(QAbstractSocket::OperationError, "Texto demasiado largo");
    QByteArray datos;
    VCConexionDeProceso(proceso, pInstr, 3).Recibe(nBytes, [&datos](char const *p, int n) { datos.append(p, n); });
    GuardaRetorno(proceso, pInstr, 1, QString::fromLatin1(datos));
}

static void EjecutaTCPRecibirHasta(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const char cMarca = *CalculaTexto(proceso, pInstr, 2).toLatin1().constData();
    GuardaRetorno(proceso, pInstr, 1, VCConexionDeProceso(proceso, pInstr, 3).RecibeHasta(cMarca));
}

static void EjecutaTCPRecibirLinea(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    GuardaRetorno(proceso, pInstr, 1, QString());
    GuardaRetorno(proceso, pInstr, 1, VCConexionDeProceso(proceso, pInstr, 2).RecibeHasta('\n'));
}

// --- Files -------------------------------------------------------------------------------------------------------------

static void EjecutaTCPEnviarFichero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    QFile fichero(CalculaTexto(proceso, pInstr, 1));
    VCConexionDeProceso conexion(proceso, pInstr, 2);
    qint64 nFaltan = QFileInfo(fichero).isFile() && fichero.open(QIODevice::ReadOnly) ? fichero.size() : 0;
    conexion.EnviaNumero(quint64(nFaltan));
    QByteArray bloque(VCConexionDeProceso::TamBloque, Qt::Uninitialized);
    while (nFaltan > 0) {
        const qint64 nLeidos = fichero.read(bloque.data(), qMin<qint64>(nFaltan, bloque.size()));
        if (nLeidos <= 0)                                 // the peer would read the next data as the rest of the file
            throw VCSocketException(QAbstractSocket::OperationError, "El fichero no se puede leer entero");
        conexion.Envia(bloque.constData(), int(nLeidos));
        nFaltan -= nLeidos;
    }
}

// Replaces the file only if all of it was received and written. If it can't be written,
// its data is still read from the connection.
static void EjecutaTCPRecibirFichero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szSenda = CalculaTexto(proceso, pInstr, 1);
    VCConexionDeProceso conexion(proceso, pInstr, 2);
    qint64 nBytes = conexion.RecibeNumero<qint64>();
    const auto escribe = [&](QIODevice &fichero) {
        bool bEscrito = true;
        conexion.Recibe(std::exchange(nBytes, 0), [&](char const *p, int n) { bEscrito = bEscrito && fichero.write(p, n) == n; });
        return bEscrito;
    };
    QString szError;
    if (EscribeFichero(szSenda, escribe, &szError))
        return;
    conexion.Recibe(nBytes, [](char const *, int) {});
    SendMensajeError(VCProcesador::tr("No se ha podido guardar el fichero recibido %1: %2").arg(szSenda, szError), VCGestorMensajes::Aviso);
}

// --- Numbers. Single bytes have no parameter for the byte order --------------------------------------------------------

template <typename Numero>
static void EjecutaTCPEnviarNumero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    constexpr bool bConOrden = sizeof(Numero) > 1;
    const VCDecimal nValor = proceso.CalculaParametroInstruccion(pInstr, 1).GetValor();
    const quint64 nBits = nValor.toInt64() < 0 ? quint64(nValor.toInt64()) : nValor.toUInt64();
    VCConexionDeProceso(proceso, pInstr, bConOrden ? 3 : 2).EnviaNumero(Numero(nBits), bConOrden && GetEleccionInstruccion(pInstr, 2) == 1);
}

template <typename Numero>
static void EjecutaTCPRecibirNumero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    constexpr bool bConOrden = sizeof(Numero) > 1;
    VCConexionDeProceso conexion(proceso, pInstr, bConOrden ? 3 : 2);
    GuardaRetorno(proceso, pInstr, 1, quint64(conexion.RecibeNumero<Numero>(bConOrden && GetEleccionInstruccion(pInstr, 2) == 1)));
}

static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesConexionTcp[] = {
    {EMIComandoInstruccion::TCPEnviarBuffer, EjecutaTCPEnviarBuffer},
    {EMIComandoInstruccion::TCPEnviarFichero, EjecutaTCPEnviarFichero},
    {EMIComandoInstruccion::TCPEnviarLinea, EjecutaTCPEnviarLinea},
    {EMIComandoInstruccion::TCPRecibirBuffer, EjecutaTCPRecibirBuffer},
    {EMIComandoInstruccion::TCPRecibirFichero, EjecutaTCPRecibirFichero},
    {EMIComandoInstruccion::TCPRecibirHasta, EjecutaTCPRecibirHasta},
    {EMIComandoInstruccion::TCPRecibirLinea, EjecutaTCPRecibirLinea},
    {EMIComandoInstruccion::TCPEnviarByte, EjecutaTCPEnviarNumero<quint8>},
    {EMIComandoInstruccion::TCPRecibirByte, EjecutaTCPRecibirNumero<quint8>},
    {EMIComandoInstruccion::TCPEnviarUInt16, EjecutaTCPEnviarNumero<quint16>},
    {EMIComandoInstruccion::TCPRecibirUInt16, EjecutaTCPRecibirNumero<quint16>},
    {EMIComandoInstruccion::TCPEnviarUInt32, EjecutaTCPEnviarNumero<quint32>},
    {EMIComandoInstruccion::TCPRecibirUInt32, EjecutaTCPRecibirNumero<quint32>},
    {EMIComandoInstruccion::TCPEnviarUInt64, EjecutaTCPEnviarNumero<quint64>},
    {EMIComandoInstruccion::TCPRecibirUInt64, EjecutaTCPRecibirNumero<quint64>},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesConexionTcp(aInstruccionesConexionTcp);
