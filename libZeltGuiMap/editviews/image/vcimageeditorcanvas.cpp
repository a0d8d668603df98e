/*
 * Displays the picture at a whole-number zoom over a checkerboard and carries out the operations
 * that affect it as a whole, such as pasting, rotating or changing its format. GetImagen() yields
 * the picture set from outside or, without one, the internal one. Replacements go through
 * Sustituye(), which records the undo step before it assigns the new picture; mirroring and
 * rotating record theirs directly, and just on request. After a replacement or a rotation
 * UpdateImagen() makes the widget's size follow the picture.
 */
#include "vcimageeditorcanvas.h"
#include "ficheros.h"
#include "lecturadibujo.h"
#include "vcdlgpropertyimage.h"
#include "vcimageeditordeshacer.h"
#include <QApplication>
#include <QClipboard>
#include <QMessageBox>
#include <QPaintEvent>
#include <QPainter>
#include <QRubberBand>
#include <QScrollArea>

// Smallest zoom with a grid. At zoom 2, lines one pixel wide would cover three of the four screen
// pixels of a picture pixel.
static constexpr int nZoomConRejilla = 4;

VCImageEditorCanvas::VCImageEditorCanvas(QScrollArea *pParent)
    : QWidget(pParent)
    , m_pArea(pParent)
    , m_pDeshacer(new VCImageEditorDeshacer(this))
    , m_pBanda(new QRubberBand(QRubberBand::Rectangle, this))
{
    m_pBanda->hide();
    // Must precede UpdateBackground(), which puts the checkerboard into the brush of the current
    // background role.
    setBackgroundRole(QPalette::Base);
    setAutoFillBackground(true);
    setContextMenuPolicy(Qt::PreventContextMenu);        // the right button paints
    UpdateBackground();
    changeToTool(eLapiz);
}

void VCImageEditorCanvas::setImage(VCImagen *pImagen)
{
    // A pending stroke belongs to the old picture, so it is closed before the pointer changes.
    m_pDeshacer->EndAddOperacionDeshacer();
    m_pImagen = pImagen;
    UpdateImagen();
}

void VCImageEditorCanvas::SetSoloLectura(bool bSoloLectura)
{
    m_pDeshacer->EndAddOperacionDeshacer();
    m_bSoloLectura = bSoloLectura;
    // changeToTool() reads m_bSoloLectura, which is therefore set first. Entering read-only mode
    // keeps the tool and just resets the cursor; leaving it selects the pencil.
    changeToTool(bSoloLectura ? m_nHerramienta : eLapiz);
    m_pDeshacer->UpdateActions();
}

// --- Colours -------------------------------------------------------------------------------------------------------------

void VCImageEditorCanvas::Avisa(QWidget *pParent, bool bFallo, QString const &szTexto)
{
    QMessageBox aviso(bFallo ? QMessageBox::Warning : QMessageBox::Information, tr("Atención"), szTexto, QMessageBox::Ok, pParent);
    aviso.setButtonText(QMessageBox::Ok, tr("&Aceptar"));
    aviso.exec();
}

void VCImageEditorCanvas::MensajeColorNoEsDeLaPaleta()
{
    Avisa(m_pArea, false, tr("El color especificado no pertenece a la paleta de colores de esta imagen"));
}

// Without a palette any colour is accepted. With one, the comparison includes alpha, so a
// translucent variant of a palette colour is refused, and the user sees a message.
bool VCImageEditorCanvas::AdmiteColor(QColor const &color)
{
    if (!TienePaleta() || BuscaColorEnPaleta(color.rgba()) >= 0)
        return true;
    MensajeColorNoEsDeLaPaleta();
    return false;
}

void VCImageEditorCanvas::setColorDraw1(QColor const &color)
{
    if (AdmiteColor(color))
        m_color1 = color;
}

void VCImageEditorCanvas::setColorDraw2(QColor const &color)
{
    if (AdmiteColor(color))
        m_color2 = color;
}

// --- Showing -------------------------------------------------------------------------------------------------------------

