/*
 * Finds objects in the loaded boxes by reference, by name or by path, and carries changed
 * identifiers into the boxes that may refer to them. Most searches end in GetObjeto, which keeps
 * the objects found in a cache per kind and checks each hit before it returns it. Renames go
 * through CambiaEnCajas, which locks a box for editing only when a change requires it.
 * MoverMapObjeto builds on both: it copies, corrects the references and deletes the original last.
 * The queries for uses ask one box after another and collect the answers in the caller's list.
 */
#include "catalogue/views/blocformularios.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/forms/control.h"
#include "catalogue/frames/dock.h"
#include "catalogue/views/multivista.h"
#include "catalogue/forms/subcontrol.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcmapobjdetabla.h"
#include "boxes/vcmapcaja.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/sendasscript.h"
#include "boxes/vcmapcajadatos.h"
#include "services/sessions/vcsitio.h"
#include "cajasdeotros.h"
#include "cajasuplente.h"
#include "vcmapestibador.h"

// --- Finding --------------------------------------------------------------------------------------------------------------------

template <typename Caja>
static VCMapCaja *BuscaCaja(QList<Caja *> const &cajas, QLatin1String const &szID)
{
    // A template because the lists of data boxes and application boxes have different element
    // types. The identifier is a view of the caller's bytes, so no string is allocated for a
    // search.
    for (Caja *pCaja : cajas)
        if (pCaja->m_szID == szID)
            return pCaja;
    return nullptr;
}

// Set while a VCCajaSuplente exists, and only for its thread: GetObjeto then looks into this box
// first, and other threads notice nothing. It is a bare pointer, so the box must outlive the
// VCCajaSuplente.
static thread_local VCMapCaja const *t_pSuplente = nullptr;

VCCajaSuplente::VCCajaSuplente(VCMapCaja const *pCaja)
{
    t_pSuplente = pCaja;
}

VCCajaSuplente::~VCCajaSuplente()
{
    // Resets to null and not to an earlier value, so two of these objects must not be nested in
    // one thread.
    t_pSuplente = nullptr;
}

// True: a cached object still has this reference. Boxes and objects can be renamed at any time.
static bool SigueLlamandose(VCMapObjeto const *pObjeto, QByteArray const &baID)
{
    // The parent is taken to be a box without a check. This holds for cached objects, as they come
    // from the GetObjeto of a box.
    VCMapCaja const *pCaja = static_cast<VCMapCaja const *>(pObjeto->GetParent());
    QByteArray const &baPropio = pObjeto->GetIdentificador().GetBytes();
    // Calculates where the '@' must be if the name still fits: for VENTAS@CLIENTES and an object
    // CLIENTES this is 15 - 8 - 1 = 6, the length of VENTAS. If the object's name has become too
    // long, the result is negative, which is tested before at() is called.
    const int nArroba = baID.size() - baPropio.size() - 1;
    return nArroba >= 0 && baID.at(nArroba) == '@' && baID.endsWith(baPropio)
        && pCaja->m_szID == QLatin1String(baID.constData(), nArroba);
}

// This is called for nearly every reference of every object, so it caches the objects found.
VCMapObjeto *VCMapEstibador::GetObjeto(EMITipoMapObjeto eTipo, VCIdentificadorRef const &id) const
{
    QByteArray const &baID = id.GetBytes();
    if (baID.isEmpty() || !EsTipoMapObjeto(eTipo))
        return nullptr;
    if (t_pSuplente) {
        QString szCaja;
        VCIdentificadorPrimario idObjeto;
        id.Partir(szCaja, idObjeto);
        if (VCMapObjeto *pObjeto = szCaja == t_pSuplente->m_szID ? t_pSuplente->GetObjeto(eTipo, idObjeto) : nullptr)
            return pObjeto;
    }
    QMutexLocker cierre(&m_mutex);
    // Cached pointers may belong to destroyed objects, so a changed counter empties the cache of
    // each kind. This has to happen before the lookup, because SigueLlamandose already reads from
    // the object.
    if (m_nDestruidosVistos != m_nDestruidos) {
        m_nDestruidosVistos = m_nDestruidos;
        for (auto &hallados : m_aHallados)
            hallados.clear();
    }
    VCMapObjeto *pHallado = m_aHallados[int(eTipo)].value(baID, nullptr);
    // An object that was renamed or whose box was renamed fails the test, and the search below
    // replaces the entry if it finds another object under this reference.
    if (pHallado && SigueLlamandose(pHallado, baID))
        return pHallado;

    const int nArroba = baID.indexOf('@');
    if (nArroba < 0)
        return nullptr;
    const QLatin1String szCaja(baID.constData(), nArroba);
    // Data boxes come first, so an application box is found only if no data box has the same
    // identifier.
    VCMapCaja *pCaja = BuscaCaja(m_cajasDatos, szCaja);
    if (!pCaja)
        pCaja = BuscaCaja(m_cajasAplicacion, szCaja);
    VCMapObjeto *pObjeto = pCaja ? pCaja->GetObjeto(eTipo, VCIdentificadorPrimario(baID.constData() + nArroba + 1, baID.size() - nArroba - 1)) : nullptr;
    // Only objects found are cached. A failed search is repeated the next time, since the object
    // may have been created by then.
    if (pObjeto)
        m_aHallados[int(eTipo)].insert(baID, pObjeto);
    return pObjeto;
}

