#pragma once
#include <QVariant>
#include <vector>

class QCollator;

// The order of values: empty ones first, then numbers, dates and times, then texts as the language sorts them.
namespace GridKit {

using GridValues = std::vector<QVariant>;                 // values of a column, by row

bool isNothing(QVariant const &value);                    // true also for empty texts and dates, and for pictures
bool isAmount(QVariant const &value);                     // can be added up
QVariant comparedPart(QVariant value);                    // the value itself, or a null one for a picture
int compareValues(QVariant const &a, QVariant const &b, QCollator const &collator);

// Rows with equal values stay in the order they had.
void sortRows(std::vector<int> &rows, GridValues const &values, bool descending, QCollator const &collator);

}
