#pragma once
#include <QXmlStreamReader>

class QStandardItemModel;

// A set of test data with its ID. In a model of test data, each row is a set.
struct VERDTestData {
    enum Type : int { StringList, ItemModel, StringParameter };
    enum Column : int { IdColumn, TypeColumn, EnabledColumn, DataColumn, ColumnCount };
    static constexpr char const *rootName = "VERadizoTestData";
    static constexpr char const *version = "1.0";
    static QStringList typeWords() { return {"list", "model", "spar"}; }
    static VERDTestData at(QStandardItemModel const *model, int row);

    QString id;
    int type = StringList;
    bool enabled = true;
    QString data;                                       // a line for each row, tabs between its cells
};

// Appends the sets of a test data file to a model. After an error, the sets that were read before it stay in the model.
class VERDTestDataReader : public QXmlStreamReader
{
public:
    void setModel(QStandardItemModel *model) { m_model = model; }
    QStandardItemModel *model() const { return m_model; }
    bool read(QString const &fileName);                 // a missing file isn't an error: it has no sets
    bool read(QIODevice *device);                       // null: reads from device()
    static void appendModel(QStandardItemModel *model, VERDTestData const &set);

    void readContents();
    void readOptions() { skipCurrentElement(); }        // skipped: no options are defined
    void readData();
    void readUnknownElement();
    QString attrib(QString const &name) const { return attributes().value(name).toString(); }
    bool isAttrib(QString const &name) const { return !attrib(name).isEmpty(); }

private:
    QStandardItemModel *m_model = nullptr;              // not owned
};
