/*
 * Runs short scripts against the classes that scripts can use and compares the text they return
 * with the expected one. A row usually holds a script and its result, often several values joined
 * by commas, where undefined and null leave an empty place. Before each row, init builds the
 * table, a temporary folder and theApp; cleanup then takes theApp and the table away. Where a
 * script needs an object from C++, the test passes it as the sender, and the script finds it as
 * theSender.
 */
#include "scriptsprueba.h"
#include "processes/vctransaccionexception.h"
#include "script/edit/vceditsolutionforscript.h"
#include "script/edit/vckorlanappeditobjectforscript.h"
#include "script/info/vcinfoobjectforscript.h"
#include "script/marcoscript.h"
#include "script/records/vckorlanregisterlistobjectforscript.h"
#include "services/sessions/vcsitio.h"
#include <future>

// A class without support for scripts, like controls and widgets.
class Ajeno : public QObject
{
    Q_OBJECT
    Q_PROPERTY(int valor READ valor WRITE setValor)
    Q_PROPERTY(QObject *otro READ hijo)
public:
    using QObject::QObject;
    int valor() const { return m_nValor; }
    // Both branches of the conditional must have type void. A negative value throws before the
    // field changes, so excepciones still finds the earlier 1 in it.
    void setValor(int n) { n < 0 ? lanza() : void(m_nValor = n); }

public slots:
    void lanza() { throw VCTransaccionException(VCTransaccionException::FichasOcupadas); }
    // Makes the child on the first call and returns the same one until it dies. The QPointer then
    // turns null, and the next call makes a new child, whose valor is 0.
    QObject *hijo() { return m_pHijo = m_pHijo ? m_pHijo.data() : new Ajeno(this); }
    // Returns the same object as hijo but declares its class, so the tests also cover a result
    // whose type isn't QObject *.
    Ajeno *hijoConClase() { return static_cast<Ajeno *>(hijo()); }
    QObjectList hijos() { return {hijo()}; }
    QVariant enVariante() { return QVariantList {QVariant::fromValue(hijo())}; }
    // Compares addresses, so a script can tell whether its argument arrived as the very object
    // that it got before.
    bool esHijo(QObject *p) { return p == m_pHijo; }
    bool esHijoConClase(Ajeno *p) { return p == m_pHijo; }
    void avisa() { emit aviso(hijo(), 7); }
    // Ends the object in the middle of a call from the script, while the script still holds
    // references to it and its methods.
    void muere() { delete this; }

signals:
    void aviso(QObject *pHijo, int n);

public:
    int m_nValor = 0;
    QPointer<QObject> m_pHijo;
};

// The classes for scripts, except those for records: values, information, theApp, files, XML, and editing of projects.
class tst_ObjetosScript : public ScriptsPrueba
{
    Q_OBJECT
private slots:
    void initTestCase();
    void init();
    void cleanup();
    void excepciones_data();
    void excepciones();
    void objetosAjenos_data();
    void objetosAjenos();
    void valores_data();
    void valores() { CorreFila(); }
    void informacion_data();
    void informacion();
    void informacionUnica();
    void aplicacion_data();
    void aplicacion() { CorreFila(); }
    void aplicacionEnFormulas();
    void ficheros_data();
    void ficheros();
    void xml_data();
    void xml();
    void edicion();

private:
    QByteArray Carpeta() const { return "var dir = '" + m_pCarpeta->path().toUtf8() + "';"; }

    std::unique_ptr<VCKorlanAppEditObjectForScript> m_pApp;
    std::unique_ptr<QTemporaryDir> m_pCarpeta;
};

// The first script of a program must not cause warnings about types that aren't registered.
void tst_ObjetosScript::initTestCase()
{
    // The handler must be a plain function pointer, so the lambda can't capture anything and the
    // list that it fills has to be static.
    static QStringList avisos;
    const QtMessageHandler pAntes = qInstallMessageHandler([](QtMsgType, QMessageLogContext const &, QString const &sz) { avisos.append(sz); });
    {
        // The inner block destroys the engine while the handler is still installed, so messages
        // from its destruction count, too.
        QScriptEngine motor;
        InstalaClasesFormula(motor);
    }
    // Comes before the check because a failed QCOMPARE leaves the function at once, and the
    // handler would stay installed.
    qInstallMessageHandler(pAntes);
    QCOMPARE(avisos, QStringList());
    qRegisterMetaType<Ajeno *>();
}

