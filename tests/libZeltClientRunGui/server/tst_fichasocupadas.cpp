// Another client has locked a record that a line of an order must change. A user who enters the line in
// the order's form gets a message, and only this line isn't stored yet. A run waits for the other
// client, and rolls back only its own changes.
#include "../platform/sample/piezas/filas.cpp"
#include "catalogue/forms/fichaextension.h"
#include "catalogue/processes/eventoconnect.h"
#include "controls/grids/vcpvcontrolrejilla.h"
#include "controls/grids/vcrejillamodel.h"
#include "dialogosprueba.h"
#include "ensayo.h"
#include "esperaprueba.h"
#include "forms/vcpvcontrolformulario.h"
#include "platform/server/clientecrudo.h"
#include "processes/vcprocesadorfichaclient.h"
#include <QScopeGuard>

using T = EMITipoMapObjeto;

// Each line changes its masters: an article through a total, a store (ALMACENES) through a trigger that also writes a file,
// and a shop (TIENDAS) through a script that adds a sale and ignores whether it was stored.
static void CreaPedidos(VCMapCaja *pDatos, VCMapCaja *pCaja)
{
    VCMapObjeto *pPedidos = Maestra(pDatos, "PEDIDOS", "Pedido", "Pedidos"), *pLineas = Maestra(pDatos, "LINEAS", "Línea", "Líneas");
    CrearEnlace(pPedidos, pLineas, true);
    Campo(pLineas, EMITipoCampo::AlfaLatin1, "FICHERO", "Fichero", 80);
    Variable(pLineas, "I", EMITipoVariable::Numerico);
    for (char const *pszMaestra : {"ARTICULOS", "ALMACENES", "TIENDAS"}) {
        VCMapObjeto *pMaestra = Maestra(pDatos, pszMaestra, pszMaestra, pszMaestra);
        Campo(pMaestra, EMITipoCampo::Numerico, "VENDIDOS", "Vendidos", 3);
        CrearEnlace(pMaestra, pLineas, true);
    }
    // A line of a shop doesn't touch TIENDAS itself. The trigger's script adds a VENTAS record,
    // and the total on VENTAS then changes the shop, so the locked record is met two steps below
    // the line.
    VCMapObjeto *pVentas = Maestra(pDatos, "VENTAS", "Venta", "Ventas");
    CrearEnlace(Tabla("TIENDAS"), pVentas, true);
    CrearEnlace(pVentas, pLineas, true);
    VCMapObjeto *pReservas = Maestra(pDatos, "RESERVAS", "Reserva", "Reservas");
    // Reservations live in memory, but their total changes an ARTICULOS record. So even a process
    // that stores nothing else can run into the other client's lock.
    pReservas->SetDataPropiedad(FilaTabla::ResideEn, qint8(EMIResidenciaTabla::Memoria));
    CrearEnlace(Tabla("ARTICULOS"), pReservas, true);
    // Each pair is a table and the master that it counts in. A new line or reservation adds 1 to
    // VENDIDOS of its article, and a new sale adds 1 to VENDIDOS of its shop.
    for (auto const &[pTabla, pszMaestra] : {std::pair(pLineas, "ARTICULOS"), {pVentas, "TIENDAS"}, {pReservas, "ARTICULOS"}}) {
        VCMapObjeto *pActualizacion = pTabla->NewObjeto(T::Actualizacion), *pSuma = pActualizacion->NewObjeto(T::ComponenteActualizacion);
        pActualizacion->SetDataPropiedad(FilaActualizacion::CampoEnlazado, Id(pszMaestra));
        pSuma->SetDataPropiedad(FilaComponenteActualizacion::Campo, Id("VENDIDOS"));
        pSuma->SetDataPropiedad(FilaComponenteActualizacion::Valor, Formula("1"));
    }
    VCMapObjeto *pGuion = Proceso(pDatos, "EN_TIENDA", "En tienda");
    QString szFichero = Fichero(pDatos, "js/EN_TIENDA.js", R"(
        var venta = new VRegister(theRoot);
        venta.setTable('TALLERDAT/VENTAS');
        venta.setField('TIENDAS', 1);
        venta.addRegister();)");
    pDatos->PonerMacrosJavaScript_Path(szFichero);
    pGuion->SetDataPropiedad(FilaProceso::Lenguaje, static_cast<signed char>(1));
    pGuion->SetDataPropiedad(FilaProceso::FicheroScript, szFichero);
    // The store branch writes to the file before it changes ALMACENES, so a locked store is found
    // when the text has already been written. The last branch is a long loop for the cancel test.
    // LLEGADAS becomes 9 only if the loop reaches its end.
    Escribe(CrearTriggerTabla(pLineas, EMITipoTrigger::AltaPosterior), R"(
        If | #ALMACENES
            FicheroAbrir | f | #FICHERO | 3
                FicheroGrabarLinea | f | "una"
            ModificarFichaMaestro | ALMACENES
                ModificarCampo | VENDIDOS | #VENDIDOS + 1
        If | #TIENDAS
            EjecutarProceso | EN_TIENDA | 0
        If | #FICHERO = "a medias en su trigger"
            For | I | 0 | I < 1000 | 1
                Esperar | 10
            ModificarVariableGlobal | LLEGADAS | 9)");
    GetEstibador()->CreaHistoricos(static_cast<VCMapCajaDatos *>(pDatos));

    // LLEGADAS is raised before the line is added, so a second start of this process would show as
    // 2. The line points to a store, so its trigger writes to the file named in FRASE.
    Escribe(Proceso(pCaja, "APUNTA", "Apunta"), R"(
        ModificarVariableGlobal | LLEGADAS | $tallerdat.kcd@LLEGADAS + 1
        CrearNuevaFichaMemoria | linea | LINEAS
            ModificarCampo | FICHERO | $tallerdat.kcd@FRASE
            ModificarCampo | ALMACENES | 1
        AltaFicha | linea)");

    VCMapObjeto *pRejilla = Rejilla(pCaja, "LINEAS", "REJ_LINEAS", "Líneas");
    Columna(pRejilla, "#ID", "Código", 80);
    // Fills the form's grid: it starts from an order's record and returns the LINEAS that belong
    // to it.
    VCMapObjeto *pSuyas = Proceso(pCaja, "SUS_LINEAS", "Líneas", EMIOrigenDeDatos::Ficha, "PEDIDOS");
    Escribe(ConDestino(pSuyas, EMIOrigenDeDatos::Lista, "LINEAS"), "CargarHistorico | LINEAS\n    AddListaSalida");
    VCMapObjeto *pFormulario = Formulario(pCaja, "PEDIDOS", "F_PEDIDO", "Pedido");
    pFormulario->SetEstilos(VCMapObjeto::BloqueoDuro);
    VCMapObjeto *pVende = Proceso(pCaja, "VENDE", "Vende"), *pAlli = Proceso(pCaja, "VENDE_ALLI", "Vende allí");
    VCMapObjeto *pPide = Proceso(pCaja, "PIDE", "Pide", EMIOrigenDeDatos::Ficha, "PEDIDOS");
    // The line "a medias" is stored before the list of articles is changed. If an article is
    // locked, the run has a change of its own to take back, and a line "a medias" left in the
    // table shows that it wasn't.
    Escribe(pVende, R"(
        CrearNuevaFichaMemoria | linea | LINEAS
            ModificarCampo | FICHERO | "a medias"
        AltaFicha | linea
        CargarLista | ARTICULOS | ID
            RecorrerListaLecturaEscritura
                ModificarCampo | VENDIDOS | #VENDIDOS + 1)");
    // VENDE is called with 2 here and with 0 in VENDE_OTRO. The test rows for this button are the
    // ones that run on the server.
    Escribe(pAlli, "EjecutarProceso | VENDE | 2");
    VCMapObjeto *pPregunta = Proceso(pCaja, "PREGUNTA", "Pregunta"), *pVendeOtro = Proceso(pCaja, "VENDE_OTRO", "Vende otro");
    szFichero = Fichero(pCaja, "js/PREGUNTA.js", "alert('¿Cuántos?')");
    pCaja->PonerMacrosJavaScript_Path(szFichero);
    pPregunta->SetDataPropiedad(FilaProceso::Lenguaje, static_cast<signed char>(1));
    pPregunta->SetDataPropiedad(FilaProceso::FicheroScript, szFichero);
    // The question comes before the part that needs the article. If the process were started again
    // from the top, the user would see "¿Cuántos?" twice, which runDelPedido counts.
    Escribe(pVendeOtro, "EjecutarProceso | PREGUNTA | 0\n    EjecutarProceso | VENDE | 0");
    VCMapObjeto *pEnMemoria = Proceso(pCaja, "VENDE_EN_MEMORIA", "En memoria");
    Escribe(pEnMemoria, R"(
        CrearNuevaFichaMemoria | reserva | RESERVAS
            ModificarCampo | ARTICULOS | 1
        AltaFicha | reserva)");
    VCMapObjeto *pLargo = Proceso(pCaja, "LARGO", "Largo"), *pLargoAlli = Proceso(pCaja, "LARGO_ALLI", "Largo allí");
    Variable(pLargo, "I", EMITipoVariable::Numerico);
    // Stores its line first and then loops 1000 times, so a cancel arrives while there is a change
    // to roll back. LLEGADAS = 9 marks a run that wasn't stopped.
    Escribe(pLargo, R"(
        CrearNuevaFichaMemoria | linea | LINEAS
            ModificarCampo | FICHERO | "a medias"
        AltaFicha | linea
        For | I | 0 | I < 1000 | 1
            Esperar | 10
        ModificarVariableGlobal | LLEGADAS | 9)");
    Escribe(pLargoAlli, "EjecutarProceso | LARGO | 2");
    VCMapObjeto *pTrigger = Proceso(pCaja, "LARGO_POR_TRIGGER", "Por trigger"), *pTriggerAlli = Proceso(pCaja, "TRIGGER_ALLI", "Trigger allí");
    // The loop isn't in this process: the text in FICHERO selects the long branch in the trigger
    // of LINEAS. The text also contains "a medias", so the same check finds a line that was left
    // behind.
    Escribe(pTrigger, R"(
        CrearNuevaFichaMemoria | linea | LINEAS
            ModificarCampo | FICHERO | "a medias en su trigger"
        AltaFicha | linea)");
    Escribe(pTriggerAlli, "EjecutarProceso | LARGO_POR_TRIGGER | 2");
    VCMapObjeto *pImprime = Proceso(pCaja, "IMPRIME_Y_VENDE", "Imprime");
    // The command appends to the file and can't be rolled back, so each run of this process leaves
    // one more "una" there.
    Escribe(pImprime, R"(
        EjecutarComandoSistema | "echo una >> " + $tallerdat.kcd@FRASE
        EjecutarProceso | VENDE | 0)");
    Escribe(pPide, "PedirFormulario | F_PEDIDO");
    // Runs when a row of the grid is about to be accepted. The test on FRASE keeps it idle in the
    // other tests, which store rows through the same grid.
    Escribe(Manejador(pRejilla, "CON_ARTICULO", EMISignalEventoConnect::PreEdicionAceptada), R"(
        If | $tallerdat.kcd@FRASE = "con artículo"
            EjecutarProceso | VENDE | 0)");
    Escribe(Manejador(pFormulario, "GUARDA", EMISignalEventoConnect::BotonPulsado, "GUARDAR"), "InterfazGuardarFicha");
    Filas filas(pFormulario, 500, 300);
    filas.Vista({pSuyas, pRejilla}, 100);
    // last() is the button "Guarda", and it gets the identifier that the handler GUARDA listens
    // to. A button added after it would take that identifier, so "Guarda" has to stay at the end.
    ConId(filas.Botones({{"Vende", pVende}, {"Vende otro", pVendeOtro}, {"Vende allí", pAlli}, {"En memoria", pEnMemoria}, {"Largo allí", pLargoAlli}, {"Trigger allí", pTriggerAlli}, {"Imprime", pImprime},
                         {"Pide", pPide}, {"Guarda", EMIComandosControl::AceptarSinCerrar}}).last(), "GUARDAR");
    // Ties the sale that VENTAS points to to the form of a line, so that deleting in the form
    // covers both records.
    VCMapObjeto *pConVenta = Nuevo(Formulario(pCaja, "LINEAS", "F_LINEA", "Línea"), T::FichaExtension, "SU_VENTA");
    pConVenta->SetDataPropiedad(FilaFichaExtension::CampoPuntero, Id("VENTAS"));
    constexpr unsigned char nBorrarDespues = 4;
    pConVenta->SetDataPropiedad(FilaFichaExtension::BajaFichaPrincipal, nBorrarDespues);
}

// The other client: a connection of its own, apart from the one the forms use, so its lock counts
// as somebody else's.
struct Colega : ClienteCrudo {
    bool Retiene(Ensayo const &ensayo, char const *pszTabla)
    {
        VCRegistro registro(Ensayo::Objeto(T::Tabla, pszTabla));
        // The steps depend on each other and stop at the first that fails. False means that
        // nothing is held, so the tests check it before they go on.
        return Conecta(ensayo.m_servidor.GetUrl(), "ana") && Abre(int(ensayo.Datos()->GetNumeroInstancia())) && Bloquea(registro, 1, Inicia());
    }
    // Leaving the connection is what frees the record. Tests with a scope guard call this twice,
    // once themselves and once from the guard.
    bool Suelta() { return Sale(); }
    // The release needs its own thread because the test's thread is busy inside the run that waits
    // for the record. The thread uses this object, so callers wait() for it before they make a
    // check that could return early.
    std::unique_ptr<QThread> SueltaLuego()                // after four seconds
    {
        std::unique_ptr<QThread> pHilo(QThread::create([this] {
            QThread::sleep(4);
            Suelta();
        }));
        pHilo->start();
        return pHilo;
    }
};

// Adds a row to the form's grid and links it to record 1 of the given master. Returns false if the
// row can't be added or is refused. With bGuarda false the row is left open in the grid, and true
// only means that it was filled in.
static bool EscribeLinea(VCPVControlFormulario const &pedido, QString const &szFichero, QByteArray const &baMaestra, bool bGuarda = true)
{
    VCRejillaModel *pModelo = pedido.findChild<VCPVControlRejilla *>()->GetModelo();
    if (!pModelo->AddNuevaFicha())
        return false;
    VCClientFicha &linea = *pModelo->GetFichaEdicion();
    const auto pon = [&linea](char const *pszCampo, VCDato const &dato) { linea.SetCampo(linea.GetMapTabla()->LocalizaIdObjeto(T::Campo, Id(pszCampo)), dato); };
    pon("FICHERO", VCDato(szFichero));
    pon(baMaestra.constData(), VCDato(1));
    return !bGuarda || pModelo->submit();
}

static QByteArray Lineas(QString const &szFichero)
{
    QFile fichero(szFichero);
    return fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : QByteArray();
}

class tst_FichasOcupadas : public QObject
{
    Q_OBJECT
private slots:
    // Qt Test runs the slots in this order, on one database and one order, and some depend on it.
    // filaDePedido needs lines stored by lineaDePedido. runDelPedido expects no line "a medias"
    // and LLEGADAS at 0, but runQueYaHaImpreso stores such a line and run raises LLEGADAS.
    void initTestCase();
    void lineaDePedido_data();
    void lineaDePedido();
    void filaDePedido();
    void conSuExtension();
    void runDelPedido_data();
    void runDelPedido();
    void runQueYaHaImpreso();
    void manejadorDeLaFila();
    void run();
    void cleanupTestCase() { m_pEnsayo.reset(); }

private:
    // Opens a form on the record nDir, by default the first of its table. The record is read
    // before the control is created. The form isn't shown, so callers that need it visible call
    // show().
    std::unique_ptr<VCPVControlFormulario> Abre(char const *pszTabla, char const *pszFormulario, unsigned int nDir = 1) const
    {
        auto *pProcesador = new VCProcesadorFichaClient(m_pEnsayo->m_pRaiz, Ensayo::Ref(T::Tabla, pszTabla));
        pProcesador->InitObjetoMain(Ensayo::Objeto(T::Formulario, pszFormulario));
        pProcesador->GetFicha()->Leer(nDir);
        return std::unique_ptr<VCPVControlFormulario>(static_cast<VCPVControlFormulario *>(VCPVControl::CrearPVC(pProcesador, false, nullptr, nullptr)));
    }

    std::unique_ptr<Ensayo> m_pEnsayo;
    // Collects the text of the messages instead of leaving them to the screen. Tests clear it just
    // before the step they check, so that a size of 1 means one message from that step.
    QStringList m_mensajes;
};

void tst_FichasOcupadas::initTestCase()
{
    m_pEnsayo = std::make_unique<Ensayo>();
    QVERIFY(m_pEnsayo->Abre());
    GetGestorMensajes()->Init(VCGestorMensajes::SalidaError, "Ensayo");
    connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [this](QString const &sz) { m_mensajes.append(sz); });
    // The lines in these tests point to record 1 of their master, which is the one added here.
    for (char const *pszTabla : {"PEDIDOS", "ARTICULOS", "ALMACENES", "TIENDAS"})
        QCOMPARE(m_pEnsayo->Alta(pszTabla, {{"NAME", QString("Uno")}}), 0);
}