void VCImageEditorCanvas::UpdateImagen()
{
    GetImagen()->GetImage().bits();                      // bits() copies shared pixels now, not during a stroke
    UpdateScrollBars();
    update();
}

void VCImageEditorCanvas::UpdateScrollBars()
{
    // The scroll area takes its scroll bars from this size: 100 x 50 pixels at zoom 3 make a
    // widget of 300 x 150.
    setFixedSize(GetImagen()->GetImage().size() * m_nZoom);
}

// Paints two grey quarters on white, which gives a seamless pattern when repeated. Width and
// height should be even, as an odd last column or row stays white.
void VCImageEditorCanvas::PintaDamero(QPixmap &pixmap)
{
    const int nAncho = pixmap.width() / 2, nAlto = pixmap.height() / 2;
    pixmap.fill(Qt::white);
    QPainter painter(&pixmap);
    painter.fillRect(nAncho, 0, nAncho, nAlto, Qt::lightGray);
    painter.fillRect(0, nAlto, nAncho, nAlto, Qt::lightGray);
}

void VCImageEditorCanvas::UpdateBackground()
{
    // The tile grows with the zoom, so a square covers 10 picture pixels at each zoom; at zoom 3
    // it measures 30 screen pixels.
    QPixmap damero(20 * m_nZoom, 20 * m_nZoom);
    PintaDamero(damero);
    QPalette paleta = palette();
    paleta.setBrush(backgroundRole(), damero);
    setPalette(paleta);
}

// Limits the zoom at the lower end alone; m_nZoomMaximo is checked by the magnifier. The signal is
// emitted even if the zoom stays the same.
void VCImageEditorCanvas::setZoomFactor(int nZoom)
{
    if (qMax(1, nZoom) != m_nZoom) {
        m_nZoom = qMax(1, nZoom);
        UpdateScrollBars();
        UpdateBackground();
        update();
    }
    emit showGridEnabled(m_nZoom >= nZoomConRejilla);
}

void VCImageEditorCanvas::showGrid(bool bVer)
{
    m_bRejilla = bVer;
    update();
}

void VCImageEditorCanvas::paintEvent(QPaintEvent *pEvento)
{
    QImage const &imagen = GetImagen()->GetImage();
    // Rounds the exposed area out to whole picture pixels. At zoom 4, columns 5 to 10 belong to
    // pixels 1 and 2, so columns 4 to 11 are drawn.
    const QRect fuente = GetRectSinZoom(pEvento->rect()) & imagen.rect();
    const QRect destino(fuente.topLeft() * m_nZoom, fuente.size() * m_nZoom);
    if (fuente.isEmpty())
        return;
    QPainter painter(this);
    painter.drawImage(destino, imagen.copy(fuente));
    if (!m_bRejilla || m_nZoom < nZoomConRejilla)
        return;
    const QColor linea(0, 0, 4);
    // destino starts at a multiple of the zoom, so the lines of separate partial repaints
    // coincide.
    for (int x = destino.left(); x <= destino.right(); x += m_nZoom)
        painter.fillRect(x, destino.top(), 1, destino.height(), linea);
    for (int y = destino.top(); y <= destino.bottom(); y += m_nZoom)
        painter.fillRect(destino.left(), y, destino.width(), 1, linea);
}

// --- The picture as a whole ----------------------------------------------------------------------------------------------

void VCImageEditorCanvas::Sustituye(VCImageEditorOperacion::EOperacionImagen eOperacion, VCImagen const &nueva)
{
    // This check covers cutting, pasting, importing and the changes of format and properties.
    if (m_bSoloLectura)
        return;
    // Comes before the assignment, while the canvas still has the old picture to store.
    m_pDeshacer->AddOperacionDeshacer(eOperacion, true);
    *GetImagen() = nueva;
    UpdateImagen();
}

bool VCImageEditorCanvas::importarImage(QString const &szSenda)
{
    const QImage imagen = LeeFicheroDibujo(szSenda);
    if (!imagen.isNull())
        Sustituye(VCImageEditorOperacion::eImportar, VCImagen(imagen));
    return !imagen.isNull();
}

