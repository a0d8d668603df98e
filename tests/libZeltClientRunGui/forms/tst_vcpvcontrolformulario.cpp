// Forms with records of a real server: input, saving, and changes by others.
#include "dialogosprueba.h"
#include "tallerformularios.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/frames/action.h"
#include "catalogue/graphics/dibujo.h"
#include "dialogs/vcformulariodlg.h"
#include "forms/vcpvcontrolformulario.h"
#include "forms/widgets/vboundfieldedit.h"
#include "controls/grids/vcpvcontrolrejilla.h"
#include "processes/vctransaccionexception.h"
#include "script/records/vregister.h"
#include "shell/editors/vdateedit.h"
#include "shell/editors/vnumberspinbox.h"
#include <QAbstractItemView>
#include <QComboBox>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QTabBar>
#include <QTabWidget>
#include <QTextEdit>
#include <QToolButton>
#include <QToolTip>

using Acepta = void (*)(VCFormularioDlg &);
// Registers the function pointer with Qt's type system, without which addColumn and QFETCH
// couldn't carry it in a test row. The lambdas of the rows capture nothing, so they convert to it.
Q_DECLARE_METATYPE(Acepta)

class tst_VCPVControlFormulario : public QObject
{
    Q_OBJECT
private slots:
    // Runs once, before the tests. They share this one server, so what a test saves is still there
    // for the tests after it. If this fails, Qt Test runs none of them.
    void initTestCase() { QVERIFY(m_taller.Abre()); }
    // Runs before each test and each data row, so that a comparison with m_mensajes sees the
    // messages of the present test alone.
    void init() { m_taller.m_mensajes.clear(); }
    void aceptarSinTocar();
    void guardaLoTecleado();
    void loQueNoCabe();
    void valorFueraDeRango();
    void altaNueva();
    void altaDesdeAltaNueva();
    void altaRechazada();
    void maestroTecleado();
    void maestroPegado();
    void maestroDesconocido();
    void maestroDeVuelta();
    void maestroDesconocidoAlAceptar_data();
    void maestroDesconocidoAlAceptar();
    void articuloDesconocidoAlAceptar();
    void maestroDeLaLista();
    void maestroSinLetras();
    void registrosDeScripts();
    void paginas();
    void cortarYPegar();
    void tablaDeExtension();
    void lineasYTotal();
    void pulsadosSeguidos();
    void lineasDeshechas();
    void deshacer();
    void fichaOcupada();
    void otraFicha();
    void fichaBorrada();
    void cerrarConCambios_data();
    void cerrarConCambios();
    void eliminar();
    void transaccionDeshecha();
    void servidorCaido();

private:
    // Opens the form of the record with code pszCodigo. An empty code opens it for a new record.
    // The result is null if the record can't be opened, for example because it is locked. The
    // caller owns the dialog, and deleting it commits what the form has saved, so many tests call
    // reset() before they read the record again.
    std::unique_ptr<VCFormularioDlg> Abre(char const *pszTabla, char const *pszFormulario, char const *pszCodigo)
    {
        auto pDialogo = std::make_unique<VCFormularioDlg>();
        if (!pDialogo->InitOrigenFicha(m_taller.Procesador(pszTabla, m_taller.Objeto(EMITipoMapObjeto::Formulario, pszFormulario), pszCodigo)))
            return nullptr;
        pDialogo->show();
        // Widgets get the keyboard focus only in the active window. Without this line the checks
        // of hasFocus() and focusWidget() could fail.
        QApplication::setActiveWindow(pDialogo.get());
        return pDialogo;
    }
    template <typename Widget> static Widget *Control(VCFormularioDlg &dialogo, char const *pszID)
    {
        // Gives null if the control has another class than Widget.
        return qobject_cast<Widget *>(dialogo.GetFormulario()->GetControl(VCIdentificadorPrimario(pszID)));
    }
    // szTexto: name of the button's map object.
    static void Pulsa(VCFormularioDlg &dialogo, QString const &szTexto)
    {
        // The caption can contain the '&' that marks its shortcut: "&Cancelar" is found as
        // "Cancelar". text() returns a copy, so remove() doesn't alter the button.
        for (QPushButton *pBoton : dialogo.findChildren<QPushButton *>())
            if (pBoton->text().remove('&') == szTexto) {
                // A mouse press also moves the focus to the button, so the field that was being
                // edited loses it first. Tests that need the button to act while the focus stays
                // in the field call click() instead.
                QTest::mouseClick(pBoton, Qt::LeftButton);
                QCoreApplication::processEvents();        // the dialog closes only now
                return;
            }
        // Marks the test as failed, but returns only from this helper. The calling test goes on
        // with its next line.
        QFAIL(qPrintable("no button " + szTexto));
    }
    // Replaces the whole content of a field key by key, so that the field reacts to each letter as
    // it does for a user. The focus stays in the field: no Tab or Return follows, and the test
    // itself decides how the input ends.
    static void Teclea(QWidget *pWidget, QString const &szTexto)
    {
        pWidget->setFocus();
        QTest::keyClick(pWidget, Qt::Key_A, Qt::ControlModifier);
        QTest::keyClicks(pWidget, szTexto);
    }

    void CambiaCantidad(VCFormularioDlg &dialogo, QString const &szCantidad);

    TallerFormularios m_taller;
};

// Filling the controls and reading them back must give exactly the same record. The buffers are
// compared byte by byte, so a value that a control has rounded or rewritten is noticed even where
// its text looks the same.
void tst_VCPVControlFormulario::aceptarSinTocar()
{
    for (auto const &caso : {std::make_tuple("CLIENTES", "F_CLIENTE", "10"), std::make_tuple("CLIENTES", "F_CLIENTE", "9"), std::make_tuple("ORDENES", "F_ORDEN", "7")}) {
        const auto [pszTabla, pszFormulario, pszCodigo] = caso;
        const QByteArray antes = m_taller.Ficha(pszTabla, pszCodigo)->m_pRegistro->GetBuffer();
        auto pDialogo = Abre(pszTabla, pszFormulario, pszCodigo);
        QVERIFY(pDialogo);
        QVERIFY(!pDialogo->GetFormulario()->HaCambiadoFicha());
        Pulsa(*pDialogo, "Aceptar");
        QCOMPARE(pDialogo->result(), int(QDialog::Accepted));
        QVERIFY(!pDialogo->GetFormulario()->m_bFichaModificada);
        // Deleting the form ends its work with the record, so the buffer read next is the final
        // one.
        pDialogo.reset();
        QCOMPARE(m_taller.Ficha(pszTabla, pszCodigo)->m_pRegistro->GetBuffer(), antes);
    }
    QCOMPARE(m_taller.m_mensajes, QStringList());
}

