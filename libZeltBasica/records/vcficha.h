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

// A record held for editing. It keeps up to date what depends on a changed field, and holds the records that its pointer
// fields lead to, its masters. Reading and writing records is up to the derived class. Fields go by their place in the
// table. A holder is built empty, then given its record and its calculator.
class VCFicha : public VCObjeto
{
public:
    VCFicha() = default;
    explicit VCFicha(VCMapObjeto const *pTabla);
    VCFicha(VCFicha const &otra);                         // an empty record of the same table
    ~VCFicha() override;
    VCFicha &operator=(VCFicha const &) = delete;         // CopyFrom

    virtual void CrearCalculador() = 0;                   // sets m_pCalculador
    virtual void Init();
    virtual bool InitContenidos();                        // whether the code is generated
    unsigned int GetDir() const;                          // 0 when it is not stored

    virtual void GetCampo(int nCampo, QString &szTexto) = 0;
    virtual void GetCampo(int nCampo, QString &szTexto, QString const &szFormato) = 0;
    virtual void GetCampo(int nCampo, VCDecimal &nValor) = 0;
    virtual void GetCampo(int nCampo, QDate &fecha) = 0;
    virtual void GetCampo(int nCampo, QTime &hora) = 0;
    virtual void GetCampo(int nCampo, QDateTime &tiempo) = 0;
    virtual void GetCampo(int nCampo, bool &bValor) = 0;
    virtual void GetCampo(int nCampo, VCDato &dato) = 0;
    virtual void GetCampo(int nCampo, QVariant &valor) = 0;
    virtual bool GetCampo(QString const &szRuta, VCDato &dato) = 0;         // through masters
    virtual bool GetCampo(QString const &szRuta, VCDato &dato, QString const &szFormato) = 0;

    // May throw a VCTransaccionException.
    virtual bool Agregar(unsigned int nTransaccion) = 0;
    virtual bool Leer(unsigned int nPosicion) = 0;
    virtual bool LockLeer(unsigned int nPosicion, unsigned int nTransaccion) = 0;
    virtual bool Modificar(unsigned int nTransaccion) = 0;
    virtual bool Eliminar(unsigned int nTransaccion) = 0;
    virtual bool EliminarSinDesactualizar(unsigned int nTransaccion) = 0;
    // The same, and what has become of it: Lee(nPosicion), Haz(&VCFicha::Modificar, nTransaccion).
    using Escritura = bool (VCFicha::*)(unsigned int nTransaccion);
    VCResultado Lee(unsigned int nPosicion);
    VCResultado Haz(Escritura escribe, unsigned int nTransaccion);
    VCResultado GetResultado() const { return m_resultado; }         // of the last one

    virtual bool LoadCampoObjeto(VCIdentificadorPrimario const &idCampo) = 0;
    virtual VCFicha *LoadCampoObjeto(QString const &szRuta, VCIdentificadorPrimario &idCampo) = 0;    // the holder reached
    virtual int GetKeylen(VCIdentificadorPrimario const &idIndice) const;
    virtual int GetKeylen(int nIndice) const;
    virtual bool ExisteEnIndice(int nIndice) = 0;
    virtual bool ExisteEnIndicesClaveUnica(QList<VCMapObjeto *> &indices) = 0;
    virtual bool BuscaLeeKey(VCIdentificadorPrimario const &idIndice, char const *pClave, int nModo) = 0;
    virtual int GetKeylenCodigo() const;                  // 0 without a code index

    // The master that the field points to now, read when the holder hasn't got it; null when there is none.
    virtual VCFicha *TicarMaestro(VCIdentificadorPrimario const &idCampo) = 0;
    virtual VCFicha *TicarMaestro(VCIdentificadorPrimario const &idCampo, int nModo) = 0;
    virtual VCFicha *LockTicarMaestro(VCIdentificadorPrimario const &idCampo, unsigned int nTransaccion) = 0;
    virtual VCFicha *CrearFichaMaestro(VCIdentificadorPrimario const &idCampo) = 0;                   // empty; the caller's
    virtual bool CargarHistorico(VCIdentificadorPrimario const &idHistorico, VCTabladir &tabladir, bool bModo) = 0;

    void CrearRegistro(VCMapObjeto const *pTabla);
    void SetRegistroExterno(VCRegistro *pRegistro);       // stays its owner's
    void CopyFrom(VCFicha const *pOtra);
    std::function<void()> GuardaContenido();              // puts all of it back, for as long as the holder lives

    // --- Fields. What depends on a changed field follows. What VCRegistro refuses is refused here too: its Desborda tells before ---
    void SetCampo(int nCampo, VCDato const &dato);
    void SetCampo(int nCampo, QString const &szTexto);
    void SetCampo(int nCampo, QVariant const &valor);
    void SetCampo(int nCampo, QImage const &imagen);      // only pictures
    template <typename T>
    void SetCampo(int, T *) = delete;
    bool IsEmpty(int nCampo) const;
    bool HaCambiado(int nCampo) const;
    void DejarComoEstaba(int nCampo);
    void GetCampoBuffer(int nCampo, QByteArray &bytes);
    bool GetCampoBuffer(QString const &szRuta, QByteArray &bytes);          // false for a path that leads nowhere
    void GetCampo_DefaultLocaleFormat(int nCampo, QString &szTexto);

