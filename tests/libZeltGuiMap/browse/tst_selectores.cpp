/*
 * Drives the pickers of the map editor, the tree models and the dialogs around them, with Qt Test.
 * Each test works on a new sample store, picks rows by their path of visible texts, and checks the
 * identifier, path or pointer that comes out. Most dialog tests go through one helper, which shows
 * the dialog, makes a row current and presses Return, so that acceptance is tested as a user would
 * cause it. Data functions feed the tests of masks, references and control paths, and the last
 * tests change the project's file bank through its model.
 */
#include "boxes/sendasscript.h"
#include "browse/filebank/vcbankdirmodel.h"
#include "browse/filebank/vcbankdirselectfiledialog.h"
#include "browse/pickers/vccampostreeselectormodel.h"
#include "browse/pickers/vccontrolestreedlg.h"
#include "browse/pickers/vccontrolestreemodel.h"
#include "browse/pickers/vcdlgcampostree.h"
#include "browse/pickers/vcdlgenumselect.h"
#include "browse/pickers/vcdlgsubobjetos.h"
#include "browse/pickers/vclistamapobjetosdlg.h"
#include "browse/pickers/vclistamapobjetosmodel.h"
#include "browse/pickers/vcplataformassosdlg.h"
#include "browse/pickers/vcselectmapdlg.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/subcontrol.h"
#include "catalogue/frames/dock.h"
#include "catalogue/views/multivista.h"
#include "dialogosprueba.h"
#include "shell/vcapplicationmap.h"
#include "tiendaprueba.h"
#include <QAbstractItemModelTester>
#include <QTemporaryDir>
#include <QTreeView>

using ETipo = EMITipoMapObjeto;
using EFiltro = VCFiltroSubObjetos;

// The store is built by init() and destroyed by cleanup(), which Qt Test calls around each test
// function and each data row. A test may therefore add, rename or delete objects without affecting
// the next one.
class tst_Selectores : public QObject
{
    Q_OBJECT

    static QTreeView *Arbol(QDialog const &dlg) { return dlg.findChild<QTreeView *>(); }
    // Presses Return on a row. True: this has accepted the dialog.
    static bool Elige(QDialog &dlg, QString const &szFila)
    {
        dlg.show();
        // The key press below acts on the current row, so the row is set first. Fila finds it by
        // its texts joined with "/", for example "PEDIDOS/ESTADO/NAME".
        Arbol(dlg)->setCurrentIndex(Fila(*Arbol(dlg)->model(), szFila));
        Retrata(&dlg, dlg.metaObject()->className());
        QTest::keyClick(Arbol(dlg), Qt::Key_Return);
        // Both conditions are needed: a dialog that refuses the row must count as false, and so
        // must one that closes as rejected. Several tests use the same dialog again after either
        // answer.
        return !dlg.isVisible() && dlg.result() == QDialog::Accepted;
    }
    // Adds a control to the form, with its type set before its name. Returns the new object, so
    // that a caller can set more properties in the same expression.
    static VCMapObjeto *Control(VCMapObjeto *pFormulario, char const *pszID, EMITipoControl eTipo)
    {
        VCMapObjeto *pControl = pFormulario->NewObjeto(ETipo::Control);
        SetTipoControl(pControl, eTipo);
        return TiendaPrueba::Nombra(pControl, pszID);
    }
    void CreaControles();

    VCApplicationMap m_app {"Prueba"};
    std::unique_ptr<TiendaPrueba> t;

private slots:
    // The tests look up buttons and rows by Spanish texts such as "Invertir orden" or "Número", so
    // the locale is fixed once, before the first test, instead of being taken from the machine.
    void initTestCase() { m_app.SetCurrentLocale(QLocale("es_ES"), false); }
    void init() { t = std::make_unique<TiendaPrueba>(); }
    void cleanup()
    {
        t.reset();
        // camposPorMascaras turns this global flag on. It is reset here and not at the end of that
        // test, because a failed QVERIFY or QCOMPARE leaves the test function at once, while
        // cleanup() still runs.
        GetEstibador()->m_bModoEdicion = false;
    }

