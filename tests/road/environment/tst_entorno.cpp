// The development environment as a developer uses it: solutions, locks, project trees, undo, saving.
#include "asistentesolucion.h"
#include "boxes/files/vcbankfile.h"
#include "browse/gallery/vcgaleriaobjetosmodel.h"
#include "browse/projecttree/vcproyectomodel.h"
#include "browse/sites/vcsitiodialog.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/forms/formulario.h"
#include "designer/host/vcveradizodatasourcecontrol.h"
#include "designer/host/vcveradizodesigner.h"
#include "editviews/base/vcmapobjetomodel.h"
#include "editviews/base/vcmapobjetotreeeditview.h"
#include "editviews/clipboard/vcportapapelesmap.h"
#include "entornoabierto.h"
#include "frame/vchistorial.h"
#include "model/vcgestormensajes.h"
#include "platform/server/clientecrudo.h"
#include "platform/server/sesionesviejas.h"
#include "project/objetosproyecto.h"
#include "protocol/comprime.h"
#include "protocol/mail/vcgestorkurioclient.h"
#include "protocol/mail/vckrtlmail.h"
#include "protocol/remotoadmin.h"
#include "protocol/users/vuser.h"
#include "shell/itemviews/vctreeview.h"
#include <QComboBox>
#include <QInputDialog>
#include <QLineEdit>
#include <QPlainTextEdit>
#include <QTabWidget>
#include <QTreeWidget>
#include <QUndoStack>

using T = EMITipoMapObjeto;
using E = EntornoAbierto;

// A simple edit view that replaces the real editors.
struct VistaSencilla : VCMapObjetoEditView
{
    // The line edit gives the view something that takes keys and has its own undo, which
    // deshacerSigueElOrdenDeLosCambios needs when it types an "x".
    explicit VistaSencilla(VCMapObjeto *pObjeto) : VCMapObjetoEditView(pObjeto)
    {
        setCentralWidget(new QLineEdit);
        // Focus given to the view goes on to the line edit, so keys sent to
        // QApplication::focusWidget() arrive there. The central widget must be set before this,
        // because it is read back here.
        setFocusProxy(centralWidget());
    }
};

// Writes a tree model as one line, so that a test can compare a whole tree with a string. Rows are
// separated by spaces, and the children of a row follow it in parentheses: a folder Ventas with
// two objects gives "Ventas(PROCESO TABLA)". An empty model gives an empty string. Names may
// contain spaces themselves, so "TABLA Nueva carpeta" is two rows, not three.
static QString Filas(QAbstractItemModel const *pModel, QModelIndex const &padre = QModelIndex())
{
    QStringList aszFilas;
    for (int n = 0; n < pModel->rowCount(padre); n++) {
        const QModelIndex fila = pModel->index(n, 0, padre);
        // Calls itself for the children. A row without children gets no parentheses, so an empty
        // folder looks the same as an object.
        aszFilas.append(fila.data().toString() + (pModel->rowCount(fila) ? "(" + Filas(pModel, fila) + ")" : QString()));
    }
    return aszFilas.join(' ');
}

// Drives the main window with keys, menu entries and dialogs, and then compares the trees, the tab
// titles and the stored objects. Modal dialogs block the call that opens them, so a test first
// says how the next dialog is to be answered (AlAvisar, AlAbrirDialogo, EligeFichero or an Avisos
// object) and then does what opens it. The tests share no state: init() makes a new environment
// for each.
class tst_Entorno : public QObject
{
    Q_OBJECT
    std::unique_ptr<E> m_p;
    // Tests give this to AlAvisar, and read the text of the message box from it afterwards. Some
    // also use it to bring another string out of a dialog's handler, such as a class name or a
    // shortcut.
    QString m_szAviso;

    // Replaces the whole table of editors, not just single entries, so afterwards it holds these
    // three types and no others. It changes the window that exists now, so callers start the
    // environment first.
    void PonVistasSencillas()
    {
        const auto crea = [](VCMapObjeto *pObjeto, VCVentanaEntorno &) -> QWidget * { return new VistaSencilla(pObjeto); };
        m_p->Ventana().m_aVistas = {{T::Tabla, crea}, {T::Formulario, crea}, {T::Trigger, crea}};
    }
    // Returns the tab titles from left to right, joined by ", ", or an empty string if no tab is
    // open. The search is limited to direct children, so that a tab widget inside an editor isn't
    // taken for the one that holds the editors.
    QString Pestanas() const
    {
        auto const *pTabs = m_p->Ventana().centralWidget()->findChild<QTabWidget *>(QString(), Qt::FindDirectChildrenOnly);
        QStringList aszTitulos;
        for (int n = 0; n < pTabs->count(); n++)
            aszTitulos.append(pTabs->tabText(n));
        return aszTitulos.join(", ");
    }
    // The project tree shows the folders of the current box. So the result depends on
    // SetCajaActual and on the object selected last.
    QString Proyecto() const { return Filas(m_p->Arbol().model()); }
    // The dock "Objetos" groups by box and type instead of folders, for example "Tienda
    // datos(Tablas(ARTICULOS))".
    QString PorTipos() const { return Filas(m_p->EnDock<QTreeView>("Objetos")->model()); }
    // Returns the second column of the box's row in the dock "Solucion", for example
    // "desprotegido" or "lo tiene luis". The row is found by the start of its text, so if one
    // box's name begins with the whole name of another, the upper row is taken. The box must be
    // listed there, as first() needs a match.
    QString Estado(VCMapCaja const *pCaja) const
    {
        // Pending updates of the dock have to run before its text is read.
        m_p->Calma();
        return m_p->EnDock<QTreeWidget>("Solucion")->findItems(pCaja->m_szNombre, Qt::MatchStartsWith).first()->text(1);
    }
    // Changes the comments as an editor does, with a notification before and after. The undo tests
    // depend on this pair, as each call then gives one step to undo. In a solution on a server,
    // the box must be locked first: without the lock the change is refused, as
    // unCambioSinBloqueoNoTerminaElPrograma shows.
    static void Comenta(VCMapObjeto *pObjeto, QString const &szTexto)
    {
        NotificaAntesModificar(nullptr, pObjeto, -1, VCMapObjeto::Comentarios);
        pObjeto->SetComentarios(szTexto);
        NotificaModificado(nullptr, pObjeto, -1, VCMapObjeto::Comentarios);
    }
    // Adds a child object between the two notifications of an insertion, so that it can be undone.
    // The caller passes a function instead of a finished object, because the object must not exist
    // yet when the first notification is sent.
    static void AddSubObjeto(VCMapObjeto *pEn, T eTipo, std::function<VCMapObjeto *()> const &crea)
    {
        VCView::NotificaUpdate(nullptr, VCView::eHintAntesInsertar, pEn, &eTipo);
        // crea() runs here as an argument, thus after the first notification has returned and
        // before the second is sent.
        VCView::NotificaUpdate(nullptr, VCView::eHintInsertado, crea());
    }
    // Another user saves the box as it is here, with the comment "de luis".
    bool OtroGuarda(VCMapCaja *pCaja)
    {
        // The image is made from the box in memory, with two values changed for a moment. If the
        // box has history 5 here, the image has 6 and the comment "de luis", while the box itself
        // goes back to 5 and its own comment. So this environment then holds an older version than
        // the server.
        QByteArray baImagen;
        {
            // Both values are restored at the end of the block, before the image is sent. They are
            // set directly, without notifications, so no undo step is made.
            const QScopedValueRollback historia(pCaja->m_nHistoria, pCaja->m_nHistoria + 1);
            const QScopedValueRollback comentarios(pCaja->m_szComentarios, QString("de luis"));
            VCFlujo flujo(&baImagen, QIODevice::WriteOnly);
            pCaja->SaveBinary(flujo);
        }
        // With an image, OtroBloquea also stores it, and the box can be locked here afterwards.
        // Without an image, the other user just keeps the lock.
        return m_p->OtroBloquea(pCaja, ComprimeKrtl(baImagen));
    }
    // Creates an object through the gallery, as the user does. It goes into the folder that is
    // current in the project tree: with "Ventas" selected, a process gives "Ventas(PROCESO)".
    void NuevoObjeto(T eTipo)
    {
        VCSettings("GaleriaObjetos").setValue("VerAyuda", false);
        // The handler is set before the shortcut is pressed, since the gallery is modal and Pulsa
        // returns after it has closed.
        AlAbrirDialogo([eTipo](QWidget *pGaleria) {
            auto *pArbol = pGaleria->findChild<QTreeView *>();
            // The row is found by its type, so the test doesn't depend on the order or the texts
            // of the gallery.
            pArbol->setCurrentIndex(pGaleria->findChild<VCGaleriaObjetosModel *>()->GetIndexTipoMapObjeto(eTipo));
            QTest::keyClick(pArbol, Qt::Key_Return);
        });
        m_p->Pulsa("Ctrl+Alt+N");
        // The new object opens in an editor. Going back to the tree lets the caller press F2 or
        // Ctrl+Shift+N there at once.
        m_p->Ventana().MuestraDock(&m_p->Arbol());
    }
    // Creates a local solution "Tienda" with the wizard. Its data project is then the current box.
    void NuevaSolucion()
    {
        QVERIFY(m_p->Empieza());
        PonVistasSencillas();
        auto *pEntrada = m_p->Entrada("Nueva solución");
        // The names are those of the solution, the data project and the application. The solution
        // and the application have the same name, so a check for "Tienda" as the current box means
        // the application.
        AlAbrirDialogo([](QWidget *pDialogo) { RellenaNuevaSolucion(pDialogo, "Tienda", "Tienda datos", "Tienda"); });
        pEntrada->trigger();
        m_p->Calma();
    }

private slots:
    // Creates the environment without starting it. The tests start it themselves with Empieza,
    // AbreLocal or AbreEnServidor, as they need different solutions, and some set a value such as
    // m_szOtro before that.
    void init()
    {
        m_p = std::make_unique<E>();
        m_szAviso.clear();
    }
    // Qt Test calls this after a failed test too, so a window or a server that a test leaves
    // behind doesn't reach the next one.
    void cleanup() { m_p.reset(); }

