#pragma once
#include <QCompleter>

// Completes the one word of a line. It offers nothing once the word is whole: the list would take the next click for itself.
class VERDWordCompleter : public QCompleter
{
public:
    using QCompleter::QCompleter;

    QStringList splitPath(QString const &prefix) const override;
};
