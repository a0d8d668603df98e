#pragma once
#include "vcbuffer.h"
#include "vcidentificadorprimario.h"
#include "model/vcobjeto.h"

class QImage;

enum class EMITipoCampoObjeto : qint8;                                // catalogue/dictionary/campo.h

// The content of an object field of a record: a picture, a text or binary data. Pictures and texts are
// stored compressed, other content as it was set.
class VCCampoObjeto : public VCObjeto
{
public:
    enum EFormato : quint8 { Jpg, Png, OtroFormato = 255 };

    VCCampoObjeto() = default;
    VCCampoObjeto(EMITipoCampoObjeto eTipo, VCIdentificadorPrimario const &idCampo) : m_eTipo(eTipo), m_idCampo(idCampo) {}
    VCCampoObjeto(VCCampoObjeto const &otro) : VCObjeto() { *this = otro; }
    VCCampoObjeto &operator=(VCCampoObjeto const &otro);             // the copy isn't marked as changed

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    EMITipoCampoObjeto GetTipo() const { return m_eTipo; }
    VCIdentificadorPrimario const &GetIdCampo() const { return m_idCampo; }
    int GetFormatoImagen() const { return m_nFormatoImagen; }
    VCBuffer const &GetContenido() const { return m_contenido; }
    void SetContenido(VCBuffer const &contenido);
    bool IsEmpty() const { return m_contenido.isEmpty(); }
    bool HaCambiado() const { return m_bCambiado; }
    void SetCambiado(bool bCambiado) { m_bCambiado = bCambiado; }

    void SetImage(QImage const &imagen, char const *pszFormato = nullptr);        // null: JPG, or PNG if JPG can't hold the picture
    void SetImage(QByteArray const &baFichero, char const *pszFormato);           // an image file
    QImage GetImage() const;
    void SetTexto(QString const &szTexto);
    void GetTexto(QString &szTexto) const;
    void GetTextoPlano(QString &szTexto) const;                      // without HTML tags

    static void CalculaPrefijo(int nTipo, int nFormatoImagen, QString &szPrefijo);
    static int CalculaTipoObjeto(QString const &szPrefijo);          // -1: unknown prefix
    static int CalculaFormatoImagen(QString const &szPrefijo);

private:
    EMITipoCampoObjeto m_eTipo {};                                   // default: a picture
    quint8 m_nFormatoImagen = OtroFormato;
    bool m_bCambiado = false;
    VCIdentificadorPrimario m_idCampo;
    VCBuffer m_contenido;
};

QDataStream &operator<<(QDataStream &flujo, VCCampoObjeto const &campo);
QDataStream &operator>>(QDataStream &flujo, VCCampoObjeto &campo);
