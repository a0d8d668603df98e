/*
 * Prints small reports from an in-memory list to a PDF file and reads the result back with
 * external tools. A test fills a ListaEnMemoria with records and sections, Imprime runs the
 * printer on it, and Paginas turns the file into one string per page. These are compared with
 * texts worked out by hand or, in the random test, with a small model of the layout. Where places
 * or colours matter, pdftotext gives the boxes of the words and pdftoppm the pixels. The tests
 * share one file path and one message list, which init clears before each test and each data row.
 */
#include "azar.h"
#include "catalogue/graphics/dibujo.h"
#include "listaenmemoria.h"
#include "ficheros.h"
#include "model/values/vcimagen.h"
#include "model/vcgestormensajes.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "tools/reports/maquetainforme.h"
#include "tools/reports/vcimpresorinformes.h"
#include "tools/reports/vcprintoutput.h"
#include <QApplication>
#include <QPrinterInfo>
#include <QtTest>
#include <future>

using S = EMITipoSeccionInforme;

// QTest::addColumn and QFETCH keep their values in a QVariant, so the enum has to be declared to
// the meta type system before textoLargo_data uses it.
Q_DECLARE_METATYPE(EMITipoControlInforme)

class tst_VCImpresorInformes : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void init();
    void grupos();
    void alAzar_data() { AlAzar::Rondas(15); }
    void alAzar();
    void cabeceraSola();
    void saltosYCondiciones();
    void textoLargo_data();
    void textoLargo();
    void rango_data();
    void rango();
    void paginaVariable();
    void importeAncho();
    void importeConTexto();
    void margenes();
    void fondo();
    void fallos_data();
    void fallos();
    void codigoDeBarrasImposible();
    void cancelado();
    void sinFichas();
    void sinImpresora();

private:
    QStringList Imprime(ListaEnMemoria &lista, int nPrimera = 0, int nUltima = 0);   // returns the text of each page
    QStringList Paginas() const;

    QTemporaryDir m_carpeta;
    QString m_szFichero;
    QStringList m_mensajes;
};

void tst_VCImpresorInformes::initTestCase()
{
    m_szFichero = m_carpeta.filePath("informe.pdf");
    GetGestorMensajes()->Init(VCGestorMensajes::SalidaError, "prueba");
    // Messages are collected here so that a test can require that there were none, or compare
    // their text. With this object as context, a message from another thread is queued until the
    // event loop of this one runs.
    connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [this](QString const &sz) { m_mensajes.append(sz); });
}

void tst_VCImpresorInformes::init()
{
    // Without this, a test that prints nothing would find the pages of the test before it, and
    // rango couldn't tell from the file's existence whether anything was printed.
    QFile::remove(m_szFichero);
    m_mensajes.clear();
}

QStringList tst_VCImpresorInformes::Paginas() const
{
    // At 72 dots per inch a pixel is a point. On A4, 595 by 842 points, the window from 72 with
    // size 451 by 698 ends at 523 and 770, which leaves an inch on each side.
    QProcess lector;
    // Only the text inside the margins: in rich text Qt also writes the line before the
    // visible ones, outside the clipping area.
    lector.start("pdftotext", {"-layout", "-r", "72", "-x", "72", "-y", "72", "-W", "451", "-H", "698", m_szFichero, "-"});
    lector.waitForFinished();
    // Without any output split still gives one empty string, so removeLast has something to take
    // away and the result is an empty list.
    QStringList paginas = QString::fromUtf8(lector.readAllStandardOutput()).split('\f');
    paginas.removeLast();                                    // each page ends with a form feed
    for (QString &szPagina : paginas)
        szPagina = szPagina.simplified();
    return paginas;
}

// Builds a new printer for each call, so a test can change the report and print it again. A
// failure gives the single page "-", which differs from an empty list. With 0 for both limits all
// pages are printed.
QStringList tst_VCImpresorInformes::Imprime(ListaEnMemoria &lista, int nPrimera, int nUltima)
{
    VCImpresorInformes impresor(lista.Lista());
    if (!impresor.InitPrinterModeFile(m_szFichero))
        return {"-"};
    impresor.SetRangoPaginas(nPrimera, nUltima);
    return impresor.Run() ? Paginas() : QStringList("-");
}

