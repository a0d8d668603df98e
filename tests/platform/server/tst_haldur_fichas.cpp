/*
 * Starts a real server process, deploys a small data box to it and checks how the server stores,
 * finds, locks and restores records when two logged-in users work at the same time. initTestCase
 * builds the tables and logs in m_ana and m_luis; the tests then send commands through these two
 * and compare results and error numbers. The tests share the server and its records: later ones
 * count on the names, codes and keys that earlier ones left in clients 1 and 2, so they need the
 * order in which the slots are declared. Several tests run copies of the clients on other threads,
 * so that one user waits while the other ends a transaction. Some kill the server, cut the
 * connection or limit its disk space, and then check what was kept.
 */
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/data/actualizacion.h"
#include "catalogue/data/componenteactualizacion.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/tabla.h"
#include "formula/vcformula.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcdato.h"
#include "model/vcgestormensajes.h"
#include "records/vckeydirarray.h"
#include "platform/server/clientecrudo.h"
#include "platform/server/lineamala.h"
#include "platform/server/servidorprueba.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/sessions/vcsitio.h"
#include <QSqlDatabase>
#include <QSqlQuery>
#include <future>
#include <random>

using Acaba = std::function<void(ClienteCrudo &, QString const &)>;
// Needed because a function of this type is a column of the test data in dejaDeEsperar_data, and
// QFETCH takes it out of a QVariant.
Q_DECLARE_METATYPE(Acaba)

// Two users write records of a deployed data box.
class tst_HaldurFichas : public QObject
{
    Q_OBJECT
private slots:
    // Qt Test runs the slots in this order, with initTestCase first and cleanupTestCase last.
    // Moving a slot can break others: for example, mezcla gives client 1 the name "Mar" that
    // transaccion and corteEnTransaccion expect.
    void initTestCase();
    void codigosYClaves();
    void busquedas();
    void enlaces();
    void actualizaciones();
    void mezcla();
    void claveDeOtroDia();
    void contenidos();
    void transaccion();
    void bloqueos();
    // A slot whose name ends in _data isn't a test. Qt Test calls it to get the rows with which
    // the slot of the same name runs.
    void dejaDeEsperar_data();
    void dejaDeEsperar();
    void cancelaLaEspera();
    void bloqueosCruzados();
    void clavesCedidas();
    void detallesCedidos_data();
    void detallesCedidos();
    void maestroPorConfirmar();
    void maestroQueSeVa();
    void buscaYBloquea();
    void deshaceMuchas();
    void deshaceConElDiscoLleno();
    void cambios();
    void corteEnTransaccion();
    void finalizanALaVez();
    void respuestaPerdida();
    void otraVersion();
    void contenidoGrande();
    void cleanupTestCase();

private:
    // Makes a client that isn't stored yet. Its code stays unset, because the server assigns one
    // when the record is added. The NIF has a unique index, so a number that a stored client
    // already uses makes the insertion fail with error 34.
    VCRegistro Cliente(char const *pszNombre, int nNif)
    {
        VCRegistro registro(m_pClientes);
        registro.SetCampoNombre(QString(pszNombre));
        registro.SetCampo(m_nNif, nNif);
        return registro;
    }
    // Reads the record from the server as ana, without naming a transaction, and returns "?" if
    // that fails. It also sees what ana's open transaction has written: transaccion gets "Tres"
    // from it before the transaction ends.
    QString Nombre(unsigned int nFicha)
    {
        VCRegistro registro(m_pClientes);
        QString szNombre;
        if (!m_ana.Lee(registro, nFicha))
            return "?";
        registro.GetCampoNombre(szNombre);
        return szNombre;
    }

    ServidorPrueba m_servidor;
    QTemporaryDir m_dir;
    // These point to the definitions of the box and its tables. otraVersion changes the same
    // definitions later, so records made after that have the new fields.
    VCMapCajaDatos *m_pCaja = nullptr;
    VCMapObjeto *m_pClientes = nullptr;
    VCMapObjeto *m_pPedidos = nullptr;
    VCMapObjeto *m_pVisitas = nullptr;
    // Field numbers, taken in initTestCase as NumeroCampos - 1 directly after the field was
    // created. A field inserted between such a pair of lines would make the number point to the
    // wrong one.
    int m_nNif = 0;
    int m_nSaldo = 0;
    int m_nCliente = 0;
    int m_nNota = 0;
    int m_nDebe = 0;
    QString m_szDejada;                      // reference of contents that no record uses any more
    QString m_szViva;                        // reference of contents in use
    int m_nImporte = 0;
    // The tests copy these clients when a thread needs its own nError, or when another address or
    // wait setting must not affect the rest. A copy keeps using the login of its source.
    ClienteCrudo m_ana;
    ClienteCrudo m_luis;
};

void tst_HaldurFichas::initTestCase()
{
    // Comes first, so that code that looks up the home directory afterwards, here or in a process
    // that inherits the environment, gets the temporary directory.
    qputenv("HOME", m_dir.path().toLocal8Bit());
    GetGestorMensajes()->InitSalidaFichero(m_dir.filePath("log"), false, QString());
    // The two users have different rights: luis is an administrator, ana isn't. Both must exist
    // before the logins below.
    QCOMPARE(m_servidor.Verbo({"user", "ana"}), 0);
    QCOMPARE(m_servidor.Verbo({"user", "luis", "--admin"}), 0);
    QVERIFY(m_servidor.Empieza());
    QString szClave;
    QList<VCSitio *> sitios;
    QCOMPARE(GetGestorEnganchesClient()->RemotoDevConectar(m_servidor.GetUrl(), "ana", "", szClave, sitios, nullptr), 0);
    VCSitio *pSitio = GetEstibador()->NewSitioRemoto(m_servidor.GetUrl(), "Taller", false, QString());
    QVERIFY(pSitio);
    m_pCaja = GetEstibador()->NewCajaDatos(pSitio);
    m_pCaja->m_szAlias = "DATOS";

    m_pClientes = m_pCaja->NewObjeto(EMITipoMapObjeto::Tabla);
    m_pClientes->SetIdentificadorOnly(VCIdentificadorPrimario("CLIENTES"), false);
    SetTipoTabla(m_pClientes, EMITipoTabla::Maestro);
    // The server numbers new clients itself, with the code that follows the last one.
    // codigosYClaves checks this with clients added by different users.
    SetLongitudCampo(CrearCampoCodigo(m_pClientes, EMIModoGenerarClaves::SiguienteAlUltimo), 2);
    CrearCampoNombre(m_pClientes);
    // The tests address the indexes of this table by position, so their order matters: busquedas
    // uses 1 for the words of the name and 2 for the unique NIF.
    CrearIndiceCodigo(m_pClientes);
    CrearIndicePalabras(m_pClientes);
    CrearParteIndiceCampoCompleto(CrearIndice(m_pClientes, EMITipoIndice::ClaveUnica), CrearCampo(m_pClientes, EMITipoCampo::Numerico, "NIF"));
    m_nNif = NumeroCampos(m_pClientes) - 1;
    CrearCampo(m_pClientes, EMITipoCampo::Numerico, "SALDO");
    m_nSaldo = NumeroCampos(m_pClientes) - 1;
    CrearCampo(m_pClientes, EMITipoCampo::Numerico, "DEBE");
    m_nDebe = NumeroCampos(m_pClientes) - 1;
    // Must directly follow DEBE, because actualizaciones reads and writes this field as m_nDebe +
    // 1.
    CrearCampo(m_pClientes, EMITipoCampo::Numerico, "DEBE_SCRIPT");

    m_pPedidos = m_pCaja->NewObjeto(EMITipoMapObjeto::Tabla);
    m_pPedidos->SetIdentificadorOnly(VCIdentificadorPrimario("PEDIDOS"), false);
    SetTipoTabla(m_pPedidos, EMITipoTabla::Historico);
    // The link is the first field that is created in the orders. Its number is taken at once,
    // before NOTA and IMPORTE are added.
    CrearEnlace(m_pClientes, m_pPedidos, false);
    m_nCliente = NumeroCampos(m_pPedidos) - 1;
    CrearCampoObjeto(m_pPedidos, EMITipoCampoObjeto::Texto, "NOTA");
    m_nNota = NumeroCampos(m_pPedidos) - 1;
    CrearCampo(m_pPedidos, EMITipoCampo::Numerico, "IMPORTE");
    m_nImporte = NumeroCampos(m_pPedidos) - 1;
    // Two updates do the same sum, one with a formula and one with a script. An order of 10 must
    // thus add 10 to both DEBE and DEBE_SCRIPT of its client, and the test can compare the two
    // totals.
    for (auto const &[pszCampo, pszFormula] : {std::pair("DEBE", "#IMPORTE"), {"DEBE_SCRIPT", "/*JAVASCRIPT*/theRegister.fieldToInt('IMPORTE')"}}) {
        VCMapObjeto *pActualizacion = m_pPedidos->NewObjeto(EMITipoMapObjeto::Actualizacion);
        // The client whose total changes is the one that the link field of the order points to.
        // When the link changes, two clients must be updated.
        SetCampoEnlazadoActualizacion(pActualizacion, ::GetCampo(m_pPedidos, m_nCliente)->GetIdentificador());
        VCMapObjeto *pComponente = pActualizacion->NewObjeto(EMITipoMapObjeto::ComponenteActualizacion);
        pComponente->SetDataPropiedad(FilaComponenteActualizacion::Campo, VCIdentificadorPrimario(pszCampo));
        pComponente->SetDataPropiedad(FilaComponenteActualizacion::Valor, VCFormula(pszFormula));
    }

    m_pVisitas = m_pCaja->NewObjeto(EMITipoMapObjeto::Tabla);        // details without a total in their master
    SetTipoTabla(m_pVisitas, EMITipoTabla::Historico);
    // This link is field 0 of the visits. The tests set it by that number.
    CrearEnlace(m_pClientes, m_pVisitas, false);
    VCMapObjeto *pParte = CrearParteIndice(CrearIndice(m_pVisitas, EMITipoIndice::ClaveUnica), EMIModoParteIndice::Formula, EMIConversionParteIndice::Numero);
    // The formula gives a different number at practically each calculation. A stored key can
    // therefore not be found again by calculating it, which is what claveDeOtroDia needs.
    pParte->SetDataPropiedad(FilaParteIndice::Formula, VCFormula("1 + random() * 1000000"));
    pParte->SetDataPropiedad(FilaParteIndice::Longitud, static_cast<unsigned short>(4));

    // The order is fixed: the box must be saved before it can be deployed, and deployed before the
    // two users log in to work with its tables.
    QVERIFY(GetEstibador()->SaveCaja(m_pCaja, true));
    QVERIFY2(m_servidor.Verbo({"deploy", "Taller"}) == 0, qPrintable(m_servidor.m_szErrores));
    QVERIFY(m_ana.Entra(m_servidor.GetUrl(), "ana"));
    QVERIFY(m_luis.Entra(m_servidor.GetUrl(), "luis"));
}

