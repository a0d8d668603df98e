// Plural links: created in the masters of the loaded data boxes, never stored.
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/tabla.h"
#include "boxes/vcmapcajadatos.h"
#include "vcmapestibador.h"

// Passes the box's tables one by one to CrearHistoricosEnLosMaestrosDe, so the links appear in the
// masters of these tables and not in the tables themselves. The names are put in order once, after
// the last table, because that step takes the box as a whole. A box without tables is left as it
// is.
void VCMapEstibador::CreaHistoricos(VCMapCajaDatos *pCaja)
{
    // ReinitHistoricos holds m_mutex when it calls this method, so m_mutex has to be recursive.
    // With a plain mutex the second lock would block forever.
    QMutexLocker cerrojo(&m_mutex);
    if (VCContenedorMapObjetos::Subcaja const *pTablas = pCaja->GetSubcaja(EMITipoMapObjeto::Tabla)) {
        for (VCMapObjeto const *pTabla : *pTablas)
            CrearHistoricosEnLosMaestrosDe(pTabla);
        OrdenaNombresHistoricos(*pCaja);
    }
}

void VCMapEstibador::HeredarHistoricos_TablasExtension(VCMapCajaDatos *pCaja)
{
    // DerivaHistoricos and ReinitHistoricos both run CreaHistoricos before this, so the links
    // caused by the tables exist when the extension tables inherit.
    QMutexLocker cerrojo(&m_mutex);
    if (VCContenedorMapObjetos::Subcaja const *pTablas = pCaja->GetSubcaja(EMITipoMapObjeto::Tabla)) {
        for (VCMapObjeto *pTabla : *pTablas) {
            if (GetTipoTabla(pTabla) == EMITipoTabla::MaestroExtension)
                HeredarHistoricosTablaExtension(pTabla);
        }
    }
}

// Creates the plural links that a data box causes. Call it when the boxes that it inherits from are loaded.
void VCMapEstibador::DerivaHistoricos(VCMapCaja *pCaja)
{
    if (auto pDatos = qobject_cast<VCMapCajaDatos *>(pCaja)) {
        CreaHistoricos(pDatos);
        HeredarHistoricos_TablasExtension(pDatos);
    }
}

// Restores the plural links after a box was read again: its masters have lost them, also those caused by other boxes.
void VCMapEstibador::RehazHistoricos(VCMapCaja *pCaja)
{
    DerivaHistoricos(pCaja);
    // Goes over a copy of the list, so a change to m_cajasDatos during the loop can't invalidate
    // it. Boxes that inherit only indirectly from pCaja count as well.
    for (VCMapCajaDatos *pOtra : QList<VCMapCajaDatos *>(m_cajasDatos)) {
        if (pOtra != pCaja && pOtra->HeredasDeLaCaja_Recursivo(pCaja->m_szID))
            DerivaHistoricos(pOtra);
    }
}

namespace {
// A plural link, or the field that leads from a master to its extension record.
struct Derivado
{
    VCIdentificadorRef tabla;                            // no pointer: boxes may be read again meanwhile
    EMITipoMapObjeto eTipo;
    VCIdentificadorPrimario id;
};
}

// Returns the identifier of a link after its table was renamed. The number stays: VENTAS1 becomes
// FACTURAS1. Other identifiers are returned unchanged.
static VCIdentificadorPrimario NombreDerivado(VCIdentificadorPrimario const &id, QByteArray const &baAntes, QByteArray const &baNuevo)
{
    // With baAntes VENTAS and baNuevo FACTURAS, VENTAS12 leaves "12" and becomes FACTURAS12, while
    // VENTAS_OLD leaves "_OLD" and stays. An empty rest passes the digit test, so plain VENTAS
    // becomes FACTURAS. An identifier shorter than baAntes also leaves an empty rest, and only
    // startsWith rejects it.
    const QByteArray baNumero = id.GetBytes().mid(baAntes.size());
    const bool bNumero = std::all_of(baNumero.begin(), baNumero.end(), [](char c) { return c >= '0' && c <= '9'; });
    return id.GetBytes().startsWith(baAntes) && bNumero ? VCIdentificadorPrimario(baNuevo + baNumero) : id;
}