void tst_ObjetosScript::init()
{
    Prepara();
    m_pCarpeta = std::make_unique<QTemporaryDir>();
    m_pApp = std::make_unique<VCKorlanAppEditObjectForScript>(m_tabla->pCaja, nullptr);
    SetAppGlobalForJavaScript(m_pApp.get());
}

void tst_ObjetosScript::cleanup()
{
    // Scripts must not find theApp once Recoge has taken away the table on whose box it was built.
    SetAppGlobalForJavaScript(nullptr);
    Recoge();
}

// --- Exceptions --------------------------------------------------------------------------------------------------------

void tst_ObjetosScript::excepciones_data()
{
    // Each row reaches a throwing member of Ajeno by another route: on the sender, on an object
    // that was returned, listed or put in a variant, or from a signal handler.
    QTest::addColumn<QByteArray>("llamada");
    QTest::newRow("slot") << QByteArray("theSender.lanza()");
    QTest::newRow("property") << QByteArray("theSender.valor = -1");
    QTest::newRow("result") << QByteArray("theSender.hijo().lanza()");
    QTest::newRow("result with its class") << QByteArray("theSender.hijoConClase().lanza()");
    QTest::newRow("object in a property") << QByteArray("theSender.otro.lanza()");
    QTest::newRow("object in a list") << QByteArray("theSender.hijos()[0].lanza()");
    QTest::newRow("object in a variant") << QByteArray("theSender.enVariante()[0].lanza()");
    QTest::newRow("argument of a signal") << QByteArray("theSender.aviso.connect(function (h) { h.lanza(); }); theSender.avisa()");
}

// A C++ exception ends the script at once, even inside try, and reaches the caller.
void tst_ObjetosScript::excepciones()
{
    QFETCH(QByteArray, llamada);
    Ajeno ajeno;
    // The script sets valor to 1 before the call and to 2 after the catch, so a final 1 proves
    // that the statement after the catch never ran.
    VCMapObjeto const *pProceso = Proceso("theSender.valor = 1; try { " + llamada + "; } catch (e) { } theSender.valor = 2;");
    SinOrigenPrueba procesador(pProceso);
    QVERIFY_EXCEPTION_THROWN(procesador.EjecutarJavaScript(pProceso, &ajeno, nullptr), VCTransaccionException);
    QCOMPARE(ajeno.m_nValor, 1);
}

void tst_ObjetosScript::objetosAjenos_data()
{
    Columnas();
    // The strict comparison at the end shows that a slot and a property give the script the same
    // value for the same object.
    Fila("slots get the object itself", "var h = s.hijo(); '' + s.esHijo(h) + s.esHijoConClase(h) + s.esHijo(s) + (h === s.otro)", "truetruefalsetrue");
    Fila("signals", "var t = ''; s.aviso.connect(function (h, n) { t += s.esHijo(h) + '' + n; }); s.avisa(); s.avisa(); t", "true7true7");
    // Once the object is dead, both reading a property and calling a method saved earlier raise
    // Error. The final 0 comes from the new child that s.hijo() makes.
    Fila("dead", "var h = s.hijo(), f = h.hijo; h.muere(); fallo(function () { h.valor; }) + fallo(f) + s.hijo().valor", "ErrorError0");
    // The loop leaves thousands of unused objects to the collector, which must not take s with
    // them: that object lives on the stack of objetosAjenos.
    Fila("collected", "for (var i = 0; i < 20000; i++) new VRegister(theRoot).tableInfo(); gc(); s.valor", "0");
    // The second setTable invalidates the record that readAt returned before it, although it names
    // the same table.
    Fila("result of a former call", "var l = new VRegisterList(theRoot); l.setTable('DATOS/FICHAS'); var r = l.readAt(0); l.setTable('DATOS/FICHAS');"
                                    "fallo(function () { r.isOK(); })", "Error");
}

