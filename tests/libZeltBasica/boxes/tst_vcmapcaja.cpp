/*
 * Tests the boxes that hold the objects of a project: the lock, the project tree, inheritance,
 * copies, passwords and the binary image. A box accepts changes only while m_bBloqueada is set, so
 * most tests set it first, directly or through Llena(). Imagen() writes a box to memory and
 * Carga() reads it back. The tests with cut or changed data start from such an image, while
 * formatosAntiguos() writes its data by hand.
 */
#include "boxes/files/vcbankfile.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "libZeltBasica/imagenes.h"
#include "model/values/vcenumlist.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcmapobjeto.h"
#include <QLoggingCategory>
#include <QSet>
#include <QtTest/QTest>

using NoBloqueada = char const *;
static constexpr auto Tabla = EMITipoMapObjeto::Tabla;

class tst_VCMapCaja : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { QLoggingCategory::setFilterRules("default.warning=false"); }   // hides Qt's warnings about damaged data
    void identificadores();
    void soloBajoBloqueo();
    void arbolDelProyecto();
    void recientes();
    void herencia();
    void copia();
    void password();
    void imagen();
    void imagenesCortadas();
    void objetoCortado();
    void bytesCambiados();
    void formatosAntiguos_data();
    void formatosAntiguos();
    void cabeceraDeTareas();
};

static QByteArray Imagen(VCMapCaja const &caja)
{
    QByteArray ba;
    VCFlujo flujo(&ba, QIODevice::WriteOnly);
    caja.SaveBinary(flujo);
    return ba;
}

static bool Carga(VCMapCaja &caja, QByteArray const &ba)
{
    // Each load gets its own stream at the first byte, so one image can be loaded many times.
    VCFlujo flujo(ba);
    return caja.LoadBinary(flujo);
}

// Fills a box with a little of everything that it can contain.
static void Llena(VCMapCaja &caja)
{
    // Has to come first, because NewObjeto(), SetPassword() and others throw without the lock. The
    // box is still locked when the caller gets it back.
    caja.m_bBloqueada = true;
    caja.m_szID = "k3v9x2.kcd";
    caja.m_szAlias = "DATOS";
    caja.m_szNombre = "Datos generales";
    caja.m_szVersion = "2";
    // This list and the next two belong together: the same index is the same inherited box.
    caja.m_aIDCajasHeredadas = QStringList {"otra.kcd"};
    caja.m_aNombresCajasHeredadas = QStringList {"Otra"};
    caja.m_aVersionesCajasHeredadas = QStringList {"1"};
    QImage icono(2, 2, QImage::Format_RGB32);
    icono.fill(Qt::red);
    // Only this size gets an icon. imagen() checks that the other two are still missing after
    // loading.
    caja.m_imgIcono32.SetImage(icono);
    caja.m_gestorPaletas.m_mapPaletas["Corporativa"] = QPalette(Qt::blue);
    caja.addDefineFont("Titulos", QFont("Arial", 12));
    caja.AddIdioma(QLocale("es_ES"));
    caja.SetPassword("secreta");
    VCMapObjeto *pTabla = caja.NewObjeto(Tabla);
    pTabla->SetNombre("Clientes");
    pTabla->NewObjeto(EMITipoMapObjeto::Campo);
    caja.m_bankDir.NewItemFile("a.js")->m_baContenido = "hola";
    // The root folder of the files bears the ID of its box. The constructor sees to that, but the
    // ID was replaced above.
    caja.m_bankDir.m_szNombre = caja.m_szID;
}

void tst_VCMapCaja::identificadores()
{
    // The set drops duplicates, so it reaches 3000 only if no ID occurs twice.
    QSet<QString> ids;
    for (int i = 0; i < 3000; i++)                                   // many in the same millisecond
        ids.insert(VCMapCajaDatos().m_szID);
    QCOMPARE(ids.size(), 3000);
    const VCMapCajaAplicacion caja;
    QVERIFY(caja.m_szID.endsWith(".kca"));
    QCOMPARE(caja.m_bankDir.m_szNombre, caja.m_szID);
    QCOMPARE(VCMapCaja::GetTipoCajaFromID("x.kcD"), VCMapCaja::CajaAplicacion);
    // The base class gets no ID of its own, unlike the two kinds of box above.
    QVERIFY(VCMapCaja().m_szID.isEmpty());
}

