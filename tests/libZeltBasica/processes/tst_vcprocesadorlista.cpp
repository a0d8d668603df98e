/*
 * Exercises a list processor over an in-memory table: editing its list of record positions,
 * sharing another processor's list, sorting, filtering, grouping, totals, loading of masters and
 * running a process on it. Before each test function, init replaces the server and builds a new
 * table and list; Agrega then stores records, which the tests name by their positions 1, 2, 3 and
 * so on in the order of storing. Posiciones turns a position list into plain integers for the
 * comparisons. Tests that add position 99 use it as a record that doesn't exist, to show what the
 * operation does with it.
 */
#include "procesadorprueba.h"
#include "tablaprueba.h"
#include <QtTest>
#include <limits>

class tst_VCProcesadorLista : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void cleanup();
    void cambios();
    void externo();
    void ordenar_data();
    void ordenar();
    void ordenarPorFormula();
    void filtrar();
    void grupos();
    void gruposSinNumero();
    void totales_data();
    void totales();
    void maestros();
    void procesoSobreLista();

private:
    QList<int> Posiciones(VCTabladir const &tabladir) const
    {
        QList<int> posiciones;
        for (unsigned int n : tabladir)
            posiciones.append(int(n));
        return posiciones;
    }
    void Agrega(QList<QPair<QString, int>> const &fichas); // values of NOMBRE and N

    std::unique_ptr<TablaPrueba> m_tabla;                  // fields: NOMBRE, N, LARGO (formula: the name in reverse), FECHA
    std::unique_ptr<ListaPrueba> m_lista;
};

void tst_VCProcesadorLista::init()
{
    // The server is shared by all tests through Actual(). Replacing it makes the positions start
    // at 1 again, on which the expected lists rely.
    ServidorEnMemoria::Actual() = ServidorEnMemoria();
    m_tabla = std::make_unique<TablaPrueba>();
    // The order of these calls matters: Agrega writes NOMBRE as field 0 and N as field 1.
    m_tabla->Campo("NOMBRE", EMITipoCampo::Alfa256, 60);
    m_tabla->Campo("N", EMITipoCampo::Numerico, 4, 2, true);
    m_tabla->Formula("MITAD", EMITipoCampo::FormulaNumerica, "#N / 2", 1);
    m_tabla->Campo("FECHA", EMITipoCampo::Fecha);
    m_lista = std::make_unique<ListaPrueba>(m_tabla->pTabla);
}

void tst_VCProcesadorLista::cleanup()
{
    // The list was built on the table's pTabla, so it goes first.
    m_lista.reset();
    m_tabla.reset();
    FichaPrueba::fichas.clear();
}

void tst_VCProcesadorLista::Agrega(QList<QPair<QString, int>> const &fichas)
{
    // One record object serves for all entries. Both fields are set on each turn, so nothing of
    // the previous entry remains.
    VCRegistro registro(m_tabla->pTabla);
    for (auto const &ficha : fichas) {
        registro.SetCampo(0, ficha.first);
        registro.SetCampo(1, ficha.second);
        m_lista->Agrega(registro);
    }
}

