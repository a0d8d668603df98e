#pragma once
#include "boxes/vcinstanciaapp.h"
#include "model/values/vcidentificadorref.h"
#include "vcmainsucursalrun.h"
#include <QMutex>

class VCMapObjeto;
class VCProcesadorListaClient;
class VCProgressModalDialog;
class VCTabladir;

// The branch (sucursal) of an application box. The program creates the root branch.
class VCMainSucursalRunApp : public VCMainSucursalRun
{
    Q_OBJECT
public:
    explicit VCMainSucursalRunApp(VCMainSucursalRun *pRaiz);
    ~VCMainSucursalRunApp() override;

    VCInstanciaApp const *GetInstancia() const override { return &m_instancia; }
    // Opens the instance and all that it inherits from. True: VCGestorSucursalesRun owns this branch from now on. False:
    // the caller still owns it, and *pnError contains the reason. bNuevaClave: opens a new session for the branch.
    // Otherwise the branch uses the session szClave, and ends it when it is deleted.
    bool Conectar(QString const &szServidor, QString const &szClave, unsigned int nInstancia, QString const &szCaja,
                  unsigned short *pnError, bool bNuevaClave, VCProgressModalDialog *pProgreso);
    bool RunControlRefresco();                           // asks for the user's messages

    // --- Baskets (vcmainsucursalrunapp_cestas.cpp). Any thread can use them. Unknown baskets are ignored. The caller
    //     owns new lists and processors ---
    // Creates the baskets of this box and of inherited ones. Call this when the application is open.
    void CreaCestas();
    VCMapObjeto const *GetMapTablaCesta(VCIdentificadorPrimario const &idCesta) const;
    VCIdentificadorRef GetIDTablaCesta(VCIdentificadorPrimario const &idCesta) const;
    VCProcesadorListaClient *CreaCopiaProcesadorCesta(VCIdentificadorPrimario const &idCesta) const;
    VCTabladir *CreaCopiaTabladirCesta(VCIdentificadorPrimario const &idCesta) const;
    unsigned int LocalizarDirEnCesta(VCIdentificadorPrimario const &idCesta, unsigned int nDir) const;   // NoEsta if absent
    void SetTabladirCesta(VCIdentificadorPrimario const &idCesta, VCTabladir const *pTabladir);
    void AddTabladirToCesta(VCIdentificadorPrimario const &idCesta, VCTabladir &tabladir);
    void AddDirToCesta(VCIdentificadorPrimario const &idCesta, unsigned int nDir);
    void QuitarTabladirDeCesta(VCIdentificadorPrimario const &idCesta, VCTabladir &tabladir);
    void QuitarDirDeCesta(VCIdentificadorPrimario const &idCesta, unsigned int nDir);
    void CruzarTabladirConCesta(VCIdentificadorPrimario const &idCesta, VCTabladir &tabladir);
    void ClearTabladirCesta(VCIdentificadorPrimario const &idCesta);
    void EnviarMensajeToCesta(VCIdentificadorPrimario const &idCesta, QString const &szTexto) { emit cestaMensaje(idCesta, szTexto); }

    VCInstanciaApp m_instancia;

signals:
    void cestaChanged(VCIdentificadorPrimario idCesta);
    void cestaMensaje(VCIdentificadorPrimario idCesta, QString szMensaje);   // for the views that show the basket

protected:
    VCMapCaja *RecibeInstancia(VCKrtlClientSocket &socket, VCProgressModalDialog *pProgreso) override;
    void PonCaja(VCMapCaja *pCaja) override;
    void Registra() override;

private:
    void DestruyeCestas();
    template <typename Valor, typename Funcion>
    Valor EnCesta(VCIdentificadorPrimario const &idCesta, Valor ninguno, Funcion funcion) const;
    template <typename Funcion> void CambiaCesta(VCIdentificadorPrimario const &idCesta, Funcion funcion);
    template <typename Funcion> void CambiaLista(VCIdentificadorPrimario const &idCesta, Funcion cambia);
    void AnotaCambio(VCIdentificadorPrimario const &idCesta, VCTabladir const &metidas, VCTabladir const &sacadas);

    QMap<VCIdentificadorPrimario, VCProcesadorListaClient *> m_cestas;       // owned
    mutable QMutex m_mutexCestas;                        // guards the baskets' lists
};
