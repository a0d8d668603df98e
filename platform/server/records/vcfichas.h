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
    quint32 nNumero = 0;                     // in the store
    QList<int> campos;                       // all that its keys are made of
    bool bFormulas = false;                  // in a part or as its condition …
    bool bInestable = false;                 // … that may give the same record another key tomorrow
};

// A table of a data instance: its map object in the running box and its numbers in the store.
struct VCTablaServidor {
    VCMapObjeto const *pTabla = nullptr;
    quint32 nTabla = 0;
    qint32 nInstancia = 0;
    QVector<VCIndiceServidor> indices;       // by their place in the table
    bool bTriggers = false;
};
using VCTablaPtr = std::shared_ptr<VCTablaServidor const>;

// The records of the data instances, with their keys and the contents of their object fields.
//
// Writes go into place, each command in one short SQL transaction; what they replace is logged, and undoing a client's
// transaction plays the log backwards. A key that an open transaction has given up stays in its place, marked with the
// transaction's number: nobody else may take it or delete the master it leads to, and automatic codes count on from it.
class VCFichas
{
public:
    explicit VCFichas(VCServidor &servidor);

    void OlvidaTerminadas();                 // of how transactions ended, what nobody asks any more
    void Recupera();                         // at the start: undoes what was open
    void OlvidaTablas();                     // after the running boxes have changed
    // Null for one that the store doesn't keep. VCConversion makes its rows when its box goes to work.
    VCTablaPtr GetTabla(VCInstanciaServidor const &instancia, QString const &szTabla);
    quint32 GetSecuencia() const { return m_nConfirmada; }           // of the last change that readers see

    // --- reading
    bool Lee(VCTablaServidor const &tabla, quint32 nFicha, QByteArray &buffer);
    std::shared_ptr<VCIndiceGuardado const> GetIndice(VCTablaServidor const &tabla, int nIndice);
    using PorFicha = std::function<void(quint32 nFicha, QByteArray const &buffer)>;
    void RecorreFichas(VCTablaServidor const &tabla, PorFicha const &toma);
    void RecorrePorVeces(quint32 nTabla, PorFicha const &toma);          // for whoever writes meanwhile
    void RecorreNumeros(VCTablaServidor const &tabla, std::function<void(quint32 nFicha)> const &toma);
    void LeeVarias(VCTablaServidor const &tabla, QVector<quint32> const &fichas, PorFicha const &toma);  // missing ones left out
    void GetTiempos(VCTablaServidor const &tabla, qint32 &nCreada, qint32 &nModificada);         // seconds since 1970
    QList<VCMapObjeto *> GetClavesRepetidas(VCTablaPtr const &pTabla, VCRegistro &registro);  // unique indexes, by other records
    quint32 CuentaFichas(VCTablaServidor const &tabla);
    quint32 GetSiguienteFicha(VCTablaServidor const &tabla);
    // Records of an instance changed since a sequence number: the table's identifier with their numbers.
    QMap<QString, QList<quint32>> GetCambios(qint32 nInstancia, quint32 nDesde);
    QSet<VCFichaID> GetCambios(QSet<quint32> const &tablas, quint32 nDesde);

    // --- writing (vcfichas_escribir.cpp). Each answers a code; a busy record has undone the transaction, unless that goes on. After eBien the
    // record is as stored.
    // The reply is made before the commit: it may be kept in the database together with the change.
    using Respuesta = std::function<void()>;
    struct Autor {
        VCTransaccionPtr const &pTransaccion;            // within its use
        VCEjecucion &ejecucion;                          // runs the triggers
    };
    [[nodiscard]] unsigned short Bloquea(VCTransaccionPtr const &pTransaccion, VCTablaServidor const &tabla, quint32 nFicha);
    // Any other refusal undoes the transaction, also that of a null table: who asks takes it for granted.
    [[nodiscard]] unsigned short BloqueaYLee(VCTransaccionPtr const &pTransaccion, VCTablaPtr const &pTabla, quint32 nFicha, QByteArray &buffer);
    [[nodiscard]] unsigned short BuscaYBloquea(VCTransaccionPtr const &pTransaccion, VCTablaServidor const &tabla, std::function<quint32()> const &busca,
                                 quint32 &nFicha, QByteArray &buffer);
    [[nodiscard]] unsigned short BuscaYBloquea(VCTransaccionPtr const &pTransaccion, VCTablaServidor const &tabla, int nIndice,
                                 VCClavesGuardadas::EModo eModo, QByteArray const &clave, quint32 &nFicha, QByteArray &buffer);
    [[nodiscard]] unsigned short Alta(Autor const &autor, VCTablaPtr const &pTabla, VCRegistro &registro, Respuesta const &responde = {});
    [[nodiscard]] unsigned short Modifica(Autor const &autor, VCTablaPtr const &pTabla, VCRegistro &registro, Respuesta const &responde = {});
    // What the author has left alone stays as it is by now: its own writes may have changed it, as they do with a total.
    [[nodiscard]] unsigned short ModificaCambiados(Autor const &autor, VCTablaPtr const &pTabla, VCRegistro &registro, Respuesta const &responde = {});
    // Without a lock taken before: the fields that differ from the old buffer go into the record as it is now, unless somebody
    // else has changed one of them.
    [[nodiscard]] unsigned short Mezcla(Autor const &autor, VCTablaPtr const &pTabla, VCRegistro &registro, Respuesta const &responde = {});
    // bActualiza: also takes its part out of its masters.
    [[nodiscard]] unsigned short Baja(Autor const &autor, VCTablaPtr const &pTabla, quint32 nFicha, bool bActualiza, Respuesta const &responde = {});

