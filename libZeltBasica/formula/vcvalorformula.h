#pragma once
#include "model/values/vcdato.h"
#include <cstring>
#include <new>

// A value during the evaluation of a formula: like VCDato, but only 24 bytes. The function tables
// (VCFilaFuncion) name the types by letters: N number, E integer, L Boolean, T text, F date, H time, M
// date-time, D date or date-time, K time or date-time, V any.
class VCValorFormula
{
public:
    VCValorFormula() : m_nTipo(VCDato::eNumero) { new (&m_n) VCDecimal(); }
    VCValorFormula(VCDecimal const &n) : m_nTipo(VCDato::eNumero) { new (&m_n) VCDecimal(n); }
    VCValorFormula(int n) : m_nTipo(VCDato::eNumero) { new (&m_n) VCDecimal(n); }
    VCValorFormula(bool b) : m_nTipo(VCDato::eNumero) { new (&m_n) VCDecimal(int(b)); }
    VCValorFormula(QString const &sz) : m_nTipo(VCDato::eTexto) { new (&m_t) QString(sz); }
    VCValorFormula(QString &&sz) : m_nTipo(VCDato::eTexto) { new (&m_t) QString(std::move(sz)); }
    VCValorFormula(QDate const &fecha) : m_nTipo(VCDato::eFecha) { new (&m_f) QDate(fecha); }
    VCValorFormula(QTime const &hora) : m_nTipo(VCDato::eHora) { new (&m_h) QTime(hora); }
    VCValorFormula(QDateTime const &tiempo) : m_nTipo(VCDato::eTiempo) { new (&m_m) QDateTime(tiempo); }
    explicit VCValorFormula(VCDato const &dato);
    template <typename T>
    VCValorFormula(T *) = delete;
    VCValorFormula(VCValorFormula const &otro);
    VCValorFormula(VCValorFormula &&otro) noexcept { Roba(otro); }
    ~VCValorFormula() { Suelta(); }
    VCValorFormula &operator=(VCValorFormula const &otro) { return *this = VCValorFormula(otro); }
    VCValorFormula &operator=(VCValorFormula &&otro) noexcept
    {
        if (this != &otro) {
            Suelta();
            Roba(otro);
        }
        return *this;
    }

    // Return the empty value of a type, which is given by its letter or by its number in VCDato.
    static VCValorFormula Vacio(char cLetra);
    static VCValorFormula VacioDeTipo(int nTipo);

    int GetTipo() const { return m_nTipo; }
    VCDato GetDato() const;

    // Direct access without conversion: the value must have the type of the function.
    VCDecimal const &N() const { return m_n; }
    int E() const { return m_n.toInt32(); }
    bool L() const { return !m_n.IsZero(); }
    QString const &T() const { return m_t; }
    QString &T() { return m_t; }
    QDate const &F() const { return m_f; }
    QTime const &H() const { return m_h; }
    QDateTime const &M() const { return m_m; }

    // These accept a value of any type, and convert it by the rules of VCDato.
    VCDecimal GetValor() const;
    QString GetTexto() const;
    QDate GetFecha() const;
    QTime GetHora() const;
    QDateTime GetTiempo() const;
    bool EsCierto() const { return m_nTipo == VCDato::eNumero ? !m_n.IsZero() : !GetValor().IsZero(); }
    bool IsEmpty() const;
    void Convierte(char cLetra);        // V leaves the value unchanged

    // Applies operator 0 to 8 (VCPasoFormula::Suma to Menor) to this value. Numeric
    // results are normalized (VCDecimal::Ordenado).
    void Opera(int nOperador, VCValorFormula const &otro);
    void Ordena()
    {
        if (m_nTipo == VCDato::eNumero)
            m_n = m_n.Ordenado();
    }

    // Replaces the value by a mark: no case of a choice matched, so its result will be an
    // empty value (VCPasoFormula::SinCaso).
    void Marca()
    {
        *this = VCValorFormula();
        m_nTipo = eMarca;
    }
    bool EsMarca() const { return m_nTipo == eMarca; }

    // Work like the operators of VCDato: the type of this value decides what is done.
    void Suma(VCValorFormula const &otro);
    void Resta(VCValorFormula const &otro);
    bool Igual(VCValorFormula const &otro) const;
    bool Menor(VCValorFormula const &otro) const;
    bool Mayor(VCValorFormula const &otro) const;
    bool MenorOIgual(VCValorFormula const &otro) const;
    bool MayorOIgual(VCValorFormula const &otro) const;

private:
    static constexpr qint8 eMarca = 127;

    // Moves the bytes of the other value: this is safe for all types of the union.
    void Roba(VCValorFormula &otro)
    {
        memcpy(static_cast<void *>(this), &otro, sizeof *this);
        otro.m_nTipo = VCDato::eNumero;
    }
    void Suelta()
    {
        if (m_nTipo == VCDato::eTexto)
            m_t.~QString();
        else if (m_nTipo == VCDato::eTiempo)
            m_m.~QDateTime();
    }

    union {
        VCDecimal m_n;
        QString m_t;
        QDate m_f;
        QTime m_h;
        QDateTime m_m;
    };
    qint8 m_nTipo;
};
static_assert(sizeof(VCValorFormula) == 24, "three words");
Q_DECLARE_TYPEINFO(VCValorFormula, Q_MOVABLE_TYPE);
