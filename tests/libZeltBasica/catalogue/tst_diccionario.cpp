/*
 * Checks that the data dictionary keeps its derived data up to date: positions of fields in the
 * record, pointer fields that copy the key they point to, links between tables, and the fields
 * that extension tables add. init builds a box with three tables before each test, the test
 * changes it, and cleanup empties the global registry of boxes. Changes to fields take effect at
 * once, but links to lists of records only appear after ReinitHistoricos or CreaHistoricos, so
 * tests that look at them call one of these first. The box must be locked for changes, and the
 * last test checks what happens without the lock.
 */
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/formatotabla.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcenumlist.h"
#include <QtTest/QSignalSpy>
#include <QtTest/QTest>

// A small box with customers, their orders (numbered within each customer) and the lines of the orders.
class tst_diccionario : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void cleanup();
    void longitudes_data();
    void longitudes();
    void posiciones();
    void formatoCompartido();
    void punteroComoSuClave();
    void submaestro();
    void longitudDeClave_data();
    void longitudDeClave();
    void enlacesPlurales();
    void tablaDeExtension();
    void rutas();
    void triggers();
    void cajaSinBloqueo();

private:
    VCMapObjeto *Tabla(char const *szID, EMITipoTabla eTipo = EMITipoTabla::Maestro, VCMapObjeto const *pPadre = nullptr);
    // The registry owns the box and its tables. init sets these pointers again for the next test,
    // so a test that deletes a table must not use its pointer afterwards.
    VCMapCajaDatos *m_pCaja = nullptr;
    VCMapObjeto *m_pClientes = nullptr;
    VCMapObjeto *m_pPedidos = nullptr;
    VCMapObjeto *m_pLineas = nullptr;
};

using NoBloqueada = char const *;

// Returns the identifiers in their order inside the parent, so comparing the list checks the
// names, the number and the order of the objects at once.
static QStringList Ids(VCMapObjeto const *pPadre, EMITipoMapObjeto eTipo)
{
    QList<VCIdentificadorPrimario> ids;
    pPadre->GetIDObjetos(eTipo, ids);
    QStringList textos;
    for (VCIdentificadorPrimario const &id : ids)
        textos.append(id.GetTexto());
    return textos;
}

static VCMapObjeto *Campo(VCMapObjeto const *pTabla, char const *szID)
{
    return GetCampoByIDPrimario(pTabla, VCIdentificadorPrimario(szID));
}

// Type and parent are set before the key is created, because the key depends on them: that of a
// submaster has the parent's field in front, and that of an extension is itself a pointer. The
// index comes last, as its parts refer to those fields.
VCMapObjeto *tst_diccionario::Tabla(char const *szID, EMITipoTabla eTipo, VCMapObjeto const *pPadre)
{
    VCMapObjeto *pTabla = m_pCaja->NewObjeto(EMITipoMapObjeto::Tabla);
    pTabla->SetIdentificadorOnly(VCIdentificadorPrimario(szID), false);
    SetTipoTabla(pTabla, eTipo);
    if (pPadre)
        pTabla->SetDataPropiedad(FilaTabla::TablaDeDatosPadre, pPadre->GetFullID());
    CrearCampoCodigo(pTabla, EMIModoGenerarClaves::SiguienteAlUltimo);
    CrearCampoNombre(pTabla);
    CrearIndiceCodigo(pTabla);
    return pTabla;
}

void tst_diccionario::init()
{
    m_pCaja = GetEstibador()->NewCajaDatos();
    m_pClientes = Tabla("CLIENTES");
    m_pPedidos = Tabla("PEDIDOS", EMITipoTabla::SubMaestro, m_pClientes);
    m_pLineas = Tabla("LINEAS");
}

// Qt Test also calls this after a test that failed, so the next one starts with an empty registry.
// The links are cleared before the boxes, while the tables that hold them still exist.
void tst_diccionario::cleanup()
{
    GetEstibador()->LimpiarHistoricos();
    GetEstibador()->DeleteAllCajasDatos();
}

