/*
 * Reads sets of test data from XML and appends them as rows to a model. setModel() has to be
 * called before read(), which checks the root element and its version and then goes through the
 * children. appendModel() and at() are the two directions between a set and its row.
 */
#include "verdtestdatareader.h"
#include "report/definition/veradizolog.h"
#include <QFile>
#include <QStandardItemModel>

VERDTestData VERDTestData::at(QStandardItemModel const *model, int row)
{
    const auto cell = [&](Column column) { return model->index(row, column).data(Qt::EditRole); };
    return {cell(IdColumn).toString(), cell(TypeColumn).toInt(), cell(EnabledColumn).toString() == QLatin1String("true"),
            cell(DataColumn).toString()};
}

bool VERDTestDataReader::read(QString const &fileName)
{
    QFile file(fileName);
    if (!file.exists())
        return true;
    if (file.open(QIODevice::ReadOnly | QIODevice::Text))
        return read(&file);
    raiseError(file.errorString());
    return false;
}

bool VERDTestDataReader::read(QIODevice *device)
{
    if (!m_model)
        return false;
    // setDevice() also resets the parser, so one reader can read several devices in turn.
    if (device)
        setDevice(device);
    // atEnd() is also true after an error, so raiseError() ends the loop.
    while (!atEnd()) {
        if (readNext() != StartElement)
            continue;
        if (name() == VERDTestData::rootName && attrib("version") == VERDTestData::version)
            readContents();
        else
            raiseError(QObject::tr("The file is not an %1 version 1.0 test data file.").arg(VERDTestData::rootName));
    }
    return !hasError();
}

void VERDTestDataReader::readContents()
{
    while (readNextStartElement()) {
        if (name() == "data")
            readData();
        else if (name() == "options")
            readOptions();
        else
            readUnknownElement();
    }
}

void VERDTestDataReader::readData()
{
    // The word's position is the type: "spar" gives 2, StringParameter. An unknown or missing word
    // gives -1, which is raised to 0, StringList.
    VERDTestData set {attrib("id"), std::max(VERDTestData::typeWords().indexOf(attrib("type")), 0), attrib("enabled") == "true", {}};
    set.data = readElementText();
    // A child element inside the text is an error, and then the set is left out.
    if (!hasError())
        appendModel(m_model, set);
}

void VERDTestDataReader::readUnknownElement()
{
    qCDebug(veradizoLog, "Unknown element: %s", qPrintable(name().toString()));
    skipCurrentElement();
}

void VERDTestDataReader::appendModel(QStandardItemModel *model, VERDTestData const &set)
{
    auto *type = new QStandardItem;
    // Stored as a number, not as text, since at() reads it with toInt().
    type->setData(set.type, Qt::EditRole);
    model->appendRow({new QStandardItem(set.id), type, new QStandardItem(set.enabled ? "true" : "false"), new QStandardItem(set.data)});
}
