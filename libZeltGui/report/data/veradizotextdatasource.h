#pragma once
#include "veradizodelimiteddatasource.h"
#include <memory>

class QFile;
class QTextStream;

// A source whose rows are the lines of a text, a file or a download. A line is read when the cursor reaches it, and kept
// until close(). So the row count is unknown, and last() and seek() only reach lines that have been read.
class VERadizoTextDataSource : public VERadizoDelimitedDataSource
{
    Q_OBJECT
public:
    explicit VERadizoTextDataSource(QObject *parent = nullptr);
    ~VERadizoTextDataSource() override;

    void setHasColumnHeader(bool on) { m_hasColumnHeader = on; }
    bool hasColumnHeader() const { return m_hasColumnHeader; }

    bool openStream();
    void initColumns();
    void closeStream();

    int columnCount() const override { return m_columnNames.size(); }
    bool read(VERadizoXMLReader *reader) override;
    bool write(VERadizoXMLWriter *writer) override;
    bool open() override;                               // leaves the cursor past the first row: call first()
    bool close() override;
    bool last() override;
    bool next() override;
    bool hasNext() override;
    bool seek(int row) override;
    int size() const override { return -1; }
    void evaluate(VERadizoEvaluator *evaluator) override;
    QStringList keywordList() override;
    QStringList columnNames() override;
    QString columnName(int column) const override { return m_columnNames.value(column); }
    int columnIndexByName(QString const &name) const override;

private:
    bool openFile();
    bool downloadText();
    bool readRow();
    bool peekColumns();

    QString m_text;                                     // the text that the stream reads, if it isn't a file
    std::unique_ptr<QFile> m_file;
    std::unique_ptr<QTextStream> m_stream;
    bool m_hasColumnHeader = false;
    QStringList m_columnNames;
};

class VERadizoTXTDataSource : public VERadizoTextDataSource
{
    Q_OBJECT
public:
    using VERadizoTextDataSource::VERadizoTextDataSource;
};
