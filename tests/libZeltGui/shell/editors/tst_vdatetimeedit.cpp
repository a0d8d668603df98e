/*
 * Drives the date, time and date-time editors with simulated keys, pastes, focus changes and
 * calendar popups, and checks the value, text, focus and signals that result. Most tests build a
 * fresh window that holds a plain line edit in front of the fields, type into a field, move the
 * focus away and then compare the value. Where a test has a table of rows, it runs once for each
 * row. The default locale and the saved settings are shared by the whole process, so the settings
 * are cleared before each run and a test that changes the locale must put Spanish back.
 */
#include "fechas.h"
#include "graphics/vccalendar.h"
#include "shell/editors/vccalendarwidget.h"
#include "shell/browsers/vcdateeditbrowser.h"
#include "shell/vcsettings.h"
#include "shell/browsers/vdateeditbrowser.h"
#include "shell/browsers/vdatetimeeditbrowser.h"
#include "shell/browsers/vtimeeditbrowser.h"
#include <QApplication>
#include <QClipboard>
#include <QDialog>
#include <QLineEdit>
#include <QPushButton>
#include <QScopeGuard>
#include <QSignalSpy>
#include <QStandardPaths>
#include <QStyledItemDelegate>
#include <QTabWidget>
#include <QTableWidget>
#include <QVBoxLayout>
#include <QtTest/QTest>

// Shared table for the tests that run once per language. Each row is named after its locale, so a
// failure shows which language broke.
static void idiomas()
{
    QTest::addColumn<QLocale>("idioma");
    for (char const *pszIdioma : {"es_ES", "en_US", "zh_CN", "C"})
        QTest::newRow(pszIdioma) << QLocale(pszIdioma);
}

static void Teclea(QWidget *pCampo, QString const &szTeclas)          // QTest can't type Chinese
{
    for (QChar c : szTeclas) {
        // The key code is 0, so the field can go by the text of the event alone. Keys that work by
        // their code, such as Tab, can't be sent this way; the tests use QTest::keyClick for them.
        // Delivery is immediate and doesn't depend on which widget has the focus.
        QKeyEvent tecla(QEvent::KeyPress, 0, Qt::NoModifier, c);
        QCoreApplication::sendEvent(pCampo, &tecla);
    }
}

// Qt Test finds the tests by looking at the private slots and runs them in the order of
// declaration. A slot whose name ends in _data fills the table for the slot with the same name
// without the ending. A test that isn't declared here as a slot is not run.
class tst_VDateTimeEdit : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    // Runs before each test, and again before each row of a table. Without it, the DateFormat
    // stored by formatoGuardado() would still be there for navegadores().
    void init() { VCSettings().clear(); }
    void nuevos();
    void vaciaYVuelve();
    void vacioAlPasar();
    void epoca();
    void tecleada_data();
    void tecleada();
    void tecleadaConHora();
    void todosLosDias_data() { idiomas(); }
    void todosLosDias();
    void todasLasHoras_data() { idiomas(); }
    void todasLasHoras();
    void desdeDentro_data() { idiomas(); }
    void desdeDentro();
    void porPartes_data();
    void porPartes();
    void loQueFalta();
    void otroValorBajoElFoco();
    void medianocheQueNoExiste();
    void noEsFecha_data();
    void noEsFecha();
    void noEsFechaEnCelda();
    void diaSinMes();
    void pegada_data();
    void pegada();
    void flechaEnVacio();
    void calendario_data();
    void calendario();
    void formatoGuardado();
    void navegadores();
};

// The three widgets are children of the window, which deletes them, so the references hold as long
// as the window lives. They are created in the order in which the members are declared at the end
// of the struct, and this is also their Tab order: changing it would send the Tab keys of the
// tests elsewhere.
struct Ventana : QWidget
{
    Ventana() : antes(*new QLineEdit(this)), fecha(*new VDateEdit(this)), tiempo(*new VDateTimeEdit(this))
    {
        auto *pLayout = new QVBoxLayout(this);
        for (QWidget *p : {static_cast<QWidget *>(&antes), static_cast<QWidget *>(&fecha), static_cast<QWidget *>(&tiempo)})
            pLayout->addWidget(p);
        show();
        activateWindow();
        // Widgets get the focus in an active window. Without one, each later check of hasFocus()
        // would fail for a misleading reason, so the whole run is stopped here.
        if (!QTest::qWaitForWindowActive(this))
            qFatal("no active window");
        // Starting in front of the date field means that a single Tab enters it, just as for a
        // user who comes from another field.
        antes.setFocus();
    }
    QLineEdit &antes;
    VDateEdit &fecha;
    VDateTimeEdit &tiempo;
};

void tst_VDateTimeEdit::initTestCase()
{
    QStandardPaths::setTestModeEnabled(true);
    QCoreApplication::setApplicationName("tst_vdatetimeedit");
    // Expected texts such as "6/5/2024" are written for this locale, whatever the language of the
    // machine that runs the tests.
    QLocale::setDefault(QLocale(QLocale::Spanish, QLocale::Spain));
}

// A new date-time field starts out empty and null, while a new date field starts at 1 January
// 2000. Code that creates these fields has to expect this difference.
void tst_VDateTimeEdit::nuevos()
{
    VDateTimeEdit tiempo;
    QVERIFY(tiempo.dateTime().isNull());
    QCOMPARE(tiempo.text(), QString());
    VDateEdit fecha;
    QCOMPARE(fecha.date(), QDate(2000, 1, 1));
    QCOMPARE(fecha.text(), QString("1/1/2000"));
    QVERIFY(VDateTimeEdit(QDateTime(QDate(2024, 5, 6), QTime(7, 8))).dateTime().isValid());
}

