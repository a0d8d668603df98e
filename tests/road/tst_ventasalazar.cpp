// Random sales in a shop. Several new sales are open at once, and sell the same spare parts. An accepted sale must be
// stored completely, a cancelled one must leave nothing. Stored lines may only be deleted if the question to the user has
// named them. Stock and vouchers must agree with the sales.
// DIARIO=1 prints each step at once.
#include "azar.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/genericos.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/lists/casillero.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/reglas.h"
#include "catalogue/views/multipanel.h"
#include "controls/cards/vccasilleroprodelegate.h"
#include "controls/cards/vccasilleropromodel.h"
#include "controls/cards/vcpvcontrolcasillero.h"
#include "controls/grids/vcpvcontrolrejilla.h"
#include "controls/grids/vcrejillamodel.h"
#include "controls/panels/vcpvcontrolmultipanel.h"
#include "editviews/grid/vcmaprejillatableview.h"
#include "forms/vcpvcontrolformulario.h"
#include "model/vcmapobjdetabla.h"
#include "platform/server/clientecrudo.h"
#include "processes/vcprocesadorfichaclient.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "road/listasprueba.h"
#include "session/vcgestorsucursalesrun.h"
#include "teclasprueba.h"
#include <QRegularExpression>
#include <QSqlDatabase>
#include <QSqlQuery>
#include <QTableView>
#include <array>

using T = EMITipoMapObjeto;

// The test keeps its own expectation of the data in m_ventas. The gestures operate the real forms
// and update that expectation along the way; Faltas() then compares it with what the server's
// database holds. A sale is recognised by its amount and a line by its quantity, because codes can
// change during a round.
class tst_VentasAlAzar : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    // Supplies the seeds that alAzar() fetches as "semilla", one round for each.
    void alAzar_data() { AlAzar::Rondas(15); }
    void alAzar();
    void relojMientras();
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

private:
    // Acaba() moves a sale out of eAbierta. Elige() offers just the open ones, and Faltas() checks
    // just accepted and cancelled ones, so after a message neither storing nor discarding is
    // demanded.
    enum EDestino { eAbierta, eAceptada, eCancelada, eAvisada };         // eAvisada: a message told the user the result
    struct Venta
    {
        // Becomes null when the form is deleted. A form may also be hidden first, so code that
        // asks whether a sale is still open tests both the pointer and isVisible().
        QPointer<VCPVControlFormulario> pFormulario;
        int nImporte = 0;                                 // unique
        QMap<int, int> lineas;                            // spare parts by quantity, which is unique too
        int nSinDejar = 0;                                // quantity of the line whose cell is still open
        EDestino eDestino = eAbierta;
    };
    using Filas = QMap<quint32, QMap<QString, QString>>;

    // Gives 0 to nHasta - 1, so nHasta must be at least 1. Azar(3) yields 0, 1 or 2, and !Azar(3)
    // is true one time in three. Each call advances m_azar, so adding, removing or reordering
    // calls changes what a known seed plays.
    int Azar(int nHasta) { return std::uniform_int_distribution<int>(0, nHasta - 1)(m_azar); }
    // The diary is more than a log: alAzar() searches it for "no existe", "without reason" and
    // "unread" and counts such entries as faults. Those words must not appear in harmless notes.
    void Anota(QString const &sz)
    {
        m_diario.append(sz);
        if (qEnvironmentVariableIsSet("DIARIO"))          // useful if the test hangs
            qInfo().noquote() << sz;
    }
    Filas Lee(char const *pszTabla) const;                // reads the server's database, no cache
    Venta *Elige();
    void GuardaFilas(Venta const *pMenos = nullptr);
    Venta Rellena(VCPVControlFormulario *pFormulario, int nBono);
    void Vende(Venta &venta, int nRepuesto = 0);
    void OtroCodigo(Venta const &venta);
    void Contesta(QMessageBox *pAviso);
    QSet<QString> LineasDe(QString const &szVenta) const;
    void Termina(Venta &venta, bool bAcepta);
    void Acaba(Venta &venta, bool bAcepta);               // sets eDestino, unless the form is still open
    void Sal(Venta &venta);
    void Nueva();
    void EnBonoNuevo();
    bool EntraColega();
    void Reinicia();
    void OcupaBono();
    void SueltaBono();
    void Cierra(Venta &venta);
    void OtroVende(Venta &venta);
    void Encarga(Venta &venta);
    void EnOtraVista(Venta &venta);
    void Corrige(Venta &venta);
    void RepuestoNuevo();
    QStringList Faltas() const;

    ListasPrueba m_cliente;
    ClienteCrudo m_colega;
    QString m_szSuya;                                     // colleague's transaction while he has locked a voucher
    VCMapObjeto *m_pBono = nullptr;                       // form for a voucher with its sales
    VCMapObjeto *m_pOtra = nullptr;                       // another form for a sale
    VCMapObjeto *m_pPaneles = nullptr;                    // panels with m_pOtra
    VCMapObjeto *m_pRepuesto = nullptr;
    // Shows just the quantity of a line. The grid uses it as its form for changes and the cards
    // use it as their content, so Corrige() meets the same form in three places.
    VCMapObjeto *m_pLinea = nullptr;
    std::mt19937 m_azar;
    // Last value given out. Amounts and quantities both take the next one, so no two of them are
    // equal, and it isn't reset between rounds because sales of earlier rounds are still stored.
    int m_nValor = 0;
    // Holds finished sales too, until the next round begins. Appending may move the elements, so
    // pointers from Elige() must not be used after it.
    QList<Venta> m_ventas;
    // m_avisos holds the texts of messages since it was last cleared. A gesture clears it before
    // it acts, and a text found afterwards means that the program has objected.
    QStringList m_avisos, m_diario;
    QMessageBox::StandardButton m_eRespuesta = QMessageBox::NoButton;        // answer to the question whether to keep a new record
    bool m_bSinLeer = false;                              // true: the question hasn't named all stored lines
    QTimer m_contesta;
};

