/*
 * Checks how a VCRegistro keeps the field values of a table in one byte buffer and gives them back
 * as texts, numbers, dates, times or QVariant. Before a test, and before each of its data rows,
 * init() builds a new table and a record on it, so nothing set by one test reaches the next. Tests
 * write with SetCampo and read back with GetCampo or the Texto helper. The record also keeps an
 * old buffer, against which HaCambiado tells what changed, and objects whose contents lie outside
 * the buffer. Its layout comes from the table, and fields added later can be used after Init(true)
 * or in a new record.
 */
#include "flujo.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcdato.h"
#include "records/vcregistro.h"
#include "libZeltBasica/processes/tablaprueba.h"
#include <QLocale>
#include <QVariant>
#include <QtTest/QTest>
#include <atomic>
#include <memory>
#include <thread>

// Qt Test runs the private slots as tests, except init() and cleanup(), which it calls around
// them, and those ending in _data, which supply the rows for the test of the same name. A helper
// therefore belongs in the plain private section, or it would be run as a test.
class tst_vcregistro : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void cleanup();
    void vacio();
    void textos_data();
    void textos();
    void valores();
    void loQueNoCabe();
    void rangoDeclarado();
    void otrosTipos();
    void sinBytes();
    void calculados();
    void formulasEnCirculo();
    void variosHilos();
    void incrementar_data();
    void incrementar();
    void cambios();
    void buffersDeOtraLongitud();
    void contenidosIniciales();
    void limites();
    void punteroDeExtension();
    void copiarDeOtraTabla();
    void copiarConFormulas();
    void tablaCambiada();
    void camposObjeto();
    void imagen();
    void imagenesCortadas();
    void imagenConCampoDesconocido();

private:
    // Starts from a text that no field holds, so a GetCampo that leaves its argument alone shows
    // up as "before" and can't be taken for an empty field. calculados() relies on this.
    QString Texto(int nCampo) const
    {
        QString szTexto("before");
        m_registro->GetCampo(nCampo, szTexto);
        return szTexto;
    }
    // Declared before the record, so that the record is destroyed first even without cleanup().
    std::unique_ptr<TablaPrueba> m_tabla;
    std::unique_ptr<VCRegistro> m_registro;
    // Numbers of the fields in the table, set again by init(). They follow the order in which the
    // fields are created.
    int m_nNombre, m_nImporte, m_nFecha, m_nHora, m_nTiempo, m_nActivo, m_nFoto, m_nNotas;
};

using ECampo = EMITipoCampo;

// The bytes that SaveBinary writes for a record. Tests cut or alter them before loading them
// again.
static QByteArray Imagen(VCRegistro const &registro)
{
    QByteArray imagen;
    VCFlujo flujo(&imagen, QIODevice::WriteOnly);
    registro.SaveBinary(flujo);
    return imagen;
}

void tst_vcregistro::init()
{
    // The expected texts depend on this: 31 December 2024 reads "31/12/24" and half past ten
    // "10:30". Without it they would change with the machine's own locale.
    QLocale::setDefault(QLocale("es_ES"));                   // dates with two-digit years, times without seconds
    m_tabla = std::make_unique<TablaPrueba>();
    m_nNombre = m_tabla->Campo("NOMBRE", ECampo::Alfa256, 10);
    // Three signed bytes with two decimals hold whole hundredths up to 8388607, so the largest
    // amount is 83886.07. loQueNoCabe() and incrementar() test that edge.
    m_nImporte = m_tabla->Campo("IMPORTE", ECampo::Numerico, 3, 2, true);
    m_nFecha = m_tabla->Campo("FECHA", ECampo::Fecha);
    m_nHora = m_tabla->Campo("HORA", ECampo::Hora);
    m_nTiempo = m_tabla->Campo("TIEMPO", ECampo::Tiempo);
    m_nActivo = m_tabla->Campo("ACTIVO", ECampo::Booleano);
    CrearCampoObjeto(m_tabla->pTabla, EMITipoCampoObjeto::Dibujo, "FOTO");
    CrearCampoObjeto(m_tabla->pTabla, EMITipoCampoObjeto::Texto, "NOTAS");
    // The numbers of the two object fields are derived from the last plain field, so a field
    // created between ACTIVO and NOTAS would make them wrong.
    m_nFoto = m_nActivo + 1;
    m_nNotas = m_nFoto + 1;
    // Built last, when the table has all its fields, because the record takes its length and
    // layout from them.
    m_registro = std::make_unique<VCRegistro>(m_tabla->pTabla);
}

void tst_vcregistro::cleanup()
{
    // The record was built on the table's pTabla, so it goes before the table does.
    m_registro.reset();
    m_tabla.reset();
}

