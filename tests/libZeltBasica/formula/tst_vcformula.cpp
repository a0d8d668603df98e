/*
 * Exercises formula text from parsing to evaluation: how it is classified, which fields and
 * references it names, how identifiers are renamed inside it, and how box identifiers turn into
 * box names and back. Table-driven tests get their rows from the matching _data slot, and several
 * use the formula itself as the row name. Most calculators here get null context, but the field
 * rename test needs real objects, so it builds a box through GetEstibador(). That store outlives a
 * single test, so tests that add boxes delete them at the end. The last two tests stress shared
 * parse results across threads and randomly damaged input.
 */
#include "azar.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "flujo.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "model/vcmapobjeto.h"
#include <QtTest>
#include <future>

// Qt Test runs these private slots in declaration order and calls a _data slot before the test it
// feeds.
class tst_VCFormula : public QObject
{
    Q_OBJECT
private slots:
    void valor();
    void clases_data();
    void clases();
    void soloCampos_data();
    void soloCampos();
    void cambiosDeNombre_data();
    void cambiosDeNombre();
    void cambiaCampo();
    void nombresDeCaja();
    void muchosHilos();
    void formulasMutadas_data() { AlAzar::Rondas(1); }
    void formulasMutadas();
};

void tst_VCFormula::valor()
{
    // A new data member that makes the object larger than 16 bytes fails here.
    QCOMPARE(sizeof(VCFormula), size_t(16));
    // Outer spaces are trimmed and inner ones kept.
    VCFormula formula(QString("  1 + 1 "));
    QCOMPARE(formula.GetFormula(), QString("1 + 1"));
    QVERIFY(formula.GetError().isEmpty());
    VCFormula copia(formula);
    QCOMPARE(&copia.GetAnalisis(), &formula.GetAnalisis());          // copies share the result of the first parse
    // The copy must drop the shared analysis instead of changing it, or the original would report
    // the error of "1 +" too.
    copia.SetFormula("1 +");
    QVERIFY(!copia.GetError().isEmpty() && formula.GetError().isEmpty() && copia != formula);
    copia.SetFormulaJavaScript("a + b");
    QCOMPARE(copia.GetFormula(), QString("/*JAVASCRIPT*/a + b"));
    QCOMPARE(copia.GetFormulaJavaScript(), QString("a + b"));
    QCOMPARE(copia.AnalizaTipoLenguaje(), 1);
    QVERIFY(copia.GetError().isEmpty());
    // The language marker is case-sensitive: in lower case the text counts as an ordinary formula,
    // type 0.
    QCOMPARE(VCFormula(QString("/*javascript*/a")).AnalizaTipoLenguaje(), 0);

    QByteArray datos;
    VCFlujo escritor(&datos, QIODevice::WriteOnly);
    escritor << VCFormula(QString("#A"));
    // Four bytes of length, counted in bytes, come before big-endian UTF-16: 00000004, then 0023
    // for '#' and 0041 for 'A'.
    QCOMPARE(datos.toHex(), QByteArray("0000000400230041"));
    VCFlujo lector(datos);
    // The target already holds a parsed "1 + 1", so reading must also replace the old analysis for
    // GetClase() to see a field.
    lector >> formula;
    QCOMPARE(formula.GetClase(), int(VCFormula::eCampo));
}