// Adds the forms, processes and views that the gestures need to the sample project. AbreMuestras()
// must come first, because the objects looked up here belong to those samples.
void tst_VentasAlAzar::initTestCase()
{
    QVERIFY(m_cliente.AbreMuestras());
    m_cliente.Ventana()->resize(1200, 800);
    QVERIFY(EntraColega());

    // This process takes a voucher's record and returns the list of its sales. It feeds the grid
    // in the voucher's form.
    VCMapObjeto *pSuyas = ListasPrueba::Objeto(T::Formulario, "F_VENTA")->GetCaja()->NewObjeto(T::Proceso);
    static_cast<VCMapObjDeTabla *>(pSuyas)->SetTablaAsociada(ListasPrueba::Objeto(T::Tabla, "BONOS")->GetFullID());
    pSuyas->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    pSuyas->SetDataPropiedad(FilaProceso::Destino, static_cast<signed char>(EMIOrigenDeDatos::Lista));
    pSuyas->SetDataPropiedad(FilaProceso::TablaDestino, ListasPrueba::Objeto(T::Tabla, "VENTAS")->GetFullID());
    EscribeProceso(pSuyas, "CargarHistorico | VENTAS\n AddListaSalida");
    m_pBono = pSuyas->GetCaja()->NewObjeto(T::Formulario);
    static_cast<VCMapObjDeTabla *>(m_pBono)->SetTablaAsociada(ListasPrueba::Objeto(T::Tabla, "BONOS")->GetFullID());
    VCMapObjeto *pNombre = m_pBono->NewObjeto(T::Control), *pVista = m_pBono->NewObjeto(T::Control);
    SetTipoControl(pNombre, EMITipoControl::EdicionAlfabetica);
    SetContenidoControl(pNombre, VCFormula("#NAME"));
    SetRectControl(pNombre, 0, 0, 300, 24);
    SetTipoControl(pVista, EMITipoControl::VistaDeDatos);
    SetRectControl(pVista, 0, 30, 300, 200);
    // The view gets two objects: the process that supplies the records and the grid that shows
    // them.
    SetIdObjetosControl(pVista, {IdTotal(pSuyas), IdTotal(ListasPrueba::Objeto(T::Rejilla, "REJ_VENTAS"))});

    // This form shows the voucher of a sale and its lines but not the amount. EnOtraVista() relies
    // on the voucher being its line edit.
    m_pOtra = pSuyas->GetCaja()->NewObjeto(T::Formulario);
    static_cast<VCMapObjDeTabla *>(m_pOtra)->SetTablaAsociada(ListasPrueba::Objeto(T::Tabla, "VENTAS")->GetFullID());
    VCMapObjeto *pPaga = m_pOtra->NewObjeto(T::Control), *pLineas = m_pOtra->NewObjeto(T::Control);
    SetTipoControl(pPaga, EMITipoControl::EdicionNumerica);
    SetContenidoControl(pPaga, VCFormula("#BONOS"));
    SetRectControl(pPaga, 0, 0, 300, 24);
    SetTipoControl(pLineas, EMITipoControl::VistaDeDatos);
    SetRectControl(pLineas, 0, 30, 300, 200);
    SetIdObjetosControl(pLineas, {IdTotal(ListasPrueba::Objeto(T::Proceso, "LINEAS_DE_VENTA")), IdTotal(ListasPrueba::Objeto(T::Rejilla, "REJ_LINEAS_VENTA"))});

    // Takes a sale and returns the same sale. The multipanel needs a process to get a record for
    // its panel, and this one passes on the record it was opened with.
    VCMapObjeto *pMisma = pSuyas->GetCaja()->NewObjeto(T::Proceso);
    m_pPaneles = pSuyas->GetCaja()->NewObjeto(T::Multipanel);
    for (VCMapObjeto *p : {pMisma, m_pPaneles})
        static_cast<VCMapObjDeTabla *>(p)->SetTablaAsociada(ListasPrueba::Objeto(T::Tabla, "VENTAS")->GetFullID());
    pMisma->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    pMisma->SetDataPropiedad(FilaProceso::Destino, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    pMisma->SetDataPropiedad(FilaProceso::TablaDestino, ListasPrueba::Objeto(T::Tabla, "VENTAS")->GetFullID());
    EscribeProceso(pMisma, "AddFichaSalida");
    SetProcesoMultipanel(m_pPaneles, pMisma->GetFullID());
    SetIdObjetoPVCMultipanel(m_pPaneles, IdTotal(m_pOtra));

    m_pRepuesto = pSuyas->GetCaja()->NewObjeto(T::Formulario);
    static_cast<VCMapObjDeTabla *>(m_pRepuesto)->SetTablaAsociada(ListasPrueba::Objeto(T::Tabla, "REPUESTOS")->GetFullID());
    VCMapObjeto *pQue = m_pRepuesto->NewObjeto(T::Control);
    SetTipoControl(pQue, EMITipoControl::EdicionAlfabetica);
    SetContenidoControl(pQue, VCFormula("#NAME"));
    SetRectControl(pQue, 0, 0, 300, 24);

    m_pLinea = pSuyas->GetCaja()->NewObjeto(T::Formulario);
    static_cast<VCMapObjDeTabla *>(m_pLinea)->SetTablaAsociada(ListasPrueba::Objeto(T::Tabla, "LINEAS_VENTA")->GetFullID());
    VCMapObjeto *pCuanto = m_pLinea->NewObjeto(T::Control);
    SetTipoControl(pCuanto, EMITipoControl::EdicionNumerica);
    SetContenidoControl(pCuanto, VCFormula("#CANTIDAD"));
    SetRectControl(pCuanto, 0, 0, 300, 24);
    SetFormularioModificacionRejilla(ListasPrueba::Objeto(T::Rejilla, "REJ_LINEAS_VENTA"), IdTotal(m_pLinea));
    // F_VENTA gets a second view of the same lines, as cards that are edited in place. Grid and
    // cards are fed by the same process, so a change in one concerns the other.
    VCMapObjeto *pTarjetas = pSuyas->GetCaja()->NewObjeto(T::Casillero), *pEnTarjetas = ListasPrueba::Objeto(T::Formulario, "F_VENTA")->NewObjeto(T::Control);
    static_cast<VCMapObjDeTabla *>(pTarjetas)->SetTablaAsociada(ListasPrueba::Objeto(T::Tabla, "LINEAS_VENTA")->GetFullID());
    SetFormularioCasillero(pTarjetas, m_pLinea->GetFullID());
    SetComandoCasillero(pTarjetas, EMIComandoCasillero::EditarSobreElCasillero);
    SetTipoControl(pEnTarjetas, EMITipoControl::VistaDeDatos);
    SetRectControl(pEnTarjetas, 0, 340, 600, 80);
    SetIdObjetosControl(pEnTarjetas, {IdTotal(ListasPrueba::Objeto(T::Proceso, "LINEAS_DE_VENTA")), IdTotal(pTarjetas)});

    // The process behind the button ENCARGAR creates a spare part and then a line of the sale that
    // sells it.
    VCMapObjeto *pEncarga = pSuyas->GetCaja()->NewObjeto(T::Proceso);
    static_cast<VCMapObjDeTabla *>(pEncarga)->SetTablaAsociada(ListasPrueba::Objeto(T::Tabla, "VENTAS")->GetFullID());
    pEncarga->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    for (char const *pszVariable : {"VENTA", "CUANTO", "REPUESTO"})
        CreaVariable(pEncarga, pszVariable, EMITipoVariable::Numerico);
    const auto tabla = [](char const *pszID) { return ListasPrueba::Objeto(T::Tabla, pszID)->GetFullID().GetTexto().toLatin1(); };
    // The sale's code and amount are put into variables first, because inside the new records #ID
    // and the fields belong to those records. The part's code is taken after it has been stored.
    // The quantity is the sale's amount: a sale of 12 gets a line with quantity 12, by which
    // Encarga() finds it again.
    EscribeProceso(pEncarga, "SetVariableLocal | VENTA | #ID\nSetVariableLocal | CUANTO | #IMPORTE\nCrearNuevaFichaMemoria | r | " + tabla("REPUESTOS")
        + "\n ModificarCampo | NAME | \"Encargado\"\nAltaFicha | r\n SetVariableLocal | REPUESTO | #ID\nCrearNuevaFichaMemoria | l | " + tabla("LINEAS_VENTA")
        + "\n ModificarCampo | VENTAS | VENTA\n ModificarCampo | REPUESTOS | REPUESTO\n ModificarCampo | CANTIDAD | CUANTO\nAltaFicha | l");
    VCMapObjeto *pBoton = ListasPrueba::Objeto(T::Formulario, "F_VENTA")->NewObjeto(T::Control);
    SetTipoControl(pBoton, EMITipoControl::Boton);
    // Encarga() finds the button by this name.
    pBoton->SetIdentificador(VCIdentificadorPrimario("ENCARGAR"), true);
    SetRectControl(pBoton, 0, 0, 80, 24);
    SetComandoControl(pBoton, EMIComandosControl::EjecutarProceso);
    SetIdObjetoComandoControl(pBoton, IdTotal(pEncarga));

    // A modal message runs its own event loop and would hold up the gesture that caused it. Timers
    // go on firing in that loop, so this one can answer from inside.
    connect(&m_contesta, &QTimer::timeout, this, [this] {
        auto *pAviso = qobject_cast<QMessageBox *>(QApplication::activeModalWidget());
        if (!pAviso)
            return;
        Anota("    \"" + pAviso->text().left(200).replace('\n', ' ') + '"');
        // The question whether to keep a new record has several valid answers and goes to
        // Contesta(). Other messages are collected in m_avisos and answered with "Yes" if they
        // have such a button, else with their first one.
        if (pAviso->text().contains(QString::fromUtf8("¿Confirma alta")))
            return Contesta(pAviso);
        m_avisos.append(pAviso->text());
        (pAviso->button(QMessageBox::Yes) ? pAviso->button(QMessageBox::Yes) : pAviso->buttons().first())->click();
    });
    m_contesta.start(5);
}

// Connects the colleague and opens the same branch that the client uses for the vouchers; the
// empty voucher record serves to find its number. Reinicia() calls this again, as the connection
// doesn't outlive the server process.
bool tst_VentasAlAzar::EntraColega()
{
    const VCClientFicha bono(m_cliente.m_pCliente->m_pRaiz, ListasPrueba::Objeto(T::Tabla, "BONOS")->GetFullID());
    return m_colega.Conecta(m_cliente.m_servidor.GetUrl(), "ana") && m_colega.Abre(int(bono.GetSucursal()->GetNumeroInstancia()));
}

// Returns the stored records of a table by record number, with the fields as text by their
// identifier, such as filas[7]["IMPORTE"]. The map is sorted, so last() is the record with the
// highest number.
tst_VentasAlAzar::Filas tst_VentasAlAzar::Lee(char const *pszTabla) const
{
    Filas filas;
    // The named connection is created at the first call and used again later. Adding it a second
    // time would replace the existing one and give a warning.
    QSqlDatabase base = QSqlDatabase::contains("almacenado") ? QSqlDatabase::database("almacenado", false) : QSqlDatabase::addDatabase("QSQLITE", "almacenado");
    base.setDatabaseName(m_cliente.m_servidor.GetSenda("server.db"));
    // The server may be writing at this moment. The test opens its file for reading only and waits
    // up to ten seconds for a lock instead of failing at once.
    base.setConnectOptions("QSQLITE_OPEN_READONLY;QSQLITE_BUSY_TIMEOUT=10000");
    base.open();
    QSqlQuery consulta("SELECT fichas.numero, buffer FROM fichas JOIN tablas ON tablas.numero = tabla WHERE buffer IS NOT NULL AND nombre = '"
                       + QString(pszTabla) + "'", base);
    VCMapObjeto const *pTabla = TallerPrueba::Objeto(T::Tabla, pszTabla);
    while (consulta.next()) {
        // The buffer is decoded with the table's definition, so the fields come out in the order
        // of its list of fields.
        VCRegistro registro(pTabla);
        registro.SetBuffer(consulta.value(1).toByteArray());
        for (int n = 0; n < pTabla->GetSublista(T::Campo)->size(); n++)
            registro.GetCampo(n, filas[consulta.value(0).toUInt()][pTabla->GetSublista(T::Campo)->at(n)->GetIdentificador().GetTexto()]);
    }
    return filas;
}

// --- The clerk's gestures -----------------------------------------------------------------------------------------------

static VCPVControlFormulario *Abre(ListasPrueba const &cliente, VCMapObjeto *pFormulario)
{
    // Opens the form with a new, empty record in a view of its own. The new view is then the
    // current one, which is why the window's current control can be returned as this form.
    auto *pFicha = new VCProcesadorFichaClient(cliente.m_pCliente->m_pRaiz, GetIDTablaAsociada(pFormulario));
    pFicha->InitObjetoMain(pFormulario);
    pFicha->GetFicha()->InitContenidos();
    cliente.Ventana()->addNewViewFormularioAlta(pFicha, nullptr);
    return static_cast<VCPVControlFormulario *>(cliente.Control());
}

// Selects the old content first, so that the digits replace it, and leaves the field with Tab so
// that the value is taken over. The keys go to the widget that has the focus after setFocus(),
// which may be a child of pControl.
static void Escribe(QWidget *pControl, int nValor)
{
    pControl->setFocus();
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_A, Qt::ControlModifier);
    QTest::keyClicks(QApplication::focusWidget(), QString::number(nValor));
    ListasPrueba::Tecla(Qt::Key_Tab);
}

