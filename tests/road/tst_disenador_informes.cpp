// The report designer for users of an application: opened by a process, with the application's tables.
#include "boxes/registry/vcmapestibador.h"
#include "browse/pickers/filasselector.h"
#include "browse/pickers/vccampostreemodel.h"
#include "designer/data/verddatasourcetree.h"
#include "designer/host/vcveradizofieldeditcontrol.h"
#include "designer/vcveradizodesignermap.h"
#include "formula/vcformula.h"
#include "libZeltGui/designer/disenadorprueba.h"
#include "libZeltGui/report/informecorrido.h"
#include "model/vcmapobjeto.h"
#include "properties/formula/vceditorformulasdlg.h"
#include "report/data/veradizoitemmodeldatasource.h"
#include "report/definition/veradizogroup.h"
#include "road/listasprueba.h"
#include "shell/itemviews/vccombotree.h"
#include "shell/itemviews/vctreeview.h"
#include <QDialogButtonBox>
#include <QGraphicsSceneDragDropEvent>
#include <QLineEdit>
#include <QListWidget>
#include <QPrintPreviewDialog>
#include <QPrintPreviewWidget>
#include <QPushButton>
#include <QSpinBox>
#include <QTextEdit>
#include <QToolBar>
#include <QToolButton>

using Paso = std::function<void()>;

// Brings the widget's window to the front and then runs the pending events, so that the change of
// focus has taken effect before the caller sends keys or reads focusWidget().
static void Activa(QWidget *pWidget)
{
    QApplication::setActiveWindow(pWidget->window());    // without a window manager nothing else does so
    QCoreApplication::processEvents();
}

// Takes any widget, but photographs the whole window it belongs to. The pending events run first,
// so that the picture shows the state after the last click. An empty name gives plain
// "cliente_disenador".
static void Foto(QWidget *pVentana, QString const &szNombre)
{
    QCoreApplication::processEvents();
    Retrata(pVentana->window(), "cliente_disenador" + szNombre);
}

// Calls abre, and then dentro with the dialog that abre opens. Cancels the dialog if it is still open afterwards.
template <class Dialogo = QDialog>
static void En(Paso const &abre, std::function<void(QDialog *)> const &dentro)
{
    // A dialog run with exec() doesn't return to abre's caller until it closes, so dentro can't
    // simply follow abre(). The timer goes on firing inside the dialog's own event loop and calls
    // dentro from there.
    QTimer reloj;
    bool bVisto = false;
    // Calls can be nested, as when the data source dialog opens the one for the type. The outer
    // dialog is already modal then and must not be taken for the new one.
    const QPointer<QWidget> pAnterior = QApplication::activeModalWidget();
    QObject::connect(&reloj, &QTimer::timeout, [&] {
        const QPointer<QDialog> pDialogo = qobject_cast<Dialogo *>(QApplication::activeModalWidget());
        // The timer is still running here, so it looks again 10 ms later. The same happens while a
        // modal window of another type than Dialogo is in front.
        if (!pDialogo || pDialogo == pAnterior)
            return;
        // Must come before dentro, which runs events itself: a further tick would call dentro a
        // second time for the same dialog.
        reloj.stop();
        Activa(pDialogo);
        dentro(pDialogo);
        // Dentro may have closed the dialog and even destroyed it. The QPointer is null in that
        // case, and only a dialog that is still visible is rejected.
        const Avisos avisos(QMessageBox::Discard);
        if (pDialogo && pDialogo->isVisible())
            pDialogo->reject();
        bVisto = true;
    });
    // Has to start before abre(), which may block until the dialog is closed.
    reloj.start(10);
    abre();
    // If abre() blocked, bVisto is already true. If it returned at once, this runs events until
    // the dialog has been handled, and fails the test when none appears in time. The locals
    // captured by reference stay alive meanwhile.
    QTRY_VERIFY(bVisto);
    // Gives the activation back to the dialog underneath, which the caller goes on using with
    // keys.
    if (pAnterior)
        Activa(pAnterior);
}

// Finds a descendant by type and, if given, by object name. Without a name the first one found is
// taken, so that is only fit for parents where the type is unambiguous or the first is the one
// meant. Ends the program instead of returning null, so callers use the result unchecked.
template <class Widget = QWidget>
static Widget *Su(QObject const *pEn, char const *pszNombre = nullptr)
{
    Widget *pWidget = pEn->findChild<Widget *>(pszNombre);
    if (!pWidget)
        qFatal("no %s %s in %s", Widget::staticMetaObject.className(), pszNombre ? pszNombre : "", pEn->metaObject()->className());
    return pWidget;
}

static void Clic(QWidget *pBoton)
{
    // Clicks near the left edge and not in the centre, because a radio button or check box reacts
    // only on its indicator and label, which may not reach the middle of a wide widget. With a
    // height of 24 the point is (8, 12).
    QTest::mouseClick(pBoton, Qt::LeftButton, {}, {8, pBoton->height() / 2});
}

// Goes through the OK button and not through accept(), so that whatever the dialog has connected
// to the button runs as it does for a user. If the dialog doesn't close, En cancels it afterwards.
static void Acepta(QDialog *pDialogo)
{
    Clic(Su<QDialogButtonBox>(pDialogo, "buttonBox")->button(QDialogButtonBox::Ok));
}

