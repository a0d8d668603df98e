#pragma once
#include "boxes/vcinstanciaapp.h"
#include "model/values/vcidentificadorref.h"
#include "vcmainsucursalrun.h"
#include <QMutex>

class VCMapObjeto;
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
    // caller's, nothing that was opened on the way is left, and *pnError says why. With bNuevaClave it works in a session of
    // its own, else in that of szClave, which then ends with it.
    bool Conectar(QString const &szServidor, QString const &szClave, unsigned int nInstancia, QString const &szCaja,
                  unsigned short *pnError, bool bNuevaClave, VCProgressModalDialog *pProgreso);
    bool RunControlRefresco();                           // asks for the user's messages

    // --- Baskets (vcmainsucursalrunapp_cestas.cpp). Any thread; with an unknown one nothing happens. New lists and
    //     processors are the caller's ---
    void CreaCestas();                                   // once the application is open; those of inherited boxes too
    VCMapObjeto const *GetMapTablaCesta(VCIdentificadorPrimario const &idCesta) const;
    VCIdentificadorRef GetIDTablaCesta(VCIdentificadorPrimario const &idCesta) const;
    VCProcesadorListaClient *CreaCopiaProcesadorCesta(VCIdentificadorPrimario const &idCesta) const;
    VCTabladir *CreaCopiaTabladirCesta(VCIdentificadorPrimario const &idCesta) const;
    unsigned int LocalizarDirEnCesta(VCIdentificadorPrimario const &idCesta, unsigned int nDir) const;   // all bits set when absent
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
    void cestaMensaje(VCIdentificadorPrimario idCesta, QString szMensaje);   // to whoever shows it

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
