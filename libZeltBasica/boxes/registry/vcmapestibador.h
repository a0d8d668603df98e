#pragma once
#include "model/emitipomapobjeto.h"
#include <QDateTime>
#include <QHash>
#include <QMap>
#include <QMutex>
#include <QObject>
#include <QSet>
#include <QStringList>
#include <atomic>
#include <functional>
#include <memory>

class QIODevice;
class QLabel;
class QProgressBar;
class QWidget;
class VCBankItem;
class VCIdentificadorPrimario;
class VCIdentificadorRef;
class VCIdentificadorTotal;
class VCIdentificadorTotalConUsos;
class VCKrtlBlockingSocket;
class VCKrtlClientSocket;
class VCMapCaja;
class VCMapCajaAplicacion;
class VCMapCajaDatos;
class VCMapObjeto;
class VCProgressModalDialog;
class VCSitio;

// The registry (estibador) of the loaded boxes and the known sites (solutions, here or on a server). There is one
// for the process. It owns the boxes and sites: a pointer to one is valid until the registry deletes it. Lock
// m_mutex while another thread might do that.
class VCMapEstibador : public QObject
{
    Q_OBJECT
public:
    VCMapEstibador();
    ~VCMapEstibador() override;

    // --- Boxes (vcmapestibador.cpp). Data boxes come before application boxes, each in the order they were loaded. ---
    VCMapCaja *GetCaja(QString const &szID) const;
    VCMapCaja *GetCajaByAlias(QString const &szAlias) const;
    QList<VCMapCajaAplicacion *> const &GetCajasAplicacion() const { return m_cajasAplicacion; }
    QList<VCMapCaja *> GetAllCajas() const;
    int LocalizaIDCajaDatos(QString const &szID) const;              // -1 if there is none
    int LocalizaIDCajaAplicacion(QString const &szID) const;
    VCMapCajaDatos *GetCajaDatos(QString const &szID) const;
    VCMapCajaAplicacion *GetCajaAplicacion(QString const &szID) const;
    int GetNumeroCajaDatos(VCMapCajaDatos *pCaja) const;
    int GetNumeroCajaAplicacion(VCMapCajaAplicacion *pCaja) const;
    bool DeleteCajaDatos(int nPosicion);
    bool DeleteCajaAplicacion(int nPosicion);
    bool DeleteCajaDatos(VCMapCajaDatos *pCaja);
    bool DeleteCajaAplicacion(VCMapCajaAplicacion *pCaja);
    bool DeleteCaja(VCMapCaja *pCaja);
    void DeleteAllCajasDatos();
    void DeleteAllCajasAplicacion();

    bool GetCajasDelSitio(VCSitio const *pSitio, QStringList &aszIDs);
    bool GetCajasDelSitio(VCSitio const *pSitio, QList<VCMapCaja *> &cajas);
    bool HayCajasSitio(VCSitio const *pSitio) const;
    bool HayCajasDesprotegidasSitio(VCSitio const *pSitio) const;
    void DeleteAllCajasSitio(VCSitio const *pSitio);
    bool HayCajasModificadas() const;
    bool HayCajasQueHeredenDeLaCaja(VCMapCaja const *pCaja) const;
    void SetBloqueoEdicionAllCajas();
    void DeleteAllSitiosFromMemory();
    void DeleteDirSitioCurrent();
    QString ObtenerIDLegible(QString const &szReferencia) const;     // replaces the box's identifier by its name
    QString ObtenerIDLegible(VCIdentificadorRef const &id) const;

