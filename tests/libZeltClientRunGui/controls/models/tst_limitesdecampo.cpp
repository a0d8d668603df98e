// Types, pastes and composes random text in the editors of alphabetic fields. An editor must contain exactly what its field
// can store, and input that the field can't store must change nothing.
#include "azar.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/diccionario.h"
#include "controls/models/limitesdecampo.h"
#include "libZeltBasica/processes/tablaprueba.h"
#include "records/codecscampo.h"
#include "records/vcregistro.h"
#include "shell/browsers/vceditbrowsertexto.h"
#include "shell/browsers/vfilepatheditbrowser.h"
#include <QApplication>
#include <QClipboard>
#include <QDialog>
#include <QLineEdit>
#include <QPlainTextEdit>
#include <QRandomGenerator>
#include <QTextEdit>
#include <QtTest>

using ECampo = EMITipoCampo;

// The slots share one table with a field per alphabetic type. initTestCase creates the fields and
// QtTest runs the slots in the order of declaration, so a length that one slot changes stays
// changed for the slots after it.
class tst_LimitesDeCampo : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void alAzar_data();
    void alAzar();
    void signos();
    void pegadoDeshecho();
    void sendas();
    void ficheros();
    void mascara();
    void dialogo();

private:
    template <typename Editor> bool Teclea(VCMapObjeto const *pCampo, quint32 nSemilla);
    // Returns the text as a record returns it after storing, without blanks at both ends.
    // Alfa64 and Alfa40 change some letters.
    static QString Guardado(VCMapObjeto const *pCampo, QString const &szTexto)
    {
        VCRegistro registro(pCampo->GetObjetoPadre());
        QString szGuardado;
        const int nCampo = pCampo->GetObjetoPadre()->LocalizaObjeto(pCampo);
        registro.SetCampo(nCampo, szTexto);
        registro.GetCampo(nCampo, szGuardado);
        return szGuardado.trimmed();
    }
    // Decides whether the field can hold the text, by storing it in a record and reading it back.
    // Blanks at both ends are left out of the comparison, because Guardado trims them.
    static bool Cabe(VCMapObjeto const *pCampo, QString const &szTexto)
    {
        QString szEsperado = szTexto;
        if (GetTipoCampo(pCampo) == ECampo::Alfa64 || GetTipoCampo(pCampo) == ECampo::Alfa40) {
            // These two types store capitals, and drop the accent of á and é but keep ñ: "José"
            // has to come back as "JOSE". toUpper alone would give "JOSÉ", so the accents go
            // first.
            const QString szDesde = QStringLiteral("áéñ"), szHasta = QStringLiteral("AEÑ");
            for (int i = 0; i < szDesde.size(); i++)
                szEsperado.replace(szDesde.at(i), szHasta.at(i));
            szEsperado = szEsperado.toUpper();
        }
        // Blanks at the end don't count towards the length, but blanks at the start do. With a
        // length of 12, ten letters and five final blanks fit, while five blanks followed by ten
        // letters don't.
        const int nBlancos = QRegularExpression("\\s*$").match(szTexto).capturedLength();
        return Guardado(pCampo, szTexto) == szEsperado.trimmed() && szTexto.size() - nBlancos <= GetLongitudCampoEnMemoria(pCampo);
    }

    // Always returns false, so that a caller can record the failure and leave in one statement.
    bool Falla(QStringList const &diario, QString const &szPorQue)
    {
        // With fewer than six steps the start would be negative: 3 - 6 gives -3, which qMax turns
        // into 0.
        m_szFalta = diario.mid(qMax(0, diario.size() - 6)).join('\n') + "  " + szPorQue;
        return false;
    }

    TablaPrueba m_tabla;
    QString m_szFalta;                                    // last steps before a failure, and its reason
    // Initialised from m_tabla, so it must stay declared after it.
    VCMapObjeto *const m_pTabla = m_tabla.pTabla;
};

