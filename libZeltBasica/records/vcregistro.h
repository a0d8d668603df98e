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

// One record of a table: its fields packed into a buffer, the same buffer as it was before the changes, the contents of its
// object fields and the keys computed from it. Fields go by their place in the table; a number that no field has reads as
// an empty field and takes no value. It stores and reads nothing by itself. Any number of threads may read one record.
class VCRegistro final : public VCObjeto, public VCLectorRegistro
{
public:
    using CamposObjeto = QMap<VCIdentificadorPrimario, VCCampoObjeto *>;

    explicit VCRegistro(VCMapObjeto const *pTabla);
    VCRegistro(VCRegistro const &otro);                   // without keys and old object fields
    ~VCRegistro() override;
    using VCObjeto::operator=;
    VCRegistro &operator=(VCRegistro const &otro);
    bool operator==(VCRegistro const &otro) const { return m_buffer == otro.m_buffer; }
    bool operator!=(VCRegistro const &otro) const { return m_buffer != otro.m_buffer; }

    unsigned int m_nDir = 0;                              // its number in the table; 0 when it isn't stored
    unsigned short m_nError = 0;                          // why a read or write failed; one that succeeds may leave it

    // --- Buffers. They always have the length of the record: others are cut or filled with zeros ---
    void Init(bool bLimpiarBuffers);
    bool InitContenidos();                                // whether the code field generates its value
    void SetBuffer(QByteArray const &buffer);             // both
    void CargaBytes(unsigned int nPosicion, char const *pBytes, int nBytes);      // a stored record, without keeping its bytes
    void SetBufferOnlyNew(QByteArray const &buffer);
    void SetBufferOnlyVie(QByteArray const &buffer);
    void PonSobre(QByteArray const &guardado);            // only the fields changed here go over what is stored by now
    void IgualaBuffers() { m_bufferViejo = m_buffer; }    // nothing counts as changed
    bool EsIgualAlViejo(QByteArray const &buffer) const { return m_bufferViejo == buffer; }
    void SetFinalLimites();                               // above every record, for searches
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
    bool GetCampoCodigo(QString &szTexto) const;          // false when the table has no such field
    bool GetCampoCodigo(VCDato &dato) const;
    bool GetCampoNombre(QString &szTexto) const;
    bool GetCampoNombre(VCDato &dato) const;

    // A value that has no place in its field is not stored: the field keeps what it has. Texts are cut, an empty or
    // invalid value clears the field, computed fields take nothing. A number in a text has a decimal point, never a comma.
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
    void SetCampo(int, T *) = delete;                     // a pointer, such as a "text", would be taken for a bool
    bool Desborda(int nCampo, VCDato const &dato) const;  // a number that its field has no room for, which SetCampo refuses
    void AvisaSiDesborda(int nCampo, VCDato const &dato) const;          // or nobody would notice
    void SetCampoFromBuffer(int nCampo, QByteArray const &bytes);
    void ClearCampo(int nCampo);
    int SetCampoCodigo(QString const &szTexto);           // the field's number; -1 when the table has none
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
    void AtrapaDeOtroRegistro(VCRegistro const *pOtro);   // the fields with the same identifiers
    // For each field of this table: the other's field or -1, whether its bytes are copied as they are, and a formula or null.
    void AtrapaDeOtroRegistro(VCRegistro const *pOtro, QList<int> const &campos, QList<bool> const &enBruto, QList<VCFormula *> const &formulas);
    void AtrapaDeOtroRegistroBufferCompleto(VCRegistro const *pOtro);
    void AtrapaCampoDeOtroRegistroMismaTabla(VCRegistro const *pOtro, int nCampo);
    void SetOldFrom(VCRegistro const *pOtro);             // becomes what the other was before its changes

    // --- Index keys (vcregistro_claves.cpp). Indexes go by their place in the table ---
    VCKeydirArray *GetKeydirArray(int nIndice);           // made when first asked for; the record's
    VCKeydirArray *GetVieKeydirArray(int nIndice);
    void ClearClaves();
    int GetKeylenIndice(VCIdentificadorPrimario const &idIndice) const;
    int GetKeylenIndice(int nIndice) const;
    int CalcularClaves(int nIndice);                      // how many
    int CalcularVieClaves(int nIndice);                   // of the record before its changes
    bool CalcularModClaves(int nIndice, int *pnViejas, int *pnNuevas);      // leaves only those to be taken out and put in
    int CalcularClavesFromFrase(int nIndice, QString const &szFrase);       // for indexes of words
    bool HayCondicionParaIndexar(int nIndice) const;
    bool CumpleCondicionParaIndexar(int nIndice, bool bViejo);
    int LocalizaCampoParte(int nIndice, int nParte) const;                  // -1 for a part without a field
    bool IsEmptyCampoParte(int nIndice, int nParte) const;
    bool GetCampoParte(int nIndice, int nParte, QString &szTexto) const;
    bool GetCampoParte(int nIndice, int nParte, VCDato &dato) const;

    // --- Contents of object fields and the image (vcregistro_objetos.cpp). The record owns the contents ---
    VCCampoObjeto *NewCampoObjeto(VCIdentificadorPrimario const &id);       // null for what is no object field
    VCCampoObjeto *NewCampoObjetoViejo(VCIdentificadorPrimario const &id);
    VCCampoObjeto *GetCampoObjeto(VCIdentificadorPrimario const &id) const { return m_camposObjeto.value(id); }
    CamposObjeto const &GetCamposObjeto() const { return m_camposObjeto; }
    void DeleteCampoObjeto(VCIdentificadorPrimario const &id);              // empties it, which counts as a change
    void EliminarCampoObjeto(VCIdentificadorPrimario const &id);            // forgets it
    void ClearCampoObjetos();
    void ClearCampoObjetosViejos();
    bool IsModifiedCampoObjeto(VCIdentificadorPrimario const &id) const;
    bool IsModifiedAlgunCampoObjeto() const;
    void SetUnmodifiedAllCampoObjetos();
    unsigned int GetSizeCampoObjetosModificados() const;
    bool HayAlgunCampoObjetoConContenido() const;
    void CopyCampoObjetosFrom(VCRegistro const &otro);
    void MueveCampoObjetosFrom(VCRegistro &otro);

    bool LoadBinary(QDataStream &flujo) override;         // a damaged image leaves an empty record
    void SaveBinary(QDataStream &flujo) const override;

private:
    struct Viejo;                                         // the record as it was, for as long as this lives
    using Claves = QMap<int, VCKeydirArray *>;            // by index

    void PonFormato();
    QByteArray Ajustado(QByteArray const &buffer) const;
    VCFormatoCampo const &Formato(int nCampo) const { return m_formato->GetCampo(nCampo); }
    // The field that answers for it.
    int Resuelve(int nCampo) const { return Formato(nCampo).eTipo == EMITipoCampo::PunteroVirtual ? ResuelvePuntero(nCampo) : nCampo; }
    int ResuelvePuntero(int nCampo) const;
    char const *Hueco(VCFormatoCampo const &formato) const { return m_buffer.constData() + formato.nPosicion; }
    char *Hueco(VCFormatoCampo const &formato) { return m_buffer.data() + formato.nPosicion; }
    bool Calcula(int nCampo, VCDato &dato) const;         // false for a field without a formula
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
    Claves m_claves;                                      // owned, as are all below
    Claves m_clavesViejas;
    CamposObjeto m_camposObjeto;
    CamposObjeto m_camposObjetoViejos;
};
