#pragma once
#include <QtTest/QTest>
#include <numeric>
#include <random>
#include <vector>

// Settings of the random tests, read from environment variables:
//     SEMILLA=7    first seed
//     RONDAS=20    number of seeds
//     VECES=10     ten times as many steps with each seed
// A failed test names its seed: to repeat tst_X::alAzar(SEMILLA=9), run it with SEMILLA=9 RONDAS=1.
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

// Adds a test row for each seed. The test's only column is "semilla".
inline void Rondas(int nRondas)
{
    QTest::addColumn<quint32>("semilla");
    for (const quint32 nSemilla : Semillas(nRondas))
        QTest::addRow("SEMILLA=%u", nSemilla) << nSemilla;
}

inline int Veces(int nVeces) { return nVeces * Ajuste("VECES", 1); }

}
