#pragma once
#include "catalogue/dictionary/formatotabla.h"
#include "formula/vclectorregistro.h"
#include "model/vcobjeto.h"
#include <QByteArray>
#include <QList>
#include <QMap>
#include <memory>

class QVariant;
class VCCalculador;
class VCCampoObjeto;
class VCFormula;
class VCKeydirArray;

// One record of a table: its fields packed into a buffer, the buffer as it was before the changes, the contents
// of its object fields, and the keys computed from it. nCampo is the place of a field in the table; a place
// without a field is read as an empty field and can't be written. The class doesn't read or write stored records.
// Any number of threads can read the same object.
class VCRegistro final : public VCObjeto, public VCLectorRegistro
{
public:
    using CamposObjeto = QMap<VCIdentificadorPrimario, VCCampoObjeto *>;

    explicit VCRegistro(VCMapObjeto const *pTabla);
    VCRegistro(VCRegistro const &otro);                   // doesn't copy keys and old object fields
    ~VCRegistro() override;
    using VCObjeto::operator=;
    VCRegistro &operator=(VCRegistro const &otro);
    bool operator==(VCRegistro const &otro) const { return m_buffer == otro.m_buffer; }
    bool operator!=(VCRegistro const &otro) const { return m_buffer != otro.m_buffer; }

    unsigned int m_nDir = 0;                              // record number; 0: not stored
    unsigned short m_nError = 0;                          // why a read or write failed; not always reset by the next one

    // --- Buffers. They always have the length of the record: longer ones are cut, shorter ones are filled with zeros ---
    void Init(bool bLimpiarBuffers);
    bool InitContenidos();                                // true: the code field generates its value
    void SetBuffer(QByteArray const &buffer);             // the new and the old one
    void CargaBytes(unsigned int nPosicion, char const *pBytes, int nBytes);      // copies the bytes of a stored record
    void SetBufferOnlyNew(QByteArray const &buffer);
    void SetBufferOnlyVie(QByteArray const &buffer);
    void PonSobre(QByteArray const &guardado);            // puts the changes made here on the record as stored now
    void IgualaBuffers() { m_bufferViejo = m_buffer; }    // no field counts as changed
    bool EsIgualAlViejo(QByteArray const &buffer) const { return m_bufferViejo == buffer; }
    void SetFinalLimites();                               // above all records, as a limit for searches
    QByteArray const &GetBuffer() const { return m_buffer; }
    QByteArray const &GetBufferViejo() const { return m_bufferViejo; }
    unsigned int GetLongitud() const { return m_formato->m_nLongitud; }

    // --- Fields (vcregistro_campos.cpp) ---
    VCMapObjeto const *GetMapTabla() const override { return m_pTabla; }
    quint32 GetSerieFormato() const override { return m_formato->m_nSerie; }
    bool LeeCampo(int nCampo, VCValorFormula &valor) const override;
    bool LeeNumero(int nCampo, VCDecimal &nValor) const override;
    bool ComparaTexto(int nCampo, QString const &sz, int &nOrden) const override;

    void GetCampo(int nCampo, QString &szTexto) const override;
    void GetCampo(int nCampo, QString &szTexto, QString const &szFormato) const override;
    void GetCampo(int nCampo, VCDecimal &nValor) const override;
    void GetCampo(int nCampo, QDate &fecha) const override;
    void GetCampo(int nCampo, QTime &hora) const override;
    void GetCampo(int nCampo, QDateTime &tiempo) const override;
    void GetCampo(int nCampo, bool &bValor) const;
    void GetCampo(int nCampo, VCDato &dato) const override;
    void GetCampo(int nCampo, QVariant &valor) const;
    void GetOldCampo(int nCampo, VCDato &dato) const override;
    void GetCampoBuffer(int nCampo, QByteArray &bytes) const;
    bool GetCampoCodigo(QString &szTexto) const;          // false: the table has no such field
    bool GetCampoCodigo(VCDato &dato) const;
    bool GetCampoNombre(QString &szTexto) const;
    bool GetCampoNombre(VCDato &dato) const;

    // A value that doesn't fit isn't stored: the field keeps its old one. Texts are cut, though. An empty or invalid value
    // clears the field. Computed fields can't be set. A number in a text must have a decimal point, not a comma.
    void SetCampo(int nCampo, QString const &szTexto);
    void SetCampo(int nCampo, VCDecimal nValor);
    void SetCampo(int nCampo, int nValor);
    void SetCampo(int nCampo, QDate fecha);
    void SetCampo(int nCampo, QTime hora);
    void SetCampo(int nCampo, QDateTime tiempo);
    void SetCampo(int nCampo, bool bValor);
    void SetCampo(int nCampo, VCDato const &dato);
    void SetCampo(int nCampo, QVariant const &valor);
    template <typename T>
    void SetCampo(int, T *) = delete;                     // a pointer, such as "text", would convert to bool
    bool Desborda(int nCampo, VCDato const &dato) const;  // true: a number that doesn't fit; SetCampo() ignores it
    void AvisaSiDesborda(int nCampo, VCDato const &dato) const;          // reports a value that SetCampo() would lose
    void SetCampoFromBuffer(int nCampo, QByteArray const &bytes);
    void ClearCampo(int nCampo);
    int SetCampoCodigo(QString const &szTexto);           // returns the field's place; -1: no such field
    int SetCampoCodigo(VCDato const &dato);
    int SetCampoNombre(QString const &szTexto);
    int SetCampoNombre(VCDato const &dato);
    void IncrementaCampo(int nCampo);

    bool IsEmpty() const;
    bool IsEmpty(int nCampo) const override;
    bool HaCambiado(int nCampo) const override;
    void DejarComoEstaba(int nCampo);

