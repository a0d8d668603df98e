// A new record that is already stored, because a detail row needed it, is left without "Aceptar". If the user doesn't want
// to keep it, it is deleted, together with the details that the user has added.
#include "../platform/sample/piezas/filas.cpp"
#include "catalogue/views/blocformularios.h"
#include "controls/formblock/vcpvcontrolblocformularios.h"
#include "controls/grids/vcpvcontrolrejilla.h"
#include "controls/grids/vcrejillamodel.h"
#include "dialogosprueba.h"
#include "forms/vcpvcontrolformulario.h"
#include "forms/widgets/vboundfieldedit.h"
#include "libZeltClientRunGui/server/ensayo.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include <QPushButton>
#include <QScopeGuard>
#include <QSignalSpy>

using T = EMITipoMapObjeto;
using B = QMessageBox;
using Pedido = std::unique_ptr<VCPVControlFormulario>;

// Orders with lines and payments. A line can point to another line, and a payment to a line.
static void CreaPedidos(VCMapCaja *pDatos, VCMapCaja *pCaja)
{
    VCMapObjeto *pPedidos = Maestra(pDatos, "PEDIDOS", "Pedido", "Pedidos"), *pLineas = Maestra(pDatos, "LINEAS", "Línea", "Líneas");
    VCMapObjeto *pPagos = Maestra(pDatos, "PAGOS", "Pago", "Pagos");
    // Each pair is a master and the table that points to it. A line thus has the fields PEDIDOS
    // and LINEAS, and so has a payment. The pair of LINEAS with itself lets one line point to
    // another.
    for (auto const &[pMaestra, pTabla] : {std::pair(pPedidos, pLineas), {pLineas, pLineas}, {pPedidos, pPagos}, {pLineas, pPagos}})
        CrearEnlace(pMaestra, pTabla, true);
    // The only field here that is given initial contents. fichaDentro() uses it to check that a
    // line stored along with its order gets them too.
    Campo(pLineas, EMITipoCampo::Fecha, "FECHA", "Fecha")->SetDataPropiedad(FilaCampo::ContenidoInicial, Formula("today()"));
    GetEstibador()->CreaHistoricos(static_cast<VCMapCajaDatos *>(pDatos));
    // F_PEDIDO has the name and the two lists. F_CON_SU_LINEA has these as well, and further down
    // it gets a line's form, a block of such forms and a filter, for the tests about forms inside
    // the order's form.
    Filas filas(Formulario(pCaja, "PEDIDOS", "F_PEDIDO", "Pedido"), 500, 300), conSuLinea(Formulario(pCaja, "PEDIDOS", "F_CON_SU_LINEA", "Pedido"), 500, 300);
    // The name goes in first. The tests type into the first QLineEdit that they find in the
    // order's form, and expect it to be this one.
    for (Filas *pFilas : {&filas, &conSuLinea})
        pFilas->Campo(EMITipoControl::EdicionAlfabetica, "#NAME");
    for (char const *pszTabla : {"PAGOS", "LINEAS"}) {
        // The joined name is a temporary QByteArray. It lives until the end of the whole
        // expression, so constData() is valid during the call, but mustn't be kept in a variable.
        VCMapObjeto *pRejilla = Rejilla(pCaja, pszTabla, (QByteArray("REJ_") + pszTabla).constData(), pszTabla);
        Columna(pRejilla, "#ID", "Código", 80);
        VCMapObjeto *pSuyas = Proceso(pCaja, (QByteArray("SUS_") + pszTabla).constData(), pszTabla, EMIOrigenDeDatos::Ficha, "PEDIDOS");
        Escribe(ConDestino(pSuyas, EMIOrigenDeDatos::Lista, pszTabla), QByteArray("CargarHistorico | ") + pszTabla + "\n    AddListaSalida");
        for (Filas *pFilas : {&filas, &conSuLinea})
            pFilas->Vista({pSuyas, pRejilla}, 100);
    }
    // Passes on records one at a time to a single record as destination, whereas SUS_LINEAS passes
    // on the whole list. The form below is fed by this process, the block by SUS_LINEAS.
    VCMapObjeto *pPrimera = ConDestino(Proceso(pCaja, "SU_LINEA", "Línea", EMIOrigenDeDatos::Ficha, "PEDIDOS"), EMIOrigenDeDatos::Ficha, "LINEAS");
    Escribe(pPrimera, "CargarHistorico | LINEAS\n    RecorrerListaSoloLectura\n        AddFichaSalida");
    VCMapObjeto *pLinea = Formulario(pCaja, "LINEAS", "F_LINEA", "Línea");
    Filas linea(pLinea, 300, 140);
    linea.Campo(EMITipoControl::EdicionAlfabetica, "#NAME");
    // Most lines point to no other line, so the field may stay empty. A code that doesn't exist is
    // a different matter, see retornoEnCodigoDeNadie().
    SetModoValidarEnlazadoControl(linea.Campo(EMITipoControl::EdicionNumerica, "#LINEAS"), EMIModoValidarEnlazado::PermitiendoVacio);
    // Puts "Otra " into the name of each new line without the user typing anything. The tests use
    // it to tell proposed values from typed ones. Its five characters are also the reason for the
    // five backspaces in retornoEnFichaDentro_data().
    Escribe(Manejador(pLinea, "PROPONE", EMISignalEventoConnect::PostInicializado), "If | #NAME = \"\"\n    ModificarCampo | NAME | \"Otra \"");
    VCMapObjeto *pDeLinea = ConDestino(Proceso(pCaja, "PAGOS_DE_LINEA", "Pagos", EMIOrigenDeDatos::Ficha, "LINEAS"), EMIOrigenDeDatos::Lista, "PAGOS");
    Escribe(pDeLinea, "CargarHistorico | PAGOS\n    AddListaSalida");
    // This makes a second kind of list of payments within F_CON_SU_LINEA: those of the line,
    // besides those of the order. Anade() with "PAGOS" finds both.
    linea.Vista({pDeLinea, De(T::Rejilla, "REJ_PAGOS")}, 100);
    linea.Botones({{"Aceptar", EMIComandosControl::Aceptar}});
    SetModoCargaControl(conSuLinea.Vista({pPrimera, pLinea}, 140), EMIModoCargaControl::AlMostrarLaPrimeraVez);
    VCMapObjeto *pBloc = DeTabla(pCaja, T::BlocFormularios, "LINEAS", "BLOC_LINEAS", "Líneas");
    // The block uses the same form as the view above it, so one stored line can be shown in both
    // at once.
    SetFormularioBlocFormularios(pBloc, pLinea->GetFullID());
    conSuLinea.Vista({De(T::Proceso, "SUS_LINEAS"), pBloc}, 140);
    // This form has a variable and no table. It is added after the line's form, since the tests
    // take the first VCPVControlFormulario inside the order's form for the line's.
    VCMapObjeto *pFiltro = Nuevo(pCaja, T::Formulario, "F_FILTRO");
    CreaVariable(pFiltro, "PALABRA", EMITipoVariable::Alfabetico);
    Filas filtro(pFiltro, 300, 60);
    filtro.Variable(EMITipoControl::EdicionAlfabetica, "PALABRA", "Palabra");
    filtro.Botones({{"Filtrar", EMIComandosControl::Aceptar}});
    conSuLinea.Vista({pFiltro}, 60);
    conSuLinea.Botones({{"Aceptar", EMIComandosControl::Aceptar}});
}