void tst_VCPVControlFormulario::guardaLoTecleado()
{
    auto pDialogo = Abre("CLIENTES", "F_CLIENTE", "11");
    QVERIFY(pDialogo);
    Teclea(Control<QLineEdit>(*pDialogo, "ED_TELEFONO"), "912345678");
    Teclea(Control<VNumberSpinBox>(*pDialogo, "ED_LIMITE"), "1234.5");
    Control<QComboBox>(*pDialogo, "ED_PROVINCIAS")->setFocus();
    // Home selects the first item of the list, which the check below expects to be Madrid.
    QTest::keyClick(Control<QComboBox>(*pDialogo, "ED_PROVINCIAS"), Qt::Key_Home);
    // The name isn't touched here. It is read before saving to show that the typed fields alone
    // have changed.
    const QString szNombre = m_taller.Guardado("CLIENTES", "11", "NAME");
    Pulsa(*pDialogo, "Aceptar");
    QVERIFY(!pDialogo->isVisible());
    QCOMPARE(m_taller.Guardado("CLIENTES", "11", "TELEFONO"), QString("912345678"));
    QCOMPARE(m_taller.Guardado("CLIENTES", "11", "LIMITE"), QString("1234.5"));
    QCOMPARE(m_taller.Guardado("CLIENTES", "11", "PROVINCIAS.NAME"), QString("Madrid"));
    QCOMPARE(m_taller.Guardado("CLIENTES", "11", "NAME"), szNombre);
}

// An invalid date stays in its field and keeps the form open. Text that its field can't store isn't inserted.
void tst_VCPVControlFormulario::loQueNoCabe()
{
    // Read before the form opens, to show later that the refused date hasn't reached the record.
    const QString szAntes = m_taller.Guardado("CLIENTES", "12", "FECHA_ALTA");
    auto pDialogo = Abre("CLIENTES", "F_CLIENTE", "12");
    QVERIFY(pDialogo);
    auto *pNombre = Control<QLineEdit>(*pDialogo, "ED_NAME");
    Teclea(pNombre, "Taller");
    // insert() puts the text in as one piece, as pasting does. The field refuses the whole piece
    // and not just the letters it can't store, so not even " #5" is added.
    pNombre->insert(QString::fromUtf8(" #5 – 王芳"));
    QCOMPARE(pNombre->text(), QString("Taller"));
    auto *pFecha = Control<VDateEdit>(*pDialogo, "ED_FECHA_ALTA");
    QVERIFY(pFecha);
    // Neither 32 nor 13 can be a month, so this is no date in any order of day and month.
    Teclea(pFecha, "32/13/2025");
    // The date field may format the keys it receives. What counts is that "Aceptar" leaves the
    // text as it was just before the click.
    const QString szTecleado = pFecha->text();
    Pulsa(*pDialogo, "Aceptar");
    QVERIFY(pDialogo->isVisible());
    QTRY_VERIFY(pFecha->hasFocus());
    QCOMPARE(pFecha->text(), szTecleado);
    QCOMPARE(m_taller.Guardado("CLIENTES", "12", "FECHA_ALTA"), szAntes);
    // The field and Guardado both use the short date format of the locale. Formatting the date
    // here in the same way keeps the test independent of the computer's settings.
    Teclea(pFecha, QLocale().toString(QDate(2011, 5, 4), QLocale::ShortFormat));
    Pulsa(*pDialogo, "Aceptar");
    QVERIFY(!pDialogo->isVisible());
    QCOMPARE(m_taller.Guardado("CLIENTES", "12", "FECHA_ALTA"), QLocale().toString(QDate(2011, 5, 4), QLocale::ShortFormat));
    QCOMPARE(m_taller.Guardado("CLIENTES", "12", "NAME"), QString("Taller"));
}

// A control that can't show the record's value mustn't change it.
void tst_VCPVControlFormulario::valorFueraDeRango()
{
    // The record is prepared before the form gets it, so this test builds its dialog itself
    // instead of calling Abre.
    auto *pProcesador = m_taller.Procesador("CLIENTES", m_taller.Objeto(EMITipoMapObjeto::Formulario, "F_CLIENTE"), "12");
    VCRegistro &registro = *pProcesador->GetFicha()->m_pRegistro;
    const int nProvincia = registro.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("PROVINCIAS"));
    registro.SetCampo(nProvincia, QString("9"));          // no such item
    // Makes the 9 count as the stored value. Otherwise the record would already be changed when
    // the form opens, and the last check would fail whatever the controls do.
    registro.IgualaBuffers();
    VCFormularioDlg dialogo;
    QVERIFY(dialogo.InitOrigenFicha(pProcesador));
    dialogo.show();
    // -1 is the index of a combo box in which no item is selected.
    QCOMPARE(Control<QComboBox>(dialogo, "ED_PROVINCIAS")->currentIndex(), -1);
    // Copies the controls to the record, as saving does. If the empty selection were copied too,
    // it would overwrite the 9 and the record would count as changed.
    dialogo.GetFormulario()->ControlesToFicha();
    QVERIFY(!dialogo.GetFormulario()->HaCambiadoFicha());
}

void tst_VCPVControlFormulario::altaNueva()
{
    auto pDialogo = Abre("CLIENTES", "F_CLIENTE", "");
    QVERIFY(pDialogo);
    // The spy must exist before "Aceptar" is pressed, since it records only the signals that are
    // emitted after its creation.
    QSignalSpy aceptado(pDialogo->GetFormulario(), &VCPVControlFormulario::signalAceptado);
    Teclea(Control<QLineEdit>(*pDialogo, "ED_NAME"), "NUEVO CLIENTE");
    Teclea(Control<QLineEdit>(*pDialogo, "ED_NIF"), "1Z");
    Pulsa(*pDialogo, "Aceptar");
    QCOMPARE(aceptado.count(), 1);
    // The signal's argument is the address of the new record. An address of 0 means that the
    // record hasn't been stored, as altaRechazada checks.
    const unsigned int nDir = aceptado.first().first().toUInt();
    QVERIFY(nDir);
    QVERIFY(!pDialogo->isVisible());
    // The empty code gives a record object without content, which Leer then fills from the
    // address.
    auto pFicha = m_taller.Ficha("CLIENTES", "");
    QVERIFY(pFicha->Leer(nDir));
    QCOMPARE(TallerFormularios::Texto(*pFicha, "NAME"), QString("NUEVO CLIENTE"));
    // Nobody has typed an ID, so it must have been assigned while the record was saved.
    QVERIFY(!TallerFormularios::Texto(*pFicha, "ID").isEmpty());
}

// A new record is saved before the form of another record opens that will point to it.
void tst_VCPVControlFormulario::altaDesdeAltaNueva()
{
    auto pDialogo = Abre("CLIENTES", "F_CLIENTE", "");
    QVERIFY(pDialogo);
    Teclea(Control<QLineEdit>(*pDialogo, "ED_NAME"), "CLIENTE CON ORDEN");
    Teclea(Control<QLineEdit>(*pDialogo, "ED_NIF"), "97Z");
    QString szCliente;
    // Has to be set before RunAction, because the order's form opens during that call. The
    // callback reads the client's name from the new order and closes the form, so that RunAction
    // can return. If no form opened, szCliente would stay empty and the last check would fail.
    AlAbrirDialogo([&](QWidget *pAbierto) {
        if (auto *pOrden = qobject_cast<VCFormularioDlg *>(pAbierto)) {
            szCliente = TallerFormularios::Texto(*pOrden->GetFormulario()->GetFicha(), "CLIENTES.NAME");
            pOrden->done(QDialog::Rejected);
        }
    });
    pDialogo->GetFormulario()->RunAction(m_taller.Objeto(EMITipoMapObjeto::Action, "NUEVA_ORDEN"));
    // "Aceptar" was not pressed. An address other than 0 shows that the action itself has saved
    // the client.
    QVERIFY(pDialogo->GetFormulario()->GetDir());
    QCOMPARE(szCliente, QString("CLIENTE CON ORDEN"));
}

