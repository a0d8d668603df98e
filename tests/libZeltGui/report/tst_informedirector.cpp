/*
 * Runs whole reports and compares what they print, page by page. A Corrida joins a definition,
 * built from pieces such as Informe, Detalle, Grupo and Banda, with test rows, and its Corre runs
 * the report and returns the recorded texts or the error message. The recorder behind pGrabadora
 * also keeps positions and backgrounds, for the tests where the place matters. The expected texts
 * carry totals and record names, so one string shows both the page breaks and which row each
 * header, footer and sum belongs to. Later tests cover batches, copies, cancelling, dialogs,
 * labels, the table of contents and background threads.
 */
#include "dialogosprueba.h"
#include "informecorrido.h"
#include "report/definition/veradizodef.h"
#include "report/evaluation/veradizoevaluator.h"
#include <QLabel>
#include <QRegularExpression>
#include <QSignalSpy>
#include <QSpinBox>
#include <QTemporaryDir>
#include <QTextDocument>
#include <QThread>
#include <QTimer>

using namespace Pieza;

// A Corrida can run several times. Where a test calls Corre again, it also checks that the run
// before left nothing behind.
class tst_InformeDirector : public QObject
{
    Q_OBJECT
private slots:
    void recorrido_data();
    void recorrido();
    void fuentesHijas();
    void fuentesSql();
    void hijaSoloAdelante();
    void listaDeHijas();
    void hijasDeUnPadre();
    void listaDeAlLado();
    void columnaQueFalta();
    void totalDeDosListas();
    void totalDeUnaDeDosListas();
    void numerosSinPartir();
    void guionSinFin();
    void definicionesRotas();
    void zonasPartidas();
    void cabeceraSola_data();
    void cabeceraSola();
    void posiciones();
    void pieAnclado_data();
    void pieAnclado();
    void rangoDePaginas();
    void lotesYCopias();
    void loteDeObjetos();
    void cancelarYReentrar();
    void parametrosEIdioma();
    void dosVecesLoMismo();
    void documentoDeTexto();
    void etiquetas();
    void indice();
    void enOtrosHilos();
};

static const QString szFila = Campo("$D{n}");
static const QString szDosPasadas = "<doublePass>true</doublePass>";

// Builds a text source whose first row holds the column names. Semicolons stand for line ends, so
// "n,v;x,1" is a table with the columns n and v and one record. With source='file' or 'http' the
// same place holds the file or address to read.
static QString Texto(QString const &szId, QString const &szFilas, QString const &szAtributos = {})
{
    return "<datasource id='" + szId + "' type='txt' columnDelimiter='comma' hasColumnHeader='true' " + szAtributos + ">"
        + QString(szFilas).replace(';', '\n') + "</datasource>";
}

// Makes a text of numbered lines, a1, a2 and so on, that may be split between pages, so a lost,
// repeated or misplaced line can be told by its number.
static QString Lineas(char cLetra, int nLineas, QString const &szAtributos)
{
    QStringList aszLineas;
    for (int n = 1; n <= nLineas; n++)
        aszLineas.append(cLetra + QString::number(n));
    return "<text width='40' height='5' autoHeight='true' canBreak='true' plain='true' fontSize='9' " + szAtributos + ">"
        + aszLineas.join('\n') + "</text>";
}

