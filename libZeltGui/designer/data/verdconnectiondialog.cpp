#include "verdconnectiondialog.h"
#include "designer/verdformgeometry.h"
#include "designer/verdmainwindow.h"
#include "report/definition/veradizolog.h"
#include "shell/vcwaitcursor.h"
#include <QDataWidgetMapper>
#include <QMessageBox>
#include <QSqlDatabase>
#include <QSqlError>

// Keep the order: the settings store a driver as its place in this list.
static QStringList driversOfConnections()
{
    return {"QDB2", "QIBASE", "QMYSQL", "QOCI", "QODBC", "QPSQL", "QSQLITE2", "QSQLITE", "QTDS", "QSYMSQL"};
}

VERDConnectionDialog::VERDConnectionDialog(VERDMainWindow *mainWindow, QWidget *parent)
    : VERDListDialog(ColumnCount, parent), m_mainWindow(mainWindow)
{
    setupUi(this);
    comboDriver->addItems(driversOfConnections());
    for (VERDConnection const &connection : qAsConst(mainWindow->sqlConnections()))
        appendModel(connection, rowCount(), false);
    m_model->sort(NameColumn);
    map({{connName, NameColumn}, {comboDriver, DriverColumn}, {host, HostColumn}, {username, UserColumn}, {password, PasswordColumn},
         {dbname, DatabaseColumn}, {wPort, PortColumn}, {btnConnect, ConnectedColumn}, {options, OptionsColumn}});
    setList(listConns, {gbConn});
    updateConnectText();
    connect(btnAdd, &QPushButton::clicked, this, &VERDConnectionDialog::add);
    connect(btnRemove, &QPushButton::clicked, this, &VERDConnectionDialog::remove);
    connect(btnConnect, &QPushButton::clicked, this, &VERDConnectionDialog::connectDB);
    connect(btnConnect, &QPushButton::toggled, this, &VERDConnectionDialog::updateConnectText);
    VERDFormGeometry::keep(this, splitter);
}

void VERDConnectionDialog::appendModel(VERDConnection const &connection, int row, bool isNew)
{
    setCells(row, {{NameColumn, connection.name}, {DriverColumn, connection.driver}, {HostColumn, connection.host},
                   {UserColumn, connection.user}, {PasswordColumn, connection.pwd}, {DatabaseColumn, connection.db},
                   {PortColumn, connection.port}, {ConnectedColumn, isConnected(connection.name)},
                   {StoredNameColumn, isNew ? QString() : connection.name}, {OptionsColumn, connection.options}});
}

VERDConnection VERDConnectionDialog::connectionAt(int row) const
{
    VERDConnection connection;
    connection.name = text(row, NameColumn);
    connection.driver = cell(row, DriverColumn).toInt();
    connection.host = text(row, HostColumn);
    connection.user = text(row, UserColumn);
    connection.pwd = cell(row, PasswordColumn).toString();
    connection.db = text(row, DatabaseColumn);
    connection.port = cell(row, PortColumn).toInt();
    connection.options = text(row, OptionsColumn);
    return connection;
}

void VERDConnectionDialog::updateConnectText()
{
    lblStatus->setText(btnConnect->isChecked() ? connectedText() : disconnectedText());
}

void VERDConnectionDialog::add()
{
    const int row = rowCount();
    VERDConnection connection;
    connection.name = tr("db%1").arg(row);
    appendModel(connection, row, true);
    selectRow(row);
    updateEnable();
    comboDriver->setFocus();
}

void VERDConnectionDialog::remove()
{
    if (currentRow() < 0)
        return;
    const QString storedName = cell(currentRow(), StoredNameColumn).toString();
    if (!storedName.isEmpty())
        m_removed.append(storedName);
    removeCurrentRow();
}

bool VERDConnectionDialog::connectDB(bool connect)
{
    mapper->submit();
    const VERDConnection connection = connectionAt(currentRow());
    QString error;
    const bool done = connect ? connectDatabase(connection, error) : disconnectDatabase(connection.name);
    setCells(currentRow(), {{ConnectedColumn, connect && done}});
    if (!done)
        QMessageBox::warning(this, tr("Connection error"), error);
    return done;
}

bool VERDConnectionDialog::connectDatabase(VERDConnection const &connection, QString &error)
{
    return connectDatabase(connection, driversOfConnections().value(connection.driver, QString::number(connection.driver)), error);
}

bool VERDConnectionDialog::connectDatabase(VERDConnection const &connection, QString const &driverName, QString &error)
{
    const VCWaitCursor waiting;
    disconnectDatabase(connection.name);
    QSqlDatabase database;
    if (QSqlDatabase::isDriverAvailable(driverName))
        database = QSqlDatabase::addDatabase(driverName, connection.name);
    if (!database.isValid()) {
        error = tr("Could not load %1 database driver.").arg(driverName);
        return false;
    }
    database.setHostName(connection.host);
    database.setDatabaseName(connection.db);
    database.setUserName(connection.user);
    database.setPassword(connection.pwd);
    database.setConnectOptions(connection.options);
    if (connection.port != 0)
        database.setPort(connection.port);
    if (!database.open()) {
        const QSqlError failure = database.lastError();
        error = failure.databaseText().isEmpty() ? failure.text() : failure.databaseText();
        return false;
    }
    qCDebug(veradizoLog, "Database connected (%s)", qUtf8Printable(connection.name));
    return true;
}

bool VERDConnectionDialog::disconnectDatabase(QString const &name)
{
    QSqlDatabase::removeDatabase(name);
    return true;
}

bool VERDConnectionDialog::isConnected(QString const &name)
{
    return QSqlDatabase::contains(name) && QSqlDatabase::database(name, false).isOpen();
}

// True: a connection with this name is open, and has the same settings.
static bool isOpenAs(VERDConnection const &connection)
{
    if (!VERDConnectionDialog::isConnected(connection.name))
        return false;
    const QSqlDatabase open = QSqlDatabase::database(connection.name, false);
    return open.driverName() == driversOfConnections().value(connection.driver) && open.hostName() == connection.host
        && open.databaseName() == connection.db && open.userName() == connection.user && open.password() == connection.pwd
        && open.connectOptions() == connection.options && qMax(open.port(), 0) == connection.port;
}

// Removes connections first: another row may have the name of a removed one.
void VERDConnectionDialog::applyChanges()
{
    QHash<QString, VERDConnection> &table = m_mainWindow->sqlConnections();
    for (QString const &name : std::exchange(m_removed, {})) {
        if (confirmRemoval(tr("Are you sure to remove SQL connection %1?").arg(name)))
            table.remove(name);
    }
    for (int row = 0; row < rowCount(); row++) {
        const VERDConnection connection = connectionAt(row);
        table.insert(connection.name, connection);
        // The user may have changed the name or address of a connected row: connects it again.
        QString error;
        if (cell(row, ConnectedColumn).toBool() && !isOpenAs(connection) && !connectDatabase(connection, error))
            QMessageBox::warning(this, tr("Connection error"), error);
    }
    m_mainWindow->updateConnectionMenu();
}

// Connections that the Connect button has opened or closed stay as they are.
void VERDConnectionDialog::discardChanges()
{
    m_mainWindow->updateConnectionMenu();
}
