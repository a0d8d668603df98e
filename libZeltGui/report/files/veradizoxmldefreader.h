/*
 * Declares the reader that turns the XML of a report into a definition. The base class reads the
 * general structure, and the overrides here put each part into the definition. The virtual methods
 * for details and groups let a derived class change single steps.
 */
#pragma once
#include "report/data/veradizodatasource.h"
#include "veradizoxmlreader.h"

class VERadizoGroup;

// Reads a document into a definition. Doesn't clear the definition first.
class VERadizoXMLDefReader : public VERadizoXMLReader
{
    Q_DECLARE_TR_FUNCTIONS(VERadizoXMLDefReader)
public:
    explicit VERadizoXMLDefReader(VERadizoDef *def);

    void init() override;
    void readDataSources() override;
    void readDataSource() override;
    void readVariables() override;
    void readVariable() override;
    void readScripts() override;
    void readScript() override;
    // An override hides the base's overloads with the same name, so the using line makes the one
    // that takes the parameters visible again.
    void readParameters() override;
    using VERadizoXMLReader::readParameters;
    void readPageHeader() override;
    void readPageFooter() override;
    void readReportHeader() override;
    void readReportFooter() override;
    void readDetails() override;
    void readField(VERadizoFieldItem *field) override;
    void afterReadItem(VERadizoItem *item) override;
    void setDefaultFont(QFont &font) override;

    virtual void readDetail();
    virtual void readGroups(VERadizoSection *detail);
    virtual void readGroup(VERadizoSection *detail);
    virtual void readGroupHeader(VERadizoGroup *group);
    virtual void readGroupFooter(VERadizoGroup *group);
    virtual VERadizoDataSource *createCustomDataSource(QString const &id);

private:
    void readBand(VERadizoSection *section);
    // The result may be null, and readDataSource() then skips the element.
    VERadizoDataSource *obtainDataSource(QString const &id, VERadizoDataSource::DataSourceType type);
    void readDataSourceAttributes(VERadizoDataSource *source);
    void readDataSourceText(VERadizoDataSource *source);
    void organizeDataSources();
};
