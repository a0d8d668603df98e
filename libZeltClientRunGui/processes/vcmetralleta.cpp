/*
 * Runs the objects in a loop that hands one current processor from step to step. pActual is that
 * processor, and pPropio owns it unless it is still the caller's pOrigen, of which only copies are
 * handed on. An object that isn't shown replaces it with its result; a shown one passes a
 * processor to LanzarPVC(), where the derived class decides what becomes of the view.
 * VCMetralletaPegaControles keeps the created controls until CapturarControl() takes them, oldest
 * first.
 */
#include "vcmetralleta.h"
#include "catalogue/genericos.h"
#include "controls/tiposdevista.h"
#include "controls/vcpvcontrol.h"
#include "lanzador.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcmapobjeto.h"
#include "vcprocesadorsinorigenclient.h"

void VCMetralleta::DispararObjetos(QList<VCIdentificadorTotal> const &objetos, VCProcesador *pOrigen)
{
    delete Dispara(objetos, pOrigen, true);
}

VCProcesador *VCMetralleta::DispararObjetosSinWidgets(QList<VCIdentificadorTotal> const &objetos, VCProcesador *pOrigen)
{
    return Dispara(objetos, pOrigen, false);
}

// The caller owns the returned processor, which can be null.
VCProcesador *VCMetralleta::Dispara(QList<VCIdentificadorTotal> const &objetos, VCProcesador *pOrigen, bool bConWidgets)
{
    VCProcesadorDestroyer pPropio;
    VCProcesador *pActual = pOrigen;
    const auto sigueCon = [&](VCProcesador *pNuevo) {
        pPropio.reset(pNuevo);
        pActual = pNuevo;
    };
    // Copied processors use the transaction of pOrigen: from another one they couldn't lock records that it has locked.
    const unsigned int nTransaccion = pOrigen ? pOrigen->GetProcesadorPrincipal()->m_nTransaccion : 0;
    const auto toma = [&] {
        // An owned processor is handed over without a copy, but pOrigen must be duplicated because
        // the caller keeps it. After a release, pActual points to something that pPropio no longer
        // owns, so sigueCon() must set a new one before the next object.
        VCProcesador *pTomado = pPropio ? pPropio.release() : pActual->DuplicarProcesador();
        pTomado->m_nTransaccion = nTransaccion;
        return pTomado;
    };
    for (int i = 0; i < objetos.size(); i++) {
        VCMapObjeto const *pObjeto = objetos[i].GetMapObjeto();
        if (!pObjeto)
            break;
        VCIdentificadorRef tabla;
        const EMIOrigenDeDatos eOrigen = pObjeto->GetOrigen(tabla);
        // Only the first object can put aside the caller's data here. A later one without origin
        // goes on with the data of the object before it.
        if (!pActual || (i == 0 && eOrigen == EMIOrigenDeDatos::Ninguno && pActual->m_eOrigen != eOrigen))
            sigueCon(new VCProcesadorSinOrigenClient(m_pSucursal, pObjeto));
        if (eOrigen != EMIOrigenDeDatos::Ninguno && (eOrigen != pActual->m_eOrigen || !pActual->EsTuTablaOrigen(tabla)))
            return nullptr;

        if (!bConWidgets && EsTipoDeVista(pObjeto->GetTipo()))
            continue;                                     // also skips reports that would be printed
        if (!EsObjetoMostrado(pObjeto)) {
            VCProcesadorDestroyer pContexto(toma());
            pContexto->InitObjetoMain(pObjeto);
            bool bOK = false;
            sigueCon(EjecutarObjeto(pObjeto, pContexto.get(), bOK, m_pParent));
            if (!bOK || !pActual)
                return nullptr;
        } else {
            if (eOrigen == EMIOrigenDeDatos::Ninguno) {
                // The form gets a processor of its own, so the current data stays for the next
                // object: in search, form, grid, the grid still gets the search result.
                LanzarPVCSinOrigen(pObjeto);
                continue;
            }
            // The next object gets a copy of the present data, because the view may have deleted its processor by then.
            VCProcesadorDestroyer pSiguiente(i + 1 < objetos.size() ? pActual->DuplicarProcesador() : nullptr);
            VCProcesador *pMostrado = toma();
            pMostrado->InitObjetoMain(pObjeto);
            LanzarPVC(pMostrado);
            // No copy was made for the last object: its view has taken the data, and nothing is
            // left to return.
            if (!pSiguiente)
                return nullptr;
            sigueCon(pSiguiente.release());
        }
    }
    // Reached at the end of the list or at a missing object. If pOrigen is still current, as with
    // an empty list, the caller gets a copy that it can delete without touching pOrigen.
    return !pActual || pPropio ? pPropio.release() : pActual->DuplicarProcesador();
}

void VCMetralleta::LanzarPVCSinOrigen(VCMapObjeto const *pFormulario)
{
    LanzarPVC(new VCProcesadorSinOrigenClient(m_pSucursal, pFormulario));
}

// --- Views inside another control --------------------------------------------------------------------------------------

VCMetralletaPegaControles::VCMetralletaPegaControles(VCPVControl *pPadre, VCMainSucursalRun *pSucursal)
    : VCMetralleta(pPadre, pSucursal)
    , m_pPadre(pPadre)
{
}

VCMetralletaPegaControles::~VCMetralletaPegaControles()
{
    qDeleteAll(m_controles);
}

VCPVControl *VCMetralletaPegaControles::CapturarControl()
{
    return m_controles.isEmpty() ? nullptr : m_controles.takeFirst();
}

void VCMetralletaPegaControles::LanzarPVC(VCProcesador *pProcesador)
{
    if (VCPVControl *pControl = m_pPadre->CrearPVCHijo(pProcesador, false))
        m_controles.append(pControl);
}
