// Creates the widget for each kind of control, and sets it up from the control's properties.
#include "catalogue/dictionary/campo.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/svgcontrol.h"
#include "catalogue/graphics/svg.h"
#include "editviews/image/vimageedit.h"
#include "graphics/vccalendar.h"
#include "graphics/vclockwidget.h"
#include "graphics/vcsvgbutton.h"
#include "graphics/vcsvgdialgauge.h"
#include "graphics/vcsvgslideswitch.h"
#include "graphics/vcsvgtoggleswitch.h"
#include "graphics/vgaugewidget.h"
#include "graphics/vthermometerwidget.h"
#include "graphics/vthumbwheel.h"
#include "model/values/vccolor.h"
#include "model/values/vcimagen.h"
#include "properties/formula/vformulaeditbrowser.h"
#include "script/admin/vsysinfo.h"
#include "shell/browsers/vfilepatheditbrowser.h"
#include "shell/editors/vctextedit.h"
#include "shell/editors/vdateedit.h"
#include "shell/editors/vnumberspinbox.h"
#include "shell/editors/vtextedit.h"
#include "shell/menus/vtreemenu.h"
#include "shell/widgets/vcscroller.h"
#include "shell/widgets/vimagewidget.h"
#include "vcmapformulariocontroles.h"
#include <QCheckBox>
#include <QComboBox>
#include <QDial>
#include <QGroupBox>
#include <QLabel>
#include <QListWidget>
#include <QMovie>
#include <QProgressBar>
#include <QPushButton>
#include <QRadioButton>
#include <QScrollArea>
#include <QSlider>
#include <QStackedWidget>
#include <QSvgWidget>
#include <QToolBox>
#include <cmath>

// Returns the object's first images. Missing ones are empty.
static QList<QByteArray> GetImagenesSvgcontrol(VCMapObjeto const *pSvgcontrol, int nCuantas)
{
    // The list has exactly nCuantas entries, so the callers can index it without checking its
    // size. Images are numbered from 1, and numbers above the object's own count are not looked
    // up. An object with 2 images and nCuantas 4 gives two images and then two empty arrays.
    QList<QByteArray> imagenes;
    for (int n = 1; n <= nCuantas; n++) {
        VCMapObjeto const *pSvg = n <= GetNumeroImagenesSvgcontrol(pSvgcontrol) ? GetMapObjetoSvgSvgcontrol(pSvgcontrol, n) : nullptr;
        imagenes.append(pSvg ? GetImagenSvg(pSvg) : QByteArray());
    }
    return imagenes;
}

// The three overloads share a name, so that ConSvg() can pick the right one from the class of the
// widget. They differ in how many images the widget takes.
void PonSvgcontrol(VCSvgButton *pBoton, VCMapObjeto const *pSvgcontrol)
{
    const QList<QByteArray> imagenes = GetImagenesSvgcontrol(pSvgcontrol, 3);
    pBoton->SetSvg(imagenes[0], imagenes[1], imagenes[2]);
}

void PonSvgcontrol(VCSvgToggleSwitch *pInterruptor, VCMapObjeto const *pSvgcontrol)
{
    const QList<QByteArray> imagenes = GetImagenesSvgcontrol(pSvgcontrol, 2);
    pInterruptor->SetSvg(imagenes[0], imagenes[1]);
}

void PonSvgcontrol(VCSvgSlideSwitch *pInterruptor, VCMapObjeto const *pSvgcontrol)
{
    const QList<QByteArray> imagenes = GetImagenesSvgcontrol(pSvgcontrol, 4);
    pInterruptor->SetSvg(imagenes[0], imagenes[1], imagenes[2], imagenes[3]);
}

