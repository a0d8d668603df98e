/*
 * Checks byte by byte which keys a record yields in indexes of several types, and which key a
 * search builds from given values. init() makes a new table with five fields and a record before
 * each test; the test adds its indexes, fills fields and compares the keys as hexadecimal text.
 * Indexes are addressed by the order in which they were added, from 0. A stored key entry ends
 * with the record number, which shows up as 00000a0b.
 */
#include "catalogue/dictionary/parteindicecomplejo.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcdato.h"
#include "records/vckeydirarray.h"
#include "records/clavesbusqueda.h"
#include "records/vcindiceguardado.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "tablaprueba.h"
#include <QtTest/QTest>
#include <memory>

// The keys of a record in each index, and the keys for searches.
class tst_clavesregistro : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void claveUnicaYRepetidas();
    void partesConConversion();
    void variasClaves();
    void palabras();
    void trozos();
    void textoDeObjeto();
    void clavesModificadas();
    void condicion();
    void buscar_data();
    void buscar();
    void buscarVariasClaves();
    void buscarIndiceComplejo();

private:
    // Calculates the keys of one index and returns them in hexadecimal. CalcularClaves() leaves
    // the keys in the record and returns their number; it is called once, before the loop starts.
    QStringList Claves(int nIndice)
    {
        QStringList claves;
        for (int i = 0, n = m_registro->CalcularClaves(nIndice); i < n; i++)
            claves.append(m_registro->GetKeydirArray(nIndice)->GetEntrada(i).toHex());
        return claves;
    }
    // Reads the words back from the keys that are already in the record, so the keys must be
    // calculated first. nBytes is the size of the packed word: 2 bytes give three characters and 6
    // bytes give nine.
    QStringList Palabras(int nIndice, int nBytes)
    {
        QStringList palabras;
        for (int i = 0; i < m_registro->GetKeydirArray(nIndice)->GetCuenta(); i++) {
            QString szPalabra;
            Desempaqueta40(szPalabra, m_registro->GetKeydirArray(nIndice)->GetEntrada(i).constData(), nBytes);
            palabras.append(szPalabra);
        }
        return palabras;
    }
    std::unique_ptr<TablaPrueba> m_tabla;
    std::unique_ptr<VCRegistro> m_registro;
};

using ECampo = EMITipoCampo;

void tst_clavesregistro::init()
{
    // The record goes first because it was built on the table. The old table must also be gone
    // before the new one is made: its destructor deletes all data boxes and would take the new box
    // with it.
    m_registro.reset();
    m_tabla.reset();
    m_tabla = std::make_unique<TablaPrueba>();
    // The tests use the fields by place: CODIGO 0, CIUDAD 1, TELEFONO 2, MOVIL 3 and TEXTO 4.
    m_tabla->Campo("CODIGO", ECampo::Numerico, 2);
    m_tabla->Campo("CIUDAD", ECampo::AlfaLatin1, 2);
    m_tabla->Campo("TELEFONO", ECampo::Numerico, 1);
    m_tabla->Campo("MOVIL", ECampo::Numerico, 2);
    m_tabla->Campo("TEXTO", ECampo::Alfa256, 60);
    m_registro = std::make_unique<VCRegistro>(m_tabla->pTabla);
    m_registro->m_nDir = 0x0A0B;
}

