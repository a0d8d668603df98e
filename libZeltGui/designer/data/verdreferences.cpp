/*
 * Carries new IDs of data sources, variables, groups and scripts into everything in a report
 * definition that refers to them. The maps from old to new IDs are filled through note(), then
 * rename() walks through sections with their items and groups, variables, data sources and
 * scripts. Renaming chooses for each text how IDs are written in it: as a token, as a column
 * expression, or as the whole text. isVariableUsed() is separate and searches the saved form of
 * the document.
 */
#include "verdreferences.h"
#include "designer/verddocument.h"
#include "report/data/veradizodatasource.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizogroup.h"
#include "report/definition/veradizosection.h"
#include "report/definition/veradizovariable.h"
#include "report/items/veradizobarcodeitem.h"
#include "report/items/veradizolabelitem.h"
#include "report/items/veradizoshapeitem.h"
#include "report/items/veradizotextitem.h"
#include <QRegularExpression>
#include <QUndoStack>

namespace {

// Replaces IDs in a text. The first group of the pattern matches an ID.
QString renamed(QString const &text, QRegularExpression const &pattern, QHash<QString, QString> const &ids)
{
    // Goes through the original text once and never looks at replaced parts again. So two IDs can
    // swap their names: with a to b and b to a, each is replaced exactly once.
    QString result;
    int done = 0;
    for (auto it = pattern.globalMatch(text); it.hasNext();) {
        const QRegularExpressionMatch match = it.next();
        // With orders renamed to sales, "$D{orders.amount}" gives "$D{" and "sales" here;
        // ".amount}" follows as the rest. An ID that isn't in the map is its own default and
        // stays.
        result += text.midRef(done, match.capturedStart(1) - done) + ids.value(match.captured(1), match.captured(1));
        done = match.capturedEnd(1);
    }
    return result + text.midRef(done);
}

class Renaming
{
public:
    explicit Renaming(VERDReferences const &references) : m_ids(references) { }

    // inText() renames only what is inside tokens. inColumn() also renames a column without
    // a token, or in a function such as YEAR{ }.
    QString inText(QString const &text) const
    {
        // The dot is required: "$D{amount}" names no data source and stays as it is. In
        // "$D{MLTXT(orders.note)}" the ID is found behind the parenthesis.
        static const QRegularExpression columns("\\$D\\{(?:MLTXT\\()?([^{}.]+)\\.");
        static const QRegularExpression scans("\\$SCAN\\{([^{},]+)");
        return withVariablesAndScripts(renamed(renamed(text, columns, m_ids.dataSources), scans, m_ids.dataSources));
    }
    QString inColumn(QString const &expression) const
    {
        // The ID stands at the start or after a brace, and ends at the first dot. This finds
        // orders in "orders.amount" as well as in "YEAR{orders.date}".
        static const QRegularExpression column("(?:^|\\{)([^{}.]+)\\.");
        return withVariablesAndScripts(renamed(expression, column, m_ids.dataSources));
    }
    QString inContent(QString const &text, VERadizoItem const *item) const
    {
        // The source type tells what the text means. For a variable it is the bare ID and is
        // looked up as a whole; for columns it is an expression; other texts can contain IDs only
        // in tokens.
        switch (item->itemData()->sourceType) {
        case VERadizoItem::DataSource:
        case VERadizoItem::FileFromDataSource:
        case VERadizoItem::UrlFromDataSource:
            return inColumn(text);
        case VERadizoItem::Variable:
            return m_ids.variables.value(text, text);
        default:
            return inText(text);
        }
    }

    void inItem(VERadizoItem *item) const;
    void inSection(VERadizoSection *section) const;

private:
    QString withVariablesAndScripts(QString const &text) const
    {
        static const QRegularExpression variables("\\$V\\{([^{}]+)\\}");
        static const QRegularExpression scripts("\\$S\\{([^{}]+)\\}");
        return renamed(renamed(text, variables, m_ids.variables), scripts, m_ids.scripts);
    }

