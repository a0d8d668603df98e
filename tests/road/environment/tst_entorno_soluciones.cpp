// Creating a solution with its boxes: the wizard, the properties of boxes and folders, the diagram.
#include "asistentesolucion.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "browse/boxes/vccajacolorestab.h"
#include "browse/boxes/vccajadialog.h"
#include "browse/boxes/vccajafontstab.h"
#include "browse/boxes/vccajageneraltab.h"
#include "browse/boxes/vccajaherenciatab.h"
#include "browse/boxes/vccajaidiomastab.h"
#include "browse/boxes/vcdirsitiomodel.h"
#include "browse/boxes/vcestibadormodel.h"
#include "browse/boxes/vclistboxcheckcajas.h"
#include "browse/diagram/vcsolucionherenciaarrow.h"
#include "browse/diagram/vcsolucionproyectonode.h"
#include "browse/diagram/vcsolucionscene.h"
#include "browse/diagram/vcsolucionview.h"
#include "browse/projecttree/vcproyectomodel.h"
#include "entornoabierto.h"
#include "libZeltGuiMap/browse/tiendaprueba.h"
#include "project/objetosproyecto.h"
#include "services/carpetasusuario.h"
#include "wizards/solution/paginassolucion.h"
#include <QAbstractItemModelTester>
#include <QCheckBox>
#include <QColorDialog>
#include <QComboBox>
#include <QFileDialog>
#include <QFontDialog>
#include <QGraphicsView>
#include <QLineEdit>
#include <QTabWidget>
#include <QTableWidget>
#include <QToolBar>
#include <QTreeWidget>

using T = EMITipoMapObjeto;
using E = EntornoAbierto;
using Asistente = VCNuevaSolucionWizard;

// Finds a loaded box by its exact name and gives nullptr if there is none. Many tests use the
// result directly, so there the name has to exist; a null result also shows that a box was renamed
// or removed.
static VCMapCaja *Proyecto(QString const &szNombre)
{
    for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas()) {
        if (pCaja->m_szNombre == szNombre)
            return pCaja;
    }
    return nullptr;
}

// Returns the loaded boxes with those that they inherit, such as "A B(A)".
static QString Herencias()
{
    // The bases keep the order in which they are inherited, because that order is part of what the
    // tests compare: "ventas(b,A)" differs from "ventas(A,b)".
    QStringList aszCajas;
    for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
        const QString szBases = pCaja->m_aNombresCajasHeredadas.join(',');
        aszCajas += pCaja->m_szNombre + (szBases.isEmpty() ? "" : '(' + szBases + ')');
    }
    // Sorting makes the text independent of the order of loading. The comparison is
    // case-sensitive, so capitals come first, as in "A b ventas(b,A)".
    aszCajas.sort();
    return aszCajas.join(' ');
}

// Clicks the button instead of calling accept(), so a disabled button or a refused entry leaves
// the dialog open, as it would for a user.
static void Acepta(QWidget *pDialogo)
{
    Boton(pDialogo, "Aceptar")->click();
}

// Tests that drive the environment through its menus and dialogs, then check the loaded boxes, the
// diagram or the reopened solution. The helpers above the slots describe inheritance as short
// texts, so that an expected result fits in one string.
class tst_EntornoSoluciones : public QObject
{
    Q_OBJECT

    template <typename Dialogo> void Con(QString const &szEntrada, std::function<void(Dialogo &)> const &responde)
    {
        // The answer is registered before the entry is chosen, because the dialog runs inside
        // Elige and the test goes on only when it is closed. That is also why the answers may
        // capture local variables of the test by reference.
        AlAbrirDialogo([responde](QWidget *pDialogo) {
            // A failed check returns from the lambda, so the static_cast below is reached only
            // with a dialog of the expected type.
            QVERIFY(dynamic_cast<Dialogo *>(pDialogo));
            responde(*static_cast<Dialogo *>(pDialogo));
        });
        e->Elige(szEntrada);
    }
    // szCajas: the boxes with those that they inherit, such as "A B(A) c(A,B)". Names with a capital are data boxes, others
    // are applications. Circular inheritance isn't prevented.
    void CreaSolucion(QString const &szNombre, QString const &szCajas, bool bCompartida = false)
    {
        QVERIFY(e->Solucion().Crea(szNombre, e->Solucion().GetServidor(), bCompartida));
        // First pass: creates each box without its bases. The text needs at least one name and
        // single spaces between the entries, since the first letter of each piece is read.
        for (QString const &szCaja : szCajas.split(' ')) {
            // The cast gives both branches the common base type, which the conditional operator
            // needs.
            VCMapCaja *pCaja = szCaja.at(0).isUpper() ? static_cast<VCMapCaja *>(GetEstibador()->NewCajaDatos())
                                                      : GetEstibador()->NewCajaAplicacion();
            pCaja->m_szNombre = szCaja.section('(', 0, 0);
            QVERIFY(e->Solucion().AddCaja(pCaja));
        }
        // Second pass: a base may come later in the text than its heir, as in "A(C) B(A) C(B)", so
        // all boxes must exist first. For "D(A,B)" the part after the bracket is "A,B)", which
        // becomes A and B; an entry without a bracket gives no bases.
        for (QString const &szCaja : szCajas.split(' ')) {
            for (QString const &szBase : szCaja.section('(', 1).remove(')').split(',', Qt::SkipEmptyParts))
                Proyecto(szCaja.section('(', 0, 0))->AddCajaHeredada(Proyecto(szBase));
        }
        QVERIFY(e->Solucion().GuardaTodas());
    }
    // Starts an empty server, and logs in.
    bool EmpiezaEnServidor()
    {
        // The order matters: the user is added before the server starts, and the environment must
        // run before it can connect. The chain stops at the first step that fails.
        return e->m_servidor.Verbo({"user", "ana", "--admin"}) == 0 && e->m_servidor.Empieza() && e->Empieza()
            && e->Solucion().Conecta(QUrl(e->GetUrl("")));
    }
    // Saves the solution, starts the environment again and opens the solution there.
    bool Reabre()
    {
        // Copied, because the name and the kind of the site are still needed after Empieza() has
        // started the environment again.
        const VCSitio sitio = *e->Solucion().GetSitio();
        if (!e->Solucion().GuardaTodas() || !e->Empieza())
            return false;
        // A local solution is looked up by name among the sites of the new environment, while one
        // on a server is opened by its address.
        return sitio.EsLocal() ? e->Solucion().Abre(GetEstibador()->GetSitioLocal(sitio.m_szNombre))
                               : e->Solucion().Abre(QUrl(e->GetUrl('/' + sitio.m_szNombre)));
    }

