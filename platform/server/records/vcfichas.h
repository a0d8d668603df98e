#pragma once
#include "records/vcenlacesregistro.h"
#include "records/vcindiceguardado.h"
#include "vccambioficha.h"
#include "vctransacciones.h"
#include <QReadWriteLock>
#include <QMap>
#include <QStringList>
#include <QVector>
#include <atomic>
#include <optional>

class VCAlmacen;
class VCEjecucion;
class VCEscritura;
class VCEscrituraRegistro;
class VCMapObjeto;
class VCRegistro;
class VCServidor;
struct VCInstanciaServidor;

struct VCIndiceServidor {
    quint32 nNumero = 0;                     // number in the database
    QList<int> campos;                       // fields that the keys are computed from
    // True: a formula computes the keys, or decides which records are in the index.
    bool bFormulas = false;
    bool bInestable = false;                 // formulas read more than fields: keys can change without a write
};

// A table of a data instance: its map object in the deployed box, and its numbers in the database.
struct VCTablaServidor {
    VCMapObjeto const *pTabla = nullptr;
    quint32 nTabla = 0;
    qint32 nInstancia = 0;
    QVector<VCIndiceServidor> indices;       // in the order of the table's map object
    bool bTriggers = false;
};
using VCTablaPtr = std::shared_ptr<VCTablaServidor const>;

// The records of the data instances, with their keys and the contents of their object fields.
//
// Writes change the database at once. The undo log keeps what they replace. A rollback of a client's transaction undoes its
// entries, the last one first. If an open transaction removes a key (except a word), the database keeps the key, marked
// with the transaction's number, until the transaction ends. Other transactions can't use the key or delete the master that
// it refers to, and automatic codes continue after it.
class VCFichas
{
public:
    explicit VCFichas(VCServidor &servidor);

    void OlvidaTerminadas();                 // deletes old entries about committed transactions
    void Recupera();                         // call at the server's start: rolls back open transactions
    void OlvidaTablas();                     // call after the deployed boxes have changed
    // Returns null if the loaded box or the database has no such table, for example because its records are only in memory.
    // VCConversion adds the tables of a box to the database when the box is deployed.
    VCTablaPtr GetTabla(VCInstanciaServidor const &instancia, QString const &szTabla);
    quint32 GetSecuencia() const { return m_nConfirmada; }           // number of the last committed change

    // --- reading
    bool Lee(VCTablaServidor const &tabla, quint32 nFicha, QByteArray &buffer);
    std::shared_ptr<VCIndiceGuardado const> GetIndice(VCTablaServidor const &tabla, int nIndice);
    using PorFicha = std::function<void(quint32 nFicha, QByteArray const &buffer)>;
    void RecorreFichas(VCTablaServidor const &tabla, PorFicha const &toma);
    void RecorrePorVeces(quint32 nTabla, PorFicha const &toma);          // the caller may write meanwhile
    void RecorreNumeros(VCTablaServidor const &tabla, std::function<void(quint32 nFicha)> const &toma);
    void LeeVarias(VCTablaServidor const &tabla, QVector<quint32> const &fichas, PorFicha const &toma);  // skips missing ones
    void GetTiempos(VCTablaServidor const &tabla, qint32 &nCreada, qint32 &nModificada);         // seconds since 1970
    // Returns the unique indexes in which another record has one of this record's keys.
    QList<VCMapObjeto *> GetClavesRepetidas(VCTablaPtr const &pTabla, VCRegistro &registro);
    quint32 CuentaFichas(VCTablaServidor const &tabla);
    quint32 GetSiguienteFicha(VCTablaServidor const &tabla);
    // Returns the records that have changed after the sequence number nDesde: those of an instance, by
    // table identifier, or those of the given tables.
    QMap<QString, QList<quint32>> GetCambios(qint32 nInstancia, quint32 nDesde);
    QSet<VCFichaID> GetCambios(QSet<quint32> const &tablas, quint32 nDesde);

