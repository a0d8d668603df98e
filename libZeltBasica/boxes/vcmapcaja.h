#pragma once
#include "model/vccontenedormapobjetos.h"
#include "model/values/vcgestorpaletas.h"
#include "model/values/vcimagen.h"
#include "boxes/files/vcbankdir.h"
#include "vcproyectocarpeta.h"
#include <QDateTime>
#include <QFont>
#include <QLocale>
#include <QMutex>
#include <QPointer>
#include <QStringList>
#include <atomic>

class VCFormula;
class VCFoundMapObjetos;
class VCIdentificadorTotal;
class VCIdentificadorTotalConUsos;
class VCInfoProjectForScript;
class VCMapErrorInfo;
class VCSitio;

// A box (caja): a project of a solution with its header, its map objects, its project tree and its file bank. The registry
// (VCMapEstibador) owns the loaded boxes. A plain VCMapCaja contains only a header.
class VCMapCaja : public VCContenedorMapObjetos
{
    Q_OBJECT
public:
    enum ECajaTipo : quint8 { CajaDatos, CajaAplicacion };

    VCMapCaja();                                                     // without an identifier
    explicit VCMapCaja(ECajaTipo eTipo);
    VCMapCaja(VCMapCaja const &otra);
    using VCContenedorMapObjetos::operator=;
    VCMapCaja &operator=(VCMapCaja const &otra);
    void CopyFrom(VCMapCaja &otra) { *this = otra; }
    ~VCMapCaja() override;

    // --- Identity and header (vcmapcaja.cpp) ---
    void GenerarID();
    static ECajaTipo GetTipoCajaFromID(QString const &szID);
    ECajaTipo AjustaTipoCajaFromID() { return m_eTipoCaja = GetTipoCajaFromID(m_szID); }
    void GetNombreAndVersion(QString &szTexto) const;
    void GetPathLocal(QString &szPath) const;                        // unchanged if the solution isn't local
    VCImagen const *GetMainIco(int nSize) const;                     // 32 or 64 pixels; null if there is none
    VCInfoProjectForScript *GetProjectInfo() const;                  // owned by the box

    static void GetNombreCajaTipo(ECajaTipo eTipo, QString &szTexto);
    static void GetNombreCajaTipos(ECajaTipo eTipo, QString &szTexto);
    static void GetFileExtCajaTipo(ECajaTipo eTipo, QString &szTexto);
    static void GetNameMimeSourceCajaTipo(ECajaTipo eTipo, QString &szPath, int nSize);
    void GetNombreCajaTipo(QString &szTexto) const { GetNombreCajaTipo(m_eTipoCaja, szTexto); }
    void GetNombreCajaTipos(QString &szTexto) const { GetNombreCajaTipos(m_eTipoCaja, szTexto); }
    void GetFileExtCajaTipo(QString &szTexto) const { GetFileExtCajaTipo(m_eTipoCaja, szTexto); }
    void GetNameMimeSourceCajaTipo(QString &szPath, int nSize) const { GetNameMimeSourceCajaTipo(m_eTipoCaja, szPath, nSize); }
    void GetNameMimeSourceCajaTipoConLocks(QString &szPath, int nSize) const;

    // --- Changes. AseguraModificable() throws "not locked" unless the box is locked for editing by this program ---
    void AseguraModificable() const override;
    void SetModified() const override;
    bool EsTipoValidoParaContenerlo(EMITipoMapObjeto eTipo) override;
    VCMapObjeto *NewObjeto(EMITipoMapObjeto eTipo) override;
    VCMapObjeto *InsertNewObjeto(EMITipoMapObjeto eTipo, int nPosicion) override;
    VCMapObjeto *LoadBinaryNewObjeto(EMITipoMapObjeto eTipo, QDataStream &flujo) override;
    void onPreDestroyObjeto(VCMapObjeto *pObjeto) override;
    void SetLastObjetoModificado(VCMapObjeto const *pObjeto);
    QList<VCMapObjeto const *> const &GetLastObjetosModificados() const { return m_aLastObjetosModificados; }
    QString GetUsuarioBloqueo() const;                               // user with the edit lock, as the server reported
    void SetUsuarioBloqueo(QString const &szUsuario);
    void QuitaBloqueo();                                             // clears m_bBloqueada and the user