// All tests share one server and its records, and what a test leaves behind is still there in the
// next one. They therefore count by the code of their own order, or compare a column with what it
// contained before, and never expect a fixed number of records in a table.
class tst_AltaGuardada : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    // Qt Test calls this before each row of data, too, so m_szMensajes contains only what the
    // current row has caused.
    void init() { m_szMensajes.clear(); }
    void preguntas_data();
    void preguntas();
    void bajoBloqueo_data();
    void bajoBloqueo();
    void entreOtrasVistas_data();
    void entreOtrasVistas();
    void filasQueSeApuntan_data();
    void filasQueSeApuntan();
    void filaEnSuFormulario();
    void fichaDentro_data();
    void fichaDentro();
    void retornoEnFichaDentro_data();
    void retornoEnFichaDentro();
    void retornoEnCodigoDeNadie();
    void retornoEnFiltro();
    void fichaDentroDeBorrada();
    void blocQueEmpiezaOtra();
    void filaDeOtro();
    void borradaPorOtro();
    void otroConSuCodigo_data();
    void otroConSuCodigo();
    void sinServidor();
    // Members are destroyed in reverse order, so m_szMensajes would go before m_pEnsayo. Closing
    // the application here makes sure that the string still exists if a message comes.
    void cleanupTestCase() { m_pEnsayo.reset(); }

private:
    // With bGuarda the order is stored before it is returned, but not accepted. Without it the
    // order exists only in the form.
    Pedido Nuevo(char const *pszFormulario = "F_PEDIDO", VCPVControl *pPadre = nullptr, bool bGuarda = true);
    QString Codigo(Pedido const &pPedido) const;
    // Anade() adds a detail in the form's list, as its user does. Apunta() writes it without the form, as others do.
    void Anade(Pedido const &pPedido, char const *pszTabla, QString const &szLinea = QString());
    void Apunta(Pedido const &pPedido, char const *pszTabla, QString const &szLinea = QString());
    static void Muestra(Pedido const &pPedido);
    int Cuantas(char const *pszTabla, QString const &szPedido) const;
    QString Nombre(QString const &szPedido) const;

    std::unique_ptr<Ensayo> m_pEnsayo;
    QString m_szMensajes;
};

void tst_AltaGuardada::initTestCase()
{
    m_pEnsayo = std::make_unique<Ensayo>();
    // If this fails, Qt Test skips the test functions, so they needn't check m_pEnsayo.
    QVERIFY(m_pEnsayo->Abre());
    GetGestorMensajes()->Init(VCGestorMensajes::SalidaError, "Ensayo");
    connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [this](QString const &sz) { m_szMensajes += sz; });
}

// Opens a form with a new order and types "Uno" as its name, so that the record has a change of
// the user to store. Failures end the program with qFatal(), because QVERIFY contains a return
// without a value and can't be used in a function that returns something.
Pedido tst_AltaGuardada::Nuevo(char const *pszFormulario, VCPVControl *pPadre, bool bGuarda)
{
    auto *pFicha = new VCProcesadorFichaClient(m_pEnsayo->m_pRaiz, Ensayo::Ref(T::Tabla, "PEDIDOS"));
    pFicha->InitObjetoMain(Ensayo::Objeto(T::Formulario, pszFormulario));
    pFicha->GetFicha()->InitContenidos();
    Pedido pPedido(static_cast<VCPVControlFormulario *>(VCPVControl::CrearPVC(pFicha, false, pPadre, nullptr)));
    if (!pPedido)
        qFatal("the form doesn't open");
    pPedido->show();
    // A widget gets the keyboard focus only in the active window. Without this line focusWidget()
    // could be null, and keyClicks() needs a widget.
    QApplication::setActiveWindow(pPedido.get());
    pPedido->findChild<QLineEdit *>()->setFocus();
    QTest::keyClicks(QApplication::focusWidget(), "Uno");
    // Stores what has been typed so far. "Uno" is therefore the name on the server until the form
    // is accepted or saved again.
    if (bGuarda && !pPedido->GuardaFichaNueva())
        qFatal("not stored");
    return pPedido;
}

