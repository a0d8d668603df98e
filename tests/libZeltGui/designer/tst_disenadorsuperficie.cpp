/*
 * Drives the window of a report designer with simulated clicks, drags, keys, menus and drops, then
 * checks the sections, the undo stack and the saved report. A test typically opens a small XML
 * report in a Disenador, acts through Raton and Manda, and reads the result back with Caja, Ids or
 * Estado. Reports are in millimetres but scenes in pixels, 120 to the inch, so 30 mm become 142
 * px. The expected places fit a grid of 6 px. Dialogs and context menus block the call that opens
 * them, so whatever answers them must be set up before that call.
 */
#include "designer/data/verddatasourcetree.h"
#include "designer/surface/verdpropertyeditor.h"
#include "disenadorprueba.h"
#include "report/definition/veradizogroup.h"
#include "report/definition/veradizoscale.h"
#include "report/items/veradizographrenderer.h"
#include "report/items/veradizolabelitem.h"
#include "report/items/veradizotextitem.h"
#include <QAbstractSpinBox>
#include <QComboBox>
#include <QDialog>
#include <QGraphicsSceneEvent>
#include <QLineEdit>
#include <QMenu>
#include <QRandomGenerator>
#include <QScopeGuard>
#include <QTableView>
#include <QTextBlock>
#include <QTextDocument>
#include <QTextEdit>
#include <QToolBar>

// Lets Orden be the type of a data column, as addColumn and QFETCH in insertar and alinear need
// it. The macro has to stand outside any namespace.
Q_DECLARE_METATYPE(Orden)

namespace {

// In pixels: a at (118, 47), 142 x 47; b at (331, 142), 94 x 71; the line from (47, 283) to (236, 283). None is on the grid.
const QString szTres = "<label id='a' posX='25' posY='10' width='30' height='10'>A</label>"
                       "<rectangle id='b' posX='70' posY='30' width='20' height='15'/>"
                       "<line id='c' fromX='10' fromY='60' toX='50' toY='60'/>";
// The same three items, but in a group header of 80 mm, so that a test can remove the band they
// are in. Built from szTres, which must therefore be defined above it.
const QString szDeGrupo = "<VERadizo version='2.20.1'><details><detail height='5'><groups><group id='g'><groupheader height='80'>" + szTres
                        + "</groupheader></group></groups></detail></details></VERadizo>";
// A point inside a, which covers x 118 to 260 and y 47 to 94. enB is inside b in the same way, and
// enC is on the line itself, as a line has no area to hit. If szTres changes, these points must
// follow.
const QPointF enA(180, 70);
const QPointF enB(380, 180);
const QPointF enC(140, 283);

// While an object of this class exists, every dialog is cancelled, or accepted.
class SinDialogos
{
public:
    // The timer also fires in the event loop of a modal dialog, so a dialog that blocks the test
    // is closed from within. The object must exist before the step that opens the dialog.
    explicit SinDialogos(bool bAcepta = false)
    {
        QObject::connect(&m_reloj, &QTimer::timeout, [this, bAcepta] {
            if (auto *pDialogo = qobject_cast<QDialog *>(QApplication::activeModalWidget())) {
                // The class name is noted before the dialog is closed, so Vistos gives the dialogs
                // in the order in which they appeared. A dialog that stays open is noted again at
                // the next tick, 5 ms later.
                m_vistos.append(pDialogo->metaObject()->className());
                bAcepta ? pDialogo->accept() : pDialogo->reject();
            }
        });
        m_reloj.start(5);
    }
    QStringList Vistos() const { return m_vistos; }

private:
    QStringList m_vistos;
    // Declared last and so destroyed first: the timer can't fire any more when m_vistos goes.
    QTimer m_reloj;
};

void PrefiereAltura(Disenador &ventana, int nPixeles)
{
    // Changes a copy of the current preferences and hands it back whole, so all other preferences
    // keep their values.
    VERDPreferences preferencias = ventana.preferences();
    preferencias.defaultFieldHeight = nPixeles;
    ventana.setPreferences(preferencias);
}

QRectF Caja(VERadizoItem const *pElemento)
{
    const VERadizoItem::Geometry g = pElemento->geometry();
    // The ends of a line are relative to its position, so they are moved by it. The size of the
    // result is negative where the line runs to the left or up: from (240, 120) to (60, 30) it is
    // -180 x -90. Comparisons thus also notice swapped ends.
    return pElemento->objectType() == VERadizoItem::Line ? QRectF(g.line.p1(), g.line.p2()).translated(g.pos) : QRectF(g.pos, g.size);
}

// Joins the ids without a separator. With ids of one letter the result reads as the order of the
// items: "cab" means that c is at the bottom and b on top.
QString Ids(QList<VERadizoItem *> const &elementos)
{
    QString szIds;
    for (VERadizoItem *pElemento : elementos)
        szIds += pElemento->itemData()->id();
    return szIds;
}

// Returns the saved report and the place of each item.
QStringList Estado(Disenador const &ventana)
{
    // One entry per line, so that a failed comparison names the first line that differs instead of
    // showing two whole reports.
    QStringList lineas = ventana.activeDocument()->saveToString().split('\n');
    for (VERadizoItem *pElemento : ventana.Detalle()->itemsBottomToTop()) {
        lineas.append(QString());
        // The saved text is in millimetres, the box is what the scene holds. Comparing both also
        // finds an item whose data was restored but which is drawn elsewhere. The QDebug writes
        // straight into the string just appended.
        QDebug(&lineas.last()) << Caja(pElemento);
    }
    return lineas;
}

// Column 1 has the values, and the rows are numbered by the enum of VERDPropertyEditor. The index
// is fetched anew for each use, as one that is kept may become invalid when the model changes.
QModelIndex Celda(Disenador const &ventana, int nFila)
{
    return ventana.propertyEditor()->findChild<QTableView *>()->model()->index(nFila, 1);
}

// Types a value as a user would: opens the cell's editor, replaces its text and confirms with
// Return. An empty szTexto only opens the editor and confirms it, as no key is typed that would
// replace the selected text.
void Teclea(Disenador &ventana, int nFila, QString const &szTexto)
{
    auto *pTabla = ventana.propertyEditor()->findChild<QTableView *>();
    pTabla->edit(Celda(ventana, nFila));
    auto *pEditor = qobject_cast<QAbstractSpinBox *>(pTabla->indexWidget(Celda(ventana, nFila)));
    // Only leaves this function. The test is marked as failed, but the caller goes on.
    QVERIFY(pEditor);
    pEditor->selectAll();
    QTest::keyClicks(pEditor, szTexto);
    QTest::keyClick(pEditor, Qt::Key_Return);
    // The editor may be removed later than the key press, so this waits for it. Otherwise the next
    // call could find the old editor in the cell.
    QTRY_VERIFY(!pTabla->indexWidget(Celda(ventana, nFila)));
}

// Opens the context menu and triggers the entry szEntrada, unless empty. Returns the texts of all entries.
QString EligeDelMenu(Raton const &raton, QPointF const &punto, QString const &szEntrada)
{
    QStringList entradas;
    // The menu blocks sendEvent below until it is closed, so the code that handles it is queued
    // first and runs in the menu's own event loop. This is also why it may use local variables by
    // reference, and why entradas is complete when sendEvent returns.
    QTimer::singleShot(0, [&] {
        auto *pMenu = qobject_cast<QMenu *>(QApplication::activePopupWidget());
        QVERIFY(pMenu);
        for (QAction *pAccion : pMenu->actions())
            entradas << (pAccion->isSeparator() ? "|" : pAccion->text());
        // Closed before the entry is triggered, so that a dialog opened by the entry doesn't have
        // to compete with a popup that grabs mouse and keyboard. The entry is done, with its
        // dialogs, before EligeDelMenu returns.
        pMenu->close();
        if (!szEntrada.isEmpty())
            Accion(pMenu, szEntrada)->trigger();
    });
    // The event needs the point twice: relative to the viewport, to find the item under it, and on
    // the screen, to place the menu.
    const QPoint local = raton.Area()->mapFromScene(punto);
    QContextMenuEvent evento(QContextMenuEvent::Mouse, local, raton.Area()->viewport()->mapToGlobal(local));
    QApplication::sendEvent(raton.Area()->viewport(), &evento);
    return entradas.join(' ');
}

}

