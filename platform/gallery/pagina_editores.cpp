/*
 * Builds two gallery pages of editing widgets loaded with sample values. The first has three
 * titled columns: CreaGrupo adds a group box to the page and returns its form, which one of the
 * Pon functions then fills with rows. The second puts a rich text editor beside a colour palette
 * and several views of one image. Some widgets are connected to each other so that the page reacts
 * when used, and the data that widgets hold by address is static.
 */
#include "galeria.h"
#include "properties/values/vcbotoncolor.h"
#include "properties/values/vceditbrowsercolor.h"
#include "shell/editors/vccalendarwidget.h"
#include "shell/browsers/vcdateeditbrowser.h"
#include "shell/browsers/vceditbrowserestilos.h"
#include "shell/browsers/vceditbrowserfont.h"
#include "shell/browsers/vceditbrowsermenu.h"
#include "shell/browsers/vceditbrowserstringlist.h"
#include "shell/browsers/vceditbrowsertexto.h"
#include "shell/browsers/vceditorpopupestilos.h"
#include "shell/browsers/vceditorpopupstringlist.h"
#include "shell/itemviews/vclistboxtext.h"
#include "shell/widgets/vcframecolor.h"
#include "shell/widgets/vcpaletawidget.h"
#include "shell/browsers/vdateeditbrowser.h"
#include "shell/browsers/vdatetimeeditbrowser.h"
#include "shell/editors/vdial.h"
#include "shell/browsers/vfilepatheditbrowser.h"
#include "shell/widgets/vimagewidget.h"
#include "shell/browsers/vnumberspinboxbrowser.h"
#include "shell/editors/vprogressbar.h"
#include "shell/editors/vslider.h"
#include "shell/editors/vtextedit.h"
#include "shell/browsers/vtimeeditbrowser.h"
#include <QFormLayout>
#include <QGroupBox>
#include <QImage>
#include <QMenu>
#include <QTextEdit>

// pPagina must already have a layout, since the new group box is added to it. The returned form
// belongs to the group box, so the caller only adds rows.
static QFormLayout *CreaGrupo(QWidget *pPagina, char const *pszTitulo)
{
    auto *pGrupo = new QGroupBox(Texto(pszTitulo));
    pPagina->layout()->addWidget(pGrupo);
    auto *pForm = new QFormLayout(pGrupo);
    // Set explicitly because the default policy depends on the style; with this one, fields that
    // are not of fixed size fill the width of the column.
    pForm->setFieldGrowthPolicy(QFormLayout::AllNonFixedFieldsGrow);
    return pForm;
}

static void PonNumeros(QFormLayout *pForm)
{
    static char const *const aTitulos[] = {QT_TRANSLATE_NOOP("Galeria", "Sin formato"), QT_TRANSLATE_NOOP("Galeria", "Local"),
                                           QT_TRANSLATE_NOOP("Galeria", "Moneda")};
    // nFormato is both the numeric format and the index of its title, so aTitulos must keep the
    // order of the formats.
    for (int nFormato = 0; nFormato < 3; nFormato++) {
        auto *pNumero = new VNumberSpinBox;
        pNumero->setRange(-1e9, 1e9);
        pNumero->setNumericFormat(nFormato);
        pNumero->setValue(12345.5);
        pForm->addRow(Texto(aTitulos[nFormato]), pNumero);
    }
    // A layout cannot be the parent of a widget, so the menu is given the group box that holds the
    // form.
    auto *pMenu = new QMenu(Texto("Acciones"), pForm->parentWidget());
    pMenu->addAction(Texto("Poner a cero"));
    auto *pConMenu = new VNumberSpinBoxBrowser;
    pConMenu->setSuffix(" %");
    pConMenu->setValue(21);
    pConMenu->ShowButton(false);
    pConMenu->SetMenu(pMenu);
    pConMenu->SetAlignBotonMenu(Qt::AlignRight);
    pForm->addRow(Texto("Con menú"), pConMenu);
    auto *pBarra = new VSlider(Qt::Horizontal);
    auto *pProgreso = new VProgressBar;
    auto *pDial = new VDial;
    pDial->setFixedHeight(60);
    // The signals form a one-way chain: the dial moves the slider and the slider moves the
    // progress bar. Moving the slider by hand leaves the dial where it is.
    QObject::connect(pBarra, &QSlider::valueChanged, pProgreso, &QProgressBar::setValue);
    QObject::connect(pDial, &QDial::valueChanged, pBarra, &QSlider::setValue);
    // Must come after both connections: the 60 then travels from the dial to the slider and on to
    // the progress bar, so all three start alike.
    pDial->setValue(60);
    pForm->addRow(Texto("Deslizador"), pBarra);
    pForm->addRow(Texto("Progreso"), pProgreso);
    pForm->addRow(Texto("Dial"), pDial);
}

