/*
 * Holds the rules for the controls of a form: which properties a type of control shows, what can
 * be chosen for them, what else changes when one is set and how controls of older versions are
 * read. Most rules test the type against bit masks, and the table aVisibles joins those masks with
 * conditions on other properties. _MapinfoControl hands the static functions to the general object
 * code. The functions after it turn stored values into Qt ones and resolve the objects, form and
 * table that a control refers to. That table matters to many rules, and an extension of the form
 * can replace it.
 */
#include "control.h"
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/cadenaobjetos.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/forms/fichaextension.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/migracion.h"
#include "catalogue/reglas.h"
#include "catalogue/graphics/svg.h"
#include "model/values/vcenumlist.h"
#include <QIcon>

static constexpr EMITipoMapObjeto aeHijosControl[] = {
    EMITipoMapObjeto::Subcontrol, EMITipoMapObjeto::Subindexador
};

// Sets of types of control.
using EControl = EMITipoControl;
// The sets are quint64 masks in which the number of a type selects its bit, so they have room for
// the numbers 0 to 63. They are combined with | and &, and ~ takes the types that are not in a
// set.
static constexpr quint64 TiposConSubformularios
    = Mascara(EControl::SeparadorDeFormularios, EControl::CajaDeFormularios, EControl::PilaDeFormularios, EControl::Splitter);
static constexpr quint64 TiposLayout = Mascara(EControl::Dibujo, EControl::CajaDeGrupo, EControl::ObjetoDibujo, EControl::Layout);
// These two are taken out of most properties about looks and behaviour in aVisibles, such as
// visibility, background and context menu.
static constexpr quint64 TiposSinDibujo = Mascara(EControl::Layout, EControl::Espaciador);
static constexpr quint64 TiposSvg = Mascara(EControl::BotonSvg, EControl::InterruptorSvg, EControl::SwitchSvg, EControl::RelojIndicadorSvg);
static constexpr quint64 TiposBoton = Mascara(EControl::Boton, EControl::BotonSvg);
static constexpr quint64 TiposMarca = Mascara(EControl::BotonDeRadio, EControl::BotonDeCheck);
static constexpr quint64 TiposRotulo = Mascara(EControl::TextoEstatico, EControl::NombreDeCampo);
static constexpr quint64 TiposLista = Mascara(EControl::ComboBox, EControl::ListBox);
static constexpr quint64 TiposMando = Mascara(EControl::Deslizador, EControl::Dial, EControl::Rueda);
static constexpr quint64 TiposMedidor = Mascara(EControl::Manometro, EControl::Termometro);
static constexpr quint64 TiposCajaDeTexto = Mascara(EControl::CajaDeTexto, EControl::CajaDeTextoEnriquecido);
static constexpr quint64 TiposTiempo = Mascara(EControl::EdicionFechaHora, EControl::EdicionFecha, EControl::EdicionHora);
// For these types the pointer field in the content decides about several more properties, such as
// automatic completion and the view to choose from.
static constexpr quint64 TiposEnlazables = Mascara(EControl::EdicionAlfabetica, EControl::EdicionNumerica);    // also for pointer fields
static constexpr quint64 TiposDeUnaLinea = TiposEnlazables | TiposTiempo
    | Mascara(EControl::EdicionFormula, EControl::EdicionSendaDeFichero, EControl::EdicionSendaDeDirectorio, EControl::DataCatcherEdit);
static constexpr quint64 TiposQueEditan = (TiposDeUnaLinea & ~Mascara(EControl::EdicionNumerica)) | TiposCajaDeTexto | TiposMarca | TiposLista
    | TiposMando | Mascara(EControl::Calendario, EControl::ObjetoDibujo, EControl::InterruptorSvg, EControl::SwitchSvg);

// The rows for the objects follow one another, so row Objeto1 holds object 0, the next row holds
// object 1, and n - objetos.nPrimera turns a row number into an object number.
static constexpr VCCadenaObjetos objetos {FilaControl::Objeto1, NumeroObjetosControl};

static int Opciones(VCMapObjeto const *pControl)
{
    // Read as a bare number, because one row serves several types of control and no single
    // enumeration fits it. What a value means depends on the type, as TextosOpciones() shows.
    return ValorFila<signed char>(pControl, FilaControl::Opciones);
}

// --- Visible properties ------------------------------------------------------------------------------------------------

static bool EsTipo(VCMapObjeto const *pControl, quint64 nTipos)
{
    return EnMascara(int(GetTipoControl(pControl)), nTipos);
}

// The set is a template argument, not a parameter, so that ConComando with its set is a plain
// function that fits in VCVisibleControl::pCondicion. The property number isn't needed, but the
// signature has to match.
template <quint64 nComandos>
static bool ConComando(int, VCMapObjeto const *pControl)
{
    return EnMascara(int(GetComandoControl(pControl)), nComandos);
}

// These commands work on the record that a pointer field leads to, so they need a field as well as
// an object, a form or a locator. That is why they are in both sets below, while MoverseAHermano
// needs just the field.
static constexpr quint64 ComandosDeMaestro
    = Mascara(EMIComandosControl::AltaDeMaestro, EMIComandosControl::EdicionDeMaestro, EMIComandosControl::LocalizarMaestro);
static constexpr quint64 ComandosConCampo = ComandosDeMaestro | Mascara(EMIComandosControl::MoverseAHermano);
static constexpr quint64 ComandosConObjeto = ComandosDeMaestro
    | Mascara(EMIComandosControl::Accion, EMIComandosControl::Menu, EMIComandosControl::EjecutarProceso,
              EMIComandosControl::MostrarSubformularioModal, EMIComandosControl::MostrarSubformularioPopup);

// True if the content formula leads to a pointer field of the control's table. Without a table
// there is no such field, and the result is false.
static bool ConPuntero(int, VCMapObjeto const *pControl)
{
    return GetCampoPunteroContenidoControl(pControl);
}

static bool SinPuntero(int, VCMapObjeto const *pControl)
{
    return !GetCampoPunteroContenidoControl(pControl);
}

// Like ConPuntero(), but the pointer field must also have one of the given types. A field that
// points to a sibling passes ConPuntero() but fails ConEnlace<Maestro>.
template <quint64 nEnlaces>
static bool ConEnlace(int, VCMapObjeto const *pControl)
{
    VCMapObjeto const *pPuntero = GetCampoPunteroContenidoControl(pControl);
    return pPuntero && EnMascara(int(GetTipoCampoPuntero(pPuntero)), nEnlaces);
}
static constexpr quint64 Maestro = Mascara(EMITipoCampoPuntero::Maestro);
static constexpr quint64 MaestroOrEstatica = Mascara(EMITipoCampoPuntero::Maestro, EMITipoCampoPuntero::Estatica);

// Also true if there is no pointer field at all. It differs from SinPuntero() for the other
// pointer types: with a field that points to a sibling, SinEnlace() is true and SinPuntero() is
// false.
static bool SinEnlace(int n, VCMapObjeto const *pControl)
{
    return !ConEnlace<MaestroOrEstatica>(n, pControl);
}

static bool ConLayout(int, VCMapObjeto const *pControl)
{
    return GetTipoLayoutControl(pControl) != EMITipoLayout::Ninguno;
}

// Asks for the layout of the parent form, not of the control: width and height in a layout matter
// if something lays out this control. ConLayout() asks whether the control lays out others.
static bool EnFormularioConLayout(int, VCMapObjeto const *pControl)
{
    return GetTipoLayoutFormularioControl(pControl) != EMITipoLayout::Ninguno;
}

