// Tests for every kind of list, in the client with a real server. A new kind needs a row in aTipos.
#include "catalogue/genericos.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/lists/arbol.h"
#include "catalogue/reglas.h"
#include "controls/cards/vccasilleropromodel.h"
#include "controls/cards/vcpvcontrolcasillero.h"
#include "graphics/vccoverflow.h"
#include "controls/multiview/vcpvcontrolmultivista.h"
#include "controls/trees/vcarbolpromodel.h"
#include "controls/trees/vcpvcontrolarbol.h"
#include "forms/vcpvcontrolformulario.h"
#include "model/vcmapobjdetabla.h"
#include "records/vcregistro.h"
#include "road/listasprueba.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include <QAbstractItemView>
#include <QComboBox>
#include <QLineEdit>
#include <QQmlContext>
#include <QQuickWidget>
#include <ctime>

using T = EMITipoMapObjeto;
using Signal = EMISignalEventoConnect;

// These flags decide which tests a row takes part in, because Tipos() compares them as a bit mask.
// Some tests also read them to choose what to expect, so a wrong flag either skips a test or makes
// it fail.
enum ERasgo {
    eActual = 1,                                          // has a current record; eSiguiente selects the next one
    eFormularios = 2,                                     // its menu has forms to add, change and delete records
    eMenu = 4,                                            // has the standard menu, with "Invertir"
    eTeclas = 8,                                          // its own event handlers get the keys, not only those of inner views
    eLeeTodas = 16,                                       // reads all records before it shows any
    eRaton = 32,                                          // is a scroll area: its viewport gets the mouse events
    eTodo = eActual | eFormularios | eMenu | eTeclas | eRaton
};

// Returns the text that the list shows for the record at this place.
static QString TextoDeVista(VCPVControlLista &control, int nPosicion)
{
    // A combo box keeps its records in its own model. For other kinds the first item view below
    // the control supplies the model, whose row must equal the position in the list.
    auto const *pCombo = qobject_cast<QComboBox *>(control.GetWidgetMain());
    auto const *pVista = control.findChild<QAbstractItemView *>();
    return (pCombo ? pCombo->model() : pVista->model())->index(nPosicion, 0).data().toString();
}

static QString TextoDeArbol(VCPVControlLista &control, int nPosicion)
{
    // Tree rows don't follow the order of the list, so the position is first turned into a record
    // number, and the model is then searched for that number.
    return static_cast<VCPVControlArbol &>(control).GetModelo()->LocalizarDir(control.GetLista()->GetTabladir().GetDir(unsigned(nPosicion))).data().toString();
}

// Delegates to the first inner view, which must be a combo box or contain an item view. The row
// "multi-view tree" has no eActual or eFormularios, and its text comes from the item view found
// below it.
static QString TextoDePrimeraVista(VCPVControlLista &control, int nPosicion)
{
    return TextoDeVista(*static_cast<VCPVControlLista *>(static_cast<VCPVControlMultiVista &>(control).viewAt(0)), nPosicion);
}

// Returns the name in the record from which the card is painted; "..." while it is being read.
static QString TextoDeTarjeta(VCPVControlLista &control, int nPosicion)
{
    // The result is "..." while the read is pending, so a QTRY_COMPARE keeps trying. If no record
    // comes back and nothing is pending, the result is empty, which is what borradaPorOtro()
    // expects for a deleted record.
    VCCasilleroProModel const *pModelo = static_cast<VCPVControlCasillero &>(control).GetModelo();
    bool bPendiente = false;
    QString szNombre;
    if (VCClientFicha const *pFicha = pModelo->GetFichaLeida(pModelo->GetIndex(unsigned(nPosicion)), bPendiente))
        pFicha->m_pRegistro->GetCampoNombre(szNombre);
    return bPendiente ? "..." : szNombre;
}

static QString TextoDePagina(VCPVControlLista &control, int nPosicion)
{
    // The QML page gets its model through a context property, so the text is read from that model
    // and not from painted items. The property name must match the one that the control sets.
    const QVariant modelo = control.findChild<QQuickWidget *>()->rootContext()->contextProperty("theListModel");
    return modelo.value<QAbstractItemModel *>()->index(nPosicion, 0).data().toString();
}