void tst_VDateTimeEdit::vaciaYVuelve()
{
    const QDate fecha(2024, 5, 6);
    Ventana ventana;
    ventana.fecha.setDate(fecha);
    QSignalSpy cambios(&ventana.fecha, &QDateTimeEdit::dateChanged);
    ventana.fecha.setFocus();
    ventana.fecha.selectAll();
    QTest::keyClick(&ventana.fecha, Qt::Key_Delete);
    QCOMPARE(cambios.count(), 1);
    // Erasing is announced once, with a null date. takeFirst() also empties the spy, so the next
    // count starts from zero again.
    QCOMPARE(cambios.takeFirst().at(0).toDate(), QDate());
    // Painting happens at once here, to show that it doesn't bring back the old text.
    ventana.fecha.repaint();
    QCOMPARE(ventana.fecha.text(), QString());
    // Reading the property by name goes through Qt's meta-object system and not through date()
    // directly, so this path must report the empty value as well.
    QCOMPARE(ventana.fecha.property("date").toDate(), QDate());

    ventana.fecha.setDate(fecha);                  // Qt's own value is still this date
    // A plain QDateTimeEdit would see no difference from its stored value and send no signal. The
    // one signal counted here shows that going from empty back to the same date is a change.
    QCOMPARE(cambios.count(), 1);
    QCOMPARE(cambios.takeFirst().at(0).toDate(), fecha);
    QCOMPARE(ventana.fecha.text(), QString("6/5/2024"));
}

// Moving through an empty or a filled field with Tab changes nothing.
void tst_VDateTimeEdit::vacioAlPasar()
{
    Ventana ventana;
    ventana.fecha.setDate(QDate(1924, 5, 6));
    // With a two-digit year, 6 May 1924 is shown as 06/05/24. If the field read its own text again
    // when passed, the year could come out as 2024, so the value must stay as it is while nothing
    // is typed.
    ventana.fecha.setDisplayFormat("dd/MM/yy");
    QSignalSpy fechas(&ventana.fecha, &QDateTimeEdit::dateTimeChanged), tiempos(&ventana.tiempo, &QDateTimeEdit::dateTimeChanged);
    // The first Tab enters the date, three more go past day, month and year, and the fifth is for
    // the empty date-time field.
    for (int i = 0; i < 5; i++)
        QTest::keyClick(QApplication::focusWidget(), Qt::Key_Tab);
    ventana.tiempo.interpretText();
    QVERIFY(!ventana.fecha.hasFocus());
    QCOMPARE(ventana.fecha.date(), QDate(1924, 5, 6));
    QVERIFY(ventana.tiempo.dateTime().isNull());
    QCOMPARE(fechas.count() + tiempos.count(), 0);

    QSignalSpy terminado(&ventana.tiempo, &QAbstractSpinBox::editingFinished);
    ventana.tiempo.setFocus();
    // The event is built by hand because its accepted flag has to be read after delivery, which
    // QTest::keyClick doesn't offer.
    QKeyEvent retorno(QEvent::KeyPress, Qt::Key_Return, Qt::NoModifier);
    QCoreApplication::sendEvent(&ventana.tiempo, &retorno);
    QVERIFY(!retorno.isAccepted());                // left for the dialog's default button
    QCOMPARE(terminado.count(), 1);
}

// The moment 0 of the Unix epoch counts as no value: setting it empties the field, even over an
// old value. This field therefore can't hold that moment.
void tst_VDateTimeEdit::epoca()
{
    VDateTimeEdit tiempo(QDateTime(QDate(2024, 5, 6), QTime(7, 8)));
    tiempo.setDateTime(QDateTime::fromSecsSinceEpoch(0));
    QVERIFY(tiempo.dateTime().isNull());
    QCOMPARE(tiempo.text(), QString());
}

void tst_VDateTimeEdit::tecleada_data()
{
    // The year may have fewer or more digits than the format shows. "010109" for dd/MM/yyyy is
    // read in pairs as 1 January 2009, and "29/02/1996" for dd/MM/yy keeps its full year.
    struct { char const *pszFormato, *pszTeclas; QDate fecha; } const casos[] = {
        {"d/M/yyyy", "31122024", {2024, 12, 31}},
        {"d/M/yyyy", "31/12/2024", {2024, 12, 31}},
        {"dd/MM/yyyy", "5/6/2023", {2023, 6, 5}},
        {"dd/MM/yyyy", "29022024", {2024, 2, 29}},
        {"d/M/yyyy", "30/11/24", {2024, 11, 30}},
        {"d/M/yyyy", "5/6/05", {2005, 6, 5}},
        {"d/M/yyyy", "29/2/00", {2000, 2, 29}},
        {"dd/MM/yyyy", "010109", {2009, 1, 1}},
        {"dd/MM/yy", "301124", {2024, 11, 30}},
        {"dd/MM/yy", "29/02/1996", {1996, 2, 29}},
        {"M/d/yyyy", "02/29/2024", {2024, 2, 29}},
        {"yyyy-MM-dd", "2024-12-31", {2024, 12, 31}},
    };
    QTest::addColumn<QString>("szFormato");
    QTest::addColumn<QString>("szTeclas");
    QTest::addColumn<QDate>("antes");
    QTest::addColumn<QDate>("fecha");
    // Each text is typed over an empty field, a February and a 30-day month of a year that isn't a
    // leap year. If the parts were put into the old date one by one, the 31 of 31/12/2024 would
    // not fit into February or April, and 29 February would not fit into 2023. The 12 cases give
    // 36 rows.
    for (auto const &caso : casos)
        for (QDate antes : {QDate(), QDate(1965, 2, 10), QDate(2023, 4, 30)})
            QTest::addRow("%s as %s over %s", caso.pszTeclas, caso.pszFormato, qPrintable(antes.toString(Qt::ISODate)))
                << caso.pszFormato << caso.pszTeclas << antes << caso.fecha;
}

// A complete date that is typed replaces any old one.
void tst_VDateTimeEdit::tecleada()
{
    QFETCH(QString, szFormato);
    QFETCH(QString, szTeclas);
    QFETCH(QDate, antes);
    Ventana ventana;
    ventana.fecha.setDisplayFormat(szFormato);
    ventana.fecha.setDate(antes);
    QTest::keyClick(&ventana.antes, Qt::Key_Tab);
    QTest::keyClicks(&ventana.fecha, szTeclas);
    // The comparison comes after the focus has left, so it covers what the field finally keeps and
    // not a state in the middle of typing.
    ventana.antes.setFocus();
    QTEST(ventana.fecha.date(), "fecha");
}

void tst_VDateTimeEdit::tecleadaConHora()
{
    for (char const *pszTeclas : {"31/12/2024 5:07", "31/12/24 5:07", "31/12/04 5:07"}) {
        Ventana ventana;
        ventana.tiempo.setFocus();
        QTest::keyClicks(&ventana.tiempo, pszTeclas);
        ventana.antes.setFocus();
        // Of the three texts, just "31/12/04 5:07" contains "04", so it expects 2004; the other
        // two expect 2024.
        const int nYear = strstr(pszTeclas, "04") ? 2004 : 2024;
        QCOMPARE(ventana.tiempo.dateTime(), QDateTime(QDate(nYear, 12, 31), QTime(5, 7)));      // without the present seconds
    }
}

