// Follows docs/application.md: from an empty folder to an application that runs on a second server.
#include "asistentesolucion.h"
#include "browse/gallery/vcgaleriaobjetosmodel.h"
#include "controls/vcpvcontrollista.h"
#include "forms/vcpvcontrolformulario.h"
#include "controls/grids/vcpvcontrolrejilla.h"
#include "controls/grids/vcrejillamodel.h"
#include "paquetesprueba.h"
#include "records/vckeydirarray.h"
#include "records/vcregistro.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vctabladir.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "properties/values/vceditbrowseridiomas.h"
#include "road/listasprueba.h"
#include "shell/itemviews/vccombotree.h"
#include "shell/itemviews/vctreeview.h"
#include <QCheckBox>
#include <QHeaderView>
#include <QMenu>
#include <QTabWidget>
#include <QTableView>
#include <QToolButton>
#include <QTreeWidget>

using T = EMITipoMapObjeto;

// Clicks 8 pixels from the left edge at mid height. The QVERIFY here, as in the other helpers,
// returns only from the helper itself: the caller goes on, with the test already marked as failed.
static void Pincha(QWidget *pWidget)
{
    QVERIFY(pWidget);
    QTest::mouseClick(pWidget, Qt::LeftButton, {}, QPoint(8, pWidget->height() / 2));
}

// Returns the first row below padre whose text begins with szTexto.
static QModelIndex FilaConTexto(QAbstractItemModel const *pModel, QString const &szTexto, QModelIndex const &padre = {})
{
    // match() compares beginnings by default and searches only the rows directly below padre, so
    // callers pass the parent of the row they want. Without a hit, value(0) yields an invalid
    // index, which PinchaFila reports. The rowCount check keeps an invalid start index away from
    // match().
    return pModel->rowCount(padre) ? pModel->match(pModel->index(0, 0, padre), Qt::DisplayRole, szTexto).value(0) : QModelIndex();
}

static void PinchaFila(QAbstractItemView *pVista, QModelIndex const &fila)
{
    QVERIFY(fila.isValid());
    // visualRect() gives viewport coordinates, so a row that is scrolled out of view has to be
    // brought in before its centre can be clicked.
    pVista->scrollTo(fila);
    pVista->setFocus();
    QTest::mouseClick(pVista->viewport(), Qt::LeftButton, {}, pVista->visualRect(fila).center());
}

static void PinchaFila(QAbstractItemView *pVista, QString const &szTexto)
{
    // The view is often the result of a cast or a search and may be null. The check has to come
    // before pVista->model() and names the row that was wanted.
    QVERIFY2(pVista, qPrintable(szTexto));
    PinchaFila(pVista, FilaConTexto(pVista->model(), szTexto));
}

// Sends keys to the widget that has the focus in this window. "\t" and "\r" are keys too.
static void Teclea(QWidget *pVentana, QString const &szTeclas)
{
    // The focus widget is looked up again for each character, because "\t" moves the focus and
    // "\r" can bring up another wizard page. "Ventas\r" followed by more text thus reaches
    // whatever has the focus by then.
    for (const QChar c : szTeclas) {
        QKeyEvent china(QEvent::KeyPress, 0, Qt::NoModifier, c);          // QTest can't send this character as a key
        // toLatin1() returns 0 for a character outside Latin-1. So "M" goes out as a key click,
        // while "王" is sent as a key press with key code 0 that carries just the text.
        if (c.toLatin1())
            QTest::keyClick(pVentana->focusWidget(), c.toLatin1());
        else
            QCoreApplication::sendEvent(pVentana->focusWidget(), &china);
    }
}

// Each test plays a developer, who builds a solution through the wizards, and in some tests also a
// user, who opens the result in the client. Both run in this process but not at the same time:
// AbreCliente ends the environment, and CierraCliente must run before the environment is started
// again. The server belongs to e and keeps running through these changes. Unexpected messages
// gather in m_pAvisos and make cleanup() fail.
class tst_EntornoDesdeCero : public QObject
{
    Q_OBJECT

    // --- The developer ---

