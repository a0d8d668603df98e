#pragma once
#include "graphics/vcimpresion.h"
#include "report/run/veradizooutput.h"

class QPdfWriter;
class QTemporaryFile;

// Writes a PDF without the printing system. A file is written when the document is complete, a device page by page.
class VERadizoPdfWriterOutput : public VERadizoOutput
{
    Q_OBJECT
public:
    explicit VERadizoPdfWriterOutput(QString const &fileName, QObject *parent = nullptr);
    explicit VERadizoPdfWriterOutput(QIODevice *device, QObject *parent = nullptr);    // not owned; opened if it is closed
    ~VERadizoPdfWriterOutput() override;

    bool setup() override;
    void cleanup() override { }
    void begin() override;
    void end() override { endReport(); }
    void newPage() override;
    int resolution() const override;
    void setResolution(int dpi) override;
    QPaintDevice *device() const override;
    void adjustEndlessHeight(double mm) override;

    void setDpi(int dpi) { m_dpi = dpi; }               // the resolution that setup() sets
    int dpi() const { return m_dpi; }

protected:
    void closeDocument(bool keep) override;

private:
    QIODevice *target() const;
    bool startDocument();
    bool failToWrite();

    QIODevice *m_device;
    std::unique_ptr<QTemporaryFile> m_collected;        // set while a document for a file is open
    VCPasoDeEscritura m_passage;                        // must outlive m_writer
    std::unique_ptr<QPdfWriter> m_writer;
    int m_dpi = 600;
};
