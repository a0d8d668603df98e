// Measures how much an open debugger slows down a process without break points.
#include "../platform/sample/piezas/procesotexto.h"
#include "libZeltClientRunGui/tallerprueba.h"
#include "medida.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "tools/debugger/vcdebuggerprocesos.h"
#include <QApplication>

// Runs one process with a loop of 100,000 turns in debug mode and without it, and shows the ratio
// of the times. The process is created in the box of an existing one, and the debugger window is
// there during both kinds of run, so only the mode differs between them.
int main(int argc, char *argv[])
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication app(argc, argv);
    qputenv("BIN", QCoreApplication::applicationDirPath().toLocal8Bit());
    TallerPrueba taller;
    if (!taller.Abre())
        return 1;
    VCMapCaja *pCaja = taller.Objeto(EMITipoMapObjeto::Proceso, "CERRAR_ORDENES")->GetCaja();
    pCaja->m_bBloqueada = true;
    VCMapObjeto *pProceso = pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
    CreaVariable(pProceso, "N", EMITipoVariable::Numerico);
    EscribeProceso(pProceso, "For | I | 0 | I < 100000 | 1\n SetVariableLocal | N | N + 1");

    QWidget ventana;
    createDebuggerProcesos(&ventana, Qt::Window);
    const auto corre = [&](bool bDepurar) {
        // The flag is static and keeps its value between runs, so it is set before each one.
        VCProcesador::m_bDebugMode = bDepurar;
        VCProcesadorSinOrigenClient(taller.m_pRaiz, pProceso).EjecutarProceso(pProceso, nullptr, nullptr);
    };
    Muestra("a loop of 100,000 instructions with the debugger / without", MideRazon([&] { corre(true); }, [&] { corre(false); }, 21), 2);
}
