/*
 * Checks how translations are registered, installed and removed, by asking for known texts after a
 * change of language. A translator knows no language until a library or a file is added, so
 * AddLibreria or AddFicheroIdiomas has to come before SetCurrentLocale. The installed translation
 * acts on the whole application, which is why the tests can read it through
 * QCoreApplication::translate and through the server's error messages.
 */
#include "services/vctraductorapp.h"
#include "protocol/sockets/krtltablas.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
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

        // Qt's own texts are English, so they need no translation for it. Ours are Spanish.
        QVERIFY(traductor.SetCurrentLocale(QLocale("en_US")));
        QCOMPARE(Cancelar(), QString("Cancel"));
        VCTraductorApp nuestro;
        nuestro.AddLibreria(VCTraductorApp::eZeltServer);
        QVERIFY(nuestro.SetCurrentLocale(QLocale("es_ES")));
        QVERIFY(!nuestro.SetCurrentLocale(QLocale("en_US")));
        // A refused change leaves the earlier language in place.
        QCOMPARE(nuestro.GetCurrentLocale(), QLocale("es_ES"));
    }

    void laCarpetaVaAntes()
    {
        QTemporaryDir carpeta;
        // Spanish texts under an English name: if English then says Cancelar, the text came from
        // this folder.
        for (const char *pszNombre : {"ZeltBasica_en.qm", "ZeltBasica_zh_cn.qm"})
            QVERIFY(QFile::copy(":/Resources/qtbase_es.qm", carpeta.filePath(pszNombre)));
        VCTraductorApp traductor;
        traductor.SetPathFicherosIdiomas(carpeta.path());
        traductor.AddFicheroIdiomas("ZeltBasica", true);
        // Spanish is listed without a file in the folder, because the source texts are Spanish.
        QCOMPARE(traductor.GetIdiomasDisponibles(), (QList<QLocale> {QLocale("es"), QLocale("en"), QLocale("zh_CN")}));
        // The folder has no file for en_GB, so the one for en serves.
        QVERIFY(traductor.SetCurrentLocale(QLocale("en_GB")));
        QCOMPARE(Cancelar(), QString("Cancelar"));
        traductor.BorraMapFicherosIdiomas();
        QCOMPARE(Cancelar(), QString("Cancel"));
    }

    // Every error code of the server has a message in the user's language.
    void erroresDelServidor()
    {
        // Collected before a translator is loaded, so these are the source texts. Code n is at
        // index n - 1, as code 0 is left out.
        QStringList aszErrores;
        for (int n = 1; n < nErroresKrtl; n++)
            aszErrores.append(VCKrtlBlockingSocket::GetMensajeError(n));
        for (const char *pszIdioma : {"en_US", "zh_CN"}) {
            VCTraductorApp traductor;
            traductor.AddLibreria(VCTraductorApp::eZeltBasica);
            QVERIFY(traductor.SetCurrentLocale(QLocale(pszIdioma)));
            for (int n = 1; n <= aszErrores.size(); n++)
                QVERIFY2(VCKrtlBlockingSocket::GetMensajeError(n) != aszErrores.at(n - 1), qPrintable(aszErrores.at(n - 1)));
        }
    }
};

QTEST_GUILESS_MAIN(tst_VCTraductorApp)
#include "tst_vctraductorapp.moc"
