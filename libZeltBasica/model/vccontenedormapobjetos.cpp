/*
 * Owns the child objects of a container and creates, numbers, moves, deletes, saves and compares
 * them. m_hijos has one entry for each kind in use: its subcaja finds the children by identifier,
 * and for kinds with a physical order its sublista holds the same pointers in sequence, so both
 * must change together. A new child is built by Construye(), gets a free identifier and only then
 * goes through Inserta(). Functions such as Private_NewObjeto() and DeleteObjeto() call
 * AseguraModificable() before a change and SetModified() after it, except for automatic children.
 */
#include "vccontenedormapobjetos.h"
#include "flujo.h"
#include "model/vcmapobjdetabla.h"
#include <QScopedValueRollback>
#include <utility>

VCContenedorMapObjetos::VCContenedorMapObjetos(ETipo eTipo) : m_eTipoContenedor(eTipo) {}

VCContenedorMapObjetos::VCContenedorMapObjetos(VCContenedorMapObjetos const &otro)
    : VCObjeto(otro), m_eTipoContenedor(otro.m_eTipoContenedor)
{
    // The derived class's constructor copies the children: they call functions of their parent that need its kind.
}

VCContenedorMapObjetos::~VCContenedorMapObjetos()
{
    // Not DeleteAllObjetos(): that could also run AseguraModificable() and report a modification
    // while the object is being destroyed.
    DestruyeHijos();
}

VCContenedorMapObjetos &VCContenedorMapObjetos::operator=(VCContenedorMapObjetos const &otro)
{
    // Assigning to itself would delete the children before they are copied.
    if (this == &otro)
        return *this;
    AseguraModificable();
    m_eTipoContenedor = otro.m_eTipoContenedor;
    // Cleared before the children change: DeleteAllObjetos() and CopiaHijos() set it again if they
    // delete or copy ordinary children.
    m_bModified = false;
    DeleteAllObjetos();
    CopiaHijos(otro);
    return *this;
}

void VCContenedorMapObjetos::CopiaHijos(VCContenedorMapObjetos const &otro)
{
    for (EMITipoMapObjeto eTipo : otro.m_hijos.keys()) {
        const QList<VCMapObjeto *> hijos = otro.HijosEnOrden(eTipo);
        if (!hijos.isEmpty() && !VCMapObjeto::EsObjetoAuto(eTipo)) {
            AseguraModificable();
            SetModified();
        }
        for (VCMapObjeto const *pOrigen : hijos) {
            VCMapObjeto *pHijo = Construye(eTipo);
            pHijo->m_identificador = pOrigen->m_identificador;
            if (GetObjeto(eTipo, pHijo->m_identificador))            // identifier already in use: number the copy
                DaIdentificadorLibre(*CreaHijos(eTipo), pHijo);
            Inserta(pHijo, -1);
            auto pDeTabla = dynamic_cast<VCMapObjDeTabla *>(pHijo);
            auto pOrigenDeTabla = dynamic_cast<VCMapObjDeTabla const *>(pOrigen);
            // SetIgualA_Especial(): nothing refers to the new child yet, so there are no references to update.
            if (pDeTabla && pOrigenDeTabla)
                pDeTabla->SetIgualA_Especial(*pOrigenDeTabla);
            else
                pHijo->SetIgualA_Especial(*pOrigen);
        }
    }
}

// --- Entries -------------------------------------------------------------------------------------------------------

VCContenedorMapObjetos::Hijos *VCContenedorMapObjetos::GetHijos(EMITipoMapObjeto eTipo) const
{
    return m_hijos.value(eTipo, nullptr);
}

VCContenedorMapObjetos::Hijos *VCContenedorMapObjetos::CreaHijos(EMITipoMapObjeto eTipo)
{
    // Even an entry without children counts: HaySubcaja() is then true, SaveBinary() writes an
    // ordinary kind with a count of 0, and operator== compares the number of entries. Use
    // GetHijos() where nothing should be created.
    Hijos *&pHijos = m_hijos[eTipo];
    if (!pHijos)
        pHijos = new Hijos;
    return pHijos;
}