void tst_VCMapCaja::soloBajoBloqueo()
{
    VCMapCajaDatos caja;
    // Kept for comparison, so the check below holds whatever a new box has in this field.
    const QByteArray baPassword = caja.m_baPassword;
    // What is thrown is a plain C string, so the type to catch is char const *.
    QVERIFY_EXCEPTION_THROWN(caja.NewObjeto(Tabla), NoBloqueada);
    QVERIFY_EXCEPTION_THROWN(caja.SetPassword("x"), NoBloqueada);
    QVERIFY_EXCEPTION_THROWN(caja.addDefineFont("x", QFont()), NoBloqueada);
    QVERIFY_EXCEPTION_THROWN(caja.AddIdioma(QLocale("fr")), NoBloqueada);
    QVERIFY_EXCEPTION_THROWN(caja.m_bankDir.NewItemFile("x"), NoBloqueada);
    QVERIFY_EXCEPTION_THROWN(caja.NewCarpetaProyecto(), NoBloqueada);
    // A refused change must leave no trace. This fails if a method changes something first and
    // looks at the lock afterwards.
    QVERIFY(!caja.IsModified() && caja.m_mapDefinesFont.isEmpty() && caja.m_aIdiomas.isEmpty());
    QVERIFY(caja.m_bankDir.GetItems().isEmpty() && caja.m_baPassword == baPassword && !caja.m_carpetaProyecto.GetNumeroItems());
    caja.m_bBloqueada = true;
    // The same call that threw before now works, and a change in the files marks the whole box as
    // modified.
    caja.m_bankDir.NewItemFile("x");
    QVERIFY(caja.IsModified());
}

void tst_VCMapCaja::arbolDelProyecto()
{
    VCMapCajaDatos caja;
    caja.m_bBloqueada = true;
    VCProyectoCarpeta *pCarpeta = caja.NewCarpetaProyecto();
    // New objects go into this folder of the project tree.
    caja.m_pItemProyectoActual = pCarpeta;
    VCMapObjeto *pTabla = caja.NewObjeto(Tabla);
    QCOMPARE(pCarpeta->GetNumeroItems(), 1);
    QVERIFY(pTabla->SetIdentificador(VCIdentificadorPrimario("CLIENTES"), false));
    // The tree finds its items by identifier, so it has to follow when an object gets another one.
    QVERIFY(pCarpeta->GetItem(Tabla, VCIdentificadorPrimario("CLIENTES")));
    caja.m_carpetaProyecto.DeleteCarpeta(pCarpeta);                  // the current folder: new objects are now added to the root
    QVERIFY(caja.NewObjeto(Tabla));
    // The new table is the only item in the root. pTabla lost its folder but still exists in the
    // box.
    QCOMPARE(caja.m_carpetaProyecto.GetNumeroItems(), 1);
    caja.AseguraAllObjetosEnProyecto();
    QCOMPARE(caja.m_carpetaProyecto.GetNumeroItems(), 2);            // a new folder for the table that was in none
    QList<VCMapObjeto *> objetos;
    caja.GetAllObjetosCarpetaProyecto(&caja.m_carpetaProyecto, objetos);
    QCOMPARE(objetos.size(), 2);
    caja.DeleteObjeto(pTabla);
    // The method appends to the list, so the two objects found before have to go first.
    objetos.clear();
    caja.GetAllObjetosCarpetaProyecto(&caja.m_carpetaProyecto, objetos);
    // Deleting an object also takes its item out of the project tree.
    QCOMPARE(objetos.size(), 1);
}

