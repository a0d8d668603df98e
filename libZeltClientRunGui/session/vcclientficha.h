#pragma once
#include "model/records/vcficha.h"

class VCKeyArray;
class VCMainSucursalRun;
class VCMainSucursalRunData;

// The client's record holder: a record of one table of a data branch, read and written there. Values that the stored buffer
// doesn't hold are computed, loaded or found through the masters. A holder belongs to one thread at a time.
//
// Searches take a selector: 0 the record with the key, 1 the first after it, 2 the last before it, 3 the first from it on,
// 4 the last up to it, 5 the first of the index, 6 the last.
class VCClientFicha : public VCFicha
{
    Q_OBJECT
public:
    VCClientFicha(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla);
    // In whichever branch of the tree runs the table's box. Without such a table the holder has no record.
    VCClientFicha(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla);
    VCClientFicha(VCClientFicha const &otra);             // an empty record of the same table

    void CrearCalculador() override;
    void Init() override;

    void GetCampo(int nCampo, QString &szTexto) override;
    void GetCampo(int nCampo, QString &szTexto, QString const &szFormato) override;
    void GetCampo(int nCampo, VCDecimal &nValor) override;
    void GetCampo(int nCampo, QDate &fecha) override;
    void GetCampo(int nCampo, QTime &hora) override;
    void GetCampo(int nCampo, QDateTime &tiempo) override;
    void GetCampo(int nCampo, bool &bValor) override;
    void GetCampo(int nCampo, VCDato &dato) override;
    void GetCampo(int nCampo, QVariant &valor) override;
    bool GetCampo(QString const &szRuta, VCDato &dato) override;
    bool GetCampo(QString const &szRuta, VCDato &dato, QString const &szFormato) override;

    // Follows a path up to the record that holds its last field. Where a pointer has no master it stops: bEntera is false and
    // idCampo that pointer.
    struct VCTramoRuta
    {
        VCFicha *pFicha;
        VCIdentificadorPrimario idCampo;                  // empty for an empty path
        bool bEntera;
        int GetNumeroCampo() const;                       // of idCampo; -1 when the table has no such field
    };
    VCTramoRuta SigueRuta(QString const &szRuta);

    // --- Records. Reading 0 empties the holder; so does a read that fails. The writes throw VCTransaccionException when the
    // server has undone the transaction, LockLeer whenever it fails ---
    bool Leer(unsigned int nPosicion) override;
    bool LeerForRefresh(unsigned int nPosicion);          // the masters stay as they are
    bool Refresh();                                       // whether the record changed; on a failure everything stays
    bool LockLeer(unsigned int nPosicion, unsigned int nTransaccion) override;
    bool Agregar(unsigned int nTransaccion) override;
    bool Modificar(unsigned int nTransaccion) override;
    bool ModificarNoAsegurada();
    bool Eliminar(unsigned int nTransaccion) override;
    bool EliminarSinDesactualizar(unsigned int nTransaccion) override;
    bool LoadCampoObjeto(VCIdentificadorPrimario const &idCampo) override;
    VCFicha *LoadCampoObjeto(QString const &szRuta, VCIdentificadorPrimario &idCampo) override;

    // --- Searches ---
    bool ExisteEnIndice(int nIndice) override;
    bool ExisteEnIndicesClaveUnica(QList<VCMapObjeto *> &indices) override;
    bool BuscaLeeKey(VCIdentificadorPrimario const &idIndice, char const *pClave, int nModo) override;
    unsigned int BuscaCodigo(char const *pszCodigo, int nModo);             // null: the code that the record holds
    bool BuscaLeeCodigo(char const *pszCodigo, int nModo);
    bool BuscaLockLeeCodigo(unsigned int nTransaccion);
    bool BuscaLeeKeyCodigo(QByteArray const &clave);
    bool BuscaMultiLeeKeyCodigo(VCKeyArray const &claves, VCTabladir &tabladir, VCKeyArray &noHalladas);

