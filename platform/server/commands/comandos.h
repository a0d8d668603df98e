#pragma once
#include "protocol/codigos.h"
#include "protocol/cargaskrtl.h"
#include "vcsesiones.h"
#include <QStringList>
#include <functional>

class VCCatalogo;
class VCConexion;
class VCServidor;

// Thrown if a payload is too large or doesn't decode. Ends the connection.
struct VCCargaCorrupta {};

// A command of a client, with its parameters and payloads.
struct VCPeticion {
    VCServidor &servidor;
    VCConexion &conexion;                    // AddToEnvio() adds payloads to the reply
    std::shared_ptr<VCCatalogo const> pCatalogo;
    VCSesionPtr pSesion;                     // null only without a key, or with eCualquierClave
    QStringList parametros;                  // without the session key
    QList<QByteArray> cargas;                // payloads, without their lengths
    bool bRepetida = false;                  // true: the client repeats the command, because it got no reply
    std::function<void()> alEntregar;        // called after the reply was written
    QByteArray clave;                        // session key, as received
    quint32 nUsuario = 0;                    // user who has logged in by a command without a key

    QString Param(int n) const { return parametros.value(n); }
    bool EsDeSuFamilia(QString const &szClave) const;    // true: key of a session of the same program
    template <typename T> void LeeCarga(int n, T &valor) const
    {
        if (n >= cargas.size() || !LeeImagenKrtl(cargas.at(n), valor))
            throw VCCargaCorrupta();
    }
    QString Texto(int n) const
    {
        QString szTexto;
        LeeCarga(n, szTexto);
        return szTexto;
    }
};

enum EOpcionComando : unsigned {
    eGuardaRespuesta = 1,                    // must not run twice: see VCRepeticiones
    eSinVersiones = 4,                       // doesn't lock m_cerrojoVersiones for reading
    eNoSeEspera = 8,                         // long: the session's next commands don't wait for it if its client has gone
    eCualquierClave = 16,                    // also runs with an invalid key, without a session
    eAvanza = 32,                            // the client accepts progress messages, and waits longer after each
};

// One row for each command that clients send. Payload letters: n 32-bit number, b image, B box or other large image, s
// system information, l list of images, k two keys of one length, r a record and its old buffer, v image when a parameter
// is "v". pEjecuta must read these itself: c pieces of a file, a one attached file, f sequence of files.
struct VCFilaComando {
    int nComando;
    const char *pszCargas;
    unsigned short (*pEjecuta)(VCPeticion &);            // returns an ECodigo
    int nLog = -1;                                       // parameter for the log, such as a table or box; -1: none
    unsigned nOpciones = 0;
    // Called before the payloads are read. Those of a refused command aren't kept, so that strangers can't fill the memory.
    unsigned short (*pAdmite)(VCPeticion &) = nullptr;
};

// Returns null for an unknown command.
VCFilaComando const *BuscaComando(int nGrupo, int nComando);