void tst_ObjetosScript::objetosAjenos()
{
    Ajeno ajeno;
    CorreFila("var s = theSender;", &ajeno);
}

// --- Values ------------------------------------------------------------------------------------------------------------

void tst_ObjetosScript::valores_data()
{
    Columnas();
    // VByteArray(b) without new gives a separate copy, so setting c[0] leaves b[0] at 0. A
    // negative length gives an empty array.
    Fila("made", "var b = new VByteArray(3), c = VByteArray(b); c[0] = 1; [b.length, b[0], b[3], c[0], new VByteArray(-1).length, new VByteArray().isNull()].join()", "3,0,,1,0,false");
    // Writing past the end grows the array: b[5] makes its length 6, the first digit of the
    // result. Values keep their low byte, so 300 becomes 2c (300 - 256 = 44) and -1 becomes ff.
    // Length 7 then adds a final 00.
    Fila("indexes", "var b = new VByteArray; b[5] = 300; b[0] = -1; var n = b.length; b.length = 7; n + b.toHex().toLatin1String()", "6ff000000002c00");
    Fila("enumerated", "var t = ''; for (var i in new VByteArray(3)) t += i; t", "012");
    // Writing at a bad index raises RangeError, whereas reading one gives undefined. The failed
    // calls must leave b as it was, which the "a" in the result shows.
    Fila("negative or huge", "var b = bytes('a'); [function () { b[-1] = 1; }, function () { b[4e9] = 1; }, function () { b[1e10] = 1; }, function () { b.length = 2e9; },"
                             "function () { new VByteArray(2e9); }, function () { b.repeated(2e9); }, function () { b.insert(2e9, b); }].every(function (f) { return fallo(f) == 'RangeError'; })"
                             "+ b.replace(-9, 1, b).toLatin1String() + b[-1]", "trueaundefined");
    // append('text') adds nothing, because a plain string isn't a VByteArray. The steps give
    // "abc", then "abc !" since insert at 4 fills the gap with a space, then "aXYc !", and "XYc !"
    // without its first byte.
    Fila("chained", "bytes('b').append(bytes('c')).prepend(bytes('a')).append('text').insert(4, bytes('!')).replace(1, 1, bytes('XY')).remove(0, 1).toLatin1String()", "XYc !");
    // Without a start, lastIndexOf searches backwards from 0 and finds only the first x. With -1
    // it starts at the last byte and finds the x at 4.
    Fila("searched", "var b = bytes('x123x'), x = bytes('x'); [b.lastIndexOf(x), b.lastIndexOf(x, -1), b.indexOf(x, 1), b.count(x), b.endsWith(x)].join()", "0,4,4,2,true");
    Fila("encoded", "var b = new VByteArray; b.fromBase64(bytes('año').toBase64()); b.toLatin1String() + b.fill(65, 2).toLatin1String()", "añoAA");
    // Damaged data, as after the change of c[0], and data that were never compressed both give an
    // empty array, not an error.
    Fila("compressed", "var b = bytes('abc').repeated(99), c = b.compress(); var ok = c.uncompress().equals(b); c[0] = 127; '' + ok + c.uncompress().length + bytes('abc').uncompress().length", "true00");
    Fila("on something else", "var p = VByteArray.prototype; [p.append.call({}, bytes('a')), p.indexOf.call(1, bytes('')), p.toHex.call(new VFont).length].join()", ",-1,0");
    // The copy g changes without affecting f. As join writes the value undefined as nothing, the
    // last item is really the text "undefined", which a font made without a name has as its
    // family.
    Fila("font", "var f = new VFont('Arial'), g = new VFont(f); g.setWeight(58); g.setStyle(2); g.setLetterSpacing(1, 1.9);"
                 "[f.family(), f.bold(), g.bold(), g.italic(), g.letterSpacing(), new VFont().family()].join()", "Arial,false,true,true,1,undefined");
    Fila("font as text", "var f = new VFont('Arial'), g = new VFont('x'); f.setPointSize(31); g.fromString(f.toString()) + '' + g.pointSize() + VFont.prototype.family.call({})", "true31");
}

