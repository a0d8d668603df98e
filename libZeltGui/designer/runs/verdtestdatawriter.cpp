/*
 * Turns the rows of a test data model into XML, in row order, one element for each set; the
 * overload for a file name lends the file to the overload for a device, which does the writing.
 */
#include "verdtestdatawriter.h"
#include "ficheros.h"
#include "report/files/veradizoxmlwriter.h"
#include "verdtestdatareader.h"
#include <QStandardItemModel>

bool VERDTestDataWriter::write(QString const &fileName, QString *error)
{
    const bool written = EscribeFichero(fileName, [this](QIODevice &file) { return write(&file); }, error);
    // Without this, the writer would keep pointing to the file, which was only lent for the call.
    setDevice(nullptr);
    return written;
}

bool VERDTestDataWriter::write(QIODevice *device)
{
    if (device)
        setDevice(device);
    if (!m_model)
        return false;
    writeStartDocument();
    writeStartElement(VERDTestData::rootName);
    writeAttribute("version", VERDTestData::version);
    writeContent();
    writeEndDocument();
    return !hasError();
}

void VERDTestDataWriter::writeContent()
{
    for (int row = 0; row < m_model->rowCount(); row++) {
        const VERDTestData set = VERDTestData::at(m_model, row);
        writeStartElement("data");
        writeAttribute("id", set.id);
        writeAttribute("type", VERDTestData::typeWords().value(set.type));
        writeAttribute("enabled", set.enabled ? "true" : "false");
        writeCharacters(VERadizoXMLWriter::storable(set.data));
        writeEndElement();
    }
}