    void camposPorMascaras_data();
    void camposPorMascaras();
    void sendasDeCampos();
    void camposMarcados();
    void dialogoDeOrdenar();
    void dialogoDeSubObjetos();
    void dialogoDeLista();
    void dialogoDeEnumeracion();
    void objetoRecordado();
    void referenciasDeTablas_data();
    void referenciasDeTablas();
    void sendasDeControles_data();
    void sendasDeControles();
    void soloContenedores();
    void plataformas();
    void bancoEnCarpetaSinCargar();
    void carpetaComoUnaTabla();
    void bancoRechaza();
    void ficheroDelBanco();
};

// "on" and "off" are masks of field kinds to keep and to leave out, and "estilosOn" is a mask of
// styles to keep. "campos" holds the rows expected below the table, and "deEstado" those below its
// field ESTADO.
void tst_Selectores::camposPorMascaras_data()
{
    QTest::addColumn<bool>("expandir");
    QTest::addColumn<uint>("on");
    QTest::addColumn<uint>("off");
    QTest::addColumn<uint>("estilosOn");
    QTest::addColumn<QString>("campos");
    QTest::addColumn<QString>("deEstado");
    QTest::newRow("no masks") << true << 0u << 0u << 0u << "ID FECHA CLIENTE ESTADO TOTAL FOTO SECRETO" << "NAME ICON";
    // With links expanded, CLIENTE stays although it isn't a date itself. The row "closed links
    // are filtered" has the same mask without expanding, and there only FECHA is left.
    QTest::newRow("links stay for what is behind") << true << uint(EFiltro::Fecha) << 0u << 0u << "FECHA CLIENTE" << "";
    // ESTADO stays in the list while its own rows, NAME and ICON, are dropped, so "deEstado" is
    // empty.
    QTest::newRow("numbers keep the static link") << true << uint(EFiltro::Numerico) << 0u << 0u << "ID CLIENTE ESTADO TOTAL SECRETO" << "";
    // The mask acts on both levels: FOTO goes from the table, and ICON from the rows below ESTADO.
    QTest::newRow("no pictures") << true << 0u << uint(EFiltro::Dibujo) << 0u << "ID FECHA CLIENTE ESTADO TOTAL SECRETO" << "NAME";
    QTest::newRow("closed links are filtered") << false << uint(EFiltro::Fecha) << 0u << 0u << "FECHA" << "";
    QTest::newRow("by style") << false << 0u << 0u << uint(VCMapObjeto::Privado) << "SECRETO" << "";
}

void tst_Selectores::camposPorMascaras()
{
    QFETCH(bool, expandir);
    QFETCH(uint, on);
    QFETCH(uint, off);
    QFETCH(uint, estilosOn);
    // SECRETO is expected among the fields here, in edit mode. In sendasDeCampos, which runs
    // without edit mode, the formula "#SECRETO" must not be found.
    GetEstibador()->m_bModoEdicion = true;
    VCCamposTreeModel model;
    const QModelIndex tabla = model.setMapTabla(t->pPedidos, expandir, false, on, off, estilosOn);
    QTEST(Filas(model, tabla), "campos");
    const QModelIndex estado = Fila(model, "PEDIDOS/ESTADO");
    // Where the masks remove ESTADO the index is invalid, and an invalid index means the root of
    // the model. Filas would then list the top rows, so an empty text is compared instead.
    QTEST(estado.isValid() ? Filas(model, estado) : QString(), "deEstado");
}