// Each change of the list emits its kind before and after the change. Calls that change nothing emit nothing.
void tst_VCProcesadorLista::cambios()
{
    QList<int> avisos;
    // The kind is noted as n before the change and as -n after it, so that one list shows both the
    // pairing and the order of the signals.
    connect(m_lista.get(), &VCProcesadorLista::tabladirAboutToChange, this, [&](int n) { avisos.append(n); });
    connect(m_lista.get(), &VCProcesadorLista::tabladirChanged, this, [&](int n) { avisos.append(-n); });
    // Returns the signals noted so far and empties the list, so each check sees only those since
    // the previous one.
    const auto Avisos = [&] { return std::exchange(avisos, {}); };
    QCOMPARE(m_lista->AddDir(5), 0u);
    QCOMPARE(Avisos(), (QList<int> {3, -3}));
    // Cleared by hand, because the first AddDir was a change. The refused duplicate below must
    // leave it false.
    m_lista->m_bTabladirModificado = false;
    QCOMPARE(m_lista->AddDir(5), VCTabladir::NoEsta);
    QVERIFY(Avisos().isEmpty() && !m_lista->m_bTabladirModificado);
    for (unsigned int n : {9, 2, 7})
        m_lista->AddDir(n);
    Avisos();
    // The list is 5, 9, 2, 7 here. Replacing index 1 gives 5, 8, 2, 7, and the reversal gives 7,
    // 2, 8, 5.
    m_lista->SetDirAt(1, 8);
    m_lista->InvertirOrden();
    QCOMPARE(Posiciones(m_lista->GetTabladir()), (QList<int> {7, 2, 8, 5}));
    QCOMPARE(Avisos(), (QList<int> {5, -5, 6, -6}));
    // Partir cuts off the tail from the given index and hands it to the caller. Index 4 is the end
    // of the list, so pNada is empty, yet a pair of signals of kind 9 is expected for it too.
    // Index 1 then takes 2, 8, 5 and leaves 7.
    const std::unique_ptr<VCTabladir> pNada(m_lista->Partir(4)), pResto(m_lista->Partir(1));
    QCOMPARE(Posiciones(*pNada) + Posiciones(*pResto), (QList<int> {2, 8, 5}));
    QCOMPARE(m_lista->Anadir(*pResto, false), 4u);
    // After Anadir the list is 7, 2, 8, 5 again. Two entries go from index 1 on, which leaves two.
    m_lista->RemoveDirAt(1, 2);
    QCOMPARE(m_lista->GetTabladir().GetCuenta(), 2u);
    QCOMPARE(Avisos(), (QList<int> {9, -9, 9, -9, 11, -11, 4, -4}));
    // Set to a valid index, so that the reset to -1 by CapturaTabladir can be seen. That call
    // gives the whole list away and leaves an empty one behind.
    m_lista->m_nDirActual = 1;
    const std::unique_ptr<VCTabladir> pCapturada(m_lista->CapturaTabladir());
    QCOMPARE(pCapturada->GetCuenta(), 2u);
    QCOMPARE(m_lista->GetTabladir().GetCuenta(), 0u);
    QCOMPARE(m_lista->m_nDirActual, -1);
}

void tst_VCProcesadorLista::externo()
{
    ListaPrueba hija(m_tabla->pTabla);
    hija.AddDir(1);
    {
        // The inner block ends the life of duena before that of hija, to test what hija shows
        // afterwards.
        ListaPrueba duena(m_tabla->pTabla);
        hija.SetProcesadorExterno(&duena);
        QSignalSpy suyos(&duena, &VCProcesadorLista::tabladirChanged), propios(&hija, &VCProcesadorLista::tabladirChanged);
        // While duena is set, additions through hija land in the list of duena, and duena emits
        // the signals. The entry 1 in hija's own list is hidden meanwhile.
        hija.AddDir(8);
        hija.AddDir(9);
        QCOMPARE(suyos.size(), 2);
        QCOMPARE(propios.size(), 0);
        QCOMPARE(Posiciones(hija.GetTabladir()), (QList<int> {8, 9}));
        VCTabladir cambiadas;
        // Of the changed records 1 and 9 only 9 is in the list that hija shows now, so one
        // fichaChanged is expected.
        for (unsigned int n : {1, 9})
            cambiadas.Add(n);
        QSignalSpy refrescos(&hija, &VCProcesador::fichaChanged);
        hija.NotificacionRefresco(&cambiadas);
        QCOMPARE(refrescos.size(), 1);
        QCOMPARE(refrescos.first().first().toInt(), 9);
    }
    // With duena destroyed, hija has fallen back to its own list, untouched by the additions of 8
    // and 9.
    QCOMPARE(Posiciones(hija.GetTabladir()), (QList<int> {1}));
}

