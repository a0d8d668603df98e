// Compares a process over 10,000 records, started from a list in a window that shows its
// progress, with a run without a window.
#include "catalogue/processes/instruccion.h"
#include "catalogue/data/variable.h"
#include "catalogue/processes/proceso.h"
#include "controls/grids/vcpvcontrolrejilla.h"
#include "libZeltClientRunGui/tallerprueba.h"
#include "medida.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcmapobjdetabla.h"
#include "processes/vcmetralleta.h"
#include "records/vctabladir.h"
#include "records/vcclientficha.h"
#include "shell/windows/vcmainwindow.h"
#include <QApplication>
#include <QProgressBar>

using C = EMIComandoInstruccion;
static constexpr int nFichas = 10000;

// Adds 9,000 lines in one transaction and stops at the first that is refused. The 10,000 of the
// labels and of the progress formula therefore count on 1,000 lines that are there after Abre().
static bool Llena(TallerPrueba const &taller)
{
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", "LINEAS");
    VCClientFicha ficha(taller.m_pRaiz, pTabla->GetFullID());
    unsigned int nTransaccion = 0;
    bool bBien = taller.m_pRaiz->IniciarTransaccion("Llena", &nTransaccion);
    for (int i = 1000; i < nFichas && bBien; i++) {
        ficha.Init();
        // Set after Init() in each turn, so it holds whatever Init() resets.
        ficha.m_bPropagarCambios = false;
        const std::pair<char const *, int> aValores[] = {{"ORDENES", i % 400 + 1}, {"ARTICULOS", i % 140 + 1}, {"CANTIDAD", i % 9 + 1}, {"PRECIO", i % 50 + 1}};
        for (auto const &valor : aValores)
            ficha.SetCampo(pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(valor.first)), VCDato(valor.second));
        bBien = ficha.Agregar(nTransaccion);
    }
    return bBien && taller.m_pRaiz->FinalizarTransaccion(nTransaccion);
}

// Parameters are numbered from 1 in the order given. The new instruction is returned so that
// others can be put inside it, as CreaProceso() does with the body of its loop.
static VCMapObjeto *Instruccion(VCMapObjeto *pEn, C eComando, std::initializer_list<char const *> parametros = {})
{
    VCMapObjeto *pInstruccion = pEn->NewObjeto(EMITipoMapObjeto::Instruccion);
    SetComandoInstruccion(pInstruccion, eComando);
    int n = 1;
    for (char const *pszParametro : parametros)
        SetParamInstruccion(pInstruccion, n++, QString::fromUtf8(pszParametro));
    return pInstruccion;
}

// Creates a process that adds up the lines of the list and sets the progress. bCambia: also changes each line.
static VCMapObjeto *CreaProceso(VCMapCaja *pCaja, bool bCambia)
{
    VCMapObjeto *pProceso = pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
    static_cast<VCMapObjDeTabla *>(pProceso)->SetTablaAsociada(GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", "LINEAS")->GetFullID());
    // The process works on the records of a list, which is why both runs in main() start from the
    // processor of the grid.
    pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Lista));
    for (char const *pszID : {"SUMA", "N"}) {
        VCMapObjeto *pVariable = pProceso->NewObjeto(EMITipoMapObjeto::Variable);
        pVariable->SetIdentificador(VCIdentificadorPrimario(pszID), true);
        SetTipoVariable(pVariable, EMITipoVariable::Numerico);
    }
    // The loop has to be the one for reading and writing when its body contains ModificarCampo.
    VCMapObjeto *pRecorre = Instruccion(pProceso, bCambia ? C::RecorrerListaLecturaEscritura : C::RecorrerListaSoloLectura);
    Instruccion(pRecorre, C::SetVariableLocal, {"SUMA", "SUMA + #IMPORTE"});
    Instruccion(pRecorre, C::SetVariableLocal, {"N", "N + 1"});
    // Turns a count of records into a percentage, and is right just for 10,000 of them: record
    // 2,500 gives 25. Change it together with nFichas.
    Instruccion(pRecorre, C::SetPorcentajeHecho, {"N / 100"});
    // The remainder keeps the value between 0 and 49 however often the process is repeated, and 49
    // goes back to 0. The new value differs from the old one, so each run has something to write.
    if (bCambia)
        Instruccion(pRecorre, C::ModificarCampo, {"DTO", "(#DTO + 1) % 50"});
    return pProceso;
}

int main(int argc, char *argv[])
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication app(argc, argv);
    qputenv("BIN", QCoreApplication::applicationDirPath().toLocal8Bit());
    TallerPrueba taller;
    if (!taller.Abre() || !Llena(taller))
        return 1;
    VCMapObjeto const *pRejilla = taller.Objeto(EMITipoMapObjeto::Rejilla, "REJ_LINEAS");
    pRejilla->GetCaja()->m_bBloqueada = true;

    VCMainWindow ventana("bench");
    // The window owns the control as its parent and central widget, so nothing here deletes it.
    auto *pControl = new VCPVControlRejilla(&ventana);
    ventana.setCentralWidget(pControl);
    if (!pControl->Init(taller.Lista("LINEAS", "ORDENES", pRejilla)))
        return 1;
    ventana.resize(1000, 700);
    ventana.show();

    for (const bool bCambia : {false, true}) {
        VCMapObjeto const *pProceso = CreaProceso(pRejilla->GetCaja(), bCambia);
        const auto conVentana = [&] {
            // The process is passed by type and full identifier instead of by pointer, together
            // with the list of the grid.
            const QList<VCIdentificadorTotal> objetos {VCIdentificadorTotal(pProceso->GetTipo(), pProceso->GetFullID())};
            VCMetralletaLanzaDialogos(&ventana, taller.m_pRaiz).DispararObjetos(objetos, pControl->GetProcesadorInterno());
        };
        const auto sinVentana = [&] {
            // Works on a duplicate of the grid's list, so that the grid's own processor is left as
            // it was for the next run with the window. The duplicate is deleted at the end of each
            // run.
            const std::unique_ptr<VCProcesador> pLista(pControl->GetProcesadorInterno()->DuplicarProcesador());
            pLista->InitObjetoMain(pProceso);
            pLista->m_bEnServidor = true;
            pLista->EjecutarProceso(pProceso, nullptr, nullptr);
        };
        conVentana();                                     // fills the caches
        const double dRazon = MideRazon(conVentana, sinVentana, 5);
        Muestra(bCambia ? "10,000 records changed from a window against without one" : "10,000 records added up from a window against without one", dRazon, 1.3);
        // The steps are counted in a run of their own, after the timing, so that the counting
        // doesn't weigh on the ratio. QProgressBar emits valueChanged when its value really
        // changes, so a percentage that is set again adds no step.
        int nPasos = 0;
        // The bar must already be a child of the window at this point. The lambda refers to
        // nPasos, which ends with this turn of the loop, hence the disconnection below.
        const auto conexion = QObject::connect(ventana.findChild<QProgressBar *>(), &QProgressBar::valueChanged, [&] { nPasos++; });
        conVentana();
        QObject::disconnect(conexion);
        if (bCambia)                                      // false: the process ends before the bar is painted again
            Muestra("... steps of its progress bar", nPasos, 20, true);
    }
    return 0;
}
