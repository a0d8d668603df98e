// Measures a grid with 100,000 records: reading from a server during scrolling, and
// painting compared with a table of texts.
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "controls/grids/vcpvcontrolrejilla.h"
#include "controls/grids/vcrejillamodel.h"
#include "editviews/grid/vcmaprejillatableview.h"
#include "libZeltClientRunGui/tallerprueba.h"
#include "medida.h"
#include "model/vcmapobjdetabla.h"
#include "records/vcclientficha.h"
#include "records/vctabladir.h"
#include <QApplication>
#include <QScrollBar>
#include <QStandardItemModel>
#include <QTableView>

// Measures how long a grid keeps its window from answering while its records come from a server.
// main() fills the table, connects, and scrolls to the end while it turns the event loop by hand
// and keeps the longest turn. It repeats the scroll with the records already read, then times the
// painting against a QTableView with the same texts, and last the closing of a grid that is still
// reading. Values arrive during the turns of the loop, so EstaPintada() has to be asked again
// after each one.
static constexpr int nFilas = 100000;

// Creates a grid for order lines with ten columns, three of them with fields of masters.
static VCMapObjeto *CreaRejilla(TallerPrueba &taller)
{
    // The new grid goes into the box of an existing one. main() calls this twice, and each call
    // adds another grid.
    VCMapCaja *pCaja = taller.Objeto(EMITipoMapObjeto::Rejilla, "REJ_LINEAS")->GetCaja();
    pCaja->m_bBloqueada = true;
    VCMapObjeto *pRejilla = pCaja->NewObjeto(EMITipoMapObjeto::Rejilla);
    static_cast<VCMapObjDeTabla *>(pRejilla)->SetTablaAsociada(GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", "LINEAS")->GetFullID());
    // The last entry is a calculation instead of a field. There must be ten entries, because
    // main() copies ten columns into the table that it compares.
    for (char const *pszCampo : {"#ORDENES", "#ORDENES.FECHA", "#ARTICULOS", "#ARTICULOS.NAME", "#ARTICULOS.CODBAR", "#CANTIDAD", "#PRECIO", "#DTO",
                                 "#IMPORTE", "#CANTIDAD * 2"}) {
        VCMapObjeto *pColumna = pRejilla->NewObjeto(EMITipoMapObjeto::Columna);
        SetContenidoCuerpoColumna(pColumna, VCFormula(pszCampo));
        SetAnchoColumna(pColumna, 100);
    }
    return pRejilla;
}

static bool Llena(TallerPrueba const &taller)
{
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", "LINEAS");
    VCClientFicha ficha(taller.m_pRaiz, pTabla->GetFullID());
    const auto pon = [&](char const *pszCampo, int nValor) {
        ficha.SetCampo(pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(pszCampo)), VCDato(nValor));
    };
    unsigned int nTransaccion = 0;
    bool bBien = taller.m_pRaiz->IniciarTransaccion("Llena", &nTransaccion);
    // Adds 99,000 lines; the total of nFilas counts on 1,000 that are there after Abre().
    for (int i = 1000; i < nFilas && bBien; i++) {
        ficha.Init();
        ficha.m_bPropagarCambios = false;
        pon("ORDENES", i % 400 + 1);
        pon("ARTICULOS", i % 140 + 1);
        pon("CANTIDAD", i % 9 + 1);
        pon("PRECIO", i % 50 + 1);
        bBien = ficha.Agregar(nTransaccion);
    }
    return bBien && taller.m_pRaiz->FinalizarTransaccion(nTransaccion);
}

// The control has no parent, so the returned pointer is its owner, and resetting it closes the
// grid.
static std::unique_ptr<VCPVControlRejilla> Abre(TallerPrueba const &taller, VCMapObjeto const *pRejilla)
{
    auto pControl = std::make_unique<VCPVControlRejilla>();
    pControl->Init(taller.Lista("LINEAS", "ORDENES", pRejilla));
    // Ten columns of 100 leave 20 of the width free; the height is reckoned as 50 rows of 30 plus
    // 40, that is 1,540.
    pControl->resize(1020, 50 * 30 + 40);
    pControl->show();
    return pControl;
}

