#pragma once
#include <QHash>
#include <QObject>
#include <QPointer>
#include <QVariant>
#include <QVector>
#include <optional>

class VERadizoError;
class VERadizoEvaluator;
class VERadizoXMLReader;
class VERadizoXMLWriter;

// Describes a column in the designer.
class VERadizoDataFieldInfo
{
public:
    VERadizoDataFieldInfo() = default;
    VERadizoDataFieldInfo(QString const &name, QString const &briefDescription, QString const &longDescription)
        : m_name(name), m_briefDescription(briefDescription), m_longDescription(longDescription) { }
    virtual ~VERadizoDataFieldInfo() = default;

    QString name() const { return m_name; }
    QString briefDescription() const { return m_briefDescription; }
    QString longDescription() const { return m_longDescription; }

private:
    QString m_name;
    QString m_briefDescription;
    QString m_longDescription;
};

// A data source of a report: a cursor over rows. Call evaluate(), open(), first(), then next() until it returns false. A
// step that fails leaves the cursor on its row. Errors are set in the error handler, if there is one.
class VERadizoDataSource : public QObject
{
    Q_OBJECT
public:
    enum DataSourceType : int { SQL, Text, XML, StringList, ItemModel, Custom };
    enum LocationType : int { Static, File, Http, Ftp, Parameter };
    // When a source is opened: at the start, for each row of its parent, or at a group. Sub: at the start; the whole
    // report is then repeated for each of its rows.
    enum OpenRoles : int { Begin, Child, Group, Sub };
    enum ConnectionType : int { Internal, External };   // a connection of the application, or the source's own
    // Roles of value(); from 0 up they are Qt's item roles.
    enum ValueRole { PlainValue = -1, HeaderEdit = -2, HeaderDecoration = -3, HeaderUser = -4, HeaderDisplay = -5, HeaderToolTip = -6 };
    static constexpr int ColumnByName = -2;             // returned by columnIndexByName(): call value() with the name
    static constexpr int TextIsNumber = -2;             // returned by decimals(): the column has numbers as texts

    explicit VERadizoDataSource(QObject *parent = nullptr);
    ~VERadizoDataSource() override;
    static VERadizoDataSource *create(DataSourceType type, QObject *parent);       // null for Custom

    virtual int rowCount() const { return -1; }         // -1: not known
    virtual int columnCount() const { return -1; }
    virtual bool read(VERadizoXMLReader *) { return true; }            // only the attributes of this kind of source
    virtual bool write(VERadizoXMLWriter *) { return true; }
    virtual bool open() = 0;
    virtual bool close() = 0;
    virtual bool first() = 0;
    virtual bool last() = 0;
    virtual bool next() = 0;
    virtual bool previous() = 0;
    virtual bool hasNext() = 0;
    virtual bool seek(int row) = 0;
    virtual int size() const = 0;
    virtual bool update();                              // call it when the parent's row, or what evaluate() has found, is another
    virtual QVariant value(QString const &column, bool *ok = nullptr, int role = PlainValue) const = 0;
    virtual QVariant value(int column, bool *ok = nullptr, int role = PlainValue) const = 0;
    virtual bool isValid() const = 0;                   // the cursor is on a row
    virtual void evaluate(VERadizoEvaluator *) { }
    virtual QStringList keywordList();
    virtual QStringList columnNames();
    virtual QVector<VERadizoDataFieldInfo> fieldInfo() const { return {}; }
    virtual QString columnName(int column) const;
    virtual QString columnTitle(int column) const { return columnName(column); }
    virtual QString rowTitle(int) const { return {}; }
    virtual int decimals(int /*column*/) const { return -1; }          // of the column's numbers; unknown: -1
    virtual bool hasColumn(int column) const { return column >= 0 && column < columnCount(); }
    virtual bool hasColumn(QString const &name) const { return VERadizoDataSource::columnIndexByName(name) >= 0; }
    virtual int columnIndexByName(QString const &name) const;
    virtual bool hasParameters() const { return !m_parameters.isEmpty(); }
    virtual QHash<QString, QVariant> &parameters() { return m_parameters; }
    virtual QVariant getUserFunctionValue(QVariant const & /*value*/, QString const & /*arguments*/) const { return {}; }
    virtual QString columnToolTip(int column) const { return columnName(column); }
    virtual QString primaryKeyValue() const;

