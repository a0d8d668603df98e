// Trees, cards, form blocks, multi-views and panels, and the ways from records to related ones, in the client with a real
// server. FOTOS=FOLDER saves a picture of each.
#include "catalogue/forms/control.h"
#include "catalogue/frames/action.h"
#include "catalogue/genericos.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/lists/arbol.h"
#include "catalogue/lists/casillero.h"
#include "catalogue/reglas.h"
#include "catalogue/views/blocformularios.h"
#include "catalogue/views/multipanel.h"
#include "catalogue/views/multivista.h"
#include "controls/cards/vccasilleroprodelegate.h"
#include "controls/cards/vccasilleropromodel.h"
#include "controls/cards/vccasillerorunview.h"
#include "controls/cards/vcpvcontrolcasillero.h"
#include "controls/coverflow/vccoverflowrunview.h"
#include "controls/coverflow/vcpvcontrolcoverflow.h"
#include "controls/formblock/vcpvcontrolblocformularios.h"
#include "controls/multiview/vcmultivistawizard.h"
#include "controls/multiview/vcpvcontrolmultivista.h"
#include "controls/panels/vcgraphicsview.h"
#include "controls/panels/vcpvcontrolmultipanel.h"
#include "controls/runviews/vcdobletabladirmaeshistrunview.h"
#include "controls/runviews/vctabladirrunview.h"
#include "controls/trees/vcarbolpromodel.h"
#include "controls/trees/vcmultivistaarbolpromodel.h"
#include "controls/trees/vcpvcontrolarbol.h"
#include "controls/trees/vcpvcontrolmultivistaarbol.h"
#include "dialogs/vcnavegantedlg.h"
#include "forms/vcpvcontrolformulario.h"
#include "model/vcmapobjdetabla.h"
#include "records/vcregistro.h"
#include "records/vcclientficha.h"
#include "road/listasprueba.h"
#include "shell/itemviews/vctableview.h"
#include "shell/widgets/vcpaginadortoolbar.h"
#include <QAbstractItemModelTester>
#include <QComboBox>
#include <QGraphicsScene>
#include <QGraphicsView>
#include <QLineEdit>
#include <QTreeWidget>

using T = EMITipoMapObjeto;
using Signal = EMISignalEventoConnect;
using Respuesta = QMessageBox::StandardButton;
// Makes the enum a type that QVariant can hold. The data table of blocDejaLaFicha has a column of
// this type, filled by addColumn and read by QFETCH, and neither compiles without this
// declaration.
Q_DECLARE_METATYPE(EMICambioEnFichaBlocFormularios)

class tst_VistasDeLista : public QObject
{
    Q_OBJECT
private slots:
    // Qt Test runs the slots in the order of declaration, with cleanup() after each test and after
    // each row of a data table. The tests share one server, so a test that stores a change leaves
    // it behind for those declared below it.
    void initTestCase();
    void cleanup();
    void arbolDeCodigos();
    void arbolQueCambia();
    void arbolAlfabetico();
    void arbolDeVariasTablas();
    void tarjetasRepartidas();
    void tarjetasPintadas();
    void tarjetaConProceso();
    void tarjetaEditada();
    void blocDejaLaFicha_data();
    void blocDejaLaFicha();
    void blocConFichaNueva();
    void blocSinFichas();
    void blocNoPuedeGuardar();
    void blocModificaSuFicha();
    void blocYSusListas();
    void blocCancelaLoTecleado();
    void multivista();
    void multivistaConFormulario();
    void multivistaConBloc();
    void enlaceElegidoEnBloc();
    void asistente();
    void panelesPorProvincia();
    void lupaDePaneles();
    void panelesSinGuardar();
    void navegante();
    void listaConPlurales();
    void dibujosDeLaLista();
    void carruseles();
    // Runs after the last cleanup(), so the views are closed before the client goes away.
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

private:
    // Chooses an entry of the client by its text and returns the control that is then shown, or
    // null if it is of another type. The window is activated and pending events are handled before
    // the control is fetched, so tests that send keys next find the focus in place.
    template <typename Control> Control *Elige(char const *pszEntrada) const
    {
        m_cliente.Elige(pszEntrada);
        QApplication::setActiveWindow(m_cliente.Ventana());
        QCoreApplication::processEvents();
        return qobject_cast<Control *>(m_cliente.Control());
    }
    // Opens a catalogue object directly, without an entry of the client, on a list of nCuantas
    // records. With 7, the cards hold the records 1 to 7 at the positions 0 to 6. Tests mix both
    // numbers: SelectDir, RemoveDir and GetDir work with records, setCurrentSelect and
    // currentSelect with positions.
    template <typename Control> Control *Abre(T eTipo, char const *pszID, unsigned int nCuantas) const
    {
        return qobject_cast<Control *>(m_cliente.Abre(ListasPrueba::Objeto(eTipo, pszID), nCuantas));
    }
    VCPVControlMultiVista *AbreConBloc(char const *pszTabla, char const *pszProceso, char const *pszFormulario);
    // Reads the name through a second client, so a test sees what is stored and not what its own
    // controls still show. For a record that doesn't exist, blocConFichaNueva expects an empty
    // text.
    QString Guardado(char const *pszTabla, int nCodigo) const { return m_cliente.OtroClienteLee({pszTabla, QString::number(nCodigo), "NAME"}); }
    void Foto(char const *pszNombre, QWidget *pVentana = nullptr) const;

    // One client for the whole run. tarjetaEditada renames employee 5, for instance, which is why
    // lupaDePaneles later compares a title with the stored name and not with a fixed one.
    ListasPrueba m_cliente;
};

// --- Helpers -----------------------------------------------------------------------------------------------------------

void tst_VistasDeLista::initTestCase()
{
    // If this fails, Qt Test runs none of the test functions, so they can rely on the samples
    // being open.
    QVERIFY(m_cliente.AbreMuestras());
    // A fixed size makes the layouts repeatable. The expected numbers of columns of cards and
    // panels depend on it.
    m_cliente.Ventana()->resize(1200, 720);
}

// Closes what a test has left open, also after a failure in the middle of it. A test that borrows
// a catalogue object with Prestado closes its views itself, because its guard has already run when
// this is called.
void tst_VistasDeLista::cleanup()
{
    // Answers message boxes as long as it exists. Text that a test typed but didn't save is
    // discarded here, so no question can stop the run. It must be declared before the views are
    // closed.
    const Avisos avisos(QMessageBox::Discard);
    m_cliente.CierraVistas();
}

// Takes the client's window unless another one is given. Dialogs are windows of their own and pass
// themselves.
void tst_VistasDeLista::Foto(char const *pszNombre, QWidget *pVentana) const
{
    Retrata(pVentana ? pVentana : m_cliente.Ventana(), QString("cliente_") + pszNombre, 400);
}

// Returns the rows below padre with their branches, such as "a(b c) d".
static QString Ramas(QAbstractItemModel const *pModelo, QModelIndex const &padre = {})
{
    QStringList ramas;
    for (int n = 0; n < pModelo->rowCount(padre); n++) {
        const QModelIndex index = pModelo->index(n, 0, padre);
        // Only a row with children gets parentheses, so one string compares both the order of the
        // rows and their nesting. "2(21) 4" is two roots, the first with one child.
        ramas.append(index.data().toString() + (pModelo->rowCount(index) ? '(' + Ramas(pModelo, index) + ')' : QString()));
    }
    return ramas.join(' ');
}

// Finds the editor of a field by the content of the control, such as "#NAME", and by the type of
// its widget. The type matters: a number or date field is found with QAbstractSpinBox, not with
// the default QLineEdit.
template <typename Editor = QLineEdit> static Editor *Edicion(VCPVControlFormulario *pFormulario, char const *pszCampo)
{
    for (int i = 0; i < pFormulario->controlCount(); i++) {
        if (GetContenidoControl(pFormulario->GetMapControl(i)).GetTextoCompacto() == pszCampo && qobject_cast<Editor *>(pFormulario->GetWidgetControl(i)))
            return static_cast<Editor *>(pFormulario->GetWidgetControl(i));
    }
    // Ends the whole program, so callers never get a null pointer and need no check. A misspelt
    // field shows up here with its name.
    qFatal("no edit of %s", pszCampo);
}

// Accepts a plain QObject, so the form of a block, a view of a multi-view and the control in a
// panel can be passed without a cast. The object must be a form.
static void Teclea(QObject *pFormulario, char const *pszCampo, QString const &szTexto)
{
    QLineEdit *pEdicion = Edicion(qobject_cast<VCPVControlFormulario *>(pFormulario), pszCampo);
    pEdicion->selectAll();
    // Real key events are needed. QLineEdit reports them as edits by the user, which it doesn't do
    // for setText(). The selection made before lets the text replace the old one.
    QTest::keyClicks(pEdicion, szTexto);
}

// Fills in the next form dialog and accepts it.
static void Rellena(QList<std::pair<char const *, QString>> const &campos)
{
    // Must be called before the key or command that opens the dialog, as a modal dialog doesn't
    // return until it is closed. The fields are captured by value because the caller's list no
    // longer exists when the dialog opens.
    AlAbrirDialogo([campos](QWidget *pDialogo) {
        for (auto const &campo : campos)
            Teclea(pDialogo->findChild<VCPVControlFormulario *>(), campo.first, campo.second);
        Boton(pDialogo, "Aceptar")->click();
    });
}

// Stores the object's state, and restores it when the returned guard is destroyed.
static auto Prestado(VCMapObjeto *pObjeto)
{
    // The copy is made here, when the guard is created. Callers must keep the guard in a variable:
    // as a temporary, it would restore the object at once and the test would run with the old
    // settings.
    return qScopeGuard([pObjeto, antes = std::make_shared<VCMapObjDeTabla>(*static_cast<VCMapObjDeTabla *>(pObjeto))] {
        // Destroys the controls that were closed with deleteLater(), so none of them still uses
        // the object while its state is replaced. This only helps if the test has closed its views
        // first, so these tests end with CierraVistas().
        QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
        pObjeto->SetIgualA_Especial(*antes);
    });
}

// --- Trees -------------------------------------------------------------------------------------------------------------