bool VCContenedorMapObjetos::HaySubcaja(EMITipoMapObjeto eTipo) const
{
    return GetHijos(eTipo);
}

VCContenedorMapObjetos::Subcaja *VCContenedorMapObjetos::GetSubcaja(EMITipoMapObjeto eTipo)
{
    Hijos *pHijos = GetHijos(eTipo);
    return pHijos ? &pHijos->subcaja : nullptr;
}

VCContenedorMapObjetos::Subcaja const *VCContenedorMapObjetos::GetSubcaja(EMITipoMapObjeto eTipo) const
{
    Hijos *pHijos = GetHijos(eTipo);
    return pHijos ? &pHijos->subcaja : nullptr;
}

VCContenedorMapObjetos::Subcaja *VCContenedorMapObjetos::CrearSubcaja(EMITipoMapObjeto eTipo)
{
    return &CreaHijos(eTipo)->subcaja;
}

bool VCContenedorMapObjetos::HaySublista(EMITipoMapObjeto eTipo) const
{
    return GetSublista(eTipo);
}

VCContenedorMapObjetos::Sublista *VCContenedorMapObjetos::GetSublista(EMITipoMapObjeto eTipo)
{
    Hijos *pHijos = GetHijos(eTipo);
    return pHijos && pHijos->bSublista ? &pHijos->sublista : nullptr;
}

VCContenedorMapObjetos::Sublista const *VCContenedorMapObjetos::GetSublista(EMITipoMapObjeto eTipo) const
{
    Hijos *pHijos = GetHijos(eTipo);
    return pHijos && pHijos->bSublista ? &pHijos->sublista : nullptr;
}

VCContenedorMapObjetos::Sublista *VCContenedorMapObjetos::CrearSublista(EMITipoMapObjeto eTipo)
{
    Hijos *pHijos = CreaHijos(eTipo);
    pHijos->bSublista = true;
    return &pHijos->sublista;
}

int VCContenedorMapObjetos::GetNumeroObjetos(EMITipoMapObjeto eTipo) const
{
    Hijos *pHijos = GetHijos(eTipo);
    return pHijos ? pHijos->subcaja.size() : 0;
}

bool VCContenedorMapObjetos::Caben(EMITipoMapObjeto eTipo, int nMas) const
{
    const int nMaximo = _apMapinfoObjetos[int(eTipo)]->nMaximo;
    // An nMaximo of 0 means no limit. With nMaximo 5 and three children, two more fit and three
    // don't.
    return nMaximo == 0 || GetNumeroObjetos(eTipo) + nMas <= nMaximo;
}

QList<VCMapObjeto *> VCContenedorMapObjetos::HijosEnOrden(EMITipoMapObjeto eTipo) const
{
    Hijos *pHijos = GetHijos(eTipo);
    if (!pHijos)
        return {};
    // Returns a copy, so callers may filter it or change the container while they go through it.
    // Kinds without a physical order come in the order of their identifiers.
    return VCMapObjeto::EsOrdenFisico(eTipo) ? pHijos->sublista : pHijos->subcaja.values();
}

// --- Creating ------------------------------------------------------------------------------------------------------

VCMapObjeto *VCContenedorMapObjetos::Construye(EMITipoMapObjeto eTipo)
{
    if (VCMapObjeto::EsObjetoAsociadoTabla(eTipo))
        return new VCMapObjDeTabla(this, eTipo);
    return new VCMapObjeto(this, eTipo);
}

// Splits an identifier into its text and the number at its end: TABLA1 into TABLA and 1, TABLA into TABLA and 0.
static void PartirNumero(QByteArray const &baID, QByteArray &baRaiz, int &nNumero)
{
    int nRaiz = baID.size();
    while (nRaiz > 0 && baID[nRaiz - 1] >= '0' && baID[nRaiz - 1] <= '9')
        nRaiz--;
    baRaiz = baID.left(nRaiz);
    nNumero = baID.mid(nRaiz).toInt();
}