void tst_Selectores::sendasDeCampos()
{
    VCCamposTreeModel model;
    // The two lists run in parallel: the identifier EXT at position 0 goes with the table at
    // position 0. They are filled before setMapTabla, which builds the rows.
    model.m_aIdsExtensiones = {VCIdentificadorPrimario("EXT")};
    model.m_aTablasExtensiones = {t->pClientes};
    // The last argument adds the row ".Ninguno" in front, so the table is at row 1 instead of 0.
    QCOMPARE(model.setMapTabla(t->pPedidos, true, true).row(), 1);
    QCOMPARE(Filas(model), ".Ninguno PEDIDOS EXT");
    // A round trip from formula to index and back. One "#" starts a field of the table and "##" an
    // extension. CLIENTE.MATRIZ.MATRIZ.NAME follows the same link twice, as MATRIZ leads from
    // clients to clients.
    for (QByteArray baFormula : {"#FECHA", "#CLIENTE.MATRIZ.MATRIZ.NAME", "#ESTADO.ICON", "##EXT", "##EXT.MATRIZ.ID"}) {
        QModelIndex index;
        QVERIFY2(model.GetIndexFromFormula(VCFormula(baFormula), index), baFormula);
        QCOMPARE(model.getIdCampo(index.siblingAtColumn(1), true), baFormula);
        // Without the prefix the identifier has no "#" at all, so "##EXT.MATRIZ.ID" gives
        // "EXT.MATRIZ.ID". replace() changes baFormula in place, which is why the loop takes a
        // copy and this comparison comes last.
        QCOMPARE(model.getIdCampo(index, false), baFormula.replace("#", ""));
    }
    // A formula has an index only if it names one visible field exactly: an empty text, another
    // case, an unknown last part and a calculation are all refused.
    for (char const *pszAjena : {"", "#fecha", "#CLIENTE.MATRIZ.NADA", "#TOTAL+1", "#SECRETO"}) {
        QModelIndex index;
        QVERIFY2(!model.GetIndexFromFormula(VCFormula(pszAjena), index), pszAjena);
    }
}

void tst_Selectores::camposMarcados()
{
    VCCamposTreeSelectorModel model;
    const QModelIndex tabla = model.setMapTabla(t->pClientes);
    // NAME is checked by itself before its table. Checking the table must then add the other
    // fields without counting NAME again, and NAME keeps position 0.
    model.setData(Fila(model, "CLIENTES/NAME"), Qt::Checked, Qt::CheckStateRole);
    model.setData(tabla, Qt::Checked, Qt::CheckStateRole);
    QCOMPARE(model.GetNumIndicesChecked(), 4);               // the three fields once each, and the table
    QCOMPARE(model.GetIndexChecked(0).data(), "NAME");
    // Unchecking the table also clears its fields, including NAME, which had been checked
    // separately.
    model.setData(tabla, Qt::Unchecked, Qt::CheckStateRole);
    QVERIFY(!model.HayChecks());

    model.AddYaSeleccionado("#NAME");
    // A field that was already selected gets its own text colour. The mark belongs to the whole
    // path, so the NAME behind MATRIZ doesn't get it.
    QVERIFY(Fila(model, "CLIENTES/NAME").data(Qt::ForegroundRole).isValid());
    QVERIFY(!Fila(model, "CLIENTES/MATRIZ/NAME").data(Qt::ForegroundRole).isValid());
    model.setData(tabla, Qt::Checked, Qt::CheckStateRole);
    // Setting another table must drop the checks, whose indices belong to the rows of the earlier
    // one.
    model.setMapTabla(t->pPedidos);
    QVERIFY(!model.HayChecks());
}

void tst_Selectores::dialogoDeOrdenar()
{
    VCDlgCamposTree dlg(true, t->pPedidos, true, false, 0, EFiltro::Dibujo, 0, 0);
    dlg.SetTitulo("Ordenar", true);
    QCOMPARE(dlg.windowTitle(), "Pedidos: Ordenar");
    // The row of the table itself isn't a field, so Return on it must not accept the dialog.
    QVERIFY(!Elige(dlg, "PEDIDOS"));
    Boton(&dlg, "Invertir orden")->click();
    QVERIFY(Elige(dlg, "PEDIDOS/ESTADO/NAME"));
    // The result starts at the table: neither the table's name nor the "#" of formulas is part of
    // it.
    QCOMPARE(dlg.m_szIdCampo, "ESTADO.NAME");
    QVERIFY(dlg.m_bInvertirOrden);
}

void tst_Selectores::dialogoDeSubObjetos()
{
    VCDlgSubObjetos dlg(t->pPedidos, ETipo::Campo, 0, EFiltro::Dibujo | EFiltro::Formula, 0, 0, 2);
    QAbstractItemModel *pModel = Arbol(dlg)->model();
    // As long as it lives, the tester checks the model's structure and its change signals, and
    // reports any breach as a failure of this test.
    const QAbstractItemModelTester tester(pModel);
    // The rows show the names of the fields in alphabetical order, not their identifiers. The row
    // "Importe" therefore returns TOTAL below.
    QCOMPARE(Filas(*pModel, pModel->index(0, 0)), "Cliente Estado Fecha Importe Número");
    QVERIFY(!Elige(dlg, "Pedidos"));
    QVERIFY(Elige(dlg, "Pedidos/Importe"));
    QCOMPARE(dlg.m_idSubObjeto.GetTexto(), "TOTAL");
}

