/*
 * Paints a run into a PDF with QPdfWriter, whose bytes go through m_passage to the caller's device
 * or, if there is none, to a temporary file. setup() fixes layout and resolution before begin()
 * starts the painter, which successive runs share. closeDocument() ends it, checks that everything
 * arrived and only then copies the temporary file to the named one, so a failed run doesn't
 * replace an existing document.
 */
#include "veradizopdfwriteroutput.h"
#include <QPainter>
#include <QPdfWriter>
#include <QTemporaryFile>

VERadizoPdfWriterOutput::VERadizoPdfWriterOutput(QIODevice *device, QObject *parent)
    : VERadizoOutput(parent), m_device(device), m_writer(std::make_unique<QPdfWriter>(&m_passage))
{
    VERadizoOutput::setOutput(PdfWriter);
}

VERadizoPdfWriterOutput::VERadizoPdfWriterOutput(QString const &fileName, QObject *parent)
    : VERadizoPdfWriterOutput(static_cast<QIODevice *>(nullptr), parent)
{
    VERadizoOutput::setFileName(fileName);
}

VERadizoPdfWriterOutput::~VERadizoPdfWriterOutput()
{
    // Ends an open painter while the writer that it paints on still exists.
    VERadizoPdfWriterOutput::closeDocument(false);
}

int VERadizoPdfWriterOutput::resolution() const
{
    return m_writer->resolution();
}

void VERadizoPdfWriterOutput::setResolution(int dpi)
{
    VERadizoOutput::setResolution(dpi);
    m_writer->setResolution(dpi);
}

QPaintDevice *VERadizoPdfWriterOutput::device() const
{
    return m_writer.get();
}

bool VERadizoPdfWriterOutput::setup()
{
    m_writer->setCreator(QLatin1String(VERadizoTypes::engineName));
    m_writer->setTitle(option()->reportName());
    m_writer->setPageLayout(VERadizoPrinter::pageLayout(*option()));
    setResolution(m_dpi);
    if (isTurnedSideways())
        VERadizoPrinter::flipOrientation(m_writer.get());
    return m_device || needsFileName();
}

void VERadizoPdfWriterOutput::adjustEndlessHeight(double mm)
{
    option()->setPageHeightMM(mm);
    m_writer->setPageLayout(VERadizoPrinter::pageLayout(sheetSizeMM()));
}

QIODevice *VERadizoPdfWriterOutput::target() const
{
    return m_device ? m_device : m_collected.get();
}

bool VERadizoPdfWriterOutput::failToWrite()
{
    return fail(cannotWriteMessage(m_device ? QStringLiteral("PDF") : fileName(), target()->errorString()));
}

void VERadizoPdfWriterOutput::begin()
{
    // The painter's existence marks an open document; a further run continues it.
    if (!painter() && !startDocument())
        return;
    // Beginning to paint already opens the first page, so a fresh document must not ask for
    // another.
    if (flagPrintStarted())
        newPage();
    rotatePainter(painter());
}

bool VERadizoPdfWriterOutput::startDocument()
{
    if (!m_device)
        m_collected = std::make_unique<QTemporaryFile>();
    // The target has to be set before the painter begins, as the writer may then produce output at
    // once.
    m_passage.Empieza(target());
    auto started = std::make_unique<QPainter>();
    const bool open = m_device ? m_device->isOpen() || m_device->open(QIODevice::WriteOnly) : m_collected->open();
    // On failure setPainter() isn't reached, so closeDocument() finds no painter and does nothing.
    if (!open || !started->begin(m_writer.get()))
        return failToWrite();
    started->setRenderHints(QPainter::SmoothPixmapTransform | QPainter::Antialiasing);
    setPainter(started.release());
    setFlagPrintStarted(false);
    return true;
}

void VERadizoPdfWriterOutput::newPage()
{
    if (!m_writer->newPage() || !m_passage.VaBien())
        failToWrite();
}

// After a failure a device doesn't get the end of the document, so that the document can't look complete.
void VERadizoPdfWriterOutput::closeDocument(bool keep)
{
    if (!painter())
        return;
    if (!keep)
        m_passage.Termina();
    // Ending the painter makes the writer complete the document, so this comes before the checks.
    const bool ended = painter()->end();
    deletePainter();
    auto *file = qobject_cast<QFileDevice *>(target());
    // Buffered bytes may fail only when they are flushed, so a file counts as whole only after
    // that. Other devices have no such step here.
    const bool whole = keep && m_passage.Termina() && ended && (!file || file->flush());
    if (keep && !whole)
        failToWrite();
    if (whole && m_collected)
        writeFile(fileName(), [this](QIODevice &destination) { return m_collected->seek(0) && CopiaContenido(*m_collected, destination); });
    // Deletes the temporary file. It comes last because failToWrite() still asks the target for
    // its error.
    m_collected.reset();
}
