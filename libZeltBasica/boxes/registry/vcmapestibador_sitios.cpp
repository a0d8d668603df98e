/*
 * Keeps the lists of sites and servers in memory and stores them in one binary file. LoadSitios
 * fills them; adding, changing and deleting set m_bSitiosCambiados, without which SaveSitios
 * writes nothing. Before writing, SaveSitios merges in local sites that other programs have put in
 * the file, while m_aszSitiosBorrados keeps sites deleted here from coming back.
 * m_bFicheroSitiosDanado links loading to saving: it makes the next write back up a file that
 * couldn't be read completely. Methods that hold m_mutex call others that lock it again, so it has
 * to be recursive.
 */
#include "ficheros.h"
#include "flujo.h"
#include "services/carpetasusuario.h"
#include "services/sessions/vcsitio.h"
#include "boxes/vcmapcaja.h"
#include "cajasdeotros.h"
#include "vcmapestibador.h"
#include <QDir>
#include <algorithm>

// The file sitios.ksi: int32 magic, int32 version of the data stream, int8 format, the three lists of servers (format 0 has
// only the first), quint16 number of sites, the sites.
static constexpr qint32 nMagic = 0x31710301;
// Written to new files and also the highest format that LeeCabecera accepts; raise it together
// with the reading code.
static constexpr qint8 nFormatoLista = 1;
static constexpr int nVersionFlujoMinima = 7;

// Returns the first match in list order, or null. It doesn't lock; that is up to the caller.
template <typename Vale>
static VCSitio *Busca(QList<VCSitio *> const &sitios, Vale vale)
{
    const auto it = std::find_if(sitios.begin(), sitios.end(), vale);
    return it == sitios.end() ? nullptr : *it;
}

// --- Lookups --------------------------------------------------------------------------------------------------------------------

VCSitio *VCMapEstibador::GetSitio(QString const &szNombre)
{
    // A local site and a remote one may share a name, and then the first in the list is returned.
    // GetSitioLocal and GetSitioRemoto tell them apart.
    QMutexLocker cierre(&m_mutex);
    return Busca(m_sitios, [&](VCSitio const *p) { return p->m_szNombre == szNombre; });
}

VCSitio *VCMapEstibador::GetSitioLocal(QString const &szNombre)
{
    QMutexLocker cierre(&m_mutex);
    return Busca(m_sitios, [&](VCSitio const *p) { return p->EsLocal() && p->m_szNombre == szNombre; });
}

static bool EsDelServidor(VCSitio const *pSitio, QString const &szServidor)
{
    return !pSitio->EsLocal() && pSitio->m_szServidor == szServidor;
}

VCSitio *VCMapEstibador::GetSitioRemoto(QString const &szServidor, QString const &szNombre)
{
    QMutexLocker cierre(&m_mutex);
    return Busca(m_sitios, [&](VCSitio const *p) { return EsDelServidor(p, szServidor) && p->m_szNombre == szNombre; });
}

void VCMapEstibador::GetSitiosDelServidor(QString const &szServidor, QList<VCSitio *> &sitios) const
{
    // The caller's list is replaced, not extended. It holds the registry's own pointers, which the
    // caller must not delete.
    sitios.clear();
    for (VCSitio *pSitio : m_sitios)
        if (EsDelServidor(pSitio, szServidor))
            sitios.append(pSitio);
}

void VCMapEstibador::GetSitiosCargados(QList<VCSitio *> &sitios) const
{
    sitios.clear();
    for (VCSitio *pSitio : m_sitios)
        if (pSitio->m_bCargado)
            sitios.append(pSitio);
}

bool VCMapEstibador::HaySitiosDelServidor(QString const &szServidor) const
{
    return Busca(m_sitios, [&](VCSitio const *p) { return EsDelServidor(p, szServidor); });
}

// --- Creating and changing --------------------------------------------------------------------------------------------------------

VCSitio *VCMapEstibador::NewSitioLocal(QString const &szNombre, bool bCompartida, QString const &szImportadaDe)
{
    auto pSitio = std::make_unique<VCSitio>();
    pSitio->m_szNombre = szNombre;
    pSitio->SetEstilo(VCSitio::Compartida, bCompartida);
    pSitio->SetEstilo(VCSitio::Importada, !szImportadaDe.isEmpty());
    pSitio->m_szServidorImportado = szImportadaDe;
    QString szPath;
    pSitio->GetPathLocal(szPath);
    // mkpath also succeeds if the folder is already there. On failure the unique_ptr frees the
    // site, which hasn't entered the list yet.
    if (!pSitio->TieneCarpeta() || !QDir().mkpath(szPath))
        return nullptr;
    AddSitios({pSitio.get()});
    return pSitio.release();
}

