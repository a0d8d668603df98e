/*
 * Lets the user assemble an expression from names and operators, and returns it with its source
 * type. build() runs the dialog modally; the constructor fills the combo boxes and the tree before
 * it connects them. From then on the source type steers the rest: updateSourceType() enables the
 * controls that fit it, and addSymbol() either inserts a chosen name as a token or replaces the
 * whole text with it. Operator signs skip addSymbol() and go straight to insert().
 */
#include "verdexpressionbuilderdialog.h"
#include "designer/highlighters/scripthighlighter.h"
#include "designer/verdbinding.h"
#include "designer/verddocument.h"
#include "designer/verdmainwindow.h"
#include "report/definition/veradizodef.h"
#include "report/evaluation/veradizoevaluator.h"
#include "ui_verdexpressionbuilderdialog.h"
#include <QButtonGroup>

VERDExpressionBuilderDialog::VERDExpressionBuilderDialog(VERDDocument *document, QList<int> const &sourceTypes, int sourceType,
                                                         QWidget *parent)
    : QDialog(parent), ui(new Ui::VERDExpressionBuilderDialog), m_document(document), m_operators(new QButtonGroup(this))
{
    ui->setupUi(this);
    ScriptHighlighter::setUpEditor(ui->editor);
    ui->comboRole->hide();
    ui->lblRole->hide();
    ui->splitter->setSizes({200, 400});
    ui->comboSt->setAvailableItems(sourceTypes);
    // The type is set and the choices are filled before connectChoices(), so no slot of this class
    // runs on half-filled controls. That is why both update functions are called by hand
    // afterwards. The columns also need the tree that fillChoices() has filled.
    setSourceType(sourceType);
    fillChoices();
    connectChoices();
    updateDataSourceColumns();
    updateSourceType();
    ui->editor->setFocus();
}

VERDExpressionBuilderDialog::~VERDExpressionBuilderDialog() = default;

std::optional<VERDExpressionBuilderDialog::Source>
VERDExpressionBuilderDialog::build(VERDDocument *document, QWidget *parent, QList<int> const &sourceTypes, Source const &source)
{
    VERDExpressionBuilderDialog dialog(document, sourceTypes, source.type, parent);
    dialog.setExpression(source.text);
    if (dialog.exec() != Accepted)
        return std::nullopt;
    // The user may have switched the source type in the dialog, so callers have to take over the
    // type along with the text.
    return Source {dialog.sourceType(), dialog.expression()};
}

std::optional<QString> VERDExpressionBuilderDialog::buildScript(VERDDocument *document, QWidget *parent, QString const &script)
{
    // Only Expression is passed as an available type, so the type of the result is dropped.
    const auto built = build(document, parent, {VERadizoItem::Expression}, {VERadizoItem::Expression, script});
    return built ? std::optional(built->text) : std::nullopt;
}

// Offers the parameters of the main window, not those of the report.
void VERDExpressionBuilderDialog::fillChoices()
{
    using Evaluator = VERadizoEvaluator;
    VERadizoDef *def = m_document->reportDef();
    VERadizoDef *parameters = m_document->mainWindow()->dummyReportDef();
    const QStringList systemVariables = Evaluator::availableSystemVariables();
    ui->comboDataSource->addItems(def->dataSourceIdList());
    ui->comboVar->addItems(def->variableIdList() + systemVariables);
    ui->comboPar->addItems(parameters->parameterIdList());
    ui->comboDSFunction->addItems(Evaluator::arrayToStringList(Evaluator::availableDataSourceFunctions()));
    ui->comboValueFunction->addItems(Evaluator::arrayToStringList(Evaluator::availableValueFunctions()));
    ui->comboRole->addItems({"", ":e", ":u", ":c", ":d", ":h", ":hc", ":hu", ":hd", ":ht"});

    ui->treeWidget->setErrorHandler(def->error());
    ui->treeWidget->updateDataSources(def);
    ui->treeWidget->updateVariables(def);
    ui->treeWidget->updateParameters(parameters);
    for (QString const &name : systemVariables)
        ui->treeWidget->addSystemVariable(name);
}