// Taken from the record in the form and not from the server, so the tests can still ask for the
// code after the order has been deleted.
QString tst_AltaGuardada::Codigo(Pedido const &pPedido) const
{
    QString szCodigo;
    pPedido->GetFicha()->m_pRegistro->GetCampoCodigo(szCodigo);
    return szCodigo;
}

void tst_AltaGuardada::Anade(Pedido const &pPedido, char const *pszTabla, QString const &szLinea)
{
    VCMapObjeto const *pTabla = Ensayo::Objeto(T::Tabla, pszTabla);
    // The search includes the forms inside the order's form, and there is no break: a detail is
    // added in every list of that table. In F_CON_SU_LINEA a payment is thus added to the order's
    // list and also to those in the lines' forms.
    for (auto *pRejilla : pPedido->findChildren<VCPVControlRejilla *>()) {
        if (pRejilla->GetMapTabla() != pTabla)
            continue;
        // A failed QVERIFY leaves only this function. The failure is recorded, but the calling
        // test goes on with its next line.
        QVERIFY(pRejilla->GetModelo()->AddNuevaFicha());
        // An empty szLinea is passed over, so the new detail points to no line.
        for (auto const &[pszCampo, szValor] : {std::pair("NAME", QString("Suya")), {"LINEAS", szLinea}})
            if (!szValor.isEmpty())
                pRejilla->GetModelo()->GetFichaEdicion()->SetCampo(pTabla->LocalizaIdObjeto(T::Campo, Id(pszCampo)), szValor);
        QVERIFY2(pRejilla->GetModelo()->submit(), qPrintable(m_szMensajes));
    }
}

void tst_AltaGuardada::Apunta(Pedido const &pPedido, char const *pszTabla, QString const &szLinea)
{
    Ensayo::Campos campos {{"PEDIDOS", Codigo(pPedido)}};
    if (!szLinea.isEmpty())
        campos.append({"LINEAS", szLinea});
    // Uses the form's own transaction. Under a lock the order isn't committed yet, so the detail
    // has to be written in the transaction that contains it. Alta() returns 0 if it succeeds.
    QCOMPARE(m_pEnsayo->Alta(pszTabla, campos, pPedido->GetTransaccionEnCurso()), 0);
}

// Has every view inside the form calculated again. It is needed after Apunta(), which writes past
// the lists; a test that leaves it out has a form that doesn't know about the new detail.
void tst_AltaGuardada::Muestra(Pedido const &pPedido)
{
    for (VCPVControl *pVista : pPedido->findChildren<VCPVControl *>())
        pPedido->RecalculaPVCHijo(pVista);
}

int tst_AltaGuardada::Cuantas(char const *pszTabla, QString const &szPedido) const
{
    // Columna() returns the values of all records, separated by ", ". Whole values are compared,
    // so in "7, 17, 7" the code 7 counts twice and 17 doesn't. An order is found by its own ID, a
    // detail by its field PEDIDOS.
    return m_pEnsayo->Columna(pszTabla, qstrcmp(pszTabla, "PEDIDOS") ? "PEDIDOS" : "ID").split(", ").count(szPedido);
}

QString tst_AltaGuardada::Nombre(QString const &szPedido) const
{
    // The position of the code among the IDs is also the position of the name. If the order
    // doesn't exist, indexOf() returns -1 and value() turns that into an empty string. A name that
    // contains ", " would shift the positions.
    return m_pEnsayo->Columna("PEDIDOS").split(", ").value(m_pEnsayo->Columna("PEDIDOS", "ID").split(", ").indexOf(szPedido));
}

void tst_AltaGuardada::preguntas_data()
{
    QTest::addColumn<QString>("como");
    QTest::addColumn<int>("lineas");
    QTest::addColumn<int>("respuesta");
    QTest::addColumn<QString>("texto");                   // what the question lists; "-": no question
    QTest::addColumn<int>("quedan");                      // orders that are left
    QTest::addColumn<bool>("sale");
    const QString szTres = "Pedido %1, 3 Líneas", szSolo = "Pedido %1";
    // These two ask only if there are details. An order without any is deleted at once, so "-" is
    // expected and the answer isn't used. With 3 lines, No deletes everything, Yes keeps the order
    // and leaves, and Cancel goes back to the form.
    for (char const *pszComo : {"cancel", "undo"}) {
        QTest::addRow("%s, nothing read", pszComo) << pszComo << 0 << int(B::Yes) << "-" << 0 << true;
        QTest::addRow("%s, no", pszComo) << pszComo << 3 << int(B::No) << szTres << 0 << true;
        QTest::addRow("%s, yes", pszComo) << pszComo << 3 << int(B::Yes) << szTres << 1 << true;
        QTest::addRow("%s, back", pszComo) << pszComo << 3 << int(B::Cancel) << szTres << 1 << false;
    }
    // These ask even if the order has no details. "cross" isn't the name of a slot, preguntas()
    // handles it separately.
    for (char const *pszComo : {"cancelConfirm", "undoConfirm", "cross"}) {
        QTest::addRow("%s, alone, no", pszComo) << pszComo << 0 << int(B::No) << szSolo << 0 << true;
        QTest::addRow("%s, one line, no", pszComo) << pszComo << 1 << int(B::No) << "Pedido %1, 1 Línea" << 0 << true;
        QTest::addRow("%s, yes", pszComo) << pszComo << 3 << int(B::Yes) << szTres << 1 << true;
        QTest::addRow("%s, back", pszComo) << pszComo << 3 << int(B::Cancel) << szTres << 1 << false;
    }
    // Here the question is a different one, whether to delete. No means that the order and its
    // lines stay and the form remains open.
    QTest::newRow("don't delete") << "eliminateConfirm" << 3 << int(B::No) << "¿Eliminar Pedido?" << 1 << false;
    QTest::newRow("saved by a script") << "saved" << 3 << int(B::No) << "-" << 1 << true;
}

