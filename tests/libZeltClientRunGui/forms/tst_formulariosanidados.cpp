// Forms that contain other records, other views or event handlers. These must follow what the user does.
#include "catalogue/forms/control.h"
#include "catalogue/forms/fichaextension.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/forms/subcontrol.h"
#include "catalogue/frames/action.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/processes/proceso.h"
#include "controls/vcpvcontrollista.h"
#include "dialogosprueba.h"
#include "dialogs/vcformulariodlg.h"
#include "forms/vcpvcontrolformulario.h"
#include "forms/widgets/vboundfieldeditbrowser.h"
#include "forms/widgets/vpushbutton.h"
#include "libZeltBasica/processes/procesotexto.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcmapobjdetabla.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "records/vctabladir.h"
#include "servidorweb.h"
#include "tallerformularios.h"
#include <QHeaderView>
#include <QLineEdit>
#include <QMenu>
#include <QScreen>

using T = EMITipoMapObjeto;
using K = EMITipoControl;
using Formulario = VCPVControlFormulario;
// The rows of clicsSeguidos() carry a value of this enum. QTest::addColumn() and QFETCH keep
// values in a QVariant, so the type must be known to the meta-type system.
Q_DECLARE_METATYPE(EMIComandosControl)

class tst_FormulariosAnidados : public QObject
{
    Q_OBJECT
private slots:
    // Qt Test runs the slots in the order in which they are declared, and records that one test
    // stores are there for the next. altaConSuExtension() expects its new client to get code 201,
    // condicionDePaginaDeExtension() needs that client with the IBAN "ES77", and
    // paginaDeExtensionAlDia() then changes it to "ES88". So don't reorder these slots, and don't
    // add a client in a test before them.
    void initTestCase();
    // Runs before each test and before each data row. Several tests join all messages, require
    // none, or count them, so messages from an earlier test would change their result.
    void init() { m_taller.m_mensajes.clear(); }
    void listaDeUnMaestro();
    void formularioDeUnProceso();
    void maestroAlDia();
    void blancoTecleado();
    void altaConSuExtension();
    void extensionSinRellenar();
    void condicionDePaginaDeExtension();
    void paginaDeExtensionAlDia();
    void extensionQueOtroCreaYBorra();
    void paginaDeExtensionSinGuardar();
    void altaRechazadaBajoBloqueo();
    void clienteBorradoConSuExtension_data();
    void clienteBorradoConSuExtension();
    void extensionDeUnDialogo();
    void ordenCorregidaPorDos();
    void clienteConOtroCodigo();
    void extensionCambiadaMientras();
    void extensionQueNaceConLaFicha();
    void extensionDeQuienCambiaDeCodigo();
    void otroCodigoMientrasTeclea();
    void extensionParaUnProceso();
    void extensionDeOtroCliente();
    void extensionNuevaDejada();
    void extensionCambiadaTrasReinicio();
    void fichaPropiaDentroDeOtra();
    void fichaEnUnFormularioSinTabla();
    void paginaQueRetiene();
    void comandosParaLaLista();
    void procesoBajoBloqueo();
    void clicsSeguidos_data();
    void clicsSeguidos();
    void clienteOcupado();
    void guardadaYOcupado();
    void menuPuestoDespues();
    void fichaQueSobrevive();
    void variableDesdeFuera();
    void manejadorSinFondo();
    void flechasEnLaLista();
    void codigoConFormato();
    void controlesEnUnaCaja();
    void dialogoSinMedidas();
    void dialogoMayorQueLaPantalla();
    void retornoEnUnDialogo();

private:
    // Creates an object in the box "TALLER". The cast to VCMapObjDeTabla isn't checked, so pass a
    // table only for a type that has one, such as a form, a process or a grid. Without a table, a
    // form has no record of its own.
    VCMapObjeto *Nuevo(T eTipo, char const *pszTabla = nullptr)
    {
        VCMapObjeto *pObjeto = GetEstibador()->GetCajaByAlias("TALLER")->NewObjeto(eTipo);
        if (pszTabla)
            static_cast<VCMapObjDeTabla *>(pObjeto)->SetTablaAsociada(m_taller.IdTabla(pszTabla));
        return pObjeto;
    }
    // Creates a process that starts from one record of the given table. Its text has one command
    // per line, with parameters after bars, and leading blanks put a line under the command above
    // it. A process that has to deliver a record also needs Destino and TablaDestino, which the
    // caller sets.
    VCMapObjeto *Proceso(char const *pszTabla, char const *pszTexto)
    {
        VCMapObjeto *pProceso = Nuevo(T::Proceso, pszTabla);
        pProceso->SetDataPropiedad(FilaProceso::Origen, qint8(EMIOrigenDeDatos::Ficha));
        EscribeProceso(pProceso, pszTexto);
        return pProceso;
    }
    // Opens a form for the record with this code, and an empty code begins a new record. The
    // caller owns the form, so the end of the test closes it.
    std::unique_ptr<Formulario> Abre(char const *pszTabla, VCMapObjeto const *pObjeto, char const *pszCodigo)
    {
        auto pFormulario = std::make_unique<Formulario>();
        // QVERIFY can't be used here, because it returns without a value. A form that doesn't open
        // therefore ends the whole run.
        if (!pFormulario->InitOrigenFicha(m_taller.Procesador(pszTabla, pObjeto, pszCodigo)))
            qFatal("the form doesn't open");
        pFormulario->show();
        // setFocus() gives the keyboard focus only in the active window. Without this line,
        // QApplication::focusWidget() could be null and Teclea() wouldn't really enter and leave a
        // field.
        QApplication::setActiveWindow(pFormulario.get());
        return pFormulario;
    }

    // Shared by all tests: the server, the connection and the collected messages. A test that
    // changes a stored record, a style or a table definition leaves it changed unless it restores
    // it.
    TallerFormularios m_taller;
};

// Views and buttons refer to an object by this pair of type and full ID, not by a pointer.
static VCIdentificadorTotal Total(VCMapObjeto const *pObjeto) { return {pObjeto->GetTipo(), pObjeto->GetFullID()}; }

// Creates a child with a fixed identifier, because other objects refer to it by that name: a
// control to its extension, or a button to its event handler.
static VCMapObjeto *Hijo(VCMapObjeto *pEn, T eTipo, char const *pszID)
{
    VCMapObjeto *pHijo = pEn->NewObjeto(eTipo);
    pHijo->SetIdentificadorOnly(VCIdentificadorPrimario(pszID), false);
    return pHijo;
}

// The identifier is also the name of the widget, by which control() and findChild() find it later.
// The content is a formula: "#NAME" is a field of the record, "#CLIENTES.NAME" a field of the
// record that it points to, and "NOTA" without the sign a variable of the form.
static VCMapObjeto *Control(VCMapObjeto *pFormulario, K eTipo, char const *pszID, char const *pszContenido = "")
{
    VCMapObjeto *pControl = Hijo(pFormulario, T::Control, pszID);
    SetTipoControl(pControl, eTipo);
    // The list already contains the new control, so the first one is at y = 30, the second at y =
    // 60. With a height of 26 they don't overlap. Tests in which the place matters call
    // SetRectControl() again.
    SetRectControl(pControl, 0, 30 * pFormulario->GetSublista(T::Control)->size(), 200, 26);
    SetContenidoControl(pControl, VCFormula(pszContenido));
    return pControl;
}

// The list holds what the view shows, optionally preceded by the process that supplies its data.
// With a process and a list, the view shows the records found. With a form alone, it contains that
// form.
static VCMapObjeto *Vista(VCMapObjeto *pFormulario, QList<VCIdentificadorTotal> const &objetos)
{
    VCMapObjeto *pVista = Control(pFormulario, K::VistaDeDatos, "VISTA");
    SetIdObjetosControl(pVista, objetos);
    return pVista;
}

// Makes a control work with another record than that of its form. For an order and the pointer
// "CLIENTES", "#TELEFONO" is then the telephone number of the client. The extension is created
// beside the control and has a fixed identifier, so use this once per form. It is returned without
// flags: the caller sets whether saving the form may create or modify the additional record.
static VCMapObjeto *DeExtension(VCMapObjeto *pControl, char const *pszPuntero)
{
    VCMapObjeto *pExtension = Hijo(pControl->GetObjetoPadre(), T::FichaExtension, "EXTENSION");
    pExtension->SetDataPropiedad(FilaFichaExtension::CampoPuntero, VCIdentificadorPrimario(pszPuntero));
    pControl->SetDataPropiedad(FilaControl::FichaExtension, pExtension->GetIdentificador());
    return pExtension;
}

// Replaces the content of a control as a user does. Ctrl+A selects the old text, so that the first
// key overwrites it, and leaving the control ends the edit. The keys go to the named widget
// itself. For a control with a separate editor inside, see blancoTecleado().
static void Teclea(Formulario &formulario, char const *pszControl, QString const &szTexto)
{
    QWidget *pControl = formulario.control(pszControl);
    pControl->setFocus();
    QTest::keyClick(pControl, Qt::Key_A, Qt::ControlModifier);
    QTest::keyClicks(pControl, szTexto);
    pControl->clearFocus();
}

// The search also goes through inner forms and pages, so the name can be that of a field of a
// contained form. The field must exist and be a QLineEdit.
static QString Texto(QWidget *pFormulario, char const *pszControl) { return pFormulario->findChild<QLineEdit *>(pszControl)->text(); }

void tst_FormulariosAnidados::initTestCase()
{
    QVERIFY(m_taller.Abre());
    // Set once, before the tests create objects in this box and change their properties.
    // extensionQueNaceConLaFicha() does the same for the box of a table before it changes a field.
    GetEstibador()->GetCajaByAlias("TALLER")->m_bBloqueada = true;
}

