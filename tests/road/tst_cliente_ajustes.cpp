// What the client saves when it is closed, and restores when it is opened again.
#include "clienteabierto.h"
#include "protocol/mail/vcgestorkurioclient.h"
#include "protocol/mail/vckrtlmail.h"
#include <QDockWidget>
#include <QToolBar>
#include <QtTest>

class tst_ClienteAjustes : public QObject
{
    Q_OBJECT
private slots:
    void cadaAplicacionLaSuya();
    void panelSuelto();
    void maximizada();
    void correoSinEnviar();
    void cleanupTestCase() { m_cliente.m_pCliente.reset(); }

private:
    // Returns the window's own toolbar, not that of a list in it.
    QToolBar *Barra() const { return m_cliente.Ventana()->findChild<QToolBar *>(QString(), Qt::FindDirectChildrenOnly); }

    ClienteAbierto m_cliente;
};

// Both applications have a toolbar of the same name, but separate settings for it.
void tst_ClienteAjustes::cadaAplicacionLaSuya()
{
    QVERIFY(m_cliente.AbreMuestras());
    const QString szBarra = Barra()->objectName();
    Barra()->hide();
    QVERIFY(m_cliente.Entra("/TALLER"));
    QCOMPARE(Barra()->objectName(), szBarra);
    QVERIFY(Barra()->isVisible());
    QVERIFY(m_cliente.Entra("/MUESTRAS"));
    QVERIFY(!Barra()->isVisible());
}

void tst_ClienteAjustes::panelSuelto()
{
    const auto panel = [this] { return m_cliente.Ventana()->findChildren<QDockWidget *>(QRegularExpression("^DOCK_")).value(0); };
    panel()->setFloating(true);
    panel()->show();
    QVERIFY(m_cliente.Ventana()->close());
    QApplication::closeAllWindows();                         // as Qt does when the program ends
    QVERIFY(m_cliente.Entra("/MUESTRAS"));
    QVERIFY(panel()->isFloating() && panel()->isVisible());
}

// The window is opened maximized, as it was closed. If the user restores its normal size, it is still large.
void tst_ClienteAjustes::maximizada()
{
    m_cliente.Ventana()->showMaximized();
    QVERIFY(m_cliente.Entra("/TALLER"));
    QVERIFY(m_cliente.Ventana()->isMaximized());
    const QSize maximizada = m_cliente.Ventana()->size();
    m_cliente.Ventana()->showNormal();
    QTRY_VERIFY(m_cliente.Ventana()->size() != maximizada);
    QVERIFY(m_cliente.Ventana()->width() > maximizada.width() * 0.9 && m_cliente.Ventana()->height() > maximizada.height() * 0.9);
}

// Messages are sent with the next exchange, up to 20 s later. Closing the client sends them at once.
void tst_ClienteAjustes::correoSinEnviar()
{
    VCKrtlMail kurio;
    kurio.m_remitente.m_szUsuario = kurio.m_destinatario.m_szUsuario = "ana";
    GetGestorKurioClient()->EnviarKurio(kurio);
    m_cliente.m_pCliente.reset();
    QList<VCKrtlMail *> enviados;
    GetGestorKurioClient()->GetKuriosEnviados(enviados);
    QCOMPARE(enviados.size(), 1);
}

QTEST_MAIN(tst_ClienteAjustes)
#include "tst_cliente_ajustes.moc"
