#pragma once
#include "model/vcobjeto.h"
#include "records/ordenclaves.h"
#include <QByteArray>

// Keys of one length: codes of records to ask the server for.
class VCKeyArray : public VCObjeto
{
public:
    VCKeyArray() = default;
    explicit VCKeyArray(int nKeylen) : m_nKeylen(qMax(0, nKeylen)) {}
    VCKeyArray(VCKeyArray const &otro) : VCObjeto(), m_nKeylen(otro.m_nKeylen) {}         // empty
    ~VCKeyArray() override { RemoveAll(); }
    using VCObjeto::operator=;
    VCKeyArray &operator=(VCKeyArray const &otro);        // takes the length; the keys stay

    void Init();
    void RemoveAll();
    int GetKeylen() const { return m_nKeylen; }
    int GetCuenta() const { return m_aClaves.size(); }
    QByteArray const &GetClave(int n) const { return *m_aClaves.at(n); }

    QByteArray *Add();                                    // zeros, for the caller to fill
    void Add(QByteArray const &clave);
    void RemoveAt(int n);
    void RemoveKey(QByteArray const &clave);
    void RemoveKeys(VCKeyArray const &otro);              // one here for each one there
    void Swaps(int a, int b);

    int KeysCmp(int a, int b) const;
    bool Contiene(QByteArray const &clave, int *pnPosicion) const;          // -1 when it doesn't
    void Ordenar();                                       // also takes the ranges out of force
    bool VerSiLaHaOrdenado() const;
    void AddTramoDeComparacion(int nLongitud, bool bAscendente);
    void ClearTramosDeComparacion() { m_comparacion.Limpia(); }

    bool LoadBinary(QDataStream &flujo) override;         // empty after a damaged image
    void SaveBinary(QDataStream &flujo) const override;

private:
    int m_nKeylen = 0;
    QList<QByteArray *> m_aClaves;                        // owned
    bool m_bOrdenado = false;
    bool m_bPorBytes = false;                             // in the plain order of their bytes, where one may bisect
    VCComparacionClaves m_comparacion;
};
