#pragma once
#include "idioma.h"
#include "model/values/vcstringsmapidiomas.h"
#include <QCoreApplication>

// The languages that formulas work and complain in. For this folder alone.

// Of numbers and dates: the user's. An application that lacks it shows its texts in another one.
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

// "name(a, [b])" with its parameters in the language of the interface. cmake/textos.sh finds them in the tables.
QString TraduceSintaxis(char const *szSintaxis);
