/*
 * Declares a blocking connection that sends commands and reads typed replies through two buffers
 * of its own. Conecta() takes a URL and, for krtls, compares the server's certificate with the
 * stored exceptions. The sending side calls one of the EnviaComando functions, adds data with
 * AddToEnvio(), completes the message with FinalizarEnvio(), and then reads the status with
 * IsOKRespuesta() and the data with ReadResponse(). The receiving side starts with
 * RecibeComando(), which splits the line and checks it against the command tables. The static
 * functions for addresses, parsing and descriptions need no connection.
 */
#pragma once
#include "protocol/sockets/vctcpblockingsocket.h"
#include <QList>
#include <QStringList>
#include <atomic>

// Declarations are enough here, because the overloads below take these classes by reference or
// name them in references to lists. Code that creates or uses such an object must include the
// header of its class.
class QDate;
class QDateTime;
class QTime;
class QUrl;
class VCBuffer;
class VCCampoObjeto;
class VCCarpetaCompartida;
class VCDato;
class VCDosDir;
class VCDosFileInfo;
class VCDosFileInfoMini;
class VCEngancheInfo;
class VCHttpRequest;
class VCHttpResponse;
class VCIdentificadorPrimario;
class VCIdentificadorRef;
class VCIdentificadorTotal;
class VCImagen;
class VCInstanciaApp;
class VCInstanciaDatos;
class VCKeyArray;
class VCKeydirArray;
class VCKrtlMail;
class VCMapCaja;
class VCMapCajaAplicacion;
class VCMapCajaDatos;
class VCMultiTabladir;
class VCRegFileInfo;
class VCRegistro;
class VCSitio;
class VCSubred;
class VCTabladir;
class VCTransaccionInfo;
class VCTransaccionInfoCompleta;
class VCUsuariosDir;
class VSysInfo;
class VTarea;
class VTareaDinamica;
class VTareaRealizada;
class VUser;
class VUserGroup;

// A connection for the Krtl protocol: a command line, its data, and the reply, which must be read completely before the
// next command. All numbers are sent big-endian. After a VCSocketException call Cleanup().
class VCKrtlBlockingSocket : public VCTcpBlockingSocket
{
    Q_OBJECT
public:
    static constexpr unsigned short nPuertoDefecto = 690;
    // Maximum length of received data. Memory is allocated only as the data arrives.
    static constexpr quint32 nMaximoCarga = 0x7FFFFFFF;

    VCKrtlBlockingSocket();
    ~VCKrtlBlockingSocket() override;

    // --- address
    using VCTcpBlockingSocket::Conecta;
    // The using declaration keeps the base class overloads visible beside this one, which passes
    // host and port on to one of them. False can also mean that a connection was made and then
    // aborted, because the certificate isn't the accepted one. In that case EsExcepcionSsl()
    // returns false for the URL until the new certificate is accepted.
    bool Conecta(QUrl const &url, QProgressBar *pBarra = nullptr);
    static bool EsProtocoloSsl(QUrl const &url);
    static bool IsServerConProtocolo(QString const &szServidor);
    static void GetServerSinProtocolo(QString const &szUrl, QString &szServidor);
    // Exceptions are servers whose certificate the user has accepted although it can't be
    // verified. They apply to that one certificate only.
    static bool EsExcepcionSsl(QUrl const &url);
    // Stores the hash of the certificate that the last Conecta() with handshake errors has seen,
    // so an attempt to connect to this server must come first, in the same run of the program.
    // Returns false and stores nothing if the URL isn't krtls or an exception already holds. If
    // the server's certificate has changed, the old hash is replaced.
    static bool AddExcepcionSsl(QUrl const &url);