void tst_vcregistro::vacio()
{
    QVERIFY(m_registro->IsEmpty());
    // One leading byte, which marks an empty record when it isn't zero, and then the fields in
    // order of creation: text 10, amount 3, date 3, time 3, date with time 4, boolean 1 and 8 for
    // each object field, 41 bytes in all.
    QCOMPARE(m_registro->GetBuffer().size(), 1 + 10 + 3 + 3 + 3 + 4 + 1 + 8 + 8);
    QCOMPARE(Texto(m_nNombre), QString());
    QCOMPARE(Texto(m_nImporte), QString("0.00"));
    QCOMPARE(Texto(m_nFecha), QString());
    QCOMPARE(Texto(m_nHora), QString("0:00"));
    QCOMPARE(Texto(m_nActivo), QString("No"));
    QCOMPARE(Texto(m_nFoto), QString());
    // Starts with a number to prove that reading an empty date replaces the variant with an
    // invalid date.
    QVariant valor(7);
    m_registro->GetCampo(m_nFecha, valor);
    QCOMPARE(valor.toDate(), QDate());
}

void tst_vcregistro::textos_data()
{
    // Qt Test calls this function before init(), when the field numbers aren't set yet, so the
    // rows name their field and textos() looks up the number.
    QTest::addColumn<QString>("campo");
    QTest::addColumn<QString>("escrito");
    QTest::addColumn<QString>("leido");
    QTest::newRow("a text is cut") << "NOMBRE" << "0123456789ABC" << "0123456789";
    QTest::newRow("decimals of the field") << "IMPORTE" << "12.5" << "12.50";
    QTest::newRow("this century") << "FECHA" << "31/12/24" << "31/12/24";
    QTest::newRow("four digits where two are usual") << "FECHA" << "31/12/2024" << "31/12/24";
    QTest::newRow("ISO date") << "FECHA" << "2024-02-29" << "29/2/24";
    QTest::newRow("no date") << "FECHA" << "nunca" << "";
    QTest::newRow("time") << "HORA" << "10:30" << "10:30";
    QTest::newRow("date and time") << "TIEMPO" << "29/2/24 10:30" << "29/2/24 10:30";
    QTest::newRow("true") << "ACTIVO" << "verdadero" << "Si";
    // An object field has 8 bytes in the buffer, just enough for the 8 characters of this
    // reference.
    QTest::newRow("the reference of an object field") << "NOTAS" << "TXT00001" << "TXT00001";
}

void tst_vcregistro::textos()
{
    QFETCH(QString, campo);
    QFETCH(QString, escrito);
    const int nCampo = m_tabla->pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(campo));
    m_registro->SetCampo(nCampo, escrito);
    QTEST(Texto(nCampo), "leido");
    // An empty text empties the field whatever its type, also an amount or a boolean.
    m_registro->SetCampo(nCampo, QString());
    QVERIFY(m_registro->IsEmpty(nCampo));
}

void tst_vcregistro::valores()
{
    // Surplus decimals are cut and not rounded: -1.239 is stored as -1.23, where rounding would
    // give -1.24.
    m_registro->SetCampo(m_nImporte, VCDecimal("-1.239"));
    m_registro->SetCampo(m_nFecha, QDate(2024, 12, 31));
    m_registro->SetCampo(m_nHora, QTime(10, 30, 15));
    m_registro->SetCampo(m_nTiempo, QDateTime(QDate(2024, 12, 31), QTime(10, 30, 15)));
    m_registro->SetCampo(m_nActivo, true);
    VCDato dato;
    QVariant valor;
    m_registro->GetCampo(m_nImporte, dato);
    QCOMPARE(dato.GetTexto(), QString("-1.23"));
    m_registro->GetCampo(m_nImporte, valor);
    QCOMPARE(valor, QVariant(-1.23));
    QDate fecha;
    // A field can be read as another type. A date with time gives either part, and a plain date
    // read as QDateTime gets midnight. For a plain time only the time part is checked, as the
    // field holds no date.
    m_registro->GetCampo(m_nTiempo, fecha);
    QCOMPARE(fecha, QDate(2024, 12, 31));
    QTime hora;
    m_registro->GetCampo(m_nTiempo, hora);
    QCOMPARE(hora, QTime(10, 30, 15));
    QDateTime tiempo;
    m_registro->GetCampo(m_nFecha, tiempo);
    QCOMPARE(tiempo, QDateTime(QDate(2024, 12, 31), QTime(0, 0)));
    m_registro->GetCampo(m_nHora, tiempo);
    QCOMPARE(tiempo.time(), QTime(10, 30, 15));
    m_registro->GetCampo(m_nActivo, valor);
    QCOMPARE(valor, QVariant(true));

    QString szTexto;
    // The third argument is a format whose meaning depends on the field: a date pattern for FECHA,
    // the number of characters to keep for a text, so "3" turns ABCDE into ABC.
    m_registro->GetCampo(m_nFecha, szTexto, "yyyy-MM");
    QCOMPARE(szTexto, QString("2024-12"));
    m_registro->SetCampo(m_nNombre, QString("ABCDE"));
    m_registro->GetCampo(m_nNombre, szTexto, "3");
    QCOMPARE(szTexto, QString("ABC"));
    QVERIFY(!m_registro->IsEmpty());
}