// Replaces the whole content: Ctrl+A selects the old text and the first key typed overwrites it.
// An empty szTexto sends no keys and therefore leaves the old text in place.
static void Teclea(QWidget *pEdit, QString const &szTexto)
{
    pEdit->setFocus();
    QTest::keyClick(pEdit, Qt::Key_A, Qt::ControlModifier);
    QTest::keyClicks(pEdit, szTexto);
    // Typing can open a list of suggestions, and as a popup it would receive the keys and clicks
    // meant for the dialog.
    if (QWidget *pSugerencias = QApplication::activePopupWidget())
        pSugerencias->hide();
}

// Chooses the first entry of the list that contains this text.
static void Elige(QComboBox *pCombo, QString const &szTexto)
{
    // Every entry contains the empty text, so a search for "" with MatchContains would stop at
    // entry 0. It therefore asks for an exact match, which finds the entry that is really empty.
    const int nEntrada = pCombo->findText(szTexto, szTexto.isEmpty() ? Qt::MatchExactly : Qt::MatchContains | Qt::MatchCaseSensitive);
    // A failed check returns only from this helper. The caller runs on, with the test marked as
    // failed.
    QVERIFY2(nEntrada >= 0 && pCombo->isEnabled(), qPrintable(szTexto));
    pCombo->setFocus();
    pCombo->showPopup();
    // Chooses in the open list and confirms with Return, because setCurrentIndex() on the combo
    // box itself wouldn't emit activated(), the signal for a choice by the user.
    pCombo->view()->setCurrentIndex(pCombo->model()->index(nEntrada, 0));
    QTest::keyClick(pCombo->view(), Qt::Key_Return);
    pCombo->hidePopup();
    QCOMPARE(pCombo->currentIndex(), nEntrada);
    Activa(pCombo);
}

// Joins the entries without their additions, cutting each at the first " (" and then at the first
// '@': "A (B)" and "A@B" both become "A". An entry with neither stays whole, and an empty combo
// box gives an empty string.
static QString Entradas(QComboBox const *pCombo)
{
    QStringList aszTextos;
    for (int n = 0; n < pCombo->count(); n++)
        aszTextos.append(pCombo->itemText(n).section(" (", 0, 0).section('@', 0, 0));
    return aszTextos.join(", ");
}

// Chooses a sort field in the last field tree of the dialog, so the dialog must have at least one.
// The model translates the formula into an index, and a field it doesn't know fails the test
// before anything is clicked.
static void OrdenaPor(QWidget const *pDialogo, QString const &szCampo)
{
    VCComboTree *pCombo = pDialogo->findChildren<VCComboTree *>().constLast();
    QModelIndex campo;
    QVERIFY(static_cast<VCCamposTreeModel *>(pCombo->model())->GetIndexFromFormula(VCFormula(szCampo), campo));
    pCombo->showPopup();
    // The click needs a position inside the viewport, and visualRect() gives one only for a row
    // that has been scrolled into view.
    pCombo->treeView->scrollTo(campo);
    QTest::mouseClick(pCombo->treeView->viewport(), Qt::LeftButton, {}, pCombo->treeView->visualRect(campo).center());
    Activa(pCombo);
}

// Opens the formula editor with the button of an expression control, and types the formula there.
static void EscribeFormula(QWidget const *pControl, QString const &szFormula, char const *pszFoto = nullptr)
{
    // Waits for the formula editor in particular and ignores other dialogs. The text goes to
    // whichever widget has the focus when the editor opens, so the editor must put it on its input
    // field.
    En<VCEditorFormulasDlg>([&] { Clic(Su<QToolButton>(pControl)); }, [&](QDialog *pEditor) {
        Teclea(pEditor->focusWidget(), szFormula);
        if (pszFoto)
            Foto(pEditor, pszFoto);
        pEditor->accept();
    });
}

// Gives the full ID of an object as text, the form in which a data source's model ID names its
// table. The object must exist, because the result of the search is used unchecked.
static QString Referencia(EMITipoMapObjeto eTipo, char const *pszCaja, char const *pszID)
{
    return GetEstibador()->GetObjeto(eTipo, pszCaja, pszID)->GetFullID().GetTexto();
}

// All tests share one open client, and each opens the designer anew through Disena(). Qt Test runs
// the slots in the order of declaration, which matters for noSeAbreSinSendaNiDosVeces(): it
// rewrites the process behind the menu entry that unInformeDeLineas() needs, so it has to come
// later.
class tst_DisenadorInformes : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void unInformeDeLineas();
    void sinEjecucionesNiAyuda();
    void fuentesConPadre();
    void columnasEnLosDialogos();
    void graficoDeLaAplicacion();
    void fotosDeLosDialogos();
    void noSeAbreSinSendaNiDosVeces();
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