void tst_VCFormula::clases_data()
{
    QTest::addColumn<int>("clase");
    QTest::addColumn<QString>("compacto");
    QTest::addColumn<QString>("campos");
    QTest::addColumn<QString>("referencias");
    // The formula doubles as the row name, and clases() reads it back from there. Fields and
    // references are comma-joined in the order the formula reports them.
    const auto fila = [](char const *sz, int nClase, char const *szCompacto, char const *szCampos, char const *szReferencias) {
        QTest::newRow(sz) << nClase << QString(szCompacto) << QString(szCampos) << QString(szReferencias);
    };
    fila("# A", 1, "#A", "A", "");
    fila("#A.B.C", 2, "#A.B.C", "A", "");
    fila("$k3.kcd@V", 3, "$k3.kcd@V", "", "k3.kcd@V");
    fila("TOTAL", 4, "TOTAL", "", "");
    fila("@ 12", 4, "@12", "", "");
    fila("12", 0, "12", "", "");
    fila("sysListPos", 0, "sysListPos", "", "");
    // Parentheses are enough to lose the plain field class, yet A is still listed as a field.
    fila("(#A)", 0, "(#A)", "A", "");
    fila("X[1]", 0, "X[1]", "", "");
    fila("#A:isEmpty()", 0, "#A:isEmpty()", "A", "");
    fila("##X.A", 0, "##X.A", "", "");
    // Fields are listed once, by first appearance: B, then A, although #B comes again at the end.
    // Spaces inside the quoted text survive compacting.
    fila("\"a b\" + #B.C * #A + #B", 0, "\"a b\"+#B.C*#A+#B", "B,A", "");
    // A missing closing parenthesis and an unknown function don't stop the collection. A dll
    // reference is listed without its function, so L.F gives B.kca@L.
    fila("noExiste(#A, ~C, fun:B.kca@F(1), dll:B.kca@L.F(2)", 0, "noExiste(#A,~C,fun:B.kca@F(1),dll:B.kca@L.F(2)", "A", "C,B.kca@F,B.kca@L");
    // An unterminated string leaves the field list empty, even for the #A before it.
    fila("#A + \"x", 0, "#A+\"x", "", "");
    fila("#a", 0, "#a", "", "");
    fila("/*JAVASCRIPT*/ #A", 5, "/*JAVASCRIPT*/ #A", "", "");
}

void tst_VCFormula::clases()
{
    const VCFormula formula {QString(QTest::currentDataTag())};
    QTEST(formula.GetClase(), "clase");
    QTEST(formula.GetTextoCompacto(), "compacto");
    QStringList asz;
    for (VCIdentificadorPrimario const &id : formula.GetCampos())
        asz.append(id.GetTexto());
    QTEST(asz.join(','), "campos");
    asz.clear();
    for (VCIdentificadorRef const &ref : formula.GetReferencias())
        asz.append(ref.GetTexto());
    QTEST(asz.join(','), "referencias");
}

void tst_VCFormula::soloCampos_data()
{
    QTest::addColumn<bool>("solo");
    // An empty row name would be useless in reports, so "empty" stands in for it and soloCampos()
    // turns it back into an empty formula.
    for (char const *sz : {"#A.B * 2 + left(~C, 3)", "if(#A:isEmpty(), 1, \"x\")", "7", ""})
        QTest::newRow(*sz ? sz : "empty") << true;
    // One outside dependency is enough for false: a local variable, the clock, a random number or
    // a global. A call on a field can also decide it: #A:isModified() is refused while
    // #A:isEmpty() passes above.
    for (char const *sz : {"#A + N", "##X.A", "today()", "random()", "sysListPos", "$V", "fun:F()", "#A:isModified()", "oldValue(#A)", "nada(#A)", "dayName(#A)"})
        QTest::newRow(sz) << false;
}

void tst_VCFormula::soloCampos()
{
    const QString szFormula = QTest::currentDataTag();
    QTEST(VCFormula(szFormula == "empty" ? QString() : szFormula).DependeSoloDeCampos(), "solo");
}