void tst_VistasDeLista::arbolDeCodigos()
{
    auto *pArbol = Elige<VCPVControlArbol>("Árbol: plan de cuentas");
    // Checks the model's signals and indexes at each change as long as it exists, and makes the
    // test fail if they contradict each other. Most of its value is in the additions and the
    // sorting below.
    const QAbstractItemModelTester tester(pArbol->GetModelo());
    // The tree is built from the codes alone: the parent of a record is the longest listed code
    // that its own code starts with. So 2130 is below 213, 213 below 21 and 21 below 2, while 30
    // and 32 are directly below 3.
    QCOMPARE(Ramas(pArbol->GetModelo()), QString("2(21(211 213(2130 2131) 218)) 3(30 32) 4(40 43(430 431)) 5(57(570 572)) "
                                                 "6(60 62(621 628) 64) 7(70(700 705))"));
    pArbol->expandAll();
    pArbol->SelectDir(5);
    Foto("arbol");
    auto *pVista = pArbol->findChild<QTreeView *>();
    // visualRect() is in the coordinates of the viewport, but the control expects its own, hence
    // the mapping. The branches were expanded before, because an item in a closed branch has no
    // rectangle.
    const QPoint punto = pVista->viewport()->mapTo(pArbol, pVista->visualRect(pVista->currentIndex()).center());
    QCOMPARE(pArbol->GetFichaAtPoint(punto)->GetDir(), 5u);

    // The tree doesn't depend on the order of the list. Adding records keeps the current one.
    VCTabladir otras;
    // Out of order on purpose: the records 13, 11 and 14 have the codes 43, 4 and 430, so a child
    // comes before its parent.
    for (const unsigned int nDir : {13u, 11u, 14u})
        otras.Add(nDir);
    // The control gets a copy, because this list is changed below and then passed again as the one
    // to add.
    pArbol->SetTabladir(new VCTabladir(otras));
    pArbol->SelectDir(13);
    otras.Add(1, 2);
    pArbol->AddTabladir(&otras);
    QCOMPARE(Ramas(pArbol->GetModelo()), QString("2(21) 4(43(430))"));
    QCOMPARE(pArbol->GetDirActual(), 13u);
    // The position follows the order of the codes 2, 21, 4, 43, 430, where 43 is number 3. It
    // isn't the place in the list passed in, where record 13 came first. It also stays 3 after the
    // descending sort, although 43 is then the second row.
    QCOMPARE(pArbol->currentSelect(), 3);
    pArbol->GetModelo()->sort(0, Qt::DescendingOrder);
    QCOMPARE(Ramas(pArbol->GetModelo()), QString("4(43(430)) 2(21)"));
    QCOMPARE(pArbol->currentSelect(), 3);
}

void tst_VistasDeLista::arbolQueCambia()
{
    auto *pArbol = Abre<VCPVControlArbol>(T::Arbol, "ARB_CUENTAS", 10);
    const QAbstractItemModelTester tester(pArbol->GetModelo());
    // The code 212 starts with 21, so the new record must appear in that branch although the user
    // inserts it without choosing a parent.
    Rellena({{"#ID", "212"}, {"#NAME", "Oficina"}});
    ListasPrueba::Tecla(Qt::Key_Insert);
    // Waits, as the tree may only change when events are handled after the form has been accepted.
    // The new record is behind 218 here, at the end of its branch, and not in the order of its
    // code.
    QTRY_COMPARE(Ramas(pArbol->GetModelo()), QString("2(21(211 213(2130 2131) 218 212)) 3(30 32)"));
    QCOMPARE(Guardado("CUENTAS", 212), QString("Oficina"));

    // If a record is removed, its children take its place, with their own branches.
    pArbol->SelectDir(2);
    // Record 2 has the code 21. Its children 211, 213, 218 and 212 move up to 2, the next shorter
    // code still listed, and the first of them becomes the current record.
    QVERIFY(m_cliente.EligeConTeclado("Quitar de la lista el seleccionado"));
    QCOMPARE(Ramas(pArbol->GetModelo()), QString("2(211 213(2130 2131) 218 212) 3(30 32)"));
    QCOMPARE(pArbol->GetDirActual(), 3u);
    pArbol->SelectDir(10);
    // Removes a record other than the current one, the root 2. The selection must not move because
    // of that.
    pArbol->RemoveDir(1);
    QCOMPARE(pArbol->GetDirActual(), 10u);
    // Record 10 has the code 32. Removing it leaves its sibling 30, and removing that one too
    // leaves only the parent, record 8 with the code 3.
    pArbol->onQuitar();
    pArbol->onQuitar();
    QCOMPARE(pArbol->GetDirActual(), 8u);                 // the parent, as no child is left

    // With a new code, the record leaves its branch behind. With the old code, it gets the branch back.
    pArbol->AddDir(9);
    // The first element sets the type of the pair, so the second can be written with plain braces.
    // Record 8 gets the code 8, and 30 becomes a root because no listed code is a prefix of it.
    // With the code 3 again, 30 returns below it.
    for (auto const &[pszCodigo, pszRamas] : {std::pair("8", "211 212 213(2130 2131) 218 30 8"), {"3", "211 212 213(2130 2131) 218 3(30)"}}) {
        Rellena({{"#ID", pszCodigo}});
        ListasPrueba::Tecla(Qt::Key_Return);
        QTRY_COMPARE(Ramas(pArbol->GetModelo()), QString(pszRamas));
        QCOMPARE(pArbol->GetDirActual(), 8u);
    }
}

void tst_VistasDeLista::arbolAlfabetico()
{
    VCMapObjeto *pObjeto = ListasPrueba::Objeto(T::Arbol, "ARB_CUENTAS");
    const auto prestado = Prestado(pObjeto);
    // The alphabetical order only concerns siblings. The nesting still comes from the codes,
    // although they are hidden, so the two machines with the codes 2130 and 2131 remain below 213.
    SetOrdenAlfabeticoArbol(pObjeto, true);
    SetVerCampoCodigoArbol(pObjeto, false);
    // With this style only one branch can be open at a time, which the end of this test checks.
    pObjeto->SetEstilos(pObjeto->GetEstilos() | VCMapObjeto::SoloUnaRama);
    auto *pArbol = Abre<VCPVControlArbol>(T::Arbol, "ARB_CUENTAS", 12);
    // Takes 21 out, so its children hang from 2. Then record 10, code 32, is removed and added
    // again, which puts it behind its sibling 30 in the expected text instead of before it by
    // name.
    pArbol->RemoveDir(2);
    pArbol->RemoveDir(10);
    pArbol->AddDir(10);                                   // its parent is listed behind a greater code
    VCArbolProModel const *pModelo = pArbol->GetModelo();
    QCOMPARE(Ramas(pModelo), QString("Acreedores y deudores(Proveedores) Existencias(Recambios Aceites y consumibles) "
                                     "Inmovilizado(Grúa y vehículos de cortesía Maquinaria(Elevadores Equipos de diagnosis) Nave del taller)"));
    auto *pVista = pArbol->findChild<QTreeView *>();
    for (const int nFila : {0, 1})
        pVista->expand(pModelo->index(nFila, 0));
    // Opening the second branch has closed the first one.
    QVERIFY(!pVista->isExpanded(pModelo->index(0, 0)) && pVista->isExpanded(pModelo->index(1, 0)));
    m_cliente.CierraVistas();
}

void tst_VistasDeLista::arbolDeVariasTablas()
{
    auto *pArbol = Elige<VCPVControlMultiVistaArbol>("Multivista en árbol: clientes y vehículos");
    VCMultiVistaArbolProModel *pModelo = pArbol->GetModelo();
    auto *pVista = pArbol->findChild<QTreeView *>();
    // Opens some branches but leaves row 4 closed, since the next part needs a client whose
    // vehicles haven't been shown.
    for (const int nFila : {0, 1, 3})
        pVista->expand(pModelo->index(nFila, 0));
    QCOMPARE(Ramas(pModelo, pModelo->index(0, 0)), QString("Turismo 1.6 Familiar 2.0"));
    // Vehicles are the last level, so the view must not offer to open them.
    QVERIFY(!pModelo->hasChildren(pModelo->index(0, 0, pModelo->index(0, 0))));
    Foto("multivista_arbol");

    // Adds a vehicle below a client whose branch was never opened. It belongs to this client.
    pArbol->SelectDir(5);
    Rellena({{"#MATRICULA", "0001AAA"}, {"#NAME", "Grua"}});
    // Insert with Ctrl adds a record to the level below the current one. The vehicle must get
    // client 5 although the form is filled in without naming a client.
    ListasPrueba::Tecla(Qt::Key_Insert, Qt::ControlModifier);
    QCOMPARE(Ramas(pModelo, pModelo->index(4, 0)), QString("Turismo 1.2 Grua"));
    QCOMPARE(pVista->currentIndex().data().toString(), QString("Grua"));
    QVERIFY(!pArbol->onFormularioAltaHijo());             // there is no level below
    // The new vehicle is current now, so Return opens its form and not that of the client.
    Rellena({{"#NAME", "Remolque"}});
    ListasPrueba::Tecla(Qt::Key_Return);
    // Builds the rows anew, so the next comparison doesn't merely see the rows that were inserted
    // and edited before.
    pArbol->ResetModel();
    QCOMPARE(Ramas(pModelo, pModelo->index(4, 0)), QString("Turismo 1.2 Remolque"));

    pArbol->RemoveDir(5);
    pArbol->AddDir(5);
    pArbol->ResetModel();
    // A record that is removed and added again goes to the end of the list. There are 200 clients,
    // so that is row 199.
    QCOMPARE(pModelo->GetDir(pModelo->index(199, 0)), 5u);
}

// --- Cards -------------------------------------------------------------------------------------------------------------

