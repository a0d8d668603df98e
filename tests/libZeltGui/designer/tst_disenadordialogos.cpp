/*
 * Works the designer's dialogs through the object names of their widgets, and compares the saved
 * report, the bands on screen and the messages with what is expected. A modal dialog blocks the
 * call that opens it, so AlAbrir() and En() set up the answer first, then open the dialog and wait
 * until the answer has run. Inside the answer, a Forma types, picks and clicks. The tests build
 * their own window or editor, but settings and named SQL connections outlive it, so the tests that
 * add connections to the list clear it at their end.
 */
#include "credenciales.h"
#include "datosprueba.h"
#include "designer/data/verdcustomdatasource.h"
#include "designer/data/verddatasourcetree.h"
#include "designer/data/verdparametereditor.h"
#include "disenadorprueba.h"
#include "report/data/veradizosqldatasource.h"
#include "report/definition/veradizogroup.h"
#include "report/definition/veradizovariable.h"
#include "report/files/veradizosource.h"
#include <QClipboard>
#include <QComboBox>
#include <QDataWidgetMapper>
#include <QDialogButtonBox>
#include <QFileDialog>
#include <QLabel>
#include <QLineEdit>
#include <QListWidget>
#include <QMenu>
#include <QPlainTextEdit>
#include <QRegularExpression>
#include <QScopeGuard>
#include <QSqlDatabase>
#include <QSqlQuery>

// Lets an Orden travel in a test table. It has to stand outside the namespace and before the first
// use as a column.
Q_DECLARE_METATYPE(Orden)

namespace {

// A dialog, whose widgets the test uses by their names.
struct Forma {
    // Not owned. A Forma is just this pointer, so it is copied freely into lambdas but may be used
    // only while the dialog exists.
    QWidget *pDialogo;

    template <class T = QWidget> T *Hijo(char const *szNombre) const
    {
        T *pHijo = pDialogo->findChild<T *>(szNombre);
        // A misspelt name stops the whole program and prints the name. QVERIFY is no help here, as
        // it returns without a value.
        if (!pHijo)
            qFatal("no widget %s", szNombre);
        return pHijo;
    }
    void Escribe(char const *szNombre, QString const &szTexto) const
    {
        // Real key presses reach the widget's own key handling, completers and validators, which
        // setText() would bypass. Selecting all first makes the new text replace the old.
        Hijo(szNombre)->setFocus();
        QTest::keyClick(Hijo(szNombre), Qt::Key_A, Qt::ControlModifier);
        QTest::keyClicks(Hijo(szNombre), szTexto);
    }
    void Elige(char const *szNombre, QString const &szTexto) const
    {
        // setCurrentText() changes the entry, but textActivated is sent only when a user picks
        // one. It is sent by hand so that the dialog's handlers run too.
        Hijo<QComboBox>(szNombre)->setCurrentText(szTexto);
        emit Hijo<QComboBox>(szNombre)->textActivated(szTexto);
    }
    // Reads the property and not a class member, so it serves labels and line edits alike. A
    // widget without a text property gives an empty string.
    QString Texto(char const *szNombre) const { return Hijo(szNombre)->property("text").toString(); }
    // click() does nothing on a disabled button.
    void Pulsa(char const *szNombre) const { Hijo<QAbstractButton>(szNombre)->click(); }
    void Fila(char const *szLista, int nFila) const
    {
        // Rows count in the order of the list's model, so a sorted list gives sorted rows.
        auto *pLista = Hijo<QAbstractItemView>(szLista);
        pLista->setCurrentIndex(pLista->model()->index(nFila, 0));
    }
    void Responde(QDialogButtonBox::StandardButton eBoton) const
    {
        pDialogo->findChild<QDialogButtonBox *>()->button(eBoton)->click();
    }
    void Acepta() const { Responde(QDialogButtonBox::Ok); }
    void Cancela() const { Responde(QDialogButtonBox::Cancel); }
    // After Acepta() this tells whether the dialog refused the input: a refused one is still
    // visible.
    bool Abierta() const { return pDialogo->isVisible(); }

    void NuevaFuente(char const *szTipo) const
    {
        // The click on btnAdd returns only after the choice of type has closed, so the answer has
        // to be in place before it.
        AlAbrirDialogo([szTipo](QWidget *pTipos) {
            Forma {pTipos}.Pulsa(szTipo);
            Forma {pTipos}.Pulsa("btnCreate");
        });
        Pulsa("btnAdd");
    }
};

// Opens a dialog with abre, answers it with responde and returns once the answer has run. It may
// be nested: an answer can call it again for a dialog opened from the first.
template <class Abre, class Respuesta> void AlAbrir(Abre abre, Respuesta responde)
{
    // Shared and copied into the callback, because the answer may run after abre() has returned,
    // and even after this function has given up waiting.
    const auto pRespondido = std::make_shared<bool>(false);
    AlAbrirDialogo([responde, pRespondido](QWidget *pDialogo) {
        pDialogo->activateWindow();
        // Key presses and focus need an active window. If this fails, it leaves only the lambda;
        // the flag stays false and the check at the end fails as well.
        QVERIFY(QTest::qWaitForWindowActive(pDialogo));
        responde(Forma {pDialogo});
        *pRespondido = true;
    });
    abre();
    QTRY_VERIFY(*pRespondido);
}

template <class Respuesta> void En(Disenador &ventana, Orden eOrden, Respuesta responde)
{
    AlAbrir([&] { ventana.Manda(eOrden); }, responde);
}

QString Leido(QString const &szSenda)
{
    // A file that cannot be opened gives an empty text, which the callers' checks for certain
    // contents then report.
    QFile fichero(szSenda);
    fichero.open(QIODevice::ReadOnly);
    return QString::fromUtf8(fichero.readAll());
}

// Returns the bands from top to bottom, as the document shows them.
QString Bandas(VERDDocument const *pDocumento)
{
    // Positions are set by the layout, which may still have events waiting.
    QCoreApplication::processEvents();
    // The map sorts by the y position, so the values come out from top to bottom.
    QMap<int, QString> porAltura;
    for (VERDDesignSection *pBanda : pDocumento->designSections()) {
        const VERadizoSection *pSeccion = pBanda->sectionScene();
        // The bands of a group show the group's ID. A group with header and footer therefore
        // appears twice, as in "PH Group1 g1 D1 Group1 D2".
        porAltura.insert(pBanda->y(), pSeccion->group ? pSeccion->group->groupId() : pSeccion->id);
    }
    return porAltura.values().join(' ');
}

QString CreaBase(QString const &szSenda, QStringList const &ordenes)
{
    {
        // The inner block ends the life of the connection object and its queries before
        // removeDatabase(), which otherwise finds the connection still in use.
        QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE", "crea");
        base.setDatabaseName(szSenda);
        base.open();
        // Building a query from a text runs it at once.
        for (QString const &szOrden : ordenes)
            QSqlQuery(szOrden, base).finish();
    }
    QSqlDatabase::removeDatabase("crea");
    return szSenda;
}

// The small report that many tests start from; its bands read "PH g1 D1 D2". Source a is a child
// of z, and the cross table uses it. Group g1 resets sum2 and w but not sum, and sum is also the
// beginning of sum2, which shows up careless renaming. Each band but D1 holds one label, so
// removing it means losing something drawn.
const QString szPequeno = R"(<VERadizo version='2.20.1' name='n' type='report'>
<datasources>
 <datasource id='z' type='txt' source='static' enabled='true'>1</datasource>
 <datasource id='a' type='txt' source='static' enabled='true' openRole='child' parentID='z'>2</datasource>
</datasources>
<variables>
 <variable id='sum' funcType='sum' scope='group'>z.0</variable><variable id='sum2' funcType='min' scope='group'>z.1</variable>
 <variable id='w' funcType='count' scope='page'>z.0</variable>
</variables>
<pageheader id='PH' height='20'><label id='enCabecera' posX='5' posY='5' width='20' height='5'>x</label></pageheader>
<details>
 <detail id='D1' height='20' datasource='z'><items>
  <crosstab id='cruce' datasource='a' posX='5' posY='5' width='20' height='5'/></items>
  <groups><group id='g1' groupExp='z.0' resetVariables='sum2,w'><groupheader height='20'>
   <label id='enGrupo' posX='5' posY='5' width='20' height='5'>x</label></groupheader></group></groups></detail>
 <detail id='D2' height='20' datasource='z'><items>
  <label id='enDetalle' posX='5' posY='5' width='20' height='5'>x</label></items></detail>
</details></VERadizo>)";

}