// Opens the object rows one after another. Row Objeto2 has number 1 in the chain and needs at
// least one identifier, Objeto3 needs two, and so on.
static bool ConObjetosAntes(int n, VCMapObjeto const *pControl)
{
    return objetos.NumeroIds(pControl) >= n - objetos.nPrimera;
}

static bool ConMenuContexto(int, VCMapObjeto const *pControl)
{
    return GetTipoMenuContextoControl(pControl) == EMITipoMenuContexto::Personalizado;
}

static bool ConMenuBoton(int, VCMapObjeto const *pControl)
{
    return GetTipoMenuBotonControl(pControl) != EMITipoMenuBotonControl::Ninguno;
}

// Declared here because the conditions and aVisibles come before the texts. A type has the
// Opciones property exactly if it has texts for it.
static VCTextosEnum const *TextosOpciones(EMITipoControl eTipo);
static bool ConOpciones(int, VCMapObjeto const *pControl)
{
    return TextosOpciones(GetTipoControl(pControl));
}

namespace {
// A property, or a range of properties.
struct VCTramo
{
    int nPrimero;
    int nUltimo;
    // Not explicit, so that an entry of aVisibles can name one property without braces. Both ends
    // of a range belong to it.
    constexpr VCTramo(int n) : nPrimero(n), nUltimo(n) {}
    constexpr VCTramo(int nDesde, int nHasta) : nPrimero(nDesde), nUltimo(nHasta) {}
};
// The types of control for which these properties are visible, always (nTipos) or under a condition (nTiposSi).
struct VCVisibleControl
{
    VCTramo filas;
    quint64 nTipos;
    quint64 nTiposSi = 0;
    // Called after the type was found in nTiposSi, so it may stay null as long as nTiposSi is 0.
    // An entry with types in nTiposSi needs a condition.
    bool (*pCondicion)(int nPropiedad, VCMapObjeto const *) = nullptr;
};
}
// The first entry whose range has the property decides, and a property without an entry is
// visible. An entry with 0 and no condition hides its property for all types, as for
// EstilosAvanzados. Sets written with ~ also take in types that are added later.
// SeleccionableConTab must stay the first entry, because EsSeleccionableTabControl() reads
// aVisibles[0].
static constexpr VCVisibleControl aVisibles[] = {
    {FilaControl::SeleccionableConTab, ~(TiposRotulo | TiposMedidor | TiposSinDibujo
        | Mascara(EControl::Dibujo, EControl::CajaDeGrupo, EControl::BarraDeProgreso, EControl::Reloj, EControl::ImagenSvg,
                  EControl::RelojIndicadorSvg))},
    {FilaControl::CondicionDeVisible, ~TiposSinDibujo},
    {FilaControl::CondicionDeActivo, ~(TiposMedidor | TiposSinDibujo
        | Mascara(EControl::Dibujo, EControl::BarraDeProgreso, EControl::Reloj, EControl::ImagenSvg))},
    {FilaControl::SoloLectura, TiposDeUnaLinea | TiposCajaDeTexto | Mascara(EControl::ObjetoDibujo)},
    {{FilaControl::Borde, FilaControl::TamanoDelBorde}, TiposRotulo | TiposTiempo
        | Mascara(EControl::Dibujo, EControl::Calendario, EControl::VistaDeDatos, EControl::CajaDeFormularios, EControl::Pelicula,
                  EControl::VisorHTML, EControl::ObjetoDibujo, EControl::PilaDeFormularios, EControl::Splitter, EControl::TreeWidget,
                  EControl::AreaDeScroll)},
    {FilaControl::FichaExtension, ~(TiposConSubformularios | TiposSinDibujo
        | Mascara(EControl::Dibujo, EControl::Boton, EControl::ImagenSvg, EControl::MenuArbolado, EControl::TreeWidget, EControl::AreaDeScroll)),
     Mascara(EControl::Boton), ConComando<ComandosConObjeto & ~Mascara(EMIComandosControl::Menu)>},
    {FilaControl::Contenido, ~(TiposConSubformularios | TiposSinDibujo
        | Mascara(EControl::Dibujo, EControl::NombreDeCampo, EControl::VistaDeDatos, EControl::ObjetoDibujo, EControl::ImagenSvg, EControl::BotonSvg,
                  EControl::MenuArbolado, EControl::TreeWidget, EControl::AreaDeScroll))},
    {FilaControl::Valor, Mascara(EControl::BotonDeRadio)},
    {FilaControl::ColorDeFondo, TiposRotulo | TiposMando
        | Mascara(EControl::Dibujo, EControl::CajaDeGrupo, EControl::Calendario, EControl::BarraDeProgreso, EControl::SeparadorDeFormularios,
                  EControl::Splitter)},
    {FilaControl::ColorDePrimerPlano, TiposRotulo | TiposMarca | TiposCajaDeTexto
        | Mascara(EControl::Dibujo, EControl::CajaDeGrupo, EControl::Calendario, EControl::BarraDeProgreso, EControl::SeparadorDeFormularios,
                  EControl::ListBox, EControl::CajaDeFormularios, EControl::ObjetoDibujo, EControl::PilaDeFormularios, EControl::MenuArbolado)},
    {FilaControl::ColorDeBase, TiposDeUnaLinea | TiposMarca | TiposLista | TiposCajaDeTexto
        | Mascara(EControl::Calendario, EControl::CajaDeFormularios, EControl::ObjetoDibujo, EControl::PilaDeFormularios, EControl::Reloj,
                  EControl::Manometro, EControl::MenuArbolado)},
    {FilaControl::ColorDeTexto, TiposDeUnaLinea | TiposLista | TiposCajaDeTexto
        | Mascara(EControl::Calendario, EControl::Reloj, EControl::MenuArbolado)},
    {FilaControl::ColorDeBoton, TiposMarca | TiposLista | TiposCajaDeTexto
        | Mascara(EControl::Boton, EControl::EdicionNumerica, EControl::Calendario, EControl::Deslizador, EControl::Dial,
                  EControl::SeparadorDeFormularios, EControl::CajaDeFormularios, EControl::PilaDeFormularios, EControl::MenuArbolado)},
    {FilaControl::ColorTextoDeBoton, TiposLista
        | Mascara(EControl::Boton, EControl::EdicionNumerica, EControl::Calendario, EControl::SeparadorDeFormularios, EControl::CajaDeFormularios,
                  EControl::PilaDeFormularios, EControl::MenuArbolado)},
    {FilaControl::FondoOpaco, ~TiposSinDibujo},
    {FilaControl::Fuente, TiposRotulo | TiposDeUnaLinea | TiposMarca | TiposLista | TiposCajaDeTexto
        | Mascara(EControl::CajaDeGrupo, EControl::Boton, EControl::Calendario, EControl::BarraDeProgreso, EControl::SeparadorDeFormularios,
                  EControl::CajaDeFormularios, EControl::PilaDeFormularios, EControl::MenuArbolado)},
    {{FilaControl::AlineamientoHorizontal, FilaControl::AlineamientoVertical}, TiposRotulo | TiposDeUnaLinea | TiposSinDibujo
        | Mascara(EControl::CajaDeGrupo, EControl::BarraDeProgreso), Mascara(EControl::Dibujo, EControl::ObjetoDibujo), ConLayout},
    {FilaControl::Multilineas, TiposRotulo},
    {FilaControl::Dibujo, Mascara(EControl::Dibujo, EControl::Calendario)},
    {FilaControl::AspectoDeDibujo, Mascara(EControl::Dibujo, EControl::Calendario, EControl::ObjetoDibujo)},
    {{FilaControl::TeclaAceleradora, FilaControl::CombinacionDeLaTeclaAceleradora}, TiposSvg | Mascara(EControl::Boton)},
    {FilaControl::Campo, Mascara(EControl::NombreDeCampo)},
    {FilaControl::CampoObjeto, Mascara(EControl::ObjetoDibujo)},
    {FilaControl::Orientacion, Mascara(EControl::BarraDeProgreso, EControl::Deslizador, EControl::Rueda)},
    {FilaControl::BarrasDeScroll, TiposCajaDeTexto | Mascara(EControl::AreaDeScroll)},
    {FilaControl::Plano, Mascara(EControl::CajaDeGrupo, EControl::Boton)},
    {FilaControl::TextoVisible, Mascara(EControl::BarraDeProgreso)},
    {FilaControl::Opciones, 0, MascaraTodos, ConOpciones},
    {FilaControl::EstilosAvanzados, 0},
    {FilaControl::Icono, TiposMarca | Mascara(EControl::Boton)},
    {FilaControl::TamanoDeIcono, TiposMarca | Mascara(EControl::Boton, EControl::SeparadorDeFormularios)},
    {{FilaControl::Minimo, FilaControl::Maximo}, TiposMando | TiposMedidor | Mascara(EControl::BarraDeProgreso, EControl::RelojIndicadorSvg)},
    {FilaControl::Contrasena, 0, Mascara(EControl::EdicionAlfabetica), SinPuntero},
    {FilaControl::Mascara, TiposTiempo, Mascara(EControl::EdicionAlfabetica), SinPuntero},
    {FilaControl::BotonPorDefecto, TiposBoton},
    {FilaControl::BarraDeHerramientas, Mascara(EControl::VisorHTML, EControl::CajaDeTextoEnriquecido)},
    {FilaControl::MenuContextoTexto, 0},
    {{FilaControl::EstilosDeTexto, FilaControl::NumeracionYVinetas}, Mascara(EControl::CajaDeTextoEnriquecido)},
    {FilaControl::Comando, TiposBoton},
    {FilaControl::CampoComando, 0, TiposBoton, ConComando<ComandosConCampo>},
    {FilaControl::EventoComando, 0, TiposBoton, ConComando<Mascara(EMIComandosControl::EjecutarManejadorDeEvento)>},
    {FilaControl::ObjetoComando, Mascara(EControl::ImagenSvg, EControl::MenuArbolado, EControl::AreaDeScroll), TiposBoton,
     ConComando<ComandosConObjeto>},
    {FilaControl::Objeto1, Mascara(EControl::VistaDeDatos)},
    {{FilaControl::Objeto2, FilaControl::Objeto10}, 0, Mascara(EControl::VistaDeDatos), ConObjetosAntes},
    {FilaControl::TipoDeLayout, TiposLayout},
    {{FilaControl::Espaciado, FilaControl::MargenInferior}, 0, TiposLayout, ConLayout},
    {FilaControl::TipoDeEspaciador, Mascara(EControl::Espaciador)},
    {{FilaControl::AnchoEnLayout, FilaControl::AltoEnLayout}, 0, ~Mascara(EControl::Espaciador), EnFormularioConLayout},
    {FilaControl::TipoDeMenuDeContexto, ~TiposSinDibujo},
    {FilaControl::MenuDeContexto, 0, MascaraTodos, ConMenuContexto},
    {FilaControl::TipoDeMenuDeBoton, TiposEnlazables | TiposTiempo | Mascara(EControl::DataCatcherEdit)},
    {FilaControl::MenuDeBoton, 0, MascaraTodos, ConMenuBoton},
    {{FilaControl::ValorNominal, FilaControl::ValorCritico}, TiposMedidor},
    {FilaControl::ValorIncremento, TiposMando, Mascara(EControl::EdicionNumerica), SinEnlace},
    {FilaControl::Autocompletar, Mascara(EControl::DataCatcherEdit), TiposEnlazables, ConEnlace<MaestroOrEstatica>},
    {FilaControl::FormatoLocal, Mascara(EControl::EdicionNumerica)},
    {FilaControl::TipoDeBotones, Mascara(EControl::EdicionNumerica, EControl::DataCatcherEdit), Mascara(EControl::EdicionAlfabetica), ConPuntero},
    {{FilaControl::Prefijo, FilaControl::NumeroDeDecimales}, Mascara(EControl::EdicionNumerica)},
    {FilaControl::VistaDeDatosDeLista, Mascara(EControl::DataCatcherEdit), TiposEnlazables, ConEnlace<Maestro>},
    {FilaControl::ModoDeValidarEnlazado, Mascara(EControl::DataCatcherEdit), TiposEnlazables, ConEnlace<MaestroOrEstatica>},
    {{FilaControl::TablaApuntada, FilaControl::ContenidoInicial}, Mascara(EControl::DataCatcherEdit)},
    {FilaControl::ModoDeCarga, Mascara(EControl::VistaDeDatos)},
};

