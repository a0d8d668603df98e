// The two drawing colours and the shapes of the pens.
#include "vcimageeditor.h"
#include "shell/widgets/vcpaletawidget.h"
#include "shell/windows/acciones.h"
#include "vcimageeditorscrollarea.h"
#include "vcselectorimagenes.h"
#include <QColorDialog>
#include <QMenu>
#include <QPainter>
#include <QToolBar>
#include <cmath>

// A translucent colour lets the checkerboard through.
static QPixmap RellenaBotonColor(QColor const &color)
{
    // The checkerboard goes in first, and PintaDamero() ends its own painter before the one here
    // starts, since a pixmap can have just one active painter.
    QPixmap muestra(16, 16);
    VCImageEditorCanvas::PintaDamero(muestra);
    QPainter painter(&muestra);
    painter.setPen(Qt::gray);
    painter.setBrush(color);
    // A one-pixel outline reaches one pixel beyond the given width and height, so 15 fills the 16
    // pixels exactly.
    painter.drawRect(0, 0, 15, 15);
    return muestra;
}

// Builds a button whose main part runs pElige and whose arrow opens a menu with the transparent
// colour. The colour shown is the icon of the default action, which updateColorDraw1() and
// updateColorDraw2() replace later.
QToolButton *VCImageEditor::AddBotonColor(QToolBar *pBarra, QString const &szTexto, void (VCImageEditor::*pElige)(),
                                          void (VCImageEditor::*pTransparente)())
{
    auto *pAction = new QAction(szTexto, this);
    connect(pAction, &QAction::triggered, this, pElige);
    auto *pBoton = new VCToolButtonMenu(pBarra);
    pBoton->setDefaultAction(pAction);
    pBoton->setPopupMode(QToolButton::MenuButtonPopup);
    pBoton->setMenu(new QMenu(pBoton));
    AbreMenuConTecla(pBoton);
    pBarra->addWidget(pBoton);
    m_modifican += pAction;
    m_transparentes += pBoton->menu()->addAction(RellenaBotonColor(Qt::transparent), tr("Color transparente"), this, pTransparente);
    return pBoton;
}

// Returns the preferred colour if there is no palette or if the palette holds it with the same
// alpha. Otherwise it takes entry nEntrada, or the first one when the palette is too short: with 2
// colours and nEntrada 5 the result is entry 0.
QColor VCImageEditor::GetColorPorDefecto(QColor const &preferido, int nEntrada) const
{
    QVector<QRgb> const &paleta = GetImagen()->GetPaleta();
    return paleta.isEmpty() || paleta.contains(preferido.rgba()) ? preferido : QColor::fromRgba(paleta.value(nEntrada, paleta.first()));
}

void VCImageEditor::setColorDraw1(QColor const &color)
{
    // The colour is read back instead of using the argument, so that the button shows what the
    // scroll area really holds.
    m_pScrollArea->setColorDraw1(color);
    updateColorDraw1(m_pScrollArea->getColorDraw1());
}

void VCImageEditor::setColorDraw2(QColor const &color)
{
    m_pScrollArea->setColorDraw2(color);
    updateColorDraw2(m_pScrollArea->getColorDraw2());
}

// These change the icon alone; the drawing colour itself stays as it is.
void VCImageEditor::updateColorDraw1(QColor const &color) { m_pBotonColor1->defaultAction()->setIcon(RellenaBotonColor(color)); }
void VCImageEditor::updateColorDraw2(QColor const &color) { m_pBotonColor2->defaultAction()->setIcon(RellenaBotonColor(color)); }

// Replaces the drawing colours if the picture can't contain them.
void VCImageEditor::CompruebaColorDraw()
{
    // The palette test compares alpha too. Without transparency, a translucent colour keeps its
    // red, green and blue and becomes opaque: 0x80FF0000 turns into 0xFFFF0000. Going through pPon
    // updates the button as well.
    const auto comprueba = [this](QColor const &color, QColor const &porDefecto, PonColor pPon) {
        if (m_pScrollArea->tienePaleta() && !GetImagen()->GetPaleta().contains(color.rgba()))
            (this->*pPon)(porDefecto);
        else if (!m_pScrollArea->tieneTransparencia() && color.alpha() != 255)
            (this->*pPon)(QColor(color.rgb()));
    };
    comprueba(m_pScrollArea->getColorDraw1(), GetColorDraw1PorDefecto(), &VCImageEditor::setColorDraw1);
    comprueba(m_pScrollArea->getColorDraw2(), GetColorDraw2PorDefecto(), &VCImageEditor::setColorDraw2);
}

// --- Choosing a colour ---------------------------------------------------------------------------------------------------

