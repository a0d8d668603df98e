/*
 * Pastes map objects and project folders. CargaMapObjetos() reads the objects twice: first into
 * temporary ones, which shows damage and tells what the originals were called, and after the
 * user's answers a second time into the container. Only then are the pasted objects renamed, their
 * references replaced and their history data completed, in that order. The lists of kinds,
 * original identifiers, full references, origins and pasted objects run in parallel and are
 * matched by index. CargaCarpetas() comes later and needs the pasted objects and references that
 * the first step returned.
 */
#include "vcmimedatamap.h"
#include "boxes/historiatablas.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/tabla.h"
#include "editviews/base/edicion.h"
#include "flujo.h"
#include "model/tiposdedato.h"
#include "shell/vcwaitcursor.h"
#include "sustitucion.h"
#include <QSet>

namespace {

// A table, and the one that the user has chosen to replace it.
struct CambioDeTabla
{
    VCIdentificadorRef vieja, nueva;
    VCStringsMapIdiomas aViejos[2], aNuevos[2];          // plural, singular

    void CambiaId(VCIdentificadorPrimario &id) const
    {
        VCMimeDataMap::CambiaId(id, vieja, nueva);
        QString szID = id.GetTexto();
        // The names that are already replaced. They aren't replaced again, as the new name may contain the old one.
        QStringList aszHechos {vieja.GetTexto().section(QLatin1Char('@'), 1)};
        for (int i = 0; i < 2; i++) {
            // The names as parts of identifiers, which contain no accents.
            const QString szViejo = VCIdentificadorPrimario(aViejos[i].GetCurrentString(true)).GetTexto();
            // If the old plural is the same as the identifier, it is left out. Otherwise, with CLI
            // becoming CLI_2 in both, CLI_PAIS would first become CLI_2_PAIS and then
            // CLI_2_2_PAIS.
            if (!aszHechos.contains(szViejo))
                VCMimeDataMap::CambiaId(szID, szViejo, VCIdentificadorPrimario(aNuevos[i].GetCurrentString(true)).GetTexto());
            aszHechos.append(szViejo);
        }
        id.SetID(szID);
    }

    VCStringsMapIdiomas Cambiados(VCStringsMapIdiomas textos) const
    {
        for (int i = 0; i < 2; i++)
            VCMimeDataMap::CambiaNombres(textos, aViejos[i], aNuevos[i]);
        return textos;
    }

    void CambiaTextos(VCMapObjeto *pObjeto) const
    {
        pObjeto->SetNombres(Cambiados(pObjeto->GetNombres()));
        for (int n = 0; n < VCMapObjeto::GetNumeroPropiedades(pObjeto->GetTipo()); n++) {
            if (VCMapObjeto::GetTipoDeDatoPropiedad(pObjeto->GetTipo(), n) == EMITipoDeDato::TextoIdiomas)
                pObjeto->SetDataPropiedad(n, Cambiados(*static_cast<VCStringsMapIdiomas *>(pObjeto->GetDataPropiedad(n))));
        }
    }
};

QList<CambioDeTabla> GetCambiosDeTabla(VCMimeDataMap::Sustituciones const &sustituciones, VCMimeDataMap::NombresTablas const &nombres)
{
    QList<CambioDeTabla> cambios;
    for (auto it = nombres.cbegin(); it != nombres.cend(); ++it) {
        // A table that the user hasn't replaced has no entry, so the search uses an empty
        // reference. Only tables whose replacement is found give a change.
        VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, sustituciones.value(it.key()));
        if (pTabla)
            cambios.append({it.key(), pTabla->GetFullID(), {it->first, it->second},
                            {pTabla->GetNombres(), GetNombreSingularTabla(pTabla)}});
    }
    return cambios;
}

// Nothing refers to the pasted object yet, so SetIdentificadorOnly() is enough.
void AdaptaATablas(VCMapObjeto *pObjeto, VCIdentificadorPrimario const &idOriginal, QList<CambioDeTabla> const &cambios)
{
    // Starts from the original's identifier and not from the pasted object's, which may already
    // differ from it after insertion.
    VCIdentificadorPrimario id = idOriginal;
    for (CambioDeTabla const &cambio : cambios) {
        cambio.CambiaId(id);
        cambio.CambiaTextos(pObjeto);
    }
    const VCIdentificadorPrimario idPegado = pObjeto->GetIdentificador();
    // The project folder is told only about objects without a parent. It needs the identifier that
    // the object had until now as well as the new one, so the former is kept before the change.
    if (id != idOriginal && pObjeto->SetIdentificadorOnly(id, true) && !pObjeto->GetObjetoPadre())
        pObjeto->GetCaja()->m_carpetaProyecto.OnChangeIDMapObjeto(pObjeto->GetTipo(), idPegado, pObjeto->GetIdentificador());
}