    // --- writing (vcfichas_escribir.cpp)
    // The functions return the protocol's codes. If a record is locked by another transaction, they roll back the whole
    // transaction, unless it belongs to a single command or has bSigueSiOcupada. After eBien the given record is as stored.
    // responde creates the reply. It is called before the commit, so the reply can be
    // stored in the database together with the change.
    using Respuesta = std::function<void()>;
    struct Autor {
        VCTransaccionPtr const &pTransaccion;            // the caller has locked its uso
        VCEjecucion &ejecucion;                          // runs the triggers
    };
    [[nodiscard]] unsigned short Bloquea(VCTransaccionPtr const &pTransaccion, VCTablaServidor const &tabla, quint32 nFicha);
    // Also rolls back the transaction if the table or the record doesn't exist, unless the transaction belongs to a single
    // command. pTabla can be null: eTablaDesconocida.
    [[nodiscard]] unsigned short BloqueaYLee(VCTransaccionPtr const &pTransaccion, VCTablaPtr const &pTabla, quint32 nFicha, QByteArray &buffer);
    [[nodiscard]] unsigned short BuscaYBloquea(VCTransaccionPtr const &pTransaccion, VCTablaServidor const &tabla, std::function<quint32()> const &busca,
                                 quint32 &nFicha, QByteArray &buffer);
    [[nodiscard]] unsigned short BuscaYBloquea(VCTransaccionPtr const &pTransaccion, VCTablaServidor const &tabla, int nIndice,
                                 VCClavesGuardadas::EModo eModo, QByteArray const &clave, quint32 &nFicha, QByteArray &buffer);
    [[nodiscard]] unsigned short Alta(Autor const &autor, VCTablaPtr const &pTabla, VCRegistro &registro, Respuesta const &responde = {});
    [[nodiscard]] unsigned short Modifica(Autor const &autor, VCTablaPtr const &pTabla, VCRegistro &registro, Respuesta const &responde = {});
    // Writes only the fields that the caller has changed. His own writes may have changed
    // other fields since, for example a total.
    [[nodiscard]] unsigned short ModificaCambiados(Autor const &autor, VCTablaPtr const &pTabla, VCRegistro &registro, Respuesta const &responde = {});
    // For a record that the caller hasn't locked before. Writes the fields that differ from the old buffer.
    // eCampoModificado: somebody else has stored another value in one of them.
    [[nodiscard]] unsigned short Mezcla(Autor const &autor, VCTablaPtr const &pTabla, VCRegistro &registro, Respuesta const &responde = {});
    // bActualiza: also updates the record's masters, for example their totals.
    [[nodiscard]] unsigned short Baja(Autor const &autor, VCTablaPtr const &pTabla, quint32 nFicha, bool bActualiza, Respuesta const &responde = {});

    // --- the end of a transaction (vcfichas_deshacer.cpp)
    // conElla writes what must be committed together with the transaction. It may run on the thread of another commit. It
    // isn't called if the transaction has written nothing.
    [[nodiscard]] unsigned short Finaliza(VCTransaccionPtr const &pTransaccion, std::function<void()> const &conElla = {});
    void Deshace(VCTransaccionPtr const &pTransaccion, VCTransaccion::EFin eFin, bool bSinAviso = false);        // uso must be locked
    void DeshaceHasta(VCTransaccion &transaccion, quint32 nLugar);       // rolls back only the changes after sequence number nLugar
    // Rolls back the transaction if its program was silent for nSegundos, or if an earlier rollback was
    // interrupted. True: the transaction has ended.
    bool DeshaceCallada(VCTransaccionPtr const &pTransaccion, int nSegundos);
    // Completes interrupted rollbacks, for example after a full disk. Otherwise a program that repeats its work would find
    // changes of its first attempt. nFamilia 0: those of all programs. False: try again later.
    bool AcabaRotas(quint32 nFamilia);

    // --- keys (vcfichas_claves.cpp)
    using Avance = std::function<void(char cFase, int nPorcentaje)>;
    // Rebuilds the keys of an index. The caller must have a VCEscritura. Returns how many keys of a unique index are
    // repeated, otherwise 0. Phases of avance: '0' reading, '1' sorting, '2' writing.
    quint32 RehazClaves(VCTablaServidor const &tabla, int nIndice, Avance const &avance = {});

