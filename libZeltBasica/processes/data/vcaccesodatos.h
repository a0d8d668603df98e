#pragma once
#include "model/values/vcidentificadorprimario.h"
#include "protocol/vcresultado.h"
#include <QList>

class VCEntornoDatos;
class VCIdentificadorRef;
class VCKeyArray;
class VCMapCaja;
class VCMapObjeto;
class VCRegistro;
class VCTabladir;

// The records of one running data box, as holders and processors need them. A data branch of the client fills it over the
// network, the server over its store. Nothing here throws. The record keeps the code of a failure, too (m_nError).
//
// Selector: 0 equal, 1 first greater, 2 last less, 3 first not less, 4 last not greater, 5 first, 6 last. Keys have the whole
// length of their index; a null one is all zeros.
class VCAccesoDatos
{
public:
    using Id = VCIdentificadorPrimario;

    virtual VCEntornoDatos *GetEntorno() = 0;
    virtual VCMapCaja *GetCajaDatos() const = 0;
    virtual unsigned int GetNumeroInstancia() const = 0;
    VCMapObjeto *GetMapTabla(Id const &idTabla) const;               // of the own box, as the next one
    VCMapObjeto *GetMapIndiceComplejo(Id const &idIndice) const;
    VCMapObjeto *GetMapTabla(VCIdentificadorRef const &ref);         // of any box that can be reached

    // Plural links: a master's details may lie in a box that inherits the master's.
    virtual VCAccesoDatos *GetSucursalHistorica(QString const &szCaja) = 0;
    VCAccesoDatos *GetInfoHistorico(Id const &idTabla, Id const &idHistorico, Id &idTablaHistorico, Id &idIndiceHistorico);

    // --- One record, by its m_nDir ---
    virtual VCResultado LeerRegistro(VCRegistro *pRegistro) = 0;
    virtual VCResultado LockLeerRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) = 0;
    virtual VCResultado LoadCampoObjeto(VCRegistro *pRegistro, Id const &idCampo) = 0;
    virtual VCResultado AgregarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) = 0;
    virtual VCResultado ModificarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) = 0;
    virtual VCResultado ModificarRegistroNoAsegurado(VCRegistro *pRegistro) = 0;        // without a transaction: merged with others' changes
    virtual VCResultado BorrarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) = 0;
    virtual VCResultado BorrarRegistroSinDesactualizar(unsigned int nTransaccion, VCRegistro *pRegistro) = 0;
    virtual bool ExisteEnIndicesClaveUnica(VCRegistro *pRegistro, QList<VCMapObjeto *> &indices) = 0;

    // --- One record, by its key. 0 also when the server gives no answer, of which a run hears by itself (vcintento.h) ---
    virtual unsigned int BusKey(Id const &idTabla, Id const &idIndice, char const *pClave) = 0;
    virtual unsigned int BusKeyCual(int nSelector, Id const &idTabla, Id const &idIndice, char const *pClave, QByteArray *pHallada) = 0;
    virtual VCResultado BusLee(Id const &idTabla, Id const &idIndice, char const *pClave, VCRegistro *pRegistro) = 0;
    virtual VCResultado BusLeeCual(int nSelector, Id const &idTabla, Id const &idIndice, char const *pClave, VCRegistro *pRegistro) = 0;
    virtual VCResultado BusLockLee(unsigned int nTransaccion, Id const &idTabla, Id const &idIndice, char const *pClave,
                                   VCRegistro *pRegistro) = 0;

    // --- Lists, by an index of a table … ---
    virtual VCResultado BusTdLimites(Id const &idTabla, Id const &idIndice, char const *pDesde, char const *pHasta, VCTabladir &tabladir) = 0;
    VCResultado BusTdParte(Id const &idTabla, Id const &idIndice, char const *pPrefijo, int nBytes, VCTabladir &tabladir);
    virtual VCResultado BusTdPalabras(Id const &idTabla, Id const &idIndice, QString const &szPalabras, bool bTodas, VCTabladir &tabladir) = 0;
    virtual VCResultado BusTdTrozosPalabras(Id const &idTabla, Id const &idIndice, QString const &szTrozos, VCTabladir &tabladir) = 0;
    virtual VCResultado BusKeyMultiLeerRegistros(VCRegistro *pRegistro, Id const &idIndice, VCKeyArray const &claves, VCTabladir &tabladir,
                                                 VCKeyArray &noHalladas) = 0;

    // --- … and by a complex index, of the records of its search table ---
    virtual VCResultado BusTdLimitesIC(Id const &idIndice, char const *pDesde, char const *pHasta, VCTabladir &tabladir) = 0;
    VCResultado BusTdParteIC(Id const &idIndice, char const *pPrefijo, int nBytes, VCTabladir &tabladir);
    virtual VCResultado BusTdPalabrasIC(Id const &idIndice, QString const &szPalabras, bool bTodas, VCTabladir &tabladir) = 0;
    virtual VCResultado BusTdTrozosPalabrasIC(Id const &idIndice, QString const &szTrozos, VCTabladir &tabladir) = 0;

protected:
    ~VCAccesoDatos() = default;
};

// The lowest and the highest key that begin so.
struct VCLimitesClave
{
    VCLimitesClave(int nKeylen, char const *pPrefijo, int nBytes);

    QByteArray desde;
    QByteArray hasta;
};