// --- Information -------------------------------------------------------------------------------------------------------

void tst_ObjetosScript::informacion_data()
{
    Columnas();
    Fila("kinds", "[O.TypeCasillero, O.TypeForm, O.TypeProcess, O.TypeConstant, O.TypeFromExtRecord, O.TypeAxis, O.TypeNone, VTableInfo.FieldTypeVirtualBind].join()", "17,18,34,51,82,85,-1,18");
    // Requests out of range raise nothing: they give a null object, as for the variable at index
    // 3, or a fallback such as -1 for the type of property 99.
    Fila("running object", "var o = theRoot.objectInfo(); [o.idRef(), o.type(), o.subObjectCount(O.TypeVariable), o.subObjectInfo(O.TypeVariable, 'N').id(), o.subObjectInfo(86, 0).isNull(),"
                           "o.subObjectInfo(O.TypeVariable, 3).isNull(), o.propertyData(3), o.propertyName(-1), o.propertyDataType(99), o.inputTable().id()].join()", "DATOS/P,34,3,N,true,true,1,Origen,-1,");
    Fila("compared", "var o = p.objectInfo(O.TypeTable, 0); [o.equals(t), o.equals(theRoot.objectInfo()), o.equals(null), o.iconPath()].join()", "true,false,false,qrc:///Resources/mo_tabla.png");
    // Fields are numbered from 0 in the order in which Prepara adds them. The maximum is the
    // largest signed 32-bit integer, 2147483647, with the two decimals of N.
    Fila("fields", "var n = t.findField('N'); [t.fieldCount(), n, t.fieldId(2), t.fieldType(n), t.fieldDecimals(n), t.fieldMaximumValue(n), t.fieldObjectType(n),"
                   "t.fieldParentFieldNumber(n), t.fieldType(-1), t.fieldName('X'), t.fieldBoundedTableInfo(9).id()].join()", "3,1,FECHA,6,2,21474836.47,-1,-1,-1,,");
    Fila("indexes", "[t.indexCount(), t.indexType(0), t.indexType(1), t.findIndex(t.indexId(0)), t.pluralCount(), t.findPlural('X'), t.pluralBoundedIndexInfo(0).isNull()].join()", "1,3,-1,0,0,-1,true");
    Fila("project", "[p.alias(), p.type(), p.tableCount(), p.allTableInfo(0).id(), p.allObjectCount(86), p.objectInfo(O.TypeProcess, 'P').isNull(), p.legacyProjectInfo(0).isNull()].join()", "DATOS,0,1,FICHAS,0,false,true");
    // A result that is a plain boolean becomes the text 1, whereas inside a join or a
    // concatenation it reads true.
    Fila("unused", "p.unUsedObjects().some(function (o) { return o.id() == 'P'; })", "1");
    // A failed load, here with another second argument or half of the data, leaves q without an id
    // and able to try again. After a successful load, another one is refused.
    Fila("image of a box", "var q = new VProjectInfo, d = p.saveToData(); [q.isNull(), q.loadFromData(d, 2), q.loadFromData(d.left(d.length / 2), 0), q.id(), q.loadFromData(d, 0),"
                           "q.tableInfo('FICHAS').fieldCount(), q.loadFromData(d, 0), theApp.projectInfo('X').loadFromData(d, 0)].join()", "false,false,false,,true,3,false,false");
    Fila("bank", "var b = p.bankInfo(), f = b.itemInfo('f.js'); [b.isDir(), b.count(), b.parentItemInfo().isNull(), b.itemInfo('F.JS').isNull(), f.extension(),"
                 "f.contentText().substr(0, 8), f.content()[0], f.itemInfo(0).isNull()].join()", "true,1,true,true,js,function,102,true");
}

void tst_ObjetosScript::informacion()
{
    // The "indexes" row needs exactly this one index: it expects a count of 1 and -1 as the type
    // of index 1.
    m_tabla->Indice(EMITipoIndice::AceptaRepetidas, {0});
    CorreFila("var O = VObjectInfo, p = theApp.mainProjectInfo(), t = p.tableInfo(0);");
}