void tst_Selectores::dialogoDeLista()
{
    VCListaMapObjetosDlg dlg({t->pPedidos, t->pFormulario});
    dlg.GetModel()->SetModoUsuarioFinal();
    QVERIFY(Elige(dlg, "Formulario"));
    QCOMPARE(dlg.m_pMapObjeto, t->pFormulario);
}

void tst_Selectores::dialogoDeEnumeracion()
{
    VCEnumList lista;
    lista.addItem("Alta", 4);
    lista.addItem("Baja", 7);
    // The same steps must work with the combo box and without it.
    for (bool bCombo : {true, false}) {
        VCDlgEnumSelect dlg(nullptr, "Nuevo trigger", "Seleccione el tipo de trigger:", ETipo::Trigger, bCombo);
        dlg.show();
        Boton(&dlg, "Aceptar")->click();
        QCOMPARE(dlg.result(), QDialog::Rejected);           // nothing to choose
        dlg.SetEnumList(lista);
        dlg.show();
        // Keyboard focus needs an active window. The key then goes to the widget that has the
        // focus, so this code needn't know which kind of list the dialog shows.
        QVERIFY(QTest::qWaitForWindowActive(&dlg));
        QTest::keyClick(dlg.focusWidget(), Qt::Key_Down);
        Retrata(&dlg, "VCDlgEnumSelect");
        Boton(&dlg, "Aceptar")->click();
        // One step down leads from "Alta" to "Baja". The result is the value given with the item,
        // 7, and not its position, 1.
        QCOMPARE(dlg.GetSelectedEnum(), 7);
    }
}

void tst_Selectores::objetoRecordado()
{
    VCMapObjeto *pPlazo = t->pFormulario->GetObjeto(ETipo::Variable, VCIdentificadorPrimario("PLAZO"));
    {
        // This dialog is destroyed at the end of the block, so the selection that the next one
        // starts with can't come from its widgets.
        VCSelectMapObjetoDlg dlg(t->pAplicacion, true);
        const QAbstractItemModelTester tester(Arbol(dlg)->model());
        QVERIFY(!Elige(dlg, "Tienda/Formularios"));
        QVERIFY(Elige(dlg, "Tienda/Formularios/PEDIDO/Variables/PLAZO"));
    }
    QCOMPARE(VCSelectMapObjetoDlg(t->pAplicacion, true).GetMapObjetoSelect(), pPlazo);
    // The remembered object no longer exists after this, and a new dialog must start without a
    // selection instead of returning the old pointer.
    t->pFormulario->DeleteObjeto(pPlazo);
    QVERIFY(!VCSelectMapObjetoDlg(t->pAplicacion, true).GetMapObjetoSelect());

    VCSelectMapObjetoDlg sinAplicacion(t->pDatos, true);
    // The form belongs to the application and not to the data project that this dialog shows, so
    // nothing gets selected and "Aceptar" stays disabled.
    sinAplicacion.SetMapObjetoSelect(t->pFormulario);
    sinAplicacion.show();
    QVERIFY(!Boton(&sinAplicacion, "Aceptar")->isEnabled());
}

// A table is referred to with its project, an index by its own identifier, and a field by its path
// from the table. Group rows such as "Campos" or "Índices" never enter the reference.
void tst_Selectores::referenciasDeTablas_data()
{
    QTest::addColumn<QString>("fila");
    QTest::addColumn<QString>("referencia");
    QTest::newRow("table") << "Tienda datos/PEDIDOS" << "DAT/PEDIDOS";
    QTest::newRow("index") << "Tienda datos/PEDIDOS/Índices/POR_FECHA" << "POR_FECHA";
    QTest::newRow("static name") << "Tienda datos/PEDIDOS/Campos/ESTADO/NAME" << "ESTADO.NAME";
    QTest::newRow("through links") << "Tienda datos/PEDIDOS/Campos/CLIENTE/MATRIZ/NAME" << "CLIENTE.MATRIZ.NAME";
}