// Every day of two years, and a day of each year from 1950 to 2044, typed in all usual ways.
void tst_VDateTimeEdit::todosLosDias()
{
    QFETCH(QLocale, idioma);
    // Set before the window is built, because a top-level widget takes the default locale when it
    // is created and its children take it from there.
    QLocale::setDefault(idioma);
    Ventana ventana;
    QVector<QDate> dias;
    for (QDate dia(2024, 1, 1); dia.year() < 2026; dia = dia.addDays(1))
        dias.append(dia);
    // The remainders keep each date valid: months run from 1 to 12 and days from 1 to 28. 1950
    // gives 19 July, from 6 + 1 and 18 + 1. The 95 years span less than a century, so two digits
    // stand for just one of them.
    for (int nYear = 1950; nYear < 2045; nYear++)
        dias.append(QDate(nYear, 1 + nYear % 12, 1 + nYear % 28));
    // The string has a letter for each part in the order of the locale, such as "yMd". The loops
    // below walk through it to build the text to type.
    const QString szOrden = OrdenDeFecha(idioma.dateFormat(QLocale::ShortFormat));
    QStringList malos;
    for (int i = 0; i < dias.size(); i++) {                           // each way of typing meets each old value
        // The choices depend on remainders of i: i % 3 picks the old value, i % 5 the separator, i
        // / 5 % 2 the short year and i % 7 % 2 the number of digits. Their cycles of 3, 10 and 7
        // meet again after 210 days, so the list of more than 800 dates goes through the
        // combinations several times.
        const QDate dia = dias.at(i), antes = i % 3 ? i % 3 == 1 ? QDate(2024, 2, 29) : QDate(1965, 11, 30) : QDate();
        const QString szSeparador = QStringList {"/", "-", ".", " ", ""}.at(i % 5);
        // The digits 201112 can mean 2020-11-12, or be the beginning of 2011-12.
        const bool bCorto = i / 5 % 2 && !(szSeparador.isEmpty() && szOrden.startsWith('y'));
        // Without separators, day and month need two digits each: 1112025 could be 1 November or
        // 11 January.
        const bool bDosCifras = szSeparador.isEmpty() || i % 7 % 2;
        QStringList partes;
        // QString(2, c) repeats the letter, so d becomes the pattern "dd" and M becomes "MM". For
        // 6 May 2024 in the order dMy the parts are 06, 05 and 2024, or 6, 5 and 2024 with single
        // digits.
        for (QChar c : szOrden)
            partes << (c == 'y' ? dia.toString(bCorto ? "yy" : "yyyy") : dia.toString(QString(bDosCifras ? 2 : 1, c)));
        QStringList maneras(partes.join(szSeparador));
        // Month names are tried where separators keep them apart from the digits, and not in the
        // order year, month, day.
        if (!szSeparador.isEmpty() && szOrden != "yMd") {
            partes[szOrden.indexOf('M')] = idioma.monthName(dia.month(), i % 2 ? QLocale::ShortFormat : QLocale::LongFormat);
            maneras << partes.join(szSeparador);
            // Day, month name and year are also typed in this order when the locale puts the month
            // first: in American English both May/6/2024 and 6/May/2024 must work.
            maneras << QStringList {QString::number(dia.day()), partes[szOrden.indexOf('M')], partes[szOrden.indexOf('y')]}.join(szSeparador);
        }
        for (QString const &szTeclas : qAsConst(maneras)) {
            ventana.fecha.setDate(antes);
            ventana.fecha.setFocus(Qt::TabFocusReason);
            Teclea(&ventana.fecha, szTeclas);
            QTest::keyClick(&ventana.fecha, Qt::Key_Tab);             // the date is complete: leaves the field
            // Failures are collected and not reported at once, so that one run shows how many
            // texts go wrong and not just the first.
            if (ventana.fecha.hasFocus())
                malos << szTeclas + " stays";
            ventana.antes.setFocus();
            if (ventana.fecha.date() != dia)
                malos << szTeclas + " over " + antes.toString(Qt::ISODate) + " gave " + ventana.fecha.date().toString(Qt::ISODate);
        }
    }
    // Must come before the check below, because QVERIFY2 returns from the function when it fails
    // and the following tests would then run in the wrong language.
    QLocale::setDefault(QLocale("es_ES"));
    QVERIFY2(malos.isEmpty(), qPrintable(QString::number(malos.size()) + ": " + malos.mid(0, 8).join("; ")));
}

void tst_VDateTimeEdit::todasLasHoras()
{
    QFETCH(QLocale, idioma);
    QLocale::setDefault(idioma);
    Ventana ventana;
    // This field is on the stack although the window is its parent. Being declared after the
    // window, it is destroyed first and takes itself off the window's list of children; in the
    // opposite order the window would try to delete it.
    VTimeEdit hora(&ventana);
    hora.show();
    QStringList malos;
    // A step of 17 minutes has no common factor with 60, so the 85 times go through all minutes of
    // the hour: 0:00, 0:17, 0:34, 0:51, 1:08 and so on.
    for (int i = 0; i < 24 * 60; i += 17) {
        const QTime bien(i / 60, i % 60);
        for (QString const &szTeclas : {idioma.toString(bien, QLocale::ShortFormat), bien.toString("H:mm"), bien.toString("HHmm"), bien.toString("h:mm AP"), bien.toString("h:mmap")}) {
            // True if the locale writes AM or PM behind the time and the typed text ends with a
            // digit, so that it doesn't say which half of the day is meant. The old value is then
            // chosen from the right half: 1:08 is typed over 0:00, and 13:36 over 15:30.
            const bool bMitad = idioma.timeFormat(QLocale::ShortFormat).endsWith("AP") && szTeclas.at(szTeclas.size() - 1).isDigit();
            // A time without AM or PM keeps that of the old value.
            const QTime antes = bMitad ? bien.hour() < 12 ? QTime(0, 0) : QTime(15, 30) : i % 2 ? QTime(0, 0) : QTime(16, 45);
            hora.setTime(antes);
            hora.setFocus(Qt::TabFocusReason);
            Teclea(&hora, szTeclas);
            ventana.antes.setFocus();
            if (hora.time() != bien)
                malos << szTeclas + " over " + antes.toString() + " gave " + hora.time().toString();
            // Emptied first, so that the date and the time that are read can't come from an
            // earlier pass.
            ventana.tiempo.setDateTime(QDateTime());
            ventana.tiempo.setFocus(Qt::TabFocusReason);
            Teclea(&ventana.tiempo, idioma.toString(QDate(2025, 12, 31), idioma.dateFormat(QLocale::ShortFormat)) + ' ' + szTeclas);
            ventana.antes.setFocus();
            // The seconds may differ.
            if (ventana.tiempo.dateTime().toString("yyyyMMddHHmm") != "20251231" + bien.toString("HHmm"))
                malos << szTeclas + " behind a date gave " + ventana.tiempo.dateTime().toString(Qt::ISODate);
        }
    }
    QLocale::setDefault(QLocale("es_ES"));
    QVERIFY2(malos.isEmpty(), qPrintable(QString::number(malos.size()) + ": " + malos.mid(0, 8).join("; ")));
}

