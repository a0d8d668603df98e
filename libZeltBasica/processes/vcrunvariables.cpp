/*
 * Holds the values of a map object's variables while it runs: single values in m_mapDatos, arrays
 * as lists in m_mapArrays. The constructor creates them from the declarations, and later calls
 * find them by identifier. SetDato(), PonValor() and the functions that insert or delete elements
 * note the identifier with Marca(), and SaveVariablesModificadas() writes out just the noted
 * variables. GuardaValores() takes a snapshot of values and marks for a later return. m_lugares is
 * a second index over the single values, which lets BuscaDato() and PonValor() skip the map.
 */
#include "vcrunvariables.h"
#include "catalogue/data/variable.h"
#include "flujo.h"
#include "formula/vcvalorformula.h"
#include "model/vcmapobjeto.h"
#include <algorithm>

namespace {

int TipoDatoVariable(VCMapObjeto const *pVariable)
{
    switch (GetTipoVariable(pVariable)) {
    case EMITipoVariable::Alfabetico: return VCDato::eTexto;
    case EMITipoVariable::Fecha: return VCDato::eFecha;
    case EMITipoVariable::Hora: return VCDato::eHora;
    case EMITipoVariable::Tiempo: return VCDato::eTiempo;
    default: return VCDato::eNumero;
    }
}

// The numbers 0, 1 and 2 are part of the saved image, so changing them would make existing images
// unreadable.
enum EMarca : qint8 { eFin, eVariable, eArray };

quint32 SiguienteSerie()
{
    static std::atomic<quint32> nUltima {0};
    const quint32 nSerie = ++nUltima;
    // Skips 0 when the counter wraps around, because an nPista that still holds 0 must not match a
    // store.
    return nSerie ? nSerie : ++nUltima;
}

}

VCRunVariables::VCRunVariables(VCContenedorMapObjetos const *pContenedor)
    : m_pContenedor(pContenedor)
    , m_nSerie(SiguienteSerie())
{
    VCMapObjeto const *pObjeto = dynamic_cast<VCMapObjeto const *>(pContenedor);
    if (pObjeto && pObjeto->GetObjetoPadre())
        m_pContenedor = pObjeto->GetObjetoPrincipal();
    if (VCContenedorMapObjetos::Subcaja const *pVariables = m_pContenedor ? m_pContenedor->GetSubcaja(EMITipoMapObjeto::Variable) : nullptr) {
        // Called for its side effect, which is to create the value. The functions that take an
        // identifier create no single values, so a variable left out here would read as null and
        // ignore SetDato().
        for (VCMapObjeto *pVariable : *pVariables)
            GetDato(pVariable);
    }
}

VCRunVariables::~VCRunVariables()
{
    // m_lugares points to these same values, so it has nothing of its own to delete.
    qDeleteAll(m_mapDatos);
    for (QList<VCDato *> *pArray : qAsConst(m_mapArrays)) {
        qDeleteAll(*pArray);
        delete pArray;
    }
}

void VCRunVariables::Marca(VCIdentificadorPrimario const &id)
{
    m_bModificadas = true;
    m_mapModificadas.insert(id, true);
}

VCDato *VCRunVariables::GetDato(VCMapObjeto *pVariable)
{
    VCIdentificadorPrimario const &id = pVariable->GetIdentificador();
    if (GetArrayVariable(pVariable)) {
        QList<VCDato *> *&pArray = m_mapArrays[id];
        if (!pArray) {
            // pArray is a reference into the map, so the list is already there when Alarga() looks
            // it up by id. If the declared size is 0 or above the limit of Alarga(), the list
            // stays empty and value(0) returns null.
            pArray = new QList<VCDato *>;
            Alarga(id, GetDimensionesVariable(pVariable));
        }
        return pArray->value(0);
    }
    VCDato *&pDato = m_mapDatos[id];
    if (!pDato) {
        pDato = NewDato(pVariable);
        // Entries must keep their position, because callers' nPista values hold it as an index.
        m_lugares.push_back({id, pDato, false});
    }
    return pDato;
}

