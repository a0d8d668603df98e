// Processes that show a form. What the user types there is stored in the record, in its master or on
// the server, but only if the form is accepted.
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/processes/instruccion.h"
#include "catalogue/processes/proceso.h"
#include "dialogosprueba.h"
#include "dialogs/vcformulariodlg.h"
#include "forms/vcpvcontrolformulario.h"
#include "libZeltClientRunGui/forms/tallerformularios.h"
#include "model/vcmapobjdetabla.h"
#include "records/vctabladir.h"
#include <QLineEdit>
#include <QPushButton>

using C = EMIComandoInstruccion;

// Each test builds a process in the box of the form F_CLIENTE, runs it on a real record or list,
// and plays the user in the dialog that opens meanwhile. The user's part is queued before
// EjecutarProceso, because that call doesn't return until the dialog has closed. The results are
// then read in three places: the record in memory, the data stored on the server, and the messages
// collected in m_taller. Three of the tests run twice, once with "Aceptar" and once with
// "Cancelar", and expect the old values after a cancel.
class tst_InstruccionesFormularios : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase()
    {
        QVERIFY(m_taller.Abre());
        VCMapObjeto *pFormulario = m_taller.Objeto(EMITipoMapObjeto::Formulario, "F_CLIENTE");
        pFormulario->GetCaja()->m_bBloqueada = true;      // the tests add processes to the box
        m_szFormulario = pFormulario->GetFullID().GetTexto();
    }
    // The tests share m_taller and some compare its whole list of messages, so what an earlier
    // test or row left there would make them fail.
    void init() { m_taller.m_mensajes.clear(); }
    void pideFormulario_data() { Respuestas(); }
    void pideFormulario();
    void clienteBorradoMientras();
    void altaDeMaestro_data() { Respuestas(); }
    void altaDeMaestro();
    void fichaSeleccionada_data() { Respuestas(); }
    void fichaSeleccionada();
    void cambioDeContrasena();

private:
    // The column holds the text of the button as the dialog shows it: Teclea looks for it
    // literally, and the tests derive the expected values from it.
    static void Respuestas()
    {
        QTest::addColumn<QString>("boton");
        QTest::newRow("accepted") << "Aceptar";
        QTest::newRow("cancelled") << "Cancelar";
    }
    // Parameters are numbered from 1, so parametros.at(0) becomes parameter 1. The new instruction
    // is returned so that it can be the parent of another one, as in altaDeMaestro.
    static VCMapObjeto *Instruccion(VCMapObjeto *pEn, C eComando, QStringList const &parametros)
    {
        VCMapObjeto *pInstruccion = pEn->NewObjeto(EMITipoMapObjeto::Instruccion);
        SetComandoInstruccion(pInstruccion, eComando);
        for (int i = 0; i < parametros.size(); i++)
            SetParamInstruccion(pInstruccion, i + 1, parametros.at(i));
        return pInstruccion;
    }
    // Adds one more process to the box of F_CLIENTE at each call. Nothing removes them, so a test
    // must run the process through the pointer that it gets here. eOrigen tells whether the
    // process works on one record or on a list.
    VCMapObjeto *Proceso(char const *pszTabla, EMIOrigenDeDatos eOrigen) const
    {
        VCMapObjeto *pProceso = m_taller.Objeto(EMITipoMapObjeto::Formulario, "F_CLIENTE")->GetCaja()->NewObjeto(EMITipoMapObjeto::Proceso);
        static_cast<VCMapObjDeTabla *>(pProceso)->SetTablaAsociada(TallerFormularios::IdTabla(pszTabla));
        pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(eOrigen));
        return pProceso;
    }
    // Types a text into the next form that opens, and clicks a button there.
    void Teclea(char const *pszControl, QString const &szTexto, QString const &szBoton)
    {
        // The lambda runs after Teclea has returned, so it captures by value. Of pszControl only
        // the pointer is copied: pass a literal or another text that lives until the dialog opens.
        // A QVERIFY that fails in here leaves the lambda, not the test.
        AlAbrirDialogo([=](QWidget *pAbierto) {
            auto *pDialogo = qobject_cast<VCFormularioDlg *>(pAbierto);
            QVERIFY(pDialogo);
            auto *pControl = qobject_cast<QLineEdit *>(pDialogo->GetFormulario()->GetControl(VCIdentificadorPrimario(pszControl)));
            pControl->setFocus();
            // Without this the new text would be inserted into the value that the field already
            // shows.
            pControl->selectAll();
            QTest::keyClicks(pControl, szTexto);
            for (QPushButton *pBoton : pDialogo->findChildren<QPushButton *>())
                if (pBoton->text() == szBoton)
                    QTest::mouseClick(pBoton, Qt::LeftButton);
        });
    }

    TallerFormularios m_taller;
    QString m_szFormulario;
};

