#include "vctablasguardadas.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/correspondencia.h"
#include "catalogue/dictionary/tabla.h"

static VCMapObjeto const *GetTablaGuardada(VCMapCaja const *pCaja, QString const &szID)
{
    return pCaja->GetObjeto(EMITipoMapObjeto::Tabla, VCIdentificadorPrimario(szID));
}

VCTablasGuardadas::VCTablasGuardadas(VCMapCaja const *pCaja)
{
    if (VCMapCaja::Subcaja const *pTablas = pCaja->GetSubcaja(EMITipoMapObjeto::Tabla)) {
        for (VCMapObjeto const *pTabla : *pTablas)
            m_formatos[pTabla->GetIdentificador().GetTexto()] = &VCFormatoTabla::De(pTabla);
    }
}

QStringList VCTablasGuardadas::GetTablasQueFaltan(VCMapCaja const *pCaja) const
{
    QStringList aszTablas;
    for (auto tabla = m_formatos.cbegin(); tabla != m_formatos.cend(); ++tabla) {
        if (!GetTablaGuardada(pCaja, tabla.key()))
            aszTablas.append(tabla.key());
    }
    return aszTablas;
}

QStringList VCTablasGuardadas::GetCamposPerdidos(VCMapCaja const *pCaja) const
{
    QStringList aszCampos;
    for (auto tabla = m_formatos.cbegin(); tabla != m_formatos.cend(); ++tabla) {
        VCMapObjeto const *pTabla = GetTablaGuardada(pCaja, tabla.key());
        if (!pTabla)
            continue;
        VCFormatoTabla const &vieja = *tabla.value();
        const QVector<int> conservados = GetCamposDeOrigen(vieja, VCFormatoTabla::De(pTabla));
        for (auto campo = vieja.m_numeros.cbegin(); campo != vieja.m_numeros.cend(); ++campo) {
            if (vieja.GetCampo(campo.value()).nLongitud > 0 && !conservados.contains(campo.value()))
                aszCampos.append(tabla.key() + QLatin1Char('.') + campo.key().GetTexto());
        }
    }
    aszCampos.sort();
    return aszCampos;
}