// The records of a group aren't together in the list. Within a group they keep their order.
void tst_VCImpresorInformes::grupos()
{
    ListaEnMemoria lista;
    for (auto const &r : std::initializer_list<std::array<int, 3>> {{2, 1, 5}, {1, 1, 9}, {1, 2, 2}, {1, 1, 3}, {2, 1, 1}})
        lista.Add(r[0], r[1], r[2]);
    VCMapObjeto *pA = lista.Grupo("#A"), *pB = lista.Grupo("#B");
    lista.Total("DE_A", pA);
    lista.Total("DE_B", pB);
    lista.Total("TODO");
    lista.Texto(lista.GetSeccion(S::CabeceraDeInforme), "\"Principio\"");
    lista.Texto(lista.GetSeccion(S::CabeceraDeAgrupamiento, pA), "\"A\" + #A + \"[\" + DE_A");
    lista.Texto(lista.GetSeccion(S::CabeceraDeAgrupamiento, pB), "\"B\" + #B + \"[\" + DE_B");
    lista.Texto(lista.pDetalle, "\"\" + #N + \":\" + TODO");
    lista.Texto(lista.GetSeccion(S::PieDeAgrupamiento, pB), "\"]\" + #B + \"=\" + DE_B");
    lista.Texto(lista.GetSeccion(S::PieDeAgrupamiento, pA), "\"]]\" + #A + \"=\" + DE_A");
    lista.Texto(lista.GetSeccion(S::PieDeInforme), "\"Fin \" + TODO");
    QCOMPARE(Imprime(lista).join('|'),
             QString("Principio A1[9 B1[9 9:9 3:12 ]1=12 B2[2 2:14 ]2=2 ]]1=14 A2[5 B1[5 5:19 1:20 ]1=6 ]]2=6 Fin 20"));
    // The order is reversed for #A alone. The groups of #B inside it still ascend, and the records
    // keep the order of the list.
    SetOrdenAgrupamientoInforme(pA, EMIOrdenAgrupamientoInforme::Descendente);
    QCOMPARE(Imprime(lista).join('|'),
             QString("Principio A2[5 B1[5 5:5 1:6 ]1=6 ]]2=6 A1[9 B1[9 9:15 3:18 ]1=12 B2[2 2:20 ]2=2 ]]1=14 Fin 20"));
}