VCSitio *VCMapEstibador::AddSitioRemoto(QString const &szServidor, QString const &szNombre, bool bCompartida)
{
    // Adding the same site twice gives the existing entry, and bCompartida is then ignored.
    if (VCSitio *pSitio = GetSitioRemoto(szServidor, szNombre))
        return pSitio;
    auto *pSitio = new VCSitio;
    pSitio->m_szNombre = szNombre;
    pSitio->m_szServidor = szServidor;
    pSitio->SetEstilo(VCSitio::Compartida, bCompartida);
    // An empty server name makes the site a local one.
    pSitio->SetEstilo(VCSitio::Local, szServidor.isEmpty());
    AddSitios({pSitio});
    return pSitio;
}

void VCMapEstibador::AddSitios(QList<VCSitio *> const &sitios)
{
    QMutexLocker cierre(&m_mutex);
    m_bSitiosCambiados = true;
    m_sitios += sitios;
}

void VCMapEstibador::ActualizaBuildHistorialSitio(VCSitio *pSitio)
{
    QMutexLocker cierre(&m_mutex);
    if (!pSitio)
        return;
    m_bSitiosCambiados = true;
    pSitio->m_nBuild++;
    pSitio->m_dtBuild = QDateTime::currentDateTime();
}

// The site is found by its name, so the name itself can't be changed here. Only the version, the
// shared mark and the import origin are copied; the build number isn't taken from sitio but goes
// up by one.
bool VCMapEstibador::ModificarSitioLocal(VCSitio const &sitio)
{
    QMutexLocker cierre(&m_mutex);
    VCSitio *pSitio = GetSitioLocal(sitio.m_szNombre);
    if (!pSitio)
        return false;
    pSitio->m_szVersion = sitio.m_szVersion;
    pSitio->SetEstilo(VCSitio::Compartida, sitio.EsCompartida());
    pSitio->m_szServidorImportado = sitio.m_szServidorImportado;
    pSitio->SetEstilo(VCSitio::Importada, !sitio.m_szServidorImportado.isEmpty());
    ActualizaBuildHistorialSitio(pSitio);
    return true;
}

// --- Deleting -----------------------------------------------------------------------------------------------------------------------

bool VCMapEstibador::DeleteSitio(VCSitio *pSitio)
{
    return pSitio && (pSitio->EsLocal() ? DeleteSitioLocal(pSitio) : DeleteSitioRemoto(pSitio));
}

// The result tells whether the folder was deleted, not whether the site left the registry: a site
// without a folder is removed and still gives false. A folder that should exist but doesn't ends
// the method with the site still registered.
bool VCMapEstibador::DeleteSitioLocal(VCSitio *pSitio)
{
    QMutexLocker cierre(&m_mutex);
    bool bBorrada = false;
    if (pSitio->TieneCarpeta()) {                                    // without a folder, only removes the site from the registry
        QString szPath;
        pSitio->GetPathLocal(szPath);
        QDir dir(szPath);
        if (!dir.exists())
            return false;
        for (QString const &szFichero : dir.entryList(QDir::Files | QDir::Hidden | QDir::System))
            dir.remove(szFichero);
        // rmdir takes a name relative to the parent, hence cdUp first. It deletes only empty
        // folders, so a subfolder or a file that couldn't be removed gives false.
        bBorrada = dir.cdUp() && dir.rmdir(pSitio->m_szNombre);
    }
    DeleteAllCajasSitio(pSitio);
    DeleteSitioFromMemory(pSitio);
    return bBorrada;
}

void VCMapEstibador::QuitaSitio(int nPosicion)
{
    VCSitio *pSitio = m_sitios.takeAt(nPosicion);
    // Boxes point to their site without owning it; these pointers are cleared before the delete
    // below so that none is left dangling.
    for (VCMapCaja *pCaja : GetAllCajas())
        if (pCaja->m_pSitio == pSitio)
            pCaja->m_pSitio = nullptr;
    if (m_pSitioDirectorio == pSitio)
        DeleteDirSitioCurrent();
    m_bSitiosCambiados = true;
    delete pSitio;
}