VCDato *VCRunVariables::GetDato(VCMapObjeto *pVariable, int n)
{
    if (!GetArrayVariable(pVariable) || n < 0)
        return nullptr;
    GetDato(pVariable);
    // The sum is made in 64 bits: n = 2147483647 gives 2147483648, which Alarga() can reject,
    // where an int would overflow.
    QList<VCDato *> *pArray = Alarga(pVariable->GetIdentificador(), n + 1LL);
    return pArray ? pArray->at(n) : nullptr;
}

VCDato *VCRunVariables::NewDato(VCMapObjeto *pVariable)
{
    return new VCDato(DatoVacio(pVariable));
}

VCDato VCRunVariables::DatoVacio(VCMapObjeto const *pVariable)
{
    VCDato dato;
    dato.ResetTo(TipoDatoVariable(pVariable));
    return dato;
}

int VCRunVariables::GetTipoDato(VCIdentificadorPrimario const &id) const
{
    VCMapObjeto const *pVariable = m_pContenedor ? m_pContenedor->GetObjeto(EMITipoMapObjeto::Variable, id) : nullptr;
    return pVariable ? TipoDatoVariable(pVariable) : int(VCDato::eNumero);
}

// Enlarges the array to nElementos with empty elements. Null: there is no such array, or it would become too large.
QList<VCDato *> *VCRunVariables::Alarga(VCIdentificadorPrimario const &id, qint64 nElementos)
{
    constexpr qint64 nMaximo = 10000000;
    QList<VCDato *> *pArray = m_mapArrays.value(id);
    // nElementos is a minimum, so a longer array is returned as it is and never shortened. When
    // the array has to grow, index 9999999 is the highest that can be reached, as it needs
    // 10000000 elements.
    if (!pArray || pArray->size() >= nElementos)
        return pArray;
    if (nElementos > nMaximo)
        return nullptr;
    const int nTipo = GetTipoDato(id);
    while (pArray->size() < nElementos) {
        pArray->append(new VCDato);
        pArray->last()->ResetTo(nTipo);
    }
    return pArray;
}

VCDato *VCRunVariables::NuevoElemento(VCIdentificadorPrimario const &id, VCDato const &dato) const
{
    // The element takes the variable's type first and the value afterwards, as in the elements
    // that Alarga() creates and SetDato() fills.
    VCDato *pDato = new VCDato;
    pDato->ResetTo(GetTipoDato(id));
    pDato->SetValorOnly(dato);
    return pDato;
}

VCDato *VCRunVariables::GetDato(VCIdentificadorPrimario const &id) const
{
    const QMutexLocker cierre(&m_mutex);
    return m_mapDatos.value(id);
}

VCDato *VCRunVariables::GetDato(VCIdentificadorPrimario const &id, int n)
{
    const QMutexLocker cierre(&m_mutex);
    QList<VCDato *> *pArray = n < 0 ? nullptr : Alarga(id, n + 1LL);
    return pArray ? pArray->at(n) : nullptr;
}

std::optional<VCDato> VCRunVariables::CopiaDato(VCIdentificadorPrimario const &id) const
{
    // The lock covers both the search and the copy. GetDato() locks again on the same thread,
    // which works only because the mutex is recursive.
    const QMutexLocker cierre(&m_mutex);
    VCDato const *pDato = GetDato(id);
    return pDato ? std::optional<VCDato>(*pDato) : std::nullopt;
}

std::optional<VCDato> VCRunVariables::CopiaDato(VCIdentificadorPrimario const &id, int n)
{
    const QMutexLocker cierre(&m_mutex);
    VCDato const *pDato = GetDato(id, n);
    return pDato ? std::optional<VCDato>(*pDato) : std::nullopt;
}