static bool IsVisiblePropiedadControl(int n, VCMapObjeto *pControl)
{
    // Example: ValorIncremento of an EdicionNumerica. The type isn't in TiposMando, but it is in
    // nTiposSi, so SinEnlace() decides: the property shows for a plain number and is hidden if the
    // content points to a master or a static table.
    for (VCVisibleControl const &fila : aVisibles) {
        if (n >= fila.filas.nPrimero && n <= fila.filas.nUltimo)
            return EsTipo(pControl, fila.nTipos) || (EsTipo(pControl, fila.nTiposSi) && fila.pCondicion(n, pControl));
    }
    return true;
}

// --- Choices -----------------------------------------------------------------------------------------------------------

static constexpr char const *aszIniciosSemana[] = {
    QT_TRANSLATE_NOOP("MapControlIniciosSemana", "Inicio semana Lunes"),
    QT_TRANSLATE_NOOP("MapControlIniciosSemana", "Inicio semana Domingo")
};
// The position of a text is the stored value: 0 is Monday and 1 is Sunday.
static constexpr VCTextosEnum textosIniciosSemana("MapControlIniciosSemana", aszIniciosSemana);

// In the order of QTabWidget::TabPosition, North, South, West and East. GetPosicionTabsQtControl()
// casts the stored number, so the texts can't change places.
static constexpr char const *aszPosicionesTabs[] = {
    QT_TRANSLATE_NOOP("MapControlPosicionesTabs", "Arriba"), QT_TRANSLATE_NOOP("MapControlPosicionesTabs", "Abajo"),
    QT_TRANSLATE_NOOP("MapControlPosicionesTabs", "Izquierda"), QT_TRANSLATE_NOOP("MapControlPosicionesTabs", "Derecha")
};
static constexpr VCTextosEnum textosPosicionesTabs("MapControlPosicionesTabs", aszPosicionesTabs);

static constexpr char const *aszOpcionesVisorHtml[] = {
    QT_TRANSLATE_NOOP("MapControlOpcionesVisorHtml", "Contenido=Url"),
    QT_TRANSLATE_NOOP("MapControlOpcionesVisorHtml", "Contenido=Texto Html")
};
static constexpr VCTextosEnum textosOpcionesVisorHtml("MapControlOpcionesVisorHtml", aszOpcionesVisorHtml);

// EsCalendarioOpcionEditFechaControl() compares with 1, the position of the second text.
static constexpr char const *aszOpcionesEditFecha[] = {
    QT_TRANSLATE_NOOP("MapControlOpcionesEditFecha", "Sin calendario"),
    QT_TRANSLATE_NOOP("MapControlOpcionesEditFecha", "Con calendario")
};
static constexpr VCTextosEnum textosOpcionesEditFecha("MapControlOpcionesEditFecha", aszOpcionesEditFecha);

