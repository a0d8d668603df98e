#include "verdhtmlhighlighter.h"
#include "report/definition/veradizolog.h"

// Returns the position of the first character from `at` on that stops the search, or the end of the text.
template<class Stops>
static int htmlSeek(QString const &text, int at, Stops stops)
{
    return int(std::find_if(text.begin() + at, text.end(), stops) - text.begin());
}

VERDHtmlHighlighter::VERDHtmlHighlighter(QTextDocument *document) : QSyntaxHighlighter(document)
{
}

VERDHtmlHighlighter::~VERDHtmlHighlighter()
{
    qCDebug(veradizoLog, "delete highlighter");
}

void VERDHtmlHighlighter::highlightBlock(QString const &text)
{
    auto state = BlockState(previousBlockState());
    for (int at = 0; at < text.size();)
        state = step(state, text, at);
    setCurrentBlockState(state);
}

VERDHtmlHighlighter::BlockState VERDHtmlHighlighter::step(BlockState state, QString const &text, int &at)
{
    switch (state) {
    case InComment:
        return colorThrough(text, at, "-->", CommentColor) ? InText : state;
    case InDocType:
        return colorThrough(text, at, ">", DocTypeColor) ? InText : state;
    case AtTagStart:
    case InTag:
        at = htmlSeek(text, at, [state](QChar c) { return !c.isSpace() && (state == AtTagStart || c != '/'); });
        if (at == text.size())
            return state;
        if (text.at(at) != '>')
            return state == AtTagStart ? InTagName : InAttributeName;
        ++at;
        return InText;
    case InTagName:
        return stepInTagName(text, at);
    case InAttributeName:
        return stepInAttributeName(text, at);
    case AtAttributeValue:
        return stepAtAttributeValue(text, at);
    case InSingleQuotedValue:
    case InDoubleQuotedValue:
        colorThrough(text, at, state == InSingleQuotedValue ? "'" : "\"", AttributeValueColor);
        return InTag;
    default:
        return stepInText(text, at);
    }
}

VERDHtmlHighlighter::BlockState VERDHtmlHighlighter::stepInText(QString const &text, int &at)
{
    at = htmlSeek(text, at, [](QChar c) { return c == '&' || c == '<'; });
    const QStringRef rest = text.midRef(at);
    if (rest.startsWith(QLatin1String("<!--")))
        return InComment;
    if (rest.startsWith(QLatin1String("<!DOCTYPE"), Qt::CaseInsensitive))
        return InDocType;
    if (rest.startsWith('<'))
        return AtTagStart;
    colorThrough(text, at, ";", EntityColor);
    return InText;
}

VERDHtmlHighlighter::BlockState VERDHtmlHighlighter::stepInTagName(QString const &text, int &at)
{
    const int end = htmlSeek(text, at, [](QChar c) { return c.isSpace() || c == '>'; });
    const bool closes = end < text.size() && text.at(end) == '>';
    colorUpTo(at, closes ? end + 1 : end, TagColor);
    return closes ? InText : end < text.size() ? InTag : InTagName;
}

VERDHtmlHighlighter::BlockState VERDHtmlHighlighter::stepInAttributeName(QString const &text, int &at)
{
    const int end = htmlSeek(text, at, [](QChar c) { return c == '=' || c == '>' || c == '/'; });
    colorUpTo(at, qMin(end + 1, text.size()), AttributeNameColor);
    return end == text.size() ? InAttributeName : text.at(end) == '=' ? AtAttributeValue : InTag;
}

VERDHtmlHighlighter::BlockState VERDHtmlHighlighter::stepAtAttributeValue(QString const &text, int &at)
{
    at = htmlSeek(text, at, [](QChar c) { return !c.isSpace(); });
    if (at == text.size())
        return InTag;
    const QChar first = text.at(at++);
    if (first == '\'')
        return InSingleQuotedValue;
    if (first == '"')
        return InDoubleQuotedValue;
    colorUpTo(at, htmlSeek(text, at, [](QChar c) { return c.isSpace() || c == '>' || c == '/'; }), AttributeValueColor);
    return InTag;
}

bool VERDHtmlHighlighter::colorThrough(QString const &text, int &at, char const *closer, ColorRole role)
{
    const QLatin1String sought(closer);
    const int found = text.indexOf(sought, at);
    colorUpTo(at, found < 0 ? text.size() : found + sought.size(), role);
    return found >= 0;
}

void VERDHtmlHighlighter::colorUpTo(int &at, int end, ColorRole role)
{
    static const QColor colors[] = {{192, 192, 192}, {128, 128, 128}, {136, 18, 128}, {35, 110, 37}, {153, 69, 0}, {36, 36, 170}};
    setFormat(at, end - at, colors[role]);
    at = end;
}
