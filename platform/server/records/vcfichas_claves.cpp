/*
 * Searches, computes and stores the keys of records in the SQL table claves. For a write,
 * PonClaves compares the old and the new buffer, gets the keys of both from GetClavesGuardadas and
 * GetClaves, and stores only the difference. The column cedida ties the parts together: 0 is a
 * normal key, another number is the open transaction that has removed it. Plain index searches see
 * only the normal keys, while BuscaClaveTomada also sees those removed by other transactions.
 * RehazClaves computes an index again from the stored records.
 */
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vccampoobjeto.h"
#include "records/vckeydirarray.h"
#include "records/vcregistro.h"
#include "vcalmacen.h"
#include "vccambioficha.h"
#include "vcfichas.h"

// --- searching

static QString CondicionClaves(VCClavesGuardadas::EModo eModo)
{
    // The texts must stay in the order of EModo, which is the subscript. The modes from Primera on
    // have no placeholder, so the callers append the key only for the modes before it. Equal keys
    // are ordered by record number: if records 3 and 7 both have the key 10, a search for >= 10
    // finds 3 and one for <= 10 finds 7.
    static const char *const aCondiciones[] = {
        "AND clave = ? ORDER BY clave, ficha LIMIT 1",
        "AND clave > ? ORDER BY clave, ficha LIMIT 1",
        "AND clave < ? ORDER BY clave DESC, ficha DESC LIMIT 1",
        "AND clave >= ? ORDER BY clave, ficha LIMIT 1",
        "AND clave <= ? ORDER BY clave DESC, ficha DESC LIMIT 1",
        "ORDER BY clave, ficha LIMIT 1",
        "ORDER BY clave DESC, ficha DESC LIMIT 1",
    };
    return QLatin1String(aCondiciones[eModo]);
}

namespace {
// Holds no keys itself: each search is a new query, so it sees the state of the database at that
// moment. The store must outlive the object.
class VCIndiceDeTabla : public VCIndiceGuardado
{
public:
    VCIndiceDeTabla(VCAlmacen &almacen, VCMapObjeto const *pIndice, quint32 nIndice)
        : VCIndiceGuardado(pIndice), m_almacen(almacen), m_nIndice(nIndice) {}

    // Returns the record number, or 0 if no key fits; then pHallada keeps its old value.
    unsigned int Busca(EModo eModo, QByteArray const &clave, QByteArray *pHallada) const override
    {
        QVariantList valores {m_nIndice};
        if (eModo < VCClavesGuardadas::Primera)
            valores.append(clave);
        VCConsulta fila(m_almacen, QStringLiteral("SELECT clave, ficha FROM claves WHERE indice = ? AND cedida = 0 ") + CondicionClaves(eModo),
                        valores);
        if (!fila.next())
            return 0;
        if (pHallada)
            *pHallada = fila.value(0).toByteArray();
        return fila.value(1).toUInt();
    }
    // Both limits are included. The key passed to toma points into a temporary array, so toma must
    // copy it if it needs it after the call.
    void Recorre(QByteArray const &baja, QByteArray const &alta, PorClave const &toma) const override
    {
        VCConsulta fila(m_almacen, QStringLiteral("SELECT clave, ficha FROM claves WHERE indice = ? AND clave BETWEEN ? AND ? AND cedida = 0"
                                                  " ORDER BY clave, ficha"), {m_nIndice, baja, alta});
        while (fila.next())
            toma(fila.value(0).toByteArray().constData(), fila.value(1).toUInt());
    }

private:
    VCAlmacen &m_almacen;
    const quint32 m_nIndice;
};

// The unique keys of a table for the checks before a write. The function that searches them can
// include keys that open transactions have removed.
class VCClavesTomadas : public VCClavesGuardadas
{
public:
    using Busca = std::function<quint32(EModo, int, QByteArray const &, QByteArray *)>;
    explicit VCClavesTomadas(Busca busca) : m_busca(std::move(busca)) {}
    unsigned int BusKeyCual(EModo eModo, int nIndice, QByteArray const &clave, QByteArray *pHallada) override
    {
        return m_busca(eModo, nIndice, clave, pHallada);
    }

private:
    const Busca m_busca;
};
}