void tst_clavesregistro::claveUnicaYRepetidas()
{
    m_tabla->Indice(EMITipoIndice::ClaveUnica, {0, 1});
    m_tabla->Indice(EMITipoIndice::AceptaRepetidas, {0});
    m_tabla->Indice(EMITipoIndice::AceptaRepetidas, {});
    // A unique index has no key while all its fields are empty. An index that accepts repeated
    // values does have one, as the next checks show.
    QCOMPARE(Claves(0), QStringList());
    // The adjoining strings form one key: 0000 for CODIGO, the record number as part of the key,
    // which tells equal values apart, and the record number again as the entry's reference.
    QCOMPARE(Claves(1), QStringList({"000000000a0b" "00000a0b"}));
    QCOMPARE(Claves(2), QStringList({"00000a0b" "00000a0b"}));
    m_registro->SetCampo(1, QString("AB"));
    QCOMPARE(Claves(0), QStringList({"00004142" "00000a0b"}));
    // Two bytes of CODIGO and four of the record number; the reference at the end does not count.
    // An index that does not exist gives length 0 and no keys.
    QCOMPARE(m_registro->GetKeylenIndice(1), 6);
    QCOMPARE(m_registro->GetKeylenIndice(77), 0);
    QCOMPARE(m_registro->CalcularClaves(77), 0);
}

void tst_clavesregistro::partesConConversion()
{
    VCMapObjeto *pIndice = CrearIndice(m_tabla->pTabla, EMITipoIndice::ClaveUnica);
    // Adds one part with its length in bytes. The last argument is a formula in the mode Formula
    // and a field name in the others.
    const auto parte = [&](EMIModoParteIndice eModo, EMIConversionParteIndice eConversion, int nLongitud, char const *szFormula) {
        VCMapObjeto *pParte = CrearParteIndice(pIndice, eModo, eConversion);
        pParte->SetDataPropiedad(FilaParteIndice::Longitud, static_cast<unsigned short>(nLongitud));
        if (eModo == EMIModoParteIndice::Formula)
            pParte->SetDataPropiedad(FilaParteIndice::Formula, VCFormula(QString(szFormula)));
        else
            SetCampoParte(pParte, VCIdentificadorPrimario(szFormula));
    };
    parte(EMIModoParteIndice::CampoPorcion, EMIConversionParteIndice::Alfa40, 3, "TEXTO");       // 3 bytes: one and a half groups
    parte(EMIModoParteIndice::CampoPorcion, EMIConversionParteIndice::Ninguna, 1, "CIUDAD");
    parte(EMIModoParteIndice::Formula, EMIConversionParteIndice::Fecha, 2, "#CODIGO");           // a date needs 3 bytes
    parte(EMIModoParteIndice::Formula, EMIConversionParteIndice::Numero, 1, "#MOVIL");
    m_registro->SetCampo(4, QString("abcdef"));
    m_registro->SetCampo(1, QString("XY"));
    m_registro->SetCampo(3, 300);                            // too much for one byte: stored as 255
    // The parts follow in the order they were added. Of "XY" only 58, the X, fits in one byte, and
    // the date that lacks room is stored as zeros.
    QCOMPARE(Claves(0), QStringList({"4d1666" "58" "0000" "ff" "00000a0b"}));
}

void tst_clavesregistro::variasClaves()
{
    VCMapObjeto *pIndice = m_tabla->Indice(EMITipoIndice::MultiplesClaves, {2, 3, 1});
    // The first two fields, TELEFONO and MOVIL, are alternatives: each one that is filled gives
    // its own key, followed by CIUDAD.
    pIndice->SetDataPropiedad(FilaIndice::NumeroDeClaves, static_cast<unsigned char>(2));
    m_registro->SetCampo(1, QString("AB"));
    // CIUDAD alone makes no key, as both alternatives are empty.
    QCOMPARE(Claves(0), QStringList());
    m_registro->SetCampo(2, 9);
    // TELEFONO takes one byte and MOVIL two, so the key with TELEFONO has 7 bytes and is filled
    // with 00 to the 8 of the longer one. The reference to the record follows after that.
    QCOMPARE(Claves(0), QStringList({"09" "4142" "00000a0b" "00" "00000a0b"}));
    m_registro->SetCampo(3, 7);
    QCOMPARE(Claves(0), QStringList({"09" "4142" "00000a0b" "00" "00000a0b", "0007" "4142" "00000a0b" "00000a0b"}));
}