class tst_DisenadorSuperficie : public QObject
{
    Q_OBJECT

private slots:
    // insertar drags from (241, 122) to (59, 31). On the grid these are (240, 120) and (60, 30),
    // hence a box of 180 x 90 at (60, 30) for whatever takes its size from the drag. A line keeps
    // its direction and starts at (240, 120). With Shift it becomes horizontal, as the drag is
    // wider than it is high.
    void insertar_data()
    {
        QTest::addColumn<Orden>("herramienta");
        QTest::addColumn<int>("teclas");
        QTest::addColumn<QRectF>("caja");               // size 0: only the place is compared
        QTest::addColumn<bool>("dialogo");
        QTest::newRow("field") << Orden::Field << 0 << QRectF(60, 30, 0, 0) << true;
        QTest::newRow("label") << Orden::Label << 0 << QRectF(60, 30, 180, 90) << true;
        QTest::newRow("text") << Orden::Text << 0 << QRectF(60, 30, 180, 90) << true;
        QTest::newRow("barcode") << Orden::Barcode << 0 << QRectF(60, 30, 0, 0) << true;
        QTest::newRow("cross table") << Orden::CrossTab << 0 << QRectF(60, 30, 0, 0) << true;
        QTest::newRow("table") << Orden::Table << 0 << QRectF(60, 30, 0, 0) << true;
        QTest::newRow("rectangle") << Orden::Rectangle << 0 << QRectF(60, 30, 180, 90) << false;
        QTest::newRow("ellipse") << Orden::Ellipse << 0 << QRectF(60, 30, 180, 90) << false;
        QTest::newRow("image") << Orden::Image << 0 << QRectF(60, 30, 180, 90) << true;
        QTest::newRow("graph") << Orden::Graph << 0 << QRectF(60, 30, 180, 90) << true;
        QTest::newRow("line") << Orden::Line << 0 << QRectF(240, 120, -180, -90) << false;
        QTest::newRow("straight line") << Orden::Line << int(Qt::ShiftModifier) << QRectF(240, 120, -180, 0) << false;
    }
    // Draws one item with each tool and follows it through dialog, saving, undo and redo. The drag
    // goes backwards, so the box must be normalised for everything but lines.
    void insertar()
    {
        QFETCH(Orden, herramienta);
        QFETCH(int, teclas);
        QFETCH(QRectF, caja);
        QFETCH(bool, dialogo);
        SinDialogos sinDialogos(true);
        Disenador ventana;
        VERDDocument *pDocumento = ventana.AbreCon("");
        ventana.Manda(herramienta);
        Raton(ventana.Detalle()).Arrastra({241, 122}, {59, 31}, Qt::KeyboardModifiers(teclas));    // up and to the left

        // The items() of the base class counts everything in the scene, so a preview shape that is
        // left over after the drag would be noticed too.
        QCOMPARE(ventana.Detalle()->QGraphicsScene::items().size(), 1);
        VERadizoItem *pNuevo = pDocumento->firstSelectedItem();
        QVERIFY(pNuevo && ventana.action(Orden::Selection)->isChecked());
        // isNull() is only true if width and height are both 0, so the straight line, -180 x 0, is
        // still compared as a whole.
        QCOMPARE(caja.isNull() ? QRectF(pNuevo->pos(), QSizeF(0, 0)) : Caja(pNuevo), caja);
        QCOMPARE(sinDialogos.Vistos().size(), int(dialogo));

        // Changed directly in the data, without an undo command. Redo must bring back the item
        // with this later change. If it built the item again as it was first drawn, the
        // description would be missing at the end.
        pNuevo->itemData()->description = "de su dialogo";
        QVERIFY(ventana.save());
        ventana.Manda(Orden::Undo);
        // The report was saved with the item in it, so undoing the insertion makes it differ from
        // the file and it counts as modified.
        QVERIFY(pDocumento->isModified() && !pDocumento->firstSelectedItem() && ventana.Detalle()->itemsBottomToTop().isEmpty());
        ventana.Manda(Orden::Redo);
        QVERIFY(pDocumento->saveToString().contains("de su dialogo"));
    }

    // Tries both ways to insert, with a tool and from the context menu, and cancels the dialog
    // each time. The new item must then leave no trace: not in the scene, not as an undo command
    // and not as a modification.
    void loCanceladoNoSeInserta()
    {
        SinDialogos sinDialogos;
        Disenador ventana;
        VERDDocument *pDocumento = ventana.AbreCon(szTres);
        ventana.Manda(Orden::Field);
        Raton(ventana.Detalle()).Clic({600, 60});
        EligeDelMenu(Raton(ventana.Detalle()), {600, 300}, "Insert Label");
        QCOMPARE(sinDialogos.Vistos().size(), 2);
        QCOMPARE(Ids(ventana.Detalle()->itemsBottomToTop()), "abc");
        QVERIFY(pDocumento->undoStack()->count() == 0 && !pDocumento->firstSelectedItem() && !pDocumento->isModified());
    }

