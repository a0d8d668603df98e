#include "verdwordcompleter.h"
#include <QAbstractItemModel>

QStringList VERDWordCompleter::splitPath(QString const &prefix) const
{
    constexpr ushort noCharacter = 0xffff;
    bool isWhole = false;
    bool isLonger = false;
    for (int row = 0; model() && row < model()->rowCount(); row++) {
        const QString word = model()->index(row, completionColumn()).data(completionRole()).toString();
        isWhole = isWhole || word == prefix;
        isLonger = isLonger || (word.size() > prefix.size() && word.startsWith(prefix, caseSensitivity()));
    }
    return isWhole && !isLonger ? QStringList(QChar(noCharacter)) : QCompleter::splitPath(prefix);
}