void VERDExpressionBuilderDialog::connectChoices()
{
    using Self = VERDExpressionBuilderDialog;
    connect(ui->comboDataSource, qOverload<int>(&QComboBox::currentIndexChanged), this, &Self::updateDataSourceColumns);
    connect(ui->comboSt, qOverload<int>(&QComboBox::currentIndexChanged), this, &Self::updateSourceType);
    connect(ui->btnAddDataSource, &QAbstractButton::clicked, this, &Self::addDataSource);
    connect(ui->btnAddColumn, &QAbstractButton::clicked, this, &Self::addDataSourceColumn);
    connect(ui->btnAddDSFunc, &QAbstractButton::clicked, this, &Self::addDataSourceFunction);
    connect(ui->btnAddDataFunc, &QAbstractButton::clicked, this, &Self::addValueFunction);
    connect(ui->btnAddPar, &QAbstractButton::clicked, this, &Self::addParameter);
    connect(ui->btnAddVar, &QAbstractButton::clicked, this, &Self::addVariable);
    connect(ui->btnReset, &QAbstractButton::clicked, ui->editor, &QPlainTextEdit::clear);
    connect(ui->treeWidget, &QTreeWidget::itemDoubleClicked, this, &Self::addTreeItem);

    for (QPushButton *button : {ui->btnPlus, ui->btnMinus, ui->btnLess, ui->btnMulti, ui->btnDiv, ui->btnGreather, ui->btnEqual,
                                ui->btnNotEqual, ui->btnLessEq, ui->btnAnd, ui->btnOr, ui->btnGrEq, ui->btnNot, ui->btnXor,
                                ui->btnCompareEqual})
        m_operators->addButton(button);
    connect(m_operators, qOverload<QAbstractButton *>(&QButtonGroup::buttonClicked), this, &Self::onButtonClicked);
}

QString VERDExpressionBuilderDialog::expression() const
{
    return VERDBinding::shown(ui->editor).toString();
}

void VERDExpressionBuilderDialog::setExpression(QString const &expression)
{
    ui->editor->setPlainText(expression);
    ui->editor->selectAll();
}

int VERDExpressionBuilderDialog::sourceType() const
{
    // The index itself serves as the VERadizoItem::SourceType. The entries of the combo box must
    // therefore match the values of that enum: a missing or moved entry would shift the types.
    return ui->comboSt->currentIndex();
}

void VERDExpressionBuilderDialog::setSourceType(int type)
{
    ui->comboSt->setCurrentIndex(type);
}

bool VERDExpressionBuilderDialog::isComplexExpression() const
{
    return sourceType() == VERadizoItem::Expression || sourceType() == VERadizoItem::Template;
}

// Prefers the columns in the tree, which has opened the data sources: a closed data source may not know its columns.
void VERDExpressionBuilderDialog::updateDataSourceColumns()
{
    const QString id = ui->comboDataSource->currentText();
    VERadizoDataSource *source = m_document->reportDef()->dataSource(id);
    const QStringList opened = ui->treeWidget->columnNames(id);
    ui->comboColumn->clear();
    // If the tree knows no columns and the id belongs to no data source, the empty list is added
    // and source is not dereferenced.
    ui->comboColumn->addItems(opened.isEmpty() && source ? source->columnNames() : opened);
}

void VERDExpressionBuilderDialog::updateSourceType()
{
    using Item = VERadizoItem;
    const int type = sourceType();
    const bool complex = isComplexExpression();
    for (QAbstractButton *button : m_operators->buttons())
        button->setEnabled(complex);

    const bool column = type == Item::DataSource || type == Item::FileFromDataSource || type == Item::UrlFromDataSource;
    const bool variable = type == Item::Variable || type == Item::SystemVariable;
    const bool parameter = type == Item::Parameter;
    ui->editor->setTabChangesFocus(column || variable || parameter);    // a single name contains no tab
    if (!complex && !column && !variable && !parameter)
        return;
    // In a script or template all rows are enabled. For a single name only the matching kind is:
    // with the type Parameter, comboPar and btnAddPar are enabled and the other five rows
    // disabled.
    const auto enableRow = [complex](QComboBox *combo, QToolButton *button, bool fits) {
        combo->setEnabled(fits || complex);
        button->setEnabled(fits || complex);
    };
    enableRow(ui->comboDataSource, ui->btnAddDataSource, column);
    enableRow(ui->comboColumn, ui->btnAddColumn, column);
    enableRow(ui->comboDSFunction, ui->btnAddDSFunc, column);
    enableRow(ui->comboValueFunction, ui->btnAddDataFunc, column);
    enableRow(ui->comboVar, ui->btnAddVar, variable);
    enableRow(ui->comboPar, ui->btnAddPar, parameter);
}

