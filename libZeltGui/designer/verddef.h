#pragma once
#include "report/definition/veradizodef.h"
#include "report/files/veradizoxmldefreader.h"
#include "report/files/veradizoxmldefwriter.h"

class VERDDocument;
class VERDMainWindow;

// The definition of a report that is being edited. Its sections are the scenes that the document shows.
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

    // The parameters as read from the file. Only these are written back, not those that the designer adds to test a query.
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
    void readField(VERadizoFieldItem *) override { }    // only a run needs the definition's list of fields
    void afterReadItem(VERadizoItem *item) override;
    VERadizoDataSource *createCustomDataSource(QString const &id) override;
};

class VERDXMLDefWriter : public VERadizoXMLDefWriter
{
public:
    using VERadizoXMLDefWriter::VERadizoXMLDefWriter;

    void writeDataSources() override;                   // writes the parameters first: data sources may use them
};