// Changes the number at the end of the identifier until it is free. nNumeroLibre saves trying the same numbers for each
// new child, which would be slow in long lists.
void VCContenedorMapObjetos::DaIdentificadorLibre(Hijos &hijos, VCMapObjeto *pObjeto)
{
    QByteArray baRaiz;
    int nPrimero = 0;
    PartirNumero(pObjeto->m_identificador.GetBytes(), baRaiz, nPrimero);
    // TABLA1 is taken and nNumeroLibre is 0: qMax(0, 1) + 1 gives TABLA2. With nNumeroLibre 7 the
    // next try is TABLA8. The counter belongs to the kind, not to the text, and grows on each
    // pass, so the loop finds a gap. An identifier that is free isn't changed.
    while (hijos.subcaja.contains(pObjeto->m_identificador)) {
        hijos.nNumeroLibre = qMax(hijos.nNumeroLibre, nPrimero) + 1;
        pObjeto->m_identificador.SetID(baRaiz + QByteArray::number(hijos.nNumeroLibre));
    }
}

void VCContenedorMapObjetos::LiberaNumero(Hijos &hijos, VCMapObjeto const *pObjeto)
{
    QByteArray baRaiz;
    int nNumero = 0;
    PartirNumero(pObjeto->m_identificador.GetBytes(), baRaiz, nNumero);
    // Lowers the counter so that the number is tried again: after TABLA3 is deleted with the
    // counter at 7, it becomes 2, and a new TABLA1 that is taken tries TABLA3 next. An identifier
    // without a number sets it to 0.
    hijos.nNumeroLibre = qMin(hijos.nNumeroLibre, qMax(0, nNumero - 1));
}

// Call this when children are added, deleted or moved: forgets the data derived from this object (VCDerivado).
void VCContenedorMapObjetos::CambianHijos() const
{
    if (m_eTipoContenedor == MapObjeto)
        static_cast<VCMapObjeto const *>(this)->OlvidaDerivados();
}

void VCContenedorMapObjetos::Inserta(VCMapObjeto *pObjeto, int nPosicion)
{
    CambianHijos();
    Hijos *pHijos = CreaHijos(pObjeto->m_eTipo);
    // insert() replaces an entry with the same key, and the older child would then be in the map
    // no longer, neither found nor deleted through it. So the identifier must be free before this
    // call.
    pHijos->subcaja.insert(pObjeto->m_identificador, pObjeto);
    if (!VCMapObjeto::EsOrdenFisico(pObjeto->m_eTipo))
        return;
    pHijos->bSublista = true;
    if (nPosicion >= 0 && nPosicion < pHijos->sublista.size())
        pHijos->sublista.insert(nPosicion, pObjeto);
    else
        pHijos->sublista.append(pObjeto);
}

VCMapObjeto *VCContenedorMapObjetos::Private_NewObjeto(EMITipoMapObjeto eTipo, int nPosicion, bool bInit)
{
    const bool bAuto = VCMapObjeto::EsObjetoAuto(eTipo);
    if (!bAuto)
        AseguraModificable();
    VCMapObjeto *pObjeto = Construye(eTipo);
    // Numbered before it is inserted, and inserted before OnInitObjeto() runs, so that the child
    // already has its place and a unique identifier there.
    DaIdentificadorLibre(*CreaHijos(eTipo), pObjeto);
    Inserta(pObjeto, nPosicion);
    if (bInit) {
        pObjeto->m_szOrigen = VCMapObjeto::NuevoOrigen();
        pObjeto->OnInitObjeto();
    }
    if (!bAuto)
        SetModified();
    return pObjeto;
}

VCMapObjeto *VCContenedorMapObjetos::NewObjeto(EMITipoMapObjeto eTipo)
{
    return Private_NewObjeto(eTipo, -1, true);
}

VCMapObjeto *VCContenedorMapObjetos::InsertNewObjeto(EMITipoMapObjeto eTipo, int nPosicion)
{
    return Private_NewObjeto(eTipo, nPosicion, true);
}

