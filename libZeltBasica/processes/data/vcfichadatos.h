#pragma once
#include "records/vcficha.h"

class VCAccesoDatos;
class VCEntornoDatos;
class VCKeyArray;

// A record of a running data box, on client or server: reads and writes it, computes its formula fields, and loads its
// object fields and masters. Only one thread at a time may use it.
//
// nModo of the searches: 0 the record with the key, 1 the first after it, 2 the last before it, 3 the first from it on, 4
// the last up to it, 5 the first of the index, 6 the last.
class VCFichaDatos : public VCFicha
{
    Q_OBJECT
public:
    // Without pDatos, or if the box doesn't have the table, m_pRegistro is null: all fields are
    // empty, and reading, searching and writing fail.
    VCFichaDatos(VCEntornoDatos *pEntorno, VCAccesoDatos *pDatos, VCIdentificadorPrimario const &idTabla);
    VCFichaDatos(VCFichaDatos const &) = delete;
    VCFichaDatos *CreaVacia() const;                      // an empty record of the same table; the caller owns it
    VCFichaDatos *CreaCopia() const;                      // the caller owns it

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

    // Result of following a path: the record that contains the path's last field, and the identifier of this field. If a
    // pointer field on the way has no master, bEntera is false and idCampo is this pointer field.
    struct VCTramoRuta
    {
        VCFicha *pFicha;
        VCIdentificadorPrimario idCampo;                  // empty for an empty path
        bool bEntera;
        int GetNumeroCampo() const;                       // place of idCampo; -1 if the table has no such field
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
    unsigned int BuscaCodigo(char const *pszCodigo, int nModo);             // null: searches for the record's own code
    bool BuscaLeeCodigo(char const *pszCodigo, int nModo);
    bool BuscaLockLeeCodigo(unsigned int nTransaccion);
    bool BuscaLeeKeyCodigo(QByteArray const &clave);
    bool BuscaMultiLeeKeyCodigo(VCKeyArray const &claves, VCTabladir &tabladir, VCKeyArray &noHalladas);

    // --- Masters and plural links (vcfichadatos_maestros.cpp) ---
    VCFicha *CrearFichaMaestro(VCIdentificadorPrimario const &idCampo) override;
    VCFicha *TicarMaestro(VCIdentificadorPrimario const &idCampo) override { return TicarMaestro(idCampo, 0); }
    // If nModo isn't 0, a direct pointer field gets the code of the master that was found.
    VCFicha *TicarMaestro(VCIdentificadorPrimario const &idCampo, int nModo) override;
    VCFicha *LockTicarMaestro(VCIdentificadorPrimario const &idCampo, unsigned int nTransaccion) override;
    unsigned int BuscaPunteroSingularPluralIndice(int nCampo);
    bool CargarHistorico(VCIdentificadorPrimario const &idHistorico, VCTabladir &tabladir, bool bModo) override;
    VCFichaDatos *CrearFichaHistorico(VCIdentificadorPrimario const &idHistorico);      // the caller owns it; can be null

    VCEntornoDatos *GetEntorno() const { return m_pEntorno; }
    VCAccesoDatos *GetDatos() const { return m_pDatos; }
    VCIdentificadorPrimario const &GetIDTabla() const { return m_idTabla; }
    VCMapObjeto const *GetMapTabla() const;
    bool EsDeTabla(unsigned int nInstancia, VCIdentificadorPrimario const &idTabla) const;

signals:
    void dirChanged();                                    // the record number has changed; the content is already new

protected:
    bool Vacia();                                         // empties the record and returns false

    VCEntornoDatos *const m_pEntorno;                     // not owned, like the next one
    VCAccesoDatos *const m_pDatos;
    const VCIdentificadorPrimario m_idTabla;

private:
    enum ELectura { eDelRegistro, eCalculado, eVacio };
    // Returns where the value of a field is. The value of a computed field is written to dato.
    ELectura LeeEspecial(int nCampo, VCDato &dato);
    bool EsObjetoTexto(int nCampo) const;
    QString TextoObjeto(int nCampo);
    bool LeeRuta(QString const &szRuta, VCDato &dato, std::function<void(VCFicha &, int)> const &lee);

    void AvisaSiCambia(unsigned int nAntes);
    bool Escribe(VCResultado (VCAccesoDatos::*pEscribe)(unsigned int, VCRegistro *), unsigned int nTransaccion);
    bool Bloqueado(VCResultado const &resultado);         // checks the result of a search that locks the record
    char const *GetClaveParaBuscar(char const *pszCodigo, int &nModo);

    // pnTransaccion: null to read the master only, otherwise the transaction that locks it.
    VCFicha *Tica(VCIdentificadorPrimario const &idCampo, int nModo, unsigned int const *pnTransaccion);
    VCFicha *TicaDirecto(int nCampo, VCFichaDatos *pMaestro, int nModo, unsigned int const *pnTransaccion);
    VCFicha *TicaPorClave(int nCampo, VCFichaDatos *pMaestro, QByteArray const &clave, unsigned int const *pnTransaccion);
    VCFicha *TicaHermano(int nCampo, VCFichaDatos *pMaestro, unsigned int const *pnTransaccion);
    unsigned int BuscaPunteroSingularPluralPosicion(int nCampo);
    bool LeeComo(unsigned int nPosicion, unsigned int const *pnTransaccion);
};
