/*
 * Records the tables, codes and static items of a stored box when constructed, and later reports
 * how they differ from newer boxes. Recorre pairs each stored table with the one that now has its
 * records, and most reports are built on these pairs, so they can follow a table that was renamed
 * or moved. GetTablasSinCodigo and GetItemsQueFaltan instead look up the stored identifiers in the
 * box they are given.
 */
#include "vctablasguardadas.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/tabla.h"

// A code needs both its field and its index; losing either one counts as losing the code.
static bool TieneCodigo(VCMapObjeto const *pTabla) { return GetCampoCodigo(pTabla) && GetIndiceCodigo(pTabla); }

// Only the pointers in nuevas are copied, so those boxes must outlive this object.
VCTablasGuardadas::VCTablasGuardadas(VCMapCaja const *pCaja, QList<VCMapCaja const *> const &nuevas)
    : m_szCaja(pCaja->m_szID), m_nuevas(nuevas), m_tablas(GetTablasGuardables(*pCaja))
{
    for (VCTablaDeCaja const &tabla : qAsConst(m_tablas)) {
        if (TieneCodigo(pCaja->GetObjeto(EMITipoMapObjeto::Tabla, tabla.id)))
            m_conCodigo.append(tabla.id);
    }
    if (VCMapCaja::Subcaja const *pEstaticas = pCaja->GetSubcaja(EMITipoMapObjeto::TablaEstatica)) {
        for (VCMapObjeto const *pEstatica : *pEstaticas) {
            if (VCMapCaja::Subcaja const *pItems = pEstatica->GetSubcaja(EMITipoMapObjeto::TablaEstaticaItem))
                m_items.insert(pEstatica->GetIdentificador(), pItems->keys());
        }
    }
}

template <typename Visita>
void VCTablasGuardadas::Recorre(Visita visita) const
{
    VCTablasDeCajas nuevas;
    for (VCMapCaja const *pCaja : m_nuevas)
        nuevas += GetTablasGuardables(*pCaja);
    // Goes over the open boxes only if no new versions were given; otherwise the list is empty.
    for (VCMapCaja const *pCaja : m_nuevas.isEmpty() ? GetEstibador()->GetAllCajas() : QList<VCMapCaja *>())
        nuevas += GetTablasGuardables(*pCaja);
    // Indexed by new table, with the position of its stored table as value, hence the reverse
    // search below. With three stored tables and origenes {2, 0}, stored table 0 pairs with new
    // table 1, 1 with none and 2 with new table 0.
    const QVector<int> origenes = GetTablasDeOrigen(m_tablas, nuevas);
    for (int i = 0; i < m_tablas.size(); i++) {
        const int nNueva = origenes.indexOf(i);
        // The pointer leads into the local list, so visita must not keep it after Recorre ends.
        visita(m_tablas.at(i), nNueva >= 0 ? &nuevas.at(nNueva) : nullptr);
    }
}

QStringList VCTablasGuardadas::GetTablasQueFaltan() const
{
    QStringList aszTablas;
    Recorre([&](VCTablaDeCaja const &vieja, VCTablaDeCaja const *pNueva) {
        if (!pNueva)
            aszTablas.append(vieja.id.GetTexto());
    });
    return aszTablas;
}

