#pragma once
#include <QString>

class VCCatalogo;

// Converts a client's path, SHARED FOLDER/rest, to a path on this disk. False, with the reason in nError: the path is
// invalid or unknown, links lead out of the folder, or the user has no right to it.
struct VCSendaCompartida {
    bool Resuelve(VCCatalogo const &catalogo, quint32 nUsuario, QString const &szCliente);

    unsigned short nError = 0;
    QString szDisco;
    QString szCliente;                       // as the client writes it, without the "/" in front
    bool bEsCarpeta = false;                 // true: the shared folder itself
};
