/*
 * Sends keys and mouse events to the item views and to the combo boxes with a tree or a list, and
 * checks which index becomes current, expanded or chosen and which signals are emitted. Most tests
 * use a model that loads its nodes on demand, so rowCount() has to run for a node before index()
 * finds its children. The tests of typed searches also depend on time: letters that follow each
 * other quickly form one text, so a test waits longer than Qt's keyboard input interval before it
 * begins another.
 */
#include "arboldeprueba.h"
#include "shell/itemviews/activacion.h"
#include "shell/itemviews/vccomboletras.h"
#include "shell/itemviews/vccombotree.h"
#include "shell/itemviews/vcdragcombobox.h"
#include "shell/itemviews/vcdraglistview.h"
#include "shell/itemviews/vcdragtableview.h"
#include "shell/itemviews/vcdragtreeview.h"
#include "shell/itemviews/vctreewidget.h"
#include <QAbstractItemView>
#include <QApplication>
#include <QSignalSpy>
#include <QStandardItemModel>
#include <QThread>
#include <QToolTip>
#include <QtTest/QTest>
#include <memory>

class tst_Vistas : public QObject
{
    Q_OBJECT
private slots:
    void teclasActivan_data();
    void teclasActivan();
    void tabEntreEditables();
    void tabEnTreeWidget();
    void expandeConHijos();
    void arrastre_data();
    void arrastre();
    void comboEligeSoloHojas();
    void comboConDosColumnas();
    void comboBuscaLoTecleado();
    void comboConNodoBorrado();
    void comboAbiertoBuscaLoTecleado();
};

// QtTest calls this before teclasActivan(), which then runs once for each row.
void tst_Vistas::teclasActivan_data()
{
    QTest::addColumn<int>("tecla");
    QTest::newRow("Enter") << int(Qt::Key_Enter);
    QTest::newRow("Return") << int(Qt::Key_Return);
    QTest::newRow("Space") << int(Qt::Key_Space);
}

void tst_Vistas::teclasActivan()
{
    QFETCH(int, tecla);
    // Declared before the views, so that it is destroyed after them.
    ArbolDePrueba modelo;
    QCOMPARE(modelo.rowCount(), 3);
    VCTreeView arbol;
    VCTableView tabla;
    VCListView lista;
    for (QAbstractItemView *pView : {static_cast<QAbstractItemView *>(&arbol), static_cast<QAbstractItemView *>(&tabla),
                                     static_cast<QAbstractItemView *>(&lista)}) {
        pView->setModel(&modelo);
        QSignalSpy activado(pView, &QAbstractItemView::activated);
        QTest::keyClick(pView, Qt::Key(tecla));
        QCOMPARE(activado.count(), 0);                                  // no current item
        pView->setCurrentIndex(modelo.index(1, 0));
        // setCurrentIndex() also selects the item. Without the selection, the key has to act on
        // the current item alone, and the last check makes sure that Space doesn't select it
        // again.
        pView->clearSelection();
        QTest::keyClick(pView, Qt::Key(tecla));
        QCOMPARE(activado.count(), 1);
        QCOMPARE(activado.at(0).at(0).toModelIndex(), modelo.index(1, 0));
        QVERIFY(!pView->selectionModel()->hasSelection());
    }
}

// Gives access to moveCursor().
template <class Vista> class VistaAbierta : public Vista
{
public:
    VistaAbierta() : Vista(nullptr) {}
    // Qt's views call the protected moveCursor() with MoveNext for Tab and MovePrevious for
    // Shift+Tab. Calling it directly gives the target without a visible window.
    QModelIndex Siguiente() { return Vista::moveCursor(QAbstractItemView::MoveNext, Qt::NoModifier); }
    QModelIndex Anterior() { return Vista::moveCursor(QAbstractItemView::MovePrevious, Qt::NoModifier); }
};

