#pragma once
#include "report/run/veradizooutput.h"

class QPicture;

// Stores each page in memory, as the bytes of a QPicture in pixels of scale(). Another run adds its pages.
class VERadizoPreviewOutput : public VERadizoOutput
{
    Q_OBJECT
public:
    explicit VERadizoPreviewOutput(QObject *parent = nullptr);
    ~VERadizoPreviewOutput() override;

    bool setup() override { return true; }
    void cleanup() override { }
    void begin() override;
    void end() override;
    void newPage() override;
    QPaintDevice *device() const override;
    void adjustEndlessHeight(double mm) override { option()->setPageHeightMM(mm); }

    void beginPage();
    void endPage();
    QList<QByteArray> &pages() { return m_pages; }
    QByteArray page(int index) const { return m_pages.value(index); }
    QSizeF pageSizeMM(int pageNumber) const { return m_pageSizes.value(pageNumber - 1); }      // from 1; (-1, -1): no such page
    QList<int> &startPagesOfReports() { return m_startPages; }          // page numbers
    void deletePages();

protected:
    void closeDocument(bool) override { end(); }

private:
    void openPicture();

    int m_lastReportNum = 0;
    std::unique_ptr<QPicture> m_picture;                // the page being drawn
    QList<QByteArray> m_pages;
    QList<QSizeF> m_pageSizes;
    QList<int> m_startPages;
    mutable QImage m_measuringDevice;
};
