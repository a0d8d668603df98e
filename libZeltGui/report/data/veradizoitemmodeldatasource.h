#pragma once
#include "veradizodatasource.h"
#include <QAbstractItemModel>

// A source whose rows are those of an item model that the application has registered. open() and update() emit
// updateRequestFKey() and updateRequest(), so that the application can refill the model before they return.
class VERadizoItemModelDataSource : public VERadizoDataSource
{
    Q_OBJECT
public:
    // Roles of the horizontal header that describe a column.
    enum HeaderRole : int { DataTypeRole = Qt::UserRole + 6, DecimalsRole, TextIsNumberRole, HasColumnRole };

    explicit VERadizoItemModelDataSource(QObject *parent = nullptr);

    void setItemModel(QAbstractItemModel *model) { m_model = model; }
    QAbstractItemModel *itemModel() const { return m_model; }
    void setModelID(QString const &id) { m_modelID = id; }
    QString modelID() const { return m_modelID; }
    static void fetchAll(QAbstractItemModel *model);    // a lazy model counts only the rows it has fetched

    int rowCount() const override { return m_model ? m_model->rowCount() : -1; }
    int columnCount() const override { return m_model ? m_model->columnCount() : -1; }
    bool read(VERadizoXMLReader *reader) override;      // false when the definition has no such model
    bool write(VERadizoXMLWriter *writer) override;
    bool open() override;
    bool close() override;
    bool first() override;
    bool last() override;
    bool next() override { return checkModel() && stepForward(m_model->rowCount()); }
    bool previous() override { return checkModel() && stepBack(); }
    bool hasNext() override { return m_model && m_recno < m_model->rowCount() - 1; }
    bool seek(int row) override;
    int size() const override { return rowCount(); }
    bool update() override;
    QVariant value(QString const &column, bool *ok = nullptr, int role = PlainValue) const override;
    QVariant value(int column, bool *ok = nullptr, int role = PlainValue) const override;
    bool isValid() const override { return m_model && m_model->index(m_recno, 0).isValid(); }
    void evaluate(VERadizoEvaluator *evaluator) override;
    QString columnName(int column) const override { return header(column, Qt::EditRole).toString(); }
    QString columnTitle(int column) const override;
    QString rowTitle(int row) const override;
    int decimals(int column) const override;
    int columnIndexByName(QString const &name) const override;          // unknown names return column 0
    QString columnToolTip(int column) const override { return header(column, Qt::ToolTipRole).toString(); }
    virtual bool checkModel();

private:
    QVariant header(int column, int role) const;
    void requestRows();

    QPointer<QAbstractItemModel> m_model;
    QString m_modelID;
    QString m_evaluatedSpecification;
};
