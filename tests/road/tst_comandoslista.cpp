// Commands for whole lists in the client: filter, sort, change, export, drag, keep in baskets, show in other views.
#include "browse/pickers/vcdlgcampostree.h"
#include "catalogue/frames/action.h"
#include "catalogue/grids/columna.h"
#include "catalogue/views/alternadorlista.h"
#include "catalogue/views/lupa.h"
#include "catalogue/views/multipanel.h"
#include "controls/alternator/vcpvcontrolalternadorlista.h"
#include "controls/grids/advanced/vcpvcontroltitangrid.h"
#include "controls/grids/advanced/vctitangridmodel.h"
#include "controls/grids/vcpvcontrolrejilla.h"
#include "controls/grids/vcrejillamodel.h"
#include "controls/multiview/vcpvcontrolmultivista.h"
#include "controls/panels/vcpvcontrolmultipanel.h"
#include "controls/runviews/vctabladirrunview.h"
#include "controls/vcmodelxmlwriter.h"
#include "forms/vcpvcontrolformulario.h"
#include "gridkit/grid.h"
#include "gridkit/gridmodelcontroller.h"
#include "gridkit/gridviewbase.h"
#include "model/vcmapobjdetabla.h"
#include "processes/lanzador.h"
#include "processes/vcprocesadorfichaclient.h"
#include "properties/formula/vceditformulanativa.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "road/listasprueba.h"
#include "script/records/vckorlanregisterlistobjectforscript.h"
#include "scripts/vckorlanrootpvcobjectforscript.h"
#include "session/cestas.h"
#include "shell/itemviews/vctableview.h"
#include "tools/baskets/vccestadock.h"
#include <QBuffer>
#include <QCheckBox>
#include <QClipboard>
#include <QDockWidget>
#include <QFileDialog>
#include <QInputDialog>
#include <QLabel>
#include <QLineEdit>
#include <QMimeData>
#include <QStatusBar>
#include <QTabWidget>
#include <QTreeView>

using T = EMITipoMapObjeto;
using Signal = EMISignalEventoConnect;

// Runs the commands for whole lists in the sample application and checks the outcome in the view
// or through a second client of the same server. Responde or AlAbrirDialogo gets the answers to
// the dialogs first, then the command is started by menu, keyboard or direct call. One client and
// one server serve the whole class; cleanup closes the views after each slot, but changed records
// stay, so later slots start from what earlier ones saved. Slots that stop the server start it
// again. sinServidor must stay last, since it ends the session and doesn't log in again.
class tst_ComandosLista : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { QVERIFY(m_cliente.AbreMuestras()); }
    void filtra();
    void sinVista();
    void trasUnColega();
    void trasQuienLaOcupaba();
    void filtraConFormulario();
    void eliminaOrden_data();
    void eliminaOrden();
    void ordena();
    void modificaCampo();
    void modificaMaestro();
    void loQueNoVale();
    void modificaEnTransaccion();
    void manejadorEscribe();
    void listasDerivadas();
    void buscaPalabras();
    void exportaXml();
    void xmlQueFalla();
    void nadaConHuecos_data();
    void nadaConHuecos();
    void cestas();
    void soltar();
    void alternador();
    void alternadorDesdeSuVista();
    void alternadorDentroDeSiMismo();
    void alternadorFiltrado();
    void laListaActiva();
    void elPanelActivo();
    void nuevasQueLleganTarde();
    void dialogos_data();
    void dialogos();
    void sinServidor();
    void cleanup() { m_cliente.CierraVistas(); }
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

private:
    static VCMapObjeto *Rejilla() { return ListasPrueba::Objeto(T::Rejilla, "REJ_CARTERA"); }
    // The grid starts with clients 1 to n, so AbreRejilla(3) leaves client 4 as an untouched
    // record for comparison. The cast holds because REJ_CARTERA is an object of the kind Rejilla.
    VCPVControlRejilla *AbreRejilla(unsigned int n) { return static_cast<VCPVControlRejilla *>(m_cliente.Abre(Rejilla(), n)); }
    // Reads through another client, so it sees what has reached the server and not what this
    // client merely shows or holds in an open transaction.
    QString Limite(char const *pszCliente) const { return m_cliente.OtroClienteLee({"CLIENTES", pszCliente, "LIMITE"}); }
    VCCestaDock *Dock() const { return m_cliente.Ventana()->findChild<VCCestaDock *>(); }
    VCPVControlLista *Cesta() const { return static_cast<VCPVControlLista *>(Dock()->GetPVControl()); }

    ListasPrueba m_cliente;
};

static QList<unsigned int> Fichas(VCTabladir const &tabladir) { return {tabladir.begin(), tabladir.end()}; }
static QList<unsigned int> Fichas(VCPVControlLista *pControl) { return Fichas(pControl->GetLista()->GetTabladir()); }
// Column 4 of this grid is the credit limit, and its footer shows the formatted sum. Sums are
// calculated after the list appears, so callers wait for the text with QTRY_COMPARE.
static QString Pie(VCPVControlRejilla const *pRejilla) { return pRejilla->GetModelo()->pieData(4, Qt::DisplayRole).toString(); }

// --- Answers to the dialogs, one after another -------------------------------------------------------------------------

using Respuesta = std::function<void(QWidget *)>;

// Answers a chain of dialogs with one response each. With {A, B, C} the first dialog registers {B,
// C} and then runs A, because A may open the second dialog before it returns. The list is copied
// into the handler, so the caller may pass a temporary; it must have at least one element.
static void Responde(QList<Respuesta> respuestas)
{
    AlAbrirDialogo([respuestas](QWidget *pDialogo) {
        if (respuestas.size() > 1)
            Responde(respuestas.mid(1));
        respuestas.first()(pDialogo);
    });
}

static Respuesta Formula(QString const &szFormula)
{
    return [=](QWidget *pDialogo) {
        pDialogo->findChild<VCEditFormulaNativa *>()->setPlainText(szFormula);
        static_cast<QDialog *>(pDialogo)->accept();
    };
}

// Returns the first row with this text, at any depth.
static QModelIndex BuscaFila(QAbstractItemModel const *pModelo, QString const &szTexto)
{
    // Searches breadth-first: padres is a queue that starts with the invisible root, and each row
    // is appended after it has been compared. A match near the root therefore wins over a deeper
    // one. Any column may match, but the index returned is that of column 0; an invalid index
    // means that no row has the text.
    for (QList<QModelIndex> padres {QModelIndex()}; !padres.isEmpty(); padres.removeFirst()) {
        for (int i = 0; i < pModelo->rowCount(padres.first()); i++) {
            for (int j = 0; j < pModelo->columnCount(); j++) {
                if (pModelo->index(i, j, padres.first()).data() == szTexto)
                    return pModelo->index(i, 0, padres.first());
            }
            padres.append(pModelo->index(i, 0, padres.first()));
        }
    }
    return {};
}

static Respuesta Fila(QString const &szTexto, bool bMarca = false)
{
    // Chooses a row by its text and accepts. bMarca also ticks the dialog's check box, which
    // ordena uses for descending order. A text that isn't in the tree fails the check with that
    // text as message.
    return [=](QWidget *pDialogo) {
        if (bMarca)
            pDialogo->findChild<QCheckBox *>()->setChecked(true);
        auto *pVista = pDialogo->findChild<QTreeView *>();
        pVista->setCurrentIndex(BuscaFila(pVista->model(), szTexto));
        QVERIFY2(pVista->currentIndex().isValid(), qPrintable(szTexto));
        static_cast<QDialog *>(pDialogo)->accept();
    };
}

static Respuesta Texto(QString const &szTexto)
{
    return [=](QWidget *pDialogo) {
        // A file dialog may contain more than one line editor, so its name field is found by the
        // object name that Qt gives it. In other dialogs the first line editor is taken.
        auto *pLinea = qobject_cast<QFileDialog *>(pDialogo) ? pDialogo->findChild<QLineEdit *>("fileNameEdit") : pDialogo->findChild<QLineEdit *>();
        pLinea->setText(szTexto);
        static_cast<QDialog *>(pDialogo)->accept();
    };
}

static Respuesta Aviso(QString &szTexto)
{
    return [&szTexto](QWidget *pDialogo) {
        szTexto = static_cast<QMessageBox *>(pDialogo)->text();
        pDialogo->close();
    };
}

static void Si(QWidget *pDialogo) { static_cast<QMessageBox *>(pDialogo)->button(QMessageBox::Yes)->click(); }

static Respuesta Accion(QString const &szTexto)
{
    return [=](QWidget *pDialogo) {
        for (QAction *pAction : pDialogo->findChildren<QAction *>()) {
            if (pAction->text() == szTexto)
                pAction->trigger();
        }
    };
}