// Each map object has a single information object, whichever thread creates it. It is deleted with the map object.
// Its cached values follow changes of the box.
void tst_ObjetosScript::informacionUnica()
{
    VCMapObjeto *pConstante = m_tabla->pCaja->NewObjeto(EMITipoMapObjeto::Constante);
    // The two calls of GetObjectInfo may overlap, so both threads can be the one that creates the
    // object. They must still end up with the same address.
    auto deOtroHilo = std::async(std::launch::async, [=] { return pConstante->GetObjectInfo(); });
    const QPointer<QObject> pInfo = pConstante->GetObjectInfo();
    QCOMPARE(deOtroHilo.get(), pInfo.data());
    // The empty text in front makes + join texts; otherwise 1 + false would be the number 1. The
    // kind 51 is VObjectInfo.TypeConstant, as the "kinds" row shows.
    const QByteArray baCuenta = "var p = theApp.mainProjectInfo(); '' + p.allObjectCount(51) + p.objectInfo(51, 0).isNull()";
    QCOMPARE(Corre(baCuenta), QString("1false"));
    m_tabla->pCaja->DeleteObjeto(pConstante);
    QVERIFY(!pInfo);
    QCOMPARE(Corre(baCuenta), QString("0true"));
}

// --- theApp ------------------------------------------------------------------------------------------------------------

void tst_ObjetosScript::aplicacion_data()
{
    Columnas();
    Fila("digests", "[theApp.calcHash('a', VApp.Md5), theApp.calcHash('', VApp.Sha3_256).substr(0, 8), theApp.calcHash('a', 11)].join()", "0CC175B9C0F1B6A831C399E269772661,C5D24601,");
    // The comparison comes before &&, so the script returns "/b0" if both lists of paths are equal
    // and false if not. The 0 is the length of the list for the unknown kind 99.
    Fila("paths", "theApp.getPaths(VApp.AppLocalDataPath).join() == theApp.getPaths(VApp.DataPath).join() && theApp.cleanPath('/a/../b') + theApp.getPaths(99).length", "/b0");
    Fila("drives", "[theApp.loadDrives(), theApp.driveAt(0).isRoot(), theApp.driveAt(theApp.drivesCount())].join()", "true,true,");
    // wait(-1) has to return at once, or the row would never end.
    Fila("machine", "theApp.wait(-1); [theApp.stripHtml('<b>a</b>'), theApp.sysInfo() === theApp.sysInfo(), theApp.supportedPaperSizes('none').length, theApp.focusDataView()].join()", "a,true,0,");
    // With no server, the calls answer with defaults. A global variable that doesn't exist reads
    // as true, as empty and as 0, depending on the function that asks.
    Fila("without a server", "[theApp.globalVarToBool('x'), theApp.isGlobalVarEmpty('x'), theApp.globalVarToInt('x'), theApp.globalVarArrayToString('x', 1), theApp.userName(),"
                             "theApp.getBasket('x', null), theApp.projectInfo('x').isNull(), theApp.staticTableItemId('x/y', 0)].join()", "true,true,0,,username,true,true,");
}

void tst_ObjetosScript::aplicacionEnFormulas()
{
    VCMapObjeto *pConstante = m_tabla->pCaja->NewObjeto(EMITipoMapObjeto::Constante);
    pConstante->SetIdentificador(VCIdentificadorPrimario("SALUDO"), false);
    VCStringsMapIdiomas textos("Hola");
    // The formula below asks for this text by the number 37, the value of QLocale::French. Without
    // a number it gets the default text.
    textos.m_aszTextos[VCStringsMapIdiomas::KeyLocale(QLocale::French)] = "Salut";
    pConstante->SetNombres(textos);
    VCCalculador calculador(m_tabla->pTabla);
    // The final "undefined" shows that scripts in formulas don't have VByteArray, which scripts of
    // processes do.
    const VCFormula formula("/*JAVASCRIPT*/theApp.constant('DATOS/SALUDO') + theApp.constant('DATOS/SALUDO', 37) + theRegister.tableInfo().id() + typeof VByteArray");
    QCOMPARE(calculador.Calcular(formula).GetTexto(), QString("HolaSalutFICHASundefined"));
    QCOMPARE(getClasesImportables().join(' '), QString("VQuery VProcess VFinder VXmlReader VXmlWriter VDir VFile VTextFile VImage XMLHttpRequest VSqlDatabase VSettings"));
}