std::shared_ptr<VCIndiceGuardado const> VCFichas::GetIndice(VCTablaServidor const &tabla, int nIndice)
{
    // nIndice is the position in the table's map object, and tabla.indices has the same order. The
    // SQL rows are found by nNumero instead.
    return std::make_shared<VCIndiceDeTabla>(m_almacen, ::GetIndice(tabla.pTabla, nIndice), tabla.indices.at(nIndice).nNumero);
}

quint32 VCFichas::BuscaClaveTomada(VCTablaServidor const &tabla, int nIndice, VCClavesGuardadas::EModo eModo, QByteArray const &clave,
                                   QByteArray *pHallada, quint32 nPropia, quint32 &nCedente)
{
    QVariantList valores {tabla.indices.at(nIndice).nNumero, nPropia};
    if (eModo < VCClavesGuardadas::Primera)
        valores.append(clave);
    // The plus sign keeps SQLite from using an index on cedida, so that it searches by indice and
    // clave. With nPropia 12, rows with cedida 0 or 15 are found, but not those that transaction
    // 12 has removed itself: it may use these keys again.
    VCConsulta fila(m_almacen, QStringLiteral("SELECT clave, ficha, cedida FROM claves WHERE indice = ? AND +cedida <> ? ")
                                   + CondicionClaves(eModo), valores);
    if (!fila.next())
        return 0;
    // Only set if a key was found, so the caller must give nCedente a start value.
    nCedente = fila.value(2).toUInt();
    if (pHallada)
        *pHallada = fila.value(0).toByteArray();
    return fila.value(1).toUInt();
}

QList<VCMapObjeto *> VCFichas::GetClavesRepetidas(VCTablaPtr const &pTabla, VCRegistro &registro)
{
    // Stands for no transaction, so the keys removed by all open transactions count as taken. 0
    // wouldn't do here: the condition cedida <> 0 would hide the normal keys.
    static constexpr quint32 nNadie = 0xFFFFFFFF;
    VCClavesTomadas claves([&](VCClavesGuardadas::EModo eModo, int nIndice, QByteArray const &clave, QByteArray *pHallada) {
        quint32 nCedente = 0;
        return BuscaClaveTomada(*pTabla, nIndice, eModo, clave, pHallada, nNadie, nCedente);
    });
    QList<VCMapObjeto *> indices;
    VCReglasRegistro(pTabla->pTabla, claves).ExisteEnIndicesClaveUnica(registro, indices);
    return indices;
}

// --- writing

void VCFichas::PonClave(quint32 nIndice, QByteArray const &clave, quint32 nFicha)
{
    // The last value is cedida: the key is stored as a normal one, not reserved for a transaction.
    m_almacen.Haz(QStringLiteral("INSERT OR REPLACE INTO claves VALUES (?, ?, ?, 0)"), {nIndice, clave, nFicha});
}

void VCFichas::QuitaClave(quint32 nIndice, QByteArray const &clave, quint32 nFicha, quint32 nCede)
{
    // A reserved key keeps its row. Busca no longer finds it, but BuscaClaveTomada still does for
    // other transactions.
    if (nCede != 0)
        m_almacen.Haz(QStringLiteral("UPDATE claves SET cedida = ? WHERE indice = ? AND clave = ? AND ficha = ?"),
                      {nCede, nIndice, clave, nFicha});
    else
        m_almacen.Haz(QStringLiteral("DELETE FROM claves WHERE indice = ? AND clave = ? AND ficha = ?"), {nIndice, clave, nFicha});
}

// Computes the record's keys. Loads the contents of its object fields if the index needs
// them, for example for the words of a long text.
QList<QByteArray> VCFichas::GetClaves(VCTablaServidor const &tabla, int nIndice, VCRegistro &registro)
{
    for (int nCampo : tabla.indices.at(nIndice).campos) {
        if (::GetTipoCampo(tabla.pTabla, nCampo) != EMITipoCampo::Objeto || registro.IsEmpty(nCampo))
            continue;
        VCIdentificadorPrimario const &idCampo = ::GetCampo(tabla.pTabla, nCampo)->GetIdentificador();
        // A content that is already in the record stays, because it can be newer than the stored
        // one. Whoever uses the same VCRegistro for several records must therefore clear the
        // contents in between.
        if (registro.GetCampoObjeto(idCampo))
            continue;
        QString szReferencia;
        registro.GetCampo(nCampo, szReferencia);
        registro.NewCampoObjeto(idCampo)->SetContenido(VCBuffer(LeeContenido({tabla.nInstancia}, szReferencia)));
    }
    QList<QByteArray> claves;
    // A record that doesn't meet the index's condition has no keys in it, so the empty list is a
    // valid result.
    if (registro.HayCondicionParaIndexar(nIndice) && !registro.CumpleCondicionParaIndexar(nIndice, false))
        return claves;
    const int nClaves = registro.CalcularClaves(nIndice);
    VCKeydirArray const *pClaves = registro.GetKeydirArray(nIndice);
    for (int i = 0; i < nClaves; i++)
        claves.append(pClaves->GetEntrada(i).left(pClaves->GetKeylen()));
    // PonClaves looks up keys in this list with a binary search, which needs them sorted.
    std::sort(claves.begin(), claves.end());
    return claves;
}

