#pragma once
#include <QVariant>
#include <vector>

class QCollator;

// Values in their order: nothing first, then numbers, dates and times by value, then texts as the language has them.
namespace GridKit {

using GridValues = std::vector<QVariant>;                 // of a column, by row

bool isNothing(QVariant const &value);                    // also an empty text or date, and a picture
bool isAmount(QVariant const &value);                     // can be added up
QVariant comparedPart(QVariant value);                    // none of a picture
int compareValues(QVariant const &a, QVariant const &b, QCollator const &collator);

// Rows with equal values stay in the order they had.
void sortRows(std::vector<int> &rows, GridValues const &values, bool descending, QCollator const &collator);

}
