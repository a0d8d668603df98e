/*
 * Checks how a tree model shows a logical printer whose stored connection is not available, and
 * how its delegate changes that connection. The test writes a printer file below a temporary home
 * folder, registers one box with the manager under two addresses, and then calls the delegate by
 * hand in the order a view would: create the editor, fill it, write it back. Model and manager are
 * both asked for the outcome.
 */
#include "tools/reports/vcimpresoraslogicastreemodel.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/registry/vcmapestibador.h"
#include "model/vcmapobjeto.h"
#include "tools/reports/vcgestorimpresoraslogicas.h"
#include <QAbstractItemModelTester>
#include <QComboBox>
#include <QtTest>

class tst_VCImpresorasLogicasTreeModel : public QObject
{
    Q_OBJECT
private slots:
    void desconecta();
};

// The printer isn't available today. It stays assigned if its row is opened and closed without a change.
void tst_VCImpresorasLogicasTreeModel::desconecta()
{
    const QTemporaryDir casa;
    // HOME has to point to the temporary folder before the manager is built, since the printer
    // file is written below it.
    qputenv("HOME", casa.path().toLocal8Bit());
    VCMapCajaAplicacion *pCaja = GetEstibador()->NewCajaAplicacion();
    VCMapObjeto *pImpresora = pCaja->NewObjeto(EMITipoMapObjeto::ImpresoraLogica);
    pImpresora->SetIdentificador(VCIdentificadorPrimario("OFICINA"), true);
    const QString szFichero = casa.path() + "/Korlan/printers/servidor/" + pCaja->m_szID.chopped(4) + ".kil";
    QVERIFY(QDir().mkpath(QFileInfo(szFichero).path()));
    QFile fichero(szFichero);
    QVERIFY(fichero.open(QIODevice::WriteOnly));
    QDataStream(&fichero) << qint32(-1) << qint32(1) << QByteArray("OFICINA") << QString("De vacaciones") << qint32(3);
    // Closing flushes the buffer of QFile, so the whole record is on disk before the manager
    // exists.
    fichero.close();

    VCGestorImpresorasLogicas gestor;
    gestor.RegistrarProyecto("krtl://servidor", pCaja);
    gestor.RegistrarProyecto("krtl://otro", pCaja);
    VCImpresorasLogicasTreeModel modelo(&gestor);
    const QAbstractItemModelTester prueba(&modelo);
    QCOMPARE(modelo.rowCount(), 1);
    const QModelIndex nombre = modelo.index(0, 0, modelo.index(0, 0)), conexion = modelo.buddy(nombre);
    QCOMPARE(conexion.data().toString(), QString("De vacaciones"));
    QVERIFY(conexion.flags() & Qt::ItemIsEditable);

    const VCImpresorasLogicasTreeDelegate delegado;
    const std::unique_ptr<QComboBox> pEditor(static_cast<QComboBox *>(delegado.createEditor(nullptr, {}, conexion)));
    delegado.setEditorData(pEditor.get(), conexion);
    delegado.setModelData(pEditor.get(), &modelo, conexion);
    QCOMPARE(gestor.GetNombrePrinter(pImpresora->GetFullID()), QString("De vacaciones"));
    // Entry 0 of the combo box means no connection: the cell then shows "Sin conectar" and the
    // manager gives an empty name.
    pEditor->setCurrentIndex(0);
    delegado.setModelData(pEditor.get(), &modelo, conexion);
    QCOMPARE(conexion.data().toString(), QString("Sin conectar"));
    QVERIFY(gestor.GetNombrePrinter(pImpresora->GetFullID()).isEmpty());
}

QTEST_MAIN(tst_VCImpresorasLogicasTreeModel)
#include "tst_vcimpresoraslogicastreemodel.moc"
