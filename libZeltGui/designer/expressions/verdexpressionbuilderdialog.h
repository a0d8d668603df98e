#pragma once
#include <QDialog>
#include <memory>
#include <optional>

class QAbstractButton;
class QButtonGroup;
class QTreeWidgetItem;
class VERDDocument;
namespace Ui { class VERDExpressionBuilderDialog; }

// Builds an expression from what the report defines. In a script or template, each name that the user selects is inserted
// as a token. For all other source types the expression is a single name, which the next one replaces.
class VERDExpressionBuilderDialog : public QDialog
{
    Q_OBJECT
public:
    struct Source {
        int type;                                       // a VERadizoItem::SourceType
        QString text;
    };

    VERDExpressionBuilderDialog(VERDDocument *document, QList<int> const &sourceTypes, int sourceType, QWidget *parent = nullptr);
    ~VERDExpressionBuilderDialog() override;

    // Show the dialog. They return std::nullopt if the user cancels it.
    static std::optional<Source> build(VERDDocument *document, QWidget *parent, QList<int> const &sourceTypes, Source const &source);
    static std::optional<QString> buildScript(VERDDocument *document, QWidget *parent, QString const &script);

    QString expression() const;
    void setExpression(QString const &expression);      // also selects the text, so that typing replaces it
    int sourceType() const;
    void setSourceType(int type);
    bool isComplexExpression() const;
    void addSymbol(QString const &symbol, int sourceType);

public slots:
    void updateDataSourceColumns();
    void updateSourceType();
    void addDataSource();
    void addDataSourceColumn();
    void addDataSourceFunction();
    void addValueFunction();
    void addVariable();
    void addParameter();
    void addTreeItem(QTreeWidgetItem *item, int column);
    void onButtonClicked(QAbstractButton *btn);

private:
    void fillChoices();
    void connectChoices();
    QString chosenColumn() const;
    void insert(QString const &text);

    std::unique_ptr<Ui::VERDExpressionBuilderDialog> ui;
    VERDDocument *m_document;
    QButtonGroup *m_operators;
};
