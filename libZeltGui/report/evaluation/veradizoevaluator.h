#pragma once
#include "report/items/veradizoitem.h"
#include "veradizoquoting.h"
#include <QCoreApplication>
#include <QDeadlineTimer>
#include <functional>
#include <optional>

class QScriptEngine;
class VERadizoDataSource;
class VERadizoFieldItem;
class VERadizoGroup;
class VERadizoVariable;

// The result of expanding the scripts and tokens of a text.
struct VERadizoExpansion {
    explicit VERadizoExpansion(QString const &text = QString()) : text(text) { }
    bool succeeded() const { return error.isEmpty() && !missing; }
    void fail(QString const &message) { error = error.isEmpty() ? message : error; }

    QString text;
    QString error;                                      // the first error; a script without a result isn't one
    bool missing = false;                               // a column wasn't found, and the text shows "N/A"
};

// Evaluates the expressions of a report. A token ends at the first "}":
//   $D{source.column,row:role.LEFT(3)}  $P{parameter}  $V{variable}  $F{field id}  $S{script id}
//   <% script %>   $SCAN{source} once for each row $ENDSCAN{}
// All scripts share one engine. It contains none of our objects, so scripts can't access files or the network.
class VERadizoEvaluator
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoEvaluator)
public:
    enum FunctionKind { NoFunction, DataSourceFunction, ValueFunction };
    inline static const QLatin1String unknownVariable {"#VAR#"};        // value of an unknown variable

    explicit VERadizoEvaluator(VERadizoDef *def = nullptr);
    virtual ~VERadizoEvaluator();
    Q_DISABLE_COPY(VERadizoEvaluator)

    VERadizoExpansion expanded(QString const &text, VERadizoQuoting quoting = VERadizoQuoting::PlainText);
    virtual bool evaluate(QString &text);               // in place; false: an error, or a column is missing
    virtual bool evaluate(QString &text, VERadizoItem::SourceType type);
    virtual bool evaluateEmbeddedScripts(QString &text);
    virtual bool evaluateScan(QString &text);
    // False: an error, or no result (undefined, null, infinite or not a number). After an error the QString and QVariant
    // versions return its message. Without a result the QVariant version leaves `result` unchanged.
    virtual bool evaluateScript(QString const &script, QString &result);
    virtual bool evaluateScript(QString const &script, bool &result);
    virtual bool evaluateScript(QString const &script, double &result);
    virtual bool evaluateScript(QString const &script, QVariant &result);

    virtual bool evaluateField(VERadizoFieldItem *field);
    virtual bool evaluateVariable(VERadizoVariable *variable);
    virtual bool evaluateGroup(VERadizoGroup *group);
    virtual bool evaluatePrintWhen(QString const &expression);
    virtual bool evaluatePrintWhen(VERadizoItem *item);                 // call it once for each record: it has side effects
    virtual bool evaluateDynamicText(VERadizoItem *item, QString *result = nullptr);
    virtual bool evaluateDynamicImage(VERadizoItem *item);
    virtual bool evaluateDynamicGraph(VERadizoItem *item);
    virtual bool evaluateDynamicBarcode(VERadizoItem *item);
    virtual bool updateFieldFromDataSource(QString const &expression, QVariant &value, VERadizoFieldItem *field);
    virtual bool getDataSourceValue(QString const &expression, QVariant &value);
    bool updateFieldAppearance(VERadizoFieldItem *field);

    void tell(QString const &where, QString const &error) const;        // reports to the director, which may end the run

    void setReportDef(VERadizoDef *def) { m_reportDef = def; }
    VERadizoDef *reportDef() const { return m_reportDef; }
    void setDirector(VERadizoAbstractDirector *director) { m_director = director; }
    VERadizoAbstractDirector *director() const { return m_director; }
    void setSection(VERadizoSection *section) { m_section = section; }  // if set, $F{} finds only fields of this section
    VERadizoSection *section() const { return m_section; }
    // Set it while a section that didn't fit on the page is evaluated again. @NEXT then doesn't step again, and variables
    // aren't modified again, unless the first modifications were undone (modifiesAgain).
    void setSecondAttempt(bool on, bool modifiesAgain = false)
    {
        m_secondAttempt = on;
        m_modifies = !on || modifiesAgain;
    }
    void setScriptTimeLimit(int milliseconds) { m_scriptTimeLimit = milliseconds; }    // a script that takes longer ends the run
    void resetScripts();                                // deletes all that scripts have defined
    void beginList() { m_totals.clear(); }              // call it when a detail begins: see settledTotal()

    bool getParameterValue(QString const &name, QVariant &value) const;
    bool getVariableValue(QString const &name, QVariant &value) const;  // also finds system variables
    bool getSysVarValue(QString const &name, QVariant &value) const;
    QString getFieldDisplayValue(QString const &id);
    QString withValues(QString const &text, VERadizoQuoting quoting);   // expands only $D, $P and $V
    void evaluateFunctionValue(QString const &function, int kind, QVariant &value, VERadizoDataSource *source);

    bool parseDataSourceExpression(QString const &expression, QString &sourceId, QString &column, QString &function, int &kind) const;
    static QString parseTokenExpression(QString const &text, QString const &opening, QString const &closing, int &position, int &length);
    static int getItemRoleInfo(QString &column);        // removes and returns the role; see VERadizoDataSource::ValueRole
    static int functionType(QString const &name);
    static bool isFunction(QString const &text) { return text.contains(QLatin1Char('(')); }
    static void quoteMarkReplace(QString &text, bool protect);
    static void quoteMarkSafety(QString &text);

    // For the designer. The arrays end with null, or 0.
    static QStringList availableSystemVariables();
    QStringList availableVariables() const;
    static char const *const *availableValueFunctions();
    static int const *availableValueFunctionArguments();
    static char const *const *availableDataSourceFunctions();
    static QStringList arrayToStringList(char const *const *names);
    static void tokenizeKeyWord(QString &keyword, VERadizoItem::SourceType type);
    static void tokenizeKeyWordList(QStringList &, VERadizoItem::SourceType) { }       // lists show plain names