void tst_VistasDeLista::tarjetasRepartidas()
{
    auto *pTarjetas = Abre<VCPVControlCasillero>(T::Casillero, "CAS_EQUIPO", 7);
    VCCasilleroProModel const *pModelo = pTarjetas->GetModelo();
    const auto celdas = [pModelo] { return QSize(pModelo->columnCount(), pModelo->rowCount()); };
    // Seven cards in four columns need two rows. The size is given as columns by rows.
    QCOMPARE(celdas(), QSize(4, 2));
    pTarjetas->setCurrentSelect(4);
    pTarjetas->AddToMultiSeleccion(2);
    // A card is 290 wide, so three fit into 880 (870) and a fourth would need 1160. Seven cards in
    // three columns take three rows.
    pTarjetas->resize(880, 400);
    QCOMPARE(celdas(), QSize(3, 3));
    // Row 2, column 1 is position 2 * 3 + 1 = 7, one behind the last card. An empty cell gives
    // record 0.
    QCOMPARE(pModelo->GetDir(pModelo->index(2, 1)), 0u);
    VCTabladir elegidas;
    pTarjetas->GetMultiSeleccion(&elegidas);
    // The current card is given by its position, 4, which is record 5, and the other one by its
    // record, 2. Both must still be selected after the cells have been distributed again.
    QCOMPARE(QVector<quint32>(elegidas.begin(), elegidas.end()), QVector<quint32>({2, 5}));
    QCOMPARE(pTarjetas->currentSelect(), 4);

    pTarjetas->setRowsOrCols(2);
    pTarjetas->setRowsOrCols(-1);
    // When scrolling sideways, the number of rows is fixed and the cards fill one column after
    // another. With two rows, position 3 is therefore in column 3 / 2 = 1 and row 3 % 2 = 1.
    pTarjetas->setHorizontalScroll();
    QCOMPARE(celdas(), QSize(4, 2));
    QCOMPARE(pModelo->GetIndex(3), pModelo->index(1, 1));
    QCOMPARE(pTarjetas->findChild<QTableView *>()->columnWidth(0), 290);

    for (const unsigned int nSiguiente : {6u, 7u, 4u}) {  // the next record becomes current, or the last one
        // Starts with record 5 of 1 to 7 as the current one. 6 and 7 follow it, and when 7 is gone
        // nothing follows, so the last one left, 4, becomes current.
        pTarjetas->onQuitar();
        QCOMPARE(pTarjetas->GetDirActual(), nSiguiente);
    }
    pTarjetas->clear();
    // The two rows stay when no cards are left, as only the columns depend on the number of
    // records.
    QCOMPARE(celdas(), QSize(0, 2));
}

// Returns the picture of one card, for comparing pixels. The rectangle is in the coordinates of
// the viewport, so the picture is taken from the viewport and not from the table.
static QImage Tarjeta(VCPVControlCasillero *pTarjetas, unsigned int nPosicion)
{
    auto *pVista = pTarjetas->findChild<QTableView *>();
    return pVista->viewport()->grab(pVista->visualRect(pTarjetas->GetModelo()->GetIndex(nPosicion))).toImage();
}

void tst_VistasDeLista::tarjetasPintadas()
{
    auto *pTarjetas = Elige<VCPVControlCasillero>("Tarjetas: el equipo");
    const auto retrato = [pTarjetas](unsigned int n) { return Tarjeta(pTarjetas, n).pixelColor(58, 36); };
    // The pixel is inside the portrait. Cards are painted in the background, so the test waits
    // until strong colours appear at both ends of the list.
    QTRY_VERIFY(retrato(0).saturation() > 80 && retrato(11).saturation() > 80);
    QVERIFY(retrato(0) != retrato(1));
    // Nothing may be left to paint before the reference pictures are taken. A card finished later
    // would look like a change.
    QTRY_VERIFY(!pTarjetas->GetDelegado()->HayPendientes());
    const QImage antes = Tarjeta(pTarjetas, 2), otra = Tarjeta(pTarjetas, 3);
    pTarjetas->setCurrentSelect(5);
    Foto("tarjetas");

    QCOMPARE(m_cliente.OtroClienteCambia({"EQUIPO", "3", "NAME", "Otra"}), 0);
    // Looks for changes made by other clients right now, so the test doesn't depend on when this
    // would happen by itself.
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
    QTRY_VERIFY(Tarjeta(pTarjetas, 2) != antes);
    QTRY_VERIFY(!pTarjetas->GetDelegado()->HayPendientes());
    // Only the card of the changed record may look different. The one beside it must be the same
    // in each pixel once the painting has ended.
    QCOMPARE(Tarjeta(pTarjetas, 3), otra);

    // A form with event handlers is initialized for each card, and the handler refuses the second record. Painting cards
    // doesn't lock records, although this form would.
    m_cliente.CierraVistas();
    VCMapObjeto *pFormulario = ListasPrueba::Objeto(T::Formulario, "T_EMPLEADO");
    const auto prestado = Prestado(pFormulario);
    // A form with this style locks the record it shows. The state is borrowed, because the form
    // belongs to the catalogue that the other tests use.
    pFormulario->SetEstilos(pFormulario->GetEstilos() | VCMapObjeto::BloqueoDuro);
    {
        // The handler stays attached until the end of this block. The views are closed inside it,
        // and the cards opened afterwards are painted without a handler.
        const auto manejador = ListasPrueba::Cuenta(pFormulario, Signal::PreInicializacion, "N", "If | #ID = 2\n  SetRetornoProcesoNo");
        pTarjetas = Abre<VCPVControlCasillero>(T::Casillero, "CAS_EQUIPO", 3);
        QTRY_VERIFY(Tarjeta(pTarjetas, 2).pixelColor(58, 36).saturation() > 80);
        QTRY_VERIFY(!pTarjetas->GetDelegado()->HayPendientes());
        // Position 1 is record 2, which the handler refuses, so this card stays white while the
        // one after it is painted as usual.
        QCOMPARE(Tarjeta(pTarjetas, 1).pixelColor(58, 36), QColor(Qt::white));
        m_cliente.CierraVistas();
    }
    pTarjetas = Abre<VCPVControlCasillero>(T::Casillero, "CAS_EQUIPO", 1);
    QTRY_VERIFY(Tarjeta(pTarjetas, 0).pixelColor(58, 36).saturation() > 80);
    // The other client can change the record while its card is shown, and 0 says that it worked. A
    // lock held by the painting form would prevent it.
    QCOMPARE(m_cliente.OtroClienteCambia({"EQUIPO", "1", "CARGA", "50"}), 0);
    m_cliente.CierraVistas();
}

void tst_VistasDeLista::tarjetaConProceso()
{
    VCMapObjeto *pObjeto = ListasPrueba::Objeto(T::Casillero, "CAS_EQUIPO");
    const auto prestado = Prestado(pObjeto);
    auto *pProceso = static_cast<VCMapObjDeTabla *>(pObjeto->GetCaja()->NewObjeto(T::Proceso));
    // Copies an existing process first, so the new one has all its settings, and then replaces
    // only its instructions.
    pProceso->SetIgualA_Especial(*ListasPrueba::Objeto(T::Proceso, "EL_EMPLEADO"));
    EscribeProceso(pProceso, "Mensaje | #NAME");
    SetComandoCasillero(pObjeto, EMIComandoCasillero::EjecutarProceso);
    SetProcesoCasillero(pObjeto, pProceso->GetFullID());
    auto *pTarjetas = Abre<VCPVControlCasillero>(T::Casillero, "CAS_EQUIPO", 2);
    const Avisos avisos;
    pTarjetas->setCurrentSelect(1);
    ListasPrueba::Tecla(Qt::Key_Return);
    // While the user is choosing a record, activating a card must not run the process. So the
    // messages hold the name of the card at position 1, opened with Return, but not that of
    // position 0.
    pTarjetas->m_bElegir = true;
    emit pTarjetas->findChild<QTableView *>()->activated(pTarjetas->GetModelo()->GetIndex(0));
    QCOMPARE(avisos.Textos(), QString("Óscar Prieto"));
    m_cliente.CierraVistas();
}

void tst_VistasDeLista::tarjetaEditada()
{
    auto *pTarjetas = Elige<VCPVControlCasillero>("Tarjetas que se editan con F2");
    VCCasilleroProDelegate const *pDelegado = pTarjetas->GetDelegado();
    // Opens the editor of a card with F2 and replaces its first field, but leaves the editor open.
    // The next call moves to another card, so it also tests that leaving a card saves it: "Al
    // irse" is stored in this way.
    const auto edita = [&](int nPosicion, QString const &szNombre) {
        pTarjetas->ClearMultiSeleccion();
        pTarjetas->setCurrentSelect(nPosicion);
        ListasPrueba::Tecla(Qt::Key_F2);
        ListasPrueba::Tecla(Qt::Key_A, Qt::ControlModifier);
        QTest::keyClicks(QApplication::focusWidget(), szNombre);
    };
    pTarjetas->setCurrentSelect(4);
    ListasPrueba::Tecla(Qt::Key_X);                       // a key pressed by mistake must not replace the name
    QVERIFY(!pDelegado->GetEditor());
    edita(4, "No");
    Foto("tarjetas_edicion");
    ListasPrueba::Tecla(Qt::Key_Escape);
    QVERIFY(!pDelegado->GetEditor());
    // Escape must leave the stored name untouched.
    QCOMPARE(Guardado("EQUIPO", 5), QString("Inés Bravo"));

    edita(4, "Con teclas");
    pTarjetas->resize(700, 500);                          // the columns only change after editing
    ListasPrueba::Tecla(Qt::Key_Return, Qt::ControlModifier);
    QCOMPARE(Guardado("EQUIPO", 5), QString("Con teclas"));
    // At a width of 700 only two cards of 290 fit. The change had to wait, as moving the cells
    // would have disturbed the open editor.
    QCOMPARE(pTarjetas->getRowsOrCols(), 2);
    edita(5, "Al irse");
    edita(6, "Al aceptar");
    ListasPrueba::Tecla(Qt::Key_Return);                  // presses "Aceptar"
    QTRY_VERIFY(!pDelegado->GetEditor());
    // A card that can't be saved stays open, with the typed text.
    edita(8, "Propio");
    // Changes record 9 on the server while its card, at position 8, is being edited. The next
    // attempt to save finds a record that is no longer the one the user started with.
    QCOMPARE(m_cliente.OtroClienteCambia({"EQUIPO", "9", "NAME", "Ajeno"}), 0);
    {
        const Avisos avisos;
        QAbstractItemView *pVista = pTarjetas->findChild<QAbstractItemView *>();
        pVista->setFocus(Qt::MouseFocusReason);                              // as a real mouse does first
        // The first click on another card tries to save, shows the message and keeps the editor
        // open. The user may go on typing, and the second click then stores the text over that of
        // the other client.
        QTest::mouseClick(pVista->viewport(), Qt::LeftButton, {}, pVista->visualRect(pTarjetas->GetModelo()->GetIndex(10)).center());
        QVERIFY(avisos.Textos().contains("se guardará lo que usted ha escrito"));
        QVERIFY(pDelegado->GetEditor());
        QVERIFY(pDelegado->GetEditor()->isAncestorOf(pTarjetas->window()->focusWidget()));    // the card keeps the focus
        // The letter goes to the end of "Propio", which gives the "Propios" expected below. This
        // shows that neither the text nor the cursor was lost with the message.
        QTest::keyClicks(pTarjetas->window()->focusWidget(), "s");
        QTest::mouseClick(pVista->viewport(), Qt::LeftButton, {}, pVista->visualRect(pTarjetas->GetModelo()->GetIndex(10)).center());
        QVERIFY(!pDelegado->GetEditor());
        QCOMPARE(Guardado("EQUIPO", 9), QString("Propios"));
    }
    edita(8, "Mio");
    // The record must be changed again, because the last save has made the card match the server.
    QCOMPARE(m_cliente.OtroClienteCambia({"EQUIPO", "9", "NAME", "Ajeno"}), 0);
    // With a key, too, the first attempt shows the message and the second one saves.
    for (const bool bGuarda : {false, true}) {
        // A new object for each attempt, so the second one doesn't see the message of the first.
        // In the first round the message appears and the card stays, in the second there is no
        // message and the next card becomes current.
        const Avisos avisos;
        const int nActual = int(pTarjetas->GetCurrentPundir());
        ListasPrueba::Tecla(Qt::Key_Down);
        QCOMPARE(avisos.Textos().contains("se guardará lo que usted ha escrito"), !bGuarda);
        QCOMPARE(!pDelegado->GetEditor(), bGuarda);
        QCOMPARE(int(pTarjetas->GetCurrentPundir()) != nActual, bGuarda);
    }
    QCOMPARE(Guardado("EQUIPO", 9), QString("Mio"));
    ListasPrueba::Tecla(Qt::Key_F2);
    QVERIFY(pDelegado->GetEditor());                      // the next card gets the keys
    ListasPrueba::Tecla(Qt::Key_Tab);
    ListasPrueba::Tecla(Qt::Key_Tab);
    // Two tabs lead to a field that doesn't accept this text.
    QTest::keyClicks(QApplication::focusWidget(), "9x");
    // The editor is asked to finish and answers that editing goes on. Escape then gives up the
    // invalid text, so the next card can be opened.
    QCOMPARE(pTarjetas->TerminaEdicion(VCPVControl::eFilas), VCPVControl::eSigue);          // invalid input isn't dropped
    ListasPrueba::Tecla(Qt::Key_Escape);
    // Position 7 is record 8. Its editor is still open when the views are closed, and that must
    // save it as well.
    edita(7, "Al cerrar");
    m_cliente.CierraVistas();
    QCOMPARE(Guardado("EQUIPO", 6) + '|' + Guardado("EQUIPO", 7) + '|' + Guardado("EQUIPO", 8), QString("Al irse|Al aceptar|Al cerrar"));
}

