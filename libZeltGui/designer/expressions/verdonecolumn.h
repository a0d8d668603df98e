#pragma once
#include <QCoreApplication>

class QWidget;

// Variables and groups use only one column of their text and ignore the rest, and so do fields with the source "Data
// source". These functions warn the user if the text looks like a calculation.
class VERDOneColumn
{
    Q_DECLARE_TR_FUNCTIONS(VERDOneColumn)
public:
    static void tellIfCalculation(QWidget *dialog, QString const &text);
    static void tellIfFieldCalculation(QWidget *dialog, QString const &text);

private:
    static void tell(QWidget *dialog, QString const &text, QString const &advice);
};
