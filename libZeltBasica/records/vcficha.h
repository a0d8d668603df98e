#pragma once
#include "model/values/vcidentificadorprimario.h"
#include "model/vcobjeto.h"
#include "protocol/vcresultado.h"
#include <QList>
#include <QMap>
#include <functional>

class QDate;
class QDateTime;
class QImage;
class QTime;
class QVariant;
class VCCalculador;
class VCCampoObjeto;
class VCDato;
class VCDecimal;
class VCFormula;
class VCIdentificadorRef;
class VCMapObjeto;
class VCRegistro;
class VCTabladir;

// A record for editing, with its masters: the records that its pointer fields point to. Changing a field updates the fields
// that depend on it. Derived classes read and write records. nCampo is the place of a field in the table. After
// construction the object needs a record, if it has none yet, and CrearCalculador().
class VCFicha : public VCObjeto
{
public:
    VCFicha() = default;
    explicit VCFicha(VCMapObjeto const *pTabla);
    VCFicha(VCFicha const &otra);                         // an empty record of the same table
    ~VCFicha() override;
    VCFicha &operator=(VCFicha const &) = delete;         // use CopyFrom()

    virtual void CrearCalculador() = 0;                   // sets m_pCalculador
    virtual void Init();
    virtual bool InitContenidos();                        // true: the code field generates its value
    unsigned int GetDir() const;                          // record number; 0: not stored

    virtual void GetCampo(int nCampo, QString &szTexto) = 0;
    virtual void GetCampo(int nCampo, QString &szTexto, QString const &szFormato) = 0;
    virtual void GetCampo(int nCampo, VCDecimal &nValor) = 0;
    virtual void GetCampo(int nCampo, QDate &fecha) = 0;
    virtual void GetCampo(int nCampo, QTime &hora) = 0;
    virtual void GetCampo(int nCampo, QDateTime &tiempo) = 0;
    virtual void GetCampo(int nCampo, bool &bValor) = 0;
    virtual void GetCampo(int nCampo, VCDato &dato) = 0;
    virtual void GetCampo(int nCampo, QVariant &valor) = 0;
    virtual bool GetCampo(QString const &szRuta, VCDato &dato) = 0;         // the path can lead through masters
    virtual bool GetCampo(QString const &szRuta, VCDato &dato, QString const &szFormato) = 0;

    // These can throw a VCTransaccionException.
    virtual bool Agregar(unsigned int nTransaccion) = 0;
    virtual bool Leer(unsigned int nPosicion) = 0;
    virtual bool LockLeer(unsigned int nPosicion, unsigned int nTransaccion) = 0;
    virtual bool Modificar(unsigned int nTransaccion) = 0;
    virtual bool Eliminar(unsigned int nTransaccion) = 0;
    virtual bool EliminarSinDesactualizar(unsigned int nTransaccion) = 0;
    // Call these functions and return a detailed result: Lee(nPosicion), Haz(&VCFicha::Modificar, nTransaccion).
    using Escritura = bool (VCFicha::*)(unsigned int nTransaccion);
    VCResultado Lee(unsigned int nPosicion);
    VCResultado Haz(Escritura escribe, unsigned int nTransaccion);
    VCResultado GetResultado() const { return m_resultado; }         // result of the last read or write

    virtual bool LoadCampoObjeto(VCIdentificadorPrimario const &idCampo) = 0;
    virtual VCFicha *LoadCampoObjeto(QString const &szRuta, VCIdentificadorPrimario &idCampo) = 0;    // the record with the field
    virtual int GetKeylen(VCIdentificadorPrimario const &idIndice) const;
    virtual int GetKeylen(int nIndice) const;
    virtual bool ExisteEnIndice(int nIndice) = 0;
    virtual bool ExisteEnIndicesClaveUnica(QList<VCMapObjeto *> &indices) = 0;
    virtual bool BuscaLeeKey(VCIdentificadorPrimario const &idIndice, char const *pClave, int nModo) = 0;
    virtual int GetKeylenCodigo() const;                  // 0 if there is no index of codes

    // Return the master that the field points to now, and read it if necessary; null if there is none.
    virtual VCFicha *TicarMaestro(VCIdentificadorPrimario const &idCampo) = 0;
    virtual VCFicha *TicarMaestro(VCIdentificadorPrimario const &idCampo, int nModo) = 0;
    virtual VCFicha *LockTicarMaestro(VCIdentificadorPrimario const &idCampo, unsigned int nTransaccion) = 0;
    virtual VCFicha *CrearFichaMaestro(VCIdentificadorPrimario const &idCampo) = 0;                   // empty; the caller owns it
    virtual bool CargarHistorico(VCIdentificadorPrimario const &idHistorico, VCTabladir &tabladir, bool bModo) = 0;

    void CrearRegistro(VCMapObjeto const *pTabla);
    void SetRegistroExterno(VCRegistro *pRegistro);       // doesn't take ownership
    void CopyFrom(VCFicha const *pOtra);
    std::function<void()> GuardaContenido();              // returns a function that restores this record and its masters

    // --- Fields. Setting one updates those that depend on it. For values that don't fit see VCRegistro ---
    void SetCampo(int nCampo, VCDato const &dato);
    void SetCampo(int nCampo, QString const &szTexto);
    void SetCampo(int nCampo, QVariant const &valor);
    void SetCampo(int nCampo, QImage const &imagen);      // only for picture fields
    template <typename T>
    void SetCampo(int, T *) = delete;
    bool IsEmpty(int nCampo) const;
    bool HaCambiado(int nCampo) const;
    void DejarComoEstaba(int nCampo);
    void GetCampoBuffer(int nCampo, QByteArray &bytes);
    bool GetCampoBuffer(QString const &szRuta, QByteArray &bytes);          // false: the path doesn't lead to a field
    void GetCampo_DefaultLocaleFormat(int nCampo, QString &szTexto);

