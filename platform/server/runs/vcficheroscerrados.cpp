#include "vcficheroscerrados.h"
#include "vcejecucion.h"
#include <QFile>
#include <QScopeGuard>
#include <cerrno>
#include <cstdarg>
#include <dirent.h>
#include <fcntl.h>
#include <filesystem>
#include <sys/stat.h>
#include <sys/syscall.h>
#include <unistd.h>

namespace fs = std::filesystem;

static fs::path s_datos;                                 // data folder; contains no links
thread_local bool VCFicherosCerrados::EnCompartidas::s_bEs = false;
thread_local int VCFicherosCerrados::Salvo::s_nSalvo = 0;

static bool Vigila()
{
    return (VCFicherosCerrados::EnCompartidas::s_bEs || VCEjecucion::HayEnEsteHilo()) && !VCFicherosCerrados::Salvo::s_nSalvo;
}

// True: no access. The path must contain no links, here and in EstaFija().
static bool EstaCerrada(fs::path const &senda)
{
    const fs::path relativa = senda.lexically_relative(s_datos);
    const std::string szPrimera = relativa.empty() ? std::string() : relativa.begin()->string();
    for (char const *pszSuya : {"lock", "changes", "copies", "solutions"}) {
        if (szPrimera == pszSuya)
            return true;
    }
    const bool bMemoria = senda.filename() == "mem" && senda.string().rfind("/proc/", 0) == 0;       // memory of a process
    return senda.empty() || bMemoria || szPrimera.rfind("server.", 0) == 0 || szPrimera.rfind("server-", 0) == 0
        || relativa.string().rfind("Korlan/cajas", 0) == 0;
}

// True: the file must not be moved, deleted or get other permissions. Also true for folders that contain
// Korlan/cajas, although files can be created in them.
static bool EstaFija(fs::path const &senda)
{
    const fs::path hasta = (s_datos / "Korlan" / "cajas").lexically_relative(senda);
    return EstaCerrada(senda) || hasta.string().rfind("..", 0) != 0;
}

// Opens the file before it checks the real path, and calls haz with a path to the open file. So haz gets the file that was
// checked, even if links are changed meanwhile.
template <typename Haz>
static int Con(char const *pszSenda, int nModo, std::string const &szDentro, bool (*pNiega)(fs::path const &), Haz haz)
{
    const int nAsida = ::openat64(AT_FDCWD, pszSenda, O_PATH | O_CLOEXEC | nModo);
    if (nAsida < 0)
        return -1;
    const auto suelta = qScopeGuard([nAsida] { ::close(nAsida); });
    const std::string szAsida = "/proc/self/fd/" + std::to_string(nAsida);
    std::error_code error;
    if (!pNiega(fs::read_symlink(szAsida, error).string() + szDentro))
        return haz((szAsida + szDentro).c_str());
    errno = EACCES;
    return -1;
}

// Like Con(), but for a name in a folder: the file needn't exist, and a link isn't followed.
template <typename Haz>
static int EnSuCarpeta(char const *pszSenda, bool (*pNiega)(fs::path const &), Haz haz)
{
    if (!Vigila())
        return haz(pszSenda);
    const fs::path senda = fs::path(pszSenda).has_filename() ? fs::path(pszSenda) : fs::path(pszSenda).parent_path();
    return Con((senda.parent_path() / ".").c_str(), O_DIRECTORY, '/' + senda.filename().string(), pNiega, haz);
}

static std::string Desde(int nCarpeta, char const *pszSenda)
{
    return nCarpeta == AT_FDCWD || *pszSenda == '/' ? pszSenda : "/proc/self/fd/" + std::to_string(nCarpeta) + '/' + pszSenda;
}

