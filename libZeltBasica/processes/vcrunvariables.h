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

// The values of the variables that are declared in a map object, while this object runs. The value of a variable that isn't
// an array keeps its address and type while the store exists.
class VCRunVariables
{
public:
    explicit VCRunVariables(VCContenedorMapObjetos const *pContenedor);      // for a sub-object: the variables of its main object
    virtual ~VCRunVariables();
    VCRunVariables(VCRunVariables const &) = delete;
    VCRunVariables &operator=(VCRunVariables const &) = delete;

    // These functions can be called from any thread. Threads that share a store must use CopiaDato(), because the
    // returned pointers aren't protected by the lock.
    std::optional<VCDato> CopiaDato(VCIdentificadorPrimario const &id) const;
    std::optional<VCDato> CopiaDato(VCIdentificadorPrimario const &id, int n);
    virtual VCDato *GetDato(VCIdentificadorPrimario const &id) const;        // null for arrays too
    virtual VCDato *GetDato(VCIdentificadorPrimario const &id, int n);       // enlarges the array if necessary
    virtual void SetDato(VCIdentificadorPrimario const &id, VCDato const &dato);
    virtual bool SetDato(VCIdentificadorPrimario const &id, int n, VCDato const &dato);
    int GetSizeArray(VCIdentificadorPrimario const &id) const;
    bool OrdenarArray(VCIdentificadorPrimario const &id, EMIOrdenInstruccion eOrden);
    bool AppendDatoArray(VCIdentificadorPrimario const &id, VCDato const &dato);
    bool InsertDatoArray(VCIdentificadorPrimario const &id, int n, VCDato const &dato);
    bool DeleteDatoArray(VCIdentificadorPrimario const &id, int n);
    bool DeleteAllArray(VCIdentificadorPrimario const &id);
    // Returns an element without enlarging the array. Null: there is no such element.
    VCDato const *LeeElemento(VCIdentificadorPrimario const &id, int n) const;
    bool EsArray(VCIdentificadorPrimario const &id) const;
    int GetTipoDato(VCIdentificadorPrimario const &id) const;                // type of VCDato; eNumero if the variable is unknown

    // Only on the thread that owns the store.
    VCDato *GetDato(VCMapObjeto *pVariable);                                 // creates a missing value; array: first element
    VCDato *GetDato(VCMapObjeto *pVariable, int n);
    VCDato *NewDato(VCMapObjeto *pVariable);                                 // the caller owns it
    static VCDato DatoVacio(VCMapObjeto const *pVariable);                   // empty value of the variable's type
    void IncrementaDato(VCIdentificadorPrimario const &id);
    bool IncrementaDato(VCIdentificadorPrimario const &id, int n);
    void SaveVariablesModificadas(QByteArray &imagen);
    bool LoadVariablesModificadas(QByteArray const &imagen);                 // false: damaged data; nothing changes
    // Returns a function that restores the present values. The store must still exist when it is called.
    std::function<void()> GuardaValores();
    void CopiaValores(VCRunVariables const &otras);                          // copies the variables that both stores have
    // Like GetDato() and SetDato(), but faster for repeated access, because nPista caches the variable's place.
    // Several stores and threads can share one nPista.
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
        mutable bool bMarcado = false;                                       // already in m_mapModificadas
    };

    Lugar const *BuscaLugar(VCIdentificadorPrimario const &id, std::atomic<quint64> &nPista) const
    {
        const quint64 nLugar = nPista.load(std::memory_order_relaxed);
        return quint32(nLugar >> 32) == m_nSerie ? &m_lugares[quint32(nLugar)] : LocalizaLugar(id, nPista);
    }
    Lugar const *LocalizaLugar(VCIdentificadorPrimario const &id, std::atomic<quint64> &nPista) const;
    QList<VCDato *> *Alarga(VCIdentificadorPrimario const &id, qint64 nElementos);
    VCDato *NuevoElemento(VCIdentificadorPrimario const &id, VCDato const &dato) const;

    const quint32 m_nSerie;                                                  // serial number of this store; never 0
    std::vector<Lugar> m_lugares;                                            // the values of m_mapDatos, in order of creation
};
