/*
 * Runs JavaScript as processes, event slots and formulas, and checks the values that pass between
 * the scripts and the C++ side. The larger tests are driven by tables: a _data method adds rows
 * with a script and the text expected from it, and its partner runs the script and compares the
 * value returned. Errors arrive by another way, as messages collected in m_mensajes or as the
 * calculator's last error, so a test looks at both the value and the errors. The date test also
 * hands the script a C++ object as theSender, which compares what arrives with what the script
 * sees.
 */
#include "script/evaluacionscript.h"
#include "catalogue/processes/proceso.h"
#include "scriptsprueba.h"
#include "catalogue/processes/eventoslot.h"
#include "model/vcmapobjdetabla.h"
#include "model/vcgestormensajes.h"
#include "records/vcficha.h"
#include "processes/vctransaccionexception.h"
#include "script/records/vregister.h"
#include <QScopeGuard>
#include <QSignalSpy>
#include <ctime>

// Checks the values that scripts and the program pass to each other.
class Testigo : public QObject
{
    Q_OBJECT
public slots:
    // The script passes one Date as all three arguments, so this compares three conversions of the
    // same value. Months count from 0 in JavaScript and from 1 in QDate, hence nMes + 1. Where the
    // clock skipped that hour, esperado is not valid; then valor and tiempo still have to agree
    // with each other, but not with esperado.
    bool igual(QVariant valor, QDate fecha, QDateTime tiempo, int nAno, int nMes, int nDia, int nHora)
    {
        const QDateTime esperado(QDate(nAno, nMes + 1, nDia), QTime(nHora, 0));
        return valor.toDate() == esperado.date() && fecha == esperado.date() && tiempo == valor.toDateTime()
            && (tiempo == esperado || !esperado.isValid());
    }
    // Reads FECHA, the field at index 2, straight from the C++ record, so that an error in
    // setField cannot be hidden by an opposite one in fieldToDate.
    bool guardada(VRegister *pFicha, int nAno, int nMes, int nDia)
    {
        QDate fecha;
        pFicha->GetFicha()->GetCampo(2, fecha);
        return fecha == QDate(nAno, nMes + 1, nDia);
    }
    // Noon is far from both ends of the day: a shift of one hour in the conversion would not
    // change the date.
    QVariant enVariante(int nAno, int nMes, int nDia) { return QDateTime(QDate(nAno, nMes + 1, nDia), QTime(12, 0)); }
};

// Processes and formulas in JavaScript over records in memory.
class tst_Scripts : public ScriptsPrueba
{
    Q_OBJECT
private slots:
    // Qt Test calls init and cleanup around each row of data too, so no row depends on the records
    // of another.
    void init() { Prepara(); }
    void cleanup() { Recoge(); }
    void procesos_data();
    void procesos();
    void errores();
    void excepciones();
    void fichas_data();
    void fichas();
    void listas_data();
    void listas();
    void fechas_data();
    void fechas();
    void otrosProcesos();
    void eventos();
    void formulas_data();
    void formulas();
    void variablesDeSistema();
    void formulasAisladas();
    void formulaConIncludes();
};

