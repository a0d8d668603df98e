/*
 * Checks how the properties of grids, lists, views and frames depend on each other: which ones are
 * visible, which choices they offer, and what else changes when one is set. Each test builds its
 * own SolucionPrueba, creates tables and objects in it, sets properties by row number or through
 * named functions, and then looks at visibility, choices and values. Within a test the order
 * counts, since later checks rest on what earlier steps left behind. The application font is the
 * one thing shared beyond a test, and the test that changes it puts it back.
 */
#include "catalogue/frames/marco.h"
#include "catalogue/grids/titanband.h"
#include "catalogue/views/alternadorlista.h"
#include "catalogue/lists/casillero.h"
#include "catalogue/grids/columna.h"
#include "catalogue/forms/condicionestilo.h"
#include "catalogue/frames/dock.h"
#include "catalogue/views/multipanel.h"
#include "catalogue/views/multivista.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/grids/titancol.h"
#include "catalogue/grids/titangrid.h"
#include "solucionprueba.h"
#include <QGuiApplication>
#include <QtTest/QTest>

// A slot runs once for each row of the function with the same name and "_data", if there is one.
// The column names there must match the names in QFETCH.
class tst_Listas : public QObject
{
    Q_OBJECT
private slots:
    void menuDeContexto_data();
    void menuDeContexto();
    void eleccionesComunes();
    void columnas();
    void editorDeColumna_data();
    void editorDeColumna();
    void convierteEnAvanzada();
    void rejillaAvanzada();
    void casillero();
    void alternador();
    void multivista();
    void multipanel();
    void docks();
};

// The eight kinds keep the same pair of properties at different places. The numbers are written
// out, so a property added ahead of the pair in one kind means a new number here.
void tst_Listas::menuDeContexto_data()
{
    QTest::addColumn<int>("tipo");
    QTest::addColumn<int>("filaTipo");                              // property for the kind of menu; the next property is the menu
    QTest::newRow("grid") << int(EMITipoMapObjeto::Rejilla) << 4;
    QTest::newRow("advanced grid") << int(EMITipoMapObjeto::TitanGrid) << 18;
    QTest::newRow("list view") << int(EMITipoMapObjeto::ListView) << 11;
    QTest::newRow("combo view") << int(EMITipoMapObjeto::ComboBox) << 8;
    QTest::newRow("cover flow") << int(EMITipoMapObjeto::CoverFlow) << 11;
    QTest::newRow("tree") << int(EMITipoMapObjeto::Arbol) << 8;
    QTest::newRow("card view") << int(EMITipoMapObjeto::Casillero) << 2;
    QTest::newRow("QML list") << int(EMITipoMapObjeto::PVCListaQML) << 7;
}

void tst_Listas::menuDeContexto()
{
    QFETCH(int, tipo);
    QFETCH(int, filaTipo);
    SolucionPrueba solucion;
    VCMapObjeto *pLista = solucion.Nuevo(EMITipoMapObjeto(tipo));
    const VCIdentificadorRef menu = solucion.Nuevo(EMITipoMapObjeto::Menu)->GetFullID();
    // A new object starts without a context menu, so the property for the menu is hidden. This has
    // to be checked before the kind of menu is set.
    QVERIFY(!pLista->IsVisiblePropiedad(filaTipo + 1));
    pLista->SetDataPropiedad(filaTipo, (signed char)2);
    QVERIFY(pLista->IsVisiblePropiedad(filaTipo + 1));
    QVERIFY(pLista->SetDataPropiedad(filaTipo + 1, menu));
    // Changing the kind from 2 to 3 must throw away the chosen menu. It is compared with an empty
    // reference, which lives until the end of the whole check.
    pLista->SetDataPropiedad(filaTipo, (signed char)3);
    QVERIFY(pLista->EsIgualDataPropiedad(filaTipo + 1, std::make_unique<VCIdentificadorRef>().get()));
    QCOMPARE(Elecciones(pLista, filaTipo).size(), 4);
    QCOMPARE(Elecciones(pLista, filaTipo + 1).size(), 1);           // without "none"
}