// Fills in a new sale and returns the matching expectation, still without lines. The amount is the
// next value of m_nValor. With nBono 0 the voucher field isn't touched, for a sale that got its
// voucher from the form it was created in.
tst_VentasAlAzar::Venta tst_VentasAlAzar::Rellena(VCPVControlFormulario *pFormulario, int nBono)
{
    Venta venta {pFormulario, ++m_nValor, {}};
    // Without an active window QApplication::focusWidget() is null, and the keys would have no
    // target.
    QApplication::setActiveWindow(pFormulario->window());
    if (nBono)
        Escribe(pFormulario->findChild<QWidget *>("ED_BONOS"), nBono);
    Escribe(pFormulario->findChild<QWidget *>("ED_IMPORTE"), venta.nImporte);
    return venta;
}

// Notes that the open rows of all sales except pMenos are stored: going to another view stores them.
void tst_VentasAlAzar::GuardaFilas(Venta const *pMenos)
{
    // With pMenos null no sale is spared. Elige() passes the sale it goes to, since that one may
    // keep its open cell if its view is already the current one.
    for (Venta &venta : m_ventas)
        if (&venta != pMenos)
            venta.nSinDejar = 0;
}

void tst_VentasAlAzar::Nueva()
{
    // Finished sales count as well, so this limits the sales of a round rather than those open at
    // the same time.
    if (m_ventas.size() > 4)
        return;
    GuardaFilas();
    m_ventas.append(Rellena(Abre(m_cliente, ListasPrueba::Objeto(T::Formulario, "F_VENTA")), 1 + Azar(3)));
    Anota(QStringLiteral("sale %1").arg(m_nValor));
}

// Chooses an open sale at random and brings its form to the front, as the gestures send their keys
// to the active form. Returns null if no sale is open. The pointer leads into m_ventas.
tst_VentasAlAzar::Venta *tst_VentasAlAzar::Elige()
{
    QList<Venta *> abiertas;
    for (Venta &venta : m_ventas)
        if (venta.eDestino == eAbierta)
            abiertas.append(&venta);
    Venta *pVenta = abiertas.isEmpty() ? nullptr : abiertas.at(Azar(abiertas.size()));
    if (pVenta) {
        GuardaFilas(pVenta);
        // Goes through the views until the sale's form is the current one. An open sale must
        // therefore have a view in the main window, or this loop wouldn't end.
        while (m_cliente.Control() != pVenta->pFormulario)
            m_cliente.Ventana()->nextView();
        QApplication::setActiveWindow(m_cliente.Ventana());
    }
    return pVenta;
}

