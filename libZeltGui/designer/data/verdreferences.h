#pragma once
#include <QHash>

class VERadizoDef;

// The new ids of data sources and variables, by the old ones: all that names them in a report names them so from then on.
struct VERDReferences {
    QHash<QString, QString> dataSources;
    QHash<QString, QString> variables;

    static void note(QHash<QString, QString> &ids, QString const &before, QString const &now);
    void rename(VERadizoDef *def) const;
};