private:
    void Disena(QString const &szEntrada, Paso const &dentro);
    // For the tests that need a finished report: they rely on its data sources "orden" and
    // "linea".
    void DisenaFactura(Paso const &dentro) { Disena("Diseñar mi factura", dentro); }
    Paso Manda(Orden eOrden) const;
    Paso Edita(VERadizoItem *pElemento) const;
    // Looked up at each call, because the active document changes: after the New command this is
    // the new, empty report. Pointers into the earlier one don't follow.
    VERadizoDef *Informe() const { return m_pVentana->activeDocument()->reportDef(); }
    // The cast is unchecked. It relies on the sections of a report open in the designer being
    // scenes of this type.
    VERDSectionScene *Banda(VERadizoSection *pSeccion) const { return static_cast<VERDSectionScene *>(pSeccion); }
    Paso Inserta(Orden eHerramienta, VERadizoSection *pSeccion, QPointF const &punto) const;
    VERadizoItem *Suelta(QString const &szNodo, VERadizoSection *pSeccion, QPointF const &punto) const;
    void AnadeFuenteDeLineas();
    void AnadeSumas();
    void AnadeGrupos();
    void ColocaElementos();

    ClienteAbierto m_cliente;
    QTemporaryDir m_carpeta;
    VERDMainWindow *m_pVentana = nullptr;                // only valid inside Disena()
};

// If this fails, Qt Test skips all the test functions, which couldn't do anything without the
// client.
void tst_DisenadorInformes::initTestCase()
{
    QVERIFY(m_cliente.AbreMuestras());
}

// Opens the designer with a menu entry of the client and runs dentro while it is open. En closes
// it afterwards unless dentro already has. The application's name must be "ExtReport" during that
// time and the former one again afterwards, and no designer may remain. From then on m_pVentana
// points to nothing usable.
void tst_DisenadorInformes::Disena(QString const &szEntrada, Paso const &dentro)
{
    const QString szPrograma = QCoreApplication::applicationName();
    En([&] { m_cliente.Elige(szEntrada); }, [&](QDialog *pDialogo) {
        QCOMPARE(pDialogo->windowTitle(), QString("Editor de informes"));
        QCOMPARE(QCoreApplication::applicationName(), QString("ExtReport"));
        m_pVentana = Su<VERDMainWindow>(pDialogo);
        // A fixed size, for which the window must not be maximized, keeps the pictures and the
        // positions in the window the same in each run.
        pDialogo->showNormal();
        pDialogo->resize(1400, 900);
        QVERIFY(m_pVentana->activeDocument());
        m_pVentana->activeDocument()->showMaximized();
        Activa(pDialogo);
        dentro();
    });
    QCOMPARE(QCoreApplication::applicationName(), szPrograma);
    QVERIFY(!GetVERadizoDesigner());
}

// Returns a function that executes the command: with its button or, if it has none, directly.
Paso tst_DisenadorInformes::Manda(Orden eOrden) const
{
    // Captures only the action, which is looked up now, so Manda() must be called inside Disena().
    // The associated widgets can also be menus and tool bars, hence the search for a tool button.
    return [pAction = m_pVentana->action(eOrden)] {
        for (QWidget *pWidget : pAction->associatedWidgets()) {
            if (qobject_cast<QToolButton *>(pWidget))
                return Clic(pWidget);
        }
        pAction->trigger();
    };
}

Paso tst_DisenadorInformes::Edita(VERadizoItem *pElemento) const
{
    // Works like a user: a click in the item's centre selects it, and Return opens its dialog. The
    // item must still exist when the function is called, as only its pointer is kept.
    return [this, pElemento] {
        Raton raton(Banda(pElemento->sectionScene()));
        raton.Clic(pElemento->sceneBoundingRect().center());
        QTest::keyClick(raton.Area(), Qt::Key_Return);
    };
}

// Returns a function that inserts an item with a tool and opens its dialog. For shapes, inserting alone doesn't open it.
Paso tst_DisenadorInformes::Inserta(Orden eHerramienta, VERadizoSection *pSeccion, QPointF const &punto) const
{
    // Copies the arguments, because the function runs only after Inserta() has returned.
    return [=] {
        Manda(eHerramienta)();
        // The drag spans a rectangle of 120 by 48 with punto as its upper left corner: {300, 84}
        // gives the corners (420, 132) and (300, 84).
        Raton(Banda(pSeccion)).Arrastra(punto + QPointF(120, 48), punto);
        if (eHerramienta == Orden::Ellipse)
            Edita(pSeccion->itemsBottomToTop().constLast())();
    };
}

// Drops a node of the data source tree on a section, and returns the new item. Only sends the drop event,
// as dragging doesn't work without a screen.
VERadizoItem *tst_DisenadorInformes::Suelta(QString const &szNodo, VERadizoSection *pSeccion, QPointF const &punto) const
{
    VERDDataSourceTree *pArbol = m_pVentana->dataSourceTree();
    // The text must match the whole node, at any depth. If several nodes have it, the first one
    // counts, and value(0) is null if there is none.
    QTreeWidgetItem *pNodo = pArbol->findItems(szNodo, Qt::MatchRecursive).value(0);
    if (!pNodo)
        qFatal("no node %s", qPrintable(szNodo));
    pArbol->scrollToItem(pNodo);
    // The event carries only the tree as its source and a position, not the node. So the node has
    // to be selected in the tree before the drop.
    QTest::mouseClick(pArbol->viewport(), Qt::LeftButton, {}, pArbol->visualItemRect(pNodo).center());
    QGraphicsSceneDragDropEvent evento(QEvent::GraphicsSceneDrop);
    evento.setSource(pArbol);
    evento.setScenePos(punto);
    QApplication::sendEvent(pSeccion, &evento);
    // The newest item lies on top of the others, so it is the last one in this order.
    return pSeccion->itemsBottomToTop().constLast();
}