    // Chooses a command and answers its dialog. If the dialog is still open then, closes
    // it and fails, instead of waiting forever.
    void Responde(QString const &szEntrada, std::function<void(QWidget *)> const &responde) const
    {
        // The answer is registered before the command is chosen, because the dialog opens within
        // Elige(). The lambda holds references to the parameters, so it has to run before Responde
        // returns.
        AlAbrirDialogo([&](QWidget *pDialogo) {
            QApplication::setActiveWindow(pDialogo);
            responde(pDialogo);
            // Read before close(), which hides the dialog and would make each answer look as if it
            // had finished the dialog.
            const bool bAbierto = pDialogo->isVisible();
            pDialogo->close();
            QVERIFY2(!bAbierto, qPrintable(szEntrada));
        });
        e->Elige(szEntrada);
    }
    void Sigue(QWidget *pAsistente, char const *pszFoto) const
    {
        // The picture comes first, since Return leaves the page.
        e->Foto(QString("desdecero_") + pszFoto, pAsistente);
        Teclea(pAsistente, "\r");
    }
    void NuevaSolucion()
    {
        QCOMPARE(e->m_servidor.Verbo({"user", "ana"}), 0);
        // The order matters: the server has to run before the environment can connect to it, and
        // && stops at the first step that fails.
        QVERIFY(e->m_servidor.Empieza() && e->Empieza() && e->Solucion().Conecta(QUrl(e->GetUrl(""))));
        Responde("Nueva solución", [](QWidget *pAsistente) { RellenaNuevaSolucion(pAsistente, "Tienda", "Datos", "Tienda"); });
    }
    void VeAProyecto(QString const &szNombre) const
    {
        PinchaFila(e->EnDock<QAbstractItemView>("Solucion"), szNombre);
        // PinchaFila accepts a row that merely begins with the name, so the click could land on
        // another project. Comparing the full name of the current box catches this.
        QCOMPARE(e->Ventana().GetCajaActual()->m_szNombre, szNombre);
    }
    // bTodo ticks every optional field, index and master.
    void NuevaTabla(QString const &szPlural, QString const &szTipo, bool bTodo = false) const
    {
        Responde("Nueva tabla", [&](QWidget *pAsistente) {
            // The singular is the plural without its last letter: "Clientes" gives "Cliente". Only
            // plurals made by adding one letter fit.
            Teclea(pAsistente, szPlural + '\t' + szPlural.chopped(1));
            PinchaFila(pAsistente->findChild<QListWidget *>(), szTipo);
            e->Foto("desdecero_tabla", pAsistente);
            // Goes on until the last page disables the button, so the pages needn't be counted and
            // the loop fits each type of table, however many pages it has.
            while (Boton(pAsistente, "Siguiente >")->isEnabled()) {
                Pincha(Boton(pAsistente, "Siguiente >"));
                // Runs after the click, so it takes the page that the click led to. The first
                // page, with the names and the type, is not touched.
                if (bTodo)
                    MarcaTodo(static_cast<VCComplexWizard *>(pAsistente)->historial.last());
            }
            Teclea(pAsistente, "\r");
        });
    }
    static void MarcaTodo(QWidget const *pPagina)
    {
        // Sets the state instead of clicking, so boxes that the wizard has already ticked stay
        // ticked.
        for (QCheckBox *pCasilla : pPagina->findChildren<QCheckBox *>())
            pCasilla->setChecked(true);
        for (QListWidget *pLista : pPagina->findChildren<QListWidget *>()) {
            for (int n = 0; n < pLista->count(); n++)
                pLista->item(n)->setCheckState(Qt::Checked);
        }
    }
    // Chooses the table. The wizard then proposes a name.
    static void EligeTabla(QWidget *pAsistente, QString const &szTabla)
    {
        // Takes the dialog's first combo box. The final tab moves the focus on and so ends the
        // entry.
        pAsistente->findChild<QComboBox *>()->setFocus();
        Teclea(pAsistente, szTabla + "@\t");
    }
    // szNombre: name for a second form, which gets a button to delete the record. If
    // empty, the form is named after the table.
    void NuevoFormulario(QString const &szTabla, QString const &szNombre = QString()) const
    {
        Responde("Nuevo formulario", [&](QWidget *pAsistente) {
            EligeTabla(pAsistente, szTabla);
            // Must follow EligeTabla: the wizard proposes a name when the table is chosen, and
            // that could replace a name entered earlier.
            if (!szNombre.isEmpty())
                pAsistente->findChild<VCEditBrowserIdiomas *>()->GetEditor()->setText(szNombre);
            PinchaFila(pAsistente->findChild<QListWidget *>(), "1 bloque");
            Sigue(pAsistente, "formulario");
            Pincha(Boton(pAsistente, "Añadir toda la tabla"));
            if (!szNombre.isEmpty())
                AnadeBotonEliminar(pAsistente);
            Sigue(pAsistente, "formulario_campos");
            Teclea(pAsistente, "\r");
        });
    }
    static void AnadeBotonEliminar(QWidget *pAsistente)
    {
        auto *pPestanas = pAsistente->findChild<QTabWidget *>();
        // The buttons are on the last tab, so its position is taken from the count.
        pPestanas->setCurrentIndex(pPestanas->count() - 1);
        QWidget *pBoton = Boton(pPestanas, "Añadir botón");
        QVERIFY(pBoton);
        pBoton->setFocus();
        bool bElegido = false;
        // The key press below doesn't return while the menu is open. The timer is therefore
        // started first and fires inside the menu's event loop, where it picks the entry. For the
        // same reason bElegido still exists when the lambda writes to it.
        QTimer::singleShot(0, pBoton, [&bElegido] {
            auto *pMenu = qobject_cast<QMenu *>(QApplication::activePopupWidget());
            // If no menu has opened, the list is empty, bElegido stays false and the check at the
            // end fails.
            for (QAction *pComando : pMenu ? pMenu->actions() : QList<QAction *>()) {
                if (pComando->text() == "Eliminar") {
                    pMenu->setActiveAction(pComando);
                    QTest::keyClick(pMenu, Qt::Key_Return);
                    bElegido = true;
                }
            }
        });
        QTest::keyClick(pBoton, Qt::Key_Down, Qt::AltModifier);          // returns once the menu is closed
        QVERIFY(bElegido);
    }
    // Creates a grid that uses the table's first form for new records and changes, and its second one for deletions.
    void NuevaRejilla(QString const &szTabla) const
    {
        Responde("Nueva rejilla", [&](QWidget *pAsistente) {
            EligeTabla(pAsistente, szTabla);
            // mid(1) drops the combo box of the table. The next three are for the forms that
            // create, change and delete a record.
            const QList<QComboBox *> formularios = pAsistente->findChildren<QComboBox *>().mid(1);
            for (int n = 0; n < 3; n++) {
                // Down moves to the first form, End to the last one. The third box is only set if
                // it has more than two entries: with two forms it holds 3, counting the one in
                // front of them, and End picks the second form. With one form it holds 2 and is
                // left alone, so the grid gets no form for deletions.
                if (n < 2 || formularios.at(n)->count() > 2)
                    QTest::keyClick(formularios.at(n), n < 2 ? Qt::Key_Down : Qt::Key_End);
            }
            Sigue(pAsistente, "rejilla");
            Pincha(Boton(pAsistente, "Añadir todos"));
            Pincha(Boton(pAsistente, "Siguiente >"));
            Sigue(pAsistente, "rejilla_colores");
            Teclea(pAsistente, "\r");
        });
    }
    void NuevoGrafico(int nTipo) const
    {
        Responde("Nuevo gráfico", [&](QWidget *pAsistente) {
            auto *pTipos = pAsistente->findChild<QListWidget *>();
            // nTipo is the row in the list of chart types. A number past the last row gives an
            // invalid index, which PinchaFila reports.
            PinchaFila(pTipos, pTipos->model()->index(nTipo, 0));
            Sigue(pAsistente, "grafico");
            QTest::keyClicks(pAsistente->findChild<QComboBox *>(), "CLIENTES");
            const QList<VCComboTree *> campos = pAsistente->findChildren<VCComboTree *>();
            EligeEnArbol(campos.at(0), "CLIENTES", "NAME");
            // CLIENTES has no field AÑO by default: the caller must have renamed one to it before,
            // as loQueHacenLosAsistentesSeAbreEnElCliente does with ID.
            EligeEnArbol(campos.at(1), "CLIENTES", "AÑO");
            Teclea(pAsistente, "\r");
        });
    }
    // Selects an entry without opening the list. Without a window manager, a popup would
    // deactivate the window, which ends editing.
    static void EligeEnArbol(VCComboTree *pCombo, QString const &szGrupo, QString const &szHoja)
    {
        QVERIFY(pCombo);
        QAbstractItemModel const *pModel = pCombo->model();
        QModelIndex grupo = FilaConTexto(pModel, szGrupo);
        // The group may be at the top level or one level lower, below the row of the solution
        // "Tienda".
        if (!grupo.isValid())
            grupo = FilaConTexto(pModel, szGrupo, FilaConTexto(pModel, "Tienda"));
        // Both rows are looked up before the first key is sent. If the group is missing, the
        // second search runs at the top level, but the loop has failed on the group by then.
        for (QModelIndex const &fila : {grupo, FilaConTexto(pModel, szHoja, grupo)}) {
            // The leaf can only be chosen in an open group. Return on the group has to have
            // expanded it, except in trees where parents can be selected themselves.
            QVERIFY(fila.isValid() && (fila == grupo || pCombo->parentsSelectable || pCombo->treeView->isExpanded(grupo)));
            pCombo->treeView->setCurrentIndex(fila);
            QTest::keyClick(pCombo->treeView, Qt::Key_Return);
        }
    }
    void NuevoObjeto(T eTipo) const
    {
        Responde("Nuevo objeto", [eTipo](QWidget *pGaleria) {
            auto *pArbol = pGaleria->findChild<QTreeView *>();
            // The row is found by object type and not by its text. The cast needs the gallery's
            // tree to use VCGaleriaObjetosModel directly, with no proxy model in between.
            PinchaFila(pArbol, static_cast<VCGaleriaObjetosModel *>(pArbol->model())->GetIndexTipoMapObjeto(eTipo));
            Teclea(pGaleria, "\r");
        });
    }
    // Opens the editor of a property in the property grid.
    void VeAPropiedad(QString const &szPropiedad) const
    {
        e->Pulsa("Alt+4");
        auto *pHoja = e->EnDock<QTreeView>("Propiedades");
        // The properties are below the first top-level row, with the name in column 0 and the
        // value in column 1. If the name isn't found, siblingAtColumn() of the invalid index is
        // invalid too and PinchaFila fails.
        PinchaFila(pHoja, FilaConTexto(pHoja->model(), szPropiedad, pHoja->model()->index(0, 0)).siblingAtColumn(1));
        e->Calma();
    }
    void Cambia(QString const &szPropiedad, QString const &szTexto) const
    {
        VeAPropiedad(szPropiedad);
        e->Escribe(szTexto);
    }
    void Cambia(QString const &szPropiedad, QString const &szGrupo, QString const &szObjeto) const
    {
        VeAPropiedad(szPropiedad);
        // Works only if clicking the value has given the focus to a VCComboTree. With another
        // widget the cast gives null, which EligeEnArbol reports.
        EligeEnArbol(qobject_cast<VCComboTree *>(QApplication::focusWidget()), szGrupo, szObjeto);
    }
    void PonClientesEnElMenu() const
    {
        // Builds the path that the user takes later: a search by NAME, an action that joins it to
        // the grid, and a menu entry for the action. The grid CLIENTES must exist already.
        // BUSQUEDA and ACCION are the identifiers the new objects get by themselves, while
        // "Clientes" is the text that DaDeAlta chooses in the client.
        NuevoObjeto(T::Busqueda);
        Cambia("Tabla asociada", "CLIENTES");
        Accion(e->Ventana().GetEditViewActual(), "Nuevo componente de búsqueda")->trigger();
        Cambia("Índice", "NAME");
        NuevoObjeto(T::Action);
        Cambia("Nombre", "Clientes");
        Cambia("Objeto 1", "Búsquedas", "BUSQUEDA");
        Cambia("Objeto 2", "Rejillas", "CLIENTES");
        e->Senala(e->Objeto(T::Menu, "PRINCIPAL"));
        e->Pulsa("Return");
        PinchaFila(qobject_cast<QAbstractItemView *>(QApplication::focusWidget()), "ACCION");
        e->Pulsa("Return");
    }
    void RetrataDiagramaEInspector() const
    {
        e->Elige("Esquema de la solución");
        e->Senala(e->Objeto(T::Tabla, "CLIENTES"));
        e->Elige("Dónde se usa");
        // The count below depends on what the test has built: two forms, NuevaRejilla and
        // PonClientesEnElMenu must have run before. Another object that uses the table changes it.
        QAbstractItemModel const *pUsos = e->EnDock<QTreeView>("Usos")->model();
        QCOMPARE(pUsos->rowCount(pUsos->index(0, 0)), 4);                // the forms, the grid and the search
        e->Foto("desdecero_diagrama_y_usos");
    }