// A complete value that is typed after a click anywhere in the text replaces the old one.
void tst_VDateTimeEdit::desdeDentro()
{
    QFETCH(QLocale, idioma);
    QLocale::setDefault(idioma);
    // A guard is used because the checks inside the loop return from the function when they fail,
    // and the locale has to be put back in that case too.
    const auto repone = qScopeGuard([] { QLocale::setDefault(QLocale("es_ES")); });
    Ventana ventana;
    VTimeEdit hora(&ventana);
    hora.show();
    // Imitates a click into the text: the focus comes by mouse, nothing is selected and the cursor
    // stands at nPos. The typed text thus has no selection to replace, and the field itself must
    // treat it as a new value instead of inserting it into the old one.
    const auto teclea = [&](QDateTimeEdit &campo, int nPos, QString const &szTeclas) {
        auto *pLinea = campo.findChild<QLineEdit *>();
        campo.setFocus(Qt::MouseFocusReason);
        pLinea->deselect();
        pLinea->setCursorPosition(nPos);
        Teclea(&campo, szTeclas);
        ventana.antes.setFocus();
    };
    const QDate dia(2011, 5, 4);
    for (int nPos = 0; nPos <= 12; nPos++) {
        ventana.fecha.setDate(QDate(2024, 11, 30));
        teclea(ventana.fecha, nPos, idioma.toString(dia, QLocale::ShortFormat));
        QCOMPARE(ventana.fecha.date(), dia);
        // The old time is in the afternoon, so the AM that is typed has to win over the old half
        // of the day.
        hora.setTime(QTime(17, 45));
        teclea(hora, nPos, "2:30 AM");
        QCOMPARE(hora.time(), QTime(2, 30));

        hora.setTime(QTime(23, 45));
        hora.setFocus(Qt::MouseFocusReason);
        hora.findChild<QLineEdit *>()->setCursorPosition(nPos);
        Teclea(&hora, "1");
        // The first digit comes as a key and the rest in one piece, as an input method delivers
        // it. Together "1" and "6:45" must be read as 16:45, and not the second piece alone.
        QInputMethodEvent resto;
        resto.setCommitString("6:45");
        QCoreApplication::sendEvent(&hora, &resto);
        QTest::keyClick(&hora, Qt::Key_Tab);
        QVERIFY(!hora.hasFocus());                                    // the time is complete: Tab leaves the field
        QCOMPARE(hora.time(), QTime(16, 45));
    }
}

// The rows start from 15 January 2023 and 9:30:30, set in porPartes(). Parts that aren't typed
// keep their old value, except that typing sets the seconds to 0: "12" gives 12:30:00. Some
// literals are split in two because a hexadecimal escape also takes the digits behind it, so \x18
// followed directly by 7 would not be Ctrl+X and a 7.
void tst_VDateTimeEdit::porPartes_data()
{
    // \b: Backspace, \x18: Ctrl+X, \x1a: Ctrl+Z, \t: Tab, \x1b: a cancelled composition. Text
    // behind the last Tab is for the next field.
    struct { char const *pszNombre, *pszTeclas, *pszFecha, *pszHora; } const casos[] = {
        {"nothing typed", "\t\t\tx", "2023-01-15", nullptr},
        {"nothing typed", "\t\tx", nullptr, "09:30:30"},
        {"a part", "12\tx", "2023-01-12", "12:30:00"},
        {"two parts", "11/2\tx", "2023-02-11", nullptr},
        {"the second part", "\t5\tx", "2023-05-15", "09:05:00"},
        {"erased and whole", "\b6/4/25\tx", "2025-04-06", nullptr},
        {"erased and whole", "\b12:15\tx", nullptr, "12:15:00"},
        {"erased and a part", "\b7\tx", "2023-01-07", "07:30:00"},
        {"erased twice", "\b\b7\tx", "2023-01-07", "07:30:00"},
        {"cut", "\x18" "7\tx", "2023-01-07", "07:30:00"},
        {"erased, wrong, and right", "\b9\b7\tx", "2023-01-07", "07:30:00"},
        {"undone", "12\x1a" "7\tx", "2023-01-07", "07:30:00"},
        {"the second part erased", "\t\b5\tx", "2023-05-15", "09:05:00"},
        {"erased and left", "\b\tx", "", "09:30:30"},
        {"a cancelled composition", "\x1b\t5\tx", "2023-05-15", "09:05:00"},
    };
    QTest::addColumn<QString>("szTeclas");
    QTest::addColumn<bool>("bHora");
    QTest::addColumn<QString>("szValor");
    for (auto const &caso : casos) {
        // A null pointer means that the text isn't tried on this kind of field. An empty string is
        // different: it is a real expectation, namely that the date is left empty.
        if (caso.pszFecha)
            QTest::addRow("date, %s", caso.pszNombre) << caso.pszTeclas << false << caso.pszFecha;
        if (caso.pszHora)
            QTest::addRow("time, %s", caso.pszNombre) << caso.pszTeclas << true << caso.pszHora;
    }
}

