/*
 * Edits a text item in two views of the same content, rich text in textEdit and its HTML in
 * htmlEdit, together with the item's source and options. Content arrives through showContent() or
 * readSource(), from the item, a file or a download. Two flags record which view has changed since
 * both matched: tabChanged() converts only a changed view, and store() brings pending rich text
 * into the HTML view before it writes the item. Setting a view from code also raises its flag
 * through textChanged, so code that fills both must clear the flags afterwards. The toolbar
 * formats textEdit and follows its cursor.
 */
#include "verdtextpropdialog.h"
#include "designer/highlighters/verdhtmlhighlighter.h"
#include "designer/highlighters/verdsqltextedit.h"
#include "designer/verdformgeometry.h"
#include "numeros.h"
#include "report/files/veradizohttpclient.h"
#include "report/files/veradizoutils.h"
#include "report/items/veradizotextitem.h"
#include "shell/editors/vctextedit.h"
#include <QColorDialog>
#include <QPushButton>
#include <QRegularExpression>
#include <QShortcut>

// Decides both whether the tabs are enabled and whether store() writes the text to html. For File
// and Url the views are enabled but read-only.
static bool hasEditableContent(int sourceType)
{
    return sourceType == VERadizoItem::Static || sourceType == VERadizoItem::File || sourceType == VERadizoItem::Url;
}

VERDTextPropDialog::VERDTextPropDialog(VERadizoItem *item, VERDDocument *document)
    : VERDItemDialog(item, document), m_downloader(new VERadizoHttpClient(this))
{
    setupUi(this);
    PonDocumentoRico(textEdit);
    textEdit->setFont(textItem()->textData()->font);
    htmlEdit->setFont(VERDSqlTextEdit::codeFont());
    new VERDHtmlHighlighter(htmlEdit->document());
    connect(isPanel->buttonSelect(), &QPushButton::clicked, this, &VERDTextPropDialog::selectFile);
    connect(isPanel->buttonPreview(), &QPushButton::clicked, this, &VERDTextPropDialog::loadContent);
    connect(isPanel, &VERDItemSourcePanel::sourceTypeChanged, this, &VERDTextPropDialog::sourceTypeChanged);
    connect(m_downloader, &VERadizoHttpClient::finished, this, &VERDTextPropDialog::httpFinished);
    // Comes after the connections, so that a source type reported while the panel loads already
    // reaches sourceTypeChanged().
    isPanel->loadItem(item, document);
    printWhenPanel->setOptions(item, document);
    bindOptions();

    VERadizoTextData const &d = *textItem()->textData();
    if (d.sourceType == VERadizoItem::Static) {
        // If the item has no HTML and isn't plain, the item generates the HTML to show.
        showContent(d.html.isEmpty() && !d.plain ? textItem()->toHtml() : d.html);
        (d.plain ? static_cast<QWidget *>(htmlEdit) : textEdit)->setFocus();
    }
    // Read back from the editor instead of copied from d.html, because generated HTML may have
    // been shown. store() compares with this string to find out whether anything has changed.
    m_openingSource = source();
    setupToolBar();
    // Connected after the first content was shown, so opening a static text doesn't count as an
    // edit. readSource() below does run with these connections: on the document tab it marks the
    // rich text as changed, which later carries the content to the HTML view.
    connect(tab, &QTabWidget::currentChanged, this, &VERDTextPropDialog::tabChanged);
    connect(textEdit, &QTextEdit::textChanged, this, &VERDTextPropDialog::textEditChanged);
    connect(htmlEdit, &QPlainTextEdit::textChanged, this, &VERDTextPropDialog::htmlEditChanged);
    if (d.sourceType == VERadizoItem::File || d.sourceType == VERadizoItem::Url)
        readSource();                                   // no message: the file may not exist before the report runs
    VERDFormGeometry::keep(this);
}

VERadizoTextItem *VERDTextPropDialog::textItem() const
{
    // Unchecked cast: the dialog must only be created for a VERadizoTextItem.
    return static_cast<VERadizoTextItem *>(m_item);
}

