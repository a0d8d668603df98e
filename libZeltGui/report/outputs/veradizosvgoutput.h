#pragma once
#include "report/run/veradizooutput.h"
#include <QBuffer>

class QSvgGenerator;

// Draws each page as SVG, at 96 dpi. With the file name "a/b.svg" they are saved as
// "a/b_p1.svg" etc. Another run continues the numbers.
class VERadizoSvgOutput : public VERadizoOutput
{
    Q_OBJECT
public:
    explicit VERadizoSvgOutput(QObject *parent = nullptr);
    ~VERadizoSvgOutput() override;

    bool setup() override;
    void cleanup() override { }
    void begin() override;
    void end() override;
    void newPage() override;
    QPaintDevice *device() const override { return &m_measuringDevice; }
    void adjustEndlessHeight(double mm) override { option()->setPageHeightMM(mm); }

    void createPageGenerator();
    void deletePageGenerator();

protected:
    void closeDocument(bool keep) override;

private:
    void finishPage();

    QBuffer m_drawing;                                  // the page being drawn
    std::unique_ptr<QSvgGenerator> m_generator;
    int m_pageNumber = 0;
    QList<QByteArray> m_unsavedPages;                   // compressed; the last one is page m_pageNumber
    mutable QImage m_measuringDevice;
};