// --- Form blocks -------------------------------------------------------------------------------------------------------

void tst_VistasDeLista::blocDejaLaFicha_data()
{
    using E = EMICambioEnFichaBlocFormularios;
    // The columns are the block's setting for a changed record, the button that answers the
    // question, with 0 where no question is expected, and whether the change must be stored. The
    // name of a row is also the text typed as the client's name, so the names must differ: a "SI"
    // already stored must not pass for the text of the next row.
    QTest::addColumn<E>("cambios");
    QTest::addColumn<int>("respuesta");
    QTest::addColumn<bool>("guarda");
    QTest::newRow("SI") << E::Pregunta << int(QMessageBox::Yes) << true;
    QTest::newRow("NO") << E::Pregunta << int(QMessageBox::No) << false;
    QTest::newRow("ACEPTA") << E::Acepta << 0 << true;
    QTest::newRow("CANCELA") << E::Cancela << 0 << false;
}

void tst_VistasDeLista::blocDejaLaFicha()
{
    QFETCH(EMICambioEnFichaBlocFormularios, cambios);
    QFETCH(int, respuesta);
    VCMapObjeto *pObjeto = ListasPrueba::Objeto(T::BlocFormularios, "BLOC_CLIENTES");
    const auto prestado = Prestado(pObjeto);
    SetCambioEnFichaBlocFormularios(pObjeto, cambios);
    // Counts how often the block reports another current record. It must be attached before the
    // block is opened.
    const auto actual = ListasPrueba::Cuenta(pObjeto, Signal::ItemCambioSeleccionado, "ACTUALES");
    auto *pBloc = Abre<VCPVControlBlocFormularios>(T::BlocFormularios, "BLOC_CLIENTES", 30);
    pBloc->setCurrentSelect(20);
    Teclea(pBloc->form(), "#NAME", QTest::currentDataTag());
    const Avisos avisos {Respuesta(respuesta)};
    // The key goes from record 21, at position 20, to record 22. The changed form has to be dealt
    // with before that.
    ListasPrueba::Tecla(Qt::Key_PageDown, Qt::ControlModifier);
    QCOMPARE(avisos.Textos(), QString(respuesta ? "La ficha de Cliente tiene cambios.\n¿Desea realizar las modificaciones?" : ""));
    QCOMPARE(pBloc->GetFormulario()->GetDir(), 22u);
    // One for the move to position 20 and one for the key. Asking and saving must not add another.
    QCOMPARE(ListasPrueba::Veces(pBloc, "ACTUALES"), 2);
    // Compares with the column "guarda": the typed text must be on the server if it is true, and
    // must not be there otherwise.
    QTEST(Guardado("CLIENTES", 21) == QTest::currentDataTag(), "guarda");
    m_cliente.CierraVistas();
}

// A new record that is already stored, because a detail needed it, but that the user hasn't accepted yet. Closing asks
// whether to keep it, unless the block is set to "Acepta".
void tst_VistasDeLista::blocConFichaNueva()
{
    using E = EMICambioEnFichaBlocFormularios;
    VCMapObjeto *pObjeto = ListasPrueba::Objeto(T::BlocFormularios, "BLOC_CLIENTES");
    const auto prestado = Prestado(pObjeto);
    for (const E eCambios : {E::Acepta, E::Cancela}) {
        SetCambioEnFichaBlocFormularios(pObjeto, eCambios);
        // With no records, the block opens on a new one.
        auto *pBloc = Abre<VCPVControlBlocFormularios>(T::BlocFormularios, "BLOC_CLIENTES", 0);
        Teclea(pBloc->form(), "#NAME", "Nuevo en el bloc");
        // Stores the record ahead of "Aceptar", so it has a number while the form still treats it
        // as new.
        QVERIFY(pBloc->GetFormulario()->GuardaFichaNueva());
        const unsigned int nDir = pBloc->GetFormulario()->GetDir();
        const Avisos avisos(QMessageBox::No);
        m_cliente.CierraVistas();
        // With "Cancela" the question appears and is answered with no, which removes the stored
        // record again. With "Acepta" nothing is asked and the record stays.
        QCOMPARE(avisos.Textos().contains(QString("¿Confirma alta de Cliente? Si no, se elimina lo que ya está guardado: Cliente %1.").arg(nDir)), eCambios != E::Acepta);
        QCOMPARE(Guardado("CLIENTES", nDir), QString(eCambios == E::Acepta ? "Nuevo en el bloc" : ""));
    }
}

// After its only record is deleted, the block shows a new one. So "Aceptar" doesn't store the deleted record again.
void tst_VistasDeLista::blocSinFichas()
{
    auto *pBloc = Abre<VCPVControlBlocFormularios>(T::BlocFormularios, "BLOC_CLIENTES", 0);
    Teclea(pBloc->form(), "#NAME", "Solo en el bloc");
    pBloc->GetFormulario()->accept();
    // Waits for the list, which gets the new record after accept(). Only then can the block delete
    // it as a member of its list.
    QTRY_COMPARE(pBloc->listSize(), 1);
    pBloc->GetFormulario()->eliminate();
    QTRY_COMPARE(pBloc->listSize(), 0);
    QTRY_COMPARE(Edicion(pBloc->GetFormulario(), "#NAME")->text(), QString());
}

void tst_VistasDeLista::blocNoPuedeGuardar()
{
    auto *pBloc = Elige<VCPVControlBlocFormularios>("Bloc de formularios: clientes");
    auto *pNavegador = pBloc->findChild<VCPaginadorToolbar *>();
    pNavegador->GotoPagina(10);
    Foto("bloc");
    // Types the NIF of client 1 into another client. The server refuses the duplicate, so this
    // form can't be saved.
    Teclea(pBloc->form(), "#NIF", m_cliente.OtroClienteLee({"CLIENTES", "1", "NIF"}));
    {
        const Avisos avisos(QMessageBox::Yes);
        // Two ways to leave the form, each answered with yes. Both try to save and fail, which
        // makes two error messages, and neither may take the user away from the record.
        pNavegador->onUltimaPagina();
        m_cliente.Ventana()->closeView();
        QCOMPARE(avisos.Textos().count("Error al modificar ficha de"), 2);
    }
    QCOMPARE(m_cliente.Control(), pBloc);
    QCOMPARE(pNavegador->GetPaginaActual(), 10u);
    // Pages count from 1 and positions from 0, so page 10 is position 9.
    QCOMPARE(pBloc->currentSelect(), 9);
    // Without this, the form would still have unsaved changes at the end of the test.
    Boton(pBloc, "Cancelar")->click();
    QTRY_VERIFY(!pBloc->GetFormulario()->HayCambiosSinGuardar());
}

// "Cancelar" also resets invalid input, which is shown but isn't in the record.
void tst_VistasDeLista::blocCancelaLoTecleado()
{
    auto *pBloc = Elige<VCPVControlBlocFormularios>("Bloc de formularios: clientes");
    // A space inside a number and the 31st of February: both can be typed, but neither is a value
    // the record could take. The field therefore has to be reset from the record even though the
    // record hasn't changed.
    for (auto const &[pszCampo, pszTexto] : {std::pair("#LIMITE", "12 50"), {"#FECHA_ALTA", "31/2/2026"}}) {
        auto *pEditor = Edicion<QAbstractSpinBox>(pBloc->GetFormulario(), pszCampo);
        pEditor->setFocus();
        const QString szAntes = pEditor->text();
        QTest::keyClick(pEditor, Qt::Key_A, Qt::ControlModifier);
        QTest::keyClicks(pEditor, pszTexto);
        // Makes sure that the field really shows the invalid text. Otherwise the comparison after
        // "Cancelar" would prove nothing.
        QCOMPARE(pEditor->text(), QString(pszTexto));
        QTest::mouseClick(Boton(pBloc, "Cancelar"), Qt::LeftButton);
        QTRY_COMPARE(pEditor->text(), szAntes);
        QCoreApplication::processEvents();                // before the next click
    }
}