    // --- The user ---

    // Ends the environment first: it can't run in one process with the client.
    bool AbreCliente(ServidorPrueba const &servidor, QString const &szUsuario)
    {
        e->m_pEntorno.reset();
        // GetEstibador() is shared by the environment and the client in this process, so edit mode
        // has to be switched off before the client loads anything.
        GetEstibador()->m_bModoEdicion = false;
        // Puts the user with an empty password into the URL: "//host" becomes "//ana:@host".
        // replace() changes each "//", so the URL may contain only one.
        return c.EntraEn(servidor.GetUrl().replace("//", "//" + szUsuario + ":@") + "/TIENDA");
    }
    void CierraCliente()
    {
        // Tests close the client themselves when they need to, and cleanup() does it again. The
        // pointer is null after the first call, so the second one returns here.
        if (!std::exchange(c.m_pCliente, nullptr))
            return;
        // The boxes belong to GetEstibador() and not to the client. Left in place, they would
        // still be loaded when the next environment or client starts in this process.
        GetEstibador()->DeleteAllCajasAplicacion();
        GetEstibador()->DeleteAllCajasDatos();
    }
    QString NombresEnLista() const
    {
        // Joins column 1 of all rows, as in "Marta Ruiz, Pablo Sanz". An open list without rows
        // gives an empty string and a missing list gives "no list", so comparing with QString()
        // also proves that a list is there.
        QStringList aszNombres;
        QAbstractItemModel const *pModel = c.Lista() ? c.Lista()->findChild<QTableView *>()->model() : nullptr;
        for (int n = 0; pModel && n < pModel->rowCount(); n++)
            aszNombres.append(pModel->index(n, 1).data().toString());
        return pModel ? aszNombres.join(", ") : "no list";
    }
    // Creates the first customer. The list must show it at once, and also when it is opened again.
    void DaDeAlta(QString const &szNombre) const
    {
        c.Elige("Clientes");
        // The list must be empty at the start, so a second call on the same server needs
        // BorraLaUnica in between.
        QTRY_COMPARE(NombresEnLista(), QString());
        c.Tecla(Qt::Key_Insert);
        QTRY_VERIFY(qobject_cast<VCPVControlFormulario *>(c.Control()));
        // The tab skips the first field, so that the text goes into the name.
        Teclea(c.Ventana(), '\t' + szNombre);
        e->Foto("desdecero_cliente_alta", c.Ventana());
        Pincha(Boton(c.Control(), "Aceptar"));
        QTRY_COMPARE(NombresEnLista(), szNombre);
        c.CierraVistas();
        c.Elige("Clientes");
        QTRY_COMPARE(NombresEnLista(), szNombre);
        e->Foto("desdecero_cliente_lista", c.Ventana());
    }

