/*
 * Tests how the box registry resolves #include lines in scripts and fills insertion points in
 * forms, menus and toolbars. Before each test init() makes a new box with a.js and b.js, and
 * cleanup() deletes the application boxes again. The script tests store texts with Fichero() and
 * read the result with Resuelve(), by a path that starts with the ID of the box. The insertion
 * tests build objects with Nuevo() and DeclaraEn(), call ResolverPuntosDeInsercion() and then
 * compare the lists of subcontrols or launchers.
 */
#include "boxes/files/vcbankdir.h"
#include "boxes/files/vcbankfile.h"
#include "boxes/sendasscript.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/forms/control.h"
#include "catalogue/frames/insertaren.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/forms/subcontrol.h"
#include "model/vcmapobjeto.h"
#include <QtTest>
#include <thread>

using ETipo = EMITipoMapObjeto;

class tst_VCMapEstibador_Scripts : public QObject
{
    Q_OBJECT
private slots:
    void init();
    // Also deletes the second box of formulariosInsertados(). m_pCaja must not be used after this
    // until init() sets it again.
    void cleanup() { GetEstibador()->DeleteAllCajasAplicacion(); }
    void comentarios_data();
    void comentarios();
    void includes_data();
    void includes();
    void cambiaLoIncluido();
    void carpeta();
    void enCirculo();
    void formulariosInsertados();
    void accionesInsertadas();

private:
    QString Senda(char const *szFichero) const { return m_pCaja->m_szID + '/' + szFichero; }
    QByteArray Resuelve(char const *szFichero)
    {
        QByteArray baCarpeta;
        // The call has two results, the returned text and baCarpeta. The one that isn't empty is
        // taken, so a test can ask for a file or a folder in the same way.
        const QByteArray baTexto = GetEstibador()->GetFileScriptConIncludesResueltos(Senda(szFichero), baCarpeta);
        return baTexto.isEmpty() ? baCarpeta : baTexto;
    }
    // The text is taken by value because replace() changes it in place. The ID isn't known before
    // init() has made the box, so the literals can't contain it.
    VCBankFile *Fichero(char const *szNombre, QByteArray baTexto)         // BOX in the text stands for the box
    {
        VCBankFile *pFichero = m_pCaja->m_bankDir.NewItemFile(QString(szNombre));
        pFichero->m_baContenido = baTexto.replace("BOX", m_pCaja->m_szID.toUtf8());
        return pFichero;
    }

    VCMapCajaAplicacion *m_pCaja = nullptr;
};

void tst_VCMapEstibador_Scripts::init()
{
    m_pCaja = GetEstibador()->NewCajaAplicacion();
    // a.js has no line break at its end and b.js has one. The expected texts show that a break is
    // added only where it is missing, and that the comment inside b.js is kept.
    Fichero("a.js", "var a;");
    Fichero("b.js", "// b\nvar b;\n");
}

void tst_VCMapEstibador_Scripts::comentarios_data()
{
    QTest::addColumn<QByteArray>("texto");
    QTest::addColumn<QByteArray>("codigo");
    QTest::newRow("both kinds") << QByteArray(" \n// x\n/* y\n * z */ \nvar") << QByteArray("var");
    QTest::newRow("a lone slash is code") << QByteArray("/re/") << QByteArray("/re/");
    // Spaces and line breaks are skipped before the code, but a tab already counts as code.
    QTest::newRow("so is a tab") << QByteArray("\tvar") << QByteArray("\tvar");
    QTest::newRow("stars at the end") << QByteArray("/***/x") << QByteArray("x");
    // The star that opens the comment can't close it too. The comment therefore has no end and
    // nothing is left of the text.
    QTest::newRow("without an end") << QByteArray("/*/ x") << QByteArray();
}

void tst_VCMapEstibador_Scripts::comentarios()
{
    QFETCH(QByteArray, texto);
    // The function returns the index of the first character of code, so mid() gives the code that
    // is left.
    QTEST(texto.mid(saltarComentariosScript(texto.constData(), 0)), "codigo");
}