void tst_VCMapCaja::recientes()
{
    VCMapCajaDatos caja;
    caja.m_bBloqueada = true;
    QList<VCMapObjeto *> tablas;
    for (int i = 0; i < 30; i++) {
        tablas += caja.NewObjeto(Tabla);
        tablas.last()->SetModified();
    }
    // 30 tables were modified, but only the last 25 are kept, with the latest first.
    QCOMPARE(caja.GetLastObjetosModificados().size(), 25);
    QCOMPARE(caja.GetLastObjetosModificados().first(), tablas.last());
    caja.DeleteObjeto(tablas.last());
    // The deleted table had index 29. It must leave the list, which would otherwise keep a pointer
    // to an object that is gone, and 28 moves to the front.
    QCOMPARE(caja.GetLastObjetosModificados().first(), tablas.at(28));
}

void tst_VCMapCaja::herencia()
{
    VCMapCajaDatos aCajas[4];                                        // 0 inherits 1 and 2, both inherit 3, 3 inherits 0
    // Sets the IDs and the pointers of the inherited boxes in the same order, as no registry
    // connects the boxes here.
    const auto Hereda = [&](int n, QList<int> const &de) {
        for (const int m : de) {
            aCajas[n].m_aIDCajasHeredadas += aCajas[m].m_szID;
            aCajas[n].m_aCajasHeredadas += &aCajas[m];
        }
    };
    Hereda(0, {1, 2});
    Hereda(1, {3});
    Hereda(2, {3});
    Hereda(3, {0});
    for (int i = 0; i < 4; i++) {
        aCajas[i].m_bBloqueada = true;
        aCajas[i].m_szNombre = QString::number(i);
        aCajas[i].NewObjeto(Tabla);
        // The font has the same name in each box. Four entries at the end show that the keys tell
        // the boxes apart.
        aCajas[i].addDefineFont("F", QFont());
    }
    VCMapCaja::ListaObjetos objetos;
    aCajas[0].GetAllObjetos(Tabla, objetos);
    QString szOrden;
    for (VCMapObjeto const *p : qAsConst(objetos))
        szOrden += p->GetCaja()->m_szNombre;
    // Goes down before it goes on: 0, then 1 and its 3, and last 2. Each box counts once, so 3
    // isn't repeated under 2 and the way from 3 back to 0 ends there.
    QCOMPARE(szOrden, QString("0132"));
    QList<VCMapCaja const *> cajas;
    aCajas[0].GetAllCajasHeredadas(cajas);
    // The first box isn't added at the start. It is in the list only because 3 inherits it.
    QCOMPARE(cajas, (QList<VCMapCaja const *> {&aCajas[1], &aCajas[3], &aCajas[0], &aCajas[2]}));
    QVERIFY(aCajas[0].HeredasDeLaCaja_Recursivo(aCajas[3].m_szID) && !aCajas[0].HeredasDeLaCaja_Recursivo("x"));
    QMap<QString, QFont> fuentes;
    aCajas[0].CargaAllDefinesFontUid(fuentes);
    QCOMPARE(fuentes.size(), 4);

    VCEnumList lista;
    aCajas[0].GetAllObjetosIdTotal(Tabla, lista, true);
    // The last argument puts the entry for no object first. The texts after it are the identifier
    // and the name of the box, here "0" for the first one.
    QCOMPARE(lista.m_aszTextos.mid(0, 2), (QStringList {".Ninguno", "TABLA@0"}));
    // The first entry holds another type than the rest, so code that reads the values must not
    // expect a VCIdentificadorTotal in each.
    QCOMPARE(lista.m_aValores.at(0).typeName(), "VCIdentificadorRef");
    QVERIFY(lista.m_aValores.at(1).value<VCIdentificadorTotal>() == VCIdentificadorTotal(Tabla, objetos.at(0)->GetFullID()));
}