// --- Files and XML -----------------------------------------------------------------------------------------------------

void tst_ObjetosScript::ficheros_data()
{
    Columnas();
    // The length argument limits what is written but can't exceed the data: 0 writes nothing, and
    // 3 writes the two bytes of "ef". The size is thus 5 + 2 = 7. The huge read returns just the
    // four bytes left after the first line.
    Fila("bytes", "f.open(3); var r = [f.write(bytes('ab\\ncd')), f.write(bytes('x'), 0), f.write(bytes('ef'), 3)]; f.seek(0);"
                  "r.concat(f.readLine().length, f.read(2e9).toLatin1String(), f.atEnd(), f.info().size(), f.info() === f.info()).join()", "5,0,2,3,cdef,true,7,true");
    // From 511 only the low byte, 255, is kept; read as a signed -1, it shows as the unsigned
    // 4294967295. The buffer has 1024 bytes, so writeBuffer(5000) writes 1024, and after
    // seek(1014) the first read gets 10 and the next 0.
    Fila("buffer", "f.open(3); f.setBufferAt(0, 511); f.setBufferAt(2000, 1); f.setBufferAt(-1, 1); var r = [f.bufferAt(0), f.bufferSize(), f.writeBuffer(0), f.writeBuffer(5000)];"
                   "f.seek(1014); r.concat(f.readBuffer(), f.readBuffer(), fallo(function () { f.setBufferAt(2e9, 1); })).join()", "4294967295,1024,0,1024,10,0,RangeError");
    // An unknown codec leaves the former one in place. The size proves it: in ISO-8859-1 the five
    // characters take 5 bytes, while UTF-8 would need 6.
    Fila("text", "var t = new VTextFile(dir + '/a.txt'); t.setCodec('ISO-8859-1'); t.setCodec('none'); t.open(2); t.write('año\\nb'); t.close(); t.open(1);"
                 "[t.size(), t.codec(), t.readLine(), t.readAll(), t.error(), new VTextFile().open(1)].join()", "5,ISO-8859-1,año,b,0,false");
    // The lone byte F1 isn't valid UTF-8 here but must still be read as ñ. Writing a euro sign
    // then works while no codec is set, but with ISO-8859-1, which lacks that character, it ends
    // in error 2.
    Fila("text that names no encoding", "f.open(2); f.write(bytes('Pe\\xF1a')); f.close(); var t = new VTextFile(dir + '/a.txt'); t.open(1); var r = [t.readAll()]; t.close();"
                                        "t.open(2); t.write(r[0] + ' 5 €'); r.push(t.error()); t.close(); t.open(1); r.push(t.readAll()); t.close();"
                                        "t.setCodec('ISO-8859-1'); t.open(2); t.write('5 €'); r.concat(t.error()).join()", "Peña,0,Peña 5 €,2");
    // On Linux, writing to /dev/full fails for lack of space. The text file is asked for its error
    // after close, so close must not lose it.
    Fila("full disk", "var l = new VFile('/dev/full'), t = new VTextFile('/dev/full'); l.open(2); t.open(2); t.write('a'); t.close();"
                      "[l.write(bytes('a')), l.error() != 0, t.error() != 0].join()", "-1,true,true");
    Fila("why not", "var n = new VFile(dir + '/none'); f.open(2); f.close(); [n.remove(), n.error(), n.copy(dir + '/b.txt'), n.error() != 0, f.copy(dir + '/a.txt'), f.error() != 0].join()",
         "false,9,false,true,false,true");
    // The file filter leaves out the folder b.txt, so the first count is 1. The refresh finds
    // c.txt as well but invalidates the entry e taken before it. The unfiltered load counts 5:
    // a.txt, b.txt, c.txt and the two dot entries. mkpath accepts an existing folder but not an
    // existing file.
    Fila("folder", "var d = new VDir(dir), r = [d.load(VDir.FilterAllEntries | VDir.FilterNoDotAndDotDot), d.entryAt(0)]; f.open(2); d.mkdir('b.txt');"
                   "r.push(d.load(['*.txt'], VDir.FilterFiles), d.count()); var e = d.entryAt(0); r.push(e.fileName()); f.copy(dir + '/c.txt'); d.refresh();"
                   "r.concat(d.count(), fallo(function () { e.exists(); }), d.load(), d.count(), d.mkpath('b.txt'), d.mkpath('a.txt')).join()",
         "false,,true,1,a.txt,2,Error,true,5,true,false");
    Fila("settings", "var s = new VSettings('Prueba', 'Scripts'); s.setValue('k', 7); [new VSettings('Prueba', 'Scripts').value('k'), s.value('x', 'd'), typeof s.value('x')].join()", "7,d,undefined");
}

