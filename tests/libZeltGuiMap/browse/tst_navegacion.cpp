// The trees of a box, the list of solutions, the gallery and the window of views. The
// tests of the environment cover what isn't here.
#include "browse/gallery/vcdlggaleriaobjetos.h"
#include "browse/gallery/vcgaleriaobjetos.h"
#include "browse/gallery/vcgaleriaobjetosmodel.h"
#include "browse/projecttree/vcmapcajamodel.h"
#include "browse/projecttree/vcproyectomodel.h"
#include "browse/sites/vcsitiodialog.h"
#include "browse/sites/vcsitiosmodel.h"
#include "dialogosprueba.h"
#include "libZeltBasica/catalogue/solucionprueba.h"
#include "services/sessions/vcsitio.h"
#include "shell/mdi/vcmainwindowmapmdi.h"
#include "shell/vcsettings.h"
#include <QAbstractItemModelTester>
#include <QComboBox>
#include <QLabel>
#include <QLineEdit>
#include <QListWidget>
#include <QSignalSpy>
#include <QTabWidget>

using T = EMITipoMapObjeto;

// Writes the tree as text, with the children of a row in brackets: "A(B(UNO DOS)) TRES". nNiveles
// falls by one with each level, so 1 lists just the rows below padre.
static QString Filas(QAbstractItemModel const &modelo, QModelIndex const &padre = QModelIndex(), int nNiveles = 9)
{
    QStringList aszFilas;
    for (int n = 0; n < modelo.rowCount(padre); n++) {
        const QModelIndex fila = modelo.index(n, 0, padre);
        const bool bHijos = nNiveles > 1 && modelo.rowCount(fila) > 0;
        aszFilas.append(fila.data().toString() + (bHijos ? "(" + Filas(modelo, fila, nNiveles - 1) + ")" : QString()));
    }
    return aszFilas.join(' ');
}

// A window whose views are all labels, which is what makes the casts valid. The label's text
// identifies the view.
struct VentanaMDI : VCMainWindowMapMDI
{
    VentanaMDI() : VCMainWindowMapMDI("Prueba") {}
    QString GetUrlServidorKurio() override { return QString(); }
    QString GetUsuarioKurio() override { return QString(); }
    QString GetClaveConexionKurio() override { return QString(); }
    // Refuses to close view "A", so that the tests can see a close request fail.
    bool onPreCloseVistaMDI(int nIndex) override { return static_cast<QLabel *>(GetVistaMDI(nIndex))->text() != "A"; }
    QString Actual() const { return static_cast<QLabel *>(GetCurrentVistaMDI())->text(); }
};

class tst_Navegacion : public QObject
{
    Q_OBJECT

private slots:
    // Qt Test calls this slot once before the others, so the setting is stored before a gallery
    // opens.
    void initTestCase()
    {
        QCoreApplication::setOrganizationName("Korlan");
        VCSettings("GaleriaObjetos").setValue("VerAyuda", false);
    }

