#pragma once
#include <QObject>
#include <QSqlDatabase>
#include <QSqlField>
#include <QSqlIndex>
#include <QSqlQuery>
#include <QSqlRecord>
#include <QVariant>
#include <memory>

class QScriptEngine;
class VCEnumList;

// A connection to an external SQL database, with its last query. The script class VSqlDatabase; processes store their
// connections by name. Can only be used on the thread that has created it. Only the QSqlDatabase stores user and password.
class VCSqlDataBaseRun : public QObject
{
    Q_OBJECT
public:
    enum Type {
        Invalid = QVariant::Invalid, Bool = QVariant::Bool, Int = QVariant::Int, UInt = QVariant::UInt,
        LongLong = QVariant::LongLong, ULongLong = QVariant::ULongLong, Double = QVariant::Double, Char = QVariant::Char,
        Map = QVariant::Map, List = QVariant::List, String = QVariant::String, StringList = QVariant::StringList,
        ByteArray = QVariant::ByteArray, BitArray = QVariant::BitArray, Date = QVariant::Date, Time = QVariant::Time,
        DateTime = QVariant::DateTime, Pixmap = QVariant::Pixmap, Image = QVariant::Image, Bitmap = QVariant::Bitmap
    };
    Q_ENUM(Type)

    explicit VCSqlDataBaseRun(QObject *pParent = nullptr);
    ~VCSqlDataBaseRun() override;

    // Exists during each pass of a loop over the rows of a query. Restores this query
    // afterwards, because the pass may have run others.
    class VCPasada
    {
    public:
        explicit VCPasada(VCSqlDataBaseRun &base);
        ~VCPasada();
        Q_DISABLE_COPY(VCPasada)

    private:
        VCSqlDataBaseRun &m_base;
        const std::shared_ptr<QSqlQuery> m_pConsulta;
        VCPasada *const m_pExterior;
        bool m_bAcaba = false;                            // true: the loop ends after this pass
        friend class VCSqlDataBaseRun;
    };

    bool OpenBD(QString const &szDriver, QString const &szBase, QString const &szUsuario, QString const &szPassword,
                QString const &szOpciones, QString const &szServidor, int nPuerto);
    void LimpiaCacheCatalogo();
    void LimpiaCacheIndexCatalogo();
    QSqlRecord const &GetSqlRecord(QString const &szTabla);
    QSqlField const &GetSqlField(QString const &szTabla, int nCampo);
    QSqlIndex const &GetSqlPrimaryIndex(QString const &szTabla);

    // Drivers. GetAvailableDriverList() returns the installed ones without obsolete names, GetQtDriverList() those that
    // have a description here, GetAllDriverList() both.
    static QStringList GetAvailableDriverList();
    static QStringList GetQtDriverList();
    static QString GetDescriptionDriverSql(QString const &szDriver);
    static void GetAvailableDriverList(VCEnumList &lista);
    static void GetAllDriverList(VCEnumList &lista);

public slots:
    QStringList drivers() const { return QSqlDatabase::drivers(); }
    void configure(QString szDriverName, QString szDatabaseName, QString szConnectOptions = QString(), QString szHost = QString(), int nPort = -1);
    bool open(QString szUser, QString szPassword);
    void close();
    bool isOpen() const { return m_base.isOpen(); }
    bool isActive() const { return isOpen() && m_pConsulta && m_pConsulta->isActive(); }
    bool isForwardOnly() const { return isActive() && m_pConsulta->isForwardOnly(); }
    QString getLastError() const { return m_szUltimoError; }

    bool executeSQL(QString szSQL, bool bForwardOnly = false);
    int numRows() const;                                  // rows in the result, or rows changed; -1 if unknown
    bool nextRegister();
    bool goBeforeFirstRecord();
    void goAfterLastRecord();
    int getColumnCount() const;
    QString getColumnName(int nNumCol) const;
    QVariant getColumn(QString szNombreCol) const;        // value in the current row
    QVariant getColumn(int nNumCol) const;

    QStringList tables(int nType = QSql::Tables) const;   // nType: a QSql::TableType
    int fieldCount(QString szTablename);
    QString fieldName(QString szTablename, int nFieldIndex);
    QVariant fieldDefaultValue(QString szTablename, int nFieldIndex);
    bool fieldIsAutoValue(QString szTablename, int nFieldIndex);
    int fieldLength(QString szTablename, int nFieldIndex);
    int fieldPrecision(QString szTablename, int nFieldIndex);
    int fieldType(QString szTablename, int nFieldIndex);  // a Type
    QString primaryIndexName(QString szTablename);
    int primaryIndexFieldCount(QString szTablename);
    QString primaryIndexFieldName(QString szTablename, int nFieldIndex);

private:
    bool HayFilas() const { return isActive() && m_pConsulta->isSelect(); }
    bool Falla(QString const &szError);                   // stores the error and returns false

    const QString m_szConexion;                           // unique name of the Qt connection
    QSqlDatabase m_base;
    std::shared_ptr<QSqlQuery> m_pConsulta;               // the last statement; null if it failed
    VCPasada *m_pPasada = nullptr;                        // innermost loop over rows that is running, or null
    bool m_bTrasLaUltima = false;                         // set by goAfterLastRecord()
    QString m_szUltimoError;
    QString m_szDriver;                                   // empty: not installed
    QString m_szBase;
    QString m_szOpciones;
    QString m_szServidor;
    int m_nPuerto = -1;

    // Cache of the last descriptions of tables, because a database may need long for them.
    QString m_szTablaCampos;
    QSqlRecord m_campos;
    int m_nCampo = -1;
    QSqlField m_campo;
    QString m_szTablaIndice;
    QSqlIndex m_indice;
};

void registerVSqlDatabaseClass(QScriptEngine *pMotor);
