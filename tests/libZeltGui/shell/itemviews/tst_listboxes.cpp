/*
 * Qt Test cases that add, edit, move and delete items of several list boxes, by their methods or
 * by keys and clicks, and then compare texts, order, check marks and the current row. The boxes
 * for texts, strings and fonts hold their list widget in the member list, while the check boxes
 * are used as list widgets themselves. Editing in place ends through the event loop, so its result
 * is polled. The modal font dialog is answered by a timer that must be started before the dialog
 * opens.
 */
#include "shell/itemviews/vclistboxcheckestilos.h"
#include "shell/itemviews/vclistboxfont.h"
#include "shell/itemviews/vclistboxtext.h"
#include <QApplication>
#include <QFontDialog>
#include <QLineEdit>
#include <QTimer>
#include <QtTest/QTest>

class tst_ListBoxes : public QObject
{
    Q_OBJECT
private slots:
    void textoNuevo_data();
    void textoNuevo();
    void borraYMueve();
    void fontNueva();
    void alternaUnaVez();
    void estilos();
};

static QStringList Textos(VCListBoxText const &caja)
{
    QStringList textos;
    caja.GetStrings(textos);
    return textos;
}

void tst_ListBoxes::textoNuevo_data()
{
    QTest::addColumn<QString>("texto");
    QTest::addColumn<int>("tecla");
    QTest::addColumn<QStringList>("quedan");
    QTest::newRow("sorted in") << "dos" << int(Qt::Key_Return) << QStringList({"cuatro", "dos", "uno"});
    QTest::newRow("empty") << "" << int(Qt::Key_Return) << QStringList({"cuatro", "uno"});
    QTest::newRow("already there") << "uno" << int(Qt::Key_Return) << QStringList({"cuatro", "uno"});
    // Duplicates are judged with case, so "Uno" may stand beside "uno". Capitals sort before small
    // letters, which puts it ahead of "cuatro".
    QTest::newRow("other case") << "Uno" << int(Qt::Key_Return) << QStringList({"Uno", "cuatro", "uno"});
    QTest::newRow("given up") << "dos" << int(Qt::Key_Escape) << QStringList({"cuatro", "uno"});
}

void tst_ListBoxes::textoNuevo()
{
    QFETCH(QString, texto);
    QFETCH(int, tecla);
    QFETCH(QStringList, quedan);
    VCListBoxText caja;
    caja.AddStrings({"cuatro", "uno"});
    caja.show();
    caja.onNuevoItem();
    // The new item is edited in place, in a line edit that is a child of the list widget.
    QLineEdit *pEditor = caja.list.findChild<QLineEdit *>();
    QVERIFY(pEditor);
    QTest::keyClicks(pEditor, texto);
    QTest::keyClick(pEditor, Qt::Key(tecla));
    QTRY_COMPARE(Textos(caja), quedan);
    // The box starts with two texts, so more than two means that the new one was kept. It must be
    // the current item even after sorting has moved it.
    if (quedan.size() > 2)
        QCOMPARE(caja.list.currentItem()->text(), texto);
}

void tst_ListBoxes::borraYMueve()
{
    VCListBoxString caja;
    for (char const *szTexto : {"a", "b", "c", "d"})
        caja.addItem(szTexto, false, true);
    // Joins the texts and the current row: "abdc2" means the order a, b, d, c with row 2 current.
    const auto orden = [&caja] {
        QString szOrden;
        for (int n = 0; n < caja.list.count(); n++)
            szOrden += caja.list.item(n)->text();
        return szOrden + QString::number(caja.list.currentRow());
    };
    QVERIFY(!caja.addNewItem());                                        // the base class can't edit, so it adds nothing
    QVERIFY(!caja.insertNewItem(1));
    caja.list.setCurrentRow(3);
    caja.onSubirItemSelected();
    QCOMPARE(orden(), QString("abdc2"));
    // Moving the last item down or the first one up must change nothing, not even the current row.
    caja.bajarItem(3);
    caja.subirItem(0);
    QCOMPARE(orden(), QString("abdc2"));
    // Deletes d at row 2, and the row before it becomes current. Deleting row 0 then shifts b from
    // row 1 to 0, and it stays current.
    caja.onDelItemSelected();
    QCOMPARE(orden(), QString("abc1"));
    caja.delItem(0);
    QCOMPARE(orden(), QString("bc0"));
    caja.onBajarItemSelected();
    QCOMPARE(orden(), QString("cb1"));
}