    // Creates a solution, renames a table, saves when the window closes, and opens the solution
    // again after a restart. The arrangement of the docks has to survive the restart as well.
    void unaSolucionLocalDePrincipioAFin()
    {
        NuevaSolucion();
        NuevoObjeto(T::Tabla);
        QCOMPARE(Pestanas(), "TABLA");
        m_p->Pulsa("F2");
        m_p->Escribe("articulos");
        // What was typed in lower case becomes an identifier in upper case, and the tab of the
        // open editor follows it.
        QCOMPARE(Pestanas(), "ARTICULOS");
        QCOMPARE(PorTipos(), "Tienda datos(Tablas(ARTICULOS))");
        QVERIFY(m_p->Ventana().isWindowModified());

        // Cancel must keep the window open and leave the table changeable, so the close is tried
        // twice: first cancelled, then saved.
        AlAvisar(m_szAviso, QMessageBox::Cancel);
        QVERIFY(!m_p->Ventana().close());
        QVERIFY(m_szAviso.contains("Tienda datos") && PuedeModificarse(E::Objeto(T::Tabla, "ARTICULOS")));
        // These two changes to the docks are checked after the restart: "Solucion" on the right,
        // "Objetos" floating.
        m_p->Ventana().addDockWidget(Qt::RightDockWidgetArea, m_p->Ventana().findChild<QDockWidget *>("Solucion"));
        m_p->Ventana().findChild<QDockWidget *>("Objetos")->setFloating(true);
        AlAvisar(m_szAviso, QMessageBox::Save);
        QVERIFY(m_p->Ventana().close());
        // The floating dock is a window of its own and is closed here too. If this closing were
        // remembered, the dock would be hidden after the restart and the check of isVisible()
        // would fail.
        QApplication::closeAllWindows();                 // as Qt does when the program ends

        // The second start is in English, so the menu entry below is called "Open solution".
        QVERIFY(m_p->Empieza("en_US"));
        auto *pSuelto = m_p->Ventana().findChild<QDockWidget *>("Objetos");
        QVERIFY(pSuelto->isFloating() && pSuelto->isVisible());
        pSuelto->setFloating(false);
        QCOMPARE(m_p->Ventana().dockWidgetArea(m_p->Ventana().findChild<QDockWidget *>("Solucion")), Qt::RightDockWidgetArea);
        m_p->Foto("portada");
        AlAbrirDialogo([this](QWidget *pDialogo) {
            auto *pArbol = pDialogo->findChild<QTreeView *>();
            QCOMPARE(Filas(pArbol->model()), "Local(Tienda)");
            pArbol->setCurrentIndex(pArbol->model()->index(0, 0));
            QTest::keyClick(pArbol, Qt::Key_Return);                         // a group, not a solution: does nothing
            QTest::keyClick(pArbol, Qt::Key_Down);
            m_p->Foto("abrir", pDialogo);
            QTest::keyClick(pArbol, Qt::Key_Return);
        });
        m_p->Elige("Open solution");
        QVERIFY(E::Objeto(T::Tabla, "ARTICULOS") && E::Objeto(T::Marco, "AUTOEXEC"));
        // After opening, the application is the current box. After creating the solution, it was
        // the data project.
        QCOMPARE(m_p->Ventana().GetCajaActual()->m_szNombre, "Tienda");
    }

    // A half-typed identifier isn't stored when the user changes to another program. When
    // he comes back, he can continue typing.
    void unIdentificadorAMediasSigueTrasOtroPrograma()
    {
        QVERIFY(m_p->AbreLocal());
        VCMapObjeto *pFormulario = E::Objeto(T::Formulario, "F_CLIENTE");
        // Starts to rename, types without Return, and then takes the focus away from the program.
        // It returns the stored identifier, which must still be the old one. Escribe can't be used
        // for the typing, because it also finishes the input.
        const auto renombra = [&](char const *pszTecleado) {
            m_p->Pulsa("F2");
            QTest::keyClicks(QApplication::focusWidget(), pszTecleado);
            QApplication::setActiveWindow(nullptr);
            return pFormulario->GetIdentificador().GetTexto();
        };
        m_p->Senala(pFormulario);
        QCOMPARE(renombra("F_CLI"), "F_CLIENTE");
        m_p->Calma();
        // The editor is still open with "F_CLI" in it. The rest is added at the end, which gives
        // "F_CLIENTES".
        m_p->Escribe("ENTES");
        QCOMPARE(pFormulario->GetIdentificador().GetTexto(), "F_CLIENTES");
        QCOMPARE(renombra("F_SOCIO"), "F_CLIENTES");
        // Closing the window is different from changing to another program: the half-typed
        // "F_SOCIO" is stored first. So there is something to save, the program asks, and Cancel
        // keeps the window open.
        AlAvisar(m_szAviso, QMessageBox::Cancel);
        QVERIFY(!m_p->Ventana().close());                // closed while another program is active
        QCOMPARE(pFormulario->GetIdentificador().GetTexto(), "F_SOCIO");
    }

    // Two programs have the same local solution open. When this one finds that the stored box has
    // changed since it was read, it must ask before it writes over the other's version.
    void unaSolucionLocalEnDosProgramas()
    {
        QVERIFY(m_p->AbreLocal());
        VCMapCaja *pCaja = E::Caja("TALLER");
        // A second copy, read from the disk, plays the part of the other program. Saving it makes
        // the stored box newer than pCaja. The copy belongs to the test and isn't one of the boxes
        // of the open solution.
        const std::unique_ptr<VCMapCaja> pDelOtro = GetEstibador()->LeeGuardada(pCaja->m_pSitio, pCaja->m_szID);
        pDelOtro->m_pSitio = pCaja->m_pSitio;
        QVERIFY(GetEstibador()->SaveCaja(pDelOtro.get(), false));
        Comenta(E::Objeto(T::Formulario, "F_CLIENTE"), "de este");
        // Cancel leaves the other's version on the disk and the changes here unsaved. The box must
        // stay modified, or the work would be lost at the next close.
        AlAvisar(m_szAviso, QMessageBox::Cancel);
        QVERIFY(!m_p->Solucion().GuardaTodas() && pCaja->IsModified());
        QVERIFY2(m_szAviso.startsWith("Otro programa"), qPrintable(m_szAviso));
        AlAvisar(m_szAviso, QMessageBox::Save);
        QVERIFY(m_p->Solucion().GuardaTodas());
        // After this program has written its version, the stored one is its own again. So the next
        // save goes through with no answer prepared.
        Comenta(E::Objeto(T::Formulario, "F_CLIENTE"), "ya es suyo");
        QVERIFY(m_p->Solucion().GuardaTodas());
    }

    // Each action on the tree must be exactly one undo step. The test writes down the tree after
    // each action, then goes back through all the states and forward again.
    void carpetasYObjetos()
    {
        NuevaSolucion();
        // The state before the first action is entry 0. With the nine calls of paso, the list gets
        // ten entries.
        QStringList aszPasos {Proyecto()};
        const auto paso = [&](char const *pszEsperado) {
            aszPasos.append(Proyecto());
            QCOMPARE(Proyecto(), pszEsperado);
        };
        NuevoObjeto(T::Tabla);
        paso("TABLA");
        m_p->Pulsa("Ctrl+Shift+N");
        paso("TABLA Nueva carpeta");
        m_p->Escribe("Ventas");
        paso("TABLA Ventas");
        NuevoObjeto(T::Proceso);
        paso("TABLA Ventas(PROCESO)");
        m_p->Senala(E::Objeto(T::Tabla, "TABLA"));
        // Row 0 is TABLA and row 1 the folder, so index(1, 0) is the target. The moved table goes
        // to the end of the folder, behind PROCESO.
        m_p->Arbol().MueveSeleccion(m_p->Arbol().GetCarpetaDeFila(m_p->Arbol().model()->index(1, 0)), nullptr);
        paso("Ventas(PROCESO TABLA)");
        m_p->Pulsa("Alt+Up");
        paso("Ventas(TABLA PROCESO)");
        m_p->Elige("Ordenar");
        paso("Ventas(PROCESO TABLA)");
        m_p->Arbol().selectAll();
        m_p->Pulsa("Ctrl+C");
        m_p->Pulsa("Ctrl+V");
        // The copied folder is pasted inside the selected one. The objects in it get new
        // identifiers, since these must be unique in the box. The folder keeps its name.
        paso("Ventas(PROCESO TABLA Ventas(PROCESO1 TABLA1))");
        QCOMPARE(PorTipos(), "Tienda datos(Procesos(PROCESO PROCESO1) Tablas(TABLA TABLA1))");
        m_p->Arbol().setCurrentIndex(m_p->Arbol().model()->index(0, 0));
        AlAvisar(m_szAviso, QMessageBox::Yes);
        m_p->Pulsa("Del");
        // Counts the two original objects and the two copies. The two folders that are deleted
        // with them aren't counted.
        QCOMPARE(m_szAviso, "¿Desea eliminar 4 objetos?");
        paso("");
        QCOMPARE(Pestanas(), "");

        // The last entry is the present state, so going back begins at the one before it: n runs
        // from 8 to 0, which is nine times Ctrl+Z. After that, nothing may be left to undo.
        for (int n = aszPasos.size() - 2; n >= 0; n--) {
            m_p->Pulsa("Ctrl+Z");
            QCOMPARE(Proyecto(), aszPasos.at(n));
        }
        QVERIFY(!m_p->Entrada("Deshacer")->isEnabled());
        // Entry 0 is on the screen now, so redoing begins with entry 1.
        for (int n = 1; n < aszPasos.size(); n++) {
            m_p->Pulsa("Ctrl+Y");
            QCOMPARE(Proyecto(), aszPasos.at(n));
        }
    }

    // Copies and cuts between boxes. What can be pasted depends on the target: MUESTRAS takes a
    // process, but not a table.
    void deUnProyectoAOtro()
    {
        QVERIFY(m_p->AbreEnServidor());
        m_p->Senala(E::Objeto(T::Tabla, "CLIENTES"));
        m_p->Pulsa("Ctrl+C");
        m_p->Foto("proyecto");
        m_p->Ventana().SetCajaActual(E::Caja("MUESTRAS"));
        QVERIFY(!m_p->Entrada("Pegar")->isEnabled());

        m_p->Senala(E::Objeto(T::Proceso, "CERRAR_ORDENES"));
        AlAvisar(m_szAviso, QMessageBox::Yes);           // warns that the process is in use
        m_p->Pulsa("Ctrl+X");
        QVERIFY(!E::Objeto(T::Proceso, "CERRAR_ORDENES"));
        m_p->Ventana().SetCajaActual(E::Caja("MUESTRAS"));
        m_p->Pulsa("Ctrl+V");
        QCOMPARE(E::Objeto(T::Proceso, "CERRAR_ORDENES")->GetCaja(), E::Caja("MUESTRAS"));
        // The first undo removes the pasted process from MUESTRAS, and the second brings back the
        // cut one in its old box. If the references to it weren't restored as well, GetErrores
        // would list them.
        m_p->Pulsa("Ctrl+Z");
        m_p->Pulsa("Ctrl+Z");
        QCOMPARE(E::GetErrores(), QStringList());

        m_p->Senala(E::Objeto(T::Proceso, "JS_XML"));
        m_p->Pulsa("Ctrl+C");
        m_p->Ventana().SetCajaActual(E::Caja("TALLER"));
        AlAvisar(m_szAviso);                             // warns that the script file isn't copied
        m_p->Pulsa("Ctrl+V");
        QVERIFY2(m_szAviso.contains("xml.js"), qPrintable(m_szAviso));
        m_p->Pulsa("Ctrl+Z");

        // The tree remembers the selection of each box. CLIENTES was selected here before the
        // other boxes were shown, and its folder must be open again.
        m_p->Ventana().SetCajaActual(E::Caja("TALLERDAT"));
        QCOMPARE(m_p->Arbol().currentIndex().data().toString(), "CLIENTES");
        QVERIFY(m_p->Arbol().isExpanded(m_p->Arbol().currentIndex().parent()));
    }

