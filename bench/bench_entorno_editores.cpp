// Measures how long edits of tables and processes take in a large solution.
#include "catalogue/processes/instruccion.h"
#include "editviews/processes/vcmapinstruccioneditor.h"
#include "editviews/processes/vcmapinstruccioneseditview.h"
#include "editviews/tables/vcmaptablaeditview.h"
#include "frame/vcentorno.h"
#include "frame/vchistorial.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "medida.h"
#include "shell/itemviews/vctreeview.h"
#include "soluciongrande.h"
#include <QApplication>
#include <QTemporaryDir>
#include <QUndoStack>
#include <ctime>

using T = EMITipoMapObjeto;

// Two passes, because handling the first events can post others, such as the painting after a
// layout.
static void Pinta()
{
    QCoreApplication::processEvents();
    QCoreApplication::processEvents();
}

// Measures processor time, because the machine is shared. Includes the events that the edit causes.
static void Mide(char const *pszQue, std::function<void()> const &edicion, double dLimite = 100)
{
    const std::clock_t nInicio = std::clock();
    edicion();
    Pinta();
    // With 1,000,000 ticks a second, 25,000 ticks give 25 ms. std::clock adds up the time of all
    // threads of the process.
    Muestra(QByteArray(pszQue) + ", ms", 1000.0 * double(std::clock() - nInicio) / CLOCKS_PER_SEC, dLimite);
}

static void MideTabla(VCVentanaEntorno &v, VCMapObjeto *pTabla)
{
    VCMapTablaEditView *pVista = nullptr;
    // The task also sets pVista. This works because Mide runs it before returning, and the next
    // lines need the view.
    Mide("opening a table of 50 fields", [&] { pVista = qobject_cast<VCMapTablaEditView *>(v.AbreObjeto(pTabla)); }, 1000);
    Mide("a new field", [&] { pVista->onNuevoCampo(); });
    QAbstractItemModel *pModel = pVista->GetTreeView()->model();
    // Takes column 3 of the first row below the first branch of the tree.
    Mide("the length of the key that others point to", [&] { pModel->setData(pModel->index(0, 3, pModel->index(0, 0)), 4); });
    Mide("    undone", [&] { v.GetHistorial().Deshacer(); });
    // The new index is made for the selected field, so the field is selected first, outside the
    // measurement.
    pVista->SelectMapObjeto(pTabla->GetSublista(T::Campo)->at(49));
    Mide("an index on a link", [&] { pVista->onNuevoIndiceDelCampo(); });
}

static void MideProceso(VCVentanaEntorno &v, VCMapObjeto *pProceso)
{
    VCMapInstruccionesEditView *pVista = nullptr;
    Mide("opening a process of 5,000 lines", [&] { pVista = qobject_cast<VCMapInstruccionesEditView *>(v.AbreObjeto(pProceso)); }, 1000);
    VCTreeView *pArbol = pVista->GetTreeView();
    // Counts rows at the top level; lines nested below another aren't counted. The index is asked
    // for anew each time, because inserting and deleting rows makes old ones invalid.
    const auto linea = [pArbol](int n) { return pArbol->model()->index(n, 0); };
    Mide("going to a line", [&] { pArbol->setCurrentIndex(linea(1502)); });
    // The new line becomes row 1502, the one that gets its parameter below.
    Mide("inserting one", [&] { pVista->OnInsertaInstruccion(); });
    Mide("choosing its command", [&] { pVista->findChild<VCMapInstruccionEditor *>()->SeleccionaComando(int(EMIComandoInstruccion::For)); });
    Mide("a parameter", [&] { pArbol->model()->setData(linea(1502).siblingAtColumn(3), "1"); });
    Mide("deleting it", [&] { pVista->OnDeleteObjetoSelect(); });
    Mide("    undone", [&] { v.GetHistorial().Deshacer(); });

    QUndoStack *pPila = pVista->GetUndoStack();
    // Redoes if it can and otherwise undoes, so repeated runs swing between two states. Each run
    // has a real change to make, and the stack never runs out.
    const auto deshace = [pPila] {
        pPila->canRedo() ? pPila->redo() : pPila->undo();
        Pinta();
    };
    // Opens a second view of the same process as the yardstick. An undo may take up to three times
    // as long as building a whole tree.
    const auto carga = [pProceso] {
        VCMapInstruccionesEditView otra(pProceso);
        otra.resize(800, 600);
        otra.show();
        Pinta();
    };
    Muestra("undo in it / loading and showing its tree", MideRazon(deshace, carga), 3);

    // Replaces the selection with 60 top-level rows. The Rows flag extends it to all columns,
    // though the indexes name just the first.
    pArbol->selectionModel()->select(QItemSelection(linea(1000), linea(1059)), QItemSelectionModel::ClearAndSelect | QItemSelectionModel::Rows);
    Mide("cutting 100 lines", [&] { pVista->Cortar(); });
    // Pastes what the cut left on the clipboard, so the two steps must keep this order.
    Mide("pasting them", [&] { pVista->Pegar(false); });
    Mide("selecting all", [&] { pArbol->selectAll(); });
    Mide("switching all off", [&] { pVista->OnActivaDesactivaInstruccion(); });
    Mide("    undone", [&] { v.GetHistorial().Deshacer(); });
    // Comes last, because it leaves no lines for another step to work on.
    Mide("deleting all", [&] { pVista->OnDeleteObjetoSelect(); });
}

int main(int argc, char **argv)
{
    const QTemporaryDir casa;
    // Keeps the run away from the user's own settings, and must come before the environment is
    // prepared.
    qputenv("HOME", casa.path().toLocal8Bit());
    qputenv("QT_QPA_PLATFORM", "offscreen");
    VCEntorno::PreparaProceso();
    QApplication aplicacion(argc, argv);
    VCEntorno entorno;
    VCSitio *pSitio = GetEstibador()->NewSitioLocal(QStringLiteral("Grande"), false, QString());
    {
        const SolucionGrande solucion(pSitio);
        GetEstibador()->SaveAllCajasModificadas(true);
        // Drops the projects from memory once they are saved. Pointers into them are dead from
        // here on, so main looks up the table and the process by name.
        GetEstibador()->DeleteAllCajasSitio(pSitio);
    }
    VCVentanaEntorno &ventana = *entorno.m_pVentana;
    ventana.GetSolucion().Abre(pSitio);
    Pinta();
    MideTabla(ventana, GetEstibador()->GetAllCajas().at(0)->GetObjeto(T::Tabla, VCIdentificadorPrimario("T100")));
    MideProceso(ventana, GetEstibador()->GetAllCajas().at(1)->GetObjeto(T::Proceso, VCIdentificadorPrimario("LARGO")));
}
