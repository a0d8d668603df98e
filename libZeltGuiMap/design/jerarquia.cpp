// Which controls a layout holds, and in which order or cells: forms only store where they lie.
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

// The box directly around a layout. Null when there is none, or another layout lies between them.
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

    // A box drawn around a layout holds it.
    QSet<VCMapObjeto const *> enCajas;
    for (VCMapObjeto const *pLayout : qAsConst(aLayouts)) {
        VCMapObjeto const *pCaja = GetCajaAlrededor(pLayout, aControles);
        if (pCaja && !jerarquia.contains(pCaja)) {
            jerarquia[pCaja].append(pLayout);
            enCajas.insert(pLayout);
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

using Celda = VCMapFormularioControles::Celda;
using Celdas = VCMapFormularioControles::Celdas;

static bool HayDosEnUnaCelda(Controles const &aPorX, Celdas const &celdas)
{
    QSet<QPair<int, int>> ocupadas;
    for (VCMapObjeto const *pControl : aPorX)
        ocupadas.insert({celdas[pControl].nFila, celdas[pControl].nColumna});
    return ocupadas.size() < aPorX.size();
}

// A wide control covers others' columns. A new one begins where a row would have two in the same, or beside its narrowest.
static void ReparteColumnas(Controles const &aPorX, Celdas &celdas)
{
    QList<int> aInicios;
    QSet<int> filas;                                     // of the current column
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
    QHash<int, int> siguientes;                          // of each row, from right to left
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