static QString TextoDeCarrusel(VCPVControlLista &control, int nPosicion)
{
    return control.findChild<VCCoverFlow *>()->m_titulo(nPosicion, false);
}

// One row describes one kind of list. The tests keep pointers to the rows, which stay valid
// because the array is static.
static const struct Tipo
{
    // Names the data row in the test output, and can be given on the command line to run a test
    // for this kind alone.
    char const *pszNombre;
    T eTipo;
    char const *pszID;                                    // one of the examples (muestras)
    unsigned int nMuchas;                                 // size of a long list; 200 if each record gets a view, or all are read
    int nRasgos;
    QString (*pTexto)(VCPVControlLista &, int) = TextoDeVista;               // null: it shows no names
    // Cards and the cover flow place the next record to the right, so they need another key here.
    // eventos() and teclado() press it.
    Qt::Key eSiguiente = Qt::Key_Down;
} aTipos[] = {
    {"grid", T::Rejilla, "REJ_CARTERA", 100000, eTodo},
    {"advanced grid", T::TitanGrid, "AVZ_CARTERA", 100000, eTodo},
    {"list view", T::ListView, "LV_CARTERA", 100000, eTodo},
    {"combo view", T::ComboBox, "CB_CARTERA", 100000, eTodo & ~eRaton},
    {"alternator", T::AlternadorLista, "ALT_CARTERA", 100000, eTodo},
    {"tree", T::Arbol, "ARB_CLIENTES", 100000, (eTodo & ~eMenu) | eLeeTodas, TextoDeArbol},
    {"cards", T::Casillero, "CAS_EQUIPO", 100000, eTodo, TextoDeTarjeta, Qt::Key_Right},
    {"cover flow", T::CoverFlow, "CAR_TARJETAS", 100000, eTodo & ~eRaton, TextoDeCarrusel, Qt::Key_Right},
    {"form block", T::BlocFormularios, "BLOC_CLIENTES", 100000, 0, nullptr},
    {"multi-view", T::MultiVista, "MV_ORDENES", 100000, eTodo & ~(eTeclas | eRaton), TextoDePrimeraVista},
    {"multi-view tree", T::MultiVista, "MV_ARBOL", 100000, eRaton},
    {"panels of parts", T::Multipanel, "PAN_PROVINCIAS", 100000, eLeeTodas, nullptr},
    {"panels of records", T::Multipanel, "PAN_EQUIPO", 200, eLeeTodas | eRaton, nullptr},
    {"chart", T::Chart, "GRA_LIMITES", 100000, eRaton, nullptr},
    {"QML list", T::PVCListaQML, "QML_CLIENTES", 100000, eTodo & ~eRaton, TextoDePagina},
    {"print preview", T::Informe, "INF_LINEAS", 200, 0, nullptr},
};
// Needed because QTest::addColumn and QFETCH pass the pointer as a metatype.
Q_DECLARE_METATYPE(Tipo const *)

class tst_TiposDeLista : public QObject
{
    Q_OBJECT
private slots:
    // Qt Test finds these slots by name. initTestCase() runs once before the tests; init() and
    // cleanup() run around each row that a _data slot has added.
    void initTestCase();
    void init();
    void cleanup();
    // A mask of 0 accepts every row, so this test covers all kinds.
    void abre_data() { Tipos(0); }
    void abre();
    void altaModificacionYBaja_data() { Tipos(eFormularios); }
    void altaModificacionYBaja();
    void eventos_data() { Tipos(0); }
    void eventos();
    void raton_data() { Tipos(eRaton); }
    void raton();
    // Both flags are required: the test moves the current record and then uses the standard menu.
    // The tree has no such menu and is left out.
    void teclado_data() { Tipos(eActual | eMenu); }
    void teclado();
    void mismaFicha_data() { Tipos(eActual); }
    void mismaFicha();
    void borradaPorOtro_data() { Tipos(0); }
    void borradaPorOtro();
    void cerradaMientrasLee_data() { Tipos(0); }
    void cerradaMientrasLee();
    void sinServidor_data() { Tipos(0); }
    void sinServidor();
    // Ficha() and Anade() use this client, so neither may be called after this.
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

private:
    void Tipos(int nRasgos);
    // Creates an empty record object for the table in m_tabla, so init() must have run first.
    VCClientFicha Ficha() const;
    // Returns 0 if a record can't be added or the transaction can't be finished.
    unsigned int Anade(unsigned int nCuantas);            // returns the last record number
    VCTabladir Todas(unsigned int nCuantas);              // returns the first records; adds some if there are too few
    QString Codigo(unsigned int nDir) const;
    void RellenaFormulario(QString const &szNombre);
    void Recorre(VCPVControlLista &control);

