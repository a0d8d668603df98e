/*
 * Passes the calls of a widget style on to the wrapped one and changes some on the way. The
 * constructor sets m_bAspectoPropio if the base is Fusion, and the changes of colours, measures,
 * font and icon theme depend on it. Style options arrive const, so the drawing methods alter a
 * copy and hand that to QProxyStyle. polish() prepares the application, palette and widgets, and
 * unpolish() takes back the font, the icon theme and the event filters. Paler disabled icons,
 * plain-text labels and wider input dialogs don't depend on the base style.
 */
#include "vcproxystyle.h"
#include "textorico.h"
#include <QAbstractSpinBox>
#include <QApplication>
#include <QFontDatabase>
#include <QIcon>
#include <QInputDialog>
#include <QLabel>
#include <QResizeEvent>
#include <QStyleOption>
#include <QTableView>

constexpr int MargenTabla = 3;                           // extra pixels on both sides of a cell
constexpr int BotonesTitulo = 120;                       // width of the buttons in a window's title bar

// QProxyStyle takes ownership of pEstiloBase. With null it falls back to Qt's default style, and
// m_bAspectoPropio stays false.
VCProxyStyle::VCProxyStyle(QStyle *pEstiloBase) : QProxyStyle(pEstiloBase)
{
    if (!pEstiloBase)
        return;
    setObjectName(pEstiloBase->objectName());        // GetNombreCurrentEstilo() reads the style's name here
    m_bAspectoPropio = objectName() == QLatin1String("fusion");
}

QPixmap VCProxyStyle::generatedIconPixmap(QIcon::Mode modo, QPixmap const &pixmap, QStyleOption const *pOpcion) const
{
    // Calls QCommonStyle directly, so the base style's own version of this method is skipped and
    // disabled icons look alike under all styles.
    const QPixmap comun = QCommonStyle::generatedIconPixmap(modo, pixmap, pOpcion);
    if (modo != QIcon::Disabled)
        return comun;
    // In this format the colour isn't premultiplied by alpha, so alpha can change alone.
    QImage imagen = comun.toImage().convertToFormat(QImage::Format_ARGB32);
    for (int y = 0; y < imagen.height(); y++) {
        auto *pLinea = reinterpret_cast<QRgb *>(imagen.scanLine(y));
        // Halves alpha and keeps the colour: 0xFF336699 becomes 0x7F336699. The mask 0x7F000000
        // drops the colour bits and the lowest alpha bit, which the shift has moved into red.
        for (int x = 0; x < imagen.width(); x++)
            pLinea[x] = (pLinea[x] & 0x00FFFFFF) | ((pLinea[x] >> 1) & 0x7F000000);
    }
    return QPixmap::fromImage(imagen);
}

// --- Read-only fields: no arrows, and the colour of the window ----------------------------------------------------------

static bool EsSoloLectura(QWidget const *pWidget)
{
    // qobject_cast gives null for a null widget or one of another class, so controls painted
    // without a widget count as editable.
    auto const *pEditor = qobject_cast<QAbstractSpinBox const *>(pWidget);
    return pEditor && pEditor->isReadOnly();
}

static void ColorSoloLectura(QPalette &paleta)
{
    if (paleta.color(QPalette::Base) == QApplication::palette().color(QPalette::Base))       // else the field has its own colour
        paleta.setColor(QPalette::Base, QApplication::palette().color(QPalette::Window));
}

static QStyleOptionSpinBox SinBotones(QStyleOptionComplex const *pOpcion)
{
    // The cast isn't checked: call this for CC_SpinBox alone, whose options are of this class.
    QStyleOptionSpinBox opcion(*static_cast<QStyleOptionSpinBox const *>(pOpcion));
    opcion.buttonSymbols = QAbstractSpinBox::NoButtons;
    opcion.subControls &= ~(QStyle::SubControls(QStyle::SC_SpinBoxUp) | QStyle::SC_SpinBoxDown);
    ColorSoloLectura(opcion.palette);
    return opcion;
}

void VCProxyStyle::drawComplexControl(ComplexControl control, QStyleOptionComplex const *pOpcion, QPainter *pPainter, QWidget const *pWidget) const
{
    if (m_bAspectoPropio && control == CC_SpinBox && EsSoloLectura(pWidget)) {
        const QStyleOptionSpinBox opcion = SinBotones(pOpcion);
        QProxyStyle::drawComplexControl(control, &opcion, pPainter, pWidget);
    } else {
        QProxyStyle::drawComplexControl(control, pOpcion, pPainter, pWidget);
    }
}