// These overloads let Teclea treat the three editors alike. For a QLineEdit the compiler prefers
// the plain function to the template; the two text boxes get the template.
static QString Texto(QLineEdit const &linea) { return linea.text(); }
template <typename Caja> static QString Texto(Caja const &caja) { return caja.toPlainText(); }
static void Muestra(QLineEdit &linea, QString const &szTexto) { linea.setText(szTexto); }
template <typename Caja> static void Muestra(Caja &caja, QString const &szTexto) { caja.setPlainText(szTexto); }
static QPair<int, int> Seleccion(QLineEdit const &linea) { return {linea.selectionStart(), linea.selectedText().size()}; }
template <typename Caja> static QPair<int, int> Seleccion(Caja const &caja)
{
    const QTextCursor cursor = caja.textCursor();
    // QLineEdit reports -1 as the start when nothing is selected. The text boxes must give the
    // same value, because Teclea compares and uses both in the same way.
    return {cursor.hasSelection() ? cursor.selectionStart() : -1, cursor.selectedText().size()};
}
static int Cursor(QLineEdit const &linea) { return linea.cursorPosition(); }
template <typename Caja> static int Cursor(Caja const &caja) { return caja.textCursor().position(); }

void tst_LimitesDeCampo::initTestCase()
{
    // The order of the types matters: sendas uses the value of the type as an index into the
    // table's list of fields. The lengths are short, so that a few pieces of text reach the limit.
    for (const ECampo eTipo : {ECampo::Alfa256, ECampo::Alfa128, ECampo::Alfa64, ECampo::Alfa40, ECampo::AlfaLatin1, ECampo::AlfaUTF16})
        SetLongitudCampo(CrearCampo(m_pTabla, eTipo), eTipo == ECampo::AlfaUTF16 ? 24 : eTipo == ECampo::Alfa128 ? 14 : 12);
}

void tst_LimitesDeCampo::alAzar_data()
{
    QTest::addColumn<int>("campo");
    // The column holds the position of the field in the list, and the name of the row shows the
    // number of its type.
    for (int n = 0; n < m_pTabla->GetSublista(EMITipoMapObjeto::Campo)->size(); n++)
        QTest::addRow("type %d", int(GetTipoCampo(m_pTabla->GetSublista(EMITipoMapObjeto::Campo)->at(n)))) << n;
}

