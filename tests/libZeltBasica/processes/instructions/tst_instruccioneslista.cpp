/*
 * Runs short processes, written as text, on a list of five records and checks what they do to the
 * list, to the stored records and to the variable T. init() builds a new table, list and empty
 * process; Corre() then writes the text into the process, prepares the list for it and executes
 * it. Results are read from the positions in the list, the records in FichaPrueba::fichas and the
 * log of the server in memory. Those last two outlive a test, so they are reset between tests.
 */
#include "catalogue/processes/proceso.h"
#include "libZeltBasica/processes/procesadorprueba.h"
#include "libZeltBasica/processes/tablaprueba.h"
#include <QtTest>

// A list that records the calls to its reader thread: s (stop), r (reset, because the list has changed) and e (start).
class ListaVigilada : public ListaPrueba
{
public:
    using ListaPrueba::ListaPrueba;
    // These three only note the call and start no thread; the order of the calls can be read from
    // m_szHilo afterwards.
    void StopThreadLectorFichas() override { m_szHilo += "s"; }
    void ResetThreadLectorFichas() override { m_szHilo += "r"; }
    void StartThreadLectorFichas() override { m_szHilo += "e"; }
    // The fixed answer marks the route: a row that gets "server" shows that the formula came
    // through here and was not calculated from the records.
    void CalcularFormulaListaPlano3(VCFormula const &, EModoCalculo, VCDato &resultado) override { resultado = VCDato(QString("server")); }
    // The new list has no records, so the row "plurals" shows that a block runs once even for an
    // empty list.
    VCProcesadorLista *CargarHistoricoTodos(VCIdentificadorPrimario const &, bool, bool) override { return new ListaPrueba(GetMapTabla()); }
    QString m_szHilo;
};

class tst_InstruccionesLista : public QObject
{
    Q_OBJECT
private slots:
    // Qt Test calls init() and cleanup() around each row of data, not once per function, so a row
    // is free to change or delete records.
    void init();
    void cleanup();
    void lista_data();
    void lista();
    void fichas_data();
    void fichas();
    void cestas_data();
    void cestas();
    void salida();

private:
    void Corre(QByteArray const &baProceso);
    QString Variable(char const *szID) const { return m_lista->m_pRunVariables->GetDato(VCIdentificadorPrimario(szID))->GetTexto(); }
    // Positions count from 1 in the order in which init() adds the records: "1 3 2 4 5" stands for
    // a c b d e.
    static QString Posiciones(VCProcesadorLista const &lista)
    {
        QStringList posiciones;
        for (unsigned int n : lista.GetTabladir())
            posiciones.append(QString::number(n));
        return posiciones.join(' ');
    }

    std::unique_ptr<TablaPrueba> m_tabla;                  // with the fields COD and N
    // Declared after the table, and so destroyed before it, because the list is built on
    // m_tabla->pTabla.
    std::unique_ptr<ListaVigilada> m_lista;                // five records: a 10, b 30, c 20, d 30, e 50
    VCMapObjeto *m_pProceso;                               // in the table's box
};

void tst_InstruccionesLista::init()
{
    // A new server starts with an empty log, which the column "diario" relies on.
    ServidorEnMemoria::Actual() = ServidorEnMemoria();
    m_tabla = std::make_unique<TablaPrueba>();
    m_tabla->Campo("COD", EMITipoCampo::Alfa256, 10);
    m_tabla->Campo("N", EMITipoCampo::Numerico, 4);
    m_lista = std::make_unique<ListaVigilada>(m_tabla->pTabla);
    VCRegistro registro(m_tabla->pTabla);
    // The order matters: the expected positions and letters in all the tables below depend on it.
    // N is 30 twice, so that sorting, filtering and grouping have a tie to deal with.
    for (auto const &ficha : QList<QPair<QString, int>> {{"a", 10}, {"b", 30}, {"c", 20}, {"d", 30}, {"e", 50}}) {
        registro.SetCampo(0, ficha.first);
        registro.SetCampo(1, ficha.second);
        m_lista->Agrega(registro);
    }
    m_pProceso = m_tabla->pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
    CreaVariable(m_pProceso, "T", EMITipoVariable::Alfabetico);
    CreaVariable(m_pProceso, "V", EMITipoVariable::Numerico);
}

