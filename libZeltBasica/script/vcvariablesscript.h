#pragma once
#include <QDateTime>
#include <QObject>
#include <QVariant>

class VCCalculador;
class VCDato;

// What scripts read in each of the types that they know. Variables that don't exist read as empty.
class VCVariablesScript : public QObject
{
    Q_OBJECT
public:
    using QObject::QObject;

public slots:
    QString varToString(QString szID) const;
    double varToDouble(QString szID) const;
    qint64 varToInt(QString szID) const;                  // cut toward zero
    bool varToBool(QString szID) const;                   // whether that is 0
    QDateTime varToDateTime(QString szID) const;
    QDate varToDate(QString szID) const;
    QTime varToTime(QString szID) const;

protected:
    virtual VCDato const *BuscaVariable(QString const &szID) const = 0;      // null when there is none
};

// The same with the values that the system gives to formulas.
class VCValoresScript : public VCVariablesScript
{
    Q_OBJECT
public:
    using VCVariablesScript::VCVariablesScript;

public slots:
    virtual int listSize() const;
    virtual int listPos() const;
    virtual int currentPage() const;
    virtual int lastPage() const;
    QString userName() const;
    QString clientCachePath() const;
    bool isAdministrator() const;
    QVariant interchangeDat() const;                      // what a field that is being copied held
    double serieValue() const;                            // while a chart's texts are made
    double serieTotal() const;

protected:
    virtual VCCalculador *GetEvaluador() const = 0;       // null: all are empty

private:
    VCDato ValorSistema(int n) const;
};