VCMapObjeto *VCMapEstibador::GetObjeto(EMITipoMapObjeto eTipo, QString const &szCaja, QString const &szID) const
{
    QMutexLocker cierre(&m_mutex);
    // Unlike in a reference, the box may be given by its alias here, and an alias takes precedence
    // over an identifier.
    VCMapCaja *pCaja = GetCajaByAlias(szCaja);
    if (!pCaja)
        pCaja = GetCaja(szCaja);
    return pCaja ? pCaja->GetObjeto(eTipo, VCIdentificadorPrimario(szID)) : nullptr;
}

VCMapObjeto *VCMapEstibador::GetObjeto(EMITipoMapObjeto eTipo, QString const &szCajaBarraID) const
{
    const QStringList aszPartes = szCajaBarraID.split(QLatin1Char('/'));
    // Needs exactly one slash, as in VENTAS/CLIENTES. Text without a slash or with two gives null.
    if (aszPartes.size() != 2)
        return nullptr;
    if (VCMapObjeto *pObjeto = GetObjeto(eTipo, aszPartes.at(0), aszPartes.at(1)))
        return pObjeto;
    VCMapCaja *pCaja = GetCaja(aszPartes.at(0));                     // one box's alias may be another one's identifier
    return pCaja ? pCaja->GetObjeto(eTipo, VCIdentificadorPrimario(aszPartes.at(1))) : nullptr;
}

bool VCMapEstibador::ConvertStringToIdRef(QString const &szCajaBarraID, VCIdentificadorRef &id) const
{
    const QStringList aszPartes = szCajaBarraID.split(QLatin1Char('/'));
    if (aszPartes.size() != 2)
        return false;
    QMutexLocker cierre(&m_mutex);
    VCMapCaja *pCaja = GetCajaByAlias(aszPartes.at(0));
    if (!pCaja)
        pCaja = GetCaja(aszPartes.at(0));
    // The result holds the identifier of the box even if the text had its alias. Whether the
    // object exists isn't checked, only the box.
    return pCaja && id.Componer(pCaja->m_szID, VCIdentificadorPrimario(aszPartes.at(1)));
}

// Follows a path of fields through linked tables. With the parts CLIENTE, PAIS and NOMBRE it finds
// CLIENTE in the given table, PAIS in the table that CLIENTE links to, and NOMBRE in the table
// that PAIS links to. The result is the last field, or null as soon as one part isn't found.
VCMapObjeto *VCMapEstibador::GetCampo(VCIdentificadorRef const &tabla, QString const &szPath) const
{
    QStringList aszCampos;
    PartirIDCampo(szPath, aszCampos);
    VCIdentificadorRef idTabla = tabla;
    VCMapObjeto *pCampo = nullptr;
    for (QString const &szCampo : qAsConst(aszCampos)) {
        // The link is followed only when another part comes after it, so the last field needn't
        // link to a table.
        if (pCampo)
            idTabla = GetIDTablaEnlazada(pCampo);
        VCMapObjeto const *pTabla = GetObjeto(EMITipoMapObjeto::Tabla, idTabla);
        pCampo = pTabla ? pTabla->GetObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(szCampo)) : nullptr;
        if (!pCampo)
            return nullptr;
    }
    return pCampo;
}