// Prints random reports. Each record must be there once, no group heading may be the last thing on a page, and the header
// and footer of a page must show the totals up to there.
void tst_VCImpresorInformes::alAzar()
{
    QFETCH(quint32, semilla);
    // The seed comes from the data row, so a failing round can be repeated with the same standard
    // library. Azar includes both of its limits.
    std::mt19937 dado(semilla);
    const auto Azar = [&dado](int nDe, int nA) { return std::uniform_int_distribution<int>(nDe, nA)(dado); };
    // A printed section, with its text and the values that headers and footers of a page show there.
    struct Trozo {
        QString szTexto;
        S eTipo;
        // A heading already counts its first record, but if it's the last thing on a page the page
        // footer must not. With a total of 40 and a next record of 7, nTodo is 47 and nAntes is
        // 40.
        int a, nTodo, nAntes = 0;                            // for a heading: total before its record
    };
    std::vector<Trozo> trozos;
    ListaEnMemoria lista;
    const int nNiveles = Azar(0, 2);
    VCMapObjeto *apGrupos[2] = {};
    for (int n = 0; n < nNiveles; n++) {
        apGrupos[n] = lista.Grupo(n ? "#B" : "#A");
        lista.Total(n ? "DE_B" : "DE_A", apGrupos[n]);
    }
    lista.Total("TODO");
    // Section heights go from 30 to 210 in hundredths of an inch. The texts are 25 high, so they
    // fit into the lowest section too, and the varying heights move the page breaks.
    const auto alto = [&](VCMapObjeto *pSeccion) { SetAltoSeccionInforme(pSeccion, Azar(30, 30 + 30 * Azar(0, 6))); };
    const auto seccion = [&](S eTipo, QString const &szFormula, VCMapObjeto const *pGrupo = nullptr) {
        VCMapObjeto *pSeccion = lista.GetSeccion(eTipo, pGrupo);
        lista.Texto(pSeccion, qPrintable(szFormula), {0, 0, 600, 25});
        alto(pSeccion);
        return pSeccion;
    };
    seccion(S::CabeceraDePagina, "\"H\" + #A + \":\" + TODO");
    seccion(S::PieDePagina, "\"P\" + #A + \":\" + TODO");
    const bool bInicio = Azar(0, 1), bFinal = Azar(0, 1);
    if (bInicio)
        seccion(S::CabeceraDeInforme, "\"Inicio\"");
    if (bFinal)
        seccion(S::PieDeInforme, "\"Final\" + TODO");
    // Remembers which headings and footers exist, because the expected sections below must leave
    // out the same ones. Azar(0, 2) becomes true for 1 and 2, thus in two of three cases.
    bool abCabecera[2], abPie[2];
    for (int n = 0; n < nNiveles; n++) {
        const QString szCampo = n ? "B" : "A";
        if ((abCabecera[n] = Azar(0, 2)))
            seccion(S::CabeceraDeAgrupamiento, "\"[" + szCampo + "\" + #" + szCampo + " + \"=\" + DE_" + szCampo, apGrupos[n]);
        if ((abPie[n] = Azar(0, 2)))
            seccion(S::PieDeAgrupamiento, "\"]" + szCampo + "\" + #" + szCampo + " + \"=\" + DE_" + szCampo, apGrupos[n]);
    }
    lista.Texto(lista.pDetalle, "\"\" + #N + \":\" + TODO", {0, 0, 600, 25});
    alto(lista.pDetalle);
    QStringList aszPalabras;
    if (Azar(0, 1)) {
        for (int n = Azar(1, 20 * Azar(1, 30)); n > 0; n--)
            aszPalabras.append("p" + QString::number(n));
        // The long text starts below the short one, at 27, and is 20 high before it grows. It ends
        // at 47, which is why the section gets at least that height further down.
        VCMapObjeto *pTexto = lista.Texto(lista.pDetalle, qPrintable('"' + aszPalabras.join(' ') + '"'), {0, 27, 600, 20});
        SetMultilineaControlInforme(pTexto, true);
        SetAlturaVariableControlInforme(pTexto, true);
        SetPuedePartirseControlInforme(pTexto, true);
        // The text itself may be split in any case. What varies is whether the section may, so
        // both ways of reaching the next page are tried.
        SetPuedePartirseSeccionInforme(lista.pDetalle, Azar(0, 1));
        SetAltoSeccionInforme(lista.pDetalle, Azar(47, 150));
    }
    // In one of three reports, each record whose value is 7 ends its page. The expected sections
    // don't change, since only the place of the page break does.
    if (Azar(0, 2) == 0)
        SetSaltoDePaginaSeccionInforme(lista.pDetalle, VCFormula("#N = 7"));

    // Fewer records are used when each has a long text, which keeps the number of pages low.
    const int nFichas = Azar(1, aszPalabras.size() > 100 ? 12 : 60);
    int a = 1, b = 1, nTodo = 0, anGrupo[2] = {};
    // Closes the groups from the innermost one out to nDesde. It has to run before a or b is
    // increased, because the footers show the old numbers. The total is set to zero even if the
    // group has no footer, or the next group would start with it.
    const auto cierra = [&](int nDesde) {
        for (int n = nNiveles - 1; n >= nDesde; n--) {
            if (abPie[n])
                trozos.push_back({QString("]%1%2=%3").arg(n ? "B" : "A").arg(n ? b : a).arg(anGrupo[n]), S::PieDeAgrupamiento, a, nTodo});
            anGrupo[n] = 0;
        }
    };
    for (int i = 0; i < nFichas; i++) {
        // With two levels, 0 starts a new #A, 1 a new #B, and 2 to 6 are cut to 2, which means
        // that the record stays in its groups. The first record opens all levels.
        const int nCambia = i == 0 ? 0 : std::min(nNiveles, Azar(0, 6));        // the outermost group that is new
        if (i > 0 && nCambia < nNiveles) {
            cierra(nCambia);
            (nCambia ? b : a)++;
        }
        const int n = Azar(0, 99);
        lista.Add(a, b, n);
        nTodo += n;
        for (int &nGrupo : anGrupo)
            nGrupo += n;
        if (i == 0 && bInicio)
            trozos.push_back({"Inicio", S::CabeceraDeInforme, a, nTodo});
        // A change at one level also opens the levels inside it. The total in the heading is n
        // alone, as the group has just begun with this record.
        for (int nNivel = nCambia; nNivel < nNiveles; nNivel++) {
            if (abCabecera[nNivel])
                trozos.push_back({QString("[%1%2=%3").arg(nNivel ? "B" : "A").arg(nNivel ? b : a).arg(n), S::CabeceraDeAgrupamiento, a, nTodo, nTodo - n});
        }
        trozos.push_back({QString("%1:%2 ").arg(n).arg(nTodo) + aszPalabras.join(' '), S::Detalle, a, nTodo});
    }
    cierra(0);
    if (bFinal)
        trozos.push_back({"Final" + QString::number(nTodo), S::PieDeInforme, a, nTodo});

    // Each page ends in a section, or in the middle of a detail.
    size_t nTrozo = 0;
    // nTrozo is the next section to be expected, and aszFalta holds the words of the current one
    // that haven't been seen yet. If words are left at the end of a page, the detail has to go on
    // with them on the next.
    QStringList aszFalta;
    QString szDelPie;
    for (QString const &szPagina : Imprime(lista)) {
        QStringList aszHay = szPagina.split(' ');
        // The page header and footer are one word each, so they are the first and the last word of
        // the page. If only one word is there, the footer stays empty and the check for content
        // fails.
        const QString szCabecera = aszHay.takeFirst(), szPie = aszHay.isEmpty() ? QString() : aszHay.takeLast();
        QVERIFY2(!aszHay.isEmpty(), qPrintable(szPagina));
        // The page header shows the values of the first section on its page. If a detail goes on
        // from the page before, that section is the one before nTrozo.
        Trozo const &primero = trozos[aszFalta.isEmpty() ? nTrozo : nTrozo - 1];
        QCOMPARE(szCabecera, QString("H%1:%2").arg(primero.a).arg(primero.nTodo));
        for (QString const &szHay : qAsConst(aszHay)) {
            if (aszFalta.isEmpty()) {
                QVERIFY2(nTrozo < trozos.size(), qPrintable(szHay));
                aszFalta = trozos[nTrozo++].szTexto.split(' ', Qt::SkipEmptyParts);
            }
            QCOMPARE(szHay, aszFalta.takeFirst());
            const S eTipo = trozos[nTrozo - 1].eTipo;
            // The footer follows the last printed record or footer. A heading counts only as the
            // first word of a page: then its group is already shown, but with the total before its
            // record. A later detail on the same page replaces this.
            if (eTipo == S::Detalle || eTipo == S::PieDeAgrupamiento || eTipo == S::PieDeInforme)
                szDelPie = QString("P%1:%2").arg(trozos[nTrozo - 1].a).arg(trozos[nTrozo - 1].nTodo);
            else if (eTipo == S::CabeceraDeAgrupamiento && &szHay == &aszHay.constFirst())
                szDelPie = QString("P%1:%2").arg(trozos[nTrozo - 1].a).arg(trozos[nTrozo - 1].nAntes);
        }
        // Nothing is known about the footer while only the report heading has been printed, so the
        // comparison is left out there.
        if (!szDelPie.isEmpty())
            QCOMPARE(szPie, szDelPie);
        // A heading may end a page only if the details have more than 200 words, as the record may
        // then find no room below it.
        QVERIFY2(trozos[nTrozo - 1].eTipo != S::CabeceraDeAgrupamiento || aszPalabras.size() > 200, qPrintable(szPagina));
    }
    // Both conditions are needed: the first finds a last section that was cut short, the second
    // finds sections that weren't printed at all.
    QVERIFY(aszFalta.isEmpty() && nTrozo == trozos.size());
    QCOMPARE(m_mensajes, QStringList());
}

