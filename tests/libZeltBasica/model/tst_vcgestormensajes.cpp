/*
 * Checks where the message manager delivers a message: to the log file, to a connected slot or to
 * a message box. GetGestorMensajes() gives the tests one shared object, so init() points it to an
 * empty log before each test, and tests that need other outputs set them with a further call.
 * Receptor stands for a listener and keeps what it receives, while the log is read back through
 * the manager itself.
 */
#include "model/vcgestormensajes.h"
#include <QApplication>
#include <QMessageBox>
#include <QFile>
#include <QTemporaryDir>
#include <QThread>
#include <QTimer>
#include <QWidget>
#include <QtTest/QTest>

using Gestor = VCGestorMensajes;

class Receptor : public QWidget
{
    Q_OBJECT
public slots:
    // Joins number and text without a separator, so one comparison checks both the type and the
    // text.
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
    void cajaDeError();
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
    // The tests share the path of the log, so lines of an earlier test have to go first.
    QFile::remove(Log());
    GetGestorMensajes()->InitSalidaFichero(Log(), false, "Titulo");
}

void tst_VCGestorMensajes::lineaDelLog()
{
    // A message takes one line in the log: the inner line feed is removed and just the final
    // "\r\n" stays. The line has four parts separated by tabs: number, time, title and text.
    GetGestorMensajes()->Send("uno\ndos\r\n", Gestor::Critico, 0);
    const QStringList aszPartes = GetGestorMensajes()->ReadFile().split('\t');
    QCOMPARE(aszPartes.size(), 4);
    QCOMPARE(aszPartes.at(0), QString("2"));                         // number of Critico in log files
    QVERIFY(QDateTime::fromString(aszPartes.at(1), Qt::ISODate).isValid());
    QCOMPARE(aszPartes.at(2), QString("Titulo"));
    QCOMPARE(aszPartes.at(3), QString("unodos\r\n"));
}

void tst_VCGestorMensajes::relevoSinOyente()
{
    Receptor receptor;
    // While the slot is connected, the message goes there, once, and the log stays empty. Without
    // a listener for errors, the same call ends up in the log, with Error as the title.
    GetGestorMensajes()->ConnectOutput(Gestor::SalidaError | Gestor::SalidaFichero, &receptor, SLOT(recibe(QString,int)), Qt::DirectConnection);
    SendMensajeError("con oyente", Gestor::Aviso);
    QCOMPARE(receptor.m_aszRecibidos, QStringList {QString::number(Gestor::Aviso) + "con oyente"});
    QCOMPARE(GetGestorMensajes()->ReadFile(), QString());
    GetGestorMensajes()->DisconnectOutput(Gestor::SalidaError, &receptor, SLOT(recibe(QString,int)));
    SendMensajeError("sin oyente", Gestor::Aviso);
    QVERIFY(GetGestorMensajes()->ReadFile().endsWith("\tError\tsin oyente\n"));
}

void tst_VCGestorMensajes::cajaDeError()
{
    GetGestorMensajes()->Init(Gestor::SalidaVentana, "Titulo");
    QString szTitulo;
    // The box keeps SendMensajeError() from returning until it is closed. The timer is therefore
    // set before, and fires in the event loop of the box, where it reads the title and closes it.
    QTimer::singleShot(0, [&szTitulo] {
        szTitulo = QApplication::activeModalWidget()->windowTitle();
        QApplication::activeModalWidget()->close();
    });
    SendMensajeError("no hay papel", Gestor::Aviso);
    QCOMPARE(szTitulo, QString("Error"));
}

void tst_VCGestorMensajes::oyenteDestruido()
{
    {
        // The receiver is destroyed at the end of the block without being disconnected. The
        // manager must notice that nobody listens any more and use the log.
        Receptor receptor;
        GetGestorMensajes()->ConnectOutput(Gestor::SalidaError, &receptor, SLOT(recibe(QString,int)), Qt::DirectConnection);
    }
    SendMensajeError("sigue llegando", Gestor::Aviso);
    QVERIFY(GetGestorMensajes()->ReadFile().contains("sigue llegando"));
}

void tst_VCGestorMensajes::porDefectoASiMisma()
{
    // The default outputs include SalidaError and Salida2, which have no listener here. The
    // message must still get to the log.
    GetGestorMensajes()->Init(Gestor::SalidaError | Gestor::Salida2 | Gestor::SalidaFichero, "");
    GetGestorMensajes()->Send("una vez", Gestor::Informacion, 0);
    QVERIFY(GetGestorMensajes()->ReadFile().contains("una vez"));
}