void tst_VCFormula::cambiosDeNombre_data()
{
    QTest::addColumn<QString>("que");
    QTest::addColumn<QString>("viejo");
    QTest::addColumn<QString>("nuevo");
    QTest::addColumn<QString>("formula");
    QTest::addColumn<QString>("cambiada");               // empty: the formula stays unchanged
    const auto fila = [](char const *szQue, char const *szViejo, char const *szNuevo, char const *szFormula, char const *szCambiada) {
        QTest::newRow(szFormula) << QString(szQue) << QString(szViejo) << QString(szNuevo) << QString(szFormula) << QString(szCambiada);
    };
    // Only whole identifiers outside quotes change, so $B.kcd@VV and the quoted copy stay. The
    // original spacing is kept, unlike in the compact text.
    fila("$", "B.kcd@V", "B.kcd@W", "1 +  $B.kcd@V*2 + \"$B.kcd@V\" + $B.kcd@VV", "1 +  $B.kcd@W*2 + \"$B.kcd@V\" + $B.kcd@VV");
    fila("$", "B.kcd@V", "B.kcd@W", "foo( $B.kcd@V", "foo( $B.kcd@W");
    fila("$", "B.kcd@V", "B.kcd@W", "$B.kcd@V + \"x", "");
    fila("$", "B.kcd@V", "B.kcd@W", "/*JAVASCRIPT*/$B.kcd@V", "");
    fila("~", "B.kcd@C", "D.kcd@C", "~B.kcd@C", "~D.kcd@C");
    fila("fun", "B.kcd@F", "B.kcd@G", "fun:B.kcd@F(fun:B.kcd@F(1))", "fun:B.kcd@G(fun:B.kcd@G(1))");
    // Without parentheses this isn't a call, so nothing is renamed.
    fila("fun", "B.kcd@F", "B.kcd@G", "fun:B.kcd@F", "");
    fila("dll", "B.kcd@L", "B.kcd@M", "dll:B.kcd@L.F(1)", "dll:B.kcd@M.F(1)");
    fila("dll", "B.kcd@L", "B.kcd@M", "dll:L.F(1)", "");
    // The old name holds both dll and function, while the new one is just the function name. FF
    // must not match F.
    fila("dllfun", "B.kcd@L.F", "G", "dll:B.kcd@L.F(1) + dll:B.kcd@L.FF(1)", "dll:B.kcd@L.G(1) + dll:B.kcd@L.FF(1)");
    // N(1) is a function call and #N a field, so neither is the local variable N. The index inside
    // N[N] is renamed as well.
    fila("local", "N", "M", "N+@N+N(1)+#N+N[N]", "M+@M+N(1)+#N+M[M]");
}

void tst_VCFormula::cambiosDeNombre()
{
    QFETCH(QString, que);
    QFETCH(QString, viejo);
    QFETCH(QString, nuevo);
    QFETCH(QString, formula);
    VCIdentificadorRef refViejo, refNuevo;
    refViejo.SetID(viejo);
    refNuevo.SetID(nuevo);
    // The old and new names are built in both forms for every row, and the branch picked by que
    // uses the ones its rename takes.
    const VCIdentificadorPrimario idViejo(viejo), idNuevo(nuevo);
    const VCFormula vieja(formula);
    VCFormula cambiada;
    VCCalculador c(nullptr, nullptr);
    const bool bCambia = que == "$" ? c.OnChangeIDVariableGlobal(&vieja, refViejo, refNuevo, cambiada)
        : que == "~"                ? c.OnChangeIDConstante(&vieja, refViejo, refNuevo, cambiada)
        : que == "fun"              ? c.OnChangeIDFuncion(&vieja, refViejo, refNuevo, cambiada)
        : que == "dll"              ? c.OnChangeIDDll(&vieja, refViejo, refNuevo, cambiada)
        : que == "dllfun"           ? c.OnChangeIDFuncionDll(&vieja, refViejo, idNuevo, cambiada)
                                    : c.OnChangeIDVariableLocal(&vieja, idViejo, idNuevo, cambiada);
    QTEST(cambiada.GetFormula(), "cambiada");
    // The return value and the output must agree: true with a new formula, false with an empty
    // one.
    QCOMPARE(bCambia, !cambiada.IsEmpty());
}