QList<QByteArray> VCFichas::GetClavesGuardadas(VCTablaServidor const &tabla, int nIndice, VCRegistro &registro)
{
    const quint32 nNumero = tabla.indices.at(nIndice).nNumero, nFicha = registro.m_nDir;
    QList<QByteArray> claves = GetClaves(tabla, nIndice, registro);
    // Saves the search of the whole index. Where a record has at most one key, finding the
    // computed key under this record's number proves that it is the stored one. An empty result
    // proves nothing, since the condition may have been true when the record was written.
    const auto sigueIgual = [&] {
        const EMITipoIndice eTipo = ::GetTipoIndice(tabla.pTabla, nIndice);
        const bool bUnaPorFicha = eTipo == EMITipoIndice::ClaveUnica || eTipo == EMITipoIndice::AceptaRepetidas;
        return bUnaPorFicha && !claves.isEmpty()
            && m_almacen.Valor(QStringLiteral("SELECT 1 FROM claves WHERE indice = ? AND clave = ? AND ficha = ? AND cedida = 0"),
                               {nNumero, claves.first(), nFicha}).isValid();
    };
    if (!tabla.indices.at(nIndice).bInestable || sigueIgual())
        return claves;
    claves.clear();
    // Needs registro.m_nDir, set by the caller. The order by clave replaces the sorting in
    // GetClaves.
    VCConsulta fila(m_almacen, QStringLiteral("SELECT clave FROM claves WHERE indice = ? AND ficha = ? AND cedida = 0 ORDER BY clave"), {nNumero, nFicha});
    while (fila.next())
        claves.append(fila.value(0).toByteArray());
    return claves;
}

static bool CambianClaves(VCTablaServidor const &tabla, VCIndiceServidor const &indice, QByteArray const &antes, QByteArray const &ahora)
{
    VCFormatoTabla const &formato = VCFormatoTabla::De(tabla.pTabla);
    const auto cambia = [&](int nCampo) {
        VCFormatoCampo const &campo = formato.GetCampo(nCampo);
        return memcmp(antes.constData() + campo.nPosicion, ahora.constData() + campo.nPosicion, campo.nLongitud) != 0;
    };
    // The size must be compared first: a new or deleted record has an empty buffer on one side,
    // and memcmp would read beyond it. An index with formulas always counts as changed, since the
    // fields alone don't tell whether its keys are the same.
    return antes.size() != ahora.size() || indice.bFormulas || std::any_of(indice.campos.begin(), indice.campos.end(), cambia);
}