    // --- command line. Parameters are Latin-1; null ones are left out. FinalizarEnvio() sends what is still in the buffer.
    void IniciaComando(char cGrupo, int nComando);
    // Puts the whole line into the output buffer, including the line feed, so parameters can't be
    // added afterwards, but data can. Throws before it writes anything if a parameter contains a
    // line feed.
    void EnviaComando(char cGrupo, int nComando, const char *const *ppParametros, int nParametros);
    // This and the next four differ in the group letter alone. Since null parameters are left out,
    // a null in the middle moves the later ones forward: (5, "a", nullptr, "b") gives "VR05 a b",
    // and the receiver gets b as the second parameter. An empty string keeps its place.
    void EnviaComandoRun(int nComando, const char *p1 = nullptr, const char *p2 = nullptr, const char *p3 = nullptr,
                         const char *p4 = nullptr, const char *p5 = nullptr, const char *p6 = nullptr);
    void EnviaComandoDev(int nComando, const char *p1 = nullptr, const char *p2 = nullptr, const char *p3 = nullptr,
                         const char *p4 = nullptr, const char *p5 = nullptr, const char *p6 = nullptr);
    void EnviaComandoAdmin(int nComando, const char *p1 = nullptr, const char *p2 = nullptr, const char *p3 = nullptr,
                           const char *p4 = nullptr, const char *p5 = nullptr, const char *p6 = nullptr);
    void EnviaComandoDisco(int nComando, const char *p1 = nullptr, const char *p2 = nullptr, const char *p3 = nullptr,
                           const char *p4 = nullptr, const char *p5 = nullptr, const char *p6 = nullptr);
    void EnviaComandoSys(int nComando, const char *p1 = nullptr, const char *p2 = nullptr, const char *p3 = nullptr,
                         const char *p4 = nullptr, const char *p5 = nullptr, const char *p6 = nullptr);
    bool AddParamToComando(const char *pszParametro);
    // Reads one line and splits it with PartirComando(). False means that the line is no valid
    // command; the output arguments may have been changed even then.
    bool RecibeComando(int &nGrupo, int &nComando, QStringList &parametros);
    // Here and in the functions below, nGrupo is the index of the group in the tables, whereas the
    // sending functions take its letter.
    static bool PartirComando(QByteArray const &linea, int &nGrupo, int &nComando, QStringList &parametros);
    static int GetNumeroMinimoParametrosComando(int nGrupo, int nComando);
    // Tells LogComando() whether the first parameter must be shortened in the log. A new command
    // that has no session key in front needs its own exception here.
    static bool EsFirstParamEnganche(int nGrupo, int nComando);
    static QString GetDescripcionGrupo(int nGrupo);
    static QString GetDescripcionComando(int nGrupo, int nComando);
    static void LogComando(int nGrupo, int nComando, const char *p1, const char *p2, const char *p3, const char *p4,
                           const char *p5, const char *p6);
    static std::atomic<bool> m_bLogComandos;             // true while processes are debugged

    // --- messages and replies
    void IniciarEnvio();                                 // begins a message without a command line
    void FinalizarEnvio();
    void EnviarBufferSalida();
    int ReadHeaderLine(char *pDestino, int nTam, int nSegundos);
    // Call it after FinalizarEnvio() and with the number of the command just sent. The client
    // socket does so for command 0 of the Sys group, with an error variable that it has set to 0
    // before.
    bool IsOKRespuesta(int nComando, unsigned short *pnError, int nSegundos);
    // Waits for the next status of a long command. Returns 0 failure, 1 progress, 2 done.
    int EsperarEntretenedor(int nComando, unsigned short *pnError, unsigned short *pnPorcentaje, QString &szTexto);
    static QString GetMensajeError(int nError);
    // Makes the object usable for another Conecta(): the client socket calls it before it
    // reconnects a shared connection, and also after an exception.
    void Cleanup() override;