    // Undo takes the latest change first, whether it was made in an editor, without one, or in
    // another box. The strings show the comments of the table and of the frame, separated by "|".
    void deshacerSigueElOrdenDeLosCambios()
    {
        QVERIFY(m_p->AbreLocal());
        PonVistasSencillas();
        VCMapObjeto *pTabla = E::Objeto(T::Tabla, "CLIENTES"), *pMarco = E::Objeto(T::Marco, "AUTOEXEC");
        const auto comentarios = [&] { return pTabla->GetComentarios() + "|" + pMarco->GetComentarios(); };
        Comenta(pTabla, "sin editor");
        m_p->Abre(T::Tabla, "CLIENTES");
        Comenta(pTabla, "a");
        Comenta(pMarco, "b");
        Comenta(pTabla, "c");
        QCOMPARE(m_p->Entrada("Deshacer")->iconText(), "Deshacer: Modificar comentarios de Tabla CLIENTES");

        QTest::keyClicks(QApplication::focusWidget(), "x");                  // undone first, as it was typed last
        // The "x" goes first and changes no comment, so "c|b" stays. Then c, b, a and "sin editor"
        // are undone in turn. The sixth key finds nothing more to undo, so "|" comes twice.
        for (char const *pszQueda : {"c|b", "a|b", "a|", "sin editor|", "|", "|"}) {
            m_p->Pulsa("Ctrl+Z");
            QCOMPARE(comentarios(), pszQueda);
        }
        // The frame is selected although the first step to redo belongs to the table: the
        // selection must not decide which step comes next.
        m_p->Senala(pMarco);
        for (char const *pszQueda : {"sin editor|", "a|", "a|b", "c|b"}) {
            m_p->Pulsa("Ctrl+Y");
            QCOMPARE(comentarios(), pszQueda);
        }
        // Closing the editors deletes their undo steps, such as those of "a" and "c". So the step of "sin editor" is
        // dropped, too: undoing it would also undo these changes.
        m_p->Ventana().CierraVistas([](QWidget *) { return true; });
        // Only the step of "b" is left, as no editor was open for the frame. The first key undoes
        // it and gives "c|". The second must do nothing.
        for (int n = 0; n < 2; n++)
            m_p->Pulsa("Ctrl+Z");
        QCOMPARE(comentarios(), "c|");
    }

    // A change made in the project tree can be undone there, whatever object is selected and whatever tab is in front.
    void loHechoEnElArbolSeDeshaceEnEl()
    {
        QVERIFY(m_p->AbreLocal());
        PonVistasSencillas();
        // The renaming is made in the tree and the comment with an editor open, on two different
        // tables. So the two parts of estado() show which of the changes was undone.
        VCMapObjeto *pTabla = E::Objeto(T::Tabla, "CLIENTES"), *pOtra = E::Objeto(T::Tabla, "ARTICULOS");
        const auto estado = [&] { return pTabla->GetIdentificador().GetTexto() + "|" + pOtra->GetComentarios(); };
        m_p->Abre(T::Tabla, "CLIENTES");
        m_p->Abre(T::Tabla, "ARTICULOS");
        Comenta(pOtra, "guardado");
        m_p->Pulsa("Ctrl+S");
        m_p->Senala(pTabla);
        m_p->Pulsa("F2");
        m_p->Escribe("SOCIOS");
        m_p->Senala(E::Objeto(T::Marco, "AUTOEXEC"));
        m_p->Pulsa("Ctrl+Z");
        QCOMPARE(estado(), "CLIENTES|guardado");
        // The selected frame is in another box. Undoing shows the box where the change was undone,
        // so that the user sees it.
        QCOMPARE(m_p->Ventana().GetCajaActual(), pTabla->GetCaja());
        m_p->Pulsa("Ctrl+Y");
        QCOMPARE(estado(), "SOCIOS|guardado");
        m_p->Senala(E::Objeto(T::Marco, "AUTOEXEC"));
        // The focus decides where Ctrl+Z looks. From the properties it goes to the view in front,
        // ARTICULOS, and undoes the comment there, although the renaming is newer and the comment
        // was already saved.
        m_p->Ventana().MuestraDock(m_p->EnDock<QTreeView>("Propiedades"));
        m_p->Pulsa("Ctrl+Z");                                // in the property grid, this undoes only changes of the current view
        QCOMPARE(estado(), "SOCIOS|");
    }

    // Undo steps that contain a form follow the renaming of a field: the restored form uses the new identifier. This holds
    // for a change without an editor and for a deletion.
    void losPasosDelProyectoSiguenAUnRenombrado()
    {
        QVERIFY(m_p->AbreLocal());
        VCMapObjeto *pFormulario = E::Objeto(T::Formulario, "F_CLIENTE");
        // Looks up the form and the table again at each call. Deleting and undoing makes new
        // objects, so pFormulario can't be used after the deletion.
        const auto loNombra = [&](char const *pszCampo) {
            return UsaObjeto(E::Objeto(T::Formulario, "F_CLIENTE"), E::Objeto(T::Tabla, "CLIENTES")->GetObjeto(T::Campo, VCIdentificadorPrimario(pszCampo)));
        };
        Comenta(pFormulario, "sin editor");
        m_p->Senala(pFormulario);
        // Answers the message boxes while it exists, here up to the end of the test. AlAvisar is
        // used where one box is expected.
        const Avisos avisos(QMessageBox::Yes);
        m_p->Pulsa("Del");
        QVERIFY(!E::Objeto(T::Formulario, "F_CLIENTE"));
        auto *pTabla = m_p->Abre<VCMapObjetoEditView>(T::Tabla, "CLIENTES");
        CambiaIdentificador(nullptr, pTabla->GetMapObjeto()->GetObjeto(T::Campo, VCIdentificadorPrimario("NAME")), VCIdentificadorPrimario("RAZON"));
        // The renaming is a step of the table's editor. Closing the editor below drops it, so the
        // next Ctrl+Z undoes the deletion, and the name RAZON remains.
        QCOMPARE(pTabla->GetUndoStack()->count(), 1);
        m_p->Ventana().CierraVistas([](QWidget *) { return true; });
        m_p->Pulsa("Ctrl+Z");
        QVERIFY(E::Objeto(T::Formulario, "F_CLIENTE") && loNombra("RAZON"));
        // This step was recorded while the field was still called NAME. It must bring back the old
        // comment without bringing back the old name.
        m_p->Pulsa("Ctrl+Z");
        QCOMPARE(E::Objeto(T::Formulario, "F_CLIENTE")->GetComentarios(), QString());
        QVERIFY(loNombra("RAZON"));
        QCOMPARE(E::GetErrores(), QStringList());
    }

    // As above, for a step in an editor that stays open: the older state of the pipe names COSTE,
    // and after the undo it must use GASTO. A remaining COSTE would show up in GetErrores.
    void unTuboDeshechoLlenaElCampoRenombrado()
    {
        QVERIFY(m_p->AbreLocal());
        m_p->Abre(T::TuboLista, "A_COMPRA");
        Comenta(E::Objeto(T::TuboLista, "A_COMPRA"), "compra");
        auto const *pTabla = m_p->Abre<VCMapObjetoEditView>(T::Tabla, "LIN_COMPRA");
        CambiaIdentificador(nullptr, pTabla->GetMapObjeto()->GetObjeto(T::Campo, VCIdentificadorPrimario("COSTE")), VCIdentificadorPrimario("GASTO"));
        // Brings the pipe's editor to the front, so that Ctrl+Z takes its step and not the newer
        // renaming in the table's editor.
        m_p->Abre(T::TuboLista, "A_COMPRA");
        m_p->Pulsa("Ctrl+Z");
        QCOMPARE(E::Objeto(T::TuboLista, "A_COMPRA")->GetComentarios(), QString());
        QCOMPARE(E::GetErrores(), QStringList());
    }

    // A trigger has its own tab, but it is a part of its table. The tab must stay open while undo
    // changes the table around it, and close when undo removes the trigger.
    void laVistaDeUnTriggerSigueASuTabla()
    {
        QVERIFY(m_p->AbreLocal());
        PonVistasSencillas();
        VCMapObjeto *pTabla = E::Objeto(T::Tabla, "CLIENTES");
        m_p->Senala(pTabla);
        m_p->Abre(T::Tabla, "CLIENTES");
        AddSubObjeto(pTabla, T::Trigger, [pTabla] { return CrearTriggerTabla(pTabla, EMITipoTrigger::BajaAnterior); });
        Comenta(pTabla, "después");
        const VCObjetoVivo pTrigger = pTabla->GetObjeto(T::Trigger, GetIdentificadorTrigger(EMITipoTrigger::BajaAnterior));
        const QString szTrigger = GetDescripcionTipoTrigger(pTrigger);
        m_p->Ventana().AbreObjeto(pTrigger);
        // The steps are in the table's editor, so this has to be in front. The first undo takes
        // back the comment "después", the second the trigger.
        m_p->Abre(T::Tabla, "CLIENTES");

        m_p->Pulsa("Ctrl+Z");
        QCOMPARE(Pestanas(), "CLIENTES, CLIENTES · " + szTrigger);
        QVERIFY(PorTipos().contains("CLIENTES(" + szTrigger + ")"));
        m_p->Foto("pestanas");
        m_p->Pulsa("Ctrl+Z");
        QCOMPARE(Pestanas(), "CLIENTES");
        QVERIFY(!PorTipos().contains("CLIENTES("));
    }

    // Creates an advanced grid from a simple one. It must get one column for each column of the
    // first grid and contain no errors.
    void unaRejillaAvanzadaAPartirDeOtra()
    {
        QVERIFY(m_p->AbreLocal());
        VCMapObjeto *pRejilla = E::Caja("TALLER")->GetSubcaja(T::Rejilla)->first();
        m_p->Senala(pRejilla);
        m_p->Elige("Crear rejilla avanzada");
        // The command selects the new grid in the tree, so the current row is the way to find it.
        VCMapObjeto const *pNueva = m_p->Arbol().GetObjeto(m_p->Arbol().currentIndex());
        QCOMPARE(pNueva->GetNumeroObjetos(T::TitanCol), pRejilla->GetNumeroObjetos(T::Columna));
        QCOMPARE(E::GetErrores(), QStringList());
    }

