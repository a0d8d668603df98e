#pragma once
#include "vcclasevalorscript.h"
#include <QScriptString>

// The script class VByteArray: indexes and length. Its methods are in VByteArrayPrototype.
class VByteArrayClass : public VCClaseValorScript
{
public:
    static constexpr int LongitudMaxima = 1 << 30;

    explicit VByteArrayClass(QScriptEngine *pMotor);

    QScriptValue newInstance(int nBytes);                 // filled with zeros
    QScriptValue newInstance(QByteArray const &bytes) { return Instancia(bytes); }
    static QScriptValue toScriptValue(QScriptEngine *pMotor, QByteArray const &bytes);
    static void fromScriptValue(QScriptValue const &valor, QByteArray &bytes);           // empty if not a VByteArray

    static QByteArray *BytesDe(QScriptValue const &valor);                   // null if not a VByteArray
    static bool AdmiteLongitud(QScriptEngine *pMotor, qint64 nBytes);        // false: the script gets a RangeError
    static void PonLongitud(QByteArray &bytes, int nBytes);                  // fills new bytes with zeros

    QueryFlags queryProperty(QScriptValue const &objeto, QScriptString const &nombre, QueryFlags flags, uint *pnId) override;
    QScriptValue property(QScriptValue const &objeto, QScriptString const &nombre, uint nId) override;
    void setProperty(QScriptValue &objeto, QScriptString const &nombre, uint nId, QScriptValue const &valor) override;
    QScriptValue::PropertyFlags propertyFlags(QScriptValue const &objeto, QScriptString const &nombre, uint nId) override;
    QScriptClassPropertyIterator *newIterator(QScriptValue const &objeto) override;

private:
    static QScriptValue construct(QScriptContext *pContexto, QScriptEngine *pMotor);
    bool resize(QByteArray &bytes, qint64 nBytes);

    const QScriptString m_length;
};

void registerVByteArrayClass(QScriptEngine *pMotor);