void tst_FichasOcupadas::lineaDePedido_data()
{
    QTest::addColumn<QByteArray>("baOcupada");
    for (char const *pszTabla : {"ARTICULOS", "ALMACENES", "TIENDAS"})
        QTest::newRow(pszTabla) << QByteArray(pszTabla);
}

void tst_FichasOcupadas::lineaDePedido()
{
    QFETCH(QByteArray, baOcupada);
    const QTemporaryDir carpeta;
    const QString szFichero = carpeta.filePath("lineas");
    const auto pFormulario = Abre("PEDIDOS", "F_PEDIDO");
    QVERIFY(pFormulario && pFormulario->EstaBloqueada());
    pFormulario->show();
    VCRejillaModel *pModelo = pFormulario->findChild<VCPVControlRejilla *>()->GetModelo();
    // The rows of the data table share one order, so earlier lines are still in the grid and
    // earlier sales in the total. The checks below compare with the values read here.
    const int nAntes = pModelo->rowCount();
    const auto escribe = [&](QByteArray const &baMaestra) { return EscribeLinea(*pFormulario, szFichero, baMaestra); };
    // Columna joins the values of all records with ", ", so toInt() works only while the master
    // has a single record. With two articles, "1, 0" would give 0. That is why this test comes
    // before filaDePedido, which adds an article.
    const auto vendidos = [&] { return m_pEnsayo->Columna(baOcupada.constData(), "VENDIDOS").toInt(); };
    const int nVendidos = vendidos();

    // Stores the lines for the two free masters first. They are the work in the form that the
    // refused line must not take with it.
    for (char const *pszLibre : {"ARTICULOS", "ALMACENES", "TIENDAS"})
        QVERIFY(baOcupada == pszLibre || escribe(pszLibre));
    Colega colega;
    QVERIFY(colega.Retiene(*m_pEnsayo, baOcupada.constData()));
    m_mensajes.clear();
    // In the shop's case the script drops the result of addRegister, yet the line must still be
    // refused here.
    QVERIFY(!escribe(baOcupada));
    QCOMPARE(m_mensajes.size(), 1);
    QVERIFY2(m_mensajes.first().contains("bloqueada previamente"), qPrintable(m_mensajes.first()));
    // Two stored lines and the refused one, which stays open in the grid with its values so that
    // it can be submitted again.
    QCOMPARE(pModelo->rowCount(), nAntes + 3);

    QVERIFY(colega.Suelta());
    QTRY_VERIFY(pModelo->submit());                       // works once the cell is open again
    pFormulario->accept();
    QVERIFY(pFormulario->SueltaFicha());
    QCOMPARE(m_mensajes.size(), 1);
    QCOMPARE(vendidos(), nVendidos + 1);
    // The path lies in a new temporary folder, so it marks the lines of this data row only. If the
    // store was the locked record, its line was submitted at least twice, and the file must still
    // hold a single "una".
    QCOMPARE(m_pEnsayo->Columna("LINEAS", "FICHERO").split(", ").count(szFichero), 3);
    QCOMPARE(Lineas(szFichero), QByteArray("una\n"));     // only the line for a store writes to the file
}

