#include "services/vctraductorapp.h"
#include <QTemporaryDir>
#include <QtTest>

class tst_VCTraductorApp : public QObject
{
    Q_OBJECT
    static QString Cancelar() { return QCoreApplication::translate("QPlatformTheme", "Cancel"); }

private slots:
    void cambiaDeIdioma()
    {
        VCTraductorApp traductor;
        QVERIFY2(!traductor.SetCurrentLocale(QLocale("es_ES")), "nothing is registered yet");
        traductor.AddLibreria(VCTraductorApp::eQtBase);
        QVERIFY(traductor.SetCurrentLocale(QLocale("es_ES")));
        QCOMPARE(traductor.GetCurrentLocale(), QLocale("es_ES"));
        QCOMPARE(Cancelar(), QString("Cancelar"));

        // Qt's texts are English by themselves; ours are not.
        QVERIFY(traductor.SetCurrentLocale(QLocale("en_US")));
        QCOMPARE(Cancelar(), QString("Cancel"));
        VCTraductorApp nuestro;
        nuestro.AddLibreria(VCTraductorApp::eZeltServer);
        QVERIFY(nuestro.SetCurrentLocale(QLocale("es_ES")));
        QVERIFY(!nuestro.SetCurrentLocale(QLocale("en_US")));
        QCOMPARE(nuestro.GetCurrentLocale(), QLocale("es_ES"));
    }

    void laCarpetaVaAntes()
    {
        QTemporaryDir carpeta;
        for (const char *pszNombre : {"ZeltBasica_en.qm", "ZeltBasica_zh_cn.qm"})
            QVERIFY(QFile::copy(":/Resources/qtbase_es.qm", carpeta.filePath(pszNombre)));
        VCTraductorApp traductor;
        traductor.SetPathFicherosIdiomas(carpeta.path());
        traductor.AddFicheroIdiomas("ZeltBasica", true);
        QCOMPARE(traductor.GetIdiomasDisponibles(), (QList<QLocale> {QLocale("es"), QLocale("en"), QLocale("zh_CN")}));
        QVERIFY(traductor.SetCurrentLocale(QLocale("en_GB")));
        QCOMPARE(Cancelar(), QString("Cancelar"));
        traductor.BorraMapFicherosIdiomas();
        QCOMPARE(Cancelar(), QString("Cancel"));
    }
};

QTEST_GUILESS_MAIN(tst_VCTraductorApp)
#include "tst_vctraductorapp.moc"