// The server refuses a second client with the same NIF. The form stays open, so that the user can correct the NIF.
void tst_VCPVControlFormulario::altaRechazada()
{
    auto pDialogo = Abre("CLIENTES", "F_CLIENTE", "");
    QVERIFY(pDialogo);
    QSignalSpy aceptado(pDialogo->GetFormulario(), &VCPVControlFormulario::signalAceptado);
    Teclea(Control<QLineEdit>(*pDialogo, "ED_NAME"), "REPETIDO");
    // Takes the NIF from a stored client, so that it certainly exists in the index. The expected
    // message quotes it.
    Teclea(Control<QLineEdit>(*pDialogo, "ED_NIF"), m_taller.Guardado("CLIENTES", "20", "NIF"));
    Pulsa(*pDialogo, "Aceptar");
    QCOMPARE(aceptado.count(), 0);
    QVERIFY(pDialogo->isVisible());
    // The address is still 0, so the form still holds a new record and the second "Aceptar" tries
    // to add it again.
    QCOMPARE(pDialogo->GetFormulario()->GetDir(), 0u);
    QCOMPARE(m_taller.m_mensajes, QStringList("Error al dar alta de ficha de: Clientes\n\nLa clave de la ficha ya existe en el índice\nNIF: 99999020B"));
    QCOMPARE(Control<QLineEdit>(*pDialogo, "ED_NAME")->text(), QString("REPETIDO"));
    // Only the NIF is typed again. The other input must have survived the refusal.
    Teclea(Control<QLineEdit>(*pDialogo, "ED_NIF"), "2Z");
    Pulsa(*pDialogo, "Aceptar");
    QCOMPARE(aceptado.count(), 1);
}

// The client is found by the beginning of its name. The order's vehicle belongs to the old client, so it is removed.
void tst_VCPVControlFormulario::maestroTecleado()
{
    auto pDialogo = Abre("ORDENES", "F_ORDEN", "20");
    QVERIFY(pDialogo);
    auto *pCliente = Control<VBoundFieldEdit>(*pDialogo, "ED_NAME");
    QVERIFY(pCliente);
    // The beginning of the name in small letters is enough. "alonso cas" finds "ALONSO CASTRO,
    // Clara".
    Teclea(pCliente, "alonso cas");
    // The search starts a moment after the last key, so the test waits for the completed name.
    QTRY_COMPARE(pCliente->text(), QString("ALONSO CASTRO, Clara"));
    QCOMPARE(TallerFormularios::Texto(*pDialogo->GetFormulario()->GetFicha(), "CLIENTES.NAME"), QString("ALONSO CASTRO, Clara"));
    // A reference of 0 points to no record: the order has lost its vehicle.
    QCOMPARE(TallerFormularios::Texto(*pDialogo->GetFormulario()->GetFicha(), "VEHICULOS"), QString("0"));
    // The client can also be found by its code, in another field. Code 1 is the same client, as
    // the last check expects. "Aceptar" follows at once, so the form must finish this search
    // before it saves.
    Teclea(Control<VBoundFieldEdit>(*pDialogo, "ED_ID"), "1");
    Pulsa(*pDialogo, "Aceptar");
    pDialogo.reset();                                     // deleting the form commits
    QCOMPARE(m_taller.Guardado("ORDENES", "20", "CLIENTES.NAME"), QString("ALONSO CASTRO, Clara"));
}

// The name is pasted with a typographic apostrophe, as a word processor writes it.
void tst_VCPVControlFormulario::maestroPegado()
{
    const auto pFicha = m_taller.Ficha("CLIENTES", "60");
    // Gives client 60 a name with the straight apostrophe. The text inserted below has the
    // typographic one, and the search must treat both as equal.
    pFicha->SetCampo(GetNumeroCampoNombre(pFicha->GetMapTabla()), QString("O'BRIEN, Ada"));
    QVERIFY(pFicha->Modificar(0));
    auto pDialogo = Abre("ORDENES", "F_ORDEN", "24");
    QVERIFY(pDialogo);
    auto *pCliente = Control<VBoundFieldEdit>(*pDialogo, "ED_NAME");
    pCliente->setFocus();
    pCliente->selectAll();
    // QTest::keyClicks converts its text to Latin-1, which doesn't contain this apostrophe. The
    // text therefore goes straight into the inner line edit.
    pCliente->findChild<QLineEdit *>()->insert("O’BRIEN, Ada");
    // Leaving the field must complete the search at once, since the next check doesn't wait.
    QTest::keyClick(pCliente, Qt::Key_Tab);
    QCOMPARE(TallerFormularios::Texto(*pDialogo->GetFormulario()->GetFicha(), "CLIENTES"), QString("60"));
}

void tst_VCPVControlFormulario::maestroDesconocido()
{
    auto pDialogo = Abre("ORDENES", "F_ORDEN", "21");
    QVERIFY(pDialogo);
    auto *pCliente = Control<VBoundFieldEdit>(*pDialogo, "ED_NAME");
    // Kept for the end of the test: after "Cancelar" the stored order must still have this client.
    const QString szAntes = pCliente->text();
    Teclea(pCliente, "nadie");
    QTest::keyClick(pCliente, Qt::Key_Tab);
    QCOMPARE(pCliente->text(), QString());
    // The tooltip can appear a little later than the field is emptied, so this check waits for it.
    QTRY_VERIFY(QToolTip::isVisible() && QToolTip::text().contains("No se ha encontrado: nadie"));
    QTest::keyClick(pCliente, Qt::Key_Up);
    QVERIFY(TallerFormularios::Texto(*pDialogo->GetFormulario()->GetFicha(), "CLIENTES.NAME") != szAntes);
    Pulsa(*pDialogo, "Cancelar");
    pDialogo.reset();
    QCOMPARE(m_taller.Guardado("ORDENES", "21", "CLIENTES.NAME"), szAntes);
}

// A letter typed by mistake empties client and vehicle. Escape brings them back, before the search as well as after it.
// A client that the text has found stays.
void tst_VCPVControlFormulario::maestroDeVuelta()
{
    auto pDialogo = Abre("ORDENES", "F_ORDEN", "21");
    QVERIFY(pDialogo);
    auto *pCliente = Control<VBoundFieldEdit>(*pDialogo, "ED_NAME");
    const QString szAntes = pCliente->text();
    // In the first pass Escape follows the letter immediately, before the delayed search. The
    // second pass waits until the search has removed the vehicle from the record, so that Escape
    // has to restore the record as well as the text.
    for (const bool bBuscado : {false, true}) {
        Teclea(pCliente, "x");
        if (bBuscado)
            QTRY_COMPARE(TallerFormularios::Texto(*pDialogo->GetFormulario()->GetFicha(), "VEHICULOS"), QString("0"));
        QTest::keyClick(pCliente, Qt::Key_Escape);
        QCOMPARE(pCliente->text(), szAntes);
        // The text alone isn't enough. The record must also be as it was stored, or closing the
        // form would ask whether to save.
        QVERIFY(!pDialogo->GetFormulario()->HayCambiosSinGuardar());
    }
    // There is no Ctrl+A here, so Escape must have left the restored name selected.
    QTest::keyClicks(pCliente, "alonso cas");                // replaces the name
    QTest::keyClick(pCliente, Qt::Key_Escape);
    QCOMPARE(pCliente->text(), QString("ALONSO CASTRO, Clara"));
    // A dialog closes on Escape by default. The field has to use up the key itself.
    QVERIFY(pDialogo->isVisible());
}

