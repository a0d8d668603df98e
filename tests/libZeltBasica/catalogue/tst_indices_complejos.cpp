/*
 * Checks how formulas such as #CLIENTES.NAME are resolved from orders to customers, and what the
 * objects built on them show: complex indexes, search components and subindexers. The tests share
 * one box with two linked tables and a complex index, which initTestCase makes and cleanupTestCase
 * deletes. Qt Test runs the slots in the order of their declaration, and fields, indexes and
 * settings added by one test stay for the next. A new test must therefore not count on untouched
 * tables.
 */
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/data/componentebusqueda.h"
#include "catalogue/dictionary/subindexador.h"
#include "catalogue/forms/control.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "catalogue/dictionary/parteindicecomplejo.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcenumlist.h"
#include "model/vcmapobjdetabla.h"
#include <QtTest/QTest>

// Fields and indexes that depend on formulas and on paths through other tables.
class tst_indices_complejos : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void cleanupTestCase();
    void punteroDeFormula_data();
    void punteroDeFormula();
    void formulasEnCirculo();
    void indiceComplejo();
    void componenteBusqueda();
    void subindexador();

private:
    VCMapObjeto *m_pClientes = nullptr;
    VCMapObjeto *m_pPedidos = nullptr;
    // The test indiceComplejo changes its search table and its ResolucionDir and doesn't restore
    // them.
    VCMapObjeto *m_pComplejo = nullptr;
};

// Both tables get the same fields and the same index. The tests rely on the identifiers that come
// out of this: NAME for the name field and ID for the index by code.
static VCMapObjeto *Tabla(VCMapCaja *pCaja, char const *szID)
{
    VCMapObjeto *pTabla = pCaja->NewObjeto(EMITipoMapObjeto::Tabla);
    pTabla->SetIdentificadorOnly(VCIdentificadorPrimario(szID), false);
    CrearCampoCodigo(pTabla, EMIModoGenerarClaves::No);
    CrearCampoNombre(pTabla);
    CrearIndiceCodigo(pTabla);
    return pTabla;
}

void tst_indices_complejos::initTestCase()
{
    VCMapCajaDatos *pCaja = GetEstibador()->NewCajaDatos();
    m_pClientes = Tabla(pCaja, "CLIENTES");
    m_pPedidos = Tabla(pCaja, "PEDIDOS");
    // This gives orders the pointer field CLIENTES, on which the formulas of all the tests are
    // based.
    CrearEnlace(m_pClientes, m_pPedidos, true);

    // An index of orders by the name of their customer.
    m_pComplejo = pCaja->NewObjeto(EMITipoMapObjeto::IndiceComplejo);
    static_cast<VCMapObjDeTabla *>(m_pComplejo)->SetTablaAsociada(m_pPedidos->GetFullID());
    // The table searched is the one that the index belongs to, so for now no path from one to the
    // other is needed.
    SetTablaBusquedasIndiceComplejo(m_pComplejo, m_pPedidos->GetFullID());
    SetTipoIndiceComplejo(m_pComplejo, EMITipoIndice::AceptaRepetidas);
    SetCampoParteIndiceComplejo(
        m_pComplejo->NewObjeto(EMITipoMapObjeto::ParteIndiceComplejo), VCFormula("#CLIENTES.NAME"));
}

void tst_indices_complejos::cleanupTestCase()
{
    // Deletes the data boxes of the whole estibador, after which the three members must not be
    // used.
    GetEstibador()->DeleteAllCajasDatos();
}

// The expected pointer is empty where the formula must give none. The column enlazado holds the
// field of the master, and is empty if the formula stops at the pointer.
void tst_indices_complejos::punteroDeFormula_data()
{
    QTest::addColumn<QString>("formula");
    QTest::addColumn<QString>("puntero");
    QTest::addColumn<QString>("enlazado");
    QTest::newRow("the pointer itself") << "#CLIENTES" << "CLIENTES" << "";
    // The blanks around the formula must not matter.
    QTest::newRow("a field of its master") << " #CLIENTES.NAME " << "CLIENTES" << "NAME";
    // The pointer is found even so; only the linked field stays empty.
    QTest::newRow("a field that the master hasn't") << "#CLIENTES.NADA" << "CLIENTES" << "";
    // NAME is a field of orders, but it points to no table.
    QTest::newRow("no pointer") << "#NAME" << "" << "";
    QTest::newRow("more than a path") << "#CLIENTES.NAME+1" << "" << "";
    QTest::newRow("too long a path") << "#CLIENTES.X.NAME" << "" << "";
}

