/*
 * Describes a grid column to the catalogue: its default width, which properties are visible, which
 * tables and choices belong to them, and how columns saved in older layouts are brought up to
 * date. Much of this depends on the field that the cell's content formula refers to, which is
 * looked up in the column's associated table. From that field comes the default cell editor, and
 * the editor in turn decides which editing properties appear. The remaining functions turn stored
 * settings into texts, Qt header modes, alignments and a content width.
 */
#include "columna.h"
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/migracion.h"
#include "catalogue/reglas.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcenumlist.h"
#include <QApplication>
#include <QFontInfo>
#include <QFontMetrics>
#include <QStyle>

// The position is the number stored as the column's width type, so entries can't be reordered
// without changing the meaning of saved columns.
static constexpr char const *aszTiposAncho[] = {
    QT_TRANSLATE_NOOP("MapColumnaTiposAncho", "Interactivo"), QT_TRANSLATE_NOOP("MapColumnaTiposAncho", "Fijo"),
    QT_TRANSLATE_NOOP("MapColumnaTiposAncho", "Máximo disponible"),
    QT_TRANSLATE_NOOP("MapColumnaTiposAncho", "Adaptado al contenido")
};
const VCTextosEnum _apszMOColumnaTiposAncho("MapColumnaTiposAncho", aszTiposAncho);

// Indexed by the number of the editor type, as GetDescripcionTipoEditorCuerpoColumna does; the
// order has to follow EMITipoEditorColumna.
static constexpr char const *aszTiposEditor[] = {
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Por defecto"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Edición alfabética"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "TextEditBrowser"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Edición numérica"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "BoundFieldEdit"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Edición Fecha/Hora"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Edición Fecha"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Edición Hora"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "ComboBox"), QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "ImageEdit"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Edición fórmula"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Edición senda de fichero"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Edición senda de directorio"),
    QT_TRANSLATE_NOOP("MapColumnaTiposEditor", "Data Catcher Edit")
};
const VCTextosEnum _apszMOColumnaTiposEditor("MapColumnaTiposEditor", aszTiposEditor);

static constexpr char const *aszTiposContenidoPie[] = {
    QT_TRANSLATE_NOOP("MapColumnaTiposContenidoPie", "Sin Contenido"),
    QT_TRANSLATE_NOOP("MapColumnaTiposContenidoPie", "Texto"),
    QT_TRANSLATE_NOOP("MapColumnaTiposContenidoPie", "Suma acumulada de toda la columna"),
    QT_TRANSLATE_NOOP("MapColumnaTiposContenidoPie", "Fórmula absoluta numérica"),
    QT_TRANSLATE_NOOP("MapColumnaTiposContenidoPie", "Fórmula acumulable"),
    QT_TRANSLATE_NOOP("MapColumnaTiposContenidoPie", "Fórmula acumulable en 3er plano")
};
const VCTextosEnum _apszMOColumnaTiposContenidoPie("MapColumnaTiposContenidoPie", aszTiposContenidoPie);

static constexpr char const *aszTiposMenuEdicionCuerpo[] = {
    QT_TRANSLATE_NOOP("MapColumnaTiposMenuEdicionCuerpo", "Ninguno"),
    QT_TRANSLATE_NOOP("MapColumnaTiposMenuEdicionCuerpo", "Botón izquierda"),
    QT_TRANSLATE_NOOP("MapColumnaTiposMenuEdicionCuerpo", "Botón derecha"),
    QT_TRANSLATE_NOOP("MapColumnaTiposMenuEdicionCuerpo", "Botón oculto")
};
const VCTextosEnum _apszMOColumnaTiposMenuEdicionCuerpo("MapColumnaTiposMenuEdicionCuerpo", aszTiposMenuEdicionCuerpo);

// The kinds of child object a column declares; _MapinfoColumna takes both the list and its length
// from here.
static constexpr EMITipoMapObjeto aeHijosColumna[] = {
    EMITipoMapObjeto::CondicionEstilo, EMITipoMapObjeto::Subindexador
};