    // The sheet shows the texts in the program's language. A new text is also printed in the report's first language.
    void enElIdiomaDelPrograma()
    {
        // The default locale belongs to the whole process. The guard restores it even if a check
        // fails and leaves the function early, so the tests that follow aren't affected.
        const auto repone = qScopeGuard([antes = QLocale()] { QLocale::setDefault(antes); });
        QLocale::setDefault(QLocale("en_GB"));
        Disenador ventana;
        ventana.AbreCon("<label id='a' width='30' height='9' tr='1'><tr lang='es'>Factura</tr><tr lang='en'>Invoice</tr></label>"
                        "<label id='b' posY='20' width='30' height='9'>Dto.</label>", "<options><language>es,en</language></options>");
        QCOMPARE(ventana.Elemento("a")->text(), QString("Invoice"));
        QStringList textos;
        // Must be called before the step that opens the dialog, once for each dialog. It notes the
        // text that the dialog offers on its current tab, replaces it and accepts.
        const auto escribe = [&textos](char const *pszTexto) {
            AlAbrirDialogo<QDialog>([&textos, pszTexto](QDialog *pDialogo) {
                auto *pTexto = pDialogo->findChild<QTabWidget *>("tabLabel")->currentWidget()->findChild<QTextEdit *>();
                textos.append(pTexto->toPlainText());
                pTexto->setPlainText(pszTexto);
                pDialogo->accept();
            });
        };
        escribe("Disc.");
        ventana.activeDocument()->itemEdit(ventana.Elemento("b"));          // only has the first language's text
        escribe("Total");
        EligeDelMenu(Raton(ventana.Detalle()), {600, 300}, "Insert Label");
        // The dialog offers "Dto." for b although the program runs in English: without a
        // translation the text of the first language is shown, not an empty field. "Text label" is
        // what a new label starts with.
        QCOMPARE(textos, QStringList({"Dto.", "Text label"}));
        // The new label must have the text in English, the language it was typed in, and in
        // Spanish, the first language of the report. Otherwise the printed label would be empty or
        // keep its initial text.
        for (char const *pszIdioma : {"en", "es"}) {
            ventana.activeDocument()->setCurrentLanguage(pszIdioma);
            QCOMPARE(ventana.Detalle()->itemsBottomToTop().last()->text(), QString("Total"));
        }
    }

    // A text needs a usable size even if the mouse hardly moves. Each direction counts by itself:
    // a drag from (60, 60) to (240, 60) gives the width of 180, but the height of 0 is replaced by
    // the default of 19.
    void unTextoPuestoConUnClicTieneSuTamano()
    {
        SinDialogos sinDialogos(true);
        Disenador ventana;
        ventana.AbreCon("");
        const auto dibujado = [&ventana](QPointF const &hasta) {
            ventana.Manda(Orden::Text);
            Raton(ventana.Detalle()).Arrastra({60, 60}, hasta);
            return Caja(ventana.activeDocument()->firstSelectedItem());
        };
        QCOMPARE(dibujado({66, 60}).size(), QSizeF(120, 19));                // a click during which the mouse moves a little
        QCOMPARE(dibujado({240, 60}), QRectF(60, 60, 180, 19));
        EligeDelMenu(Raton(ventana.Detalle()), {300, 120}, "Insert Text");
        QCOMPARE(Caja(ventana.activeDocument()->firstSelectedItem()), QRectF(300, 120, 120, 19));
    }

    void unCampoNuevoNoCortaSuLetra()
    {
        SinDialogos sinDialogos(true);
        Disenador ventana;
        ventana.AbreCon("");
        // Inserts another field with each call and returns its size, so the later calls use the
        // preferences and the font that apply at that time.
        const auto inserta = [&] {
            ventana.Manda(Orden::Field);
            Raton(ventana.Detalle()).Clic({60, 60});
            return ventana.activeDocument()->firstSelectedItem()->currentSize();
        };
        const QFont letra = ventana.activeDocument()->reportDef()->option()->defaultFont();
        // The font is measured for the resolution of the sections. Metrics for the screen could
        // give another height, and the comparison would depend on the computer.
        QImage hoja = VERadizoScale().measuringDevice();
        QCOMPARE(inserta().width(), 120.0);
        QVERIFY(inserta().height() >= QFontMetricsF(letra, &hoja).height());
        // A height from the preferences counts as it is, even if the font needs more.
        PrefiereAltura(ventana, 15);
        QCOMPARE(inserta(), QSizeF(120, 15));
    }

    // A renderer may refuse a section. This one only allows the page header, but the item is drawn
    // in the detail, so the user gets a message and nothing is inserted.
    void unaSeccionRechazaUnElemento()
    {
        struct SoloEnCabecera : VERadizoGraphRenderer {
            void paintItem(QPainter *, VERadizoOutput *, QRectF const &, QString const &) override { }
            // The type of the section is passed as a number, and all but the page header are
            // refused.
            bool isValidLocation(int nTipo) const override { return nTipo == VERadizoSection::PageHeader; }
        } dibujante;
        // The id connects the renderer with its command: activateCustomAction below gets the same
        // 7. The renderer is declared before the window and so outlives it.
        dibujante.setId(7);
        Disenador ventana;
        ventana.addGraphItemRenderer(&dibujante);
        ventana.AbreCon("");
        Avisos avisos;
        ventana.activateCustomAction(7);
        Raton(ventana.Detalle()).Arrastra(enA, enB);
        QCOMPARE(avisos.Textos(), "This report item is not supported in this section.");
        // There must be nothing to undo or redo. A command left on the stack would bring the
        // refused item back into the section here.
        ventana.Manda(Orden::Undo);
        ventana.Manda(Orden::Redo);
        QVERIFY(ventana.Detalle()->QGraphicsScene::items().isEmpty() && !ventana.activeDocument()->isModified());
    }

    // Four ways to open a dialog and one that opens none. Double clicks open the label and, on an
    // empty place, the section. Return opens the rectangle while it alone is selected. With a
    // second item selected, Return does nothing, so only three names are expected.
    void elDobleClicYElRetornoAbrenSuDialogo()
    {
        SinDialogos sinDialogos;
        Disenador ventana;
        ventana.AbreCon(szTres);
        Raton raton(ventana.Detalle());
        QTest::mouseDClick(raton.Area()->viewport(), Qt::LeftButton, {}, enA.toPoint());
        QTest::mouseDClick(raton.Area()->viewport(), Qt::LeftButton, {}, {600, 300});
        raton.Clic(enB);
        QTest::keyClick(raton.Area(), Qt::Key_Return);
        raton.Clic(enA, Qt::ControlModifier);
        QTest::keyClick(raton.Area(), Qt::Key_Return);
        QCOMPARE(sinDialogos.Vistos().join(' '), "VERDLabelPropDialog VERDSectionDialog VERDShapePropDialog");
    }

