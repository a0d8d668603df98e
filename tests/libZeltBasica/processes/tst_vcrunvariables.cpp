/*
 * Checks the variables of a running process: single values that keep their declared type, arrays
 * that grow on access, and the binary image that carries modified variables from one set to
 * another. Before each test init declares three single variables and an array of three numbers in
 * a new process, and each test builds its own VCRunVariables from it. The image tests save from
 * one set and load into a second one of the same process.
 */
#include "catalogue/data/variable.h"
#include "model/vcmapobjeto.h"
#include "processes/vcrunvariables.h"
#include <QtTest>

class tst_VCRunVariables : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void cleanup() { m_pProceso.reset(); }
    void valores();
    void arrays();
    void imagen();
    void imagenDanada();

private:
    QScopedPointer<VCMapObjeto> m_pProceso;
};

static const VCIdentificadorPrimario N("N"), T("T"), M("M"), LISTA("LISTA");

void tst_VCRunVariables::init()
{
    m_pProceso.reset(new VCMapObjeto(nullptr, EMITipoMapObjeto::Proceso));
    // With 0 elements the variable is a single value, with more it is an array of that size.
    const auto crea = [this](VCIdentificadorPrimario const &id, EMITipoVariable eTipo, int nElementos) {
        VCMapObjeto *pVariable = m_pProceso->NewObjeto(EMITipoMapObjeto::Variable);
        pVariable->SetIdentificadorOnly(id, false);
        SetTipoVariable(pVariable, eTipo);
        SetArrayVariable(pVariable, nElementos > 0);
        pVariable->SetDataPropiedad(FilaVariable::Dimensiones, nElementos);
    };
    crea(N, EMITipoVariable::Numerico, 0);
    crea(T, EMITipoVariable::Alfabetico, 0);
    crea(M, EMITipoVariable::Tiempo, 0);
    crea(LISTA, EMITipoVariable::Numerico, 3);
}

void tst_VCRunVariables::valores()
{
    VCRunVariables variables(m_pProceso.data());
    VCDato *pN = variables.GetDato(N);
    // The declared type wins over that of the value: the text "12abc" becomes the number 12, and
    // the number 5 becomes the text "5".
    variables.SetDato(N, VCDato(QString("12abc")));
    variables.SetDato(T, VCDato(5));
    QCOMPARE(variables.GetDato(N), pN);                              // same object, and still a number
    QVERIFY(pN->GetTipo() == VCDato::eNumero && pN->GetTexto() == "12");
    QVERIFY(variables.GetDato(T)->GetTipo() == VCDato::eTexto && variables.GetDato(T)->GetTexto() == "5");
    variables.IncrementaDato(N);
    QCOMPARE(pN->GetTexto(), QString("13"));
    const QDateTime tiempo(QDate(2024, 1, 1), QTime(0, 0));
    variables.SetDato(M, VCDato(tiempo));
    // A time advances by one second, where a number advances by 1.
    variables.IncrementaDato(M);
    QCOMPARE(variables.GetDato(M)->GetTiempo(), tiempo.addSecs(1));
    // Without an index an array gives null, just like an unknown name.
    QVERIFY(!variables.GetDato(LISTA) && !variables.GetDato(VCIdentificadorPrimario("NADA")));
    // The hint starts far beyond the four variables. The first search must succeed in spite of it,
    // the second with whatever the first has left there.
    std::atomic<quint64> nPista {999};
    QCOMPARE(variables.BuscaDato(N, nPista), pN);
    QCOMPARE(variables.BuscaDato(N, nPista), pN);
}

