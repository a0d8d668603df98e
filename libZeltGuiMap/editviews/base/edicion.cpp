/*
 * Shared functions for editing map objects: changing a property, finding out who uses an object,
 * creating plural links again and carrying saved data through a renaming. An edit keeps a fixed
 * order of lock check, notice, setter and second notice, so that other views can react to the old
 * state and to the new one. The search for users gathers identifiers and turns them into objects
 * only at the end. SigueRenombrado() works on copies in a temporary box and replaces the caller's
 * data only when everything has succeeded.
 */
#include "edicion.h"
#include "boxes/historiatablas.h"
#include "boxes/registry/cajasdeotros.h"
#include "boxes/registry/cajasuplente.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/usuarios.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "flujo.h"
#include "model/values/vcidentificadortotalconusos.h"
#include "model/vcmapobjdetabla.h"
#include "objetovivo.h"
#include "shell/vcwaitcursor.h"
#include "shell/windows/vcview.h"
#include <QScopeGuard>

VCMapCaja *GetCajaDe(VCContenedorMapObjetos const *pContenedor)
{
    // qobject_cast gives null for null, so a null argument passes through both casts and needs no
    // test of its own.
    if (auto *pObjeto = qobject_cast<VCMapObjeto const *>(pContenedor))
        return pObjeto->GetCaja();
    return const_cast<VCMapCaja *>(qobject_cast<VCMapCaja const *>(pContenedor));
}

bool PuedeModificarse(VCContenedorMapObjetos const *pContenedor)
{
    VCMapCaja const *pCaja = GetCajaDe(pContenedor);
    return pCaja && pCaja->m_bBloqueada;
}

void NotificaAntesModificar(VCView *pEmisor, VCMapObjeto *pObjeto, int nFila, EPropiedadComun eComun)
{
    // The notice carries pointers to local variables. A receiver that needs the row or the
    // property later must copy the value, since the pointers are valid only during this call.
    int nComun = eComun;
    VCView::NotificaUpdate(pEmisor, VCView::eHintAntesModificar, pObjeto, &nFila, &nComun);
}

void NotificaModificado(VCView *pEmisor, VCMapObjeto *pObjeto, int nFila, EPropiedadComun eComun)
{
    int nComun = eComun;
    VCView::NotificaUpdate(pEmisor, VCView::eHintModificado, pObjeto, &nFila, &nComun);
}

bool CambiaIdentificador(VCView *pEmisor, VCMapObjeto *pObjeto, VCIdentificadorPrimario const &id)
{
    // The lock check comes first because it also rejects objects outside any box, before
    // GetParent() is used. The object's present identifier counts as taken too, as the search in
    // the parent finds the object itself.
    if (!PuedeModificarse(pObjeto) || id.IsEmpty() || pObjeto->GetParent()->GetObjeto(pObjeto->GetTipo(), id))
        return false;
    const VCWaitCursor espera;
    NotificaAntesModificar(pEmisor, pObjeto, -1, VCMapObjeto::Identificador);
    pObjeto->SetIdentificador(id, false);
    NotificaModificado(pEmisor, pObjeto, -1, VCMapObjeto::Identificador);
    return true;
}

bool CambiaNombre(VCView *pEmisor, VCMapObjeto *pObjeto, QString const &szNombre)
{
    // An unchanged name ends here, so the views get no notice for it.
    if (!PuedeModificarse(pObjeto) || szNombre == pObjeto->GetNombre())
        return false;
    NotificaAntesModificar(pEmisor, pObjeto, -1, VCMapObjeto::Nombre);
    pObjeto->SetNombre(szNombre);
    NotificaModificado(pEmisor, pObjeto, -1, VCMapObjeto::Nombre);
    return true;
}

bool SoloLoUsanDerivados(VCIdentificadorTotalConUsos const &usado)
{
    // With an empty list of uses this is true as well.
    return std::all_of(usado.m_aUsos.begin(), usado.m_aUsos.end(),
                       [](VCInspectorUsoItem const &uso) { return uso.m_pMapObjeto->EsObjetoAuto(); });
}