// In the printed text a vertical bar separates pages, and an exclamation mark begins an error
// message. Each letter of the group string is one row with that letter in column g; the rows are
// r1, r2, r3 in column n and 1, 2, 3 in column v. The standard page has room for 50 mm, which is
// five bands of 10. The variables total, pagina and grupo add up v for the report, the page and
// the group.
void tst_InformeDirector::recorrido_data()
{
    QTest::addColumn<QString>("definicion");
    QTest::addColumn<QString>("grupos");
    QTest::addColumn<QString>("impreso");
    const auto fila = [](char const *szNombre, QString const &szDefinicion, char const *szGrupos, char const *szImpreso) {
        QTest::newRow(szNombre) << szDefinicion << szGrupos << szImpreso;
    };
    // A page high enough for these rows leaves page breaks out of the case.
    const QString szAlta = "<pagesize width='100' height='500'>CUSTOM</pagesize>";
    const QString szCabecera = Banda("groupheader", "[$D{g}");
    const QString szPie = Banda("groupfooter", "$D{g}=$V{grupo}]");
    const QString szReinicia = "resetVariables='grupo'";
    const QString szSumaDePagina = Banda("pagefooter", "$D{n}:$V{pagina}/$V{guion}");

    // The header of b shows 3 because r3 isn't added yet, and the footers show 1 + 2 = 3 and 3 for
    // their groups. The row number counts from 0, so the inner footer after r2 prints 1. The inner
    // group ends at the change of g although it has no change of its own.
    fila("groups nest, and an outer change is an inner one",
         Informe(Banda("reportheader", "RH$V{total}") + Banda("reportfooter", "RF$V{total}$D{n}"),
                 Detalle(szFila, Grupo("g", Banda("groupheader", "[$D{g}$V{total}") + szPie, szReinicia)
                             + Grupo("h", Banda("groupheader", "(") + Banda("groupfooter", "$V{currentrow})"))), szAlta),
         "aab", "RH0 [a0 ( r1 r2 1) a=3] [b3 ( r3 2) b=3] RF6r3");
    fila("page totals hold the rows of the page", Informe(szSumaDePagina, Detalle(szFila)), "aaaaaa",
         "r1 r2 r3 r4 r4:10/20 | r5 r6 r6:11/22");
    // The first footer shows r3, because the header of b is printed for that row, but its sum is 1
    // + 2 = 3. The row itself no longer fits and counts on the second page.
    fila("a row that follows its header to the next page counts there", Informe(szSumaDePagina, Detalle(szFila, Grupo("g", szCabecera))),
         "aab", "[a r1 r2 [b r3:3/6 | r3 r3:3/6");
    fila("a header that moves leaves its row out", Informe(szSumaDePagina, Detalle(szFila, Grupo("g", szCabecera))), "aaab",
         "[a r1 r2 r3 r3:6/12 | [b r4 r4:4/8");
    // The moved footer still prints 6 for its group, while the page total starts again and holds
    // just r4. The last page has a footer but no row, so its total is 0.
    fila("a footer that moves still sees its group",
         Informe(szSumaDePagina, Detalle(szFila, Grupo("g", szCabecera + Banda("groupfooter", "$V{grupo}]"), szReinicia + " reprintHeader='true'"))),
         "aaab", "[a r1 r2 r3 r3:6/12 | [a 6] [b r4 r4:4/8 | [b 4] r4:0/0");
    // Without trimming, the footer is filled after the next row was read: 1 + 2 + 3 + 4 + 5 = 15,
    // although r5 is printed on the following page.
    fila("without trimming the footer sees the next row", Informe(szSumaDePagina, Detalle(szFila), "<dataTrimming>false</dataTrimming>"),
         "aaaaa", "r1 r2 r3 r4 r5:15/30 | r5 r5:0/0");
    fila("a header repeats also right after itself", Informe({}, Detalle(szFila, Grupo("g", szCabecera, "reprintHeader='true'"))),
         "aaabbbbb", "[a r1 r2 r3 [b | [b r4 r5 r6 r7 | [b r8");
    // A repeated header prints the group's sum so far: 1 + 2 = 3 on the second page, and 3 + 3 + 4
    // = 10 on the third. The group b begins at the foot of that page, so its header stands there
    // and again above r6, both times with 0.
    fila("a header carries forward what stands on the pages before, also where an inner group breaks the page",
         Informe({}, Detalle(szFila, Grupo("g", Banda("groupheader", "[$V{grupo}") + Banda("groupfooter", "$V{grupo}]"), "resetVariables='grupo' reprintHeader='true'")
                                          + Grupo("n", Banda("groupheader", "("), "reprintHeader='true'"))),
         "aaaaab", "[0 ( r1 ( r2 | [3 ( r3 ( r4 | [10 ( r5 15] [0 | [0 ( r6 6]");
    fila("header kept with a row", Informe({}, Detalle(szFila, Grupo("g", Banda("groupheader", "[", "height='10' breakRole='spd'")))),
         "aaab", "[ r1 r2 r3 | [ r4");
    fila("a header repeats above the rest of a row",
         Informe({}, Detalle(Lineas('a', 12, "zoneID='1'"), Grupo("g", Banda("groupheader", "["), "reprintHeader='true'"),
                             "height='5' datasource='d' autoHeight='true'"), "<zoneBreak>true</zoneBreak>"), "a",
         "[ a1 a2 a3 a4 a5 a6 a7 a8 a9 a10 | [ a11 a12");
    fila("header that may not stand alone", Informe({}, Detalle(szFila, Grupo("g", Banda("groupheader", "[", "height='10' notAlone='true'")))),
         "aaab", "[ r1 r2 r3 | [ r4");
    // Both groups ask for a new page at the same row. The second request comes when the page holds
    // nothing but the outer header, and must not break it again.
    fila("groups on new pages break once",
         Informe(Banda("reportheader", "RH"), Detalle(szFila, Grupo("g", szCabecera, "startsOnNewPage='true'")
                                                          + Grupo("h", Banda("groupheader", "("), "startsOnNewPage='true'"))),
         "ab", "RH | [a ( r1 | [b ( r2");
    fila("a header that may not stand alone begins on the page of the group inside, and the footer before it shows its own record",
         Informe(Banda("pagefooter", "=$D{n}"),
                 Detalle(szFila, Grupo("g", Banda("groupheader", "[", "height='10' notAlone='true'")) + Grupo("h", Banda("groupheader", "("), "startsOnNewPage='true'"))),
         "aabcdefghijklm", "[ ( r1 r2 =r2 | [ ( r3 =r3 | [ ( r4 =r4 | [ ( r5 =r5 | [ ( r6 =r6 | [ ( r7 =r7 | [ ( r8 =r8 | "
         "[ ( r9 =r9 | [ ( r10 =r10 | [ ( r11 =r11 | [ ( r12 =r12 | [ ( r13 =r13 | [ ( r14 =r14");
    // A break for a new group reads the group's first record before the page header, so that shows
    // r2. If the page is merely full, the header still shows r4, the last row printed, although r5
    // follows.
    fila("the header of a group's page is of that group, that of its next page goes on where the page before ended",
         Informe(Banda("pageheader", "H$D{n}") + szSumaDePagina, Detalle(szFila, Grupo("g", {}, "startsOnNewPage='true'"))), "abbbb",
         "Hr1 r1 r1:1/2 | Hr2 r2 r3 r4 r4:9/18 | Hr4 r5 r5:5/10");
    fila("break expressions", Informe({}, Detalle(szFila, {}, "height='10' datasource='d' pageBreakExp='$D{v} == 3'")), "aaaa", "r1 r2 | r3 r4");
    // The break before r3 comes while the footer of a is still due. The footer goes to the new
    // page, and its header is repeated above it so that it doesn't stand under a strange group.
    fila("a break before the row that follows a group leaves the group's footer below its own header",
         Informe({}, Detalle(szFila, Grupo("g", szCabecera + szPie, szReinicia + " reprintHeader='true'"), "height='10' datasource='d' pageBreakExp='$D{v} == 3'")),
         "aab", "[a r1 r2 | [a a=3] [b r3 b=3]");
    fila("a group without a footer doesn't go on to that page",
         Informe({}, Detalle(szFila, Grupo("g", szCabecera, "reprintHeader='true'"), "height='10' datasource='d' pageBreakExp='$D{v} == 3'")),
         "aab", "[a r1 r2 | [b r3");
    fila("nor does one whose footer hides",
         Informe({}, Detalle(szFila, Grupo("g", szCabecera + Banda("groupfooter", "]", "height='10' printWhen='0'"), "reprintHeader='true'"),
                             "height='10' datasource='d' pageBreakExp='$D{v} == 3'")),
         "aab", "[a r1 r2 | [b r3");
    fila("a footer that moves and hides there takes no header from the next group",
         Informe({}, Detalle(szFila, Grupo("g", szCabecera + Banda("groupfooter", "]", "height='10' printWhen='$V{pageno} == 1'"), "reprintHeader='true'"))),
         "aaaab", "[a r1 r2 r3 r4 | [a [b r5");
    fila("that page's header is of the row that begins it, and an outer group stands above its inner one's footer",
         Informe(Banda("pageheader", "H$D{n}"), Detalle(szFila, Grupo("g", szCabecera, "reprintHeader='true'") + Grupo("h", Banda("groupfooter", ")")),
                                                         "height='10' datasource='d' pageBreakExp='$D{v} == 3'")),
         "aab", "Hr1 [a r1 r2 | Hr3 [a ) [b r3 | Hr3 [b )");
    // Rows that aren't printed still count in the group totals: 1 + 2, 3 and 4.
    fila("totals only", Informe({}, Detalle(szFila, Grupo("g", szPie, szReinicia), "height='10' datasource='d' printWhen='0'")), "aabc",
         "a=3] b=3] c=4]");
    fila("page count", Informe(Banda("pageheader", "$V{pageno}/$V{pagecount}"), Detalle(szFila), szDosPasadas), "aaaaa",
         "1/2 r1 r2 r3 r4 | 2/2 r5");
    // The number of pages is known only after a full pass, so using this variable has to cause the
    // counting pass even if the option isn't set.
    fila("page count without asking for two passes", Informe(Banda("pageheader", "$V{pageno}/$V{pagecount}"), Detalle(szFila)), "aaaaa",
         "1/2 r1 r2 r3 r4 | 2/2 r5");
    // The comparison with the value before starts afresh on each page and also after the counting
    // pass. Otherwise the first row would look like a repetition of the last one counted.
    fila("a repeated value prints first of all and on each page", Informe({}, Detalle(Campo("$D{g}", "hideRepeated='true'")), szDosPasadas),
         "aaaaaaa", "a | a");
    // Rows of 20 mm fit twice on a page. The third is prepared on page 1, found too high and
    // prepared again on page 2, so it prints p2, but its script must count once: 3, not 4.
    fila("a section that grows modifies its variable once",
         Informe(Banda("reportfooter", "=$V{libre}"),
                 Detalle("<field ftype='tpl' width='90' height='20' cf='1'><tr>$D{n}p$V{pageno}</tr><cf>$V{libre} += 1</cf></field>", {},
                         "height='5' datasource='d' autoHeight='true'")),
         "aaa", "r1p1 r2p1 | r3p2 =3");
    fila("a sum of a growing detail holds the page's own rows",
         Informe(Banda("pagefooter", "=$V{libre}"),
                 Detalle("<field ftype='tpl' width='90' height='20' cf='1'><tr>$D{n}</tr><cf>$V{libre} += $D{v}</cf></field>", {},
                         "height='5' datasource='d' autoHeight='true'")),
         "aaa", "r1 r2 =3 | r3 =6");
    fila("a zone as high as the page less its spacing",
         Informe({}, Detalle("<field ftype='tpl' width='90' height='49.8'>$D{n}</field>", {}, "height='5' datasource='d' autoHeight='true'"),
                 "<zoneBreak>true</zoneBreak><zoneSpacing>1</zoneSpacing>"),
         "aa", "r1 | r2");
    // Each of these items is 20 mm high in a section that starts at 5, so two rows take 40 of the
    // 50 mm and the third moves on. The temporary name is enough, because newRow copies it.
    for (QString szFijado : {"image aspectRatio='expand' autoHeight='true'", "rectangle pinToLeft='true'", "ellipse pinToRight='true'"})
        fila(qPrintable("a growing section holds what does not grow: " + szFijado),
             Informe({}, Detalle(szFila + "<" + szFijado + " width='5' height='20'/>", {}, "height='5' datasource='d' autoHeight='true'")),
             "aaa", "r1 r2 | r3");
    fila("a frame adds no height to what it surrounds",
         Informe({}, Detalle(szFila + "<rectangle autoHeight='true' fitTo='zone' width='5' height='20'/>", {},
                             "height='5' datasource='d' autoHeight='true'")),
         "aaa", "r1 r2 r3");
    fila("blank rows take no room", Informe({}, Detalle(Campo("$D{n}", "printWhen='$D{v} % 2'"), {}, "height='20' datasource='d' hideIfBlank='true'")),
         "aaaaa", "r1 r3 | r5");
    fila("the report footer moves", Informe(Banda("reportfooter", "RF"), Detalle(szFila)), "aaaaa", "r1 r2 r3 r4 r5 | RF");
    fila("no rows", Informe(Banda("reportfooter", "RF$V{cuenta}"), Detalle(szFila, Grupo("g", szCabecera + szPie))), "", "RF0");
    // 0.1 + 0.2 is 0.30000000000000004 in binary, and 0.3 - 0.1 - 0.2 is a tiny negative number
    // that would be printed as -0.00. Large numbers are written out instead of 1e+06.
    fila("numbers have no exponent, no rounding noise and no minus zero",
         Informe({}, Detalle(Campo("<% 1000 * 1000 %> <% 0.1 + 0.2 %>") + "<field ftype='exp' width='90' height='8'>84e11</field>"
                             "<field ftype='exp' type='num' formatting='true' precision='2' width='90' height='8'>0.3 - 0.1 - 0.2</field>")),
         "a", "1000000 0.3 8400000000000 0.00");
    // The third row has no value for v, so it must not carry any part of the sum 1 + 2 = 3 to its
    // page. The inner document is escaped because it is the text of the source element.
    fila("a row that gives a total nothing moves nothing to the next page",
         Informe(Banda("pagefooter", "p$V{pagina}"), Detalle(szFila, {}, "height='20' datasource='d'"), {},
                 "<datasource id='d' type='xml'>" + QString("<datasource id='d'><columns><column>n</column><column>v</column></columns>"
                 "<row><d>a</d><d>1</d></row><row><d>b</d><d>2</d></row><row><d>c</d></row></datasource>").toHtmlEscaped() + "</datasource>"),
         "", "a b p3 | c p0");
    fila("no detail", Informe(Banda("reportheader", "RH") + Banda("reportfooter", "RF"), {}), "a", "RH RF");
    const QString szFuentes = Texto("e", "n,v") + Texto("d", "n,v;x,1;y,2") + Texto("f", "n;uno");
    // The second source has one record, so uno stands beside x, and the condition @DS2 hides the
    // field beside y. The empty source e prints nothing and causes no break.
    fila("details in turn, without the empty one; a source twice",
         Informe({}, Detalle(szFila, {}, "height='5' datasource='e'") + Detalle(szFila, {}, "height='5' datasource='d'")
                     + Detalle(szFila + Campo("$D{f.n}", "printWhen='@DS2'"), {}, "height='5' datasource='d' datasource2='f' startsOnNewPage='true'"),
                 {}, szFuentes),
         "", "x y | x uno y");
    // Two rows of 20 mm fit above the footer of 5 mm, so the second page holds the end of one list
    // and the start of the other: 1 + 2 + 3 = 6 and 10. The first total must stay at 6 while the
    // other list goes on.
    fila("a total holds the rows of its own list, whatever is printed before and after it",
         Informe(Banda("pagefooter", "=$V{uno}+$V{otro}").replace("height='10'", "height='5'"),
                 Detalle(szFila, {}, "height='20' datasource='g'") + Detalle(szFila, {}, "height='20' datasource='h'"), {},
                 Texto("g", "n,w;r1,1;r2,2;r3,3") + Texto("h", "n,w;s1,10;s2,20;s3,30"))
             .replace("</variables>", "<variable id='uno' funcType='sum'>g.w</variable><variable id='otro' funcType='sum'>h.w</variable></variables>"),
         "", "r1 r2 =3+0 | r3 s1 =6+10 | s2 s3 =6+60");
    fila("what begins a page leaves none blank before it",
         Informe(Banda("reportfooter", "RF", "height='10' startsOnNewPage='true'"),
                 Detalle(szFila, {}, "height='5' datasource='e'") + Detalle(szFila, {}, "height='5' datasource='d' startsOnNewPage='true' pageBreakExp='1'"),
                 {}, szFuentes), "", "x | y | RF");
    fila("a detail and its group that both start a page leave none blank",
         Informe(Banda("reportheader", "RH"), Detalle(szFila, {}, "height='5' datasource='d'")
                     + Detalle(szFila, Grupo("n", Banda("groupheader", "["), "startsOnNewPage='true'"), "height='5' datasource='d' startsOnNewPage='true'"),
                 {}, szFuentes), "", "RH x y | [ x | [ y");
    // A full page is followed by a header with the last printed record: r1 above r2. When the next
    // detail begins, the header shows that detail's first record, s1, instead of the last one of
    // the list before.
    fila("a header shows the record of the detail being printed",
         Informe(Banda("pageheader", "H").replace("</pageheader>", "<field posX='50' width='40' height='8'>n</field></pageheader>"),
                 Detalle(szFila, {}, "height='25' datasource='g'") + Detalle(szFila, {}, "height='25' datasource='h'"), {}, Texto("g", "n;r1;r2") + Texto("h", "n;s1;s2;s3")),
         "", "H r1 r1 | H r1 r2 | H s1 s1 | H s1 s2 | H s2 s3");
    fila("an empty second source isn't there",
         Informe({}, Detalle(szFila + Campo("no", "printWhen='@DS2'"), {}, "height='5' datasource='d' datasource2='e'"), {}, szFuentes), "", "x y");
    // Looking up k gives 2 for each row. Two rows fit on the first page, 2 + 2 = 4, and the third
    // adds its 2 on the second.
    fila("what a row looks up counts on the row's page",
         Informe(Banda("pagefooter", "$V{tasa}"), Detalle(szFila, {}, "height='15' datasource='d'"), {}, Texto("d", "n;x;y;z") + Texto("k", "v;2"))
             .replace("</variables>", "<variable id='tasa' funcType='sum' scope='page'>k.v</variable></variables>"),
         "", "x y 4 | z 2");
    const QString szLote = Texto("s", "k;A;B", "openRole='sub'") + "<datasource id='d' type='model' modelID='m'/>";
    const QString szPorLote = Banda("reportheader", "$D{s.k}") + Banda("pagefooter", "PF") + Banda("reportfooter", "=$V{total}");
    // The source with the role sub repeats the whole report for its records A and B. The total
    // starts again for each, so both footers show 1, and the second report goes on below the first
    // on the same page.
    fila("the report for each record of a batch source", Informe(szPorLote, Detalle(szFila), {}, szLote), "a", "A r1 =1 B PF | r1 =1 PF");
    const QString szPaginaEntera = Informe(Banda("pagefooter", "p$V{pagina}"), Detalle(szFila, {}, "height='5' datasource='d'"), {}, szLote);
    fila("a page's total holds all reports on it", szPaginaEntera, "aa", "r1 r2 r1 r2 p6");
    // Here one report lists the same two records in two details, so the page total is 1 + 2 = 3.
    // In the case before, two reports printed them, and it was 6.
    fila("a record that is listed twice counts once",
         Informe(Banda("pagefooter", "p$V{pagina}"), Detalle(szFila, {}, "height='5' datasource='d'") + Detalle(szFila, {}, "height='5' datasource='d'")),
         "aa", "r1 r2 r1 r2 p3");
    fila("and each on its pages", Informe(szPorLote, Detalle(szFila), "<subReportOnNewPage>true</subReportOnNewPage>", szLote), "a",
         "A r1 =1 PF | B r1 =1 PF");

    // The page header and footer leave 30 of the 50 mm. A band of 45 mm would fit on an empty page
    // but not between them, so the errors below depend on the room that is really left.
    const QString szMarco = Banda("pageheader", "PH") + Banda("pagefooter", "PF");
    const QString szMuyAlta = "height='45' datasource='d'";
    fila("detail higher than the page", Informe({}, Detalle(szFila, {}, "height='51' datasource='d'")), "a", "!Invalid section size: detail");
    fila("detail higher than the body", Informe(szMarco, Detalle(szFila, {}, szMuyAlta)), "a", "!Detail section is too large.");
    fila("group header too high", Informe(szMarco, Detalle(szFila, Grupo("g", Banda("groupheader", "x", szMuyAlta)))), "a",
         "!Invalid section size: groupheader");
    fila("group footer too high", Informe(szMarco, Detalle(szFila, Grupo("g", Banda("groupfooter", "x", szMuyAlta)))), "ab",
         "!Invalid section size: groupfooter");
    fila("page header too high", Informe(Banda("pageheader", "x", "height='55'"), Detalle(szFila), szDosPasadas), "a", "!Page header is too large.");
    fila("report header too high", Informe(szMarco + Banda("reportheader", "x", szMuyAlta), Detalle(szFila)), "a", "!Report header is too large.");
    fila("report footer too high", Informe(szMarco + Banda("reportfooter", "x", szMuyAlta), Detalle(szFila)), "a", "!Report footer is too large.");
    // Text can be split only between lines. A line of 200 points is about 70 mm high, more than
    // any page here can take, so moving it on would go on forever.
    fila("a line higher than the page",
         Informe({}, Detalle("<text width='90' height='5' autoHeight='true' canBreak='true' fontSize='9'>a&lt;p style='font-size:200pt'&gt;b</text>",
                             {}, "height='5' datasource='d' autoHeight='true'"), "<zoneBreak>true</zoneBreak>"),
         "a", "!Invalid section size: detail");
    fila("no source", Informe({}, Detalle(szFila), {}, " "), "a", "!No datasource is defined.");
    // A detail whose source is missing is left out as long as another detail can be printed. If
    // none remains, as in the next case, it is an error.
    fila("a detail without its source", Informe(Banda("reportfooter", "$V{total}"), Detalle(szFila, {}, "id='D2' height='5' datasource='otra'") + Detalle(szFila)),
         "aa", "r1 r2 3");
    fila("no detail with its source", Informe({}, Detalle(szFila, {}, "id='D2' height='5' datasource='otra'")), "a",
         "!The datasource \"otra\" of the detail \"D2\" does not exist.");
    fila("rows are required", Informe({}, Detalle(szFila), {}, Texto("d", "n", "allowEmpty='false'")), "", "!Data not found in datasource: d");
    fila("a source that does not open", Informe({}, Detalle(szFila), {}, Texto("d", "/no/hay", "source='file'")), "",
         "!Cannot open datasource \"d\"\nError: Cannot open file /no/hay");
    // The rest of the message is Qt's own, so the expected text stops after the colon and the test
    // compares just this beginning.
    fila("a download that fails", Informe({}, Detalle(szFila), {}, Texto("d", "http://127.0.0.1:1/", "source='http'")), "",
         "!Cannot open datasource \"d\"\nError: ");
    fila("a bad group", Informe({}, Detalle(szFila, "<group id='x' groupExp='&lt;% 1 + %&gt;'/>")), "a",
         "!Invalid group column or expression: <% 1 + %>\nGroup ID: x\nValue: SyntaxError: Parse error");
    fila("a bad variable", Informe({}, Detalle(szFila), "<varErrorAlert>true</varErrorAlert>"), "a", "!Variable error in libre");
    // The script returns a text that is again the same script, so evaluating the result would go
    // on without end. The tag is put together from pieces because a complete one would end the
    // outer script early.
    fila("a script that keeps expanding", Informe({}, Detalle(Campo("<% f = function() { return '<' + '% f() %' + '>' }; f() %>"))), "a",
         "!The result of a script keeps producing scripts.");
}

