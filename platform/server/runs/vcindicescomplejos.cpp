/*
 * Keeps the sorted entries of computed indexes in memory and brings them up to date when a search
 * needs them. While keys are computed, each record that the formulas read is noted together with
 * the record being processed. At the next search, the changes since the last sequence number and
 * these notes tell which records must be computed again. Their new entries are merged with the
 * remaining old ones into a new list, while searches that hold the old list go on using it. One
 * mutex guards the table of indexes and another one guards each index, so a long computation
 * blocks only its own index.
 */
#include "vcindicescomplejos.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "processes/data/clavescomplejas.h"
#include "processes/data/vcfichadatos.h"
#include "records/vckeydirarray.h"
#include "records/vcregistro.h"
#include "vcdatosservidor.h"
#include "vcejecucion.h"
#include "vcservidor.h"
#include <QScopedValueRollback>
#include <QtEndian>
#include <mutex>
#include <numeric>

// The entries of an index at one time; never changed after a search has got them. Each consists of the key, the
// record number that searches return, and the number of the record of the bound table from which the key was
// computed. They are sorted by all these bytes.
class VCEntradasComplejo : public VCIndiceGuardado
{
public:
    using VCIndiceGuardado::VCIndiceGuardado;

    // Returns 0 if no entry fits. Among entries with equal keys, Igual and IgualOMayor find the
    // first, IgualOMenor the last.
    unsigned int Busca(EModo eModo, QByteArray const &clave, QByteArray *pHallada) const override;
    void Recorre(QByteArray const &baja, QByteArray const &alta, PorClave const &toma) const override;

    size_t GetCuenta() const { return m_bytes.size() / GetLongitud(); }
    size_t GetLongitud() const { return size_t(GetKeylen()) + 8; }
    char const *GetEntrada(size_t n) const { return m_bytes.data() + n * GetLongitud(); }
    // Both numbers are stored in big endian, so that memcmp() over a whole entry also sorts them
    // by value: 1 (00 00 00 01) comes before 256 (00 00 01 00).
    quint32 GetDestino(size_t n) const { return qFromBigEndian<quint32>(GetEntrada(n) + GetKeylen()); }
    quint32 GetOrigen(size_t n) const { return qFromBigEndian<quint32>(GetEntrada(n) + GetKeylen() + 4); }
    void Pon(char const *pBytes, size_t nBytes) { m_bytes.insert(m_bytes.end(), pBytes, pBytes + nBytes); }
    void Reserva(size_t nEntradas) { m_bytes.reserve(nEntradas * GetLongitud()); }

private:
    size_t CuentaMenores(QByteArray const &clave, bool bIguales) const;

    std::vector<char> m_bytes;
};

// Returns how many entries have a key below clave, or with bIguales, not above it. This is also
// the position of the first entry after them. For the keys A, B, B, C and clave B the result is 1,
// or 3 with bIguales. clave must have at least GetKeylen() bytes.
size_t VCEntradasComplejo::CuentaMenores(QByteArray const &clave, bool bIguales) const
{
    size_t nDesde = 0;
    for (size_t nHasta = GetCuenta(); nDesde < nHasta;) {
        const size_t nMedio = (nDesde + nHasta) / 2;
        // bIguales turns the test "< 0" into "< 1", which also accepts equal keys.
        if (memcmp(GetEntrada(nMedio), clave.constData(), size_t(GetKeylen())) < int(bIguales))
            nDesde = nMedio + 1;
        else
            nHasta = nMedio;
    }
    return nDesde;
}

unsigned int VCEntradasComplejo::Busca(EModo eModo, QByteArray const &clave, QByteArray *pHallada) const
{
    size_t n = 0;                            // size_t: -1, before the first entry, is also beyond the last
    switch (eModo) {
    case VCClavesGuardadas::Igual:
    case VCClavesGuardadas::IgualOMayor: n = CuentaMenores(clave, false); break;
    case VCClavesGuardadas::Mayor: n = CuentaMenores(clave, true); break;
    // With the keys A, B, B, C, Menor for B gives 1 - 1 = 0, the entry A. For A it gives 0 - 1,
    // which wraps round and is caught by the check of the range below.
    case VCClavesGuardadas::Menor: n = CuentaMenores(clave, false) - 1; break;
    case VCClavesGuardadas::IgualOMenor: n = CuentaMenores(clave, true) - 1; break;
    case VCClavesGuardadas::Primera: break;
    case VCClavesGuardadas::Ultima: n = GetCuenta() - 1; break;
    }
    // The range must be tested first, because memcmp() reads the entry. Only Igual compares the
    // key again: CuentaMenores() may have stopped at a greater one.
    if (n >= GetCuenta() || (eModo == VCClavesGuardadas::Igual && memcmp(GetEntrada(n), clave.constData(), size_t(GetKeylen())) != 0))
        return 0;
    if (pHallada)
        *pHallada = QByteArray(GetEntrada(n), GetKeylen());
    return GetDestino(n);
}