    // Has to be called before the helpers below, which all read m_pDiagrama, and again after
    // Reabre(), since the view belongs to the environment that was replaced.
    void AbreDiagrama(char const *pszEntrada = "Esquema de la solución")
    {
        e->Elige(pszEntrada);
        m_pDiagrama = qobject_cast<VCSolucionView *>(e->Ventana().GetCurrentVistaMDI());
    }
    QGraphicsView *Lienzo() const { return m_pDiagrama->findChild<QGraphicsView *>(); }
    // Collects the nodes from the scene at each call, because the scene may have been recalculated
    // in between. The map is keyed by box name, so the names in a diagram have to differ.
    QMap<QString, VCSolucionProyectoNode *> Nodos() const
    {
        QMap<QString, VCSolucionProyectoNode *> nodos;
        for (QGraphicsItem *pItem : m_pDiagrama->GetScene()->items()) {
            if (auto *pNodo = qgraphicsitem_cast<VCSolucionProyectoNode *>(pItem))
                nodos.insert(pNodo->m_pCaja->m_szNombre, pNodo);
        }
        return nodos;
    }
    // Returns the rows of the diagram from top to bottom, each from left to right, such as "c / A B".
    QString FilasDiagrama() const
    {
        QMap<int, QMap<qreal, QString>> filas;
        // Rounding y / 20 puts nodes with slightly different heights in one row: 41 and 44 both
        // give 2, while 100 gives 5. The maps sort by key, so rows come out from top to bottom and
        // names from left to right.
        for (VCSolucionProyectoNode const *pNodo : Nodos())
            filas[qRound(pNodo->y() / 20)].insert(pNodo->x(), pNodo->m_pCaja->m_szNombre);
        QStringList aszFilas;
        for (auto const &fila : filas)
            aszFilas += fila.values().join(' ');
        return aszFilas.join(" / ");
    }
    // Returns the arrows from heir to base, so "B>A" says that B inherits A. They are sorted
    // because the scene returns its items in stacking order, which says nothing about inheritance.
    QString Flechas() const
    {
        QStringList aszFlechas;
        for (QGraphicsItem *pItem : m_pDiagrama->GetScene()->items()) {
            if (auto *pFlecha = dynamic_cast<VCSolucionHerenciaArrow *>(pItem))
                aszFlechas += pFlecha->m_pNodeFrom->m_pCaja->m_szNombre + '>' + pFlecha->m_pNodeTo->m_pCaja->m_szNombre;
        }
        aszFlechas.sort();
        return aszFlechas.join(' ');
    }
    // Gives viewport coordinates, as the mouse events need. An empty name stands for a point in
    // the corner of the view, used to drop on no box; any other name must have a node in the
    // diagram.
    QPoint Punto(QString const &szNodo) const { return szNodo.isEmpty() ? QPoint(2, 2) : Lienzo()->mapFromScene(Nodos()[szNodo]->pos()); }
    void Arrastra(QPoint const &desde, QPoint const &hasta) const
    {
        QWidget *pLienzo = Lienzo()->viewport();
        QTest::mousePress(pLienzo, Qt::LeftButton, {}, desde);
        // The event is built by hand so that it carries the left button as held down, which is
        // what distinguishes a drag from a pointer that just passes over.
        QMouseEvent paso(QEvent::MouseMove, hasta, pLienzo->mapToGlobal(hasta), Qt::NoButton, Qt::LeftButton, {});
        QApplication::sendEvent(pLienzo, &paso);
        QTest::mouseRelease(pLienzo, Qt::LeftButton, {}, hasta);
        e->Calma();
    }

    // Made anew by init() for each test and each data row, and destroyed by cleanup(), so no test
    // sees the boxes or windows of another.
    std::unique_ptr<EntornoAbierto> e;
    // Not owned: the window holds the view. Set by AbreDiagrama().
    VCSolucionView *m_pDiagrama = nullptr;

private slots:
    // The tests reach into file, colour and message dialogs as Qt widgets, which native dialogs
    // wouldn't allow.
    void initTestCase() { QCoreApplication::setAttribute(Qt::AA_DontUseNativeDialogs); }
    void init() { e = std::make_unique<EntornoAbierto>(); }
    void cleanup() { e.reset(); }

    // --- The wizard ---