    // --- the end of a transaction (vcfichas_deshacer.cpp)
    // conElla writes what must hold exactly when the commit does, perhaps on the thread of another commit; it isn't called for
    // a transaction that wrote nothing.
    [[nodiscard]] unsigned short Finaliza(VCTransaccionPtr const &pTransaccion, std::function<void()> const &conElla = {});
    void Deshace(VCTransaccionPtr const &pTransaccion, VCTransaccion::EFin eFin, bool bSinAviso = false);        // within its use
    void DeshaceHasta(VCTransaccion &transaccion, quint32 nLugar);       // what it wrote behind that sequence number
    // Of a program that has said nothing for so long, or one that was to be undone already. Answers whether the transaction has ended.
    bool DeshaceCallada(VCTransaccionPtr const &pTransaccion, int nSegundos);
    // Ends the undos that a full disk has broken off: a program that begins again must not find its first attempt. Family 0: of all.
    // False: there is no room yet.
    bool AcabaRotas(quint32 nFamilia);

    // --- keys (vcfichas_claves.cpp)
    using Avance = std::function<void(char cFase, int nPorcentaje)>;
    // All keys of an index anew, inside a VCEscritura; answers how many of them repeat in a unique one. Its phases: '0' reading,
    // '1' sorting, '2' writing.
    quint32 RehazClaves(VCTablaServidor const &tabla, int nIndice, Avance const &avance = {});

    // --- repairs (vcfichas_reparar.cpp), each all or nothing
    void ReparaContenidos(VCTablaServidor const &tabla, Avance const &avance);           // phase 'C'
    void ReparaFichas(VCTablaServidor const &tabla, Avance const &avance);               // phase 'D'

    // --- contents of object fields (vcfichas_contenidos.cpp)
    QByteArray LeeContenido(QList<qint32> const &instancias, QString const &szReferencia);
    static QSet<QString> GetReferencias(VCMapObjeto const *pTabla, QByteArray const &buffer);
    void AnotaSueltos(qint32 nInstancia, QSet<QString> const &antes, QSet<QString> const &ahora);       // of one record
    void BarreContenidos();                  // drops those that no record names and no client can know

    static void QuitaInstancia(VCAlmacen &almacen, qint32 nInstancia);

    VCTransacciones m_transacciones;

private:
    friend class VCEscrituraFichas;
    [[nodiscard]] unsigned short Cambia(Autor const &autor, VCTablaPtr const &pTabla, VCRegistro &registro, Respuesta const &responde,
                          unsigned short (VCEscrituraRegistro::*pCambia)(VCRegistro &));
    [[nodiscard]] unsigned short Ocupada(VCTransaccionPtr const &pTransaccion);
    void Guarda(VCTransaccion &transaccion, VCTablaServidor const &tabla, quint32 nFicha, QByteArray const &anterior,
                QByteArray const &buffer, QList<VCCambioFicha::Clave> const &otras = {});       // a null buffer: no record
    void PonFicha(quint32 nTabla, quint32 nFicha, QByteArray const &buffer);
    void PonClaves(VCTransaccion const &transaccion, VCTablaServidor const &tabla, VCCambioFicha &cambio, QByteArray const &buffer);
    QList<QByteArray> GetClaves(VCTablaServidor const &tabla, int nIndice, VCRegistro &registro);
    // Those that a record is filed by, which a formula may have given it on another day: that takes a walk over all of the index.
    QList<QByteArray> GetClavesGuardadas(VCTablaServidor const &tabla, int nIndice, VCRegistro &registro);
    void PonClave(quint32 nIndice, QByteArray const &clave, quint32 nFicha);
    void QuitaClave(quint32 nIndice, QByteArray const &clave, quint32 nFicha, quint32 nCede);   // nCede: the transaction, or 0
    // Keys that a transaction other than nPropia has given up count as taken; nCedente tells who may give them back.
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
    quint32 m_nSecuencia = 0;                // of the last change; belongs to whoever writes
    std::atomic<quint32> m_nConfirmada {0};
    std::atomic<bool> m_bHayRotas {false};   // undos broken off
    QMutex m_mutexModificadas;
    QHash<quint32, qint32> m_modificadas;    // when each table was last changed, since the start
    QReadWriteLock m_cerrojoTablas;
    QHash<QPair<qint32, QString>, VCTablaPtr> m_tablas;
};
