#pragma once
#include <QByteArray>
#include <QString>
#include <QUrl>
#include <functional>

class VCKrtlBlockingSocket;

// What a remote operation does around its one command. Combined with |.
enum EOpcionLlamada : unsigned {
    eLlamadaRepite = 1,          // a second attempt after a socket failure
    eLlamadaCambia = 2,          // doing it twice would differ from once: it has a number, and its repetition is announced to the server
    eLlamadaAvisaConexion = 4,   // a connection that can't be made is an error for the user, not only a notice
    eLlamadaAvisaSocket = 8,     // reports the last socket failure
    eLlamadaAvisaRechazo = 16,   // reports the server's refusal in the error log
    eLlamadaEntretenida = 32,    // the server sends progress while it works
    eLlamadaUnaVez = 64,         // changes; left without a reply, it is a repetition when the user asks for the same again
    eLlamadaDeDatos = 128,       // a run can't go on without its answer (processes/vcintento.h)

    eFormaDisco = eLlamadaRepite | eLlamadaAvisaConexion | eLlamadaAvisaSocket,
    eFormaAdmin = eLlamadaAvisaConexion | eLlamadaAvisaSocket | eLlamadaAvisaRechazo,
    eFormaCallada = eLlamadaAvisaConexion,
};

// One row for each remote operation.
struct VCFilaLlamada {
    const char *pszNombre;       // as the error reports name it
    char cGrupo;
    int nComando;
    unsigned nOpciones;
    int nSegundos = 120;         // for the reply's status
};

// The one frame of all remote calls: connect, send the command and its payloads, wait for the status, read the reply,
// repeat and report as the row says.
//     VCLlamadaRemota llamada(fila, szServidor, szClave);
//     llamada.Param(szTabla).Param(nTransaccion, 16);
//     return llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { s.AddToEnvio(…); }, [&](VCKrtlBlockingSocket &s) { … });
// A repetition runs both functions again: the second one starts its results afresh.
class VCLlamadaRemota
{
public:
    using Paso = std::function<void(VCKrtlBlockingSocket &)>;

    VCLlamadaRemota(VCFilaLlamada const &fila, QString const &szServidor, QString const &szClave);
    VCLlamadaRemota(VCFilaLlamada const &fila, QUrl const &url, QString const &szClave);
    // For commands that carry no session key, over a connection of the caller's.
    explicit VCLlamadaRemota(VCFilaLlamada const &fila);

    VCLlamadaRemota &Param(QString const &szTexto) { return Param(szTexto.toLatin1()); }
    VCLlamadaRemota &Param(QByteArray const &texto);
    VCLlamadaRemota &Param(const char *pszTexto) { return Param(QByteArray(pszTexto)); }
    VCLlamadaRemota &Param(bool bValor) { return Param(QByteArray(bValor ? "1" : "0")); }
    VCLlamadaRemota &Param(qint64 nValor, int nBase) { return Param(QByteArray::number(nValor, nBase)); }

    bool Ejecuta(Paso const &envia = Paso(), Paso const &lee = Paso());
    // The same for callers who are told the code, if they want it.
    bool EjecutaConCodigo(unsigned short *pnError, Paso const &envia = Paso(), Paso const &lee = Paso());
    // The exchange alone, on a connected socket; throws VCSocketException.
    bool EjecutaEn(VCKrtlBlockingSocket &socket, Paso const &envia = Paso(), Paso const &lee = Paso());

    // 0 success, 1 socket failure, 2 reply to another command, else the server's code.
    unsigned short GetError() const { return m_nError; }
    bool EsCancelada() const { return m_bCancelada; }    // by the user, in a progress dialog
    bool EsDeOtra() const { return m_bDeOtra; }          // it passed for the repetition of an earlier call that was left without an answer

    // Whether this thread works unasked, as views and their readers do: its failures go to the status line and the log only.
    static bool &EnSilencio();

    std::function<void(int, QString const &)> m_avance;  // percentage and text of a long reply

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
    QByteArray m_numero;                                 // its repetition has the same one, an equal request another
    unsigned short m_nError = 0;
    bool m_bCancelada = false;
    bool m_bDeOtra = false;
};
