#pragma once
#include <QVariant>
#include <functional>
#include <memory>
#include <vector>

class QWidget;

// Shows values in a dialog's widgets and writes back only those that the user changed. So a value that its widget can't
// show (it has no entry, is out of range, has more decimals) survives an OK.
// A widget's value is a combo box's index, a text editor's plain text, and otherwise its user property.
class VERDBinding
{
public:
    // The field must outlive the binding. An enumeration goes as its number.
    template<class T>
    void bind(QWidget *widget, T &field)
    {
        bind(widget, field, [&field](T const &value) { field = value; });
    }
    template<class T, class Write>
    void bind(QWidget *widget, T const &value, Write write)
    {
        using Shown = std::conditional_t<std::is_enum_v<T>, int, T>;
        add(widget, QVariant::fromValue(Shown(value)), [write](QVariant const &entered) { write(T(entered.value<Shown>())); });
    }
    bool apply();                                       // whether it wrote anything; it may be called again

    static void show(QWidget *widget, QVariant const &value);
    static QVariant shown(QWidget const *widget);

    // What a report file can't hold is kept out of it.
    static QString storable(QString text);              // without control characters
    static QChar fillCharacter(QString const &text, QChar previous);    // a blank for an empty text
    static char formatCharacter(QString const &text, char previous);

private:
    struct Link {
        QWidget *widget;
        QVariant shown;
        std::shared_ptr<bool> stepped;                  // the 2 of a stored 2.7 is chosen by leaving it and coming back
        std::function<void(QVariant const &)> write;
    };

    void add(QWidget *widget, QVariant const &value, std::function<void(QVariant const &)> write);

    std::vector<Link> m_links;
};
