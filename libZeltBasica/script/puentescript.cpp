#include "puentescript.h"
#include "evaluacionscript.h"
#include "model/values/vcimagen.h"
#include "script/records/vckorlanregisterlistobjectforscript.h"
#include <QCoreApplication>
#include <QMetaMethod>
#include <QPointer>
#include <QSet>
#include <QVarLengthArray>
#include <map>
#include <memory>
#include <vector>

namespace {

class VCPuente;

// The bridges (VCPuente) of one engine. Each bridge shares ownership, because bridges that the engine owns
// are deleted after the engine's child objects.
struct VCPuentes : std::enable_shared_from_this<VCPuentes>
{
    VCPuente *De(QObject *pObjeto);
    QMetaObject const *Copia(QMetaObject const *pMeta, bool bConNombre);

    QScriptEngine *pMotor = nullptr;
    QSet<VCPuente *> sueltos;                             // not owned by the engine: VCPadrePuentes deletes them
    QHash<QObject const *, VCPuente *> porObjeto;
    std::map<std::pair<QMetaObject const *, bool>, QMetaObject> copias;
};

// Child of the engine that deletes the bridges. They aren't its own children, because Qt would search the
// whole list of children for each deleted one.
struct VCPadrePuentes : QObject
{
    using QObject::QObject;
    ~VCPadrePuentes() override;
    const std::shared_ptr<VCPuentes> pPuentes = std::make_shared<VCPuentes>();
};

// A bridge: the object that a script gets in place of a C++ object. It has the same slots, properties and
// signals, and is deleted together with the object.
class VCPuente final : public QObject
{
public:
    VCPuente(VCPuentes &puentes, QObject *pObjeto);
    ~VCPuente() override;

    QMetaObject const *metaObject() const override { return m_pMeta; }
    void *qt_metacast(char const *szClase) override { return m_pObjeto ? m_pObjeto->qt_metacast(szClase) : nullptr; }
    int qt_metacall(QMetaObject::Call eLlamada, int n, void **ppArgumentos) override;

    void CedeAlMotor();                                   // the engine then deletes the bridge, and the bridge its object

    const QPointer<QObject> m_pObjeto;

private:
    void connectNotify(QMetaMethod const &senal) override;
    void Repite(int nSenal, void **ppArgumentos);