    ListasPrueba m_cliente;
    // init() sets this pointer, the object and the table anew for each row.
    Tipo const *m_pTipo = nullptr;
    VCMapObjeto *m_pObjeto = nullptr;
    VCIdentificadorRef m_tabla;
    // Holds the texts of the message boxes that the timer has closed. cleanup() fails if any are
    // left, so a test that expects messages must clear the list itself.
    QStringList m_avisos;
    QTimer m_cierraAvisos;
};

#ifdef __SANITIZE_ADDRESS__                              // allocations take thirty times as long
// Multiplies the CPU limits in abre(): 1000 ms becomes 50 s, and 4000 ms becomes 200 s.
static constexpr int nPaciencia = 50;
#else
static constexpr int nPaciencia = 1;
#endif

// Returns the CPU time of this thread, which other programs don't influence.
static qint64 MilisegundosDeVentana()
{
    // Time spent waiting, or used by other threads, isn't counted, so the result tells how long
    // the window itself was kept busy. For example, 2 s and 345,678,901 ns give 2345.
    timespec tiempo;
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &tiempo);
    return tiempo.tv_sec * 1000 + tiempo.tv_nsec / 1000000;
}

void tst_TiposDeLista::initTestCase()
{
    QVERIFY(m_cliente.AbreMuestras());
    // Creates a tree of clients, whose codes are assigned automatically. In the example's tree users type the codes.
    VCMapObjeto const *pRejilla = ListasPrueba::Objeto(T::Rejilla, "REJ_CARTERA");
    // The tree goes into the same container as the grid and shares its table and its three forms,
    // so the tests for adding, changing and deleting work on it without forms of its own.
    auto *pArbol = static_cast<VCMapObjDeTabla *>(pRejilla->GetCaja()->NewObjeto(T::Arbol));
    // init() looks the tree up by this identifier, so it must equal the one in aTipos.
    pArbol->SetIdentificador(VCIdentificadorPrimario("ARB_CLIENTES"), true);
    pArbol->SetTablaAsociada(GetIDTablaAsociada(pRejilla));
    SetFormularioAltaArbol(pArbol, GetFormularioAltaRejilla(pRejilla));
    SetFormularioModificacionArbol(pArbol, GetFormularioModificacionRejilla(pRejilla));
    SetFormularioBajaArbol(pArbol, GetFormularioBajaRejilla(pRejilla));
    // A modal message box runs its own event loop and would block the test until someone closed
    // it. Timer events still arrive in that loop, so the box is closed from here. For other modal
    // dialogs the cast gives null, and they stay open.
    connect(&m_cierraAvisos, &QTimer::timeout, this, [this] {
        if (auto *pAviso = qobject_cast<QMessageBox *>(QApplication::activeModalWidget())) {
            m_avisos.append(pAviso->text());
            pAviso->close();
        }
    });
    m_cierraAvisos.start(20);
}

void tst_TiposDeLista::Tipos(int nRasgos)
{
    QTest::addColumn<Tipo const *>("tipo");
    for (Tipo const &tipo : aTipos) {
        // All the requested bits must be present. For teclado() the mask is 1 + 4 = 5: the grid
        // has 47, and 47 & 5 is 5, so it is added; the tree has 59, and 59 & 5 is 1, so it isn't.
        if ((tipo.nRasgos & nRasgos) == nRasgos)
            QTest::newRow(tipo.pszNombre) << &tipo;
    }
}

void tst_TiposDeLista::init()
{
    QFETCH(Tipo const *, tipo);
    m_pTipo = tipo;
    m_pObjeto = ListasPrueba::Objeto(tipo->eTipo, tipo->pszID);
    // Fills m_tabla with the table of the list, which Ficha() needs to create and read records.
    m_pObjeto->GetOrigen(m_tabla);
}

