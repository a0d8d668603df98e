#pragma once
#include "model/values/vcidentificadorprimario.h"
#include <QByteArray>
#include <QHash>
#include <QMap>
#include <QRecursiveMutex>
#include <atomic>
#include <memory>
#include <vector>

class VCBuffer;
class VCCampoObjeto;
class VCMapObjeto;
class VCRegistro;
class VCTabladir;

// The client's cache for one table: records by number and by their unique keys, numbers without a record, and contents of
// object fields. Any thread can use it. It doesn't ask the server for changes: the branch removes changed records.
class VCCacheRegistrosTabla
{
public:
    explicit VCCacheRegistrosTabla(VCMapObjeto const *pTabla);
    virtual ~VCCacheRegistrosTabla();
    VCCacheRegistrosTabla(VCCacheRegistrosTabla const &) = delete;
    VCCacheRegistrosTabla &operator=(VCCacheRegistrosTabla const &) = delete;

    // Exists during a request to the server, and adds the reply to the cache. Records that are removed from the cache
    // meanwhile aren't added, because the reply can be older.
    class Lectura
    {
    public:
        explicit Lectura(VCCacheRegistrosTabla *pCache);
        ~Lectura();
        Lectura(Lectura const &) = delete;
        Lectura &operator=(Lectura const &) = delete;
        void Archiva(VCRegistro &registro);
        void ArchivaEscrita(VCRegistro &registro);       // a written or locked record: newer than other replies
        void ArchivaLibre(unsigned int nDir);            // the server has no such record

    private:
        VCCacheRegistrosTabla *m_pCache;                 // null: adds nothing
        quint64 m_nDesde = 0;
    };

    void AddRegistro(VCRegistro &registro);
    bool RemoveRegistro(unsigned int nDir);              // true: it was cached, or marked as missing
    void RemoveAlgunosRegistros(int nCuantos);           // continues where the last call has ended
    void RemoveAllRegistros();
    void RemoveAll();
    bool GetRegistro(unsigned int nDir, VCRegistro &registro) const;                 // false: not cached; empties registro
    // Finds a record by its key in a unique index. False: not cached; registro stays unchanged.
    bool GetRegistro(VCIdentificadorPrimario const &idIndice, QByteArray const &clave, VCRegistro &registro) const;
    unsigned int GetDir(VCIdentificadorPrimario const &idIndice, QByteArray const &clave) const;     // 0 when absent
    void AddRegistroLibre(unsigned int nDir);
    bool EsRegistroLibre(unsigned int nDir) const;
    int GetCuenta() const { return m_nCuenta; }
    // Adds to pedidos the record numbers that are neither cached nor marked as missing: from place nDesde of the list up to
    // nHasta (exclusive), at most nMaximo. Returns the place after the last one that was checked.
    unsigned int BuscaNoLeidos(VCTabladir const &lista, unsigned int nDesde, unsigned int nHasta, unsigned int nMaximo, VCTabladir &pedidos) const;

    // Contents of object fields, by reference.
    void AddCampoObjeto(QString const &szReferencia, VCCampoObjeto const &campo);    // ignores contents above 32 MiB
    void InsertNewCampoObjeto(QString const &szReferencia, VCCampoObjeto *pCampo);   // takes ownership
    bool RemoveCampoObjeto(QString const &szReferencia);
    void RemoveAlgunCampoObjeto();
    void RemoveAllCampoObjetos();
    int GetCuentaCamposObjeto() const;
    bool HayCampoObjeto(QString const &szReferencia) const;
    bool GetContenido(QString const &szReferencia, VCBuffer &contenido) const;

    qint64 GetSizeMemoriaAreaRegistros() const { return qint64(m_nBytesPorRegistro) * m_nCuenta; }
    qint64 GetSizeMemoriaAreaObjetos() const;
    VCMapObjeto const *GetMapTabla() const { return m_pTabla; }

private:
    class Hueco;
    struct Pagina;
    struct Hoja;
    struct IndiceUnico {
        int nIndice;                                     // place in the table
        VCIdentificadorPrimario id;
        int nKeylen;
        mutable QHash<QByteArray, quint32> numeros;
    };

    Pagina *GetPagina(unsigned int nDir) const;          // null if no record of this page was ever added
    Pagina &CreaPagina(unsigned int nDir);
    void Pon(unsigned int nDir, char *pHueco);           // takes ownership; deletes what was there
    bool Quita(unsigned int nDir);
    void Indexa() const;
    void RecogeCacheados(unsigned int nDesde, int nCuantos, std::vector<quint32> &numeros) const;
    void Anota(unsigned int nDir);
    bool HaCaido(unsigned int nDir, quint64 nDesde) const { return m_bajas.value(nDir) > nDesde; }

    VCMapObjeto const *m_pTabla;                         // not owned
    int m_nBytesPorRegistro;                             // estimate, for the memory limits
    int m_nLongitud;
    std::atomic<int> m_nCuenta {0};

    // Pages with slots for records. They exist as long as the cache. Reading a record only
    // locks its slot; writing one also locks m_mutex.
    std::unique_ptr<std::atomic<Hoja *>[]> m_pHojas;
    mutable QRecursiveMutex m_mutex;                     // guards what follows
    std::vector<IndiceUnico> m_indices;
    mutable std::vector<quint32> m_sinIndexar;           // records whose keys aren't computed yet: most are never needed
    QMap<QString, VCCampoObjeto *> m_campos;             // owned
    qint64 m_nBytesCampos = 0;
    quint32 m_nBarrido = 0;                              // last record removed by RemoveAlgunosRegistros()
    QString m_szBarridoCampos;
    int m_nLecturas = 0;                                 // running requests
    quint64 m_nSecuencia = 0;
    QHash<quint32, quint64> m_bajas;                     // records removed or written while requests are running
};