void tst_AltaGuardada::preguntas()
{
    QFETCH(QString, como);
    QFETCH(int, lineas);
    QFETCH(int, respuesta);
    QFETCH(QString, texto);
    const Pedido pPedido = Nuevo();
    const QString szPedido = Codigo(pPedido);
    for (int i = 0; i < lineas; i++)
        Anade(pPedido, "LINEAS");
    pPedido->findChild<QLineEdit *>()->setFocus();
    const QSignalSpy cancelado(pPedido.get(), &VCPVControlFicha::cancelado), aceptado(pPedido.get(), &VCPVControlFicha::signalAceptado);
    // Makes the text in the form "Uno y dos", while the server still has "Uno". The name that is
    // stored at the end shows whether this change was saved or dropped.
    QTest::keyClicks(QApplication::focusWidget(), " y dos");                 // typed and not saved
    const Avisos avisos {B::StandardButton(respuesta)};
    bool bSale = false;
    if (como == "cross") {
        bSale = pPedido->TerminaEdicion(VCPVControl::ePregunta) != VCPVControl::eSigue;
    } else {
        if (como == "saved")
            QVERIFY(pPedido->saveRegister());
        // The row contains the name of the slot to call. For "saved" the record has just been
        // saved, and leaving with cancel() must then neither ask nor delete.
        QVERIFY(QMetaObject::invokeMethod(pPedido.get(), como == "saved" ? "cancel" : qPrintable(como)));
        // Yes ends in signalAceptado and No in cancelado. Either of them means that the form was
        // left.
        bSale = cancelado.count() + aceptado.count();
    }
    const QString szPregunta = QString::fromUtf8("¿Confirma alta de Pedido? Si no, se elimina lo que ya está guardado: %1.");
    // A text that starts with "Pedido" is only the list at the end of the question. For code 7,
    // "Pedido %1, 3 Líneas" first becomes "Pedido 7, 3 Líneas" and is then put into szPregunta.
    // Other texts are compared as they are.
    QCOMPARE(avisos.Textos(), texto == "-" ? QString() : texto.startsWith("Pedido") ? szPregunta.arg(texto.arg(szPedido)) : texto);
    QTEST(bSale, "sale");
    QTEST(Cuantas("PEDIDOS", szPedido), "quedan");
    // The lines share the fate of the order: with 3 lines, 3 are left if the order is, and 0 if it
    // isn't.
    QCOMPARE(Cuantas("LINEAS", szPedido), Cuantas("PEDIDOS", szPedido) * lineas);
    // There are three outcomes: no order and so no name, "Uno y dos" if the user left and kept the
    // order, or "Uno" if the form is still open and the change is only in it.
    QCOMPARE(Nombre(szPedido), !Cuantas("PEDIDOS", szPedido) ? "" : bSale ? "Uno y dos" : "Uno");
    if (!bSale)
        QCOMPARE(pPedido->findChild<QLineEdit *>()->text(), QString("Uno y dos"));
}

void tst_AltaGuardada::bajoBloqueo_data()
{
    QTest::addColumn<int>("respuesta");
    QTest::addColumn<QString>("texto");
    QTest::addColumn<bool>("sale");
    const QString szPregunta = "¿Confirma alta de Pedido? Si no, se elimina lo que ya está guardado: Pedido %1, 1 Línea.";
    // The names of the rows are also the names of the slots that bajoBloqueo() calls.
    for (char const *pszComo : {"cancel", "undo", "cancelConfirm"})
        QTest::newRow(pszComo) << int(B::No) << szPregunta << true;
    QTest::newRow("undoConfirm") << int(B::Cancel) << szPregunta << false;
    QTest::newRow("eliminateConfirm") << int(B::No) << "¿Eliminar Pedido?" << false;
}

// If the form locks its order, the transaction with the new order hasn't been committed yet.
void tst_AltaGuardada::bajoBloqueo()
{
    QFETCH(int, respuesta);
    QFETCH(QString, texto);
    VCMapObjeto *pFormulario = Ensayo::Objeto(T::Formulario, "F_PEDIDO");
    pFormulario->GetCaja()->m_bBloqueada = true;
    pFormulario->SetEstilos(VCMapObjeto::BloqueoDuro);
    // The form's object is shared by all tests. The guard resets its styles even if a failed check
    // returns early, and as pPedido is declared later, it is destroyed before that.
    const auto repone = qScopeGuard([pFormulario] { pFormulario->SetEstilos(0); });
    Pedido pPedido = Nuevo();
    const QString szPedido = Codigo(pPedido);
    Apunta(pPedido, "LINEAS");
    Muestra(pPedido);
    const QSignalSpy cancelado(pPedido.get(), &VCPVControlFicha::cancelado);
    {
        const Avisos avisos {B::StandardButton(respuesta)};
        QVERIFY(QMetaObject::invokeMethod(pPedido.get(), QTest::currentDataTag()));
        // Only the question about the new order has a place for the code. Calling arg() on a text
        // without one would print a warning.
        QCOMPARE(avisos.Textos(), texto.contains('%') ? texto.arg(szPedido) : texto);
    }
    QTEST(bool(cancelado.count()), "sale");
    pPedido.reset();                                      // commits what hasn't been deleted
    // Counted only now, because the transaction had to end first. If the form was left, neither
    // the order nor its line may exist; if it stayed open, something of them must have been
    // committed.
    QTEST(!Cuantas("PEDIDOS", szPedido) && !Cuantas("LINEAS", szPedido), "sale");
}

