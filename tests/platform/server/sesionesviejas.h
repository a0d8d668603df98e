#pragma once
#include "servidorprueba.h"
#include <QSqlQuery>

// Changes what the server remembers, which begins anew with it.
inline bool Recuerda(ServidorPrueba &servidor, QString const &szSQL)
{
    const auto cierra = qScopeGuard([] { QSqlDatabase::removeDatabase("recuerda"); });
    QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE", "recuerda");
    base.setDatabaseName(servidor.GetSenda("server.db"));
    return servidor.Para() == 0 && base.open() && QSqlQuery(base).exec(szSQL) && servidor.Empieza();
}

// As if no client had been heard for so long.
inline bool Enmudece(ServidorPrueba &servidor, int nSegundos)
{
    return Recuerda(servidor, QStringLiteral("UPDATE sesiones SET uso = uso - %1").arg(nSegundos));
}