    // Does 25 rounds of 30 random steps and undoes everything after each round. The report must
    // then be exactly as at the start, whatever was mixed: drawing, moving, resizing, keys,
    // commands, styles and typed values.
    void todoLoDeshechoDaElPrincipio()
    {
        SinDialogos sinDialogos;
        Disenador ventana;
        // The text d is only 1 mm in size and its place isn't a whole number of pixels: 100.01 mm
        // are about 472.49 px. If undo calculated the place back from pixels, the saved
        // millimetres would differ.
        QUndoStack *pPila = ventana.AbreCon(szTres + "<text id='d' posX='100.01' posY='5.02' width='1' height='1'>D</text>",
                                            "<options><language>00,es</language></options>")->undoStack();
        ventana.activeDocument()->setCurrentLanguage("es");             // the items have texts only in the default language
        Raton raton(ventana.Detalle());
        const QStringList principio = Estado(ventana);
        // The fixed seed gives the same random numbers in each run, so a failure can be repeated.
        QRandomGenerator azar(24);
        const auto punto = [&] { return QPointF(azar.bounded(5, 700), azar.bounded(5, 350)); };
        const auto una = [&](auto const &lista) { return lista[azar.bounded(int(std::size(lista)))]; };
        // Unlock is listed twice and so is drawn more often than Lock. Otherwise more and more
        // items would be locked, and most steps would do nothing.
        const Orden ordenes[] = {Orden::AlignLeft, Orden::AlignRight, Orden::AlignHCenter, Orden::AlignBottom, Orden::SameWidth,
                                 Orden::SameHeight, Orden::Lock, Orden::Unlock, Orden::Unlock, Orden::Cut, Orden::Copy, Orden::Paste,
                                 Orden::Undo, Orden::Redo, Orden::SnapToGrid, Orden::Front, Orden::Back};
        QList<QAction *> estilos = ventana.toolBar(VERDBaseWindow::ToolBar::TextProps)->actions();
        // Keeps only the styles that are switched on and off, such as those with a pressed state.
        // Gesture 7 can then trigger any of them without further input.
        estilos.erase(std::remove_if(estilos.begin(), estilos.end(), [](QAction *p) { return !p->isCheckable(); }), estilos.end());
        const Orden herramientas[] = {Orden::Line, Orden::Rectangle, Orden::Ellipse};
        const Qt::Key teclas[] = {Qt::Key_Left, Qt::Key_Right, Qt::Key_Up, Qt::Key_Down, Qt::Key_Delete};
        const Qt::KeyboardModifier modificadores[] = {Qt::NoModifier, Qt::NoModifier, Qt::ControlModifier};

        for (int nRonda = 0; nRonda < 25; nRonda++) {
            for (int nPaso = 0; nPaso < 30; nPaso++) {
                const QList<VERadizoItem *> todos = ventana.Detalle()->itemsBottomToTop();
                // With no items left something must be drawn first, as the other gestures pick
                // from the list, and una can't pick from an empty one.
                const int nGesto = todos.isEmpty() ? 0 : azar.bounded(9);
                if (nGesto == 0) {
                    ventana.Manda(una(herramientas));
                    raton.Arrastra(punto(), punto());
                } else if (nGesto <= 2) {
                    raton.Arrastra(Caja(una(todos)).center(), punto(), una(modificadores));
                } else if (nGesto == 3) {
                    const QRectF caja = Caja(una(todos));
                    raton.Clic(caja.center());
                    // The click before has selected the item, so the drag starts at one of its
                    // corners and resizes it instead of moving it.
                    raton.Arrastra(azar.bounded(2) ? caja.topLeft() : caja.bottomRight(), punto(), una(modificadores));
                } else if (nGesto == 4) {
                    // Starts near the lower right corner of the band, usually on an empty place,
                    // so this selects with a frame.
                    raton.Arrastra({790, 370}, punto());
                } else if (nGesto == 5) {
                    QTest::keyClick(raton.Area(), una(teclas), una(modificadores));
                } else if (nGesto == 6) {
                    ventana.Manda(una(ordenes));
                } else if (nGesto == 7) {
                    una(estilos)->trigger();
                } else if (ventana.propertyEditor()->item()) {
                    // The upper limit of bounded() is excluded, so the row ZValue is never edited
                    // here. The typed values are 5 to 59.
                    Teclea(ventana, azar.bounded(VERDPropertyEditor::X, VERDPropertyEditor::ZValue), QString::number(azar.bounded(5, 60)));
                }
                // Saves after about every third step. Saving must not change anything that undo
                // relies on.
                if (azar.bounded(3) == 0)
                    ventana.activeDocument()->saveToString();
            }
            // Makes sure that the round did something. With an empty stack the comparisons below
            // would succeed without testing anything.
            QVERIFY(pPila->count() > 5);
            pPila->setIndex(0);
            QCOMPARE(Estado(ventana), principio);
            // Redoes everything and undoes it again, since a command may note the wrong state
            // while it is redone. The stack stays at 0, so the first new command of the next round
            // drops the commands of this one.
            pPila->setIndex(pPila->count());
            pPila->setIndex(0);
            QCOMPARE(Estado(ventana), principio);
            // Locking isn't an undo command, so items are still locked after everything is undone.
            // Without this the locks would add up from round to round.
            for (VERadizoItem *pElemento : ventana.Detalle()->itemsBottomToTop())
                pElemento->itemData()->locked = false;
        }
    }

    // Selects the locked b together with a. Dragging, arrow keys and Delete must then only affect
    // a. Locking and switching the grid must not make the report modified or undoable.
    void arrastrarYTeclasSiguenLaRejilla()
    {
        Disenador ventana;
        VERDDocument *pDocumento = ventana.AbreCon(szTres);
        Raton raton(ventana.Detalle());
        raton.Clic(enB);
        ventana.Manda(Orden::Lock);
        raton.Clic(enA, Qt::ControlModifier);
        QVERIFY(!pDocumento->isModified() && !pDocumento->undoStack()->canUndo());
        raton.Arrastra(enA, enA + QPointF(31, 14));
        // 118 + 31 = 149 and 47 + 14 = 61, which the grid turns into 150 and 60. In the editor 150
        // px are 31.75 mm.
        QCOMPARE(ventana.Elemento("a")->pos(), QPointF(150, 60));
        QTRY_COMPARE(Celda(ventana, VERDPropertyEditor::X).data().toString(), "31.7500");
        QTest::keyClick(raton.Area(), Qt::Key_Right, Qt::ControlModifier);
        ventana.Manda(Orden::SnapToGrid);
        QTest::keyClick(raton.Area(), Qt::Key_Up);
        // Ctrl with an arrow key moved a by 30 px, from 150 to 180. Without the grid a plain arrow
        // key moves by one pixel, from 60 to 59.
        QCOMPARE(ventana.Elemento("a")->pos(), QPointF(180, 59));
        QTest::keyClick(raton.Area(), Qt::Key_Delete);
        QCOMPARE(Ids(ventana.Detalle()->itemsBottomToTop()), "bc");
        QCOMPARE(ventana.Elemento("b")->pos(), QPointF(331, 142));
        // The drag, the two arrow keys and the deletion. Lock and SnapToGrid aren't among them.
        QCOMPARE(pDocumento->undoStack()->count(), 4);

        QTest::keyClick(raton.Area(), Qt::Key_Z, Qt::ControlModifier);
        // Ctrl+Z has brought a back at (180, 59). The size is now changed without a command.
        // Undoing the arrow key must only restore the place, so y is 60 again but the size stays
        // 50 x 50.
        ventana.Elemento("a")->resize({50, 50});        // as a dialog would
        ventana.Manda(Orden::Undo);
        QCOMPARE(Caja(ventana.Elemento("a")), QRectF(180, 60, 50, 50));
    }

    // The first click selects the item, the second one hits its corner without moving. None of the
    // items is on the grid, so a handle that snapped on a mere click would move the corner of a
    // from (118, 47) to (120, 48).
    void unClicEnUnTiradorNoCambiaNada()
    {
        Disenador ventana;
        VERDDocument *pDocumento = ventana.AbreCon(szTres);
        Raton raton(ventana.Detalle());
        for (char const *szId : {"a", "b", "c"}) {
            raton.Clic(Caja(ventana.Elemento(szId)).center());
            raton.Clic(Caja(ventana.Elemento(szId)).topLeft());
        }
        QVERIFY(!pDocumento->isModified() && !pDocumento->undoStack()->canUndo());
    }

