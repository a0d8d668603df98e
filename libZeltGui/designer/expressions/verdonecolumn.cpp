/*
 * Looks for arithmetic around the first $D{...} of a text and warns with advice that fits the
 * caller. The text itself is not changed.
 */
#include "verdonecolumn.h"
#include "textorico.h"
#include <QMessageBox>
#include <QRegularExpression>

void VERDOneColumn::tellIfCalculation(QWidget *dialog, QString const &text)
{
    tell(dialog, text, tr("To calculate, write: <% %1 %>").arg(text));
}

void VERDOneColumn::tellIfFieldCalculation(QWidget *dialog, QString const &text)
{
    tell(dialog, text, tr("To calculate, give the field the source \"Script expression\"."));
}

// Shows the warning if there is a second column, or an arithmetic sign outside the first one.
void VERDOneColumn::tell(QWidget *dialog, QString const &text, QString const &advice)
{
    static const QRegularExpression column(QStringLiteral("\\$D\\{[^}]*\\}"));
    static const QRegularExpression calculation(QStringLiteral("\\$D\\{|[-+*/]"));
    const QRegularExpressionMatch first = column.match(text);
    // Only what is left without the first column counts. "$D{a.x} * 2" leaves " * 2" and warns,
    // while "$D{a.x-y}" leaves nothing, so a minus inside the braces is no calculation.
    const bool calculates = first.hasMatch() && QString(text).remove(first.capturedStart(), first.capturedLength()).contains(calculation);
    if (calculates && !text.contains(QLatin1String("<%")))
        QMessageBox::warning(dialog, tr("Warning"), TalCual(tr("Of \"%1\" only %2 is taken.").arg(text, first.captured()) + QLatin1Char('\n') + advice));
}