// The heading of each group has a page of its own.
void tst_VCImpresorInformes::cabeceraSola()
{
    ListaEnMemoria lista;
    for (int n = 1; n <= 4; n++)
        lista.Add((n + 1) / 2, 1, n);
    VCMapObjeto *pGrupo = lista.Grupo("#A");
    lista.Total("DE_A", pGrupo);
    lista.Total("TODO");
    VCMapObjeto *pCabecera = lista.GetSeccion(S::CabeceraDeAgrupamiento, pGrupo), *pPie = lista.GetSeccion(S::PieDeAgrupamiento, pGrupo);
    lista.Texto(pCabecera, "\"[\" + #A");
    lista.Texto(lista.pDetalle, "\"\" + #N");
    lista.Texto(pPie, "\"]\" + #A");
    for (VCMapObjeto *pSeccion : {pCabecera, pPie})
        SetSaltoDePaginaSeccionInforme(pSeccion, VCFormula("1"));
    lista.Texto(lista.GetSeccion(S::PieDePagina), "\"=\" + #A + \":\" + DE_A + \"/\" + TODO");
    // A footer below a lone heading names the new group but doesn't count its first record: page 3
    // shows 0 for the group and still 3 for the report. Record 3 counts on page 4, with 3 + 4 = 7
    // and 3 + 7 = 10. The break after the last group footer adds no empty page.
    QCOMPARE(Imprime(lista), QStringList({"[1 =1:0/0", "1 2 ]1 =1:3/3", "[2 =2:0/3", "3 4 ]2 =2:7/10"}));
}

void tst_VCImpresorInformes::saltosYCondiciones()
{
    ListaEnMemoria lista;
    for (int n = 1; n <= 5; n++)
        lista.Add(1, 1, n);
    lista.Total("TODO");
    lista.Texto(lista.pDetalle, "\"\" + #N");
    // The operator ! means "not equal" in these formulas, so record 3 is hidden.
    SetVisibleSeccionInforme(lista.pDetalle, VCFormula("#N ! 3"));
    SetSaltoDePaginaSeccionInforme(lista.pDetalle, VCFormula("#N = 2"));
    VCMapObjeto *pPie = lista.GetSeccion(S::PieDePagina);
    lista.Texto(pPie, "\"=\" + TODO + \" \" + sysPageCurrent + \"/\" + sysPageLast");
    VCMapObjeto *pCabecera = lista.GetSeccion(S::CabeceraDePagina);
    lista.Texto(pCabecera, "\"Final\"");
    SetVisibleSeccionInforme(pCabecera, VCFormula("sysPageCurrent = sysPageLast"));
    // The hidden record still counts: 1 + 2 = 3 on the first page, and 3 + 3 + 4 + 5 = 15 on the
    // second. The page header depends on the number of pages, which has to be known before the
    // first page is written.
    QCOMPARE(Imprime(lista), QStringList({"1 2 =3 1/2", "Final 4 5 =15 2/2"}));
    QCOMPARE(m_mensajes, QStringList());
}

