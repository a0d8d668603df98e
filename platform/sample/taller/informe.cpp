/*
 * Builds the report of order lines, grouped by order, with a total for the order and a running
 * total for the whole report. CreaInformes adds a logical printer and then runs the same builder
 * twice, so that the two reports differ in nothing but identifier and output. The builder creates
 * the group and the totals first, because the calculations need the group's identifier and the
 * section formulas name the totals. Then it fills the sections through small helpers that turn a
 * text or a line into one control.
 */
#include "cajastaller.h"
#include "piezas/piezas.h"
#include "catalogue/reports/agrupamientoinforme.h"
#include "catalogue/reports/calculoinforme.h"
#include "catalogue/reports/controlinforme.h"
#include "catalogue/reports/informe.h"
#include "catalogue/reports/seccioninforme.h"
#include "catalogue/data/variable.h"
#include "model/values/vccolor.h"
#include "model/values/vcfont.h"

using S = EMITipoSeccionInforme;

namespace {
// The content is the source of a formula, not plain text, so a literal carries its own quotes, as
// in "\"Total \" + ...". Callers fill the fields by position: {..., 0, 290, false, true} means x
// 0, width 290, not right-aligned, bold. A new field therefore belongs at the end.
struct Texto
{
    QByteArray baContenido;
    int x, nAncho;
    bool bDerecha = false;
    bool bNegrita = false;
    int nPuntos = 0;                                      // points added to the normal size
};
}

// Adds a text, vertically centred. Positions and sizes are in hundredths of an inch.
static VCMapObjeto *PonTexto(VCMapObjeto *pSeccion, Texto const &texto, int y, int nAlto)
{
    VCMapObjeto *pControl = pSeccion->NewObjeto(EMITipoMapObjeto::ControlInforme);
    SetContenidoControlInforme(pControl, Formula(texto.baContenido));
    SetXControlInforme(pControl, texto.x);
    SetYControlInforme(pControl, y);
    SetAnchoControlInforme(pControl, texto.nAncho);
    SetAltoControlInforme(pControl, nAlto);
    SetAlineamientoVerticalControlInforme(pControl, EMIAlineacionVerticalGeneric::Centrado);
    if (texto.bDerecha)
        SetAlineamientoHorizontalControlInforme(pControl, EMIAlineacionHorizontalGeneric::Derecha);
    // A control gets its own font just when it differs from the normal one; the others keep the
    // default.
    if (texto.bNegrita || texto.nPuntos) {
        VCFont font;
        font.setSistemaFont(texto.bNegrita, false, false, false, texto.nPuntos);
        SetFuenteControlInforme(pControl, font);
    }
    return pControl;
}

// Gives the section and its texts the same height, which suits sections with a single row.
// Sections with two rows, or with a line below the text, set their height themselves and call
// PonTexto with a y.
static void PonTextos(VCMapObjeto *pSeccion, int nAlto, std::initializer_list<Texto> textos)
{
    SetAltoSeccionInforme(pSeccion, nAlto);
    for (Texto const &texto : textos)
        PonTexto(pSeccion, texto, 0, nAlto);
}

static void PonLinea(VCMapObjeto *pSeccion, int x, int nAncho, int y)
{
    VCMapObjeto *pControl = pSeccion->NewObjeto(EMITipoMapObjeto::ControlInforme);
    SetTipoControlInforme(pControl, EMITipoControlInforme::Figura);
    SetXControlInforme(pControl, x);
    SetYControlInforme(pControl, y);
    SetAnchoControlInforme(pControl, nAncho);
    SetAltoControlInforme(pControl, 1);
    SetColorForegroundControlInforme(pControl, VCColor(QColor(0x9a, 0xa5, 0xb1)));
}

// The x and width of each title must match those of the values in the detail section, for example
// 300 and 110 for the quantity. The block needs 31 units from y: 30 for the titles and 1 for the
// line. With y = 60 it ends at 91, inside the report header's 100; with y = 0 it ends at 31,
// inside the page header's 40.
static void PonTitulosDeColumnas(VCMapObjeto *pSeccion, int y)
{
    for (Texto const &titulo : {Texto {Bilingue("Artículo|Part"), 0, 290, false, true}, Texto {Bilingue("Cantidad|Quantity"), 300, 110, true, true},
                                Texto {Bilingue("Precio|Price"), 420, 90, true, true}, Texto {Bilingue("Dto.|Disc."), 520, 60, true, true},
                                Texto {Bilingue("Importe|Amount"), 590, 130, true, true}})
        PonTexto(pSeccion, titulo, y, 30);
    PonLinea(pSeccion, 0, 720, y + 30);
}

