#pragma once
#include "model/values/vcstringsmapidiomas.h"
#include <QCoreApplication>

// The language that formulas work and complain in. For this folder alone.

inline QLocale const &Idioma()
{
    return VCStringsMapIdiomas::m_localeCurrent;
}

inline QString Traduce(char const *sz)
{
    return QCoreApplication::translate("VCCalculador", sz);
}

// "name(a, [b])" with its parameters in the language of the interface. cmake/textos.sh finds them in the tables.
QString TraduceSintaxis(char const *szSintaxis);