// Texts of any length. All words must be printed once and in order, and the control below them after them.
void tst_VCImpresorInformes::textoLargo_data()
{
    QTest::addColumn<bool>("partible");
    QTest::addColumn<int>("palabras");
    QTest::addColumn<EMITipoControlInforme>("tipo");
    using T = EMITipoControlInforme;
    QTest::newRow("fits") << true << 20 << T::Texto;
    QTest::newRow("a whole section goes on") << false << 400 << T::Texto;
    QTest::newRow("split where the page ends") << true << 400 << T::Texto;
    QTest::newRow("longer than pages") << true << 6000 << T::Texto;
    QTest::newRow("longer than pages, and not to be split") << false << 6000 << T::Texto;
    QTest::newRow("longer than pages, rich text") << false << 6000 << T::TextoEnriquecido;
}

void tst_VCImpresorInformes::textoLargo()
{
    QFETCH(bool, partible);
    QFETCH(int, palabras);
    QFETCH(EMITipoControlInforme, tipo);
    ListaEnMemoria lista;
    lista.Add(1, 1, 1);
    lista.Texto(lista.GetSeccion(S::CabeceraDeInforme), "\"Principio\"");
    // The heading takes five inches, more than half of the printable height of an A4 page. This
    // leaves some room for the start of a long text, but not for all of it.
    SetAltoSeccionInforme(lista.GetSeccion(S::CabeceraDeInforme), 500);
    QStringList aszPalabras;
    for (int n = 1; n <= palabras; n++)
        aszPalabras.append("p" + QString::number(n));
    VCMapObjeto *pTexto = lista.Texto(lista.pDetalle, qPrintable('"' + aszPalabras.join(' ') + '"'), {0, 0, 600, 20});
    SetTipoControlInforme(pTexto, tipo);
    SetMultilineaControlInforme(pTexto, true);
    SetAlturaVariableControlInforme(pTexto, true);
    SetPuedePartirseControlInforme(pTexto, true);
    SetPuedePartirseSeccionInforme(lista.pDetalle, partible);
    SetAlineamientoHorizontalControlInforme(pTexto, EMIAlineacionHorizontalGeneric::Justificado);
    lista.Texto(lista.pDetalle, "\"Debajo\"", {0, 25, 100, 20});
    const QStringList paginas = Imprime(lista);
    // Joining the pages removes the page breaks from the comparison, so a word that is lost,
    // doubled or moved at a break is found wherever the break falls.
    QCOMPARE(paginas.join(' '), "Principio " + aszPalabras.join(' ') + " Debajo");
    // A section that may not be split starts on a page of its own, and is split there only because
    // it's longer than a page. One that may be split uses the rest of the first page.
    if (!partible)
        QCOMPARE(paginas.first(), QString("Principio"));
    else if (palabras < 100)
        QCOMPARE(paginas.size(), 1);
    else
        QVERIFY(paginas.first().contains("p100") && paginas.size() > 1);
    // Page 1 is the first one without the heading and serves as the measure. The first and last
    // pages may be partly empty. A tenth is allowed as tolerance, since p1000 is longer than p999
    // and the lines break in other places.
    for (int n = 2; n < paginas.size() - 1; n++)             // pages in the middle are full
        QVERIFY(qAbs(paginas[n].size() - paginas[1].size()) < paginas[1].size() / 10);
}

void tst_VCImpresorInformes::rango_data()
{
    QTest::addColumn<int>("primera");
    QTest::addColumn<int>("ultima");
    QTest::addColumn<QStringList>("paginas");
    QTest::newRow("all") << 0 << 0 << QStringList {"1", "2", "3"};
    QTest::newRow("one") << 2 << 2 << QStringList {"2"};
    QTest::newRow("to the end") << 2 << 0 << QStringList {"2", "3"};
    QTest::newRow("beyond the end") << 3 << 9 << QStringList {"3"};
    // The range ends before it begins, so no page is in it and no file may appear.
    QTest::newRow("none") << 3 << 1 << QStringList();
}

void tst_VCImpresorInformes::rango()
{
    QFETCH(int, primera);
    QFETCH(int, ultima);
    ListaEnMemoria lista;
    for (int n = 1; n <= 3; n++)
        lista.Add(1, 1, n);
    lista.Texto(lista.pDetalle, "\"\" + #N");
    // Each record ends its page, which gives page n the text n. The break after the third record
    // adds no fourth page.
    SetSaltoDePaginaSeccionInforme(lista.pDetalle, VCFormula("1"));
    QFETCH(QStringList, paginas);
    const QStringList impresas = Imprime(lista, primera, ultima);
    QCOMPARE(QFile::exists(m_szFichero), !paginas.isEmpty());
    if (!paginas.isEmpty())
        QCOMPARE(impresas, paginas);
}