// While nothing is typed, Tab moves from part to part, and then to the next field. Deleting a selected part empties the
// field. Typing then brings back the other parts.
void tst_VDateTimeEdit::porPartes()
{
    QFETCH(QString, szTeclas);
    QFETCH(bool, bHora);
    Ventana ventana;
    VTimeEdit hora(&ventana);
    hora.show();
    QLineEdit despues(&ventana);
    despues.show();
    ventana.fecha.setDate(QDate(2023, 1, 15));
    hora.setTime(QTime(9, 30, 30));
    QDateTimeEdit &campo = bHora ? static_cast<QDateTimeEdit &>(hora) : ventana.fecha;
    // The order becomes line edit, tested field, last line edit. The Tab that leaves the field
    // then lands in despues, where the "x" proves how many Tabs were needed.
    QWidget::setTabOrder(&ventana.antes, &campo);
    QWidget::setTabOrder(&campo, &despues);
    QTest::keyClick(&ventana.antes, Qt::Key_Tab);
    for (QChar c : szTeclas) {
        // Looked up anew for each character, because a Tab may have moved the focus to the next
        // widget.
        QWidget *pCampo = QApplication::focusWidget();
        if (c == '\x1b') {
            // The first event shows "yue" as a composition and the second takes it away without
            // committing anything. The field must then act as if nothing had been typed, so that
            // the next Tab goes on to the second part.
            for (char const *psz : {"yue", ""}) {
                QInputMethodEvent compone(psz, {});
                QCoreApplication::sendEvent(pCampo, &compone);
            }
        } else if (c == '\x18' || c == '\x1a') {
            QTest::keySequence(pCampo, c == '\x18' ? QKeySequence::Cut : QKeySequence::Undo);
        } else if (c == '\b' || c == '\t') {
            QTest::keyClick(pCampo, c == '\b' ? Qt::Key_Backspace : Qt::Key_Tab);
        } else {
            QTest::keyClick(pCampo, c.toLatin1());
        }
        // The row with "9\b" is left out because its second Backspace follows a typed digit and
        // not a selected part.
        if (c == '\b' && !szTeclas.contains("9\b"))
            QCOMPARE(campo.text(), QString());
    }
    QCOMPARE(despues.text(), QString("x"));
    // Compared as ISO text, in which an empty date is an empty string, so one column serves both
    // dates and times.
    QTEST(bHora ? hora.time().toString(Qt::ISODate) : ventana.fecha.date().toString(Qt::ISODate), "szValor");
}

// Behind the typed text, the field shows the missing parts, if there is room for them.
void tst_VDateTimeEdit::loQueFalta()
{
    Ventana ventana;
    auto *pLinea = ventana.tiempo.findChild<QLineEdit *>();
    struct { char const *pszTeclas, *pszFalta; } const casos[] = {
        {"5", "/1/2023 9:30"}, {"5/4", "/2023 9:30"}, {"5/4/23", " 9:30"}, {"10:15", ""}, {"45", ""}, {"5/4/2023 8:00", ""},
    };
    for (auto const &caso : casos) {
        ventana.tiempo.setDateTime(QDateTime(QDate(2023, 1, 15), QTime(9, 30)));
        ventana.tiempo.setFocus(Qt::TabFocusReason);
        QTest::keyClicks(&ventana.tiempo, caso.pszTeclas);
        // The space for the missing parts is a right margin of the inner line edit, as wide as
        // that text. Over 15/1/2023 9:30, typing "5" must reserve the width of "/1/2023 9:30". A
        // complete time such as "10:15", or "45", which can't be a day, reserves nothing.
        QCOMPARE(pLinea->textMargins().right(), pLinea->fontMetrics().horizontalAdvance(caso.pszFalta));
        // Dropping what was typed has to take away the margin too, or the field would go on
        // reserving space for a text that no longer applies.
        ventana.tiempo.Olvida();
        QCOMPARE(pLinea->textMargins().right(), 0);
        ventana.antes.setFocus();
    }
    ventana.tiempo.setFixedWidth(70);         // as in a narrow column: only the typed text is shown
    ventana.tiempo.setFocus(Qt::TabFocusReason);
    QTest::keyClick(&ventana.tiempo, '5');
    QCOMPARE(pLinea->textMargins().right(), 0);
}

// Another record is shown while the field has the focus.
void tst_VDateTimeEdit::otroValorBajoElFoco()
{
    Ventana ventana;
    VTimeEdit hora(&ventana);
    hora.show();
    ventana.fecha.setDate(QDate(2025, 1, 15));
    hora.setTime(QTime(12, 30));
    ventana.fecha.setFocus(Qt::TabFocusReason);
    // The new record arrives before the key, so the 7 must be combined with March and give 7
    // March. Combining it with the value that was there when the focus came would give 7 January.
    ventana.fecha.setDate(QDate(2025, 3, 5));
    QTest::keyClick(&ventana.fecha, Qt::Key_7);
    hora.setFocus(Qt::TabFocusReason);
    hora.setTime(QTime(8, 45));
    QTest::keyClick(&hora, Qt::Key_7);
    ventana.antes.setFocus();
    QCOMPARE(ventana.fecha.date(), QDate(2025, 3, 7));
    QCOMPARE(hora.time(), QTime(7, 45));

    ventana.fecha.setFocus(Qt::TabFocusReason);
    QTest::keyClick(&ventana.fecha, Qt::Key_8);
    // The typed 8 can be read at this point, so there is really something that the next call has
    // to forget.
    QVERIFY(ventana.fecha.LeeLoTecleado());
    OlvidaLoTecleadoEn(&ventana);
    ventana.fecha.setDate(QDate(2026, 5, 6));
    QTest::keyClick(&ventana.fecha, Qt::Key_Tab);
    QVERIFY(ventana.fecha.hasFocus());                    // nothing has been typed for the new record

    ventana.fecha.setDate(QDate(2026, 5, 6));
    // The day is selected before another window takes over. The selection has to survive both the
    // change of window and the new value 16, so that the 7 typed afterwards replaces the whole
    // day.
    ventana.fecha.setSelectedSection(QDateTimeEdit::DaySection);
    QDialog pregunta(&ventana);
    pregunta.show();
    QApplication::setActiveWindow(&pregunta);
    ventana.fecha.setDate(QDate(2026, 5, 16));            // changed by the answer to the question
    pregunta.close();
    QApplication::setActiveWindow(&ventana);
    QTest::keyClick(&ventana.fecha, Qt::Key_7);
    QCOMPARE(ventana.fecha.date(), QDate(2026, 5, 7));
}

