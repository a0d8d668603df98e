#pragma once
#include <QCompleter>

// Completes the only word of a line. Offers nothing if the word is complete and no longer one begins with it: the popup
// would intercept the next click.
class VERDWordCompleter : public QCompleter
{
public:
    using QCompleter::QCompleter;

    QStringList splitPath(QString const &prefix) const override;
};
