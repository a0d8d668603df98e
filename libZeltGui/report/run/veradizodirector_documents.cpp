/*
 * Runs document reports and label reports, and writes the table of contents. A document report
 * gathers the HTML of its sections into one body, lays it out as a single text document and prints
 * it in slices of one page. A label report prints its detail section once per record in a grid of
 * cells, and breaks the page when the grid is full. Both open their pages through pageBegin() and
 * check hasError() to stop. The variables of the first record must be up to date before either
 * starts.
 */
#include "ficheros.h"
#include "report/data/veradizodatasourcerelation.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizosection.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/items/veradizoimageitem.h"
#include "report/items/veradizotextitem.h"
#include "textorico.h"
#include "veradizo.h"
#include "veradizodirector.h"
#include "veradizooutput.h"
#include <QAbstractTextDocumentLayout>
#include <QDir>
#include <QPainter>
#include <QRegularExpression>
#include <QScopedValueRollback>
#include <QTextDocument>
#include <QTextStream>

// --- Text documents ----------------------------------------------------------------------------------------------------

struct VERadizoDirector::DocumentBody {
    QString html;
    double xOffset = 0;
    // Text area of one page in millimetres. Its height decides where the text is cut into pages.
    QSizeF size;
    bool geometrySet = false;                           // by the first text item with its own position and size
};

bool VERadizoDirector::documentReportProcess()
{
    if (m_def->details().isEmpty() || !output()->drawsPages()) {
        setError(m_def->details().isEmpty() ? tr("The report has no detail section.")
                                            : tr("The current report does not support this output type."));
        return false;
    }
    const auto heightOf = [](VERadizoSection const *section) { return section ? section->height : 0; };
    const double headerHeight = heightOf(m_def->pageHeader());
    DocumentBody body;
    // A page header of 20 mm and a footer of 10 mm take 30 mm off the height. A missing section
    // counts as 0.
    body.size = option()->purePageSize() - QSizeF(0, headerHeight + heightOf(m_def->pageFooter()));
    m_paintPos = QPointF(option()->leftMarginMM(), option()->topMarginMM());
    collectDocument(body);
    // Checked only now, because a text item may have set the width while the body was collected.
    if (!hasError() && (body.size.width() < 1 || body.size.height() < 1))
        sectionSizeError(m_def->details().first());
    if (hasError())
        return false;

    VCDocumentoRico document;
    document.setUndoRedoEnabled(false);
    document.setDefaultFont(VERadizoUtils::applicationFont());
    // The layout must measure fonts with the device that will paint them, or lines and pages would
    // break at other places than in print. If the output has no device of its own, the painter's
    // device serves.
    document.documentLayout()->setPaintDevice(output()->device() || !output()->painter() ? output()->device() : output()->painter()->device());
    document.setHtml(body.html);
    document.setPageSize(output()->scale()->mmToSize(body.size));
    m_pageCount = document.pageCount();
    // The sum is a copy, so the origin stays put while pageBegin() and the page header move
    // m_paintPos.
    printDocument(document, m_paintPos + QPointF(body.xOffset, headerHeight));
    return !hasError();
}

void VERadizoDirector::collectDocument(DocumentBody &body)
{
    for (VERadizoSection *section : {m_def->reportHeader(), m_def->reportFooter()}) {
        if (section)
            documentReportProcess_Items(section, body, nullptr);
    }
    const QScopedValueRollback<bool> inDetail(m_renderingDetail, true);
    for (int index = 0; index < m_def->details().size() && !hasError(); index++) {
        m_detailIndex = index;
        VERadizoSection *detail = currentDetail();
        VERadizoDataSource *source = detail->dataSource;
        if (source)
            emit dataRowCount(progressRowCount(source));
        emit sectionProgress(detail->id);
        letEventsRun();
        if (detail->dataSourceId.isEmpty()) {
            documentReportProcess_Items(detail, body, nullptr);
        } else if (hasRows(source)) {
            rewind(source);
            m_evaluator->beginList();
            do {
                // Two details with 3 and 2 records give four updates here, as only the very first
                // record skips it.
                updateVariablesAfterFirst();
                documentReportProcess_Items(detail, body, source);
            } while (!hasError() && nextRecord(source));
        }
    }
}