// The first page has room for two records, the second for one. The third page is printed.
void tst_VCImpresorInformes::paginaVariable()
{
    ListaEnMemoria lista;
    for (int n = 1; n <= 9; n++)
        lista.Add(1, 1, n);
    lista.Texto(lista.pDetalle, "\"\" + #N + \" en \" + sysPageCurrent");
    VCImpresorInformes impresor(lista.Lista());
    QVERIFY(impresor.InitPrinterModeFile(m_szFichero));
    const auto pagina = [&](int nAlto) { return impresor.CentInchToPixels(QRect(0, 0, 600, nAlto)); };
    // Without any page size there is nothing to lay out, and the call must fail.
    QVERIFY(!impresor.RunPageVariable({}));
    // Each rectangle is the room of one page, and the page of the last one is printed. Pages 1 and
    // 2 take records 1 to 3, so the third begins with 4, and its 150 hundredths hold three
    // records.
    QVERIFY(impresor.RunPageVariable({pagina(100), pagina(50), pagina(150)}));
    QCOMPARE(Paginas(), QStringList("4 en 3 5 en 3 6 en 3"));
}

// All digits of an amount are printed, however narrow its column is.
void tst_VCImpresorInformes::importeAncho()
{
    ListaEnMemoria lista;
    lista.Add(1, 1, 1);
    SetAlineamientoHorizontalControlInforme(lista.Texto(lista.pDetalle, "123456789", {100, 0, 30, 30}), EMIAlineacionHorizontalGeneric::Derecha);
    QCOMPARE(Imprime(lista), QStringList("123456789"));
    QProcess lector;
    lector.start("pdftotext", {"-bbox", m_szFichero, "-"});
    QVERIFY(lector.waitForFinished());
    const auto m = QRegularExpression("word xMin=\"([\\d.]+)\".* xMax=\"([\\d.]+)\"").match(lector.readAllStandardOutput());
    // The control starts an inch inside the margin and is 0.3 inches wide, so the word must lie
    // between 2 * 72 = 144 and 2.3 * 72 = 165.6 points. The digits therefore have to be squeezed
    // to the width of the column.
    QVERIFY(qAbs(m.captured(1).toDouble() - 2 * 72) < 1 && qAbs(m.captured(2).toDouble() - 2.3 * 72) < 1);
}

// If an amount in a text would be cut, #### is printed in its place. Other texts are just
// cut, also names that end in a number.
void tst_VCImpresorInformes::importeConTexto()
{
    const QLocale antes;
    // Also runs when a comparison fails and leaves the function early. Otherwise the tests after
    // this one would run with the Spanish locale.
    const auto deVuelta = qScopeGuard([antes] { QLocale::setDefault(antes); });
    QLocale::setDefault(QLocale(QLocale::Spanish, QLocale::Spain));
    // bCabe tells whether the printed text ends inside the control. Where it's false the text goes
    // on beyond the edge: pdftotext still reads the words there, although they are cut on the
    // page.
    struct { char const *pszTexto, *pszImpreso; bool bCabe; } const casos[] = {
        {"Total 20.852,15", "Total 20.852,15", true}, {"Total: 1.500 EUR", "Total: 1.500 EUR", true}, {"Manguera de goma para agua, metro a 1,50", "Manguera de goma para agua, metro a ####", false},
        {"Saldo de la cuenta a fin de mes: -1,50", "Saldo de la cuenta a fin de mes: ####", false}, {"Arandela DIN-1,5", "Arandela DIN-1,5", false},
        {"Neumático 205/55 R16", "Neumático 205/55 R16", false}, {"Calle Mayor 12", "Calle Mayor 12", false},
        {"应付数额合计：20.852,15", "应付数额合计：####", false}, {"合计数额为1,50元", "合计数额为1,50元", true},
        {"Iva: 20.852,15 euros", "Iva: #### euros", false}, {"9.852,15 euros en total", "#### euros en total", false}, {"12 euros de los 20.852,15 euros", "12 euros de los 20.852,15 euros", false}};
    for (auto const &caso : casos) {
        ListaEnMemoria lista;
        lista.Add(1, 1, 1);
        lista.Texto(lista.pDetalle, "\"" + QByteArray(caso.pszTexto) + "\"", {100, 0, 50, 30});
        QCOMPARE(Imprime(lista), QStringList(caso.pszImpreso));
        QProcess lector;
        lector.start("pdftotext", {"-bbox", m_szFichero, "-"});
        QVERIFY(lector.waitForFinished());
        // Takes the right end of the last word. The control ends 1.5 inches from the margin, thus
        // at 2.5 * 72 = 180 points from the edge of the paper, and one point is allowed for
        // rounding.
        const double dFin = QString(lector.readAllStandardOutput()).section("xMax=\"", -1).section('"', 0, 0).toDouble();
        QVERIFY2((dFin < 2.5 * 72 + 1) == caso.bCabe, caso.pszTexto);
    }
    // In several lines, of which not all may be visible.
    for (auto const &[nAlto, pszImpreso] : {std::pair(150, "En total 20.852,15 euros"), {40, "En total #### euros"}}) {
        ListaEnMemoria lista;
        lista.Add(1, 1, 1);
        SetMultilineaControlInforme(lista.Texto(lista.pDetalle, "\"En total 20.852,15 euros\"", {100, 0, 40, nAlto}), true);
        // The column is so narrow that lines may break in unexpected places. Spaces are removed on
        // both sides to compare the characters alone.
        QCOMPARE(Imprime(lista).join(' ').remove(' '), QString(pszImpreso).remove(' '));
    }
}

