#pragma once
#include "report/run/veradizooutput.h"

class QPrinterInfo;
class VCCopiaImpresa;

// Prints on a QPrinter. Optionally the user first chooses printer, copies and pages. A run is one print job.
class VERadizoPrinterOutput : public VERadizoOutput
{
    Q_OBJECT
public:
    explicit VERadizoPrinterOutput(QObject *parent = nullptr);
    // If the resolution is below 1, `mode` determines it.
    VERadizoPrinterOutput(VERadizoPrinter::PrinterMode mode, int resolution, QObject *parent = nullptr);
    VERadizoPrinterOutput(QPrinterInfo const &printerInfo, VERadizoPrinter::PrinterMode mode, int resolution, QObject *parent = nullptr);
    ~VERadizoPrinterOutput() override;

    void setCopies(int copies) override;
    bool setup() override;
    void cleanup() override { }
    void begin() override;
    void end() override { endReport(); }
    void newPage() override;
    int resolution() const override { return m_printer->resolution(); }
    void setResolution(int dpi) override;
    QPaintDevice *device() const override { return m_printer; }
    void adjustEndlessHeight(double mm) override;

    virtual void createPrinter(VERadizoPrinter::PrinterMode mode, int resolution);
    virtual void createPrinter(QPrinterInfo const &printerInfo, VERadizoPrinter::PrinterMode mode, int resolution);
    virtual void initPrinter();                         // applies the page options
    virtual void customizePrinter(QPrinter *) { }       // called at the end of initPrinter()
    virtual void rotatePrinter(QPrinter *printer);

    QPrinter *printer() const { return m_printer; }
    void setPrinter(QPrinter *printer);                 // takes ownership
    void setDialogDone(bool done) { m_dialogDone = done; }
    bool dialogDone() const { return m_dialogDone; }

    static QString unavailableMessage(QString const &printerName);
    static QString backgroundMessage();

protected:
    void closeDocument(bool keep) override;

    QPrinter *m_printer = nullptr;                      // the printer to draw on: m_ownPrinter, or that of a preview

private:
    bool askUser();
    bool startJob();

    std::unique_ptr<QPrinter> m_ownPrinter;
    std::unique_ptr<VCCopiaImpresa> m_copy;             // set while a job prints to a file
    bool m_dialogDone = false;
};

// Prints to a file instead of a printer.
class VERadizoPdfOutput : public VERadizoPrinterOutput
{
    Q_OBJECT
public:
    VERadizoPdfOutput(VERadizoPrinter::PrinterMode mode, int resolution, VERadizoPrinter::OutputFormat format, QObject *parent = nullptr);

    void setFileName(QString const &fileName) override;
    bool setup() override { return (showPrintDialog() || needsFileName()) && VERadizoPrinterOutput::setup(); }

private:
    VERadizoPrinter::OutputFormat m_format;
};