void tst_clavesregistro::palabras()
{
    VCMapObjeto *pIndice = m_tabla->Indice(EMITipoIndice::Palabras, {4});
    pIndice->SetDataPropiedad(FilaIndice::ListaNegra, QStringList({"el", "la", "y"}));
    m_registro->SetCampo(4, QString::fromUtf8("El niño, el NIÑO y la niña"));
    // Capitals do not count, so "niño" and "NIÑO" are one word, while Ñ stays different from N.
    // The words in ListaNegra are left out.
    QCOMPARE(m_registro->CalcularClaves(0), 2);
    QCOMPARE(Palabras(0, 6), QStringList({QString::fromUtf8("NIÑO"), QString::fromUtf8("NIÑA")}));
    // Behind the 6 bytes of the word come the record number as part of the key and then the
    // reference.
    QCOMPARE(m_registro->GetKeydirArray(0)->GetEntrada(0).mid(6).toHex(), QByteArray("00000a0b" "00000a0b"));
    // The words of a search phrase replace the keys in the same array. "Abracadabra" is cut to
    // nine characters, the accent of "CAMIÓN" is dropped and the hyphen separates the 7.
    QCOMPARE(m_registro->CalcularClavesFromFrase(0, QString::fromUtf8("Abracadabra, CAMIÓN-7")), 3);
    QCOMPARE(Palabras(0, 6), QStringList({"ABRACADAB", "CAMION", "7"}));
}

void tst_clavesregistro::trozos()
{
    m_tabla->Indice(EMITipoIndice::TrozosDePalabras, {4});
    m_registro->SetCampo(4, QString("de abracadabra"));
    // "abracadabra" has nine pieces of three letters, but ABR and BRA come twice, which leaves
    // seven. "de" is too short for a piece.
    QCOMPARE(m_registro->CalcularClaves(0), 7);
    QCOMPARE(Palabras(0, 2), QStringList({"ABR", "BRA", "RAC", "ACA", "CAD", "ADA", "DAB"}));
}

void tst_clavesregistro::textoDeObjeto()
{
    VCMapObjeto *pCampo = CrearCampoObjeto(m_tabla->pTabla, EMITipoCampoObjeto::TextoEnriquecido, "NOTAS");
    m_tabla->Indice(EMITipoIndice::Palabras, {5});
    // The field was added after init() had built the record, so the record is initialised again.
    m_registro->Init(true);
    QCOMPARE(m_registro->CalcularClaves(0), 0);
    m_registro->NewCampoObjeto(pCampo->GetIdentificador())->SetTexto("<p>uno <b>dos</b></p>");
    m_registro->NewCampoObjetoViejo(pCampo->GetIdentificador())->SetTexto("uno");
    // The tags of the rich text are not indexed, only "uno" and "dos".
    QCOMPARE(m_registro->CalcularClaves(0), 2);
    // Starting at 7 shows that the function really writes both counts, even when they are 0.
    int nViejas = 7, nNuevas = 7;
    // A word in both the old and the new text needs no change in the index, so "uno" drops out and
    // only "dos" is left to add.
    QVERIFY(m_registro->CalcularModClaves(0, &nViejas, &nNuevas));
    QCOMPARE(nViejas, 0);
    QCOMPARE(nNuevas, 1);
    QCOMPARE(Palabras(0, 6), QStringList({"DOS"}));
}

