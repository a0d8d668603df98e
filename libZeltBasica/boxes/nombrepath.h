#pragma once
#include <QString>

// Names that become files and folders.
bool EsNombrePathValido(QString const &szNombre, QString *pszMensaje);
void ValidaNombrePath(QString &szNombre, QChar cReemplazo);