// Reads the data into temporary objects to collect their identifiers. This detects damaged data before anything changes.
bool EnsayaImagenes(QDataStream &flujo, QList<EMITipoMapObjeto> const &tipos, QList<VCIdentificadorPrimario> &ids)
{
    try {
        for (EMITipoMapObjeto eTipo : tipos) {
            const std::unique_ptr<VCMapObjeto> pObjeto = NuevoObjetoSuelto(eTipo);
            if (!pObjeto->LoadBinary(flujo) || flujo.status() != QDataStream::Ok)
                return false;
            ids.append(pObjeto->GetIdentificador());
        }
    } catch (std::bad_alloc const &) {                   // a damaged length made Qt allocate too much
        return false;
    }
    return true;
}

void QuitaResueltos(VCMimeDataMap::Usuarios &usuarios, VCMapCaja const *pCaja, bool bDejarTablas)
{
    QList<VCMapCaja const *> cajas {pCaja};
    pCaja->GetAllCajasHeredadas(cajas);
    const auto seVe = [&cajas](VCIdentificadorTotal const &usado) {
        QString szCaja;
        VCIdentificadorPrimario id;
        usado.Partir(szCaja, id);
        // The box must match as well: an object of the same name in another visible box doesn't
        // resolve the reference.
        return std::any_of(cajas.cbegin(), cajas.cend(),
                           [&](VCMapCaja const *p) { return p->m_szID == szCaja && p->GetObjeto(usado.GetTipo(), id); });
    };
    for (auto it = usuarios.begin(); it != usuarios.end();) {
        const EMITipoMapObjeto eTipo = it.key().GetTipo();
        // Entries of an unknown kind are dropped without a question. Tables stay with bDejarTablas
        // even if they are visible, so that the user can choose others for them.
        const bool bPreguntar = EsTipoMapObjeto(eTipo) && ((bDejarTablas && eTipo == EMITipoMapObjeto::Tabla) || !seVe(it.key()));
        it = bPreguntar ? std::next(it) : usuarios.erase(it);
    }
}

QList<VCMapObjeto *> InsertaImagenes(QDataStream &flujo, QList<EMITipoMapObjeto> const &tipos, VCContenedorMapObjetos *pContenedor,
                                     int nPosicion)
{
    QList<VCMapObjeto *> pegados;
    for (EMITipoMapObjeto eTipo : tipos) {
        pegados.append(pContenedor->LoadBinaryNewObjeto(eTipo, flujo));
        if (nPosicion < 0 || !pContenedor->HaySublista(eTipo))
            continue;
        const int nUltimo = pContenedor->GetNumeroObjetos(eTipo) - 1;
        // New objects arrive at the end of their list. With nPosicion 2 and five objects, the
        // first goes from index 5 to 3 and the next from 6 to 4, so they follow the object at
        // index 2 in their order. qMin() keeps the target inside the list if nPosicion is too
        // large.
        pContenedor->MoverObjeto(eTipo, nUltimo, qMin(++nPosicion, nUltimo));
    }
    return pegados;
}

// Reads the origins (boxes/historiatablas.h) that were copied with a table or a field.
QVariantMap LeeOrigenesCopiados(QDataStream &flujo)
{
    // The layout of a streamed QVariantMap, read entry by entry. Its own operator would accept
    // values of other types too, while here only strings are named to LeeVariante().
    quint32 nCuantos = 0;
    QVariantMap origenes;
    flujo >> nCuantos;
    LeeContados(flujo, nCuantos, [&origenes](QDataStream &f) {
        QString szID;
        f >> szID;
        LeeVariante(f, origenes[szID], {QMetaType::QString});
    });
    return origenes;
}