void tst_DisenadorInformes::AnadeFuenteDeLineas()
{
    // Adds the source "linea" as a user would: first its type in a second dialog, then name, table
    // and sort field. It is sorted by the field that AnadeGrupos() later groups by.
    En(Manda(Orden::DataSources), [](QDialog *pFuentes) {
        En([&] { Clic(Su(pFuentes, "btnAdd")); }, [](QDialog *pTipos) {
            Clic(Su(pTipos, "rbItem"));
            Foto(pTipos, "_tipo_de_origen");
            Clic(Su(pTipos, "btnCreate"));
        });
        Teclea(Su(pFuentes, "dsID"), "linea");
        Elige(Su<QComboBox>(pFuentes, "comboTablas"), "LINEAS");
        OrdenaPor(pFuentes, "#ORDENES");
        Foto(pFuentes, "_origenes");
        Acepta(pFuentes);
    });
    // The model ID has parts separated by semicolons: first the table and last the sort field,
    // with the part between them empty here.
    QCOMPARE(static_cast<VERadizoItemModelDataSource *>(Informe()->dataSource("linea"))->modelID(),
             Referencia(EMITipoMapObjeto::Tabla, "TALLERDAT", "LINEAS") + ";;#ORDENES");
}

void tst_DisenadorInformes::AnadeSumas()
{
    // Both variables sum the same column and differ only in their scope: "suma" counts within a
    // group and "total" over the report. The expression holds the bare column here, whereas the
    // dialog for groups puts the name of the source before it.
    En(Manda(Orden::Variables), [](QDialog *pVariables) {
        for (auto const &[pszID, pszAmbito] : {std::pair {"suma", "Grupo"}, {"total", "Informe"}}) {
            Clic(Su(pVariables, "btnAdd"));
            Teclea(Su(pVariables, "variableID"), pszID);
            Elige(Su<QComboBox>(pVariables, "comboFunc"), "SUM");
            Elige(Su<QComboBox>(pVariables, "comboScope"), pszAmbito);
            EscribeFormula(Su(pVariables, "expressionControl"), "#IMPORTE", "_formula");
            QCOMPARE(Su<QLineEdit>(pVariables, "expression")->text(), QString("#IMPORTE"));
        }
        Foto(pVariables, "_variables");
        Acepta(pVariables);
    });
}

// Adds a group for the whole report, and inside it one for each order.
void tst_DisenadorInformes::AnadeGrupos()
{
    // Kept apart because it runs two dialogs deep, from the button in the dialog for details.
    const auto grupos = [](QDialog *pGrupos) {
        QWidget const *pControl = Su(pGrupos, "wGroupExpControl");
        Clic(Su(pGrupos, "btnAdd"));
        Teclea(Su(pGrupos, "groupID"), "Todo");
        // Choosing a source and then the empty entry must leave the constant expression "%CONST".
        // As it never changes, the group covers the whole report.
        Elige(Su<QComboBox>(pControl), "linea");
        Elige(Su<QComboBox>(pControl), "");
        QCOMPARE(Su<QLineEdit>(pGrupos, "wGroupExp")->text(), QString("%CONST"));
        Teclea(Su(pGrupos, "spHeader"), "20");
        Teclea(Su(pGrupos, "spFooter"), "12");

        // The group added second lies inside the first. ColocaElementos() relies on this order
        // when it takes first() and last().
        Clic(Su(pGrupos, "btnAdd"));
        Teclea(Su(pGrupos, "groupID"), "Orden");
        Elige(Su<QComboBox>(pControl), "linea");
        EscribeFormula(pControl, "#ORDENES");
        QCOMPARE(Su<QLineEdit>(pGrupos, "wGroupExp")->text(), QString("linea.#ORDENES"));
        Teclea(Su(pGrupos, "spHeader"), "7");
        Teclea(Su(pGrupos, "spFooter"), "8");
        Foto(pGrupos, "_grupos");
        // The second tab lists the variables, so AnadeSumas() must have run before. Home goes to
        // the first one and Space ticks it for the group of each order.
        Su<QTabWidget>(pGrupos)->setCurrentIndex(1);
        auto *pVariables = Su<QListWidget>(pGrupos, "listVars");
        QTest::keyClick(pVariables, Qt::Key_Home);
        QTest::keyClick(pVariables, Qt::Key_Space);
        Acepta(pGrupos);
    };
    En(Manda(Orden::Details), [&](QDialog *pDetalles) {
        Elige(Su<QComboBox>(pDetalles, "comboDataSource"), "linea");
        Teclea(Su(pDetalles, "spHeight"), "6");
        En([&] { Clic(Su(pDetalles, "btnGrouping")); }, grupos);
        Foto(pDetalles, "_detalles");
        Acepta(pDetalles);
    });
}

