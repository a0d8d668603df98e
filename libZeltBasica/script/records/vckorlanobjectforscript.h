#pragma once
#include "script/vcvariablesscript.h"
#include <QVariant>

class VCMapObjeto;

// The record that an evaluator works on, for reading: the global theRegister of formulas, and the base of VRegister.
// Identifiers may be paths through pointer fields, or from one of the record's extensions; old values are those that the
// record was read with.
class VCKorlanObjectForScript : public VCValoresScript
{
    Q_OBJECT
public:
    VCKorlanObjectForScript(VCCalculador *pCalculador, QObject *pParent) : VCValoresScript(pParent), m_pCalculador(pCalculador) {}

public slots:
    QObject *tableInfo() const;

    QString fieldToString(int nCampo) const;
    double fieldToDouble(int nCampo) const;
    qint64 fieldToInt(int nCampo) const;
    bool fieldToBool(int nCampo) const;
    QDateTime fieldToDateTime(int nCampo) const;
    QDate fieldToDate(int nCampo) const;
    QTime fieldToTime(int nCampo) const;
    bool isFieldEmpty(int nCampo) const;
    bool isFieldModified(int nCampo) const;

    // After those by position: the engine tries overloads from the last one, and stops at one that fits exactly.
    QString fieldToString(QString szIDCompuestoCampo) const;
    double fieldToDouble(QString szIDCompuestoCampo) const;
    qint64 fieldToInt(QString szIDCompuestoCampo) const;
    bool fieldToBool(QString szIDCompuestoCampo) const;
    QDateTime fieldToDateTime(QString szIDCompuestoCampo) const;
    QDate fieldToDate(QString szIDCompuestoCampo) const;
    QTime fieldToTime(QString szIDCompuestoCampo) const;
    bool isFieldEmpty(QString szIDCompuestoCampo) const;
    bool isFieldModified(QString szIDCompuestoCampo) const;

    QVariant calcDynamicFormula(QString szIDCompuestoCampo) const;          // a field whose content is a formula for its own table

    QString oldFieldToString(QString szIDPrimarioCampo) const;
    double oldFieldToDouble(QString szIDPrimarioCampo) const;
    qint64 oldFieldToInt(QString szIDPrimarioCampo) const;
    bool oldFieldToBool(QString szIDPrimarioCampo) const;
    QDateTime oldFieldToDateTime(QString szIDPrimarioCampo) const;
    QDate oldFieldToDate(QString szIDPrimarioCampo) const;
    QTime oldFieldToTime(QString szIDPrimarioCampo) const;
    QString oldFieldToString(int nCampo) const;
    double oldFieldToDouble(int nCampo) const;
    qint64 oldFieldToInt(int nCampo) const;
    bool oldFieldToBool(int nCampo) const;
    QDateTime oldFieldToDateTime(int nCampo) const;
    QDate oldFieldToDate(int nCampo) const;
    QTime oldFieldToTime(int nCampo) const;

protected:
    VCDato const *BuscaVariable(QString const &szID) const override;
    VCCalculador *GetEvaluador() const override { return m_pCalculador; }
    VCMapObjeto const *GetMapTabla() const;               // null without an evaluator
    virtual bool EsDeFormula() const { return true; }     // whose evaluator made it, and catches what it throws
    virtual void PreparaLectura() const {}                // before each value

    VCCalculador *m_pCalculador;                          // not owned

private:
    VCDato Lee(QString const &szRuta) const;
    template <typename Campo> VCDato LeeViejo(Campo const &campo) const;
    template <typename Valor> Valor LeePosicion(int nCampo) const;
    template <typename Pregunta> bool SobreCampo(QString const &szRuta, bool bSinCampo, Pregunta pregunta) const;
};