    void cadaPlantilla_data()
    {
        // Both the row of the template in the wizard's list and its value in the wizard's
        // enumeration, so the two must keep the same order.
        QTest::addColumn<int>("nPlantilla");
        // The number of the last page, counting from 1. The empty template needs two steps forward
        // and ends on page 3; the others also pass the pages for boxes and languages, four steps,
        // and end on page 5.
        QTest::addColumn<int>("nPaginas");
        QTest::addColumn<QString>("szCajas");
        QTest::newRow("empty") << 0 << 3 << "";
        QTest::newRow("data") << 1 << 5 << "Uno";
        QTest::newRow("application") << 2 << 5 << "Uno";
        QTest::newRow("both") << 3 << 5 << "Dos(Uno) Uno";
    }
    void cadaPlantilla()
    {
        QFETCH(int, nPlantilla);
        QFETCH(int, nPaginas);
        QFETCH(QString, szCajas);
        QVERIFY(EmpiezaEnServidor());
        Con<Asistente>("Nueva solución", [&](Asistente &a) {
            int nPagina = 1;
            // Goes one page forward, and checks on each page but the last that one can go on but
            // not finish yet. nPagina counts the steps and numbers the pictures.
            const auto sigue = [&] {
                e->Foto(QString("asistente_solucion%1").arg(nPagina++), &a);
                QVERIFY(a.botonNext->isEnabled() && !a.botonFin->isEnabled());
                a.botonNext->click();
            };
            // A name of blanks counts as empty, so the wizard doesn't let go on. It proposes the
            // server rather than a local solution because the environment is connected.
            QTest::keyClicks(a.focusWidget(), "  ");
            QVERIFY(!a.botonNext->isEnabled() && !a.EsLocal());
            a.m_pInicio->m_pNombre->setText("商店");
            {
                // The button is enabled for this name, and the refusal comes as a message on
                // clicking. The block limits the collector of messages to this click.
                const Avisos avisos;
                a.botonNext->click();
                QVERIFY(avisos.Textos().contains("letras latinas"));
            }
            a.m_pInicio->m_pNombre->setText("Tienda");
            sigue();
            a.m_pPlantillas->m_pLista->setCurrentItem(a.m_pPlantillas->m_pLista->topLevelItem(nPlantilla));
            sigue();
            if (nPlantilla != Asistente::eVacia) {
                a.m_pCajas->m_apNombres[0]->setText("Uno");
                // One name is enough for a template with a single box, but the one with both boxes
                // needs the second name too.
                QCOMPARE(a.botonNext->isEnabled(), nPlantilla != Asistente::eDatosYAplicacion);
                // Filled in for the single-box templates as well, where it must have no effect:
                // their expected result is just "Uno".
                a.m_pCajas->m_apNombres[1]->setText("Dos");
                sigue();
                a.m_pIdiomas->m_pIdiomas->m_pLenguas->setCurrentText("Francés");
                // Add and move up are each clicked twice on purpose. The boxes must still end with
                // French once, in first place, followed by the default locale, as checked at the
                // end of the test.
                for (char const *pszBoton : {"Añadir", "Añadir", "Subir", "Subir"})
                    Boton(&a, QString::fromUtf8(pszBoton))->click();
                sigue();
            }
            e->Foto("asistente_solucion_fin", &a);
            QCOMPARE(nPagina, nPaginas);
            a.botonFin->click();
        });
        // Finishing has to leave the solution open and already saved, and what follows is checked
        // on the copy read back from the server.
        QVERIFY(e->Solucion().GetSitio() && !e->Ventana().isWindowModified() && Reabre());
        QCOMPARE(Herencias(), szCajas);
        QCOMPARE(E::GetErrores(), QStringList());
        // The frame AUTOEXEC belongs to application boxes, so it must exist just for the templates
        // from eAplicacion on; this relies on the order of the enumeration.
        QCOMPARE(E::Objeto(T::Marco, "AUTOEXEC") != nullptr, nPlantilla >= Asistente::eAplicacion);
        for (VCMapCaja const *pCaja : e->Solucion().GetCajas())
            QCOMPARE(pCaja->m_aIdiomas, (QList<QLocale> {QLocale(QLocale::French), QLocale()}));
    }

    void sinIdiomaDelSistema()
    {
        // The locale "C" has no language to offer for the new boxes, so the wizard has to fall
        // back on Spanish, both for the languages of the box and for the title of its first frame.
        QVERIFY(e->Empieza("C"));
        Con<Asistente>("Nueva solución", [](Asistente &a) { RellenaNuevaSolucion(&a, "Tienda", "D", "a"); });
        const QLocale espanol(QLocale::Spanish);
        QCOMPARE(Proyecto("a")->m_aIdiomas, QList<QLocale> {espanol});
        QCOMPARE(E::Objeto(T::Marco, "AUTOEXEC")->GetNombres().GetString(espanol), "a");
    }

    void nadaSiSeCancelaOYaExiste()
    {
        QVERIFY(e->Empieza());
        CreaSolucion("Tienda", "A");
        Con<Asistente>("Nueva solución", [](Asistente &a) {
            QTest::keyClicks(a.focusWidget(), "Otra\r");
            a.botonNext->click();
            // The wizard could finish at this point, so cancelling now shows that nothing is
            // created before the last button is clicked.
            QVERIFY(a.botonFin->isEnabled());
            a.botonCancel->click();
        });
        // Declared after the first dialog, so it collects just the messages of the second one.
        const Avisos avisos;
        Con<Asistente>("Nueva solución", [](Asistente &a) { RellenaNuevaSolucion(&a, "Tienda", "B", "c"); });
        QCOMPARE(avisos.Textos(), "Ya existe la solución Tienda");
        // Neither the cancelled solution nor a second Tienda was added, and the open solution
        // keeps its boxes.
        QCOMPARE(GetEstibador()->GetSitios().size(), 1);
        QCOMPARE(Herencias(), "A");
    }

    void heredaDeUnaCompartida()
    {
        QVERIFY(EmpiezaEnServidor());
        // Not shared, so its box P must not be offered below; the counts of the list would show
        // it.
        CreaSolucion("Privada", "P");
        CreaSolucion("Comun", "BASE utiles(BASE)", true);
        Con<Asistente>("Nueva solución", [this](Asistente &a) {
            VCListBoxCheckCajas *pLista = a.m_pCajasShared->m_pLista;
            QTest::keyClicks(a.focusWidget(), "Tienda\r");
            // Goes back to change the template, so the list of shared boxes must be made anew. A
            // data box can inherit only BASE, which gives 1; with an application box utiles is
            // offered too, which gives 2.
            for (const int nPlantilla : {Asistente::eDatos, Asistente::eDatosYAplicacion}) {
                while (!a.m_pPlantillas->isVisible())
                    a.botonBack->click();
                a.m_pPlantillas->m_pLista->setCurrentItem(a.m_pPlantillas->m_pLista->topLevelItem(nPlantilla));
                a.botonNext->click();
                a.m_pCajas->m_apNombres[0]->setText("D");
                a.m_pCajas->m_apNombres[1]->setText("a");
                a.botonNext->click();
                QCOMPARE(pLista->count(), nPlantilla == Asistente::eDatos ? 1 : 2);
            }
            for (int n = 0; n < pLista->count(); n++)
                pLista->item(n)->setCheckState(Qt::Checked);
            e->Foto("asistente_solucion_compartidas", &a);
            // Leaves the page of the shared boxes, returns to it and leaves it again, so the marks
            // have to survive the way back.
            for (QPushButton *pBoton : {a.botonNext, a.botonBack, a.botonNext, a.botonNext, a.botonFin})
                pBoton->click();
        });
        QVERIFY(Reabre());
        // BASE was marked for both new boxes, but the application gets it through D, so it isn't
        // listed among its own bases. The boxes of the shared solution appear because they are
        // loaded along with their heirs.
        QCOMPARE(Herencias(), "BASE D(BASE) a(D,utiles) utiles(BASE)");
    }