void tst_Vistas::tabEntreEditables()
{
    ArbolDePrueba modelo;                                               // column 1 is editable
    VistaAbierta<VCTreeView> vista;
    vista.setModel(&modelo);
    QCOMPARE(modelo.rowCount(), 3);
    QCOMPARE(modelo.rowCount(modelo.index(0, 0)), 3);
    vista.expand(modelo.index(0, 0));
    // The start needn't be editable itself: from column 0 the next stop is column 1 of the same
    // row.
    vista.setCurrentIndex(modelo.index(0, 0));
    QCOMPARE(vista.Siguiente(), modelo.index(0, 1));
    vista.setCurrentIndex(modelo.index(0, 1));
    QCOMPARE(vista.Siguiente(), modelo.index(0, 1, modelo.index(0, 0)));    // into the expanded node
    vista.setCurrentIndex(modelo.index(1, 1));
    // Going back from (1, 1) skips (1, 0), which isn't editable, and reaches the last child of the
    // expanded node above.
    QCOMPARE(vista.Anterior(), modelo.index(2, 1, modelo.index(0, 0)));
}

void tst_Vistas::tabEnTreeWidget()
{
    VistaAbierta<VCTreeWidget> vista;
    vista.setColumnCount(2);
    for (int n = 0; n < 2; n++) {
        QTreeWidgetItem *pItem = new QTreeWidgetItem(&vista, QStringList() << "a" << "b");
        // The flags of a QTreeWidgetItem hold for its whole row. Both columns are thus editable,
        // and Tab goes from the last column to the first one of the next row.
        pItem->setFlags(pItem->flags() | Qt::ItemIsEditable);
    }
    vista.setCurrentItem(vista.topLevelItem(0), 1);
    QCOMPARE(vista.Siguiente(), vista.model()->index(1, 0));
    vista.setCurrentItem(vista.topLevelItem(1), 0);
    QCOMPARE(vista.Anterior(), vista.model()->index(0, 1));
}

void tst_Vistas::expandeConHijos()
{
    ArbolDePrueba modelo;
    VCTreeView vista(nullptr);
    vista.setModel(&modelo);
    QCOMPARE(modelo.rowCount(), 3);
    QCOMPARE(modelo.rowCount(modelo.index(0, 0)), 3);
    vista.expandWhithChilds(modelo.index(0, 0));
    QVERIFY(vista.isExpanded(modelo.index(0, 0)));
    QVERIFY(vista.isExpanded(modelo.index(1, 0, modelo.index(0, 0))));
    QVERIFY(!vista.isExpanded(modelo.index(1, 0)));
    // indexBelow() follows the rows as the view lays them out, so this also proves that the
    // children are displayed, not just marked as expanded.
    QVERIFY(vista.indexBelow(modelo.index(0, 0)) == modelo.index(0, 0, modelo.index(0, 0)));
    vista.collapseWhithChilds(modelo.index(0, 0));
    QVERIFY(!vista.isExpanded(modelo.index(0, 0)));
    QVERIFY(vista.indexBelow(modelo.index(0, 0)) == modelo.index(1, 0));
}

void tst_Vistas::arrastre_data()
{
    QTest::addColumn<int>("boton");
    // The number of pixels by which the movement stays below the drag distance.
    QTest::addColumn<int>("falta");
    QTest::addColumn<int>("avisos");
    QTest::newRow("far enough") << int(Qt::LeftButton) << 0 << 1;
    QTest::newRow("one pixel less") << int(Qt::LeftButton) << 1 << 0;
    QTest::newRow("right button") << int(Qt::RightButton) << 0 << 0;
}

template <class Vista> static int CuentaArrastres(Qt::MouseButton boton, int nFalta)
{
    Vista vista(nullptr);
    vista.resize(200, 100);
    QWidget *pReceptor = &vista;
    // Item views get their mouse events through the viewport. The combo box is no item view, so
    // the cast gives null and the widget itself receives them.
    if (QAbstractItemView *pView = qobject_cast<QAbstractItemView *>(&vista))
        pReceptor = pView->viewport();
    QSignalSpy avisos(&vista, &Vista::iniciarDrag);
    const QPoint inicio(20, 20);
    // The two offsets add up to the drag distance minus nFalta. With a distance of 10, the mouse
    // moves by (8, 2), which is just enough, or by (7, 2), which is not. Neither offset reaches
    // the distance alone, so both directions have to count.
    const QPoint fin = inicio + QPoint(QApplication::startDragDistance() - nFalta - 2, 2);
    QMouseEvent pulsa(QEvent::MouseButtonPress, inicio, boton, boton, Qt::NoModifier);
    QMouseEvent mueve(QEvent::MouseMove, fin, Qt::NoButton, boton, Qt::NoModifier);
    // sendEvent() returns after the widget has handled the event, so the signals can be counted
    // without an event loop.
    QApplication::sendEvent(pReceptor, &pulsa);
    QApplication::sendEvent(pReceptor, &mueve);
    return avisos.count();
}

