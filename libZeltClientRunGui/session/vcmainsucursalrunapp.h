#pragma once
#include "boxes/vcinstanciaapp.h"
#include "vcmainsucursalrun.h"

class VCProcesadorListaClient;
class VCProgressModalDialog;
class VCTabladir;

// The branch of an application box. The program creates the one at the root.
class VCMainSucursalRunApp : public VCMainSucursalRun
{
    Q_OBJECT
public:
    explicit VCMainSucursalRunApp(VCMainSucursalRun *pRaiz);
    ~VCMainSucursalRunApp() override;

    VCInstanciaApp const *GetInstancia() const override { return &m_instancia; }
    // Opens the instance and all it inherits. True: the registry owns this branch from now on. False: it is still the
    // caller's, nothing that was opened on the way is left, and *pnError says why.
    bool Conectar(QString const &szServidor, QString const &szClave, unsigned int nInstancia, QString const &szCaja,
                  unsigned short *pnError, bool bNuevaClave, VCProgressModalDialog *pProgreso);
    bool RunControlRefresco();                           // asks for the user's messages

    VCInstanciaApp m_instancia;

protected:
    VCMapCaja *RecibeInstancia(VCKrtlClientSocket &socket, VCProgressModalDialog *pProgreso) override;
    void PonCaja(VCMapCaja *pCaja) override;
    void Registra() override;
};