    // --- data of commands and replies. The functions of a class are defined in its folder, with protocol/cargaskrtl.h.
    void AddToEnvio(const char *pDatos, int nBytes);
    void AddToEnvio(int nByte, int nVeces);
    // The type of the argument selects the overload and thereby the width of the number. A plain
    // int or a bool matches several of these equally well and doesn't compile, so cast it to the
    // width that the other side reads.
    void AddToEnvio(unsigned short nValor);
    void AddToEnvio(unsigned int nValor);
    void AddToEnvio(unsigned long long nValor);
    void AddToEnvio(double dValor);
    void AddToEnvio(QByteArray const &datos);
    void AddToEnvio(QList<bool> const &lista);
    void AddToEnvio(QList<unsigned short> const &lista);
    void AddToEnvio(QList<unsigned int> const &lista);
    void AddToEnvio(QList<unsigned long long> const &lista);
    void AddToEnvio(QList<double> const &lista);
    void AddToEnvio(QString const &szTexto);
    void AddToEnvio(QStringList const &textos);
    void AddToEnvio(QDate const &fecha);
    void AddToEnvio(QTime const &hora);
    void AddToEnvio(QDateTime const &tiempo);
    void AddToEnvio(VCBuffer const &buffer);
    void AddToEnvio(VCIdentificadorPrimario const &id);
    void AddToEnvio(VCIdentificadorRef const &id);
    void AddToEnvio(VCIdentificadorTotal const &id);
    void AddToEnvio(VCDato const &dato);
    void AddToEnvio(VCImagen const &imagen);
    void AddToEnvio(VCSitio const &sitio);
    void AddToEnvio(VCTabladir const &tabladir);
    void AddToEnvio(VCMultiTabladir const &tabladirs);
    void AddToEnvio(VCRegistro const &registro);
    void AddToEnvio(VCRegFileInfo const &info);
    void AddToEnvio(VCTransaccionInfo const &info);
    void AddToEnvio(VCTransaccionInfoCompleta const &info);
    void AddToEnvio(VCKeyArray const &claves);
    void AddToEnvio(VCKeydirArray const &claves);
    void AddToEnvio(VCCampoObjeto const &campo);
    void AddToEnvio(VCMapCaja const &caja);
    void AddToEnvio(VCMapCajaDatos const &caja);
    void AddToEnvio(VCMapCajaAplicacion const &caja);
    // This and the next function have names of their own because they take the same type as
    // AddToEnvio(VCMapCaja const &), so overloading couldn't tell them apart. The same holds for
    // their counterparts that read.
    void AddToEnvioInfoDir(VCMapCaja const &caja);
    void AddToEnvioInfoDir_AndMapObjetosParaTareas(VCMapCaja const &caja);
    void AddToEnvio(VCDosFileInfo const &info);
    void AddToEnvio(VCDosFileInfoMini const &info);
    void AddToEnvio(VCDosDir const &dir);
    void AddToEnvio(VCCarpetaCompartida const &carpeta);
    void AddToEnvio(VCInstanciaDatos const &instancia);
    void AddToEnvio(VCInstanciaApp const &instancia);
    void AddToEnvio(VCSubred const &subred);
    void AddToEnvio(VCEngancheInfo const &info);
    void AddToEnvio(VCHttpRequest const &request);
    void AddToEnvio(VCHttpResponse const &response);
    void AddToEnvio(VUser const &usuario);
    void AddToEnvio(VCUsuariosDir const &usuarios);
    void AddToEnvio(VUserGroup const &grupo);
    void AddToEnvio(VSysInfo const &info);
    void AddToEnvio(VCKrtlMail const &mail);
    void AddToEnvio(VTarea const &tarea);
    void AddToEnvio(VTareaRealizada const &tarea);
    void AddToEnvio(VTareaDinamica const &tarea);
    void AddToEnvio(QList<VCDato> const &datos);
    void AddToEnvio(QList<VCSitio *> const &sitios);
    void AddToEnvio(QList<VCCarpetaCompartida *> const &carpetas);
    void AddToEnvio(QList<VCKrtlMail *> const &mails);

