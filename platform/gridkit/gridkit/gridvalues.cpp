/*
 * Defines the order of cell values, for sorting whole columns and for comparing single pairs.
 * keyOf() reduces a value to nothing, a number or a text. sortRows() then replaces each text by
 * its rank in the collator's order, so that its final sort compares only numbers. compareValues()
 * gives the same order for one pair by asking the collator directly.
 */
#include "gridvalues.h"
#include "gridtypes.h"
#include <QCollator>
#include <QDateTime>
#include <QHash>
#include <algorithm>
#include <cmath>
#include <numeric>

namespace GridKit {
namespace {

struct SortKey
{
    // The order of the enumerators is the sorting order: empty values first, then numbers, then
    // texts.
    enum Kind { Nothing, Number, Text } kind = Nothing;
    int row = 0;
    double number = 0;                                    // for a text: rank among the column's texts

    // Keys of two texts are equal until their ranks are filled in, so keys fresh from keyOf()
    // can't order texts.
    bool operator<(SortKey const &other) const { return kind != other.kind ? kind < other.kind : number < other.number; }
};

SortKey numberKey(bool valid, double number) { return valid ? SortKey {SortKey::Number, 0, number} : SortKey(); }

SortKey keyOf(QVariant const &value)
{
    switch (value.userType()) {
    case QMetaType::QString: return value.toString().isEmpty() ? SortKey() : SortKey {SortKey::Text};
    // Dates count days, times count milliseconds of the day and date-times count milliseconds
    // since the epoch, so the numbers are comparable only within one type.
    case QMetaType::QDate: return numberKey(value.toDate().isValid(), double(value.toDate().toJulianDay()));
    case QMetaType::QTime: return numberKey(value.toTime().isValid(), value.toTime().msecsSinceStartOfDay());
    case QMetaType::QDateTime: return numberKey(value.toDateTime().isValid(), double(value.toDateTime().toMSecsSinceEpoch()));
    // NaN becomes nothing, because it is neither less than nor equal to any number and would break
    // the sort. Types that are no amount, such as pictures, end up as nothing too.
    default: return numberKey(isAmount(value) && !std::isnan(value.toDouble()), value.toDouble());
    }
}

// A merge sort that skips parts that are already in order.
template <typename Iterator, typename Less> void sortNearlySorted(Iterator first, Iterator last, Less const &less)
{
    if (last - first < 2)
        return;
    const Iterator middle = first + (last - first) / 2;
    sortNearlySorted(first, middle, less);
    sortNearlySorted(middle, last, less);
    // The halves already join in order, so one comparison replaces the merge.
    if (!less(middle[0], middle[-1]))
        return;
    // Leaves out both ends that are already in place. For 1 2 5 7 and 4 6 8 9, only 5 7 and 4 6
    // are merged, since 1 2 precede 4 and 8 9 follow 7.
    const Iterator from = std::upper_bound(first, middle, middle[0], less), to = std::lower_bound(middle, last, middle[-1], less);
    std::inplace_merge(from, middle, to, less);
}

// Returns the rank of each text in the collator's order. Sorts by character codes first, which is fast and nearly right.
// Doesn't use QCollatorSortKey: creating the keys takes more time than they save.
std::vector<int> ranksOf(std::vector<QString> const &texts, QCollator const &collator)
{
    std::vector<int> order(texts.size()), ranks(texts.size());
    std::iota(order.begin(), order.end(), 0);
    std::stable_sort(order.begin(), order.end(), [&](int a, int b) { return texts[a] < texts[b]; });
    sortNearlySorted(order.begin(), order.end(), [&](int a, int b) { return collator.compare(texts[a], texts[b]) < 0; });
    // The first text keeps rank 0, and texts that the collator finds equal share a rank. If it
    // ignores case, "a", "A", "b" get 0, 0, 1.
    for (size_t i = 1; i < order.size(); i++)
        ranks[order[i]] = ranks[order[i - 1]] + (collator.compare(texts[order[i - 1]], texts[order[i]]) != 0);
    return ranks;
}

}

bool isNothing(QVariant const &value) { return keyOf(value).kind == SortKey::Nothing; }

bool isAmount(QVariant const &value)
{
    const int type = value.userType();                    // all integer types lie between Bool and Double
    // Float is tested by itself because its type number lies outside the range.
    return (type >= QMetaType::Bool && type <= QMetaType::Double) || type == QMetaType::Float;
}

QVariant comparedPart(QVariant value)
{
    return value.userType() == QMetaType::QImage || value.userType() == QMetaType::QIcon ? QVariant() : value;
}

int compareValues(QVariant const &a, QVariant const &b, QCollator const &collator)
{
    const SortKey first = keyOf(a), second = keyOf(b);
    // Unless both are texts, the keys alone decide; the last comparison yields 1 or 0.
    if (first.kind != SortKey::Text || second.kind != SortKey::Text)
        return first < second ? -1 : second < first;
    const QString one = a.toString(), other = b.toString();
    return one == other ? 0 : collator.compare(one, other);
}

// Sorts only the distinct texts with the collator, which is slow.
void sortRows(std::vector<int> &rows, GridValues const &values, bool descending, QCollator const &collator)
{
    std::vector<SortKey> keys;
    std::vector<QString> texts;
    QHash<QString, int> known;                            // the place in texts, plus one
    keys.reserve(rows.size());
    for (const int row : rows) {
        // values is indexed by row number, not by the position in rows.
        SortKey key = keyOf(values[row]);
        key.row = row;
        if (key.kind == SortKey::Text) {
            const QString text = values[row].toString();
            // A new text gets a 0 here, which is why places start at 1. The texts b, a, b get
            // places 1, 2, 1 and key numbers 0, 1, 0; their ranks then turn these into 1, 0, 1.
            int &place = known[text];
            if (!place) {
                texts.push_back(text);
                place = int(texts.size());
            }
            key.number = place - 1;
        }
        keys.push_back(key);
    }
    const std::vector<int> ranks = ranksOf(texts, collator);
    for (SortKey &key : keys) {
        if (key.kind == SortKey::Text)
            key.number = ranks[size_t(key.number)];
    }
    // Swapping the operands instead of reversing the result keeps equal rows in their incoming
    // order in both directions. Empty values come last when descending.
    std::stable_sort(keys.begin(), keys.end(), [descending](SortKey const &a, SortKey const &b) { return descending ? b < a : a < b; });
    std::transform(keys.begin(), keys.end(), rows.begin(), [](SortKey const &key) { return key.row; });
}

}