// The background picture is behind the texts of each printed page, and fills it inside the margins.
void tst_VCImpresorInformes::fondo()
{
    ListaEnMemoria lista;
    for (int n = 1; n <= 40; n++)
        lista.Add(1, 1, n);
    lista.Texto(lista.pDetalle, "#N");
    VCMapObjeto *pDibujo = lista.pCaja->NewObjeto(EMITipoMapObjeto::Dibujo);
    QImage rojo(4, 4, QImage::Format_RGB32);
    rojo.fill(Qt::red);
    pDibujo->SetDataPropiedad(FilaDibujo::Imagen, VCImagen(rojo));
    SetDibujoFondoInforme(lista.pInforme, pDibujo->GetFullID());
    SetAspectoDibujoInforme(lista.pInforme, EMIAspectoDibujoGeneric::Estirar);
    // The file holds pages 2 and 3 of the report, but pdftoppm counts the pages of the file, so
    // the pictures are numbered 1 and 2.
    QCOMPARE(Imprime(lista, 2, 3).size(), 2);
    const QTemporaryDir hojas;
    const QString szHoja = hojas.filePath("hoja");
    QCOMPARE(QProcess::execute("pdftoppm", {"-png", "-r", "72", m_szFichero, szHoja}), 0);
    for (int nHoja : {1, 2}) {
        const QImage hoja(QStringLiteral("%1-%2.png").arg(szHoja).arg(nHoja));
        // At 72 dots per inch the margin is 72 pixels wide, so (36, 36) is in the middle of it.
        // The corners tested next are three pixels inside the margins, where the stretched picture
        // must be red.
        QCOMPARE(hoja.pixelColor(36, 36), QColor(Qt::white));                 // the margin
        for (QPoint const &esquina : {QPoint(75, 75), QPoint(hoja.width() - 76, hoja.height() - 76)})
            QVERIFY(hoja.pixelColor(esquina).red() > 200 && hoja.pixelColor(esquina).green() < 50);
    }
}

// The margins are an inch wide, whether or not the device counts from the edge of the paper.
void tst_VCImpresorInformes::margenes()
{
    ListaEnMemoria lista;
    lista.Add(1, 1, 1);
    VCMapObjeto *pTexto = lista.Texto(lista.pDetalle, "\"X\"");
    QFont font("DejaVu Sans");
    font.setPixelSize(96);                                   // an inch on the screen
    SetFuenteControlInforme(pTexto, font);
    SetAltoControlInforme(pTexto, 200);
    // The position on the paper has to be the same in both modes, so the same numbers are expected
    // for each.
    for (bool bEntera : {false, true}) {
        auto *pSalida = new VCPrintOutputPrinter(m_szFichero);
        pSalida->SetFullPage(bEntera);
        VCImpresorInformes impresor(lista.Lista());
        impresor.SetPrintOutput(pSalida);
        QVERIFY(impresor.Run());
        QProcess lector;
        lector.start("pdftotext", {"-bbox", m_szFichero, "-"});
        QVERIFY(lector.waitForFinished());
        const auto m = QRegularExpression("word xMin=\"([\\d.]+)\" yMin=\"([\\d.]+)\" xMax=\"[\\d.]+\" yMax=\"([\\d.]+)\"").match(lector.readAllStandardOutput());
        QVERIFY(qAbs(m.captured(1).toDouble() - 72) < 1);
        QVERIFY(qAbs(m.captured(2).toDouble() - 72) < 10);
        // The line height of this font is about 1.16 times its size, so a letter box of 72 * 1.16
        // = 83.5 points shows that 96 pixels were printed as one inch.
        QVERIFY(qAbs(m.captured(3).toDouble() - m.captured(2).toDouble() - 72 * 1.16) < 10);
    }
}

// Failures are reported, and an existing file stays.
void tst_VCImpresorInformes::fallos_data()
{
    QTest::addColumn<QString>("fichero");
    QTest::addColumn<QString>("mensaje");
    QTest::newRow("no such folder") << m_carpeta.filePath("nada/informe.pdf") << "No se ha podido imprimir \"Cuentas\"";
    QTest::newRow("no such folder, by the printer") << m_carpeta.filePath("nada/informe.ps") << "No se ha podido imprimir \"Cuentas\"";
    // On Linux this device can be opened, but each write fails for lack of space. The error
    // therefore comes up during printing and not when the file is opened.
    QTest::newRow("a full disk") << "/dev/full" << "No se ha podido imprimir \"Cuentas\"";
    QTest::newRow("no name") << "" << "No se ha podido imprimir \"Cuentas\"";
}