// Choices are limited to the table of the grid. To show this, both tables get a form and a report,
// so that an unfiltered list would be one entry longer than expected.
void tst_Listas::eleccionesComunes()
{
    SolucionPrueba solucion;
    VCMapObjeto const *pCliente = solucion.Tabla("CLIENTE"), *pFactura = solucion.Tabla("FACTURA");
    VCMapObjeto *pRejilla = solucion.Nuevo(EMITipoMapObjeto::Rejilla, pCliente);
    VCMapObjeto const *pFormulario = solucion.Nuevo(EMITipoMapObjeto::Formulario, pCliente);
    solucion.Nuevo(EMITipoMapObjeto::Formulario, pFactura);
    solucion.Nuevo(EMITipoMapObjeto::Informe, pCliente);
    solucion.Nuevo(EMITipoMapObjeto::Informe, pFactura);
    VCEnumList formularios;
    pRejilla->GetItemsPropiedad(FilaRejilla::FormularioDeModificacion, formularios);
    QCOMPARE(formularios.m_aValores.size(), 2);                     // "none" and the form of the grid's table
    // Entry 0 is "none", so the form stands at 1. Comparing the identifier shows that it is the
    // form of CLIENTE and not that of FACTURA, which the count alone couldn't tell.
    QCOMPARE(formularios.m_aValores[1].value<VCIdentificadorTotal>(), IdTotal(pFormulario));
    QCOMPARE(Elecciones(pRejilla, FilaRejilla::InformePorDefecto).size(), 2);
    QCOMPARE(Elecciones(pRejilla, FilaRejilla::PosicionDeLaToolbar), QStringList({"Arriba", "Abajo"}));
    // Both properties start hidden. The position appears once the grid has a toolbar, as the next
    // two steps show.
    QVERIFY(!pRejilla->IsVisiblePropiedad(FilaRejilla::InformePorDefecto) && !pRejilla->IsVisiblePropiedad(FilaRejilla::PosicionDeLaToolbar));
    SetToolbarRejilla(pRejilla, solucion.Nuevo(EMITipoMapObjeto::Toolbar)->GetFullID());
    QVERIFY(pRejilla->IsVisiblePropiedad(FilaRejilla::PosicionDeLaToolbar));
    VCIdentificadorRef tabla;
    // The call returns the kind of source and also fills in the table, so it must come before the
    // comparison of the table.
    QCOMPARE(pRejilla->GetOrigen(tabla), EMIOrigenDeDatos::Lista);
    QCOMPARE(tabla, pCliente->GetFullID());
}

