// The ways to find a record from a form, in the client over a real server: locators, data catchers and tree widgets.
#include "catalogue/dictionary/tabla.h"
#include "catalogue/forms/control.h"
#include "catalogue/grids/columna.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/views/indicelocalizador.h"
#include "catalogue/views/localizador.h"
#include "controls/grids/vcpvcontrolrejilla.h"
#include "forms/tree/vtreewidget.h"
#include "forms/vcpvcontrolformulario.h"
#include "forms/widgets/vdatacatcheredit.h"
#include "libZeltClientRunGui/forms/tallerformularios.h"
#include "model/vcmapobjdetabla.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "road/listasprueba.h"
#include "script/records/vckorlanregisterlistobjectforscript.h"
#include "script/records/vregister.h"
#include "tools/locator/vclocalizadordlg.h"
#include <QComboBox>
#include <QDateEdit>
#include <QLineEdit>
#include <QStackedWidget>

using T = EMITipoMapObjeto;
using L = ListasPrueba;

// Searches for records as a user does and checks which one ends up in the form, the grid or the
// database. One client, opened by initTestCase(), serves the whole run, and cleanup() closes its
// views after each test. The helpers Localizador, AbreAviso() and AbreArbol() open the three kinds
// of window and give them the focus, because Escribe() and L::Tecla() send their keys to whichever
// widget has it. Results are read from the form's own record, or through a second client where the
// test must prove that something was stored. Stored changes and new objects outlive a test, so the
// ones that add clients delete them again.
class tst_BuscarFichas : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { QVERIFY(m_cliente.AbreMuestras()); }
    void cleanup() { m_cliente.CierraVistas(); }
    void localizadorPorTexto_data();
    void localizadorPorTexto();
    void localizadorDeFormularioALista();
    void localizadorConTeclado();
    void localizadorDesdeProcesoYScript();
    void localizadorConResolucion_data();
    void localizadorConResolucion();
    void localizadorConVariables();
    void localizarMaestro();
    void cazador();
    void cazadorConPegado();
    void cazadorSinAcierto();
    void cazadorPorNombreEntero();
    void cazadaYBorrada();
    void cazadorConSubindexador();
    void cazadorConLista();
    void cazadorEnRejilla();
    void arbol();
    void arbolConFichaBorrada();
    void arbolDesdeScripts();
    void servidorQueVuelve();
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

private:
    // Valid only until cleanupTestCase() destroys m_pCliente.
    VCMainSucursalRun *Raiz() const { return m_cliente.m_pCliente->m_pRaiz; }
    std::unique_ptr<VCPVControlFormulario> AbreAviso(unsigned int nDir) const;
    VTreeWidget *AbreArbol() const;

    ListasPrueba m_cliente;
};

// Replaces the present text, as Ctrl+A selects it first. The event loop doesn't run after the
// typing, so a search that waits for a timer is still pending when this returns. Tests that need
// its result wait with QTRY, and others end the edit at once on purpose.
static void Escribe(QString const &szTexto)
{
    L::Tecla(Qt::Key_A, Qt::ControlModifier);
    QTest::keyClicks(QApplication::focusWidget(), szTexto);
}

// A test may run without a window manager, and then no window becomes active by itself. Without an
// active window there is no focus widget to receive the keys.
static void Activa(QWidget *pVentana)
{
    pVentana->show();
    QApplication::setActiveWindow(pVentana);
}

// --- Locators ----------------------------------------------------------------------------------------------------------

namespace {
// Shows the locator dialog without exec(), so the test goes on and can look at it between two
// keys.
struct Localizador
{
    // pConVariables, if given, takes the locator's place as the object of the process, for a
    // locator whose formulas need variables.
    Localizador(VCMainSucursalRun *pRaiz, VCMapObjeto const *pObjeto, VCMapObjeto const *pConVariables = nullptr)
        : proceso(pRaiz, pConVariables ? pConVariables : pObjeto)
    {
        // A constructor can't report a failure to the test, so this ends the program.
        if (!dialogo.Init(&proceso, pObjeto))
            qFatal("the locator doesn't open");
        Activa(&dialogo);
    }
    VCPVControlRejilla *Rejilla() const { return dialogo.findChild<VCPVControlRejilla *>(); }
    // Reads a field of the record that the dialog would return. The text is empty if nothing is
    // selected, which the tests use as the sign for "no choice". The processor belongs to the
    // caller and is deleted here.
    QString Elegido(char const *pszCampo)
    {
        const std::unique_ptr<VCProcesadorFichaClient> pSalida(dialogo.CrearProcesadorFichaSalida());
        return TallerFormularios::Texto(*pSalida->GetClientFicha(), pszCampo);
    }

    // Declared before the dialog, which gets its address: members are destroyed in reverse order,
    // so the process outlives the dialog.
    VCProcesadorSinOrigenClient proceso;
    VCLocalizadorDlg dialogo;
};
}

void tst_BuscarFichas::localizadorPorTexto_data()
{
    // The position in the combo box of indexes. In the rows below, 0 and 1 list 200 records
    // whatever the text is, even if nothing is selected, while 3 and 4 list only the matching
    // ones.
    QTest::addColumn<int>("indice");
    QTest::addColumn<QString>("texto");
    QTest::addColumn<int>("fichas");
    QTest::addColumn<QString>("nombre");                  // of the selected record
    QTest::newRow("beginning of a name") << 1 << "muñ" << 200 << "^MUÑOZ";
    // No key comes after "zz", so there is no neighbour to select although the grid is full.
    QTest::newRow("beyond the last key") << 1 << "zz" << 200 << "^$";
    QTest::newRow("code") << 0 << "10" << 200 << "^TORRES ORTEGA";
    QTest::newRow("a word") << 3 << "garcia" << 20 << "GARCIA";
    QTest::newRow("two words") << 3 << "ana garcia" << 1 << "GARCIA.*Ana";
    QTest::newRow("no such word") << 3 << "nadie" << 0 << "^$";
    QTest::newRow("piece of a word") << 4 << "arci" << 20 << "GARCIA";
    // The typed text has no comma and still finds the name that has one.
    QTest::newRow("another's punctuation") << 1 << "castro alonso ro" << 200 << "^CASTRO ALONSO, Rosa";
    QTest::newRow("accents, and a blank behind") << 1 << "serrano navárro sara " << 200 << "^SERRANO NAVARRO, Sara";
    QTest::newRow("neighbour with the same key") << 1 << "serrano navarro, juan" << 200 << "^SERRANO NAVARRO, Sara";
    // The word "neighbour" in a row's name isn't just a label: the test looks for it and then
    // expects the dialog to stay open after the first Return.
    QTest::newRow("neighbour of a name") << 1 << "bz" << 200 << "^CASTRO";
    QTest::newRow("neighbour of a code") << 0 << "0" << 200 << "^ALONSO";
    QTest::newRow("neighbour of a dash") << 1 << "- " << 200 << "^ALONSO";
}