// Replaces the keys of the old buffer with those of the new one. Adds the removed and the new keys to cambio.
void VCFichas::PonClaves(VCTransaccion const &transaccion, VCTablaServidor const &tabla, VCCambioFicha &cambio, QByteArray const &buffer)
{
    const auto cambia = [&](VCIndiceServidor const &indice) { return CambianClaves(tabla, indice, cambio.anterior, buffer); };
    // Most of the work is avoided here if a write touches no field of an index: no records are
    // built and no keys computed.
    if (std::none_of(tabla.indices.begin(), tabla.indices.end(), cambia))
        return;
    VCRegistro antes(tabla.pTabla);
    VCRegistro ahora(tabla.pTabla);
    antes.SetBuffer(cambio.anterior);
    ahora.SetBuffer(buffer);
    antes.m_nDir = ahora.m_nDir = cambio.nFicha;
    for (int i = 0; i < tabla.indices.size(); i++) {
        if (!cambia(tabla.indices.at(i)))
            continue;
        const quint32 nIndice = tabla.indices.at(i).nNumero;
        const QList<QByteArray> viejas = cambio.anterior.isEmpty() ? QList<QByteArray>() : GetClavesGuardadas(tabla, i, antes);
        const QList<QByteArray> nuevas = buffer.isEmpty() ? QList<QByteArray>() : GetClaves(tabla, i, ahora);
        // Keys of word indexes can be deleted at once: they aren't unique, and no master is found by them.
        const EMITipoIndice eTipo = ::GetTipoIndice(tabla.pTabla, i);
        // Keys are reserved only if the transaction isn't bPropia; otherwise they are deleted at
        // once.
        const bool bCede = !transaccion.bPropia && eTipo != EMITipoIndice::Palabras && eTipo != EMITipoIndice::TrozosDePalabras;
        // Keys in both lists keep their rows. With the old keys A, B and the new ones B, C, A is
        // removed and C added, while B is neither written nor noted in cambio.
        for (QByteArray const &clave : viejas) {
            if (std::binary_search(nuevas.begin(), nuevas.end(), clave))
                continue;
            QuitaClave(nIndice, clave, cambio.nFicha, bCede ? transaccion.nNumero : 0);
            cambio.quitadas.append({nIndice, clave});
        }
        for (QByteArray const &clave : nuevas) {
            if (std::binary_search(viejas.begin(), viejas.end(), clave))
                continue;
            PonClave(nIndice, clave, cambio.nFicha);
            cambio.puestas.append({nIndice, clave});
        }
    }
}

// Keeps the keys that open transactions have removed, and all keys of the records that they have written: a record
// whose code is being changed has an old and a new one.
quint32 VCFichas::RehazClaves(VCTablaServidor const &tabla, int nIndice, Avance const &avance)
{
    const quint32 nNumero = tabla.indices.at(nIndice).nNumero;
    // The records in the undo log keep their present keys, and the keys computed below are added
    // to them.
    m_almacen.Haz(QStringLiteral("DELETE FROM claves WHERE indice = ? AND cedida = 0 AND ficha NOT IN (SELECT ficha FROM deshacer WHERE tabla = ?)"),
                  {nNumero, tabla.nTabla});
    const auto avisa = [&avance](char cFase, quint64 nHechas, quint64 nTodas) {
        // Multiplies before dividing, so 3 of 8 gives 37 and not 0. The minimum of 1 avoids a
        // division by zero.
        if (avance)
            avance(cFase, int(nHechas * 100 / qMax<quint64>(1, nTodas)));
    };
    // Writes many keys at a time and in their order, so that SQLite fills one page after the other.
    static constexpr size_t nPorVez = 2000000;
    std::vector<std::pair<QByteArray, quint32>> pendientes;
    // Sorts and writes one batch, then empties the list for the next. The order holds within a
    // batch, not across several.
    const auto vuelca = [&] {
        avisa('1', 0, 1);
        std::sort(pendientes.begin(), pendientes.end());
        for (size_t i = 0; i < pendientes.size(); i++) {
            avisa('2', i, pendientes.size());
            PonClave(nNumero, pendientes[i].first, pendientes[i].second);
        }
        pendientes.clear();
    };
    // Progress is measured by record number, not by a count of records, so gaps in the numbers
    // make it jump.
    const quint32 nFichas = GetSiguienteFicha(tabla);
    VCRegistro registro(tabla.pTabla);
    RecorrePorVeces(tabla.nTabla, [&](quint32 nFicha, QByteArray const &buffer) {
        avisa('0', nFicha, nFichas);
        // The same registro serves all records. Without this, GetClaves would take the object
        // contents of the previous record as already loaded and compute wrong keys.
        registro.ClearCampoObjetos();
        registro.SetBuffer(buffer);
        registro.m_nDir = nFicha;
        for (QByteArray const &clave : GetClaves(tabla, nIndice, registro))
            pendientes.emplace_back(clave, nFicha);
        // Checked after a whole record, so a batch can be a little larger than nPorVez.
        if (pendientes.size() >= nPorVez)
            vuelca();
    });
    // Writes the last batch, which hasn't reached the limit.
    vuelca();
    if (::GetTipoIndice(tabla.pTabla, nIndice) != EMITipoIndice::ClaveUnica)
        return 0;
    // Counts the surplus rows: the keys A, A, B, C, C give 5 - 3 = 2. Reserved keys aren't
    // counted.
    return m_almacen.Valor(QStringLiteral("SELECT count(*) - count(DISTINCT clave) FROM claves WHERE indice = ? AND cedida = 0"), {nNumero})
        .toUInt();
}
