#include "llamadaremota.h"
#include "model/vcgestormensajes.h"
#include "protocol/codigos.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "protocol/sockets/vcsocketexception.h"
#include <QCryptographicHash>
#include <QDeadlineTimer>
#include <QHash>
#include <QMutex>
#include <QRandomGenerator>
#include <QScopedValueRollback>

namespace {
// Computes the hash of a request instead of sending it.
class VCHuellaPeticion : public VCKrtlBlockingSocket
{
public:
    QByteArray GetHuella() const { return m_huella.result(); }

protected:
    void Vuelca(const char *pDatos, int nBytes) override { m_huella.addData(pDatos, nBytes); }

private:
    QCryptographicHash m_huella {QCryptographicHash::Sha256};
};

// Requests that the server may have done although no reply arrived. Each is kept as long as the server keeps its reply.
struct VCSinRespuesta {
    struct Peticion {
        QByteArray numero;
        QDeadlineTimer plazo;
    };
    QMutex mutex;
    QMultiHash<QByteArray, Peticion> peticiones;         // by the hash of the request
};
constexpr int nMilisegundosGuardada = 600 * 1000;
}

static VCSinRespuesta &GetSinRespuesta()
{
    static VCSinRespuesta sinRespuesta;
    return sinRespuesta;
}

VCLlamadaRemota::VCLlamadaRemota(VCFilaLlamada const &fila, QString const &szServidor, QString const &szClave)
    : VCLlamadaRemota(fila, QUrl(szServidor), szClave)
{
}

VCLlamadaRemota::VCLlamadaRemota(VCFilaLlamada const &fila, QUrl const &url, QString const &szClave)
    : m_fila(fila), m_url(url), m_szClave(szClave)
{
    Param(szClave);
}

VCLlamadaRemota::VCLlamadaRemota(VCFilaLlamada const &fila)
    : m_fila(fila)
{
}

VCLlamadaRemota &VCLlamadaRemota::Param(QByteArray const &texto)
{
    Q_ASSERT(m_nParametros < nMaximoParametros);
    m_parametros[m_nParametros++] = texto;
    return *this;
}

// Returns a number for a new request, or nothing. Deletions get none: repeating one does no harm, and
// their next parameter has a meaning of its own.
static QByteArray NuevoNumero(VCFilaLlamada const &fila)
{
    const bool bNumerada = fila.nOpciones & eLlamadaCambia && !(fila.cGrupo == 'R' && fila.nComando == 14);
    return bNumerada ? QByteArray::number(QRandomGenerator::global()->generate64(), 16) : QByteArray();
}

void VCLlamadaRemota::Envia(VCKrtlBlockingSocket &socket, Paso const &envia, QByteArray const &numero) const
{
    const char *apParametros[nMaximoParametros + 1];
    for (int i = 0; i < m_nParametros; i++)
        apParametros[i] = m_parametros[i].constData();
    apParametros[m_nParametros] = numero.constData();
    socket.IniciarEnvio();
    socket.EnviaComando(m_fila.cGrupo, m_fila.nComando, apParametros, m_nParametros + !numero.isEmpty());
    if (envia)
        envia(socket);
    socket.FinalizarEnvio();
}

bool VCLlamadaRemota::EjecutaEn(VCKrtlBlockingSocket &socket, Paso const &envia, Paso const &lee)
{
    const QScopedValueRollback<bool> ocupado(socket.m_bEnIntercambio, true);
    Envia(socket, envia, m_numero);

    bool bAceptado = false;
    if (m_fila.nOpciones & eLlamadaEntretenida) {
        unsigned short nPorcentaje = 0;
        QString szTexto;
        int nPaso = 1;
        while ((nPaso = socket.EsperarEntretenedor(m_fila.nComando, &m_nError, &nPorcentaje, szTexto)) == 1) {
            if (m_avance)
                m_avance(nPorcentaje, szTexto);
        }
        bAceptado = nPaso == 2;
    } else {
        bAceptado = socket.IsOKRespuesta(m_fila.nComando, &m_nError, m_fila.nSegundos);
    }
    if (bAceptado && lee)
        lee(socket);
    return bAceptado;
}

// Tells the server that the next command may have been done already. Two of these commands in a row have that
// meaning; for other servers they have none.
void VCLlamadaRemota::AnunciaRepeticion(VCKrtlBlockingSocket &socket)
{
    for (int i = 0; i < 2; i++) {
        unsigned short nError = 0;
        socket.EnviaComandoSys(0, m_szClave.toLatin1().constData());
        socket.FinalizarEnvio();
        socket.IsOKRespuesta(0, &nError, 120);
    }
}

