/*
 * Checks how formulas reach the fields of a table, with a record and without one. RegistroPrueba
 * acts as the record: a test fills it by field identifier, and the calculator then reads it by
 * field position, either through LeeCampo() or through GetCampo(). init() builds the tables VENTAS
 * and CLIENTES and the static table ESTADOS, with pointers from VENTAS to the other two. Further
 * tests move fields under a parsed formula, compare two ways of calculating, rename a field inside
 * formulas and ask for the length of a result.
 */
#include "azar.h"
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/formatotabla.h"
#include "catalogue/dictionary/tabla.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "formula/vclectorregistro.h"
#include "formula/vcvalorformula.h"
#include "model/vcmapobjeto.h"
#include <QtTest>

// A record that keeps its values in an array. m_bDirecto: LeeCampo() returns them, so that formulas don't need GetCampo().
class RegistroPrueba : public VCLectorRegistro
{
public:
    // The serial number of the table's format is copied here and does not follow later changes.
    // After a change to the fields, a test has to build a new record, as campoQueSeMueve() does in
    // each round.
    explicit RegistroPrueba(VCMapObjeto const *pTabla) : m_pTabla(pTabla), m_nSerie(VCFormatoTabla::De(pTabla).m_nSerie) {}
    // Looks up the position at each call, so a test can fill the record whatever the order of the
    // fields. szID must name a field of the table, at one of the first 20 positions.
    VCDato &operator[](char const *szID)
    {
        const int nCampo = m_pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(szID));
        return m_datos[nCampo];
    }
    VCMapObjeto const *GetMapTabla() const override { return m_pTabla; }
    // All these overloads read the same stored value and differ only in the type they convert it
    // to.
    void GetCampo(int n, VCDato &dato) const override { dato = m_datos[n]; }
    void GetCampo(int n, QString &sz) const override { sz = m_datos[n].GetTexto(); }
    void GetCampo(int n, QString &sz, QString const &szFormato) const override { sz = m_datos[n].GetFecha().toString(szFormato); }
    void GetCampo(int n, VCDecimal &nValor) const override { nValor = m_datos[n].GetValor(); }
    void GetCampo(int n, QDate &fecha) const override { fecha = m_datos[n].GetFecha(); }
    void GetCampo(int n, QTime &hora) const override { hora = m_datos[n].GetHora(); }
    void GetCampo(int n, QDateTime &tiempo) const override { tiempo = m_datos[n].GetTiempo(); }
    // Gives the same text for each field, so a formula that reads the old value can't be mistaken
    // for one that reads the current value.
    void GetOldCampo(int, VCDato &dato) const override { dato = VCDato(QString("antes")); }
    bool IsEmpty(int n) const override { return m_datos[n].IsEmpty(); }
    // Position 1 is NAME, because init() creates the code field first and the name second.
    bool HaCambiado(int n) const override { return n == 1; }
    // When the result is false, valor is left untouched and the caller has to use GetCampo()
    // instead.
    bool LeeCampo(int n, VCValorFormula &valor) const override
    {
        if (m_bDirecto)
            valor = VCValorFormula(m_datos[n]);
        return m_bDirecto;
    }
    quint32 GetSerieFormato() const override { return m_nSerie; }
    bool m_bDirecto = true;

private:
    VCMapObjeto const *m_pTabla;
    quint32 m_nSerie;
    VCDato m_datos[20];
};

class tst_FormulasRegistro : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void cleanup();
    void conRegistro();
    void sinRegistro();
    void campoQueSeMueve();
    void dosVueltasIguales_data() { AlAzar::Rondas(1); }
    void dosVueltasIguales();
    void verifica();
    void renombraPorPunteros();
    void longitudDelResultado();

private:
    VCMapObjeto *m_pClientes = nullptr;
    VCMapObjeto *m_pVentas = nullptr;
};

// Returns the error text in place of the value, so one comparison covers both cases. The error is
// read after Calcular(), which starts each formula without the error of the one before:
// conRegistro() goes on with the same calculator after a failure.
static QString Calcula(VCCalculador &calculador, char const *sz)
{
    const QString szValor = calculador.Calcular(VCFormula(QString::fromUtf8(sz))).GetTexto();
    return calculador.m_szUltimoError.isEmpty() ? szValor : calculador.m_szUltimoError;
}