    void BorraLaUnica()
    {
        c.Tecla(Qt::Key_Delete);
        QTRY_VERIFY(qobject_cast<VCPVControlFormulario *>(c.Control()));
        // Checks that no message has appeared so far and from here on answers questions with Yes.
        // The new Avisos is created before the old one is destroyed, so at least one exists at
        // each moment.
        QCOMPARE(std::exchange(m_pAvisos, std::make_unique<Avisos>(QMessageBox::Yes))->Textos(), QString());
        c.Tecla(Qt::Key_Return);                         // presses "Aceptar", which the wizard has also created
        QTRY_COMPARE(NombresEnLista(), QString());
        // Goes back to the usual Avisos and requires that the deletion asked exactly one question.
        // Taking the text out here also keeps it from failing cleanup().
        QCOMPARE(std::exchange(m_pAvisos, std::make_unique<Avisos>())->Textos(), QString("¿Eliminar Cliente?"));
    }

    std::unique_ptr<EntornoAbierto> e;
    ListasPrueba c;
    std::unique_ptr<Avisos> m_pAvisos;

private slots:
    void init()
    {
        QCoreApplication::setAttribute(Qt::AA_DontUseNativeDialogs);
        // Exists before the environment, so that messages shown while it starts are recorded as
        // well.
        m_pAvisos = std::make_unique<Avisos>();
        e = std::make_unique<EntornoAbierto>();
        NuevaSolucion();
    }
    void cleanup()
    {
        // The client goes first, because e.reset() also ends the server that it may be connected
        // to.
        CierraCliente();
        e.reset();
        QCOMPARE(std::exchange(m_pAvisos, nullptr)->Textos(), QString());
    }