// Types a new line into the grid and enters it in venta.lineas. With nRepuesto 0 the part is drawn
// from 1 to 3 and the last cell may stay open; with a given part the line is finished with Return.
void tst_VentasAlAzar::Vende(Venta &venta, int nRepuesto)
{
    auto *pLineas = venta.pFormulario->findChild<VCPVControlRejilla *>();
    pLineas->GetVista()->setFocus();
    ListasPrueba::Tecla(Qt::Key_Insert);
    // This must be decided before the next line replaces nRepuesto, because afterwards it isn't 0
    // in either case. If the part is drawn, the cell stays open one time in three.
    const bool bDejada = nRepuesto || Azar(3);
    nRepuesto = nRepuesto ? nRepuesto : 1 + Azar(3);
    Anota(QStringLiteral("line %1 of %2: part %3").arg(m_nValor + 1).arg(venta.nImporte).arg(nRepuesto));
    // If no row opens, nothing is expected and m_nValor isn't used up.
    if (!pLineas->GetCurrentControlEdicion())
        return Anota("    doesn't open");
    QTest::keyClicks(QApplication::focusWidget(), QString::number(nRepuesto));
    ListasPrueba::Tecla(Qt::Key_Tab);
    // The quantity is typed in two parts, so that something can happen in between. For 12 the "1"
    // is typed, then the sale may get another code and be refreshed, then the "2" follows. If the
    // refresh lost the open cell, the stored quantity would differ from 12.
    const QString szCantidad = QString::number(++m_nValor);
    QTest::keyClicks(QApplication::focusWidget(), szCantidad.left(1));
    if (!Azar(6))
        OtroCodigo(venta);
    QTest::keyClicks(QApplication::focusWidget(), szCantidad.mid(1));
    venta.lineas.insert(m_nValor, nRepuesto);
    // While the cell is open, the line is expected although it may not be stored yet. nSinDejar
    // remembers which one it is, since EnOtraVista() must forget it when that form is cancelled.
    venta.nSinDejar = bDejada ? 0 : m_nValor;
    if (venta.nSinDejar)
        return;
    ListasPrueba::Tecla(Qt::Key_Return);
    // One time in four the line is corrected at once, provided that Return has left no cell open.
    if (Azar(4) || pLineas->GetCurrentControlEdicion())
        return;
    // The new line is the last row, and column 1 is the quantity.
    pLineas->GetVista()->setCurrentIndex(pLineas->GetVista()->model()->index(pLineas->GetVista()->model()->rowCount() - 1, 1));
    ListasPrueba::Tecla(Qt::Key_F2);
    if (!pLineas->GetCurrentControlEdicion())
        return;
    QTest::keyClick(QApplication::focusWidget(), Qt::Key_A, Qt::ControlModifier);
    QTest::keyClicks(QApplication::focusWidget(), QString::number(m_nValor + 1));
    ListasPrueba::Tecla(Qt::Key_Return);
    Anota(QStringLiteral("    corrected: %1").arg(m_nValor + 1));
    // The quantity is the key, so a correction replaces the entry: 12 with part 3 becomes 13 with
    // part 3.
    venta.lineas.remove(m_nValor);
    venta.lineas.insert(++m_nValor, nRepuesto);
}

// A colleague changes the sale's code, and the program is updated.
void tst_VentasAlAzar::OtroCodigo(Venta const &venta)
{
    QString szCodigo;
    // The code is read from the form just before the change, as an earlier call may already have
    // replaced it.
    venta.pFormulario->GetFicha()->m_pRegistro->GetCampoCodigo(szCodigo);
    // Vende() has just raised m_nValor, so each call gets a new code: with 12 it is 9012. The
    // result is merely noted.
    const int nError = m_cliente.OtroClienteCambia({"VENTAS", szCodigo, "ID", QString::number(9000 + m_nValor)});
    Anota(QStringLiteral("    %1 has another code: %2").arg(venta.nImporte).arg(nError));
    // First the program fetches the changes from the server, then the form shows them. The user is
    // still in the cell while this happens.
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
    venta.pFormulario->Refrescar();
}

// Returns the quantities of the stored lines of a sale. As quantities are unique, the size of the
// set is the number of lines.
QSet<QString> tst_VentasAlAzar::LineasDe(QString const &szVenta) const
{
    QSet<QString> lineas;
    for (auto const &linea : Lee("LINEAS_VENTA"))
        if (linea["VENTAS"] == szVenta)
            lineas += linea["CANTIDAD"];
    return lineas;
}

// Answers at random whether to keep a new record. Stored lines that the question doesn't name must not be deleted.
void tst_VentasAlAzar::Contesta(QMessageBox *pAviso)
{
    m_eRespuesta = std::array {QMessageBox::Yes, QMessageBox::No, QMessageBox::Cancel}.at(size_t(Azar(3)));
    // From "Venta 7, 2 L" this takes the code 7 and the number 2. The part with the number is
    // optional; without it captured(3) is empty and counts as 0 lines.
    const auto guardada = QRegularExpression(QStringLiteral("Venta (\\d+)(, (\\d+) L)?")).match(pAviso->text());
    // The lines must be counted before the click, because the answer may delete them. With three
    // stored lines and "2 L" in the question, one has gone unmentioned and m_bSinLeer becomes
    // true.
    m_bSinLeer = guardada.hasMatch() && LineasDe(guardada.captured(1)).size() > guardada.captured(3).toInt();
    Anota("        " + pAviso->button(m_eRespuesta)->text());
    pAviso->button(m_eRespuesta)->click();
}

// Accepts or cancels a sale with the letter of the button.
// What a process has saved stays stored, even if the sale is cancelled.
void tst_VentasAlAzar::Termina(Venta &venta, bool bAcepta)
{
    // One time in five the sale is saved before it is cancelled. If saving works, the sale is
    // expected to remain, and Acaba() is told below that it was accepted.
    const bool bGuardada = !bAcepta && !Azar(5) && venta.pFormulario->saveRegister();
    Anota(QStringLiteral("%1%2 %3").arg(bGuardada ? "save and " : "").arg(bAcepta ? "accept" : "cancel").arg(venta.nImporte));
    QString szVenta;
    if (venta.pFormulario->GetDir())
        venta.pFormulario->GetFicha()->m_pRegistro->GetCampoCodigo(szVenta);
    // Assumes at first that no question appears. Then a cancelled sale with stored lines would
    // lose them without the user having been told.
    m_bSinLeer = !bAcepta && !bGuardada && !LineasDe(szVenta).isEmpty();     // Contesta() changes it if a question appears
    // Messages and answer must be reset before the key is sent, as both the wait below and Acaba()
    // take whatever they find there as the result of this attempt.
    m_avisos.clear();
    m_eRespuesta = QMessageBox::NoButton;
    QApplication::setActiveWindow(venta.pFormulario->window());
    Teclea(venta.pFormulario->window()->windowHandle(), bAcepta ? Qt::Key_A : Qt::Key_C, Qt::AltModifier);
    (void)QTest::qWaitFor([&] {                           // the server may need some time
        // The wait ends when the form has closed, when the user has chosen to return to it, or
        // when a message has appeared. Otherwise it runs into its time limit, and Acaba() finds
        // the form still open.
        return !venta.pFormulario || !venta.pFormulario->isVisible() || m_eRespuesta == QMessageBox::Cancel || !m_avisos.isEmpty();
    });
    // Acaba() judges by whether the form is visible, so events that are still pending get handled
    // first.
    QTest::qWait(150);
    Acaba(venta, bAcepta || bGuardada);
}

