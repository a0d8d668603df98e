#pragma once
#include <QImage>

// Read pictures from records, files and other machines, and turn photos upright. Pictures of over 50 million pixels are
// reduced. A null image is returned if even that needs too much memory: a few bytes may describe gigabytes.
QImage LeeDibujo(QByteArray const &datos, char const *pszFormato = nullptr);
QImage LeeFicheroDibujo(QString const &szSenda, char const *pszFormato = nullptr);      // null for devices: reading may never end

// Returns the data, expanded if they are compressed with gzip, as SVG drawings may be. Empty if they are damaged or would
// be longer than 64 MB.
QByteArray ExpandeSvg(QByteArray const &datos);
