/*
 * Keeps one table's records in memory, in slots found by record number through two levels of
 * pointers, and finds them by unique key through a hash per index. Changes to the slots run under
 * m_mutex and end in Pon() or RemoveAllRegistros(); a read by number only takes the slot's own
 * lock. Keys are computed late: AddRegistro() queues the number, and Indexa() works off the queue
 * when a key is searched or the queue grows too long. A Lectura must be created before its request
 * is sent, so that it can tell which records have changed since. Contents of object fields are
 * kept apart, in a map with a running total of bytes.
 */
#include "vccacheregistrostabla.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcbuffer.h"
#include "model/values/vccampoobjeto.h"
#include "records/vckeydirarray.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include <thread>

// Sheets, pages and slots multiply to 2048 * 2048 * 1024 = 2^32, so each 32-bit record number has
// exactly one slot and the sheet index can't run past the array.
static constexpr int nPorPagina = 1024;
static constexpr int nPaginasPorHoja = 2048;
static constexpr int nHojas = 2048;

// Marks the slot of a record that doesn't exist on the server. The slots of cached records point to the
// record's bytes. After these, there is space for the key of each unique index: a 1 and the key, or a 0 if
// there is no key or it wasn't computed yet.
alignas(8) static char s_cLibre;

// Pointer to a cached record with its own lock: its lowest bit is set while a thread copies or replaces the record. So
// threads that read different records never wait for each other.
class VCCacheRegistrosTabla::Hueco
{
public:
    char *Get() const { return reinterpret_cast<char *>(m_n.load(std::memory_order_relaxed) & ~Tomado); }    // use it under m_mutex
    // Spins until the bit is clear, then sets it and returns the pointer without it. The caller
    // must call Suelta() soon, as other threads wait in this loop.
    char *Toma()
    {
        quintptr n = m_n.load(std::memory_order_relaxed) & ~Tomado;
        for (int i = 1; !m_n.compare_exchange_weak(n, n | Tomado, std::memory_order_acquire, std::memory_order_relaxed); i++) {
            // A failed exchange loads the current value, perhaps with the bit set. Clearing it
            // makes the next attempt succeed only once the slot is free.
            n &= ~Tomado;
            if (i % 64 == 0)
                std::this_thread::yield();
        }
        return reinterpret_cast<char *>(n);
    }
    // One store both sets the pointer and unlocks the slot. The release order makes the bytes
    // behind the pointer visible to the next thread that takes it.
    void Suelta(char *p) { m_n.store(reinterpret_cast<quintptr>(p), std::memory_order_release); }

private:
    // This bit is free in real pointers: arrays from new char[] have even addresses, and
    // alignas(8) gives s_cLibre one too.
    static constexpr quintptr Tomado = 1;
    std::atomic<quintptr> m_n {0};
};

struct VCCacheRegistrosTabla::Pagina
{
    int nCuenta = 0;                                     // cached records; guarded by m_mutex
    Hueco aHuecos[nPorPagina];
};

struct VCCacheRegistrosTabla::Hoja
{
    std::atomic<Pagina *> aPaginas[nPaginasPorHoja] = {};
};

VCCacheRegistrosTabla::VCCacheRegistrosTabla(VCMapObjeto const *pTabla)
    : m_pTabla(pTabla)
    , m_nLongitud(int(GetLongitudRegistro(pTabla)))
    , m_pHojas(new std::atomic<Hoja *>[nHojas] {})
{
    constexpr int nPorEntrada = 36;
    // With a record length of 200 and one unique key of 10 bytes, the estimate is 200 + 36 + 10 +
    // 36 = 282 bytes per record.
    m_nBytesPorRegistro = m_nLongitud + nPorEntrada;
    for (int i = 0; i < NumeroIndices(pTabla); i++) {
        VCMapObjeto const *pIndice = GetIndice(pTabla, i);
        if (GetTipoIndice(pIndice) != EMITipoIndice::ClaveUnica)
            continue;
        m_indices.push_back({i, pIndice->GetIdentificador(), GetLongitudClaveIndice(pIndice), {}});
        m_nBytesPorRegistro += m_indices.back().nKeylen + nPorEntrada;
    }
}