void tst_diccionario::longitudes_data()
{
    QTest::addColumn<int>("tipo");
    QTest::addColumn<int>("pedida");
    QTest::addColumn<int>("longitud");
    // Lengths of text are rounded up to whole groups, whose size depends on the type. For Alfa128,
    // 40 bytes need 6 groups of 7, which gives 42, and 3 bytes still take a full group.
    QTest::newRow("whole groups of 7") << int(EMITipoCampo::Alfa128) << 40 << 42;
    QTest::newRow("never an empty field") << int(EMITipoCampo::Alfa128) << 3 << 7;
    QTest::newRow("groups of 3") << int(EMITipoCampo::Alfa64) << 1 << 3;
    QTest::newRow("numbers end at 10 bytes") << int(EMITipoCampo::Numerico) << 40 << 10;
    QTest::newRow("dates have their own") << int(EMITipoCampo::Fecha) << 40 << 3;
    QTest::newRow("formulas take no room") << int(EMITipoCampo::FormulaTiempo) << 40 << 0;
    // A number that matches no type gives length 0, so the function accepts values read from
    // elsewhere.
    QTest::newRow("no type") << 99 << 40 << 0;
}

void tst_diccionario::longitudes()
{
    QFETCH(int, tipo);
    QFETCH(int, pedida);
    QTEST(int(CalculaLongitudCampoAjustada(uint(tipo), uint(pedida))), "longitud");
}

void tst_diccionario::posiciones()
{
    // The identifier is made from the name: upper case, underscores for spaces and no accents.
    VCMapObjeto *pFecha = CrearCampo(m_pLineas, EMITipoCampo::Fecha, "Fecha de envío");
    CrearCampo(m_pLineas, EMITipoCampo::Numerico, "Importe");
    QCOMPARE(Ids(m_pLineas, EMITipoMapObjeto::Campo), QStringList({"ID", "NAME", "FECHA_DE_ENVIO", "IMPORTE"}));
    // Positions start at 1, followed by 3 bytes of key, 35 of name and 3 of date, so the amount is
    // at 42. Its own 3 bytes make a record of 45.
    QCOMPARE(GetPosBufCampo(m_pLineas, 3), 1 + 3 + 35 + 3);
    QCOMPARE(GetLongitudRegistro(m_pLineas), 1u + 3 + 35 + 3 + 3);

    // The 70 bytes are exactly 10 groups of 7, so they aren't rounded. The fields behind the name
    // must move by the 35 bytes added.
    SetLongitudCampo(Campo(m_pLineas, "NAME"), 70);
    QCOMPARE(GetPosBufCampo(m_pLineas, 3), 1 + 3 + 70 + 3);
    // The name goes to the end and the amount becomes field 2, right after the key and the date.
    // When the date changes to Tiempo it takes 4 bytes instead of 3, and the amount moves from 7
    // to 8.
    m_pLineas->MoverObjeto(EMITipoMapObjeto::Campo, 1, 3);
    QCOMPARE(GetPosBufCampo(m_pLineas, 2), 1 + 3 + 3);
    SetTipoCampo(pFecha, EMITipoCampo::Tiempo);
    QCOMPARE(GetPosBufCampo(m_pLineas, 2), 1 + 3 + 4);
    // Without the date, the fields are key, amount and name. Number 2 is now the name, at 7, and
    // number 3 no longer exists, which gives position 0. GetNumeroCampoNombre must follow these
    // moves too.
    m_pLineas->DeleteObjeto(pFecha);
    QCOMPARE(GetPosBufCampo(m_pLineas, 2), 1 + 3 + 3);
    QCOMPARE(GetPosBufCampo(m_pLineas, 3), 0);
    QCOMPARE(m_pLineas->variantDataPropiedad(FilaTabla::LongitudDelRegistro).toInt(), 1 + 3 + 3 + 70);
    QCOMPARE(GetNumeroCampoNombre(m_pLineas), 2);
}

void tst_diccionario::formatoCompartido()
{
    // Holding a counted reference keeps the layout alive after its table is deleted. Asking again
    // without changes returns the same object, not a copy.
    const QExplicitlySharedDataPointer<VCFormatoTabla const> formato(&VCFormatoTabla::De(m_pLineas));
    QCOMPARE(&VCFormatoTabla::De(m_pLineas), formato.data());
    QVERIFY(m_pCaja->DeleteObjeto(m_pLineas));
    m_pLineas = nullptr;
    QCOMPARE(formato->m_nLongitud, 1u + 3 + 35);             // records may outlive their table, so they share its layout
}

