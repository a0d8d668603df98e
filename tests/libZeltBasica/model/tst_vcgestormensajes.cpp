#include "model/vcgestormensajes.h"
#include <QApplication>
#include <QMessageBox>
#include <QFile>
#include <QTemporaryDir>
#include <QThread>
#include <QTimer>
#include <QWidget>
#include <QtTest/QTest>

class Receptor : public QWidget
{
    Q_OBJECT
public slots:
    void recibe(const QString &szTexto, int nTipo) { m_aszRecibidos += QString::number(nTipo) + szTexto; }

public:
    QStringList m_aszRecibidos;
};

class tst_VCGestorMensajes : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void lineaDelLog();
    void relevoSinOyente();
    void oyenteDestruido();
    void porDefectoASiMisma();
    void errorLogConTitulo();
    void ventanaDesdeOtroHilo();
    void logDemasiadoLargo();
    void lineaDeClaves();

private:
    QTemporaryDir m_dir;
    QString Log() const { return m_dir.filePath("log.txt"); }
};

void tst_VCGestorMensajes::init()
{
    QFile::remove(Log());
    GetGestorMensajes()->InitSalidaFichero(Log(), false, "Titulo");
}

void tst_VCGestorMensajes::lineaDelLog()
{
    GetGestorMensajes()->Send("uno\ndos\r\n", VCGestorMensajes::Critico, 0);
    const QStringList aszPartes = GetGestorMensajes()->ReadFile().split('\t');
    QCOMPARE(aszPartes.size(), 4);
    QCOMPARE(aszPartes.at(0), QString("2"));
    QVERIFY(QDateTime::fromString(aszPartes.at(1), Qt::ISODate).isValid());
    QCOMPARE(aszPartes.at(2), QString("Titulo"));
    QCOMPARE(aszPartes.at(3), QString("unodos\r\n"));
}

void tst_VCGestorMensajes::relevoSinOyente()
{
    Receptor receptor;
    GetGestorMensajes()->ConnectOutput(64 | 4, &receptor, SLOT(recibe(QString,int)), Qt::DirectConnection);
    SendMensajeError("con oyente", VCGestorMensajes::Aviso);
    QCOMPARE(receptor.m_aszRecibidos, QStringList {"1con oyente"});
    QCOMPARE(GetGestorMensajes()->ReadFile(), QString());
    GetGestorMensajes()->DisconnectOutput(64, &receptor, SLOT(recibe(QString,int)));
    SendMensajeError("sin oyente", VCGestorMensajes::Aviso);
    QVERIFY(GetGestorMensajes()->ReadFile().endsWith("\tError\tsin oyente\n"));
}

void tst_VCGestorMensajes::oyenteDestruido()
{
    {
        Receptor receptor;
        GetGestorMensajes()->ConnectOutput(64, &receptor, SLOT(recibe(QString,int)), Qt::DirectConnection);
    }
    SendMensajeError("sigue llegando", VCGestorMensajes::Aviso);
    QVERIFY(GetGestorMensajes()->ReadFile().contains("sigue llegando"));
}

void tst_VCGestorMensajes::porDefectoASiMisma()
{
    GetGestorMensajes()->Init(64 | 32 | 4, "");
    GetGestorMensajes()->Send("una vez", VCGestorMensajes::Informacion, 0);
    QVERIFY(GetGestorMensajes()->ReadFile().contains("una vez"));
}

void tst_VCGestorMensajes::errorLogConTitulo()
{
    Receptor receptor;
    GetGestorMensajes()->ConnectOutput(256, &receptor, SLOT(recibe(QString,int)), Qt::DirectConnection);
    GetGestorMensajes()->Send(256, "x", "Error", VCGestorMensajes::Informacion, 0);
    GetGestorMensajes()->Send(256, "x", "", VCGestorMensajes::Informacion, 0);
    QCOMPARE(receptor.m_aszRecibidos, (QStringList {"0Error\n\tx", "0x"}));
}

// One at a time, in their order; what is said again and again before its turn comes is counted.
void tst_VCGestorMensajes::ventanaDesdeOtroHilo()
{
    GetGestorMensajes()->Init(1, "Titulo");
    const auto envia = [](char const *pszTexto, int nVeces) {
        const std::unique_ptr<QThread> pHilo(QThread::create([=] {
            for (int i = 0; i < nVeces; i++)
                GetGestorMensajes()->Send(pszTexto, VCGestorMensajes::Aviso, 0);
        }));
        pHilo->start();
        QVERIFY(pHilo->wait(30000));                                 // sends and goes on, though nobody shows it yet
    };
    QStringList vistas;
    QTimer timer;
    connect(&timer, &QTimer::timeout, [&] {
        if (auto *pBox = qobject_cast<QMessageBox *>(QApplication::activeModalWidget())) {
            if (pBox->text() == "sin servidor")
                envia("sin servidor", 2);                            // it has been read already
            vistas.append(pBox->text().replace("\n\n", " / "));
            pBox->accept();
        }
    });
    timer.start(10);
    envia("deshecho", 48);
    envia("sin servidor", 1);
    envia("acaba", 1);
    QTRY_COMPARE(vistas, (QStringList {"deshecho / Ha ocurrido 48 veces.", "sin servidor", "acaba", "sin servidor / Ha ocurrido 2 veces."}));
}

void tst_VCGestorMensajes::logDemasiadoLargo()
{
    GetGestorMensajes()->InitSalidaFichero(m_dir.filePath("l%1.txt"), true, "");
    QFile fichero(GetGestorMensajes()->GetPathFileDia(-1));
    QVERIFY(!fichero.fileName().contains('%'));
    QVERIFY(fichero.open(QIODevice::WriteOnly));
    fichero.write(QByteArray(2000000, 'a') + '\n' + QByteArray(3242879, 'b'));
    fichero.close();
    QCOMPARE(GetGestorMensajes()->ReadFileDia(-1).size(), 5242880);
    QVERIFY(fichero.open(QIODevice::Append));
    fichero.write("b");
    fichero.close();
    const QString szLeido = GetGestorMensajes()->ReadFileDia(-1);
    QVERIFY(szLeido.startsWith("0\t" + QDate::currentDate().addDays(-1).toString(Qt::ISODate) + "\tError\t"));
    QCOMPARE(szLeido.size() - szLeido.indexOf('\n'), 3242881);
    QCOMPARE(GetGestorMensajes()->ReadFileDia(-2), QString());
}

void tst_VCGestorMensajes::lineaDeClaves()
{
    QString szLinea;
    GetGestorMensajes()->AddToMsgLog(szLinea, "a", "1");
    GetGestorMensajes()->AddToMsgLog(szLinea, "b", "2");
    QCOMPARE(szLinea, QString("a:\t1\tb:\t2"));
}

QTEST_MAIN(tst_VCGestorMensajes)
#include "tst_vcgestormensajes.moc"
