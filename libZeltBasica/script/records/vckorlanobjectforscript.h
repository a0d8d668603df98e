#pragma once
#include "script/vcvariablesscript.h"
#include <QVariant>

class VCMapObjeto;

// Reads the record of a calculator. In formulas it is the object theRegister; it is also the base of VRegister.
// Fields can be given as paths through pointer fields, or from an additional record of a form (FichaExtension). Old
// values are those with which the record was read.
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

    // Declared after the functions with a field number: the engine tries overloads from the
    // last one on, and takes the first exact match.
    QString fieldToString(QString szIDCompuestoCampo) const;
    double fieldToDouble(QString szIDCompuestoCampo) const;
    qint64 fieldToInt(QString szIDCompuestoCampo) const;
    bool fieldToBool(QString szIDCompuestoCampo) const;
    QDateTime fieldToDateTime(QString szIDCompuestoCampo) const;
    QDate fieldToDate(QString szIDCompuestoCampo) const;
    QTime fieldToTime(QString szIDCompuestoCampo) const;
    bool isFieldEmpty(QString szIDCompuestoCampo) const;
    bool isFieldModified(QString szIDCompuestoCampo) const;

    QVariant calcDynamicFormula(QString szIDCompuestoCampo) const;          // result of the formula in the field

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
    VCMapObjeto const *GetMapTabla() const;               // null without a calculator
    virtual bool EsDeFormula() const { return true; }     // true: a formula uses the object, and catches its exceptions
    virtual void PreparaLectura() const {}                // called before a field is read

    VCCalculador *m_pCalculador;                          // not owned

private:
    VCDato Lee(QString const &szRuta) const;
    template <typename Campo> VCDato LeeViejo(Campo const &campo) const;
    template <typename Valor> Valor LeePosicion(int nCampo) const;
    template <typename Pregunta> bool SobreCampo(QString const &szRuta, bool bSinCampo, Pregunta pregunta) const;
};