// --- Commands ----------------------------------------------------------------------------------------------------------

// Commands that need a list show a message if none is open.
void tst_ComandosLista::sinVista()
{
    QCOMPARE(m_cliente.Ventana()->GetNumeroViews(), 0);
    QString szAviso;                                                 // not an error: the title is the program's name
    AlAbrirDialogo<QMessageBox>([&szAviso](QMessageBox *pAviso) {
        szAviso = pAviso->windowTitle() + ": " + pAviso->text();
        pAviso->close();
    });
    m_cliente.Ventana()->RunAction(ListasPrueba::Objeto(T::Action, "CERRAR"));
    QCOMPARE(szAviso, QApplication::applicationName() + ": \"Cerrar órdenes\" trabaja con una lista de: Órdenes");
    // Avisos collects the texts of the messages that appear while it exists, so it is created
    // after the first message has been handled.
    const Avisos avisos;
    m_cliente.Ventana()->RunComando(EMIComandoAction::ListaFiltrar);
    QVERIFY2(avisos.Textos().contains("una lista o una ficha abierta"), qPrintable(avisos.Textos()));
}

// Commands use what a colleague has just saved, even if this client has read the record before.
void tst_ComandosLista::trasUnColega()
{
    m_cliente.Abre(ListasPrueba::Objeto(T::Rejilla, "REJ_ORDENES"), 1);
    // The first pass changes a record that the list has read. The second changes it again after
    // this client itself has set it to T, so neither the value read nor the value written here may
    // be reused. Each time one order must be counted as open and end as T.
    for (char const *pszEstado : {"A", "C"}) {
        QCOMPARE(m_cliente.OtroClienteCambia({"ORDENES", "1", "ESTADOS", pszEstado}), 0);
        const Avisos avisos(QMessageBox::Yes);
        m_cliente.Ventana()->RunAction(ListasPrueba::Objeto(T::Action, "CERRAR"));
        QVERIFY2(avisos.Textos().startsWith("Órdenes abiertas o en curso en esta lista: 1. "), qPrintable(avisos.Textos()));
        QCOMPARE(m_cliente.OtroClienteLee({"ORDENES", "1", "ESTADOS"}), QString("T"));
    }

    // Makes the button Imprimir run a process that reads the price of article 1 into the variable
    // PRECIO and writes it into the order's TOTAL.
    CreaVariable(ListasPrueba::ImprimirEjecuta("CargarLista | " + ListasPrueba::Objeto(T::Tabla, "ARTICULOS")->GetFullID().GetBytes() + " | ID | 1\n"
                                               " RecorrerListaSoloLectura\n  SetVariableLocal | PRECIO | #PRECIO\nModificarCampo | TOTAL | PRECIO"),
                 "PRECIO", EMITipoVariable::Numerico);
    auto *pOrden = new VCProcesadorFichaClient(GetGestorSucursalesRun()->m_pRaiz, ListasPrueba::Objeto(T::Tabla, "ORDENES")->GetFullID());
    pOrden->InitObjetoMain(ListasPrueba::Objeto(T::Formulario, "F_ORDEN"));
    QVERIFY(pOrden->GetClientFicha()->BuscaLeeCodigo("1", 0));
    m_cliente.Ventana()->addNewViewFormularioModificacion(pOrden, nullptr);
    VCClientFicha articulo(GetGestorSucursalesRun()->m_pRaiz, ListasPrueba::Objeto(T::Tabla, "ARTICULOS")->GetFullID());
    // Brings article 1 into this client's cache before the colleague changes its price, so a total
    // of 77 proves that the process has read the new price.
    QVERIFY(articulo.Leer(1));
    QCOMPARE(m_cliente.OtroClienteCambia({"ARTICULOS", "1", "PRECIO", "77"}), 0);
    for (char const *pszBoton : {"Imprimir", "Aceptar"})
        Boton(m_cliente.Control(), pszBoton)->click();
    QCOMPARE(m_cliente.OtroClienteLee({"ORDENES", "1", "TOTAL"}).toDouble(), 77.0);
}

// If a record is locked, the run starts again. It must then use what the other user has saved.
void tst_ComandosLista::trasQuienLaOcupaba()
{
    m_cliente.Abre(ListasPrueba::Objeto(T::Rejilla, "REJ_ORDENES"), 1);
    VCMainSucursalRun *pRaiz = GetGestorSucursalesRun()->m_pRaiz;
    VCClientFicha orden(pRaiz, ListasPrueba::Objeto(T::Tabla, "ORDENES")->GetFullID());
    unsigned int nOtra = 0;
    QCOMPARE(m_cliente.OtroClienteCambia({"ORDENES", "1", "ESTADOS", "A"}), 0);
    // A second transaction of this same client plays the other user: it holds the lock on order 1
    // when the command wants it.
    QVERIFY(pRaiz->IniciarTransaccion("otra", &nOtra) && orden.LockLeer(1, nOtra));
    QTimer contesta;
    connect(&contesta, &QTimer::timeout, this, [&] {
        auto *pAviso = qobject_cast<QMessageBox *>(QApplication::activeModalWidget());
        if (!pAviso)
            return;
        // nOtra makes this happen once. At the first question about retrying, the lock is released
        // and another client saves F; then Yes starts the run again.
        if (pAviso->text().contains("¿Reintentar?") && nOtra) {
            // exchange() clears nOtra before the transaction is aborted, so a timer event during
            // that call can't abort it a second time.
            QVERIFY(pRaiz->AbortarTransaccion(std::exchange(nOtra, 0)));
            QCOMPARE(m_cliente.OtroClienteCambia({"ORDENES", "1", "ESTADOS", "F"}), 0);
        }
        (pAviso->button(QMessageBox::Yes) ? pAviso->button(QMessageBox::Yes) : pAviso->buttons().first())->click();
    });
    contesta.start(10);
    m_cliente.Ventana()->RunAction(ListasPrueba::Objeto(T::Action, "CERRAR"));
    // Zero proves that the command met the lock and asked. F must survive, because the new run has
    // to judge the order by what is stored now and not by the A of its first attempt.
    QCOMPARE(nOtra, 0u);
    QCOMPARE(m_cliente.OtroClienteLee({"ORDENES", "1", "ESTADOS"}), QString("F"));
}

// The tag is the number of the order. The column aviso holds the reason for a refusal; an empty
// one means that the order is deleted.
void tst_ComandosLista::eliminaOrden_data()
{
    QTest::addColumn<QString>("pregunta");
    QTest::addColumn<QString>("aviso");
    QTest::newRow("3") << "3 RUIZ SANCHEZ, Clara 23/1/24 159,50" << "Una orden facturada no puede eliminarse.";
    QTest::newRow("400") << "400 ALONSO ROMERO, Javier 8/10/24 112,77" << "";
}

void tst_ComandosLista::eliminaOrden()
{
    VCTabladir fichas;
    fichas.Add(QByteArray(QTest::currentDataTag()).toUInt());
    VCPVControlLista *pOrdenes = m_cliente.Abre(ListasPrueba::Objeto(T::Rejilla, "REJ_ORDENES"), fichas);
    QStringList aszPregunta;
    QString szAviso;
    // The question shows the record in line editors, whose contents are joined with blanks for the
    // comparison. Avisos catches a refusal during the click. After a refusal the question is still
    // open and has to be closed here; after a deletion it has closed itself.
    AlAbrirDialogo([&](QWidget *pPregunta) {
        for (QLineEdit const *pCampo : pPregunta->findChildren<QLineEdit *>())
            aszPregunta.append(pCampo->text());
        const Avisos avisos;
        Boton(pPregunta, "Eliminar")->click();
        szAviso = avisos.Textos();
        if (!szAviso.isEmpty())
            pPregunta->close();
    });
    pOrdenes->onFormularioBaja();
    QTEST(aszPregunta.join(' '), "pregunta");
    QTEST(szAviso.section("\n\n", 1), "aviso");
    // A refused order stays in the list, so the size is 1; a deleted one leaves 0.
    QCOMPARE(pOrdenes->listSize(), int(!szAviso.isEmpty()));
}

void tst_ComandosLista::filtra()
{
    VCPVControlRejilla *pRejilla = AbreRejilla(200);
    pRejilla->setCurrentSelect(0);
    for (Respuesta const &respuesta : {Respuesta([](QWidget *pDialogo) { pDialogo->close(); }), Formula(QString())}) {
        Responde({respuesta});
        m_cliente.Elige("Filtrar");
        QCOMPARE(pRejilla->listSize(), 200);
    }
    Responde({Formula("#LIMITE > 4000")});
    m_cliente.Elige("Filtrar");
    QCOMPARE(pRejilla->listSize(), 48);
    // The current record is filtered out. No other one becomes current before the list has the focus again.
    QCOMPARE(pRejilla->GetDirActual(), 0u);
    QTRY_COMPARE(Pie(pRejilla), QString("223.200,00"));
}