void tst_InformeDirector::recorrido()
{
    QFETCH(QString, definicion);
    QFETCH(QString, grupos);
    QFETCH(QString, impreso);
    Corrida corrida(definicion, grupos);
    const QString szImpreso = corrida.Corre();
    QCOMPARE(impreso.endsWith("Error: ") ? szImpreso.left(impreso.size()) : szImpreso, impreso);         // Qt's message follows
    // The state of the report must agree with the text: it is done exactly when no error message
    // was printed.
    QCOMPARE(corrida.informe.reportDone(), !impreso.startsWith('!'));
}

// The application provides the child records for each parent record. They must be requested only once,
// and their amounts added on the right page.
void tst_InformeDirector::fuentesHijas()
{
    const auto definicion = [](QString const &szPie) {
        return Informe(Banda("pagefooter", "p$V{lineas}"), Detalle(Campo("$D{n}.$D{l.w}"), Grupo("n", Banda("groupfooter", szPie))), {},
                       "<datasource id='d' type='model' modelID='m'/>"
                       "<datasource id='l' type='model' modelID='l' openRole='child' parentID='d'>$D{d.v}</datasource>")
            .replace("</variables>", "<variable id='lineas' funcType='sum' scope='page'>l.w</variable></variables>");
    };
    Corrida corrida(definicion("]"));
    QStandardItemModel lineas;
    corrida.informe.addItemModel("l", &lineas);
    QString szPedidas;
    // Plays the part of the application: it refills the model when the report asks for the
    // children of a key. Clearing the model also drops its column names, so they are set again.
    // For key 1 the records are 11 and 12.
    connect(&corrida.informe, &VERadizo::dataSourceUpdateRequest, [&](QString const &szFuente, QString const &szClave) {
        if (szFuente != "l")
            return;
        szPedidas += szClave;
        lineas.clear();
        lineas.setHorizontalHeaderLabels({"w"});
        for (int n = 1; n <= 2; n++)
            lineas.appendRow(new QStandardItem(szClave + QString::number(n)));
    });
    QSignalSpy progreso(&corrida.informe, qOverload<int>(&VERadizo::dataRowProgress));
    // The page totals show where the children were counted: 11 + 12 + 21 = 44 and 22 + 31 + 32 =
    // 85. The last page holds only a group footer, so its total is 0.
    QCOMPARE(corrida.Corre(), "r1.11 r1.12 ] r2.21 p44 | r2.22 ] r3.31 r3.32 p85 | ] p0");
    QCOMPARE(szPedidas, "123");
    QCOMPARE(progreso.last().first().toInt(), 2);                       // the last of three rows, from 0
    // The footer now needs a record of the parent that has just ended, when the report has already
    // gone on to the next one. It must print 12, 22 and 32, and the page totals stay the same.
    corrida.informe.setReportDefXml(definicion("$D{l.w}]"));
    QCOMPARE(corrida.Corre(), "r1.11 r1.12 12] r2.21 p44 | r2.22 22] r3.31 r3.32 p85 | 32] p0");
}