// The process of the view expects a client, but the form has an order. The extension gives the
// view the order's client as its record. When the user types another client, this record changes
// and the list must be filled again.
void tst_FormulariosAnidados::listaDeUnMaestro()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES");
    Control(pObjeto, K::EdicionNumerica, "CLIENTE", "#CLIENTES");
    DeExtension(Vista(pObjeto, {Total(m_taller.Objeto(T::Proceso, "VEHICULOS_DE_CLIENTE")), Total(m_taller.Objeto(T::ListView, "LV_VEHICULOS"))}),
                "CLIENTES");
    const auto pFormulario = Abre("ORDENES", pObjeto, "1");
    // The model is fetched at each call, so the count is right even if the view gets another model
    // with the new client.
    const auto vehiculos = [&] { return pFormulario->findChild<QAbstractItemView *>()->model()->rowCount(); };
    QCOMPARE(vehiculos(), 1);
    Teclea(*pFormulario, "CLIENTE", "10");
    QCOMPARE(vehiculos(), 2);
}

// The inner form has no record of the order's table. A process reads the client of the order and
// delivers it as a single record, which the inner form shows.
void tst_FormulariosAnidados::formularioDeUnProceso()
{
    VCMapObjeto *pCliente = Nuevo(T::Formulario, "CLIENTES");
    Control(pCliente, K::EdicionAlfabetica, "NOMBRE", "#NAME");
    VCMapObjeto *pProceso = Proceso("ORDENES", "LeerFichaMaestro | CLIENTES\n AddFichaSalida");
    pProceso->SetDataPropiedad(FilaProceso::Destino, qint8(EMIOrigenDeDatos::Ficha));
    // The table of the delivered record must be that of the inner form, or "#NAME" would have no
    // field to refer to.
    pProceso->SetDataPropiedad(FilaProceso::TablaDestino, m_taller.IdTabla("CLIENTES"));
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES");
    Vista(pObjeto, {Total(pProceso), Total(pCliente)});
    const auto pFormulario = Abre("ORDENES", pObjeto, "1");
    QCOMPARE(Texto(pFormulario.get(), "NOMBRE"), m_taller.Guardado("ORDENES", "1", "CLIENTES.NAME"));
    // The same window goes on to another order. The process must run again, otherwise the inner
    // form would still show the client of order 1.
    pFormulario->SetDir(m_taller.Ficha("ORDENES", "2")->GetDir());
    QCOMPARE(Texto(pFormulario.get(), "NOMBRE"), m_taller.Guardado("ORDENES", "2", "CLIENTES.NAME"));
}

// Another user renames the client of an order. The order's form shows nothing of the client but the name.
void tst_FormulariosAnidados::maestroAlDia()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES");
    Control(pObjeto, K::EdicionAlfabetica, "NOMBRE", "#CLIENTES.NAME");
    const auto pFormulario = Abre("ORDENES", pObjeto, "5");
    // The pointer field CLIENTES of the order holds the code of its client, which serves here as
    // the key of the record to change.
    QCOMPARE(m_taller.OtroClienteCambia({"CLIENTES", m_taller.Guardado("ORDENES", "5", "CLIENTES"), "NAME", "OTRO NOMBRE"}), 0);
    // Looks for changes of others now instead of waiting for it, and the form is then refreshed.
    // The later tests use the same two calls after a change that a form has to notice.
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
    pFormulario->Refrescar();
    QCOMPARE(static_cast<QLineEdit *>(pFormulario->control("NOMBRE")->findChild<QLineEdit *>())->text(), QString("OTRO NOMBRE"));
}

// If another user changes the record, the form is refreshed. This mustn't remove a blank that was just typed.
void tst_FormulariosAnidados::blancoTecleado()
{
    // The two kinds of control have different editors, so both are tried. The surname is also used
    // as the new telephone value below: it differs in the two rounds, so the record really changes
    // each time.
    for (auto const &[eTipo, pszApellido] : {std::pair(K::EdicionAlfabetica, "Paz"), {K::CajaDeTexto, "Ruiz"}}) {
        VCMapObjeto *pObjeto = Nuevo(T::Formulario, "CLIENTES");
        Control(pObjeto, eTipo, "NOMBRE", "#NAME");
        const auto pFormulario = Abre("CLIENTES", pObjeto, "6");
        pFormulario->control("NOMBRE")->setFocus();
        QWidget *pNombre = QApplication::focusWidget();   // a text box contains its editor
        QTest::keyClick(pNombre, Qt::Key_A, Qt::ControlModifier);
        QTest::keyClicks(pNombre, "Juan ");
        // The other user changes a field that isn't being edited. The form can take this over
        // without a conflict, but it refreshes while "Juan " is still in the editor.
        QCOMPARE(m_taller.OtroClienteCambia({"CLIENTES", "6", "TELEFONO", pszApellido}), 0);
        GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
        pFormulario->Refrescar();
        // Typing goes on where it stopped. If the refresh had removed the blank, the name would be
        // stored as "JuanPaz" instead of "Juan Paz".
        QTest::keyClicks(pNombre, pszApellido);
        QVERIFY2(pFormulario->saveRegister(), qPrintable(m_taller.m_mensajes.join('\n')));
        QCOMPARE(m_taller.OtroClienteLee({"CLIENTES", "6", "NAME"}), QStringLiteral("Juan %1").arg(pszApellido));
    }
}

// A client and its tax record are entered in one form and stored by one saveRegister(). The new
// client gets its code when it is saved, and the IBAN must then be found through that code.
void tst_FormulariosAnidados::altaConSuExtension()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "CLIENTES");
    Control(pObjeto, K::EdicionAlfabetica, "NIF", "#NIF");
    constexpr unsigned char nAltaDespues = 2;
    DeExtension(Control(pObjeto, K::EdicionAlfabetica, "IBAN", "#IBAN"), "FISCALES")->SetDataPropiedad(FilaFichaExtension::AltaFichaPrincipal, nAltaDespues);
    const auto pFormulario = Abre("CLIENTES", pObjeto, "");
    Teclea(*pFormulario, "NIF", "B1");
    Teclea(*pFormulario, "IBAN", "ES77");
    QVERIFY2(pFormulario->saveRegister(), qPrintable(m_taller.m_mensajes.join('\n')));
    // Read by another client program, so this proves that both records have reached the server and
    // not only the form. Code 201 is the first one after the clients that exist at the start.
    QCOMPARE(m_taller.OtroClienteLee({"CLIENTES", "201", "FISCALES.IBAN"}), QString("ES77"));
}

// A new client has initial values: a date and a tick. These alone mustn't create a client for the order.
void tst_FormulariosAnidados::extensionSinRellenar()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES");
    constexpr unsigned char nAltaPrevia = 1 | 2;
    DeExtension(Control(pObjeto, K::EdicionAlfabetica, "TELEFONO", "#TELEFONO"), "CLIENTES")->SetDataPropiedad(FilaFichaExtension::AltaFichaPrincipal, nAltaPrevia);
    // IsEmpty() takes the index of a field, so the name is looked up in the table.
    const int nCliente = m_taller.Objeto(T::Tabla, "ORDENES")->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario("CLIENTES"));
    // In the first round nothing is typed: the order is stored and its client field stays empty.
    // In the second round the telephone number alone is enough to create a client, and the order
    // must point to it.
    for (const bool bRellena : {false, true}) {
        const auto pFormulario = Abre("ORDENES", pObjeto, "");
        if (bRellena)
            Teclea(*pFormulario, "TELEFONO", "778");
        QVERIFY2(pFormulario->saveRegister(), qPrintable(m_taller.m_mensajes.join('\n')));
        QCOMPARE(pFormulario->GetFicha()->IsEmpty(nCliente), !bRellena);
    }
}

// The condition is evaluated with the record that the page shows. altaConSuExtension() has created it.
void tst_FormulariosAnidados::condicionDePaginaDeExtension()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "CLIENTES");
    VCMapObjeto *pPagina = Hijo(Control(pObjeto, K::SeparadorDeFormularios, "PAGINAS"), T::Subcontrol, "FISCALES");
    SetFormularioSubcontrol(pPagina, m_taller.Objeto(T::Formulario, "S_FISCALES")->GetFullID());
    // IBAN is a field of FISCALES, not of the form's own table. Client 201 has "ES77", so its page
    // is visible. For client 1 the condition is false and the control has no page at all.
    SetCondicionVisibleSubcontrol(pPagina, VCFormula("#IBAN = \"ES77\""));
    QCOMPARE(Abre("CLIENTES", pObjeto, "201")->GetPaginas(0).size(), 1);
    QCOMPARE(Abre("CLIENTES", pObjeto, "1")->GetPaginas(0).size(), 0);
}

// The page of the form shows the tax record of client 201, which altaConSuExtension() has created.
// A change of this record by another user must reach the page, although the client itself hasn't
// changed.
void tst_FormulariosAnidados::paginaDeExtensionAlDia()
{
    const auto pFormulario = Abre("CLIENTES", m_taller.Objeto(T::Formulario, "F_CLIENTE"), "201");
    QCOMPARE(m_taller.OtroClienteCambia({"FISCALES", "201", "IBAN", "ES88"}), 0);
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
    pFormulario->Refrescar();
    QCOMPARE(Texto(pFormulario.get(), "ED_IBAN"), QString("ES88"));
    // Commands of the window apply to the record that the user is editing.
    pFormulario->findChild<QLineEdit *>("ED_IBAN")->setFocus();
    // The focus is on the page, so the active record is the tax record and not the client.
    QVERIFY(pFormulario->GetProcesadorActivo()->EsTuTablaOrigen(m_taller.IdTabla("FISCALES")));

    // The record exists, so nothing is created. The call still returns a record, and the user is
    // told why there isn't a new one.
    QVERIFY(pFormulario->AltaFichaExtensionParaTablaExtension(m_taller.IdTabla("FISCALES")));
    QVERIFY(m_taller.m_mensajes.join("").contains("Ya existe en Datos fiscales"));
}

