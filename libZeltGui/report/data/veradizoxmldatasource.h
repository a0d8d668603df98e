#pragma once
#include "veradizodatasource.h"

class QXmlStreamReader;

// A source whose rows are in an XML document, which may contain several sources. open() reads all of it. Only the order of
// the elements matters, not how they are nested:
//   <parameters> <d id="name">value</d> </parameters>
//   <datasources> <datasource id="ours"> <columns> <column>a</column> </columns> <row> <d>1</d> </row> </datasource> …
class VERadizoXMLDataSource : public VERadizoDataSource
{
    Q_OBJECT
public:
    explicit VERadizoXMLDataSource(QObject *parent = nullptr);

    int rowCount() const override { return m_rows.size(); }
    int columnCount() const override { return m_columns.size(); }
    bool open() override;
    bool close() override;
    bool first() override;
    bool last() override;
    bool next() override { return stepForward(m_rows.size()); }
    bool previous() override { return stepBack(); }
    bool hasNext() override { return m_recno < m_rows.size() - 1; }
    bool seek(int row) override;
    int size() const override { return m_rows.size(); }
    QVariant value(QString const &column, bool *ok = nullptr, int role = PlainValue) const override;
    QVariant value(int column, bool *ok = nullptr, int role = PlainValue) const override;
    bool isValid() const override { return m_recno >= 0 && m_recno < m_rows.size(); }
    void evaluate(VERadizoEvaluator *evaluator) override;
    QStringList keywordList() override { return keywordsByColumn(m_columns); }
    QStringList columnNames() override { return m_columns; }
    QString columnName(int column) const override { return m_columns.value(column); }
    int columnIndexByName(QString const &name) const override;

private:
    bool readInput();
    bool readDocument(QXmlStreamReader &&reader);

    QStringList m_columns;
    QList<QStringList> m_rows;
};
