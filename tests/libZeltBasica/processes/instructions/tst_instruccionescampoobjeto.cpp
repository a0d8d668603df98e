/*
 * Runs short scripts that import, export, measure and clear the object fields of one record, then
 * checks the script's variables and the files on disk. init lays out a folder with sample files, a
 * table with five fields and a processor that holds the record. Corre turns text into a process
 * and runs it on that processor, and Valores joins the results in A, B and C. The processor and
 * its record last for a whole test function or data row, so one call of Corre can export what an
 * earlier one imported.
 */
#include "boxes/registry/vcmapestibador.h"
#include "ficheros.h"
#include "model/values/vccampoobjeto.h"
#include "libZeltBasica/processes/procesadorprueba.h"
#include "libZeltBasica/processes/tablaprueba.h"
#include <QBuffer>
#include <QImage>
#include <QTemporaryDir>
#include <QtTest>

class tst_InstruccionesCampoObjeto : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void cleanup();
    void idaYVuelta();
    void fotoDeLado();
    void loQueFalla_data();
    void loQueFalla();
    void discoLleno();
    void formulaDinamica_data();
    void formulaDinamica();
    void limpiar();

private:
    void Corre(QByteArray const &baProceso);
    QString Valores() const;
    VCCampoObjeto *Contenido(char const *szID) { return m_procesador->m_pFicha->m_pRegistro->GetCampoObjeto(VCIdentificadorPrimario(szID)); }

    std::unique_ptr<QTemporaryDir> m_carpeta;
    std::unique_ptr<TablaPrueba> m_tabla;                  // fields: COD, and an object field of each kind (DIB, TXT, BIN, FOR)
    std::unique_ptr<FichaProcesadorPrueba> m_procesador;
};

void tst_InstruccionesCampoObjeto::init()
{
    m_carpeta = std::make_unique<QTemporaryDir>();
    m_tabla = std::make_unique<TablaPrueba>();
    m_tabla->Campo("COD", EMITipoCampo::Alfa256, 10);
    const QList<QPair<char const *, EMITipoCampoObjeto>> campos {{"DIB", EMITipoCampoObjeto::Dibujo}, {"TXT", EMITipoCampoObjeto::Texto},
                                                                  {"BIN", EMITipoCampoObjeto::Binario}, {"FOR", EMITipoCampoObjeto::Formula}};
    // The order of creation numbers the fields: COD is 0, DIB 1, TXT 2, BIN 3 and FOR 4.
    // formulaDinamica addresses FOR by its number, so a field inserted here would break it.
    for (auto const &campo : campos)
        ::GetCampo(m_tabla->pTabla, m_tabla->Campo(campo.first, EMITipoCampo::Objeto))->SetDataPropiedad(FilaCampo::TipoDeObjeto, static_cast<signed char>(campo.second));
    m_procesador = std::make_unique<FichaProcesadorPrueba>(m_tabla->pTabla);
    QImage imagen(40, 30, QImage::Format_RGB32);
    imagen.fill(Qt::red);
    QVERIFY(imagen.save(m_carpeta->filePath("dibujo.png")));
    // "bytes" is built with an explicit length of 5, because it starts with a null byte and would
    // otherwise end up empty.
    const QList<QPair<char const *, QByteArray>> ficheros {{"texto", "año\n2"}, {"bytes", QByteArray("\0\x01\xFF\r\n", 5)}, {"vacio", ""}};
    for (auto const &par : ficheros) {
        QFile fichero(m_carpeta->filePath(par.first));
        QVERIFY(fichero.open(QIODevice::WriteOnly) && fichero.write(par.second) == par.second.size());
    }
}

void tst_InstruccionesCampoObjeto::cleanup()
{
    // The processor was built on the table's pointer, so it has to go before the table.
    m_procesador.reset();
    m_tabla.reset();
    m_carpeta.reset();
}

// Runs a process. @ stands for the test's folder.
void tst_InstruccionesCampoObjeto::Corre(QByteArray const &baProceso)
{
    VCMapObjeto *pProceso = m_tabla->pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
    CreaVariable(pProceso, "T", EMITipoVariable::Alfabetico);
    for (char const *sz : {"A", "B", "C"})
        CreaVariable(pProceso, sz, EMITipoVariable::Numerico);
    // The replacement works on a copy, as replace changes its object. In the folder /tmp/x,
    // "@d.bmp" turns into "/tmp/x/d.bmp". Every @ is replaced, so a script can't use the character
    // for anything else.
    EscribeProceso(pProceso, QByteArray(baProceso).replace('@', m_carpeta->path().toUtf8() + '/'));
    m_procesador->InitObjetoMain(pProceso);
    // Starting A at 7 separates an instruction that writes 0 on failure from one that leaves its
    // variable alone.
    m_procesador->m_pRunVariables->SetDato(VCIdentificadorPrimario("A"), 7);
    // QVERIFY returns from Corre only. After a failure here, the calling test goes on with its own
    // checks.
    QVERIFY(m_procesador->EjecutarProceso(pProceso, nullptr, nullptr));
}

