#pragma once
#include <QImage>

// Pictures from records, files and peers, upright as they were taken. A few bytes may ask for gigabytes: what has more points
// than any screen or sheet shows is read smaller, or not at all where only the whole can be read.
QImage LeeDibujo(QByteArray const &datos, char const *pszFormato = nullptr);
QImage LeeFicheroDibujo(QString const &szSenda, char const *pszFormato = nullptr);      // of ordinary files: a device may never end

// A drawing as text, if it was compressed; empty when it would be longer than any that is drawn.
QByteArray ExpandeSvg(QByteArray const &datos);