void tst_VCMapCaja::copia()
{
    VCMapCajaDatos caja;
    Llena(caja);
    VCMapCajaDatos copia(caja), asignada;
    // A copy doesn't take over the lock, nor the list of recent objects, which belong to the other
    // box.
    QVERIFY(!copia.m_bBloqueada && copia.m_bCajaCompleta && copia.GetLastObjetosModificados().isEmpty());
    asignada = copia;                                                // works although neither box is locked
    // The cast selects the comparison of the base class, which is about the objects. The other
    // members are checked one by one below.
    QVERIFY(static_cast<VCContenedorMapObjetos &>(asignada) == caja);
    QCOMPARE(asignada.m_szID, caja.m_szID);
    QVERIFY(asignada.IsPassword("secreta"));
    QCOMPARE(asignada.m_carpetaProyecto.GetNumeroItems(), 1);
    QVERIFY(asignada.m_bankDir.GetItem("a.js"));
}

void tst_VCMapCaja::password()
{
    VCMapCajaDatos caja;
    // Without a password the empty text is accepted, but that doesn't count as a password having
    // been entered.
    QVERIFY(!caja.TienePassword() && caja.IsPassword("") && !caja.IsOKIntroPassword());
    // Works without the lock, which SetPassword() needs.
    caja.AutoProteger();
    QVERIFY(caja.TienePassword() && caja.EsAutoProtegida());
    caja.QuitarAutoProteger();
    caja.m_bBloqueada = true;
    caja.SetPassword("uno");
    QVERIFY(caja.TienePassword() && caja.IsOKIntroPassword() && caja.IsPassword("uno") && !caja.IsPassword("dos"));
    QVERIFY(!caja.EsAutoProtegida());
    // 2 + 17 + 1 = 20 bytes, with a zero at both ends and 0xFF inside. Treating them as text would
    // cut or change them. The literal is split because the digits would otherwise belong to the
    // \xFF.
    caja.m_baPassword = QByteArray("\0\xFF""12345678901234567", 19) + '\0';
    QVERIFY(caja.ComparaPasswordEncriptada(caja.GetPassword()));
    // Setting the empty text takes the password away.
    caja.SetPassword("");
    QVERIFY(!caja.TienePassword());
}

void tst_VCMapCaja::imagen()
{
    VCMapCajaDatos caja, leida;
    Llena(caja);
    const QByteArray ba = Imagen(caja);
    // The image begins with ca1a, the stream version 0x11 = 17 in four bytes and the format 8. Old
    // boxes are recognised by these seven bytes, so they must not change by accident.
    QCOMPARE(ba.left(7).toHex(' '), QByteArray("ca 1a 00 00 00 11 08"));
    leida.SetUsuarioBloqueo("ana");
    QVERIFY(Carga(leida, ba));
    // The image doesn't bring the lock of the saved box with it, and loading clears the user who
    // was set before.
    QVERIFY(!leida.m_bBloqueada && leida.GetUsuarioBloqueo().isEmpty());
    QVERIFY(static_cast<VCContenedorMapObjetos &>(leida) == caja);
    QCOMPARE(leida.m_szAlias, caja.m_szAlias);
    QCOMPARE(leida.m_aVersionesCajasHeredadas, caja.m_aVersionesCajasHeredadas);
    QCOMPARE(leida.GetMainIco(32)->GetImage().pixelColor(1, 1), QColor(Qt::red));
    QVERIFY(!leida.GetMainIco(64) && !leida.GetMainIco(16));
    QCOMPARE(leida.findDefineFont("Titulos")->pointSize(), 12);
    QVERIFY(leida.m_gestorPaletas.getPaleta("Corporativa"));
    QCOMPARE(leida.m_aIdiomas, caja.m_aIdiomas);
    QVERIFY(leida.IsPassword("secreta"));
    QVERIFY(leida.m_carpetaProyecto.TienesObjetos());
    QCOMPARE(static_cast<VCBankFile *>(leida.m_bankDir.GetItem("a.js"))->m_baContenido, QByteArray("hola"));

    // The start of the same image is enough for the name, and the base class can read it without
    // the objects.
    VCMapCaja cabecera;
    VCFlujo flujo(ba);
    QVERIFY(cabecera.LoadBinaryInfoDir(flujo));
    QCOMPARE(cabecera.m_szNombre, caja.m_szNombre);
    leida.m_bBloqueada = true;                                       // loading doesn't change the lock
    QVERIFY(Carga(leida, ba) && leida.m_bBloqueada);
}