void VCEntradasComplejo::Recorre(QByteArray const &baja, QByteArray const &alta, PorClave const &toma) const
{
    // Both limits are inclusive. If baja is above alta, the loop doesn't start. toma gets a
    // pointer into m_bytes, which is valid only as long as this list exists.
    for (size_t n = CuentaMenores(baja, false), nHasta = CuentaMenores(alta, true); n < nHasta; n++)
        toma(GetEntrada(n), GetDestino(n));
}

// --- updating one index

class VCIndicesComplejos::Indice
{
public:
    explicit Indice(VCMapObjeto const *pIndice) : m_pIndice(pIndice), m_pEntradas(std::make_shared<VCEntradasComplejo>(pIndice)) {}
    // With avance all entries are computed again.
    std::shared_ptr<VCIndiceGuardado const> PonAlDia(VCEjecucion &ejecucion, VCDatosServidor &datos, VCTablaServidor const &tabla,
                                                     VCFichas::Avance const &avance);

private:
    struct Lectura {
        VCFichaID leida;                     // the record that was read; 0: all of the table
        quint32 nOrigen;                     // the record whose entries depend on it
    };
    using Origenes = std::optional<QSet<quint32>>;       // nullopt: all records

    QSet<quint32> GetAfectados(VCFichas &fichas, quint32 nTabla) const;
    void Calcula(VCEjecucion &ejecucion, VCDatosServidor &datos, VCTablaServidor const &tabla, Origenes const &origenes,
                 VCFichas::Avance const &avance);
    void Sustituye(Origenes const &origenes, VCEntradasComplejo const &nuevas, VCFichas::Avance const &avance);

    VCMapObjeto const *const m_pIndice;
    // Recursive, because a formula of the index may search the same index on the same thread.
    // Other threads wait here, so only that inner search can find m_bCalculando set.
    std::recursive_timed_mutex m_mutex;      // guards everything below
    bool m_bCalculando = false;              // true: searches by formulas of the index get the old entries
    std::optional<quint32> m_nMarca;         // sequence number up to which the entries are current
    std::shared_ptr<VCEntradasComplejo const> m_pEntradas;
    std::vector<Lectura> m_lecturas;
    QSet<quint32> m_tablas;                  // tables whose records were read
};

// Returns the records of the bound table whose entries may be out of date. m_nMarca must be set.
QSet<quint32> VCIndicesComplejos::Indice::GetAfectados(VCFichas &fichas, quint32 nTabla) const
{
    QSet<VCFichaID> cambios = fichas.GetCambios(m_tablas, *m_nMarca);
    QSet<quint32> afectados;
    for (VCFichaID const &ficha : QSet<VCFichaID>(cambios)) {
        // Lets a change match the notes that depend on the whole table: a change of record 7 in
        // table 3 gives {3, 7} and {3, 0}. The loop runs over a copy because it inserts into
        // cambios.
        cambios.insert({ficha.first, 0});
        // A changed record of the bound table counts even without a note, for example when it is
        // new.
        if (ficha.first == nTabla)
            afectados.insert(ficha.second);
    }
    for (size_t i = 0; !cambios.isEmpty() && i < m_lecturas.size(); i++) {
        if (cambios.contains(m_lecturas[i].leida))
            afectados.insert(m_lecturas[i].nOrigen);
    }
    return afectados;
}

