#pragma once
#include <QtGlobal>

class QDate;
class QDateTime;
class QString;
class QTime;
class VCDato;
class VCDecimal;
class VCMapObjeto;
class VCValorFormula;

// Through this interface a calculator reads its record. nCampo is the field's place in the table.
class VCLectorRegistro
{
public:
    virtual VCMapObjeto const *GetMapTabla() const = 0;

    virtual void GetCampo(int nCampo, VCDato &dato) const = 0;
    virtual void GetCampo(int nCampo, QString &szTexto) const = 0;
    virtual void GetCampo(int nCampo, QString &szTexto, QString const &szFormato) const = 0;
    virtual void GetCampo(int nCampo, VCDecimal &nValor) const = 0;
    virtual void GetCampo(int nCampo, QDate &fecha) const = 0;
    virtual void GetCampo(int nCampo, QTime &hora) const = 0;
    virtual void GetCampo(int nCampo, QDateTime &tiempo) const = 0;
    virtual void GetOldCampo(int nCampo, VCDato &dato) const = 0;
    virtual bool IsEmpty(int nCampo) const = 0;
    virtual bool HaCambiado(int nCampo) const = 0;

    // Fast reading, for formulas that are evaluated for whole lists: returns the stored value without creating
    // a VCDato. False: the field has no stored value that can be read in this way (it is computed, for
    // example), so the caller must use GetCampo().
    virtual bool LeeCampo(int nCampo, VCValorFormula &valor) const = 0;
    // Like LeeCampo(), for numbers. False: the field doesn't store a number.
    virtual bool LeeNumero(int nCampo, VCDecimal &nValor) const;
    // Compares a stored text with sz by character codes: nOrden is negative, 0 or
    // positive. False: the field doesn't store a text.
    virtual bool ComparaTexto(int nCampo, QString const &sz, int &nOrden) const;
    // Serial number of the record's layout. Formulas cache the places of fields together with this number, so it
    // must change whenever places may have changed.
    virtual quint32 GetSerieFormato() const = 0;

protected:
    ~VCLectorRegistro() = default;
};
