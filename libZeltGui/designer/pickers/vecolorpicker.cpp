/*
 * Keeps a line edit, a button icon and m_color in step. Typed text arrives in textChanged(), while
 * a colour from the dialog or from code arrives in setColor(); both end in takeColor(), which
 * emits colorChanged().
 */
#include "vecolorpicker.h"
#include <QColorDialog>
#include <QHBoxLayout>
#include <QLineEdit>
#include <QToolButton>

VEColorPicker::VEColorPicker(QWidget *parent) : QWidget(parent), m_edit(new QLineEdit(this)), m_button(new QToolButton(this))
{
    m_button->setToolTip(tr("Choose color..."));
    // The backslash makes # a fixed character, > turns letters into capitals, and each H takes one
    // hexadecimal digit.
    m_edit->setInputMask(QStringLiteral(">\\#HHHHHH"));
    m_edit->setMinimumWidth(fontMetrics().horizontalAdvance(QStringLiteral("#DDDDDDDD")));
    connect(m_button, &QToolButton::clicked, this, &VEColorPicker::colorDia);
    connect(m_edit, &QLineEdit::textChanged, this, &VEColorPicker::textChanged);

    auto *layout = new QHBoxLayout(this);
    layout->setContentsMargins(0, 0, 0, 0);
    layout->setSpacing(0);
    layout->addWidget(m_edit);
    layout->addWidget(m_button);
    setColor(Qt::black);
}

void VEColorPicker::setColor(QColor const &color)
{
    if (!color.isValid())
        return;
    // Otherwise textChanged() would take the colour a second time, read from text that has no
    // alpha value.
    QSignalBlocker blocker(m_edit);
    m_edit->setText(color.name().toUpper());
    blocker.unblock();
    takeColor(color);
}

void VEColorPicker::takeColor(QColor const &color)
{
    QPixmap swatch(14, 14);
    swatch.fill(color);
    m_button->setIcon(swatch);
    m_color = color;
    emit colorChanged(color);
}

// Sets the focus to the line edit: QDataWidgetMapper reads the colour when this loses the focus.
void VEColorPicker::colorDia()
{
    const QColor chosen = QColorDialog::getColor(m_color, parentWidget());
    if (!chosen.isValid())
        return;
    setColor(chosen);
    // Must follow setColor(), because setText() resets the modified flag.
    m_edit->setModified(true);
    m_edit->setFocus(Qt::OtherFocusReason);
    m_edit->selectAll();
}

void VEColorPicker::textChanged(QString const &txt)
{
    // Accepts #RGB too: on the way to #FF8000, the text #FF8 already gives #FFFF88, while lengths
    // 5 and 6 change nothing.
    if ((txt.size() == 7 || txt.size() == 4) && QColor::isValidColor(txt))
        takeColor(QColor(txt));
}
