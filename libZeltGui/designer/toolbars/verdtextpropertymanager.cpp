/*
 * Keeps a current font, colour and alignment, shows them in actions shared by the menu and the
 * toolbar, and writes the user's changes to labels and texts. applyChangesToManager() loads an
 * item through the ...Changed() functions; the slots store an edit and call applyChanges(), with
 * applyChangesToItem() writing to an item. The actions report through triggered() and the combos
 * through textActivated(), which code that sets their state doesn't emit, so loading an item
 * doesn't edit it. Labels take single properties, while texts take the font and colour as a whole.
 */
#include "verdtextpropertymanager.h"
#include "campotecleado.h"
#include "designer/verddocument.h"
#include "designer/verdmainwindow.h"
#include "numeros.h"
#include "report/definition/veradizodef.h"
#include "report/items/veradizolabelitem.h"
#include "report/items/veradizotextitem.h"
#include "verdswatch.h"
#include <QApplication>
#include <QColorDialog>
#include <QFontComboBox>
#include <QMenu>
#include <QToolBar>

VERDTextPropertyManager::VERDTextPropertyManager(VERDMainWindow *mainWindow)
    : VERDPropertyManager(mainWindow), m_horizontal(new QActionGroup(this)), m_vertical(new QActionGroup(this))
{
    using Manager = VERDTextPropertyManager;
    m_bold = addStyle("textbold", tr("&Bold"), Qt::Key_B, &QFont::setBold, &Manager::textBold);
    m_italic = addStyle("textitalic", tr("&Italic"), Qt::Key_I, &QFont::setItalic, &Manager::textItalic);
    m_underline = addStyle("textunderline", tr("&Underline"), Qt::Key_U, &QFont::setUnderline, &Manager::textUnderline);
    // Left and Top must stay the first of their groups, because alignmentChanged() falls back to
    // the first action. A QActionGroup is exclusive by default, so one action per group is
    // checked.
    addAlignment(Qt::AlignLeft, "textleft", tr("Left"), tr("Align text to left"));
    addAlignment(Qt::AlignHCenter, "textcenter", tr("Center"), tr("Align text to center horizontally"));
    addAlignment(Qt::AlignRight, "textright", tr("Right"), tr("Align text to right"));
    addAlignment(Qt::AlignJustify, "textjustify", tr("Justify"), tr("Align text to justify"));
    addAlignment(Qt::AlignTop, "texttop", tr("Top"), tr("Align text to top"));
    addAlignment(Qt::AlignVCenter, "textvcenter", tr("Middle"), tr("Align text to center vertically"));
    addAlignment(Qt::AlignBottom, "textbottom", tr("Bottom"), tr("Align text to bottom"));
    m_colorAction = new QAction(tr("Text &color..."), this);
    showSwatch(m_colorAction, Qt::black);
    connect(m_colorAction, &QAction::triggered, this, &Manager::textColor);
    connect(m_horizontal, &QActionGroup::triggered, this, &Manager::textAlignHorizontal);
    connect(m_vertical, &QActionGroup::triggered, this, &Manager::textAlignVertical);
}

QAction *VERDTextPropertyManager::addStyle(char const *icon, QString const &text, int key, void (QFont::*style)(bool),
                                           void (VERDTextPropertyManager::*slot)())
{
    // The manager is the parent, which is how setEnabled() finds the action.
    auto *action = new QAction(VERDMainWindow::icon(icon), text, this);
    QFont font;
    (font.*style)(true);
    // The entry is shown in its own style, for example the text of the bold action in bold.
    action->setFont(font);
    action->setShortcut(Qt::CTRL + key);
    action->setCheckable(true);
    connect(action, &QAction::triggered, this, slot);
    return action;
}

void VERDTextPropertyManager::addAlignment(Qt::Alignment flag, char const *icon, QString const &text, QString const &tip)
{
    // The flag itself selects the group: any horizontal bit puts the action in m_horizontal. The
    // group becomes its parent, and so the action is still a descendant of the manager.
    QAction *action = (flag & Qt::AlignHorizontal_Mask ? m_horizontal : m_vertical)->addAction(VERDMainWindow::icon(icon), text);
    action->setStatusTip(tip);
    action->setCheckable(true);
    // The flag is read back from here when an alignment is shown or chosen.
    action->setData(int(flag));
}

void VERDTextPropertyManager::buildMenu(QMenu *menu)
{
    m_menu = menu;
    if (!menu)
        return;
    // The toolbar uses the same action objects, so a check mark or a disabled state appears in
    // both places.
    menu->addActions({m_bold, m_italic, m_underline});
    menu->addSeparator();
    menu->addActions(m_horizontal->actions());
    menu->addSeparator();
    menu->addActions(m_vertical->actions());
    menu->addSeparator();
    menu->addAction(m_colorAction);
}

