/*
 * Adds the password hash, comments, dates and a temporary blocking to a directory user.
 * SetPassword changes the hash and its date together. SetBloqueado records when and how often a
 * user was blocked, and ControlBloqueado works out the end of the blocking from that. LoadBinary
 * accepts formats 0 to 2, while SaveBinary writes format 2.
 */
#include "vuser.h"
#include "flujo.h"
#include "script/registraclase.h"

int VUser::m_nMinutosEsperaPasswordBloqueada = 1;
int VUser::m_nDiasValidezPasswords = 90;

VUser::VUser()
    : VUser(0u)
{
}

VUser::VUser(unsigned int nID)
    : VCUsuariosEntry(nID)
{
    InitContruct();
    // Without this, m_szPassword would be an empty text and not the hash of an empty password.
    SetPassword(QString());
}

VUser::VUser(VUser const &otro)
    : VCUsuariosEntry(otro), m_szPassword(otro.m_szPassword), m_szComentarios(otro.m_szComentarios),
      m_dtPrimera(otro.m_dtPrimera), m_dtPassword(otro.m_dtPassword), m_nAjuste(otro.m_nAjuste)
{
}

VUser &VUser::operator=(VUser const &otro)
{
    VCUsuariosEntry::operator=(otro);
    m_szPassword = otro.m_szPassword;
    m_szComentarios = otro.m_szComentarios;
    m_dtPrimera = otro.m_dtPrimera;
    m_dtPassword = otro.m_dtPassword;
    m_nAjuste = otro.m_nAjuste;
    return *this;
}

void VUser::InitContruct()
{
    m_nAjuste = 12;
    m_nIntentos = 0;
    m_nBloqueos = 0;
}

bool VUser::LoadBinary(QDataStream &flujo)
{
    quint8 nVersion = 0xFF;
    if (!VCUsuariosEntry::LoadBinary(flujo))
        return false;
    flujo >> nVersion;
    if (nVersion > 2)
        return false;
    flujo >> m_szPassword >> m_szComentarios;
    if (nVersion == 2) {
        LeeTiempo(flujo, m_dtPrimera);
        LeeTiempo(flujo, m_dtPassword);
    } else {
        // The older formats have two times here, read only to get past them; the password's age
        // starts at loading.
        QTime hora;
        flujo >> hora >> hora;
        m_dtPassword = QDateTime::currentDateTime();
    }
    flujo >> m_nAjuste;
    if (nVersion == 0)
        m_szPassword = QString::fromLatin1(EncriptaPassword(m_szPassword));     // the oldest format contains plain text
    return true;
}

void VUser::SaveBinary(QDataStream &flujo) const
{
    VCUsuariosEntry::SaveBinary(flujo);
    flujo << qint8(2) << m_szPassword << m_szComentarios << m_dtPrimera << m_dtPassword << m_nAjuste;
}

void VUser::SetBloqueado(bool bBloqueado)
{
    VCUsuariosEntry::SetBloqueado(bBloqueado);
    if (bBloqueado) {
        m_dtBloqueado = QDateTime::currentDateTime();
        m_nBloqueos++;
    } else {
        // m_nBloqueos stays, because ControlBloqueado multiplies the waiting time by it.
        m_nIntentos = 0;
    }
}

void VUser::SetPassword(QString const &szPassword)
{
    m_szPassword = QString::fromLatin1(EncriptaPassword(szPassword));
    m_dtPassword = QDateTime::currentDateTime();
}

bool VUser::ControlBloqueado()
{
    if (!TieneFlag(eBloqueado))
        return false;
    // In seconds: with 1 minute, the third blocking lasts 1 * 3 * 60 = 180. The cast comes first,
    // so that the product is calculated in 64 bits.
    const qint64 nEspera = qint64(m_nMinutosEsperaPasswordBloqueada) * m_nBloqueos * 60;
    if (m_dtBloqueado.secsTo(QDateTime::currentDateTime()) < nEspera)
        return true;
    SetBloqueado(false);
    // Must follow SetBloqueado(false), which sets this counter to 0.
    m_nIntentos = 8;
    return false;
}

void VUser::setName(QString szName)
{
    if (m_nID == 0)
        m_szNombre = szName;
}

void registerVUserClass(QScriptEngine *pMotor)
{
    RegistraClaseScript(pMotor, "VUser", VUser::staticMetaObject, ConstructorScript<VUser>);
}
