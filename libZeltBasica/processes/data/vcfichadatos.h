#pragma once
#include "records/vcficha.h"

class VCAccesoDatos;
class VCEntornoDatos;
class VCKeyArray;

// A record of one table of a running data box, read and written there, in the client or on the server. Values that the stored
// buffer doesn't hold are computed, loaded or found through the masters. A holder belongs to one thread at a time.
//
// Searches take a selector: 0 the record with the key, 1 the first after it, 2 the last before it, 3 the first from it on,
// 4 the last up to it, 5 the first of the index, 6 the last.
class VCFichaDatos : public VCFicha
{
    Q_OBJECT
public:
    // Without pDatos, or without such a table there, the holder has no record: m_pRegistro is null, all fields are empty,
    // and what reads, searches or writes fails.
    VCFichaDatos(VCEntornoDatos *pEntorno, VCAccesoDatos *pDatos, VCIdentificadorPrimario const &idTabla);
    VCFichaDatos(VCFichaDatos const &) = delete;
    VCFichaDatos *CreaVacia() const;                      // of the same table; the caller's, as the next one
    VCFichaDatos *CreaCopia() const;

    void CrearCalculador() final;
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

    // --- Records ---
    // Reading record 0, or a failed read, empties the object. Writes throw a VCTransaccionException if the server has
    // rolled back the transaction, if a request of the run got no reply, or if the record is locked and the run can roll
    // back its own part of the transaction. LockLeer() throws if it fails, except for record 0.
    bool Leer(unsigned int nPosicion) override;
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

    // --- Masters and plural links (vcfichadatos_maestros.cpp) ---
    VCFicha *CrearFichaMaestro(VCIdentificadorPrimario const &idCampo) override;
    VCFicha *TicarMaestro(VCIdentificadorPrimario const &idCampo) override { return TicarMaestro(idCampo, 0); }
    // With another selector than 0 the field takes the code of the master found.
    VCFicha *TicarMaestro(VCIdentificadorPrimario const &idCampo, int nModo) override;
    VCFicha *LockTicarMaestro(VCIdentificadorPrimario const &idCampo, unsigned int nTransaccion) override;
    unsigned int BuscaPunteroSingularPluralIndice(int nCampo);
    bool CargarHistorico(VCIdentificadorPrimario const &idHistorico, VCTabladir &tabladir, bool bModo) override;
    VCFichaDatos *CrearFichaHistorico(VCIdentificadorPrimario const &idHistorico);      // the caller's, or null

    VCEntornoDatos *GetEntorno() const { return m_pEntorno; }
    VCAccesoDatos *GetDatos() const { return m_pDatos; }
    VCIdentificadorPrimario const &GetIDTabla() const { return m_idTabla; }
    VCMapObjeto const *GetMapTabla() const;
    bool EsDeTabla(unsigned int nInstancia, VCIdentificadorPrimario const &idTabla) const;

signals:
    void dirChanged();                                    // another record number, after the record has its new content

protected:
    bool Vacia();                                         // false

    VCEntornoDatos *const m_pEntorno;                     // not owned, as the next one
    VCAccesoDatos *const m_pDatos;
    const VCIdentificadorPrimario m_idTabla;

private:
    enum ELectura { eDelRegistro, eCalculado, eVacio };
    // Where the value of a field is; a computed one goes to dato.
    ELectura LeeEspecial(int nCampo, VCDato &dato);
    bool EsObjetoTexto(int nCampo) const;
    QString TextoObjeto(int nCampo);
    bool LeeRuta(QString const &szRuta, VCDato &dato, std::function<void(VCFicha &, int)> const &lee);

    void AvisaSiCambia(unsigned int nAntes);
    bool Escribe(VCResultado (VCAccesoDatos::*pEscribe)(unsigned int, VCRegistro *), unsigned int nTransaccion);
    bool Bloqueado(VCResultado const &resultado);         // of a search that holds what it finds
    char const *GetClaveParaBuscar(char const *pszCodigo, int &nModo);

    // A master is read as it is, or held for a transaction.
    VCFicha *Tica(VCIdentificadorPrimario const &idCampo, int nModo, unsigned int const *pnTransaccion);
    VCFicha *TicaDirecto(int nCampo, VCFichaDatos *pMaestro, int nModo, unsigned int const *pnTransaccion);
    VCFicha *TicaPorClave(int nCampo, VCFichaDatos *pMaestro, QByteArray const &clave, unsigned int const *pnTransaccion);
    VCFicha *TicaHermano(int nCampo, VCFichaDatos *pMaestro, unsigned int const *pnTransaccion);
    unsigned int BuscaPunteroSingularPluralPosicion(int nCampo);
    bool LeeComo(unsigned int nPosicion, unsigned int const *pnTransaccion);
};