void VCIndicesComplejos::Indice::Calcula(VCEjecucion &ejecucion, VCDatosServidor &datos, VCTablaServidor const &tabla,
                                         Origenes const &origenes, VCFichas::Avance const &avance)
{
    VCFichas &fichas = ejecucion.m_servidor.m_fichas;
    const std::unique_ptr<VCFichaDatos> pFicha(ejecucion.CreaFicha(&datos, tabla.pTabla->GetIdentificador()));
    // The results are collected in local variables first. If the computation is stopped by an
    // exception, the index keeps its old entries, notes and sequence number, and the next search
    // tries again.
    VCEntradasComplejo nuevas(m_pIndice);
    std::vector<Lectura> lecturas;
    quint32 nOrigen = 0;
    // nOrigen is captured by reference, so each note gets the record that is being computed at
    // that moment. The previous callback returns at the end of the function, also after an
    // exception.
    const QScopedValueRollback<decltype(ejecucion.m_alLeer)> anota(ejecucion.m_alLeer, [&](quint32 nTabla, quint32 nFicha) {
        lecturas.push_back({{nTabla, nFicha}, nOrigen});
    });
    const quint32 nFichas = fichas.GetSiguienteFicha(tabla);
    VCKeydirArray claves(nuevas.GetTipo(), nuevas.GetKeylen());
    const auto calcula = [&](quint32 nFicha, QByteArray const &buffer) {
        // The product needs 64 bits: from record 42949673 on, it would overflow 32. Record 50 of
        // 200 gives 25 percent.
        avance ? avance('0', int(quint64(nFicha) * 100 / nFichas)) : VCLatido::Late();
        pFicha->Init();
        pFicha->m_pRegistro->SetBuffer(buffer);
        pFicha->m_pRegistro->m_nDir = nOrigen = nFicha;
        CalcularClavesIC(m_pIndice, *pFicha, claves);
        const quint32_be nOrigenGuardado(nFicha);
        for (int i = 0; i < claves.GetCuenta(); i++) {
            // The entry from claves must hold the key and the 4 bytes of the destination. With the
            // origin added next, this makes GetLongitud() bytes, on which all positions in the
            // list depend.
            nuevas.Pon(claves.GetEntrada(i).constData(), size_t(claves.GetEntrylen()));
            nuevas.Pon(reinterpret_cast<char const *>(&nOrigenGuardado), 4);
        }
    };
    if (origenes) {
        QByteArray buffer;
        for (quint32 nFicha : *origenes) {
            // A record that can't be read, such as a deleted one, gets no new entries. Sustituye()
            // still removes its old ones, because its number is in origenes.
            if (fichas.Lee(tabla, nFicha, buffer))
                calcula(nFicha, buffer);
        }
    } else {
        fichas.RecorrePorVeces(tabla.nTabla, calcula);
    }
    Sustituye(origenes, nuevas, avance);
    const auto superada = [&origenes](Lectura const &lectura) { return !origenes || origenes->contains(lectura.nOrigen); };
    m_lecturas.erase(std::remove_if(m_lecturas.begin(), m_lecturas.end(), superada), m_lecturas.end());
    m_lecturas.insert(m_lecturas.end(), lecturas.begin(), lecturas.end());
    // Needed even if the formulas have read nothing: GetAfectados() asks only for changes in these
    // tables, so new records would otherwise go unnoticed. Tables are not removed again; a
    // superfluous one only yields changes that match no note.
    m_tablas.insert(tabla.nTabla);
    for (Lectura const &lectura : lecturas)
        m_tablas.insert(lectura.leida.first);
}

// Replaces all entries that were computed from the records origenes. nuevas needn't be sorted.
void VCIndicesComplejos::Indice::Sustituye(Origenes const &origenes, VCEntradasComplejo const &nuevas, VCFichas::Avance const &avance)
{
    const size_t nLongitud = nuevas.GetLongitud();
    if (avance)
        avance('1', 0);
    // Sorts positions instead of moving the entries themselves.
    std::vector<quint32> orden(nuevas.GetCuenta());
    std::iota(orden.begin(), orden.end(), 0);
    std::sort(orden.begin(), orden.end(),
              [&](quint32 a, quint32 b) { return memcmp(nuevas.GetEntrada(a), nuevas.GetEntrada(b), nLongitud) < 0; });
    if (avance)
        avance('2', 0);
    VCEntradasComplejo const &viejas = *m_pEntradas;
    // 0 when everything is replaced, so the loop below doesn't use the empty origenes.
    const size_t nViejas = origenes ? viejas.GetCuenta() : 0;
    auto pTodas = std::make_shared<VCEntradasComplejo>(m_pIndice);
    pTodas->Reserva(nViejas + orden.size());
    auto nueva = orden.cbegin();
    // Merges two sorted lists. If the old entries are K1 from record 5 and K3 from record 6, and
    // record 5 now gives K2, then K1 is dropped, K2 is put before K3, and the result is K2, K3.
    for (size_t i = 0; i < nViejas; i++) {
        for (; nueva != orden.cend() && memcmp(nuevas.GetEntrada(*nueva), viejas.GetEntrada(i), nLongitud) < 0; ++nueva)
            pTodas->Pon(nuevas.GetEntrada(*nueva), nLongitud);
        if (!origenes->contains(viejas.GetOrigen(i)))
            pTodas->Pon(viejas.GetEntrada(i), nLongitud);
    }
    for (; nueva != orden.cend(); ++nueva)
        pTodas->Pon(nuevas.GetEntrada(*nueva), nLongitud);
    m_pEntradas = pTodas;
}

