#pragma once
#include "ui_verdparametereditor.h"

class VERadizoDef;

// Edits a definition's parameters as a table of names and values. save() writes the rows into the definition. Removing a
// parameter takes effect at once, and adds its name to the caller's list removedParameters.
class VERDParameterEditor : public QWidget, private Ui::VERDParameterEditorUI
{
    Q_OBJECT
public:
    VERDParameterEditor(VERadizoDef *def, QStringList &removedParameters, QWidget *parent = nullptr, Qt::WindowFlags flags = {});

    void load();                                        // adds to the existing rows
    void save();                                        // removes nothing: a renamed parameter also keeps its old name
    void setCurrentParameter(QString const &name);
    QTableWidgetItem *addParam(QString const &name, QString const &value);     // returns the cell with the name

public slots:
    void add();
    void remove();
    void loadFromFile();                                // lines of name=value

private:
    enum Column { NameColumn, ValueColumn };

    VERadizoDef *m_def;
    QStringList &m_removedParameters;
};