void tst_ComandosLista::ordena()
{
    VCPVControlRejilla *pRejilla = AbreRejilla(9);
    // Record 2 is current and 7 is also selected. After sorting by code in descending order both
    // must still be so, though 2 has moved from the second row to the eighth; the selection is
    // returned in the new list order, 7 before 2.
    pRejilla->SelectDir(2);
    pRejilla->AddToMultiSeleccion(7);
    Responde({Fila("Código", true)});
    QVERIFY(m_cliente.EligeConTeclado("Ordenar"));
    QCOMPARE(Fichas(pRejilla), QList<unsigned int>({9, 8, 7, 6, 5, 4, 3, 2, 1}));
    QCOMPARE(pRejilla->GetDirActual(), 2u);
    VCTabladir seleccionadas;
    pRejilla->GetMultiSeleccion(&seleccionadas);
    QCOMPARE(Fichas(seleccionadas), QList<unsigned int>({7, 2}));
}

void tst_ComandosLista::modificaCampo()
{
    VCPVControlRejilla *pRejilla = AbreRejilla(3);
    const QString szFuera = Limite("4");
    Responde({Fila("Límite de crédito"), Texto("1.000,25"), Si});
    QVERIFY(m_cliente.EligeConTeclado("Modificar campo..."));
    // Three times 1.000,25 is 3.000,75: the text was read with the Spanish separators, and the
    // footer has followed.
    QTRY_COMPARE(Pie(pRejilla), QString("3.000,75"));
    // The condition leaves clients 2 and 3, which the input announces as 2 Clientes. Client 1
    // keeps 1000.25 from the step before. A point before one digit is taken as the decimal sign,
    // so 7.5 is stored as such.
    Responde({Fila("Límite de crédito"), Formula("#ID > 1"), [](QWidget *pDialogo) {
        QCOMPARE(static_cast<QInputDialog *>(pDialogo)->labelText(), QString("Nuevo contenido para 2 Clientes:"));
        Texto("7.5")(pDialogo);
    }, Si});
    QVERIFY(m_cliente.EligeConTeclado("Modificar campo si..."));
    QCOMPARE(QStringList({Limite("1"), Limite("2"), Limite("4")}), QStringList({"1000.25", "7.5", szFuera}));
    // The curly quotation marks and the long dash must be stored as their plain forms, which the
    // other client reads back.
    Responde({Fila("Nombre"), Formula("#ID = 2"), Texto("O’BRIEN – “Ada”")});          // quotation marks of a word processor
    QVERIFY(m_cliente.EligeConTeclado("Modificar campo si..."));
    QCOMPARE(m_cliente.OtroClienteLee({"CLIENTES", "2", "NAME"}), QString("O'BRIEN - \"Ada\""));

    // Return answers "No", which returns to the input.
    Responde({Fila("Provincia"), Texto("burgos"), [](QWidget *pDialogo) {
        QCOMPARE(static_cast<QMessageBox *>(pDialogo)->text(), QString("¿Poner \"burgos\" en el campo \"Provincia\" de 3 Clientes?"));
        QTest::keyClick(pDialogo, Qt::Key_Return);
    }, [](QWidget *pOtraVez) { pOtraVez->close(); }});
    const QString szProvincia = m_cliente.OtroClienteLee({"CLIENTES", "1", "PROVINCIAS"});
    QVERIFY(m_cliente.EligeConTeclado("Modificar campo..."));
    QCOMPARE(m_cliente.OtroClienteLee({"CLIENTES", "1", "PROVINCIAS"}), szProvincia);
}

// A new client for the whole list resets the vehicle, but only in orders whose client has changed.
void tst_ComandosLista::modificaMaestro()
{
    const auto orden = [this](char const *pszOrden, char const *pszCampo) { return m_cliente.OtroClienteLee({"ORDENES", pszOrden, pszCampo}); };
    // Order 5 already has this client, order 6 another one. Giving the client to both must leave
    // the vehicle of 5 alone and set that of 6 to 0.
    const QString szCliente = orden("5", "CLIENTES"), szVehiculo = orden("5", "VEHICULOS");
    VCTabladir ordenes;
    ordenes.Add(5, 2);
    VCPVControlLista *pOrdenes = m_cliente.Abre(ListasPrueba::Objeto(T::Rejilla, "REJ_ORDENES"), ordenes);
    Responde({Fila("Cliente"), Texto(szCliente), Si});
    pOrdenes->onModificarCampo();
    QCOMPARE(QStringList({orden("5", "CLIENTES"), orden("5", "VEHICULOS")}), QStringList({szCliente, szVehiculo}));
    QCOMPARE(QStringList({orden("6", "CLIENTES"), orden("6", "VEHICULOS")}), QStringList({szCliente, "0"}));

    // A vehicle's code refers to a vehicle of the order's client. Orders whose client has
    // no vehicle with this code don't change.
    Responde({Fila("Vehículo"), Texto(szVehiculo), Si});
    pOrdenes->onModificarCampo();
    QCOMPARE(QStringList({orden("5", "VEHICULOS"), orden("6", "VEHICULOS")}), QStringList({szVehiculo, szVehiculo}));
    const Avisos avisos;
    // No vehicle of this client has the code 99. The message must count the two orders that are
    // left as they were, and no confirmation follows.
    Responde({Fila("Vehículo"), Texto("99")});
    pOrdenes->onModificarCampo();
    QVERIFY2(avisos.Textos().contains("2\n\nVehículo: "), qPrintable(avisos.Textos()));
    QCOMPARE(orden("6", "VEHICULOS"), szVehiculo);

    // Lines that get another order disappear from the list of the first one.
    auto *pCadena = static_cast<VCPVControlMultiVista *>(m_cliente.Abre(ListasPrueba::Objeto(T::MultiVista, "MV_ORDENES"), 200));
    auto *pSuyas = static_cast<VCPVControlLista *>(pCadena->viewAt(1)), *pLineas = static_cast<VCPVControlLista *>(pCadena->viewAt(2));
    // Order 6 appears under this client because of the change above. Its three lines get order 5
    // and must leave the list of order 6 without a reload by the test.
    pCadena->SelectDir(szCliente.toUInt());
    pSuyas->setFocus();
    pSuyas->SelectDir(6);
    QTRY_COMPARE(pLineas->listSize(), 3);
    Responde({Fila("Orden"), Texto("5")});
    pLineas->onModificarCampo();
    QTRY_COMPARE(pLineas->listSize(), 0);
}

