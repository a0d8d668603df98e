/*
 * Changes identifiers inside map objects after these, or the objects that they refer to, have got
 * other ones. Both entry points build a map from old to new identifiers and pass it to
 * AplicaUnaVez(), which chooses the order and calls back for one replacement at a time. For
 * references to main objects, the identifiers named in an object are collected first, and only the
 * matching entries are tried on it. For siblings, the map comes from comparing two parallel lists,
 * and each change goes through the whole list of objects.
 */
#include "sustitucion.h"
#include "model/filaobjeto.h"
#include "model/vcmapobjdetabla.h"
#include <QSet>

namespace {
using Sustituciones = VCMimeDataMap::Sustituciones;

// Applies the replacements in an order in which no result is replaced again: B by C before A by B. A
// cycle is resolved with a temporary identifier.
template <typename Cambia>
void AplicaUnaVez(Sustituciones pendientes, Cambia cambia)
{
    int nProvisionales = 0;
    while (!pendientes.isEmpty()) {
        auto it = pendientes.begin();
        // Looks for an entry whose result isn't itself waiting to be replaced. With A to B and B
        // to C, A is passed over as B is pending, so B becomes C first and A becomes B afterwards.
        while (it != pendientes.end() && pendientes.contains(VCIdentificadorTotal(it.key().GetTipo(), *it)))
            ++it;
        const bool bCirculo = it == pendientes.end();
        const VCIdentificadorTotal vieja = bCirculo ? pendientes.firstKey() : it.key();
        VCIdentificadorRef nueva = pendientes.take(vieja);
        if (bCirculo) {
            VCIdentificadorTotal provisional = vieja;
            // For a swap of A and B, A first becomes A__PROVISIONAL0, then B becomes A, and at
            // last A__PROVISIONAL0 becomes B. The counter keeps the temporary identifiers of
            // several cycles apart.
            provisional.SetID(vieja.GetBytes() + "__PROVISIONAL" + QByteArray::number(nProvisionales++));
            pendientes.insert(provisional, nueva);
            nueva = provisional;
        }
        cambia(vieja, nueva);
    }
}

void ReuneTrasArrobas(QString const &szTexto, QSet<QString> &ids)
{
    for (int n = szTexto.indexOf(QLatin1Char('@')); n >= 0; n = szTexto.indexOf(QLatin1Char('@'), n)) {
        const int nInicio = ++n;
        while (n < szTexto.size() && VCIdentificadorPrimario::IsCharValido(szTexto.at(n).toLatin1()))
            n++;
        ids.insert(szTexto.mid(nInicio, n - nInicio));
    }
}

// Collects the identifiers of all main objects that the object may refer to, whether they exist here or not.
void ReuneNombrados(VCMapObjeto const *pObjeto, QSet<QString> &ids)
{
    if (auto *pDeTabla = dynamic_cast<VCMapObjDeTabla const *>(pObjeto))
        ReuneTrasArrobas(pDeTabla->GetTablaAsociada().GetTexto(), ids);
    for (int n = 0; n < VCMapObjeto::GetNumeroPropiedades(pObjeto->GetTipo()); n++) {
        const VCFilaObjeto fila(pObjeto, n);
        if (fila.eDato == EMITipoDeDato::Referencia)
            ReuneTrasArrobas(fila.Valor<VCIdentificadorRef>().GetTexto(), ids);
        else if (fila.eDato == EMITipoDeDato::IdentificadorTotal)
            ReuneTrasArrobas(fila.Valor<VCIdentificadorTotal>().GetTexto(), ids);
        else if (fila.eDato == EMITipoDeDato::SegunObjeto)
            ReuneTrasArrobas(fila.Texto(), ids);
        else
            fila.RecorreFormulas([&ids](VCFormula const &formula, int, auto) { ReuneTrasArrobas(formula.GetFormula(), ids); });
    }
    // OnChangeIDMapObjeto() is called on the outer object only, so the names used below it must be
    // found here, or their replacements would be left out.
    RecorreHijos(pObjeto, [&ids](VCMapObjeto const *pHijo) { ReuneNombrados(pHijo, ids); });
}

void CambiaIdHermano(VCMapObjeto *pObjeto, VCIdentificadorTotal const &viejo, VCIdentificadorRef const &nuevo)
{
    const VCIdentificadorPrimario idViejo(viejo.GetBytes()), idNuevo(nuevo.GetBytes());
    if (viejo.GetTipo() != EMITipoMapObjeto::Campo || pObjeto->GetTipo() == EMITipoMapObjeto::Indice) {
        pObjeto->OnChangeIDSubObjeto(viejo.GetTipo(), idViejo, idNuevo);
        return;
    }
    // Includes the table, because other tables may have a field of this name.
    VCIdentificadorRef campo;
    campo.SetID(pObjeto->GetObjetoPrincipal()->GetFullID().GetBytes() + '.' + idViejo.GetBytes());
    pObjeto->OnChangeIDCampo(campo, idNuevo);
}
}

// Applies to each object only those replacements that it may need. With many objects there are as many
// replacements, and trying all of them would be slow.
void SustituyeReferencias(QList<VCMapObjeto *> const &objetos, Sustituciones const &sustituciones)
{
    // The key is the part after the "@", as ReuneTrasArrobas() collects it. Objects of different
    // kinds or boxes may share it, hence several values for one key.
    QMultiHash<QString, VCIdentificadorTotal> porIdentificador;
    for (auto it = sustituciones.cbegin(); it != sustituciones.cend(); ++it) {
        // An entry that changes nothing would look like a cycle to AplicaUnaVez(), because its
        // result is also its key.
        if (it->GetBytes() != it.key().GetBytes())
            porIdentificador.insert(it.key().GetTexto().section(QLatin1Char('@'), 1), it.key());
    }
    if (porIdentificador.isEmpty())
        return;
    for (VCMapObjeto *pObjeto : objetos) {
        QSet<QString> nombrados;
        ReuneNombrados(pObjeto, nombrados);
        Sustituciones suyas;
        for (QString const &szID : qAsConst(nombrados)) {
            for (VCIdentificadorTotal const &vieja : porIdentificador.values(szID))
                suyas.insert(vieja, sustituciones.value(vieja));
        }
        AplicaUnaVez(suyas, [pObjeto](VCIdentificadorTotal const &vieja, VCIdentificadorRef const &nueva) {
            pObjeto->OnChangeIDMapObjeto(vieja.GetTipo(), vieja, nueva);
        });
    }
}

void SustituyeIdsHermanos(QList<VCMapObjeto *> const &objetos, QList<VCIdentificadorPrimario> const &anteriores)
{
    Sustituciones cambios;
    // Both lists are read by the same index, so anteriores must be at least as long as objetos.
    for (int i = 0; i < objetos.size(); i++) {
        VCMapObjeto const *pObjeto = objetos.at(i);
        if (pObjeto->GetTipo() == EMITipoMapObjeto::Instruccion || pObjeto->GetIdentificador() == anteriores.at(i))
            continue;
        VCIdentificadorRef viejo;
        viejo.SetID(anteriores.at(i).GetBytes());
        cambios[VCIdentificadorTotal(pObjeto->GetTipo(), viejo)].SetID(pObjeto->GetIdentificador().GetBytes());
    }
    AplicaUnaVez(cambios, [&objetos](VCIdentificadorTotal const &viejo, VCIdentificadorRef const &nuevo) {
        for (VCMapObjeto *pObjeto : objetos)
            CambiaIdHermano(pObjeto, viejo, nuevo);
    });
}