// The block's form locks its record. Commands for the whole list must be able to change this record too.
void tst_VistasDeLista::blocModificaSuFicha()
{
    VCMapObjeto *pFormulario = ListasPrueba::Objeto(T::Formulario, "F_CLIENTE");
    const auto prestado = Prestado(pFormulario);
    pFormulario->SetEstilos(pFormulario->GetEstilos() | VCMapObjeto::BloqueoDuro);
    auto *pBloc = Abre<VCPVControlBlocFormularios>(T::BlocFormularios, "BLOC_CLIENTES", 3);
    // Checks the starting point. Without the lock, the rest of the test would succeed for the
    // wrong reason.
    QVERIFY(pBloc->GetFormulario()->EstaBloqueada());
    // Two dialogs open one after the other, the field and then its new content. The inner handler
    // has to be in place before the first dialog is accepted, since that is what opens the second.
    AlAbrirDialogo([](QWidget *pCampos) {
        AlAbrirDialogo([](QWidget *pContenido) {
            pContenido->findChild<QLineEdit *>()->setText("Los tres");
            QMetaObject::invokeMethod(pContenido, "accept");
        });
        pCampos->findChild<QTreeView *>()->keyboardSearch("Nombre");
        QMetaObject::invokeMethod(pCampos, "accept");
    });
    {
        const Avisos avisos(QMessageBox::Yes);
        // The block has to give up the lock on record 1 for this command and take it again
        // afterwards. The other two records aren't shown, so they are the easy part.
        pBloc->onModificarCampo();
        QCOMPARE(avisos.Textos(), QString("¿Poner \"Los tres\" en el campo \"Nombre\" de 3 Clientes?"));
    }
    QCOMPARE(Guardado("CLIENTES", 1) + '|' + Guardado("CLIENTES", 3), QString("Los tres|Los tres"));
    QVERIFY(pBloc->GetFormulario()->EstaBloqueada());
    VCDato nombre;
    // The form must have read the record again. With its old copy, the next save from the form
    // would bring back the old name.
    pBloc->GetFormulario()->GetFicha()->GetCampo("NAME", nombre);
    QCOMPARE(nombre.GetTexto(), QString("Los tres"));

    // A process for the whole list can also change it.
    VCMapObjeto *pProceso = pFormulario->GetCaja()->NewObjeto(T::Proceso), *pAccion = pFormulario->GetCaja()->NewObjeto(T::Action);
    for (VCMapObjeto *pObjeto : {pProceso, pAccion})
        static_cast<VCMapObjDeTabla *>(pObjeto)->SetTablaAsociada(GetIDTablaAsociada(pFormulario));
    // The process gets its records from the list it is started on, so it runs through the three
    // clients of the block.
    pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Lista));
    EscribeProceso(pProceso, "RecorrerListaLecturaEscritura\n  ModificarCampo | NAME | \"Otra vez\"");
    SetComandoAction(pAccion, EMIComandoAction::DispararObjetos);
    // The action only starts the process. It goes the same way as a command chosen by the user,
    // including the release of the lock.
    SetIdObjetosAction(pAccion, {{T::Proceso, pProceso->GetFullID()}});
    const Avisos avisos(QMessageBox::No);
    pBloc->RunActionDelUsuario(pAccion);
    // No question may appear, since the form itself has no changes. The answer "no" is there to
    // keep the new names from being stored if one did.
    QCOMPARE(avisos.Textos(), QString());
    QCOMPARE(Guardado("CLIENTES", 1) + '|' + Guardado("CLIENTES", 3), QString("Otra vez|Otra vez"));
    QVERIFY(pBloc->GetFormulario()->EstaBloqueada());
    m_cliente.CierraVistas();
}

void tst_VistasDeLista::blocYSusListas()
{
    auto *pBloc = Abre<VCPVControlBlocFormularios>(T::BlocFormularios, "BLOC_CLIENTES", 3);
    VCPVControlFormulario *pFormulario = pBloc->GetFormulario();
    // The dots lead through nested controls to the list of vehicles inside the form.
    auto *pVehiculos = qobject_cast<VCPVControlLista *>(pBloc->GetControlPVC("PAGINAS.S_VEHICULOS.VISTA"));
    m_cliente.Elige("Invertir");
    // The list 1, 2, 3 becomes 3, 2, 1. The current record remains 1, so its position changes from
    // 0 to 2.
    QCOMPARE(pBloc->currentSelect(), 2);
    pVehiculos->setFocus();
    // The same command now works on the list with the focus. The block's position stays 2, and
    // vehicle 1 moves behind the other one.
    m_cliente.Elige("Invertir");
    QCOMPARE(pBloc->currentSelect(), 2);
    QCOMPARE(pVehiculos->GetPosicion(1), 1u);

    pBloc->RemoveDir(1);
    // The list was 3, 2, 1. When the last record goes, the one before it becomes current, which is
    // 2.
    QCOMPARE(pFormulario->GetDir(), 2u);
    pBloc->SelectDir(99);
    // Record 99 isn't in the list, so the block goes to its first record, which is 3.
    QCOMPARE(pFormulario->GetDir(), 3u);
    pBloc->clear();
    QCOMPARE(pFormulario->GetDir(), 0u);
    pBloc->AddDir(7);                                     // doesn't ask: a new record has only its initial values
    QCOMPARE(pFormulario->GetDir(), 7u);
    pBloc->clear();
    Teclea(pFormulario, "#NAME", "DESDE EL BLOC");
    Boton(pBloc, "Aceptar")->click();
    QTRY_COMPARE(pBloc->findChild<VCPaginadorToolbar *>()->GetTotalPaginas(), 1u);
    // The record saved from an empty block joins its list and is the current one there too.
    QCOMPARE(pBloc->GetDirActual(), pFormulario->GetDir());
}

// --- Multi-views -------------------------------------------------------------------------------------------------------

void tst_VistasDeLista::multivista()
{
    auto *pCadena = Elige<VCPVControlMultiVista>("Multivista: clientes, órdenes y líneas");
    const auto vista = [pCadena](int n) { return static_cast<VCPVControlLista *>(pCadena->viewAt(n)); };
    // The numbers of orders and of lines. Each view depends on the current record of the one above
    // it, so this short text shows whether a change has reached the lower levels.
    const auto cuentas = [&] { return QString("%1 %2").arg(vista(1)->listSize()).arg(vista(2)->listSize()); };
    // The first client has two orders, but there are no lines yet, because no order has been
    // selected.
    QCOMPARE(cuentas(), QString("2 0"));
    pCadena->SelectDir(18);                               // client 18 has the orders 1 and 201
    vista(1)->setFocus();
    vista(1)->setCurrentSelect(0);
    QCOMPARE(vista(1)->GetDirActual(), 1u);
    QCOMPARE(cuentas(), QString("2 2"));
    // Commands go to the view with the focus, here the orders, and not to the first one.
    QCOMPARE(pCadena->GetProcesadorActivo(), vista(1)->GetProcesadorInterno());
    Foto("multivista");

    // A new order belongs to the client that is selected in the first view.
    VCClientFicha orden(m_cliente.m_pCliente->m_pRaiz, vista(1)->GetMapTabla()->GetFullID());
    // Fills in the links of an empty order from the views above, as happens when the user adds
    // one.
    QVERIFY(vista(1)->InducirMaestrosTo(&orden, false));
    QCOMPARE(orden.TicarMaestro(VCIdentificadorPrimario("CLIENTES"))->GetDir(), 18u);

    // If an order gets another client in its form, it disappears from the list of the first client.
    const auto daA = [&](unsigned int nVehiculo) {
        vista(1)->onFormularioModificacion();
        auto *pOrden = qobject_cast<VCPVControlFormulario *>(m_cliente.Control());
        VCClientFicha vehiculo(m_cliente.m_pCliente->m_pRaiz, ListasPrueba::Objeto(T::Tabla, "VEHICULOS")->GetFullID());
        const int nCampo = pOrden->GetMapTabla()->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario("VEHICULOS"));
        // Must be read before SetMaestro replaces it.
        const unsigned int nAntes = pOrden->GetFicha()->TicarMaestro(VCIdentificadorPrimario("VEHICULOS"))->GetDir();
        vehiculo.Leer(nVehiculo);
        pOrden->GetFicha()->SetMaestro(nCampo, &vehiculo);
        pOrden->accept();
        // Lets pending events run, so that the lists have taken the change in before the caller
        // looks at them.
        QTest::qWait(1);
        return nAntes;
    };
    const unsigned int nVehiculo = daA(1);                // a vehicle of the first client
    // Client 18 keeps only order 201. The lines go as well, as they belonged to the order that
    // left.
    QCOMPARE(cuentas(), QString("1 0"));
    pCadena->SelectDir(1);
    vista(1)->SelectDir(1);
    QCOMPARE(vista(1)->GetDirActual(), 1u);
    // Puts the old vehicle back, so the order leaves client 1 in the same way and the stored data
    // are as before.
    daA(nVehiculo);
    QVERIFY(vista(1)->GetDirActual() != 1u);
    pCadena->SelectDir(18);
    vista(1)->SelectDir(1);
    QCOMPARE(cuentas(), QString("2 2"));

    m_cliente.Elige("Quitar de la lista el seleccionado");
    QCOMPARE(vista(1)->listSize(), 1);
    // Fills the orders again from the current client. The order taken out above comes back, as it
    // was only removed from the list and not deleted.
    pCadena->RecalculaPVCHijo(pCadena->GetControlPVC("ESL_ORDENES"));
    QCOMPARE(cuentas(), QString("2 0"));
    QCOMPARE(pCadena->BuscarPVCListaHijo(vista(2)->GetMapTabla()), vista(2));
    // Without clients there is nothing to look up, so the views below must become empty too.
    pCadena->clear();
    QCOMPARE(cuentas(), QString("0 0"));
}

