#pragma once
#include "model/values/vcdato.h"
#include "model/values/vcidentificadorprimario.h"
#include <QList>
#include <QMap>
#include <QMutex>
#include <atomic>
#include <functional>
#include <optional>
#include <vector>

class VCContenedorMapObjetos;
class VCMapObjeto;
class VCValorFormula;
enum class EMIOrdenInstruccion : qint8;

// The values of the variables declared under one map object while that object runs. A value keeps its address and the
// kind of its variable for the life of the store.
class VCRunVariables
{
public:
    explicit VCRunVariables(VCContenedorMapObjetos const *pContenedor);      // of a sub-object the main one
    virtual ~VCRunVariables();
    VCRunVariables(VCRunVariables const &) = delete;
    VCRunVariables &operator=(VCRunVariables const &) = delete;

    // Under the lock. Where several threads share a store, its values are read as copies: a pointer outlives the lock.
    std::optional<VCDato> CopiaDato(VCIdentificadorPrimario const &id) const;
    std::optional<VCDato> CopiaDato(VCIdentificadorPrimario const &id, int n);
    virtual VCDato *GetDato(VCIdentificadorPrimario const &id) const;        // null for an array too
    virtual VCDato *GetDato(VCIdentificadorPrimario const &id, int n);       // makes the array long enough
    virtual void SetDato(VCIdentificadorPrimario const &id, VCDato const &dato);
    virtual bool SetDato(VCIdentificadorPrimario const &id, int n, VCDato const &dato);
    int GetSizeArray(VCIdentificadorPrimario const &id) const;
    bool OrdenarArray(VCIdentificadorPrimario const &id, EMIOrdenInstruccion eOrden);
    bool AppendDatoArray(VCIdentificadorPrimario const &id, VCDato const &dato);
    bool InsertDatoArray(VCIdentificadorPrimario const &id, int n, VCDato const &dato);
    bool DeleteDatoArray(VCIdentificadorPrimario const &id, int n);
    bool DeleteAllArray(VCIdentificadorPrimario const &id);
    // The value of an element, for readers: none beyond the end, where the array does not grow.
    VCDato const *LeeElemento(VCIdentificadorPrimario const &id, int n) const;
    bool EsArray(VCIdentificadorPrimario const &id) const;
    int GetTipoDato(VCIdentificadorPrimario const &id) const;                // kind of VCDato; a number for an unknown one

    // On the thread that owns the store.
    VCDato *GetDato(VCMapObjeto *pVariable);                                 // made when missing; an array's first element
    VCDato *GetDato(VCMapObjeto *pVariable, int n);
    VCDato *NewDato(VCMapObjeto *pVariable);                                 // the caller owns it
    static VCDato DatoVacio(VCMapObjeto const *pVariable);                   // the empty value of its kind
    void IncrementaDato(VCIdentificadorPrimario const &id);
    bool IncrementaDato(VCIdentificadorPrimario const &id, int n);
    void SaveVariablesModificadas(QByteArray &imagen);
    bool LoadVariablesModificadas(QByteArray const &imagen);                 // false, and nothing changed, for a damaged image
    // The function puts all values back as they are now; the store must still be there.
    std::function<void()> GuardaValores();
    void CopiaValores(VCRunVariables const &otras);                          // of the variables that both have
    // As GetDato and SetDato, for whoever uses the same variable again and again: nPista keeps where it was. Any number of
    // stores and threads may share one.
    VCDato *BuscaDato(VCIdentificadorPrimario const &id, std::atomic<quint64> &nPista) const
    {
        Lugar const *pLugar = BuscaLugar(id, nPista);
        return pLugar ? pLugar->pDato : nullptr;
    }
    void PonValor(VCIdentificadorPrimario const &id, std::atomic<quint64> &nPista, VCValorFormula const &valor);

    VCContenedorMapObjetos const *m_pContenedor;                             // not owned
    bool m_bModificadas = false;

protected:
    void Marca(VCIdentificadorPrimario const &id);

    QMap<VCIdentificadorPrimario, VCDato *> m_mapDatos;                      // owned, as are the elements of the arrays
    QMap<VCIdentificadorPrimario, QList<VCDato *> *> m_mapArrays;
    QMap<VCIdentificadorPrimario, bool> m_mapModificadas;
    mutable QRecursiveMutex m_mutex;                                         // guards the maps

private:
    struct Lugar
    {
        VCIdentificadorPrimario id;
        VCDato *pDato;
        mutable bool bMarcado = false;                                       // in m_mapModificadas
    };

    Lugar const *BuscaLugar(VCIdentificadorPrimario const &id, std::atomic<quint64> &nPista) const
    {
        const quint64 nLugar = nPista.load(std::memory_order_relaxed);
        return quint32(nLugar >> 32) == m_nSerie ? &m_lugares[quint32(nLugar)] : LocalizaLugar(id, nPista);
    }
    Lugar const *LocalizaLugar(VCIdentificadorPrimario const &id, std::atomic<quint64> &nPista) const;
    QList<VCDato *> *Alarga(VCIdentificadorPrimario const &id, qint64 nElementos);
    VCDato *NuevoElemento(VCIdentificadorPrimario const &id, VCDato const &dato) const;

    const quint32 m_nSerie;                                                  // of this store; never 0
    std::vector<Lugar> m_lugares;                                            // those of m_mapDatos as they were made
};