class tst_DisenadorDialogos : public QObject
{
    Q_OBJECT

private slots:
    void aceptarSinTocarNoCambiaNada_data()
    {
        QTest::addColumn<Orden>("orden");
        QTest::newRow("data sources") << Orden::DataSources;
        QTest::newRow("variables") << Orden::Variables;
        QTest::newRow("details and groups") << Orden::Details;
        QTest::newRow("page") << Orden::PageSettings;
        QTest::newRow("sections") << Orden::EditSection;
    }
    void aceptarSinTocarNoCambiaNada()
    {
        QFETCH(Orden, orden);
        QString szXml = Leido(DatosPrueba("libZeltGui/report/completo.xml"));
        // Values that lists and number fields may be unable to show as they are, such as font size
        // 13, key column 120 or a margin of 1.234. A dialog that simply reads its fields back
        // would change them.
        const char *const rarezas[][2] = {
            {"type=\"label\"", "type=\"report\""}, {"QSQLITE", "QMARIADB"}, {"port=\"5432\"", "port=\"$P{p}\""},
            {"primaryKeyColumn=\"2\"", "primaryKeyColumn=\"120\""}, {"funcType=\"count\"", "funcType=\"system\""},
            {"<encoding>UTF-8", "<encoding>UTF-16"}, {"<fontname>Inter", "<fontname>Ninguna"}, {"<fontsize>9", "<fontsize>13"},
            {"00,en", "00,xx,yy,en"}, {"90.500", "90.125"}, {"<topmargin>1.5", "<topmargin>1.234"}, {"6.500", "1006.125"},
            {"height=\"5.000\" altBack", "height=\"5.125\" altBack"}, {"datasource2=\"doc\"", "datasource2=\"csv\""}};
        for (auto const &rareza : rarezas) {
            // If the sample file no longer has the text to replace, the test must fail here and
            // not quietly check less.
            QVERIFY2(szXml.contains(rareza[0]), rareza[0]);
            szXml.replace(rareza[0], rareza[1]);
        }
        Disenador ventana;
        VERDDocument *pDocumento = ventana.Abre(szXml);
        const QString szAntes = pDocumento->saveToString();
        // Goes to each row of the list that shares its model with the data mapper and gives the
        // focus to each mapped field. Losing the focus makes a field hand over its value, so an
        // unwanted rewrite would show. A dialog without a mapper is only accepted.
        const auto recorre = [](Forma f) {
            const auto *pMapa = f.pDialogo->findChild<QDataWidgetMapper *>();
            for (QAbstractItemView *pLista : f.pDialogo->findChildren<QAbstractItemView *>()) {
                for (int nFila = 0; pMapa && pLista->model() == pMapa->model() && nFila < pMapa->model()->rowCount(); nFila++) {
                    pLista->setCurrentIndex(pLista->model()->index(nFila, 0));
                    for (QWidget *pCampo : f.pDialogo->findChildren<QWidget *>()) {
                        // mappedSection() returns -1 for a widget that is not mapped.
                        if (pMapa->mappedSection(pCampo) >= 0)
                            pCampo->setFocus();
                    }
                }
            }
            f.Acepta();
        };
        if (orden == Orden::EditSection) {
            // The dialog for a section shows only one, so it is opened once for each.
            for (VERadizoSection *pSeccion : pDocumento->reportDef()->sections())
                AlAbrir([&] { pDocumento->sectionPropDialog(pSeccion); }, recorre);
        } else if (orden == Orden::Details) {
            En(ventana, orden, recorre);
            // This dialog leaves the report unmodified if nothing was touched. Only the second
            // pass below makes it write.
            QVERIFY(!pDocumento->isModified());
            En(ventana, orden, [&](Forma f) {
                f.Pulsa("cbNewPage");                   // changed and changed back, so that the rows are written
                AlAbrir([f] { f.Pulsa("btnGrouping"); }, recorre);
                f.Fila("listView", 1);
                f.Fila("listView", 0);
                f.Pulsa("cbNewPage");
                recorre(f);
            });
        } else {
            En(ventana, orden, recorre);
        }
        // An accepted dialog may mark the report as modified; what must not differ is the saved
        // text. Compared as lists of lines, a failure names the first line that differs.
        QVERIFY(pDocumento->isModified());
        QCOMPARE(pDocumento->saveToString().split('\n'), szAntes.split('\n'));
    }