void tst_InstruccionesLista::cleanup()
{
    // The list goes first because it still refers to the table.
    m_lista.reset();
    m_tabla.reset();
    FichaPrueba::fichas.clear();
}

// A failed QVERIFY leaves only this function, so the calling test still goes on to its own
// comparisons.
void tst_InstruccionesLista::Corre(QByteArray const &baProceso)
{
    EscribeProceso(m_pProceso, baProceso);
    m_lista->InitObjetoMain(m_pProceso);
    QVERIFY(m_lista->EjecutarProceso(m_pProceso, nullptr, nullptr));
}

// --- The list as a whole -----------------------------------------------------------------------------------------------

void tst_InstruccionesLista::lista_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<QString>("posiciones");
    QTest::addColumn<QString>("avisos");                   // emitted kinds of change
    QTest::addColumn<QString>("texto");
    // A row that leaves out the last two values expects no change to be announced and T to stay
    // empty.
    const auto caso = [](char const *szNombre, QByteArray const &baProceso, char const *szPosiciones, char const *szAvisos = "", char const *szTexto = "") {
        QTest::newRow(szNombre) << baProceso << szPosiciones << szAvisos << szTexto;
    };
    // The first number is how many records to keep, the second the position to start from: 3 from
    // position 2 gives 2 3 4. From position 5 only one is left, and a start of 0 or 6, outside the
    // list, changes nothing.
    caso("cut in the middle", "CortarLista | 3 | 2", "2 3 4");
    caso("cut beyond its end", "CortarLista | 3 | 5", "5");
    caso("cut behind its end", "CortarLista | 3 | 6", "1 2 3 4 5");
    caso("cut before its beginning", "CortarLista | 3 | 0", "1 2 3 4 5");
    caso("cut from the beginning", "CortarLista | 3", "1 2 3");
    caso("remove the first", "QuitarFichaDeLista | 1", "2 3 4 5", "4");
    // Positions 0, 6 and -1 are all outside the list, so nothing is removed and nothing announced.
    caso("remove none", "QuitarFichaDeLista | 0\nQuitarFichaDeLista | 6\nQuitarFichaDeLista | 0 - 1", "1 2 3 4 5");
    caso("reverse", "InvertirLista", "5 4 3 2 1", "6");
    caso("filter", "FiltrarLista | #N = 30", "2 4", "7");
    // b and d tie at 30 and COD decides between them, which gives a c b d e.
    caso("sort by two fields", "OrdenarLista | #N | #COD", "1 3 2 4 5", "8");
    // An expression is not a field, so the order stays as it was, yet the change is still
    // announced.
    caso("sort by what is no field", "OrdenarLista | #N + 1", "1 2 3 4 5", "8");
    // The list is sorted by N and the block runs once per group with that group as its list: a
    // (10), c (20), b and d (30), e (50). The blank added after each group shows where it ends.
    caso("groups", "MultipartirLista | N\n RecorrerListaSoloLectura\n  SetVariableLocal | T | T + #COD\n SetVariableLocal | T | T + \" \"", "1 3 2 4 5", "8", "a c bd e ");
    // The process ends within the first group, hence a single x, but the list stays sorted.
    caso("end in a group", "MultipartirLista | N\n SetVariableLocal | T | T + \"x\"\n FinalizarProceso", "1 3 2 4 5", "8", "x");
    // With an unknown field the block doesn't run and the list isn't sorted.
    caso("no such field", "MultipartirLista | X\n SetVariableLocal | T | \"x\"", "1 2 3 4 5");
    // 10 + 30 + 20 + 30 + 50 = 140.
    caso("sum", "CalcularFormulaSobreLista | #N | 0 | 0 | T", "1 2 3 4 5", "", "140");
    caso("largest, on the server", "CalcularFormulaSobreLista | #N | 2 | 2 | T", "1 2 3 4 5", "", "server");
    // T is 5 beforehand, so the 0 shows that the result is written even if nothing is calculated.
    caso("calculated nowhere", "SetVariableLocal | T | 5\nCalcularFormulaSobreLista | #N | 0 | 1 | T", "1 2 3 4 5", "", "0");
    caso("plurals", "CargarHistorico | X\n SetVariableLocal | T | T + \"x\"", "1 2 3 4 5", "", "x");
    // Only the second of the four additions counts: the first comes before AltaFicha has stored
    // the record, the third repeats it and G doesn't exist. So there is one new position and one
    // announcement.
    caso("records in memory", "CrearNuevaFichaMemoria | F | FICHAS\nAddFichaToLista | F\nAltaFicha | F\nAddFichaToLista | F\nAddFichaToLista | F\nAddFichaToLista | G", "1 2 3 4 5 6", "3");
}

