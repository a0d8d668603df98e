/*
 * Moves values between a dialog's widgets and the fields that they stand for. add() shows a value
 * and reads it back at once. apply() reads the widget again, and calls the write function if the
 * two readings differ or a spin box has moved meanwhile. show() and shown() must treat a widget
 * type alike, or an untouched widget would seem changed. The text functions at the end filter what
 * was typed.
 */
#include "verdbinding.h"
#include "textollano.h"
#include <QComboBox>
#include <QMetaProperty>
#include <QPlainTextEdit>
#include <QSpinBox>
#include <QTextEdit>

// True for a plain combo box. Derived classes with a value of their own, such as a colour, declare another user property.
static bool isBoundByIndex(QWidget const *widget)
{
    return widget->metaObject()->userProperty().enclosingMetaObject() == &QComboBox::staticMetaObject;
}

void VERDBinding::show(QWidget *widget, QVariant const &value)
{
    // Without a valid value no entry is selected. A spin box limits the value as a double, before
    // the cast: 1e12 would not fit into an int, but becomes the maximum. 2.7 becomes 2.
    if (isBoundByIndex(widget))
        static_cast<QComboBox *>(widget)->setCurrentIndex(value.isValid() ? value.toInt() : -1);
    else if (auto *edit = qobject_cast<QTextEdit *>(widget))
        edit->setPlainText(value.toString());
    else if (auto *spin = qobject_cast<QSpinBox *>(widget))
        spin->setValue(int(qBound<double>(spin->minimum(), value.toDouble(), spin->maximum())));
    else
        widget->metaObject()->userProperty().write(widget, value);
}

QVariant VERDBinding::shown(QWidget const *widget)
{
    if (isBoundByIndex(widget))
        return static_cast<QComboBox const *>(widget)->currentIndex();
    if (auto *edit = qobject_cast<QTextEdit const *>(widget))
        return storable(TextoLlano(edit->document()));
    if (auto *edit = qobject_cast<QPlainTextEdit const *>(widget))
        return storable(TextoLlano(edit->document()));
    const QVariant value = widget->metaObject()->userProperty().read(widget);
    return value.type() == QVariant::String ? storable(value.toString()) : value;
}

void VERDBinding::add(QWidget *widget, QVariant const &value, std::function<void(QVariant const &)> write)
{
    // Must come before the connections below, or the signal from showing the value would count as
    // a step by the user.
    show(widget, value);
    // Shared, because the connection can outlive the binding, and m_links moves its entries when
    // it grows.
    const auto stepped = std::make_shared<bool>(false);
    const auto noteStep = [stepped] { *stepped = true; };
    if (auto *spin = qobject_cast<QSpinBox *>(widget))
        QObject::connect(spin, qOverload<int>(&QSpinBox::valueChanged), spin, noteStep);
    else if (auto *spin = qobject_cast<QDoubleSpinBox *>(widget))
        QObject::connect(spin, qOverload<double>(&QDoubleSpinBox::valueChanged), spin, noteStep);
    // Remembers the reading, not the value: a stored 2.7 reads as 2 in a QSpinBox, so an untouched
    // field still reads 2 and keeps its 2.7.
    m_links.push_back({widget, shown(widget), stepped, std::move(write)});
}

bool VERDBinding::apply()
{
    bool wrote = false;
    for (Link &link : m_links) {
        const QVariant entered = shown(link.widget);
        if (entered == link.shown && !*link.stepped)
            continue;
        link.write(entered);
        // The new reading is the reference for the next apply(), which then writes only later
        // changes.
        link.shown = entered;
        *link.stepped = false;
        wrote = true;
    }
    return wrote;
}

QString VERDBinding::storable(QString text)
{
    const auto isForbidden = [](QChar c) { return (c < ' ' && c != '\t' && c != '\n' && c != '\r') || c.unicode() >= 0xfffe; };
    text.truncate(int(std::remove_if(text.begin(), text.end(), isForbidden) - text.begin()));
    return text;
}

// Ignores blanks: the field may already contain one, which the user can't see while typing.
QChar VERDBinding::fillCharacter(QString const &text, QChar previous)
{
    const QString typed = QString(text).remove(QLatin1Char(' '));
    if (typed.isEmpty())
        return QLatin1Char(' ');
    // " *" gives "*". A control character or one above 0xff, such as the euro sign (0x20ac), keeps
    // the previous one, so toLatin1() below loses nothing.
    return typed.front() > ' ' && typed.front().unicode() <= 0xff ? typed.front() : previous;
}

char VERDBinding::formatCharacter(QString const &text, char previous)
{
    // Differs from fillCharacter() for an empty text, which keeps the previous character here; a
    // text of blanks gives a blank in both.
    return text.isEmpty() ? previous : fillCharacter(text, QLatin1Char(previous)).toLatin1();
}
