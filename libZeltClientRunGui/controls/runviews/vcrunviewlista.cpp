/*
 * Supplies what windows with one list share: the context menu, the commands that rearrange or
 * reduce the list, and the running of processes. CreaMenuContexto() must be called before
 * PonOrigenDeProcesos(), which uses the two process menus created there. Processes for records and
 * for the whole list both submit the edited row first, then go through EjecutaProceso(), which
 * refreshes the window and passes on the output.
 */
#include "vcrunviewlista.h"
#include "boxes/vcinstancia.h"
#include "controls/models/vcmodelodelista.h"
#include "processes/data/objetosdatos.h"
#include "records/vctabladir.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcficha.h"
#include "model/vcmapobjeto.h"
#include "session/vcmainsucursalrun.h"
#include "shell/menus/vcmenuprocesos.h"
#include <QMetaMethod>

VCMenuListas *VCRunViewLista::CreaMenuContexto(QWidget *pVista, VCMenuListas::ETipoMenu eTipo, int nOpciones)
{
    using M = VCMenuListas;
    static constexpr std::pair<M::EAccion, void (VCRunViewLista::*)()> aComandos[] = {
        {M::eAccionInvertir, &VCRunViewLista::onInvertirOrden},
        {M::eAccionFiltrar, &VCRunViewLista::onFiltrar},
        {M::eAccionOrdenar, &VCRunViewLista::onOrdenar},
        {M::eAccionQuitar, &VCRunViewLista::onQuitar},
        {M::eAccionModificarCampo, &VCRunViewLista::onModificarCampo},
        {M::eAccionModificarCampoSi, &VCRunViewLista::onModificarCampoSi},
    };
    auto *pMenu = new M(eTipo, static_cast<unsigned char>(nOpciones), pVista);
    // Actions that this type of menu doesn't have come back as null and are skipped, so one table
    // serves every type.
    for (auto const &comando : aComandos) {
        if (QAction *pAction = pMenu->GetAction(comando.first))
            connect(pAction, &QAction::triggered, this, comando.second);
    }
    m_pMenuProcesosFicha = new VCMenuProcesos(tr("Procesos de &ficha"), pVista);
    m_pMenuProcesosLista = new VCMenuProcesos(tr("Procesos de &lista"), pVista);
    connect(m_pMenuProcesosFicha, &VCMenuProcesos::EjecutaProceso, this, &VCRunViewLista::OnEjecutaProcesoDeFicha);
    connect(m_pMenuProcesosLista, &VCMenuProcesos::EjecutaProceso, this, &VCRunViewLista::OnEjecutaProcesoDeLista);
    pMenu->addSeparator();
    pMenu->addMenu(m_pMenuProcesosFicha);
    pMenu->addMenu(m_pMenuProcesosLista);
    // With ActionsContextMenu, Qt builds the popup from the actions of the widget itself, so the
    // entries and both submenus must be added to the view too.
    pVista->addActions(pMenu->actions());
    pVista->setContextMenuPolicy(Qt::ActionsContextMenu);
    return pMenu;
}

void VCRunViewLista::PonOrigenDeProcesos()
{
    VCProcesadorListaClient const *pLista = GetModelo()->GetLista();
    VCMapCaja const *pCaja = pLista->GetSucursal()->GetInstancia()->GetCaja();
    m_pMenuProcesosFicha->SetOrigenFicha(pCaja, pLista->GetMapTabla());
    m_pMenuProcesosLista->SetOrigenLista(pCaja, pLista->GetMapTabla());
}

// --- Commands ----------------------------------------------------------------------------------------------------------

void VCRunViewLista::SelectRowLast() { SelectRow(GetModelo()->GetCuenta() - 1); }

