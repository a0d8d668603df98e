#pragma once
#include <QPageLayout>
#include <QPrinter>
#include <functional>
#include <memory>

class QPdfWriter;
class QPainter;
class QPrinterInfo;
class VCPasoDeEscritura;

// The output of a report: a printer or a file. Lengths without a unit are in dots of the device.
class VCPrintOutput
{
public:
    virtual ~VCPrintOutput() = default;

    virtual QPagedPaintDevice *GetPaintDevice() const = 0;
    virtual void SetPaperSource(int) {}
    virtual int GetPaperSource() const { return 0; }
    virtual QString GetName() const { return QString(); }                    // name of the printer
    virtual void SetTitulo(QString const &szTitulo) = 0;                     // title of the file, or name in the printer's queue
    virtual void SetOrientation(int nOrientacion);                           // QPageLayout::Orientation
    virtual int GetOrientation() const;
    virtual void SetPaperSize(int nPapel);                                   // QPageSize::PageSizeId
    virtual bool SetPageMargins(QMarginsF const &margenes);
    virtual bool SetPageMargins(QMarginsF const &margenes, QPageLayout::Unit eUnidad);
    virtual void SetFullPage(bool) {}
    virtual bool NewPage();
    virtual QRect GetPageRect() const;                                       // area inside the margins, in painter coordinates
    virtual int GetResolution() const;                                       // dots per inch
    virtual QString GetFichero() const = 0;                                  // empty for a printer

    // Calls pinta() with an active painter. pinta() returns false to cancel. An existing file is only replaced by a
    // complete one. False: szError contains the reason.
    virtual bool Imprime(std::function<bool(QPainter &)> const &pinta, QString &szError) = 0;
};

class VCPrintOutputPrinter : public VCPrintOutput
{
public:
    VCPrintOutputPrinter(QPrinterInfo const &info, QPrinter::PrinterMode eModo);
    explicit VCPrintOutputPrinter(QPrinter::PrinterMode eModo);              // the default printer
    explicit VCPrintOutputPrinter(QString const &szFichero);                 // prints to a file
    ~VCPrintOutputPrinter() override;

    QPrinter *GetPrinter() const { return m_pPrinter.get(); }
    QPagedPaintDevice *GetPaintDevice() const override;
    void SetPaperSource(int nBandeja) override;
    int GetPaperSource() const override;
    QString GetName() const override;
    void SetTitulo(QString const &szTitulo) override;
    void SetFullPage(bool bEntera) override;
    QString GetFichero() const override;
    bool Imprime(std::function<bool(QPainter &)> const &pinta, QString &szError) override;

private:

    std::unique_ptr<QPrinter> m_pPrinter;
};

class VCPrintOutputPdfWriter : public VCPrintOutput
{
public:
    explicit VCPrintOutputPdfWriter(QString const &szFichero);
    ~VCPrintOutputPdfWriter() override;

    QPagedPaintDevice *GetPaintDevice() const override;
    void SetTitulo(QString const &szTitulo) override;
    void SetPaperSize(int nPapel) override;
    QString GetFichero() const override { return m_szFichero; }
    bool Imprime(std::function<bool(QPainter &)> const &pinta, QString &szError) override;

private:
    QString m_szFichero;
    std::unique_ptr<VCPasoDeEscritura> m_pPaso;           // must outlive the writer
    std::unique_ptr<QPdfWriter> m_pWriter;
};
