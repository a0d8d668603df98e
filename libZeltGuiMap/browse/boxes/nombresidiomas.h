#pragma once
#include <QLocale>

// Both return names in the user's language. Qt's own functions return English ones.
QString NombreIdioma(QLocale::Language eIdioma);
QString NombrePais(QLocale::Country ePais);