void tst_indices_complejos::punteroDeFormula()
{
    // Just the input is fetched. QTEST reads the expected values itself, by the name of their
    // column.
    QFETCH(QString, formula);
    VCIdentificadorPrimario enlazado;
    VCMapObjeto const *pPuntero = GetCampoPunteroFormula(VCFormula(formula), m_pPedidos, &enlazado);
    // A null pointer is turned into an empty text, so that "no pointer" can be compared with an
    // empty column.
    QTEST(pPuntero ? pPuntero->GetIdentificador().GetTexto() : QString(""), "puntero");
    QTEST(enlazado.GetTexto(), "enlazado");
}

void tst_indices_complejos::formulasEnCirculo()
{
    VCMapObjeto *pNeto = CrearCampo(m_pPedidos, EMITipoCampo::Numerico, "NETO");
    VCMapObjeto *pBruto = CrearCampo(m_pPedidos, EMITipoCampo::Numerico, "BRUTO");
    pBruto->SetDataPropiedad(FilaCampo::ContenidoInicial, VCFormula("#NETO*2"));
    QVERIFY(DependeDeOtrosCampos(pBruto));
    QVERIFY(EsOK_ControlRedundanciaFormulasCampo(pBruto));
    // This closes the circle: BRUTO needs NETO, and NETO needs BRUTO. Before it, BRUTO depended on
    // another field but the chain had an end.
    pNeto->SetDataPropiedad(FilaCampo::ContenidoInicial, VCFormula("#BRUTO/2"));
    QVERIFY(!EsOK_ControlRedundanciaFormulasCampo(pBruto));
    // The circle lies in the same table, but the name field takes no part in it, so its check must
    // still succeed.
    QVERIFY(EsOK_ControlRedundanciaFormulasCampo(GetCampoNombre(m_pPedidos)));
}

void tst_indices_complejos::indiceComplejo()
{
    VCMapObjeto const *pParte = GetParteIndiceComplejo(m_pComplejo, 0);
    // The identifier of the part comes from its formula, #CLIENTES.NAME, with an underscore in
    // place of the dot.
    QCOMPARE(pParte->GetIdentificador().GetTexto(), QString("CLIENTES_NAME"));
    QCOMPARE(GetMapCampoParteIndiceComplejo(pParte), GetCampoNombre(m_pClientes));
    QCOMPARE(GetLongitudClaveIndiceComplejo(m_pComplejo), 35 + 4);
    // Hidden as long as the index searches its own table.
    QVERIFY(!m_pComplejo->IsVisiblePropiedad(FilaIndiceComplejo::ResolucionDir));

    // An index that finds customers by their orders: its path must end at the customers.
    SetTablaBusquedasIndiceComplejo(m_pComplejo, m_pClientes->GetFullID());
    QVERIFY(m_pComplejo->IsVisiblePropiedad(FilaIndiceComplejo::ResolucionDir));
    // Until a formula is stored there is no path, and the result is null.
    QVERIFY(!GetCampoResolucionDirIndiceComplejo(m_pComplejo));
    m_pComplejo->SetDataPropiedad(FilaIndiceComplejo::ResolucionDir, VCFormula("#CLIENTES"));
    QCOMPARE(GetCampoResolucionDirIndiceComplejo(m_pComplejo)->GetIdentificador().GetTexto(), QString("CLIENTES"));
    // NAME exists in orders but doesn't lead to customers, so it can't serve as the path, and the
    // result is null again.
    m_pComplejo->SetDataPropiedad(FilaIndiceComplejo::ResolucionDir, VCFormula("#NAME"));
    QVERIFY(!GetCampoResolucionDirIndiceComplejo(m_pComplejo));
}

