#include "correspondencia.h"
#include "catalogue/dictionary/tabla.h"

QVector<int> GetCamposDeOrigen(VCFormatoTabla const &vieja, VCFormatoTabla const &nueva)
{
    QVector<int> origenes(nueva.m_campos.size(), -1);
    for (auto campo = nueva.m_numeros.cbegin(); campo != nueva.m_numeros.cend(); ++campo)
        origenes[campo.value()] = vieja.GetNumeroCampo(campo.key());
    const auto mismoNombre = [&](int nViejo, int nNuevo) {
        return !nueva.m_nombres.at(nNuevo).IsEmpty() && vieja.m_nombres.at(nViejo) == nueva.m_nombres.at(nNuevo)
            && vieja.GetCampo(nViejo).eTipo == nueva.GetCampo(nNuevo).eTipo;
    };
    for (int i = 0; i < origenes.size(); i++) {
        for (int j = 0; j < vieja.m_campos.size() && origenes.at(i) < 0; j++) {
            if (mismoNombre(j, i) && !origenes.contains(j))
                origenes[i] = j;
        }
    }
    for (int i = 0; i < qMin(origenes.size(), vieja.m_campos.size()); i++) {
        if (origenes.at(i) < 0 && !origenes.contains(i) && MismoFormato(vieja.GetCampo(i), nueva.GetCampo(i)))
            origenes[i] = i;
    }
    return origenes;
}

VCFormatosTablas GetFormatosTablas(VCContenedorMapObjetos const &caja)
{
    VCFormatosTablas formatos;
    if (VCContenedorMapObjetos::Subcaja const *pTablas = caja.GetSubcaja(EMITipoMapObjeto::Tabla)) {
        for (VCMapObjeto const *pTabla : *pTablas) {
            if (GetResidenciaTabla(pTabla) != EMIResidenciaTabla::Memoria)
                formatos[pTabla->GetIdentificador()] = &VCFormatoTabla::De(pTabla);
        }
    }
    return formatos;
}

QMap<VCIdentificadorPrimario, VCIdentificadorPrimario> GetTablasRenombradas(VCFormatosTablas const &viejas, VCFormatosTablas const &nuevas)
{
    QMap<VCIdentificadorPrimario, VCIdentificadorPrimario> renombradas;
    for (auto nueva = nuevas.cbegin(); nueva != nuevas.cend(); ++nueva) {
        if (viejas.contains(nueva.key()) || nueva.value()->m_nombre.IsEmpty())
            continue;
        for (auto vieja = viejas.cbegin(); vieja != viejas.cend() && !renombradas.contains(nueva.key()); ++vieja) {
            if (vieja.value()->m_nombre == nueva.value()->m_nombre && !nuevas.contains(vieja.key())
                && std::find(renombradas.cbegin(), renombradas.cend(), vieja.key()) == renombradas.cend())
                renombradas.insert(nueva.key(), vieja.key());
        }
    }
    return renombradas;
}

QMap<QString, QString> GetRenombrados(VCFormatosTablas const &viejas, VCFormatosTablas const &nuevas)
{
    QMap<QString, QString> renombrados;
    const auto tablas = GetTablasRenombradas(viejas, nuevas);
    for (auto tabla = tablas.cbegin(); tabla != tablas.cend(); ++tabla)
        renombrados.insert(tabla.key().GetTexto(), tabla.value().GetTexto());
    for (auto nueva = nuevas.cbegin(); nueva != nuevas.cend(); ++nueva) {
        const auto vieja = viejas.value(tablas.value(nueva.key(), nueva.key()));
        if (!vieja)
            continue;
        const QVector<int> origenes = GetCamposDeOrigen(*vieja, *nueva.value());
        for (auto campo = nueva.value()->m_numeros.cbegin(); campo != nueva.value()->m_numeros.cend(); ++campo) {
            const int nViejo = origenes.at(campo.value());
            if (nViejo >= 0 && vieja->GetNumeroCampo(campo.key()) != nViejo)
                renombrados.insert(nueva.key().GetTexto() + QLatin1Char('.') + campo.key().GetTexto(),
                                   vieja->m_numeros.key(nViejo).GetTexto());
        }
    }
    return renombrados;
}
