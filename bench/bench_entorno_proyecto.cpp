// Measures how long the development environment takes with a large solution.
#include "editviews/base/edicion.h"
#include "editviews/clipboard/vcportapapelesmap.h"
#include "frame/vcentorno.h"
#include "frame/vchistorial.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "dialogosprueba.h"
#include "medida.h"
#include "project/objetosproyecto.h"
#include "project/vcarbolproyecto.h"
#include "soluciongrande.h"
#include <QTemporaryDir>
#include <ctime>

using T = EMITipoMapObjeto;

// Works on the objects before the solution is opened in the window, so the times don't include
// updating its views.
static void MideSinVentana(SolucionGrande &solucion)
{
    int nVuelta = 0;
    // Deletes the form it has just built, so the project doesn't grow from run to run. The
    // deletion is part of the time.
    const auto construye = [&] { solucion.pAplicacion->DeleteObjeto(solucion.NuevoFormulario(solucion.tablas.first(), "NUEVO")); };
    const auto renombra = [&] {
        solucion.formularios.last()->SetIdentificador(VCIdentificadorPrimario(QStringLiteral("OTRO%1").arg(nVuelta++)), true);
    };
    Muestra("building a form of 40 controls / renaming a form", MideRazon(construye, renombra, 3), 3);

    // Times the pasting but not the copying. The list must hold at least 800 forms: mid returns
    // fewer without complaint, and the ratio would then mean nothing.
    const auto pega = [&](int nFormularios) {
        GetPortaPapeles()->CopiarFrom(solucion.formularios.mid(0, nFormularios));
        QList<VCMapObjeto *> pegados;
        const double dTiempo = Milisegundos([&] {
            GetPortaPapeles()->PegarTo(solucion.pAplicacion, -1, &pegados, nullptr, nullptr, false);
        });
        // Removes the pasted forms, so that each measurement starts with the same solution.
        qDeleteAll(pegados);
        return dTiempo;
    };
    std::array<double, 5> razones;
    std::generate(razones.begin(), razones.end(), [&pega] { return pega(800) / pega(400); });
    std::sort(razones.begin(), razones.end());
    // Takes the median, at index 5 / 2 = 2, so one disturbed run doesn't count: 1.9, 2.0, 2.1, 2.2
    // and 6.0 give 2.1. Linear work gives about 2 and quadratic work 4.
    Muestra("pasting 800 forms / 400", razones[razones.size() / 2], 2.5);
}