    // --- Loading (vcmapestibador_carga.cpp). Null and false: not loaded, nothing registered. ---
    VCMapCajaDatos *LoadCajaDatos(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso);
    VCMapCajaAplicacion *LoadCajaAplicacion(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso);
    VCMapCajaDatos *LoadCajaDatosSinHerencia(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso);
    VCMapCajaAplicacion *LoadCajaAplicacionSinHerencia(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso);
    // These load the data into pCaja, which needn't be registered. A box that already has
    // contents stays unchanged if the data is damaged.
    bool LoadCajaDatosSinHerencia(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCMapCajaDatos *pCaja, VCProgressModalDialog *pProgreso);
    bool LoadCajaAplicacionSinHerencia(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCMapCajaAplicacion *pCaja, VCProgressModalDialog *pProgreso);
    // Reads the box as last saved into a new object: the one in the registry may be older or have unsaved changes. Null
    // if there is no such box or it can't be read.
    std::unique_ptr<VCMapCaja> LeeGuardada(VCSitio const *pSitio, QString const &szID);
    bool LoadCajaDatosSinHerenciaFromDiscoSinGuardar(VCSitio const *pSitio, QString const &szID, VCMapCajaDatos *pCaja);
    bool LoadCajaAplicacionSinHerenciaFromDiscoSinGuardar(VCSitio const *pSitio, QString const &szID, VCMapCajaAplicacion *pCaja);
    void LoadCajasHeredadas(VCMapCaja *pCaja, VCProgressModalDialog *pProgreso);
    VCMapCaja *LoadCajaConRastreo(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso);
    VCMapCaja *LoadCajaDelSitioOrSusShared(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso);
    // Plural links: the next five functions are in vcmapestibador_historicos.cpp.
    void CreaHistoricos(VCMapCajaDatos *pCaja);
    void HeredarHistoricos_TablasExtension(VCMapCajaDatos *pCaja);
    void LimpiarHistoricos();
    void ReinitHistoricos();
    // Call after a table or index was renamed or moved. Updates the plural links and the fields to extension records that
    // other tables have because of it, and the references to these links and fields.
    void OnChangedIDEnHistoricos(VCIdentificadorRef const &idAntes, VCMapObjeto const *pObjeto);
    void ReloadCaja(VCMapCaja *pCaja);
    void ReloadCajaDatos(VCSitio const *pSitio, VCMapCajaDatos *pCaja);
    void ReloadCajaAplicacion(VCSitio const *pSitio, VCMapCajaAplicacion *pCaja);
    VCMapCajaDatos *NewCajaDatos(VCSitio const *pSitio = nullptr);
    VCMapCajaAplicacion *NewCajaAplicacion(VCSitio const *pSitio = nullptr);
    VCMapCajaDatos *LoadCajaDatosFromKrtl(VCKrtlClientSocket &socket, VCProgressModalDialog *pProgreso);
    VCMapCajaAplicacion *LoadCajaAplicacionFromKrtl(VCKrtlClientSocket &socket, VCProgressModalDialog *pProgreso);

    // --- Saving (vcmapestibador_guardar.cpp). bLiberar: also releases the edit lock if the box was saved ---
    bool SaveCaja(VCMapCaja *pCaja, bool bLiberar);
    bool SaveCajaDatos(VCMapCajaDatos *pCaja, bool bLiberar);
    bool SaveCajaAplicacion(VCMapCajaAplicacion *pCaja, bool bLiberar);
    bool SaveCajaDatos(int nPosicion, bool bLiberar);
    bool SaveCajaAplicacion(int nPosicion, bool bLiberar);
    void SetBuildHistorial(VCSitio const *pSitio, unsigned int nBuild, QDateTime const &dtBuild);
    void SaveAllCajasModificadas(bool bLiberar);
    void RefreshNombreAndVersionHerenciasAllCajasModificadas();
    bool maybeSaveAllCajasModificadas(QWidget *pParent);             // false: the user cancelled, or a save failed
    bool maybeSaveAllCajasModificadas_SinDesproteger(QWidget *pParent);

    // --- Edit locks (vcmapestibador_bloqueos.cpp) ---
    bool BloquearCaja(VCMapCaja *pCaja, bool bForzar, bool &bReleida);
    bool DesbloquearCaja(VCMapCaja *pCaja);
    bool RepararBloqueosCajas(QString const &szServidor);
    bool EliminarCajaDelDisco(VCSitio const *pSitio, QString const &szID, unsigned short *pnError);
    bool LockCaja(QString const &szID, unsigned int nUsuario);
    bool IsLockedCajaBy(QString const &szID, unsigned int nUsuario);
    bool UnlockCaja(QString const &szID, unsigned int nUsuario);     // 0xFFFFFFFF: any user
    unsigned int GetUserLockCaja(QString const &szID);
    void GetLocksCajas(QList<VCMapCaja *> const &cajas, QList<unsigned int> &anUsuarios);
    void GetLockedCajas(QStringList &aszIDs, QList<unsigned int> &anUsuarios);