void tst_clavesregistro::clavesModificadas()
{
    m_tabla->Indice(EMITipoIndice::ClaveUnica, {0});
    m_registro->SetCampo(0, 5);
    // Makes the old buffer equal to the new one, so that only what is set from here on counts as a
    // change.
    m_registro->IgualaBuffers();
    m_registro->SetCampo(1, QString("AB"));
    int nViejas = 7, nNuevas = 7;
    // CIUDAD has changed but is not part of this index: the result is false and both counts are 0.
    QVERIFY(!m_registro->CalcularModClaves(0, &nViejas, &nNuevas));
    QCOMPARE(nViejas + nNuevas, 0);
    m_registro->SetCampo(0, 6);
    QVERIFY(m_registro->CalcularModClaves(0, &nViejas, &nNuevas));
    // The old key, 0005, comes from the old buffer and the new key, 0006, from the current one. An
    // index needs both, to remove the first and add the second.
    QCOMPARE(m_registro->GetVieKeydirArray(0)->GetEntrada(0).toHex(), QByteArray("0005" "00000a0b"));
    QCOMPARE(m_registro->GetKeydirArray(0)->GetEntrada(0).toHex(), QByteArray("0006" "00000a0b"));
    QVERIFY(m_registro->HaCambiado(0));                      // CalcularModClaves() must leave the old and new buffers as they were
}

void tst_clavesregistro::condicion()
{
    VCMapObjeto *pIndice = m_tabla->Indice(EMITipoIndice::ClaveUnica, {0});
    QVERIFY(!m_registro->HayCondicionParaIndexar(0));
    pIndice->SetDataPropiedad(FilaIndice::CondicionParaIndexar, VCFormula("#CODIGO>5"));
    QVERIFY(m_registro->HayCondicionParaIndexar(0));
    m_registro->SetCampo(0, 6);
    QVERIFY(m_registro->CumpleCondicionParaIndexar(0, false));
    // With true the condition is tested on the old buffer, where CODIGO is still 0.
    QVERIFY(!m_registro->CumpleCondicionParaIndexar(0, true));
    pIndice->SetDataPropiedad(FilaIndice::CondicionParaIndexar, VCFormula("#NOEXISTE"));
    // A condition that names an unknown field is not fulfilled, so the record is not indexed.
    QVERIFY(!m_registro->CumpleCondicionParaIndexar(0, false));
}

using Datos = QList<VCDato>;
// Lets QtTest store lists of values as a column of the test data.
Q_DECLARE_METATYPE(Datos)

void tst_clavesregistro::buscar_data()
{
    QTest::addColumn<Datos>("valores");
    QTest::addColumn<int>("modo");
    QTest::addColumn<int>("longitud");
    QTest::addColumn<QByteArray>("clave");
    // The columns hold int, so the search modes are kept as numbers and turned back in buscar().
    const int nParcial = eBusParcial, nInferior = eBusLimiteInferior, nSuperior = eBusLimiteSuperior;
    QTest::newRow("no values") << Datos() << nParcial << 0 << QByteArray("");
    QTest::newRow("first part") << Datos {VCDato(5)} << nParcial << 2 << QByteArray("0005");
    // The index has two fields, so the third value is ignored. "A" fills its field of two bytes
    // with a zero: 4100.
    QTest::newRow("more values than parts") << Datos {VCDato(5), VCDato(QString("A")), VCDato(7)} << nParcial << 4 << QByteArray("00054100");
    // A limit is filled to the whole key of 8 bytes: two for CODIGO, two for CIUDAD and four for
    // the record number. Zeros come before all records with 5, and ff after all of them.
    QTest::newRow("from") << Datos {VCDato(5)} << nInferior << 8 << QByteArray("0005000000000000");
    QTest::newRow("up to") << Datos {VCDato(5)} << nSuperior << 8 << QByteArray("0005ffffffffffff");
    QTest::newRow("all") << Datos() << nSuperior << 8 << QByteArray("ffffffffffffffff");
    // 70000 does not fit in two bytes. Cutting it off would find other records, so a partial
    // search returns -1 and leaves the buffer as it was.
    QTest::newRow("a number that no record has") << Datos {VCDato(70000)} << nParcial << -1 << QByteArray("beef");
    // For a limit a value out of range still makes sense: below the smallest number the range
    // starts at the very beginning, and above the largest it goes to the very end.
    QTest::newRow("from below all") << Datos {VCDato(-1)} << nInferior << 8 << QByteArray("0000000000000000");
    QTest::newRow("up to above all") << Datos {VCDato(70000)} << nSuperior << 8 << QByteArray("ffffffffffffffff");
}

