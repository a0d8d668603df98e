#pragma once
#include "vcreglasregistro.h"
#include <functional>

class VCIdentificadorPrimario;
class VCKeyArray;
class VCKeydirArray;
class VCTabladir;
enum class EMITipoIndice : qint8;

// Searches in the stored keys of one index, simple or complex. Derived classes access the keys. Results are added to
// the lists; finding nothing isn't an error.
class VCIndiceGuardado
{
public:
    using EModo = VCClavesGuardadas::EModo;
    using PorClave = std::function<void(char const *pClave, unsigned int nFicha)>;

    explicit VCIndiceGuardado(VCMapObjeto const *pIndice);
    virtual ~VCIndiceGuardado() = default;

    virtual unsigned int Busca(EModo eModo, QByteArray const &clave, QByteArray *pHallada) const = 0;     // record number; 0: none
    // Calls toma() for the entries from baja to alta, in order; both limits are included.
    virtual void Recorre(QByteArray const &baja, QByteArray const &alta, PorClave const &toma) const = 0;

    EMITipoIndice GetTipo() const { return m_eTipo; }
    int GetKeylen() const { return m_nKeylen; }

    void BuscaLimites(QByteArray const &baja, QByteArray const &alta, VCTabladir &fichas) const;
    void BuscaLimites(QByteArray const &baja, QByteArray const &alta, VCKeydirArray &claves) const;
    void BuscaClaves(VCKeyArray const &claves, VCTabladir &fichas, VCKeyArray &noHalladas) const;          // in the order of claves
    void BuscaFrase(QString const &szFrase, bool bTodas, VCTabladir &fichas) const;                        // for indexes of words

protected:
    VCMapObjeto const *const m_pIndice;

private:
    const bool m_bComplejo;
    const EMITipoIndice m_eTipo;
    const int m_nKeylen;
};

// A search without an index: checks for each record that the bytes of a field are between two values.
class VCFiltroCampo
{
public:
    VCFiltroCampo(VCMapObjeto const *pTabla, VCIdentificadorPrimario const &idCampo, QByteArray const &bajo, QByteArray const &alto);

    bool Existe() const { return m_nLongitud >= 0; }      // false: the table has no such field
    bool Cumple(char const *pBuffer) const;

private:
    const QByteArray m_bajo;
    const QByteArray m_alto;
    unsigned int m_nPosicion = 0;
    int m_nLongitud = -1;
};