VCRunVariables::Lugar const *VCRunVariables::LocalizaLugar(VCIdentificadorPrimario const &id, std::atomic<quint64> &nPista) const
{
    for (size_t i = 0; i < m_lugares.size(); i++) {
        if (m_lugares[i].id == id) {
            // Packs the serial number into the upper 32 bits and the index into the lower 32:
            // store 3, index 5 gives 3 * 4294967296 + 5. Both travel in one atomic value, so
            // relaxed order is enough. BuscaLugar() then compares the serial number but not the
            // identifier, so an nPista must be used for one identifier only.
            nPista.store(quint64(m_nSerie) << 32 | i, std::memory_order_relaxed);
            return &m_lugares[i];
        }
    }
    return nullptr;
}

VCDato const *VCRunVariables::LeeElemento(VCIdentificadorPrimario const &id, int n) const
{
    const QMutexLocker cierre(&m_mutex);
    QList<VCDato *> const *pArray = m_mapArrays.value(id);
    // QList::value() returns null for an index outside the list, negative ones included.
    return pArray ? pArray->value(n) : nullptr;
}

bool VCRunVariables::EsArray(VCIdentificadorPrimario const &id) const
{
    const QMutexLocker cierre(&m_mutex);
    return m_mapArrays.contains(id);
}

void VCRunVariables::SetDato(VCIdentificadorPrimario const &id, VCDato const &dato)
{
    const QMutexLocker cierre(&m_mutex);
    // An unknown identifier, or that of an array, is ignored without a report to the caller.
    if (VCDato *pDato = m_mapDatos.value(id)) {
        pDato->SetValorOnly(dato);
        Marca(id);
    }
}

bool VCRunVariables::SetDato(VCIdentificadorPrimario const &id, int n, VCDato const &dato)
{
    const QMutexLocker cierre(&m_mutex);
    QList<VCDato *> *pArray = n < 0 ? nullptr : Alarga(id, n + 1LL);
    if (!pArray)
        return false;
    pArray->at(n)->SetValorOnly(dato);
    Marca(id);
    return true;
}

void VCRunVariables::IncrementaDato(VCIdentificadorPrimario const &id)
{
    if (VCDato const *pDato = GetDato(id)) {
        VCDato dato(*pDato);
        if (dato.GetTipo() == VCDato::eTiempo)
            dato.SetTiempo(dato.GetTiempo().addSecs(1));         // ++dato would add a day
        else
            ++dato;
        // Writes the changed copy back through SetDato(), so that the variable is also marked as
        // modified.
        SetDato(id, dato);
    }
}

bool VCRunVariables::IncrementaDato(VCIdentificadorPrimario const &id, int n)
{
    // This GetDato() enlarges the array, so incrementing a missing element first creates it empty.
    // Null remains for an unknown array, a negative n or a size above the limit.
    VCDato const *pDato = GetDato(id, n);
    if (!pDato)
        return false;
    VCDato dato(*pDato);
    if (dato.GetTipo() == VCDato::eTiempo)
        dato.SetTiempo(dato.GetTiempo().addSecs(1));
    else
        ++dato;
    return SetDato(id, n, dato);
}

int VCRunVariables::GetSizeArray(VCIdentificadorPrimario const &id) const
{
    const QMutexLocker cierre(&m_mutex);
    QList<VCDato *> const *pArray = m_mapArrays.value(id);
    return pArray ? pArray->size() : 0;
}

bool VCRunVariables::OrdenarArray(VCIdentificadorPrimario const &id, EMIOrdenInstruccion eOrden)
{
    const QMutexLocker cierre(&m_mutex);
    QList<VCDato *> *pArray = m_mapArrays.value(id);
    if (!pArray)
        return false;
    // Moves NaN values to the end, because std::sort() can't order them.
    const auto nan = [](VCDato *p) { return p->GetTipo() == VCDato::eNumero && p->GetValor() != p->GetValor(); };
    // The NaN values end up last in both directions: 3, NaN, 1 becomes 1, 3, NaN or 3, 1, NaN.
    const auto pFin = std::stable_partition(pArray->begin(), pArray->end(), [&nan](VCDato *p) { return !nan(p); });
    // Only the pointers change places, so a pointer to an element keeps its value but not its
    // index. A nonzero eOrden sorts in descending order.
    std::sort(pArray->begin(), pFin, [eOrden](VCDato *p1, VCDato *p2) { return int(eOrden) ? *p1 > *p2 : *p1 < *p2; });
    return true;
}