// SQLite doesn't report the number of rows, and a forward-only query can go back only one row.
void tst_InformeDirector::fuentesSql()
{
    const auto corre = [](QString const &szSql, char const *szSoloAdelante) {
        const QString szFuente = QString("<datasource id='d' type='sql' connection='external' connID='c' driver='QSQLITE' database=':memory:' "
                                         "fwOnly='%1'>%2</datasource>").arg(szSoloAdelante, szSql);
        return Corrida(Informe(Banda("pagefooter", "$D{n}:$V{pagina}") + Banda("reportfooter", "#$V{cuenta}"),
                               Detalle(szFila, Grupo("g", Banda("groupfooter", "$D{g}]"))), "<doublePass>true</doublePass>", szFuente)).Corre();
    };
    // Makes the rows 1 to 7 without a table. Whole-number division puts 1 to 4 into group 0 and 5
    // to 7 into group 1, so the page totals are 10 and 5 + 6 + 7 = 18.
    const QString szSiete = "WITH RECURSIVE t(v) AS (SELECT 1 UNION ALL SELECT v + 1 FROM t LIMIT 7) SELECT v, 'r' || v AS n, ";
    for (char const *szSoloAdelante : {"false", "true"}) {
        QCOMPARE(corre(szSiete + "v / 5 AS g FROM t", szSoloAdelante), "r1 r2 r3 r4 r4:10 | 0] r5 r6 r7 r7:18 | 1] #7 r7:0");
        QCOMPARE(corre(szSiete + "0 AS g FROM t WHERE v = 0", szSoloAdelante), "#0 :0");
        // The query fails in the fifth row.
        const QString szFalla = corre(szSiete + "abs(-9223372036854775803 - v) AS g FROM t", szSoloAdelante);
        // For the fifth row the argument is -9223372036854775808, whose absolute value doesn't fit
        // into 64 bits. The query stops there, and the report must not take that for the end of
        // the data and print four rows as if they were all.
        QVERIFY2(szFalla.startsWith('!') && szFalla.contains("overflow"), qPrintable(szFalla));
    }
}

// The group footer shows the last child record of the previous parent, so its forward-only query must run again.
void tst_InformeDirector::hijaSoloAdelante()
{
    // {ID} stands for the parent's key, which is 1 for the first row and 2 for the second. The
    // footer after 1b must show that record although the detail goes on with 2a.
    Corrida corrida(Informe({}, Detalle(Campo("$D{l.w}"), Grupo("n", Banda("groupfooter", "$D{l.w}]"))), {},
                            "<datasource id='d' type='model' modelID='m' primaryKeyColumn='3'/>"
                            "<datasource id='l' type='sql' openRole='child' parentID='d' connection='external' connID='c' driver='QSQLITE' "
                            "database=':memory:' fwOnly='true'>SELECT {ID} || 'a' AS w UNION ALL SELECT {ID} || 'b'</datasource>"), "aa");
    QCOMPARE(corrida.Corre(), "1a 1b 1b] 2a 2b | 2b]");
}

// With the child source, a detail lists the lines of all parents. With the parent source, it also lists parents without
// lines. Sums add each parent once, COUNT counts rows.
void tst_InformeDirector::listaDeHijas()
{
    const QString szFuentes = Texto("d", "n,p;1,10;2,20;3,40;4,5;5,1")
        + "<datasource id='l' type='sql' openRole='child' parentID='d' connection='external' connID='c' driver='QSQLITE' database=':memory:'>"
          "SELECT $D{d.n} || x AS w FROM (SELECT 'a' AS x UNION ALL SELECT 'b') WHERE $D{d.n} = '2' OR ($D{d.n} = '4' AND x = 'a')</datasource>";
    const QString szVariables = "<variable id='pagos' funcType='sum'>d.p</variable><variable id='padres' funcType='count'>d.p</variable></variables>";
    const auto corre = [&](QString const &szFuente) {
        return Corrida(Informe(Banda("pagefooter", "$V{pagos}") + Banda("reportfooter", "#$V{padres}=$V{pagos}"),
                               Detalle(Campo("$D{d.n}:$D{l.w}"), Grupo("d.n", Banda("groupfooter", "$D{l.w}]")), "height='10' datasource='" + szFuente + "'"),
                               szDosPasadas, szFuentes).replace("</variables>", szVariables)).Corre();
    };
    // Three lines are counted, but parent 2 is added once for its two lines: 20 + 5 = 25.
    QCOMPARE(corre("l"), "2:2a 2:2b 2b] 4:4a 25 | 4a] #3=25 25");
    // The parents without lines get a row of their own, which makes six rows: 10 + 20 + 40 + 5 + 1
    // = 76.
    QCOMPARE(corre("d"), "1: ] 2:2a 2:2b 30 | 2b] 3: ] 4:4a 75 | 4a] 5: ] #6=76 76");

    // Labels: one for each row of the detail's source.
    const auto etiquetas = [&](QString const &szFuente) {
        return Corrida(Informe(Banda("pagefooter", "$V{pagos}"), Detalle(Campo("$D{d.n}:$D{l.w}#$V{padres}"), {}, "height='9' datasource='" + szFuente + "'"),
                               "<labelColumnCount>1</labelColumnCount><labelRowCount>2</labelRowCount><labelHeight>9</labelHeight>",
                               szFuentes, "label").replace("</variables>", szVariables)).Corre();
    };
    // A sheet gets its page footer when the next sheet begins. The last one ends without it, so
    // its total isn't printed.
    QCOMPARE(etiquetas("l"), "2:2a#1 2:2b#2 20 | 4:4a#3");
    QCOMPARE(etiquetas("d"), "1:#1 2:2a#2 30 | 3:#3 4:4a#4 75 | 5:#5");
}