void tst_TiposDeLista::cleanup()
{
    // The views close before the check, so messages that appear during closing count too.
    m_cliente.CierraVistas();
    // The exchange empties the list even if the comparison fails; otherwise one row's messages
    // would also fail the next row.
    QCOMPARE(std::exchange(m_avisos, {}).join('|'), QString());
}

// --- Records -----------------------------------------------------------------------------------------------------------

VCClientFicha tst_TiposDeLista::Ficha() const { return VCClientFicha(m_cliente.m_pCliente->m_pRaiz, m_tabla); }

unsigned int tst_TiposDeLista::Anade(unsigned int nCuantas)
{
    // The counter is static, so each record added during this run gets a different NIF, also
    // across calls and tables.
    static int nSerie = 0;
    VCMainSucursalRunApp *pRaiz = m_cliente.m_pCliente->m_pRaiz;
    VCClientFicha ficha = Ficha();
    unsigned int nTransaccion = 0;
    // One transaction covers all the records, so they don't each need one of their own.
    bool bBien = pRaiz->IniciarTransaccion("Relleno", &nTransaccion);
    for (unsigned int i = 0; i < nCuantas && bBien; i++) {
        ficha.Init();
        nSerie++;
        // The first pair fixes the element type, and the other two convert to it. All kinds use
        // the same three field names, and a field that the table doesn't have is skipped below.
        // The name "Z" is what other tests later look for in the lists.
        for (auto const &[pszCampo, szValor] : {std::pair("NAME", QString("Z")), {"NIF", QString::number(nSerie)}, {"CANTIDAD", "1"}}) {
            if (const int n = ficha.GetMapTabla()->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario(pszCampo)); n >= 0)
                ficha.SetCampo(n, szValor);
        }
        bBien = ficha.Agregar(nTransaccion);
    }
    // The record number is returned only once the transaction has finished successfully. It is
    // that of the last record, because one object is reused for all.
    return bBien && pRaiz->FinalizarTransaccion(nTransaccion) ? ficha.GetDir() : 0;
}

// Long lists repeat their records: adding 100,000 takes a minute.
VCTabladir tst_TiposDeLista::Todas(unsigned int nCuantas)
{
    // With 100,000 requested, 10,000 different records are enough.
    const unsigned int nDistintas = qMin(nCuantas, 10000u);
    VCTabladir todas;
    VCClientFicha ficha = Ficha();
    ficha.GetSucursal()->BusAll(ficha.GetIDTabla(), todas);
    // Adds just the missing records and starts again to read their numbers. With 3 records and 5
    // requested it adds 2, and the second call finds 5 and goes on. If adding fails, there is no
    // second call, so the recursion ends.
    if (todas.GetCuenta() < nDistintas && Anade(nDistintas - todas.GetCuenta()))
        return Todas(nCuantas);
    todas.Recortar(0, nDistintas);
    // Each new place copies the one 10,000 places before it. Place 10,000 repeats place 0, and
    // place 20,000 repeats place 10,000, so a list of 100,000 holds each record ten times.
    for (unsigned int i = nDistintas; i < nCuantas; i++)
        todas.Add(todas.GetDir(i - nDistintas));
    ficha.GetSucursal()->GetCacheRegistros(ficha.GetIDTabla())->RemoveAll();       // each list must read the records itself
    return todas;
}

QString tst_TiposDeLista::Codigo(unsigned int nDir) const
{
    VCClientFicha ficha = Ficha();
    QString szCodigo;
    // If the record can't be read, the code stays empty.
    if (ficha.Leer(nDir))
        ficha.m_pRegistro->GetCampoCodigo(szCodigo);
    return szCodigo;
}

// Selects the last record, one in the middle and the first one, and paints the list each time.
void tst_TiposDeLista::Recorre(VCPVControlLista &control)
{
    // A list of 100,000 visits places 99,999, 50,000 and 0. An empty list visits -1, 0 and 0, so
    // setCurrentSelect() must cope with places that don't exist. The first record is selected at
    // the end.
    for (const int nPosicion : {control.listSize() - 1, control.listSize() / 2, 0}) {
        control.setCurrentSelect(nPosicion);
        // Handles the events that the selection has queued before the list is painted.
        QCoreApplication::processEvents();
        control.grab();
    }
    // The records of a combo box are in its popup, which grabbing the control doesn't paint, so
    // the popup is opened and grabbed separately.
    if (auto *pCombo = qobject_cast<QComboBox *>(control.GetWidgetMain())) {
        pCombo->showPopup();
        pCombo->view()->grab();
        pCombo->hidePopup();
    }
}