void tst_InstruccionesLista::lista()
{
    QFETCH(QByteArray, proceso);
    // Both spies must be connected before the process runs, or they would miss its signals.
    QSignalSpy antes(m_lista.get(), &VCProcesadorLista::tabladirAboutToChange), despues(m_lista.get(), &VCProcesadorLista::tabladirChanged);
    // The ID of the table is known only at run time, so the rows write FICHAS in its place.
    Corre(proceso.replace("FICHAS", m_tabla->pTabla->GetFullID().GetTexto().toLatin1()));
    QTEST(Posiciones(*m_lista), "posiciones");
    QStringList avisos;
    for (auto const &aviso : qAsConst(despues))
        avisos.append(aviso.first().toString());
    QTEST(avisos.join(' '), "avisos");
    // Each announcement before a change must have its counterpart after it, with the same
    // arguments and in the same order.
    QCOMPARE(QList<QList<QVariant>>(antes), QList<QList<QVariant>>(despues));
    QTEST(Variable("T"), "texto");
    // The reader thread is stopped before the list changes.
    if (Posiciones(*m_lista) != "1 2 3 4 5") {
        QVERIFY(m_lista->m_bTabladirModificado);
        // The reset in the middle is optional, but the stop has to come first and the start last,
        // once each.
        QVERIFY(QStringList({"sre", "se"}).contains(m_lista->m_szHilo));
    }
}

// --- Record by record --------------------------------------------------------------------------------------------------

void tst_InstruccionesLista::fichas_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<QString>("valores");                  // N of each stored record; -: deleted
    QTest::addColumn<QString>("diario");
    QTest::addColumn<QString>("texto");
    // Starts with a line break and is indented by one blank, so that it becomes the block of the
    // instruction it is appended to.
    const QByteArray baSuma = "\n ModificarCampo | N | #N + 1\n SetVariableLocal | T | T + #COD";
    const auto caso = [](char const *szNombre, QByteArray const &baProceso, char const *szValores, char const *szDiario, char const *szTexto) {
        QTest::newRow(szNombre) << baProceso << szValores << szDiario << szTexto;
    };
    const char szIguales[] = "10 30 20 30 50", szUna[] = "abre 1,confirma 1";
    caso("read", "RecorrerListaSoloLectura" + baSuma, szIguales, "", "abcde");
    // All five records are written in one transaction, not one for each.
    caso("write", "RecorrerListaLecturaEscritura" + baSuma, "11 31 21 31 51", szUna, "abcde");
    // A record is written when its block is done. The process ends within the block of c, so c
    // keeps 20 while a and b are stored and confirmed.
    caso("ended at the third", "RecorrerListaLecturaEscritura" + baSuma + "\n If | #COD = \"c\"\n  FinalizarProceso", "11 31 20 30 50", szUna, "abc");
    // The stored test records aren't rolled back: 11 and 31 show what had been written by then,
    // and the log shows that the transaction was undone.
    caso("undone at the third", "RecorrerListaLecturaEscritura" + baSuma + "\n If | #COD = \"c\"\n  DeshacerTransaccion", "11 31 20 30 50", "abre 1,deshace 1", "abc");
    // Deleting also follows the block, so c survives when the process ends in its block.
    caso("delete", "RecorrerListaEliminandoFichas\n SetVariableLocal | T | T + #COD\n If | #COD = \"c\"\n  FinalizarProceso", "- - 20 30 50", szUna, "abc");
    caso("delete what is gone", "RecorrerListaEliminandoFichasSinDesactualizar\nRecorrerListaEliminandoFichas\n SetVariableLocal | T | \"x\"", "- - - - -", szUna, "");
    caso("selected: read", "SeleccionarFichaPorPosicion | 2\nLeerFichaSeleccionada" + baSuma, szIguales, "", "b");
    caso("selected: write", "SeleccionarFichaPorPosicion | 2\nModificarFichaSeleccionada" + baSuma, "10 31 20 30 50", szUna, "b");
    caso("selected: undone", "SeleccionarFichaPorPosicion | 2\nModificarFichaSeleccionada" + baSuma + "\n DeshacerTransaccion", szIguales, "abre 1,deshace 1", "b");
    // The block can still read COD, because the record is deleted after it.
    caso("selected: delete", "SeleccionarFichaPorPosicion | 5\nEliminarFichaSeleccionada\n SetVariableLocal | T | #COD", "10 30 20 30 -", szUna, "e");
    caso("selected: undone before it is deleted", "SeleccionarFichaPorPosicion | 5\nEliminarFichaSeleccionadaSinDesactualizar\n DeshacerTransaccion", szIguales, "abre 1,deshace 1", "");
    // Position 0 clears the selection and 6 is outside the list, so no block runs and no
    // transaction is opened.
    caso("none selected", "SeleccionarFichaPorPosicion | 2\nSeleccionarFichaPorPosicion | 0\nLeerFichaSeleccionada" + baSuma + "\nEliminarFichaSeleccionada\n"
         "SeleccionarFichaPorPosicion | 6\nModificarFichaSeleccionada" + baSuma, szIguales, "", "");
}

