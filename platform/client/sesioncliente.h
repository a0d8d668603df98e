#pragma once
#include <QString>

class QUrl;
class VCApplicationMap;
class VCMainSucursalRunApp;

// A session of a user, and which application of the server he opens with it.
struct VCDestino
{
    // False: the user gave up, or has been told why not.
    bool Entra(VCApplicationMap const &app);              // at the address among the program's arguments, or asks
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

    QString m_szMotivo;                                   // why there was none
};

// The branch registry's; null when it can't be opened, and the user has been told why.
VCMainSucursalRunApp *AbreAplicacion(VCDestino const &destino);
