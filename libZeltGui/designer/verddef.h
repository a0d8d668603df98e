#pragma once
#include "report/definition/veradizodef.h"
#include "report/files/veradizoxmldefreader.h"
#include "report/files/veradizoxmldefwriter.h"

class VERDDocument;
class VERDMainWindow;

// The definition of a report that is being edited: its sections are the scenes that the document shows.
class VERDDef : public VERadizoDef
{
    Q_OBJECT
public:
    struct FileParameter {
        QString tag;
        QXmlStreamAttributes attributes;
        QString text;
    };

    VERDDef(VERDMainWindow *mainWindow, VERDDocument *document, QObject *parent);

    VERadizoSection *createReportSection() override;
    VERDMainWindow *mainWindow() const { return m_mainWindow; }

    // As the file had them. Only these are written back, not those that the designer adds to try a query.
    QVector<FileParameter> &fileParameters() { return m_fileParameters; }

private:
    VERDMainWindow *m_mainWindow;
    VERDDocument *m_document;
    QVector<FileParameter> m_fileParameters;
};

class VERDXMLDefReader : public VERadizoXMLDefReader
{
public:
    using VERadizoXMLDefReader::VERadizoXMLDefReader;

    void readParameters() override;
    void readField(VERadizoFieldItem *) override { }    // the definition's list of fields is for runs: here they come and go
    void afterReadItem(VERadizoItem *item) override;
    VERadizoDataSource *createCustomDataSource(QString const &id) override;
};

class VERDXMLDefWriter : public VERadizoXMLDefWriter
{
public:
    using VERadizoXMLDefWriter::VERadizoXMLDefWriter;

    void writeDataSources() override;                   // after the file's parameters, which they may read
};