// A text that is invalid for the field changes no record. A condition with errors doesn't change the list.
void tst_ComandosLista::loQueNoVale()
{
    VCPVControlRejilla *pRejilla = AbreRejilla(3);
    const QString szLimite = Limite("1");
    QString szAviso;
    const std::pair<char const *, char const *> aNoValen[] = {
        {"Límite de crédito", "#LIMITE * 1.05"}, {"Límite de crédito", "1,5 x"}, {"Fecha de alta", "x"}, {"Provincia", "x"}, {"Límite de crédito", "1,255"},
        {"Activo", "oui"}, {"Activo", "sin hacer"}, {"Teléfono", "91 234 56 78, 91 234 56 79"}, {"Teléfono", "电话"}};
    for (auto [pszCampo, pszTexto] : aNoValen) {
        Responde({Fila(pszCampo), Texto(pszTexto), Aviso(szAviso), [](QWidget *pDialogo) { pDialogo->close(); }});
        QVERIFY(m_cliente.EligeConTeclado("Modificar campo..."));
        QVERIFY2(szAviso.contains(pszCampo), qPrintable(szAviso));
    }
    Responde({Fila("Provincia"), Texto("burgos"), Si});
    QVERIFY(m_cliente.EligeConTeclado("Modificar campo..."));
    QCOMPARE(m_cliente.OtroClienteLee({"CLIENTES", "1", "PROVINCIAS"}), QString("6"));
    QCOMPARE(Limite("1"), szLimite);
    QVERIFY(!m_cliente.OtroClienteLee({"CLIENTES", "1", "FECHA_ALTA"}).isEmpty());
    const QString szActivo = m_cliente.OtroClienteLee({"CLIENTES", "1", "ACTIVO"});
    // The client is active at first. "No" must change the stored value, so the comparison is
    // expected to be false; "sí" must bring back the first value, so it is expected to be true.
    for (char const *pszTexto : {"No", "sí"}) {
        Responde({Fila("Activo"), Texto(pszTexto), Si});
        QVERIFY(m_cliente.EligeConTeclado("Modificar campo..."));
        QCOMPARE(m_cliente.OtroClienteLee({"CLIENTES", "1", "ACTIVO"}) == szActivo, *pszTexto != 'N');
    }

    // The second text is the end of the expected message. A date written as 1/6/2025 is answered
    // with the suggestion date(2025, 6, 1), which shows that the day comes before the month.
    const std::pair<char const *, char const *> aConErrores[] = {
        {"LIMITE > 4000", "LIMITE"}, {"#FECHA_ALTA > 1/6/2025", "así: date(2025, 6, 1)"},
        {"#LIMITE > 5 & (1/6/2025 < dateTime(#FECHA_ALTA, toTime(\"8:00\")))", "así: date(2025, 6, 1)"},
        {"today() - #FECHA_ALTA > 30", "no es una fecha: today() - #FECHA_ALTA > 30"}, {"#FECHA_ALTA > \"31/6/2025\"", "no es una fecha: #FECHA_ALTA > \"31/6/2025\""}};
    for (auto [pszFormula, pszError] : aConErrores) {
        QString szSigue;
        // A structured binding can't be captured directly, hence the copy in the capture list. The
        // focus is moved to the button first, so finding it in the editor after the message proves
        // that the dialog has put it back.
        Responde({[pszFormula = pszFormula](QWidget *pDialogo) {
                      Boton(pDialogo, "Aceptar")->setFocus();
                      Formula(pszFormula)(pDialogo);
                  }, Aviso(szAviso), [&szSigue](QWidget *pDialogo) {
                      szSigue = qobject_cast<VCEditFormulaNativa *>(pDialogo->focusWidget())->toPlainText();
                      pDialogo->close();
                  }});
        m_cliente.Elige("Filtrar");
        QVERIFY2(szAviso.endsWith(pszError), qPrintable(szAviso));
        QCOMPARE(szSigue, QString(pszFormula));
        QCOMPARE(m_cliente.Ventana()->statusBar()->currentMessage(), QString());
        QCOMPARE(pRejilla->listSize(), 3);
    }
    // The text is shown when the dialog is already open. Checking and running a valid formula must
    // not wipe a message from the status bar that has nothing to do with it. The condition holds
    // for the three clients.
    Responde({[this](QWidget *pDialogo) {
        m_cliente.Ventana()->statusBar()->showMessage("El servidor no responde");
        Formula("#FECHA_ALTA > date(1990, 1, 1) & #FECHA_ALTA > \"1/1/1990\" & year(#FECHA_ALTA) > 1990 & #FECHA_ALTA ! \"\"")(pDialogo);
    }});
    m_cliente.Elige("Filtrar");
    QCOMPARE(pRejilla->listSize(), 3);
    QCOMPARE(m_cliente.Ventana()->statusBar()->currentMessage(), QString("El servidor no responde"));
}

void tst_ComandosLista::modificaEnTransaccion()
{
    VCPVControlRejilla *pRejilla = AbreRejilla(2);
    const QString szAntes = Limite("1");
    // The change is made inside a transaction of the list. The footer already shows 10,00, twice
    // 5, but after the abort the other client must find the old limit.
    QVERIFY(pRejilla->IniciarTransaccion("Prueba"));
    Responde({Fila("Límite de crédito"), Texto("5"), Si});
    pRejilla->modifyField();
    QTRY_COMPARE(Pie(pRejilla), QString("10,00"));
    QVERIFY(pRejilla->AbortarTransaccion());
    QCOMPARE(Limite("1"), szAntes);
}

// The sums show at once what an event handler writes. In a transaction they don't wait for
// its end, which would refresh everything.
void tst_ComandosLista::manejadorEscribe()
{
    // Pressing a key in the grid now runs a process that sets LIMITE to 4 in the list's records,
    // which makes 12,00 for three clients. manejador is declared before cierra, so the views are
    // closed before it is destroyed, even if a check ends the slot early.
    const auto manejador = ListasPrueba::Cuenta(Rejilla(), Signal::TeclaPulsada, "N", "RecorrerListaLecturaEscritura\n  ModificarCampo | LIMITE | 4");
    const auto cierra = qScopeGuard([this] { m_cliente.CierraVistas(); });
    VCPVControlRejilla *pRejilla = AbreRejilla(3);
    // Waits for the first calculation of the sums. Otherwise it could finish after the key and
    // give 12,00 without any update.
    QTRY_VERIFY(static_cast<VCProcesadorListaClient *>(pRejilla->GetLista())->EstanAcumulados());
    QVERIFY(pRejilla->IniciarTransaccion("Prueba"));
    ListasPrueba::Tecla(Qt::Key_F9);
    QTRY_COMPARE(Pie(pRejilla), QString("12,00"));
    QVERIFY(pRejilla->AbortarTransaccion());
}

void tst_ComandosLista::listasDerivadas()
{
    const QPointer<VCPVControlRejilla> pRejilla = AbreRejilla(200);
    const QList<unsigned int> todas = Fichas(pRejilla);
    Responde({Fila("Provincia")});
    m_cliente.Elige("Multipartir");
    // One view for the original and one for each of eight provinces. The last one opened is
    // current, León with 25 clients.
    QCOMPARE(m_cliente.Ventana()->GetNumeroViews(), 9);
    QVERIFY2(m_cliente.Ventana()->GetCurrentView()->m_szTitulo.endsWith("León"), qPrintable(m_cliente.Ventana()->GetCurrentView()->m_szTitulo));
    QCOMPARE(m_cliente.Lista()->listSize(), 25);
    QCOMPARE(Fichas(pRejilla), todas);
    Responde({[](QWidget *pDialogo) {                     // shows kinds and names, no identifiers
        QCOMPARE(pDialogo->findChild<QTreeView *>()->model()->headerData(0, Qt::Horizontal), "Visor");
        Fila("Nombres de clientes")(pDialogo);
    }});
    m_cliente.Elige("Generar vista con otro visor");
    QCOMPARE(m_cliente.Lista()->viewType(), int(VCPVControl::DataViewListView));
    QCOMPARE(m_cliente.Lista()->listSize(), 25);

    AbreRejilla(10);                                      // clients of eight provinces
    Responde({Fila("Provincia")});
    m_cliente.Elige("Campos duplicados...");
    // Keeps the records that share their province with another one in the list, the first of each
    // group included.
    QCOMPARE(m_cliente.Lista()->listSize(), 4);
    m_cliente.Elige("Ver todos los campos de la lista");
    auto *pCampos = m_cliente.Ventana()->GetCurrentView()->findChild<VCTabladirRunView *>();
    QCOMPARE(pCampos->GetModelo()->rowCount(), 4);
    pCampos->GetVista()->setFocus();                      // copying must not drop a new record that is being typed
    ListasPrueba::Tecla(Qt::Key_Insert);
    // The digits go into the new row's editor. Copying must first take over what is typed there,
    // hence five records instead of four.
    QTest::keyClicks(QApplication::focusWidget(), "3000");
    pCampos->onCopy();
    QCOMPARE(pCampos->GetModelo()->GetCuenta(), 5);
    // Copying has also saved the new client, which got the number 201. It is removed so that the
    // table has its 200 clients again.
    QCOMPARE(m_cliente.OtroClienteBorra("CLIENTES", 201), 0);
}

void tst_ComandosLista::buscaPalabras()
{
    AbreRejilla(1);
    QString szAviso;
    // The inner answer waits for the message that an empty text causes. That message leaves the
    // search dialog open, so the second text can be typed into the same dialog.
    Responde({[&szAviso](QWidget *pDialogo) {
        Responde({Aviso(szAviso)});
        Texto("")(pDialogo);
        Texto("garcia")(pDialogo);
    }});
    m_cliente.Elige("Buscar por palabras...");
    QCOMPARE(szAviso, QString("No hay ninguna palabra"));
    QCOMPARE(m_cliente.Lista()->listSize(), 20);
    QCOMPARE(m_cliente.Ventana()->GetCurrentView()->m_szTitulo, QString("Tabla de clientes: garcia"));
}

// --- XML ---------------------------------------------------------------------------------------------------------------