    // --- Projects ---

    void unProyectoNuevoConTodo()
    {
        QVERIFY(EmpiezaEnServidor());
        CreaSolucion("Tienda", "A b");
        QString szAviso;
        Con<VCCajaDialog>("Nuevo proyecto de aplicación", [&](VCCajaDialog &d) {
            const auto pasa = [&](char const *pszFoto) {
                e->Foto(QString("proyecto_") + pszFoto, &d);
                d.findChild<QTabWidget *>()->setCurrentIndex(d.findChild<QTabWidget *>()->currentIndex() + 1);
            };
            // The tab takes the focus from the name to the version, so the focused widget is asked
            // for again before typing the number.
            QTest::keyClicks(d.focusWidget(), "ventas\t");
            QTest::keyClicks(d.focusWidget(), "2.1");
            d.m_pGeneral->m_pAlias->setText("VENTAS");
            d.m_pGeneral->m_pPassword->setText("secreto");
            // The password has no confirmation yet, so accepting must give a message and leave the
            // dialog open with what was typed.
            AlAvisar(szAviso);
            Acepta(&d);
            QVERIFY(d.isVisible());
            d.m_pGeneral->m_pConfirmacion->setText("secreto");
            pasa("general");

            QCOMPARE(Filas(*d.m_pHerencia->m_pHeredables->model()), "A b");
            // Takes the second row before the first, so that the order of inheritance, "b,A",
            // differs from the order of the list and shows that it is kept.
            d.m_pHerencia->heredar(d.m_pHerencia->m_pHeredables->item(1));
            d.m_pHerencia->heredar(d.m_pHerencia->m_pHeredables->item(0));
            pasa("herencia");

            // Serves for colours and fonts alike: the colour is set only in a colour dialog, and
            // any other dialog is accepted with what it proposes. The answer is registered before
            // the click, which opens the dialog.
            const auto pulsaYElige = [&](char const *pszBoton, QColor const &color) {
                AlAbrirDialogo([color](QWidget *pDialogo) {
                    if (auto *pColores = qobject_cast<QColorDialog *>(pDialogo))
                        pColores->setCurrentColor(color);
                    static_cast<QDialog *>(pDialogo)->accept();
                });
                Boton(&d, QString::fromUtf8(pszBoton))->click();
            };
            pulsaYElige("Añadir Paleta", Qt::red);
            pulsaYElige("Añadir Paleta", Qt::green);
            // Removes the first palette, the red one. The green one must keep both its name and
            // its colour, which is checked after reopening.
            d.m_pColores->m_pPaletas->setCurrentIndex(0);
            Boton(&d, "Eliminar Paleta")->click();
            pulsaYElige("Añadir Paleta", Qt::blue);                          // gets the free name Paleta1, not Paleta2 again
            // Typing in the list renames the chosen palette, here the blue one, from Paleta1 to
            // Paleta1b.
            QTest::keyClicks(d.m_pColores->m_pPaletas, "b");
            pasa("colores");

            // Two fonts added in a row must get different names, Nueva and Nueva1, since the box
            // keeps them in a map by name.
            pulsaYElige("Añadir Fuente", {});
            pulsaYElige("Añadir Fuente", {});
            pasa("fuentes");
            pasa("idiomas");
            Acepta(&d);
        });
        QCOMPARE(szAviso, "Contraseña no confirmada");
        QCOMPARE(e->Ventana().GetCajaActual(), Proyecto("ventas"));
        QCOMPARE(E::GetErrores(), QStringList());

        QVERIFY(Reabre());
        VCMapCaja const *pCaja = E::Caja("VENTAS");
        QCOMPARE(Herencias(), "A b ventas(b,A)");
        // The password is saved with the box, and reopening the solution doesn't by itself make
        // the box accessible.
        QVERIFY(pCaja->m_szVersion == "2.1" && pCaja->IsPassword("secreto") && !pCaja->EsAccesible());
        QCOMPARE(pCaja->m_mapDefinesFont.keys(), QStringList({"Nueva", "Nueva1"}));
        QCOMPARE(pCaja->m_gestorPaletas.m_mapPaletas.keys(), QStringList({"Paleta1b", "Paleta2"}));
        QCOMPARE(pCaja->m_gestorPaletas.m_mapPaletas["Paleta2"].button().color(), QColor(Qt::green));
    }