// --- Tests -------------------------------------------------------------------------------------------------------------

void tst_TiposDeLista::abre()
{
    // An empty list and a single record are the edge cases; the long list shows whether opening
    // takes time for each record.
    for (const unsigned int nCuantas : {0u, 1u, m_pTipo->nMuchas}) {
        const VCTabladir fichas = Todas(nCuantas);
        // The clock starts after Todas(), so adding the test records isn't counted.
        const qint64 nAntes = MilisegundosDeVentana();
        VCPVControlLista *pControl = m_cliente.Abre(m_pObjeto, fichas);
        QVERIFY(pControl);
        QCOMPARE(unsigned(pControl->listSize()), nCuantas);
        Recorre(*pControl);
        const qint64 nOcupada = MilisegundosDeVentana() - nAntes;
        // The limit is 1 s of CPU time, or 4 s for kinds that read all records first. If it is
        // exceeded, the failure message shows the milliseconds used.
        QVERIFY2(nOcupada < nPaciencia * (m_pTipo->nRasgos & eLeeTodas ? 4000 : 1000), qPrintable(QString::number(nOcupada)));
        // The last name may still be on its way from the server, so the comparison is repeated for
        // a while. Place 99,999 repeats place 9,999, which must hold a record from Anade().
        if (m_pTipo->pTexto && nCuantas > 200)
            QTRY_COMPARE(m_pTipo->pTexto(*pControl, int(nCuantas) - 1), QString("Z"));
        m_cliente.CierraVistas();
    }
}

// Types a name into the form that has opened as a view, and accepts it with Return.
void tst_TiposDeLista::RellenaFormulario(QString const &szNombre)
{
    // The menu command may return before the form is open, so this waits for it.
    QTRY_VERIFY(qobject_cast<VCPVControlFicha *>(m_cliente.Control()));
    auto *pFormulario = qobject_cast<VCPVControlFormulario *>(m_cliente.Control());      // null for QML: its name has the focus
    // Looks for the line edit that belongs to the field NAME and gives it the focus, because the
    // keys below go to whichever widget has it.
    for (int i = 0; pFormulario && i < pFormulario->controlCount(); i++) {
        VCMapObjeto const *pCampo = pFormulario->GetMapCampoControl(pFormulario->GetMapControl(i));
        if (pCampo && pCampo->GetIdentificador().GetTexto() == "NAME" && qobject_cast<QLineEdit *>(pFormulario->GetWidgetControl(i)))
            pFormulario->GetWidgetControl(i)->setFocus();
    }
    QTRY_COMPARE(QGuiApplication::focusWindow(), m_cliente.Control()->window()->windowHandle());      // after the menu has closed
    // Selects the old text so that typing replaces it; without this, changing "Nueva" would give a
    // mixture of both names.
    ListasPrueba::Tecla(Qt::Key_A, Qt::ControlModifier);
    QTest::keyClicks(QApplication::focusWidget(), szNombre);
    ListasPrueba::Tecla(Qt::Key_Return);
    // The form is done only when the current view is a list again. The callers check the list
    // right after this.
    QTRY_VERIFY(m_cliente.Lista());
}