    // These return the number of bytes read. Lists are appended to. The caller owns new objects.
    int ReadResponse(char *pDestino, int nBytes, int nSegundos);
    // The number overloads take non-const references, which bind to exactly that type: an int
    // can't be passed for an unsigned int. Read into a variable of the sent type and convert it
    // afterwards.
    int ReadResponse(unsigned short &nValor);
    int ReadResponse(unsigned int &nValor);
    int ReadResponse(unsigned int &nValor, int nSegundos);
    int ReadResponse(unsigned long long &nValor);
    int ReadResponse(double &dValor);
    int ReadResponse(QByteArray &datos);
    // The dialog has no default value, since a call with one argument would then be ambiguous with
    // the overload above. The overloads for VCMapCajaDatos and VCMapCajaAplicacion have no such
    // twin and can have a default.
    int ReadResponse(QByteArray &datos, VCProgressModalDialog *pDialogo);    // pDialogo can cancel it
    int ReadResponse(QList<bool> &lista);
    int ReadResponse(QList<unsigned short> &lista);
    int ReadResponse(QList<unsigned int> &lista);
    int ReadResponse(QList<unsigned long long> &lista);
    int ReadResponse(QList<double> &lista);
    int ReadResponse(QString &szTexto);
    int ReadResponse(QStringList &textos);
    int ReadResponse(QDate &fecha);
    int ReadResponse(QTime &hora);
    int ReadResponse(QDateTime &tiempo);
    int ReadResponse(VCBuffer &buffer);
    int ReadResponse(VCIdentificadorPrimario &id);
    int ReadResponse(VCIdentificadorRef &id);
    int ReadResponse(VCIdentificadorTotal &id);
    int ReadResponse(VCDato &dato);
    int ReadResponse(VCImagen &imagen);
    int ReadResponse(VCSitio &sitio);
    int ReadResponse(VCTabladir &tabladir);
    int ReadResponse(VCMultiTabladir &tabladirs);
    int ReadResponse(VCRegistro &registro);
    int ReadResponse(VCRegFileInfo &info);
    int ReadResponse(VCTransaccionInfo &info);
    int ReadResponse(VCTransaccionInfoCompleta &info);
    int ReadResponse(VCKeyArray &claves);
    int ReadResponse(VCKeydirArray &claves);
    int ReadResponse(VCCampoObjeto &campo);
    int ReadResponse(VCMapCaja &caja);
    int ReadResponse(VCMapCajaDatos &caja, VCProgressModalDialog *pDialogo = nullptr);
    int ReadResponse(VCMapCajaAplicacion &caja, VCProgressModalDialog *pDialogo = nullptr);
    int ReadResponseInfoDir(VCMapCaja &caja);
    int ReadResponseInfoDir_AndMapObjetosParaTareas(VCMapCaja &caja);
    int ReadResponse(VCDosFileInfo &info);
    int ReadResponse(VCDosFileInfoMini &info);
    int ReadResponse(VCDosDir &dir);
    int ReadResponse(VCCarpetaCompartida &carpeta);
    int ReadResponse(VCInstanciaDatos &instancia);
    int ReadResponse(VCInstanciaApp &instancia);
    int ReadResponse(VCSubred &subred);
    int ReadResponse(VCEngancheInfo &info);
    int ReadResponse(VCHttpRequest &request);
    int ReadResponse(VCHttpResponse &response);
    int ReadResponse(VUser &usuario);
    int ReadResponse(VCUsuariosDir &usuarios);
    int ReadResponse(VUserGroup &grupo);
    int ReadResponse(VSysInfo &info);
    int ReadResponse(VCKrtlMail &mail);
    int ReadResponse(VTarea &tarea);
    int ReadResponse(VTareaRealizada &tarea);
    int ReadResponse(VTareaDinamica &tarea);
    int ReadResponse(QList<VCDato> &datos);
    int ReadResponse(QList<VCSitio *> &sitios);
    int ReadResponse(QList<VCCarpetaCompartida *> &carpetas);
    int ReadResponse(QList<VCKrtlMail *> &mails);

    // True during a command: events that are handled meanwhile must not start another one on this connection.
    bool m_bEnIntercambio = false;

protected:
    // Sends full buffers and large blocks. A server collects the whole reply first.
    virtual void Vuelca(const char *pDatos, int nBytes);

private:
    // Returns the place in the output buffer for the next nBytes bytes. Callers write there
    // without changing m_nSalida themselves, and they fill the place before they ask for another
    // one.
    char *HuecoSalida(int nBytes);
    template <typename T> void AddNumero(T nValor);
    template <typename T> void AddLista(QList<T> const &lista);
    template <typename T> int ReadNumero(T &nValor, int nSegundos);
    template <typename T> int ReadLista(QList<T> &lista);

    static constexpr int nTamEntrada = 1024;
    // A command line may be longer than this. Its first part is then sent before the rest is
    // written, which is why EnviaComando() checks all parameters in advance.
    static constexpr int nTamSalida = 5120;
    std::unique_ptr<char[]> m_pBufferEntrada;
    int m_nEntrada = 0;                      // bytes received, but not read yet
    std::unique_ptr<char[]> m_pBufferSalida;
    int m_nSalida = 0;                       // bytes waiting to be sent
};
