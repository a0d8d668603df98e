#include "boxes/files/vcbankdir.h"
#include "boxes/files/vcbankfile.h"
#include "boxes/files/vcfoundinfile.h"
#include "libZeltBasica/imagenes.h"
#include <QDir>
#include <QSignalSpy>
#include <QTemporaryDir>
#include <QtTest/QTest>

class tst_VCBankDir : public QObject
{
    Q_OBJECT
private slots:
    void nombresLibres();
    void caminos();
    void imagen();
    void imagenesDanadas();
    void mueve();
    void soloTexto();
    void exportaMarcados();
    void nombresQueSalenDeLaCarpeta();
    void importa();
};

static QByteArray Imagen(VCBankItem const &item)
{
    QByteArray ba;
    VCFlujo flujo(&ba, QIODevice::WriteOnly);
    item.SaveBinary(flujo);
    return ba;
}

static bool Carga(VCBankItem &item, QByteArray const &ba)
{
    VCFlujo flujo(ba);
    return item.LoadBinary(flujo) && flujo.atEnd();
}

static QStringList Ficheros(QString const &szCarpeta)
{
    QStringList aszPaths;
    const QDir dir(szCarpeta);
    for (QFileInfo const &info : dir.entryInfoList(QDir::AllEntries | QDir::NoDotAndDotDot)) {
        aszPaths += info.fileName() + (info.isDir() ? "/" : "");
        for (QString const &sz : info.isDir() ? Ficheros(info.filePath()) : QStringList())
            aszPaths += info.fileName() + '/' + sz;
    }
    return aszPaths;
}

void tst_VCBankDir::nombresLibres()
{
    VCBankDir raiz(nullptr);
    raiz.NewItemDir("Nueva carpeta");
    raiz.NewItemDir("nueva carpeta 1");
    QCOMPARE(raiz.NewItemDir("Nueva carpeta")->m_szNombre, QString("Nueva carpeta 2"));
    raiz.NewItemFile("main.js");
    QCOMPARE(raiz.NewItemFile("Main.JS")->m_szNombre, QString("Main1.js"));
    QCOMPARE(raiz.NewItemFile("panel.qml")->m_nFlags, int(VCBankItem::EnDiscoCliente));
    raiz.NewItemFile("LEEME");
    QCOMPARE(raiz.NewItemFile("LEEME")->m_szNombre, QString("LEEME1"));
}

void tst_VCBankDir::caminos()
{
    VCBankDir raiz(nullptr);
    raiz.m_szNombre = "APP_A";
    VCBankFile *pFile = raiz.NewItemDir("scripts")->NewItemFile("a.js");
    QCOMPARE(pFile->GetFullPath(), QString("APP_A/scripts/a.js"));
    QCOMPARE(pFile->GetFullPathSinProyecto(), QString("scripts/a.js"));
    QCOMPARE(raiz.GetFullPathSinProyecto(), QString());
    QCOMPARE(raiz.GetItemFromPath("scripts/a.js"), pFile);
    for (char const *psz : {"scripts//a.js", "scripts/a.js/x", "Scripts", ""})
        QVERIFY(!raiz.GetItemFromPath(psz));
}

void tst_VCBankDir::imagen()
{
    VCBankDir raiz(nullptr), leida(nullptr), copia(nullptr);
    raiz.NewItemFile("vacio.txt");
    VCBankFile *pFile = raiz.NewItemDir("d")->NewItemFile("x.qml");
    pFile->m_baContenido = QByteArray(100000, 'x');
    pFile->m_nFlags |= 0x40;
    const QByteArray ba = Imagen(raiz);
    QVERIFY(ba.size() < 1000);
    QVERIFY(ba.contains(QByteArray("\0\0\0\4\0\0\0\0", 8)));         // how an empty file is stored
    QVERIFY(Carga(leida, ba));
    copia = leida;
    auto *pLeido = static_cast<VCBankFile *>(copia.GetItemFromPath("d/x.qml"));
    QVERIFY(pLeido);
    QCOMPARE(pLeido->m_baContenido, pFile->m_baContenido);
    QCOMPARE(pLeido->m_nFlags, 0x41);
    QVERIFY(static_cast<VCBankFile *>(copia.GetItemFromPath("vacio.txt"))->m_baContenido.isEmpty());
}

void tst_VCBankDir::imagenesDanadas()
{
    VCBankDir raiz(nullptr), leida(nullptr);
    raiz.NewItemFile("a.txt")->m_baContenido = "hola";
    raiz.NewItemDir("d");
    const QByteArray ba = Imagen(raiz);
    for (int i = 0; i < ba.size(); i++)
        QVERIFY2(!Carga(leida, ba.left(i)), qPrintable(QString::number(i)));
    QByteArray baFutura = ba;
    baFutura[0] = 1;
    QVERIFY(!Carga(leida, baFutura));
    const QByteArray baNivel = ImagenDe(qint8(0), QString(), QDateTime(), qint32(0), qint8(0), qint32(1), qint8(1));
    QVERIFY(!Carga(leida, baNivel.repeated(100000)));                // 100,000 folders inside one another
}

