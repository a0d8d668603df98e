#pragma once
#include "report/run/veradizooutput.h"

class QPrinterInfo;
class VCCopiaImpresa;

// Pages on a QPrinter, if wanted after the user has chosen printer, copies and pages. One run is one print job.
class VERadizoPrinterOutput : public VERadizoOutput
{
    Q_OBJECT
public:
    explicit VERadizoPrinterOutput(QObject *parent = nullptr);
    VERadizoPrinterOutput(VERadizoPrinter::PrinterMode mode, int resolution, QObject *parent = nullptr);    // below 1: the mode's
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
    virtual void initPrinter();                         // from the page options
    virtual void customizePrinter(QPrinter *) { }       // last in initPrinter()
    virtual void rotatePrinter(QPrinter *printer);

    QPrinter *printer() const { return m_printer; }
    void setPrinter(QPrinter *printer);                 // takes it
    void setDialogDone(bool done) { m_dialogDone = done; }
    bool dialogDone() const { return m_dialogDone; }

    static QString unavailableMessage(QString const &printerName);
    static QString backgroundMessage();

protected:
    void closeDocument(bool keep) override;

    QPrinter *m_printer = nullptr;                      // the one to draw on: our own, unless a preview lends another

private:
    bool askUser();
    bool startJob();

    std::unique_ptr<QPrinter> m_ownPrinter;
    std::unique_ptr<VCCopiaImpresa> m_copy;             // while a job goes to a file
    bool m_dialogDone = false;
};

// The printer output aimed at a file.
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