// The value of the last statement in a script is what the process returns. The second column is
// that value as text.
void tst_Scripts::procesos_data()
{
    Columnas();
    Fila("Boolean", "2 > 1", "1");
    // As a binary double the sum is 0.30000000000000004, yet the text of the returned value must
    // be 0.3.
    Fila("number", "0.1 + 0.2", "0.3");
    Fila("text", "'a' + 1", "a1");
    Fila("object", "({})", "0");
    // The text is put together from '7', then 2.5 cut to the integer 2, then false for X, which
    // was not set, then 2.5.
    Fila("variables", "theRoot.setVar('N', 2.5); theRoot.setVar('T', 7); theRoot.varToString('T') + theRoot.varToInt('N') + theRoot.varToBool('X') + theRoot.varToDouble('N')", "72false2.5");
    // The value does not fit in 32 bits, so varToInt must not be narrowed to an int.
    Fila("large integer", "theRoot.setVar('N', 8412345678905); theRoot.varToInt('N') + 1", "8412345678906");
    Fila("time", "theRoot.setVar('T', '10:30'); theRoot.varToTime('T')", "10:30:00");
    // Index 2 is written before index 0, and index 9 is not written at all: it reads as an empty
    // text and adds nothing to "5x".
    Fila("array", "theRoot.setVar('A', 2, 'x'); theRoot.setVar('A', 0, 5); '' + theRoot.varToInt('A', 0) + theRoot.varToString('A', 2) + theRoot.varToString('A', 9)", "5x");
    // In order: there is nothing to commit, the first begin works, a second one inside it is
    // refused, the rollback works, and then no transaction is left.
    Fila("transaction", "'' + theRoot.commitTrans() + theRoot.beginTrans('t') + theRoot.beginTrans('t') + theRoot.rollbackTrans() + theRoot.existTrans()", "falsetruefalsetruefalse");
    Fila("the process itself", "theRoot.objectName() + theRoot.objectType()", "Prueba34");
    // A single = replaces the method by the text 'x'. That text is true as a condition, so the
    // second statement runs and returns it; the assignment itself must not be an error.
    Fila("a name written by mistake", "if (theRoot.objectName = 'x') theRoot.objectName", "x");
    Fila("formula", "theRoot.calcFormulaKorlan('2 + 3')", "5");
    Fila("no input", "'' + theRoot.content() + theRoot.listSize() + theRoot.listPos() + typeof theRegisterIn", "null0-1undefined");
    // The class is undefined until it is imported, and importing an unknown name does not throw.
    // The driver name is in lower case here and in capitals in the next row; both must work.
    Fila("classes on demand", "var a = typeof VSqlDatabase; importClass('VSqlDatabase'); importClass('nada'); var b = new VSqlDatabase; b.configure('qsqlite', ':memory:'); a + b.open('', '')", "undefinedtrue");
    Fila("tables and views", "importClass('VSqlDatabase'); var b = new VSqlDatabase; b.configure('QSQLITE', ':memory:'); b.open('', '');"
                             "b.executeSQL('create table t (a)'); b.executeSQL('create view v as select * from t'); b.tables() + '|' + b.tables(4)", "t|v");
    // 4000000000 is above 2147483647, the largest signed 32-bit integer, and must come back
    // without turning negative.
    Fila("permissions of a group", "importApi('AdminApi'); var g = new VUserGroup; g.addDataPermission(4000000000); g.addDataPermission(5); g.addAppPermission(7);"
                                   "g.dataPermissionList().join() + '|' + g.appPermissionList().join()", "4000000000,5|7");
    Fila("a class without the root", "importClass('VProcess'); var p = new VProcess(3); p.setProcess('x/y'); '' + p.exec() + p.result() + VProcess.RunInServer", "falsenull2");
    // A function added to the prototype must be found by objects created later, and must see the
    // record as this.
    Fila("a function added to a class", "VRegister.prototype.llena = function () { return this.isFieldEmpty('N'); }; var r = new VRegister(theRoot); r.setTable('DATOS/FICHAS');"
                                        "'' + r.llena() + (r instanceof VRegister) + (r instanceof VRegisterList)", "truetruefalse");
}

void tst_Scripts::procesos()
{
    QFETCH(QByteArray, script);
    SinOrigenPrueba procesador(nullptr);
    VCMapObjeto *pProceso = Proceso(script);
    pProceso->SetNombres(VCStringsMapIdiomas("Prueba"));
    procesador.InitObjetoMain(pProceso);
    QVERIFY(procesador.EjecutarProceso(pProceso, nullptr, nullptr));
    QTEST(procesador.m_datoRetorno.GetTexto(), "retorno");
    // A failed script also returns "0", as errores() shows, which is what the row "object"
    // expects. The empty list of messages tells the two apart.
    QVERIFY2(m_mensajes.isEmpty(), qPrintable(m_mensajes.join('|')));
}

// nada is not declared, so f() throws. The process returns "0" and leaves a single message, which
// must name both the missing variable and the function where it happened.
void tst_Scripts::errores()
{
    SinOrigenPrueba procesador(nullptr);
    QCOMPARE(Corre(procesador, "function f() { nada.x(); }\nf();"), QString("0"));
    QCOMPARE(m_mensajes.size(), 1);
    QVERIFY2(m_mensajes.first().contains("nada") && m_mensajes.first().contains("f()"), qPrintable(m_mensajes.first()));
}