void VERDTextPropDialog::bindOptions()
{
    VERadizoTextData &d = *textItem()->textData();
    // Connected before cbPlain is bound, so a plain text that bind() checks also selects the HTML
    // tab and disables the document tab.
    connect(cbPlain, &QCheckBox::stateChanged, this, &VERDTextPropDialog::cbPlainTextChanged);
    m_binding.bind(cbAutoHeight, d.autoHeight);
    m_binding.bind(cbFix, d.sizeFix);
    m_binding.bind(cbDefaultFont, d.useFont);
    m_binding.bind(cbTemplate, d.isTemplate);
    m_binding.bind(cbDefault, d.defPosAndSize);
    // Goes through a setter, because the item offers this option by methods and not as a field of
    // the text data.
    m_binding.bind(cbBreakToPage, m_item->isAbleToBreak(), [this](bool on) { m_item->setAbleToBreak(on); });
    m_binding.bind(cbPlain, d.plain);
    bindPins(nullptr, cbPinToRight);
    m_binding.bind(cbMarkdown, d.markdown);
    cbMarkdown->hide();
    // Connected after the boxes are bound: only later changes have side effects on cbFix and
    // cbPlain, while the stored combination is shown as it is.
    connect(cbAutoHeight, &QCheckBox::stateChanged, this, &VERDTextPropDialog::cbAutoHeightChanged);
    connect(cbMarkdown, &QCheckBox::stateChanged, this, &VERDTextPropDialog::cbMarkdownChanged);
}

void VERDTextPropDialog::cbAutoHeightChanged(int state)
{
    // Automatic height excludes cbFix. Unchecking it only enables cbFix again and doesn't restore
    // its earlier state.
    if (state == Qt::Checked)
        cbFix->setChecked(false);
    cbFix->setEnabled(state != Qt::Checked);
}

void VERDTextPropDialog::cbPlainTextChanged(int state)
{
    // Must be read before the tab is switched: setCurrentWidget() changes the current tab, and
    // tabChanged() then resets m_sourceEdited.
    const bool showsText = tab->currentWidget() == tabDocument && !m_sourceEdited;
    if (state == Qt::Checked)
        tab->setCurrentWidget(tabHtml);
    // Replaces the HTML that tabChanged() may just have generated. If the HTML tab was already
    // open, its text stays as typed.
    if (state == Qt::Checked && showsText)
        htmlEdit->setPlainText(textEdit->toPlainText());                // the text that the user has seen, not its HTML
    tab->setTabEnabled(tab->indexOf(tabDocument), state != Qt::Checked);
}

void VERDTextPropDialog::cbMarkdownChanged(int state)
{
    // This also runs cbPlainTextChanged(). Unchecking Markdown leaves the text plain.
    if (state == Qt::Checked)
        cbPlain->setChecked(true);
}

void VERDTextPropDialog::sourceTypeChanged(int type)
{
    // Only if nothing was loaded or typed; otherwise the stored text would overwrite the user's
    // work.
    if (type == VERadizoItem::Static && source().isEmpty() && !m_sourceEdited && !m_richTextEdited) {
        showContent(textItem()->textData()->html);      // the text from before another source type was selected
        m_openingSource = source();
    }
    tab->setEnabled(hasEditableContent(type));
    textEdit->setReadOnly(type != VERadizoItem::Static);                // the report stores only the name of the file or URL
    htmlEdit->setReadOnly(type != VERadizoItem::Static);
}

void VERDTextPropDialog::showContent(QString const &content)
{
    textEdit->setHtml(content);
    htmlEdit->setPlainText(content);
    // Both calls above raise the flags once textChanged is connected. The views match now, so a
    // tab change must not convert anything.
    m_sourceEdited = false;
    m_richTextEdited = false;
}

QString VERDTextPropDialog::source() const
{
    return VERDBinding::shown(htmlEdit).toString();
}

