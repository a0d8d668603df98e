// Dialogs that several programs use: the calculator, the about dialog and the choice of an instance.
#include "boxes/vcinstanciaapp.h"
#include "dialogosprueba.h"
#include "model/values/vcimagen.h"
#include "shell/about/vcdlgacercade.h"
#include "shell/calculator/vccalculadorawidget.h"
#include "shell/instances/vcinstanciasselectdlg.h"
#include "shell/instances/vcinstanciasselectmodel.h"
#include "shell/vcapplicationmap.h"
#include "shell/vcsettings.h"
#include <QClipboard>
#include <QLineEdit>
#include <QTextBrowser>
#include <QTreeView>
#include <QtTest>

class tst_DialogosPrograma : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { QLocale::setDefault(QLocale("es_ES")); }
    void calculadora_data();
    void calculadora();
    void calculadoraTecleada();
    void acercaDe();
    void instanciasEnLista();
    void instanciasEnPagina_data();
    void instanciasEnPagina();
};

void tst_DialogosPrograma::calculadora_data()
{
    QTest::addColumn<QString>("pantalla");
    const std::pair<char const *, QString> aCasos[] = {
        {"1 2 + 3 × 4 =", "24"}, {"2 × 3 +", "6"}, {"9 - 2 - 3 = =", "4"}, {"8 ÷ 2 ÷ 2 ×", "2"}, {"1 , 5 , 0 + 1 =", "2,50"},
        {"8 ÷ 0 =", "####"}, {"8 ÷ 0 ×", "####"}, {"8 ÷ 0 = 7", "7"}, {"1 ÷ 3 =", "0," + QString(34, '3')}, {"9 Raíz", "3"},
        {"9 ± Raíz", "####"}, {"0 1/x", "####"}, {"4 1/x", "0,250000"}, {"5 x²", "25"}, {"5 0 + 1 0 %", "0,6"}, {"2 0 0 × 1 5 %", "30"},
        {"7 + 0 5", "05"}, {"7 + ,", "0,"}, {"5 ± ±", "5"}, {"1 2 <--", "1"}, {"5 <-- 3", "3"}, {"5 = <--", "5"},
        {"7 + 5 Borrar 2 =", "9"}, {"2 + 3 MS 4 M+ MR", "9"}, {"5 MS 1 ÷ 0 MS MR", "5"}, {"5 MS MC MR", "0"},
        {"1 5 ÷ 1 0 0 0 0 0 0 0 0 =", "1,5E-7"}, {"1 5 ÷ 1 0 0 0 0 0 0 0 0 = + 1 =", "1,00000015"}};
    for (auto const &caso : aCasos)
        QTest::newRow(caso.first) << caso.second;
}

void tst_DialogosPrograma::calculadora()
{
    VCCalculadoraWidget calculadora;
    const QList<VCCalcuBoton *> botones = calculadora.findChildren<VCCalcuBoton *>();
    for (QString const &szTecla : QString(QTest::currentDataTag()).split(' ')) {
        const auto it = std::find_if(botones.begin(), botones.end(), [&](VCCalcuBoton const *p) { return p->text() == szTecla; });
        QVERIFY(it != botones.end());
        (*it)->click();
    }
    QTEST(calculadora.findChild<QLineEdit *>()->text(), "pantalla");
}

void tst_DialogosPrograma::calculadoraTecleada()
{
    VCCalculadoraWidget calculadora;
    auto *pPantalla = calculadora.findChild<QLineEdit *>();
    QTest::keyClicks(pPantalla, "1.5*3+1=");
    QCOMPARE(pPantalla->text(), QString("5,5"));
    for (auto const &pegado : {std::make_pair("1.234,50", "1235,50"), std::make_pair("7.5 €", "8,5"), std::make_pair("1.2.3", "####")}) {
        QGuiApplication::clipboard()->setText(pegado.first);
        pPantalla->selectAll();
        QTest::keySequence(pPantalla, QKeySequence::Paste);
        if (QString(pegado.second) != "####")
            QTest::keyClicks(pPantalla, "+1=");
        QCOMPARE(pPantalla->text(), QString(pegado.second));
    }
}

