// Finds the table of clients in the data project of that file.
#include <QCoreApplication>
#include <QFile>
#include <boxes/vcmapcajadatos.h>
#include <controls/tiposdevista.h>
#include <model/vcmapobjeto.h>
#include <protocol/cargaskrtl.h>

int main(int argc, char *argv[])
{
    QCoreApplication app(argc, argv);
    QFile fichero(app.arguments().value(1));
    VCMapCajaDatos caja;
    if (!fichero.open(QIODevice::ReadOnly) || !LeeImagenKrtl(fichero.readAll(), caja) || EsTipoDeVista(EMITipoMapObjeto::Tabla))
        return 1;
    std::puts(qPrintable(caja.GetObjeto(EMITipoMapObjeto::Tabla, VCIdentificadorPrimario("CLIENTES"))->GetIdentificador().GetTexto()));
}