void tst_DisenadorInformes::ColocaElementos()
{
    // The detail section and its two groups come from AnadeGrupos(), and the first check stops
    // here if they aren't there.
    VERadizoSection *pDetalle = Informe()->details().first();
    QCOMPARE(pDetalle->groups.size(), 2);
    VERadizoGroup const *pTodo = pDetalle->groups.first(), *pOrden = pDetalle->groups.last();
    // The x positions fix the order of the columns, 180, 360 and 540. unInformeDeLineas() looks
    // for them in the PDF in just that order, as in "3 25,10 75,30", where 3 times 25,10 is 75,30.
    Suelta("#CANTIDAD", pDetalle, {180, 0});
    Suelta("#PRECIO", pDetalle, {360, 0});
    Suelta("#IMPORTE", pDetalle, {540, 0});
    Suelta("#ORDENES", pOrden->header(), {0, 6});
    QTest::keyClick(m_pVentana, Qt::Key_B, Qt::ControlModifier);
    // Both sums have the x position of #IMPORTE, so they are printed below the column that they
    // add up.
    Suelta("suma", pOrden->footer(), {540, 6});
    Suelta("total", pTodo->footer(), {540, 18});
    En(Inserta(Orden::Barcode, pTodo->header(), {0, 6}), [](QDialog *pCodigo) {
        Elige(Su<QComboBox>(pCodigo, "comboSourceType"), "datos");
        // The formula follows references from the line to its order and on to the vehicle, whose
        // number plate becomes the barcode.
        EscribeFormula(Su(pCodigo, "wColumnControl"), "#ORDENES.VEHICULOS.MATRICULA");
        Elige(Su<QComboBox>(pCodigo, "comboBarcodeType"), "Code 128");
        Foto(pCodigo, "_codigo_de_barras");
        Acepta(pCodigo);
    });
}

// Builds a report from nothing with mouse and keyboard, saves it under the name that the client
// expects, and then prints it from the client and checks the text of the PDF.
void tst_DisenadorInformes::unInformeDeLineas()
{
    Disena("Diseñar mi informe de líneas", [this] {
        // Kept before the document is closed. The supplied file is then deleted, so that the later
        // preview can only show the report saved here under the same name.
        const QString szFichero = m_pVentana->activeDocument()->fileName();
        QTest::keyClick(m_pVentana, Qt::Key_F4, Qt::ControlModifier);
        QVERIFY(QFile::remove(szFichero));
        QTest::keyClick(m_pVentana, Qt::Key_N, Qt::ControlModifier);
        m_pVentana->activeDocument()->showMaximized();
        for (auto paso : {&tst_DisenadorInformes::AnadeFuenteDeLineas, &tst_DisenadorInformes::AnadeSumas,
                          &tst_DisenadorInformes::AnadeGrupos, &tst_DisenadorInformes::ColocaElementos}) {
            // A failed check in one step only leaves that step's function. The next ones build on
            // its result and would use sources or groups that don't exist, so they are left out.
            if (!QTest::currentTestFailed())
                (this->*paso)();
        }
        const Avisos avisos;
        // A new document has no file name yet, so Ctrl+S opens the file dialog. "fileNameEdit" is
        // the name of the input field in Qt's own dialog, not in that of the platform.
        En([this] { QTest::keyClick(m_pVentana, Qt::Key_S, Qt::ControlModifier); }, [&](QDialog *pGuardar) {
            Teclea(Su(pGuardar, "fileNameEdit"), szFichero);
            QTest::keyClick(pGuardar->focusWidget(), Qt::Key_Return);
        });
        QCOMPARE(avisos.Textos(), QString());
        QVERIFY(!m_pVentana->activeDocument()->isModified());
        Foto(m_pVentana, "");
        QTest::keyClick(m_pVentana, Qt::Key_Q, Qt::ControlModifier);
        QVERIFY(!m_pVentana->window()->isVisible());
    });
    // Without a saved report there is nothing to preview.
    if (QTest::currentTestFailed())
        return;

    const QString szPdf = m_carpeta.filePath("lineas.pdf");
    const Avisos avisos;
    En<QPrintPreviewDialog>([this] { m_cliente.Elige("Mi informe de líneas"); }, [&](QDialog *pDialogo) {
        auto *pHojas = Su<QPrintPreviewWidget>(pDialogo);
        Foto(pDialogo, "_vista_previa");
        // A file name ending in .pdf makes the printer write a PDF, and print() then does so
        // without asking for a printer.
        static_cast<QPrintPreviewDialog *>(pDialogo)->printer()->setOutputFileName(szPdf);
        pHojas->print();
    });
    QCOMPARE(avisos.Textos(), QString());
    const QString szTexto = TextoDelPdf(szPdf);
    // The footer of the outer group comes last, so the text ends with the total of all lines.
    QVERIFY2(szTexto.endsWith(" 124.798,55"), qPrintable(szTexto.right(200)));
    QVERIFY2(szTexto.startsWith("2085CFC 1 "), qPrintable(szTexto.left(80)));      // number plate under the barcode, then order 1
    QVERIFY2(szTexto.contains(" 3 25,10 75,30 "), qPrintable(szTexto.left(80)));   // fields as they were dropped
    // The last word but one is the sum of the last order: "75,30 124.798,55" would give "75,30".
    // It shows that the variable starts again for each order, as otherwise it would have reached
    // the total of 124.798,55 and not stay below 5000. Text that isn't a number becomes 0 and
    // fails as well.
    const QString szUltimaSuma = szTexto.section(' ', -2, -2);
    const double dUltimaSuma = QLocale("es_ES").toDouble(szUltimaSuma);
    QVERIFY2(dUltimaSuma > 0 && dUltimaSuma < 5000, qPrintable(szUltimaSuma));
}