    // All is aligned to b, the item that was selected first: (331, 142), 94 x 71. Right: its edge
    // is at 331 + 94 = 425, so a goes to 425 - 142 = 283 and the line, 189 wide, to 236.
    // AlignHCenter changes y: the middle is at 142 + 35.5 = 177.5, so a goes to 154. The results
    // aren't put on the grid.
    void alinear_data()
    {
        QTest::addColumn<Orden>("orden");
        QTest::addColumn<QRectF>("a");
        QTest::addColumn<QPointF>("linea");
        QTest::newRow("left") << Orden::AlignLeft << QRectF(331, 47, 142, 47) << QPointF(331, 283);
        QTest::newRow("right") << Orden::AlignRight << QRectF(283, 47, 142, 47) << QPointF(236, 283);
        QTest::newRow("top") << Orden::AlignTop << QRectF(118, 142, 142, 47) << QPointF(47, 142);
        QTest::newRow("bottom") << Orden::AlignBottom << QRectF(118, 166, 142, 47) << QPointF(47, 213);
        QTest::newRow("on a horizontal") << Orden::AlignHCenter << QRectF(118, 154, 142, 47) << QPointF(47, 177.5);
        QTest::newRow("on a vertical") << Orden::AlignVCenter << QRectF(307, 47, 142, 47) << QPointF(283.5, 283);
        QTest::newRow("widths") << Orden::SameWidth << QRectF(118, 47, 94, 47) << QPointF(47, 283);
        QTest::newRow("heights") << Orden::SameHeight << QRectF(118, 47, 142, 71) << QPointF(47, 283);
    }
    void alinear()
    {
        QFETCH(Orden, orden);
        Disenador ventana;
        ventana.AbreCon(szTres);
        Raton raton(ventana.Detalle());
        // The order of the clicks matters: b must be first to be the one that the others follow.
        // It must not change itself.
        raton.Clic(enB);
        raton.Clic(enA, Qt::ControlModifier);
        raton.Clic(enC, Qt::ControlModifier);
        ventana.Manda(orden);
        QTEST(Caja(ventana.Elemento("a")), "a");
        QTEST(Caja(ventana.Elemento("c")).topLeft(), "linea");
        QCOMPARE(Caja(ventana.Elemento("b")), QRectF(331, 142, 94, 71));
        QVERIFY(ventana.action(Orden::Save)->isEnabled());
    }

    // Moving several items to the front or back must not mix them: a stays below b both times.
    void delanteYDetrasConservanElOrdenDeLosElegidos()
    {
        Disenador ventana;
        ventana.AbreCon(szTres);
        ventana.Elemento("a")->setSelected(true);
        ventana.Elemento("b")->setSelected(true);
        ventana.Manda(Orden::Front);
        QCOMPARE(Ids(ventana.Detalle()->itemsBottomToTop()), "cab");
        ventana.Manda(Orden::Back);
        QCOMPARE(Ids(ventana.Detalle()->itemsBottomToTop()), "abc");
        QVERIFY(ventana.activeDocument()->isModified());
    }

    // An item that is dragged out of its band comes back into it. Outside it would be
    // printed, but nobody would see it in the designer.
    void loQueSaleDeSuBandaVuelve()
    {
        Disenador ventana;
        ventana.AbreCon(szTres);
        const QStringList principio = Estado(ventana);
        // Drags a out below, to the left, to the right and above.
        for (QPointF const &hasta : {QPointF(180, 900), QPointF(-400, 70), QPointF(1500, 70), QPointF(180, -300)}) {
            Raton(ventana.Detalle()).Arrastra(enA, hasta);
            const QRectF caja = Caja(ventana.Elemento("a"));
            // The band is 803 x 378 px, and 378 px are 80 mm. The item must be inside but also
            // have moved, as a drag that was simply ignored would leave it inside as well.
            QVERIFY(QRectF(0, 0, 803, 378).contains(caja) && caja.topLeft() != QPointF(118, 47));
            ventana.Manda(Orden::Undo);
            QCOMPARE(Estado(ventana), principio);
        }
    }

    // Deletes one item, neighbours and items with others between them. Undo must put each back at
    // its old level: for "ac", a goes below b and c between b and d.
    void loBorradoVuelveASuCapa()
    {
        Disenador ventana;
        ventana.AbreCon("<label id='a' width='30' height='10'/><label id='b' width='30' height='10'/><label id='c' width='30' height='10'/>"
                        "<label id='d' width='30' height='10'/>");
        for (char const *pszElegidos : {"a", "b", "ac", "bcd"}) {
            ventana.Detalle()->clearSelection();
            for (char const *p = pszElegidos; *p; p++)
                ventana.Elemento(QString(*p))->setSelected(true);
            // Without an item it removes the selected ones, which is why the selection is built
            // anew for each case. Undo may leave the restored items selected.
            ventana.Detalle()->removeItemCommand(nullptr, true);
            ventana.Manda(Orden::Undo);
            QCOMPARE(Ids(ventana.Detalle()->itemsBottomToTop()), "abcd");
        }
    }

    // The page settings determine the height of a label. A dragged height would be lost with the next zoom.
    void laAlturaDeUnaEtiquetaNoSeArrastra()
    {
        Disenador ventana;
        VERDDocument *pDocumento = ventana.Abre("<VERadizo version='2.20.1' type='label'><options><labelWidth>50</labelWidth><labelHeight>30</labelHeight></options>"
                                                "<details><detail id='D' height='30'/></details></VERadizo>");
        QVERIFY(pDocumento->hasLabelSize(ventana.Detalle()));
        auto *pBarra = pDocumento->designSection(ventana.Detalle())->findChild<VERDResizerBar *>();
        QTest::mousePress(pBarra, Qt::LeftButton, {}, {5, 3});
        QTest::mouseMove(pBarra, {5, 40});
        QTest::mouseRelease(pBarra, Qt::LeftButton, {}, {5, 40});
        Raton(ventana.Detalle()).Clic({5, 5});
        Teclea(ventana, VERDPropertyEditor::SectionHeight, "70");
        QCOMPARE(ventana.Detalle()->height, 30.0);
        QCOMPARE(Celda(ventana, VERDPropertyEditor::SectionHeight).data().toDouble(), 30.0);
    }

