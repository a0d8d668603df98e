#pragma once
#include "ui_verdtextpropdialog.h"
#include "verditemdialog.h"

class VERadizoHttpClient;
class VERadizoTextItem;

// Dialog of texts. It has a rich text view and an HTML view. Each view is updated only if the other was edited,
// so HTML is stored as the user has typed it.
class VERDTextPropDialog : public VERDItemDialog, private Ui::VERDTextPropDialogUI
{
    Q_OBJECT
public:
    VERDTextPropDialog(VERadizoItem *item, VERDDocument *document);

    void setDefaultFont(QFont const &font);             // does nothing if there is a text

public slots:
    void textBold();
    void textItalic();
    void textUnderline();
    void textFamily(QString const &f);
    void textSize(QString const &p);
    void textColor();
    void textAlign();
    void currentCharFormatChanged(QTextCharFormat const &format);
    void textEditChanged() { m_richTextEdited = true; }
    void htmlEditChanged() { m_sourceEdited = true; }
    void tabChanged(int index);
    void cbAutoHeightChanged(int state);
    void cbPlainTextChanged(int state);
    void cbMarkdownChanged(int state);
    void sourceTypeChanged(int type);
    void selectFile();
    void loadContent();
    void httpFinished();

private:
    void keyPressEvent(QKeyEvent *event) override;
    VERadizoTextItem *textItem() const;
    void setupToolBar();
    void bindOptions();
    bool readSource();                                  // false: the file can't be read
    void showContent(QString const &content);
    QString source() const;
    QString generatedSource() const;                    // HTML of the rich text view
    std::array<std::pair<QToolButton *, Qt::AlignmentFlag>, 4> alignmentButtons() const;
    void fontChanged(QFont const &font);
    void colorChanged(QColor const &color);
    void alignmentChanged(Qt::Alignment alignment);
    void mergeFormatOnWordOrSelection(QTextCharFormat const &format, bool turnsOff = false);
    void store() override;

    bool m_sourceEdited = false;                        // since the two views had the same content
    bool m_richTextEdited = false;
    QString m_openingSource;                            // HTML at the start; if it is unchanged, the item keeps its own
    VERadizoHttpClient *m_downloader;
};
