#include "frame/vcentorno.h"
#include "shell/lineadeordenes.h"

static const char aUso[] =
    "drafton [ADDRESS]   the development environment; without an address it offers the local solutions, in ~/Korlan\n"
    "ADDRESS   krtl://USER:PASSWORD@HOST:PORT[/SOLUTION], krtls:// for TLS; * as the password asks for it\n";

int main(int argc, char *argv[])
{
    if (RespondeAyudaOVersion(argc, argv, "drafton", aUso))
        return 0;
    VCEntorno::PreparaProceso();
    VCAplicacionEntorno aplicacion(argc, argv);
    VCEntorno entorno;
    entorno.AbreArgumentos();
    return QApplication::exec();
}
