#pragma once
#include <QChar>

// Only 0 to 9: barcodes have no bars for the digits of other scripts.
inline bool EsDigito(QChar c)
{
    return c >= QLatin1Char('0') && c <= QLatin1Char('9');
}