// Two forms show the same client. One creates the extension record and later deletes it, while the
// other one still works with what it has read.
void tst_FormulariosAnidados::extensionQueOtroCreaYBorra()
{
    const VCIdentificadorRef idFiscales = m_taller.IdTabla("FISCALES");
    const auto pFormulario = Abre("CLIENTES", m_taller.Objeto(T::Formulario, "F_CLIENTE"), "2");
    const auto pOtro = Abre("CLIENTES", m_taller.Objeto(T::Formulario, "F_CLIENTE"), "2");
    QVERIFY(pOtro->AltaFichaExtensionParaTablaExtension(idFiscales));
    // This form doesn't know yet that the record has been created. It must get the stored one,
    // which has an address, instead of failing because of a duplicate.
    VCClientFicha const *pFicha = pFormulario->AltaFichaExtensionParaTablaExtension(idFiscales);
    QVERIFY2(pFicha && pFicha->GetDir(), qPrintable(m_taller.m_mensajes.join('\n')));

    // Both records now have changes: the IBAN in the tax record, which is about to disappear, and
    // the telephone number in the client.
    QTest::keyClicks(pFormulario->findChild<QLineEdit *>("ED_IBAN"), "9");
    Teclea(*pFormulario, "ED_TELEFONO", "947");
    QVERIFY(pOtro->BajaFichaExtensionParaTablaExtension(idFiscales));
    // The first attempt is refused with a message, since the typed IBAN can't be stored any more.
    // The second attempt stores what is left, and the telephone number mustn't be lost on the way.
    QVERIFY(!pFormulario->saveRegister());
    QVERIFY2(m_taller.m_mensajes.last().endsWith("borrada\nDatos fiscales"), qPrintable(m_taller.m_mensajes.last()));
    QVERIFY2(pFormulario->saveRegister(), qPrintable(m_taller.m_mensajes.join('\n')));
    QCOMPARE(m_taller.Guardado("CLIENTES", "2", "TELEFONO"), QString("947"));
}

// The form is asked for unsaved changes before it closes. Changes to an extension record count, too.
void tst_FormulariosAnidados::paginaDeExtensionSinGuardar()
{
    const auto pFormulario = Abre("CLIENTES", m_taller.Objeto(T::Formulario, "F_CLIENTE"), "201");
    QVERIFY(!pFormulario->HayCambiosSinGuardar());
    // The focus stays in the field, so the change must count even before the user leaves it.
    QTest::keyClicks(pFormulario->findChild<QLineEdit *>("ED_IBAN"), "9");
    QVERIFY(pFormulario->HayCambiosSinGuardar());
    // The field's parent is the form of the page, not the outer form.
    auto *pPagina = qobject_cast<Formulario *>(pFormulario->findChild<QLineEdit *>("ED_IBAN")->parentWidget());
    // Both commands are called on the page, but the question must be about the client, the record
    // of the outer form. The answer "No" makes them return false, and the typed change stays for
    // the checks below.
    for (auto pPregunta : {&Formulario::cancelConfirm, &Formulario::eliminateConfirm}) {
        Avisos avisos(QMessageBox::No);
        QVERIFY(!(pPagina->*pPregunta)());
        QVERIFY2(avisos.Textos().contains("Cliente"), qPrintable(avisos.Textos()));
    }
    QVERIFY(pFormulario->saveRegister());
    QVERIFY(!pFormulario->HayCambiosSinGuardar());
}

// Bits that can be combined: DarAlta | Modificar allows both.
constexpr unsigned char DarAlta = 2, Modificar = 8;       // for an additional record: create it, modify it

// The order is refused because another client has the NIF that was typed for its new client. Neither record may stay. After
// the NIF is corrected, each of them is stored once.
void tst_FormulariosAnidados::altaRechazadaBajoBloqueo()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES");
    pObjeto->SetEstilos(VCMapObjeto::BloqueoDuro);
    DeExtension(Control(pObjeto, K::EdicionAlfabetica, "NIF", "#NIF"), "CLIENTES")->SetDataPropiedad(FilaFichaExtension::AltaFichaPrincipal, DarAlta);
    // Opens a new list at each call, so that the count comes from the stored orders. The list
    // belongs to the caller, and the unique_ptr deletes it as soon as the count is read.
    const auto ordenes = [this] { return std::unique_ptr<VCProcesadorListaClient>(m_taller.Lista("ORDENES", "ID", nullptr))->GetTabladir().GetCuenta(); };
    const unsigned int nAntes = ordenes();
    auto pFormulario = Abre("ORDENES", pObjeto, "");
    // A new order that only has its initial values isn't a change yet, so closing it wouldn't
    // raise a question.
    QVERIFY(!pFormulario->HayCambiosSinGuardar());
    Teclea(*pFormulario, "NIF", m_taller.Guardado("CLIENTES", "1", "NIF"));
    QVERIFY(pFormulario->HayCambiosSinGuardar());
    QVERIFY(!pFormulario->saveRegister());
    Teclea(*pFormulario, "NIF", "NUEVO1");
    QVERIFY2(pFormulario->saveRegister(), qPrintable(m_taller.m_mensajes.join('\n')));
    // Read the code while the form still has the order: after SueltaFicha() there may be no record
    // to ask.
    const QString szOrden = m_taller.Texto(*pFormulario->GetFicha(), "ID");
    // The form works under a lock. It must release the order before another client reads it.
    QVERIFY(pFormulario->SueltaFicha());
    QCOMPARE(m_taller.OtroClienteLee({"ORDENES", szOrden, "CLIENTES.NIF"}), QString("NUEVO1"));
    // One more order than before: the refused attempt has left none, and the successful one hasn't
    // stored a second.
    QCOMPARE(ordenes(), nAntes + 1);
}

// The extension record is deleted together with its client, or both stay.
void tst_FormulariosAnidados::clienteBorradoConSuExtension_data()
{
    QTest::addColumn<bool>("bloqueado");
    QTest::addColumn<bool>("conOrdenes");
    // Orders point to the client in the last two rows, and so the server refuses to delete it. The
    // extension record must then survive as well, with a lock and without one.
    QTest::newRow("free") << false << false;
    QTest::newRow("locked") << true << false;
    QTest::newRow("free, with orders") << false << true;
    QTest::newRow("locked, with orders") << true << true;
}

void tst_FormulariosAnidados::clienteBorradoConSuExtension()
{
    QFETCH(bool, bloqueado);
    QFETCH(bool, conOrdenes);
    VCMapObjeto *pObjeto = m_taller.Objeto(T::Formulario, "F_CLIENTE");
    const int nEstilos = pObjeto->GetEstilos();
    // F_CLIENTE is used by other tests too. A failed QVERIFY leaves the function at once, and the
    // guard restores the styles even then.
    const auto repone = qScopeGuard([=] { pObjeto->SetEstilos(nEstilos); });
    pObjeto->SetEstilos(bloqueado ? nEstilos | VCMapObjeto::BloqueoDuro : nEstilos);
    QString szCodigo = conOrdenes ? "5" : "";
    // The client to be deleted is created here and so has no orders. Client 5 has some, and it is
    // the same client in both rows with orders.
    if (!conOrdenes) {
        const auto pNuevo = Abre("CLIENTES", pObjeto, "");
        Teclea(*pNuevo, "ED_NAME", "De paso");
        QVERIFY(pNuevo->saveRegister());
        szCodigo = m_taller.Texto(*pNuevo->GetFicha(), "ID");
        QVERIFY(pNuevo->SueltaFicha());
    }
    const QByteArray baCodigo = szCodigo.toLatin1();
    const auto pFormulario = Abre("CLIENTES", pObjeto, baCodigo);
    // A client that was just created must get its extension record. Client 5 isn't deleted and
    // keeps the record from one row to the next, so no result is required for it.
    QVERIFY(pFormulario->AltaFichaExtensionParaTablaExtension(m_taller.IdTabla("FISCALES")) || conOrdenes);
    QVERIFY(pFormulario->SueltaFicha());
    // Reads the client again after the release, so that the deletion begins with the records as
    // they are stored.
    pFormulario->SetDir(pFormulario->GetDir());
    pFormulario->eliminate();
    QCOMPARE(m_taller.m_mensajes.join("").contains("Error al eliminar"), conOrdenes);
    QVERIFY(pFormulario->SueltaFicha());
    // For a record that doesn't exist, the other client gets an empty text. So both codes must be
    // empty after a deletion, and both must be there after a refusal.
    QCOMPARE(m_taller.OtroClienteLee({"CLIENTES", szCodigo, "ID"}), conOrdenes ? szCodigo : QString());
    QCOMPARE(m_taller.OtroClienteLee({"FISCALES", szCodigo, "ID"}), conOrdenes ? szCodigo : QString());
}

// Only the form that the button opens has a field of the client. The order's form must save it.
void tst_FormulariosAnidados::extensionDeUnDialogo()
{
    VCMapObjeto *pDialogo = Nuevo(T::Formulario, "ORDENES"), *pObjeto = Nuevo(T::Formulario, "ORDENES");
    // The flag is set only in the form of the dialog. The outer form has neither the field nor the
    // extension, and still has to store the telephone number with its order.
    DeExtension(Control(pDialogo, K::EdicionAlfabetica, "TELEFONO", "#TELEFONO"), "CLIENTES")->SetDataPropiedad(FilaFichaExtension::ModificacionFichaPrincipal, Modificar);
    VCMapObjeto *pBoton = Control(pObjeto, K::Boton, "BOTON");
    SetComandoControl(pBoton, EMIComandosControl::MostrarSubformularioModal);
    SetIdObjetoComandoControl(pBoton, Total(pDialogo));
    const auto pFormulario = Abre("ORDENES", pObjeto, "3");
    // Must come before the click, because click() doesn't return until the modal dialog is closed.
    AlAbrirDialogo([](QWidget *p) {
        auto *pDentro = p->findChild<Formulario *>();
        Teclea(*pDentro, "TELEFONO", "600");
        pDentro->accept();
    });
    pFormulario->findChild<QPushButton *>("BOTON")->click();
    QVERIFY(pFormulario->saveRegister());
    QCOMPARE(m_taller.OtroClienteLee({"ORDENES", "3", "CLIENTES.TELEFONO"}), QString("600"));
}