bool VCImageEditorCanvas::exportarImage(QString const &szSenda)
{
    const QByteArray baFormato = QFileInfo(szSenda).suffix().toUpper().toLatin1();
    // Encoding comes before writing, so a format that yields no data leaves the file untouched.
    // "mapa.jpg" is encoded as JPG; "mapa" is encoded as PNG and written to "mapa.png".
    const QByteArray baImagen = GetImagen()->saveToData(QLatin1String(baFormato.isEmpty() ? "PNG" : baFormato));
    return !szSenda.isEmpty() && !baImagen.isEmpty()
        && EscribeFichero(baFormato.isEmpty() ? szSenda + QLatin1String(".png") : szSenda, baImagen);
}

void VCImageEditorCanvas::Copiar()
{
    // The deep copy keeps the picture's pixels unshared, so the next stroke needn't duplicate
    // them.
    if (!GetImagen()->isNull())
        QApplication::clipboard()->setImage(GetImagen()->GetImage().copy());
}

void VCImageEditorCanvas::Cortar()
{
    // Copies first, as the replacement leaves an empty picture.
    Copiar();
    Sustituye(VCImageEditorOperacion::eCortar, VCImagen());
}

void VCImageEditorCanvas::Pegar()
{
    if (const QImage imagen = QApplication::clipboard()->image(); !imagen.isNull())
        Sustituye(VCImageEditorOperacion::ePegar, VCImagen(imagen));
}

void VCImageEditorCanvas::mirrorHorizontal(bool bDeshacer)
{
    if (bDeshacer)
        m_pDeshacer->AddOperacionDeshacer(VCImageEditorOperacion::eEspejoHorizontal);
    GetImagen()->GetImage() = GetImagen()->GetImage().mirrored(true, false);
    // Mirroring keeps the size, so a repaint is enough.
    update();
}

void VCImageEditorCanvas::mirrorVertical(bool bDeshacer)
{
    if (bDeshacer)
        m_pDeshacer->AddOperacionDeshacer(VCImageEditorOperacion::eEspejoVertical);
    GetImagen()->GetImage() = GetImagen()->GetImage().mirrored(false, true);
    update();
}

void VCImageEditorCanvas::rotar(double dGrados, bool bDeshacer)
{
    using O = VCImageEditorOperacion;
    // A quarter turn just rearranges pixels, so its undo data is left to
    // CalculaTipoInfoDeshacer(). Other angles, 180 included, store the whole picture.
    const bool bRecto = qAbs(dGrados) == 90;
    if (bDeshacer)
        m_pDeshacer->AddOperacionDeshacer(dGrados == 90 ? O::eGirarDerecha : O::eGirarIzquierda, !bRecto);
    GetImagen()->GetImage() = GetImagen()->GetImage().transformed(QTransform().rotate(dGrados));
    if (!bRecto)                                         // the picture has transparent corners now
        GetImagen()->InicializaAtributos();
    // The size may differ now: 100 x 50 becomes 50 x 100 after a quarter turn.
    UpdateImagen();
}

void VCImageEditorCanvas::setFormato(VCImagen::EFormatoImagen eFormato)
{
    // Converts a copy, because Sustituye() must still find the old picture to record it.
    VCImagen nueva(*GetImagen());
    nueva.setFormato(eFormato);
    Sustituye(VCImageEditorOperacion::eFormato, nueva);
}

void VCImageEditorCanvas::ShowDlgPropImg()
{
    // The dialog gets a copy, so cancelling or accepting without changes leaves neither a trace in
    // the picture nor an undo step.
    VCImagen nueva(*GetImagen());
    VCDlgPropertyImage dialogo(&nueva, m_pArea, m_bSoloLectura);
    if (dialogo.exec() != QDialog::Accepted || !dialogo.IsModified())
        return;
    dialogo.AplicaPropiedades();
    if (nueva.isNull())
        Avisa(m_pArea, true, tr("No se ha podido crear una imagen de ese tamaño"));
    else
        Sustituye(VCImageEditorOperacion::ePropiedades, nueva);
}
