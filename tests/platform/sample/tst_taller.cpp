/*
 * Runs the taller program to write box images to a temporary folder, loads them into the registry
 * and checks them there. initTestCase fills the registry that the checks on links, errors and
 * kinds of objects read, so these depend on its success. despliegue uses the image files instead
 * and passes their folder to the server program. The recursive helpers walk trees of errors or
 * objects and gather their findings in a list or set, so that a failed check can name all of them
 * at once.
 */
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/tabla.h"
#include "model/vcmaperrorinfo.h"
#include "platform/server/servidorprueba.h"
#include "protocol/cargaskrtl.h"

// The boxes of the car workshop and of the examples, as they are deployed.
class tst_taller : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void cleanupTestCase();
    void enlacesPlurales_data();
    void enlacesPlurales();
    void objetosSanos();
    void hayDeTodo();
    void despliegue();

private:
    template <typename Caja> Caja *Carga(char const *pszID, Caja *pCaja);
    QTemporaryDir m_carpeta;
};

// Reads an image into a box that the caller has just obtained from the registry. Returns that box,
// or null if the file doesn't open or its image can't be read.
template <typename Caja>
Caja *tst_taller::Carga(char const *pszID, Caja *pCaja)
{
    QFile fichero(m_carpeta.filePath(pszID));
    const bool bCargada = fichero.open(QIODevice::ReadOnly) && LeeImagenKrtl(fichero.readAll(), *pCaja);
    return bCargada ? pCaja : nullptr;
}

void tst_taller::initTestCase()
{
    QCOMPARE(QProcess::execute(qEnvironmentVariable("BIN") + "/taller", {"boxes", m_carpeta.path(), "--specimens"}), 0);
    for (char const *pszID : {"tallerdat.kcd", "muestrasdat.kcd"})
        QVERIFY(Carga(pszID, GetEstibador()->NewCajaDatos()));
    for (char const *pszID : {"taller.kca", "muestras.kca"})
        QVERIFY(Carga(pszID, GetEstibador()->NewCajaAplicacion()));
    // An image names its inherited boxes by ID. The pointers can be looked up only now, when all
    // four boxes are loaded, since a box may inherit from one that was loaded after it.
    for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas()) {
        pCaja->m_aCajasHeredadas.clear();
        for (QString const &szHeredada : qAsConst(pCaja->m_aIDCajasHeredadas))
            pCaja->m_aCajasHeredadas.append(GetEstibador()->GetCaja(szHeredada));
    }
    GetEstibador()->ReinitHistoricos();
}

void tst_taller::cleanupTestCase()
{
    GetEstibador()->DeleteAllCajasAplicacion();
    GetEstibador()->LimpiarHistoricos();
    GetEstibador()->DeleteAllCajasDatos();
}

void tst_taller::enlacesPlurales_data()
{
    // The name of a row is also the identifier of the table to look up. The expected links are in
    // alphabetical order with a space between them, because the test sorts what it finds.
    QTest::addColumn<QString>("enlaces");
    QTest::newRow("CLIENTES") << "ORDENES VEHICULOS";
    QTest::newRow("VEHICULOS") << "ORDENES";
    QTest::newRow("ORDENES") << "LINEAS";
    QTest::newRow("ARTICULOS") << "LINEAS";
    QTest::newRow("LINEAS") << "";
}

void tst_taller::enlacesPlurales()
{
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", QTest::currentDataTag());
    QVERIFY(pTabla);
    QList<VCIdentificadorPrimario> ids;
    pTabla->GetIDObjetos(EMITipoMapObjeto::Historico, ids);
    QStringList textos;
    for (VCIdentificadorPrimario const &id : qAsConst(ids)) {
        if (GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", id.GetTexto()))      // the examples add others
            textos.append(id.GetTexto());
    }
    textos.sort();
    QTEST(textos.join(' '), "enlaces");
}

// Adds the errors of an object and then those of its subobjects, with the path so far as prefix.
// An error in property 3 of object X, inside object T of box B, starts with "B/T/X, property 3: ".
static void Anota(VCMapErrorInfo const *pInfo, QString const &szEn, QStringList &faltas)
{
    const QString szObjeto = szEn + '/' + pInfo->m_idObjeto.GetTexto();
    for (auto const &error : pInfo->m_aErrores)
        faltas.append(QString("%1, property %2: %3").arg(szObjeto).arg(error.first).arg(error.second));
    for (VCMapErrorInfo const *pHijo : pInfo->m_aSubObjetos)
        Anota(pHijo, szObjeto, faltas);
}

void tst_taller::objetosSanos()
{
    QStringList faltas;
    for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas()) {
        QList<VCMapErrorInfo *> errores;
        pCaja->GetObjetosConErrores(errores);
        for (VCMapErrorInfo const *pInfo : qAsConst(errores))
            Anota(pInfo, pCaja->m_szAlias, faltas);
        // The texts have been copied into faltas by now.
        qDeleteAll(errores);
    }
    QVERIFY2(faltas.isEmpty(), qPrintable(faltas.join('\n')));
}

// Asks the container for its objects of each type and repeats this inside each object found, so
// nested types count too. The recursion ends at objects that contain nothing.
static void ReuneTipos(VCContenedorMapObjetos const *pEn, QSet<int> &tipos)
{
    for (int nTipo = 0; nTipo < NumeroTiposMapObjeto; nTipo++) {
        QList<VCMapObjeto const *> objetos;
        pEn->GetObjetos(EMITipoMapObjeto(nTipo), objetos);
        for (VCMapObjeto const *pObjeto : qAsConst(objetos)) {
            tipos.insert(nTipo);
            ReuneTipos(pObjeto, tipos);
        }
    }
}

// There must be an example of each kind of map object.
void tst_taller::hayDeTodo()
{
    QSet<int> tipos;
    for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas())
        ReuneTipos(pCaja, tipos);
    QStringList faltan;
    for (int nTipo = 0; nTipo < NumeroTiposMapObjeto; nTipo++) {
        // Types with the style ImpedirAltaManual need no example.
        if (!tipos.contains(nTipo) && !(_apMapinfoObjetos[nTipo]->nEstilo & VCMapinfo::ImpedirAltaManual))
            faltan.append(QString::fromUtf8(_apMapinfoObjetos[nTipo]->szSingular));
    }
    QCOMPARE(faltan.join(' '), QString());
}

void tst_taller::despliegue()
{
    // The server is never started here: Verbo runs its program once for each command, on the same
    // data folder.
    ServidorPrueba servidor;
    QCOMPARE(servidor.Verbo({"user", "ana"}), 0);
    QVERIFY2(servidor.Verbo({"deploy", "Taller", m_carpeta.path()}) == 0, qPrintable(servidor.m_szErrores));
    QVERIFY2(servidor.m_szSalida.contains("TALLER application \"Taller\" new"), qPrintable(servidor.m_szSalida));
}

QTEST_GUILESS_MAIN(tst_taller)
#include "tst_taller.moc"
