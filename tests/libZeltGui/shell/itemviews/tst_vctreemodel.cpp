/*
 * Checks the tree behind the item views at two levels: a small model that loads its nodes on
 * demand, seen through Qt's model interface, and bare VCTreeItem nodes that are changed directly.
 * rowCount() loads the children of a node, so the model tests call it before they ask index() for
 * a child. The item tests also edit the public list of children by hand, since GetRow() and
 * deletion must cope with that.
 */
#include "arboldeprueba.h"
#include <QAbstractItemModelTester>
#include <QtTest/QTest>
#include <algorithm>

class tst_VCTreeModel : public QObject
{
    Q_OBJECT
private slots:
    void validoParaQtMientrasCambia();
    void cargaPerezosa();
    void parentEnColumnaCero();
    void filaTrasCambios();
    void borradoDeHijos();
    void reiniciaRaiz();
    void buscaDatos();
    void invierteTodosLosNiveles();
};

void tst_VCTreeModel::validoParaQtMientrasCambia()
{
    ArbolDePrueba modelo;
    QAbstractItemModelTester examen(&modelo, QAbstractItemModelTester::FailureReportingMode::QtTest);
    QCOMPARE(modelo.rowCount(), 3);
    const QModelIndex segundo = modelo.index(1, 0);
    QCOMPARE(modelo.rowCount(segundo), 3);
    // The second node goes from 3 to 4 children, and the new first row then moves it from row 1 to
    // row 2. Its index is therefore fetched again instead of using "segundo". The two deletions
    // bring back 3 rows at both levels.
    modelo.Inserta(segundo, 0);
    modelo.Inserta(QModelIndex(), 0);
    modelo.Borra(modelo.index(0, 0, modelo.index(2, 0)));
    modelo.Borra(modelo.index(0, 0));
    QCOMPARE(modelo.rowCount(), 3);
    QCOMPARE(modelo.rowCount(modelo.index(1, 0)), 3);
}

void tst_VCTreeModel::cargaPerezosa()
{
    ArbolDePrueba modelo;
    QVERIFY(!modelo.index(0, 0).isValid());                             // not loaded yet
    QCOMPARE(modelo.m_nCargas, 0);
    QCOMPARE(modelo.rowCount(), 3);
    QCOMPARE(modelo.rowCount(), 3);
    QCOMPARE(modelo.m_nCargas, 1);
    // The inner rowCount() is the second load and returns 3, so the parent is the node in row 2.
    // Nobody has asked for the row count of that node, so it has no valid child yet.
    const QModelIndex hoja = modelo.index(0, 0, modelo.index(modelo.rowCount(modelo.index(0, 0)) - 1, 0));
    QVERIFY(!hoja.isValid());
    modelo.GetRaiz()->DeleteAllChilds();
    QCOMPARE(modelo.rowCount(), 3);
    // Deleting the children also clears "loaded", so the next rowCount() loads the root again:
    // root, first node, root.
    QCOMPARE(modelo.m_nCargas, 3);
}

void tst_VCTreeModel::parentEnColumnaCero()
{
    ArbolDePrueba modelo;
    QCOMPARE(modelo.rowCount(), 3);
    const QModelIndex segundo = modelo.index(1, 0);
    QCOMPARE(modelo.rowCount(segundo), 3);
    const QModelIndex nieto = modelo.index(2, 1, segundo);
    QCOMPARE(nieto.data().toInt(), 23);
    // Comparing indexes includes the column, so the parent of a cell in column 1 must still be
    // given in column 0.
    QCOMPARE(nieto.parent(), segundo);
    QVERIFY(!segundo.parent().isValid());
    QCOMPARE(modelo.rowCount(modelo.index(1, 1)), 0);                   // only the first column has children
}

