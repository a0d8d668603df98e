#include "vcficheroscerrados.h"
#include "script/io/vcsqldatabaserun.h"
#include "vcejecucion.h"
#include <QSqlDriver>
#include <QSqlError>
#include <QUrl>
#include <cerrno>
#include <filesystem>
#include <private/qfsfileengine_p.h>
#include <sqlite3.h>

namespace fs = std::filesystem;

static fs::path s_datos;                                 // without links
thread_local int VCFicherosCerrados::Salvo::s_nSalvo = 0;

// Where it leads, though nothing may be there yet. Empty: nobody can tell.
static fs::path SigueEnlaces(QString const &szSenda)
{
    std::error_code error;
    fs::path senda = fs::absolute(QFile::encodeName(szSenda).toStdString(), error);
    for (int n = 0; n < 40 && fs::is_symlink(senda, error); n++)
        senda = senda.parent_path() / fs::read_symlink(senda, error);
    return fs::weakly_canonical(senda, error);
}

static bool EstaCerrado(QString const &szSenda)
{
    const fs::path senda = SigueEnlaces(szSenda);
    const fs::path relativa = senda.lexically_relative(s_datos);
    const std::string szPrimera = relativa.empty() ? std::string() : relativa.begin()->string();
    for (char const *pszSuya : {"lock", "changes", "copies", "solutions"}) {
        if (szPrimera == pszSuya)
            return true;
    }
    return senda.empty() || szPrimera.rfind("server.", 0) == 0 || szPrimera.rfind("server-", 0) == 0
        || relativa.string().rfind("Korlan/cajas", 0) == 0;
}

// A folder that holds them may be used, but stays where it is.
static bool EstaFijo(QString const &szSenda)
{
    const fs::path hasta = (s_datos / "Korlan" / "cajas").lexically_relative(SigueEnlaces(szSenda));
    return EstaCerrado(szSenda) || *hasta.begin() != "..";
}

namespace {
// A file as Qt reaches it within a run. A closed one is there, and nobody may do anything with it: so nothing takes its place either.
class VCFicheroVigilado : public QFSFileEngine
{
public:
    using QFSFileEngine::QFSFileEngine;

    bool open(QIODevice::OpenMode eModo) override { return Admite(!EstaCerrado(Suya())) && QFSFileEngine::open(eModo); }
    bool remove() override { return Admite(!EstaFijo(Suya())) && QFSFileEngine::remove(); }
    bool copy(QString const &szOtra) override { return Admite(!EstaCerrado(Suya()) && !EstaCerrado(szOtra)) && QFSFileEngine::copy(szOtra); }
    bool rename(QString const &szOtra) override { return Admite(!EstaFijo(Suya()) && !EstaFijo(szOtra)) && QFSFileEngine::rename(szOtra); }
    bool renameOverwrite(QString const &szOtra) override { return Admite(!EstaFijo(Suya()) && !EstaFijo(szOtra)) && QFSFileEngine::renameOverwrite(szOtra); }
    bool link(QString const &szEnlace) override { return Admite(!EstaCerrado(szEnlace)) && QFSFileEngine::link(szEnlace); }
    bool mkdir(QString const &szCarpeta, bool bConPadres) const override { return !EstaCerrado(szCarpeta) && QFSFileEngine::mkdir(szCarpeta, bConPadres); }
    bool rmdir(QString const &szCarpeta, bool bConPadres) const override { return !EstaFijo(szCarpeta) && QFSFileEngine::rmdir(szCarpeta, bConPadres); }
    bool setSize(qint64 nBytes) override { return Admite(!EstaCerrado(Suya())) && QFSFileEngine::setSize(nBytes); }
    bool setPermissions(uint nPermisos) override { return Admite(!EstaFijo(Suya())) && QFSFileEngine::setPermissions(nPermisos); }
    Iterator *beginEntryList(QDir::Filters filtros, QStringList const &nombres) override
    {
        return EstaCerrado(Suya()) ? nullptr : QFSFileEngine::beginEntryList(filtros, nombres);
    }
    FileFlags fileFlags(FileFlags pedidas) const override
    {
        return EstaCerrado(Suya()) ? pedidas & (ExistsFlag | FileType) : QFSFileEngine::fileFlags(pedidas);
    }

private:
    QString Suya() const { return fileName(DefaultName); }
    bool Admite(bool bAdmite)
    {
        if (!bAdmite)
            setError(QFile::PermissionsError, qt_error_string(EACCES));
        return bAdmite;
    }
};

struct VCVigilante : QAbstractFileEngineHandler
{
    QAbstractFileEngine *create(QString const &szSenda) const override
    {
        const bool bRecurso = szSenda.startsWith(QLatin1Char(':'));          // part of the program
        return VCEjecucion::HayEnEsteHilo() && !VCFicherosCerrados::Salvo::s_nSalvo && !bRecurso ? new VCFicheroVigilado(szSenda) : nullptr;
    }
};
}

// SQLite opens its files without Qt, and takes URLs for them too.
static bool EstaCerradaBase(QString const &szBase)
{
    return EstaCerrado(szBase.startsWith(QLatin1String("file:")) ? QUrl(szBase).path() : szBase);
}

// Also asked when a copy is written (VACUUM INTO). Without a name it is one that the statement works out.
static int AdmiteAdjunta(void *, int nAccion, char const *pszBase, char const *, char const *, char const *)
{
    return nAccion == SQLITE_ATTACH && (!pszBase || EstaCerradaBase(QString::fromUtf8(pszBase))) ? SQLITE_DENY : SQLITE_OK;
}

static bool AbreBase(QSqlDatabase &base)
{
    if (base.driverName() != QLatin1String("QSQLITE"))
        return base.open();
    if (EstaCerradaBase(base.databaseName()))
        base.setDatabaseName(QStringLiteral("/"));       // it then says itself that it can't
    if (!base.open())
        return false;
    sqlite3_set_authorizer(*static_cast<sqlite3 *const *>(base.driver()->handle().constData()), AdmiteAdjunta, nullptr);
    return true;
}

VCFicherosCerrados::VCFicherosCerrados(QString const &szDatos)
    : m_pVigilante(std::make_unique<VCVigilante>())
{
    s_datos = fs::canonical(QFile::encodeName(szDatos).toStdString());
    VCSqlDataBaseRun::s_pAbre = AbreBase;
}

VCFicherosCerrados::~VCFicherosCerrados() = default;