// Two users change an order at the same time, without a lock. One sets another client, the
// other one a vehicle of the old client.
void tst_FormulariosAnidados::ordenCorregidaPorDos()
{
    // Sets one field and stores the record without a lock. The result tells whether the server has
    // accepted it.
    const auto pon = [](auto const &pOrden, char const *pszCampo, QString const &szValor) {
        pOrden->SetCampo(pOrden->GetMapTabla()->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario(pszCampo)), szValor);
        return pOrden->ModificarNoAsegurada();
    };
    const auto pAna = m_taller.Ficha("ORDENES", "6");
    // Removes the vehicle first, and only then does the second user read the order. So both start
    // from the same order without a vehicle.
    QVERIFY(pon(pAna, "VEHICULOS", "0"));
    const auto pLuis = m_taller.Ficha("ORDENES", "6");
    // Always another client than the present one: 9, or 11 if the order already has client 9.
    const QString szCliente = m_taller.Texto(*pAna, "CLIENTES"), szOtro = szCliente == "9" ? "11" : "9";
    QVERIFY(pon(pAna, "CLIENTES", szOtro));
    // Vehicle 1 was chosen for the old client. If it were stored now, the order would combine the
    // new client with a vehicle of the old one.
    QVERIFY(!pon(pLuis, "VEHICULOS", "1"));
    unsigned int nTransaccion = 0;                        // a process that has read the old order can't store the vehicle either
    QVERIFY(m_taller.m_pRaiz->IniciarTransaccion("Proceso", &nTransaccion) && !pLuis->Modificar(nTransaccion));
    // Ends the transaction before the next attempts, which work without one.
    QVERIFY(m_taller.m_pRaiz->AbortarTransaccion(nTransaccion));
    pLuis->MezclaCambiosDeOtros(nullptr);                 // as a form does every few seconds
    // A silent merge must leave this conflict alone. The record keeps the old client, and
    // therefore it still can't be stored in the next line.
    QCOMPARE(m_taller.Texto(*pLuis, "CLIENTES"), szCliente);
    QVERIFY(!pLuis->ModificarNoAsegurada());
    QString szCambios;
    pLuis->MezclaCambiosDeOtros(&szCambios);              // the user gets a message and accepts again
    // With a text to fill, the merge reports the other user's value. From then on the user knows
    // about it, and the next attempt may overwrite it: the order gets the old client back.
    QCOMPARE(szCambios, QString("\nCliente: ") + szOtro);
    QVERIFY(pLuis->ModificarNoAsegurada());
    QCOMPARE(m_taller.OtroClienteLee({"ORDENES", "6", "CLIENTES"}), szCliente);
}

// While a user changes the vehicle of an order, or begins an order, another user gives its client
// a new code. The order must keep the client.
void tst_FormulariosAnidados::clienteConOtroCodigo()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES");
    Control(pObjeto, K::EdicionNumerica, "COCHE", "#VEHICULOS");
    VCMapObjeto const *pTabla = m_taller.Objeto(T::Tabla, "ORDENES");
    // The field of the vehicle comes directly after that of the client in this table.
    const int nCliente = pTabla->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario("CLIENTES")), nCoche = nCliente + 1;
    QString szOrden, szCodigo("900");
    for (int i = 1; szOrden.isEmpty() && i < 300; i++) {  // finds an order whose client has two vehicles
        const auto pOrden = m_taller.Ficha("ORDENES", QByteArray::number(i).constData());
        // A vehicle is found through the client and its number. Number 2 has a registration only
        // if the client has a second vehicle. An order that already has vehicle 2 shows no change
        // and is passed over, as the first round has to make a real change.
        pOrden->SetCampo(nCoche, QString("2"));
        if (!pOrden->HaCambiado(nCoche) || m_taller.Texto(*pOrden, "VEHICULOS.MATRICULA").isEmpty())
            continue;
        szOrden = QString::number(i);
    }
    // The rounds give the order vehicle 2, then take this vehicle away, then enter a new order
    // with vehicle 1. The client gets the codes 901, 902 and 903 one after the other.
    for (auto const &[szDe, szCoche] : {std::pair(szOrden, QString("2")), {szOrden, QString()}, {QString(), QString("1")}}) {
        const auto pFormulario = Abre("ORDENES", pObjeto, szDe.toLatin1().constData());
        VCClientFicha &orden = *pFormulario->GetFicha();
        // A new order has no client yet, and its vehicle could not be found without one.
        if (szDe.isEmpty())
            orden.SetMaestro(nCliente, m_taller.Ficha("CLIENTES", "13").get());
        orden.SetCampo(nCoche, szCoche);
        QCOMPARE(m_taller.Texto(orden, "VEHICULOS.MATRICULA").isEmpty(), szCoche.isEmpty());
        const QString szAntes = m_taller.Texto(orden, "CLIENTES");
        szCodigo = QString::number(szCodigo.toInt() + 1);
        // The form has read the old code, which no longer exists after this line. Saving has to
        // store the order with the new code instead of losing the client or failing.
        QCOMPARE(m_taller.OtroClienteCambia({"CLIENTES", szAntes, "ID", szCodigo}), 0);
        QVERIFY2(pFormulario->saveRegister(), qPrintable(m_taller.m_mensajes.join('\n')));
        QCOMPARE(m_taller.OtroClienteLee({"ORDENES", m_taller.Texto(orden, "ID"), "CLIENTES"}), szCodigo);
    }
}

// A new order has a transaction, and the server doesn't merge changes of other users
// there. The user gets a message instead.
void tst_FormulariosAnidados::extensionCambiadaMientras()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES");
    Control(pObjeto, K::EdicionNumerica, "CLIENTE", "#CLIENTES");
    // The order is new but client 8 exists. So the flag for a new main record has the value
    // Modificar here: storing the new order may change its client.
    DeExtension(Control(pObjeto, K::EdicionAlfabetica, "TELEFONO", "#TELEFONO"), "CLIENTES")->SetDataPropiedad(FilaFichaExtension::AltaFichaPrincipal, Modificar);
    const auto pFormulario = Abre("ORDENES", pObjeto, "");
    Teclea(*pFormulario, "CLIENTE", "8");
    Teclea(*pFormulario, "TELEFONO", "604");
    QCOMPARE(m_taller.OtroClienteCambia({"CLIENTES", "8", "TELEFONO", "605"}), 0);
    m_taller.m_mensajes.clear();
    // The refusal must name the other user's number, 605. The user has then seen it, and saving
    // again stores 604 over it.
    QVERIFY(!pFormulario->saveRegister());
    QVERIFY2(m_taller.m_mensajes.join("").contains("605"), qPrintable(m_taller.m_mensajes.join("")));
    QVERIFY(pFormulario->saveRegister());
    QCOMPARE(m_taller.OtroClienteLee({"CLIENTES", "8", "TELEFONO"}), QString("604"));
}

// The extension record is created together with its client, even if none of its fields was edited.
void tst_FormulariosAnidados::extensionQueNaceConLaFicha()
{
    VCMapObjeto *pIban = m_taller.Objeto(T::Tabla, "FISCALES")->GetObjeto(T::Campo, VCIdentificadorPrimario("IBAN"));
    pIban->GetCaja()->m_bBloqueada = true;
    // The initial value serves as a mark. Nobody types an IBAN in this test, so a stored "ES"
    // proves that the record was created with its initial values.
    pIban->SetDataPropiedad(FilaCampo::ContenidoInicial, VCFormula("\"ES\""));
    // Later tests also create records in FISCALES and must find the field without this initial
    // value.
    const auto repone = qScopeGuard([=] { pIban->SetDataPropiedad(FilaCampo::ContenidoInicial, VCFormula()); });
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "CLIENTES");
    Control(pObjeto, K::EdicionAlfabetica, "NOMBRE", "#NAME");
    DeExtension(Control(pObjeto, K::EdicionAlfabetica, "IBAN", "#IBAN"), "FISCALES")->SetDataPropiedad(FilaFichaExtension::AltaFichaPrincipal, DarAlta);
    const auto pFormulario = Abre("CLIENTES", pObjeto, "");
    Teclea(*pFormulario, "NOMBRE", "Talleres Sol");
    QVERIFY(pFormulario->saveRegister());
    QCOMPARE(m_taller.OtroClienteLee({"FISCALES", m_taller.Texto(*pFormulario->GetFicha(), "ID"), "IBAN"}), QString("ES"));
}

// An extension record has the same code as its client, who gets a new one here. The first code typed belongs to another
// client, whose extension record mustn't be shown. What was typed must be stored with the final code.
void tst_FormulariosAnidados::extensionDeQuienCambiaDeCodigo()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "CLIENTES");
    Control(pObjeto, K::EdicionNumerica, "CODIGO", "#ID");
    VCMapObjeto *pExtension = DeExtension(Control(pObjeto, K::EdicionAlfabetica, "IBAN", "#IBAN"), "FISCALES");
    // Creation is needed for the two clients of the loop, modification for the existing client who
    // changes the code afterwards.
    pExtension->SetDataPropiedad(FilaFichaExtension::AltaFichaPrincipal, DarAlta);
    pExtension->SetDataPropiedad(FilaFichaExtension::ModificacionFichaPrincipal, Modificar);
    for (char const *pszCodigo : {"801", "802"}) {
        const auto pFormulario = Abre("CLIENTES", pObjeto, "");
        Teclea(*pFormulario, "CODIGO", pszCodigo);
        Teclea(*pFormulario, "IBAN", QStringLiteral("ES") + pszCodigo);
        QVERIFY2(pFormulario->saveRegister(), qPrintable(m_taller.m_mensajes.join('\n')));
    }
    const auto pFormulario = Abre("CLIENTES", pObjeto, "801");
    // 802 is the other client's code. If the form looked for the extension record under the typed
    // code, it would now show "ES802" and the next input would overwrite it.
    Teclea(*pFormulario, "CODIGO", "802");
    QCOMPARE(Texto(pFormulario.get(), "IBAN"), QString("ES801"));
    Teclea(*pFormulario, "CODIGO", "803");
    Teclea(*pFormulario, "IBAN", "ES3");
    QVERIFY2(pFormulario->saveRegister(), qPrintable(m_taller.m_mensajes.join('\n')));
    QCOMPARE(m_taller.OtroClienteLee({"CLIENTES", "803", "FISCALES.IBAN"}), QString("ES3"));
    // The other client's record must be as it was, although its code was in the form for a while.
    QCOMPARE(m_taller.OtroClienteLee({"CLIENTES", "802", "FISCALES.IBAN"}), QString("ES802"));
}

