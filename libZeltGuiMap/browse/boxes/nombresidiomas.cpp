/*
 * Looks up Qt's English name as the source text in the installed translations; without a
 * translation the English name is returned.
 */
#include "nombresidiomas.h"
#include <QCoreApplication>

QString NombreIdioma(QLocale::Language eIdioma)
{
    return QCoreApplication::translate("QLocale::Language", QLocale::languageToString(eIdioma).toUtf8());
}

QString NombrePais(QLocale::Country ePais)
{
    return QCoreApplication::translate("QLocale::Country", QLocale::countryToString(ePais).toUtf8());
}
