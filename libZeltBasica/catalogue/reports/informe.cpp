/*
 * Describes a report to the catalogue, translates its settings into values for Qt and manages its
 * sections and groupings. A new report gets a detail section at once, and the first detail section
 * then serves as the measure for the width of the whole report. Sections are direct children of
 * the report and are found by type and, where wanted, by the identifier of their grouping; the
 * numbered search first turns a grouping's position into that identifier. Text tables are indexed
 * by the stored setting, so their order is part of the meaning of saved values.
 */
#include "informe.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"
#include <QCoreApplication>

static constexpr char const *aszSalidas[] = {
    QT_TRANSLATE_NOOP("MapInformeSalidas", "Cuadro de selección de impresora"),
    QT_TRANSLATE_NOOP("MapInformeSalidas", "Impresora por defecto"),
    QT_TRANSLATE_NOOP("MapInformeSalidas", "Impresora lógica"),
    QT_TRANSLATE_NOOP("MapInformeSalidas", "Presentación preliminar"),
    QT_TRANSLATE_NOOP("MapInformeSalidas", "Fichero")
};
const VCTextosEnum _apszMOInformeSalidas("MapInformeSalidas", aszSalidas);

static constexpr char const *aszResoluciones[] = {
    QT_TRANSLATE_NOOP("MapInformeResoluciones", "Alta"), QT_TRANSLATE_NOOP("MapInformeResoluciones", "Pantalla")
};
const VCTextosEnum _apszMOInformeResoluciones("MapInformeResoluciones", aszResoluciones);

static constexpr char const *aszOrientaciones[] = {
    QT_TRANSLATE_NOOP("MapInformeOrientaciones", "Vertical"),
    QT_TRANSLATE_NOOP("MapInformeOrientaciones", "Horizontal")
};
const VCTextosEnum _apszMOInformeOrientaciones("MapInformeOrientaciones", aszOrientaciones);

// The order is that of EMIPaperSizeInforme and must also match aePapeles further down. B10 stands
// between B1 and B2 in both, at index 12. The default paper has no entry here and gets its text
// separately.
static constexpr char const *aszPaperSizes[] = {
    QT_TRANSLATE_NOOP("MapInformePaperSizes", "A0"), QT_TRANSLATE_NOOP("MapInformePaperSizes", "A1"),
    QT_TRANSLATE_NOOP("MapInformePaperSizes", "A2"), QT_TRANSLATE_NOOP("MapInformePaperSizes", "A3"),
    QT_TRANSLATE_NOOP("MapInformePaperSizes", "A4"), QT_TRANSLATE_NOOP("MapInformePaperSizes", "A5"),
    QT_TRANSLATE_NOOP("MapInformePaperSizes", "A6"), QT_TRANSLATE_NOOP("MapInformePaperSizes", "A7"),
    QT_TRANSLATE_NOOP("MapInformePaperSizes", "A8"), QT_TRANSLATE_NOOP("MapInformePaperSizes", "A9"),
    QT_TRANSLATE_NOOP("MapInformePaperSizes", "B0"), QT_TRANSLATE_NOOP("MapInformePaperSizes", "B1"),
    QT_TRANSLATE_NOOP("MapInformePaperSizes", "B10"), QT_TRANSLATE_NOOP("MapInformePaperSizes", "B2"),
    QT_TRANSLATE_NOOP("MapInformePaperSizes", "B3"), QT_TRANSLATE_NOOP("MapInformePaperSizes", "B4"),
    QT_TRANSLATE_NOOP("MapInformePaperSizes", "B5"), QT_TRANSLATE_NOOP("MapInformePaperSizes", "B6"),
    QT_TRANSLATE_NOOP("MapInformePaperSizes", "B7"), QT_TRANSLATE_NOOP("MapInformePaperSizes", "B8"),
    QT_TRANSLATE_NOOP("MapInformePaperSizes", "B9"), QT_TRANSLATE_NOOP("MapInformePaperSizes", "C5E"),
    QT_TRANSLATE_NOOP("MapInformePaperSizes", "Comm10E"), QT_TRANSLATE_NOOP("MapInformePaperSizes", "DLE"),
    QT_TRANSLATE_NOOP("MapInformePaperSizes", "Executive"), QT_TRANSLATE_NOOP("MapInformePaperSizes", "Folio"),
    QT_TRANSLATE_NOOP("MapInformePaperSizes", "Ledger"), QT_TRANSLATE_NOOP("MapInformePaperSizes", "Legal"),
    QT_TRANSLATE_NOOP("MapInformePaperSizes", "Letter"), QT_TRANSLATE_NOOP("MapInformePaperSizes", "Tabloid")
};
const VCTextosEnum _apszMOInformePaperSizes("MapInformePaperSizes", aszPaperSizes);