void tst_VCProcesadorLista::ordenar_data()
{
    QTest::addColumn<QStringList>("campos");
    QTest::addColumn<QList<int>>("orden");
    // The records are 1: b 1, 2: a 300, 3: b 20, 4: a -7. Both "a" come first, -7 before 300, then
    // "b" with 1 before 20.
    QTest::newRow("text, then number") << QStringList {"NOMBRE", "N"} << QList<int> {4, 2, 1, 3};
    QTest::newRow("equal ones stay in their order") << QStringList {"NOMBRE"} << QList<int> {2, 4, 1, 3};
    QTest::newRow("signed numbers") << QStringList {"N"} << QList<int> {4, 1, 3, 2};
    QTest::newRow("computed field") << QStringList {"MITAD"} << QList<int> {4, 1, 3, 2};
    // Without a known field the order stays as it was, but position 99 is still dropped.
    QTest::newRow("unknown field") << QStringList {"NADA"} << QList<int> {1, 2, 3, 4};
}

void tst_VCProcesadorLista::ordenar()
{
    QFETCH(QStringList, campos);
    Agrega({{"b", 1}, {"a", 300}, {"b", 20}, {"a", -7}});
    m_lista->m_pTabladir->SetOrdenada(true);
    m_lista->AddDir(99);                                   // this record can't be read
    QVERIFY(m_lista->Ordenar(campos, false, nullptr));
    QTEST(Posiciones(m_lista->GetTabladir()), "orden");
}

void tst_VCProcesadorLista::ordenarPorFormula()
{
    Agrega({{"b", 1}, {"a", 300}, {"c", 20}, {"d", -7}});
    QVERIFY(m_lista->Ordenar(VCFormula("0 - #N"), false, nullptr));
    // The formula gives -1, -300, -20 and 7 for records 1 to 4, so the ascending order is 2, 3, 1,
    // 4.
    QCOMPARE(Posiciones(m_lista->GetTabladir()), (QList<int> {2, 3, 1, 4}));
    QVERIFY(m_lista->Ordenar(VCFormula("#NOMBRE"), false, nullptr));
    QCOMPARE(Posiciones(m_lista->GetTabladir()), (QList<int> {2, 1, 3, 4}));
    // The first value is a text: the numbers are compared as texts.
    QVERIFY(m_lista->Ordenar(VCFormula("if(#N = 300, \"2\", #N)"), false, nullptr));
    // Record 2 stands first after the sort by name, and its value is the text "2". The others
    // become "1", "20" and "-7", which gives "-7", "1", "2", "20".
    QCOMPARE(Posiciones(m_lista->GetTabladir()), (QList<int> {4, 1, 2, 3}));
}

void tst_VCProcesadorLista::filtrar()
{
    Agrega({{"b", 1}, {"a", 300}, {"c", 20}});
    m_lista->AddDir(99);
    QSignalSpy avisos(m_lista.get(), &VCProcesadorLista::tabladirChanged);
    QVERIFY(m_lista->Filtrar(VCFormula("#N > 5"), false, nullptr));
    QCOMPARE(Posiciones(m_lista->GetTabladir()), (QList<int> {2, 3}));
    // The whole filter counts as one change, although it drops both record 1 and the unreadable
    // 99.
    QCOMPARE(avisos.size(), 1);
}

