#pragma once
#include "datosprueba.h"
#include <QtTest/QTest>

// A row for each version that has left files in versiones/. Those of GUARDA=7.0 are first written anew.
inline void Versiones()
{
    const QString szGuarda = qEnvironmentVariable("GUARDA");
    QStringList versiones = QDir(DatosPrueba("versiones")).entryList(QDir::Dirs | QDir::NoDotAndDotDot);
    if (!szGuarda.isEmpty() && !versiones.contains(szGuarda) && QDir().mkpath(DatosPrueba("versiones/" + szGuarda)))
        versiones.append(szGuarda);
    QTest::addColumn<QString>("carpeta");
    QTest::addColumn<bool>("guarda");
    for (QString const &szVersion : qAsConst(versiones))
        QTest::newRow(qPrintable(szVersion)) << DatosPrueba("versiones/" + szVersion) + '/' << (szVersion == szGuarda);
}
