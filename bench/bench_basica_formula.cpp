// Formulas over a million records, against the same expression as a QtScript function and as an SQLite query.
#include "catalogue/campo.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "formula/vclectorregistro.h"
#include "formula/vcvalorformula.h"
#include "medida.h"
#include "model/vcmapobjeto.h"
#include <QCoreApplication>
#include <QScriptEngine>
#include <QSqlDatabase>
#include <QSqlQuery>
#include <QVariant>
#include <future>
#include <vector>

namespace {

constexpr int Registros = 1000000;

struct Ficha
{
    VCDecimal aNumeros[3];                               // A, B, C
    QString szNombre;                                    // NAME
};

class RegistroPrueba : public VCLectorRegistro
{
public:
    explicit RegistroPrueba(VCMapObjeto const *pTabla) : m_pTabla(pTabla) { m_nSerieFormato = 1; }
    VCMapObjeto const *GetMapTabla() const override { return m_pTabla; }
    void GetCampo(int, VCDato &) const override {}
    void GetCampo(int, QString &) const override {}
    void GetCampo(int, QString &, QString const &) const override {}
    void GetCampo(int, VCDecimal &) const override {}
    void GetCampo(int, QDate &) const override {}
    void GetCampo(int, QTime &) const override {}
    void GetCampo(int, QDateTime &) const override {}
    void GetOldCampo(int, VCDato &) const override {}
    bool IsEmpty(int) const override { return false; }
    bool HaCambiado(int) const override { return false; }
    bool LeeCampo(int nCampo, VCValorFormula &valor) const override
    {
        if (nCampo < 3)
            valor = m_pFicha->aNumeros[nCampo];
        else                                             // decoded from the record, not shared with it
            valor = QString(m_pFicha->szNombre.constData(), m_pFicha->szNombre.size());
        return true;
    }
    bool LeeNumero(int nCampo, VCDecimal &nValor) const override
    {
        nValor = m_pFicha->aNumeros[nCampo];
        return true;
    }

    Ficha const *m_pFicha = nullptr;

private:
    VCMapObjeto const *m_pTabla;
};

}

