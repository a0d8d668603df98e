/*
 * Measures how fast processes run and how fast lists of records are sorted and filtered, with
 * QtScript and SQLite as the yardsticks. The first argument, "loop" or "list", picks one part, and
 * without it both run. The loop part runs one process again and again in the same processor, whose
 * variables carry over between rounds. The list part puts the same records into a list and into a
 * table in memory, with the position in the list as the row's id. That lets it compare the
 * positions left in the list with the ids from the query, and report a wrong result besides the
 * time.
 */
#include "medida.h"
#include "../tests/libZeltBasica/processes/procesadorprueba.h"
#include "../tests/libZeltBasica/processes/tablaprueba.h"
#include <QApplication>
#include <QScriptEngine>
#include <QSqlDatabase>
#include <QSqlQuery>
#include <QWidget>

// A loop with a million passes, each with a condition and two assignments.
static void MideBucle()
{
    VCMapObjeto proceso(nullptr, EMITipoMapObjeto::Proceso);
    for (char const *sz : {"I", "A", "B"})
        CreaVariable(&proceso, sz, EMITipoVariable::Numerico);
    // The leading space puts the two assignments inside the loop.
    EscribeProceso(&proceso, "For | I | 0 | I < 1000000 | 1\n SetVariableLocal | A | A + I\n SetVariableLocal | B | B + 1");
    SinOrigenPrueba procesador(&proceso);
    QScriptEngine engine;
    const QString szScript = "for (i = 0; i < 1000000; i = i + 1) { a = a + i; b = b + 1; }";
    const double dRazon = MideRazon([&] { procesador.EjecutarProceso(&proceso, nullptr, nullptr); },
                                    [&] {
                                        engine.evaluate("i = 0; a = 0; b = 0;");
                                        engine.evaluate(szScript);
                                    });
    // The process never resets B, so it grows by 1,000,000 in each round, while the script starts
    // again from 0. The 7 is the number of rounds that MideRazon() makes when it is given none,
    // and has to change with it.
    if (procesador.Variable("B") != QString::number(7 * 1000000) || engine.evaluate("b").toInt32() != 1000000)
        std::printf("wrong result\n");
    Muestra("a loop of 1,000,000 passes against QtScript", dRazon, 2);

    // With a window, the process also handles events.
    QWidget ventana;
    Muestra("the same loop with a window against without", MideRazon([&] { procesador.EjecutarProceso(&proceso, &ventana, nullptr); },
                                                                     [&] { procesador.EjecutarProceso(&proceso, nullptr, nullptr); }), 2);
}

// Compares reading a million records in memory one by one with an SQLite table in memory.
static void MideLista()
{
    constexpr int Fichas = 1000000;
    TablaPrueba tabla;
    tabla.Campo("NOMBRE", EMITipoCampo::AlfaLatin1, 20);
    tabla.Campo("N", EMITipoCampo::Numerico, 4);
    ListaPrueba lista(tabla.pTabla);
    QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE");
    base.setDatabaseName(":memory:");
    base.open();
    QSqlQuery consulta(base);
    consulta.exec("CREATE TABLE fichas (id INTEGER PRIMARY KEY, nombre TEXT, n INTEGER)");
    base.transaction();
    consulta.prepare("INSERT INTO fichas VALUES (?, ?, ?)");
    VCRegistro registro(tabla.pTabla);
    // The fixed seed gives the same records in every run.
    quint32 nAzar = 1;
    VCTabladir todas;
    for (int i = 1; i <= Fichas; i++) {
        // The product wraps at 32 bits. The lowest bits of such a sequence repeat after a few
        // steps, so the lines below shift them out.
        nAzar = nAzar * 1664525 + 1013904223;
        // With 5000 names for 1,000,000 records, some 200 share each name, so the second sort
        // field matters.
        const QString szNombre = QStringLiteral("nombre%1").arg((nAzar >> 8) % 5000);
        // Leaves 28 bits, from 0 to 268,435,455, so the number fits an int and is never negative.
        const int n = int(nAzar >> 4);
        registro.SetCampo(0, szNombre);
        registro.SetCampo(1, n);
        lista.Agrega(registro);
        // Starts as the full list 1, 2, 3 and so on, which are also the ids in the table.
        todas.Add(unsigned(i));
        consulta.addBindValue(i);
        consulta.addBindValue(szNombre);
        consulta.addBindValue(n);
        consulta.exec();
    }
    base.commit();
    const auto lee = [&](char const *szSql) {
        QSqlQuery filas(base);
        filas.setForwardOnly(true);
        filas.exec(szSql);
        VCTabladir posiciones;
        while (filas.next())
            posiciones.Add(filas.value(0).toUInt());
        return posiciones;
    };
    const auto compara = [&](char const *szQue, char const *szSql, double dLimite, std::function<void()> const &nuestro) {
        VCTabladir suyas;
        // Sorting and filtering change the positions in the list, so each round first puts back
        // the full set. Without this, the second round would sort a sorted list or filter one
        // already filtered.
        const double dRazon = MideRazon([&] { lista.SetTabladir(new VCTabladir(todas)); nuestro(); }, [&] { suyas = lee(szSql); }, 5);
        // Compares length, values and order.
        if (!std::equal(suyas.begin(), suyas.end(), lista.GetTabladir().begin(), lista.GetTabladir().end()))
            std::printf("wrong result\n");
        Muestra(szQue, dRazon, dLimite);
    };
    // The query ends with id to settle ties: records with equal name and number must stay in the
    // order of their positions in the list too.
    compara("1,000,000 records sorted by two fields against ORDER BY", "SELECT id FROM fichas ORDER BY nombre, n, id", 0.6,
            [&] { lista.Ordenar({"NOMBRE", "N"}, false, nullptr); });
    const VCFormula numeros("#N > 100000000 & #N < 200000000"), resto("#N % 3 = 1 & #N > 100000000"), texto("#NOMBRE = \"nombre42\" | #N < 1000000");
    compara("… filtered by two comparisons against WHERE", "SELECT id FROM fichas WHERE n > 100000000 AND n < 200000000", 0.7,
            [&] { lista.Filtrar(numeros, false, nullptr); });
    compara("… by a remainder and a comparison", "SELECT id FROM fichas WHERE n % 3 = 1 AND n > 100000000", 1.1,
            [&] { lista.Filtrar(resto, false, nullptr); });
    compara("… by a text or a comparison", "SELECT id FROM fichas WHERE nombre = 'nombre42' OR n < 1000000", 1.1,
            [&] { lista.Filtrar(texto, false, nullptr); });
}

int main(int argc, char **argv)
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication app(argc, argv);
    // Testing argc first keeps argv[1] from being read when there is no argument. Any other word
    // runs neither part.
    if (argc < 2 || !qstrcmp(argv[1], "loop"))
        MideBucle();
    if (argc < 2 || !qstrcmp(argv[1], "list"))
        MideLista();
    return 0;
}
