/*
 * Keeps what instructions address by name during a run in maps of the main processor, so that a
 * name means the same object throughout the chain. Basket methods first look for a local basket
 * with GetCestaLocal(); without one they turn the name into a reference and pass the call to the
 * virtual method for global baskets, which the derived class implements. The maps own baskets and
 * script engines, share records, objects and databases through shared pointers, and only refer to
 * text streams. Lookups return null for an unknown name.
 */
#include "catalogue/genericos.h"
#include "records/vcficha.h"
#include "model/vcmapobjeto.h"
#include "vcprocesador.h"
#include "vcprocesadorlista.h"
#include "records/vctabladir.h"
#include <QScriptEngine>

// --- Baskets -----------------------------------------------------------------------------------------------------------

static VCIdentificadorRef CestaGlobal(QString const &szNombre)
{
    VCIdentificadorRef cesta;
    cesta.SetID(szNombre);
    return cesta;
}

void VCProcesador::AddCestaLocal(QString const &szNombre, VCIdentificadorRef const &tabla, VCTabladir *pTabladir)
{
    VCProcesador *pPrincipal = GetProcesadorPrincipal();
    // For a new name operator[] inserts a null pointer, which delete ignores. As pCesta refers to
    // the map's entry, the assignment below stores the basket. Adding the stored basket again
    // under its name must not delete it, hence the comparison.
    VCTabladir *&pCesta = pPrincipal->m_mapCestasLocales[szNombre];
    if (pCesta != pTabladir)
        delete pCesta;
    pCesta = pTabladir;
    pPrincipal->m_mapTablasCestasLocales.insert(szNombre, tabla);
}

// The map still owns the result, which is valid until the basket is replaced or removed. Without a
// local basket, tabla is overwritten with a default reference, and null sends the callers to the
// global one.
VCTabladir *VCProcesador::GetCestaLocal(QString const &szNombre, VCIdentificadorRef &tabla) const
{
    VCProcesador const *pPrincipal = GetProcesadorPrincipal();
    tabla = pPrincipal->m_mapTablasCestasLocales.value(szNombre);
    return pPrincipal->m_mapCestasLocales.value(szNombre);
}

void VCProcesador::ClearCesta(QString const &szNombre)
{
    VCIdentificadorRef tabla;
    // A local basket is emptied but keeps its entry, so the name doesn't fall through to a global
    // basket afterwards.
    if (VCTabladir *pCesta = GetCestaLocal(szNombre, tabla))
        pCesta->LiberarAllBloques();
    else
        ClearCestaGlobal(CestaGlobal(szNombre));
}

void VCProcesador::SetTabladirCesta(QString const &szNombre, VCTabladir const *pTabladir)
{
    VCIdentificadorRef tabla;
    // Copies the contents, so the caller keeps pTabladir. For a local basket it must not be null.
    if (VCTabladir *pCesta = GetCestaLocal(szNombre, tabla))
        *pCesta = *pTabladir;
    else
        SetTabladirCestaGlobal(CestaGlobal(szNombre), pTabladir);
}

VCProcesador *VCProcesador::CrearSubProcesadorCesta(QString const &szNombre)
{
    VCIdentificadorRef tabla;
    VCTabladir const *pCesta = GetCestaLocal(szNombre, tabla);
    if (!pCesta)
        return CrearSubProcesadorCestaGlobal(CestaGlobal(szNombre));
    VCProcesador *pProcesador = CrearSubProcesadorLista(tabla);
    // The list gets its own copy: a process can change the basket while it goes through the list.
    // If no processor was created, the cast also gives null and the caller receives null.
    if (VCProcesadorLista *pLista = qobject_cast<VCProcesadorLista *>(pProcesador))
        pLista->SetTabladir(new VCTabladir(*pCesta));
    return pProcesador;
}

void VCProcesador::AddTabladirCesta(QString const &szNombre, VCTabladir &tabladir)
{
    VCIdentificadorRef tabla;
    if (VCTabladir *pCesta = GetCestaLocal(szNombre, tabla))
        pCesta->Anadir(tabladir, false);
    else
        AddTabladirCestaGlobal(CestaGlobal(szNombre), tabladir);
}

void VCProcesador::AddDirCesta(QString const &szNombre, unsigned int nDir)
{
    VCIdentificadorRef tabla;
    if (VCTabladir *pCesta = GetCestaLocal(szNombre, tabla)) {
        // Keeps a number from entering a local basket twice. With 5 and 9 in the basket, adding 9
        // finds its place and does nothing; adding 7 gives NoEsta, and it is added.
        if (pCesta->LocalizarDir(nDir) == VCTabladir::NoEsta)
            pCesta->Add(nDir);
    } else {
        AddDirCestaGlobal(CestaGlobal(szNombre), nDir);
    }
}

void VCProcesador::QuitarTabladirDeCesta(QString const &szNombre, VCTabladir &tabladir)
{
    VCIdentificadorRef tabla;
    if (VCTabladir *pCesta = GetCestaLocal(szNombre, tabla))
        pCesta->Quitar(tabladir);
    else
        QuitarTabladirDeCestaGlobal(CestaGlobal(szNombre), tabladir);
}

