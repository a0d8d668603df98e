// The workshop's staff. A small form shows each person: as cards, as cards that can be
// edited, as panels and as cover flows.
#include "catalogue/lists/casillero.h"
#include "catalogue/lists/coverflow.h"
#include "catalogue/views/multipanel.h"
#include "muestras/muestra.h"
#include <QPainter>

// Builds a staff table with generated portraits and shows it in several views. Two forms do the
// drawing: a fixed-size card without a layout, and the ordinary employee form, which serves as
// dialog, editable card and panel content. The views take one of these forms by its full ID and
// look up F_EMPLEADO and B_EMPLEADO by name for editing, so CreaEquipo makes the forms before any
// view. One search supplies the staff to each of the entries.
static constexpr std::pair<char const *, char const *> aEquipo[] = {
    {"Nuria Vidal", "Jefa de taller"}, {"Óscar Prieto", "Motor y cambio"}, {"Laura Cano", "Electricidad"},
    {"Hugo Marín", "Chapa"}, {"Inés Bravo", "Pintura"}, {"Mario Soler", "Neumáticos"}, {"Alba Pastor", "Diagnosis"},
    {"Iván Lozano", "Frenos y dirección"}, {"Eva Crespo", "Recepción"}, {"Rubén Calvo", "Almacén"},
    {"Noelia Rey", "Climatización"}, {"Adrián Mora", "Grúa"},
};

// Draws a round portrait: a coloured disc with the initials of the name, on white.
static QImage Retrato(QString const &szNombre, int n)
{
    QImage imagen(144, 144, QImage::Format_RGB32);
    // A new QImage has undefined pixels, so the corners outside the disc need this fill.
    imagen.fill(Qt::white);
    QPainter pintor(&imagen);
    pintor.setRenderHint(QPainter::Antialiasing);
    QLinearGradient color(0, 0, 144, 144);
    // The remainder keeps the hue within the 0 to 359 that QColor accepts. For n = 6, 402 becomes
    // 42, and the second colour lies 25 degrees further on, at 67. Steps of 67 give neighbouring
    // employees clearly different colours.
    color.setColorAt(0, QColor::fromHsv(n * 67 % 360, 120, 230));
    color.setColorAt(1, QColor::fromHsv((n * 67 + 25) % 360, 170, 180));
    pintor.setPen(Qt::NoPen);
    pintor.setBrush(color);
    // One pixel of margin keeps the smoothed edge inside the image.
    pintor.drawEllipse(imagen.rect().adjusted(1, 1, -1, -1));
    QFont fuente(QStringLiteral("Inter"));
    // Measured in pixels, like the image, so the initials keep their proportion whatever the
    // screen resolution.
    fuente.setPixelSize(54);
    fuente.setWeight(QFont::DemiBold);
    pintor.setFont(fuente);
    // Text is drawn with the pen, which was switched off for the disc.
    pintor.setPen(Qt::white);
    // Joins the first letter of the name and that of what follows the first space: Nuria Vidal
    // gives NV. A name without a space would give a single letter.
    pintor.drawText(imagen.rect(), Qt::AlignCenter, szNombre.left(1) + szNombre.section(QLatin1Char(' '), 1).left(1));
    return imagen;
}

static VCValoresTaller Empleado(int n)
{
    const QString szNombre = QString::fromUtf8(aEquipo[n - 1].first);
    // The remainder is taken before the sum, so the workload runs from 20 to 99 and fits the
    // progress bar's maximum of 100. Employee 1 gets 20 + 37 = 57, and employee 3 gets 20 + 111 %
    // 80 = 51.
    return {{"NAME", szNombre}, {"PUESTO", QString::fromUtf8(aEquipo[n - 1].second)}, {"CARGA", 20 + 37 * n % 80},
            {"FOTO", Retrato(szNombre, n)}};
}

// Adds a control to a card, which has no layout.
static VCMapObjeto *EnTarjeta(VCMapObjeto *pTarjeta, EMITipoControl eTipo, char const *pszContenido, QRect const &rect)
{
    VCMapObjeto *pControl = pTarjeta->NewObjeto(EMITipoMapObjeto::Control);
    SetTipoControl(pControl, eTipo);
    // These coordinates are final, since no layout moves the control afterwards. The next line
    // picks the setter: a drawing names its object field, and other controls take a content
    // formula.
    SetRectControl(pControl, rect.x(), rect.y(), rect.width(), rect.height());
    (eTipo == EMITipoControl::ObjetoDibujo ? SetCampoObjetoControl : SetContenidoControl)(pControl, Formula(pszContenido));
    return pControl;
}