// Covers widths, positions and properties that depend on others, for columns in a grid and for one
// without a grid.
void tst_Listas::columnas()
{
    // The starting width of a new column depends on the application font. A fixed font is
    // therefore set before the columns are made, so that the expected 156 doesn't change with the
    // system's settings.
    const QFont antes = QGuiApplication::font();
    QGuiApplication::setFont(QFont("Sans", 12));
    SolucionPrueba solucion;
    VCMapObjeto *pRejilla = solucion.Nuevo(EMITipoMapObjeto::Rejilla);
    QCOMPARE(pRejilla->variantDataPropiedad(FilaRejilla::LongitudDeColumnas).toUInt(), 0u);
    VCMapObjeto *pPrimera = pRejilla->NewObjeto(EMITipoMapObjeto::Columna), *pSegunda = pRejilla->NewObjeto(EMITipoMapObjeto::Columna);
    // The font can go back as soon as both columns exist; the width read next was settled when the
    // column was made.
    QGuiApplication::setFont(antes);
    QCOMPARE(GetAnchoColumna(pPrimera), 156);
    SetAnchoColumna(pPrimera, 100);
    SetAnchoColumna(pSegunda, 50);
    // The grid's value follows from its columns, here 100 + 50 = 150, and was 0 while it had none.
    // It is read as a number without sign, hence the u in the expected value.
    QCOMPARE(pRejilla->variantDataPropiedad(FilaRejilla::LongitudDeColumnas).toUInt(), 150u);
    // Positions count from 0, so the second column is 1. A position past the end, here 2, gives
    // null and not the last column.
    QCOMPARE(GetNumeroColumnaRejilla(pSegunda), 1);
    QCOMPARE(GetColumnaRejilla(pRejilla, 1), pSegunda);
    QVERIFY(!GetColumnaRejilla(pRejilla, 2));
    // A column without a parent has no position and no footer. The functions must cope with that
    // and answer -1 and false, as they can't ask a grid.
    VCMapObjeto suelta(nullptr, EMITipoMapObjeto::Columna);
    QCOMPARE(GetNumeroColumnaRejilla(&suelta), -1);
    QVERIFY(!EsPieActivoColumnaRejilla(&suelta) && !suelta.IsVisiblePropiedad(FilaColumna::FuenteTextoPie));

    QCOMPARE(Elecciones(pPrimera, FilaColumna::TipoDeAncho).size(), 3);
    // 77 is none of the three choices, but the property takes it. The function that translates it
    // for Qt must then fall back to Interactive.
    pPrimera->SetDataPropiedad(FilaColumna::TipoDeAncho, (signed char)77);
    QCOMPARE(GetResizeModeQtColumna(pPrimera), QHeaderView::Interactive);
    SetTipoMenuEdicionCuerpoColumna(pPrimera, EMITipoMenuEdicionCuerpoColumna::BotonDerecha);
    SetMenuEdicionCuerpoColumna(pPrimera, solucion.Nuevo(EMITipoMapObjeto::Menu)->GetFullID());
    // Going back to no menu must empty the reference and not just hide it. That's why a kind and a
    // real menu are set first; otherwise the check would hold from the start.
    SetTipoMenuEdicionCuerpoColumna(pPrimera, EMITipoMenuEdicionCuerpoColumna::Ninguno);
    QVERIFY(GetMenuEdicionCuerpoColumna(pPrimera).IsEmpty());
}

// Each row gives a formula, the number of the editor that must follow from it, and the properties
// shown for this editor. The fields named in the formulas are created in the test itself.
void tst_Listas::editorDeColumna_data()
{
    QTest::addColumn<QString>("contenido");
    QTest::addColumn<int>("editor");
    QTest::addColumn<QList<int>>("filas");                          // visible rows of 17 to 22 and 39 to 51; all are editable
    const QList<int> siempre {17, 18, 19};
    QTest::newRow("text") << "#NOTA" << 1 << siempre;
    QTest::newRow("number") << "#IMPORTE" << 3 << siempre + QList<int> {39, 40, 41, 42, 43};
    QTest::newRow("picture") << "#FOTO" << 9 << QList<int> {17, 18, 19, 22, 43};
    // The path leads from FACTURA over its pointer to a field of CLIENTE, so the editor must be
    // found by following the pointer and not just by looking at the grid's own table.
    QTest::newRow("through a pointer") << "#CLIENTE.NAME" << 4 << siempre + QList<int> {40, 43, 44, 45, 46};
    // A formula that isn't just a field has nothing to edit. The result is then -1, and no rows of
    // a particular editor appear.
    QTest::newRow("no field") << "1+1" << -1 << siempre + QList<int> {43};
}

