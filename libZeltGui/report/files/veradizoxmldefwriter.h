#pragma once
#include "veradizoxmlwriter.h"

class VERadizoDef;

// Writes a whole definition, except for its parameters and the passwords of its connections.
class VERadizoXMLDefWriter : public VERadizoXMLWriter
{
public:
    VERadizoXMLDefWriter() = default;
    explicit VERadizoXMLDefWriter(QString *output) : VERadizoXMLWriter(output) { }

    void setReportDef(VERadizoDef *def) { m_reportDef = def; }          // call it before write()
    VERadizoDef *reportDef() const { return m_reportDef; }

    QString reportName() override;
    QString reportType() override;
    void writeOptions() override;
    void writeDataSources() override;
    void writeVariables() override;
    void writeScripts() override;
    void writePageHeader() override;
    void writePageFooter() override;
    void writeReportHeader() override;
    void writeReportFooter() override;
    void writeDetails() override;                       // sets the first data source in details without one
    void writeDataSource(VERadizoDataSource *source) override;
    void writeVariable(VERadizoVariable *variable) override;
    virtual void writeGroups(VERadizoSection *detail);

private:
    void writeBand(char const *tag, VERadizoSection *section);
    void writeDetail(VERadizoSection *detail);

    VERadizoDef *m_reportDef = nullptr;                 // not owned
};