void tst_vcregistro::loQueNoCabe()
{
    // This value has to survive all the writes below: an amount that doesn't fit is refused whole,
    // neither cut to the limit nor wrapped round.
    m_registro->SetCampo(m_nImporte, 50);
    // 83886.08 is 8388608 hundredths, one more than three signed bytes hold. The negative one
    // would fit in two's complement but is refused as well, so the range is the same on both sides
    // of zero.
    for (char const *sz : {"83886.08", "-83886.08", "1E+40"})
        m_registro->SetCampo(m_nImporte, VCDecimal(sz));
    VCDecimal nada;
    nada = QString("nada");                                  // a NaN
    m_registro->SetCampo(m_nImporte, nada);
    QCOMPARE(Texto(m_nImporte), QString("50.00"));

    // A date with time counts from 1970. A valid date before that is refused and the former value
    // stays, while an invalid QDateTime empties the field.
    m_registro->SetCampo(m_nTiempo, QDateTime(QDate(2024, 1, 1), QTime(0, 0)));
    m_registro->SetCampo(m_nTiempo, QDateTime(QDate(1960, 1, 1), QTime(0, 0)));
    QDate fecha;
    m_registro->GetCampo(m_nTiempo, fecha);
    QCOMPARE(fecha, QDate(2024, 1, 1));
    m_registro->SetCampo(m_nTiempo, QDateTime());
    QVERIFY(m_registro->IsEmpty(m_nTiempo));

    VCDato nunca;                                            // read from an empty field: the first second of 1970
    m_registro->GetCampo(m_nTiempo, nunca);
    QString szTexto;
    // The empty field gives an empty text with a format and without one, and not "1970".
    m_registro->GetCampo(m_nTiempo, szTexto, "yyyy");
    QCOMPARE(szTexto + Texto(m_nTiempo), QString());
    m_registro->SetCampo(m_nFecha, QDate(2024, 1, 1));
    m_registro->SetCampo(m_nFecha, nunca);
    QVERIFY(m_registro->IsEmpty(m_nFecha));
    // Both variables hold valid values before the reads, so the check proves that an empty field
    // makes them invalid.
    QTime hora(10, 0);
    m_registro->GetCampo(m_nTiempo, fecha);
    m_registro->GetCampo(m_nTiempo, hora);
    QVERIFY(!fecha.isValid() && !hora.isValid() && !qAsConst(nunca).GetFecha().isValid() && !qAsConst(nunca).GetHora().isValid());
}

void tst_vcregistro::rangoDeclarado()
{
    VCMapObjeto *pCampo = ::GetCampo(m_tabla->pTabla, m_nImporte);
    // A maximum of 100 also sets a lower end of 0: -1 is refused although the field is signed.
    // Refused values leave the 50 in place.
    pCampo->SetDataPropiedad(FilaCampo::Maximo, 100.0);
    VCRegistro registro(m_tabla->pTabla);
    const auto escrito = [&](int nValor) {
        QString szTexto;
        registro.SetCampo(m_nImporte, nValor);
        registro.GetCampo(m_nImporte, szTexto);
        return szTexto;
    };
    QCOMPARE(escrito(50), QString("50.00"));
    QCOMPARE(escrito(150), QString("50.00"));
    QCOMPARE(escrito(-1), QString("50.00"));
    // A maximum of 0 means that no range is declared, and the record built before the change
    // already follows it, so 150 is accepted.
    pCampo->SetDataPropiedad(FilaCampo::Maximo, 0.0);
    QCOMPARE(escrito(150), QString("150.00"));
}