    // --- repairs (vcfichas_reparar.cpp), each in one SQL transaction
    void ReparaContenidos(VCTablaServidor const &tabla, Avance const &avance);           // phase of avance: 'C'
    void ReparaFichas(VCTablaServidor const &tabla, Avance const &avance);               // phase of avance: 'D'

    // --- contents of object fields (vcfichas_contenidos.cpp)
    QByteArray LeeContenido(QList<qint32> const &instancias, QString const &szReferencia);
    static QSet<QString> GetReferencias(VCMapObjeto const *pTabla, QByteArray const &buffer);
    void AnotaSueltos(qint32 nInstancia, QSet<QString> const &antes, QSet<QString> const &ahora);       // notes a record's lost and new references
    void BarreContenidos();                  // deletes contents that are no longer used

    static void QuitaInstancia(VCAlmacen &almacen, qint32 nInstancia);

    VCTransacciones m_transacciones;

private:
    friend class VCEscrituraFichas;
    [[nodiscard]] unsigned short Cambia(Autor const &autor, VCTablaPtr const &pTabla, VCRegistro &registro, Respuesta const &responde,
                          unsigned short (VCEscrituraRegistro::*pCambia)(VCRegistro &));
    [[nodiscard]] unsigned short Ocupada(VCTransaccionPtr const &pTransaccion);
    void Guarda(VCTransaccion &transaccion, VCTablaServidor const &tabla, quint32 nFicha, QByteArray const &anterior,
                QByteArray const &buffer, QList<VCCambioFicha::Clave> const &otras = {});       // null buffer: no record
    void PonFicha(quint32 nTabla, quint32 nFicha, QByteArray const &buffer);
    void PonClaves(VCTransaccion const &transaccion, VCTablaServidor const &tabla, VCCambioFicha &cambio, QByteArray const &buffer);
    QList<QByteArray> GetClaves(VCTablaServidor const &tabla, int nIndice, VCRegistro &registro);
    // Returns the keys of a stored record as they are in the index. GetClaves() can return others if a formula reads the
    // date or a variable. Then the whole index must be searched.
    QList<QByteArray> GetClavesGuardadas(VCTablaServidor const &tabla, int nIndice, VCRegistro &registro);
    void PonClave(quint32 nIndice, QByteArray const &clave, quint32 nFicha);
    // nCede: the open transaction for which the key stays reserved; 0: deletes the key.
    void QuitaClave(quint32 nIndice, QByteArray const &clave, quint32 nFicha, quint32 nCede);
    // Searches also the keys that other transactions than nPropia have removed but not committed. nCedente returns the
    // transaction that has removed the found key, or 0.
    quint32 BuscaClaveTomada(VCTablaServidor const &tabla, int nIndice, VCClavesGuardadas::EModo eModo, QByteArray const &clave,
                             QByteArray *pHallada, quint32 nPropia, quint32 &nCedente);
    void PonContenidos(VCTablaServidor const &tabla, VCRegistro &registro, VCEjecucion &ejecucion);
    void BarreContenidos(qint32 nInstancia, quint32 nFamilia);
    void DeshaceEnBase(quint32 nTransaccion, std::optional<quint32> nLugar = std::nullopt);
    void DeshaceCambio(quint32 nTransaccion, VCCambioFicha const &cambio);
    void OlvidaDiario(quint32 nTransaccion);
    void OlvidaCedidas(quint32 nTransaccion);
    void Confirma(VCEscritura &escritura);

    VCServidor &m_servidor;
    VCAlmacen &m_almacen;
    quint32 m_nSecuencia = 0;                // sequence number of the last change; only used by the thread that writes
    std::atomic<quint32> m_nConfirmada {0};
    std::atomic<bool> m_bHayRotas {false};   // true: rollbacks were interrupted
    QMutex m_mutexModificadas;
    QHash<quint32, qint32> m_modificadas;    // time of the last change since the start, by table
    QReadWriteLock m_cerrojoTablas;
    QHash<QPair<qint32, QString>, VCTablaPtr> m_tablas;
};
