/*
 * Reads and writes the description of an installation, either within a stream or as a file of its
 * own. LoadBinary() and SaveBinary() must handle the same fields in the same order, while
 * LoadFile() and SaveFile() wrap them and update the path and the modified flag only on success.
 * Edits end in SetModified(), which emits the signal.
 */
#include "vcinstalacioninfo.h"
#include "ficheros.h"
#include "flujo.h"

static constexpr qint32 nMagicoInstalacion = 0x51B00FF0;
static constexpr quint8 nFormatoInstalacion = 1;

bool VCInstalacionInfo::LoadBinary(QDataStream &flujo)
{
    qint32 nMagico = 0, nVersion = 0, nFicheros = 0;
    quint8 nFormato = 0;
    flujo >> nMagico >> nVersion >> nFormato;
    if (nMagico != nMagicoInstalacion || nVersion < QDataStream::Qt_4_0 || nVersion > flujo.version() || nFormato > nFormatoInstalacion)
        return false;
    // The strings that follow are decoded in the format they were written with. The values above
    // are plain integers, which read the same in each accepted version.
    flujo.setVersion(nVersion);
    Campos &c = m_campos = {};
    flujo >> c.szNombre >> c.szLibre1 >> c.szLogo >> c.szBanner >> c.szSitio >> c.nFlags >> c.szLicencia >> c.szLibre2 >> nFicheros;
    // Reads the list that SaveBinary() writes as a count and its strings. Stopping at the first
    // error keeps a wrong count from adding empty entries.
    for (QString szPath; nFicheros-- > 0 && (flujo >> szPath).status() == QDataStream::Ok;)
        c.aszDataFiles.append(szPath);
    return true;
}

void VCInstalacionInfo::SaveBinary(QDataStream &flujo) const
{
    Campos const &c = m_campos;
    flujo << nMagicoInstalacion << qint32(flujo.version()) << nFormatoInstalacion;
    flujo << c.szNombre << c.szLibre1 << c.szLogo << c.szBanner << c.szSitio << c.nFlags << c.szLicencia << c.szLibre2 << c.aszDataFiles;
}

bool VCInstalacionInfo::LoadFile(QString const &szPath)
{
    QFile fichero(szPath);
    QDataStream flujo(&fichero);
    // LoadBinary() clears the fields before it can know whether the data is complete, so a failure
    // has to restore them.
    const Campos anteriores = m_campos;
    if (!fichero.open(QIODevice::ReadOnly) || !LoadBinary(flujo) || flujo.status() != QDataStream::Ok) {
        m_campos = anteriores;
        return false;
    }
    m_szPath = szPath;
    SetModified(false);
    return true;
}

bool VCInstalacionInfo::SaveFile(QString const &szPath)
{
    const auto escribe = [this](QIODevice &fichero) {
        VCFlujo flujo(&fichero);
        SaveBinary(flujo);
        return flujo.status() == QDataStream::Ok;
    };
    if (szPath.isEmpty() || !EscribeFichero(szPath, escribe))
        return false;
    m_szPath = szPath;
    SetModified(false);
    return true;
}

void VCInstalacionInfo::SetModified(bool bModificada)
{
    m_bModificada = bModificada;
    emit signalModifiedChanged();
}

void VCInstalacionInfo::Cambia(QString &szCampo, QString const &szValor)
{
    szCampo = szValor;
    SetModified(true);
}

void VCInstalacionInfo::AddDataFile(QString const &szPath)
{
    if (m_campos.aszDataFiles.contains(szPath, Qt::CaseInsensitive))
        return;
    m_campos.aszDataFiles.append(szPath);
    SetModified(true);
}

void VCInstalacionInfo::DeleteDataFile(QString const &szPath)
{
    // Needs the exact spelling, unlike AddDataFile(), and signals a change only if something was
    // removed.
    if (m_campos.aszDataFiles.removeOne(szPath))
        SetModified(true);
}