// In some time zones clocks are put forward at midnight, so that the day begins at 1:00.
void tst_VDateTimeEdit::medianocheQueNoExiste()
{
    const QByteArray baZona = qgetenv("TZ");
    // Remembered separately because a variable that is set but empty reads the same as one that
    // isn't set, and each must be put back as it was.
    const bool bTenia = qEnvironmentVariableIsSet("TZ");
    const auto zona = [](QByteArray const &ba, bool bHay) {
        bHay ? qputenv("TZ", ba) : qunsetenv("TZ");
        // The C library keeps the zone it has read, so a changed TZ has no effect on it until
        // tzset() is called.
        tzset();
    };
    zona("America/Santiago", true);
    const auto repone = qScopeGuard([&] { zona(baZona, bTenia); });
    // The day is searched for and not written down, so the test follows the zone data of the
    // machine. If no such day turns up, the loop stops at the beginning of 2025 and the check of
    // the year fails.
    QDate dia(2024, 8, 1);
    while (QDateTime(dia, QTime(0, 0)).isValid() && dia.year() == 2024)
        dia = dia.addDays(1);
    QCOMPARE(dia.year(), 2024);
    const QString szDia = dia.toString("d/M/yyyy");
    QCOMPARE(LeeFechaHora(szDia).date(), dia);
    for (QDate antes : {QDate(), QDate(2023, 5, 6)}) {
        Ventana ventana;
        VEditorMomento<QDateEdit> siempre(&ventana);
        siempre.show();
        ventana.fecha.setDate(antes);
        ventana.tiempo.setDate(antes);
        // All three fields must accept the day as complete and let Tab leave. The date-time field
        // also gets "0:00", a time that this day doesn't have.
        for (QDateTimeEdit *pCampo : std::initializer_list<QDateTimeEdit *> {&ventana.fecha, &ventana.tiempo, &siempre}) {
            pCampo->setFocus(Qt::TabFocusReason);
            QTest::keyClicks(pCampo, szDia + (pCampo == &ventana.tiempo ? " 0:00" : ""));
            QTest::keyClick(pCampo, Qt::Key_Tab);
            QVERIFY(!pCampo->hasFocus());
        }
        QCOMPARE(ventana.fecha.date(), dia);
        // The typed 0:00 becomes the first moment of that day that exists.
        QCOMPARE(ventana.tiempo.dateTime(), dia.startOfDay());
        QCOMPARE(siempre.date(), dia);
        // The same day is now set by the program instead of being typed, coming from another
        // value, and must not slip to a neighbouring day.
        ventana.fecha.setDate(antes);
        ventana.fecha.setDate(dia);
        QCOMPARE(ventana.fecha.date(), dia);
        QCOMPARE(ventana.fecha.text(), szDia);
    }
}

void tst_VDateTimeEdit::noEsFecha_data()
{
    QTest::addColumn<QString>("szTeclas");
    // Besides days and months out of range, there are days missing from their month (31/2/24, and
    // 29/2/2025 in a common year), a wrong day without a year, and years of three and five digits.
    for (char const *psz : {"32/1/2025", "1/13/2025", "31/2/24", "29/2/2025", "45/1/2025", "45/01", "32/13/25", "0/1/2025", "1/1/20255", "1 1 205"})
        QTest::newRow(psz) << psz;
}

// A text that isn't a date stays visible. The field keeps the focus and its old value.
void tst_VDateTimeEdit::noEsFecha()
{
    QFETCH(QString, szTeclas);
    for (QDate antes : {QDate(), QDate(2023, 5, 6)}) {
        Ventana ventana;
        ventana.fecha.setDate(antes);
        QSignalSpy terminado(&ventana.fecha, &QAbstractSpinBox::editingFinished);
        QTest::keyClick(&ventana.antes, Qt::Key_Tab);
        QTest::keyClicks(&ventana.fecha, szTeclas);
        const QString szTexto = ventana.fecha.text();
        // Only the beginning is compared, which allows for more text behind the typed characters.
        // The full text is kept in szTexto to show that it doesn't change later.
        QVERIFY(szTexto.startsWith(szTeclas));
        QVERIFY(!ventana.fecha.hasAcceptableInput());
        for (int i = 0; i < 3; i++)
            QTest::keyClick(&ventana.fecha, Qt::Key_Tab);
        QTest::keyClick(&ventana.fecha, Qt::Key_Return);
        ventana.antes.setFocus();
        // The focus may come back a little after it was moved away, so the check is repeated while
        // events are processed.
        QTRY_VERIFY(ventana.fecha.hasFocus());
        QCOMPARE(ventana.fecha.text(), szTexto);
        QCOMPARE(ventana.fecha.date(), antes);
        // With no editingFinished, listeners aren't told that the value is ready to be used.
        QCOMPARE(terminado.count(), 0);
        // Reading the text on request must not correct or drop it either.
        ventana.fecha.interpretText();
        QCOMPARE(ventana.fecha.text(), szTexto);
        QCOMPARE(ventana.fecha.date(), antes);
        // The way out for the user: selecting everything and typing a correct date makes the field
        // work normally again.
        QTest::keyClick(&ventana.fecha, Qt::Key_A, Qt::ControlModifier);
        QTest::keyClicks(&ventana.fecha, "7/8/2024");
        ventana.antes.setFocus();
        QCOMPARE(ventana.fecha.date(), QDate(2024, 8, 7));
    }
}

