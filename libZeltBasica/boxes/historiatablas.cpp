/*
 * Keeps the origins of tables and fields in step with a JSON list in the box's file bank. After
 * loading, AplicaHistoria copies the list into the objects; before saving, AnotaHistoria lets
 * DaOrigenes complete the origins and writes the list back. Tables come before their fields when
 * origins are given, because a table's stored fields are looked up by its origin. Objects that
 * need an origin carry the marker NuevoOrigen() until then. Data boxes also store their plural
 * links in the same list.
 */
#include "historiatablas.h"
#include "boxes/files/vcbankfile.h"
#include "catalogue/dictionary/historico.h"
#include "model/vcmapobjeto.h"
#include "registry/vcmapestibador.h"
#include "vcmapcajadatos.h"
#include <QJsonDocument>
#include <QRandomGenerator>
#include <QSet>

static QList<VCMapObjeto *> EnOrden(VCContenedorMapObjetos const &contenedor, EMITipoMapObjeto eTipo)
{
    // A box or table without children of this type has no sublist, and callers then get an empty
    // list.
    VCContenedorMapObjetos::Sublista const *pHijos = contenedor.GetSublista(eTipo);
    return pHijos ? *pHijos : QList<VCMapObjeto *>();
}

QJsonObject GetOrigenes(VCMapObjeto const *pTabla)
{
    QJsonObject origenes {{QString(), pTabla->GetOrigen()}};
    for (VCMapObjeto const *pCampo : EnOrden(*pTabla, EMITipoMapObjeto::Campo))
        origenes.insert(pCampo->GetIdentificador().GetTexto(), pCampo->GetOrigen());
    return origenes;
}

void PonOrigenes(VCMapObjeto *pTabla, QJsonObject const &origenes)
{
    // An object without an entry gets an empty origin and doesn't keep the one it had.
    pTabla->SetOrigen(origenes.value(QString()).toString(QString()));
    for (VCMapObjeto *pCampo : EnOrden(*pTabla, EMITipoMapObjeto::Campo))
        pCampo->SetOrigen(origenes.value(pCampo->GetIdentificador().GetTexto()).toString(QString()));
}

// --- the list in the file bank

static VCBankFile *GetFichero(VCMapCaja const &caja)
{
    VCBankItem *pItem = caja.m_bankDir.GetItem(VCBankItem::GetNombreHistoria());
    // A folder with this name counts as no list.
    return pItem && !pItem->EsCarpeta() ? static_cast<VCBankFile *>(pItem) : nullptr;
}

static const QLatin1String szPlurales("plurales");       // no table has this key: identifiers are upper case

static QJsonObject LeeLista(VCMapCaja const &caja)
{
    VCBankFile const *pFichero = GetFichero(caja);
    // A missing file and unreadable JSON both give an empty object. Where the difference matters,
    // DaOrigenes asks GetFichero.
    return pFichero ? QJsonDocument::fromJson(pFichero->m_baContenido).object() : QJsonObject();
}

// Changes the origin of each object that isn't in the list but has the same origin as one that is. Otherwise both
// would be taken for the same table or field.
static void ApartaDesconocidos(QList<VCMapObjeto *> const &objetos, QJsonObject const &conocidos)
{
    // The origins of all listed objects are collected first, so the result doesn't depend on the
    // order of the objects. If MOVIL is listed with origin "TELEFONO" and an unlisted field has
    // that origin too, the field gets "TELEFONO~".
    QSet<QString> tomados;
    for (VCMapObjeto const *pObjeto : objetos) {
        if (conocidos.contains(pObjeto->GetIdentificador().GetTexto()))
            tomados.insert(pObjeto->GetOrigen());
    }
    for (VCMapObjeto *pObjeto : objetos) {
        while (!conocidos.contains(pObjeto->GetIdentificador().GetTexto()) && tomados.contains(pObjeto->GetOrigen()))
            pObjeto->SetOrigen(pObjeto->GetOrigen() + QLatin1Char('~'));
    }
}

// Collects the keys of the links whose table and index both exist in the box, leaving out those
// that EsNombreAnterior accepts. The first two parts of a link are the identifiers of table and
// index; value() gives an empty text if a part is missing.
static void AnotaPluralesGuardados(VCMapCajaDatos &caja)
{
    caja.m_pluralesGuardados.clear();
    for (auto it = caja.m_plurales.cbegin(); it != caja.m_plurales.cend(); ++it) {
        const QStringList partes = it->toStringList();
        VCMapObjeto const *pTabla = caja.GetObjeto(EMITipoMapObjeto::Tabla, VCIdentificadorPrimario(partes.value(0)));
        if (!EsNombreAnterior(*it) && pTabla && pTabla->GetObjeto(EMITipoMapObjeto::Indice, VCIdentificadorPrimario(partes.value(1))))
            caja.m_pluralesGuardados.insert(it.key());
    }
}