// A value of another type is converted, and never written into the bytes of the next field.
void tst_vcregistro::otrosTipos()
{
    // FECHA comes right after IMPORTE in the buffer. It is filled first and checked at the end, to
    // show that the writes in between kept to their own bytes.
    m_registro->SetCampo(m_nFecha, QDate(2024, 2, 29));
    m_registro->SetCampo(m_nImporte, true);
    QCOMPARE(Texto(m_nImporte), QString("1.00"));
    bool bValor = false;
    m_registro->GetCampo(m_nImporte, bValor);
    QVERIFY(bValor);
    m_registro->SetCampo(m_nImporte, 0);
    m_registro->GetCampo(m_nImporte, bValor);
    QVERIFY(!bValor);
    m_registro->SetCampo(m_nNombre, QDate(2024, 2, 29));
    QCOMPARE(Texto(m_nNombre), QString("29/2/24"));
    // A time other than midnight counts as true when written to a boolean field.
    m_registro->SetCampo(m_nActivo, QTime(10, 0));
    QCOMPARE(Texto(m_nActivo), QString("Si"));
    m_registro->SetCampo(m_nActivo, QVariant("No"));
    QCOMPARE(Texto(m_nActivo), QString("No"));
    QCOMPARE(Texto(m_nFecha), QString("29/2/24"));
}

void tst_vcregistro::sinBytes()
{
    const int nFormula = m_tabla->Formula("DOBLE", ECampo::FormulaNumerica, "#IMPORTE*2");
    VCRegistro registro(m_tabla->pTabla);
    const QByteArray antes = registro.GetBuffer();
    // A calculated field, a number past the last field and -1 have no bytes in the buffer. Writing
    // to them does nothing, reading a boolean gives false, and they count as empty and unchanged.
    for (int nCampo : {nFormula, nFormula + 1, -1}) {
        registro.SetCampo(nCampo, true);
        registro.SetCampo(nCampo, 7);
        registro.SetCampo(nCampo, QString("x"));
        registro.SetCampo(nCampo, QDate(2024, 1, 1));
        registro.ClearCampo(nCampo);
        // Starts as true, so that the false below must come from GetCampo.
        bool bValor = true;
        registro.GetCampo(nCampo, bValor);
        QVERIFY(!bValor);
        QVERIFY(registro.IsEmpty(nCampo));
        QVERIFY(!registro.HaCambiado(nCampo));
    }
    QCOMPARE(registro.GetBuffer(), antes);
}

void tst_vcregistro::calculados()
{
    const int nDoble = m_tabla->Formula("DOBLE", ECampo::FormulaNumerica, "#IMPORTE*2", 1);
    const int nSaludo = m_tabla->Formula("SALUDO", ECampo::FormulaAlfabetica, "\"Sr. \"+#NOMBRE");
    const int nSiguiente = m_tabla->Formula("SIGUIENTE", ECampo::FormulaFecha, "#FECHA+1");
    const int nNada = m_tabla->Campo("NADA", ECampo::FormulaNumerica);
    // The record was built in init() before these fields existed, so it has to take the table's
    // layout again before it can calculate them.
    m_registro->Init(true);
    m_registro->SetCampo(m_nImporte, VCDecimal("1.25"));
    m_registro->SetCampo(m_nNombre, QString("Pi"));
    m_registro->SetCampo(m_nFecha, QDate(2024, 2, 28));
    // Formulas are calculated from the current contents on reading: 1.25 * 2 gives 2.5 with the
    // one decimal of DOBLE, and 28 February 2024 plus one day is the 29th, as 2024 is a leap year.
    QCOMPARE(Texto(nDoble), QString("2.5"));
    QCOMPARE(Texto(nSaludo), QString("Sr. Pi"));
    QCOMPARE(Texto(nSiguiente), QString("29/2/24"));
    QVariant valor;
    m_registro->GetCampo(nSiguiente, valor);
    QCOMPARE(valor, QVariant(QDate(2024, 2, 29)));
    // A calculated field without a formula sets a number to zero but leaves a text as it was,
    // hence the "before" from Texto.
    VCDecimal nValor(7);
    m_registro->GetCampo(nNada, nValor);
    QVERIFY(nValor.IsZero());
    QCOMPARE(Texto(nNada), QString("before"));
}

void tst_vcregistro::formulasEnCirculo()
{
    // UNO needs DOS and DOS needs UNO, so a calculation that simply followed the references would
    // recurse until the stack ran out.
    const int nUno = m_tabla->Formula("UNO", ECampo::FormulaNumerica, "#DOS+1");
    m_tabla->Formula("DOS", ECampo::FormulaNumerica, "#UNO+1");
    m_registro->Init(true);
    VCDecimal nValor;
    m_registro->GetCampo(nUno, nValor);                      // any result will do, but the calculation must end
}