// A VCTransaccionException ends the script, even inside try. The run is rolled back and repeated, as for other processes.
void tst_Scripts::excepciones()
{
    int nVeces = 0;
    // Throws in the first two runs and lets the third one pass.
    ServidorEnMemoria::Actual().alModificarGlobal = [&](VCProcesador &) {
        if (++nVeces < 3)
            throw VCTransaccionException(VCTransaccionException::FichasOcupadas);
    };
    VCMapObjeto *pInterior = m_tabla->pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
    pInterior->SetIdentificadorOnly(VCIdentificadorPrimario("INTERIOR"), false);
    // INTERIOR is not a script. The exception starts in it, below runProcess, and so has to cross
    // the script engine to reach the outer process.
    EscribeProceso(pInterior, "ForzarTransaccion\nModificarVariableGlobal | X | 1");
    SinOrigenPrueba procesador(nullptr);
    VCMapObjeto *pProceso = Proceso("theRoot.beginTrans('t'); theRoot.setVar('N', theRoot.varToInt('N') + 1);"
                                    "try { theRoot.runProcess('" + m_tabla->pCaja->m_szID.toUtf8() + "/INTERIOR'); } catch (e) { }"
                                    "theRoot.setVar('N', theRoot.varToInt('N') + 10); theRoot.varToInt('N')");
    procesador.InitObjetoMain(pProceso);
    QVERIFY(procesador.EjecutarProceso(pProceso, nullptr, nullptr));
    QCOMPARE(nVeces, 3);
    // The third run starts again from N = 0 and gives 0 + 1 + 10 = 11. If N survived the rollbacks
    // the result would be 13, and if the catch of the script had taken the exception, nVeces would
    // have stayed at 1.
    QCOMPARE(procesador.m_datoRetorno.GetTexto(), QString("11"));
    QVERIFY(m_mensajes.isEmpty());
}

void tst_Scripts::fichas_data()
{
    Columnas();
    // Fields are found by name or by index. Writing to field 9 or X, which do not exist, does not
    // stop the script. The result is Ana, 2.5, the same number cut to 2, day 29 (month 1 is
    // February), false and true.
    Fila("fields", "r.setField('NOMBRE', 'Ana'); r.setField(1, 2.5); r.setField('FECHA', new Date(2024, 1, 29)); r.setField(9, 1); r.setField('X', 1);"
                   "r.fieldToString(0) + r.fieldToDouble('N') + r.fieldToInt(1) + r.fieldToDate('FECHA').getDate() + r.isFieldEmpty('NOMBRE') + r.isFieldModified(0)", "Ana2.5229falsetrue");
    // What fieldToDate gives for an empty field must be recognised when it is written back, and
    // must not become a real date.
    Fila("an empty date stays so", "r.setField('FECHA', r.fieldToDate('FECHA')); '' + r.isFieldEmpty('FECHA')", "true");
    // The time value of this date is close to 0 or equal to it, depending on the zone, and must
    // not be taken for "no date".
    Fila("the first of 1970", "r.setField('FECHA', new Date(1970, 0, 1)); '' + r.isFieldEmpty('FECHA')", "false");
    Fila("not without a transaction", "r.addRegister() + r.errorMessage()", "falseError: No hay transacción en curso");
    Fila("added", "theRoot.beginTrans('t'); r.setField(0, 'Ana'); r.addRegister() + r.errorMessage() + r.exist() + r.isModified() + theRoot.commitTrans()", "trueOKtruetruetrue");
    Fila("without a table", "r = new VRegister(theRoot); r.addRegister() + r.errorMessage() + r.errorNumber() + r.fieldToString(0) + r.isFieldEmpty('N') + r.setTable('x/y')", "false10truefalse");
    Fila("copied", "r.setField(0, 'Ana'); var c = new VRegister(theRoot); c.copyFrom(r) + c.fieldToString('NOMBRE') + c.copyFrom(null)", "trueAnafalse");
    // These two questions answer for an unknown field without throwing, but each leaves a notice
    // in the error log, which fichas() counts. fieldToString, in the next row, throws an error
    // that the script can catch.
    Fila("unknown field", "'' + r.isFieldEmpty('X') + r.isFieldModified('X.Y')", "truefalse");
    Fila("error of a field", "try { r.fieldToString('X'); } catch (e) { e.message }", "Error: Campo inexistente X");
    Fila("unknown index", "r.readFirstRegister('X') + r.errorMessage()", "falseError lectura");
}