    void elArbolDelProyectoEsSuEspejo()
    {
        SolucionPrueba solucion;
        VCMapCaja *pCaja = solucion.pDatos;
        VCProyectoCarpeta *pA = pCaja->m_carpetaProyecto.NewCarpeta(), *pB = pA->NewCarpeta();
        pA->m_szTitulo = "A";
        pB->m_szTitulo = "B";
        VCProyectoModel modelo;
        // The tester checks the model at each of its signals. It's attached while the model is
        // empty, so it sees all the changes.
        const QAbstractItemModelTester probador(&modelo);
        modelo.SetCaja(pCaja);

        // A new object goes into the current project item: UNO and DOS into B. With no current
        // item, TRES goes to the root.
        pCaja->m_pItemProyectoActual = pB;
        QList<VCMapObjeto *> tablas {solucion.Tabla("UNO"), solucion.Tabla("DOS")};
        pCaja->m_pItemProyectoActual = nullptr;
        tablas.append(solucion.Tabla("TRES"));
        QSignalSpy inserciones(&modelo, &QAbstractItemModel::rowsInserted);
        modelo.AddObjetos(tablas);
        // Neighbouring rows are inserted together: one insertion for UNO and DOS in B, another for
        // TRES at the root.
        QCOMPARE(inserciones.count(), 2);
        QCOMPARE(Filas(modelo), "A(B(UNO DOS)) TRES");
        QCOMPARE(modelo.GetCarpeta(modelo.LocalizarObjeto(tablas.at(0))), pB);
        QVERIFY(!modelo.GetCarpeta(modelo.LocalizarObjeto(tablas.at(2))));

        // B is inside A, so moving A there would make a loop. The model refuses and returns an
        // invalid index.
        QVERIFY(!modelo.MoveCarpetaTo(pA, pB, -1).isValid());
        // B leaves A for the first row of the root. TRES then enters B at position 1, between UNO
        // and DOS.
        modelo.MoveCarpetaTo(pB, nullptr, 0);
        modelo.MoveItemTo(T::Tabla, VCIdentificadorPrimario("TRES"), pB, 1);
        QCOMPARE(Filas(modelo), "B(UNO TRES DOS) A");
        // The index is that of a table, and the folder that contains it is sorted.
        modelo.sortCarpeta(modelo.LocalizarObjeto(tablas.at(0)), true);
        QCOMPARE(Filas(modelo), "B(DOS TRES UNO) A");

        // Moves are accepted while this flag is true and refused while it's false. It's set back
        // afterwards.
        pCaja->m_bBloqueada = false;
        QVERIFY(!modelo.MoveItemTo(T::Tabla, VCIdentificadorPrimario("UNO"), pA, -1).isValid());
        pCaja->m_bBloqueada = true;
    }

    void entradaYSalidaDeUnObjeto()
    {
        SolucionPrueba solucion;
        solucion.pDatos->m_szNombre = "Datos";
        VCMapObjeto *pRejilla = solucion.Nuevo(T::Rejilla, solucion.Tabla("CLIENTES"));
        // The project names a process that doesn't exist in the box. Its row is still shown, but
        // it has no data in column 1 and can't be copied.
        solucion.pAplicacion->m_carpetaProyecto.NewItem(T::Proceso, VCIdentificadorPrimario("PERDIDO"));
        VCProyectoModel modelo;
        modelo.SetCaja(solucion.pAplicacion);
        // The grid belongs to the application but its table to the data box, so the text adds the
        // name of that box after the @.
        QCOMPARE(modelo.LocalizarObjeto(pRejilla).siblingAtColumn(2).data().toString(), "Lista: CLIENTES@Datos");
        QCOMPARE(modelo.index(1, 0).data().toString(), "PERDIDO");
        QVERIFY(!modelo.index(1, 1).data().isValid() && !modelo.IsCopiarEnabled(modelo.index(1, 0)));
    }

    void objetosPorTipos()
    {
        SolucionPrueba solucion;
        solucion.pDatos->m_szNombre = "Datos";
        VCMapObjeto *pTabla = solucion.Tabla("CLIENTES");
        solucion.pDatos->NewObjeto(T::Constante);
        VCMapCajaModel modelo;
        const QModelIndex caja = modelo.SetCaja(solucion.pDatos);
        // The branch of the tables hasn't been read yet, so there is no index to return. ARTICULOS
        // still appears below, when Filas goes into the branch.
        QVERIFY(!modelo.AddObjeto(solucion.Tabla("ARTICULOS")).isValid());
        // This is the first object of its type, so a new group appears, in its alphabetical place
        // between the other two.
        modelo.AddObjeto(solucion.pDatos->NewObjeto(T::IndiceComplejo));
        QCOMPARE(Filas(modelo, caja, 1), "Constantes Índices complejos Tablas");
        QCOMPARE(Filas(modelo, modelo.index(2, 0, caja)), "ARTICULOS CLIENTES");

        VCStringsMapIdiomas nombres;
        nombres.m_aszTextos.insert(VCStringsMapIdiomas::KeyLocale(QLocale("fr_FR")), "Clients");
        pTabla->SetNombres(nombres);
        QVERIFY(modelo.setData(modelo.LocalizarObjeto(pTabla).siblingAtColumn(1), "Clientes"));
        // The table had only a French name. The edit adds a text for another language and keeps
        // the French one, which makes 2.
        QCOMPARE(pTabla->GetNombres().m_aszTextos.size(), 2);
        // An identifier that differs from an existing one only in case is refused, and so is a new
        // name for the row of the box.
        QVERIFY(!modelo.setData(modelo.LocalizarObjeto(pTabla), "articulos") && !modelo.setData(caja, "otra"));
    }