QString tst_InstruccionesCampoObjeto::Valores() const
{
    QStringList valores;
    for (char const *sz : {"A", "B", "C"})
        valores.append(m_procesador->m_pRunVariables->GetDato(VCIdentificadorPrimario(sz))->GetTexto());
    return valores.join(' ');
}

static QByteArray Lee(QString const &szSenda)
{
    QFile fichero(szSenda);
    // The placeholder tells a file that can't be opened from an empty one.
    return fichero.open(QIODevice::ReadOnly) ? fichero.readAll() : QByteArray("(none)");
}

void tst_InstruccionesCampoObjeto::idaYVuelta()
{
    Corre("ImportarDibujo | DIB | \"@dibujo.png\" | A\nImportarTexto | TXT | \"@texto\" | B\nImportarBinario | BIN | \"@bytes\" | C");
    QCOMPARE(Valores(), QString("1 1 1"));
    QVERIFY(Contenido("DIB")->HaCambiado() && Contenido("BIN")->HaCambiado());
    Corre("ExportarDibujo | DIB | \"@d.bmp\" | A\nExportarTexto | TXT | \"@t\" | B\nExportarBinario | BIN | \"@b\" | C");
    QCOMPARE(Valores(), QString("1 1 1"));
    QCOMPARE(QImage(m_carpeta->filePath("d.bmp")).size(), QSize(40, 30));
    QCOMPARE(Lee(m_carpeta->filePath("t")), QByteArray("año\n2"));
    QCOMPARE(Lee(m_carpeta->filePath("b")), QByteArray("\0\x01\xFF\r\n", 5));
    // The third value is the size in bytes: 40 × 30 pixels at 4 bytes each give 4800.
    Corre("GetAtributosDibujo | DIB | A | B | C");
    QCOMPARE(Valores(), QString("40 30 4800"));
    Corre("ImportarTexto | COD | \"@texto\" | A");         // COD is an ordinary field, not an object field
    QCOMPARE(static_cast<FichaPrueba *>(m_procesador->m_pFicha)->Texto(0), QString::fromUtf8("año\n2"));
    // The byte F1 is ñ in Latin-1, but followed by "a" it isn't valid UTF-8, so the import has to
    // fall back to Latin-1. The literal is split because "a" would otherwise count as another
    // hexadecimal digit.
    QVERIFY(EscribeFichero(m_carpeta->filePath("latino"), "Pe\xF1""a"));
    Corre("ImportarTexto | COD | \"@latino\" | A");
    QCOMPARE(static_cast<FichaPrueba *>(m_procesador->m_pFicha)->Texto(0), QString::fromUtf8("Peña"));
}

void tst_InstruccionesCampoObjeto::fotoDeLado()
{
    QBuffer foto;
    QVERIFY(QImage(m_carpeta->filePath("dibujo.png")).save(&foto, "JPG"));
    // The array's closing null is part of the data: it completes the last four-byte offset. That
    // makes 36 bytes, and the length field holds 0x22 = 34, which leaves out the two bytes of the
    // marker.
    static const char exif[] = "\xFF\xE1\0\x22" "Exif\0\0" "MM\0*\0\0\0\x08" "\0\x01" "\x01\x12\0\x03\0\0\0\x01\0\x06\0\0" "\0\0\0";     // orientation 6
    // The segment goes in after the two bytes that start each JPEG file.
    QVERIFY(EscribeFichero(m_carpeta->filePath("foto.jpg"), QByteArray(foto.data()).insert(2, QByteArray(exif, sizeof exif))));
    Corre("ImportarDibujo | DIB | \"@foto.jpg\"\nGetAtributosDibujo | DIB | A | B");
    // The orientation turns the picture by 90 degrees, so 40 × 30 is reported as 30 × 40. C isn't
    // passed and stays 0.
    QCOMPARE(Valores(), QString("30 40 0"));
}

