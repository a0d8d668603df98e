/*
 * Drives a page-navigation toolbar the way a user would: through action shortcuts, the number
 * field and the slider, and compares the current page with the numPaginaChanged signals sent. The
 * tests build their own toolbars, so no state passes from one to the next. Signal spies are
 * attached after construction and therefore count later changes alone. The later tests cover
 * rebuilding the toolbar, with actions added from outside and from inside its own signal.
 */
#include "shell/widgets/vcpaginadortoolbar.h"
#include <QLabel>
#include <QLineEdit>
#include <QSignalSpy>
#include <QSlider>
#include <QtTest/QTest>

class tst_VCPaginadorToolbar : public QObject
{
    Q_OBJECT
private slots:
    void botones_data();
    void botones();
    void avisaSoloAlMoverse();
    void numeroEscrito();
    void sliderSinSaltos();
    void accionesPropias();
    void reconstruyeDesdeSuPropiaSenal();
};

// Searches by shortcut, so the tests depend neither on the labels nor on the order of the actions.
// The callers use the result without a null check, so the shortcut they pass must belong to an
// action of the toolbar.
static QAction *Boton(VCPaginadorToolbar const &barra, QKeySequence const &teclas)
{
    for (QAction *pAction : barra.actions()) {
        if (pAction->shortcut() == teclas)
            return pAction;
    }
    return nullptr;
}

void tst_VCPaginadorToolbar::botones_data()
{
    QTest::addColumn<uint>("total");
    QTest::addColumn<uint>("actual");
    QTest::addColumn<bool>("atras");
    QTest::addColumn<bool>("adelante");
    // Page 3 of 0 is out of range. Neither direction is offered, and the slider is disabled too.
    QTest::newRow("no pages") << 0u << 3u << false << false;
    QTest::newRow("first") << 5u << 1u << false << true;
    QTest::newRow("middle") << 5u << 3u << true << true;
    QTest::newRow("last") << 5u << 5u << true << false;
}

void tst_VCPaginadorToolbar::botones()
{
    QFETCH(uint, total);
    QFETCH(uint, actual);
    QFETCH(bool, atras);
    QFETCH(bool, adelante);
    VCPaginadorToolbar barra(total, nullptr, actual);
    QCOMPARE(Boton(barra, Qt::CTRL + Qt::Key_Home)->isEnabled(), atras);
    QCOMPARE(Boton(barra, Qt::CTRL + Qt::Key_PageUp)->isEnabled(), atras);
    QCOMPARE(Boton(barra, Qt::CTRL + Qt::Key_PageDown)->isEnabled(), adelante);
    QCOMPARE(Boton(barra, Qt::CTRL + Qt::Key_End)->isEnabled(), adelante);
    QCOMPARE(barra.findChild<QSlider *>()->isEnabled(), total > 0);
}

void tst_VCPaginadorToolbar::avisaSoloAlMoverse()
{
    VCPaginadorToolbar barra(7, nullptr, 7);
    QSignalSpy avisos(&barra, &VCPaginadorToolbar::numPaginaChanged);
    // Page 7 is already current, so nothing is announced.
    barra.GotoPagina(7);
    // Page 7 no longer exists among 3 pages, so the current page drops to 3, again without a
    // signal.
    barra.SetTotalPaginas(3);
    QCOMPARE(barra.GetPaginaActual(), 3u);
    barra.SetPaginaActual(1);
    QCOMPARE(avisos.count(), 0);
    Boton(barra, Qt::CTRL + Qt::Key_PageDown)->trigger();
    // takeFirst also empties the spy, so the next check reads the signal of its own step.
    QCOMPARE(avisos.takeFirst().at(0).toUInt(), 2u);
    Boton(barra, Qt::CTRL + Qt::Key_End)->trigger();
    QCOMPARE(avisos.takeFirst().at(0).toUInt(), 3u);
    // On page 3 of 3 there is no next page, so the call neither moves nor signals.
    barra.onPaginaSiguiente();
    QCOMPARE(avisos.count(), 0);
}