void tst_VCMapCaja::imagenesCortadas()
{
    VCMapCajaDatos caja;
    Llena(caja);
    const QByteArray ba = Imagen(caja);
    // Each shorter piece of the image has to be refused, and the message gives the length that
    // wasn't. The loop ends before the length without the last four bytes, which is valid and is
    // loaded below.
    for (int i = 0; i < ba.size() - 4; i++) {
        VCMapCajaDatos leida;
        QVERIFY2(!Carga(leida, ba.left(i)), qPrintable(QString::number(i)));
    }
    VCMapCajaDatos sinFinal;
    QVERIFY(Carga(sinFinal, ba.left(ba.size() - 4)));                // older versions didn't write the last number
}

// The refused object has the same identifier as a table of the box. This table must stay in its project folder.
void tst_VCMapCaja::objetoCortado()
{
    VCMapCajaDatos caja;
    Llena(caja);
    VCMapObjeto const *pTabla = caja.GetSubcaja(Tabla)->first();
    QByteArray baImagen;
    VCFlujo escrito(&baImagen, QIODevice::WriteOnly);
    pTabla->SaveBinary(escrito);
    // Only the end is missing, so the load fails after most of the object has been read. Undoing
    // it by identifier instead of by object would take out the wrong one.
    const QByteArray baCortada = baImagen.chopped(3);
    VCFlujo flujo(baCortada);
    QVERIFY(!caja.LoadBinaryNewObjeto(Tabla, flujo));
    QVERIFY(caja.m_carpetaProyecto.GetItem(Tabla, pTabla->GetIdentificador()));
}

void tst_VCMapCaja::bytesCambiados()
{
    VCMapCajaDatos caja;
    Llena(caja);
    const QByteArray ba = Imagen(caja);
    static constexpr int anMascaras[] = {0x01, 0x80, 0xFF};
    for (int i = 0; i < ba.size(); i++) {
        QByteArray baMala = ba;
        // One byte changes in each round, in turn its lowest bit, its highest bit or all of them.
        // Some changes do no harm, for example in a name, so loading may succeed.
        baMala[i] = char(baMala.at(i) ^ anMascaras[i % 3]);
        VCMapCajaDatos leida;
        if (Carga(leida, baMala))                                    // a box that loads can also be saved
            QVERIFY(!Imagen(leida).isEmpty());
    }
}

void tst_VCMapCaja::formatosAntiguos_data()
{
    QTest::addColumn<int>("formato");
    QTest::addColumn<int>("version");
    QTest::addColumn<bool>("vale");
    for (int i = 0; i <= 8; i++)
        QTest::addRow("format %d", i) << i << 17 << true;
    // 8 is the newest format, so 9 must be refused.
    QTest::newRow("format 9") << 9 << 17 << false;
    QTest::newRow("stream 6") << 8 << 6 << false;
    // 7 is the lowest stream version that is accepted. The highest is the one the Qt library was
    // compiled with, and the last row goes one beyond it.
    QTest::newRow("stream 7") << 8 << 7 << true;
    QTest::newRow("the library's own stream") << 8 << int(QDataStream::Qt_DefaultCompiledVersion) << true;
    QTest::newRow("a newer stream") << 8 << QDataStream::Qt_DefaultCompiledVersion + 1 << false;
}

