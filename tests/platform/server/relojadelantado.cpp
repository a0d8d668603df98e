// Library for LD_PRELOAD that sets the server's clock ahead, by the number of seconds in the file that the environment
// variable RELOJ names. The file may change while the server runs.
#include <cstdlib>
#include <fcntl.h>
#include <sys/mman.h>
#include <sys/syscall.h>
#include <sys/time.h>
#include <unistd.h>

static void *Abre()
{
    const long nFichero = syscall(SYS_openat, AT_FDCWD, getenv("RELOJ"), O_RDONLY);      // the server replaces open()
    return mmap(nullptr, sizeof(long), PROT_READ, MAP_SHARED, int(nFichero), 0);
}
static long const volatile *const pnSegundos = static_cast<long *>(Abre());

extern "C" int gettimeofday(timeval *pHora, void *) noexcept
{
    const long nError = syscall(SYS_gettimeofday, pHora, nullptr);
    if (pnSegundos)                                      // null while the program is being loaded
        pHora->tv_sec += *pnSegundos;
    return int(nError);
}
