/*
 * Builds its list from swatches as wide as the widget, so a new size or colour means a complete
 * rebuild in addColors(). Entry 0 is the custom colour and entry i + 1 is palette colour i;
 * addColors() and colorAt() both depend on this shift. Selecting or highlighting an entry stores
 * its colour in m_color before the signal is emitted.
 */
#include "vecolorcombo.h"
#include "verdcolorcombo.h"
#include <QColorDialog>
#include <QPainter>

VEColorCombo::VEColorCombo(QWidget *parent) : QComboBox(parent)
{
    setIconSize({25, 15});
    addColors();
    connect(this, qOverload<int>(&QComboBox::activated), this, &VEColorCombo::slotActivated);
    connect(this, qOverload<int>(&QComboBox::highlighted), this, &VEColorCombo::slotHighlighted);
}

QVector<QColor> const &VEColorCombo::createStandardPalette()
{
    // The order defines the indexes of the entries, which colorAt() turns back into colours.
    static const QVector<QColor> palette = {
        Qt::red, Qt::green, Qt::blue, Qt::cyan, Qt::magenta, Qt::yellow,
        Qt::darkRed, Qt::darkGreen, Qt::darkBlue, Qt::darkCyan, Qt::darkMagenta, Qt::darkYellow,
        Qt::white, Qt::lightGray, Qt::gray, Qt::darkGray, Qt::black,
    };
    return palette;
}

void VEColorCombo::setColor(QColor const &color)
{
    m_color = color;
    m_emptyList = false;
    addColors();
}

void VEColorCombo::showEmptyList()
{
    m_emptyList = true;
    addColors();
}

void VEColorCombo::populateList()
{
    insertItem(0, tr("Custom..."));
    VERDColorCombo::insertNamedColors(this, 1);
}

void VEColorCombo::resizeEvent(QResizeEvent *event)
{
    QComboBox::resizeEvent(event);
    addColors();
}

void VEColorCombo::addColors()
{
    clear();
    if (m_emptyList)
        return;
    const int position = createStandardPalette().indexOf(m_color);
    // A palette colour leaves the custom colour unchanged, so the user can still select it.
    if (position < 0)
        m_customColor = m_color;
    addItem(swatch(m_customColor, tr("Custom...")), QString());
    for (QColor const &color : createStandardPalette())
        addItem(swatch(color), QString());
    // Blue is at 2 in the palette and selects entry 3. An unlisted colour gives -1 and selects
    // entry 0. This doesn't emit activated(int), so a rebuild never looks like a user's choice.
    setCurrentIndex(position + 1);
}

QPixmap VEColorCombo::swatch(QColor const &color, QString const &text) const
{
    // At least one pixel, since a pixmap without width can't be painted on.
    QPixmap pixmap(qMax(1, width()), iconSize().height());
    pixmap.fill(color);
    QPainter painter(&pixmap);
    // Keeps the text readable: blue has a grey value of 39 and gets white text, yellow has 215 and
    // gets black.
    painter.setPen(qGray(color.rgb()) < 128 ? Qt::white : Qt::black);
    painter.drawText(2, fontMetrics().ascent() + 2, text);
    return pixmap;
}

void VEColorCombo::slotActivated(int index)
{
    if (index == 0) {
        if (const QColor chosen = QColorDialog::getColor(m_customColor, this); chosen.isValid()) {
            m_customColor = chosen;
            setItemIcon(0, swatch(chosen, tr("Custom...")));
        }
    }
    // If the dialog was cancelled, entry 0 still stands for the earlier custom colour.
    m_color = colorAt(index);
    emit activated(m_color);
}

void VEColorCombo::slotHighlighted(int index)
{
    m_color = colorAt(index);
    emit highlighted(m_color);
}