void tst_Listas::editorDeColumna()
{
    QFETCH(QString, contenido);
    QFETCH(int, editor);
    QFETCH(QList<int>, filas);
    SolucionPrueba solucion;
    VCMapObjeto *pCliente = solucion.Tabla("CLIENTE"), *pFactura = solucion.Tabla("FACTURA");
    solucion.Campo(pCliente, "NAME", EMITipoCampo::Alfa128);
    solucion.Campo(pFactura, "NOTA", EMITipoCampo::Alfa256);
    solucion.Campo(pFactura, "IMPORTE", EMITipoCampo::Numerico);
    solucion.Campo(pFactura, "FOTO", EMITipoCampo::Objeto);
    // Makes the path in "#CLIENTE.NAME" possible. The grid belongs to FACTURA, so without this
    // field the other table couldn't be reached from it.
    solucion.Puntero(pFactura, pCliente);
    VCMapObjeto *pRejilla = solucion.Nuevo(EMITipoMapObjeto::Rejilla, pFactura);
    VCMapObjeto *pColumna = pRejilla->NewObjeto(EMITipoMapObjeto::Columna);
    SetContenidoCuerpoColumna(pColumna, VCFormula(contenido));
    // Grid and column must both be editable before the rows of the editor are shown. The last
    // check of this test switches only the grid off, and the choice of editor disappears although
    // the column is still editable.
    SetEditableRejilla(pRejilla, true);
    SetEditableCuerpoColumna(pColumna, true);
    QCOMPARE(int(CalculaTipoEditorCuerpoColumna(pColumna)), editor);
    QList<int> visibles;
    for (int i : {17, 18, 19, 20, 21, 22, 39, 40, 41, 42, 43, 44, 45, 46, 47, 48, 49, 50, 51}) {
        if (i != 21 && pColumna->IsVisiblePropiedad(i))
            visibles.append(i);
    }
    if (!filas.contains(43))
        filas.append(43);
    // Comparing lists heeds order, and 43 may just have been added at the end. For "text", the
    // expected rows 17, 18, 19 become 17, 18, 19, 43, in the ascending order in which the visible
    // ones were gathered.
    std::sort(filas.begin(), filas.end());
    QCOMPARE(visibles, filas);
    SetEditableRejilla(pRejilla, false);
    QVERIFY(!pColumna->IsVisiblePropiedad(FilaColumna::TipoEditorCuerpo));
}

// Converts a grid with three columns and checks that name, table, row height, order of columns and
// style conditions arrive in the advanced grid.
void tst_Listas::convierteEnAvanzada()
{
    SolucionPrueba solucion;
    VCMapObjeto const *pTabla = solucion.Tabla("CLIENTE");
    VCMapObjeto *pRejilla = solucion.Nuevo(EMITipoMapObjeto::Rejilla, pTabla);
    SetAltoCuerpoRejilla(pRejilla, 33);
    // The names are deliberately not in alphabetical order, so a conversion that sorts the columns
    // would be noticed.
    for (char const *sz : {"C", "A", "B"}) {
        VCMapObjeto *pColumna = pRejilla->NewObjeto(EMITipoMapObjeto::Columna);
        pColumna->SetIdentificador(VCIdentificadorPrimario(sz), true);
        // Header and body get different alignments because the check below reads a single one from
        // the advanced column. Centred shows that it was taken from the header.
        SetAlineamientoHorizontalTextoCabecera(pColumna, EMIAlineacionHorizontalGeneric::Centrado);
        SetAlineamientoHorizontalTextoCuerpo(pColumna, EMIAlineacionHorizontalGeneric::Derecha);
        // The formula repeats the name of its column. A condition that ends up at the wrong column
        // can then be told from the right one.
        SetFormulaCondicionEstilo(pColumna->NewObjeto(EMITipoMapObjeto::CondicionEstilo), VCFormula(sz));
    }
    // Created without a table, so the table found after the conversion can only have come from the
    // grid.
    VCMapObjeto *pAvanzada = solucion.Nuevo(EMITipoMapObjeto::TitanGrid);
    QCOMPARE(ConvertMapRegillaToTitanGrid(pRejilla, pAvanzada), 3);
    QCOMPARE(pAvanzada->GetIdentificador(), pRejilla->GetIdentificador());
    QCOMPARE(static_cast<VCMapObjDeTabla *>(pAvanzada)->GetTablaAsociada(), pTabla->GetFullID());
    QCOMPARE(GetAltoCeldillaTitanGrid(pAvanzada), 33);
    for (int i = 0; i < 3; i++) {
        VCMapObjeto const *pColumna = GetColumnaTitanGrid(pAvanzada, i);
        QCOMPARE(pColumna->GetIdentificador(), GetColumnaRejilla(pRejilla, i)->GetIdentificador());
        QCOMPARE(GetAlineamientoTextoHorizontalTitanCol(pColumna), EMIAlineacionHorizontalGeneric::Centrado);
        QCOMPARE(pColumna->GetNumeroObjetos(EMITipoMapObjeto::CondicionEstilo), 1);
        QCOMPARE(GetFormulaCondicionEstilo(pColumna->GetSublista(EMITipoMapObjeto::CondicionEstilo)->first()).GetFormula(),
                 pColumna->GetIdentificador().GetTexto());
    }
}

