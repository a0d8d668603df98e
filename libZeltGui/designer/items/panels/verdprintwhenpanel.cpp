/*
 * Moves print conditions, dynamic positions and shape styles between an item's data and the form.
 * textFields() and styleFields() pair a line edit with the string it edits; load() and store() run
 * over the same pairs in opposite directions, so a further text needs just one more pair. The
 * dialog calls setMode() for the kind of object, setOptions() to fill the form and getOptions() to
 * write it back. Shapes also need setShapeOptions() and getShapeOptions().
 */
#include "verdprintwhenpanel.h"
#include "designer/expressions/verdcodeeditdialog.h"
#include "designer/expressions/verdexpressionbuilderdialog.h"
#include "designer/verdbinding.h"
#include "designer/verddocument.h"
#include "designer/verdmainwindow.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizouserfunction.h"
#include "report/items/veradizoshapeitem.h"

VERDPrintWhenPanel::VERDPrintWhenPanel(QWidget *parent) : QWidget(parent)
{
    setupUi(this);
    connect(btnEditPrintWhen, &QToolButton::clicked, this, &VERDPrintWhenPanel::editPrintWhen);
    connect(btnEditHtmlOpt, &QToolButton::clicked, this, &VERDPrintWhenPanel::editHtmlOpt);
    setMode(ItemMode);
}

void VERDPrintWhenPanel::setMode(Mode mode)
{
    // A number outside the enum leaves the tabs as they were.
    if (mode < ItemMode || mode > SectionMode)
        return;
    tabId->setEnabled(mode != SectionMode);
    tabDynPos->setEnabled(mode != SectionMode);
    tabShape->setEnabled(mode == ShapeMode);
    tabTOC->setEnabled(mode == SectionMode);
    // The page in front may be one that was just disabled, so a section is moved to one it can
    // use.
    if (mode == SectionMode)
        tabWidget->setCurrentWidget(tabPrintWhen);
}

// The pointers lead into the item's own data, so the list must not outlive the item. The callers
// here build it anew for each load or store.
VERDPrintWhenPanel::TextFields VERDPrintWhenPanel::textFields(VERadizoItem *item) const
{
    VERadizoItemData &d = *item->itemData();
    return {{printWhen, &d.printWhen}, {htmlOptions, &d.htmlOptions}, {functionID, &d.funcID}, {dynX, &d.dynPosX},
            {dynY, &d.dynPosY},        {dynWidth, &d.dynWidth},       {dynHeight, &d.dynHeight}};
}

VERDPrintWhenPanel::TextFields VERDPrintWhenPanel::styleFields(VERadizoShapeItem *item) const
{
    VERadizoShapeData &d = *item->shapeData();
    return {{dynFillColor, &d.dynFillColor}, {dynLineColor, &d.dynLineColor}, {dynLineWidth, &d.dynLineWidth}};
}

void VERDPrintWhenPanel::load(TextFields const &fields)
{
    for (auto const &[edit, text] : fields)
        edit->setText(*text);
}

void VERDPrintWhenPanel::store(TextFields const &fields)
{
    for (auto const &[edit, text] : fields)
        *text = VERDBinding::storable(edit->text());
}

void VERDPrintWhenPanel::setOptions(VERadizoItem *item, VERDDocument *document)
{
    // Kept before the test for null, because editPrintWhen() hands it to the expression builder.
    m_document = document;
    if (!item)
        return;
    load(textFields(item));
    zoneID->setValue(item->itemData()->zoneID);
    itemID->setText(item->itemData()->id());
    dynOffset->setChecked(item->itemData()->dynOffset);
    // Must follow load(), since it looks up the function by the text in functionID.
    applyFunctionAccess();
}

void VERDPrintWhenPanel::applyFunctionAccess()
{
    VERadizoUserFunction const *function = m_document->mainWindow()->dummyReportDef()->userFunction(functionID->text());
    if (!function || functionID->text().isEmpty())
        return;
    functionID->setReadOnly(function->userAccess() == VERadizoUserFunction::ReadOnly);
    // A hidden edit keeps its text, and getOptions() still stores it.
    if (function->userAccess() == VERadizoUserFunction::Hidden) {
        functionID->hide();
        labelFunctionId->hide();
    }
}

void VERDPrintWhenPanel::getOptions(VERadizoItem *item)
{
    VERadizoItemData &d = *item->itemData();
    store(textFields(item));
    // The spin box clamps what it is given, so clamping the stored zone too shows whether the user
    // changed it. If the range were 0 to 99, a zone of 150 would be shown as 99, compare equal and
    // stay 150.
    if (zoneID->value() != qBound(zoneID->minimum(), d.zoneID, zoneID->maximum()))      // keeps a zone that is out of range
        d.zoneID = zoneID->value();
    d.setID(VERDBinding::storable(itemID->text()));
    d.dynOffset = dynOffset->isChecked();
}

void VERDPrintWhenPanel::setShapeOptions(VERadizoShapeItem *item, VERDDocument *document)
{
    // Unlike in setOptions(), null leaves the document as it was.
    if (!item)
        return;
    m_document = document;
    load(styleFields(item));
}

void VERDPrintWhenPanel::getShapeOptions(VERadizoShapeItem *item)
{
    store(styleFields(item));
}

void VERDPrintWhenPanel::editPrintWhen()
{
    // Without a result the old condition stays, whereas an empty text as the result replaces it.
    if (const auto condition = VERDExpressionBuilderDialog::buildScript(m_document, parentWidget(), printWhen->text()))
        printWhen->setText(*condition);
}

void VERDPrintWhenPanel::openEditDialog(QLineEdit *edit)
{
    if (const auto code = VERDCodeEditDialog::edit(parentWidget(), edit->text()))
        edit->setText(*code);
}
