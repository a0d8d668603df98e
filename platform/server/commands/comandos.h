#pragma once
#include "protocol/codigos.h"
#include "protocol/cargaskrtl.h"
#include "vcsesiones.h"
#include <QStringList>
#include <functional>

class VCCatalogo;
class VCConexion;
class VCServidor;

// A payload whose image doesn't decode: the client is of another kind, its connection ends.
struct VCCargaCorrupta {};

// One command with all that came with it.
struct VCPeticion {
    VCServidor &servidor;
    VCConexion &conexion;                    // takes the reply's payloads by AddToEnvio
    std::shared_ptr<VCCatalogo const> pCatalogo;
    VCSesionPtr pSesion;                     // null only without a key, or with eCualquierClave
    QStringList parametros;                  // those after the key
    QList<QByteArray> cargas;                // the payloads, without the lengths in front
    bool bRepetida = false;                  // the client has sent it before and got no reply
    std::function<void()> alEntregar;        // once the reply has been written
    QByteArray clave;                        // of the session, as it came
    quint32 nUsuario = 0;                    // whom a command without a key has shown itself to be

    QString Param(int n) const { return parametros.value(n); }
    bool EsDeSuFamilia(QString const &szClave) const;    // the key of a session of the same program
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
    eGuardaRespuesta = 1,                    // must not be done twice: see VCRepeticiones
    eNoSeRegistra = 2,                       // its line holds a secret
    eSinVersiones = 4,                       // takes no part in the lock of the running boxes: needs none, or to be alone
    eNoSeEspera = 8,                         // a long one: when its client has gone, the session's next commands don't wait for it
    eCualquierClave = 16,                    // also runs with a key that opens nothing, without a session
    eAvanza = 32,                            // its client takes progress messages, and waits on
};

// One row for each command that clients send. Payload letters: n 32-bit number, b image, B box or other large image,
// s system information, l list of images, k two keys of one length, r a record and its old buffer, v image when a
// parameter is "v". The executor reads by itself: c pieces of a file, a one attached file, f sequence of files.
struct VCFilaComando {
    int nComando;
    const char *pszCargas;
    unsigned short (*pEjecuta)(VCPeticion &);            // answers an ECodigo
    int nLog = -1;                                       // the parameter that names the table or box, for the log
    unsigned nOpciones = 0;
    // Asked before the payloads are read: nothing of a refused command is kept, so strangers can't fill the memory.
    unsigned short (*pAdmite)(VCPeticion &) = nullptr;
};

// Null for a command that no client sends.
VCFilaComando const *BuscaComando(int nGrupo, int nComando);
