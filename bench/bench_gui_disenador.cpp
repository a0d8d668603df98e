// Compares the report designer and 1,000 items with a bare QGraphicsScene and as many plain texts and rectangles.
#include "../tests/libZeltGui/designer/disenadorprueba.h"
#include "medida.h"
#include "report/definition/veradizoscale.h"
#include "report/files/veradizosource.h"
#include "report/files/veradizoxmldefreader.h"
#include "report/files/veradizoxmldefwriter.h"
#include <QGraphicsSimpleTextItem>

// Runs the report designer and a bare QGraphicsScene in turns with the same 1,000 items, and shows
// the median ratio of their times for each action. Opening and saving come first, with a report in
// eight sections; then a report in one section is compared with a bare view as large as the
// designer's. The same mouse functions drive both sides with places from Sitio, so the report and
// the scene must keep the same geometry. Undo comes last, because it needs the drag and the
// selection that the comparison before it leaves behind.
static constexpr int nElementos = 1000;
static constexpr int nColumnas = 20;

// Returns the place of item n: 36 x 12 pixels, in cells of 48 x 18.
static QRectF Sitio(int n)
{
    // Item 45 is in column 5 of row 2, so its place starts at x = 12 + 5 * 48 = 252 and y = 12 + 2
    // * 18 = 48. The margin of 12 keeps the point (2, 2) free, where the rubber bands start.
    return QRectF(12 + n % nColumnas * 48, 12 + n / nColumnas * 18, 36, 12);
}

// Takes the place one past the last item, so that a full last row still has room below it. One
// section of 1,000 items gives row 50, whose bottom is 12 + 50 * 18 + 12 = 924, and a height of
// 954.
static int Altura(int nSecciones)
{
    return int(Sitio(nElementos / nSecciones).bottom()) + 30;
}

// Creates a report with fields, labels and rectangles.
static QString Informe(int nSecciones)
{
    const VERadizoScale escala;
    QString szElementos;
    // nSecciones must divide 1,000, or the report gets fewer items than the scene: 8 sections have
    // 125 items each, but 3 would have 333 and lose one.
    for (int n = 0; n < nElementos / nSecciones; n++) {
        // The report's XML takes millimetres, so the pixels are converted here for the designer to
        // show the items at the places that the mouse uses.
        const QRectF mm(escala.pointToMM(Sitio(n).topLeft()), escala.sizeToMM(Sitio(n).size()));
        szElementos += QString("<%1 posX='%2' posY='%3' width='%4' height='%5'>%6</%1>")
                           .arg(n % 3 == 0 ? "field" : n % 3 == 1 ? "label" : "rectangle")
                           .arg(mm.x()).arg(mm.y()).arg(mm.width()).arg(mm.height())
                           .arg(n % 3 == 2 ? QString() : QString("c%1").arg(n));
    }
    const QString szDetalle = QString("<detail height='%1'><items>%2</items></detail>").arg(escala.pixelToMM(Altura(nSecciones))).arg(szElementos);
    return "<VERadizo version='2.20.1'><options><pagesize>A3</pagesize></options><details>" + szDetalle.repeated(nSecciones)
        + "</details></VERadizo>";
}

// A bare scene in a view that is as large as the designer's.
class EscenaDesnuda : public QGraphicsView
{
public:
    explicit EscenaDesnuda(QSize const &tamano)
    {
        setScene(new QGraphicsScene(0, 0, 1600, 1000, this));
        setAlignment(Qt::AlignLeft | Qt::AlignTop);
        setDragMode(RubberBandDrag);
        resize(tamano);
        for (int n = 0; n < nElementos; n++) {
            // The same mix as in Informe: each third item is a rectangle, the others are texts
            // with the same captions.
            QGraphicsItem *pElemento = n % 3 == 2 ? static_cast<QGraphicsItem *>(scene()->addRect({QPointF(), Sitio(n).size()}))
                                                  : scene()->addSimpleText(QString("c%1").arg(n), QFont("Arial", 12));
            pElemento->setPos(Sitio(n).topLeft());
            pElemento->setFlags(QGraphicsItem::ItemIsMovable | QGraphicsItem::ItemIsSelectable);
        }
        show();
        // Scrolls to the origin of the scene, near which the mouse actions begin.
        ensureVisible(QRectF(), 0, 0);
    }
};

// Handling an event can post others, as when a new layout asks for a repaint, so one pass may not
// be enough.
static void Asienta()
{
    for (int n = 0; n < 3; n++)
        QCoreApplication::processEvents();
}

// Measures both sides in turns, and shows the median of the ratios.
static void Compara(char const *szQue, double dLimite, std::function<double()> const &nuestro, std::function<double()> const &rival)
{
    // The map sorts the rounds by their ratio and keeps both times with it, so the times shown
    // belong to the median round. Equal ratios replace each other, which is why the middle is
    // taken from size() and not from the nine rounds.
    QMap<double, std::pair<double, double>> porRazon;
    for (int n = 0; n < 9; n++) {
        // The braces guarantee that nuestro runs before rival.
        const std::pair<double, double> tiempos {nuestro(), rival()};
        porRazon.insert(tiempos.first / tiempos.second, tiempos);
    }
    const auto mediana = std::next(porRazon.begin(), porRazon.size() / 2);
    Muestra(qPrintable(QString::asprintf("%s (%.2f ms, %.2f ms)", szQue, mediana->first, mediana->second)), mediana.key(), dLimite);
}