// Invoices (d) with lines (l) and payments (q). If a detail lists a child source, it prints all records. If
// a child source is only shown beside others, only its first record is printed, and there is a warning if
// it has more. Totals count each amount once.
void tst_InformeDirector::hijasDeUnPadre()
{
    // Each child source has as many records as the column of the same name says, worth 10 each.
    // Adding 0 makes the value a number, because SQLite sorts every number before every text when
    // it compares the two.
    const auto hija = [](char const *pszId) {
        return QString("<datasource id='%1' type='sql' openRole='child' parentID='d' connection='external' connID='c' driver='QSQLITE' database=':memory:'>"
                       "WITH t(x) AS (VALUES (1), (2), (3)) SELECT $D{d.n} || '%1' || x AS w, 10 AS v FROM t WHERE x &lt;= 0 + $D{d.%1}</datasource>").arg(pszId);
    };
    const QString szFuentes = Texto("d", "n,l,q;1,2,3;2,3,0;3,0,1") + hija("l") + hija("q");
    const auto lista = [](char const *pszFuente, char const *pszCampos, char const *pszAlLado = "") {
        return Detalle(Campo(pszCampos), {}, QString("height='10' datasource='%1' datasource2='%2'").arg(pszFuente, pszAlLado));
    };
    const auto corre = [](QString const &szDetalles, QString const &szDatos) {
        Corrida corrida(Informe(Banda("reportfooter", "#$V{n}:$V{l}+$V{q}"), szDetalles, "<pagesize width='100' height='500'>CUSTOM</pagesize>", szDatos)
                            .replace("</variables>", "<variable id='n' funcType='sum'>d.n</variable><variable id='s' funcType='sum' scope='group'>d.n</variable><variable id='l' funcType='sum'>l.v</variable><variable id='q' funcType='sum'>q.v</variable></variables>"));
        const QString szImpreso = corrida.Corre();
        // Keeps the first four words of the chosen warnings, which name the source. The space is
        // there even without a warning, so those expected texts end in a space.
        return szImpreso + " " + corrida.informe.warnings().filter(QRegularExpression("first record|more records|follow")).join('|').section(' ', 0, 3);
    };
    // The five lines and four payments are all printed, 50 and 40. The sum of n is 1 + 2 + 3 = 6,
    // although two details went through the parents.
    QCOMPARE(corre(lista("l", "$D{l.w}") + lista("q", "$D{q.w}"), szFuentes), "1l1 1l2 2l1 2l2 2l3 1q1 1q2 1q3 3q1 #6:50+40 ");
    QCOMPARE(corre(lista("d", "$D{d.n}:$D{l.w}") + lista("q", "$D{q.w}"), szFuentes), "1:1l1 1:1l2 2:2l1 2:2l2 2:2l3 3: 1q1 1q2 1q3 3q1 #6:50+40 ");
    // The second detail lists d and moves with the lines, so invoice 1 appears twice and invoice 2
    // three times. No detail lists the payments, so only the first of each invoice counts, 1q1 and
    // 3q1, which gives 20 and the warning.
    QCOMPARE(corre(lista("l", "$D{l.w}") + lista("d", "$D{d.n}"), szFuentes), "1l1 1l2 2l1 2l2 2l3 1 1 2 2 2 3 #6:50+20 Of q only the");
    QCOMPARE(corre(lista("d", "$D{l.w}:$D{q.w}"), szFuentes), "1l1:1q1 1l2:1q1 2l1: 2l2: 2l3: :3q1 #6:50+20 Of q only the");
    QCOMPARE(corre(lista("d", "$D{l.w}:$D{q.w}"), QString(szFuentes).replace("1,2,3", "1,2,1")), "1l1:1q1 1l2:1q1 2l1: 2l2: 2l3: :3q1 #6:50+20 ");
    // Beside the lines, the payments advance with them. Invoice 1 has two lines, so its third
    // payment finds no row and causes a warning. Invoice 3 has no line and isn't visited, so the
    // sum of n is 3.
    QCOMPARE(corre(lista("l", "$D{l.w}:$D{q.w}", "q"), szFuentes), "1l1:1q1 1l2:1q2 2l1: 2l2: 2l3: #3:50+20 q has more records");
    // When the lines run out before the payments, the last line stays in place: 1q3 is printed
    // beside 1l2. It must not be added again, so the lines still give 50.
    QCOMPARE(corre(lista("q", "$D{q.w}:$D{l.w}", "l"), QString(szFuentes).replace("2,3,0", "2,3,3")),
             "1q1:1l1 1q2:1l2 1q3:1l2 2q1:2l1 2q2:2l2 2q3:2l3 3q1: #6:50+70 ");
    QCOMPARE(corre(lista("d", "$D{d.n}", "q") + lista("q", "$D{q.v}"), Texto("d", "n;1;2;3") + Texto("q", "v;10;20")), "1 2 3 10 20 #6:+30 ");
    // A second source that already moves with the list isn't moved twice.
    QCOMPARE(corre(lista("l", "$D{d.n}:$D{l.w}", "d"), szFuentes), "1:1l1 1:1l2 2:2l1 2:2l2 2:2l3 #3:50+10 Of q only the");
    // The report is repeated for each record. Sources that open with the report are read
    // again each time, child sources aren't.
    const QString szLote = QString(szFuentes).replace("id='d'", "id='d' openRole='sub'");
    // Without the child role the queries belong to the report and run again for each invoice. An
    // invoice with neither lines nor payments still gets its own report, #4.
    QCOMPARE(corre(lista("l", "$D{l.w}") + lista("q", "$D{q.w}"), QString(szLote).remove("openRole='child' parentID='d'").replace("3,0,1", "3,0,2\n4,0,0")),
             "1l1 1l2 1q1 1q2 1q3 #1:20+30 2l1 2l2 2l3 #2:30+0 3q1 3q2 #3:0+20 #4:0+0 ");
    const auto conGrupo = [](char const *pszFuente) {
        return Detalle(Campo(QString("$D{%1.w}").arg(pszFuente)), Grupo("d.n", Banda("groupfooter", "$V{s}]"), "resetVariables='s'"), QString("height='10' datasource='%1'").arg(pszFuente));
    };
    // The footers show the invoice number once, not once per line: the group of invoice 2 has
    // three lines and prints 2.
    QCOMPARE(corre(conGrupo("l") + conGrupo("q"), szFuentes), "1l1 1l2 1] 2l1 2l2 2l3 2] 1q1 1q2 1q3 1] 3q1 3] #6:50+40 ");
    QCOMPARE(corre(conGrupo("l") + conGrupo("q"), QString(szLote).remove("openRole='child' parentID='d'")),
             "1l1 1l2 1] 1q1 1q2 1q3 1] #1:20+30 2l1 2l2 2l3 2] #2:30+0 3q1 3] #3:0+10 ");
    // Child sources of the source that repeats the report print nothing here. The totals stay at 0
    // and a warning names the source.
    QCOMPARE(corre(lista("l", "$D{l.w}") + lista("q", "$D{q.w}"), szLote),
             "#1:0+0 #2:0+0 #3:0+0 The datasource \"l\" can't");
}

// A detail has as many rows as its own source. If a second source beside it has more records, there is a warning.
void tst_InformeDirector::listaDeAlLado()
{
    // Detail d has three rows. With two records in e the field beside the third row is hidden, and
    // a fourth record of e is not printed but reported.
    for (auto const &[pszFilas, pszAviso] : {std::pair("n;a;b", ""), {"n;a;b;c", ""}, {"n;a;b;c;e", "e has more records than d"}}) {
        Corrida corrida(Informe({}, Detalle(Campo("$D{d.n}") + Campo("$D{e.n}", "printWhen='@DS2'"), {}, "height='10' datasource='d' datasource2='e'"), {},
                                Texto("d", "n;1;2;3") + Texto("e", pszFilas)));
        QCOMPARE(corrida.Corre(), QString(pszFilas).contains('c') ? "1 a 2 b 3 c" : "1 a 2 b 3");
        QCOMPARE(corrida.informe.warnings().filter("more records").join('|').section(',', 0, 0), QString(pszAviso));
    }
}

// A column that the query doesn't have would look like an empty one, so there is a warning. There is
// none if only the record or the row is missing.
void tst_InformeDirector::columnaQueFalta()
{
    const auto avisos = [](QString const &szCampo, QString const &szFilas) {
        const QString szItems = "<field ftype='ds' width='9' height='5'>" + szCampo + "</field><barcode resource='datasource' width='9' height='5'>" + szCampo + "</barcode>";
        // The common variables would read columns that this table doesn't have, so they are
        // removed and the warnings counted come from the items alone.
        Corrida corrida(Informe("<pageheader height='9'>" + szItems + "</pageheader>", Detalle(szItems), "<varErrorAlert>true</varErrorAlert>", Texto("d", szFilas))
                            .remove(QRegularExpression("<variables>.*</variables>")));
        corrida.Corre();
        // QVERIFY2 leaves its function with an empty return, which a lambda with a result doesn't
        // allow. The inner lambda gives it one without a result.
        [&] { QVERIFY2(!corrida.informe.hasError(), qPrintable(corrida.informe.lastErrorMsg())); }();
        return corrida.informe.warnings().filter("There is no column").size();
    };
    QCOMPARE(avisos("d.n", "n;1;2"), 0);
    QCOMPARE(avisos("d.n", "n"), 0);
    QCOMPARE(avisos("d.n,7", "n;1;2"), 0);
    // The field and the barcode appear in the page header and in two rows, but there are two
    // warnings in all, so a missing column isn't reported again each time it is read.
    QCOMPARE(avisos("d.m", "n;1;2"), 2);
    QCOMPARE(avisos("e.n", "n;1;2"), 2);

    // Grouping by a missing column would put all records into one group. Line ends don't belong to a column's name.
    for (auto const &[pszColumna, pszImpreso, nAvisos] : {std::tuple("d.n", "[ 1 [ 2", 0), {"d.n&#10;", "[ 1 [ 2", 0}, {"", "[ 1 2", 0}, {"d.m", "[ 1 2", 1}}) {
        Corrida corrida(Informe({}, Detalle("<field ftype='ds' width='9' height='5'>n\n</field>", Grupo(pszColumna, Banda("groupheader", "["))), {}, Texto("d", "n;1;2")));
        QCOMPARE(corrida.Corre(), QString(pszImpreso));
        QCOMPARE(corrida.informe.warnings().filter("There is no column").size(), nAvisos);
    }
}

// Sales and returns have a common total. A script may compute it, and read a third list for it. But a total that needs rows
// of two separate lists at once is an error: it gives a warning and no amount.
void tst_InformeDirector::totalDeDosListas()
{
    const QString szFuentes = Texto("ventas", "importe (neto);1500;600") + Texto("vueltas", "importe (neto);-210") + Texto("caja", "cambio;2");
    const auto corre = [&](QString const &szTotal) {
        Corrida corrida(Informe(Banda("reportfooter", "#$V{x}"), Detalle(Campo("$D{cambio}"), {}, "height='10' datasource='caja'") + Detalle(Campo("$D{importe (neto)}"), {}, "height='10' datasource='ventas'")
                                    + Detalle(Campo("$D{importe (neto)}"), {}, "height='10' datasource='vueltas'"), {}, szFuentes)
                            .replace(QRegularExpression("<variables>.*</variables>"), "<variables><variable id='x' funcType='sum'>" + szTotal.toHtmlEscaped() + "</variable></variables>"));
        const QString szImpreso = corrida.Corre().section('#', 1);
        return szImpreso + corrida.informe.warnings().join('|');
    };
    // An unqualified name covers the lists that have this column: 1500 + 600 - 210 = 1890. Times
    // the 2 from caja it is 3780, and with ventas alone 2100 x 2 = 4200.
    QCOMPARE(corre("importe (neto)"), QString("1890"));
    QCOMPARE(corre("<% $D{importe (neto)} * $D{caja.cambio} %>"), QString("3780"));
    QCOMPARE(corre("<% $D{ventas.importe (neto)} * 2 %>"), QString("4200"));
    // Here both names tie the total to a list, and the two lists are printed one after the other,
    // so no row has both values. Without qualifiers, as in the next line, the same holds.
    QCOMPARE(corre("<% $D{ventas.importe (neto)} * $D{caja.cambio} %>"), QString("Variable error in x"));
    QCOMPARE(corre("<% $D{importe (neto)} * $D{cambio} %>"), QString("Variable error in x"));
}