// Adds a name in the form that the current type needs. The argument sourceType describes the
// symbol, not the type chosen in the dialog: tokenizeKeyWord() needs it to turn the copied text
// into a token. A single name stays as it is, and the editor is cleared first so that two names do
// not run together.
void VERDExpressionBuilderDialog::addSymbol(QString const &symbol, int sourceType)
{
    QString text = symbol;
    if (isComplexExpression())
        VERadizoEvaluator::tokenizeKeyWord(text, VERadizoItem::SourceType(sourceType));
    else
        ui->editor->clear();
    insert(text);
}

void VERDExpressionBuilderDialog::insert(QString const &text)
{
    // Replaces the selection, if there is one. After setExpression() the whole text is selected,
    // so the first insertion replaces it unless the user has moved the cursor.
    ui->editor->insertPlainText(text);
    ui->editor->setFocus(Qt::OtherFocusReason);
}

QString VERDExpressionBuilderDialog::chosenColumn() const
{
    return ui->comboDataSource->currentText() + '.' + ui->comboColumn->currentText();
}

void VERDExpressionBuilderDialog::addDataSource()
{
    addSymbol(ui->comboDataSource->currentText(), VERadizoItem::DataSource);
}

void VERDExpressionBuilderDialog::addDataSourceColumn()
{
    addSymbol(chosenColumn(), VERadizoItem::DataSource);
}

void VERDExpressionBuilderDialog::addDataSourceFunction()
{
    addSymbol(ui->comboDataSource->currentText() + '.' + ui->comboDSFunction->currentText() + "()", VERadizoItem::DataSource);
}

void VERDExpressionBuilderDialog::addValueFunction()
{
    // The row of the combo box is also the index into the argument counts, so the box must keep
    // the order of availableValueFunctions(). The letters in the hint are placeholders for the
    // user to overwrite: column "orders.total" and a function f with two arguments give
    // "orders.total.f(n,m)".
    const int arguments = VERadizoEvaluator::availableValueFunctionArguments()[ui->comboValueFunction->currentIndex()];
    char const *hint = arguments == 2 ? "(n,m)" : arguments == 1 ? "(n)" : "";
    addSymbol(chosenColumn() + '.' + ui->comboValueFunction->currentText() + hint, VERadizoItem::DataSource);
}

void VERDExpressionBuilderDialog::addVariable()
{
    addSymbol(ui->comboVar->currentText(), VERadizoItem::Variable);
}

void VERDExpressionBuilderDialog::addParameter()
{
    addSymbol(ui->comboPar->currentText(), VERadizoItem::Parameter);
}

void VERDExpressionBuilderDialog::addTreeItem(QTreeWidgetItem *item, int)
{
    const VERDTreeItemInfo info = ui->treeWidget->parseItem(item, nullptr);
    // Items with the type Static or a lower one insert nothing. The others bring their own type,
    // whereas the buttons pass a fixed one.
    if (info.sourceType > VERadizoItem::Static)
        addSymbol(info.text, info.sourceType);
}

void VERDExpressionBuilderDialog::onButtonClicked(QAbstractButton *btn)
{
    // Four buttons take their sign from this table. The others insert their own text, so a new
    // label on one of them also changes the expression. The blanks keep the sign apart from the
    // names around it.
    const QHash<QAbstractButton *, QString> signs = {{ui->btnAnd, "&"}, {ui->btnOr, "|"}, {ui->btnNot, "!"}, {ui->btnXor, "^"}};
    insert(' ' + signs.value(btn, btn->text()) + ' ');
}
