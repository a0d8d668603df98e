/*
 * Accumulates a total record by record and publishes it as the value of the base class after each
 * change. updateOnce() filters out records that were already added, update() adds an input, and
 * correction() takes the last one out or puts it back. These steps share a small state,
 * m_lastInputState, which tells whether the last record is in the total. Set the function before
 * the initial value and the first input, because it decides which of the accumulators is used.
 */
#include "veradizovariable.h"
#include "veradizowords.h"
#include <algorithm>
#include <cmath>
#include <limits>

static char const *const variableFunctionWords[] = {"COUNT", "SUM", "AVERAGE", "STD", "MIN", "MAX", "SYSTEM"};
static char const *const variableScopeWords[] = {"Report", "Page", "Group"};
static constexpr double startOfMinimum = 1.79769e308;

// Keeps the conversion to int defined: 3.9 gives 3, while 3e9 and NaN give 0.
static int wholePartOfTotal(double value)
{
    return std::abs(value) < std::numeric_limits<int>::max() ? int(value) : 0;
}

VERadizoVariable::VERadizoVariable() : VERadizoData(Numeric)
{
    setID(QString());
}

QString VERadizoVariable::functionToName() const
{
    return indexToWord(variableFunctionWords, m_function);
}

VERadizoVariable::FunctionType VERadizoVariable::nameToFunction(QString const &name)
{
    const int function = wordToIndex(variableFunctionWords, name, Count, Qt::CaseInsensitive);
    // SYSTEM can't be chosen by its name: it is read as COUNT, like an unknown word.
    return function == System ? Count : FunctionType(function);
}

QString VERadizoVariable::scopeToName() const
{
    return indexToWord(variableScopeWords, m_scope);
}

VERadizoVariable::ResetScope VERadizoVariable::nameToScope(QString const &name)
{
    return ResetScope(wordToIndex(variableScopeWords, name, Report, Qt::CaseInsensitive));
}

void VERadizoVariable::setInitValue(double value)
{
    m_initCount = m_function == Count ? wholePartOfTotal(value) : 0;
    m_initValue = m_function == Count ? 0 : value;
}

double VERadizoVariable::initValue() const
{
    if (m_function == Count)
        return m_initCount;
    // MIN ignores the initial value that was set and starts near the largest double, so that the
    // first input replaces it.
    return m_function == Min ? startOfMinimum : m_initValue;
}

void VERadizoVariable::reset()
{
    forgetRecords();
    resetTotal();
}

void VERadizoVariable::resetForPage()
{
    // Unlike reset(), this keeps m_lastPlace: a record that continues on the new page still equals
    // the last one, and updateOnce() doesn't add it again.
    m_places.clear();
    if (m_lastInputState == LastInput::Repeated)        // correction(Reapply) will add the record to the new page's total
        m_lastInputState = LastInput::Withdrawn;
    resetTotal();
}

void VERadizoVariable::resetTotal()
{
    m_accumulator = initValue();
    // MIN's huge start is left out, as it would outweigh every real input.
    m_largest = std::abs(m_function == Min ? 0 : initValue());
    m_counter = wholePartOfTotal(initValue());
    m_samples.clear();
    m_deviations = 0;
    m_squaredDeviations = 0;
    m_inputs = 0;
    m_failed = false;
    m_accumulatorBefore.reset();
    // A withdrawn record stays withdrawn, so that Reapply can add it to the new total.
    if (m_lastInputState != LastInput::Withdrawn)
        m_lastInputState = LastInput::Absent;
    setValue(initValue());
}

void VERadizoVariable::updateOnce(QVariant const &input, QVector<int> const &place, bool comesAgain)
{
    // The same record is still current, for example for its next line. For the places A, A, B, A,
    // all with comesAgain, A and B are added once each; the last A is found in m_places.
    if (place == m_lastPlace)
        return;
    m_lastPlace = place;
    if (m_places.contains(place)) {
        // The input is kept although it isn't added: after a reset for a new page, Reapply may
        // need it.
        m_lastInput = input;
        m_lastInputState = LastInput::Repeated;
        return;
    }
    // Remembers just the places that can return, which keeps the set small in long reports.
    if (comesAgain)
        m_places.insert(place);
    update(input);
}

void VERadizoVariable::beginList()
{
    // Without this, a first record with the same place as the last one of the previous list would
    // be taken for its continuation and not be looked up in m_places.
    m_lastPlace.clear();
    skipRecord();
}

void VERadizoVariable::forgetRecords()
{
    m_lastPlace.clear();
    m_places.clear();
}

