#include "protocol/sockets/vckrtlblockingsocket.h"
#include "sesioncliente.h"
#include "shell/lineadeordenes.h"
#include "vccliente.h"
#include <QApplication>
#include <QTextStream>

static const char aUso[] =
    "pellow [ADDRESS] [SWITCH...]   opens an application of a server; asks for what the address leaves open\n"
    "ADDRESS   krtl://USER:PASSWORD@HOST:PORT/APPLICATION, krtls:// for TLS; * as the password asks for it\n"
    "SWITCH    /loginLocale=es_ES  /loginTitle=TEXT  /loginImage=URL  /loginImagePosition=top|left|right\n"
    "          /loginWindowIcon=URL  /loginQmlLogin2=FILE  /loginQmlInstances2=FILE\n"
    "          /debug  processes and scripts stop at their break points, in a debugger;\n"
    "                  what is asked of the server is noted in ~/Korlan/Pellow-debug-DATE.log\n";

static bool EsArgumentoValido(QString const &szArgumento)
{
    return szArgumento.startsWith(QLatin1Char('/')) || VCKrtlBlockingSocket::IsServerConProtocolo(szArgumento);
}

int main(int argc, char *argv[])
{
    if (RespondeAyudaOVersion(argc, argv, "pellow", aUso))
        return 0;
    VCCliente::PreparaProceso();
    QApplication qtApp(argc, argv);                       // removes Qt's own arguments
    for (QString const &szArgumento : QApplication::arguments().mid(1)) {
        if (!EsArgumentoValido(szArgumento)) {
            QTextStream(stderr) << "pellow: " << szArgumento << " is neither an address nor a switch\n" << aUso;
            return 2;
        }
    }
    VCCliente cliente;
    VCDestino destino;
    return destino.Entra(cliente.m_app) && cliente.Abre(destino) ? QApplication::exec() : 1;
}