QStringList VCTablasGuardadas::GetCampos(ECampo eCuales) const
{
    QStringList aszCampos;
    Recorre([&](VCTablaDeCaja const &vieja, VCTablaDeCaja const *pNueva) {
        if (!pNueva)
            return;
        const QVector<int> origenes = GetCamposDeOrigen(*vieja.pFormato, *pNueva->pFormato);
        for (auto campo = vieja.pFormato->m_numeros.cbegin(); campo != vieja.pFormato->m_numeros.cend(); ++campo) {
            VCFormatoCampo const &viejo = vieja.pFormato->GetCampo(campo.value());
            const int nNuevo = origenes.indexOf(campo.value());
            VCFormatoCampo const &nuevo = pNueva->pFormato->GetCampo(nNuevo);
            // A field gets one of three classes, tested in this order. eEstrecho is only
            // provisional here: it counts below if CabenTodos finds that some old values don't
            // fit.
            const ECampo eCampo = nNuevo < 0 ? ePerdido : nuevo.nLongitud == 0 ? eSinBytes : eEstrecho;
            // Independent of that class: a master link that grows from 4 to 8 is reported as
            // lengthened, even though its old values fit.
            const bool bAlargado = nuevo.eTipoPuntero == EMITipoCampoPuntero::Maestro && nuevo.nLongitud > viejo.nLongitud;
            const bool bEs = eCuales == eEnlaceAlargado ? bAlargado : eCampo == eCuales && (eCampo != eEstrecho || !CabenTodos(viejo, nuevo));
            // Fields that had no length in the stored table held no values, so they can't lose
            // any.
            if (viejo.nLongitud > 0 && bEs)
                aszCampos.append(vieja.id.GetTexto() + QLatin1Char('.') + campo.key().GetTexto());
        }
    });
    aszCampos.sort();
    return aszCampos;
}

QStringList VCTablasGuardadas::GetTablasSinCodigo(VCMapCaja const *pCaja) const
{
    QStringList aszTablas;
    for (VCIdentificadorPrimario const &id : m_conCodigo) {
        VCMapObjeto const *pTabla = pCaja->GetObjeto(EMITipoMapObjeto::Tabla, id);
        // A table that isn't in pCaja under its stored identifier is passed over here, as it has
        // not lost just its code.
        if (pTabla && !TieneCodigo(pTabla))
            aszTablas.append(id.GetTexto());
    }
    return aszTablas;
}

QStringList VCTablasGuardadas::GetItemsQueFaltan(VCMapCaja const *pCaja) const
{
    QStringList aszItems;
    for (auto items = m_items.cbegin(); items != m_items.cend(); ++items) {
        VCMapObjeto const *pEstatica = pCaja->GetObjeto(EMITipoMapObjeto::TablaEstatica, items.key());
        for (VCIdentificadorPrimario const &id : items.value()) {
            // If the whole static table is absent, its items are not listed one by one.
            if (pEstatica && !pEstatica->GetObjeto(EMITipoMapObjeto::TablaEstaticaItem, id))
                aszItems.append(items.key().GetTexto() + QLatin1Char('.') + id.GetTexto());
        }
    }
    return aszItems;
}

QStringList VCTablasGuardadas::GetIdsAnteriores() const
{
    QStringList aszIds;
    Recorre([&](VCTablaDeCaja const &vieja, VCTablaDeCaja const *pNueva) {
        if (!pNueva)
            return;
        if (pNueva->id != vieja.id)
            aszIds.append(vieja.id.GetTexto());
        const QVector<int> origenes = GetCamposDeOrigen(*vieja.pFormato, *pNueva->pFormato);
        for (auto campo = vieja.pFormato->m_numeros.cbegin(); campo != vieja.pFormato->m_numeros.cend(); ++campo) {
            const int nNuevo = origenes.indexOf(campo.value());
            // Renamed if the old identifier no longer leads to the field that has the values. If
            // they are now in field 5 and the old identifier gives field 3, or none, it is listed;
            // this also covers an old name taken over by another field.
            if (nNuevo >= 0 && pNueva->pFormato->GetNumeroCampo(campo.key()) != nNuevo)
                aszIds.append(campo.key().GetTexto());
        }
    });
    // Several tables may have had a field with the same old identifier.
    aszIds.removeDuplicates();
    return aszIds;
}

QStringList VCTablasGuardadas::GetCajasDeMovidas() const
{
    QStringList aszCajas;
    Recorre([&](VCTablaDeCaja const &, VCTablaDeCaja const *pNueva) {
        // Each box is listed once, however many tables moved to it.
        if (pNueva && pNueva->szCaja != m_szCaja && !aszCajas.contains(pNueva->szCaja))
            aszCajas.append(pNueva->szCaja);
    });
    return aszCajas;
}
