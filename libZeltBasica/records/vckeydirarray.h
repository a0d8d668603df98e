#pragma once
#include "model/vcobjeto.h"
#include "records/ordenclaves.h"
#include <QByteArray>

class VCKrtlBlockingSocket;
class VCMapObjeto;
class VCTabladir;
enum class EMITipoIndice : qint8;

// Keys of one index, each followed by the position of its record: 4 bytes, the highest first, which take no part in
// comparisons.
class VCKeydirArray : public VCObjeto
{
public:
    VCKeydirArray() = default;
    VCKeydirArray(EMITipoIndice eTipoIndice, int nKeylen) : m_eTipoIndice(eTipoIndice), m_nKeylen(qMax(0, nKeylen)) {}
    explicit VCKeydirArray(VCMapObjeto const *pIndice);
    VCKeydirArray(VCKeydirArray const &otro) : VCObjeto(), m_eTipoIndice(otro.m_eTipoIndice), m_nKeylen(otro.m_nKeylen) {}       // empty
    ~VCKeydirArray() override { RemoveAll(); }
    using VCObjeto::operator=;
    VCKeydirArray &operator=(VCKeydirArray const &otro);  // takes type and length; the entries stay

    void Init();
    void RemoveAll();
    void Renueva(VCMapObjeto const *pIndice);             // empty, with the type and length that the index has now
    EMITipoIndice GetTipoIndice() const { return m_eTipoIndice; }
    int GetKeylen() const { return m_nKeylen; }
    int GetEntrylen() const { return m_nKeylen + 4; }
    int GetCuenta() const { return m_aEntradas.size(); }
    QByteArray const &GetEntrada(int n) const { return *m_aEntradas.at(n); }
    unsigned int GetDir(int n) const;

    QByteArray *Add();                                    // zeros, for the caller to fill
    void Add(char const *pClave, unsigned int nDir);
    void Add(QByteArray const &entrada);
    void RemoveAt(int n);
    void QuitaComunes(VCKeydirArray &otro);               // out of both, entry by entry
    void Swaps(int a, int b);

    int KeysCmp(int a, int b) const;
    bool Contiene(QByteArray const &entrada, int *pnPosicion) const;        // a whole entry; -1 when it doesn't
    void Ordenar(VCKrtlBlockingSocket *pSocket);          // tells its progress there, or null. Takes the ranges out of force
    bool VerSiLaHaOrdenado() const;
    void AddTramoDeComparacion(int nLongitud, bool bAscendente);
    void ClearTramosDeComparacion() { m_comparacion.Limpia(); }
    void LlenaTabladir(VCTabladir *pTabladir) const;

    bool LoadBinary(QDataStream &flujo) override;         // empty after a damaged image
    void SaveBinary(QDataStream &flujo) const override;

private:
    EMITipoIndice m_eTipoIndice {};
    int m_nKeylen = 0;
    QList<QByteArray *> m_aEntradas;                      // owned
    bool m_bOrdenado = true;
    bool m_bPorBytes = true;                              // in the plain order of their bytes, where one may bisect
    VCComparacionClaves m_comparacion;
};
