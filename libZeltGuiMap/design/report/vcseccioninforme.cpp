/*
 * Shows one section of a report as a container of controls and creates new controls in its map
 * object. Existing controls are wrapped in a VCCtrlBaseInforme with its widget. A field dropped on
 * the section becomes a control whose type, names, alignment and size are derived from the field.
 * Sizes pass through PixelsPorPulgadaDiseno, so sections and controls share one scale.
 */
#include "vcseccioninforme.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/genericos.h"
#include "catalogue/reglas.h"
#include "catalogue/reports/controlinforme.h"
#include "catalogue/reports/informe.h"
#include "catalogue/reports/seccioninforme.h"
#include "design/trackers/geometriadiseno.h"
#include "vcctrlbaseinforme.h"

VCSeccionInforme::VCSeccionInforme(QWidget *pParent) : VCContenedorControles(EMITipoMapObjeto::ControlInforme, eDiseno, pParent)
{
    SetColorFondo(Qt::white);
}

void VCSeccionInforme::SetMapObjetoContenedor(VCMapObjeto *pSeccion)
{
    // The new section is stored before the old controls are deleted. The resize comes before the
    // controls are created and takes its size from the new section; with a null section the widget
    // stays empty and keeps its size.
    m_pMapObjeto = pSeccion;
    DeleteAllControles();
    if (!pSeccion)
        return;
    resize(sizeHint());
    CreaControles();
}

QSize VCSeccionInforme::sizeHint() const
{
    if (!m_pMapObjeto)
        return size();
    return QSize(GetAnchoPixelsSeccionInforme(m_pMapObjeto, PixelsPorPulgadaDiseno),
                 GetAltoPixelsSeccionInforme(m_pMapObjeto, PixelsPorPulgadaDiseno));
}

// The detail section may be printed in several columns. The other sections are as wide as all columns together.
QSize VCSeccionInforme::GetSizeMinimo() const
{
    VCMapObjeto const *pInforme = GetInformeSeccionInforme(m_pMapObjeto);
    // Tells how many times a section's width fits into the full width. A column count of 0 is
    // treated as 1, which also prevents a division by zero below.
    const auto veces = [pInforme](VCMapObjeto const *pSeccion) {
        return GetTipoSeccionInforme(pSeccion) == EMITipoSeccionInforme::Detalle ? qMax(1, int(GetColumnasDeDetalleInforme(pInforme))) : 1;
    };
    // Full width in pixels that the widest control of the report requires. In a detail section
    // with 3 columns, a control that ends at pixel 100 requires 300.
    int nEntero = 0;
    for (VCMapObjeto const *pSeccion : FilasSelector::Hijos(pInforme, EMITipoMapObjeto::SeccionInforme)) {
        for (VCMapObjeto const *pControl : FilasSelector::Hijos(pSeccion, EMITipoMapObjeto::ControlInforme))
            nEntero = qMax(nEntero, veces(pSeccion) * (GetRectPixelsControlInforme(pControl, PixelsPorPulgadaDiseno).right() + 1));
    }
    // Divides the full width among the columns and rounds up, so that no pixel is lost: 400 pixels
    // in 3 columns give (400 + 2) / 3 = 134 for the detail section, and 400 for the others.
    return CalculaSizeMin().expandedTo(QSize((nEntero + veces(m_pMapObjeto) - 1) / veces(m_pMapObjeto), 0));
}

void VCSeccionInforme::SetAncho(int nAncho) { SetAnchoPixelsSeccionInforme(m_pMapObjeto, nAncho, PixelsPorPulgadaDiseno); }
void VCSeccionInforme::SetAlto(int nAlto) { SetAltoPixelsSeccionInforme(m_pMapObjeto, nAlto, PixelsPorPulgadaDiseno); }

QIcon VCSeccionInforme::GetIconoControl(int nTipo, ESubtipoControl) const
{
    QString szIcono;
    GetMimeSourceIcosTipoControlInforme(EMITipoControlInforme(nTipo), szIcono);
    return QIcon(szIcono);
}

VCCtrlBase *VCSeccionInforme::CreaControl(VCMapObjeto *pControl)
{
    return new VCCtrlBaseInforme(pControl, new VCCtrlInformeWidget(pControl, this));
}

VCMapObjeto *VCSeccionInforme::NewMapControl(int nTipo, ESubtipoControl)
{
    const auto eTipo = EMITipoControlInforme(nTipo);
    VCMapObjeto *pControl = m_pMapObjeto->NewObjeto(EMITipoMapObjeto::ControlInforme);
    SetTipoControlInforme(pControl, eTipo);
    // Text controls start without a formula. The name gives them something to show and is also
    // what their size hint is measured from.
    if (eTipo == EMITipoControlInforme::Texto || eTipo == EMITipoControlInforme::TextoEnriquecido)
        pControl->SetNombre(tr("Texto"));
    return pControl;
}