VCCacheRegistrosTabla::~VCCacheRegistrosTabla()
{
    // Slots don't free their bytes when a page is deleted, so the records must go first.
    RemoveAll();
    for (int i = 0; i < nHojas; i++) {
        Hoja *pHoja = m_pHojas[size_t(i)];
        for (int j = 0; pHoja && j < nPaginasPorHoja; j++)
            delete pHoja->aPaginas[j].load();
        delete pHoja;
    }
}

// --- Slots -------------------------------------------------------------------------------------------------------------

VCCacheRegistrosTabla::Pagina *VCCacheRegistrosTabla::GetPagina(unsigned int nDir) const
{
    // Record 5000000 is in page 4882, slot 832; that page is number 786 of sheet 2.
    const unsigned int nPagina = nDir / nPorPagina;
    Hoja const *pHoja = m_pHojas[nPagina / nPaginasPorHoja].load(std::memory_order_acquire);
    return pHoja ? pHoja->aPaginas[nPagina % nPaginasPorHoja].load(std::memory_order_acquire) : nullptr;
}

// Call it under m_mutex, or two threads could create the same page and one would be lost with its
// records.
VCCacheRegistrosTabla::Pagina &VCCacheRegistrosTabla::CreaPagina(unsigned int nDir)
{
    if (Pagina *pPagina = GetPagina(nDir))
        return *pPagina;
    const unsigned int nPagina = nDir / nPorPagina;
    std::atomic<Hoja *> &hoja = m_pHojas[nPagina / nPaginasPorHoja];
    if (!hoja)
        hoja.store(new Hoja, std::memory_order_release);
    auto *pPagina = new Pagina;
    // Readers look pages up without m_mutex. The release order, paired with the acquire in
    // GetPagina(), shows them the page only after its slots are initialised.
    hoja.load()->aPaginas[nPagina % nPaginasPorHoja].store(pPagina, std::memory_order_release);
    return *pPagina;
}

void VCCacheRegistrosTabla::Pon(unsigned int nDir, char *pHueco)
{
    Pagina &pagina = CreaPagina(nDir);
    Hueco &hueco = pagina.aHuecos[nDir % nPorPagina];
    // Waits until a reader has finished copying the old record. After that no reader can get at
    // the old bytes, so they can be deleted below without holding the slot.
    char *pAntes = hueco.Toma();
    hueco.Suelta(pHueco);
    // Only real records count, not missing marks: replacing a mark by a record gives 1 - 0 = 1,
    // replacing a record by another gives 0.
    const int nMas = (pHueco && pHueco != &s_cLibre) - (pAntes && pAntes != &s_cLibre);
    pagina.nCuenta += nMas;
    m_nCuenta += nMas;
    if (pAntes != &s_cLibre)
        delete[] pAntes;
}

// Removes the record's keys from the hashes before its bytes, because the keys are read from those
// bytes. Call it under m_mutex. Numbers still queued in m_sinIndexar can stay, since Indexa()
// skips empty slots.
bool VCCacheRegistrosTabla::Quita(unsigned int nDir)
{
    Pagina const *pPagina = GetPagina(nDir);
    char const *pHueco = pPagina ? pPagina->aHuecos[nDir % nPorPagina].Get() : nullptr;
    if (!pHueco)
        return false;
    const bool bRegistro = pHueco != &s_cLibre;
    char const *p = pHueco + m_nLongitud;
    for (IndiceUnico &indice : m_indices) {
        if (!bRegistro)
            break;
        if (*p++) {                                      // another record may have the key by now
            const auto it = indice.numeros.find(QByteArray::fromRawData(p, indice.nKeylen));
            if (it != indice.numeros.end() && it.value() == nDir)
                indice.numeros.erase(it);
        }
        p += indice.nKeylen;
    }
    Pon(nDir, nullptr);
    return true;
}