// Return immediately after typing searches for the typed text, and doesn't choose what the grid still shows. A neighbour
// that doesn't match the text is only selected: a second Return chooses it.
void tst_BuscarFichas::localizadorPorTexto()
{
    QFETCH(int, indice);
    QFETCH(QString, texto);
    QFETCH(int, fichas);
    QFETCH(QString, nombre);
    // The dialog is new for each row, so no selection or text is left from the row before.
    Localizador localizador(Raiz(), L::Objeto(T::Localizador, "LOC_CLIENTES"));
    localizador.dialogo.findChild<QComboBox *>()->setCurrentIndex(indice);
    // Selects a row of the grid while the focus stays in the text field. This gives the first
    // Return an old selection that it must not choose.
    L::Tecla(Qt::Key_Down);
    auto *pTexto = static_cast<QLineEdit *>(QApplication::focusWidget());
    pTexto->setText(texto);
    L::Tecla(Qt::Key_Return);
    QCOMPARE(localizador.Rejilla()->listSize(), fichas);
    QCOMPARE(pTexto->selectedText(), texto);              // the next scanned code replaces it
    const QString szElegido = localizador.Elegido("NAME");
    QVERIFY2(szElegido.contains(QRegularExpression(nombre)), qPrintable(szElegido));
    const bool bVecina = strstr(QTest::currentDataTag(), "neighbour");
    // With "muñ" the first Return finds a match and closes the dialog. With "bz" it only selects
    // CASTRO, and with "zz" it selects nothing, so in both cases the dialog stays.
    QCOMPARE(localizador.dialogo.isVisible(), szElegido.isEmpty() || bVecina);
    if (bVecina)
        L::Tecla(Qt::Key_Return);
    // The second Return has closed the dialog for a neighbour. It stays open only where no record
    // was found.
    QCOMPARE(localizador.dialogo.isVisible(), szElegido.isEmpty());
}

// The fields of this locator come from a form inside a stacked widget. Tab must lead out of that
// form into the grid and not go round inside it.
void tst_BuscarFichas::localizadorDeFormularioALista()
{
    Localizador localizador(Raiz(), L::Objeto(T::Localizador, "LOC_ORDENES"));
    auto const *pPaginas = localizador.dialogo.findChild<QStackedWidget *>();
    QVERIFY(pPaginas->isAncestorOf(QApplication::focusWidget()));
    // The limit of 9 ends the loop if the focus never leaves the page. The check after it then
    // fails.
    for (int n = 0; n < 9 && pPaginas->isAncestorOf(QApplication::focusWidget()); n++)     // a date has three parts
        L::Tecla(Qt::Key_Tab);
    QVERIFY(localizador.Rejilla()->isAncestorOf(QApplication::focusWidget()));
}

void tst_BuscarFichas::localizadorConTeclado()
{
    // The lambda runs while Elige() below is waiting in the dialog, so it has to be registered
    // first.
    AlAbrirDialogo([](QWidget *pDialogo) {
        Activa(pDialogo);
        auto *pRejilla = pDialogo->findChild<VCPVControlRejilla *>();
        // Nothing is selected yet, so Return must leave the dialog open.
        L::Tecla(Qt::Key_Return);
        QVERIFY(pDialogo->isVisible());
        // Pairs of a key and the row expected after it, where -1 means no selection. Up does
        // nothing without a selection and stops at row 0, so the second Down reaches row 1.
        for (auto const &[eTecla, nFila] : {std::pair(Qt::Key_Up, -1), {Qt::Key_Down, 0}, {Qt::Key_Up, 0}, {Qt::Key_Down, 1}}) {
            L::Tecla(eTecla);
            QCOMPARE(pRejilla->currentSelect(), nFila);
        }
        L::Tecla(Qt::Key_PageDown);
        QVERIFY(pRejilla->currentSelect() > 3);
        Escribe("ca");
        // The search starts some time after the last key, hence the wait. The rows before the
        // match stay in the list: ten names ALONSO fill rows 0 to 9, so the first CASTRO is row
        // 10.
        QTRY_COMPARE(pRejilla->currentSelect(), 10);      // the first client after the ten with the name ALONSO
        L::Tecla(Qt::Key_Return);
    });
    m_cliente.Elige("Localizar un cliente");
    auto *pFormulario = qobject_cast<VCPVControlFormulario *>(m_cliente.Control());
    QVERIFY(pFormulario);
    // The command opens a form with the chosen record, so the name proves that Return took the row
    // that was found.
    QVERIFY(TallerFormularios::Texto(*pFormulario->GetFicha(), "NAME").startsWith("CASTRO"));
}