    void quitarYLuegoDeshacerYPegar_data()
    {
        // elemento is the item that is moved, copied and pasted before its band or source is
        // removed. bandas lists what should remain.
        QTest::addColumn<QString>("elemento");
        QTest::addColumn<QString>("bandas");
        QTest::newRow("page header") << "enCabecera" << "g1 D1 D2";
        QTest::newRow("group header") << "enGrupo" << "PH D1 D2";
        QTest::newRow("group") << "enGrupo" << "PH D1 D2";
        QTest::newRow("detail") << "enDetalle" << "PH g1 D1";
        // Removing D1 takes the band of its group along, so both g1 and D1 are gone.
        QTest::newRow("detail with a group") << "enGrupo" << "PH D2";
        QTest::newRow("data source") << "cruce" << "PH g1 D1 D2";
    }
    void quitarYLuegoDeshacerYPegar()
    {
        QFETCH(QString, elemento);
        QFETCH(QString, bandas);
        const QByteArray caso = QTest::currentDataTag();
        Disenador ventana;
        VERDDocument *pDocumento = ventana.Abre(szPequeno);
        // The scene is needed to open the group and detail dialogs on that very band. After the
        // removal it is not used again.
        auto *pEscena = static_cast<VERDSectionScene *>(ventana.Elemento(elemento)->scene());
        const QPointF centro = ventana.Elemento(elemento)->sceneBoundingRect().center();
        Raton(pEscena).Arrastra(centro, centro + QPointF(30, 0));
        ventana.Manda(Orden::Copy);
        ventana.Manda(Orden::Paste);
        // One step for the drag and one for the paste. Both refer to items that the dialog is
        // about to remove.
        QCOMPARE(pDocumento->undoStack()->count(), 2);

        const Avisos avisos(QMessageBox::Yes);
        // Row 1 is D2. In the other cases the row selected when the dialog opens is the one to
        // remove.
        const auto quita = [&caso](Forma f) {
            if (caso == "detail")
                f.Fila("listView", 1);
            f.Pulsa(caso == "page header" ? "cbPageHeader" : caso == "group header" ? "cbHeader" : "btnRemove");
            // Removing a data source takes effect at once, so Cancel does not bring it back.
            caso == "data source" ? f.Cancela() : f.Acepta();
        };
        // Matches "group header" and "group", but not "detail with a group", which starts with
        // detail.
        if (caso.startsWith("group"))
            AlAbrir([pEscena] { pEscena->mainWindow()->groupSettings(pEscena->document(), pEscena); }, quita);
        else if (caso == "detail")
            AlAbrir([pEscena] { pEscena->mainWindow()->detailsDialog(pEscena->document(), pEscena); }, quita);
        else if (caso == "detail with a group")
            En(ventana, Orden::Details, quita);
        else
            En(ventana, caso == "page header" ? Orden::PageSettings : Orden::DataSources, quita);
        QVERIFY(!avisos.Textos().isEmpty());                 // the dialog asks before it removes drawn items
        QCOMPARE(Bandas(pDocumento), bandas);
        // The undo stack has to be empty by now: its steps would bring back or move items of a
        // band that no longer exists.
        QVERIFY(pDocumento->isModified() && !pDocumento->undoStack()->canUndo());

        ventana.activateWindow();
        QVERIFY(QTest::qWaitForWindowActive(&ventana));
        // Undo, paste, undo, paste. The first undo has nothing to do, and the clipboard still
        // holds the item copied before the removal.
        for (Qt::Key tecla : {Qt::Key_Z, Qt::Key_V, Qt::Key_Z, Qt::Key_V})
            QTest::keyClick(&ventana, tecla, Qt::ControlModifier);
        // In the other cases the band to paste into was removed.
        QCOMPARE(pDocumento->undoStack()->canUndo(), caso == "data source");
        // Aligning, cutting and undoing must also do no harm when the selected item has gone with
        // its band.
        for (Orden eOrden : {Orden::AlignLeft, Orden::Cut, Orden::Undo})
            ventana.Manda(eOrden);
        // Only the cross table names source a in this way. It is gone if D1 was removed; if the
        // source was removed, neither the original nor the pasted copy may still name it.
        QCOMPARE(pDocumento->saveToString().contains("datasource=\"a\""), caso != "data source" && caso != "detail with a group");
    }

    void losHijosSiguenASuPadre()
    {
        Disenador ventana;
        VERadizoDef *pDef = ventana.Abre("<VERadizo version='2.20.1' name='n' type='report'><datasources><datasource id='orden' type='txt'>1</datasource>"
            "<datasource id='orden2' type='txt'>1</datasource><datasource id='linea' type='txt' openRole='child' parentID='orden'>$D{orden.0}</datasource>"
            "</datasources><details><detail datasource='orden'/></details></VERadizo>")->reportDef();
        En(ventana, Orden::DataSources, [](Forma f) {
            f.Fila("listDS", 1);                        // the list is sorted: linea, orden, orden2
            QCOMPARE(f.Texto("dsID"), "orden");
            // The source orden2 also starts with orden, so the rename must take whole names only.
            f.Escribe("dsID", "orden3");
            // The child already shows the new name of its parent while the dialog is open, before
            // anything is accepted.
            f.Fila("listDS", 0);
            QCOMPARE(f.Texto("wParentDataSource"), "orden3");
            f.Acepta();
        });
        QCOMPARE(pDef->dataSource("linea")->parentId(), "orden3");
        QCOMPARE(pDef->dataSource("linea")->specText(), "$D{orden3.0}");
        QCOMPARE(pDef->details().first()->dataSourceId, "orden3");
    }

    void lasVariablesSeRenombranQuitanYAnaden()
    {
        Disenador ventana;
        VERadizoDef *pDef = ventana.Abre(szPequeno)->reportDef();
        // Looks for the exact text "w" at all levels of the tree.
        QTreeWidgetItem *pNodo = ventana.dataSourceTree()->findItems("w", Qt::MatchRecursive).value(0);
        QVERIFY(pNodo);
        const Avisos avisos;
        // Puts the locale back even if a failed comparison leaves the test early; the default
        // locale belongs to the whole process.
        const auto repone = qScopeGuard([anterior = QLocale()] { QLocale::setDefault(anterior); });
        // Spanish writes the decimal comma and groups thousands with a point. That decides how the
        // numbers below are read: "1.500" is 1500, while "1234567.89" has no valid groups and
        // keeps its point as the decimal one.
        QLocale::setDefault(QLocale::Spanish);
        // A double click on a variable opens the dialog at that variable. Removing the last row,
        // w, moves on to sum2.
        AlAbrir([&] { emit ventana.dataSourceTree()->itemDoubleClicked(pNodo, 0); }, [&](Forma f) {
            QCOMPARE(f.Texto("variableID"), "w");
            f.Pulsa("btnRemove");
            QCOMPARE(f.Texto("variableID"), "sum2");
            // For a moment two variables are called sum, so the dialog refuses to close. Renaming
            // the first to sum2 completes the exchange of the two names.
            f.Escribe("variableID", "sum");
            f.Elige("comboFunc", "SUM");                // no longer a minimum, which starts from the largest number
            f.Acepta();
            QVERIFY(f.Abierta());
            f.Fila("tableView", 0);
            f.Escribe("variableID", "sum2");
            f.Escribe("initValue", "1234567.89");
            f.Pulsa("btnAdd");
            QCOMPARE(f.Texto("variableID"), "var2");
            // btnAdd leaves the focus in the ID field with its text selected, so the typed w
            // replaces var2.
            QTest::keyClicks(f.pDialogo->focusWidget(), "w");
            auto *pTabla = f.Hijo<QAbstractItemView>("tableView");
            // Opens the editor of a single cell, the scope of the third variable. The combo inside
            // it must start with the current scope, and Tab hands the choice over to the form.
            pTabla->edit(pTabla->model()->index(2, 3));
            auto *pAmbitos = pTabla->findChild<QComboBox *>();
            QCOMPARE(pAmbitos->currentText(), "Report");
            QTest::keyClick(pAmbitos, Qt::Key_Down);
            QTest::keyClick(pAmbitos, Qt::Key_Tab);
            QCOMPARE(f.Hijo<QComboBox>("comboScope")->currentText(), "Page");
            f.Escribe("initValue", "12 50");
            f.Acepta();
            QVERIFY(f.Abierta());
            f.Escribe("initValue", "1.500");
            // Return in the field must accept the dialog like the OK button.
            QTest::keyClick(f.Hijo("initValue"), Qt::Key_Return);
        });
        // One message for each refused attempt, in that order.
        QCOMPARE(avisos.Textos(), "The ID sum is used more than once. // 12 50 is no number.");
        QStringList variables;
        for (QString const &szId : pDef->variableIdList()) {
            const VERadizoVariable *pVariable = pDef->variable(szId);
            variables << szId << pVariable->expression() << pVariable->scopeToName() << QString::number(pVariable->initValue(), 'f', 2);
        }
        // sum2 is the former sum with its expression z.0, and sum the former sum2. The two spaces
        // after w stand around its empty expression.
        QCOMPARE(variables.join(' '), "sum2 z.0 Group 1234567.89 sum z.1 Group 0.00 w  Page 1500.00");
        QCOMPARE(pDef->variables().size(), 3);

        En(ventana, Orden::Variables, [](Forma f) {
            // One click more than there are variables: the last must find nothing to remove, and
            // the form is then empty and disabled.
            for (int i = 0; i < 4; i++)
                f.Pulsa("btnRemove");
            QVERIFY(!f.Hijo("gbProp")->isEnabled() && f.Texto("variableID").isEmpty());
            f.Pulsa("btnAdd");
            f.Cancela();
        });
        // Cancel restores all three and drops the one just added.
        QCOMPARE(pDef->variableIdList().join(' '), "sum2 sum w");
    }

