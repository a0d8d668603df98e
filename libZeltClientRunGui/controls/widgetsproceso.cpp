/*
 * Resolves a textual path, typed in an instruction or given by a script, to a widget or data
 * control. BuscaLugar follows the first part and returns a starting widget plus the rest of the
 * path, and the two lookups then differ only in how they treat that rest.
 */
#include "widgetsproceso.h"
#include "catalogue/processes/instruccion.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesador.h"
#include "shell/vcmainwindowmap.h"
#include "vcpvcontrol.h"

namespace {
// Result of following the first part of a path: the widget that it names, or the
// processor's control, and the rest of the path.
struct Lugar
{
    QWidget *pWidget = nullptr;
    QString szResto;
    bool bRelativo = false;
    bool bVentana = false;                                // the main window itself
};
}

static Lugar BuscaLugar(VCProcesador *pProcesador, QString const &szID)
{
    // The principal processor decides the starting point. If its main object is a Marco, each path
    // begins at the main window, with or without a full stop in front.
    VCProcesador *pPrincipal = pProcesador->GetProcesadorPrincipal();
    const bool bMarco = pPrincipal->m_pMOMain && pPrincipal->m_pMOMain->GetTipo() == EMITipoMapObjeto::Marco;
    if (!bMarco && !szID.startsWith(QLatin1Char('.')))
        return {pPrincipal->m_pWidgetEventos, szID, true, false};

    auto *pVentana = qobject_cast<VCMainWindowMap *>(GetMainWindow());
    QStringList partes;
    PartirIDCampo(bMarco ? szID : szID.mid(1), partes);
    // With too few parts to name a view, the result is the main window itself, or null if there is
    // none.
    if (!pVentana || partes.size() < (bMarco ? 1 : 2))
        return {pVentana, QString(), false, true};
    if (!bMarco)
        // Ignores the first part: paths with a full stop in front always begin at the views of the main window.
        partes.removeFirst();
    Lugar lugar;
    // Outside a Marco, ".A.B.C" drops A, looks up view B and leaves "C" as the rest. In a Marco,
    // "B.C" gives the same result.
    lugar.pWidget = pVentana->m_mapVistasDock.value(VCIdentificadorPrimario(partes.takeFirst()));
    if (!partes.isEmpty())
        ComponerIDCampo(partes, lugar.szResto);
    return lugar;
}

QWidget *ProcesadorClient_GetWidget(VCProcesador *pProcesador, QString const &szID)
{
    const Lugar lugar = BuscaLugar(pProcesador, szID);
    auto *pPVC = qobject_cast<VCPVControl *>(lugar.pWidget);
    // An empty relative path means the control's own main widget, not the control that wraps it.
    if (lugar.bRelativo && lugar.szResto.isEmpty())
        return pPVC ? pPVC->GetWidgetMain() : nullptr;
    if (pPVC && pPVC->TieneControles() && !lugar.szResto.isEmpty())
        return pPVC->GetControl(lugar.szResto);
    return lugar.bRelativo ? nullptr : lugar.pWidget;
}

VCPVControl *ProcesadorClient_GetPVC(VCProcesador *pProcesador, QString const &szID)
{
    const Lugar lugar = BuscaLugar(pProcesador, szID);
    auto *pPVC = qobject_cast<VCPVControl *>(lugar.pWidget);
    if (pPVC && pPVC->TieneControles() && !lugar.szResto.isEmpty())
        return pPVC->GetControlPVC(lugar.szResto);
    return lugar.bRelativo ? pPVC : nullptr;
}

QWidget *ProcesadorClient_GetWidget(VCProcesador *pProcesador, VCMapObjeto const *pInstr)
{
    return ProcesadorClient_GetWidget(pProcesador, GetParamInstruccion(pInstr, 1));
}

VCPVControl *ProcesadorClient_GetPVC(VCProcesador *pProcesador, VCMapObjeto const *pInstr)
{
    return ProcesadorClient_GetPVC(pProcesador, GetParamInstruccion(pInstr, 1));
}