    // --- Keys and code ---
    char const *GetClaveCodigo();                         // until the keys are computed again; null when there is none
    bool HaCambiadoClave(int nIndice);
    bool EsCodigoAutomatico() const;
    bool HaCambiadoCampoCodigo() const;
    bool HaCambiadoClaveCodigo() const;
    bool HaCambiadoAlgunAscendienteCodigoSubMaestro() const;

    // --- Masters, by the pointer field (vcficha_maestros.cpp) ---
    VCFicha *GetFichaMaestro(VCIdentificadorPrimario const &idCampo);       // made when missing
    QList<VCIdentificadorPrimario> GetCamposConFichaMaestro() const;         // made so far, without those that are set from outside
    void InitFichaMaestroExterna(VCIdentificadorPrimario const &idCampo, VCFicha *pFicha);           // stays its owner's
    void ClearFichaMaestro(VCIdentificadorPrimario const &idCampo);
    void ClearAllFichasMaestros();
    void InitFichaMaestro(VCIdentificadorPrimario const &idCampo);
    void InitAllFichasMaestros();
    void CheckAllFichasMaestros();
    void SetMaestro(int nCampo, VCFicha *pFicha);         // a choice: what hangs on the field follows
    // The record to which the field leads already, read anew: it may have got another code. What hangs on the field stays.
    void RenuevaMaestro(int nCampo, VCFicha *pFicha);
    void FichaMaestroToCampo(int nCampo);
    void FichaMaestroToCampo(int nCampo, VCFicha *pMaestro);
    void CampoToFichaMaestro(int nCampo);
    bool EsFichaMaestroDelCampo(int nCampo, VCFicha *pMaestro);
    bool HaCambiadoFichaMaestro(int nCampo);
    bool InducirMaestro(VCFicha *pOtra);                  // the first field that can point to it or to its kin does
    VCFicha *TicarMaestroOrInitContenidosMaestro(VCIdentificadorPrimario const &idCampo);
    void ClearCamposAscendientesSubmaestro(int nCampo);
    void ClearCamposAscendientesSubmaestro(VCIdentificadorPrimario const &idCampo);
    bool CalcularCampoPunteroIndirecto(int nCampo, QByteArray &clave);

    // --- Extension records, by their table (vcficha_extension.cpp) ---
    int LocalizaCampoPunteroParaTablaExtension(VCIdentificadorRef const &tabla);                     // -1 when there is none
    VCIdentificadorPrimario GetIdCampoPunteroParaTablaExtension(VCIdentificadorRef const &tabla);
    VCFicha *GetFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla);
    VCFicha *GetLockFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla, unsigned int nTransaccion);
    VCFicha *AltaFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla, unsigned int nTransaccion);
    bool BajaFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla, unsigned int nTransaccion);

    // --- Changes (vcficha_cambios.cpp) ---
    void OnChangeCampo(int nCampo);
    void InitContenido(int nCampo);
    void CalculaContenidoIncialCamposDependientes();

    VCRegistro *m_pRegistro = nullptr;                    // deleted here unless it is borrowed
    bool m_bRegistroExterno = false;
    bool m_bPropagarCambios = true;
    bool m_bIniciandoContenidos = false;
    bool m_bLimpiarPunterosHijos = false;                 // a changed field clears the pointers that hang on it
    VCCalculador *m_pCalculador = nullptr;                // owned
    bool m_bContenidosIniciados = false;                  // since the last Init
    QMap<VCIdentificadorPrimario, VCFicha *> m_mapFichasMaestros;           // owned, but for those of the list
    QList<VCIdentificadorPrimario> m_lstMaestrosExternos;

protected:
    VCResultado m_resultado;                              // of the last read or write, by a class that knows more than yes and no

private:
    VCMapObjeto const *GetMapCampo(int nCampo) const;
    int GetNumeroCampo(VCIdentificadorPrimario const &idCampo) const;
    VCCampoObjeto *GetCampoObjeto(int nCampo) const;
    bool EsCampoTextual(int nCampo) const;                // an object field that holds a text
    void CambiaCampoObjeto(int nCampo, std::function<void(VCCampoObjeto &)> const &cambia);
    VCDato Calcula(VCFormula const &formula);
    VCMapObjeto const *GetIndicePuntero(int nCampo);      // by which an indirect pointer finds its record
    void PonPunteroIndirecto(int nCampo);
    bool GetCamposSubMaestro(int nCampo, VCFicha const *pMaestro, QList<int> &propios, QList<int> &delMaestro) const;
    void CopiaEnFichaMaestro(int nCampo, VCFicha const *pFicha);
    bool ApuntaAlMismoRegistro(int nCampo, VCFicha *pMaestro, QByteArray const &clave);

    bool m_bMismoMaestro = false;                         // while RenuevaMaestro works
    int m_nProfundidad = 0;                               // of the changes under way …
    int m_nCambios = 0;                                   // … and their number, against definitions without end
    mutable QList<int> m_comprobando;                     // formula fields that HaCambiado is looking at
};
