#pragma once
#include <QDialog>
#include <memory>

class QDataWidgetMapper;
class QStandardItemModel;
class Ui_VERDScriptDialog;
class VERDDocument;

// The report's named scripts. OK only closes it: whoever opened it applies the changes.
class VERDScriptDialog : public QDialog
{
    Q_OBJECT
public:
    explicit VERDScriptDialog(VERDDocument *document, QWidget *parent = nullptr);
    ~VERDScriptDialog() override;

public slots:
    void accept() override;                             // not while two scripts have one id
    void applyChanges();
    void discardChanges() { }
    void add();
    void remove();
    void onChanged() { m_changed = true; }
    void slotItemChanged(QModelIndex const &current, QModelIndex const &previous);
    void openExpressionBuilder();

private:
    enum Column { IdColumn, ScriptColumn };

    void setupModel();
    void appendModel(int row, QString const &id, QString const &script);
    void updateEnabled();
    void selectRow(int row);
    QString cell(int row, Column column) const;

    std::unique_ptr<Ui_VERDScriptDialog> ui;
    VERDDocument *m_document;
    QStandardItemModel *m_model;
    QDataWidgetMapper *m_mapper;
    bool m_changed = false;
};
