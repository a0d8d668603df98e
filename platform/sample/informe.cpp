/*
 * Builds a printed report on the table LINEAS inside a box, grouped by order, with a total for
 * each order and one for the whole report. CreaInforme sets up the page first, then the group and
 * the total variables, because the calculations and the group's sections refer to those by
 * identifier. Each section is then looked up or created, and Textos fills it with one row of
 * formula controls. The sections share horizontal positions only by their numbers, so a column
 * that moves has to move in each of them.
 */
#include "cajastaller.h"
#include "piezas.h"
#include "catalogue/agrupamientoinforme.h"
#include "catalogue/calculoinforme.h"
#include "catalogue/controlinforme.h"
#include "catalogue/informe.h"
#include "catalogue/seccioninforme.h"
#include "catalogue/variable.h"

using S = EMITipoSeccionInforme;

// One control in a row. The content is a formula and not plain text, so fixed words need quotes of
// their own inside the string, as in "\"Precio\"", while "#PRECIO" reads a field.
struct Texto
{
    char const *pszContenido;
    int x, nAncho;
    bool bDerecha = false;
};

// Gives each control the full height of the section and centres its text vertically, so the texts
// of a row line up without a vertical position of their own.
static void Textos(VCMapObjeto *pSeccion, int nAlto, std::initializer_list<Texto> textos)
{
    SetAltoSeccionInforme(pSeccion, nAlto);
    for (Texto const &texto : textos) {
        VCMapObjeto *pControl = pSeccion->NewObjeto(EMITipoMapObjeto::ControlInforme);
        SetContenidoControlInforme(pControl, Formula(texto.pszContenido));
        SetXControlInforme(pControl, texto.x);
        SetAnchoControlInforme(pControl, texto.nAncho);
        SetAltoControlInforme(pControl, nAlto);
        SetAlineamientoVerticalControlInforme(pControl, EMIAlineacionVerticalGeneric::Centrado);
        if (texto.bDerecha)
            SetAlineamientoHorizontalControlInforme(pControl, EMIAlineacionHorizontalGeneric::Derecha);
    }
}

void CreaInforme(VCMapCaja *pCaja)
{
    Nuevo(pCaja, EMITipoMapObjeto::ImpresoraLogica, "OFICINA", "Oficina");

    VCMapObjeto *pInforme = DeTabla(pCaja, EMITipoMapObjeto::Informe, "LINEAS", "INF_LINEAS", "Líneas por orden");
    SetSalidaInforme(pInforme, EMISalidaInforme::Fichero);
    SetPaperSizeInforme(pInforme, EMIPaperSizeInforme::A4);
    SetOrientacionInforme(pInforme, EMIOrientacionInforme::Vertical);
    SetMargenInforme(pInforme, EMIMargenInforme::Fijo);
    for (auto pon : {SetMargenIzquierdoInforme, SetMargenDerechoInforme, SetMargenSuperiorInforme, SetMargenInferiorInforme})
        pon(pInforme, 50);

    VCMapObjeto *pGrupo = Nuevo(pInforme, EMITipoMapObjeto::AgrupamientoInforme, "G_ORDEN", "Orden");
    SetCampoAgrupamientoInforme(pGrupo, Formula("#ORDENES"));
    // Both variables take #IMPORTE through a calculation of their own. Only the one for
    // TOTAL_ORDEN is tied to the group, so it restarts with each order while TOTAL_INFORME runs
    // on.
    for (char const *pszTotal : {"TOTAL_ORDEN", "TOTAL_INFORME"}) {
        VCMapObjeto *pVariable = Nuevo(pInforme, EMITipoMapObjeto::Variable, pszTotal);
        SetTipoVariable(pVariable, EMITipoVariable::Numerico);
        pVariable->SetDataPropiedad(4, static_cast<unsigned char>(2));
        VCMapObjeto *pCalculo = pInforme->NewObjeto(EMITipoMapObjeto::CalculoInforme);
        SetFormulaCalculoInforme(pCalculo, Formula("#IMPORTE"));
        SetVariableCalculoInforme(pCalculo, pVariable->GetIdentificador());
        if (qstrcmp(pszTotal, "TOTAL_ORDEN") == 0)
            SetReiniciarAgrupamientoCalculoInforme(pCalculo, pGrupo->GetIdentificador());
    }

    // Reuses a section of that type if the report already has one. The group's identifier goes
    // along just for group sections; for the others it stays empty.
    const auto seccion = [pInforme, pGrupo](S eTipo) {
        const VCIdentificadorPrimario grupo = EsSeccionAgrupamiento(eTipo) ? pGrupo->GetIdentificador() : VCIdentificadorPrimario();
        QList<VCMapObjeto *> secciones;
        return BuscaSeccionesInforme(pInforme, eTipo, secciones, grupo) ? secciones.first() : CreaSeccionInforme(pInforme, eTipo, grupo);
    };
    Textos(seccion(S::CabeceraDeInforme), 100, {{"\"Líneas por orden\"", 0, 720}});
    // Positions and widths match those of the detail section below. The last column ends at 590 +
    // 130 = 720, the width of the title.
    Textos(seccion(S::CabeceraDePagina), 40, {{"\"Artículo\"", 0, 320}, {"\"Cantidad\"", 330, 80, true}, {"\"Precio\"", 420, 90, true},
        {"\"Dto.\"", 520, 60, true}, {"\"Importe\"", 590, 130, true}});
    Textos(seccion(S::CabeceraDeAgrupamiento), 30, {{"\"Orden \" + #ORDENES + \", \" + #ORDENES.CLIENTES.NAME", 0, 720}});
    Textos(seccion(S::Detalle), 20, {{"#ARTICULOS.NAME", 0, 320}, {"#CANTIDAD", 330, 80, true}, {"#PRECIO", 420, 90, true},
        {"#DTO", 520, 60, true}, {"#IMPORTE", 590, 130, true}});
    // Same place as the amount column, so the order's total stands under the amounts.
    Textos(seccion(S::PieDeAgrupamiento), 25, {{"TOTAL_ORDEN", 590, 130, true}});
    Textos(seccion(S::PieDePagina), 30, {{"\"Suma y sigue \" + TOTAL_INFORME", 0, 400}, {"sysPageCurrent + \" de \" + sysPageLast", 590, 130, true}});
    Textos(seccion(S::PieDeInforme), 60, {{"\"Total \" + TOTAL_INFORME", 420, 300, true}});
}
