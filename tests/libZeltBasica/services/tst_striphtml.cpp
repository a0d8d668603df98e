/*
 * Checks the plain text that StripHtml() makes of HTML. Each row of texto_data() is one run of
 * texto(), while entradasHostiles() looks only at the time that long, broken input takes.
 */
#include "services/striphtml.h"
#include <QElapsedTimer>
#include <QtTest/QTest>

class tst_StripHtml : public QObject
{
    Q_OBJECT
private slots:
    void texto_data();
    void texto();
    void entradasHostiles();
};

void tst_StripHtml::texto_data()
{
    QTest::addColumn<QString>("html");
    QTest::addColumn<QString>("texto");
    const auto Fila = [](char const *pszNombre, char const *pszHtml, QString const &szTexto) {
        QTest::newRow(pszNombre) << QString::fromUtf8(pszHtml) << szTexto;
    };
    Fila("blocks and a script", "<p>uno</p><SCRIPT>if (a<b) x();</SCRIPT>dos", "\nuno\ndos");
    Fila("stray closing tags", "a</script>b</style>c", "a\nbc");
    Fila("script never closed", "a<script>b", "a");
    Fila("tag never closed", "a<b", "a");
    Fila("comment with markup", "a<!-- <p> > -->b", "ab");
    Fila("self-closing break", "a<br/>b", "a\nb");
    Fila("long closing name is cut", "<blockquote>a</blockquote>b", "\nab");
    Fila("markup inside a quoted value", "<a title=\"x<i>y</i>\">z</a>", "z");
    // The tag ends at the first >, between the apostrophes, so the rest of the value stays in the
    // text. Within double quotes, as in the row above, > doesn't end it.
    Fila("an apostrophe counts as a quote", "<a title='1>2'>z</a>", "2'>z");
    Fila("references", "&amp;&AMP;&#38;&#x26;&Amp;&nada;&#;", "&&&&&Amp;&nada;&#;");
    // 150 is the en dash in Windows-1252. U+1F600 needs two QChar.
    Fila("windows code page and surrogates", "&#150;&#x1F600;", QStringLiteral(u"\u2013\U0001F600"));
    Fila("at the very end without a semicolon", "a &amp", "a &");
    Fila("semicolon too far", "a &amp 12345678; b", "a &amp 12345678; b");
    // In HTML, &and; and &or; are U+2227 and U+2228. Here they give other characters.
    Fila("own meanings", "&and;&or;&percnt;&ntilde;", QStringLiteral(u"\u22A5\u22A6%\u00F1"));
}

void tst_StripHtml::texto()
{
    QFETCH(QString, html);
    // Input and output are the same string, which StripHtml() has to allow.
    StripHtml(html, html);
    QTEST(html, "texto");
}

void tst_StripHtml::entradasHostiles()
{
    QElapsedTimer reloj;
    reloj.start();
    QString szTexto;
    for (char const *psz : {"&", "&#", "<a=\"<>", "<script>", "<!--", "<", "&#0"})
        StripHtml(QString::fromLatin1(QByteArray(psz).repeated(300000)), szTexto);
    // In milliseconds, for all seven inputs together.
    QVERIFY(reloj.elapsed() < 100000);                               // would take hours in quadratic time
}

QTEST_APPLESS_MAIN(tst_StripHtml)
#include "tst_striphtml.moc"