// Tables and fields that were cut get their old origins, so that they continue the stored ones. If the original still
// exists, the pasted object is a copy and stays new.
void ContinuaCortados(QList<QVariantMap> const &copiados, QList<VCMapObjeto *> const &pegados, QList<VCIdentificadorPrimario> const &originales)
{
    for (int i = 0; i < pegados.size(); i++) {
        VCMapObjeto *pObjeto = pegados.at(i);
        QVariantMap const &origenes = copiados.at(i);
        if (origenes.isEmpty())
            continue;
        if (pObjeto->GetTipo() == EMITipoMapObjeto::Campo) {
            VCMapObjeto const *pTabla = pObjeto->GetObjetoPadre();
            const QString szOrigen = origenes.value(originales.at(i).GetTexto()).toString();
            // The empty key holds the table's own origin, the other keys are field identifiers.
            // The field continues its old origin only if it is pasted into the table that it came
            // from, and no field there has that origin already.
            if (pTabla->GetOrigen() == origenes.value(QString()) && !GetOrigenes(pTabla).toVariantMap().values().contains(szOrigen))
                pObjeto->SetOrigen(szOrigen);
            continue;
        }
        const QList<VCMapCaja *> cajas = GetEstibador()->GetAllCajas();
        const bool bSigueAhi = std::any_of(cajas.begin(), cajas.end(), [&](VCMapCaja const *pCaja) {
            VCMapCaja::Subcaja const *pTablas = pCaja->GetSubcaja(EMITipoMapObjeto::Tabla);
            return pTablas && std::any_of(pTablas->begin(), pTablas->end(),
                                          [&](VCMapObjeto const *p) { return p->GetOrigen() == origenes.value(QString()).toString(); });
        });
        if (!bSigueAhi)
            PonOrigenes(pObjeto, QJsonObject::fromVariantMap(origenes));
    }
}

// "(CurrentProject)" in a script path means the box of the object. An object from another box gets the path of
// that box instead, as the scripts stay there.
void ResuelveSendas(VCMapObjeto *pPegado, VCIdentificadorRef const &original)
{
    // Only the identifier of this temporary box is filled in. It stands for the box of the
    // original, which needn't exist here.
    VCMapCajaDatos origen;
    VCIdentificadorPrimario id;
    original.Partir(origen.m_szID, id);
    if (!origen.m_szID.isEmpty() && origen.m_szID != pPegado->GetCaja()->m_szID)
        origen.ResolverMacrosJavaScript_Objeto(pPegado);
}

void DerivaHistoricosDe(QList<VCMapObjeto *> const &pegados)
{
    for (VCMapObjeto const *pObjeto : pegados) {
        if (pObjeto->GetTipo() == EMITipoMapObjeto::Tabla)
            CrearHistoricosEnLosMaestrosDe(pObjeto);
        else if (pObjeto->GetTipo() == EMITipoMapObjeto::Indice)
            CrearHistoricosAlIndice(pObjeto);
    }
}

}