void AplicaHistoria(VCMapCaja &caja)
{
    const QJsonObject lista = LeeLista(caja);
    const QList<VCMapObjeto *> tablas = EnOrden(caja, EMITipoMapObjeto::Tabla);
    for (VCMapObjeto *pTabla : tablas) {
        const QJsonObject suyos = lista.value(pTabla->GetIdentificador().GetTexto()).toObject();
        // A table that isn't in the list keeps its fields as they were loaded.
        if (suyos.isEmpty())
            continue;
        PonOrigenes(pTabla, suyos);
        ApartaDesconocidos(EnOrden(*pTabla, EMITipoMapObjeto::Campo), suyos);
    }
    // Must follow the loop, since it compares origins that PonOrigenes has just set.
    ApartaDesconocidos(tablas, lista);
    if (auto *pDatos = qobject_cast<VCMapCajaDatos *>(&caja)) {
        // Without a "plurales" entry this empties the map.
        pDatos->m_plurales = lista.value(szPlurales).toObject().toVariantMap();
        AnotaPluralesGuardados(*pDatos);
    }
}

void SueltaDevueltas(VCMapCaja const &releida)
{
    QSet<QString> devueltas;
    for (VCMapObjeto const *pTabla : EnOrden(releida, EMITipoMapObjeto::Tabla))
        devueltas.insert(pTabla->GetOrigen());
    for (VCMapCaja const *pOtra : GetEstibador()->GetAllCajas()) {
        QSet<QString> suyas;
        // The origins with which the other box was last saved. Tables found here belong to it for
        // good.
        for (QJsonValue const &tabla : LeeLista(*pOtra))
            suyas.insert(tabla.toObject().value(QString()).toString());
        // The box that was read again is skipped by way of an empty list.
        for (VCMapObjeto *pTabla : pOtra != &releida ? EnOrden(*pOtra, EMITipoMapObjeto::Tabla) : QList<VCMapObjeto *>()) {
            if (!devueltas.contains(pTabla->GetOrigen()) || suyas.contains(pTabla->GetOrigen()))
                continue;
            // The marker makes the next DaOrigenes treat the table and its fields as new.
            pTabla->SetOrigen(VCMapObjeto::NuevoOrigen());
            for (VCMapObjeto *pCampo : EnOrden(*pTabla, EMITipoMapObjeto::Campo))
                pCampo->SetOrigen(VCMapObjeto::NuevoOrigen());
        }
    }
}

// Gives origins to new objects. If several objects have the same origin, for example because one was pasted twice, all but
// one of them count as new. antes: the origins at the last save, by identifier. ajenos: origins that are used elsewhere.
// bPrimeros: no origins were stored yet, so the identifiers become the origins.
static void DaOrigenes(QList<VCMapObjeto *> const &objetos, QJsonObject const &antes, bool bPrimeros, QSet<QString> const &ajenos,
                       QString const &szCaja, QString const &szGuardado)
{
    QSet<QString> tomados;
    QList<VCMapObjeto *> nuevos;
    const auto id = [](VCMapObjeto const *pObjeto) { return pObjeto->GetIdentificador().GetTexto(); };
    // The first pass takes objects that still have the origin stored under their identifier, the
    // second all others. So an original keeps its origin even if a pasted copy comes before it in
    // the list.
    for (bool bComoAntes : {true, false}) {
        for (VCMapObjeto *pObjeto : objetos) {
            const QString szOrigen = pObjeto->GetOrigen();
            if ((antes.value(id(pObjeto)).toString() == szOrigen) != bComoAntes)
                continue;
            if (szOrigen != VCMapObjeto::NuevoOrigen() && !tomados.contains(szOrigen))
                tomados.insert(szOrigen);
            else
                nuevos.append(pObjeto);
        }
    }
    // Added only now: an object may keep an origin that is also used elsewhere, but a new one must
    // not receive it.
    tomados.unite(ajenos);
    for (VCMapObjeto *pObjeto : qAsConst(nuevos)) {
        const QString szPrimero = szCaja + id(pObjeto);
        // An identifier that was in the last list passes its origin on to the new object. If there
        // is none or it is taken, the suffix makes a fresh one, such as "CAJA.kcd/SOCIOS@1f4k0q".
        QString szOrigen = bPrimeros ? szPrimero : antes.value(id(pObjeto)).toString();
        if (szOrigen.isEmpty() || tomados.contains(szOrigen))
            szOrigen = szPrimero + szGuardado;
        tomados.insert(szOrigen);
        pObjeto->SetOrigen(szOrigen);
    }
}