void tst_FormulasRegistro::init()
{
    VCMapCajaDatos *pCaja = GetEstibador()->NewCajaDatos();
    // Both tables begin with the same two fields, code and name, and get the index on the code
    // only once that field exists.
    const auto tabla = [pCaja](char const *szID) {
        VCMapObjeto *pTabla = pCaja->NewObjeto(EMITipoMapObjeto::Tabla);
        pTabla->SetIdentificadorOnly(VCIdentificadorPrimario(szID), false);
        CrearCampoCodigo(pTabla, EMIModoGenerarClaves::SiguienteAlUltimo);
        CrearCampoNombre(pTabla);
        CrearIndiceCodigo(pTabla);
        return pTabla;
    };
    m_pClientes = tabla("CLIENTES");
    m_pVentas = tabla("VENTAS");
    CrearCampo(m_pVentas, EMITipoCampo::Numerico, "Total");
    CrearCampo(m_pVentas, EMITipoCampo::Fecha, "Fecha");
    // The pointer fields are addressed by the name of the table they point to, so formulas can
    // write #CLIENTES.NAME and #ESTADOS.NAME.
    CrearCampoPuntero(m_pVentas, m_pClientes, -1);
    VCMapObjeto *pEstados = pCaja->NewObjeto(EMITipoMapObjeto::TablaEstatica);
    pEstados->SetIdentificadorOnly(VCIdentificadorPrimario("ESTADOS"), false);
    for (char const *sz : {"Pedido", "Servido"})
        pEstados->NewObjeto(EMITipoMapObjeto::TablaEstaticaItem)->SetNombre(sz);
    CrearCampoPunteroEstatica(m_pVentas, pEstados);
}

void tst_FormulasRegistro::cleanup()
{
    GetEstibador()->DeleteAllCajasDatos();
}

void tst_FormulasRegistro::conRegistro()
{
    RegistroPrueba registro(m_pVentas);
    registro["NAME"] = VCDato(QString("Ana"));
    registro["TOTAL"] = VCDato(VCDecimal("12.50"));
    registro["FECHA"] = VCDato(QDate(2024, 1, 31));
    VCMapObjeto const *pEstados = GetEstibador()->GetAllCajas().first()->GetObjeto(EMITipoMapObjeto::TablaEstatica, VCIdentificadorPrimario("ESTADOS"));
    // The field holds the identifier of an item, not its name. The last key belongs to Servido,
    // the item created last.
    registro["ESTADOS"] = VCDato(pEstados->GetSubcaja(EMITipoMapObjeto::TablaEstaticaItem)->lastKey().GetTexto());
    // Each formula must give the same result whether LeeCampo() returns the value or refuses and
    // GetCampo() is used.
    for (bool bDirecto : {true, false}) {
        registro.m_bDirecto = bDirecto;
        VCCalculador c(&registro);
        QCOMPARE(Calcula(c, "#TOTAL * 2"), QString("25.00"));
        QCOMPARE(Calcula(c, "\"Sra. \" + #NAME"), QString("Sra. Ana"));
        // Adding a number to a date counts days: 31 January + 1 is 1 February.
        QCOMPARE(Calcula(c, "formatDate(#FECHA + 1, \"yyyyMMdd\")"), QString("20240201"));
        QCOMPARE(Calcula(c, "#FECHA:formatValue(\"yy\")"), QString("24"));
        QCOMPARE(Calcula(c, "#ESTADOS.NAME + #ESTADOS.ICON"), QString("ServidoServido"));
        QCOMPARE(Calcula(c, "#CLIENTES.NAME + \"|\""), QString("|"));         // only a VCFicha has masters
        // The left operand is text, so the two answers are appended to it: "antes", then 1 for
        // NAME and 0 for TOTAL.
        QCOMPARE(Calcula(c, "oldValue(#NAME) + #NAME:isModified() + #TOTAL:isModified()"), QString("antes10"));
        QCOMPARE(Calcula(c, "\"\" + #TOTAL:isEmpty() + #CLIENTES:isEmpty() + #CLIENTES.NAME:isEmpty()"), QString("011"));
        QCOMPARE(Calcula(c, "\"\" + #TOTAL:isNumber() + #NAME:isAlpha() + #TOTAL:isObject() + #TOTAL:getID()"), QString("110TOTAL"));
        // Comparison of texts distinguishes capitals, and "Ana" comes after its own beginning
        // "An".
        QCOMPARE(Calcula(c, "#NAME = \"Ana\" & #NAME ! \"ana\" & #NAME > \"An\" & #NAME < \"B\""), QString("1"));
        // The left operand decides how to compare: 12.50 equals "12.5" as a number, and the second
        // text is read as a date. The state is Servido, hence the final 0.
        QCOMPARE(Calcula(c, "\"\" + (#TOTAL = \"12.5\") + (#FECHA > \"2024-01-30\") + (#ESTADOS.NAME = \"Pedido\")"), QString("110"));
        // The field is missing from the definition of CLIENTES, so this is an error even though
        // the record has no client to read.
        QCOMPARE(Calcula(c, "#CLIENTES.NADA"), QString("Error: Campo inexistente CLIENTES.NADA"));
        QCOMPARE(Calcula(c, "#NADA:isEmpty()"), QString("Error: Campo inexistente NADA"));
        QCOMPARE(Calcula(c, "##VENTAS.TOTAL"), QString("12.50"));
        // After ## comes the name of a table. OTRA is not the table of the record, and the message
        // then mentions only the field.
        QCOMPARE(Calcula(c, "##OTRA.TOTAL"), QString("Error: Campo inexistente TOTAL"));
    }
}