void tst_ComandosLista::exportaXml()
{
    // Titles that can't serve as XML names. A leading digit gets an underscore, and signs, accents
    // and blanks are dropped, so "2º teléfono" becomes _2telefono. Nothing is left of "%", so the
    // fifth column is called column5.
    VCMapObjeto *pTelefono = Rejilla()->GetSublista(T::Columna)->at(2), *pLimite = Rejilla()->GetSublista(T::Columna)->at(4);
    SetContenidoCabeceraColumna(pTelefono, VCFormula("\"2º teléfono\""));
    SetContenidoCabeceraColumna(pLimite, VCFormula("\"%\""));
    QCOMPARE(m_cliente.OtroClienteCambia({"CLIENTES", "150", "NAME", "A & B"}), 0);
    // Makes this client notice the change by the other one, so that the export contains the new
    // name.
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
    AbreRejilla(200);
    const QTemporaryDir carpeta;
    QString szAviso;
    Responde({Texto(carpeta.filePath("clientes")), Aviso(szAviso)});
    QVERIFY(m_cliente.EligeConTeclado("Exportar a Xml"));
    QVERIFY2(szAviso.startsWith("Fichero xml guardado correctamente"), qPrintable(szAviso));

    QFile fichero(carpeta.filePath("clientes.xml"));
    QVERIFY(fichero.open(QIODevice::ReadOnly));
    QXmlStreamReader xml(&fichero);
    QStringList elementos, nombres;
    while (!xml.atEnd()) {
        if (xml.readNext() != QXmlStreamReader::StartElement)
            continue;
        elementos.append(xml.name().toString());
        if (xml.name() == "Nombre")
            nombres.append(xml.readElementText());
    }
    QVERIFY2(!xml.hasError(), qPrintable(xml.errorString()));
    QCOMPARE(elementos.mid(0, 9).join(' '), QString("database table row Nombre N _2telefono Provincia column5 row"));
    QCOMPARE(nombres.size(), 200);
    QCOMPARE(nombres.at(149), QString("A & B"));
}

void tst_ComandosLista::xmlQueFalla()
{
    VCPVControlRejilla *pRejilla = AbreRejilla(200);
    // On Linux, writing to this device fails as if the disk were full. Without buffering the error
    // reaches the writer at the write itself and not when the file is closed.
    QFile lleno("/dev/full");
    QVERIFY(lleno.open(QIODevice::WriteOnly | QIODevice::Unbuffered));
    QVERIFY(!VCModelXmlWriter(pRejilla->GetModelo()).writeFile(&lleno, 0));
    QString szAviso;
    // No file can be created in /proc, so here opening fails and the command must say so.
    Responde({Texto("/proc/version.xml"), Aviso(szAviso)});
    pRejilla->onExportarXml();
    QVERIFY2(szAviso.startsWith("Error al abrir el fichero /proc/version.xml"), qPrintable(szAviso));
}

void tst_ComandosLista::nadaConHuecos_data()
{
    QTest::addColumn<bool>("avanzada");
    QTest::addColumn<bool>("sesion");
    QTest::newRow("the server is away") << true << false;
    QTest::newRow("the session has ended") << false << true;
}

// If records can't be read, exporting and copying fail. They don't leave blanks.
void tst_ComandosLista::nadaConHuecos()
{
    QFETCH(bool, avanzada);
    QFETCH(bool, sesion);
    if (!avanzada)
        AlAbrirDialogo([](QWidget *pFechas) { Boton(pFechas, "Aceptar")->click(); });
    m_cliente.Elige(avanzada ? "Rejilla avanzada" : "Órdenes");
    VCPVControlLista *pLista = m_cliente.Lista();
    VCModeloDeCeldas *pModelo = nullptr;
    if (avanzada)
        pModelo = static_cast<VCPVControlTitanGrid *>(pLista)->GetModelo();
    else
        pModelo = static_cast<VCPVControlRejilla *>(pLista)->GetModelo();
    // Gives the XML as bytes, or an empty array if writing fails. entera is checked to be filled,
    // so an empty result later can mean nothing but failure.
    const auto exporta = [pModelo] {
        QBuffer xml;
        return xml.open(QIODevice::WriteOnly) && VCModelXmlWriter(pModelo).writeFile(&xml, 0) ? xml.data() : QByteArray();
    };
    const QByteArray entera = exporta();
    QVERIFY(!entera.isEmpty());
    VCMainSucursalRunData *pSucursal = pModelo->GetLista()->GetClientFicha()->GetSucursal();
    const QString szClave = pSucursal->m_szClave;
    if (sesion) {
        // Without emptying the caches the records would still be at hand and the ended session
        // wouldn't be noticed.
        for (VCCacheRegistrosTabla *pCache : pSucursal->GetCachesRegistros())
            pCache->RemoveAll();
        pSucursal->m_szClave = QStringLiteral("0");       // static text: the reading thread may copy it meanwhile
    } else {
        m_cliente.m_servidor.Mata();
        GetGestorSucursalesRun()->AnotaEfectos();         // as every menu command does
    }
    const Avisos avisos;
    QCOMPARE(exporta(), QByteArray());
    // A known text in the clipboard shows that a failed copy leaves the old content in place.
    QApplication::clipboard()->setText("antes");
    pLista->selectAll();
    pLista->onCopy();
    QVERIFY2(avisos.Textos().contains("No se ha podido copiar la selección"), qPrintable(avisos.Textos()));
    QCOMPARE(QApplication::clipboard()->text(), QString("antes"));

    // Puts back the real key, and restarts the server if it was killed. The new export must equal
    // the first byte for byte, so the failed attempt has left no empty records behind.
    pSucursal->m_szClave = szClave;
    QVERIFY(sesion || m_cliente.m_servidor.Empieza());
    QCOMPARE(exporta(), entera);
}

// --- Baskets -----------------------------------------------------------------------------------------------------------

void tst_ComandosLista::cestas()
{
    m_cliente.Elige("Cesta de clientes por llamar");
    QVERIFY(Dock()->isVisible());
    QCOMPARE(Dock()->findChild<QLabel *>(QString(), Qt::FindDirectChildrenOnly)->text(), QString("Arrastre clientes hasta aquí"));
    VCPVControlRejilla *pRejilla = AbreRejilla(4);
    QVERIFY(m_cliente.EligeConTeclado("Enviar todas a la cesta"));
    QCOMPARE(Fichas(Cesta()), QList<unsigned int>({1, 2, 3, 4}));
    pRejilla->clear();

    // Copies, removes and moves records in the dialog. The dock shows each change.
    const auto conLaFicha = [](unsigned int nDir, Respuesta const &respuesta) {
        // Wraps an answer: it checks the dialog's title, selects the given record in the tab that
        // is open and then lets the answer act on the selection.
        return [=](QWidget *pDialogo) {
            QCOMPARE(pDialogo->windowTitle(), QString("Cestas de Clientes"));
            static_cast<VCPVControlLista *>(pDialogo->findChild<QTabWidget *>()->currentWidget())->SelectDir(nDir);
            respuesta(pDialogo);
        };
    };
    // The basket holds 1 to 4. Copying 1 adds it to the grid and leaves it in the basket, removing
    // 2 leaves three, and Return on 4 moves it to the grid. That gives 1 and 4 in the grid, and 1
    // and 3 in the basket.
    Responde({conLaFicha(1, Accion("Copiar los seleccionados"))});
    QVERIFY(m_cliente.EligeConTeclado("Abrir cestas"));
    Responde({conLaFicha(2, [this](QWidget *pDialogo) {
        Accion("Quita de la cesta los seleccionados")(pDialogo);
        QCOMPARE(Cesta()->listSize(), 3);
        pDialogo->close();
    })});
    pRejilla->openBasket();
    Responde({conLaFicha(4, [](QWidget *pDialogo) { QTest::keyClick(pDialogo->focusWidget(), Qt::Key_Return); })});
    pRejilla->openBasket();
    QCOMPARE(Fichas(pRejilla), QList<unsigned int>({1, 4}));
    QCOMPARE(Fichas(Cesta()), QList<unsigned int>({1, 3}));

    // Records are added to the basket whose tab was open last.
    Responde({[](QWidget *pDialogo) {
        // Opening the second tab makes Por visitar the default basket, so the grid's two records
        // go there and the dock shows that one.
        pDialogo->findChild<QTabWidget *>()->setCurrentIndex(1);
        pDialogo->close();
    }});
    pRejilla->openBasket();
    pRejilla->allToBasket();
    QCOMPARE(pRejilla->GetCestaDefault()->GetNombre(), QString("Por visitar"));
    QCOMPARE(Cesta()->listSize(), 2);
    pRejilla->setDefaultBasket(0);
    pRejilla->setBasketEnabled(true);
    QVERIFY(!m_cliente.EligeConTeclado("Abrir cestas"));
    pRejilla->allToBasket();
    QCOMPARE(Cesta()->listSize(), 2);
}