QRect VCProxyStyle::subControlRect(ComplexControl control, QStyleOptionComplex const *pOpcion, SubControl sub, QWidget const *pWidget) const
{
    if (m_bAspectoPropio && control == CC_GroupBox && sub == SC_GroupBoxLabel)      // Qt's width may cut off the last letter
        return QProxyStyle::subControlRect(control, pOpcion, sub, pWidget).adjusted(0, 0, 2, 0);
    if (!m_bAspectoPropio || control != CC_SpinBox || !EsSoloLectura(pWidget))
        return QProxyStyle::subControlRect(control, pOpcion, sub, pWidget);
    // Must lay out with the same altered option that drawComplexControl() paints with, or the text
    // would leave room for arrows that aren't there.
    const QStyleOptionSpinBox opcion = SinBotones(pOpcion);
    return QProxyStyle::subControlRect(control, &opcion, sub, pWidget);
}

void VCProxyStyle::drawPrimitive(PrimitiveElement elemento, QStyleOption const *pOpcion, QPainter *pPainter, QWidget const *pWidget) const
{
    // A line edit reports its read-only state in the option, so the widget isn't consulted. An
    // option of another type makes the cast null and is drawn unchanged.
    auto const *pMarco = m_bAspectoPropio && elemento == PE_PanelLineEdit && (pOpcion->state & State_ReadOnly)
        ? qstyleoption_cast<QStyleOptionFrame const *>(pOpcion) : nullptr;
    if (!pMarco) {
        QProxyStyle::drawPrimitive(elemento, pOpcion, pPainter, pWidget);
        return;
    }
    QStyleOptionFrame opcion(*pMarco);
    ColorSoloLectura(opcion.palette);
    QProxyStyle::drawPrimitive(elemento, &opcion, pPainter, pWidget);
}

// The text of a spin box moves when its arrows appear or disappear: a resize event makes Qt place it anew.
bool VCProxyStyle::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (pEvento->type() == QEvent::ReadOnlyChange) {
        // polish() installs this filter on spin boxes alone, so the object is a widget.
        const QSize size = static_cast<QWidget *>(pObjeto)->size();
        QResizeEvent igual(size, size);
        // Sent by hand, as resize() to the same size would produce no event.
        QCoreApplication::sendEvent(pObjeto, &igual);
    }
    return QProxyStyle::eventFilter(pObjeto, pEvento);
}

void VCProxyStyle::polish(QWidget *pWidget)
{
    QProxyStyle::polish(pWidget);
    // Polishing a widget twice does no harm: Qt keeps one entry per filter object.
    if (m_bAspectoPropio && qobject_cast<QAbstractSpinBox *>(pWidget))
        pWidget->installEventFilter(this);
    // As plain text the label shows its markup literally, and Qt loads nothing that the markup
    // names.
    if (auto *pRotulo = qobject_cast<QLabel *>(pWidget); pRotulo && NombraDispositivos(pRotulo->text()))      // before Qt opens them
        pRotulo->setTextFormat(Qt::PlainText);
    auto const *pPregunta = qobject_cast<QInputDialog *>(pWidget);       // Qt makes these dialogs too narrow for their titles
    // The label's minimum width pushes the dialog wider through its layout: a title of 200 pixels
    // asks for 200 + 120 = 320.
    if (auto *pTexto = pPregunta ? pPregunta->findChild<QLabel *>() : nullptr)
        pTexto->setMinimumWidth(pPregunta->fontMetrics().horizontalAdvance(pPregunta->windowTitle()) + BotonesTitulo);
}

void VCProxyStyle::unpolish(QWidget *pWidget)
{
    // Needs no test of the class, because Qt ignores the removal of a filter that was never
    // installed.
    pWidget->removeEventFilter(this);
    QProxyStyle::unpolish(pWidget);
}

// --- Measures ----------------------------------------------------------------------------------------------------------

void VCProxyStyle::drawControl(ControlElement elemento, QStyleOption const *pOpcion, QPainter *pPainter, QWidget const *pWidget) const
{
    auto const *pCabecera = m_bAspectoPropio && elemento == CE_HeaderLabel ? qstyleoption_cast<QStyleOptionHeader const *>(pOpcion) : nullptr;
    if (!pCabecera) {
        QProxyStyle::drawControl(elemento, pOpcion, pPainter, pWidget);
        return;
    }
    QStyleOptionHeader opcion(*pCabecera);
    // Moves the label in by 3 pixels on both sides. sizeFromContents() adds the same 6 pixels to
    // the section, so the text keeps its full width; change both together.
    opcion.rect.adjust(MargenTabla, 0, -MargenTabla, 0);
    QProxyStyle::drawControl(elemento, &opcion, pPainter, pWidget);
}

QSize VCProxyStyle::sizeFromContents(ContentsType tipo, QStyleOption const *pOpcion, QSize const &size, QWidget const *pWidget) const
{
    const QSize entero = QProxyStyle::sizeFromContents(tipo, pOpcion, size, pWidget);
    return m_bAspectoPropio && tipo == CT_HeaderSection ? entero + QSize(2 * MargenTabla, 0) : entero;
}