void tst_ObjetosScript::ficheros()
{
    // importClass has to run before the class is used. The file itself doesn't exist until a
    // script opens it for writing, which the "folder" row relies on.
    CorreFila(Carpeta() + "['VFile', 'VTextFile', 'VDir', 'VSettings'].forEach(importClass); var f = new VFile(dir + '/a.txt');");
}

void tst_ObjetosScript::xml_data()
{
    Columnas();
    // Two of the three records that xml adds are written: the cleared one is missing, and the
    // second has lost its vertical tab. The formula doubles N, giving 2 and 4.
    Fila("written", "w.setAutoFormatting(false); w.setDocType('d'); w.addInitialTag('t'); w.addFormula('f', '#N * 2'); w.writeToString()",
         "<?xml version=\"1.0\" encoding=\"UTF-8\"?><!DOCTYPE d><t><row><n>a&amp;&lt;</n><f>2</f></row><row><n>añ</n><f>4</f></row></t>\n");
    Fila("in UTF-16", "w.setCodec('UTF-16'); w.addInitialTag('t'); /añ<\\/n>\\s*<\\/row>\\s*<\\/t>/.test(w.writeToString())", "1");
    // Setting f to null and collecting before the first read shows that the reader keeps its file
    // alive.
    Fila("read back", "w.addInitialTag('t'); var t = '' + w.writeFile(dir + '/a.xml'), f = new VFile(dir + '/a.xml'); f.open(1); r.setFile(f); f = null; gc();"
                      "while (!r.atEnd()) if (r.readNext() == VXmlReader.StartElement && r.name() == 'n') t += r.readElementText(); t + r.hasError()", "truea&<añfalse");
    Fila("not written", "[w.writeFile('/dev/full'), w.writeFile(dir + '/no/a.xml'), new VXmlWriter(3).writeFile(dir + '/a.xml'), new VXmlWriter().writeToString()].join()", "false,false,false,");
    // Running out of data in the middle of a tag gives error 4 but isn't final. After the second
    // piece the reader goes on: 4 for the start of a, 1 as the value of b, 5 for its end and 3 for
    // the end of the document.
    Fila("in pieces", "r.addDataString('<a b'); while (!r.atEnd()) r.readNext(); var e = r.error(); r.addDataBuffer(bytes('=\"1\"/>'));"
                      "[e, r.readNext(), r.attributeValue('b'), r.readNext(), r.readNext()].join()", "4,4,1,5,3");
    // Each entity doubles the one before it, so e29 stands for 2^29 times "ha", over a thousand
    // million characters. The reader has to stop with an error instead of building that text.
    Fila("nested entities", "var d = '<!DOCTYPE a [<!ENTITY e0 \"ha\">'; for (var i = 1; i < 30; i++) d += '<!ENTITY e' + i + ' \"&e' + (i - 1) + ';&e' + (i - 1) + ';\">';"
                            "r.addDataString(d + ']><a>&e29;</a>'); r.readNextStartElement(); r.readElementText(); r.hasError()", "1");
    // The text stays empty and an error is set, so the file that the entity names isn't inserted.
    Fila("outside entities", "r.addDataString('<!DOCTYPE a [<!ENTITY e SYSTEM \"file:///etc/passwd\">]><a>&e;</a>'); r.readNextStartElement(); r.readElementText() + r.hasError()", "true");
}