void tst_FichasOcupadas::filaDePedido()
{
    const auto pFormulario = Abre("PEDIDOS", "F_PEDIDO");
    pFormulario->show();
    VCRejillaModel *pModelo = pFormulario->findChild<VCPVControlRejilla *>()->GetModelo();
    // This article is added in the form's own transaction. If the refused edit below rolled back
    // that transaction, "Suyo" would be missing at the end.
    QCOMPARE(m_pEnsayo->Alta("ARTICULOS", {{"NAME", QString("Suyo")}}, pFormulario->GetTransaccionEnCurso()), 0);
    Colega colega;
    QVERIFY(colega.Retiene(*m_pEnsayo, "LINEAS"));
    m_mensajes.clear();
    // Here the line itself is locked, not a master, so the refusal comes when the row is opened
    // for editing, before anything is typed.
    QVERIFY(!pModelo->setEdicionAt(pModelo->index(0, 0)));
    QVERIFY2(m_mensajes.size() == 1 && m_mensajes.first().contains("bloqueada previamente"), qPrintable(m_mensajes.join('\n')));
    QVERIFY(colega.Suelta() && pModelo->setEdicionAt(pModelo->index(0, 0)));
    QVERIFY(pFormulario->SueltaFicha());
    QVERIFY(m_pEnsayo->Columna("ARTICULOS").endsWith("Suyo"));
}

