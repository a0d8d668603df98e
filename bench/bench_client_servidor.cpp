// Compares a process on the server with the same process in the client, and a write with a trigger with one without.
#include "libZeltClientRunGui/server/ensayo.h"
#include "medida.h"
#include <QApplication>

// Measures a process run on the server against the same one in the client, and additions that fire
// a trigger against additions that don't. Agrega() puts one record into a transaction opened by
// its caller. Each step that can be refused goes through Exige(), so no figure comes from a run
// that was cut short. The two measurements share no data: each opens its own test branch.
static constexpr int nOrdenes = 20000, nAltas = 2000;

// qFatal() ends the program in release builds too, unlike an assertion.
static void Exige(bool bBien)
{
    if (!bBien)
        qFatal("the server has refused");
}

// Fields are given by name and looked up in the table. Each call uses a new record, so nothing is
// carried over from the one before.
static void Agrega(TallerPrueba const &taller, char const *pszTabla, Ensayo::Campos const &campos, unsigned int nTransaccion)
{
    VCMapObjeto const *pTabla = taller.Objeto(EMITipoMapObjeto::Tabla, pszTabla);
    VCClientFicha ficha(taller.m_pRaiz, pTabla->GetFullID());
    ficha.m_bPropagarCambios = false;
    for (auto const &campo : campos)
        ficha.SetCampo(pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, Id(campo.first)), campo.second);
    Exige(ficha.Agregar(nTransaccion));
}

static void MideProceso()
{
    TallerPrueba taller;
    unsigned int nTransaccion = 0;
    Exige(taller.Abre() && taller.m_pRaiz->IniciarTransaccion("Llena", &nTransaccion));
    // The lines refer to their order as k, so this relies on new orders being numbered on from
    // 401.
    for (int k = 401; k <= nOrdenes; k++) {
        // The four states take turns: 401 gets 'C', 402 gets 'T'.
        Agrega(taller, "ORDENES", {{"CLIENTES", k % 200 + 1}, {"VEHICULOS", 1}, {"ESTADOS", QString(QLatin1Char("ACTF"[k % 4]))}}, nTransaccion);
        // Odd orders get three lines and even ones two: 401 gets articles 122, 123 and 124.
        for (int j = 0; j < 2 + k % 2; j++)
            Agrega(taller, "LINEAS", {{"ORDENES", k}, {"ARTICULOS", (k + j) % 140 + 1}, {"CANTIDAD", j + 1}, {"PRECIO", k % 50 + 1}}, nTransaccion);
    }
    Exige(taller.m_pRaiz->FinalizarTransaccion(nTransaccion));

    // Each run begins with empty caches. It is rolled back, so that the next one finds the same open orders.
    const auto segundos = [&](bool bEnServidor) {
        Exige(taller.Conecta());
        VCMapObjeto const *pProceso = taller.Objeto(EMITipoMapObjeto::Proceso, "CERRAR_ORDENES");
        const VCProcesadorDestroyer pLista(taller.Lista("ORDENES", "ID", pProceso));
        Exige(pLista->IniciarTransaccion("Cierra"));
        QElapsedTimer reloj;
        // The clock leaves out connecting, creating the list and opening the transaction, and it
        // is read before the rollback.
        reloj.start();
        Exige(bEnServidor ? pLista->EjecutarProcesoPlano3(pProceso, false) : pLista->EjecutarProceso(pProceso, nullptr, nullptr));
        const double dSegundos = double(reloj.nsecsElapsed()) / 1e9;
        Exige(pLista->AbortarTransaccion());
        return dSegundos;
    };
    QVector<double> razones;
    for (int i = 0; i < 3; i++) {
        const double dServidor = segundos(true), dCliente = segundos(false);
        std::printf("    %.2f s on the server, %.2f s in the client\n", dServidor, dCliente);
        razones.append(dServidor / dCliente);
    }
    // Takes the middle one of three ratios, so that a single disturbed round doesn't decide: 0.3,
    // 0.9 and 0.2 give 0.3.
    std::sort(razones.begin(), razones.end());
    Muestra("CERRAR_ORDENES over 20,000 orders on the server against in the client", razones.at(1), 0.5);
}

static void MideTrigger()
{
    Ensayo ensayo;
    Exige(ensayo.Abre());
    // One transaction for 2,000 records spreads the cost of its start and end, so that the trigger
    // stands out.
    const auto altas = [&ensayo](char const *pszTabla) {
        unsigned int nTransaccion = 0;
        Exige(ensayo.m_pRaiz->IniciarTransaccion("Altas", &nTransaccion));
        for (int i = 0; i < nAltas; i++)
            Agrega(ensayo, pszTabla, {{"NAME", QString::number(i)}}, nTransaccion);
        Exige(ensayo.m_pRaiz->FinalizarTransaccion(nTransaccion));
    };
    Muestra("a write with an empty trigger against one without", MideRazon([&] { altas("CON_TRIGGER"); }, [&] { altas("SIN_TRIGGER"); }), 1.5);
}

int main(int argc, char *argv[])
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication app(argc, argv);
    qputenv("BIN", QCoreApplication::applicationDirPath().toLocal8Bit());
    Ensayo::EscribeSiLoPiden();
    MideTrigger();
    MideProceso();
    return 0;
}