void tst_DisenadorInformes::sinEjecucionesNiAyuda()
{
    DisenaFactura([this] {
        for (Orden eOrden : {Orden::TestData, Orden::Parameters, Orden::RunDialog, Orden::Preview, Orden::Print, Orden::Pdf, Orden::Html,
                             Orden::Table, Orden::About}) {
            // Any menu that still has the command fails the check, as does a visible button. A
            // command without widgets passes.
            for (QWidget const *pDonde : m_pVentana->action(eOrden)->associatedWidgets())
                QVERIFY2(qobject_cast<QToolButton const *>(pDonde) && !pDonde->isVisible(), qPrintable(m_pVentana->action(eOrden)->text()));
        }
        // The columns may appear in the tree only some time after the window, so this waits for
        // them. Filling the tree must not mark the report as modified, which the next line checks.
        QTRY_VERIFY(!m_pVentana->dataSourceTree()->findItems("#IMPORTE", Qt::MatchRecursive).isEmpty());
        QVERIFY(!m_pVentana->activeDocument()->isModified());
        Foto(m_pVentana, "_factura");

        m_pVentana->addParameter("serie", "A");
        // Only a modified report makes the designer ask before closing. With Cancel as the answer,
        // both Escape and close() must leave the window and its document open.
        m_pVentana->activeDocument()->setDocumentModified();
        const Avisos avisos(QMessageBox::Cancel);
        QTest::keyClick(m_pVentana->window(), Qt::Key_Escape);
        QVERIFY(!m_pVentana->window()->close());
        QVERIFY(m_pVentana->isVisible() && m_pVentana->activeDocument());
        // Without this the designer would ask again when En closes it.
        m_pVentana->activeDocument()->setModified(false);
    });
    // Parameters are saved even if the window is closed without the designer's own Exit command.
    QCOMPARE(QSettings("Korlan", "ExtReport").value("parameters/serie").toString(), QString("A"));
}

void tst_DisenadorInformes::fuentesConPadre()
{
    DisenaFactura([this] {
        auto *pLinea = static_cast<VERadizoItemModelDataSource *>(Informe()->dataSource("linea"));
        const QString szModelo = pLinea->modelID();
        // Gives the parent a table that doesn't exist. The child's dialog must then show no table,
        // instead of one left over. En cancels that dialog, so the child itself keeps its model.
        static_cast<VERadizoItemModelDataSource *>(Informe()->dataSource("orden"))->setModelID("nada.kbd@PERDIDA;;");
        En(Manda(Orden::DataSources), [](QDialog *pFuentes) {
            QTest::keyClick(Su(pFuentes, "listDS"), Qt::Key_Down);
            QCOMPARE(Su<QComboBox>(pFuentes, "comboTablas")->currentText(), QString(".Ninguna"));
        });
        static_cast<VERadizoItemModelDataSource *>(Informe()->dataSource("orden"))
            ->setModelID(Referencia(EMITipoMapObjeto::Tabla, "TALLERDAT", "ORDENES") + ";;#ID");

        En(Manda(Orden::DataSources), [](QDialog *pFuentes) {
            auto *pTablas = Su<QComboBox>(pFuentes, "comboTablas"), *pPadres = Su<QComboBox>(pFuentes, "comboPadres");
            auto *pProcesos = Su<QComboBox>(pFuentes, "comboProcesos");
            Foto(pFuentes, "_origen_hijo");
            QVERIFY(!Su(pFuentes, "modelID")->isVisible() && !Su(pFuentes, "wParentDataSource")->isVisible());
            // The parents offered are the entry for none and "orden". The fields with the raw
            // texts stay hidden.
            QVERIFY(pPadres->count() == 2 && pPadres->currentText().endsWith("[orden]"));
            // With a parent the table follows from the process chosen, so it can't be selected
            // separately.
            QVERIFY(pProcesos->currentText().contains("LINEAS_DE_ORDEN") && !pTablas->isEnabled());
            QCOMPARE(pFuentes->findChildren<VCComboTree *>().size(), 2);

            // Without a parent, all that depended on it must go: the processes, the reference to
            // the parent and the role of a child.
            Elige(pPadres, ".Ninguno");
            QCOMPARE(Entradas(pProcesos), QString(".Ninguno"));
            QCOMPARE(Su<QLineEdit>(pFuentes, "wParentDataSource")->text(), QString());
            QCOMPARE(Su<QComboBox>(pFuentes, "comboRole")->currentIndex(), int(VERadizoDataSource::Begin));
            // An unrelated table is chosen in between, so that LINEAS can only come back through
            // the process.
            Elige(pTablas, "CLIENTES");
            Elige(pPadres, "[orden]");
            Elige(pProcesos, "LINEAS_DE_ORDEN");
            QVERIFY(pTablas->currentText().contains("LINEAS"));
            OrdenaPor(pFuentes, "#ARTICULOS.NAME");
            OrdenaPor(pFuentes, "#PRECIO");
            Acepta(pFuentes);
        });
        // After the detour the source must be as it was, with just the second sort field added at
        // the end.
        QCOMPARE(pLinea->modelID(), szModelo + ",#PRECIO");
        QCOMPARE(pLinea->specText(), QString("$D{orden.dwDir}"));
        QCOMPARE(pLinea->parentId(), QString("orden"));
        QCOMPARE(pLinea->openRole(), VERadizoDataSource::Child);       // else only the first order's lines would be printed
        QVERIFY(pLinea->itemModel() && pLinea->keywordList().join(' ').contains("#IMPORTE"));
    });
}

