// Compares formulas over a million records with the same expression as a QtScript function and as an SQLite query.
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/diccionario.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "formula/vcvalorformula.h"
#include "medida.h"
#include "model/vcmapobjeto.h"
#include "records/vcregistro.h"
#include <QCoreApplication>
#include <QScriptEngine>
#include <QSqlDatabase>
#include <QSqlQuery>
#include <QVariant>
#include <future>
#include <vector>

// Has to be a multiple of 8: the test with threads gives each one Registros / 8 records and would
// leave out a remainder.
constexpr int Registros = 1000000;

int main(int argc, char **argv)
{
    QCoreApplication app(argc, argv);
    VCMapCajaDatos *pCaja = GetEstibador()->NewCajaDatos();
    VCMapObjeto *pTabla = pCaja->NewObjeto(EMITipoMapObjeto::Tabla);
    for (char const *szID : {"A", "B", "C"})
        CrearCampo(pTabla, EMITipoCampo::Numerico, szID);
    CrearCampo(pTabla, EMITipoCampo::AlfaLatin1, "NAME");
    VCRegistro registro(pTabla);
    VCCalculador calculador(&registro);
    std::vector<QByteArray> fichas;                      // buffers, as a list stores them
    for (int i = 0; i < Registros; i++) {
        // Fields are numbered in the order in which they were created: 0 is A and 3 is NAME. A
        // runs from 1 to 1000, B from 0 to 96 and C from 0 to 29.
        registro.SetCampo(0, i % 1000 + 1);
        registro.SetCampo(1, i % 97);
        registro.SetCampo(2, i % 30);
        registro.SetCampo(3, QStringLiteral("CLIENTE"));
        // This constructor copies the bytes, so the entry keeps its values when the next pass
        // changes the record.
        fichas.push_back(QByteArray(registro.GetBuffer().constData(), registro.GetBuffer().size()));
    }

    QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE");
    base.setDatabaseName(":memory:");
    base.open();
    // Without an argument the query uses the default connection, which addDatabase() registers
    // when it gets no name. It must therefore come after that call.
    QSqlQuery consulta;
    consulta.exec("create table t (a integer, b integer, c integer, name text)");
    // A single transaction covers all the inserts, which avoids a commit for each row.
    base.transaction();
    consulta.prepare("insert into t values (?, ?, ?, 'CLIENTE')");
    for (int i = 0; i < Registros; i++) {
        consulta.addBindValue(i % 1000 + 1);
        consulta.addBindValue(i % 97);
        consulta.addBindValue(i % 30);
        consulta.exec();
    }
    base.commit();

    // The measured work adds to these two sums, and the exit code reads them, so none of it can be
    // optimized away.
    double dSuma = 0;
    qint64 nLargo = 0;
    const VCFormula importe(QStringLiteral("#A*#B*(100-#C)/100")), texto(QStringLiteral("\"a\" + #NAME + \"b\"")), filtro(QStringLiteral("#A > 500 & #C < 10"));
    // The calculator was built on registro, so changing the record's buffer is enough to give the
    // formula new values. Record 5 has A = 6, B = 5 and C = 5, which gives 6 * 5 * 95 / 100 =
    // 28.5.
    const auto formulaImporte = [&] {
        for (QByteArray const &ficha : fichas) {
            registro.SetBufferOnlyNew(ficha);
            dSuma += calculador.CalcularValor(importe).GetValor().toDouble();
        }
    };
    QScriptEngine motor;
    // The outer parentheses make this an expression, so evaluate() returns the function itself.
    QScriptValue funcion = motor.evaluate("(function(a, b, c) { return a * b * (100 - c) / 100; })");
    // Decodes the three fields from the same buffers before the call, so both sides pay for
    // reading the record.
    const auto script = [&] {
        VCDecimal a, b, c;
        for (QByteArray const &ficha : fichas) {
            registro.SetBufferOnlyNew(ficha);
            registro.GetCampo(0, a);
            registro.GetCampo(1, b);
            registro.GetCampo(2, c);
            dSuma += funcion.call(QScriptValue(), {a.toDouble(), b.toDouble(), c.toDouble()}).toNumber();
        }
    };
    Muestra("#A*#B*(100-#C)/100 against a QtScript function", MideRazon(formulaImporte, script, 5), 0.3);
    Muestra("  with each value made a VCDato", MideRazon([&] {
        for (QByteArray const &ficha : fichas) {
            registro.SetBufferOnlyNew(ficha);
            dSuma += calculador.Calcular(importe).GetValor().toDouble();
        }
    }, script, 5), 0.5);
    // Runs a query and passes the first column of each row to fila. Forward-only mode must be set
    // before exec(); it spares Qt from storing rows already read.
    const auto recorre = [&consulta](char const *szSql, auto fila) {
        consulta.setForwardOnly(true);
        consulta.exec(szSql);
        while (consulta.next())
            fila(consulta.value(0));
    };
    Muestra("  against SQLite read through Qt", MideRazon(formulaImporte, [&] {
        // Dividing by 100.0 keeps the fraction. With integers, SQLite would turn the 28.5 of
        // record 5 into 28.
        recorre("select a*b*(100-c)/100.0 from t", [&](QVariant const &valor) { dSuma += valor.toDouble(); });
    }), 0.6);
    Muestra("\"a\" + #NAME + \"b\" against SQLite", MideRazon([&] {
        for (QByteArray const &ficha : fichas) {
            registro.SetBufferOnlyNew(ficha);
            nLargo += calculador.CalcularValor(texto).GetTexto().size();
        }
    }, [&] {
        recorre("select 'a' || name || 'b' from t", [&](QVariant const &valor) { nLargo += valor.toString().size(); });
    }), 0.7);
    Muestra("a filter against WHERE", MideRazon([&] {
        for (QByteArray const &ficha : fichas) {
            registro.SetBufferOnlyNew(ficha);
            // Counts the records that pass, taking an empty value as a no. About one in six
            // passes: half have A above 500, and a third of those have C below 10.
            nLargo += !calculador.CalcularValor(filtro).IsEmpty();
        }
    }, [&] {
        // The condition only lets through rows with a above 500, so this adds one for each row.
        recorre("select a from t where a > 500 and c < 10", [&](QVariant const &valor) { nLargo += valor.toInt() > 0; });
    }), 2);

    // Checks that threads which share a formula don't wait for each other when they copy its literals.
    const auto textos = [&](int nDesde, int nHasta) {
        VCRegistro propio(pTabla);
        VCCalculador propioCalculador(&propio);
        qint64 n = 0;
        for (int i = nDesde; i < nHasta; i++) {
            propio.SetBufferOnlyNew(fichas[size_t(i)]);
            n += propioCalculador.CalcularValor(texto).GetTexto().size();
        }
        return n;
    };
    Muestra("eight threads that share a formula against one", MideRazon([&] {
        // Starts all eight threads before waiting for the first; calling get() inside the first
        // loop would run them one after another. The sums are added up in the calling thread, so
        // nLargo needs no lock.
        std::vector<std::future<qint64>> hilos;
        for (int i = 0; i < 8; i++)
            hilos.push_back(std::async(std::launch::async, textos, Registros / 8 * i, Registros / 8 * (i + 1)));
        for (std::future<qint64> &hilo : hilos)
            nLargo += hilo.get();
    }, [&] { nLargo += textos(0, Registros); }), 1);

    // The number i goes into the text, so no two formulas within a run are equal. The returned
    // function copies nCuantas, since the parameter no longer exists when it runs.
    const auto analiza = [&nLargo](int nCuantas) {
        return [&nLargo, nCuantas] {
            for (int i = 0; i < nCuantas; i++)
                nLargo += VCFormula(QStringLiteral("if(#A > %1, left(#NAME, 3) + \"x\", #B.C * 2)").arg(i)).GetError().size();
        };
    };
    Muestra("parsing 200,000 formulas against 100,000", MideRazon(analiza(200000), analiza(100000)), 2.5);
    return dSuma + double(nLargo) == 0;
}