// Makes 40 random changes in an editor and predicts the text after each one. If Cabe accepts the
// predicted text, the editor must show it, otherwise the editor must show the text from before the
// step. The seed determines every choice, so a failure can be repeated.
template <typename Editor> bool tst_LimitesDeCampo::Teclea(VCMapObjeto const *pCampo, quint32 nSemilla)
{
    // Some pieces have a separate combining accent, a character made of two UTF-16 units, or a
    // line break. U+FA19 has a canonical equivalent, so a complete Unicode normalization would
    // replace it; the prediction below keeps it.
    static const QStringList trozos {"a", "B", "7", " ", "é", "ñ", "@", "王", "王芳", "€", "’", "e\u0301", "José", "Jose\u0301", "n\u0303", "\U0001f600",
                                     "\uFA19", "González y Hermanos, S.L.", "Smith & Sons", "X1\n"};
    constexpr bool bLinea = std::is_same<Editor, QLineEdit>::value;
    QRandomGenerator azar(nSemilla);
    Editor editor;
    // QLineEdit has no such method, so the branch must be discarded at compile time. Without rich
    // text, a paste inserts plain characters.
    if constexpr (std::is_same<Editor, QTextEdit>::value)
        editor.setAcceptRichText(false);
    PonLimitesDeCampo(&editor, pCampo);
    // Setting the text also empties the undo history, which makes "A" the state that the undos at
    // the end must reach.
    Muestra(editor, "A");                                 // sets the text as a form does
    editor.show();
    QStringList diario;
    for (int n = 0; n < 40; n++) {
        const QString szAntes = Texto(editor), szTrozo = trozos.at(azar.bounded(trozos.size()));
        if (azar.bounded(3) == 0)
            QTest::keyClick(&editor, Qt::Key_A, Qt::ControlModifier);
        // Up to three moves, to the left twice as often as to the right. Half of them hold Shift
        // and so extend or reduce the selection.
        for (int i = azar.bounded(4); i > 0; i--)
            QTest::keyClick(&editor, azar.bounded(3) ? Qt::Key_Left : Qt::Key_Right, azar.bounded(2) ? Qt::ShiftModifier : Qt::NoModifier);
        const auto seleccion = Seleccion(editor);
        // A new piece replaces the selection, or goes in at the cursor if there is none.
        const int nDesde = seleccion.second ? seleccion.first : Cursor(editor);
        const bool bTieneComillas = GetTipoCampo(pCampo) == ECampo::Alfa256 || GetTipoCampo(pCampo) == ECampo::AlfaUTF16;
        const QString szPegado = QString(szTrozo).replace("e\u0301", "é").replace("n\u0303", "ñ").replace("’", bTieneComillas ? "’" : "'");
        QString szEsperado = QString(szAntes).replace(nDesde, seleccion.second, szPegado);
        // A line editor drops a line break at the very end and shows the others as blanks. "X1\n"
        // pasted after "A" gives "AX1", but pasted before it gives "X1 A".
        if (bLinea)
            szEsperado = (szEsperado.endsWith('\n') ? szEsperado.chopped(1) : szEsperado).replace('\n', ' ');
        // 0 types, 1 composes, 2 undoes, 3 and 4 paste. A piece longer than one unit can't be
        // typed as one key, so with 0 it's pasted too.
        const int nComo = azar.bounded(5);
        if (nComo == 0 && szTrozo.size() == 1) {
            QTest::sendKeyEvent(QTest::Click, &editor, Qt::Key_unknown, szTrozo, Qt::NoModifier);
        } else if (nComo == 1) {
            // An input method first shows provisional letters and then commits the word. Half of
            // the time an empty event removes the letters before the word comes. Neither way may
            // change the result, and a refused word must bring back the selection that the
            // composition replaced.
            QInputMethodEvent letras("wang", {}), nada, palabra;
            QApplication::sendEvent(&editor, &letras);
            if (azar.bounded(2))
                QApplication::sendEvent(&editor, &nada);
            palabra.setCommitString(szTrozo);
            QApplication::sendEvent(&editor, &palabra);
        } else if (nComo == 2) {
            QTest::keyClick(&editor, Qt::Key_Z, Qt::ControlModifier);
            // The result of an undo isn't predicted here. The check below still demands that the
            // field can store it.
            szEsperado = Texto(editor);
        } else {
            QApplication::clipboard()->setText(szTrozo);
            QTest::keyClick(&editor, Qt::Key_V, Qt::ControlModifier);
        }
        const bool bJunta = !bLinea && szEsperado.contains('\n')          // these types would join the lines
            && (GetTipoCampo(pCampo) == ECampo::Alfa128 || GetTipoCampo(pCampo) == ECampo::Alfa64 || GetTipoCampo(pCampo) == ECampo::Alfa40);
        const bool bCabe = !bJunta && Cabe(pCampo, szEsperado);
        diario += QString("%1 '%2' in '%3' over %4+%5: '%6'").arg(nComo).arg(szTrozo, szAntes).arg(nDesde).arg(seleccion.second).arg(Texto(editor));
        // After a refusal a line editor must also have its old selection. For the text boxes just
        // the text is compared.
        if (Texto(editor) != (bCabe ? szEsperado : szAntes) || (!bCabe && bLinea && Seleccion(editor) != seleccion))
            return Falla(diario, bCabe ? "should be " + szEsperado : "should be as it was");
        // Measured from the end, the cursor's place doesn't depend on how long the inserted piece
        // became. If "José" replaces the "B" of "AB7", one character follows the cursor both
        // before (3 - 1 - 1) and after (6 - 5).
        if (bCabe && nComo != 2 && Texto(editor).size() - Cursor(editor) != szAntes.size() - nDesde - seleccion.second)
            return Falla(diario, QString("the cursor is at %1").arg(Cursor(editor)));
        // A paste must be a single undo step, even where it replaced a selection or some
        // characters were converted.
        if (nComo > 2 && azar.bounded(3) == 0 && Texto(editor) != szAntes) {
            QTest::keyClick(&editor, Qt::Key_Z, Qt::ControlModifier);
            if (Texto(editor) != szAntes)
                return Falla(diario, "undone: " + Texto(editor));
        }
    }
    // More undos than the 40 steps need. Once the history is empty, the rest do nothing.
    for (int n = 0; n < 100; n++)
        editor.undo();
    if (Texto(editor) != "A")
        return Falla(diario, "can't be undone any further");
    return true;
}