// Several threads can read the same cached record at once.
void tst_vcregistro::variosHilos()
{
    const int nDoble = m_tabla->Formula("DOBLE", ECampo::FormulaNumerica, "#IMPORTE*2");
    m_registro->Init(true);
    m_registro->SetCampo(m_nImporte, 21);
    m_registro->SetCampo(m_nNombre, QString("Pi"));
    // A failed QCOMPARE only returns from the function it stands in, so the threads count wrong
    // reads here and the test checks the total after joining them all.
    std::atomic<int> nMalas {0};
    std::vector<std::thread> hilos;
    for (int i = 0; i < 4; i++) {
        hilos.emplace_back([&] {
            for (int n = 0; n < 500; n++) {
                VCDecimal nValor;
                QString szNombre;
                // Reading a calculated field evaluates its formula, so this also tests four
                // evaluations at once on one record: 21 * 2 must be 42 each time.
                m_registro->GetCampo(nDoble, nValor);
                m_registro->GetCampo(m_nNombre, szNombre);
                nMalas += nValor != VCDecimal(42) || szNombre != QLatin1String("Pi") || m_registro->IsEmpty(m_nNombre);
            }
        });
    }
    for (std::thread &hilo : hilos)
        hilo.join();
    QCOMPARE(nMalas.load(), 0);
}

void tst_vcregistro::incrementar_data()
{
    QTest::addColumn<QString>("codigo");
    QTest::addColumn<QString>("siguiente");
    // Codes count in base 36, with the digits 0 to 9 and then a to z. In 00AZ the Z passes to 0
    // and carries into the A, which becomes b. The result is in lower case and filled with zeros
    // to the 10 characters of the field.
    QTest::newRow("carry") << "00AZ" << "00000000b0";
    QTest::newRow("no such number") << "12-3" << "0000000001";
    QTest::newRow("empty") << "" << "0000000001";
    // Read in base 36 the leading 2 alone stands for 2 * 36^9, about 2 * 10^14, far beyond 32
    // bits.
    QTest::newRow("more than 32 bits hold") << "2024000001" << "2024000002";
    QTest::newRow("letters") << "CLIENTE01" << "0cliente02";
    QTest::newRow("after the last one none") << "zzzzzzzzzz" << "zzzzzzzzzz";
}

void tst_vcregistro::incrementar()
{
    QFETCH(QString, codigo);
    // A text that isn't such a number, or an empty one, counts as 0 and so gives 1. The highest
    // code stays as it is, since starting again from zero would repeat codes.
    m_registro->SetCampo(m_nNombre, codigo);
    m_registro->IncrementaCampo(m_nNombre);
    QTEST(Texto(m_nNombre), "siguiente");

    // The ends differ by type: the last second of the day goes on to midnight, while an amount at
    // its maximum stays there.
    m_registro->SetCampo(m_nHora, QTime(23, 59, 59));
    m_registro->IncrementaCampo(m_nHora);
    QCOMPARE(Texto(m_nHora), QString("0:00"));
    m_registro->SetCampo(m_nFecha, QDate(2024, 2, 28));
    m_registro->IncrementaCampo(m_nFecha);
    QCOMPARE(Texto(m_nFecha), QString("29/2/24"));
    m_registro->SetCampo(m_nImporte, VCDecimal("83886.07"));
    m_registro->IncrementaCampo(m_nImporte);
    QCOMPARE(Texto(m_nImporte), QString("83886.07"));
}

void tst_vcregistro::cambios()
{
    m_registro->SetCampo(m_nNombre, QString("A"));
    QVERIFY(m_registro->HaCambiado(m_nNombre));
    QVERIFY(!m_registro->HaCambiado(m_nImporte));
    // Makes the old buffer equal to the current one, so from here "A" is the old value and "B" the
    // new one.
    m_registro->IgualaBuffers();
    QVERIFY(!m_registro->HaCambiado(m_nNombre));
    m_registro->SetCampo(m_nNombre, QString("B"));
    VCDato dato;
    m_registro->GetOldCampo(m_nNombre, dato);
    QCOMPARE(dato.GetTexto(), QString("A"));

    VCRegistro antes(m_tabla->pTabla);
    // Takes over the old contents of the other record, where NOMBRE is "A". The two differ until
    // DejarComoEstaba puts the old "A" back in place of "B".
    antes.SetOldFrom(m_registro.get());
    QVERIFY(antes != *m_registro);
    m_registro->DejarComoEstaba(m_nNombre);
    QVERIFY(antes == *m_registro);
}

void tst_vcregistro::buffersDeOtraLongitud()
{
    // Buffers that are too short or too long are brought to the record's length. NOTAS, the last
    // field, gets no byte from the three given here but is full of A in the old buffer, so it
    // counts as changed.
    m_registro->SetBuffer(QByteArray(3, 'A'));
    m_registro->SetBufferOnlyVie(QByteArray(1000, 'A'));
    QCOMPARE(m_registro->GetBuffer().size(), int(m_registro->GetLongitud()));
    QCOMPARE(m_registro->GetBufferViejo().size(), int(m_registro->GetLongitud()));
    QVERIFY(m_registro->HaCambiado(m_nNotas));
    QVERIFY(m_registro->IsEmpty());                          // a non-zero first byte marks an empty record
}

