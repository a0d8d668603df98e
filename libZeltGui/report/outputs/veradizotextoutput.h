#pragma once
#include "report/run/veradizooutput.h"
#include <QHash>

// Writes a UTF-8 file from a template, which has a named block for each section:
//   <!-- BEGIN {D.Detail1} -->
//   $D{name};$V{total}
//   <!-- END -->
// The other blocks are PH, PF, RH, RF, GH.detail.group and GF.detail.group. DH and DF are written unevaluated at the start
// and the end of the file.
class VERadizoTextOutput : public VERadizoOutput
{
    Q_OBJECT
public:
    explicit VERadizoTextOutput(QObject *parent = nullptr);

    bool setup() override;
    void cleanup() override { }
    void begin() override;
    void end() override { endReport(); }
    void newPage() override { }
    bool renderSection(VERadizoSection *section, VERadizoEvaluator *evaluator) override;

    void setTemplate(QString const &text) { m_template = text; }
    void setTemplateFile(QString const &fileName) { m_templateFile = fileName; }       // used instead of the text of setTemplate()

protected:
    void closeDocument(bool keep) override;

private:
    bool readBlocks(QString text);
    bool failForTemplate() { return fail(tr("Invalid text output template.")); }

    QString m_template;
    QString m_templateFile;
    QHash<QString, QString> m_blocks;
    bool m_open = false;
    QByteArray m_content;
};
