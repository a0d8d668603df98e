// The kinds of form control that the workshop's own forms don't use, on the three pages of
// a form for inspections of vehicles.
#include "catalogue/dictionary/campo.h"
#include "catalogue/forms/svgcontrol.h"
#include "catalogue/graphics/svg.h"
#include "catalogue/grids/rejilla.h"
#include "muestras/muestra.h"
#include <QDateTime>

// Builds a form for inspections whose three tabs are forms themselves: an appointment page, a test
// bench of instruments and a set of nested containers. The first two place their controls at fixed
// coordinates with PonControl, while the third wraps each control in a small page with a layout.
// Controls that name the same field work on the same value, which is how the instruments follow
// the sliders. CreaInspecciones creates the table, then the form with its pages, and last the grid
// that opens the form.
static void TablaDeInspecciones(VCMapCaja *pCaja)
{
    using C = EMITipoCampo;
    VCMapObjeto *pTabla = Maestra(pCaja, "INSPECCIONES", "Inspección|Inspection", "Inspecciones|Inspections");
    // This pointer takes the name of the static table: the list box uses it as #ESTADOS and the
    // grid reads #ESTADOS.NAME.
    CrearCampoPunteroEstatica(pTabla, De(EMITipoMapObjeto::TablaEstatica, "ESTADOS"))->SetNombres(Nombres("Estado|Status"));
    Campo(pTabla, C::Fecha, "DIA", "Día|Day");
    Campo(pTabla, C::Hora, "HORA", "Hora|Time");
    // Holds a date with a time, unlike HORA: the sample records give it a QDateTime and the form
    // edits it with EdicionFechaHora.
    Campo(pTabla, C::Tiempo, "ENTREGA", "Entrega|Delivery");
    Campo(pTabla, C::Numerico, "URGENCIA", "Urgencia|Urgency", 1);
    Campo(pTabla, C::Numerico, "PRESION", "Presión|Pressure", 1);
    Campo(pTabla, C::Numerico, "GRADOS", "Temperatura|Temperature", 1);
    Campo(pTabla, C::Numerico, "DEPOSITO", "Depósito|Tank", 1);
    Campo(pTabla, C::Booleano, "LUCES", "Luces|Lights");
    Campo(pTabla, C::Alfa256, "INFORME", "Informe|Report", 200);
    Campo(pTabla, C::Alfa256, "FOTOS", "Carpeta de fotos|Folder of photos", 200);
    CampoObjeto(pTabla, EMITipoCampoObjeto::Texto, "NOTAS", "Notas|Notes");
}

// Adds a control to a form without a layout.
static VCMapObjeto *PonControl(VCMapObjeto *pFormulario, EMITipoControl eTipo, QRect const &rect, char const *pszContenido = "",
                               char const *pszNombre = "")
{
    VCMapObjeto *pControl = pFormulario->NewObjeto(EMITipoMapObjeto::Control);
    SetTipoControl(pControl, eTipo);
    // The rectangles are position and size, not two corners: {328, 12, 200, 124} runs from x 328
    // up to 528 and from y 12 up to 136.
    SetRectControl(pControl, rect.x(), rect.y(), rect.width(), rect.height());
    SetContenidoControl(pControl, Formula(pszContenido));
    pControl->SetNombres(Nombres(pszNombre));
    return pControl;
}

// Nothing arranges the controls of these pages, so the size has to cover the farthest one. With
// the default of 760 x 400, the last row of the appointment page ends at y 388 and the last group
// box of the test bench at x 748.
static VCMapObjeto *PaginaDeInspeccion(VCMapCaja *pCaja, char const *pszID, char const *pszNombre, QSize const &size = {760, 400})
{
    VCMapObjeto *pPagina = Formulario(pCaja, "INSPECCIONES", pszID, pszNombre);
    SetAnchoFormulario(pPagina, size.width());
    SetAltoFormulario(pPagina, size.height());
    return pPagina;
}

