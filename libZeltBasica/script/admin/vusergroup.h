#pragma once
#include "model/vcobjeto.h"
#include <QMap>
#include <QStringList>
#include <QVariant>
#include <memory>

class QScriptEngine;
class VCPermisoRunApp;

// A group of users, with the rights of its members on the server. The script class VUserGroup.
class VUserGroup : public VCObjeto
{
    Q_OBJECT
public:
    enum SolutionFlag {
        SolutionFlagView = 1,
        SolutionFlagEdit = 2,
        SolutionFlagTranslate = 4,
        SolutionFlagCreate = 8,
        SolutionFlagDelete = 16,
        SolutionFlagExport = 32,
        SolutionFlagInstall = 64,
        SolutionFlagAll = 127
    };
    Q_DECLARE_FLAGS(SolutionFlags, SolutionFlag)
    Q_FLAG(SolutionFlags)

    enum EDerecho : quint32 { eCrearSoluciones = 1, eBorrarSoluciones = 2, eEjecutarClienteDatos = 16 };

    VUserGroup();
    explicit VUserGroup(unsigned int nID);
    VUserGroup(VUserGroup const &otro);
    VUserGroup &operator=(VUserGroup const &otro);
    using VCObjeto::operator=;
    ~VUserGroup() override;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;

    void RemoveAllPermisosEdicion() { m_aEdicion.clear(); }
    void RemoveAllPermisosRunApp() { m_aRunApp.clear(); }
    VCPermisoRunApp *AppendPermisoRunApp(unsigned int nInstancia);
    void AppendPermisoRunApp(VCPermisoRunApp const &permiso);
    void RemovePermisoRunDatos(unsigned int nInstancia) { m_aRunDatos.removeOne(nInstancia); }
    void RemovePermisoRed(unsigned int nCodigo) { m_aRed.removeOne(nCodigo); }
    void AddCarpetaPermitida(QString const &szCarpeta);
    void RemoveCarpetaPermitida(QString const &szCarpeta) { m_aszCarpetas.removeOne(szCarpeta); }

    quint32 m_nID = 0;                       // 0: not yet on the server
    QString m_szNombre;
    quint32 m_nDerechos = 0;                 // flags of EDerecho; other bits are preserved
    QMap<QString, quint8> m_aEdicion;        // maps solution names to SolutionFlags
    QList<quint32> m_aRunDatos;              // codes of the data instances that the group may use
    QStringList m_aszCarpetas;               // shared folders
    QList<quint32> m_aRed;                   // network permissions: preserved, but not used

public slots:
    uint id() const { return m_nID; }
    QString name() const { return m_szNombre; }
    void setName(QString szName);            // ignored if the group is already on the server
    bool canCreateSolutions() const { return m_nDerechos & eCrearSoluciones; }
    void setCanCreateSolutions(bool bSet) { SetDerecho(eCrearSoluciones, bSet); }
    bool canDeleteSolutions() const { return m_nDerechos & eBorrarSoluciones; }
    void setCanDeleteSolutions(bool bSet) { SetDerecho(eBorrarSoluciones, bSet); }
    bool canRunDataClient() const { return m_nDerechos & eEjecutarClienteDatos; }
    void setCanRunDataClient(bool bSet) { SetDerecho(eEjecutarClienteDatos, bSet); }

    QStringList editPermissionList() const { return m_aEdicion.keys(); }
    bool hasEditPermission(QString szSolutionName) const { return m_aEdicion.contains(szSolutionName); }
    uchar editPermission(QString szSolutionName) const { return m_aEdicion.value(szSolutionName); }
    void setEditPermission(QString szSolutionName, uchar nFlags) { m_aEdicion.insert(szSolutionName, nFlags); }
    void removeEditPermission(QString szSolutionName) { m_aEdicion.remove(szSolutionName); }
    void removeAllEditPermission() { RemoveAllPermisosEdicion(); }

    QVariantList dataPermissionList() const { return Codigos(m_aRunDatos); }
    bool hasDataPermission(uint nDataInstanceCode) const { return m_aRunDatos.contains(nDataInstanceCode); }
    void addDataPermission(uint nDataInstanceCode);
    void removeDataPermission(uint nDataInstanceCode) { RemovePermisoRunDatos(nDataInstanceCode); }
    void removeAllDataPermission() { m_aRunDatos.clear(); }

    QVariantList appPermissionList() const { return Codigos(m_aRunApp.keys()); }
    bool hasAppPermission(uint nAppInstanceCode) const { return m_aRunApp.contains(nAppInstanceCode); }
    void addAppPermission(uint nAppInstanceCode);
    void removeAppPermission(uint nAppInstanceCode) { m_aRunApp.remove(nAppInstanceCode); }
    void removeAllAppPermission() { RemoveAllPermisosRunApp(); }

    bool isAuthorizedSharedFolder(QString szFolderName) const { return m_aszCarpetas.contains(szFolderName); }
    QStringList authorizedSharedFolders() const { return m_aszCarpetas; }
    void addAuthorizedSharedFolder(QString szFolderName) { AddCarpetaPermitida(szFolderName); }
    void removeAuthorizedSharedFolder(QString szFolderName) { RemoveCarpetaPermitida(szFolderName); }

private:
    static QVariantList Codigos(QList<quint32> const &codigos);      // converts codes to a list for scripts
    void SetDerecho(EDerecho eDerecho, bool bSet);
    void Copia(VUserGroup const &otro);

    // Application instances that the group may run, by their code.
    QMap<quint32, std::shared_ptr<VCPermisoRunApp>> m_aRunApp;
};
Q_DECLARE_OPERATORS_FOR_FLAGS(VUserGroup::SolutionFlags)

void registerVUserGroupClass(QScriptEngine *pMotor);