// The process changes the record without saving it, and then shows it in a form, in a
// transaction. The form doesn't save it either.
void tst_InstruccionesFormularios::pideFormulario()
{
    QFETCH(QString, boton);
    VCMapObjeto *pProceso = Proceso("CLIENTES", EMIOrigenDeDatos::Ficha);
    // The inner quotes make the second parameter a text constant. The form's identifier below goes
    // without them.
    Instruccion(pProceso, C::ModificarCampo, {"NAME", "\"DEL PROCESO\""});
    Instruccion(pProceso, C::PedirFormulario, {m_szFormulario});
    const std::unique_ptr<VCProcesadorFichaClient> pFicha(m_taller.Procesador("CLIENTES", pProceso, "20"));
    // Taken before the process runs, as the value expected after a cancel and, in both rows, on
    // the server.
    const QString szTelefono = TallerFormularios::Texto(*pFicha->GetClientFicha(), "TELEFONO");
    QVERIFY(pFicha->IniciarTransaccion("Prueba"));
    Teclea("ED_TELEFONO", "600000020", boton);
    QVERIFY(pFicha->EjecutarProceso(pProceso, nullptr, nullptr));
    QCOMPARE(TallerFormularios::Texto(*pFicha->GetClientFicha(), "NAME"), QString("DEL PROCESO"));
    QCOMPARE(TallerFormularios::Texto(*pFicha->GetClientFicha(), "TELEFONO"), boton == "Aceptar" ? "600000020" : szTelefono);
    // Even an accepted form changes just the record in memory here, so the server must still have
    // the old telephone.
    QCOMPARE(m_taller.Guardado("CLIENTES", "20", "TELEFONO"), szTelefono);
    pFicha->AbortarTransaccion();
}

// The client that the user has selected is deleted while the form is open. "Aceptar" mustn't close the form then: the
// process would save the order without a client.
void tst_InstruccionesFormularios::clienteBorradoMientras()
{
    VCMapObjeto *pProceso = Proceso("ORDENES", EMIOrigenDeDatos::Ficha);
    Instruccion(pProceso, C::PedirFormulario, {m_taller.Objeto(EMITipoMapObjeto::Formulario, "F_ORDEN")->GetFullID().GetTexto()});
    const std::unique_ptr<VCProcesadorFichaClient> pOrden(m_taller.Procesador("ORDENES", pProceso, "7"));
    const QString szAntes = TallerFormularios::Texto(*pOrden->GetClientFicha(), "CLIENTES");
    VCClientFicha cliente(m_taller.m_pRaiz, TallerFormularios::IdTabla("CLIENTES"));
    // A name of its own lets the typed "ZUMAYA" find this client in the form.
    cliente.SetCampo(GetNumeroCampoNombre(cliente.GetMapTabla()), QString("ZUMAYA, Ada"));
    QVERIFY(cliente.Agregar(0));
    const Avisos avisos(QMessageBox::Yes);               // confirms that the order has lost its vehicle
    // Capturing by reference is right here, unlike in Teclea: the dialog opens during
    // EjecutarProceso below, while the locals of this test still exist.
    AlAbrirDialogo([&](QWidget *pDialogo) {
        QWidget *pControl = static_cast<VCFormularioDlg *>(pDialogo)->GetFormulario()->GetControl(VCIdentificadorPrimario("ED_NAME"));
        // Qt has no focus widget without an active window, and the keys below are sent to
        // QApplication::focusWidget().
        QApplication::setActiveWindow(pDialogo);
        pControl->setFocus();
        QTest::keyClick(QApplication::focusWidget(), Qt::Key_A, Qt::ControlModifier);
        // The tab leaves the field, so that the client is already chosen when the next line
        // deletes it.
        QTest::keyClicks(QApplication::focusWidget(), "ZUMAYA\t");
        QVERIFY(cliente.Eliminar(0));
        // In the second round the check of isVisible proves that "Aceptar" has left the dialog
        // open. "Cancelar" then closes it, and without that EjecutarProceso would wait forever.
        for (char const *pszBoton : {"Aceptar", "Cancelar"}) {
            QVERIFY(pDialogo->isVisible());
            Boton(pDialogo, pszBoton)->click();
        }
    });
    pOrden->EjecutarProceso(pProceso, nullptr, nullptr);
    // The user must be told which client is the problem, so the message has to give its name.
    QVERIFY2(m_taller.m_mensajes.join(' ').contains("Cliente: ZUMAYA, Ada"), qPrintable(m_taller.m_mensajes.join(' ')));
    QCOMPARE(TallerFormularios::Texto(*pOrden->GetClientFicha(), "CLIENTES"), szAntes);
}