void tst_diccionario::punteroComoSuClave()
{
    // The new field takes its identifier from the table, and its type and length from the key of
    // that table.
    VCMapObjeto *pCliente = CrearCampoPuntero(m_pLineas, m_pClientes, -1);
    QCOMPARE(pCliente->GetIdentificador().GetTexto(), QString("CLIENTES"));
    QCOMPARE(GetTipoCampo(pCliente), EMITipoCampo::Numerico);
    QCOMPARE(GetLongitudCampo(pCliente), 3);

    SetLongitudCampo(GetCampoCodigo(m_pClientes), 5);        // fields that point to this key get the same length
    QCOMPARE(GetLongitudCampo(pCliente), 5);
    // Returns false because there is nothing left to correct: the change of length has already
    // reached the pointers.
    QVERIFY(!m_pCaja->ArreglaInfoTablas(false));
    SetTipoCampo(GetCampoCodigo(m_pClientes), EMITipoCampo::Alfa40);
    QCOMPARE(GetTipoCampo(pCliente), EMITipoCampo::Alfa40);
    QCOMPARE(GetLongitudCampo(pCliente), GetLongitudCampo(GetCampoCodigo(m_pClientes)));

    // The key of an extension table is also a pointer. Fields that point to it follow its
    // changes, whatever the order of the tables.
    VCMapObjeto const *pExtra = CrearCampoPuntero(m_pLineas, Tabla("ZONA", EMITipoTabla::MaestroExtension, m_pClientes), -1);
    // The change has to travel two steps: from the key of CLIENTES to that of ZONA, and from there
    // to the field in LINEAS. One pass over the tables in the wrong order would leave the last
    // field with its old length.
    SetLongitudCampo(GetCampoCodigo(m_pClientes), 10);
    QCOMPARE(GetLongitudCampo(pExtra), 10);

    QVERIFY(m_pCaja->DeleteObjeto(m_pClientes));             // a pointer without its table stays unchanged
    QVERIFY(IsOKInfoCampoPuntero(pCliente));
}

void tst_diccionario::submaestro()
{
    QCOMPARE(Ids(m_pPedidos, EMITipoMapObjeto::Campo), QStringList({"CLIENTES", "ID", "NAME"}));
    QCOMPARE(GetIDCampoPadre(GetCampoCodigo(m_pPedidos)).GetTexto(), QString("CLIENTES"));
    QCOMPARE(Ids(GetIndiceCodigo(m_pPedidos), EMITipoMapObjeto::ParteIndice), QStringList({"CLIENTES", "ID"}));

    // Orders are numbered within each customer, so a line needs two fields to identify one. The
    // link therefore adds the customer's field too, and puts it before the order's.
    VCMapObjeto *pPedido = CrearEnlace(m_pPedidos, m_pLineas, false);
    QCOMPARE(Ids(m_pLineas, EMITipoMapObjeto::Campo), QStringList({"ID", "NAME", "CLIENTES", "PEDIDOS"}));
    QList<VCIdentificadorPrimario> ascendientes;
    QVERIFY(GetIDCamposAscendientes(pPedido, ascendientes));
    QCOMPARE(ascendientes, {VCIdentificadorPrimario("CLIENTES")});

    // Now each field is the parent of the other.
    Campo(m_pLineas, "CLIENTES")->SetDataPropiedad(FilaCampo::CampoPadre, pPedido->GetIdentificador());
    ascendientes.clear();
    // Following the parents would now go round in circles. The function must notice this and
    // return false instead of never ending.
    QVERIFY(!GetIDCamposAscendientes(pPedido, ascendientes));
}

void tst_diccionario::longitudDeClave_data()
{
    QTest::addColumn<int>("tipo");
    QTest::addColumn<int>("claves");
    QTest::addColumn<int>("longitud");
    QTest::addColumn<int>("paraBuscar");
    // The parts measure 4, 6 and 5. With alternatives, a key holds only one of them at a time, so
    // the longest counts: with 2 alternatives that is 6, plus the common part of 5 and 4 more
    // bytes. With 9, all three parts are alternatives, which leaves 6 + 4 and a single part to
    // search by.
    QTest::newRow("unique") << int(EMITipoIndice::ClaveUnica) << 1 << 4 + 6 + 5 << 3;
    QTest::newRow("words") << int(EMITipoIndice::Palabras) << 1 << 10 << 1;
    QTest::newRow("two alternatives and a common part") << int(EMITipoIndice::MultiplesClaves) << 2 << 6 + 5 + 4 << 2;
    QTest::newRow("no alternative counts as one") << int(EMITipoIndice::MultiplesClaves) << 0 << 4 + 6 + 5 + 4 << 3;
    QTest::newRow("more alternatives than parts") << int(EMITipoIndice::MultiplesClaves) << 9 << 6 + 4 << 1;
    QTest::newRow("repeated") << int(EMITipoIndice::AceptaRepetidas) << 1 << 4 + 6 + 5 + 4 << 3;
    QTest::newRow("pieces of words") << int(EMITipoIndice::TrozosDePalabras) << 1 << 6 << 1;
}