void tst_InstruccionesLista::fichas()
{
    QFETCH(QByteArray, proceso);
    Corre(proceso);
    QStringList valores;
    VCRegistro registro(m_tabla->pTabla);
    for (QByteArray const &ficha : qAsConst(FichaPrueba::fichas[m_tabla->pTabla])) {
        registro.SetBuffer(ficha);
        QString szValor;
        registro.GetCampo(1, szValor);
        // A deleted record keeps its place as an empty buffer, so the values still line up with
        // the positions.
        valores.append(ficha.isEmpty() ? "-" : szValor);
    }
    QTEST(valores.join(' '), "valores");
    QTEST(ServidorEnMemoria::Actual().diario.join(','), "diario");
    QTEST(Variable("T"), "texto");
    // Even deleted records keep their positions in the list.
    QCOMPARE(Posiciones(*m_lista), QString("1 2 3 4 5"));
}

// --- Baskets and records in memory -------------------------------------------------------------------------------------

void tst_InstruccionesLista::cestas_data()
{
    QTest::addColumn<QByteArray>("proceso");               // the basket C contains 1 2 3
    QTest::addColumn<QString>("lista");
    QTest::addColumn<QString>("cesta");
    // Record 3 is in both, and it is in the basket only once afterwards.
    QTest::newRow("added to the basket") << QByteArray("CortarLista | 3 | 3\nCestaAddLista | C") << "3 4 5" << "abcde";
    QTest::newRow("taken out of the basket") << QByteArray("CortarLista | 3 | 3\nCestaQuitarLista | C") << "3 4 5" << "ab";
    QTest::newRow("crossed with the basket") << QByteArray("CortarLista | 3 | 3\nCestaCruzarLista | C") << "3 4 5" << "c";
    // The list is cut to 4 5 and the basket's records go behind them.
    QTest::newRow("basket added") << QByteArray("CortarLista | 2 | 4\nCestaAddListaCurso | C") << "4 5 1 2 3" << "abc";
    QTest::newRow("basket taken out") << QByteArray("CestaQuitarListaCurso | C") << "4 5" << "abc";
    QTest::newRow("crossed with the list") << QByteArray("CortarLista | 3 | 3\nCestaCruzarListaCurso | C") << "3" << "abc";
    // Making a basket whose name exists leaves its contents alone.
    QTest::newRow("made twice") << QByteArray("CestaCrearLocal | FICHAS | C") << "1 2 3 4 5" << "abc";
    QTest::newRow("emptied") << QByteArray("CestaLimpiar | C") << "1 2 3 4 5" << "";
    QTest::newRow("emptied and filled") << QByteArray("CestaLimpiar | C\nCestaAddLista | C") << "1 2 3 4 5" << "abcde";
    // Within the block the basket is the current list: its second record, b, goes, while the outer
    // list keeps all five.
    QTest::newRow("changed by its block") << QByteArray("CestaProcesar | C\n QuitarFichaDeLista | 2") << "1 2 3 4 5" << "ac";
    QTest::newRow("unknown") << QByteArray("CestaProcesar | X\n SetVariableLocal | T | \"x\"\nCestaAddListaCurso | X") << "1 2 3 4 5" << "abc";
    // A block keeps its record even if another record gets the same name.
    QTest::newRow("record replaced in its block") << QByteArray("CrearNuevaFichaMemoria | F | FICHAS\n ModificarCampo | COD | \"x\"\n CrearNuevaFichaMemoria | F | FICHAS\n"
                                                                "  ModificarCampo | COD | \"y\"\n SetVariableLocal | T | T + #COD\nProcesarFichaMemoria | F\n SetVariableLocal | T | T + #COD\n"
                                                                "ProcesarFichaMemoria | G\n SetVariableLocal | T | \"\"") << "1 2 3 4 5" << "xyabc";
    // The first AltaFicha finds no F, so its block doesn't run and no z appears. The second stores
    // x, which its block then adds to the basket.
    QTest::newRow("record added") << QByteArray("AltaFicha | F\n SetVariableLocal | T | \"z\"\nCrearNuevaFichaMemoria | F | FICHAS\n ModificarCampo | COD | \"x\"\nAltaFicha | F\n CestaAddFicha | C")
                                  << "1 2 3 4 5" << "abcx";
}

