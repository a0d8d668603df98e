/*
 * Checks how texts become identifiers, how a number at their end is raised, and how references and
 * field paths are split into parts. An identifier is normalised when it is built, while a
 * reference is refused if its object part isn't already in that form. The tests set an earlier
 * value before calls that replace or refuse, to show what remains of it.
 */
#include "libZeltBasica/imagenes.h"
#include "model/values/vcidentificadorref.h"
#include <QtTest/QTest>

// Takes each byte as one character, so the accented letters don't depend on the encoding of the
// source file.
static QString L1(char const *psz) { return QString::fromLatin1(psz); }

class tst_Identificadores : public QObject
{
    Q_OBJECT
private slots:
    void normaliza_data();
    void normaliza();
    void numera_data();
    void numera();
    void copiaHastaElCero();
    void referencias_data();
    void referencias();
    void caminosDeCampo();
};

void tst_Identificadores::normaliza_data()
{
    QTest::addColumn<QString>("texto");
    QTest::addColumn<QString>("identificador");
    // The literal is split after F3 because a hexadecimal escape would also take in the d that
    // follows. The two blanks in the middle give a single underscore.
    QTest::newRow("blanks at both ends go") << L1(" C\xF3""digo  cliente ") << L1("CODIGO_CLIENTE");
    QTest::newRow("enye stays") << L1("a\xF1o-2024") << L1("A\xD1O_2024");
    QTest::newRow("punctuation without a meaning goes") << L1("\xBFQu\xE9?") << L1("QUE");
    QTest::newRow("separators become underscores") << L1("a,b-c.d/e:f;g") << L1("A_B_C_D_E_F_G");
    QTest::newRow("letters without a plain form go") << L1("x\xE3\xE5\xE6\xF8y\xFF\xDF") << L1("XY");
    QTest::newRow("beyond Latin-1") << QStringLiteral(u"a\u4E2Db") << L1("AB");
}

void tst_Identificadores::normaliza()
{
    QFETCH(QString, texto);
    QFETCH(QString, identificador);
    const VCIdentificadorPrimario id(texto);
    QCOMPARE(id.GetTexto(), identificador);
    QVERIFY(VCIdentificadorPrimario::IsOK(identificador));
    // A lower case text is not a valid identifier as it stands, although the constructor would
    // accept and convert it.
    QVERIFY(!VCIdentificadorPrimario::IsOK(L1("nombre")));
}

void tst_Identificadores::numera_data()
{
    QTest::addColumn<QString>("antes");
    QTest::addColumn<QString>("despues");
    QTest::newRow("none yet") << "CLIENTE" << "CLIENTE1";
    QTest::newRow("grows a digit") << "CLIENTE9" << "CLIENTE10";
    // The digits are read as a number, so 007 becomes 7 and then 8, without its zeros.
    QTest::newRow("zeros go") << "X007" << "X8";
    QTest::newRow("only digits") << "123" << "124";
    QTest::newRow("empty") << "" << "1";
    // If the digits don't fit a number, they are dropped and counting starts again at 1.
    QTest::newRow("too long for a number") << "X99999999999" << "X1";
    // One more than the largest signed 32-bit value: the sum must be made in a wider or unsigned
    // type.
    QTest::newRow("the largest number") << "X2147483647" << "X2147483648";
}

void tst_Identificadores::numera()
{
    QFETCH(QString, antes);
    VCIdentificadorPrimario id(antes);
    id.AddNumerador();
    QTEST(id.GetTexto(), "despues");
}

void tst_Identificadores::copiaHastaElCero()
{
    VCIdentificadorPrimario leido;
    // An identifier is stored like a QByteArray, a length and the bytes. All five bytes are
    // consumed, but only those before the zero are kept.
    QVERIFY(LeeImagen(ImagenDe(QByteArray("AB\0CD", 5)), leido));
    QCOMPARE(leido.GetBytes(), QByteArray("AB"));            // identifiers end at a zero byte

    const VCIdentificadorPrimario nunca;
    const VCIdentificadorPrimario copia(nunca);
    // One never set is stored as a null array, with length ffffffff; its copy is stored as an
    // empty one, with length 0.
    QCOMPARE(ImagenDe(nunca, copia).toHex(), QByteArray("ffffffff00000000"));
}

void tst_Identificadores::referencias_data()
{
    QTest::addColumn<QString>("texto");
    QTest::addColumn<bool>("vale");
    QTest::addColumn<QString>("caja");
    QTest::addColumn<QString>("id");
    QTest::addColumn<QStringList>("partes");
    QTest::newRow("box and object") << "DATOS@CLIENTES" << true << "DATOS" << "CLIENTES" << QStringList {"CLIENTES"};
    QTest::newRow("sub-object") << "DATOS@CLIENTES.NOMBRE" << true << "DATOS" << "CLIENTES_NOMBRE"
                                << QStringList {"CLIENTES", "NOMBRE"};
    // The box is trimmed and its double blank reduced to one, but it keeps its lower case, unlike
    // the object.
    QTest::newRow("blank in the box") << " mi  caja@X" << true << "mi caja" << "X" << QStringList {"X"};
    // The empty part in the middle stays in the list and the one at the end goes, while the
    // identifier has an underscore for each point.
    QTest::newRow("without a box") << "A..B." << true << "" << "A__B_" << QStringList {"A", "", "B"};
    QTest::newRow("lower case refused") << "DATOS@clientes" << false << "" << "" << QStringList();
    QTest::newRow("second at sign refused") << "A@B@C" << false << "" << "" << QStringList();
}

void tst_Identificadores::referencias()
{
    QFETCH(QString, texto);
    QFETCH(bool, vale);
    VCIdentificadorRef ref;
    // A known value first, so that a refused text can be seen to leave the reference as it was.
    QVERIFY(ref.SetID("ANTES@X"));
    QCOMPARE(ref.SetID(texto), vale);
    if (!vale) {
        QCOMPARE(ref.GetTexto(), QString("ANTES@X"));
        return;
    }
    QString szCaja;
    VCIdentificadorPrimario id;
    QStringList aszPartes;
    ref.Partir(szCaja, id);
    QTEST(szCaja, "caja");
    QTEST(id.GetTexto(), "id");
    ref.Partir(szCaja, aszPartes);
    QTEST(aszPartes, "partes");
    QVERIFY(ref.Componer(QString(), VCIdentificadorPrimario("CLIENTES")));
    // With an empty box the at sign is still written.
    QCOMPARE(ref.GetTexto(), QString("@CLIENTES"));
}

void tst_Identificadores::caminosDeCampo()
{
    QStringList aszCampos {"antes"};
    PartirIDCampo("X..Y.", aszCampos);
    // The old contents are replaced, and the empty part after the last point is dropped, as in
    // references.
    QCOMPARE(aszCampos, (QStringList {"X", "", "Y"}));
    PartirIDCampo("", aszCampos);
    // An empty path gives an empty list, not a list with one empty part.
    QVERIFY(aszCampos.isEmpty());
}

QTEST_APPLESS_MAIN(tst_Identificadores)
#include "tst_identificadores.moc"