// These functions replace those of the C library in the whole process, also for Qt and SQLite.
extern "C" {

int open64(char const *pszSenda, int nModo, ...)
{
    va_list resto;
    va_start(resto, nModo);
    const mode_t nPermisos = nModo & O_CREAT || (nModo & O_TMPFILE) == O_TMPFILE ? va_arg(resto, mode_t) : 0;
    va_end(resto);
    const auto abre = [=](int nMas) { return [=](char const *psz) { return ::openat64(AT_FDCWD, psz, (nModo & ~O_NOFOLLOW) | nMas, nPermisos); }; };
    if (!Vigila())
        return ::openat64(AT_FDCWD, pszSenda, nModo, nPermisos);
    const int nFichero = Con(pszSenda, nModo & (O_NOFOLLOW | O_DIRECTORY), {}, EstaCerrada, abre(0));
    if (nFichero >= 0 || errno != ENOENT || !(nModo & O_CREAT))
        return nFichero;
    std::error_code error;
    const fs::path enlazada = fs::read_symlink(pszSenda, error);         // a link may lead to a file that doesn't exist yet
    return error ? EnSuCarpeta(pszSenda, EstaCerrada, abre(O_NOFOLLOW))
                 : open64((fs::path(pszSenda).parent_path() / enlazada).c_str(), nModo, nPermisos);
}

int open(char const *pszSenda, int nModo, ...) __attribute__((alias("open64")));

DIR *opendir(char const *pszSenda)
{
    const int nCarpeta = open64(pszSenda, O_RDONLY | O_DIRECTORY | O_CLOEXEC);
    return nCarpeta >= 0 ? ::fdopendir(nCarpeta) : nullptr;
}

int truncate64(char const *pszSenda, off64_t nBytes) noexcept
{
    const int nFichero = open64(pszSenda, O_WRONLY | O_CLOEXEC);
    const int nResultado = nFichero >= 0 ? ::ftruncate64(nFichero, nBytes) : -1;
    if (nFichero >= 0)
        ::close(nFichero);
    return nResultado;
}

int chmod(char const *pszSenda, mode_t nPermisos) noexcept
{
    const auto cambia = [=](char const *psz) { return ::fchmodat(AT_FDCWD, psz, nPermisos, 0); };
    return Vigila() ? Con(pszSenda, 0, {}, EstaFija, cambia) : cambia(pszSenda);
}

int unlink(char const *pszSenda) noexcept
{
    return EnSuCarpeta(pszSenda, EstaFija, [](char const *psz) { return ::unlinkat(AT_FDCWD, psz, 0); });
}

int rmdir(char const *pszSenda) noexcept
{
    return EnSuCarpeta(pszSenda, EstaFija, [](char const *psz) { return ::unlinkat(AT_FDCWD, psz, AT_REMOVEDIR); });
}

int mkdir(char const *pszSenda, mode_t nPermisos) noexcept
{
    return EnSuCarpeta(pszSenda, EstaCerrada, [=](char const *psz) { return ::mkdirat(AT_FDCWD, psz, nPermisos); });
}

int symlink(char const *pszDestino, char const *pszSenda) noexcept
{
    return EnSuCarpeta(pszSenda, EstaFija, [=](char const *psz) { return ::symlinkat(pszDestino, AT_FDCWD, psz); });
}

int renameat2(int nDesde, char const *pszSenda, int nHasta, char const *pszOtra, unsigned nModo) noexcept
{
    return EnSuCarpeta(Desde(nDesde, pszSenda).c_str(), EstaFija, [&](char const *pszUna) {
        return EnSuCarpeta(Desde(nHasta, pszOtra).c_str(), EstaFija, [&](char const *psz) {
            return int(::syscall(SYS_renameat2, AT_FDCWD, pszUna, AT_FDCWD, psz, nModo));
        });
    });
}

int linkat(int nDesde, char const *pszSenda, int nHasta, char const *pszOtra, int nModo) noexcept
{
    return EnSuCarpeta(Desde(nDesde, pszSenda).c_str(), EstaFija, [&](char const *pszUna) {
        return EnSuCarpeta(Desde(nHasta, pszOtra).c_str(), EstaFija, [&](char const *psz) {
            return int(::syscall(SYS_linkat, AT_FDCWD, pszUna, AT_FDCWD, psz, nModo));
        });
    });
}

int rename(char const *pszSenda, char const *pszOtra) noexcept { return renameat2(AT_FDCWD, pszSenda, AT_FDCWD, pszOtra, 0); }
int link(char const *pszSenda, char const *pszOtra) noexcept { return linkat(AT_FDCWD, pszSenda, AT_FDCWD, pszOtra, 0); }
}

void VCFicherosCerrados::Cierra(QString const &szDatos)
{
    s_datos = fs::canonical(QFile::encodeName(szDatos).toStdString());
}