void tst_TiposDeLista::altaModificacionYBaja()
{
    VCPVControlLista *pControl = m_cliente.Abre(m_pObjeto, 3);
    const QString szTabla = Ficha().GetIDTabla().GetTexto();
    QVERIFY(m_cliente.EligeConTeclado("Alta de ficha"));
    RellenaFormulario("Nueva");
    // The new record must join the open list and become its current record, since the next line
    // takes its number from there.
    QCOMPARE(pControl->listSize(), 4);
    const QString szCodigo = Codigo(pControl->GetDirActual());
    // A second client reads the record, which proves that the change has reached the server and
    // isn't only in this client's memory.
    QCOMPARE(m_cliente.OtroClienteLee({szTabla, szCodigo, "NAME"}), QString("Nueva"));

    QVERIFY(m_cliente.EligeConTeclado("Modificación de ficha"));
    RellenaFormulario("Cambiada");
    QCOMPARE(m_cliente.OtroClienteLee({szTabla, szCodigo, "NAME"}), QString("Cambiada"));
    if (m_pTipo->pTexto)
        QTRY_COMPARE(m_pTipo->pTexto(*pControl, pControl->currentSelect()), QString("Cambiada"));

    // The answer is prepared before the menu command, because the dialog opens while that command
    // runs. The key goes straight to the button, whatever has the focus.
    AlAbrirDialogo([](QWidget *pDialogo) { QTest::keyClick(Boton(pDialogo, "Eliminar"), Qt::Key_Space); });
    QVERIFY(m_cliente.EligeConTeclado("Baja de ficha"));
    QTRY_COMPARE(pControl->listSize(), 3);
    QCOMPARE(m_cliente.OtroClienteLee({szTabla, szCodigo, "NAME"}), QString());
}

void tst_TiposDeLista::eventos()
{
    // Besides counting, this handler cuts the list before it is shown, which is why 7 records are
    // opened and 5 are expected.
    const auto antes = ListasPrueba::Cuenta(m_pObjeto, Signal::PreInicializacion, "ANTES", "CortarLista | 5 | 1");
    const auto despues = ListasPrueba::Cuenta(m_pObjeto, Signal::PostInicializado, "DESPUES");
    const auto visto = ListasPrueba::Cuenta(m_pObjeto, Signal::OnShow, "VISTO");
    const auto tecla = ListasPrueba::Cuenta(m_pObjeto, Signal::TeclaPulsada, "TECLAS");
    const auto actual = ListasPrueba::Cuenta(m_pObjeto, Signal::ItemCambioSeleccionado, "ACTUALES");
    const auto lista = ListasPrueba::Cuenta(m_pObjeto, Signal::ListaCambiada, "LISTAS");
    // Declared after the counters and therefore destroyed before them, so the views are closed
    // while the handlers still exist, also when a check returns early.
    const auto cierra = qScopeGuard([this] { m_cliente.CierraVistas(); });
    VCPVControlLista *pControl = m_cliente.Abre(m_pObjeto, 7);
    QCOMPARE(pControl->listSize(), 5);
    for (char const *pszVariable : {"ANTES", "DESPUES", "VISTO"})
        QCOMPARE(ListasPrueba::Veces(pControl, pszVariable), 1);
    // Opening may already have raised this event, so the checks below compare with the count at
    // this point.
    const int nListas = ListasPrueba::Veces(pControl, "LISTAS");
    pControl->removeAt(4);
    QVERIFY(ListasPrueba::Veces(pControl, "LISTAS") > nListas);              // several for a report, which also sorts the list
    if (!(m_pTipo->nRasgos & eActual))
        return;
    // For kinds with a current record, one removal must raise exactly one event.
    QCOMPARE(ListasPrueba::Veces(pControl, "LISTAS"), nListas + 1);
    pControl->setCurrentSelect(0);
    // Counted after the first record is selected, so only the key press can add to it.
    const int nActuales = ListasPrueba::Veces(pControl, "ACTUALES");
    ListasPrueba::Tecla(m_pTipo->eSiguiente);
    // In a multi-view an inner view gets the key, so its own handler must not run; the current
    // record must still change once.
    QCOMPARE(ListasPrueba::Veces(pControl, "TECLAS"), m_pTipo->nRasgos & eTeclas ? 1 : 0);
    QCOMPARE(ListasPrueba::Veces(pControl, "ACTUALES"), nActuales + 1);
}

