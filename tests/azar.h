#pragma once
#include <QtTest/QTest>
#include <numeric>
#include <random>
#include <vector>

// Tests that work at random. All of them take from the environment
//     SEMILLA=7    the first seed
//     RONDAS=20    how many seeds, one after another
//     VECES=10     that each works ten times as long
// A failure is named after its seed: tst_X::alAzar(SEMILLA=9) comes again with SEMILLA=9 RONDAS=1.
namespace AlAzar {

inline int Ajuste(char const *pszNombre, int nSiNo)
{
    return qEnvironmentVariableIsSet(pszNombre) ? qEnvironmentVariableIntValue(pszNombre) : nSiNo;
}

inline std::vector<quint32> Semillas(int nRondas)
{
    std::vector<quint32> semillas(size_t(Ajuste("RONDAS", nRondas)));
    std::iota(semillas.begin(), semillas.end(), quint32(Ajuste("SEMILLA", 0)));
    return semillas;
}

// The rows of a test whose only column is "semilla".
inline void Rondas(int nRondas)
{
    QTest::addColumn<quint32>("semilla");
    for (const quint32 nSemilla : Semillas(nRondas))
        QTest::addRow("SEMILLA=%u", nSemilla) << nSemilla;
}

inline int Veces(int nVeces) { return nVeces * Ajuste("VECES", 1); }

}