    // Not a copy, so the maps must outlive this object, as they do in rename().
    VERDReferences const &m_ids;
};

void Renaming::inItem(VERadizoItem *item) const
{
    VERadizoItemData *data = item->itemData();
    data->text = inContent(data->text, item);
    for (QString *expression : {&data->printWhen, &data->dynPosX, &data->dynPosY, &data->dynWidth, &data->dynHeight})
        *expression = inText(*expression);
    if (auto *label = dynamic_cast<VERadizoLabelItem *>(item)) {
        // Translations have the same source type as the text of the label, so they must be read in
        // the same way.
        for (QString &text : label->labelData()->translations)
            text = inContent(text, item);
        label->labelData()->formatCode = inText(label->labelData()->formatCode);
    } else if (auto *shape = dynamic_cast<VERadizoShapeItem *>(item)) {
        for (QString *expression : {&shape->shapeData()->dynFillColor, &shape->shapeData()->dynLineColor, &shape->shapeData()->dynLineWidth})
            *expression = inText(*expression);
    } else if (auto *text = dynamic_cast<VERadizoTextItem *>(item)) {
        text->textData()->html = inText(text->textData()->html);
        // The item gets the new text too, not just its data.
        text->setHtml(text->textData()->html);
    }
    item->update();
}

void Renaming::inSection(VERadizoSection *section) const
{
    section->dataSourceId = m_ids.dataSources.value(section->dataSourceId, section->dataSourceId);
    section->secondaryDataSourceId = m_ids.dataSources.value(section->secondaryDataSourceId, section->secondaryDataSourceId);
    for (QString *expression : {&section->printWhen, &section->pageBreakExp, &section->descriptor})
        *expression = inText(*expression);
    for (VERadizoItem *item : section->itemsBottomToTop())
        inItem(item);
    for (VERadizoGroup *group : qAsConst(section->groups)) {
        // A group expression may be a column without a token, but a page break expression is
        // searched for tokens only.
        group->setGroupExp(inColumn(group->expression()));
        group->setPageBreakExp(inText(group->pageBreakExp()));
        // Each entry is a bare variable ID. With b renamed to c, "a,b" becomes "a,c"; an empty
        // list stays empty.
        QStringList resets = group->resetVarList().split(QLatin1Char(','));
        for (QString &id : resets)
            id = m_ids.variables.value(id, id);
        group->setResetVarList(resets.join(QLatin1Char(',')));
    }
}

}

bool VERDReferences::isVariableUsed(VERDDocument const *document, QString const &id)
{
    // The saved text contains the ID with &, < and > escaped, so this comes first. Escaping for
    // the pattern follows, as an ID may contain characters such as a dot.
    const QString name = QRegularExpression::escape(id.toHtmlEscaped());
    // Finds a variable field whose content is exactly the ID, possibly after a tr tag. The final <
    // prevents "sum" from being found in "sum2".
    const QString inField = QStringLiteral("ftype=\"var\"[^>]*>(?:\\s*<tr[^>]*>)?%1<").arg(name);
    return document->saveToString().contains(QRegularExpression(inField + QStringLiteral("|\\$V\\{%1\\}").arg(name)));
}

void VERDReferences::note(QHash<QString, QString> &ids, QString const &before, QString const &now)
{
    // An empty ID on either side means that there is nothing to rename from or to. Leaving out
    // unchanged IDs keeps the maps empty if nothing was renamed, which rename() relies on.
    if (!before.isEmpty() && !now.isEmpty() && before != now)
        ids.insert(before, now);
}

void VERDReferences::rename(VERDDocument *document) const
{
    // Returns before the undo stack is cleared, so the history is lost only if there is something
    // to rename.
    if (dataSources.isEmpty() && variables.isEmpty() && groups.isEmpty() && scripts.isEmpty())
        return;
    VERadizoDef *def = document->reportDef();
    // The changes below are made directly and not as undo commands. An older command could bring
    // the former IDs back.
    document->undoStack()->clear();
    const Renaming renaming(*this);
    for (VERadizoSection *section : def->sections())
        renaming.inSection(section);
    for (VERadizoVariable *variable : def->orderedVariables())
        variable->setExpression(renaming.inColumn(variable->expression()));
    for (VERadizoDataSource *source : def->orderedDataSources()) {
        // The parent of a source that is opened by a group is a group ID; otherwise it is the ID
        // of another data source. The same name may occur in both maps.
        QHash<QString, QString> const &parents = source->openRole() == VERadizoDataSource::Group ? groups : dataSources;
        source->setParentId(parents.value(source->parentId(), source->parentId()));
        // Only tokens are renamed here: a plain "orders.amount" in SQL means a table, not a data
        // source.
        source->setSpecification(renaming.inText(source->specText()));
    }
    // Works on a copy and hands it back at the end. Only the code changes; the keys stay as they
    // are.
    QHash<QString, QString> codes = def->scripts();
    for (QString &code : codes)
        code = renaming.inText(code);
    def->addScripts(codes);
}