    // What was copied must not depend on the report it came from: that report is deleted before
    // pasting. The frame from (600, 350) to (20, 20) selects all three items.
    void copiarAOtroInforme()
    {
        Disenador ventana;
        VERDDocument *pOrigen = ventana.AbreCon(szTres);
        Raton(ventana.Detalle()).Arrastra({600, 350}, {20, 20});
        ventana.Manda(Orden::Copy);
        ventana.Manda(Orden::New);
        ventana.deleteDocument(pOrigen);
        Raton(ventana.Detalle()).Clic({5, 5});
        ventana.Manda(Orden::Paste);

        const QList<VERadizoItem *> pegados = ventana.Detalle()->selectedBottomToTop();
        // The ids of the copies have 15 characters in total instead of the 3 of "abc", so the
        // copies have got new ids.
        QCOMPARE(Ids(pegados).size(), 3 * 5);
        // The new detail is only 10 mm high. The items would be below it, so they are all moved up by the same distance.
        QCOMPARE(Caja(pegados.at(0)), QRectF(126, 0, 142, 47));
        QCOMPARE(Caja(pegados.at(2)), QRectF(53, 235, 189, 0));
        // The line is now at 235 px, which is 49.7 mm, so the band must be about 50 mm high to
        // show it.
        QCOMPARE(qRound(ventana.Detalle()->height), 50);                // the band has grown until the lowest item is visible
        QCOMPARE(pegados.at(0)->reportDef(), ventana.activeDocument()->reportDef());
        ventana.Manda(Orden::Undo);
        QVERIFY(ventana.Detalle()->itemsBottomToTop().isEmpty());
        ventana.Manda(Orden::Redo);
        // Compares pointers: redo must bring back the same items, as later commands on the stack
        // may refer to them.
        QCOMPARE(ventana.Detalle()->itemsBottomToTop(), pegados);
        Raton(ventana.Detalle()).Clic({5, 5});
        pegados.at(0)->setSelected(true);
        ventana.Manda(Orden::Front);
        QCOMPARE(ventana.Detalle()->itemsBottomToTop().last(), pegados.at(0));
    }

    // Each call copies from the report that the previous call opened, so one label wanders through
    // reports in "00", "fr" and "en". The last one shows "Total" again, so the English text was
    // carried along through two reports that only showed "Suma".
    void entreInformesDeOtrosIdiomasNoSePierdenLosTextos()
    {
        Disenador ventana;
        ventana.AbreCon("<label id='l' posX='9' posY='9' width='30' height='9' tr='1'><tr lang='en'>Total</tr><tr lang='es'>Suma</tr></label>",
                        "<options><language>en,es</language></options>");
        ventana.activeDocument()->setCurrentLanguage("es");
        const auto copiaAlSiguiente = [&](QString const &szIdiomas) {
            Raton(ventana.Detalle()).Clic(ventana.Detalle()->itemsBottomToTop().first()->sceneBoundingRect().center());
            ventana.Manda(Orden::Copy);
            ventana.Abre("<VERadizo version='2.20.1'><options><language>" + szIdiomas
                         + "</language></options><details><detail height='80'/></details></VERadizo>", szIdiomas + ".vrz");
            Raton(ventana.Detalle()).Clic({5, 5});
            ventana.Manda(Orden::Paste);
            return ventana.Detalle()->itemsBottomToTop().first()->text();
        };
        QCOMPARE(copiaAlSiguiente("00"), QString("Suma"));
        QCOMPARE(copiaAlSiguiente("fr"), QString("Suma"));
        QCOMPARE(copiaAlSiguiente("en"), QString("Total"));

        ventana.AbreCon("<label posX='9' posY='9' width='30' height='9'>Hola</label>", "<options><language>00,es</language></options>");
        ventana.activeDocument()->setCurrentLanguage("es");
        Raton(ventana.Detalle()).Clic(ventana.Detalle()->itemsBottomToTop().first()->sceneBoundingRect().center());
        ventana.Manda(Orden::Copy);
        ventana.Manda(Orden::Paste);
        // A label with only the default text must be pasted in the same form, even while another
        // language is shown. Both are saved as plain text without translations.
        QCOMPARE(ventana.activeDocument()->saveToString().count(">Hola</label>"), 2);
    }

    // One selection may cover several sections. Commands and arrow keys then act on all of it,
    // wherever the key was pressed, and a click without Ctrl also clears the selection in the
    // other sections.
    void laSeleccionAbarcaSeccionesConControl()
    {
        Disenador ventana;
        VERDDocument *pDocumento
            = ventana.AbreCon(szTres, "<pageheader height='20'><label id='h' posX='0' posY='0' width='30' height='10'>H</label></pageheader>");
        Raton cabecera(static_cast<VERDSectionScene *>(pDocumento->reportDef()->pageHeader()));
        Raton detalle(ventana.Detalle());
        detalle.Clic(enA);
        // Only events that come through the window set the application's modifiers.
        const QPoint enH = cabecera.Area()->viewport()->mapTo(&ventana, {50, 20});
        QTest::mouseClick(ventana.windowHandle(), Qt::LeftButton, Qt::ControlModifier, enH);
        QCOMPARE(Ids(pDocumento->selectedItems()), "ha");
        ventana.Manda(Orden::AlignLeft);
        QTest::keyClick(cabecera.Area(), Qt::Key_Right);
        // AlignLeft has moved h from 0 to 118, the place of a, which was selected first. The arrow
        // key adds 6 and the grid turns 124 into 126, in both sections.
        QCOMPARE(ventana.Elemento("h")->x(), 126.0);
        QCOMPARE(ventana.Elemento("a")->x(), 126.0);
        ventana.Manda(Orden::Undo);
        // One undo takes back the arrow key in both sections at once. They are still aligned with
        // each other, as AlignLeft is a command of its own.
        QVERIFY(ventana.Elemento("a")->x() < 126 && ventana.Elemento("h")->x() == ventana.Elemento("a")->x());
        QTest::mouseClick(ventana.windowHandle(), Qt::LeftButton, {}, detalle.Area()->viewport()->mapTo(&ventana, enB.toPoint()));
        QCOMPARE(Ids(pDocumento->selectedItems()), "b");
    }

    // The menu belongs to what is under the mouse, not to what was selected before: a is selected,
    // but "Delete item" on b removes b. On an empty place the menu offers Paste and the insert
    // entries instead.
    void elMenuActuaSobreElElementoSenalado()
    {
        SinDialogos sinDialogos(true);
        Disenador ventana;
        ventana.AbreCon(szTres);
        Raton raton(ventana.Detalle());
        raton.Clic(enA);
        QCOMPARE(EligeDelMenu(raton, enB, "Delete item"),
                 "Item properties... Copy Cut Delete item Lock item | Bring to front Move to back | Section properties... "
                 "Detail and groups...");
        QCOMPARE(Ids(ventana.Detalle()->itemsBottomToTop()), "ac");
        EligeDelMenu(raton, enA, "Lock item");
        QVERIFY(EligeDelMenu(raton, enA, {}).contains("Unlock item"));
        QCOMPARE(EligeDelMenu(raton, {601, 299}, "Insert Field"),
                 "Section properties... Detail and groups... | Paste | Insert Field Insert Label Insert Text Insert Barcode");
        QCOMPARE(ventana.activeDocument()->firstSelectedItem()->pos(), QPointF(600, 300));
    }