// The same for the editor of a cell: it stays open if the user opens another cell, or visits another window or page.
void tst_VDateTimeEdit::noEsFechaEnCelda()
{
    struct Delegado : QStyledItemDelegate
    {
        QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &, QModelIndex const &) const override { return new VDateTimeEdit(pParent); }
    } delegado;
    QDialog dialogo;
    QTabWidget paginas(&dialogo);
    QPushButton aceptar(&dialogo);
    aceptar.setDefault(true);
    paginas.addTab(new QWidget, QString());
    auto *pTabla = new QTableWidget(2, 1, paginas.currentWidget());
    pTabla->setItemDelegate(&delegado);
    paginas.addTab(new QLineEdit, QString());
    dialogo.show();
    QApplication::setActiveWindow(&dialogo);
    pTabla->edit(pTabla->model()->index(0, 0));
    // A QPointer becomes null when the editor is deleted, so the checks below can ask whether it
    // is still open without touching freed memory.
    const QPointer<VDateTimeEdit> pFecha = pTabla->findChild<VDateTimeEdit *>();
    QVERIFY(pFecha);
    QTest::keyClicks(pFecha, "45/1/2026");
    // Runs the waiting events first, so that a queued focus change or closing has had its effect,
    // and then checks that the editor exists, is visible and still shows the wrong text.
    const auto sigue = [&] {
        QCoreApplication::processEvents();
        return pFecha && pFecha->isVisible() && pFecha->text().startsWith("45/1/2026");
    };
    QDialog otra;
    otra.show();
    QApplication::setActiveWindow(&otra);
    otra.close();
    QApplication::setActiveWindow(&dialogo);
    QVERIFY(sigue());
    paginas.setCurrentIndex(1);
    paginas.currentWidget()->setFocus();
    paginas.setCurrentIndex(0);
    QVERIFY(sigue());
    const QPoint celda = pTabla->visualRect(pTabla->model()->index(1, 0)).center();
    // A double click on the second cell would normally close the first editor and open another
    // one.
    QTest::mouseDClick(pTabla->viewport(), Qt::LeftButton, {}, celda);
    QVERIFY(sigue());
    QApplication::setActiveWindow(&dialogo);
    paginas.setCurrentIndex(1);
    QVERIFY(!TerminaDeTeclearEn(pTabla) && !pFecha->hasFocus());             // on a hidden page the field doesn't get the focus
    // The button is on the dialog, outside the pages. Clicking it has to bring back the hidden
    // page, since sigue() demands a visible editor, and put the focus into the wrong field.
    QTest::mouseClick(&aceptar, Qt::LeftButton);
    QVERIFY(sigue() && pFecha->hasFocus());
    paginas.setCurrentIndex(1);
    // Called for the whole dialog, the function still reports failure but also shows the page and
    // moves the focus. Above, called for the table on the hidden page, it did not.
    QVERIFY(!TerminaDeTeclearEn(&dialogo));
    QVERIFY(sigue() && pFecha->hasFocus());
}

void tst_VDateTimeEdit::diaSinMes()
{
    Ventana ventana;
    ventana.fecha.setDisplayFormat("dd/MM/yyyy");
    ventana.fecha.setDate(QDate(2024, 2, 10));
    QTest::keyClick(&ventana.antes, Qt::Key_Tab);
    // 30 doesn't exist in February 2024. The day must wait for the typed month and not be cut to
    // 29 first; the year 2024 comes from the old value.
    QTest::keyClicks(&ventana.fecha, "30/4");
    ventana.antes.setFocus();
    QCOMPARE(ventana.fecha.date(), QDate(2024, 4, 30));

    ventana.fecha.setDisplayFormat("MM/yyyy");
    ventana.fecha.setFocus(Qt::TabFocusReason);
    QTest::keyClicks(&ventana.fecha, "052026");
    ventana.antes.setFocus();
    // The format has no day, so the 30 of the former value 30/4/2024 is kept while month and year
    // are replaced.
    QCOMPARE(ventana.fecha.date(), QDate(2026, 5, 30));
}

void tst_VDateTimeEdit::pegada_data()
{
    QTest::addColumn<QString>("szTexto");
    QTest::addColumn<QDate>("fecha");
    QTest::newRow("as shown") << "31/12/2024" << QDate(2024, 12, 31);
    QTest::newRow("two digits") << " 31/12/24\n" << QDate(2024, 12, 31);
    QTest::newRow("iso") << "2024-12-31" << QDate(2024, 12, 31);
    // A date field takes the date out of the pasted text and leaves the time aside.
    QTest::newRow("with its time") << "31/12/24 10:30" << QDate(2024, 12, 31);
    QTest::newRow("dashes") << "31-12-2025" << QDate(2025, 12, 31);
    QTest::newRow("points") << "31.12.2025" << QDate(2025, 12, 31);
    QTest::newRow("the month's name") << "31 dic 2025" << QDate(2025, 12, 31);
    QTest::newRow("in words") << "martes, 31 de diciembre de 2024" << QDate(2024, 12, 31);
    QTest::newRow("no separators") << "31122025" << QDate(2025, 12, 31);
    // The expected date is the one that pegada() sets before pasting: a text without a date
    // changes nothing.
    QTest::newRow("no date") << "hola" << QDate(2023, 1, 2);
}

void tst_VDateTimeEdit::pegada()
{
    QFETCH(QString, szTexto);
    Ventana ventana;
    ventana.fecha.setDate(QDate(2023, 1, 2));
    ventana.fecha.setFocus();
    QGuiApplication::clipboard()->setText(szTexto);
    QTest::keySequence(&ventana.fecha, QKeySequence::Paste);
    QTest::keyClick(&ventana.fecha, Qt::Key_Tab);
    // After a complete pasted date, one Tab leaves the field. If nothing was pasted, the Tab just
    // moves from the day to the month and the focus stays.
    QCOMPARE(ventana.fecha.hasFocus(), ventana.fecha.date() == QDate(2023, 1, 2));      // true: nothing was pasted
    QTEST(ventana.fecha.date(), "fecha");
}

// In an empty field the first arrow brings up today itself, not the day after, and selects the day
// so that the next arrow would work on it.
void tst_VDateTimeEdit::flechaEnVacio()
{
    Ventana ventana;
    ventana.tiempo.setFocus();
    QTest::keyClick(&ventana.tiempo, Qt::Key_Up);
    QCOMPARE(ventana.tiempo.date(), QDate::currentDate());
    QCOMPARE(ventana.tiempo.currentSection(), QDateTimeEdit::DaySection);
}

void tst_VDateTimeEdit::calendario_data()
{
    const QDate fecha(2024, 5, 10), hoy = QDate::currentDate();
    QTest::addColumn<QDate>("antes");
    QTest::addColumn<int>("nFlecha");              // arrow key that is pressed before the closing key
    QTest::addColumn<int>("nTecla");
    QTest::addColumn<QDate>("despues");
    QTest::newRow("chosen") << fecha << int(Qt::Key_Right) << int(Qt::Key_Return) << fecha.addDays(1);
    QTest::newRow("F4 keeps what is marked") << fecha << int(Qt::Key_Right) << int(Qt::Key_F4) << fecha.addDays(1);
    QTest::newRow("Escape takes it back") << fecha << int(Qt::Key_Right) << int(Qt::Key_Escape) << fecha;
    // For a blank field the calendar marks today, but this is not yet a value. Closing with Escape
    // or F4 leaves the field blank; in the last row Return takes the marked day.
    QTest::newRow("blank, only looked at") << QDate() << 0 << int(Qt::Key_Escape) << QDate();
    QTest::newRow("blank, closed by F4") << QDate() << 0 << int(Qt::Key_F4) << QDate();
    QTest::newRow("blank, taken back") << QDate() << int(Qt::Key_Right) << int(Qt::Key_Escape) << QDate();
    QTest::newRow("blank, today chosen") << QDate() << 0 << int(Qt::Key_Return) << hoy;
}

