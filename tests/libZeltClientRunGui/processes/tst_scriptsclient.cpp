// Scripts of the client that read and write records on a real server.
#include "boxes/files/vcbankdir.h"
#include "boxes/files/vcbankfile.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/genericos.h"
#include "catalogue/processes/proceso.h"
#include "libZeltClientRunGui/forms/tallerformularios.h"
#include "model/vcmapobjdetabla.h"
#include "records/vctransaccion.h"

// Runs small scripts through the process engine and checks both the value that they return and
// what they leave on the server. Proceso turns a text into a script file and a process in the box
// of F_CLIENTE; a test then runs that process with a record as its origin, or with none. Two tests
// have no script and use the client's records directly, to check what a write does to other
// records that depend on it. These two work in a transaction that they abort at the end, so the
// sample data stays as it was for the other tests.
class tst_ScriptsClient : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { QVERIFY(m_taller.Abre()); }
    void modificaYAgrega();
    void sobreElServidor_data();
    void sobreElServidor();
    void vehiculoQueCambiaDeCliente();
    void clienteConDatosFiscales();
    void notasSinGuardar();

private:
    VCMapObjeto *Proceso(QByteArray const &baScript);

    TallerFormularios m_taller;
};

// The process comes back without a table or an origin. A test whose script uses theRegisterIn must
// set both before it asks for a processor.
VCMapObjeto *tst_ScriptsClient::Proceso(QByteArray const &baScript)
{
    VCMapCaja *pCaja = m_taller.Objeto(EMITipoMapObjeto::Formulario, "F_CLIENTE")->GetCaja();
    pCaja->m_bBloqueada = true;                           // the process is added to it
    // The number of files in the box gives a different name to each script: with 4 files there,
    // the new one is prueba4.js.
    VCBankFile *pFichero = pCaja->m_bankDir.NewItemFile(QStringLiteral("prueba%1.js").arg(pCaja->m_bankDir.GetItems().size()));
    pFichero->m_baContenido = baScript;
    VCMapObjeto *pProceso = pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
    pProceso->SetDataPropiedad(FilaProceso::Lenguaje, static_cast<signed char>(1));
    pProceso->SetDataPropiedad(FilaProceso::FicheroScript, pFichero->GetFullPath());
    return pProceso;
}

void tst_ScriptsClient::modificaYAgrega()
{
    const VCIdentificadorRef idTabla = TallerFormularios::IdTabla("CLIENTES");
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, idTabla);
    // The script returns its last expression. The '' at the start of s makes the results join as
    // text; without it, JavaScript would add true + true and give 2. Reading, two changes and the
    // commit give four times "true", and errorMessage() adds "OK".
    QByteArray baScript = "var r = new VRegister(theRoot); r.setTable('TABLA');\n"
                          "theRoot.beginTrans('Script');\n"
                          "var s = '' + r.readRegister('INDICE', [20], VRegister.SearchThis);\n"
                          "r.setField('TELEFONO', '611'); s += r.modifyRegister();\n"
                          "theRegisterIn.setField('TELEFONO', '622'); s += theRegisterIn.modifyRegister();\n"
                          "s + theRoot.commitTrans() + r.errorMessage()";
    // The table and its first index are taken from the model. Scripts write identifiers with '/'
    // where the model has '@'. The replacement distinguishes capitals, so setTable isn't touched.
    baScript.replace("TABLA", idTabla.GetTexto().replace('@', '/').toUtf8())
        .replace("INDICE", pTabla->GetSublista(EMITipoMapObjeto::Indice)->first()->GetIdentificador().GetTexto().toUtf8());
    VCMapObjeto *pProceso = Proceso(baScript);
    static_cast<VCMapObjDeTabla *>(pProceso)->SetTablaAsociada(idTabla);
    pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));

    // The script's origin is client 21, while r reads client 20 by itself. Two records of one
    // table are thus changed in the same transaction.
    const std::unique_ptr<VCProcesadorFichaClient> pFicha(m_taller.Procesador("CLIENTES", pProceso, "21"));
    QVERIFY(pFicha->EjecutarProceso(pProceso, nullptr, nullptr));
    QCOMPARE(pFicha->m_datoRetorno.GetTexto(), QString("truetruetruetrueOK"));
    QVERIFY2(m_taller.m_mensajes.isEmpty(), qPrintable(m_taller.m_mensajes.join('|')));
    QCOMPARE(m_taller.Guardado("CLIENTES", "20", "TELEFONO"), QString("611"));
    QCOMPARE(m_taller.Guardado("CLIENTES", "21", "TELEFONO"), QString("622"));
}