// Deletes a line and an additional record of its form (the sale) together, or neither.
void tst_FichasOcupadas::conSuExtension()
{
    QCOMPARE(m_pEnsayo->Alta("VENTAS", {{"TIENDAS", 1}}), 0);
    // The new sale is the last in the column, so its ID is the last section. Both estan and the
    // link of the line use it.
    const QString szVenta = m_pEnsayo->Columna("VENTAS", "ID").section(", ", -1);
    QCOMPARE(m_pEnsayo->Alta("LINEAS", {{"VENTAS", szVenta}}), 0);
    const std::unique_ptr<VCProcesadorLista> pLineas(m_pEnsayo->Lista("LINEAS", "ID", nullptr));
    const auto pLinea = Abre("LINEAS", "F_LINEA", pLineas->GetTabladir().GetDir(pLineas->GetTabladir().GetCuenta() - 1));
    Colega colega;
    QVERIFY(colega.Retiene(*m_pEnsayo, "TIENDAS"));
    // Adds 1 if the line exists and 2 if the sale does: 3 is both, 0 is neither, and 1 or 2 would
    // be a deletion that was only half done.
    const auto estan = [&] {
        return m_pEnsayo->Columna("LINEAS", "VENTAS").split(", ").contains(szVenta) + 2 * m_pEnsayo->Columna("VENTAS", "ID").split(", ").contains(szVenta);
    };
    m_mensajes.clear();
    // Deleting the sale changes the total of its shop, which the other client holds. The line
    // alone could be deleted, but it has to stay too.
    pLinea->eliminate();
    QCOMPARE(m_mensajes.size(), 1);
    QCOMPARE(estan(), 3);
    QVERIFY(colega.Suelta());
    pLinea->eliminate();
    QCOMPARE(estan(), 0);
}