void tst_InstruccionesLista::cestas()
{
    QFETCH(QByteArray, proceso);
    // The cut is made within the block of C, so it leaves 1 2 3 in the basket and all five records
    // in the list. The lines added at the end append the basket's letters to T, behind whatever
    // the row itself has put there.
    proceso = "CestaCrearLocal | FICHAS | C\nCestaAddLista | C\nCestaProcesar | C\n CortarLista | 3\n" + proceso
        + "\nCestaProcesar | C\n RecorrerListaSoloLectura\n  SetVariableLocal | T | T + #COD";
    Corre(proceso.replace("FICHAS", m_tabla->pTabla->GetFullID().GetTexto().toLatin1()));
    QTEST(Posiciones(*m_lista), "lista");
    QTEST(Variable("T"), "cesta");
}

// Instructions that add to the list which the process returns, or to a list in memory.
void tst_InstruccionesLista::salida()
{
    // The destination has to be set before the process runs, as it makes the process return a list
    // of this table.
    m_pProceso->SetDataPropiedad(FilaProceso::Destino, static_cast<signed char>(EMIOrigenDeDatos::Lista));
    m_pProceso->SetDataPropiedad(FilaProceso::TablaDestino, m_tabla->pTabla->GetFullID());
    VCMapObjeto *pOtro = m_tabla->pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
    auto *pObjeto = qobject_cast<VCProcesadorLista *>(m_lista->CreaNuevoObjetoMemoria("SIN", pOtro));
    QVERIFY(!pObjeto);                                     // this process works without data, so nothing can be added to it
    // The cut leaves 4 5, which goes to the output. After the reversal the same two are added
    // again, which neither repeats nor reorders them there. SIN has no list and X doesn't exist,
    // so both are passed over.
    Corre("CortarLista | 2 | 4\nAddListaSalida\nInvertirLista\nAddListaSalida\nAddListaObjeto | SIN\nAddListaObjeto | X");
    auto *pSalida = qobject_cast<VCProcesadorLista *>(m_lista->m_pProcesadorSalida.get());
    QVERIFY(pSalida);
    QCOMPARE(Posiciones(*pSalida), QString("4 5"));
    QCOMPARE(Posiciones(*m_lista), QString("5 4"));
}

// The .moc file has to be included because the class with Q_OBJECT is declared in a .cpp file.
QTEST_GUILESS_MAIN(tst_InstruccionesLista)
#include "tst_instruccioneslista.moc"
