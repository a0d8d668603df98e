#pragma once
#include <QChar>

// True only for 0 to 9, not for digits of other scripts: barcodes can't encode those.
inline bool EsDigito(QChar c)
{
    return c >= QLatin1Char('0') && c <= QLatin1Char('9');
}