// The scripts don't declare r: sobreElServidor puts that line before them. Most results are joined
// with commas into one text, so that a single comparison covers them.
void tst_ScriptsClient::sobreElServidor_data()
{
    QTest::addColumn<QByteArray>("script");
    QTest::addColumn<QString>("retorno");
    // Each round must start from the value that the previous one left: from 100, the limit goes to
    // 101, 102 and 103, a difference of 3. It is checked before the commit and again after reading
    // the vehicle anew. The === requires readMaster to return the same object, not a copy.
    QTest::newRow("one more, three times") << QByteArray(
        "r.setTable('TALLERDAT/VEHICULOS'); r.readFirstRegister(r.tableInfo().indexId(0)); theRoot.beginTrans('x');"
        "var antes = r.fieldToDouble('CLIENTES.LIMITE');"
        "for (var i = 0; i < 3; i++) { var m = r.readMaster('CLIENTES'); m.setField('LIMITE', m.fieldToDouble('LIMITE') + 1); m.modifyRegister(); }"
        "var s = [m === r.readMaster('CLIENTES'), r.fieldToDouble('CLIENTES.LIMITE') - antes, theRoot.commitTrans()];"
        "r.readFirstRegister(r.tableInfo().indexId(0)); s.push(r.fieldToDouble('CLIENTES.LIMITE') - antes); s.join()") << "true,3,true,3";
    // The extension is added only if the last client has none yet, so the row also works when it
    // is run again on the same data. The IBAN is then read in two ways: from the extension and
    // through the client.
    QTest::newRow("extension") << QByteArray(
        "r.setTable('TALLERDAT/CLIENTES'); r.readLastRegister(r.tableInfo().indexId(0)); theRoot.beginTrans('x');"
        "var e = r.readRegisterExtension('TALLERDAT/FISCALES'); if (!e || !e.exist()) e = r.addRegisterExtension('TALLERDAT/FISCALES');"
        "e.setField('IBAN', 'ES12'); [e.modifyRegister(), theRoot.commitTrans(), r.readRegisterExtension('TALLERDAT/FISCALES').fieldToString('IBAN'),"
        " r.fieldToString('FISCALES.IBAN')].join()") << "true,true,ES12,ES12";
    // Takes the name of the second client in order of NAME and looks for it. The search for 'Zzz'
    // must fail, not stop at a neighbouring key.
    QTest::newRow("exactly, among keys that may repeat") << QByteArray(
        "r.setTable('TALLERDAT/CLIENTES'); r.readFirstRegister('NAME'); r.readNextRegister('NAME'); var n = r.fieldToString('NAME');"
        "[r.readRegister('NAME', [n], VRegister.SearchThis), r.fieldToString('NAME') == n, r.readRegister('NAME', ['Zzz'], VRegister.SearchThis)].join()") << "true,true,false";
    // An index of words can give the same client several times, so v keeps the codes already seen
    // and n counts different clients. The limit of 5000 steps turns an endless walk into a wrong
    // result instead of a test that hangs.
    QTest::newRow("a walk through words ends") << QByteArray(
        "r.setTable('TALLERDAT/CLIENTES'); var v = {}, n = 0, k = 0; for (var b = r.readFirstRegister('WORDS'); b && k < 5000; b = r.readNextRegister('WORDS')) {"
        " k++; var c = r.fieldToString('ID'); if (!v[c]) { v[c] = 1; n++; } } n + (k < 5000 ? ' all' : ' endless')") << "200 all";
    // The sources of the copies belong to other records: v to the list l, and m to q, which is
    // itself overwritten in each round. Copying r onto itself must do no harm either. The last
    // copy, of q's own master onto q, must be refused.
    QTest::newRow("copied from its own") << QByteArray(
        "r.setTable('TALLERDAT/CLIENTES'); r.readFirstRegister(r.tableInfo().indexId(0)); var l = r.loadPlurals('VEHICULOS'), v = l.readAt(0), q = new VRegister(theRoot);"
        "for (var i = 0; i < 50; i++) { q.copyFrom(v); var m = q.readMaster('CLIENTES'); r.copyFrom(m); r.copyFrom(r); }"
        "[m.fieldToString('ID') == r.fieldToString('ID'), q.copyFrom(m)].join()") << "true,false";
}

void tst_ScriptsClient::sobreElServidor()
{
    QFETCH(QByteArray, script);
    VCMapObjeto *pProceso = Proceso("var r = new VRegister(theRoot);\n" + script);
    const VCProcesadorDestroyer pProcesador(m_taller.m_pRaiz->CreaProcesadorSinOrigen(pProceso));
    QVERIFY(pProcesador->EjecutarProceso(pProceso, nullptr, nullptr));
    // QTEST compares with the column "retorno" of the current row.
    QTEST(pProcesador->m_datoRetorno.GetTexto(), "retorno");
    QVERIFY2(m_taller.m_mensajes.isEmpty(), qPrintable(m_taller.m_mensajes.join('|')));
}