    // Views that don't show a map object are bound to a QObject and to a box. They close when the
    // object is destroyed or when the box is read again.
    void otrasVistasSeVanConLoQueMuestran()
    {
        QVERIFY(m_p->AbreLocal());
        auto pFichero = std::make_unique<QObject>();
        const auto abre = [&](QObject *pDe, char const *pszCaja) {
            return m_p->Ventana().AbreVista(pDe, E::Caja(pszCaja), QIcon(), pszCaja, [] { return new QLineEdit; });
        };
        // Opening a view for the same object twice gives the same view, not a second tab.
        QCOMPARE(abre(pFichero.get(), "TALLER"), abre(pFichero.get(), "TALLER"));
        abre(this, "TALLERDAT");
        // The object dies while its tab is open. The other tab belongs to the test object, which
        // lives on, and so it remains.
        pFichero.reset();
        QCOMPARE(Pestanas(), "TALLERDAT");
        QVERIFY(m_p->Solucion().Recarga(E::Caja("TALLERDAT")));
        QCOMPARE(Pestanas(), "");
    }

    // The information dialog is modal and is closed by its handler. The calculator isn't modal:
    // Elige returns at once and the test waits until the window is active.
    void herramientasYAyuda()
    {
        QVERIFY(m_p->Empieza());
        AlAbrirDialogo([this](QWidget *pDialogo) {
            m_szAviso = pDialogo->metaObject()->className();
            pDialogo->close();
        });
        m_p->Elige("Acerca de");
        QCOMPARE(m_szAviso, "VCDlgAcercaDe");
        m_p->Elige("Calculadora");
        QTRY_VERIFY(QApplication::activeWindow() != &m_p->Ventana());
        m_p->Escribe("2+3*4");
        // 2+3*4 is 14 if the product is calculated first. From left to right it would be 20.
        QCOMPARE(QApplication::activeWindow()->findChild<QLineEdit *>()->text(), "14");
        m_p->Foto("calculadora", QApplication::activeWindow());
    }

    // Opens the report designer on a box and looks for its tables in the list of data sources.
    void elEditorDeInformesSeAbreSobreElProyecto()
    {
        QVERIFY(m_p->AbreLocal());
        m_p->Ventana().SetCajaActual(E::Caja("TALLER"));
        AlAbrirDialogo([this](QWidget *pDialogo) {
            m_szAviso = Accion(pDialogo, "&Negrita")->shortcut().toString();           // the designer's texts are in Spanish here too
            const std::unique_ptr<QWidget> pControl(GetVERadizoDesigner()->CreateDatasourceControl());
            // findText returns -1 if the text isn't found. The entry at index 0 isn't accepted
            // either.
            QVERIFY(pControl->findChild<QComboBox *>("comboTablas")->findText("LINEAS", Qt::MatchContains) > 0);
            pDialogo->close();
        });
        m_p->Elige("Editor de informes");
        QCOMPARE(m_szAviso, "Ctrl+B");
    }

    // A change that ignores the lock must be refused with a message, and the program must go on.
    void unCambioSinBloqueoNoTerminaElPrograma()
    {
        QVERIFY(m_p->AbreEnServidor());
        AlAvisar(m_szAviso);
        // The timer runs the change from the event loop, as happens with the user's own actions.
        // QTRY_COMPARE keeps this loop running until the message has been shown.
        QTimer::singleShot(0, this, [] { E::Objeto(T::Tabla, "CLIENTES")->SetComentarios("sin permiso"); });
        QTRY_COMPARE(m_szAviso, "No se ha hecho el cambio: el proyecto no está desprotegido.");
    }

    // Follows a change of the data up to a client of the same server: it sees a new field after
    // saving, not before. Then it renames a table and checks the application that uses it.
    void unCampoNuevoYUnaTablaRenombradaLleganAlCliente()
    {
        QVERIFY(m_p->AbreEnServidor(true));
        m_p->Abre(T::Tabla, "CLIENTES");
        VCMapObjeto *pClientes = E::Objeto(T::Tabla, "CLIENTES");
        AddSubObjeto(pClientes, T::Campo, [pClientes] { return CrearCampo(pClientes, EMITipoCampo::Alfa256, "Apodo"); });
        m_p->Elige("Deshacer");
        QVERIFY(!pClientes->GetObjeto(T::Campo, VCIdentificadorPrimario("APODO")));
        m_p->Elige("Rehacer");
        const QString szNombre = m_p->ClienteLee({"CLIENTES", "200", "NAME"});
        // The client answers "?" for a field that it doesn't know. That is one character, so a
        // size above 1 means that a real value was read.
        QVERIFY(szNombre.size() > 1 && m_p->ClienteLee({"CLIENTES", "200", "APODO"}) == "?");
        m_p->Pulsa("Ctrl+S");
        QVERIFY(!m_p->Ventana().isWindowModified());
        QCOMPARE(m_p->ClienteLee({"CLIENTES", "200", "NAME"}), szNombre);
        // Empty instead of "?": the client now knows the field, and the old record has no value in
        // it.
        QCOMPARE(m_p->ClienteLee({"CLIENTES", "200", "APODO"}), "");

        m_p->Senala(E::Objeto(T::Tabla, "ORDENES"));
        m_p->Pulsa("F2");
        m_p->Escribe("REPARACIONES");
        QVERIFY(E::Objeto(T::Tabla, "REPARACIONES"));
        // The table is in the data project, but the application names it too, so the renaming has
        // changed both boxes. The undo below has to repair both, or GetErrores would find the old
        // references.
        QCOMPARE(Estado(E::Caja("TALLER")), "sin guardar");
        QCOMPARE(E::GetErrores(), QStringList());
        m_p->Pulsa("Ctrl+Z");
        QVERIFY(E::Objeto(T::Tabla, "ORDENES"));
        QCOMPARE(E::GetErrores(), QStringList());
    }

    // Renaming keeps the records, and saving it must not ask. Other changes lose data or make it
    // unreachable, and then the program has to name the tables and fields before it saves.
    void guardarAvisaDeLosDatosQueQuedanAtras()
    {
        QVERIFY(m_p->AbreEnServidor(true));
        VCMapCaja *pDatos = E::Caja("TALLERDAT");
        QVERIFY(m_p->Solucion().Bloquea(pDatos));
        const QString szNombre = m_p->ClienteLee({"CLIENTES", "200", "NAME"});
        VCMapObjeto *pClientes = E::Objeto(T::Tabla, "CLIENTES");
        VCMapObjeto *pCampo = pClientes->GetObjeto(T::Campo, VCIdentificadorPrimario("NAME"));
        const auto renombra = [](VCMapObjeto *pObjeto, char const *pszID) {
            pObjeto->SetIdentificador(VCIdentificadorPrimario(pszID), true);
        };
        // Saves all boxes and returns the texts of the messages shown meanwhile. An empty result
        // means that nothing was asked.
        const auto guarda = [this](QMessageBox::StandardButton eBoton) {
            const Avisos avisos(eBoton);
            m_p->Solucion().GuardaTodas();
            return avisos.Textos();
        };
        // The renaming also changes the application. Before only one of the two boxes is
        // discarded or saved, the program asks.
        renombra(pCampo, "RAZON");
        {
            const Avisos avisos(QMessageBox::Cancel);
            QVERIFY(!m_p->Solucion().Recarga(pDatos) && !m_p->Solucion().Recarga(E::Caja("TALLER")));
            QCOMPARE(avisos.Textos().count("otros proyectos sin guardar"), 2);
        }
        {
            const Avisos avisos(QMessageBox::Yes);
            // Only the data project is passed, but after the answer Yes the application is saved
            // with it.
            QVERIFY(m_p->Solucion().Guarda(pDatos, false) && !E::Caja("TALLER")->IsModified());
            QVERIFY2(avisos.Textos().contains("sin guardar: "), qPrintable(avisos.Textos()));
        }
        // The value of record 200 is found under the new identifier, so the column was renamed and
        // not created again.
        QCOMPARE(m_p->ClienteLee({"CLIENTES", "200", "RAZON"}), szNombre);

        renombra(pClientes, "SOCIOS");                   // only the identifier changes
        QSignalSpy mensajes(GetGestorMensajes(), &VCGestorMensajes::sigOutput1);
        QCOMPARE(guarda(QMessageBox::Cancel), "");
        // No question appears, but the output lists the scripts that name the old identifier, as
        // the program doesn't change these itself.
        QVERIFY(std::any_of(mensajes.begin(), mensajes.end(), [](QVariantList const &mensaje) {
            return mensaje.first().toString().contains("scripts que nombran CLIENTES");
        }));
        QCOMPARE(m_p->ClienteLee({"SOCIOS", "200", "RAZON"}), szNombre);
        renombra(pClientes, "CLIENTES");                 // identifier and name change
        pClientes->SetNombre("Parroquianos");
        renombra(pCampo, "TITULAR");
        pCampo->SetNombre("Titular");
        // Twice the length can't cut off a value, so this doesn't cause a question either.
        SetLongitudCampo(pCampo, GetLongitudCampo(pCampo) * 2);
        QCOMPARE(guarda(QMessageBox::Cancel), "");
        QCOMPARE(m_p->ClienteLee({"CLIENTES", "200", "TITULAR"}), szNombre);

        // From here on, each change but the new field has its own part in the warning: a field too
        // short for its values, a deleted field, a deleted table, a code of a static table, a
        // table that moves to memory, and a changed key field.
        SetLongitudCampo(pCampo, 7);
        QVERIFY(pClientes->DeleteObjeto(T::Campo, VCIdentificadorPrimario("TELEFONO")));
        // A new field, not a renaming: MOVIL doesn't take over the values of TELEFONO, so the
        // warning must still name TELEFONO.
        CrearCampo(pClientes, EMITipoCampo::AlfaLatin1, "MOVIL");
        pDatos->DeleteObjeto(T::Tabla, VCIdentificadorPrimario("VEHICULOS"));
        renombra(E::Objeto(T::TablaEstatica, "ESTADOS")->GetSublista(T::TablaEstaticaItem)->first(), "Z");
        E::Objeto(T::Tabla, "LINEAS")->SetDataPropiedad(FilaTabla::ResideEn, qint8(EMIResidenciaTabla::Memoria));
        renombra(E::Objeto(T::Tabla, "ARTICULOS")->GetObjeto(T::Campo, VCIdentificadorPrimario("ID")), "CODIGO");
        const QString szAvisos = guarda(QMessageBox::Cancel);
        QVERIFY2(szAvisos.contains("cabía: CLIENTES.TITULAR.") && szAvisos.contains("valores: CLIENTES.TELEFONO.")
                     && szAvisos.contains("existen: ESTADOS.A.") && szAvisos.contains("registros: LINEAS, VEHICULOS.")
                     && szAvisos.contains("código: ARTICULOS."), qPrintable(szAvisos));
        AlAvisar(m_szAviso, QMessageBox::Cancel);
        QVERIFY(!m_p->Solucion().Cierra() && pDatos->IsModified());
    }