void tst_diccionario::longitudDeClave()
{
    QFETCH(int, tipo);
    QFETCH(int, claves);
    VCMapObjeto *pIndice = CrearIndice(m_pClientes, EMITipoIndice(tipo));
    pIndice->SetDataPropiedad(FilaIndice::NumeroDeClaves, static_cast<unsigned char>(claves));
    // The longest part is in the middle, so taking the first or the last one instead of the
    // longest gives a wrong result when all three are alternatives.
    for (int nLongitud : {4, 6, 5})
        CrearParteIndice(pIndice, EMIModoParteIndice::Formula, EMIConversionParteIndice::Alfa64)
            ->SetDataPropiedad(FilaParteIndice::Longitud, static_cast<unsigned short>(nLongitud));
    QTEST(GetLongitudClaveIndice(pIndice), "longitud");
    QTEST(PartesRealesParaBuscarIndice(pIndice), "paraBuscar");
}

void tst_diccionario::enlacesPlurales()
{
    CrearEnlace(m_pPedidos, m_pLineas, false);
    GetEstibador()->ReinitHistoricos();
    // An order has a link to its lines, and a customer one to his lines and one to his orders.
    QCOMPARE(Ids(m_pPedidos, EMITipoMapObjeto::Historico), QStringList({"LINEAS"}));
    QCOMPARE(Ids(m_pClientes, EMITipoMapObjeto::Historico), QStringList({"LINEAS", "PEDIDOS"}));
    VCMapObjeto const *pLineas = m_pClientes->GetObjeto(EMITipoMapObjeto::Historico, VCIdentificadorPrimario("LINEAS"));
    QCOMPARE(GetIDTablaHistorico(pLineas), m_pLineas->GetFullID());
    // The customer's link to the lines uses the index made for the orders, whose key begins with
    // the customer, so no separate index is needed.
    QCOMPARE(GetIndiceHistorico(pLineas).GetTexto(), QString("PEDIDOS"));

    GetEstibador()->CreaHistoricos(m_pCaja);                 // called again: no duplicates
    QCOMPARE(NumeroHistoricos(m_pClientes), 2);

    QSignalSpy avisos(m_pCaja, &VCMapCaja::signalMapHistoricoAfectado);
    VCMapObjeto *pParte = GetParteIndice(m_pLineas->GetObjeto(EMITipoMapObjeto::Indice, VCIdentificadorPrimario("PEDIDOS")), 0);
    QVERIFY(AfectaMapHistorico(pParte));
    // Turning the first part into a formula breaks the link, so the box must give one notice. The
    // link is gone once ReinitHistoricos has built the links again.
    pParte->SetDataPropiedad(FilaParteIndice::Modo, static_cast<signed char>(EMIModoParteIndice::Formula));
    QCOMPARE(avisos.size(), 1);
    GetEstibador()->ReinitHistoricos();
    QCOMPARE(avisos.size(), 1);                                    // creating links isn't a change
    QCOMPARE(NumeroHistoricos(m_pPedidos), 0);
}

void tst_diccionario::tablaDeExtension()
{
    VCMapObjeto *pExtra = Tabla("EXTRA", EMITipoTabla::MaestroExtension, m_pClientes);
    QCOMPARE(GetTipoCampoPuntero(GetCampoCodigo(pExtra)), EMITipoCampoPuntero::Maestro);
    // The length is taken before the links are built, because the extension adds a field to
    // CLIENTES that leads back to it. That field must take no room in the record, or stored
    // records would no longer fit the layout.
    const unsigned int nLongitud = GetLongitudRegistro(m_pClientes);
    m_pCaja->QuitaBloqueo();                                 // derived objects don't need the lock
    GetEstibador()->ReinitHistoricos();
    VCMapObjeto const *pVuelta = Campo(m_pClientes, "EXTRA");
    QVERIFY(pVuelta);
    QCOMPARE(GetMapTablaEnlazada(pVuelta), pExtra);
    QCOMPARE(GetLongitudRegistro(m_pClientes), nLongitud);
    QCOMPARE(Ids(pExtra, EMITipoMapObjeto::Historico), QStringList({"PEDIDOS"}));
    // Building the links again must replace the field and not add another: the customer still has
    // the key, the name and EXTRA.
    GetEstibador()->ReinitHistoricos();
    QCOMPARE(NumeroCampos(m_pClientes), 3);
}