// Returns the object that one part of a control path refers to. For some controls of a form this is what the
// control shows, for a subcontrol the form in it.
static VCMapObjeto *PasoControl(VCMapObjeto const *pActual, VCIdentificadorPrimario const &id)
{
    // Kinds without a case here have no parts that a path can name, so the path ends with null.
    switch (pActual->GetTipo()) {
    case EMITipoMapObjeto::Rejilla:
        return pActual->GetObjeto(EMITipoMapObjeto::Columna, id);
    case EMITipoMapObjeto::Formulario: {
        VCMapObjeto *pControl = pActual->GetObjeto(EMITipoMapObjeto::Control, id);
        if (pControl && GetTipoControl(pControl) == EMITipoControl::VistaDeDatos)
            return GetMapObjetoPVCFinalControl(pControl);
        if (pControl && GetTipoControl(pControl) == EMITipoControl::AreaDeScroll)
            return GetMapObjetoComandoControl(pControl);
        return pControl;
    }
    case EMITipoMapObjeto::Control: {
        VCMapObjeto const *pSubcontrol = pActual->GetObjeto(EMITipoMapObjeto::Subcontrol, id);
        return pSubcontrol ? GetMapObjetoFormularioSubcontrol(pSubcontrol) : nullptr;
    }
    case EMITipoMapObjeto::MultiVista: {
        QList<VCIdentificadorTotal> ids;
        GetIdObjetosMultiVista(pActual, ids);
        // A multiple view refers to its objects by identifier and kind, so they are resolved and
        // compared by name. If two of different kinds have the same name, the first one wins.
        // References that lead nowhere are skipped.
        for (VCIdentificadorTotal const &idObjeto : qAsConst(ids)) {
            VCMapObjeto *pObjeto = idObjeto.GetMapObjeto();
            if (pObjeto && pObjeto->GetIdentificador() == id)
                return pObjeto;
        }
        return nullptr;
    }
    case EMITipoMapObjeto::Marco: {
        VCMapObjeto const *pDock = pActual->GetObjeto(EMITipoMapObjeto::Dock, id);
        return pDock ? GetIdObjetoDock(pDock).GetMapObjeto() : nullptr;
    }
    case EMITipoMapObjeto::BlocFormularios: {
        VCMapObjeto *pFormulario = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, GetFormularioBlocFormularios(pActual));
        // There is just one form to choose from, but the path must still name it correctly.
        return pFormulario && pFormulario->GetIdentificador() == id ? pFormulario : nullptr;
    }
    default:
        return nullptr;
    }
}

VCMapObjeto *VCMapEstibador::GetControl(VCMapObjeto *pDesde, QString const &szPath) const
{
    if (!pDesde || szPath.isEmpty())
        return pDesde;
    const QLatin1String szMarco("AUTOEXEC");
    // A point at the start means that the path begins at the frame AUTOEXEC in the box of pDesde,
    // and not at pDesde itself. If the parts are AUTOEXEC, A and B, the first is checked and
    // removed, and the loop below looks for A in the frame and then for B.
    const bool bDesdeMarco = szPath.startsWith(QLatin1Char('.'));
    VCMapObjeto *pActual = pDesde;
    QStringList aszPartes;
    PartirIDCampo(bDesdeMarco ? szPath.mid(1) : szPath, aszPartes);
    if (bDesdeMarco) {
        if (aszPartes.isEmpty() || aszPartes.takeFirst() != szMarco)
            return nullptr;
        VCMapCaja const *pCaja = pDesde->GetCaja();
        // Without a box or without this frame the result is null, and the loop doesn't start.
        pActual = pCaja ? pCaja->GetObjeto(EMITipoMapObjeto::Marco, VCIdentificadorPrimario(szMarco.data())) : nullptr;
    }
    for (int i = 0; i < aszPartes.size() && pActual; i++)
        pActual = PasoControl(pActual, VCIdentificadorPrimario(aszPartes.at(i)));
    return pActual;
}

// --- Identifiers with their parents: BOX@KIND ID.KIND ID, with each kind as four characters, in hexadecimal -----------------------