// "resuelto" is the text from a file path, "editado" the one from
// ResolverIncludesFileScript_ModoEdicion(). They differ in what stands between the includes: only
// the second keeps it.
void tst_VCMapEstibador_Scripts::includes_data()
{
    QTest::addColumn<QByteArray>("texto");
    QTest::addColumn<QByteArray>("resuelto");
    QTest::addColumn<QByteArray>("editado");
    const auto fila = [](char const *szNombre, char const *szTexto, char const *szResuelto, char const *szEditado) {
        QTest::newRow(szNombre) << QByteArray(szTexto) << QByteArray(szResuelto) << QByteArray(szEditado);
    };
    // The "// c" and the empty line are missing in the first result and present in the second. The
    // x behind the closing quote goes in both, and the path may stand on the line after #include.
    fila("two", "// c\n#include \"BOX/a.js\" x\n\n#include\n \"BOX/b.js\"\nrun();", "var a;\n// b\nvar b;\nrun();", "// c\nvar a;\n\n// b\nvar b;\nrun();");
    // The search for includes ends at the first code, so this one stays as plain text.
    fila("behind code", "run();\n#include \"BOX/a.js\"\n", "run();\n#include \"BOX/a.js\"\n", "run();\n#include \"BOX/a.js\"\n");
    // When no include at all is found, the text stays as it was. In the next row one of two is
    // found, and then the line of the missing one is removed.
    fila("missing", "#include \"BOX/no.js\"\nrun();", "#include \"BOX/no.js\"\nrun();", "#include \"BOX/no.js\"\nrun();");
    fila("missing and found", "#include \"BOX/no.js\"\n#include \"BOX/a.js\"\nrun();", "var a;\nrun();", "var a;\nrun();");
    // The last #include is followed by run() and not by a quote. Only its own line is removed, so
    // run() survives.
    fila("without quotes, only its line goes", "#include\trun\n#include \"BOX/a.js\"\n#include\nrun();", "var a;\nrun();", "var a;\nrun();");
    fila("at the very end", "#include \"BOX/a.js\"", "var a;\n", "var a;\n");
}

// Resolving the includes doesn't change the file itself. After a change the file is resolved again.
void tst_VCMapEstibador_Scripts::includes()
{
    QFETCH(QByteArray, texto);
    QFETCH(QByteArray, resuelto);
    QFETCH(QByteArray, editado);
    // The expected texts need the ID too, because an unresolved include keeps its path.
    for (QByteArray *p : {&texto, &resuelto, &editado})
        p->replace("BOX", m_pCaja->m_szID.toUtf8());
    VCBankFile *pFichero = Fichero("c.js", texto);
    QCOMPARE(Resuelve("c.js"), resuelto);
    // The second call must give the same text, also if it is answered from a stored result.
    QCOMPARE(Resuelve("c.js"), resuelto);
    QCOMPARE(pFichero->m_baContenido, texto);
    QCOMPARE(GetEstibador()->ResolverIncludesFileScript_ModoEdicion(texto, m_pCaja), editado);
    // The byte is written straight into the content, without telling the registry. As '!' is code,
    // the search for includes stops there and the result has to begin with it.
    pFichero->m_baContenido[0] = '!';
    QCOMPARE(Resuelve("c.js").at(0), '!');
}

// A file is also resolved again after a change in a file that it includes indirectly.
void tst_VCMapEstibador_Scripts::cambiaLoIncluido()
{
    Fichero("medio.js", "#include \"BOX/a.js\"\nmedio();");
    Fichero("fuera.js", "#include \"BOX/medio.js\"\nfuera();");
    QCOMPARE(Resuelve("fuera.js"), QByteArray("var a;\nmedio();\nfuera();"));
    // Only a.js changes, two levels below fuera.js. Comparing just fuera.js and medio.js with
    // their former contents would miss it.
    static_cast<VCBankFile *>(GetEstibador()->GetFileScript(Senda("a.js")))->m_baContenido = "var otra;";
    QCOMPARE(Resuelve("fuera.js"), QByteArray("var otra;\nmedio();\nfuera();"));
}

