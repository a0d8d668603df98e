#pragma once
#include "vcvalorformula.h"

class VCCalculador;

// A built-in function: one row holds all that is known about it.
struct VCFilaFuncion
{
    enum EForma : quint8 {
        Normal,
        Reloj, Azar, Usuario, Variables,          // normal too; what the result depends on besides the arguments
        Si, Elige, Caso, Y, O, PrimeroLleno,      // lazy: jumps in place of a call
        PonVariable, MideArray, ValorAntiguo      // the first argument is a name, not a value
    };

    char const *szSintaxis;           // as the editor inserts it; the name is what stands before "("
    char const *szDescripcion;        // translated in the context VCCalculador
    char const *szLee;                // a letter for each argument (vcvalorformula.h); the last one serves all further ones
    char cDa;
    // Arguments come converted, missing optional ones don't come; the result takes the place of the first.
    void (*pFuncion)(VCValorFormula *a, int n, VCCalculador &calculador);
    EForma eForma = Normal;

    bool EsPerezosa() const { return eForma >= Si && eForma <= PrimeroLleno; }
    bool TomaNombre() const { return eForma >= PonVariable; }
};

// What the table says in words, worked out once.
struct VCFuncionFormula
{
    VCFilaFuncion const *pFila;
    QString szNombre;
    int nMinimo, nMaximo;             // arguments
    int nLetras = int(qstrlen(pFila->szLee));
    char Lee(int nArgumento) const { return nLetras ? pFila->szLee[qMin(nArgumento, nLetras - 1)] : 'V'; }
};

// A family, which is a folder in the editor.
struct VCCarpetaFunciones
{
    template <int N>
    constexpr VCCarpetaFunciones(char const *szNombre, VCFilaFuncion const (&aFilas)[N]) : szNombre(szNombre), aFilas(aFilas), nFilas(N) {}

    char const *szNombre;             // translated in the context VCCalculador
    VCFilaFuncion const *aFilas;
    int nFilas;
};

extern const VCCarpetaFunciones
    FuncionesTextos, FuncionesPalabras, FuncionesAlfabetos, FuncionesCodificacion, FuncionesNumeros,
    FuncionesTrigonometria, FuncionesEstadistica, FuncionesFinanzas, FuncionesFechas, FuncionesHoras,
    FuncionesTiempos, FuncionesConversion, FuncionesLogica, FuncionesColores, FuncionesSistema,
    FuncionesSendas, FuncionesVariables;

// A function's number is its place in all of them, in this order.
constexpr int NumeroCarpetasFunciones = 17;
extern VCCarpetaFunciones const *const apCarpetasFunciones[NumeroCarpetasFunciones];

int GetNumeroFunciones();
VCFuncionFormula const &FuncionFormula(int nFuncion);
int BuscaFuncionFormula(QString const &szNombre);          // -1 when there is none

// A number as users write it in the current language: "1.234,56". False for any other text.
bool LeeNumeroEscrito(QString const &szTexto, VCDecimal &nNumero);

// Random numbers come from one generator for the process.
quint32 AzarFormula();
void SiembraAzarFormula(quint32 nSemilla);

// A limit on texts that functions build.
constexpr int LargoMaximoRelleno = 1000000;
constexpr int LargoMaximoCambio = 100000000;
