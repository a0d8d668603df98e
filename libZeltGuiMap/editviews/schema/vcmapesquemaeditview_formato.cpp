/*
 * Fills the toolbars for format and output of the schema view and carries out their commands:
 * fonts, colours, zoom and printing. A font or colour command takes its value from the toolbar or
 * a dialog, opens a step with EnPaso(), writes the value to the chosen items and then announces
 * the changed row through AvisaElegidos(). With nothing chosen, the font goes to the scene and the
 * background colour to the schema itself. The current colours are members that outlast the
 * command, and the toolbar icons are drawn from them. Both print commands end in Imprime(), which
 * draws through Pinta().
 */
#include "vcmapesquemaeditview.h"
#include "catalogue/graphics/esquema.h"
#include "catalogue/graphics/esquemaitem.h"
#include "editviews/base/barravista.h"
#include "graphics/vcimpresion.h"
#include "vcesquemaitems.h"
#include "vcesquemascene.h"
#include "vcesquematablanode.h"
#include <QColorDialog>
#include <QFileDialog>
#include <QFontComboBox>
#include <QGraphicsView>
#include <QMessageBox>
#include <QPrintDialog>
#include <QPrinter>
#include <QScopedValueRollback>

void VCMapEsquemaEditView::AddAccionesFormato(QToolBar *pBarra)
{
    using R = VCGestorRecursos;
    m_pFuentes = new QFontComboBox;
    m_pFuentes->setMaximumWidth(150);
    m_pCuerpos = new QComboBox;
    m_pCuerpos->setEditable(true);
    // Sizes outside the list can be typed, for example 5 or 15, as long as they lie between 2 and
    // 72.
    m_pCuerpos->setValidator(new QIntValidator(2, 72, this));
    for (const int nPuntos : {6, 7, 8, 9, 10, 11, 12, 13, 14, 16, 18, 20, 22, 24, 26, 28, 36, 48, 72})
        m_pCuerpos->addItem(QString::number(nPuntos));
    pBarra->addWidget(m_pFuentes);
    pBarra->addWidget(m_pCuerpos);
    // Connected only after the list is filled: the first item added to an empty combo box becomes
    // the current one, which would already count as a change of size.
    connect(m_pFuentes, &QFontComboBox::currentFontChanged, this, &VCMapEsquemaEditView::onCurrentFontChanged);
    connect(m_pCuerpos, QOverload<int>::of(&QComboBox::currentIndexChanged), this, [this] { onFontSizeChanged(m_pCuerpos->currentText()); });

    // The three style buttons share one handler, which applies the whole font of the toolbar and
    // not just the style that was clicked.
    const auto estilo = [&](R::EIdIcono eIcono, QString const &szTexto) {
        QAction *pAction = AddAccionDeVista(pBarra, eIcono, szTexto, {}, [this] { handleFontChange(); });
        pAction->setCheckable(true);
        return pAction;
    };
    m_pActionNegrita = estilo(R::tt_negrita, tr("Negrita"));
    m_pActionSubrayado = estilo(R::tt_subrayado, tr("Subrayado"));
    m_pActionItalica = estilo(R::tt_italica, tr("Itálica"));
    pBarra->addSeparator();
    m_pActionColorTexto = AddAccionDeVista(pBarra, QIcon(), tr("Color fuente"), {}, [this] { onColorFuente(); });
    m_pActionColorFondo = AddAccionDeVista(pBarra, QIcon(), tr("Color fondo"), {}, [this] { onColorFondo(); });
    // Needs both colour actions to exist, since it draws the two icons together.
    PonIconosDeColor();
}

void VCMapEsquemaEditView::AddAccionesSalida(QToolBar *pBarra)
{
    using R = VCGestorRecursos;
    auto *pEscalas = new QComboBox;
    for (const int nEscala : {50, 75, 100, 125, 150, 200})
        pEscalas->addItem(GetGestorRecursos()->GetIcono(R::tg_lupa), QString::number(nEscala) + QLatin1Char('%'));
    pEscalas->setCurrentText(QStringLiteral("100%"));
    // Connected after 100% has been selected, so the initial choice does not touch the transform
    // of the view.
    connect(pEscalas, &QComboBox::currentTextChanged, this, &VCMapEsquemaEditView::onSceneScaleChanged);
    pBarra->addWidget(pEscalas);
    pBarra->addSeparator();
    m_pActionEfectos = AddAccionDeVista(pBarra, R::tf_verificar, tr("Aplicar efectos al imprimir"), {}, [this] { onAplicarEfectosOnPrint(); });
    m_pActionEfectos->setCheckable(true);
    m_pActionEfectos->setChecked(m_bEfectosAlImprimir);
    AddAccionDeVista(pBarra, R::tg_imprimir, tr("Imprimir"), {}, [this] { onPrint(); });
    AddAccionDeVista(pBarra, R::tg_print_pdf, tr("Imprimir a fichero"), {}, [this] { onPrintToFile(); });
}

