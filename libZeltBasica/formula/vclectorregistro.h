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

// What a calculator asks of the record it is bound to. Fields go by their place in the table.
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

    // The short way for the millions of reads of a list: the value as it is stored, without a VCDato and without calling
    // anything. False for fields that are computed, linked or kept elsewhere, which then go through GetCampo.
    virtual bool LeeCampo(int nCampo, VCValorFormula &valor) const = 0;
    // The same for a field that holds a number; false for the others.
    virtual bool LeeNumero(int nCampo, VCDecimal &nValor) const;
    // A stored text against another: below 0, 0, above 0, by character codes. False for what is no stored text.
    virtual bool ComparaTexto(int nCampo, QString const &sz, int &nOrden) const;
    // Another number whenever the fields of the table may have moved; a formula remembers their places under it.
    virtual quint32 GetSerieFormato() const = 0;

protected:
    ~VCLectorRegistro() = default;
};