static constexpr char const *aszMargenes[] = {
    QT_TRANSLATE_NOOP("MapInformeMargenes", "Ninguno"), QT_TRANSLATE_NOOP("MapInformeMargenes", "Por defecto"),
    QT_TRANSLATE_NOOP("MapInformeMargenes", "Fijo")
};
const VCTextosEnum _apszMOInformeMargenes("MapInformeMargenes", aszMargenes);

static constexpr char const *aszModosPrintPreview[] = {
    QT_TRANSLATE_NOOP("MapInformeModosPrintPreview", "Una página"),
    QT_TRANSLATE_NOOP("MapInformeModosPrintPreview", "Dos páginas"),
    QT_TRANSLATE_NOOP("MapInformeModosPrintPreview", "Todas las páginas")
};
const VCTextosEnum _apszMOInformeModosPrintPreview("MapInformeModosPrintPreview", aszModosPrintPreview);

static constexpr char const *aszZoomsPrintPreview[] = {
    QT_TRANSLATE_NOOP("MapInformeZoomsPrintPreview", "Página completa"),
    QT_TRANSLATE_NOOP("MapInformeZoomsPrintPreview", "Ancho de página")
};
const VCTextosEnum _apszMOInformeZoomsPrintPreview("MapInformeZoomsPrintPreview", aszZoomsPrintPreview);

// The kinds of object that a report can contain. Sections, groupings and calculations are siblings
// under the report, which is why a section refers to its grouping by identifier.
static constexpr EMITipoMapObjeto aeHijosInforme[] = {
    EMITipoMapObjeto::SeccionInforme, EMITipoMapObjeto::AgrupamientoInforme, EMITipoMapObjeto::CalculoInforme,
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable
};

// Without this a new report would have no detail section to measure. None exists yet during this
// call, so the width comes from the constant for new sections.
static void OnInitInforme(VCMapObjeto *pInforme)
{
    CreaSeccionInforme(pInforme, EMITipoSeccionInforme::Detalle, VCIdentificadorPrimario());
}

static bool IsVisiblePropiedadInforme(int n, VCMapObjeto *pInforme)
{
    using F = FilaInforme;
    // The first four properties stay hidden whatever the report contains. The four margins appear
    // when the margin mode is Fijo, since the other modes do not use own values.
    switch (n) {
    case F::ResolucionPDFPS:
    case F::CentradoHorizontal:
    case F::ColumnasDeDetalle:
    case F::EstilosAvanzados: return false;
    case F::MargenIzquierdo:
    case F::MargenDerecho:
    case F::MargenSuperior:
    case F::MargenInferior: return GetMargenInforme(pInforme) == EMIMargenInforme::Fijo;
    default: return true;
    }
}

// The number of columns is a factor in CalculaAnchoInforme, and a 0 would make the width of the
// report 0. It is therefore replaced by 1 as soon as it is set.
static void PostSetPropiedadInforme(int n, VCMapObjeto *pInforme)
{
    if (n == FilaInforme::ColumnasDeDetalle && GetColumnasDeDetalleInforme(pInforme) == 0)
        SetColumnasDeDetalleInforme(pInforme, 1);
}