void tst_VCBankDir::mueve()
{
    VCBankDir raiz(nullptr);
    VCBankDir *pUno = raiz.NewItemDir("uno");
    VCBankDir *pDos = pUno->NewItemDir("dos");
    QSignalSpy espia(&raiz, &VCBankItem::signalModified);
    QVERIFY(!raiz.MoverItem(0, pDos) && !raiz.MoverItem(0, pUno) && !raiz.MoverItem(0, &raiz));
    QCOMPARE(espia.size(), 0);
    QVERIFY(pUno->MoverItem(0, &raiz));
    QCOMPARE(pDos->GetFullPath(), QString("/dos"));
    QCOMPARE(espia.size(), 1);
}

void tst_VCBankDir::soloTexto()
{
    VCBankDir raiz(nullptr);
    const QList<QPair<QString, QByteArray>> ficheros {
        {"a.js", "\xEF\xBB\xBFuno\nuno"}, {"foto.png", "uno"}, {"latin1.txt", "uno \xF1"}, {"fuente.ttf", QByteArray("uno\0\xFF", 5)}};
    for (auto const &par : ficheros)
        raiz.NewItemFile(par.first)->m_baContenido = par.second;
    QList<VCFoundInFile *> hallados;
    QVERIFY(raiz.ReemplazarEnContenidoFiles("uno", hallados, Qt::CaseSensitive, "otro"));
    QCOMPARE(hallados.size(), 1);
    QCOMPARE(hallados.at(0)->m_anLineas, (QList<int> {1, 2}));
    qDeleteAll(hallados);
    QCOMPARE(static_cast<VCBankFile *>(raiz.GetItem("a.js"))->m_baContenido, QByteArray("\xEF\xBB\xBFotro\notro"));
    for (int i = 1; i < ficheros.size(); i++)                        // only texts in UTF-8 are changed
        QCOMPARE(static_cast<VCBankFile *>(raiz.GetItem(ficheros.at(i).first))->m_baContenido, ficheros.at(i).second);
}

void tst_VCBankDir::exportaMarcados()
{
    QTemporaryDir dir;
    VCBankDir raiz(nullptr);
    raiz.m_szNombre = "APP";
    VCBankDir *pQml = raiz.NewItemDir("qml");
    pQml->m_nFlags = VCBankItem::EnDiscoCliente;
    pQml->NewItemDir("sub")->NewItemFile("x.js")->m_baContenido = "x";
    VCBankDir *pJs = raiz.NewItemDir("js");
    pJs->NewItemFile("no.js");
    pJs->NewItemFile("si.qml");
    QVERIFY(raiz.ExportToDisco(QDir(dir.path()), true));
    QCOMPARE(Ficheros(dir.path()), (QStringList {"APP/", "APP/js/", "APP/js/si.qml", "APP/qml/", "APP/qml/sub/", "APP/qml/sub/x.js"}));

    const QDir js(dir.filePath("APP/js"));               // one file can't be written, but all others are
    QVERIFY(QFile::remove(js.filePath("si.qml")) && js.mkdir("si.qml") && QFile::remove(dir.filePath("APP/qml/sub/x.js")));
    QVERIFY(!raiz.ExportToDisco(QDir(dir.path()), true));
    QVERIFY(QFile::exists(dir.filePath("APP/qml/sub/x.js")));
}

void tst_VCBankDir::nombresQueSalenDeLaCarpeta()
{
    QTemporaryDir dir;
    VCBankDir raiz(nullptr);
    raiz.m_szNombre = "APP";
    raiz.NewItemFile("../fuera.txt");
    raiz.NewItemDir("..")->NewItemFile("fuera.txt");
    raiz.NewItemFile("dentro.txt");
    QVERIFY(raiz.ExportToDisco(QDir(dir.path()), false));
    QCOMPARE(Ficheros(dir.path()), (QStringList {"APP/", "APP/dentro.txt"}));
}

void tst_VCBankDir::importa()
{
    QTemporaryDir dir;
    QVERIFY(QDir(dir.path()).mkpath("origen/sub"));
    QFile fichero(dir.filePath("origen/sub/a.qml"));
    QVERIFY(fichero.open(QIODevice::WriteOnly));
    fichero.write("hola");
    fichero.close();
    VCBankDir raiz(nullptr);
    QVERIFY(raiz.ImportDirFromDisco(QDir(dir.filePath("origen"))));
    auto *pFile = static_cast<VCBankFile *>(raiz.GetItemFromPath("origen/sub/a.qml"));
    QVERIFY(pFile);
    QCOMPARE(pFile->m_baContenido, QByteArray("hola"));
    QVERIFY(!raiz.ImportFileFromDisco(dir.path()) && !raiz.ImportFileFromDisco("/no/esta"));
    QVERIFY(!raiz.ImportFileFromDisco("/proc/self/mem") && !raiz.GetItem("mem"));       // can be opened, but not read
}

QTEST_GUILESS_MAIN(tst_VCBankDir)
#include "tst_vcbankdir.moc"