VCMapObjeto *VCContenedorMapObjetos::NewObjetoAuto(EMITipoMapObjeto eTipo)
{
    // Unlike Private_NewObjeto(), doesn't test the kind: the caller asks for an automatic child,
    // so AseguraModificable() isn't called here and SetModified() goes to the child, not to this
    // container.
    VCMapObjeto *pObjeto = Construye(eTipo);
    DaIdentificadorLibre(*CreaHijos(eTipo), pObjeto);
    Inserta(pObjeto, -1);
    pObjeto->m_nEstilos |= VCMapObjeto::Automatico;      // before OnInitObjeto(), which would mark the box as modified
    pObjeto->OnInitObjeto();
    pObjeto->SetModified();
    return pObjeto;
}

// --- Finding and moving --------------------------------------------------------------------------------------------

VCMapObjeto *VCContenedorMapObjetos::GetObjeto(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id) const
{
    Hijos *pHijos = GetHijos(eTipo);
    return pHijos ? pHijos->subcaja.value(id, nullptr) : nullptr;
}

int VCContenedorMapObjetos::LocalizaIdObjeto(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id) const
{
    VCMapObjeto *pObjeto = GetObjeto(eTipo, id);
    Sublista const *pSublista = GetSublista(eTipo);
    return pObjeto && pSublista ? pSublista->indexOf(pObjeto) : -1;
}

int VCContenedorMapObjetos::LocalizaObjeto(VCMapObjeto const *pObjeto) const
{
    return LocalizaIdObjeto(pObjeto->m_eTipo, pObjeto->m_identificador);
}

void VCContenedorMapObjetos::MoverObjeto(EMITipoMapObjeto eTipo, int nDesde, int nHasta)
{
    Sublista *pSublista = GetSublista(eTipo);
    // This test also catches the -1 that LocalizaObjeto() gives for a child that isn't in the
    // list.
    if (!pSublista || nDesde < 0 || nHasta < 0 || nDesde >= pSublista->size() || nHasta >= pSublista->size())
        return;
    AseguraModificable();
    // nHasta is the final position: moving 0 to 2 in A, B, C, D gives B, C, A, D. subcaja stays,
    // since no identifier changes.
    pSublista->move(nDesde, nHasta);
    CambianHijos();
    SetModified();
}

void VCContenedorMapObjetos::MoverObjeto(VCMapObjeto const *pObjeto, int nHasta)
{
    MoverObjeto(pObjeto->m_eTipo, LocalizaObjeto(pObjeto), nHasta);
}

// --- Deleting ------------------------------------------------------------------------------------------------------

bool VCContenedorMapObjetos::DeleteObjeto(VCMapObjeto *pObjeto)
{
    // Read now, since the object no longer exists when SetModified() is due.
    const bool bAuto = pObjeto->EsObjetoAuto();
    if (!bAuto)
        AseguraModificable();
    // The object can refuse by returning false; then it isn't deleted, and the container isn't
    // marked here.
    if (!pObjeto->OnDeleteObjeto())
        return false;
    delete pObjeto;
    if (!bAuto)
        SetModified();
    return true;
}

bool VCContenedorMapObjetos::DeleteObjeto(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id)
{
    VCMapObjeto *pObjeto = GetObjeto(eTipo, id);
    return pObjeto && DeleteObjeto(pObjeto);
}

// Removes the children from the container before it deletes them: so their destructors needn't search for themselves in it,
// and other code can't find a child that is being deleted.
void VCContenedorMapObjetos::DestruyeHijos()
{
    const QMap<EMITipoMapObjeto, Hijos *> hijos = std::exchange(m_hijos, {});
    for (Hijos *pHijos : hijos) {
        qDeleteAll(pHijos->subcaja);
        delete pHijos;
    }
}

void VCContenedorMapObjetos::DeleteAllObjetos()
{
    // Finds out before deleting whether there is any ordinary child; if there are only automatic
    // ones, the container isn't marked. Unlike DeleteObjeto(), this doesn't call OnDeleteObjeto(),
    // so no child can refuse.
    bool bCambia = false;
    for (Hijos *pHijos : qAsConst(m_hijos)) {
        for (VCMapObjeto *pHijo : qAsConst(pHijos->subcaja))
            bCambia = bCambia || !pHijo->EsObjetoAuto();
    }
    if (bCambia)
        AseguraModificable();
    DestruyeHijos();
    CambianHijos();
    if (bCambia)
        SetModified();
}

