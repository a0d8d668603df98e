/*
 * Builds a text file from a template by expanding the block that belongs to each rendered section.
 * setup() splits the template into m_blocks, begin() starts the content with DH, renderSection()
 * appends to it, and closeDocument() adds DF and writes everything at once. m_open marks a
 * document in progress, so another begin() continues it without a second DH.
 */
#include "veradizotextoutput.h"
#include "codificacion.h"
#include "report/definition/veradizogroup.h"
#include "report/definition/veradizosection.h"
#include "report/evaluation/veradizoevaluator.h"
#include <QFile>
#include <QScopeGuard>
#include <QTextStream>

static QString textBlockId(VERadizoSection const *section)
{
    // The order must match the values of the section types. A type beyond the list gets an empty
    // id.
    static char const *const byType[] = {"PH", "PF", "GH.", "GF.", "D.", "RH", "RF"};
    if (size_t(section->type) >= std::size(byType))
        return {};
    const QString id = QLatin1String(byType[section->type]);
    // The header of group g in detail Detail1 becomes "GH.Detail1.g", while the detail section
    // itself becomes "D.Detail1".
    if (section->group)
        return id + section->group->detail()->id + QLatin1Char('.') + section->group->groupId();
    return section->type == VERadizoSection::Detail ? id + section->id : id;
}

VERadizoTextOutput::VERadizoTextOutput(QObject *parent) : VERadizoOutput(parent)
{
    VERadizoOutput::setOutput(Text);
    setDocumentTemplateBased(true);
}

bool VERadizoTextOutput::setup()
{
    QString text = m_template;
    if (!m_templateFile.isEmpty()) {
        QFile file(m_templateFile);
        // A file that can't be opened gives an empty text, which readBlocks() rejects.
        text = file.open(QIODevice::ReadOnly) ? CodificacionDe(file, QTextCodec::codecForName("UTF-8"))->toUnicode(file.readAll()) : QString();
    }
    return (readBlocks(text) || failForTemplate()) && needsFileName();
}

// Ignores a last block without an end.
bool VERadizoTextOutput::readBlocks(QString text)
{
    const QLatin1String opening("<!-- BEGIN {");
    const QLatin1String afterId("} -->");
    m_blocks.clear();
    // Has a value only between BEGIN and END. A BEGIN inside a block or an END outside one makes
    // the template invalid.
    std::optional<QString> id;
    QString block;
    QTextStream lines(&text, QIODevice::ReadOnly);
    for (QString line; lines.readLineInto(&line);) {
        if (line.trimmed().startsWith(opening)) {
            if (id)
                return false;
            // Cuts 5 characters from the end and 12 from the start: "<!-- BEGIN {PH} -->" leaves
            // "PH".
            id = line.trimmed().chopped(afterId.size()).mid(opening.size());
            block.clear();
        } else if (line.startsWith(QLatin1String("<!-- END -->"))) {
            if (!id)
                return false;
            // A repeated id replaces the earlier block.
            m_blocks.insert(*std::exchange(id, std::nullopt), block);
        } else {
            // Lines between blocks are collected too, but the next BEGIN clears them.
            block += line + QLatin1Char('\n');
        }
    }
    return !text.isEmpty();
}

void VERadizoTextOutput::begin()
{
    if (!std::exchange(m_open, true))
        m_content = m_blocks.value(QStringLiteral("DH")).toUtf8();
}

bool VERadizoTextOutput::renderSection(VERadizoSection *section, VERadizoEvaluator *evaluator)
{
    QString text = m_blocks.value(textBlockId(section));
    // Field items are updated only if the block refers to one.
    if (text.contains(QLatin1String("$F{"))) {
        for (VERadizoItem *item : qAsConst(section->items)) {
            if (item->objectType() == VERadizoItem::Field)
                item->updateValue(this, evaluator);
        }
    }
    evaluator->setSection(section);
    const auto leave = qScopeGuard([evaluator] { evaluator->setSection(nullptr); });
    const VERadizoExpansion expansion = evaluator->expanded(text);
    if (!expansion.succeeded())
        return failForTemplate();
    m_content += expansion.text.toUtf8();
    return true;
}

void VERadizoTextOutput::closeDocument(bool keep)
{
    // Taken out even if the document is discarded, so that the next one starts empty.
    const QByteArray content = std::exchange(m_content, {}) + m_blocks.value(QStringLiteral("DF")).toUtf8();
    if (!std::exchange(m_open, false) || !keep)
        return;
    writeFile(fileName(), [&content](QIODevice &file) {
        // Turns each \n into the line end of the platform, \r\n on Windows.
        file.setTextModeEnabled(true);
        return file.write(content) == content.size();
    });
}