void tst_ObjetosScript::xml()
{
    ListaPrueba lista(m_tabla->pTabla);
    VCRegistro registro(m_tabla->pTabla);
    int n = 0;
    for (char const *szNombre : {"a&<", "añ\v", "borrada"}) {      // XML has no way to write the vertical tab
        registro.SetCampo(0, QString(szNombre));
        registro.SetCampo(1, VCDecimal(++n));
        lista.Agrega(registro);
    }
    // Has to follow the loop, since it clears the record added last, "borrada", while the list
    // still counts it.
    FichaPrueba::fichas[m_tabla->pTabla].last().clear();
    VCKorlanRegisterListObjectForScript deScript(&lista, nullptr);
    CorreFila(Carpeta() + "['VFile', 'VXmlReader', 'VXmlWriter'].forEach(importClass); var r = new VXmlReader, w = new VXmlWriter(theSender); w.addField('n', 'NOMBRE');",
              &deScript);
}

// --- Editing -----------------------------------------------------------------------------------------------------------

void tst_ObjetosScript::edicion()
{
    VCSitio *pSitio = GetEstibador()->NewSitioLocal("Guiones", false, QString());
    VCEditSolutionForScript solucion(pSitio, nullptr);
    int nNuevos = 0;
    connect(&solucion, &VCEditSolutionForScript::nuevoMapObjeto, this, [&] { nNuevos++; });
    // The id is stored in capitals, and 37 selects the French name. A field can't be made directly
    // in a project, nor the same project added twice. After the first save, a plain save() gives
    // false, even after setName, but save(true) works. The edits after that have no effect:
    // setId('OTRA') leaves CLIENTES, and the attempts to create something return nothing.
    QCOMPARE(Corre("var O = VObjectInfo, d = theSender.newProjectDat('Ventas'), a = theSender.newProjectApp('App'), i = d.projectInfo(), r = [];"
                   "d.setAlias('V'); d.setCurrentFolder(d.newFolder('F')); var t = d.newObject(O.TypeTable), c = t.newSubObject(O.TypeField);"
                   "t.setId('clientes'); t.setProperty(0, 'Cliente'); t.setProperty(0, 'Client', 37); r.push(c.setProperty(7, VTableInfo.FieldTypeDate), c.setProperty(99, 1));"
                   "d.setCurrentScriptFolder(d.newScriptFolder('js')); d.newScriptFile('a.js').setText('ñ');"
                   "r.push(i.name(), i.version(), t.objectInfo().idRef(), t.objectInfo().singleName(), t.objectInfo().singleName(37), i.bankInfo().itemInfo('js').itemInfo(0).contentText());"
                   "r.push(d.newObject(O.TypeField), a.addLegacyProject(i), a.addLegacyProject(i), d.addLegacyProject(a.projectInfo()));"
                   "var g = a.newObject(O.TypeGrid); r.push(g.setTable(i.id(), 'CLIENTES'), g.objectInfo().inputTable().id(), a.projectInfo().allTableCount());"
                   "r.push(d.save(), d.save()); t.setName('x'); r.push(d.save()); t.setComments('y'); r.push(d.save(true));"
                   "t.setId('OTRA'); r.concat(d.newObject(O.TypeTable), t.newSubObject(O.TypeField), c.setProperty(7, 0), d.newScriptFile('b'), t.objectInfo().id()).join()", &solucion),
             QString("true,false,Ventas,1.0,V/CLIENTES,Cliente,Client,ñ,,true,false,false,true,CLIENTES,1,true,false,false,true,,,false,,CLIENTES"));
    // The table and the grid count. The field made inside the table doesn't, nor do the refused
    // calls of newObject.
    QCOMPARE(nNuevos, 2);
    GetEstibador()->DeleteAllCajasAplicacion();
    QCOMPARE(solucion.children().size(), 1);              // the object that edited the deleted box is deleted, too
}

QTEST_MAIN(tst_ObjetosScript)
#include "tst_objetosscript.moc"
