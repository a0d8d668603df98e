/*
 * Walks through two kinds of wizard and compares the enabled buttons after each step. In the
 * first, the pages are built beforehand and each names its successor; in the second, the wizard
 * asks createPage for each step when it's needed. The test classes record resets and created
 * steps, so the final checks cover the whole walk. Each step depends on the previous ones, so
 * their order can't be changed.
 */
#include "shell/wizards/vccomplexwizard.h"
#include "shell/wizards/vcsimplewizard.h"
#include "shell/wizards/vcwizardpage.h"
#include <QLineEdit>
#include <QPointer>
#include <QPushButton>
#include <QVBoxLayout>
#include <QtTest/QTest>

// A page with a field. The page is complete when the field contains text.
struct VCPaginaPrueba : VCWizardPage
{
    VCPaginaPrueba(QWidget *pParent, VCPaginaPrueba *pSiguiente)
        : VCWizardPage(pParent), m_pSiguiente(pSiguiente), m_pCampo(new QLineEdit)
    {
        (new QVBoxLayout(this))->addWidget(m_pCampo);
        // Without this connection the wizard wouldn't hear that isComplete has changed, and its
        // buttons would stay as they were.
        connect(m_pCampo, &QLineEdit::textChanged, this, &VCWizardPage::completeStateChanged);
    }
    void resetPage() override { m_nReinicios++; }
    VCWizardPage *nextPage() override { return m_pSiguiente; }
    // A page without a successor is the last one, so nextPage and isLastPage can't disagree.
    bool isLastPage() override { return !m_pSiguiente; }
    bool isComplete() override { return !m_pCampo->text().isEmpty(); }

    VCPaginaPrueba *m_pSiguiente;
    QLineEdit *m_pCampo;
    int m_nReinicios = 0;
};

struct VCSimplePrueba : VCSimpleWizard
{
    VCSimplePrueba() : VCSimpleWizard(nullptr) {}
    QWidget *createPage(int nPaso) override
    {
        // The step is noted even when no page is returned, so failed attempts count too.
        m_aCreadas.append(nPaso);
        return m_bSinPagina ? nullptr : new QLineEdit;
    }
    QList<int> m_aCreadas;
    bool m_bSinPagina = false;
};

class tst_VCBaseWizard : public QObject
{
    Q_OBJECT
private slots:
    void camino();
    void pasos();

private:
    // Returns the enabled buttons (b: back, n: next, f: finish). The default button is a capital letter.
    static QString Botones(VCBaseWizard const &wizard)
    {
        QString szBotones;
        // The order of this array fixes the order of the letters: back and a default finish give
        // "bF".
        const QPair<QPushButton *, QString> aBotones[] = {{wizard.botonBack, "b"}, {wizard.botonNext, "n"}, {wizard.botonFin, "f"}};
        for (auto const &boton : aBotones)
            if (boton.first->isEnabled())
                szBotones += boton.first->isDefault() ? boton.second.toUpper() : boton.second;
        return szBotones;
    }
};

void tst_VCBaseWizard::camino()
{
    VCComplexWizard wizard(nullptr, "Nueva tabla", QString());
    wizard.SetTextoHeaderBox("Tabla");
    wizard.SetTextoHeaderBox("Nueva tabla");
    // The last page comes first because the constructor of the other needs it.
    auto *pFin = new VCPaginaPrueba(&wizard, nullptr);
    auto *pInicio = new VCPaginaPrueba(&wizard, pFin);
    wizard.setFirstPage(pInicio);
    wizard.show();
    QVERIFY(QTest::qWaitForWindowActive(&wizard));
    QCOMPARE(Botones(wizard), QString());
    QVERIFY(pInicio->m_pCampo->hasFocus());
    QVERIFY(!pFin->isVisible());
    pInicio->m_pCampo->setText("CLIENTES");
    QCOMPARE(Botones(wizard), QString("N"));
    // Return in the field presses the default button, which is next at this point.
    QTest::keyClick(pInicio->m_pCampo, Qt::Key_Return);
    QVERIFY(!pInicio->isVisible() && pFin->isVisible());
    QVERIFY(pFin->m_pCampo->hasFocus());
    QCOMPARE(Botones(wizard), QString("b"));
    pInicio->m_pCampo->clear();                      // earlier pages don't matter
    pFin->m_pCampo->setText("ID");
    QCOMPARE(Botones(wizard), QString("bF"));
    wizard.nextButtonClicked();                      // there is no next page
    QVERIFY(pFin->isVisible());
    wizard.botonBack->click();
    QVERIFY(pInicio->isVisible());
    QCOMPARE(Botones(wizard), QString());
    pInicio->m_pCampo->setText("CLIENTES");
    wizard.botonNext->click();
    // Return, back and next are the three changes. The call to nextButtonClicked without a next
    // page adds none.
    QCOMPARE(pFin->m_nReinicios, 3);                 // reset with each change of page
    // resetPage only counts, so the field still contains "ID" and the finish button is enabled.
    // click() does nothing on a disabled button.
    wizard.botonFin->click();
    QCOMPARE(wizard.result(), int(QDialog::Accepted));
}

void tst_VCBaseWizard::pasos()
{
    VCSimplePrueba wizard;
    wizard.titulo = "Asistente";
    wizard.mostrarPaso = true;
    wizard.setNumPages(3);
    wizard.show();
    QVERIFY(QTest::qWaitForWindowActive(&wizard));
    QCOMPARE(Botones(wizard), QString("N"));
    wizard.botonNext->click();
    // Steps count from 0 but the title counts from 1, so step 1 is shown as 2.
    QCOMPARE(wizard.windowTitle(), QString("Asistente - Paso 2 de 3"));
    wizard.setButtonEnabled(false);
    QCOMPARE(Botones(wizard), QString("b"));
    wizard.setButtonEnabled(true);
    const QPointer<QWidget> pSegunda = wizard.paginas.last();
    wizard.botonBack->click();
    // A deferred deletion waits for the event loop, so it's forced here before the pointer is
    // checked.
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    QVERIFY(!pSegunda);
    wizard.m_bSinPagina = true;
    wizard.botonNext->click();                       // there is no next page
    QCOMPARE(wizard.paginas.size(), 1);
    wizard.m_bSinPagina = false;
    wizard.botonNext->click();
    wizard.botonNext->click();
    QCOMPARE(Botones(wizard), QString("bF"));
    // Step 1 appears three times: the first visit, the attempt that got no page, and the visit
    // after it. Going back creates nothing.
    QCOMPARE(wizard.m_aCreadas, QList<int>({0, 1, 1, 1, 2}));
}

QTEST_MAIN(tst_VCBaseWizard)
#include "tst_vcbasewizard.moc"