bool VCMapEstibador::DeleteSitioFromMemory(VCSitio *pSitio)
{
    QMutexLocker cierre(&m_mutex);
    const int nPosicion = m_sitios.indexOf(pSitio);
    return nPosicion >= 0 && DeleteSitioFromMemory(nPosicion);
}

bool VCMapEstibador::DeleteSitioFromMemory(int nPosicion)
{
    QMutexLocker cierre(&m_mutex);
    // A site with boxes isn't removed, so callers delete the boxes first. nPosicion has to be a
    // valid index, as at() doesn't accept others.
    if (HayCajasSitio(m_sitios.at(nPosicion)))
        return false;
    // Remembered until the next successful save; otherwise AddSitiosDeOtrosProgramas would find
    // the site in the old file and add it again. Only local names matter, as it adds only local
    // sites. The name has to be read before QuitaSitio frees the site.
    if (m_sitios.at(nPosicion)->EsLocal())
        m_aszSitiosBorrados += m_sitios.at(nPosicion)->m_szNombre;
    QuitaSitio(nPosicion);
    return true;
}

// Refuses while the list still has sites of this server.
bool VCMapEstibador::DeleteServidor(int nPosicion)
{
    if (HaySitiosDelServidor(m_aszServidores.at(nPosicion)))
        return false;
    // The three lists belong together by position. The second and third may be shorter, for
    // example empty after reading a file of format 0, hence the size test.
    for (QStringList *pLista : {&m_aszServidores, &m_aszServidores2, &m_aszServidores3})
        if (nPosicion < pLista->size())
            pLista->removeAt(nPosicion);
    m_bSitiosCambiados = true;
    return true;
}

void VCMapEstibador::DeleteAllServidores()
{
    for (QStringList *pLista : {&m_aszServidores, &m_aszServidores2, &m_aszServidores3})
        pLista->clear();
    m_bSitiosCambiados = true;
}

void VCMapEstibador::DeleteServerAndSitiosFromMemory(QString const &szServidor)
{
    QList<VCSitio *> sitios;
    // Works on a separate list, because each deletion takes an element out of m_sitios.
    GetSitiosDelServidor(szServidor, sitios);
    for (VCSitio *pSitio : qAsConst(sitios))
        DeleteSitioFromMemory(pSitio);
    const int nPosicion = m_aszServidores.indexOf(szServidor);
    // If a site stayed because it still has boxes, DeleteServidor refuses and the server stays
    // too.
    if (nPosicion >= 0)
        DeleteServidor(nPosicion);
}

// --- Sites file -----------------------------------------------------------------------------------------------------------------------

static bool LeeCabecera(QDataStream &flujo, qint8 &nFormato)
{
    qint32 nMagicLeido = 0, nVersion = 0;
    flujo >> nMagicLeido >> nVersion;
    // The stream version has to be set before anything else is read, as it decides how Qt decodes
    // the data that follow. An empty file leaves the magic at 0 and fails here.
    if (nMagicLeido != nMagic || nVersion < nVersionFlujoMinima || !VCFlujo::FijaVersion(flujo, nVersion))
        return false;
    flujo >> nFormato;
    // Formats 0 and 1 pass; a file with format 2 is refused rather than misread.
    return flujo.status() == QDataStream::Ok && nFormato >= 0 && nFormato <= nFormatoLista;
}

// True: the file was read completely. A site that can't be read ends the list.
static bool LeeFicheroSitios(QFile &fichero, QStringList &aszServidores, QStringList &aszServidores2, QStringList &aszServidores3,
                             QList<VCSitio *> &sitios)
{
    if (!fichero.open(QIODevice::ReadOnly))
        return false;
    VCFlujo flujo(&fichero);
    qint8 nFormato = 0;
    quint16 nSitios = 0;
    if (!LeeCabecera(flujo, nFormato))
        return false;
    LeeLista(flujo, aszServidores);
    if (nFormato >= 1) {
        LeeLista(flujo, aszServidores2);
        LeeLista(flujo, aszServidores3);
    }
    flujo >> nSitios;
    for (int i = 0; i < nSitios; i++) {
        // Joins the list before it is read, so the caller owns it even if LoadBinary fails.
        sitios.append(new VCSitio);
        if (!sitios.last()->LoadBinary(flujo))
            return false;
    }
    return flujo.status() == QDataStream::Ok;
}