// Expects that pObjeto, a table or an index, already has its new identifier, while idAntes is the
// full old one. The first pass, under the lock, corrects the references in links and automatic
// fields and notes which of them belong to a renamed table. The second pass renames those. For an
// index the list stays empty, so only the first pass has an effect.
void VCMapEstibador::OnChangedIDEnHistoricos(VCIdentificadorRef const &idAntes, VCMapObjeto const *pObjeto)
{
    const bool bIndice = pObjeto->GetTipo() == EMITipoMapObjeto::Indice;
    const VCIdentificadorRef idNueva = pObjeto->GetFullID();
    const VCIdentificadorRef idTabla = bIndice ? pObjeto->GetObjetoPadre()->GetFullID() : idNueva;
    // Takes what follows the last '.' or '@': BOX@VENTAS gives VENTAS. Where neither occurs, both
    // searches return -1 and the whole text is used.
    const QByteArray baAntes = idAntes.GetBytes().mid(qMax(idAntes.GetBytes().lastIndexOf('.'), idAntes.GetBytes().lastIndexOf('@')) + 1);
    QList<Derivado> derivados;
    QMutexLocker cerrojo(&m_mutex);
    SiguenNombresHistoricos(idAntes, pObjeto);
    for (VCMapCajaDatos *pCaja : qAsConst(m_cajasDatos)) {
        VCMapCaja::ListaObjetos tablas, hijos;
        pCaja->GetObjetos(EMITipoMapObjeto::Tabla, tablas);
        for (VCMapObjeto const *pTabla : qAsConst(tablas)) {
            hijos.clear();
            pTabla->GetObjetos(EMITipoMapObjeto::Historico, hijos);
            pTabla->GetObjetos(EMITipoMapObjeto::Campo, hijos);
            for (VCMapObjeto const *pConst : qAsConst(hijos)) {
                const bool bCampo = pConst->GetTipo() == EMITipoMapObjeto::Campo;
                // Ordinary fields keep their references here, only automatic ones are followed. An
                // index can't concern a field, as only plural links name one.
                if (bCampo && (bIndice || !pConst->EsObjetoAuto()))
                    continue;
                auto *pHijo = const_cast<VCMapObjeto *>(pConst);
                const VCIdentificadorRef idLleva = bCampo ? GetIDTablaEnlazada(pHijo) : GetIDTablaHistorico(pHijo);
                if (bIndice) {
                    if (idLleva == idTabla && GetIndiceHistorico(pHijo).GetBytes() == baAntes)
                        pHijo->SetDataPropiedadOnly(FilaHistorico::Indice, pObjeto->GetIdentificador());
                } else if (idLleva == idAntes || idLleva == idNueva) {
                    // The new identifier is accepted as well as the old one, because
                    // MoverMapObjeto runs OnChangeIDMapObjeto first and the reference may be up to
                    // date already. The link's own name must still follow.
                    pHijo->SetDataPropiedadOnly(bCampo ? FilaCampo::TablaEnlazada : FilaHistorico::TablaEnlazada, idNueva);
                    derivados.append({pTabla->GetFullID(), pHijo->GetTipo(), pHijo->GetIdentificador()});
                }
            }
        }
    }
    // The renames below go through CambiaEnCajas, which may ask the server for an edit lock, so
    // m_mutex is released first. From here on the links are found again by their identifiers and
    // not by the pointers of the first pass.
    cerrojo.unlock();
    auto *pSuya = static_cast<VCMapCajaDatos *>(pObjeto->GetCaja());
    for (Derivado const &derivado : qAsConst(derivados)) {
        VCMapObjeto *pTabla = GetObjeto(EMITipoMapObjeto::Tabla, derivado.tabla);
        VCMapObjeto *pHijo = pTabla ? pTabla->GetObjeto(derivado.eTipo, derivado.id) : nullptr;
        VCIdentificadorPrimario id = NombreDerivado(derivado.id, baAntes, pObjeto->GetIdentificador().GetBytes());
        if (!pHijo || id == derivado.id)
            continue;
        // A plural link gets its name from GetNombreHistorico, which receives the derived name and
        // the plurals stored under the old one. A field keeps its old name if onAseguraNewID
        // refuses the new one; its reference has been corrected all the same.
        if (derivado.eTipo == EMITipoMapObjeto::Historico)
            id = GetNombreHistorico(pTabla, idNueva, pSuya->m_plurales.value(pHijo->GetFullID().GetTexto()).toStringList(), id);
        else if (!pTabla->onAseguraNewID(pHijo, id, true))
            continue;
        // Has to be read before the rename, as it is the old key both for the references and for
        // CambiaNombreHistorico.
        const VCIdentificadorRef idHijo = pHijo->GetFullID();
        if (derivado.eTipo == EMITipoMapObjeto::Campo)
            OnChangeIDCampo(idHijo, id);
        else
            OnChangeIDHistorico(idHijo, id);
        // Locking a box in CambiaEnCajas can read it again, which makes both pointers invalid. The
        // old identifier still finds the link, because its own rename comes last.
        pTabla = GetObjeto(EMITipoMapObjeto::Tabla, derivado.tabla);
        pHijo = pTabla ? pTabla->GetObjeto(derivado.eTipo, derivado.id) : nullptr;
        if (!pHijo)
            continue;
        pHijo->SetIdentificadorOnly(id, true);
        if (derivado.eTipo == EMITipoMapObjeto::Historico)
            CambiaNombreHistorico(*pSuya, idHijo.GetTexto(), pHijo->GetFullID().GetTexto());
    }
}

void VCMapEstibador::LimpiarHistoricos()
{
    // Takes no lock of its own; ReinitHistoricos calls it with m_mutex held.
    for (VCMapCajaDatos *pCaja : qAsConst(m_cajasDatos))
        pCaja->LimpiarHistoricos();
}

void VCMapEstibador::ReinitHistoricos()
{
    QMutexLocker cerrojo(&m_mutex);
    LimpiarHistoricos();
    for (VCMapCajaDatos *pCaja : qAsConst(m_cajasDatos))
        CreaHistoricos(pCaja);
    // A second loop, and not a call in the first one: a link in one box can be caused by a table
    // in another, so all boxes must have created theirs before extension tables inherit.
    for (VCMapCajaDatos *pCaja : qAsConst(m_cajasDatos))
        HeredarHistoricos_TablasExtension(pCaja);
}