// --- Running requests --------------------------------------------------------------------------------------------------

VCCacheRegistrosTabla::Lectura::Lectura(VCCacheRegistrosTabla *pCache)
    : m_pCache(pCache)
{
    if (!pCache)
        return;
    QMutexLocker cierre(&pCache->m_mutex);
    pCache->m_nLecturas++;
    // If the sequence is 7 now, a later removal is noted as 8, and 8 > 7 rejects this request's
    // reply. A request that starts after the removal begins at 8 and is accepted.
    m_nDesde = pCache->m_nSecuencia;
}

VCCacheRegistrosTabla::Lectura::~Lectura()
{
    if (!m_pCache)
        return;
    QMutexLocker cierre(&m_pCache->m_mutex);
    // Notes only matter to requests that were already running when they were made, so the last one
    // to end clears them. The sequence itself goes on.
    if (--m_pCache->m_nLecturas == 0)
        m_pCache->m_bajas.clear();
}

void VCCacheRegistrosTabla::Lectura::Archiva(VCRegistro &registro)
{
    if (!m_pCache || registro.m_nDir == 0)
        return;
    QMutexLocker cierre(&m_pCache->m_mutex);
    if (!m_pCache->HaCaido(registro.m_nDir, m_nDesde))
        m_pCache->AddRegistro(registro);
}

void VCCacheRegistrosTabla::Lectura::ArchivaEscrita(VCRegistro &registro)
{
    if (!m_pCache || registro.m_nDir == 0)
        return;
    QMutexLocker cierre(&m_pCache->m_mutex);
    // If another change was noted during the request, it isn't known which of the two is newer.
    // Neither is kept, and the record must be read again.
    if (m_pCache->HaCaido(registro.m_nDir, m_nDesde))
        m_pCache->Quita(registro.m_nDir);
    else
        m_pCache->AddRegistro(registro);
    // Noted after the check, or the record would reject itself. The note keeps replies of other
    // running requests from replacing this newer record.
    m_pCache->Anota(registro.m_nDir);
}

void VCCacheRegistrosTabla::Lectura::ArchivaLibre(unsigned int nDir)
{
    if (!m_pCache)
        return;
    QMutexLocker cierre(&m_pCache->m_mutex);
    if (!m_pCache->HaCaido(nDir, m_nDesde))
        m_pCache->AddRegistroLibre(nDir);
}

void VCCacheRegistrosTabla::Anota(unsigned int nDir)
{
    if (m_nLecturas > 0)
        m_bajas.insert(nDir, ++m_nSecuencia);
}

// --- Records -----------------------------------------------------------------------------------------------------------

void VCCacheRegistrosTabla::AddRegistro(VCRegistro &registro)
{
    int nBytes = m_nLongitud;
    for (IndiceUnico const &indice : m_indices)
        nBytes += 1 + indice.nKeylen;
    std::unique_ptr<char[]> pHueco(new char[size_t(nBytes)]);
    const int nBuffer = qMin(m_nLongitud, registro.GetBuffer().size());
    memcpy(pHueco.get(), registro.GetBuffer().constData(), size_t(nBuffer));
    // Zeroes the end of a short record and also the flag before each key, which marks the key as
    // not computed.
    memset(pHueco.get() + nBuffer, 0, size_t(nBytes - nBuffer));

    QMutexLocker cierre(&m_mutex);
    // Pon() alone would replace the bytes but leave the old record's keys in the hashes.
    Quita(registro.m_nDir);
    Pon(registro.m_nDir, pHueco.release());
    if (m_indices.empty())
        return;
    m_sinIndexar.push_back(registro.m_nDir);
    // With 1000 cached records, the queue is worked off when it exceeds 3024 entries. This bounds
    // it even if no one ever searches by key.
    if (m_sinIndexar.size() > size_t(m_nCuenta) * 2 + 1024)          // a record is added again each time it is cached
        Indexa();
}

