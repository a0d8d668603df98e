/*
 * Drives web pages inside a running client, alone and within a form, and checks them by title,
 * source, zoom and engine processes. The tests share one client and run in the order declared. The
 * count of processes must come first, as it expects that no page has been opened yet. The test
 * with an address changes the sign's form in memory, so tests that need its own content have to
 * run before it. Pages load asynchronously, hence the long waits.
 */
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/forms/control.h"
#include "clienteabierto.h"
#include "controls/vcpvcontrol.h"
#include "servidorweb.h"
#include "web/vcwebview.h"
#include <QAbstractSpinBox>
#include <QLineEdit>
#include <QWebEngineView>

class tst_PaginasWeb : public QObject
{
    Q_OBJECT

    static int ProcesosDelMotor()
    {
        int nProcesos = 0;
        // The system lists children by the thread that started them, so all threads are searched.
        // The list ends with a space, which gives one empty entry. Its link has no target and it
        // adds 0.
        for (QFileInfo const &hilo : QDir("/proc/self/task").entryInfoList(QDir::Dirs | QDir::NoDotAndDotDot)) {
            QFile hijos(hilo.filePath() + "/children");
            hijos.open(QIODevice::ReadOnly);
            for (QByteArray const &baHijo : hijos.readAll().split(' '))
                nProcesos += QFile::symLinkTarget("/proc/" + baHijo + "/exe").contains("QtWebEngineProcess");
        }
        return nProcesos;
    }
    // Searches again on each call, because the current view changes with each example that is
    // opened.
    VCWebView *Web() const { return m_pCliente->Ventana()->GetCurrentView()->findChild<VCWebView *>(); }
    void Foto(char const *pszNombre) const { Retrata(m_pCliente->Ventana(), pszNombre, 1500); }

    std::unique_ptr<ClienteAbierto> m_pCliente = std::make_unique<ClienteAbierto>();

private slots:
    void initTestCase() { QVERIFY(m_pCliente->AbreMuestras()); }
    void cleanupTestCase() { m_pCliente.reset(); }

    void elMotorEmpiezaConLaPrimeraPagina()
    {
        QCOMPARE(ProcesosDelMotor(), 0);
        m_pCliente->Elige("Horario");
        QTRY_COMPARE_WITH_TIMEOUT(Web()->title(), "Horario", 30000);
        QVERIFY(ProcesosDelMotor() > 0);
        Foto("horario");
    }

    void laPaginaDeUnFormularioSigueSuContenido()
    {
        m_pCliente->Elige("Cartel de ofertas");
        VCPVControl *pFormulario = m_pCliente->Control();
        QVERIFY(pFormulario && Web());
        auto const *pCargas = pFormulario->findChild<QAbstractSpinBox *>();
        // The page is read only after this field has reached 1, as before that it may not have
        // loaded.
        QTRY_COMPARE_WITH_TIMEOUT(pCargas->text(), "1", 30000);
        QVERIFY(Web()->sourceCode().contains("Cambio de aceite"));
        Foto("cartel");

        auto *pOferta = pFormulario->findChild<QLineEdit *>();
        pOferta->setFocus();
        pOferta->selectAll();
        QTest::keyClicks(pOferta, "Ruedas");
        // The form takes the text over when Tab leaves the field. Only then can the page show it.
        QTest::keyClick(pOferta, Qt::Key_Tab);
        QTRY_VERIFY(Web()->sourceCode().contains("<h2>Ruedas</h2>"));

        pOferta->setFocus();
        pOferta->selectAll();
        QTest::keyClick(pOferta, Qt::Key_Delete);
        QTest::keyClick(pOferta, Qt::Key_Tab);
        QTRY_VERIFY2(!Web()->sourceCode().contains("Ruedas"), "the page of what is no longer there");
    }

    void unScriptManejaLaPagina()
    {
        m_pCliente->Elige("Cartel de ofertas");
        QTRY_COMPARE_WITH_TIMEOUT(m_pCliente->Control()->findChild<QAbstractSpinBox *>()->text(), "1", 30000);
        // The button runs a script that sets the zoom and the handling of links. The zoom is
        // waited for, so the links can be compared directly afterwards.
        Boton(m_pCliente->Control(), "Ampliar")->click();
        QTRY_COMPARE(Web()->zoomFactor(), 1.25);
        QCOMPARE(Web()->linkDelegationPolicy(), int(VCWebView::DelegateAllLinks));
    }

    void unFormularioAbreUnaDireccionSinEsquema()
    {
        // Lives until the end of the test, so it can still answer while the page loads.
        ServidorWeb servidor;
        const QUrl url = servidor.Sirve("/ofertas", "<title>Ofertas</title>");
        GetEstibador()->GetCajaByAlias("MUESTRAS")->m_bBloqueada = true;
        VCMapObjeto *pVisor = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, "MUESTRAS", "F_CARTEL")
                                  ->GetObjeto(EMITipoMapObjeto::Control, VCIdentificadorPrimario("CARTEL"));
        pVisor->SetDataPropiedad(FilaControl::Opciones, static_cast<signed char>(0));          // the content is an address
        SetContenidoControl(pVisor, VCFormula('"' + url.authority() + url.path() + '"'));
        m_pCliente->Elige("Cartel de ofertas");
        QTRY_COMPARE_WITH_TIMEOUT(Web()->title(), "Ofertas", 30000);
    }

    void conInspector()
    {
        m_pCliente->Ventana()->addNewViewWebInspector(QUrl("data:text/html,<title>Vista</title>"));
        QTRY_COMPARE_WITH_TIMEOUT(Web()->title(), "Vista", 30000);
        // The engine gives a page for developer tools only if an inspector is attached to this
        // view.
        QVERIFY(Web()->GetEngineView()->page()->devToolsPage());
        Foto("inspector");
    }
};

QTEST_MAIN(tst_PaginasWeb)
#include "tst_paginasweb.moc"