// Names that differ only behind byte 48, where the sort key ends, are still separate groups.
void tst_VCProcesadorLista::grupos()
{
    // The long names share 50 characters and differ from the 51st on, so their sort keys are equal
    // and only the full values can tell them apart.
    const QString szLargo(50, 'x');
    Agrega({{szLargo + "2", 1}, {"a", 1}, {szLargo + "1", 1}, {szLargo + "2", 1}, {"a", 1}, {"b", 1}, {szLargo + "1", 1}, {szLargo, 1}});
    QList<VCTabladir *> listas;
    QList<VCDato> valores;
    // Each list in listas belongs to the value at the same index in valores. The caller owns the
    // lists and deletes them.
    m_lista->MultiPartir(VCIdentificadorPrimario("NOMBRE"), listas, valores);
    QStringList grupos;
    for (int i = 0; i < listas.size(); i++) {
        QStringList posiciones;
        for (unsigned int n : *listas.at(i))
            posiciones.append(QString::number(n));
        grupos.append(valores.at(i).GetTexto().right(2) + ':' + posiciones.join('+'));
    }
    qDeleteAll(listas);
    QCOMPARE(grupos.join(' '), QString("a:2+5 b:6 xx:8 x1:3+7 x2:1+4"));
    // MultiPartir also leaves the list itself in the order of the groups.
    QCOMPARE(Posiciones(m_lista->GetTabladir()), (QList<int> {2, 5, 6, 8, 3, 7, 1, 4}));

    VCTabladir duplicados;
    m_lista->CamposDuplicados(VCIdentificadorPrimario("NOMBRE"), duplicados);
    // Records 6 and 8 are missing because their names occur once.
    QCOMPARE(Posiciones(duplicados), (QList<int> {2, 5, 3, 7, 1, 4}));
    m_lista->CamposDuplicados(VCIdentificadorPrimario("NADA"), duplicados);
    // An unknown field leaves the six entries from the previous call in place.
    QCOMPARE(duplicados.GetCuenta(), 6u);
}

// 0 / 0 isn't equal to any number, not even to itself. Records with this value are still one group.
void tst_VCProcesadorLista::gruposSinNumero()
{
    m_tabla->Formula("RAZON", EMITipoCampo::FormulaNumerica, "#N / #N - 1", 1);
    // N = 2 and N = 3 both give 1 - 1 = 0, so records 2 and 4 share a group. Records 1 and 3 form
    // the one without a number, which comes first.
    Agrega({{"a", 0}, {"b", 2}, {"c", 0}, {"d", 3}});
    QList<VCTabladir *> listas;
    QList<VCDato> valores;
    m_lista->MultiPartir(VCIdentificadorPrimario("RAZON"), listas, valores);
    QList<QList<int>> grupos;
    for (VCTabladir const *pLista : qAsConst(listas))
        grupos.append(Posiciones(*pLista));
    qDeleteAll(listas);
    QCOMPARE(grupos, (QList<QList<int>> {{1, 3}, {2, 4}}));
}

void tst_VCProcesadorLista::totales_data()
{
    QTest::addColumn<QList<int>>("valores");
    QTest::addColumn<QString>("totales");
    // The totals are sum, mean, maximum and minimum: 1 - 300 + 20 + 3 = -276, and -276 / 4 = -69.
    QTest::newRow("four") << QList<int> {1, -300, 20, 3} << "-276 -69 20 -300";
    // A maximum that started from 0 would give 0 here instead of -3.
    QTest::newRow("all negative") << QList<int> {-5, -3} << "-8 -4 -3 -5";
    QTest::newRow("none") << QList<int>() << "0 0 0 0";
}

void tst_VCProcesadorLista::totales()
{
    QFETCH(QList<int>, valores);
    for (int n : valores)
        Agrega({{"x", n}});
    QStringList totales;
    // Relies on the modes being consecutive numbers from eSuma to eMinimo, in the order of the
    // expected totals.
    for (int nModo = VCProcesadorLista::eSuma; nModo <= VCProcesadorLista::eMinimo; nModo++) {
        VCDato total;
        m_lista->CalcularFormulaLista(VCFormula("#N"), VCProcesadorLista::EModoCalculo(nModo), total);
        totales.append(total.GetTexto());
    }
    QTEST(totales.join(' '), "totales");
    QString szNombre;
    VCProcesadorLista::GetNombreModoCalculo(VCProcesadorLista::eMedia, szNombre);
    QCOMPARE(szNombre, QString("Media"));
    // szNombre still holds "Media" here, so an unknown mode has to clear it.
    VCProcesadorLista::GetNombreModoCalculo(VCProcesadorLista::EModoCalculo(4), szNombre);
    QVERIFY(szNombre.isNull());
}

