/*
 * Copies and streams a user's identity, flags and group codes, and hashes passwords for the
 * protocol. The groups are written as a count followed by that many codes, and AddGrupo keeps a
 * code from entering twice. The flags are bits of one number, from which GetMimeSourceIcos chooses
 * an icon.
 */
#include "vcusuariosentry.h"
#include "flujo.h"
#include <QCryptographicHash>
#include <algorithm>

QByteArray EncriptaPassword(QString const &szPassword)
{
    // An empty password is hashed too, as the text "*", so its result also has 40 digits.
    const QByteArray texto = szPassword.isEmpty() ? QByteArray("*") : szPassword.toLatin1();
    return QCryptographicHash::hash(texto, QCryptographicHash::Sha1).toHex();
}

VCUsuariosEntry::VCUsuariosEntry(VCUsuariosEntry const &otro)
    : VCObjeto(otro), m_nID(otro.m_nID), m_szNombre(otro.m_szNombre), m_szNombreCompleto(otro.m_szNombreCompleto),
      m_nFlags(otro.m_nFlags), m_aGrupos(otro.m_aGrupos)
{
}

VCUsuariosEntry &VCUsuariosEntry::operator=(VCUsuariosEntry const &otro)
{
    m_nID = otro.m_nID;
    m_szNombre = otro.m_szNombre;
    m_szNombreCompleto = otro.m_szNombreCompleto;
    m_nFlags = otro.m_nFlags;
    m_aGrupos = otro.m_aGrupos;
    return *this;
}

bool VCUsuariosEntry::LoadBinary(QDataStream &flujo)
{
    qint8 nVersion = -1;
    if (!VCObjeto::LoadBinary(flujo))
        return false;
    flujo >> nVersion;
    if (nVersion != 0)
        return false;
    qint32 nGrupos = 0;
    flujo >> m_nID >> m_szNombre >> m_szNombreCompleto >> m_nFlags >> nGrupos;
    // Loading into an entry already in use replaces its groups instead of adding to them.
    m_aGrupos.clear();
    // A negative count is read as 0; cast directly, -1 would become 4294967295.
    return LeeContados(flujo, quint32(qMax(nGrupos, 0)), [this](QDataStream &f) {
        quint32 nCodigo = 0;
        f >> nCodigo;
        m_aGrupos.append(nCodigo);
    });
}

void VCUsuariosEntry::SaveBinary(QDataStream &flujo) const
{
    VCObjeto::SaveBinary(flujo);
    flujo << qint8(0) << m_nID << m_szNombre << m_szNombreCompleto << m_nFlags << qint32(m_aGrupos.size());
    for (quint32 nCodigo : m_aGrupos)
        flujo << nCodigo;
}

void VCUsuariosEntry::SetBloqueado(bool bBloqueado)
{
    SetFlag(eBloqueado, bBloqueado);
}

bool VCUsuariosEntry::AddGrupo(unsigned int nCodigo)
{
    if (m_aGrupos.contains(nCodigo))
        return false;
    m_aGrupos.append(nCodigo);
    return true;
}

bool VCUsuariosEntry::RemoveGrupo(unsigned int nCodigo)
{
    return m_aGrupos.removeOne(nCodigo);
}

bool VCUsuariosEntry::PertenecesAlGrupo(unsigned int nCodigo) const
{
    return m_aGrupos.contains(nCodigo);
}

void VCUsuariosEntry::GetMimeSourceIcos(QString &szSenda) const
{
    // The administrator flag wins: flags 3 (1 + 2) give "supervisor", flags 2 "desconfiar".
    szSenda = QStringLiteral(":/Resources/au_")
        + (TieneFlag(eAdministrador) ? QLatin1String("supervisor")
               : TieneFlag(eDesconfiar) ? QLatin1String("desconfiar") : QLatin1String("normal"));
}

bool casepUsuarioNameMenorQue(VCUsuariosEntry *pUno, VCUsuariosEntry *pOtro)
{
    // Compares by character code, so "Zoe" comes before "ana". Neither pointer may be null.
    return pUno->m_szNombre < pOtro->m_szNombre;
}

void sortUsuarios(QList<VCUsuariosEntry *> &usuarios)
{
    std::sort(usuarios.begin(), usuarios.end(), casepUsuarioNameMenorQue);
}