    // These functions work for every kind of source, also for those that can't count their rows, seek ahead or step back.
    bool isOnRow() const { return m_opened && m_available && isValid(); }          // there is a current record to print
    bool hasRows() const;                               // without a row count only true after first()
    int countRows();                                    // reads all rows, once, if rowCount() is unknown
    bool rewind();                                      // to the first row; false: there is none
    bool moveTo(int row);

    int recno() const { return m_recno; }
    int &recno() { return m_recno; }
    int currentRow() const { return m_recno; }
    QVector<int> place() const;                         // identifies the record: the source, its row and its parents' rows
    bool &flagBegin() { return m_flagBegin; }
    bool &flagEnd() { return m_flagEnd; }
    void setOpened(bool on) { m_opened = on; }
    bool isOpened() const { return m_opened; }
    void setAvailable(bool on) { m_available = on; }
    bool isAvailable() const { return m_available; }
    void setDone(bool on) { m_done = on; }
    bool isDone() const { return m_done; }
    void setErrorHandler(VERadizoError *error) { m_error = error; }
    VERadizoError *error() const { return m_error; }

    void setID(QString const &id) { m_id = id; }
    void setId(QString const &id) { m_id = id; }
    QString id() const { return m_id; }
    void setDataSourceType(DataSourceType type) { m_dataSourceType = type; }
    DataSourceType dataSourceType() const { return m_dataSourceType; }
    void setEnabled(bool on) { m_enabled = on; }
    bool isEnabled() const { return m_enabled; }
    void setUseApiOnly(bool on) { m_useApiOnly = on; }                  // the file then only enables or disables the source
    bool isUseApiOnly() const { return m_useApiOnly; }
    void setAllowEmpty(bool on) { m_allowEmpty = on; }
    bool allowEmpty() const { return m_allowEmpty; }
    void setBriefDescription(QString const &text) { m_briefDescription = text; }
    QString briefDescription() const { return m_briefDescription; }
    void setLongDescription(QString const &text) { m_longDescription = text; }
    QString longDescription() const { return m_longDescription; }

    void setLocationType(LocationType type) { m_locationType = type; }
    LocationType locationType() const { return m_locationType; }
    void setSpecText(QString const &text) { m_specText = text; }        // the statement, or the data itself
    void setSpecification(QString const &text) { m_specText = text; }
    QString specText() const { return m_specText; }
    QString specification() const { return m_specText; }
    QString &specificationRef() { return m_specText; }
    void setFileName(QString const &name) { m_fileName = name; }        // file name, URL, or the name of a parameter
    QString rawFileName() const { return m_fileName; }
    QString fileName() const;
    void setEncoding(QString const &encoding) { m_encoding = encoding; }
    QString encoding() const { return m_encoding; }
    void setRecordFilter(QString const &filter) { m_recordFilter = filter; }       // the engine does not apply it
    QString recordFilter() const { return m_recordFilter; }
    void setConnectionType(ConnectionType type) { m_connectionType = type; }
    ConnectionType connectionType() const { return m_connectionType; }
    void setConnectionID(QString const &id) { m_connectionID = id; }
    QString connectionID() const { return m_connectionID; }

    void setOpenRole(OpenRoles role) { m_openRole = role; }
    OpenRoles openRole() const { return m_openRole; }
    void setParentId(QString const &id) { m_parentId = id; }            // id of the parent source, or of the group
    QString parentId() const { return m_parentId; }
    void setParentDataSource(VERadizoDataSource *source) { m_parentDataSource = source; }
    VERadizoDataSource *parentDataSource() const { return m_parentDataSource; }
    void setPrimaryKeyColumn(int column) { m_primaryKeyColumn = column; }
    int primaryKeyColumn() const { return m_primaryKeyColumn; }
    void setForeignKeyValue(QString const &key) { m_foreignKeyValue = key; }
    QString foreignKeyValue() const { return m_foreignKeyValue; }
    void setForceUpdateOnStepBackwordInRelation(bool on) { m_forceUpdateOnStepBackwordInRelation = on; }
    bool forceUpdateOnStepBackwordInRelation() const { return m_forceUpdateOnStepBackwordInRelation; }

