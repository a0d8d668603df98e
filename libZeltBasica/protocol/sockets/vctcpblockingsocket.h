#pragma once
#include <QSslSocket>
#include <QSysInfo>
#include <memory>

class QProgressBar;
class VCProgressModalDialog;

// A TCP or TLS connection used in a blocking style by the thread that made it. Time limits are in seconds;
// every failed send or receive throws VCSocketException.
class VCTcpBlockingSocket : public QSslSocket
{
    Q_OBJECT
public:
    VCTcpBlockingSocket();
    ~VCTcpBlockingSocket() override;

    // bExcepcion: the user has accepted this server although its certificate doesn't verify.
    bool Conecta(QString const &szHost, unsigned short nPuerto, QProgressBar *pBarra, bool bSsl, bool bExcepcion);
    bool waitForEncrypted_CorrigeBugQt(int nMilisegundos);
    bool waitForConnected_PorPasos(int nMilisegundos);       // one step of the wait
    bool Cierra();

    int Send(char const *pDatos, int nBytes, int nSegundos);
    int SendLoQuePuedas(char const *pDatos, int nBytes, int nSegundos);
    int Send(unsigned short nValor, QSysInfo::Endian orden, int nSegundos);
    int Send(unsigned int nValor, QSysInfo::Endian orden, int nSegundos);
    int Send(unsigned long long nValor, QSysInfo::Endian orden, int nSegundos);

    // Reads what has arrived, at most nBytes: call again for the rest.
    int Receive(char *pDestino, int nBytes, int nSegundos);
    // Up to and including the terminator. The array keeps the size it grew to; beyond nTope bytes it throws.
    int ReceiveHasta(QByteArray &destino, char cFin, int nSegundos, int nTope = 1 << 30);
    int Receive(unsigned short &nValor, QSysInfo::Endian orden, int nSegundos);
    int Receive(unsigned int &nValor, QSysInfo::Endian orden, int nSegundos);
    int Receive(unsigned long long &nValor, QSysInfo::Endian orden, int nSegundos);

    // Waits grow with the bytes moved so far; this sets them back to the times given.
    void OlvidaMargenes() { m_nMargenEnvio = m_nMargenRecepcion = 0; }

    // Not owned; receives advance it, and a cancel in it ends the connection. Null takes it off.
    void InitDialogoProgreso(VCProgressModalDialog *pDialogo, int nMaximo);

    QString GetIPLocal() const;
    QString GetIPRemota() const;
    unsigned short GetPuertoLocal() const;
    unsigned short GetPuertoRemoto() const;

    // Whether an idle connection can carry the next request: still open, and nothing unasked has arrived.
    bool SigueLibre();

    qint64 bytesAvailable() const override;

    virtual void Cleanup();                  // forgets what has arrived and aborts the connection
    virtual void OnSendIni() {}
    virtual void OnSendFin(int) {}
    virtual void OnReceiveIni() {}
    virtual void OnReceiveFin(int) {}

protected:
    qint64 readData(char *pDestino, qint64 nMaximo) override;
    // Waits for a byte to read; false when none came in time. Throws when none can come any more.
    bool HayDatos(int nMilisegundos);

    quint32 m_nMargenEnvio = 0;              // milliseconds, added to every wait for written bytes
    quint32 m_nMargenRecepcion = 0;          // milliseconds, added to every wait for incoming bytes

private:
    void EmpiezaConexion(QHostAddress const &direccion, unsigned short nPuerto);
    void DejaConexion(QAbstractSocket::SocketError error, QString const &szTexto);
    bool EsperaCierre();
    bool EsDirecta() const;
    void EsperaDatos(int nSegundos);
    int EscribeDirecto(char const *pDatos, int nBytes, qint64 nLimite);
    void AvanzaDialogo(int nBytes);
    [[noreturn]] void Falla(QAbstractSocket::SocketError error, QString const &szTexto);
    template <typename T> int SendNumero(T nValor, QSysInfo::Endian orden, int nSegundos);
    template <typename T> int ReceiveNumero(T &nValor, QSysInfo::Endian orden, int nSegundos);

    int m_nEnCamino = -1;                    // descriptor of a connection that is being made
    VCProgressModalDialog *m_pDialogo = nullptr;   // not owned
    // Plain connections are read straight from the descriptor, 64 KiB a call. What lies here came before
    // anything that Qt still reads by itself.
    std::unique_ptr<char[]> m_pEntrada;
    int m_nIniEntrada = 0;
    int m_nFinEntrada = 0;
};
