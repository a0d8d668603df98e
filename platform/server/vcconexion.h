#pragma once
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "vcrepeticiones.h"
#include "vcsesiones.h"

class VCHiloConexion;
class VCServidor;
struct VCFilaComando;
struct VCPeticion;

// One client connection, in a thread of its own. A whole reply is collected before its first byte leaves; files are
// the exception.
class VCConexion : public VCKrtlBlockingSocket
{
    Q_OBJECT
public:
    static void Atiende(VCServidor &servidor, VCHiloConexion &hilo, qintptr nDescriptor);

    bool EsLocal() const { return m_bLocal; }            // the client is on this machine
    void EnviaYa();                                      // what is collected so far, and all that follows, at once
    // Between the parts of a long reply, that nobody may wait for any more. One that gets too large is refused whole: clients take what
    // is missing for not there.
    void ExigeSeguir();
    void GuardaRespuesta();                              // in the database too; inside a VCEscritura
    // The same for a command without a reply yet, with something of it that will stand: whoever asks again behind a restart hears that
    // much, and once there is a reply, that.
    void GuardaFirme();
    void OlvidaFirme();                                  // nothing does, after all; inside a VCEscritura
    void EmpiezaLargo();                                 // before a command runs objects of the boxes
    // Past the reply that is being collected. Nothing for a command whose client would take it for a refusal, or has gone.
    void Avanza(int nPorcentaje, QString const &szTexto = QString());
    void Anuncia(int nPorcentaje, QString const &szTexto = QString());          // the same in front of the reply, and kept with it
    bool SeHaIdo() const;
    void CargaLeida() { m_cPendiente = 0; }              // the executor has read the files that came with its command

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
    int m_nNumero;                                       // of its row among the replies in the database
    bool m_bLocal = false;
    bool m_bCompartida = false;                          // kept open between commands for an hour
    int m_nMarcas = 0;                                   // in a row; two announce a repetition
    bool m_bDirecto = false;
    bool m_bAvanza = false;                              // the command under way may send progress
    bool m_bFirme = false;                               // something of it stands
    char m_cPendiente = 0;                               // files of the command that nobody has read yet
    QByteArray m_anuncio;
    QByteArray m_respuesta;
    int m_nMirada = 0;                                   // the size at which ExigeSeguir looks again
    QByteArray m_linea;
    QByteArray m_ultimaClave;                            // nearly always that of the next command too
    VCSesionPtr m_pUltimaSesion;
    std::shared_ptr<void> m_pLinea;                      // that session's
    VCRepeticiones::EntradaPtr m_pGuardada;
};