void tst_Vistas::arrastre()
{
    QFETCH(int, boton);
    QFETCH(int, falta);
    QFETCH(int, avisos);
    QCOMPARE(CuentaArrastres<VCDragListView>(Qt::MouseButton(boton), falta), avisos);
    QCOMPARE(CuentaArrastres<VCDragTableView>(Qt::MouseButton(boton), falta), avisos);
    QCOMPARE(CuentaArrastres<VCDragTreeView>(Qt::MouseButton(boton), falta), avisos);
    QCOMPARE(CuentaArrastres<VCDragComboBox>(Qt::MouseButton(boton), falta), avisos);
}

void tst_Vistas::comboEligeSoloHojas()
{
    ArbolDePrueba modelo;
    VCComboTree combo(nullptr);
    combo.resize(200, 30);
    combo.setModel(&modelo);
    QCOMPARE(QModelIndex(combo.chosenIndex), modelo.index(0, 0));
    combo.expandRootsOnPopup = true;
    combo.show();
    QSignalSpy elegido(&combo, &VCComboTree::modelIndexSelected);
    const auto pulsa = [&](QModelIndex const &index) {
        // An item outside the visible part would have a rectangle that the click can't reach.
        combo.treeView->scrollTo(index);
        QTest::mouseClick(combo.treeView->viewport(), Qt::LeftButton, {}, combo.treeView->visualRect(index).center());
    };

    combo.showPopup();
    const QModelIndex grupo = modelo.index(1, 0);
    QVERIFY(combo.treeView->isExpanded(grupo));
    // While parentsSelectable isn't set, clicks on a group only open it: the list stays visible
    // and nothing is chosen.
    combo.treeView->collapse(grupo);
    pulsa(grupo);
    QTest::mouseDClick(combo.treeView->viewport(), Qt::LeftButton, {}, combo.treeView->visualRect(grupo).center());
    QVERIFY(combo.treeView->isExpanded(grupo));
    QVERIFY(combo.treeView->isVisible());
    QCOMPARE(elegido.count(), 0);
    const QModelIndex hoja = modelo.index(1, 0, grupo);
    pulsa(hoja);
    QVERIFY(!combo.treeView->isVisible());
    QCOMPARE(elegido.count(), 1);
    QCOMPARE(QModelIndex(combo.chosenIndex), hoja);

    // Hides the chosen node, to check that the list still opens with it as the current one.
    combo.treeView->collapse(grupo);
    combo.parentsSelectable = true;
    combo.showPopup();
    QCOMPARE(combo.treeView->currentIndex(), hoja);
    pulsa(modelo.index(2, 0));
    QCOMPARE(QModelIndex(combo.chosenIndex), modelo.index(2, 0));

    combo.showPopup();
    QTest::keyClick(combo.treeView, Qt::Key_Escape);
    QVERIFY(!combo.treeView->isVisible());
    // One signal for the leaf and one for the top-level node. Escape closes the list without
    // another.
    QCOMPARE(elegido.count(), 2);
}

// A click on the second column counts for the whole row, so a group isn't taken for a node without children.
void tst_Vistas::comboConDosColumnas()
{
    QStandardItemModel modelo;
    auto *pGrupo = new QStandardItem("grupo");
    modelo.appendRow({pGrupo, new QStandardItem("nombre")});
    pGrupo->appendRow({new QStandardItem("hoja"), new QStandardItem("nombre")});
    VCComboTree combo(nullptr);
    combo.setModel(&modelo);
    QSignalSpy elegido(&combo, &VCComboTree::modelIndexSelected);
    // In this model, children belong to the item in column 0. The index in column 1 reports none,
    // so it has to be replaced by its neighbour before the combo box looks for children.
    combo.onSeleccionado(modelo.index(0, 1));
    QCOMPARE(elegido.count(), 0);
    combo.onSeleccionado(modelo.index(0, 1, pGrupo->index()));
    QCOMPARE(elegido.count(), 1);
    QCOMPARE(QModelIndex(combo.chosenIndex), modelo.index(0, 0, pGrupo->index()));
}