    // Saving a renaming lists the scripts that contain the old identifier: in quotes, behind an alias, in a path of fields
    // or as a name in JavaScript. Scripts where it is only a part of another name aren't listed.
    void guardarNombraLosScriptsQueHayQueRevisar()
    {
        QVERIFY(m_p->AbreEnServidor(true));
        VCMapCaja *pDatos = E::Caja("TALLERDAT"), *pTaller = E::Caja("TALLER");
        QVERIFY(m_p->Solucion().Bloquea(pDatos) && m_p->Solucion().Bloquea(pTaller));
        VCMapObjeto *pVehiculos = E::Objeto(T::Tabla, "VEHICULOS");
        // Returns the scripts that the output names while a renaming is saved. The messages have
        // several lines, and the filter keeps those with ".js". The scripts themselves stay as
        // they are, so a later call finds the same texts.
        const auto guardaRenombrado = [&](VCMapObjeto *pObjeto, char const *pszID) {
            pObjeto->SetIdentificador(VCIdentificadorPrimario(pszID), true);
            QSignalSpy mensajes(GetGestorMensajes(), &VCGestorMensajes::sigOutput1);
            const Avisos avisos(QMessageBox::Yes);
            m_p->Solucion().GuardaTodas();
            QStringList textos;
            for (QVariantList const &mensaje : mensajes)
                textos += mensaje.first().toString().split('\n').filter(".js");
            return textos.join(' ');
        };
        // The first element is written with make_pair because the type of the list is deduced from
        // it. The others are plain braces that are converted to this type.
        for (auto const &[pszFichero, pszTexto] : {std::make_pair("a.js", "add({KM: 5})"), {"b.js", "r.fieldToInt('VEHICULOS.KM')"}, {"c.js", "r.setField(\"KM\", 5)"},
                                                   {"d.js", "r.setTable(\"TALLERDAT/VEHICULOS\")"}, {"e.js", "AÑO_KM + KMÑ + KM2 + km + VEHICULOS2"}, {"f.js", "r.AÑO"}})
            pTaller->m_bankDir.NewItemFile(pszFichero)->m_baContenido = pszTexto;
        // In a.js, KM is a key of an object, in b.js the end of a path, in c.js a whole string. In
        // e.js it is a part of AÑO_KM, KMÑ and KM2, or in lower case, and doesn't count.
        QCOMPARE(guardaRenombrado(pVehiculos->GetObjeto(T::Campo, VCIdentificadorPrimario("KM")), "A"), QString("a.js b.js c.js"));
        // \xD1 is Ñ in Latin-1, so the new identifier is AÑO. The old one is A, which e.js and
        // f.js have only at the start of AÑO. If Ñ weren't taken as a letter, they would be
        // listed.
        QCOMPARE(guardaRenombrado(pVehiculos->GetObjeto(T::Campo, VCIdentificadorPrimario("A")), "A\xD1O"), QString());
        QCOMPARE(guardaRenombrado(pVehiculos->GetObjeto(T::Campo, VCIdentificadorPrimario("A\xD1O")), "KM"), QString("f.js"));
        // b.js has the table before the point and d.js behind the name of the box. VEHICULOS2 in
        // e.js is another name.
        QCOMPARE(guardaRenombrado(pVehiculos, "COCHES"), QString("b.js d.js"));
    }

    // A table that is moved to another box keeps its records, even after its identifier and its
    // names were changed and saved in between. Both boxes have to be saved together.
    void unaTablaMovidaDeProyectoSeLlevaSusRegistros()
    {
        QVERIFY(m_p->AbreEnServidor(true));
        for (VCMapCaja *pCaja : m_p->Solucion().GetCajas())
            QVERIFY(m_p->Solucion().Bloquea(pCaja));
        VCMapObjeto *pEquipo = E::Objeto(T::Tabla, "EQUIPO");
        pEquipo->SetIdentificador(VCIdentificadorPrimario("PLANTILLA"), true);
        QVERIFY(m_p->Solucion().GuardaTodas());
        pEquipo->SetNombre("Plantilla");
        pEquipo->GetObjeto(T::Campo, VCIdentificadorPrimario("NAME"))->SetNombre("Apodo");
        QVERIFY(m_p->Solucion().GuardaTodas());
        GetEstibador()->MoverMapObjeto(pEquipo, E::Caja("TALLERDAT"));
        {
            const Avisos avisos(QMessageBox::Cancel);    // if only one were saved, clients would find the table empty
            QVERIFY(!m_p->Solucion().Guarda(E::Caja("MUESTRASDAT"), false) && !m_p->Solucion().Guarda(E::Caja("TALLERDAT"), false));
            QVERIFY2(avisos.Textos().count("Se han movido tablas") == 2, qPrintable(avisos.Textos()));
        }
        const Avisos avisos(QMessageBox::Yes);
        // Saves the old box, and the new one goes with it. The data isn't in danger then, so the
        // warning about lost data must not appear.
        QVERIFY(m_p->Solucion().Guarda(E::Caja("MUESTRASDAT"), false) && !E::Caja("TALLERDAT")->IsModified());
        QVERIFY2(!avisos.Textos().contains("afecta a los datos"), qPrintable(avisos.Textos()));
        // The client's application didn't have this table before.
        const QString szNombre = m_p->ClienteLee({"PLANTILLA", "1", "NAME"});
        QVERIFY2(szNombre.size() > 1, qPrintable(szNombre));
    }

    // Saving one box can take another with it. The question about lost data must then cover the
    // changes in that other box as well.
    void loQueSeGuardaConOtroTambienPregunta()
    {
        QVERIFY(m_p->AbreEnServidor(true));
        for (char const *pszCaja : {"TALLERDAT", "MUESTRASDAT"})
            QVERIFY(m_p->Solucion().Bloquea(E::Caja(pszCaja)));
        // The renaming also reaches links in MUESTRASDAT, and this is why saving TALLERDAT
        // includes that box. The table deleted there has nothing to do with the renaming, but its
        // records would go too.
        E::Objeto(T::Tabla, "CLIENTES")->GetObjeto(T::Campo, VCIdentificadorPrimario("NAME"))->SetIdentificador(VCIdentificadorPrimario("RAZON"), true);
        E::Caja("MUESTRASDAT")->DeleteObjeto(T::Tabla, VCIdentificadorPrimario("REVISIONES"));
        const Avisos avisos(QMessageBox::Yes);
        QVERIFY(m_p->Solucion().Guarda(E::Caja("TALLERDAT"), false));
        QVERIFY2(avisos.Textos().contains("registros: REVISIONES."), qPrintable(avisos.Textos()));
    }

    // Before deleting or cutting, the question names the objects that use the selected one. The
    // answer No must leave the form in place.
    void antesDeEliminarDiceQuienLoUsa()
    {
        QVERIFY(m_p->AbreLocal());
        m_p->Senala(E::Objeto(T::Formulario, "F_ARTICULO"));
        AlAvisar(m_szAviso, QMessageBox::No);
        m_p->Pulsa("Delete");
        QVERIFY2(m_szAviso.endsWith("Lo usan: REJ_ARTICULOS@Taller") && E::Objeto(T::Formulario, "F_ARTICULO"), qPrintable(m_szAviso));
        AlAvisar(m_szAviso, QMessageBox::No);
        m_p->Pulsa("Ctrl+X");
        QVERIFY2(m_szAviso.endsWith("Lo usan: REJ_ARTICULOS@Taller") && E::Objeto(T::Formulario, "F_ARTICULO"), qPrintable(m_szAviso));
        // Adds the row below to the selection. With two objects, the question gives their number
        // and still names the users.
        m_p->Arbol().selectionModel()->select(m_p->Arbol().indexBelow(m_p->Arbol().currentIndex()), QItemSelectionModel::Select | QItemSelectionModel::Rows);
        AlAvisar(m_szAviso, QMessageBox::No);
        m_p->Pulsa("Delete");
        QVERIFY2(m_szAviso.contains("2 objetos") && m_szAviso.contains("REJ_ARTICULOS@Taller"), qPrintable(m_szAviso));
    }

    // If records don't fit into a new version, clients continue with the old one. The
    // developer gets a message with the reason.
    void elServidorDicePorQueNoTomaUnaVersion()
    {
        QVERIFY(m_p->AbreEnServidor(true));
        QVERIFY(m_p->Solucion().Bloquea(E::Caja("TALLERDAT")));
        SetLongitudCampo(E::Objeto(T::Tabla, "CLIENTES")->GetObjeto(T::Campo, VCIdentificadorPrimario("NAME")), 7);
        const Avisos avisos;                             // confirms the warning before saving
        // The value that the client reads is longer than the new limit of 7 characters, so it
        // still comes from the old version.
        QVERIFY(m_p->Solucion().GuardaTodas() && m_p->ClienteLee({"CLIENTES", "200", "NAME"}).size() > 10);
        QVERIFY2(avisos.Textos().contains("no cabe todo lo que cabía: CLIENTES.NAME"), qPrintable(avisos.Textos()));
        // The server gives the reason in a mail. It has to be fetched from there before
        // GetKuriosRecibidos can return it.
        QCOMPARE(int(RemotoAdminSendReceiveKurio(m_p->m_servidor.GetUrl(), m_p->Solucion().GetClave())), 0);
        QList<VCKrtlMail *> recibidos;
        GetGestorKurioClient()->GetKuriosRecibidos(recibidos);
        QVERIFY(!recibidos.isEmpty() && recibidos.last()->m_szTexto.contains("Sigue la versión anterior: tabla CLIENTES, campo NAME: no caben 200 "));

        ClienteCrudo otro;                               // connected when the next version is opened
        QVERIFY(m_p->m_servidor.Verbo({"user", "marta", "--admin"}) == 0 && otro.Entra(m_p->m_servidor.GetUrl(), "marta"));
        // Now the length is sufficient again. The mail that follows ends with the name of the
        // connected user instead of a reason about the records.
        SetLongitudCampo(E::Objeto(T::Tabla, "CLIENTES")->GetObjeto(T::Campo, VCIdentificadorPrimario("NAME")), 70);
        QVERIFY(m_p->Solucion().GuardaTodas() && m_p->ClienteLee({"CLIENTES", "200", "NAME"}).size() > 10);
        QCOMPARE(int(RemotoAdminSendReceiveKurio(m_p->m_servidor.GetUrl(), m_p->Solucion().GetClave())), 0);
        GetGestorKurioClient()->GetKuriosRecibidos(recibidos);
        QVERIFY2(recibidos.last()->m_szTexto.endsWith(": marta"), qPrintable(recibidos.last()->m_szTexto));
    }