static void GetItemsPropiedadInforme(int n, VCMapObjeto *pInforme, VCEnumList &lista)
{
    if (n == FilaInforme::TamanoDePapel) {
        // The default paper is not in the table of names, so it is added by hand, ahead of the
        // real sizes. Properties other than the paper go to the general list of references.
        lista.addItem(QCoreApplication::translate("VCMapInfoInforme", "Por defecto"), int(EMIPaperSizeInforme::PorDefecto));
        _apszMOInformePaperSizes.AddItems(lista);
    } else {
        GetItemsReferencia(n, pInforme, lista);
    }
}

// The Disparable and Aparcable styles matter to report controls: their chain of objects leaves out
// what can be parked but makes an exception for reports.
const VCMapinfo _MapinfoInforme = {
    .eTipo = EMITipoMapObjeto::Informe,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Informe"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Informes"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "INFORME"),
    .szClave = "mo_informe",
    .nMagic = 0x0FF0,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::Disparable
        | VCMapinfo::Aparcable,
    .nEstiloMask = 0x1F001,
    .aeHijos = aeHijosInforme,
    .nHijos = int(std::size(aeHijosInforme)),
    .aPropiedades = aFilasInforme,
    .nPropiedades = int(std::size(aFilasInforme)),
    .anPosiciones = anPosicionesInforme.data(),
    .OnInit = OnInitInforme,
    .IsVisiblePropiedad = IsVisiblePropiedadInforme,
    .PostSetPropiedad = PostSetPropiedadInforme,
    .GetTablaPropiedad = GetTablaPropiedadFormulas,
    .GetItemsPropiedad = GetItemsPropiedadInforme,
    .GetOrigen = GetOrigenLista,
    .GetDestino = GetDestinoLista,
};

// These descriptions pass the stored setting to its table as a plain number, so enumeration and
// table must keep the same order.
QString GetDescripcionSalidaInforme(VCMapObjeto const *pInforme) { return _apszMOInformeSalidas.Texto(int(GetSalidaInforme(pInforme))); }
QString GetDescripcionResolucionInforme(VCMapObjeto const *pInforme) { return _apszMOInformeResoluciones.Texto(int(GetResolucionInforme(pInforme))); }
QString GetDescripcionOrientacionInforme(VCMapObjeto const *pInforme) { return _apszMOInformeOrientaciones.Texto(int(GetOrientacionInforme(pInforme))); }
QString GetDescripcionMargenInforme(VCMapObjeto const *pInforme) { return _apszMOInformeMargenes.Texto(int(GetMargenInforme(pInforme))); }
QString GetDescripcionModoPrintPreviewInforme(VCMapObjeto const *pInforme) { return _apszMOInformeModosPrintPreview.Texto(int(GetModoPrintPreviewInforme(pInforme))); }
QString GetDescripcionZoomPrintPreviewInforme(VCMapObjeto const *pInforme) { return _apszMOInformeZoomsPrintPreview.Texto(int(GetZoomPrintPreviewInforme(pInforme))); }
bool TienePathFicheroInforme(VCMapObjeto const *pInforme) { return !GetPathFicheroInforme(pInforme).IsEmpty(); }
VCImagen const *GetImagenDibujoFondoInforme(VCMapObjeto const *pInforme) { return GetImagenDibujo(GetDibujoFondoInforme(pInforme)); }

QString GetDescripcionPaperSizeInforme(VCMapObjeto const *pInforme)
{
    const EMIPaperSizeInforme ePapel = GetPaperSizeInforme(pInforme);
    // The default has to be tested before the table is used, because it has no text there.
    return ePapel == EMIPaperSizeInforme::PorDefecto ? QCoreApplication::translate("MapInfoInforme", "Por defecto")
                                                     : _apszMOInformePaperSizes.Texto(int(ePapel));
}