// The second source takes any unknown name for its first column. If only the first source has the column of a total, the
// second isn't added. If neither has it, the first columns of both are added.
void tst_InformeDirector::totalDeUnaDeDosListas()
{
    QStandardItemModel otro;
    otro.setHorizontalHeaderLabels({"w"});
    for (int n : {2000, 3})
        otro.appendRow(new QStandardItem(QString::number(n)));
    for (char const *pszOtra : {"type='model' modelID='otro'/>", "type='list' listID='otra'/>", "type='txt'>2000\n3</datasource>"}) {
        const QString szFuentes = QString("<datasource id='d' type='model' modelID='m'/><datasource id='e' ") + pszOtra;
        // Only d has the column v: 1 + 2 + 3 = 6, and 12 when doubled, so the 2000 of the other
        // source must not appear. For the other names the result is 2000 + 3, and d adds nothing.
        for (auto const &[pszTotal, pszImpreso] : {std::pair("v", "6"), {"<% $D{v} * 2 %>", "12"}, {"nada", "2003"}, {"col0", "2003"}, {"e.col0", "2003"}}) {
            // Both orders of the details are run, because the total must not depend on which list
            // is printed first.
            for (bool bAlReves : {false, true}) {
                const QString szListas[] = {Detalle(szFila), Detalle(Campo("x"), {}, "height='10' datasource='e'")};
                Corrida corrida(Informe(Banda("reportfooter", "#$V{t}"), szListas[bAlReves] + szListas[!bAlReves], {}, szFuentes)
                                    .replace("</variables>", "<variable id='t' funcType='sum'>" + QString(pszTotal).toHtmlEscaped() + "</variable></variables>"));
                corrida.informe.addItemModel("otro", &otro);
                corrida.informe.addStringList("otra", {"2000", "3"});
                QCOMPARE(corrida.Corre().section('#', 1), QString(pszImpreso));
            }
        }
    }
}

// If a field is too narrow for a number, it prints #### instead of a part of the number.
void tst_InformeDirector::numerosSinPartir()
{
    // The guard puts the former locale back even if a comparison fails and leaves the function
    // early.
    const auto repone = qScopeGuard([antes = QLocale()] { QLocale::setDefault(antes); });
    QLocale::setDefault(QLocale("es_ES"));
    // The widths are in millimetres. A number that would be cut becomes #### as a whole, and the
    // words beside it stay. With word breaks at 24 mm it moves to a line of its own and needs no
    // replacement, but at 12 mm it doesn't fit there either. A date isn't an amount, so it stays
    // as it is.
    struct { int nAncho; char const *pszAtributos, *pszTexto, *pszImpreso; } const casos[] = {
        {60, "", "Importe: 20.852,15 euros", "Importe: 20.852,15 euros"}, {24, "", "Importe: 20.852,15 euros", "Importe: #### euros"},
        {24, "alignment='34'", "Importe: 20.852,15 euros", "Importe: #### euros"}, {8, "", "Importe: 20.852,15 euros", "Importe: 20.852,15 euros"},
        {20, "", "Base 1.000,00 IVA 210,00", "Base ####"}, {12, "wordbreak='1'", "Importe: 20.852,15 euros", "Importe: #### euros"},
        {24, "wordbreak='1'", "Importe: 20.852,15 euros", "Importe: 20.852,15 euros"}, {24, "", "Entrega el 12.03.2026 por la tarde", "Entrega el 12.03.2026 por la tarde"}};
    for (auto const &caso : casos) {
        Corrida corrida(Informe({}, Detalle(QString("<field ftype='tpl' width='%1' height='20' %2>%3</field>").arg(caso.nAncho).arg(caso.pszAtributos, caso.pszTexto),
                                            {}, "height='20' datasource='d'")), "a");
        QCOMPARE(corrida.Corre(), QString(caso.pszImpreso));
    }
}

void tst_InformeDirector::guionSinFin()
{
    VERadizoEvaluator evaluador;
    // The inner loop stands in a try block within another endless loop. An interruption that the
    // script can catch would only start the loop again, so stopping it must not depend on the
    // script.
    Corrida corrida(Informe({}, Detalle(Campo("<% for (;;) try { for (;;); } catch (e) { } %>"))));
    corrida.informe.setEvaluator(&evaluador);
    // The timer fires when events are processed, so the cancellation arrives only if that goes on
    // while the script runs.
    QTimer::singleShot(0, &corrida.informe, &VERadizo::cancel);
    QCOMPARE(corrida.Corre(), "!Report process cancelled.");
    evaluador.setScriptTimeLimit(1);
    QCOMPARE(corrida.Corre(), "!A script of the report does not end.");
}

// An incomplete definition is never reported as printed. With absurd sizes, the report
// must end, and give the reason if it fails.
void tst_InformeDirector::definicionesRotas()
{
    const QString szBuena = Informe(Banda("pageheader", "PH") + Banda("pagefooter", "PF"),
                                    Detalle(szFila + Lineas('a', 12, "zoneID='1'"), Grupo("g", Banda("groupheader", "["), "reprintHeader='true'"),
                                            "height='5' datasource='d' autoHeight='true'"),
                                    szDosPasadas + "<zoneBreak>true</zoneBreak><zoneSpacing>1</zoneSpacing><sectionSpacing>0</sectionSpacing>");
    Corrida corrida(szBuena);
    QVERIFY(corrida.Corre().count("a12") == 3);
    // A text cut before its end isn't a complete document, so each of these runs must fail with an
    // error, even if all sections were already read.
    for (int n = 0; n < szBuena.size(); n += 3) {
        corrida.informe.setReportDefXml(szBuena.left(n));
        QVERIFY2(corrida.Corre().startsWith('!') && corrida.informe.hasError(), qPrintable(szBuena.left(n)));
    }
    // Finds numbers that fill a whole attribute or element. The loop searches the intact text and
    // changes a copy each time, so the positions found stay right.
    for (auto numeros = QRegularExpression("(?<=['>])\\d+(?=['<])").globalMatch(szBuena); numeros.hasNext();) {
        const QRegularExpressionMatch numero = numeros.next();
        for (char const *szOtro : {"0", "-50", "1e300", "nan"}) {
            corrida.informe.setReportDefXml(QString(szBuena).replace(numero.capturedStart(), numero.capturedLength(), szOtro));
            // An exclamation mark alone would be an error without a reason. Both a printed report
            // and an error with a message are accepted.
            QVERIFY(corrida.Corre() != "!");
        }
    }
}

// Zones that continue on the next page. However much room the first zone leaves, each line is printed
// once, in order, and above the page footer.
void tst_InformeDirector::zonasPartidas()
{
    for (int nAntes = 1; nAntes <= 14; nAntes++) {
        // The zone that belongs lowest comes first in the definition, so the printed order has to
        // follow the zones and not the order of the items. Zone 2 holds two texts of different
        // length side by side, which break independently.
        const QString szItems = Lineas('d', 14, "zoneID='3' posY='40'") + Lineas('a', nAntes, "zoneID='1'") + Lineas('b', 30, "zoneID='2' posY='20'")
            + Lineas('c', 12, "zoneID='2' posY='20' posX='45'") + Campo("e1", "zoneID='4' posY='60'");
        Corrida corrida(Informe(Banda("pagefooter", "$V{pageno}/$V{pagecount}"), Detalle(szItems, {}, "height='5' datasource='d' autoHeight='true'"),
                                "<zoneBreak>true</zoneBreak>" + szDosPasadas), "a");
        const QString szImpreso = corrida.Corre();
        QMap<QChar, int> ultimas;
        for (auto const &pagina : corrida.pGrabadora->Paginas()) {
            // The last text of a page is its footer, which isn't a numbered line.
            for (Grabadora::Texto const &texto : pagina.mid(0, pagina.size() - 1)) {
                // The map starts at 0 for each letter, so the first line must be number 1 and each
                // further one follows the last. A missing, repeated or swapped line fails here at
                // once.
                QVERIFY2(texto.szTexto.midRef(1).trimmed().toInt() == ++ultimas[texto.szTexto[0]], qPrintable(szImpreso));
                QVERIFY2(texto.base.y() < 45, qPrintable(texto.szTexto));
            }
        }
        QCOMPARE(ultimas, (QMap<QChar, int> {{'a', nAntes}, {'b', 30}, {'c', 12}, {'d', 14}, {'e', 1}}));
        QVERIFY2(szImpreso.endsWith(QString("e1 %1/%1").arg(corrida.pGrabadora->Paginas().size())), qPrintable(szImpreso));
    }
}

void tst_InformeDirector::cabeceraSola_data()
{
    QTest::addColumn<QString>("detalle");
    QTest::newRow("fixed rows") << "height='10' datasource='d'";
    QTest::newRow("rows that grow") << "height='1' datasource='d' autoHeight='true'";
}

void tst_InformeDirector::cabeceraSola()
{
    QFETCH(QString, detalle);
    Corrida corrida(Informe(Banda("pagefooter", "$V{pageno}/$V{pagecount}:$V{pagina}"),
                            Detalle("<field width='90' height='10'>n</field>", Grupo("g", Banda("groupheader", "[", "height='10' notAlone='true'")),
                                    detalle), szDosPasadas), "aabbccd");
    // A header and two rows take 30 mm and the footer 10. The next header would still fit, but no
    // row below it, so it moves too. The page sums 3, 7, 11 and 7 show that its rows aren't
    // counted too early.
    QCOMPARE(corrida.Corre(), "[ r1 r2 1/4:3 | [ r3 r4 2/4:7 | [ r5 r6 3/4:11 | [ r7 4/4:7");
}