void VERadizoVariable::update(QVariant const &input, CorrectionType type)
{
    if (type == Regular)
        m_lastInput = input;
    // A SYSTEM variable doesn't take its value from records.
    if (m_function < Count || m_function > Max)
        return;
    // Relies on the order of FunctionType: COUNT and SUM come before Average and go on with an
    // empty input, so COUNT counts it.
    if (m_function >= Average && isNothing(input)) {    // an empty value doesn't count for averages, deviations and extremes
        skipRecord();
        if (m_inputs == 0)
            show(QVariant());
        return;
    }
    if (type == Withdraw)
        withdraw(toNumber(input));
    else
        add(toNumber(input));
    m_lastInputState = type == Withdraw ? LastInput::Withdrawn : LastInput::Included;
    show(result());
}

void VERadizoVariable::correction(CorrectionType type)
{
    // Only a record in the total can be withdrawn, and only a withdrawn one reapplied, so repeated
    // calls can't remove or add it twice.
    if ((type == Withdraw && m_lastInputState != LastInput::Included) || (type == Reapply && m_lastInputState != LastInput::Withdrawn))
        return;
    // resetForPage() may have cleared the places since the record was added.
    if (type == Reapply)
        m_places.insert(m_lastPlace);
    update(QVariant(m_lastInput), type);
}

void VERadizoVariable::modifyValue(double value)
{
    m_modified = true;
    if (m_function == Count) {
        m_counter = wholePartOfTotal(value);
        show(m_counter);
        return;
    }
    m_accumulator = value;
    // The saved total is from before the modification; restoring it in withdraw() would undo the
    // new value.
    m_accumulatorBefore.reset();
    show(value);
}

void VERadizoVariable::fail()
{
    m_failed = true;
    setValue(QVariant());
}

void VERadizoVariable::inputIsMissing()
{
    if (!m_modified && !m_lastInput.isValid() && !m_expression.isEmpty())
        setValue(QVariant());
}

// Shows no value after a failure: the total would look complete, but lack the records that failed.
void VERadizoVariable::show(QVariant const &value)
{
    setValue(m_failed ? QVariant() : value, Numeric);
}

void VERadizoVariable::add(double x)
{
    m_accumulatorBefore = m_accumulator;
    m_lastAdded = x;
    m_counter++;
    m_inputs++;
    if (m_function == Min)
        m_accumulator = qMin<long double>(m_accumulator, x);
    else if (m_function == Max)
        m_accumulator = qMax<long double>(m_accumulator, x);
    else
        m_accumulator += x;
    m_largest = std::max({m_largest, std::abs(m_accumulator), static_cast<long double>(std::abs(x))});
    if (m_function == Std) {
        // Append first: countSample() measures from m_samples.first(), which must exist even for
        // the first sample.
        m_samples.append(x);
        countSample(x, 1);
    }
}

void VERadizoVariable::withdraw(double x)
{
    m_counter--;
    m_inputs--;
    // Restores the exact earlier total. For MIN and MAX this is the only way back: after 5 and 3
    // the minimum is 3, and 5 can't be calculated from that.
    if (m_accumulatorBefore && x == m_lastAdded)
        m_accumulator = *m_accumulatorBefore;
    else if (m_function != Min && m_function != Max)
        m_accumulator -= x;
    m_accumulatorBefore.reset();
    if (!m_samples.isEmpty()) {
        // Subtract before removing, since the last sample may also be the first, which
        // countSample() reads.
        countSample(m_samples.last(), -1);
        m_samples.removeLast();
    }
}

// Updates running sums, so that the cost of a record doesn't grow with the number of records before it.
void VERadizoVariable::countSample(double x, int sign)
{
    // Small differences lose less precision when squared than large values that lie close
    // together.
    const long double deviation = static_cast<long double>(x) - m_samples.first();
    m_deviations += sign * deviation;
    m_squaredDeviations += sign * deviation * deviation;
}

QVariant VERadizoVariable::result() const
{
    switch (m_function) {
    case Count:
        return m_counter;
    case Average:
        return m_inputs > 0 && m_counter != 0 ? double(withoutNoise(m_accumulator, m_largest) / m_counter) : 0.0;
    case Std: {
        const int n = m_samples.size();
        // Divides by n, not n - 1. The samples 2, 4 and 6 have the deviations 0, 2 and 4, with the
        // sums 6 and 20: (20 - 36 / 3) / 3 is 2.67, and its root 1.63. Rounding can make the
        // difference slightly negative, which qMax() keeps from the root.
        return n < 2 ? 0.0 : std::sqrt(qMax(0.0, double((m_squaredDeviations - m_deviations * m_deviations / n) / n)));
    }
    case Min:
        // When the only input has been withdrawn, the accumulator holds the huge start again,
        // which mustn't be shown.
        return m_inputs > 0 ? double(m_accumulator) : 0.0;
    default:
        return withoutNoise(m_accumulator, m_largest);
    }
}
