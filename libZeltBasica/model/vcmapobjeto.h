#pragma once
#include "catalogue/mapinfo.h"
#include "model/vccontenedormapobjetos.h"
#include "model/values/vcidentificadorref.h"
#include "model/values/vcstringsmapidiomas.h"
#include <QMutex>
#include <atomic>

class VCDerivado;
class VCFormula;
class VCFoundMapObjetos;
class VCIdentificadorTotal;
class VCIdentificadorTotalConUsos;
class VCInfoObjectForScript;
class VCInfoTableObjectForScript;
class VCMapCaja;
class VCMapErrorInfo;
template <typename T> struct VCDatoDeClase;
enum class EMISignalEventoConnect : qint8;

// An object of a project: a table, a field, a form, a process … All 86 kinds use this class; a descriptor
// for each kind contains the differences (catalogue/mapinfo.h). The property values are stored in one block
// of memory. The descriptor has their offsets.
class VCMapObjeto : public VCContenedorMapObjetos
{
    Q_OBJECT
public:
    enum EPropiedadComun : int { NingunaComun = -1, Identificador, Nombre, Estilos, Comentarios, TablaAsociada };
    enum EEstiloObjeto : int {
        Privado = 1 << 0, Heredable = 1 << 1, ArrastrableCopiar = 1 << 2, ArrastrableMover = 1 << 3,
        PuntoInsercion = 1 << 4, EjecutableRemoto = 1 << 5, AccesibleWeb = 1 << 6, BloqueoDuro = 1 << 7,
        Vertical = 1 << 8, SimpleClick = 1 << 9, PuntoInterrupcion = 1 << 10, SoloUnaRama = 1 << 11,
        SinBarraTitulo = 1 << 12, SinMenuSistema = 1 << 13, SinMinimizar = 1 << 14, SinMaximizar = 1 << 15,
        SinCerrar = 1 << 16, RetardoValueChanged = 1 << 17, Automatico = int(0x80000000)
    };

    VCMapObjeto(VCContenedorMapObjetos *pParent, EMITipoMapObjeto eTipo);
    VCMapObjeto(VCMapObjeto const &);
    ~VCMapObjeto() override;
    using VCContenedorMapObjetos::operator=;
    virtual VCMapObjeto &operator=(VCMapObjeto const &);            // changes the identifier too, and updates references to it
    virtual VCMapObjeto &SetIgualA_Especial(VCMapObjeto const &);   // changes the identifier too, without updating references
    virtual bool operator==(VCMapObjeto const &) const;

    EMITipoMapObjeto GetTipo() const { return m_eTipo; }
    VCIdentificadorPrimario const &GetIdentificador() const { return m_identificador; }
    VCStringsMapIdiomas const &GetNombres() const { return m_nombres; }
    QString GetNombre() const { return m_nombres.GetCurrentString(true); }
    int GetEstilos() const { return m_nEstilos; }
    bool TieneEstilo(EEstiloObjeto eEstilo) const { return m_nEstilos & eEstilo; }
    QString const &GetComentarios() const { return m_szComentarios; }
    VCContenedorMapObjetos *GetParent() const { return m_pParent; }
    void SetNombres(VCStringsMapIdiomas const &);
    void SetNombresOnly(VCStringsMapIdiomas const &);               // doesn't mark the object as modified
    void SetNombre(QString const &);                                // in the current language
    void SetEstilos(int);
    void SetComentarios(QString const &);

    // The origin of a table or field: a name that stays the same when the object is
    // renamed or moved (boxes/historiatablas.h).
    static QString NuevoOrigen() { return QStringLiteral("@"); }    // origin of an object that was never saved
    QString GetOrigen() const;
    void SetOrigen(QString const &);

    bool SetIdentificador(VCIdentificadorPrimario const &, bool bNumerar);
    bool SetIdentificadorOnly(VCIdentificadorPrimario const &, bool bNumerar);

    void GetFullID(VCIdentificadorRef &) const;
    VCIdentificadorRef GetFullID() const;
    void GetFullNombre(QString &) const;
    void GetFullDescriptor(QString &) const;
    QString GetIdRefForJavaScript() const;
    // Both are owned by this object, and deleted when another object is assigned to it (script/info).
    VCInfoObjectForScript *GetObjectInfo() const;
    VCInfoTableObjectForScript *GetTableInfo() const;