// If the user types an unknown client and accepts at once, the form stays open: the user can't have seen that the field was
// emptied. After Tab the form can be accepted.
void tst_VCPVControlFormulario::maestroDesconocidoAlAceptar_data()
{
    QTest::addColumn<Acepta>("acepta");
    // The ways to accept differ in what happens to the focus. The click moves it from the field to
    // the button before the button acts.
    QTest::newRow("click") << Acepta([](VCFormularioDlg &dialogo) { Pulsa(dialogo, "Aceptar"); });
    // click() leaves the focus in the client's field, as a shortcut does.
    QTest::newRow("its letter") << Acepta([](VCFormularioDlg &dialogo) { Boton(&dialogo, "Aceptar")->click(); });
    // Both rows send the same key to the widget that has the focus. They differ only in the name:
    // the test keeps the list open if the name ends with "open".
    for (char const *pszRetorno : {"Return", "Return, its list open"})
        QTest::newRow(pszRetorno) << Acepta([](VCFormularioDlg &) { QTest::keyClick(QApplication::focusWidget(), Qt::Key_Return); });
    // Closing a form with changes asks whether to save them. The test answers Yes, so this row
    // also ends in saving.
    QTest::newRow("closed") << Acepta([](VCFormularioDlg &dialogo) { dialogo.close(); });
}

void tst_VCPVControlFormulario::maestroDesconocidoAlAceptar()
{
    QFETCH(Acepta, acepta);
    // Answers the message boxes with Yes as long as this object exists.
    const Avisos avisos(QMessageBox::Yes);
    // Static, so that it counts on from row to row. Each pass empties the client of its order and
    // therefore needs another one: five rows with two passes use the orders 100 to 109.
    static int nOrden = 100;
    // Without bSale the first attempt comes while the unknown name is still in the field. It must
    // empty the field and keep the form open. With bSale the user leaves the field by Tab and sees
    // it empty, so the first attempt must already close the form.
    for (const bool bSale : {false, true}) {
        const QByteArray baOrden = QByteArray::number(nOrden++);
        QVERIFY(!m_taller.Guardado("ORDENES", baOrden, "CLIENTES.NAME").isEmpty());
        auto pDialogo = Abre("ORDENES", "F_ORDEN", baOrden);
        QVERIFY(pDialogo);
        auto *pCliente = Control<VBoundFieldEdit>(*pDialogo, "ED_NAME");
        Teclea(pCliente, "Comercial Bega");
        if (!QByteArray(QTest::currentDataTag()).endsWith("open"))
            pCliente->hidePopup();
        if (bSale)
            QTest::keyClick(pCliente, Qt::Key_Tab);
        else
            acepta(*pDialogo);
        QCoreApplication::processEvents();
        QVERIFY(pDialogo->isVisible());
        // A message box or the list may have been the active window. The form has to be active
        // again before the focus is checked and the next key is sent.
        QApplication::setActiveWindow(pDialogo.get());
        QCOMPARE(pCliente->text(), QString());
        // After a refused attempt the focus is back in the emptied field. After Tab it has moved
        // on.
        QCOMPARE(pCliente->hasFocus(), !bSale);
        acepta(*pDialogo);
        QTRY_VERIFY(!pDialogo->isVisible());
        pDialogo.reset();
        // The order is stored without a client, because the user has now accepted the empty field.
        QCOMPARE(m_taller.Guardado("ORDENES", baOrden, "CLIENTES.NAME"), QString());
    }
}

// An unknown article in a new line also keeps the form open. The second attempt closes it.
void tst_VCPVControlFormulario::articuloDesconocidoAlAceptar()
{
    // The mouse takes the focus from the cell's editor before the button acts, while click()
    // leaves it there. Each way uses its own order.
    for (const bool bRaton : {false, true}) {
        auto pDialogo = Abre("ORDENES", "F_ORDEN", bRaton ? "31" : "32");
        QVERIFY(pDialogo);
        auto *pRejilla = pDialogo->findChild<VCPVControlRejilla *>();
        // Rows count from 0, so the number of lines before the addition is also the row of the new
        // line. With three lines, the new one is row 3.
        const int nLineas = pRejilla->listSize();
        pRejilla->onFormularioAlta();
        pRejilla->editItem(nLineas, 1);
        // The grid may delete the editor when the form closes. QPointer then becomes null instead
        // of pointing to a deleted widget.
        const QPointer<VBoundFieldEdit> pArticulo(qobject_cast<VBoundFieldEdit *>(pRejilla->GetCurrentControlEdicion()));
        QVERIFY(pArticulo);
        Teclea(pArticulo, "bujia x");
        pArticulo->hidePopup();
        for (const bool bSale : {false, true}) {
            bRaton ? Pulsa(*pDialogo, "Aceptar") : Boton(pDialogo.get(), "Aceptar")->click();
            QCoreApplication::processEvents();
            QCOMPARE(pDialogo->isVisible(), !bSale);
            // In the second pass bSale is true, so the editor, which may be gone by then, isn't
            // looked at.
            QVERIFY(bSale || (pArticulo && pArticulo->hasFocus() && pArticulo->text().isEmpty()));
        }
        // The line without a known article hasn't been kept.
        QCOMPARE(pRejilla->listSize(), nLineas);
    }
}

// F4 opens the list of clients, the arrow keys select one, and Return accepts it.
void tst_VCPVControlFormulario::maestroDeLaLista()
{
    auto pDialogo = Abre("ORDENES", "F_ORDEN", "21");
    QVERIFY(pDialogo);
    auto *pCliente = Control<VBoundFieldEdit>(*pDialogo, "ED_NAME");
    pCliente->setFocus();
    const QString szAntes = pCliente->text();
    QTest::keyClick(pCliente, Qt::Key_F4);
    auto *pLista = pCliente->findChild<VCPVControlRejilla *>();
    QVERIFY(pLista && pLista->isVisible());
    QCOMPARE(pLista->listSize() >= 200, true);
    // The list opens at the order's present client and not at its beginning. Column 1 contains the
    // name.
    QCOMPARE(pLista->data(pLista->currentSelect(), 1).toString(), szAntes);
    QTest::keyClick(pCliente, Qt::Key_Down);
    const QString szElegido = pLista->data(pLista->currentSelect(), 1).toString();
    // The list is sorted by name, so the row below the present client has a greater one.
    QVERIFY(szElegido > szAntes);
    QCOMPARE(pCliente->text(), szElegido);
    Retrata(pLista, "lista");
    QTest::keyClick(pCliente, Qt::Key_Return);
    QVERIFY(!pLista->isVisible());
    QVERIFY(pDialogo->isVisible());                       // only the list has used the key
    QCOMPARE(TallerFormularios::Texto(*pDialogo->GetFormulario()->GetFicha(), "CLIENTES.NAME"), szElegido);

    // Deleting the client's name also opens the list. Return selects a client from the list only if F4 has opened it.
    QTest::keyClick(pCliente, Qt::Key_A, Qt::ControlModifier);
    // The order of the keys matters. Delete empties the field, and Return must leave it without a
    // client. F4 then starts from this empty field, so a client found afterwards can come only
    // from Return.
    for (const Qt::Key eAbre : {Qt::Key_Delete, Qt::Key_F4}) {
        QTest::keyClick(pCliente, eAbre);
        QVERIFY(pLista->isVisible());
        QTest::keyClick(pCliente, Qt::Key_Return);
        QVERIFY(!pLista->isVisible());
        // Compares two truth values: the reference must be "0" after Delete and something else
        // after F4.
        QCOMPARE(TallerFormularios::Texto(*pDialogo->GetFormulario()->GetFicha(), "CLIENTES") == "0", eAbre == Qt::Key_Delete);
    }
}