// GetOrientacionSplitterQtControl() relies on this order: 0 is horizontal and another value is
// vertical.
static constexpr char const *aszOpcionesSplitter[] = {
    QT_TRANSLATE_NOOP("MapControlOpcionesSplitter", "Horizontal"),
    QT_TRANSLATE_NOOP("MapControlOpcionesSplitter", "Vertical")
};
static constexpr VCTextosEnum textosOpcionesSplitter("MapControlOpcionesSplitter", aszOpcionesSplitter);

// Decides both whether Opciones is visible, through ConOpciones(), and what
// GetItemsPropiedadControl() lists for it. A new case here therefore turns the property on for
// that type. EdicionHora has none, since a time has no calendar to open.
static VCTextosEnum const *TextosOpciones(EMITipoControl eTipo)
{
    switch (eTipo) {
    case EMITipoControl::Calendario: return &textosIniciosSemana;
    case EMITipoControl::SeparadorDeFormularios: return &textosPosicionesTabs;
    case EMITipoControl::VisorHTML: return &textosOpcionesVisorHtml;
    case EMITipoControl::EdicionFechaHora:
    case EMITipoControl::EdicionFecha: return &textosOpcionesEditFecha;
    case EMITipoControl::Splitter: return &textosOpcionesSplitter;
    default: return nullptr;
    }
}

// Lists the pointer fields that a button's command can use.
static void GetItemsCampoComando(VCMapObjeto const *pControl, VCEnumList &lista)
{
    // Takes the pointer types of the range apart from none and static table, since a static table
    // has no records to create, edit or locate. A pointer type beyond the range isn't listed until
    // the range is extended.
    static constexpr quint64 EnlacesMaestro
        = MascaraRango(0, 8) & ~Mascara(EMITipoCampoPuntero::Ninguno, EMITipoCampoPuntero::Estatica);
    quint64 nEnlaces = 0;
    switch (GetComandoControl(pControl)) {
    case EMIComandosControl::AltaDeMaestro:
    case EMIComandosControl::EdicionDeMaestro:
    case EMIComandosControl::LocalizarMaestro: nEnlaces = EnlacesMaestro; break;
    case EMIComandosControl::MoverseAHermano: nEnlaces = Mascara(EMITipoCampoPuntero::Hermano); break;
    // Other commands use no field, so the list stays as it was.
    default: return;
    }
    // The lambda copies nEnlaces and keeps the fields whose pointer type is in the set. For
    // MoverseAHermano that leaves the pointers to a sibling.
    AddItemsHijos(GetMapTablaDelControl(pControl), EMITipoMapObjeto::Campo, lista, false,
                  [=](VCMapObjeto const *pCampo) { return EnMascara(int(GetTipoCampoPuntero(pCampo)), nEnlaces); });
}

// Lists what the ObjetoComando row can refer to. For an SVG image, a tree menu and a scroll area
// the type of the control decides; for the rest, the buttons, the command does. The objects are
// first collected in elegibles and then added together with their kind, because the row can hold
// several kinds.
static void GetItemsObjetoComando(VCMapObjeto const *pControl, VCEnumList &lista)
{
    VCMapCaja const *pCaja = pControl->GetCaja();
    if (!pCaja)
        return;
    QList<VCMapObjeto const *> elegibles;
    VCIdentificadorRef tabla;
    GetIDTablaDelControl(pControl, tabla);
    // Objects without an origin can be started from anywhere. Those that start from a record are
    // added just for the control's own table, so a control without a table gets the first group
    // alone.
    const auto sinOrigenOrDeLaTabla = [&](EMITipoMapObjeto eTipo) {
        pCaja->GetAllObjetosSegunOrigen(eTipo, EMIOrigenDeDatos::Ninguno, VCIdentificadorRef(), elegibles);
        if (!tabla.IsEmpty())
            pCaja->GetAllObjetosSegunOrigen(eTipo, EMIOrigenDeDatos::Ficha, tabla, elegibles);
    };
    if (GetTipoControl(pControl) == EMITipoControl::ImagenSvg) {
        pCaja->GetAllObjetos(EMITipoMapObjeto::Svg, elegibles);
    } else if (GetTipoControl(pControl) == EMITipoControl::MenuArbolado) {
        pCaja->GetAllObjetos(EMITipoMapObjeto::Menu, elegibles);
    } else if (GetTipoControl(pControl) == EMITipoControl::AreaDeScroll) {
        pCaja->GetAllObjetos(EMITipoMapObjeto::Formulario, tabla, elegibles);
    } else {
        VCMapObjeto const *pCampo = GetMapCampoComandoControl(pControl);
        switch (GetComandoControl(pControl)) {
        // The form has to work on the table that the command's field points to, not on the
        // control's table. Until a field is chosen, nothing is listed.
        case EMIComandosControl::AltaDeMaestro:
        case EMIComandosControl::EdicionDeMaestro:
            if (pCampo)
                pCaja->GetAllObjetosSegunOrigen(EMITipoMapObjeto::Formulario, EMIOrigenDeDatos::Ficha,
                                                GetIDTablaEnlazada(pCampo), elegibles);
            break;
        // A locator is picked by its destination: it has to end at a record of the table the field
        // points to, wherever it starts.
        case EMIComandosControl::LocalizarMaestro:
            if (pCampo)
                pCaja->GetAllObjetosSegunDestino(EMITipoMapObjeto::Localizador, EMIOrigenDeDatos::Ficha,
                                                 GetIDTablaEnlazada(pCampo), elegibles);
            break;
        case EMIComandosControl::Accion: pCaja->GetAllObjetos(EMITipoMapObjeto::Action, elegibles); break;
        case EMIComandosControl::Menu: pCaja->GetAllObjetos(EMITipoMapObjeto::Menu, elegibles); break;
        case EMIComandosControl::EjecutarProceso: sinOrigenOrDeLaTabla(EMITipoMapObjeto::Proceso); break;
        case EMIComandosControl::MostrarSubformularioModal:
        case EMIComandosControl::MostrarSubformularioPopup: sinOrigenOrDeLaTabla(EMITipoMapObjeto::Formulario); break;
        default: break;
        }
    }
    AddItemsIdTotal(elegibles, lista);
}

// Lists the choices for the control's first object: objects that work on the control's record, or without a record. For a
// control that is drawn with images, lists the sets of images.
static void GetItemsPrimerObjeto(VCMapObjeto const *pControl, VCEnumList &lista)
{
    VCMapCaja const *pCaja = pControl->GetCaja();
    if (pCaja && EsSvgExtControl(pControl)) {
        pCaja->GetAllObjetosIdTotal(EMITipoMapObjeto::Svgcontrol, lista, false);
    } else if (pCaja && pControl->GetObjetoPadre()) {
        VCIdentificadorRef tabla;
        GetIDTablaDelControl(pControl, tabla);
        // An extension counts as a record even if its table is unknown. For example, a control
        // without an extension in a form without a table gets the objects that need no origin, and
        // a control in a form for a table gets those that start from a record of that table.
        const bool bFicha = GetMapFichaExtensionControl(pControl) || !tabla.IsEmpty();
        pCaja->GetAllObjetosDisparablesSegunOrigen(bFicha ? EMIOrigenDeDatos::Ficha : EMIOrigenDeDatos::Ninguno, tabla,
                                                   lista, false);
    }
}

// Lists the views in which the user can choose a record for the control.
static void GetItemsVistaDeDatosDeLista(VCMapObjeto const *pControl, VCEnumList &lista)
{
    VCIdentificadorRef tabla;
    // A DataCatcherEdit names its table in a property of its own. Other controls take it from the
    // pointer field in their content, and the 0 stands for the property number, which ConEnlace()
    // ignores.
    if (GetTipoControl(pControl) == EMITipoControl::DataCatcherEdit)
        tabla = GetTablaApuntadaControl(pControl);
    else if (ConEnlace<Maestro>(0, pControl))
        tabla = GetIDTablaEnlazada(GetCampoPunteroContenidoControl(pControl));
    // With no table found, the caja isn't asked and the list stays as it was.
    if (VCMapCaja const *pCaja = tabla.IsEmpty() ? nullptr : pControl->GetCaja())
        pCaja->GetAllObjetosAparcablesSegunOrigen(EMIOrigenDeDatos::Lista, tabla, lista, true);
}