    void soluciones()
    {
        VCMapEstibador *pEstibador = GetEstibador();
        pEstibador->m_aszServidores = QStringList {"krtl://vacio", "krtl://uno"};
        // Two servers are known but neither has a solution yet, so servers alone don't count.
        QVERIFY(!VCSitiosModel(VCSitiosModel::eTodas).HaySoluciones());
        VCSitio *pRemota = pEstibador->AddSitioRemoto("krtl://uno", "Remota", false);
        pEstibador->NewSitioLocal("Mia", false, QString())->m_bCargado = true;
        QCOMPARE(Filas(VCSitiosModel(VCSitiosModel::eTodas)), "krtl://uno(Remota) Local(Mia)");
        QCOMPARE(Filas(VCSitiosModel(VCSitiosModel::eCargadas)), "Local(Mia)");
        QCOMPARE(Filas(VCSitiosModel(VCSitiosModel::eSinCargar)), "krtl://uno(Remota)");

        VCSitioDialog nueva, propiedades;
        QString szAviso;
        // The handler must be in place before accept() shows the warning.
        AlAvisar(szAviso);
        nueva.accept();
        QCOMPARE(szAviso, "El nombre de la solución no puede estar vacío");
        propiedades.SetSolucion(pRemota);
        QVERIFY(propiedades.m_pServidor->currentText() == "krtl://uno" && !propiedades.m_pServidor->isEnabled());
        propiedades.accept();
        // Rejected is also the initial result of a QDialog, so this shows that accept() didn't
        // finish with success.
        QCOMPARE(propiedades.result(), QDialog::Rejected);
    }

    void loQueOfreceLaGaleria()
    {
        SolucionPrueba solucion;
        VCGaleriaObjetosModel datos(solucion.pDatos), aplicacion(solucion.pAplicacion);
        QCOMPARE(Filas(datos, {}, 1), "Principal");
        // The data box offers a single group, and its 15 rows are the types that can be created
        // there.
        QCOMPARE(datos.rowCount(datos.index(0, 0)), 15);
        QCOMPARE(Filas(aplicacion, {}, 1), "Datos Interfaz Vistas de datos Búsquedas Ejecución Otros objetos");
        QCOMPARE(Filas(aplicacion, aplicacion.index(3, 0)), "Búsqueda Cesta Localizador Lupa");
        VCMapCajaAplicacion sinDatos;
        const VCGaleriaObjetosModel sola(&sinDatos);
        // In an application box on its own, a form can be created but a grid can't.
        QVERIFY(sola.EsTipoParaGaleria(T::Formulario) && !sola.EsTipoParaGaleria(T::Rejilla));
    }

    void cadaTipoTieneSuAyuda()
    {
        SolucionPrueba solucion;
        const VCGaleriaObjetosModel datos(solucion.pDatos), aplicacion(solucion.pAplicacion);
        // Shared by the three languages, so a page that is the same in two of them, or for two
        // types, makes the check fail.
        QSet<QString> paginas;
        for (char const *pszIdioma : {"es_ES", "en_US", "zh_CN"}) {
            QLocale::setDefault(QLocale(pszIdioma));
            // The value -1 means that no type is chosen, and it has a page of its own. The test n
            // >= 0 keeps it away from EsTipoParaGaleria.
            for (int n = -1; n < NumeroTiposMapObjeto; n++) {
                if (n >= 0 && !datos.EsTipoParaGaleria(T(n)) && !aplicacion.EsTipoParaGaleria(T(n)))
                    continue;
                const QString szPagina = VCGaleriaObjetos::GetPaginaAyuda(T(n));
                QVERIFY2(szPagina.contains("<h1>") && !paginas.contains(szPagina), QByteArray::number(n));
                paginas.insert(szPagina);
            }
        }
        // The default locale belongs to the whole process, so it's set back for the slots that
        // follow.
        QLocale::setDefault(QLocale::c());
        QCOMPARE(VCGaleriaObjetos::GetPaginaAyuda(T::Campo), "Documentación pendiente");
    }

