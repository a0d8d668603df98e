#pragma once
#include <QHash>
#include <QString>

class VERDDocument;

// New ids, by the old ones: all that names those objects in a report names them so from then on.
struct VERDReferences {
    QHash<QString, QString> dataSources;
    QHash<QString, QString> variables;
    QHash<QString, QString> groups;
    QHash<QString, QString> scripts;

    static bool isVariableUsed(VERDDocument const *document, QString const &id);
    static void note(QHash<QString, QString> &ids, QString const &before, QString const &now);
    void rename(VERDDocument *document) const;          // undo steps would bring the old ones back: they go
};