void tst_VCTreeModel::filaTrasCambios()
{
    VCTreeItem raiz;
    for (int n = 0; n < 500; n++)
        raiz.AddChild(nullptr);
    const auto filasBien = [&raiz] {
        for (int n = 0; n < raiz.children.size(); n++) {
            if (raiz.children.at(n)->GetRow() != n)
                return false;
        }
        return true;
    };
    QVERIFY(filasBien());
    raiz.InsertChild(3, nullptr);
    // A deleted item leaves its parent's list, so position 10 holds the next item for the second
    // call. 500 + 1 - 2 leaves 499 children, the last one in row 498.
    delete raiz.children.at(10);
    delete raiz.children.at(10);
    QVERIFY(filasBien());
    raiz.swapChilds(0, 499 - 1);
    QVERIFY(filasBien());
    std::reverse(raiz.children.begin(), raiz.children.end());           // as models do to sort the tree
    QVERIFY(filasBien());
    VCTreeItem suelto(nullptr, &raiz);                                  // not in the list of children
    QCOMPARE(suelto.GetRow(), -1);
}

void tst_VCTreeModel::borradoDeHijos()
{
    // Static, because a local struct can't use the automatic variables of the function around it.
    static int nVivos = 0;
    struct ItemContado : VCTreeItem {
        explicit ItemContado(VCTreeItem *pParent) : VCTreeItem(nullptr, pParent) { nVivos++; }
        ~ItemContado() override { nVivos--; }
    };
    VCTreeItem raiz;
    for (int n = 0; n < 5; n++) {
        raiz.children.append(new ItemContado(&raiz));
        raiz.children.last()->children.append(new ItemContado(raiz.children.last()));
    }
    delete raiz.children.at(2);
    QCOMPARE(raiz.children.size(), 4);
    // 5 children with one child each make 10 items. Deleting one child takes its own child along.
    QCOMPARE(nVivos, 8);
    raiz.DeleteAllChilds();
    QCOMPARE(nVivos, 0);
    QVERIFY(raiz.children.isEmpty() && !raiz.loaded);
}

void tst_VCTreeModel::reiniciaRaiz()
{
    int nDato = 0;
    VCTreeItem raiz;
    raiz.AddChild(nullptr)->AddChild(nullptr);
    QVERIFY(raiz.loaded);
    raiz.tag = 7;
    raiz.ReinitRoot(&nDato);
    QVERIFY(raiz.children.isEmpty() && !raiz.loaded && raiz.data == &nDato);
    QCOMPARE(raiz.tag, -1);
}

void tst_VCTreeModel::buscaDatos()
{
    int nDato = 0;
    VCTreeItem raiz;
    VCTreeItem *pPadre = raiz.AddChild(&nDato, 1);
    VCTreeItem *pHijo = pPadre->AddChild(&nDato, 2);
    // Both items hold the same data: without a tag the upper one is found, with tag 2 the search
    // goes on below it.
    QCOMPARE(raiz.FindData(&nDato), pPadre);
    QCOMPARE(raiz.FindData(&nDato, 2), pHijo);
    QVERIFY(!raiz.FindData(&nDato, 3));
    QVERIFY(pHijo->EsDescendienteDe(&raiz));
    QVERIFY(!pHijo->EsDescendienteDe(pHijo));
    QVERIFY(!raiz.EsDescendienteDe(pHijo));
}

void tst_VCTreeModel::invierteTodosLosNiveles()
{
    VCTreeItem raiz;
    for (int nTag : {1, 2, 3})
        raiz.AddChild(nullptr, nTag);
    for (int nTag : {21, 22})
        raiz.children.at(1)->AddChild(nullptr, nTag);
    raiz.InvertirOrdenChilds();
    QList<int> tags;
    for (VCTreeItem *pItem : qAsConst(raiz.children)) {
        tags << pItem->tag;
        for (VCTreeItem *pHijo : qAsConst(pItem->children))
            tags << pHijo->tag;
    }
    QCOMPARE(tags, QList<int>({3, 2, 22, 21, 1}));
}

QTEST_GUILESS_MAIN(tst_VCTreeModel)
#include "tst_vctreemodel.moc"