// The same dialog is used from a process and then from a script. The first choice is checked by
// the client's name, and that name is the text searched for in the second.
void tst_BuscarFichas::localizadorDesdeProcesoYScript()
{
    const Avisos avisos;
    AlAbrirDialogo([](QWidget *pDialogo) {
        Activa(pDialogo);
        // The focus must already be in the date field, because Escribe() types wherever it is.
        QVERIFY(qobject_cast<QDateTimeEdit *>(QApplication::focusWidget()));
        Escribe("9/1/24");                                // orders 1 and 361
        L::Tecla(Qt::Key_Return);
    });
    m_cliente.Elige("¿De quién es esta orden?");
    const QString szNombre = m_cliente.OtroClienteLee({"ORDENES", "1", "CLIENTES.NAME"});
    // Two orders have this date. The message must name the client of order 1, so Return took the
    // first.
    QCOMPARE(avisos.Textos(), szNombre);

    AlAbrirDialogo([&](QWidget *pDialogo) {
        pDialogo->findChild<QLineEdit *>()->setText(szNombre);
        // Enter on the keypad must work like Return. The key goes straight to the field, so the
        // dialog needn't be activated.
        QTest::keyClick(pDialogo->findChild<QLineEdit *>(), Qt::Key_Enter);
    });
    m_cliente.Elige("Teléfono de un cliente");
    // Textos() still contains the message of the first half, so only its end is compared.
    QVERIFY(avisos.Textos().endsWith(szNombre + ": " + m_cliente.OtroClienteLee({"ORDENES", "1", "CLIENTES.TELEFONO"})));
}

// Puts the object in the box of LOC_CLIENTES, which L::Objeto() makes changeable. Without a table,
// for forms and processes that have no record, the association is left out. The object isn't
// removed after the test.
static VCMapObjeto *NuevoDeTabla(T eTipo, char const *pszTabla)
{
    VCMapObjeto *pObjeto = L::Objeto(T::Localizador, "LOC_CLIENTES")->GetCaja()->NewObjeto(eTipo);
    if (pszTabla)
        static_cast<VCMapObjDeTabla *>(pObjeto)->SetTablaAsociada(TallerFormularios::IdTabla(pszTabla));
    return pObjeto;
}

// Creates a locator for vehicles, whose keys consist of a client and a number. Returns its second index.
static VCMapObjeto *IndiceDeVehiculos(char const *pszCliente)
{
    VCMapObjeto *pRejilla = NuevoDeTabla(T::Rejilla, "VEHICULOS"), *pLocalizador = NuevoDeTabla(T::Localizador, "VEHICULOS");
    pRejilla->NewObjeto(T::Columna)->SetDataPropiedad(FilaColumna::ContenidoCuerpo, VCFormula("#NAME"));
    pLocalizador->SetDataPropiedad(FilaLocalizador::Rejilla, pRejilla->GetFullID());
    // The table has no index with this name. The locator must leave it out, which the test checks
    // by counting the entries of the combo box.
    pLocalizador->NewObjeto(T::IndiceLocalizador)->SetDataPropiedad(FilaIndiceLocalizador::Indice, VCIdentificadorPrimario("NO_HAY"));
    VCMapObjeto *pIndice = pLocalizador->NewObjeto(T::IndiceLocalizador);
    VCListaFormulas resolucion;
    // The formula supplies the first part of the key, the client, and the user types only the
    // second, the number. pszCliente can be a constant such as "10" or the name of a variable.
    resolucion.append(VCFormula(pszCliente));
    pIndice->SetDataPropiedad(FilaIndiceLocalizador::Indice, VCIdentificadorPrimario("ID"));
    pIndice->SetDataPropiedad(FilaIndiceLocalizador::Resolucion, resolucion);
    return pIndice;
}

void tst_BuscarFichas::localizadorConResolucion_data()
{
    QTest::addColumn<QString>("cliente");
    // The number of vehicles that the grid shows for this client, whatever number is typed.
    QTest::addColumn<int>("fichas");
    QTest::addColumn<bool>("elegida");
    QTest::newRow("two vehicles") << "10" << 2 << true;
    // Client 13 has one vehicle. The search for number 2 runs past it to a key of the next client,
    // which must be neither shown nor selected.
    QTest::newRow("the next key is another client's") << "13" << 1 << false;
    QTest::newRow("a value that fits no key") << "-5" << 0 << false;
}

void tst_BuscarFichas::localizadorConResolucion()
{
    QFETCH(QString, cliente);
    QFETCH(int, fichas);
    QFETCH(bool, elegida);
    // IndiceDeVehiculos() returns the index, and its parent is the locator that the dialog needs.
    Localizador localizador(Raiz(), IndiceDeVehiculos(cliente.toLatin1())->GetObjetoPadre());
    QCOMPARE(localizador.dialogo.findChild<QComboBox *>()->count(), 1);
    Escribe("2");
    L::Tecla(Qt::Key_Return);
    QCOMPARE(localizador.Rejilla()->listSize(), fichas);
    // Rows count from 0, so vehicle 2 of client 10 is row 1. -1 means that nothing is selected.
    QCOMPARE(localizador.Rejilla()->currentSelect(), elegida ? 1 : -1);
}

// The client in the key comes from a variable here, which the user fills in through a form inside
// the locator.
void tst_BuscarFichas::localizadorConVariables()
{
    VCMapObjeto *pFormulario = NuevoDeTabla(T::Formulario, nullptr), *pProceso = NuevoDeTabla(T::Proceso, nullptr);
    // The form and the process both declare QUIEN: the form's control edits it, and the process is
    // the object whose variables the locator is opened with.
    for (VCMapObjeto *pObjeto : {pFormulario, pProceso})
        CreaVariable(pObjeto, "QUIEN", EMITipoVariable::Numerico);
    VCMapObjeto *pControl = pFormulario->NewObjeto(T::Control), *pIndice = IndiceDeVehiculos("QUIEN");
    SetTipoControl(pControl, EMITipoControl::EdicionNumerica);
    SetContenidoControl(pControl, VCFormula("QUIEN"));
    pIndice->SetDataPropiedad(FilaIndiceLocalizador::FormularioDePersonalizacion, pFormulario->GetFullID());
    Localizador localizador(Raiz(), pIndice->GetObjetoPadre(), pProceso);
    // Nobody has entered a client yet, so there is no vehicle to show.
    QCOMPARE(localizador.Rejilla()->listSize(), 0);
    Escribe("20");
    // The typed number reaches the variable and the list is read again only after a while, hence
    // the wait.
    QTRY_COMPARE(localizador.Rejilla()->listSize(), 2);
    QCOMPARE(localizador.Elegido("CLIENTES"), QString("20"));
}

// --- Data catchers -----------------------------------------------------------------------------------------------------