// A blank or letters that the index can't contain mustn't match every name.
void tst_VCPVControlFormulario::maestroSinLetras()
{
    for (char const *pszTecleado : {" ", "@", "€", "Иван", "王芳"}) {
        auto pDialogo = Abre("ORDENES", "F_ORDEN", "21");
        QVERIFY(pDialogo);
        auto *pCliente = Control<VBoundFieldEdit>(*pDialogo, "ED_NAME");
        const QString szAntes = pCliente->text();
        pCliente->setFocus();
        pCliente->selectAll();
        // Most of these letters don't exist in Latin-1, to which keyClicks would convert them, so
        // they are inserted directly.
        pCliente->findChild<QLineEdit *>()->insert(QString::fromUtf8(pszTecleado));
        // The present client is selected in the list that opens. A click can select this client again.
        if (*pszTecleado == ' ') {
            auto const *pVista = pCliente->findChild<QAbstractItemView *>();
            QVERIFY(pVista && pVista->isVisible());
            QTest::mouseClick(pVista->viewport(), Qt::LeftButton, {}, pVista->visualRect(pVista->currentIndex()).center());
            QCOMPARE(pCliente->text(), szAntes);
            // The click has restored the client, so the blank must be typed again. After that, all
            // the texts end in the same way: Tab must leave the field and the reference empty.
            pCliente->selectAll();
            QTest::keyClick(pCliente, Qt::Key_Space);
        }
        QTest::keyClick(pCliente, Qt::Key_Tab);
        QCOMPARE(pCliente->text(), QString());
        QCOMPARE(TallerFormularios::Texto(*pDialogo->GetFormulario()->GetFicha(), "CLIENTES"), QString("0"));
    }
}

// Scripts can read the record with what was typed, and set another record or another client.
void tst_VCPVControlFormulario::registrosDeScripts()
{
    auto pDialogo = Abre("ORDENES", "F_ORDEN", "22");
    QVERIFY(pDialogo);
    VCPVControlFormulario *pFormulario = pDialogo->GetFormulario();
    auto *pCliente = Control<VBoundFieldEdit>(*pDialogo, "ED_NAME");
    // The test owns both processors. The registers below are declared after them and so are
    // destroyed first, while the processors they refer to still exist.
    const std::unique_ptr<VCProcesadorFichaClient> pOtra(m_taller.Procesador("ORDENES", pFormulario->GetObjetoMain(), "23"));
    const std::unique_ptr<VCProcesadorFichaClient> pOtro(m_taller.Procesador("CLIENTES", nullptr, "7"));
    VRegister otra(pOtra.get(), nullptr), otro(pOtro.get(), nullptr);
    // Copies the form's record into the register. It was opened with order 23 and contains order
    // 22 afterwards.
    QVERIFY(pFormulario->getRegister(&otra));
    QCOMPARE(TallerFormularios::Texto(*pOtra->GetClientFicha(), "ID"), QString("22"));
    // The form shows orders, so a register of clients can neither receive its record nor replace
    // it.
    QVERIFY(!pFormulario->getRegister(&otro) && !pFormulario->setRegister(&otro));
    // The register has held order 22 since getRegister, so order 23 must be read again before it
    // is given to the form.
    QVERIFY(pOtra->GetClientFicha()->BuscaLeeCodigo("23", 0));
    QVERIFY(pFormulario->setRegister(&otra));
    QCOMPARE(pCliente->text(), TallerFormularios::Texto(*pOtra->GetClientFicha(), "CLIENTES.NAME"));
    // For this field it is the other way round: it accepts a record of the table it points to,
    // here client 7, and refuses an order.
    QVERIFY(pCliente->setMasterRegister(&otro));
    QCOMPARE(TallerFormularios::Texto(*pFormulario->GetFicha(), "CLIENTES"), QString("7"));
    QVERIFY(!pCliente->setMasterRegister(&otra));
}

void tst_VCPVControlFormulario::paginas()
{
    auto pDialogo = Abre("ORDENES", "F_ORDEN", "22");
    QVERIFY(pDialogo);
    VCPVControlFormulario *pFormulario = pDialogo->GetFormulario();
    pFormulario->ActivateSubFormulario(VCIdentificadorPrimario("PAGINAS"), VCIdentificadorPrimario("S_OBSERVACIONES"));
    VCPVControlFormulario *pPagina = pFormulario->GetSubFormulario(VCIdentificadorPrimario("PAGINAS"), VCIdentificadorPrimario("S_OBSERVACIONES"));
    QVERIFY(pPagina && pPagina->EsSubformulario() && pPagina->isVisible());
    // The page is a form of its own, but works on the same record object as the main form. That is
    // why text typed in the page counts as a change of the whole form.
    QCOMPARE(pPagina->GetFicha(), pFormulario->GetFicha());
    auto *pTexto = pPagina->findChild<QTextEdit *>();
    QVERIFY(pTexto);
    pTexto->setFocus();
    // These keys are added without selecting the old text, so the last check looks for the words
    // inside the stored remarks.
    QTest::keyClicks(pTexto, "Revisar frenos");
    QVERIFY(pFormulario->HaCambiadoFicha());
    pPagina->accept();                                    // accepts the whole form
    QTRY_VERIFY(!pDialogo->isVisible());
    pDialogo.reset();
    QVERIFY(m_taller.Guardado("ORDENES", "22", "OBSERVACIONES").contains("Revisar frenos"));
}

