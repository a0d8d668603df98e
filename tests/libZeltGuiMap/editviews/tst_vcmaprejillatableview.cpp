/*
 * Checks how a grid view takes its look from a map object and how it handles clicks, keys and open
 * editors. The look is tested with a real grid, which feeds both the model and the view's Init();
 * the other tests put a plain QStandardItemModel under the view, because what they check doesn't
 * depend on a grid. Each test builds its own view. The keyboard search test runs in real time, and
 * there the waits and the order of the keys are part of what is tested: each block starts from the
 * row and count left by the one before.
 */
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "editviews/grid/vcmaprejillamodel.h"
#include "editviews/grid/vcmaprejillatableview.h"
#include "libZeltBasica/catalogue/solucionprueba.h"
#include "model/values/vccolor.h"
#include "temaprueba.h"
#include <QAbstractItemModelTester>
#include <QDialog>
#include <QLineEdit>
#include <QPushButton>
#include <QStandardItemModel>
#include <QVBoxLayout>
#include <QtTest>

// Lets the hint be stored in a QVariant, the form in which QSignalSpy keeps the arguments of a
// signal.
Q_DECLARE_METATYPE(QAbstractItemDelegate::EndEditHint)

class VistaPrueba : public VCMapRejillaTableView
{
public:
    using VCMapRejillaTableView::closeEditor;
};

class tst_VCMapRejillaTableView : public QObject
{
    Q_OBJECT
    static VCMapObjeto *Rejilla(SolucionPrueba &solucion)
    {
        VCMapObjeto *pRejilla = solucion.Nuevo(EMITipoMapObjeto::Rejilla, solucion.Tabla("CLIENTES"));
        // The widths add up to 250, the original width that aspecto() expects.
        for (int nAncho : {80, 120, 50})
            SetAnchoColumna(pRejilla->NewObjeto(EMITipoMapObjeto::Columna), nAncho);
        return pRejilla;
    }

private slots:
    void aspecto()
    {
        SolucionPrueba solucion;
        VCMapObjeto *pRejilla = Rejilla(solucion);
        VCMapRejillaModel modelo;
        // Attached while the model is still empty, so that it also watches the change when the
        // grid is set.
        const QAbstractItemModelTester comprueba(&modelo);
        modelo.SetMapRejilla(pRejilla);
        VistaPrueba vista;
        vista.setModel(&modelo);
        QCOMPARE(vista.CalculaAnchoOriginalMap(), 0);
        // With the same colour for even and other rows there is nothing to alternate, and the view
        // must leave alternating colours off.
        SetColorFondoParCuerpoRejilla(pRejilla, GetColorFondoCuerpoRejilla(pRejilla));
        SetAltoCuerpoRejilla(pRejilla, 33);
        SetTipoAnchoColumna(GetColumnaRejilla(pRejilla, 1), EMITipoAnchoColumna::Fijo);
        vista.Init(pRejilla);
        vista.RedimensionaColumnas(true);
        QCOMPARE(vista.CalculaAnchoOriginalMap(), 250);
        QCOMPARE(vista.columnWidth(1), 120);
        QCOMPARE(vista.horizontalHeader()->sectionResizeMode(1), QHeaderView::Fixed);
        QCOMPARE(vista.verticalHeader()->defaultSectionSize(), 33);
        QVERIFY(!vista.alternatingRowColors());
        const int nNatural = vista.horizontalHeader()->sizeHint().height();

        SetAltoCabeceraRejilla(pRejilla, 30);
        SetColorFondoParCuerpoRejilla(pRejilla, VCColor(QColor(Qt::yellow)));
        vista.Init(pRejilla);
        QVERIFY(vista.alternatingRowColors());
        QCOMPARE(vista.horizontalHeader()->sizeHint().height(), 30);
        QVERIFY(nNatural > vista.CalculaAltoHeaderSegunFonts());
        // Qt's default header would number this section 3; the model gives the index itself.
        QCOMPARE(modelo.headerData(2, Qt::Vertical).toString(), QString("2"));

        // With the dark theme the base colour follows the application, while the yellow set in the
        // map stays.
        const TemaOscuro tema;
        QCOMPARE(vista.palette().color(QPalette::Base), QPalette().color(QPalette::Base));
        QCOMPARE(vista.palette().color(QPalette::AlternateBase), QColor(Qt::yellow));

        QWidget formulario;                                              // an open form keeps its colours
        formulario.setPalette(QPalette(Qt::white));
        vista.setParent(&formulario);
        // The signal is sent by hand. The view must then take its text colour from the
        // application, not from the form, whose palette was made from white.
        emit qGuiApp->paletteChanged(QPalette());
        QCOMPARE(vista.palette().color(QPalette::Text), QPalette().color(QPalette::Text));
        QCOMPARE(vista.palette().color(QPalette::Disabled, QPalette::HighlightedText), QPalette().color(QPalette::Text));
        // formulario is declared after vista and so destroyed first. As its child, vista would be
        // deleted there although it lives on the stack.
        vista.setParent(nullptr);
    }

