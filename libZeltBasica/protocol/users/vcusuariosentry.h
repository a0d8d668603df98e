#pragma once
#include "model/vcobjeto.h"
#include <QList>
#include <QString>

// Returns a password as the protocol uses it: 40 hexadecimal digits of its SHA-1 hash. An empty one counts as "*".
QByteArray EncriptaPassword(QString const &szPassword);

// A user in the server's directory of users.
class VCUsuariosEntry : public VCObjeto
{
public:
    enum EFlag : quint32 {
        eAdministrador = 1,
        eDesconfiar = 2,
        eDesactivado = 4,
        eBloqueado = 8,
        eCambiarPassword = 16,               // at the next login
        ePasswordNoCaduca = 32,
    };

    VCUsuariosEntry() = default;
    explicit VCUsuariosEntry(unsigned int nID) : m_nID(nID) {}
    VCUsuariosEntry(VCUsuariosEntry const &otro);
    VCUsuariosEntry &operator=(VCUsuariosEntry const &otro);
    using VCObjeto::operator=;

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;
    virtual void SetBloqueado(bool bBloqueado);

    bool AddGrupo(unsigned int nCodigo);
    bool RemoveGrupo(unsigned int nCodigo);
    bool PertenecesAlGrupo(unsigned int nCodigo) const;
    void GetMimeSourceIcos(QString &szSenda) const;

    bool TieneFlag(EFlag eFlag) const { return m_nFlags & eFlag; }
    void SetFlag(EFlag eFlag, bool bSet) { m_nFlags = bSet ? m_nFlags | eFlag : m_nFlags & ~quint32(eFlag); }

    quint32 m_nID = 0;                       // 0: not yet on the server
    QString m_szNombre;                      // the login name
    QString m_szNombreCompleto;
    quint32 m_nFlags = 0;
    QList<unsigned int> m_aGrupos;           // group codes, each once
};

bool casepUsuarioNameMenorQue(VCUsuariosEntry *pUno, VCUsuariosEntry *pOtro);
void sortUsuarios(QList<VCUsuariosEntry *> &usuarios);