void tst_DialogosPrograma::acercaDe()
{
    VCDlgAcercaDe dialogo("Prueba", nullptr);
    dialogo.AddTextoSslInfo("krtls://nadie");
    dialogo.AddTexto("a %1");
    dialogo.AddTexto("b");
    QVERIFY(dialogo.GetSystemInfoString().endsWith("%</b><br> a %1<br/> b<br/></font></body>"));
    QString szSistema, szCreditos;
    AlAbrirDialogo([&](QWidget *pAcercaDe) {
        szSistema = pAcercaDe->findChild<QTextBrowser *>()->toPlainText();
        AlAbrirDialogo([&](QWidget *pCreditos) {
            szCreditos = pCreditos->findChild<QTextBrowser *>()->toPlainText();
            Boton(pCreditos, "Aceptar")->click();
        });
        Boton(pAcercaDe, "Créditos")->click();
        Boton(pAcercaDe, "Aceptar")->click();
    });
    dialogo.exec();
    QVERIFY2(szSistema.contains(QRegularExpression("Versión de Korlan: 23\\.1\\.3\\.16018, Zelt \\d")), qPrintable(szSistema));
    QVERIFY(szSistema.contains(QString("Versión de Qt: ") + qVersion()));
    QVERIFY(szCreditos.contains("Copyright © The Qt Company"));
}

static QList<VCInstanciaApp> Homonimas(int nCuantas)
{
    QImage logo(64, 32, QImage::Format_RGB32);
    logo.fill(Qt::darkGreen);
    QList<VCInstanciaApp> instancias;
    for (int n = 0; n < nCuantas; n++) {
        instancias.append(VCInstanciaApp());
        instancias.last().m_szNombre = "Taller";
    }
    instancias.first().SetImagenLogo(VCImagen(logo));
    return instancias;
}

// Only the client uses a QML page for this. Other programs show a list.
void tst_DialogosPrograma::instanciasEnLista()
{
    VCApplicationMap app("Drafton");
    VCSettings("Login").setValue("QmlInstances2", "qrc:/Resources/LoginQML/Instances2.qml");
    const QList<VCInstanciaApp> instancias = Homonimas(2);
    VCInstanciasSelectDlg dialogo("Elija", nullptr);
    dialogo.m_pModel->SetInstanciasApp(&instancias);
    QCOMPARE(dialogo.m_pModel->index(0, 0).data(Qt::DecorationRole).value<QImage>().size(), QSize(32, 16));
    QVERIFY(!dialogo.m_pModel->index(1, 0).data(Qt::DecorationRole).isValid());
    dialogo.show();
    QTest::keyClick(dialogo.findChild<QTreeView *>(), Qt::Key_Down);
    QTest::keyClick(dialogo.findChild<QTreeView *>(), Qt::Key_Return);
    QCOMPARE(dialogo.result(), int(QDialog::Accepted));
    QCOMPARE(dialogo.GetInstanciaSelect(), &instancias.at(1));
}

void tst_DialogosPrograma::instanciasEnPagina_data()
{
    QTest::addColumn<QString>("pagina");
    QTest::addColumn<int>("cuantas");
    QTest::newRow("several") << "qrc:/Resources/LoginQML/Instances2.qml" << 3;
    QTest::newRow("one is taken at once") << "qrc:/Resources/LoginQML/Instances2.qml" << 1;
    QTest::newRow("a missing page") << "/no/hay.qml" << 3;
    QTest::newRow("a page that anybody may change") << "http://127.0.0.1:1/Instances2.qml" << 3;
}

void tst_DialogosPrograma::instanciasEnPagina()
{
    QFETCH(QString, pagina);
    QFETCH(int, cuantas);
    VCApplicationMap app("Pellow");
    VCSettings("Login").setValue("QmlInstances2", pagina);
    const QList<VCInstanciaApp> instancias = Homonimas(cuantas);
    VCInstanciasSelectDlg dialogo("Elija", nullptr);
    dialogo.m_pModel->SetInstanciasApp(&instancias);
    QCOMPARE(bool(dialogo.findChild<QWidget *>("pagina")), pagina.startsWith("qrc"));
    dialogo.show();
    QTest::qWait(300);
    if (cuantas > 1) {
        dialogo.activateWindow();
        QVERIFY(QTest::qWaitForWindowActive(&dialogo));
        QTest::keyClick(QApplication::focusWidget(), Qt::Key_End);
        if (pagina.startsWith("qrc"))
            Retrata(&dialogo, "instancias");
        QTest::keyClick(QApplication::focusWidget(), Qt::Key_Return);
    }
    QTRY_COMPARE(dialogo.result(), int(QDialog::Accepted));
    QCOMPARE(dialogo.GetInstanciaSelect(), &instancias.last());
}

QTEST_MAIN(tst_DialogosPrograma)
#include "tst_dialogosprograma.moc"