void VCContenedorMapObjetos::DeleteAllObjetos(EMITipoMapObjeto eTipo)
{
    if (!HaySubcaja(eTipo))
        return;
    const bool bAuto = VCMapObjeto::EsObjetoAuto(eTipo);
    if (!bAuto)
        AseguraModificable();
    // Taken out first, as in DestruyeHijos(): onPreDestroyObjeto() then finds no entry and returns
    // at once.
    Hijos *pHijos = m_hijos.take(eTipo);
    qDeleteAll(pHijos->subcaja);
    delete pHijos;
    CambianHijos();
    if (!bAuto)
        SetModified();
}

void VCContenedorMapObjetos::onPreDestroyObjeto(VCMapObjeto *pObjeto)
{
    Hijos *pHijos = GetHijos(pObjeto->m_eTipo);
    // Compares the pointer, not only the identifier: a child that failed to load was never
    // inserted, and another child may have its identifier. Without this, that one would drop out
    // of the map.
    if (!pHijos || pHijos->subcaja.value(pObjeto->m_identificador) != pObjeto)
        return;
    pHijos->subcaja.remove(pObjeto->m_identificador);
    pHijos->sublista.removeOne(pObjeto);
    CambianHijos();
    LiberaNumero(*pHijos, pObjeto);
    if (pObjeto->EsObjetoAuto())
        return;
    try {                                                // called by a destructor, which must not throw
        SetModified();
    } catch (char const *) {
    }
}

// --- Identifiers ---------------------------------------------------------------------------------------------------

bool VCContenedorMapObjetos::onAseguraNewID(VCMapObjeto *pObjeto, VCIdentificadorPrimario &id, bool bNumerar)
{
    Hijos *pHijos = GetHijos(pObjeto->m_eTipo);
    // With bNumerar false only reports whether id is free. With true it counts up in place: if
    // CAMPO and CAMPO1 are taken, id becomes CAMPO2. The object's own present identifier counts as
    // taken, too, once it is inserted.
    while (pHijos && pHijos->subcaja.contains(id)) {
        if (!bNumerar)
            return false;
        id.AddNumerador();
    }
    return true;
}

bool VCContenedorMapObjetos::onPreChangeID(VCMapObjeto *pObjeto, VCIdentificadorPrimario const &id)
{
    Hijos *pHijos = GetHijos(pObjeto->m_eTipo);
    if (!pHijos)
        return true;
    if (pHijos->subcaja.contains(id))
        return false;
    // Needs the old identifier, so this must run before the caller stores the new one in the
    // object. The pointer is compared because the entry may belong to another child.
    if (pHijos->subcaja.value(pObjeto->m_identificador) == pObjeto) {
        pHijos->subcaja.remove(pObjeto->m_identificador);
        LiberaNumero(*pHijos, pObjeto);
    }
    // From here on the map uses the new key, so the caller must give the object this identifier.
    // sublista holds pointers and needs no change.
    pHijos->subcaja.insert(id, pObjeto);
    return true;
}

// --- Marks ---------------------------------------------------------------------------------------------------------

void VCContenedorMapObjetos::SetModified() const
{
    m_bModified = true;
    emit modifiedStateChanged();
}

void VCContenedorMapObjetos::SetUnModified() const
{
    m_bModified = false;
    for (Hijos *pHijos : m_hijos) {
        for (VCMapObjeto *pHijo : qAsConst(pHijos->subcaja))
            pHijo->SetUnModified();
    }
    emit modifiedStateChanged();
}

bool VCContenedorMapObjetos::HayBreakPoints() const
{
    for (Hijos *pHijos : m_hijos) {
        for (VCMapObjeto *pHijo : qAsConst(pHijos->subcaja)) {
            if (pHijo->HayBreakPoints())
                return true;
        }
    }
    return false;
}

