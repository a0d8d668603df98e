#pragma once
#include <QCoreApplication>
#include <QDir>

// Returns the path of a file below tests/. QFINDTESTDATA may find the file in another source tree, where the test was
// first compiled: the compiler's cache is shared.
inline QString DatosPrueba(QString const &szSenda)
{
    return QDir::cleanPath(QCoreApplication::applicationDirPath() + "/../../tests/" + szSenda);
}
