/*
 * Draws each page into a memory buffer and keeps it compressed until closeDocument() writes one
 * file per page. newPage() finishes the page before it and then sets up a new generator and the
 * painter, so begin() needs it for the first page too.
 */
#include "veradizosvgoutput.h"
#include "veradizoimageoutput.h"
#include <QPainter>
#include <QSvgGenerator>

static constexpr int svgResolution = 96;

VERadizoSvgOutput::VERadizoSvgOutput(QObject *parent)
    : VERadizoOutput(parent), m_measuringDevice(VERadizoScale(svgResolution).measuringDevice())
{
    VERadizoOutput::setOutput(Svg);
}

VERadizoSvgOutput::~VERadizoSvgOutput()
{
    VERadizoOutput::deletePainter();                    // before the generator that it draws on
}

bool VERadizoSvgOutput::setup()
{
    setResolution(svgResolution);
    return needsFileName();
}

void VERadizoSvgOutput::begin()
{
    setPainter(new QPainter);
    newPage();
}

void VERadizoSvgOutput::createPageGenerator()
{
    const QSize size = scale()->mmToSize(sheetSizeMM()).toSize();
    const QString name = option()->reportName().toHtmlEscaped();        // Qt writes title and description without escaping them
    // QBuffer refuses new data while it is open. The generator opens it again when painting
    // begins.
    m_drawing.close();
    m_drawing.setData(QByteArray());
    m_generator = std::make_unique<QSvgGenerator>();
    m_generator->setResolution(svgResolution);
    m_generator->setSize(size);
    m_generator->setViewBox(QRect(QPoint(), size));
    m_generator->setTitle(name);
    m_generator->setDescription(name + QStringLiteral(" page %1").arg(m_pageNumber));
    m_generator->setOutputDevice(&m_drawing);
}

void VERadizoSvgOutput::deletePageGenerator()
{
    m_generator.reset();
}

void VERadizoSvgOutput::finishPage()
{
    // Nothing is open when begin() has just set a new painter, or when closeDocument() follows
    // end().
    if (!painter() || !painter()->isActive())
        return;
    // The generator writes the drawing to m_drawing when the painter ends, so the data is complete
    // only after this.
    painter()->end();
    deletePageGenerator();
    m_unsavedPages.append(qCompress(m_drawing.data(), 1));
}

void VERadizoSvgOutput::newPage()
{
    finishPage();
    m_pageNumber++;
    createPageGenerator();
    painter()->begin(m_generator.get());
    painter()->setPen(QPen(Qt::black, 1));
    painter()->setBrush(Qt::white);
    painter()->drawRect(m_generator->viewBox());
    rotatePainter(painter());
    customizePainter(painter());
}

void VERadizoSvgOutput::end()
{
    finishPage();
    deletePainter();
    endReport();
}

void VERadizoSvgOutput::closeDocument(bool keep)
{
    finishPage();
    deletePainter();
    // With 7 pages drawn and 3 of them unsaved, this starts at 4 and the files get the numbers 5,
    // 6 and 7.
    int page = m_pageNumber - m_unsavedPages.size();
    // After a failed write the remaining pages are skipped. The list is emptied in either case.
    for (QByteArray const &drawing : std::exchange(m_unsavedPages, {}))
        keep = keep && writeFile(VERadizoImageOutput::pageFileName(fileName(), ++page, QStringLiteral("svg")), qUncompress(drawing));
}