// Notes how the sale has ended. If its form has closed although the user answered "Cancel", the sale was accepted.
void tst_VentasAlAzar::Acaba(Venta &venta, bool bAcepta)
{
    // The answer to the question counts more than the button: "No" discards the sale even if it
    // was being accepted, and "Yes" keeps it even if it was being cancelled.
    if (m_eRespuesta != QMessageBox::NoButton)
        bAcepta = m_eRespuesta != QMessageBox::No;
    // The sale remains eAbierta, so Elige() can choose it again and a later gesture goes on with
    // it.
    if (venta.pFormulario && venta.pFormulario->isVisible())
        return Anota("    stays");
    // A message comes before the other results, because after it the test can't tell what ought to
    // be stored.
    venta.eDestino = !m_avisos.isEmpty() ? eAvisada : bAcepta ? eAceptada : eCancelada;
    // alAzar() looks for "unread" in the diary and reports it as a fault.
    if (venta.eDestino == eCancelada && m_bSinLeer)
        Anota("    went unread");
}

// Closes the sale: cancels it or, if it stays open, accepts it.
void tst_VentasAlAzar::Sal(Venta &venta)
{
    // The counter is also the button: 0 cancels, 1 to 3 accept. The repeats are needed because the
    // random answer "Cancel" or a message can keep the form open.
    for (int n = 0; n < 4 && venta.pFormulario && venta.pFormulario->isVisible(); n++)
        Termina(venta, n);
}

// Closes the current view, so the sale must be in front, as it is after Elige(). If no question
// appears, the sale counts as cancelled.
void tst_VentasAlAzar::Cierra(Venta &venta)
{
    Anota(QStringLiteral("close %1").arg(venta.nImporte));
    m_avisos.clear();
    m_eRespuesta = QMessageBox::NoButton;
    m_bSinLeer = false;
    m_cliente.Ventana()->closeView(m_cliente.Ventana()->GetCurrentView());
    QTest::qWait(1);
    Acaba(venta, false);
}

// Creates a sale in the form of a new voucher. The voucher is accepted or cancelled later.
void tst_VentasAlAzar::EnBonoNuevo()
{
    // A sale can stay open just if the voucher doesn't hold a transaction, because otherwise the
    // sale is a dialog that has to be finished before the voucher can go on.
    const bool bBloqueo = Azar(2), bAcepta = Azar(2), bAceptaBono = Azar(2), bQueda = !bBloqueo && !Azar(3);
    Anota(QStringLiteral("in a new voucher%1: %2, then %3").arg(bBloqueo ? ", held" : "").arg(bQueda ? "leave open" : bAcepta ? "accept" : "cancel").arg(bAceptaBono ? "accept" : "cancel"));
    GuardaFilas();
    // The same form object serves each time, so the style must also be taken away again, not just
    // set.
    m_pBono->SetEstilos(bBloqueo ? VCMapObjeto::BloqueoDuro : 0);
    const QPointer<VCPVControlFormulario> pBono(Abre(m_cliente, m_pBono));
    QApplication::setActiveWindow(m_cliente.Ventana());
    pBono->findChild<QLineEdit *>()->setFocus();
    QTest::keyClicks(QApplication::focusWidget(), "Bono nuevo");
    Venta venta;
    // Plays the sale once its form exists, whether the timer finds it in a dialog or it has opened
    // as a view.
    const auto atiende = [&](VCPVControlFormulario *pFormulario) {
        venta = Rellena(pFormulario, 0);                  // the sale belongs to the voucher
        Vende(venta);
        if (!bBloqueo && Azar(2))
            OtroVende(venta);
        if (!bQueda)
            Termina(venta, bAcepta);
        // onFormularioAlta() doesn't return while its dialog is open, so a sale that is still
        // there must be closed here.
        if (bBloqueo)
            Sal(venta);
    };
    QTimer dialogo;                                       // in a transaction the sale opens as a dialog, else in a view
    connect(&dialogo, &QTimer::timeout, this, [&] {
        QWidget *pDialogo = QApplication::activeModalWidget();
        auto *pFormulario = pDialogo ? pDialogo->findChild<VCPVControlFormulario *>() : nullptr;
        // The timer goes on firing while the dialog is used. An amount other than 0 shows that the
        // sale has already been filled in and must not be played again.
        if (pFormulario && !venta.nImporte)
            atiende(pFormulario);
    });
    dialogo.start(5);
    pBono->findChild<VCPVControlRejilla *>()->onFormularioAlta();
    dialogo.stop();
    if (!venta.nImporte)
        atiende(static_cast<VCPVControlFormulario *>(m_cliente.Control()));
    // Sometimes the new voucher, once stored, is used by a second sale from outside its form. This
    // one is accepted at once, so the voucher may have a sale that wasn't created in it.
    if (pBono && pBono->GetDir() && !bBloqueo && !Azar(3)) {
        QString szBono;
        pBono->GetFicha()->m_pRegistro->GetCampoCodigo(szBono);
        Venta aparte = Rellena(Abre(m_cliente, ListasPrueba::Objeto(T::Formulario, "F_VENTA")), szBono.toInt());
        Anota(QStringLiteral("another sale for it: %1").arg(aparte.nImporte));
        // Opening the other form has stored the open row. GuardaFilas() can't note it, since this
        // sale isn't in m_ventas yet.
        venta.nSinDejar = 0;
        Termina(aparte, true);
        m_ventas.append(aparte);
    }
    // Clears what the sale has left behind, so that the condition below sees just the answer given
    // for the voucher.
    m_avisos.clear();
    m_eRespuesta = QMessageBox::NoButton;
    if (pBono)
        bAceptaBono ? pBono->accept() : pBono->cancel();
    QTest::qWait(20);
    if (pBono && pBono->isVisible())                      // the user has returned to it, or it has sales
        pBono->accept();
    else if (venta.eDestino == eAceptada && !bAceptaBono && m_eRespuesta != QMessageBox::Yes)
        venta.eDestino = eCancelada;                      // deleted with its voucher
    QTest::qWait(20);
    // A sale that was left open is still eAbierta here. From now on Elige() can choose it like the
    // others.
    m_ventas.append(venta);
}

// Restarts the server. The forms have no locks, so nothing may be lost.
void tst_VentasAlAzar::Reinicia()
{
    // The transaction belongs to the colleague's present connection, so it is ended while that
    // connection still exists.
    SueltaBono();
    Anota("restart");
    m_cliente.m_servidor.Mata();
    // Without a server no later result would mean anything, so the whole program stops instead of
    // just this round.
    if (!m_cliente.m_servidor.Empieza() || !EntraColega())
        qFatal("no server");
}

