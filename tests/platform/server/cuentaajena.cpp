// Library for LD_PRELOAD that simulates other accounts. SIMULA=cuenta: the server runs in another account than its clients.
// SIMULA=silencio: the kernel doesn't tell who owns a connection.
#include <cstdlib>
#include <cstring>
#include <sys/socket.h>
#include <sys/syscall.h>
#include <unistd.h>

static bool Simula(const char *pszQue)
{
    const char *pszSimula = getenv("SIMULA");
    return pszSimula && strcmp(pszSimula, pszQue) == 0;
}

extern "C" uid_t geteuid() noexcept
{
    return uid_t(syscall(SYS_geteuid)) + Simula("cuenta");
}

extern "C" uid_t getuid() noexcept               // Qt compares the two
{
    return geteuid();
}

extern "C" int socket(int nDominio, int nTipo, int nProtocolo) noexcept
{
    return nDominio == AF_NETLINK && Simula("silencio") ? -1 : int(syscall(SYS_socket, nDominio, nTipo, nProtocolo));
}