// Creates one control without a label, because column titles are in other sections.
QList<VCMapObjeto *> VCSeccionInforme::NewMapControlesDeCampo(QPoint const &punto, QByteArray const &baFormula, QByteArrayList const &)
{
    using K = EMITipoControlInforme;
    constexpr int nColumnaIcono = 2;
    VCFormula formula(QString::fromLatin1(baFormula));
    int nColumnaEstatica = 0;
    VCMapObjeto const *pCampo = GetMapCampoFormula(formula, GetTablaAsociada(m_pMapObjeto), &nColumnaEstatica);
    // Set only if the field points to a master table. It is kept apart because pCampo may be
    // replaced by the master's name field, while the control still takes its identifier and names
    // from the link.
    VCMapObjeto const *pEnlace = pCampo && GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Maestro ? pCampo : nullptr;
    VCMapObjeto const *pMaestra = pEnlace ? GetMapTablaEnlazada(pEnlace) : nullptr;
    if (VCMapObjeto const *pNombre = pMaestra ? GetCampoNombre(pMaestra) : nullptr) {        // shows the master's name, as forms do
        // Extends the path by one step: a link CLIENTE whose master has the name field NOMBRE
        // gives CLIENTE.NOMBRE.
        formula.SetFormula(formula.GetFormula() + QLatin1Char('.') + pNombre->GetIdentificador().GetTexto());
        pCampo = pNombre;
    }
    // Copies pCampo, so it must be defined after the replacement above. It must not be called
    // while pCampo is null; the next test checks that first.
    const auto es = [pCampo](EMITipoCampoObjeto e) { return GetTipoCampo(pCampo) == EMITipoCampo::Objeto && GetTipoCampoObjeto(pCampo) == e; };
    // Leaves before NewMapControl, so that a formula without a field, or a binary one, adds no
    // object to the section.
    if (!pCampo || es(EMITipoCampoObjeto::Binario))
        return {};
    const K eTipo = es(EMITipoCampoObjeto::Dibujo) || nColumnaEstatica == nColumnaIcono ? K::CampoObjetoDibujo
        : es(EMITipoCampoObjeto::TextoEnriquecido) ? K::TextoEnriquecido : K::Texto;
    VCMapObjeto *pControl = NewMapControl(int(eTipo), eSinSubtipo);
    pControl->SetIdentificadorOnly((pEnlace ? pEnlace : pCampo)->GetIdentificador(), true);
    pControl->SetNombres((pEnlace ? pEnlace : pCampo)->GetNombres());
    // A static column of a numeric field isn't treated as the number itself, so it gets neither
    // right alignment nor decimals.
    const bool bNumero = !nColumnaEstatica && (GetTipoCampo(pCampo) == EMITipoCampo::Numerico || GetTipoCampo(pCampo) == EMITipoCampo::FormulaNumerica);
    const bool bImporte = bNumero && GetDecimalesCampo(pCampo) > 0;
    (eTipo == K::Texto ? SetContenidoControlInforme
     : eTipo == K::TextoEnriquecido ? SetCampoObjetoTextoControlInforme : SetCampoDibujoControlInforme)(pControl, formula);
    if (bNumero)
        SetAlineamientoHorizontalControlInforme(pControl, EMIAlineacionHorizontalGeneric::Derecha);

    // Serves just to compute the size and write the geometry, which go to the map object, so no
    // widget is passed. CreaControl makes the visible one.
    VCCtrlBaseInforme control(pControl, nullptr);
    // The minimum applies first and the section's size last, so a small section wins. A number
    // with decimals and an estimated width of 56 gets 80, but 60 in a section 60 pixels wide.
    const QSize suyo = control.GetSizeHint().expandedTo(QSize(bImporte ? 80 : 40, 12)).boundedTo(size());
    const QPoint posicion = GeometriaDiseno::PosicionDentro(QRect(punto, suyo), size(), false);
    control.SetX(posicion.x());
    control.SetY(posicion.y());
    control.SetAncho(suyo.width());
    control.SetAlto(suyo.height());
    // Sets this formula only after the size is computed: it would make the control too wide.
    if (bImporte) {
        // With 2 decimals, IMPORTE becomes formatNumber(IMPORTE, 2, 1).
        formula.SetFormula(QStringLiteral("formatNumber(%1, %2, 1)").arg(formula.GetFormula()).arg(GetDecimalesCampo(pCampo)));
        SetContenidoControlInforme(pControl, formula);
    }
    return {pControl};
}