// --- Values for Qt -----------------------------------------------------------------------------------------------------

int GetResolucionQtInforme(VCMapObjeto const *pInforme)
{
    // Alta is the one value that is tested for, so any other stored value gives the same result as
    // the screen resolution.
    return GetResolucionInforme(pInforme) == EMIResolucionInforme::Alta ? 2 : 0;
}

QPageLayout::Orientation GetOrientacionQtInforme(VCMapObjeto const *pInforme)
{
    // Portrait is the fallback for every value other than Horizontal.
    return GetOrientacionInforme(pInforme) == EMIOrientacionInforme::Horizontal ? QPageLayout::Landscape : QPageLayout::Portrait;
}

QPageLayout::Orientation GetOrientacionQtInformePdf(VCMapObjeto const *pInforme)
{
    return GetOrientacionQtInforme(pInforme);
}

QPagedPaintDevice::PageSize GetPaperSizeQtInforme(VCMapObjeto const *pInforme)
{
    using P = QPagedPaintDevice;
    // The stored number is an index into this table and not a Qt value, since Qt numbers its paper
    // sizes in another order. A plain cast would choose the wrong paper. Index 4, for example,
    // leads to P::A4.
    static constexpr P::PageSize aePapeles[] = {
        P::A0, P::A1, P::A2, P::A3, P::A4, P::A5, P::A6, P::A7, P::A8, P::A9, P::B0, P::B1, P::B10, P::B2, P::B3, P::B4,
        P::B5, P::B6, P::B7, P::B8, P::B9, P::C5E, P::Comm10E, P::DLE, P::Executive, P::Folio, P::Ledger, P::Legal,
        P::Letter, P::Tabloid
    };
    const int nPapel = int(GetPaperSizeInforme(pInforme));
    // The range test keeps the index inside the table. A value without an entry gives A0.
    return nPapel >= 0 && nPapel < int(std::size(aePapeles)) ? aePapeles[nPapel] : P::A0;
}

QPagedPaintDevice::PageSize GetPaperSizeQtInformePdf(VCMapObjeto const *pInforme)
{
    return GetPaperSizeQtInforme(pInforme);
}

int GetModoPrintPreviewQtInforme(VCMapObjeto const *pInforme)
{
    const int nModo = int(GetModoPrintPreviewInforme(pInforme));
    // The number goes through unchanged, so the order of the enumeration is the order the preview
    // receives: one page, two pages, all pages. Values out of range become 0, a single page.
    return nModo >= 0 && nModo <= int(EMIModoPrintPreviewInforme::TodasLasPaginas) ? nModo : 0;
}

int GetZoomPrintPreviewQtInforme(VCMapObjeto const *pInforme)
{
    // Full page is the fallback here, so an unknown zoom shows the whole page instead of its
    // width.
    return GetZoomPrintPreviewInforme(pInforme) == EMIZoomPrintPreviewInforme::AnchoDePagina ? 1 : 2;
}

// --- Sections and groupings --------------------------------------------------------------------------------------------

static constexpr int nAnchoNuevo = 650;
// Starting size of a section, where the width counts just when none can be derived from the
// report.
static constexpr int nAltoNuevo = 50;

