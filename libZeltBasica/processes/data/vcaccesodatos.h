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

// Access to the records of one running data box. The client's data branch implements it over the network, the server with
// its store. None of these functions throws. A record also keeps the code of a failure (m_nError).
//
// nSelector: 0 the equal key, 1 the first greater one, 2 the last smaller one, 3 the first greater or equal one, 4 the last
// smaller or equal one, 5 the first, 6 the last. Keys have the full length of their index; a null key consists of zeros.
class VCAccesoDatos
{
public:
    using Id = VCIdentificadorPrimario;

    virtual VCEntornoDatos *GetEntorno() = 0;
    virtual VCMapCaja *GetCajaDatos() const = 0;
    virtual unsigned int GetNumeroInstancia() const = 0;
    VCMapObjeto *GetMapTabla(Id const &idTabla) const;               // in this box, like the next one
    VCMapObjeto *GetMapIndiceComplejo(Id const &idIndice) const;
    VCMapObjeto *GetMapTabla(VCIdentificadorRef const &ref);         // in any accessible box

    // Plural links (históricos): the details of a master can be in a box that inherits from the master's box.
    virtual VCAccesoDatos *GetSucursalHistorica(QString const &szCaja) = 0;
    VCAccesoDatos *GetInfoHistorico(Id const &idTabla, Id const &idHistorico, Id &idTablaHistorico, Id &idIndiceHistorico);

    // --- One record, by its m_nDir ---
    virtual VCResultado LeerRegistro(VCRegistro *pRegistro) = 0;
    virtual VCResultado LockLeerRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) = 0;
    virtual VCResultado LoadCampoObjeto(VCRegistro *pRegistro, Id const &idCampo) = 0;
    virtual VCResultado AgregarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) = 0;
    virtual VCResultado ModificarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) = 0;
    // Writes without a transaction. Keeps what others have changed in the record meanwhile.
    virtual VCResultado ModificarRegistroNoAsegurado(VCRegistro *pRegistro) = 0;
    virtual VCResultado BorrarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) = 0;
    virtual VCResultado BorrarRegistroSinDesactualizar(unsigned int nTransaccion, VCRegistro *pRegistro) = 0;
    virtual bool ExisteEnIndicesClaveUnica(VCRegistro *pRegistro, QList<VCMapObjeto *> &indices) = 0;

    // --- One record, by its key. 0: not found, or no reply from the server, which ends a run (vcintento.h) ---
    virtual unsigned int BusKey(Id const &idTabla, Id const &idIndice, char const *pClave) = 0;
    virtual unsigned int BusKeyCual(int nSelector, Id const &idTabla, Id const &idIndice, char const *pClave, QByteArray *pHallada) = 0;
    virtual VCResultado BusLee(Id const &idTabla, Id const &idIndice, char const *pClave, VCRegistro *pRegistro) = 0;
    virtual VCResultado BusLeeCual(int nSelector, Id const &idTabla, Id const &idIndice, char const *pClave, VCRegistro *pRegistro) = 0;
    virtual VCResultado BusLockLee(unsigned int nTransaccion, Id const &idTabla, Id const &idIndice, char const *pClave,
                                   VCRegistro *pRegistro) = 0;

    // --- Lists, by an index of a table ---
    virtual VCResultado BusTdLimites(Id const &idTabla, Id const &idIndice, char const *pDesde, char const *pHasta, VCTabladir &tabladir) = 0;
    VCResultado BusTdParte(Id const &idTabla, Id const &idIndice, char const *pPrefijo, int nBytes, VCTabladir &tabladir);
    virtual VCResultado BusTdPalabras(Id const &idTabla, Id const &idIndice, QString const &szPalabras, bool bTodas, VCTabladir &tabladir) = 0;
    virtual VCResultado BusTdTrozosPalabras(Id const &idTabla, Id const &idIndice, QString const &szTrozos, VCTabladir &tabladir) = 0;
    virtual VCResultado BusKeyMultiLeerRegistros(VCRegistro *pRegistro, Id const &idIndice, VCKeyArray const &claves, VCTabladir &tabladir,
                                                 VCKeyArray &noHalladas) = 0;

    // --- Lists, by a complex index: records of its search table ---
    virtual VCResultado BusTdLimitesIC(Id const &idIndice, char const *pDesde, char const *pHasta, VCTabladir &tabladir) = 0;
    VCResultado BusTdParteIC(Id const &idIndice, char const *pPrefijo, int nBytes, VCTabladir &tabladir);
    virtual VCResultado BusTdPalabrasIC(Id const &idIndice, QString const &szPalabras, bool bTodas, VCTabladir &tabladir) = 0;
    virtual VCResultado BusTdTrozosPalabrasIC(Id const &idIndice, QString const &szTrozos, VCTabladir &tabladir) = 0;

protected:
    ~VCAccesoDatos() = default;
};

// The lowest and the highest key that begin with a prefix.
struct VCLimitesClave
{
    VCLimitesClave(int nKeylen, char const *pPrefijo, int nBytes);

    QByteArray desde;
    QByteArray hasta;
};
