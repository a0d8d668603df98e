// Compares a rename, a search for uses and a check over 100,000 objects with a plain text search through the same formulas.
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/processes/instruccion.h"
#include "medida.h"
#include "model/vcfoundmapobjetos.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcmapobjeto.h"
#include <QCoreApplication>

// Builds a box with two variables and one process for every 100 instructions, each instruction
// with a formula that uses one of the variables. Only each thousandth uses CONTADOR, so 100,000
// instructions give 1000 processes and 100 uses of it.
static VCMapCajaAplicacion *Crea(int nInstrucciones)
{
    VCMapCajaAplicacion *pCaja = GetEstibador()->NewCajaAplicacion();
    for (char const *szID : {"CONTADOR", "OTRO"})
        pCaja->NewObjeto(EMITipoMapObjeto::Variable)->SetIdentificadorOnly(VCIdentificadorPrimario(szID), false);
    VCMapObjeto *pProceso = nullptr;
    for (int i = 0; i < nInstrucciones; i++) {
        // True for i = 0, so there is a process before the first instruction is added.
        if (i % 100 == 0)
            pProceso = pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
        VCMapObjeto *pInstruccion = pProceso->NewObjeto(EMITipoMapObjeto::Instruccion);
        SetComandoInstruccion(pInstruccion, EMIComandoInstruccion::If);
        // For i = 1000 the text is a reference to CONTADOR in this box, followed by > 1000 &
        // length("abc") = 3.
        SetParamInstruccion(pInstruccion, 1, QStringLiteral("$%1@%2 > %3 & length(\"abc\") = 3").arg(pCaja->m_szID, i % 1000 ? "OTRO" : "CONTADOR").arg(i));
    }
    return pCaja;
}

int main(int argc, char **argv)
{
    QCoreApplication app(argc, argv);
    VCMapCajaAplicacion *pCaja = Crea(100000);
    VCMapObjeto *pVariable = pCaja->GetObjeto(EMITipoMapObjeto::Variable, VCIdentificadorPrimario("CONTADOR"));
    int nHallados = 0;
    // The yardstick: walks through all processes and instructions and looks for the name in each
    // formula, without any index.
    const auto buscaTexto = [&] {
        for (VCMapObjeto const *pProceso : *pCaja->GetSubcaja(EMITipoMapObjeto::Proceso)) {
            for (VCMapObjeto const *pInstruccion : *pProceso->GetSubcaja(EMITipoMapObjeto::Instruccion))
                nHallados += GetParamInstruccion(pInstruccion, 1).contains(QLatin1String("CONTADOR"));
        }
    };
    // Switches between two names, so that each round has a real change to make. Both contain
    // CONTADOR, so the text search finds the formulas under either one.
    bool bVuelta = false;
    Muestra("one rename against a text search", MideRazon([&] {
        bVuelta = !bVuelta;
        pVariable->SetIdentificador(VCIdentificadorPrimario(bVuelta ? "CONTADOR1" : "CONTADOR"), false);
    }, buscaTexto), 5);
    Muestra("who uses an object, against a text search", MideRazon([&] {
        QList<VCIdentificadorTotal> usuarios;
        GetEstibador()->GetObjetosQueLoUsan(pVariable, usuarios);
        nHallados += usuarios.size();
    }, buscaTexto), 5);

    // Made only now, because an earlier start would put another 200,000 formulas beside the box
    // used above.
    VCMapCajaAplicacion *pDoble = Crea(200000);
    // Compares the same work on the box of double size and on the single one. Steady growth gives
    // about 2 and quadratic growth about 4, hence the limit of 2.5.
    const auto mide = [&nHallados](char const *szQue, VCMapCajaAplicacion *pUna, VCMapCajaAplicacion *pDos, auto trabajo) {
        Muestra(szQue, MideRazon([&] { nHallados += trabajo(pDos); }, [&] { nHallados += trabajo(pUna); }, 3), 2.5);
    };
    mide("found objects: 200,000 against 100,000", pCaja, pDoble, [](VCMapCajaAplicacion *p) {
        VCFoundMapObjetos hallados;
        // Every formula contains this word, so the number of hits grows with the box: 100,000
        // against 200,000.
        p->GetObjetosByContent(QStringLiteral("length"), hallados, Qt::CaseSensitive);
        return hallados.GetItems().size();
    });
    mide("dependencies: 200,000 against 100,000", pCaja, pDoble, [](VCMapCajaAplicacion *p) {
        QList<VCIdentificadorTotal> usados;
        // All processes add to one list, so any cost that depends on its length shows in the
        // ratio.
        for (VCMapObjeto const *pProceso : *p->GetSubcaja(EMITipoMapObjeto::Proceso))
            pProceso->GetObjetosQueUsas(usados);
        return usados.size();
    });
    mide("error checks: 200,000 against 100,000", pCaja, pDoble, [](VCMapCajaAplicacion *p) {
        QList<VCMapErrorInfo *> errores;
        return int(p->GetObjetosConErrores(errores));
    });
    // The exit code is 1 if nothing at all was found.
    return nHallados == 0;
}
