/*
 * Opens the edit view of the grid AVZ_ORDENES on local data and edits its columns with a mouse
 * click, key presses and one direct call to the view. The content of the grid object is captured
 * first, so that undoing the edits can be compared with it. The last part leaves the keyboard and
 * adds a field as a new column, then sums it in the footer.
 */
#include "catalogue/grids/titancol.h"
#include "catalogue/grids/titangrid.h"
#include "editviews/titangrid/vcmaptitangrideditview.h"
#include "entornoabierto.h"
#include "gridkit/grid.h"
#include "gridkit/gridorder.h"
#include "gridkit/gridviewbase.h"
#include <QUndoStack>

class tst_EntornoRejillaAvanzada : public QObject
{
    Q_OBJECT
private slots:
    void columnasPorTecladoYDeshacer();
};

void tst_EntornoRejillaAvanzada::columnasPorTecladoYDeshacer()
{
    EntornoAbierto entorno;
    QVERIFY(entorno.AbreLocal());
    auto *pVista = entorno.Abre<VCMapTitanGridEditView>(EMITipoMapObjeto::TitanGrid, "AVZ_ORDENES");
    VCMapObjeto *pGrid = pVista->GetMapObjeto();
    const auto antes = Contenido(pGrid);
    const auto id = [pGrid](int n) { return GetColumnaTitanGrid(pGrid, n)->GetIdentificador().GetTexto(); };
    auto *pWidget = pVista->findChild<GridKit::Grid *>();
    QTRY_VERIFY(pWidget->rootView()->order().lineCount() > 500);
    pWidget->setFocus();
    QTest::mouseClick(pWidget->viewport(), Qt::LeftButton, {}, {pWidget->titleRect(2).center().x(), pWidget->lineRect(2).center().y()});
    entorno.Foto("rejilla_avanzada");
    QVERIFY(Contenido(pGrid) == antes);

    entorno.Pulsa("Alt+Left");
    QCOMPARE(id(1), QString("MATRICULA"));
    entorno.Pulsa("Ins");
    QCOMPARE(id(2), QString("MATRICULA"));
    QString szPregunta;
    AlAvisar(szPregunta, QMessageBox::Yes);
    entorno.Pulsa("Del");
    QCOMPARE(id(1), QString("MATRICULA"));
    entorno.Pulsa("Shift+F7");
    QVERIFY(GetAnchoTitanCol(GetColumnaTitanGrid(pGrid, 2)) < 220);
    pWidget->rootView()->groupBy(3, 0);
    QTRY_COMPARE(GetGroupIndexTitanCol(GetColumnaTitanGrid(pGrid, 4)), 1);

    // Move, insert, delete, narrow and group: one undo step for each.
    QCOMPARE(pVista->GetUndoStack()->count(), 5);
    for (int i = 0; i < 5; i++)
        entorno.Pulsa("Ctrl+Z");
    QVERIFY(Contenido(pGrid) == antes);
    QCOMPARE(pWidget->rootView()->getColumn(1)->width(), 220);

    // Fields can be added to an advanced grid as to other lists. Adding up a column shows the footer.
    const int nColumnas = NumeroColumnasTitanGrid(pGrid);
    QVERIFY(pVista->AddCampos({"#FECHA"}));
    VCMapObjeto *pNueva = entorno.Ventana().GetObjetoActual();
    QVERIFY(NumeroColumnasTitanGrid(pGrid) == nColumnas + 1 && GetAnchoTitanCol(pNueva) > 32);
    QCOMPARE(GetContenidoCuerpoTitanCol(pNueva).GetFormula(), QString("#FECHA"));
    // Hidden first, so that the check below proves that the sum brings the footer back.
    SetFooterSummaryVisibleTitanGrid(pGrid, false);
    SetFooterSummaryTitanCol(pNueva, EMISummaryTypeTitalCol::Suma);
    QVERIFY(EsFooterSummaryVisibleTitanGrid(pGrid));
    entorno.Caja("MUESTRAS")->SetUnModified();
}

ENTORNO_MAIN(tst_EntornoRejillaAvanzada)
#include "tst_entorno_rejillaavanzada.moc"