void tst_VCFormula::cambiaCampo()
{
    VCMapCajaDatos *pCaja = GetEstibador()->NewCajaDatos();
    pCaja->m_bBloqueada = true;
    const auto nuevo = [](VCContenedorMapObjetos *pPadre, EMITipoMapObjeto eTipo, char const *szID) {
        VCMapObjeto *pObjeto = pPadre->NewObjeto(eTipo);
        pObjeto->SetIdentificadorOnly(VCIdentificadorPrimario(szID), false);
        return pObjeto;
    };
    VCMapObjeto *pVentas = nuevo(pCaja, EMITipoMapObjeto::Tabla, "VENTAS");
    nuevo(pVentas, EMITipoMapObjeto::Campo, "TOTAL");
    // The calculator works from the VENTAS table, which is where #TOTAL finds its field.
    VCCalculador calculador(pVentas);
    VCFormula cambiada;
    const VCFormula formula(QString("#TOTAL * #TOTAL.TOTAL + ##VENTAS.TOTAL + TOTAL"));
    VCIdentificadorRef viejo;
    viejo.SetID(pVentas->GetFullID().GetTexto() + ".TOTAL");
    QVERIFY(calculador.OnChangeIDCampo(&formula, viejo, VCIdentificadorPrimario("SUMA"), cambiada));
    QCOMPARE(cambiada.GetFormula(), QString("#SUMA * #SUMA.TOTAL + ##VENTAS.SUMA + TOTAL"));       // TOTAL isn't a pointer
    QList<VCMapObjeto const *> campos;
    calculador.GetCamposFormula(formula, campos);
    // The test creates a single field, so a count of three means that repeated mentions are kept
    // in the list.
    QCOMPARE(campos.size(), 3);
    GetEstibador()->DeleteCajaDatos(pCaja);
}

// Users see box names instead of identifiers. Converting the names back must give the same formula.
void tst_VCFormula::nombresDeCaja()
{
    const auto caja = [](char const *szNombre) {
        VCMapCajaDatos *pCaja = GetEstibador()->NewCajaDatos();
        pCaja->m_szNombre = QString::fromUtf8(szNombre);
        return pCaja->m_szID;
    };
    // The names cover the hard cases: one is the start of another, one is used twice and one
    // contains the '@' that ends a box name.
    const QString szVentas = caja("Ventas"), szLarga = caja("Ventas - año 1"), szDoble1 = caja("Doble"), szRara = caja("a@b");
    caja("Doble");
    const QString szFormula = QString("fun:%1@SALDO(1) + $%2@V * ~ %1 @C + \"$%1@V\" + $%3@V + $%4@V + $V").arg(szVentas, szLarga, szDoble1, szRara);
    QString szLegible, szVuelta;
    VCFormula::CambiaIdCajaPorNombreCaja(szFormula, szLegible);
    // The repeated name and the one with '@' stay as identifiers, since they couldn't be converted
    // back without doubt. Quoted text and $V, which has no box, are untouched.
    QCOMPARE(szLegible, QString("fun:Ventas@SALDO(1) + $Ventas - año 1@V * ~ Ventas @C + \"$%1@V\" + $%2@V + $%3@V + $V").arg(szVentas, szDoble1, szRara));
    VCFormula::CambiaNombreCajaPorIdCaja(szLegible, szVuelta);
    QCOMPARE(szVuelta, szFormula);
    // Text before an unterminated string is still converted, and the same variable serves as input
    // and output.
    szVuelta = "$Ventas@V + \"x $Ventas@V";
    VCFormula::CambiaNombreCajaPorIdCaja(szVuelta, szVuelta);
    QCOMPARE(szVuelta, "$" + szVentas + "@V + \"x $Ventas@V");
    GetEstibador()->DeleteAllCajasDatos();
}

// Several threads share one formula and the result of its first parse.
void tst_VCFormula::muchosHilos()
{
    for (int n = 0; n < 50; n++) {
        // A new formula per round gives the threads a new first parse to compete for. With n = 7
        // the result is "a", "7", "bc" and "€", so "a7bc€".
        const VCFormula formula(QString("concat(\"a\", %1, left(\"bcd\", 2)) + \"€\"").arg(n));
        std::vector<std::future<bool>> hilos;
        for (int i = 0; i < 8; i++) {
            // Capturing the formula by reference is sound because hilos is destroyed before it,
            // and futures from std::async wait for their thread. That holds even when a failed
            // check returns early.
            hilos.push_back(std::async(std::launch::async, [&formula, n] {
                VCCalculador calculador(nullptr, nullptr);
                bool bBien = true;
                for (int j = 0; j < 20; j++)
                    bBien = bBien && calculador.Calcular(formula).GetTexto() == QString("a%1bc€").arg(n);
                return bBien;
            }));
        }
        for (std::future<bool> &hilo : hilos)
            QVERIFY(hilo.get());
    }
}