// The visible properties of a component depend on its index. The list of formulas has an entry for each part of the index.
void tst_indices_complejos::componenteBusqueda()
{
    VCMapObjeto *pBusqueda = m_pPedidos->GetCaja()->NewObjeto(EMITipoMapObjeto::Busqueda);
    static_cast<VCMapObjDeTabla *>(pBusqueda)->SetTablaAsociada(m_pPedidos->GetFullID());
    VCMapObjeto *pComponente = pBusqueda->NewObjeto(EMITipoMapObjeto::ComponenteBusqueda);
    // Without an index there is no type to return, hence -1. That is why the function returns an
    // int and the type is cast below.
    QCOMPARE(GetTipoIndiceComponenteBusqueda(pComponente), -1);
    // The index is given without its table, since the search is already tied to orders.
    SetIndiceComponenteBusqueda(pComponente, VCIdentificadorPrimario("CLIENTES"));
    QCOMPARE(GetTipoIndiceComponenteBusqueda(pComponente), int(EMITipoIndice::AceptaRepetidas));
    QVERIFY(!pComponente->IsVisiblePropiedad(FilaComponenteBusqueda::LimiteInicial));
    // The limits appear only now: the same index was set before, but the mode didn't ask for them.
    SetModoComponenteBusqueda(pComponente, EMIModoComponenteBusqueda::EntreLimites);
    QVERIFY(pComponente->IsVisiblePropiedad(FilaComponenteBusqueda::LimiteInicial) && pComponente->IsVisiblePropiedad(FilaComponenteBusqueda::LimiteFinal));
    VCEnumList lista;
    pComponente->GetItemsPropiedad(FilaComponenteBusqueda::LimiteInicial, lista);
    QCOMPARE(lista.m_aszTextos, QStringList({"CLIENTES"}));

    CrearIndicePalabras(m_pPedidos);
    // The mode is still EntreLimites, yet the limits must disappear. For an index of words the
    // type of the index decides, and the mode itself is hidden too.
    SetIndiceComponenteBusqueda(pComponente, VCIdentificadorPrimario("WORDS"));
    QVERIFY(pComponente->IsVisiblePropiedad(FilaComponenteBusqueda::TodasLasPalabras) && !pComponente->IsVisiblePropiedad(FilaComponenteBusqueda::Modo)
        && !pComponente->IsVisiblePropiedad(FilaComponenteBusqueda::LimiteFinal));
}

// The index belongs to the master that the control's field points to. The formulas use the record being edited.
void tst_indices_complejos::subindexador()
{
    VCMapObjeto *pFormulario = m_pPedidos->GetCaja()->NewObjeto(EMITipoMapObjeto::Formulario);
    static_cast<VCMapObjDeTabla *>(pFormulario)->SetTablaAsociada(m_pPedidos->GetFullID());
    VCMapObjeto *pControl = pFormulario->NewObjeto(EMITipoMapObjeto::Control);
    // The path starts in orders, the table of the form, and its pointer CLIENTES leads to
    // customers.
    SetContenidoControl(pControl, VCFormula("#CLIENTES.NAME"));
    VCMapObjeto *pSubindexador = pControl->NewObjeto(EMITipoMapObjeto::Subindexador);
    VCIdentificadorRef tabla;
    pSubindexador->GetTablaPropiedad(FilaSubindexador::Indice, tabla);
    QCOMPARE(tabla, m_pClientes->GetFullID());
    // The same variable is used again and still holds customers, so this call has to replace it.
    pSubindexador->GetTablaPropiedad(FilaSubindexador::ResolucionDePartesDelIndice, tabla);
    QCOMPARE(tabla, m_pPedidos->GetFullID());
    // Both tables have an index called ID. Comparing with the one of customers shows in which
    // table the name was looked up.
    pSubindexador->SetDataPropiedad(FilaSubindexador::Indice, VCIdentificadorPrimario("ID"));
    QCOMPARE(pSubindexador->GetObjetoPropiedad(FilaSubindexador::Indice), GetIndiceCodigo(m_pClientes));
    VCEnumList partes;
    pSubindexador->GetItemsPropiedad(FilaSubindexador::ResolucionDePartesDelIndice, partes);
    // One entry, as the index by code has a single part.
    QCOMPARE(partes.m_aszTextos, QStringList({"ID"}));
}

// This main creates just a QCoreApplication, so a test that needs widgets, fonts or pixmaps can't
// be added here without changing it.
QTEST_GUILESS_MAIN(tst_indices_complejos)
#include "tst_indices_complejos.moc"
