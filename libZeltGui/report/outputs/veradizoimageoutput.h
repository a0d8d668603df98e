#pragma once
#include "report/run/veradizooutput.h"

// Draws a picture of each page. With the file name "a/b.png" they are saved as "a/b_p1.png" etc., an endless report as
// "a/b.png". Without a name they are only kept in memory.
class VERadizoImageOutput : public VERadizoOutput
{
    Q_OBJECT
public:
    explicit VERadizoImageOutput(QObject *parent = nullptr);
    ~VERadizoImageOutput() override;

    bool setup() override { return true; }
    void cleanup() override { }
    void begin() override;
    void end() override;
    void newPage() override;
    QPaintDevice *device() const override;

    void setFormat(QImage::Format format) { m_format = format; }
    QImage::Format format() const { return m_format; }
    void setMaximumHeight(int pixels) { m_maximumHeight = pixels; }     // an endless report that is longer fails
    int maximumHeight() const { return m_maximumHeight; }
    int pageCount() const { return m_pages.size(); }
    QImage page(int index) const { return m_pages.value(index); }
    QImage successiveResult() const { return m_result; }                // the picture of an endless report

    static QString pageFileName(QString const &fileName, int page, QString const &suffix);

protected:
    void closeDocument(bool keep) override;

private:
    void addToResult();
    bool save(QImage const &image, QString const &fileName);

    QImage::Format m_format = QImage::Format_RGB32;
    int m_maximumHeight = 20000;
    bool m_unsaved = false;
    QList<QImage> m_pages;
    QImage m_result;
    mutable QImage m_measuringDevice;
};
