/*
 * Implements what all kinds of map object share: identifier, names, styles, comments, property
 * values, place in the tree, binary format and sorting. The parent of an object is another map
 * object or a box, and walks up through GetObjetoPadre() end at the principal object, where
 * GetCaja() finds the box. Setters such as SetNombres() first call AseguraModificable(), then
 * change the value, and finally call SetModified(), which passes the news up. Derived data hangs
 * from each object in an atomic chain, so that threads can read it without a lock.
 */
#include "vcmapobjeto.h"
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "model/vcderivado.h"
#include <QCoreApplication>
#include <algorithm>

VCMapObjeto::VCMapObjeto(VCContenedorMapObjetos *pParent, EMITipoMapObjeto eTipo)
    : VCContenedorMapObjetos(MapObjeto), m_eTipo(eTipo), m_pParent(pParent)
{
    QString szDefaultID;
    GetMapInfoDefaultID(szDefaultID);
    m_identificador.SetID(szDefaultID);
    ConstruyeDataPropiedades();
}

// The copy belongs to no container until one takes it in, and it doesn't take over the derived
// data. The property values must be constructed before CopyDataPropiedades() can assign to them.
VCMapObjeto::VCMapObjeto(VCMapObjeto const &otro)
    : VCContenedorMapObjetos(otro), m_eTipo(otro.m_eTipo), m_nEstilos(otro.m_nEstilos),
      m_identificador(otro.m_identificador), m_nombres(otro.m_nombres), m_szComentarios(otro.m_szComentarios),
      m_szOrigen(otro.m_szOrigen), m_pParent(nullptr)
{
    m_nProgressBar = 1;
    ConstruyeDataPropiedades();
    CopyDataPropiedades(otro);
    CopiaHijos(otro);
}

// Deletes the children while this object still has its values: their destructors may call functions of their parents.
VCMapObjeto::~VCMapObjeto()
{
    delete m_pObjectInfo;
    if (m_bHistoricoAuto) {
        if (VCMapCaja *pCaja = GetCaja())
            emit pCaja->signalMapHistoricoAfectado();
    }
    // The parent and the estibador are told while the identifier, the children and the property
    // values still exist, so that they can still use them.
    if (m_pParent)
        m_pParent->onPreDestroyObjeto(this);
    GetEstibador()->OnObjetoDeleted(this);
    DestruyeHijos();
    DestruyeDataPropiedades();
    // Gives back the object's reference to each block, from the newest to the oldest. deref()
    // returns false when the last reference is gone; a block that other code shares lives on. The
    // link is read first because p may be deleted.
    for (VCDerivado const *p = m_pDerivado; p;) {
        VCDerivado const *pAnterior = p->m_pAnterior;
        if (!p->ref.deref())
            delete p;
        p = pAnterior;
    }
}

// --- Derived data ----------------------------------------------------------------------------------------------------

VCDerivado const *VCMapObjeto::GetDerivado() const
{
    // Acquire pairs with the exchange in PonDerivado(): whoever sees the pointer also sees the
    // complete data behind it.
    VCDerivado const *pDerivado = m_pDerivado.load(std::memory_order_acquire);
    return pDerivado && pDerivado->m_bVigente.load(std::memory_order_relaxed) ? pDerivado : nullptr;
}

// Takes ownership of pNuevo and returns the block that is valid now, which may be another one.
// Callers must go on with the return value, since pNuevo may have been deleted.
VCDerivado const *VCMapObjeto::PonDerivado(VCDerivado *pNuevo) const
{
    // This reference belongs to the chain; the destructor gives it back.
    pNuevo->ref.ref();
    VCDerivado const *pUltimo = m_pDerivado.load(std::memory_order_acquire);
    // If two threads compute the same data, both may start from the same head. The first exchange
    // succeeds; the second fails, loads the new head into pUltimo and repeats the test, which
    // finds a valid block and drops its own. So only an invalid block is ever succeeded by
    // another.
    do {
        if (pUltimo && pUltimo->m_bVigente) {
            delete pNuevo;
            return pUltimo;
        }
        pNuevo->m_pAnterior = pUltimo;
    } while (!m_pDerivado.compare_exchange_weak(pUltimo, pNuevo, std::memory_order_acq_rel));
    return pNuevo;
}

