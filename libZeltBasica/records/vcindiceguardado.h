#pragma once
#include "vcreglasregistro.h"
#include <functional>

class VCIdentificadorPrimario;
class VCKeyArray;
class VCKeydirArray;
class VCTabladir;
enum class EMITipoIndice : qint8;

// The stored keys of one index, plain or complex, and all searches over them. Who stores them says how they are walked.
// Results are added to the lists given; finding nothing is no failure.
class VCIndiceGuardado
{
public:
    using EModo = VCClavesGuardadas::EModo;
    using PorClave = std::function<void(char const *pClave, unsigned int nFicha)>;

    explicit VCIndiceGuardado(VCMapObjeto const *pIndice);
    virtual ~VCIndiceGuardado() = default;

    virtual unsigned int Busca(EModo eModo, QByteArray const &clave, QByteArray *pHallada) const = 0;     // 0: none
    virtual void Recorre(QByteArray const &baja, QByteArray const &alta, PorClave const &toma) const = 0;  // in order, both included

    EMITipoIndice GetTipo() const { return m_eTipo; }
    int GetKeylen() const { return m_nKeylen; }

    void BuscaLimites(QByteArray const &baja, QByteArray const &alta, VCTabladir &fichas) const;
    void BuscaLimites(QByteArray const &baja, QByteArray const &alta, VCKeydirArray &claves) const;
    void BuscaClaves(VCKeyArray const &claves, VCTabladir &fichas, VCKeyArray &noHalladas) const;          // exact ones, in their order
    void BuscaFrase(QString const &szFrase, bool bTodas, VCTabladir &fichas) const;                        // words, or their pieces

protected:
    VCMapObjeto const *const m_pIndice;

private:
    const bool m_bComplejo;
    const EMITipoIndice m_eTipo;
    const int m_nKeylen;
};

// A search without an index: the bytes of a field between two values, asked of every record.
class VCFiltroCampo
{
public:
    VCFiltroCampo(VCMapObjeto const *pTabla, VCIdentificadorPrimario const &idCampo, QByteArray const &bajo, QByteArray const &alto);

    bool Existe() const { return m_nLongitud >= 0; }      // the field
    bool Cumple(char const *pBuffer) const;

private:
    const QByteArray m_bajo;
    const QByteArray m_alto;
    unsigned int m_nPosicion = 0;
    int m_nLongitud = -1;
};