// Leaves clients 1 and 2 with the NIFs 10 and 21. Nearly all later tests use these two records by
// their numbers.
void tst_HaldurFichas::codigosYClaves()
{
    VCRegistro uno = Cliente("Talleres Mar", 10);
    QVERIFY(m_ana.Alta(uno));
    // The table was empty, so the first record gets number 1. Later tests rely on this when they
    // read record 1 without searching for it.
    QCOMPARE(uno.m_nDir, 1u);
    VCRegistro dos = Cliente("Mar y Sol", 20);
    QVERIFY(m_luis.Alta(dos));
    QString szUno, szDos;
    uno.GetCampoCodigo(szUno);
    dos.GetCampoCodigo(szDos);
    // The codes are consecutive although different users added the clients, so the server counts,
    // not the session.
    QCOMPARE(szDos.toInt(), szUno.toInt() + 1);
    VCRegistro otro = Cliente("Otro", 10);
    QVERIFY(!m_ana.Alta(otro));
    QCOMPARE(int(m_ana.nError), 34);
    // A change is checked for duplicates just like an insertion. NIF 10 belongs to client 1, so
    // this is refused, and client 2 keeps 20 until the change to 21 below succeeds.
    dos.SetCampo(m_nNif, 10);
    QVERIFY(!m_luis.Modifica(dos));
    QCOMPARE(int(m_luis.nError), 34);
    dos.SetCampo(m_nNif, 21);
    QVERIFY(m_luis.Modifica(dos));
    QVERIFY(!dos.HaCambiado(m_nNif));        // stored fields count as unchanged
    // The record passed here just tells which table to count. The result is 2 because the refused
    // insertion has left nothing behind.
    QCOMPARE(m_ana.Cuenta(otro), 2);
    QVERIFY(!m_ana.Lee(otro, 77));
    QCOMPARE(int(m_ana.nError), 22);
}

// Works on the two clients that codigosYClaves has left: number 1, "Talleres Mar" with NIF 10, and
// number 2, "Mar y Sol" with NIF 21.
void tst_HaldurFichas::busquedas()
{
    VCRegistro registro = Cliente("", 21);
    const int nIndice = 2;
    registro.CalcularClaves(nIndice);
    const int nKeylen = registro.GetKeylenIndice(nIndice);
    // An entry is longer than its key. The server compares keys of exactly nKeylen bytes, so the
    // rest is cut off.
    const QByteArray clave = registro.GetKeydirArray(nIndice)->GetEntrada(0).left(nKeylen);
    // With equal limits this is a search for one exact key. NIF 21 belongs to client 2.
    QCOMPARE(m_ana.Busca(registro, nIndice, clave, clave), QList<unsigned int>({2}));
    // Limits of all 0x00 and all 0xFF bytes enclose the whole index. The result is in the order of
    // the keys: 10 and then 21, so records 1 and 2.
    QCOMPARE(m_ana.Busca(registro, nIndice, QByteArray(nKeylen, '\0'), QByteArray(nKeylen, '\xFF')), QList<unsigned int>({1, 2}));
    QCOMPARE(m_ana.Busca(registro, nIndice, "x", "x"), QList<unsigned int>());         // a key with a wrong length
    QCOMPARE(int(m_ana.nError), 17);

    // Searches the index of words with command 23. The flag decides whether a name must contain
    // all words of the phrase or just one. The result is sorted, so that the comparisons don't
    // depend on the order of the reply.
    const auto palabras = [&](QString const &szFrase, bool bTodas) {
        VCTabladir fichas;
        m_ana.Llama(23, {"CLIENTES", ::GetIndice(m_pClientes, 1)->GetIdentificador().GetTexto(), bTodas ? "1" : "0"},
                    [&](Socket &s) { s.AddToEnvio(szFrase); }, [&](Socket &s) { s.ReadResponse(fichas); });
        fichas.Ordenar();
        return QList<unsigned int>(fichas.begin(), fichas.end());
    };
    QCOMPARE(palabras("mar", true), QList<unsigned int>({1, 2}));
    // Neither the order of the words nor upper case matters: "sol mar" finds "Mar y Sol". Client 1
    // has "mar" but not "sol", so it is left out.
    QCOMPARE(palabras("sol mar", true), QList<unsigned int>({2}));
    // One word is enough here: client 1 is found by "talleres" and client 2 by "sol".
    QCOMPARE(palabras("sol talleres", false), QList<unsigned int>({1, 2}));
    QCOMPARE(palabras("luna", true), QList<unsigned int>());
}

// A client with orders can't be deleted. If the client gets a new code, so do its orders.
void tst_HaldurFichas::enlaces()
{
    // Client 1 ends this test with code 77. detallesCedidos later uses that code as the other
    // master of a visit.
    VCRegistro cliente(m_pClientes);
    QVERIFY(m_ana.Lee(cliente, 1));
    VCDato codigo;
    cliente.GetCampoCodigo(codigo);
    VCRegistro pedido(m_pPedidos);
    pedido.SetCampo(m_nCliente, codigo);
    QVERIFY(m_ana.Alta(pedido));
    QVERIFY(!m_luis.Borra(cliente));
    QCOMPARE(int(m_luis.nError), 21);
    cliente.SetCampoCodigo(QString("77"));
    QVERIFY(m_luis.Modifica(cliente));
    // The server has changed the stored order, not this copy, so it must be read again to see the
    // new code.
    QVERIFY(m_ana.Lee(pedido, pedido.m_nDir));
    QString szCliente;
    pedido.GetCampo(m_nCliente, szCliente);
    QCOMPARE(szCliente, QString("77"));
    // Still refused, because the order has followed its client to code 77. If the link had kept
    // the old code, the client would now look as if it had no orders.
    QVERIFY(!m_luis.Borra(cliente));
    QVERIFY(m_luis.Borra(pedido));
    QVERIFY(!m_luis.Borra(pedido));
    QCOMPARE(int(m_luis.nError), 22);
}