static void GetItemsPropiedadControl(int n, VCMapObjeto *pControl, VCEnumList &lista)
{
    using F = FilaControl;
    VCMapObjeto const *pFormulario = pControl->GetObjetoPadre();
    const EMITipoControl eTipo = GetTipoControl(pControl);
    switch (n) {
    case F::Tipo:
        // Pelicula is left out, so it can't be chosen for a control, though the type still exists.
        // The number i goes in with the text, so sorting doesn't lose which type an entry means.
        for (int i = 0; i < NumeroTiposControl; i++) {
            if (EMITipoControl(i) != EMITipoControl::Pelicula)
                lista.addItem(GetDescripcionTipoControl(EMITipoControl(i)), i);
        }
        lista.Sort();
        break;
    case F::FichaExtension:
        if (pFormulario) {
            // This entry lets the user go back to no extension, so that the control works on the
            // form's own table again.
            lista.addItemNinguna(QString());
            AddItemsHijos(pFormulario, EMITipoMapObjeto::FichaExtension, lista, false);
        }
        break;
    case F::Dibujo: case F::Icono:
        AddItemsObjetosCaja(pControl, EMITipoMapObjeto::Dibujo, lista);
        break;
    case F::Opciones:
        if (VCTextosEnum const *pTextos = TextosOpciones(eTipo))
            pTextos->AddItems(lista);
        break;
    case F::BarraDeHerramientas:
        // A VisorHTML gets just the choices 0 and 2 of the toolbar texts. For a
        // CajaDeTextoEnriquecido, which shows this property too, nothing is added here.
        if (eTipo == EMITipoControl::VisorHTML)
            _apszMOControlBarrasHerramientas.AddItems(lista, {0, 2});
        break;
    case F::CampoComando:
        GetItemsCampoComando(pControl, lista);
        break;
    case F::EventoComando:
        // The handlers belong to the parent form, so the control can refer to those of its own
        // form and no others.
        if (GetComandoControl(pControl) == EMIComandosControl::EjecutarManejadorDeEvento)
            AddItemsHijos(pFormulario, EMITipoMapObjeto::EventoSlot, lista, false);
        break;
    case F::ObjetoComando:
        GetItemsObjetoComando(pControl, lista);
        break;
    case F::Objeto1:
        GetItemsPrimerObjeto(pControl, lista);
        break;
    case F::TipoDeLayout:
        if (eTipo == EMITipoControl::Layout)                       // a Layout control always has a layout
            _apszMOTiposLayout.AddItems(lista, {1, 2, 3});
        break;
    case F::MenuDeContexto: case F::MenuDeBoton:
        AddItemsObjetosCaja(pControl, EMITipoMapObjeto::Menu, lista, {}, false);
        break;
    case F::VistaDeDatosDeLista:
        GetItemsVistaDeDatosDeLista(pControl, lista);
        break;
    case F::TablaApuntada:
        AddItemsObjetosCaja(pControl, EMITipoMapObjeto::Tabla, lista, {}, false);
        break;
    case F::CampoVisible:
        // The fields come from the table chosen in TablaApuntada, not from the control's table.
        AddItemsHijos(GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetTablaApuntadaControl(pControl)),
                      EMITipoMapObjeto::Campo, lista, false);
        break;
    default:
        // Objects after the first are left to the chain. The comparison is > because Objeto1 has a
        // case of its own above; without the upper limit, rows behind the chain would be taken for
        // objects.
        if (n > objetos.nPrimera && n < objetos.nPrimera + objetos.nObjetos)
            objetos.GetItems(pControl, n - objetos.nPrimera, lista);
    }
}

// --- Other rules -------------------------------------------------------------------------------------------------------

// Returns true if a button's object can be kept when its command has changed.
static bool SirveParaComando(EMIComandosControl eComando, EMITipoMapObjeto eTipo)
{
    // Example: going from AltaDeMaestro to EdicionDeMaestro keeps the form, while going from there
    // to LocalizarMaestro doesn't, because a locator is needed.
    switch (eComando) {
    case EMIComandosControl::AltaDeMaestro:
    case EMIComandosControl::EdicionDeMaestro:
    case EMIComandosControl::MostrarSubformularioModal:
    case EMIComandosControl::MostrarSubformularioPopup: return eTipo == EMITipoMapObjeto::Formulario;
    case EMIComandosControl::LocalizarMaestro: return eTipo == EMITipoMapObjeto::Localizador;
    case EMIComandosControl::Accion: return eTipo == EMITipoMapObjeto::Action;
    case EMIComandosControl::Menu: return eTipo == EMITipoMapObjeto::Menu;
    case EMIComandosControl::EjecutarProceso: return eTipo == EMITipoMapObjeto::Proceso;
    case EMIComandosControl::EjecutarManejadorDeEvento: return eTipo == EMITipoMapObjeto::EventoSlot;
    // These commands don't take their target from ObjetoComando, as ComandosConObjeto shows, so
    // what the row holds does no harm and stays.
    case EMIComandosControl::MoverseAHermano:
    case EMIComandosControl::AltaEnTablaDeExtension:
    case EMIComandosControl::AltaControladaEnTablaDeExtension: return true;
    default: return false;
    }
}

static void PostSetTipoControl(VCMapObjeto *pControl)
{
    static const VCColor caraReloj(QColor(48, 88, 80)), caraManometro(QColor(96, 96, 96));
    const EMITipoControl eTipo = GetTipoControl(pControl);
    // The two face colours also serve as a mark of the former type. If a clock becomes a list, its
    // colour is found here and goes back to the palette's base. If the user had made the clock
    // red, the list stays red. A change to clock or gauge replaces the colour in each case.
    const bool bCara = GetColorBaseControl(pControl) == caraReloj || GetColorBaseControl(pControl) == caraManometro;
    if (eTipo == EMITipoControl::Reloj || eTipo == EMITipoControl::Manometro)
        SetColorBaseControl(pControl, eTipo == EMITipoControl::Reloj ? caraReloj : caraManometro);
    else if (bCara)                                // the control was a clock or gauge before
        SetColorBaseControl(pControl, VCColor(QPalette::Base));
    if (eTipo == EMITipoControl::ObjetoDibujo && GetRectControl(pControl).isEmpty()) {             // a new control
        SetColorBackgroundControl(pControl, VCColor(QPalette::Base));
        SetFondoOpacoControl(pControl, true);
    }
    // Deletes the children that the new type can't have. A tab control that becomes a button loses
    // its Subcontrol children, and they don't come back if the type is set back. The colours and
    // the type must be read before this without relying on children.
    for (int i = 0; i < VCMapObjeto::GetNumeroTiposSubObjetos(EMITipoMapObjeto::Control); i++) {
        const EMITipoMapObjeto eHijo = VCMapObjeto::GetTipoSubObjeto(EMITipoMapObjeto::Control, i);
        if (pControl->HaySublista(eHijo) && !pControl->IsEnableAltaTipoSubObjeto(eHijo))
            pControl->DeleteAllObjetos(eHijo);
    }
}