void tst_Selectores::referenciasDeTablas()
{
    QFETCH(QString, fila);
    // The index must exist before the dialog is created, as one of the data rows selects it.
    t->Hijo(t->pPedidos, ETipo::Indice, "POR_FECHA");
    VCSelectMapTablaDlg dlg(t->pAplicacion);
    // The dialog is opened for the application, but its single top row is the data project, with
    // which each path of the data begins.
    QCOMPARE(Arbol(dlg)->model()->rowCount(), 1);
    QVERIFY(Elige(dlg, fila));
    QTEST(dlg.GetIdObjetoSelect(), "referencia");
}

// Creates tabs with a sub-form, and a data view with a multi-view, which contains a grid
// and itself. The frame docks the sub-form.
void tst_Selectores::CreaControles()
{
    VCMapObjeto *pSubformulario = t->Nombra(t->Nuevo(ETipo::Formulario, t->pPedidos), "NOTAS");
    Control(pSubformulario, "TEXTO", EMITipoControl::CajaDeTexto);
    VCMapObjeto *pRejilla = t->Nombra(t->Nuevo(ETipo::Rejilla, t->pPedidos), "LISTA");
    t->Hijo(pRejilla, ETipo::Columna, "FECHA");
    VCMapObjeto *pMultiVista = t->Nombra(t->Nuevo(ETipo::MultiVista, t->pPedidos), "VARIAS");
    SetIdObjetoMultiVista(pMultiVista, 0, IdTotal(pRejilla));
    // The second part is the multi-view itself. Code that follows the parts without noticing this
    // would never end.
    SetIdObjetoMultiVista(pMultiVista, 1, IdTotal(pMultiVista));

    Control(t->pFormulario, "BOTON", EMITipoControl::Boton);
    Control(t->pFormulario, "LAYOUT", EMITipoControl::Layout);
    VCMapObjeto *pFichas = Control(t->pFormulario, "FICHAS", EMITipoControl::SeparadorDeFormularios);
    VCMapObjeto *pPestana = pFichas->NewObjeto(ETipo::Subcontrol);
    // The tab UNA and the dock LADO below show the same sub-form, so its control TEXTO can be
    // reached by two paths: FICHAS.UNA.TEXTO and .AUTOEXEC.LADO.TEXTO.
    SetFormularioSubcontrol(pPestana, pSubformulario->GetFullID());
    t->Nombra(pPestana, "UNA");
    SetIdObjetosControl(Control(t->pFormulario, "VISTA", EMITipoControl::VistaDeDatos), {IdTotal(pMultiVista)});

    VCMapObjeto *pDock = t->Hijo(t->pAplicacion, ETipo::Marco, "AUTOEXEC")->NewObjeto(ETipo::Dock);
    SetIdObjetoDock(pDock, IdTotal(pSubformulario));
    t->Nombra(pDock, "LADO");
}

void tst_Selectores::sendasDeControles_data()
{
    QTest::addColumn<QString>("buscada");
    QTest::addColumn<QString>("hallada");
    // These paths must come back unchanged. A path that begins with a dot starts at the frame, the
    // others at the form. The multi-view isn't named in the path of what it contains: the column
    // is VISTA.LISTA.FECHA, without VARIAS.
    for (char const *pszSenda : {"", "BOTON", "FICHAS.UNA.TEXTO", ".AUTOEXEC", ".AUTOEXEC.STATUS_BAR", ".AUTOEXEC.LADO.TEXTO", "VISTA.LISTA.FECHA"})
        QTest::newRow(*pszSenda ? pszSenda : "the form") << pszSenda << pszSenda;
    QTest::newRow("unknown part is passed over") << "NADA.BOTON" << "BOTON";
    QTest::newRow("layouts have no row") << "LAYOUT" << "";
    QTest::newRow("another frame") << ".OTRO.STATUS_BAR" << "";
    QTest::newRow("multi-view inside itself") << "VISTA.VARIAS" << "";
}

