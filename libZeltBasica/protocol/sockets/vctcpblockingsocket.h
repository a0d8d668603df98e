#pragma once
#include <QSslSocket>
#include <QSysInfo>
#include <memory>

class QProgressBar;
class VCProgressModalDialog;

// A TCP or TLS connection with blocking calls, for the thread that created it. Time limits are in seconds. Each failure
// to send or receive throws VCSocketException.
class VCTcpBlockingSocket : public QSslSocket
{
    Q_OBJECT
public:
    VCTcpBlockingSocket();
    ~VCTcpBlockingSocket() override;

    // bExcepcion: the user has accepted this server although its certificate doesn't verify.
    bool Conecta(QString const &szHost, unsigned short nPuerto, QProgressBar *pBarra, bool bSsl, bool bExcepcion);
    bool waitForEncrypted_CorrigeBugQt(int nMilisegundos);
    bool waitForConnected_PorPasos(int nMilisegundos);       // one step of the wait for a connection
    bool Cierra();

    int Send(char const *pDatos, int nBytes, int nSegundos);
    int SendLoQuePuedas(char const *pDatos, int nBytes, int nSegundos);
    int Send(unsigned short nValor, QSysInfo::Endian orden, int nSegundos);
    int Send(unsigned int nValor, QSysInfo::Endian orden, int nSegundos);
    int Send(unsigned long long nValor, QSysInfo::Endian orden, int nSegundos);

    // Waits for data, and reads what has arrived, at most nBytes. Call it again for the rest.
    int Receive(char *pDestino, int nBytes, int nSegundos);
    // Reads up to and including cFin, and returns the number of bytes; destino may be longer.
    // Throws if cFin doesn't come within nTope bytes.
    int ReceiveHasta(QByteArray &destino, char cFin, int nSegundos, int nTope = 1 << 30);
    int Receive(unsigned short &nValor, QSysInfo::Endian orden, int nSegundos);
    int Receive(unsigned int &nValor, QSysInfo::Endian orden, int nSegundos);
    int Receive(unsigned long long &nValor, QSysInfo::Endian orden, int nSegundos);

    // Time limits grow with the number of bytes transferred. This resets them to the limits given in the calls.
    void OlvidaMargenes() { m_nMargenEnvio = m_nMargenRecepcion = 0; }

    // Shows the progress of receiving in pDialogo, which isn't owned. Cancelling there
    // closes the connection. Null: no dialog any more.
    void InitDialogoProgreso(VCProgressModalDialog *pDialogo, int nMaximo);

    QString GetIPLocal() const;
    QString GetIPRemota() const;
    unsigned short GetPuertoLocal() const;
    unsigned short GetPuertoRemoto() const;

    // True: an idle connection can be used for the next request. It is still open, and no unexpected data has arrived.
    bool SigueLibre();

    qint64 bytesAvailable() const override;

    virtual void Cleanup();                  // discards received data, aborts the connection
    virtual void OnSendIni() {}
    virtual void OnSendFin(int) {}
    virtual void OnReceiveIni() {}
    virtual void OnReceiveFin(int) {}

protected:
    qint64 readData(char *pDestino, qint64 nMaximo) override;
    // Waits for data. False: none arrived in time. Throws if the connection is closed.
    bool HayDatos(int nMilisegundos);

    quint32 m_nMargenEnvio = 0;              // milliseconds added to the limits for sending
    quint32 m_nMargenRecepcion = 0;          // milliseconds added to the limits for receiving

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

    int m_nEnCamino = -1;                    // descriptor while connecting, else -1
    VCProgressModalDialog *m_pDialogo = nullptr;   // not owned
    // Input buffer of unencrypted connections, which are read without Qt, at most 64 KiB at a time. Its
    // data comes before any that Qt reads itself.
    std::unique_ptr<char[]> m_pEntrada;
    int m_nIniEntrada = 0;
    int m_nFinEntrada = 0;
};
