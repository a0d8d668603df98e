/*
 * Lets scripts handle byte arrays as objects with numbered elements and a length. The bytes sit in
 * a variant that is the data of the script object, and BytesDe() gives a pointer to them, so
 * writes change the object in place. For an access the engine first asks queryProperty(), which
 * decides whether the class answers and sets the id that property() or setProperty() then relies
 * on. Writes that lengthen an array go through resize(), which checks the limit before it
 * allocates.
 */
#include "vbytearrayclass.h"
#include "script/registraclase.h"
#include "vbytearrayprototype.h"
#include <QCoreApplication>
#include <QScriptClassPropertyIterator>

// Needed by the qscriptvalue_cast in BytesDe(): a cast to the pointer type yields the address of
// the value inside the variant, not a copy.
Q_DECLARE_METATYPE(QByteArray *)

namespace {

constexpr uint nIndiceImposible = 0xFFFFFFFF;             // id of a number that isn't a valid index

// The position lies between elements, and m_nUltimo is the element last passed. With 3 bytes,
// next() passes 0, 1 and 2; previous() then passes 2 again. The length is read anew at each call,
// so the iterator follows an array that changes during the loop.
class VByteArrayClassPropertyIterator : public QScriptClassPropertyIterator
{
public:
    explicit VByteArrayClassPropertyIterator(QScriptValue const &objeto) : QScriptClassPropertyIterator(objeto) {}

    bool hasNext() const override { return m_nIndice < Longitud(); }
    void next() override { m_nUltimo = m_nIndice++; }
    bool hasPrevious() const override { return m_nIndice > 0; }
    void previous() override { m_nUltimo = --m_nIndice; }
    void toFront() override { Coloca(0); }
    void toBack() override { Coloca(Longitud()); }
    QScriptString name() const override { return object().engine()->toStringHandle(QString::number(m_nUltimo)); }
    uint id() const override { return uint(m_nUltimo); }

private:
    int Longitud() const { return VByteArrayClass::BytesDe(object())->size(); }
    void Coloca(int nIndice)
    {
        m_nIndice = nIndice;
        m_nUltimo = -1;
    }

    int m_nIndice = 0;
    int m_nUltimo = -1;
};

}

VByteArrayClass::VByteArrayClass(QScriptEngine *pMotor)
    : VCClaseValorScript(pMotor, "VByteArray", new VByteArrayPrototype, construct)
    , m_length(pMotor->toStringHandle(QStringLiteral("length")))
{
    // From here on, a QByteArray result of a slot reaches the script as a VByteArray, and a
    // parameter gets its own value. So in a.append(a) the source stays unchanged while the array
    // grows.
    RegistraConversionScript<QByteArray, toScriptValue, fromScriptValue>(pMotor);
}

void registerVByteArrayClass(QScriptEngine *pMotor)
{
    // The pointer needn't be kept, because the base constructor makes the engine the parent.
    new VByteArrayClass(pMotor);
}

// --- Instances ---------------------------------------------------------------------------------------------------------

QScriptValue VByteArrayClass::construct(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    auto *pClase = static_cast<VByteArrayClass *>(ClaseDe(pContexto->callee()));
    if (!pClase)
        return pMotor->undefinedValue();
    // Another VByteArray is copied; other arguments count as a length. `new VByteArray(5)` gives
    // five zeros, and without an argument undefined converts to 0, so the array is empty.
    QByteArray const *pOtros = BytesDe(pContexto->argument(0));
    return pOtros ? pClase->newInstance(*pOtros) : pClase->newInstance(pContexto->argument(0).toInt32());
}

QScriptValue VByteArrayClass::newInstance(int nBytes)
{
    QByteArray bytes("");
    return resize(bytes, nBytes) ? newInstance(bytes) : QScriptValue();
}

QScriptValue VByteArrayClass::toScriptValue(QScriptEngine *pMotor, QByteArray const &bytes)
{
    pMotor->reportAdditionalMemoryCost(bytes.size());     // otherwise loops that read files would collect garbage too late
    return Instancia(pMotor, "VByteArray", bytes);
}

void VByteArrayClass::fromScriptValue(QScriptValue const &valor, QByteArray &bytes)
{
    QByteArray const *pBytes = BytesDe(valor);
    bytes = pBytes ? *pBytes : QByteArray();
}