    VCMapCaja *GetCaja() const;                                     // null outside a box
    VCMapObjeto *GetObjetoPadre() const;                            // null if the parent isn't a map object
    VCMapObjeto *GetObjetoPrincipal();
    VCMapObjeto const *GetObjetoPrincipal() const;
    VCMapObjeto *GetFirstObjetoAscendienteEditableMDI();
    VCMapObjeto const *GetFirstObjetoAscendienteEditableMDI() const;
    bool EsDescendienteDe(VCMapObjeto const *) const;
    bool EsDescendienteDe(VCContenedorMapObjetos const *) const;
    Subcaja *GetVariablesLocales();
    Subcaja const *GetVariablesLocales() const;

    void OnInitObjeto();
    bool OnDeleteObjeto();
    bool QuitarStopDebug();
    static void GetDescripcionesEstilos(QStringList &);

    bool LoadBinary(QDataStream &) override;
    void SaveBinary(QDataStream &) const override;
    void SaveBinaryEspecial(QDataStream &, QList<EMITipoMapObjeto> &) const;
    bool EsTipoValidoParaContenerlo(EMITipoMapObjeto) override;
    void SetModified() const override;
    void AseguraModificable() const override;
    bool HayBreakPoints() const override;
    bool RemoveAllBreakPoints() override;

    // --- Descriptor queries, by kind and on the object (vcmapobjeto_tipos.cpp) ---
    VCMapinfo const &Mapinfo() const { return *_apMapinfoObjetos[int(m_eTipo)]; }
    static int GetNumeroTiposSubObjetos(EMITipoMapObjeto);
    static EMITipoMapObjeto GetTipoSubObjeto(EMITipoMapObjeto, int);
    static int GetIndexTipoSubObjeto(EMITipoMapObjeto, EMITipoMapObjeto eHijo);
    static bool EsSubObjetoDelObjeto(EMITipoMapObjeto, EMITipoMapObjeto eHijo);
    bool IsEnableAltaTipoSubObjeto(EMITipoMapObjeto) const;
    VCMapObjeto *GetSubObjetoInsertarEn(VCIdentificadorRef const &) const;
    static void GetMapInfoNombreSingular(EMITipoMapObjeto, QString &);
    static void GetMapInfoNombrePlural(EMITipoMapObjeto, QString &);
    static void GetMapInfoDefaultID(EMITipoMapObjeto, QString &);
    static void GetMapInfoMimeSourceIcos(EMITipoMapObjeto, QString &, int nSize);
    static void GetMapInfoHtml(EMITipoMapObjeto, QString &);
    static quint16 GetMapInfoMagicNumber(EMITipoMapObjeto);
    static quint16 GetMapInfoMagicVer(EMITipoMapObjeto);
    static quint16 GetMapInfoEstilo(EMITipoMapObjeto);
    static quint32 GetEstiloMask(EMITipoMapObjeto eTipo) { return _apMapinfoObjetos[int(eTipo)]->nEstiloMask; }
    void GetMapInfoNombreSingular(QString &sz) const { GetMapInfoNombreSingular(m_eTipo, sz); }
    void GetMapInfoNombrePlural(QString &sz) const { GetMapInfoNombrePlural(m_eTipo, sz); }
    void GetMapInfoDefaultID(QString &sz) const { GetMapInfoDefaultID(m_eTipo, sz); }
    void GetMapInfoMimeSourceIcos(QString &sz, int nSize) const { GetMapInfoMimeSourceIcos(m_eTipo, sz, nSize); }
    void GetMapInfoHtml(QString &sz) const { GetMapInfoHtml(m_eTipo, sz); }
    quint16 GetMapInfoMagicNumber() const { return GetMapInfoMagicNumber(m_eTipo); }
    quint16 GetMapInfoMagicVer() const { return GetMapInfoMagicVer(m_eTipo); }
    quint16 GetMapInfoEstilo() const { return GetMapInfoEstilo(m_eTipo); }
    quint32 GetEstiloMask() const { return GetEstiloMask(m_eTipo); }

#define ZELT_ESTILO(predicado, bit) \
    static bool predicado(EMITipoMapObjeto eTipo) { return _apMapinfoObjetos[int(eTipo)]->nEstilo & VCMapinfo::bit; } \
    bool predicado() const { return predicado(m_eTipo); }
    ZELT_ESTILO(EsMainObjeto, MainObjeto)
    ZELT_ESTILO(EsSubObjeto, SubObjeto)
    ZELT_ESTILO(EsObjetoAsociadoTabla, AsociadoTabla)
    ZELT_ESTILO(EsParaCajaDeDatos, ParaCajaDeDatos)
    ZELT_ESTILO(EsParaCajaDeObjetos, ParaCajaDeObjetos)
    ZELT_ESTILO(EsIdentificadorDisabled, IdentificadorDisabled)
    ZELT_ESTILO(EsOrdenFisico, OrdenFisico)
    ZELT_ESTILO(PermiteTablaVacia, TablaVacia)
    ZELT_ESTILO(ImpedirAltaManual, ImpedirAltaManual)
    ZELT_ESTILO(EsDisparable, Disparable)
    ZELT_ESTILO(EsAparcable, Aparcable)
    ZELT_ESTILO(EsSubObjetoVIP, SubObjetoVIP)
    ZELT_ESTILO(EsOcultarEnPropertyTree, OcultarEnPropertyTree)
#undef ZELT_ESTILO
    static bool EsObjetoAuto(EMITipoMapObjeto eTipo) { return _apMapinfoObjetos[int(eTipo)]->nEstilo & VCMapinfo::Auto; }
    bool EsObjetoAuto() const { return m_nEstilos < 0 || EsObjetoAuto(m_eTipo); }

