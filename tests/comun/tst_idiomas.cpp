// All texts in the sources are translated. If this test fails, run cmake/textos.sh and
// translate the texts that it marks as unfinished.
#include "datosprueba.h"
#include <QDirIterator>
#include <QDomDocument>
#include <QtTest>

class tst_Idiomas : public QObject
{
    Q_OBJECT
    static QSet<QString> Huecos(QString const &szTexto)
    {
        QSet<QString> huecos;
        for (auto it = QRegularExpression("%L?[1-9n]").globalMatch(szTexto); it.hasNext();)
            huecos.insert(it.next().captured().right(1));
        return huecos;
    }

private slots:
    void nadaQuedaSinTraducir()
    {
        const QTemporaryDir renovados;
        QProcess extrae;
        extrae.start(DatosPrueba("../cmake/textos.sh"), {renovados.path()});
        const bool bExtraidos = extrae.waitForFinished(-1) && extrae.exitCode() == 0;
        const QByteArray baAvisos = extrae.readAllStandardError();
        QVERIFY2(bExtraidos, baAvisos);
        // With these warnings lupdate leaves out texts, for instance those of a class that is named by an alias.
        for (QByteArray const &baAviso : baAvisos.split('\n'))
            QVERIFY2(!baAviso.contains("without context") && !baAviso.contains("lacks Q_OBJECT"), baAviso);

        int nTextos = 0, nFaltas = 0;
        for (QDirIterator it(renovados.path(), {"*.ts"}, QDir::Files, QDirIterator::Subdirectories); it.hasNext();) {
            QFile fichero(it.next());
            QDomDocument documento;
            QVERIFY2(documento.setContent(&fichero), qPrintable(fichero.fileName()));
            const QDomNodeList mensajes = documento.elementsByTagName("message");
            for (int n = 0; n < mensajes.size(); n++, nTextos++) {
                const QString szTexto = mensajes.at(n).firstChildElement("source").text();
                const QDomElement traduccion = mensajes.at(n).firstChildElement("translation");
                if (traduccion.hasAttribute("type") || traduccion.text().isEmpty() || Huecos(traduccion.text()) != Huecos(szTexto)) {
                    qInfo().noquote() << QDir(renovados.path()).relativeFilePath(fichero.fileName()) << ':' << szTexto << "->" << traduccion.text();
                    nFaltas++;
                }
            }
        }
        QVERIFY(nTextos > 10000);
        QCOMPARE(nFaltas, 0);
    }
};

QTEST_GUILESS_MAIN(tst_Idiomas)
#include "tst_idiomas.moc"
