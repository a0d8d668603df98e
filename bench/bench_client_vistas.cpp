// Measures scrolling of cards and of a cover flow with 100,000 records, and opening and sorting trees of 25,000 to 100,000.
#include "catalogue/lists/arbol.h"
#include "controls/cards/vccasilleroprodelegate.h"
#include "controls/cards/vcpvcontrolcasillero.h"
#include "controls/coverflow/vcpvcontrolcoverflow.h"
#include "controls/trees/vcpvcontrolarbol.h"
#include "libZeltClientRunGui/tallerprueba.h"
#include "medida.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vctabladir.h"
#include <QApplication>
#include <QScrollBar>
#include <QTableView>
#include <QThread>
#include <ctime>

// The sizes given as numbers in main, up to 100,000, count on this many records being there.
static constexpr unsigned int nFichas = 100000;

static VCClientFicha FichaDe(TallerPrueba const &taller, char const *pszTabla)
{
    return VCClientFicha(taller.m_pRaiz, TallerPrueba::Objeto(EMITipoMapObjeto::Tabla, pszTabla)->GetFullID());
}

// Adds the records. bConCodigo: with codes of a letter and up to five digits, so that each branch of a tree has up
// to ten others below it. Names aren't sorted.
static bool Llena(TallerPrueba const &taller, char const *pszTabla, bool bConCodigo)
{
    VCClientFicha ficha = FichaDe(taller, pszTabla);
    // Finds the field by name at each call. That is slow, but filling isn't measured.
    const auto pon = [&ficha](char const *pszCampo, QString const &szValor) {
        ficha.SetCampo(ficha.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(pszCampo)), szValor);
    };
    unsigned int nTransaccion = 0;
    bool bBien = taller.m_pRaiz->IniciarTransaccion("Llena", &nTransaccion);
    // A failed Agregar ends the loop. FinalizarTransaccion is then not called, and main ends with
    // 1.
    for (unsigned int i = 0; i < nFichas && bBien; i++) {
        ficha.Init();
        if (bConCodigo)
            pon("ID", 'A' + QString::number(i));
        // Spreads the names without repeating one: 100003 is prime, so different values of i below
        // it give different remainders. i = 12 gives 95028 and i = 13 gives 2944. The largest
        // product, 99,999 * 7919 = 791,892,081, fits in an unsigned int.
        pon("NAME", "Nombre " + QString::number(i * 7919 % 100003));
        bBien = ficha.Agregar(nTransaccion);
    }
    return bBien && taller.m_pRaiz->FinalizarTransaccion(nTransaccion);
}

// Creates a list whose records aren't cached.
static VCProcesadorListaClient *ListaFria(TallerPrueba const &taller, char const *pszTabla, VCMapObjeto const *pObjeto, unsigned int nCuantas)
{
    auto *pLista = new VCProcesadorListaClient(new VCClientFicha(FichaDe(taller, pszTabla)));
    // An earlier list of the same table may have filled this cache, as the run with 10,000 does
    // before the one with 100,000.
    pLista->GetClientFicha()->GetSucursal()->GetCacheRegistros(pLista->GetClientFicha()->GetIDTabla())->RemoveAll();
    auto *pTabladir = new VCTabladir;
    // The list gets records 1 to nCuantas directly, not from a search, so no search is part of the
    // measurement.
    pTabladir->Add(1, nCuantas);
    pLista->SetTabladir(pTabladir);
    pLista->InitObjetoMain(pObjeto);
    return pLista;
}

// Returns the processor time of this thread.
static double MilisegundosDeVentana()
{
    timespec tiempo;
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &tiempo);
    // 2 s and 5,000,000 ns give 2005 ms. Only differences between two calls on the same thread
    // mean something.
    return double(tiempo.tv_sec) * 1e3 + double(tiempo.tv_nsec) / 1e6;
}

struct Recorrido
{
    double dTurno = 0, dTurnoDeVentana = 0;               // longest processing of events, ms: real and processor time
    qint64 nMemoria = 0;                                  // bytes at the end

    // Runs one pass of the event loop and keeps its times if they are the longest so far. Real
    // time also counts waiting for other threads or processes, which processor time leaves out.
    void Turno()
    {
        QElapsedTimer turno;
        turno.start();
        const double dAntes = MilisegundosDeVentana();
        QCoreApplication::processEvents();
        dTurno = qMax(dTurno, double(turno.nsecsElapsed()) / 1e6);
        dTurnoDeVentana = qMax(dTurnoDeVentana, MilisegundosDeVentana() - dAntes);
        // Pauses after both times are taken, so the pause isn't counted. Other threads can advance
        // meanwhile.
        QThread::msleep(2);
    }
};

