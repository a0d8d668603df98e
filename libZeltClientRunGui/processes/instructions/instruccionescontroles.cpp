// Instructions that show, hide, enable and style widgets, or set the focus.
#include "boxes/files/vcbankfile.h"
#include "boxes/vcmapcaja.h"
#include "controls/vcpvcontrol.h"
#include "controls/widgetsproceso.h"
#include "model/values/vcdato.h"
#include "processes/instructions/tablainstrucciones.h"
#include "processes/vcprocesador.h"
#include "shell/vcgestorrecursos.h"
#include <QScrollArea>

template <void (QWidget::*pFuncion)()> static void Haz(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    if (QWidget *pWidget = ProcesadorClient_GetWidget(&proceso, pInstr))
        (pWidget->*pFuncion)();
}

template <bool bHabilitar> static void Habilita(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    if (QWidget *pWidget = ProcesadorClient_GetWidget(&proceso, pInstr))
        pWidget->setEnabled(bHabilitar);
}

template <bool (QWidget::*pFuncion)() const> static void Pregunta(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    QWidget const *pWidget = ProcesadorClient_GetWidget(&proceso, pInstr);
    GuardaRetorno(proceso, pInstr, 2, pWidget && (pWidget->*pFuncion)());
}

static void EstableceFoco(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    QWidget *pWidget = ProcesadorClient_GetWidget(&proceso, pInstr);
    if (!pWidget) {
        // The parameter names a column of a grid: the grid opens its editor there.
        const QString szID = GetParamInstruccion(pInstr, 1);
        const int nPunto = szID.lastIndexOf(QLatin1Char('.'));
        if (VCPVControl *pRejilla = ProcesadorClient_GetPVC(&proceso, szID.left(qMax(nPunto, 0))))
            pRejilla->EditaColumna(VCIdentificadorPrimario(szID.mid(nPunto + 1)));
        return;
    }
    pWidget->setFocus(Qt::OtherFocusReason);
    selectAllText(pWidget);
    for (QWidget *p = pWidget; p; p = p->parentWidget())
        if (auto *pArea = qobject_cast<QScrollArea *>(p))
            pArea->ensureWidgetVisible(pWidget, 50, 50);
}

static VCMapCaja const *CajaDelProceso(VCProcesador &proceso)
{
    VCMapObjeto const *pObjeto = proceso.GetProcesadorPrincipal()->m_pMOMain;
    return pObjeto ? pObjeto->GetCaja() : nullptr;
}

static void EstablecePaleta(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    QWidget *pWidget = ProcesadorClient_GetWidget(&proceso, pInstr);
    VCMapCaja const *pCaja = CajaDelProceso(proceso);
    QPalette const *pPaleta = pWidget && pCaja ? pCaja->m_gestorPaletas.getPaleta(GetParamInstruccion(pInstr, 2)) : nullptr;
    if (pPaleta)
        pWidget->setPalette(*pPaleta);
}

static void EstableceFuente(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    QWidget *pWidget = ProcesadorClient_GetWidget(&proceso, pInstr);
    VCMapCaja const *pCaja = CajaDelProceso(proceso);
    QFont const *pFuente = pWidget && pCaja ? pCaja->findDefineFont(GetParamInstruccion(pInstr, 2)) : nullptr;
    if (pFuente)
        pWidget->setFont(*pFuente);
}

static void EstableceCSS(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    if (QWidget *pWidget = ProcesadorClient_GetWidget(&proceso, pInstr))
        pWidget->setStyleSheet(CalculaTextoOpcional(proceso, pInstr, 2));
}

static void EstableceCSSDeFichero(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    QWidget *pWidget = ProcesadorClient_GetWidget(&proceso, pInstr);
    if (VCBankFile const *pFichero = pWidget ? GetFicheroDeBanco(proceso, pInstr, 2) : nullptr)
        pWidget->setStyleSheet(QString::fromUtf8(pFichero->m_baContenido));
}

using C = EMIComandoInstruccion;
static const VCFilaInstruccion<VCProcesador> aFilasControles[] = {
    {C::InterfazMostrar, Haz<&QWidget::show>},
    {C::InterfazOcultar, Haz<&QWidget::hide>},
    {C::InterfazHabilitar, Habilita<true>},
    {C::InterfazDeshabilitar, Habilita<false>},
    {C::InterfazEstablecerFoco, EstableceFoco},
    {C::InterfazEstablecerPaleta, EstablecePaleta},
    {C::InterfazEstablecerFuente, EstableceFuente},
    {C::InterfazQuitarFoco, Haz<&QWidget::clearFocus>},
    {C::InterfazEstaHabilitado, Pregunta<&QWidget::isEnabled>},
    {C::InterfazEstaVisible, Pregunta<&QWidget::isVisible>},
    {C::InterfazTieneFoco, Pregunta<&QWidget::hasFocus>},
    {C::InterfazEstablecerCSS, EstableceCSS},
    {C::InterfazEstablecerCSS_FileScript, EstableceCSSDeFichero},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesControles;
const VCFamiliaInstrucciones<VCProcesador> InstruccionesControles(aFilasControles);
