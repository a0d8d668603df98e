#pragma once
#include <QHash>
#include <QString>

class VERDDocument;

// Maps old IDs to new ones. rename() updates the references in the report.
struct VERDReferences {
    QHash<QString, QString> dataSources;
    QHash<QString, QString> variables;
    QHash<QString, QString> groups;
    QHash<QString, QString> scripts;

    static bool isVariableUsed(VERDDocument const *document, QString const &id);
    static void note(QHash<QString, QString> &ids, QString const &before, QString const &now);
    void rename(VERDDocument *document) const;          // clears the undo stack, whose steps contain the old IDs
};
