/*
 * Stores a place in a versioned binary image, copies it, and builds the texts, paths and
 * identifiers that derive from its name, server and style bits. The stream operators go through
 * SaveBinary() and LoadBinary(), which must keep the same order of fields. The solution info isn't
 * part of the image; assignment and loading both discard it, because the contents are being
 * replaced.
 */
#include "vcsitio.h"
#include "ficheros.h"
#include "flujo.h"
#include "services/carpetasusuario.h"
#include <QCoreApplication>
#include <QStringList>

static constexpr qint16 nMagic = 0x31D0;
// Increase it when a field is added, and let LoadBinary() read that field only from the new
// version on.
static constexpr qint16 nVersionImagen = 2;

VCSitio::~VCSitio()
{
    delete m_pSolutionInfo;
}

VCSitio &VCSitio::operator=(VCSitio const &otro)
{
    if (this == &otro)
        return *this;
    m_szNombre = otro.m_szNombre;
    m_nEstilo = otro.m_nEstilo;
    m_szServidor = otro.m_szServidor;
    m_szVersion = otro.m_szVersion;
    m_nBuild = otro.m_nBuild;
    m_dtBuild = otro.m_dtBuild;
    m_szServidorImportado = otro.m_szServidorImportado;
    // These describe the state of one object, so a copy starts with all three off.
    m_bCargado = m_bVisible = m_bPuedeCrearProyectos = false;
    // exchange() takes the pointer and leaves null in one step, so two threads can't both get the
    // same object and delete it twice.
    delete m_pSolutionInfo.exchange(nullptr);
    return *this;
}

bool VCSitio::LoadBinary(QDataStream &flujo)
{
    delete m_pSolutionInfo.exchange(nullptr);
    qint16 nMagicLeido = 0, nVersion = 0;
    flujo >> nMagicLeido;
    if (nMagicLeido != nMagic)
        return false;
    flujo >> nVersion;
    if (nVersion < 1 || nVersion > nVersionImagen)
        return false;
    flujo >> m_szNombre >> m_nEstilo >> m_szServidor;
    // Images of version 1 end after the server; reading on would consume bytes of whatever follows
    // in the stream.
    if (nVersion >= 2) {
        flujo >> m_szVersion >> m_nBuild;
        LeeTiempo(flujo, m_dtBuild);
        flujo >> m_szServidorImportado;
    }
    return flujo.status() == QDataStream::Ok;
}

void VCSitio::SaveBinary(QDataStream &flujo) const
{
    flujo << nMagic << nVersionImagen << m_szNombre << m_nEstilo << m_szServidor << m_szVersion << m_nBuild << m_dtBuild
          << m_szServidorImportado;
}

void VCSitio::GetNombreAndVersion(QString &szTexto) const
{
    szTexto = m_szVersion.isEmpty() ? m_szNombre : m_szNombre + QLatin1Char(' ') + m_szVersion;
}

QString VCSitio::GetDescripcionShared() const
{
    return EsCompartida() ? QCoreApplication::translate("VCSitio", "Compartida") : QString();
}

QString VCSitio::GetDescripcionImportada() const
{
    return m_nEstilo & Importada ? QCoreApplication::translate("VCSitio", "Importada") : QString();
}

QString VCSitio::GetNombreCompleto() const
{
    return EsLocal() ? m_szNombre : QCoreApplication::translate("VCSitio", "%1 en %2").arg(m_szNombre, m_szServidor);
}

void VCSitio::GetPathLocal(QString &szPath) const
{
    GetPathDirSitios(szPath);
    szPath += m_szNombre + QLatin1Char('/');
}

bool VCSitio::TieneCarpeta() const
{
    return EsNombrePlano(m_szNombre);
}

void VCSitio::GetLUMO(QString &szLUMO) const
{
    szLUMO = (EsLocal() ? QStringLiteral("local") : m_szServidor) + QLatin1String("///") + m_szNombre;
}

void VCSitio::PartirLUMO(QString const &szLUMO, QString &szServidor, QString &szNombre)
{
    // local///Demo gives an empty server and the name Demo. The two slashes after a scheme are too
    // few to separate. Without a separator both outputs stay as they were.
    const QStringList aszPartes = szLUMO.split(QStringLiteral("///"));
    if (aszPartes.size() < 2)
        return;
    szServidor = aszPartes.at(0) == QLatin1String("local") ? QString() : aszPartes.at(0);
    szNombre = aszPartes.at(1);
}

void VCSitio::GetMimeSourceIcos(unsigned char nEstilo, QString &szPath)
{
    szPath = nEstilo & Local ? QStringLiteral(":/Resources/ms_local.png") : QStringLiteral(":/Resources/ms_remoto.png");
}

QDataStream &operator<<(QDataStream &flujo, VCSitio const &sitio)
{
    sitio.SaveBinary(flujo);
    return flujo;
}

QDataStream &operator>>(QDataStream &flujo, VCSitio &sitio)
{
    sitio.LoadBinary(flujo);
    return flujo;
}