// Returns the average time of ten mouse moves in milliseconds, including painting.
static double Arrastre(Raton raton, QPointF const &desde, QPointF const &hasta, int nSeleccionados)
{
    // The press, the release and the events after them stay outside the measured time; only the
    // ten moves count. The last one, with n = 10, ends exactly at hasta.
    raton.Pulsa(desde);
    Asienta();
    double dTiempo = 0;
    for (int n = 1; n <= 10; n++)
        dTiempo += Milisegundos([&] { raton.Mueve(desde + (hasta - desde) * n / 10); });
    raton.Suelta(hasta);
    Asienta();
    // A different number of selected items means that the gesture did other work than intended,
    // and its time would be worthless.
    if (raton.Area()->scene()->selectedItems().size() != nSeleccionados)
        qFatal("%d items are selected", raton.Area()->scene()->selectedItems().size());
    return dTiempo / 10;
}

static double SeleccionaTodo(Raton raton)
{
    // A click on the free corner clears the selection of the previous round, so that the band has
    // to select all items again.
    raton.Clic({2, 2});
    return Arrastre(raton, {2, 2}, Sitio(nElementos - 1).bottomRight(), nElementos);
}

static double MueveDoscientos(Raton raton)
{
    raton.Clic({2, 2});
    // Items 0 to 199 fill ten rows. The band ends at (940, 180), inside item 199 and above the
    // next row, which starts at y = 192. A band selects what it touches, so exactly 200 items are
    // expected.
    Arrastre(raton, {2, 2}, Sitio(199).bottomRight() - QPointF(20, 6), 200);
    // Item 2 is a rectangle and fills its place, while the centre of a place could lie beside a
    // short text.
    const QPointF desde = Sitio(2).center();
    // The two drags cancel each other, so the next round finds the items where they were.
    return (Arrastre(raton, desde, desde + QPointF(60, 60), 200) + Arrastre(raton, desde + QPointF(60, 60), desde, 200)) / 2;
}

static void MideFichero(Disenador &ventana)
{
    const QString szFichero = ventana.Abre(Informe(8))->fileName();
    const QSize visible = ventana.activeDocument()->size();
    const auto lee = [&](VERadizoDef &def, VERadizoSource &origen) {
        VERadizoXMLDefReader lector(&def);
        origen.setFileName(szFichero);
        origen.load(lector);
    };
    Compara("Opening until painted, against reader and scene", 1.5,
            [&] {
                // Closes the document of the previous round before the clock starts. The first
                // round closes the one that Abre opened above.
                ventana.deleteDocument(ventana.activeDocument());
                Asienta();
                return Milisegundos([&] {
                    ventana.open(szFichero);
                    Asienta();
                });
            },
            [&] {
                // These live outside the timed lambda, so that their destruction isn't measured.
                VERadizoDef def;
                VERadizoSource origen;
                std::unique_ptr<EscenaDesnuda> pEscena;
                return Milisegundos([&] {
                    lee(def, origen);
                    pEscena = std::make_unique<EscenaDesnuda>(visible);
                    Asienta();
                });
            });

    VERadizoDef def;
    VERadizoSource origen;
    lee(def, origen);
    origen.setFileName(szFichero + ".rival");           // another file, so that the designer doesn't ask before it saves
    Compara("Saving, against the engine's writer", 1.2, [&] { return Milisegundos([&] { ventana.activeDocument()->save(); }); },
            [&] {
                VERadizoXMLDefWriter escritor;
                escritor.setReportDef(&def);
                return Milisegundos([&] { origen.save(escritor); });
            });
    ventana.deleteDocument(ventana.activeDocument());
}

int main(int argc, char **argv)
{
    const QTemporaryDir ajustes;                        // leaves the user's settings unchanged
    // Must come before the designer is created, so that it already finds its settings in the
    // temporary folder.
    QSettings::setPath(QSettings::NativeFormat, QSettings::UserScope, ajustes.path());
    QApplication app(argc, argv);
    Disenador ventana;
    ventana.resize(1600, 1200);
    VERDPreferences preferencias = ventana.preferences();
    preferencias.showmaximized = true;
    ventana.setPreferences(preferencias);
    MideFichero(ventana);

    // With a single section, all 1,000 items lie in one area at the places of Sitio, as in the
    // bare scene.
    QUndoStack *pPila = ventana.Abre(Informe(1))->undoStack();
    const Raton nuestro(ventana.Detalle());
    EscenaDesnuda desnuda(nuestro.Area()->size());
    const Raton rival(&desnuda);
    Asienta();
    Compara("Selecting all by rubber band, each move", 1.5, [&] { return SeleccionaTodo(nuestro); }, [&] { return SeleccionaTodo(rival); });
    Compara("Dragging 200 of 1,000, each move", 1.3, [&] { return MueveDoscientos(nuestro); }, [&] { return MueveDoscientos(rival); });
    // Moves the 200 items that the last drag left selected in the bare scene.
    const auto desplaza = [&](int nPixeles) {
        for (QGraphicsItem *pElemento : desnuda.scene()->selectedItems())
            pElemento->moveBy(nPixeles, nPixeles);
    };
    // The last drag went back by 60 pixels, so undoing it moves the items by +60 and redoing it by
    // -60; the bare scene makes the same two moves.
    Compara("Undo and redo of that drag", 1.5, [&] { return Milisegundos([&] { pPila->undo(); }) + Milisegundos([&] { pPila->redo(); }); },
            [&] { return Milisegundos([&] { desplaza(60); }) + Milisegundos([&] { desplaza(-60); }); });
}
