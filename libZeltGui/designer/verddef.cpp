/*
 * Creates, reads and writes a report definition for the designer. The reader stores a parameter
 * twice: as a typed value in the definition, and with its original tag, attributes and text in the
 * list of VERDDef. The writer uses only that list, so parameters come back as they were read.
 */
#include "verddef.h"
#include "data/verdcustomdatasource.h"
#include "report/items/veradizoitem.h"
#include "surface/verdsectionscene.h"

VERDDef::VERDDef(VERDMainWindow *mainWindow, VERDDocument *document, QObject *parent)
    : VERadizoDef(parent), m_mainWindow(mainWindow), m_document(document)
{
}

VERadizoSection *VERDDef::createReportSection()
{
    return new VERDSectionScene(m_mainWindow, m_document, this);
}

void VERDXMLDefReader::readParameters()
{
    auto *def = qobject_cast<VERDDef *>(reportDef());
    while (readNextStartElement()) {
        if (!isParameterElement()) {
            readUnknownElement();
            continue;
        }
        const QString id = attribToString("id");
        const QString type = attribToString("type");
        // The braces evaluate from left to right, which matters here: readElementText() moves the
        // reader to the end of the element, where the attributes are gone.
        const VERDDef::FileParameter parameter {name().toString(), attributes(), readElementText()};
        reportDef()->addParameter(id, typedParameter(type, parameter.text));
        if (def)
            def->fileParameters().append(parameter);
    }
}

void VERDXMLDefReader::afterReadItem(VERadizoItem *item)
{
    item->updateForEditor();
    item->saveSelectState();
}

VERadizoDataSource *VERDXMLDefReader::createCustomDataSource(QString const &id)
{
    VERadizoCustomDSProvider *provider = reportDef()->customDSProvider();
    // Without a provider, or if it returns null, the designer's own class stands in, so the caller
    // gets an object in either case.
    VERadizoDataSource *source = provider ? provider->createCustomDataSource(id, VERadizoDataSource::Custom, reportDef()) : nullptr;
    return source ? source : new VERDCustomDataSource(reportDef());
}

void VERDXMLDefWriter::writeDataSources()
{
    auto *def = qobject_cast<VERDDef *>(reportDef());
    // An empty list writes no "parameters" element at all.
    if (def && !def->fileParameters().isEmpty()) {
        writeStartElement("parameters");
        for (VERDDef::FileParameter const &parameter : qAsConst(def->fileParameters())) {
            writeStartElement(parameter.tag);
            writeAttributes(parameter.attributes);
            writeCharacters(parameter.text);
            writeEndElement();
        }
        writeEndElement();
    }
    VERadizoXMLDefWriter::writeDataSources();
}