    void lasPropiedadesGuardanLoQueNoSeToca()
    {
        QVERIFY(e->Empieza());
        CreaSolucion("Tienda", "A B(A) C(B) D E(D,A) z");
        VCMapCaja *pCaja = Proyecto("B");
        pCaja->SetPassword("secreto");
        pCaja->AddCajaHeredada(Proyecto("D"));
        // Makes the second base, D, a lost one: its identifier stays in one list while the box at
        // the same position in the other list is null. The two lists go in parallel, so both are
        // changed at the same index.
        pCaja->m_aIDCajasHeredadas[1] = "perdida.kcd";
        pCaja->m_aCajasHeredadas[1] = nullptr;
        e->Ventana().SetCajaActual(pCaja);
        const Avisos avisos(QMessageBox::Yes);
        Con<VCCajaDialog>("Propiedades del proyecto", [](VCCajaDialog &d) {
            // A is missing as well, because B already inherits it. D is offered again, since its
            // place among the bases was taken by the lost one.
            QCOMPARE(Filas(*d.m_pHerencia->m_pHeredables->model()), "D E");  // neither boxes that inherit B nor applications
            // A lost base can't be taken out here and stays as "?", while A can. The higher row
            // goes first, so row 0 is A whatever happens to the other.
            d.m_pHerencia->desheredar(d.m_pHerencia->m_pHeredadas->item(1));
            d.m_pHerencia->desheredar(d.m_pHerencia->m_pHeredadas->item(0));
            QCOMPARE(Filas(*d.m_pHerencia->m_pHeredadas->model()), "?");
            d.m_pGeneral->m_pNombre->setText("Otro");
            d.m_pIdiomas->m_pIdiomas->clear();
            Acepta(&d);
        });
        // An empty list of languages brings up a question. It is answered with yes, and the box
        // ends with one language.
        QVERIFY(avisos.Textos().startsWith("El proyecto Otro ha de tener al menos un idioma."));
        // The password fields weren't touched, so the password must remain; further down, emptying
        // both fields is what removes it.
        QVERIFY(pCaja->IsPassword("secreto") && pCaja->m_aIdiomas.size() == 1 && e->Ventana().isWindowModified());
        QCOMPARE(pCaja->m_aIDCajasHeredadas, QStringList("perdida.kcd"));

        e->Elige("Quitar herencias perdidas");
        Con<VCCajaDialog>("Propiedades del proyecto", [](VCCajaDialog &d) {
            d.m_pGeneral->m_pPassword->clear();
            d.m_pGeneral->m_pConfirmacion->clear();
            Acepta(&d);
        });
        QVERIFY(pCaja->m_aIDCajasHeredadas.isEmpty() && !pCaja->TienePassword());
    }

    void elProyectoDeOtroSoloSeMira()
    {
        QVERIFY(e->AbreEnServidor() && e->OtroBloquea(E::Caja("TALLER")));
        e->Ventana().SetCajaActual(E::Caja("TALLER"));
        Con<VCCajaDialog>("Propiedades del proyecto", [this](VCCajaDialog &d) {
            e->Foto("proyecto_propiedades", &d);
            QVERIFY(!Boton(&d, "Aceptar")->isEnabled());
            d.m_pGeneral->m_pNombre->setText("Otro");
            // Called directly because the button is disabled. The new name must be dropped even
            // so: the diagram below still finds the box as "Taller".
            d.accept();
        });
        Con<QDialog>("Proyectos de la solución", [this](QDialog &d) {
            auto *pGuardados = d.findChild<VCDirSitioModel *>();
            auto *pAbiertos = d.findChild<VCEstibadorModel *>();
            // Watches the model for inconsistent signals and indexes while the site and the filter
            // change below.
            const QAbstractItemModelTester guardados(pGuardados);
            e->Foto("proyectos", &d);
            // The tree lists each open box with its bases as children, and the column with index 3
            // shows who has it locked.
            const QModelIndex taller = pAbiertos->match(pAbiertos->index(0, 0), Qt::DisplayRole, "Taller", 1, Qt::MatchExactly).value(0);
            QCOMPARE(Filas(*pAbiertos, taller), "Taller, datos");
            QCOMPARE(taller.siblingAtColumn(3).data(), "luis");
            QVERIFY(!pAbiertos->setData(taller, "Otro"));
            QCOMPARE(pGuardados->rowCount(), 4);
            pGuardados->SetSitio(e->Solucion().GetSitio(), VCDirSitioModel::eDatos);
            // Of the four saved boxes, two are data boxes and pass the filter.
            QCOMPARE(pGuardados->rowCount(), 2);
            d.reject();
        });
        AbreDiagrama();
        e->Foto("esquema");
        Boton(m_pDiagrama, "Crear herencia")->click();
        const Avisos avisos;
        // Dragging a box onto another makes the second inherit the first, so this would change the
        // locked box. It must be refused with a message that names who holds the lock, and leave
        // its single base as it was.
        Arrastra(Punto(E::Caja("MUESTRASDAT")->m_szNombre), Punto("Taller"));
        QVERIFY2(avisos.Textos().contains("luis"), qPrintable(avisos.Textos()));
        QVERIFY(Proyecto("Taller") && Proyecto("Taller")->m_aIDCajasHeredadas.size() == 1 && !e->Ventana().isWindowModified());
    }

    void unNombreTecleadoSeTomaAlCerrarLaLista()
    {
        QVERIFY(e->AbreLocal());
        Con<QDialog>("Proyectos de la solución", [](QDialog &d) {
            auto *pArbol = d.findChildren<QTreeView *>().last();
            auto const *pModel = pArbol->model();
            const QModelIndex taller = pModel->match(pModel->index(0, 0), Qt::DisplayRole, "Taller", 1, Qt::MatchExactly).value(0);
            pArbol->setCurrentIndex(taller);
            pArbol->edit(taller);
            // No Return follows: the editor is still open when the dialog closes, and the name
            // typed so far has to be taken.
            QTest::keyClicks(pArbol->findChild<QLineEdit *>(), "Garaje");
            d.close();
        });
        QCOMPARE(E::Caja("TALLER")->m_szNombre, "Garaje");
    }

