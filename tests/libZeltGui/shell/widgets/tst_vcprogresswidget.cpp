#include "shell/vccursor.h"
#include "shell/widgets/vcprogresswidget.h"
#include "shell/vcwaitcursor.h"
#include <QApplication>
#include <QBitmap>
#include <QLabel>
#include <QProgressBar>
#include <QtTest/QTest>

class tst_VCProgressWidget : public QObject
{
    Q_OBJECT
private slots:
    void soloTareasLargas();
    void cursores();
    void esperaAnidada();
};

// The panel appears in place of its companion when the whole task is expected to take four seconds or more.
void tst_VCProgressWidget::soloTareasLargas()
{
    QWidget padre, *pCompanion = new QWidget(&padre);
    auto *pPanel = new VCProgressWidget(&padre);
    pPanel->m_pCompanion = pCompanion;
    pPanel->hide();
    padre.show();
    pPanel->onProgressChanged(VCProgressWidget::eFin);           // an end without a start
    pPanel->onProgressChanged(VCProgressWidget::eIniciando);
    pPanel->m_pProgressBar->setValue(50);
    QTest::qWait(450);
    pPanel->onTimerShow();
    QVERIFY(!pPanel->isVisible());                               // half done after 0.45 s
    pPanel->m_pProgressBar->setValue(10);
    pPanel->onTimerShow();
    QVERIFY(pPanel->isVisible() && !pCompanion->isVisible());
    pPanel->onProgressChanged(VCProgressWidget::eCancelando);
    QCOMPARE(pPanel->m_pLabelEstado->text(), QString("Cancelando..."));
    pPanel->onProgressChanged(VCProgressWidget::eFin);
    QVERIFY(!pPanel->isVisible() && pCompanion->isVisible());
    pPanel->onProgressChanged(VCProgressWidget::eIniciando);
    pPanel->onTimerShow();
    QVERIFY(!pPanel->isVisible());                               // the time of each task is measured from its own start
}

void tst_VCProgressWidget::cursores()
{
    QCOMPARE(VCCursor(Qt::PointingHandCursor).m_pCursor->shape(), Qt::PointingHandCursor);
    QCOMPARE(VCCursor(30).m_pCursor->shape(), Qt::ArrowCursor);
    for (int nCursor : {VCCursor::eLapiz, VCCursor::eVaso, VCCursor::eGetColor}) {
        const VCCursor cursor(nCursor);
        QCOMPARE(cursor.m_pCursor->shape(), Qt::BitmapCursor);
        // The hot spot must be on the drawing, at the tip of the tool.
        const QImage mascara = cursor.m_pCursor->mask(Qt::ReturnByValue).toImage();
        const QPoint punta = cursor.m_pCursor->hotSpot();
        QVERIFY2(mascara.pixelColor(punta) == Qt::black || mascara.pixelColor(punta.x(), punta.y() - 1) == Qt::black, qPrintable(QString::number(nCursor)));
        QVERIFY(mascara.pixelColor(0, 0) != Qt::black);
    }
}

void tst_VCProgressWidget::esperaAnidada()
{
    {
        const VCWaitCursor fuera;
        {
            const VCWaitCursor dentro;
        }
        QVERIFY(QApplication::overrideCursor());
    }
    QVERIFY(!QApplication::overrideCursor());
}

QTEST_MAIN(tst_VCProgressWidget)
#include "tst_vcprogresswidget.moc"