    void deUnaCarpetaVaciaAOtroServidor()
    {
        NuevaTabla("Clientes", "Maestro normal");
        VeAProyecto("Tienda");
        NuevoFormulario("CLIENTES");
        NuevoFormulario("CLIENTES", "Eliminar cliente");
        NuevaRejilla("CLIENTES");
        PonClientesEnElMenu();
        QCOMPARE(e->GetErrores(), QStringList());
        RetrataDiagramaEInspector();
        e->Pulsa("Ctrl+S");
        // deploy runs on the server and can only use what has been saved there, so nothing may be
        // left unsaved in the environment.
        QVERIFY(!GetEstibador()->HayCajasModificadas());
        QCOMPARE(e->m_servidor.Verbo({"deploy", "Tienda"}), 0);
        QVERIFY(AbreCliente(e->m_servidor, "ana"));
        DaDeAlta("Marta Ruiz");
        BorraLaUnica();
        // Creates the same customer again, which shows that the list and the table still work
        // after their last record has been deleted.
        DaDeAlta("Marta Ruiz");
        CierraCliente();

        const QTemporaryDir carpeta;
        ServidorPrueba otro;
        // AbreCliente has ended the environment, so it is started again and opens the solution
        // from the first server by its URL.
        QVERIFY(e->Empieza() && e->Solucion().Abre(QUrl(e->GetUrl("/Tienda"))));
        Empaqueta(*e, carpeta.filePath("Tienda.kin"));
        QVERIFY(PasaA(*e, otro));
        // Four entries are expected, with "FIN" at index 3 after three steps. value() returns an
        // empty string if the list is shorter, so an early stop fails the comparison.
        QCOMPARE(Instala(*e, carpeta.filePath("Tienda.kin")).value(3), QString("FIN"));
        QCOMPARE(otro.Verbo({"deploy", "Tienda"}), 0);
        QCOMPARE(otro.Verbo({"user", "luis", "--may", "TIENDA"}), 0);
        QVERIFY(AbreCliente(otro, "luis"));
        DaDeAlta("Pablo Sanz");
        CierraCliente();                                 // closes the client while its server still exists
    }

