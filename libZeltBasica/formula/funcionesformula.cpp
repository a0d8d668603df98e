/*
 * Joins the function tables of the folders into one numbered list and a hash from name to number.
 * Both are built from the syntax texts on first use and then stay unchanged, so lookups need no
 * lock. The random generator is separate shared state behind a mutex.
 */
#include "funcionesformula.h"
#include <QCoreApplication>
#include <QHash>
#include <mutex>
#include <random>

// Moving a folder or adding a row renumbers the functions after it. A missing entry would be a
// null pointer, which Indice dereferences.
VCCarpetaFunciones const *const apCarpetasFunciones[NumeroCarpetasFunciones] = {
    &FuncionesTextos, &FuncionesPalabras, &FuncionesAlfabetos, &FuncionesCodificacion, &FuncionesNumeros,
    &FuncionesTrigonometria, &FuncionesEstadistica, &FuncionesFinanzas, &FuncionesFechas, &FuncionesHoras,
    &FuncionesTiempos, &FuncionesConversion, &FuncionesLogica, &FuncionesColores, &FuncionesSistema,
    &FuncionesSendas, &FuncionesVariables
};

namespace {

struct Indice
{
    QVector<VCFuncionFormula> funciones;
    QHash<QString, int> numeros;

    Indice()
    {
        for (VCCarpetaFunciones const *pCarpeta : apCarpetasFunciones) {
            for (int i = 0; i < pCarpeta->nFilas; i++) {
                VCFuncionFormula funcion {&pCarpeta->aFilas[i], QString(), 0, 0};
                const QString szSintaxis = QString::fromUtf8(funcion.pFila->szSintaxis);
                const int nAbre = szSintaxis.indexOf(QLatin1Char('('));
                funcion.szNombre = szSintaxis.left(nAbre);
                const QString szParametros = szSintaxis.mid(nAbre + 1, szSintaxis.size() - nAbre - 2);
                // "round(número, [decimales])" gives a minimum of 1 and a maximum of 2. "[...]"
                // must come last, since adding 1 to INT_MAX would overflow.
                for (QString const &szParametro : szParametros.split(QLatin1String(", "), Qt::SkipEmptyParts)) {
                    funcion.nMinimo += !szParametro.startsWith(QLatin1Char('['));
                    funcion.nMaximo = szParametro == QLatin1String("[...]") ? INT_MAX : funcion.nMaximo + 1;
                }
                // Must precede append(), while size() is still the new function's number.
                numeros.insert(funcion.szNombre, funciones.size());
                funciones.append(funcion);
            }
        }
    }
};

Indice const &GetIndice()
{
    static const Indice indice;
    return indice;
}

std::mutex s_mutexAzar;              // guards s_azar
std::mt19937 s_azar;

}

int GetNumeroFunciones()
{
    return GetIndice().funciones.size();
}

// nFuncion must be from 0 to GetNumeroFunciones() - 1, so check for the -1 of
// BuscaFuncionFormula() first.
VCFuncionFormula const &FuncionFormula(int nFuncion)
{
    return GetIndice().funciones.at(nFuncion);
}

int BuscaFuncionFormula(QString const &szNombre)
{
    return GetIndice().numeros.value(szNombre, -1);
}

quint32 AzarFormula()
{
    const std::lock_guard<std::mutex> cierre(s_mutexAzar);
    return quint32(s_azar());
}

void SiembraAzarFormula(quint32 nSemilla)
{
    const std::lock_guard<std::mutex> cierre(s_mutexAzar);
    s_azar.seed(nSemilla);
}