// Commands of an application's menu work in each kind of field that has the focus.
void tst_VCPVControlFormulario::cortarYPegar()
{
    using C = EMIComandoAction;
    auto pDialogo = Abre("CLIENTES", "F_CLIENTE", "11");
    QVERIFY(pDialogo);
    VCMapObjeto *pAccion = m_taller.Objeto(EMITipoMapObjeto::Action, "SALIR");
    // Borrows an existing action, gives it another command, runs it and puts the old command back,
    // because other code uses the same map object. eAntes is read once, when the lambda is
    // created, and so keeps the original command.
    const auto ejecuta = [&, eAntes = GetComandoAction(pAccion)](C eComando) {
        pAccion->SetDataPropiedadOnly(FilaAction::Comando, static_cast<signed char>(eComando));
        pDialogo->GetFormulario()->RunAction(pAccion);
        pAccion->SetDataPropiedadOnly(FilaAction::Comando, static_cast<signed char>(eAntes));
    };
    auto *pTelefono = Control<QLineEdit>(*pDialogo, "ED_TELEFONO");
    auto *pLimite = Control<VNumberSpinBox>(*pDialogo, "ED_LIMITE");
    Teclea(pTelefono, "4321");
    // The commands work on the widget with the focus, which Teclea has given to the telephone
    // field.
    pTelefono->selectAll();
    ejecuta(C::EditarCopiar);
    QCOMPARE(pTelefono->text(), QString("4321"));
    ejecuta(C::EditarCortar);
    QCOMPARE(pTelefono->text(), QString());
    pLimite->setFocus();
    // The selection makes the pasted number replace the old limit instead of being inserted into
    // it.
    pLimite->selectAll();
    ejecuta(C::EditarPegar);
    Pulsa(*pDialogo, "Aceptar");
    QCOMPARE(m_taller.Guardado("CLIENTES", "11", "TELEFONO"), QString());
    QCOMPARE(m_taller.Guardado("CLIENTES", "11", "LIMITE"), QString("4321"));
    QCOMPARE(m_taller.m_mensajes, QStringList());
}

// The tax data of a client is an extension record, which only some clients have. The button on its tab creates and deletes it.
void tst_VCPVControlFormulario::tablaDeExtension()
{
    auto pDialogo = Abre("CLIENTES", "F_CLIENTE", "50");
    QVERIFY(pDialogo);
    VCPVControlFormulario *pFormulario = pDialogo->GetFormulario();
    const VCIdentificadorPrimario idPaginas("PAGINAS"), idFiscales("S_EXTENSIONES1");
    VCPVControlFormulario *pPagina = pFormulario->GetSubFormulario(idPaginas, idFiscales);
    QVERIFY(pPagina);
    // The page is disabled as long as the client has no extension record. The test uses this state
    // to tell whether the record exists.
    QVERIFY(!pFormulario->IsEnabledSubFormulario(idPaginas, idFiscales));
    auto *pTabs = qobject_cast<QTabWidget *>(pFormulario->GetControl(idPaginas));
    auto *pBoton = qobject_cast<QToolButton *>(pTabs->tabBar()->tabButton(1, QTabBar::RightSide));
    QVERIFY(pBoton && pBoton->isVisible());
    // QIcon has no comparison, so both icons are drawn at the same size and their images are
    // compared.
    const auto imagen = [](QIcon const &icono) { return icono.pixmap(16).toImage(); };
    QIcon propio;
    GetIconoDibujo(TallerFormularios::Objeto(EMITipoMapObjeto::Dibujo, "TG_ADD"), propio);
    QCOMPARE(imagen(pBoton->icon()), imagen(propio));
    QTest::mouseClick(pBoton, Qt::LeftButton);
    QTRY_COMPARE(pTabs->currentWidget(), pPagina);        // shows the new record's page
    // The user can type into the new record at once, without a click into its page.
    QVERIFY(pPagina->isAncestorOf(QApplication::focusWidget()));

    // A second click, perhaps by mistake, asks first. The default button doesn't delete the record.
    bool bPreguntado = false;
    // Set before the click, because the question appears as a consequence of it. The default
    // button is the answer that a hasty Return would give.
    AlAbrirDialogo([&](QWidget *pPregunta) {
        bPreguntado = true;
        qobject_cast<QMessageBox *>(pPregunta)->defaultButton()->click();
    });
    QTest::mouseClick(pBoton, Qt::LeftButton);
    QTRY_VERIFY(bPreguntado);
    QVERIFY(pFormulario->IsEnabledSubFormulario(idPaginas, idFiscales));
    Teclea(qobject_cast<QLineEdit *>(pPagina->GetControl(VCIdentificadorPrimario("ED_IBAN"))), "ES12");
    Pulsa(*pDialogo, "Aceptar");
    QVERIFY(!pDialogo->isVisible());
    // Another client reads the value, so it must have reached the server and not just the buffers
    // of this program.
    QCOMPARE(m_taller.OtroClienteLee({"CLIENTES", "50", "FISCALES.IBAN"}), QString("ES12"));

    // The new form is opened before the assignment deletes the old one, so both exist for a
    // moment.
    pDialogo = Abre("CLIENTES", "F_CLIENTE", "50");
    QVERIFY(pDialogo->GetFormulario()->IsEnabledSubFormulario(idPaginas, idFiscales));
    // The state of the page must follow the record. Client 51 has no tax data, so the page is
    // disabled, and it is enabled again for client 50.
    pDialogo->GetFormulario()->SetDir(m_taller.Ficha("CLIENTES", "51")->GetDir());
    QVERIFY(!pDialogo->GetFormulario()->IsEnabledSubFormulario(idPaginas, idFiscales));
    pDialogo->GetFormulario()->SetDir(m_taller.Ficha("CLIENTES", "50")->GetDir());
    // The result is checked after the messages, so that a failure shows the server's message first
    // and not merely "false".
    const bool bBorrada = pDialogo->GetFormulario()->BajaFichaExtensionParaTablaExtension(TallerFormularios::IdTabla("FISCALES"));
    QCOMPARE(m_taller.m_mensajes, QStringList());
    QVERIFY(bBorrada);
    QVERIFY(!pDialogo->GetFormulario()->IsEnabledSubFormulario(idPaginas, idFiscales));
    QCOMPARE(m_taller.OtroClienteLee({"CLIENTES", "50", "FISCALES.IBAN"}), QString());
}

// Changes the quantity of the first line in the form's grid, as a user does.
void tst_VCPVControlFormulario::CambiaCantidad(VCFormularioDlg &dialogo, QString const &szCantidad)
{
    auto *pRejilla = dialogo.findChild<VCPVControlRejilla *>();
    QVERIFY(pRejilla);
    // Row 0, column 2 is the cell with the quantity of the first line.
    pRejilla->editItem(0, 2);
    QWidget *pEditor = pRejilla->GetCurrentControlEdicion();
    // A failed check returns only from this helper, and the calling test continues.
    QVERIFY(pEditor);
    Teclea(pEditor, szCantidad);
    QTest::keyClick(pEditor, Qt::Key_Return);
    dialogo.GetFormulario()->setFocusToFirst();           // leaving the row stores it
    QCoreApplication::processEvents();
}