// Another user gives the client a new code while a vehicle of this client is being entered. This vehicle, the next one on a
// page and the extension record must still belong to the client.
void tst_FormulariosAnidados::otroCodigoMientrasTeclea()
{
    VCMapObjeto *pRejilla = Nuevo(T::Rejilla, "VEHICULOS");
    SetEditableRejilla(pRejilla, true);
    VCMapObjeto *pMatricula = pRejilla->NewObjeto(T::Columna);
    SetContenidoCuerpoColumna(pMatricula, VCFormula("#MATRICULA"));
    // Both the grid and the column must be editable, otherwise the Insert key below could not
    // begin a line to type in.
    SetEditableCuerpoColumna(pMatricula, true);
    // The same list appears twice, directly on the form and on a page inside it. Both have to
    // follow the client's new code.
    const QList<VCIdentificadorTotal> coches {Total(m_taller.Objeto(T::Proceso, "VEHICULOS_DE_CLIENTE")), Total(pRejilla)};
    VCMapObjeto *pPagina = Nuevo(T::Formulario, "CLIENTES"), *pObjeto = Nuevo(T::Formulario, "CLIENTES");
    Vista(pPagina, coches);
    Vista(pObjeto, coches);
    VCMapObjeto *pExtension = DeExtension(Control(pObjeto, K::EdicionAlfabetica, "IBAN", "#IBAN"), "FISCALES");
    // The client exists but may have no tax record yet, so DarAlta is also set for saving an
    // existing client. The cast is needed because the operator gives an int.
    pExtension->SetDataPropiedad(FilaFichaExtension::ModificacionFichaPrincipal, static_cast<unsigned char>(DarAlta | Modificar));
    SetFormularioSubcontrol(Hijo(Control(pObjeto, K::SeparadorDeFormularios, "PAGINAS"), T::Subcontrol, "UNA"), pPagina->GetFullID());

    const auto pFormulario = Abre("CLIENTES", pObjeto, "17");
    const auto listas = pFormulario->findChildren<VCPVControlLista *>();
    QCOMPARE(listas.size(), 2);
    for (int i : {0, 1}) {
        listas[i]->GetWidgetMain()->setFocus();
        // The focus widget is asked for again before each input, since Insert opens an editor that
        // takes the focus.
        QTest::keyClick(QApplication::focusWidget(), Qt::Key_Insert);
        QTest::keyClicks(QApplication::focusWidget(), "Z");
        // The code changes from 17 to 917 between the "Z" and the "0", in the middle of the first
        // registration. The refresh must neither close the editor nor lose the text, so "Z0" is
        // stored. "Z1" is begun afterwards in the other list.
        if (i == 0) {
            QCOMPARE(m_taller.OtroClienteCambia({"CLIENTES", "17", "ID", "917"}), 0);
            GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
            pFormulario->Refrescar();
        }
        QTest::keyClicks(QApplication::focusWidget(), QString::number(i));
        QTest::keyClick(QApplication::focusWidget(), Qt::Key_Return);
    }
    Teclea(*pFormulario, "IBAN", "ES17");
    pFormulario->accept();
    // Nothing here is a conflict for the user, so the form has to do all this without a message.
    QCOMPARE(m_taller.m_mensajes, QStringList());
    QCOMPARE(m_taller.OtroClienteLee({"FISCALES", "917", "IBAN"}), QString("ES17"));
    QStringList suyos;
    const auto pCoche = m_taller.Ficha("VEHICULOS", "");
    // Goes through the addresses themselves, not through a list of the client, so it depends only
    // on the code stored in each vehicle. Addresses without a record are skipped because Leer()
    // fails.
    for (unsigned int nDir = 1; nDir < 300; nDir++) {
        if (pCoche->Leer(nDir) && m_taller.Texto(*pCoche, "CLIENTES") == "917")
            suyos.append(m_taller.Texto(*pCoche, "MATRICULA"));
    }
    QVERIFY2(suyos.contains("Z0") && suyos.contains("Z1"), qPrintable(suyos.join(' ')));
}

// Fields of an additional record can be edited even if the form doesn't save them: a process may use them.
void tst_FormulariosAnidados::extensionParaUnProceso()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES");
    // No flag is set here, so this is an additional record that the form neither creates nor
    // modifies when it saves.
    DeExtension(Control(pObjeto, K::EdicionAlfabetica, "TELEFONO", "#TELEFONO"), "CLIENTES");
    const auto pFormulario = Abre("ORDENES", pObjeto, "5");
    Teclea(*pFormulario, "TELEFONO", "603");
    QCOMPARE(m_taller.Texto(*pFormulario->GetFichaDelControl(0), "TELEFONO"), QString("603"));
    // Filling the controls again mustn't enable one that was disabled from outside.
    pFormulario->control("TELEFONO")->setEnabled(false);
    pFormulario->FichaToControles(-1);
    QVERIFY(!pFormulario->control("TELEFONO")->isEnabled());
}

// The user edits the client's telephone number, and then selects another client. The form asks whether to save the number.
void tst_FormulariosAnidados::extensionDeOtroCliente()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES");
    Control(pObjeto, K::EdicionNumerica, "CLIENTE", "#CLIENTES");
    VCMapObjeto *pExtension = DeExtension(Control(pObjeto, K::EdicionAlfabetica, "TELEFONO", "#TELEFONO"), "CLIENTES");
    pExtension->SetDataPropiedad(FilaFichaExtension::ModificacionFichaPrincipal, Modificar);
    for (auto const &[eRespuesta, szTelefono] : {std::pair(QMessageBox::Yes, QString("601")), {QMessageBox::No, QString("602")}}) {
        // Read again in each round, because the first one has stored another client. If the order
        // begins with 9, the rounds go from 9 to 11 and back to 9, so there is always a client
        // that is left.
        const QString szCliente = m_taller.Guardado("ORDENES", "4", "CLIENTES"), szOtro = szCliente == "9" ? "11" : "9";
        const auto pFormulario = Abre("ORDENES", pObjeto, "4");
        Teclea(*pFormulario, "TELEFONO", szTelefono);
        Teclea(*pFormulario, "CLIENTE", szOtro);
        const Avisos avisos(eRespuesta);
        pFormulario->accept();
        QVERIFY2(avisos.Textos().contains(szTelefono), qPrintable(avisos.Textos()));
        QCOMPARE(m_taller.OtroClienteLee({"ORDENES", "4", "CLIENTES"}), szOtro);
        // The number goes to the client for whom it was typed, and only after "yes". The newly
        // selected client mustn't get it in either case.
        QCOMPARE(m_taller.OtroClienteLee({"CLIENTES", szCliente, "TELEFONO"}) == szTelefono, eRespuesta == QMessageBox::Yes);
        QVERIFY(m_taller.OtroClienteLee({"CLIENTES", szOtro, "TELEFONO"}) != szTelefono);
    }
}

// The server has restarted and lost the form's locks. Another user has changed the client since: the
// form mustn't overwrite this without a message.
void tst_FormulariosAnidados::extensionCambiadaTrasReinicio()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES");
    pObjeto->SetEstilos(VCMapObjeto::BloqueoDuro);
    DeExtension(Control(pObjeto, K::EdicionAlfabetica, "TELEFONO", "#TELEFONO"), "CLIENTES")
        ->SetDataPropiedad(FilaFichaExtension::ModificacionFichaPrincipal, Modificar);
    const QString szCliente = m_taller.Guardado("ORDENES", "5", "CLIENTES");
    const auto pFormulario = Abre("ORDENES", pObjeto, "5");
    // The form must really have its lock here, or the restart would have nothing to lose.
    QVERIFY(pFormulario->EstaBloqueada());
    Teclea(*pFormulario, "TELEFONO", "700");
    m_taller.m_servidor.Mata();
    QVERIFY(m_taller.m_servidor.Empieza());
    // This change can only succeed because the lock has gone with the old server process.
    QCOMPARE(m_taller.OtroClienteCambia({"CLIENTES", szCliente, "TELEFONO", "701"}), 0);
    m_taller.m_mensajes.clear();
    pFormulario->accept();
    QVERIFY2(m_taller.m_mensajes.join('\n').contains("701"), qPrintable(m_taller.m_mensajes.join('\n')));
    // The refusal has to keep the user's input. The second accept() then stores it knowingly.
    QCOMPARE(Texto(pFormulario.get(), "TELEFONO"), QString("700"));
    pFormulario->accept();
    QVERIFY(pFormulario->SueltaFicha());
    QCOMPARE(m_taller.OtroClienteLee({"CLIENTES", szCliente, "TELEFONO"}), QString("700"));
}

// The user enters a new client and then selects an existing one. The form asks whether to add the new one all the same. If
// the order keeps the new client, it is added without a question.
void tst_FormulariosAnidados::extensionNuevaDejada()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES");
    Control(pObjeto, K::EdicionNumerica, "CLIENTE", "#CLIENTES");
    constexpr unsigned char nAmbas = DarAlta | Modificar;
    DeExtension(Control(pObjeto, K::EdicionAlfabetica, "NIF", "#NIF"), "CLIENTES")->SetDataPropiedad(FilaFichaExtension::AltaFichaPrincipal, nAmbas);
    const auto clientes = [this] { return std::unique_ptr<VCProcesadorListaClient>(m_taller.Lista("CLIENTES", "ID", nullptr))->GetTabladir().GetCuenta(); };
    // The cases are: leave the new client and add it, leave it and drop it, and keep it. In the
    // last case nothing is typed into CLIENTE, and no question may appear, whatever the prepared
    // answer is.
    for (auto const &[eRespuesta, szNif, szOtro] : {std::tuple(QMessageBox::Yes, "NUEVO2", "9"), {QMessageBox::No, "NUEVO3", "9"}, {QMessageBox::No, "NUEVO4", ""}}) {
        const unsigned int nAntes = clientes();
        const auto pFormulario = Abre("ORDENES", pObjeto, "");
        Teclea(*pFormulario, "NIF", szNif);
        if (*szOtro)
            Teclea(*pFormulario, "CLIENTE", szOtro);
        const Avisos avisos(eRespuesta);
        pFormulario->accept();
        QCOMPARE(avisos.Textos().contains(szNif), bool(*szOtro));
        // One client more if the user says yes or if the order keeps the new client, otherwise
        // none.
        QCOMPARE(clientes() - nAntes, eRespuesta == QMessageBox::Yes || !*szOtro ? 1u : 0u);
        const QString szOrden = m_taller.Texto(*pFormulario->GetFicha(), "ID");
        QCOMPARE(m_taller.OtroClienteLee({"ORDENES", szOrden, "CLIENTES.NIF"}) == szNif, !*szOtro);
    }
}