// Returns the size of the application's font in points, also if it was set in pixels. Programs
// without a display can't convert it and get 9.
static int PuntosFuenteAplicacion()
{
    const QFont font;
    // QFont reports -1 points for a font set in pixels, so only a positive size can be used
    // directly.
    if (font.pointSize() > 0)
        return font.pointSize();
    // The cast gives null for a plain QCoreApplication and also when no application object exists.
    // Both cases must avoid QFontInfo, which needs the GUI.
    return qobject_cast<QGuiApplication *>(QCoreApplication::instance()) ? QFontInfo(font).pointSize() : 9;
}

static void OnInitColumna(VCMapObjeto *pColumna)
{
    // The default width grows with the application's font: 9 points give 13 * 9 = 117, and 10
    // points give 130.
    pColumna->SetDataPropiedadOnly(FilaColumna::Ancho, static_cast<unsigned short>(13 * PuntosFuenteAplicacion()));
}

static bool EsRejillaEditable(VCMapObjeto const *pColumna)
{
    // A column without a parent counts as not editable, which keeps its editing properties hidden.
    VCMapObjeto const *pRejilla = pColumna->GetObjetoPadre();
    return pRejilla && EsEditableRejilla(pRejilla);
}

static bool IsVisiblePropiedadColumna(int n, VCMapObjeto *pColumna)
{
    using F = FilaColumna;
    using T = EMITipoEditorColumna;
    // The grid and the column must both allow editing; a read-only grid hides the editor settings
    // even if the column itself is editable.
    const bool bEditable = EsRejillaEditable(pColumna) && EsEditableCuerpoColumna(pColumna);
    // Tests the effective editor, so a column left at the default counts as the type derived from
    // its field. With a numeric field, for instance, ValorIncremento appears without an explicit
    // choice. bEditable comes first, which spares read-only columns the field lookup.
    const auto editor = [=](quint64 nTipos) {
        return bEditable && EnMascara(int(CalculaTipoEditorCuerpoColumna(pColumna)), nTipos);
    };
    switch (n) {
    case F::AnchoRedimensionable: case F::MultilineasCuerpo: case F::AcumuladorCuerpo: case F::ToolTip: case F::FichaExtension:
    case F::Minimo: case F::Maximo: case F::Contrasena: case F::Mascara: case F::TipoDeMenuDeContexto: case F::MenuDeContexto:
        return false;
    case F::EditableCuerpo:
        // Depends on the grid alone. If the column's own setting were required too, switching it
        // off would hide the switch needed to turn it on again.
        return EsRejillaEditable(pColumna);
    case F::CondicionParaEditarCuerpo: case F::TipoEditorCuerpo: case F::TipoDeMenuDeEdicion:
        return bEditable;
    case F::MenuDeEdicionCuerpo:
        return bEditable && GetTipoMenuEdicionCuerpoColumna(pColumna) != EMITipoMenuEdicionCuerpoColumna::Ninguno;
    case F::AspectoDelDibujo: {
        // The lookup may find no field, so the null test has to stay before the reads of the
        // field's type.
        VCMapObjeto const *pCampo = GetMapCampoContenidoColumna(pColumna);
        return pCampo && GetTipoCampo(pCampo) == EMITipoCampo::Objeto
            && GetTipoCampoObjeto(pCampo) == EMITipoCampoObjeto::Dibujo;
    }
    case F::ContenidoPie:
        // Without content there is nothing to enter, and an accumulated sum needs no formula. The
        // other footer types use this property.
        return EsPieActivoColumnaRejilla(pColumna)
            && GetTipoContenidoPieColumna(pColumna) != EMITipoContenidoPieColumna::SinContenido
            && GetTipoContenidoPieColumna(pColumna) != EMITipoContenidoPieColumna::SumaAcumulada;
    case F::FuenteTextoPie: case F::AlineamientoHorizontalTextoPie: case F::AlineamientoVerticalTextoPie:
    case F::FormatoNumericoPie: case F::DecimalesPie: case F::TipoContenidoPie:
        return EsPieActivoColumnaRejilla(pColumna);
    case F::ValorIncremento:
        return editor(Mascara(T::EdicionNumerica));
    case F::TipoDeBotones:
        return editor(Mascara(T::EdicionNumerica, T::BoundFieldEdit, T::DataCatcherEdit));
    case F::Prefijo: case F::Sufijo: {
        VCMapObjeto const *pCampo = GetMapCampoContenidoColumna(pColumna);
        // Prefix and suffix belong to numbers, whether from a numeric field or a numeric formula
        // field; a date or text field hides both.
        return pCampo
            && EnMascara(int(GetTipoCampo(pCampo)), Mascara(EMITipoCampo::Numerico, EMITipoCampo::FormulaNumerica));
    }
    case F::Autocompletar: case F::VistaDeDatosDeLista:
        return editor(Mascara(T::BoundFieldEdit, T::DataCatcherEdit));
    case F::ModoDeValidarEnlazado:
        return editor(Mascara(T::BoundFieldEdit));
    case F::TablaApuntada: case F::CampoVisible: case F::AsignarAContenido: case F::ContenidoInicial: case F::CampoModificable:
        // Compares the stored type instead of the effective one. The result is the same, because
        // CalculaTipoEditorDefaultCuerpoColumna never yields DataCatcherEdit.
        return bEditable && GetTipoEditorCuerpoColumna(pColumna) == T::DataCatcherEdit;
    default:
        return true;
    }
}

