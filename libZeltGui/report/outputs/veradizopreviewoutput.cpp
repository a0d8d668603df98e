/*
 * Records each page as a QPicture and keeps its serialized bytes in memory. openPicture() appends
 * an empty entry to m_pages together with the sheet size, and endPage() fills that last entry, so
 * the two lists stay parallel. One painter serves a run and begins again on each page's picture,
 * until end() deletes it.
 */
#include "veradizopreviewoutput.h"
#include "report/definition/veradizolog.h"
#include <QBuffer>
#include <QPainter>
#include <QPicture>

VERadizoPreviewOutput::VERadizoPreviewOutput(QObject *parent) : VERadizoOutput(parent)
{
    VERadizoOutput::setOutput(Preview);
}

VERadizoPreviewOutput::~VERadizoPreviewOutput()
{
    VERadizoOutput::deletePainter();                    // before the picture that it draws on
    qCDebug(veradizoLog, "VERadizoPreviewOutput deleted.");
}

// Returns an image on which texts are measured. Not the picture: it exists only while a page
// is drawn, but not while pages are counted.
QPaintDevice *VERadizoPreviewOutput::device() const
{
    if (m_measuringDevice.isNull() || m_measuringDevice.logicalDpiY() != resolution())
        m_measuringDevice = VERadizoScale(resolution()).measuringDevice();
    return &m_measuringDevice;
}

void VERadizoPreviewOutput::begin()
{
    openPicture();
    // openPicture() has already added the new page, so the size is its number counted from 1: with
    // 3 pages stored before, 4 is appended.
    if (m_lastReportNum < reportNum()) {
        m_startPages.append(m_pages.size());
        m_lastReportNum = reportNum();
    }
}

void VERadizoPreviewOutput::end()
{
    endPage();
    deletePainter();
}

void VERadizoPreviewOutput::newPage()
{
    endPage();
    beginPage();
}

void VERadizoPreviewOutput::openPicture()
{
    if (!painter())
        setPainter(new QPainter);
    m_picture = std::make_unique<QPicture>();
    m_pages.append(QByteArray());
    m_pageSizes.append(sheetSizeMM());
    painter()->begin(m_picture.get());
    rotatePainter(painter());
}

void VERadizoPreviewOutput::beginPage()
{
    openPicture();
    // Keeps the range ahead of the pages: at the 5th page, a limit of 5 or less becomes 6.
    if (pageRangeTo() <= m_pages.size())
        setPageTo(m_pages.size() + 1);
}

void VERadizoPreviewOutput::endPage()
{
    // QPicture refuses to save while a painter is active on it.
    if (painter() && painter()->isActive())
        painter()->end();
    if (m_picture && !m_pages.isEmpty()) {
        QBuffer bytes(&m_pages.last());
        bytes.open(QIODevice::WriteOnly);
        m_picture->save(&bytes);
    }
    m_picture.reset();
}

void VERadizoPreviewOutput::deletePages()
{
    m_pages.clear();
    m_pageSizes.clear();
    m_startPages.clear();
}