// The photo fills the left side and the texts start at x = 110. They end at 275, inside the width
// of 290.
static VCMapObjeto *Tarjeta(VCMapCaja *pCaja)
{
    using K = EMITipoControl;
    VCMapObjeto *pTarjeta = Formulario(pCaja, "EQUIPO", "T_EMPLEADO", "Tarjeta|Card");
    // CarruselDeEquipo repeats this width and height for its cards, so change both together.
    SetAnchoFormulario(pTarjeta, 290);
    SetAltoFormulario(pTarjeta, 132);
    SetTipoLayoutFormulario(pTarjeta, EMITipoLayout::Ninguno);
    SetColorFondoFormulario(pTarjeta, VCColor(QPalette::Base));
    // The top margin of 28 centres the photo: 28 + 76 + 28 = 132. The portrait measures 144
    // pixels, so it shrinks to fit.
    EnTarjeta(pTarjeta, K::ObjetoDibujo, "#FOTO", {20, 28, 76, 76})
        ->SetDataPropiedad(FilaControl::AspectoDeDibujo, static_cast<signed char>(EMIAspectoDibujoGeneric::ProporcionarSinAmpliar));
    VCFont titulo;
    titulo.setSistemaFont(true, false, false, false, 2);
    SetFuenteControl(EnTarjeta(pTarjeta, K::TextoEstatico, "#NAME", {110, 22, 165, 24}), titulo);
    const VCColor gris(QColor(0x61, 0x6e, 0x7c));
    SetColorForegroundControl(EnTarjeta(pTarjeta, K::TextoEstatico, "#PUESTO", {110, 46, 165, 20}), gris);
    // A formula, not fixed text: it joins the label, the field and the percent sign, as in
    // "Workload: 57 %".
    const QByteArray baCarga = Bilingue("Ocupación: |Workload: ") + " + #CARGA + \" %\"";
    SetColorForegroundControl(EnTarjeta(pTarjeta, K::TextoEstatico, baCarga, {110, 76, 165, 20}), gris);
    SetMaximoControl(EnTarjeta(pTarjeta, K::BarraDeProgreso, "#CARGA", {110, 99, 160, 8}), 100);
    return pTarjeta;
}

// Returns the form itself, not its identifier, because the callers still set properties on it or
// place it inside other views.
static VCMapObjeto *FormularioDeEmpleado(VCMapCaja *pCaja, char const *pszID, Filas::Boton const &boton)
{
    VCMapObjeto *pFormulario = Formulario(pCaja, "EQUIPO", pszID, "Empleado|Employee");
    SetColorFondoFormulario(pFormulario, VCColor(QPalette::Base));
    Filas filas(pFormulario, 340, 150);
    ConId(filas.Campo(EMITipoControl::EdicionAlfabetica, "#NAME"), "NOMBRE");
    filas.Campo(EMITipoControl::EdicionAlfabetica, "#PUESTO");
    filas.Campo(EMITipoControl::EdicionNumerica, "#CARGA", 80);
    filas.Botones({boton, {"Cancelar|Cancel", EMIComandosControl::Cancelar}});
    return pFormulario;
}

// pTarjeta is the form repeated for each employee, and eComando decides whether an edit opens the
// dialog or happens on the card. F_EMPLEADO and B_EMPLEADO must already exist.
static VCMapObjeto *CasilleroDeEquipo(VCMapCaja *pCaja, char const *pszID, VCMapObjeto const *pTarjeta, EMIComandoCasillero eComando)
{
    VCMapObjeto *pCasillero = DeTabla(pCaja, EMITipoMapObjeto::Casillero, "EQUIPO", pszID, "Equipo|Staff");
    SetFormularioCasillero(pCasillero, pTarjeta->GetFullID());
    SetComandoCasillero(pCasillero, eComando);
    SetFormularioAltaCasillero(pCasillero, IdTotal(De(EMITipoMapObjeto::Formulario, "F_EMPLEADO")));
    SetFormularioModificacionCasillero(pCasillero, IdTotal(De(EMITipoMapObjeto::Formulario, "F_EMPLEADO")));
    SetFormularioBajaCasillero(pCasillero, IdTotal(De(EMITipoMapObjeto::Formulario, "B_EMPLEADO")));
    return pCasillero;
}

// pTarjeta null: shows only the photos.
static VCMapObjeto *CarruselDeEquipo(VCMapCaja *pCaja, char const *pszID, VCMapObjeto const *pTarjeta)
{
    VCMapObjeto *pCarrusel = DeTabla(pCaja, EMITipoMapObjeto::CoverFlow, "EQUIPO", pszID, "Equipo|Staff");
    // The mode has to match the source set below: a form for cards, or the FOTO field for photos.
    SetModoCoverFlow(pCarrusel, pTarjeta ? EMIModoCoverFlow::Formulario : EMIModoCoverFlow::CampoObjetoDibujo);
    if (pTarjeta)
        SetFormularioCoverFlow(pCarrusel, pTarjeta->GetFullID());
    else
        SetIDCampoObjetoDibujoCoverFlow(pCarrusel, Id("FOTO"));
    // Cards keep the size set in Tarjeta, and photos the 144 x 144 that Retrato draws.
    SetAnchoCoverFlow(pCarrusel, pTarjeta ? 290 : 144);
    SetAltoCoverFlow(pCarrusel, pTarjeta ? 132 : 144);
    SetFormulaTituloCoverFlow(pCarrusel, Formula("#NAME"));
    SetTipoDeMenupopupCoverFlow(pCarrusel, EMITipoDeMenupopupGeneric::PorDefecto);
    SetFormularioAltaCoverFlow(pCarrusel, IdTotal(De(EMITipoMapObjeto::Formulario, "F_EMPLEADO")));
    SetFormularioModificacionCoverFlow(pCarrusel, IdTotal(De(EMITipoMapObjeto::Formulario, "F_EMPLEADO")));
    SetFormularioBajaCoverFlow(pCarrusel, IdTotal(De(EMITipoMapObjeto::Formulario, "B_EMPLEADO")));
    return pCarrusel;
}

