#pragma once
#include "ui_verdparametereditor.h"

class VERadizoDef;

// A definition's parameters as a table of names and values. Rows reach it with save(); a removal does at once, and its
// name is also added to the host's list.
class VERDParameterEditor : public QWidget, private Ui::VERDParameterEditorUI
{
    Q_OBJECT
public:
    VERDParameterEditor(VERadizoDef *def, QStringList &removedParameters, QWidget *parent = nullptr, Qt::WindowFlags flags = {});

    void load();                                        // adds to the rows there are
    void save();                                        // never removes: a renamed parameter also keeps its old name
    void setCurrentParameter(QString const &name);
    QTableWidgetItem *addParam(QString const &name, QString const &value);     // the cell of its name

public slots:
    void add();
    void remove();
    void loadFromFile();                                // lines of name=value

private:
    enum Column { NameColumn, ValueColumn };

    VERadizoDef *m_def;
    QStringList &m_removedParameters;
};
