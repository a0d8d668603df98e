/*
 * Checks small shell widgets by giving them real sizes, keys, mouse events or fonts and comparing
 * the geometry, text or pixels that result. Each slot builds its own widgets on the stack, so the
 * slots share no state and can run in any order. The IP address check is the one driven by a table
 * of rows.
 */
#include "shell/editors/vcipedit.h"
#include "shell/widgets/vclabeltexticon.h"
#include "shell/widgets/vcscroller.h"
#include "shell/windows/vcsizegrip.h"
#include "shell/windows/vcsplitter.h"
#include "shell/widgets/vcwidgetregla.h"
#include <QPainter>
#include <QRubberBand>
#include <QScrollArea>
#include <QTreeView>
#include <QtTest/QTest>

// Makes two members of the base accessible, so that a drag can be replayed without a mouse.
struct VCSplitterPrueba : VCSplitter
{
    VCSplitterPrueba() : VCSplitter(Qt::Vertical, eCreciente) {}
    using VCSplitter::m_aSizes;
    using VCSplitter::moveSplitter;
};

class tst_VCSplitter : public QObject
{
    Q_OBJECT
private slots:
    void crece();
    void esquina();
    void desplazamiento();
    void regla();
    void direccionIP_data();
    void direccionIP();
    void iconoSegunFont();
};

// Dragging the first handle down makes the splitter taller; the second pane keeps its size.
void tst_VCSplitter::crece()
{
    VCSplitterPrueba splitter;
    splitter.addWidget(new QWidget);
    splitter.addWidget(new QWidget);
    splitter.resize(200, 300 + splitter.handleWidth());
    splitter.show();
    splitter.setSizes({100, 200});
    // The recorded sizes must agree with the real ones before the move. Handle 1 then goes from
    // 100 to 130, and the 30 extra pixels go to the height of the splitter.
    splitter.m_aSizes = {100, 200};
    splitter.moveSplitter(130, 1);
    QCOMPARE(splitter.sizes(), QList<int>({130, 200}));
    QCOMPARE(splitter.height(), 330 + splitter.handleWidth());
}

void tst_VCSplitter::esquina()
{
    QWidget ventana;
    ventana.resize(200, 100);
    VCSizeGrip grip(&ventana);
    ventana.show();
    QTest::keyClick(&ventana, Qt::Key_Right);
    QTest::keyClick(&ventana, Qt::Key_Down, Qt::ControlModifier);
    // Right alone adds 1 to the width, and Down with Ctrl adds 5 to the height.
    QCOMPARE(ventana.size(), QSize(201, 105));
    QVERIFY(ventana.rect().contains(grip.geometry().center()));
    // In a move event the pressed button goes in the second button argument; the first is
    // NoButton. The corner follows the pointer, so (150, 90) becomes the size.
    QMouseEvent arrastre(QEvent::MouseMove, grip.mapFromParent(QPoint(150, 90)), ventana.mapToGlobal(QPoint(150, 90)), Qt::NoButton, Qt::LeftButton, Qt::NoModifier);
    QCoreApplication::sendEvent(&grip, &arrastre);
    QCOMPARE(ventana.size(), QSize(150, 90));
}

void tst_VCSplitter::desplazamiento()
{
    QTreeView arbol;
    VCScroller::GrabGesture(&arbol);
    QCOMPARE(arbol.verticalScrollMode(), QAbstractItemView::ScrollPerPixel);
}

void tst_VCSplitter::regla()
{
    VCWidgetRegla regla(Qt::Horizontal);
    regla.resize(200, 25);
    QImage imagen(200, 25, QImage::Format_RGB32);
    imagen.fill(Qt::white);
    QPainter painter(&imagen);
    regla.DibujaRegla(painter);
    painter.end();
    QList<int> aMarcas;
    for (int x = 0; x < imagen.width(); x++)
        if (imagen.pixelColor(x, 22) == Qt::black)               // every tick reaches the inner edge
            aMarcas.append(x);
    // The last of 34 ticks is at 198, which fits a tick every 6 pixels from 0: 33 * 6 = 198.
    QCOMPARE(aMarcas.size(), 34);
    QCOMPARE(aMarcas.last(), 198);
    regla.MarcaRect(QRect(QPoint(40, 7), QPoint(80, 9)));
    // The band keeps the horizontal range 40 to 80 but covers the full height of the ruler, rows 0
    // to 24.
    QCOMPARE(regla.findChild<QRubberBand *>()->geometry(), QRect(QPoint(40, 0), QPoint(80, 24)));
}

void tst_VCSplitter::direccionIP_data()
{
    QTest::addColumn<QString>("tecleado");
    QTest::addColumn<QString>("texto");
    QTest::newRow("whole") << "192168001254" << "192.168.001.254";
    QTest::newRow("with dots") << "10.0.0.1" << "10.0.0.1";
    // The 6 would make 256, above the limit of 255, so that key is dropped and 25 stays.
    QTest::newRow("256") << "256" << "25...";
    QTest::newRow("300") << "300" << "30...";
}

void tst_VCSplitter::direccionIP()
{
    QFETCH(QString, tecleado);
    VCIPEdit edit;
    edit.setCursorPosition(0);
    QTest::keyClicks(&edit, tecleado);
    QTEST(edit.text(), "texto");
}

void tst_VCSplitter::iconoSegunFont()
{
    VCLabelTextIcon etiqueta;
    QFont font = etiqueta.labelTexto.font();
    font.setPixelSize(12);
    etiqueta.labelTexto.setFont(font);
    etiqueta.setIcono(QPixmap(64, 64));
    QCOMPARE(etiqueta.labelIcono.maximumSize(), QSize(24, 24));
    font.setPixelSize(45);
    etiqueta.labelTexto.setFont(font);
    etiqueta.setIcono(QPixmap(64, 64));
    // The size isn't a fixed multiple of the font: 12 gives 24, but 45 gives 48. setIcono is
    // called again because the font has changed.
    QCOMPARE(etiqueta.labelIcono.maximumSize(), QSize(48, 48));
}

QTEST_MAIN(tst_VCSplitter)
#include "tst_vcsplitter.moc"