int main(int argc, char **argv)
{
    QCoreApplication app(argc, argv);
    VCMapObjeto tabla(nullptr, EMITipoMapObjeto::Tabla);
    for (char const *szID : {"A", "B", "C", "NAME"})
        tabla.NewObjeto(EMITipoMapObjeto::Campo)->SetIdentificadorOnly(VCIdentificadorPrimario(szID), false);
    RegistroPrueba registro(&tabla);
    VCCalculador calculador(&registro);
    std::vector<Ficha> fichas;
    for (int i = 0; i < Registros; i++)
        fichas.push_back({{VCDecimal(i % 1000 + 1), VCDecimal(i % 97), VCDecimal(i % 30)}, QStringLiteral("CLIENTE")});

    QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE");
    base.setDatabaseName(":memory:");
    base.open();
    QSqlQuery consulta;
    consulta.exec("create table t (a integer, b integer, c integer, name text)");
    base.transaction();
    consulta.prepare("insert into t values (?, ?, ?, 'CLIENTE')");
    for (int i = 0; i < Registros; i++) {
        consulta.addBindValue(i % 1000 + 1);
        consulta.addBindValue(i % 97);
        consulta.addBindValue(i % 30);
        consulta.exec();
    }
    base.commit();

    double dSuma = 0;
    qint64 nLargo = 0;
    const VCFormula importe(QStringLiteral("#A*#B*(100-#C)/100")), texto(QStringLiteral("\"a\" + #NAME + \"b\"")), filtro(QStringLiteral("#A > 500 & #C < 10"));
    const auto formulaImporte = [&] {
        for (int i = 0; i < Registros; i++) {
            registro.m_pFicha = &fichas[size_t(i)];
            dSuma += calculador.CalcularValor(importe).GetValor().toDouble();
        }
    };
    QScriptEngine motor;
    QScriptValue funcion = motor.evaluate("(function(a, b, c) { return a * b * (100 - c) / 100; })");
    Muestra("#A*#B*(100-#C)/100 against a QtScript function", MideRazon(formulaImporte, [&] {
        for (Ficha const &ficha : fichas)
            dSuma += funcion.call(QScriptValue(), {ficha.aNumeros[0].toDouble(), ficha.aNumeros[1].toDouble(), ficha.aNumeros[2].toDouble()}).toNumber();
    }, 5), 0.2);
    Muestra("  with each value made a VCDato", MideRazon([&] {
        for (Ficha const &ficha : fichas) {
            registro.m_pFicha = &ficha;
            dSuma += calculador.Calcular(importe).GetValor().toDouble();
        }
    }, [&] {
        for (Ficha const &ficha : fichas)
            dSuma += funcion.call(QScriptValue(), {ficha.aNumeros[0].toDouble(), ficha.aNumeros[1].toDouble(), ficha.aNumeros[2].toDouble()}).toNumber();
    }, 5), 0.5);
    const auto recorre = [&consulta](char const *szSql, auto fila) {
        consulta.setForwardOnly(true);
        consulta.exec(szSql);
        while (consulta.next())
            fila(consulta.value(0));
    };
    Muestra("  against SQLite read through Qt", MideRazon(formulaImporte, [&] {
        recorre("select a*b*(100-c)/100.0 from t", [&](QVariant const &valor) { dSuma += valor.toDouble(); });
    }), 0.4);
    Muestra("\"a\" + #NAME + \"b\" against SQLite", MideRazon([&] {
        for (int i = 0; i < Registros; i++) {
            registro.m_pFicha = &fichas[size_t(i)];
            nLargo += calculador.CalcularValor(texto).GetTexto().size();
        }
    }, [&] {
        recorre("select 'a' || name || 'b' from t", [&](QVariant const &valor) { nLargo += valor.toString().size(); });
    }), 0.7);
    Muestra("a filter against WHERE", MideRazon([&] {
        for (int i = 0; i < Registros; i++) {
            registro.m_pFicha = &fichas[size_t(i)];
            nLargo += !calculador.CalcularValor(filtro).IsEmpty();
        }
    }, [&] {
        recorre("select a from t where a > 500 and c < 10", [&](QVariant const &valor) { nLargo += valor.toInt() > 0; });
    }), 2);

    // A literal copied by reference count would make the threads wait for one another.
    const auto textos = [&](int nDesde, int nHasta) {
        RegistroPrueba propio(&tabla);
        VCCalculador propioCalculador(&propio);
        qint64 n = 0;
        for (int i = nDesde; i < nHasta; i++) {
            propio.m_pFicha = &fichas[size_t(i)];
            n += propioCalculador.CalcularValor(texto).GetTexto().size();
        }
        return n;
    };
    Muestra("eight threads that share a formula against one", MideRazon([&] {
        std::vector<std::future<qint64>> hilos;
        for (int i = 0; i < 8; i++)
            hilos.push_back(std::async(std::launch::async, textos, Registros / 8 * i, Registros / 8 * (i + 1)));
        for (std::future<qint64> &hilo : hilos)
            nLargo += hilo.get();
    }, [&] { nLargo += textos(0, Registros); }), 1);

    const auto analiza = [&nLargo](int nCuantas) {
        return [&nLargo, nCuantas] {
            for (int i = 0; i < nCuantas; i++)
                nLargo += VCFormula(QStringLiteral("if(#A > %1, left(#NAME, 3) + \"x\", #B.C * 2)").arg(i)).GetError().size();
        };
    };
    Muestra("parsing 200,000 formulas against 100,000", MideRazon(analiza(200000), analiza(100000)), 2.5);
    return dSuma + double(nLargo) == 0;
}
