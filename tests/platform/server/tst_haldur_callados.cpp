#include "platform/server/clientecrudo.h"
#include "platform/server/datosdesplegados.h"
#include "protocol/sockets/vckrtlclientsocket.h"

// Clients that send nothing for a minute, in the middle of a transaction.
class tst_HaldurCallados : public QObject
{
    Q_OBJECT
private slots:
    void dormidoYMuerto();
};

// A computer that has slept can continue its transaction. The transaction of a killed program is rolled back.
void tst_HaldurCallados::dormidoYMuerto()
{
    ServidorPrueba servidor;
    QCOMPARE(servidor.Verbo({"user", "ana"}), 0);
    DatosDesplegados datos(servidor);
    QVERIFY2(datos.Despliega(), qPrintable(servidor.m_szErrores));
    QVERIFY(servidor.Empieza());
    ClienteCrudo dormido, muerto, otro, testigo;
    for (ClienteCrudo *pCliente : {&dormido, &muerto, &otro, &testigo})
        QVERIFY(pCliente->Entra(servidor.GetUrl(), "ana"));

    ClienteCrudo ventana = dormido;          // keeps its connection open, unlike dormido
    ventana.szUrl.replace("127.0.0.1", "localhost");
    QVERIFY(VCKrtlClientSocket::SocketEnvolventeIn(ventana.szUrl, ventana.szClave));
    VCRegistro suya(datos.m_pClientes), perdida(datos.m_pClientes);
    suya.SetCampo(DatosDesplegados::Nif, 1);
    perdida.SetCampo(DatosDesplegados::Nif, 2);
    const QString szAbierta = ventana.Inicia();
    QVERIFY(ventana.Alta(suya, szAbierta) && muerto.Alta(perdida, muerto.Inicia()));
    dormido.Cambios();
    QCOMPARE(testigo.Cuenta(suya), 2);

    QTest::qWait(61000);
    QVERIFY(otro.Sale());                    // the server now looks for dead clients
    QTRY_COMPARE(testigo.Cuenta(suya), 1);
    QVERIFY(ventana.Finaliza(szAbierta));
    QVERIFY(testigo.Lee(suya, suya.m_nDir));
}

QTEST_GUILESS_MAIN(tst_HaldurCallados)
#include "tst_haldur_callados.moc"