    void eliminarUnProyecto()
    {
        QVERIFY(EmpiezaEnServidor());
        CreaSolucion("Tienda", "A b(A)");
        e->Ventana().SetCajaActual(Proyecto("b"));
        CreaYAbre(e->Ventana(), [](VCMapCaja *pCaja) { return pCaja->NewObjeto(T::Proceso); });
        // A guarded pointer, which becomes null when the editor is destroyed along with its box.
        const QPointer<QWidget> pEditor = e->Ventana().GetEditViewActual();
        QVERIFY(pEditor);
        e->Elige("Dónde se usa");
        AbreDiagrama();
        const Avisos avisos(QMessageBox::Yes);
        // A goes first and is refused because b inherits it; then b is deleted, and A becomes the
        // current box.
        for (char const *pszCaja : {"A", "b"}) {
            e->Ventana().SetCajaActual(Proyecto(pszCaja));
            e->Elige("Eliminar proyecto");
        }
        QVERIFY(avisos.Textos().startsWith("No se puede eliminar A: el proyecto b hereda de él."));
        QVERIFY(!pEditor && e->Ventana().GetCajaActual() == Proyecto("A"));
        // Neither the undo history nor the list of uses may keep anything of the deleted box,
        // although both had been filled for it.
        QVERIFY(!e->Entrada("Deshacer")->isEnabled() && e->EnDock<QTreeView>("Usos")->model()->rowCount() == 0);
        QCOMPARE(FilasDiagrama(), "A");
        QVERIFY(Reabre());
        QCOMPARE(Herencias(), "A");
    }

    // While a message says that the new box can't be saved, the diagram already shows it.
    void unProyectoNuevoSinServidor()
    {
        QVERIFY(EmpiezaEnServidor());
        CreaSolucion("Tienda", "A");
        AbreDiagrama();
        // Stopped after the diagram is open, so the dialog can still be filled in and just the
        // saving fails.
        e->m_servidor.Mata();
        QString szAviso, szFilas;
        Con<VCCajaDialog>("Nuevo proyecto de aplicación", [&](VCCajaDialog &d) {
            AlAbrirDialogo<QMessageBox>([&](QMessageBox *pAviso) {
                szAviso = pAviso->text();
                e->Ventana().ActualizaComandos();         // as when the focus comes back from the dialog
                // The diagram is updated from the event loop, so this waits for it. The condition
                // also stores the rows, because they are compared after the message is closed.
                QTRY_VERIFY((szFilas = FilasDiagrama()) != "A");
                pAviso->close();
            });
            Acepta(&d);
        });
        QVERIFY2(szAviso.startsWith("No se ha podido guardar el proyecto Sin nombre"), qPrintable(szAviso));
        QCOMPARE(szFilas, "A Sin nombre");
        // Once the message is closed, the box that couldn't be saved is gone from the diagram
        // again.
        QCOMPARE(FilasDiagrama(), "A");
        QVERIFY(e->m_servidor.Empieza());
    }

    // --- Folders ---

    void propiedadesDeUnaCarpeta()
    {
        QVERIFY(e->AbreLocal());
        e->Senala(E::Objeto(T::Tabla, "CLIENTES"));
        QVERIFY(!e->Entrada("Propiedades de la carpeta")->isEnabled());
        // The parent of an object in the tree is its folder, for which the entry becomes
        // available.
        e->Arbol().setCurrentIndex(e->Arbol().currentIndex().parent());
        Con<QDialog>("Propiedades de la carpeta", [this](QDialog &d) {
            e->Foto("carpeta", &d);
            QTest::keyClick(d.focusWidget(), Qt::Key_Delete);                // without a title, the folder gets that of its icon
            d.findChild<QListWidget *>()->setCurrentRow(2);
            Acepta(&d);
        });
        // Looks the folder up at each use, so that the checks after undoing read the current state
        // of the tree.
        const auto carpeta = [] { return static_cast<VCProyectoCarpeta *>(E::Caja("TALLERDAT")->m_carpetaProyecto.GetItems().first()); };
        QString szTitulo;
        VCProyectoCarpeta::GetTituloIcono(2, szTitulo);
        QCOMPARE(e->Arbol().currentIndex().data(), szTitulo);
        QVERIFY(carpeta()->m_nIcono == 2 && E::Caja("TALLERDAT")->IsModified());
        e->Pulsa("Ctrl+Z");
        // A single undo has to bring back the icon and the title together.
        QVERIFY(carpeta()->m_nIcono == 34 && carpeta()->m_szTitulo == "Tablas");
    }

    void moverObjetos()
    {
        QVERIFY(e->AbreLocal());
        // Selects the object, opens the given entry and picks the destination by its path in the
        // dialog, such as "Taller/Informes" for a folder or just "Taller, datos" for a project.
        const auto mueve = [this](VCMapObjeto *pObjeto, char const *pszEntrada, char const *pszDestino) {
            e->Senala(pObjeto);
            Con<QDialog>(pszEntrada, [=](QDialog &d) {
                auto *pArbol = d.findChild<QTreeView *>();
                pArbol->setCurrentIndex(Fila(*pArbol->model(), pszDestino));
                e->Foto("mover", &d);
                Acepta(&d);
            });
        };
        // Returns the alias of the box and the folder of the object, such as "TALLER/Informes".
        // Selecting the object first makes its row current, and the parent of that row is the
        // folder.
        const auto donde = [this](VCMapObjeto *pObjeto) {
            e->Senala(pObjeto);
            return pObjeto->GetCaja()->m_szAlias + '/' + e->Arbol().currentIndex().parent().data().toString();
        };
        mueve(E::Objeto(T::Proceso, "LINEAS_DE_ORDEN"), "Mover a otra carpeta", "Taller/Informes");
        QCOMPARE(donde(E::Objeto(T::Proceso, "LINEAS_DE_ORDEN")), "TALLER/Informes");

        const Avisos avisos(QMessageBox::Yes);
        mueve(E::Objeto(T::Proceso, "PREGUNTAR_CIERRE"), "Mover a un proyecto heredado", "Taller, datos");
        // A base can't see the objects of its heirs, so moving just this process down would leave
        // it using one out of reach. The warning is answered with yes, and moving CERRAR_ORDENES
        // too puts the reference right.
        QVERIFY2(avisos.Textos().contains("usa CERRAR_ORDENES@Taller, que no se ve"), qPrintable(avisos.Textos()));
        mueve(E::Objeto(T::Proceso, "CERRAR_ORDENES"), "Mover a un proyecto heredado", "Taller, datos/Tablas");
        QVERIFY(Reabre());
        QCOMPARE(donde(E::Objeto(T::Proceso, "CERRAR_ORDENES")), "TALLERDAT/Tablas");
        QCOMPARE(E::GetErrores(), QStringList());                            // other objects refer to the moved ones in their new box

        // A master and its detail refer to each other, so they are moved together.
        e->Senala(E::Objeto(T::Tabla, "MOV_ALMACEN"));
        const QModelIndex detalle = e->Arbol().currentIndex();
        e->Senala(E::Objeto(T::Tabla, "REPUESTOS"));
        // Selecting REPUESTOS makes it the current row, so the row of the detail, kept before, is
        // added to the selection without clearing it.
        e->Arbol().selectionModel()->select(detalle, QItemSelectionModel::Select | QItemSelectionModel::Rows);
        Con<QDialog>("Mover a un proyecto heredado", [](QDialog &d) {
            auto *pArbol = d.findChild<QTreeView *>();
            pArbol->setCurrentIndex(Fila(*pArbol->model(), "Taller, datos"));
            Acepta(&d);
        });
        for (char const *pszTabla : {"REPUESTOS", "MOV_ALMACEN"})
            QCOMPARE(E::Objeto(T::Tabla, pszTabla)->GetCaja()->m_szAlias, "TALLERDAT");
        QCOMPARE(E::GetErrores(), QStringList());
    }

