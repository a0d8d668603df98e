/*
 * Paints the designer's placeholders for layouts, spacers and other controls.
 * VCLayoutDrawer::Draw() reads the kind of layout from the object at each repaint and draws either
 * grid lines or an arrow. VCCtrlEdicionLayout calls it with the grid that SetGrid() stored last,
 * and three of the other widgets only wrap a VCCtrlEdicionLayout.
 */
#include "marcadores.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include <QBoxLayout>
#include <QPainter>

void VCLayoutDrawer::Draw(QPainter *pPainter, VCMapObjeto const *pObjeto, QVector<int> const &filas, QVector<int> const &columnas)
{
    if (!pObjeto)
        return;
    const bool bControl = pObjeto->GetTipo() == EMITipoMapObjeto::Control;
    const EMITipoLayout eTipo = bControl ? GetTipoLayoutControl(pObjeto) : GetTipoLayoutFormulario(pObjeto);
    if (eTipo == EMITipoLayout::Ninguno)
        return;
    // The outline of drawRect() reaches one pixel further than the QRect. For a device 100 pixels
    // wide, the rectangle goes from 0 to 98 and its outline ends at 99, the last pixel.
    const QRect rect(QPoint(0, 0), QPoint(pPainter->device()->width() - 2, pPainter->device()->height() - 2));
    const bool bGrid = eTipo == EMITipoLayout::Grid;
    QPen pluma(Qt::blue, 1.0, bGrid ? Qt::DashLine : Qt::SolidLine);
    pPainter->save();
    pPainter->setPen(pluma);
    // A form with a horizontal or vertical layout gets no frame, only the arrow.
    if (bGrid || bControl)
        pPainter->drawRect(rect);
    pluma.setColor(pluma.color().lighter(170));
    pPainter->setPen(pluma);
    if (bGrid) {
        // The last entry is the end of the last row, where the frame already is. Ends at 20, 40
        // and 60 give lines at 20 and 40, and an empty list gives none.
        for (int i = 0; i < filas.size() - 1; i++)
            pPainter->drawLine(0, filas[i], rect.width(), filas[i]);
        for (int i = 0; i < columnas.size() - 1; i++)
            pPainter->drawLine(columnas[i], 0, columnas[i], rect.height());
    } else {
        // DibujaFlecha() uses only the size of its rectangle, so the painter is moved to keep the
        // arrow inside the frame.
        const int nMarco = bControl ? 1 : 0;
        pPainter->translate(nMarco, nMarco);
        DibujaFlecha(pPainter, rect.adjusted(nMarco, nMarco, -nMarco, -nMarco), eTipo == EMITipoLayout::Horizontal);
    }
    pPainter->restore();
}

void VCLayoutDrawer::DibujaFlecha(QPainter *pPainter, QRect const &rect, bool bHorizontal)
{
    constexpr int nPunta = 18;
    const QSize size = bHorizontal ? rect.size() : rect.size().transposed();
    const QPoint fin(size.width(), size.height() / 2);
    pPainter->save();
    // The arrow is always drawn pointing right. For a vertical one the painter is turned, so that
    // x runs down and y runs left. In a rectangle of 40 x 100, the tip (100, 20) lands at (20,
    // 100), the middle of the bottom.
    if (!bHorizontal) {
        pPainter->translate(rect.width(), 0);
        pPainter->rotate(90);
    }
    pPainter->drawLine(QPoint(0, fin.y()), fin);
    pPainter->drawLine(fin - QPoint(nPunta, nPunta / 2), fin);
    pPainter->drawLine(fin - QPoint(nPunta, -nPunta / 2), fin);
    pPainter->restore();
}

void VCCtrlEdicionLayout::SetGrid(QVector<int> const &filas, QVector<int> const &columnas)
{
    // Avoids a repaint when the grid is still the same.
    if (filas == m_filas && columnas == m_columnas)
        return;
    m_filas = filas;
    m_columnas = columnas;
    update();
}

void VCCtrlEdicionLayout::paintEvent(QPaintEvent *)
{
    QPainter painter(this);
    VCLayoutDrawer::Draw(&painter, m_pControl, m_filas, m_columnas);
}

static void PonLayoutDentro(QWidget *pWidget, VCMapObjeto const *pControl)
{
    auto *pCaja = new QVBoxLayout(pWidget);
    pCaja->setContentsMargins(2, 2, 2, 2);
    pCaja->addWidget(new VCCtrlEdicionLayout(pControl, pWidget));
}

VCCtrlEdicionGroupBox::VCCtrlEdicionGroupBox(VCMapObjeto const *pControl, QWidget *pParent) : QGroupBox(pParent)
{
    PonLayoutDentro(this, pControl);
}

VCCtrlEdicionImagen::VCCtrlEdicionImagen(VCMapObjeto const *pControl, QWidget *pParent) : VImageWidget(pParent)
{
    PonLayoutDentro(this, pControl);
}

VCCtrlEdicionObjetoDibujo::VCCtrlEdicionObjetoDibujo(VCMapObjeto const *pControl, QWidget *pParent)
    : VImageEdit(pParent, true, Qt::AlignRight)
{
    PonLayoutDentro(GetImageWidget(), pControl);
}

void VCCtrlEdicionEspaciador::paintEvent(QPaintEvent *)
{
    // Without its control, the spacer is drawn like one that isn't expandable.
    const bool bExpandible = m_pControl && GetTipoEspaciadorControl(m_pControl) == EMITipoEspaciadorControl::Expandible;
    QPainter painter(this);
    painter.setPen(Qt::blue);
    painter.setBrush(QBrush(Qt::blue, bExpandible ? Qt::BDiagPattern : Qt::DiagCrossPattern));
    painter.drawRect(rect().adjusted(0, 0, -1, -1));
}

// The control must not be null. Its identifier and icon are read only here, so later changes don't
// show in this widget.
VCCtrlEdicionGenerico::VCCtrlEdicionGenerico(VCMapObjeto const *pControl, QWidget *pParent)
    : QPushButton(pControl->GetIdentificador().GetTexto(), pParent)
{
    QString szIcono;
    GetMimeSourceIcosTipoControl(GetTipoControl(pControl), szIcono);
    setIcon(QIcon(szIcono));
    setFlat(true);
    setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
}

// Draws a border, because a flat button doesn't show how large it is.
void VCCtrlEdicionGenerico::paintEvent(QPaintEvent *pEvento)
{
    QPushButton::paintEvent(pEvento);
    QPainter painter(this);
    painter.setPen(palette().color(QPalette::Mid));
    painter.drawRect(rect().adjusted(0, 0, -1, -1));
}