bool VCContenedorMapObjetos::RemoveAllBreakPoints()
{
    bool bAlguno = false;
    for (Hijos *pHijos : qAsConst(m_hijos)) {
        // The call stands before ||, so that it runs for each child even when an earlier one has
        // already answered true.
        for (VCMapObjeto *pHijo : qAsConst(pHijos->subcaja))
            bAlguno = pHijo->RemoveAllBreakPoints() || bAlguno;
    }
    return bAlguno;
}

// --- Binary format: 16-bit count of kinds; for each kind its number, a 16-bit count, and the children -----------------

void VCContenedorMapObjetos::SaveBinary(QDataStream &flujo) const
{
    SaveBinaryTipos(flujo, nullptr);
}

void VCContenedorMapObjetos::SaveBinaryEspecial(QDataStream &flujo, QList<EMITipoMapObjeto> &tipos) const
{
    SaveBinaryTipos(flujo, &tipos);
}

void VCContenedorMapObjetos::SaveBinaryTipos(QDataStream &flujo, QList<EMITipoMapObjeto> const *pTipos) const
{
    QList<EMITipoMapObjeto> tipos;
    for (EMITipoMapObjeto eTipo : m_hijos.keys()) {
        // The kinds are collected first because their number is written before them. A null pTipos
        // means all kinds; automatic ones are left out in either case.
        if (!VCMapObjeto::EsObjetoAuto(eTipo) && (!pTipos || pTipos->contains(eTipo)))
            tipos.append(eTipo);
    }
    flujo << quint16(tipos.size());
    for (EMITipoMapObjeto eTipo : qAsConst(tipos)) {
        QList<VCMapObjeto *> hijos = HijosEnOrden(eTipo);
        // Children with a negative m_nEstilos aren't saved. They must go before the count is
        // written, or the reader would expect more children than follow.
        hijos.erase(std::remove_if(hijos.begin(), hijos.end(), [](VCMapObjeto *p) { return p->m_nEstilos < 0; }), hijos.end());
        flujo << eTipo << quint16(hijos.size());
        for (VCMapObjeto const *pHijo : qAsConst(hijos))
            pHijo->SaveBinary(flujo);
    }
}

bool VCContenedorMapObjetos::CabeEnImagen(QString &szError) const
{
    for (auto it = m_hijos.begin(); it != m_hijos.end(); ++it) {
        // The count in the stream has 16 bits. This counts all children, even those that
        // SaveBinary() leaves out, so it can refuse a little early.
        if (it.value()->subcaja.size() > 0xFFFF) {
            QString szPlural;
            VCMapObjeto::GetMapInfoNombrePlural(it.key(), szPlural);
            szError = tr("Hay %1 %2: no se pueden guardar más de 65535").arg(it.value()->subcaja.size()).arg(szPlural);
            return false;
        }
        for (VCMapObjeto const *pHijo : qAsConst(it.value()->subcaja)) {
            if (!pHijo->CabeEnImagen(szError))
                return false;
        }
    }
    return true;
}

// Number of LoadBinary() calls under way in this thread. It limits the nesting of the data, and so
// the use of the stack, to NivelesMaximos; loads in other threads don't add to it.
static thread_local int nNivelesLeidos = 0;