bool VCMapEstibador::LoadSitios()
{
    QMutexLocker cierre(&m_mutex);
    QString szPath;
    GetPathFileSitios(szPath);
    QFile fichero(szPath);
    m_bSitiosCambiados = false;
    // A file that doesn't exist also fails to load, but it isn't damaged: there is nothing to back
    // up.
    m_bFicheroSitiosDanado = fichero.exists();                       // until the file is read completely
    if (!LeeFicheroSitios(fichero, m_aszServidores, m_aszServidores2, m_aszServidores3, m_sitios))
        return false;
    m_bFicheroSitiosDanado = false;
    return true;
}

// Skips local sites whose folder no longer exists: another program has deleted them.
void AddSitiosDeOtrosProgramas(VCMapEstibador &estibador)
{
    QString szPath;
    GetPathFileSitios(szPath);
    QFile fichero(szPath);
    QStringList aszServidores;
    QList<VCSitio *> sitios;
    // The servers aren't needed here, so one throwaway list takes all three. The result is
    // ignored, as the sites read before an error still count.
    LeeFicheroSitios(fichero, aszServidores, aszServidores, aszServidores, sitios);
    for (VCSitio *pSitio : qAsConst(sitios)) {
        QString szCarpeta;
        pSitio->GetPathLocal(szCarpeta);
        // Each site read is either handed over to the registry or deleted. If the file names a
        // local site twice, the first is added, GetSitioLocal then finds it, and the second is
        // deleted.
        if (pSitio->EsLocal() && pSitio->TieneCarpeta() && QDir(szCarpeta).exists()
            && !estibador.m_aszSitiosBorrados.contains(pSitio->m_szNombre) && !estibador.GetSitioLocal(pSitio->m_szNombre))
            estibador.AddSitios({pSitio});
        else
            delete pSitio;
    }
}

bool VCMapEstibador::EscribeSitios(QList<VCSitio *> const &sitios)
{
    // The count is stored as quint16: 65535 sites fit, but 65536 would be written as 0.
    if (sitios.size() > 0xFFFF)
        return false;
    QString szCarpeta, szPath;
    GetPathDirSitios(szCarpeta);
    GetPathFileSitios(szPath);
    if (!QDir().mkpath(szCarpeta))
        return false;
    if (m_bFicheroSitiosDanado) {                                    // the user may still need what couldn't be read
        // QFile::copy and rename don't overwrite, so an older backup has to go first.
        QFile::remove(szPath + QLatin1String(".bak"));
        if (!QFile::copy(szPath, szPath + QLatin1String(".bak")))
            QFile::rename(szPath, szPath + QLatin1String(".bak"));   // couldn't copy it: moves it
    }
    // The whole image is built in memory first, so the file isn't touched while the sites are
    // being serialized.
    QByteArray baImagen;
    VCFlujo flujo(&baImagen, QIODevice::WriteOnly);
    // The order and widths have to match LeeCabecera and LeeFicheroSitios; the casts fix the
    // widths at 32 and 16 bits.
    flujo << nMagic << qint32(flujo.version()) << nFormatoLista << m_aszServidores << m_aszServidores2 << m_aszServidores3
          << quint16(sitios.size());
    for (VCSitio const *pSitio : sitios)
        flujo << *pSitio;
    if (!EscribeFichero(szPath, baImagen))
        return false;
    m_bFicheroSitiosDanado = false;
    return true;
}

bool VCMapEstibador::SaveSitios()
{
    QMutexLocker cierre(&m_mutex);
    if (!m_bSitiosCambiados)
        return true;
    // A damaged file isn't merged; EscribeSitios puts it aside as a backup instead.
    if (!m_bFicheroSitiosDanado)
        AddSitiosDeOtrosProgramas(*this);
    // If writing fails the mark stays set, so the next call tries again. This also overrides the
    // mark that AddSitios sets during the merge.
    m_bSitiosCambiados = !EscribeSitios(m_sitios);
    // Kept after a failed write, because the file on disk may still list the deleted sites.
    if (!m_bSitiosCambiados)
        m_aszSitiosBorrados.clear();
    return !m_bSitiosCambiados;
}

bool VCMapEstibador::SaveSitiosLocalesOnly()
{
    QList<VCSitio *> locales;
    // Copies only pointers: the remote sites stay in memory and are just left out of the file.
    // m_bSitiosCambiados isn't changed.
    std::copy_if(m_sitios.begin(), m_sitios.end(), std::back_inserter(locales), [](VCSitio const *p) { return p->EsLocal(); });
    return EscribeSitios(locales);
}