void VCMapObjeto::OlvidaDerivados() const
{
    // Goes up because the data of a parent also covers the objects below it: a change in a field
    // invalidates the data of its table too. Marking the newest block is enough, since
    // PonDerivado() puts a block only in front of an invalid one.
    for (VCMapObjeto const *p = this; p; p = p->GetObjetoPadre()) {
        if (VCDerivado const *pDerivado = p->m_pDerivado.load(std::memory_order_acquire))
            pDerivado->m_bVigente = false;
    }
}

// Leaves out the identifier and the origin, which the two callers handle differently.
void VCMapObjeto::CopiaComunes(VCMapObjeto const &otro)
{
    delete m_pObjectInfo.exchange(nullptr);
    VCContenedorMapObjetos::operator=(otro);
    m_nombres = otro.m_nombres;
    m_nEstilos = otro.m_nEstilos;
    m_szComentarios = otro.m_szComentarios;
    CopyDataPropiedades(otro);
}

VCMapObjeto &VCMapObjeto::operator=(VCMapObjeto const &otro)
{
    if (this != &otro) {
        CopiaComunes(otro);
        // Goes the full way of a renaming, including the notice to the estibador. The origin of
        // the other object isn't taken over.
        SetIdentificador(otro.m_identificador, true);
    }
    return *this;
}

VCMapObjeto &VCMapObjeto::SetIgualA_Especial(VCMapObjeto const &otro)
{
    if (this != &otro) {
        CopiaComunes(otro);
        // Sets the identifier without telling the estibador. The origin must be copied afterwards,
        // because CambiaIdentificador() may fill it from the old identifier.
        SetIdentificadorOnly(otro.m_identificador, true);
        m_szOrigen = otro.m_szOrigen;
    }
    return *this;
}

bool VCMapObjeto::operator==(VCMapObjeto const &otro) const
{
    // The parent and the origin don't count, so equal objects can be in different boxes. The cheap
    // comparisons come first, the children last.
    if (m_eTipo != otro.m_eTipo || m_identificador != otro.m_identificador || m_nombres != otro.m_nombres
        || m_nEstilos != otro.m_nEstilos || m_szComentarios != otro.m_szComentarios)
        return false;
    VCMapinfo const &info = Mapinfo();
    for (int i = 0; i < info.nPropiedades; i++) {
        // Calculated properties are skipped: a difference in them alone doesn't make the objects
        // unequal.
        if (info.aPropiedades[i].eEditor != EMITipoEditor::Calculada && !EsIgualDataPropiedad(i, otro.GetDataPropiedad(i)))
            return false;
    }
    return VCContenedorMapObjetos::operator==(otro);
}

// --- Common data -----------------------------------------------------------------------------------------------------

void VCMapObjeto::SetNombres(VCStringsMapIdiomas const &nombres)
{
    // Without this test, setting the same names again would mark the object as modified and throw
    // away valid derived data.
    if (nombres == m_nombres)
        return;
    AseguraModificable();
    m_nombres = nombres;
    OlvidaDerivados();
    SetModified();
}

void VCMapObjeto::SetNombresOnly(VCStringsMapIdiomas const &nombres)
{
    // Unlike SetNombres(), this doesn't mark the object as modified.
    AseguraModificable();
    m_nombres = nombres;
    OlvidaDerivados();
}

void VCMapObjeto::SetNombre(QString const &szNombre)
{
    // Works on a copy, so that SetNombres() can still compare old and new. The texts in the other
    // languages stay as they are.
    VCStringsMapIdiomas nombres = m_nombres;
    nombres.m_aszTextos[VCStringsMapIdiomas::KeyLocale(VCStringsMapIdiomas::m_localeCurrent)] = szNombre;
    SetNombres(nombres);
}

void VCMapObjeto::SetEstilos(int nEstilos)
{
    if (nEstilos == m_nEstilos)
        return;
    AseguraModificable();
    m_nEstilos = nEstilos;
    SetModified();
}

void VCMapObjeto::SetComentarios(QString const &szComentarios)
{
    if (szComentarios == m_szComentarios)
        return;
    AseguraModificable();
    m_szComentarios = szComentarios;
    SetModified();
}