// A client owes the sum of its orders. This total is updated when orders are added, changed, moved, deleted or restored.
void tst_HaldurFichas::actualizaciones()
{
    VCRegistro uno(m_pClientes);
    VCRegistro dos(m_pClientes);
    VCDato codigoUno, codigoDos;
    QVERIFY(m_ana.Lee(uno, 1) && m_ana.Lee(dos, 2));
    uno.GetCampoCodigo(codigoUno);
    dos.GetCampoCodigo(codigoDos);
    // Returns both totals as "client1 client2", and adds a remark if the script has got other sums
    // than the formula. It reads into uno and dos, so after each call these hold the current
    // records. The changes to dos further down depend on that.
    const auto deben = [&] {
        QString szUno, szDos, szUnoScript, szDosScript;
        m_ana.Lee(uno, 1);
        m_ana.Lee(dos, 2);
        uno.GetCampo(m_nDebe, szUno);
        dos.GetCampo(m_nDebe, szDos);
        uno.GetCampo(m_nDebe + 1, szUnoScript);
        dos.GetCampo(m_nDebe + 1, szDosScript);
        return szUno + ' ' + szDos + (szUnoScript + szDosScript == szUno + szDos ? "" : ", not by the script");
    };
    VCRegistro pedido(m_pPedidos);
    pedido.SetCampo(m_nCliente, codigoUno);
    pedido.SetCampo(m_nImporte, 10);
    QVERIFY(m_ana.Alta(pedido));
    // Adding a copy of a stored order gives a second order. Both are for 10, so client 1 owes 20.
    VCRegistro otro = pedido;
    QVERIFY(m_ana.Alta(otro));
    QCOMPARE(deben(), QString("20 0"));
    // The old amount is subtracted and the new one added: 20 - 10 + 15 = 25.
    pedido.SetCampo(m_nImporte, 15);
    QVERIFY(m_luis.Modifica(pedido));
    QCOMPARE(deben(), QString("25 0"));
    // Moving the order changes two totals: client 1 goes from 25 to 25 - 15 = 10, and client 2
    // from 0 to 15.
    pedido.SetCampo(m_nCliente, codigoDos);
    QVERIFY(m_luis.Modifica(pedido));
    QCOMPARE(deben(), QString("10 15"));
    const QString szDeAna = m_ana.Inicia();
    // The total of client 2 drops to 0 before the transaction ends, since reads see what has been
    // written so far. The rollback below must bring back both the order and the 15.
    QVERIFY(m_ana.Borra(pedido, szDeAna));
    QCOMPARE(deben(), QString("10 0"));
    QVERIFY(!m_luis.Modifica(dos));          // ana's transaction has written to this client, and so locked him
    QCOMPARE(int(m_luis.nError), 20);
    QVERIFY(m_ana.Aborta(szDeAna));
    QCOMPARE(deben(), QString("10 15"));
    for (int nCampo : {m_nDebe, m_nDebe + 1})            // subtracting the order first gives less than 0
        dos.SetCampo(nCampo, 3);
    QVERIFY(m_ana.Modifica(dos));
    // Client 2 now has a total of 3 and an order of 15. Changing the order to 27 gives 3 - 15 + 27
    // = 15, and changing it back gives 15 - 27 + 15 = 3. If the server cut the -12 in between to
    // 0, the first result would be 27.
    pedido.SetCampo(m_nImporte, 27);
    QVERIFY(m_ana.Modifica(pedido));
    QCOMPARE(deben(), QString("10 15"));
    pedido.SetCampo(m_nImporte, 15);
    QVERIFY(m_ana.Modifica(pedido));
    QCOMPARE(deben(), QString("10 3"));
    for (int nCampo : {m_nDebe, m_nDebe + 1})
        dos.SetCampo(nCampo, 15);
    // The total matches the order of 15 again, so deleting both orders must bring both clients to
    // exactly 0.
    QVERIFY(m_ana.Modifica(dos));
    QVERIFY(m_ana.Borra(pedido) && m_ana.Borra(otro));
    QCOMPARE(deben(), QString("0 0"));
}

// Two users change a record without a lock. Changes to different fields are merged. A
// second change to the same field is refused.
void tst_HaldurFichas::mezcla()
{
    VCRegistro deAna(m_pClientes);
    VCRegistro deLuis(m_pClientes);
    QVERIFY(m_ana.Lee(deAna, 1) && m_luis.Lee(deLuis, 1));
    // Makes the values just read the starting point. Fields set after this count as changed, and a
    // merge compares them with what is stored by then.
    deAna.IgualaBuffers();
    deLuis.IgualaBuffers();
    // Copied before anyone has merged, so it still has the balance from before ana's change as its
    // starting point.
    VCRegistro tarde = deLuis;
    deAna.SetCampo(m_nSaldo, 5);
    deLuis.SetCampoNombre(QString("Mar"));
    tarde.SetCampo(m_nSaldo, 6);
    QVERIFY(m_ana.Mezcla(deAna));
    // Luis read the client before ana changed the balance. His merge writes the name, leaves her 5
    // alone, and returns the merged record, so his copy shows 5 as well.
    QVERIFY(m_luis.Mezcla(deLuis));
    QString szSaldo;
    deLuis.GetCampo(m_nSaldo, szSaldo);
    QCOMPARE(szSaldo, QString("5"));
    // This copy wants to change the balance to 6, but ana has changed the same field to 5 since it
    // was read. Error 23 reports such a conflict.
    QVERIFY(!m_luis.Mezcla(tarde));
    QCOMPARE(int(m_luis.nError), 23);
}

// The formula of an index can return another key each time, for example if it contains the date. When the record changes,
// the key that was stored for it must be removed.
void tst_HaldurFichas::claveDeOtroDia()
{
    // The index with the random key was created last, so it has the highest number.
    const int nIndice = NumeroIndices(m_pVisitas) - 1;
    VCRegistro visita(m_pVisitas);
    QVERIFY(m_ana.Alta(visita));
    // Each pass changes the link, so the record is written with a newly calculated key. If the
    // server calculated the old key again to remove it, it would miss the stored one, and the
    // index would list the visit twice.
    for (int nCliente : {2, 1}) {
        visita.SetCampo(0, nCliente);
        QVERIFY(m_ana.Modifica(visita));
        QCOMPARE(m_ana.PorIndice(visita, nIndice), QList<unsigned int>({visita.m_nDir}));
    }
    QVERIFY(m_ana.Borra(visita));
    // An empty index also shows that no key of the earlier versions of the visit has been left
    // behind.
    QCOMPARE(m_ana.PorIndice(visita, nIndice), QList<unsigned int>());
}

// An object field holds a reference; the text itself is stored apart. This test follows both:
// insertion fills in the reference, command 17 fetches the contents with it, and a merge replaces
// one reference by another.
void tst_HaldurFichas::contenidos()
{
    VCRegistro pedido(m_pPedidos);
    VCCampoObjeto *pNota = pedido.NewCampoObjeto(::GetCampo(m_pPedidos, m_nNota)->GetIdentificador());
    pNota->SetTexto("Sin prisa");
    QVERIFY(m_ana.Alta(pedido));
    QString szReferencia;
    pedido.GetCampo(m_nNota, szReferencia);
    QVERIFY(!szReferencia.isEmpty());
    VCBuffer contenido;
    // Luis fetches what ana has stored, so a reference isn't bound to the session that created it.
    QVERIFY(m_luis.Llama(17, {"PEDIDOS", szReferencia}, {}, [&](Socket &s) { s.ReadResponse(contenido); }));
    VCCampoObjeto leida;
    leida.SetContenido(contenido);
    QString szTexto;
    leida.GetTexto(szTexto);
    QCOMPARE(szTexto, QString("Sin prisa"));
    // A reference that doesn't exist gives error 37, not empty contents.
    QVERIFY(!m_luis.Llama(17, {"PEDIDOS", "nada"}));
    QCOMPARE(int(m_luis.nError), 37);

    // A merge can be repeated after a lost reply. A merge by another user is refused.
    QVERIFY(m_ana.Lee(pedido, pedido.m_nDir));
    pedido.IgualaBuffers();
    pedido.NewCampoObjeto(::GetCampo(m_pPedidos, m_nNota)->GetIdentificador())->SetTexto("Con prisa");
    // Both copies are taken before the merge, so the three records share the old note as their
    // starting point. This one also has the same new text, while the next one gets another.
    VCRegistro otraVez = pedido;
    VCRegistro tarde = pedido;
    tarde.GetCampoObjeto(::GetCampo(m_pPedidos, m_nNota)->GetIdentificador())->SetTexto("Da igual");
    QVERIFY(m_ana.Mezcla(pedido));
    // The stored note has changed since this copy was read, but it already is what the copy asks
    // for, so the merge counts as done. The copy with "Da igual" asks for something else and gets
    // error 23.
    QVERIFY(m_ana.Mezcla(otraVez));
    // The first text is now used by no record, the second by this order, which stays. otraVersion
    // later checks that the server deletes the one and keeps the other.
    m_szDejada = szReferencia;
    otraVez.GetCampo(m_nNota, m_szViva);
    QVERIFY(!m_luis.Mezcla(tarde));
    QCOMPARE(int(m_luis.nError), 23);
}