    // --- Objects of all boxes (vcmapestibador_objetos.cpp) ---
    VCMapObjeto *GetObjeto(EMITipoMapObjeto eTipo, VCIdentificadorRef const &id) const;
    VCMapObjeto *GetObjeto(EMITipoMapObjeto eTipo, QString const &szCaja, QString const &szID) const;    // szCaja: alias or identifier
    VCMapObjeto *GetObjeto(EMITipoMapObjeto eTipo, QString const &szCajaBarraID) const;
    bool ConvertStringToIdRef(QString const &szCajaBarraID, VCIdentificadorRef &id) const;
    void ComponerIdObjetoConJerarquia(VCMapObjeto const *pObjeto, QString &szID, bool bConCaja) const;
    VCMapObjeto *DescomponerIdObjetoConJerarquia(QString const &szID, VCMapCaja const *pCaja) const;
    VCMapObjeto *GetCampo(VCIdentificadorRef const &tabla, QString const &szPath) const;
    VCMapObjeto *GetControl(VCMapObjeto *pDesde, QString const &szPath) const;
    void GetObjetosQueUsanElScript(QString const &szPath, QList<VCIdentificadorTotal> &usuarios) const;
    void GetObjetosQueLoUsan(VCIdentificadorTotal const &id, QList<VCIdentificadorTotal> &usuarios) const;
    void GetObjetosQueLoUsan(VCMapObjeto const *pObjeto, QList<VCIdentificadorTotal> &usuarios) const;
    void GetObjetosQueLoUsan(VCIdentificadorTotal const &id, QList<VCIdentificadorTotalConUsos> &usuarios) const;
    void GetObjetosQueLoUsan(VCMapObjeto const *pObjeto, QList<VCIdentificadorTotalConUsos> &usuarios) const;
    bool OnChangeIDMapObjeto(EMITipoMapObjeto eTipo, VCIdentificadorRef const &idAntes, VCIdentificadorRef const &idNuevo);
    bool OnChangeIDMapObjeto(VCMapObjeto *pObjeto, VCIdentificadorPrimario const &idNuevo);
    bool OnChangeIDCampo(VCIdentificadorRef const &idAntes, VCIdentificadorPrimario const &idNuevo);
    bool OnChangeIDIndice(VCIdentificadorRef const &idAntes, VCIdentificadorPrimario const &idNuevo);
    bool OnChangeIDHistorico(VCIdentificadorRef const &idAntes, VCIdentificadorPrimario const &idNuevo);
    bool OnChangeIDFuncionDll(VCIdentificadorRef const &idAntes, VCIdentificadorPrimario const &idNuevo);
    void SendMensajeErrorBloqueoCaja(VCMapCaja const *pCaja);
    void SendMensajeErrorBloqueoCaja(VCMapCaja const *pCaja, QString const &szTexto);
    bool IsValidMoverMapObjeto(VCMapObjeto *pObjeto, VCMapCaja *pDestino);
    bool MoverMapObjeto(VCMapObjeto *pObjeto, VCMapCaja *pDestino);
    void OnObjetoDeleted(VCMapObjeto *pObjeto);
    void OnPreDestroyObjetoPrincipal() { m_nDestruidos++; }          // called for each deleted main object, by any thread
    bool GetObjetosParaInsertarEn(EMITipoMapObjeto eTipo, VCIdentificadorRef const &punto, QList<VCMapObjeto const *> &objetos);

    // --- Scripts and insertion points ---
    VCBankItem *GetFileScript(QString const &szPath, VCMapCaja **ppCaja = nullptr);
    QString ObtenerPathLegibleFileScript(QString const &szPath);
    QByteArray const &GetFileScriptConIncludesResueltos(QString const &szPath, QByteArray &baCarpeta);
    QByteArray ResolverIncludesFileScript(QByteArray const &baTexto);
    QByteArray ResolverIncludesFileScript_ModoEdicion(QByteArray const &baTexto, VCMapCaja const *pCaja);
    void ResolverPuntosDeInsercion();