    // --- Loading and saving (vcmapcaja_imagen.cpp) ---
    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;
    bool LoadBinaryInfoDir(QDataStream &flujo);                      // only the header
    void SaveBinaryInfoDir(QDataStream &flujo) const;
    bool LoadBinaryInfoDir_AndMapObjetosParaTareas(QDataStream &flujo);      // the box must be locked for editing
    void SaveBinaryInfoDir_AndMapObjetosParaTareas(QDataStream &flujo) const;

    // --- Password against editing (vcmapcaja_password.cpp) ---
    static QByteArray EncriptaPassword(QString const &szPassword);
    bool TienePassword() const;
    bool IsPassword(QString const &szPassword) const { return EncriptaPassword(szPassword) == m_baPassword; }
    QString GetPassword() const;                                     // the hash, one character for each byte
    bool ComparaPasswordEncriptada(QString const &szDigest) const { return szDigest.toLatin1() == m_baPassword; }
    void SetPassword(QString const &szPassword);
    // Set and remove the password that boxes without one have in the client's cache. The box isn't marked as modified.
    void AutoProteger() const;
    void QuitarAutoProteger() const;
    bool EsAutoProtegida() const;
    void SetIntroPassword(QString const &szPassword) { m_baIntroPassword = EncriptaPassword(szPassword); }
    bool IsOKIntroPassword() const { return m_baIntroPassword == m_baPassword; }
    bool EsAccesible() const { return !TienePassword() || IsOKIntroPassword(); }
    bool YaEstaControladaPassword() const { return m_bPasswordControlada; }
    void SetControladaPassword() const { m_bPasswordControlada = true; }

    // --- Queries for this box and then for those that it inherits from, each box once (vcmapcaja_consultas.cpp).
    //     They append their results to the list. bNinguno: adds the choice "none" first. ---
    void GetAllCajasHeredadas(QList<VCMapCaja const *> &cajas) const;
    int GetIndexCajaHeredada(QString const &szID) const { return m_aIDCajasHeredadas.indexOf(szID); }
    bool HeredasDeLaCaja(QString const &szID) const { return m_aIDCajasHeredadas.contains(szID); }
    bool HeredasDeLaCaja_Recursivo(QString const &szID) const;
    bool HayHerenciaDeDatos() const;
    void RefreshNombreAndVersionCajasHeredadas();
    void AddCajaHeredada(VCMapCaja *pCaja);                          // at the end; the caller must prevent cycles
    void RemoveCajaHeredada(int nPosicion);                          // doesn't mark the box as modified