void tst_InformeDirector::posiciones()
{
    Corrida corrida(Informe(Banda("reportfooter", "RF", "height='10' anchorToPageFooter='true'"),
                            Detalle(szFila, {}, "height='10' datasource='d' altBackRowMode='even'")));
    QCOMPARE(corrida.Corre(), "r1 r2 r3 RF");
    auto const &pagina = corrida.pGrabadora->Paginas().first();
    QCOMPARE(pagina[0].base.x(), 5.0);
    QCOMPARE(pagina[1].base.y() - pagina[0].base.y(), 10.0);
    // The footer stands at the foot of the page, not below the third row: 50 - 10 = 40, less half
    // a millimetre that stays free. The last position, 54.5, is its lower edge from the top of the
    // paper.
    QCOMPARE(pagina[3].base.y() - pagina[0].base.y(), 39.5);
    // Three rows with the mode even give two backgrounds, which fits counting the rows from 0: r1
    // and r3.
    QCOMPARE(corrida.pGrabadora->Fondos(), 2);
    QCOMPARE(corrida.informe.lastPagePositionMM(), QPointF(5, 54.5));
}

void tst_InformeDirector::pieAnclado_data()
{
    QTest::addColumn<QString>("atributos");
    QTest::addColumn<QString>("opciones");
    QTest::addColumn<QString>("impreso");
    QTest::addColumn<double>("debajo");                 // distance from the first row, in millimetres
    QTest::newRow("on the next page") << "" << "" << "r1 r2 r3 r4 r5 | RF" << 39.5;
    // With this role and tolerance the footer goes to the top of the next page, in the place of
    // the first row, instead of to the foot.
    QTest::newRow("where it asks for more room") << "breakRole='so' orphanedTolerance='5'" << "" << "r1 r2 r3 r4 r5 | RF" << 0.0;
    QTest::newRow("endless paper has no foot") << "" << "<endless>true</endless>" << "r1 r2 r3 r4 r5 RF" << 50.0;
}

void tst_InformeDirector::pieAnclado()
{
    QFETCH(QString, atributos);
    QFETCH(QString, opciones);
    Corrida corrida(Informe(Banda("reportfooter", "RF", "height='10' anchorToPageFooter='true' " + atributos), Detalle(szFila), opciones), "aaaaa");
    QTEST(corrida.Corre(), "impreso");
    auto const &paginas = corrida.pGrabadora->Paginas();
    QTEST(paginas.last().last().base.y() - paginas.first().first().base.y(), "debajo");
}

void tst_InformeDirector::rangoDePaginas()
{
    Corrida corrida(Informe({}, Detalle(szFila, {}, "height='25' datasource='d' altBackRowMode='odd'")), "aaaaaaaa");
    corrida.informe.setPageRanges("2,4");
    QCOMPARE(corrida.Corre(), "r3 r4 | r7 r8");
    // Two rows fit on a page, so one row of each printed page has a background. Those of the pages
    // left out aren't painted.
    QCOMPARE(corrida.pGrabadora->Fondos(), 2);
    // Page numbers continue over the copies, and no copy leaves a blank page.
    corrida.informe.setForceCopies(3);
    // Each copy has four pages, so page 6 is the second page of the second copy.
    corrida.informe.setPageRanges("6");
    QCOMPARE(corrida.Corre(), "r3 r4");

    Corrida conPie(Informe(Banda("pagefooter", "PF"), Detalle(szFila, {}, "height='40' datasource='d'")), "aaaaaaaa");
    Grabadora salida;
    salida.setPageRange(2, 3);
    conPie.informe.setOutput(&salida);
    QSignalSpy paginas(&conPie.informe, qOverload<int>(&VERadizo::pageProgress));
    QVERIFY(conPie.informe.runReport());
    QCOMPARE(salida.Todo(), "r2 PF | r3 PF");
    // Eight rows make eight pages, but the output wants nothing after the third, so the report
    // must end soon after it instead of running through the rest.
    QVERIFY(paginas.size() <= 4);
}

void tst_InformeDirector::lotesYCopias()
{
    const QString szCabecera = Banda("pageheader", "$V{reportno}/$V{reportcount}c$V{currentcopy}p$V{pageno}g$V{gpageno}$P{x}");
    const QString szUno = Informe(szCabecera + Banda("pagefooter", "$D{n}"), Detalle(szFila, {}, "height='30' datasource='d'"));
    const QTemporaryDir carpeta;
    QFile fichero(carpeta.filePath("uno.vrz"));
    // The file stays open while the report reads it by name, so the text has to be flushed first.
    QVERIFY(fichero.open(QIODevice::WriteOnly) && fichero.write(szUno.toUtf8()) > 0 && fichero.flush());
    Corrida corrida({}, "aa");
    corrida.informe.addReportToBatch(Informe(szCabecera, {}, "<dataTrimming>false</dataTrimming>"), {{"x", "!"}});
    corrida.informe.addReportToBatch(fichero.fileName());               // this report has the parameter, but not the option
    // The page number starts again with each report, while the global one goes on: p1 g2, then p2
    // g3. The footers show r1 and r2, their own rows, so the second report didn't take over the
    // first one's option.
    QCOMPARE(corrida.Corre(), "1/2c0p1g1! | 2/2c0p1g2! r1 r1 | 2/2c0p2g3! r2 r2");

    corrida.informe.setReportBatch({Informe(szCabecera, {})});
    corrida.informe.setForceCopies(2);
    QCOMPARE(corrida.Corre(), "1/1c0p1g1! | 1/1c1p1g2!");
    corrida.informe.setForceCopies(0);
    QCOMPARE(corrida.Corre(), "");

    corrida.informe.setForceCopies(1);
    corrida.informe.setReportBatch({"/no/hay.xml", szUno});
    // The second report of the batch is complete, but nothing may be printed when the first one
    // can't be read.
    QCOMPARE(corrida.Corre(), "!Cannot open file /no/hay.xml");
    QVERIFY(corrida.pGrabadora->Paginas().isEmpty());
}

void tst_InformeDirector::loteDeObjetos()
{
    Corrida uno(Informe({}, Detalle(Campo("$D{g}$P{x}"))), "ab");
    Corrida dos(Informe({}, Detalle(Campo("$D{d.col0}$P{x}")), {}, " "));
    const QPointer<VERadizoDataSource> pPrestada = VERadizoDataSource::create(VERadizoDataSource::Text, nullptr);
    pPrestada->setId("d");
    pPrestada->setSpecText("z");
    dos.informe.addDataSource(pPrestada);
    uno.informe.addParameter("x", 1);
    Corrida lote;
    lote.informe.addReportToBatch(&dos.informe);
    lote.informe.addReportToBatch(&uno.informe);
    // The parameter x belongs to the second report alone, so the first prints nothing after z. The
    // repeated run shows that the batch keeps its reports and doesn't use up their data.
    QCOMPARE(lote.Corre(), "z | a1 b1");
    QCOMPARE(lote.Corre(), "z | a1 b1");
    // The source was only lent to the report, so running the batch must not delete it.
    QVERIFY(pPrestada);
}

void tst_InformeDirector::cancelarYReentrar()
{
    Corrida corrida(Informe({}, Detalle(szFila)), QString(20, 'a'));
    VERadizo &informe = corrida.informe;
    informe.setProcessEvents(true);
    QSignalSpy textos(&informe, qOverload<QString const &>(&VERadizo::pageProgress));
    QSignalSpy finales(&informe, &VERadizo::reportEnds);
    bool bOtra = true;
    // Processing events lets the timer fire in the middle of the run. Starting again or resetting
    // then must have no effect on the report that is running. bOtra begins as true, so false
    // proves that the call was made and refused.
    QTimer::singleShot(0, [&] {
        bOtra = informe.runReport();
        informe.runReportToPdfWriter(QString());
        informe.reset(true);
    });
    QVERIFY(corrida.Corre().endsWith("r20"));
    QVERIFY(!bOtra);
    QCOMPARE(informe.pageCount(), 4);
    QCOMPARE(textos.last().first().toString(), "Report is running (page 4)...");

    // The rows count from 0, so number 7 is r8. The report stops before printing it, and r7 is the
    // last text.
    connect(&informe, qOverload<int>(&VERadizo::dataRowProgress), [&](int nFila) {
        if (nFila == 7)
            informe.cancel();
    });
    QCOMPARE(corrida.Corre(), "!Report process cancelled.");
    QVERIFY(corrida.pGrabadora->Todo().endsWith("r7"));
    // The end is signalled once for each run, including the cancelled one.
    QCOMPARE(finales.size(), 2);
}

