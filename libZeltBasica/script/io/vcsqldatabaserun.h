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

// A connection to an external SQL database and the statement that runs on it: the script class VSqlDatabase, and what
// processes keep by name. Belongs to the thread that made it. User and password go to the connection alone.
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

    // Around each pass of a walk: the query walked is back after it, whatever others the pass has made.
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
        bool m_bAcaba = false;                            // the walk ends with this pass
        friend class VCSqlDataBaseRun;
    };

    bool OpenBD(QString const &szDriver, QString const &szBase, QString const &szUsuario, QString const &szPassword,
                QString const &szOpciones, QString const &szServidor, int nPuerto);
    void LimpiaCacheCatalogo();
    void LimpiaCacheIndexCatalogo();
    QSqlRecord const &GetSqlRecord(QString const &szTabla);
    QSqlField const &GetSqlField(QString const &szTabla, int nCampo);
    QSqlIndex const &GetSqlPrimaryIndex(QString const &szTabla);

    // Drivers: those installed, without their names of old, and those that the choice lists explain.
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
    int numRows() const;                                  // of the result, or changed ones; -1 when nobody knows
    bool nextRegister();
    bool goBeforeFirstRecord();
    void goAfterLastRecord();
    int getColumnCount() const;
    QString getColumnName(int nNumCol) const;
    QVariant getColumn(QString szNombreCol) const;        // of the current row
    QVariant getColumn(int nNumCol) const;

    QStringList tables(int nType = QSql::Tables) const;   // a QSql::TableType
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
    bool Falla(QString const &szError);                   // false

    const QString m_szConexion;                           // its name among those of the program
    QSqlDatabase m_base;
    std::shared_ptr<QSqlQuery> m_pConsulta;               // the last one that succeeded
    VCPasada *m_pPasada = nullptr;                        // the innermost under way
    bool m_bTrasLaUltima = false;                         // sent behind the last row
    QString m_szUltimoError;
    QString m_szDriver;                                   // empty: not installed
    QString m_szBase;
    QString m_szOpciones;
    QString m_szServidor;
    int m_nPuerto = -1;

    // What was asked last about tables: a database may take long to tell.
    QString m_szTablaCampos;
    QSqlRecord m_campos;
    int m_nCampo = -1;
    QSqlField m_campo;
    QString m_szTablaIndice;
    QSqlIndex m_indice;
};

void registerVSqlDatabaseClass(QScriptEngine *pMotor);