// Locks one of the vouchers 1 to 3, the same ones that Nueva() uses, so that sales can meet a busy
// voucher. The lock lasts across gestures until SueltaBono(); releasing the old one first keeps it
// to one at a time.
void tst_VentasAlAzar::OcupaBono()
{
    SueltaBono();
    m_szSuya = m_colega.Inicia();
    VCRegistro registro(ListasPrueba::Objeto(T::Tabla, "BONOS"));
    const unsigned int nBono = 1 + unsigned(Azar(3));
    Anota(QStringLiteral("voucher %1 busy: %2").arg(nBono).arg(m_colega.Bloquea(registro, nBono, m_szSuya)));
}

// A colleague adds a line to a sale that isn't accepted yet.
void tst_VentasAlAzar::OtroVende(Venta &venta)
{
    // Without a stored record there is no code that the colleague's line could refer to.
    if (!venta.pFormulario->GetDir())
        return;
    VCRegistro linea(ListasPrueba::Objeto(T::Tabla, "LINEAS_VENTA"));
    QString szVenta;
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();           // another form may have changed the code
    venta.pFormulario->Refrescar();
    venta.pFormulario->GetFicha()->m_pRegistro->GetCampoCodigo(szVenta);
    const auto pon = [&](char const *pszCampo, QString const &szValor) {
        linea.SetCampo(linea.GetMapTabla()->LocalizaIdObjeto(T::Campo, VCIdentificadorPrimario(pszCampo)), szValor);
    };
    pon("VENTAS", szVenta);
    const int nRepuesto = 1 + Azar(3);
    pon("REPUESTOS", QString::number(nRepuesto));
    pon("CANTIDAD", QString::number(++m_nValor));
    // A refused line isn't expected. Its quantity is used up all the same, which does no harm: the
    // values must be unique, not gapless.
    if (!m_colega.Alta(linea))
        return Anota(QStringLiteral("colleague refused: %1").arg(m_colega.nError));
    Anota(QStringLiteral("colleague's line %1 of %2").arg(m_nValor).arg(venta.nImporte));
    venta.lineas.insert(m_nValor, nRepuesto);
}

// Runs a process of the form, which creates a new spare part and a line that sells it.
void tst_VentasAlAzar::Encarga(Venta &venta)
{
    // The process uses the sale's amount as quantity. A second run would create a line with the
    // same quantity, and venta.lineas could hold just one of them.
    if (!venta.pFormulario->GetDir() || venta.lineas.contains(venta.nImporte))
        return;
    Anota(QStringLiteral("order a part for %1").arg(venta.nImporte));
    venta.nSinDejar = 0;
    m_avisos.clear();
    venta.pFormulario->findChild<QAbstractButton *>("ENCARGAR")->click();
    if (!m_avisos.isEmpty())
        return;
    // The new part gets its code when it is stored, so the test has to look it up. The line is
    // recognised by its quantity, which equals the amount.
    for (auto const &linea : Lee("LINEAS_VENTA"))
        if (linea["CANTIDAD"].toInt() == venta.nImporte)
            venta.lineas.insert(venta.nImporte, linea["REPUESTOS"].toInt());
}

// Opens the new sale in another form, as from a list that already contains it. There it is a sale like any other.
void tst_VentasAlAzar::EnOtraVista(Venta &venta)
{
    if (!venta.pFormulario->GetDir())
        return;
    venta.nSinDejar = 0;
    // Frees the record's processor if reading fails or the panel is used instead; the form's view
    // gets it through release().
    auto pFicha = std::make_unique<VCProcesadorFichaClient>(m_cliente.m_pCliente->m_pRaiz, GetIDTablaAsociada(m_pOtra));
    pFicha->InitObjetoMain(m_pOtra);
    if (!pFicha->GetFicha()->Leer(venta.pFormulario->GetDir()))
        return;
    const bool bPanel = Azar(2);
    VCTabladir una;
    una.Add(venta.pFormulario->GetDir());
    VCPVControl *pControl = nullptr;
    if (bPanel)
        pControl = static_cast<VCPVControlMultiPanel *>(m_cliente.Abre(m_pPaneles, una))->GetPVCPanel(0);
    else
        m_cliente.Ventana()->addNewViewFormularioModificacion(pFicha.release(), nullptr);
    // A second expectation for the same sale, with its own form and fate. The first one stays
    // open, and just the lines are taken back at the end.
    Venta otra {static_cast<VCPVControlFormulario *>(pControl ? pControl : m_cliente.Control()), venta.nImporte, venta.lineas};
    QApplication::setActiveWindow(m_cliente.Ventana());
    const bool bVende = Azar(2), bAcepta = Azar(2);
    auto *pBono = otra.pFormulario->findChild<QLineEdit *>();
    // The next voucher in the circle is chosen, so the value does change: 1 becomes 2, 2 becomes 3
    // and 3 becomes 1.
    const int nAntes = pBono->text().toInt();
    Anota(QStringLiteral("%1 in another %2: %3 and %4").arg(venta.nImporte).arg(bPanel ? "panel" : "form").arg(bVende ? "sell" : "pay").arg(bAcepta ? "accept" : "cancel"));
    if (bVende)
        Vende(otra);
    else
        Escribe(pBono, nAntes % 3 + 1);
    m_avisos.clear();
    m_eRespuesta = QMessageBox::NoButton;
    m_bSinLeer = false;
    bAcepta ? otra.pFormulario->accept() : otra.pFormulario->cancel();
    QTest::qWait(20);
    Acaba(otra, bAcepta);
    if (otra.pFormulario)
        Cierra(otra);
    // Cancelling this form drops the line whose cell was still open, while lines already stored
    // remain. If there is none, nSinDejar is 0, and removing 0 has no effect as quantities start
    // at 1.
    if (!bAcepta)
        otra.lineas.remove(otra.nSinDejar);
    venta.lineas = otra.lineas;
}