    void setUseAppearanceRoles(bool on) { m_useAppearanceRoles = on; }
    bool useAppearanceRoles() const { return m_useAppearanceRoles; }
    void addAppearanceRole(int role) { m_appearanceRoles.append(role); }
    QList<int> const &appearanceRoles() const { return m_appearanceRoles; }

    // For fields that the designer creates from its tree of columns.
    void setDataSourceTreeFieldItemResourceType(int type) { m_treeFieldResourceType = type; }
    bool hasDataSourceTreeFieldItemResourceTypeSet() const { return m_treeFieldResourceType.has_value(); }
    int getDataSourceTreeFieldItemResourceType() const { return m_treeFieldResourceType.value_or(-1); }
    void setDataSourceTreeFieldItemTypeId(int id) { m_treeFieldTypeId = id; }
    bool hasDataSourceTreeFieldItemTypeIdSet() const { return m_treeFieldTypeId.has_value(); }
    int getDataSourceTreeFieldItemTypeId() const { return m_treeFieldTypeId.value_or(-1); }

    // Returns the sources of a table in the order in which they were created, or added to a definition.
    static QList<VERadizoDataSource *> inOrder(QHash<QString, VERadizoDataSource *> const &table);
    void moveToEndOfOrder();

signals:
    void updateRequestFKey(QString const &dsID, QString const &foreignKeyValue);
    void updateRequest(QString const &dsID, QString const &data);

protected:
    bool fail(QString const &message, int number = -1) const;          // sets the error; always returns false
    static QVariant answer(bool *ok, bool found, QVariant const &value = QVariant());
    static int columnNumberInName(QString const &name);                // the 3 of "col3" or "3"; 0 for other names
    QStringList keywordsByColumn(QStringList const &columns) const;    // each name, and after it "id.name"
    bool download(QByteArray &content) const;                          // from the URL in fileName()
    bool stepForward(int rows);                                        // for sources that know their row count
    bool stepBack();

    int m_recno = 0;
    int m_countedRows = -1;                             // result of countRows(); reset when the rows change

private:
    QString m_id;
    DataSourceType m_dataSourceType = Custom;
    ConnectionType m_connectionType = Internal;
    LocationType m_locationType = Static;
    VERadizoError *m_error = nullptr;                   // not owned
    bool m_flagBegin = false;
    bool m_flagEnd = false;
    bool m_allowEmpty = true;
    QString m_specText;
    QString m_recordFilter;
    QString m_fileName;
    OpenRoles m_openRole = Begin;
    QString m_parentId;
    bool m_done = false;
    bool m_opened = false;
    bool m_available = true;
    QPointer<VERadizoDataSource> m_parentDataSource;
    QString m_encoding = QStringLiteral("UTF-8");
    int m_primaryKeyColumn = 0;
    QString m_foreignKeyValue;
    bool m_useAppearanceRoles = false;
    bool m_forceUpdateOnStepBackwordInRelation = false;
    bool m_enabled = true;
    bool m_useApiOnly = false;
    QString m_briefDescription;
    QString m_longDescription;
    QString m_connectionID;
    QHash<QString, QVariant> m_parameters;
    QList<int> m_appearanceRoles;
    std::optional<int> m_treeFieldResourceType;
    std::optional<int> m_treeFieldTypeId;
    quint64 m_order = 0;
};

// Moves a source back to its current row at the end of the scope. Null does nothing.
class VERadizoRowKeeper
{
public:
    explicit VERadizoRowKeeper(VERadizoDataSource *source);
    ~VERadizoRowKeeper();
    Q_DISABLE_COPY(VERadizoRowKeeper)

private:
    VERadizoDataSource *m_source;
    int m_row;
};
