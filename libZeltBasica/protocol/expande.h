#pragma once
#include <QByteArray>

// Undoes qCompress() for data from outside. Both lengths are the sender's word: what claims or holds more than nMaximo
// bytes, or doesn't expand to what it claims, is refused.
bool ExpandeKrtl(QByteArray const &comprimidos, QByteArray &datos, quint32 nMaximo = 512u << 20);