bool VCContenedorMapObjetos::LoadBinary(QDataStream &flujo)
{
    if (!VCObjeto::LoadBinary(flujo) || nNivelesLeidos >= NivelesMaximos)
        return false;
    QScopedValueRollback<int> nivel(nNivelesLeidos, nNivelesLeidos + 1);
    DeleteAllObjetos();

    quint16 nTipos = 0;
    flujo >> nTipos;
    for (int i = 0; i < nTipos; i++) {
        EMITipoMapObjeto eTipo = EMITipoMapObjeto::Ninguno;
        quint16 nHijos = 0;
        flujo >> eTipo >> nHijos;
        // An unknown kind must not reach Construye(), and the size of its data isn't known, so it
        // can't be skipped either.
        if (flujo.status() != QDataStream::Ok || !EsTipoMapObjeto(eTipo))
            return false;
        Hijos *pHijos = CreaHijos(eTipo);
        QMap<VCIdentificadorPrimario, VCIdentificadorPrimario> numerados;            // duplicates and their last number
        for (int n = 0; n < nHijos; n++) {
            VCMapObjeto *pHijo = Construye(eTipo);
            if (!pHijo->LoadBinary(flujo) || flujo.status() != QDataStream::Ok) {
                delete pHijo;
                return false;
            }
            // If two children have the same identifier, the earlier one gets a number: references find the later one.
            if (VCMapObjeto *pAnterior = pHijos->subcaja.take(pHijo->m_identificador)) {
                // Three children called A: the second takes the name and the first becomes A1; the
                // third takes it and the second becomes A2. numerados keeps A1 as the starting
                // point, so a long run of duplicates doesn't try all numbers again.
                VCIdentificadorPrimario id = numerados.value(pHijo->m_identificador, pHijo->m_identificador);
                // take() has just removed the identifier from the map, so contains() doesn't see
                // it and it is compared separately.
                do
                    id.AddNumerador();
                while (pHijos->subcaja.contains(id) || id == pHijo->m_identificador);
                numerados.insert(pHijo->m_identificador, id);
                pAnterior->m_identificador = id;
                pHijos->subcaja.insert(pAnterior->m_identificador, pAnterior);
            }
            Inserta(pHijo, -1);
        }
    }
    return flujo.status() == QDataStream::Ok;
}

VCMapObjeto *VCContenedorMapObjetos::LoadBinaryNewObjeto(EMITipoMapObjeto eTipo, QDataStream &flujo)
{
    if (!EsTipoValidoParaContenerlo(eTipo))
        return nullptr;
    AseguraModificable();
    VCMapObjeto *pObjeto = Construye(eTipo);
    if (!pObjeto->LoadBinary(flujo) || flujo.status() != QDataStream::Ok) {
        delete pObjeto;
        return nullptr;
    }
    if (GetObjeto(eTipo, pObjeto->m_identificador)) {
        if (pObjeto->Mapinfo().nMaximo > 0)              // identifiers have a meaning: OnInit() sets the next free one
            pObjeto->Mapinfo().OnInit(pObjeto);
        // onAseguraNewID() changes the identifier in place and leaves a free one alone. The object
        // isn't in the map yet; if it were, its key would go out of date.
        if (GetObjeto(eTipo, pObjeto->m_identificador) != pObjeto)
            onAseguraNewID(pObjeto, pObjeto->m_identificador, true);
    }
    pObjeto->m_szOrigen = VCMapObjeto::NuevoOrigen();
    for (VCMapObjeto *pCampo : pObjeto->HijosEnOrden(EMITipoMapObjeto::Campo))
        pCampo->m_szOrigen = VCMapObjeto::NuevoOrigen();
    Inserta(pObjeto, -1);
    SetModified();
    return pObjeto;
}

// --- Comparing -----------------------------------------------------------------------------------------------------

bool VCContenedorMapObjetos::operator==(VCContenedorMapObjetos const &otro) const
{
    if (m_eTipoContenedor != otro.m_eTipoContenedor || m_hijos.size() != otro.m_hijos.size())
        return false;
    // QMap is sorted by key, so both iterators go through the kinds in ascending order; the sizes
    // are equal, so one end test is enough.
    for (auto it = m_hijos.begin(), itOtro = otro.m_hijos.begin(); it != m_hijos.end(); ++it, ++itOtro) {
        if (VCMapObjeto::EsOrdenFisico(it.key()) != VCMapObjeto::EsOrdenFisico(itOtro.key())
            || it.value()->bSublista != itOtro.value()->bSublista)
            return false;
        const QList<VCMapObjeto *> hijos = HijosEnOrden(it.key());
        const QList<VCMapObjeto *> hijosOtro = otro.HijosEnOrden(itOtro.key());
        // Compares the objects, not the pointers, and is false if the lengths differ. For kinds
        // with a physical order, the same children in another sequence are unequal.
        if (!std::equal(hijos.begin(), hijos.end(), hijosOtro.begin(), hijosOtro.end(),
                        [](VCMapObjeto const *p, VCMapObjeto const *pOtro) { return *p == *pOtro; }))
            return false;
    }
    return true;
}