void tst_HaldurFichas::transaccion()
{
    const QString szDeshecha = m_ana.Inicia();
    VCRegistro uno(m_pClientes);
    QVERIFY(m_ana.Lee(uno, 1));
    uno.SetCampoNombre(QString("Nadie"));
    QVERIFY(m_ana.Modifica(uno, szDeshecha));
    VCRegistro tres = Cliente("Tres", 30);
    QVERIFY(m_ana.Alta(tres, szDeshecha));
    // The new client can be read before the transaction ends, although this read doesn't name the
    // transaction.
    QCOMPARE(Nombre(tres.m_nDir), QString("Tres"));
    QVERIFY(m_ana.Aborta(szDeshecha));
    // The rollback restores the name that mezcla has given to client 1, and the added record is
    // gone.
    QCOMPARE(Nombre(1), QString("Mar"));
    QCOMPARE(Nombre(tres.m_nDir), QString("?"));
    // A transaction that has been rolled back can't be used again, neither for writing nor for
    // committing.
    QVERIFY(!m_ana.Alta(tres, szDeshecha));
    QVERIFY(!m_ana.Finaliza(szDeshecha));

    const QString szFinalizada = m_ana.Inicia();
    QVERIFY(m_ana.Alta(tres, szFinalizada)); // the first transaction has left no key behind
    QVERIFY(!m_luis.Finaliza(szFinalizada)); // this transaction belongs to ana
    QCOMPARE(int(m_luis.nError), 19);
    QVERIFY(m_ana.Finaliza(szFinalizada));
    QVERIFY(m_ana.Finaliza(szFinalizada));   // repeated, as after a lost reply
    // Once committed, a transaction can't be undone. The record below must still be there.
    QVERIFY(!m_ana.Aborta(szFinalizada));
    QCOMPARE(Nombre(tres.m_nDir), QString("Tres"));
}

// A run, or a transaction that has written something, waits long for a locked record. One that only
// wants to open a record doesn't. If the record stays locked, the whole transaction is rolled back,
// unless the client has said that this isn't needed.
void tst_HaldurFichas::bloqueos()
{
    const QString szDeAna = m_ana.Inicia();
    VCRegistro uno(m_pClientes);
    // Reads record 1 and locks it for the transaction of ana. The lock stays until she commits at
    // the end of this test.
    QVERIFY(m_ana.Bloquea(uno, 1, szDeAna));
    VCRegistro deLuis = uno;
    QVERIFY(!m_luis.Modifica(deLuis));       // outside any transaction
    QCOMPARE(int(m_luis.nError), 20);

    VCDato codigo;
    uno.GetCampoCodigo(codigo);
    struct Caso {
        ClienteCrudo quien;
        // bDeRun starts the transaction as that of a run. bEscribe lets it store a client of its
        // own before it needs the locked one. bSigue asks the server to keep the transaction when
        // a record is busy.
        bool bDeRun, bEscribe, bSigue;
        // "soon" or "late", then the error number: 30 if the transaction was rolled back, 20 if it
        // goes on. The suffix is added when the transaction could be committed with its own record
        // in it.
        QString szQuePasa;
    } const casos[] = {
        {m_luis, false, false, false, "soon 30"},
        {m_luis, true, false, false, "late 30"},
        {m_luis, false, true, false, "late 30"},
        {m_ana, false, true, false, "soon 30"},          // ana's own form has locked the record
        {m_luis, false, false, true, "soon 20"},
        {m_luis, false, true, true, "soon 20, the rest stays"},
    };
    std::vector<std::future<QString>> hilos;
    // The cases run at the same time, since the slow ones last about 10 seconds each. The NIFs 700
    // to 705 come from the size of the vector and keep the records of the threads apart.
    for (Caso const &caso : casos) {
        hilos.push_back(std::async(std::launch::async, [this, caso, codigo, nNif = 700 + int(hilos.size())] {
            ClienteCrudo quien = caso.quien;
            const QString szTransaccion = quien.Inicia(caso.bDeRun);
            VCRegistro suya = Cliente("Suya", nNif), pedido(m_pPedidos), abierta(m_pClientes);
            pedido.SetCampo(m_nCliente, codigo);         // the total of this client is locked
            pedido.SetCampo(m_nImporte, 1);
            // This insertion doesn't need the locked client. It turns the transaction into one
            // that has written something, which is what makes it wait longer.
            if (caso.bEscribe && !quien.Alta(suya, szTransaccion))
                return QString("not even his own");
            if (caso.bSigue)
                quien.siOcupada = QStringList("+");
            QElapsedTimer reloj;
            reloj.start();
            // Both ways need client 1: the order must add 1 to its total, the other call wants to
            // open the record itself.
            if (caso.bEscribe ? quien.Alta(pedido, szTransaccion) : quien.Bloquea(abierta, 1, szTransaccion))
                return QString("not refused");
            // The error number is read here because the calls in the next line replace it.
            // Anything from 9.9 seconds counts as a long wait.
            const QString szQuePasa = (reloj.elapsed() < 9900 ? "soon " : "late ") + QString::number(quien.nError);
            // After a rollback the commit fails, and the suffix is left out. It is also left out
            // if bEscribe is false: then suya was never stored and can't be read.
            return szQuePasa + (quien.Finaliza(szTransaccion) && quien.Lee(suya, suya.m_nDir) && quien.Borra(suya) ? ", the rest stays" : "");
        }));
    }
    for (size_t i = 0; i < hilos.size(); i++)
        QCOMPARE(hilos[i].get(), casos[i].szQuePasa);
    QVERIFY(m_ana.Finaliza(szDeAna));
    QVERIFY(m_luis.Modifica(deLuis));
}

void tst_HaldurFichas::dejaDeEsperar_data()
{
    QTest::addColumn<int>("nSegundos");      // time that the client waits for a reply
    QTest::addColumn<Acaba>("acaba");
    const Acaba deshace = [](ClienteCrudo &luis, QString const &szTransaccion) { luis.Aborta(szTransaccion); };
    QTest::newRow("he undoes it") << 120 << deshace;
    // The call gives up after 1 second, and the test sleeps for 1.5 seconds. So the wait has
    // already been cancelled on the client's side when the rollback is requested.
    QTest::newRow("he cancels, and undoes it") << 1 << deshace;
    QTest::newRow("he leaves") << 120 << Acaba([](ClienteCrudo &luis, QString const &) { luis.Sale(); });
    QTest::newRow("the server stops") << 120 << Acaba([this](ClienteCrudo &, QString const &) { m_servidor.Para(); });
}

void tst_HaldurFichas::dejaDeEsperar()
{
    QFETCH(int, nSegundos);
    QFETCH(Acaba, acaba);
    VCRegistro uno(m_pClientes);
    const QString szDeAna = m_ana.Inicia();
    QVERIFY(m_ana.Bloquea(uno, 1, szDeAna));
    // A login of its own, because one of the rows ends the session. m_luis is still needed by the
    // tests that follow.
    ClienteCrudo luis;
    QVERIFY(luis.Entra(m_servidor.GetUrl(), "luis"));
    // A run waits at least 9.9 seconds for a locked record, as bloqueos shows. A wait that ends
    // within the 4 seconds allowed below was therefore ended by acaba.
    const QString szDeLuis = luis.Inicia(true);
    // The call is put together by hand to choose how long the client waits for the reply. It asks
    // for record 1, which ana has locked.
    const VCFilaLlamada fila {"", 'R', 11, 0, nSegundos};
    const auto espera = std::async(std::launch::async, [&] {
        VCLlamadaRemota(fila, luis.szUrl, luis.szClave).Param(szDeLuis).Param("CLIENTES").Ejecuta([](Socket &s) { s.AddToEnvio(1u); });
    });
    // Gives the request time to reach the server and begin to wait. Without this pause, acaba
    // could come before the wait.
    QTest::qSleep(1500);
    QElapsedTimer reloj;
    reloj.start();
    acaba(luis, szDeLuis);
    espera.wait();
    QVERIFY2(reloj.elapsed() < 4000, qPrintable(QString::number(reloj.elapsed())));
    // In the row that stops the server the commit fails, and the server is started again for the
    // next tests. In the other rows the commit succeeds and nothing is started.
    QVERIFY(m_ana.Finaliza(szDeAna) || m_servidor.Empieza());
    luis.Sale();
}

