#pragma once
#include "report/run/veradizooutput.h"
#include <QBuffer>

class QSvgGenerator;

// A drawing of each page, at 96 dpi. For the file name "a/b.svg" they are saved as "a/b_p1.svg" and so on; a second run
// goes on counting.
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

    QBuffer m_drawing;                                  // of the page being drawn
    std::unique_ptr<QSvgGenerator> m_generator;
    int m_pageNumber = 0;
    QList<QByteArray> m_unsavedPages;                   // compressed; the last is that of m_pageNumber
    mutable QImage m_measuringDevice;
};