    void laGaleriaRecuerdaSuModoYSuEleccion()
    {
        SolucionPrueba solucion;
        // exec() blocks until the dialog closes, so the actions are registered before it. With
        // nothing chosen, the button gives -1.
        AlAbrirDialogo([](QWidget *pDialogo) { Boton(pDialogo, "Crear objeto")->click(); });
        QCOMPARE(VCDlgGaleriaObjetos(solucion.pDatos, nullptr).exec(), -1);
        // Escape also gives -1, yet the list mode and the entry found by typing are kept for the
        // next dialog.
        AlAbrirDialogo([](QWidget *pDialogo) {
            Boton(pDialogo, "Modo lista")->click();
            QTest::keyClicks(pDialogo->findChild<QListView *>(), "Tabla");
            QTest::keyClick(pDialogo, Qt::Key_Escape);
        });
        QCOMPARE(VCDlgGaleriaObjetos(solucion.pDatos, nullptr).exec(), -1);
        AlAbrirDialogo([](QWidget *pDialogo) {
            auto *pLista = pDialogo->findChild<QListView *>();
            QVERIFY(pLista->isVisible());
            // If passing over an entry changed the choice, the result would be the type of row 0
            // instead of Tabla.
            emit pLista->entered(pLista->model()->index(0, 0));          // the mouse passes over an entry on its way to the button
            Boton(pDialogo, "Crear objeto")->click();
        });
        QCOMPARE(VCDlgGaleriaObjetos(solucion.pDatos, nullptr).exec(), int(T::Tabla));
    }

    // Runs the same steps with each way of choosing a view. A negative mode selects tabs; the
    // others are passed to createStackedMDI.
    void vistas_data()
    {
        QTest::addColumn<int>("modo");
        QTest::newRow("tabs") << -1;
        QTest::newRow("combo box") << 0;
        QTest::newRow("list") << 1;
        QTest::newRow("no selector") << 7;
    }
    void vistas()
    {
        QFETCH(int, modo);
        VentanaMDI ventana;
        QLabel suelta;
        // Views can't be added until one of the create functions has been called. The refused
        // label lives on the stack, so the window must not take it.
        QCOMPARE(ventana.AddVistaMDI(&suelta, QIcon(), "X"), -1);
        if (modo < 0)
            ventana.createTabMDI(VentanaMDI::eCerrarConTeclas);
        else
            ventana.createStackedMDI(modo, VentanaMDI::eCerrarConTeclas);
        for (char const *pszVista : {"A", "B", "C", "D"})
            ventana.AddVistaMDI(new QLabel(pszVista), QIcon(), pszVista);
        ventana.show();
        QVERIFY(QTest::qWaitForWindowActive(&ventana));
        // Ctrl+F6 goes forward from D, the last view added, and wraps to A. A refuses Ctrl+F4. B
        // closes and gives way to C. Ctrl+F5 goes back to A and wraps to D, whose closing leads to
        // C.
        const std::pair<Qt::Key, char const *> aPasos[] = {{Qt::Key_F6, "A"}, {Qt::Key_F4, "A"}, {Qt::Key_F6, "B"}, {Qt::Key_F4, "C"},
                                                           {Qt::Key_F5, "A"}, {Qt::Key_F5, "D"}, {Qt::Key_F4, "C"}};
        for (auto const &[eTecla, pszActual] : aPasos) {
            QTest::keyClick(&ventana, eTecla, Qt::ControlModifier);
            QCOMPARE(ventana.Actual(), pszActual);
            // Only one of the modes has a combo box and another a list. Where there is one, it
            // must follow the current view after each key.
            if (auto const *pCombo = ventana.findChild<QComboBox *>())
                QCOMPARE(pCombo->currentText(), pszActual);
            if (auto const *pLista = ventana.findChild<QListWidget *>())
                QCOMPARE(pLista->currentItem()->text(), pszActual);
        }
        // B and D have been closed, so A and C remain.
        QCOMPARE(ventana.GetNumeroVistasMDI(), 2);
    }
};

QTEST_MAIN(tst_Navegacion)
#include "tst_navegacion.moc"
