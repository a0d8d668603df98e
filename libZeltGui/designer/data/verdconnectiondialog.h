#pragma once
#include "designer/structure/verdlistdialog.h"
#include "ui_verdsqlconnectiondialog.h"

struct VERDConnection;
class VERDMainWindow;

// Edits the designer's SQL connections. The Connect button acts at once; all other changes take effect with applyChanges().
class VERDConnectionDialog : public VERDListDialog, private Ui::VERDSqlConnectionDialogUI
{
    Q_OBJECT
public:
    enum Column : int {
        NameColumn, DriverColumn, HostColumn, UserColumn, PasswordColumn, DatabaseColumn, PortColumn, ConnectedColumn,
        StoredNameColumn, OptionsColumn, ColumnCount    // StoredNameColumn: name in the main window; empty: new
    };

    VERDConnectionDialog(VERDMainWindow *mainWindow, QWidget *parent);

    void applyChanges();                                // asks before it removes a connection
    void discardChanges();

    // Connections of QSqlDatabase, which the whole process shares. Connecting replaces one with the same name.
    static bool connectDatabase(VERDConnection const &connection, QString &error);
    static bool connectDatabase(VERDConnection const &connection, QString const &driverName, QString &error);
    static bool disconnectDatabase(QString const &name);
    static bool isConnected(QString const &name);

public slots:
    void add();
    void remove();
    bool connectDB(bool connect);

private:
    bool check() override { return checkUniqueNames(connName); }
    void appendModel(VERDConnection const &connection, int row, bool isNew);
    VERDConnection connectionAt(int row) const;
    void updateConnectText();
    QString connectedText() const { return "<font color=\"#00FF00\">" + tr("Connected") + "</font>"; }
    QString disconnectedText() const { return "<font color=\"#FF0000\">" + tr("Disconnected") + "</font>"; }

    VERDMainWindow *m_mainWindow;
    QStringList m_removed;
};