// Returns the HTML of the rich text view. If the item's font is used, removes the font that Qt writes into
// the body: it would override the item's font.
QString VERDTextPropDialog::generatedSource() const
{
    // Matches the style only directly after the tag name, with the space before it: <body
    // style="font-size:9pt"> becomes <body>. Styles of paragraphs and spans remain.
    static const QRegularExpression bodyStyle(QStringLiteral("(?<=<body) style=\"[^\"]*\""));
    return cbDefaultFont->isChecked() ? textEdit->toHtml().remove(bodyStyle) : textEdit->toHtml();
}

void VERDTextPropDialog::tabChanged(int index)
{
    // Example: the user types <b>x</b> in the HTML view, which sets m_sourceEdited. The document
    // tab parses it and both flags are cleared. Back on the HTML tab m_richTextEdited is false, so
    // <b>x</b> is still there and not Qt's longer HTML.
    if (tab->widget(index) == tabHtml && m_richTextEdited)
        htmlEdit->setPlainText(generatedSource());
    else if (tab->widget(index) == tabDocument && m_sourceEdited)
        textEdit->setHtml(source());
    // Cleared after the conversion, since filling the other view has just raised its flag.
    m_sourceEdited = false;
    m_richTextEdited = false;
}

void VERDTextPropDialog::selectFile()
{
    if (isPanel->chooseFile(tr("Select html file"), tr("Text files (*.html *.txt *.xml *.csv)")))
        loadContent();
}

void VERDTextPropDialog::loadContent()
{
    if (!readSource())
        isPanel->tellUnreadable();
}

bool VERDTextPropDialog::readSource()
{
    const VERadizoItem::SourceType type = isPanel->sourceType();
    // Only starts the download. The method returns true before there is any content, which
    // httpFinished() shows later.
    if (type == VERadizoItem::Url)
        m_downloader->downloadContent(isPanel->sourceText());
    if (type != VERadizoItem::Static && type != VERadizoItem::File && type != VERadizoItem::Template)
        return true;
    QString content;
    // With type Static this imports the file: its content becomes the item's own text.
    if (!VERadizoUtils::fileToStringAll(isPanel->sourceText(), content))
        return false;
    // Fills only the visible view. Its textChanged marks it as edited, so the HTML is generated on
    // the next tab change or in store().
    if (tab->currentWidget() == tabDocument)
        textEdit->setHtml(content);
    else
        // Sets both views directly: HTML generated by the rich text view would change plain text.
        showContent(content);
    return true;
}

void VERDTextPropDialog::httpFinished()
{
    showContent(QString::fromUtf8(m_downloader->content()));
}

// Writes the options first: setHtml() depends on the font, and on whether the text is plain.
void VERDTextPropDialog::store()
{
    // source() reads only the HTML view, so edits from the document tab must be there before it is
    // compared and stored.
    if (m_richTextEdited)
        htmlEdit->setPlainText(generatedSource());
    isPanel->storeItem();
    m_binding.apply();
    printWhenPanel->getOptions(m_item);

    VERadizoTextData &d = *textItem()->textData();
    // An unchanged text keeps the stored string exactly. An item with empty html that only showed
    // generated HTML therefore stays empty.
    const QString content = source() == m_openingSource ? d.html : source();
    textItem()->setHtml(content);
    // For other source types d.html keeps its earlier text, which sourceTypeChanged() can show
    // again when Static is selected.
    if (hasEditableContent(d.sourceType))
        d.html = content;
    // Last, because the size is to fit the new text and options.
    if (cbAdjust->isChecked())
        m_item->adjustSize();
}