void VERDTextPropertyManager::buildToolBar(QToolBar *toolBar)
{
    m_toolBar = toolBar;
    if (!toolBar)
        return;
    m_fontCombo = new QFontComboBox(toolBar);
    m_sizeCombo = new QComboBox(toolBar);
    m_sizeCombo->setObjectName(QStringLiteral("comboSize"));
    m_sizeCombo->setEditable(true);
    m_sizeCombo->setMinimumWidth(60);
    for (int size : QFontDatabase::standardSizes())
        m_sizeCombo->addItem(QString::number(size));
    // If the application's size isn't in the list, findText() returns -1 and no entry is selected.
    m_sizeCombo->setCurrentIndex(m_sizeCombo->findText(QString::number(QApplication::font().pointSize())));
    RuedaSoloConFoco(m_fontCombo);
    RuedaSoloConFoco(m_sizeCombo);
    connect(m_fontCombo, &QComboBox::textActivated, this, &VERDTextPropertyManager::textFamily);
    connect(m_sizeCombo, &QComboBox::textActivated, this, &VERDTextPropertyManager::textSize);

    toolBar->addWidget(m_fontCombo);
    toolBar->addSeparator();
    toolBar->addWidget(m_sizeCombo);
    toolBar->addSeparator();
    toolBar->addActions({m_bold, m_italic, m_underline});
    toolBar->addSeparator();
    toolBar->addActions(m_horizontal->actions() + m_vertical->actions());
    toolBar->addSeparator();
    toolBar->addAction(m_colorAction);
}

void VERDTextPropertyManager::setEnabled(bool enabled)
{
    // The search is recursive, so it also reaches the alignment actions, whose parents are the
    // groups.
    for (QAction *action : findChildren<QAction *>())
        action->setEnabled(enabled);
    // Both combos are created together, so testing one is enough.
    if (m_fontCombo) {
        m_fontCombo->setEnabled(enabled);
        m_sizeCombo->setEnabled(enabled);
    }
}

void VERDTextPropertyManager::reset()
{
    // The default font belongs to the report, so without a document the font stays as it is.
    if (m_document)
        fontChanged(m_document->reportDef()->option()->defaultFont());
    // There is no vertical flag here, so Top is checked.
    alignmentChanged(Qt::AlignLeft);
}

void VERDTextPropertyManager::fontChanged(QFont const &font)
{
    if (m_fontCombo) {
        // QFontInfo gives the family that is really used, which can differ from the requested one
        // if that isn't installed.
        m_fontCombo->setCurrentIndex(m_fontCombo->findText(QFontInfo(font).family()));
        // A font sized in pixels has a point size of -1, and the box is then left empty.
        const QString size = font.pointSize() > 0 ? QString::number(font.pointSize()) : QString();
        m_sizeCombo->setCurrentIndex(m_sizeCombo->findText(size));
        // Must follow setCurrentIndex(), which changes the edit text itself: for a size of 13
        // missing from the list it clears the box, and this line writes 13.
        m_sizeCombo->setEditText(size);                 // also a size that isn't in the list
    }
    m_bold->setChecked(font.bold());
    m_italic->setChecked(font.italic());
    m_underline->setChecked(font.underline());
    m_font = font;
}

void VERDTextPropertyManager::colorChanged(QColor const &color)
{
    showSwatch(m_colorAction, color);
    m_color = color;
}

// Without a flag, checks the first action of the group: such a text is drawn at the left or at the top.
void VERDTextPropertyManager::alignmentChanged(Qt::Alignment alignment)
{
    for (QActionGroup const *group : {m_horizontal, m_vertical}) {
        const QList<QAction *> actions = group->actions();
        const auto isSet = [alignment](QAction const *action) { return int(alignment) & action->data().toInt(); };
        // With AlignCenter, for example, the search finds Center in one group and Middle in the
        // other.
        const auto set = std::find_if(actions.begin(), actions.end(), isSet);
        (set != actions.end() ? *set : actions.first())->setChecked(true);
    }
    // Stored as given: the fallback affects only the check marks and adds no flag.
    m_alignment = alignment;
}

void VERDTextPropertyManager::textBold()
{
    // A checkable action changes its state before it emits triggered(), so this is already the new
    // value.
    m_font.setBold(m_bold->isChecked());
    applyChanges(Bold);
}

void VERDTextPropertyManager::textItalic()
{
    m_font.setItalic(m_italic->isChecked());
    applyChanges(Italic);
}

void VERDTextPropertyManager::textUnderline()
{
    m_font.setUnderline(m_underline->isChecked());
    applyChanges(Underline);
}