void tst_FichasOcupadas::runDelPedido_data()
{
    QTest::addColumn<QString>("szBoton");
    QTest::addColumn<bool>("bCancela");                   // true: the user cancels the wait in its dialog
    // The name of each row is also written in FICHERO of its lines and counted afterwards. So
    // names must be unique and contain neither ", ", at which the column is split, nor "a medias".
    QTest::newRow("here") << "Vende" << false;
    QTest::newRow("cancelled here") << "Vende" << true;
    QTest::newRow("after a question") << "Vende otro" << false;
    QTest::newRow("on the server") << "Vende allí" << false;
    QTest::newRow("cancelled on the server") << "Vende allí" << true;
    QTest::newRow("cancelled in the middle of long work there") << "Largo allí" << true;
    QTest::newRow("cancelled in a long trigger there") << "Trigger allí" << true;
    QTest::newRow("by a table in memory") << "En memoria" << false;
    QTest::newRow("in its dialog") << "Pide" << false;
}

void tst_FichasOcupadas::runDelPedido()
{
    QFETCH(QString, szBoton);
    QFETCH(bool, bCancela);
    const QString szSuyas = QTest::currentDataTag();
    const auto pFormulario = Abre("PEDIDOS", "F_PEDIDO");
    QVERIFY(pFormulario);
    pFormulario->show();
    // These lines are stored in the form before the run starts. They must all survive when the run
    // is rolled back.
    for (int i = 0; i < 3; i++)
        QVERIFY(EscribeLinea(*pFormulario, szSuyas, "TIENDAS"));
    Colega colega;
    // A failed QVERIFY returns from the test at once. The guard then still frees the record, which
    // the next rows need.
    const auto suelta = qScopeGuard([&] { colega.Suelta(); });
    QVERIFY(colega.Retiene(*m_pEnsayo, "ARTICULOS"));
    m_mensajes.clear();
    {
        const bool bDialogo = szBoton == "Pide";
        // Set up before the click, because the click returns only when the run is over. Without
        // bCancela the callback does nothing.
        const DuranteLaEspera cancela(3000, [=] { bCancela ? CancelaLaEspera() : void(); });
        // Yes: the row is discarded. No: the run isn't retried.
        const Avisos avisos(bDialogo ? QMessageBox::Yes : QMessageBox::No);
        // The dialog is handled from a callback, since the click below doesn't return while it is
        // open. A QVERIFY in the lambda records the failure but leaves only the lambda, not the
        // test.
        if (bDialogo)
            AlAbrirDialogo([&](QWidget *pDialogo) {
                QVERIFY(!EscribeLinea(*pDialogo->findChild<VCPVControlFormulario *>(), szSuyas, "ARTICULOS"));
                pDialogo->close();
            });
        Boton(pFormulario.get(), szBoton)->click();
        // What the user is told depends on the case: the refused row in the dialog, the offer to
        // retry after a cancel, or the busy records when the wait ends by itself. It must appear
        // exactly once in messages and boxes together.
        const QString szMotivo = bDialogo ? "bloqueada previamente" : bCancela ? "¿Reintentar?" : "fichas ocupadas";
        const QString szDicho = m_mensajes.join('\n') + avisos.Textos();
        QVERIFY2(szDicho.count(szMotivo) == 1 && szDicho.count("¿Cuántos?") == (szBoton == "Vende otro"), qPrintable(szDicho));
    }
    QVERIFY(colega.Suelta());
    pFormulario->accept();
    QVERIFY(pFormulario->SueltaFicha());
    const QStringList lineas = m_pEnsayo->Columna("LINEAS", "FICHERO").split(", ");
    QCOMPARE(lineas.count(szSuyas), 3);
    // filter() looks for part of the text, so this also covers "a medias en su trigger".
    QVERIFY(lineas.filter("a medias").isEmpty());
    QCOMPARE(m_pEnsayo->Global("LLEGADAS"), 0);           // no long process was run to its end
}