static VCMapObjeto *PaginaDeCita(VCMapCaja *pCaja)
{
    using K = EMITipoControl;
    VCMapObjeto *pPagina = PaginaDeInspeccion(pCaja, "P_INSP_CITA", "Cita|Appointment");
    PonControl(pPagina, K::Calendario, {12, 12, 300, 250}, "#DIA");
    PonControl(pPagina, K::CajaDeGrupo, {328, 12, 200, 124}, "", "Urgencia|Urgency");
    int nUrgencia = 0;
    for (char const *pszNombre : {"Puede esperar|It can wait", "Esta semana|This week", "Hoy mismo|Today"}) {
        // The three buttons share #URGENCIA, and each stands for its own value: 0, 1 or 2, from
        // the least urgent to the most. They start at y 46, 76 and 106, so the last ends at 130,
        // inside the group box that ends at 136. A fourth would need a taller box.
        PonControl(pPagina, K::BotonDeRadio, {344, 46 + 30 * nUrgencia, 170, 24}, "#URGENCIA", pszNombre)
            ->SetDataPropiedad(FilaControl::Valor, QString::number(nUrgencia));
        nUrgencia++;
    }
    PonControl(pPagina, K::ListBox, {328, 146, 200, 116}, "#ESTADOS");
    PonControl(pPagina, K::Reloj, {560, 47, 180, 180});
    const struct { K eTipo; char const *pszCampo, *pszNombre; int nAncho; } aFilas[] = {
        {K::EdicionHora, "#HORA", "Hora|Time", 174},
        {K::EdicionFechaHora, "#ENTREGA", "Entrega|Delivery", 174},
        {K::EdicionSendaDeFichero, "#INFORME", "Informe|Report", 390},
        {K::EdicionSendaDeDirectorio, "#FOTOS", "Carpeta de fotos|Folder of photos", 390},
    };
    // The rows begin below the calendar, which ends at 262, and go down in steps of 30: 274, 304,
    // 334 and 364. A fifth row would end at 418, outside the page.
    int y = 274;
    for (auto const &fila : aFilas) {
        VCMapObjeto *pRotulo = PonControl(pPagina, K::TextoEstatico, {12, y, 120, 24}, "", fila.pszNombre);
        SetAlineamientoVerticalControl(pRotulo, EMIAlineacionVerticalGeneric::Centrado);
        PonControl(pPagina, fila.eTipo, {138, y, fila.nAncho, 24}, fila.pszCampo);
        y += 30;
    }
    return pPagina;
}

// --- Instruments -------------------------------------------------------------------------------------------------------

static VCMapObjeto *SvgDeMando(VCMapCaja *pCaja, QByteArray const &baID, QSize const &size, QByteArray const &baFormas)
{
    VCMapObjeto *pSvg = Nuevo(pCaja, EMITipoMapObjeto::Svg, baID);
    // Each arg() replaces both places of its marker, so {64, 64} fills the width, the height and
    // the viewBox alike. The shapes are therefore drawn in units of the given size, whatever size
    // the control has. They are added after the arg() calls, so a % in them can't be taken for a
    // marker.
    const QString szCabecera = R"(<svg xmlns="http://www.w3.org/2000/svg" width="%1" height="%2" viewBox="0 0 %1 %2">)";
    SetImagenSvg(pSvg, szCabecera.arg(size.width()).arg(size.height()).toUtf8() + baFormas + "</svg>");
    return pSvg;
}

// Creates the object that defines the look of a control: its images, each with its size.
static VCMapObjeto *AspectoDeMando(VCMapObjeto *pControl, char const *pszID, QList<QPair<QSize, QByteArray>> const &imagenes)
{
    VCMapCaja *pCaja = pControl->GetCaja();
    VCMapObjeto *pAspecto = Nuevo(pCaja, EMITipoMapObjeto::Svgcontrol, pszID);
    // The look must be for the same type of control, so the type is read from the control, which
    // needs to have it by now. PonControl sets it.
    SetTipoControlSvgcontrol(pAspecto, GetTipoControl(pControl));
    for (int i = 0; i < imagenes.size(); i++) {
        // Images are numbered from 1, both in their names and in their slots: SVG_FARO gives
        // SVG_FARO1 and SVG_FARO2. The position in the list thus decides which part or state an
        // image stands for.
        VCMapObjeto const *pSvg = SvgDeMando(pCaja, pszID + QByteArray::number(i + 1), imagenes[i].first, imagenes[i].second);
        SetSvgSvgcontrol(pAspecto, i + 1, pSvg->GetFullID());
    }
    SetIdObjetosControl(pControl, {IdTotal(pAspecto)});
    return pAspecto;
}

