#pragma once
#include "protocol/codigos.h"
#include <QByteArray>
#include <QList>
#include <QMap>
#include <QSet>

class VCMapObjeto;
class VCRegistro;

// The stored keys of one table, as the rules of writing a record need them. The server and tables in memory fill it in.
class VCClavesGuardadas
{
public:
    enum EModo { Igual, Mayor, Menor, IgualOMayor, IgualOMenor, Primera, Ultima };

    virtual ~VCClavesGuardadas() = default;
    // The record of the entry that the mode selects relative to the key, in the order of the keys; 0 when there is none.
    virtual unsigned int BusKeyCual(EModo eModo, int nIndice, QByteArray const &clave, QByteArray *pHallada) = 0;
    // The next number of the table's code counter; false where none is kept.
    virtual bool SiguienteContador(unsigned int &nNumero);
    virtual bool EstaEnMemoria() const { return false; }
    // What extends a record that is gone has been left behind under this code: a new record must not get it.
    virtual bool QuedanExtensiones(VCRegistro &) { return false; }
};

// The pointers to sub-masters, each with itself and the fields above it: together they name one record.
QMap<int, QSet<int>> GetCaminosASubMaestros(VCMapObjeto const *pTabla);
// Whether what is changed here and what somebody else has stored meanwhile would together name a sub-master that neither has chosen.
bool MezclaSubMaestros(VCRegistro const &registro, QByteArray const &guardado);

// What a record must fulfil before it is stored: its code and its unique keys. The answers are the protocol's codes.
class VCReglasRegistro
{
public:
    VCReglasRegistro(VCMapObjeto const *pTabla, VCClavesGuardadas &claves);

    [[nodiscard]] unsigned short CompruebaAlta(VCRegistro &registro);              // may give it a code
    // The old buffer is that of the stored record, not what somebody has read once.
    [[nodiscard]] unsigned short CompruebaModificacion(VCRegistro &registro, bool &bCambiaCodigo);

    bool EsCodigoAutomatico() const;
    bool EsCodigoCorrecto(VCRegistro const &registro) const;
    bool YaExisteCodigo(VCRegistro &registro);
    QByteArray GetClaveCodigo(VCRegistro &registro) const;           // null without a code index or a code
    bool InitClaveAutomatica(VCRegistro &registro);
    bool RefreshClaveAutomaticaSubmaestros(VCRegistro &registro);    // within the record's master
    bool ExisteEnIndicesClaveUnica(VCRegistro &registro, QList<VCMapObjeto *> &indices, bool bSoloCambiadas = false);

private:
    bool PasaAlSiguiente(VCRegistro &registro);           // free code after the one that it has
    bool ExisteEnIndice(VCRegistro &registro, int nIndice);
    void AvisaDesbordado(VCRegistro const &registro) const;
    QList<int> GetAscendientes() const;                              // the fields that lead a sub-master's code

    VCMapObjeto const *m_pTabla;
    VCClavesGuardadas &m_claves;
    int m_nCampoCodigo;
    int m_nIndiceCodigo;
};
