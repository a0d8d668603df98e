#pragma once
#include <QVariant>
#include <functional>
#include <memory>
#include <vector>

class QWidget;

// Shows values in the widgets of a dialog, and writes back only those that the user has changed. So OK keeps a value that
// its widget can't show: without an entry, out of range, or with more decimals.
// The value of a combo box is its index, that of a text editor its plain text, and that of
// other widgets their user property.
class VERDBinding
{
public:
    // The field must outlive the binding. For an enumeration, the widget gets its number.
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
    bool apply();                                       // true: has written a value. Can be called again

    static void show(QWidget *widget, QVariant const &value);
    static QVariant shown(QWidget const *widget);

    // These functions remove what a report file can't contain.
    static QString storable(QString text);              // removes control characters
    static QChar fillCharacter(QString const &text, QChar previous);    // returns a blank for an empty text
    static char formatCharacter(QString const &text, char previous);

private:
    struct Link {
        QWidget *widget;
        QVariant shown;
        std::shared_ptr<bool> stepped;                  // true: changed, perhaps back to the shown value (2 for a stored 2.7)
        std::function<void(QVariant const &)> write;
    };

    void add(QWidget *widget, QVariant const &value, std::function<void(QVariant const &)> write);

    std::vector<Link> m_links;
};
