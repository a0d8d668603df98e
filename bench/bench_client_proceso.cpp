// A process over 10,000 records begun from a window, which shows how far it is, against the same one without windows.
#include "catalogue/instruccion.h"
#include "catalogue/variable.h"
#include "libZeltClientRunGui/tallerprueba.h"
#include "medida.h"
#include "model/vcmapobjdetabla.h"
#include "processes/vctabladir.h"
#include <QApplication>
#include <QWidget>

using C = EMIComandoInstruccion;

static VCMapObjeto *Instruccion(VCMapObjeto *pEn, C eComando, char const *pszUno = "", char const *pszDos = "")
{
    VCMapObjeto *pInstruccion = pEn->NewObjeto(EMITipoMapObjeto::Instruccion);
    SetComandoInstruccion(pInstruccion, eComando);
    if (*pszUno) {
        SetParamInstruccion(pInstruccion, 1, pszUno);
        SetParamInstruccion(pInstruccion, 2, pszDos);
    }
    return pInstruccion;
}

// Adds up the lines that cost something.
static VCMapObjeto *CreaProceso(TallerPrueba const &taller)
{
    VCMapCaja *pCaja = taller.Objeto(EMITipoMapObjeto::Rejilla, "REJ_LINEAS")->GetCaja();
    pCaja->m_bBloqueada = true;
    VCMapObjeto *pProceso = pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
    static_cast<VCMapObjDeTabla *>(pProceso)->SetTablaAsociada(GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", "LINEAS")->GetFullID());
    pProceso->SetDataPropiedad(0, static_cast<signed char>(EMIOrigenDeDatos::Lista));
    VCMapObjeto *pVariable = pProceso->NewObjeto(EMITipoMapObjeto::Variable);
    pVariable->SetIdentificador(VCIdentificadorPrimario("SUMA"), true);
    SetTipoVariable(pVariable, EMITipoVariable::Numerico);
    VCMapObjeto *pRecorre = Instruccion(pProceso, C::RecorrerListaSoloLectura);
    Instruccion(Instruccion(pRecorre, C::If, "#IMPORTE > 0"), C::SetVariableLocal, "SUMA", "SUMA + #IMPORTE");
    return pProceso;
}

int main(int argc, char **argv)
{
    QApplication app(argc, argv);
    if (qEnvironmentVariableIsEmpty("BIN"))
        qputenv("BIN", QCoreApplication::applicationDirPath().toLocal8Bit());
    TallerPrueba taller;
    if (!taller.Abre()) {
        std::fputs("the programs haldur and taller are needed beside this one\n", stderr);
        return 1;
    }
    VCMapObjeto const *pProceso = CreaProceso(taller);
    const std::unique_ptr<VCProcesadorListaClient> pLista(taller.Lista("LINEAS", "ORDENES", pProceso));
    auto *pDiezMil = new VCTabladir;
    for (int i = 0; i < 10; i++)
        for (unsigned int nDir : pLista->GetTabladir())
            pDiezMil->Add(nDir);
    pLista->SetTabladir(pDiezMil);

    QWidget ventana;
    ventana.resize(1100, 700);
    ventana.show();
    QCoreApplication::processEvents();
    const auto ejecuta = [&](QWidget *pParent) { return [&, pParent] { pLista->EjecutarProceso(pProceso, pParent, nullptr); }; };
    ejecuta(nullptr)();                                   // reads the records
    Muestra("a process over 10,000 records from a window: without windows", MideRazon(ejecuta(&ventana), ejecuta(nullptr), 11), 1.3);
}