void VCMapEstibador::ComponerIdObjetoConJerarquia(VCMapObjeto const *pObjeto, QString &szID, bool bConCaja) const
{
    szID.clear();
    if (!pObjeto)
        return;
    QStringList aszPartes;
    // Goes from the object up to its outermost parent and puts each part in front, so the
    // outermost comes first. The kind is padded with spaces to four characters: 26 becomes "1a"
    // and two spaces. The reverse method relies on this fixed width.
    for (VCMapObjeto const *p = pObjeto; p; p = p->GetObjetoPadre())
        aszPartes.prepend(QString::number(int(p->GetTipo()), 16).leftJustified(4) + p->GetIdentificador().GetTexto());
    szID = aszPartes.join(QLatin1Char('.'));
    VCMapCaja const *pCaja = pObjeto->GetCaja();
    if (bConCaja && pCaja)
        szID.prepend(pCaja->m_szID + QLatin1Char('@'));
}

VCMapObjeto *VCMapEstibador::DescomponerIdObjetoConJerarquia(QString const &szID, VCMapCaja const *pCaja) const
{
    const int nArroba = szID.indexOf(QLatin1Char('@'));
    // A box in the text replaces the one passed, and if it isn't loaded, the result is null.
    // Without '@' the position is -1, so the parts below start at 0 and the passed box is used.
    if (nArroba >= 0)
        pCaja = GetCaja(szID.left(nArroba));
    VCContenedorMapObjetos const *pActual = pCaja;
    VCMapObjeto *pObjeto = nullptr;
    for (QString const &szParte : szID.mid(nArroba + 1).split(QLatin1Char('.'))) {
        // A part needs four characters for the kind and at least one for the identifier. The first
        // part must meet this; later ones that are too short are skipped, for example the empty
        // one after a point at the end.
        if (!pActual || (!pObjeto && szParte.length() < 5))
            return nullptr;
        if (szParte.length() < 5)
            continue;
        const auto eTipo = EMITipoMapObjeto(szParte.left(4).trimmed().toInt(nullptr, 16));
        pObjeto = pActual->GetObjeto(eTipo, VCIdentificadorPrimario(szParte.mid(4)));
        // Each object found is where the next part is searched. If one is missing, pActual becomes
        // null, and the next part ends the search.
        pActual = pObjeto;
    }
    return pObjeto;
}

// --- Changed identifiers ----------------------------------------------------------------------------------------------------------

// True: another program has the box's edit lock, and hasn't been silent for long. If that program belongs to the same user,
// the server would transfer the lock to this one, and changes made there could no longer be saved.
static bool LoTieneOtroPrograma(VCMapEstibador *pEstibador, VCMapCaja const *pCaja)
{
    // For a box without a solution, or in a local one, the server isn't asked.
    if (!pCaja->m_pSitio || pCaja->m_pSitio->EsLocal())
        return false;
    // The refresh must come before the two questions about the lock, or they would be answered
    // from an old state.
    pEstibador->RefrescarDrafton(const_cast<VCSitio *>(pCaja->m_pSitio));
    return !pCaja->GetUsuarioBloqueo().isEmpty() && !EstaBloqueoAbandonado(pCaja);
}

// Calls cambia for each box. If it throws because the box isn't locked for editing, locks the box and calls it again. Boxes
// that can't be locked are skipped with a message.
template <typename Cambia>
static bool CambiaEnCajas(VCMapEstibador *pEstibador, QList<VCMapCaja *> const &cajas, Cambia cambia)
{
    bool bAlguna = false;
    for (VCMapCaja *pCaja : cajas) {
        try {
            // cambia stands on the left on purpose: with bAlguna first, the || would skip the
            // remaining boxes after the first change.
            bAlguna = cambia(pCaja) || bAlguna;
        } catch (char const *) {                                     // "not locked"
            bool bReleida = false;
            // The order matters: BloquearCaja could take over the lock of another program of the
            // same user, so that case is ruled out before it is called.
            if (LoTieneOtroPrograma(pEstibador, pCaja) || !pEstibador->BloquearCaja(pCaja, false, bReleida)) {
                pEstibador->SendMensajeErrorBloqueoCaja(pCaja);
                continue;
            }
            pCaja->SetModified();
            // Repeats the change from the beginning, so cambia must tolerate a second call after
            // it has thrown. A second exception isn't caught here and goes to the caller.
            cambia(pCaja);
            bAlguna = true;
        }
    }
    // Tells whether something changed in at least one box. Skipped boxes don't make it false.
    return bAlguna;
}

