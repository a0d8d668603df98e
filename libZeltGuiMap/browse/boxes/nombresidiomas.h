#pragma once
#include <QLocale>

// In the language in use: Qt knows them in English.
QString NombreIdioma(QLocale::Language eIdioma);
QString NombrePais(QLocale::Country ePais);
