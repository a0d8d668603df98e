#pragma once
#include <QMutex>
#include <QObject>

class QWidget;
class VCIdentificadorPrimario;

// The one place where everything is reported, to people and to logs. Messages may come from any thread.
class VCGestorMensajes : public QObject
{
    Q_OBJECT
public:
    // The number heads each line of the log.
    enum ETipoMensaje { Informacion, Aviso, Critico, Informacion3, Informacion4, Informacion5, Informacion6 };
    enum ESalida {
        SalidaVentana = 1, SalidaEstandar = 2, SalidaFichero = 4,        // standard output gets the bare text, without a line end
        Salida1 = 16, Salida2 = 32, SalidaError = 64,                // signals; with no listener, the default outputs
        SalidaDebug = 128, SalidaErrorLog = 256                      // signals; with no listener, nothing
    };

    void Init(int nSalidas, QString const &szTitulo);
    QString const &GetTitulo() const { return m_szTitulo; }
    void InitSalidaFichero(QString const &szPath, bool bDiario, QString const &szTitulo);

    // Outputs are a mask of ESalida. Seconds: after which a message box closes itself, 0 never.
    void Send(QString const &szTexto, ETipoMensaje eTipo, unsigned int nSegundos);
    void Send(QString const &szTexto, QString const &szTitulo, ETipoMensaje eTipo, unsigned int nSegundos);
    void Send(int nSalidas, QString const &szTexto, ETipoMensaje eTipo, unsigned int nSegundos);
    void Send(int nSalidas, QString const &szTexto, QString const &szTitulo, ETipoMensaje eTipo, unsigned int nSegundos);
    void EnviaMsg(int nSalidas, QString const &szTexto, QString const &szTitulo, ETipoMensaje eTipo, unsigned int nSegundos);
    void MensajeBox(QString const &szTexto, QString const &szTitulo, ETipoMensaje eTipo, unsigned int nSegundos);

    // The slot takes (const QString &, int): text and kind.
    void ConnectOutput(int nSalidas, QWidget *pReceptor, char const *pszSlot, Qt::ConnectionType eConexion);
    void DisconnectOutput(int nSalidas, QWidget *pReceptor, char const *pszSlot);

    QString GetPathFileHoy();
    QString GetPathFileDia(int nDias);                               // days from today
    QString ReadFile();
    QString ReadFileDia(int nDias);                                  // the last 5 MiB
    void AddToMsgLog(QString &szLinea, QString const &szKey, QString const &szValor) const;

    static int m_nVerboseLevel;                                      // for the programs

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
    QString m_szPath;                                                // of the log; for a daily one %1 is the date
    bool m_bDiario = false;
    QMutex m_mutex;                                                  // standard output and the log files
};

VCGestorMensajes *GetGestorMensajes();

void SendMensajeError(QString const &szTexto, VCGestorMensajes::ETipoMensaje eTipo);
void SendMensajeErrorSocket(QString const &szServidor, QString const &szOperacion);
// These two stand with the protocol's error texts (protocol/).
void SendMensajeErrorKrtl(QString const &szFuncion, unsigned short nError, VCGestorMensajes::ETipoMensaje eTipo);
void SendMensajeErrorKrtl(VCIdentificadorPrimario const &idCaja, QString const &szFuncion, unsigned short nError,
                          VCGestorMensajes::ETipoMensaje eTipo);