bool VCMimeDataMap::CargaMapObjetos(VCContenedorMapObjetos *pContenedor, int nPosicion, QList<VCMapObjeto *> *pPegados,
                                    QList<VCIdentificadorRef> *pIds, bool bRenombrar, QStringList *pViejos, QStringList *pNuevos) const
{
    VCFlujo flujo(data(GetMimeType(eMapObjetos)));
    QList<EMITipoMapObjeto> tipos;
    if (!PuedeModificarse(pContenedor) || !LoadBinaryCabecera(flujo) || !LoadBinaryTiposMapObjetos(flujo, tipos))
        return false;
    // Must come before EsValidoParaContenedor(), which returns false for an empty list.
    if (tipos.isEmpty())
        return true;
    Usuarios usuarios;
    NombresTablas nombres;
    if (!EsValidoParaContenedor(pContenedor, false) || !LoadBinaryIdTotalesQueUsan(flujo, usuarios, nombres))
        return false;
    const qint64 nImagenes = flujo.device()->pos();
    QList<QVariantMap> origenes;
    QList<VCIdentificadorPrimario> originales;
    QList<VCIdentificadorRef> ids;
    {
        // The block ends before ResolverIds(), so that this wait cursor is gone while the user is
        // asked.
        const VCWaitCursor espera;
        if (!EnsayaImagenes(flujo, tipos, originales) || !LoadBinaryIdRefs(flujo, ids) || ids.size() != tipos.size())
            return false;
        const bool bConOrigenes = !flujo.atEnd();            // optional: the data may end here
        // Adds an empty map for an object without origins, so that the indexes stay the same as in
        // tipos.
        for (EMITipoMapObjeto eTipo : qAsConst(tipos)) {
            const bool bSuyos = eTipo == EMITipoMapObjeto::Tabla || eTipo == EMITipoMapObjeto::Campo;
            origenes.append(bConOrigenes && bSuyos ? LeeOrigenesCopiados(flujo) : QVariantMap());
        }
        if (flujo.status() != QDataStream::Ok)
            return false;
        QuitaResueltos(usuarios, GetCajaDe(pContenedor), bRenombrar);
    }
    Sustituciones sustituciones;
    // The last point at which the function can give up. Up to here nothing in the container has
    // changed.
    if (!usuarios.isEmpty() && !ResolverIds(&usuarios, &sustituciones, pContenedor))
        return false;

    const VCWaitCursor espera;
    flujo.device()->seek(nImagenes);
    const QList<VCMapObjeto *> pegados = InsertaImagenes(flujo, tipos, pContenedor, nPosicion);
    ContinuaCortados(origenes, pegados, originales);
    const QList<CambioDeTabla> cambios = bRenombrar ? GetCambiosDeTabla(sustituciones, nombres) : QList<CambioDeTabla>();
    for (int i = 0; i < pegados.size(); i++) {
        // The identifier must be final before GetFullID() is used below, or references would be
        // led to one that the object no longer has.
        AdaptaATablas(pegados.at(i), originales.at(i), cambios);
        ResuelveSendas(pegados.at(i), ids.at(i));
        // The original no longer exists: the table was cut, and keeps the names of its plural links.
        if (tipos.at(i) == EMITipoMapObjeto::Tabla && !GetEstibador()->GetObjeto(tipos.at(i), ids.at(i)))
            LlevaNombresHistoricos(ids.at(i), pegados.at(i)->GetFullID());
        // References among the pasted objects shall lead to the copies. If DAT@CLI was pasted as
        // DAT@CLI_2, an object pasted with it then uses DAT@CLI_2. Sub-objects aren't main objects
        // and have SustituyeIdsHermanos() for this.
        if (pegados.at(i)->GetParent()->GetTipoContenedor() == VCContenedorMapObjetos::Caja)
            sustituciones.insert(VCIdentificadorTotal(tipos.at(i), ids.at(i)), pegados.at(i)->GetFullID());
    }
    // Needs the complete map, as an object may refer to one that was pasted after it. So it can't
    // be part of the loop above.
    SustituyeReferencias(pegados, sustituciones);
    if (pegados.first()->GetObjetoPadre())
        SustituyeIdsHermanos(pegados, originales);
    DerivaHistoricosDe(pegados);
    for (int i = 0; i < pegados.size(); i++) {
        QString szCaja;
        VCIdentificadorPrimario id;
        ids.at(i).Partir(szCaja, id);
        if (VCMapCaja const *pOrigen = GetEstibador()->GetCaja(szCaja); pOrigen && pOrigen != pegados.at(i)->GetCaja())
            TraeNombresHistoricos(pegados.at(i), *pOrigen);
    }

    for (CambioDeTabla const &cambio : cambios) {
        // Each table adds its plural and then its singular, so both lists have the same order, as
        // CambiaNombresCarpetas() needs it.
        if (pViejos)
            *pViejos << cambio.aViejos[0].GetCurrentString(true) << cambio.aViejos[1].GetCurrentString(true);
        if (pNuevos)
            *pNuevos << cambio.aNuevos[0].GetCurrentString(true) << cambio.aNuevos[1].GetCurrentString(true);
    }
    if (pPegados)
        *pPegados += pegados;
    if (pIds)
        *pIds += ids;
    return true;
}

bool VCMimeDataMap::CargaMapObjetos(VCContenedorMapObjetos *pContenedor, VCMapObjeto const &anterior, QList<VCMapObjeto *> *pPegados,
                                    QList<VCIdentificadorRef> *pIds, bool bRenombrar, QStringList *pViejos, QStringList *pNuevos) const
{
    // The position of anterior serves as nPosicion, so the first pasted object lands directly
    // behind it.
    return CargaMapObjetos(pContenedor, pContenedor->LocalizaObjeto(&anterior), pPegados, pIds, bRenombrar, pViejos, pNuevos);
}

