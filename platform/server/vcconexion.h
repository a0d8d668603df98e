#pragma once
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "vcrepeticiones.h"
#include "vcsesiones.h"

class VCHiloConexion;
class VCServidor;
struct VCFilaComando;
struct VCPeticion;

// A client connection, in a thread of its own. A reply is only sent when it is complete, except for files.
class VCConexion : public VCKrtlBlockingSocket
{
    Q_OBJECT
public:
    static void Atiende(VCServidor &servidor, VCHiloConexion &hilo, qintptr nDescriptor);

    // True: the client runs in the server's account. If the kernel doesn't tell this, as in some containers: on this machine.
    bool EsDeEstaCuenta() const;
    void EnviaYa();                                      // sends the reply so far, and all that follows at once
    // Call this between the parts of a long reply. Throws if the client has gone or the reply gets too large:
    // clients would take a part of it for the whole.
    void ExigeSeguir();
    // Stores the reply in the database if the command has eGuardaRespuesta. The caller must have a VCEscritura.
    void GuardaRespuesta();
    // Call this with a VCEscritura if a command will have effects that can't be undone, but has no reply
    // yet. Stores an error that reports the effects, for clients that repeat the command after a crash of
    // the server. The real reply later replaces it.
    void GuardaFirme();
    void OlvidaFirme();                                  // the effects were undone; only with a VCEscritura
    void EmpiezaLargo();                                 // call before the command runs objects of the boxes
    // Sends a progress message at once. Does nothing if the command has no eAvanza or the client has gone.
    void Avanza(int nPorcentaje, QString const &szTexto = QString());
    // Sets a progress message that is sent before the reply, and stored with it.
    void Anuncia(int nPorcentaje, QString const &szTexto = QString());
    bool SeHaIdo() const;
    void CargaLeida() { m_cPendiente = 0; }              // the command has read its files

protected:
    void Vuelca(const char *pDatos, int nBytes) override;

private:
    VCConexion(VCServidor &servidor, VCHiloConexion &hilo);
    bool AtiendeComando();                               // false: the connection ends
    bool EsperaComando();
    VCSesionPtr BuscaSesion(QByteArray const &clave);
    void LeeCargas(VCFilaComando const &fila, VCPeticion &peticion, bool bGuarda);
    void LeeLista(VCPeticion &peticion, bool bGuarda);
    QByteArray LeeBytes(quint32 nTam, quint32 nMaximo, bool bGuarda);
    void DescartaFicheros();
    void EmpiezaRespuesta(int nComando);
    bool RespondeComoEntonces(QByteArray const &linea, VCPeticion const &peticion);
    unsigned short EjecutaEnSuVersion(int nGrupo, VCFilaComando const &fila, VCPeticion &peticion);
    unsigned short Ejecuta(unsigned short (*pPaso)(VCPeticion &), VCPeticion &peticion);
    void Responde(unsigned short nError, VCRepeticiones::EntradaPtr const &pEntrada = nullptr);

    VCServidor &m_servidor;
    VCHiloConexion &m_hilo;
    int m_nNumero;                                       // key of its row in the table "respuestas"
    bool m_bCompartida = false;                          // true: stays open for an hour without commands
    int m_nMarcas = 0;                                   // number of consecutive "MultiOn"; two announce a repetition
    bool m_bDirecto = false;
    bool m_bAvanza = false;                              // true: the command may send progress messages
    bool m_bFirme = false;                               // true: the command has effects that can't be undone
    char m_cPendiente = 0;                               // letter of the command's files that weren't read yet, or 0
    QByteArray m_anuncio;
    QByteArray m_respuesta;
    int m_nMirada = 0;                                   // size of the reply at the next check by ExigeSeguir()
    QByteArray m_linea;
    QByteArray m_ultimaClave;                            // session key of the last command
    VCSesionPtr m_pUltimaSesion;
    std::shared_ptr<void> m_pLinea;                      // VCSesion::pLinea of that session
    VCRepeticiones::EntradaPtr m_pGuardada;
};