// Starting values of an advanced grid, and how bands and editors of its columns bring further
// properties into view.
void tst_Listas::rejillaAvanzada()
{
    SolucionPrueba solucion;
    VCMapObjeto *pAvanzada = solucion.Nuevo(EMITipoMapObjeto::TitanGrid);
    QCOMPARE(GetGridLineColorTitanGrid(pAvanzada).getColor(QPalette::Active), QColor(Qt::lightGray));
    QVERIFY(!pAvanzada->IsEnableAltaTipoSubObjeto(EMITipoMapObjeto::Drop));
    VCMapObjeto *pColumna = pAvanzada->NewObjeto(EMITipoMapObjeto::TitanCol);
    QVERIFY(!pColumna->IsEnableAltaTipoSubObjeto(EMITipoMapObjeto::Subindexador));
    QCOMPARE(GetGroupIndexTitanCol(pColumna), -1);
    // As long as the grid has no band there is nothing to choose, so the property is hidden.
    // Adding a band to the grid is enough to show it; the column itself isn't touched.
    QVERIFY(!pColumna->IsVisiblePropiedad(FilaTitanCol::BandaMadre));
    VCMapObjeto *pBanda = pAvanzada->NewObjeto(EMITipoMapObjeto::TitanBand);
    QVERIFY(pColumna->IsVisiblePropiedad(FilaTitanCol::BandaMadre));
    QCOMPARE(Elecciones(pColumna, FilaTitanCol::BandaMadre).size(), 2);
    QCOMPARE(Elecciones(pBanda, FilaTitanBand::BandaMadre).size(), 1);                      // only "none", not the band itself
    // Kept for the last check of this block: setting the parent band passes an identifier too, and
    // it must not replace the column's own.
    const VCIdentificadorPrimario id = pColumna->GetIdentificador();
    SetParentBandTitanCol(pColumna, pBanda->GetIdentificador());
    // The column stores an identifier. The special function and the general GetObjetoPropiedad
    // must both find the same band from it.
    QCOMPARE(GetMapParentBandTitanCol(pColumna), pBanda);
    QCOMPARE(pColumna->GetObjetoPropiedad(FilaTitanCol::BandaMadre), pBanda);
    QCOMPARE(pColumna->GetIdentificador(), id);

    QVERIFY(!pColumna->IsVisiblePropiedad(FilaTitanCol::Objeto1));
    SetEditorTitanCol(pColumna, EMIEditorTitalCol::VistaDeDatos);
    // This editor asks for an object, so the first place for one appears. The second stays hidden
    // while the first is empty.
    QVERIFY(pColumna->IsVisiblePropiedad(FilaTitanCol::Objeto1) && !pColumna->IsVisiblePropiedad(FilaTitanCol::Objeto2));
    VCEnumList activacion;
    pColumna->GetItemsPropiedad(FilaTitanCol::EditorModoFoco, activacion);
    // The value of a choice is not its position: the ninth entry, at 8, stands for 256. Reading
    // through value() makes a list that is too short fail the comparison instead of reading past
    // its end.
    QCOMPARE(activacion.m_aValores.value(8), QVariant(256));
}

// The process belongs to one command. It is set while that command is active, and choosing another
// command must both empty and hide it, so that no unused reference is left.
void tst_Listas::casillero()
{
    SolucionPrueba solucion;
    VCMapObjeto *pCasillero = solucion.Nuevo(EMITipoMapObjeto::Casillero);
    SetComandoCasillero(pCasillero, EMIComandoCasillero::EjecutarProceso);
    SetProcesoCasillero(pCasillero, solucion.Nuevo(EMITipoMapObjeto::Proceso)->GetFullID());
    QVERIFY(pCasillero->IsVisiblePropiedad(FilaCasillero::Proceso));
    SetComandoCasillero(pCasillero, EMIComandoCasillero::AbrirFormularioDeModificacion);
    QVERIFY(GetProcesoCasillero(pCasillero).IsEmpty() && !pCasillero->IsVisiblePropiedad(FilaCasillero::Proceso));
}