// The event handlers run once for each event, whether the view accepts it or not.
void tst_TiposDeLista::raton()
{
    const auto pulsado = ListasPrueba::Cuenta(m_pObjeto, Signal::RatonPulsado, "PULSADO");
    const auto soltado = ListasPrueba::Cuenta(m_pObjeto, Signal::RatonSoltado, "SOLTADO");
    const auto cierra = qScopeGuard([this] { m_cliente.CierraVistas(); });
    VCPVControlLista *pControl = m_cliente.Abre(m_pObjeto, 3);
    // The click goes to the viewport, since that is the widget of a scroll area that gets mouse
    // events. It sends one press and one release.
    QTest::mouseClick(pControl->findChild<QAbstractScrollArea *>()->viewport(), Qt::LeftButton, {}, QPoint(5, 5));
    QCOMPARE(ListasPrueba::Veces(pControl, "PULSADO"), 1);
    QCOMPARE(ListasPrueba::Veces(pControl, "SOLTADO"), 1);
}

void tst_TiposDeLista::teclado()
{
    VCPVControlLista *pControl = m_cliente.Abre(m_pObjeto, 5);
    // Opening a list must put the focus inside it, or the keys would go elsewhere.
    QVERIFY(pControl->isAncestorOf(QApplication::focusWidget()));
    // Records 1 to 5 are open. Home goes to record 1, and the next key to record 2.
    ListasPrueba::Tecla(Qt::Key_Home);
    ListasPrueba::Tecla(m_pTipo->eSiguiente);
    QCOMPARE(pControl->GetDirActual(), 2u);
    QVERIFY(m_cliente.EligeConTeclado("Invertir"));
    // Inverting gives 5, 4, 3, 2, 1, so record 2, still the current one, is now at place 3.
    QCOMPARE(pControl->currentSelect(), 3);
    // The command must be available exactly when there are baskets, so both results are compared
    // instead of requiring true.
    QVERIFY(m_cliente.EligeConTeclado("Enviar seleccionadas a la cesta") == pControl->HayCestas());
    QVERIFY(m_cliente.EligeConTeclado("Quitar de la lista el seleccionado"));
    QCOMPARE(pControl->listSize(), 4);
    QCOMPARE(pControl->GetPosicion(2), VCPVControl::SinPosicion);
}

// When the list changes, its current record stays the current one.
void tst_TiposDeLista::mismaFicha()
{
    // The handler inverts the list when the event arrives, which the last part of this test uses.
    const auto manejador = ListasPrueba::Cuenta(m_pObjeto, Signal::DropFinalizado, "VECES", "InvertirLista");
    const auto cierra = qScopeGuard([this] { m_cliente.CierraVistas(); });
    VCPVControlLista *pControl = m_cliente.Abre(m_pObjeto, 4);
    pControl->SelectDir(3);
    VCTabladir otras, todas, primera;
    // The arguments are the first number and how many follow from it: this is 5 and 6, the next is
    // 2 to 10, and the last is only 2.
    otras.Add(5, 2);
    todas.Add(2, 9);
    primera.Add(2, 1);
    // The current record is 3 throughout. Crossing the list with 2 to 10 drops record 1, so record
    // 3 moves up a place, and a list that remembered only the place would now point to another
    // record.
    for (auto const &cambio : std::vector<std::function<void()>> {
             [&] { pControl->AddTabladir(&otras); }, [&] { pControl->cruzarTabladir(&todas); }, [&] { pControl->ResetModel(); }}) {
        cambio();
        QCOMPARE(pControl->GetDirActual(), 3u);
        // The number and the place of the current record are kept separately by the test's checks:
        // both must agree, and the selection must start with the same record.
        QCOMPARE(unsigned(pControl->currentSelect()), pControl->GetPosicion(3));
        VCTabladir elegidas;
        QVERIFY(pControl->GetMultiSeleccion(&elegidas));
        QCOMPARE(elegidas.GetDir(0), 3u);
    }
    pControl->RemoveTabladir(&primera);
    QCOMPARE(unsigned(pControl->currentSelect()), pControl->GetPosicion(pControl->GetDirActual()));

    // The record also stays current if an event handler changes the list.
    pControl->SelectDir(3);
    // Raises the event directly, so no real drag and drop is needed.
    emit static_cast<VCPVControl *>(pControl)->signalPVC(Signal::DropFinalizado, pControl->GetWidgetMain());
    QCOMPARE(ListasPrueba::Veces(pControl, "VECES"), 1);
    QCOMPARE(pControl->GetDirActual(), 3u);
    QCOMPARE(unsigned(pControl->currentSelect()), pControl->GetPosicion(3));
}