bool VCRunVariables::AppendDatoArray(VCIdentificadorPrimario const &id, VCDato const &dato)
{
    // Held across both calls, so that no other thread can change the size between reading it and
    // inserting there.
    const QMutexLocker cierre(&m_mutex);
    return InsertDatoArray(id, GetSizeArray(id), dato);
}

bool VCRunVariables::InsertDatoArray(VCIdentificadorPrimario const &id, int n, VCDato const &dato)
{
    const QMutexLocker cierre(&m_mutex);
    // Asks for n elements, not n + 1, because insert() adds the last one. With 2 elements and n =
    // 5, three empty ones are added and the new value becomes the sixth.
    QList<VCDato *> *pArray = n < 0 ? nullptr : Alarga(id, n);
    if (!pArray)
        return false;
    pArray->insert(n, NuevoElemento(id, dato));
    Marca(id);
    return true;
}

bool VCRunVariables::DeleteDatoArray(VCIdentificadorPrimario const &id, int n)
{
    const QMutexLocker cierre(&m_mutex);
    QList<VCDato *> *pArray = m_mapArrays.value(id);
    if (!pArray || n < 0 || n >= pArray->size())
        return false;
    delete pArray->takeAt(n);
    Marca(id);
    return true;
}

bool VCRunVariables::DeleteAllArray(VCIdentificadorPrimario const &id)
{
    const QMutexLocker cierre(&m_mutex);
    QList<VCDato *> *pArray = m_mapArrays.value(id);
    if (!pArray)
        return false;
    // An array that is already empty counts as success but isn't marked, because nothing changes.
    if (!pArray->isEmpty()) {
        qDeleteAll(*pArray);
        pArray->clear();
        Marca(id);
    }
    return true;
}

std::function<void()> VCRunVariables::GuardaValores()
{
    using Valores = std::vector<VCValorFormula>;
    const QMutexLocker cierre(&m_mutex);
    // Keeps the addresses of the values and lists next to copies of their contents. This relies on
    // both staying in place while the store exists.
    std::vector<std::pair<VCDato *, VCValorFormula>> datos;
    for (VCDato *pDato : qAsConst(m_mapDatos))
        datos.emplace_back(pDato, VCValorFormula(*pDato));
    std::vector<std::pair<QList<VCDato *> *, Valores>> arrays;
    for (QList<VCDato *> *pArray : qAsConst(m_mapArrays)) {
        Valores valores;
        valores.reserve(size_t(pArray->size()));
        for (VCDato const *pDato : qAsConst(*pArray))
            valores.emplace_back(*pDato);
        arrays.emplace_back(pArray, std::move(valores));
    }
    return [this, datos, arrays, modificadas = m_mapModificadas, bModificadas = m_bModificadas] {
        const QMutexLocker cierreRepone(&m_mutex);
        for (auto const &dato : datos)
            *dato.first = dato.second.GetDato();
        for (auto const &array : arrays) {
            // The elements are created anew, so pointers to array elements obtained before the
            // restore are no longer valid.
            qDeleteAll(*array.first);
            array.first->clear();
            for (VCValorFormula const &valor : array.second)
                array.first->append(new VCDato(valor.GetDato()));
        }
        m_mapModificadas = modificadas;
        m_bModificadas = bModificadas;
        // The marks were just replaced, so these flags may be out of date. If a variable was first
        // set after the snapshot, its flag would still be true, PonValor() would skip Marca() and
        // the next save would omit the variable.
        for (Lugar &lugar : m_lugares)
            lugar.bMarcado = false;
    };
}