void VERDTextPropDialog::setupToolBar()
{
    for (int size : QFontDatabase::standardSizes())
        comboSize->addItem(QString::number(size));
    // charFormat() describes the character before the cursor, so the cursor moves past the first
    // letter to get that letter's format.
    QTextCursor firstLetter(textEdit->document());
    firstLetter.movePosition(QTextCursor::NextCharacter);
    currentCharFormatChanged(firstLetter.charFormat());
    alignmentChanged(textEdit->alignment());

    connect(textEdit, &QTextEdit::currentCharFormatChanged, this, &VERDTextPropDialog::currentCharFormatChanged);
    // Alignment belongs to the paragraph, not to the character format, so it is read again
    // whenever the cursor moves.
    connect(textEdit, &QTextEdit::cursorPositionChanged, this, [this] { alignmentChanged(textEdit->alignment()); });
    // Not QToolButton::setShortcut(): it clicks the button with a delay, after the next letters have been typed.
    for (auto const &[button, key] : {std::pair(tbBold, QKeySequence::Bold), {tbItalic, QKeySequence::Italic},
                                      {tbUnderline, QKeySequence::Underline}})
        connect(new QShortcut(key, textEdit, nullptr, nullptr, Qt::WidgetShortcut), &QShortcut::activated, button, &QToolButton::click);
    // clicked() and textActivated() come from the user, not from setChecked() or
    // setCurrentIndex(). With toggled() or currentTextChanged(), showing the format at the cursor
    // would apply it to the text again.
    connect(tbBold, &QToolButton::clicked, this, &VERDTextPropDialog::textBold);
    connect(tbItalic, &QToolButton::clicked, this, &VERDTextPropDialog::textItalic);
    connect(tbUnderline, &QToolButton::clicked, this, &VERDTextPropDialog::textUnderline);
    connect(tbColor, &QToolButton::clicked, this, &VERDTextPropDialog::textColor);
    connect(comboFont, &QComboBox::textActivated, this, &VERDTextPropDialog::textFamily);
    connect(comboSize, &QComboBox::textActivated, this, &VERDTextPropDialog::textSize);
    for (QComboBox *combo : {static_cast<QComboBox *>(comboFont), comboSize}) {
        combo->setFocusPolicy(Qt::ClickFocus);          // editable; a selection sets the focus back to the text
        connect(combo, &QComboBox::textActivated, textEdit, qOverload<>(&QWidget::setFocus));
    }
    for (auto const &[button, flag] : alignmentButtons())
        connect(button, &QToolButton::clicked, this, &VERDTextPropDialog::textAlign);
}

// Ignores Return while the text has the focus. The text handles its own Return. This one has selected a font or
// size, which has set the focus back to the text.
void VERDTextPropDialog::keyPressEvent(QKeyEvent *event)
{
    if (!textEdit->hasFocus() || (event->key() != Qt::Key_Return && event->key() != Qt::Key_Enter))
        VERDItemDialog::keyPressEvent(event);
}

std::array<std::pair<QToolButton *, Qt::AlignmentFlag>, 4> VERDTextPropDialog::alignmentButtons() const
{
    // The one list for connecting, checking and applying the alignments; a new button needs only a
    // row here.
    return {{{tbLeft, Qt::AlignLeft}, {tbCenter, Qt::AlignHCenter}, {tbRight, Qt::AlignRight}, {tbJusti, Qt::AlignJustify}}};
}

void VERDTextPropDialog::fontChanged(QFont const &font)
{
    // QFontInfo gives the family that is really used, which may be a substitute for the requested
    // one.
    comboFont->setCurrentIndex(comboFont->findText(QFontInfo(font).family()));
    // pointSizeF() is -1 for a font whose size was set in pixels; the size box is empty then.
    const QString size = font.pointSizeF() > 0 ? QLocale().toString(font.pointSizeF()) : QString();
    comboSize->setCurrentIndex(comboSize->findText(size));
    comboSize->setEditText(size);                       // also a size that isn't in the list
    tbBold->setChecked(font.bold());
    tbItalic->setChecked(font.italic());
    tbUnderline->setChecked(font.underline());
}

void VERDTextPropDialog::colorChanged(QColor const &color)
{
    QPixmap swatch(16, 16);
    swatch.fill(color);
    tbColor->setIcon(swatch);
}

