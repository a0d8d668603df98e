/*
 * Builds tables from a plan with ConstruyeTabla() and looks up their fields and indexes by
 * identifier. One test runs once per language: it writes names into a record and compares the
 * first bytes of the index keys they give. The other gives the fields the same Chinese name
 * through a translator and checks that they can still be found. Both change something for the
 * whole application, the default locale or the translators, and put it back.
 */
#include "catalogue/dictionary/indice.h"
#include "libZeltBasica/catalogue/solucionprueba.h"
#include "records/vckeydirarray.h"
#include "records/vcregistro.h"
#include "wizards/table/constructortabla.h"
#include <QLocale>
#include <QScopeGuard>
#include <QTranslator>
#include <QtTest/QTest>

class tst_ConstructorTabla : public QObject
{
    Q_OBJECT
private slots:
    void nombresDeCadaLengua_data();
    void nombresDeCadaLengua();
    void camposConNombresChinos();
};

// The tag of each row is also the name of the locale that the test sets, so it must be one that
// QLocale understands.
void tst_ConstructorTabla::nombresDeCadaLengua_data()
{
    QTest::addColumn<QString>("nombre");
    QTest::addColumn<QString>("principio");
    QTest::addColumn<QString>("otro");
    QTest::newRow("es_ES") << "Ibáñez, Íñigo" << "ibañ" << "oba";
    QTest::newRow("de_DE") << "Weiß, Jörg" << "wei" << "jör";
    // "koc" and the name share two letters and differ in the third. The test compares two bytes of
    // the keys, so these must already tell the third letter apart.
    QTest::newRow("pl_PL") << "Kołodziej, Łucja" << "koło" << "koc";
    QTest::newRow("tr_TR") << "Yıldız, Ayşe" << "yıl" << "yal";
    QTest::newRow("zh_CN") << "王芳" << "王" << "李";
}

// A table that is created in one of these languages stores names completely. Its index finds a name by its beginning.
void tst_ConstructorTabla::nombresDeCadaLengua()
{
    QFETCH(QString, nombre);
    QFETCH(QString, principio);
    QFETCH(QString, otro);
    // A failing QCOMPARE or QVERIFY returns at once. The guard restores the locale then too, so
    // the next language doesn't start with this one.
    const auto repone = qScopeGuard([antes = QLocale()] { QLocale::setDefault(antes); });
    QLocale::setDefault(QLocale(QTest::currentDataTag()));
    SolucionPrueba solucion;
    VCPlanTabla plan;
    plan.id = VCIdentificadorPrimario("CLIENTES");
    plan.plural = VCStringsMapIdiomas("Clientes");
    plan.aIndicesNombre[VCPlanTabla::eAlfabetico] = VCStringsMapIdiomas("Nombre");
    QList<VCMapObjeto *> otros;
    VCMapObjeto const *pTabla = ConstruyeTabla(solucion.pDatos, plan, otros);
    const int nNombre = pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("NAME"));
    const int nIndice = pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Indice, VCIdentificadorPrimario("NAME"));

    VCRegistro registro(pTabla);
    // Each call overwrites the name in the one record. The stored name must therefore be read back
    // before the keys of the other texts are made.
    const auto clave = [&](QString const &szNombre) {
        registro.SetCampo(nNombre, szNombre);
        registro.CalcularClaves(nIndice);
        QByteArray baClave = registro.GetKeydirArray(nIndice)->GetEntrada(0);
        // Zeros at the end would count as part of a beginning if a key had fewer than two other
        // bytes.
        while (baClave.endsWith('\0'))
            baClave.chop(1);
        return baClave;
    };
    const QByteArray baClave = clave(nombre);
    QString szGuardado;
    registro.GetCampo(nNombre, szGuardado);
    QCOMPARE(szGuardado, nombre);
    QVERIFY(baClave.startsWith(clave(principio).left(2)));
    QVERIFY(!baClave.startsWith(clave(otro).left(2)));
}

// Chinese names give no identifiers. The fields must still get different ones, for formulas.
void tst_ConstructorTabla::camposConNombresChinos()
{
    struct : QTranslator {
        // A QTranslator without a loaded file counts as empty, and installTranslator() would
        // return false for it.
        bool isEmpty() const override { return false; }
        QString translate(char const *pszContexto, char const *, char const *, int) const override
        {
            // A null string means "no translation", so texts of other contexts keep their source
            // text.
            return qstrcmp(pszContexto, "VCNuevaTablaWizard") ? QString() : QString::fromUtf8("日期");
        }
    } chino;
    SolucionPrueba solucion;
    VCPlanTabla plan;
    plan.id = VCIdentificadorPrimario("VISITAS");
    plan.eTipo = EMITipoTabla::Historico;
    plan.eFecha = plan.eTelefono = VCPlanTabla::eCampoEIndice;
    plan.bObservaciones = plan.bFoto = true;
    QList<VCMapObjeto *> otros;
    QVERIFY(QCoreApplication::installTranslator(&chino));
    VCMapObjeto const *pTabla = ConstruyeTabla(solucion.pDatos, plan, otros);
    QCoreApplication::removeTranslator(&chino);
    for (char const *pszID : {"DATE", "REMARKS", "PHOTO", "TELEPHONE"})
        QVERIFY2(pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(pszID)) >= 0, pszID);
    // Only these two were planned with eCampoEIndice. Remarks and photo are plain fields, so no
    // index is expected for them.
    for (char const *pszID : {"DATE", "TELEPHONE"})
        QVERIFY2(pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Indice, VCIdentificadorPrimario(pszID)) >= 0, pszID);
}

QTEST_MAIN(tst_ConstructorTabla)
#include "tst_constructortabla.moc"