void tst_ListBoxes::fontNueva()
{
    VCListBoxFont caja;
    caja.addFont(QFont("Inter", 11));
    caja.addFont(QFont("Courier", 12));
    // Call this before addNewItem(), which blocks while its dialog is open; the timer then fires
    // in the dialog's event loop.
    const auto cierraDialogo = [](bool bAcepta) {
        QTimer::singleShot(0, [bAcepta] {
            QFontDialog *pDialogo = qobject_cast<QFontDialog *>(QApplication::activeModalWidget());
            pDialogo->setCurrentFont(QFont("Inter", 20));
            bAcepta ? pDialogo->accept() : pDialogo->reject();
        });
    };
    cierraDialogo(false);
    QVERIFY(!caja.addNewItem());
    QCOMPARE(caja.fonts.size(), 2);
    QCOMPARE(caja.list.count(), 2);
    cierraDialogo(true);
    QVERIFY(caja.addNewItem());
    QCOMPARE(caja.fonts.size(), 3);
    // The new font lands at row 0 and pushes Inter 11 to row 1.
    QCOMPARE(caja.fonts.at(0).pointSize(), 20);
    QVERIFY(caja.list.item(0)->text().endsWith("\t20"));
    QCOMPARE(caja.fonts.at(1).pointSize(), 11);
    // fonts and list must keep the same order. Moving row 0 down gives 11, 20, 12, and deleting
    // row 0 leaves 20, 12, in both.
    caja.bajarItem(0);
    caja.delItem(0);
    QCOMPARE(caja.fonts.at(0).pointSize(), 20);
    QVERIFY(caja.list.item(0)->text().endsWith("\t20"));
    QCOMPARE(caja.fonts.size(), caja.list.count());
}

void tst_ListBoxes::alternaUnaVez()
{
    VCListBoxCheck caja;
    QTest::keyClick(&caja, Qt::Key_Space);                              // no items yet
    for (int n = 0; n < 5; n++)
        caja.addItem(QString::number(n), false, n);
    caja.show();
    caja.setCurrentRow(2);
    // One key press must toggle once; a second toggle for the same press would undo the first.
    QTest::keyClick(&caja, Qt::Key_Space);
    QCOMPARE(caja.item(2)->checkState(), Qt::Checked);
    QTest::keyClick(&caja, Qt::Key_Space);
    QCOMPARE(caja.item(2)->checkState(), Qt::Unchecked);

    // The centre of the row lies on the text, not on the check mark. The click and the double
    // click together must leave the item checked, so an even number of toggles fails.
    const QPoint texto = caja.visualItemRect(caja.item(3)).center();
    QTest::mouseClick(caja.viewport(), Qt::LeftButton, {}, texto);
    QTest::mouseDClick(caja.viewport(), Qt::LeftButton, {}, texto);
    QCOMPARE(caja.item(3)->checkState(), Qt::Checked);
    QCOMPARE(caja.item(3)->data(Qt::UserRole).toInt(), 3);
}

void tst_ListBoxes::estilos()
{
    VCListBoxCheckEstilos caja;
    // 5 is binary 101, so items 0 and 2 are set. The mask 3 is binary 011, so item 2 is hidden,
    // but its bit must still come back from getEstilos(). Checking item 1 adds 2, which gives 7.
    caja.setEstilos(5, {"a", "b", "c"}, 3);
    QVERIFY(!caja.item(0)->isHidden() && !caja.item(1)->isHidden() && caja.item(2)->isHidden());
    QCOMPARE(caja.getEstilos(), 5u);
    caja.item(1)->setCheckState(Qt::Checked);
    QCOMPARE(caja.getEstilos(), 7u);
    const int nAlto = caja.maximumHeight();
    QVERIFY(nAlto > caja.visualItemRect(caja.item(1)).bottom());
    caja.clear();
    // 34 names are more than the 32 bits of the value, so the last two have no bit of their own
    // and must not disturb the result. Bit 31, the highest, must survive.
    caja.setEstilos(1u << 31, QStringList(QVector<QString>(34, "x").toList()), ~0u);
    QCOMPARE(caja.getEstilos(), 1u << 31);
    caja.clear();
    caja.setEstilos(0, {"a"}, 0);
    // The mask 0 hides the only item, so there is no row to make room for.
    QCOMPARE(caja.maximumHeight(), 0);
}

QTEST_MAIN(tst_ListBoxes)
#include "tst_listboxes.moc"
