/*
 * Paints a sheet of drawing samples and shows it next to two calendars. The sheet redraws
 * everything in its paint event, with loop counters that serve both as enum values and as indexes
 * into the tables of texts. Columns follow the current width while rows have fixed heights, so the
 * page builder gives the sheet a minimum size that holds them.
 */
#include "galeria.h"
#include "graphics/vcbarcode.h"
#include "graphics/vccalendar.h"
#include "graphics/vcdrawer.h"
#include <QGridLayout>
#include <QGroupBox>
#include <QPainter>

namespace {
// Nine barcodes, the six aspects of one picture and the five figures.
class Muestrario : public QWidget
{
protected:
    void paintEvent(QPaintEvent *) override
    {
        // Entry n is drawn as EMITipoBarCode(n), so the order here must follow that enum.
        static char const *const aDatos[] = {"9788425314537", "84160652", "042284694728", "CODE 39", "Ext 39", "26325347",
                                             "A31117B", "BCode 128", "12-123413"};
        // Same rule for EMIAspectoDibujoGeneric(n). The texts are only marked here and translated
        // by Texto() when painted.
        static char const *const aAspectos[] = {
            QT_TRANSLATE_NOOP("Galeria", "Original centrado"), QT_TRANSLATE_NOOP("Galeria", "Estirar / Encoger"),
            QT_TRANSLATE_NOOP("Galeria", "Proporcionar sin ampliar"), QT_TRANSLATE_NOOP("Galeria", "Proporcionar"),
            QT_TRANSLATE_NOOP("Galeria", "Mosaico"), QT_TRANSLATE_NOOP("Galeria", "Original")};
        QPainter painter(this);
        const int nAncho = width() / 3;
        for (int n = 0; n < 9; n++) {
            // At a width of 560, nAncho is 186; n = 5 gives column 2 and row 1, so x = 380 and y =
            // 84. The last row ends at 246, above the pictures that start at 262.
            const QRect celda(n % 3 * nAncho + 8, n / 3 * 84, nAncho - 16, 78);
            VCDrawer::DrawText(&painter, VCBarCode::GetDescripcionTipo(n), celda, Qt::AlignLeft | Qt::AlignTop);
            VCDrawer::DrawBarCode(&painter, EMITipoBarCode(n), 100, aDatos[n], celda.adjusted(0, 20, 0, 0));
        }
        const QPixmap dibujo = QPixmap(":/Resources/mo_formulario_g.png");
        for (int n = 0; n < 6; n++) {
            const QRect celda(n % 3 * nAncho + 8, 262 + n / 3 * 112, nAncho - 16, 104);
            // Needed in each round, because the previous one left the pen in the frame colour.
            painter.setPen(palette().color(QPalette::WindowText));
            VCDrawer::DrawText(&painter, Texto(aAspectos[n]), celda, Qt::AlignLeft | Qt::AlignTop);
            const QRect marco = celda.adjusted(0, 20, 0, 0);
            VCDrawer::DrawPixmapHdpi(&painter, marco, EMIAspectoDibujoGeneric(n), dibujo);
            painter.setPen(palette().color(QPalette::Mid));
            // A one-pixel pen draws the right and bottom edges one pixel beyond the rectangle, so
            // the size is reduced to stay inside marco.
            painter.drawRect(marco.adjusted(0, 0, -1, -1));
        }
        // Turned on only now, so this painter setting does not apply to the barcodes and pictures
        // above.
        painter.setRenderHint(QPainter::Antialiasing);
        for (int n = 0; n < 5; n++) {
            const QRect celda(8 + n * (width() / 5), 494, width() / 5 - 16, 60);
            const QRectF clip(celda);
            VCDrawer::DrawFigura(&painter, ETipoDeFigura(n), celda, palette().color(QPalette::Highlight),
                                 palette().color(QPalette::Base), 3, &clip);
        }
    }
};
}

static QWidget *CreaPaginaDibujo()
{
    QWidget *pPagina = new QWidget;
    QHBoxLayout *pLayout = new QHBoxLayout(pPagina);
    Muestrario *pMuestrario = new Muestrario;
    // The figures end at 494 + 60 = 554, so a height of 560 shows every row.
    pMuestrario->setMinimumSize(560, 560);
    pLayout->addWidget(pMuestrario, 2);
    QVBoxLayout *pCalendarios = new QVBoxLayout;
    const QDate hoy = QDate::currentDate();
    // Picks a day that differs from today but stays in the current month: the 16th gives the 7th,
    // the 15th gives the 24th, which even February has.
    VCCalendar *pCalendario = new VCCalendar(nullptr, hoy.addDays(hoy.day() > 15 ? -9 : 9));
    VCCalendar *pConFondo = new VCCalendar(nullptr, QDate(2024, 2, 29));
    pConFondo->setDomingoFirst(true);
    pConFondo->setAutoescalaFont(true);
    QPixmap fondo(64, 64);
    fondo.fill(QColor(255, 248, 225));
    pConFondo->SetImagenFondo(fondo, EMIAspectoDibujoGeneric::Estirar);
    pCalendarios->addWidget(pCalendario);
    pCalendarios->addWidget(pConFondo);
    pLayout->addLayout(pCalendarios, 1);
    return pPagina;
}

static const VCPaginaGaleria paginaDibujo(40, QT_TRANSLATE_NOOP("Galeria", "Dibujo y calendario"), CreaPaginaDibujo);