// Changes a line in its own form: a dialog, a view or a card.
void tst_VentasAlAzar::Corrige(Venta &venta)
{
    auto *pLineas = venta.pFormulario->findChild<VCPVControlRejilla *>();
    // An open row has to be finished first. If the grid can't leave it, the user is still in that
    // cell and no other line can be chosen.
    if (venta.lineas.isEmpty() || venta.pFormulario->TerminaEdicion(VCPVControl::eFilas) == VCPVControl::eSigue)
        return;
    venta.nSinDejar = 0;
    QAbstractItemView *pVista = pLineas->GetVista();
    pVista->setCurrentIndex(pVista->model()->index(Azar(pVista->model()->rowCount()), 1));
    const int nDonde = Azar(3);
    QTRY_VERIFY(pVista->currentIndex().data().toInt());   // the value is read while painting
    // The quantity shown identifies the line in venta.lineas, whichever row was chosen.
    const int nAntes = pVista->currentIndex().data().toInt();
    const bool bAcepta = Azar(3);
    Anota(QStringLiteral("line %1 of %2 in its %3: %4, %5").arg(nAntes).arg(venta.nImporte).arg(QStringList {"view", "dialog", "card"}.at(nDonde))
              .arg(m_nValor + 1).arg(bAcepta ? "accept" : "cancel"));
    bool bCorregida = false;
    // bCorregida is set first, so that neither the timer nor the fallback below corrects a second
    // time. The new quantity is used up even if the change is cancelled.
    const auto corrige = [&](VCPVControlFormulario *pSuyo) {
        bCorregida = true;
        QApplication::setActiveWindow(pSuyo->window());
        Escribe(pSuyo->findChild<QLineEdit *>(), ++m_nValor);
        bAcepta ? pSuyo->accept() : pSuyo->cancel();
    };
    // onFormularioModificacion() waits for its dialog to close, so the correction has to come from
    // a timer that runs meanwhile.
    QTimer dialogo;
    connect(&dialogo, &QTimer::timeout, this, [&] {
        QWidget *pDialogo = QApplication::activeModalWidget();
        if (auto *pSuyo = pDialogo && !bCorregida ? pDialogo->findChild<VCPVControlFormulario *>() : nullptr)
            corrige(pSuyo);
    });
    dialogo.start(5);
    SetSiempreCuadroDeDialogoFormulario(m_pLinea, nDonde == 1);
    m_avisos.clear();
    if (nDonde == 2) {
        auto *pTarjetas = venta.pFormulario->findChild<VCPVControlCasillero *>();
        // The cards are recalculated and set to the record chosen in the grid. Otherwise the
        // correction could reach another line than the one noted as nAntes.
        venta.pFormulario->RecalculaPVCHijo(pTarjetas);
        pTarjetas->SelectDir(pLineas->GetDirActual());    // a colleague's line may be listed before it
        pTarjetas->findChild<QTableView *>()->edit(pTarjetas->GetModelo()->GetIndex(pTarjetas->GetCurrentPundir()));
        corrige(pTarjetas->GetDelegado()->GetEditor());
    } else {
        pLineas->onFormularioModificacion();
    }
    // Neither a dialog nor a card was corrected and there was no message, so the form has opened
    // as a view and is the current control.
    if (!bCorregida && m_avisos.isEmpty())
        corrige(static_cast<VCPVControlFormulario *>(m_cliente.Control()));
    QTest::qWait(20);
    // Moves the part to its new quantity: if 12 with part 3 is changed to 15, the entry 12
    // disappears and 15 has part 3. After a message the old entry stays.
    if (bAcepta && m_avisos.isEmpty())
        venta.lineas.insert(m_nValor, venta.lineas.take(nAntes));
}

// Sells a new spare part that isn't accepted yet. Cancelling it must not delete it while a sale contains it.
void tst_VentasAlAzar::RepuestoNuevo()
{
    GuardaFilas();
    const QPointer<VCPVControlFormulario> pRepuesto(Abre(m_cliente, m_pRepuesto));
    QApplication::setActiveWindow(m_cliente.Ventana());
    pRepuesto->findChild<QLineEdit *>()->setFocus();
    QTest::keyClicks(QApplication::focusWidget(), "Nuevo");
    // Stores the part while its form remains open, which gives it a code that a sale can use.
    if (!pRepuesto->GuardaFichaNueva())
        qFatal("no spare part");
    QString szRepuesto;
    pRepuesto->GetFicha()->m_pRegistro->GetCampoCodigo(szRepuesto);
    Anota("new part " + szRepuesto);
    // The part is given, so Vende() finishes the line with Return. Then the sale may be accepted
    // or cancelled, so the part may or may not be in use when it is cancelled.
    if (Venta *pVenta = Elige()) {
        Vende(*pVenta, szRepuesto.toInt());
        if (Azar(2))
            Termina(*pVenta, Azar(2));
    }
    Anota("cancel the new part");
    pRepuesto->cancel();
    QTest::qWait(20);
    if (!pRepuesto)
        return;
    const Filas lineas = Lee("LINEAS_VENTA");
    // The form may stay open just because a stored line contains the part. alAzar() finds "without
    // reason" in the diary and reports it.
    if (std::none_of(lineas.begin(), lineas.end(), [&](auto const &linea) { return linea["REPUESTOS"] == szRepuesto; }))
        Anota("    stays without reason");
    pRepuesto->accept();
    QTest::qWait(20);
}

// Ends the colleague's transaction, and with it his lock. Does nothing if there is none, so it can
// be called as a precaution; m_szSuya is emptied in the same step, so no transaction is aborted
// twice.
void tst_VentasAlAzar::SueltaBono()
{
    if (!m_szSuya.isEmpty())
        m_colega.Aborta(std::exchange(m_szSuya, QString()));
}

// --- What is stored -----------------------------------------------------------------------------------------------------

QStringList tst_VentasAlAzar::Faltas() const
{
    // Returns the differences between m_ventas and the database as readable texts, an empty list
    // if there are none.
    QStringList faltas;
    const Filas ventas = Lee("VENTAS"), lineas = Lee("LINEAS_VENTA");
    QMap<QString, int> importes;                          // by code of the sale
    for (auto const &venta : ventas)
        importes.insert(venta["ID"], qRound(venta["IMPORTE"].toDouble()));
    for (auto const &linea : lineas)
        if (!importes.contains(linea["ORDENES"]) && !importes.contains(linea["VENTAS"]))
            faltas += "line " + linea["CANTIDAD"] + " of no sale";
    for (Venta const &venta : m_ventas) {
        // key() finds the sale's present code by its unique amount, even after OtroCodigo(). It
        // returns an empty text if no stored sale has this amount, which the checks below take as
        // "not stored".
        const QString szVenta = QStringLiteral("sale %1").arg(venta.nImporte), szCodigo = importes.key(venta.nImporte);
        QMap<int, int> suyas;
        for (auto const &linea : lineas)
            if (linea["VENTAS"] == szCodigo)
                suyas.insert(linea["CANTIDAD"].toInt(), linea["REPUESTOS"].toInt());
        if (venta.eDestino == eCancelada && !szCodigo.isEmpty())
            faltas += szVenta + ": cancelled and stored";
        // An accepted sale must have exactly the expected lines: a missing line, an extra one,
        // another quantity or another part makes the maps differ.
        if (venta.eDestino == eAceptada && (szCodigo.isEmpty() || suyas != venta.lineas))
            faltas += szVenta + (szCodigo.isEmpty() ? ": accepted and not stored" : ": other lines");
    }
    return faltas;
}

