#pragma once
#include "vcdecimal.h"
#include "model/vcobjeto.h"
#include <QDateTime>
#include <QMetaType>

class QVariant;

// A value in formulas, processes and records: a number, a text, a date, a time or a date with time. m_nTipo says which
// member contains it. Getters for another kind can store converted values in the other members.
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
    VCDato(T *) = delete;                       // a pointer, such as "text", would convert to bool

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

    // Return the value, converted if it has another kind. The non-const ones also store the converted
    // value in its member, but don't change m_nTipo.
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
    void SetValorOnly(VCDato const &otro);      // converts the value to this object's kind
    bool IsEmpty() const;
    void Reset();
    void ResetTo(int nTipo);                    // the empty value of that kind

    // The kind of the left operand decides what an operator does. On a date with time +=
    // adds seconds, but -=, ++ and -- use days.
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

    bool LoadBinary(QDataStream &flujo) override;       // always returns true: check the stream for errors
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

// Reads hour[:minute[:second[:millisecond]]]. Returns a null time if a part is no number or out of range.
QTime StringToTime(QString const &szTexto);

// Conversions between the kinds. The formula interpreter uses them for its own values, too.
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
