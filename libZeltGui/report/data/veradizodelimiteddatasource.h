#pragma once
#include "veradizodatasource.h"

// Base of the sources whose rows are lines of text. A delimiter character separates the columns; quotes have no meaning.
class VERadizoDelimitedDataSource : public VERadizoDataSource
{
    Q_OBJECT
public:
    enum Delimiter : int { Tab, Comma, Semicolon, Space, VerticalBar, CustomCharacter };

    void setColumnDelimiter(Delimiter delimiter);
    Delimiter columnDelimiter() const { return m_delimiter; }
    void setCustomDelimiterCharacter(char character) { m_delimiterCharacter = character; }     // ASCII only
    char delimiterCharacter() const { return m_delimiterCharacter; }

    bool read(VERadizoXMLReader *reader) override;
    bool write(VERadizoXMLWriter *writer) override;
    bool first() override;
    bool previous() override { return stepBack(); }
    QVariant value(QString const &column, bool *ok = nullptr, int role = PlainValue) const override;
    QVariant value(int column, bool *ok = nullptr, int role = PlainValue) const override;
    bool isValid() const override { return m_recno >= 0 && m_recno < m_rows.size(); }
    int columnIndexByName(QString const &name) const override { return columnNumberInName(name); }

protected:
    using VERadizoDataSource::VERadizoDataSource;

    QStringList splitLine(QString const &line) const;
    bool seekAmongRows(int row);                        // false: there is no such row; the last one is current

    QStringList m_rows;

private:
    int findDelimiter(QString const &line, int from) const;

    char m_delimiterCharacter = '\t';
    Delimiter m_delimiter = Tab;
};
