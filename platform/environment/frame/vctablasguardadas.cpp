#include "vctablasguardadas.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/tabla.h"

static bool TieneCodigo(VCMapObjeto const *pTabla) { return GetCampoCodigo(pTabla) && GetIndiceCodigo(pTabla); }

VCTablasGuardadas::VCTablasGuardadas(VCMapCaja const *pCaja)
    : m_formatos(GetFormatosTablas(*pCaja))
{
    for (auto tabla = m_formatos.keyBegin(); tabla != m_formatos.keyEnd(); ++tabla) {
        if (TieneCodigo(pCaja->GetObjeto(EMITipoMapObjeto::Tabla, *tabla)))
            m_conCodigo.append(*tabla);
    }
    if (VCMapCaja::Subcaja const *pEstaticas = pCaja->GetSubcaja(EMITipoMapObjeto::TablaEstatica)) {
        for (VCMapObjeto const *pEstatica : *pEstaticas) {
            if (VCMapCaja::Subcaja const *pItems = pEstatica->GetSubcaja(EMITipoMapObjeto::TablaEstaticaItem))
                m_items.insert(pEstatica->GetIdentificador(), pItems->keys());
        }
    }
}

QStringList VCTablasGuardadas::GetTablasQueFaltan(VCMapCaja const *pCaja) const
{
    const VCFormatosTablas nuevas = GetFormatosTablas(*pCaja);
    const QList<VCIdentificadorPrimario> renombradas = GetTablasRenombradas(m_formatos, nuevas).values();
    const QList<VCMapCaja *> cajas = GetEstibador()->GetAllCajas();
    QStringList aszTablas;
    for (auto tabla = m_formatos.cbegin(); tabla != m_formatos.cend(); ++tabla) {
        const bool bMovida = std::any_of(cajas.begin(), cajas.end(), [&tabla, pCaja](VCMapCaja const *pOtra) {
            VCMapObjeto const *pTabla = pOtra != pCaja ? pOtra->GetObjeto(EMITipoMapObjeto::Tabla, tabla.key()) : nullptr;
            return pTabla && pTabla->GetNombres() == tabla.value()->m_nombre;
        });
        if (!nuevas.contains(tabla.key()) && !renombradas.contains(tabla.key()) && !bMovida)
            aszTablas.append(tabla.key().GetTexto());
    }
    return aszTablas;
}

QStringList VCTablasGuardadas::GetCamposPerdidos(VCMapCaja const *pCaja) const
{
    const VCFormatosTablas nuevas = GetFormatosTablas(*pCaja);
    const auto renombradas = GetTablasRenombradas(m_formatos, nuevas);
    QStringList aszCampos;
    for (auto nueva = nuevas.cbegin(); nueva != nuevas.cend(); ++nueva) {
        const VCIdentificadorPrimario idVieja = renombradas.value(nueva.key(), nueva.key());
        const auto vieja = m_formatos.value(idVieja);
        if (!vieja)
            continue;
        const QVector<int> conservados = GetCamposDeOrigen(*vieja, *nueva.value());
        for (auto campo = vieja->m_numeros.cbegin(); campo != vieja->m_numeros.cend(); ++campo) {
            if (vieja->GetCampo(campo.value()).nLongitud > 0 && !conservados.contains(campo.value()))
                aszCampos.append(idVieja.GetTexto() + QLatin1Char('.') + campo.key().GetTexto());
        }
    }
    aszCampos.sort();
    return aszCampos;
}

QStringList VCTablasGuardadas::GetTablasSinCodigo(VCMapCaja const *pCaja) const
{
    QStringList aszTablas;
    for (VCIdentificadorPrimario const &id : m_conCodigo) {
        VCMapObjeto const *pTabla = pCaja->GetObjeto(EMITipoMapObjeto::Tabla, id);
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
            if (pEstatica && !pEstatica->GetObjeto(EMITipoMapObjeto::TablaEstaticaItem, id))
                aszItems.append(items.key().GetTexto() + QLatin1Char('.') + id.GetTexto());
        }
    }
    return aszItems;
}

QStringList VCTablasGuardadas::GetIdsAnteriores(VCMapCaja const *pCaja) const
{
    QStringList aszIds = GetRenombrados(m_formatos, GetFormatosTablas(*pCaja)).values();
    aszIds.removeDuplicates();
    return aszIds;
}