void tst_Scripts::fichas()
{
    QFETCH(QByteArray, script);
    SinOrigenPrueba procesador(nullptr);
    const QByteArray baTabla = m_tabla->pCaja->m_szID.toUtf8() + "/FICHAS";
    // The spy has to exist before the script runs, or the notices would be missed.
    const QSignalSpy noticias(GetGestorMensajes(), &VCGestorMensajes::sigOutputDebugErrorLog);
    QTEST(Corre(procesador, "var r = new VRegister(theRoot); if (!r.setTable('" + baTabla + "')) throw 'no table'; " + script), "retorno");
    const QByteArray baCaso = QTest::currentDataTag();
    // The number of notices expected is chosen by the name of the row, so a row that is renamed
    // falls back to 0.
    QCOMPARE(noticias.size(), baCaso == "not without a transaction" ? 1 : baCaso == "unknown field" ? 2 : 0);
    QVERIFY2(m_mensajes.isEmpty(), qPrintable(m_mensajes.join('|')));
}

void tst_Scripts::listas_data()
{
    Columnas();
    // An index beyond either end gives a record with error number 9 instead of an exception:
    // "baca", then 9 twice.
    Fila("records", "var s = ''; for (var i = 0; i < l.size(); i++) s += l.readAt(i).fieldToString(0); s + l.readAt(9).errorNumber() + l.readAt(-1).errorNumber()", "baca99");
    // Sorted and inverted, the list is c, b, a, a. removeAt(7) is out of range and does nothing,
    // and removeAt(0) takes the c away, which leaves b first and three records.
    Fila("sorted", "l.sort('NOMBRE'); l.invert(); l.removeAt(7); l.removeAt(0); '' + l.readAt(0).fieldToString('NOMBRE') + l.size() + l.pos()", "b3-1");
    Fila("groups", "var g = l.multiSplit('NOMBRE'); '' + g.length + g[0].title() + g[0].size()", "3a2");
    // The title travels with the data. The second load replaces the records of the first: the size
    // stays at 4 and does not grow to 8.
    Fila("stored and read", "var o = new VRegisterList(theRoot); l.setTitle('t'); o.loadFromData(l.saveToData()) + o.title() + o.size() + o.loadFromData(l.saveToData()) + o.size()", "truet4true4");
    Fila("a group keeps its records", "var g = l.multiSplit('NOMBRE')[0]; '' + g.setTable(t) + g.size() + g.loadFromData(g.saveToData()) + g.size()", "true2true2");
    // The new name has six characters like the old one, so the data keeps its layout and differs
    // just in the table. The data was saved with four records and one was removed afterwards: a
    // size of 3 proves that the refused load left the list alone.
    Fila("another table's", "function b(s) { var v = new VByteArray; v.setText(s); return v; } var d = l.saveToData();"
                            "l.removeAt(0); '' + l.loadFromData(d.replace(d.indexOf(b('FICHAS')), 6, b('OTRAS!'))) + l.size()", "false3");
    Fila("masters of no field", "var o = l.loadMasters('X'); o.size() + o.tableInfo().id() + l.tableInfo().id()", "0FICHAS");
    Fila("added and removed", "var o = new VRegisterList(theRoot); o.setTable(t); o.append(l); o.append(l.readAt(0)); o.remove(l.readAt(1)); l.cross(o); '' + o.size() + l.size()", "33");
}

