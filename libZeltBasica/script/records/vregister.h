#pragma once
#include "model/values/vcidentificadorref.h"
#include "vckorlanobjectforscript.h"
#include <functional>
#include <map>
#include <memory>

class VCCampoObjeto;
class VCFicha;
class VCImagen;
class VCKorlanRegisterListObjectForScript;
class VCKorlanRootObjectForScript;
class VCProcesadorFicha;
class VCProcesadorLista;

// The script class VRegister: a record. An object that a script creates with theRoot gets its own processor from
// setTable(). Others use an existing processor.
class VRegister : public VCKorlanObjectForScript
{
    Q_OBJECT
public:
    enum RegError {
        ErrorNone, ErrorUnknown, ErrorTransUnknown, ErrorAddReg, ErrorDeleteReg, ErrorModifyReg, ErrorRead, ErrorReadLocking,
        ErrorNullDir, ErrorIndexOutOfRange, ErrorRegNotInit, ErrorCount
    };
    Q_ENUM(RegError)
    enum SearchMode { SearchThis, SearchNext, SearchPrev, SearchThisOrNext, SearchThisOrPrev, SearchFirst, SearchLast };
    Q_ENUM(SearchMode)

    VRegister(VCKorlanRootObjectForScript *pRaiz, QObject *pParent);
    VRegister(VCProcesadorFicha *pProcesador, QObject *pParent);
    ~VRegister() override;

    bool InitTable(VCIdentificadorRef const &tabla);      // like setTable(), but without initial contents
    bool CopiaDe(VCFicha const *pFicha);                  // false: another table. Without a table, takes that of pFicha
    void LimpiarNavegante();                              // deletes the list of related records
    VRegister *GetRegisterMaestro(VCIdentificadorPrimario const &idCampo);   // object for the master of a pointer field, or null
    VCProcesadorFicha *GetProcesador() const { return m_pProcesador; }
    VCFicha *GetFicha() const;                            // null until there is a table
    void SetError(int nError) { m_nError = nError; }

    bool m_bProcesadorPropio;                             // true: deletes its processor
    // Called before a record is added or modified. False: it can't be saved.
    std::function<bool()> m_antesDeGuardar;

public slots:
    bool setTable(QString szIdRefTable, bool bInitContenidos = true);
    bool copyFrom(VRegister *pRegister);                  // false: no record, or one of another table

    QObject *fieldToImage(QString szIDPrimarioCampo);     // a new object, child of this one
    void setFieldImage(QString szIDPrimarioCampo, VCImagen *pImage);
    void setFieldImage(int nCampo, VCImagen *pImage);
    QByteArray fieldToByteArray(QString szIDPrimarioCampo);                  // the stored bytes
    void setFieldByteArray(QString szIDPrimarioCampo, QByteArray baBuffer);
    void setFieldByteArray(int nCampo, QByteArray baBuffer);

    void setField(QString szIDPrimarioCampo, QVariant valor);
    void setField(int nCampo, QVariant valor);

    bool exist() const;
    bool isModified() const;

    // These functions need an open transaction.
    bool addRegister();
    bool modifyRegister();
    bool deleteRegister();
    bool deleteRegisterWhithoutDeupdating();

    bool readRegister(QString szIDPrimarioIndice, QVariantList avKeyPartsResol, int nCual);
    bool readNextRegister(QString szIDPrimarioIndice);
    bool readPrevRegister(QString szIDPrimarioIndice);
    bool readFirstRegister(QString szIDPrimarioIndice);
    bool readLastRegister(QString szIDPrimarioIndice);

    bool isOK() const { return m_nError == ErrorNone; }
    int errorNumber() const { return m_nError > ErrorRegNotInit ? int(ErrorUnknown) : m_nError; }
    QString errorMessage() const;

    // --- vregister_relacionados.cpp. This object owns the results ---
    QObject *loadPlurals(QString szIDPrimarioHistorico);
    QObject *readMaster(QString szIDPrimarioCampo);
    QObject *readLockingMaster(QString szIDPrimarioCampo);
    QObject *addRegisterExtension(QString szIdRefExtTable);
    QObject *readRegisterExtension(QString szIdRefExtTable);
    QObject *readLockingRegisterExtension(QString szIdRefExtTable);
    bool deleteRegisterExtension(QString szIdRefExtTable);
    bool runProcess(QString szIDProceso);

protected:
    bool EsDeFormula() const override { return false; }
    void PreparaLectura() const override;

private:
    bool Enlaza(VCIdentificadorRef const &tabla, bool bInitContenidos);
    void Suelta();
    int Campo(QString const &szID) const;                 // -1 when there is none
    bool EsCampo(int nCampo) const;
    VCCampoObjeto *BuscaCampoObjeto(int nCampo);          // loads or creates it; null if not an object field
    unsigned int Transaccion() const;                     // 0: none is open
    bool Escribe(bool (VCFicha::*pOperacion)(unsigned int), int nError);
    bool Guarda(bool (VCFicha::*pOperacion)(unsigned int), int nError);
    bool Busca(QString const &szIndice, int nModo);       // searches from the record's current key
    bool Acaba(int nError);
    void OlvidaMaestro(VCIdentificadorPrimario const &idCampo) const;
    QObject *LeeMaestro(QString const &szCampo, VCFicha *pMaestro);
    template <typename Hace> QObject *EnExtension(QString const &szTabla, bool bConTransaccion, Hace hace);

    struct Maestro
    {
        std::unique_ptr<VCProcesadorFicha> pProcesador;
        std::unique_ptr<VRegister> pRegister;
    };

    mutable unsigned int m_nEscrituras = 0;               // EscriturasDeScript() when masters were last checked
    VCProcesadorFicha *m_pProcesador = nullptr;
    VCKorlanRootObjectForScript *m_pRaiz = nullptr;       // not owned
    int m_nError = ErrorNone;
    QByteArray m_claveHallada;                            // the key by which the last search has found the record
    std::unique_ptr<VCProcesadorLista> m_pProcesadorPlural;                  // declared before its list: deleted later
    std::unique_ptr<VCKorlanRegisterListObjectForScript> m_pPlural;
    std::map<VCIdentificadorPrimario, Maestro> m_maestros;                   // by pointer field
};