// A process waits for a locked record in the transaction of a form, and is cancelled. What the form has written must stay.
void tst_HaldurFichas::cancelaLaEspera()
{
    VCRegistro uno(m_pClientes), suya = Cliente("Suya", 710);
    const QString szDeAna = m_ana.Inicia(), szDeLuis = m_luis.Inicia();
    // Luis writes first, so his transaction has something to lose and waits longer for the record
    // that ana has locked.
    QVERIFY(m_ana.Bloquea(uno, 1, szDeAna) && m_luis.Alta(suya, szDeLuis));
    const VCFilaLlamada fila {"", 'R', 11, 0, 1};
    // The client gives up after 1 second, long before the server would refuse the lock by itself.
    QVERIFY(!VCLlamadaRemota(fila, m_luis.szUrl, m_luis.szClave).Param(szDeLuis).Param("CLIENTES").Ejecuta([](Socket &s) { s.AddToEnvio(1u); }));
    // A commit that succeeds and a record that can be deleted show that giving up the wait hasn't
    // rolled back the transaction. A wait that runs out would have done so, with error 30.
    QVERIFY(m_luis.Finaliza(szDeLuis) && m_luis.Borra(suya));
    QVERIFY(m_ana.Finaliza(szDeAna));
}

// If a transaction would close a circle of transactions that wait for each other, it is refused at once, even if all begin
// to wait at the same moment. The others continue.
void tst_HaldurFichas::bloqueosCruzados()
{
    std::vector<std::future<int>> hilos;
    for (quint32 i = 0; i < 8; i++) {
        hilos.push_back(std::async(std::launch::async, [this, i, ana = m_ana]() mutable {
            // The number of the thread is the seed, so each thread chooses the same series of
            // orders in each run of the test.
            std::mt19937 azar(i);
            VCRegistro registro(m_pClientes);
            int nHechas = 0;
            for (int n = 0; n < 70; n++) {
                const QString szTransaccion = ana.Inicia();
                // With 0 the thread locks record 1 and then 2, with 1 it locks 2 and then 1. Two
                // threads with different orders can each hold what the other one needs.
                const quint32 nFicha = azar() % 2;
                // If a lock is refused, the server has already rolled back the transaction and
                // released its locks, so there is nothing left to end here.
                if (ana.Bloquea(registro, 1 + nFicha, szTransaccion) && ana.Bloquea(registro, 2 - nFicha, szTransaccion))
                    nHechas += ana.Finaliza(szTransaccion);
            }
            return nHechas;
        }));
    }
    // One deadline for the whole group. Waiting two minutes for each thread in turn could add up
    // to 16.
    const auto plazo = std::chrono::steady_clock::now() + std::chrono::minutes(2);
    const bool bAcaban = std::all_of(hilos.begin(), hilos.end(), [&](auto &hilo) { return hilo.wait_until(plazo) == std::future_status::ready; });
    if (!bAcaban)
        m_servidor.Mata();                   // otherwise the threads would never end
    QVERIFY(bAcaban);
    // Many rounds may be refused, so their number isn't checked, but each thread must have got
    // both records at least once.
    for (std::future<int> &hilo : hilos)
        QVERIFY(hilo.get() > 0);
}

// If an open transaction has given up a unique key, nobody else can use it until the transaction ends.
void tst_HaldurFichas::clavesCedidas()
{
    const QString szDeAna = m_ana.Inicia();
    VCRegistro uno(m_pClientes);
    QVERIFY(m_ana.Lee(uno, 1));
    // Client 1 gives up NIF 10, but the transaction is still open. If luis could take 10 now, a
    // rollback would leave two clients with the same unique key.
    uno.SetCampo(m_nNif, 11);
    QVERIFY(m_ana.Modifica(uno, szDeAna));
    VCRegistro cuatro = Cliente("Cuatro", 10);
    QVERIFY(!m_luis.Alta(cuatro));
    QVERIFY(m_ana.Aborta(szDeAna));
    QVERIFY(!m_luis.Alta(cuatro));
    // After the rollback, 10 belongs to client 1 again, so this is an ordinary duplicate.
    QCOMPARE(int(m_luis.nError), 34);
    const QString szOtra = m_ana.Inicia();
    // Read again, because this copy still has the 11 that was rolled back.
    QVERIFY(m_ana.Lee(uno, 1));
    uno.SetCampo(m_nNif, 11);
    QVERIFY(m_ana.Modifica(uno, szOtra));
    QVERIFY(m_ana.Alta(cuatro, szOtra));     // the same transaction can use it
    // From here on client 1 has NIF 11.
    QVERIFY(m_ana.Finaliza(szOtra));
    QVERIFY(m_ana.Borra(cuatro));
}

void tst_HaldurFichas::detallesCedidos_data()
{
    QTest::addColumn<bool>("borrado");
    QTest::newRow("deleted") << true;
    QTest::newRow("moved to another master") << false;
}

// An open transaction has deleted or moved the only visit of a client. It may be rolled
// back, so others can't delete the client.
void tst_HaldurFichas::detallesCedidos()
{
    QFETCH(bool, borrado);
    VCRegistro cliente = Cliente("Visitado", 50);
    QVERIFY(m_ana.Alta(cliente));
    VCDato codigo;
    cliente.GetCampoCodigo(codigo);
    VCRegistro visita(m_pVisitas);
    visita.SetCampo(0, codigo);
    QVERIFY(m_ana.Alta(visita));
    // 77 is the code that enlaces has given to client 1. This changes just the local copy; the
    // server hears of it when quita modifies the visit. A deletion doesn't use it.
    visita.SetCampo(0, 77);
    const auto quita = [&](QString const &szTransaccion) {
        return borrado ? m_ana.Borra(visita, szTransaccion) : m_ana.Modifica(visita, szTransaccion);
    };
    const QString szDeshecha = m_ana.Inicia();
    QVERIFY(quita(szDeshecha));
    QVERIFY(!m_luis.Borra(cliente));
    // Error 20 means that the answer depends on an open transaction. After the rollback the visit
    // certainly exists, and the same request gives 21, as for any client with details.
    QCOMPARE(int(m_luis.nError), 20);
    QVERIFY(m_ana.Aborta(szDeshecha));
    QVERIFY(!m_luis.Borra(cliente));
    QCOMPARE(int(m_luis.nError), 21);

    const QString szFinalizada = m_ana.Inicia();
    QVERIFY(quita(szFinalizada));
    QVERIFY(m_ana.Borra(cliente, szFinalizada));         // the same transaction can delete the client
    QVERIFY(m_ana.Finaliza(szFinalizada));
    // A moved visit still exists under client 1 and must be deleted too. A deleted one is already
    // gone.
    QVERIFY(borrado || m_ana.Borra(visita));
}