void tst_AltaGuardada::entreOtrasVistas_data()
{
    QTest::addColumn<int>("estilos");
    QTest::newRow("without a lock") << 0;
    QTest::newRow("under its lock") << int(VCMapObjeto::BloqueoDuro);
}

// The form is in another view, so it stays open after its order was discarded. It then
// begins another order, which can be accepted.
void tst_AltaGuardada::entreOtrasVistas()
{
    QFETCH(int, estilos);
    VCMapObjeto *pFormulario = Ensayo::Objeto(T::Formulario, "F_PEDIDO");
    pFormulario->GetCaja()->m_bBloqueada = true;
    pFormulario->SetEstilos(estilos);
    const auto repone = qScopeGuard([pFormulario] { pFormulario->SetEstilos(0); });
    auto *pPagos = new VCProcesadorListaClient(m_pEnsayo->m_pRaiz, Ensayo::Ref(T::Tabla, "PAGOS"));
    pPagos->InitObjetoMain(Ensayo::Objeto(T::Rejilla, "REJ_PAGOS"));
    // Declared before pPedido, so the form inside this view is destroyed before the view is.
    const std::unique_ptr<VCPVControl> pOtra(VCPVControl::CrearPVC(pPagos, false, nullptr, nullptr));
    const Pedido pPedido = Nuevo("F_PEDIDO", pOtra.get());
    Anade(pPedido, "LINEAS");
    const Avisos avisos(B::No);
    QCOMPARE(pPedido->TerminaEdicion(VCPVControl::ePregunta), VCPVControl::eDescartado);
    // The form may begin its next order only when events are processed. QTRY_COMPARE processes
    // them and repeats the comparison until it succeeds or its time is up.
    QTRY_COMPARE(pPedido->findChild<QLineEdit *>()->text(), QString());
    // The lists must have let go of the discarded order, too. Otherwise its lines would appear
    // under the new one.
    for (VCPVControlLista *pLista : pPedido->GetListas())
        QCOMPARE(pLista->listSize(), 0);
    QTest::keyClicks(pPedido->findChild<QLineEdit *>(), "Dos");
    pPedido->accept();
    // An address other than 0 shows that the second order was stored.
    QVERIFY2(pPedido->GetDir(), qPrintable(m_szMensajes));
}

void tst_AltaGuardada::filasQueSeApuntan_data()
{
    // L: line. P: payment. p: payment of another user. The number is the line that it points to.
    QTest::addColumn<QString>("filas");
    QTest::addColumn<QString>("motivo");                  // empty: the order and all its details are deleted
    // If the last code before was 20, these lines are 21 to 24, and they point to nothing, 21, 22
    // and 21. Deleted from the last to the first, none is still pointed to when its turn comes. In
    // the order of their creation, 21 would fail at once.
    QTest::newRow("lines replaced") << "L L1 L2 L1" << QString();
    QTest::newRow("a payment for a line") << "L L P2" << QString();
    QTest::newRow("another's payment") << "L p" << "\nPedido %1";
    // This payment belongs to the order and also points to the second line. The lines are deleted
    // before the order, so the message names the line and not the order.
    QTest::newRow("another's payment for a line") << "L L p2" << "\nLínea %2";
}

// Without "Aceptar" the details that the user has added are deleted, the last one first. If other details point to the
// order or its lines, everything stays, and the user can leave the form with "Aceptar".
void tst_AltaGuardada::filasQueSeApuntan()
{
    QFETCH(QString, filas);
    QFETCH(QString, motivo);
    const Pedido pPedido = Nuevo();
    const QString szPedido = Codigo(pPedido);
    // The last code in the table before this test. The lines added here are expected to get the
    // codes after it. If the table is empty, toInt() returns 0 and the first line is 1.
    const int nAntes = m_pEnsayo->Columna("LINEAS", "ID").section(", ", -1).toInt();
    for (QString const &szFila : filas.split(' ')) {
        const QString szLinea = szFila.size() > 1 ? QString::number(nAntes + szFila.mid(1).toInt()) : QString();
        char const *pszTabla = szFila.startsWith('L') ? "LINEAS" : "PAGOS";
        szFila.at(0).isUpper() ? Anade(pPedido, pszTabla, szLinea) : Apunta(pPedido, pszTabla, szLinea);
    }
    Muestra(pPedido);
    // Counted before leaving the form. If something prevents the deletion, these numbers must be
    // the same afterwards: it isn't enough that the order is left, no detail may be missing
    // either.
    const int nLineas = Cuantas("LINEAS", szPedido), nPagos = Cuantas("PAGOS", szPedido);
    {
        const Avisos avisos(B::No);
        pPedido->cancel();
        QCOMPARE(m_szMensajes.isEmpty(), motivo.isEmpty());
        // replace() changes motivo itself, but one that isn't empty stays so, and the checks below
        // rely on that. An empty one is contained in any text, so for those rows the line above is
        // the real check.
        QVERIFY2(m_szMensajes.contains(motivo.replace("%1", szPedido).replace("%2", QString::number(nAntes + 2))), qPrintable(m_szMensajes));
    }
    QCOMPARE(Cuantas("PEDIDOS", szPedido), int(!motivo.isEmpty()));
    QCOMPARE(Cuantas("LINEAS", szPedido), motivo.isEmpty() ? 0 : nLineas);
    QCOMPARE(Cuantas("PAGOS", szPedido), motivo.isEmpty() ? 0 : nPagos);
    if (motivo.isEmpty())
        return;
    const QSignalSpy aceptado(pPedido.get(), &VCPVControlFicha::signalAceptado);
    pPedido->accept();
    QCOMPARE(aceptado.count(), 1);
}

