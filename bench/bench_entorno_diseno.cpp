// Measures the form designer and the form wizard with a large solution.
#include "catalogue/forms/formulario.h"
#include "design/trackers/vctrackercontenedor.h"
#include "design/views/vcmapformularioeditview.h"
#include "frame/vcentorno.h"
#include "frame/vchistorial.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "medida.h"
#include "soluciongrande.h"
#include "wizards/form/constructorformulario.h"
#include <QApplication>
#include <QLabel>
#include <QLineEdit>
#include <QScrollArea>
#include <QTemporaryDir>
#include <QTest>

using T = EMITipoMapObjeto;

// Creates a form with the wizard, in two blocks side by side.
static VCMapObjeto *DelAsistente(VCMapCaja *pCaja, VCMapObjeto const *pTabla, int nControles, bool bLayouts)
{
    ConstructorFormulario::Pedido pedido;
    pedido.id = VCIdentificadorPrimario("NUEVO");
    pedido.tabla = pTabla->GetFullID();
    pedido.nPlantilla = PlantillasFormulario::eDosLadoALado;
    pedido.bLayouts = bLayouts;
    // Both blocks must exist before the loop, which reaches them by index to add their fields.
    pedido.aBloques = {{PlantillasFormulario::eEtiquetaDerecha, false, {}}, {PlantillasFormulario::eEtiquetaDerecha, false, {}}};
    // Each field counts as two controls, its label and its box: 40 controls take 20 fields, ten in
    // each block.
    for (int n = 0; n < nControles / 2; n++) {
        // Takes fields 2 to 41 and then starts again, so the table needs at least 42. With 200
        // controls, n runs to 99 and fields come up two or three times.
        VCMapObjeto const *pCampo = pTabla->GetSublista(T::Campo)->at(2 + n % 40);
        pedido.aBloques[n % 2].aCampos.append({pCampo, '#' + pCampo->GetIdentificador().GetBytes(), 2});
    }
    return ConstructorFormulario::mapwizard_CreateFormulario(pCaja, pedido);
}

// Gives both kinds of window the same size, so that their times can be compared. The second pass
// handles events that the first one posted, such as paint requests after a layout.
static void Ensena(QWidget &ventana)
{
    ventana.resize(1000, 800);
    ventana.show();
    QCoreApplication::processEvents();
    QCoreApplication::processEvents();
}

// Compares the designer with plain Qt widgets in the same places. The ratio depends less on the
// speed of the machine than a time would.
static void MideApertura(VCMapObjeto *pFormulario)
{
    const auto diseno = [pFormulario] {
        // The view is local to the task, so its destruction is measured too, as is that of the
        // plain widgets.
        VCMapFormularioEditView vista(pFormulario);
        vista.OnViewCreated();
        Ensena(vista);
    };
    const auto llano = [pFormulario] {
        QScrollArea area;
        auto *pHoja = new QWidget;
        pHoja->resize(GetAnchoFormulario(pFormulario), GetAltoFormulario(pFormulario));
        for (VCMapObjeto const *pControl : *pFormulario->GetSublista(T::Control)) {
            const bool bRotulo = GetTipoControl(pControl) == EMITipoControl::NombreDeCampo;
            // The two branches have different pointer types, so one is cast to their common base.
            QWidget *pWidget = bRotulo ? static_cast<QWidget *>(new QLabel(pControl->GetNombre(), pHoja)) : new QLineEdit("#C12", pHoja);
            pWidget->setGeometry(GetRectControl(pControl));
        }
        // The area takes ownership of the sheet and deletes it with its children. The children are
        // added before, because widgets added to a parent that is already visible stay hidden
        // until shown.
        area.setWidget(pHoja);
        Ensena(area);
    };
    Muestra("opening a form of 200 controls / the same plain widgets", MideRazon(diseno, llano, 21), 3);
}

