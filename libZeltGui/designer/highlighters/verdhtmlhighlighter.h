#pragma once
#include <QSyntaxHighlighter>

class VERDHtmlHighlighter : public QSyntaxHighlighter
{
    Q_OBJECT
public:
    explicit VERDHtmlHighlighter(QTextDocument *document);              // which owns it
    ~VERDHtmlHighlighter() override;

protected:
    void highlightBlock(QString const &text) override;

private:
    enum ColorRole { DocTypeColor, EntityColor, TagColor, CommentColor, AttributeNameColor, AttributeValueColor };
    enum BlockState : int {
        InText = -1, InDocType, InComment, AtTagStart, InTagName, InTag, InAttributeName, InSingleQuotedValue,
        InDoubleQuotedValue, AtAttributeValue
    };

    // Each step goes on from `at`, moves it, and answers the next state.
    BlockState step(BlockState state, QString const &text, int &at);
    BlockState stepInText(QString const &text, int &at);
    BlockState stepInTagName(QString const &text, int &at);
    BlockState stepInAttributeName(QString const &text, int &at);
    BlockState stepAtAttributeValue(QString const &text, int &at);
    bool colorThrough(QString const &text, int &at, char const *closer, ColorRole role);     // false: to the end of the block
    void colorUpTo(int &at, int end, ColorRole role);
};
