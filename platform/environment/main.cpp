// drafton [krtl://user:password@host:port[/SOLUTION]]
#include "frame/vcentorno.h"

int main(int argc, char *argv[])
{
    VCEntorno::PreparaProceso();
    VCAplicacionEntorno aplicacion(argc, argv);
    VCEntorno entorno;
    entorno.AbreArgumentos();
    return QApplication::exec();
}
