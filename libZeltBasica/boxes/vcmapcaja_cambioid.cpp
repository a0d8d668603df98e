/*
 * Creates project folders near the current item, collects the objects below a folder and brings
 * the project tree into line with the objects of the box. Entries refer to objects by type and
 * identifier, and GetObjeto() resolves them.
 */
#include "model/vcmapobjeto.h"
#include "vcmapcaja.h"
#include <QCoreApplication>
#include <QSet>

// --- Project folders ----------------------------------------------------------------------------------------------------------

VCProyectoCarpeta *VCMapCaja::NewCarpetaProyecto()
{
    VCProyectoItem *pActual = m_pItemProyectoActual;
    // With the flag set, the new folder goes beside the current item even if that is a folder;
    // NewSubCarpetaProyecto() ignores the flag and goes inside. Without a parent the root is used.
    if (pActual && (m_bItemProyectoActualEsObjeto || !pActual->EsCarpeta()))
        pActual = pActual->m_pParent;
    // An unlocked box throws here, before the tree gains a folder.
    AseguraModificable();
    SetModified();
    return (pActual ? static_cast<VCProyectoCarpeta *>(pActual) : &m_carpetaProyecto)->NewCarpeta();
}

VCProyectoCarpeta *VCMapCaja::NewSubCarpetaProyecto()
{
    VCProyectoItem *pActual = m_pItemProyectoActual;
    if (pActual && !pActual->EsCarpeta())
        pActual = pActual->m_pParent;
    AseguraModificable();
    SetModified();
    return (pActual ? static_cast<VCProyectoCarpeta *>(pActual) : &m_carpetaProyecto)->NewCarpeta();
}

void VCMapCaja::GetAllObjetosCarpetaProyecto(VCProyectoCarpeta *pCarpeta, QList<VCMapObjeto *> &objetos) const
{
    // Walks depth first in the order of the tree and skips entries whose object doesn't exist.
    for (VCProyectoItem *pItem : pCarpeta->GetItems()) {
        if (pItem->EsCarpeta())
            GetAllObjetosCarpetaProyecto(static_cast<VCProyectoCarpeta *>(pItem), objetos);
        else if (VCMapObjeto *pObjeto = GetObjeto(pItem->m_eTipo, pItem->m_id))
            objetos.append(pObjeto);
    }
}

using Entrada = QPair<EMITipoMapObjeto, VCIdentificadorPrimario>;

static void ReuneEntradas(VCProyectoCarpeta const &carpeta, QSet<Entrada> &entradas)
{
    for (VCProyectoItem const *pItem : carpeta.GetItems()) {
        if (pItem->EsCarpeta())
            ReuneEntradas(*static_cast<VCProyectoCarpeta const *>(pItem), entradas);
        else
            entradas.insert({pItem->m_eTipo, pItem->m_id});
    }
}

void VCMapCaja::AseguraAllObjetosEnProyecto()
{
    // Runs backwards because a deletion shifts the entries behind it.
    for (int i = m_carpetaProyecto.GetNumeroItems() - 1; i >= 0; i--) {
        VCProyectoItem const *pItem = m_carpetaProyecto.GetItem(i);
        if (!pItem->EsCarpeta() && !GetObjeto(pItem->m_eTipo, pItem->m_id))
            m_carpetaProyecto.DeleteItem(i);
    }
    QSet<Entrada> entradas;
    ReuneEntradas(m_carpetaProyecto, entradas);
    VCProyectoCarpeta *pNueva = nullptr;
    for (int i = 0; i < NumeroTiposMapObjeto; i++) {
        Subcaja const *pSubcaja = GetSubcaja(EMITipoMapObjeto(i));
        if (!pSubcaja)
            continue;
        for (VCIdentificadorPrimario const &id : pSubcaja->keys()) {
            if (id.IsEmpty() || entradas.contains({EMITipoMapObjeto(i), id}))
                continue;
            // Checked only when an object lacks an entry, so a complete tree needs no lock here.
            AseguraModificable();
            // The folder is created for the first such object and shared by the rest, so no empty
            // folder appears.
            if (!pNueva) {
                pNueva = m_carpetaProyecto.NewCarpeta();
                pNueva->m_szTitulo = tr("Objetos añadidos");
            }
            pNueva->NewItem(EMITipoMapObjeto(i), id);
            SetModified();
        }
    }
}