    // --- Keys and code ---
    char const *GetClaveCodigo();                         // valid until keys are computed again; null: no key
    bool HaCambiadoClave(int nIndice);
    bool EsCodigoAutomatico() const;
    bool HaCambiadoCampoCodigo() const;
    bool HaCambiadoClaveCodigo() const;
    bool HaCambiadoAlgunAscendienteCodigoSubMaestro() const;

    // --- Masters, by the pointer field (vcficha_maestros.cpp) ---
    VCFicha *GetFichaMaestro(VCIdentificadorPrimario const &idCampo);       // created if missing
    QList<VCIdentificadorPrimario> GetCamposConFichaMaestro() const;         // without those set by InitFichaMaestroExterna()
    void InitFichaMaestroExterna(VCIdentificadorPrimario const &idCampo, VCFicha *pFicha);           // doesn't take ownership
    void ClearFichaMaestro(VCIdentificadorPrimario const &idCampo);
    void ClearAllFichasMaestros();
    void InitFichaMaestro(VCIdentificadorPrimario const &idCampo);
    void InitAllFichasMaestros();
    void CheckAllFichasMaestros();
    // Selects another master, and updates the fields that depend on the pointer field.
    void SetMaestro(int nCampo, VCFicha *pFicha);
    // Replaces the master by the same record, read again: its code may have changed. Doesn't reset the fields that
    // depend on the pointer field.
    void RenuevaMaestro(int nCampo, VCFicha *pFicha);
    void FichaMaestroToCampo(int nCampo);
    void FichaMaestroToCampo(int nCampo, VCFicha *pMaestro);
    void CampoToFichaMaestro(int nCampo);
    bool EsFichaMaestroDelCampo(int nCampo, VCFicha *pMaestro);
    bool HaCambiadoFichaMaestro(int nCampo);
    // Makes the first suitable field point to pOtra, to the record that it extends, or to its
    // extension record. False: there is no such field.
    bool InducirMaestro(VCFicha *pOtra);
    VCFicha *TicarMaestroOrInitContenidosMaestro(VCIdentificadorPrimario const &idCampo);
    void ClearCamposAscendientesSubmaestro(int nCampo);
    void ClearCamposAscendientesSubmaestro(VCIdentificadorPrimario const &idCampo);
    bool CalcularCampoPunteroIndirecto(int nCampo, QByteArray &clave);

    // --- Extension records, by their table (vcficha_extension.cpp) ---
    int LocalizaCampoPunteroParaTablaExtension(VCIdentificadorRef const &tabla);                     // -1: none
    VCIdentificadorPrimario GetIdCampoPunteroParaTablaExtension(VCIdentificadorRef const &tabla);
    VCFicha *GetFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla);
    VCFicha *GetLockFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla, unsigned int nTransaccion);
    VCFicha *AltaFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla, unsigned int nTransaccion);
    bool BajaFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla, unsigned int nTransaccion);

    // --- Changes (vcficha_cambios.cpp) ---
    void OnChangeCampo(int nCampo);
    void InitContenido(int nCampo);
    void CalculaContenidoIncialCamposDependientes();

    VCRegistro *m_pRegistro = nullptr;                    // owned, unless m_bRegistroExterno is set
    bool m_bRegistroExterno = false;
    bool m_bPropagarCambios = true;
    bool m_bIniciandoContenidos = false;
    bool m_bLimpiarPunterosHijos = false;                 // a changed field clears the pointers that depend on it
    VCCalculador *m_pCalculador = nullptr;                // owned
    bool m_bContenidosIniciados = false;                  // InitContenidos() was called since the last Init()
    QMap<VCIdentificadorPrimario, VCFicha *> m_mapFichasMaestros;           // owned, except those in the next list
    QList<VCIdentificadorPrimario> m_lstMaestrosExternos;

protected:
    VCResultado m_resultado;                              // result of the last read or write, if derived classes set it

private:
    VCMapObjeto const *GetMapCampo(int nCampo) const;
    int GetNumeroCampo(VCIdentificadorPrimario const &idCampo) const;
    VCCampoObjeto *GetCampoObjeto(int nCampo) const;
    bool EsCampoTextual(int nCampo) const;                // an object field that holds a text
    void CambiaCampoObjeto(int nCampo, std::function<void(VCCampoObjeto &)> const &cambia);
    VCDato Calcula(VCFormula const &formula);
    bool VuelveALoGuardado(int nMaestro, VCMapObjeto const *pDependiente);
    VCMapObjeto const *GetIndicePuntero(int nCampo);      // index by which an indirect pointer finds its record
    void PonPunteroIndirecto(int nCampo);
    bool GetCamposSubMaestro(int nCampo, VCFicha const *pMaestro, QList<int> &propios, QList<int> &delMaestro) const;
    void CopiaEnFichaMaestro(int nCampo, VCFicha const *pFicha);
    bool ApuntaAlMismoRegistro(int nCampo, VCFicha *pMaestro, QByteArray const &clave);

    bool m_bMismoMaestro = false;                         // true while RenuevaMaestro() runs
    int m_nProfundidad = 0;                               // present recursion depth of OnChangeCampo()
    int m_nCambios = 0;                                   // calls of OnChangeCampo() for one change; limited, to stop endless changes
    mutable QList<int> m_comprobando;                     // formula fields that HaCambiado() is checking
};
