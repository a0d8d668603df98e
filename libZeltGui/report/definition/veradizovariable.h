#pragma once
#include "veradizodata.h"
#include <QSet>
#include <QVector>
#include <optional>

class VERadizoDataSource;

// A running total. Each record counts once between two resets, however often it comes by: for each of its lines, or in a later
// list. So it does once in the report and in each group; and on each page, but for one that its rows only go on to.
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

    // A list over it begins the total anew; but none does where several have fed it.
    void setRelatedDataSource(VERadizoDataSource *source) { m_relatedDataSource = m_inputs == 0 || source == m_relatedDataSource ? source : nullptr; }
    VERadizoDataSource *relatedDataSource() const { return m_relatedDataSource; }

    void setDecimals(int decimals) { m_decimals = decimals; }
    int decimals() const { return m_decimals; }         // of what it adds up; -1: not known

    void setInitValue(double value);                    // under the function set now: COUNT keeps the whole part
    double initValue() const;

    void reset();
    void resetForPage();
    void beginList();                                   // no record goes on, and none is to be corrected
    void forgetRecords();                               // others come in their places
    void update(QVariant const &input, CorrectionType type = Regular);
    void updateOnce(QVariant const &input, QVector<int> const &place, bool comesAgain);       // for the record there
    // Takes the last record out, or puts it back, also after a reset in between. Only a record that is in the total
    // comes out, and only one that came out goes back.
    void correction(CorrectionType type);
    void skipRecord() { m_lastInputState = LastInput::Absent; }        // it gives no input, so a correction has none to move
    void modifyValue(double value);
    void fail();                                        // until the next reset it has no value
    void inputIsMissing();                              // nor has one whose column no record has, unless modifiers give it one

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
    long double m_accumulator = 0;                      // a sum of cents shows no rounding errors
    long double m_largest = 0;                          // that it has been or got, without its sign
    int m_counter = 0;
    QVector<double> m_samples;                          // STD only
    double m_initValue = 0;
    int m_initCount = 0;
    QVariant m_lastInput;
    QVector<int> m_lastPlace;                           // of the record that came by last
    QSet<QVector<int>> m_places;                        // of those that have counted and come again

    LastInput m_lastInputState = LastInput::Absent;
    int m_inputs = 0;                                   // since the reset
    bool m_failed = false;
    bool m_modified = false;
    double m_lastAdded = 0;
    std::optional<long double> m_accumulatorBefore;     // of m_lastAdded: subtracting it would leave a rounding error
    long double m_deviations = 0;                       // of the samples from the first one, and their squares
    long double m_squaredDeviations = 0;
};