void tst_VCPVControlFormulario::lineasYTotal()
{
    auto pDialogo = Abre("ORDENES", "F_ORDEN", "4");
    QVERIFY(pDialogo);
    CambiaCantidad(*pDialogo, "5");
    auto *pRejilla = pDialogo->findChild<VCPVControlRejilla *>();
    // Column 5 is the amount of the line: a quantity of 5 at 58.4 gives 292. It is calculated
    // after the input, so the test waits for it.
    QTRY_COMPARE(pRejilla->data(0, 5).toDouble(), 292.0);
    auto const *pTotal = Control<VNumberSpinBox>(*pDialogo, "ED_TOTAL");
    pDialogo->GetFormulario()->Refrescar();               // as the client's window does
    // 292 + 201.6 + 304 = 797.6. QCOMPARE allows doubles a tiny difference, so the order of the
    // additions doesn't matter.
    QCOMPARE(pTotal->value(), 292 + 3 * 67.2 + 4 * 76);
    // The deletion asks first and waits for the answer, so the callback that presses "Eliminar"
    // must be set before it.
    AlAbrirDialogo([](QWidget *pPregunta) { Boton(pPregunta, "Eliminar")->click(); });
    QVERIFY(pRejilla->onFormularioBaja());
    // Without the first line, 201.6 + 304 = 505.6 remain.
    const double dTotal = 3 * 67.2 + 4 * 76;
    pDialogo->GetFormulario()->Refrescar();
    QCOMPARE(pTotal->value(), dTotal);
    Pulsa(*pDialogo, "Aceptar");
    QVERIFY(!pDialogo->isVisible());
    pDialogo.reset();                                     // commits the lines and the order together
    QCOMPARE(m_taller.OtroClienteLee({"ORDENES", "4", "TOTAL"}).toDouble(), dTotal);
    QCOMPARE(m_taller.m_mensajes, QStringList());
}

// A button's shortcut works at once. After "Aceptar", a click on "Cancelar" before the window closes has no effect.
void tst_VCPVControlFormulario::pulsadosSeguidos()
{
    auto pDialogo = Abre("ORDENES", "F_ORDEN", "5");
    QVERIFY(pDialogo);
    // Alt+C is the shortcut of "Cancelar". No events are processed before the next line, so the
    // transaction must have ended during the key press itself.
    QTest::keyClick(Control<QWidget>(*pDialogo, "ED_TOTAL"), Qt::Key_C, Qt::AltModifier);
    QCOMPARE(pDialogo->GetFormulario()->GetTransaccionEnCurso(), 0u);

    pDialogo = Abre("CLIENTES", "F_CLIENTE", "13");
    QVERIFY(pDialogo);
    Teclea(Control<QLineEdit>(*pDialogo, "ED_TELEFONO"), "913131313");
    // Pulsa can't be used here: it processes events after the click, and the dialog would close
    // before the second button is pressed.
    const QList<QPushButton *> botones = pDialogo->findChildren<QPushButton *>();
    // The outer loop runs over the captions, so "Aceptar" is clicked first wherever the buttons
    // stand in the dialog.
    for (char const *pszTexto : {"Aceptar", "Cancelar"})
        for (QPushButton *pBoton : botones)
            if (pBoton->text().remove('&') == pszTexto)
                pBoton->click();
    QTRY_VERIFY(!pDialogo->isVisible());
    QCOMPARE(pDialogo->result(), int(QDialog::Accepted));
    QCOMPARE(m_taller.Guardado("CLIENTES", "13", "TELEFONO"), QString("913131313"));
}

void tst_VCPVControlFormulario::lineasDeshechas()
{
    // Opens the order just to read its total. undo() then ends the form without storing anything,
    // so the reading itself can't influence the second one.
    const auto total = [this] {
        auto pDialogo = Abre("ORDENES", "F_ORDEN", "6");
        const double dTotal = Control<VNumberSpinBox>(*pDialogo, "ED_TOTAL")->value();
        pDialogo->GetFormulario()->undo();
        return dTotal;
    };
    const double dAntes = total();
    auto pDialogo = Abre("ORDENES", "F_ORDEN", "6");
    CambiaCantidad(*pDialogo, "50");
    pDialogo->GetFormulario()->Refrescar();
    // Makes sure that the change has really reached the total. Otherwise the final comparison
    // would succeed without anything to undo.
    QVERIFY(Control<VNumberSpinBox>(*pDialogo, "ED_TOTAL")->value() > dAntes);
    pDialogo->GetFormulario()->undo();
    pDialogo.reset();
    // The lines were already stored within the transaction. If undo() left any of them behind, the
    // total would be higher than before.
    QCOMPARE(total(), dAntes);
}

void tst_VCPVControlFormulario::deshacer()
{
    auto pDialogo = Abre("ORDENES", "F_ORDEN", "24");
    QVERIFY(pDialogo);
    const QString szEstado = m_taller.Guardado("ORDENES", "24", "ESTADOS");
    auto *pEstado = Control<QComboBox>(*pDialogo, "ED_ESTADOS");
    // Takes the next of four states and goes from the last back to the first: 3 becomes 0. The new
    // state therefore differs from the old one.
    pEstado->setCurrentIndex((pEstado->currentIndex() + 1) % 4);
    QVERIFY(pDialogo->GetFormulario()->doAltaModificacion());            // saved, not committed
    pDialogo->GetFormulario()->undo();
    QTRY_VERIFY(!pDialogo->isVisible());
    pDialogo.reset();
    QCOMPARE(m_taller.Guardado("ORDENES", "24", "ESTADOS"), szEstado);
}

void tst_VCPVControlFormulario::fichaOcupada()
{
    auto pOtra = m_taller.Ficha("ORDENES", "30");
    unsigned int nTransaccion = 0;
    QVERIFY(m_taller.m_pRaiz->IniciarTransaccion("Otro", &nTransaccion));
    // Locks the order in a separate transaction, as a second user would. The form can't get its
    // own lock while this one lasts.
    QVERIFY(pOtra->LockLeer(pOtra->GetDir(), nTransaccion));
    QVERIFY(!Abre("ORDENES", "F_ORDEN", "30"));
    QVERIFY(m_taller.m_mensajes.contains(QString("No se ha podido bloquear la ficha de Órdenes\n\nFicha ocupada")));
    // Ending the transaction releases the lock, after which the same order opens normally.
    QVERIFY(m_taller.m_pRaiz->AbortarTransaccion(nTransaccion));
    QVERIFY(Abre("ORDENES", "F_ORDEN", "30"));
}

void tst_VCPVControlFormulario::otraFicha()
{
    auto pDialogo = Abre("CLIENTES", "F_CLIENTE", "30");
    QVERIFY(pDialogo);
    const unsigned int nOtra = m_taller.Ficha("CLIENTES", "31")->GetDir();
    // The form that is already open changes to another record. Its controls must show the new
    // values without counting as changed.
    pDialogo->GetFormulario()->SetDir(nOtra);
    QCOMPARE(Control<QLineEdit>(*pDialogo, "ED_NAME")->text(), m_taller.Guardado("CLIENTES", "31", "NAME"));
    QVERIFY(!pDialogo->GetFormulario()->HaCambiadoFicha());

    // Another client changes a field that is not touched here.
    Teclea(Control<QLineEdit>(*pDialogo, "ED_TELEFONO"), "666");
    // The form has read the record before this change, so it still holds the old limit. Saving
    // must write the telephone alone: if it wrote the whole record, the 777 would be lost.
    QCOMPARE(m_taller.OtroClienteCambia({"CLIENTES", "31", "LIMITE", "777"}), 0);
    Pulsa(*pDialogo, "Aceptar");
    QCOMPARE(m_taller.Guardado("CLIENTES", "31", "TELEFONO"), QString("666"));
    QCOMPARE(m_taller.Guardado("CLIENTES", "31", "LIMITE"), QString("777"));
}