// This run has already printed. If it were refused at once, the user would repeat it and print twice, so it waits longer.
void tst_FichasOcupadas::runQueYaHaImpreso()
{
    const QTemporaryDir carpeta;
    const QString szImpreso = carpeta.filePath("impreso");
    m_pEnsayo->m_pRaiz->SetVariableGlobal(Ensayo::Ref(T::Variable, "FRASE"), VCDato(szImpreso));
    const auto pFormulario = Abre("PEDIDOS", "F_PEDIDO");
    pFormulario->show();
    Colega colega;
    QVERIFY(colega.Retiene(*m_pEnsayo, "ARTICULOS"));
    const std::unique_ptr<QThread> pColega = colega.SueltaLuego();
    const Avisos avisos(QMessageBox::Yes);
    Boton(pFormulario.get(), "Imprime")->click();
    pColega->wait();
    // No box was shown: the run got the record after the wait without asking the user.
    QCOMPARE(avisos.Textos(), QString());
    pFormulario->accept();
    QVERIFY(pFormulario->SueltaFicha());
    QCOMPARE(Lineas(szImpreso), QByteArray("una\n"));
    // The run has written this line before it found the locked record.
    QVERIFY(m_pEnsayo->Columna("LINEAS", "FICHERO").endsWith("a medias"));
}