QByteArray VCLlamadaRemota::GetHuella(Paso const &envia) const
{
    VCHuellaPeticion peticion;
    Envia(peticion, envia, QByteArray());
    return peticion.GetHuella();
}

void VCLlamadaRemota::AnotaSinRespuesta(Paso const &envia) const
{
    if (!(m_fila.nOpciones & eLlamadaUnaVez))
        return;
    const QByteArray huella = GetHuella(envia);
    VCSinRespuesta &sinRespuesta = GetSinRespuesta();
    QMutexLocker cierre(&sinRespuesta.mutex);
    sinRespuesta.peticiones.insert(huella, {m_numero, QDeadlineTimer(nMilisegundosGuardada)});
}

// Returns the number of an earlier equal request that got no reply, or nothing. Also forgets
// that request: the next equal one is a new one.
QByteArray VCLlamadaRemota::TomaSinRespuesta(Paso const &envia) const
{
    VCSinRespuesta &sinRespuesta = GetSinRespuesta();
    QMutexLocker cierre(&sinRespuesta.mutex);
    if (!(m_fila.nOpciones & eLlamadaUnaVez) || sinRespuesta.peticiones.isEmpty())
        return QByteArray();
    const VCSinRespuesta::Peticion peticion = sinRespuesta.peticiones.take(GetHuella(envia));
    return peticion.plazo.hasExpired() ? QByteArray() : peticion.numero;
}

bool &VCLlamadaRemota::EnSilencio()
{
    static thread_local bool bEnSilencio = false;
    return bEnSilencio;
}

bool VCLlamadaRemota::Ejecuta(Paso const &envia, Paso const &lee)
{
    const unsigned nAvisos = EnSilencio() ? 0 : m_fila.nOpciones;
    VCKrtlClientSocket cliente;
    m_nError = 0;
    m_bCancelada = false;
    const QByteArray numero = TomaSinRespuesta(envia);
    bool bQuizaHecha = !numero.isEmpty();
    m_bDeOtra |= bQuizaHecha && numero != m_numero;
    m_numero = bQuizaHecha ? numero : NuevoNumero(m_fila);
    for (int nIntento = 1;; nIntento++) {
        if (VCEsperaServidor::CanceloElUsuario() || !cliente.Conecta(m_url, m_szClave, nAvisos & eLlamadaAvisaConexion)) {
            m_bCancelada = VCEsperaServidor::EstaCancelada();
            if (bQuizaHecha)
                AnotaSinRespuesta(envia);
            return false;                                // m_nError is still that of the first attempt
        }
        try {
            const QScopedValueRollback<bool> ocupado(cliente.m_pSocket->m_bEnIntercambio, true);
            if (bQuizaHecha && (m_fila.nOpciones & eLlamadaCambia))
                AnunciaRepeticion(*cliente.m_pSocket);
            const bool bAceptado = EjecutaEn(*cliente.m_pSocket, envia, lee);
            if (!bAceptado && (m_fila.nOpciones & eLlamadaAvisaRechazo))
                SendMensajeErrorKrtl(QString::fromLatin1(m_fila.pszNombre), m_nError, VCGestorMensajes::Aviso);
            cliente.Cierra();
            return bAceptado;
        } catch (VCSocketException const &error) {
            m_nError = eSinRespuesta;
            m_bCancelada = !error.SeRepite();
            bQuizaHecha = true;
            cliente.Cleanup();
            if (!m_bCancelada && nIntento == 1 && (m_fila.nOpciones & eLlamadaRepite))
                continue;
            AnotaSinRespuesta(envia);                    // also after a cancel: the server may have done it
            if (!m_bCancelada && (nAvisos & eLlamadaAvisaSocket))
                SendMensajeErrorSocket(m_url.toString(QUrl::RemoveUserInfo), QString::fromLatin1(m_fila.pszNombre));
            return false;
        } catch (...) {
            cliente.Cleanup();                           // part of the reply is unread: this connection can't be used again
            throw;
        }
    }
}

bool VCLlamadaRemota::EjecutaConCodigo(unsigned short *pnError, Paso const &envia, Paso const &lee)
{
    const bool bAceptada = Ejecuta(envia, lee);
    if (pnError)
        *pnError = m_nError;
    return bAceptada;
}