void tst_ComandosLista::soltar()
{
    VCPVControlRejilla *pRejilla = AbreRejilla(20);
    pRejilla->SelectDir(12);
    pRejilla->AddToMultiSeleccion(15);
    // The data are taken from the selection, 12 and 15, before another view is opened, and are
    // used for several drops.
    const std::unique_ptr<QMimeData> pDatos(pRejilla->CreaDatosArrastre());
    QVERIFY(!ListasPrueba::Suelta(pDatos.get(), pRejilla, QPoint(50, 50)));  // this grid has no rule for clients

    // The process gets the record at this point, and its output is added to the list.
    VCMapObjeto *pDestino = ListasPrueba::Objeto(T::Rejilla, "REJ_CESTA"), *pProceso = ListasPrueba::Objeto(T::Proceso, "SOLTAR_CLIENTES");
    CreaVariable(pProceso, "SOBRE", EMITipoVariable::Numerico);
    // The process reads the ID of the record under the pointer from the memory list drop into
    // SOBRE, and writes it into LIMITE of the dropped clients.
    EscribeProceso(pProceso, "ProcesarFichaMemoria | drop\n  SetVariableLocal | SOBRE | #ID\n"
                             "RecorrerListaLecturaEscritura\n  ModificarCampo | LIMITE | SOBRE");
    const auto manejador = ListasPrueba::Cuenta(pDestino, Signal::DropFinalizado, "N");
    const auto cierra = qScopeGuard([this] { m_cliente.CierraVistas(); });
    VCPVControlLista *pOtra = m_cliente.Abre(pDestino, 3);
    auto const *pVista = static_cast<QAbstractItemView *>(pOtra->GetWidgetMain());
    // The drop position is expected in coordinates of the control, so the centre of row 2 is
    // converted from those of the viewport. Row 2 is client 3, hence the limit 3 for client 15.
    // The dropped records are appended, and the first of them, 12, becomes current.
    QVERIFY(ListasPrueba::Suelta(pDatos.get(), pOtra, pVista->viewport()->mapTo(pOtra, pVista->visualRect(pVista->model()->index(2, 0)).center())));
    QCOMPARE(Fichas(pOtra), QList<unsigned int>({1, 2, 3, 12, 15}));
    QCOMPARE(pOtra->GetDirActual(), 12u);
    QCOMPARE(Limite("15"), QString("3"));
    QCOMPARE(ListasPrueba::Veces(pOtra, "N"), 1);

    // Any program can offer this format, so incomplete data must be refused.
    const QByteArray imagen = pDatos->data("pvc/items");
    for (int n = 0; n < imagen.size(); n++) {
        pDatos->setData("pvc/items", imagen.left(n));
        QVERIFY(!ListasPrueba::Suelta(pDatos.get(), pOtra, QPoint(50, 50)));
    }
}

// --- Other views -------------------------------------------------------------------------------------------------------

void tst_ComandosLista::alternador()
{
    m_cliente.Elige("Cartera de clientes");
    QApplication::setActiveWindow(m_cliente.Ventana());
    auto *pAlternador = qobject_cast<VCPVControlAlternadorLista *>(m_cliente.Lista());
    const auto vista = [pAlternador] { return static_cast<VCPVControlLista *>(pAlternador->dataViewActive()); };
    // Removing client 1 shows that the views share the alternator's list: the next one must also
    // have 199 records. It also puts client 7 at position 5, counted from 0, which the last line
    // checks.
    pAlternador->removeAt(0);
    pAlternador->SelectDir(7);
    ListasPrueba::Tecla(Qt::Key_F6, Qt::AltModifier);
    QCOMPARE(pAlternador->indexDataViewActive(), 1);      // the object's third view, as its second one is empty
    QCOMPARE(vista()->viewType(), int(VCPVControl::DataViewListView));
    QCOMPARE(vista()->listSize(), 199);
    QCOMPARE(vista()->GetDirActual(), 7u);
    QVERIFY(vista()->GetWidgetMain()->hasFocus());
    const QList<QAction *> entradas = vista()->CreateMenuAlternador()->actions();
    QVERIFY(entradas.at(0)->isEnabled() && !entradas.at(1)->isEnabled());
    ListasPrueba::Tecla(Qt::Key_F6, Qt::AltModifier);
    QCOMPARE(pAlternador->indexDataViewActive(), 0);
    Boton(pAlternador, "Solo los nombres")->click();      // its event handler changes the view
    QTRY_COMPARE(pAlternador->indexDataViewActive(), 1);
    pAlternador->activateDataView(int(T::Rejilla), "MUESTRAS/REJ_CARTERA");
    QCOMPARE(pAlternador->indexDataViewActive(), 0);
    QCOMPARE(pAlternador->currentSelect(), 5);
}

// The view that is replaced is still handling the key.
void tst_ComandosLista::alternadorDesdeSuVista()
{
    VCMapObjeto *pObjeto = ListasPrueba::Objeto(T::AlternadorLista, "ALT_CARTERA");
    QString szNombres;
    VCIdentificadorTotal(T::ListView, ListasPrueba::Objeto(T::ListView, "LV_CARTERA")->GetFullID()).GetIDCompuesto(szNombres);
    const auto manejador = ListasPrueba::Cuenta(pObjeto, Signal::ItemCambioSeleccionado, "N", "InterfazCambiarVistaAlternador | | " + szNombres.toLatin1());
    const auto cierra = qScopeGuard([this] { m_cliente.CierraVistas(); });
    auto *pAlternador = static_cast<VCPVControlAlternadorLista *>(m_cliente.Abre(pObjeto, 5));
    // The grid must not be deleted at once, because the selection handler runs inside its key
    // event. It disappears later from the event loop, hence the QTRY on this pointer, which
    // becomes null by itself.
    const QPointer<QObject> pRejilla = pAlternador->dataViewActive();
    ListasPrueba::Tecla(Qt::Key_Down);
    QCOMPARE(pAlternador->indexDataViewActive(), 1);
    QCOMPARE(pAlternador->GetDirActual(), 2u);
    QTRY_VERIFY(!pRejilla);
}

// Creates an object while the test runs, in the same box as ESL_ORDENES, and binds it to the table
// whose records it will show. The static_cast requires a kind of object that belongs to a table.
static VCMapObjeto *NuevaVista(T eTipo, char const *pszTabla)
{
    auto *pObjeto = static_cast<VCMapObjDeTabla *>(ListasPrueba::Objeto(T::Rejilla, "ESL_ORDENES")->GetCaja()->NewObjeto(eTipo));
    pObjeto->SetTablaAsociada(ListasPrueba::Objeto(T::Tabla, pszTabla)->GetFullID());
    return pObjeto;
}

static VCIdentificadorTotal Id(T eTipo, char const *pszID) { return {eTipo, ListasPrueba::Objeto(eTipo, pszID)->GetFullID()}; }

// The filter can use what was typed in its form.
void tst_ComandosLista::filtraConFormulario()
{
    VCMapObjeto *pFormulario = NuevaVista(T::Formulario, "CLIENTES"), *pLupa = NuevaVista(T::Lupa, "CLIENTES");
    CreaVariable(pFormulario, "DESDE", EMITipoVariable::Numerico);
    pLupa->SetDataPropiedad(FilaLupa::Formulario, pFormulario->GetFullID());
    pLupa->SetDataPropiedad(FilaLupa::FormulaFiltro, VCFormula("#ID > DESDE"));
    Responde({[](QWidget *pDialogo) {
        auto *pPregunta = pDialogo->findChild<VCPVControlFormulario *>();
        // Writes the variable in the form's own processor, as input would, and accepts. With 15,
        // clients 16 to 20 of the twenty remain.
        pPregunta->GetProcesadorInterno()->m_pRunVariables->SetDato(VCIdentificadorPrimario("DESDE"), VCDato(QString("15")));
        pPregunta->accept();
    }});
    bool bOK = false;
    const VCProcesadorDestroyer pFiltrada(EjecutarObjeto(pLupa, AbreRejilla(20)->GetProcesadorInterno(), bOK, nullptr));
    QCOMPARE(Fichas(static_cast<VCProcesadorLista *>(pFiltrada.get())->GetTabladir()), QList<unsigned int>({16, 17, 18, 19, 20}));
}