void VERadizoDirector::documentReportProcess_Items(VERadizoSection *section, DocumentBody &body, VERadizoDataSource *source)
{
    static const QRegularExpression thickBorder(QStringLiteral("BORDER=\"[2-9]\""));
    if (source) {
        emitRowProgress(source);
        // Counted before the print condition is evaluated, so a suppressed record still takes a
        // row number.
        m_currentRow++;
    }
    if (!m_evaluator->evaluatePrintWhen(section->printWhen))
        return;
    for (VERadizoItem *item : qAsConst(section->items)) {
        if (!item->itemData()->printWhen.isEmpty() && !m_evaluator->evaluatePrintWhen(item))
            continue;
        if (item->objectType() == VERadizoItem::Image) {
            if (item->isDynamic())
                m_evaluator->evaluateDynamicImage(item);
            body.html += QString::fromUtf8(static_cast<VERadizoImageItem *>(item)->toHtml());
        }
        if (item->objectType() != VERadizoItem::Text)
            continue;
        VERadizoTextData const &data = *static_cast<VERadizoTextItem *>(item)->textData();
        // The report's own document stands for the rest of the section: items after this one are
        // left out.
        if (data.sourceType == VERadizoItem::Internal) {
            body.html += (m_report->textDocument() ? m_report->textDocument()->toHtml() : QString()) + QLatin1Char('\n');
            return;
        }
        // The exchange runs only for an item with its own geometry, so the first of those decides
        // and later ones change nothing. A position of 15 mm and a width of 120 mm shift the text
        // 15 mm to the right and wrap it at 120 mm. The height stays that of the page body.
        if (!data.defPosAndSize && !std::exchange(body.geometrySet, true)) {
            body.xOffset = data.metricPos.x();
            body.size.setWidth(data.metricSize.width());
        }
        QString text;
        m_evaluator->evaluateDynamicText(item, &text);
        if (output()->outputType() == VERadizoOutput::Preview)
            text.replace(thickBorder, QStringLiteral("BORDER=\"0.6\""));
        if (text.isEmpty())
            text = data.html;
        // The whole body is parsed as HTML, so plain text has to be converted before it is added.
        body.html += (data.plain ? VERadizoTextItem::convertPlainTextToHtml(text) : text) + QLatin1Char('\n');
    }
}

// Slides a window of one page over the laid-out text. The clip is that window in document
// coordinates, and the painter is shifted so that its top left corner falls on the origin. With
// pages 1000 units high, page 3 shows 2000 to 3000, and the painter moves up by 2000.
void VERadizoDirector::printDocument(QTextDocument &document, QPointF const &originMM)
{
    QAbstractTextDocumentLayout::PaintContext context;
    context.palette.setColor(QPalette::Text, Qt::black);               // paper is white in every theme
    context.clip = QRectF(QPointF(), document.pageSize());
    for (int page = 1; page <= m_pageCount && !hasError(); page++) {
        emit pageProgress(page);
        letEventsRun();
        pageBegin();
        if (QPainter *painter = m_pageStatus == PageInRange && !hasError() ? output()->painter() : nullptr) {
            painter->save();
            painter->translate(output()->scale()->mmToPoint(originMM) - context.clip.topLeft());
            painter->setClipRect(context.clip);
            document.documentLayout()->draw(painter, context);
            painter->restore();
            output()->setFlagPrintStarted(true);
        }
        pageEnd();
        // Moved for unpainted pages too, or the next painted page would show the wrong slice.
        context.clip.translate(0, context.clip.height());
    }
    output()->setFinalPosMM({option()->leftMarginMM(), option()->pageHeightMM() - option()->bottomMarginMM()});
}

// --- Labels ------------------------------------------------------------------------------------------------------------

