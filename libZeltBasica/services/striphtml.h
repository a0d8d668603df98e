#pragma once

class QString;

// Converts HTML to plain text: removes tags, adds line feeds for blocks and decodes character references.
void StripHtml(QString const &szHtml, QString &szTexto);