    // A table that is created in Chinese can store Chinese names and find them by their first character.
    void nombresChinos()
    {
        // The default locale is Chinese only while the table is created. NuevaTabla returns
        // normally even if a check in it fails, so the old locale is restored in that case too.
        const QLocale antes;
        QLocale::setDefault(QLocale("zh_CN"));
        NuevaTabla("Clientes", "Maestro normal");
        QLocale::setDefault(antes);
        for (char const *pszDePalabras : {"WORDS", "PARTS"})             // indexes of words wouldn't find Chinese names
            QVERIFY(!e->Objeto(T::Tabla, "CLIENTES")->GetObjeto(T::Indice, VCIdentificadorPrimario(pszDePalabras)));
        VeAProyecto("Tienda");
        NuevoFormulario("CLIENTES");
        NuevaRejilla("CLIENTES");
        PonClientesEnElMenu();
        e->Pulsa("Ctrl+S");
        QCOMPARE(e->m_servidor.Verbo({"deploy", "Tienda"}), 0);
        QVERIFY(AbreCliente(e->m_servidor, "ana"));
        DaDeAlta(QString::fromUtf8("王芳"));
        VCClientFicha ficha(*qobject_cast<VCPVControlRejilla *>(c.Lista())->GetModelo()->GetLista()->GetClientFicha());
        VCMapObjeto const *pTabla = ficha.GetMapTabla();
        // The stored name 王芳 begins with 王 and must be found once. No name begins with 李: that
        // search must find 0 records, which shows that the search really filters.
        for (QString const &szPrincipio : {QString::fromUtf8("王"), QString::fromUtf8("李")}) {
            ficha.Init();
            ficha.m_pRegistro->SetCampo(pTabla->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario("NAME")), szPrincipio);
            // The field and the index are both called NAME but are objects of different types, so
            // each has to be looked up for its own number. The index key is computed from the
            // field value set just before and is then used as the search key.
            const int nIndice = pTabla->LocalizaIdObjeto(T::Indice, VCIdentificadorPrimario("NAME"));
            QVERIFY(ficha.m_pRegistro->CalcularClaves(nIndice));
            VCTabladir halladas;
            QVERIFY(ficha.GetSucursal()->BusTdParte(ficha.GetIDTabla(), VCIdentificadorPrimario("NAME"),
                                                    ficha.m_pRegistro->GetKeydirArray(nIndice)->GetEntrada(0).constData(), 2, halladas));
            QCOMPARE(halladas.GetCuenta(), szPrincipio == QString::fromUtf8("王") ? 1u : 0u);
        }
    }

    void loQueHacenLosAsistentesSeAbreEnElCliente()
    {
        const QList<std::pair<QString, QString>> tablas {{"Clientes", "Maestro normal"}, {"Contactos", "Submaestro"},
            {"Familias", "Maestro con clave"}, {"Socios", "Maestro de extensión"}, {"Visitas", "Histórico"}};
        for (auto const &[szPlural, szTipo] : tablas)
            NuevaTabla(szPlural, szTipo, true);
        // Gives a field a name with a letter outside ASCII before the forms, grids and charts are
        // made, so that all of them have to cope with it. NuevoGrafico selects this field.
        QVERIFY(CambiaIdentificador(nullptr, e->Objeto(T::Tabla, "CLIENTES")->GetObjeto(T::Campo, VCIdentificadorPrimario("ID")),
                                    VCIdentificadorPrimario(QString("AÑO"))));
        VeAProyecto("Tienda");
        for (auto const &tabla : tablas) {
            NuevoFormulario(tabla.first.toUpper());
            NuevaRejilla(tabla.first.toUpper());
        }
        // Has to match the rows in the wizard's list. If there are fewer, NuevoGrafico fails on
        // the missing row; additional ones would go untested.
        constexpr int TiposGrafico = 11;
        for (int n = 0; n < TiposGrafico; n++)
            NuevoGrafico(n);
        QCOMPARE(e->GetErrores(), QStringList());
        e->Pulsa("Ctrl+S");
        QCOMPARE(e->m_servidor.Verbo({"deploy", "Tienda"}), 0);

        QVERIFY(AbreCliente(e->m_servidor, "ana"));
        for (auto const &tabla : tablas) {
            const bool bSeGuarda = tabla == tablas.first();              // the charts need a record
            QVERIFY(c.Abre(e->Objeto(T::Rejilla, qPrintable(tabla.first.toUpper())), VCTabladir()));
            QHeaderView const *pCabecera = c.Lista()->findChild<QTableView *>()->horizontalHeader();
            // No column may be narrower than its heading needs, or the heading would be cut off.
            for (int n = 0; n < pCabecera->count(); n++)
                QVERIFY(pCabecera->sectionSize(n) >= pCabecera->sectionSizeHint(n));
            c.Tecla(Qt::Key_Insert);
            QTRY_VERIFY(qobject_cast<VCPVControlFormulario *>(c.Control()));
            e->Foto("desdecero_cliente_" + tabla.first, c.Ventana());
            // Only the first table gets a record. For the others the empty string sends no key and
            // the form is cancelled.
            Teclea(c.Ventana(), bSeGuarda ? "\tMarta" : "");
            Pincha(Boton(c.Control(), bSeGuarda ? "Aceptar" : "Cancelar"));
            QTRY_VERIFY(c.Lista());
            c.CierraVistas();
        }
        for (int n = 0; n < TiposGrafico; n++) {
            // The charts are numbered from the second one on: GRAFICO, GRAFICO1, up to GRAFICO10.
            QVERIFY(c.Abre(e->Objeto(T::Chart, "GRAFICO" + (n ? QByteArray::number(n) : QByteArray())), 1));
            c.CierraVistas();
        }
    }

    void loHeredadoDeOtraSolucionViajaEnElPaquete()
    {
        VCSitio *pComun = e->Solucion().GetSitio();
        // The solution is marked as shared, on the server too, before the second wizard opens,
        // since that wizard is to offer its project "Datos".
        pComun->m_nEstilo |= VCSitio::Compartida;
        QVERIFY(GetEstibador()->ModificarSitioRemoto(pComun));
        NuevaTabla("Clientes", "Maestro normal");
        e->Pulsa("Ctrl+S");
        Responde("Nueva solución", [](QWidget *pAsistente) {
            Teclea(pAsistente, "Ventas\r");
            PinchaFila(pAsistente->findChild<QTreeWidget *>(), "Un proyecto de aplicación");
            Teclea(pAsistente, "\rVentas\r");
            // first() needs a match, so the list must contain a row that begins with "Datos" by
            // now.
            pAsistente->findChild<QListWidget *>()->findItems("Datos", Qt::MatchStartsWith).first()->setCheckState(Qt::Checked);
            Teclea(pAsistente, "\r\r\r");
        });
        // The grid belongs to Ventas but its table to Tienda, so a package of Ventas is of no use
        // without the other solution.
        NuevaRejilla("CLIENTES");
        e->Pulsa("Ctrl+S");

        const QTemporaryDir carpeta;
        ServidorPrueba otro;
        Empaqueta(*e, carpeta.filePath("Ventas.kin"));
        QVERIFY(PasaA(*e, otro));
        // The order of the steps counts: Tienda and its project Datos are installed before Ventas,
        // which builds on them.
        QCOMPARE(Instala(*e, carpeta.filePath("Ventas.kin")).join(", "),
                 QString("Comprobar que nadie tiene desprotegidos los proyectos, Solución Tienda, Proyectos Datos, "
                         "Solución Ventas, Proyectos Ventas, FIN"));
        // The table has to come from the second server now. Otherwise Ventas would still depend on
        // the first one.
        QCOMPARE(e->Objeto(T::Tabla, "CLIENTES")->GetCaja()->m_pSitio->m_szServidor, otro.GetUrl());
        QCOMPARE(e->GetErrores(), QStringList());
        QCOMPARE(otro.Verbo({"deploy", "Ventas"}), 0);
        // otro is destroyed when this function returns, so the environment has to let go of it
        // before that.
        QVERIFY(e->Solucion().Desconecta());
    }

    void unServidorSoloTomaNombresQuePuedeDistinguir()
    {
        Responde("Nueva solución", [](QWidget *pAsistente) {
            // The field is kept because the first name must be refused: the same page then stays
            // open and takes the second name. "Año" passes since ñ is a Latin letter.
            auto *pNombre = static_cast<QLineEdit *>(pAsistente->focusWidget());
            pNombre->setText("Año 商店");
            Teclea(pAsistente, "\r");
            pNombre->setText("Año");
            Teclea(pAsistente, "\r\r\r");
        });
        QCOMPARE(e->Solucion().GetSitio()->m_szNombre, QString("Año"));
        // Goes past the wizard, so the name has to be refused here as well.
        QVERIFY(!GetEstibador()->NewSitioRemoto(e->Solucion().GetServidor(), "仓库", false, QString()));
        QCOMPARE(std::exchange(m_pAvisos, std::make_unique<Avisos>())->Textos(),
                 QString("En un servidor, el nombre de una solución solo puede tener letras latinas. // No se puede añadir solución 仓库"));
        // Tienda comes from init() and Año from the wizard. The refused names must not have left a
        // folder behind.
        QCOMPARE(QDir(e->m_servidor.GetSenda("solutions")).entryList(QDir::Dirs | QDir::NoDotAndDotDot), QStringList({"Año", "Tienda"}));
    }
};

ENTORNO_MAIN(tst_EntornoDesdeCero)
#include "tst_entorno_desdecero.moc"