    // --- Directory of a site: boxes with their header only ---
    bool LoadDirSitio(VCSitio *pSitio, QList<VCMapCaja *> &cajas);   // appends; the caller owns the boxes
    bool LoadDirSitioLocal(VCSitio *pSitio, QList<VCMapCaja *> &cajas);
    bool LoadDirSitioRemoto(VCSitio *pSitio, QList<VCMapCaja *> &cajas);
    bool LoadDirSitioCurrent(VCSitio *pSitio);
    bool RefrescarDrafton(VCSitio *pSitio);
    bool RefrescarCajas(QStringList const &aszIDs, QStringList const &aszUsuarios);

    // --- Shared solutions and attached files (vcmapestibador_importar.cpp). The labels and the bar may be null. ---
    // pregunta: called with the folder of the received files, before they replace those of the
    // solution. Its result false cancels the import.
    bool ImportarSolucion(VCSitio *pSitio, QLabel *pTitulo, QLabel *pFichero, QProgressBar *pBarra,
                          std::function<bool(QString const &szCarpeta)> const &pregunta = {});
    // Saves boxes on the server. imagenes: their data by identifier. The server replaces its
    // boxes only when it has received all of them.
    bool InstalarCajas(VCSitio const *pSitio, QMap<QString, QByteArray> const &imagenes);
    bool QuitaBloqueoAjeno(VCMapCaja *pCabecera);        // only for locks of silent programs, or of this user
    bool RecibirAllFilesSolucion(VCKrtlBlockingSocket *pSocket, VCSitio *pSitio, QLabel *pFichero, QProgressBar *pBarra);
    bool ImportarSolucionPaso2(VCSitio *pSitio, QLabel *pFichero, QProgressBar *pBarra);
    void EnviarAllFilesSolucion(VCKrtlBlockingSocket *pSocket, QString const &szCarpeta, QLabel *pFichero, QProgressBar *pBarra,
                                int nCompresion);
    void CalculaDirProvisional(QString &szPath);
    bool AdjuntarFichero(VCSitio const *pSitio, QString const &szPath);      // local solution: false if it already has such a file
    bool AdjuntarFichero(VCSitio const *pSitio, QString const &szNombre, QIODevice &contenido);      // contenido: open, at its start
    bool AdjuntarFichero(VCSitio const *pSitio, QString const &szNombre, QByteArray &baContenido);
    bool LoadFicheroAdjunto(VCSitio const *pSitio, QString const &szNombre, QByteArray &baContenido);

    // --- Sites and servers (vcmapestibador_sitios.cpp). Searches return the first match, or null ---
    QList<VCSitio *> const &GetSitios() const { return m_sitios; }
    VCSitio *GetSitio(QString const &szNombre);
    VCSitio *GetSitioLocal(QString const &szNombre);
    VCSitio *GetSitioRemoto(QString const &szServidor, QString const &szNombre);
    void GetSitiosDelServidor(QString const &szServidor, QList<VCSitio *> &sitios) const;
    void GetSitiosCargados(QList<VCSitio *> &sitios) const;
    bool HaySitiosDelServidor(QString const &szServidor) const;
    VCSitio *NewSitioLocal(QString const &szNombre, bool bCompartida, QString const &szImportadaDe);
    VCSitio *NewSitioRemoto(QString const &szServidor, QString const &szNombre, bool bCompartida, QString const &szImportadaDe);
    VCSitio *AddSitioRemoto(QString const &szServidor, QString const &szNombre, bool bCompartida);
    void AddSitios(QList<VCSitio *> const &sitios);                  // takes ownership
    void ActualizaBuildHistorialSitio(VCSitio *pSitio);
    bool ModificarSitioLocal(VCSitio const &sitio);
    bool ModificarSitioRemoto(VCSitio *pSitio);
    bool DeleteSitio(VCSitio *pSitio);
    bool DeleteSitioLocal(VCSitio *pSitio);
    bool DeleteSitioRemoto(VCSitio *pSitio);
    bool DeleteSitioFromMemory(VCSitio *pSitio);                     // false while one of its boxes is loaded
    bool DeleteSitioFromMemory(int nPosicion);
    bool DeleteServidor(int nPosicion);
    void DeleteAllServidores();
    void DeleteServerAndSitiosFromMemory(QString const &szServidor);
    bool LoadSitios();
    bool SaveSitios();                                               // false: couldn't write the file
    bool SaveSitiosLocalesOnly();