// Writes the data value by value, as the versions with that format did.
void tst_VCMapCaja::formatosAntiguos()
{
    QFETCH(int, formato);
    QFETCH(int, version);
    QByteArray ba;
    VCFlujo flujo(&ba, QIODevice::WriteOnly);
    // Integers look the same in each stream version, so the header can be written before the
    // version is set. A reader needs it to know the version for the rest.
    flujo << qint16(0xCA1A) << qint32(version) << qint8(formato);
    // The stream can't write a version newer than the library. The row with the newer one has it
    // just as a number in the header.
    flujo.setVersion(qMin(version, int(QDataStream::Qt_DefaultCompiledVersion)));
    flujo << QString("a.kcd");
    if (formato >= 7)
        flujo << QString("ALIAS");
    if (formato >= 2)
        flujo << qint32(5);
    if (formato >= 3)
        flujo << QDateTime();
    flujo << QString("Nombre") << QString() << qint32(0) << QString();
    if (formato >= 4)
        flujo << QImage() << QImage();
    for (int i = 0; i < 6; i++)                                      // inherited boxes, palettes, fonts, languages
        flujo << qint32(0);
    if (formato >= 5)
        flujo << QByteArray("xxx") << QByteArray(20, 'p') << QByteArray("yy");
    flujo << quint16(0);
    if (formato >= 1)
        flujo << qint16(-1) << QByteArray("") << QColor() << QString() << quint16(0) << qint32(0);
    // A root folder with one file, "f", in it.
    if (formato >= 6) {
        flujo << qint8(0) << QString("a.kcd") << QDateTime() << qint32(0) << qint8(0) << qint32(1);
        flujo << qint8(0) << qint8(0) << QString("f") << QDateTime() << qint32(0) << qint8(0) << QByteArray(4, 0);
    }
    VCMapCajaAplicacion caja;
    // Formats below 7 don't contain the alias. This value shows that loading leaves it alone then.
    caja.m_szAlias = "antes";
    VCFlujo lectura(ba);
    QTEST(caja.LoadBinary(lectura), "vale");
    // A box that was refused at the header still has the ID from its constructor, and the checks
    // below don't apply to it.
    if (!QTest::currentTestFailed() && caja.m_szID == "a.kcd") {
        QVERIFY(lectura.atEnd());
        QCOMPARE(caja.m_szAlias, QString(formato >= 7 ? "ALIAS" : "antes"));
        // 5 is the number written above from format 2 on. Without it the box stays at 0.
        QCOMPARE(caja.m_nHistoria, formato >= 2 ? 5 : 0);
        QCOMPARE(caja.m_bankDir.GetItems().size(), formato >= 6 ? 1 : 0);
        // The numbers written for the file are all 0, so the 1 for formats 6 and 7 comes from the
        // loading code.
        if (formato >= 6)                                            // files of older boxes are all copied to the client's disk
            QCOMPARE(caja.m_bankDir.GetItems().at(0)->m_nFlags, formato <= 7 ? 1 : 0);
    }
}

void tst_VCMapCaja::cabeceraDeTareas()
{
    VCMapCajaDatos caja;
    Llena(caja);
    // A private table, which must not be written for the tasks. That is why only one table is
    // counted below.
    caja.NewObjeto(Tabla)->SetEstilos(VCMapObjeto::Privado);
    QByteArray ba;
    VCFlujo flujo(&ba, QIODevice::WriteOnly);
    caja.SaveBinaryInfoDir_AndMapObjetosParaTareas(flujo);
    VCMapCaja leida;
    leida.m_bBloqueada = true;
    VCFlujo lectura(ba);
    // The reader has to use up exactly what the writer has written.
    QVERIFY(leida.LoadBinaryInfoDir_AndMapObjetosParaTareas(lectura) && lectura.atEnd());
    QCOMPARE(leida.GetNumeroObjetos(Tabla), 1);
    // Llena() sets only the name of the table, so its identifier is still the one that NewObjeto()
    // gave it.
    QCOMPARE(leida.GetObjeto(Tabla, VCIdentificadorPrimario("TABLA"))->GetNombre(), QString("Clientes"));
}

QTEST_MAIN(tst_VCMapCaja)
#include "tst_vcmapcaja.moc"