    // --- From other records ---
    bool SonMismoFormatoDato(int nCampo, VCRegistro const *pOtro, int nCampoOtro) const;
    void AtrapaDeOtroRegistro(VCRegistro const *pOtro);   // copies the fields with the same identifiers
    // The lists have an element for each field of this table: the place of the other record's field, or -1; true if its
    // bytes are copied without conversion; a formula for the value, or null.
    void AtrapaDeOtroRegistro(VCRegistro const *pOtro, QList<int> const &campos, QList<bool> const &enBruto, QList<VCFormula *> const &formulas);
    void AtrapaDeOtroRegistroBufferCompleto(VCRegistro const *pOtro);
    void AtrapaCampoDeOtroRegistroMismaTabla(VCRegistro const *pOtro, int nCampo);
    void SetOldFrom(VCRegistro const *pOtro);             // copies the other record as it was before its changes

    // --- Index keys (vcregistro_claves.cpp). nIndice is the place of an index in the table ---
    VCKeydirArray *GetKeydirArray(int nIndice);           // created if missing; owned by the record
    VCKeydirArray *GetVieKeydirArray(int nIndice);
    void ClearClaves();
    int GetKeylenIndice(VCIdentificadorPrimario const &idIndice) const;
    int GetKeylenIndice(int nIndice) const;
    int CalcularClaves(int nIndice);                      // returns the number of keys
    int CalcularVieClaves(int nIndice);                   // for the record before its changes
    bool CalcularModClaves(int nIndice, int *pnViejas, int *pnNuevas);      // keeps only the keys to be removed and to be added
    int CalcularClavesFromFrase(int nIndice, QString const &szFrase);       // for indexes of words
    bool HayCondicionParaIndexar(int nIndice) const;
    bool CumpleCondicionParaIndexar(int nIndice, bool bViejo);
    int LocalizaCampoParte(int nIndice, int nParte) const;                  // -1: the part has no field
    bool IsEmptyCampoParte(int nIndice, int nParte) const;
    bool GetCampoParte(int nIndice, int nParte, QString &szTexto) const;
    bool GetCampoParte(int nIndice, int nParte, VCDato &dato) const;

    // --- Contents of object fields, and the binary format (vcregistro_objetos.cpp). The record owns the contents ---
    VCCampoObjeto *NewCampoObjeto(VCIdentificadorPrimario const &id);       // null: this isn't an object field
    VCCampoObjeto *NewCampoObjetoViejo(VCIdentificadorPrimario const &id);
    VCCampoObjeto *GetCampoObjeto(VCIdentificadorPrimario const &id) const { return m_camposObjeto.value(id); }
    CamposObjeto const &GetCamposObjeto() const { return m_camposObjeto; }
    void DeleteCampoObjeto(VCIdentificadorPrimario const &id);              // empties the content, which counts as a change
    void EliminarCampoObjeto(VCIdentificadorPrimario const &id);            // only deletes the content from memory
    void ClearCampoObjetos();
    void ClearCampoObjetosViejos();
    bool IsModifiedCampoObjeto(VCIdentificadorPrimario const &id) const;
    bool IsModifiedAlgunCampoObjeto() const;
    void SetUnmodifiedAllCampoObjetos();
    unsigned int GetSizeCampoObjetosModificados() const;
    bool HayAlgunCampoObjetoConContenido() const;
    void CopyCampoObjetosFrom(VCRegistro const &otro);
    void MueveCampoObjetosFrom(VCRegistro &otro);

    bool LoadBinary(QDataStream &flujo) override;         // false: damaged data; the record is empty
    void SaveBinary(QDataStream &flujo) const override;

private:
    struct Viejo;                                         // while it exists, the record is as before its changes
    using Claves = QMap<int, VCKeydirArray *>;            // by place of the index

    void PonFormato();
    QByteArray Ajustado(QByteArray const &buffer) const;
    VCFormatoCampo const &Formato(int nCampo) const { return m_formato->GetCampo(nCampo); }
    // Returns the field that contains the value: for a pointer to an extension record,
    // which has the same code, the code field.
    int Resuelve(int nCampo) const { return Formato(nCampo).eTipo == EMITipoCampo::PunteroVirtual ? ResuelvePuntero(nCampo) : nCampo; }
    int ResuelvePuntero(int nCampo) const;
    char const *Hueco(VCFormatoCampo const &formato) const { return m_buffer.constData() + formato.nPosicion; }
    char *Hueco(VCFormatoCampo const &formato) { return m_buffer.data() + formato.nPosicion; }
    bool Calcula(int nCampo, VCDato &dato) const;         // false: the field has no formula
    bool CabeEnRango(int nCampo, VCDecimal const &nValor) const;
    VCCampoObjeto *GetCampoObjeto(int nCampo) const;
    VCCampoObjeto *NewCampoObjeto(CamposObjeto &campos, VCIdentificadorPrimario const &id) const;
    VCKeydirArray *GetClaves(Claves &claves, int nIndice);
    VCKeydirArray *RenuevaClaves(int nIndice);
    bool PonParteClave(VCMapObjeto const *pParte, char *pDestino, std::unique_ptr<VCCalculador> &pCalculador) const;

    VCMapObjeto const *m_pTabla;                          // not owned
    QExplicitlySharedDataPointer<VCFormatoTabla const> m_formato;
    QByteArray m_buffer;
    QByteArray m_bufferViejo;
    Claves m_claves;                                      // owned, like all below
    Claves m_clavesViejas;
    CamposObjeto m_camposObjeto;
    CamposObjeto m_camposObjetoViejos;
};