void VCMapObjeto::AseguraModificable() const
{
    // The question goes up from parent to parent. An object without a parent, such as a fresh
    // copy, or an automatic one can be changed without asking.
    if (m_pParent && !EsObjetoAuto())
        m_pParent->AseguraModificable();
}

void VCMapObjeto::SetModified() const
{
    // Stands outside the test below because the box is to learn of each change, not just the first
    // one. Only objects directly in the box are reported.
    if (m_pParent && m_pParent->GetTipoContenedor() == Caja && !EsObjetoAuto())
        static_cast<VCMapCaja *>(m_pParent)->SetLastObjetoModificado(const_cast<VCMapObjeto *>(this));
    // The parent hears only of the step from unmodified to modified, so this must come before the
    // base class marks the object.
    if (!IsModified() && m_pParent && !EsObjetoAuto())
        m_pParent->SetModified();
    VCContenedorMapObjetos::SetModified();
}

// --- Identifier ------------------------------------------------------------------------------------------------------

QString VCMapObjeto::GetOrigen() const
{
    // Tests for null, not for empty: an empty text that has been set counts as an origin.
    if (!m_szOrigen.isNull())
        return m_szOrigen;
    VCMapCaja const *pCaja = m_eTipo == EMITipoMapObjeto::Tabla ? GetCaja() : nullptr;
    // A table CLI in the box with ID "ven" gives "ven/CLI"; a field NOM gives just "NOM".
    return (pCaja ? pCaja->m_szID + QLatin1Char('/') : QString()) + m_identificador.GetTexto();
}

void VCMapObjeto::SetOrigen(QString const &szOrigen)
{
    m_szOrigen = szOrigen;
    OlvidaDerivados();
}

void VCMapObjeto::CambiaIdentificador(VCIdentificadorPrimario const &nuevo)
{
    // Must come before the change: if no origin is set, GetOrigen() builds it from the old
    // identifier. After that it stays, so a table renamed from CLI to CLI2 and then to CLI3 still
    // has the origin with CLI.
    if (m_eTipo == EMITipoMapObjeto::Tabla || m_eTipo == EMITipoMapObjeto::Campo)
        m_szOrigen = GetOrigen();
    m_identificador = nuevo;
    OlvidaDerivados();
}

bool VCMapObjeto::SetIdentificador(VCIdentificadorPrimario const &id, bool bNumerar)
{
    // False means that nothing was changed, which includes setting the identifier it already has.
    if (id.IsEmpty() || id == m_identificador)
        return false;
    AseguraModificable();                    // must throw here: OnChangeIDMapObjeto() would lock the box, which may reload it
    // A copy, because onAseguraNewID() may change it to a numbered one when bNumerar is set.
    VCIdentificadorPrimario nuevo = id;
    if (m_pParent && !m_pParent->onAseguraNewID(this, nuevo, bNumerar))
        return false;
    const bool bConDerivados = m_eTipo == EMITipoMapObjeto::Tabla || m_eTipo == EMITipoMapObjeto::Indice;
    // The full identifier must be taken before the change, since it is composed from the current
    // identifiers.
    const VCIdentificadorRef idAntes = bConDerivados ? GetFullID() : VCIdentificadorRef();
    // The estibador and the parent get the object while it still has its old identifier, together
    // with the new one. They must be called before CambiaIdentificador().
    GetEstibador()->OnChangeIDMapObjeto(this, nuevo);
    if (m_pParent)
        m_pParent->onPreChangeID(this, nuevo);
    CambiaIdentificador(nuevo);
    SetModified();
    // Comes last: this call needs the old full identifier and the object with its new one.
    if (bConDerivados && m_pParent)
        GetEstibador()->OnChangedIDEnHistoricos(idAntes, this);
    return true;
}

bool VCMapObjeto::SetIdentificadorOnly(VCIdentificadorPrimario const &id, bool bNumerar)
{
    if (id.IsEmpty() || id == m_identificador)
        return false;
    AseguraModificable();
    VCIdentificadorPrimario nuevo = id;
    // Tries one number after another until the parent accepts the identifier. Without a parent the
    // first one is taken.
    while (m_pParent && !m_pParent->onPreChangeID(this, nuevo)) {
        if (!bNumerar)
            return false;
        nuevo.AddNumerador();
        // The numbered identifier may turn out to be the object's own, which would be no change,
        // so it is passed over.
        if (nuevo == m_identificador)
            nuevo.AddNumerador();
    }
    CambiaIdentificador(nuevo);
    SetModified();
    return true;
}