static void InformeDeLineas(VCMapCaja *pCaja, char const *pszID, EMISalidaInforme eSalida)
{
    VCMapObjeto *pInforme = DeTabla(pCaja, EMITipoMapObjeto::Informe, "LINEAS", pszID, "Líneas por orden");
    SetSalidaInforme(pInforme, eSalida);
    SetPaperSizeInforme(pInforme, EMIPaperSizeInforme::A4);
    SetOrientacionInforme(pInforme, EMIOrientacionInforme::Vertical);
    SetMargenInforme(pInforme, EMIMargenInforme::Fijo);
    for (auto pon : {SetMargenIzquierdoInforme, SetMargenDerechoInforme, SetMargenSuperiorInforme, SetMargenInferiorInforme})
        pon(pInforme, 50);

    VCMapObjeto *pGrupo = Nuevo(pInforme, EMITipoMapObjeto::AgrupamientoInforme, "G_ORDEN", "Orden");
    SetCampoAgrupamientoInforme(pGrupo, Formula("#ORDENES"));
    // Both variables add up the same field. With orders of 100 and 50, TOTAL_ORDEN reaches 100 and
    // then 50, because its calculation restarts with the group, while TOTAL_INFORME reaches 100
    // and then 150. The page footer relies on that when it prints the sum so far.
    for (char const *pszTotal : {"TOTAL_ORDEN", "TOTAL_INFORME"}) {
        VCMapObjeto *pVariable = Nuevo(pInforme, EMITipoMapObjeto::Variable, pszTotal);
        SetTipoVariable(pVariable, EMITipoVariable::Numerico);
        pVariable->SetDataPropiedad(FilaVariable::Decimales, static_cast<unsigned char>(2));
        VCMapObjeto *pCalculo = pInforme->NewObjeto(EMITipoMapObjeto::CalculoInforme);
        SetFormulaCalculoInforme(pCalculo, Formula("#IMPORTE"));
        SetVariableCalculoInforme(pCalculo, pVariable->GetIdentificador());
        if (qstrcmp(pszTotal, "TOTAL_ORDEN") == 0)
            SetReiniciarAgrupamientoCalculoInforme(pCalculo, pGrupo->GetIdentificador());
    }

    // Reuses a section that the report already has and creates it otherwise, so callers needn't
    // know which ones exist. Group sections are looked up with the group's identifier, the others
    // with an empty one.
    const auto seccion = [pInforme, pGrupo](S eTipo) {
        const VCIdentificadorPrimario grupo = EsSeccionAgrupamiento(eTipo) ? pGrupo->GetIdentificador() : VCIdentificadorPrimario();
        QList<VCMapObjeto *> secciones;
        return BuscaSeccionesInforme(pInforme, eTipo, secciones, grupo) ? secciones.first() : CreaSeccionInforme(pInforme, eTipo, grupo);
    };
    SetAnchoSeccionInforme(seccion(S::Detalle), 720);        // also sets the width of the other sections
    // On the first page the column titles are below the report's title.
    VCMapObjeto *pCabecera = seccion(S::CabeceraDeInforme);
    SetAltoSeccionInforme(pCabecera, 100);
    PonTexto(pCabecera, {Bilingue("Líneas por orden|Order lines"), 0, 720, false, true, 8}, 0, 50);
    PonTitulosDeColumnas(pCabecera, 60);
    pCabecera = seccion(S::CabeceraDePagina);
    SetAltoSeccionInforme(pCabecera, 40);
    // The first page already has the titles in the report header, so this header would repeat them
    // there.
    SetVisibleSeccionInforme(pCabecera, Formula("sysPageCurrent > 1"));
    PonTitulosDeColumnas(pCabecera, 0);

    // Bilingue returns a piece of formula, so what follows is joined with the formula's own " + ".
    // The dots follow links from the line to its order and on to the client.
    PonTextos(seccion(S::CabeceraDeAgrupamiento), 30, {{Bilingue("Orden |Order ") + " + #ORDENES + \", \" + #ORDENES.CLIENTES.NAME", 0, 480, false, true},
        {"#ORDENES.VEHICULOS.MATRICULA + \"   \" + #ORDENES.FECHA", 490, 230, true}});
    PonTextos(seccion(S::Detalle), 20, {{"#ARTICULOS.NAME", 0, 290}, {"#CANTIDAD", 300, 110, true}, {"formatNumber(#PRECIO, 2, 1)", 420, 90, true},
        {"#DTO", 520, 60, true}, {"formatNumber(#IMPORTE, 2, 1)", 590, 130, true}});
    VCMapObjeto *pPie = seccion(S::PieDeAgrupamiento);
    PonTextos(pPie, 25, {{"formatNumber(TOTAL_ORDEN, 2, 1)", 590, 130, true, true}});
    // Short line above the order's total. It ends at 650 + 70 = 720, the right edge of the
    // amounts.
    PonLinea(pPie, 650, 70, 1);
    pPie = seccion(S::PieDePagina);
    SetAltoSeccionInforme(pPie, 30);
    VCMapObjeto *pSumaYSigue = PonTexto(pPie, {Bilingue("Suma y sigue |Carried forward ") + " + formatNumber(TOTAL_INFORME, 2, 1)", 0, 400}, 0, 30);
    // The last page has no next one to carry a sum to; the report footer gives the final total.
    SetVisibleControlInforme(pSumaYSigue, Formula("sysPageCurrent < sysPageLast"));
    PonTexto(pPie, {Bilingue("Página |Page ") + " + sysPageCurrent + " + Bilingue(" de | of ") + " + sysPageLast", 520, 200, true}, 0, 30);
    PonTextos(seccion(S::PieDeInforme), 60, {{"\"Total \" + formatNumber(TOTAL_INFORME, 2, 1)", 420, 300, true, true, 2}});
}

// The actions for printing and exporting look up the two report identifiers given here, so this
// must run before CreaAcciones.
void CreaInformes(VCMapCaja *pCaja)
{
    Nuevo(pCaja, EMITipoMapObjeto::ImpresoraLogica, "OFICINA", "Oficina");
    InformeDeLineas(pCaja, "INF_LINEAS", EMISalidaInforme::Fichero);
    InformeDeLineas(pCaja, "INF_LINEAS_VISTA", EMISalidaInforme::PresentacionPreliminar);     // a preview that can be printed
}