// --- Folders -------------------------------------------------------------------------------------------------------------

namespace {
using ClaveItem = QPair<EMITipoMapObjeto, VCIdentificadorPrimario>;

void ApuntaAPegados(VCProyectoCarpeta *pCarpeta, QHash<ClaveItem, VCMapObjeto const *> const &pegados, QSet<ClaveItem> &tomados)
{
    for (VCProyectoItem *pItem : pCarpeta->GetItems()) {
        if (pItem->EsCarpeta()) {
            ApuntaAPegados(static_cast<VCProyectoCarpeta *>(pItem), pegados, tomados);
        } else if (VCMapObjeto const *pObjeto = pegados.value({pItem->m_eTipo, pItem->m_id})) {
            pItem->m_id = pObjeto->GetIdentificador();
            // The new identifier is noted and not the old one, because QuitaItems() looks for the
            // items that were made on pasting, and those carry it.
            tomados.insert({pItem->m_eTipo, pItem->m_id});
        }
    }
}

void QuitaItems(VCProyectoCarpeta *pCarpeta, QSet<ClaveItem> const &tomados, VCProyectoCarpeta const *pMenos)
{
    // Backwards, because DeleteItem() moves up the items after it. pMenos is the new folder:
    // without the exception, the items just adapted would be deleted with the others.
    for (int i = pCarpeta->GetNumeroItems() - 1; i >= 0 && pCarpeta != pMenos; i--) {
        VCProyectoItem *pItem = pCarpeta->GetItem(i);
        if (pItem->EsCarpeta())
            QuitaItems(static_cast<VCProyectoCarpeta *>(pItem), tomados, pMenos);
        else if (tomados.contains({pItem->m_eTipo, pItem->m_id}))
            pCarpeta->DeleteItem(i);
    }
}
}

// Makes the folder's items refer to the pasted objects, and deletes the items that these
// got elsewhere when they were pasted.
void VCMimeDataMap::ModificaIdsCarpeta(VCProyectoCarpeta *pCarpeta, QList<VCMapObjeto *> const &pegados,
                                       QList<VCIdentificadorRef> const &ids)
{
    QHash<ClaveItem, VCMapObjeto const *> porOriginal;
    // insert() overwrites, so going backwards lets the first of several originals with the same
    // kind and identifier win. They can come from different boxes, and the box isn't part of the
    // key.
    for (int i = qMin(pegados.size(), ids.size()) - 1; i >= 0; i--) {
        QString szCaja;
        VCIdentificadorPrimario id;
        ids.at(i).Partir(szCaja, id);
        porOriginal.insert({pegados.at(i)->GetTipo(), id}, pegados.at(i));
    }
    QSet<ClaveItem> tomados;
    ApuntaAPegados(pCarpeta, porOriginal, tomados);
    // If an item was taken, there was a pasted object, so first() is valid.
    if (!tomados.isEmpty())
        QuitaItems(&pegados.first()->GetCaja()->m_carpetaProyecto, tomados, pCarpeta);
}

bool VCMimeDataMap::CargaCarpetas(VCProyectoCarpeta *pDestino, QList<VCMapObjeto *> const &pegados, QList<VCIdentificadorRef> const &ids,
                                  QList<VCProyectoCarpeta *> *pCarpetas) const
{
    VCFlujo flujo(data(GetMimeType(eCarpetas)));
    quint16 nCarpetas = 0;
    flujo >> nCarpetas;
    // The folders are read to the end before pDestino changes, so damaged data leaves it as it
    // was.
    std::vector<std::unique_ptr<VCProyectoCarpeta>> leidas;
    while (leidas.size() < nCarpetas) {
        if (!leidas.emplace_back(std::make_unique<VCProyectoCarpeta>())->LoadBinary(flujo))
            return false;
    }
    for (auto const &pLeida : leidas) {
        VCProyectoCarpeta *pCarpeta = pDestino->NewCarpeta();
        *pCarpeta = *pLeida;
        // Works on the folder in the tree and not on the one read, as QuitaItems() recognizes the
        // folder to spare by its address.
        ModificaIdsCarpeta(pCarpeta, pegados, ids);
        if (pCarpetas)
            pCarpetas->append(pCarpeta);
    }
    return nCarpetas > 0;
}