// The needle is drawn pointing straight up, which is angle 0, and turns from -120 to 120 degrees.
// The blue arc of the face covers the same 240 degrees, from (17.1, 69) over the top to (82.9,
// 69). The red arc marks the first 45 of them, so a change to the angles needs new arcs too.
static void IndicadorDeDeposito(VCMapObjeto *pControl)
{
    const QSize size(100, 100);
    const QByteArray baEsfera = R"(<circle cx="50" cy="50" r="48" fill="#fff" stroke="#cbd2d9"/><g fill="none" stroke-width="6">
        <path d="M17.1 69A38 38 0 1 1 82.9 69" stroke="#2f6fde"/><path d="M17.1 69A38 38 0 0 1 13.3 40.2" stroke="#d64541"/></g>)";
    const QByteArray baAguja = R"(<path d="M47.5 50L50 17L52.5 50Z" fill="#1f2933"/>)";
    const QByteArray baEje = R"(<circle cx="50" cy="50" r="5" fill="#1f2933"/>)";
    // The empty second image holds its slot, so that the needle stays third and the axis fourth.
    VCMapObjeto *pAspecto = AspectoDeMando(pControl, "SVG_DEPOSITO", {{size, baEsfera}, {size, ""}, {size, baAguja}, {size, baEje}});
    // The origin is a fraction of the size: 0.5 of 100 is 50, the centre of the circles and the
    // base of the needle.
    SetXOrigenSvgcontrol(pAspecto, 0.5);
    SetYOrigenSvgcontrol(pAspecto, 0.5);
    SetAnguloInicioSvgcontrol(pAspecto, -120);
    SetAnguloFinSvgcontrol(pAspecto, 120);
}

// Both switches work on #LUCES, so they are two looks of one value. The button has no field and
// gets its function from the command set at the end.
static void MandosDeLuces(VCMapObjeto *pPagina)
{
    using K = EMITipoControl;
    // Draws one shape in several colours. Every COLOR in the copy is replaced, such as the stroke
    // and the fill of the headlight, and the original text stays as it was for the next call.
    const auto figura = [](QSize const &size, char const *pszFormas, char const *pszColor) {
        return qMakePair(size, QByteArray(pszFormas).replace("COLOR", pszColor));
    };
    const QSize cuadrado(48, 48), alargado(96, 48);
    char const *pszFaro = R"(<g stroke="COLOR" stroke-width="3" stroke-linecap="round"><path d="M22 12A20 12 0 0 1 22 36Z" fill="COLOR"/>
        <path d="M5 15H15M5 24H15M5 33H15"/></g>)";
    AspectoDeMando(PonControl(pPagina, K::InterruptorSvg, {616, 44, 48, 48}, "#LUCES"), "SVG_FARO",
                   {figura(cuadrado, pszFaro, "#9aa5b1"), figura(cuadrado, pszFaro, "#f0a030")});
    char const *pszCarril = R"(<rect width="96" height="48" rx="24" fill="COLOR"/>)";
    char const *pszMando = R"(<circle cx="24" cy="24" r="19" fill="COLOR"/>)";
    // Slots 1 and 2 take the wide tracks, and 3 and 4 the square knobs. The control, 56 x 28,
    // keeps the 2:1 proportion of the track.
    AspectoDeMando(PonControl(pPagina, K::SwitchSvg, {676, 54, 56, 28}, "#LUCES"), "SVG_LLAVE",
                   {figura(alargado, pszCarril, "#cbd2d9"), figura(alargado, pszCarril, "#b8c2cc"),
                    figura(cuadrado, pszMando, "#fff"), figura(cuadrado, pszMando, "#2f6fde")});

    VCMapObjeto *pAceptar = PonControl(pPagina, K::BotonSvg, {650, 320, 48, 48});
    char const *pszVisto = R"(<circle cx="24" cy="24" r="22" fill="COLOR"/>
        <path d="M14 25L21 32L34 17" fill="none" stroke="#fff" stroke-width="4"/>)";
    AspectoDeMando(pAceptar, "SVG_VISTO",
                   {figura(cuadrado, pszVisto, "#3a9d5d"), figura(cuadrado, pszVisto, "#276b40"), figura(cuadrado, pszVisto, "#48b870")});
    SetComandoControl(pAceptar, EMIComandosControl::Aceptar);
}

