#pragma once
#include <QString>

// Check and correct a name that is used for a file or folder.
bool EsNombrePathValido(QString const &szNombre, QString *pszMensaje);
void ValidaNombrePath(QString &szNombre, QChar cReemplazo);