// --- Names and references ----------------------------------------------------------------------------------------------

void VCMapObjeto::GetFullPartes(QStringList &partes, QString (*texto)(VCMapObjeto const *)) const
{
    // The walk goes from the inside out and prepend() reverses it: for field NOM of table CLI the
    // parts are CLI, NOM.
    for (VCMapObjeto const *p = this; p; p = p->GetObjetoPadre())
        partes.prepend(texto(p));
}

static QString TextoIdentificador(VCMapObjeto const *pObjeto)
{
    return pObjeto->GetIdentificador().GetTexto();
}

void VCMapObjeto::GetFullID(VCIdentificadorRef &id) const
{
    QStringList partes;
    GetFullPartes(partes, TextoIdentificador);
    VCMapCaja const *pCaja = GetCaja();
    // Outside a box the first part stays empty.
    id.Componer(pCaja ? pCaja->m_szID : QString(), partes);
}

VCIdentificadorRef VCMapObjeto::GetFullID() const
{
    VCIdentificadorRef id;
    GetFullID(id);
    return id;
}

void VCMapObjeto::GetFullNombre(QString &szNombre) const
{
    // Example: "Clientes.Nombre@Ventas", or "Clientes.Nombre" if the object is in no box.
    QStringList partes;
    GetFullPartes(partes, [](VCMapObjeto const *p) { return p->GetNombre(); });
    szNombre = partes.join(QLatin1Char('.'));
    if (VCMapCaja const *pCaja = GetCaja())
        szNombre += QLatin1Char('@') + pCaja->m_szNombre;
}

void VCMapObjeto::GetFullDescriptor(QString &szDescriptor) const
{
    // Mixes identifiers and a name: the parts are identifiers, but the box appears with its name,
    // as in "CLI.NOM@Ventas".
    QStringList partes;
    GetFullPartes(partes, TextoIdentificador);
    szDescriptor = partes.join(QLatin1Char('.'));
    if (VCMapCaja const *pCaja = GetCaja())
        szDescriptor += QLatin1Char('@') + pCaja->m_szNombre;
}

QString VCMapObjeto::GetIdRefForJavaScript() const
{
    VCMapCaja const *pCaja = GetCaja();
    // The alias of the box takes precedence over its ID. Only the object's own identifier follows
    // the slash, without those of its parents.
    const QString szCaja = !pCaja ? QString() : pCaja->m_szAlias.isEmpty() ? pCaja->m_szID : pCaja->m_szAlias;
    return szCaja + QLatin1Char('/') + m_identificador.GetTexto();
}

// --- Hierarchy ---------------------------------------------------------------------------------------------------------

VCMapObjeto *VCMapObjeto::GetObjetoPadre() const
{
    // The container type justifies the cast, since the constructor passes MapObjeto to the base
    // class. An object directly in a box has no parent object.
    return m_pParent && m_pParent->GetTipoContenedor() == MapObjeto ? static_cast<VCMapObjeto *>(m_pParent) : nullptr;
}

VCMapObjeto const *VCMapObjeto::GetObjetoPrincipal() const
{
    VCMapObjeto const *pObjeto = this;
    while (VCMapObjeto const *pPadre = pObjeto->GetObjetoPadre())
        pObjeto = pPadre;
    return pObjeto;
}

VCMapObjeto *VCMapObjeto::GetObjetoPrincipal()
{
    // qAsConst() selects the const overload; without it the function would call itself endlessly.
    return const_cast<VCMapObjeto *>(qAsConst(*this).GetObjetoPrincipal());
}

VCMapCaja *VCMapObjeto::GetCaja() const
{
    // Only the principal object can have a box as its parent, so the way there leads through it.
    // Null for an object outside a box.
    VCContenedorMapObjetos *pParent = GetObjetoPrincipal()->m_pParent;
    return pParent && pParent->GetTipoContenedor() == Caja ? static_cast<VCMapCaja *>(pParent) : nullptr;
}

