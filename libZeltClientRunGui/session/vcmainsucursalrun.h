#pragma once
#include "protocol/vuser.h"
#include <QMap>
#include <QObject>
#include <QUrl>

class VCDato;
class VCIdentificadorPrimario;
class VCIdentificadorRef;
class VCInstancia;
class VCKrtlClientSocket;
class VCMapCaja;
class VCMainSucursalRunApp;
class VCMainSucursalRunData;
class VCProgressModalDialog;
class VCRunVariables;

// A branch of a running application: one box of one server, opened through a session of its own. Branches hang from one
// another as their boxes inherit; a shared box is one branch below several others. The registry owns those that are open.
// Remote operations run on the calling thread, over its own connection, report their failures and throw nothing.
class VCMainSucursalRun : public QObject
{
    Q_OBJECT
public:
    explicit VCMainSucursalRun(VCMainSucursalRun *pRaiz);            // null for the root itself
    ~VCMainSucursalRun() override;                                   // ends the session

    virtual VCInstancia const *GetInstancia() const = 0;
    QUrl const &GetUrl() const { return m_url; }

    // --- The tree ---
    VCMainSucursalRunData *CreaSucursalDatosHija(unsigned int nInstancia);      // neither connected nor registered
    VCMainSucursalRunApp *CreaSucursalAppHija(unsigned int nInstancia);
    VCMainSucursalRun *GetSucursalHija(unsigned int nInstancia);     // this one, or below it; null when there is none
    VCMainSucursalRun *GetSucursalHija(QString const &szCaja);
    VCMainSucursalRunData *GetSucursalDatos(QString const &szCaja);  // anywhere in the tree; null when it is no data box
    VCMainSucursalRun *GetRaiz() { return m_pRaiz ? m_pRaiz : this; }
    void SetUsuario(QString const &szNombre, VUser const &usuario);  // of the whole subtree
    static QString GetNombreFuncion(int nFuncion);

    // --- Global variables, wherever in the tree their box runs; null, 0 and false when it doesn't ---
    VCDato *GetVariableGlobal(VCIdentificadorRef const &id);
    VCDato *GetVariableGlobal(VCIdentificadorRef const &id, int nElemento);
    void SetVariableGlobal(VCIdentificadorRef const &id, VCDato const &dato);
    bool SetVariableGlobal(VCIdentificadorRef const &id, int nElemento, VCDato const &dato);
    int GetVariableGlobal_ArraySize(VCIdentificadorRef const &id);
    void GetAllRunVariables(QList<VCRunVariables *> &variables);
    VCMainSucursalRun *GetSucursalCesta(VCIdentificadorRef const &cesta, VCIdentificadorPrimario &idCesta);

    // --- Transactions of the server. Whoever shares one does so through a VCTransaccion ---
    bool IniciarTransaccion(QString const &szNombre, unsigned int *pnTransaccion);
    // False: all of it is undone, for sure. A commit whose reply was lost is cleared up before this answers.
    bool FinalizarTransaccion(unsigned int nTransaccion);
    bool AbortarTransaccion(unsigned int nTransaccion);
    unsigned int GetNumeroDataOperacionesTransaccion(unsigned int nTransaccion);
    void TransaccionDeshecha(unsigned int nTransaccion);             // by the server: caches forget what was written in it
    bool IsEngancheActivo();

    QString m_szServidor;                                // krtl:// or krtls://, host and port
    QString m_szClave;                                   // session key
    QString m_szUsuario;
    VUser m_usuario;
    QString m_szIPServidor;                              // of the connection that opened the branch
    QString m_szIPLocal;
    bool m_bDatos = false;                               // a VCMainSucursalRunData
    bool m_bAbierta = false;                             // whole, with all that its box inherits
    QMap<quint32, VCMainSucursalRun *> m_hijas;          // by instance number; not owned, as the next ones
    QMap<QString, VCMainSucursalRun *> m_hijasPorCaja;
    VCMainSucursalRun *m_pRaiz = nullptr;                // null in the root

signals:
    void refrescoCache();                                // records dropped from the caches: views repaint

protected:
    // What an opening asks for, and gets.
    struct Apertura {
        QString szServidor;
        QString szClave;
        quint32 nInstancia;
        QString szCaja;
        bool bNuevaClave;
        VCProgressModalDialog *pProgreso;
    };
    // The whole opening, but for what each kind of branch does before its boxes are linked and after.
    bool Abre(Apertura const &apertura, unsigned short &nError);
    virtual VCMapCaja *RecibeInstancia(VCKrtlClientSocket &socket, VCProgressModalDialog *pProgreso) = 0;    // the box is the box registry's
    virtual void PonCaja(VCMapCaja *pCaja) = 0;
    virtual void Registra() = 0;
    virtual void Completa() {}
    void AvisaContacto(bool bContacto) const;            // a lost server is reported once, until it answers again

private:
    VCMapCaja *AbreCaja(Apertura const &apertura, unsigned short &nError);
    VCMapCaja *PideCaja(Apertura const &apertura, int nHistoria, unsigned short &nError);
    bool AbreHeredadas(Apertura const &apertura, unsigned short &nError);
    bool AbreHeredada(QString const &szCaja, quint32 nInstancia, Apertura const &apertura, unsigned short &nError);
    void GuardaInfoIP(VCKrtlClientSocket &socket);
    void RecibeFicherosAdjuntos(VCKrtlClientSocket &socket);
    VCMainSucursalRunData *GetDuena(VCIdentificadorRef const &id, VCIdentificadorPrimario &idObjeto);
    void RefrescaTrasTransaccion(unsigned int nTransaccion, bool bCambios);
    bool AclaraTransaccion(unsigned int nTransaccion);

    QUrl m_url;                                          // m_szServidor, taken apart once
};
