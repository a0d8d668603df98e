// Every text of the sources has its translations. When this fails: cmake/textos.sh renews a catalogue.
#include <QDirIterator>
#include <QDomDocument>
#include <QtTest>

class tst_Idiomas : public QObject
{
    Q_OBJECT
    using Catalogo = QMap<QPair<QString, QString>, QString>;         // by context and source; finished translations, or empty

    static void Lee(QString const &szSenda, Catalogo &catalogo)
    {
        QFile fichero(szSenda);
        QDomDocument documento;
        QVERIFY2(documento.setContent(&fichero), qPrintable(szSenda));
        for (auto contexto = documento.documentElement().firstChildElement("context"); !contexto.isNull();
             contexto = contexto.nextSiblingElement("context")) {
            for (auto m = contexto.firstChildElement("message"); !m.isNull(); m = m.nextSiblingElement("message")) {
                const QDomElement traduccion = m.firstChildElement("translation");
                QString &szTraduccion = catalogo[{contexto.firstChildElement("name").text(), m.firstChildElement("source").text()}];
                if (!traduccion.hasAttribute("type"))
                    szTraduccion = traduccion.text();
            }
        }
    }
    static QSet<QString> Huecos(QString const &szTexto)
    {
        QSet<QString> huecos;
        for (auto it = QRegularExpression("%L?[1-9n]").globalMatch(szTexto); it.hasNext();)
            huecos.insert(it.next().captured().right(1));
        return huecos;
    }

private slots:
    void initTestCase() { QVERIFY(QDir::setCurrent("../..")); }

    void nadaQuedaSinTraducir_data()
    {
        QTest::addColumn<QStringList>("fuentes");
        QTest::addColumn<QString>("catalogos");
        QTest::addColumn<QString>("idioma");             // besides Chinese
        for (char const *pszBiblioteca : {"libZeltBasica", "libZeltGuiMap", "libZeltClientRunGui"})
            QTest::newRow(pszBiblioteca) << QStringList {pszBiblioteca} << QString("resources/%1/idiomas").arg(pszBiblioteca) << "en";
        const QString szAnfitrion = "libZeltGui/designer/host";      // the one part of the designer that is written in Spanish
        QStringList aszInformes {"libZeltGui/report"};
        for (QFileInfo const &parte : QDir("libZeltGui/designer").entryInfoList(QDir::AllEntries | QDir::NoDotAndDotDot))
            aszInformes.append(parte.filePath());
        aszInformes.removeOne(szAnfitrion);
        QTest::newRow("libZeltGui") << QStringList {"libZeltGui/shell", "libZeltGui/graphics", szAnfitrion, "platform/gridkit"}
                                    << "resources" << "en";
        QTest::newRow("reports") << aszInformes << "resources/libZeltGui/idiomas" << "es";
        for (char const *pszPrograma : {"platform/client", "platform/environment", "platform/gallery"})
            QTest::newRow(pszPrograma) << QStringList {pszPrograma} << pszPrograma + QString("/idiomas") << "en";
    }
    void nadaQuedaSinTraducir()
    {
        QFETCH(QStringList, fuentes);
        QFETCH(QString, catalogos);
        QFETCH(QString, idioma);
        const QTemporaryDir carpeta;
        const QString szTextos = carpeta.filePath("textos_en.ts");
        QProcess extrae;
        extrae.start("cmake/textos.sh", QStringList {szTextos} + fuentes);
        const bool bExtraidos = extrae.waitForFinished(-1) && extrae.exitCode() == 0;
        const QByteArray baAvisos = extrae.readAllStandardError();
        QVERIFY2(bExtraidos, baAvisos);
        for (QByteArray const &baAviso : baAvisos.split('\n'))       // texts that it drops, as in a class named by an alias
            QVERIFY2(!baAviso.contains("without context") && !baAviso.contains("lacks Q_OBJECT"), baAviso);
        Catalogo textos;
        Lee(szTextos, textos);
        QVERIFY(!textos.isEmpty());

        int nFaltas = 0;
        for (QString const &szIdioma : {idioma, QString("zh_cn")}) {
            Catalogo catalogo;
            for (QDirIterator it(catalogos, {"*_" + szIdioma + ".ts"}, QDir::Files, QDirIterator::Subdirectories); it.hasNext();)
                Lee(it.next(), catalogo);
            for (auto it = textos.keyBegin(); it != textos.keyEnd(); ++it) {
                const QString szTraduccion = catalogo.value(*it);
                if (szTraduccion.isEmpty() || Huecos(szTraduccion) != Huecos(it->second)) {
                    qInfo().noquote() << szIdioma << it->first << ':' << it->second << "->" << szTraduccion;
                    nFaltas++;
                }
            }
        }
        QCOMPARE(nFaltas, 0);
    }
};

QTEST_GUILESS_MAIN(tst_Idiomas)
#include "tst_idiomas.moc"