    void clicsFueraDeLasCeldas()
    {
        QStandardItemModel modelo(1, 1);
        VistaPrueba vista;
        vista.setModel(&modelo);
        vista.resize(300, 300);
        vista.show();
        QSignalSpy simples(&vista, &VCMapRejillaTableView::signalSimpleClickNoIndex), dobles(&vista, &VCMapRejillaTableView::signalDoubleClickNoIndex);
        // The model has a single cell at the top left, so (250, 250) in a view of 300 x 300 lies
        // on empty ground.
        const QPoint celda = vista.visualRect(modelo.index(0, 0)).center(), vacio(250, 250);
        QTest::mouseClick(vista.viewport(), Qt::LeftButton, {}, celda);
        QCOMPARE(simples.count(), 0);
        QTest::mouseClick(vista.viewport(), Qt::LeftButton, {}, vacio);
        QCOMPARE(simples.count(), 1);
        QTest::mouseDClick(vista.viewport(), Qt::LeftButton, {}, vacio);
        QCOMPARE(simples.count(), 1);                                    // a double click also begins with a press
        QCOMPARE(dobles.count(), 1);
    }

    void returnSeQuedaEnLaTabla()
    {
        QDialog dialogo;
        auto *pLayout = new QVBoxLayout(&dialogo);
        auto *pVista = new VistaPrueba;
        QStandardItemModel modelo(1, 1);
        pVista->setModel(&modelo);
        auto *pBoton = new QPushButton;
        // A QDialog clicks its default button when Return reaches it unhandled, so a count of 0
        // shows that the view kept the key.
        pBoton->setDefault(true);
        pLayout->addWidget(pVista);
        pLayout->addWidget(pBoton);
        dialogo.show();
        QSignalSpy pulsado(pBoton, &QPushButton::clicked);
        QTest::keyClick(pVista, Qt::Key_Return);
        QCOMPARE(pulsado.count(), 0);
    }