static void PonFechas(QFormLayout *pForm)
{
    // One fixed moment feeds the filled samples of this group, so they agree with each other and
    // look the same on any day.
    const QDateTime tiempo(QDate(2024, 12, 31), QTime(17, 45));
    auto *pTiempo = new VDateTimeEditBrowser;
    pTiempo->ShowButton(false);
    pTiempo->setDateTime(tiempo);
    pForm->addRow(Texto("Fecha y hora"), pTiempo);
    auto *pFecha = new VDateEdit(tiempo.date());
    pFecha->setCalendarPopup(true);
    pForm->addRow(Texto("Fecha"), pFecha);
    auto *pVacia = new VDateEdit;
    pVacia->setCalendarPopup(true);
    // A default QDate is null, which is the case this row is there to show.
    pVacia->setDate(QDate());
    pForm->addRow(Texto("Fecha vacía"), pVacia);
    pForm->addRow(Texto("Hora"), new VTimeEdit(tiempo.time()));
    auto *pSiempre = new VCDateEditBrowser;
    pSiempre->getDateEdit()->setDate(tiempo.date());
    pForm->addRow(Texto("Con calendario"), pSiempre);
    auto *pCalendario = new VCCalendarWidget;
    pCalendario->setSelectedDate(tiempo.date());
    pCalendario->SetIsValidDate(true);
    // Added without a label, so the calendar spans both columns of the form.
    pForm->addRow(pCalendario);
}

static void PonTextos(QFormLayout *pForm)
{
    auto *pTexto = new VLineEditBrowser;
    pTexto->SetIcono(QIcon(":/Resources/tg_edit.png"));
    pTexto->setText(Texto("Una línea"));
    pForm->addRow(Texto("Texto"), pTexto);
    auto *pSenda = new VFilePathEditBrowser;
    pSenda->setText("/home/ana/facturas.kcd");
    pForm->addRow(Texto("Fichero"), pSenda);
    auto *pFuente = new VCEditBrowserFont;
    pFuente->setFont(QFont("Inter", 12));
    pForm->addRow(Texto("Fuente"), pFuente);
    auto *pColor = new VCEditBrowserColor(nullptr, QColor(47, 111, 222));
    auto *pBotonColor = new VCBotonColor(nullptr, nullptr, true);
    // Copies the colour once, so that both widgets start equal. They are not connected here, so a
    // later choice in one is not passed on to the other.
    pBotonColor->setColor(pColor->GetColor());
    auto *pColores = new QHBoxLayout;
    pColores->addWidget(pColor, 1);
    pColores->addWidget(pBotonColor);
    // A form row takes one field, so the two widgets are joined in a layout and added as one.
    pForm->addRow(Texto("Color"), pColores);
    auto *pMenu = new VCEditBrowserMenu;
    pMenu->setText(Texto("Elija una acción"));
    pMenu->addAction(new QAction(Texto("Poner a cero"), pMenu));
    pForm->addRow(Texto("Menú"), pMenu);
    const QStringList aEstilos = {Texto("Visible"), Texto("Con borde"), Texto("Solo lectura")};
    auto *pEstilos = new VCEditBrowserEstilos;
    // The popup further down gets the same three arguments, so the field and its popup show the
    // same state. Change them together.
    pEstilos->setEstilos(5, aEstilos, 7);
    pForm->addRow(Texto("Estilos"), pEstilos);
    auto *pLista = new VCEditBrowserStringList;
    pLista->setStringList({"Madrid", "Sevilla"});
    pForm->addRow(Texto("Lista"), pLista);
    auto *pCaja = new VCEditBrowserTexto;
    pCaja->SetTexto(Texto("Texto en una caja,\nque se edita aparte"));
    pCaja->setFixedHeight(46);
    pForm->addRow(Texto("Notas"), pCaja);

    // The popups as they look when they are open.
    auto *pPopupEstilos = new VCEditorPopupEstilos(nullptr, 5, aEstilos, 7);
    auto *pPopupLista = new VCEditorPopupStringList;
    pPopupLista->GetLista()->AddStrings({"Madrid", "Sevilla"});
    // The pointers are cast to the common base so that one loop can treat both popups. The
    // comparison inside is true on the first pass only, so just the styles popup has its buttons
    // turned on.
    for (VCEditorPopup *pPopup : {static_cast<VCEditorPopup *>(pPopupEstilos), static_cast<VCEditorPopup *>(pPopupLista)}) {
        pPopup->SetVerBotones(pPopup == pPopupEstilos);
        // Without the popup window type they stay in the form as normal children.
        pPopup->setWindowFlags(Qt::Widget);
        pForm->addRow(pPopup);
    }
}