bool UsaObjeto(VCMapObjeto const *pObjeto, VCMapObjeto const *pUsado)
{
    if (!pObjeto || !pUsado || pUsado->GetTipo() == EMITipoMapObjeto::Instruccion)       // nothing refers to a line of a process
        return false;
    // With this argument UsasElObjeto() also finds fields that a pipe fills.
    VCIdentificadorTotalConUsos usos;
    return pUsado->GetObjetoPadre() ? pObjeto->UsasElObjeto(pUsado, usos) : pObjeto->UsasElObjeto(GetIdTotal(pUsado));
}

QString GetParrafoUsuarios(QStringList aszUsuarios)
{
    constexpr int nVisibles = 10;
    // Duplicates go first so that the limit counts different names: 12 of them give the first 10
    // followed by ", …", while exactly 10 appear without the ellipsis.
    aszUsuarios.removeDuplicates();
    if (aszUsuarios.isEmpty())
        return QString();
    const QString szMas = aszUsuarios.size() > nVisibles ? QStringLiteral(", …") : QString();
    return QLatin1String("\n\n") + QObject::tr("Lo usan: %1").arg(aszUsuarios.mid(0, nVisibles).join(QLatin1String(", ")) + szMas);
}

using Objetos = QSet<VCMapObjeto const *>;

// True if deleting the objects also deletes a plural link: they include its table, its index, or a part or field
// of the index that the link is derived from.
static bool SeVaCon(Objetos const &objetos, VCMapObjeto const *pHistorico)
{
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetIDTablaHistorico(pHistorico));
    VCMapObjeto const *pIndice = pTabla ? pTabla->GetObjeto(EMITipoMapObjeto::Indice, GetIndiceHistorico(pHistorico)) : nullptr;
    // A table or index that wasn't found is null. The set holds no null pointers, so this is then
    // false.
    bool bVa = objetos.contains(pTabla) || objetos.contains(pIndice);
    // The condition becomes null, and ends the loop, when there is no index, when the parts run
    // out or as soon as one part has matched. Parts that don't affect the link are passed over,
    // even if they are being deleted.
    for (int n = 0; VCMapObjeto const *pParte = pIndice && !bVa ? GetParteIndice(pIndice, n) : nullptr; n++)
        bVa = AfectaMapHistorico(pParte) && (objetos.contains(pParte) || objetos.contains(GetMapCampoParte(pParte)));
    return bVa;
}

static QSet<VCIdentificadorTotal> GetHistoricosQueSeVanCon(Objetos const &objetos)
{
    QList<VCMapObjeto const *> tablas, historicos;
    // All boxes are searched because a link can lie under a table other than the one whose index
    // it is derived from.
    for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas())
        pCaja->GetObjetos(EMITipoMapObjeto::Tabla, tablas);
    for (VCMapObjeto const *pTabla : qAsConst(tablas))
        pTabla->GetObjetos(EMITipoMapObjeto::Historico, historicos);
    QSet<VCIdentificadorTotal> seVan;
    for (VCMapObjeto const *pHistorico : qAsConst(historicos)) {
        if (SeVaCon(objetos, pHistorico))
            seVan.insert(GetIdTotal(pHistorico));
    }
    return seVan;
}

QString GetParrafoUsuarios(QList<VCMapObjeto *> const &objetos)
{
    const VCWaitCursor espera;
    // Boxes that aren't locked may be read again here. If the objects' own boxes were among them, the
    // pointers to the objects would become invalid.
    if (std::all_of(objetos.begin(), objetos.end(), PuedeModificarse))
        ReleeLoGuardadoPorOtros();
    QSet<VCIdentificadorTotal> seVan = GetHistoricosQueSeVanCon(Objetos(objetos.begin(), objetos.end()));
    QList<VCIdentificadorTotal> usuarios;
    for (VCMapObjeto const *pObjeto : objetos) {
        QList<VCIdentificadorTotalConUsos> suyos;
        // The users of a sub-object are looked up separately for each one. Main objects join the
        // links that would disappear too, and one search below covers them all.
        if (pObjeto->GetObjetoPadre())
            GetEstibador()->GetObjetosQueLoUsan(pObjeto, suyos);
        else
            seVan.insert(GetIdTotal(pObjeto));
        // Keeps the users for which the predicate is false, that is, those with at least one use
        // outside a derived object.
        std::remove_copy_if(suyos.cbegin(), suyos.cend(), std::back_inserter(usuarios), SoloLoUsanDerivados);
    }
    if (!seVan.isEmpty())
        usuarios += GetObjetosQueUsanAlguno(seVan);
    QStringList aszUsuarios;
    for (VCIdentificadorTotal const &id : qAsConst(usuarios)) {
        VCMapObjeto const *pUsuario = id.GetMapObjeto();
        // Main objects that contain a listed object, or are listed themselves, aren't named: when
        // a field is deleted, its own table doesn't appear as a user.
        if (pUsuario && std::none_of(objetos.cbegin(), objetos.cend(), [=](auto *p) { return p->GetObjetoPrincipal() == pUsuario; }))
            aszUsuarios.append(id.ObtenerIDLegible());
    }
    return GetParrafoUsuarios(aszUsuarios);
}