namespace AtributosControl {
namespace {

using Control = VCMapObjeto const *;

// --- Creating widgets --------------------------------------------------------------------------------------------------

template <typename Widget> QWidget *Nuevo(QWidget *pParent) { return new Widget(pParent); }
template <bool bCarpeta> QWidget *NuevaSenda(QWidget *pParent) { return new VFilePathEditBrowser(pParent, false, bCarpeta); }
QWidget *NuevoObjetoDibujo(QWidget *pParent) { return new VImageEdit(pParent, true, Qt::AlignRight); }

// Sets the parent afterwards: otherwise the text box takes the focus from the form's first control.
QWidget *NuevaCajaDeTexto(QWidget *pParent)
{
    auto *pCaja = new VTextEdit;
    pCaja->setParent(pParent);
    return pCaja;
}

// Placeholder for edits that look up a record: it has arrows, like them.
QWidget *NuevoBuscador(QWidget *pParent)
{
    // The spin box has a line edit of its own inside, and that is what lets Linea() treat this
    // widget like a plain QLineEdit: GetLineaControl() finds it among the children.
    auto *pBuscador = new QAbstractSpinBox(pParent);
    pBuscador->setSizePolicy(QSizePolicy(QSizePolicy::Expanding, QSizePolicy::Minimum, QSizePolicy::LineEdit));
    return pBuscador;
}

QWidget *NuevaPelicula(QWidget *pParent)
{
    auto *pRotulo = new QLabel(pParent);
    // QLabel doesn't take ownership of a movie, so the label is also made its parent and deletes
    // it.
    pRotulo->setMovie(new QMovie(pRotulo));
    return pRotulo;
}

// Placeholder with the control's icon, because pages are only loaded in a running application.
QWidget *NuevoVisorHtml(QWidget *pParent)
{
    QString szIcono;
    GetMimeSourceIcosTipoControl(EMITipoControl::VisorHTML, szIcono);
    auto *pRotulo = new QLabel(pParent);
    pRotulo->setPixmap(QIcon(szIcono).pixmap(16));
    pRotulo->setAlignment(Qt::AlignCenter);
    pRotulo->setFrameShape(QFrame::StyledPanel);
    pRotulo->setBackgroundRole(QPalette::Base);
    // Without this, a label doesn't paint the colour of its background role, and the role Base set
    // above would have no effect.
    pRotulo->setAutoFillBackground(true);
    pRotulo->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    return pRotulo;
}

// --- Texts and buttons -------------------------------------------------------------------------------------------------

void Borde(Control p, QFrame *pMarco) { VCMapFormularioControles().SetBordeQtControl(p, pMarco); }

void Grupo(Control p, QGroupBox *pGrupo)
{
    // The cast is needed because QGroupBox takes its alignment as an int, unlike the labels and
    // line edits.
    pGrupo->setAlignment(int(GetAlineamientoQtControl(p)));
    pGrupo->setFlat(GetPlanoControl(p));
}

void Rotulo(Control p, QLabel *pRotulo)
{
    // A label of kind NombreDeCampo shows the name of the field. For the other labels only word
    // wrap is set, and their text is left alone.
    if (GetTipoControl(p) == EMITipoControl::NombreDeCampo)
        pRotulo->setText(GetNombreCampoControl(p));
    else
        pRotulo->setWordWrap(GetMultilineasControl(p));
    pRotulo->setAlignment(GetAlineamientoQtControl(p));
    Borde(p, pRotulo);
}

void Linea(Control p, QWidget *pWidget)
{
    // Takes a plain QWidget because the editor can be a QLineEdit or the spin box from
    // NuevoBuscador(). The table holds this function without Con<>, so nothing checks the class
    // first: the widget must be a line edit or contain one.
    QLineEdit *pLinea = VCMapFormularioControles::GetLineaControl(pWidget);
    // The password property counts only for EdicionAlfabetica. The echo mode is set in both cases,
    // so that turning the property off shows the text again.
    const bool bOculta = GetTipoControl(p) == EMITipoControl::EdicionAlfabetica && GetPasswordControl(p);
    pLinea->setAlignment(GetAlineamientoQtControl(p));
    pLinea->setInputMask(GetMascaraControl(p));
    pLinea->setEchoMode(bOculta ? QLineEdit::Password : QLineEdit::Normal);
}

void Formula(Control p, VFormulaEditBrowser *pBrowser)
{
    // The formula editor gets the table linked to the field that the control contains. Both
    // pointers become null if the content isn't a single field, because GetMapCampoControl() then
    // returns null.
    VCMapObjeto const *pCampo = VCMapFormularioControles().GetMapCampoControl(p);
    pBrowser->m_pMapObjeto = pBrowser->m_pMapTabla = pCampo ? GetMapTablaEnlazada(pCampo) : nullptr;
}

void CajaDeTexto(Control p, VTextEdit *pCaja)
{
    using B = EMIBarraHerramientasControl;
    // Two kinds of control share this function. A plain text box ignores the toolbar property and
    // counts as having none.
    const bool bEnriquecido = GetTipoControl(p) == EMITipoControl::CajaDeTextoEnriquecido;
    const B eBarra = bEnriquecido ? GetBarraHerramientasControl(p) : B::Ninguna;
    pCaja->setContextMenuEnabled(GetMenuContextoCajaTextoControl(p));
    pCaja->GetTextEdit()->setHorizontalScrollBarPolicy(GetBarrasScrollQtControl(p));
    pCaja->GetTextEdit()->setVerticalScrollBarPolicy(GetBarrasScrollQtControl(p));
    pCaja->SetAceptaTextoEnriquecido(false);             // hides the toolbars that hideAllToolBars() ignores
    // All bars are shown first and single ones hidden further down. When the attributes are
    // applied again, a bar whose property was turned back on therefore reappears.
    if (eBarra == B::Ninguna)
        pCaja->hideAllToolBars();
    else
        pCaja->showAllToolBars();
    // The rest is for rich text only. A plain box keeps the rich text that was turned off above.
    if (!bEnriquecido)
        return;
    // Each value other than Texto and TextoEIconos gives icons alone.
    pCaja->setToolButtonStyle(eBarra == B::Texto ? Qt::ToolButtonTextOnly
                              : eBarra == B::TextoEIconos ? Qt::ToolButtonTextUnderIcon : Qt::ToolButtonIconOnly);
    pCaja->SetAceptaTextoEnriquecido(true);
    if (!GetEstilosTextoControl(p))
        pCaja->hideStyleToolBar();
    if (!GetFormatoControl(p))
        pCaja->hideFormatToolBar();
    if (!GetAlineacionControl(p))
        pCaja->hideAlignToolBar();
    if (!GetNumeracionVinetasControl(p))
        pCaja->hideListToolBar();
}

void Pulsador(Control p, QPushButton *pBoton)
{
    // Set explicitly, because Qt turns autoDefault on by itself only for buttons inside a dialog.
    // Both normal and SVG buttons come through here.
    pBoton->setAutoDefault(true);
    pBoton->setDefault(GetDefaultControl(p));
}

void Boton(Control p, QPushButton *pBoton)
{
    VCMapFormularioControles().SetIconoControlBoton(p, pBoton);
    pBoton->setFlat(GetPlanoControl(p));
    // A flat button has no visible edge, so the hand cursor shows that it can be clicked. The
    // other branch matters when the property is turned off later: the button then uses its
    // parent's cursor again.
    if (pBoton->isFlat())
        pBoton->setCursor(Qt::PointingHandCursor);
    else
        pBoton->unsetCursor();
    Pulsador(p, pBoton);
}

void Casilla(Control p, QAbstractButton *pCasilla)
{
    // Checking a radio button doesn't uncheck its neighbours: the field's value decides which one is checked.
    pCasilla->setAutoExclusive(false);
    pCasilla->setText(p->GetNombre());
    VCMapFormularioControles().SetIconoControlBoton(p, pCasilla);
}

// --- Numbers and dates -------------------------------------------------------------------------------------------------

void Numero(Control p, VNumberSpinBox *pNumero)
{
    constexpr int nMaxDecimales = VCMapFormularioControles::MaxDecimales;
    int nDecimales = nMaxDecimales;
    // These are the widest limits, and they hold for whatever the call below leaves unchanged. The
    // range is from -2^63 to 2^63; both are powers of two, so a double holds them exactly.
    double dMinimo = -std::ldexp(1.0, 63), dMaximo = std::ldexp(1.0, 63);
    GetInfoNumericoContenidoControl(p, nDecimales, dMinimo, dMaximo);
    const int nBotones = int(GetTipoBotonesControl(p));
    // The property is stored as a number, and only 0 to 2 are values of ButtonSymbols. Another
    // number, such as 3, gives the normal arrows instead of an invalid enum value.
    const bool bConocidos = nBotones >= 0 && nBotones <= QAbstractSpinBox::NoButtons;
    pNumero->setRange(dMinimo, dMaximo);
    // The content may ask for more decimals than the designer supports, so MaxDecimales is the
    // upper limit.
    pNumero->setDecimals(qMin(nDecimales, nMaxDecimales));
    pNumero->setAlignment(GetAlineamientoQtControl(p));
    pNumero->setNumericFormat(int(GetFormatoNumericoControl(p)));
    pNumero->setButtonSymbols(bConocidos ? QAbstractSpinBox::ButtonSymbols(nBotones) : QAbstractSpinBox::UpDownArrows);
    // An increment of 0 counts as not set, and the spin box keeps its step. With a step of 0 its
    // arrows would do nothing.
    if (GetValorIncrementoControl(p) != 0)
        pNumero->setSingleStep(GetValorIncrementoControl(p));
}

void Tiempo(Control p, QDateTimeEdit *pEditor)
{
    pEditor->setAlignment(GetAlineamientoQtControl(p));
    // An empty mask means that the control doesn't define a format, so the editor keeps the one it
    // has.
    if (!GetMascaraControl(p).isEmpty())
        pEditor->setDisplayFormat(GetMascaraControl(p));
    // The three date and time editors share this function. The one for hours has no date to pick,
    // so it gets no calendar.
    if (GetTipoControl(p) != EMITipoControl::EdicionHora)
        pEditor->setCalendarPopup(EsCalendarioOpcionEditFechaControl(p));
}

void Calendario(Control p, VCCalendar *pCalendario)
{
    VCImagen const *pImagen = GetImagenDibujoControl(p);
    pCalendario->setDomingoFirst(GetInicioSemanaControl(p) == 1);
    // The call is also made without a picture, with an empty pixmap, so that the calendar is told
    // that there is none.
    pCalendario->SetImagenFondo(pImagen ? QPixmap::fromImage(pImagen->GetImage()) : QPixmap(), GetAspectoDibujoControl(p));
    Borde(p, pCalendario);
}

// Limits the value before converting it, because converting a double that doesn't fit in an int is
// undefined behaviour. Fractions are cut off towards zero: 2.9 gives 2, -2.9 gives -2, and 3e9
// gives 2147483647.
int Entero(double d) { return int(qBound<double>(INT_MIN, d, INT_MAX)); }

// Two zeros mean that no limits were entered, and give 0 to 100. One limit other than zero is
// enough to use both as they are: -5 and 0 give -5 to 0. The test comes after the conversion, so 0
// and 0.4 also give 0 to 100.
std::pair<int, int> GetRango(Control p)
{
    const int nMinimo = Entero(GetMinimoControl(p)), nMaximo = Entero(GetMaximoControl(p));
    return {nMinimo, nMinimo || nMaximo ? nMaximo : 100};
}

void Progreso(Control p, QProgressBar *pBarra)
{
    // The default of GetRango() matters here: with a range from 0 to 0, QProgressBar shows a busy
    // indicator instead of progress.
    pBarra->setRange(GetRango(p).first, GetRango(p).second);
    pBarra->setOrientation(GetOrientacionQtControl(p));
    pBarra->setTextVisible(GetTextoVisibleControl(p));
}

void Deslizador(Control p, QAbstractSlider *pBarra)
{
    const auto [nMinimo, nMaximo] = GetRango(p);
    // A wheel only accepts a range that isn't empty, so with limits such as 5 and 5 it keeps the
    // range it had. The other sliders take the range as it is, and Qt raises a maximum that is
    // below the minimum.
    if (GetTipoControl(p) != EMITipoControl::Rueda || nMinimo < nMaximo)
        pBarra->setRange(nMinimo, nMaximo);
    // A dial is round, so the orientation is left alone for it.
    if (GetTipoControl(p) != EMITipoControl::Dial)
        pBarra->setOrientation(GetOrientacionQtControl(p));
    // One increment serves for both single steps and page steps. It is cut to an integer first, so
    // 0.5 becomes 0 and, like an unset increment, leaves the current steps.
    if (const int nPaso = Entero(GetValorIncrementoControl(p))) {
        pBarra->setSingleStep(nPaso);
        pBarra->setPageStep(nPaso);
    }
}

// --- Pictures and instruments ------------------------------------------------------------------------------------------

void Dibujo(Control p, VImageWidget *pDibujo)
{
    VCImagen const *pImagen = GetImagenDibujoControl(p);
    // The widget gets a pointer to the image inside the control's properties, not a copy. That
    // image must outlive its use by the widget, and the attributes must be applied again if the
    // control gets another one.
    pDibujo->imagen = pImagen ? &pImagen->GetImage() : nullptr;
    pDibujo->modo = int(GetAspectoDibujoControl(p));
    Borde(p, pDibujo);
}

void ObjetoDibujo(Control p, VImageEdit *pEdit)
{
    // The settings are split: the view mode goes to the editor, but the menu, the background and
    // the border belong to the image widget inside it.
    VImageWidget *pDibujo = pEdit->GetImageWidget();
    pEdit->ShowButton(false);
    pEdit->setViewMode(int(GetAspectoDibujoControl(p)));
    // ActionsContextMenu builds the menu from the widget's own actions. With NoContextMenu, Qt
    // leaves the request to the parent widget.
    pDibujo->setContextMenuPolicy(GetMenuContextoCajaTextoControl(p) ? Qt::ActionsContextMenu : Qt::NoContextMenu);
    pDibujo->setAutoFillBackground(GetFondoOpacoControl(p));
    Borde(p, pDibujo);
}

void Reloj(Control p, VClockWidget *pReloj)
{
    // Reads the current settings of the numbers, changes the colour and writes them back, so that
    // the other settings stay as they were.
    VClockWidget::VCTexto numeros = pReloj->GetTextoNumeros();
    numeros.color = GetColorTextControl(p).getColor(QPalette::Active);
    pReloj->SetTextoNumeros(numeros);
    pReloj->SetColorDial(GetColorBaseControl(p).getColor(QPalette::Active));
}

void Medidor(Control p, VCMedidorWidget *pMedidor)
{
    const double dMinimo = GetMinimoControl(p), dMaximo = GetMaximoControl(p);
    // If both limits are 0, the instrument keeps its own range, and the nominal and critical
    // values are skipped too. The comparison uses doubles, unlike GetRango(), so 0 to 0.5 is a
    // valid range here.
    if (dMinimo != 0 || dMaximo != 0) {
        pMedidor->SetRango(dMinimo, dMaximo);
        pMedidor->setNominal(GetValorNominalControl(p));
        pMedidor->setCritical(GetValorCriticoControl(p));
    }
    // The control's name serves as the suffix of the value, with or without a range.
    pMedidor->setSuffix(p->GetNombre());
}

void Manometro(Control p, VGaugeWidget *pManometro)
{
    pManometro->SetColorDial(GetColorBaseControl(p).getColor(QPalette::Active));
    Medidor(p, pManometro);
}

void ImagenSvg(Control p, QSvgWidget *pSvg) { pSvg->load(GetImagenSvgControl(p)); }

// Serves the SVG widgets that need nothing but images. The overload of PonSvgcontrol() follows
// from the class of the widget. A control without an svgcontrol leaves the widget as it is.
template <typename Widget> void ConSvg(Control p, Widget *pWidget)
{
    if (VCMapObjeto const *pSvgcontrol = GetSvgcontrolControl(p))
        PonSvgcontrol(pWidget, pSvgcontrol);
}

void BotonSvg(Control p, VCSvgButton *pBoton)
{
    ConSvg(p, pBoton);
    Pulsador(p, pBoton);
}

void RelojIndicador(Control p, VCSvgDialGauge *pReloj)
{
    VCMapObjeto const *pSvgcontrol = GetSvgcontrolControl(p);
    // ConSvg() isn't enough for a gauge, which also takes its origin and its angles from the
    // svgcontrol. Without one, the limits of the control are skipped as well.
    if (!pSvgcontrol)
        return;
    const QList<QByteArray> imagenes = GetImagenesSvgcontrol(pSvgcontrol, 4);
    pReloj->SetSvg(imagenes[0], imagenes[1], imagenes[2], imagenes[3]);
    pReloj->setMinimo(Entero(GetMinimoControl(p)));
    pReloj->setMaximo(Entero(GetMaximoControl(p)));
    pReloj->setOrigen(GetXOrigenSvgcontrol(pSvgcontrol), GetYOrigenSvgcontrol(pSvgcontrol));
    pReloj->setAnguloInicio(GetAnguloInicioSvgcontrol(pSvgcontrol));
    pReloj->setAnguloFin(GetAnguloFinSvgcontrol(pSvgcontrol));
}

// --- Containers --------------------------------------------------------------------------------------------------------

void Separador(Control p, QTabWidget *pTabs) { pTabs->setTabPosition(GetPosicionTabsQtControl(p)); }

void AreaDeScroll(Control p, QScrollArea *pArea)
{
    if (VSysInfo::TienePantallaTactil())
        VCScroller::GrabGesture(pArea);
    // Lets the contents grow with the area instead of keeping their own size.
    pArea->setWidgetResizable(true);
    pArea->setHorizontalScrollBarPolicy(GetBarrasScrollQtControl(p));
    pArea->setVerticalScrollBarPolicy(GetBarrasScrollQtControl(p));
    Borde(p, pArea);
}

void MenuArbolado(Control p, VTreeMenu *pArbol)
{
    VCMapObjeto *pMenu = GetIdObjetoComandoControl(p).GetMapObjeto();
    // The command of the control can refer to an object that isn't a menu, or to none. The tree
    // then stays as it is.
    if (!pMenu || pMenu->GetTipo() != EMITipoMapObjeto::Menu)
        return;
    pArbol->SetActivarOnClick(p->TieneEstilo(VCMapObjeto::SimpleClick));
    pArbol->SetOnlyOneExpanded(p->TieneEstilo(VCMapObjeto::SoloUnaRama));
    pArbol->SetMenu(pMenu);
}

// --- Table of kinds ----------------------------------------------------------------------------------------------------

template <typename Widget> Widget *ClaseDe(void (*)(Control, Widget *));

// Gives a function for one class of widget the signature that the table needs. ClaseDe() has no
// body and is never called: decltype only uses it to read the class from the function's second
// parameter, so Con<Dibujo> casts to VImageWidget. If the widget isn't of that class or one
// derived from it, nothing is applied.
template <auto pon> void Con(Control p, QWidget *pWidget)
{
    if (auto *pDeSuClase = dynamic_cast<decltype(ClaseDe(pon))>(pWidget))
        pon(p, pDeSuClase);
}

// What the table knows about one kind of control. Both pointers can be null, and callers must
// check them.
struct Fila
{
    // Null if CreaControl() has no widget for the kind, such as a layout or a spacer.
    QWidget *(*pCrea)(QWidget *pParent) = nullptr;
    // Null if the kind has no attributes of its own, as with the combo box. It receives the editor
    // itself, never the browser that CreaControl() puts around it for a menu button.
    void (*pAplica)(Control, QWidget *) = nullptr;
};

// Row n is for EMITipoControl n.
constexpr Fila aFilas[] = {
    {Nuevo<VImageWidget>, Con<Dibujo>},
    {Nuevo<QGroupBox>, Con<Grupo>},
    {Nuevo<QLabel>, Con<Rotulo>},
    {Nuevo<QLabel>, Con<Rotulo>},
    {Nuevo<QLineEdit>, Linea},
    {Nuevo<QPushButton>, Con<Boton>},
    {Nuevo<QRadioButton>, Con<Casilla>},
    {Nuevo<QCheckBox>, Con<Casilla>},
    {Nuevo<VNumberSpinBox>, Con<Numero>},
    {Nuevo<VCCalendar>, Con<Calendario>},
    {Nuevo<QProgressBar>, Con<Progreso>},                // 10
    {Nuevo<QSlider>, Con<Deslizador>},
    {Nuevo<QDial>, Con<Deslizador>},
    {Nuevo<QTabWidget>, Con<Separador>},
    {Nuevo<QComboBox>},
    {Nuevo<QListWidget>},
    {nullptr, Con<Borde>},                               // data view
    {Nuevo<QToolBox>, Con<Borde>},
    {NuevaCajaDeTexto, Con<CajaDeTexto>},
    {NuevaPelicula},
    {NuevoVisorHtml},                                    // 20
    {NuevoObjetoDibujo, Con<ObjetoDibujo>},
    {},                                                  // layout
    {},                                                  // spacer
    {Nuevo<VDateTimeEdit>, Con<Tiempo>},
    {Nuevo<VDateEdit>, Con<Tiempo>},
    {Nuevo<QTimeEdit>, Con<Tiempo>},
    {NuevaCajaDeTexto, Con<CajaDeTexto>},
    {Nuevo<QStackedWidget>, Con<Borde>},
    {Nuevo<VClockWidget>, Con<Reloj>},
    {Nuevo<VGaugeWidget>, Con<Manometro>},               // 30
    {Nuevo<VThermometerWidget>, Con<Medidor>},
    {Nuevo<VThumbWheel>, Con<Deslizador>},
    {Nuevo<QSvgWidget>, Con<ImagenSvg>},
    {Nuevo<VCSvgButton>, Con<BotonSvg>},
    {Nuevo<VCSvgToggleSwitch>, Con<ConSvg<VCSvgToggleSwitch>>},
    {Nuevo<VCSvgSlideSwitch>, Con<ConSvg<VCSvgSlideSwitch>>},
    {Nuevo<VCSvgDialGauge>, Con<RelojIndicador>},
    {Nuevo<VTreeMenu>, Con<MenuArbolado>},
    {Nuevo<VFormulaEditBrowser>, Con<Formula>},
    {NuevaSenda<false>},                                 // 40
    {NuevaSenda<true>},
    {},                                                  // splitter
    {NuevoBuscador, Linea},
    {},                                                  // tree widget
    {Nuevo<QScrollArea>, Con<AreaDeScroll>},
};
// Catches a missing or an extra row, but not two rows in the wrong order. A new kind needs its row
// at the position of its enum value.
static_assert(std::size(aFilas) == NumeroTiposControl, "a row for each kind of control");

Fila GetFila(Control p)
{
    // The kind is stored data, so it can lie outside the table. It then gets an empty row: no
    // widget and no attributes.
    const int n = int(GetTipoControl(p));
    return n >= 0 && n < NumeroTiposControl ? aFilas[n] : Fila();
}

// True for a text edit whose content goes through a pointer field. CreaControl() then makes a
// NuevoBuscador() instead of the widget in the row, while the attributes still come from the row.
bool EsBuscador(Control p)
{
    return GetTipoControl(p) == EMITipoControl::EdicionAlfabetica && GetCampoPunteroContenidoControl(p);
}

// Also checks the kind of control: if that is changed, the control keeps the property even if the new kind doesn't have it.
bool TieneMenuBoton(Control p)
{
    return GetTipoMenuBotonControl(p) != EMITipoMenuBotonControl::Ninguno
        && const_cast<VCMapObjeto *>(p)->IsVisiblePropiedad(FilaControl::TipoDeMenuDeBoton);
}
}
}

