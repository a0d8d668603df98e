#pragma once
#include <QCoreApplication>
#include <QDir>

// A file below tests/. QFINDTESTDATA would look in the tree where the test was compiled first: the compiler's cache is shared.
inline QString DatosPrueba(QString const &szSenda)
{
    return QDir::cleanPath(QCoreApplication::applicationDirPath() + "/../../tests/" + szSenda);
}