void RenuevaHistoricos()
{
    VCView::NotificaUpdate(nullptr, VCView::eHintAntesHistoricos);
    {
        // The inner block sets the lifetime of this object. It notes the places of the objects
        // before the links are created again and finds the new objects when the block ends, so the
        // pointers are already renewed when the second notice goes out.
        const VCObjetoVivo::Relevo relevo;
        GetEstibador()->ReinitHistoricos();
    }
    VCView::NotificaUpdate(nullptr, VCView::eHintHistoricos);
}

std::unique_ptr<VCMapObjeto> NuevoObjetoSuelto(EMITipoMapObjeto eTipo)
{
    if (VCMapObjeto::EsObjetoAsociadoTabla(eTipo))
        return std::make_unique<VCMapObjDeTabla>(nullptr, eTipo);
    return std::make_unique<VCMapObjeto>(nullptr, eTipo);
}

void GuardaConOrigenes(QDataStream &flujo, VCMapObjeto const *pObjeto)
{
    // The origins come directly after the object's data, and only for tables. LeeOrigenes() relies
    // on the same order and condition.
    pObjeto->SaveBinary(flujo);
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Tabla)
        flujo << GetOrigenes(pObjeto).toVariantMap();
}

void LeeOrigenes(QDataStream &flujo, VCMapObjeto *pObjeto)
{
    QVariantMap origenes;
    // For other kinds nothing was written. Reading here would consume the start of the next
    // object's data.
    if (pObjeto->GetTipo() != EMITipoMapObjeto::Tabla)
        return;
    flujo >> origenes;
    PonOrigenes(pObjeto, QJsonObject::fromVariantMap(origenes));
}

// Copies the main object of pDentro into the box pEn and reads the data of pDentro into that copy. Returns
// the copy of pDentro, or null if that fails.
static VCMapObjeto *LeeDentro(VCMapObjeto const *pDentro, VCMapCaja *pEn, QDataStream &flujo)
{
    VCMapObjeto const *pPrincipal = pDentro->GetObjetoPrincipal();
    QByteArray baPrincipal;
    VCFlujo escribe(&baPrincipal, QIODevice::WriteOnly);
    // Passing the main object through its binary form gives the copy the same structure, so that
    // the place of pDentro also exists in the other box.
    pPrincipal->SaveBinary(escribe);
    VCFlujo lee(baPrincipal);
    pEn->LoadBinaryNewObjeto(pPrincipal->GetTipo(), lee);
    QString szSenda;
    GetEstibador()->ComponerIdObjetoConJerarquia(pDentro, szSenda, false);
    // The path was made from the original; resolved against pEn, it leads to the counterpart in
    // the copy. That object still has the present state until LoadBinary() replaces it with the
    // saved one.
    VCMapObjeto *pCopia = GetEstibador()->DescomponerIdObjetoConJerarquia(szSenda, pEn);
    return pCopia && pCopia->LoadBinary(flujo) ? pCopia : nullptr;
}