void tst_InformeDirector::parametrosEIdioma()
{
    Corrida corrida(Informe({}, Detalle("<field ftype='par' type='num' formatting='true' precision='1' "
                                        "localized='true' width='90' height='8'>year</field>")), "a");
    // The text {GET} makes the report ask the user. The default value sets the kind of input: a
    // whole number gives a spin box that starts at 2016. Closing the window ends the report with
    // an error.
    corrida.informe.addParameter("year", "{GET}");
    corrida.informe.addParameter("year_DEFAULT", 2016);
    AlAbrirDialogo([](QWidget *pDialogo) { pDialogo->close(); });
    QCOMPARE(corrida.Corre(), "!Parameter year input is cancelled by the user.");
    AlAbrirDialogo([](QWidget *pDialogo) {
        QCOMPARE(pDialogo->findChild<QLabel *>()->text(), "year:");
        pDialogo->findChild<QSpinBox *>()->stepUp();
        qobject_cast<QDialog *>(pDialogo)->accept();
    });
    const QLocale antes;
    corrida.informe.setCurrentLanguage("de");
    // 2016 and one step make 2017, written with the German dot for thousands and comma for
    // decimals. The locale of the application must be the former one again after the run.
    QCOMPARE(corrida.Corre(), "2.017,0");
    QCOMPARE(QLocale(), antes);
    // No answer is prepared for a dialog here: the value entered in the run before is kept.
    QCOMPARE(corrida.Corre(), "2.017,0");

    // The carriage return accepts the dialog. The three decimals must survive the input field.
    AlAbrirDialogo([](QWidget *pDialogo) { QTest::keyClicks(pDialogo->findChild<QDoubleSpinBox *>(), "12.345\r"); });
    QCOMPARE(corrida.informe.getParameter("rate", 0.5, nullptr, "t", "rate"), 12.345);
}

// Variables of scripts start again after the counting pass and in each run, even if the caller provides the evaluator.
void tst_InformeDirector::dosVecesLoMismo()
{
    Corrida corrida(Informe({}, Detalle(Campo("<% var n = (n || 0) + 1; n %>")), szDosPasadas));
    VERadizoEvaluator evaluador;
    corrida.informe.setEvaluator(&evaluador);
    // Without a fresh start the printing pass would go on from the counting pass with 4 5 6.
    QCOMPARE(corrida.Corre(), "1 2 3");
    QCOMPARE(corrida.Corre(), "1 2 3");
}

void tst_InformeDirector::documentoDeTexto()
{
    const auto parrafo = [](char const *szTexto) {
        return QString("<text resource='tpl' posX='10' width='60'>&lt;p&gt;%1&lt;/p&gt;</text>").arg(szTexto);
    };
    Corrida corrida(Informe(Banda("pageheader", "$V{pageno}/$V{pagecount}") + "<reportheader><text resource='internal'/>" + parrafo("nunca")
                                + "</reportheader>", Detalle(parrafo("$D{n}")), {}, {}, "textdoc"), QString(12, 'a'));
    // The detail paragraphs are evaluated row by row, so the running total is 1, 1 + 2 and 1 + 2 +
    // 3.
    QCOMPARE(Corrida(Informe({}, Detalle(parrafo("$V{total}")), {}, {}, "textdoc"), "aaa").Corre(), "1 3 6");
    QTextDocument propio("propio");
    corrida.informe.setTextDocument(&propio);
    const QString szImpreso = corrida.Corre();
    const auto aPaginas = corrida.pGrabadora->Paginas();
    QVERIFY2(aPaginas.size() > 1 && szImpreso.startsWith(QString("1/%1 propio r1 r2").arg(aPaginas.size())), qPrintable(szImpreso));
    QStringList aszVistos;
    for (auto const &pagina : aPaginas) {
        for (Grabadora::Texto const &texto : pagina.mid(1)) {
            // Takes in what stands below the page header, above the lower edge of the page and to
            // the right of the indent of 10 mm. A text outside this area is missing from the list
            // and fails the comparison below.
            if (texto.base.y() > 15 && texto.base.y() < 55 && texto.base.x() >= 15)
                aszVistos.append(texto.szTexto);
        }
    }
    QCOMPARE(aszVistos.join(' '), "propio r1 r2 r3 r4 r5 r6 r7 r8 r9 r10 r11 r12");
    corrida.informe.setPageRanges("2");
    // Choosing page 2 must give the very page of the full run, with the same page count in its
    // header.
    QCOMPARE(corrida.Corre(), szImpreso.section(" | ", 1, 1));

    const QTemporaryDir carpeta;
    corrida.informe.runReportToHTML(carpeta.filePath("a.html"));
    QCOMPARE(corrida.informe.lastErrorMsg(), "The current report does not support this output type.");
}

void tst_InformeDirector::etiquetas()
{
    const auto hoja = [](QString const &szOpciones) {
        return Informe(Banda("pagefooter", "PF"), Detalle(szFila), "<labelColumnCount>2</labelColumnCount><labelRowCount>3</labelRowCount>"
                       "<labelWidth>40</labelWidth><labelHeight>12</labelHeight><labelHGap>2</labelHGap><labelVGap>1</labelVGap>" + szOpciones,
                       {}, "label");
    };
    for (bool bVertical : {false, true}) {
        Corrida corrida(hoja(bVertical ? "<labelDirection>vertical</labelDirection>" : ""), "aaaaaaa");
        QCOMPARE(corrida.Corre(), "r1 r2 r3 r4 r5 r6 PF | r7");
        auto const &pagina = corrida.pGrabadora->Paginas().first();
        // The distance between labels is their size plus the gap: 40 + 2 = 42 across and 12 + 1 =
        // 13 down. The second label lies beside or below the first, but the sixth is at the lower
        // right either way.
        QCOMPARE(pagina[1].base - pagina[0].base, bVertical ? QPointF(0, 13) : QPointF(42, 0));
        QCOMPARE(pagina[5].base - pagina[0].base, QPointF(42, 26));
    }
    // Six labels fill the sheet exactly. No seventh follows, so there is neither a second sheet
    // nor a page footer.
    QCOMPARE(Corrida(hoja({}), "aaaaaa").Corre(), "r1 r2 r3 r4 r5 r6");
    QCOMPARE(Corrida(hoja({}), "").Corre(), "");
    // The options are added at the end, so the 0 here replaces the 3 rows given before.
    QCOMPARE(Corrida(hoja("<labelRowCount>0</labelRowCount>")).Corre(), "!Labels need at least one row and one column.");
}

void tst_InformeDirector::indice()
{
    const QTemporaryDir carpeta;
    QVERIFY(QDir(carpeta.path()).mkdir("tmp"));
    // Qt takes its temporary folder on Unix from TMPDIR. The test points it to a folder of its
    // own, and the guard restores the former one even after a failure.
    const auto repone = qScopeGuard([szAntes = QDir::tempPath().toUtf8()] { qputenv("TMPDIR", szAntes); });
    qputenv("TMPDIR", carpeta.filePath("tmp").toUtf8());
    const auto corre = [](QString const &szOpciones) {
        // The description contains a tab, which separates columns in the file, so it must come out
        // as a space: ñ a.
        Corrida(Informe({}, Detalle(szFila, Grupo("g", Banda("groupheader", "[", "height='10' descriptor='ñ&#9;$D{g}'"))),
                        szDosPasadas + "<tocGen>true</tocGen><tocSectionTypes>2</tocSectionTypes>" + szOpciones), "aaaab").Corre();
    };
    const QByteArray cabecera = "index\tgroupLevel\tdescription\tpageNumber\tglobalPageNumber\n";
    const QByteArray lineas = "0\t2\tñ a\t1\t1\n5\t2\tñ b\t2\t2\n";
    corre("<tocFile>i.txt</tocFile>");
    corre("<tocFile>i.txt</tocFile>");
    // A second run adds its lines below the first ones without repeating the column names. The
    // counting pass writes none, or each line would appear twice per run.
    QCOMPARE(Contenido(carpeta.filePath("tmp/i.txt")), cabecera + lineas + lineas);
    corre("<tocFile>i.txt</tocFile><tocReset>true</tocReset>");
    QCOMPARE(Contenido(carpeta.filePath("tmp/i.txt")), cabecera + lineas);
    // The name leads out of the temporary folder, so no file may be created there. It would land
    // in the test's own folder, which is deleted afterwards.
    corre("<tocFile>../fuera.txt</tocFile>");
    QVERIFY(!QFile::exists(carpeta.filePath("fuera.txt")));
}

void tst_InformeDirector::enOtrosHilos()
{
    const QTemporaryDir carpeta;
    const QString szDefinicion = Informe(Banda("reportfooter", "<% $V{total} %>"), Detalle(szFila + Lineas('t', 1, "posX='50'")), szDosPasadas);
    QStringList aszErrores[2];
    std::unique_ptr<QThread> apHilos[2];
    for (int n = 0; n < 2; n++) {
        // The number is captured by value because the loop variable changes while the thread runs.
        // Each thread writes to its own list and its own PDF, so no lock is needed.
        apHilos[n].reset(QThread::create([&, n] {
            Corrida corrida(szDefinicion, QString(30, 'a'));
            corrida.informe.setShowWaitCursor(true);
            for (int nVez = 0; nVez < 5; nVez++)
                corrida.informe.runReportToPdfWriter(carpeta.filePath(QString("%1.pdf").arg(n)));
            aszErrores[n] << corrida.informe.lastErrorMsg();
            corrida.informe.runReportToPrinter();
            aszErrores[n] << corrida.informe.lastErrorMsg();
            corrida.informe.addParameter("x", "{GET}");
            aszErrores[n] << corrida.Corre();
        }));
        apHilos[n]->start();
    }
    // The threads use the folder and the lists by reference, so both must have ended before
    // anything is read or destroyed.
    for (auto const &pHilo : apHilos)
        pHilo->wait();
    for (int n = 0; n < 2; n++) {
        QCOMPARE(aszErrores[n], QStringList({"", "A report that runs in the background cannot open a window.",
                                             "!Parameter x cannot be asked for in the background."}));
        // The sum of 1 to 30 is 30 x 31 / 2 = 465. Five rows fit on a page, so the sixth page ends
        // with r30 and the report footer stands alone on the seventh.
        QVERIFY(TextoDelPdf(carpeta.filePath(QString("%1.pdf").arg(n))).endsWith("r30 t1 | 465"));
    }
}

QTEST_MAIN(tst_InformeDirector)
#include "tst_informedirector.moc"