void VERDTextPropDialog::alignmentChanged(Qt::Alignment alignment)
{
    for (auto const &[button, flag] : alignmentButtons())
        button->setChecked(alignment & flag);
}

void VERDTextPropDialog::currentCharFormatChanged(QTextCharFormat const &format)
{
    // Properties that the format leaves open are filled in from the editor's font.
    fontChanged(format.font().resolve(textEdit->font()));
    colorChanged(format.foreground().color());
}

// Without a selection, changes the word under the cursor. But turning a style off at the end
// of a word only affects what is typed next.
void VERDTextPropDialog::mergeFormatOnWordOrSelection(QTextCharFormat const &format, bool turnsOff)
{
    // This is a copy: selecting a word in it doesn't change the selection that the user sees.
    QTextCursor cursor = textEdit->textCursor();
    if (!cursor.hasSelection()) {
        const int position = cursor.position();
        cursor.select(QTextCursor::WordUnderCursor);
        // Example: in "abc" with the cursor at 3, the word ends at 3, so switching bold off leaves
        // "abc" bold and the next letter is normal. At position 1 the whole word changes.
        if (turnsOff && position == cursor.selectionEnd())
            cursor.clearSelection();
    }
    cursor.mergeCharFormat(format);
    // Sets the format for the next typed letters, which the separate cursor above can't do.
    textEdit->mergeCurrentCharFormat(format);
}

void VERDTextPropDialog::setDefaultFont(QFont const &font)
{
    if (!textEdit->document()->isEmpty())
        return;
    fontChanged(font);
    QTextCharFormat format;
    format.setFont(font);
    mergeFormatOnWordOrSelection(format);
}

void VERDTextPropDialog::textBold()
{
    QTextCharFormat format;
    // The click has already toggled the button, so isChecked() is the wanted state.
    format.setFontWeight(tbBold->isChecked() ? QFont::Bold : QFont::Normal);
    mergeFormatOnWordOrSelection(format, !tbBold->isChecked());
}

void VERDTextPropDialog::textItalic()
{
    QTextCharFormat format;
    format.setFontItalic(tbItalic->isChecked());
    mergeFormatOnWordOrSelection(format, !tbItalic->isChecked());
}

void VERDTextPropDialog::textUnderline()
{
    QTextCharFormat format;
    format.setFontUnderline(tbUnderline->isChecked());
    mergeFormatOnWordOrSelection(format, !tbUnderline->isChecked());
}

void VERDTextPropDialog::textFamily(QString const &f)
{
    QTextCharFormat format;
    format.setFontFamily(f);
    format.setFontFamilies({f});                        // text that was read from HTML has this list, which has priority
    mergeFormatOnWordOrSelection(format);
}

void VERDTextPropDialog::textSize(QString const &p)
{
    double size;
    // The number is read in the same locale in which fontChanged() writes it. size is unset if
    // reading fails, so that check must stay first. Zero, negative and huge sizes leave the text
    // unchanged.
    if (!LeeNumero(p, QLocale(), size) || size <= 0 || size > SHRT_MAX)
        return;
    QTextCharFormat format;
    format.setFontPointSize(size);
    mergeFormatOnWordOrSelection(format);
}

void VERDTextPropDialog::textColor()
{
    const QColor color = QColorDialog::getColor(textEdit->textColor(), this);
    // The colour is invalid if the dialog was cancelled.
    if (!color.isValid())
        return;
    QTextCharFormat format;
    format.setForeground(color);
    mergeFormatOnWordOrSelection(format);
    colorChanged(color);
}

void VERDTextPropDialog::textAlign()
{
    for (auto const &[button, flag] : alignmentButtons()) {
        // The clicked button selects the row, so this slot only sets an alignment when one of
        // these buttons has called it.
        if (button == sender())
            textEdit->setAlignment(flag);
    }
    // setAlignment() doesn't move the cursor, so the buttons are updated here.
    alignmentChanged(textEdit->alignment());
}
