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

// A text with its scripts and tokens expanded, every one of them whatever happened to the others.
struct VERadizoExpansion {
    explicit VERadizoExpansion(QString const &text = QString()) : text(text) { }
    bool succeeded() const { return error.isEmpty() && !missing; }
    void fail(QString const &message) { error = error.isEmpty() ? message : error; }

    QString text;
    QString error;                                      // the first one; a script without a result is none
    bool missing = false;                               // a column was not found, and shows "N/A"
};

// Turns the expressions of a report into values. A token ends at its first "}":
//   $D{source.column,row:role.LEFT(3)}  $P{parameter}  $V{variable}  $F{field id}  $S{script id}
//   <% script %>   $SCAN{source} once for each row $ENDSCAN{}
// Scripts share one engine for a whole run. It has no objects of ours, so it reaches no file and no network.
class VERadizoEvaluator
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoEvaluator)
public:
    enum FunctionKind { NoFunction, DataSourceFunction, ValueFunction };
    inline static const QLatin1String unknownVariable {"#VAR#"};        // its value

    explicit VERadizoEvaluator(VERadizoDef *def = nullptr);
    virtual ~VERadizoEvaluator();
    Q_DISABLE_COPY(VERadizoEvaluator)

    VERadizoExpansion expanded(QString const &text, VERadizoQuoting quoting = VERadizoQuoting::PlainText);
    virtual bool evaluate(QString &text);               // in place; whether it succeeded
    virtual bool evaluate(QString &text, VERadizoItem::SourceType type);
    virtual bool evaluateEmbeddedScripts(QString &text);
    virtual bool evaluateScan(QString &text);
    // False for an error, whose text is then the result, and for a script without a result, which leaves it unset. What is
    // no number, as a division by 0, is none.
    virtual bool evaluateScript(QString const &script, QString &result);
    virtual bool evaluateScript(QString const &script, bool &result);
    virtual bool evaluateScript(QString const &script, double &result);
    virtual bool evaluateScript(QString const &script, QVariant &result);

    virtual bool evaluateField(VERadizoFieldItem *field);
    virtual bool evaluateVariable(VERadizoVariable *variable);
    virtual bool evaluateGroup(VERadizoGroup *group);
    virtual bool evaluatePrintWhen(QString const &expression);
    virtual bool evaluatePrintWhen(VERadizoItem *item);                 // once for each record: it has side effects
    virtual bool evaluateDynamicText(VERadizoItem *item, QString *result = nullptr);
    virtual bool evaluateDynamicImage(VERadizoItem *item);
    virtual bool evaluateDynamicGraph(VERadizoItem *item);
    virtual bool evaluateDynamicBarcode(VERadizoItem *item);
    virtual bool updateFieldFromDataSource(QString const &expression, QVariant &value, VERadizoFieldItem *field);
    virtual bool getDataSourceValue(QString const &expression, QVariant &value);
    bool updateFieldAppearance(VERadizoFieldItem *field);

    void tell(QString const &where, QString const &error) const;        // the director, who decides whether the run goes on

    void setReportDef(VERadizoDef *def) { m_reportDef = def; }
    VERadizoDef *reportDef() const { return m_reportDef; }
    void setDirector(VERadizoAbstractDirector *director) { m_director = director; }
    VERadizoAbstractDirector *director() const { return m_director; }
    void setSection(VERadizoSection *section) { m_section = section; }  // with one, $F{} sees only its fields
    VERadizoSection *section() const { return m_section; }
    // On while a section that did not fit is evaluated again: no @NEXT steps a second time, and no variable is modified,
    // unless the first time was taken back.
    void setSecondAttempt(bool on, bool modifiesAgain = false)
    {
        m_secondAttempt = on;
        m_modifies = !on || modifiesAgain;
    }
    void setScriptTimeLimit(int milliseconds) { m_scriptTimeLimit = milliseconds; }    // a longer one ends the run
    void resetScripts();                                // what they have defined is forgotten
    void beginList() { m_totals.clear(); }              // which of the totals it feeds is settled anew

    bool getParameterValue(QString const &name, QVariant &value) const;
    bool getVariableValue(QString const &name, QVariant &value) const;  // or the system variable of that name
    bool getSysVarValue(QString const &name, QVariant &value) const;
    QString getFieldDisplayValue(QString const &id);
    QString withValues(QString const &text, VERadizoQuoting quoting);   // only $D, $P and $V expanded
    void evaluateFunctionValue(QString const &function, int kind, QVariant &value, VERadizoDataSource *source);

    bool parseDataSourceExpression(QString const &expression, QString &sourceId, QString &column, QString &function, int &kind) const;
    static QString parseTokenExpression(QString const &text, QString const &opening, QString const &closing, int &position, int &length);
    static int getItemRoleInfo(QString &column);        // takes the suffix off; see VERadizoDataSource::ValueRole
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
    static void tokenizeKeyWordList(QStringList &, VERadizoItem::SourceType) { }       // lists are offered bare

protected:
    // getDataSourceValue() is parseReference() and readReference(); an override that parses in its own way uses the second.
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

    // What served the last lookup. A field reads its later records straight from there, unless one of the first two is unset.
    VERadizoDataSource *m_lookupDataSource = nullptr;
    int m_lookupColumn = -1;
    int m_lookupRole = -1;

    // Off, a token or a script that a column's value holds is expanded in its turn. On, it prints as it is.
    bool m_dataAreInert = false;

private:
    enum class TotalFeed { ThisList, AnotherList, NoList };
    struct TotalInput {
        QVariant value;
        QVector<VERadizoDataSource *> sources;          // whose rows it is read from
        QStringList columns;                            // that name no source: they are the current list's
        bool lacksColumn = false;                       // it hasn't one of them
        bool isSought = false;                          // nothing is read, only where it would be
    };
    struct SettledTotal {
        TotalFeed feed = TotalFeed::ThisList;
        bool namesColumn = false;                       // without its source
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
    void tell(VERadizoItem const *item, QString const &error) const;    // nothing without an error
    void tellMissingColumn(VERadizoItem const *item, bool found) const;
    bool evaluateParameterField(VERadizoFieldItem *field, QString const &name);
    std::optional<bool> evaluateKeyword(QString const &keyword);
    bool stepRecord(bool thenPrint);
    bool loadDynamicText(VERadizoItem *item);
    QVariant dataSourceValue(QString const &expression);
    void requery(VERadizoDataSource *source);
    void runNested(QString const &expression, std::function<void()> const &evaluation);
    void reportError(QString const &message);

    std::unique_ptr<QScriptEngine> m_scriptEngine;      // made for the first script
    int m_scriptTimeLimit = 30000;
    QDeadlineTimer m_scriptDeadline;                    // of the script that runs
    VERadizoDef *m_reportDef;
    VERadizoAbstractDirector *m_director = nullptr;
    VERadizoSection *m_section = nullptr;
    bool m_secondAttempt = false;
    bool m_modifies = true;
    bool m_scans = false;                               // all rows of a source, in a text
    bool m_columnIsUnknown = false;                     // that was looked up last
    TotalInput *m_totalInput = nullptr;                 // while it is read
    QHash<VERadizoVariable const *, SettledTotal> m_totals;             // for the current list
    int m_nesting = 0;
    bool m_nestedTooDeep = false;
};