// An order's form contains the form of its client. Accepting the order stores both. So
// does the answer "yes" when the form is closed.
void tst_FormulariosAnidados::fichaPropiaDentroDeOtra()
{
    VCMapObjeto *pCliente = Nuevo(T::Formulario, "CLIENTES");
    Control(pCliente, K::EdicionAlfabetica, "TELEFONO", "#TELEFONO");
    VCMapObjeto *pProceso = Proceso("ORDENES", "LeerFichaMaestro | CLIENTES\n AddFichaSalida");
    pProceso->SetDataPropiedad(FilaProceso::Destino, qint8(EMIOrigenDeDatos::Ficha));
    pProceso->SetDataPropiedad(FilaProceso::TablaDestino, m_taller.IdTabla("CLIENTES"));
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES");
    Vista(pObjeto, {Total(pProceso), Total(pCliente)});
    const auto pFormulario = Abre("ORDENES", pObjeto, "4");
    // The view contains a single form, and so its widget is this form itself.
    auto &cliente = static_cast<Formulario &>(*pFormulario->control("VISTA"));
    Teclea(cliente, "TELEFONO", "1");
    // The outer form must report the inner form's change as its own, otherwise the window could
    // close and lose it.
    QCOMPARE(pFormulario->TerminaEdicion(VCPVControl::eMira), VCPVControl::eSigue);
    pFormulario->accept();
    QCOMPARE(m_taller.OtroClienteLee({"ORDENES", "4", "CLIENTES.TELEFONO"}), QString("1"));
    // With "Cancel" the edit goes on and the stored number stays "1". With "Yes" the edit ends and
    // "2" is stored.
    for (auto const &[eRespuesta, eFinal, pszGuardado] : {std::tuple(QMessageBox::Cancel, VCPVControl::eSigue, "1"), {QMessageBox::Yes, VCPVControl::eNada, "2"}}) {
        Teclea(cliente, "TELEFONO", "2");
        const Avisos avisos(eRespuesta);
        QCOMPARE(pFormulario->TerminaEdicion(VCPVControl::ePregunta), eFinal);
        QVERIFY(avisos.Textos().startsWith("La ficha de Cliente ha cambiado"));
        QCOMPARE(m_taller.OtroClienteLee({"ORDENES", "4", "CLIENTES.TELEFONO"}), QString(pszGuardado));
    }
}

// The outer form has no record, so the inner form has its own. It is saved together with the outer form.
void tst_FormulariosAnidados::fichaEnUnFormularioSinTabla()
{
    VCMapObjeto *pCliente = Nuevo(T::Formulario, "CLIENTES"), *pObjeto = Nuevo(T::Formulario);
    Control(pCliente, K::EdicionAlfabetica, "NOMBRE", "#NAME");
    SetModoCargaControl(Vista(pObjeto, {Total(pCliente)}), EMIModoCargaControl::AlMostrarLaPrimeraVez);
    Formulario formulario;
    QVERIFY(formulario.InitSinOrigen(new VCProcesadorSinOrigenClient(m_taller.m_pRaiz, pObjeto)));
    formulario.show();
    QApplication::setActiveWindow(&formulario);
    auto *pDentro = formulario.findChild<Formulario *>("VISTA");
    QVERIFY(pDentro);
    Teclea(*pDentro, "NOMBRE", "NUEVA, Rosa");
    // Saves without closing, so that the inner form and its record can still be examined.
    formulario.acceptNoClose();
    // A record has an address only after it is stored. The new client must therefore have one,
    // although the command was given to the outer form.
    QVERIFY2(pDentro->GetDir(), qPrintable(m_taller.m_mensajes.join('\n')));
    QCOMPARE(m_taller.OtroClienteLee({"CLIENTES", TallerFormularios::Texto(*pDentro->GetFicha(), "ID"), "NAME"}), QString("NUEVA, Rosa"));
}

// The page's handler can refuse another record. While it runs, the form still has the old one.
void tst_FormulariosAnidados::paginaQueRetiene()
{
    VCMapObjeto *pPagina = Nuevo(T::Formulario, "CLIENTES"), *pObjeto = Nuevo(T::Formulario, "CLIENTES");
    VCMapObjeto *pConexion = pPagina->NewObjeto(T::EventoConnect);
    // Refuses the change if the present record has code 2. From 1 to 2 the handler still sees 1
    // and agrees, from 2 to 3 it sees 2 and refuses. If it saw the new record instead, the results
    // would be the other way round.
    EscribeProceso(Hijo(pPagina, T::EventoSlot, "RETIENE"), "If | #ID = 2\n SetRetornoProcesoNo");
    pConexion->SetDataPropiedad(FilaEventoConnect::Senal, static_cast<signed char>(EMISignalEventoConnect::ItemPreCambioSeleccionado));
    pConexion->SetDataPropiedad(FilaEventoConnect::ManejadorDeEvento, VCIdentificadorPrimario("RETIENE"));
    SetFormularioSubcontrol(Hijo(Control(pObjeto, K::SeparadorDeFormularios, "PAGINAS"), T::Subcontrol, "UNA"), pPagina->GetFullID());
    const auto pFormulario = Abre("CLIENTES", pObjeto, "1");
    QVERIFY(pFormulario->SetDir(2));
    QVERIFY(!pFormulario->SetDir(3));
    QCOMPARE(pFormulario->GetDir(), 2u);
}

// Filter, sort and the two commands that modify a field are given to the outer form, but they are
// meant for the list that has the focus. Each must open its dialog for the list.
void tst_FormulariosAnidados::comandosParaLaLista()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES");
    Vista(pObjeto, {Total(m_taller.Objeto(T::Proceso, "LINEAS_DE_ORDEN")), Total(m_taller.Objeto(T::Rejilla, "REJ_LINEAS"))});
    const auto pFormulario = Abre("ORDENES", pObjeto, "360");
    pFormulario->control("VISTA")->setFocus();
    int nPreguntas = 0;
    for (auto pComando : {&Formulario::onFiltrar, &Formulario::onOrdenar, &Formulario::onModificarCampo, &Formulario::onModificarCampoSi}) {
        // One preparation per command, made before it runs, as the command waits for its dialog.
        // close() returns true if the dialog has accepted it, which adds 1, so four commands must
        // give 4.
        AlAbrirDialogo([&nPreguntas](QWidget *pDialogo) { nPreguntas += pDialogo->close(); });
        (pFormulario.get()->*pComando)();
    }
    QCOMPARE(nPreguntas, 4);
}

// A process changes the lines of the order. The form must show them before the transaction is committed.
void tst_FormulariosAnidados::procesoBajoBloqueo()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES");
    pObjeto->SetEstilos(VCMapObjeto::BloqueoDuro);
    Vista(pObjeto, {Total(m_taller.Objeto(T::Proceso, "LINEAS_DE_ORDEN")), Total(m_taller.Objeto(T::Rejilla, "REJ_LINEAS"))});
    VCMapObjeto *pBoton = Control(pObjeto, K::Boton, "REGALAR");
    SetComandoControl(pBoton, EMIComandosControl::EjecutarProceso);
    // Sets DTO to 100 in each line of the order, which brings the sum of the lines from 643.32 to
    // 0.
    SetIdObjetoComandoControl(pBoton, Total(Proceso("ORDENES", "CargarHistorico | LINEAS\n RecorrerListaLecturaEscritura\n  ModificarCampo | DTO | 100")));
    const auto pFormulario = Abre("ORDENES", pObjeto, "360");
    const auto suma = [&] {
        // The footer of the grid is the last header view, and its last section shows the sum. The
        // text is formatted for the user, so QLocale has to read it.
        QHeaderView const *pPie = pFormulario->findChildren<QHeaderView *>().last();
        return QLocale().toDouble(pPie->model()->headerData(pPie->count() - 1, Qt::Horizontal).toString());
    };
    // The list may be filled later by the event loop, so the test waits for the value instead of
    // reading it once.
    QTRY_COMPARE(suma(), 643.32);
    pFormulario->findChild<QPushButton *>("REGALAR")->click();
    QTRY_COMPARE(suma(), 0.0);
    // Gives up the changes. The tests that follow use order 360 again.
    pFormulario->undo();
}

// Adds a button and the event handler that its click runs. The name "PULSADO" is also used by
// tests that call the handler from itself or connect it to a signal.
static VCMapObjeto *BotonConManejador(VCMapObjeto *pFormulario, char const *pszTexto)
{
    VCMapObjeto *pBoton = Control(pFormulario, K::Boton, "BOTON");
    SetComandoControl(pBoton, EMIComandosControl::EjecutarManejadorDeEvento);
    EscribeProceso(Hijo(pFormulario, T::EventoSlot, "PULSADO"), pszTexto);
    SetIDEventoComandoControl(pBoton, VCIdentificadorPrimario("PULSADO"));
    return pBoton;
}