// Two alternators that contain each other must not open endlessly. A report among the views sorts the list.
void tst_ComandosLista::alternadorDentroDeSiMismo()
{
    // pUno contains pOtro, and pOtro's first entry leads back to pUno. That entry has to be
    // skipped, so the inner alternator starts with its next one, the grid.
    VCMapObjeto *pUno = NuevaVista(T::AlternadorLista, "LINEAS"), *pOtro = NuevaVista(T::AlternadorLista, "LINEAS");
    SetIdObjetoAlternadorLista(pUno, 0, {T::AlternadorLista, pOtro->GetFullID()});
    SetIdObjetoAlternadorLista(pOtro, 0, {T::AlternadorLista, pUno->GetFullID()});
    SetIdObjetoAlternadorLista(pOtro, 1, Id(T::Rejilla, "ESL_LINEAS"));
    SetIdObjetoAlternadorLista(pOtro, 2, Id(T::Informe, "INF_LINEAS_VISTA"));
    VCTabladir alReves;
    for (unsigned int n = 40; n; n--)
        alReves.Add(n);
    m_cliente.Abre(pUno, alReves)->SelectDir(37);
    auto *pDentro = qobject_cast<VCPVControlAlternadorLista *>(static_cast<VCPVControlAlternadorLista *>(m_cliente.Lista())->dataViewActive());
    QVERIFY(qobject_cast<VCPVControlRejilla *>(pDentro->dataViewActive()));
    // The first step goes to the report, the second back to the grid. The current record must
    // survive both, although the report has given the list another order.
    for (int n = 0; n < 2; n++) {
        pDentro->activateNextDataView();
        QCOMPARE(pDentro->GetDirActual(), 37u);
    }
    QVERIFY(Fichas(pDentro) != Fichas(alReves));
}

// Commands don't change records that the view hides.
void tst_ComandosLista::alternadorFiltrado()
{
    VCMapObjeto *pObjeto = NuevaVista(T::AlternadorLista, "ORDENES");
    SetIdObjetoAlternadorLista(pObjeto, 0, Id(T::TitanGrid, "AVZ_ORDENES"));
    auto *pAlternador = static_cast<VCPVControlAlternadorLista *>(m_cliente.Abre(pObjeto, 20));
    // The filter belongs to the grid inside the alternator and hides rows without removing them
    // from the list of 20. The command must act on the single row that is shown, which it has to
    // learn through the alternator.
    GridKit::GridViewBase *pVista = static_cast<VCPVControlTitanGrid *>(pAlternador->dataViewActive())->GetGrid()->rootView();
    GridKit::GridFilter filtro;
    filtro.push_back({0, GridKit::GridFilterCondition::Equal, 4});
    pVista->modelController()->setFilter(filtro);
    QTRY_COMPARE(pVista->order().shownCount(), 1);
    const Avisos avisos(QMessageBox::Yes);
    m_cliente.Ventana()->RunAction(ListasPrueba::Objeto(T::Action, "CERRAR"));
    QVERIFY2(avisos.Textos().endsWith("cerradas: 1"), qPrintable(avisos.Textos()));
}

// --- Which list a command means ----------------------------------------------------------------------------------------

void tst_ComandosLista::laListaActiva()
{
    auto *pCadena = static_cast<VCPVControlMultiVista *>(m_cliente.Abre(ListasPrueba::Objeto(T::MultiVista, "MV_ORDENES"), 200));
    auto *pOrdenes = static_cast<VCPVControlLista *>(pCadena->viewAt(1));
    // Client 18 has the orders 1 and 201, and 201 is made current in the focused list. Commands
    // given to the whole multi-view must refer to that list.
    pCadena->SelectDir(18);
    pOrdenes->setFocus();
    pOrdenes->SelectDir(201);
    VCKorlanRegisterListObjectForScript elegidas(static_cast<VCKorlanRootPVCObjectForScript *>(pCadena->root()), nullptr);
    QVERIFY(pCadena->getMultiSelection(&elegidas));
    QCOMPARE(elegidas.GetMapTabla(), pOrdenes->GetMapTabla());
    QCOMPARE(Fichas(elegidas.GetProcesador()->GetTabladir()), QList<unsigned int>({201}));

    // Partir moves the current record and those after it to a new view. Of the orders, 1 stays and
    // 201 goes, while the 200 clients remain.
    m_cliente.Elige("Partir");
    QCOMPARE(Fichas(m_cliente.Lista()), QList<unsigned int>({201}));
    QCOMPARE(Fichas(pOrdenes), QList<unsigned int>({1}));
    QCOMPARE(pCadena->listSize(), 200);
    m_cliente.Ventana()->closeView();

    // Now the client list has the focus. Client 18 is the current one, so 17 stay and 183 move.
    static_cast<QWidget *>(pCadena->viewAt(0))->setFocus();
    m_cliente.Elige("Partir");                            // the rest also opens as a multi-view
    QCOMPARE(pCadena->listSize(), 17);
    QCOMPARE(m_cliente.Lista()->viewType(), int(VCPVControl::DataViewMultiView));
    QCOMPARE(m_cliente.Lista()->listSize(), 183);
}

// Records that no longer exist have no panel.
void tst_ComandosLista::elPanelActivo()
{
    VCMapObjeto *pObjeto = NuevaVista(T::Multipanel, "CLIENTES");
    SetProcesoMultipanel(pObjeto, ListasPrueba::Objeto(T::Proceso, "ORDENES_DE_CLIENTE")->GetFullID());
    SetIdObjetoPVCMultipanel(pObjeto, Id(T::Rejilla, "ESL_ORDENES"));
    VCTabladir fichas;
    // Record 9999 doesn't exist, so there are three panels for four records. The list itself keeps
    // the four, as the last line checks.
    for (const unsigned int nDir : {5u, 9999u, 18u, 20u})
        fichas.Add(nDir);
    auto *pPaneles = static_cast<VCPVControlMultiPanel *>(m_cliente.Abre(pObjeto, fichas));
    QCOMPARE(pPaneles->GetNumeroPaneles(), 3);
    ListasPrueba::Tecla(Qt::Key_End, Qt::ControlModifier);
    QCOMPARE(pPaneles->GetDirActual(), 20u);
    pPaneles->SelectDir(18);
    auto *pOrdenes = static_cast<VCPVControlLista *>(pPaneles->GetPVCPanelActivo());
    VCClientFicha orden(m_cliente.m_pCliente->m_pRaiz, pOrdenes->GetMapTabla()->GetFullID());
    QVERIFY(pOrdenes->InducirMaestrosTo(&orden, false));
    QCOMPARE(orden.TicarMaestro(VCIdentificadorPrimario("CLIENTES"))->GetDir(), 18u);

    bool bFormulario = false;
    Responde({[&bFormulario](QWidget *pDialogo) {
        bFormulario = pDialogo->findChild<VCPVControlFormulario *>();
        pDialogo->close();
    }});
    ListasPrueba::Tecla(Qt::Key_Insert);
    QVERIFY(bFormulario);

    const int nOrdenes = pOrdenes->listSize();
    // Position 1 is the second order, so one stays and the others go to the new view. The active
    // panel's list is split, not the list of panels.
    pOrdenes->SelectPundir(1);
    m_cliente.Elige("Partir");
    QCOMPARE(m_cliente.Lista()->listSize(), nOrdenes - 1);
    QCOMPARE(pOrdenes->listSize(), 1);
    QCOMPARE(pPaneles->listSize(), 4);
}

// A new record is added to the list in which it was started, if this still shows the records of the same master. That also
// holds if the alternator has changed the view meanwhile.
void tst_ComandosLista::nuevasQueLleganTarde()
{
    auto *pCadena = static_cast<VCPVControlMultiVista *>(m_cliente.Abre(ListasPrueba::Objeto(T::MultiVista, "MV_ORDENES"), 30));
    VCViewDezAzodaz *pVista = m_cliente.Ventana()->GetCurrentView();
    auto *pOrdenes = static_cast<VCPVControlLista *>(pCadena->viewAt(1));
    // First the client is changed while the form is open, then it isn't. With 2 on screen the new
    // order of client 18 must not appear in the list; with 18 it must, which adds 1 to nMostradas.
    for (const unsigned int nMientras : {2u, 18u}) {
        pCadena->SelectDir(18);
        const int nOrdenes = pOrdenes->listSize();
        pOrdenes->onFormularioAlta();
        VCPVControl *pNueva = m_cliente.Control();
        pCadena->SelectDir(nMientras);
        const int nMostradas = pOrdenes->listSize();
        pNueva->accept();
        QTRY_COMPARE(m_cliente.Ventana()->GetNumeroViews(), 1);
        QCOMPARE(pOrdenes->listSize(), nMostradas + (nMientras == 18));
        // Goes to another client and back, which fills the list of orders anew. The new order must
        // be there in both passes.
        pCadena->SelectDir(nMientras == 18 ? 2 : 18);
        pCadena->SelectDir(18);
        QCOMPARE(pOrdenes->listSize(), nOrdenes + 1);
    }
    m_cliente.Ventana()->SetCurrentView(pVista);
    m_cliente.CierraVistas();

    auto *pAlternador = static_cast<VCPVControlAlternadorLista *>(m_cliente.Abre(ListasPrueba::Objeto(T::AlternadorLista, "ALT_CARTERA"), 5));
    pAlternador->onFormularioAlta();
    auto *pNuevo = static_cast<VCPVControlFormulario *>(m_cliente.Control());
    QApplication::setActiveWindow(m_cliente.Ventana());
    pNuevo->findChild<QWidget *>("ED_NAME")->setFocus();
    QTest::keyClicks(QApplication::focusWidget(), "Zorrilla");
    // The form was started from the grid, which has been replaced when the form is saved. The list
    // must still grow from 5 to 6.
    pAlternador->activateNextDataView();
    pNuevo->accept();
    QTRY_COMPARE(m_cliente.Ventana()->GetNumeroViews(), 1);
    QCOMPARE(pAlternador->listSize(), 6);
}

