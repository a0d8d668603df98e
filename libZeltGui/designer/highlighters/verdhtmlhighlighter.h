#pragma once
#include <QSyntaxHighlighter>

class VERDHtmlHighlighter : public QSyntaxHighlighter
{
    Q_OBJECT
public:
    explicit VERDHtmlHighlighter(QTextDocument *document);              // owned by the document
    ~VERDHtmlHighlighter() override;

protected:
    void highlightBlock(QString const &text) override;

private:
    enum ColorRole { DocTypeColor, EntityColor, TagColor, CommentColor, AttributeNameColor, AttributeValueColor };
    enum BlockState : int {
        InText = -1, InDocType, InComment, AtTagStart, InTagName, InTag, InAttributeName, InSingleQuotedValue,
        InDoubleQuotedValue, AtAttributeValue
    };

    // Each function reads from `at` on, updates `at`, and returns the next state.
    BlockState step(BlockState state, QString const &text, int &at);
    BlockState stepInText(QString const &text, int &at);
    BlockState stepInTagName(QString const &text, int &at);
    BlockState stepInAttributeName(QString const &text, int &at);
    BlockState stepAtAttributeValue(QString const &text, int &at);
    bool colorThrough(QString const &text, int &at, char const *closer, ColorRole role);     // false: closer not found
    void colorUpTo(int &at, int end, ColorRole role);
};