    // --- The diagram ---

    void disposicion_data()
    {
        QTest::addColumn<QString>("szCajas");
        QTest::addColumn<QString>("szFilas");
        QTest::addColumn<QString>("szFlechas");
        QTest::newRow("unrelated") << "A B" << "A B" << "";
        // D inherits A both directly and through B, so the arrow D>A is left out, and each box
        // stands one row above its nearest base.
        QTest::newRow("redundant") << "A B(A) D(A,B)" << "D / B / A" << "B>A D>B";
        QTest::newRow("two groups") << "A B(A) C d(C)" << "B d / A C" << "B>A d>C";
        // The upper row is ordered by bases: x over A, z over A and B, w over B and C, y over C.
        // In the order x z w y no two arrows cross; in the order of creation they would.
        QTest::newRow("no crossing") << "A B C x(A) y(C) z(B,A) w(B,C)" << "x z w y / A B C" << "w>B w>C x>A y>C z>A z>B";
        QTest::newRow("of itself") << "A(A)" << "A" << "A>A";
        // Circular inheritance has no lowest box, but the layout must still end, with the circle
        // in one row. No arrow counts as redundant here, and d keeps both of its own.
        QTest::newRow("circle") << "A(C) B(A) C(B) d(A,B)" << "d / C B A" << "A>C B>A C>B d>A d>B";
    }
    void disposicion()
    {
        QFETCH(QString, szCajas);
        QVERIFY(e->Empieza());
        CreaSolucion("Tienda", szCajas);
        AbreDiagrama();
        QTEST(FilasDiagrama(), "szFilas");
        QTEST(Flechas(), "szFlechas");
        for (VCSolucionProyectoNode const *pNodo : Nodos()) {
            // Each node has to lie within the scene, where scrolling can reach it, and no two may
            // overlap.
            QVERIFY(m_pDiagrama->GetScene()->sceneRect().contains(pNodo->sceneBoundingRect()));
            for (VCSolucionProyectoNode const *pOtro : Nodos())
                QVERIFY(pNodo == pOtro || !pNodo->collidesWithItem(pOtro));
        }
    }

    void laListaPerdidaSeDiceYSusSolucionesVuelven()
    {
        QVERIFY(e->Empieza());
        CreaSolucion("Tienda", "A b(A)");
        QVERIFY(Reabre() && e->Solucion().Cierra());
        e->m_pEntorno.reset();
        QString szLista;
        GetPathFileSitios(szLista);
        // The environment is destroyed first, so that it neither holds the list nor writes it
        // again after the file is removed.
        QVERIFY(QFile::remove(szLista));
        const Avisos avisos;
        e->Empieza();
        QTRY_VERIFY(avisos.Textos().startsWith("No se ha podido leer la lista de las soluciones"));
        // The name is that of the solution missing from the list, so creating it must take up the
        // boxes saved before instead of starting empty.
        QVERIFY(e->Solucion().Crea("Tienda", QString(), false));
        QCOMPARE(Herencias(), "A b(A)");
    }