void tst_Listas::alternador()
{
    SolucionPrueba solucion;
    VCMapObjeto const *pTabla = solucion.Tabla("CLIENTE");
    VCMapObjeto *pAlternador = solucion.Nuevo(EMITipoMapObjeto::AlternadorLista, pTabla);
    QList<VCIdentificadorTotal> listas;
    for (EMITipoMapObjeto eTipo : {EMITipoMapObjeto::Rejilla, EMITipoMapObjeto::ListView, EMITipoMapObjeto::Arbol})
        listas.append(IdTotal(solucion.Nuevo(eTipo, pTabla)));
    // "none" and the three lists, not the alternator itself.
    QCOMPARE(Elecciones(pAlternador, FilaAlternadorLista::Objeto1).size(), 4);
    // The functions count places from 0 while the properties count from 1, so place 0 is Objeto1.
    for (int i = 0; i < 3; i++)
        SetIdObjetoAlternadorLista(pAlternador, i, listas[i]);
    // Emptying the first place must close the gap: the second and third lists move up to places 0
    // and 1. With two places filled, Objeto3 is shown as the next free one and Objeto4 stays
    // hidden.
    SetIdObjetoAlternadorLista(pAlternador, 0, VCIdentificadorTotal());
    QList<VCIdentificadorTotal> quedan;
    GetIdObjetosAlternadorLista(pAlternador, quedan);
    QCOMPARE(quedan, listas.mid(1));
    QCOMPARE(GetIdObjetoAlternadorLista(pAlternador, 0), listas[1]);
    QVERIFY(pAlternador->IsVisiblePropiedad(FilaAlternadorLista::Objeto3) && !pAlternador->IsVisiblePropiedad(FilaAlternadorLista::Objeto4));
}

// Each place holds an object and a process. The grid of FACTURA doesn't fit the table of the view,
// which makes it the object to be removed when the data of a process decides what comes next.
void tst_Listas::multivista()
{
    SolucionPrueba solucion;
    VCMapObjeto const *pCliente = solucion.Tabla("CLIENTE"), *pFactura = solucion.Tabla("FACTURA");
    VCMapObjeto *pVista = solucion.Nuevo(EMITipoMapObjeto::MultiVista, pCliente);
    VCMapObjeto const *pClientes = solucion.Nuevo(EMITipoMapObjeto::Rejilla, pCliente);
    VCMapObjeto const *pFacturas = solucion.Nuevo(EMITipoMapObjeto::Rejilla, pFactura);
    VCMapObjeto const *pProceso = solucion.Nuevo(EMITipoMapObjeto::Proceso, pCliente);
    QCOMPARE(Elecciones(pVista, FilaMultiVista::Objeto1).size(), 1);                      // only the grid, without "none"
    SetIdObjetoMultiVista(pVista, 0, IdTotal(pClientes));
    SetIdProcesoMultiVista(pVista, 0, pProceso->GetFullID());
    SetIdObjetoMultiVista(pVista, 1, IdTotal(pFacturas));
    SetIdProcesoMultiVista(pVista, 1, pProceso->GetFullID());
    QVERIFY(pVista->IsVisiblePropiedad(FilaMultiVista::Objeto3) && !pVista->IsVisiblePropiedad(FilaMultiVista::Objeto4));
    // Emptying an object takes its own process with it. The process at place 0 must survive, as
    // its object is still there.
    SetIdObjetoMultiVista(pVista, 1, VCIdentificadorTotal());
    QVERIFY(GetIdProcesoMultiVista(pVista, 1).IsEmpty());
    QVERIFY(!GetIdProcesoMultiVista(pVista, 0).IsEmpty());

    // If a process returns data that the next object can't show, this object is removed.
    SetIdObjetoMultiVista(pVista, 1, IdTotal(pFacturas));
    // Without a process at place 0 nothing contradicts the next object, so it stays. Setting the
    // process again is what triggers the removal; above, the same pair stood because the process
    // was set before the object.
    SetIdProcesoMultiVista(pVista, 0, VCIdentificadorRef());
    QVERIFY(!GetIdObjetoMultiVista(pVista, 1).IsEmpty());
    SetIdProcesoMultiVista(pVista, 0, pProceso->GetFullID());
    QVERIFY(GetIdObjetoMultiVista(pVista, 1).IsEmpty());
    QList<VCIdentificadorTotal> ids;
    GetIdObjetosMultiVista(pVista, ids);
    // The list has an entry for each of the five places, empty ones included, although only the
    // first is filled now. The similar function of the alternator returns just the filled ones.
    QCOMPARE(ids.size(), 5);
}

