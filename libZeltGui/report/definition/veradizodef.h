#pragma once
#include "report/data/veradizodatasource.h"
#include "report/data/veradizodatasourcefactory.h"
#include "veradizoerror.h"
#include "veradizopageoption.h"
#include <QSet>

class QAbstractItemModel;
class QAbstractItemView;
class VERadizoFieldItem;
class VERadizoGraphRenderer;
class VERadizoGroup;
class VERadizoItem;
class VERadizoSection;
class VERadizoUserFunction;
class VERadizoVariable;

// The definition of a report. Owns its sections, groups and variables, but not what the application
// registers, apart from some data sources (see below). Getters return null or an empty value for an unknown
// id. Only one thread at a time may use a definition.
class VERadizoDef : public QObject
{
    Q_OBJECT
public:
    explicit VERadizoDef(QObject *parent = nullptr);
    ~VERadizoDef() override;

    virtual VERadizoSection *createReportSection();

    // Removes sections, variables and data sources, and clears the tables whose flag is set. Scripts, item
    // models, item views and options are always kept.
    void reset(bool renderers, bool parameters, bool userFunctions, bool stringLists, bool keepCustomDataSources);
    void reset(bool all) { reset(all, all, all, all, true); }

    VERadizoPageOption *option() { return &m_option; }
    VERadizoPageOption const *option() const { return &m_option; }
    VERadizoError *error() { return &m_error; }

    // A report has at most one of each of these sections: the add functions delete the existing one.
    VERadizoSection *addPageHeader();
    VERadizoSection *addPageFooter();
    VERadizoSection *addReportHeader();
    VERadizoSection *addReportFooter();
    void removePageHeader() { removeSection(m_pageHeader); }
    void removePageFooter() { removeSection(m_pageFooter); }
    void removeReportHeader() { removeSection(m_reportHeader); }
    void removeReportFooter() { removeSection(m_reportFooter); }
    VERadizoSection *pageHeader() const { return m_pageHeader; }
    VERadizoSection *pageFooter() const { return m_pageFooter; }
    VERadizoSection *reportHeader() const { return m_reportHeader; }
    VERadizoSection *reportFooter() const { return m_reportFooter; }
    VERadizoSection *addSection(VERadizoSection *old = nullptr);
    void deleteSection(VERadizoSection *section);
    QList<VERadizoSection *> sections() const;                          // all, in no special order

    VERadizoSection *addDetail();
    void removeDetail(VERadizoSection *detail);
    void reindexDetails();
    void clearDetails() { m_details.clear(); }                          // doesn't delete them
    void appendDetails(VERadizoSection *detail) { m_details.append(detail); }
    QList<VERadizoSection *> const &details() const { return m_details; }

    VERadizoGroup *addGroup(VERadizoSection *detail);
    void removeGroup(VERadizoSection *detail, VERadizoGroup *group);
    void removeAllGroups(VERadizoSection *detail);
    void sortGroups(VERadizoSection *detail);                           // by level; does nothing if two levels are equal
    VERadizoSection *addGroupHeader(VERadizoGroup *group);
    VERadizoSection *addGroupFooter(VERadizoGroup *group);
    void removeGroupHeader(VERadizoGroup *group);
    void removeGroupFooter(VERadizoGroup *group);
    static int groupHeaderIndex(VERadizoGroup *group, int position);
    static int groupFooterIndex(VERadizoGroup *group, int position);
    QList<VERadizoSection *> const &groupSections() const { return m_groupSections; }

    // Takes ownership. But if there is a variable with the same id, copies the new one to
    // it; the caller then keeps the new one.
    void addVariable(VERadizoVariable *variable);
    void removeVariable(VERadizoVariable *variable);
    void refileVariables();                                             // call it after changing ids, which must stay unique
    VERadizoVariable *variable(QString const &id) const { return m_variables.value(id); }
    QHash<QString, VERadizoVariable *> const &variables() const { return m_variables; }
    QList<VERadizoVariable *> const &orderedVariables() const { return m_orderedVariables; }    // in order of evaluation
    QStringList variableIdList() const;