std::unique_ptr<VCPVControlFormulario> tst_BuscarFichas::AbreAviso(unsigned int nDir) const
{
    auto *pProcesador = new VCProcesadorFichaClient(Raiz(), TallerFormularios::IdTabla("AVISOS"));
    pProcesador->InitObjetoMain(L::Objeto(T::Formulario, "F_AVISO"));
    // Reads the record before the form gets the processor, so the form opens with the notice
    // already loaded.
    pProcesador->GetFicha()->Leer(nDir);
    // This form is a window of its own and not a view of the client's main window, so the caller's
    // unique_ptr closes it, not cleanup().
    auto pFormulario = std::make_unique<VCPVControlFormulario>();
    pFormulario->InitOrigenFicha(pProcesador);
    Activa(pFormulario.get());
    return pFormulario;
}

// Also gives the field the focus, so that Escribe() and L::Tecla() reach it. The cast relies on
// pszID naming a data catcher.
static VDataCatcherEdit *Cazador(VCPVControlFormulario &formulario, char const *pszID)
{
    formulario.control(pszID)->setFocus();
    return static_cast<VDataCatcherEdit *>(formulario.control(pszID));
}

// Reads the form's record and not the control, so it shows whether the choice has really been
// passed on. A name such as "CLIENTES.NAME" follows the link to the client.
static QString Campo(VCPVControlFormulario const &formulario, char const *pszCampo) { return TallerFormularios::Texto(*formulario.GetFicha(), pszCampo); }

// The button next to the field opens a locator, and the record chosen there has to arrive in the
// data catcher.
void tst_BuscarFichas::localizarMaestro()
{
    const auto pFormulario = AbreAviso(1);
    AlAbrirDialogo([](QWidget *pDialogo) {
        Activa(pDialogo);
        Escribe("rubio");
        L::Tecla(Qt::Key_Return);
    });
    Boton(pFormulario.get(), "Localizar...")->click();
    QVERIFY(Cazador(*pFormulario, "CLIENTES")->text().startsWith("RUBIO"));
}

void tst_BuscarFichas::cazador()
{
    const auto pFormulario = AbreAviso(1);
    VDataCatcherEdit *pCazador = Cazador(*pFormulario, "CLIENTES");
    QVERIFY(pCazador->text().startsWith("TORRES ORTEGA"));
    // Copies the controls into the record. As nothing has been typed, this must not make the
    // record count as changed.
    pFormulario->ControlesToFicha();
    QVERIFY(!pFormulario->HaCambiadoFicha());

    Escribe("ca");
    QTRY_VERIFY(pCazador->text().startsWith("CASTRO"));
    // The rest of the found name is completed and selected, here from the third letter on, so the
    // next key overwrites it.
    QCOMPARE(pCazador->findChild<QLineEdit *>()->selectedText(), pCazador->text().mid(2));
    const QString szPrimero = pCazador->text();
    L::Tecla(Qt::Key_Down);
    QVERIFY(pCazador->text() > szPrimero);
    QCOMPARE(Campo(*pFormulario, "CLIENTES.NAME"), pCazador->text());

    Escribe("b");                                         // after typing, Down selects the first name from "b" on
    L::Tecla(Qt::Key_Down);
    // No name begins with "b", so the first one after it is the same CASTRO as before.
    QCOMPARE(pCazador->text(), szPrimero);
    Escribe("a");
    L::Tecla(Qt::Key_Down);
    const QString szElPrimero = pCazador->text();
    L::Tecla(Qt::Key_Up);                                 // there is no name before this one
    // Up at the first name must leave the choice as it is and not clear the field.
    QCOMPARE(Campo(*pFormulario, "CLIENTES.NAME"), szElPrimero);

    Escribe("ortiz ");                                    // the user changes to another program
    QApplication::setActiveWindow(nullptr);
    QApplication::setActiveWindow(pFormulario->window());
    // The letters must be added to "ortiz ", giving "ortiz de". If losing the window had completed
    // or selected the text, they would replace part of it.
    QTest::keyClicks(pCazador, "de");
    // Ends the edit directly, without waiting for the timer or moving the focus.
    pCazador->onEditingFinished();
    QVERIFY2(Campo(*pFormulario, "CLIENTES.NAME").startsWith("ORTIZ DE"), qPrintable(pCazador->text()));

    Escribe("serr");                                      // saved before the search has started
    // Saving has to carry out the pending search itself, or the notice would keep the previous
    // client. The second client then confirms what was stored.
    QVERIFY(pFormulario->saveRegister());
    QVERIFY(m_cliente.OtroClienteLee({"AVISOS", "1", "CLIENTES.NAME"}).startsWith("SERRANO"));
}

// Word processors and web pages write a name with other quotes, dashes and blanks.
void tst_BuscarFichas::cazadorConPegado()
{
    // The stored name has a plain apostrophe, a plain dash and plain blanks. The pasted versions
    // differ in just these characters.
    VCClientFicha cliente(Raiz(), TallerFormularios::IdTabla("CLIENTES"));
    cliente.SetCampo(GetNumeroCampoNombre(cliente.GetMapTabla()), QString("O'BRIEN - TAYLOR, Ada"));
    QVERIFY(cliente.Agregar(0));
    // Runs even if a check fails, so the client doesn't stay in the database for later tests. It
    // is declared before the form, so the form is destroyed first.
    const auto borra = qScopeGuard([&] { m_cliente.OtroClienteBorra("CLIENTES", cliente.GetDir()); });
    const auto pFormulario = AbreAviso(2);
    VDataCatcherEdit *pCazador = Cazador(*pFormulario, "CLIENTES");
    for (char const *pszPegado : {"O’BRIEN – TAYLOR, Ada", "O'BRIEN\u00a0-\u00a0TAYLOR,\u00a0Ada"}) {
        // Empties the field, so the second text can't pass thanks to the client found with the
        // first.
        pCazador->SetFicha(nullptr);
        pCazador->findChild<QLineEdit *>()->insert(pszPegado);
        QVERIFY2(pCazador->FinalEdicion(), pszPegado);
        QCOMPARE(Campo(*pFormulario, "CLIENTES.NAME"), QString("O'BRIEN - TAYLOR, Ada"));
    }
}