bool VCMapEstibador::OnChangeIDMapObjeto(EMITipoMapObjeto eTipo, VCIdentificadorRef const &idAntes, VCIdentificadorRef const &idNuevo)
{
    return CambiaEnCajas(this, GetAllCajas(), [&](VCMapCaja *pCaja) { return pCaja->OnChangeIDMapObjeto(eTipo, idAntes, idNuevo); });
}

bool VCMapEstibador::OnChangeIDMapObjeto(VCMapObjeto *pObjeto, VCIdentificadorPrimario const &idNuevo)
{
    VCMapCaja *pPropia = pObjeto->GetCaja();
    if (!pPropia)
        return false;
    QList<VCMapCaja *> cajas {pPropia};                              // may not be registered
    // The object's own box is already first in the list and would otherwise be changed twice. Of
    // the others, only those that inherit from it, also indirectly, are visited.
    for (VCMapCaja *pCaja : GetAllCajas())
        if (pCaja != pPropia && pCaja->HeredasDeLaCaja_Recursivo(pPropia->m_szID))
            cajas.append(pCaja);
    return CambiaEnCajas(this, cajas, [&](VCMapCaja *pCaja) { return pCaja->OnChangeIDMapObjeto(pObjeto, idNuevo); });
}

// The old identifier is a full reference, the new one only the field's own name. The field itself
// must still have its old identifier when OnChangedIDEnHistoricos calls this, since it renames the
// field afterwards.
bool VCMapEstibador::OnChangeIDCampo(VCIdentificadorRef const &idAntes, VCIdentificadorPrimario const &idNuevo)
{
    return CambiaEnCajas(this, GetAllCajas(), [&](VCMapCaja *pCaja) { return pCaja->OnChangeIDCampo(idAntes, idNuevo); });
}

bool VCMapEstibador::OnChangeIDIndice(VCIdentificadorRef const &idAntes, VCIdentificadorPrimario const &idNuevo)
{
    return CambiaEnCajas(this, GetAllCajas(), [&](VCMapCaja *pCaja) { return pCaja->OnChangeIDIndice(idAntes, idNuevo); });
}

bool VCMapEstibador::OnChangeIDHistorico(VCIdentificadorRef const &idAntes, VCIdentificadorPrimario const &idNuevo)
{
    return CambiaEnCajas(this, GetAllCajas(), [&](VCMapCaja *pCaja) { return pCaja->OnChangeIDHistorico(idAntes, idNuevo); });
}

bool VCMapEstibador::OnChangeIDFuncionDll(VCIdentificadorRef const &idAntes, VCIdentificadorPrimario const &idNuevo)
{
    return CambiaEnCajas(this, GetAllCajas(), [&](VCMapCaja *pCaja) { return pCaja->OnChangeIDFuncionDll(idAntes, idNuevo); });
}

void CambiaSendaScript(QString const &szAntes, QString const &szAhora)
{
    // The lambda calls the overload that takes a box, so this function only adds the loop over the
    // boxes and the locking.
    CambiaEnCajas(GetEstibador(), GetEstibador()->GetAllCajas(),
                  [&](VCMapCaja *pCaja) { return CambiaSendaScript(pCaja, szAntes, szAhora); });
}

bool VCMapEstibador::IsValidMoverMapObjeto(VCMapObjeto *pObjeto, VCMapCaja *pDestino)
{
    // Both pointers may be null, which makes the move invalid. Both boxes must be locked for
    // editing, since one loses the object and the other receives it.
    VCMapCaja const *pOrigen = pObjeto ? pObjeto->GetCaja() : nullptr;
    return pOrigen && pDestino && pOrigen != pDestino && pOrigen->m_bBloqueada && pDestino->m_bBloqueada
        && pDestino->EsTipoValidoParaContenerlo(pObjeto->GetTipo());
}