    // Without asking the server.
    bool LeerFromCache(unsigned int nPosicion);
    bool BuscaLeeCodigoFromCache(QByteArray &clave);      // the key it looked for
    bool BuscaLeeKeyFromCache(VCIdentificadorPrimario const &idIndice, QByteArray const &clave);

    // --- Masters and plural links (vcclientficha_maestros.cpp) ---
    VCFicha *CrearFichaMaestro(VCIdentificadorPrimario const &idCampo) override;
    VCFicha *TicarMaestro(VCIdentificadorPrimario const &idCampo) override { return TicarMaestro(idCampo, 0); }
    // With another selector than 0 the field takes the code of the master found.
    VCFicha *TicarMaestro(VCIdentificadorPrimario const &idCampo, int nModo) override;
    VCFicha *LockTicarMaestro(VCIdentificadorPrimario const &idCampo, unsigned int nTransaccion) override;
    // Finds the master by the value of one of its fields, and points to it.
    VCFicha *TicarMaestroOC(VCIdentificadorPrimario const &idCampo, VCIdentificadorPrimario const &idCampoMaestro, QString const *pValor,
                            int nModo, VCMapObjeto const *pIndice);
    VCFicha *TicarMaestroOC(QString const &szRuta, QString const *pValor, int nModo, VCMapObjeto const *pIndice);
    // For painting: never waits for the server. bHallada false with a master: clave is what to read, then it can be had.
    VCFicha *TicarMaestroFromCache(VCIdentificadorPrimario const &idCampo, QByteArray &clave, bool &bHallada);
    unsigned int BuscaPunteroSingularPluralIndice(int nCampo);
    bool CargarHistorico(VCIdentificadorPrimario const &idHistorico, VCTabladir &tabladir, bool bModo) override;
    VCClientFicha *CrearFichaHistorico(VCIdentificadorPrimario const &idHistorico);      // the caller's, or null
    VCMainSucursalRunData *GetInfoHistorico(VCIdentificadorPrimario const &idHistorico, VCIdentificadorPrimario &idTabla,
                                            VCIdentificadorPrimario &idIndice) const;

    VCMainSucursalRunData *GetSucursal() const { return m_pSucursal; }
    VCIdentificadorPrimario const &GetIDTabla() const { return m_idTabla; }
    VCMapObjeto const *GetMapTabla() const;

signals:
    void dirChanged();                                    // another record number, after the record has its new content

private:
    enum ELectura { eDelRegistro, eCalculado, eVacio };
    // Where the value of a field is; a computed one goes to dato.
    ELectura LeeEspecial(int nCampo, VCDato &dato);
    bool EsObjetoTexto(int nCampo) const;
    QString TextoObjeto(int nCampo);
    bool LeeRuta(QString const &szRuta, VCDato &dato, std::function<void(VCFicha &, int)> const &lee);

    void InitMapTabla();
    unsigned int GetPosicion() const;
    void AvisaSiCambia(unsigned int nAntes);
    bool Exige(bool bHecha);
    char const *GetClaveParaBuscar(char const *pszCodigo, int &nModo);
    bool Vacia();                                         // false

    // A master is read as it is, or held for a transaction.
    VCFicha *Tica(VCIdentificadorPrimario const &idCampo, int nModo, unsigned int const *pnTransaccion);
    VCFicha *TicaDirecto(int nCampo, VCClientFicha *pMaestro, int nModo, unsigned int const *pnTransaccion);
    VCFicha *TicaPorClave(int nCampo, VCClientFicha *pMaestro, QByteArray const &clave, unsigned int const *pnTransaccion);
    VCFicha *TicaHermano(int nCampo, VCClientFicha *pMaestro, unsigned int const *pnTransaccion);
    unsigned int BuscaPunteroSingularPluralPosicion(int nCampo);
    bool LeeComo(unsigned int nPosicion, unsigned int const *pnTransaccion);

    VCMainSucursalRunData *m_pSucursal = nullptr;         // not owned
    VCIdentificadorPrimario m_idTabla;
};
