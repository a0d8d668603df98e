#pragma once
#include <QDateTime>
#include <QHash>
#include <QMutex>
#include <QObject>
#include <QPointer>
#include <QVector>

class QScriptEngine;
class VCMapCaja;
class VCMapObjeto;

// The script class VProjectInfo: a box (infoscript.h). An object that a script has created is empty
// until loadFromData() gives it a box of its own.
class VCInfoProjectForScript : public QObject
{
    Q_OBJECT
public:
    enum ProjectType { TypeDat, TypeApp };
    Q_ENUM(ProjectType)

    explicit VCInfoProjectForScript(VCMapCaja const *pCaja = nullptr);
    ~VCInfoProjectForScript() override;
    static VCInfoProjectForScript *Nulo();
    static VCInfoProjectForScript *De(VCMapCaja const *pCaja);               // Nulo() for null
    VCMapCaja const *GetCaja() const { return m_pCaja; }

public slots:
    bool isNull() const { return this == Nulo(); }
    QString id() const;
    QString alias() const;
    QString name() const;
    int type() const;
    QString version() const;
    QDateTime saved() const;
    int history() const;
    void setHistory(int nHistory);                        // doesn't mark the box as modified

    // Functions with "all" in their name include the boxes from which this one inherits.
    int tableCount() const;
    QObject *tableInfo(int nIndex);
    QObject *tableInfo(QString const &szIdPrimario) const;
    int allTableCount();
    QObject *allTableInfo(int nIndex);
    int objectCount(int nObjectType) const;
    QObject *objectInfo(int nObjectType, QString const &szIdPrimarioObject) const;
    QObject *objectInfo(int nObjectType, int nIndexObject);
    int allObjectCount(int nObjectType);
    QObject *allObjectInfo(int nObjectType, int nIndexObject);
    QObjectList unUsedObjects() const;                    // objects of this box that no loaded box uses

    int legacyProjectCount() const;
    QObject *legacyProjectInfo(int nIndex) const;
    QObject *bankInfo() const;

    bool loadFromData(QByteArray const &baBuffer, int nProjectType);
    QByteArray saveToData() const;

protected slots:
    void onCajaModified();

private:
    using Objetos = QVector<QPointer<const VCMapObjeto>>;                    // entries become null if their box is unloaded
    Objetos GetObjectList(int nTipo);
    Objetos GetAllObjectList(int nTipo);
    template <typename Recoge> Objetos Recordados(QHash<int, Objetos> &porTipo, int nTipo, Recoge recoge);
    void Vigila(VCMapCaja const *pCaja);

    VCMapCaja const *m_pCaja;
    bool m_bCajaPropia = false;
    QMutex m_mutex;                                       // for the next two: scripts on several threads share this object
    QHash<int, Objetos> m_propios;
    QHash<int, Objetos> m_todos;
};

void registerVProjectInfoClass(QScriptEngine *pMotor);