void tst_Selectores::sendasDeControles()
{
    QFETCH(QString, buscada);
    // The controls must be there before the dialog is built from the form.
    CreaControles();
    VCControlesTreeDlg dlg(t->pFormulario, false, true);
    dlg.SetControlSelect(buscada);
    QTEST(dlg.GetControlSelect(), "hallada");
    Retrata(&dlg, "VCControlesTreeDlg");
}

void tst_Selectores::soloContenedores()
{
    CreaControles();
    VCControlesTreeModel model(t->pFormulario, true, false);
    const QAbstractItemModelTester tester(&model);
    QCOMPARE(Filas(model, Fila(model, "PEDIDO")), "FICHAS VISTA");
    // The grid has no rows below it here, as its columns aren't containers. This also proves that
    // VISTA.LISTA was found, because an invalid index would list the top row.
    QCOMPARE(Filas(model, model.GetIndexIDCompuesto("VISTA.LISTA")), "");

    const VCControlesTreeModel deMarco(t->pAplicacion->GetObjeto(ETipo::Marco, VCIdentificadorPrimario("AUTOEXEC")), false, false);
    QString szSenda;
    deMarco.GetIDCompuesoAt(Fila(deMarco, "AUTOEXEC/LADO/TEXTO"), szSenda);
    // Seen from the frame itself, the path has no ".AUTOEXEC." in front.
    QCOMPARE(szSenda, "LADO.TEXTO");
}

void tst_Selectores::plataformas()
{
    VCPlataformasSosDlg dlg;
    const QAbstractItemModelTester tester(Arbol(dlg)->model());
    // One dialog takes the three values in turn, so each must replace the selection before it. The
    // unknown system and a generic one need a row of their own, too.
    for (VSysInfo::ePlatformSO eSO : {VSysInfo::OsUnknow, VSysInfo::GetPlatformSOGenerico(VSysInfo::PlatformWindows, 0), VSysInfo::OsLINUX}) {
        dlg.SetPlatformSOSelect(eSO);
        QVERIFY(Arbol(dlg)->currentIndex().isValid());
        QCOMPARE(dlg.GetPlatformSOSelect(), eSO);
    }
    Retrata(&dlg, "VCPlataformasSosDlg");
}

// A folder that wasn't expanded before keeps its files when it gets another one.
void tst_Selectores::bancoEnCarpetaSinCargar()
{
    const QTemporaryDir disco;
    // Creates an empty file on disk. The temporary QFile closes it at the end of the statement,
    // before it is imported.
    QVERIFY(QFile(disco.filePath("leeme.txt")).open(QIODevice::WriteOnly));
    VCBankDir &banco = t->pAplicacion->m_bankDir;
    VCBankDirModel model;
    model.setBankDir(&banco, false);
    const QModelIndex js = model.index(0, 0);
    const QModelIndex nuevo = model.NuevoFichero(js, "js");
    const QAbstractItemModelTester tester(&model);
    // The target is a file, not a folder, so the import goes to the folder that contains it, after
    // the files already there.
    QVERIFY(model.ImportarFichero(nuevo, disco.filePath("leeme.txt")).isValid());
    QCOMPARE(Filas(model, js), "util.js Nuevo.js leeme.txt");

    model.EliminarItemAt(nuevo);
    QVERIFY(banco.GetItemFromPath("js/util.js") && !banco.GetItemFromPath("js/Nuevo.js"));
    const QModelIndex carpeta = model.NuevaCarpeta(QModelIndex());
    QVERIFY(model.setData(carpeta, "lib"));
    model.MoverItem(js, carpeta);
    QCOMPARE(model.getBankItem(model.GetIndexByPath("lib/js/util.js"))->GetFullPathSinProyecto(), "lib/js/util.js");
    // For a path whose last part doesn't exist, the index of the deepest folder found is returned,
    // here "js".
    QCOMPARE(model.GetIndexByPath("lib/js/otro.js").data(), "js");
    QCOMPARE(model.GetIndexByPath("lib/js/util.js").siblingAtColumn(2).data(), "1 KB");
}

