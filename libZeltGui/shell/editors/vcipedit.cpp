#include "vcipedit.h"
#include <QRegularExpressionValidator>

VCIPEdit::VCIPEdit(QWidget *pParent) : QLineEdit(pParent)
{
    setInputMask(QStringLiteral("000.000.000.000;_"));
    // The validator sees the mask's blanks as "_". An octet: two digits and a blank, 000-199, 200-249 or 250-255.
    const QString szOcteto = QStringLiteral(
        "((([0-9]|_)([0-9]|_)_)|(([0-1]|_)([0-9]|_)([0-9]|_))|(([2]|_)([0-4]|_)([0-9]|_))|(([2]|_)([5]|_)([0-5]|_)))");
    setValidator(new QRegularExpressionValidator(QRegularExpression(QStringLiteral("^%1.%1.%1.%1$").arg(szOcteto)), this));
}