static void PostSetPropiedadColumna(int n, VCMapObjeto *pColumna)
{
    // Runs once the new menu type is in place, since it reads it back from the column. Choosing
    // Ninguno also clears the menu reference, which would otherwise stay stored while its property
    // is hidden.
    if (n == FilaColumna::TipoDeMenuDeEdicion && GetTipoMenuEdicionCuerpoColumna(pColumna) == EMITipoMenuEdicionCuerpoColumna::Ninguno)
        SetMenuEdicionCuerpoColumna(pColumna, VCIdentificadorRef());
}

static void GetTablaPropiedadColumna(int n, VCMapObjeto *pColumna, VCIdentificadorRef &tabla)
{
    using F = FilaColumna;
    // Formulas are resolved against one of two tables: the one associated with the column, or the
    // one the cell's editor points to. CampoModificable belongs to the first and CampoVisible to
    // the second, although they appear together in the editor. For other properties tabla stays as
    // the caller passed it.
    switch (n) {
    case F::CondicionDeVisible: case F::ContenidoCabecera: case F::ContenidoCuerpo: case F::IconoCuerpo:
    case F::CondicionParaEditarCuerpo: case F::ContenidoPie: case F::Prefijo: case F::Sufijo: case F::NumeroDeDecimales:
    case F::ContenidoInicial: case F::CampoModificable:
        tabla = GetIDTablaAsociada(pColumna);
        break;
    case F::CampoVisible: case F::AsignarAContenido:
        tabla = GetTablaApuntadaColumna(pColumna);
        break;
    }
}

// Lists the views in which the user can choose a record for the cell.
static void GetItemsVistaDeDatosDeLista(VCMapObjeto const *pColumna, VCEnumList &lista)
{
    // Stays empty unless one of the branches finds a table, and an empty reference means that no
    // views are listed.
    VCIdentificadorRef tabla;
    const EMITipoEditorColumna eEditor = CalculaTipoEditorCuerpoColumna(pColumna);
    if (eEditor == EMITipoEditorColumna::DataCatcherEdit) {
        tabla = GetTablaApuntadaColumna(pColumna);
    } else if (eEditor == EMITipoEditorColumna::BoundFieldEdit) {
        // For a bound field the table is the one its pointer leads to. Only pointers of type
        // Maestro count; with another type the list stays empty.
        VCMapObjeto const *pPuntero = GetCampoPunteroContenidoColumna(pColumna);
        if (pPuntero && GetTipoCampoPuntero(pPuntero) == EMITipoCampoPuntero::Maestro)
            tabla = GetIDTablaEnlazada(pPuntero);
    }
    // The box is asked for only when a table was found, and a column without a box also leaves the
    // list unchanged.
    if (VCMapCaja const *pCaja = tabla.IsEmpty() ? nullptr : pColumna->GetCaja())
        pCaja->GetAllObjetosAparcablesSegunOrigen(EMIOrigenDeDatos::Lista, tabla, lista, true);
}