    EMIOrigenDeDatos GetOrigen(VCIdentificadorRef &) const;
    EMIOrigenDeDatos GetDestino(VCIdentificadorRef &) const;

    // --- Property rows and values (vcmapobjeto_propiedades.cpp) ---
    static int GetNumeroPropiedades(EMITipoMapObjeto);
    static void GetNombrePropiedad(EMITipoMapObjeto, int, QString &);
    static QString GetNombrePropiedadComun(EPropiedadComun);
    static EMITipoDeDato GetTipoDeDatoPropiedad(EMITipoMapObjeto, int);
    static EMITipoMapObjeto GetTipoMapObjetoPropiedad(EMITipoMapObjeto, int);
    static EMITipoEditor GetTipoEditorPropiedad(EMITipoMapObjeto, int);

    bool IsEnablePropiedad(int);
    bool IsVisiblePropiedad(int);
    void GetTablaPropiedad(int, VCIdentificadorRef &);
    void GetItemsPropiedad(int, VCEnumList &);
    VCMapObjeto *GetObjetoPropiedad(int) const;
    EMITipoDeDato ResuelveTipoDeDatoPropiedad(int) const;
    EMITipoMapObjeto ResuelveTipoMapObjetoPropiedad(int) const;
    EMITipoEditor ResuelveTipoEditorPropiedad(int) const;

    void const *GetDataPropiedad(int) const;                        // address of the value; computes calculated rows first
    void *GetDataPropiedad(int);
    QVariant variantDataPropiedad(int) const;
    QString GetDataPropiedadTextoEnum(int);
    QString GetDataPropiedadDescripcionString(int) const;           // text of the choice that the row contains; empty if none
    bool EsIgualDataPropiedad(int, void const *pValor) const;
    bool EsDatoApropiado(int, EMITipoDeDato, void *pValor);
    void SetDataPropiedadFrom(int, VCMapObjeto const *);
    void ClearDataPropiedad(int);

    // Set a property. T is one of the classes in tiposdedato.h. False: the row stores another class, already has this
    // value, or its kind refuses the value. SetDataPropiedad() also runs the kind's rules for a change and, unless the row
    // is calculated, marks the object as modified.
    template <typename T>
    bool SetDataPropiedad(int nPropiedad, T const &valor)
    {
        return PonDataPropiedad(nPropiedad, VCDatoDeClase<T>::eDato, &valor, true);
    }
    template <typename T>
    bool SetDataPropiedadOnly(int nPropiedad, T const &valor)
    {
        return PonDataPropiedad(nPropiedad, VCDatoDeClase<T>::eDato, &valor, false);
    }

    // Returns the address of a value in the block; nPosicion is its offset. For the accessors of properties.
    void const *Hueco(int nPosicion) const { return m_pValores + nPosicion; }
    void *Hueco(int nPosicion) { return m_pValores + nPosicion; }

    // --- Layout migration (vcmapobjeto_migracion.cpp) ---
    bool LoadBinaryDataPropiedadesFromVersion_Migracion(unsigned short, QDataStream &);
    EMITipoDeDato const *GetEstructuraVersion_Migracion(unsigned short, int &) const;
    static void ConstruyeDataPropiedades_Migracion(int, EMITipoDeDato const *, QList<void *> &);
    static void LoadBinaryDataPropiedades_Migracion(QDataStream &, int, EMITipoDeDato const *, QList<void *> &);
    bool Do_MigracionBasica(unsigned short, QList<void *> &, QList<void *> &, int const *pIndices) const;