    void addParameter(QString const &name, QVariant const &value) { m_parameters.insert(name, value); }
    void removeParameter(QString const &name) { m_parameters.remove(name); }
    void addParameters(QHash<QString, QVariant> const &parameters, bool clearFirst);
    void addParameters(QMap<QString, QVariant> const &parameters, bool clearFirst);
    void setParameters(QHash<QString, QVariant> const &parameters) { m_parameters = parameters; }
    QVariant parameter(QString const &name) const { return m_parameters.value(name); }
    QHash<QString, QVariant> const &parameters() const { return m_parameters; }
    QHash<QString, QVariant> &parametersRef() { return m_parameters; }
    QStringList parameterIdList() const;

    // The definition owns sources that are added one by one or in a list, except for custom and API-only ones: the
    // destructor doesn't delete these. Adding a source replaces one with the same id, but doesn't delete it. A whole table
    // replaces the current table; its sources are only borrowed, and never deleted by the definition.
    void addDataSource(VERadizoDataSource *source);
    void addDataSources(QList<VERadizoDataSource *> const &sources);
    void addDataSources(QHash<QString, VERadizoDataSource *> const &table) { setDataSources(table); }
    void setDataSources(QHash<QString, VERadizoDataSource *> const &table);
    bool isBorrowed(VERadizoDataSource *source) const { return m_borrowed.contains(source); }
    void removeDataSource(VERadizoDataSource *source);
    void removeDataSources(bool keepCustom);                            // true: also keeps borrowed and API-only sources
    void removeDataSourcesNoDelete() { m_dataSources.clear(); }
    void setDeleteDataSources(bool on) { m_deleteDataSources = on; }
    bool isDeleteDataSources() const { return m_deleteDataSources; }
    VERadizoDataSource *dataSource(QString const &id) const { return m_dataSources.value(id); }
    QHash<QString, VERadizoDataSource *> const &dataSources() const { return m_dataSources; }
    QList<VERadizoDataSource *> orderedDataSources() const { return VERadizoDataSource::inOrder(m_dataSources); }
    QStringList dataSourceIdList() const;                               // only enabled sources
    QStringList dataSourceIdList(VERadizoDataSource::OpenRoles role) const;
    void setCustomDSProvider(VERadizoCustomDSProvider *provider) { m_customDSProvider = provider; }
    VERadizoCustomDSProvider *customDSProvider() const { return m_customDSProvider; }
    void setDataSourceFactory(VERadizoDataSourceFactory *factory);      // null: the default, which creates no sources
    VERadizoDataSourceFactory *dataSourceFactory() const { return m_dataSourceFactory; }
    static VERadizoDummyDataSourceFactory m_dummyDataSourcefactory;

    // In the functions below an entry replaces the one with the same key, and a hash replaces the whole table.
    void addScript(QString const &id, QString const &code) { m_scripts.insert(id, code); }
    void addScripts(QHash<QString, QString> const &scripts) { m_scripts = scripts; }
    void removeScript(QString const &id) { m_scripts.remove(id); }
    QString script(QString const &id) const { return m_scripts.value(id); }
    QHash<QString, QString> const &scripts() const { return m_scripts; }

    void addUserFunction(QString const &name, VERadizoUserFunction *function) { m_userFunctions.insert(name, function); }
    void addUserFunctions(QHash<QString, VERadizoUserFunction *> const &functions) { m_userFunctions = functions; }
    VERadizoUserFunction *userFunction(QString const &name) const { return m_userFunctions.value(name); }
    QHash<QString, VERadizoUserFunction *> const &userFunctions() const { return m_userFunctions; }

    void addGraphItemRenderer(VERadizoGraphRenderer *renderer);
    void addGraphItemRenderers(QList<VERadizoGraphRenderer *> const &renderers);
    void addGraphItemRenderers(QHash<QString, VERadizoGraphRenderer *> const &renderers) { m_itemRenderers = renderers; }
    QHash<QString, VERadizoGraphRenderer *> const &itemRenderers() const { return m_itemRenderers; }