// The project's history of tables contains names that look like the path of a folder in scripts. Renaming the
// folder changes the scripts, but not the history.
void tst_Selectores::carpetaComoUnaTabla()
{
    // The text has the form of the full path of a folder CLIENTES in this project. The history and
    // the script get the same contents, so only the kind of file can make the difference.
    const QByteArray baTabla = "{\"" + t->pAplicacion->m_szID.toUtf8() + "/CLIENTES\": 1}";
    VCBankFile *pHistoria = t->Fichero(&t->pAplicacion->m_bankDir, VCBankItem::GetNombreHistoria().toUtf8(), baTabla);
    VCBankFile *pGuion = t->Fichero(&t->pAplicacion->m_bankDir, "a.js", baTabla);
    VCBankDirModel model;
    model.setBankDir(&t->pAplicacion->m_bankDir, false);
    const QModelIndex carpeta = model.NuevaCarpeta(QModelIndex());
    QVERIFY(model.setData(carpeta, "CLIENTES"));
    // Two files contain the path, but only the script counts as naming it.
    QCOMPARE(GetQuienesNombranSenda(model.getBankItem(carpeta)->GetFullPath()).size(), 1);
    QVERIFY(model.setData(carpeta, "lib"));
    QCOMPARE(pHistoria->m_baContenido, baTabla);
    QVERIFY(pGuion->m_baContenido != baTabla);
}

void tst_Selectores::bancoRechaza()
{
    // Differs only in case from js/util.js. It stands beside the folder js, so it is also what
    // makes the new name "util.js" for that folder clash below.
    t->Fichero(&t->pAplicacion->m_bankDir, "UTIL.JS", "");
    VCBankDirModel model;
    model.setBankDir(&t->pAplicacion->m_bankDir, true);
    const QModelIndex js = Fila(model, "Tienda/js");
    for (char const *pszNombre : {"", "..", "a/b", "util.js"})
        QVERIFY2(!model.setData(js, pszNombre), pszNombre);
    // The parent of js is the row of the project, which can't be renamed here.
    QVERIFY(!model.setData(js.parent(), "raiz"));
    // A folder can't be moved into itself, not even when the target is a file inside it.
    QVERIFY(!model.MoverItem(js, Fila(model, "Tienda/js/util.js")).isValid());
    QVERIFY(!model.MoverItem(Fila(model, "Tienda/UTIL.JS"), js).isValid());

    // From here on the project isn't locked for changes, and each operation that was possible in
    // the other tests must be refused.
    t->pAplicacion->m_bBloqueada = false;
    QVERIFY(!model.setData(js, "lib") && !model.NuevaCarpeta(js).isValid() && !model.ImportarDir(js, QDir::current()).isValid());
    // The result of the deletion isn't looked at, so the list of rows has to show that js is still
    // there.
    model.EliminarItemAt(js);
    QCOMPARE(Filas(model, js.parent()), "js UTIL.JS");
}

void tst_Selectores::ficheroDelBanco()
{
    VCBankDirSelectFileDialog dlg(t->pAplicacion, true);
    QVERIFY(!Elige(dlg, "Tienda/js"));
    QVERIFY(Elige(dlg, "Tienda/js/util.js"));
    // A file of the dialog's own project is written with a macro in place of the project's
    // identifier, and has no project description. A file of another project gets both the
    // identifier and the description.
    QCOMPARE(dlg.GetPathItemSelect(), "(CurrentProject)/js/util.js");
    QCOMPARE(dlg.GetDescripcionProjectItemSelect(), "");
    QVERIFY(Elige(dlg, "Tienda datos/base.js"));
    QCOMPARE(dlg.GetPathItemSelect(), t->pDatos->m_szID + "/base.js");
    QCOMPARE(dlg.GetDescripcionProjectItemSelect(), "Tienda datos");

    // Folders, refused at the start of this test, can now be accepted.
    dlg.m_bSeleccionarCarpetas = true;
    dlg.SelectItemByPath("(CurrentProject)/js");
    dlg.show();
    // Switches the macros off, so the path now begins with the identifier of the project, although
    // it was selected by the macro.
    Boton(&dlg, "Aplicar macros")->click();
    Boton(&dlg, "Aceptar")->click();
    QCOMPARE(dlg.GetPathItemSelect(), t->pAplicacion->m_szID + "/js");
}

QTEST_MAIN(tst_Selectores)
#include "tst_selectores.moc"