    void loQueNombraAlgoLoSigueAlCambiarleElNombre()
    {
        Disenador ventana;
        // Names are shared on purpose: a is both a source and a group, and source i hangs on the
        // group while h hangs on the source. The label contains "a.c s" as plain text, which no
        // rename may touch.
        VERDDocument *pDocumento = ventana.Abre(
            "<VERadizo version='2.20.1'><datasources><datasource id='a' type='txt'>c</datasource>"
            "<datasource id='h' type='txt' openRole='child' parentID='a'>1 $D{a.c}</datasource>"
            "<datasource id='i' type='txt' openRole='group' parentID='a'>1</datasource></datasources>"
            "<scripts><script id='f'>1</script></scripts>"
            "<variables><variable id='s' funcType='sum'>a.c</variable></variables>"
            "<details><detail height='50' datasource='a' printWhen='$D{a.c} &lt; $V{s}'><items>"
            "<label>a.c s</label><field ftype='ds' resource='datasource'>a.c</field><field ftype='var' resource='var'>s</field>"
            "<text resource='tpl'>de $D{a.c} y $V{s} &lt;% $S{f} %&gt; $SCAN{a}x$ENDSCAN{}</text>"
            "<barcode resource='tpl' template='true'>$D{MLTXT(a.c)}</barcode></items>"
            "<groups><group id='a' groupExp='YEAR{a.c}' resetVariables='x,s'/></groups></detail></details></VERadizo>");
        const QString szAntes = pDocumento->saveToString();
        En(ventana, Orden::DataSources, [](Forma f) {
            f.Escribe("dsID", "b");
            f.Acepta();
        });
        En(ventana, Orden::Variables, [](Forma f) {
            f.Escribe("variableID", "t");
            f.Acepta();
        });
        En(ventana, Orden::Scripts, [](Forma f) {
            f.Escribe("wScripId", "k");
            f.Acepta();
        });
        // The group dialog opens from within the details dialog, so its answer is nested, and both
        // have to be accepted.
        AlAbrir([&] { ventana.detailsDialog(); }, [](Forma f) {
            AlAbrir([f] { f.Pulsa("btnGrouping"); }, [](Forma grupos) {
                grupos.Escribe("groupID", "m");
                grupos.Acepta();
            });
            f.Acepta();
        });
        QString szEsperado = szAntes;
        // The order of the replacements matters. The group and its child i are done first, while
        // their "a" can be told from the others; each parentID="a" left over then belongs to the
        // source.
        szEsperado.replace("id=\"i\" parentID=\"a\"", "id=\"i\" parentID=\"m\"").replace("<group id=\"a\"", "<group id=\"m\"");
        szEsperado.replace("<script id=\"f\"", "<script id=\"k\"").replace("$S{f}", "$S{k}").replace("$SCAN{a}", "$SCAN{b}");
        // The first replacement also hits the label, so the second puts its text back. In "x,s"
        // the unknown name x stays as it is.
        szEsperado.replace("a.c", "b.c").replace("b.c s<", "a.c s<").replace("$V{s}", "$V{t}").replace("x,s", "x,t").replace(">s<", ">t<");
        szEsperado.replace("parentID=\"a\"", "parentID=\"b\"").replace("datasource=\"a\"", "datasource=\"b\"");
        szEsperado.replace("<datasource id=\"a\"", "<datasource id=\"b\"").replace("<variable id=\"s\"", "<variable id=\"t\"");
        QCOMPARE(pDocumento->saveToString().split('\n'), szEsperado.split('\n'));
        // Makes sure that the replacements above found something, or two unchanged texts could be
        // equal.
        QVERIFY(szEsperado.count("b.c") >= 7 && szEsperado.count("$V{t}") == 2 && szEsperado.count("\"m\"") == 2);
    }

    void lasFuentesSeAnadenYSeComprueban()
    {
        Disenador ventana;
        VERDDocument *pDocumento = ventana.Abre(szPequeno);
        const Avisos avisos;
        En(ventana, Orden::DataSources, [&](Forma f) {
            QCOMPARE(f.Texto("dsID"), "a");
            // A source cannot be its own parent. The dialog answers with a message and stays open,
            // so the next lines can repair the entry.
            f.Escribe("wParentDataSource", "a");
            f.Acepta();
            f.Escribe("wParentDataSource", "z");
            f.NuevaFuente("rbText");
            QCOMPARE(f.Texto("dsID"), "DataSource3");
            // A static text needs no file name, and a source without the child role has no parent
            // to enter.
            QVERIFY(!f.Hijo("filenameurl")->isVisible() && !f.Hijo("wParentDataSource")->isEnabled());
            // Location and role decide what the fields mean: the same two labels now ask for a URL
            // and for a group.
            f.Elige("comboLocation", "Http");
            f.Elige("comboRole", "When group change");
            QCOMPARE(f.Texto("lblFilename") + '|' + f.Texto("lblParentID"), "Http URL|Group ID");
            QVERIFY(f.Hijo("filenameurl")->isVisible() && !f.Hijo("wStaticText")->isEnabled());
            f.Elige("comboLocation", "Static");
            f.Elige("comboRole", "Begining of the report");
            // With # as separator and the first line as header, "uno#dos" gives the columns uno
            // and dos. The tree is searched for dos at the end of the test.
            f.Elige("comboTxtColumnSep", "Custom");
            f.Escribe("delimCharTxt", "#");
            f.Escribe("wStaticText", "uno#dos");
            f.Pulsa("cbColumnHeader");
            // The ID z is taken, so the dialog stays open until another is entered.
            f.Escribe("dsID", "z");
            f.Acepta();
            f.Escribe("dsID", "nueva");
            f.NuevaFuente("rbCustom");
            f.Escribe("customID", "propia");
            // Added and removed again before accepting, this source must leave no trace in the
            // list of IDs.
            f.NuevaFuente("rbXml");
            f.Pulsa("btnRemove");
            f.Acepta();
        });
        QCOMPARE(avisos.Textos(), "Invalid parent ID: a // The ID z is used more than once.");
        QCOMPARE(pDocumento->reportDef()->dataSourceIdList().join(' '), "z a nueva DataSource4");
        QCOMPARE(pDocumento->reportDef()->dataSource("DataSource4")->specText(), "propia");
        QCOMPARE(ventana.dataSourceTree()->findItems("dos", Qt::MatchRecursive).size(), 1);

        En(ventana, Orden::DataSources, [](Forma f) {
            f.NuevaFuente("rbSql");
            f.Cancela();
        });
        // Cancel must also get rid of the object itself, not just leave it out of the list.
        QCOMPARE(pDocumento->reportDef()->findChildren<VERadizoSQLDataSource *>().size(), 0);
    }