void tst_VCImpresorInformes::fallos()
{
    QFETCH(QString, fichero);
    QFETCH(QString, mensaje);
    QVERIFY(EscribeFichero(m_szFichero, QByteArray("antes")));
    ListaEnMemoria lista;
    lista.Add(1, 1, 1);
    lista.Texto(lista.pDetalle, "\"\" + #N");
    VCImpresorInformes impresor(lista.Lista());
    // Depending on the file name, the failure may come when the output is set up or during the
    // run. Either is accepted, but it must be reported exactly once.
    QVERIFY(!impresor.InitPrinterModeFile(fichero) || !impresor.Run());
    QCOMPARE(m_mensajes.size(), 1);
    QVERIFY2(m_mensajes.first().startsWith(mensaje), qPrintable(m_mensajes.first()));
    QFile antes(m_szFichero);
    QVERIFY(antes.open(QIODevice::ReadOnly));
    QCOMPARE(antes.readAll(), QByteArray("antes"));
    // No temporary or half-written file may be left beside the existing one.
    QCOMPARE(QDir(m_carpeta.path()).entryList(QDir::Files), QStringList("informe.pdf"));
}

void tst_VCImpresorInformes::codigoDeBarrasImposible()
{
    ListaEnMemoria lista;
    // In an EAN-13 code the digits are weighted 1 and 3 in turn. For 978842531453 this gives 32 +
    // 3 * 27 = 113, and 7 is missing to 120. The record with 8 has no valid code, but its other
    // text and the record after it must still be printed.
    for (const int n : {7, 8, 7})                            // check digit: only 7 is correct
        lista.Add(n, 1, 1);
    VCMapObjeto *pCodigo = lista.Texto(lista.pDetalle, "\"978842531453\" + #A", {0, 0, 200, 30});
    SetTipoControlInforme(pCodigo, EMITipoControlInforme::CodigoDeBarras);
    lista.Texto(lista.pDetalle, "\"n\" + #A", {300, 0, 100, 30});
    QCOMPARE(Imprime(lista), QStringList("n7 n8 n7"));
    QVERIFY(m_mensajes.isEmpty());
}

void tst_VCImpresorInformes::cancelado()
{
    ListaEnMemoria lista;
    lista.Add(1, 0, 0);
    lista.Texto(lista.pDetalle, "#A");
    // The layout takes the list by reference, so the test has to own it. It's declared before the
    // layout and is thus destroyed after it.
    const std::unique_ptr<VCProcesadorListaClient> pLista(lista.Lista());
    const VCPrintOutputPdfWriter salida(m_szFichero);
    const VCPlanInforme plan(lista.pInforme, salida.GetPaintDevice());
    VCProgressModalDialog progreso({}, "Cancelar", 2);
    VCMaquetaInforme maqueta(plan, *pLista, [](int) { return QRect(0, 0, 9000, 9000); }, &progreso);
    QVERIFY(maqueta.Cuenta());
    // The same layout could be counted a moment ago, so the failure that follows comes from the
    // cancelled dialog. Cancelling isn't an error and gives no message.
    progreso.cancel();
    QVERIFY(!maqueta.Cuenta() && m_mensajes.isEmpty());
}

void tst_VCImpresorInformes::sinFichas()
{
    ListaEnMemoria lista;
    lista.Texto(lista.GetSeccion(S::CabeceraDeInforme), "\"Principio\"");
    // A page with a notice is printed in place of the report, and its heading doesn't come first.
    // value(0) gives an empty string if there are no pages, so the check fails instead of reading
    // beyond the list.
    QVERIFY(Imprime(lista).value(0).startsWith("El informe \"Cuentas\" no tiene"));
    QVERIFY(m_mensajes.isEmpty());
}

void tst_VCImpresorInformes::sinImpresora()
{
    if (!QPrinterInfo::availablePrinters().isEmpty())
        QSKIP("there is a printer");
    ListaEnMemoria lista;
    lista.Add(1, 1, 1);
    VCImpresorInformes impresor(lista.Lista());
    QVERIFY(impresor.InitPrinterDefault());
    // Has to be set before the run that causes the warning. QTest also fails the test if the
    // expected warning doesn't appear.
    QTest::ignoreMessage(QtWarningMsg, "QPainter::begin(): Returned false");
    QVERIFY(!impresor.Run());
    QCOMPARE(m_mensajes, QStringList("No se ha podido imprimir \"Cuentas\"\n\nNo printer is installed."));
    QVERIFY(!impresor.InitPrinterFromSysPrinter("nada", true));
    QVERIFY(m_mensajes.last().endsWith("\n\nPrinter nada is not available."));
    // The dialog is requested from another thread, where no window may be opened. Waiting with
    // get() blocks this thread, so a message queued for it arrives only when QTRY_VERIFY runs the
    // event loop.
    QVERIFY(!std::async(std::launch::async, [&] { return impresor.InitPrinterFromDialog(nullptr); }).get());
    QTRY_VERIFY(m_mensajes.last().endsWith("\n\nA report that runs in the background cannot open a window."));
}

QTEST_MAIN(tst_VCImpresorInformes)
#include "tst_vcimpresorinformes.moc"
