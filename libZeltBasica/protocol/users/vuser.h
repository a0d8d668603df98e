#pragma once
#include "protocol/users/vcusuariosentry.h"
#include <QDateTime>

class QScriptEngine;

// A user with all data that administrators see, and the script class VUser.
class VUser : public VCUsuariosEntry
{
    Q_OBJECT
public:
    VUser();
    explicit VUser(unsigned int nID);
    VUser(VUser const &otro);                // doesn't copy failed logins and blockings
    VUser &operator=(VUser const &otro);
    using VCObjeto::operator=;

    void InitContruct();
    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;
    void SetBloqueado(bool bBloqueado) override;
    void SetPassword(QString const &szPassword);
    // True: the user is still blocked. Ends a blocking whose time is over. Each blocking lasts longer than the one before.
    bool ControlBloqueado();

    static int m_nMinutosEsperaPasswordBloqueada;
    static int m_nDiasValidezPasswords;

    QString m_szPassword;                    // always the hash of the password
    QString m_szComentarios;
    QDateTime m_dtPrimera;                   // unused, like m_nAjuste; only stored
    QDateTime m_dtPassword;
    qint8 m_nAjuste = 12;
    // Not stored:
    QDateTime m_dtBloqueado;
    quint32 m_nIntentos = 0;                 // failed logins in a row; 8 after a blocking has expired
    quint32 m_nBloqueos = 0;

public slots:
    uint id() const { return m_nID; }
    QString name() const { return m_szNombre; }
    void setName(QString szName);            // ignored if the user has an id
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