// Each instrument shows the value of the control below it.
static VCMapObjeto *PaginaDePruebas(VCMapCaja *pCaja)
{
    using K = EMITipoControl;
    VCMapObjeto *pPagina = PaginaDeInspeccion(pCaja, "P_INSP_PRUEBAS", "Banco de pruebas|Test bench");
    // Gives all the instruments the same scale, so that two of them on one field agree on where a
    // value lies. The unit travels as the name of the control, with a leading space to part it
    // from the number.
    const auto mide = [pPagina](K eTipo, QRect const &rect, char const *pszCampo, char const *pszUnidad = "") {
        VCMapObjeto *pControl = PonControl(pPagina, eTipo, rect, pszCampo, pszUnidad);
        SetMaximoControl(pControl, 120);
        SetValorNominalControl(pControl, 70);
        SetValorCriticoControl(pControl, 100);
        return pControl;
    };
    PonControl(pPagina, K::CajaDeGrupo, {12, 12, 200, 376}, "", "Presión|Pressure");
    mide(K::Manometro, {22, 48, 180, 180}, "#PRESION", " psi");
    mide(K::Dial, {62, 262, 100, 100}, "#PRESION");
    PonControl(pPagina, K::CajaDeGrupo, {224, 12, 152, 376}, "", "Temperatura|Temperature");
    mide(K::Termometro, {240, 44, 120, 270}, "#GRADOS", " °C");
    mide(K::Rueda, {240, 334, 120, 28}, "#GRADOS");
    PonControl(pPagina, K::CajaDeGrupo, {388, 12, 200, 376}, "", "Depósito|Tank");
    IndicadorDeDeposito(mide(K::RelojIndicadorSvg, {398, 48, 180, 180}, "#DEPOSITO"));
    mide(K::BarraDeProgreso, {404, 290, 168, 20}, "#DEPOSITO");
    mide(K::Deslizador, {404, 334, 168, 28}, "#DEPOSITO");
    PonControl(pPagina, K::CajaDeGrupo, {600, 12, 148, 96}, "", "Luces|Lights");
    MandosDeLuces(pPagina);
    VCMapObjeto const *pCoche = SvgDeMando(pCaja, "SVG_COCHE", {64, 64}, R"(<path d="M4 44V32L14 18H44L54 30L61 33V44Z" fill="#2f6fde"/>
        <circle cx="18" cy="45" r="7" fill="#1f2933"/><circle cx="48" cy="45" r="7" fill="#1f2933"/>)");
    // An image control takes the drawing itself, without the Svgcontrol object that AspectoDeMando
    // creates for the others.
    SetIdObjetoComandoControl(PonControl(pPagina, K::ImagenSvg, {614, 150, 120, 120}), IdTotal(pCoche));
    return pPagina;
}

// --- Containers --------------------------------------------------------------------------------------------------------

// Creates a page that contains a single control. Returns this control.
static VCMapObjeto *UnSoloControl(VCMapCaja *pCaja, char const *pszID, char const *pszNombre, EMITipoControl eTipo, int nAncho = 200)
{
    // The Filas object lasts for this statement alone, but the control belongs to the form and
    // stays. Callers that need the page get it as the parent of the control.
    VCMapObjeto *pControl = Filas(Formulario(pCaja, "INSPECCIONES", pszID, pszNombre), nAncho, 140).Ancho(eTipo, "", 116);
    SetAnchoEnLayoutControl(pControl, EMITipoRedimensionEnLayoutControl::Proporcional);
    return pControl;
}