void tst_clavesregistro::buscar()
{
    VCMapObjeto const *pIndice = m_tabla->Indice(EMITipoIndice::AceptaRepetidas, {0, 1});
    QFETCH(Datos, valores);
    QFETCH(int, modo);
    // A recognisable content, so that the row with -1 can prove that the buffer was not touched.
    QByteArray baClave = QByteArray::fromHex("beef");
    QTEST(int(CalcularBufferClave(m_tabla->pTabla, pIndice->GetIdentificador(), valores, baClave, E_ModoBus(modo))), "longitud");
    QTEST(baClave.toHex(), "clave");
    // An index that the table does not have also gives -1.
    QCOMPARE(int(CalcularBufferClave(m_tabla->pTabla, VCIdentificadorPrimario("OTRO"), valores, baClave, eBusParcial)), -1);
}

void tst_clavesregistro::buscarVariasClaves()
{
    VCMapObjeto *pIndice = m_tabla->Indice(EMITipoIndice::MultiplesClaves, {2, 3, 1});
    pIndice->SetDataPropiedad(FilaIndice::NumeroDeClaves, static_cast<unsigned char>(2));
    QByteArray baClave;
    // A search has one value for all the alternatives, so the second value belongs to CIUDAD and
    // not to MOVIL: 09 and then 4142, three bytes.
    QCOMPARE(CalcularBufferClave(m_tabla->pTabla, pIndice->GetIdentificador(), {VCDato(9), VCDato(QString("AB"))}, baClave, eBusParcial), 3u);
    QCOMPARE(baClave.toHex(), QByteArray("094142"));

    // A record with two keys is found once.
    struct Guardado : VCIndiceGuardado
    {
        using VCIndiceGuardado::VCIndiceGuardado;
        unsigned int Busca(EModo, QByteArray const &, QByteArray *) const override { return 0; }
        void Recorre(QByteArray const &, QByteArray const &, PorClave const &toma) const override
        {
            // Record 7 comes twice, as if it had two keys within the limits.
            for (const unsigned int nFicha : {7u, 3u, 7u})
                toma("", nFicha);
        }
    };
    VCTabladir fichas;
    Guardado(pIndice).BuscaLimites({}, {}, fichas);
    // The repeated 7 is dropped and the others keep the order in which they were met.
    QCOMPARE(QVector<quint32>(fichas.begin(), fichas.end()), QVector<quint32>({7, 3}));
}

void tst_clavesregistro::buscarIndiceComplejo()
{
    // A complex index belongs to the box and not to a table, so its search key comes from a
    // separate function.
    VCMapObjeto *pIndice = m_tabla->pCaja->NewObjeto(EMITipoMapObjeto::IndiceComplejo);
    VCMapObjeto *pParte = pIndice->NewObjeto(EMITipoMapObjeto::ParteIndiceComplejo);
    pParte->SetDataPropiedad(FilaParteIndiceComplejo::Modo, static_cast<signed char>(EMIModoParteIndice::Formula));
    pParte->SetDataPropiedad(FilaParteIndiceComplejo::Longitud, static_cast<unsigned short>(2));
    pParte->SetDataPropiedad(FilaParteIndiceComplejo::Conversion, static_cast<signed char>(EMIConversionParteIndice::Numero));
    QByteArray baClave;
    QCOMPARE(CalcularBufferClaveIC(pIndice, {VCDato(258)}, baClave, eBusParcial), 2u);
    // 258 is 0x0102, stored with the high byte first so that comparing bytes gives the order of
    // the numbers.
    QCOMPARE(baClave.toHex(), QByteArray("0102"));
}

QTEST_GUILESS_MAIN(tst_clavesregistro)
#include "tst_clavesregistro.moc"
