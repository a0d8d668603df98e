/*
 * Implements what VCProcesadorDatos forwards to the environment: transactions, records in memory,
 * new processors and lists read through an index. The transaction functions share the number in
 * the main processor, where 0 means that none is open. Opening sets it, and ending or aborting
 * clears it before the environment is called. The functions that create something hold the new
 * record in a unique_ptr and release it only once its table is known to exist, so that a failure
 * returns null and leaks nothing.
 */
#include "procesadordatos.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "processes/vcintento.h"
#include "records/vctabladir.h"
#include "vcaccesodatos.h"
#include "vcfichadatos.h"
#include "vcindicebuscado.h"
#include "vcprocesadorfichadatos.h"
#include "vcprocesadorlistadatos.h"
#include <QScopeGuard>

// --- Transactions ------------------------------------------------------------------------------------------------------

bool ProcesadorDatos_IniciarTransaccion(VCProcesador &procesador, VCEntornoDatos &entorno, QString const &szNombre)
{
    // A reference, so that the environment writes the new number straight into the main processor
    // and the guard sees it afterwards.
    unsigned int &nTransaccion = procesador.GetProcesadorPrincipal()->m_nTransaccion;
    const auto sinElla = qScopeGuard([&nTransaccion] {    // if no transaction is opened: undoes the steps that wait for one
        if (!nTransaccion)
            VCIntento::Pierde(nTransaccion);
    });
    // If one is already open, the process joins it and szNombre isn't used.
    return nTransaccion || entorno.IniciarTransaccion(szNombre, &nTransaccion);
}

bool ProcesadorDatos_FinalizarTransaccion(VCProcesador &procesador, VCEntornoDatos &entorno)
{
    VCProcesador *pPrincipal = procesador.GetProcesadorPrincipal();
    // Cleared whatever the outcome, so a failed commit can't be repeated with the same number. A
    // second call finds 0 and returns true.
    const unsigned int nTransaccion = std::exchange(pPrincipal->m_nTransaccion, 0);
    if (!nTransaccion)
        return true;
    pPrincipal->m_fin = entorno.FinalizarTransaccion(nTransaccion);
    // Tested first, so that a doubtful end never reaches Pierde: undoing steps whose data may be
    // stored would be wrong. It is confirmed without a title.
    if (pPrincipal->m_fin.GetCodigo() == eEnDuda)
        VCIntento::Confirma(QString(), nTransaccion);     // may have been committed
    else if (!pPrincipal->m_fin)
        VCIntento::Pierde(pPrincipal->m_nTransaccion, nTransaccion);
    if (!pPrincipal->m_fin)
        return false;
    // Set only after a certain commit. Dispara passes it on from a handle to the process that
    // called it.
    pPrincipal->m_bTransaccionFinalizada = true;
    VCIntento::Confirma(pPrincipal->m_szTitulo, nTransaccion);
    return true;
}

bool ProcesadorDatos_AbortarTransaccion(VCProcesador &procesador, VCEntornoDatos &entorno, bool bConFicheros)
{
    // Cleared before the call, so the processor has no transaction afterwards even if the abort
    // fails. With none open, the result is true.
    const unsigned int nTransaccion = std::exchange(procesador.GetProcesadorPrincipal()->m_nTransaccion, 0);
    return !nTransaccion || entorno.AbortarTransaccion(nTransaccion, bConFicheros);
}

// --- Records and processors --------------------------------------------------------------------------------------------

VCFicha *ProcesadorDatos_CrearNuevaFichaMemoria(VCProcesador &procesador, VCEntornoDatos &entorno, QString const &szNombre,
                                                VCIdentificadorRef const &tabla)
{
    std::unique_ptr<VCFichaDatos> pFicha(entorno.CreaFicha(tabla));
    if (!pFicha->m_pRegistro)
        return nullptr;
    pFicha->InitContenidos();
    // The record passes to the main processor, so that the whole chain finds it under szNombre.
    // The caller gets a pointer that it must not delete.
    return procesador.GetProcesadorPrincipal()->PonFichaMemoria(szNombre, pFicha.release());
}

VCFicha *ProcesadorDatos_CrearCopiaFichaMemoria(VCProcesador &procesador, QString const &szNombre, VCFicha const *pFicha)
{
    // The cast checks nothing: pFicha must point to a VCFichaDatos and must not be null.
    return procesador.GetProcesadorPrincipal()->PonFichaMemoria(szNombre, static_cast<VCFichaDatos const *>(pFicha)->CreaCopia());
}

VCProcesador *ProcesadorDatos_CrearProcesadorFicha(VCEntornoDatos &entorno, VCIdentificadorRef const &tabla)
{
    std::unique_ptr<VCFichaDatos> pFicha(entorno.CreaFicha(tabla));
    return pFicha->m_pRegistro ? entorno.CreaProcesadorFicha(pFicha.release()) : nullptr;
}

VCProcesador *ProcesadorDatos_CrearProcesadorFicha(VCFicha const *pFicha)
{
    auto const *pDeDatos = static_cast<VCFichaDatos const *>(pFicha);
    // Takes the environment from the record itself. Its values aren't copied.
    return pDeDatos->GetEntorno()->CreaProcesadorFicha(pDeDatos->CreaVacia());
}

VCProcesador *ProcesadorDatos_CrearProcesadorLista(VCEntornoDatos &entorno, VCIdentificadorRef const &tabla)
{
    std::unique_ptr<VCFichaDatos> pFicha(entorno.CreaFicha(tabla));
    return pFicha->m_pRegistro ? entorno.CreaProcesadorLista(pFicha.release()) : nullptr;
}

// --- Lists by an index -------------------------------------------------------------------------------------------------

static VCProcesador *CargaDeIndice(VCEntornoDatos &entorno, VCIndiceBuscado const &indice, QList<VCDato> const &valores)
{
    // Must come first, because the table for the record is asked of the index.
    if (!indice.Existe())
        return nullptr;
    std::unique_ptr<VCFichaDatos> pFicha(entorno.CreaFicha(indice.GetTablaHallada()));
    auto pTabladir = std::make_unique<VCTabladir>();
    if (!pFicha->m_pRegistro)
        return nullptr;
    // A word index requires all the given words; other indexes match the values against the first
    // parts of the key.
    if (!(indice.EsDePalabras() ? indice.BuscaPalabras(valores, true, *pTabladir) : indice.BuscaParte(valores, *pTabladir)))
        return nullptr;
    // An empty result still gives a processor, so null is left for a missing index or table or a
    // failed search.
    return VCProcesadorListaDatos::CreaCon(pFicha.release(), std::move(pTabladir));
}

VCProcesador *ProcesadorDatos_CargarLista(VCEntornoDatos &entorno, VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &idIndice,
                                          QList<VCDato> const &valores)
{
    // A plain index is identified within its table, so both are needed.
    return CargaDeIndice(entorno, VCIndiceBuscado(entorno, tabla, idIndice), valores);
}

VCProcesador *ProcesadorDatos_CargarListaIndiceComplejo(VCEntornoDatos &entorno, VCIdentificadorRef const &indice,
                                                        QList<VCDato> const &valores)
{
    // The reference is enough here: the index itself tells the table of the records it finds.
    return CargaDeIndice(entorno, VCIndiceBuscado(entorno, indice), valores);
}
