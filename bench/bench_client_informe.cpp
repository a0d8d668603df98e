// Compares a report of 40,000 lines to PDF with QTextDocument::print() of the same texts.
#include "libZeltClientRunGui/tools/reports/listaenmemoria.h"
#include "formula/vcvalorformula.h"
#include "medida.h"
#include "tools/reports/vcimpresorinformes.h"
#include <QApplication>
#include <QPdfWriter>
#include <QTemporaryDir>
#include <QTextDocument>
#include <QTextTable>
#include <sys/resource.h>

// Prints a list to PDF and checks two things: that ten times the lines hardly need more memory,
// and that the report is faster than a QTextDocument with the same texts. The peak memory of a
// process never falls, so the short report must be printed and measured before the long one, and
// both before the documents are built. The texts for the documents come from the same column
// formulas as the report, and the documents are printed once as lines with tabs and once as a
// table.
static long MemoriaMaxima()
{
    rusage uso {};
    getrusage(RUSAGE_SELF, &uso);
    return uso.ru_maxrss;
}

int main(int argc, char **argv)
{
    const QApplication aplicacion(argc, argv);
    const QTemporaryDir carpeta;
    constexpr int nLineas = 40000;
    ListaEnMemoria lista;
    // The third value runs from 15 to 999, as % is applied to 37 * n before the addition: n = 100
    // gives 15 + 3700 % 985 = 760.
    for (int n = 1; n <= nLineas; n++)
        lista.Add(n / 3, n % 140, 15 + 37 * n % 985);
    lista.Total("TODO");
    SetAltoSeccionInforme(lista.pDetalle, 20);
    char const *const aszColumnas[] = {"\"Correa \" + #B", "#A", "formatNumber(#N, 2)", "#N % 10", "formatNumber(#A * #N, 2)"};
    int x = 0;
    for (char const *pszColumna : aszColumnas) {
        lista.Texto(lista.pDetalle, pszColumna, {x, 0, 110, 20});
        // Columns are 110 wide and start 120 apart, which leaves a gap of 10.
        x += 120;
    }
    const auto informe = [&](unsigned int nCuantas) {
        VCProcesadorListaClient *pLista = lista.Lista();
        pLista->m_pTabladir->Recortar(0, nCuantas);
        VCImpresorInformes impresor(pLista);
        if (!impresor.InitPrinterModeFile(carpeta.filePath("informe.pdf")) || !impresor.Run())
            qFatal("not printed");
    };
    informe(nLineas / 10);
    const long nPocas = MemoriaMaxima();
    informe(nLineas);
    // The first figure was taken after 4,000 lines, the second after 40,000. A ratio of 1.05 means
    // 5% more memory at the peak.
    Muestra("report: memory for 10 times the pages", double(MemoriaMaxima()) / nPocas, 1.05);

    // For the QTextDocument the texts are computed before the measurement.
    QVector<QStringList> textos;
    const std::unique_ptr<VCProcesadorListaClient> pLista(lista.Lista());
    for (unsigned int nDir : pLista->GetTabladir()) {
        pLista->LeerFicha(nDir);
        QStringList linea;
        for (char const *pszColumna : aszColumnas)
            linea.append(pLista->CalcularValor(VCFormula(pszColumna)).GetTexto());
        textos.append(linea);
    }
    const auto imprime = [&](QTextDocument &documento) {
        QPdfWriter pdf(carpeta.filePath("documento.pdf"));
        documento.print(&pdf);
    };
    const auto parrafos = [&] {
        QString szTexto;
        for (QStringList const &linea : qAsConst(textos))
            szTexto += linea.join('\t') + '\n';
        QTextDocument documento;
        documento.setPlainText(szTexto);
        imprime(documento);
    };
    const auto tabla = [&] {
        QTextDocument documento;
        // Building the table belongs to the measured time: 40,000 rows of 5 cells are 200,000
        // insertions.
        QTextTable *pTabla = QTextCursor(&documento).insertTable(textos.size(), 5);
        for (int nFila = 0; nFila < textos.size(); nFila++) {
            for (int i = 0; i < 5; i++)
                pTabla->cellAt(nFila, i).firstCursorPosition().insertText(textos[nFila][i]);
        }
        imprime(documento);
    };
    const auto nuestro = [&] { informe(nLineas); };
    // Lines with tabs need no layout of columns, so both spend most of the time in Qt's PDF engine.
    Muestra("report: times as fast as a QTextDocument, as lines with tabs", 1 / MideRazon(nuestro, parrafos, 3), 2, true);
    // MideRazon gives the report's time over the document's, so the inverse tells how many times
    // as fast the report is: 0.1 becomes 10.
    Muestra("report: times as fast as a QTextDocument, as a table", 1 / MideRazon(nuestro, tabla, 1), 10, true);
    return 0;
}
