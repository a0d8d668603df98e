#pragma once
#include <QTextDocument>

// Rich text opens the files that it names, and a device or a pipe never ends. This one reads only ordinary files, and pictures
// as LeeDibujo() does.
class VCDocumentoRico : public QTextDocument
{
public:
    using QTextDocument::QTextDocument;

protected:
    QVariant loadResource(int nTipo, QUrl const &url) override;
};

// A text to be pasted, with its pictures in place of the files that it names: word processors delete these.
QString ConSusDibujos(QString const &szHtml);

// For labels, boxes and tips, which have documents of their own.
bool NombraDispositivos(QString const &szHtml);

// A record's text, or one that somebody has typed, for boxes and tips, where Qt would take what stands between < and > for a tag.
QString TalCual(QString const &szTexto);

// For tips, from a text that an application has composed: its tags stay.
inline QString Compuesto(QString const &szTexto) { return NombraDispositivos(szTexto) ? TalCual(szTexto) : szTexto; }
