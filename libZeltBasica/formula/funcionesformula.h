#pragma once
#include "vcvalorformula.h"

class VCCalculador;

// A built-in function: a row of the function tables.
struct VCFilaFuncion
{
    enum EForma : quint8 {
        Normal,
        Reloj, Azar, Usuario, Variables,          // also normal, but the result doesn't depend on the arguments alone
        Si, Elige, Caso, Y, O, PrimeroLleno,      // lazy: compiled to jumps instead of a call
        PonVariable, MideArray, ValorAntiguo      // the first argument is a name, not a value
    };

    char const *szSintaxis;           // inserted by the editor; begins with the name
    char const *szDescripcion;        // translated in the context VCCalculador
    char const *szLee;                // letters of the argument types (vcvalorformula.h); the last one is repeated
    char cDa;
    // Receives converted arguments, without missing optional ones. The result replaces the first argument.
    void (*pFuncion)(VCValorFormula *a, int n, VCCalculador &calculador);
    EForma eForma = Normal;

    bool EsPerezosa() const { return eForma >= Si && eForma <= PrimeroLleno; }
    bool TomaNombre() const { return eForma >= PonVariable; }
};

// A function with its name and its numbers of arguments, which are read from szSintaxis once.
struct VCFuncionFormula
{
    VCFilaFuncion const *pFila;
    QString szNombre;
    int nMinimo, nMaximo;             // number of arguments
    int nLetras = int(qstrlen(pFila->szLee));
    char Lee(int nArgumento) const { return nLetras ? pFila->szLee[qMin(nArgumento, nLetras - 1)] : 'V'; }
};

// A group of functions: a folder in the editor.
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

// The groups in order. A function's number is its place among the functions of all groups.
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

// Maximum length of a padded or repeated text, and of the result of replacing texts.
constexpr int LargoMaximoRelleno = 1000000;
constexpr int LargoMaximoCambio = 100000000;