void tst_Scripts::listas()
{
    QFETCH(QByteArray, script);
    ListaPrueba lista(m_tabla->pTabla);
    VCRegistro registro(m_tabla->pTabla);
    // The rows of listas_data() count on this order, and on the repeated a, which makes one group
    // of two records.
    for (char const *sz : {"b", "a", "c", "a"}) {
        registro.SetCampo(0, QString(sz));
        lista.Agrega(registro);
    }
    const QByteArray baTabla = m_tabla->pCaja->m_szID.toUtf8() + "/FICHAS";
    VCMapObjeto *pProceso = Proceso("var l = theRegisterListIn, t = '" + baTabla + "'; " + script);
    VCMapObjDeTabla *pDeTabla = dynamic_cast<VCMapObjDeTabla *>(pProceso);
    QVERIFY(pDeTabla);
    // The process is tied to the table of the list and declared to take a list as its origin; the
    // script then reads that list as theRegisterListIn.
    pDeTabla->SetTablaAsociada(m_tabla->pTabla->GetFullID());
    pProceso->SetDataPropiedad(FilaProceso::Origen, qint8(EMIOrigenDeDatos::Lista));
    QVERIFY(lista.EjecutarProceso(pProceso, nullptr, nullptr));
    QTEST(lista.m_datoRetorno.GetTexto(), "retorno");
    QVERIFY2(m_mensajes.isEmpty(), qPrintable(m_mensajes.join('|')));
}

void tst_Scripts::fechas_data()
{
    QTest::addColumn<QByteArray>("zona");
    QTest::addColumn<QLocale>("idioma");
    // Days from one tested date to the next. With 7 the loop is shorter but still meets all 24
    // hours, because the hour is n % 24 and 7 and 24 have no common divisor.
    QTest::addColumn<int>("paso");
    QTest::newRow("every day in Madrid") << QByteArray("Europe/Madrid") << QLocale("es_ES") << 1;
    QTest::newRow("every day in New York") << QByteArray("America/New_York") << QLocale("en_US") << 1;
    // On such a day 00:00 does not exist, so a date without a time cannot simply be turned into
    // local midnight.
    QTest::newRow("summer time begins at midnight") << QByteArray("America/Havana") << QLocale::c() << 7;
    // Shanghai had summer time in some past years. Rules of today applied to those years are an
    // hour off.
    QTest::newRow("no summer time today") << QByteArray("Asia/Shanghai") << QLocale("zh_CN") << 7;
}

// The script engine uses the current rules for summer time in all years. Scripts must still see dates and times
// as stored, and store them as they see them.
void tst_Scripts::fechas()
{
    QFETCH(QByteArray, zona);
    QFETCH(QLocale, idioma);
    QFETCH(int, paso);
    const QByteArray baAntes = qgetenv("TZ");
    const auto pon = [](QByteArray const &baZona, QLocale const &locale) {
        // qgetenv gives a null array when the variable was not set. It is then removed again,
        // since an empty TZ is not the same as none.
        baZona.isNull() ? qunsetenv("TZ") : qputenv("TZ", baZona);
        // Makes the C library read TZ again; changing the environment does not do so by itself.
        tzset();
        QLocale::setDefault(locale);
    };
    // A failed QCOMPARE returns from the function at once, so the zone and the locale are put back
    // by a guard. The locale is captured here, before pon() changes it.
    const auto vuelve = qScopeGuard([&, antes = QLocale()] { pon(baAntes, antes); });
    pon(zona, idioma);
    m_tabla->Campo("HORA", EMITipoCampo::Hora);
    Testigo testigo;
    // The script collects the dates that fail, up to five, and returns them as text, so an empty
    // text means success. Date n lies n days after 1 January 1900, at hour n % 24: n = 25 is 26
    // January at 1:00, and the last, 73413, is 31 December 2100. Before that, each hour of the day
    // must be stored in HORA as the same text whether its date is in 1970 or in 2000.
    const QString szMalas = Corre("var r = new VRegister(theRoot), malas = []; r.setTable('DATOS/FICHAS');\n"
        "function lee(f) { return [f.getFullYear(), f.getMonth(), f.getDate()].join(); }\n"
        "r.setField('FECHA', new Date(0)); if (!r.isFieldEmpty('FECHA')) malas.push('nunca');\n"
        "function hora(f) { r.setField('HORA', f); return r.fieldToString('HORA'); }\n"
        "for (var k = 0; k < 24; k++) if (hora(new Date(1970, 0, 1, k)) != hora(new Date(2000, 0, 1, k))) malas.push('a las ' + k);\n"
        "for (var n = 0; n < 73414 && malas.length < 5; n += " + QByteArray::number(paso) + ") {\n"
        "    var f = new Date(1900, 0, 1 + n, n % 24), a = f.getFullYear(), m = f.getMonth(), d = f.getDate(), h = f.getHours();\n"
        "    r.setField('FECHA', f);\n"
        "    if (!theSender.igual(f, f, f, a, m, d, h) || !theSender.guardada(r, a, m, d) || lee(r.fieldToDate('FECHA')) != lee(f)\n"
        "        || lee(theSender.enVariante(a, m, d)) != lee(f)) malas.push(lee(f));\n"
        "}\n"
        "malas.join(' ')", &testigo);
    QCOMPARE(szMalas, QString());

    QScriptEngine motor;
    // Steps through 365 * 24 = 8760 hours in seconds since the epoch, not in local time. In this
    // way it passes over the hour that is skipped and goes twice through the one that is repeated.
    for (qint64 n = QDateTime(QDate(2026, 1, 1), QTime(0, 30)).toSecsSinceEpoch(), nHoras = 0; nHoras < 365 * 24; n += 3600, nHoras++) {
        const QDateTime hora = QDateTime::fromSecsSinceEpoch(n);
        // Date and time passed apart cannot tell the two passes of a repeated hour from each
        // other, so just the time of day is compared here.
        QCOMPARE(TiempoDeScript(TiempoAScript(motor, hora.date(), hora.time())).time(), hora.time());
        // Also for the hour that occurs twice, at the end of summer time.
        QCOMPARE(TiempoDeScript(TiempoAScript(motor, hora)).toSecsSinceEpoch(), n);
    }
}