void tst_Listas::multipanel()
{
    SolucionPrueba solucion;
    VCMapObjeto const *pTabla = solucion.Tabla("CLIENTE");
    VCMapObjeto *pPanel = solucion.Nuevo(EMITipoMapObjeto::Multipanel, pTabla);
    // Gives the panel something to offer. Without this grid the empty list of choices below would
    // prove nothing about the mode.
    solucion.Nuevo(EMITipoMapObjeto::Rejilla, pTabla);
    QCOMPARE(GetColorFondoMultipanel(pPanel).getColor(QPalette::Active), QColor(Qt::white));
    QCOMPARE(GetZoomMultipanel(pPanel), 50);
    QVERIFY(Elecciones(pPanel, FilaMultipanel::Objeto).isEmpty());
    // The mode decides whether an object can be chosen at all. With this one the same grid is
    // offered that was held back before, and a field is asked for instead of a process.
    SetModoMultipanel(pPanel, EMIModoMultipanel::Multipartir);
    QVERIFY(pPanel->IsVisiblePropiedad(FilaMultipanel::Campo) && !pPanel->IsVisiblePropiedad(FilaMultipanel::Proceso));
    QVERIFY(!Elecciones(pPanel, FilaMultipanel::Objeto).isEmpty());
}

void tst_Listas::docks()
{
    SolucionPrueba solucion;
    VCMapObjeto *pMarco = solucion.Nuevo(EMITipoMapObjeto::Marco);
    VCMapObjeto *pDock = pMarco->NewObjeto(EMITipoMapObjeto::Dock);
    VCMapObjeto const *pFormulario = solucion.Nuevo(EMITipoMapObjeto::Formulario);
    VCMapObjeto const *pToolbar = solucion.Nuevo(EMITipoMapObjeto::Toolbar);
    // This form belongs to a table and must not be offered for the dock. It's here so that the
    // count of choices would be wrong if it were.
    solucion.Nuevo(EMITipoMapObjeto::Formulario, solucion.Tabla("CLIENTE"));
    VCEnumList lista;
    pDock->GetItemsPropiedad(FilaDock::Objeto, lista);
    QCOMPARE(lista.m_aValores.size(), 2);                           // the form without a table, and the toolbar
    // Fixes the order as well: forms come before toolbars.
    QCOMPARE(lista.m_aValores[0].value<VCIdentificadorTotal>(), IdTotal(pFormulario));
    QCOMPARE(lista.m_aValores[1].value<VCIdentificadorTotal>(), IdTotal(pToolbar));
    QCOMPARE(Elecciones(pMarco, FilaMarco::FormularioPrincipal).size(), 2);
    // A toolbar has no kind of window to choose, a form has. The dock is switched from one to the
    // other to show that the visibility follows the object each time.
    SetIdObjetoDock(pDock, IdTotal(pToolbar));
    QVERIFY(!pDock->IsVisiblePropiedad(FilaDock::TipoVentana));
    SetIdObjetoDock(pDock, IdTotal(pFormulario));
    QVERIFY(pDock->IsVisiblePropiedad(FilaDock::TipoVentana));
    // 9 is stored although it is no known position. The description must then be empty.
    pDock->SetDataPropiedad(FilaDock::Posicion, (signed char)9);
    QVERIFY(GetDescripcionPosicionDock(pDock).isEmpty());
}

// These tests need an application object with a user interface, since columnas reads and sets the
// application font.
QTEST_MAIN(tst_Listas)
#include "tst_listas.moc"
