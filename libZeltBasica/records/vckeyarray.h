#pragma once
#include "model/vcobjeto.h"
#include "records/ordenclaves.h"
#include <QByteArray>

// A list of keys with the same length, such as the codes of records to request from the server.
class VCKeyArray : public VCObjeto
{
public:
    VCKeyArray() = default;
    explicit VCKeyArray(int nKeylen) : m_nKeylen(qMax(0, nKeylen)) {}
    VCKeyArray(VCKeyArray const &otro) : VCObjeto(), m_nKeylen(otro.m_nKeylen) {}         // doesn't copy keys
    ~VCKeyArray() override { RemoveAll(); }
    using VCObjeto::operator=;
    VCKeyArray &operator=(VCKeyArray const &otro);        // copies only the key length

    void Init();
    void RemoveAll();
    int GetKeylen() const { return m_nKeylen; }
    int GetCuenta() const { return m_aClaves.size(); }
    QByteArray const &GetClave(int n) const { return *m_aClaves.at(n); }

    QByteArray *Add();                                    // all zeros; the caller fills it
    void Add(QByteArray const &clave);
    void RemoveAt(int n);
    void RemoveKey(QByteArray const &clave);
    void RemoveKeys(VCKeyArray const &otro);              // removes one equal key for each key in otro
    void Swaps(int a, int b);

    int KeysCmp(int a, int b) const;
    bool Contiene(QByteArray const &clave, int *pnPosicion) const;          // *pnPosicion: -1 if not found
    void Ordenar();                                       // also deletes the ranges for comparison
    bool VerSiLaHaOrdenado() const;
    void AddTramoDeComparacion(int nLongitud, bool bAscendente);
    void ClearTramosDeComparacion() { m_comparacion.Limpia(); }

    bool LoadBinary(QDataStream &flujo) override;         // false: damaged data; the list is empty
    void SaveBinary(QDataStream &flujo) const override;

private:
    int m_nKeylen = 0;
    QList<QByteArray *> m_aClaves;                        // owned
    bool m_bOrdenado = false;
    bool m_bPorBytes = false;                             // sorted by plain bytes: allows a binary search
    VCComparacionClaves m_comparacion;
};