// Computes the queued records' keys and enters them in the hashes. It writes them without taking
// the slot: readers without m_mutex copy only the first m_nLongitud bytes, and the keys lie behind
// those.
void VCCacheRegistrosTabla::Indexa() const
{
    if (m_sinIndexar.empty())
        return;
    VCRegistro registro(m_pTabla);
    for (quint32 nDir : m_sinIndexar) {
        Pagina const *pPagina = GetPagina(nDir);
        char *pHueco = pPagina ? pPagina->aHuecos[nDir % nPorPagina].Get() : nullptr;
        if (!pHueco || pHueco == &s_cLibre)
            continue;                                    // the record was removed meanwhile
        registro.CargaBytes(nDir, pHueco, m_nLongitud);
        char *p = pHueco + m_nLongitud;
        for (IndiceUnico const &indice : m_indices) {
            // A number can be queued more than once; the flag skips keys that are done. A record
            // without a key in this index keeps its 0 and isn't entered.
            if (*p == 0 && registro.CalcularClaves(indice.nIndice) > 0) {
                *p = 1;
                memcpy(p + 1, registro.GetKeydirArray(indice.nIndice)->GetEntrada(0).constData(), size_t(indice.nKeylen));
                indice.numeros.insert(QByteArray(p + 1, indice.nKeylen), nDir);
            }
            p += 1 + indice.nKeylen;
        }
    }
    m_sinIndexar.clear();
}

bool VCCacheRegistrosTabla::RemoveRegistro(unsigned int nDir)
{
    QMutexLocker cierre(&m_mutex);
    // Noted even if the record isn't cached, because a running request may be about to bring its
    // old contents.
    Anota(nDir);
    return Quita(nDir);
}

void VCCacheRegistrosTabla::RecogeCacheados(unsigned int nDesde, int nCuantos, std::vector<quint32> &numeros) const
{
    for (unsigned int nHoja = nDesde / nPorPagina / nPaginasPorHoja; nHoja < nHojas; nHoja++) {
        Hoja const *pHoja = m_pHojas[nHoja];
        for (unsigned int j = 0; pHoja && j < nPaginasPorHoja; j++) {
            const unsigned int nPrimero = (nHoja * nPaginasPorHoja + j) * nPorPagina;
            Pagina const *pPagina = pHoja->aPaginas[j];
            // The page's last number is compared, not the next page's first: for the last page
            // that would be 2^32, which wraps to 0.
            if (!pPagina || pPagina->nCuenta == 0 || nPrimero + (nPorPagina - 1) < nDesde)
                continue;
            for (unsigned int i = 0; i < nPorPagina; i++) {
                char const *pHueco = pPagina->aHuecos[i].Get();
                if (nPrimero + i < nDesde || !pHueco || pHueco == &s_cLibre)
                    continue;
                if (int(numeros.size()) == nCuantos)
                    return;
                numeros.push_back(nPrimero + i);
            }
        }
    }
}

// Works like the hand of a clock. With 10, 20 and 40 cached and m_nBarrido at 30, removing 2 takes
// 40, then 10, and the next call starts at 10. Missing marks aren't collected, so they only go
// when everything is removed.
void VCCacheRegistrosTabla::RemoveAlgunosRegistros(int nCuantos)
{
    QMutexLocker cierre(&m_mutex);
    if (m_nCuenta <= nCuantos) {
        RemoveAllRegistros();
        return;
    }
    std::vector<quint32> numeros;
    if (nCuantos > 0)
        RecogeCacheados(m_nBarrido, nCuantos, numeros);
    if (int(numeros.size()) < nCuantos)
        // Continues at the beginning. More records are cached than are needed, so none is collected twice.
        RecogeCacheados(0, nCuantos, numeros);
    for (quint32 nDir : numeros) {
        m_nBarrido = nDir;
        Quita(nDir);
    }
}

