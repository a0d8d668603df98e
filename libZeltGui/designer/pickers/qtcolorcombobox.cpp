/*
 * Keeps each colour as the data of its entry, with a small swatch as icon. The optional "More..."
 * entry has no colour and stays last; colorCount() leaves it out, so an index below colorCount()
 * is a colour. Every selection through the list, setCurrentColor() or the colour dialog updates
 * m_lastActivated, to which a cancelled dialog returns.
 */
#include "qtcolorcombobox.h"
#include <QColorDialog>
#include <QPainter>
#include <QStyleOptionComboBox>

QtColorComboBox::QtColorComboBox(QWidget *parent, char const *) : QComboBox(parent)
{
    connect(this, qOverload<int>(&QComboBox::activated), this, &QtColorComboBox::emitActivatedColor);
    connect(this, qOverload<int>(&QComboBox::highlighted), this, &QtColorComboBox::emitHighlightedColor);
}

void QtColorComboBox::setStandardColors()
{
    // Appends the colours, so a second call would list them twice.
    const std::pair<QString, Qt::GlobalColor> colors[] = {
        {tr("Black"), Qt::black},     {tr("White"), Qt::white},
        {tr("Red"), Qt::red},         {tr("Dark red"), Qt::darkRed},
        {tr("Green"), Qt::green},     {tr("Dark green"), Qt::darkGreen},
        {tr("Blue"), Qt::blue},       {tr("Dark blue"), Qt::darkBlue},
        {tr("Cyan"), Qt::cyan},       {tr("Dark cyan"), Qt::darkCyan},
        {tr("Magenta"), Qt::magenta}, {tr("Dark magenta"), Qt::darkMagenta},
        {tr("Yellow"), Qt::yellow},   {tr("Dark yellow"), Qt::darkYellow},
        {tr("Gray"), Qt::gray},       {tr("Dark gray"), Qt::darkGray},
        {tr("Light gray"), Qt::lightGray},
    };
    for (auto const &[name, color] : colors)
        insertColor(colorCount(), color, name);
}

void QtColorComboBox::insertColor(int index, QColor const &color, QString const &name)
{
    QPixmap swatch(12, 12);
    // An invalid colour gets a transparent swatch without a border.
    swatch.fill(color.isValid() ? color : Qt::transparent);
    if (color.isValid()) {
        QPainter painter(&swatch);
        painter.setPen(Qt::gray);
        // The outline is one pixel larger than the given size: 11 covers pixels 0 to 11, the whole
        // swatch.
        painter.drawRect(0, 0, 11, 11);
    }
    // The limit keeps new colours before "More...".
    insertItem(qMin(index, colorCount()), swatch, name, color);
}

void QtColorComboBox::setCurrentColor(QColor const &sought, bool addIfMissing)
{
    for (int index = 0; index < colorCount(); ++index) {
        if (color(index) == sought) {
            setCurrentIndex(index);
            m_lastActivated = sought;
            return;
        }
    }
    // Otherwise a colour that isn't listed leaves the selection as it is.
    if (addIfMissing)
        addUserColor(sought);
}

void QtColorComboBox::addUserColor(QColor const &color)
{
    insertColor(colorCount(), color, tr("User color %1").arg(++m_userColors));
    // With 17 colours and "More..." the new colour is inserted at 17; colorCount() is then 18, so
    // 17 is selected.
    setCurrentIndex(colorCount() - 1);
    m_lastActivated = color;
}

void QtColorComboBox::setColorDialogEnabled(bool enabled)
{
    // Without this check a repeated call would add a second "More..." or remove a colour.
    if (enabled == m_colorDialogEnabled)
        return;
    m_colorDialogEnabled = enabled;
    if (enabled)
        addItem(tr("More..."));
    else
        removeItem(count() - 1);
}

QSize QtColorComboBox::sizeHint() const
{
    QStyleOptionComboBox option;
    initStyleOption(&option);
    // Measures a sample name instead of the entries, so added colours don't change the size.
    const QSize content(fontMetrics().horizontalAdvance(tr("User Color 99")) + 20, fontMetrics().height() + 4);
    return style()->sizeFromContents(QStyle::CT_ComboBox, &option, content, this);
}

void QtColorComboBox::emitActivatedColor(int index)
{
    if (index < colorCount())
        m_lastActivated = color(index);
    else if (const QColor chosen = QColorDialog::getColor(Qt::white, this); chosen.isValid())
        addUserColor(chosen);
    else
        setCurrentColor(m_lastActivated, false);
    // Also emitted after a cancelled dialog, with the earlier colour.
    emit activated(m_lastActivated);
}

void QtColorComboBox::emitHighlightedColor(int index)
{
    if (index < colorCount())
        emit highlighted(color(index));
}