void tst_VistasDeLista::multivistaConFormulario()
{
    VCMapObjeto *pTarjetas = ListasPrueba::Objeto(T::Casillero, "CAS_EQUIPO");
    // Builds the multi-view in the catalogue for this test: cards above, a form below and the
    // process that leads from one to the other.
    auto *pObjeto = static_cast<VCMapObjDeTabla *>(pTarjetas->GetCaja()->NewObjeto(T::MultiVista));
    pObjeto->SetTablaAsociada(GetIDTablaAsociada(pTarjetas));
    SetIdObjetoMultiVista(pObjeto, 0, {T::Casillero, pTarjetas->GetFullID()});
    SetIdProcesoMultiVista(pObjeto, 0, ListasPrueba::Objeto(T::Proceso, "EL_EMPLEADO")->GetFullID());
    SetIdObjetoMultiVista(pObjeto, 1, {T::Formulario, ListasPrueba::Objeto(T::Formulario, "F_EMPLEADO")->GetFullID()});
    // Fills the form again when a card is activated. This is what drops the typed "x" further
    // down.
    const auto recalcula = ListasPrueba::Cuenta(pObjeto, Signal::ItemActivado, "N", "InterfazRecalcular | F_EMPLEADO");
    auto *pCadena = qobject_cast<VCPVControlMultiVista *>(m_cliente.Abre(pObjeto, 2));
    auto *pNombre = qobject_cast<QLineEdit *>(pCadena->GetControl("F_EMPLEADO.NOMBRE"));
    QCOMPARE(pNombre->text(), QString("Nuria Vidal"));
    // Unknown names give null, and so does the name of a field that belongs to the other view.
    QVERIFY(!pCadena->GetControl("F_EMPLEADO.NADA") && !pCadena->GetControl("CAS_EQUIPO.NOMBRE") && !pCadena->GetControlPVC("NADA"));
    // Removing the current record moves on to the next one, and the form must follow. When the
    // list is empty, the form is too.
    pCadena->removeAt(0);
    QCOMPARE(pNombre->text(), QString("Óscar Prieto"));
    QTest::keyClicks(pNombre, "x");
    emit static_cast<VCPVControl *>(pCadena->viewAt(0))->activated(QModelIndex());
    QCOMPARE(pNombre->text(), QString("Óscar Prieto"));
    pCadena->removeAt(0);
    QCOMPARE(pNombre->text(), QString());

    // Selecting another record asks whether to save the changes in the form, and so does closing.
    pCadena->AddDir(3);
    pCadena->AddDir(4);
    pCadena->SelectDir(3);
    Teclea(pCadena->viewAt(1), "#NAME", "Al seguir");
    // With "Cancel" the selection stays on 3 and the typed text is kept. With "Yes" the text is
    // saved and record 4 is shown.
    for (auto const &[eRespuesta, nDir] : {std::pair(QMessageBox::Cancel, 3u), {QMessageBox::Yes, 4u}}) {
        const Avisos avisos(eRespuesta);
        pCadena->SelectDir(4);
        QTRY_COMPARE(pCadena->GetDirActual(), nDir);
        QCOMPARE(pNombre->text(), nDir == 3 ? QString("Al seguir") : Guardado("EQUIPO", 4));
    }
    QCOMPARE(Guardado("EQUIPO", 3), QString("Al seguir"));
    pCadena->SelectDir(3);
    Teclea(pCadena->viewAt(1), "#NAME", "En cadena");
    // Closing asks in the same way: after "Cancel" the view is still open, after "Yes" the name is
    // saved and no view is left.
    for (auto const &[eRespuesta, nVistas] : {std::pair(QMessageBox::Cancel, 1), {QMessageBox::Yes, 0}}) {
        const Avisos avisos(eRespuesta);
        m_cliente.CierraVistas();
        QCOMPARE(m_cliente.Ventana()->GetNumeroViews(), nVistas);
    }
    QCOMPARE(Guardado("EQUIPO", 3), QString("En cadena"));

    // A form finds the controls of a multi-view by name. A multi-view that contains itself shows nothing.
    auto *pFormulario = static_cast<VCMapObjDeTabla *>(pObjeto->GetCaja()->NewObjeto(T::Formulario));
    VCMapObjeto *pVista = pFormulario->NewObjeto(T::Control);
    SetTipoControl(pVista, EMITipoControl::VistaDeDatos);
    pVista->SetIdentificador(VCIdentificadorPrimario("V"), true);
    // The control shows the result of a search in a multi-view. The form can then reach a field
    // with the control's name, the view's name and the field's name joined by dots.
    SetIdObjetosControl(pVista, {{T::Busqueda, ListasPrueba::Objeto(T::Busqueda, "BUS_EQUIPO")->GetFullID()}, {T::MultiVista, pObjeto->GetFullID()}});
    VCPVControlFormulario formulario;
    QVERIFY(formulario.InitSinOrigen(m_cliente.m_pCliente->m_pRaiz, pFormulario));
    QVERIFY(qobject_cast<QLineEdit *>(formulario.GetControl(QString("V.F_EMPLEADO.NOMBRE"))));
    // The multi-view now contains itself, which would open views without end. It has to notice
    // this and stay empty.
    SetIdObjetoMultiVista(pObjeto, 0, {T::MultiVista, pObjeto->GetFullID()});
    QCOMPARE(qobject_cast<VCPVControlMultiVista *>(m_cliente.Abre(pObjeto, 2))->viewCount(), 0);
    m_cliente.CierraVistas();
}

// Opens a multi-view of a list and a form block with the details of its current record. The block shows a new record.
VCPVControlMultiVista *tst_VistasDeLista::AbreConBloc(char const *pszTabla, char const *pszProceso, char const *pszFormulario)
{
    VCMapObjeto *pLista = ListasPrueba::Objeto(T::Rejilla, (QByteArray("ESL_") + pszTabla).constData());
    VCMapObjeto *pFormulario = ListasPrueba::Objeto(T::Formulario, pszFormulario);
    auto *pCadena = static_cast<VCMapObjDeTabla *>(pLista->GetCaja()->NewObjeto(T::MultiVista));
    auto *pBloc = static_cast<VCMapObjDeTabla *>(pLista->GetCaja()->NewObjeto(T::BlocFormularios));
    pCadena->SetTablaAsociada(GetIDTablaAsociada(pLista));
    // The block belongs to the table of its form and not to that of the list above it.
    pBloc->SetTablaAsociada(GetIDTablaAsociada(pFormulario));
    SetFormularioBlocFormularios(pBloc, pFormulario->GetFullID());
    SetIdObjetoMultiVista(pCadena, 0, IdTotal(pLista));
    // The process turns the current record of the list into the records shown in the block.
    SetIdProcesoMultiVista(pCadena, 0, ListasPrueba::Objeto(T::Proceso, pszProceso)->GetFullID());
    SetIdObjetoMultiVista(pCadena, 1, IdTotal(pBloc));
    auto *pVista = qobject_cast<VCPVControlMultiVista *>(m_cliente.Abre(pCadena, 2));
    // Empties the block, which makes it show a new record. The list above keeps its current
    // record, and the new one will belong to it.
    static_cast<VCPVControlLista *>(pVista->viewAt(1))->clear();
    return pVista;
}

// The user types a new record into the block, then selects another row of the list. The new record
// belongs to the row that was selected before.
void tst_VistasDeLista::multivistaConBloc()
{
    VCPVControlMultiVista *pVista = AbreConBloc("CLIENTES", "VEHICULOS_DE_CLIENTE", "F_VEHICULO");
    auto *pVehiculos = qobject_cast<VCPVControlBlocFormularios *>(pVista->viewAt(1));
    Teclea(pVehiculos->form(), "#NAME", "Recien llegado");
    Teclea(pVehiculos->form(), "#MATRICULA", "0001NEW");
    const Avisos avisos(QMessageBox::Yes);
    // Client 1 is current until here. The block must save before its list is replaced by the
    // vehicles of client 2, or the new vehicle would get the wrong client.
    pVista->SelectDir(2);
    QCOMPARE(avisos.Textos(), QString("La ficha de Vehículo tiene cambios.\n¿Desea realizar las modificaciones?"));
    QCOMPARE(pVista->GetDirActual(), 2u);
    pVista->SelectDir(1);
    // The saved vehicle is the last one of client 1.
    pVehiculos->setCurrentSelect(pVehiculos->listSize() - 1);
    QCOMPARE(Edicion(pVehiculos->GetFormulario(), "#NAME")->text(), QString("Recien llegado"));
}

// A new order beside a list of cars gets the selected car and its client. If the user has
// chosen another client, the order gets no car.
void tst_VistasDeLista::enlaceElegidoEnBloc()
{
    // The client chosen by the user, and the client and vehicle that the saved order must have.
    // With nothing chosen, both come from car 1. With client 2, car 1 would contradict the choice,
    // so the vehicle stays 0.
    for (auto const &[pszElegido, szQueda] : {std::pair("", QString("1 1")), {"2", QString("2 0")}}) {
        VCPVControlMultiVista *pVista = AbreConBloc("VEHICULOS", "ORDENES_DE_VEHICULO", "F_ORDEN");
        VCPVControlFormulario *pOrden = qobject_cast<VCPVControlBlocFormularios *>(pVista->viewAt(1))->GetFormulario();
        const auto campo = [pOrden](char const *pszCampo) { return pOrden->GetMapTabla()->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario(pszCampo)); };
        pOrden->GetFicha()->SetCampo(campo("FECHA"), VCDato(QDate(2026, 1, 2)));
        if (*pszElegido)
            pOrden->GetFicha()->SetCampo(campo("CLIENTES"), QString(pszElegido));
        pOrden->accept();
        const unsigned int nOrden = pOrden->GetDir();
        QVERIFY(nOrden);
        VCDato cliente, vehiculo;
        pOrden->GetFicha()->GetCampo(campo("CLIENTES"), cliente);
        pOrden->GetFicha()->GetCampo(campo("VEHICULOS"), vehiculo);
        QCOMPARE(cliente.GetTexto() + ' ' + vehiculo.GetTexto(), szQueda);
        m_cliente.CierraVistas();
        // Removes the order again, as later tests count the orders of clients. The view is closed
        // first, so no form still shows it.
        QCOMPARE(m_cliente.OtroClienteBorra("ORDENES", nOrden), 0);
    }
}

void tst_VistasDeLista::asistente()
{
    // Cancelling the wizard must not open a view.
    AlAbrirDialogo([](QWidget *pDialogo) { Boton(pDialogo, "Cancelar")->click(); });
    m_cliente.Elige("Asistente: elegir una orden");
    QCOMPARE(m_cliente.Ventana()->GetNumeroViews(), 0);
    QStringList estados;
    unsigned int nOrden = 0;
    AlAbrirDialogo([&](QWidget *pDialogo) {
        QApplication::setActiveWindow(pDialogo);
        // Notes which of the three buttons are enabled, such as "xx-" when the user can go back
        // and on but can't finish yet.
        const auto anota = [&] {
            QString szEstado;
            for (char const *pszBoton : {"< Retroceder", "Siguiente >", "Finalizar"})
                szEstado += Boton(pDialogo, pszBoton)->isEnabled() ? 'x' : '-';
            estados.append(szEstado);
        };
        Foto("asistente", pDialogo);
        // Down and Return choose a client, and then again a vehicle. The fourth note is "x--": the
        // third page is empty, so there is neither a next page nor an order to finish with.
        for (const Qt::Key eTecla : {Qt::Key_Down, Qt::Key_Return, Qt::Key_Down, Qt::Key_Return}) {
            ListasPrueba::Tecla(eTecla);
            anota();
        }
        Boton(pDialogo, "< Retroceder")->click();         // that vehicle has no orders
        ListasPrueba::Tecla(Qt::Key_Up);
        Boton(pDialogo, "Siguiente >")->click();
        anota();
        // Must be read before Return, which finishes the wizard and closes it. The references
        // captured above stay valid, because the command below only returns after the dialog is
        // done.
        nOrden = static_cast<VCPVControlLista *>(static_cast<VCMultiVistaWizard *>(pDialogo)->GetPVC()->viewAt(2))->GetDirActual();
        ListasPrueba::Tecla(Qt::Key_Return);
    });
    m_cliente.Elige("Asistente: elegir una orden");
    QCOMPARE(estados.join(' '), QString("-x- xx- xx- x-- x-x"));
    QCOMPARE(m_cliente.OtroClienteLee({"ORDENES", QString::number(nOrden), "CLIENTES"}), QString("2"));
    auto const *pOrden = qobject_cast<VCPVControlFicha *>(m_cliente.Control());
    // The wizard ends by opening the chosen order, and that is the only view.
    QVERIFY(pOrden && pOrden->GetDir() == nOrden && m_cliente.Ventana()->GetNumeroViews() == 1);
}