    void addStringList(QString const &id, QStringList const &list) { m_stringLists.insert(id, list); }
    void addStringLists(QHash<QString, QStringList> const &lists) { m_stringLists = lists; }
    void setStringLists(QHash<QString, QStringList> const &lists) { m_stringLists = lists; }
    QHash<QString, QStringList> const &stringLists() const { return m_stringLists; }

    void addItemModel(QString const &id, QAbstractItemModel *model) { m_itemModels.insert(id, model); }
    void setItemModels(QHash<QString, QAbstractItemModel *> const &models) { m_itemModels = models; }
    QHash<QString, QAbstractItemModel *> const &itemModels() const { return m_itemModels; }
    void addItemView(QString const &id, QAbstractItemView *view) { m_itemViews.insert(id, view); }
    QHash<QString, QAbstractItemView *> const &itemViews() const { return m_itemViews; }

    void addFieldItem(VERadizoFieldItem *item) { m_fieldItems.append(item); }
    QList<VERadizoFieldItem *> const &fieldItems() const { return m_fieldItems; }
    void addDynamicItem(VERadizoItem *item) { m_dynamicItems.append(item); }
    QList<VERadizoItem *> const &dynamicItems() const { return m_dynamicItems; }

    void setDefaultDataSourceName(QString const &id) { m_defaultDataSourceName = id; }
    QString defaultDataSourceName() const { return m_defaultDataSourceName; }
    void setTemplateDir(QString const &folder) { m_templateDir = folder; }
    QString templateDir() const { return m_templateDir; }
    void setConnectionID(QString const &id) { m_connectionID = id; }    // for data sources without a connection id
    QString connectionID() const { return m_connectionID; }
    void setZintPath(QString const &folder) { m_zintPath = folder; }
    QString zintPath() const { return m_zintPath; }
    static QString zintInstallPath() { return {}; }
    void emitZintNotFound() { emit zintNotFound(); }

signals:
    void zintNotFound();

private:
    VERadizoSection *addBand(VERadizoSection *&band, int type, char const *id, int layoutIndex);
    VERadizoSection *addGroupSection(VERadizoGroup *group, int type, int layoutIndex);
    void removeSection(VERadizoSection *&section);
    void numberDetail(int position);
    void enterDataSource(QString const &id, VERadizoDataSource *source);
    void forgetDataSource(QObject *source);

    VERadizoSection *m_pageHeader = nullptr;
    VERadizoSection *m_pageFooter = nullptr;
    VERadizoSection *m_reportHeader = nullptr;
    VERadizoSection *m_reportFooter = nullptr;
    VERadizoCustomDSProvider *m_customDSProvider = nullptr;
    VERadizoDataSourceFactory *m_dataSourceFactory = &m_dummyDataSourcefactory;
    bool m_deleteDataSources = true;
    VERadizoPageOption m_option;
    VERadizoError m_error;
    QHash<QString, VERadizoDataSource *> m_dataSources;                 // deleted sources are removed automatically
    QSet<QObject *> m_borrowed;
    QHash<QString, VERadizoVariable *> m_variables;
    QList<VERadizoVariable *> m_orderedVariables;
    QHash<QString, QVariant> m_parameters;
    QHash<QString, VERadizoUserFunction *> m_userFunctions;
    QHash<QString, QString> m_scripts;
    QHash<QString, VERadizoGraphRenderer *> m_itemRenderers;
    QHash<QString, QStringList> m_stringLists;
    QHash<QString, QAbstractItemModel *> m_itemModels;
    QHash<QString, QAbstractItemView *> m_itemViews;
    QList<VERadizoSection *> m_details;
    QList<VERadizoSection *> m_groupSections;
    QList<VERadizoFieldItem *> m_fieldItems;                            // owned by their sections
    QList<VERadizoItem *> m_dynamicItems;
    QString m_defaultDataSourceName;
    QString m_templateDir;
    QString m_connectionID;
    QString m_zintPath;
};
