// The boxes of specimens in the client: they add to the workshop, with data of their own.
#include "road/clienteabierto.h"
#include <QTableView>

class tst_Muestras : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { QVERIFY(m_cliente.AbreMuestras()); }
    void heredanElTaller();
    void tablaPropia();
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

private:
    ClienteAbierto m_cliente;
};

void tst_Muestras::heredanElTaller()
{
    m_cliente.Elige("Vehículos");
    QCOMPARE(m_cliente.Ventana()->GetCurrentView()->findChild<QAbstractItemView *>()->model()->rowCount(), 260);
}

void tst_Muestras::tablaPropia()
{
    m_cliente.Elige("Proveedores");
    QAbstractItemModel const *pModelo = m_cliente.Ventana()->GetCurrentView()->findChild<QTableView *>()->model();
    QTRY_COMPARE(pModelo->index(0, 0).data().toString(), QString("Baterías Levante"));
    QString szAviso;
    AlAvisar(szAviso);
    m_cliente.Elige("Deuda con los proveedores");
    QVERIFY2(szAviso.startsWith("Se debe 1255"), qPrintable(szAviso));
}

QTEST_MAIN(tst_Muestras)
#include "tst_muestras.moc"