// --- Panels ------------------------------------------------------------------------------------------------------------

void tst_VistasDeLista::panelesPorProvincia()
{
    auto *pPaneles = Abre<VCPVControlMultiPanel>(T::Multipanel, "PAN_PROVINCIAS", 200);
    const auto paneles = [pPaneles] {
        QStringList textos;
        for (int i = 0; i < pPaneles->GetNumeroPaneles(); i++)
            textos.append(pPaneles->GetVentanaPanel(i)->windowTitle() + QString::number(static_cast<VCPVControlLista *>(pPaneles->GetPVCPanel(i))->listSize()));
        // Sorted, so the comparison doesn't depend on the order of the panels. The letter Á comes
        // behind the plain letters, which puts Ávila last.
        textos.sort();
        return textos.join(' ');
    };
    QCOMPARE(paneles(), QString("Burgos25 Cuenca25 León25 Madrid25 Segovia25 Soria25 Toledo25 Ávila25"));
    // Panel 4 begins the second row, so there are four panels in each full row.
    QCOMPARE(pPaneles->GetVentanaPanel(4)->pos().x(), 0.0);
    QCOMPARE(pPaneles->GetVentanaPanel(4)->size().height(), 280.0);

    // The keyboard can select a panel, operate the list in it, and leave it. Commands are for the selected panel.
    QCOMPARE(pPaneles->currentSelect(), 0);
    ListasPrueba::Tecla(Qt::Key_Escape);
    // Escape leaves the panel, so none is selected, and from there Ctrl with PageUp goes to the
    // last one. PageDown then wraps around to the first.
    QCOMPARE(pPaneles->currentSelect(), -1);
    ListasPrueba::Tecla(Qt::Key_PageUp, Qt::ControlModifier);
    QCOMPARE(pPaneles->currentSelect(), 7);
    ListasPrueba::Tecla(Qt::Key_PageDown, Qt::ControlModifier);
    QCOMPARE(pPaneles->currentSelect(), 0);
    ListasPrueba::Tecla(Qt::Key_Down);
    QCOMPARE(static_cast<VCPVControlLista *>(pPaneles->GetPVCPanel(0))->currentSelect(), 1);
    Foto("paneles");
    m_cliente.Elige("Quitar de la lista el seleccionado");
    // Only the list in the selected panel loses a record. The list behind all the panels still has
    // its 200.
    QCOMPARE(paneles().count("24"), 1);
    QCOMPARE(pPaneles->listSize(), 200);

    // This point is in the margin, outside the panels. Clicking there selects none, so the next
    // command works on the whole list.
    QTest::mouseClick(pPaneles->findChild<QGraphicsView *>()->viewport(), Qt::LeftButton, {}, QPoint(2, 2));
    QCOMPARE(pPaneles->currentSelect(), -1);
    m_cliente.Elige("Invertir");
    QCOMPARE(pPaneles->GetPosicion(200), 0u);
    // The panels were filled again from the whole list, so the client removed from one of them is
    // back.
    QCOMPARE(paneles().count("25"), 8);
    pPaneles->onResizeItemWidth(500);
    QCOMPARE(pPaneles->GetVentanaPanel(7)->size(), QSizeF(500, 280));
    // The wider panels have been moved apart and not just enlarged where they were.
    QVERIFY(!pPaneles->GetVentanaPanel(0)->collidesWithItem(pPaneles->GetVentanaPanel(1)));
}

void tst_VistasDeLista::lupaDePaneles()
{
    auto *pPaneles = Abre<VCPVControlMultiPanel>(T::Multipanel, "PAN_EQUIPO", 10);
    auto *pVista = pPaneles->findChild<QGraphicsView *>();
    VCGraphicsView *pPanel = pPaneles->GetVentanaPanel(4);
    QCOMPARE(pPanel->windowTitle(), QString("Empleado: ") + Guardado("EQUIPO", 5));
    QCOMPARE(pPaneles->GetVentanaPanel(9)->pos().x(), 0.0);                  // the panels are in three columns
    QVERIFY(!pPaneles->GetPVCPanel(5)->findChild<QLineEdit *>()->hasSelectedText());
    Foto("paneles_fichas");
    // Sends the move straight to the viewport, without moving the real pointer, which could be
    // anywhere on the screen.
    const auto raton = [pVista](QPoint const &punto) {
        QMouseEvent evento(QEvent::MouseMove, punto, pVista->viewport()->mapToGlobal(punto), Qt::NoButton, {}, {});
        QApplication::sendEvent(pVista->viewport(), &evento);
    };
    // Calculates the point anew at each call, as a zoom changes the place of the panel. The
    // negative height is above the content, where the title bar is.
    const auto titulo = [=] { return pVista->mapFromScene(pPanel->mapToScene(QPointF(150, -8))); };
    raton(pVista->mapFromScene(pPanel->sceneBoundingRect().center()));
    // The panel under the mouse grows to its full zoom. The test waits for the final scale,
    // because it isn't reached at once.
    QTRY_COMPARE(pPanel->transform().m11(), 2.5);
    QCOMPARE(pPaneles->currentSelect(), 4);
    raton(QPoint(1, 1));
    QTRY_COMPARE(pPanel->transform().m11(), 1.0);

    Teclea(pPaneles->GetPVCPanel(4), "#NAME", "Ines B. Gil");
    Boton(pPaneles->GetPVCPanel(4), "Aceptar")->click();
    // The title comes from the record, so it has to change when the form in the panel is saved.
    QCOMPARE(pPanel->windowTitle(), QString("Empleado: Ines B. Gil"));

    // A panel at the edge grows inwards.
    VCGraphicsView *pPrimero = pPaneles->GetVentanaPanel(0);
    pVista->ensureVisible(pPrimero, 5, 5);
    pPrimero->zoomIn();
    QTRY_COMPARE(pPrimero->transform().m11(), 2.5);
    // One pixel of tolerance, since mapping from the scene to the viewport rounds to whole pixels.
    QVERIFY(pVista->viewport()->rect().adjusted(-1, -1, 1, 1).contains(pVista->mapFromScene(pPrimero->sceneBoundingRect()).boundingRect()));
    pPrimero->zoomOut();
    QTRY_COMPARE(pPrimero->transform().m11(), 1.0);

    const QList<QAction *> acciones = pPaneles->findChildren<QAction *>();
    QAction *pLupa = *std::find_if(acciones.begin(), acciones.end(), [](QAction const *p) { return p->text() == "Lupa automática"; });
    // Turns the automatic zoom off. From now on, a click on the title makes the panel grow and a
    // second one makes it small again.
    pLupa->trigger();
    for (const double dEscala : {2.5, 1.0}) {
        QTest::mouseClick(pVista->viewport(), Qt::LeftButton, {}, titulo());
        QTRY_COMPARE(pPanel->transform().m11(), dEscala);
    }
    // Text that isn't a number gives the smallest scale, 0.01. The percent sign is optional, so
    // "33%" is 0.33 and "150" is 1.5. From full size on, the automatic zoom has no use and is
    // disabled.
    for (auto const &[pszTexto, dEscala] : {std::pair("abc", 0.01), {"33%", 0.33}, {"150", 1.5}}) {
        pPaneles->findChild<QComboBox *>()->setEditText(pszTexto);
        QCOMPARE(pVista->transform().m11(), dEscala);
        QCOMPARE(pLupa->isEnabled(), dEscala < 1);
    }
}

void tst_VistasDeLista::panelesSinGuardar()
{
    // Becomes null when the control is destroyed. The last checks need this to tell whether the
    // window has been closed.
    const QPointer pPaneles = Abre<VCPVControlMultiPanel>(T::Multipanel, "PAN_EQUIPO", 12);
    // Runs something with a fixed answer and returns how often the question about unsaved changes
    // appeared. The answer only holds while it runs.
    const auto responde = [](Respuesta eRespuesta, std::function<void()> const &haz) {
        const Avisos avisos(eRespuesta);
        haz();
        return avisos.Textos().count("La ficha ha sido modificada.\n¿Desea guardar los cambios?");
    };
    const auto invierte = [pPaneles] {                    // no panel is active: reverses all of them
        QTest::mouseClick(pPaneles->findChild<QGraphicsView *>()->viewport(), Qt::LeftButton, {}, QPoint(2, 2));
        pPaneles->onInvertirOrden();
    };
    // Two panels are changed, but the question must come just once for both, so 1 is expected
    // below.
    for (const int nPanel : {9, 10})
        Teclea(pPaneles->GetPVCPanel(nPanel), "#NAME", "En panel");
    QCOMPARE(responde(QMessageBox::Cancel, [this] { m_cliente.Ventana()->closeView(); }), 1);
    QCOMPARE(responde(QMessageBox::Cancel, invierte), 1);
    QCOMPARE(responde(QMessageBox::Cancel, [&] { QVERIFY(!pPaneles->CreateProcesador_Partir(2)); }), 1);
    // After "Cancel" the records are still in the old order, and neither of the typed names has
    // been stored.
    QCOMPARE(pPaneles->GetPosicion(1), 0u);
    QCOMPARE(Guardado("EQUIPO", 10), QString("Rubén Calvo"));
    QCOMPARE(responde(QMessageBox::SaveAll, invierte), 1);
    QCOMPARE(Guardado("EQUIPO", 10) + Guardado("EQUIPO", 11), QString("En panelEn panel"));

    // Changes that can't be saved keep the window open.
    Teclea(pPaneles->GetPVCPanel(0), "#NAME", "Perdida");
    QCOMPARE(m_cliente.OtroClienteBorra("EQUIPO", 12), 0);
    // The user wants to save, but that fails, so the window has to stay. Only discarding the text
    // closes it.
    QCOMPARE(responde(QMessageBox::Save, [this] { m_cliente.CierraVistas(); }), 1);
    QVERIFY(pPaneles);
    QCOMPARE(responde(QMessageBox::Discard, [this] { m_cliente.CierraVistas(); }), 1);
    QVERIFY(!pPaneles);
}