QByteArray *VByteArrayClass::BytesDe(QScriptValue const &valor)
{
    const QScriptValue dato = valor.data();
    return dato.isVariant() ? qscriptvalue_cast<QByteArray *>(dato) : nullptr;
}

// --- Length ------------------------------------------------------------------------------------------------------------

bool VByteArrayClass::AdmiteLongitud(QScriptEngine *pMotor, qint64 nBytes)
{
    // Only the upper limit is tested, so negative lengths pass. Without an engine there is no
    // script to receive the error, and the caller just gets the answer.
    if (nBytes <= LongitudMaxima || !pMotor)
        return nBytes <= LongitudMaxima;
    pMotor->currentContext()->throwError(QScriptContext::RangeError,
                                         QCoreApplication::translate("VByteArray", "Índice o longitud fuera de los límites de un VByteArray"));
    return false;
}

void VByteArrayClass::PonLongitud(QByteArray &bytes, int nBytes)
{
    // append() is used because QByteArray::resize() would leave the new bytes uninitialised. From
    // 3 to 5 bytes, it adds two zeros.
    if (nBytes > bytes.size())
        bytes.append(nBytes - bytes.size(), '\0');
    else
        bytes.truncate(nBytes);
}

bool VByteArrayClass::resize(QByteArray &bytes, qint64 nBytes)
{
    // Must precede the casts to int below: 4294967296 would become 0 there and empty the array
    // instead of failing.
    if (!AdmiteLongitud(engine(), nBytes))
        return false;
    if (nBytes > bytes.size())
        engine()->reportAdditionalMemoryCost(int(nBytes - bytes.size()));
    PonLongitud(bytes, int(nBytes));
    return true;
}

// --- Properties --------------------------------------------------------------------------------------------------------

QScriptClass::QueryFlags VByteArrayClass::queryProperty(QScriptValue const &objeto, QScriptString const &nombre, QueryFlags flags, uint *pnId)
{
    // The id stays unset for the length, so property() and setProperty() must compare the name
    // before they use the id.
    if (nombre == m_length)
        return flags;
    bool bIndice = false;
    *pnId = nombre.toArrayIndex(&bIndice);
    // With 3 bytes, reading [3] is left to the engine's normal lookup, while writing [3] is
    // accepted, since setProperty() can lengthen the array.
    if (bIndice)
        return (flags & HandlesReadAccess) && *pnId >= uint(BytesDe(objeto)->size()) ? flags & ~HandlesReadAccess : flags;
    // Handles writes to numbers that aren't valid indexes, such as -1, so that setProperty() reports an error.
    bool bNumero = false;
    *pnId = nIndiceImposible;
    if (flags & HandlesWriteAccess)
        nombre.toString().toLongLong(&bNumero);
    return bNumero ? HandlesWriteAccess : QueryFlags();
}

QScriptValue VByteArrayClass::property(QScriptValue const &objeto, QScriptString const &nombre, uint nId)
{
    QByteArray const &bytes = *BytesDe(objeto);
    // The cast to uchar makes byte 0xFF read as 255 and not as -1. The index is within the array,
    // because queryProperty() declines reads beyond the end.
    return nombre == m_length ? bytes.size() : int(uchar(bytes.at(int(nId))));
}

void VByteArrayClass::setProperty(QScriptValue &objeto, QScriptString const &nombre, uint nId, QScriptValue const &valor)
{
    const int nValor = valor.toInt32();                   // first, because toInt32() of an object runs script code
    QByteArray &bytes = *BytesDe(objeto);
    // The sum is made in 64 bits, so nIndiceImposible gives 4294967296, which resize() refuses; in
    // 32 bits it would wrap to 0. Writing [5] to an array of 3 bytes makes it 6 long, with zeros
    // at 3 and 4. Just the low 8 bits of the value are stored: 256 becomes 0.
    if (nombre == m_length)
        resize(bytes, nValor);
    else if (nId < uint(bytes.size()) || resize(bytes, qint64(nId) + 1))
        bytes.data()[nId] = char(nValor);
}

QScriptValue::PropertyFlags VByteArrayClass::propertyFlags(QScriptValue const &, QScriptString const &nombre, uint)
{
    return nombre == m_length ? QScriptValue::Undeletable | QScriptValue::SkipInEnumeration : QScriptValue::Undeletable;
}

QScriptClassPropertyIterator *VByteArrayClass::newIterator(QScriptValue const &objeto)
{
    return new VByteArrayClassPropertyIterator(objeto);
}