// If a vehicle gets another client, so do its orders. Orders in the cache must be read again.
void tst_ScriptsClient::vehiculoQueCambiaDeCliente()
{
    VCClientFicha orden(m_taller.m_pRaiz, TallerFormularios::IdTabla("ORDENES")), vehiculo(m_taller.m_pRaiz, TallerFormularios::IdTabla("VEHICULOS"));
    const auto cliente = [](VCClientFicha &ficha) {
        VCDato codigo;
        ficha.GetCampo(QStringLiteral("CLIENTES"), codigo);
        return codigo.GetTexto().toInt();
    };
    QVERIFY(orden.Leer(1));
    // The vehicle must be the one that order 1 points to, or its change wouldn't reach the order.
    const unsigned int nVehiculo = orden.TicarMaestro(VCIdentificadorPrimario("VEHICULOS"))->GetDir();
    // A code different from the order's present one, so that an old copy of the order can't pass
    // the comparison below.
    const int nOtro = cliente(orden) + 1;
    VCTransaccion transaccion;
    QVERIFY(transaccion.Inicia(m_taller.m_pRaiz, "Venta"));
    QVERIFY(vehiculo.LockLeer(nVehiculo, transaccion.GetNumero()));
    vehiculo.SetCampo(vehiculo.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("CLIENTES")), VCDato(nOtro));
    QVERIFY(vehiculo.Modificar(transaccion.GetNumero()));
    // Reads the order again into the same object, before the transaction ends: the change must be
    // seen already.
    QVERIFY(orden.Leer(1));
    QCOMPARE(cliente(orden), nOtro);
    QVERIFY(transaccion.Aborta());
}

// A client's tax data is an extension record. It is deleted together with the client.
void tst_ScriptsClient::clienteConDatosFiscales()
{
    VCClientFicha cliente(m_taller.m_pRaiz, TallerFormularios::IdTabla("CLIENTES")), fiscales(m_taller.m_pRaiz, TallerFormularios::IdTabla("FISCALES"));
    VCTransaccion transaccion;
    QVERIFY(transaccion.Inicia(m_taller.m_pRaiz, "De paso"));
    QVERIFY(cliente.Agregar(transaccion.GetNumero()));
    VCDato codigo;
    // The client has its code after Agregar. The extension gets the same code, which is what ties
    // it to this client.
    QVERIFY(cliente.m_pRegistro->GetCampoCodigo(codigo));
    fiscales.m_pRegistro->SetCampoCodigo(codigo);
    QVERIFY(fiscales.Agregar(transaccion.GetNumero()));
    const unsigned int nFiscales = fiscales.GetDir();
    // This read has to succeed first. Otherwise the failed read after the deletion would prove
    // nothing.
    QVERIFY(fiscales.Leer(nFiscales));
    QVERIFY(cliente.Eliminar(transaccion.GetNumero()));
    QVERIFY(!fiscales.Leer(nFiscales));
    QVERIFY(transaccion.Aborta());
}

// The notes of a record's master have been changed, but not saved. A script must get the changed notes.
void tst_ScriptsClient::notasSinGuardar()
{
    VCMapObjeto *pProceso = Proceso("theRegisterIn.readMaster('CLIENTES').fieldToString('NOTAS')");
    static_cast<VCMapObjDeTabla *>(pProceso)->SetTablaAsociada(TallerFormularios::IdTabla("VEHICULOS"));
    pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    const std::unique_ptr<VCProcesadorFichaClient> pFicha(m_taller.Procesador("VEHICULOS", pProceso, ""));
    // The processor was made without a code, so the vehicle is read here, before the process runs.
    QVERIFY(pFicha->GetClientFicha()->Leer(1));
    const int nNotas = m_taller.Objeto(EMITipoMapObjeto::Tabla, "CLIENTES")->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("NOTAS"));
    // TicarMaestro gives the master that the vehicle's record holds in memory. The change is made
    // there and is not sent to the server.
    pFicha->GetFicha()->TicarMaestro(VCIdentificadorPrimario("CLIENTES"))->SetCampo(nNotas, QStringLiteral("Llamar"));
    QVERIFY(pFicha->EjecutarProceso(pProceso, nullptr, nullptr));
    QCOMPARE(pFicha->m_datoRetorno.GetTexto(), QString("Llamar"));
    // The script's readMaster must not have replaced the changed master with the stored one, so
    // the notes are checked again after the run.
    QCOMPARE(TallerFormularios::Texto(*pFicha->GetClientFicha(), "CLIENTES.NOTAS"), QString("Llamar"));
}

QTEST_MAIN(tst_ScriptsClient)
#include "tst_scriptsclient.moc"