// Whatever users type gives a value or an error message. Functions that only analyse the formula don't throw.
void tst_VCFormula::formulasMutadas()
{
    QFETCH(quint32, semilla);
    const QStringList semillas {"if(#A > 1, \"a\\\"b\" + 5, case(2, 1, X[3], 2, choose(1, 2, 3), 7)) | -(3 % 2) & $k3.kcd@V[1]",
        "fun:k3.kcd@F(1, , \"x\") + dll:k3.kcd@L.F(2) + ##X.A.B:getName(\"es\", ) + 0x1F + 0b11 + ~C", "setVar(N, oldValue(#A)) + mid(left(repeat(\"ab\", 9), 7), 1, ) * 1.50",
        "round(power(2, 0.5), 3) / addDays(today(), 3) ! formatNumber(7, 2, 1)"};
    const QString szPiezas = "()[],.:\"\\#$~@+-*/%&|!=<> \t\n01AxbZÑ_é€";
    // The same seed repeats the same sequence of formulas, though the time limit decides how many
    // of them are tried.
    std::mt19937 azar(semilla);
    QElapsedTimer reloj;
    reloj.start();
    const int nMilisegundos = AlAzar::Veces(700);
    VCCalculador calculador(nullptr, nullptr);
    while (reloj.elapsed() < nMilisegundos) {
        QString sz = semillas[int(azar() % uint(semillas.size()))];
        for (uint n = azar() % 6; n; n--) {
            // Any position from 0 to the length is possible. The + 1 also avoids a modulo by zero
            // once the text has been cut to nothing.
            const int nLugar = int(azar() % uint(sz.size() + 1));
            switch (azar() % 4) {
            case 0: sz.insert(nLugar, szPiezas[int(azar() % uint(szPiezas.size()))]); break;
            case 1: sz.remove(nLugar, int(azar() % 4)); break;
            case 2: sz.insert(nLugar, sz.mid(int(azar() % uint(sz.size() + 1)), int(azar() % 30))); break;
            default: sz.truncate(nLugar); break;
            }
        }
        const VCFormula formula(sz);
        calculador.Calcular(formula);
        QString szError;
        calculador.Verificar(formula, szError);
        formula.GetLenResultado(nullptr);
        QList<VCMapObjeto const *> objetos;
        calculador.GetMainObjetosFormula(formula, objetos);
        VCFormula nueva;
        VCIdentificadorRef ref;
        ref.SetID(QString("k3.kcd@V"));
        // Renaming a variable to its own name must either report no change or give a formula with
        // the same compact text.
        calculador.OnChangeIDVariableGlobal(&formula, ref, ref, nueva);
        QVERIFY2(nueva.IsEmpty() || nueva.GetTextoCompacto() == formula.GetTextoCompacto(), qPrintable(sz));
        // nombresDeCaja() has deleted the boxes by now, so no identifier has a name to show and
        // the text must come back as it was. szError is merely reused as the output.
        VCFormula::CambiaIdCajaPorNombreCaja(sz, szError);
        QCOMPARE(szError, sz);
        QList<VCFormula> formulas;
        VCCalculador::SplitParametrosFormula(sz, formulas);
    }
    QCoreApplication::removePostedEvents(qApp);          // removes messages that wait for the event loop
}

// This main creates a QCoreApplication, the qApp used above, and needs no display.
QTEST_GUILESS_MAIN(tst_VCFormula)
#include "tst_vcformula.moc"
