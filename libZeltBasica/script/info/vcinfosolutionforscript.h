/*
 * Wraps a constant VCSitio pointer in a QObject and offers its data as slots, which Qt Script can
 * call by name.
 */
#pragma once
#include <QDateTime>
#include <QObject>

class QScriptEngine;
class VCSitio;

// The script class VSolutionInfo: a solution (infoscript.h).
class VCInfoSolutionForScript : public QObject
{
    Q_OBJECT
public:
    explicit VCInfoSolutionForScript(VCSitio const *pSitio = nullptr);
    static VCInfoSolutionForScript *Nulo();

public slots:
    // Compares addresses and doesn't test m_pSitio: another object constructed with a null pointer
    // returns false here.
    bool isNull() const { return this == Nulo(); }
    QString name() const;
    QString version() const;
    uchar style() const;
    bool isLocal() const;
    bool isShared() const;
    QString descriptionShared() const;
    bool isImported() const;
    QString descriptionImported() const;
    QString server() const;
    QString pathLocal() const;
    QString fullName() const;
    QString lumo() const;
    uint buildNumber() const;
    QDateTime buildDateTime() const;
    QString serverImported() const;
    bool isLoaded() const;
    bool isVisible() const;
    bool isAbleToCreateProjects() const;

private:
    // Not owned, and fixed at construction: the VCSitio must still exist when a getter is called.
    VCSitio const *const m_pSitio;
};

void registerVSolutionInfoClass(QScriptEngine *pMotor);