void tst_TiposDeLista::borradaPorOtro()
{
    VCTabladir fichas = Todas(2);
    // The record to be deleted is a new one, so the example's own records stay as they are for the
    // other tests.
    const unsigned int nDir = Anade(1);
    fichas.Add(nDir);
    VCPVControlLista *pControl = m_cliente.Abre(m_pObjeto, fichas);
    QCOMPARE(m_cliente.OtroClienteBorra(Ficha().GetIDTabla().GetTexto(), nDir), 0);
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
    // The deleted record is still in the list at this point, but its text must become empty.
    if (m_pTipo->pTexto)
        QTRY_COMPARE(m_pTipo->pTexto(*pControl, int(pControl->GetPosicion(nDir))), QString());
    pControl->SelectDir(nDir);
    // Neither the form to change the record nor the one to delete it may open for a record that is
    // gone.
    for (auto abre : {&VCPVControlLista::execEditForm, &VCPVControlLista::execDeleteForm}) {
        // Panels open forms of their own records.
        if (pControl->GetTipo() != VCPVControl::DataViewMultiPanel && pControl->GetDirActual() == nDir)
            QVERIFY(!(pControl->*abre)());
    }
    if (pControl->GetTipo() == VCPVControl::DataViewGrid)
        QCOMPARE(pControl->GetPosicion(nDir), VCPVControl::SinPosicion);     // trying to open the record removes it
    QCOMPARE(m_cliente.Lista(), pControl);                // no empty form has opened
    // Reading and painting again must also work with the deleted record.
    pControl->Refrescar();
    Recorre(*pControl);
    m_avisos.clear();                                     // a message may say that the record no longer exists
}

// If the server doesn't reply, the thread that reads the records waits, but the view can be closed.
void tst_TiposDeLista::cerradaMientrasLee()
{
    // The QPointer becomes null when the control is destroyed, which is how the test sees that the
    // view has really closed.
    const QPointer<VCPVControlLista> pControl = m_cliente.Abre(m_pObjeto, Todas(m_pTipo->nMuchas));
    m_cliente.m_servidor.Congela(true);
    // Wakes the server even if a check returns early; otherwise the following tests would wait for
    // it.
    const auto despierta = qScopeGuard([this] { m_cliente.m_servidor.Congela(false); });
    // This measures elapsed time and not CPU time, because a window that waits for the server uses
    // hardly any CPU.
    QElapsedTimer reloj;
    reloj.start();
    m_cliente.CierraVistas();
    QVERIFY(!pControl);
    QVERIFY(reloj.elapsed() < 5000);
}

void tst_TiposDeLista::sinServidor()
{
    VCPVControlLista *pControl = m_cliente.Abre(m_pObjeto, Todas(m_pTipo->nMuchas));
    m_cliente.m_servidor.Mata();
    // Selects and paints records while there is no server to read them from.
    Recorre(*pControl);
    // Copied here so that the message from the form below isn't counted among those from painting.
    const QStringList avisos = m_avisos;
    if (pControl->GetTipo() == VCPVControl::DataViewGrid) {
        m_avisos.clear();
        QVERIFY(!pControl->execEditForm());
        // Trying to open a record must tell the user once that it failed, not fail silently or
        // repeat the message.
        QCOMPARE(m_avisos.size(), 1);
    }
    QVERIFY(m_cliente.m_servidor.Empieza());
    // Painting shows no message. The session may show one, and so may the process that a
    // multi-view runs for each of the three selections.
    if (m_pTipo->pTexto)
        QVERIFY2(avisos.size() <= (pControl->GetTipo() == VCPVControl::DataViewMultiView ? 3 : 1), qPrintable(avisos.join('|')));
    // After the server is back, a refresh must be enough to show the names again, without opening
    // the list anew.
    pControl->Refrescar();
    if (m_pTipo->pTexto)
        QTRY_COMPARE(m_pTipo->pTexto(*pControl, pControl->listSize() - 1), QString("Z"));
    // These messages have been checked above, and cleanup() would fail because of them.
    m_avisos.clear();
}

// Creates the application and runs the tests. The include after it is needed because a class with
// Q_OBJECT is defined in this source file and not in a header.
QTEST_MAIN(tst_TiposDeLista)
#include "tst_tiposdelista.moc"