void tst_Scripts::otrosProcesos()
{
    const QByteArray baCaja = m_tabla->pCaja->m_szID.toUtf8();
    Proceso("theRoot.setVar('N', theRoot.varToInt('N') * 2); 1", "DOBLE");
    SinOrigenPrueba procesador(nullptr);
    // The variables of the other process are set before exec() and can be read after it: 21 comes
    // back as 42. result() is null although the script of DOBLE ends in 1.
    QCOMPARE(Corre(procesador, "importClass('VProcess'); var p = new VProcess(theRoot); p.setProcess('" + baCaja + "/DOBLE'); p.setVar('N', 21); '' + p.exec() + p.varToInt('N') + p.result()"), QString("true42null"));
    QCOMPARE(Corre(procesador, "'' + theRoot.runProcess('" + baCaja + "/DOBLE') + theRoot.runProcess('" + baCaja + "/NADA')"), QString("truefalse"));
}

void tst_Scripts::eventos()
{
    VCMapObjeto *pFormulario = m_tabla->pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
    VCMapObjeto *pEvento = pFormulario->NewObjeto(EMITipoMapObjeto::EventoSlot);
    Proceso("var incluido = 4;");
    // Proceso() has just stored its script as the last file of the box, and the include names it
    // by its full path. objectName has no parentheses here because theSender is a plain QObject,
    // whose name is a property.
    const QString szScript = "#include \"" + m_tabla->pCaja->m_bankDir.GetItems().last()->GetFullPath() + "\"\ntheSender.objectName + incluido";
    pEvento->SetDataPropiedad(FilaEventoSlot::Lenguaje, qint8(1));
    pEvento->SetDataPropiedad(FilaEventoSlot::Script, szScript);
    SinOrigenPrueba procesador(pFormulario);
    QObject emisor;
    emisor.setObjectName("boton");
    QVERIFY(procesador.EjecutarEventoSlot(pEvento->GetIdentificador(), nullptr, &emisor, false));
    QCOMPARE(procesador.m_datoRetorno.GetTexto(), QString("boton4"));
    // The stored script must come back with its include line as written, not with the included
    // text in its place.
    QCOMPARE(GetFileScriptEventoSlot(pEvento), szScript);

    // Just the included file changes, not the script of the event. The second run must notice it
    // and not reuse what it prepared for the first.
    static_cast<VCBankFile *>(m_tabla->pCaja->m_bankDir.GetItems().last())->m_baContenido = "var incluido = 5;";
    QVERIFY(procesador.EjecutarEventoSlot(pEvento->GetIdentificador(), nullptr, &emisor, false));
    QCOMPARE(procesador.m_datoRetorno.GetTexto(), QString("boton5"));
}