    // Locking a box and searching for errors also read the other boxes again. Compared
    // with old versions, formulas could seem wrong.
    void losDemasProyectosSeLeenDeNuevoAlDesprotegerYAlBuscarErrores()
    {
        QVERIFY(m_p->AbreEnServidor());
        VCMapCaja *pDatos = E::Caja("TALLERDAT"), *pMuestras = E::Caja("MUESTRAS");
        // The other user saves both boxes while this environment holds the old versions. Locking a
        // third box must then read both again, which the two comments show.
        QVERIFY(OtroGuarda(pDatos) && OtroGuarda(pMuestras) && m_p->Solucion().Bloquea(E::Caja("TALLER")));
        QCOMPARE(pDatos->m_szComentarios + pMuestras->m_szComentarios, "de luisde luis");
        // Empties the comment here, so that "de luis" can come back only by reading the box again.
        pDatos->m_szComentarios.clear();
        QVERIFY(OtroGuarda(pDatos));
        m_p->Elige("Buscar errores");
        QCOMPARE(pDatos->m_szComentarios, "de luis");
    }

    // Another user has saved a form that uses a new field, and this environment hasn't read it
    // yet. Renaming the field must first read that version, or the formula would keep the old
    // name.
    void elRenombradoLlegaALoQueOtroAcabaDeGuardar()
    {
        QVERIFY(m_p->AbreEnServidor() && m_p->Solucion().Bloquea(E::Caja("TALLERDAT")));
        VCMapObjeto *pNuevo = CrearCampo(E::Objeto(T::Tabla, "CLIENTES"), EMITipoCampo::Numerico, "NUEVO");
        QVERIFY(m_p->Solucion().GuardaTodas());
        VCMapCaja *pAplicacion = E::Caja("TALLER");
        {
            // The change below needs a lock, which this program doesn't have. The flag is set for
            // the moment and goes back at the end of the block.
            const QScopedValueRollback<bool> suya(pAplicacion->m_bBloqueada, true);
            SetCondicionActivoFormulario(E::Objeto(T::Formulario, "F_CLIENTE"), VCFormula("#NUEVO"));
            QVERIFY(OtroGuarda(pAplicacion));
            // The formula is already in the image that was saved. Here it is removed again and the
            // box marked as unmodified, so this program is left with the older version, without
            // the formula.
            SetCondicionActivoFormulario(E::Objeto(T::Formulario, "F_CLIENTE"), VCFormula());
            pAplicacion->SetUnModified();
        }
        CambiaIdentificador(nullptr, pNuevo, VCIdentificadorPrimario("OTRO"));
        QCOMPARE(GetCondicionActivoFormulario(E::Objeto(T::Formulario, "F_CLIENTE")).GetFormula(), QString("#OTRO"));
    }

    // A link has the length of the key that it refers to, also if it is in another box. Here the
    // key of CLIENTES gets length 4, and the field CLIENTES of AVISOS must follow and be saved
    // too.
    void losEnlacesDeOtroProyectoSiguenASuClave()
    {
        QVERIFY(m_p->AbreEnServidor());
        QVERIFY(m_p->Solucion().Bloquea(E::Caja("TALLERDAT")));
        SetLongitudCampo(E::Objeto(T::Tabla, "CLIENTES")->GetObjeto(T::Campo, VCIdentificadorPrimario("ID")), 4);
        const Avisos avisos(QMessageBox::Yes);           // yes: save the other box too
        QVERIFY(m_p->Solucion().Guarda(E::Caja("TALLERDAT"), false) && !E::Caja("MUESTRASDAT")->IsModified());
        QVERIFY2(avisos.Textos().contains("CLIENTES - Cliente"), qPrintable(avisos.Textos()));
        QCOMPARE(GetLongitudCampo(E::Objeto(T::Tabla, "AVISOS")->GetObjeto(T::Campo, VCIdentificadorPrimario("CLIENTES"))), 4);
    }

    // After discarding, the table is in both boxes. Only the one in its old box keeps the origin, and with it the records.
    void laTablaMovidaVuelveAlDescartar()
    {
        QVERIFY(m_p->AbreEnServidor());
        VCMapCaja *pDestino = E::Caja("TALLERDAT"), *pSuya = E::Caja("MUESTRASDAT");
        QVERIFY(m_p->Solucion().Bloquea(pDestino) && m_p->Solucion().Bloquea(pSuya));
        const VCIdentificadorPrimario id("PROVEEDORES");
        const QString szOrigen = pSuya->GetObjeto(T::Tabla, id)->GetOrigen();
        QVERIFY(GetEstibador()->MoverMapObjeto(pSuya->GetObjeto(T::Tabla, id), pDestino));
        // The moved table takes its origin along, which ties it to its records. After the old box
        // is discarded, the origin must be back there, and the copy in the new box must have
        // another one.
        QCOMPARE(pDestino->GetObjeto(T::Tabla, id)->GetOrigen(), szOrigen);
        const Avisos avisos(QMessageBox::Discard);
        QVERIFY(m_p->Solucion().Recarga(pSuya));
        QCOMPARE(pSuya->GetObjeto(T::Tabla, id)->GetOrigen(), szOrigen);
        QVERIFY(pDestino->GetObjeto(T::Tabla, id)->GetOrigen() != szOrigen);
    }

    // Undo restores the plural links that refer to the table, with their identifiers: processes use them.
    void unaTablaPegadaEnOtroProyectoVuelveAlDeshacer()
    {
        QVERIFY(m_p->AbreEnServidor());
        VCMapCaja *pDestino = E::Caja("TALLERDAT"), *pSuya = E::Caja("MUESTRASDAT");
        QVERIFY(m_p->Solucion().Bloquea(pDestino) && m_p->Solucion().Bloquea(pSuya));
        // Lists the plural links of CLIENTES as "identifier = table". Comparing the whole text
        // also finds a link that comes back under another identifier.
        const auto enlaces = [] {
            QStringList aszEnlaces;
            for (VCMapObjeto const *pEnlace : *E::Objeto(T::Tabla, "CLIENTES")->GetSubcaja(T::Historico))
                aszEnlaces << pEnlace->GetIdentificador().GetTexto() + " = " + GetIDTablaHistorico(pEnlace).GetTexto();
            return aszEnlaces.join(", ");
        };
        const QString szAntes = enlaces();
        const QList<VCMapObjeto *> cortadas {pSuya->GetObjeto(T::Tabla, VCIdentificadorPrimario("AVISOS"))};
        // The objects must be copied before BorraObjetos removes them. The functions of the
        // environment are called directly, with the same two steps as cutting and pasting: one for
        // eCortar, one for ePegar. So two undos are needed below.
        GetPortaPapeles()->CopiarFrom(cortadas, {}, pSuya);
        BorraObjetos(m_p->Ventana(), pSuya, cortadas, {}, VCUndoCommandProyecto::eCortar);
        CreaObjetos(m_p->Ventana(), pDestino, [&] {
            QList<VCMapObjeto *> pegadas;
            GetPortaPapeles()->PegarTo(pDestino, -1, &pegadas, &pDestino->m_carpetaProyecto, nullptr, false);
            return pegadas;
        }, VCUndoCommandProyecto::ePegar);
        QVERIFY(pDestino->GetObjeto(T::Tabla, VCIdentificadorPrimario("AVISOS")) && enlaces() != szAntes);
        for (int n = 0; n < 2; n++)
            m_p->Ventana().GetHistorial().Deshacer();
        m_p->Calma();
        QCOMPARE(enlaces(), szAntes);
    }

    // Saving on close follows the same rules as the save command: the other box with the changed
    // link is saved too. The solution is then opened again, so the length comes from the server
    // and not from memory.
    void alCerrarSeGuardaComoSiempre()
    {
        QVERIFY(m_p->AbreEnServidor());
        // Taken before closing, because it is needed to open the solution again.
        VCSitio *pSitio = m_p->Solucion().GetSitio();
        QVERIFY(m_p->Solucion().Bloquea(E::Caja("TALLERDAT")));
        SetLongitudCampo(E::Objeto(T::Tabla, "CLIENTES")->GetObjeto(T::Campo, VCIdentificadorPrimario("ID")), 4);
        const Avisos avisos(QMessageBox::SaveAll);
        QVERIFY(m_p->Solucion().Cierra() && m_p->Solucion().Abre(pSitio));
        QCOMPARE(GetLongitudCampo(E::Objeto(T::Tabla, "AVISOS")->GetObjeto(T::Campo, VCIdentificadorPrimario("CLIENTES"))), 4);
    }

    // A key becomes longer, but the links to it are in a box that another user has locked. Until that box is
    // saved, clients continue with the old version.
    void unEnlaceCortoNoLlegaALosClientes()
    {
        // The other user must have MUESTRASDAT before the key is changed. Otherwise this program
        // could lock that box itself and let the link follow.
        QVERIFY(m_p->AbreEnServidor(true) && m_p->OtroBloquea(E::Caja("MUESTRASDAT")) && m_p->Solucion().Bloquea(E::Caja("TALLERDAT")));
        SetLongitudCampo(E::Objeto(T::Tabla, "CLIENTES")->GetObjeto(T::Campo, VCIdentificadorPrimario("ID")), 4);
        const Avisos avisos;
        QVERIFY(m_p->Solucion().GuardaTodas() && avisos.Textos().contains("no siguen aún a las claves"));
        QVERIFY(m_p->ClienteLee({"CLIENTES", "200", "NAME"}).size() > 1);
        QCOMPARE(int(RemotoAdminSendReceiveKurio(m_p->m_servidor.GetUrl(), m_p->Solucion().GetClave())), 0);
        QList<VCKrtlMail *> recibidos;
        GetGestorKurioClient()->GetKuriosRecibidos(recibidos);
        QVERIFY(!recibidos.isEmpty());
        QVERIFY2(recibidos.last()->m_szTexto.contains("tabla AVISOS, campo CLIENTES: más corto que la clave de CLIENTES"),
                 qPrintable(recibidos.last()->m_szTexto));
    }

