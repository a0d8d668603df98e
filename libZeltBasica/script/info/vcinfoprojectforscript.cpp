#include "vcinfoprojectforscript.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "flujo.h"
#include "infoscript.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcmapobjeto.h"
#include "script/registraclase.h"
#include "vcinfobankitemforscript.h"
#include "vcinfoobjectforscript.h"
#include <QSet>
#include <memory>

using InfoProyecto = VCInfoProjectForScript;

VCInfoProjectForScript *VCMapCaja::GetProjectInfo() const { return InfoDe<InfoProyecto>(this, m_pProjectInfo); }

void registerVProjectInfoClass(QScriptEngine *pMotor)
{
    RegistraClaseScript(pMotor, "VProjectInfo", InfoProyecto::staticMetaObject, ConstructorScript<InfoProyecto>);
}

InfoProyecto::VCInfoProjectForScript(VCMapCaja const *pCaja)
    : m_pCaja(pCaja)
{
    if (pCaja)
        Vigila(pCaja);
}

InfoProyecto::~VCInfoProjectForScript()
{
    if (m_bCajaPropia)
        delete m_pCaja;
}

InfoProyecto *InfoProyecto::Nulo() { return InfoNula<InfoProyecto>(); }
InfoProyecto *InfoProyecto::De(VCMapCaja const *pCaja) { return pCaja ? pCaja->GetProjectInfo() : Nulo(); }

// --- The box -----------------------------------------------------------------------------------------------------------

QString InfoProyecto::id() const { return m_pCaja ? m_pCaja->m_szID : QString(); }
QString InfoProyecto::alias() const { return m_pCaja ? m_pCaja->m_szAlias : QString(); }
QString InfoProyecto::name() const { return m_pCaja ? m_pCaja->m_szNombre : QString(); }
int InfoProyecto::type() const { return m_pCaja ? int(m_pCaja->m_eTipoCaja) : 0; }
QString InfoProyecto::version() const { return m_pCaja ? m_pCaja->m_szVersion : QString(); }
QDateTime InfoProyecto::saved() const { return m_pCaja ? m_pCaja->m_dtGuardada : QDateTime(); }
int InfoProyecto::history() const { return m_pCaja ? m_pCaja->m_nHistoria : 0; }
int InfoProyecto::legacyProjectCount() const { return m_pCaja ? m_pCaja->m_aIDCajasHeredadas.size() : 0; }
QObject *InfoProyecto::legacyProjectInfo(int nIndex) const { return m_pCaja ? De(m_pCaja->m_aCajasHeredadas.value(nIndex)) : Nulo(); }
QObject *InfoProyecto::bankInfo() const { return VCInfoBankItemForScript::De(m_pCaja ? &m_pCaja->m_bankDir : nullptr); }

void InfoProyecto::setHistory(int nHistory)
{
    if (m_pCaja)
        const_cast<VCMapCaja *>(m_pCaja)->m_nHistoria = nHistory;
}

bool InfoProyecto::loadFromData(QByteArray const &baBuffer, int nProjectType)
{
    if (m_pCaja || isNull() || (nProjectType != TypeDat && nProjectType != TypeApp))
        return false;
    std::unique_ptr<VCMapCaja> pCaja(nProjectType == TypeApp ? static_cast<VCMapCaja *>(new VCMapCajaAplicacion) : new VCMapCajaDatos);
    VCFlujo flujo(baBuffer);
    if (!pCaja->LoadBinary(flujo) || flujo.status() != QDataStream::Ok)
        return false;
    m_pCaja = pCaja.release();
    m_bCajaPropia = true;
    return true;
}

QByteArray InfoProyecto::saveToData() const
{
    QByteArray baImagen;
    if (m_pCaja) {
        VCFlujo flujo(&baImagen, QIODevice::WriteOnly);
        m_pCaja->SaveBinary(flujo);
    }
    return baImagen;
}

// --- Its objects by place ----------------------------------------------------------------------------------------------

// DirectConnection: a queued call wouldn't arrive if the thread that has created this object has ended.
void InfoProyecto::Vigila(VCMapCaja const *pCaja)
{
    connect(pCaja, &VCMapCaja::modifiedStateChanged, this, &InfoProyecto::onCajaModified,
            Qt::ConnectionType(Qt::DirectConnection | Qt::UniqueConnection));
}

void InfoProyecto::onCajaModified()
{
    const QMutexLocker cierre(&m_mutex);
    m_propios.clear();
    m_todos.clear();
}

template <typename Recoge>
InfoProyecto::Objetos InfoProyecto::Recordados(QHash<int, Objetos> &porTipo, int nTipo, Recoge recoge)
{
    if (!m_pCaja || !VCInfoObjectForScript::EsTipo(nTipo))
        return Objetos();
    const QMutexLocker cierre(&m_mutex);
    if (!porTipo.contains(nTipo)) {
        const VCMapCaja::ListaObjetos objetos = recoge(EMITipoMapObjeto(nTipo));
        porTipo.insert(nTipo, Objetos(objetos.begin(), objetos.end()));
    }
    return porTipo.value(nTipo);
}

