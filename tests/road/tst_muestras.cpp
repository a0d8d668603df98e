// The examples (muestras) in the client: boxes that inherit the workshop's boxes, and have data of their own.
#include "road/clienteabierto.h"
#include <QTableView>
#include <QTextBrowser>

// Drives one client through its menu entries and checks row counts, cell texts and messages
// against fixed values. Qt Test runs the slots in the order they are declared here, not in which
// they are defined below, and all of them share m_cliente with the views it has open. So
// sucesosDelMarco counts on the views that heredanElTaller and tablaPropia leave behind, and a
// slot added or moved before it changes its numbers.
class tst_Muestras : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { QVERIFY(m_cliente.AbreMuestras()); }
    void heredanElTaller();
    void tablaPropia();
    void sucesosDelMarco();
    void herramientas();
    void bonos();
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

private:
    ClienteAbierto m_cliente;
};

void tst_Muestras::heredanElTaller()
{
    // Looks up the current view at each call, so the same lambda reads the orders first and the
    // vehicles after Elige.
    const auto filas = [this] { return m_cliente.Ventana()->GetCurrentView()->findChild<QAbstractItemView *>()->model()->rowCount(); };
    QCOMPARE(filas(), 400);                              // the application opens with the orders
    m_cliente.Elige("Vehículos");
    QCOMPARE(filas(), 260);
}

void tst_Muestras::tablaPropia()
{
    m_cliente.Elige("Proveedores");
    QAbstractItemModel const *pModelo = m_cliente.Ventana()->GetCurrentView()->findChild<QTableView *>()->model();
    QTRY_COMPARE(pModelo->index(0, 0).data().toString(), QString("Baterías Levante"));
    QString szAviso;
    // Set before Elige, because the text is compared as soon as Elige returns.
    AlAvisar(szAviso);
    m_cliente.Elige("Deuda con los proveedores");
    QCOMPARE(szAviso, QString("Se debe 1.255,00"));
}

void tst_Muestras::bonos()
{
    m_cliente.Elige("Consumos de más de 100");
    QAbstractItemModel const *pModelo = m_cliente.Ventana()->GetCurrentView()->findChild<QTableView *>()->model();
    QCOMPARE(pModelo->rowCount(), 2);
    QTRY_COMPARE(pModelo->index(0, 2).data().toString(), QString("181,50"));
    QTRY_COMPARE(pModelo->index(0, 3).data().toString(), QString("225,00"));
    m_cliente.Ventana()->closeView();
    QString szAviso;
    AlAvisar(szAviso);
    m_cliente.Elige("Raíz cúbica de 1728, por una librería");
    QCOMPARE(szAviso, QString("12"));
}

// The tests before have left three views open.
void tst_Muestras::sucesosDelMarco()
{
    VCVentanaCliente *pVentana = m_cliente.Ventana();
    // Avisos lives just as long as one call of haz, so each comparison gets the messages of its
    // own action.
    const auto avisaAl = [](std::function<void()> const &haz) {
        const Avisos avisos;
        haz();
        return avisos.Textos();
    };
    pVentana->prevView();
    m_cliente.Elige("Retener o soltar las vistas");
    QCOMPARE(avisaAl([=] { pVentana->closeView(); }), QString("El marco no deja cerrar nada."));
    QCOMPARE(avisaAl([=] { pVentana->close(); }), QString("El marco no deja cerrar nada."));
    QVERIFY(pVentana->isVisible());
    QCOMPARE(pVentana->GetNumeroViews(), 3);
    m_cliente.Elige("Retener o soltar las vistas");
    pVentana->closeView();
    // The three opened views are a running total: one of them has been closed by now and still
    // counts.
    QCOMPARE(avisaAl([this] { m_cliente.Elige("Contar las vistas"); }), QString("Inicios: 1. Vistas abiertas: 3, activadas: 2, cerradas: 1"));
}

void tst_Muestras::herramientas()
{
    QString szSistema;
    AlAbrirDialogo([&](QWidget *pDialogo) {
        szSistema = pDialogo->findChild<QTextBrowser *>()->toPlainText();
        pDialogo->close();
    });
    m_cliente.Elige("Acerca de...");
    QVERIFY(szSistema.contains(m_cliente.m_servidor.GetUrl()));
    m_cliente.Elige("Calculadora");
    // A window may become active some time after Elige returns, and until then activeWindow() can
    // be null, hence the retry and the null check first.
    QTRY_VERIFY(QApplication::activeWindow() && QApplication::activeWindow()->inherits("VCCalculadoraWidget"));
}

QTEST_MAIN(tst_Muestras)
#include "tst_muestras.moc"