void tst_diccionario::rutas()
{
    CrearEnlace(m_pPedidos, m_pLineas, false);
    // The 7 shows that the function sets the column, which is 0 when the path ends in a normal
    // field. Each step but the last must be a pointer, so "NAME.NAME" finds nothing.
    int nColumna = 7;
    QCOMPARE(GetCampoByIDCompuesto(m_pLineas, "PEDIDOS.CLIENTES.NAME", nColumna), GetCampoNombre(m_pClientes));
    QCOMPARE(nColumna, 0);
    QVERIFY(!GetCampoByIDCompuesto(m_pLineas, "NAME.NAME", nColumna));
    QVERIFY(!GetCampoByIDCompuesto(m_pLineas, "PEDIDOS.NADA", nColumna));

    VCMapObjeto *pEstados = m_pCaja->NewObjeto(EMITipoMapObjeto::TablaEstatica);
    pEstados->SetIdentificadorOnly(VCIdentificadorPrimario("ESTADOS"), false);
    for (char const *pszID : {"1", "10"})
        pEstados->NewObjeto(EMITipoMapObjeto::TablaEstaticaItem)->SetIdentificadorOnly(VCIdentificadorPrimario(pszID), false);
    VCMapObjeto const *pEstado = CrearCampoPunteroEstatica(m_pPedidos, pEstados);
    // The field is as long as the longest identifier of the static table, "10".
    QCOMPARE(GetLongitudCampo(pEstado), 2);
    // A static table has no fields of its own to return. The result is the pointer to it, and the
    // column tells which of its data was asked for, here 2 for the icon.
    QCOMPARE(GetCampoByIDCompuesto(m_pLineas, "PEDIDOS.ESTADOS.ICON", nColumna), pEstado);
    QCOMPARE(nColumna, 2);
}

void tst_diccionario::triggers()
{
    VCMapObjeto *pBaja = CrearTriggerTabla(m_pClientes, EMITipoTrigger::BajaInterno);
    QCOMPARE(pBaja->GetIdentificador().GetTexto(), QString("B2"));
    VCMapObjeto *pAlta = m_pClientes->NewObjeto(EMITipoMapObjeto::Trigger);
    QCOMPARE(GetTipoTrigger(pAlta), EMITipoTrigger::AltaAnterior);
    // A table accepts one trigger of each type, so a type that is already in use is refused and a
    // free one is accepted.
    QVERIFY(!pAlta->SetDataPropiedad(FilaTrigger::Tipo, static_cast<signed char>(EMITipoTrigger::BajaInterno)));
    QVERIFY(pAlta->SetDataPropiedad(FilaTrigger::Tipo, static_cast<signed char>(EMITipoTrigger::AltaPosterior)));
    QCOMPARE(GetTriggerTabla(m_pClientes, EMITipoTrigger::AltaPosterior), pAlta);
    VCEnumList libres;
    GetTriggersSinUsarTabla(m_pClientes, libres);
    QCOMPARE(libres.m_aValores.size(), 7);
    // Two types are in use and seven are free. New triggers take free types by themselves, so
    // seven more use them all and the table accepts no others.
    for (int i = 0; i < 7; i++)
        m_pClientes->NewObjeto(EMITipoMapObjeto::Trigger);
    QVERIFY(!m_pClientes->IsEnableAltaTipoSubObjeto(EMITipoMapObjeto::Trigger));
}

// Without the lock, these functions throw before they change anything.
void tst_diccionario::cajaSinBloqueo()
{
    VCMapObjeto *pCliente = CrearCampoPuntero(m_pLineas, m_pClientes, -1);
    m_pCaja->QuitaBloqueo();
    // The exception is a plain char const *, and the alias gives it a readable name in these
    // checks.
    QVERIFY_EXCEPTION_THROWN(SetTipoCampo(pCliente, EMITipoCampo::Fecha), NoBloqueada);
    QVERIFY_EXCEPTION_THROWN(CrearCampoNombre(m_pLineas), NoBloqueada);
    QVERIFY_EXCEPTION_THROWN(CrearEnlace(m_pPedidos, m_pLineas, true), NoBloqueada);
    QCOMPARE(GetTipoCampo(pCliente), EMITipoCampo::Numerico);
    // The key, the name and the customer: neither the second name field nor the fields of the link
    // were added before the exception.
    QCOMPARE(NumeroCampos(m_pLineas), 3);
}

// These tests use no widgets or fonts, so an application without a graphical interface is enough.
QTEST_GUILESS_MAIN(tst_diccionario)
#include "tst_diccionario.moc"
