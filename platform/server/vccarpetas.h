#pragma once
#include <QString>

class VCCatalogo;

// Turns a client's path, SHARED FOLDER/rest, into one of this disk. False for a folder that the user may not reach
// (nError says why), for what is no plain path, and for anything that links lead out of the folder.
struct VCSendaCompartida {
    bool Resuelve(VCCatalogo const &catalogo, quint32 nUsuario, QString const &szCliente);

    unsigned short nError = 0;
    QString szDisco;
    QString szCliente;                       // as the client writes it, without the "/" in front
    bool bEsCarpeta = false;                 // the shared folder itself
};
