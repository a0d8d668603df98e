/*
 * Holds what the designer window offers to its reports independently of a document, and carries
 * its state from one session to the next. Data sources, models, renderers, functions and
 * parameters live in m_dummyDef, a report definition that serves as their container.
 * readSettings() and writeSettings() handle the window layout, connections, parameters and
 * database defaults, while setPreferences() writes the preferences at once. Passwords go to the
 * keyring, and m_storedConnections remembers what the settings held, so that writeConnections()
 * can tell removed connections and changed passwords.
 */
#include "credenciales.h"
#include "data/verdconnectiondialog.h"
#include "data/verddatasourcetree.h"
#include "report/definition/veradizodef.h"
#include "report/files/veradizoutils.h"
#include "shell/vcsettings.h"
#include "verdmainwindow.h"
#include <QMenu>

// The key contains the connection's name. A renamed connection thus gets a new entry, and
// writeConnections() blanks the old one because its name is gone.
static QString credentialOfConnection(QString const &name)
{
    return QStringLiteral("ExtReport/connections/") + name;
}

void VERDMainWindow::addDataSource(VERadizoDataSource *source)
{
    m_dummyDef->addDataSource(source);
}

void VERDMainWindow::addDataSources(QList<VERadizoDataSource *> const &sources)
{
    m_dummyDef->addDataSources(sources);
}

QHash<QString, VERadizoDataSource *> VERDMainWindow::customDataSources() const
{
    return m_dummyDef->dataSources();
}

void VERDMainWindow::addItemModel(QString const &id, QAbstractItemModel *model)
{
    m_dummyDef->addItemModel(id, model);
}

QHash<QString, QAbstractItemModel *> VERDMainWindow::itemModels() const
{
    return m_dummyDef->itemModels();
}

void VERDMainWindow::addGraphItemRenderer(VERadizoGraphRenderer *renderer)
{
    m_dummyDef->addGraphItemRenderer(renderer);
}

QHash<QString, VERadizoGraphRenderer *> VERDMainWindow::graphItemRenderers() const
{
    return m_dummyDef->itemRenderers();
}

void VERDMainWindow::addUserFunction(QString const &id, VERadizoUserFunction *function)
{
    m_dummyDef->addUserFunction(id, function);
}

// Refreshes the tree at each call, unlike readSettings(), which adds the stored parameters to
// m_dummyDef directly.
void VERDMainWindow::addParameter(QString const &name, QVariant const &value)
{
    m_dummyDef->addParameter(name, value);
    dataSourceTree()->updateParameters(m_dummyDef);
}

QHash<QString, QVariant> const &VERDMainWindow::reportParameters() const
{
    return m_dummyDef->parameters();
}

QStringList VERDMainWindow::parameterIDList() const
{
    return m_dummyDef->parameterIdList();
}

void VERDMainWindow::setZintPath(QString const &folder)
{
    m_dummyDef->setZintPath(folder);
}

QString VERDMainWindow::zintPath() const
{
    return m_dummyDef->zintPath();
}

void VERDMainWindow::setPreferences(VERDPreferences const &preferences)
{
    m_preferences = preferences;
    applyPreferences(preferences);
    VCSettings settings;
    preferences.write(settings);
}

QString VERDMainWindow::customSetting(QString const &key) const
{
    return VERadizoUtils::readIniSetting(m_preferences.customSettings, key);
}

QFont VERDMainWindow::defaultFont() const
{
    return QFont(m_preferences.defaultfontfamily, m_preferences.defaultfontpointsize);
}

// Gives the settings keys with pointers to the members, so that reading and writing share one
// list. The pointers are valid only as long as the window.
QHash<QString, QString *> VERDMainWindow::databaseDefaults()
{
    return {{"mDBConnectionID", &m_defaultConnectionID}, {"mDBTable", &m_defaultDBTable}, {"mDBColumn", &m_defaultDBColumn},
            {"mDBKeyColumn", &m_defaultDBKeyColumn}, {"mDBKeyValue", &m_defaultDBKeyValue}};
}

void VERDMainWindow::readSettings()
{
    VCSettings settings;
    // Must come before readConnections(), which needs the bpa preference to interpret old
    // passwords.
    m_preferences.read(settings);
    // An empty preference leaves a path that was set by other means.
    if (!m_preferences.zintdir.isEmpty())
        setZintPath(m_preferences.zintdir);
    if (!RestauraGeometria(this, settings.value("geometry").toByteArray()))
        showMaximized();
    // Qt finds docks and toolbars by their object names here, so they must exist before the
    // settings are read.
    restoreState(settings.value("state").toByteArray());
    readConnections(settings);

    // Inside the group, allKeys() gives keys relative to it, which are the parameter names.
    settings.beginGroup("parameters");
    for (QString const &id : settings.allKeys())
        m_dummyDef->addParameter(id, settings.value(id));
    settings.endGroup();

    const QHash<QString, QString *> defaults = databaseDefaults();
    for (auto it = defaults.begin(); it != defaults.end(); ++it)
        *it.value() = settings.value(it.key()).toString();
    applyPreferences(m_preferences);
}