void VCRunVariables::CopiaValores(VCRunVariables const &otras)
{
    for (auto it = otras.m_mapDatos.cbegin(); it != otras.m_mapDatos.cend(); ++it)
        SetDato(it.key(), *it.value());
    // Arrays that this store lacks are passed over, because DeleteAllArray() and AppendDatoArray()
    // return false for them.
    for (auto it = otras.m_mapArrays.cbegin(); it != otras.m_mapArrays.cend(); ++it) {
        DeleteAllArray(it.key());
        for (VCDato const *pDato : *it.value())
            AppendDatoArray(it.key(), *pDato);
    }
}

void VCRunVariables::PonValor(VCIdentificadorPrimario const &id, std::atomic<quint64> &nPista, VCValorFormula const &valor)
{
    Lugar const *pLugar = BuscaLugar(id, nPista);
    if (!pLugar)
        return;
    // Numbers take a short path that avoids the conversion through GetDato().
    if (pLugar->pDato->GetTipo() == VCDato::eNumero && valor.GetTipo() == VCDato::eNumero)
        pLugar->pDato->SetValor(valor.N());
    else
        pLugar->pDato->SetValorOnly(valor.GetDato());
    // Saves the map insertion on repeated writes: a loop that assigns 1000 times calls Marca()
    // once.
    if (!pLugar->bMarcado) {
        pLugar->bMarcado = true;
        Marca(id);
    }
}

// Format: 1, identifier and value of a variable, or 2, identifier, number of elements and
// elements of an array; 0 at the end.
void VCRunVariables::SaveVariablesModificadas(QByteArray &imagen)
{
    imagen.clear();
    VCFlujo flujo(&imagen, QIODevice::WriteOnly);
    for (auto it = m_mapModificadas.cbegin(); it != m_mapModificadas.cend(); ++it) {
        if (!it.value())
            continue;
        // Arrays are looked up first, since GetDato() returns null for them. An empty array is
        // still written, with 0 elements, so that loading empties it too.
        if (QList<VCDato *> const *pArray = m_mapArrays.value(it.key())) {
            flujo << qint8(eArray) << it.key() << qint32(pArray->size());
            for (VCDato const *pDato : *pArray)
                flujo << *pDato;
        } else if (VCDato const *pDato = GetDato(it.key())) {
            flujo << qint8(eVariable) << it.key() << *pDato;
        }
    }
    flujo << qint8(eFin);
}

bool VCRunVariables::LoadVariablesModificadas(QByteArray const &imagen)
{
    struct Entrada
    {
        VCIdentificadorPrimario id;
        bool bArray;
        QList<VCDato> datos;
    };
    // Everything is read into this list before a variable is touched, so an image that breaks off
    // halfway leaves the store as it was.
    QList<Entrada> entradas;
    VCFlujo flujo(imagen);
    qint8 nMarca = eFin;
    for (flujo >> nMarca; flujo.status() == QDataStream::Ok && (nMarca == eVariable || nMarca == eArray); flujo >> nMarca) {
        Entrada entrada {VCIdentificadorPrimario(), nMarca == eArray, {}};
        qint32 nCuantos = 1;
        flujo >> entrada.id;
        if (entrada.bArray)
            flujo >> nCuantos;
        // A negative count is read as 0 elements. A single variable keeps nCuantos = 1, which
        // first() relies on below.
        LeeContados(flujo, quint32(qMax(0, nCuantos)), [&entrada](QDataStream &f) {
            entrada.datos.append(VCDato());
            f >> entrada.datos.last();
        });
        entradas.append(entrada);
    }
    if (flujo.status() != QDataStream::Ok)
        return false;
    for (Entrada const &entrada : qAsConst(entradas)) {
        if (!entrada.bArray) {
            if (VCDato *pDato = m_mapDatos.value(entrada.id))
                *pDato = entrada.datos.first();
        } else if (QList<VCDato *> *pArray = m_mapArrays.value(entrada.id)) {
            qDeleteAll(*pArray);
            pArray->clear();
            for (VCDato const &dato : entrada.datos)
                pArray->append(new VCDato(dato));
        }
    }
    return true;
}