void VCCacheRegistrosTabla::RemoveAllRegistros()
{
    QMutexLocker cierre(&m_mutex);
    for (int i = 0; i < nHojas; i++) {
        Hoja *pHoja = m_pHojas[size_t(i)];
        for (int j = 0; pHoja && j < nPaginasPorHoja; j++) {
            Pagina *pPagina = pHoja->aPaginas[j];
            if (!pPagina)
                continue;
            for (Hueco &hueco : pPagina->aHuecos) {
                // Readers hold only the slot, so it must be taken before its bytes are deleted.
                // The pages themselves stay, because a reader may already have a pointer to one.
                char *pHueco = hueco.Toma();
                hueco.Suelta(nullptr);
                if (pHueco != &s_cLibre)
                    delete[] pHueco;
            }
            pPagina->nCuenta = 0;
        }
    }
    m_nCuenta = 0;
    for (IndiceUnico &indice : m_indices)
        indice.numeros.clear();
    m_sinIndexar.clear();
}

void VCCacheRegistrosTabla::RemoveAll()
{
    RemoveAllRegistros();
    RemoveAllCampoObjetos();
}

bool VCCacheRegistrosTabla::GetRegistro(unsigned int nDir, VCRegistro &registro) const
{
    if (Pagina *pPagina = GetPagina(nDir)) {
        Hueco &hueco = pPagina->aHuecos[nDir % nPorPagina];
        char *pHueco = hueco.Toma();
        const bool bHay = pHueco && pHueco != &s_cLibre;
        // Copied while the slot is held; otherwise Pon() could delete the bytes halfway.
        if (bHay)
            registro.CargaBytes(nDir, pHueco, m_nLongitud);
        hueco.Suelta(pHueco);
        if (bHay)
            return true;
    }
    registro.Init(true);
    return false;
}

unsigned int VCCacheRegistrosTabla::GetDir(VCIdentificadorPrimario const &idIndice, QByteArray const &clave) const
{
    QMutexLocker cierre(&m_mutex);
    for (IndiceUnico const &indice : m_indices) {
        if (indice.id != idIndice)
            continue;
        // Without this, records cached since the last search would not be found.
        Indexa();
        return indice.numeros.value(clave);
    }
    return 0;
}

bool VCCacheRegistrosTabla::GetRegistro(VCIdentificadorPrimario const &idIndice, QByteArray const &clave, VCRegistro &registro) const
{
    // Held across both steps so that the record found can't be removed in between, which would
    // make the second step empty registro.
    QMutexLocker cierre(&m_mutex);
    const unsigned int nDir = GetDir(idIndice, clave);
    return nDir && GetRegistro(nDir, registro);
}

void VCCacheRegistrosTabla::AddRegistroLibre(unsigned int nDir)
{
    QMutexLocker cierre(&m_mutex);
    // Removes the keys of a record that was cached under this number; Pon() doesn't touch the
    // hashes.
    Quita(nDir);
    Pon(nDir, &s_cLibre);
}

bool VCCacheRegistrosTabla::EsRegistroLibre(unsigned int nDir) const
{
    Pagina const *pPagina = GetPagina(nDir);
    return pPagina && pPagina->aHuecos[nDir % nPorPagina].Get() == &s_cLibre;
}

unsigned int VCCacheRegistrosTabla::BuscaNoLeidos(VCTabladir const &lista, unsigned int nDesde, unsigned int nHasta, unsigned int nMaximo, VCTabladir &pedidos) const
{
    QMutexLocker cierre(&m_mutex);
    unsigned int n = nDesde;
    // Numbers that pedidos already holds count towards nMaximo. With nDesde 10, nMaximo 2, an
    // empty pedidos and only 11 and 13 unread, it returns 14, where the next call can go on.
    for (nHasta = qMin(nHasta, lista.GetCuenta()); n < nHasta && pedidos.GetCuenta() < nMaximo; n++) {
        const unsigned int nDir = lista.GetDir(n);
        Pagina const *pPagina = GetPagina(nDir);
        if (!pPagina || !pPagina->aHuecos[nDir % nPorPagina].Get())
            pedidos.Add(nDir);
    }
    return n;
}