void tst_VCGestorMensajes::errorLogConTitulo()
{
    Receptor receptor;
    const QString szTipo = QString::number(Gestor::Informacion);
    GetGestorMensajes()->ConnectOutput(Gestor::SalidaErrorLog, &receptor, SLOT(recibe(QString,int)), Qt::DirectConnection);
    // With a title, the text arrives as title, line feed, tab and text; with an empty one, it
    // arrives alone.
    GetGestorMensajes()->Send(Gestor::SalidaErrorLog, "x", "Error", Gestor::Informacion, 0);
    GetGestorMensajes()->Send(Gestor::SalidaErrorLog, "x", "", Gestor::Informacion, 0);
    QCOMPARE(receptor.m_aszRecibidos, (QStringList {szTipo + "Error\n\tx", szTipo + "x"}));
}

// Message boxes appear one at a time and in order. A message that is sent several times before its box opens
// gets only one box, with the number of times.
void tst_VCGestorMensajes::ventanaDesdeOtroHilo()
{
    GetGestorMensajes()->Init(Gestor::SalidaVentana, "Titulo");
    const auto envia = [](char const *pszTexto, int nVeces) {
        // Sends from another thread while this one is blocked in wait(), so no box can open in the
        // meantime. A sender that waited for its box would run into the time limit.
        const std::unique_ptr<QThread> pHilo(QThread::create([=] {
            for (int i = 0; i < nVeces; i++)
                GetGestorMensajes()->Send(pszTexto, Gestor::Aviso, 0);
        }));
        pHilo->start();
        QVERIFY(pHilo->wait(30000));                                 // sending doesn't wait for the box
    };
    QStringList vistas;
    QTimer timer;
    // Runs inside the event loop of each open box, notes its text and closes it, which lets the
    // next one appear.
    connect(&timer, &QTimer::timeout, [&] {
        if (auto *pBox = qobject_cast<QMessageBox *>(QApplication::activeModalWidget())) {
            if (pBox->text() == "sin servidor")
                envia("sin servidor", 2);                            // counted separately: the box on the screen has been read
            vistas.append(pBox->text().replace("\n\n", " / "));
            pBox->accept();
        }
    });
    timer.start(10);
    // The 50 messages are waiting before the first box opens. The two sent while "sin servidor" is
    // on the screen queue up behind "acaba".
    envia("deshecho", 48);
    envia("sin servidor", 1);
    envia("acaba", 1);
    QTRY_COMPARE(vistas, (QStringList {"deshecho / Ha ocurrido 48 veces.", "sin servidor", "acaba", "sin servidor / Ha ocurrido 2 veces."}));
}

void tst_VCGestorMensajes::logDemasiadoLargo()
{
    // 5242880 - 2000000 - 1 leaves 3242879 for the second line, so the file has exactly the size
    // that is still read whole.
    constexpr int nTope = 5 * 1024 * 1024, nPrimera = 2000000, nSegunda = nTope - nPrimera - 1;      // with a line feed between them
    // The %1 in the path is replaced for each day; -1 is yesterday.
    GetGestorMensajes()->InitSalidaFichero(m_dir.filePath("l%1.txt"), true, "");
    QFile fichero(GetGestorMensajes()->GetPathFileDia(-1));
    QVERIFY(!fichero.fileName().contains('%'));
    QVERIFY(fichero.open(QIODevice::WriteOnly));
    fichero.write(QByteArray(nPrimera, 'a') + '\n' + QByteArray(nSegunda, 'b'));
    fichero.close();
    QCOMPARE(GetGestorMensajes()->ReadFileDia(-1).size(), nTope);
    QVERIFY(fichero.open(QIODevice::Append));
    // One byte over the limit. The text is now cut at the start of a line, so the whole first line
    // goes and a line with an error takes its place, followed by the 3242880 bytes of the second.
    fichero.write("b");
    fichero.close();
    const QString szLeido = GetGestorMensajes()->ReadFileDia(-1);
    QVERIFY(szLeido.startsWith("0\t" + QDate::currentDate().addDays(-1).toString(Qt::ISODate) + "\tError\t"));
    QCOMPARE(szLeido.size() - szLeido.indexOf('\n') - 1, nSegunda + 1);
    QCOMPARE(GetGestorMensajes()->ReadFileDia(-2), QString());
}

void tst_VCGestorMensajes::lineaDeClaves()
{
    QString szLinea;
    // Each pair is key, colon, tab and value. The tab between pairs is added only if the line
    // already has something.
    GetGestorMensajes()->AddToMsgLog(szLinea, "a", "1");
    GetGestorMensajes()->AddToMsgLog(szLinea, "b", "2");
    QCOMPARE(szLinea, QString("a:\t1\tb:\t2"));
}

// Creates a full application object, which the receiver and the message boxes need as widgets.
QTEST_MAIN(tst_VCGestorMensajes)
#include "tst_vcgestormensajes.moc"
