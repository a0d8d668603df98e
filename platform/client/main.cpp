#include "sesioncliente.h"
#include "vccliente.h"
#include <QApplication>

int main(int argc, char *argv[])
{
    VCCliente::PreparaProceso();
    QApplication qtApp(argc, argv);
    VCCliente cliente;
    VCDestino destino;
    return destino.Entra(cliente.m_app) && cliente.Abre(destino) ? QApplication::exec() : 1;
}
