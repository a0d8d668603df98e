/*
 * Maps the engine's printer settings to those of Qt and back by plain casts, and supplies page
 * layouts. The class has no state; its functions are static. The casts work only while the
 * enumerators keep the order of their Qt counterparts, so don't sort or insert values.
 */
#pragma once
#include <QPrinter>

class VERadizoPageOption;

// The engine's enumerations for printers. Their values equal those of the corresponding Qt enumerations.
class VERadizoPrinter
{
public:
    enum PrinterMode : int { ScreenResolution, PrinterResolution, HighResolution };
    enum Orientation : int { Portrait, Landscape };
    // The order is that of Qt's paper ids, hence B10 between B1 and B2. Custom comes last.
    enum PageSize : int {
        A4, B5, Letter, Legal, Executive, A0, A1, A2, A3, A5, A6, A7, A8, A9, B0, B1, B10, B2, B3, B4, B6, B7, B8, B9,
        C5E, Comm10E, DLE, Folio, Ledger, Tabloid, Custom
    };
    enum OutputFormat : int { NativeFormat, PdfFormat };
    enum ColorMode : int { GrayScale, Color };
    enum PrintRange : int { AllPages, Selection, PageRange, CurrentPage };
    enum Unit : int { Millimeter, Point, Inch, Pica, Didot, Cicero, DevicePixel };
    enum DuplexMode : int { DuplexNone, DuplexAuto, DuplexLongSide, DuplexShortSide };

    // A mode above HighResolution is lowered to it, since Qt has no higher one.
    static QPrinter::PrinterMode toQtPrinterMode(PrinterMode mode) { return QPrinter::PrinterMode(qMin(mode, HighResolution)); }
    static QPrinter::Orientation toQtOrientation(Orientation orientation) { return QPrinter::Orientation(orientation); }
    static QPagedPaintDevice::PageSize toQtPaperSize(PageSize id) { return QPagedPaintDevice::PageSize(id); }
    static QPrinter::OutputFormat toQtOutputFormat(OutputFormat format) { return QPrinter::OutputFormat(format); }
    static QPrinter::ColorMode toQtColorMode(ColorMode mode) { return QPrinter::ColorMode(mode); }
    static QPrinter::PrintRange toQtPrintRange(PrintRange range) { return QPrinter::PrintRange(range); }
    static QPrinter::Unit toQtUnit(Unit unit) { return QPrinter::Unit(unit); }
    static QPrinter::DuplexMode toQtDuplexMode(DuplexMode mode) { return QPrinter::DuplexMode(mode); }
    static Orientation toReportOrientation(QPrinter::Orientation orientation) { return Orientation(orientation); }
    // Qt has further papers after Custom. Their ids pass through unchanged and have no name here;
    // paperSizeToName() returns "CUSTOM" for them.
    static PageSize toReportPaperSize(QPagedPaintDevice::PageSize id) { return PageSize(id); }
    // Gives Qt's own dimensions, which differ from the engine's for B papers: B5 is 176 x 250
    // here, but 182 x 257 in the page options. For Custom the result is an invalid page size.
    static QPageSize pageSize(PageSize id) { return QPageSize(QPageSize::PageSizeId(id)); }

    // Layouts without margins. The first has the paper and orientation of the options. The second is
    // always portrait, with exactly the given size.
    static QPageLayout pageLayout(VERadizoPageOption const &option);
    // A size wider than high keeps its sides; the orientation is still reported as portrait.
    static QPageLayout pageLayout(QSizeF const &sizeMM);
    static void flipOrientation(QPagedPaintDevice *device);
};