// An open transaction has added a client. It may be rolled back, so until its end only its
// own records can point to the client.
void tst_HaldurFichas::maestroPorConfirmar()
{
    QString szDeAna = m_ana.Inicia();
    const QString szDeLuis = m_luis.Inicia();
    VCRegistro nuevo = Cliente("Nuevo", 70), deLuis = Cliente("De Luis", 71);
    QVERIFY(m_ana.Alta(nuevo, szDeAna));
    QVERIFY(m_luis.Alta(deLuis, szDeLuis));
    // Makes a visit that isn't stored yet and points to the client by its code. The client must
    // already have been added, since it gets the code then.
    const auto visitaDe = [this](VCRegistro const &cliente) {
        VCDato codigo;
        cliente.GetCampoCodigo(codigo);
        VCRegistro visita(m_pVisitas);
        visita.SetCampo(0, codigo);
        return visita;
    };
    VCRegistro suya = visitaDe(nuevo), visita = visitaDe(nuevo);
    QVERIFY(m_ana.Alta(suya, szDeAna));
    // Without this, the refusal inside his own transaction would roll it back, and the client "De
    // Luis" would be lost.
    m_luis.siOcupada = QStringList("+");
    // The first pass works outside his transaction, the second inside it. Both must be refused
    // while nobody knows whether the new client will stay.
    for (QString const &szTransaccion : {QString("0"), szDeLuis}) {
        QVERIFY(!m_luis.Alta(visita, szTransaccion));
        QCOMPARE(int(m_luis.nError), 20);
    }
    m_luis.siOcupada.clear();
    QVERIFY(m_ana.Finaliza(szDeAna));
    QVERIFY(m_luis.Alta(visita, szDeLuis));              // his transaction hasn't been rolled back
    QVERIFY(m_luis.Finaliza(szDeLuis));
    QCOMPARE(Nombre(deLuis.m_nDir), QString("De Luis"));
    // The visits come before the clients, because a client with visits can't be deleted.
    for (VCRegistro const *pRegistro : {&visita, &suya, &nuevo, &deLuis})
        QVERIFY(m_ana.Borra(*pRegistro));

    int nCodigo = 0;
    for (int i = 0; i < 10 && nCodigo == 0; i++) {       // until ana rolls back while luis waits
        szDeAna = m_ana.Inicia();
        nuevo = Cliente("Nuevo", 70);
        QVERIFY(m_ana.Alta(nuevo, szDeAna));
        visita = visitaDe(nuevo);
        auto codigo = std::async(std::launch::async, [&] { return m_luis.Alta(visita) ? 0 : int(m_luis.nError); });
        // Gives luis time to begin waiting for the new client. The result of this wait isn't
        // needed: if he is already done, the value below shows it.
        codigo.wait_for(std::chrono::milliseconds(200));
        QVERIFY(m_ana.Aborta(szDeAna));
        nCodigo = codigo.get();
        // If the visit was stored after all, it is deleted and the next pass tries again. Any
        // other result ends the loop.
        QVERIFY(nCodigo != 0 || m_ana.Borra(visita));
    }
    // The client that he waited for no longer exists after the rollback, so the visit is refused
    // with 35 and not stored with a link to nothing.
    QCOMPARE(nCodigo, 35);
}

// An open transaction has deleted a client and given another one a new code. Until its end,
// others can't point to these clients either.
void tst_HaldurFichas::maestroQueSeVa()
{
    VCRegistro borrado = Cliente("Borrado", 72), otroCodigo = Cliente("Con otro código", 73);
    QVERIFY(m_ana.Alta(borrado) && m_ana.Alta(otroCodigo));
    const int nCodigo = GetNumeroCampoCodigo(m_pClientes);
    const auto codigo = [](VCRegistro const &cliente) {
        QString szCodigo;
        cliente.GetCampoCodigo(szCodigo);
        return szCodigo.toInt();
    };
    const int nBorrado = codigo(borrado), nViejo = codigo(otroCodigo), nNuevo = 97;
    // Adds a visit on its own thread with a copy of luis. The result is 0 if the visit could be
    // added and deleted again, -1 if it couldn't be deleted, and otherwise the error of the
    // insertion.
    const auto visita = [this](int nCliente) {
        VCRegistro registro(m_pVisitas);
        registro.SetCampo(0, nCliente);
        return std::async(std::launch::async, [luis = m_luis, registro]() mutable {
            const int nError = luis.Alta(registro) ? 0 : int(luis.nError);
            return nError == 0 && !luis.Borra(registro) ? -1 : nError;
        });
    };
    // The three attempts run together, so their waits overlap. They point to the deleted client,
    // to the old code and to the new one.
    const auto visitas = [&] {
        std::future<int> hilos[] = {visita(nBorrado), visita(nViejo), visita(nNuevo)};
        return QVector<int> {hilos[0].get(), hilos[1].get(), hilos[2].get()};
    };
    const QString szDeAna = m_ana.Inicia();
    QVERIFY(m_ana.Borra(borrado, szDeAna));
    otroCodigo.SetCampo(nCodigo, nNuevo);
    QVERIFY(m_ana.Modifica(otroCodigo, szDeAna));
    // The three answers depend on how the transaction ends: a rollback brings back the first two
    // codes, a commit makes the third one valid.
    QCOMPARE(visitas(), QVector<int>({20, 20, 20}));
    QVERIFY(m_ana.Aborta(szDeAna));
    // The result for code 97 is left out, because the rollback has taken that code from the client
    // again.
    QCOMPARE(visitas().mid(0, 2), QVector<int>({0, 0}));
    QVERIFY(m_ana.Borra(borrado) && m_ana.Borra(otroCodigo));
}

// A search waits for a locked record. The record that it returns must have the requested
// key, whatever was changed meanwhile.
void tst_HaldurFichas::buscaYBloquea()
{
    VCRegistro cliente = Cliente("Buscado", 60);
    QVERIFY(m_ana.Alta(cliente));
    // The key for NIF 60, calculated once. It stays the same while the NIF in the record changes
    // below.
    const QByteArray clave = ClienteCrudo::Clave(cliente, 2);
    VCRegistro hallado(m_pClientes);
    const QString szDeLuis = m_luis.Inicia();
    // Starts the search in luis's transaction and gives it 200 ms to run into the lock. The caller
    // then ends ana's transaction and gets the error number from the future; 0 means found.
    const auto busca = [&] {
        auto codigo = std::async(std::launch::async, [&] {
            m_luis.Llama(43, {szDeLuis, "CLIENTES", ::GetIndice(m_pClientes, 2)->GetIdentificador().GetTexto()},
                         [&](Socket &s) { s.AddToEnvio(clave); }, [&](Socket &s) { s.ReadResponse(hallado); });
            return int(m_luis.nError);
        });
        codigo.wait_for(std::chrono::milliseconds(200));
        return codigo;
    };

    const QString szFinalizada = m_ana.Inicia();
    // Nothing has changed in the record; writing it just locks it for this transaction before the
    // search begins.
    QVERIFY(m_ana.Modifica(cliente, szFinalizada));
    std::future<int> codigo = busca();
    cliente.SetCampo(m_nNif, 61);
    QVERIFY(m_ana.Modifica(cliente, szFinalizada) && m_ana.Finaliza(szFinalizada));
    // While the search waited, the NIF became 61. The record that it had found no longer has the
    // requested key, so the result is "not found" instead of a client with another NIF.
    QCOMPARE(codigo.get(), 22);
    cliente.SetCampo(m_nNif, 60);
    QVERIFY(m_ana.Modifica(cliente));        // the search hasn't left it locked

    const QString szDeshecha = m_ana.Inicia();
    QVERIFY(m_ana.Borra(cliente, szDeshecha));
    // Now the client is deleted while the search begins, but the deletion is rolled back. The
    // search must wait for this and not report at once that the key is gone.
    codigo = busca();
    QVERIFY(m_ana.Aborta(szDeshecha));
    QCOMPARE(codigo.get(), 0);
    QCOMPARE(hallado.m_nDir, cliente.m_nDir);
    // The search has locked the client for luis's transaction, so the deletion has to be part of
    // it.
    QVERIFY(m_luis.Borra(cliente, szDeLuis) && m_luis.Finaliza(szDeLuis));
}

// A long transaction, in which a key changes again and again, is rolled back in several portions. Then records, keys
// and the number of records must be as before.
void tst_HaldurFichas::deshaceMuchas()
{
    VCRegistro dos(m_pClientes);
    QVERIFY(m_ana.Lee(dos, 2));
    const QByteArray clave = ClienteCrudo::Clave(dos, 2);
    // Collects what a rollback must restore: the numbers of all records, their count, the records
    // found by the NIF of client 2, and the contents of each index.
    const auto estado = [&] {
        QList<QList<unsigned int>> listas {m_ana.Todas(dos), {m_ana.CuentaSinLista(dos)}, m_ana.Busca(dos, 2, clave, clave)};
        for (int i = 0; i < NumeroIndices(m_pClientes); i++)
            listas.append(m_ana.PorIndice(dos, i));
        return listas;
    };
    const auto antes = estado();
    // The count that CuentaSinLista gives must agree with the list of records from the start;
    // otherwise comparing it later would prove nothing.
    QCOMPARE(antes.at(1).first(), unsigned(antes.first().size()));
    const QString szTransaccion = m_ana.Inicia();
    for (int i = 0; i < 150; i++) {
        VCRegistro nuevo = Cliente("De paso", 1000 + i);
        // The NIF goes to 22 in even rounds and back to 21 in odd ones. The last round, 149,
        // leaves 21, the same as before the transaction, while both keys have been given up and
        // taken again many times.
        dos.SetCampo(m_nNif, i % 2 ? 21 : 22);
        QVERIFY(m_ana.Alta(nuevo, szTransaccion) && m_ana.Modifica(dos, szTransaccion));
        // Deletes the new client again if i is 0, 3, 6 and so on up to 147. That is 50 of the 150,
        // so 100 are left for the counts below.
        QVERIFY(i % 3 != 0 || m_ana.Borra(nuevo, szTransaccion));
    }
    QCOMPARE(m_ana.CuentaSinLista(dos), antes.at(1).first() + 100);
    QCOMPARE(m_ana.Cuenta(dos), antes.first().size() + 100);
    QVERIFY(m_ana.Aborta(szTransaccion));
    QCOMPARE(estado(), antes);
    VCRegistro otro = Cliente("Otro", 22);
    QVERIFY(m_luis.Alta(otro) && m_luis.Borra(otro));    // no key is still marked as given up
}