    // Dropping nodes of the data source tree creates a field for each column or variable. The
    // source itself is selected too but must not give a field.
    void soltarColumnasDelArbol()
    {
        Disenador ventana;
        PrefiereAltura(ventana, 18);
        // Hides the tree of data sources, which must be up to date when it is shown again.
        ventana.Manda(Orden::DataSourceManager);
        VERDDocument *pDocumento = ventana.Abre(
            "<VERadizo version='2.20.1'><options><language>en,es</language></options>"
            "<datasources><datasource id='t' type='txt' columnDelimiter='semicolon'>a;b</datasource></datasources>"
            "<details><detail height='50' datasource='t'/></details></VERadizo>");
        ventana.Manda(Orden::DataSourceManager);
        VERDDataSourceTree *pArbol = ventana.dataSourceTree();
        QTRY_COMPARE(pArbol->topLevelItem(0)->childCount(), 1);
        QTreeWidgetItem *pFuente = pArbol->topLevelItem(0)->child(0);
        for (QTreeWidgetItem *pNodo : {pFuente, pFuente->child(0), pArbol->findItems("pageno", Qt::MatchRecursive).value(0)}) {
            QVERIFY(pNodo);
            pNodo->setSelected(true);
        }
        // Sends the drop event directly to the scene, with the tree as its source, and returns
        // type, text and place of the fields that are selected afterwards. (61, 29) becomes (60,
        // 30) on the grid.
        const auto suelta = [&](Qt::KeyboardModifiers teclas, int nY = 29) {
            QGraphicsSceneDragDropEvent evento(QEvent::GraphicsSceneDrop);
            evento.setSource(pArbol);
            evento.setScenePos({61, double(nY)});
            evento.setModifiers(teclas);
            QApplication::sendEvent(ventana.Detalle(), &evento);
            QStringList campos;
            for (VERadizoItem *p : pDocumento->selectedItems())
                campos << QString("%1 %2 %3,%4").arg(p->itemData()->sourceType).arg(p->text()).arg(p->x()).arg(p->y());
            return campos.join(" | ");
        };
        pDocumento->setCurrentLanguage("es");
        // The fields are placed below each other at the preferred height: 30 + 18 = 48. With Alt
        // they are placed side by side at the width of a field: 60 + 120 = 180.
        QCOMPARE(suelta({}), "1 col0 60,30 | 9 pageno 60,48");
        pDocumento->setCurrentLanguage("en");
        QCOMPARE(pDocumento->selectedItems().first()->text(), "col0");
        QCOMPARE(suelta(Qt::AltModifier), "1 col0 60,30 | 9 pageno 180,30");
        // Both items are moved up: otherwise the second one would be below the band.
        QCOMPARE(suelta({}, 220), "1 col0 60,198 | 9 pageno 60,216");
        // Each drop is one command, although it created two fields.
        QCOMPARE(pDocumento->undoStack()->count(), 3);
        pArbol->clearSelection();
        pFuente->child(0)->setSelected(true);
        pDocumento->setSectionHeight(ventana.Detalle(), 0);
        suelta({}, 0);
        QVERIFY(ventana.Detalle()->height > 0);
        ventana.Manda(Orden::Undo);
        // The band grew because of the drop, so its growth belongs to the same command: one undo
        // removes the field and makes the height 0 again. Setting the height to 0 wasn't a
        // command, so the index is back at 3.
        QVERIFY(ventana.Detalle()->height == 0 && pDocumento->undoStack()->index() == 3);
        suelta({});
        // Returns a reference, so the same lambda can set the alignment and read it. After the
        // next drop it refers to the newly selected field.
        const auto alineacion = [&]() -> Qt::Alignment & { return static_cast<VERadizoLabelItem *>(pDocumento->selectedItems().first())->labelData()->alignment; };
        alineacion() = Qt::AlignRight | Qt::AlignTop;
        pDocumento->updateManagers();
        suelta({});
        QVERIFY(alineacion() & Qt::AlignLeft);          // a name that is dropped after an amount isn't aligned like the amount
        ventana.Manda(Orden::New);
        // A new report has no sources, and the tree must not keep showing those of the other one.
        QCOMPARE(pArbol->topLevelItem(0)->childCount(), 0);
    }

    // Typed values are taken as they are. 25 mm give 118 px, although the grid is on and would
    // make it 120.
    void elEditorDeGeometriaNoAjustaALaRejilla()
    {
        using E = VERDPropertyEditor;
        Disenador ventana;
        VERDDocument *pDocumento = ventana.AbreCon(szTres + "<label id='n' posX='-3' posY='0' width='30' height='5'/>");
        Raton raton(ventana.Detalle());
        raton.Clic({50, 10});
        // Confirms the editor without typing. The label starts at -3 mm, outside the band, and
        // must stay there: the editor may not correct a value that the user didn't change.
        Teclea(ventana, E::X, "");
        QVERIFY(!pDocumento->isModified());

        raton.Clic(enB);
        QCOMPARE(Celda(ventana, E::SectionType).data().toString() + Celda(ventana, E::ObjectName).data().toString(), "Detail [D]rectangle");
        Teclea(ventana, E::X, "25");
        Teclea(ventana, E::Width, "12.34");
        // 9 mm would be to the left of the item's own X of 25 mm. The checks below expect that
        // neither the box nor the undo stack is changed by it.
        Teclea(ventana, E::X2, "9");
        Teclea(ventana, E::ZValue, "7");
        Teclea(ventana, E::SectionHeight, "10");
        QVERIFY(pDocumento->saveToString().contains(R"(zValue="7" posX="25.000" posY="30.000" width="12.340")"));
        QCOMPARE(Caja(ventana.Elemento("b")), QRectF(118, 142, 58, 71));
        QCOMPARE(pDocumento->designSection(ventana.Detalle())->height(), 75);
        // X, Width and ZValue. X2 had no effect, and the height of the band isn't an undo command.
        // The two undos below confirm the order: first the level goes back, then the width.
        QCOMPARE(pDocumento->undoStack()->count(), 3);
        ventana.Manda(Orden::Undo);
        QVERIFY(ventana.Elemento("b")->zValue() < 7);
        ventana.Manda(Orden::Undo);
        QTRY_COMPARE(Celda(ventana, E::Width).data().toString(), "20.0000");

        // Saving also saves a value that is still being typed.
        QVERIFY(ventana.save());
        auto *pTabla = ventana.propertyEditor()->findChild<QTableView *>();
        pTabla->setFocus();
        pTabla->edit(Celda(ventana, E::Height));
        auto *pEditor = qobject_cast<QAbstractSpinBox *>(pTabla->indexWidget(Celda(ventana, E::Height)));
        QVERIFY(pEditor && !pDocumento->isModified());
        pEditor->selectAll();
        QTest::keyClicks(pEditor, "33");
        // Ctrl+S is pressed in the cell's editor while "33" isn't confirmed yet. The file is read
        // from the disk, so the value must have got into the report before it was written.
        QTest::keyClick(pEditor, Qt::Key_S, Qt::ControlModifier);
        QFile fichero(pDocumento->fileName());
        QVERIFY(fichero.open(QIODevice::ReadOnly) && fichero.readAll().contains("height=\"33.000\""));
        QVERIFY(!pDocumento->isModified());

        // A text that can't be read is discarded when another item is selected.
        pTabla->edit(Celda(ventana, E::X2));
        pEditor = qobject_cast<QAbstractSpinBox *>(pTabla->indexWidget(Celda(ventana, E::X2)));
        QTest::keyClicks(pEditor, "1x");
        // finishTyping() returns false as long as a text is open that can't be used. After another
        // item is selected it must return true, or the bad text would keep blocking.
        QVERIFY(!ventana.propertyEditor()->finishTyping());
        raton.Clic({50, 10});
        QVERIFY(ventana.propertyEditor()->finishTyping());
    }