// Returns null for kinds without a widget. If the control has a menu button, the result is a
// browser around the editor, so callers that need the editor must go through GetEditorControl().
QWidget *VCMapFormularioControles::CreaControl(QWidget *pParent, VCMapObjeto const *pControl, bool bAtributos) const
{
    using namespace AtributosControl;
    const auto pCrea = EsBuscador(pControl) ? NuevoBuscador : GetFila(pControl).pCrea;
    QWidget *pWidget = pCrea ? pCrea(pParent) : nullptr;
    if (pWidget && TieneMenuBoton(pControl)) {
        auto *pBrowser = new VAbstractBrowser(pParent);
        pBrowser->SetWidget(pWidget, false);
        pBrowser->ShowButton(false);
        pWidget = pBrowser;
    }
    // Also runs when no widget was made, because AplicaAtributosControl() accepts null.
    if (bAtributos)
        AplicaAtributosControl(pControl, pWidget);
    return pWidget;
}

// Null if the control's form has no table, or if its content is a formula of another class than a
// single field.
VCMapObjeto const *VCMapFormularioControles::GetMapCampoControl(VCMapObjeto const *pControl) const
{
    VCFormula const &contenido = GetFormulaContenidoControl(pControl);
    VCMapObjeto const *pTabla = GetTablaFormularioControl(pControl);
    return pTabla && contenido.GetClase() == VCFormula::eCampo ? GetMapCampoFormula(contenido, pTabla) : nullptr;
}