// Copies the object to pDestino, updates the references to it in all loaded boxes, and then deletes the original.
bool VCMapEstibador::MoverMapObjeto(VCMapObjeto *pObjeto, VCMapCaja *pDestino)
{
    if (!IsValidMoverMapObjeto(pObjeto, pDestino))
        return false;
    // Happens before the copy exists and while the table is still in its old box.
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Tabla)
        CedeNombresHistoricos(pObjeto, *pDestino);
    VCMapObjeto *pCopia = pDestino->NewObjeto(pObjeto->GetTipo());
    // A copy of the identifier that NewObjeto assigned, taken before the content of the original
    // is copied over it. The project folder below needs the pair of first and final identifier.
    const VCIdentificadorPrimario idInicial = pCopia->GetIdentificador();
    VCMapObjDeTabla *pCopiaDeTabla = dynamic_cast<VCMapObjDeTabla *>(pCopia);
    // The copy was created with the kind of the original, so if one is a VCMapObjDeTabla, so is
    // the other. That is why a static_cast is enough for the original.
    if (pCopiaDeTabla)
        pCopiaDeTabla->SetIgualA_Especial(static_cast<VCMapObjDeTabla const &>(*pObjeto));
    else
        pCopia->SetIgualA_Especial(*pObjeto);
    pCopia->SetOrigen(pObjeto->GetOrigen());
    pObjeto->GetCaja()->ResolverMacrosJavaScript_Objeto(pCopia);     // the script files stay in the old box
    pDestino->m_carpetaProyecto.OnChangeIDMapObjeto(pCopia->GetTipo(), idInicial, pCopia->GetIdentificador());
    // Both objects exist at this point, so the old and the new full identifier can be read from
    // them. For a table, the plural links follow next, and OnChangedIDEnHistoricos relies on the
    // copy having its final identifier.
    OnChangeIDMapObjeto(pObjeto->GetTipo(), pObjeto->GetFullID(), pCopia->GetFullID());
    if (pCopia->GetTipo() == EMITipoMapObjeto::Tabla)
        OnChangedIDEnHistoricos(pObjeto->GetFullID(), pCopia);
    TraeNombresHistoricos(pCopia, *pObjeto->GetCaja());
    // The original goes last, because the steps above still read its identifier and its box. The
    // caller must not use pObjeto after a successful move.
    pObjeto->GetParent()->DeleteObjeto(pObjeto);
    return true;
}

// --- Uses, in all loaded boxes ------------------------------------------------------------------------------------------------------

void VCMapEstibador::GetObjetosQueUsanElScript(QString const &szPath, QList<VCIdentificadorTotal> &usuarios) const
{
    // The list isn't cleared here, neither in this query nor in the ones below: the answers are
    // added to what the caller passes.
    for (VCMapCaja const *pCaja : GetAllCajas())
        pCaja->GetObjetosQueUsanElScript(szPath, usuarios);
}

void VCMapEstibador::GetObjetosQueLoUsan(VCIdentificadorTotal const &id, QList<VCIdentificadorTotal> &usuarios) const
{
    for (VCMapCaja const *pCaja : GetAllCajas())
        pCaja->GetObjetosQueLoUsan(id, usuarios);
}

void VCMapEstibador::GetObjetosQueLoUsan(VCMapObjeto const *pObjeto, QList<VCIdentificadorTotal> &usuarios) const
{
    for (VCMapCaja const *pCaja : GetAllCajas())
        pCaja->GetObjetosQueLoUsan(pObjeto, usuarios);
}

// The element type of the list selects between this pair of overloads and the pair above.
void VCMapEstibador::GetObjetosQueLoUsan(VCIdentificadorTotal const &id, QList<VCIdentificadorTotalConUsos> &usuarios) const
{
    for (VCMapCaja const *pCaja : GetAllCajas())
        pCaja->GetObjetosQueLoUsan(id, usuarios);
}

void VCMapEstibador::GetObjetosQueLoUsan(VCMapObjeto const *pObjeto, QList<VCIdentificadorTotalConUsos> &usuarios) const
{
    for (VCMapCaja const *pCaja : GetAllCajas())
        pCaja->GetObjetosQueLoUsan(pObjeto, usuarios);
}

void VCMapEstibador::OnObjetoDeleted(VCMapObjeto *pObjeto)
{
    emit signalObjetoDeleted(pObjeto);
}

bool VCMapEstibador::GetObjetosParaInsertarEn(EMITipoMapObjeto eTipo, VCIdentificadorRef const &punto, QList<VCMapObjeto const *> &objetos)
{
    for (VCMapCaja *pCaja : GetAllCajas())
        pCaja->GetObjetosParaInsertarEn(eTipo, punto, objetos);
    // Looks at the whole list, not only at what was added, so the result says something about this
    // point only if the list was empty before. SustituyePuntos therefore uses a new list for each
    // insertion point.
    return !objetos.isEmpty();
}
