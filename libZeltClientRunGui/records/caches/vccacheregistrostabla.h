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

// What this program knows of one table: records by number and by their unique keys, numbers that no record has, and
// contents of object fields. Any thread. Nothing is checked against the server: changes are dropped when it tells them.
class VCCacheRegistrosTabla
{
public:
    explicit VCCacheRegistrosTabla(VCMapObjeto const *pTabla);
    virtual ~VCCacheRegistrosTabla();
    VCCacheRegistrosTabla(VCCacheRegistrosTabla const &) = delete;
    VCCacheRegistrosTabla &operator=(VCCacheRegistrosTabla const &) = delete;

    // A request to the server. What is dropped while it lasts is not filed from its reply: that may be older.
    class Lectura
    {
    public:
        explicit Lectura(VCCacheRegistrosTabla *pCache);
        ~Lectura();
        Lectura(Lectura const &) = delete;
        Lectura &operator=(Lectura const &) = delete;
        void Archiva(VCRegistro &registro);
        void ArchivaEscrita(VCRegistro &registro);       // or read under a lock: newer than what others read meanwhile
        void ArchivaLibre(unsigned int nDir);            // the server has no such record

    private:
        VCCacheRegistrosTabla *m_pCache;                 // null: nothing is filed
        quint64 m_nDesde = 0;
    };

    void AddRegistro(VCRegistro &registro);
    bool RemoveRegistro(unsigned int nDir);              // whether it was cached, or known to be gone
    void RemoveAlgunosRegistros(int nCuantos);           // in turns, by number
    void RemoveAllRegistros();
    void RemoveAll();
    bool GetRegistro(unsigned int nDir, VCRegistro &registro) const;                 // a miss empties the record
    // By its key in a unique index; a miss leaves the record alone.
    bool GetRegistro(VCIdentificadorPrimario const &idIndice, QByteArray const &clave, VCRegistro &registro) const;
    unsigned int GetDir(VCIdentificadorPrimario const &idIndice, QByteArray const &clave) const;     // 0 when absent
    void AddRegistroLibre(unsigned int nDir);
    bool EsRegistroLibre(unsigned int nDir) const;
    int GetCuenta() const { return m_nCuenta; }
    // From place nDesde of the list on, collects the numbers that are neither cached nor free: at most nMaximo, none
    // from nHasta on. Answers the place after the last one looked at.
    unsigned int BuscaNoLeidos(VCTabladir const &lista, unsigned int nDesde, unsigned int nHasta, unsigned int nMaximo, VCTabladir &pedidos) const;

    // Contents of object fields, by reference.
    void AddCampoObjeto(QString const &szReferencia, VCCampoObjeto const &campo);    // not above 32 MiB
    void InsertNewCampoObjeto(QString const &szReferencia, VCCampoObjeto *pCampo);   // takes it over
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
        int nIndice;                                     // in the table
        VCIdentificadorPrimario id;
        int nKeylen;
        mutable QHash<QByteArray, quint32> numeros;
    };

    Pagina *GetPagina(unsigned int nDir) const;          // null while nothing is known of its numbers
    Pagina &CreaPagina(unsigned int nDir);
    void Pon(unsigned int nDir, char *pHueco);           // takes it over; what was there goes
    bool Quita(unsigned int nDir);
    void Indexa() const;
    void RecogeCacheados(unsigned int nDesde, int nCuantos, std::vector<quint32> &numeros) const;
    void Anota(unsigned int nDir);
    bool HaCaido(unsigned int nDir, quint64 nDesde) const { return m_bajas.value(nDir) > nDesde; }

    VCMapObjeto const *m_pTabla;                         // not owned
    int m_nBytesPorRegistro;                             // for the accounts of memory
    int m_nLongitud;
    std::atomic<int> m_nCuenta {0};

    // Records lie in pages that stay until the end. Whoever reads one locks it alone, whoever writes holds m_mutex too.
    std::unique_ptr<std::atomic<Hoja *>[]> m_pHojas;
    mutable QRecursiveMutex m_mutex;                     // guards what follows
    std::vector<IndiceUnico> m_indices;
    mutable std::vector<quint32> m_sinIndexar;           // lists bring records by the thousand, few of which are ever looked for by key
    QMap<QString, VCCampoObjeto *> m_campos;             // owned
    qint64 m_nBytesCampos = 0;
    quint32 m_nBarrido = 0;                              // where the next partial clearing begins, as the next one
    QString m_szBarridoCampos;
    int m_nLecturas = 0;                                 // requests under way …
    quint64 m_nSecuencia = 0;
    QHash<quint32, quint64> m_bajas;                     // … and the numbers dropped or written since the oldest began
};