static void MideEdiciones(VCVentanaEntorno &v)
{
    // Finds the object by name at each use, because cutting, pasting and undoing may replace it.
    // Tables are in the first project, and the rest in the second.
    const auto objeto = [](T eTipo, char const *pszID) {
        VCMapCaja const *pCaja = GetEstibador()->GetAllCajas().at(eTipo == T::Tabla ? 0 : 1);
        return pCaja->GetObjeto(eTipo, VCIdentificadorPrimario(pszID));
    };
    // Ends with the edit redone, so its effect stays for the steps that follow: the form that was
    // cut is still cut when it is pasted.
    const auto mide = [&v](char const *pszQue, std::function<void()> const &edicion) {
        Muestra(QByteArray(pszQue) + ", ms", Milisegundos(edicion), 100);
        Muestra("    undone", Milisegundos([&v] { v.GetHistorial().Deshacer(); }), 100);
        Muestra("    redone", Milisegundos([&v] { v.GetHistorial().Rehacer(); }), 100);
    };
    // Announces the change before and after making it. The first call has to come while the old
    // value is still there.
    const auto comenta = [](VCMapObjeto *pObjeto) {
        NotificaAntesModificar(nullptr, pObjeto, -1, VCMapObjeto::Comentarios);
        pObjeto->SetComentarios(QStringLiteral("otro"));
        NotificaModificado(nullptr, pObjeto, -1, VCMapObjeto::Comentarios);
    };
    auto *pArbol = v.findChild<VCArbolProyecto *>();
    // Goes to the object and returns the time, which is used just for the jumps between projects.
    const auto senala = [&](T eTipo, char const *pszID) { return Milisegundos([&] { v.Localiza(objeto(eTipo, pszID)); }); };

    senala(T::Formulario, "F100_0");
    mide("a new form", [&v] {
        CreaObjetos(v, v.GetCajaActual(), [&v] { return QList<VCMapObjeto *> {v.GetCajaActual()->NewObjeto(T::Formulario)}; });
    });
    // Chosen again before each edit, because the edit before may have left something else
    // selected.
    senala(T::Formulario, "F100_0");
    mide("moving a form", [pArbol] { pArbol->Desplaza(1); });
    senala(T::Formulario, "F100_0");
    mide("cutting a form", [pArbol] { pArbol->Cortar(); });
    mide("pasting it", [pArbol] { pArbol->Pegar(false); });
    for (auto const &[eTipo, pszID, eHijo] : {std::tuple(T::Formulario, "F7_7", T::Control), {T::Proceso, "LARGO", T::Instruccion},
                                              {T::Tabla, "T100", T::Campo}}) {
        VCMapObjeto *pObjeto = objeto(eTipo, pszID);
        Muestra(QByteArray("opening ") + pszID + ", ms", Milisegundos([&] { v.AbreObjeto(pObjeto); }), 1000);
        // Changes the last child, which in LARGO is the last of its lines. eHijo is captured under
        // a new name because C++17 lambdas can't capture a structured binding directly.
        mide("a property inside it", [&, eTipo = eHijo] { comenta(pObjeto->GetSublista(eTipo)->last()); });
    }
    Muestra("to the other project, ms", senala(T::Tabla, "T101"), 100);
    {
        const Avisos confirma(QMessageBox::Yes);         // confirms the message that forms use the table
        // A widget gets the keyboard focus only in an active window, so this comes before
        // setFocus.
        QApplication::setActiveWindow(&v);
        pArbol->setFocus();                              // otherwise the undo applies to the open editor
        mide("cutting a table", [pArbol] { pArbol->Cortar(); });
    }
    Muestra("and back, ms", senala(T::Proceso, "P400"), 100);
    // Has no undo after it, and a limit of 1000 ms.
    Muestra("renaming a table, ms", Milisegundos([&] {
        CambiaIdentificador(nullptr, objeto(T::Tabla, "T5"), VCIdentificadorPrimario("OTRA"));
    }), 1000);
}

int main(int argc, char **argv)
{
    const QTemporaryDir casa;
    qputenv("HOME", casa.path().toLocal8Bit());
    qputenv("QT_QPA_PLATFORM", "offscreen");
    VCEntorno::PreparaProceso();
    QApplication aplicacion(argc, argv);
    VCEntorno entorno;
    // Handles the first events of the window, so that its first painting is in the time below.
    QCoreApplication::processEvents();
    // std::clock counts from the start of the process, so no earlier reading is needed. It gives
    // processor time, not waiting.
    Muestra("from the start of the process to its window, ms", 1000.0 * double(std::clock()) / CLOCKS_PER_SEC, 1000);

    VCSitio *pSitio = GetEstibador()->NewSitioLocal(QStringLiteral("Grande"), false, QString());
    {
        // The block ends its life together with the objects it points to, which are dropped from
        // memory on its last line.
        SolucionGrande solucion(pSitio);
        MideSinVentana(solucion);
        GetEstibador()->SaveAllCajasModificadas(true);
        GetEstibador()->DeleteAllCajasSitio(pSitio);
    }
    VCVentanaEntorno &ventana = *entorno.m_pVentana;
    // The projects were saved and dropped above, so this has to load them again.
    Muestra("opening the solution, ms", Milisegundos([&] { ventana.GetSolucion().Abre(pSitio); }), 1000);
    MideEdiciones(ventana);
    // Comes after the edits, which leave changes to be saved.
    Muestra("saving all, ms", Milisegundos([&] { ventana.GetSolucion().GuardaTodas(); }), 1000);
}