void tst_InstruccionesFormularios::altaDeMaestro()
{
    QFETCH(QString, boton);
    VCMapObjeto *pProceso = Proceso("ORDENES", EMIOrigenDeDatos::Ficha);
    // The message is a child of the instruction that adds the client. It runs if the form is
    // accepted, and then #NAME is the name of the new client. After a cancel there must be no
    // message.
    Instruccion(Instruccion(pProceso, C::AltaFichaMaestroConFormulario, {"CLIENTES", m_szFormulario}), C::Mensaje, {"#NAME"});
    const std::unique_ptr<VCProcesadorFichaClient> pOrden(m_taller.Procesador("ORDENES", pProceso, "7"));
    const QString szAntes = TallerFormularios::Texto(*pOrden->GetClientFicha(), "CLIENTES.NAME");
    Teclea("ED_NAME", "CLIENTE NUEVO", boton);
    QVERIFY(pOrden->EjecutarProceso(pProceso, nullptr, nullptr));
    const bool bAlta = boton == "Aceptar";
    QCOMPARE(m_taller.m_mensajes, bAlta ? QStringList("CLIENTE NUEVO") : QStringList());
    QCOMPARE(TallerFormularios::Texto(*pOrden->GetClientFicha(), "CLIENTES.NAME"), bAlta ? "CLIENTE NUEVO" : szAntes);
    // Read after the process: if the form was accepted, the order already points to the new client
    // and this is its code. After a cancel it is the code of the former client, whose name must be
    // unchanged.
    const QString szCodigo = TallerFormularios::Texto(*pOrden->GetClientFicha(), "CLIENTES.ID");
    QCOMPARE(m_taller.OtroClienteLee({"CLIENTES", szCodigo, "NAME"}), bAlta ? "CLIENTE NUEVO" : szAntes);
}

void tst_InstruccionesFormularios::fichaSeleccionada()
{
    QFETCH(QString, boton);
    VCMapObjeto *pProceso = Proceso("CLIENTES", EMIOrigenDeDatos::Lista);
    Instruccion(pProceso, C::ModificarFichaSeleccionadaConFormulario, {m_szFormulario});
    const std::unique_ptr<VCProcesadorListaClient> pLista(m_taller.Lista("CLIENTES", "ID", pProceso));
    // Positions in the list count from 0 and the list is ordered by ID, so position 29 is the
    // client with code 30, which is the one read before and after.
    pLista->m_nDirActual = 29;
    const QString szAntes = m_taller.Guardado("CLIENTES", "30", "TELEFONO");
    Teclea("ED_TELEFONO", "600000030", boton);
    QVERIFY(pLista->EjecutarProceso(pProceso, nullptr, nullptr));
    QCOMPARE(m_taller.OtroClienteLee({"CLIENTES", "30", "TELEFONO"}), boton == "Aceptar" ? "600000030" : szAntes);
    QCOMPARE(m_taller.m_mensajes, QStringList());
}

// The sample's user has no password at first. The process gets whether the password was changed, and its digest.
void tst_InstruccionesFormularios::cambioDeContrasena()
{
    VCMapObjeto *pProceso = Proceso("CLIENTES", EMIOrigenDeDatos::Ficha);
    // The first parameter is a pattern for the password: "clave1" fits, as some small letters
    // followed by a 1. The other three are variables that the instruction fills in, and the
    // messages below make their values visible to the test.
    Instruccion(pProceso, C::CambioContrasena, {"\"[a-z]+1\"", "CUMPLE", "RESUMEN", "CAMBIADA"});
    for (char const *pszVariable : {"CUMPLE", "CAMBIADA", "RESUMEN"})
        Instruccion(pProceso, C::Mensaje, {pszVariable});
    const std::unique_ptr<VCProcesadorFichaClient> pFicha(m_taller.Procesador("CLIENTES", pProceso, "20"));
    QTimer usuario;
    // The timer keeps firing while the modal dialog runs its own event loop. As the connection is
    // queued, the lambda runs outside the timer's event, so the timer can go on even if the Return
    // key opens another dialog before it comes back.
    connect(&usuario, &QTimer::timeout, &usuario, [] {
        QWidget *pDialogo = QApplication::activeModalWidget();
        const auto aEdits = pDialogo ? pDialogo->findChildren<QLineEdit *>() : QList<QLineEdit *>();
        // Starts at 1 to leave the first field empty, since there is no old password to type. With
        // three fields, the second and the third get "clave1".
        for (int n = 1; n < aEdits.size(); n++)
            aEdits.at(n)->setText("clave1");
        if (pDialogo)
            QTest::keyClick(pDialogo, Qt::Key_Return);
    }, Qt::QueuedConnection);
    usuario.start(50);
    QVERIFY(pFicha->EjecutarProceso(pProceso, nullptr, nullptr));
    // 64 bytes of digest make 128 hexadecimal digits. They are compared as text, so they must be
    // in capitals too.
    const QByteArray resumen = QCryptographicHash::hash("clave1", QCryptographicHash::Keccak_512).toHex().toUpper();
    // Same order as the messages were added: CUMPLE, CAMBIADA and RESUMEN.
    QCOMPARE(m_taller.m_mensajes, (QStringList {"1", "1", resumen}));
}

QTEST_MAIN(tst_InstruccionesFormularios)
#include "tst_instruccionesformularios.moc"