bool SigueRenombrado(QByteArray &baImagenes, QList<EMITipoMapObjeto> const &tipos, VCMapCaja const *pCaja,
                     VCMapObjeto const *pDentro, VCMapObjeto *pRenombrado, VCIdentificadorPrimario const &idAntes)
{
    const VCIdentificadorPrimario idAhora = pRenombrado->GetIdentificador();
    // The data refers to the object by its old identifier. The object gets that back while the data is read.
    if (!pCaja || !PuedeModificarse(pRenombrado) || !pRenombrado->SetIdentificadorOnly(idAntes, false))
        return false;
    // Puts the new identifier back on every way out, failures included. It waits until the end
    // because the search for uses and the replacement below also need the object under its old
    // identifier.
    const auto repone = qScopeGuard([&] { pRenombrado->SetIdentificadorOnly(idAhora, false); });
    // The temporary box takes the identifier and kind of the real one, so that the copies have the
    // same full identifiers. It is marked as locked because the setters throw otherwise.
    VCMapCaja suplente;
    suplente.m_szID = pCaja->m_szID;
    suplente.m_eTipoCaja = pCaja->m_eTipoCaja;
    suplente.m_bBloqueada = true;
    VCFlujo lee(baImagenes);
    QList<VCMapObjeto *> copias;
    // The stream is read in the order of the kinds. For a sub-object the kind itself isn't used,
    // only the number of entries, so the list must have one entry for each saved object.
    for (EMITipoMapObjeto eTipo : tipos) {
        copias.append(pDentro ? LeeDentro(pDentro, &suplente, lee) : suplente.LoadBinaryNewObjeto(eTipo, lee));
        if (!copias.last())
            return false;
        LeeOrigenes(lee, copias.last());
    }
    const VCCajaSuplente enSuLugar(pDentro ? nullptr : &suplente);
    bool bUsado = false;
    // The new data goes into a separate buffer, which leaves the caller's data untouched if a
    // later copy makes this fail.
    QByteArray baNuevas;
    VCFlujo escribe(&baNuevas, QIODevice::WriteOnly);
    for (VCMapObjeto *pCopia : qAsConst(copias)) {
        if (UsaObjeto(pCopia, pRenombrado)) {
            // Renaming the table has also changed the names of its plural links. These can't be replaced here.
            if (pRenombrado->GetTipo() == EMITipoMapObjeto::Tabla)
                return false;
            pCopia->OnChangeIDMapObjeto(pRenombrado, idAhora);
            bUsado = true;
        }
        // Copies without a reference are written too, since the result must contain all objects in
        // the same order.
        GuardaConOrigenes(escribe, pCopia);
    }
    // If nothing referred to the object, the old data remains valid and the result is still true.
    if (bUsado)
        baImagenes = baNuevas;
    return true;
}

void VCNombreAnterior::AntesDeModificar(VCMapObjeto const *pObjeto, EPropiedadComun eComun)
{
    // A notice about another property clears the pointer, so that an identifier from an earlier
    // renaming can't be taken for this one.
    m_pObjeto = eComun == VCMapObjeto::Identificador ? pObjeto : nullptr;
    m_id = pObjeto->GetIdentificador();
}

std::optional<VCIdentificadorPrimario> VCNombreAnterior::Toma(VCMapObjeto const *pObjeto, VCIdentificadorPrimario const *pAntes)
{
    // The exchange makes the remembered identifier usable once: after a notice for an object, the
    // first Toma() without pAntes returns it and a second returns nothing. An identifier given in
    // the notice takes precedence.
    const bool bAnunciado = std::exchange(m_pObjeto, nullptr) == pObjeto;
    return pAntes ? std::optional(*pAntes) : bAnunciado ? std::optional(m_id) : std::nullopt;
}

VCIdentificadorTotal GetIdTotal(VCMapObjeto const *pObjeto)
{
    return VCIdentificadorTotal(pObjeto->GetTipo(), pObjeto->GetFullID());
}

QString GetNombreTipo(EMITipoMapObjeto eTipo)
{
    QString szNombre;
    // A value that is no kind of map object gives an empty name.
    if (EsTipoMapObjeto(eTipo))
        VCMapObjeto::GetMapInfoNombreSingular(eTipo, szNombre);
    return szNombre;
}

QString GetNombreTipos(EMITipoMapObjeto eTipo)
{
    QString szNombre;
    if (EsTipoMapObjeto(eTipo))
        VCMapObjeto::GetMapInfoNombrePlural(eTipo, szNombre);
    return szNombre;
}

QIcon GetIconoTipo(EMITipoMapObjeto eTipo, int nSize)
{
    QString szPath;
    if (EsTipoMapObjeto(eTipo))
        VCMapObjeto::GetMapInfoMimeSourceIcos(eTipo, szPath, nSize);
    return FilasSelector::Icono(szPath);
}
