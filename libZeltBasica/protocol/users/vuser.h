#pragma once
#include "protocol/users/vcusuariosentry.h"
#include <QDateTime>

class QScriptEngine;

// A user as administration reads and writes it, and the script class VUser.
class VUser : public VCUsuariosEntry
{
    Q_OBJECT
public:
    VUser();
    explicit VUser(unsigned int nID);
    VUser(VUser const &otro);                // a copy starts without a history of blockings
    VUser &operator=(VUser const &otro);
    using VCObjeto::operator=;

    void InitContruct();
    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;
    void SetBloqueado(bool bBloqueado) override;
    void SetPassword(QString const &szPassword);
    // Whether the user is still blocked; lifts a blocking whose time is over. Each one lasts a unit longer.
    bool ControlBloqueado();

    static int m_nMinutosEsperaPasswordBloqueada;
    static int m_nDiasValidezPasswords;

    QString m_szPassword;                    // always a digest
    QString m_szComentarios;
    QDateTime m_dtPrimera;                   // carried, not interpreted, like m_nAjuste
    QDateTime m_dtPassword;
    qint8 m_nAjuste = 12;
    // Not in the image:
    QDateTime m_dtBloqueado;
    quint32 m_nIntentos = 0;                 // failures in a row; 8 after a blocking that time has lifted
    quint32 m_nBloqueos = 0;

public slots:
    uint id() const { return m_nID; }
    QString name() const { return m_szNombre; }
    void setName(QString szName);            // a user that the server knows keeps its name
    QString fullName() const { return m_szNombreCompleto; }
    void setFullName(QString szName) { m_szNombreCompleto = szName; }
    QString comments() const { return m_szComentarios; }
    void setComments(QString szText) { m_szComentarios = szText; }
    void changePassword(QString szNewPassWord) { SetPassword(szNewPassWord); }
    bool isAdministrator() const { return TieneFlag(eAdministrador); }
    void setAdministrator(bool bSet) { SetFlag(eAdministrador, bSet); }
    bool isAccountDisabled() const { return TieneFlag(eDesactivado); }
    void setAccountDisabled(bool bSet) { SetFlag(eDesactivado, bSet); }
    bool isAccountBlocked() const { return TieneFlag(eBloqueado); }
    void setAccountBlocked(bool bSet) { SetBloqueado(bSet); }
    bool changePasswordNextConnect() const { return TieneFlag(eCambiarPassword); }
    void setChangePasswordNextConnect(bool bSet) { SetFlag(eCambiarPassword, bSet); }
    bool passwordNotExpire() const { return TieneFlag(ePasswordNoCaduca); }
    void setPasswordNotExpire(bool bSet) { SetFlag(ePasswordNoCaduca, bSet); }
    int groupCount() const { return m_aGrupos.size(); }
    uint groupCodeAt(int nIndex) const { return m_aGrupos.value(nIndex); }
    bool isGroupMember(uint nCode) const { return PertenecesAlGrupo(nCode); }
    bool addGroup(uint nCode) { return AddGrupo(nCode); }
    bool removeGroup(uint nCode) { return RemoveGrupo(nCode); }
};

void registerVUserClass(QScriptEngine *pMotor);