// Typing on the closed combo box opens it at the node with this name, below whatever heading. Return selects the node.
void tst_Vistas::comboBuscaLoTecleado()
{
    ArbolDePrueba modelo;
    VCComboTree combo(nullptr);
    combo.setModel(&modelo);
    combo.show();
    QTest::keyClick(&combo, '2');
    QVERIFY(combo.treeView->isVisible());
    // The first digit went to the combo box and this one goes to the list, but both must form the
    // text "23".
    QTest::keyClick(combo.treeView, '3');
    QTest::keyClick(combo.treeView, Qt::Key_Return);
    QVERIFY(!combo.treeView->isVisible());
    QCOMPARE(QModelIndex(combo.chosenIndex), modelo.index(2, 0, modelo.index(1, 0)));

    QStandardItemModel parecidos;                               // the heading begins like the node below it
    auto *pGrupo = new QStandardItem("Procesos");
    parecidos.appendRow(pGrupo);
    pGrupo->appendRow(new QStandardItem("PROCESO"));
    combo.setModel(&parecidos);
    // Long enough for the digits typed before to be forgotten, so that they don't become part of
    // the next text.
    QTest::qWait(QApplication::keyboardInputInterval() + 10);
    QTest::keyClick(&combo, '#');                               // in formulas, fields begin with it
    QTest::keyClick(combo.treeView, 'x');
    QTest::sendKeyEvent(QTest::Click, combo.treeView, Qt::Key_Backspace, QString(), Qt::NoModifier);        // without a text
    // The "x" is gone and the "#" doesn't count, so "pro" is searched for regardless of case. It
    // fits the heading too, but the node below must win.
    QTest::keyClicks(combo.treeView, "pro\r");
    QCOMPARE(QModelIndex(combo.chosenIndex), parecidos.index(0, 0, pGrupo->index()));
}

void tst_Vistas::comboConNodoBorrado()
{
    ArbolDePrueba modelo;
    VCComboTree combo(nullptr);
    combo.setModel(&modelo);
    // Loads the children, as the index chosen next would be invalid otherwise.
    QCOMPARE(modelo.rowCount(modelo.index(0, 0)), 3);
    combo.onSeleccionado(modelo.index(1, 0, modelo.index(0, 0)));
    const QImage conTexto = combo.grab().toImage();
    modelo.Borra(combo.chosenIndex);
    QVERIFY(!combo.chosenIndex.isValid());
    // The combo box must also stop painting the text of the deleted node.
    QVERIFY(combo.grab().toImage() != conTexto);
}

