#pragma once
#include "model/values/vcidentificadorref.h"
#include "vcvariablesscript.h"
#include <QVariant>

class VCKorlanRegisterListObjectForScript;
class VCMapObjeto;
class VCProcesador;
class VRegister;
enum class EMIModoEjecucionInstruccion : qint8;

// The object theRoot of scripts: gives access to the processor that runs the script. Each
// program that runs scripts has a derived class.
class VCKorlanRootObjectForScript : public VCValoresScript
{
    Q_OBJECT
public:
    VCKorlanRootObjectForScript(VCProcesador *pProcesador, QObject *pParent) : VCValoresScript(pParent), m_pProcesador(pProcesador) {}

    void createInputInterno();                            // creates the object for the processor's record or list, as a child
    VCProcesador *GetProcesador() const { return m_pProcesador; }
    // Runs a process on the processor pEntrada. Returns the process's output, which the caller owns, or null. If the
    // run succeeds, sets bResultado to the value that the process has returned.
    VCProcesador *EjecutarProceso(EMIModoEjecucionInstruccion eModo, VCIdentificadorRef const &cola, VCMapObjeto const *pProceso,
                                  VCProcesador *pEntrada, bool &bResultado);

    // The caller owns the processors that these functions return.
    virtual VCProcesador *CrearProcesadorSinOrigen() = 0;
    virtual VCProcesador *CrearProcesadorFicha(VCIdentificadorRef const &tabla) = 0;
    virtual VCProcesador *CrearProcesadorLista(VCIdentificadorRef const &tabla) = 0;
    virtual VCProcesador *EjecutarObjeto(VCMapObjeto const *pObjeto, VCProcesador *pEntrada, bool &bOk) = 0;

    VRegister *m_pEntradaFicha = nullptr;                 // at most one of these two is set
    VCKorlanRegisterListObjectForScript *m_pEntradaLista = nullptr;
    VCMapObjeto const *m_pObjeto = nullptr;               // the map object whose script runs

public slots:
    int objectType() const;
    QString objectName() const;
    int inputType() const;                                // 0 nothing, 1 a record, 2 a list
    int outputType() const;
    QObject *objectInfo() const;

    QString varToString(QString szID, int nIndex) const;
    double varToDouble(QString szID, int nIndex) const;
    qint64 varToInt(QString szID, int nIndex) const;
    bool varToBool(QString szID, int nIndex) const;
    QDateTime varToDateTime(QString szID, int nIndex) const;
    QDate varToDate(QString szID, int nIndex) const;
    QTime varToTime(QString szID, int nIndex) const;
    void setVar(QString szID, QVariant valor);
    void setVar(QString szID, int nIndex, QVariant valor);

    int listSize() const override;
    int listPos() const override;

    virtual bool beginTrans(QString szTitulo);            // false also if one is already open
    virtual bool existTrans() const;
    virtual bool commitTrans();
    virtual bool rollbackTrans();

    void initProgressBar();
    void endProgressBar();
    void setTitle(QString szTitulo);
    void setProgress(int nPorcentaje);
    void clientEntertainer();                             // sends the progress to a remote client, so that it goes on waiting

    QObject *content() const;
    QObject *dataView() const;
    bool runProcess(QString szIDProceso);
    QVariant calcFormulaKorlan(QString szFormula);

protected:
    VCDato const *BuscaVariable(QString const &szID) const override;
    VCCalculador *GetEvaluador() const override;

private:
    VCDato Elemento(QString const &szID, int nIndex) const;

    VCProcesador *m_pProcesador;                          // not owned
};