void DaOrigenes(VCMapCaja &caja)
{
    // One suffix serves the whole call; the identifiers before it keep the new origins apart.
    const QString szGuardado = QLatin1Char('@') + QString::number(QRandomGenerator::global()->generate64(), 36);
    QJsonObject tablas;
    QHash<QString, QJsonObject> campos;                  // by the table's origin
    const QJsonObject antes = LeeLista(caja);
    for (auto tabla = antes.begin(); tabla != antes.end(); ++tabla) {
        const QJsonObject suyos = tabla.value().toObject();
        tablas.insert(tabla.key(), suyos.value(QString()));
        // Keyed by origin, so that a renamed table still finds its fields.
        campos.insert(suyos.value(QString()).toString(), suyos);
    }
    QSet<QString> ajenas;
    for (VCMapCaja const *pOtra : GetEstibador()->GetAllCajas()) {
        for (VCMapObjeto const *pTabla : pOtra != &caja ? EnOrden(*pOtra, EMITipoMapObjeto::Tabla) : QList<VCMapObjeto *>())
            ajenas.insert(pTabla->GetOrigen());
    }
    // Recorded before the call below, which overwrites the markers.
    QSet<VCMapObjeto const *> nuevas;
    for (VCMapObjeto const *pTabla : EnOrden(caja, EMITipoMapObjeto::Tabla)) {
        if (pTabla->GetOrigen() == VCMapObjeto::NuevoOrigen())
            nuevas.insert(pTabla);
    }
    DaOrigenes(EnOrden(caja, EMITipoMapObjeto::Tabla), tablas, !GetFichero(caja), ajenas, caja.m_szID + QLatin1Char('/'), szGuardado);
    for (VCMapObjeto *pTabla : EnOrden(caja, EMITipoMapObjeto::Tabla)) {
        // If a new table has taken over the origin of a deleted one, this finds the old fields,
        // and its own fields can continue them.
        const QJsonObject suyos = campos.value(pTabla->GetOrigen());
        // Field origins need to differ only within their table, so no others are passed. The
        // fields of a new table without stored ones get their plain identifiers.
        DaOrigenes(EnOrden(*pTabla, EMITipoMapObjeto::Campo), suyos, suyos.isEmpty() && nuevas.contains(pTabla), {}, QString(), szGuardado);
    }
}

// The names of plural links refer to fields by their origins. Fields that had none when the link was created have one now.
static void PonOrigenesNuevos(VCMapCajaDatos &caja)
{
    for (QVariant &indice : caja.m_plurales) {
        QStringList partes = indice.toStringList();
        VCMapObjeto const *pTabla = caja.GetObjeto(EMITipoMapObjeto::Tabla, VCIdentificadorPrimario(partes.value(0)));
        // Such a part consists of the marker and the field's identifier; mid(1) counts on the
        // marker being one character long.
        VCMapObjeto const *pCampo = pTabla && partes.value(2).startsWith(VCMapObjeto::NuevoOrigen())
            ? pTabla->GetObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(partes.value(2).mid(1))) : nullptr;
        if (pCampo) {
            partes[2] = pCampo->GetOrigen();
            indice = partes;
        }
    }
}

void AnotaHistoria(VCMapCaja &caja)
{
    if (caja.m_eTipoCaja != VCMapCaja::CajaDatos)
        return;
    DaOrigenes(caja);
    QJsonObject lista;
    for (VCMapObjeto const *pTabla : EnOrden(caja, EMITipoMapObjeto::Tabla))
        lista.insert(pTabla->GetIdentificador().GetTexto(), GetOrigenes(pTabla));
    if (auto *pDatos = qobject_cast<VCMapCajaDatos *>(&caja); pDatos && !pDatos->m_plurales.isEmpty()) {
        // Works only after DaOrigenes, when the fields have their final origins.
        PonOrigenesNuevos(*pDatos);
        lista.insert(szPlurales, QJsonObject::fromVariantMap(pDatos->m_plurales));
        AnotaPluralesGuardados(*pDatos);
    }
    // An unchanged list leaves the file and its time alone. With no tables, links or file, both
    // sides are empty and no file is created.
    if (lista == LeeLista(caja))
        return;
    VCBankFile *pFichero = GetFichero(caja);
    if (!pFichero) {
        pFichero = caja.m_bankDir.NewItemFile();
        pFichero->m_szNombre = VCBankItem::GetNombreHistoria();
    }
    pFichero->m_baContenido = QJsonDocument(lista).toJson(QJsonDocument::Compact);
    pFichero->m_dtModificado = QDateTime::currentDateTime();
}