// The form's handler stores the row that is being edited. This calls the list's handler, which needs the locked record.
void tst_FichasOcupadas::manejadorDeLaFila()
{
    const auto pFormulario = Abre("PEDIDOS", "F_PEDIDO");
    pFormulario->show();
    // Stored while FRASE isn't yet "con artículo", so the grid's handler doesn't run VENDE for
    // this line. The next row stays open, for the form's handler to store.
    QVERIFY(EscribeLinea(*pFormulario, "guardada", "TIENDAS"));
    QVERIFY(EscribeLinea(*pFormulario, "abierta", "TIENDAS", false));
    m_pEnsayo->m_pRaiz->SetVariableGlobal(Ensayo::Ref(T::Variable, "FRASE"), VCDato(QString("con artículo")));
    Colega colega;
    const auto suelta = qScopeGuard([&] { colega.Suelta(); });
    QVERIFY(colega.Retiene(*m_pEnsayo, "ARTICULOS"));
    m_mensajes.clear();
    QString szPregunta;
    AlAvisar(szPregunta, QMessageBox::No);
    // Emits the signal directly, so the handler is called without a click on the button.
    emit pFormulario->signalPVC(EMISignalEventoConnect::BotonPulsado, Boton(pFormulario.get(), "Guarda"));
    QVERIFY(szPregunta.contains("fichas ocupadas"));
    QVERIFY(colega.Suelta());
    QTRY_VERIFY(pFormulario->findChild<VCPVControlRejilla *>()->GetModelo()->submit());
    pFormulario->accept();
    QVERIFY(pFormulario->SueltaFicha());
    QVERIFY2(m_mensajes.isEmpty(), qPrintable(m_mensajes.join('\n')));
    // The order shows how the last submit went: the grid's handler ran VENDE first, which added "a
    // medias", and only then was the open row stored. A line left by the refused attempt would
    // appear as a second "a medias" in between.
    QVERIFY2(m_pEnsayo->Columna("LINEAS", "FICHERO").endsWith("guardada, a medias, abierta"), qPrintable(m_pEnsayo->Columna("LINEAS", "FICHERO")));
}