// If no record matches, the next one in the index isn't chosen.
void tst_BuscarFichas::cazadorSinAcierto()
{
    const auto pFormulario = AbreAviso(2);
    VDataCatcherEdit *pCazador = Cazador(*pFormulario, "CLIENTES");
    const QString szAntes = pCazador->text();
    // Counts the changes from here on, so opening the form isn't included.
    const QSignalSpy cambios(pCazador, &VDataCatcherEdit::valueChanged);
    Escribe("bz");
    QTRY_COMPARE(cambios.size(), 1);                      // the field no longer has a client
    // The typed text stays visible for correction, while the record's link is already 0. Index
    // order would have offered CASTRO as the next name.
    QCOMPARE(pCazador->text(), QString("bz"));
    QCOMPARE(Campo(*pFormulario, "CLIENTES"), QString("0"));
    // A click on "Aceptar" first shows the empty field. So the record isn't stored without a client unnoticed.
    const QSignalSpy aceptado(pFormulario.get(), &VCPVControlFicha::signalAceptado);
    // click() alone doesn't move the focus. Moving it first makes the field end its edit, as a
    // real click with the mouse does.
    const auto acepta = [pAceptar = Boton(pFormulario.get(), "Aceptar")] {
        pAceptar->setFocus();
        pAceptar->click();
    };
    acepta();
    // The first attempt is refused: the signal isn't emitted, the text that matched nothing is
    // cleared and the focus returns to the field. After a valid name the second attempt goes
    // through.
    QCOMPARE(aceptado.size(), 0);
    QCOMPARE(pCazador->text(), QString());
    QVERIFY(pCazador->hasFocus());
    Escribe(szAntes);
    acepta();
    QCOMPARE(aceptado.size(), 1);
}

// The index contains only the first letters of names, so all these have the same key. The
// list of a script has its own order.
void tst_BuscarFichas::cazadorPorNombreEntero()
{
    // The last name is the beginning of the other two, so only a comparison of the whole name can
    // tell it from them.
    const QStringList nombres{"ZUMAYA MARTINEZ e Hijos", "ZUMAYA MARTINEZ Ada", "ZUMAYA MARTINEZ"};
    // Has two uses: it is the list of the script below, and it tells the guard which records to
    // delete. So each client added in this test has to be added here too.
    VCProcesadorListaClient lista(Raiz(), TallerFormularios::IdTabla("CLIENTES"));
    const auto borra = qScopeGuard([&] {
        for (unsigned int i = 0; i < lista.GetTabladir().GetCuenta(); i++)
            m_cliente.OtroClienteBorra("CLIENTES", lista.GetTabladir().GetDir(i));
    });
    for (QString const &szNombre : nombres) {
        VCClientFicha cliente(Raiz(), TallerFormularios::IdTabla("CLIENTES"));
        cliente.SetCampo(GetNumeroCampoNombre(cliente.GetMapTabla()), szNombre);
        QVERIFY(cliente.Agregar(0));
        lista.AddDir(cliente.GetDir());
    }
    const auto pFormulario = AbreAviso(2);
    VDataCatcherEdit *pCazador = Cazador(*pFormulario, "CLIENTES");
    VCKorlanRegisterListObjectForScript deScript(&lista, nullptr);
    // Repeats the searches with the index and with the script's list, each with and without
    // completion, since all four must find the same client.
    for (const bool bDeScript : {false, true}) {
        if (bDeScript)
            pCazador->setRegisterList(&deScript);
        for (const bool bAutocompletar : {true, false}) {
            pCazador->SetAutocompletar(bAutocompletar);
            // Going through the names twice also covers the step from the last one back to the
            // first, when another client with the same key is already chosen.
            for (QString const &szNombre : nombres + nombres) {
                // Lower case, so the whole name must match regardless of case.
                Escribe(szNombre.toLower());
                QVERIFY(pCazador->FinalEdicion());
                QCOMPARE(Campo(*pFormulario, "CLIENTES.NAME"), szNombre);
            }
        }
    }

    pCazador->cancelRegisterList();
    pCazador->SetAutocompletar(true);
    Escribe(nombres.last() + " ");
    // An idle timer means that the search for the text so far is over. It has found "ZUMAYA
    // MARTINEZ", and the letters that follow must still lead to "ZUMAYA MARTINEZ Ada".
    QTRY_VERIFY(!pCazador->findChild<QTimer *>()->isActive());           // the user pauses before the next word
    QTest::keyClicks(pCazador, "ad");
    pCazador->onEditingFinished();
    QCOMPARE(Campo(*pFormulario, "CLIENTES.NAME"), nombres[1]);

    // A second client with exactly the same name. From here on the name no longer says which one
    // was found, so the checks compare the ID.
    VCClientFicha tocayo(Raiz(), TallerFormularios::IdTabla("CLIENTES"));
    tocayo.SetCampo(GetNumeroCampoNombre(tocayo.GetMapTabla()), nombres.last());
    QVERIFY(tocayo.Agregar(0));
    lista.AddDir(tocayo.GetDir());
    pCazador->SetFicha(&tocayo);
    Escribe(nombres.last() + "x");
    // The extra "x" matches nobody, so the field loses its client before Backspace restores the
    // name.
    QTRY_VERIFY(!pCazador->GetDirElegido());
    L::Tecla(Qt::Key_Backspace);                          // the user has seen that there is no such name
    pCazador->onEditingFinished();
    // Of the two clients with this name, the one that the field had before must come back.
    QCOMPARE(Campo(*pFormulario, "CLIENTES"), TallerFormularios::Texto(tocayo, "ID"));

    // Now the former client has another name. Typing the old one must find the client that still
    // has it and not return to the remembered one.
    tocayo.SetCampo(GetNumeroCampoNombre(tocayo.GetMapTabla()), QString("ZUMAYA, Ada"));
    QVERIFY(tocayo.Modificar(0));
    Escribe(nombres.last());
    pCazador->onEditingFinished();
    QVERIFY(Campo(*pFormulario, "CLIENTES") != TallerFormularios::Texto(tocayo, "ID"));
}