static VCMapObjeto *PanelesDeEquipo(VCMapCaja *pCaja, VCMapObjeto const *pFormulario)
{
    // Returns the same record that it receives. The multipanel can thus run it for an employee and
    // show that employee in the form.
    VCMapObjeto *pElMismo = Proceso(pCaja, "EL_EMPLEADO", "El empleado|The employee", EMIOrigenDeDatos::Ficha, "EQUIPO");
    Escribe(ConDestino(pElMismo, EMIOrigenDeDatos::Ficha, "EQUIPO"), "AddFichaSalida");
    VCMapObjeto *pPaneles = DeTabla(pCaja, EMITipoMapObjeto::Multipanel, "EQUIPO", "PAN_EQUIPO", "Equipo|Staff");
    SetProcesoMultipanel(pPaneles, pElMismo->GetFullID());
    SetIdObjetoPVCMultipanel(pPaneles, IdTotal(pFormulario));
    SetColorFondoMultipanel(pPaneles, VCColor(QColor(0xe4, 0xe7, 0xeb)));
    SetZoomMultipanel(pPaneles, 60);
    return pPaneles;
}

static void CreaEquipo(VCMuestrario &m)
{
    VCMapObjeto *pTabla = Maestra(m.pDatos, "EQUIPO", "Empleado|Employee", "Equipo|Staff");
    Campo(pTabla, EMITipoCampo::Alfa128, "PUESTO", "Puesto|Job", 28);
    Campo(pTabla, EMITipoCampo::Numerico, "CARGA", "Ocupación|Workload", 1);
    CampoObjeto(pTabla, EMITipoCampoObjeto::Dibujo, "FOTO", "Foto|Photo");

    VCMapCaja *pCaja = m.pAplicacion;
    VCMapObjeto *pFormulario = FormularioDeEmpleado(pCaja, "F_EMPLEADO", {"Aceptar|OK", EMIComandosControl::Aceptar});
    // Only the delete form is always a dialog. F_EMPLEADO also appears embedded, in CAS_EDITAR and
    // in the panels.
    SetSiempreCuadroDeDialogoFormulario(FormularioDeEmpleado(pCaja, "B_EMPLEADO", {"Eliminar|Delete", EMIComandosControl::Eliminar}), true);
    VCMapObjeto *pTarjeta = Tarjeta(pCaja);
    VCMapObjeto *pTodos = Busqueda(pCaja, "EQUIPO", "BUS_EQUIPO", "Todo el equipo|All the staff", "ID");
    m.Entrada("Vistas|Views", "VER_EQUIPO", "Tarjetas: el equipo|Cards: the staff",
              {pTodos, CasilleroDeEquipo(pCaja, "CAS_EQUIPO", pTarjeta, EMIComandoCasillero::AbrirFormularioDeModificacion)});
    // Uses the full form as the card, since its edit controls are what the user types into. The
    // read-only card in the entry above has only texts, a photo and a bar.
    m.Entrada("Vistas|Views", "EDITAR_EQUIPO", "Tarjetas que se editan con F2|Cards edited with F2",
              {pTodos, CasilleroDeEquipo(pCaja, "CAS_EDITAR", pFormulario, EMIComandoCasillero::EditarSobreElCasillero)});
    m.Entrada("Vistas|Views", "VER_CARRUSEL_FOTOS", "Carrusel de fotos|Photo carousel",
              {pTodos, CarruselDeEquipo(pCaja, "CAR_FOTOS", nullptr)});
    m.Entrada("Vistas|Views", "VER_CARRUSEL_TARJETAS", "Carrusel de tarjetas|Card carousel",
              {pTodos, CarruselDeEquipo(pCaja, "CAR_TARJETAS", pTarjeta)});
    m.Entrada("Vistas|Views", "VER_PANELES_EQUIPO", "Paneles: uno por empleado|Panels: one for each employee",
              {pTodos, PanelesDeEquipo(pCaja, pFormulario)});
}

// Empleado receives numbers from 1 up to the size of the array, so adding a person to aEquipo is
// enough.
static const VCMuestra muestraEquipo("equipo", CreaEquipo, {{"EQUIPO", int(std::size(aEquipo)), Empleado}});