// Containers hold pages and not loose controls, so the nesting is built from the inside out: menu
// and notes go into the drawer, the scroll area into the stack, and drawer and stack into the
// splitter. The result is the page of the splitter, ready to be a tab.
static VCMapObjeto *PaginaDeContenedores(VCMapCaja *pCaja, VCMapObjeto const *pCita)
{
    using K = EMITipoControl;
    VCMapObjeto *pMenu = UnSoloControl(pCaja, "P_INSP_MENU", "Taller|Workshop", K::MenuArbolado);
    // The same property gives each control the object it displays: a menu here, a form in the
    // scroll area and a drawing in the image control of the test bench.
    SetIdObjetoComandoControl(pMenu, IdTotal(De(EMITipoMapObjeto::Menu, "TALLER")));
    VCMapObjeto *pNotas = UnSoloControl(pCaja, "P_INSP_NOTAS", "Notas|Notes", K::CajaDeTexto);
    SetContenidoControl(pNotas, Formula("#NOTAS"));
    VCMapObjeto *pCajon = UnSoloControl(pCaja, "P_INSP_CAJON", "", K::CajaDeFormularios, 290);
    Pagina(pCajon, pMenu->GetObjetoPadre());
    Pagina(pCajon, pNotas->GetObjetoPadre());

    VCMapObjeto *pArea = UnSoloControl(pCaja, "P_INSP_AREA", "", K::AreaDeScroll);
    // Shows the form that is also the first tab. At 760 x 400 it is far larger than the 200 x 140
    // page made for the area, so there is something to scroll.
    SetIdObjetoComandoControl(pArea, IdTotal(pCita));
    VCMapObjeto *pPila = UnSoloControl(pCaja, "P_INSP_PILA", "", K::PilaDeFormularios, 440);
    Pagina(pPila, pArea->GetObjetoPadre());

    VCMapObjeto *pSplitter = UnSoloControl(pCaja, "P_INSP_CONTENEDORES", "Contenedores|Containers", K::Splitter);
    Pagina(pSplitter, pCajon->GetObjetoPadre());
    Pagina(pSplitter, pPila->GetObjetoPadre());
    return pSplitter->GetObjetoPadre();
}

static void CreaInspecciones(VCMuestrario &m)
{
    VCMapCaja *pCaja = m.pAplicacion;
    TablaDeInspecciones(m.pDatos);
    VCMapObjeto *pFormulario = Formulario(pCaja, "INSPECCIONES", "F_INSPECCION", "Inspección|Inspection");
    SetSiempreCuadroDeDialogoFormulario(pFormulario, true);
    Filas filas(pFormulario, 790, 530);
    filas.Campo(EMITipoControl::EdicionAlfabetica, "#NAME");
    // The tabs get 436 of height for pages of 400. pCita is kept in a variable because it is used
    // twice: as a tab and inside the containers page.
    VCMapObjeto *pPestanas = filas.Ancho(EMITipoControl::SeparadorDeFormularios, "", 436), *pCita = PaginaDeCita(pCaja);
    // The order of this list is the order in which the tabs are added.
    for (VCMapObjeto const *pPagina : {pCita, PaginaDePruebas(pCaja), PaginaDeContenedores(pCaja, pCita)})
        Pagina(pPestanas, pPagina);
    filas.AceptarYCancelar();

    VCMapObjeto *pRejilla = Rejilla(pCaja, "INSPECCIONES", "REJ_INSPECCIONES", "Inspecciones|Inspections");
    Estira(Columna(pRejilla, "#NAME", "Inspección|Inspection", 260));
    Columna(pRejilla, "#DIA", "Día|Day", 100);
    Columna(pRejilla, "#ESTADOS.NAME", "Estado|Status", 120);
    SetFormularioAltaRejilla(pRejilla, IdTotal(pFormulario));
    SetFormularioModificacionRejilla(pRejilla, IdTotal(pFormulario));
    m.Entrada("Formularios|Forms", "VER_INSPECCIONES", "Inspecciones: más controles|Inspections: more controls",
              {Busqueda(pCaja, "INSPECCIONES", "BUS_INSPECCIONES", "Inspecciones|Inspections", "ID"), pRejilla});
}

// For n = 1 this gives 7 May at 9:30, delivery on the 8th at 17:00, pressure 32, 82 degrees and
// the tank at 65; for n = 2, 14 May, 34, 74 and 30. The formulas suit just these few records: a
// third would take the tank to -5 and the urgency to 3, which has no radio button.
static VCValoresTaller RegistroDeInspeccion(int n)
{
    const QDate dia(2024, 5, 7 * n);
    return {{"NAME", n == 1 ? "Antes de la ITV" : "Antes de un viaje"}, {"ESTADOS", n == 1 ? "C" : "A"}, {"DIA", dia},
            {"HORA", QTime(8 + n, 30)}, {"ENTREGA", QDateTime(dia.addDays(1), QTime(17, 0))}, {"URGENCIA", n},
            {"PRESION", 30 + 2 * n}, {"GRADOS", 90 - 8 * n}, {"DEPOSITO", 100 - 35 * n}, {"LUCES", n == 1}};
}

static const VCMuestra muestraInspecciones("inspecciones", CreaInspecciones, {{"INSPECCIONES", 2, RegistroDeInspeccion}});