void VCProcesador::QuitarDirDeCesta(QString const &szNombre, unsigned int nDir)
{
    VCIdentificadorRef tabla;
    if (VCTabladir *pCesta = GetCestaLocal(szNombre, tabla)) {
        const unsigned int nLugar = pCesta->LocalizarDir(nDir);
        // NoEsta isn't a place in the list, so it must not reach RemoveAt(). Removing a number
        // that isn't there changes nothing.
        if (nLugar != VCTabladir::NoEsta)
            pCesta->RemoveAt(nLugar, 1);
    } else {
        QuitarDirDeCestaGlobal(CestaGlobal(szNombre), nDir);
    }
}

void VCProcesador::CruzarTabladirConCesta(QString const &szNombre, VCTabladir &tabladir)
{
    VCIdentificadorRef tabla;
    if (VCTabladir *pCesta = GetCestaLocal(szNombre, tabla))
        pCesta->Cruzar(tabladir);
    else
        CruzarTabladirConCestaGlobal(CestaGlobal(szNombre), tabladir);
}

unsigned int VCProcesador::LocalizarDirEnCesta(QString const &szNombre, unsigned int nDir)
{
    VCIdentificadorRef tabla;
    if (VCTabladir *pCesta = GetCestaLocal(szNombre, tabla))
        return pCesta->LocalizarDir(nDir);
    return LocalizarDirEnCestaGlobal(CestaGlobal(szNombre), nDir);
}

// Returns null for a global basket that can't be read.
std::unique_ptr<VCTabladir> VCProcesador::CreaCopiaCesta(QString const &szNombre)
{
    VCIdentificadorRef tabla;
    VCTabladir const *pCesta = GetCestaLocal(szNombre, tabla);
    // Both branches give an object that the caller owns, so it needn't know which kind of basket
    // it was.
    return std::unique_ptr<VCTabladir>(pCesta ? new VCTabladir(*pCesta) : CrearCopiaCestaGlobal(CestaGlobal(szNombre)));
}

void VCProcesador::AddCestaAlTabladir(QString const &szNombre, VCTabladir &tabladir)
{
    // Works on a copy, so the local basket stays as it is whatever Anadir() does to its argument.
    // If a global basket can't be read, tabladir remains unchanged.
    if (const std::unique_ptr<VCTabladir> pCopia = CreaCopiaCesta(szNombre))
        tabladir.Anadir(*pCopia, false);
}

void VCProcesador::QuitarCestaDeTabladir(QString const &szNombre, VCTabladir &tabladir)
{
    VCIdentificadorRef tabla;
    // Here a local basket is used directly, without the cost of a copy. Its contents remain, but
    // code that relies on its order must not expect it to survive this call.
    if (VCTabladir *pCesta = GetCestaLocal(szNombre, tabla))
        tabladir.Quitar(*pCesta);                          // which sorts the basket
    else if (const std::unique_ptr<VCTabladir> pCopia {CrearCopiaCestaGlobal(CestaGlobal(szNombre))})
        tabladir.Quitar(*pCopia);
}

void VCProcesador::CruzarCestaConTabladir(QString const &szNombre, VCTabladir &tabladir)
{
    // A basket that can't be read doesn't count as an empty one: tabladir then keeps its contents.
    if (const std::unique_ptr<VCTabladir> pCopia = CreaCopiaCesta(szNombre))
        tabladir.Cruzar(*pCopia);
}

void VCProcesador::RemoveAllCestasLocales()
{
    // A child leaves the baskets alone, since the rest of the chain still uses them. The methods
    // that remove all records or objects have no such check: called on a child, they empty the
    // maps of the main processor.
    if (m_pProcesadorPadre)
        return;
    // qDeleteAll() leaves the deleted pointers in the map, so it must be cleared straight away.
    // Both maps have the same names and are emptied together.
    qDeleteAll(m_mapCestasLocales);
    m_mapCestasLocales.clear();
    m_mapTablasCestasLocales.clear();
}

// --- Records and objects in memory -------------------------------------------------------------------------------------

std::shared_ptr<VCFicha> VCProcesador::CompartirFichaMemoria(QString const &szNombre) const
{
    return GetProcesadorPrincipal()->m_mapFichasMemoria.value(szNombre);
}

VCFicha *VCProcesador::GetFichaMemoria(QString const &szNombre) const
{
    // The temporary shared pointer ends here, so the result is valid only while the map or another
    // holder keeps the record.
    return CompartirFichaMemoria(szNombre).get();
}

VCFicha *VCProcesador::PonFichaMemoria(QString const &szNombre, VCFicha *pFicha)
{
    // Starts a new reference count, so pFicha must not belong to a shared pointer yet, not even to
    // the one in this map. A replaced record lives on until its last holder releases it.
    GetProcesadorPrincipal()->m_mapFichasMemoria.insert(szNombre, std::shared_ptr<VCFicha>(pFicha));
    return pFicha;
}