void VERDTextPropertyManager::textFamily(QString const &f)
{
    m_font.setFamily(f);
    applyChanges(FontFamily);
}

void VERDTextPropertyManager::textSize(QString const &p)
{
    double size;
    // Reads the number as written in the user's locale. A text that isn't a number, or is out of
    // range, leaves m_font alone, and the previous size is applied again.
    if (LeeNumero(p, QLocale(), size) && size > 0 && size <= SHRT_MAX)
        m_font.setPointSizeF(size);
    applyChanges(FontSize);
}

void VERDTextPropertyManager::textColor()
{
    const QColor color = QColorDialog::getColor(m_color, m_mainWindow);
    if (!color.isValid())
        return;
    colorChanged(color);
    applyChanges(TextColor);
}

void VERDTextPropertyManager::textAlignHorizontal(QAction *action)
{
    // Replaces the horizontal part and keeps the vertical one: with right and middle set, choosing
    // Center gives centre and middle.
    if (m_horizontal->actions().contains(action))
        m_alignment = VERadizoUtils::verticalAlignment(m_alignment) | Qt::Alignment(action->data().toInt());
    applyChanges(Alignment);
}

void VERDTextPropertyManager::textAlignVertical(QAction *action)
{
    // Justify is tested by itself, so justified text stays justified whatever
    // horizontalAlignment() returns for it. Choosing Bottom for justified text at the top gives
    // justify and bottom.
    const Qt::Alignment horizontal = m_alignment & Qt::AlignJustify ? Qt::AlignJustify : VERadizoUtils::horizontalAlignment(m_alignment);
    if (m_vertical->actions().contains(action))
        m_alignment = horizontal | Qt::Alignment(action->data().toInt());
    applyChanges(Alignment);
}

// Copies only the property that changed. When labels with different fonts are selected, making
// them bold leaves each with its own family and size.
void VERDTextPropertyManager::applyToStyle(VERadizoTextStyle &style, int property) const
{
    const auto wanted = [property](Property each) { return property == All || property == each; };
    if (wanted(FontFamily))
        style.font.setFamily(m_font.family());
    // The point size is -1 for a font sized in pixels. The label then keeps its own size.
    if (wanted(FontSize) && m_font.pointSize() > 0)
        style.font.setPointSize(m_font.pointSize());
    if (wanted(Bold))
        style.font.setBold(m_font.bold());
    if (wanted(Italic))
        style.font.setItalic(m_font.italic());
    if (wanted(Underline))
        style.font.setUnderline(m_font.underline());
    if (wanted(Alignment))
        style.alignment = m_alignment;
    // An invalid colour means that none is known, so the label's colour isn't overwritten.
    if (wanted(TextColor) && m_color.isValid())
        style.forecolor = m_color;
}

void VERDTextPropertyManager::applyChangesToItem(VERadizoItem *item, int property)
{
    // Relies on the order of the enum: later properties aren't for text. All must not come after
    // TextColor, or it would be rejected here.
    if (property > TextColor)
        return;
    if (auto *label = dynamic_cast<VERadizoLabelItem *>(item)) {
        applyToStyle(*label->labelData(), property);
        // The new font can change the space that the text needs.
        item->adjustSize();
    } else if (auto *text = dynamic_cast<VERadizoTextItem *>(item)) {
        VERadizoTextData &d = *text->textData();
        // Unlike a label, a text gets the whole font and colour whichever property changed, and no
        // alignment.
        d.font = m_font;
        if (m_color.isValid())
            d.forecolor = m_color;
        // Only these two source types have their content set again, and only if there is any.
        if (!d.html.isEmpty() && (d.sourceType == VERadizoItem::Static || d.sourceType == VERadizoItem::Template))
            text->setHtml(d.html);                      // font and colour take effect only with new content
    } else {
        // Leaves before the document is marked as modified, since nothing was changed.
        return;
    }
    item->update();
    if (m_document)
        m_document->setDocumentModified();
}

void VERDTextPropertyManager::applyChangesToManager(VERadizoItem *item)
{
    if (const auto *label = dynamic_cast<VERadizoLabelItem *>(item)) {
        fontChanged(label->labelData()->font);
        colorChanged(label->labelData()->forecolor);
        alignmentChanged(label->labelData()->alignment);
    } else if (const auto *text = dynamic_cast<VERadizoTextItem *>(item)) {
        fontChanged(text->textData()->font);
        // Texts load no alignment, so the buttons keep showing the previous one.
        colorChanged(text->textData()->forecolor);
    } else {
        // For other items the values and the enabled state stay as they were.
        return;
    }
    setEnabled(true);
}