// Adds a section to the report, fits its width to the sections that exist and returns it. An empty
// grouping identifier leaves the section without one.
VCMapObjeto *CreaSeccionInforme(VCMapObjeto *pInforme, EMITipoSeccionInforme eTipo, VCIdentificadorPrimario const &agrupamiento)
{
    // The width of the report is computed from its first detail section, so before the new section exists.
    // A detail section is as wide as one column.
    int nAncho = CalculaAnchoInforme(pInforme);
    // If the first detail section is 300 wide and there are 2 columns, the report is 600 wide. A
    // new detail section gets 300 again, while one of another type gets the full 600. qMax guards
    // against division by zero when the number of columns is not set.
    if (eTipo == EMITipoSeccionInforme::Detalle)
        nAncho /= qMax(1, GetColumnasDeDetalleInforme(pInforme));
    VCMapObjeto *pSeccion = pInforme->NewObjeto(EMITipoMapObjeto::SeccionInforme);
    if (!agrupamiento.IsEmpty())
        SetAgrupamientoSeccionInforme(pSeccion, agrupamiento);
    SetTipoSeccionInforme(pSeccion, eTipo);
    // A width of 0, as results from a first detail section without width, is replaced by the
    // default of 650. Any other width is capped at the maximum for a report.
    SetAnchoSeccionInforme(pSeccion, nAncho ? qMin(nAncho, AnchoMaximoInforme) : nAnchoNuevo);
    SetAltoSeccionInforme(pSeccion, nAltoNuevo);
    return pSeccion;
}

// The width follows from the first detail section times the number of columns; the widths of
// further sections have no influence.
int CalculaAnchoInforme(VCMapObjeto const *pInforme)
{
    QList<VCMapObjeto *> detalles;
    // The empty grouping means no restriction. A report without detail sections gets the default
    // width, which is not multiplied by the columns.
    if (!BuscaSeccionesInforme(pInforme, EMITipoSeccionInforme::Detalle, detalles, VCIdentificadorPrimario()))
        return nAnchoNuevo;
    return GetAnchoSeccionInforme(detalles.first()) * GetColumnasDeDetalleInforme(pInforme);
}

// Collects the sections of one type in the order in which the report holds them, and returns
// whether there are any. The pointers still refer to the children of the report, not to copies.
bool BuscaSeccionesInforme(VCMapObjeto const *pInforme, EMITipoSeccionInforme eTipo, QList<VCMapObjeto *> &secciones,
                           VCIdentificadorPrimario const &agrupamiento)
{
    // The caller's list is emptied first, so earlier results do not mix with the new ones even if
    // nothing is found.
    secciones.clear();
    // There may be no sublist of sections, which counts as no match.
    if (VCContenedorMapObjetos::Sublista const *pTodas = pInforme->GetSublista(EMITipoMapObjeto::SeccionInforme)) {
        for (VCMapObjeto *pSeccion : *pTodas) {
            // An empty grouping works as a wildcard and accepts sections with or without one. With
            // an identifier the section must refer to exactly that grouping.
            if (GetTipoSeccionInforme(pSeccion) == eTipo
                && (agrupamiento.IsEmpty() || GetAgrupamientoSeccionInforme(pSeccion) == agrupamiento))
                secciones.append(pSeccion);
        }
    }
    return !secciones.isEmpty();
}

bool GetSeccionesInforme(VCMapObjeto const *pInforme, EMITipoSeccionInforme eTipo, QList<VCMapObjeto *> &secciones, int nAgrupamiento)
{
    // The number matters just for the types that belong to a grouping. For a detail section, for
    // instance, it is ignored and the search runs by type alone. The same wide search takes place
    // when no grouping is found for the number.
    VCMapObjeto const *pAgrupamiento = EsSeccionAgrupamiento(eTipo) ? GetAgrupamientoInforme(pInforme, nAgrupamiento) : nullptr;
    return BuscaSeccionesInforme(pInforme, eTipo, secciones,
                                 pAgrupamiento ? pAgrupamiento->GetIdentificador() : VCIdentificadorPrimario());
}

int NumeroAgrupamientosInforme(VCMapObjeto const *pInforme)
{
    return pInforme->GetNumeroObjetos(EMITipoMapObjeto::AgrupamientoInforme);
}

// The number follows the order of the groupings in the report, where the first is the outermost.
// Reordering them therefore changes which sections GetSeccionesInforme finds for a given number.
VCMapObjeto *GetAgrupamientoInforme(VCMapObjeto const *pInforme, int n)
{
    return GetHijo(pInforme, EMITipoMapObjeto::AgrupamientoInforme, n);
}