// --- Contents of object fields -----------------------------------------------------------------------------------------

static int GetBytes(VCCampoObjeto const &campo)
{
    // Used both when adding and when removing, so m_nBytesCampos returns to 0. This requires that
    // a stored field's contents don't change.
    return campo.GetContenido().size() + 17;             // plus its reference and its entry in the map
}

void VCCacheRegistrosTabla::AddCampoObjeto(QString const &szReferencia, VCCampoObjeto const &campo)
{
    constexpr int nMaximo = 32 << 20;
    if (campo.GetContenido().size() <= nMaximo)
        InsertNewCampoObjeto(szReferencia, new VCCampoObjeto(campo));
}

void VCCacheRegistrosTabla::InsertNewCampoObjeto(QString const &szReferencia, VCCampoObjeto *pCampo)
{
    QMutexLocker cierre(&m_mutex);
    // The map would only overwrite the pointer: the old field would never be deleted and its bytes
    // would still be counted.
    RemoveCampoObjeto(szReferencia);
    m_campos.insert(szReferencia, pCampo);
    m_nBytesCampos += GetBytes(*pCampo);
}

bool VCCacheRegistrosTabla::RemoveCampoObjeto(QString const &szReferencia)
{
    QMutexLocker cierre(&m_mutex);
    const std::unique_ptr<VCCampoObjeto> pCampo(m_campos.take(szReferencia));
    if (pCampo)
        m_nBytesCampos -= GetBytes(*pCampo);
    return pCampo != nullptr;
}

void VCCacheRegistrosTabla::RemoveAlgunCampoObjeto()
{
    QMutexLocker cierre(&m_mutex);
    if (m_campos.isEmpty())
        return;
    QStringList referencias;
    // About one in a hundred, but at least one: 250 fields give 3.
    const int nCuantas = m_campos.size() / 100 + 1;
    for (auto it = m_campos.lowerBound(m_szBarridoCampos); it != m_campos.end() && referencias.size() < nCuantas; ++it)
        referencias.append(it.key());
    // Needs no check for the end: nCuantas is never more than the size of the map, so enough keys
    // lie before the place where the first loop started, and none is taken twice.
    for (auto it = m_campos.begin(); referencias.size() < nCuantas; ++it)
        referencias.append(it.key());
    // The keys were copied first, because removing a field while walking the map would invalidate
    // the iterator.
    for (QString const &szReferencia : qAsConst(referencias))
        RemoveCampoObjeto(szReferencia);
    m_szBarridoCampos = referencias.last();
}

void VCCacheRegistrosTabla::RemoveAllCampoObjetos()
{
    QMutexLocker cierre(&m_mutex);
    qDeleteAll(m_campos);
    m_campos.clear();
    m_nBytesCampos = 0;
}

int VCCacheRegistrosTabla::GetCuentaCamposObjeto() const
{
    QMutexLocker cierre(&m_mutex);
    return m_campos.size();
}

bool VCCacheRegistrosTabla::HayCampoObjeto(QString const &szReferencia) const
{
    QMutexLocker cierre(&m_mutex);
    return m_campos.contains(szReferencia);
}

bool VCCacheRegistrosTabla::GetContenido(QString const &szReferencia, VCBuffer &contenido) const
{
    QMutexLocker cierre(&m_mutex);
    VCCampoObjeto const *pCampo = m_campos.value(szReferencia);
    // Assigned under the lock, as another thread may delete the field right after it. If the field
    // is absent, contenido stays as it was.
    if (pCampo)
        contenido = pCampo->GetContenido();
    return pCampo != nullptr;
}

qint64 VCCacheRegistrosTabla::GetSizeMemoriaAreaObjetos() const
{
    QMutexLocker cierre(&m_mutex);
    return m_nBytesCampos;
}
