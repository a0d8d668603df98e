#pragma once
#include <QMutex>
#include <QObject>

class QWidget;
class VCIdentificadorPrimario;

// Shows messages to the user and writes them to logs. Any thread can send them.
class VCGestorMensajes : public QObject
{
    Q_OBJECT
public:
    // Each line of the log begins with this number.
    enum ETipoMensaje { Informacion, Aviso, Critico, Informacion3, Informacion4, Informacion5, Informacion6 };
    enum ESalida {
        SalidaVentana = 1, SalidaEstandar = 2, SalidaFichero = 4,        // standard output: the text alone, without a line end
        Salida1 = 16, Salida2 = 32, SalidaError = 64,                // signals; if not connected: the default outputs
        SalidaDebug = 128, SalidaErrorLog = 256                      // signals; if not connected: nothing
    };

    void Init(int nSalidas, QString const &szTitulo);
    QString const &GetTitulo() const { return m_szTitulo; }
    void InitSalidaFichero(QString const &szPath, bool bDiario, QString const &szTitulo);

    // nSalidas: flags of ESalida; without this parameter the default outputs are used. nSegundos: time after
    // which a message box closes itself; 0: never.
    void Send(QString const &szTexto, ETipoMensaje eTipo, unsigned int nSegundos);
    void Send(QString const &szTexto, QString const &szTitulo, ETipoMensaje eTipo, unsigned int nSegundos);
    void Send(int nSalidas, QString const &szTexto, ETipoMensaje eTipo, unsigned int nSegundos);
    void Send(int nSalidas, QString const &szTexto, QString const &szTitulo, ETipoMensaje eTipo, unsigned int nSegundos);
    void EnviaMsg(int nSalidas, QString const &szTexto, QString const &szTitulo, ETipoMensaje eTipo, unsigned int nSegundos);
    void MensajeBox(QString const &szTexto, QString const &szTitulo, ETipoMensaje eTipo, unsigned int nSegundos);

    // The slot needs the parameters (const QString &, int): the text and its ETipoMensaje.
    void ConnectOutput(int nSalidas, QWidget *pReceptor, char const *pszSlot, Qt::ConnectionType eConexion);
    void DisconnectOutput(int nSalidas, QWidget *pReceptor, char const *pszSlot);

    QString GetPathFileHoy();
    QString GetPathFileDia(int nDias);                               // 0: today, -1: yesterday
    QString ReadFile();
    QString ReadFileDia(int nDias);                                  // at most the last 5 MiB
    void AddToMsgLog(QString &szLinea, QString const &szKey, QString const &szValor) const;

    static int m_nVerboseLevel;                                      // for programs; not used here

signals:
    void sigOutput1(const QString &szMsg, int nTipoMsg);
    void sigOutput2(const QString &szMsg, int nTipoMsg);
    void sigOutput3(const QString &szMsg, int nTipoMsg);
    void sigOutputDebug(const QString &szMsg, int nTipoMsg);
    void sigOutputDebugErrorLog(const QString &szMsg, int nTipoMsg);

private:
    void EscribeLinea(QString const &szTexto, QString const &szTitulo, ETipoMensaje eTipo);

    int m_nSalidas = SalidaEstandar;
    QString m_szTitulo;
    QString m_szPath;                                                // path of the log file; %1 is the date if there is one a day
    bool m_bDiario = false;
    QMutex m_mutex;                                                  // protects standard output and the log files
};

VCGestorMensajes *GetGestorMensajes();

void SendMensajeError(QString const &szTexto, VCGestorMensajes::ETipoMensaje eTipo);
void SendMensajeErrorSocket(QString const &szServidor, QString const &szOperacion);
// Defined in protocol/, with the error texts of the protocol.
void SendMensajeErrorKrtl(QString const &szFuncion, unsigned short nError, VCGestorMensajes::ETipoMensaje eTipo);
void SendMensajeErrorKrtl(VCIdentificadorPrimario const &idCaja, QString const &szFuncion, unsigned short nError,
                          VCGestorMensajes::ETipoMensaje eTipo);
