#pragma once
#include <QDateTime>
#include <QObject>
#include <QVariant>

class VCCalculador;
class VCDato;

// Base of objects whose variables scripts can read, converted to the type they need.
// Variables that don't exist have empty values.
class VCVariablesScript : public QObject
{
    Q_OBJECT
public:
    using QObject::QObject;

public slots:
    QString varToString(QString szID) const;
    double varToDouble(QString szID) const;
    qint64 varToInt(QString szID) const;                  // truncated toward zero
    bool varToBool(QString szID) const;                   // false: varToInt() is 0
    QDateTime varToDateTime(QString szID) const;
    QDate varToDate(QString szID) const;
    QTime varToTime(QString szID) const;

protected:
    virtual VCDato const *BuscaVariable(QString const &szID) const = 0;      // null if there is none
};

// Adds the system variables of formulas, such as the user's name.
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
    QVariant interchangeDat() const;                      // value of the source field, while a formula converts it for another record
    double serieValue() const;                            // set while the texts of a chart are computed
    double serieTotal() const;

protected:
    virtual VCCalculador *GetEvaluador() const = 0;       // null: system variables are empty

private:
    VCDato ValorSistema(int n) const;
};