    // --- Control paths and events (vcmapobjeto_controles.cpp) ---
    VCMapObjeto const *ObtenerObjetosFromIdCompuestoControl(QString const &, QList<VCMapObjeto const *> &) const;
    VCMapObjeto const *ObtenerObjetosFromIdCompuestoControl(QStringList const &, QList<VCMapObjeto const *> &) const;
    VCMapObjeto const *AnalizarIdCompuestoControl(QString const &, QList<VCMapObjeto const *> &, QString &szError) const;
    VCMapObjeto const *GetEventoConnect(EMISignalEventoConnect) const;
    VCMapObjeto const *GetEventoConnect(EMISignalEventoConnect, QString const &) const;
    VCMapObjeto const *GetEventoConnect(VCIdentificadorRef const &) const;
    VCMapObjeto const *GetEventoSlot(EMISignalEventoConnect) const;
    VCMapObjeto const *GetEventoSlot(EMISignalEventoConnect, QString const &) const;
    VCMapObjeto const *GetEventoSlotAction(VCIdentificadorRef const &) const;
    bool PuedeCrearVariablesEventParam() const;
    bool CreaVariablesEventParam(QList<VCMapObjeto *> &);
    bool ManejaProgressBar() const;

    // --- References to an object whose identifier changes (vcmapobjeto_cambioid.cpp) ---
    // These update the references in this object and all below it. True: a value of this object itself has changed. The
    // _CheckFormula() functions only return a changed formula.
    bool OnChangeIDMapObjeto(EMITipoMapObjeto, VCIdentificadorRef const &vieja, VCIdentificadorRef const &nueva);
    bool OnChangeIDMapObjeto(VCMapObjeto *, VCIdentificadorPrimario const &nuevo);         // call this before the identifier changes
    bool OnChangeIDSubObjeto(EMITipoMapObjeto, VCIdentificadorPrimario const &viejo, VCIdentificadorPrimario const &nuevo);
    bool OnChangeIDCampo(VCIdentificadorRef const &viejo, VCIdentificadorPrimario const &nuevo);
    bool OnChangeIDIndice(VCIdentificadorRef const &viejo, VCIdentificadorPrimario const &nuevo);
    bool OnChangeIDHistorico(VCIdentificadorRef const &viejo, VCIdentificadorPrimario const &nuevo);
    bool OnChangeIDFuncionDll(VCIdentificadorRef const &viejo, VCIdentificadorPrimario const &nuevo);
    bool OnChangeIDMapObjeto_CheckFormula(EMITipoMapObjeto, VCIdentificadorRef const &vieja, VCIdentificadorRef const &nueva,
                                          VCFormula const *, VCFormula &cambiada) const;
    bool OnChangeIDMapObjeto_CheckFormula(VCMapObjeto *, VCIdentificadorPrimario const &nuevo, VCFormula const *,
                                          VCFormula &cambiada, VCMapObjeto const *pTabla) const;
    bool DeboCheckearFormulas(VCMapObjeto const *pCambiado) const;  // false: formulas here can't contain its identifier

    // --- Uses and contents, this object and all below it (vcmapobjeto_usos.cpp) ---
    bool UsasElObjeto(VCMapObjeto const *) const;
    bool UsasElObjeto(VCMapObjeto const *, VCIdentificadorTotalConUsos &) const;            // adds every use
    bool UsasElObjeto(VCIdentificadorTotal const &) const;
    bool UsasElObjeto(VCIdentificadorTotal const &, VCIdentificadorTotalConUsos &) const;
    bool OnUsasMapObjetoEnFormula(VCMapObjeto const *, VCFormula const *, VCMapObjeto const *pTabla) const;
    void GetObjetosQueUsas(QList<VCIdentificadorTotal> &) const;                            // appends those not yet in the list
    void GetObjetosQueUsas(QList<VCIdentificadorTotalConUsos> &) const;
    void GetObjetosQueUsas(EMITipoMapObjeto, QList<VCIdentificadorRef> &) const;
    void GetObjetosQueUsasDeTuCaja(QList<VCIdentificadorTotal> &) const;
    bool UsasElScript(QString const &szPath) const;
    void GetObjetosByContent(QString const &szTexto, VCFoundMapObjetos &, Qt::CaseSensitivity) const;

