#pragma once

class QString;

// The plain text of a piece of HTML: no markup, line feeds for blocks, character references decoded.
void StripHtml(QString const &szHtml, QString &szTexto);
