/*
 * Checks the search for paths between the tables of a diagram, and the lookup of a table's node.
 * Every test builds its own tables, links and diagrams in a SolucionPrueba, and the two helpers
 * add nodes and plural links to them. The path search is tried first on a small case whose answer
 * is written out, then on random links, where an exhaustive recursive search supplies the expected
 * list. The order of the paths counts too, as whole lists are compared.
 */
#include "catalogue/graphics/esquema.h"
#include "catalogue/graphics/esquemaitem.h"
#include "catalogue/dictionary/historico.h"
#include "solucionprueba.h"
#include <QRandomGenerator>
#include <QtTest/QTest>

class tst_Esquemas : public QObject
{
    Q_OBJECT
private slots:
    void sendas();
    void mismasSendasQueProbandoTodo();
    void nodos();
};

static VCMapObjeto *Nodo(VCMapObjeto *pEsquema, VCMapObjeto const *pTabla)
{
    VCMapObjeto *pItem = pEsquema->NewObjeto(EMITipoMapObjeto::EsquemaItem);
    SetTipoEsquemaItem(pItem, EMITipoEsquemaItem::Tabla);
    SetTablaEsquemaItem(pItem, pTabla->GetFullID());
    return pItem;
}

// Links in the direction opposite to a pointer: the Historico belongs to the master and leads to
// pTabla.
static VCMapObjeto *Plural(VCMapObjeto *pMaestro, VCMapObjeto const *pTabla)
{
    VCMapObjeto *pHistorico = pMaestro->NewObjetoAuto(EMITipoMapObjeto::Historico);
    pHistorico->SetDataPropiedadOnly(FilaHistorico::TablaEnlazada, pTabla->GetFullID());
    return pHistorico;
}

void tst_Esquemas::sendas()
{
    SolucionPrueba solucion;
    VCMapObjeto *pT1 = solucion.Tabla("T1"), *pT2 = solucion.Tabla("T2"), *pT3 = solucion.Tabla("T3");
    VCMapObjeto *pEsquema = solucion.Nuevo(EMITipoMapObjeto::Esquema);
    VCMapObjeto const *pCampo = solucion.Puntero(pT1, pT2), *pPlural = Plural(pT2, pT3);
    solucion.Puntero(pT2, pT1);                                         // T1 and T2 point to each other
    Nodo(pEsquema, pT1);
    VCMapObjeto *pNodoT2 = Nodo(pEsquema, pT2);
    Nodo(pEsquema, pT3);

    QList<VCSenda> sendas;
    // The path goes from T1 to T2 by the pointer and from T2 to T3 by the plural. The pointer back
    // from T2 to T1 must add nothing, since a path doesn't return to a table it has left.
    QCOMPARE(GetSendaEntreTablas(pEsquema, pT1, pT3, sendas), 1);
    QCOMPARE(sendas[0], VCSenda({pCampo, pPlural}));

    VCMapObjeto const *pDirecto = solucion.Puntero(pT1, pT3), *pOtroDirecto = solucion.Puntero(pT1, pT3);
    // Only the node goes; the links through T2 aren't deleted here. A table in the middle of a
    // path must be shown in the diagram. The two parallel pointers count as two paths, in order of
    // creation.
    pEsquema->DeleteObjeto(pNodoT2);
    sendas.clear();
    QCOMPARE(GetSendaEntreTablas(pEsquema, pT1, pT3, sendas), 2);       // without the path through T2
    QCOMPARE(sendas, QList<VCSenda>({{pDirecto}, {pOtroDirecto}}));
}