QWidget *VCMapFormularioControles::GetEditorControl(VCMapObjeto const *pControl, QWidget *pWidget)
{
    // Unwraps only what CreaControl() wrapped. Some editors can be browsers themselves, and
    // without the test for the menu button those would be taken apart too. The property must be
    // the same as when the widget was created.
    auto *pBrowser = AtributosControl::TieneMenuBoton(pControl) ? qobject_cast<VAbstractBrowser *>(pWidget) : nullptr;
    return pBrowser ? pBrowser->GetWidget() : pWidget;
}

QLineEdit *VCMapFormularioControles::GetLineaControl(QWidget *pEditor)
{
    // Looks at the widget first and then at all its descendants. Returns null if there is no line
    // edit. The widget itself must not be null.
    auto *pLinea = qobject_cast<QLineEdit *>(pEditor);
    return pLinea ? pLinea : pEditor->findChild<QLineEdit *>();
}

void VCMapFormularioControles::AplicaAtributosTipo(VCMapObjeto const *pControl, QWidget *pWidget) const
{
    if (const auto pAplica = AtributosControl::GetFila(pControl).pAplica)
        pAplica(pControl, GetEditorControl(pControl, pWidget));
}

void VCMapFormularioControles::AplicaAtributosControl(VCMapObjeto const *pControl, QWidget *pWidget) const
{
    if (!pWidget)
        return;
    AplicaAtributosTipo(pControl, pWidget);
    // From here on the attributes go to the outer widget, with its browser if it has one. Only the
    // attributes of the kind go to the editor inside.
    if (GetTipoControl(pControl) != EMITipoControl::VistaDeDatos && GetTipoControl(pControl) != EMITipoControl::VisorHTML)
        AplicaAtributosGlobales(pControl, pWidget);
    AplicaAtributosComunes(pControl, pWidget);
}