    // --- Errors in the object's definition (catalogue/vcmapobjeto_errores.cpp) ---
    bool GetErrores(VCMapErrorInfo *);
    void GetErroresEspecificos(VCMapErrorInfo *);
    void ControlaErrorObjetoNoVisible(int nPropiedad, EMITipoMapObjeto, VCIdentificadorRef const &, VCMapErrorInfo *);
    bool IsObjetoVisible(EMITipoMapObjeto, VCIdentificadorRef const &) const;

    // Data derived from the current state of this object (vcderivado.h). GetDerivado() returns null if there
    // is none. PonDerivado() takes ownership and returns the data; if another thread has published some first,
    // it returns that and deletes its argument. Any thread can call these two. OlvidaDerivados() makes the
    // data of this object and its parents invalid.
    VCDerivado const *GetDerivado() const;
    VCDerivado const *PonDerivado(VCDerivado *) const;
    void OlvidaDerivados() const;

    // State of an action at run time: its menu entries and buttons are enabled, or visible. signalRun() reports changes.
    enum EEstadoRun : quint8 { Habilitado = 1, Visible = 2 };
    bool TieneEstadoRun(EEstadoRun eEstado) const { return m_nEstadoRun & eEstado; }
    void SetEstadoRun(EEstadoRun eEstado, bool bPoner)
    {
        m_nEstadoRun = quint8(bPoner ? m_nEstadoRun | eEstado : m_nEstadoRun & ~eEstado);
        emit signalRun((eEstado == Visible ? 2 : 0) + (bPoner ? 0 : 1));
    }

signals:
    void signalRun(int nSignal);                                    // 0 enabled, 1 disabled, 2 shown, 3 hidden

private:
    friend class VCContenedorMapObjetos;
    void ConstruyeDataPropiedades();
    void DestruyeDataPropiedades();
    void CopyDataPropiedades(VCMapObjeto const &);
    bool LoadBinaryDataPropiedades(QDataStream &);
    void SaveBinaryDataPropiedades(QDataStream &) const;
    void SaveBinaryComun(QDataStream &) const;
    void CopiaComunes(VCMapObjeto const &);
    bool PonDataPropiedad(int, EMITipoDeDato, void const *pValor, bool bConReglas);
    VCMapinfoPropiedad const *Fila(int) const;                      // null if there is no such row
    void RenuevaCalculada(int) const;
    void *HuecoPropiedad(int nPropiedad) const { return m_pValores + Mapinfo().anPosiciones[nPropiedad]; }
    void CambiaIdentificador(VCIdentificadorPrimario const &nuevo);
    void GetFullPartes(QStringList &, QString (*texto)(VCMapObjeto const *)) const;

    // Small members first: they use the padding of the base class. Projects contain very many objects.
public:
    bool m_bHistoricoAuto = false;                                  // plural links were created from this index part

private:
    quint8 m_nEstadoRun = Habilitado | Visible;
    mutable std::atomic<signed char> m_nProgressBar {-1};           // cached result of ManejaProgressBar(); -1: none yet
    EMITipoMapObjeto m_eTipo;
    int m_nEstilos = 0;                                             // flags of EEstiloObjeto
    VCIdentificadorPrimario m_identificador;
    VCStringsMapIdiomas m_nombres;
    QString m_szComentarios;
    QString m_szOrigen;                                             // null: the identifier has never changed
    char *m_pValores = nullptr;                                     // owned; property values, at the descriptor's offsets
    VCContenedorMapObjetos *m_pParent;                              // not owned; may be null
    mutable std::atomic<VCDerivado const *> m_pDerivado {nullptr};  // the newest; links to the older ones
    mutable std::atomic<QObject *> m_pObjectInfo {nullptr};         // owned; created by GetObjectInfo()

public:
    mutable QMutex m_mutex;                                         // for programs; not used here
};

void SortMapObjetosById(QList<VCMapObjeto *> &);
void SortMapObjetosById(QList<VCMapObjeto const *> &);
void SortMapObjetosByIdRef(QList<VCMapObjeto *> &);
void SortMapObjetosByIdRef(QList<VCMapObjeto const *> &);
void SortMapObjetosByName(QList<VCMapObjeto *> &);
void SortMapObjetosByName(QList<VCMapObjeto const *> &);
void SortMapObjetosByNameOrId(QList<VCMapObjeto *> &);
void SortMapObjetosByNameOrId(QList<VCMapObjeto const *> &);
