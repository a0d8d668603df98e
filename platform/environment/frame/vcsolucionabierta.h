#pragma once
#include "vctablasguardadas.h"
#include <QObject>
#include <QStringList>

class QUrl;
class VCMapCaja;
class VCSitio;

// The one solution that the environment has open: its server, its boxes, their locks and their saving. Whatever answers
// false has told the user why, or was cancelled by him.
class VCSolucionAbierta : public QObject
{
    Q_OBJECT
public:
    explicit VCSolucionAbierta(QWidget *pVentana);

    // --- Servers (vcsolucionabierta_servidor.cpp) ---
    bool Conecta(QString const &szServidor = QString()); // through the login dialog
    bool Conecta(QUrl url);
    bool Desconecta();
    void RenuevaSitios();                                // the solutions that others have made or deleted since the login
    QString const &GetServidor() const { return m_szServidor; }          // of the last login; empty without one
    QString GetUsuario() const;
    QString GetClave() const;
    bool EstaConectado(QString const &szServidor) const { return m_aszConectados.contains(szServidor); }

    // --- The solution ---
    bool Abre(VCSitio *pSitio);                          // in place of the open one
    bool Abre(QUrl const &url);                          // its path names the solution; without one the user chooses
    bool EligeYAbre();
    bool Cierra();                                       // asks about unsaved work
    bool Elimina();                                      // for good, after asking; not what others are working on
    void Termina();                                      // the program ends: asks nothing
    VCSitio *GetSitio() const { return m_pSitio; }       // null while none is open
    QList<VCMapCaja *> GetCajas() const;                 // its own, and those of shared solutions that they inherit

    // An empty solution, open in place of the other; a local one without a server's name.
    bool Crea(QString const &szNombre, QString const &szServidor, bool bCompartida);
    // A new box of the registry joins the open solution and is saved; where that fails it is deleted.
    bool AddCaja(VCMapCaja *pCaja);
    bool CargaCaja(VCMapCaja const *pCabecera);          // one that another has added since
    bool EliminaCaja(VCMapCaja *pCaja);                  // for good, after asking; never one that is inherited
    void OnHerenciaCambiada();                           // also takes in the boxes that were loaded for it

    // --- Boxes (vcsolucionabierta_cajas.cpp) ---
    static bool EsAccesible(VCMapCaja const *pCaja);     // it has no password, or that has been given
    bool PideAcceso(VCMapCaja *pCaja);
    // Takes the edit lock unless it is held. That reads again what others have saved, this box and those not held here: no
    // pointer into them survives.
    // Without bAvisar it fails quietly, and asks but once about what the user holds in another program.
    bool Bloquea(VCMapCaja *pCaja, bool bAvisar = true);
    bool Guarda(VCMapCaja *pCaja, bool bLiberar);
    bool GuardaTodas();
    bool OfreceGuardar(QString const &szPregunta);       // true also when the user leaves the changes unsaved
    bool Recarga(VCMapCaja *pCaja);                      // these two drop the unsaved changes, after asking
    bool Libera(VCMapCaja *pCaja);
    static QString GetMotivoSoloLectura(VCMapCaja const *pCaja);
    static bool EsBloqueoPropio(VCMapCaja const *pCaja); // the same user has it in another program

    // --- Boxes of a server that others are to replace, given outside the registry (vcsolucionabierta_relevo.cpp) ---
    // What their records lose by it; empty when nothing.
    static QString GetPerdidas(VCSitio const *pSitio, QList<VCMapCaja const *> const &nuevas);
    // Nobody holds any of them (without identifiers: of all), or the user takes over what a dead program, or another one of his, still holds.
    static bool LiberaBloqueos(VCSitio *pSitio, QStringList const &aszIDs, QWidget *pParent, QString &szMotivo);
    // Also of a local solution. For good, and unasked; tells why it can't.
    static bool EliminaGuardada(VCSitio const *pSitio, QString const &szID, QString const &szNombre);
    // One that was made for boxes that didn't come.
    static void OlvidaSiVacia(VCSitio *pSitio);
    static bool ExisteLocal(QString const &szNombre);    // also one that is no longer in the list, but whose folder holds projects

signals:
    void servidorCambiado();
    void abierta();
    void antesDeCerrar();                                // all is still there
    void cerrada();
    void antesDeQuitar(VCMapCaja *pCaja);                // it alone goes
    void cajasCambiadas();                               // which there are, or their names, locks or unsaved marks; comes often
    void antesDeGuardar();                               // whoever holds a change not yet in its object writes it now
    void nuevaPedida();                                  // in the dialog that opens one

private:
    void OnConectado(QString const &szServidor, QList<VCSitio *> const &sitios);
    bool CargaCajas(VCSitio *pSitio);
    bool Vigila(VCMapCaja *pCaja);                       // false: it was being watched
    void Descarga();
    bool ConfirmaDescartar(VCMapCaja const *pCaja);
    bool ConfirmaRelevo(VCMapCaja const *pCaja, bool bInsistir);
    static bool ConfirmaAbandonado(VCMapCaja const *pCaja, QWidget *pParent);
    void PreparaGuardar();
    void AjustaEnlaces();
    void AnotaTablas(VCMapCaja const *pCaja);
    static QStringList GetPerdidas(VCTablasGuardadas const &guardadas, VCMapCaja const *pNueva);
    bool ConfirmaDatosPerdidos(VCMapCaja const *pCaja);
    // The one way to save, after PreparaGuardar: a failure stops the rest. Whoever must be saved with them joins the list.
    bool GuardaCajas(QList<VCMapCaja *> cajas, bool bLiberar = false);
    bool AddInseparables(QList<VCMapCaja *> &cajas);
    bool OfreceSeguidoras(QList<VCMapCaja *> &cajas);
    void AvisaDeScripts(VCMapCaja const *pCaja);
    bool Escribe(VCMapCaja *pCaja, bool bLiberar);

    QWidget *m_pVentana;                                 // the parent of its dialogs
    VCSitio *m_pSitio = nullptr;                         // the registry's
    QString m_szServidor;
    QStringList m_aszConectados;
    QHash<QString, VCTablasGuardadas> m_tablasGuardadas; // by box, of those that have been locked on a server
    QStringList m_aszSinRelevo;                          // boxes that the user leaves to his other program
    QStringList m_aszDePaso;                             // servers that only an address has named: not kept for the next start
};