protected:
    // getDataSourceValue() calls parseReference(), then readReference(). An override that parses expressions
    // in its own way calls only readReference().
    struct Reference {
        QString sourceId;                               // empty: the director's current source
        QString column;
        QString function;
        int functionKind = NoFunction;
        int role = -1;
        std::optional<int> row;
    };
    bool parseReference(QString const &expression, Reference &reference) const;
    bool readReference(Reference const &reference, QVariant &value);

    // The last lookup. A field remembers it and reads later records directly, unless the source or the column is unset.
    VERadizoDataSource *m_lookupDataSource = nullptr;
    int m_lookupColumn = -1;
    int m_lookupRole = -1;

    // False: tokens and scripts that a column's value contains are expanded as well. True: they are shown as text.
    bool m_dataAreInert = false;

private:
    enum class TotalFeed { ThisList, AnotherList, NoList };
    struct TotalInput {
        QVariant value;
        QVector<VERadizoDataSource *> sources;          // the sources whose rows are read
        QStringList columns;                            // columns of the current detail, named without a source
        bool lacksColumn = false;                       // a column wasn't found
        bool isSought = false;                          // true: finds sources and columns, but reads no values
    };
    struct SettledTotal {
        TotalFeed feed = TotalFeed::ThisList;
        bool namesColumn = false;                       // true: the expression names a column without its source
    };
    bool readInput(QString const &expression, bool isScript, TotalInput &input);
    bool isSeekingTotal() const { return m_totalInput && m_totalInput->isSought; }
    SettledTotal settledTotal(VERadizoVariable const *variable, bool isScript);
    bool feeds(VERadizoSection const *detail, TotalInput const &input, bool byAnyName = false) const;
    bool findByName(QString const &text, Reference &reference) const;
    void unmask(QString &text) const;
    VERadizoExpansion expandedHtml(QString const &html, VERadizoQuoting quoting);
    int decimalsOf(VERadizoItem::SourceType type, QString const &name) const;
    void expand(VERadizoExpansion &expansion, VERadizoQuoting quoting);
    void expandValues(VERadizoExpansion &expansion, VERadizoQuoting quoting);
    void expandTokens(VERadizoExpansion &expansion, VERadizoItem::SourceType type, VERadizoQuoting quoting);
    void expandEmbeddedScripts(VERadizoExpansion &expansion, VERadizoQuoting quoting);
    void expandScanBlocks(VERadizoExpansion &expansion, VERadizoQuoting quoting);
    void scanRows(VERadizoDataSource *source, QString const &body, VERadizoQuoting quoting, VERadizoExpansion &rows);
    bool lookUp(VERadizoItem::SourceType type, QString const &name, QVariant &value);
    QString runEmbeddedScript(QString script, VERadizoQuoting quoting, VERadizoExpansion &expansion);
    void createScriptEngine();
    bool evaluateScriptPrivate(QString const &script, QVariant &result);
    VERadizoExpansion evaluateExpression(QString expression, QVariant &value);
    void tell(VERadizoItem const *item, QString const &error) const;    // does nothing if `error` is empty
    void tellMissingColumn(VERadizoItem const *item, bool found) const;
    bool evaluateParameterField(VERadizoFieldItem *field, QString const &name);
    std::optional<bool> evaluateKeyword(QString const &keyword);
    bool stepRecord(bool thenPrint);
    bool loadDynamicText(VERadizoItem *item);
    QVariant dataSourceValue(QString const &expression);
    void requery(VERadizoDataSource *source);
    void runNested(QString const &expression, std::function<void()> const &evaluation);
    void reportError(QString const &message);

    std::unique_ptr<QScriptEngine> m_scriptEngine;      // created for the first script
    int m_scriptTimeLimit = 30000;
    QDeadlineTimer m_scriptDeadline;                    // time limit of the running script
    VERadizoDef *m_reportDef;
    VERadizoAbstractDirector *m_director = nullptr;
    VERadizoSection *m_section = nullptr;
    bool m_secondAttempt = false;
    bool m_modifies = true;
    bool m_scans = false;                               // within $SCAN{}: all rows of a source are read
    bool m_columnIsUnknown = false;                     // the last lookup found no such column
    TotalInput *m_totalInput = nullptr;                 // set while the input of a total is read
    QHash<VERadizoVariable const *, SettledTotal> m_totals;             // for the current detail
    int m_nesting = 0;
    bool m_nestedTooDeep = false;
};