void tst_VCMapEstibador_Scripts::carpeta()
{
    VCBankDir *pDir = m_pCaja->m_bankDir.NewItemDir(QStringLiteral("lib"));
    // The extension counts in upper case too. y.txt is left out for its extension and w.js because
    // it lies in a folder below, so x and z remain.
    pDir->NewItemFile(QStringLiteral("x.JS"))->m_baContenido = "x";
    pDir->NewItemFile(QStringLiteral("y.txt"))->m_baContenido = "y";
    pDir->NewItemFile(QStringLiteral("z.js"))->m_baContenido = "z\n";
    pDir->NewItemDir(QStringLiteral("below"))->NewItemFile(QStringLiteral("w.js"))->m_baContenido = "w";
    Fichero("c.js", "#include \"BOX/lib\"\nrun();");
    QCOMPARE(Resuelve("c.js"), QByteArray("x\nz\nrun();"));
    QCOMPARE(Resuelve("lib"), QByteArray("x\nz\n"));
    // (CurrentProject) stands for the ID of the box that is passed as second argument.
    const QByteArray baMacro = "#include \"(CurrentProject)/lib\"\nrun();";
    QCOMPARE(GetEstibador()->ResolverIncludesFileScript_ModoEdicion(baMacro, m_pCaja), QByteArray("x\nz\nrun();"));
    VCMapCaja *pCaja = nullptr;
    // The file doesn't exist, but its box does and is still reported.
    QVERIFY(!GetEstibador()->GetFileScript(Senda("no.js"), &pCaja));
    QCOMPARE(pCaja, m_pCaja);
}

// Two files include each other, and two threads resolve one each at the same time.
void tst_VCMapEstibador_Scripts::enCirculo()
{
    Fichero("p.js", "#include \"BOX/q.js\"\np();");
    // q.js includes p.js, which includes q.js, and also itself. a.js comes last to show that the
    // work goes on after a circle has been cut.
    Fichero("q.js", "#include \"BOX/p.js\"\n#include \"BOX/q.js\"\n#include \"BOX/a.js\"\nq();");
    QByteArray baP, baQ;
    // Each thread writes its own variable, and baQ is read only after join(). If each thread held
    // one file while it waited for the other, the test would never end.
    std::thread otro([&] { baQ = Resuelve("q.js"); });
    baP = Resuelve("p.js");
    otro.join();
    // Where the circle is cut depends on the file that is asked for, so only the presence of each
    // part is checked.
    QVERIFY(baP.contains("p();") && baP.contains("q();") && baP.contains("var a;"));
    QVERIFY(baQ.contains("p();") && baQ.contains("q();") && baQ.contains("var a;"));
    // The path names its box in full, so no current box is needed.
    QVERIFY(GetEstibador()->ResolverIncludesFileScript_ModoEdicion("#include \"" + Senda("p.js").toUtf8() + "\"\n", nullptr).contains("q();"));
}

// --- Insertion points --------------------------------------------------------------------------------------------------

static VCMapObjeto *Nuevo(VCContenedorMapObjetos *pDonde, ETipo eTipo, char const *szID)
{
    VCMapObjeto *pNuevo = pDonde->NewObjeto(eTipo);
    pNuevo->SetIdentificadorOnly(VCIdentificadorPrimario(szID), false);
    // The name equals the identifier, so formulariosInsertados() can see which name a new
    // subcontrol has got.
    pNuevo->SetNombre(szID);
    return pNuevo;
}

// The inserted object names the point, not the other way round. A box can thus extend a form of
// another box without touching that box.
static VCMapObjeto *DeclaraEn(VCMapObjeto *pObjeto, VCMapObjeto const *pPunto)
{
    VCMapObjeto *pInsertarEn = pObjeto->NewObjeto(ETipo::InsertarEn);
    pInsertarEn->SetDataPropiedad(FilaInsertarEn::PuntoDeInsercion, VCIdentificadorTotal(pPunto->GetTipo(), pPunto->GetFullID()));
    return pInsertarEn;
}