void tst_InstruccionesCampoObjeto::loQueFalla_data()
{
    QTest::addColumn<QByteArray>("proceso");
    QTest::addColumn<QString>("valores");
    // Each script gets " | A" appended and must turn A from 7 to 0. The exports fail because init
    // gives each row a new record, whose object fields are still empty.
    for (char const *sz : {"ImportarBinario | BIN | \"@vacio\"", "ImportarBinario | BIN | \"@nada\"", "ImportarBinario | TXT | \"@bytes\"", "ImportarBinario | COD | \"@bytes\"",
                           "ImportarBinario | X | \"@bytes\"", "ImportarDibujo | DIB | \"@texto\"", "ImportarDibujo | BIN | \"@dibujo.png\"", "ImportarTexto | TXT | \"@vacio\"",
                           "ImportarTexto | X | \"@texto\"", "ExportarBinario | BIN | \"@f\"", "ExportarTexto | TXT | \"@f\"", "ExportarDibujo | DIB | \"@f.png\"", "ExportarDibujo | X | \"@f.png\""})
        QTest::newRow(sz) << QByteArray(sz) + " | A" << "0 0 0";
    // B = 1 proves that the import worked, so the 0 in A belongs to the export alone.
    QTest::newRow("a format that nobody knows") << QByteArray("ImportarDibujo | DIB | \"@dibujo.png\" | B\nExportarDibujo | DIB | \"@f.xyz\" | A") << "0 1 0";
    QTest::newRow("a folder that isn't there") << QByteArray("ImportarTexto | TXT | \"@texto\" | B\nExportarTexto | TXT | \"@f/f\" | A") << "0 1 0";
    // Without a picture the instruction writes nothing, and A keeps its 7.
    QTest::newRow("attributes of nothing") << QByteArray("GetAtributosDibujo | DIB | A | B | C") << "7 0 0";
}

void tst_InstruccionesCampoObjeto::loQueFalla()
{
    QFETCH(QByteArray, proceso);
    Corre(proceso);
    QTEST(Valores(), "valores");
    // All export targets in the rows begin with f, unlike the files made by init, so a match would
    // be the remains of a failed export.
    QVERIFY(QDir(m_carpeta->path()).entryList({"f*"}).isEmpty());
}

void tst_InstruccionesCampoObjeto::discoLleno()
{
    // /dev/full can be opened, but writing to it fails for lack of space. The error may only show
    // when buffered data is flushed, and the instruction must still report it: A drops from 7 to
    // 0.
    Corre("ImportarDibujo | DIB | \"@dibujo.png\"\nImportarTexto | TXT | \"@texto\"\nImportarBinario | BIN | \"@bytes\"\n"
          "ExportarTexto | TXT | \"/dev/full\" | A\nExportarBinario | BIN | \"/dev/full\" | B");
    QCOMPARE(Valores(), QString("0 0 0"));
}

void tst_InstruccionesCampoObjeto::formulaDinamica_data()
{
    QTest::addColumn<QString>("formula");
    QTest::addColumn<bool>("valida");
    QTest::newRow("none") << "" << true;
    QTest::newRow("right") << "#COD + 1" << true;
    QTest::newRow("wrong") << "#COD +" << false;
    QTest::newRow("a field that the table lacks") << "#NADA" << false;
}

void tst_InstruccionesCampoObjeto::formulaDinamica()
{
    QFETCH(QString, formula);
    ::GetCampo(m_tabla->pTabla, 4)->SetDataPropiedad(FilaCampo::TablaEnlazada, m_tabla->pTabla->GetFullID());
    QCOMPARE(GetIDTablaEnlazada(::GetCampo(m_tabla->pTabla, 4)), m_tabla->pTabla->GetFullID());
    // The field was linked to its own table above, which is where #COD is found and #NADA isn't.
    m_procesador->m_pFicha->SetCampo(4, formula);
    Corre("SetVariableLocal | T | \"x\"\nComprobarFormulaDinamica | FOR | A | T");
    QTEST(Valores().startsWith('1'), "valida");
    // T starts as "x", so a valid formula must actively empty it, and a wrong one must leave some
    // text in it.
    QCOMPARE(m_procesador->m_pRunVariables->GetDato(VCIdentificadorPrimario("T"))->GetTexto().isEmpty(), Valores().startsWith('1'));
}

void tst_InstruccionesCampoObjeto::limpiar()
{
    Corre("ImportarTexto | TXT | \"@texto\" | A");
    // Clears the mark that the import has set, so that the first HaCambiadoCampo gives 0 and the
    // one after the clearing gives 1 on its own account.
    Contenido("TXT")->SetCambiado(false);
    // C is 0 because a cleared field has nothing to export. The last instruction names an unknown
    // field, and the run must still end normally, as Corre checks.
    Corre("HaCambiadoCampo | TXT | A\nLimpiarCampoObjeto | TXT\nHaCambiadoCampo | TXT | B\nExportarTexto | TXT | \"@f\" | C\nLimpiarCampoObjeto | X");
    QCOMPARE(Valores(), QString("0 1 0"));
}

QTEST_MAIN(tst_InstruccionesCampoObjeto)
#include "tst_instruccionescampoobjeto.moc"