    void unaFuentePrestadaSaleDelInformePeroSigueViva()
    {
        // Declared before the window, so it is still alive when the window is destroyed. The
        // window only borrows it.
        VERDCustomDataSource prestada;
        prestada.setID("prestada");
        Disenador ventana;
        ventana.addDataSource(&prestada);
        VERDDocument *pDocumento = ventana.AbreCon("<crosstab id='cruce' datasource='prestada' width='20' height='5'/>");
        // Matches a source or a cross table that names prestada, so two hits mean that the report
        // has both.
        const QRegularExpression nombrada("<(datasource|crosstab) [^>]*prestada");
        QCOMPARE(pDocumento->saveToString().count(nombrada), 2);
        const Avisos avisos(QMessageBox::Yes);
        En(ventana, Orden::DataSources, [](Forma f) {
            // The removal holds even though the dialog is cancelled afterwards. It must take the
            // name out of the cross table too.
            f.Pulsa("btnRemove");
            QVERIFY(!f.Hijo("gbDS")->isEnabled());
            f.Cancela();
        });
        QCOMPARE(avisos.Textos(), "Are you sure to remove datasource prestada?");
        QVERIFY(pDocumento->isModified() && !pDocumento->saveToString().contains(nombrada));
        QCOMPARE(ventana.customDataSources().value("prestada"), &prestada);
        // The object lives on the stack, so it is taken out of this definition before the window
        // goes; deleting it there would be wrong.
        ventana.dummyReportDef()->removeDataSourcesNoDelete();
    }

    void unaConsultaSePruebaYSuClaveNoSeGuarda()
    {
        Disenador ventana;
        VERDDocument *pDocumento = ventana.AbreCon({});
        ventana.addParameter("tope", 1);
        const QString szBase = CreaBase(ventana.Senda("a.db"), {"CREATE TABLE t (n, letra)",
                                                                "INSERT INTO t VALUES (1,'a'),(2,'b'),(3,'c')"});
        const Avisos avisos;
        En(ventana, Orden::DataSources, [&](Forma f) {
            f.NuevaFuente("rbSql");
            f.Pulsa("cbPrivateConn");
            f.Pulsa("cbFwOnly");
            // This driver is not available, so the test of the connection ends in a message and
            // the next lines choose another.
            f.Elige("cDriver", "QSYMSQL");
            f.Pulsa("btnTestConn");
            f.Elige("cDriver", "QSQLITE");
            f.Escribe("cDatabase", "{FILE}" + szBase);
            f.Escribe("cPassword", "secreta");
            f.Pulsa("btnTestConn");
            // The trial connection must be closed and removed as soon as its result is known.
            QVERIFY(QSqlDatabase::connectionNames().isEmpty() && !f.Hijo("tabTester")->isEnabled());

            const QAbstractItemModel *pFilas = f.Hijo<QAbstractItemView>("sqlTestView")->model();
            // The first query finds three rows. The second takes tope = 1 and finds b and c. The
            // third names a column that does not exist.
            for (char const *szConsulta : {"SELECT n FROM t", "SELECT letra FROM t WHERE n > $P{tope}", "SELECT nada FROM t"}) {
                f.Escribe("queryEditor", szConsulta);
                f.Pulsa("btnTestQuery");
            }
            // The clipboard holds the text of the failed query, so it can be pasted elsewhere.
            QVERIFY(f.Hijo("tabTester")->isVisible() && QGuiApplication::clipboard()->text().contains("nada"));
            // The failed query leaves the rows of the second in place. They are read from the last
            // to the first, although the source is set to run forwards only.
            QCOMPARE(pFilas->rowCount(), 2);
            QCOMPARE(pFilas->index(1, 0).data().toString() + pFilas->index(0, 0).data().toString(), "cb");
            f.Escribe("queryEditor", "SELECT letra FROM t");
            f.Acepta();
        });
        QCOMPARE(avisos.Textos(), "Could not load QSYMSQL database driver. // Connection succeded! // SQL Error 1");
        QCOMPARE(ventana.dataSourceTree()->findItems("letra", Qt::MatchRecursive).size(), 1);
        QVERIFY(QSqlDatabase::connectionNames().isEmpty());
        const QString szXml = pDocumento->saveToString();
        // The password and the parameter come from the user and the window; neither may end up in
        // the saved report.
        QVERIFY(szXml.contains("fwOnly=\"true\"") && !szXml.contains("secreta") && !szXml.contains("tope"));
    }

    void losDetallesSeOrdenanYCancelarLosRetira()
    {
        Disenador ventana;
        VERDDocument *pDocumento = ventana.Abre(szPequeno);
        const Avisos avisos(QMessageBox::Yes);
        En(ventana, Orden::Details, [&](Forma f) {
            // The new detail starts with two equal data sources. Apply refuses that with a message
            // until another one is chosen.
            f.Pulsa("btnAdd");
            f.Responde(QDialogButtonBox::Apply);
            QCOMPARE(avisos.Textos(), "Primary and secondary data source must be different.");
            f.Elige("comboDataSource", "a");
            f.Pulsa("btnUp");
            f.Responde(QDialogButtonBox::Apply);
            // Apply shows the result while the dialog is still open: one step up puts Detail3
            // before D2.
            QCOMPARE(Bandas(pDocumento), "PH g1 D1 Detail3 D2");
            // Row 2 is now D2. After its removal Detail3 is the last row, so the height typed next
            // belongs to it.
            f.Fila("listView", 2);
            f.Pulsa("btnRemove");
            f.Responde(QDialogButtonBox::Apply);
            f.Escribe("spHeight", "33");
            QTest::keyClick(f.Hijo("spHeight"), Qt::Key_Return);
        });
        QCOMPARE(Bandas(pDocumento), "PH g1 D1 Detail3");
        QCOMPARE(pDocumento->reportDef()->details().last()->height, 33.0);

        const QString szAntes = pDocumento->saveToString();
        En(ventana, Orden::Details, [](Forma f) {
            f.Pulsa("btnAdd");
            f.Pulsa("btnRemove");
            f.Pulsa("btnAdd");
            // The group is accepted in its own dialog, but its detail is only a proposal.
            // Cancelling the details must take both away.
            AlAbrir([f] { f.Pulsa("btnGrouping"); }, [](Forma grupos) {
                grupos.Pulsa("btnAdd");
                grupos.Acepta();
            });
            f.Cancela();
        });
        QCOMPARE(pDocumento->saveToString(), szAntes);
        QCOMPARE(Bandas(pDocumento), "PH g1 D1 Detail3");

        // Groups are saved or restored with the details, even if their dialog was opened
        // twice and cancelled the second time.
        const auto cambiaGrupos = [&](QDialogButtonBox::StandardButton eBoton) {
            En(ventana, Orden::Details, [eBoton](Forma f) {
                // Opens the grouping dialog from the details dialog f. The std::function lets the
                // two different answers share one helper.
                const auto enGrupos = [f](std::function<void(Forma)> const &cambia) { AlAbrir([f] { f.Pulsa("btnGrouping"); }, cambia); };
                enGrupos([](Forma grupos) {
                    grupos.Escribe("groupID", "otro");
                    grupos.Pulsa("btnAdd");
                    grupos.Acepta();
                });
                // The second visit must show what the first accepted, here the new name otro. Its
                // own changes are cancelled, so of both visits only the first counts.
                enGrupos([](Forma grupos) {
                    grupos.Fila("listGroups", 0);
                    QCOMPARE(grupos.Hijo<QLineEdit>("groupID")->text(), "otro");
                    grupos.Pulsa("btnRemove");
                    grupos.Pulsa("btnAdd");
                    grupos.Pulsa("btnAdd");
                    grupos.Cancela();
                });
                f.Responde(eBoton);
            });
        };
        cambiaGrupos(QDialogButtonBox::Cancel);
        QCOMPARE(pDocumento->saveToString(), szAntes);
        cambiaGrupos(QDialogButtonBox::Ok);
        // otro has only a header. The group added by the first visit has a header and a footer and
        // so appears on both sides of D1.
        QCOMPARE(Bandas(pDocumento), "PH otro Group1 D1 Group1 Detail3");
    }