void tst_Scripts::formulas_data()
{
    QTest::addColumn<QString>("script");
    QTest::addColumn<QString>("valor");
    QTest::newRow("record") << "theRegister.fieldToString('NOMBRE') + theRegister.fieldToInt('N')" << "Ana12";
    QTest::newRow("number") << "theRegister.fieldToDouble(1) * 2" << "25";
    // The error ends the formula, so the 'x' after it is not returned.
    QTest::newRow("missing field") << "theRegister.fieldToString('NADA'); 'x'" << "Error: Campo inexistente NADA";
    QTest::newRow("error") << "throw 'x'" << "Error en script: x\n<global>() at Fórmula:1";
}

void tst_Scripts::formulas()
{
    QFETCH(QString, script);
    VCRegistro registro(m_tabla->pTabla);
    registro.SetCampo(0, QString("Ana"));
    registro.SetCampo(1, VCDecimal("12.5"));
    VCCalculador calculador(&registro);
    const QString szValor = calculador.Calcular(VCFormula("/*JAVASCRIPT*/" + script)).GetTexto();
    // An error takes the place of the value, so one column can hold either the result or the
    // message.
    QTEST(calculador.m_szUltimoError.isEmpty() ? szValor : calculador.m_szUltimoError, "valor");
}

// Calls each variable by the name that the formula editor writes.
void tst_Scripts::variablesDeSistema()
{
    VCRegistro registro(m_tabla->pTabla);
    VCCalculador calculador(&registro);
    for (int n = 0; n <= VCCalculador::eSerieTotal; n++) {
        // Variables from eSerieValue on must keep their decimals; those before it are tested with
        // a whole number.
        char const *pszValor = n < VCCalculador::eSerieValue ? "7" : "7.5";
        calculador.SetVariableSistema(n, VCDecimal(pszValor));
        const QString szLlamada = "theRegister." + VCCalculador::GetNombreFuncionJavaScriptVariableSistema(n) + "()";
        // A variable may come back as the number or as a boolean. The boolean needs its own test,
        // because 7 == true is false in JavaScript. The empty text in front turns the outcome into
        // "true".
        QCOMPARE(calculador.Calcular(VCFormula("/*JAVASCRIPT*/'' + (" + szLlamada + " == " + pszValor + " || " + szLlamada + " === true)")).GetTexto(), QString("true"));
    }
}

// Formulas share a script engine, but not their variables, not even with a formula that they call.
void tst_Scripts::formulasAisladas()
{
    VCRegistro registro(m_tabla->pTabla);
    // This formula is called from inside the other one. It must not see the x of its caller, and
    // its own assignment to x, made without var, must not reach it either.
    registro.SetCampo(0, QString("/*JAVASCRIPT*/x = typeof x; x"));
    VCCalculador calculador(&registro);
    const VCFormula formula("/*JAVASCRIPT*/var antes = typeof x + typeof y + typeof theRegister.fieldToInt; var x = 1; y = 2;"
                            "var otra = theRegister.calcDynamicFormula('NOMBRE'); theRegister = 3; antes + otra + x");
    // The second round finds whatever the first one left behind: a y that survived would give
    // "number", and a theRegister still equal to 3 would have no fieldToInt. The final 1 is the x
    // of the outer formula, untouched by the inner one.
    for (int n = 0; n < 2; n++)
        QCOMPARE(calculador.Calcular(formula).GetTexto(), QString("undefinedundefinedfunctionundefined1"));
}

void tst_Scripts::formulaConIncludes()
{
    Proceso("function doble(n) { return 2 * n; }");
    const VCFormula formula("/*JAVASCRIPT*/#include \"" + m_tabla->pCaja->m_bankDir.GetItems().last()->GetFullPath() + "\"\ndoble(21)");
    VCCalculador calculador(m_tabla->pTabla);
    QString szError;
    QVERIFY2(calculador.Verificar(formula, szError), qPrintable(szError));
    QCOMPARE(calculador.Calcular(formula).GetTexto(), QString("42"));
    // An unfinished expression has to be refused when it is verified, without being calculated.
    QVERIFY(!calculador.Verificar(VCFormula(QString("/*JAVASCRIPT*/1 +")), szError));
}

QTEST_MAIN(tst_Scripts)
#include "tst_scripts.moc"