bool VERadizoDirector::labelProcess()
{
    if (!currentDataSource())
        setError(currentDetail() ? tr("No datasource is defined.") : tr("The report has no detail section."));
    else if (option()->labelRowCount() < 1 || option()->labelColumnCount() < 1)
        setError(tr("Labels need at least one row and one column."));
    if (hasError())
        return false;
    // The first record is already in the totals. It is taken out while pageBegin() prints the page
    // header, and put back before its label is printed.
    variableCorrections(true, ReportHeaderCorrection);
    pageBegin();
    variableCorrections(false, ReportHeaderCorrection);
    if (!hasRows(currentDataSource()))
        finish();
    const double sheetHeight = option()->labelRowCount() * (option()->labelSize().height() + option()->labelVerticalGap());
    for (double top = option()->topMarginMM(); !isFinished() && fillLabelPage(currentDetail(), top);) {
        // pageBreak() does nothing on endless output, so the next sheet has to go below this one.
        if (output()->isEndless())
            top += sheetHeight;
        pageBreak(false, false);
    }
    return !hasError();
}

// Prints one page of labels. False: no label is left, or an error.
bool VERadizoDirector::fillLabelPage(VERadizoSection *label, double top)
{
    const bool across = option()->labelDirection() == VERadizo::Horizontal;
    const qint64 rows = option()->labelRowCount();
    const qint64 columns = option()->labelColumnCount();
    const QSizeF step = option()->labelSize() + QSizeF(option()->labelHorizontalGap(), option()->labelVerticalGap());
    for (qint64 cell = 0; cell < rows * columns; cell++) {
        // With 2 rows and 3 columns, cell 4 is in the second column and second row when filling
        // across, but in the third column and first row when filling down.
        m_paintPos.setX(option()->leftMarginMM() + step.width() * double(across ? cell % columns : cell / rows));
        m_paintPos.setY(top + step.height() * double(across ? cell / columns : cell % rows));
        updateVariablesAfterFirst();
        m_recordPending = true;
        if (!renderSection(label) && !hasError())
            setError(tr("Detail section is too large."));
        m_recordPending = false;
        // The first cell replaces the position of the previous page; after that the lowest one
        // counts.
        if (cell == 0 || m_paintPos.y() > output()->finalPosMM().y())
            output()->setFinalPosMM(m_paintPos);
        if (hasError() || isFinished() || !m_relation->nextRow(label->dataSource)) {
            finish();
            return false;
        }
    }
    return true;
}

// Does nothing for the first record: its variables have been updated before printing began.
void VERadizoDirector::updateVariablesAfterFirst()
{
    if (!std::exchange(m_flags[FirstRecord], false))
        updateVariables();
}

// --- Table of contents -------------------------------------------------------------------------------------------------

bool VERadizoDirector::writeTableOfContents() const
{
    static const QRegularExpression separators(QStringLiteral("[\t\r\n]"));
    if (!option()->isTableOfContentsGeneration() || !EsNombrePlano(option()->tableOfContentsFileName()))
        return false;
    QFile old(QDir::tempPath() + QLatin1Char('/') + option()->tableOfContentsFileName());
    const bool appends = old.exists() && !option()->isTableOfContentsReset();
    if (appends && !old.open(QIODevice::ReadOnly))
        return false;
    // An existing table is read in full and written back with the new lines behind it.
    QByteArray content = appends ? old.readAll() : QByteArray();
    old.close();
    QTextStream lines(&content, QIODevice::Append | QIODevice::Text);
    lines.setCodec(option()->encoding().toLatin1().constData());
    if (!appends)
        lines << "index\tgroupLevel\tdescription\tpageNumber\tglobalPageNumber\n";
    const QList<int> types = option()->tableOfContentsSectionTypes();
    for (SectionInfo const &entry : m_sectionInfo) {
        if (!types.contains(entry.sectionType))
            continue;
        // Tabs and line breaks in a description would split the entry, so they become spaces.
        // Group levels are written from 1: level 0 becomes 1.
        lines << entry.index << '\t' << entry.groupLevel + 1 << '\t' << QString(entry.description).replace(separators, QStringLiteral(" "))
              << '\t' << entry.pageNumber << '\t' << entry.globalPageNumber << '\n';
    }
    // The stream buffers its text; without this, the content could lack its last lines.
    lines.flush();
    return EscribeFichero(old.fileName(), content);
}