    // Totals and groups use a single column of their text. There is a message if the text looks like a calculation.
    void unaCuentaDeColumnasSeAvisaAlAceptar()
    {
        // The message quotes the text and offers the form in which it would be calculated.
        const QString szCuenta = "$D{z.0} * $D{z.1}", szAviso = "Of \"" + szCuenta + "\" only $D{z.0} is taken.\nTo calculate, write: <% " + szCuenta + " %>";
        // Each pair holds a text and its message, empty for none. A unit behind one column, a
        // minus sign inside a column name, a calculation without $D and a ready script must pass
        // in silence.
        for (auto const &[szTexto, szAvisado] : {std::pair(szCuenta, szAviso), {QString("$D{z.0} kg"), QString()}, {"$D{z.a-b}", ""}, {"z.0 * 2", ""}, {"<% " + szCuenta + " %>", ""}}) {
            Disenador ventana;
            VERDDocument *pDocumento = ventana.Abre(szPequeno);
            VERadizoGroup *pGrupo = ventana.Detalle()->groups.first();
            const Avisos avisos;
            // The name is bound anew because a lambda cannot capture a structured binding directly
            // in the older language standards.
            En(ventana, Orden::Variables, [&szTexto = szTexto](Forma f) {
                f.Escribe("expression", szTexto);
                f.Acepta();
            });
            QCOMPARE(avisos.Textos(), szAvisado);
            AlAbrir([&] { ventana.groupSettings(pDocumento, static_cast<VERDSectionScene *>(pGrupo->header())); }, [&szTexto = szTexto](Forma f) {
                f.Escribe("wGroupExp", szTexto);
                f.Acepta();
            });
            // The group dialog gives the same message once more, so a warned text now appears
            // twice.
            QCOMPARE(avisos.Textos(), szAvisado.isEmpty() ? QString() : szAvisado + " // " + szAvisado);
            // It is a warning only: the text is kept as typed.
            QCOMPARE(pGrupo->expression(), szTexto);
        }
    }

    void losGruposSeAnidanYReinicianVariables()
    {
        Disenador ventana;
        VERDDocument *pDocumento = ventana.Abre(szPequeno);
        VERadizoGroup *pGrupo = ventana.Detalle()->groups.first();
        const auto abre = [&] { ventana.groupSettings(pDocumento, static_cast<VERDSectionScene *>(pGrupo->header())); };
        AlAbrir(abre, [](Forma f) {
            auto *pVariables = f.Hijo<QListWidget>("listVars");
            QCOMPARE(f.pDialogo->windowTitle(), "Data grouping [D1]");
            // Only sum and sum2 are offered, as w has page scope. sum2 is ticked because g1 resets
            // it. Unchecked is zero, hence the plain negation.
            QVERIFY(pVariables->count() == 2 && !pVariables->item(0)->checkState() && pVariables->item(1)->checkState());
            f.Pulsa("btnAdd");
            pVariables->item(0)->setCheckState(Qt::Checked);
            // The fourth character opens the completion list. Once the word is complete the list
            // has to close by itself.
            f.Escribe("wGroupExp", "%CON");
            QVERIFY(QApplication::activePopupWidget());
            QTest::keyClicks(f.Hijo("wGroupExp"), "ST");
            QVERIFY(!QApplication::activePopupWidget());                // an open popup would take the next click
            // The expression builder returns z.1, which replaces what was typed before.
            AlAbrir([f] { f.Pulsa("btnExpBuild"); }, [](Forma constructor) {
                constructor.Escribe("editor", "z.1");
                constructor.Acepta();
            });
            f.Pulsa("btnUp");
            f.Acepta();
        });
        // Moved up, the new group encloses g1: its header comes before that of g1 and its footer
        // after D1.
        QCOMPARE(Bandas(pDocumento), "PH Group1 g1 D1 Group1 D2");
        const VERadizoGroup *pNuevo = ventana.Detalle()->groups.first();
        // w is still in the list of g1 although the dialog did not show it, so accepting keeps
        // names it cannot offer.
        QCOMPARE(pNuevo->expression() + ' ' + pNuevo->resetVarList() + ' ' + pGrupo->resetVarList(), "z.1 sum sum2,w");
        QCOMPARE(pNuevo->footer()->height, 4.0);

        const Avisos avisos(QMessageBox::No);
        // First the removal is cancelled, then accepted but answered with No. Both must leave two
        // groups. There is only one message, as a cancelled removal has no need to ask.
        for (QDialogButtonBox::StandardButton eBoton : {QDialogButtonBox::Cancel, QDialogButtonBox::Ok}) {
            AlAbrir(abre, [eBoton](Forma f) {
                f.Pulsa("btnRemove");
                if (eBoton == QDialogButtonBox::Cancel)
                    f.Pulsa("btnAdd");
                f.Responde(eBoton);
            });
            QCOMPARE(ventana.Detalle()->groups.size(), 2);
        }
        QCOMPARE(avisos.Textos(), "Are you sure to remove group(s):\ng1?");
    }

    void laPaginaCambiaDePapelBandasEIdiomas()
    {
        Disenador ventana;
        VERDDocument *pDocumento = ventana.Abre(szPequeno);
        const VERadizoPageOption *pPagina = pDocumento->reportDef()->option();
        En(ventana, Orden::PageSettings, [](Forma f) {
            f.Elige("comboPageSize", "A5");
            f.Pulsa("radioL");
            f.Pulsa("cbReportFooter");
            f.Escribe("sbRF", "12");
            f.Pulsa("cbTocInclGH");
            f.Pulsa("cbTocInclDT");
            f.Elige("comboFontSize", "14");
            // The second click must not list en twice. Row 1 is en, the first step puts it at the
            // top, and the next has nowhere to go. The result is "en,00".
            f.Pulsa("btnAdd");
            f.Pulsa("btnAdd");
            f.Fila("listLang", 1);
            f.Pulsa("btnUp");
            f.Pulsa("btnUp");
            f.Acepta();
        });
        // A5 is 148 by 210 mm, and landscape swaps the sides.
        QCOMPARE(pPagina->pageSizeMM(), QSizeF(210, 148));
        QCOMPARE(Bandas(pDocumento), "PH g1 D1 D2 RF");
        QCOMPARE(pDocumento->reportDef()->reportFooter()->height, 12.0);
        QCOMPARE(pPagina->tableOfContentsSectionTypes(), QList<int>({4, 2}));
        QCOMPARE(pPagina->defaultFont().family() + QString::number(pPagina->defaultFont().pointSize()), "Arial14");
        QCOMPARE(pPagina->languages(), "en,00");
        QCOMPARE(ventana.menu(VERDBaseWindow::Menu::Language)->actions().size(), 2);

        const Avisos avisos(QMessageBox::Yes);
        // Each Acepta() but the last is refused with one message, and the lines after it mend just
        // that point. The order of the messages is therefore the order of the checks.
        En(ventana, Orden::PageSettings, [](Forma f) {
            f.Pulsa("cbTocGen");
            f.Escribe("lineEditTocFileName", "/tmp/indice.txt");
            f.Acepta();
            f.Escribe("lineEditTocFileName", "indice.txt");
            // With a custom size only the height is typed. The width of 210 stays from the page
            // chosen before.
            f.Elige("comboPageSize", "CUSTOM");
            f.Escribe("spHeight", "100");
            f.Elige("comboReportType", "Label");
            f.Acepta();
            f.Escribe("wLabelWidth", "60");
            f.Escribe("wLabelHeight", "30");
            f.Acepta();
            f.Escribe("wLabelRows", "2");
            f.Escribe("wLabelColumns", "3");
            f.Acepta();
            f.Pulsa("cbPageHeader");
            f.Pulsa("cbReportFooter");
            f.Acepta();
        });
        // The closing question names only the page header, because nothing is drawn on the report
        // footer.
        QCOMPARE(avisos.Textos(), "Please name the table of contents file without a folder. It is written into " + QDir::tempPath() + ". // "
                                  "Label size must be valid, please set label settings correctly. // Please set the number of label "
                                  "rows and columns. // In label mode the headers and footers are not allowed sections. // "
                                  "All that is drawn on these sections will be removed:\nPage header");
        QCOMPARE(pPagina->pageSizeMM(), QSizeF(210, 100));
        // In label mode the detail takes the height of the label.
        QCOMPARE(ventana.Detalle()->height, 30.0);
    }

