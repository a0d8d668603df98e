#pragma once
#include "servidorprueba.h"
#include <QSqlQuery>

// Stops the server, changes its database and starts it again.
inline bool Recuerda(ServidorPrueba &servidor, QString const &szSQL)
{
    const auto cierra = qScopeGuard([] { QSqlDatabase::removeDatabase("recuerda"); });
    QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE", "recuerda");
    base.setDatabaseName(servidor.GetSenda("server.db"));
    return servidor.Para() == 0 && base.open() && QSqlQuery(base).exec(szSQL) && servidor.Empieza();
}

// Sets the last use of all sessions back, as if no client had sent anything for nSegundos.
inline bool Enmudece(ServidorPrueba &servidor, int nSegundos)
{
    return Recuerda(servidor, QStringLiteral("UPDATE sesiones SET uso = uso - %1").arg(nSegundos));
}