// One of the lines is also shown in a form inside the order's form.
void tst_AltaGuardada::filaEnSuFormulario()
{
    const Pedido pPedido = Nuevo("F_CON_SU_LINEA");
    Anade(pPedido, "LINEAS");
    Muestra(pPedido);
    auto const *pSuya = pPedido->findChild<VCPVControlFormulario *>();
    // The address shows that the form inside has really loaded the stored line. If it were empty,
    // the test would prove nothing about a line that is shown twice.
    QVERIFY(pSuya && pSuya->GetDir());
    // Adds a payment in the order's list and in the lists of the lines' forms. Some of the details
    // to delete were therefore added through a form inside, and not through the order's own lists.
    Anade(pPedido, "PAGOS");
    Muestra(pPedido);
    const Avisos avisos(B::No);
    pPedido->cancel();
    QCOMPARE(m_szMensajes, QString());
    QCOMPARE(Cuantas("LINEAS", Codigo(pPedido)), 0);
}

void tst_AltaGuardada::fichaDentro_data()
{
    QTest::addColumn<bool>("bloc");
    QTest::addColumn<bool>("guardado");
    QTest::addColumn<QString>("tecleado");
    QTest::addColumn<QString>("elegido");
    QTest::addColumn<bool>("propuesto");
    const QString szOtro = "1";
    for (const bool bBloc : {false, true}) {
        for (const bool bGuardado : {false, true}) {
            // Writes the two common columns and returns the row for the others. The return type
            // must be given, because a lambda would otherwise return a copy, and QTestData can't
            // be copied.
            const auto fila = [&](char const *pszComo) -> QTestData & {
                return QTest::addRow("%s, %s order, %s", bBloc ? "block" : "form", bGuardado ? "stored" : "new", pszComo) << bBloc << bGuardado;
            };
            fila("untouched") << QString() << QString() << false;
            fila("filled in") << "Suya" << QString() << false;
            fila("of another order") << "Suya" << szOtro << false;
            fila("of another order, as a handler proposes") << "Suya" << szOtro << true;
        }
    }
}

// The order's form contains a line in a form, or in a block of forms. The line is stored with the order
// if the user has changed it. It belongs to this order, unless it points to another one. Values that
// only a handler has set don't count as changes.
void tst_AltaGuardada::fichaDentro()
{
    QFETCH(bool, bloc);
    QFETCH(bool, guardado);
    QFETCH(QString, tecleado);
    QFETCH(QString, elegido);
    QFETCH(bool, propuesto);
    const Pedido pPedido = Nuevo("F_CON_SU_LINEA", nullptr, guardado);
    VCPVControlFormulario *pLinea = bloc ? pPedido->findChild<VCPVControlBlocFormularios *>()->GetFormulario()
                                         : pPedido->findChild<VCPVControlFormulario *>();
    // Sets the line's order directly in its record, as a choice by the user or by a handler would.
    const auto elige = [&] { pLinea->GetFicha()->SetCampo(pLinea->GetMapTabla()->LocalizaIdObjeto(T::Campo, Id("PEDIDOS")), elegido); };
    if (propuesto) {
        // The form has already begun its line in Nuevo(), before this connection. EmpiezaOtra()
        // makes it begin again, so that the order is now set as part of the proposed values.
        connect(pLinea, qOverload<EMISignalEventoConnect, QWidget *>(&VCPVControl::signalPVC), pLinea, elige);
        pLinea->EmpiezaOtra();
    }
    QTest::keyClicks(pLinea->findChild<QLineEdit *>(), tecleado);
    if (!elegido.isEmpty() && !propuesto)
        elige();
    // New records are expected at the end of a column, so what follows the old text belongs to
    // them. "1, 4" that has become "1, 4, 7" leaves ", 7", and without the separator "7".
    const QString szAntes = m_pEnsayo->Columna("LINEAS", "PEDIDOS"), szFechas = m_pEnsayo->Columna("LINEAS", "FECHA");
    const QSignalSpy aceptado(pPedido.get(), &VCPVControlFicha::signalAceptado);
    pPedido->accept();
    QCOMPARE(m_szMensajes, QString());
    QCOMPARE(aceptado.count(), 1);
    const QString szNuevas = m_pEnsayo->Columna("LINEAS", "PEDIDOS").mid(szAntes.size()).remove(", ");
    // Nothing typed means no new line, even though the handler has proposed a name. A line that
    // was changed belongs to the order that was chosen for it, or else to the one around it.
    QCOMPARE(szNuevas, tecleado.isEmpty() ? QString() : elegido.isEmpty() ? Codigo(pPedido) : elegido);
    const QString szFecha = m_pEnsayo->Columna("LINEAS", "FECHA").mid(szFechas.size()).remove(", ");
    QCOMPARE(szFecha.isEmpty(), tecleado.isEmpty());      // FECHA has its initial contents
}

void tst_AltaGuardada::retornoEnFichaDentro_data()
{
    QTest::addColumn<bool>("bloc");
    QTest::addColumn<bool>("dentro");                     // true: the cursor is in the line's form
    QTest::addColumn<QString>("tecleado");
    QTest::addColumn<bool>("boton");                      // true: the order's form has a button, too
    QTest::addColumn<int>("lineas");
    QTest::addColumn<int>("aceptados");                   // number of accepted orders
    for (const bool bBloc : {false, true}) {
        const auto fila = [&](char const *pszComo) -> QTestData & { return QTest::addRow("%s, %s", bBloc ? "block" : "form", pszComo) << bBloc; };
        // In the first row Return stores the line and leaves the order open. In the second the
        // line has nothing new, so the order is accepted and no line is stored. The last row has a
        // button only in the line's form, and it mustn't be pressed for text that was typed in the
        // order.
        fila("a line") << true << "Suya" << true << 1 << 0;
        fila("nothing but its initial contents") << true << QString() << true << 0 << 1;
        fila("the order") << false << " y dos" << true << 0 << 1;
        fila("a line, which alone has a button") << true << "Suya" << false << 1 << 0;
        fila("the order, which has none") << false << " y dos" << false << 0 << 0;
    }
    // Deletes the proposed "Otra ". Emptying a field is also a change by the user, so the line is
    // tried and refused, and Return doesn't go on to accept the order.
    QTest::newRow("a line that is emptied") << true << true << QString(5, '\b') << true << 0 << 0;
}