void VCImageEditor::onPaletaColorLeft() { PideColor(m_pScrollArea->getColorDraw1(), m_pBotonColor1, &VCImageEditor::setColorDraw1); }
void VCImageEditor::onPaletaColorRight() { PideColor(m_pScrollArea->getColorDraw2(), m_pBotonColor2, &VCImageEditor::setColorDraw2); }

// Works in two ways. With a palette it opens a popup and returns at once; the colour arrives later
// through colorSelected. Without one, the dialog blocks and the colour is set before the return,
// or left alone if the user cancels.
void VCImageEditor::PideColor(QColor color, QToolButton *pBoton, PonColor pPon)
{
    if (m_pScrollArea->tienePaleta()) {
        MuestraPaletaImagen(color, pBoton);
        // Has to follow MuestraPaletaImagen(), which creates a new widget for each request. The
        // connection of the previous one has gone with it, so a choice for one button can't reach
        // the other.
        connect(m_pPaleta.get(), &VCPaletaWidget::colorSelected, this, pPon);
        return;
    }
    if (color.alpha() == 0)                              // else any colour that is chosen would be invisible
        color.setAlpha(255);
    if (EligeColor(color))
        (this->*pPon)(color);
}

// color is both the initial choice and the result. Cancelling yields an invalid QColor; then color
// stays unchanged and the result is false.
bool VCImageEditor::EligeColor(QColor &color)
{
    // The alpha channel is offered just when the picture can store it.
    const auto opciones = QColorDialog::ColorDialogOptions().setFlag(QColorDialog::ShowAlphaChannel, m_pScrollArea->tieneTransparencia());
    const QColor elegido = QColorDialog::getColor(color, this, QString(), opciones);
    if (elegido.isValid())
        color = elegido;
    return elegido.isValid();
}

void VCImageEditor::MuestraPaletaImagen(QColor const &color, QWidget *pBoton)
{
    // The old widget was given a pointer to m_coloresPaleta, so it must go before the list is
    // emptied and refilled.
    m_pPaleta.reset();
    m_coloresPaleta.clear();
    for (const QRgb nColor : GetImagen()->GetPaleta())
        m_coloresPaleta.append(QColor::fromRgba(nColor));
    const int nColores = m_coloresPaleta.size();
    m_pPaleta = std::make_unique<VCPaletaWidget>(&m_coloresPaleta, pBoton, true, true);
    // Up to 4 colours form a single line. Above that the root is rounded down: 16 colours give 4,
    // and 20 give 4 as well.
    m_pPaleta->setVertical(nColores > 4 ? int(std::sqrt(nColores)) : nColores);
    m_pPaleta->setHorizontal(nColores > 4 ? -1 : 1);
    m_pPaleta->setFocoEnColor(color);
    m_pPaleta->show();
}

// --- Shapes --------------------------------------------------------------------------------------------------------------

static QPixmap DibujaPen(QPen const &pen)
{
    // A single point in the centre, drawn with the pen, shows its width and cap.
    QPixmap forma(9, 9);
    forma.fill(Qt::transparent);
    QPainter painter(&forma);
    painter.setPen(pen);
    painter.drawPoint(4, 4);
    return forma;
}

// Creates the selector of pen shapes for one tool. The id of the checked button serves as the
// index into pens, so both lists must keep the same order, and pens must not be empty.
void VCImageEditor::AddFormas(QToolBar *pBarra, int nTool, QList<QPen> const &pens)
{
    QList<QPixmap> iconos;
    std::transform(pens.begin(), pens.end(), std::back_inserter(iconos), DibujaPen);
    auto *pSelector = new VCSelectorImagenes(&iconos, 3, -1, pBarra);
    // With one button checked from the start, checkedId() gives UpdateFormas() a valid index.
    pSelector->m_grupo.button(0)->setChecked(true);
    connect(pSelector, &VCSelectorImagenes::buttonClicked, this, [this, nTool] { UpdateFormas(nTool); });
    m_formas.insert(nTool, {pens, pSelector, pBarra->addWidget(pSelector)});
}

void VCImageEditor::UpdateFormas(int nTool)
{
    // Visits the selectors of the other tools too, to hide them. A tool without shapes hides them
    // all and leaves the canvas pen as it was.
    for (auto it = m_formas.cbegin(); it != m_formas.cend(); ++it) {
        // A widget in a toolbar is shown or hidden through the action that addWidget() returned,
        // not through the widget itself.
        it->pAction->setVisible(it.key() == nTool);
        if (it.key() == nTool)
            m_pScrollArea->GetCanvas()->SetPen(it->pens.at(it->pSelector->m_grupo.checkedId()));
    }
}