    void teclasYBarra()
    {
        QVERIFY(e->Empieza());
        CreaSolucion("Tienda", "A B(A) C(A) d(A,B,C)");
        AbreDiagrama();
        QAction *pPropiedades = Accion(m_pDiagrama, "Propiedades del proyecto");
        QVERIFY(!pPropiedades->isEnabled());
        QString szPaseo;
        // The rows are d / B C / A. The first key chooses d, as nothing is chosen yet, and Up
        // stays there; End goes to A and Home to d. From A upwards or d downwards either B or C
        // will do, but Right must end on C and Left on B.
        for (char const *pszTecla : {"Down", "Up", "End", "Up", "Right", "Left", "Home", "Down"}) {
            e->Pulsa(pszTecla);
            szPaseo += m_pDiagrama->GetScene()->GetCajaElegida()->m_szNombre;
        }
        QVERIFY2(QRegularExpression("^ddA[BC]CBd[BC]$").match(szPaseo).hasMatch(), qPrintable(szPaseo));
        e->Pulsa("Return");
        QCOMPARE(e->Ventana().GetCajaActual()->m_szNombre, szPaseo.right(1));
        QTest::mouseDClick(Lienzo()->viewport(), Qt::LeftButton, {}, Punto("A"));
        QTest::mouseRelease(Lienzo()->viewport(), Qt::LeftButton, {}, Punto("A"));
        QCOMPARE(e->Ventana().GetCajaActual(), Proyecto("A"));

        Accion(m_pDiagrama, "Filtrar herencia redundante")->trigger();
        // Without the filter the arrow d>A appears too, although d also reaches A through B and C.
        QCOMPARE(Flechas(), "B>A C>A d>A d>B d>C");
        Arrastra(Punto("d"), Punto("A") + QPoint(200, 0));
        QCOMPARE(FilasDiagrama(), "B C / A d");
        // In this mode dragging must not move a node, unlike in the editing mode just used to put
        // d beside A.
        Boton(m_pDiagrama, "Ver")->click();
        Arrastra(Punto("B"), Punto("A") - QPoint(200, 0));
        QCOMPARE(FilasDiagrama(), "B C / A d");
        Accion(m_pDiagrama, "Recalcular la escena")->trigger();
        QCOMPARE(FilasDiagrama(), "d / B C / A");

        // The filter hides the application box d; the data boxes keep their rows.
        m_pDiagrama->findChildren<QComboBox *>().last()->setCurrentText("Datos");
        QCOMPARE(FilasDiagrama(), "B C / A");
        QTest::mouseClick(Lienzo()->viewport(), Qt::LeftButton, {}, Punto("C"));
        AlAbrirDialogo([](QWidget *pDialogo) { QTest::keyClicks(pDialogo->focusWidget(), "C2\r"); });
        pPropiedades->trigger();
        AlAbrirDialogo([](QWidget *pDialogo) { QTest::keyClicks(pDialogo->focusWidget(), "N\r"); });
        Accion(m_pDiagrama, "Nuevo proyecto de datos")->trigger();
        // The diagram has to show both the changed name and the new box without being recalculated
        // by hand, which may take a moment.
        QTRY_COMPARE(FilasDiagrama(), "B C2 N / A");
    }

    void heredarArrastrando()
    {
        QVERIFY(EmpiezaEnServidor());
        CreaSolucion("Comun", "BASE", true);
        CreaSolucion("Tienda", "A B(A) C x");
        QVERIFY(Reabre());                               // no box is locked
        AbreDiagrama();
        Boton(m_pDiagrama, "Crear herencia")->click();
        // Brings the boxes of the shared solution into the diagram, where they can be dragged from
        // like the others.
        Accion(m_pDiagrama->findChild<QToolBar *>("TbarSolShared"), "Comun")->trigger();
        // Each row gives the box dragged, the one it is dropped on and the message expected, empty
        // for none. The rows build on each other: once C inherits B, and B inherits A, dropping A
        // on C is redundant and dropping C on A would close a circle. Dropping x on itself, or A
        // on the shared BASE, changes nothing and says nothing.
        const struct { char const *pszDe, *pszSobre, *pszAviso; } aArrastres[] = {
            {"B", "C", ""},
            {"C", "x", ""},
            {"BASE", "A", ""},
            {"x", "x", ""},
            {"A", "BASE", ""},
            {"A", "", "Ha de soltar sobre un proyecto"},
            {"x", "A", "Los proyectos de datos no pueden heredar de los de aplicación"},
            {"A", "C", "El proyecto C ya hereda de A"},
            {"C", "A", "El proyecto C hereda de A\nNo se aceptan redundancias cíclicas"}};
        for (auto const &arrastre : aArrastres) {
            const Avisos avisos;
            Arrastra(Punto(arrastre.pszDe), Punto(arrastre.pszSobre));
            QCOMPARE(avisos.Textos(), arrastre.pszAviso);
        }
        QCOMPARE(Flechas(), "A>BASE B>A C>B x>C");
        e->Foto("esquema_herencia");
        Boton(m_pDiagrama, "Edición")->click();
        // Outside the mode for inheriting, the shared box is no longer shown, though A keeps
        // inheriting it.
        QCOMPARE(FilasDiagrama(), "x / C / B / A");
        QVERIFY(Reabre());
        QCOMPARE(Herencias(), "A(BASE) B(A) BASE C(B) x(C)");

        AbreDiagrama("Soluciones compartidas");          // shows a solution at once, before one is chosen
        QCOMPARE(FilasDiagrama(), "BASE");
        // Disconnecting has to close the view of the shared solutions, which the guarded pointer
        // shows by becoming null.
        const QPointer<QWidget> pVista = m_pDiagrama;
        e->Elige("Desconectar");
        QVERIFY(!pVista);
    }

    void elEsquemaEnPdf()
    {
        QVERIFY(e->Empieza());
        CreaSolucion("Tienda", "Almacen ventas(Almacen)");
        AbreDiagrama();
        const auto imprime = [this](QString const &szSenda) {
            AlAbrirDialogo([szSenda](QWidget *pDialogo) {
                // The second path exists already, and a question about overwriting it would get in
                // the way of the answer.
                static_cast<QFileDialog *>(pDialogo)->setOption(QFileDialog::DontConfirmOverwrite);
                pDialogo->findChild<QLineEdit *>("fileNameEdit")->setText(szSenda);
                static_cast<QDialog *>(pDialogo)->accept();
            });
            Accion(m_pDiagrama, "Imprimir a fichero")->trigger();
        };
        const QTemporaryDir carpeta;
        const Avisos avisos;
        imprime(carpeta.filePath("esquema.pdf"));
        QProcess lector;
        // Needs the program pdftotext. It writes the text to its standard output, where ventas
        // comes first because heirs stand above their bases.
        lector.start("pdftotext", {carpeta.filePath("esquema.pdf"), "-"});
        lector.waitForFinished();
        QCOMPARE(lector.readAllStandardOutput().simplified(), "ventas Almacen");
        // On Linux this device can be opened, but writing to it fails as if the disk were full, so
        // the error has to be noticed while writing and not just on opening.
        imprime("/dev/full");
        QVERIFY2(avisos.Textos().startsWith("No se ha podido escribir"), qPrintable(avisos.Textos()));
    }
};

ENTORNO_MAIN(tst_EntornoSoluciones)
#include "tst_entorno_soluciones.moc"
