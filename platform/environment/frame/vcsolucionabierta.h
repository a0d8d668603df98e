#pragma once
#include "vctablasguardadas.h"
#include <QObject>
#include <QStringList>

class QUrl;
class VCMapCaja;
class VCSitio;

// The solution that is open in the environment: its server, its boxes, their edit locks, and saving. Functions that open,
// change or save something return false if the user cancelled, or after showing why it failed.
class VCSolucionAbierta : public QObject
{
    Q_OBJECT
public:
    explicit VCSolucionAbierta(QWidget *pVentana);

    // --- Servers (vcsolucionabierta_servidor.cpp) ---
    bool Conecta(QString const &szServidor = QString()); // shows the login dialog
    bool Conecta(QUrl url);
    bool Desconecta();
    void RenuevaSitios();                                // updates the list of solutions, which others may have changed
    QString const &GetServidor() const { return m_szServidor; }          // server of the last login, or empty
    QString GetUsuario() const;
    QString GetClave() const;
    bool EstaConectado(QString const &szServidor) const { return m_aszConectados.contains(szServidor); }

    // --- The solution ---
    bool Abre(VCSitio *pSitio);                          // closes the open solution first
    bool Abre(QUrl const &url);                          // url: its path is the solution; if empty, the user chooses
    bool EligeYAbre();
    bool Cierra();                                       // asks about unsaved changes
    bool Elimina();                                      // permanently, after asking; false if a box is locked elsewhere
    void Termina();                                      // call it when the program ends; asks nothing
    VCSitio *GetSitio() const { return m_pSitio; }       // null: none open
    QList<VCMapCaja *> GetCajas() const;                 // of the solution, and those that they inherit from shared ones

    // Creates an empty solution and opens it. szServidor empty: on this computer.
    bool Crea(QString const &szNombre, QString const &szServidor, bool bCompartida);
    // Adds a new box to the open solution and saves it. If that fails, deletes the box.
    bool AddCaja(VCMapCaja *pCaja);
    bool CargaCaja(VCMapCaja const *pCabecera);          // box that another user has added
    bool EliminaCaja(VCMapCaja *pCaja);                  // permanently, after asking; false if another box inherits it
    void OnHerenciaCambiada();                           // call it after adding boxes or changing their inheritance

    // --- Boxes (vcsolucionabierta_cajas.cpp) ---
    static bool EsAccesible(VCMapCaja const *pCaja);     // true: no password, or the user has entered it
    bool PideAcceso(VCMapCaja *pCaja);
    // Locks the box for editing, unless this program has locked it already. May read this box and boxes not locked here
    // again, if others have saved them: pointers to their objects are then invalid. bAvisar false: doesn't show why it
    // failed, and asks only once about a box that the user has locked in another program.
    bool Bloquea(VCMapCaja *pCaja, bool bAvisar = true);
    bool Guarda(VCMapCaja *pCaja, bool bLiberar);
    bool GuardaTodas();
    bool OfreceGuardar(QString const &szPregunta);       // also true if the user doesn't want to save
    bool Recarga(VCMapCaja *pCaja);                      // like Libera(), discards unsaved changes after asking
    bool Libera(VCMapCaja *pCaja);
    static QString GetMotivoSoloLectura(VCMapCaja const *pCaja);
    static bool EsBloqueoPropio(VCMapCaja const *pCaja); // true: this user has locked it in another program

    // --- Replacing boxes of a server by new ones that aren't in the registry (vcsolucionabierta_relevo.cpp) ---
    // Returns a text about the data that stored records would lose; empty if none.
    static QString GetPerdidas(VCSitio const *pSitio, QList<VCMapCaja const *> const &nuevas);
    // True: none of the boxes is locked. Offers to remove locks of silent programs and of this user's other programs.
    // aszIDs empty: all boxes of the solution. szMotivo returns why it failed.
    static bool LiberaBloqueos(VCSitio *pSitio, QStringList const &aszIDs, QWidget *pParent, QString &szMotivo);
    // Deletes a stored box permanently, without asking. Shows why if it fails. Also for local solutions.
    static bool EliminaGuardada(VCSitio const *pSitio, QString const &szID, QString const &szNombre);
    // Deletes a solution without boxes, which was created for boxes that couldn't be stored.
    static void OlvidaSiVacia(VCSitio *pSitio);
    // Also true if the solution isn't in the list, but its folder contains projects.
    static bool ExisteLocal(QString const &szNombre);

signals:
    void servidorCambiado();
    void abierta();
    void antesDeCerrar();                                // everything still exists
    void cerrada();
    void antesDeQuitar(VCMapCaja *pCaja);                // before a single box is removed
    void cajasCambiadas();                               // boxes, their names, locks or unsaved state; emitted often
    void antesDeGuardar();                               // views must write pending input to their objects
    void nuevaPedida();                                  // the user wants a new solution, in the dialog to open one

private:
    void OnConectado(QString const &szServidor, QList<VCSitio *> const &sitios);
    bool CargaCajas(VCSitio *pSitio);
    bool Vigila(VCMapCaja *pCaja);                       // connects to the box's signal; false: already done
    void Descarga();
    bool ConfirmaDescartar(VCMapCaja const *pCaja);
    bool ConfirmaRelevo(VCMapCaja const *pCaja, bool bInsistir);
    static bool ConfirmaAbandonado(VCMapCaja const *pCaja, QWidget *pParent);
    void PreparaGuardar();
    void AjustaEnlaces();
    void AnotaTablas(VCMapCaja const *pCaja);
    static QStringList GetPerdidas(VCTablasGuardadas const &guardadas, VCMapCaja const *pNueva);
    bool ConfirmaDatosPerdidos(VCMapCaja const *pCaja);
    // Saves these boxes. Call PreparaGuardar() first. Adds boxes that must be saved together with them, and offers to save
    // others that they affect. Stops at the first failure.
    bool GuardaCajas(QList<VCMapCaja *> cajas, bool bLiberar = false);
    bool AddInseparables(QList<VCMapCaja *> &cajas);
    bool OfreceSeguidoras(QList<VCMapCaja *> &cajas);
    void AvisaDeScripts(VCMapCaja const *pCaja);
    bool Escribe(VCMapCaja *pCaja, bool bLiberar);

    QWidget *m_pVentana;                                 // parent of the dialogs
    VCSitio *m_pSitio = nullptr;                         // owned by the registry
    QString m_szServidor;
    QStringList m_aszConectados;
    QHash<QString, VCTablasGuardadas> m_tablasGuardadas; // key: identifier of a box; only boxes locked on a server
    QStringList m_aszSinRelevo;                          // boxes that the user left locked in another program
    QStringList m_aszDePaso;                             // servers known only from a URL; not stored
};
