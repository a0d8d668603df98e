#pragma once
#include "ui_verdtestdatawindow.h"

class QDataWidgetMapper;
class QStandardItemModel;
class VERadizoDef;

// Edits a file of test data. In trial runs, the designer uses it instead of an application's data.
class VERDTestDataWindow : public QMainWindow, private Ui::VERDTestDataWindowUI
{
    Q_OBJECT
public:
    explicit VERDTestDataWindow(QWidget *parent = nullptr);

    static QString defaultTestDataFile() { return QStringLiteral("defaulttestdata.xml"); }     // in the current folder
    // Adds the enabled sets of the file to the definition, which owns the models. False:
    // the file can't be read, and nothing is added.
    static bool generateTestData(QString const &fileName, VERadizoDef *reportDef);

    bool load(QString const &fileName);                 // load() and save() show a message if they fail
    bool save(QString const &fileName);
    void takeOpenCell();
    bool maybeSave();
    void updateEnable();
    void updateLabels();
    void updateWindowTitle();
    void readSettings();
    void writeSettings();
    QComboBox *comboBoxType() const { return comboType; }

    // The table shows the rows of the current set. They are stored in the set when another one is selected, or on saving.
    void loadTable(QString const &text);
    void addTableRow(QString const &line);
    void addRow(bool insert);
    QString tableDataToString() const;

public slots:
    void newData();
    void openData();
    void saveData() { saveInPlace(); }
    void saveAsData() { saveUnderNewName(); }
    void addData();
    void removeData();
    void addRow() { addRow(false); }
    void insertRow() { addRow(true); }
    void removeRow();
    void addCol();
    void insertCol();
    void removeCol();
    void columnChange(int columnno);
    void loadTableFromTextFile();
    void slotItemChanged(QModelIndex const &current, QModelIndex const &previous);
    void slotDataChanged(bool changed = true);

protected:
    void closeEvent(QCloseEvent *event) override;

private:
    void connectActions();
    void connectChanges();
    bool saveInPlace();
    bool saveUnderNewName();
    void storeTable(QModelIndex const &set);
    void removeAllSets();

    QStandardItemModel *m_model;
    QDataWidgetMapper *m_mapper;
    QString m_fileName;
    bool m_modified = false;
    bool m_filling = false;                             // true: the window itself changes the table
};