void tst_vcregistro::contenidosIniciales()
{
    m_tabla->ContenidoInicial(m_nNombre, "\"Nuevo\"");
    m_tabla->ContenidoInicial(m_nImporte, "len(#NOMBRE)");   // not set here: depends on another field
    // InitContenidos starts a new record, so it must also drop the record number left from the
    // former one.
    m_registro->m_nDir = 5;
    QVERIFY(!m_registro->InitContenidos());
    QCOMPARE(m_registro->m_nDir, 0u);
    QCOMPARE(Texto(m_nNombre), QString("Nuevo"));
    QVERIFY(m_registro->IsEmpty(m_nImporte));
    // The result turns true once the table has a code field whose keys are generated as the one
    // after the last.
    CrearCampoCodigo(m_tabla->pTabla, EMIModoGenerarClaves::SiguienteAlUltimo);
    QVERIFY(m_registro->InitContenidos());
}

void tst_vcregistro::limites()
{
    // Fills the record with values for the upper end of a search: the highest record number, a
    // date far in the future and texts of 0xFF bytes, which compare above other bytes.
    m_registro->SetFinalLimites();
    QCOMPARE(m_registro->m_nDir, 0xFFFFFFFFu);
    QDate fecha;
    m_registro->GetCampo(m_nFecha, fecha);
    QCOMPARE(fecha, QDate(8000, 12, 31));
    QByteArray bytes;
    m_registro->GetCampoBuffer(m_nNombre, bytes);
    QCOMPARE(bytes, QByteArray(10, '\xFF'));
}

void tst_vcregistro::punteroDeExtension()
{
    CrearCampoCodigo(m_tabla->pTabla, EMIModoGenerarClaves::No);
    // This field is made an extension pointer below, and such a field takes the same code as the
    // record: SetCampoCodigo writes "12" to both and returns the number of the code field.
    const int nPuntero = m_tabla->Campo("EXTENSION", ECampo::Alfa256);
    ::GetCampo(m_tabla->pTabla, nPuntero)->SetDataPropiedad(FilaCampo::TipoDeEnlace, static_cast<signed char>(EMITipoCampoPuntero::MaestroExtension));
    m_registro->Init(true);
    QVERIFY(m_registro->IsEmpty(nPuntero));
    QCOMPARE(m_registro->SetCampoCodigo(QString("12")), GetNumeroCampoCodigo(m_tabla->pTabla));
    QCOMPARE(Texto(nPuntero), QString("12"));
    QVERIFY(m_registro->HaCambiado(nPuntero));
    QString szNombre("before");
    // The table has a field called NOMBRE, but that doesn't make it the name field. Without one,
    // reading clears the text and returns false, and writing returns -1.
    QVERIFY(!m_registro->GetCampoNombre(szNombre));
    QVERIFY(szNombre.isEmpty());
    QCOMPARE(m_registro->SetCampoNombre(QString("x")), -1);
}

// Values aren't copied as texts, which would lose centuries and seconds.
void tst_vcregistro::copiarDeOtraTabla()
{
    TablaPrueba otra("OTRA");
    // Fields are matched by identifier, although here they differ in type, length and decimals,
    // and so the values have to be converted.
    const int nTiempo = otra.Campo("FECHA", ECampo::Tiempo), nHora = otra.Campo("HORA", ECampo::Hora);
    const int nImporte = otra.Campo("IMPORTE", ECampo::Numerico, 5, 4, true), nActivo = otra.Campo("ACTIVO", ECampo::Numerico, 1);
    const int nNombre = otra.Campo("NOMBRE", ECampo::Alfa128, 7);
    // As a text this date would be "31/12/24" and come back as 2024.
    m_registro->SetCampo(m_nFecha, QDate(1924, 12, 31));
    m_registro->SetCampo(m_nHora, QTime(10, 30, 15));
    m_registro->SetCampo(m_nImporte, VCDecimal("1.15"));
    m_registro->SetCampo(m_nActivo, true);
    m_registro->SetCampo(m_nNombre, QString::fromUtf8("ñandú"));
    VCRegistro registro(otra.pTabla);
    registro.AtrapaDeOtroRegistro(m_registro.get());
    QVERIFY(registro.IsEmpty(nTiempo));                      // the copied date is before 1970, which this field can't store

    m_registro->SetCampo(m_nFecha, QDate(2024, 12, 31));
    registro.AtrapaDeOtroRegistro(m_registro.get());
    QDate fecha;
    registro.GetCampo(nTiempo, fecha);
    QCOMPARE(fecha, QDate(2024, 12, 31));
    QTime hora;
    registro.GetCampo(nHora, hora);
    QCOMPARE(hora, QTime(10, 30, 15));
    QString szTexto;
    registro.GetCampo(nImporte, szTexto);
    // The amount must arrive exactly. 1.15 has no exact double, and cutting the nearest one to
    // four decimals would give 1.1499.
    QCOMPARE(szTexto, QString("1.1500"));
    registro.GetCampo(nActivo, szTexto);
    QCOMPARE(szTexto, QString("1"));
    registro.GetCampo(nNombre, szTexto);
    QCOMPARE(szTexto, QString::fromUtf8("ñandú"));
    m_registro.reset();
}