void tst_VCMapEstibador_Scripts::formulariosInsertados()
{
    VCMapCajaAplicacion *pOtra = GetEstibador()->NewCajaAplicacion();
    VCMapObjeto *pA = Nuevo(m_pCaja, ETipo::Formulario, "A"), *pPunto = Nuevo(m_pCaja, ETipo::Formulario, "PUNTO"), *pMain = Nuevo(m_pCaja, ETipo::Formulario, "MAIN");
    pPunto->SetEstilos(VCMapObjeto::PuntoInsercion);
    for (char const *szID : {"X", "Y"}) {
        VCMapObjeto *pInsertarEn = DeclaraEn(Nuevo(pOtra, ETipo::Formulario, szID), pPunto);
        pInsertarEn->SetDataPropiedad(FilaInsertarEn::CondicionDeVisible, VCFormula(QString("#%1 > 0").arg(szID)));
    }
    // The point occurs twice among the subcontrols, so the insertion has to work at each place and
    // not just at the first.
    const auto control = [&](EMITipoControl eTipo) {
        VCMapObjeto *pControl = pMain->NewObjeto(ETipo::Control);
        SetTipoControl(pControl, eTipo);
        for (VCMapObjeto const *pFormulario : {pA, pPunto, pA, pPunto})
            SetFormularioSubcontrol(pControl->NewObjeto(ETipo::Subcontrol), pFormulario->GetFullID());
        return pControl;
    };
    VCMapObjeto const *pCaja = control(EMITipoControl::CajaDeFormularios), *pBoton = control(EMITipoControl::Boton);
    // One box is now unlocked and the other is still locked. Resolving must work for both and
    // leave each lock as it was, which the last check confirms.
    pOtra->QuitaBloqueo();
    GetEstibador()->ResolverPuntosDeInsercion();
    const auto formularios = [](VCMapObjeto const *pControl) {
        QStringList aszIDs;
        for (VCMapObjeto const *pSubcontrol : *pControl->GetSublista(ETipo::Subcontrol))
            aszIDs.append(GetMapObjetoFormularioSubcontrol(pSubcontrol)->GetIdentificador().GetTexto());
        return aszIDs.join(' ');
    };
    QCOMPARE(formularios(pCaja), QString("A X Y A X Y"));
    // Only the box of forms is expanded. A button keeps the point itself among its subcontrols.
    QCOMPARE(formularios(pBoton), QString("A PUNTO A PUNTO"));
    // Index 2 is the first Y in "A X Y A X Y". Its name comes from the form and its condition from
    // the declaration.
    VCMapObjeto const *pY = pCaja->GetSublista(ETipo::Subcontrol)->at(2);
    QCOMPARE(pY->GetNombre(), QString("Y"));
    QCOMPARE(GetCondicionVisibleSubcontrol(pY).GetFormula(), QString("#Y > 0"));
    QVERIFY(m_pCaja->m_bBloqueada && !pOtra->m_bBloqueada);
}

void tst_VCMapEstibador_Scripts::accionesInsertadas()
{
    VCMapObjeto *pPunto = Nuevo(m_pCaja, ETipo::Action, "PUNTO"), *pSolo = Nuevo(m_pCaja, ETipo::Action, "SOLO");
    for (VCMapObjeto *p : {pPunto, pSolo})
        p->SetEstilos(VCMapObjeto::PuntoInsercion);
    DeclaraEn(Nuevo(m_pCaja, ETipo::Action, "X"), pPunto);
    // The second round resolves everything again while the menu of the first round is already
    // resolved.
    for (ETipo eTipo : {ETipo::Menu, ETipo::Toolbar}) {
        VCMapObjeto *pMenu = m_pCaja->NewObjeto(eTipo);
        const auto lanzador = [pMenu](VCMapObjeto const *pAccion, EMIEstiloLanzadorAction eEstilo) {
            VCMapObjeto *pLanzador = pMenu->NewObjeto(ETipo::LanzadorAction);
            SetEstiloLanzadorAction(pLanzador, eEstilo);
            SetActionLanzadorAction(pLanzador, pAccion->GetFullID());
            return pLanzador;
        };
        lanzador(pSolo, EMIEstiloLanzadorAction::Accion);                 // no action is inserted here
        lanzador(pPunto, EMIEstiloLanzadorAction::Accion);
        VCMapObjeto const *pSeparador = lanzador(pPunto, EMIEstiloLanzadorAction::Separador);
        GetEstibador()->ResolverPuntosDeInsercion();
        VCContenedorMapObjetos::Sublista const &lanzadores = *pMenu->GetSublista(ETipo::LanzadorAction);
        // Of the three launchers, the one for SOLO is gone, the one for PUNTO now starts X, and
        // the separator stays although it names the point.
        QCOMPARE(lanzadores.size(), 2);
        QCOMPARE(GetActionLanzadorAction(lanzadores.first()).GetTexto().section('@', 1), QString("X"));
        // Comparing the pointers shows that the separator is still the same object and not a copy.
        QCOMPARE(lanzadores.last(), pSeparador);
    }
}

QTEST_MAIN(tst_VCMapEstibador_Scripts)
#include "tst_vcmapestibador_scripts.moc"