    // Goes through the states of a box: locked by opening an editor, saved and unlocked,
    // discarded, locked by another user, and locked again after that user has saved.
    void bloqueos()
    {
        QVERIFY(m_p->AbreEnServidor());
        PonVistasSencillas();
        VCMapCaja *pDatos = E::Caja("TALLERDAT");
        m_p->Senala(E::Objeto(T::Tabla, "CLIENTES"));
        m_p->Pulsa("Return");
        QCOMPARE(Estado(pDatos), "desprotegido");
        Comenta(E::Objeto(T::Tabla, "CLIENTES"), "guardado");
        m_p->Elige("Guardar y proteger");
        // After "Guardar y proteger", the editor stays open, but read-only. Undo is off, as a step
        // would change a box that is no longer locked.
        QCOMPARE(Pestanas(), "CLIENTES (solo lectura)");
        QVERIFY(!m_p->Entrada("Deshacer")->isEnabled());

        m_p->Elige("Desproteger");
        Comenta(E::Objeto(T::Tabla, "CLIENTES"), "descartado");
        AlAvisar(m_szAviso, QMessageBox::Discard);
        m_p->Elige("Descartar cambios");
        QCOMPARE(E::Objeto(T::Tabla, "CLIENTES")->GetComentarios(), "guardado");
        // Discarding reads the box again. The editor showed an object of the old version, so it
        // closes.
        QCOMPARE(Pestanas(), "");

        QVERIFY(m_p->OtroBloquea(pDatos));
        m_p->Abre(T::Tabla, "CLIENTES");
        QCOMPARE(Pestanas(), "CLIENTES (solo lectura)");
        QCOMPARE(Estado(pDatos), "lo tiene luis");
        m_p->Senala(E::Objeto(T::Tabla, "CLIENTES"));
        AlAvisar(m_szAviso);
        m_p->Pulsa("Del");
        QVERIFY2(m_szAviso.contains("luis"), qPrintable(m_szAviso));

        // The other user saves. Locking the box then reads his version and closes the views of the old objects.
        QVERIFY(OtroGuarda(pDatos));
        const QString szAntes = Proyecto();
        QVERIFY(m_p->Abre<VCMapObjetoEditView>(T::Tabla, "ORDENES")->EsEditable());
        QCOMPARE(pDatos->m_szComentarios, "de luis");
        QCOMPARE(Pestanas(), "ORDENES");
        QCOMPARE(Proyecto(), szAntes);
        QCOMPARE(Estado(pDatos), "desprotegido");
    }

    // The same user has locked the box in another program, which may have unsaved changes. So the
    // program asks before it locks the box here.
    void elMismoUsuarioEnDosProgramas()
    {
        // Set before the solution is opened. In the other tests, the second user is luis.
        m_p->m_szOtro = "ana";
        QVERIFY(m_p->AbreEnServidor());
        PonVistasSencillas();
        VCMapCaja *pDatos = E::Caja("TALLERDAT");
        QVERIFY(m_p->OtroBloquea(pDatos));
        ServidorPrueba otro;                             // on this server her name is different
        QVERIFY(otro.Verbo({"user", "eva"}) == 0 && otro.Empieza()
                && m_p->Solucion().Conecta(QUrl(otro.GetUrl().replace("krtl://", "krtl://eva:@"))));
        // No opens the table read-only. The answer holds for the next table too, and so the
        // program doesn't ask for ORDENES.
        AlAvisar(m_szAviso, QMessageBox::No);
        m_p->Abre(T::Tabla, "CLIENTES");
        QVERIFY2(m_szAviso.contains("otra sesión"), qPrintable(m_szAviso));
        m_p->Abre(T::Tabla, "ORDENES");                  // doesn't ask again
        QCOMPARE(Pestanas(), "CLIENTES (solo lectura), ORDENES (solo lectura)");
        QCOMPARE(Estado(pDatos), "lo tiene ana");
        m_p->Ventana().SetCajaActual(pDatos);
        // The command asks for the lock expressly, so here the question comes again. Yes takes the
        // lock over.
        AlAvisar(m_szAviso, QMessageBox::Yes);
        m_p->Elige("Desproteger");
        QCOMPARE(Estado(pDatos), "desprotegido");

        QVERIFY(m_p->OtroBloquea(E::Caja("TALLER")));    // renaming a field must not take over this lock
        AlAvisar(m_szAviso);
        // The renaming itself succeeds in the data project. The message says that the application
        // couldn't be locked, and so it wasn't updated.
        QVERIFY(CambiaIdentificador(nullptr, E::Objeto(T::Tabla, "CLIENTES")->GetObjeto(T::Campo, VCIdentificadorPrimario("TELEFONO")),
                                    VCIdentificadorPrimario("MOVIL")));
        QVERIFY2(m_szAviso.contains("No se ha podido bloquear el proyecto"), qPrintable(m_szAviso));
        QVERIFY(!E::Caja("TALLER")->m_bBloqueada);
    }

    // The renaming can't change the application, which another user has locked. The message about this appears during the
    // change, so the cell's editor must not be deleted before it is closed.
    void renombraEnSuCeldaMientrasOtroTieneLaAplicacion()
    {
        QVERIFY(m_p->AbreEnServidor());
        auto *pVista = m_p->Abre<VCMapObjetoTreeEditView>(T::Tabla, "CLIENTES");
        VCMapObjeto *pCampo = pVista->GetMapObjeto()->GetObjeto(T::Campo, VCIdentificadorPrimario("TELEFONO"));
        // The application is first saved by the other user and then locked by him, so here it is
        // both older and not available.
        QVERIFY(OtroGuarda(E::Caja("TALLER")) && m_p->OtroBloquea(E::Caja("TALLER")));
        pVista->GetTreeView()->setCurrentIndex(static_cast<VCMapObjetoModel *>(pVista->GetTreeView()->model())->GetIndexObjeto(pCampo));
        // The current cell has its editor open, and this has the focus. The QPointer becomes null
        // as soon as the editor is deleted.
        const QPointer<QWidget> pEditor = QApplication::focusWidget();
        AlAbrirDialogo([&](QWidget *pDialogo) {
            // Gives a deferred deletion of the editor time to happen while the message is open. In
            // that case the text becomes "no editor" and the check below fails.
            QTest::qWait(200);
            m_szAviso = pEditor ? qobject_cast<QMessageBox *>(pDialogo)->text() : "no editor";
            pDialogo->close();
        });
        m_p->Escribe("MOVIL");
        QVERIFY2(m_szAviso.contains("No se ha podido bloquear el proyecto"), qPrintable(m_szAviso));
        QCOMPARE(pCampo->GetIdentificador().GetTexto(), QString("MOVIL"));
        QTRY_VERIFY(!pEditor);                               // the plural links are updated now
    }

    // The lock of a program that has stopped can be taken over, but only after a question. The
    // user who lost his lock in this way keeps his changes: they go to a file, which can be opened
    // as a local solution.
    void loQueDejaUnProgramaMuertoLoTomaQuienInsiste()
    {
        QVERIFY(m_p->AbreEnServidor());
        PonVistasSencillas();
        VCMapCaja *pDatos = E::Caja("TALLERDAT");
        // This timer of the solution looks for changes on the server. The test starts it with a
        // short interval and stops it again, so that it doesn't interfere with the other steps.
        auto *pVigia = m_p->Solucion().findChild<QTimer *>();
        QVERIFY(m_p->OtroBloquea(pDatos));
        pVigia->start(20);
        QTRY_COMPARE(Estado(pDatos), "lo tiene luis");
        pVigia->stop();
        m_p->Ventana().SetCajaActual(pDatos);
        // As long as the other program gives signs of life, there is just a message and no choice.
        AlAvisar(m_szAviso);
        m_p->Elige("Desproteger");
        QCOMPARE(m_szAviso, QString("luis tiene desprotegido el proyecto Taller, datos."));

        QVERIFY(Enmudece(m_p->m_servidor, 200));
        // The first round answers No and must leave the lock with luis. The second answers Yes and
        // takes it.
        for (auto [eBoton, pszEstado] : {std::pair(QMessageBox::No, "lo tiene luis"), {QMessageBox::Yes, "desprotegido"}}) {
            AlAvisar(m_szAviso, eBoton);
            m_p->Elige("Desproteger");
            QVERIFY2(m_szAviso.contains("luis") && m_szAviso.contains("no da señales"), qPrintable(m_szAviso));
            QCOMPARE(Estado(pDatos), pszEstado);
        }

        Comenta(E::Objeto(T::Tabla, "CLIENTES"), "de ana");
        // Removes the locks on the server without telling this program, and then luis takes the
        // box. This environment still believes that it has the lock.
        QVERIFY(Recuerda(m_p->m_servidor, "DELETE FROM bloqueos") && m_p->OtroBloquea(pDatos));
        AlAvisar(m_szAviso);
        m_p->Elige("Guardar");
        QVERIFY2(m_szAviso.contains("luis tiene desprotegido"), qPrintable(m_szAviso));
        QCOMPARE(Estado(pDatos), "sin guardar");
        // Opening the form locks the application. It then has a change of its own, which must be
        // saved although the data project can't be.
        m_p->Abre(T::Formulario, "F_CLIENTE");
        Comenta(E::Objeto(T::Formulario, "F_CLIENTE"), "de ana");
        AlAvisar(m_szAviso);
        m_p->Elige("Guardar todo");                      // saves the other boxes
        QVERIFY(pDatos->IsModified() && !E::Caja("TALLER")->IsModified());

        auto const *pMensajes = m_p->EnDock<QPlainTextEdit>("Mensajes");
        pVigia->start(20);
        QTRY_VERIFY2(pMensajes->toPlainText().contains("Ver el contenido de un archivo"), qPrintable(pMensajes->toPlainText()));
        pVigia->stop();
        const Avisos avisos;                                     // accepts the message shown when the solution closes
        // The same file is opened twice. The second copy needs another name, as the first already
        // exists as a local solution.
        for (char const *pszSolucion : {"Taller, datos (copia)", "Taller, datos (copia 2)"}) {
            // Takes the path from the messages: what follows the last "Sus cambios están en ", up
            // to the end of that line.
            EligeFichero(pMensajes->toPlainText().section("Sus cambios están en ", -1).section('\n', 0, 0));
            m_p->Elige("Ver el contenido de un archivo");
            QCOMPARE(E::Objeto(T::Tabla, "CLIENTES")->GetComentarios(), "de ana");
            QCOMPARE(m_p->Solucion().GetSitio(), GetEstibador()->GetSitioLocal(pszSolucion));
        }
        QVERIFY2(avisos.Textos().startsWith("Sus cambios están en"), qPrintable(avisos.Textos()));
    }

    // While this program was silent, another user has locked a box, changed it and unlocked it. The environment then reads
    // the new version, and saves the user's own changes in a file.
    void loQueOtroTomoYDevolvioNoSeSigueCambiandoEnVano()
    {
        QVERIFY(m_p->AbreEnServidor());
        VCMapCaja *pDatos = E::Caja("TALLERDAT"), *pAplicacion = E::Caja("TALLER");
        m_p->Abre(T::Tabla, "CLIENTES");
        m_p->Abre(T::Formulario, "F_CLIENTE");
        Comenta(E::Objeto(T::Tabla, "CLIENTES"), "de ana");
        Comenta(E::Objeto(T::Formulario, "F_CLIENTE"), "de ana");
        // Both boxes lose their lock, but luis changes just the data project.
        QVERIFY(Recuerda(m_p->m_servidor, "DELETE FROM bloqueos") && OtroGuarda(pDatos));
        auto *pVigia = m_p->Solucion().findChild<QTimer *>();
        pVigia->start(20);
        QTRY_COMPARE(pDatos->m_szComentarios, "de luis");
        pVigia->stop();
        // The environment has locked the box again after reading it, so the user can go on working
        // with the new version.
        QCOMPARE(Estado(pDatos), "desprotegido");
        auto const *pMensajes = m_p->EnDock<QPlainTextEdit>("Mensajes");
        QVERIFY2(pMensajes->toPlainText().contains("Sus cambios están en"), qPrintable(pMensajes->toPlainText()));
        QVERIFY(m_p->Solucion().Guarda(pAplicacion, false));     // nobody else had changed this box
        QCOMPARE(E::Objeto(T::Formulario, "F_CLIENTE")->GetComentarios(), "de ana");
    }