// --- Fonts ---------------------------------------------------------------------------------------------------------------

void VCMapEsquemaEditView::SetFontInToolBar(QFont const &font)
{
    // While this flag is set, handleFontChange() returns at once, so showing a font here does not
    // write it to the chosen items. The old value comes back on leaving the function.
    const QScopedValueRollback<bool> llenando(m_bLlenandoBarra, true);
    // pointSize() is -1 for a font whose size was given in pixels; QFontInfo then supplies the
    // size in points.
    const QString szPuntos = QString::number(font.pointSize() > 0 ? font.pointSize() : QFontInfo(font).pointSize());
    m_pFuentes->setCurrentFont(QFont(font.family()));
    // For a size such as 15, findText() gives -1 and the selection is cleared, which also empties
    // the edit field. The text must therefore be set afterwards.
    m_pCuerpos->setCurrentIndex(m_pCuerpos->findText(szPuntos));
    m_pCuerpos->setEditText(szPuntos);                   // the list may not contain this size
    m_pActionNegrita->setChecked(font.bold());
    m_pActionSubrayado->setChecked(font.underline());
    m_pActionItalica->setChecked(font.italic());
}

QFont VCMapEsquemaEditView::GetFontInToolBar() const
{
    QFont font = m_pFuentes->currentFont();
    // An empty or unreadable size converts to 0, and the font then keeps the size that the font
    // box gave it.
    if (const int nPuntos = m_pCuerpos->currentText().toInt(); nPuntos > 0)
        font.setPointSize(nPuntos);
    font.setBold(m_pActionNegrita->isChecked());
    font.setUnderline(m_pActionSubrayado->isChecked());
    font.setItalic(m_pActionItalica->isChecked());
    return font;
}

// Tells which items take a font and a font colour. Other kinds may be among the chosen ones and
// are skipped.
static bool LlevaTextoEnEsquema(VCMapObjeto const *pItem)
{
    return GetTipoEsquemaItem(pItem) == EMITipoEsquemaItem::Texto || GetTipoEsquemaItem(pItem) == EMITipoEsquemaItem::Tabla;
}

void VCMapEsquemaEditView::handleFontChange()
{
    if (m_bLlenandoBarra)
        return;
    // Read before EnPaso() is called, because ending a text edit there can change what the toolbar
    // shows.
    const QFont font = GetFontInToolBar();
    EnPaso(tr("Modificar fuente"), [&] {
        const QList<VCMapObjeto *> items = GetElegidos();
        if (items.isEmpty())
            m_pEscena->setFont(font);
        for (VCMapObjeto *pItem : items) {
            if (LlevaTextoEnEsquema(pItem))
                SetFuenteEsquemaItem(pItem, font);
        }
        // Shows the new font again: EnPaso() may have ended the editing of a text, which shows its old font.
        SetFontInToolBar(font);
        AvisaElegidos({FilaEsquemaItem::Fuente});
    });
}

// --- Colours -------------------------------------------------------------------------------------------------------------

QIcon VCMapEsquemaEditView::createColorToolButtonIcon(QString const &szImagen, QColor color)
{
    // The lower 8 rows form a strip in the given colour; the image takes the 24 x 24 square above,
    // centred by a margin of (32 - 24) / 2 = 4. A new pixmap has undefined contents, so it is made
    // transparent first.
    QPixmap icono(32, 32);
    icono.fill(Qt::transparent);
    QPainter painter(&icono);
    painter.setRenderHint(QPainter::SmoothPixmapTransform);
    painter.fillRect(0, 24, 32, 8, color);
    painter.drawPixmap(QRect(4, 0, 24, 24), QPixmap(szImagen));
    return icono;
}

void VCMapEsquemaEditView::PonIconosDeColor()
{
    m_pActionColorTexto->setIcon(createColorToolButtonIcon(GetGestorRecursos()->GetPathResource(VCGestorRecursos::tg_fuente, 1), m_colorTexto));
    m_pActionColorFondo->setIcon(createColorToolButtonIcon(GetGestorRecursos()->GetPathResource(VCGestorRecursos::ti_vaso, 1), m_colorFondo));
}

// The argument is both the initial colour and the result. Cancelling gives an invalid colour, and
// then the argument and the icons stay as they were. Callers pass the member itself, so it already
// holds the new colour when the icons are redrawn from it.
bool VCMapEsquemaEditView::PideColor(QColor &color)
{
    const QColor elegido = QColorDialog::getColor(color, this, QString(), QColorDialog::ShowAlphaChannel);
    if (!elegido.isValid())
        return false;
    color = elegido;
    PonIconosDeColor();
    return true;
}