// Return presses the button of the form in which something new was typed, or else of the
// form around it. It accepts no other form.
void tst_AltaGuardada::retornoEnFichaDentro()
{
    QFETCH(bool, bloc);
    QFETCH(bool, dentro);
    QFETCH(QString, tecleado);
    QFETCH(bool, boton);
    const Pedido pPedido = Nuevo("F_CON_SU_LINEA");
    VCPVControlFormulario *pLinea = bloc ? pPedido->findChild<VCPVControlBlocFormularios *>()->GetFormulario()
                                         : pPedido->findChild<VCPVControlFormulario *>();
    // Looks only at direct children. A search through all levels could return a button of one of
    // the forms inside.
    pPedido->findChild<QPushButton *>(QString(), Qt::FindDirectChildrenOnly)->setVisible(boton);
    (dentro ? pLinea : pPedido.get())->findChild<QLineEdit *>()->setFocus();
    QTest::keyClicks(QApplication::focusWidget(), tecleado);
    const QSignalSpy aceptado(pPedido.get(), &VCPVControlFicha::signalAceptado);
    pPedido->PulsaBotonPorDefecto();
    // Only the row with the backspaces expects this message. In the others it would mean that a
    // line was tried without a name.
    QCOMPARE(m_szMensajes.contains("está vacía"), tecleado.startsWith('\b'));
    QTEST(Cuantas("LINEAS", Codigo(pPedido)), "lineas");
    QTEST(aceptado.count(), "aceptados");
}

// After an unknown code Return mustn't accept the order: the order would close, and the
// user wouldn't notice that the line is missing.
void tst_AltaGuardada::retornoEnCodigoDeNadie()
{
    const Pedido pPedido = Nuevo("F_CON_SU_LINEA", nullptr, false);
    auto *pCodigo = pPedido->findChild<VBoundFieldEdit *>();
    pCodigo->setFocus();
    // No line may have this code. The records of the earlier tests are still there, so it has to
    // be far above the number of lines that they add.
    QTest::keyClicks(pCodigo, "999");
    const QSignalSpy aceptado(pPedido.get(), &VCPVControlFicha::signalAceptado);
    pPedido->PulsaBotonPorDefecto();
    QCOMPARE(aceptado.count(), 0);
    // The cursor stays in the field with the wrong code, so the user sees what has to be
    // corrected.
    QVERIFY(pCodigo->hasFocus());
}

// A filter's form has no record, but its own button. Return presses it, also if the button has had the focus before.
void tst_AltaGuardada::retornoEnFiltro()
{
    const Pedido pPedido = Nuevo("F_CON_SU_LINEA");
    QAbstractButton *pFiltra = Boton(pPedido.get(), "Filtrar");
    pFiltra->setFocus();
    // Moves the focus from the button to the field beside it. The button must be found from there,
    // and not merely because it has the focus.
    pFiltra->parentWidget()->findChild<QLineEdit *>()->setFocus();
    const QSignalSpy aceptado(pPedido.get(), &VCPVControlFicha::signalAceptado), filtrado(pFiltra, &QAbstractButton::clicked);
    pPedido->PulsaBotonPorDefecto();
    QCOMPARE(filtrado.count(), 1);
    QCOMPARE(aceptado.count(), 0);
}

// Another client has deleted the order. The line mustn't be stored, because the next order gets the same code.
void tst_AltaGuardada::fichaDentroDeBorrada()
{
    const Pedido pPedido = Nuevo("F_CON_SU_LINEA");
    QTest::keyClicks(pPedido->findChild<VCPVControlFormulario *>()->findChild<QLineEdit *>(), "Suya");
    // Baja() deletes the order outside the form, which doesn't notice. It returns 0 if it
    // succeeds.
    QCOMPARE(m_pEnsayo->Baja("PEDIDOS", pPedido->GetDir()), 0);
    pPedido->accept();
    QVERIFY2(m_szMensajes.contains("puede haber sido borrada"), qPrintable(m_szMensajes));
    QCOMPARE(Cuantas("LINEAS", Codigo(pPedido)), 0);
}

// The next order has no lines, so the block's handler sets its values again. These don't
// count as typed, so no line is stored.
void tst_AltaGuardada::blocQueEmpiezaOtra()
{
    const Pedido pPedido = Nuevo("F_CON_SU_LINEA");
    Anade(pPedido, "LINEAS");
    Muestra(pPedido);
    QVERIFY(pPedido->findChild<VCPVControlBlocFormularios *>()->GetFormulario()->GetDir());
    const QString szAntes = m_pEnsayo->Columna("LINEAS", "ID");
    // With address 0 the form changes to a new order. The block, which has just shown a stored
    // line, is left without one and has to begin a new line.
    QVERIFY(pPedido->SetDir(0));
    QTest::keyClicks(pPedido->findChild<QLineEdit *>(), "Dos");
    pPedido->accept();
    QVERIFY2(pPedido->GetDir(), qPrintable(m_szMensajes));
    QCOMPARE(m_pEnsayo->Columna("LINEAS", "ID"), szAntes);
}