// The steps build on each other: the drag, the arrow key and the deletion act on the selection
// made first, and the undo takes back the arrow key, not the drag.
static void MideArrastre(VCVentanaEntorno &v, VCMapObjeto *pFormulario)
{
    VCTrackerContenedor *pLienzo = qobject_cast<VCMapFormularioEditView *>(v.AbreObjeto(pFormulario))->GetTrackerActivo();
    Milisegundos([&] { pLienzo->SeleccionaMapControles(pFormulario->GetSublista(T::Control)->mid(0, 50)); });
    const QRect antes = GetRectControl(GetControl(pFormulario, 1));
    // Sends a mouse event to a point 10 pixels inside the control's first position, plus nPixels
    // right and down. The window receives it and passes it on, so the point is mapped to the
    // window's coordinates.
    const auto raton = [&](QTest::MouseAction eAccion, int nPixels) {
        const QPoint punto = pLienzo->mapTo(&v, antes.topLeft() + QPoint(10 + nPixels, 10 + nPixels));
        // In Qt a move event has no button of its own.
        const Qt::MouseButton eBoton = eAccion == QTest::MouseMove ? Qt::NoButton : Qt::LeftButton;
        return Milisegundos([&] { QTest::mouseEvent(eAccion, v.windowHandle(), eBoton, {}, punto); });
    };
    // The press counts as a gap too. The 40 moves that follow advance one pixel each.
    double dMayor = raton(QTest::MousePress, 0);
    for (int n = 1; n <= 40; n++)
        dMayor = qMax(dMayor, raton(QTest::MouseMove, n));
    Muestra("dragging 50 of them: the longest gap, ms", dMayor, 50);
    Muestra("    letting them go, ms", raton(QTest::MouseRelease, 40), 50);
    // Without this check, a drag that moved nothing would pass as a fast one.
    if (GetRectControl(GetControl(pFormulario, 1)) != antes.translated(40, 40))
        qFatal("they were not moved");
    Muestra("    an arrow key, ms", Milisegundos([&] { QTest::keyClick(pLienzo, Qt::Key_Right); }), 50);
    Muestra("    undone, ms", Milisegundos([&] { v.GetHistorial().Deshacer(); }), 100);
    Muestra("    deleting them, ms", Milisegundos([&] { QTest::keyClick(pLienzo, Qt::Key_Delete); }), 100);
}

int main(int argc, char **argv)
{
    const QTemporaryDir casa;
    // Set before the environment starts, so that settings kept under the home directory don't come
    // from the user's own. The directory is deleted when main ends.
    qputenv("HOME", casa.path().toLocal8Bit());
    qputenv("QT_QPA_PLATFORM", "offscreen");
    VCEntorno::PreparaProceso();
    QApplication aplicacion(argc, argv);
    VCEntorno entorno;
    VCSitio *pSitio = GetEstibador()->NewSitioLocal(QStringLiteral("Grande"), false, QString());
    {
        // Lives in a block of its own, because its pointers lead to objects that are gone once the
        // projects are dropped from memory.
        const SolucionGrande solucion(pSitio);
        int nVez = 0;
        const auto crea = [&] { DelAsistente(solucion.pAplicacion, solucion.tablas.at(100), 40, true); };
        const auto renombra = [&] {
            // The counter gives R0, R1 and so on, so that each run really changes the name.
            solucion.formularios.first()->SetIdentificador(VCIdentificadorPrimario(QString("R%1").arg(nVez++)), true);
        };
        Muestra("a form of 40 controls from the wizard / one rename", MideRazon(crea, renombra), 3);
        // Gets a name by which it is found again after the projects are reloaded.
        DelAsistente(solucion.pAplicacion, solucion.tablas.at(100), 200, false)->SetIdentificador(VCIdentificadorPrimario("GRANDE"), true);
        // Saved before being dropped, so that opening the solution below has to load it again.
        GetEstibador()->SaveAllCajasModificadas(true);
        GetEstibador()->DeleteAllCajasSitio(pSitio);
    }
    VCVentanaEntorno &ventana = *entorno.m_pVentana;
    ventana.GetSolucion().Abre(pSitio);
    ventana.resize(1400, 860);
    QCoreApplication::processEvents();
    VCMapObjeto *pGrande = GetEstibador()->GetAllCajas().at(1)->GetObjeto(T::Formulario, VCIdentificadorPrimario("GRANDE"));
    // Comes before the dragging, which ends by deleting controls of this same form.
    MideApertura(pGrande);
    MideArrastre(ventana, pGrande);
}
