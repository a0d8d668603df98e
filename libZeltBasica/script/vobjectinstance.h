#pragma once
#include "model/emitipomapobjeto.h"
#include "model/values/vcidentificadorref.h"
#include "vcvariablesscript.h"
#include <QVariant>
#include <memory>

class VCKorlanRegisterListObjectForScript;
class VCKorlanRootObjectForScript;
class VCMapObjeto;
class VCProcesador;
class VRegister;

// A map object that a script runs. The script can set the object's local variables before the run and read them afterwards.
class VObjectInstance : public VCVariablesScript
{
    Q_OBJECT
public:
    explicit VObjectInstance(VCKorlanRootObjectForScript *pRaiz, QObject *pParent = nullptr);
    ~VObjectInstance() override;

    void LimpiarProcesadorEntrada();
    void CrearProcesadorEntradaSinOrigen();
    void CrearProcesadorEntradaOrigenFicha(VCMapObjeto const *pTabla);
    void CrearProcesadorEntradaOrigenLista(VCMapObjeto const *pTabla);

public slots:
    QObject *objectInfo() const;
    void setVar(QString szID, QVariant valor);

protected:
    VCDato const *BuscaVariable(QString const &szID) const override;
    void PonObjeto(EMITipoMapObjeto eTipo, QString const &szIdRef);
    void PonObjetoConSuEntrada(EMITipoMapObjeto eTipo, QString const &szIdRef);          // also creates a processor for its data
    bool CopiaEnEntrada(VRegister const *pRegister);      // false: other kind of data, or other table
    bool CopiaEnEntrada(VCKorlanRegisterListObjectForScript const *pLista);
    void PonProcesador(VCProcesador *pProcesador);
    VCProcesador *Ejecuta(bool &bOk);                     // returns the output, which the caller owns, or null

    VCKorlanRootObjectForScript *m_pRaiz;                 // not owned; null: nothing can be run
    VCMapObjeto const *m_pObjeto = nullptr;
    std::unique_ptr<VCProcesador> m_pEntrada;
};

// A search, whose result is a list.
class VQuery : public VObjectInstance
{
    Q_OBJECT
public:
    explicit VQuery(VCKorlanRootObjectForScript *pRaiz, QObject *pParent = nullptr);
    ~VQuery() override;

public slots:
    void setQuery(QString szIdRefQuery);
    bool exec();
    QObject *result() const;

private:
    std::unique_ptr<VCKorlanRegisterListObjectForScript> m_pResultado;
};

// A locator, whose result is a record.
class VFinder : public VObjectInstance
{
    Q_OBJECT
public:
    explicit VFinder(VCKorlanRootObjectForScript *pRaiz, QObject *pParent = nullptr);
    ~VFinder() override;

public slots:
    void setFinder(QString szIdRefFinder);
    bool exec();
    QObject *result() const;

private:
    std::unique_ptr<VRegister> m_pResultado;
};

class VProcess : public VObjectInstance
{
    Q_OBJECT
public:
    enum RunMode { RunInThisThread, RunInNewThread, RunInServer, RunInServerAsync };
    Q_ENUM(RunMode)

    explicit VProcess(VCKorlanRootObjectForScript *pRaiz, QObject *pParent = nullptr);
    ~VProcess() override;

public slots:
    void setProcess(QString szIdRefProcess);
    bool setRegisterIn(VRegister *pVRegisterIn) { return CopiaEnEntrada(pVRegisterIn); }
    bool setRegisterListIn(VCKorlanRegisterListObjectForScript *pVRegisterListIn) { return CopiaEnEntrada(pVRegisterListIn); }
    bool exec(int nRunIn = 0, QString szIdRefCola = QString());
    QObject *result() const;

private:
    void Limpia();

    std::unique_ptr<VRegister> m_pFicha;                  // at most one of the two is set
    std::unique_ptr<VCKorlanRegisterListObjectForScript> m_pLista;
};
