/*
 * Translates the map objects of a report into structures with the measures of one device. The
 * constructor of VCPlanInforme collects the sections by type and grouping level, each section
 * builds its controls, and the calculations come last. Formulas are kept as pointers into the map
 * objects, so these must outlive the plan. While collecting, it also finds out whether the layout
 * depends on the total number of pages, which lets VCMaquetaInforme::Cuenta stop after one pass if
 * it doesn't.
 */
#include "planinforme.h"
#include "catalogue/reports/agrupamientoinforme.h"
#include "catalogue/reports/calculoinforme.h"
#include "catalogue/reports/informe.h"
#include "model/values/vccolor.h"
#include "model/values/vcfont.h"
#include <QGuiApplication>
#include <QPaintDevice>
#include <QScreen>

// The argument must be stored in a map object, because a pointer to a temporary would be invalid
// after the call.
static VCFormula const *OpcionalFormula(VCFormula const &formula)
{
    return formula.IsEmpty() ? nullptr : &formula;
}

// Converts a size in pixels to points. Pixels are those of the screen.
static QFont FontParaPapel(QFont font)
{
    if (font.pointSizeF() <= 0) {
        QScreen const *pPantalla = QGuiApplication::primaryScreen();
        // A font set in pixels would be tiny on a printer with more dots per inch. 16 pixels at 96
        // dots per inch become 16 * 72 / 96 = 12 points.
        font.setPointSizeF(font.pixelSize() * 72.0 / (pPantalla ? pPantalla->logicalDotsPerInch() : 96.0));
    }
    return font;
}

// bAlturaVariable uses eTipo, which is already set because members are initialized in the order of
// their declaration. The setting only has effect on the two text types; a section without such
// controls keeps its designed height.
VCPlanControlInforme::VCPlanControlInforme(VCMapObjeto const *p, QPaintDevice *pDevice)
    : pControl(p)
    , eTipo(GetTipoControlInforme(p))
    , rect(GetRectPixelsControlInforme(p, pDevice->logicalDpiX()))
    , pVisible(OpcionalFormula(GetVisibleControlInforme(p)))
    , pContenido(OpcionalFormula(TieneContenidoControlInforme(p) ? GetContenidoControlInforme(p) : GetCampoObjetoTextoControlInforme(p)))
    , szNombre(p->GetNombre())
    , font(FontParaPapel(GetFuenteControlInforme(p).getFont()), pDevice)
    , nAlineamiento(GetAlineamientoQtControlInforme(p))
    , lapiz(GetColorForegroundControlInforme(p).getColor(QPalette::Active))
    , fondo(GetColorBackgroundControlInforme(p).getColor(QPalette::Active))
    , eFondo(GetFondoOpacoControlInforme(p) ? Qt::OpaqueMode : Qt::TransparentMode)
    , bAlturaVariable(GetAlturaVariableControlInforme(p) && (eTipo == EMITipoControlInforme::Texto || eTipo == EMITipoControlInforme::TextoEnriquecido))
    , bPuedePartirse(GetPuedePartirseControlInforme(p))
{
}

VCPlanSeccionInforme::VCPlanSeccionInforme(VCMapObjeto const *pSeccion, QPaintDevice *pDevice)
    : eTipo(GetTipoSeccionInforme(pSeccion))
    , size(GetAnchoPixelsSeccionInforme(pSeccion, pDevice->logicalDpiX()), GetAltoPixelsSeccionInforme(pSeccion, pDevice->logicalDpiX()))
    , pVisible(OpcionalFormula(GetVisibleSeccionInforme(pSeccion)))
    , pSalto(OpcionalFormula(GetSaltoDePaginaSeccionInforme(pSeccion)))
    , bPuedePartirse(GetPuedePartirseSeccionInforme(pSeccion))
{
    if (VCContenedorMapObjetos::Sublista const *pControles = pSeccion->GetSublista(EMITipoMapObjeto::ControlInforme)) {
        for (VCMapObjeto const *pControl : *pControles)
            controles.emplace_back(pControl, pDevice);
    }
}

// nReinicio is compared with places in m_agrupamientos, so the groupings must have the same order
// there as in the parent object.
VCPlanCalculoInforme::VCPlanCalculoInforme(VCMapObjeto const *pCalculo)
    : pFormula(OpcionalFormula(GetFormulaCalculoInforme(pCalculo)))
    , idVariable(GetVariableCalculoInforme(pCalculo))
    , nReinicio(pCalculo->GetObjetoPadre()->LocalizaIdObjeto(EMITipoMapObjeto::AgrupamientoInforme, GetReiniciarAgrupamientoCalculoInforme(pCalculo)))
    , bAcumulado(GetModoCalculoInforme(pCalculo) == EMIModoCalculoInforme::Acumulado)
{
}

VCPlanInforme::VCPlanInforme(VCMapObjeto const *pInforme, QPaintDevice *pDevice)
    : m_pDevice(pDevice)
    , m_pFondo(GetImagenDibujoFondoInforme(pInforme))
    , m_eAspectoFondo(GetAspectoDibujoInforme(pInforme))
{
    const auto depende = [](VCFormula const *pFormula) {
        // This is a plain text search. A match inside a longer name at worst costs further
        // counting passes.
        return pFormula && pFormula->GetFormula().contains(QLatin1String("pagelast"), Qt::CaseInsensitive);
    };
    const auto secciones = [&](EMITipoSeccionInforme eTipo, int nNivel) {
        QList<VCMapObjeto *> objetos;
        GetSeccionesInforme(pInforme, eTipo, objetos, nNivel);
        Secciones resultado;
        resultado.reserve(size_t(objetos.size()));
        for (VCMapObjeto const *pSeccion : qAsConst(objetos)) {
            VCPlanSeccionInforme const &plan = resultado.emplace_back(pSeccion, pDevice);
            m_bUsaTotalPaginas = m_bUsaTotalPaginas || depende(plan.pVisible) || depende(plan.pSalto);
            // The content matters only if the height of the control depends on it. A text such as
            // 3 of 10 in a control of fixed height needs a single count.
            for (VCPlanControlInforme const &control : plan.controles)
                m_bUsaTotalPaginas = m_bUsaTotalPaginas || (control.bAlturaVariable && depende(control.pContenido));
        }
        return resultado;
    };
    using S = EMITipoSeccionInforme;
    m_cabecerasInforme = secciones(S::CabeceraDeInforme, 0);
    m_cabecerasPagina = secciones(S::CabeceraDePagina, 0);
    m_detalles = secciones(S::Detalle, 0);
    m_piesPagina = secciones(S::PieDePagina, 0);
    m_piesInforme = secciones(S::PieDeInforme, 0);
    for (int n = 0; n < NumeroAgrupamientosInforme(pInforme); n++) {
        VCFormula const &campo = GetCampoAgrupamientoInforme(GetAgrupamientoInforme(pInforme, n));
        m_agrupamientos.push_back({OpcionalFormula(campo), secciones(S::CabeceraDeAgrupamiento, n), secciones(S::PieDeAgrupamiento, n)});
    }
    // The calculations have an atomic member and can't be moved. A deque builds them in place and
    // doesn't move them when it grows.
    if (VCContenedorMapObjetos::Sublista const *pCalculos = pInforme->GetSublista(EMITipoMapObjeto::CalculoInforme)) {
        for (VCMapObjeto const *pCalculo : *pCalculos)
            m_calculos.emplace_back(pCalculo);
    }
}