VCMapObjeto const *VCMapObjeto::GetFirstObjetoAscendienteEditableMDI() const
{
    // The search starts with the object itself, so it may be its own result. If none qualifies,
    // the principal object does.
    for (VCMapObjeto const *p = this; p; p = p->GetObjetoPadre()) {
        if (p->EsSubObjetoVIP())
            return p;
    }
    return GetObjetoPrincipal();
}

VCMapObjeto *VCMapObjeto::GetFirstObjetoAscendienteEditableMDI()
{
    return const_cast<VCMapObjeto *>(qAsConst(*this).GetFirstObjetoAscendienteEditableMDI());
}

bool VCMapObjeto::EsDescendienteDe(VCContenedorMapObjetos const *pContenedor) const
{
    for (VCMapObjeto const *p = this; p; p = p->GetObjetoPadre()) {
        // Compares parents only, so an object isn't its own descendant, while its box does count.
        // The null test keeps an object without a parent from matching a null container.
        if (p->m_pParent && p->m_pParent == pContenedor)
            return true;
    }
    return false;
}

bool VCMapObjeto::EsDescendienteDe(VCMapObjeto const *pObjeto) const
{
    // The cast selects the other overload; without it this one would call itself endlessly.
    return EsDescendienteDe(static_cast<VCContenedorMapObjetos const *>(pObjeto));
}

VCContenedorMapObjetos::Subcaja *VCMapObjeto::GetVariablesLocales()
{
    // Variables belong to the principal object, so all objects below it share the same ones.
    return GetObjetoPrincipal()->GetSubcaja(EMITipoMapObjeto::Variable);
}

VCContenedorMapObjetos::Subcaja const *VCMapObjeto::GetVariablesLocales() const
{
    return GetObjetoPrincipal()->GetSubcaja(EMITipoMapObjeto::Variable);
}

// --- Kind and styles ---------------------------------------------------------------------------------------------------

bool VCMapObjeto::OnDeleteObjeto()
{
    // A kind without this hook lets its objects be deleted.
    return !Mapinfo().OnDelete || Mapinfo().OnDelete(this);
}

bool VCMapObjeto::EsTipoValidoParaContenerlo(EMITipoMapObjeto eTipo)
{
    return EsSubObjetoDelObjeto(m_eTipo, eTipo);
}

bool VCMapObjeto::QuitarStopDebug()
{
    if (!TieneEstilo(PuntoInterrupcion))
        return false;
    // Through the setter, so that the object counts as modified and an object that can't be
    // changed throws.
    SetEstilos(m_nEstilos & ~PuntoInterrupcion);
    return true;
}

bool VCMapObjeto::HayBreakPoints() const
{
    return TieneEstilo(PuntoInterrupcion) || VCContenedorMapObjetos::HayBreakPoints();
}

bool VCMapObjeto::RemoveAllBreakPoints()
{
    // The children come first, in a statement of their own: on the right of the || they would be
    // skipped whenever this object had a breakpoint.
    const bool bHijos = VCContenedorMapObjetos::RemoveAllBreakPoints();
    return QuitarStopDebug() || bHijos;
}

void VCMapObjeto::GetDescripcionesEstilos(QStringList &descripciones)
{
    static constexpr char const *aszEstilos[] = {
        QT_TRANSLATE_NOOP("VCMapObjeto", "Privado"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Heredable"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Arrastrable para copiar"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Arrastrable para mover"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Punto de inserción"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Ejecutable en remoto"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Accesible web"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Bloqueo duro"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Vertical"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Simple-click dispara"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Debug: punto interrupción"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Solo una rama abierta"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Sin barra de título (solo diálogos)"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Sin menú de sistema"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Sin botón minimizar"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Sin botón maximizar"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Sin botón cerrar"),
        QT_TRANSLATE_NOOP("VCMapObjeto", "Retardo señal valueChanged"),
    };
    // QT_TRANSLATE_NOOP only marks the texts; translating them at each call makes them follow the
    // current language. The context must be the same in both places.
    for (char const *szEstilo : aszEstilos)
        descripciones.append(QCoreApplication::translate("VCMapObjeto", szEstilo));
}

// --- Binary format: magic number, layout version, children, identifier, names, styles, comments, property values ------