void tst_Vistas::comboAbiertoBuscaLoTecleado()
{
    VCComboLetras combo;
    // The order matters: "Última" comes after two longer entries with the same beginning, and
    // "Peña" after "Pena" and "Peña Ruiz". Taking the first entry that fits would give wrong
    // results.
    combo.addItems({"Única", "Última a la vista", "Última de todas", "Última", "Pena", "Peña Ruiz", "Peña"});
    combo.setCurrentIndex(-1);
    combo.show();
    const auto teclea = [&combo](char const *pszTeclas) {
        combo.showPopup();
        QTest::qWait(QApplication::keyboardInputInterval() + 10);
        for (QChar c : QString(pszTeclas)) {
            QInputMethodEvent compuesta;
            compuesta.setCommitString(c);
            if (c.unicode() >= 0x80)                            // an accent and a letter, typed one after the other
                QApplication::sendEvent(combo.view(), &compuesta);
            else
                QTest::sendKeyEvent(QTest::Click, combo.view(), c == '\b' ? Qt::Key_Backspace : Qt::Key_unknown, QString(c), Qt::NoModifier);
        }
        QTest::keyClick(combo.view(), Qt::Key_Return);
        // The next call must begin with a closed list, whatever Return has done.
        combo.hidePopup();
        return combo.currentText();
    };
    QCOMPARE(teclea("cli"), QString());                         // no entry begins like that
    QCOMPARE(teclea("ultima de"), "Última de todas");
    // Backspace removes the wrong "x", which leaves "ultima a".
    QCOMPARE(teclea("ultx\bima a"), "Última a la vista");
    QCOMPARE(teclea("ultima"), "Última");
    QCOMPARE(teclea("peña"), "Peña");                           // not "Pena", which is only similar
    QCOMPARE(teclea("pena"), "Pena");

    // Both signals are emitted, as scripts may use either.
    QSignalSpy elegidos(&combo, SIGNAL(activated(QString))), textos(&combo, &QComboBox::textActivated);
    QTest::qWait(QApplication::keyboardInputInterval() + 10);
    // With the list closed, a letter chooses an entry at once, without Return.
    QTest::keyClick(&combo, 'u');
    QVERIFY(combo.currentText() == "Única" && elegidos == textos && textos == QList<QVariantList>({{"Única"}}));

    // If a slot waits for a slow server, the letters typed in the meantime still belong to the same text.
    const auto lenta = connect(&combo, &QComboBox::textActivated, [] { QThread::msleep(ulong(QApplication::keyboardInputInterval()) + 10); });
    QTest::qWait(QApplication::keyboardInputInterval() + 10);
    QTest::keyClicks(&combo, "ultima de");
    QCOMPARE(combo.currentText(), "Última de todas");
    disconnect(lenta);

    // The same holds if the program is busy between two letters.
    combo.setCurrentIndex(0);
    QTest::qWait(QApplication::keyboardInputInterval() + 10);
    // The events claim to be one millisecond apart, although the program pauses before the space
    // for longer than nMsTecleando. The time stamps must decide whether a letter continues the
    // text, not the moment at which it is handled.
    ulong nHora = 1;
    for (const QChar c : QString("ultima de")) {
        // For plain letters and the space, the code of the capital character is also Qt's key
        // code.
        QKeyEvent tecla(QEvent::KeyPress, c.toUpper().unicode(), {}, c);
        tecla.setTimestamp(++nHora);
        if (c == ' ')
            QTest::qWait(nMsTecleando + 10);
        QApplication::sendEvent(&combo, &tecla);
    }
    QCOMPARE(combo.currentText(), "Última de todas");

    // In the closed list, Backspace doesn't select the next entry, as repeating the first letter does.
    combo.setCurrentIndex(0);
    QTest::qWait(QApplication::keyboardInputInterval() + 10);
    QTest::keyClicks(&combo, "ul\b");
    QCOMPARE(combo.currentText(), "Última a la vista");
    // Backspace has left "u", so this makes "un", which fits "Única" when accents are ignored.
    QTest::keyClick(&combo, 'n');
    QCOMPARE(combo.currentText(), "Única");

    // A text that no entry has chooses none, although an entry has its first letters.
    combo.setCurrentIndex(0);
    QTest::qWait(QApplication::keyboardInputInterval() + 10);
    elegidos.clear();
    QTest::keyClicks(&combo, "pent");
    // "p" chooses "Pena", and "pe" and "pen" keep it without another signal. "pent" fits nothing,
    // so the entry from before the search returns, and this is signalled too.
    QCOMPARE(elegidos, QList<QVariantList>({{"Pena"}, {"Única"}}));

    combo.setCurrentIndex(0);
    QTest::qWait(QApplication::keyboardInputInterval() + 10);
    // U+0301 is the combining acute accent. If accents were simply dropped, an empty text would
    // remain, and each entry begins with that.
    QTest::sendKeyEvent(QTest::Click, &combo, Qt::Key_unknown, QString(QChar(0x301)), Qt::NoModifier);
    QCOMPARE(combo.currentIndex(), 0);                          // no entry begins with an accent alone
    // The tip appears with a delay, so an unwanted new one needs time to show up.
    QTest::qWait(500);
    QCOMPARE(QToolTip::text(), QString("No se ha encontrado: pent"));        // no tip of its own

    // The tip also appears if the next key closes the form.
    auto pFormulario = std::make_unique<QWidget>();
    // This combo box has no entries, so any letter fails. It is deleted with its form before the
    // tip appears, so the tip must not depend on it.
    QTest::keyClick(new VCComboLetras(pFormulario.get()), 'z');
    pFormulario.reset();
    QTRY_COMPARE(QToolTip::text(), QString("No se ha encontrado: z"));
}

// Widgets need a QApplication, which this macro creates before it runs the tests.
QTEST_MAIN(tst_Vistas)
#include "tst_vistas.moc"