    using ListaObjetos = QList<VCMapObjeto const *>;
    void GetAllObjetos(EMITipoMapObjeto eTipo, ListaObjetos &objetos) const;
    void GetAllObjetos(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla, ListaObjetos &objetos) const;
    void GetAllObjetos(EMITipoMapObjeto eTipo, VCEnumList &lista, bool bNinguno) const;
    void GetAllObjetos(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const;
    void GetAllIDObjetos(EMITipoMapObjeto eTipo, QList<VCIdentificadorRef> &ids) const;
    void GetAllIDObjetos(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla, QList<VCIdentificadorRef> &ids) const;
    void GetAllObjetosIdTotal(EMITipoMapObjeto eTipo, VCEnumList &lista, bool bNinguno) const;
    void GetAllObjetosIdTotal(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const;
    void GetAllObjetosPuntoInsercion(EMITipoMapObjeto eTipo, ListaObjetos &objetos) const;
    void GetAllObjetosPuntoInsercion(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla, ListaObjetos &objetos) const;
    void GetAllObjetosPuntoInsercion(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const;
    void GetAllObjetosPuntoInsercionIdTotal(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const;

    void GetAllObjetosSegunOrigen(EMITipoMapObjeto eTipo, EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, ListaObjetos &objetos) const;
    void GetAllObjetosSegunOrigen(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, ListaObjetos &objetos) const;
    void GetAllObjetosSegunOrigen(EMITipoMapObjeto eTipo, EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const;
    void GetAllObjetosSegunOrigen(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const;
    void GetAllObjetosSegunDestino(EMITipoMapObjeto eTipo, EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, ListaObjetos &objetos) const;
    void GetAllObjetosSegunDestino(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, ListaObjetos &objetos) const;
    void GetAllObjetosSegunDestino(EMITipoMapObjeto eTipo, EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const;
    void GetAllObjetosSegunDestino(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const;

    void GetAllObjetosDisparables(ListaObjetos &objetos) const;
    void GetAllObjetosDisparables(VCEnumList &lista, bool bNinguno) const;
    void GetAllIDObjetosDisparables(QList<VCIdentificadorTotal> &ids) const;
    void GetAllObjetosManejadorCreable(ListaObjetos &objetos) const;
    void GetAllObjetosManejadorCreable(VCEnumList &lista, bool bNinguno) const;
    void GetAllIDObjetosManejadorCreable(QList<VCIdentificadorTotal> &ids) const;
    void GetAllObjetosAparcables(ListaObjetos &objetos) const;
    void GetAllObjetosAparcables(VCEnumList &lista, bool bNinguno) const;
    void GetAllIDObjetosAparcables(QList<VCIdentificadorTotal> &ids) const;
    void GetAllObjetosDisparablesSegunOrigen(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, ListaObjetos &objetos) const;
    void GetAllObjetosDisparablesSegunOrigen(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const;
    void GetAllObjetosAparcablesSegunOrigen(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, ListaObjetos &objetos) const;
    void GetAllObjetosAparcablesSegunOrigen(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const;
    void GetObjetosParaInsertarEn(EMITipoMapObjeto eTipo, VCIdentificadorRef const &punto, ListaObjetos &objetos);

    void CargaGestorAllPaletasUid(VCGestorPaletas &gestor) const;    // keys: "BOX:NAME", also in the next function
    void CargaAllDefinesFontUid(QMap<QString, QFont> &fuentes) const;
    QFont const *findDefineFont(QString szNombre) const;
    bool addDefineFont(QString szNombre, QFont const &font);         // false: the name is empty or exists already
    bool AddIdioma(QLocale const &locale);
    void AddIdiomasDefault();
    static void GetIdiomasDefault(QList<QLocale> &idiomas);

    // --- Uses, contents and errors, in this box only except for GetAllObjetosByContent() (vcmapcaja_usos.cpp) ---
    void GetObjetosQueUsanElScript(QString const &szPath, QList<VCIdentificadorTotal> &usuarios) const;
    void GetObjetosQueLoUsan(VCIdentificadorTotal const &id, QList<VCIdentificadorTotal> &usuarios) const;
    void GetObjetosQueLoUsan(VCMapObjeto const *pObjeto, QList<VCIdentificadorTotal> &usuarios) const;
    void GetObjetosQueLoUsan(VCIdentificadorTotal const &id, QList<VCIdentificadorTotalConUsos> &usuarios) const;
    void GetObjetosQueLoUsan(VCMapObjeto const *pObjeto, QList<VCIdentificadorTotalConUsos> &usuarios) const;
    bool GetObjetosConErrores(QList<VCMapErrorInfo *> &errores);
    void GetObjetosByContent(QString const &szTexto, VCFoundMapObjetos &hallados, Qt::CaseSensitivity eMayusculas) const;
    void GetAllObjetosByContent(QString const &szTexto, VCFoundMapObjetos &hallados, Qt::CaseSensitivity eMayusculas) const;

    // --- Updates after a changed identifier; true: an object changed (vcmapcaja_usos.cpp). Project folders (vcmapcaja_cambioid.cpp) ---
    bool OnChangeIDMapObjeto(EMITipoMapObjeto eTipo, VCIdentificadorRef const &idAntes, VCIdentificadorRef const &idNuevo);
    bool OnChangeIDMapObjeto(VCMapObjeto *pObjeto, VCIdentificadorPrimario const &idNuevo);
    bool OnChangeIDCampo(VCIdentificadorRef const &idAntes, VCIdentificadorPrimario const &idNuevo);
    bool OnChangeIDIndice(VCIdentificadorRef const &idAntes, VCIdentificadorPrimario const &idNuevo);
    bool OnChangeIDHistorico(VCIdentificadorRef const &idAntes, VCIdentificadorPrimario const &idNuevo);
    bool OnChangeIDFuncionDll(VCIdentificadorRef const &idAntes, VCIdentificadorPrimario const &idNuevo);
    VCProyectoCarpeta *NewCarpetaProyecto();
    VCProyectoCarpeta *NewSubCarpetaProyecto();
    void AseguraAllObjetosEnProyecto();
    void GetAllObjetosCarpetaProyecto(VCProyectoCarpeta *pCarpeta, QList<VCMapObjeto *> &objetos) const;

    // --- The macro (CurrentProject) in scripts (vcmapcaja_macros.cpp) ---
    void ResolverMacrosJavaScript();
    void ResolverMacrosJavaScript_BankDir(VCBankDir *pDir);
    void ResolverMacrosJavaScript_Objeto(VCMapObjeto *pObjeto);
    QByteArray ResolverMacrosJavaScript_Text(QByteArray const &baTexto) const;
    bool ResolverMacrosJavaScript_Formula(VCFormula const &formula, VCFormula &resuelta) const;
    bool ResolverMacrosJavaScript_Path(QString &szPath) const;
    bool PonerMacrosJavaScript_Path(QString &szPath) const;

    // --- Stored ---
    ECajaTipo m_eTipoCaja = CajaDatos;
    QString m_szID;                                                  // also the name of its file
    QString m_szAlias;
    qint32 m_nHistoria = 0;                                          // incremented by each save
    QDateTime m_dtGuardada;
    QString m_szNombre;
    QString m_szVersion;
    qint32 m_nReservado = 0;
    QString m_szComentarios;
    VCImagen m_imgIcono32;
    VCImagen m_imgIcono64;
    QStringList m_aIDCajasHeredadas;                                 // these three always have the same length
    QStringList m_aNombresCajasHeredadas;
    QStringList m_aVersionesCajasHeredadas;
    VCGestorPaletas m_gestorPaletas;
    QMap<QString, QFont> m_mapDefinesFont;
    QList<QLocale> m_aIdiomas;
    mutable QByteArray m_baPassword;                                 // hash of the password
    VCProyectoCarpeta m_carpetaProyecto;
    VCBankDir m_bankDir {nullptr};                                   // file bank; the root is named m_szID

    // --- Not stored ---
    bool m_bCajaCompleta = false;                                    // false: only a header
    VCSitio const *m_pSitio = nullptr;                               // not owned; may be null
    bool m_bCreadaPorScript = false;
    int m_nNivelEsquema = 0;                                         // level in the solution diagram, set by its layout
    // Not owned. Null for boxes that aren't loaded. May be shorter than m_aIDCajasHeredadas.
    QList<VCMapCaja *> m_aCajasHeredadas;
    mutable bool m_bBloqueada = false;                               // locked for editing by this program; in a header: by anybody
    QPointer<VCProyectoItem> m_pItemProyectoActual;                  // new objects are added here or beside it; null: the root
    bool m_bItemProyectoActualEsObjeto = false;
    mutable QMutex m_mutex;                                          // protects m_szUsuarioBloqueo

signals:
    void signalMapHistoricoAfectado();

public slots:
    void onBankDirQmlModifed();

private:
    template <typename Visita> void RecorreHerencia(Visita visita) const;
    template <typename Aporta> void RecogeObjetos(ListaObjetos &objetos, Aporta aporta) const;
    void Inicia();
    void CopiaDatos(VCMapCaja const &otra);
    VCMapObjeto *EntraEnProyecto(VCMapObjeto *pObjeto);
    void SaveCabecera(QDataStream &flujo) const;
    bool LoadCabecera(QDataStream &flujo, quint8 &nFormato);
    bool LoadContenido(QDataStream &flujo);

    QString m_szUsuarioBloqueo;                                      // protected by m_mutex
    QList<VCMapObjeto const *> m_aLastObjetosModificados;            // newest first, at most 25
    QByteArray m_baIntroPassword;                                    // hash of the password that the user typed
    mutable bool m_bPasswordControlada = false;                      // the debugger needn't ask for the password again
    // True while the objects are loaded, copied or deleted as a whole: a deleted object
    // then keeps its entry in the project tree.
    bool m_bProyectoAparte = false;
    mutable std::atomic<QObject *> m_pProjectInfo {nullptr};         // owned; created on first use
};