void tst_vcregistro::copiarConFormulas()
{
    VCRegistro otro(m_tabla->pTabla);
    otro.SetCampo(m_nNombre, QString("uno"));
    otro.SetCampo(m_nImporte, 5);
    otro.SetCampo(m_nFecha, QDate(2024, 1, 1));
    VCFormula doble("sysInterchangeDat*2"), nombre("#NOMBRE+\"!\"");
    // Three parallel lists with one entry per target field: the source field or -1 for none,
    // whether the bytes are copied as they are, and a formula or null.
    QList<int> campos;
    QList<bool> enBruto;
    QList<VCFormula *> formulas;
    for (int i = 0; i < NumeroCampos(m_tabla->pTabla); i++) {
        campos.append(i == m_nNombre || i == m_nImporte || i == m_nFecha ? i : -1);
        enBruto.append(i == m_nFecha);
        // In a formula sysInterchangeDat stands for the value coming from the source field, so 5
        // becomes 10. NOTAS has no source field and gets its text from the formula alone.
        formulas.append(i == m_nImporte ? &doble : i == m_nNotas ? &nombre : nullptr);
    }
    m_registro->AtrapaDeOtroRegistro(&otro, campos, enBruto, formulas);
    QCOMPARE(Texto(m_nImporte), QString("10.00"));
    QCOMPARE(Texto(m_nNotas).left(4), QString("uno!"));
    QCOMPARE(Texto(m_nFecha), QString("1/1/24"));
}

void tst_vcregistro::tablaCambiada()
{
    m_registro->SetCampo(m_nImporte, 7);
    // IMPORTE lies behind NOMBRE, so its place in the table's layout moves. The record must go on
    // reading at the old place until Init(true) takes the new layout and length.
    SetLongitudCampo(::GetCampo(m_tabla->pTabla, m_nNombre), 20);
    QCOMPARE(Texto(m_nImporte), QString("7.00"));            // the buffer still has the old layout
    m_registro->Init(true);
    QCOMPARE(m_registro->GetBuffer().size(), int(GetLongitudRegistro(m_tabla->pTabla)));
}

void tst_vcregistro::camposObjeto()
{
    const VCIdentificadorPrimario idNotas("NOTAS"), idFoto("FOTO");
    // Only object fields can have an object. For a text field the result is null.
    QVERIFY(!m_registro->NewCampoObjeto(VCIdentificadorPrimario("NOMBRE")));
    m_registro->DeleteCampoObjeto(idNotas);
    QVERIFY(!m_registro->HaCambiado(m_nNotas));
    // The type of the new object comes from the table. The pointer leads to the record's own
    // object, so a text set through it counts as a change to the record.
    VCCampoObjeto *pNotas = m_registro->NewCampoObjeto(idNotas);
    QCOMPARE(pNotas->GetTipo(), EMITipoCampoObjeto::Texto);
    pNotas->SetTexto("largo");
    // A new object without contents counts neither as changed nor in the size of the modified
    // ones.
    m_registro->NewCampoObjeto(idFoto);
    QVERIFY(m_registro->HaCambiado(m_nNotas) && !m_registro->HaCambiado(m_nFoto) && !m_registro->IsEmpty());
    QCOMPARE(int(m_registro->GetSizeCampoObjetosModificados()), pNotas->GetContenido().size());

    // A copy has objects of its own, with the same contents and the same modified marks. Clearing
    // the marks here and moving the objects on leaves the source record alone.
    VCRegistro copia(*m_registro);
    QVERIFY(copia.IsModifiedCampoObjeto(idNotas) && !copia.IsModifiedCampoObjeto(idFoto));
    copia.SetUnmodifiedAllCampoObjetos();
    VCRegistro otro(m_tabla->pTabla);
    otro.MueveCampoObjetosFrom(copia);
    QVERIFY(copia.GetCamposObjeto().isEmpty());
    QVERIFY(otro.HayAlgunCampoObjetoConContenido() && !otro.IsModifiedAlgunCampoObjeto());
    // Clearing keeps the object but empties it and marks it as changed.
    otro.ClearCampo(m_nNotas);
    QVERIFY(otro.HaCambiado(m_nNotas) && otro.GetCampoObjeto(idNotas)->IsEmpty());
}

