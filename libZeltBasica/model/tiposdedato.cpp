#include "tiposdedato.h"
#include "flujo.h"
#include <QVariant>
#include <new>

static QVariant Variante(VCIdentificadorPrimario const &valor) { return valor.GetTexto(); }
static QVariant Variante(VCIdentificadorRef const &valor) { return valor.GetTexto(); }
static QVariant Variante(VCStringsMapIdiomas const &valor) { return valor.GetCurrentString(true); }
static QVariant Variante(VCFormula const &valor) { return valor.GetFormula(); }
static QVariant Variante(VCColor const &valor) { return valor.getColor(QPalette::Active); }
static QVariant Variante(VCFont const &valor) { return valor.getFont(); }
static QVariant Variante(VCImagen const &valor) { return valor.GetImage(); }
static QVariant Variante(unsigned int valor) { return valor; }
static QVariant Variante(bool valor) { return valor; }
static QVariant Variante(double valor) { return valor; }
static QVariant Variante(int valor) { return valor; }
static QVariant Variante(QString const &valor) { return valor; }
static QVariant Variante(QStringList const &valor) { return valor; }
static QVariant Variante(QRegion const &valor) { return valor; }

static QVariant Variante(VCIdentificadorTotal const &valor)
{
    QString szCompuesto;
    valor.GetIDCompuesto(szCompuesto);
    return szCompuesto;
}

static QVariant Variante(VCListaFormulas const &valor)
{
    QStringList textos;
    for (VCFormula const &formula : valor)
        textos.append(formula.GetFormula());
    return textos;
}

static QVariant Variante(VCListaIdFormulas const &valor)
{
    QVariantList pares;
    for (auto const &par : valor)
        pares.append(QStringList {par.first.GetTexto(), par.second.GetFormula()});
    return pares;
}

template <typename T>
static bool Iguales(T const &valor, T const &otro)
{
    return valor == otro;
}

static bool Iguales(VCImagen const &valor, VCImagen const &otro)
{
    return valor.GetImage() == otro.GetImage();
}

template <typename T>
static void Vacia(T &valor)
{
    valor = T();
}

static void Vacia(VCIdentificadorTotal &valor)        // the kind stays
{
    valor.SetID(QByteArray());
}

template <typename T>
static void Lee(QDataStream &flujo, T &valor)
{
    flujo >> valor;
}

static void Lee(QDataStream &flujo, QStringList &valor) { LeeLista(flujo, valor); }
static void Lee(QDataStream &flujo, VCListaFormulas &valor) { LeeLista(flujo, valor); }
static void Lee(QDataStream &flujo, VCListaIdFormulas &valor) { LeeLista(flujo, valor); }
static void Lee(QDataStream &flujo, signed char &valor) { qint8 n = 0; flujo >> n; valor = n; }

template <typename T>
static void Escribe(QDataStream &flujo, T const &valor)
{
    flujo << valor;
}

static void Escribe(QDataStream &flujo, signed char valor) { flujo << qint8(valor); }

namespace {
template <EMITipoDeDato Dato>
struct VCOperaciones
{
    using T = typename VCTipoDeDato<Dato>::Almacen;
    static constexpr bool Aparte = VCTipoDeDato<Dato>::Aparte;
    static_assert((Aparte ? sizeof(T *) : sizeof(T)) == anLongitudTipoDeDato[int(Dato)], "the place is as long as its value");

    static T *&Puntero(void *pHueco) { return *static_cast<T **>(pHueco); }

