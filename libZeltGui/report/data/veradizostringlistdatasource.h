#pragma once
#include "veradizodelimiteddatasource.h"

// A source whose rows are a string list. The application must register the list before the definition is read.
class VERadizoStringListDataSource : public VERadizoDelimitedDataSource
{
    Q_OBJECT
public:
    explicit VERadizoStringListDataSource(QObject *parent = nullptr);

    void setListID(QString const &id) { m_listID = id; }
    QString listID() const { return m_listID; }
    void setStringList(QStringList const &list) { m_rows = list; }

    int rowCount() const override { return m_rows.size(); }
    int columnCount() const override { return m_rows.isEmpty() ? 0 : splitLine(m_rows.first()).size(); }
    bool read(VERadizoXMLReader *reader) override;      // false when the definition has no such list
    bool write(VERadizoXMLWriter *writer) override;
    bool open() override;
    bool close() override;
    bool last() override;
    bool next() override { return stepForward(m_rows.size()); }
    bool hasNext() override { return m_recno < m_rows.size() - 1; }
    bool seek(int row) override { return seekAmongRows(qMax(0, row)) || row < 0; }
    int size() const override { return m_rows.size(); }

private:
    QString m_listID;
};
