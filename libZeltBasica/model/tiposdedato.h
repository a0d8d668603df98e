#pragma once
#include "catalogue/mapinfo.h"
#include "formula/vcformula.h"
#include "model/values/vccolor.h"
#include "model/values/vcfont.h"
#include "model/values/vcidentificadorprimario.h"
#include "model/values/vcidentificadorref.h"
#include "model/values/vcidentificadortotal.h"
#include "model/values/vcimagen.h"
#include "model/values/vcstringsmapidiomas.h"
#include <QPair>
#include <QRegion>
#include <QStringList>

using VCListaFormulas = QList<VCFormula>;
using VCListaIdFormulas = QList<QPair<VCIdentificadorPrimario, VCFormula>>;

// The class that stores each type of datum. Lectura is the type that accessors return, Escritura the one that they accept.
// Aparte: a rare or large value, stored behind a pointer that can be null if the value is empty.
template <typename T, typename L, typename E, bool A = false>
struct VCAlmacenDato
{
    using Almacen = T;
    using Lectura = L;
    using Escritura = E;
    static constexpr bool Aparte = A;
};
template <typename T> using VCAlmacenRef = VCAlmacenDato<T, T const &, T const &>;
template <typename T> using VCAlmacenAparte = VCAlmacenDato<T, T const &, T const &, true>;

template <EMITipoDeDato> struct VCTipoDeDato;
template <> struct VCTipoDeDato<EMITipoDeDato::Identificador> : VCAlmacenRef<VCIdentificadorPrimario> {};
template <> struct VCTipoDeDato<EMITipoDeDato::Referencia> : VCAlmacenRef<VCIdentificadorRef> {};
template <> struct VCTipoDeDato<EMITipoDeDato::IdentificadorTotal> : VCAlmacenRef<VCIdentificadorTotal> {};
template <> struct VCTipoDeDato<EMITipoDeDato::TextoIdiomas> : VCAlmacenRef<VCStringsMapIdiomas> {};
template <> struct VCTipoDeDato<EMITipoDeDato::Texto> : VCAlmacenRef<QString> {};
template <> struct VCTipoDeDato<EMITipoDeDato::ListaTextos> : VCAlmacenRef<QStringList> {};
template <> struct VCTipoDeDato<EMITipoDeDato::Formula> : VCAlmacenRef<VCFormula> {};
template <> struct VCTipoDeDato<EMITipoDeDato::ListaFormulas> : VCAlmacenRef<VCListaFormulas> {};
template <> struct VCTipoDeDato<EMITipoDeDato::Logico> : VCAlmacenDato<bool, bool, bool> {};
template <> struct VCTipoDeDato<EMITipoDeDato::Real> : VCAlmacenDato<double, double, double> {};
template <> struct VCTipoDeDato<EMITipoDeDato::Entero8> : VCAlmacenDato<signed char, int, int> {};
template <> struct VCTipoDeDato<EMITipoDeDato::Natural8> : VCAlmacenDato<unsigned char, int, int> {};
template <> struct VCTipoDeDato<EMITipoDeDato::Entero16> : VCAlmacenDato<short, int, int> {};
template <> struct VCTipoDeDato<EMITipoDeDato::Natural16> : VCAlmacenDato<unsigned short, int, int> {};
template <> struct VCTipoDeDato<EMITipoDeDato::Entero32> : VCAlmacenDato<int, int, int> {};
template <> struct VCTipoDeDato<EMITipoDeDato::Natural32> : VCAlmacenDato<unsigned int, unsigned int, unsigned int> {};
template <> struct VCTipoDeDato<EMITipoDeDato::Color> : VCAlmacenAparte<VCColor> {};
template <> struct VCTipoDeDato<EMITipoDeDato::Fuente> : VCAlmacenAparte<VCFont> {};
template <> struct VCTipoDeDato<EMITipoDeDato::Imagen> : VCAlmacenAparte<VCImagen> {};
template <> struct VCTipoDeDato<EMITipoDeDato::Region> : VCAlmacenRef<QRegion> {};
template <> struct VCTipoDeDato<EMITipoDeDato::SegunObjeto> : VCAlmacenRef<QString> {};
template <> struct VCTipoDeDato<EMITipoDeDato::SendaControl> : VCAlmacenRef<QString> {};
template <> struct VCTipoDeDato<EMITipoDeDato::SendaScript> : VCAlmacenRef<QString> {};
template <> struct VCTipoDeDato<EMITipoDeDato::ListaIdFormulas> : VCAlmacenRef<VCListaIdFormulas> {};

template <typename T>
T const &ValorVacio()
{
    static const T vacio;
    return vacio;
}

// Operations on the values of one type of datum, for code that doesn't know their class. pHueco points to the value's slot
// in an object's block of values, pValor to an object of the class above.
struct VCOperacionesDato
{
    void (*Construye)(void *pHueco);
    void (*Destruye)(void *pHueco);
    void *(*Valor)(void *pHueco);                     // creates the value if its pointer is null
    void const *(*ValorConst)(void const *pHueco);
    void (*Compacta)(void *pHueco);                   // deletes a value behind a pointer if it is empty
    void (*Asigna)(void *pValor, void const *pOtro);
    bool (*Igual)(void const *pValor, void const *pOtro);
    void (*Vacia)(void *pHueco);
    void (*Guarda)(QDataStream &, void const *pValor);
    void (*Carga)(QDataStream &, void *pValor);
    QVariant (*Variante)(void const *pValor);
    void *(*Copia)(void const *pValor);               // new copy; null: new empty value. Delete with Libera
    void (*Libera)(void *pValor);
};

// Returns null for a type of datum that stores nothing.
VCOperacionesDato const *OperacionesDato(EMITipoDeDato eDato);

// The type of datum for a class. A QString can also be stored as SegunObjeto, SendaControl and SendaScript.
template <typename T> struct VCDatoDeClase;
#define ZELT_DATO(clase, dato) \
    template <> struct VCDatoDeClase<clase> { static constexpr EMITipoDeDato eDato = EMITipoDeDato::dato; };
ZELT_DATO(VCIdentificadorPrimario, Identificador)
ZELT_DATO(VCIdentificadorRef, Referencia)
ZELT_DATO(VCIdentificadorTotal, IdentificadorTotal)
ZELT_DATO(VCStringsMapIdiomas, TextoIdiomas)
ZELT_DATO(QString, Texto)
ZELT_DATO(QStringList, ListaTextos)
ZELT_DATO(VCFormula, Formula)
ZELT_DATO(VCListaFormulas, ListaFormulas)
ZELT_DATO(VCListaIdFormulas, ListaIdFormulas)
ZELT_DATO(bool, Logico)
ZELT_DATO(double, Real)
ZELT_DATO(signed char, Entero8)
ZELT_DATO(unsigned char, Natural8)
ZELT_DATO(short, Entero16)
ZELT_DATO(unsigned short, Natural16)
ZELT_DATO(int, Entero32)
ZELT_DATO(unsigned int, Natural32)
ZELT_DATO(VCColor, Color)
ZELT_DATO(VCFont, Fuente)
ZELT_DATO(VCImagen, Imagen)
ZELT_DATO(QRegion, Region)
#undef ZELT_DATO