// Scrolls in 200 jumps, and waits after each until the cards are painted.
static Recorrido RecorreTarjetas(TallerPrueba const &taller, unsigned int nCuantas)
{
    VCPVControlCasillero control;
    control.Init(ListaFria(taller, "EQUIPO", TallerPrueba::Objeto(EMITipoMapObjeto::Casillero, "CAS_EQUIPO"), nCuantas));
    control.resize(1500, 900);
    control.show();
    // The first layout and painting happen here, before the measured turns, and give the scroll
    // bar its range.
    QCoreApplication::processEvents();
    QScrollBar *pBarra = control.findChild<QTableView *>()->verticalScrollBar();
    Recorrido recorrido;
    for (int i = 1; i <= 200; i++) {
        // The product is made in 64 bits, because a maximum above 10,737,418 times 200 overflows
        // an int. The last jump, 200 / 200, lands exactly on the maximum.
        pBarra->setValue(int(qint64(pBarra->maximum()) * i / 200));
        for (int j = 0; j < 25 || control.GetDelegado()->HayPendientes(); j++)
            recorrido.Turno();
    }
    // Read while the control still exists, so that what it holds is counted.
    recorrido.nMemoria = MemoriaUsada();
    return recorrido;
}

static Recorrido RecorreCarrusel(TallerPrueba const &taller, unsigned int nCuantas)
{
    VCPVControlCoverFlow control;
    control.Init(ListaFria(taller, "EQUIPO", TallerPrueba::Objeto(EMITipoMapObjeto::CoverFlow, "CAR_TARJETAS"), nCuantas));
    control.resize(1500, 900);
    control.show();
    QCoreApplication::processEvents();
    Recorrido recorrido;
    for (unsigned int i = 1; i <= 200; i++) {
        // The jumps go by position, counted from 0: with 100,000 records the first goes to 499 and
        // the last to 99,999.
        control.SetCurrentPundir((nCuantas - 1) * i / 200);
        for (int j = 0; j < 25; j++)
            recorrido.Turno();
    }
    recorrido.nMemoria = MemoriaUsada();
    return recorrido;
}

int main(int argc, char *argv[])
{
    // Must be set before QApplication is created, which picks the platform plugin.
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication app(argc, argv);
    qputenv("BIN", QCoreApplication::applicationDirPath().toLocal8Bit());
    TallerPrueba taller;
    if (!taller.AbreMuestras() || !Llena(taller, "EQUIPO", false))
        return 1;
    for (auto const &[pszQue, recorre] : {std::pair("100,000 cold cards scrolled to their end: longest turn, ms", &RecorreTarjetas),
                                          std::pair("a cover flow of them: longest turn, ms", &RecorreCarrusel)}) {
        // The short run is made first, so its memory is read before the long run can add to it.
        const Recorrido corto = recorre(taller, nFichas / 10), largo = recorre(taller, nFichas);
        Muestra(pszQue, largo.dTurno, 50);
        Muestra("... of which the window's thread works, ms", largo.dTurnoDeVentana, 50);
        // The number of records grows tenfold, but memory may grow by a tenth: 100 MB may become
        // 110.
        Muestra("... memory against 10,000", double(largo.nMemoria) / double(corto.nMemoria), 1.1);
    }

    if (!Llena(taller, "CUENTAS", true))
        return 1;
    VCMapObjeto *pArbol = TallerPrueba::Objeto(EMITipoMapObjeto::Arbol, "ARB_CUENTAS");
    pArbol->GetCaja()->m_bBloqueada = true;
    SetOrdenAlfabeticoArbol(pArbol, true);
    // Returns a task that opens the tree, and doesn't run it. nCuantas is copied because the
    // parameter is gone when the task runs; the rest is referenced and lives in main.
    const auto abre = [&](unsigned int nCuantas) {
        return [&, nCuantas] {
            VCPVControlArbol control;
            control.Init(ListaFria(taller, "CUENTAS", pArbol, nCuantas));
            // Paints the control into a pixmap without showing a window, which forces its layout
            // and painting.
            control.grab();
        };
    };
    // Sorting twice as many records in n log n time takes about 2.14 times as long, and in
    // quadratic time 4 times. The limit of 2.5 tells them apart.
    Muestra("a tree of 50,000 cold records opened and sorted, against 25,000", MideRazon(abre(50000), abre(25000)), 2.5);
    Muestra("... of 100,000 against 50,000", MideRazon(abre(100000), abre(50000)), 2.5);
    QElapsedTimer reloj;
    reloj.start();
    // The first parentheses make the task, the second run it.
    abre(100000)();
    Muestra("... of 100,000, ms", double(reloj.elapsed()), 1000);
    return 0;
}
