#include "memoria.h"
#include <QCoreApplication>
#include <QFile>
#include <QThread>
#include <atomic>

static std::atomic<quint64> g_nUltimoTotal {0};

// Returns the value of a line in the system's table ("Name:   12345 kB") in bytes; -1 if the line is missing.
static qint64 LeeContador(QByteArray const &baTabla, QByteArray const &baNombre)
{
    for (QByteArray const &baLinea : baTabla.split('\n')) {
        if (baLinea.startsWith(baNombre))
            return baLinea.mid(baNombre.size()).simplified().split(' ').value(0).toLongLong() * 1024;
    }
    return -1;
}

bool GetMemInfo(tagMEMINFO &info)
{
    info = tagMEMINFO();
    QFile fichero(QStringLiteral("/proc/meminfo"));
    if (!fichero.open(QIODevice::ReadOnly))
        return false;
    const QByteArray baTabla = fichero.readAll();
    const qint64 nTotal = LeeContador(baTabla, "MemTotal:");
    const qint64 nLibre = LeeContador(baTabla, "MemAvailable:");
    if (nTotal <= 0 || nLibre < 0 || nLibre > nTotal)
        return false;
    info.nLibre = quint64(nLibre);
    info.nOcupada = quint64(nTotal - nLibre);
    info.nTotal = quint64(nTotal);
    g_nUltimoTotal = info.nTotal;
    return true;
}

static int Porcentaje(quint64 nParte, quint64 nTotal)
{
    return nTotal == 0 ? 0 : int(double(nParte) * 100 / double(nTotal) + 0.5);
}

int CalculaPorcentajeMemoriaDisponible(tagMEMINFO const &info)
{
    return Porcentaje(info.nLibre, info.nTotal);
}

int CalculaPorcentajeMemoriaOcupada(tagMEMINFO const &info)
{
    return Porcentaje(info.nOcupada, info.nTotal);
}

int GetPorcentajeMemoriaDisponible()
{
    tagMEMINFO info;
    return GetMemInfo(info) ? CalculaPorcentajeMemoriaDisponible(info) : -1;
}

int GetPorcentajeMemoriaOcupada()
{
    tagMEMINFO info;
    return GetMemInfo(info) ? CalculaPorcentajeMemoriaOcupada(info) : -1;
}

qint64 GetSizeMemoriaLibre()
{
    tagMEMINFO info;
    return GetMemInfo(info) ? qint64(info.nLibre) : -1;
}

qint64 GetSizeMemoriaOcupada()
{
    tagMEMINFO info;
    return GetMemInfo(info) ? qint64(info.nOcupada) : -1;
}

qint64 GetSizeMemoriaTotal()
{
    if (const quint64 nTotal = g_nUltimoTotal)
        return qint64(nTotal);
    tagMEMINFO info;
    return GetMemInfo(info) ? qint64(info.nTotal) : -1;
}

quint32 CalculaCodigoUTL(unsigned int nAlto, unsigned short nBajo, bool bMarca)
{
    return (quint32(nAlto) << 16 | nBajo) ^ (bMarca ? 0x80000000u : 0u);
}

bool isGuiThread()
{
    return qApp && QThread::currentThread() == qApp->thread();
}
