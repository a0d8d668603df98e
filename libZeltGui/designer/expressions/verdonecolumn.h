#pragma once
#include <QCoreApplication>

class QWidget;

// A total, a group and a field whose source is "Data source" take one column from their text, whatever stands around it. Who has
// written a calculation there is told when he accepts it.
class VERDOneColumn
{
    Q_DECLARE_TR_FUNCTIONS(VERDOneColumn)
public:
    static void tellIfCalculation(QWidget *dialog, QString const &text);
    static void tellIfFieldCalculation(QWidget *dialog, QString const &text);

private:
    static void tell(QWidget *dialog, QString const &text, QString const &advice);
};