// Runs a command of the model, then selects the same record at its new place. The record is
// remembered by number, not by row: if record 57 is at row 3 of 10, inverting the list moves it to
// row 6, where Localiza(57) finds it. If it has been filtered out, no row is selected here.
void VCRunViewLista::ConservaActual(void (VCModeloDeLista::*pComando)())
{
    // The model may be gone when the command returns, so it is checked again before it is
    // searched.
    const QPointer<VCModeloDeLista> pModelo(GetModelo());
    const int nActual = GetCurrentIndex();
    const unsigned int nDir = nActual >= 0 && nActual < pModelo->GetCuenta() ? pModelo->GetLista()->GetTabladir().GetDir(unsigned(nActual)) : 0;
    (pModelo->*pComando)();
    if (const int nFila = pModelo ? pModelo->Localiza(nDir) : -1; nFila >= 0)
        SelectRow(nFila);
}

void VCRunViewLista::onInvertirOrden() { ConservaActual(&VCModeloDeLista::onInvertirOrden); }
void VCRunViewLista::onFiltrar() { ConservaActual(&VCModeloDeLista::onFiltrar); }
void VCRunViewLista::onOrdenar() { ConservaActual(&VCModeloDeLista::onOrdenar); }
void VCRunViewLista::onModificarCampo() { GetModelo()->onModificarCampo(); }
void VCRunViewLista::onModificarCampoSi() { GetModelo()->onModificarCampoSi(); }

void VCRunViewLista::onQuitar()
{
    const int nActual = GetCurrentIndex();
    // The row below moves up into the free place, so the same row number is selected. After
    // removing row 9 of 10, qMin(9, 8) selects the new last row.
    if (GetModelo()->RemoveAt(unsigned(nActual)))
        SelectRow(qMin(nActual, GetModelo()->GetCuenta() - 1));
}

// --- Processes ---------------------------------------------------------------------------------------------------------

bool VCRunViewLista::EjecutaProceso(VCProcesador &procesador, VCMapObjeto const *pProceso)
{
    // The process may close this window. The pointer then turns null, and the function returns
    // without touching any member.
    const QPointer<VCRunView> esta(this);
    bool bOK = false;
    VCProcesadorDestroyer pSalida(EjecutarObjetoProceso(pProceso, procesador, bOK, this));
    if (!esta)
        return false;
    Refrescar();
    // The receiver takes ownership, so the output is released only if somebody is connected.
    // Otherwise pSalida keeps it and disposes of it.
    if (pSalida && isSignalConnected(QMetaMethod::fromSignal(&VCRunViewLista::onProcesadorDeSalida)))
        emit onProcesadorDeSalida(pSalida.release());
    // Checked once more, because the receiver of the signal may have closed the window too.
    return esta;
}

void VCRunViewLista::OnEjecutaProcesoDeFicha(VCMapObjeto const *pMapProceso)
{
    // The record numbers are copied before anything runs, because each process ends with a refresh
    // that can change the selection.
    VCTabladir seleccionadas;
    if (!pMapProceso || !GetMultiSeleccion(&seleccionadas) || !GetModelo()->submit())
        return;
    repaint();                                            // removes the menu from the screen
    const VCProcesadorDestroyer pFicha(GetModelo()->GetLista()->CrearProcesadorFichaMismaTabla());
    pFicha->InitObjetoMain(pMapProceso);
    for (const unsigned int nDir : seleccionadas) {
        // A record that can't be read is skipped: with 4, 9 and 12 selected and 9 unreadable, the
        // process runs on 4 and 12. The loop stops once the window has been closed.
        if (pFicha->GetFicha()->Leer(nDir) && !EjecutaProceso(*pFicha, pMapProceso))
            return;
    }
}

void VCRunViewLista::OnEjecutaProcesoDeLista(VCMapObjeto const *pMapProceso)
{
    if (!pMapProceso || !GetModelo()->GetLista() || !GetModelo()->submit())
        return;
    repaint();
    const std::unique_ptr<VCProcesadorLista> pCopia(static_cast<VCProcesadorLista *>(GetModelo()->GetLista()->DuplicarProcesador()));
    pCopia->InitObjetoMain(pMapProceso);
    // A current row beyond the last record isn't a place in the list: with 10 records, row 10 is
    // passed on as -1.
    pCopia->m_nDirActual = GetCurrentIndex() < GetModelo()->GetCuenta() ? GetCurrentIndex() : -1;
    EjecutaProceso(*pCopia, pMapProceso);
}
