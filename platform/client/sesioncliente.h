#pragma once
#include <QString>

class QUrl;
class VCApplicationMap;
class VCMainSucursalRunApp;

// A user's session on a server, and the application that he opens.
struct VCDestino
{
    // Log in. False: the user has cancelled, or was shown why it failed.
    bool Entra(VCApplicationMap const &app);              // with the address in the program's arguments, or a dialog
    bool Entra(VCApplicationMap const &app, QUrl url);

    QString szServidor;
    QString szUsuario;
    QString szClave;
    unsigned int nInstancia = 0;
    QString szCaja;
    QString szNombre;

private:
    bool Pregunta();
    enum EEleccion { eElegida, eNoHay, eCancelada };
    EEleccion EligeInstancia();

    QString m_szMotivo;                                   // reason that the next login dialog shows
};

// Opens an application and returns its branch, which the branch registry owns. Null: failed; the user was shown why.
VCMainSucursalRunApp *AbreAplicacion(VCDestino const &destino);