static void PostSetPropiedadControl(int n, VCMapObjeto *pControl)
{
    switch (n) {
    case FilaControl::Tipo:
        PostSetTipoControl(pControl);
        break;
    case FilaControl::Comando: {
        // Limited to buttons, because ObjetoComando also holds the drawing of an ImagenSvg or the
        // menu of a MenuArbolado, which have no command to agree with.
        VCMapObjeto const *pObjeto = EsTipo(pControl, TiposBoton) ? GetMapObjetoComandoControl(pControl) : nullptr;
        // An identifier whose object can't be found is kept, since its kind can't be compared
        // through pObjeto.
        if (pObjeto && !SirveParaComando(GetComandoControl(pControl), pObjeto->GetTipo()))
            SetIdObjetoComandoControl(pControl, VCIdentificadorTotal());
        break;
    }
    case FilaControl::TipoDeMenuDeContexto:
        // Drops the menu as soon as its row is hidden, so the control doesn't keep a reference
        // that the user can't see. The same is done for the button menu below.
        if (!ConMenuContexto(n, pControl))
            SetMenuContextoControl(pControl, VCIdentificadorRef());
        break;
    case FilaControl::TipoDeMenuDeBoton:
        if (!ConMenuBoton(n, pControl))
            SetMenuBotonControl(pControl, VCIdentificadorRef());
        break;
    // Clearing an object also clears the next one, whose setter does the same.
    default:
        // The last row of the chain is left out because no object follows it. The visibility test
        // is the one the user sees, so an object is dropped when its row disappears, not whenever
        // the one before it changes.
        if (n >= objetos.nPrimera && n < objetos.nPrimera + objetos.nObjetos - 1) {
            const int nSiguiente = n - objetos.nPrimera + 1;
            if (!objetos.GetId(pControl, nSiguiente).IsEmpty() && !IsVisiblePropiedadControl(n + 1, pControl))
                objetos.SetId(pControl, nSiguiente, VCIdentificadorTotal());
        }
    }
}

// Tells which table the formula or field in a property refers to. Take a form for table A and a
// control whose extension leads to table B: the condition for being visible refers to A, the
// content to B, and CampoVisible to the table in TablaApuntada. For a property without a case,
// tabla keeps its value.
static void GetTablaPropiedadControl(int n, VCMapObjeto *pControl, VCIdentificadorRef &tabla)
{
    using F = FilaControl;
    switch (n) {
    case F::CondicionDeVisible: case F::CondicionDeActivo: case F::SoloLectura: case F::Prefijo: case F::Sufijo:
    case F::NumeroDeDecimales:
        // The form's table is used even if the control has an extension.
        if (VCMapObjeto const *pFormulario = pControl->GetObjetoPadre())
            tabla = GetIDTablaAsociada(pFormulario);
        break;
    // These follow the extension if there is one, since they name data that the control shows or
    // works on.
    case F::Contenido: case F::Campo: case F::CampoObjeto: case F::CampoComando: case F::ContenidoInicial:
        GetIDTablaDelControl(pControl, tabla);
        break;
    case F::CampoVisible: case F::AsignarAContenido:
        tabla = GetTablaApuntadaControl(pControl);
        break;
    }
}

// Finds the object a property refers to. The first three rows hold an identifier that is resolved
// within the form or table, so they need their own functions; the rest is resolved from the
// identifier in the row.
static VCMapObjeto *GetObjetoPropiedadControl(int n, VCMapObjeto const *pControl)
{
    switch (n) {
    case FilaControl::FichaExtension: return GetMapFichaExtensionControl(pControl);
    // The field is looked up just if the command uses one. The row can still hold the field of an
    // earlier command, which isn't a reference any more.
    case FilaControl::CampoComando: return ConComando<ComandosConCampo>(n, pControl) ? GetMapCampoComandoControl(pControl) : nullptr;
    case FilaControl::EventoComando: return GetMapEventoComandoControl(pControl);
    default: return GetObjetoPropiedadIdentificador(n, pControl);
    }
}

// Also decides what PostSetTipoControl() deletes, so narrowing a condition here makes a later
// change of type remove children.
static bool IsEnableAltaTipoSubObjetoControl(VCMapObjeto const *pControl, EMITipoMapObjeto eHijo)
{
    if (eHijo == EMITipoMapObjeto::Subcontrol)
        return ContieneSubformulariosControl(pControl);
    // Subindexers need a master to search in: a DataCatcherEdit has its table, and an alphabetic
    // or numeric control needs content that points to a master.
    if (eHijo == EMITipoMapObjeto::Subindexador)
        return GetTipoControl(pControl) == EControl::DataCatcherEdit || (EsTipo(pControl, TiposEnlazables) && ConEnlace<Maestro>(0, pControl));
    return true;
}

// Lists the rows of a version as ranges of the present row numbers, in the order they were stored,
// with the old type where it has changed. The template argument is their count: 12 + 27 + 2 + 32 =
// 73 here. Row 12 is missing, and rows 40 and 41 were whole numbers.
static constexpr VCLayoutAntiguo<73> layoutControl0(aFilasControl,
                                             {{0, 11}, {13, 39}, {40, 41, EMITipoDeDato::Entero32}, {42, 73}});
static constexpr VCLayoutAntiguo<81> layoutControl1(aFilasControl, {{0, 11}, {13, 81}});
static constexpr VCLayoutAntiguo<88> layoutControl2(aFilasControl,
                                             {{0, 11}, {13, 81}, {82, 82, EMITipoDeDato::Logico}, {83, 88}});
// Row 12 exists from here on, but was stored last, after row 88. The next layout has it in its
// place: both count 89 rows.
static constexpr VCLayoutAntiguo<89> layoutControl3(aFilasControl,
                                             {{0, 11}, {13, 81}, {82, 82, EMITipoDeDato::Logico}, {83, 88}, {12, 12}});
static constexpr VCLayoutAntiguo<89> layoutControl4(aFilasControl, {{0, 81}, {82, 82, EMITipoDeDato::Logico}, {83, 88}});
static constexpr VCLayoutAntiguo<93> layoutControl5(aFilasControl, {{0, 92}});
// Entry n describes version n, so there are six entries for nVersion 6 in _MapinfoControl. A
// change in the order or type of the rows needs another entry here and a higher nVersion, or
// stored controls would be read with the wrong rows.
static constexpr VCLayout aLayoutsControl[] = {layoutControl0, layoutControl1, layoutControl2, layoutControl3, layoutControl4, layoutControl5};

static bool Do_MigracionControl(VCMapObjeto const *pControl, unsigned short nVersion, QList<void *> &antiguos,
                                QList<void *> &nuevos)
{
    // Takes care of what the layouts can express. What follows is for values that depend on other
    // values or change their type, and it needs the rows to be there already.
    if (!MigraFilas(aLayoutsControl, pControl, nVersion, antiguos, nuevos))
        return false;
    if (nVersion == 0) {                           // no row 12 yet: later rows had a number one lower
        // Position 0 holds the type of control. For a text box or an ObjetoDibujo the old logical
        // value at 45 tells if it has a menu: false gives Ninguno and true gives PorDefecto. Other
        // types get PorDefecto whatever that value was.
        const bool bTextos = EnMascara(ValorMigracion<signed char>(antiguos, 0), TiposCajaDeTexto | Mascara(EControl::ObjetoDibujo));
        const bool bMenu = !bTextos || ValorMigracion<bool>(antiguos, 45);
        ValorMigracion<signed char>(nuevos, 73)
            = int(bMenu ? EMITipoMenuContexto::PorDefecto : EMITipoMenuContexto::Ninguno);
        ValorMigracion<bool>(nuevos, 80) = true;
        // These are old positions. In layout 0 the ranges 0 to 11 and 13 to 39 take the first 39
        // places, so the two whole numbers are at 39 and 40. They are assigned one by one because
        // an int and a double differ in size and form.
        for (int nFila : {39, 40})
            ValorMigracion<double>(nuevos, nFila) = ValorMigracion<int>(antiguos, nFila);
    }
    return true;
}