// The list doesn't show the line of another user yet, so the question doesn't count it.
void tst_AltaGuardada::filaDeOtro()
{
    const Pedido pPedido = Nuevo();
    Anade(pPedido, "LINEAS");
    Apunta(pPedido, "LINEAS");
    const Avisos avisos(B::No);
    pPedido->cancel();
    // The question lists the one line that the form knows. The deletion then fails because of the
    // other line, which still points to the order, and both lines are left.
    QVERIFY2(avisos.Textos().contains(", 1 Línea.") && m_szMensajes.contains("No se ha podido eliminar"), qPrintable(avisos.Textos() + m_szMensajes));
    QCOMPARE(Cuantas("LINEAS", Codigo(pPedido)), 2);
}

void tst_AltaGuardada::borradaPorOtro()
{
    const Pedido pPedido = Nuevo();
    QCOMPARE(m_pEnsayo->Baja("PEDIDOS", pPedido->GetDir()), 0);
    const QSignalSpy cancelado(pPedido.get(), &VCPVControlFicha::cancelado), aceptado(pPedido.get(), &VCPVControlFicha::signalAceptado);
    // The second round checks that a failed attempt leaves the form as it was: it mustn't store
    // the order as a new one when the user tries again.
    for (int i = 0; i < 2; i++) {
        m_szMensajes.clear();
        pPedido->accept();
        QVERIFY2(m_szMensajes.contains("puede haber sido borrada"), qPrintable(m_szMensajes));
        QCOMPARE(aceptado.count(), 0);
    }
    m_szMensajes.clear();
    // Nothing is left to delete, so leaving the form must succeed without a message.
    pPedido->cancel();
    QCOMPARE(m_szMensajes, QString());
    QCOMPARE(cancelado.count(), 1);
}

void tst_AltaGuardada::otroConSuCodigo_data()
{
    QTest::addColumn<bool>("avisa");
    QTest::addColumn<bool>("sale");
    // Leaving with "cancel" gives up the order without a word. The other ways also report that it
    // may have been deleted.
    QTest::newRow("cancel") << false << true;
    for (char const *pszComo : {"cancelConfirm", "undoConfirm", "cross"})
        QTest::newRow(pszComo) << true << true;
    QTest::newRow("acceptConfirm") << true << false;      // the form stays open with what was typed
}

// Another client has deleted the order, and the next order has got its code. So the lists
// show that order's lines, which must stay.
void tst_AltaGuardada::otroConSuCodigo()
{
    QFETCH(bool, avisa);
    const Pedido pPedido = Nuevo();
    const QString szPedido = Codigo(pPedido);
    QCOMPARE(m_pEnsayo->Baja("PEDIDOS", pPedido->GetDir()), 0);
    QCOMPARE(m_pEnsayo->Alta("PEDIDOS", {{"NAME", QString("Ajeno")}}), 0);
    // The rest of the test makes sense only if the code was really given out again. If codes
    // weren't reused, it would stop here.
    QCOMPARE(Nombre(szPedido), QString("Ajeno"));
    Apunta(pPedido, "LINEAS");
    Muestra(pPedido);
    const QSignalSpy cancelado(pPedido.get(), &VCPVControlFicha::cancelado);
    QTest::keyClicks(QApplication::focusWidget(), " y dos");
    const Avisos avisos(B::No);
    const bool bAspa = !qstrcmp(QTest::currentDataTag(), "cross");
    // "cross" is no slot, so it goes through TerminaEdicion(). For the others && makes sure that
    // the signals are counted after the call.
    const bool bSale = bAspa ? pPedido->TerminaEdicion(VCPVControl::ePregunta) == VCPVControl::eDescartado
                             : QMetaObject::invokeMethod(pPedido.get(), QTest::currentDataTag()) && cancelado.count();
    QTEST(bSale, "sale");
    // No question may appear in any row: its list would name the lines of an order that isn't the
    // user's.
    QCOMPARE(avisos.Textos(), QString());
    QCOMPARE(m_szMensajes.contains("puede haber sido borrada"), avisa);
    QCOMPARE(Nombre(szPedido), QString("Ajeno"));
    // The line belongs to the other order. It was shown in this form, but mustn't be deleted with
    // it.
    QCOMPARE(Cuantas("LINEAS", szPedido), 1);
}

// The server has stopped. The user can leave the form, and a message says that the order is still stored.
void tst_AltaGuardada::sinServidor()
{
    const Pedido pPedido = Nuevo();
    const QString szPedido = Codigo(pPedido);
    Apunta(pPedido, "LINEAS");
    Muestra(pPedido);
    // The lists were filled before this, so the message can still name the line although nothing
    // can be read any more.
    m_pEnsayo->m_servidor.Mata();
    const QSignalSpy cancelado(pPedido.get(), &VCPVControlFicha::cancelado);
    const Avisos avisos(B::No);
    pPedido->cancel();
    QCOMPARE(cancelado.count(), 1);
    QVERIFY2(m_szMensajes.contains(QString("No se ha podido eliminar lo que ya está guardado: Pedido %1, 1 Línea.").arg(szPedido)), qPrintable(m_szMensajes));
    // Cuantas() needs a server again. The order must have survived, as the message said.
    QVERIFY(m_pEnsayo->m_servidor.Empieza());
    QCOMPARE(Cuantas("PEDIDOS", szPedido), 1);
}

int main(int nArgumentos, char **aArgumentos)
{
    // Widgets need the application object. It is declared before the test, so it is also destroyed
    // after it.
    QApplication app(nArgumentos, aArgumentos);
    // CreaPedidos() is used nowhere else here, so the tables and forms that the tests look up by
    // name depend on this call. It has to come before qExec().
    Ensayo::EscribeSiLoPiden(CreaPedidos);
    tst_AltaGuardada test;
    return QTest::qExec(&test, nArgumentos, aArgumentos);
}

#include "tst_altaguardada.moc"