void VCMapObjeto::SaveBinary(QDataStream &flujo) const
{
    flujo << GetMapInfoMagicNumber() << GetMapInfoMagicVer();
    VCContenedorMapObjetos::SaveBinary(flujo);
    SaveBinaryComun(flujo);
}

void VCMapObjeto::SaveBinaryEspecial(QDataStream &flujo, QList<EMITipoMapObjeto> &tipos) const
{
    flujo << GetMapInfoMagicNumber() << GetMapInfoMagicVer();
    // Only the children are written differently from SaveBinary(); the header and the common part
    // are the same.
    VCContenedorMapObjetos::SaveBinaryEspecial(flujo, tipos);
    SaveBinaryComun(flujo);
}

void VCMapObjeto::SaveBinaryComun(QDataStream &flujo) const
{
    // LoadBinary() reads in this order. The cast fixes the width of the styles in the stream.
    flujo << m_identificador << m_nombres << qint32(m_nEstilos) << m_szComentarios;
    SaveBinaryDataPropiedades(flujo);
}

bool VCMapObjeto::LoadBinary(QDataStream &flujo)
{
    quint16 nMagic = 0, nVersion = 0;
    flujo >> nMagic >> nVersion;
    // Older versions are accepted, newer ones refused: if the current version is 3, a stream with
    // 2 is migrated below and one with 4 fails here.
    if (flujo.status() != QDataStream::Ok || nMagic != GetMapInfoMagicNumber() || nVersion > GetMapInfoMagicVer())
        return false;
    if (!VCContenedorMapObjetos::LoadBinary(flujo))
        return false;
    qint32 nEstilos = 0;
    flujo >> m_identificador >> m_nombres >> nEstilos >> m_szComentarios;
    m_nEstilos = nEstilos;
    // The origin isn't in the stream. Null makes GetOrigen() derive it from the identifier just
    // read.
    m_szOrigen = QString();
    OlvidaDerivados();
    if (nVersion != GetMapInfoMagicVer())
        return LoadBinaryDataPropiedadesFromVersion_Migracion(nVersion, flujo);
    return LoadBinaryDataPropiedades(flujo);
}

// --- Sorting -----------------------------------------------------------------------------------------------------------

template <typename Clave, typename Menor, typename Objeto>
static void Ordena(QList<Objeto *> &objetos, Clave clave, Menor menor)
{
    // std::sort() isn't stable: objects with equal keys can end up in any order. The keys are
    // computed anew for each comparison.
    std::sort(objetos.begin(), objetos.end(),
              [&](Objeto *p, Objeto *pOtro) { return menor(clave(p), clave(pOtro)); });
}

static bool MenorSinMayusculas(QString const &sz, QString const &szOtro)
{
    return sz.compare(szOtro, Qt::CaseInsensitive) < 0;
}

static QString NombreOrId(VCMapObjeto const *pObjeto)
{
    // Objects without a name are placed among the others by their identifier instead of all coming
    // first.
    const QString szNombre = pObjeto->GetNombre();
    return szNombre.isEmpty() ? pObjeto->GetIdentificador().GetTexto() : szNombre;
}

// Two overloads are needed because a QList of pointers doesn't convert to a QList of const
// pointers. The key functions take const pointers and so serve both.
#define ZELT_ORDENA(funcion, clave, menor) \
    void funcion(QList<VCMapObjeto *> &objetos) { Ordena(objetos, clave, menor); } \
    void funcion(QList<VCMapObjeto const *> &objetos) { Ordena(objetos, clave, menor); }
ZELT_ORDENA(SortMapObjetosById, [](VCMapObjeto const *p) { return p->GetIdentificador(); }, std::less<VCIdentificadorPrimario>())
ZELT_ORDENA(SortMapObjetosByIdRef, [](VCMapObjeto const *p) { return p->GetFullID(); }, std::less<VCIdentificadorRef>())
ZELT_ORDENA(SortMapObjetosByName, [](VCMapObjeto const *p) { return p->GetNombre(); }, MenorSinMayusculas)
ZELT_ORDENA(SortMapObjetosByNameOrId, NombreOrId, MenorSinMayusculas)
#undef ZELT_ORDENA