// A client is deleted after the field has found it and before the notice is saved.
void tst_BuscarFichas::cazadaYBorrada()
{
    VCClientFicha cliente(Raiz(), TallerFormularios::IdTabla("CLIENTES"));
    cliente.SetCampo(GetNumeroCampoNombre(cliente.GetMapTabla()), QString("ZUMAYA, Ada"));
    QVERIFY(cliente.Agregar(0));
    const auto pFormulario = AbreAviso(2);
    VDataCatcherEdit *pCazador = Cazador(*pFormulario, "CLIENTES");
    Escribe("zumaya");
    QVERIFY(pCazador->FinalEdicion());
    QCOMPARE(m_cliente.OtroClienteBorra("CLIENTES", cliente.GetDir()), 0);
    const Avisos avisos;
    // Saving must fail rather than store a link to a missing record. The message names the field
    // and the client, whose name the form still knows.
    QVERIFY(!pFormulario->saveRegister());
    QVERIFY(avisos.Textos().endsWith("puede haber sido borrada\nCliente: ZUMAYA, Ada"));
}

void tst_BuscarFichas::cazadorConSubindexador()
{
    const auto pFormulario = AbreAviso(3);                // notice 3 is for client 30, who has two vehicles
    VDataCatcherEdit *pCazador = Cazador(*pFormulario, "VEHICULOS");
    // Up goes to the next higher number here. Client 30 has vehicles 1 and 2, so the third key
    // changes nothing.
    for (char const *pszNumero : {"1", "2", "2"}) {
        L::Tecla(Qt::Key_Up);
        QCOMPARE(pCazador->text(), QString(pszNumero));
    }
    const QString szSegunda = Campo(*pFormulario, "MATRICULA");
    L::Tecla(Qt::Key_F4);
    auto *pLista = pCazador->findChild<VCPVControlLista *>();
    // The list shows only the vehicles of the notice's client, not the whole table.
    QCOMPARE(pLista->listSize(), 2);
    // With the list open, Up moves to the row above, from 2 back to 1. Escape then closes the list
    // but keeps that choice.
    QTest::keyClick(pCazador, Qt::Key_Up);
    QTest::keyClick(pCazador, Qt::Key_Escape);
    QVERIFY(!pCazador->EsVisibleVistaDatos());
    QCOMPARE(pCazador->text(), QString("1"));
    const QString szPrimera = Campo(*pFormulario, "MATRICULA");
    QVERIFY(!szSegunda.isEmpty() && szPrimera != szSegunda);

    // Changes the client in the record without using its control. The next showPopup() must notice
    // this and read the list again, now with the single vehicle of client 13.
    pFormulario->GetFicha()->SetCampo(pFormulario->GetMapTabla()->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario("CLIENTES")), QString("13"));
    pCazador->showPopup();
    QCOMPARE(pLista->listSize(), 1);
    Escribe("1");                                         // number of a vehicle of the other client
    QVERIFY(pCazador->FinalEdicion());
    // Both clients have a vehicle 1, so only the registration number shows that the right one was
    // found.
    QVERIFY(Campo(*pFormulario, "MATRICULA") != szPrimera);
}

void tst_BuscarFichas::cazadorConLista()
{
    const auto pFormulario = AbreAviso(2);
    VDataCatcherEdit *pCazador = Cazador(*pFormulario, "CLIENTES");
    // Gives the field a list as a script would. Both list objects die when the lambda returns,
    // while the searches below still use the list, so the field can't depend on them. The result
    // is whether the field has accepted it.
    const auto pon = [&](char const *pszTabla) {
        VCProcesadorListaClient lista(Raiz(), TallerFormularios::IdTabla(pszTabla));
        for (const unsigned int nDir : {1, 2, 3})         // ALONSO, MOLINA and LOPEZ
            lista.AddDir(nDir);
        VCKorlanRegisterListObjectForScript deScript(&lista, nullptr);
        pCazador->setRegisterList(&deScript);
        return pCazador->hasRegisterList();
    };
    // The field links to clients, so it refuses a list of another table.
    QVERIFY(!pon("ARTICULOS"));
    QVERIFY(pon("CLIENTES"));
    // Returns the number of the client that was found, or 0 if the text matched none.
    const auto caza = [&](char const *pszTexto) {
        Escribe(pszTexto);
        return pCazador->FinalEdicion() ? Campo(*pFormulario, "CLIENTES").toInt() : 0;
    };
    QCOMPARE(caza("lop"), 3);
    QCOMPARE(caza("alo"), 1);                             // this client is listed before the current one
    L::Tecla(Qt::Key_Down);
    // Down follows the order of the list, 1, 2, 3, and not the alphabet: after ALONSO comes
    // MOLINA, although LOPEZ would be next by name.
    QCOMPARE(Campo(*pFormulario, "CLIENTES"), QString("2"));
    // This client exists but isn't in the list. The same search succeeds once the list is
    // cancelled.
    QCOMPARE(caza("rubio"), 0);
    pCazador->cancelRegisterList();
    QVERIFY(caza("rubio"));

    // Each click emits valueChanged once, even if a handler clears the field.
    int nCazadas = 0;
    // Clearing the field inside the handler is the hard case: if that emitted the signal again,
    // the counter would reach 2 for one click.
    connect(pCazador, &VDataCatcherEdit::valueChanged, this, [&] {
        nCazadas++;
        pCazador->clear();
    });
    pCazador->clear();
    pCazador->showPopup();
    auto const *pVista = pCazador->findChild<QAbstractItemView *>();
    // Row 2 is clicked twice in a row. The second click must count too, since the handler has
    // cleared the field in between.
    for (const int nFila : {0, 2, 2}) {
        // Reset for each click, which also drops whatever clear() and showPopup() counted before
        // the loop.
        nCazadas = 0;
        QTest::mouseClick(pVista->viewport(), Qt::LeftButton, {}, pVista->visualRect(pVista->model()->index(nFila, 0)).center());
        QCOMPARE(nCazadas, 1);
    }
}