// Loads the masters of all records in the list. Each key is passed once, with the value of the parent field in front.
void tst_VCProcesadorLista::maestros()
{
    // Records the keys it is given instead of loading anything. Its null result is what
    // CargarMaestros returns below.
    class ListaConMaestros : public ListaPrueba
    {
    public:
        using ListaPrueba::ListaPrueba;
        VCProcesadorLista *CargarMaestrosPrivada(VCIdentificadorPrimario const &, VCKeyArray const &claves) override
        {
            for (int i = 0; i < claves.GetCuenta(); i++)
                m_claves.append(claves.GetClave(i).toHex());
            return nullptr;
        }
        QList<QByteArray> m_claves;
    };
    // Campo returns the index of the new field. The property set next makes PADRE the parent of
    // HIJO.
    const int nPadre = m_tabla->Campo("PADRE", EMITipoCampo::Numerico, 1), nHijo = m_tabla->Campo("HIJO", EMITipoCampo::Numerico, 2);
    ::GetCampo(m_tabla->pTabla, nHijo)->SetDataPropiedad(FilaCampo::CampoPadre, VCIdentificadorPrimario("PADRE"));
    ListaConMaestros lista(m_tabla->pTabla);
    VCRegistro registro(m_tabla->pTabla);
    for (auto const &par : QList<QPair<int, int>> {{1, 5}, {2, 5}, {1, 5}, {3, 0}}) {
        registro.SetCampo(nPadre, par.first);
        registro.SetCampo(nHijo, par.second);
        lista.Agrega(registro);
    }
    QSignalSpy avisos(&lista, &VCProcesadorLista::tabladirChanged);
    QVERIFY(!lista.CargarMaestros(VCIdentificadorPrimario("HIJO"), true));
    // A key is one byte of PADRE followed by two of HIJO. The second pair 1, 5 adds no key, and
    // neither does the record whose HIJO is 0.
    QCOMPARE(lista.m_claves, (QList<QByteArray> {"010005", "020005"}));
    QCOMPARE(avisos.size(), 1);
    QVERIFY(!lista.CargarMaestros(VCIdentificadorPrimario("NADA"), false));
    QCOMPARE(avisos.size(), 1);
}

// Instructions below CargarLista work on the loaded list, but use the variables of their process.
void tst_VCProcesadorLista::procesoSobreLista()
{
    Agrega({{"b", 1}, {"a", 300}});
    VCMapObjeto *pProceso = m_tabla->pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
    CreaVariable(pProceso, "T", EMITipoVariable::Alfabetico);
    const QByteArray baTabla = m_tabla->pTabla->GetFullID().GetTexto().toLatin1();
    // The blank at the start of the third line places it below CargarLista.
    EscribeProceso(pProceso, "SetVariableLocal | T | \"a\"\nCargarLista | " + baTabla + " | I\n SetVariableLocal | T | T + \"b\"");
    m_lista->InitObjetoMain(pProceso);
    QVERIFY(m_lista->EjecutarProceso(pProceso, nullptr, nullptr));
    // The nested line finds the "a" set outside it and runs once for the list, not once for each
    // of its two records, which would give "abb".
    QCOMPARE(m_lista->m_pRunVariables->GetDato(VCIdentificadorPrimario("T"))->GetTexto(), QString("ab"));
}

// Runs with a QCoreApplication, so no display is needed. The moc output is included below because
// the Q_OBJECT class is declared in a .cpp file.
QTEST_GUILESS_MAIN(tst_VCProcesadorLista)
#include "tst_vcprocesadorlista.moc"
