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

// The bridges of one engine. Shared with them: those that the engine owns outlive its children.
struct VCPuentes : std::enable_shared_from_this<VCPuentes>
{
    VCPuente *De(QObject *pObjeto);
    QMetaObject const *Copia(QMetaObject const *pMeta, bool bConNombre);

    QScriptEngine *pMotor = nullptr;
    QSet<VCPuente *> sueltos;                             // not the engine's: die with VCPadrePuentes
    QHash<QObject const *, VCPuente *> porObjeto;
    std::map<std::pair<QMetaObject const *, bool>, QMetaObject> copias;
};

// The bridges are no children of it: Qt would look for each that dies among all the others.
struct VCPadrePuentes : QObject
{
    using QObject::QObject;
    ~VCPadrePuentes() override;
    const std::shared_ptr<VCPuentes> pPuentes = std::make_shared<VCPuentes>();
};

// Has the slots, properties and signals of its object, and dies with it.
class VCPuente final : public QObject
{
public:
    VCPuente(VCPuentes &puentes, QObject *pObjeto);
    ~VCPuente() override;

    QMetaObject const *metaObject() const override { return m_pMeta; }
    void *qt_metacast(char const *szClase) override { return m_pObjeto ? m_pObjeto->qt_metacast(szClase) : nullptr; }
    int qt_metacall(QMetaObject::Call eLlamada, int n, void **ppArgumentos) override;

    void CedeAlMotor();                                   // which deletes it, and it its object

    const QPointer<QObject> m_pObjeto;

private:
    void connectNotify(QMetaMethod const &senal) override;
    void Repite(int nSenal, void **ppArgumentos);

    const std::shared_ptr<VCPuentes> m_pPuentes;
    QMetaObject const *const m_pMeta;
    QObject const *const m_pClave;                        // in porObjeto
    QSet<int> m_senalesRepetidas;
    bool m_bDelMotor = false;
};

// The engine registers the type a second time, under the name of its typedef.
bool EsListaDeObjetos(int nTipo)
{
    static const int nDelMotor = QMetaType::type("QObjectList");
    return nTipo >= QMetaType::User && (nTipo == nDelMotor || nTipo == qMetaTypeId<QObjectList>());
}

// Gives each object in a value of that type to cambia, and puts the answer in its place. With an engine it also brings the dates,
// which that gives as moments, to what the script sees.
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

// Pictures and the groups of a list are made for the script. The rest belongs to the program, or to what has given it.
bool PuedeBorrarlo(QObject *pObjeto)
{
    auto const *pLista = qobject_cast<VCKorlanRegisterListObjectForScript *>(pObjeto);
    return qobject_cast<VCImagen *>(pObjeto) || (pLista && pLista->m_bProcesadorPropio);
}

// Every object can die, be renamed, and say that it has been: only the first is a script's, and that for what is its own.
bool EstaVedado(QMetaObject::Call eLlamada, int n, QObject *pObjeto, bool bDelMotor)
{
    static const int nDeleteLater = QObject::staticMetaObject.indexOfMethod("deleteLater()");
    if (eLlamada == QMetaObject::InvokeMetaMethod)
        return n < QObject::staticMetaObject.methodCount() && (n != nDeleteLater || !(bDelMotor || PuedeBorrarlo(pObjeto)));
    return eLlamada == QMetaObject::WriteProperty && n < QObject::staticMetaObject.propertyCount() && !bDelMotor;
}

// Passes a call on. The bridge may be gone when it returns.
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
    else if (!m_pObjeto)                                  // it died in another thread
        puentes.pMotor->currentContext()->throwError(QCoreApplication::translate("VCProcesador", "El objeto ya no existe"));
    else if (EstaVedado(eLlamada, n, m_pObjeto, m_bDelMotor))
        puentes.pMotor->currentContext()->throwError(QCoreApplication::translate("VCProcesador", "El objeto pertenece al programa: un script no puede borrarlo ni cambiarle el nombre"));
    else
        VCEvaluacionScript::Protege(*puentes.pMotor, [&] { LlamaTrasPuente(puentes, m_pObjeto, *m_pMeta, eLlamada, n, ppArgumentos); });
    return -1;
}

// The signals that a script listens to arrive as the methods beyond the object's last one.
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
    QVarLengthArray<QVariant> copias(senal.parameterCount());                // the originals are the emitter's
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

// What every object inherits, with its name kept from scripts. A property that is only barred from them would crash the engine when
// they write to it: this one goes by an empty name. The layout is that of Qt's meta-object compiler.
uint const *DatosSinNombre()
{
    static const std::vector<uint> datos = [] {
        constexpr uint Scriptable = 0x4000;
        uint const *p = QObject::staticMetaObject.d.data;
        const uint nPropiedades = p[6], nLugar = p[7], nConstructores = p[10];
        std::vector<uint> copia(p, p + qMax(nLugar + 4 * nPropiedades, p[11] + 5 * nConstructores) + 1);
        const uint nNombreVacio = p[p[5] + 3];            // the tag of the first method
        for (uint i = 0; i < nPropiedades; i++) {
            copia[nLugar + 3 * i] = nNombreVacio;
            copia[nLugar + 3 * i + 2] &= ~Scriptable;
        }
        return copia;
    }();
    return datos.data();
}

// Without the function through which Qt would take a bridge for the object itself: everything goes to qt_metacall.
// Copied anew each time, for a class made at run time may have left its address to another.
QMetaObject const *VCPuentes::Copia(QMetaObject const *pMeta, bool bConNombre)
{
    if (!pMeta)
        return nullptr;
    QMetaObject &copia = copias[{pMeta, bConNombre}];
    copia = *pMeta;
    copia.d.superdata = Copia(pMeta->superClass(), bConNombre);
    copia.d.static_metacall = nullptr;
    if (!bConNombre && pMeta == &QObject::staticMetaObject)              // a function of that name would lose against the property
        copia.d.data = DatosSinNombre();
    return &copia;
}

// One script object for each bridge: it compares as the same, and remembers the members that were looked up in it.
QScriptValue PuenteAScript(QScriptEngine *pMotor, void const *ppPuente)
{
    // A picture made from another, as in foto = foto.scaled(…), is the script's: the first one may be collected before it.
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