    void losTextosPasanAlNuevoIdioma()
    {
        Disenador ventana;
        ventana.AbreCon("<label id='l' width='30' height='9'>Total</label>");
        // The new language is added before the old one is removed, so the label's text has
        // somewhere to go. Losing the old language must not lose "Total".
        En(ventana, Orden::PageSettings, [](Forma f) {
            f.Pulsa("btnAdd");
            f.Fila("listLang", 0);
            f.Pulsa("btnRemove");
            f.Acepta();
        });
        QCOMPARE(ventana.activeDocument()->reportDef()->option()->languages(), "en");
        QCOMPARE(ventana.Elemento("l")->text(), "Total");
    }

    void unaSeccionSeAbreConDobleClic()
    {
        Disenador ventana;
        VERDDocument *pDocumento = ventana.Abre(szPequeno);
        const VERDDesignSection *pBanda = pDocumento->designSection(ventana.Detalle());
        const int nAlto = pBanda->height();
        // The click goes to the viewport of the band, at a point away from the items of D1.
        const auto abre = [pBanda] { QTest::mouseDClick(pBanda->designArea()->viewport(), Qt::LeftButton, {}, {400, 10}); };
        AlAbrir(abre, [](Forma f) {
            QVERIFY(f.Hijo<QLineEdit>("leID")->isReadOnly() && !f.Hijo("cbAnchor")->isEnabled());
            // The focus starts in the height field with its value selected, so 45 replaces 20 and
            // is not added to it.
            QTest::keyClicks(f.pDialogo->focusWidget(), "45");
            f.Escribe("spOrphan", "3");
            f.Escribe("printWhen", "1 > 0");
            f.Acepta();
        });
        QCOMPARE(ventana.Detalle()->height, 45.0);
        // A tolerance for orphans entered in the dialog also switches the way the section breaks.
        QCOMPARE(ventana.Detalle()->breakRole, VERadizoSection::OrphanedTolerance);
        QCOMPARE(ventana.Detalle()->printWhen, "1 > 0");
        QVERIFY(pBanda->height() > nAlto && pDocumento->isModified());
    }

    void unInformeSeAbreDeUnaBaseYLaClaveVaAlLlavero()
    {
        Disenador ventana;
        // The report stands between single quotes in the statement, so its own are turned into
        // double ones, which XML reads the same way.
        const QString szBase = CreaBase(ventana.Senda("a.db"), {"CREATE TABLE informes (id, xml)",
            "INSERT INTO informes VALUES ('42', '" + QString(szPequeno).replace('\'', '"') + "')"});
        const Avisos avisos(QMessageBox::Yes);
        En(ventana, Orden::Connections, [&](Forma f) {
            // Without a connection there is nothing to edit until one is added.
            QVERIFY(!f.Hijo("gbConn")->isEnabled());
            f.Pulsa("btnAdd");
            f.Elige("comboDriver", "QSYMSQL");
            f.Pulsa("btnConnect");
            QVERIFY(f.Texto("lblStatus").contains(">Disconnected"));
            // A connection that cannot be opened may still be accepted; the second visit finds it
            // in the list.
            f.Acepta();
        });
        En(ventana, Orden::Connections, [&](Forma f) {
            f.Pulsa("btnRemove");
            f.Pulsa("btnAdd");                          // the new connection gets the name of the removed one
            f.Elige("comboDriver", "QSQLITE");
            f.Escribe("dbname", szBase);
            f.Escribe("password", "secreta");
            f.Pulsa("btnConnect");
            QVERIFY(f.Texto("lblStatus").contains(">Connected"));
            f.Acepta();
        });
        QCOMPARE(avisos.Textos(), "Could not load QSYMSQL database driver. // Are you sure to remove SQL connection db0?");
        // The settings are forced to disk so that the file can be searched as text. It must name
        // the database, but hold neither the password nor an entry for it.
        ventana.writeSettings();
        VCSettings().sync();
        const QString szAjustes = Leido(VCSettings().fileName());
        QVERIFY(szAjustes.contains("a.db") && !szAjustes.contains("secreta") && !szAjustes.contains("pwd"));
        QCOMPARE(LeeCredencial("ExtReport/connections/db0"), "secreta");

        QAction *pEntrada = ventana.menu(VERDBaseWindow::Menu::Connections)->actions().value(0);
        QVERIFY(pEntrada && pEntrada->isChecked());
        // The menu entry of an open connection closes it. Opening a report from the database next
        // has to connect again by itself.
        pEntrada->trigger();
        QVERIFY(!QSqlDatabase::contains("db0"));
        En(ventana, Orden::OpenDB, [](Forma f) {
            f.Escribe("tableName", "informes");
            f.Escribe("reportColumn", "xml");
            f.Escribe("keyColumn", "id");
            f.Escribe("keyValue", "42");
            f.Acepta();
        });
        QVERIFY(ventana.activeDocument());
        QCOMPARE(ventana.activeDocument()->fileName() + ' ' + Bandas(ventana.activeDocument()), "DB:42 PH g1 D1 D2");
        // The second visit remembers the table and columns used before.
        En(ventana, Orden::OpenDB, [](Forma f) {
            QCOMPARE(f.Texto("reportColumn"), "xml");
            f.Cancela();
        });
        QVERIFY(ventana.connectDatabase("db0", false));
        // Saves an empty list, so that the next window does not start with this connection.
        ventana.sqlConnections().clear();
        ventana.writeSettings();
    }