// The functions named here are static and are reached through these pointers.
// IsVisiblePropiedadControl() and IsEnableAltaTipoSubObjetoControl() are also used when a property
// has been set, so showing a property and cleaning up after it follow the same rules.
const VCMapinfo _MapinfoControl = {
    .eTipo = EMITipoMapObjeto::Control,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Control"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Controles"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "CONTROL"),
    .szClave = "mo_generico",
    .nMagic = 0x17C0,
    .nVersion = 6,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosControl,
    .nHijos = int(std::size(aeHijosControl)),
    .aPropiedades = aFilasControl,
    .nPropiedades = int(std::size(aFilasControl)),
    .anPosiciones = anPosicionesControl.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadControl,
    .PostSetPropiedad = PostSetPropiedadControl,
    .GetTablaPropiedad = GetTablaPropiedadControl,
    .GetItemsPropiedad = GetItemsPropiedadControl,
    .IsEnableAltaTipoSubObjeto = IsEnableAltaTipoSubObjetoControl,
    .GetInfoVersion_Migracion = GetInfoVersion<aLayoutsControl>,
    .Do_Migracion = Do_MigracionControl,
    .GetObjetoPropiedad = GetObjetoPropiedadControl,
};

// --- Types of control --------------------------------------------------------------------------------------------------

int GetFlagsTipoControl(EMITipoControl eTipo)
{
    // Each flag comes from its own set of types. EdicionFecha gives EditaCampoOrVariable, Splitter
    // gives ContieneSubformularios, and Boton gives 0. The tests below go through these flags, so
    // a new type has to be entered in the sets.
    return (EnMascara(int(eTipo), TiposQueEditan) ? EditaCampoOrVariable : 0)
        | (EnMascara(int(eTipo), TiposConSubformularios) ? ContieneSubformularios : 0);
}

int GetFlagsTipoControl(VCMapObjeto const *pControl) { return GetFlagsTipoControl(GetTipoControl(pControl)); }

bool PuedeEditarCampoOrVariableControl(EMITipoControl eTipo)
{
    return GetFlagsTipoControl(eTipo) & EditaCampoOrVariable;
}

bool PuedeEditarCampoOrVariableControl(VCMapObjeto const *pControl)
{
    return PuedeEditarCampoOrVariableControl(GetTipoControl(pControl));
}

bool ContieneSubformulariosControl(EMITipoControl eTipo) { return GetFlagsTipoControl(eTipo) & ContieneSubformularios; }

bool ContieneSubformulariosControl(VCMapObjeto const *pControl)
{
    return ContieneSubformulariosControl(GetTipoControl(pControl));
}

bool EsTipoContenedorFormulariosControl(EMITipoControl eTipo) { return ContieneSubformulariosControl(eTipo); }
bool EsTipoContenedorFormulariosControl(VCMapObjeto const *pControl) { return ContieneSubformulariosControl(pControl); }
// True if the type can have a layout, even if none is set. ConLayout() tells whether one is set.
bool EsLayoutControl(VCMapObjeto const *pControl) { return EsTipo(pControl, TiposLayout); }
// ImagenSvg isn't one of these types: it takes its drawing from ObjetoComando, while these take a
// set of images from the first object of the chain. That leaves ObjetoComando of a BotonSvg free
// for its command.
bool EsSvgExtControl(VCMapObjeto const *pControl) { return EsTipo(pControl, TiposSvg); }

// --- Properties converted for widgets ----------------------------------------------------------------------------------

int GetQtBordeControl(VCMapObjeto const *pControl, QFrame::Shape &eForma, QFrame::Shadow &eSombra)
{
    // The stored number is the index: 0 is no frame, and then three shapes follow with three
    // shadows each. Number 5 is Panel with Sunken, that is 1 + 3 * 1 + 1.
    static constexpr struct { QFrame::Shape eForma; QFrame::Shadow eSombra; } aBordes[] = {
        {QFrame::NoFrame, QFrame::Plain},
        {QFrame::Box, QFrame::Plain}, {QFrame::Box, QFrame::Sunken}, {QFrame::Box, QFrame::Raised},
        {QFrame::Panel, QFrame::Plain}, {QFrame::Panel, QFrame::Sunken}, {QFrame::Panel, QFrame::Raised},
        {QFrame::StyledPanel, QFrame::Plain}, {QFrame::StyledPanel, QFrame::Sunken}, {QFrame::StyledPanel, QFrame::Raised}
    };
    const int nBorde = GetBordeControl(pControl);
    // For a number outside the table eForma and eSombra aren't written, so the caller should give
    // them a value first. The width is returned in either case.
    if (nBorde >= 0 && nBorde < int(std::size(aBordes))) {
        eForma = aBordes[nBorde].eForma;
        eSombra = aBordes[nBorde].eSombra;
    }
    return GetBordeSizeControl(pControl);
}

Qt::Alignment GetAlineamientoQtControl(VCMapObjeto const *pControl)
{
    return AlineacionGenericToQt(GetAlineamientoHorizontalControl(pControl), GetAlineamientoVerticalControl(pControl));
}

Qt::Orientation GetOrientacionQtControl(VCMapObjeto const *pControl)
{
    return OrientacionGenericToQt(GetOrientacionControl(pControl));
}

Qt::ScrollBarPolicy GetBarrasScrollQtControl(VCMapObjeto const *pControl)
{
    // The numbers 0 to 2 are those of Qt::ScrollBarPolicy: as needed, always off and always on.
    // Another number counts as 0.
    const int nBarras = GetBarrasScrollControl(pControl);
    return nBarras >= 0 && nBarras <= 2 ? Qt::ScrollBarPolicy(nBarras) : Qt::ScrollBarAsNeeded;
}

bool EsSeleccionableTabControl(VCMapObjeto const *pControl)
{
    // The stored value alone isn't enough, because it stays when the type changes. A label that
    // was once an edit control may still hold true, but its type isn't in the first entry of
    // aVisibles, so the result is false.
    return ValorFila<bool>(pControl, FilaControl::SeleccionableConTab) && EsTipo(pControl, aVisibles[0].nTipos);
}

VCFormula const &GetFormulaContenidoControl(VCMapObjeto const *pControl)
{
    // An ObjetoDibujo shows CampoObjeto in place of Contenido, so its formula is in the other row.
    return GetTipoControl(pControl) == EMITipoControl::ObjetoDibujo ? GetCampoObjetoControl(pControl)
        : GetContenidoControl(pControl);
}

bool TieneFormulaPrefijoControl(VCMapObjeto const *pControl) { return !GetPrefijoControl(pControl).IsEmpty(); }
bool TieneFormulaSufijoControl(VCMapObjeto const *pControl) { return !GetSufijoControl(pControl).IsEmpty(); }
bool TieneFormulaDecimalesControl(VCMapObjeto const *pControl) { return !GetDecimalesControl(pControl).IsEmpty(); }

bool TieneFormulaResultTablaApuntadaControl(VCMapObjeto const *pControl)
{
    return !GetFormulaResultTablaApuntadaControl(pControl).IsEmpty();
}

bool TieneFormulaContenidoInicialControl(VCMapObjeto const *pControl)
{
    return !GetContenidoInicialControl(pControl).IsEmpty();
}