static VCMapCaja::ListaObjetos ObjetosEnOrden(VCMapCaja const *pCaja, EMITipoMapObjeto eTipo)
{
    if (VCMapCaja::Sublista const *pLista = pCaja->GetSublista(eTipo))
        return VCMapCaja::ListaObjetos(pLista->begin(), pLista->end());
    VCMapCaja::Subcaja const *pSubcaja = pCaja->GetSubcaja(eTipo);
    return pSubcaja ? VCMapCaja::ListaObjetos(pSubcaja->begin(), pSubcaja->end()) : VCMapCaja::ListaObjetos();
}

InfoProyecto::Objetos InfoProyecto::GetObjectList(int nTipo)
{
    return Recordados(m_propios, nTipo, [this](EMITipoMapObjeto eTipo) { return ObjetosEnOrden(m_pCaja, eTipo); });
}

InfoProyecto::Objetos InfoProyecto::GetAllObjectList(int nTipo)
{
    return Recordados(m_todos, nTipo, [this](EMITipoMapObjeto eTipo) {
        QList<VCMapCaja const *> heredadas;
        m_pCaja->GetAllCajasHeredadas(heredadas);
        for (VCMapCaja const *pHeredada : qAsConst(heredadas))
            Vigila(pHeredada);
        VCMapCaja::ListaObjetos objetos;
        m_pCaja->GetAllObjetos(eTipo, objetos);
        return objetos;
    });
}

int InfoProyecto::objectCount(int nObjectType) const
{
    return m_pCaja && VCInfoObjectForScript::EsTipo(nObjectType) ? m_pCaja->GetNumeroObjetos(EMITipoMapObjeto(nObjectType)) : 0;
}

QObject *InfoProyecto::objectInfo(int nObjectType, QString const &szIdPrimarioObject) const
{
    const VCIdentificadorPrimario id(szIdPrimarioObject);
    return VCInfoObjectForScript::De(objectCount(nObjectType) ? m_pCaja->GetObjeto(EMITipoMapObjeto(nObjectType), id) : nullptr);
}

QObject *InfoProyecto::objectInfo(int nObjectType, int nIndex) { return VCInfoObjectForScript::De(GetObjectList(nObjectType).value(nIndex)); }
int InfoProyecto::allObjectCount(int nObjectType) { return GetAllObjectList(nObjectType).size(); }
QObject *InfoProyecto::allObjectInfo(int nObjectType, int nIndex) { return VCInfoObjectForScript::De(GetAllObjectList(nObjectType).value(nIndex)); }

static constexpr int nTipoTabla = int(EMITipoMapObjeto::Tabla);

int InfoProyecto::tableCount() const { return objectCount(nTipoTabla); }
QObject *InfoProyecto::tableInfo(int nIndex) { return VCInfoTableObjectForScript::De(GetObjectList(nTipoTabla).value(nIndex)); }
int InfoProyecto::allTableCount() { return allObjectCount(nTipoTabla); }
QObject *InfoProyecto::allTableInfo(int nIndex) { return VCInfoTableObjectForScript::De(GetAllObjectList(nTipoTabla).value(nIndex)); }

QObject *InfoProyecto::tableInfo(QString const &szIdPrimario) const
{
    return VCInfoTableObjectForScript::De(m_pCaja ? m_pCaja->GetObjeto(EMITipoMapObjeto::Tabla, VCIdentificadorPrimario(szIdPrimario)) : nullptr);
}

// --- Unused objects ----------------------------------------------------------------------------------------------------

static VCMapCaja::ListaObjetos TodosEnOrden(VCMapCaja const *pCaja)
{
    VCMapCaja::ListaObjetos objetos;
    for (int nTipo = 0; nTipo < NumeroTiposMapObjeto; nTipo++)
        objetos += ObjetosEnOrden(pCaja, EMITipoMapObjeto(nTipo));
    return objetos;
}

QObjectList InfoProyecto::unUsedObjects() const
{
    if (!m_pCaja)
        return QObjectList();
    QSet<VCMapObjeto const *> usados;
    for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
        for (VCMapObjeto const *pUsuario : TodosEnOrden(pCaja)) {
            QList<VCIdentificadorTotal> ids;
            pUsuario->GetObjetosQueUsas(ids);
            for (VCIdentificadorTotal const &id : qAsConst(ids))
                usados.insert(id.GetMapObjeto());
        }
    }
    QObjectList sinUsar;
    for (VCMapObjeto const *pObjeto : TodosEnOrden(m_pCaja)) {
        if (!usados.contains(pObjeto))
            sinUsar.append(pObjeto->GetObjectInfo());
    }
    return sinUsar;
}
