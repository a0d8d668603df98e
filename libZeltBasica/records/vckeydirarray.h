#pragma once
#include "model/vcobjeto.h"
#include "records/ordenclaves.h"
#include <QByteArray>

class VCKrtlBlockingSocket;
class VCMapObjeto;
class VCTabladir;
enum class EMITipoIndice : qint8;

// The entries of one index: a key and the record number, which has 4 bytes, the highest
// first. Only the key is compared when sorting.
class VCKeydirArray : public VCObjeto
{
public:
    VCKeydirArray() = default;
    VCKeydirArray(EMITipoIndice eTipoIndice, int nKeylen) : m_eTipoIndice(eTipoIndice), m_nKeylen(qMax(0, nKeylen)) {}
    explicit VCKeydirArray(VCMapObjeto const *pIndice);
    VCKeydirArray(VCKeydirArray const &otro) : VCObjeto(), m_eTipoIndice(otro.m_eTipoIndice), m_nKeylen(otro.m_nKeylen) {}       // empty
    ~VCKeydirArray() override { RemoveAll(); }
    using VCObjeto::operator=;
    VCKeydirArray &operator=(VCKeydirArray const &otro);  // copies only type and key length

    void Init();
    void RemoveAll();
    void Renueva(VCMapObjeto const *pIndice);             // deletes the entries; takes type and length of the index
    EMITipoIndice GetTipoIndice() const { return m_eTipoIndice; }
    int GetKeylen() const { return m_nKeylen; }
    int GetEntrylen() const { return m_nKeylen + 4; }
    int GetCuenta() const { return m_aEntradas.size(); }
    QByteArray const &GetEntrada(int n) const { return *m_aEntradas.at(n); }
    unsigned int GetDir(int n) const;

    QByteArray *Add();                                    // all zeros; the caller fills it
    void Add(char const *pClave, unsigned int nDir);
    void Add(QByteArray const &entrada);
    void RemoveAt(int n);
    void QuitaComunes(VCKeydirArray &otro);               // removes pairs of equal entries from both lists
    void Swaps(int a, int b);

    int KeysCmp(int a, int b) const;
    bool Contiene(QByteArray const &entrada, int *pnPosicion) const;        // a whole entry; *pnPosicion: -1 if not found
    void Ordenar(VCKrtlBlockingSocket *pSocket);          // sends its progress to pSocket, unless null; deletes the ranges
    bool VerSiLaHaOrdenado() const;
    void AddTramoDeComparacion(int nLongitud, bool bAscendente);
    void ClearTramosDeComparacion() { m_comparacion.Limpia(); }
    void LlenaTabladir(VCTabladir *pTabladir) const;

    bool LoadBinary(QDataStream &flujo) override;         // false: damaged data; the list is empty
    void SaveBinary(QDataStream &flujo) const override;

private:
    EMITipoIndice m_eTipoIndice {};
    int m_nKeylen = 0;
    QList<QByteArray *> m_aEntradas;                      // owned
    bool m_bOrdenado = true;
    bool m_bPorBytes = true;                              // sorted by plain bytes: allows a binary search
    VCComparacionClaves m_comparacion;
};
