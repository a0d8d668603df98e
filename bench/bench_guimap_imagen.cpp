// Measures the image editor with a photo of 4,000 by 3,000 pixels: the longest delay while
// drawing, and the memory of its undo history.
#include "editviews/image/vcimageeditordeshacer.h"
#include "editviews/image/vcimageeditordlg.h"
#include "editviews/image/vcimageeditorscrollarea.h"
#include "medida.h"
#include <QApplication>
#include <QMouseEvent>

// Draws a line from corner to corner. Returns the time of its slowest event in milliseconds.
static double TrazaDiagonal(VCImageEditorScrollArea *pArea, int nDesvio)
{
    // The 101 events run from (nDesvio, 0) to (nDesvio + 3900, 2900): press at n = 0, release at n
    // = 100. The offsets 0 to 69 of the strokes keep x at 3969 or less, inside the photo.
    double dMayor = 0;
    for (int n = 0; n <= 100; n++) {
        const QEvent::Type eTipo = n == 0 ? QEvent::MouseButtonPress : n == 100 ? QEvent::MouseButtonRelease : QEvent::MouseMove;
        const QPoint punto(nDesvio + 39 * n, 29 * n);
        // Qt expects a move to name no changed button, and a release to report that none is held
        // any more.
        QMouseEvent evento(eTipo, punto, eTipo == QEvent::MouseMove ? Qt::NoButton : Qt::LeftButton, n == 100 ? Qt::NoButton : Qt::LeftButton, {});
        dMayor = qMax(dMayor, Milisegundos([&] {
            pArea->ensureVisible(punto.x(), punto.y());
            QCoreApplication::sendEvent(pArea->GetCanvas(), &evento);
        }));
    }
    return dMayor;
}

static void MideFoto(QByteArray const &baQue, QImage::Format eFormato)
{
    QImage foto(4000, 3000, QImage::Format_RGB32);
    foto.fill(Qt::gray);
    // Only the palette format uses these colours. Qt::gray is exactly the first one; the others
    // are the colours of the pen and of the filling.
    foto = foto.convertToFormat(eFormato, {qRgb(160, 160, 164), qRgb(0, 0, 0), qRgb(255, 255, 255)});
    VCImageEditorDlg dialogo(nullptr);
    dialogo.SetImage(foto);
    dialogo.resize(1400, 860);
    dialogo.show();
    // Handles the first painting here, so that it doesn't count in the first stroke.
    QCoreApplication::processEvents();
    VCImageEditorScrollArea *pArea = dialogo.m_editor.m_pScrollArea;
    VCImageEditorDeshacer *pHistoria = pArea->GetCanvas()->GetDeshacer();
    pArea->changeToTool(VCImageEditorCanvas::ePincel);
    pArea->GetCanvas()->SetPen(QPen(Qt::black, 7, Qt::SolidLine, Qt::RoundCap));
    double dMayor = 0;
    for (int n = 0; n < 70; n++)
        dMayor = qMax(dMayor, TrazaDiagonal(pArea, n));
    Muestra(baQue + ": longest gap in 70 strokes from corner to corner, ms", dMayor, 50);
    // A whole copy in RGB32 takes 4000 * 3000 * 4 bytes, about 46 MiB. The limit therefore has
    // room for five copies, far from one per stroke.
    Muestra("    their history, MiB", double(pHistoria->GetBytes()) / (1 << 20), 256);
    Muestra("    undoing one, ms", Milisegundos([&] { pHistoria->Deshacer(); }), 50);
    pArea->changeToTool(VCImageEditorCanvas::eRellenar);
    pArea->setColorDraw1(Qt::white);
    Muestra("    filling half of it, ms", TrazaDiagonal(pArea, 300), 500);
    // Alternates, starting with Argb32, so that each call asks for another format than the call
    // before.
    for (int n = 0; n < 20; n++)
        pArea->setFormato(n % 2 ? VCImagen::Rgb32 : VCImagen::Argb32);
    Muestra("    the history after 20 changes of format, MiB", double(pHistoria->GetBytes()) / (1 << 20), 256);
}

int main(int argc, char *argv[])
{
    // Must come before QApplication, whose constructor chooses the platform plugin.
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication app(argc, argv);
    MideFoto("true colour", QImage::Format_RGB32);
    MideFoto("palette", QImage::Format_Indexed8);
}
