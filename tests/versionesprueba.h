#pragma once
#include "datosprueba.h"
#include <QtTest/QTest>

// Adds a test row for each version that has files in versiones/. With GUARDA=7.0 in the environment, the
// test first writes the files of that version.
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
