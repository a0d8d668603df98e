/*
 * Holds the settings of a report between runs. Most calls pass straight to the definition, m_def,
 * which keeps parameters, data sources and the error state; where the definition is read from is
 * kept separately in m_source. The code here also decides when an output is deleted and what
 * reset() leaves in place for the next run.
 */
#include "veradizo.h"
#include "report/definition/veradizodef.h"
#include "veradizodirector.h"
#include "veradizooutput.h"

// The definition is created here and lives as long as this object, so the methods below use m_def
// without a null check.
VERadizo::VERadizo(QObject *parent) : QObject(parent), m_def(std::make_unique<VERadizoDef>())
{
}

VERadizo::~VERadizo()
{
    setOutput(nullptr, true);
}

QString VERadizo::info()
{
    return QStringLiteral("%1 %2 %3").arg(engineName, engineVersion, copyrightNotice);
}

void VERadizo::createReportSource()
{
    // A factory counts only if it is set before the first call that needs a source; later calls
    // keep the existing one.
    if (!m_source)
        m_source.reset(m_sourceFactory ? m_sourceFactory->createReportSource() : new VERadizoSource);
}

void VERadizo::setReportSourceType(VERadizoSource::ReportSourceType type)
{
    createReportSource();
    m_source->setSourceType(type);
}

void VERadizo::setReportFile(QString const &fileName)
{
    setReportSourceType(VERadizoSource::File);
    m_source->setFileName(fileName);
}

void VERadizo::setReportDefXml(QString const &xml)
{
    setReportSourceType(VERadizoSource::String);
    m_source->setReportDefXML(xml);
}

void VERadizo::setReportSource(VERadizoSource const *source)
{
    createReportSource();
    m_source->copyFrom(source);
}

void VERadizo::addParameter(QString const &name, QVariant const &value)
{
    m_def->addParameter(name, value);
}

void VERadizo::addItemModel(QString const &id, QAbstractItemModel *model)
{
    m_def->addItemModel(id, model);
}

void VERadizo::addItemView(QString const &id, QAbstractItemView *view)
{
    m_def->addItemView(id, view);
}

void VERadizo::addStringList(QString const &id, QStringList const &list)
{
    m_def->addStringList(id, list);
}

void VERadizo::addDataSource(VERadizoDataSource *source)
{
    m_def->addDataSource(source);
}

VERadizoDataSource *VERadizo::dataSource(QString const &id) const
{
    return m_def->dataSource(id);
}

void VERadizo::addUserFunction(QString const &name, VERadizoUserFunction *function)
{
    m_def->addUserFunction(name, function);
}

void VERadizo::addGraphItemRenderer(VERadizoGraphRenderer *renderer)
{
    m_def->addGraphItemRenderer(renderer);
}

void VERadizo::setCustomDataSourceFactory(VERadizoDataSourceFactory *factory)
{
    m_def->setDataSourceFactory(factory);
}

void VERadizo::setConnectionID(QString const &id)
{
    m_def->setConnectionID(id);
}

QString VERadizo::connectionID() const
{
    return m_def->connectionID();
}

void VERadizo::setZintPath(QString const &folder)
{
    m_def->setZintPath(folder);
}

QString VERadizo::zintPath() const
{
    return m_def->zintPath();
}

void VERadizo::setCurrentLanguage(QString const &code)
{
    m_def->option()->setCurrentLanguage(code);
}

void VERadizo::setRootDir(QString const &folder)
{
    // The folder is a property of the application, so it is shared by all reports, and the
    // application object must exist already.
    QCoreApplication::instance()->setProperty("VERADIZO_ROOT_DIR", folder);
}

void VERadizo::addReportToBatch(QString const &entry, QHash<QString, QVariant> const &parameters)
{
    // Adds to both lists, since runBatchOfEntries() looks up the parameters by the index of the
    // entry.
    m_batchEntries.append(entry);
    m_batchParameters.append(parameters);
}

void VERadizo::clearBatch()
{
    m_batchEntries.clear();
    m_batchParameters.clear();
    m_batchReports.clear();
}

void VERadizo::reset(bool renderers, bool parameters, bool userFunctions, bool stringLists, bool batch, bool keepCustomDataSources)
{
    if (m_running)
        return;
    if (batch) {
        m_batchReports.clear();
        m_batchEntries.clear();
    }
    m_def->reset(renderers, parameters, userFunctions, stringLists, keepCustomDataSources);
    // An output without the auto-delete flag belongs to someone else and remains set for the next
    // run.
    if (m_output && m_output->isAutoDelete())
        setOutput(nullptr, true);
}

void VERadizo::setOutput(VERadizoOutput *output, bool deleteCurrent)
{
    // Setting the current output again must not delete it, or the new pointer would refer to a
    // destroyed object.
    if (m_output && m_output != output && deleteCurrent && m_output->isAutoDelete())
        delete m_output.data();
    m_output = output;
}

VERadizoOutput *VERadizo::output() const
{
    return m_output;
}

void VERadizo::addWarning(QString const &message)
{
    constexpr int most = 20;
    // A message repeated for every row is kept once, and after 20 different messages further ones
    // are dropped.
    if (m_warnings.size() < most && !m_warnings.contains(message))
        m_warnings.append(message);
}

bool VERadizo::hasError() const
{
    return m_def->error()->error();
}

QString VERadizo::lastErrorMsg() const
{
    return m_def->error()->errorMsg();
}

bool VERadizo::fail(QString const &message)
{
    // The error is kept in the definition, where hasError() and lastErrorMsg() look for it.
    m_def->error()->setError(message, -1);
    return false;
}
