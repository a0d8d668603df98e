// The examples (muestras) of work on the server, as users run them.
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "road/clienteabierto.h"
#include "session/vcmainsucursalrunapp.h"
#include "session/vcmotivofallo.h"
#include "shell/itemviews/vcfootview.h"
#include <QTableView>

// The tests run in the order declared and share one server and its data, so a test finds what
// earlier ones have stored. A message box would block a test, so a timer accepts it and keeps its
// text. init() clears these texts before each test.
class tst_MuestrasServidor : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void init() { m_avisos.clear(); }
    void triggersDelAlmacen();
    void totalSinSitio();
    void indiceComplejo();
    void procesoYPie();
    void regenera();
    void colaYTareaTrasReiniciar();
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

private:
    QTableView *Rejilla() const { return m_cliente.Ventana()->GetCurrentView()->findChild<QTableView *>(); }
    // Reads through another client, so it gives what the server has stored and not what this
    // window shows. Text that isn't a number gives 0.
    int Existencias(int nRepuesto) const { return m_cliente.OtroClienteLee({"REPUESTOS", QString::number(nRepuesto), "EXISTENCIAS"}).toInt(); }
    ClienteAbierto m_cliente;
    QStringList m_avisos;                                 // messages; each is accepted at once
    QTimer m_reloj;
};

void tst_MuestrasServidor::initTestCase()
{
    QVERIFY(m_cliente.AbreMuestras());
    // The timer also fires inside the event loop of a modal box. Other dialogs, such as the form
    // of a record, are left to AlAbrirDialogo.
    connect(&m_reloj, &QTimer::timeout, [this] {
        if (auto *pAviso = qobject_cast<QMessageBox *>(QApplication::activeModalWidget())) {
            m_avisos.append(pAviso->text());
            pAviso->accept();
        }
    });
    m_reloj.start(10);
}

void tst_MuestrasServidor::triggersDelAlmacen()
{
    QCOMPARE(Existencias(1), 81);
    m_cliente.Elige("Movimientos de almacén");
    QAbstractItemModel const *pModelo = Rejilla()->model();
    QTRY_COMPARE(pModelo->index(0, 1).data().toString(), QString("30"));
    // Set up before the key press below that opens the form. The quantity 0 is refused, which
    // leaves the form open and the stock at 81, so the same field can then take 35. That is 5 more
    // than the 30 before, hence 86.
    AlAbrirDialogo([&](QWidget *pFicha) {
        QAbstractSpinBox *pCantidad = pFicha->findChildren<QAbstractSpinBox *>().last();
        const auto acepta = [&](char const *pszCantidad) {
            pCantidad->setFocus();
            pCantidad->selectAll();
            QTest::keyClicks(pCantidad, pszCantidad);
            QTest::keyClick(pCantidad, Qt::Key_Tab);
            Boton(pFicha, "Aceptar")->click();
        };
        acepta("0");
        QCOMPARE(Existencias(1), 81);
        acepta("35");
    });
    Rejilla()->setCurrentIndex(pModelo->index(0, 0));
    QTest::keyClick(Rejilla(), Qt::Key_Return);
    QTRY_COMPARE(pModelo->index(1, 2).data().toString(), QString("86"));
    QCOMPARE(m_avisos.value(0), QString("Error al modificar ficha de: Movimientos\n\nLa cantidad de un movimiento no puede ser 0"));
    // The second round gives the part its old code 1 back. The stock has to stay 86 both times.
    for (auto const &[nAntes, nAhora] : {std::pair(1, 20), {20, 1}}) {       // also changes its movements, whose triggers run
        QCOMPARE(m_cliente.OtroClienteCambia({"REPUESTOS", QString::number(nAntes), "ID", QString::number(nAhora)}), 0);
        QCOMPARE(Existencias(nAhora), 86);
    }
}

void tst_MuestrasServidor::totalSinSitio()
{
    // 167000 already spent and the 1000 of the new record make 168000, more than the field can
    // hold.
    QCOMPARE(m_cliente.OtroClienteCambia({"BONOS", "1", "GASTADO", "167000"}), 0);
    VCClientFicha consumo(m_cliente.Ventana()->GetRaiz()->GetSucursalDatos("muestrasdat.kcd"), VCIdentificadorPrimario("CONSUMOS"));
    consumo.SetCampo(0, VCDato(1));
    consumo.SetCampo(1, VCDato(1000));
    VCMotivoFallo motivo;
    QVERIFY(!consumo.Agregar(0));
    motivo.Avisa("Consumo");
    QCOMPARE(m_avisos.value(0), QString("Consumo\n\nNo puede guardarse: el campo Gastado de Bono no admite el total 168000"));
}

void tst_MuestrasServidor::indiceComplejo()
{
    m_cliente.Elige("Órdenes de los García");
    QCOMPARE(Rejilla()->model()->rowCount(), 40);
    // The new name takes client 20 and its 2 orders out of the list: 40 - 2 = 38.
    QCOMPARE(m_cliente.OtroClienteCambia({"CLIENTES", "20", "NAME", "PEREZ GIL, Ana"}), 0);
    m_cliente.Elige("Órdenes de los García");
    QCOMPARE(Rejilla()->model()->rowCount(), 38);
}

void tst_MuestrasServidor::procesoYPie()
{
    m_cliente.Elige("Importe de todas las líneas");
    // Only digits are compared, so separators and the words around them don't matter. The foot
    // below has to show the same total.
    QCOMPARE(m_avisos.value(0).remove(QRegularExpression("\\D")), QString("12479855"));
    m_cliente.Elige("Líneas con el total del servidor");
    QTRY_COMPARE_WITH_TIMEOUT(m_cliente.Ventana()->GetCurrentView()->findChild<VCFootView *>()->model()->headerData(2, Qt::Horizontal).toString(),
                              QString("124.798,55"), 15000);
}

void tst_MuestrasServidor::regenera()
{
    m_cliente.Elige("Regenerar los clientes");
    QCOMPARE(m_avisos, QStringList("Tabla regenerada"));
}

void tst_MuestrasServidor::colaYTareaTrasReiniciar()
{
    QCOMPARE(Existencias(2), 43);
    m_cliente.Elige("Reponer en la cola del servidor");
    QTRY_COMPARE(Existencias(2), 48);
    // BIN must name the folder of the program. If the program can't be started, execute() returns
    // -2 and the test fails here.
    QCOMPARE(QProcess::execute(qEnvironmentVariable("BIN") + "/taller", {"task", m_cliente.GetUrl(), "REPONER", "2"}), 0);
    m_cliente.m_servidor.Mata();
    QVERIFY(m_cliente.m_servidor.Empieza());
    // The queue has already brought the stock from 43 to 48, so anything higher comes from the
    // task.
    QTRY_VERIFY_WITH_TIMEOUT(Existencias(2) > 48, 15000);
}

QTEST_MAIN(tst_MuestrasServidor)
#include "tst_muestras_servidor.moc"
