#pragma once
#include <QCoreApplication>
#include <QElapsedTimer>
#include <QVector>
#include <algorithm>
#include <cstdio>
#include <ctime>
#include <functional>

// Returns the median of the ratios nuestro / rival. Measures both in turns, because the
// speed of a machine can change for seconds.
inline double MideRazon(std::function<void()> const &nuestro, std::function<void()> const &rival, int nVueltas = 7)
{
    const auto segundos = [](std::function<void()> const &trabajo) {
        QElapsedTimer reloj;
        reloj.start();
        trabajo();
        return double(reloj.nsecsElapsed()) / 1e9;
    };
    QVector<double> razones;
    for (int i = 0; i < nVueltas; i++) {
        const double dNuestro = segundos(nuestro);
        razones.append(dNuestro / segundos(rival));
    }
    std::sort(razones.begin(), razones.end());
    return razones[razones.size() / 2];
}

// Returns processor time, because the machine is shared. Includes the events that trabajo causes.
inline double Milisegundos(std::function<void()> const &trabajo)
{
    const std::clock_t nInicio = std::clock();
    trabajo();
    QCoreApplication::processEvents();
    QCoreApplication::processEvents();
    return 1000.0 * double(std::clock() - nInicio) / CLOCKS_PER_SEC;
}

// Prints a line with the value and its limit.
inline void Muestra(char const *szQue, double dRazon, double dLimite, bool bMinimo = false)
{
    const bool bBien = bMinimo ? dRazon >= dLimite : dRazon <= dLimite;
    std::printf("%-70s %8.3f  (%s %g)%s\n", szQue, dRazon, bMinimo ? "at least" : "at most", dLimite, bBien ? "" : "  MISSED");
    std::fflush(stdout);
}

// Returns the resident memory of the process in bytes.
inline qint64 MemoriaUsada()
{
    long nPaginas = 0, nResidentes = 0;
    if (std::FILE *pFichero = std::fopen("/proc/self/statm", "r")) {
        if (std::fscanf(pFichero, "%ld %ld", &nPaginas, &nResidentes) != 2)
            nResidentes = 0;
        std::fclose(pFichero);
    }
    return qint64(nResidentes) * 4096;
}
