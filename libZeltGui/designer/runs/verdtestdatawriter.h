#pragma once
#include <QXmlStreamWriter>

class QStandardItemModel;

class VERDTestDataWriter : public QXmlStreamWriter
{
public:
    VERDTestDataWriter() { setAutoFormatting(true); }

    void setModel(QStandardItemModel *model) { m_model = model; }
    QStandardItemModel *model() const { return m_model; }
    bool write(QString const &fileName, QString *error = nullptr);     // a failure leaves the old file
    bool write(QIODevice *device);                      // null: the one that is set
    void writeContent();

private:
    QStandardItemModel *m_model = nullptr;              // not owned
};
