/*
 * Writes map objects and project folders in the clipboard formats, and reads the parts of the
 * object data that come before and after the objects themselves. The setters fill a local buffer
 * and store it only if the whole of it could be written. The readers share one stream and must run
 * in the order of writing, beginning with the header, which also sets the stream's version for the
 * rest. To decide whether a container can take the data, the header and the list of kinds are
 * enough.
 */
#include "vcmimedatamap.h"
#include "boxes/historiatablas.h"
#include "boxes/vcproyectocarpeta.h"
#include "catalogue/dictionary/tabla.h"
#include "editviews/base/edicion.h"
#include "flujo.h"
#include "model/values/vcidentificadortotalconusos.h"
#include "shell/vcwaitcursor.h"
#include <QSet>

static constexpr quint16 nMagicMapObjetos = 0xDA1A;
// The largest length that 16 bits hold: 65536 would be written as 0.
static constexpr int nMaximoContados = 0xFFFF;

VCMimeDataMap::VCMimeDataMap(QMimeData const *pOrigen)
{
    for (QString const &szFormato : VCMimeDataMap::formats()) {
        if (pOrigen && pOrigen->hasFormat(szFormato))
            setData(szFormato, pOrigen->data(szFormato));
    }
}

char const *VCMimeDataMap::GetMimeType(int nFormato)
{
    return nFormato == eMapObjetos ? "VCMap/aMapObjetos" : "VCMap/aCarpetas";
}

bool VCMimeDataMap::hasFormat(QString const &szFormato) const
{
    return formats().contains(szFormato);
}

QStringList VCMimeDataMap::formats() const
{
    return {GetMimeType(eMapObjetos), GetMimeType(eCarpetas)};
}

// --- Writing -------------------------------------------------------------------------------------------------------------

template <typename Lista, typename Escribe>
static bool EscribeContados16(QDataStream &flujo, Lista const &lista, Escribe escribe)
{
    if (lista.size() > nMaximoContados)
        return false;
    flujo << quint16(lista.size());
    for (auto it = lista.cbegin(); it != lista.cend(); ++it)
        escribe(it);
    return true;
}

bool VCMimeDataMap::SaveBinaryIdTotalesQueUsan(QDataStream &flujo, QList<VCMapObjeto *> const &objetos)
{
    QSet<VCIdentificadorTotal> copiados;
    for (VCMapObjeto const *pObjeto : objetos)
        copiados.insert(GetIdTotal(pObjeto));
    Usuarios usuarios;
    NombresTablas nombres;
    for (VCMapObjeto const *pObjeto : objetos) {
        QList<VCIdentificadorTotalConUsos> usados;
        pObjeto->GetObjetosQueUsas(usados);
        for (VCIdentificadorTotalConUsos const &usado : qAsConst(usados)) {
            // Objects that are copied too travel with the data, so nobody has to look for them
            // when pasting.
            if (usado.IsEmpty() || copiados.contains(usado) || SoloLoUsanDerivados(usado))
                continue;
            usuarios[usado].append(GetIdTotal(pObjeto));
            if (VCMapObjeto const *pTabla = usado.GetTipo() == EMITipoMapObjeto::Tabla ? usado.GetMapObjeto() : nullptr)
                nombres.insert(usado, {pTabla->GetNombres(), GetNombreSingularTabla(pTabla)});
        }
    }
    const bool bCaben = EscribeContados16(flujo, usuarios, [&flujo](auto it) {
        flujo << it.key();
        EscribeContados16(flujo, *it, [&flujo](auto itUsuario) { flujo << *itUsuario; });
    });
    // Left out when there are no users, and the reader relies on that. The names fit if usuarios
    // did, as their keys are among its keys.
    if (bCaben && !usuarios.isEmpty())
        EscribeContados16(flujo, nombres, [&flujo](auto it) { flujo << it.key() << it->first << it->second; });
    return bCaben;
}

bool VCMimeDataMap::SaveBinaryMapObjetos(QDataStream &flujo, QList<VCMapObjeto *> const &objetos)
{
    const VCWaitCursor espera;
    // The stream's version comes before the data whose encoding depends on it, so that the reader
    // can switch to it in time.
    flujo << nMagicMapObjetos << qint32(flujo.version()) << qint8(0);
    if (!EscribeContados16(flujo, objetos, [&flujo](auto it) { flujo << (*it)->GetTipo(); })
        || !SaveBinaryIdTotalesQueUsan(flujo, objetos))
        return false;
    for (VCMapObjeto const *pObjeto : objetos) {
        QString szError;
        if (!pObjeto->CabeEnImagen(szError))
            return false;
        pObjeto->SaveBinary(flujo);
    }
    if (!EscribeContados16(flujo, objetos, [&flujo](auto it) { flujo << (*it)->GetFullID(); }))
        return false;
    // No count and no marks here: the reader knows from the kinds which objects have origins. A
    // field brings those of its table, because it can continue its old origin only in that table.
    for (VCMapObjeto const *pObjeto : objetos) {
        const bool bCampo = pObjeto->GetTipo() == EMITipoMapObjeto::Campo;
        if (bCampo || pObjeto->GetTipo() == EMITipoMapObjeto::Tabla)
            flujo << GetOrigenes(bCampo ? pObjeto->GetObjetoPadre() : pObjeto).toVariantMap();
    }
    return true;
}