void tst_LimitesDeCampo::alAzar()
{
    QFETCH(int, campo);
    VCMapObjeto const *pCampo = m_pTabla->GetSublista(EMITipoMapObjeto::Campo)->at(campo);
    for (const quint32 n : AlAzar::Semillas(60)) {
        // The first editor that fails stops the chain, so m_szFalta describes that one.
        const bool bBien = Teclea<QLineEdit>(pCampo, n) && Teclea<QTextEdit>(pCampo, n) && Teclea<QPlainTextEdit>(pCampo, n);
        QVERIFY2(bBien, qPrintable(QStringLiteral("SEMILLA=%1: %2").arg(n).arg(m_szFalta)));
    }
}

// Text from a word processor contains typographic characters. Each type of field keeps those that it can
// store, and replaces or refuses the others.
void tst_LimitesDeCampo::signos()
{
    const QString szPegado = QStringLiteral("’–“l·l”×…");
    // The nine pasted characters become eleven where the ellipsis turns into three points. Alfa40
    // refuses the paste, so the selected "e antes" remains and the text is still "de antes".
    const QMap<ECampo, QString> quedan {{ECampo::Alfa256, "’-“l·l”×…"}, {ECampo::Alfa128, "'-\"l.l\"x..."}, {ECampo::Alfa64, "'-\"l.l\"x..."},
                                        {ECampo::Alfa40, "e antes"}, {ECampo::AlfaLatin1, "'-\"l·l\"×..."}, {ECampo::AlfaUTF16, szPegado}};
    for (const ECampo eTipo : quedan.keys()) {
        QLineEdit linea;
        PonLimitesDeCampo(&linea, GetCampo(m_pTabla, int(eTipo)));
        linea.setText("O’B");
        QCOMPARE(linea.text(), QString("O’B"));           // a text that the program sets stays as it is
        linea.setText("de antes");
        linea.setSelection(1, 7);
        linea.insert(szPegado);
        QCOMPARE(linea.text(), "d" + quedan[eTipo]);
        linea.undo();
        QCOMPARE(linea.selectedText(), QString("e antes"));
        // This removes the selection and puts the cursor at the end, so the next insertion
        // replaces nothing and its undo has no selection to restore.
        linea.end(false);
        linea.insert("’");
        linea.undo();
        QCOMPARE(linea.text(), QString("de antes"));
        QVERIFY(!linea.hasSelectedText());                // so that the user can continue typing
    }
}

// The pasted text ends with a line break.
void tst_LimitesDeCampo::pegadoDeshecho()
{
    QLineEdit linea;
    PonLimitesDeCampo(&linea, m_pTabla->GetSublista(EMITipoMapObjeto::Campo)->first());
    linea.setText("de antes");
    linea.show();
    for (char const *pszPegado : {"dos\n", "tres\t\n"}) {
        QTest::keyClick(&linea, Qt::Key_A, Qt::ControlModifier);
        QTest::keyClicks(&linea, "uno");
        QApplication::clipboard()->setText(pszPegado);
        QTest::keyClick(&linea, Qt::Key_A, Qt::ControlModifier);
        QTest::keyClick(&linea, Qt::Key_V, Qt::ControlModifier);
        // The final line break disappears, but the tab before it stays.
        QCOMPARE(linea.text(), QString(pszPegado).remove('\n'));
        // setText would clear this flag and the undo history, so a paste must not be carried out
        // with it.
        QVERIFY(linea.isModified());
        QTest::keyClick(&linea, Qt::Key_Z, Qt::ControlModifier);
        // One undo brings back the typed word that the paste replaced.
        QCOMPARE(linea.text(), QString("uno"));
    }
}

