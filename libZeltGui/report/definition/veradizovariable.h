#pragma once
#include "veradizodata.h"
#include <QSet>
#include <QVector>
#include <optional>

class VERadizoDataSource;

// A variable of a report: a total over its records. updateOnce() adds each record only once between two resets, even if the
// record is current several times: an invoice for each of its lines, or again in a later detail. A variable of page scope
// doesn't add a record again if only its lines continue on the page.
class VERadizoVariable : public VERadizoData
{
public:
    enum FunctionType : int { Count, Sum, Average, Std, Min, Max, System };
    enum ResetScope : int { Report, Page, Group };
    enum CorrectionType : int { Regular, Withdraw, Reapply };

    VERadizoVariable();

    void setExpression(QString const &expression) { m_expression = expression; }
    QString expression() const { return m_expression; }

    void setFunction(FunctionType function) { m_function = function; }
    void setFunction(QString const &name) { m_function = nameToFunction(name); }
    FunctionType function() const { return m_function; }
    QString functionToName() const;
    static FunctionType nameToFunction(QString const &name);

    void setScope(ResetScope scope) { m_scope = scope; }
    void setScope(QString const &name) { m_scope = nameToScope(name); }
    ResetScope scope() const { return m_scope; }
    QString scopeToName() const;
    static ResetScope nameToScope(QString const &name);

    // The data source of the total. The total is reset when another detail with this source begins. Null, so that no detail
    // resets it, if several sources have added to it.
    void setRelatedDataSource(VERadizoDataSource *source) { m_relatedDataSource = m_inputs == 0 || source == m_relatedDataSource ? source : nullptr; }
    VERadizoDataSource *relatedDataSource() const { return m_relatedDataSource; }

    void setDecimals(int decimals) { m_decimals = decimals; }
    int decimals() const { return m_decimals; }         // decimals of the added values; -1: unknown

    void setInitValue(double value);                    // call it after setFunction(): COUNT uses the integer part
    double initValue() const;

    void reset();
    void resetForPage();
    void beginList();                                   // forgets the last record, so that none is corrected
    void forgetRecords();                               // call it if other records will have the same places
    void update(QVariant const &input, CorrectionType type = Regular);
    void updateOnce(QVariant const &input, QVector<int> const &place, bool comesAgain);       // `place` identifies the record
    // Withdraw removes the last record from the total, Reapply adds it again, also after a reset in between. Does nothing
    // if the record isn't in the total, or hasn't been withdrawn.
    void correction(CorrectionType type);
    void skipRecord() { m_lastInputState = LastInput::Absent; }        // the record has no input: there is nothing to correct
    void modifyValue(double value);
    void fail();                                        // no value until the next reset
    void inputIsMissing();                              // no value, unless a record or a modifier has given one

private:
    enum class LastInput { Absent, Repeated, Included, Withdrawn };

    void resetTotal();
    void add(double x);
    void withdraw(double x);
    void countSample(double x, int sign);
    QVariant result() const;
    void show(QVariant const &value);

    FunctionType m_function = Count;
    ResetScope m_scope = Report;
    VERadizoDataSource *m_relatedDataSource = nullptr;  // not owned
    QString m_expression;
    int m_decimals = -1;
    long double m_accumulator = 0;                      // long double: fewer rounding errors in sums of cents
    long double m_largest = 0;                          // the largest absolute total or input so far
    int m_counter = 0;
    QVector<double> m_samples;                          // STD only
    double m_initValue = 0;
    int m_initCount = 0;
    QVariant m_lastInput;
    QVector<int> m_lastPlace;                           // place of the last record
    QSet<QVector<int>> m_places;                        // places of added records that may be current again

    LastInput m_lastInputState = LastInput::Absent;
    int m_inputs = 0;                                   // number of inputs since the reset
    bool m_failed = false;
    bool m_modified = false;
    double m_lastAdded = 0;
    std::optional<long double> m_accumulatorBefore;     // m_accumulator without m_lastAdded; subtracting would leave a rounding error
    long double m_deviations = 0;                       // sum of the samples' deviations from the first sample
    long double m_squaredDeviations = 0;
};