void tst_DisenadorInformes::columnasEnLosDialogos()
{
    DisenaFactura([this] {
        En(Edita(Informe()->details().first()->itemsBottomToTop().first()), [](QDialog *pCampo) {
            // Each text editor in the dialog must have its own control for choosing a column.
            QCOMPARE(pCampo->findChildren<QWidget *>("editorControl").size(), pCampo->findChildren<QTextEdit *>("editor").size());
            QWidget const *pControl = Su(pCampo->focusWidget()->parent(), "editorControl");
            auto *pTexto = Su<QTextEdit>(pControl->parent(), "editor");
            auto *pTipo = Su<QComboBox>(pCampo, "comboSourceType");
            Foto(pCampo, "_campo");
            QCOMPARE(Su<QComboBox>(pControl)->currentText(), QString("linea"));
            // Changing the source replaces only the name before the column, which stays the same.
            Elige(Su<QComboBox>(pControl), "orden");
            QCOMPARE(pTexto->toPlainText(), QString("orden.#ARTICULOS.NAME"));
            // A parameter isn't a column, so there is nothing to choose and the control must
            // disappear.
            pTipo->setCurrentIndex(VERadizoItem::Parameter);
            QVERIFY(pControl->isHidden());

            pTipo->setCurrentIndex(VERadizoItem::Expression);
            // Each case has the text before and after choosing #DTO. Only the first reference is
            // replaced, and it keeps its source "linea". An empty text gets a whole new reference,
            // with the source "orden" chosen above. A reference without its closing brace is left
            // alone.
            const char *const casos[][2] = {{"1 + $D{linea.#A} * $D{orden.#B}", "1 + $D{linea.#DTO} * $D{orden.#B}"},
                                            {"", "$D{orden.#DTO}"},
                                            {"2 * $D{abierta", "2 * $D{abierta"}};
            for (auto const &[pszAntes, pszDespues] : casos) {
                pTexto->setPlainText(pszAntes);
                Su<VCVERadizoFieldEditControl>(pControl->parent())->emitTextEdited("#DTO");
                QCOMPARE(pTexto->toPlainText(), QString(pszDespues));
            }
        });
        // The formula replaces only the column, not the text around it.
        En(Manda(Orden::Details), [](QDialog *pDetalles) {
            Teclea(Su(pDetalles, "pageBreakCond"), "$D{linea.#ID} > 100");
            QWidget *pControl = Su(pDetalles, "pageBreakCondControl");
            // Tab must lead from the list of sources straight to the formula button.
            Su<QComboBox>(pControl)->setFocus();
            QTest::keyClick(Su<QComboBox>(pControl), Qt::Key_Tab);
            QCOMPARE(pDetalles->focusWidget(), Su<QToolButton>(pControl));
            EscribeFormula(pControl, "#IMPORTE");
            Acepta(pDetalles);
        });
        QCOMPARE(Informe()->details().first()->pageBreakExp, QString("$D{linea.#IMPORTE} > 100"));

        Manda(Orden::New)();
        En(Inserta(Orden::Ellipse, Informe()->details().first(), {6, 6}), [](QDialog *pForma) {
            Su<QLineEdit>(pForma, "printWhen")->setText("$D{a} > 1");  // no data source to choose, but nothing is lost
            Su<VCVERadizoFieldEditControl>(pForma)->emitTextEdited("b");
            QCOMPARE(Su<QLineEdit>(pForma, "printWhen")->text(), QString("$D{b} > 1"));
        });
    });
}