    bool m_bModoEdicion = false;                                     // true: this is the development environment
    QStringList m_aszServidores;                                     // these three lists have the same order
    QStringList m_aszServidores2;
    QStringList m_aszServidores3;
    VCSitio *m_pSitioDirectorio = nullptr;                           // not owned; the site of m_cajasDirectorio
    QList<VCMapCaja *> m_cajasDirectorio;                            // owned; only headers
    bool m_bSitiosCambiados = false;                                 // SaveSitios() must write the file
    // Deleted local sites that the sites file still contains. They must not be read from
    // it again, even if their folder still exists.
    QStringList m_aszSitiosBorrados;
    mutable QMutex m_mutex {QMutex::Recursive};                      // protects the lists of boxes and sites, and m_locks

signals:
    void signalObjetoDeleted(VCMapObjeto *pMODeleted);
    // Emitted before and after a loaded box is read again, which may also happen during a rename. All its objects, folders
    // and files are deleted and created anew in between.
    void signalAntesReleerCaja(VCMapCaja *pCaja);
    void signalCajaReleida(VCMapCaja *pCaja);
    void signalBloqueoCaja(VCMapCaja *pCaja);                        // the edit lock was acquired or released

private:
    using Hechas = QSet<VCMapCaja const *>;                          // boxes that ResuelveHerencia() has already handled
    VCMapCaja *AbreEnSitio(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso, Hechas &hechas);
    VCMapCaja *Rastrea(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso, Hechas &hechas);
    VCMapCaja *RastreaCercanos(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCProgressModalDialog *pProgreso, Hechas &hechas);
    void ResuelveHerencia(VCMapCaja *pCaja, VCProgressModalDialog *pProgreso, Hechas &hechas);
    bool CargaCaja(VCSitio const *pSitio, QString const &szID, QString const &szNombre, VCMapCaja *pCaja, VCProgressModalDialog *pProgreso);
    void DerivaHistoricos(VCMapCaja *pCaja);
    void RehazHistoricos(VCMapCaja *pCaja);
    bool CargaImagen(QByteArray const &baImagen, VCMapCaja *pCaja);
    bool GuardaCaja(VCMapCaja *pCaja, bool bLiberar);
    bool PreguntaAllCajas(QWidget *pParent, bool bDesproteger);
    void Recarga(VCSitio const *pSitio, VCMapCaja *pCaja);
    void Registra(VCMapCaja *pCaja);
    void OlvidaCaja(VCMapCaja const *pCaja);
    template <typename Caja> bool BorraCaja(QList<Caja *> &cajas, int nPosicion);
    void QuitaSitio(int nPosicion);
    bool EscribeSitios(QList<VCSitio *> const &sitios);

    // Operations on a server's boxes (vcmapestibador_remoto.cpp). baImagen contains the saved data of a box.
    bool RecibeCaja(VCSitio const *pSitio, QString const &szID, QByteArray &baImagen, QString &szUsuarioBloqueo, VCProgressModalDialog *pProgreso);
    bool EnviaCaja(VCMapCaja const *pCaja, QByteArray const &baImagen, bool bLiberar);
    bool BloqueaRemota(VCMapCaja *pCaja, bool bForzar, QByteArray &baImagenNueva);   // empty: pCaja is up to date
    bool DesbloqueaRemota(VCMapCaja const *pCaja);
    bool EliminaRemota(VCSitio const *pSitio, QString const &szID, unsigned short *pnError);

    // Cache of GetObjeto(): the objects found, by kind and reference. It is cleared after an object was deleted. An entry
    // is used only if its object still has that identifier.
    mutable QHash<QByteArray, VCMapObjeto *> m_aHallados[NumeroTiposMapObjeto];
    mutable unsigned int m_nDestruidosVistos = 0;
    std::atomic<unsigned int> m_nDestruidos {0};

    QList<VCMapCajaDatos *> m_cajasDatos;                            // owned, as the next two
    QList<VCMapCajaAplicacion *> m_cajasAplicacion;
    QList<VCSitio *> m_sitios;
    bool m_bFicheroSitiosDanado = true;                              // true: the sites file hasn't been read completely
    QMap<QString, unsigned int> m_locks;                             // box identifier to user; independent of the edit locks
};

VCMapEstibador *GetEstibador();