// Fast clicks on a button. A process that only changes the form runs each time, for example to add 1. A process
// runs once if it writes records or accesses another computer. An event handler can write at each click, as at
// a till, but accesses other computers once.
void tst_FormulariosAnidados::clicsSeguidos_data()
{
    QTest::addColumn<EMIComandosControl>("comando");
    QTest::addColumn<QByteArray>("masCosas");
    QTest::addColumn<double>("suma");
    // %1 and %2 stand for the address and the target file. Both are known only while the test
    // runs, so clicsSeguidos() fills them in.
    const QByteArray baEscribe = "CargarHistorico | LINEAS\n RecorrerListaLecturaEscritura\n  ModificarCampo | DTO | 7", baBaja = "GetFicheroURL | \"%1\" | \"%2\" | OK";
    // The last column is the number of runs that two fast clicks may cause, since each run adds 1
    // to the total.
    QTest::newRow("process") << EMIComandosControl::EjecutarProceso << QByteArray() << 2.0;
    QTest::newRow("process that writes") << EMIComandosControl::EjecutarProceso << baEscribe << 1.0;
    QTest::newRow("process that fetches") << EMIComandosControl::EjecutarProceso << baBaja << 1.0;
    QTest::newRow("handler that writes") << EMIComandosControl::EjecutarManejadorDeEvento << baEscribe << 2.0;
    QTest::newRow("handler that fetches") << EMIComandosControl::EjecutarManejadorDeEvento << baBaja << 1.0;
    QTest::newRow("handler of the click that fetches") << EMIComandosControl::Menu << baBaja << 1.0;
}

void tst_FormulariosAnidados::clicsSeguidos()
{
    QFETCH(EMIComandosControl, comando);
    QFETCH(QByteArray, masCosas);
    ServidorWeb web;
    const QTemporaryDir carpeta;
    masCosas.replace("%1", web.Sirve("/", "").toEncoded()).replace("%2", carpeta.filePath("f").toUtf8());
    const QByteArray baProceso = "ModificarCampo | TOTAL | #TOTAL + 1\n" + masCosas;
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES"), *pBoton = BotonConManejador(pObjeto, baProceso);
    // Replaces the command that BotonConManejador() has set, so that one button serves for the
    // process, the handler and the plain click.
    SetComandoControl(pBoton, comando);
    if (comando == EMIComandosControl::EjecutarProceso)
        SetIdObjetoComandoControl(pBoton, Total(Proceso("ORDENES", baProceso)));
    if (comando == EMIComandosControl::Menu) {            // this button has no menu: its click calls an event handler
        VCMapObjeto *pConexion = pObjeto->NewObjeto(T::EventoConnect);
        pConexion->SetDataPropiedad(FilaEventoConnect::Control, QString("BOTON"));
        pConexion->SetDataPropiedad(FilaEventoConnect::Senal, static_cast<signed char>(EMISignalEventoConnect::BotonPulsado));
        pConexion->SetDataPropiedad(FilaEventoConnect::ManejadorDeEvento, VCIdentificadorPrimario("PULSADO"));
    }
    const auto pFormulario = Abre("ORDENES", pObjeto, "360");
    QWidget *pPulsado = pFormulario->GetWidgetControl(0);
    const double nAntes = m_taller.Texto(*pFormulario->GetFicha(), "TOTAL").toDouble();
    // Two fast clicks. The second one begins with a double-click event, as Qt sends it to a widget
    // in place of a second press, and so its release follows separately.
    QTest::mouseClick(pPulsado, Qt::LeftButton);
    QTest::mouseDClick(pPulsado, Qt::LeftButton);
    QTest::mouseRelease(pPulsado, Qt::LeftButton);
    QTEST(m_taller.Texto(*pFormulario->GetFicha(), "TOTAL").toDouble() - nAntes, "suma");
    // The total was changed only in the form, and order 360 must keep its stored value.
    pFormulario->undo();
}

// The process adds 100 to the order and then finds its client locked. If the user lets it begin again, the order gets 100
// only once. If the user gives up, it gets nothing.
void tst_FormulariosAnidados::clienteOcupado()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES");
    VCMapObjeto *pBoton = Control(pObjeto, K::Boton, "SUMAR");
    SetComandoControl(pBoton, EMIComandosControl::EjecutarProceso);
    SetIdObjetoComandoControl(pBoton, Total(Proceso("ORDENES", "ModificarCampo | TOTAL | #TOTAL + 100\nModificarFichaMaestro | CLIENTES\n  ModificarCampo | TELEFONO | \"555\"")));
    const auto pFormulario = Abre("ORDENES", pObjeto, "360");
    const double nAntes = m_taller.Texto(*pFormulario->GetFicha(), "TOTAL").toDouble();
    // This is the client that the process will try to modify. The lock is taken on this copy,
    // under a transaction of its own.
    const auto pCliente = m_taller.Ficha("CLIENTES", m_taller.Texto(*pFormulario->GetFicha(), "CLIENTES").toLatin1().constData());
    // With 0, the first question is answered "no" and the total stays as it was. With 2, the first
    // "yes" finds the lock still there and leads to a second question. The lock is released before
    // the second "yes", and the third run succeeds. That makes two questions and a total 100
    // higher, not 300.
    for (int nRespuestas : {0, 2}) {                      // times that the user lets the process begin again
        unsigned int nTransaccion = 0;
        QVERIFY(m_taller.m_pRaiz->IniciarTransaccion("Otro", &nTransaccion) && pCliente->LockLeer(pCliente->GetDir(), nTransaccion));
        int nPreguntas = 0;
        QTimer usuario;
        // click() returns only after the process has ended, and the question appears meanwhile.
        // The timer therefore plays the user: every 20 ms it looks for an open question.
        usuario.callOnTimeout([&] {
            auto *pPregunta = qobject_cast<QMessageBox *>(QApplication::activeModalWidget());
            if (!pPregunta)
                return;
            const bool bSi = nPreguntas++ < nRespuestas;
            // The lock must go before the button is pressed, because the process begins again
            // right after the answer. std::exchange sets the number to 0, so the transaction is
            // ended only once.
            if (nPreguntas >= nRespuestas && nTransaccion)
                m_taller.m_pRaiz->AbortarTransaccion(std::exchange(nTransaccion, 0));
            pPregunta->button(bSi ? QMessageBox::Yes : QMessageBox::No)->click();
        });
        usuario.start(20);
        pFormulario->findChild<QPushButton *>("SUMAR")->click();
        QCOMPARE(nPreguntas, qMax(1, nRespuestas));
        QCOMPARE(m_taller.Texto(*pFormulario->GetFicha(), "TOTAL").toDouble() - nAntes, nRespuestas ? 100.0 : 0.0);
    }
    // The client is already stored by the process, while the order is still unsaved in the form.
    // undo() gives up the order's 100.
    QCOMPARE(m_taller.Guardado("CLIENTES", m_taller.Texto(*pCliente, "ID").toLatin1().constData(), "TELEFONO"), QString("555"));
    pFormulario->undo();
}

// A button gets its menu while the form is already open. An action of this menu must still reach
// the form, which reports it with its signal.
void tst_FormulariosAnidados::menuPuestoDespues()
{
    VCMapObjeto *pAviso = Nuevo(T::Proceso), *pAccion = Nuevo(T::Action), *pMenu = Nuevo(T::Menu);
    SetIdObjetosAction(pAccion, {Total(pAviso)});
    VCMapObjeto *pLanzador = pMenu->NewObjeto(T::LanzadorAction);
    SetEstiloLanzadorAction(pLanzador, EMIEstiloLanzadorAction::Accion);
    SetActionLanzadorAction(pLanzador, pAccion->GetFullID());
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "CLIENTES");
    Control(pObjeto, K::Boton, "BOTON");
    const auto pFormulario = Abre("CLIENTES", pObjeto, "1");
    int nDisparos = 0;
    connect(pFormulario.get(), &VCPVControl::signalDispararObjetos, this, [&nDisparos] { nDisparos++; });
    auto *pBoton = pFormulario->findChild<VPushButton *>("BOTON");
    // The menu is named by the alias of its box and its own identifier.
    pBoton->setMenu("TALLER/" + pMenu->GetIdentificador().GetTexto());
    pBoton->menu()->actions().first()->trigger();
    QTRY_COMPARE(nDisparos, 1);
}

// An order that gets another client loses its vehicle, but only while the order is in a
// form. This record outlives its form.
void tst_FormulariosAnidados::fichaQueSobrevive()
{
    const auto pFicha = m_taller.Ficha("ORDENES", "1");
    auto *pProcesador = m_taller.Procesador("ORDENES", Nuevo(T::Formulario, "ORDENES"), "1");
    // The form works on this record instead of one of its own. The record belongs to the test and
    // is still there when the form is gone.
    pProcesador->SetFichaDeTrabajo(pFicha.get());
    // The temporary form is destroyed at the end of this statement.
    QVERIFY(Formulario().InitOrigenFicha(pProcesador));
    pFicha->SetCampo(pFicha->GetMapTabla()->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario("CLIENTES")), VCDato(10));
    // The vehicle would be lost if something of the form still watched the record after its end.
    QCOMPARE(m_taller.Texto(*pFicha, "VEHICULOS"), QString("1"));
}

// The handler saves the form and then finds the client locked. It isn't repeated without a question, because the saved
// order can't be undone. The order stays as it was saved.
void tst_FormulariosAnidados::guardadaYOcupado()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES");
    // The order of the commands matters: the 100 is stored before the locked client is reached.
    // clienteOcupado() has no such step between them, and there the process can begin again.
    BotonConManejador(pObjeto, "ModificarCampo | TOTAL | #TOTAL + 100\nInterfazGuardarFicha\nModificarFichaMaestro | CLIENTES\n  ModificarCampo | TELEFONO | \"1\"");
    const auto pFormulario = Abre("ORDENES", pObjeto, "361");
    const double nAntes = m_taller.Texto(*pFormulario->GetFicha(), "TOTAL").toDouble();
    const auto pCliente = m_taller.Ficha("CLIENTES", m_taller.Texto(*pFormulario->GetFicha(), "CLIENTES").toLatin1().constData());
    unsigned int nTransaccion = 0;
    QVERIFY(m_taller.m_pRaiz->IniciarTransaccion("Otro", &nTransaccion) && pCliente->LockLeer(pCliente->GetDir(), nTransaccion));
    QString szPregunta;
    AlAbrirDialogo([&](QWidget *pDialogo) {
        szPregunta = static_cast<QMessageBox *>(pDialogo)->text();
        static_cast<QMessageBox *>(pDialogo)->button(QMessageBox::No)->click();
    });
    pFormulario->findChild<QPushButton *>("BOTON")->click();
    // The question must warn that the saved part stays. The answer is "no", so the handler doesn't
    // add a second 100.
    QVERIFY2(szPregunta.contains("No se deshace"), qPrintable(szPregunta));
    QCOMPARE(m_taller.Texto(*pFormulario->GetFicha(), "TOTAL").toDouble() - nAntes, 100.0);
    QCOMPARE(m_taller.Guardado("ORDENES", "361", "TOTAL").toDouble() - nAntes, 100.0);
    QVERIFY(m_taller.m_pRaiz->AbortarTransaccion(nTransaccion));
}