    // The editor keeps a pointer to the selected item, so it must change with the active report
    // and let go of both when the last report is closed, even while it is hidden.
    void elEditorSigueAlInformeActivo()
    {
        Disenador ventana;
        ventana.AbreCon(szTres);
        Raton(ventana.Detalle()).Clic(enA);
        ventana.Manda(Orden::New);
        QVERIFY(!ventana.propertyEditor()->item());
        ventana.Manda(Orden::Close);
        // Runs the deletions that were put off with deleteLater() now, as the test function
        // doesn't return to the event loop. Only then would a pointer to the closed report be
        // noticed.
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
        QCOMPARE(ventana.propertyEditor()->item(), ventana.Elemento("a"));
        ventana.propertyEditor()->hide();
        ventana.Manda(Orden::Close);
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
        QVERIFY(!ventana.propertyEditor()->item() && !ventana.propertyEditor()->document());
    }

    // For the sanitizers: the title of the selected band uses a group that is deleted before the window.
    void laVentanaSeVaConUnaBandaDeGrupoElegida()
    {
        Disenador ventana;
        VERDDocument *pDocumento = ventana.Abre(szDeGrupo);
        Raton(static_cast<VERDSectionScene *>(ventana.Detalle()->groups.first()->header())).Clic(enA);
        QCOMPARE(pDocumento->currentDesignSection()->title()->text(), QString("Group header [Detail1.g]"));
    }

    // Removes a band that is the current one, has the selected item and is used by commands on the
    // undo stack. Afterwards scene, section, selection, editor and undo must all have forgotten
    // it.
    void quitarUnaBandaNoDejaNadaQueLaSenale()
    {
        Disenador ventana;
        VERDDocument *pDocumento = ventana.Abre(szDeGrupo);
        Raton raton(static_cast<VERDSectionScene *>(ventana.Detalle()->groups.first()->header()));
        raton.Clic(enB);
        // Fills the clipboard with b and the stack with a command, and the drag below adds another
        // one. All of this refers to the band that is about to go.
        ventana.Manda(Orden::Cut);
        raton.Arrastra(enA, enB);
        Avisos avisos(QMessageBox::Yes);
        // Prepared before the menu entry opens the dialog. Removing the group may ask for
        // confirmation, which Avisos answers with Yes.
        AlAbrirDialogo([](QWidget *pDialogo) {
            pDialogo->findChild<QAbstractButton *>("btnRemove")->click();
            static_cast<QDialog *>(pDialogo)->accept();
        });
        EligeDelMenu(raton, {600, 300}, "Group settings...");
        QTRY_COMPARE(pDocumento->designSections().size(), 1);
        ventana.activateWindow();
        // Keyboard shortcuts only work in the active window, so without this the keys below could
        // have no effect at all.
        QVERIFY(QTest::qWaitForWindowActive(&ventana));

        QVERIFY(!ventana.action(Orden::Undo)->isEnabled() && !pDocumento->currentScene() && !pDocumento->currentDesignSection());
        QVERIFY(!pDocumento->firstSelectedItem() && !ventana.propertyEditor()->item());
        QTest::keyClick(&ventana, Qt::Key_Z, Qt::ControlModifier);
        QTest::keyClick(&ventana, Qt::Key_V, Qt::ControlModifier);
        Raton(ventana.Detalle()).Clic({5, 5});
        QTest::keyClick(&ventana, Qt::Key_V, Qt::ControlModifier);
        // Exactly one item: the first Ctrl+V had no section to paste into, the second one pastes b
        // after the click into the detail. The clipboard thus survives the removal of the band.
        QCOMPARE(ventana.Detalle()->itemsBottomToTop().size(), 1);
    }

    // Texts are as wide on the sections as on paper: a label that grows with its font, and a rich text.
    void losTextosMidenComoEnPapel()
    {
        const QString szFrase = "Gracias por su visita";
        // Measures the sentence at 600 dpi, as a printer would, and converts the width to
        // millimetres. Widths at different resolutions can only be compared in this unit.
        const auto enPapel = [&](QFont const &fuente) {
            const VERadizoScale impresora(600);
            QImage papel = impresora.measuringDevice();
            return impresora.pixelToMM(QFontMetricsF(fuente, &papel).horizontalAdvance(szFrase));
        };
        Disenador ventana;
        ventana.AbreCon("<label id='a' posX='25' posY='10' width='30' height='10' fontSize='17'>" + szFrase + "</label>"
                        "<text id='b' posX='70' posY='30' width='95' height='20' useFont='true' fontSize='9'>" + szFrase + "</text>");
        Raton raton(ventana.Detalle());
        auto *pTamano = ventana.findChild<QComboBox *>("comboSize");
        // Replaces the whole text of the box, as otherwise "24" could be added to the old size.
        // Return makes the new size take effect.
        const auto ponTamano = [&](char const *pszPuntos) {
            pTamano->lineEdit()->selectAll();
            QTest::keyClicks(pTamano, pszPuntos);
            QTest::keyClick(pTamano, Qt::Key_Return);
        };

        raton.Clic(enA);
        QCOMPARE(pTamano->currentText(), "17");
        QCoreApplication::processEvents();
        ponTamano("24");
        const double dEtiqueta = enPapel(static_cast<VERadizoLabelItem *>(ventana.Elemento("a"))->labelData()->font);
        // Compares the ratio, so the same tolerance of 3% applies to any length: for 100 mm on
        // paper, 97 to 103 mm pass. The editor is updated with a delay, so this waits for it.
        QTRY_VERIFY(qAbs(Celda(ventana, 7).data().toDouble() / dEtiqueta - 1) < 0.03);

        raton.Clic(enB);
        ponTamano("20");
        // Drawing the view makes the rich text calculate its lines. Without it lineAt(0) might
        // have no line, or one for the old font.
        raton.Area()->grab();
        VERadizoTextData const *pTexto = static_cast<VERadizoTextItem *>(ventana.Elemento("b"))->textData();
        QCOMPARE(pTexto->font.pointSize(), 20);
        // Only the first line is measured, so the sentence must fit into one line at 20 points.
        // The item needs its 95 mm for that.
        const double dLinea = VERadizoScale().pixelToMM(pTexto->document->begin().layout()->lineAt(0).naturalTextWidth());
        QVERIFY2(qAbs(dLinea / enPapel(pTexto->font) - 1) < 0.03, qPrintable(QString::number(dLinea / enPapel(pTexto->font))));
    }
};

// Creates a QApplication, which the widgets need, and runs all private slots, those with a _data
// function once per row. As the class is declared in a .cpp file, its .moc file must be included
// here.
QTEST_MAIN(tst_DisenadorSuperficie)
#include "tst_disenadorsuperficie.moc"
