#pragma once
#include "processes/records/vcenlacesregistro.h"
#include "vctransacciones.h"
#include <QReadWriteLock>
#include <QMap>
#include <QStringList>
#include <QVector>
#include <atomic>

class VCAlmacen;
class VCEscritura;
class VCMapObjeto;
class VCRegistro;
class VCServidor;
struct VCCambioFicha;
struct VCInstanciaServidor;

struct VCIndiceServidor {
    quint32 nNumero = 0;                     // in the store
    QList<int> campos;                       // all that its keys are made of
    bool bFormulas = false;                  // in a part or as its condition
};

// A table of a data instance: its map object in the running box and its numbers in the store.
struct VCTablaServidor {
    VCMapObjeto const *pTabla = nullptr;
    quint32 nTabla = 0;
    qint32 nInstancia = 0;
    QVector<VCIndiceServidor> indices;       // by their place in the table
    bool bSeEscribe = true;                  // false: it has triggers, which this server can't run yet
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

    void Recupera();                         // at the start: undoes what was open
    void OlvidaTablas();                     // after the running boxes have changed
    // Null for one that the store doesn't keep. VCConversion makes its rows when its box goes to work.
    VCTablaPtr GetTabla(VCInstanciaServidor const &instancia, QString const &szTabla);
    quint32 GetSecuencia() const { return m_nConfirmada; }           // of the last change that readers see

    // --- reading
    bool Lee(VCTablaServidor const &tabla, quint32 nFicha, QByteArray &buffer);
    quint32 BuscaClave(VCTablaServidor const &tabla, int nIndice, VCClavesGuardadas::EModo eModo, QByteArray const &clave,
                       QByteArray *pHallada);
    using PorClave = std::function<void(QByteArray const &clave, quint32 nFicha)>;
    void RecorreClaves(VCTablaServidor const &tabla, int nIndice, QByteArray const &baja, QByteArray const &alta, PorClave const &toma);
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

    // --- writing (vcfichas_escribir.cpp). Each answers a code; a busy record has undone the transaction. After eBien the
    // record is as stored.
    // The reply is made before the commit: it may be kept in the database together with the change.
    using Respuesta = std::function<void()>;
    unsigned short Bloquea(VCTransaccionPtr const &pTransaccion, VCTablaServidor const &tabla, quint32 nFicha);
    unsigned short BuscaYBloquea(VCTransaccionPtr const &pTransaccion, VCTablaPtr const &pTabla, int nIndice,
                                 VCClavesGuardadas::EModo eModo, QByteArray const &clave, quint32 &nFicha);
    unsigned short Alta(VCTransaccionPtr const &pTransaccion, VCTablaPtr const &pTabla, VCRegistro &registro,
                        QList<qint32> const &instancias, Respuesta const &responde);
    unsigned short Modifica(VCTransaccionPtr const &pTransaccion, VCTablaPtr const &pTabla, VCRegistro &registro,
                            QList<qint32> const &instancias, Respuesta const &responde);
    unsigned short Baja(VCTransaccionPtr const &pTransaccion, VCTablaPtr const &pTabla, quint32 nFicha, bool bActualiza,
                        Respuesta const &responde);          // bActualiza: also takes its part out of its masters

    // --- the end of a transaction (vcfichas_deshacer.cpp)
    unsigned short Finaliza(VCTransaccionPtr const &pTransaccion);
    void Deshace(VCTransaccionPtr const &pTransaccion, VCTransaccion::EFin eFin, bool bSinAviso = false);        // within its use
    // Of a program that has said nothing for so long. Answers whether the transaction has ended.
    bool DeshaceCallada(VCTransaccionPtr const &pTransaccion, int nSegundos);

    // --- keys (vcfichas_claves.cpp)
    // All keys of an index anew; answers how many of them repeat in a unique one. Inside a VCEscritura, while no open
    // transaction has written into the table.
    quint32 RehazClaves(VCTablaServidor const &tabla, int nIndice);

    // --- contents of object fields (vcfichas_contenidos.cpp)
    QByteArray LeeContenido(QList<qint32> const &instancias, QString const &szReferencia);
    static QSet<QString> GetReferencias(VCMapObjeto const *pTabla, QByteArray const &buffer);
    void AnotaSueltos(qint32 nInstancia, QSet<QString> const &antes, QSet<QString> const &ahora);       // of one record
    void BarreContenidos();                  // drops those that no record names and no client can know

    static void QuitaInstancia(VCAlmacen &almacen, qint32 nInstancia);

    VCTransacciones m_transacciones;

private:
    class Guardada;                          // a table as the rules of writing see it, within one command
    struct Obstaculo;                        // what a write has found in its way: it starts again behind it
    unsigned short Escribe(VCTransaccionPtr const &pTransaccion, Respuesta const &responde, std::function<unsigned short()> const &haz);
    unsigned short ModificaDentro(Guardada &guardada, VCRegistro &registro);
    unsigned short Ocupada(VCTransaccionPtr const &pTransaccion);
    void Guarda(VCTransaccion const &transaccion, VCTablaServidor const &tabla, quint32 nFicha, QByteArray const &anterior,
                QByteArray const &buffer);   // a null buffer: no record
    void PonFicha(quint32 nTabla, quint32 nFicha, QByteArray const &buffer);
    void PonClaves(VCTransaccion const &transaccion, VCTablaServidor const &tabla, VCCambioFicha &cambio, QByteArray const &buffer);
    QList<QByteArray> GetClaves(VCTablaServidor const &tabla, int nIndice, VCRegistro &registro);
    void PonClave(quint32 nIndice, QByteArray const &clave, quint32 nFicha);
    void QuitaClave(quint32 nIndice, QByteArray const &clave, quint32 nFicha, quint32 nCede);   // nCede: the transaction, or 0
    static QString CondicionClaves(VCClavesGuardadas::EModo eModo);
    void PonContenidos(VCTablaServidor const &tabla, VCRegistro &registro, QList<qint32> const &instancias);
    void BarreContenidos(qint32 nInstancia, quint32 nFamilia);
    void DeshaceEnBase(quint32 nTransaccion);
    void DeshaceCambio(quint32 nTransaccion, VCCambioFicha const &cambio);
    void OlvidaCedidas(quint32 nTransaccion);
    void Confirma(VCEscritura &escritura);

    VCServidor &m_servidor;
    VCAlmacen &m_almacen;
    quint32 m_nSecuencia = 0;                // of the last change; belongs to whoever writes
    std::atomic<quint32> m_nConfirmada {0};
    QMutex m_mutexModificadas;
    QHash<quint32, qint32> m_modificadas;    // when each table was last changed, since the start
    QReadWriteLock m_cerrojoTablas;
    QHash<QPair<qint32, QString>, VCTablaPtr> m_tablas;
};