void VCProcesador::DeleteFichaMemoria(QString const &szNombre)
{
    GetProcesadorPrincipal()->m_mapFichasMemoria.remove(szNombre);
}

void VCProcesador::RemoveAllFichasMemoria()
{
    GetProcesadorPrincipal()->m_mapFichasMemoria.clear();
}

VCProcesador *VCProcesador::CreaNuevoObjetoMemoria(QString const &szNombre, VCMapObjeto *pObjeto)
{
    // The old object goes first, so if no new one can be created, the name is left without an
    // object.
    DeleteObjetoMemoria(szNombre);
    VCIdentificadorRef tabla;
    std::shared_ptr<VCProcesador> pNuevo;
    switch (pObjeto->GetOrigen(tabla)) {
    case EMIOrigenDeDatos::Ficha:
        pNuevo.reset(CrearProcesadorFicha(tabla));
        // A new record processor may be null or have no record; contents are initialised only if
        // there is one.
        if (VCFicha *pFicha = pNuevo ? pNuevo->GetFicha() : nullptr)
            pFicha->InitContenidos();
        break;
    case EMIOrigenDeDatos::Lista:
        pNuevo.reset(CrearProcesadorLista(tabla));
        break;
    default:
        pNuevo.reset(CrearProcesadorSinOrigen(pObjeto));
    }
    if (!pNuevo)
        return nullptr;
    // The object gets its local variables before it can be found by its name.
    pNuevo->InitObjetoMain(pObjeto);
    pNuevo->m_bObjetoMemoria = true;
    GetProcesadorPrincipal()->m_mapObjetosMemoria.insert(szNombre, pNuevo);
    return pNuevo.get();
}

std::shared_ptr<VCProcesador> VCProcesador::CompartirObjetoMemoria(QString const &szNombre) const
{
    return GetProcesadorPrincipal()->m_mapObjetosMemoria.value(szNombre);
}

VCProcesador *VCProcesador::GetObjetoMemoria(QString const &szNombre) const
{
    return CompartirObjetoMemoria(szNombre).get();
}

void VCProcesador::DeleteObjetoMemoria(QString const &szNombre)
{
    // Only the map's share is given up. An instruction that holds the object through
    // CompartirObjetoMemoria() can finish with it.
    GetProcesadorPrincipal()->m_mapObjetosMemoria.remove(szNombre);
}

void VCProcesador::RemoveAllObjetosMemoria()
{
    GetProcesadorPrincipal()->m_mapObjetosMemoria.clear();
}

// --- Text files, databases, script engines -----------------------------------------------------------------------------

bool VCProcesador::AddFicheroTexto(QString const &szNombre, QTextStream *pFlujo)
{
    auto &ficheros = GetProcesadorPrincipal()->m_mapFicherosTexto;
    // Unlike baskets and records, an open file isn't replaced. After false the map doesn't know
    // pFlujo, and the caller still has to dispose of it.
    if (ficheros.contains(szNombre))
        return false;
    ficheros.insert(szNombre, pFlujo);
    return true;
}

QTextStream *VCProcesador::GetFicheroTexto(QString const &szNombre) const
{
    return GetProcesadorPrincipal()->m_mapFicherosTexto.value(szNombre);
}

void VCProcesador::RemoveFicheroTexto(QString const &szNombre)
{
    // Neither closes nor deletes the stream. Its owner must call this before destroying it, or
    // GetFicheroTexto() would return a dangling pointer.
    GetProcesadorPrincipal()->m_mapFicherosTexto.remove(szNombre);
}

bool VCProcesador::AddBaseDatosExterna(QString const &szNombre, std::shared_ptr<VCSqlDataBaseRun> const &pBase)
{
    auto &bases = GetProcesadorPrincipal()->m_mapBasesDatosExternas;
    if (bases.contains(szNombre))
        return false;
    bases.insert(szNombre, pBase);
    return true;
}

VCSqlDataBaseRun *VCProcesador::GetBaseDatosExterna(QString const &szNombre) const
{
    // The pointer doesn't keep the database alive: it is valid while the map or another holder
    // shares it.
    return GetProcesadorPrincipal()->m_mapBasesDatosExternas.value(szNombre).get();
}

void VCProcesador::RemoveBaseDatosExterna(QString const &szNombre)
{
    GetProcesadorPrincipal()->m_mapBasesDatosExternas.remove(szNombre);
}

QScriptEngine *VCProcesador::CrearNuevoScriptEngine(QString const &szNombre)
{
    QScriptEngine *&pEngine = GetProcesadorPrincipal()->m_mapScriptEngines[szNombre];
    // Pointers from GetScriptEngine() and script values of the old engine become invalid here, so
    // a script must not replace the engine it is running in. For a new name the entry is null and
    // nothing is deleted.
    delete pEngine;
    return pEngine = new QScriptEngine;
}

QScriptEngine *VCProcesador::GetScriptEngine(QString const &szNombre) const
{
    return GetProcesadorPrincipal()->m_mapScriptEngines.value(szNombre);
}