// --- From records to related ones --------------------------------------------------------------------------------------

static void EligeFila(QAbstractItemView *pVista, QString const &szTexto)
{
    // Searches all levels for the exact text. The last match is taken, so if a text appears more
    // than once, the entry furthest down is chosen.
    const QModelIndexList filas = pVista->model()->match(pVista->model()->index(0, 0), Qt::DisplayRole, szTexto, -1, Qt::MatchExactly | Qt::MatchRecursive);
    QVERIFY2(!filas.isEmpty(), qPrintable(Ramas(pVista->model())));
    pVista->setCurrentIndex(filas.last());
}

void tst_VistasDeLista::navegante()
{
    QString szTitulo, szRelaciones;
    // Chooses a relation and a view in the dialog, and returns the name of the list that opens
    // with its number of records, such as "ESL_LINEAS3". The title and the relations are left in
    // the variables above for the caller to check.
    const auto navega = [&](char const *pszEntrada, QString const &szRelacion, QString const &szVista) {
        AlAbrirDialogo([=, &szTitulo, &szRelaciones](QWidget *pDialogo) {
            const QList<QTreeView *> listas = pDialogo->findChildren<QTreeView *>();
            szTitulo = pDialogo->windowTitle();
            szRelaciones = Ramas(listas.first()->model());
            listas.first()->setCurrentIndex(listas.first()->model()->index(0, 0));
            // The first row is the starting table itself and leads nowhere, so it can't be
            // accepted.
            QVERIFY(!Boton(pDialogo, "Aceptar")->isEnabled());
            EligeFila(listas.first(), szRelacion);
            EligeFila(listas.last(), szVista);
            Foto("navegante", pDialogo);
            Boton(pDialogo, "Aceptar")->click();
        });
        m_cliente.Elige(pszEntrada);
        return m_cliente.Lista()->objectName() + QString::number(m_cliente.Lista()->listSize());
    };
    Abre<VCPVControlLista>(T::Rejilla, "REJ_CLIENTES", 10);
    QCOMPARE(navega("Plurales de todos...", "Órdenes", "Fechas y estados"), QString("ESL_ORDENES20"));
    QCOMPARE(szTitulo, QString("Navegante plurales de todos: Clientes"));
    m_cliente.Lista()->SelectDir(200);
    // Starts from the selected order alone, and not from the 20 in the list: order 200 has three
    // lines.
    QCOMPARE(navega("Plurales", "Líneas", "Artículos e importes"), QString("ESL_LINEAS3"));
    QCOMPARE(szTitulo, QString("Navegante plurales de uno: Orden"));
    QCOMPARE(navega("Maestros...", "Orden", "Fechas y estados"), QString("ESL_ORDENES1"));
    QCOMPARE(szRelaciones, QString("Líneas(Artículo Orden)"));

    // From the record of a form.
    m_cliente.Lista()->setCurrentSelect(0);
    // Now the current view is a form, and the command has to start from its record instead of a
    // list.
    m_cliente.Lista()->execEditForm();
    QCOMPARE(navega("Maestros...", "Cliente", "Nombres y límites"), QString("ESL_CLIENTES1"));
    const Avisos avisos;
    // Without a current record there is nothing to start from, so a message must appear instead of
    // the dialog.
    m_cliente.Lista()->clear();
    m_cliente.Elige("Plurales");
    QCOMPARE(avisos.Textos(), QString("Seleccione antes una ficha"));
}

// Chooses a row by activating it, as a double click does, without the "Aceptar" button. Call it
// before the command that opens the dialog.
static void EligeEnDialogo(QString const &szFila)
{
    AlAbrirDialogo([szFila](QWidget *pDialogo) {
        auto *pVista = pDialogo->findChild<QTreeView *>();
        EligeFila(pVista, szFila);
        emit pVista->activated(pVista->currentIndex());
    });
}

void tst_VistasDeLista::listaConPlurales()
{
    Abre<VCPVControlLista>(T::Rejilla, "REJ_CLIENTES", 4);
    EligeEnDialogo("Vehículos");
    Elige<VCPVControl>("Ver la lista con sus plurales...");
    auto *pListas = m_cliente.Ventana()->findChild<VCDobleTabladirMaesHistRunView *>();
    VCTabladirModel const *pPlurales = pListas->GetHistorico()->GetModelo();
    for (const int nVehiculos : {2, 1}) {                 // the first client is already the current one
        ListasPrueba::Tecla(Qt::Key_Down);
        // The second client has two vehicles and the third has one. The list of related records
        // has to follow the selection above it.
        QCOMPARE(pPlurales->GetCuenta(), nVehiculos);
    }
    Foto("plurales");
    pListas->GetHistorico()->setFocus();
    // Leaving the view and coming back must return the focus to the same one of its two lists.
    m_cliente.Ventana()->prevView();
    m_cliente.Ventana()->nextView();
    QVERIFY(pListas->GetHistorico()->GetVista()->hasFocus());
    m_cliente.Elige("Ver todos los campos de la lista");  // for the list that has the focus
    // The vehicles of the third client, just one, show that the command took the lower list and
    // not the four clients.
    QCOMPARE(m_cliente.Ventana()->GetCurrentView()->findChild<VCTabladirRunView *>()->GetModelo()->GetCuenta(), 1);
    m_cliente.Ventana()->closeView();
    // A row for a new client has no vehicles yet, so the lower list becomes empty.
    pListas->GetMaestro()->OnFichaAnadir();
    QCOMPARE(pPlurales->GetCuenta(), 0);
    ListasPrueba::Tecla(Qt::Key_Escape);
}

void tst_VistasDeLista::dibujosDeLaLista()
{
    Abre<VCPVControlLista>(T::Casillero, "CAS_EQUIPO", 7);
    EligeEnDialogo("Foto");
    Elige<VCPVControl>("Ver los dibujos o textos de la lista...");
    auto *pDibujos = m_cliente.Ventana()->findChild<VCCasilleroRunView *>();
    VCCasilleroModel *pModelo = pDibujos->GetModelo();
    const QAbstractItemModelTester tester(pModelo);
    // The pictures arrive later than the rows, hence the waiting. Row 1, column 1 is the last of
    // the seven records, as there are five columns.
    QTRY_COMPARE(pModelo->index(1, 1).data(Qt::DecorationRole).value<QImage>().width(), 144);
    QTRY_VERIFY(pDibujos->findChild<QTableView *>()->rowHeight(1) >= 144);
    QCOMPARE(pModelo->index(0, 1).data(Qt::ToolTipRole).toString(), QString("Óscar Prieto"));
    // Row 1, column 2 is position 5 + 2 = 7, behind the last record, so this cell can't be
    // selected.
    QCOMPARE(pModelo->index(1, 2).flags(), Qt::NoItemFlags);
    Foto("dibujos");
    pDibujos->SelectFicha(1);
    QVERIFY(m_cliente.EligeConTeclado("Invertir"));
    // Reversing seven records takes position 1 to 6 - 1 = 5, and the selection goes with the
    // record.
    QCOMPARE(pDibujos->GetCurrentIndex(), 5);
    QVERIFY(m_cliente.EligeConTeclado("Quitar de la lista el seleccionado"));
    // Splits the list at position 4. Six records are left, so the new list gets two and the four
    // that stay fit into one row. The caller owns the returned object, hence the smart pointer.
    const std::unique_ptr<VCProcesadorListaClient> pResto(pModelo->onPartir(pModelo->index(0, 4)));
    QCOMPARE(pResto->GetTabladir().GetCuenta(), 2u);
    QCOMPARE(pModelo->rowCount(), 1);
}

// Returns the number of the portrait in front, from 1. Each portrait has its own hue.
static int RetratoAlFrente(QWidget *pCarrusel)
{
    // Portrait n has a hue of about 10 + 67 * n, so 77 is the first and 211 the third. Rounding
    // allows for small differences from painting. A pixel without colour has the hue -1 and gives
    // 0, which is no portrait.
    return qRound((pCarrusel->grab().toImage().pixelColor(pCarrusel->rect().center() - QPoint(55, 34)).hue() - 10) / 67.0);
}

void tst_VistasDeLista::carruseles()
{
    auto *pTarjetas = Elige<VCPVControlCoverFlow>("Carrusel de tarjetas");
    pTarjetas->SetCurrentPundir(5);
    Foto("carrusel_tarjetas");

    auto *pFotos = Elige<VCPVControlCoverFlow>("Carrusel de fotos");
    QTRY_COMPARE(RetratoAlFrente(pFotos->GetWidgetMain()), 1);
    // Two steps to the right lead from the first portrait to the third. The result is awaited, as
    // the one in front doesn't change at once.
    for (int n = 0; n < 2; n++)
        QTest::keyClick(pFotos->GetWidgetMain(), Qt::Key_Right);
    QTRY_COMPARE(RetratoAlFrente(pFotos->GetWidgetMain()), 3);
    Foto("carrusel");

    EligeEnDialogo("Foto");
    Elige<VCPVControl>("Ver los dibujos de la lista en carrusel...");
    auto *pDibujos = m_cliente.Ventana()->findChild<VCCoverFlowRunView *>();
    // Rows count from 0 but portraits from 1, so row 2 brings the third one to the front.
    pDibujos->SelectRow(2);
    QTRY_COMPARE(RetratoAlFrente(pDibujos->centralWidget()), 3);
    QVERIFY(m_cliente.EligeConTeclado("Quitar de la lista el seleccionado"));
    const std::unique_ptr<VCProcesadorListaClient> pResto(pDibujos->onPartir(4));
    // One record was removed and four stay before the split, so the new list has the rest. The
    // carousel of photos still has its whole list to compare with.
    QCOMPARE(pResto->GetTabladir().GetCuenta(), pFotos->GetLista()->GetTabladir().GetCuenta() - 1 - 4);
}

// Creates the QApplication and runs the slots of the class. The include below is needed because a
// class with Q_OBJECT is declared in this source file and not in a header.
QTEST_MAIN(tst_VistasDeLista)
#include "tst_vistasdelista.moc"