// Without a record, fields have example values, so that users can try a formula.
void tst_FormulasRegistro::sinRegistro()
{
    VCCalculador c(m_pVentas);
    // The example value of a number is 1, and that of a date is today.
    QCOMPARE(Calcula(c, "#TOTAL + 1"), QString("2"));
    QCOMPARE(Calcula(c, "#FECHA = today()"), QString("1"));
    QCOMPARE(Calcula(c, "\"<\" + #CLIENTES.NAME + \">\""), QString("<>"));
    // isEmpty() still answers 1, although the calculation above used the value 1 for the same
    // field.
    QCOMPARE(Calcula(c, "\"\" + #TOTAL:isEmpty() + #TOTAL:isModified()"), QString("10"));
}

// A parsed formula caches the place of a field. After the fields have moved, it must not read another one.
void tst_FormulasRegistro::campoQueSeMueve()
{
    // One formula object serves all rounds, so what it remembers from one round is still there in
    // the next. A stale position would lead to a field without a value, and the result would not
    // be 42.
    const VCFormula formula(QString("#TOTAL + 1"));
    for (int nVuelta = 0; nVuelta < 3; nVuelta++) {
        RegistroPrueba registro(m_pVentas);
        registro["TOTAL"] = VCDato(41);
        VCCalculador c(&registro);
        QCOMPARE(c.Calcular(formula).GetTexto(), QString("42"));
        if (nVuelta == 0)
            m_pVentas->MoverObjeto(EMITipoMapObjeto::Campo, 0, 2);
        else
            CrearCampo(m_pVentas, EMITipoCampo::Numerico, "Otro");
    }
}