// A path is inserted completely or not at all. Its accents stay encoded as in the file's name.
void tst_LimitesDeCampo::sendas()
{
    const QString szChina = QStringLiteral("/home/wang/文档/报告.pdf"), szSueltos = QStringLiteral("/Jose\u0301");
    for (const bool bUtf16 : {false, true}) {
        VCMapObjeto *pCampo = m_pTabla->GetSublista(EMITipoMapObjeto::Campo)->at(int(bUtf16 ? ECampo::AlfaUTF16 : ECampo::AlfaLatin1));
        // The paths need more than the 12 or 24 that initTestCase set. The new length also applies
        // in the slots that follow.
        SetLongitudCampo(pCampo, 80);
        VFilePathEditBrowser senda;
        PonLimitesDeCampo(senda.GetEditor(), pCampo, true);
        senda.insert("/tmp");
        QCOMPARE(senda.maxLength(), GetLongitudCampoEnMemoria(pCampo));
        for (QString const &szSenda : {szChina, szSueltos}) {
            senda.selectAll();
            senda.insert(szSenda);
            // The Latin-1 field can store neither the Chinese characters nor a separate accent, so
            // "/tmp" survives both attempts.
            QCOMPARE(senda.text(), bUtf16 ? szSenda : "/tmp");
        }
    }
}

// File managers copy the URL of a file, some with a line break. Pasted, its path replaces the whole text. This
// also works for variables, which have no field.
void tst_LimitesDeCampo::ficheros()
{
    for (VCMapObjeto const *pCampo : {GetCampo(m_pTabla, int(ECampo::Alfa128)), static_cast<VCMapObjeto *>(nullptr)}) {
        QLineEdit senda;
        PonLimitesDeCampo(&senda, pCampo, true);
        // The second text is itself a URL. setText leaves it as it is, and an undo must return it
        // in that form, not as a path.
        for (QString const szAntes : {"/de antes", "file:///mis/a%203.pdf"}) {
            for (char const *pszFichero : {"file:///Nota nº 3.pdf", "file:///Nota%20n%C2%BA%203.pdf", "file:///Nota nº 3.pdf\r\n"}) {
                // The cursor at the start, inside and at the end: the place must make no
                // difference.
                for (const int nDonde : {0, 4, szAntes.size()}) {
                    senda.setText(szAntes);
                    senda.setCursorPosition(nDonde);
                    senda.insert(pszFichero);
                    QCOMPARE(senda.text(), QString("/Nota nº 3.pdf"));
                    senda.undo();
                    QCOMPARE(senda.text(), szAntes);
                }
            }
        }
        senda.setCursorPosition(11);                // the URL becomes a path; the cursor keeps its place
        senda.insert("4");
        QCOMPARE(senda.text(), QString("/mis4/a 3.pdf"));
        senda.setCursorPosition(0);
        senda.insert("file:///b.pdf");
        QCOMPARE(senda.text(), QString("/b.pdf"));
    }
}

// The blanks of an input mask aren't part of the text.
void tst_LimitesDeCampo::mascara()
{
    QLineEdit linea;
    linea.setInputMask("000-000-000-000-000;_");
    PonLimitesDeCampo(&linea, GetCampo(m_pTabla, int(ECampo::Alfa40)));
    QTest::keyClicks(&linea, "123456");
    // The full mask has 19 places, more than the field's length of 12. Without its blanks the text
    // is six digits and four hyphens, 10 characters, so it fits.
    QCOMPARE(linea.text(), QString("123-456---"));
}

// The dialog for a cell's text has the same limits as the cell.
void tst_LimitesDeCampo::dialogo()
{
    VCEditBrowserTexto celda;
    celda.SetLimites([this](QTextEdit *pTexto) { PonLimitesDeCampo(pTexto, GetCampo(m_pTabla, int(ECampo::Alfa256))); });
    celda.SetTexto("Taller");
    celda.show();
    // onPressBrowser doesn't return until the dialog closes, so the input must be scheduled before
    // the call. It then runs in the dialog's own event loop.
    QTimer::singleShot(0, &celda, [] {
        auto *pDialogo = static_cast<QDialog *>(QApplication::activeModalWidget());
        auto *pTexto = pDialogo->findChild<QTextEdit *>();
        pTexto->selectAll();
        pTexto->insertPlainText("García");
        // This would make nine characters, short enough, but the type can't store them. The next
        // piece can be stored, but would make 17 characters where 12 fit. Both are refused whole.
        pTexto->insertPlainText(" 王芳");
        pTexto->insertPlainText(" y Hermanos");
        pDialogo->accept();
    });
    celda.onPressBrowser();
    QString szTexto;
    celda.GetTexto(szTexto);
    QCOMPARE(szTexto, QString("García"));
}

QTEST_MAIN(tst_LimitesDeCampo)
#include "tst_limitesdecampo.moc"