void VCMapEsquemaEditView::onColorFuente()
{
    // The colour is kept even if no chosen item can take it: NuevoItem() gives it to later texts
    // and tables.
    if (!PideColor(m_colorTexto))
        return;
    EnPaso(m_pActionColorTexto->text(), [this] {
        for (VCMapObjeto *pItem : GetElegidos()) {
            if (LlevaTextoEnEsquema(pItem))
                SetColorFuenteEsquemaItem(pItem, m_colorTexto);
        }
        AvisaElegidos({FilaEsquemaItem::ColorDeFuente});
    });
}

void VCMapEsquemaEditView::onColorFondo()
{
    if (!PideColor(m_colorFondo))
        return;
    EnPaso(m_pActionColorFondo->text(), [this] {
        if (GetElegidos().isEmpty()) {
            SetColorFondoEsquema(m_pMapObjeto, m_colorFondo);
            NotificaModificado(this, m_pMapObjeto, FilaEsquema::ColorDeFondo, VCMapObjeto::NingunaComun);
        }
        // Goes through the graphics and not the objects, since the colour is changed by the table
        // node. The cast gives null for other kinds, which are skipped.
        for (QGraphicsItem *pGrafico : m_pEscena->selectedItems()) {
            if (auto *pNodo = qgraphicsitem_cast<VCEsquemaTablaNode *>(pGrafico))
                pNodo->ChangeColorFondo(m_colorFondo);
        }
        AvisaElegidos({FilaEsquemaItem::ColorDeFondo});
    });
}

// --- Zoom and paper ------------------------------------------------------------------------------------------------------

void VCMapEsquemaEditView::onSceneScaleChanged(QString const &szScale)
{
    // "150%" is cut at the percent sign to "150", which gives a factor of 1.5.
    SetSceneScale(szScale.section(QLatin1Char('%'), 0, 0).toDouble() / 100);
}

void VCMapEsquemaEditView::SetSceneScale(double dFactor)
{
    const QTransform anterior = m_pVista->transform();
    // The factor is absolute: the matrix is built anew from the old translation, so choosing 150%
    // and then 50% gives 0.5 and not 0.75.
    m_pVista->setTransform(QTransform::fromTranslate(anterior.dx(), anterior.dy()).scale(dFactor, dFactor));
}

void VCMapEsquemaEditView::onAplicarEfectosOnPrint()
{
    m_bEfectosAlImprimir = m_pActionEfectos->isChecked();
}

// With effects it renders the view, which covers the visible part of the viewport; without them it
// renders the scene, which covers the whole scene rectangle. It returns true so that it can stand
// in the chain of conditions in Imprime().
bool VCMapEsquemaEditView::Pinta(QPainter &painter) const
{
    painter.setRenderHint(QPainter::Antialiasing);
    if (m_bEfectosAlImprimir)
        m_pVista->render(&painter);
    else
        m_pEscena->render(&painter);
    return true;
}

void VCMapEsquemaEditView::Imprime(QPrinter &impresora)
{
    const QString szFichero = impresora.outputFileName();
    // The output file name decides the path: without one the job goes to a printer, with one it
    // goes through ImprimeEnFichero(), which supplies an error text.
    if (szFichero.isEmpty()) {
        QPainter painter;
        // The order matters: each step runs only if the one before succeeded, and the printer
        // state is read after end(), which closes the job.
        if (!EmpiezaAImprimir(painter, &impresora) || !Pinta(painter) || !painter.end() || impresora.printerState() == QPrinter::Error)
            QMessageBox::warning(this, tr("Imprimir"), tr("No se ha podido imprimir el esquema"));
    } else if (QString szError; !ImprimeEnFichero(&impresora, [this](QPainter &painter) { return Pinta(painter); }, szError)) {
        QMessageBox::warning(this, tr("Imprimir a fichero"), tr("No se ha podido escribir %1: %2").arg(szFichero, szError));
    }
}

void VCMapEsquemaEditView::onPrint()
{
    QPrinter impresora(QPrinter::ScreenResolution);
    if (QPrintDialog(&impresora, this).exec() == QDialog::Accepted)
        Imprime(impresora);
}

void VCMapEsquemaEditView::onPrintToFile()
{
    const QString szFichero = QFileDialog::getSaveFileName(this, tr("Imprimir a fichero"), QStringLiteral("."),
                                                           tr("Ficheros PDF (*.pdf)"));
    if (szFichero.isEmpty())
        return;
    QPrinter impresora(QPrinter::ScreenResolution);
    // Set explicitly because QPrinter picks PDF by itself only for names that end in .pdf, and the
    // user may type another.
    impresora.setOutputFormat(QPrinter::PdfFormat);
    impresora.setOutputFileName(szFichero);
    Imprime(impresora);
}
