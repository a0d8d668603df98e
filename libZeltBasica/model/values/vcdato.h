#pragma once
#include "vcdecimal.h"
#include "model/vcobjeto.h"
#include <QDateTime>
#include <QMetaType>

class QVariant;

// The typed value of formulas, processes and records: a number, a text, a date, a time or a date-time. Only the member
// that the kind names is the value; the converting readers keep their results in the others.
class VCDato : public VCObjeto
{
public:
    enum ETipo : qint8 { eNumero, eTexto, eFecha, eHora, eTiempo };

    VCDato() = default;
    VCDato(VCDato const &otro);
    VCDato(int nValor) : m_nValor(nValor) {}
    VCDato(unsigned int nValor) : m_nValor(nValor) {}
    VCDato(long long nValor) : m_nValor(nValor) {}
    VCDato(unsigned long long nValor) : m_nValor(nValor) {}
    VCDato(bool bValor) : m_nValor(int(bValor)) {}
    VCDato(VCDecimal nValor) : m_nValor(nValor) {}
    VCDato(QString const &szValor) : m_nTipo(eTexto), m_szTexto(szValor) {}
    VCDato(QDate const &fecha) : m_nTipo(eFecha), m_fecha(fecha) {}
    VCDato(QTime const &hora) : m_nTipo(eHora), m_hora(hora) {}
    VCDato(QDateTime const &tiempo) : m_nTipo(eTiempo), m_tiempo(tiempo) {}
    VCDato(QVariant const &valor);
    template <typename T>
    VCDato(T *) = delete;                       // a pointer, such as a "text", would be taken for a bool

    VCDato &operator=(VCDato const &otro);

    int GetTipo() const { return m_nTipo; }
    void SetValor(VCDecimal nValor);
    void SetValor(int nValor) { SetValor(VCDecimal(nValor)); }
    void SetValor(unsigned int nValor) { SetValor(VCDecimal(nValor)); }
    void SetValor(long long nValor) { SetValor(VCDecimal(nValor)); }
    void SetValor(unsigned long long nValor) { SetValor(VCDecimal(nValor)); }
    void SetTexto(QString const &szTexto);
    void SetFecha(QDate const &fecha);
    void SetHora(QTime const &hora);
    void SetTiempo(QDateTime const &tiempo);

    // Read the value in another kind. Those of a value that may change keep the result in its member; the kind stays.
    VCDecimal &GetValor();
    QString &GetTexto();
    QDate &GetFecha();
    QTime &GetHora();
    QDateTime &GetTiempo();
    VCDecimal GetValor() const;
    QString GetTexto() const;
    QDate GetFecha() const;
    QTime GetHora() const;
    QDateTime GetTiempo() const;
    void GetVariant(QVariant &valor) const;

    void ConvertirAlTipo(int nTipo);
    void SetValorOnly(VCDato const &otro);      // keeps this value's kind
    bool IsEmpty() const;
    void Reset();
    void ResetTo(int nTipo);                    // the empty value of that kind

    // The left operand's kind decides. Date-times move by seconds with +=, by days with -=, ++ and --.
    VCDato &operator++();
    VCDato &operator--();
    VCDato operator++(int);
    VCDato operator--(int);
    VCDato &operator+=(VCDato &otro);
    VCDato &operator-=(VCDato &otro);
    VCDato &operator*=(VCDato &otro);
    VCDato &operator/=(VCDato &otro);
    bool operator==(VCDato &otro);
    bool operator!=(VCDato &otro) { return !(*this == otro); }
    bool operator<(VCDato &otro);
    bool operator>(VCDato &otro);
    bool operator<=(VCDato &otro);
    bool operator>=(VCDato &otro);

    bool LoadBinary(QDataStream &flujo) override;       // always true: callers look at the stream
    void SaveBinary(QDataStream &flujo) const override;

private:
    qint8 m_nTipo = eNumero;
    QString m_szTexto;
    VCDecimal m_nValor;
    QDate m_fecha;
    QTime m_hora;
    QDateTime m_tiempo;
};
Q_DECLARE_METATYPE(VCDato)

QDataStream &operator<<(QDataStream &flujo, VCDato const &dato);
QDataStream &operator>>(QDataStream &flujo, VCDato &dato);

// hour[:minute[:second[:millisecond]]]; a null time when a part is no number or out of range.
QTime StringToTime(QString const &szTexto);

// The conversions between kinds, shared with the formula interpreter's own values.
namespace ConversionDato {
VCDecimal Valor(QDate const &fecha);
VCDecimal Valor(QTime const &hora);
VCDecimal Valor(QDateTime const &tiempo);
QString Texto(QDate const &fecha);
QString Texto(QTime const &hora);
QString Texto(QDateTime const &tiempo);
QDate Fecha(VCDecimal const &nValor);
QDate Fecha(QString const &szTexto);
QTime Hora(VCDecimal const &nValor);
QTime Hora(QString const &szTexto);
QDateTime Tiempo(VCDecimal const &nValor);
QDateTime Tiempo(QString const &szTexto);
}