void tst_VCPaginadorToolbar::numeroEscrito()
{
    VCPaginadorToolbar barra(9, nullptr);
    // The total grows from one digit to three after construction, and the field must then accept
    // three digits.
    barra.SetTotalPaginas(250);
    QSignalSpy avisos(&barra, &VCPaginadorToolbar::numPaginaChanged);
    QLineEdit *pEdit = barra.findChild<QLineEdit *>();
    const auto escribe = [&](QString const &szTexto) {
        pEdit->clear();
        QTest::keyClicks(pEdit, szTexto);
        QTest::keyClick(pEdit, Qt::Key_Return);
        return barra.GetPaginaActual();
    };
    QCOMPARE(escribe("120"), 120u);
    // 0 and 251 lie just outside 1 to 250. Both leave page 120 in place, and the field goes back
    // to showing it.
    QCOMPARE(escribe("0"), 120u);
    QCOMPARE(escribe("251"), 120u);
    QCOMPARE(pEdit->text(), QString("120"));
    QCOMPARE(avisos.count(), 1);
}

void tst_VCPaginadorToolbar::sliderSinSaltos()
{
    // Page 80 lies above the later total of 31. A QSlider whose maximum shrinks clamps its value
    // and emits valueChanged, which must not be taken for a move by the user.
    VCPaginadorToolbar barra(100, nullptr, 80);
    QSignalSpy avisos(&barra, &VCPaginadorToolbar::numPaginaChanged);
    QSlider *pSlider = barra.findChild<QSlider *>();
    QCOMPARE(pSlider->value(), 80);
    barra.SetTotalPaginas(31, 5);                                       // the slider's new range must not change the page
    QCOMPARE(avisos.count(), 0);
    QCOMPARE(barra.GetPaginaActual(), 5u);
    QCOMPARE(pSlider->value(), 5);
    QCOMPARE(pSlider->pageStep(), 4);
    pSlider->setValue(9);
    QCOMPARE(avisos.count(), 1);
    QCOMPARE(barra.GetPaginaActual(), 9u);
    barra.setOrientation(Qt::Vertical);
    QCOMPARE(pSlider->orientation(), Qt::Vertical);
}

void tst_VCPaginadorToolbar::accionesPropias()
{
    QAction propia("Propia", nullptr);
    VCPaginadorToolbar barra(5, nullptr);
    const int nAntes = barra.actions().size();
    barra.InsertarAccion(&propia);
    QCOMPARE(barra.actions().size(), nAntes + 2);                       // with a separator before the first one
    {
        // efimera is destroyed at the end of this block, and a QAction then leaves the widgets
        // that hold it. The count is 3 because the separator isn't added again.
        QAction efimera("Efímera", nullptr);
        barra.InsertarAccion(&efimera);
        QCOMPARE(barra.actions().size(), nAntes + 3);
    }
    // Without their flag the added actions disappear, but the toolbar remembers them for later.
    barra.SetFlags(VCPaginadorToolbar::PrimeraUltima | VCPaginadorToolbar::AnteriorSiguiente);
    QVERIFY(!barra.actions().contains(&propia));
    barra.SetFlags(VCPaginadorToolbar::TodasLasPartes);
    QVERIFY(barra.actions().contains(&propia));
    // The separator and propia are back. The destroyed action must not be.
    QCOMPARE(barra.actions().size(), nAntes + 2);
}

void tst_VCPaginadorToolbar::reconstruyeDesdeSuPropiaSenal()
{
    VCPaginadorToolbar barra(5, nullptr);
    // The lambda runs while the slider's setValue is still on the stack, so the rebuild must not
    // delete that slider at once.
    connect(&barra, &VCPaginadorToolbar::numPaginaChanged, &barra, [&] { barra.SetFlags(VCPaginadorToolbar::Slider); });
    barra.findChild<QSlider *>()->setValue(4);
    // Carries out pending deleteLater calls now, so that replaced widgets aren't found below.
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    QCOMPARE(barra.findChildren<QSlider *>().size(), 1);
    QCOMPARE(barra.findChild<QSlider *>()->value(), 4);
    QVERIFY(!barra.findChild<QLineEdit *>());
}

QTEST_MAIN(tst_VCPaginadorToolbar)
#include "tst_vcpaginadortoolbar.moc"