// A row is ready when no column is empty or shows "...". Loops that wait for it rely on each
// column giving a text once its record is read.
static bool EstaPintada(VCRejillaModel const &modelo, int nFila)
{
    for (int i = 0; i < modelo.columnCount(); i++) {
        const QString sz = modelo.index(nFila, i).data().toString();
        if (sz.isEmpty() || sz == "...")
            return false;
    }
    return true;
}

int main(int argc, char *argv[])
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication app(argc, argv);
    qputenv("BIN", QCoreApplication::applicationDirPath().toLocal8Bit());
    TallerPrueba taller;
    if (!taller.Abre() || !Llena(taller) || !taller.Conecta())
        return 1;

    VCMapObjeto const *pRejilla = CreaRejilla(taller);
    auto pControl = Abre(taller, pRejilla);
    VCRejillaModel const &modelo = *pControl->GetModelo();
    QScrollBar *pBarra = pControl->GetVista()->verticalScrollBar();
    QElapsedTimer total, turno;
    total.start();
    qint64 nHueco = 0;
    // restart() returns the time since the previous turn, so a turn also includes the scrolling
    // and sleeping done in between. recorre() has to start the clock before the first call.
    const auto gira = [&] {
        QCoreApplication::processEvents();
        nHueco = qMax(nHueco, turno.restart());
    };
    // Takes 200 steps with five turns each. The sleeps of 2 ms leave time for answers to arrive,
    // so a pass lasts at least two seconds.
    const auto recorre = [&] {
        nHueco = 0;
        turno.start();
        for (int i = 1; i <= 200; i++) {
            // The wider type keeps the product from overflowing, and step 200 lands exactly on the
            // maximum.
            pBarra->setValue(int(qint64(pBarra->maximum()) * i / 200));
            for (int j = 0; j < 5; j++) {
                gira();
                QThread::msleep(2);
            }
        }
        return double(nHueco);
    };
    const double dFria = recorre();
    const qint64 nLlegada = total.elapsed();
    // Gives up 60 seconds after the start, so a row that doesn't come shows as a long time instead
    // of hanging here.
    while (!EstaPintada(modelo, nFilas - 1) && total.elapsed() < 60000)
        gira();
    Muestra("100,000 cold records scrolled to their end: longest turn, ms", dFria, 50);
    Muestra("... the last row has its values after, ms", double(total.elapsed() - nLlegada), 1000);

    pBarra->setValue(0);
    // The second pass runs inside this argument. Its longest turn includes a sleep, so the divisor
    // is not zero.
    Muestra("... against the longest turn of the same list warm", dFria / recorre(), 3);

    const QAbstractItemModel *pModelo = &modelo;
    QStandardItemModel textos(50, 10);
    for (int i = 0; i < 50; i++) {
        while (!EstaPintada(modelo, i))
            gira();
        for (int j = 0; j < 10; j++)
            textos.setItem(i, j, new QStandardItem(pModelo->index(i, j).data().toString()));
    }
    // Back to the first rows, the same ones that were copied into the table.
    pBarra->setValue(0);
    gira();
    QTableView tabla;
    tabla.setModel(&textos);
    tabla.resize(pControl->size());
    tabla.show();
    gira();
    // repaint() paints at once, whereas several calls of update() could be merged into one
    // painting.
    const auto pinta = [](QAbstractItemView &vista) {
        return [&vista] {
            for (int i = 0; i < 20; i++)
                vista.viewport()->repaint();
        };
    };
    Muestra("50 rows of 10 cells painted, against a QTableView of texts", MideRazon(pinta(*pControl->GetVista()), pinta(tabla)), 10);

    // The old grid goes before the connection is renewed, and the new one starts with its records
    // still to be read. Ten turns without sleeping let it begin, and then it is closed.
    pControl.reset();
    taller.Conecta();
    pControl = Abre(taller, CreaRejilla(taller));
    for (int i = 0; i < 10; i++)
        gira();
    total.restart();
    pControl.reset();
    Muestra("closed while it still reads, ms", double(total.elapsed()), 1000);
    return 0;
}
