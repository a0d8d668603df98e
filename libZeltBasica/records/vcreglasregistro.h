#pragma once
#include "protocol/codigos.h"
#include <QByteArray>
#include <QList>
#include <QMap>
#include <QSet>

class VCMapObjeto;
class VCRegistro;

// Access to the stored keys of one table, for the checks before a record is written. The
// server and tables in memory implement it.
class VCClavesGuardadas
{
public:
    enum EModo { Igual, Mayor, Menor, IgualOMayor, IgualOMenor, Primera, Ultima };

    virtual ~VCClavesGuardadas() = default;
    // Returns the record number of the entry that eModo selects relative to clave, in the
    // order of the keys; 0 if there is none.
    virtual unsigned int BusKeyCual(EModo eModo, int nIndice, QByteArray const &clave, QByteArray *pHallada) = 0;
    // Increments the table's counter for codes and returns it in nNumero. False: there is no counter.
    virtual bool SiguienteContador(unsigned int &nNumero);
    virtual bool EstaEnMemoria() const { return false; }
    // True: extension records of a deleted record still have this record's code, so a new record must not get it.
    virtual bool QuedanExtensiones(VCRegistro &) { return false; }
};

// For each field that points to a sub-master: the field itself and those that point to the
// masters above. Together they identify one record.
QMap<int, QSet<int>> GetCaminosASubMaestros(VCMapObjeto const *pTabla);
// True: the changes made here, combined with those that another user has stored meanwhile, would point to a
// sub-master that neither of them has chosen.
bool MezclaSubMaestros(VCRegistro const &registro, QByteArray const &guardado);

// Checks the code and the unique keys of a record before it is stored. Functions that return an
// unsigned short return the protocol's codes.
class VCReglasRegistro
{
public:
    VCReglasRegistro(VCMapObjeto const *pTabla, VCClavesGuardadas &claves);

    // Sets the next automatic code if the table has such codes, and the record's own is missing or in use.
    [[nodiscard]] unsigned short CompruebaAlta(VCRegistro &registro);
    // The old buffer must be that of the stored record, not one that was read earlier.
    [[nodiscard]] unsigned short CompruebaModificacion(VCRegistro &registro, bool &bCambiaCodigo);

    bool EsCodigoAutomatico() const;
    bool EsCodigoCorrecto(VCRegistro const &registro) const;
    bool YaExisteCodigo(VCRegistro &registro);
    QByteArray GetClaveCodigo(VCRegistro &registro) const;           // null if there is no index of codes, or no code
    bool InitClaveAutomatica(VCRegistro &registro);
    bool RefreshClaveAutomaticaSubmaestros(VCRegistro &registro);    // next code within the record's master
    bool ExisteEnIndicesClaveUnica(VCRegistro &registro, QList<VCMapObjeto *> &indices, bool bSoloCambiadas = false);

private:
    bool PasaAlSiguiente(VCRegistro &registro);           // sets the next free code
    bool ExisteEnIndice(VCRegistro &registro, int nIndice);
    void AvisaDesbordado(VCRegistro const &registro) const;
    QList<int> GetAscendientes() const;                              // fields before a sub-master's code in its key

    VCMapObjeto const *m_pTabla;
    VCClavesGuardadas &m_claves;
    int m_nCampoCodigo;
    int m_nIndiceCodigo;
};