void tst_VCRunVariables::arrays()
{
    VCRunVariables variables(m_pProceso.data());
    const auto texto = [&variables] {
        QStringList asz;
        for (int i = 0; i < variables.GetSizeArray(LISTA); i++)
            asz.append(variables.LeeElemento(LISTA, i)->GetTexto());
        return asz.join(',');
    };
    QCOMPARE(texto(), QString("0,0,0"));
    // Reading through LeeElemento doesn't count as a modification.
    QVERIFY(!variables.m_bModificadas);
    // Index 4 is beyond the three elements, so the array grows to five. Inserting at 6 then fills
    // index 5 with 0 as well.
    QVERIFY(variables.SetDato(LISTA, 4, VCDato(QString("7"))) && variables.m_bModificadas);
    QVERIFY(variables.InsertDatoArray(LISTA, 6, VCDato(3)) && variables.AppendDatoArray(LISTA, VCDato(5)));
    QCOMPARE(texto(), QString("0,0,0,0,7,0,3,5"));
    QVERIFY(variables.OrdenarArray(LISTA, EMIOrdenInstruccion(1)));
    QCOMPARE(texto(), QString("7,5,3,0,0,0,0,0"));
    // Seven elements are left after the first deletion, so index 7 doesn't exist. Unlike SetDato,
    // DeleteDatoArray doesn't grow the array.
    QVERIFY(variables.DeleteDatoArray(LISTA, 0) && !variables.DeleteDatoArray(LISTA, 7) && !variables.SetDato(LISTA, -1, VCDato(1)));
    QVERIFY(!variables.SetDato(N, 0, VCDato(1)) && !variables.DeleteAllArray(N));
    QVERIFY(variables.DeleteAllArray(LISTA));
    // GetDato with an index grows the emptied array to 11 elements. The refused calls below must
    // leave that size alone.
    QCOMPARE(variables.GetDato(LISTA, 10)->GetTexto(), QString("0"));
    // Such large arrays would need too much memory.
    QVERIFY(!variables.SetDato(LISTA, INT_MAX, VCDato(1)) && !variables.GetDato(LISTA, 1000000000));
    QCOMPARE(variables.GetSizeArray(LISTA), 11);
}

void tst_VCRunVariables::imagen()
{
    VCRunVariables de(m_pProceso.data()), a(m_pProceso.data());
    de.SetDato(T, VCDato(QString("x")));
    de.SetDato(LISTA, 1, VCDato(9));
    a.SetDato(LISTA, 7, VCDato(1));
    QByteArray imagen;
    de.SaveVariablesModificadas(imagen);
    // LISTA takes 1 + 4 + 5 + 4 bytes, including its name and the element count, and three
    // elements of 23. T follows with 1 + 4 + 1 and 1 + 4 + 2, its text being one UTF-16 unit. With
    // the last byte that makes 97; N and M aren't modified and take none.
    QCOMPARE(imagen.count(), 1 + 4 + 5 + 4 + 3 * 23 + 1 + 4 + 1 + 1 + 4 + 2 + 1);
    QVERIFY(a.LoadVariablesModificadas(imagen));
    QCOMPARE(a.GetDato(T)->GetTexto(), QString("x"));
    // The array had grown to eight elements in this set. Loading replaces it whole instead of
    // merging.
    QCOMPARE(a.GetSizeArray(LISTA), 3);
    QCOMPARE(a.LeeElemento(LISTA, 1)->GetTexto(), QString("9"));
}

// Incomplete data are refused and change nothing. The same holds for an array that announces two thousand million elements.
void tst_VCRunVariables::imagenDanada()
{
    VCRunVariables de(m_pProceso.data()), a(m_pProceso.data());
    de.SetDato(T, VCDato(QString("x")));
    de.SetDato(LISTA, 1, VCDato(9));
    QByteArray imagen;
    de.SaveVariablesModificadas(imagen);
    // Starts with an empty image and stops one byte short of the full one. The same set is used
    // throughout, so a partial load would show up.
    for (int n = 0; n < imagen.size(); n++) {
        QVERIFY(!a.LoadVariablesModificadas(imagen.left(n)));
        QVERIFY(a.GetDato(T)->IsEmpty() && a.LeeElemento(LISTA, 1)->IsEmpty());
    }
    QVERIFY(!a.LoadVariablesModificadas(QByteArray::fromHex("02" "00000005" "4c49535441" "7fffffff")));
}

QTEST_GUILESS_MAIN(tst_VCRunVariables)
#include "tst_vcrunvariables.moc"