    // After a text that isn't found, as from a scanner, Return doesn't open the current row, and Tab doesn't
    // leave the list. After a pause both do. If cells are edited in place, a row that is found isn't opened
    // either: the next scan would replace its text.
    void loQueNoSeHalla()
    {
        QWidget ventana;
        auto *pLayout = new QVBoxLayout(&ventana);
        auto *pVista = new VistaPrueba;
        QStandardItemModel modelo;
        for (char const *pszFila : {"Correa 1", "5 filtros", "Correa 2"})
            modelo.appendRow(new QStandardItem(pszFila));
        pVista->setModel(&modelo);
        pVista->setEditTriggers(QAbstractItemView::NoEditTriggers);
        // With its own Tab navigation on, the view would use Tab to move between cells. Off, Tab
        // passes the focus on, and the button below gives it somewhere to go.
        pVista->setTabKeyNavigation(false);
        pLayout->addWidget(pVista);
        pLayout->addWidget(new QPushButton);
        ventana.show();
        QApplication::setActiveWindow(&ventana);
        pVista->setFocus();
        pVista->setCurrentIndex(modelo.index(0, 0));
        QSignalSpy abiertas(pVista, &QAbstractItemView::activated);
        const int nPausa = QApplication::keyboardInputInterval() + 50;
        // "Correa 2" can't be edited in place, so a Return on it does open the row even with
        // m_bEnSitio, as the "corr" line with true expects.
        modelo.item(2)->setEditable(false);
        QTest::keyClicks(pVista, "correa");
        QTest::qWait(nPausa);
        QTest::keyClicks(pVista, " ");                   // part of the name: opens nothing
        // nAbiertas is the running total: "corr" raises it to 1 and "5" to 2. With m_bEnSitio the
        // first Return after "5" opens nothing, but a second one does; after "84", which isn't
        // found, the second does nothing either.
        struct { char const *pszTecleado; int nAbiertas; bool bEnSitio = false; } const aTecleados[] = {
            {"8412345678905\r", 0}, {"84 12\r\r", 0}, {"corr\r", 1}, {"12\t\t4\t", 1}, {"5\r", 2},
            {"5\r", 2, true}, {"5\r\r", 3, true}, {"5\t4\t5\r", 3, true}, {"5\r\t\r", 3, true}, {"corr\r", 4, true}, {"84\r\r", 4, true}};
        for (auto const &[pszTecleado, nAbiertas, bEnSitio] : aTecleados) {
            QTest::qWait(nPausa);                        // after a pause Qt begins a new search
            pVista->m_bEnSitio = bEnSitio;
            QTest::keyClicks(pVista, pszTecleado);
            QCOMPARE(abiertas.count(), nAbiertas);
            QVERIFY(pVista->hasFocus());
        }
        // Moving with Home after a failed search makes Return and Space open the row again, which
        // takes the total from 4 to 6.
        for (Qt::Key eAbre : {Qt::Key_Return, Qt::Key_Space}) {
            QTest::keyClicks(pVista, "x");
            QTest::keyClick(pVista, Qt::Key_Home);
            QTest::keyClick(pVista, eAbre);
        }
        QCOMPARE(abiertas.count(), 6);
        QTest::keyClicks(pVista, "x\t\t\t", {}, 200);    // each Tab restarts the waiting time
        QTest::qWait(nPausa);
        // Qt's search starts after the current row, so the first letter leads to "Correa 2". Only
        // with the blank and the 1 does it come back to row 0.
        QTest::keyClicks(pVista, "correa 1");            // the blank is part of the text, too
        QCOMPARE(pVista->currentIndex().row(), 0);
        ulong nHora = 1;
        // Typed without a pause, while the program was busy.
        for (const int nTecla : {int(Qt::Key_X), int(Qt::Key_Return), int(Qt::Key_Tab)}) {
            QKeyEvent tecla(QEvent::KeyPress, nTecla, {}, nTecla == Qt::Key_X ? "x" : QString());
            // The timestamps are 1 ms apart although each key is delivered more than a second
            // after the last. The pause must be measured by when keys were typed, not by when they
            // arrive.
            tecla.setTimestamp(++nHora);
            QApplication::sendEvent(pVista, &tecla);
            QTest::qWait(1050);
        }
        QVERIFY(abiertas.count() == 6 && pVista->hasFocus());
        QTest::keyClicks(pVista, "bujia");
        QTest::qWait(1050);
        QTest::keyClicks(pVista, "\r\t");
        // After a real pause Return opens the row, 6 becoming 7, and Tab then leaves the list.
        QCOMPARE(abiertas.count(), 7);
        QVERIFY(!pVista->hasFocus());
    }

    void editorQueNoSeDeja()
    {
        qRegisterMetaType<QAbstractItemDelegate::EndEditHint>();
        QStandardItemModel modelo(1, 1);
        VistaPrueba vista;
        vista.setModel(&modelo);
        vista.show();
        vista.edit(modelo.index(0, 0));
        // A QPointer turns null when the editor is deleted, which the last check relies on.
        const QPointer<QLineEdit> pEditor = vista.findChild<QLineEdit *>();
        QVERIFY(pEditor);
        QSignalSpy cierres(&vista, &VCMapRejillaTableView::signalCloseEditor);
        // The flag holds for one call: the first closeEditor() is ignored and sends no signal, the
        // second closes although nobody reset the flag.
        vista.m_bIgnorarCloseEditor = true;
        vista.closeEditor(pEditor, QAbstractItemDelegate::NoHint);
        QVERIFY(pEditor && pEditor->isVisible() && cierres.isEmpty());
        vista.closeEditor(pEditor, QAbstractItemDelegate::NoHint);
        QCOMPARE(cierres.count(), 1);
        // Qt deletes an editor later, from the event loop, so the check has to wait.
        QTRY_VERIFY(!pEditor);
    }
};

QTEST_MAIN(tst_VCMapRejillaTableView)
#include "tst_vcmaprejillatableview.moc"