// The server can't roll back while its disk is full, and the client doesn't try again. The next
// user must get the record as it was before.
void tst_HaldurFichas::deshaceConElDiscoLleno()
{
    VCRegistro dos(m_pClientes);
    QVERIFY(m_ana.Lee(dos, 2));
    // The name is read here, before the change; Nombre would show the new one afterwards.
    const QString szTransaccion = m_ana.Inicia(), szAntes = Nombre(2);
    dos.SetCampoNombre(QString("A medias"));
    QVERIFY(m_ana.Modifica(dos, szTransaccion));
    // Leaves the server too little space to roll back. The limit is lifted with -1 after the
    // rollback has failed with error 25.
    m_servidor.PonSitio(1000);
    QVERIFY(!m_ana.Aborta(szTransaccion));
    QCOMPARE(int(m_ana.nError), 25);
    m_servidor.PonSitio(-1);
    QVERIFY(m_luis.Lee(dos, 2));
    dos.SetCampo(m_nSaldo, 0);
    // With 0 as the starting point, the balance is the one field that luis changes. The merge
    // doesn't write the name, so the name found afterwards is what the server itself has restored.
    dos.IgualaBuffers();
    dos.SetCampo(m_nSaldo, 8);
    QVERIFY(m_luis.Mezcla(dos));
    QCOMPARE(Nombre(2), szAntes);
}

void tst_HaldurFichas::cambios()
{
    // Takes out the changes of earlier tests. A change is reported twice, so two calls are needed
    // before the third one comes back empty.
    m_luis.Cambios();
    m_luis.Cambios();
    QCOMPARE(m_luis.Cambios(), QString());
    VCRegistro dos(m_pClientes);
    QVERIFY(m_ana.Lee(dos, 2));
    dos.SetCampo(m_nSaldo, 9);
    QVERIFY(m_ana.Modifica(dos));
    // The report consists of the table and the number of the record.
    QCOMPARE(m_luis.Cambios(), QString("CLIENTES2"));
    QCOMPARE(m_luis.Cambios(), QString("CLIENTES2"));    // again: the first reply may have been lost
    QCOMPARE(m_luis.Cambios(), QString());
}

void tst_HaldurFichas::corteEnTransaccion()
{
    const QString szAbierta = m_ana.Inicia();
    const QString szFinalizada = m_luis.Inicia();
    VCRegistro uno(m_pClientes);
    VCRegistro dos(m_pClientes);
    QVERIFY(m_ana.Lee(uno, 1) && m_ana.Lee(dos, 2));
    uno.SetCampoNombre(QString("A medias"));
    dos.SetCampoNombre(QString("Entera"));
    VCRegistro nuevo = Cliente("Nuevo", 40);
    // Counted before ana adds a client, because that client must be gone after the crash.
    const int nCuantas = m_ana.Cuenta(uno);
    QVERIFY(m_ana.Modifica(uno, szAbierta));
    QVERIFY(m_ana.Alta(nuevo, szAbierta));
    QVERIFY(m_luis.Modifica(dos, szFinalizada));
    QVERIFY(m_luis.Finaliza(szFinalizada));
    // The server is killed with one transaction open and another one committed. After the start it
    // must have undone the first, and kept the second.
    m_servidor.Mata();
    QVERIFY(m_servidor.Empieza());
    QCOMPARE(Nombre(1), QString("Mar"));
    QCOMPARE(Nombre(2), QString("Entera"));
    QCOMPARE(m_ana.Cuenta(uno), nCuantas);
    // The open transaction didn't survive, so its number is refused. The committed one is still
    // known, and its commit can be repeated as after a lost reply.
    QVERIFY(!m_ana.Modifica(uno, szAbierta));
    QVERIFY(!m_ana.Finaliza(szAbierta));
    QVERIFY(m_luis.Finaliza(szFinalizada));
    QVERIFY(m_ana.Alta(nuevo));              // its key is free again
}

// Transactions are written to the disk together, while others are rolled back. After a crash each client must have
// all changes that were reported as committed.
void tst_HaldurFichas::finalizanALaVez()
{
    std::vector<VCRegistro> clientes;
    // The vector may move its elements while it grows, so the references for the threads are taken
    // in a separate loop, when its size is final.
    for (int i = 0; i < 8; i++)
        QVERIFY(m_ana.Alta(clientes.emplace_back(Cliente("A la vez", 2000 + i))));
    std::vector<std::future<bool>> hilos;
    for (VCRegistro &cliente : clientes) {
        hilos.push_back(std::async(std::launch::async, [this, &cliente, ana = m_ana]() mutable {
            bool bBien = true;
            for (int n = 0; bBien && n < 30; n++) {
                const QString szTransaccion = ana.Inicia();
                // Locking also reads the stored record. That drops the increment of a round that
                // was rolled back, which would otherwise be written by the next round.
                bBien = ana.Bloquea(cliente, cliente.m_nDir, szTransaccion);
                cliente.IncrementaCampo(m_nSaldo);
                // Rounds 0, 3, 6 and so on up to 27 are rolled back, 10 of the 30. The other 20
                // are committed and add 1 each.
                bBien = bBien && ana.Modifica(cliente, szTransaccion) && (n % 3 ? ana.Finaliza(szTransaccion) : ana.Aborta(szTransaccion));
            }
            return bBien;
        }));
    }
    for (std::future<bool> &hilo : hilos)
        QVERIFY(hilo.get());
    // The server is killed right after the last commit was confirmed, so it gets no chance to
    // write anything later.
    m_servidor.Mata();
    QVERIFY(m_servidor.Empieza());
    for (VCRegistro &cliente : clientes) {
        QString szSaldo;
        QVERIFY(m_ana.Lee(cliente, cliente.m_nDir));
        cliente.GetCampo(m_nSaldo, szSaldo);
        // A lower balance would mean that a confirmed commit was lost, a higher one that a
        // rollback was.
        QCOMPARE(szSaldo, QString("20"));
    }
}