static QWidget *CreaPaginaEditores()
{
    auto *pPagina = new QWidget;
    // The pointer is not kept because the constructor installs the layout on pPagina. It must
    // exist before the first CreaGrupo call, which reaches it through layout().
    new QHBoxLayout(pPagina);
    // The order of these calls is the order of the columns from left to right.
    PonNumeros(CreaGrupo(pPagina, QT_TRANSLATE_NOOP("Galeria", "Números")));
    PonFechas(CreaGrupo(pPagina, QT_TRANSLATE_NOOP("Galeria", "Fechas")));
    PonTextos(CreaGrupo(pPagina, QT_TRANSLATE_NOOP("Galeria", "Textos")));
    return pPagina;
}

static QWidget *CreaPaginaTexto()
{
    auto *pPagina = new QWidget;
    auto *pLayout = new QHBoxLayout(pPagina);
    auto *pEditor = new VTextEdit;
    pEditor->SetText(Texto("<h2>Condiciones</h2><p>El pago será <b>a treinta días</b>.</p><ol><li>Factura</li><li>Albarán</li></ol>"));
    pLayout->addWidget(pEditor, 1);
    auto *pForm = new QFormLayout;
    pLayout->addLayout(pForm);

    // Static because the palette receives the address of the list, which therefore has to outlive
    // this function.
    static QList<QColor> aColores;
    // Filled only on the first call, or a second page would add the colours again. Hues run from 0
    // to 336 in steps of 24, which makes 15 colours; the last one gets alpha 90, so that a
    // translucent colour is shown too.
    if (aColores.isEmpty())
        for (int nTono = 0; nTono < 360; nTono += 24)
            aColores.append(QColor::fromHsv(nTono, 160, 230, nTono == 336 ? 90 : 255));
    auto *pPaleta = new VCPaletaWidget(&aColores, nullptr, false, true);
    auto *pMuestra = new VCFrameColor;
    pMuestra->setFixedSize(140, 60);
    pMuestra->setColorFondo(aColores.first());
    pMuestra->setTexto(Texto("Color"), Qt::Horizontal);
    // Both the focused and the chosen colour go to the same sample, which shows whichever signal
    // came last.
    QObject::connect(pPaleta, &VCPaletaWidget::colorFoco, pMuestra, &VCFrameColor::setColorFondo);
    QObject::connect(pPaleta, &VCPaletaWidget::colorSelected, pMuestra, &VCFrameColor::setColorFondo);
    // Placed after the connections, so that a colorFoco sent by this call reaches the sample.
    // Index 5 is the colour with hue 5 * 24 = 120.
    pPaleta->situaFocoByIndex(5);
    pForm->addRow(Texto("Paleta"), pPaleta);
    pForm->addRow(Texto("Color"), pMuestra);
    // The image widgets store a pointer to this image, so it must outlive them. As a local static
    // it is loaded on the first call, not at program start.
    static const QImage imagen(":/Resources/mo_formulario_g.png");
    for (int nModo : {VImageWidget::ViewModeOriginalCenter, VImageWidget::ViewModeProportional, VImageWidget::ViewModeTile}) {
        auto *pImagen = new VImageWidget;
        pImagen->setFrameShape(QFrame::StyledPanel);
        pImagen->imagen = &imagen;
        pImagen->setViewMode(nModo);
        pImagen->setFixedSize(140, 100);
        // Only the first of the three views carries the label; the others get an empty one and
        // read as its continuation.
        pForm->addRow(nModo == VImageWidget::ViewModeOriginalCenter ? Texto("Imagen") : QString(), pImagen);
    }
    return pPagina;
}

// The two pages are registered separately, each with its own number and builder.
static const VCPaginaGaleria paginaEditoresEditores(20, QT_TRANSLATE_NOOP("Galeria", "Editores"), CreaPaginaEditores);
static const VCPaginaGaleria paginaEditoresTexto(21, QT_TRANSLATE_NOOP("Galeria", "Texto y colores"), CreaPaginaTexto);
