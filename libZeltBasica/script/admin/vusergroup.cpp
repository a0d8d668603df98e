#include "vusergroup.h"
#include "flujo.h"
#include "protocol/users/vcpermisorunapp.h"
#include "script/registraclase.h"

VUserGroup::VUserGroup() = default;
VUserGroup::~VUserGroup() = default;

VUserGroup::VUserGroup(unsigned int nID)
    : m_nID(nID)
{
}

VUserGroup::VUserGroup(VUserGroup const &otro)
    : VCObjeto(otro)
{
    Copia(otro);
}

VUserGroup &VUserGroup::operator=(VUserGroup const &otro)
{
    if (this != &otro)
        Copia(otro);
    return *this;
}

void VUserGroup::Copia(VUserGroup const &otro)
{
    m_nID = otro.m_nID;
    m_szNombre = otro.m_szNombre;
    m_nDerechos = otro.m_nDerechos;
    m_aEdicion = otro.m_aEdicion;
    m_aRunDatos = otro.m_aRunDatos;
    m_aszCarpetas = otro.m_aszCarpetas;
    m_aRed = otro.m_aRed;
    m_aRunApp.clear();
    for (auto const &pPermiso : otro.m_aRunApp)
        AppendPermisoRunApp(*pPermiso);
}

// Older versions of the data lack some lists. These are cleared, so that the group doesn't keep rights that it had before.
bool VUserGroup::LoadBinary(QDataStream &flujo)
{
    quint8 nVersion = 0xFF;
    if (!VCObjeto::LoadBinary(flujo))
        return false;
    flujo >> nVersion;
    if (nVersion > 4)
        return false;
    flujo >> m_nID >> m_szNombre >> m_nDerechos;
    m_aEdicion.clear();
    m_aRunDatos.clear();
    m_aRunApp.clear();
    m_aszCarpetas.clear();
    m_aRed.clear();

    bool bPermisos = true;
    const auto lee = [&flujo](auto leeUno) {
        qint32 nCuantos = 0;
        flujo >> nCuantos;
        return LeeContados(flujo, quint32(qMax(nCuantos, 0)), leeUno);
    };
    const auto leeCodigos = [&lee](QList<quint32> &codigos) {
        return lee([&codigos](QDataStream &f) {
            quint32 nCodigo = 0;
            f >> nCodigo;
            if (!codigos.contains(nCodigo))
                codigos.append(nCodigo);
        });
    };
    lee([this](QDataStream &f) {
        QString szSolucion;
        quint8 nFlags = 0;
        f >> szSolucion >> nFlags;
        m_aEdicion.insert(szSolucion, nFlags);
    });
    if (nVersion >= 3)
        leeCodigos(m_aRunDatos);
    if (nVersion >= 1) {
        lee([this, &bPermisos](QDataStream &f) {
            VCPermisoRunApp permiso;
            if (!permiso.LoadBinary(f)) {
                bPermisos = false;
                f.setStatus(QDataStream::ReadCorruptData);       // the length of the permission is unknown, so the rest can't be read
                return;
            }
            AppendPermisoRunApp(permiso);
        });
    }
    if (nVersion >= 2) {
        lee([this](QDataStream &f) {
            QString szCarpeta;
            f >> szCarpeta;
            m_aszCarpetas.append(szCarpeta);
        });
    }
    if (nVersion >= 4)
        leeCodigos(m_aRed);
    return bPermisos && flujo.status() == QDataStream::Ok;
}

void VUserGroup::SaveBinary(QDataStream &flujo) const
{
    VCObjeto::SaveBinary(flujo);
    flujo << qint8(4) << m_nID << m_szNombre << m_nDerechos;
    flujo << qint32(m_aEdicion.size());
    for (auto it = m_aEdicion.cbegin(); it != m_aEdicion.cend(); ++it)
        flujo << it.key() << it.value();
    flujo << qint32(m_aRunDatos.size());
    for (quint32 nCodigo : m_aRunDatos)
        flujo << nCodigo;
    flujo << qint32(m_aRunApp.size());
    for (auto const &pPermiso : m_aRunApp)
        pPermiso->SaveBinary(flujo);
    flujo << qint32(m_aszCarpetas.size());
    for (QString const &szCarpeta : m_aszCarpetas)
        flujo << szCarpeta;
    flujo << qint32(m_aRed.size());
    for (quint32 nCodigo : m_aRed)
        flujo << nCodigo;
}

VCPermisoRunApp *VUserGroup::AppendPermisoRunApp(unsigned int nInstancia)
{
    auto pPermiso = std::make_shared<VCPermisoRunApp>(qint32(nInstancia));
    m_aRunApp.insert(nInstancia, pPermiso);
    return pPermiso.get();
}

void VUserGroup::AppendPermisoRunApp(VCPermisoRunApp const &permiso)
{
    m_aRunApp.insert(quint32(permiso.m_nInstancia), std::make_shared<VCPermisoRunApp>(permiso));
}

void VUserGroup::AddCarpetaPermitida(QString const &szCarpeta)
{
    if (!m_aszCarpetas.contains(szCarpeta))
        m_aszCarpetas.append(szCarpeta);
}

void VUserGroup::SetDerecho(EDerecho eDerecho, bool bSet)
{
    m_nDerechos = bSet ? m_nDerechos | eDerecho : m_nDerechos & ~quint32(eDerecho);
}

void VUserGroup::setName(QString szName)
{
    if (m_nID == 0)
        m_szNombre = szName;
}

QVariantList VUserGroup::Codigos(QList<quint32> const &codigos)
{
    QVariantList lista;
    for (quint32 nCodigo : codigos)
        lista.append(nCodigo);
    return lista;
}

void VUserGroup::addDataPermission(uint nDataInstanceCode)
{
    if (!m_aRunDatos.contains(nDataInstanceCode))
        m_aRunDatos.append(nDataInstanceCode);
}

void VUserGroup::addAppPermission(uint nAppInstanceCode)
{
    if (!hasAppPermission(nAppInstanceCode))
        AppendPermisoRunApp(nAppInstanceCode);
}

void registerVUserGroupClass(QScriptEngine *pMotor)
{
    RegistraClaseScript(pMotor, "VUserGroup", VUserGroup::staticMetaObject, ConstructorScript<VUserGroup>);
}
