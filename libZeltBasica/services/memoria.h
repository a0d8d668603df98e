#pragma once
#include <QtGlobal>

// Physical memory in bytes.
struct tagMEMINFO
{
    quint64 nLibre = 0;
    quint64 nOcupada = 0;
    quint64 nTotal = 0;
};

bool GetMemInfo(tagMEMINFO &info);
int CalculaPorcentajeMemoriaDisponible(tagMEMINFO const &info);
int CalculaPorcentajeMemoriaOcupada(tagMEMINFO const &info);

// Return -1 if the system's counters can't be read.
int GetPorcentajeMemoriaDisponible();
int GetPorcentajeMemoriaOcupada();
qint64 GetSizeMemoriaLibre();
qint64 GetSizeMemoriaOcupada();
qint64 GetSizeMemoriaTotal();

quint32 CalculaCodigoUTL(unsigned int nAlto, unsigned short nBajo, bool bMarca);
bool isGuiThread();                      // false if there is no application object
