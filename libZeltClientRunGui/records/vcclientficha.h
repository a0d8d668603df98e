#pragma once
#include "processes/data/vcfichadatos.h"
#include <QSet>

class VCMainSucursalRun;
class VCMainSucursalRunData;

// A record on the client. Adds what views need: access to the record caches of its branch,
// and searches for masters by typed values.
class VCClientFicha : public VCFichaDatos
{
    Q_OBJECT
public:
    VCClientFicha(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla);
    // Finds the branch that has opened the table's box. If there is no such table, m_pRegistro is null.
    VCClientFicha(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla);
    VCClientFicha(VCMainSucursalRun *pRama, VCAccesoDatos *pDatos, VCIdentificadorPrimario const &idTabla);
    VCClientFicha(VCClientFicha const &otra);             // with an empty record of the same table

    VCMainSucursalRunData *GetSucursal() const;
    VCMainSucursalRunData *GetInfoHistorico(VCIdentificadorPrimario const &idHistorico, VCIdentificadorPrimario &idTabla,
                                            VCIdentificadorPrimario &idIndice) const;

    bool LeerForRefresh(unsigned int nPosicion);          // leaves the masters unchanged
    bool Refresh();                                       // true: the record has changed; a failure leaves it as it is
    bool HaPasadoAOtro(VCRegistro const &antes) const;    // true: a sub-master that now has another master than before
    // Copies what others have saved into the fields that weren't changed here. True: there was something to copy. A field
    // that both have changed keeps the value from here. Without pszConflictos saving it will fail. With pszConflictos the
    // stored value is added to this text, and the next save replaces it.
    bool MezclaCambiosDeOtros(QString *pszConflictos);

    QString GetRepetidos();                               // names and values of unique fields that another record has, too

    // These don't ask the server.
    bool LeerFromCache(unsigned int nPosicion);
    bool BuscaLeeCodigoFromCache(QByteArray &clave);      // clave returns the key that was searched for
    bool BuscaLeeKeyFromCache(VCIdentificadorPrimario const &idIndice, QByteArray const &clave);

    // Find the master by the value of one of its fields. Without pIndice they use this
    // field's index, and also set the pointer field.
    VCFicha *TicarMaestroOC(VCIdentificadorPrimario const &idCampo, VCIdentificadorPrimario const &idCampoMaestro, QString const *pValor,
                            int nModo, VCMapObjeto const *pIndice);
    VCFicha *TicarMaestroOC(QString const &szRuta, QString const *pValor, int nModo, VCMapObjeto const *pIndice);
    // For painting: never waits for the server. If it returns a master but bHallada is false, the master isn't in the
    // caches: clave is the key to request, or empty.
    VCFicha *TicarMaestroFromCache(VCIdentificadorPrimario const &idCampo, QByteArray &clave, bool &bHallada);

private:
    VCClientFicha(VCMainSucursalRun *pRama, std::pair<VCAccesoDatos *, VCIdentificadorPrimario> const &tabla)
        : VCClientFicha(pRama, tabla.first, tabla.second) {}
    QSet<int> GetCamposQueSeQuedan(VCClientFicha const &guardada);
    bool SigueElSubMaestro(int nPuntero, VCRegistro const &guardado, QSet<int> const &deOtros);
};