// A handler of the outer form sets a variable of the form inside the view. It names the control
// first and then the variable, and the field that shows the variable must follow at once.
void tst_FormulariosAnidados::variableDesdeFuera()
{
    VCMapObjeto *pDentro = Nuevo(T::Formulario);
    CreaVariable(pDentro, "NOTA", EMITipoVariable::Alfabetico);
    Control(pDentro, K::EdicionAlfabetica, "NOTA", "NOTA");
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "CLIENTES");
    Vista(pObjeto, {Total(pDentro)});
    BotonConManejador(pObjeto, "InterfazSetVariableLocal | VISTA | NOTA | \"nueva\"");
    const auto pFormulario = Abre("CLIENTES", pObjeto, "1");
    pFormulario->findChild<QPushButton *>("BOTON")->click();
    QCOMPARE(Texto(pFormulario.get(), "NOTA"), QString("nueva"));
}

// The handler calls itself twice. If only the innermost call were stopped, the calls would never end.
void tst_FormulariosAnidados::manejadorSinFondo()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "CLIENTES");
    // Two calls at each level double the work: at a depth of 20 there would be 2^20, about a
    // million calls. So the stop has to end the whole chain, and the single message below shows
    // that it does.
    BotonConManejador(pObjeto, "InterfazEjecutarManejadorEvento | PULSADO\nInterfazEjecutarManejadorEvento | PULSADO");
    Abre("CLIENTES", pObjeto, "1")->findChild<QPushButton *>("BOTON")->click();
    QTRY_COMPARE(m_taller.m_mensajes.size(), 1);
}

// The box and the layout both contain the control. When the form is deleted, nothing may be deleted twice.
void tst_FormulariosAnidados::controlesEnUnaCaja()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "CLIENTES");
    SetTipoLayoutFormulario(pObjeto, EMITipoLayout::Vertical);
    SetRectControl(Control(pObjeto, K::CajaDeGrupo, "CAJA"), 0, 0, 300, 200);
    VCMapObjeto *pColumna = Control(pObjeto, K::Layout, "COLUMNA");
    SetRectControl(pColumna, 10, 10, 280, 180);
    SetTipoLayoutControl(pColumna, EMITipoLayout::Vertical);
    Control(pObjeto, K::EdicionAlfabetica, "NOMBRE", "#NAME");
    // Control() has placed it at x = 0, left of the layout, which begins at x = 10. From (20, 20)
    // with a size of 200 x 26 it lies inside both the layout and the box.
    SetRectControl(pObjeto->GetSublista(T::Control)->last(), 20, 20, 200, 26);
    const auto pFormulario = Abre("CLIENTES", pObjeto, "1");
    const QPointer<QWidget> pNombre = pFormulario->control("NOMBRE");
    // The box has to be the parent although the layout arranges the control. The form is deleted
    // at the end of the test, where a second deletion would show.
    QCOMPARE(pNombre->parentWidget(), pFormulario->control("CAJA"));
}

// The program waits for the dialog, so the user must be able to see and close it.
void tst_FormulariosAnidados::dialogoSinMedidas()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "CLIENTES");
    // No height and no title bar: with such a size the dialog would be invisible, and there would
    // be nothing to close it with.
    SetAltoFormulario(pObjeto, 0);
    pObjeto->SetEstilos(pObjeto->GetEstilos() | VCMapObjeto::SinBarraTitulo);
    VCFormularioDlg dialogo;
    QVERIFY(dialogo.InitOrigenFicha(m_taller.Procesador("CLIENTES", pObjeto, "1")));
    QVERIFY(!dialogo.size().isEmpty());
    // The dialog may correct the size but has to respect the missing title bar.
    QVERIFY(!(dialogo.windowFlags() & Qt::WindowTitleHint));
}

// Tab leads to the last field, and the dialog scrolls to show it.
void tst_FormulariosAnidados::dialogoMayorQueLaPantalla()
{
    const QSize pantalla = QGuiApplication::primaryScreen()->availableSize();
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "CLIENTES");
    SetAltoFormulario(pObjeto, pantalla.height() + 300);
    // One field at the top and one below the edge of the screen. With 1000 pixels available, the
    // second is at y = 1200 in a form 1300 high.
    for (const int y : {10, pantalla.height() + 200}) {
        Control(pObjeto, K::EdicionAlfabetica, y == 10 ? "ARRIBA" : "ABAJO", "#NAME");
        SetRectControl(pObjeto->GetSublista(T::Control)->last(), 10, y, 200, 26);
    }
    VCFormularioDlg dialogo;
    QVERIFY(dialogo.InitOrigenFicha(m_taller.Procesador("CLIENTES", pObjeto, "1")));
    dialogo.show();
    QApplication::setActiveWindow(&dialogo);
    QVERIFY(dialogo.height() <= pantalla.height());
    QWidget const *pAbajo = dialogo.GetFormulario()->control("ABAJO");
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_Tab);
    // The focus may be in the control itself or in an editor inside it.
    QVERIFY(pAbajo->isAncestorOf(QApplication::focusWidget()) || pAbajo == QApplication::focusWidget());
    // The upper left corner of the field, in coordinates of the dialog, must be in its visible
    // area. Without scrolling it would be far below.
    QVERIFY(dialogo.rect().contains(pAbajo->mapTo(&dialogo, QPoint())));
}

// Return presses "Aceptar", even if another button has the focus when the dialog opens.
void tst_FormulariosAnidados::retornoEnUnDialogo()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "CLIENTES");
    BotonConManejador(pObjeto, "");
    Control(pObjeto, K::EdicionAlfabetica, "NOMBRE", "#NAME");
    SetComandoControl(Control(pObjeto, K::Boton, "ACEPTAR"), EMIComandosControl::Aceptar);
    VCFormularioDlg dialogo;
    QVERIFY(dialogo.InitOrigenFicha(m_taller.Procesador("CLIENTES", pObjeto, "1")));
    // Focused before the dialog is shown, because a focused push button in a dialog can become the
    // default one, and Return would then press it instead of "Aceptar".
    dialogo.GetFormulario()->control("BOTON")->setFocus();
    dialogo.show();
    QApplication::setActiveWindow(&dialogo);
    dialogo.GetFormulario()->control("NOMBRE")->setFocus();
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_Return);
    QTRY_VERIFY(!dialogo.isVisible());
}

// A master's code can be typed with the prefix with which it is shown, or like any other number.
void tst_FormulariosAnidados::codigoConFormato()
{
    VCMapObjeto *pObjeto = Nuevo(T::Formulario, "ORDENES");
    // The control shows the code through the pointer, and what is typed there must select the
    // client of the order.
    VCMapObjeto *pControl = Control(pObjeto, K::EdicionNumerica, "CLIENTE", "#CLIENTES.ID");
    SetFormatoNumericoControl(pControl, EMITipoFormatoNumerico::Local);
    SetPrefijoControl(pControl, VCFormula("\"N. \""));
    const auto pFormulario = Abre("ORDENES", pObjeto, "20");
    // The inputs give the codes 7, 8, 9 and 12. "9,0" is 9 written with a decimal comma, and
    // whatever was typed, the field then shows the code with its prefix, for example "N. 9".
    for (char const *pszTecleado : {"7", "N. 8", "9,0", "12"}) {
        Teclea(*pFormulario, "CLIENTE", pszTecleado);
        const QString szCodigo = QString(pszTecleado).remove("N. ").remove(",0");
        QCOMPARE(TallerFormularios::Texto(*pFormulario->GetFicha(), "CLIENTES"), szCodigo);
        QCOMPARE(Texto(pFormulario->control("CLIENTE"), "qt_spinbox_lineedit"), "N. " + szCodigo);
    }
    // This isn't a number. The order must be left without a client, code 0, rather than get client
    // 7 from the first character.
    Teclea(*pFormulario, "CLIENTE", "7a");
    QCOMPARE(TallerFormularios::Texto(*pFormulario->GetFicha(), "CLIENTES"), QString("0"));
}

// The arrow keys select records in the drop-down list of an editor. It is the editor of a column with a menu button.
void tst_FormulariosAnidados::flechasEnLaLista()
{
    VCMapObjeto const *pColumna = GetColumnaRejilla(m_taller.Objeto(T::Rejilla, "REJ_LINEAS"), 1);
    // An empty line supplies the record for the editor. It is declared before the browser and so
    // outlives it, since the editor works on this record.
    const std::unique_ptr<VCProcesadorFichaClient> pLinea(m_taller.Procesador("LINEAS", Nuevo(T::Formulario, "LINEAS"), ""));
    VBoundFieldEditBrowser navegador;
    auto *pEditor = navegador.findChild<VBoundFieldEdit *>();
    navegador.Init(pColumna, pLinea.get());
    navegador.SetCaptureAndSendTabs();
    pEditor->SetFicha(pLinea->GetClientFicha());
    navegador.show();
    navegador.showPopup();
    // The key goes to the editor, not to the list, as it does when a user types there. It must
    // still move the selection of the open list, and the editor takes the text of the selected
    // record.
    QTest::keyClick(pEditor, Qt::Key_Down);
    QCOMPARE(navegador.text(), QString("Aceite 10"));
}

// Creates the QApplication that the widgets need. The moc file is included below because the class
// with Q_OBJECT is defined in a source file.
QTEST_MAIN(tst_FormulariosAnidados)
#include "tst_formulariosanidados.moc"
