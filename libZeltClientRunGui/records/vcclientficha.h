#pragma once
#include "processes/data/vcfichadatos.h"
#include <QSet>

class VCMainSucursalRun;
class VCMainSucursalRunData;

// The client's record holder. It adds what views need: the record caches of its branch, and masters found by what is typed.
class VCClientFicha : public VCFichaDatos
{
    Q_OBJECT
public:
    VCClientFicha(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla);
    // In whichever branch of the tree runs the table's box. Without such a table the holder has no record.
    VCClientFicha(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla);
    VCClientFicha(VCMainSucursalRun *pRama, VCAccesoDatos *pDatos, VCIdentificadorPrimario const &idTabla);
    VCClientFicha(VCClientFicha const &otra);             // an empty record of the same table

    VCMainSucursalRunData *GetSucursal() const;
    VCMainSucursalRunData *GetInfoHistorico(VCIdentificadorPrimario const &idHistorico, VCIdentificadorPrimario &idTabla,
                                            VCIdentificadorPrimario &idIndice) const;

    bool LeerForRefresh(unsigned int nPosicion);          // the masters stay as they are
    bool Refresh();                                       // whether the record changed; on a failure everything stays
    bool HaPasadoAOtro(VCRegistro const &antes) const;    // a sub-master that belonged to another master then
    // What others have saved meanwhile goes into the fields that nobody has changed here; true when there was any. One that both
    // have changed still counts as read before, so that saving it fails. With pszConflictos its value there is added to that
    // text, and then the next save replaces it.
    bool MezclaCambiosDeOtros(QString *pszConflictos);

    QString GetRepetidos();                               // its contents that another record has, of those that no two may share

    // Without asking the server.
    bool LeerFromCache(unsigned int nPosicion);
    bool BuscaLeeCodigoFromCache(QByteArray &clave);      // the key it looked for
    bool BuscaLeeKeyFromCache(VCIdentificadorPrimario const &idIndice, QByteArray const &clave);

    // Finds the master by the value of one of its fields, and points to it.
    VCFicha *TicarMaestroOC(VCIdentificadorPrimario const &idCampo, VCIdentificadorPrimario const &idCampoMaestro, QString const *pValor,
                            int nModo, VCMapObjeto const *pIndice);
    VCFicha *TicarMaestroOC(QString const &szRuta, QString const *pValor, int nModo, VCMapObjeto const *pIndice);
    // For painting: never waits for the server. bHallada false with a master: clave is what to read, then it can be had.
    VCFicha *TicarMaestroFromCache(VCIdentificadorPrimario const &idCampo, QByteArray &clave, bool &bHallada);

private:
    VCClientFicha(VCMainSucursalRun *pRama, std::pair<VCAccesoDatos *, VCIdentificadorPrimario> const &tabla)
        : VCClientFicha(pRama, tabla.first, tabla.second) {}
    QSet<int> GetCamposQueSeQuedan(VCClientFicha const &guardada);
    bool SigueElSubMaestro(int nPuntero, VCRegistro const &guardado, QSet<int> const &deOtros);
};