void tst_BuscarFichas::cazadorEnRejilla()
{
    auto *pRejilla = static_cast<VCPVControlRejilla *>(m_cliente.Abre(L::Objeto(T::Rejilla, "REJ_AVISOS"), 3));
    // Edits the second cell of the second row, as both count from 0. That row is notice 2. The
    // result is null if the cell's editor isn't a data catcher.
    const auto edita = [&] {
        pRejilla->editItem(1, 1);
        QCoreApplication::processEvents();
        return qobject_cast<VDataCatcherEdit *>(pRejilla->GetCurrentControlEdicion());
    };
    VDataCatcherEdit *pCazador = edita();
    QVERIFY(pCazador);
    QCOMPARE(pCazador->text(), m_cliente.OtroClienteLee({"CLIENTES", "20", "NAME"}));
    pCazador->showPopup();
    QTest::keyClick(pCazador, Qt::Key_Escape);            // closes the list, not the cell
    QCOMPARE(pRejilla->GetCurrentControlEdicion(), pCazador);
    Escribe("delg");
    L::Tecla(Qt::Key_Return);
    // Leaving the row must be possible, so the result may not be eSigue. The notice is then read
    // by the other client to show that it was stored.
    QVERIFY(pRejilla->TerminaEdicion(VCPVControl::eFilas) != VCPVControl::eSigue);
    QVERIFY(m_cliente.OtroClienteLee({"AVISOS", "2", "CLIENTES.NAME"}).startsWith("DELGADO"));
}

// --- Tree widgets ------------------------------------------------------------------------------------------------------

VTreeWidget *tst_BuscarFichas::AbreArbol() const
{
    // The tree is part of the view that this command opens, so the pointer is valid only until the
    // view closes.
    m_cliente.Elige("Árbol de clientes y vehículos");
    QApplication::setActiveWindow(m_cliente.Ventana());
    auto *pArbol = m_cliente.Control()->findChild<VTreeWidget *>();
    pArbol->setFocus();
    return pArbol;
}

static void RellenaVehiculo(QString const &szModelo)
{
    // This only registers what to do in the next dialog, so it has to be called before the step
    // that opens it. The text is captured by value, because the lambda runs after this function
    // has returned.
    AlAbrirDialogo([szModelo](QWidget *pDialogo) {
        Activa(pDialogo);
        pDialogo->findChild<QLineEdit *>("ED_NAME")->setFocus();
        Escribe(szModelo);
        Boton(pDialogo, "Aceptar")->click();
    });
}

// Takes one vehicle through its life in the tree: created from the context menu, renamed after
// Return, kept when the deletion is cancelled and finally deleted.
void tst_BuscarFichas::arbol()
{
    VCMapObjeto *pObjeto = L::Objeto(T::Formulario, "F_ARBOL_CLIENTES");
    // Adds a counting handler to the form's design, so it must come before the form is opened.
    const auto activados = L::Cuenta(pObjeto, EMISignalEventoConnect::ItemActivado, "ACTIVADOS");
    for (VCMapObjeto *pConexion : *pObjeto->GetSubcaja(T::EventoConnect)) {
        if (GetSignalEventoConnect(pConexion) == EMISignalEventoConnect::ItemActivado)
            pConexion->SetDataPropiedad(FilaEventoConnect::Control, QString("ARBOL"));
    }
    // Declared after the guard of the counter, so it runs before it: the views close first, and
    // only then are the handler and its variable removed from the form.
    const auto cierra = qScopeGuard([this] { m_cliente.CierraVistas(); });
    VTreeWidget *pArbol = AbreArbol();
    QTreeWidgetItem *pCliente = pArbol->QTreeWidget::currentItem();
    QCOMPARE(pCliente->parent()->childCount(), 25);
    // The client may already have vehicles. The counts below are relative to this number, which is
    // also the position of the new one.
    const int nAntes = pCliente->childCount();

    QContextMenuEvent tecla(QContextMenuEvent::Keyboard, QPoint(5, 5));
    QCoreApplication::sendEvent(pArbol, &tecla);
    auto *pMenu = qobject_cast<QMenu *>(QApplication::activePopupWidget());
    QStringList entradas;
    for (QAction const *pEntrada : pMenu->actions())
        entradas.append(pEntrada->text());
    QCOMPARE(entradas.join('|'), QString("&Alta de Cliente|Nuevo subítem|&Baja de ficha|&Modificación de ficha"));
    // The menu is closed before its action is triggered, so the dialog that follows doesn't open
    // over a popup. The entries can still be used afterwards.
    pMenu->close();
    RellenaVehiculo("Furgoneta");
    pMenu->actions().at(1)->menu()->actions().first()->trigger();
    QCOMPARE(pCliente->childCount(), nAntes + 1);
    QTreeWidgetItem *pVehiculo = pCliente->child(nAntes);
    VCClientFicha vehiculo(Raiz(), TallerFormularios::IdTabla("VEHICULOS"));
    // Kept as a number because the item itself is gone when the last check needs it.
    const unsigned int nDir = VTreeItemRegister::De(pVehiculo)->GetDir();
    QVERIFY(vehiculo.Leer(nDir));
    // The new vehicle must have received the client under which it was created, though the dialog
    // only filled in the model.
    QCOMPARE(TallerFormularios::Texto(vehiculo, "CLIENTES.NAME"), pCliente->text(0));

    QApplication::setActiveWindow(m_cliente.Ventana());
    RellenaVehiculo("Camioneta");
    // The new item is the current one, so Return opens its form. The text in the tree has to
    // change with the record, and the event must run once.
    QTest::keyClick(pArbol, Qt::Key_Return);
    QCOMPARE(pVehiculo->text(0), QString("Camioneta"));
    QCOMPARE(L::Veces(m_cliente.Control(), "ACTIVADOS"), 1);

    for (char const *pszBoton : {"Cancelar", "Eliminar"}) {
        // In the second round this proves that "Cancelar" left the vehicle in place.
        QCOMPARE(pCliente->childCount(), nAntes + 1);
        QApplication::setActiveWindow(m_cliente.Ventana());
        AlAbrirDialogo([pszBoton](QWidget *pDialogo) { Boton(pDialogo, pszBoton)->click(); });
        L::Tecla(Qt::Key_Delete);
    }
    QCOMPARE(pCliente->childCount(), nAntes);
    QVERIFY(!vehiculo.Leer(nDir));
}