// This getter and the next five read the same row and don't check the type, so the caller has to
// know it. The value 1 means Sunday for a calendar, tabs below for a tab control and HTML text for
// a VisorHTML.
int GetInicioSemanaControl(VCMapObjeto const *pControl) { return Opciones(pControl); }
int GetPosicionTabsControl(VCMapObjeto const *pControl) { return Opciones(pControl); }
int GetOpcionEditFechaControl(VCMapObjeto const *pControl) { return Opciones(pControl); }
bool EsCalendarioOpcionEditFechaControl(VCMapObjeto const *pControl) { return Opciones(pControl) == 1; }
int GetOrientacionSplitterControl(VCMapObjeto const *pControl) { return Opciones(pControl); }
int GetTipoContenidoVisorHtmlControl(VCMapObjeto const *pControl) { return Opciones(pControl); }

QTabWidget::TabPosition GetPosicionTabsQtControl(VCMapObjeto const *pControl)
{
    const int nPosicion = Opciones(pControl);
    // The numbers 1 to 3 match South, West and East. The value 0 and numbers out of range give
    // North, so a wrong number isn't cast.
    return nPosicion >= 1 && nPosicion <= 3 ? QTabWidget::TabPosition(nPosicion) : QTabWidget::North;
}

Qt::Orientation GetOrientacionSplitterQtControl(VCMapObjeto const *pControl)
{
    return Opciones(pControl) ? Qt::Vertical : Qt::Horizontal;
}

// --- Objects that a control refers to ----------------------------------------------------------------------------------

VCIdentificadorTotal const &GetIdObjetoControl(VCMapObjeto const *pControl, int n)
{
    // Here n counts from 0: object 0 is in row Objeto1.
    return objetos.GetId(pControl, n);
}

bool SetIdObjetoControl(VCMapObjeto *pControl, int n, VCIdentificadorTotal const &id)
{
    return objetos.SetId(pControl, n, id);
}

void GetIdObjetosControl(VCMapObjeto const *pControl, QList<VCIdentificadorTotal> &ids)
{
    objetos.GetIds(pControl, ids);
}

void SetIdObjetosControl(VCMapObjeto *pControl, QList<VCIdentificadorTotal> const &ids)
{
    objetos.SetIds(pControl, ids);
}

VCMapObjeto *GetMapObjetoPVCFinalControl(VCMapObjeto const *pControl) { return objetos.GetMapObjetoFinal(pControl); }
// A control drawn with images keeps its set of images as the first object of the chain, where
// GetItemsPrimerObjeto() offers them.
VCMapObjeto *GetSvgcontrolControl(VCMapObjeto const *pControl) { return objetos.GetId(pControl, 0).GetMapObjeto(); }

VCMapObjeto *GetMapObjetoComandoControl(VCMapObjeto const *pControl)
{
    // This identifier includes the kind of object, so it can be resolved by itself. The three
    // functions below need the table or form that contains the object.
    return GetIdObjetoComandoControl(pControl).GetMapObjeto();
}

VCMapObjeto *GetMapCampoComandoControl(VCMapObjeto const *pControl)
{
    VCMapObjeto const *pTabla = GetMapTablaDelControl(pControl);
    // The field is searched in the control's table, which an extension can replace. If the
    // extension changes, the same identifier can therefore lead to another field or to null.
    return pTabla ? pTabla->GetObjeto(EMITipoMapObjeto::Campo, GetIDCampoComandoControl(pControl)) : nullptr;
}

VCMapObjeto *GetMapEventoComandoControl(VCMapObjeto const *pControl)
{
    VCMapObjeto const *pFormulario = pControl->GetObjetoPadre();
    // Null for a control without a form, as for one whose form doesn't have the handler.
    return pFormulario ? pFormulario->GetObjeto(EMITipoMapObjeto::EventoSlot, GetIDEventoComandoControl(pControl))
        : nullptr;
}

VCMapObjeto *GetMapFichaExtensionControl(VCMapObjeto const *pControl)
{
    VCMapObjeto const *pFormulario = pControl->GetObjetoPadre();
    return pFormulario ? pFormulario->GetObjeto(EMITipoMapObjeto::FichaExtension, GetIDFichaExtensionControl(pControl))
        : nullptr;
}

VCIdentificadorRef const &GetSvgControl(VCMapObjeto const *pControl)
{
    // An ImagenSvg has its drawing in the ObjetoComando row, where a button has the object of its
    // command.
    return GetIdObjetoComandoControl(pControl);
}

bool SetSvgControl(VCMapObjeto *pControl, VCIdentificadorRef const &id)
{
    // Adds the kind Svg, which the row needs to find the object and which GetImagenSvgControl()
    // checks.
    return SetIdObjetoComandoControl(pControl, VCIdentificadorTotal(EMITipoMapObjeto::Svg, id));
}

QByteArray GetImagenSvgControl(VCMapObjeto const *pControl)
{
    VCMapObjeto const *pSvg = GetMapObjetoComandoControl(pControl);
    // The row can also hold a form, menu or other kind, and those give an empty array, as does an
    // object that isn't found.
    return pSvg && pSvg->GetTipo() == EMITipoMapObjeto::Svg ? GetImagenSvg(pSvg) : QByteArray();
}

VCImagen const *GetImagenDibujoControl(VCMapObjeto const *pControl)
{
    return GetImagenDibujo(GetDibujoControl(pControl));
}

VCImagen const *GetImagenIconoControl(VCMapObjeto const *pControl)
{
    return GetImagenDibujo(GetIconoControl(pControl));
}

void GetIconoControl(VCMapObjeto const *pControl, QIcon &icono) { GetIconoDibujo(GetIconoControl(pControl), icono); }

// --- The form and the table of a control -------------------------------------------------------------------------------

EMITipoLayout GetTipoLayoutFormularioControl(VCMapObjeto const *pControl)
{
    // A control that isn't in a form yet counts as one in a form without a layout.
    VCMapObjeto const *pFormulario = pControl->GetObjetoPadre();
    return pFormulario ? GetTipoLayoutFormulario(pFormulario) : EMITipoLayout::Ninguno;
}

void GetIDTablaDelControl(VCMapObjeto const *pControl, VCIdentificadorRef &tabla)
{
    // The extension goes first. If it has no table, tabla isn't written and the form's table isn't
    // used in its place, so callers that want to notice this pass an empty identifier.
    if (VCMapObjeto const *pExtension = GetMapFichaExtensionControl(pControl)) {
        if (VCMapObjeto const *pTabla = GetTablaFichaExtension(pExtension))
            pTabla->GetFullID(tabla);
    } else if (VCMapObjeto const *pFormulario = pControl->GetObjetoPadre()) {
        tabla = GetIDTablaAsociada(pFormulario);
    }
}

VCMapObjeto *GetMapTablaDelControl(VCMapObjeto const *pControl)
{
    // Worked out at each call, so the result follows a change of extension or form at once. The
    // identifier starts empty and stays so if the control has no table.
    VCIdentificadorRef tabla;
    GetIDTablaDelControl(pControl, tabla);
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla);
}

VCMapObjeto *GetTablaFormularioControl(VCMapObjeto const *pControl)
{
    // The table of the form itself, without regard to the extension, unlike
    // GetMapTablaDelControl().
    VCMapObjeto const *pFormulario = pControl->GetObjetoPadre();
    return pFormulario ? GetTablaAsociada(pFormulario) : nullptr;
}

VCMapObjeto *GetCampoPunteroContenidoControl(VCMapObjeto const *pControl, VCIdentificadorPrimario *pCampoEnlazado)
{
    // The conditions ConPuntero(), SinPuntero() and ConEnlace() rest on this result. It reads the
    // Contenido row, not GetFormulaContenidoControl(), and looks for its fields in the control's
    // table. Without a table the result is null and pCampoEnlazado isn't written.
    VCMapObjeto const *pTabla = GetMapTablaDelControl(pControl);
    return pTabla ? GetCampoPunteroFormula(GetContenidoControl(pControl), pTabla, pCampoEnlazado) : nullptr;
}