static void GetItemsPropiedadColumna(int n, VCMapObjeto *pColumna, VCEnumList &lista)
{
    using F = FilaColumna;
    switch (n) {
    case F::TipoDeAncho:
        // Offers the first three width types. "Adaptado al contenido", 3, has a text but isn't in
        // the list.
        _apszMOColumnaTiposAncho.AddItems(lista, {0, 1, 2});
        break;
    case F::MenuDeEdicionCuerpo:
        AddItemsObjetosCaja(pColumna, EMITipoMapObjeto::Menu, lista);
        break;
    case F::VistaDeDatosDeLista:
        GetItemsVistaDeDatosDeLista(pColumna, lista);
        break;
    case F::TablaApuntada:
        AddItemsObjetosCaja(pColumna, EMITipoMapObjeto::Tabla, lista, {}, false);
        break;
    case F::CampoVisible: case F::CampoModificable: {
        VCIdentificadorRef tabla;
        // Uses the same rule as the formula editor, so the fields offered come from the table in
        // which the property is resolved: the pointed table for CampoVisible, the associated one
        // for CampoModificable.
        GetTablaPropiedadColumna(n, pColumna, tabla);
        AddItemsHijos(GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla), EMITipoMapObjeto::Campo, lista, false);
        break;
    }
    }
}

// Each group gives the first and last row of a run, and a third member sets the type of that run.
// The runs must cover the old layout without gaps: 21 + 1 + 5 + 1 + 2 rows make the 30 of version
// 0.
static constexpr VCLayoutAntiguo<30> layoutColumna0(
    aFilasColumna, {{0, 20}, {21, 21, EMITipoDeDato::Logico}, {22, 26}, {27, 27, EMITipoDeDato::Logico}, {28, 29}});
// Differs from version 0 only in its last run: rows 28 to 46 are 19 rows, for a total of 47.
static constexpr VCLayoutAntiguo<47> layoutColumna1(
    aFilasColumna, {{0, 20}, {21, 21, EMITipoDeDato::Logico}, {22, 26}, {27, 27, EMITipoDeDato::Logico}, {28, 46}});
// Four rows more than version 1, so the last run ends at 50 and the total is 51.
static constexpr VCLayoutAntiguo<51> layoutColumna2(
    aFilasColumna, {{0, 20}, {21, 21, EMITipoDeDato::Logico}, {22, 26}, {27, 27, EMITipoDeDato::Logico}, {28, 50}});
// The position is the version number. When the current version, 3, is replaced by a newer one, its
// layout has to be appended here as the fourth entry.
static constexpr VCLayout aLayoutsColumna[] = {layoutColumna0, layoutColumna1, layoutColumna2};

static bool Do_MigracionColumna(VCMapObjeto const *pColumna, unsigned short nVersion, QList<void *> &antiguos,
                                QList<void *> &nuevos)
{
    // Has to come first, because the lines below adjust individual values in the new rows. If it
    // fails, they are left alone and the failure is passed on.
    if (!MigraFilas(aLayoutsColumna, pColumna, nVersion, antiguos, nuevos))
        return false;
    // Version 0 ended at row 29, so it had no values for rows 36, 38 and 44. Columns from versions
    // 1 and 2 already have these rows and must keep their own settings.
    if (nVersion == 0) {
        ValorMigracion<signed char>(nuevos, 36) = int(EMITipoDeMenupopupGeneric::PorDefecto);
        // Row 20 held an identifier in the old layout. If it was set, row 38 becomes
        // BotonIzquierda; otherwise row 38 isn't touched here. The template types have to match
        // the stored types, as the rows are reached through void pointers.
        if (!ValorMigracion<VCIdentificadorRef>(antiguos, 20).IsEmpty())
            ValorMigracion<signed char>(nuevos, 38) = int(EMITipoMenuEdicionCuerpoColumna::BotonIzquierda);
        ValorMigracion<bool>(nuevos, 44) = true;
    }
    return true;
}

// nVersion has to stay in step with aLayoutsColumna: layouts 0 to 2 describe the older versions
// and 3 is the current one. A change to the rows in aFilasColumna needs a new version and a layout
// for the previous one, or saved columns are read with the wrong rows.
const VCMapinfo _MapinfoColumna = {
    .eTipo = EMITipoMapObjeto::Columna,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Columna"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Columnas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "COLUMNA"),
    .szClave = "mo_columna",
    .nMagic = 0x0BF9,
    .nVersion = 3,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosColumna,
    .nHijos = int(std::size(aeHijosColumna)),
    .aPropiedades = aFilasColumna,
    .nPropiedades = int(std::size(aFilasColumna)),
    .anPosiciones = anPosicionesColumna.data(),
    .OnInit = OnInitColumna,
    .IsVisiblePropiedad = IsVisiblePropiedadColumna,
    .PostSetPropiedad = PostSetPropiedadColumna,
    .GetTablaPropiedad = GetTablaPropiedadColumna,
    .GetItemsPropiedad = GetItemsPropiedadColumna,
    .GetInfoVersion_Migracion = GetInfoVersion<aLayoutsColumna>,
    .Do_Migracion = Do_MigracionColumna,
    .GetObjetoPropiedad = GetObjetoPropiedadIdentificador,
};

