#include "funcionesformula.h"
#include <QCoreApplication>
#include <QHash>
#include <mutex>
#include <random>

#define CARPETA(nombre, filas) {nombre, filas, int(std::size(filas))}
const VCCarpetaFunciones aCarpetasFunciones[] = {
    CARPETA(QT_TRANSLATE_NOOP("VCCalculador", "Textos"), aFuncionesTextos),
    CARPETA(QT_TRANSLATE_NOOP("VCCalculador", "Palabras"), aFuncionesPalabras),
    CARPETA(QT_TRANSLATE_NOOP("VCCalculador", "Juegos de caracteres"), aFuncionesAlfabetos),
    CARPETA(QT_TRANSLATE_NOOP("VCCalculador", "Codificación"), aFuncionesCodificacion),
    CARPETA(QT_TRANSLATE_NOOP("VCCalculador", "Números"), aFuncionesNumeros),
    CARPETA(QT_TRANSLATE_NOOP("VCCalculador", "Trigonometría"), aFuncionesTrigonometria),
    CARPETA(QT_TRANSLATE_NOOP("VCCalculador", "Estadística"), aFuncionesEstadistica),
    CARPETA(QT_TRANSLATE_NOOP("VCCalculador", "Finanzas"), aFuncionesFinanzas),
    CARPETA(QT_TRANSLATE_NOOP("VCCalculador", "Fechas"), aFuncionesFechas),
    CARPETA(QT_TRANSLATE_NOOP("VCCalculador", "Horas"), aFuncionesHoras),
    CARPETA(QT_TRANSLATE_NOOP("VCCalculador", "Fecha y hora"), aFuncionesTiempos),
    CARPETA(QT_TRANSLATE_NOOP("VCCalculador", "Conversión"), aFuncionesConversion),
    CARPETA(QT_TRANSLATE_NOOP("VCCalculador", "Lógica"), aFuncionesLogica),
    CARPETA(QT_TRANSLATE_NOOP("VCCalculador", "Colores"), aFuncionesColores),
    CARPETA(QT_TRANSLATE_NOOP("VCCalculador", "Sistema"), aFuncionesSistema),
    CARPETA(QT_TRANSLATE_NOOP("VCCalculador", "Sendas"), aFuncionesSendas),
    CARPETA(QT_TRANSLATE_NOOP("VCCalculador", "Variables y campos"), aFuncionesVariables),
};

namespace {

struct Indice
{
    QVector<VCFuncionFormula> funciones;
    QHash<QString, int> numeros;

    Indice()
    {
        for (VCCarpetaFunciones const &carpeta : aCarpetasFunciones) {
            for (int i = 0; i < carpeta.nFilas; i++) {
                VCFuncionFormula funcion {&carpeta.aFilas[i], QString(), 0, 0};
                const QString szSintaxis = QString::fromUtf8(funcion.pFila->szSintaxis);
                const int nAbre = szSintaxis.indexOf(QLatin1Char('('));
                funcion.szNombre = szSintaxis.left(nAbre);
                const QString szParametros = szSintaxis.mid(nAbre + 1, szSintaxis.size() - nAbre - 2);
                for (QString const &szParametro : szParametros.split(QLatin1String(", "), Qt::SkipEmptyParts)) {
                    funcion.nMinimo += !szParametro.startsWith(QLatin1Char('['));
                    funcion.nMaximo = szParametro == QLatin1String("[...]") ? INT_MAX : funcion.nMaximo + 1;
                }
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