void tst_DisenadorInformes::graficoDeLaAplicacion()
{
    DisenaFactura([this] {
        En(Inserta(Orden::Graph, Informe()->pageHeader(), {300, 84}), [](QDialog *pDialogo) {
            auto *pCharts = Su<QComboBox>(pDialogo, "comboCharts");
            // The user chooses a chart from the list, while the definition stays hidden and the
            // class can't be changed.
            QVERIFY(pCharts->isVisible() && !Su(pDialogo, "graphDef")->isVisible() && !Su(pDialogo, "classID")->isEnabled());
            // The charts offered depend on the process: without one GRA_TOTALES is there, and with
            // LINEAS_DE_ORDEN it gives way to GRA_LINEAS.
            QVERIFY2(Entradas(pCharts).contains("GRA_TOTALES") && !Entradas(pCharts).contains("GRA_LINEAS"), qPrintable(Entradas(pCharts)));
            Elige(Su<QComboBox>(pDialogo, "comboProcesos"), "LINEAS_DE_ORDEN");
            QVERIFY(!Entradas(pCharts).contains("GRA_TOTALES"));
            Elige(pCharts, "GRA_LINEAS");
            Foto(pDialogo, "_grafico");
            Acepta(pDialogo);
        });
        VERadizoItem *pGrafico = Informe()->pageHeader()->itemsBottomToTop().constLast();
        const QString szColumna = pGrafico->text();
        // The text holds the whole path to the chart: the record of "orden", then after "//" the
        // process, and at the end the chart.
        QVERIFY2(szColumna.startsWith("$D{orden.dwDir}//") && szColumna.contains("@LINEAS_DE_ORDEN;") && szColumna.endsWith("@GRA_LINEAS"),
                 qPrintable(szColumna));
        // Opening the dialog again and accepting it unchanged must read the text back into the
        // lists and write exactly the same one.
        En(Edita(pGrafico), [](QDialog *pDialogo) {
            QVERIFY(Su<QComboBox>(pDialogo, "comboCharts")->currentText().contains("GRA_LINEAS"));
            QCOMPARE(Su<QLineEdit>(pDialogo, "classID")->text(), QString("KorlanChart"));
            Acepta(pDialogo);
        });
        QCOMPARE(pGrafico->text(), szColumna);
    });
}

// The other dialogs. Each must have these controls to choose fields.
void tst_DisenadorInformes::fotosDeLosDialogos()
{
    DisenaFactura([this] {
        // Gives the tool, the picture's name and the controls expected, in alphabetical order as
        // they are sorted below. With nullptr the controls aren't checked.
        const std::tuple<Orden, char const *, char const *> elementos[] = {
            {Orden::Label, "_etiqueta", "printWhenControl"},
            {Orden::Text, "_texto", "printWhenControl resourceControl"},
            {Orden::Image, "_imagen", "printWhenControl resourceControl"},
            {Orden::Ellipse, "_forma", "printWhenControl"},
            {Orden::CrossTab, "_tabla_cruzada", nullptr},
        };
        for (auto const &[eHerramienta, pszFoto, pszControles] : elementos) {
            VERadizoSection *pBanda = Informe()->details().first()->groups.first()->header();
            // The names are captured with initializers because C++17 doesn't let a lambda capture
            // structured bindings directly.
            En(Inserta(eHerramienta, pBanda, {240, 108}), [pszFoto = pszFoto, pszControles = pszControles](QDialog *pDialogo) {
                QStringList aszControles;
                for (QWidget const *pControl : pDialogo->findChildren<VCVERadizoFieldEditControl *>())
                    aszControles.append(pControl->objectName());
                aszControles.sort();
                Foto(pDialogo, pszFoto);
                if (pszControles)
                    QCOMPARE(aszControles.join(' '), QString(pszControles));
            });
            // Takes the item away again, so that each tool starts with the same empty place in the
            // section.
            Manda(Orden::Undo)();
        }
        const std::pair<Orden, char const *> ordenes[] = {{Orden::PageSettings, "_pagina"}, {Orden::Scripts, "_scripts"},
                                                          {Orden::EditSection, "_seccion"}, {Orden::Connections, "_conexiones"},
                                                          {Orden::OpenDB, "_abrir_de_base"}, {Orden::Preferences, "_preferencias"}};
        for (auto const &[eOrden, pszFoto] : ordenes)
            En(Manda(eOrden), [pszFoto = pszFoto](QDialog *pDialogo) { Foto(pDialogo, pszFoto); });
    });
}

void tst_DisenadorInformes::noSeAbreSinSendaNiDosVeces()
{
    DisenaFactura([this] {
        VCVERadizoDesigner const *pAbierto = GetVERadizoDesigner();
        // With a designer already open, a second request must change nothing: the same designer
        // remains, and its window is still the modal one.
        m_cliente.Elige("Diseñar mi informe de líneas");
        QVERIFY(GetVERadizoDesigner() == pAbierto && QApplication::activeModalWidget() == m_pVentana->window());
    });
    // Replaces the instructions of the process with two: one that edits a report with an empty
    // path, and a message after it.
    VCMapObjeto *pProceso = ListasPrueba::Objeto(EMITipoMapObjeto::Proceso, "DISENAR_LINEAS");
    for (VCMapObjeto const *pInstruccion : FilasSelector::Hijos(pProceso, EMITipoMapObjeto::Instruccion))
        pProceso->DeleteObjeto(const_cast<VCMapObjeto *>(pInstruccion));
    EscribeProceso(pProceso, "InformePersonalizableEditar | \"\"\nMensaje | \"sigue\"");
    const Avisos avisos;
    m_cliente.Elige("Diseñar mi informe de líneas");
    // The only text may be "sigue": the designer doesn't open, and the process still goes on to
    // its next instruction. The message may come after Elige() has returned, hence the wait.
    QTRY_COMPARE(avisos.Textos(), QString("sigue"));
}

QTEST_MAIN(tst_DisenadorInformes)
#include "tst_disenador_informes.moc"