// Reads the sequence number first: records that change during the computation are processed again at the next search.
std::shared_ptr<VCIndiceGuardado const> VCIndicesComplejos::Indice::PonAlDia(VCEjecucion &ejecucion, VCDatosServidor &datos,
                                                                             VCTablaServidor const &tabla, VCFichas::Avance const &avance)
{
    // Another run may hold the mutex for a whole computation, so the wait is cut into short pieces
    // with a call of Late() between them.
    while (!m_mutex.try_lock_for(std::chrono::milliseconds(VCLatido::nMilisegundos)))
        VCLatido::Late();
    const std::lock_guard cierre(m_mutex, std::adopt_lock);
    VCFichas &fichas = ejecucion.m_servidor.m_fichas;
    const quint32 nMarca = fichas.GetSecuencia();
    // An inner search during the first computation gets the empty list from the constructor. With
    // avance, the entries are computed even if nothing has changed.
    if (m_bCalculando || (m_nMarca == nMarca && !avance))
        return m_pEntradas;
    const QScopedValueRollback<bool> calculando(m_bCalculando, true);
    const Origenes origenes = m_nMarca && !avance ? Origenes(GetAfectados(fichas, tabla.nTabla)) : std::nullopt;
    // No value and an empty set are opposites here: the first means all records, the second none.
    if (!origenes || !origenes->isEmpty())
        Calcula(ejecucion, datos, tabla, origenes, avance);
    // Set only after success. If the number was 45 at the start and a change got 46 meanwhile, 45
    // is stored, and the next search looks at change 46.
    m_nMarca = nMarca;
    return m_pEntradas;
}

// --- all indexes

VCIndicesComplejos::Hallado VCIndicesComplejos::PonAlDia(VCEjecucion &ejecucion, qint32 nInstancia, VCIdentificadorPrimario const &id,
                                                         VCFichas::Avance const &avance)
{
    VCDatosServidor const *pPropios = ejecucion.GetDatosDe(nInstancia);
    VCMapObjeto const *pObjeto = pPropios ? pPropios->GetMapIndiceComplejo(id) : nullptr;
    if (!pObjeto)
        return {};
    // The two tables may lie in different boxes, so each gets its own data. Keys are computed from
    // the bound table; the other one is returned with the entries.
    VCIdentificadorPrimario idLigada, idBuscada;
    auto *pLigados = static_cast<VCDatosServidor *>(ejecucion.GetDatos(GetTablaPrimariaIndiceComplejo(pObjeto), idLigada));
    auto *pBuscados = static_cast<VCDatosServidor *>(ejecucion.GetDatos(GetTablaBusquedasIndiceComplejo(pObjeto), idBuscada));
    const VCTablaPtr pLigada = pLigados ? pLigados->GetTabla(idLigada) : nullptr;
    const VCTablaPtr pBuscada = pBuscados ? pBuscados->GetTabla(idBuscada) : nullptr;
    if (!pLigada || !pBuscada)
        return {};
    QMutexLocker cierre(&m_mutex);
    std::shared_ptr<Indice> &pGuardado = m_indices[pObjeto];
    if (!pGuardado)
        pGuardado = std::make_shared<Indice>(pObjeto);
    // The copy keeps the index alive after the unlocking, when another thread may change or clear
    // m_indices.
    const std::shared_ptr<Indice> pIndice = pGuardado;
    cierre.unlock();
    // pObjeto and the data are plain pointers into boxes, which must not change during the
    // computation.
    const VCEjecucion::SinCeder sinCeder(ejecucion);
    ejecucion.Empieza();
    return {pBuscada, pIndice->PonAlDia(ejecucion, *pLigados, *pLigada, avance)};
}

VCIndicesComplejos::Hallado VCIndicesComplejos::Get(VCEjecucion &ejecucion, qint32 nInstancia, VCIdentificadorPrimario const &id)
{
    return PonAlDia(ejecucion, nInstancia, id, {});
}

// Returns false if the index or one of its tables isn't found. avance must not be empty, or this
// would only update the entries like Get().
bool VCIndicesComplejos::Rehaz(VCEjecucion &ejecucion, qint32 nInstancia, VCIdentificadorPrimario const &id, VCFichas::Avance const &avance)
{
    return PonAlDia(ejecucion, nInstancia, id, avance).pIndice != nullptr;
}

// A computation in progress finishes with its own reference, but its result is no longer found
// here, so the next search computes everything. The keys are addresses: if an entry outlived its
// index object, a new object at the same address would get the old entries.
void VCIndicesComplejos::Olvida()
{
    QMutexLocker cierre(&m_mutex);
    m_indices.clear();
}
