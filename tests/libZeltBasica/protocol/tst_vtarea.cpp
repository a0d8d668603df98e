/*
 * Checks which next start a task gets, a binary round trip, and the text for how long a finished
 * task took. Qt Test calls a slot once for each row of its _data slot, if it has one. Expected
 * starts are days from today, with -1 for no start at all. Tasks are filled in directly, then
 * calculated, then read.
 */
#include "flujo.h"
#include "protocol/tasks/vtarea.h"
#include "protocol/tasks/vtarearealizada.h"
#include <QtTest>

// When scheduled tasks run next, and how long they took.
class tst_VTarea : public QObject
{
    Q_OBJECT
private slots:
    void proximaVez_data();
    void proximaVez();
    void imagenVieja();
    void duracion_data();
    void duracion();
};

// Days are counted from today. The start time is a minute ago or in a minute, as the test can't set the clock.
void tst_VTarea::proximaVez_data()
{
    QTest::addColumn<int>("plan");
    QTest::addColumn<int>("minutos");
    QTest::addColumn<QList<int>>("dias");
    QTest::addColumn<int>("esperado");
    QTest::newRow("weekly, still today") << 1 << 1 << QList<int>{0, 3} << 0;
    // Today counts only while the start time is still ahead, so the same two days give 3 here and
    // 0 in the row above.
    QTest::newRow("weekly, over for today") << 1 << -1 << QList<int>{0, 3} << 3;
    QTest::newRow("weekly, again in a week") << 1 << -1 << QList<int>{0} << 7;
    QTest::newRow("weekly, never") << 1 << 1 << QList<int>{} << -1;
    QTest::newRow("monthly") << 2 << -1 << QList<int>{0, 5} << 5;
    QTest::newRow("monthly, never") << 2 << 1 << QList<int>{} << -1;
    // A single run keeps its date even after it has passed.
    QTest::newRow("once, in the past") << 0 << -1 << QList<int>{-9} << -9;
}

void tst_VTarea::proximaVez()
{
    QFETCH(int, plan);
    QFETCH(int, minutos);
    QFETCH(QList<int>, dias);
    QFETCH(int, esperado);
    const QDateTime ahora = QDateTime::currentDateTimeUtc();
    const QDateTime inicio = ahora.addSecs(minutos * 60);
    // If the minute crosses midnight, inicio.time() on today's date would lie on the wrong side of
    // now.
    if (inicio.date() != ahora.date())
        QSKIP("too near to midnight");
    VTarea tarea;
    tarea.m_nPlan = qint8(plan);
    tarea.m_tmInicio = inicio.time();
    tarea.m_nDiasSemana = 0;
    // Each day is entered in all three forms, whatever the plan; the single date ends up as the
    // last one in the list.
    for (int n : dias) {
        tarea.m_fecha = ahora.date().addDays(n);
        tarea.m_nDiasSemana |= VTarea::GetFlagFor_dayOfWeek(tarea.m_fecha.dayOfWeek());
        tarea.m_aDiasMes.append(quint8(tarea.m_fecha.day()));
    }
    tarea.CalcularNextStart();
    QCOMPARE(tarea.m_dtNextStart.isValid(), !dias.isEmpty());
    if (!dias.isEmpty())
        QCOMPARE(tarea.m_dtNextStart, QDateTime(ahora.date().addDays(esperado), inicio.time(), Qt::UTC));
}

void tst_VTarea::imagenVieja()
{
    VTarea tarea(7);
    tarea.m_szTexto1 = "Copia";
    tarea.m_aDiasMes = {1, 31};
    QByteArray datos;
    {
        VCFlujo flujo(&datos, QIODevice::WriteOnly);
        tarea.SaveBinary(flujo);
    }
    VTarea leida;
    VCFlujo flujo(datos);
    QVERIFY(leida.LoadBinary(flujo));
    // Bytes left over would mean that saving and loading disagree about the layout.
    QVERIFY(flujo.atEnd());
    QCOMPARE(leida.m_nID, 7);
    QCOMPARE(leida.m_aDiasMes, tarea.m_aDiasMes);
    datos[0] = 5;
    VCFlujo nueva(datos);
    QVERIFY(!leida.LoadBinary(nueva));
}

void tst_VTarea::duracion_data()
{
    QTest::addColumn<qint64>("milisegundos");
    QTest::addColumn<QString>("texto");
    // 86400 + 3600 + 60 + 1 = 90061 seconds.
    QTest::newRow("all units") << 90061000ll << "1 día 1 hora 1 minuto 1 seg";
    QTest::newRow("one") << 7200000ll << "2 horas";
    QTest::newRow("below a minute") << 1250ll << "1 seg 250 msegs";
    // From a minute on, milliseconds are left out, here 500.
    QTest::newRow("above it") << 61500ll << "1 minuto 1 seg";
    QTest::newRow("backwards") << -5000ll << "";
}

void tst_VTarea::duracion()
{
    QFETCH(qint64, milisegundos);
    QFETCH(QString, texto);
    VTareaRealizada tarea;
    tarea.m_dtInicio = QDateTime(QDate(2024, 1, 1), QTime(0, 0), Qt::UTC);
    tarea.m_dtFin = tarea.m_dtInicio.addMSecs(milisegundos);
    QCOMPARE(tarea.msecsDuracionToString(), texto);
    // Without an end there is no duration to show.
    tarea.m_dtFin = QDateTime();
    QCOMPARE(tarea.msecsDuracionToString(), QString());
}

QTEST_GUILESS_MAIN(tst_VTarea)
#include "tst_vtarea.moc"