void tst_VDateTimeEdit::calendario()
{
    QFETCH(QDate, antes);
    QFETCH(int, nFlecha);
    QFETCH(int, nTecla);
    Ventana ventana;
    ventana.fecha.setCalendarPopup(true);
    // With today as the hidden value, choosing today in the calendar is no change for Qt. The
    // field must take it all the same, which the row "blank, today chosen" checks.
    ventana.fecha.setDate(QDate::currentDate());   // Qt's own value behind the empty field
    ventana.fecha.setDate(antes);
    // Created after both calls of setDate(), so that it counts just what the calendar causes.
    QSignalSpy cambios(&ventana.fecha, &QDateTimeEdit::dateChanged);
    ventana.fecha.setFocus();
    QTest::keyClick(&ventana.fecha, Qt::Key_F4);
    QWidget *pPopup = QApplication::activePopupWidget();
    QVERIFY(pPopup);
    auto *pCalendario = pPopup->findChild<VCCalendarWidget *>();
    QCOMPARE(pCalendario->selectedDate(), antes.isValid() ? antes : QDate::currentDate());
    QCOMPARE(pCalendario->firstDayOfWeek(), Qt::Monday);
    // This is the object name that Qt gives to the grid of days inside its calendar. The arrow and
    // closing keys are sent to the grid.
    QWidget *pDias = pCalendario->findChild<QWidget *>("qt_calendar_calendarview");
    if (nFlecha)
        QTest::keyClick(pDias, Qt::Key(nFlecha));
    QTest::keyClick(pDias, Qt::Key(nTecla));
    QVERIFY(!QApplication::activePopupWidget());
    QTEST(ventana.fecha.date(), "despues");
    // The last signal is compared, and not their number, because marking a day may already send
    // some. If the date ends up unchanged, signals are ruled out only when no arrow was pressed:
    // marking a day and taking it back may send them.
    if (ventana.fecha.date() != antes)
        QCOMPARE(cambios.last().at(0).toDate(), ventana.fecha.date());
    else if (!nFlecha)
        QCOMPARE(cambios.count(), 0);
}

void tst_VDateTimeEdit::formatoGuardado()
{
    // One saved format serves both kinds of field. The date field uses its date part and leaves
    // out HH:mm.
    VCSettings().setValue("DateFormat", "yyyy.MM.dd HH:mm");
    QCOMPARE(VDateEdit(QDate(2024, 5, 6)).text(), QString("2024.05.06"));
    QCOMPARE(VDateTimeEdit(QDateTime(QDate(2024, 5, 6), QTime(7, 8))).text(), QString("2024.05.06 07:08"));
}

void tst_VDateTimeEdit::navegadores()
{
    VDateTimeEditBrowser tiempo;
    QSignalSpy cambios(&tiempo, &VDateTimeEditBrowser::dateTimeChanged);
    QVERIFY(tiempo.property("dateTime").toDateTime().isNull());
    // setProperty() returns false if the class declares no such property, so these calls check the
    // property names as well as the values. Code that reaches the widget by name depends on them.
    QVERIFY(tiempo.setProperty("dateTime", QDateTime(QDate(2024, 5, 6), QTime(7, 8))));
    QCOMPARE(cambios.count(), 1);
    QVERIFY(tiempo.setProperty("calendarPopup", true));
    QCOMPARE(tiempo.property("buttonSymbols").toInt(), int(QAbstractSpinBox::NoButtons));
    // Calling by name works for slots and invokable methods only, so clear() has to stay one of
    // them.
    QVERIFY(QMetaObject::invokeMethod(&tiempo, "clear"));
    QVERIFY(tiempo.property("dateTime").toDateTime().isNull());

    VDateEditBrowser fecha;
    QVERIFY(fecha.setProperty("date", QDate(2024, 5, 6)));
    QCOMPARE(fecha.property("text").toString(), QString("6/5/2024"));
    VTimeEditBrowser hora;
    QVERIFY(hora.setProperty("time", QTime(7, 8)));
    QCOMPARE(hora.property("text").toString(), QString("7:08"));
    QTest::keyClick(hora.GetEditor(), Qt::Key_A, Qt::ControlModifier);
    QTest::keyClicks(hora.GetEditor(), "11:45");
    // Read while the editor still has the focus: the typed time is already in the property before
    // the user leaves.
    QCOMPARE(hora.property("time").toTime(), QTime(11, 45));

    VCDateEditBrowser siempre;
    siempre.show();
    siempre.getDateEdit()->setDate(QDate(2024, 5, 6));
    // The first date is the one the field already holds and the second is a new one; the popup
    // must open at the right day in both cases.
    for (QDate dia : {QDate(2024, 5, 6), QDate(2023, 1, 2)}) {
        siempre.getDateEdit()->setDate(dia);
        siempre.onPressBrowser();
        QWidget *pPopup = QApplication::activePopupWidget();
        QVERIFY(pPopup);
        QCOMPARE(static_cast<VCCalendar *>(pPopup)->getFecha(), dia);
        // Sending the calendar's signal from here stands in for a click on a day. Three days after
        // 6 May must put 9 May into the field.
        emit static_cast<VCCalendar *>(pPopup)->fechaSelected(dia.addDays(3));
        QCOMPARE(siempre.getDateEdit()->date(), dia.addDays(3));
        // Closed before the next pass, so that activePopupWidget() finds the new popup and not
        // this one.
        pPopup->close();
    }
}

// Creates main() with a QApplication, which widgets need. The moc file is included below because
// the class with Q_OBJECT is defined in this source file and not in a header.
QTEST_MAIN(tst_VDateTimeEdit)
#include "tst_vdatetimeedit.moc"