    void unaConexionAbiertaSigueASuFila()
    {
        Disenador ventana;
        const QString szOtra = CreaBase(ventana.Senda("otra.db"), {"CREATE TABLE t (nombre)"});
        VERDConnection conexion;
        conexion.name = "taller";
        conexion.driver = 7;                            // SQLite
        conexion.db = CreaBase(ventana.Senda("t.db"), {"CREATE TABLE t (nombre)"});
        ventana.sqlConnections().insert("taller", conexion);
        // Lists the open connections as name=file. The menu is refreshed first because its check
        // marks show the state at the last update.
        auto Marcadas = [&ventana] {
            ventana.updateConnectionMenu();
            QStringList lNombres;
            for (QAction const *pEntrada : ventana.menu(VERDBaseWindow::Menu::Connections)->actions())
                if (pEntrada->isChecked())
                    lNombres.append(pEntrada->text() + '=' + QFileInfo(QSqlDatabase::database(pEntrada->text()).databaseName()).fileName());
            return lNombres.join(' ');
        };
        // The connection is opened in the dialog and then renamed there. Afterwards both names are
        // expected to be open on the same file.
        En(ventana, Orden::Connections, [](Forma f) {
            f.Pulsa("btnConnect");
            f.Escribe("connName", "tienda");
            f.Acepta();
        });
        QCOMPARE(Marcadas(), "taller=t.db tienda=t.db");
        // The dialog starts at taller. Pointing its row to another file must reopen that
        // connection only, and leave tienda on t.db.
        En(ventana, Orden::Connections, [&](Forma f) {
            f.Escribe("dbname", szOtra);
            f.Acepta();
        });
        QCOMPARE(Marcadas(), "taller=otra.db tienda=t.db");
        // Closed before the list is cleared, so that no named connection stays open for later
        // tests.
        QVERIFY(ventana.connectDatabase("taller", false) && ventana.connectDatabase("tienda", false));
        QCOMPARE(Marcadas(), "");
        ventana.sqlConnections().clear();
    }

    void alConectarUnaBaseSalenSusColumnas()
    {
        Disenador ventana;
        VERDConnection conexion;
        conexion.name = "taller";
        conexion.driver = 7;                            // SQLite
        conexion.db = CreaBase(ventana.Senda("t.db"), {"CREATE TABLE t (nombre)"});
        ventana.sqlConnections().insert("taller", conexion);
        ventana.updateConnectionMenu();
        ventana.Abre("<VERadizo version='2.20.1'><datasources><datasource id='s' type='sql' connection='internal' connID='taller' "
                     "enabled='true'>select nombre from t</datasource></datasources><details><detail height='9'/></details></VERadizo>");
        // This pointer is used until the end, so connecting must fill in the existing nodes and
        // not build new ones at the top.
        QTreeWidgetItem const *pFuentes = ventana.dataSourceTree()->topLevelItem(0);
        QTRY_COMPARE(pFuentes->childCount(), 1);
        // The source is listed although its connection is closed, but its columns are not known
        // yet.
        QCOMPARE(pFuentes->child(0)->childCount(), 0);
        ventana.menu(VERDBaseWindow::Menu::Connections)->actions().first()->trigger();
        // Checked without waiting: the columns have to be there as soon as the menu entry has been
        // triggered.
        QCOMPARE(pFuentes->child(0)->childCount(), 1);
        QCOMPARE(pFuentes->child(0)->child(0)->text(0), "nombre");
        QVERIFY(ventana.connectDatabase("taller", false));
        ventana.sqlConnections().clear();
    }

    void lasPreferenciasGuardanSoloLoQueSeCambia()
    {
        // Settings that the fields of the dialog may be unable to show. They are stored before the
        // window is built, and accepting other changes must leave them as they are.
        const QVariantMap raras {{"defaultfontfamily", "Ninguna"}, {"defaultfontpointsize", 13}, {"printerDPI", 2400}, {"gridX", 150}};
        for (auto it = raras.begin(); it != raras.end(); ++it)
            VCSettings().setValue(it.key(), it.value());
        Disenador ventana;
        ventana.AbreCon({});
        En(ventana, Orden::Preferences, [](Forma f) {
            QCOMPARE(f.Hijo("fontTest")->font().pointSize(), 13);
            f.Pulsa("cbGridVisible");
            f.Escribe("spGridY", "10");
            f.Pulsa("rbMultiTableMode");
            f.Escribe("plainTextEdit_customSettings", "a=1");
            f.Acepta();
        });
        for (auto it = raras.begin(); it != raras.end(); ++it)
            QCOMPARE(VCSettings().value(it.key()).toString(), it.value().toString());
        // Two results in one text: the first 1 is the output strategy, the second the value of a.
        QCOMPARE(VCSettings().value("htmlOutputStrategy").toString() + ventana.customSetting("a"), "11");
        QVERIFY(ventana.Detalle()->showGrid && ventana.Detalle()->gridY == 10);

        // Cancel comes first, while the grid is still 150 by 10. The reset counts only with OK,
        // which gives 6 by 6.
        for (QDialogButtonBox::StandardButton eBoton : {QDialogButtonBox::Cancel, QDialogButtonBox::Ok}) {
            En(ventana, Orden::Preferences, [eBoton](Forma f) {
                f.Pulsa("btnGridReset");
                f.Responde(eBoton);
            });
            QCOMPARE(ventana.grid(), eBoton == QDialogButtonBox::Ok ? QPoint(6, 6) : QPoint(150, 10));
        }
    }

    void losParametrosSeLeenDeUnFicheroYSeQuitan()
    {
        const QTemporaryDir carpeta;
        QFile fichero(carpeta.filePath("p.ini"));
        QVERIFY(fichero.open(QIODevice::WriteOnly));
        // A section line, an empty line and a line without a name give no parameter. Spaces around
        // name and value are cut, and "a=b=c" is expected to give a the value b.
        fichero.write("[grupo]\r\n\r\n z = 1 \r\n=x\r\na=b=c\r\n");
        fichero.close();
        VERadizoDef def;
        def.addParameter("m", 5);
        def.addParameter("n", 6);
        // The editor notes the removed names here, apart from the definition.
        QStringList quitados;
        VERDParameterEditor editor(&def, quitados);
        const Forma f {&editor};
        auto *pTabla = f.Hijo<QTableWidget>("tableParams");
        editor.load();
        // With sorting on, a row may move as soon as its value is filled in. Loading and adding
        // must still put each name and value in the same row.
        pTabla->sortByColumn(1, Qt::DescendingOrder);
        AlAbrir([f] { f.Pulsa("btnFileLoad"); }, [&](Forma abrir) {
            abrir.Hijo<QLineEdit>("fileNameEdit")->setText(fichero.fileName());
            // QFileDialog makes accept() protected, so it is called through the base class.
            static_cast<QDialog *>(abrir.pDialogo)->accept();
        });
        f.Pulsa("btnAdd");
        // After btnAdd the current cell is the name of the new row. Its value stays empty and is
        // saved like that.
        pTabla->currentItem()->setText("nuevo");

        editor.setCurrentParameter("m");
        f.Pulsa("btnRemove");                           // only a cell is selected: removes nothing
        QVERIFY(quitados.isEmpty());
        pTabla->selectRow(pTabla->currentRow());
        f.Pulsa("btnRemove");
        // m has left the definition already, whereas the parameters from the file and the new one
        // reach it only through save().
        QCOMPARE(quitados + def.parameterIdList(), QStringList({"m", "n"}));
        editor.save();
        QCOMPARE(def.parameters(), QVariantHash({{"a", "b"}, {"n", "6"}, {"nuevo", ""}, {"z", "1"}}));
    }
};

QTEST_MAIN(tst_DisenadorDialogos)
#include "tst_disenadordialogos.moc"