QString GetDescripcionTipoAnchoColumna(EMITipoAnchoColumna eTipo) { return _apszMOColumnaTiposAncho.Texto(int(eTipo)); }

QString GetDescripcionTipoContenidoPieColumna(EMITipoContenidoPieColumna eTipo)
{
    return _apszMOColumnaTiposContenidoPie.Texto(int(eTipo));
}

QString GetDescripcionTipoMenuEdicionCuerpoColumna(EMITipoMenuEdicionCuerpoColumna eTipo)
{
    return _apszMOColumnaTiposMenuEdicionCuerpo.Texto(int(eTipo));
}

QString GetDescripcionTipoEditorCuerpoColumna(VCMapObjeto const *pColumna)
{
    return _apszMOColumnaTiposEditor.Texto(int(GetTipoEditorCuerpoColumna(pColumna)));
}

QHeaderView::ResizeMode GetResizeModeQtColumna(VCMapObjeto const *pColumna)
{
    // Fixed columns can't be dragged, and stretched ones share the free space. The default takes
    // in the remaining types, also unknown numbers, and leaves the width to the user.
    switch (GetTipoAnchoColumna(pColumna)) {
    case EMITipoAnchoColumna::Fijo: return QHeaderView::Fixed;
    case EMITipoAnchoColumna::MaximoDisponible: return QHeaderView::Stretch;
    default: return QHeaderView::Interactive;
    }
}

Qt::Alignment GetAlineamientoTextoCabecera(VCMapObjeto const *pColumna)
{
    // Combines two separately stored settings, horizontal and vertical, into the single flag value
    // Qt expects.
    return AlineacionGenericToQt(GetAlineamientoHorizontalTextoCabecera(pColumna),
                                 GetAlineamientoVerticalTextoCabecera(pColumna));
}

Qt::Alignment GetAlineamientoTextoCuerpo(VCMapObjeto const *pColumna)
{
    return AlineacionGenericToQt(GetAlineamientoHorizontalTextoCuerpo(pColumna),
                                 GetAlineamientoVerticalTextoCuerpo(pColumna));
}

Qt::Alignment GetAlineamientoTextoPie(VCMapObjeto const *pColumna)
{
    return AlineacionGenericToQt(GetAlineamientoHorizontalTextoPie(pColumna),
                                 GetAlineamientoVerticalTextoPie(pColumna));
}

bool TieneCondicionDeVisibleColumna(VCMapObjeto const *pColumna)
{
    return !GetCondicionDeVisibleColumna(pColumna).IsEmpty();
}

bool TieneCondicionEdicionCuerpoColumna(VCMapObjeto const *pColumna)
{
    return !GetCondicionEdicionCuerpoColumna(pColumna).IsEmpty();
}

bool TieneFormulaPrefijoColumna(VCMapObjeto const *pColumna) { return !GetPrefijoColumna(pColumna).IsEmpty(); }
bool TieneFormulaSufijoColumna(VCMapObjeto const *pColumna) { return !GetSufijoColumna(pColumna).IsEmpty(); }
bool TieneFormulaDecimalesColumna(VCMapObjeto const *pColumna) { return !GetDecimalesColumna(pColumna).IsEmpty(); }

bool TieneFormulaResultTablaApuntadaColumna(VCMapObjeto const *pColumna)
{
    return !GetFormulaResultTablaApuntadaColumna(pColumna).IsEmpty();
}

bool TieneFormulaContenidoInicialColumna(VCMapObjeto const *pColumna)
{
    return !GetContenidoInicialColumna(pColumna).IsEmpty();
}

bool EsPieActivoColumnaRejilla(VCMapObjeto const *pColumna)
{
    // The footer is switched on for the whole grid, not per column. Without a parent grid it
    // counts as off.
    VCMapObjeto const *pRejilla = pColumna->GetObjetoPadre();
    return pRejilla && EsPieActivoRejilla(pRejilla);
}