// The tag is the class name of the expected dialog, and dialogos compares it with that of the real
// one. acepta is false for the dialogs that activating a record doesn't accept.
void tst_ComandosLista::dialogos_data()
{
    QTest::addColumn<int>("tipo");
    QTest::addColumn<QByteArray>("id");
    QTest::addColumn<bool>("acepta");
    QTest::newRow("VCRejillaDlg") << int(T::Rejilla) << QByteArray("REJ_CESTA") << true;
    QTest::newRow("VCTitanGridDlg") << int(T::TitanGrid) << QByteArray("AVZ_REVISIONES") << true;
    QTest::newRow("VCListViewDlg") << int(T::ListView) << QByteArray("LV_VEHICULOS") << true;
    QTest::newRow("VCComboBoxDlg") << int(T::ComboBox) << QByteArray("CB_CARTERA") << true;
    QTest::newRow("VCAlternadorListaDlg") << int(T::AlternadorLista) << QByteArray("ALT_CARTERA") << true;
    QTest::newRow("VCArbolDlg") << int(T::Arbol) << QByteArray("ARB_CUENTAS") << true;
    QTest::newRow("VCCasilleroDlg") << int(T::Casillero) << QByteArray("CAS_EQUIPO") << true;
    QTest::newRow("VCCoverFlowDlg") << int(T::CoverFlow) << QByteArray("CAR_FOTOS") << true;
    QTest::newRow("VCBlocFormulariosDlg") << int(T::BlocFormularios) << QByteArray("BLOC_CLIENTES") << false;
    QTest::newRow("VCMultiVistaDlg") << int(T::MultiVista) << QByteArray("MV_ORDENES") << false;
    QTest::newRow("VCMultiVistaArbolDlg") << int(T::MultiVista) << QByteArray("MV_ARBOL") << false;
    QTest::newRow("VCMultiPanelDlg") << int(T::Multipanel) << QByteArray("PAN_PROVINCIAS") << false;
    QTest::newRow("VCListaQMLDlg") << int(T::PVCListaQML) << QByteArray("QML_CLIENTES") << true;
    QTest::newRow("VCPrintPreviewDlg") << int(T::Informe) << QByteArray("INF_LINEAS") << false;
}

void tst_ComandosLista::dialogos()
{
    QFETCH(int, tipo);
    QFETCH(QByteArray, id);
    VCMapObjeto const *pObjeto = ListasPrueba::Objeto(T(tipo), id);
    VCProcesador *pLista = m_cliente.Abre(pObjeto, 3)->GetLista()->DuplicarProcesador();
    Responde({[pObjeto](QWidget *pDialogo) {
        QCOMPARE(pDialogo->metaObject()->className(), QTest::currentDataTag());
        QCOMPARE(pDialogo->windowTitle(), pObjeto->GetNombre());
        // Activates the control that was found last, as inner controls follow outer ones, and then
        // the outer one if the dialog is still open. A dialog that isn't closed by this is left
        // without accepting: a report by its own action, the others with Escape.
        emit pDialogo->findChildren<VCPVControl *>().last()->activated(QModelIndex());
        if (pDialogo->isVisible())
            emit pDialogo->findChild<VCPVControl *>()->activated(QModelIndex());
        if (pDialogo->isVisible() && pObjeto->GetTipo() == T::Informe)
            Accion("Cerrar")(pDialogo);
        else if (pDialogo->isVisible())
            QTest::keyClick(pDialogo, Qt::Key_Escape);
    }});
    QTEST(LanzarObjetoPVC(pLista, nullptr), "acepta");
}

// If something can't be read, these commands end with a single message, and the list stays as it was.
void tst_ComandosLista::sinServidor()
{
    auto *pOrdenes = static_cast<VCPVControlRejilla *>(m_cliente.Abre(ListasPrueba::Objeto(T::Rejilla, "REJ_ORDENES"), 200));
    VCRejillaModel *pModelo = pOrdenes->GetModelo();
    // Position 199 is the last record. Once it is read, the 200 orders are in the cache and the
    // first round lacks nothing but the masters.
    QTRY_VERIFY(pModelo->GetLista()->EstaLeida(199));
    int nCliente = 0;
    while (pModelo->headerData(nCliente, Qt::Horizontal, Qt::DisplayRole) != "Cliente")
        nCliente++;
    // Sorting by client and the filter below need names from CLIENTES, a table that the first
    // round has emptied from the cache.
    const std::function<void()> ordena = [&] { pModelo->sort(nCliente, Qt::AscendingOrder); };
    const std::function<void()> filtra = [&] {
        Responde({Formula("#CLIENTES.NAME > \"M\"")});
        m_cliente.Elige("Filtrar");
    };
    const std::function<void()> plurales = [&] {
        Responde({[](QWidget *pDialogo) {
            const QList<QTreeView *> listas = pDialogo->findChildren<QTreeView *>();
            listas.first()->setCurrentIndex(BuscaFila(listas.first()->model(), "Líneas"));
            listas.last()->setCurrentIndex(BuscaFila(listas.last()->model(), "Artículos e importes"));
            Boton(pDialogo, "Aceptar")->click();
        }});
        m_cliente.Elige("Plurales de todos...");
    };
    VCProcesadorListaClient clientes(GetGestorSucursalesRun()->m_pRaiz, ListasPrueba::Objeto(T::Tabla, "CLIENTES")->GetFullID());
    clientes.SetTabladir(new VCTabladir(pOrdenes->GetLista()->GetTabladir()));
    const std::function<void()> maestros = [&] { QVERIFY(!CargaMaestros(clientes, VCIdentificadorPrimario("FISCALES"))); };
    const auto olvida = [](char const *pszTabla) {
        VCClientFicha const ficha(GetGestorSucursalesRun()->m_pRaiz, ListasPrueba::Objeto(T::Tabla, pszTabla)->GetFullID());
        ficha.GetSucursal()->GetCacheRegistros(ficha.GetIDTabla())->RemoveAll();
    };
    // The steps aren't undone between rounds, so the gaps add up.
    const std::function<void()> aFaltan[] = {[&] { olvida("CLIENTES"); }, [] { GetGestorSucursalesRun()->AnotaEfectos(); }, [&] { olvida("ORDENES"); }};
    // Comparing the whole of the collected text proves that one message appeared and no more.
    // Avisos is created anew for each command, so messages aren't mixed.
    const auto nadaCambia = [&](char const *pszAviso) {
        const QList<unsigned int> antes = Fichas(pOrdenes);
        for (auto const &falta : aFaltan) {               // not in the cache: masters, changes by others, records
            falta();
            for (std::function<void()> const &manda : {ordena, filtra, plurales, maestros}) {
                const Avisos avisos;
                manda();
                QCOMPARE(avisos.Textos(), QString(pszAviso));
                QCOMPARE(m_cliente.Lista(), pOrdenes);
                QCOMPARE(Fichas(pOrdenes), antes);
            }
        }
    };
    m_cliente.m_servidor.Mata();
    nadaCambia("El servidor no responde. Vuelva a intentarlo cuando esté disponible.");
    QVERIFY(m_cliente.m_servidor.Empieza());
    // With the server back, the same command must work: the list keeps its 200 orders, and the
    // first is no longer order 1.
    ordena();
    QCOMPARE(pOrdenes->listSize(), 200);
    QVERIFY(pOrdenes->GetLista()->GetTabladir().GetDir(0) != 1);
    QCOMPARE(m_cliente.m_servidor.Verbo({"user", "ana"}), 0);          // a new password ends her sessions
    nadaCambia("Su sesión en el servidor ha terminado. Para seguir, entre otra vez en el programa.");
}

QTEST_MAIN(tst_ComandosLista)
#include "tst_comandoslista.moc"
