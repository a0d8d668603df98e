#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "vcmapformulariocontroles.h"
#include <QRect>
#include <QSet>

using Controles = QList<VCMapObjeto const *>;

static Controles GetControles(VCMapObjeto const *pFormulario)
{
    Controles aControles;
    auto const *pSublista = pFormulario->GetSublista(EMITipoMapObjeto::Control);
    for (int i = 0; pSublista && i < pSublista->size(); i++) {
        if (pSublista->at(i))
            aControles.append(pSublista->at(i));
    }
    return aControles;
}

static EMITipoLayout GetTipoLayout(VCMapObjeto const *pContenedor)
{
    return pContenedor->GetTipo() == EMITipoMapObjeto::Formulario ? GetTipoLayoutFormulario(pContenedor) : GetTipoLayoutControl(pContenedor);
}

// Whether a control goes before another one in a container of that sort.
static bool VaAntes(EMITipoLayout eTipo, QRect const &u, QRect const &v)
{
    switch (eTipo) {
    case EMITipoLayout::Horizontal:
        return v.x() > u.x();
    case EMITipoLayout::Vertical:
        return v.y() > u.y();
    case EMITipoLayout::Grid: {
        const bool bEncima = u.y() + u.height() < v.y();
        const bool bMismaFila = u.y() < v.y() + v.height() && u.y() + u.height() > v.y();
        return bEncima || (u.x() < v.x() && bMismaFila);
    }
    case EMITipoLayout::Ninguno:
        break;
    }
    return false;
}

bool VCMapFormularioControles::CalculaJerarquiaLayoutsMOFormulario(VCMapObjeto const *pFormulario, Jerarquia &jerarquia) const
{
    if (!pFormulario->HaySublista(EMITipoMapObjeto::Control))
        return false;
    jerarquia.clear();
    const Controles aControles = GetControles(pFormulario);
    Controles aLayouts;
    for (VCMapObjeto const *pControl : aControles) {
        if (EsLayoutControl(pControl) && GetTipoLayoutControl(pControl) != EMITipoLayout::Ninguno)
            aLayouts.append(pControl);
    }

    // A box drawn around a layout holds it.
    QSet<VCMapObjeto const *> enCajas;
    for (VCMapObjeto const *pControl : aControles) {
        if (GetTipoControl(pControl) == EMITipoControl::Layout)
            continue;
        const QRect rect = GetRectControl(pControl);
        for (VCMapObjeto const *pLayout : qAsConst(aLayouts)) {
            const QRect rectLayout = GetRectControl(pLayout);
            if (pLayout != pControl && rectLayout != rect && rect.contains(rectLayout)) {
                jerarquia[pControl].append(pLayout);
                enCajas.insert(pLayout);
                break;
            }
        }
    }

    // Everything else goes into the innermost layout around it, else into the form's.
    for (VCMapObjeto const *pControl : aControles) {
        const bool bPuedeContener = EsLayoutControl(pControl);
        if (bPuedeContener && enCajas.contains(pControl))
            continue;
        const QRect rect = GetRectControl(pControl);
        const Controles aContenidos = jerarquia.value(pControl);
        VCMapObjeto const *pMejor = pFormulario;
        QRect rectMejor;
        for (VCMapObjeto const *pLayout : qAsConst(aLayouts)) {
            const QRect rectLayout = GetRectControl(pLayout);
            if (pLayout == pControl || !rectLayout.contains(rect) || aContenidos.contains(pLayout) || (bPuedeContener && rectLayout == rect))
                continue;
            if (pMejor == pFormulario || !rectLayout.contains(rectMejor)) {
                pMejor = pLayout;
                rectMejor = rectLayout;
            }
        }
        const EMITipoLayout eTipo = GetTipoLayout(pMejor);
        Controles &aLista = jerarquia[pMejor];
        const auto it = std::find_if(aLista.begin(), aLista.end(),
                                     [&](VCMapObjeto const *pOtro) { return VaAntes(eTipo, rect, GetRectControl(pOtro)); });
        aLista.insert(it, pControl);
    }
    return true;
}

void VCMapFormularioControles::OrdenaMOControlesPorX(Controles const &aControles, Controles &aOrdenados) const
{
    for (VCMapObjeto const *pControl : aControles) {
        const auto it = std::upper_bound(aOrdenados.begin(), aOrdenados.end(), pControl,
                                         [](VCMapObjeto const *p1, VCMapObjeto const *p2) { return GetXControl(p1) < GetXControl(p2); });
        aOrdenados.insert(it, pControl);
    }
}

// A column begins where a control starts right of the one before it; spacers make none.
int VCMapFormularioControles::CalculaColumnaControlEnGrid(VCMapObjeto const *pControl, Controles const &aPorX) const
{
    int nColumna = 0;
    VCMapObjeto const *pAnterior = nullptr;
    for (VCMapObjeto const *pOtro : aPorX) {
        if (GetTipoControl(pOtro) == EMITipoControl::Espaciador)
            continue;
        if (GetXControl(pOtro) > GetXControl(pControl))
            break;
        if (pAnterior && GetXControl(pOtro) >= GetXControl(pAnterior) + GetAnchoControl(pAnterior))
            nColumna++;
        pAnterior = pOtro;
    }
    return nColumna;
}

bool VCMapFormularioControles::EmpiezaFilaEnGrid(VCMapObjeto const *pControl, VCMapObjeto const *pAnterior) const
{
    return pAnterior && GetYControl(pAnterior) + GetAltoControl(pAnterior) <= GetYControl(pControl);
}