void tst_BuscarFichas::arbolConFichaBorrada()
{
    VTreeWidget *pArbol = AbreArbol();
    RellenaVehiculo("Moto");
    // Starts from a vehicle instead of the client. The new record then becomes the current item.
    pArbol->QTreeWidget::setCurrentItem(pArbol->QTreeWidget::currentItem()->child(0));
    pArbol->onFormularioAlta();
    // Becomes null if the item is destroyed, which the last check uses.
    const QPointer<VTreeItemRegister> pMoto = VTreeItemRegister::De(pArbol->QTreeWidget::currentItem());
    QCOMPARE(pMoto->text(0), QString("Moto"));
    QCOMPARE(m_cliente.OtroClienteBorra("VEHICULOS", pMoto->GetDir()), 0);
    // Makes the client take note of the deletion by the other one before the user tries to delete
    // the same record.
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
    const Avisos avisos;
    pArbol->onFormularioBaja();
    QVERIFY(avisos.Textos().startsWith("No se ha podido leer"));
    // The record couldn't be read, so the command stops with a message and the item stays in the
    // tree.
    QVERIFY(pMoto);
}

void tst_BuscarFichas::arbolDesdeScripts()
{
    VCPVControl *pFormulario = qobject_cast<VCPVControl *>(AbreArbol()->parentWidget());
    // The handler isn't connected to any signal: the test runs it directly with
    // EjecutarEventoSlot().
    VCMapObjeto *pSlot = L::Objeto(T::Formulario, "F_ARBOL_CLIENTES")->NewObjeto(T::EventoSlot);
    SetLenguajeEventoSlot(pSlot, 1);
    // Each call adds its result to dice, and one message shows them joined by commas. A new check
    // therefore has to be added at the same place in the expected text. join() writes null and
    // undefined as nothing, which is why that text has gaps.
    SetFileScriptEventoSlot(pSlot, R"(
        importClass("VImage");
        var arbol = theRoot.dataView().control("ARBOL"), patron = arbol.createItemRegPattern(), dice = [patron.flags()];
        dice.push(patron.setTable("TALLERDAT/NADA"), patron.setTable("TALLERDAT/ARTICULOS"));
        patron.setIdFieldText(2, "NAME");
        patron.setIdFieldText(-1, "NAME");
        patron.setIcon(0, new VImage(8, 8));
        patron.setBackgroundColor(1, 0x80102030);
        dice.push(patron.columnCount(), patron.textAlignment(1), patron.backgroundColor(1).toString(16));
        var lista = new VRegisterList(theRoot), leida = new VRegister(theRoot), otra = new VRegister(theRoot);
        lista.setTable("TALLERDAT/ARTICULOS");
        lista.load("ID", []);
        dice.push(arbol.addTopLevelItemRegisterList(lista, patron), arbol.topLevelItemCount);
        var item = arbol.topLevelItem(9), libre = arbol.insertTopLevelItem(0);
        otra.setTable("TALLERDAT/CLIENTES");
        dice.push(item.getRegister(leida), leida.fieldToInt("ID"), item.getRegister(otra), item.text(2) == leida.fieldToString("NAME"));
        libre.setBackgroundColor(0, 16, 32, 48, 128);
        libre.setCheckState(0, 2);
        libre.addChild().setText(0, "hijo");
        arbol.scrollToItem(libre.child(0));
        dice.push(libre.backgroundColor(0).toString(16), libre.checkState(0), libre.isRegisterType(), libre.parentItem(), libre.isExpanded());
        arbol.collapseItem(libre);
        arbol.sortItems(0, 1);
        dice.push(libre.isExpanded(), libre.child(5), theMainWindow.widgetType(arbol) == VMainWindow.WTypeTreeWidget);
        libre.deleteChild(0);
        alert(dice.concat(libre.childCount()).join());
    )");
    const Avisos avisos;
    pFormulario->EjecutarEventoSlot(pSlot, pFormulario, false);
    // Some results to note: the invalid column -1 is ignored, so column 2 makes 3 columns. The
    // pattern returns its colour as ff102030, without the given transparency, while the item keeps
    // 80102030. Article 2 is at index 9, one after the 8 returned by the call that adds the list.
    // Scrolling to a child expands its parent.
    QCOMPARE(avisos.Textos(), QString("45,false,true,3,1,ff102030,8,148,true,2,false,true,80102030,2,false,,true,false,,true,0"));
}

// A list that couldn't be read isn't treated as an empty one.
void tst_BuscarFichas::servidorQueVuelve()
{
    const Avisos avisos;
    // The dialog and the form are opened while the server still runs, so that only the later
    // readings fail.
    Localizador localizador(Raiz(), L::Objeto(T::Localizador, "LOC_ORDENES"));
    const auto pFormulario = AbreAviso(3);
    VDataCatcherEdit *pCazador = Cazador(*pFormulario, "CLIENTES");
    m_cliente.m_servidor.Mata();
    // Makes the locator read its list again, which fails now. The data catcher's list fails in the
    // same way just below.
    localizador.dialogo.onIndiceChanged(0);
    pCazador->showPopup();
    pCazador->hidePopup();
    const QString szCazado = pCazador->text();
    pCazador->findChild<QLineEdit *>()->setText("serr");
    // The edit ends although the search wasn't possible. The field returns to the client it had,
    // instead of losing it as it does when a search finds nobody.
    QVERIFY(!szCazado.isEmpty() && pCazador->FinalEdicion());
    QCOMPARE(pCazador->text(), szCazado);                 // not changed: "serr" couldn't be searched for
    QVERIFY(m_cliente.m_servidor.Empieza());
    // Runs the pending search by hand instead of waiting. All 400 orders must appear, so the
    // failed reading wasn't kept as a result.
    localizador.dialogo.onTimer();
    QCOMPARE(localizador.Rejilla()->listSize(), 400);
    // The data catcher, too, must read again rather than show the list that stayed empty.
    pCazador->showPopup();
    QVERIFY(pCazador->findChild<VCPVControlLista *>()->listSize() > 0);
}

QTEST_MAIN(tst_BuscarFichas)
#include "tst_buscarfichas.moc"