// Text that is typed into the form of a deleted record mustn't create a new record.
void tst_VCPVControlFormulario::fichaBorrada()
{
    auto pDialogo = Abre("CLIENTES", "F_CLIENTE", "32");
    QVERIFY(pDialogo);
    // No record has this address, so the form is in the same state as if its record had been
    // deleted.
    pDialogo->GetFormulario()->SetDir(99999);
    Teclea(Control<QLineEdit>(*pDialogo, "ED_NAME"), "FANTASMA");
    QVERIFY(!pDialogo->GetFormulario()->doAltaModificacion());
    // value(0) gives an empty text if there is no message. The check then fails normally instead
    // of reading beyond the end of the list.
    QVERIFY2(m_taller.m_mensajes.value(0).startsWith("Error al modificar ficha de: Clientes\n\n"), qPrintable(m_taller.m_mensajes.join(" // ")));
}

void tst_VCPVControlFormulario::cerrarConCambios_data()
{
    QTest::addColumn<QByteArray>("cliente");
    QTest::addColumn<int>("respuesta");
    QTest::addColumn<bool>("cerrado");
    QTest::addColumn<bool>("guardado");
    // The answer Yes closes the form and saves, No closes it without saving, and Cancel does
    // neither. Each row has its own client, so that a stored number can't influence another row.
    QTest::newRow("save") << QByteArray("40") << int(QMessageBox::Yes) << true << true;
    QTest::newRow("discard") << QByteArray("41") << int(QMessageBox::No) << true << false;
    QTest::newRow("go on") << QByteArray("42") << int(QMessageBox::Cancel) << false << false;
}

void tst_VCPVControlFormulario::cerrarConCambios()
{
    QFETCH(QByteArray, cliente);
    QFETCH(int, respuesta);
    auto pDialogo = Abre("CLIENTES", "F_CLIENTE", cliente.constData());
    QVERIFY(pDialogo);
    Teclea(Control<QLineEdit>(*pDialogo, "ED_TELEFONO"), "700");
    QString szPregunta;
    // Set before close(), because the question appears during that call. It stores the text of the
    // question, and an empty text would show that nothing was asked.
    AlAvisar(szPregunta, QMessageBox::StandardButton(respuesta));
    pDialogo->close();
    QCoreApplication::processEvents();
    QVERIFY(!szPregunta.isEmpty());
    // QTEST compares the value with the named column of the present row.
    QTEST(!pDialogo->isVisible(), "cerrado");
    QTEST(m_taller.Guardado("CLIENTES", cliente.constData(), "TELEFONO") == "700", "guardado");
}

void tst_VCPVControlFormulario::eliminar()
{
    // The test adds the client that it deletes, so no other test loses a record.
    auto pDialogo = Abre("CLIENTES", "F_CLIENTE", "");
    Teclea(Control<QLineEdit>(*pDialogo, "ED_NAME"), "BORRABLE");
    Teclea(Control<QLineEdit>(*pDialogo, "ED_NIF"), "3Z");
    // Saves without closing the form. From here on the form has an address and the client can be
    // deleted.
    QVERIFY(pDialogo->GetFormulario()->doAltaModificacion());
    const unsigned int nDir = pDialogo->GetFormulario()->GetDir();
    QVERIFY(nDir);
    QSignalSpy eliminado(pDialogo->GetFormulario(), &VCPVControlFormulario::signalEliminado);
    pDialogo->GetFormulario()->eliminate();
    QTRY_VERIFY(!pDialogo->isVisible());
    // The signal still gives the address of the deleted record, so that its receiver can tell
    // which one is gone.
    QCOMPARE(eliminado.first().first().toUInt(), nDir);
    QVERIFY(pDialogo->m_bFichaEliminada);
    QVERIFY(!m_taller.Ficha("CLIENTES", "")->Leer(nDir));
}

// The transaction that locks the record is rolled back. What the form has saved is lost, and it can't save anything more.
void tst_VCPVControlFormulario::transaccionDeshecha()
{
    auto pDialogo = Abre("ORDENES", "F_ORDEN", "60");
    QVERIFY(pDialogo);
    VCPVControlFormulario *pFormulario = pDialogo->GetFormulario();
    const QString szEstado = m_taller.Guardado("ORDENES", "60", "ESTADOS");
    auto *pEstado = Control<QComboBox>(*pDialogo, "ED_ESTADOS");
    pEstado->setCurrentIndex((pEstado->currentIndex() + 1) % 4);
    QVERIFY(pFormulario->doAltaModificacion());
    // Ends the form's transaction from outside. The form isn't told and finds out when it saves
    // again.
    QVERIFY(m_taller.m_pRaiz->AbortarTransaccion(pFormulario->GetTransaccionEnCurso()));
    // Changes the state once more, so that there is something to save. Two steps among four states
    // don't lead back to the original one.
    pEstado->setCurrentIndex((pEstado->currentIndex() + 1) % 4);
    QVERIFY(!pFormulario->doAltaModificacion());
    // The second attempt must fail like the first one. If the form simply began a new transaction,
    // it would store the later change without the lost earlier one.
    QVERIFY(!pFormulario->doAltaModificacion());
    QVERIFY(!pDialogo->Cierra());
    pDialogo.reset();
    // Another client still reads the original state: neither the first change nor the second was
    // stored.
    QCOMPARE(m_taller.OtroClienteLee({"ORDENES", "60", "ESTADOS"}), szEstado);
}

// The server crashes after the record was saved, but before the closing form commits it.
// The user must know that it isn't stored.
void tst_VCPVControlFormulario::servidorCaido()
{
    auto pDialogo = Abre("ORDENES", "F_ORDEN", "61");
    QVERIFY(pDialogo);
    const QString szEstado = m_taller.Guardado("ORDENES", "61", "ESTADOS");
    auto *pEstado = Control<QComboBox>(*pDialogo, "ED_ESTADOS");
    pEstado->setCurrentIndex((pEstado->currentIndex() + 1) % 4);
    // Saves the order within the transaction. The commit comes later, in Cierra or when the form
    // is deleted, and the server is killed between the two.
    Pulsa(*pDialogo, "Aceptar");
    m_taller.m_servidor.Mata();
    // The server is running again, but the transaction that was open hasn't survived the restart.
    // The commit therefore has to fail although the connection may work.
    QVERIFY(m_taller.m_servidor.Empieza());
    // The failure must reach the caller as false and the user as a message, because the dialog has
    // already disappeared as if all were well.
    QVERIFY(!pDialogo->Cierra());
    QVERIFY(m_taller.m_mensajes.contains("No se han podido guardar los cambios: la transacción ha sido deshecha."));
    pDialogo.reset();
    QCOMPARE(m_taller.OtroClienteLee({"ORDENES", "61", "ESTADOS"}), szEstado);
}

// Creates the QApplication that the widgets need and runs the private slots in the order of their
// declaration. The class is declared in a .cpp file, so the moc output must be included below.
QTEST_MAIN(tst_VCPVControlFormulario)
#include "tst_vcpvcontrolformulario.moc"