// Finds all paths by trying every link of every table.
static void PruebaTodo(VCMapObjeto const *pTabla, VCMapObjeto const *pDestino, QList<VCMapObjeto const *> disponibles,
                       QList<VCSenda> &sendas, VCSenda const &senda)
{
    // The list is passed by value, so each branch strikes out just the tables on its own path.
    // This also ends the recursion: every level has fewer tables left to enter.
    disponibles.removeAll(pTabla);
    QList<VCMapObjeto const *> enlaces;
    // Fields come before plurals because the caller compares the order of the paths as well.
    pTabla->GetObjetos(EMITipoMapObjeto::Campo, enlaces);
    pTabla->GetObjetos(EMITipoMapObjeto::Historico, enlaces);
    for (VCMapObjeto const *pEnlace : qAsConst(enlaces)) {
        // A link without a table gives a null pointer, which is neither the destination nor an
        // available table, so it is dropped. The destination is tested first, so it needn't be in
        // the diagram and may even be the starting table.
        VCMapObjeto const *pEnlazada = pEnlace->GetTipo() == EMITipoMapObjeto::Campo
            ? GetMapTablaEnlazada(pEnlace) : GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetIDTablaHistorico(pEnlace));
        const VCSenda hasta = senda + VCSenda {pEnlace};
        if (pEnlazada == pDestino)
            sendas.append(hasta);
        else if (disponibles.contains(pEnlazada))
            PruebaTodo(pEnlazada, pDestino, disponibles, sendas, hasta);
    }
}

void tst_Esquemas::mismasSendasQueProbandoTodo()
{
    SolucionPrueba solucion;
    // The fixed seed repeats the same links on every run, so a failure can be reproduced.
    QRandomGenerator azar(7);
    VCMapObjeto *pEsquema = solucion.Nuevo(EMITipoMapObjeto::Esquema);
    QList<VCMapObjeto *> tablas;
    QList<VCMapObjeto const *> mostradas;
    for (int i = 0; i < 8; i++)
        tablas.append(solucion.Tabla("T"));
    // The eighth table gets no node: it can begin or end a path, but not lie inside one.
    for (int i = 0; i < 7; i++) {
        Nodo(pEsquema, tablas[i]);
        mostradas.append(tablas[i]);
    }
    for (int i = 0; i < 14; i++) {
        // Both draws may give the same table, and a pair may come up twice, so self-links and
        // parallel links can occur.
        VCMapObjeto *pTabla = tablas[azar.bounded(8)], *pMaestro = tablas[azar.bounded(8)];
        solucion.Puntero(pTabla, pMaestro);
        Plural(pMaestro, pTabla);
    }
    int nSendas = 0;
    for (VCMapObjeto const *pOrigen : qAsConst(tablas)) {
        for (VCMapObjeto const *pDestino : qAsConst(tablas)) {
            QList<VCSenda> sendas, todas;
            GetSendaEntreTablas(pEsquema, pOrigen, pDestino, sendas);
            PruebaTodo(pOrigen, pDestino, mostradas, todas, {});
            QCOMPARE(sendas, todas);
            nSendas += sendas.size();
        }
    }
    // Two empty lists are equal too. This makes sure that the comparisons above had enough paths
    // to work on.
    QVERIFY(nSendas > 100);
}

void tst_Esquemas::nodos()
{
    SolucionPrueba solucion;
    VCMapObjeto const *pTabla = solucion.Tabla("T1");
    VCMapObjeto *pEsquema = solucion.Nuevo(EMITipoMapObjeto::Esquema), *pPrivado = solucion.Nuevo(EMITipoMapObjeto::Esquema);
    QVERIFY(!TieneNodoTablaEnEsquema(pEsquema, pTabla) && !TieneNodoTablaEnEsquema(nullptr, pTabla));
    VCMapObjeto const *pNodo = Nodo(pEsquema, pTabla);
    Nodo(pPrivado, pTabla);
    pPrivado->SetEstilos(VCMapObjeto::Privado);
    QCOMPARE(GetNodoTablaEnEsquema(pEsquema, pTabla), pNodo);
    QList<VCMapObjeto const *> esquemas;
    GetAllEsquemasConNodoTabla(pTabla, true, esquemas);
    QCOMPARE(esquemas, QList<VCMapObjeto const *> {pEsquema});
    // The list isn't emptied first: one diagram from the call above plus both diagrams now, as the
    // private one is no longer left out, make 3.
    GetAllEsquemasConNodoTabla(pTabla, false, esquemas);
    QCOMPARE(esquemas.size(), 3);
    QCOMPARE(GetColorFondoEsquemaItem(pNodo).getColor(QPalette::Active), QColor(255, 255, 232));
    QCOMPARE(GetSizeEsquema(pEsquema), QSizeF(1200, 1200));
}

QTEST_MAIN(tst_Esquemas)
#include "tst_esquemas.moc"