    static void Construye(void *pHueco)
    {
        if constexpr (Aparte)
            Puntero(pHueco) = nullptr;
        else
            new (pHueco) T();
    }
    static void Destruye(void *pHueco)
    {
        if constexpr (Aparte)
            delete Puntero(pHueco);
        else
            static_cast<T *>(pHueco)->~T();
    }
    static void *Valor(void *pHueco)
    {
        if constexpr (Aparte) {
            if (!Puntero(pHueco))
                Puntero(pHueco) = new T();
            return Puntero(pHueco);
        } else {
            return pHueco;
        }
    }
    static void const *ValorConst(void const *pHueco)
    {
        if constexpr (Aparte) {
            T const *pValor = *static_cast<T *const *>(pHueco);
            return pValor ? pValor : &ValorVacio<T>();
        } else {
            return pHueco;
        }
    }
    static void Compacta(void *pHueco)
    {
        if constexpr (Aparte) {
            if (Puntero(pHueco) && Igual(Puntero(pHueco), &ValorVacio<T>()))
                Vacia(pHueco);
        }
    }
    static void Asigna(void *pValor, void const *pOtro)
    {
        *static_cast<T *>(pValor) = *static_cast<T const *>(pOtro);
    }
    static bool Igual(void const *pValor, void const *pOtro)
    {
        return Iguales(*static_cast<T const *>(pValor), *static_cast<T const *>(pOtro));
    }
    static void Vacia(void *pHueco)
    {
        if constexpr (Aparte) {
            delete Puntero(pHueco);
            Puntero(pHueco) = nullptr;
        } else {
            ::Vacia(*static_cast<T *>(pHueco));
        }
    }
    static void Guarda(QDataStream &flujo, void const *pValor) { Escribe(flujo, *static_cast<T const *>(pValor)); }
    static void Carga(QDataStream &flujo, void *pValor) { Lee(flujo, *static_cast<T *>(pValor)); }
    static QVariant Variante(void const *pValor) { return ::Variante(*static_cast<T const *>(pValor)); }
    static void *Copia(void const *pValor) { return pValor ? new T(*static_cast<T const *>(pValor)) : new T(); }
    static void Libera(void *pValor) { delete static_cast<T *>(pValor); }
};
}

template <EMITipoDeDato Dato>
constexpr VCOperacionesDato OperacionesDe()
{
    using O = VCOperaciones<Dato>;
    return {O::Construye, O::Destruye, O::Valor, O::ValorConst, O::Compacta, O::Asigna, O::Igual, O::Vacia,
            O::Guarda, O::Carga, O::Variante, O::Copia, O::Libera};
}

static constexpr VCOperacionesDato aOperaciones[NumeroTiposDeDato] = {
    OperacionesDe<EMITipoDeDato::Identificador>(),
    OperacionesDe<EMITipoDeDato::Referencia>(),
    OperacionesDe<EMITipoDeDato::IdentificadorTotal>(),
    OperacionesDe<EMITipoDeDato::TextoIdiomas>(),
    OperacionesDe<EMITipoDeDato::Texto>(),
    OperacionesDe<EMITipoDeDato::ListaTextos>(),
    OperacionesDe<EMITipoDeDato::Formula>(),
    OperacionesDe<EMITipoDeDato::ListaFormulas>(),
    OperacionesDe<EMITipoDeDato::Logico>(),
    OperacionesDe<EMITipoDeDato::Real>(),
    OperacionesDe<EMITipoDeDato::Entero8>(),
    OperacionesDe<EMITipoDeDato::Natural8>(),
    OperacionesDe<EMITipoDeDato::Entero16>(),
    OperacionesDe<EMITipoDeDato::Natural16>(),
    OperacionesDe<EMITipoDeDato::Entero32>(),
    OperacionesDe<EMITipoDeDato::Natural32>(),
    {},
    {},
    OperacionesDe<EMITipoDeDato::Color>(),
    OperacionesDe<EMITipoDeDato::Fuente>(),
    OperacionesDe<EMITipoDeDato::Imagen>(),
    OperacionesDe<EMITipoDeDato::Region>(),
    OperacionesDe<EMITipoDeDato::SegunObjeto>(),
    OperacionesDe<EMITipoDeDato::SendaControl>(),
    OperacionesDe<EMITipoDeDato::SendaScript>(),
    OperacionesDe<EMITipoDeDato::ListaIdFormulas>(),
};

VCOperacionesDato const *OperacionesDato(EMITipoDeDato eDato)
{
    const int n = int(eDato);
    return n >= 0 && n < NumeroTiposDeDato && aOperaciones[n].Construye ? &aOperaciones[n] : nullptr;
}