    const std::shared_ptr<VCPuentes> m_pPuentes;
    QMetaObject const *const m_pMeta;
    QObject const *const m_pClave;                        // key in porObjeto
    QSet<int> m_senalesRepetidas;
    bool m_bDelMotor = false;
};

// Script engines register QObjectList a second time, under the name of its typedef, so there can be two type numbers.
bool EsListaDeObjetos(int nTipo)
{
    static const int nDelMotor = QMetaType::type("QObjectList");
    return nTipo >= QMetaType::User && (nTipo == nDelMotor || nTipo == qMetaTypeId<QObjectList>());
}

// Replaces each object in a value of this type by the result of cambia(object), also in variants, lists and
// maps. With an engine, also corrects dates in variants: the engine passes them as milliseconds since 1970,
// which may give another hour than the script sees.
template <typename Cambia>
void CambiaObjetos(int nTipo, void *pValor, Cambia cambia, QScriptEngine *pMotor = nullptr)
{
    const auto enVariante = [cambia, pMotor](QVariant &valor) {
        if (pMotor && valor.userType() == QMetaType::QDateTime && valor.toDateTime().isValid())
            valor = TiempoDeScript(pMotor->newDate(double(valor.toDateTime().toMSecsSinceEpoch())));
        else
            CambiaObjetos(valor.userType(), valor.data(), cambia, pMotor);
    };
    if (!pValor)
        return;
    if (nTipo == QMetaType::QVariant) {
        enVariante(*static_cast<QVariant *>(pValor));
    } else if (nTipo == QMetaType::QVariantList) {
        for (QVariant &valor : *static_cast<QVariantList *>(pValor))
            enVariante(valor);
    } else if (nTipo == QMetaType::QVariantMap) {
        for (QVariant &valor : *static_cast<QVariantMap *>(pValor))
            enVariante(valor);
    } else if (nTipo == QMetaType::QObjectStar || (QMetaType::typeFlags(nTipo) & QMetaType::PointerToQObject)) {
        *static_cast<QObject **>(pValor) = cambia(*static_cast<QObject **>(pValor));
    } else if (EsListaDeObjetos(nTipo)) {
        for (QObject *&pObjeto : *static_cast<QObjectList *>(pValor))
            pObjeto = cambia(pObjeto);
    }
}

QObject *SinPuente(QObject *pObjeto)
{
    VCPuente const *pPuente = dynamic_cast<VCPuente *>(pObjeto);
    return pPuente ? pPuente->m_pObjeto.data() : pObjeto;
}

// True: scripts may delete the object although the engine doesn't own it. These are pictures, and lists that own their
// processor, such as the groups of a list. Others belong to the program, or to the object that has returned them.
bool PuedeBorrarlo(QObject *pObjeto)
{
    auto const *pLista = qobject_cast<VCKorlanRegisterListObjectForScript *>(pObjeto);
    return qobject_cast<VCImagen *>(pObjeto) || (pLista && pLista->m_bProcesadorPropio);
}

// True: scripts can't make this call. They can't use the methods that all objects inherit from QObject, except
// deleteLater() for objects that they may delete, and can't write their names, except for objects that the engine owns.
bool EstaVedado(QMetaObject::Call eLlamada, int n, QObject *pObjeto, bool bDelMotor)
{
    static const int nDeleteLater = QObject::staticMetaObject.indexOfMethod("deleteLater()");
    if (eLlamada == QMetaObject::InvokeMetaMethod)
        return n < QObject::staticMetaObject.methodCount() && (n != nDeleteLater || !(bDelMotor || PuedeBorrarlo(pObjeto)));
    return eLlamada == QMetaObject::WriteProperty && n < QObject::staticMetaObject.propertyCount() && !bDelMotor;
}

// Makes the call to the object behind a bridge. The call may delete the bridge.
void LlamaTrasPuente(VCPuentes &puentes, QObject *pObjeto, QMetaObject const &meta, QMetaObject::Call eLlamada, int n, void **ppArgumentos)
{
    int nTipoResultado = QMetaType::Void;
    if (eLlamada == QMetaObject::InvokeMetaMethod) {
        const QMetaMethod metodo = meta.method(n);
        nTipoResultado = metodo.returnType();
        for (int i = 0; i < metodo.parameterCount(); i++)
            CambiaObjetos(metodo.parameterType(i), ppArgumentos[i + 1], SinPuente, puentes.pMotor);
    } else if (eLlamada == QMetaObject::ReadProperty) {
        nTipoResultado = meta.property(n).userType();
    } else if (eLlamada == QMetaObject::WriteProperty) {
        CambiaObjetos(meta.property(n).userType(), ppArgumentos[0], SinPuente, puentes.pMotor);
    }
    QMetaObject::metacall(pObjeto, eLlamada, n, ppArgumentos);
    CambiaObjetos(nTipoResultado, ppArgumentos[0], [&puentes](QObject *p) -> QObject * { return puentes.De(p); });
}

VCPuente::VCPuente(VCPuentes &puentes, QObject *pObjeto)
    : m_pObjeto(pObjeto)
    , m_pPuentes(puentes.shared_from_this())
    , m_pMeta(puentes.Copia(pObjeto->metaObject(), pObjeto->metaObject()->indexOfMethod("objectName()") < 0))
    , m_pClave(pObjeto)
{
    m_pPuentes->sueltos.insert(this);
    connect(pObjeto, &QObject::destroyed, this, [this] { delete this; });
}

VCPuente::~VCPuente()
{
    m_pPuentes->sueltos.remove(this);
    if (m_pPuentes->porObjeto.value(m_pClave) == this)
        m_pPuentes->porObjeto.remove(m_pClave);
    if (m_bDelMotor && m_pObjeto) {
        m_pObjeto->disconnect(this);
        delete m_pObjeto;
    }
}

void VCPuente::CedeAlMotor()
{
    m_bDelMotor = true;
    m_pPuentes->sueltos.remove(this);
}

VCPadrePuentes::~VCPadrePuentes()
{
    while (!pPuentes->sueltos.isEmpty())
        delete *pPuentes->sueltos.begin();
}

int VCPuente::qt_metacall(QMetaObject::Call eLlamada, int n, void **ppArgumentos)
{
    VCPuentes &puentes = *m_pPuentes;
    if (eLlamada == QMetaObject::InvokeMetaMethod && n >= m_pMeta->methodCount())
        Repite(n - m_pMeta->methodCount(), ppArgumentos);
    else if (!m_pObjeto)                                  // another thread has deleted it
        puentes.pMotor->currentContext()->throwError(QCoreApplication::translate("VCProcesador", "El objeto ya no existe"));
    else if (EstaVedado(eLlamada, n, m_pObjeto, m_bDelMotor))
        puentes.pMotor->currentContext()->throwError(QCoreApplication::translate("VCProcesador", "El objeto pertenece al programa: un script no puede borrarlo ni cambiarle el nombre"));
    else
        VCEvaluacionScript::Protege(*puentes.pMotor, [&] { LlamaTrasPuente(puentes, m_pObjeto, *m_pMeta, eLlamada, n, ppArgumentos); });
    return -1;
}

// Called when a script connects to a signal of the bridge. Connects the object's signal to the bridge, which receives it in
// qt_metacall() as a method with a number above its last one.
void VCPuente::connectNotify(QMetaMethod const &senal)
{
    const int n = senal.methodIndex();
    if (m_pObjeto && n >= QObject::staticMetaObject.methodCount() && !m_senalesRepetidas.contains(n)) {
        m_senalesRepetidas.insert(n);
        QMetaObject::connect(m_pObjeto, n, this, m_pMeta->methodCount() + n);
    }
}

void VCPuente::Repite(int nSenal, void **ppArgumentos)
{
    const QMetaMethod senal = m_pMeta->method(nSenal);
    QVarLengthArray<QVariant> copias(senal.parameterCount());                // copies: the arguments belong to the emitter
    QVarLengthArray<void *> argumentos {nullptr};
    for (int i = 0; i < copias.size(); i++) {
        const int nTipo = senal.parameterType(i);
        if (nTipo == QMetaType::UnknownType) {
            argumentos.append(ppArgumentos[i + 1]);
            continue;
        }
        copias[i] = QVariant(nTipo, ppArgumentos[i + 1]);
        argumentos.append(copias[i].data());
        CambiaObjetos(nTipo, argumentos.last(), [this](QObject *p) -> QObject * { return m_pPuentes->De(p); });
    }
    QMetaObject::activate(this, nSenal, argumentos.data());
}

VCPuente *VCPuentes::De(QObject *pObjeto)
{
    if (!pObjeto)
        return nullptr;
    VCPuente *&pPuente = porObjeto[pObjeto];
    if (!pPuente || pPuente->m_pObjeto != pObjeto)
        pPuente = new VCPuente(*this, pObjeto);
    return pPuente;
}

// Returns QObject's meta-object data without the name of its property objectName, for classes that have a method
// of this name. Making the property unscriptable isn't enough: the engine would crash when a script writes to
// it. The layout of the data is that of moc.
uint const *DatosSinNombre()
{
    static const std::vector<uint> datos = [] {
        constexpr uint Scriptable = 0x4000;
        uint const *p = QObject::staticMetaObject.d.data;
        const uint nPropiedades = p[6], nLugar = p[7], nConstructores = p[10];
        std::vector<uint> copia(p, p + qMax(nLugar + 4 * nPropiedades, p[11] + 5 * nConstructores) + 1);
        const uint nNombreVacio = p[p[5] + 3];            // tag of the first method: an empty string
        for (uint i = 0; i < nPropiedades; i++) {
            copia[nLugar + 3 * i] = nNombreVacio;
            copia[nLugar + 3 * i + 2] &= ~Scriptable;
        }
        return copia;
    }();
    return datos.data();
}

// Returns a copy of a meta-object without its static_metacall function: Qt would use that to call the bridge as if it were
// the object itself. Without it all calls go to qt_metacall(). Copies each time, because a meta-object created at run time
// may have got the address of a deleted one.
QMetaObject const *VCPuentes::Copia(QMetaObject const *pMeta, bool bConNombre)
{
    if (!pMeta)
        return nullptr;
    QMetaObject &copia = copias[{pMeta, bConNombre}];
    copia = *pMeta;
    copia.d.superdata = Copia(pMeta->superClass(), bConNombre);
    copia.d.static_metacall = nullptr;
    if (!bConNombre && pMeta == &QObject::staticMetaObject)              // otherwise the property would hide the method
        copia.d.data = DatosSinNombre();
    return &copia;
}

// Uses the same script object for a bridge each time, so that scripts can compare objects, and
// the engine's cache of their members is kept.
QScriptValue PuenteAScript(QScriptEngine *pMotor, void const *ppPuente)
{
    // A picture that was made from another one, as in foto = foto.scaled(…), belongs to the script: the
    // engine may delete the first picture earlier.
    QObject *const pObjeto = SinPuente(*static_cast<QObject *const *>(ppPuente));
    if (qobject_cast<VCImagen *>(pObjeto) && qobject_cast<VCImagen *>(pObjeto->parent())) {
        pObjeto->setParent(nullptr);
        return CedeAlScript(*pMotor, pObjeto);
    }
    return pMotor->newQObject(*static_cast<QObject *const *>(ppPuente), QScriptEngine::QtOwnership, QScriptEngine::PreferExistingWrapperObject);
}

QScriptValue FechaAScript(QScriptEngine *pMotor, void const *pFecha) { return TiempoAScript(*pMotor, *static_cast<QDate const *>(pFecha)); }
QScriptValue FechaHoraAScript(QScriptEngine *pMotor, void const *pTiempo)
{
    return TiempoAScript(*pMotor, *static_cast<QDateTime const *>(pTiempo));
}
void FechaDeScript(QScriptValue const &valor, void *pFecha) { *static_cast<QDate *>(pFecha) = TiempoDeScript(valor).date(); }
void FechaHoraDeScript(QScriptValue const &valor, void *pTiempo) { *static_cast<QDateTime *>(pTiempo) = TiempoDeScript(valor); }

VCPuentes &PuentesDe(QScriptEngine &motor)
{
    for (QObject *pHijo : motor.children()) {
        if (auto const *pPadre = dynamic_cast<VCPadrePuentes *>(pHijo))
            return *pPadre->pPuentes;
    }
    qScriptRegisterMetaType_helper(&motor, QMetaType::QObjectStar, PuenteAScript, nullptr, QScriptValue());
    qScriptRegisterMetaType_helper(&motor, QMetaType::QDate, FechaAScript, FechaDeScript, QScriptValue());
    qScriptRegisterMetaType_helper(&motor, QMetaType::QDateTime, FechaHoraAScript, FechaHoraDeScript, QScriptValue());
    auto *pPadre = new VCPadrePuentes(&motor);
    pPadre->pPuentes->pMotor = &motor;
    return *pPadre->pPuentes;
}

}

QScriptValue EnvuelveParaScript(QScriptEngine &motor, QObject *pObjeto, QScriptEngine::QObjectWrapOptions opciones)
{
    return motor.newQObject(PuentesDe(motor).De(pObjeto), QScriptEngine::QtOwnership, opciones | QScriptEngine::PreferExistingWrapperObject);
}

QScriptValue CedeAlScript(QScriptEngine &motor, QObject *pObjeto)
{
    VCPuente *pPuente = PuentesDe(motor).De(pObjeto);
    pPuente->CedeAlMotor();
    return motor.newQObject(pPuente, QScriptEngine::ScriptOwnership);
}

void PonGlobalScript(QScriptEngine &motor, char const *szNombre, QObject *pObjeto, QScriptEngine::QObjectWrapOptions opciones)
{
    if (pObjeto)
        motor.globalObject().setProperty(QLatin1String(szNombre), EnvuelveParaScript(motor, pObjeto, opciones));
}

QObject *ObjetoDeScript(QScriptValue const &valor)
{
    return SinPuente(valor.toQObject());
}
