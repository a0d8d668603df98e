#pragma once
#include "idioma.h"
#include "model/values/vcstringsmapidiomas.h"
#include <QCoreApplication>

// The languages of the results and errors of formulas. Only for this folder.

// The user's language, for numbers and dates. The texts of an application that lacks this
// language are in another one: see IdiomaDeTextos().
inline QLocale Idioma()
{
    return IdiomaDelHilo::Get();
}

inline QLocale const &IdiomaDeTextos()
{
    return IdiomaDelHilo::GetTextos(VCStringsMapIdiomas::m_localeCurrent);
}

inline QString Traduce(char const *sz)
{
    return QCoreApplication::translate("VCCalculador", sz);
}

// Translates the parameters in a syntax such as "name(a, [b])". cmake/textos.sh finds their names in the function tables.
QString TraduceSintaxis(char const *szSintaxis);
