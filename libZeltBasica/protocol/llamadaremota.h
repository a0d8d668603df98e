#pragma once
#include <QByteArray>
#include <QString>
#include <QUrl>
#include <functional>

class VCKrtlBlockingSocket;

// Options of a remote operation, combined with |.
enum EOpcionLlamada : unsigned {
    eLlamadaRepite = 1,          // a second attempt after a socket failure
    eLlamadaCambia = 2,          // numbered, so that the server recognises a repetition and doesn't do it twice
    eLlamadaAvisaConexion = 4,   // no connection: shows an error message, not only a notice
    eLlamadaAvisaSocket = 8,     // reports the last socket failure
    eLlamadaAvisaRechazo = 16,   // reports the server's refusal in the error log
    eLlamadaEntretenida = 32,    // the server sends progress while it works
    eLlamadaUnaVez = 64,         // a change: after a lost reply, the next equal request counts as its repetition
    eLlamadaDeDatos = 128,       // a run ends if there is no reply (processes/vcintento.h)

    eFormaDisco = eLlamadaRepite | eLlamadaAvisaConexion | eLlamadaAvisaSocket,
    eFormaAdmin = eLlamadaAvisaConexion | eLlamadaAvisaSocket | eLlamadaAvisaRechazo,
    eFormaCallada = eLlamadaAvisaConexion,
};

// Describes a remote operation.
struct VCFilaLlamada {
    const char *pszNombre;       // the operation's name in error messages
    char cGrupo;
    int nComando;
    unsigned nOpciones;
    int nSegundos = 120;         // limit for the wait for the reply's status
};

// A remote call: connects, sends the command and its data, waits for the status and reads the reply. The options of the
// operation (VCFilaLlamada) determine what is repeated and reported.
//     VCLlamadaRemota llamada(fila, szServidor, szClave);
//     llamada.Param(szTabla).Param(nTransaccion, 16);
//     return llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { s.AddToEnvio(…); }, [&](VCKrtlBlockingSocket &s) { … });
// A repetition calls both functions again, so the second one must first clear what it has read before.
class VCLlamadaRemota
{
public:
    using Paso = std::function<void(VCKrtlBlockingSocket &)>;

    VCLlamadaRemota(VCFilaLlamada const &fila, QString const &szServidor, QString const &szClave);
    VCLlamadaRemota(VCFilaLlamada const &fila, QUrl const &url, QString const &szClave);
    // For commands without a session key. Use it with EjecutaEn() and a connected socket.
    explicit VCLlamadaRemota(VCFilaLlamada const &fila);

    VCLlamadaRemota &Param(QString const &szTexto) { return Param(szTexto.toLatin1()); }
    VCLlamadaRemota &Param(QByteArray const &texto);
    VCLlamadaRemota &Param(const char *pszTexto) { return Param(QByteArray(pszTexto)); }
    VCLlamadaRemota &Param(bool bValor) { return Param(QByteArray(bValor ? "1" : "0")); }
    VCLlamadaRemota &Param(qint64 nValor, int nBase) { return Param(QByteArray::number(nValor, nBase)); }

    bool Ejecuta(Paso const &envia = Paso(), Paso const &lee = Paso());
    // Calls Ejecuta() and stores GetError() in *pnError, unless pnError is null.
    bool EjecutaConCodigo(unsigned short *pnError, Paso const &envia = Paso(), Paso const &lee = Paso());
    // Only sends the command and reads the reply, on a connected socket. Throws VCSocketException.
    bool EjecutaEn(VCKrtlBlockingSocket &socket, Paso const &envia = Paso(), Paso const &lee = Paso());

    // 0 success or no connection, 1 socket failure, 2 reply to another command, otherwise the server's code.
    unsigned short GetError() const { return m_nError; }
    bool EsCancelada() const { return m_bCancelada; }    // true: cancelled by the user, or a repetition is useless
    bool EsDeOtra() const { return m_bDeOtra; }          // true: sent as the repetition of an earlier call without a reply

    // True while this thread works without being asked by the user, for example when views are painted or read ahead.
    // Failures then appear only in the status line and the log.
    static bool &EnSilencio();

    std::function<void(int, QString const &)> m_avance;  // called with percentage and text of a long command

protected:
    QByteArray TomaSinRespuesta(Paso const &envia) const;

private:
    void Envia(VCKrtlBlockingSocket &socket, Paso const &envia, QByteArray const &numero) const;
    void AnunciaRepeticion(VCKrtlBlockingSocket &socket);
    QByteArray GetHuella(Paso const &envia) const;
    void AnotaSinRespuesta(Paso const &envia) const;

    static constexpr int nMaximoParametros = 6;
    VCFilaLlamada const &m_fila;
    QUrl m_url;
    QString m_szClave;
    QByteArray m_parametros[nMaximoParametros];
    int m_nParametros = 0;
    QByteArray m_numero;                                 // identifies the request; a repetition has the same number
    unsigned short m_nError = 0;
    bool m_bCancelada = false;
    bool m_bDeOtra = false;
};