bool VCMimeDataMap::SetMapObjetos(QList<VCMapObjeto *> const &objetos)
{
    QByteArray baDatos;
    VCFlujo flujo(&baDatos, QIODevice::WriteOnly);
    if (!SaveBinaryMapObjetos(flujo, objetos))
        return false;
    setData(GetMimeType(eMapObjetos), baDatos);
    return true;
}

bool VCMimeDataMap::SetCarpetas(QList<VCProyectoCarpeta *> const &carpetas)
{
    QByteArray baDatos;
    VCFlujo flujo(&baDatos, QIODevice::WriteOnly);
    if (!EscribeContados16(flujo, carpetas, [&flujo](auto it) { (*it)->SaveBinary(flujo); }))
        return false;
    setData(GetMimeType(eCarpetas), baDatos);
    return true;
}

// --- Reading -------------------------------------------------------------------------------------------------------------

template <typename T>
static bool LeeLista16(QDataStream &flujo, QList<T> &lista)
{
    quint16 nCuantos = 0;
    flujo >> nCuantos;
    return LeeContados(flujo, nCuantos, [&lista](QDataStream &f) {
        // Grows by one element at a time, and not to the announced length at once. After a failure
        // the list may keep the elements read so far.
        lista.append(T());
        f >> lista.last();
    });
}

bool VCMimeDataMap::LoadBinaryCabecera(QDataStream &flujo)
{
    quint16 nMagic = 0;
    qint32 nVersion = 0;
    qint8 nIndicador = 0;
    flujo >> nMagic >> nVersion >> nIndicador;
    // FijaVersion() comes last, so the version is taken over only from a header that has passed
    // the other checks.
    return flujo.status() == QDataStream::Ok && nMagic == nMagicMapObjetos && nIndicador == 0 && nVersion >= QDataStream::Qt_4_0
        && VCFlujo::FijaVersion(flujo, nVersion);
}

bool VCMimeDataMap::LoadBinaryTiposMapObjetos(QDataStream &flujo, QList<EMITipoMapObjeto> &tipos)
{
    return LeeLista16(flujo, tipos) && std::all_of(tipos.cbegin(), tipos.cend(), EsTipoMapObjeto);
}

bool VCMimeDataMap::LoadBinaryIdTotalesQueUsan(QDataStream &flujo, Usuarios &usuarios, NombresTablas &nombres)
{
    quint16 nUsados = 0, nTablas = 0;
    VCIdentificadorTotal id;
    flujo >> nUsados;
    LeeContados(flujo, nUsados, [&](QDataStream &f) {
        f >> id;
        LeeLista16(f, usuarios[id]);
    });
    // The writer leaves out this count if no other objects are used. Reading it anyway would
    // swallow the first bytes of the objects.
    if (nUsados > 0)
        flujo >> nTablas;
    return LeeContados(flujo, nTablas, [&](QDataStream &f) {
        f >> id;
        f >> nombres[id].first >> nombres[id].second;
    });
}

bool VCMimeDataMap::LoadBinaryIdRefs(QDataStream &flujo, QList<VCIdentificadorRef> &ids)
{
    return LeeLista16(flujo, ids);
}

bool VCMimeDataMap::GetTiposMapObjetos(QList<EMITipoMapObjeto> &tipos) const
{
    tipos.clear();
    // If the format wasn't set, the data is empty and the header can't be read, which gives false.
    VCFlujo flujo(data(GetMimeType(eMapObjetos)));
    return LoadBinaryCabecera(flujo) && LoadBinaryTiposMapObjetos(flujo, tipos) && !tipos.isEmpty();
}

bool VCMimeDataMap::EsValidoParaContenedor(VCContenedorMapObjetos *pContenedor, bool bManual) const
{
    QList<EMITipoMapObjeto> tipos;
    if (!PuedeModificarse(pContenedor) || !GetTiposMapObjetos(tipos))
        return false;
    return std::all_of(tipos.cbegin(), tipos.cend(), [&](EMITipoMapObjeto eTipo) {
        const bool bVetado = bManual && (VCMapObjeto::EsObjetoAuto(eTipo) || VCMapObjeto::ImpedirAltaManual(eTipo));
        // Room is needed for the objects of one kind together: with three fields in the data,
        // Caben() is asked about 3.
        return !bVetado && pContenedor->EsTipoValidoParaContenerlo(eTipo) && pContenedor->Caben(eTipo, tipos.count(eTipo));
    });
}