// Formulas with numbers only are calculated in a faster way than others. Inside if(), which uses the
// general way, they must have the same result.
void tst_FormulasRegistro::dosVueltasIguales()
{
    QFETCH(quint32, semilla);
    RegistroPrueba registro(m_pVentas);
    VCCalculador c(&registro);
    // The seed comes from the row of data, so a failing round can be repeated with the same
    // numbers.
    std::mt19937 azar(semilla);
    // Gives a number from 0 to 999 with one to nine decimals.
    const auto numero = [&azar] {
        return QStringLiteral("%1.%2").arg(azar() % 1000).arg(QString::number(azar()).left(int(azar() % 9 + 1)));
    };
    // It has to be a std::function because it calls itself. nHondura falls by one at each level,
    // so a formula of depth 4 has at most 16 operands. A plain 0 is among the operands to bring
    // about divisions by zero.
    std::function<QString(int)> expresion = [&](int nHondura) -> QString {
        // The four arithmetic signs appear twice, which makes each of them twice as likely as any
        // other operator.
        const QString szOperadores = "+-*/%=!<>&|+-*/";
        if (!nHondura || azar() % 5 == 0)
            return azar() % 2 ? QString("#TOTAL") : azar() % 5 ? numero() : QString("0");
        const QString sz = expresion(nHondura - 1) + szOperadores[int(azar() % uint(szOperadores.size()))] + expresion(nHondura - 1);
        // Two thirds of the expressions get parentheses. A quarter stay bare, so that the
        // precedence of neighbouring operators matters, and the remaining twelfth is negated.
        return azar() % 3 ? '(' + sz + ')' : azar() % 4 ? sz : "-(" + sz + ')';
    };
    for (int i = AlAzar::Veces(5000); i > 0; i--) {
        registro["TOTAL"] = VCDato(VCDecimal(numero().toLatin1().constData()));
        const QString szFormula = expresion(4);
        // Comparing texts is stricter than comparing numbers: 3.0 and 3.00 would differ. It also
        // lets two NaN results count as equal.
        QCOMPARE(c.Calcular(VCFormula(szFormula)).GetTexto(), c.Calcular(VCFormula("if(1," + szFormula + ",0)")).GetTexto());
    }
}

void tst_FormulasRegistro::verifica()
{
    VCCalculador c(m_pVentas);
    QString szError;
    QVERIFY2(c.Verificar(VCFormula(QString("#TOTAL * #CLIENTES.NAME:getMemLen() + ##VENTAS.TOTAL")), szError), qPrintable(szError));
    QVERIFY(!c.Verificar(VCFormula(QString("#TOTAL + #CLIENTES.NOMBRE + #OTRO")), szError));
    // Both #CLIENTES.NOMBRE and #OTRO are unknown, and the first one is reported.
    QCOMPARE(szError, QString("Error: Campo inexistente CLIENTES.NOMBRE"));
}

void tst_FormulasRegistro::renombraPorPunteros()
{
    VCCalculador c(m_pVentas);
    VCIdentificadorRef viejo;
    // The field to rename is given by its full path, since VENTAS and ESTADOS have a NAME of their
    // own. Only the paths that end in the NAME of CLIENTES may change.
    viejo.SetID(m_pClientes->GetFullID().GetTexto() + ".NAME");
    VCFormula nueva;
    const VCFormula formula(QString("#NAME + #CLIENTES.NAME + #ESTADOS.NAME + ##VENTAS.CLIENTES.NAME"));
    QVERIFY(c.OnChangeIDCampo(&formula, viejo, VCIdentificadorPrimario("RAZON"), nueva));
    QCOMPARE(nueva.GetFormula(), QString("#NAME + #CLIENTES.RAZON + #ESTADOS.NAME + ##VENTAS.CLIENTES.RAZON"));
}

void tst_FormulasRegistro::longitudDelResultado()
{
    const auto largo = [this](char const *sz) { return VCFormula(QString(sz)).GetLenResultado(m_pVentas); };
    QCOMPARE(largo("#FECHA"), GetLongitudVisualIdealCampo(GetCampoByIDPrimario(m_pVentas, VCIdentificadorPrimario("FECHA"))));
    QCOMPARE(largo("#CLIENTES.NAME"), GetLongitudVisualIdealCampo(GetCampoNombre(m_pClientes)));
    // Escape sequences are counted as converted: the letter, the line break and the quote make 3.
    QCOMPARE(largo("\"a\\n\\\"\""), 3);
    // Where neither a field's own width nor a literal gives the length, the result is 40, also for
    // an empty formula.
    QCOMPARE(largo("#ESTADOS.NAME"), 40);
    QCOMPARE(largo("1 + 1"), 40);
    QCOMPARE(largo(""), 40);
}

QTEST_GUILESS_MAIN(tst_FormulasRegistro)
#include "tst_formulasregistro.moc"