void VERDMainWindow::writeSettings()
{
    VCSettings settings;
    settings.setValue("geometry", saveGeometry());
    settings.setValue("state", saveState());
    writeConnections(settings);

    // Removes parameters first, as they may have been added again. Skips empty names: an empty key means the whole group.
    settings.beginGroup("parameters");
    for (QString const &id : qAsConst(m_removedParameters)) {
        if (!id.isEmpty())
            settings.remove(id);
    }
    // Values are stored as text: the number 5 comes back from readSettings() as the string "5".
    for (QString const &id : parameterIDList()) {
        if (!id.isEmpty())
            settings.setValue(id, m_dummyDef->parameter(id).toString());
    }
    settings.endGroup();

    const QHash<QString, QString *> defaults = databaseDefaults();
    for (auto it = defaults.begin(); it != defaults.end(); ++it)
        settings.setValue(it.key(), *it.value());
    settings.setValue("filecounter", m_preferences.filecounter);
}

void VERDMainWindow::readConnections(QSettings &settings)
{
    m_connections.clear();
    m_storedConnections.clear();
    const int count = settings.beginReadArray("connections");
    for (int i = 0; i < count; i++) {
        settings.setArrayIndex(i);
        VERDConnection connection;
        connection.name = settings.value("name").toString();
        connection.driver = settings.value("driver").toInt();
        connection.host = settings.value("host").toString();
        connection.db = settings.value("db").toString();
        connection.user = settings.value("user").toString();
        connection.options = settings.value("options").toString();
        connection.port = settings.value("port").toInt();

        // With bpa set, "YWJj" is decoded to "abc", while "a-b" isn't valid Base64 and is taken as
        // it stands. Both forms are kept: the decoded one for comparing, the stored one for
        // writing back unchanged.
        const QString stored = settings.value("pwd").toString();
        const auto base64 = QByteArray::fromBase64Encoding(stored.toLatin1(), QByteArray::AbortOnBase64DecodingErrors);
        const OlderPassword older {stored, m_preferences.bpa && base64 ? QString::fromUtf8(*base64) : stored};
        // The keyring takes precedence; the password in the settings counts only if the keyring
        // yields an empty one.
        connection.pwd = LeeCredencial(credentialOfConnection(connection.name));
        if (connection.pwd.isEmpty())
            connection.pwd = older.decoded;
        // The name is the key, so of two stored connections with the same name the later one
        // remains.
        m_connections.insert(connection.name, connection);
        m_storedConnections.insert(connection.name, older);
    }
    settings.endArray();
}

// Stores passwords in the keyring. An old password stays in the settings only if there is
// no keyring and the password hasn't changed.
void VERDMainWindow::writeConnections(QSettings &settings)
{
    // Empties the record and fills it again below, so that it matches the new settings when this
    // runs again.
    const QHash<QString, OlderPassword> before = std::exchange(m_storedConnections, {});
    // Blanks the keyring entries of connections that no longer exist. The loop below can't do
    // this, as it visits only the present ones.
    for (auto it = before.begin(); it != before.end(); ++it) {
        if (!m_connections.contains(it.key()))
            GuardaCredencial(credentialOfConnection(it.key()), QString());
    }
    // Removes the old array first. If three connections were stored and two remain, the data of
    // the third would otherwise stay in the settings.
    settings.remove("connections");
    settings.beginWriteArray("connections");
    int index = 0;
    for (VERDConnection const &connection : qAsConst(m_connections)) {
        settings.setArrayIndex(index++);
        settings.setValue("name", connection.name);
        settings.setValue("driver", connection.driver);
        settings.setValue("host", connection.host);
        settings.setValue("db", connection.db);
        settings.setValue("user", connection.user);
        settings.setValue("options", connection.options);
        settings.setValue("port", connection.port);

        OlderPassword older = before.value(connection.name);
        // GuardaCredencial() must remain the first operand, because it has to run for each
        // connection whatever the comparison gives. The old password is dropped if the keyring
        // took the new one or if it no longer matches.
        if (GuardaCredencial(credentialOfConnection(connection.name), connection.pwd) || connection.pwd != older.decoded)
            older = {};
        if (!older.stored.isEmpty())
            settings.setValue("pwd", older.stored);
        m_storedConnections.insert(connection.name, older);
    }
    settings.endArray();
}

// Rebuilds the menu from nothing, sorted by name. Each entry carries its connection's name as
// data, which the slot reads through sender().
void VERDMainWindow::updateConnectionMenu()
{
    QMenu *connections = menu(Menu::Connections);
    connections->clear();
    QStringList names = m_connections.keys();
    names.sort();
    for (QString const &name : qAsConst(names)) {
        QAction *entry = connections->addAction(name);
        entry->setData(name);
        entry->setCheckable(true);
        entry->setChecked(VERDConnectionDialog::isConnected(name));
        // Uses triggered() rather than toggled(), so that setting the check mark in code doesn't
        // connect or disconnect anything.
        connect(entry, &QAction::triggered, this, qOverload<bool>(&VERDMainWindow::connectDatabase));
    }
}