VCMapObjeto *GetMapCampoContenidoColumna(VCMapObjeto const *pColumna)
{
    // Callers have to expect null, as the content need not lead to a field.
    return GetMapCampoFormula(GetContenidoCuerpoColumna(pColumna), GetTablaAsociada(pColumna));
}

VCMapObjeto *GetMapCampoIconoColumna(VCMapObjeto const *pColumna)
{
    return GetMapCampoFormula(GetCampoIconoCuerpoColumna(pColumna), GetTablaAsociada(pColumna));
}

VCMapObjeto *GetCampoPunteroContenidoColumna(VCMapObjeto const *pColumna, VCIdentificadorPrimario *pCampoEnlazado)
{
    VCMapObjeto const *pTabla = GetTablaAsociada(pColumna);
    // Without an associated table the result is null and pCampoEnlazado isn't written, so a caller
    // must test the result before using it.
    return pTabla ? GetCampoPunteroFormula(GetContenidoCuerpoColumna(pColumna), pTabla, pCampoEnlazado) : nullptr;
}

EMITipoEditorColumna CalculaTipoEditorCuerpoColumna(VCMapObjeto const *pColumna)
{
    const EMITipoEditorColumna eTipo = GetTipoEditorCuerpoColumna(pColumna);
    // An explicit choice wins, even if it doesn't suit the field. PorDefecto itself is never
    // returned, so callers can compare the result with concrete editors.
    return eTipo != EMITipoEditorColumna::PorDefecto ? eTipo : CalculaTipoEditorDefaultCuerpoColumna(pColumna);
}

EMITipoEditorColumna CalculaTipoEditorDefaultCuerpoColumna(VCMapObjeto const *pColumna)
{
    using T = EMITipoEditorColumna;
    VCMapObjeto const *pCampo = GetMapCampoContenidoColumna(pColumna);
    if (!pCampo)
        return T::Ninguno;
    // Must precede the switch on the field type. Content reached through a pointer gets
    // BoundFieldEdit even if the field is numeric; otherwise it would be edited as a plain number.
    if (GetCampoPunteroContenidoColumna(pColumna))
        return T::BoundFieldEdit;
    switch (GetTipoCampo(pCampo)) {
    case EMITipoCampo::Numerico: return T::EdicionNumerica;
    case EMITipoCampo::Fecha: return T::EdicionFecha;
    case EMITipoCampo::Hora: return T::EdicionHora;
    case EMITipoCampo::Tiempo: return T::EdicionFechaHora;
    case EMITipoCampo::Booleano: return T::ComboBox;
    case EMITipoCampo::Objeto:
        switch (GetTipoCampoObjeto(pCampo)) {
        case EMITipoCampoObjeto::Dibujo: return T::ImageEdit;
        case EMITipoCampoObjeto::Texto:
        case EMITipoCampoObjeto::TextoEnriquecido: return T::TextEditBrowser;
        case EMITipoCampoObjeto::Formula: return T::EdicionFormula;
        default: return T::Ninguno;
        }
    // Text fields are recognised by a test rather than by listing their types. Whatever is left,
    // formula fields for example unless they count as alphabetic, gets no editor.
    default: return EsCampoAlfabetico(GetTipoCampo(pCampo)) ? T::EdicionAlfabetica : T::Ninguno;
    }
}

// Estimates the width in pixels from the length of the result, not from actual data. With 10
// characters, a "0" 7 pixels wide and a style margin of 2, nMargen is 3 and the width 10 * 7 + 2 *
// 3 = 76. Text with many letters wider than "0" can need more. It requires a running QApplication
// for the style and font metrics.
int CalculaAnchoContenidoColumna(VCMapObjeto *pColumna)
{
    const int nMargen = QApplication::style()->pixelMetric(QStyle::PM_FocusFrameHMargin) + 1;    // at both sides of a cell's text
    return GetContenidoCuerpoColumna(pColumna).GetLenResultado(GetTablaAsociada(pColumna))
        * QFontMetrics(GetFuenteCuerpoColumna(pColumna).getFont()).horizontalAdvance(QLatin1Char('0')) + 2 * nMargen;
}