void tst_VentasAlAzar::alAzar()
{
    QFETCH(quint32, semilla);
    m_azar.seed(semilla);
    m_ventas.clear();
    m_diario.clear();
    // Returns by how much vouchers and stock differ from their sales. This must not change.
    const auto sobra = [this] {
        // For a voucher this is the amount spent minus its sales, for a part the stock plus what
        // was sold. With 20 in stock, selling 3 leaves 17, and 17 + 3 is 20 again. The samples
        // needn't balance from the start, so the value before the round is kept for comparison.
        QMap<QString, double> sobra;
        for (auto const &bono : Lee("BONOS"))
            sobra["voucher " + bono["ID"]] += bono["GASTADO"].toDouble();
        for (auto const &venta : Lee("VENTAS"))
            sobra["voucher " + venta["BONOS"]] -= venta["IMPORTE"].toDouble();
        for (auto const &repuesto : Lee("REPUESTOS"))
            sobra["part " + repuesto["ID"]] += repuesto["EXISTENCIAS"].toDouble();
        for (auto const &linea : Lee("LINEAS_VENTA"))
            sobra["part " + linea["REPUESTOS"]] += linea["CANTIDAD"].toDouble();
        return sobra;
    };
    const auto antes = sobra();
    for (int n = AlAzar::Veces(5 + Azar(15)); n > 0; n--) {
        const int nGesto = Azar(18);
        // Elige() is called just for gestures that need a sale, because it changes the view and so
        // stores open rows. Gesture 9, or one of these gestures when no sale is open, falls
        // through to Nueva().
        Venta *pVenta = nGesto < 9 || nGesto == 12 || nGesto == 14 || nGesto == 15 || nGesto == 17 ? Elige() : nullptr;
        if (nGesto == 12 && pVenta)
            OtroVende(*pVenta);
        else if (nGesto == 14 && pVenta)
            Encarga(*pVenta);
        else if (nGesto == 15 && pVenta)
            EnOtraVista(*pVenta);
        else if (nGesto == 17 && pVenta)
            Corrige(*pVenta);
        else if (nGesto == 16)
            RepuestoNuevo();
        else if (nGesto == 13)
            Reinicia();
        else if (nGesto == 11)
            OcupaBono();
        else if (nGesto == 10)
            EnBonoNuevo();
        else if (!pVenta)
            Nueva();
        else if (nGesto < 6)
            Vende(*pVenta);
        else if (nGesto < 8)
            Termina(*pVenta, nGesto == 6);
        else
            Cierra(*pVenta);
    }
    // The colleague's lock could keep the remaining sales from being accepted, so it goes before
    // they are closed.
    SueltaBono();
    while (Venta *pVenta = Elige()) {
        Sal(*pVenta);
        // Sal() has had its four attempts. Stopping here also keeps the loop from choosing the
        // same sale for ever.
        if (pVenta->pFormulario)
            QFAIL(qPrintable("doesn't close\n" + m_diario.join('\n')));
    }
    // Nobody deletes records that are open in a form, so "no existe" is a fault.
    QStringList faltas = Faltas() + m_diario.filter("no existe") + m_diario.filter("without reason") + m_diario.filter("unread");
    const auto ahora = sobra();
    // A voucher or part created during the round isn't in antes and is compared with 0: a new part
    // without stock that sells 5 has -5 + 5.
    for (auto it = ahora.begin(); it != ahora.end(); ++it)
        if (!qFuzzyIsNull(*it - antes.value(it.key())))
            faltas += QStringLiteral("%1: %2 too much").arg(it.key()).arg(*it - antes.value(it.key()));
    QVERIFY2(faltas.isEmpty(), qPrintable(faltas.join('\n') + '\n' + m_diario.join('\n')));        // Qt shows 1,000 characters
}

// A form's timer waits while the user types a line, or reads why it wasn't stored. It
// doesn't wait while he is in another field.
void tst_VentasAlAzar::relojMientras()
{
    VCMapObjeto *pObjeto = ListasPrueba::Objeto(T::Formulario, "F_VENTA");
    // Counts in "N" how often the form's timer event runs. The event also recalculates the view of
    // lines, which is what could disturb someone typing there.
    const auto reloj = ListasPrueba::Cuenta(pObjeto, EMISignalEventoConnect::Timer, "N", "InterfazRecalcular | VISTA");
    const Venta venta = Rellena(Abre(m_cliente, pObjeto), 1);
    auto *pLineas = venta.pFormulario->findChild<VCPVControlRejilla *>();
    // Returns how often the timer has run within 100 ms, with events being handled meanwhile.
    const auto tocan = [&] {
        const int nAntes = ListasPrueba::Veces(venta.pFormulario, "N");
        QTest::qWait(100);
        return ListasPrueba::Veces(venta.pFormulario, "N") - nAntes;
    };
    venta.pFormulario->startTimer(5);
    QVERIFY(tocan());
    pLineas->GetVista()->setFocus();
    ListasPrueba::Tecla(Qt::Key_Insert);
    // Types part 3 and quantity 12. The timer must be silent after each single key, not just at
    // the end of a cell.
    for (char const *pszCelda : {"3", "12"}) {
        for (char const *psz = pszCelda; *psz; psz++) {
            QTest::keyClick(QApplication::focusWidget(), *psz);
            QCOMPARE(tocan(), 0);
        }
        ListasPrueba::Tecla(Qt::Key_Tab);
    }
    ListasPrueba::Tecla(Qt::Key_Escape);                  // drops the next line, which is already open
    QVERIFY(tocan());

    // The same must hold for a card that is edited in place. Discarding the edit lets the timer
    // run again and leaves the quantity at 12.
    auto *pTarjetas = venta.pFormulario->findChild<VCPVControlCasillero *>();
    venta.pFormulario->RecalculaPVCHijo(pTarjetas);
    pTarjetas->findChild<QTableView *>()->edit(pTarjetas->GetModelo()->GetIndex(0));
    QCOMPARE(tocan(), 0);
    pTarjetas->TerminaEdicion(VCPVControl::eDescarta);
    QVERIFY(tocan());

    // If a cell was only opened and the user is in another program, the timer doesn't wait.
    for (char const *pszTecleado : {"", "7"}) {
        pLineas->editItem(0, 1);
        QTest::keyClicks(QApplication::focusWidget(), pszTecleado);
        QCOMPARE(tocan(), 0);
        QApplication::setActiveWindow(nullptr);
        // With "" the cell was merely opened, and the timer must run; with "7" something typed
        // could be lost, and it must go on waiting.
        QCOMPARE(tocan() > 0, !*pszTecleado);
        QApplication::setActiveWindow(venta.pFormulario->window());
        // Discards the 7 as well, so the next step starts with a closed cell and the old quantity.
        pLineas->TerminaEdicion(VCPVControl::eDescarta);
    }

    pLineas->editItem(0, 1);
    auto *pImporte = venta.pFormulario->findChild<QWidget *>("ED_IMPORTE");
    pImporte->setFocus();
    // The timer runs now that the user is in the amount field, and it must not pull the focus back
    // to the grid.
    QVERIFY(tocan() && pImporte->hasFocus());
    pLineas->GetVista()->setFocus();

    pLineas->GetVista()->setCurrentIndex(pLineas->GetModelo()->index(0, 1));
    ListasPrueba::Tecla(Qt::Key_F2);
    QTest::keyClicks(QApplication::focusWidget(), "14");
    // The colleague changes the quantity from 12 to 13 while the user is typing 14 over it, so
    // storing the row with Return meets a conflict.
    QCOMPARE(m_cliente.OtroClienteCambia({"LINEAS_VENTA", QString::number(pLineas->GetDirActual()), "CANTIDAD", "13"}), 0);
    // Otherwise this timer would close the message within a few milliseconds, before the form's
    // timer could be observed behind it.
    m_contesta.stop();
    // Must be prepared before Return is pressed, since that key doesn't come back until the
    // message has been closed.
    AlAbrirDialogo([&](QWidget *pDialogo) {
        QCOMPARE(tocan(), 0);
        pDialogo->close();
    });
    ListasPrueba::Tecla(Qt::Key_Return);
    m_contesta.start(5);
    QTRY_VERIFY(pLineas->GetCurrentControlEdicion());     // the cell is open again
    venta.pFormulario->accept();
    const auto lineas = Lee("LINEAS_VENTA");
    QVERIFY(!lineas.isEmpty());
    // The line entered last has the highest record number. It must have the user's 14, not the
    // colleague's 13, because the cell came back with what was typed and was then accepted.
    QCOMPARE(lineas.last()["REPUESTOS"] + " " + lineas.last()["CANTIDAD"], QString("3 14"));
}

QTEST_MAIN(tst_VentasAlAzar)
#include "tst_ventasalazar.moc"
