#pragma once
#include <QXmlStreamWriter>

class QStandardItemModel;

class VERDTestDataWriter : public QXmlStreamWriter
{
public:
    VERDTestDataWriter() { setAutoFormatting(true); }

    void setModel(QStandardItemModel *model) { m_model = model; }
    QStandardItemModel *model() const { return m_model; }
    bool write(QString const &fileName, QString *error = nullptr);     // keeps the old file if this fails
    bool write(QIODevice *device);                      // null: writes to device()
    void writeContent();

private:
    QStandardItemModel *m_model = nullptr;              // not owned
};