int VCProxyStyle::pixelMetric(PixelMetric medida, QStyleOption const *pOpcion, QWidget const *pWidget) const
{
    // Item views take the margin beside a cell's text from this metric. The extra pixels keep the
    // cells in line with the header labels that drawControl() moves in.
    if (m_bAspectoPropio && medida == PM_FocusFrameHMargin && qobject_cast<QTableView const *>(pWidget))
        return QProxyStyle::pixelMetric(medida, pOpcion, pWidget) + MargenTabla;
    if (m_bAspectoPropio && medida == PM_ToolBarIconSize)
        return 20;                                       // the icons are 16 pixels wide: 24 leaves the toolbars half empty
    return QProxyStyle::pixelMetric(medida, pOpcion, pWidget);
}

int VCProxyStyle::styleHint(StyleHint hint, QStyleOption const *pOpcion, QWidget const *pWidget, QStyleHintReturn *pRetorno) const
{
    if (m_bAspectoPropio && hint == SH_DialogButtonBox_ButtonsHaveIcons)
        return false;
    // Uses the palette's Mid colour for the lines of a table if one was set. Grids begin with the
    // text colour there, which would be too dark.
    if (m_bAspectoPropio && hint == SH_Table_GridLineColor && pOpcion && pOpcion->palette.isBrushSet(QPalette::Active, QPalette::Mid)
        && pOpcion->palette.color(QPalette::Mid) != pOpcion->palette.color(QPalette::WindowText))
        return int(pOpcion->palette.color(QPalette::Mid).rgb());
    return QProxyStyle::styleHint(hint, pOpcion, pWidget, pRetorno);
}

void VCProxyStyle::polish(QPalette &paleta)
{
    QProxyStyle::polish(paleta);
    if (!m_bAspectoPropio)
        return;
    const QColor texto(0x1f2933), desactivado(0x9aa5b1), realce(0x2f6fde);
    // Replaces the whole palette, including what the base style has just set, so the single roles
    // must be set after it.
    paleta = QPalette(QColor(0xfcfcfd), QColor(0xf5f6f8));       // Qt derives the shades of edges from these two
    paleta.setColor(QPalette::Base, Qt::white);
    paleta.setColor(QPalette::AlternateBase, QColor(0xf5f7fa));
    paleta.setColor(QPalette::Highlight, realce);
    paleta.setColor(QPalette::HighlightedText, Qt::white);
    paleta.setColor(QPalette::Link, realce);
    paleta.setColor(QPalette::LinkVisited, QColor(0x6b4fbb));
    paleta.setColor(QPalette::ToolTipBase, Qt::white);
    paleta.setColor(QPalette::ToolTipText, texto);
    for (const auto papel : {QPalette::WindowText, QPalette::Text, QPalette::ButtonText}) {
        // Without a group setColor() writes to the active, inactive and disabled groups at once.
        // The disabled colour therefore has to follow it; the same order holds for the roles
        // below.
        paleta.setColor(papel, texto);
        paleta.setColor(QPalette::Disabled, papel, desactivado);
    }
    paleta.setColor(QPalette::PlaceholderText, QColor(0x616e7c));         // dark enough to be read
    paleta.setColor(QPalette::Disabled, QPalette::PlaceholderText, desactivado);
    paleta.setColor(QPalette::Disabled, QPalette::Base, QColor(0xf5f6f8));
    paleta.setColor(QPalette::Disabled, QPalette::Highlight, QColor(0xcbd2d9));
    paleta.setColor(QPalette::Disabled, QPalette::HighlightedText, QColor(0x616e7c));
}

void VCProxyStyle::polish(QApplication *pApp)
{
    QProxyStyle::polish(pApp);
    if (!m_bAspectoPropio)
        return;
    // Both must be saved before the changes below, for unpolish() to put back.
    m_fontAnterior = QApplication::font();
    m_szTemaAnterior = QIcon::themeName();
    static const QString szFamilia = QStringLiteral("Inter");
    // If the font isn't installed, the application keeps the one it has.
    if (QFontDatabase().families().contains(szFamilia)) {
#ifdef Q_OS_MACOS
        // macOS counts 72 dots per inch, so a point is a pixel.
        const qreal dPuntos = 13;
#else
        const qreal dPuntos = 9.75;                              // 13 pixels at 96 dots per inch
#endif
        QFont font(szFamilia);
        font.setPointSizeF(dPuntos);
        QApplication::setFont(font);
    }
    QIcon::setThemeName(QStringLiteral("zelt"));                 // icons in our resources: Qt's own look dated
}

void VCProxyStyle::unpolish(QApplication *pApp)
{
    // QApplication::setStyle() unpolishes the old style before it polishes the new one. The next
    // style therefore meets the earlier font and theme, and not ours.
    if (m_bAspectoPropio) {
        QApplication::setFont(m_fontAnterior);
        QIcon::setThemeName(m_szTemaAnterior);
    }
    QProxyStyle::unpolish(pApp);
}