// If the reply gets lost, the record is still added only once, even if the server is
// killed before the client repeats its request.
void tst_HaldurFichas::respuestaPerdida()
{
    LineaMala linea(m_servidor.m_nPuerto);
    ClienteCrudo lejos = m_ana;
    // This copy talks to the server through a line that can be cut. m_ana keeps the direct one, so
    // the counts aren't disturbed.
    lejos.szUrl = linea.GetUrl();
    VCRegistro registro(m_pPedidos);
    int nCuantos = m_ana.Cuenta(registro);
    bool bCortada = true;
    // Each pass cuts the connection a little later in the reply. The insertion must succeed anyway
    // and add exactly one order. The loop ends when the reply gets through before the cut.
    for (int n = 0; bCortada; n++) {
        linea.Corta(true, n, 1);
        // Empties the record, which the previous insertion has filled, so that a new one is added.
        registro.Init(true);
        QVERIFY(lejos.Alta(registro));
        QCOMPARE(m_ana.Cuenta(registro), ++nCuantos);
        bCortada = linea.bCortada;
    }

    // Sends an insertion over its own connection. The first time it stops after the status, as if
    // the rest of the reply were lost. The second time it also reads the record, whose number is
    // needed below.
    const auto pide = [&](bool bRepetida) {
        VCKrtlClientSocket cliente;
        unsigned short nError = 0;
        cliente.Conecta(QUrl(m_servidor.GetUrl()), m_ana.szClave, false);
        Socket &socket = *cliente.m_pSocket;
        const QByteArray clave = m_ana.szClave.toLatin1();
        for (int i = 0; bRepetida && i < 2; i++) {
            socket.EnviaComandoSys(0, clave.constData());
            socket.FinalizarEnvio();
            socket.IsOKRespuesta(0, &nError, 10);
        }
        registro.Init(true);
        socket.EnviaComandoRun(13, clave.constData(), "0", "PEDIDOS");
        socket.AddToEnvio(registro);
        socket.FinalizarEnvio();
        if (!socket.IsOKRespuesta(13, &nError, 10))
            return false;
        if (bRepetida)
            socket.ReadResponse(registro);
        return true;
    };
    // Runs a statement in the server's own database and returns the first value, or -1 if there is
    // none. An UPDATE returns no row, so its -1 is ignored.
    const auto guardadas = [this](QString const &szSql) {
        // Declared first, so that it runs last: Qt wants the query and the database object to be
        // gone before the connection is removed.
        const auto quita = qScopeGuard([] { QSqlDatabase::removeDatabase("respuestas"); });
        QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE", "respuestas");
        base.setDatabaseName(m_servidor.GetSenda("server.db"));
        QSqlQuery fila(base.open() ? base : QSqlDatabase());
        return fila.exec(szSql) && fila.next() ? fila.value(0).toInt() : -1;
    };
    QVERIFY(pide(false));
    QVERIFY(guardadas("SELECT count(*) FROM respuestas") > 0);
    // The reply was stored before the crash, so the server can still recognize the repeated
    // request after the start and add nothing.
    m_servidor.Mata();
    guardadas("UPDATE respuestas SET hora = hora - 3600");                   // the clock may be ahead when the server starts
    QVERIFY(m_servidor.Empieza());
    QVERIFY(pide(true));
    QCOMPARE(m_ana.Cuenta(registro), nCuantos + 1);
    QVERIFY(m_ana.Lee(registro, registro.m_nDir));
    QTRY_COMPARE(guardadas("SELECT count(*) FROM respuestas"), 0);           // stored replies are deleted after a while
}

// A new version of the box has other fields. The records are converted as soon as nobody has the old version open.
void tst_HaldurFichas::otraVersion()
{
    VCRegistro viejo(m_pClientes);
    QVERIFY(m_ana.Lee(viejo, 2));
    bool bReleida = false;
    // The box is locked before its definition is changed and saved.
    QVERIFY(GetEstibador()->BloquearCaja(m_pCaja, false, bReleida));
    SetLongitudCampo(GetCampoNombre(m_pClientes), 60);
    // The new field comes after the existing ones, so numbers such as m_nSaldo remain valid.
    CrearCampo(m_pClientes, EMITipoCampo::AlfaLatin1, "CIUDAD");
    CrearParteIndiceCampoCompleto(CrearIndice(m_pClientes, EMITipoIndice::AceptaRepetidas), ::GetCampo(m_pClientes, m_nSaldo));
    QVERIFY(GetEstibador()->SaveCaja(m_pCaja, true));
    VCGestorEnganchesClient gestor;
    // Both users must close the box, since one open session is enough to keep the old version in
    // use. Just ana logs in again; luis isn't needed any more.
    QCOMPARE(gestor.RemotoRunDesconectar(m_ana.szUrl, m_ana.szClave, false), 0);
    QCOMPARE(gestor.RemotoRunDesconectar(m_luis.szUrl, m_luis.szClave, false), 0);
    QVERIFY(m_ana.Entra(m_servidor.GetUrl(), "ana"));
    QCOMPARE(Nombre(2), QString("Entera"));
    VCBuffer contenido;
    const auto lee = [&](Socket &s) { s.ReadResponse(contenido); };
    // Converting the records must not lose contents that are still referenced. The unused ones are
    // deleted some time later, so the next check is repeated until it succeeds.
    QVERIFY(m_ana.Llama(17, {"PEDIDOS", m_szViva}, {}, lee));
    QTRY_VERIFY(!m_ana.Llama(17, {"PEDIDOS", m_szDejada}, {}, lee));
    VCRegistro registro(m_pClientes);
    QVERIFY(m_ana.Lee(registro, 2));
    QString szSaldo;
    registro.GetCampo(m_nSaldo, szSaldo);
    // The balance that cambios has stored in client 2.
    QCOMPARE(szSaldo, QString("9"));
    const int nIndice = NumeroIndices(m_pClientes) - 1;
    const int nKeylen = registro.GetKeylenIndice(nIndice);
    // The new index on the balance has to contain the old records as well. A search over its whole
    // range must find as many as the table has.
    QCOMPARE(m_ana.Busca(registro, nIndice, QByteArray(nKeylen, '\0'), QByteArray(nKeylen, '\xFF')).size(), m_ana.Cuenta(registro));
}

void tst_HaldurFichas::contenidoGrande()
{
    VCRegistro pedido(m_pPedidos);
    // 65 MiB, far more than the position at which the connection is cut below.
    const VCBuffer video(QByteArray(65 << 20, 'x'));
    pedido.NewCampoObjeto(::GetCampo(m_pPedidos, m_nNota)->GetIdentificador())->SetContenido(video);
    // The connection breaks while the server sends its reply. The record must be stored exactly once.
    LineaMala linea(m_servidor.m_nPuerto);
    ClienteCrudo lejos = m_ana;
    lejos.szUrl = linea.GetUrl();
    const int nCuantos = m_ana.Cuenta(pedido);
    linea.Corta(true, 1 << 20, 1);
    QVERIFY2(lejos.Alta(pedido), qPrintable(QString::number(lejos.nError)));
    // Makes sure that the connection really broke. Otherwise the count below would say nothing
    // about a repeated request.
    QVERIFY(linea.bCortada);
    QCOMPARE(m_ana.Cuenta(pedido), nCuantos + 1);
    QString szReferencia;
    pedido.GetCampo(m_nNota, szReferencia);
    VCBuffer contenido;
    QVERIFY(m_ana.Llama(17, {"PEDIDOS", szReferencia}, {}, [&](Socket &s) { s.ReadResponse(contenido); }));
    QVERIFY(contenido.GetBytes() == video.GetBytes());

    // Contents and records that are requested several times in one command are sent once.
    int nVeces = 0;
    // Asks for the same contents 100 times. The reply is a series of items, each with a byte 1
    // before it, and ends with another value. The comma in the loop reads that byte first and then
    // tests it.
    QVERIFY(m_ana.Llama(39, {"PEDIDOS"}, [&](Socket &s) { s.AddToEnvio(QVector<QString>(100, szReferencia).toList()); }, [&](Socket &s) {
        for (char cSigue = 0; s.ReadResponse(&cSigue, 1, 60), cSigue == 1; nVeces++) {
            s.ReadResponse(szReferencia);
            s.ReadResponse(contenido);
        }
    }));
    QCOMPARE(nVeces, 1);
    VCRegistro otro(m_pPedidos);
    QVERIFY(m_ana.Alta(otro));
    VCTabladir pedidos;
    QList<unsigned int> llegados;
    // One order is asked for twice, so two must arrive, in the order of the first two entries.
    for (unsigned int nPedido : {otro.m_nDir, pedido.m_nDir, otro.m_nDir})
        pedidos.Add(nPedido);
    QVERIFY(m_ana.Llama(9, {"PEDIDOS"}, [&](Socket &s) { s.AddToEnvio(pedidos); }, [&](Socket &s) {
        // Each order is read into the same record, so its number has to be noted before the next
        // one replaces it.
        for (char cSigue = 0; s.ReadResponse(&cSigue, 1, 60), cSigue == 1; llegados.append(pedido.m_nDir))
            s.ReadResponse(pedido);
    }));
    QCOMPARE(llegados, (QList<unsigned int> {pedidos.GetDir(0), pedidos.GetDir(1)}));
}

void tst_HaldurFichas::cleanupTestCase()
{
    // Closes the connection that initTestCase opened to deploy the box, before the server stops.
    // The exit code of the server is checked as well.
    GetGestorEnganchesClient()->RemotoDevDesconectarAll();
    QCOMPARE(m_servidor.Para(), 0);
}

// The test has no windows, so an application without GUI is enough. The include below is needed
// because a class with Q_OBJECT is declared in a source file.
QTEST_GUILESS_MAIN(tst_HaldurFichas)
#include "tst_haldur_fichas.moc"