void tst_FichasOcupadas::run()
{
    const QTemporaryDir carpeta;
    const QString szFichero = carpeta.filePath("lineas");
    m_pEnsayo->m_pRaiz->SetVariableGlobal(Ensayo::Ref(T::Variable, "FRASE"), VCDato(szFichero));
    Colega colega;
    QVERIFY(colega.Retiene(*m_pEnsayo, "ALMACENES"));
    const std::unique_ptr<QThread> pColega = colega.SueltaLuego();
    m_mensajes.clear();
    // Runs the process without a form, so there is no user's work around it and only its own
    // changes are at stake.
    const VCProcesadorDestroyer p(m_pEnsayo->m_pRaiz->CreaProcesadorSinOrigen(Ensayo::Objeto(T::Proceso, "APUNTA")));
    const bool bHecho = p->EjecutarProceso(p->m_pMOMain, nullptr, nullptr);
    pColega->wait();
    QVERIFY2(bHecho && m_mensajes.isEmpty(), qPrintable(m_mensajes.join('\n')));
    QCOMPARE(m_pEnsayo->Global("LLEGADAS"), 1);           // the run wasn't repeated
    QCOMPARE(Lineas(szFichero), QByteArray("una\n"));
}

int main(int argc, char **argv)
{
    // The forms are widgets, and Qt needs the application object before it can create one.
    QApplication app(argc, argv);
    Ensayo::EscribeSiLoPiden(CreaPedidos);
    tst_FichasOcupadas prueba;
    return QTest::qExec(&prueba, argc, argv);
}
#include "tst_fichasocupadas.moc"
