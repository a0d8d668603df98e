/*
 * Checks what a dialog remembers and how it reacts: the size stored under a settings name, the
 * Return and Escape keys, and a header placed above the content. VCDialogPrueba is a small dialog
 * that loads its settings while it is built, and its size is stored by the time it is destroyed.
 * Blocks and temporaries therefore decide when settings are written. Qt Test runs initTestCase
 * first, which sends the settings to a temporary directory.
 */
#include "shell/windows/vcdialog.h"
#include "shell/windows/vcheaderbox.h"
#include "shell/vcsettings.h"
#include <QLabel>
#include <QPlainTextEdit>
#include <QPushButton>
#include <QScreen>
#include <QSignalSpy>
#include <QTemporaryDir>
#include <QVBoxLayout>
#include <QtTest/QTest>

struct VCDialogPrueba : VCDialog
{
    explicit VCDialogPrueba(QString const &szSettings) : VCDialog("Prueba", nullptr, szSettings)
    {
        // The layout must exist before a widget is added to it. The settings are loaded last, when
        // content and buttons are in place.
        AseguraMainLayout();
        m_pMainLayout->addWidget(new QLabel("contenido"));
        AddBotonesAceptarCancelar();
        LoadSettings();
    }
    using VCDialog::m_pMainLayout;
};

class tst_VCDialog : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void recuerdaSuSize();
    void teclado();
    void cabecera();

private:
    QTemporaryDir m_carpeta;
};

void tst_VCDialog::initTestCase()
{
    QCoreApplication::setApplicationName("tst_VCDialog");
    // setPath affects just the QSettings objects created afterwards, so it has to come before the
    // first dialog.
    QSettings::setPath(QSettings::NativeFormat, QSettings::UserScope, m_carpeta.path());
}

void tst_VCDialog::recuerdaSuSize()
{
    {
        VCDialogPrueba dialogo("Impresoras");
        dialogo.resize(420, 310);
    }
    QCOMPARE(VCDialogPrueba("Impresoras").size(), QSize(420, 310));
    VCSettings("Impresoras").setValue("Size", QSize(9000, 310));       // saved on a larger screen
    {
        VCDialogPrueba dialogo("Impresoras");
        dialogo.m_pMainLayout->addWidget(new QPlainTextEdit);            // doesn't need the height that it gets
        // The list is built before the loop, so its first entry is the size restored from the
        // settings: too wide. The second is too tall.
        for (QSize const &grande : {dialogo.size(), QSize(420, 9000)}) {
            dialogo.resize(grande);
            dialogo.show();
            QVERIFY(QGuiApplication::primaryScreen()->availableGeometry().contains(dialogo.frameGeometry()));
            dialogo.hide();
        }
        // A size that fits the screen is left as it is.
        dialogo.resize(420, 310);
        dialogo.show();
        QCOMPARE(dialogo.size(), QSize(420, 310));
    }
    // A stored width of 0 must not produce a dialog without width.
    VCSettings("Impresoras").setValue("Size", QSize(0, 310));
    QVERIFY(VCDialogPrueba("Impresoras").size().width() > 0);
    VCSettings().clear();
    {
        // With parentheses this would declare a function, hence the braces. A dialog without a
        // settings name must leave no keys behind.
        VCDialogPrueba dialogo {QString()};
    }
    QCOMPARE(VCSettings().allKeys(), QStringList());
}

void tst_VCDialog::teclado()
{
    VCDialogPrueba dialogo {QString()};
    QVERIFY(!(dialogo.windowFlags() & Qt::WindowContextHelpButtonHint));
    dialogo.show();
    QTest::keyClick(&dialogo, Qt::Key_Return);
    QCOMPARE(dialogo.result(), int(QDialog::Accepted));
    dialogo.show();
    // With the OK button disabled, Return must not accept the dialog. Escape still rejects it.
    dialogo.setEnabledBotonOK(false);
    QTest::keyClick(&dialogo, Qt::Key_Return);
    QVERIFY(dialogo.isVisible());
    QTest::keyClick(&dialogo, Qt::Key_Escape);
    QCOMPARE(dialogo.result(), int(QDialog::Rejected));
}

void tst_VCDialog::cabecera()
{
    QFont font = QApplication::font();
    font.setPointSize(13);
    QApplication::setFont(font);
    auto *pCabecera = new VCHeaderBox(Qt::white, Qt::darkBlue, "Impresoras lógicas", 1.6);
    // 13 * 1.6 is 20.8, and the fraction is cut off.
    QCOMPARE(pCabecera->findChild<QLabel *>()->font().pointSize(), 20);
    VCDialogPrueba dialogo {QString()};
    dialogo.SetHeaderBox(pCabecera);
    // The header goes to the top although the content and buttons were added earlier.
    QCOMPARE(dialogo.m_pMainLayout->indexOf(pCabecera), 0);
    dialogo.show();
    QCOMPARE(pCabecera->geometry().topLeft(), QPoint(0, 0));             // the header has no margins around it
    QCOMPARE(pCabecera->width(), dialogo.width());
    QCOMPARE(dialogo.grab().toImage().pixelColor(2, 2), QColor(Qt::darkBlue));

    // pointSize() is now -1, so the factor has to be applied to the pixels: 20 * 2.0 = 40. The
    // limit of 38 leaves some room for the font that is really found.
    font.setPixelSize(20);                                               // has no size in points
    QApplication::setFont(font);
    const VCHeaderBox enPixeles(Qt::white, Qt::darkBlue, "Título", 2.0);
    QVERIFY(enPixeles.findChild<QLabel *>()->fontInfo().pixelSize() >= 38);
}

QTEST_MAIN(tst_VCDialog)
#include "tst_vcdialog.moc"
