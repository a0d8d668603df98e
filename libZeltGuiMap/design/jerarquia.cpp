// Computes which controls a layout contains, and their order or cells. A form stores only the controls' rectangles.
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

// True: in a container with this layout, a control with rectangle u comes before one with rectangle v.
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

// Returns the smallest control around a layout. Null if there is none, or if it is a layout, too.
static VCMapObjeto const *GetCajaAlrededor(VCMapObjeto const *pLayout, Controles const &aControles)
{
    const QRect rectLayout = GetRectControl(pLayout);
    VCMapObjeto const *pInterior = nullptr;
    int nArea = 0;
    for (VCMapObjeto const *pControl : aControles) {
        const QRect rect = GetRectControl(pControl);
        if (rect == rectLayout || !rect.contains(rectLayout))
            continue;
        if (!pInterior || rect.width() * rect.height() < nArea) {
            pInterior = pControl;
            nArea = rect.width() * rect.height();
        }
    }
    return pInterior && GetTipoControl(pInterior) != EMITipoControl::Layout ? pInterior : nullptr;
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

    // A control that is drawn around a layout contains it. If it is drawn around several, it contains only the first one.
    QSet<VCMapObjeto const *> enCajas;
    for (VCMapObjeto const *pLayout : qAsConst(aLayouts)) {
        VCMapObjeto const *pCaja = GetCajaAlrededor(pLayout, aControles);
        if (pCaja && !jerarquia.contains(pCaja)) {
            jerarquia[pCaja].append(pLayout);
            enCajas.insert(pLayout);
        }
    }

    // All other controls belong to the innermost layout around them, or else to the form's layout.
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

// A new column begins where a control starts to the right of the one before it. Spacers don't count.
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

using Celda = VCMapFormularioControles::Celda;
using Celdas = VCMapFormularioControles::Celdas;

static bool HayDosEnUnaCelda(Controles const &aPorX, Celdas const &celdas)
{
    QSet<QPair<int, int>> ocupadas;
    for (VCMapObjeto const *pControl : aPorX)
        ocupadas.insert({celdas[pControl].nFila, celdas[pControl].nColumna});
    return ocupadas.size() < aPorX.size();
}

// Finds other columns, if two controls would be in the same cell. A new column begins where a row would have two controls
// in one column, or to the right of the column's narrowest control. Wide controls span several columns.
static void ReparteColumnas(Controles const &aPorX, Celdas &celdas)
{
    QList<int> aInicios;
    QSet<int> filas;                                     // rows with a control in the current column
    int nFin = 0;
    for (int i = 0; i < aPorX.size();) {
        const int nX = GetXControl(aPorX.at(i));
        int nHasta = i;
        bool bOtra = aInicios.isEmpty() || nX >= nFin;
        for (; nHasta < aPorX.size() && GetXControl(aPorX.at(nHasta)) == nX; nHasta++)
            bOtra = bOtra || filas.contains(celdas[aPorX.at(nHasta)].nFila);
        if (bOtra) {
            aInicios.append(nX);
            filas.clear();
            nFin = INT_MAX;
        }
        for (; i < nHasta; i++) {
            Celda &celda = celdas[aPorX.at(i)];
            celda.nColumna = aInicios.size() - 1;
            filas.insert(celda.nFila);
            nFin = qMin(nFin, nX + GetAnchoControl(aPorX.at(i)));
        }
    }
    QHash<int, int> siguientes;                          // next used column of each row; filled from the right
    for (int i = aPorX.size() - 1; i >= 0; i--) {
        Celda &celda = celdas[aPorX.at(i)];
        const int nDerecha = GetXControl(aPorX.at(i)) + GetAnchoControl(aPorX.at(i));
        const int nTope = siguientes.value(celda.nFila, aInicios.size());
        while (celda.nColumna + celda.nColumnas < nTope && aInicios.at(celda.nColumna + celda.nColumnas) < nDerecha)
            celda.nColumnas++;
        siguientes.insert(celda.nFila, celda.nColumna);
    }
}

Celdas VCMapFormularioControles::CalculaCeldasGrid(Controles const &aControles) const
{
    Controles aPorX;
    OrdenaMOControlesPorX(aControles, aPorX);
    Celdas celdas;
    VCMapObjeto const *pAnterior = nullptr;
    int nFila = 0;
    for (VCMapObjeto const *pControl : aControles) {
        nFila += pAnterior && GetYControl(pAnterior) + GetAltoControl(pAnterior) <= GetYControl(pControl);
        celdas.insert(pControl, {nFila, CalculaColumnaControlEnGrid(pControl, aPorX), 1});
        pAnterior = pControl;
    }
    const auto esEspaciador = [](VCMapObjeto const *p) { return GetTipoControl(p) == EMITipoControl::Espaciador; };
    aPorX.erase(std::remove_if(aPorX.begin(), aPorX.end(), esEspaciador), aPorX.end());
    if (HayDosEnUnaCelda(aPorX, celdas))
        ReparteColumnas(aPorX, celdas);
    return celdas;
}
