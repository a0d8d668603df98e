#pragma once
#include <QTextDocument>

// QTextDocument opens the files that its text names, and reading a device or a pipe may never end. This class skips those,
// and reads pictures with the limits of LeeDibujo().
class VCDocumentoRico : public QTextDocument
{
public:
    using QTextDocument::QTextDocument;

protected:
    QVariant loadResource(int nTipo, QUrl const &url) override;
};

// Returns a text to be pasted, with its picture files embedded: a word processor deletes these files when it ends.
QString ConSusDibujos(QString const &szHtml);

// True: the rich text names a device or a pipe. Check texts for labels, message boxes and tips: Qt would
// open it, as they don't use VCDocumentoRico.
bool NombraDispositivos(QString const &szHtml);

// Returns the text so that message boxes and tips show it literally. For texts from records and users: Qt may
// take what stands between < and > for a tag.
QString TalCual(QString const &szTexto);

// For tips with a text that an application has composed: keeps its tags, unless they name a device or a pipe.
inline QString Compuesto(QString const &szTexto) { return NombraDispositivos(szTexto) ? TalCual(szTexto) : szTexto; }