    // A renaming in the data project also changes the application, which is older here than on the
    // server. It must be read again before it is changed, and its open editor closes.
    void unRenombradoQueEncuentraUnProyectoMasNuevo()
    {
        QVERIFY(m_p->AbreEnServidor());
        PonVistasSencillas();
        VCMapCaja *pAplicacion = E::Caja("TALLER");
        m_p->Ventana().AbreObjeto(pAplicacion->GetSubcaja(T::Formulario)->first());
        // Opening the form had locked the box. It is released so that the other user can save it,
        // with the editor still open.
        QVERIFY(m_p->Solucion().Libera(pAplicacion) && OtroGuarda(pAplicacion));
        m_p->Senala(E::Objeto(T::Tabla, "ORDENES"));
        m_p->Pulsa("F2");
        m_p->Escribe("REPARACIONES");
        QCOMPARE(pAplicacion->m_szComentarios, "de luis");
        QCOMPARE(Pestanas(), "");
        QCOMPARE(E::GetErrores(), QStringList());
        m_p->Pulsa("Ctrl+Z");
        QVERIFY(E::Objeto(T::Tabla, "ORDENES"));
        QCOMPARE(E::GetErrores(), QStringList());
    }

    // Until the password is entered, a protected box shows neither its tree nor its types, and its
    // objects can't be opened.
    void unProyectoProtegidoPideSuContrasena()
    {
        QVERIFY(m_p->AbreLocal());
        E::Caja("TALLERDAT")->SetPassword("secreta");
        m_p->Pulsa("Ctrl+S");
        // Starts the environment again: the password was set in the previous run, and the new one
        // must ask for it.
        QVERIFY(m_p->Empieza() && m_p->Solucion().Abre(GetEstibador()->GetSitioLocal("Taller")));
        PonVistasSencillas();
        m_p->Ventana().SetCajaActual(E::Caja("TALLERDAT"));
        QCOMPARE(Proyecto() + PorTipos(), "");
        QCOMPARE(Estado(E::Caja("TALLERDAT")), "con contraseña");

        AlAbrirDialogo([](QWidget *pDialogo) {
            // A wrong password leads to another dialog. Its handler must be set before the Return
            // that opens it.
            AlAbrirDialogo([](QWidget *pOtra) { static_cast<QDialog *>(pOtra)->reject(); });
            QTest::keyClicks(pDialogo->findChild<QLineEdit *>(), "otra\r");
        });
        QVERIFY(!m_p->Abre(T::Tabla, "CLIENTES"));
        AlAbrirDialogo([](QWidget *pDialogo) { QTest::keyClicks(pDialogo->findChild<QLineEdit *>(), "secreta\r"); });
        QVERIFY(m_p->Abre<VCMapObjetoEditView>(T::Tabla, "CLIENTES")->EsEditable());
        QVERIFY(Proyecto().contains("CLIENTES"));
    }

    // If the server is gone, saving gives a message and the changes remain in the window. They can
    // be saved when the server is back.
    void unGuardadoQueFallaLoDiceYConservaElTrabajo()
    {
        QVERIFY(m_p->AbreEnServidor());
        m_p->Abre(T::Tabla, "CLIENTES");
        Comenta(E::Objeto(T::Tabla, "CLIENTES"), "mi trabajo");
        m_p->m_servidor.Mata();
        const Avisos avisos(QMessageBox::Save);
        m_p->Pulsa("Ctrl+S");
        QVERIFY2(avisos.Textos().contains("No se ha podido guardar"), qPrintable(avisos.Textos()));
        // Closing with the answer Save tries to save again and fails, so the window must stay
        // open.
        QVERIFY(!m_p->Ventana().close() && m_p->Ventana().isWindowModified());

        QVERIFY(m_p->m_servidor.Empieza());
        m_p->Pulsa("Ctrl+S");
        m_p->Ventana().SetCajaActual(E::Caja("TALLERDAT"));
        // Reads the box from the server. If the second save hadn't arrived there, the comment
        // would be lost now.
        m_p->Elige("Recargar");
        QCOMPARE(E::Objeto(T::Tabla, "CLIENTES")->GetComentarios(), "mi trabajo");
    }

    // A user who has to change his password gets no connection until he has done it.
    void quienDebeCambiarLaContrasenaLaCambiaONoEntra()
    {
        QVERIFY(m_p->AbreEnServidor());
        // Both are needed after the solution exists here: the key for the calls as administrator,
        // the address for the check after disconnecting.
        const QString szServidor = m_p->m_servidor.GetUrl(), szClave = m_p->Solucion().GetClave();
        VUser ana;
        unsigned short nError = 0;
        QVERIFY(RemotoAdminGetUsuario(szServidor, szClave, "ana", true, ana, &nError));
        ana.setChangePasswordNextConnect(true);
        QVERIFY(RemotoAdminModUsuario(szServidor, szClave, ana, &nError) && m_p->Solucion().Desconecta());
        // The first round cancels, and this must leave the obligation in place. The second round
        // depends on it, as its dialog has to appear again.
        for (const bool bCambia : {false, true}) {
            AlAbrirDialogo([&](QWidget *pDialogo) {
                // The message follows the click, so its answer is prepared inside the handler of
                // the dialog.
                AlAvisar(m_szAviso);
                // The first field is left as it is. The new password goes into the remaining ones.
                for (QLineEdit *pCampo : pDialogo->findChildren<QLineEdit *>().mid(1))
                    pCampo->setText("nueva");
                Boton(pDialogo, bCambia ? "Aceptar" : "Cancelar")->click();
            });
            QCOMPARE(m_p->Solucion().Conecta(QUrl(m_p->GetUrl(""))), bCambia);
            QCOMPARE(m_szAviso, QString(bCambia ? "La contraseña ha sido modificada" : "Cambio de contraseña cancelado"));
            QCOMPARE(m_p->Solucion().EstaConectado(szServidor), bCambia);
        }
    }

    // Logs in, creates a solution from the dialog that follows, and opens it again after a
    // restart.
    void unaSolucionNuevaEnElServidor()
    {
        QVERIFY(m_p->AbreEnServidor());
        m_p->Elige("Desconectar");
        QVERIFY(GetEstibador()->GetAllCajas().isEmpty());
        // Three dialogs open one from the other: login, open, new solution. Each handler prepares
        // the next before it does what opens it, and Elige("Conectar") below starts the chain.
        AlAbrirDialogo([this](QWidget *pLogin) {
            AlAbrirDialogo([this](QWidget *pAbrir) {
                QCOMPARE(Filas(pAbrir->findChild<QTreeView *>()->model()), m_p->m_servidor.GetUrl() + "(Taller)");
                AlAbrirDialogo([](QWidget *pNueva) { RellenaNuevaSolucion(pNueva, "A/B", "Datos", "Ventas"); });
                Boton(pAbrir, "Nueva solución...")->click();
            });
            const QList<QLineEdit *> campos = pLogin->findChildren<QLineEdit *>();
            campos.at(0)->setText(m_p->m_servidor.GetUrl());
            campos.at(1)->setText("ana");
            static_cast<QDialog *>(pLogin)->accept();
        });
        m_p->Elige("Conectar");
        AlAbrirDialogo([this](QWidget *pDialogo) {
            m_p->Foto("solucion", pDialogo);
            QTest::keyClicks(static_cast<VCSitioDialog *>(pDialogo)->m_pVersion, "2.0\r");
        });
        m_p->Elige("Propiedades de la solución");

        // The name "A/B" can't stand in the address as it is, because the slash separates its
        // parts. The solution is found under "A_B".
        QVERIFY(m_p->Empieza() && m_p->Solucion().Abre(QUrl(m_p->GetUrl("/A_B"))));
        QCOMPARE(m_p->Solucion().GetSitio()->m_szVersion, "2.0");
        QCOMPARE(m_p->Solucion().GetCajas().size(), 2);
    }

    // Another session creates a solution that this program doesn't know of yet. Creating one with
    // the same name must fail, and the open solution must keep its locks and work on.
    void laSolucionQueOtroHaHechoMientrasNoSeMezclaConLaNueva()
    {
        QVERIFY(m_p->AbreEnServidor() && m_p->Solucion().Bloquea(E::Caja("TALLER")));
        const QString szServidor = m_p->m_servidor.GetUrl();
        VCGestorEnganchesClient otro;
        QString szClave;
        QList<VCSitio *> sitios;
        // A second connection to the server, with its own key. The list of solutions that it fills
        // belongs to the caller, so it is deleted here.
        QCOMPARE(int(otro.RemotoDevConectar(szServidor, "ana", "", szClave, sitios, nullptr)), 0);
        qDeleteAll(sitios);
        const VCFilaLlamada nueva {"Nueva", 'D', 2, 0};
        QVERIFY(VCLlamadaRemota(nueva, szServidor, szClave).Param(QString("Tienda")).Param(true).Ejecuta());

        AlAvisar(m_szAviso);
        QVERIFY(!m_p->Solucion().Crea("Tienda", szServidor, false));
        QCOMPARE(m_szAviso, QString("Ya existe la solución Tienda"));
        // The failed attempt has one effect: the solution of the other session is now known here.
        QVERIFY(GetEstibador()->GetSitioRemoto(szServidor, "Tienda"));
        Comenta(E::Objeto(T::Formulario, "F_CLIENTE"), "sigue desprotegido");
        QVERIFY(m_p->Solucion().GuardaTodas());

        m_p->Elige("Soluciones compartidas");
        const QPointer<QWidget> pDiagrama = m_p->Ventana().GetCurrentVistaMDI();
        QVERIFY(pDiagrama);
        m_p->Solucion().RenuevaSitios();
        // Renewing the list must not close the view of a solution that still exists.
        QVERIFY(pDiagrama && GetEstibador()->GetSitioRemoto(szServidor, "Tienda")->m_bVisible);
        const VCFilaLlamada borra {"Borra", 'D', 13, 0};
        QVERIFY(VCLlamadaRemota(borra, szServidor, szClave).Param(QString("Tienda")).Ejecuta());
        m_p->Solucion().RenuevaSitios();
        // The view is deleted after RenuevaSitios returns, so the test waits for it.
        QTRY_VERIFY(!pDiagrama);                         // the solution that it showed no longer exists
    }
};

ENTORNO_MAIN_CON(VCAplicacionEntorno, tst_Entorno)
#include "tst_entorno.moc"
