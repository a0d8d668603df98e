#pragma once
#include "model/values/vcidentificadorref.h"
#include "records/clavesbusqueda.h"

class VCAccesoDatos;
class VCEntornoDatos;
class VCTabladir;
enum class EMITipoIndice : qint8;

// Searches an index of a table, or a complex index, by the values of its parts.
class VCIndiceBuscado
{
public:
    VCIndiceBuscado(VCEntornoDatos &entorno, VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &idIndice);
    VCIndiceBuscado(VCEntornoDatos &entorno, VCIdentificadorRef const &indiceComplejo);

    bool Existe() const { return m_pIndice != nullptr; }  // if false, call none of the other functions
    bool EsComplejo() const { return !m_pTabla; }
    VCMapObjeto const *GetMapIndice() const { return m_pIndice; }
    VCIdentificadorRef GetTablaHallada() const;           // table of the records that it finds
    EMITipoIndice GetTipo() const;
    bool EsDePalabras() const;                            // of words or of parts of words
    int GetNumeroPartes() const;

    bool BuscaParte(QList<VCDato> const &valores, VCTabladir &tabladir) const;           // without values: all records
    bool BuscaPrefijo(QByteArray const &prefijo, VCTabladir &tabladir) const;            // keys that begin with prefijo
    bool BuscaLimites(QList<VCDato> const &desde, QList<VCDato> const &hasta, VCTabladir &tabladir) const;
    bool BuscaPalabras(QList<VCDato> const &valores, bool bTodas, VCTabladir &tabladir) const;

protected:
    bool CalculaClave(QList<VCDato> const &valores, E_ModoBus eModo, QByteArray &clave) const;

    VCAccesoDatos *m_pDatos = nullptr;
    VCMapObjeto const *m_pTabla = nullptr;
    VCMapObjeto const *m_pIndice = nullptr;
};