void tst_vcregistro::imagen()
{
    m_registro->m_nDir = 258;
    m_registro->SetCampo(m_nNombre, QString("ABC"));
    const QByteArray sinObjetos = Imagen(*m_registro);
    // The image starts with the record number and the buffer length, four bytes each with the
    // highest first: 258 is 00000102 and 41 is 00000029. The buffer follows, and one closing byte
    // if there are no objects, 50 bytes in all.
    QCOMPARE(sinObjetos.left(8).toHex(), QByteArray("00000102") + QByteArray::number(m_registro->GetLongitud(), 16).rightJustified(8, '0'));
    QCOMPARE(sinObjetos.size(), 8 + int(m_registro->GetLongitud()) + 1);
    m_registro->NewCampoObjeto(VCIdentificadorPrimario("NOTAS"))->SetTexto("largo");
    // Stays empty, so it isn't saved, and only NOTAS is found after loading.
    m_registro->NewCampoObjeto(VCIdentificadorPrimario("FOTO"));

    VCRegistro leido(m_tabla->pTabla);
    VCFlujo flujo(Imagen(*m_registro));
    QVERIFY(leido.LoadBinary(flujo));
    QVERIFY(flujo.atEnd());
    QCOMPARE(leido.m_nDir, 258u);
    // Loading fills the old buffer too, so plain fields count as unchanged, while the objects read
    // count as changed.
    QVERIFY(leido == *m_registro && !leido.HaCambiado(m_nNombre) && leido.HaCambiado(m_nNotas));
    QCOMPARE(leido.GetCamposObjeto().size(), 1);
    QString szTexto;
    leido.GetCampoObjeto(VCIdentificadorPrimario("NOTAS"))->GetTexto(szTexto);
    QCOMPARE(szTexto, QString("largo"));
}

void tst_vcregistro::imagenesCortadas()
{
    m_registro->SetCampo(m_nNombre, QString("ABC"));
    m_registro->NewCampoObjeto(VCIdentificadorPrimario("NOTAS"))->SetTexto("largo");
    const QByteArray imagen = Imagen(*m_registro);
    for (int n = 0; n < imagen.size(); n++) {
        // Starts as a full copy to show that a failed load empties the record and leaves no
        // mixture of old and new contents.
        VCRegistro leido(*m_registro);
        VCFlujo flujo(imagen.left(n));
        QVERIFY(!leido.LoadBinary(flujo));
        QVERIFY(leido.IsEmpty() && leido.GetCamposObjeto().isEmpty());
    }
    for (int n = 0; n < imagen.size(); n++) {                // each byte inverted: no crash, no endless loop
        QByteArray mala = imagen;
        mala[n] = char(~mala.at(n));
        VCRegistro leido(m_tabla->pTabla);
        VCFlujo flujo(mala);
        // The result isn't checked, as an image with an altered letter in a text is still valid.
        // An altered length must not change the size of the buffer, though.
        leido.LoadBinary(flujo);
        QCOMPARE(leido.GetBuffer().size(), int(leido.GetLongitud()));
    }
}

void tst_vcregistro::imagenConCampoDesconocido()
{
    m_registro->NewCampoObjeto(VCIdentificadorPrimario("FOTO"))->SetContenido(VCBuffer("bytes"));
    m_registro->NewCampoObjeto(VCIdentificadorPrimario("NOTAS"))->SetTexto("largo");
    const QByteArray imagen = Imagen(*m_registro);
    // The image holds an object for a field that the table no longer has. Its bytes must be
    // skipped to their exact end, or NOTAS behind it couldn't be read.
    m_tabla->pTabla->DeleteObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("FOTO"));
    VCRegistro leido(m_tabla->pTabla);
    VCFlujo flujo(imagen);
    QVERIFY(leido.LoadBinary(flujo));
    QVERIFY(flujo.atEnd());
    QCOMPARE(leido.GetCamposObjeto().keys(), QList<VCIdentificadorPrimario>({VCIdentificadorPrimario("NOTAS")}));
}

// Runs without a GUI. The class has Q_OBJECT inside a .cpp, so the output of moc is included
// below.
QTEST_GUILESS_MAIN(tst_vcregistro)
#include "tst_vcregistro.moc"
