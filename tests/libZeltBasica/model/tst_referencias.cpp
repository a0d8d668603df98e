/*
 * Checks that renaming or moving an object rewrites the references to it in formulas, instruction
 * parameters, links and settings, and that searches for uses, contents and errors find such
 * references. The test framework runs init() before each test and cleanup() after it, so the
 * member pointers are good for one test only. A test adds what it needs with Nuevo() and
 * Instruccion(), makes its change, and compares the stored text with the text expected. Errors are
 * compared as strings, which En() builds both for the expectation and for what Errores() collects.
 */
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/data/componenteactualizacion.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/forms/control.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/processes/instruccion.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/data/tuboficha.h"
#include "catalogue/data/variable.h"
#include "catalogue/processes/proceso.h"
#include "model/tiposdedato.h"
#include "model/vcfoundmapobjetos.h"
#include "model/values/vcidentificadortotalconusos.h"
#include "model/vcmaperrorinfo.h"
#include "model/vcmapobjdetabla.h"
#include <QtTest/QTest>

using ETipo = EMITipoMapObjeto;

// References to objects: when an object is renamed, in searches for uses and contents, and in error checks. The tests have
// a data box with customers and sales, and an application box that inherits it and contains a process.
class tst_Referencias : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void cleanup();
    void renombraVariableGlobal();
    void renombraCampo();
    void renombraTabla();
    void renombraTablaConPlurales();
    void renombraVariableLocal();
    void renombraFuncionDeLibreria();
    void renombraControl();
    void renombraEnParametros();
    void tuberias();
    void mueveAOtraCaja();
    void cajaSinBloqueo();
    void usos();
    void dependencias();
    void contenidos();
    void scripts();
    void errores();
    void erroresDeInstrucciones();

private:
    VCMapObjeto *Nuevo(VCContenedorMapObjetos *pPadre, ETipo eTipo, char const *szID);
    VCMapObjeto *Instruccion(EMIComandoInstruccion eComando, QStringList const &aszParametros);

    // These pointers don't own anything: cleanup() has the boxes deleted through GetEstibador(),
    // and init() sets all six again.
    VCMapCajaDatos *m_pDatos = nullptr;
    VCMapCajaAplicacion *m_pAplicacion = nullptr;
    VCMapObjeto *m_pClientes = nullptr;
    VCMapObjeto *m_pVentas = nullptr;
    VCMapObjeto *m_pContador = nullptr;              // global variable of the data box
    VCMapObjeto *m_pProceso = nullptr;               // in the application, for sales records
};

static VCIdentificadorPrimario ID(char const *sz) { return VCIdentificadorPrimario(sz); }

// Starts from the table of the field and looks for the link whose ID the field yields. The lookup
// runs afresh at each call, so it also works after the links have been created again, and the
// result is null if there is no such link.
static VCMapObjeto *GetHistoricoDeSingular(VCMapObjeto const *pCampo)
{
    return pCampo->GetObjetoPadre()->GetObjeto(ETipo::Historico, GetIDHistoricoDeSingularCampo(pCampo));
}

static QString Formula(VCMapObjeto const *pCampo) { return GetFormulaCampo(pCampo).GetFormula(); }

// Puts the number of the property before the text: En(5, "x") gives "5 x". An expectation
// therefore fails if the right message is recorded for the wrong property.
static QString En(int nPropiedad, QString const &szError) { return QString::number(nPropiedad) + ' ' + szError; }

// Flattens the tree of error records, depth first: the errors of an object come before those of
// its subobjects. The subobject's own identity is lost, so an error in a field of a table shows up
// just as the field's property number and text.
static QStringList Errores(VCMapErrorInfo const *pInfo)
{
    QStringList asz;
    for (auto const &error : pInfo->m_aErrores)
        asz.append(En(error.first, error.second));
    for (VCMapErrorInfo const *pHijo : pInfo->m_aSubObjetos)
        asz += Errores(pHijo);
    return asz;
}

// Names the new object with SetIdentificadorOnly(). The renames under test go through
// SetIdentificador() instead, since that is the call that has to update the references.
VCMapObjeto *tst_Referencias::Nuevo(VCContenedorMapObjetos *pPadre, ETipo eTipo, char const *szID)
{
    VCMapObjeto *pObjeto = pPadre->NewObjeto(eTipo);
    pObjeto->SetIdentificadorOnly(ID(szID), false);
    return pObjeto;
}

// Adds the instruction to m_pProceso, at its top level; an instruction for another process or
// inside a block has to be built by hand.
VCMapObjeto *tst_Referencias::Instruccion(EMIComandoInstruccion eComando, QStringList const &aszParametros)
{
    VCMapObjeto *pInstruccion = m_pProceso->NewObjeto(ETipo::Instruccion);
    SetComandoInstruccion(pInstruccion, eComando);
    // Parameters are numbered from 1 and the list from 0: with {"N", "N + 1"}, parameter 1 is "N"
    // and parameter 2 is "N + 1".
    for (int i = 0; i < aszParametros.size(); i++)
        SetParamInstruccion(pInstruccion, i + 1, aszParametros[i]);
    return pInstruccion;
}

void tst_Referencias::init()
{
    m_pDatos = GetEstibador()->NewCajaDatos();
    m_pAplicacion = GetEstibador()->NewCajaAplicacion();
    // The inherited box is described by parallel lists, with its ID, name, version and pointer at
    // the same position. The references from the application to the tables and the variable below
    // depend on this inheritance; errores() clears it to see them reported.
    m_pAplicacion->m_aIDCajasHeredadas.append(m_pDatos->m_szID);
    m_pAplicacion->m_aNombresCajasHeredadas.append(QString());
    m_pAplicacion->m_aVersionesCajasHeredadas.append(QString());
    m_pAplicacion->m_aCajasHeredadas.append(m_pDatos);
    // Goes through the addresses of the two members, so that the new table is stored in the member
    // itself, and the address also decides the name. Both tables have the same basic fields, which
    // lets the tests check that equal field names in different tables aren't confused.
    for (VCMapObjeto **ppTabla : {&m_pClientes, &m_pVentas}) {
        *ppTabla = Nuevo(m_pDatos, ETipo::Tabla, ppTabla == &m_pClientes ? "CLIENTES" : "VENTAS");
        CrearCampoCodigo(*ppTabla, EMIModoGenerarClaves::SiguienteAlUltimo);
        CrearCampoNombre(*ppTabla);
        CrearIndiceCodigo(*ppTabla);
    }
    // The field gets the ID TOTAL from this text, and formulas name it as #TOTAL. In the same way
    // "Calculado" gives CALCULADO in the tests.
    CrearCampo(m_pVentas, EMITipoCampo::Numerico, "Total");
    // Made after the loop because it needs both tables. The pointer field takes the ID of the
    // table it leads to, CLIENTES, so #CLIENTES.NAME in a sales formula is the name of the
    // customer.
    CrearCampoPuntero(m_pVentas, m_pClientes, -1);
    m_pContador = Nuevo(m_pDatos, ETipo::Variable, "CONTADOR");
    m_pProceso = Nuevo(m_pAplicacion, ETipo::Proceso, "PROCESO");
    // With sales as its table, the process can use #NAME and #TOTAL in its instructions. The
    // origin Ficha matters in erroresDeInstrucciones(), where a command that doesn't suit it is
    // reported.
    static_cast<VCMapObjDeTabla *>(m_pProceso)->SetTablaAsociada(m_pVentas->GetFullID());
    m_pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
}

// The application boxes go first, because their m_aCajasHeredadas still points to data boxes.
void tst_Referencias::cleanup()
{
    GetEstibador()->DeleteAllCajasAplicacion();
    GetEstibador()->LimpiarHistoricos();
    GetEstibador()->DeleteAllCajasDatos();
}

void tst_Referencias::renombraVariableGlobal()
{
    // Taken before the rename, since the full ID changes with it. The form is a dollar sign, the
    // ID of the box, an at sign and the name.
    const QString szVieja = '$' + m_pContador->GetFullID().GetTexto();
    VCMapObjeto *pCampo = CrearCampo(m_pVentas, EMITipoCampo::FormulaNumerica, "Calculado");
    // Names the variable three times, and the second is inside quotes: it is plain text there and
    // must keep the old name.
    pCampo->SetDataPropiedad(FilaCampo::Formula, VCFormula(szVieja + " + 1 + length(\"" + szVieja + "\") + " + szVieja));
    VCMapObjeto *pInstruccion = Instruccion(EMIComandoInstruccion::If, {szVieja + " > 1"});
    QVERIFY(m_pContador->SetIdentificador(ID("CUENTA"), false));
    const QString szNueva = '$' + m_pDatos->m_szID + "@CUENTA";
    // The blank after a replaced name goes away with it, so "$box@CONTADOR + 1" becomes
    // "$box@CUENTA+ 1". The last name has nothing behind it, and the quoted one isn't touched.
    QCOMPARE(Formula(pCampo), szNueva + "+ 1 + length(\"" + szVieja + "\") + " + szNueva);
    QCOMPARE(GetParamInstruccion(pInstruccion, 1), szNueva + "> 1");
}

void tst_Referencias::renombraCampo()
{
    VCMapObjeto *pCampo = CrearCampo(m_pVentas, EMITipoCampo::FormulaAlfabetica, "Calculado");
    // #NAME is the field of the sales table itself and #CLIENTES.NAME that of the customers.
    // Renaming the latter must leave the first one alone, although both have the same ID.
    pCampo->SetDataPropiedad(FilaCampo::Formula, VCFormula(QString("#NAME + #CLIENTES.NAME")));
    VCMapObjeto *pInstruccion = Instruccion(EMIComandoInstruccion::If, {"#CLIENTES.NAME = #NAME"});
    QVERIFY(GetCampoNombre(m_pClientes)->SetIdentificador(ID("RAZON"), false));
    QCOMPARE(Formula(pCampo), QString("#NAME + #CLIENTES.RAZON"));
    QCOMPARE(GetParamInstruccion(pInstruccion, 1), QString("#CLIENTES.RAZON = #NAME"));
    // The part of an index also names its field.
    VCMapObjeto *pIndice = CrearIndiceNombre(m_pVentas);
    QVERIFY(GetCampoNombre(m_pVentas)->SetIdentificador(ID("TITULO"), false));
    QCOMPARE(GetCampoParte(GetParteIndice(pIndice, 0)).GetTexto(), QString("TITULO"));
}

void tst_Referencias::renombraTabla()
{
    // Found before the rename by its ID. The field object stays the same afterwards, and following
    // it must still lead to m_pClientes, whatever the table is called by then.
    VCMapObjeto const *pPuntero = GetCampoByIDPrimario(m_pVentas, ID("CLIENTES"));
    QVERIFY(m_pClientes->SetIdentificador(ID("PERSONAS"), false));
    QCOMPARE(GetMapTablaEnlazada(pPuntero), m_pClientes);
    // The process is in the other box and holds the full ID of its table, so this rename has to
    // reach across boxes.
    QVERIFY(m_pVentas->SetIdentificador(ID("FACTURAS"), false));
    QCOMPARE(static_cast<VCMapObjDeTabla *>(m_pProceso)->GetTablaAsociada(), m_pVentas->GetFullID());
}

// Plural links are named after the table that they lead to, and are created again whenever the boxes are opened.
void tst_Referencias::renombraTablaConPlurales()
{
    // A second data box on top of m_pDatos, so that its table can have links to the customers. The
    // plural links then belong to a table of a box below the one where they originate.
    VCMapCajaDatos *pEncima = GetEstibador()->NewCajaDatos();
    pEncima->m_aIDCajasHeredadas.append(m_pDatos->m_szID);
    pEncima->m_aCajasHeredadas.append(m_pDatos);
    VCMapObjeto *pPedidos = Nuevo(pEncima, ETipo::Tabla, "PEDIDOS");
    // Two links between the same two tables give two plural links in the customers, told apart by
    // a number: PEDIDOS and PEDIDOS1. The test uses one through an instruction and the other
    // through a field.
    CrearEnlace(m_pClientes, pPedidos, true);
    CrearEnlace(m_pClientes, pPedidos, true);
    // The process moves to the customers, because the plural link that CargarHistorico names
    // belongs to that table.
    static_cast<VCMapObjDeTabla *>(m_pProceso)->SetTablaAsociada(m_pClientes->GetFullID());
    VCMapObjeto *pCargar = Instruccion(EMIComandoInstruccion::CargarHistorico, {"PEDIDOS1"});
    VCMapObjeto *pSingular = CrearCampo(m_pClientes, EMITipoCampo::PunteroVirtual, "Ultimo");
    // This field is a virtual pointer that picks a record of a plural link by its position, so it
    // holds the ID of that link and depends on the name of the orders table too.
    pSingular->SetDataPropiedad(FilaCampo::TipoDeEnlace, static_cast<signed char>(EMITipoCampoPuntero::SingularPorPosicion));
    pSingular->SetDataPropiedad(FilaCampo::EnlacePlural, ID("PEDIDOS"));
    // A function and not a stored pointer: ReinitHistoricos() creates the links again, and a
    // pointer taken before it would no longer be good.
    const auto enlace = [&] { return GetHistoricoDeSingular(pSingular); };
    const VCIdentificadorPrimario indice = GetIndiceHistorico(enlace());

    QVERIFY(pPedidos->SetIdentificador(ID("ENCARGOS"), false));
    // The first pass checks the state right after the rename, the second the state after the links
    // have been rebuilt. Both must agree, or the references would break the next time the boxes
    // are opened.
    for (int i = 0; i < 2; i++) {
        QCOMPARE(GetParamInstruccion(pCargar, 1), QString("ENCARGOS1"));
        QVERIFY(enlace());
        QCOMPARE(GetIDTablaHistorico(enlace()), pPedidos->GetFullID());
        QCOMPARE(GetIndiceHistorico(enlace()), indice);
        GetEstibador()->ReinitHistoricos();
    }
    // The index belongs to the orders table and the link only names it. Renaming the table left
    // that name alone; renaming the index must change it.
    QVERIFY(pPedidos->GetObjeto(ETipo::Indice, indice)->SetIdentificador(ID("ZZZ"), false));
    QCOMPARE(GetIndiceHistorico(enlace()).GetTexto(), QString("ZZZ"));
}

void tst_Referencias::renombraVariableLocal()
{
    VCMapObjeto *pVariable = Nuevo(m_pProceso, ETipo::Variable, "N");
    // Has the name in three forms. N and @N are the variable, while N(1) is a function call and
    // has to stay, which gives "M + N(1) + @M".
    VCMapObjeto *pInstruccion = Instruccion(EMIComandoInstruccion::If, {"N + N(1) + @N"});
    // Another process with its own variable N. A local variable is known just inside its process,
    // so the instruction here must keep its N.
    VCMapObjeto *pOtro = Nuevo(m_pAplicacion, ETipo::Proceso, "OTRO");
    Nuevo(pOtro, ETipo::Variable, "N");
    VCMapObjeto *pAjena = pOtro->NewObjeto(ETipo::Instruccion);
    SetComandoInstruccion(pAjena, EMIComandoInstruccion::If);
    SetParamInstruccion(pAjena, 1, "N");
    QVERIFY(pVariable->SetIdentificador(ID("M"), false));
    QCOMPARE(GetParamInstruccion(pInstruccion, 1), QString("M + N(1) + @M"));
    QCOMPARE(GetParamInstruccion(pAjena, 1), QString("N"));
}

void tst_Referencias::renombraFuncionDeLibreria()
{
    VCMapObjeto *pLibreria = Nuevo(m_pDatos, ETipo::Dll, "LIB"), *pFuncion = Nuevo(pLibreria, ETipo::DllFuncion, "F");
    // The placeholder is the name of the function that gets renamed, filled in with F before and G
    // after. The second call is to an F in the library LIB of another box: same names, but not the
    // same function, so it is fixed text.
    const QString szLlamada = "dll:" + pLibreria->GetFullID().GetTexto() + ".%1(1) + dll:OTRA@LIB.F(1)";
    VCMapObjeto *pInstruccion = Instruccion(EMIComandoInstruccion::If, {szLlamada.arg("F")});
    QVERIFY(pFuncion->SetIdentificador(ID("G"), false));
    QCOMPARE(GetParamInstruccion(pInstruccion, 1), szLlamada.arg("G"));
}

void tst_Referencias::renombraControl()
{
    VCMapObjeto *pFormulario = Nuevo(m_pAplicacion, ETipo::Formulario, "FICHA");
    VCMapObjeto *pControl = Nuevo(pFormulario, ETipo::Control, "BOTON");
    VCMapObjeto *pEvento = Nuevo(pFormulario, ETipo::EventoConnect, "E1");
    // The event refers to the control by a plain string, not by a formula or a full ID. Both
    // belong to the same form, which is where the name has its meaning.
    QVERIFY(pEvento->SetDataPropiedad(FilaEventoConnect::Control, QString("BOTON")));
    QVERIFY(pControl->SetIdentificador(ID("ACEPTAR"), false));
    QCOMPARE(*static_cast<QString const *>(pEvento->GetDataPropiedad(FilaEventoConnect::Control)), QString("ACEPTAR"));
}

void tst_Referencias::renombraEnParametros()
{
    VCMapObjeto *pVariable = Nuevo(m_pProceso, ETipo::Variable, "N");
    // Here the name stands in a parameter that holds an identifier and not a formula. The type
    // comes from the command, as the next check confirms, and the rename has to replace the
    // parameter as a whole.
    VCMapObjeto *pInstruccion = Instruccion(EMIComandoInstruccion::SetVariableLocal, {"N", "N + 1"});
    QCOMPARE(pInstruccion->ResuelveTipoDeDatoPropiedad(FilaInstruccion::Parametro1), EMITipoDeDato::Identificador);
    QVERIFY(pVariable->SetIdentificador(ID("CUENTA"), false));
    QCOMPARE(GetParamInstruccion(pInstruccion, 1), QString("CUENTA"));
}

void tst_Referencias::tuberias()
{
    // The pipe goes from customers to sales, so its settings mention fields of two different
    // tables.
    VCMapObjeto *pTubo = Nuevo(m_pAplicacion, ETipo::TuboFicha, "TUBO");
    static_cast<VCMapObjDeTabla *>(pTubo)->SetTablaAsociada(m_pClientes->GetFullID());
    pTubo->SetDataPropiedad(FilaTuboFicha::TablaDestino, m_pVentas->GetFullID());
    // Reads the list from the pipe again for each check, so that a change made by a rename is
    // seen.
    const auto pares = [&] { return GetFormulasResolucionCamposEnDestinoTuboFicha(pTubo); };
    // In each pair, the ID is a field of the destination and the formula is worked out on the
    // origin. The two NAMEs of the first pair are therefore different fields: renaming the one in
    // sales changes just the ID, and renaming the one in customers just the formula.
    pTubo->SetDataPropiedad(FilaTuboFicha::ResolucionDeCamposEnDestino, VCListaIdFormulas {{ID("NAME"), VCFormula(QString("#NAME"))}, {ID("TOTAL"), VCFormula(QString("1"))}});
    QCOMPARE(pares().size(), 2);
    QVERIFY(GetCampoNombre(m_pVentas)->SetIdentificador(ID("TITULO"), false));
    QCOMPARE(pares()[0].first.GetTexto(), QString("TITULO"));
    QCOMPARE(pares()[0].second.GetFormula(), QString("#NAME"));              // the field NAME of the customers
    QVERIFY(GetCampoNombre(m_pClientes)->SetIdentificador(ID("RAZON"), false));
    QCOMPARE(pares()[0].second.GetFormula(), QString("#RAZON"));
}

void tst_Referencias::mueveAOtraCaja()
{
    VCMapCajaDatos *pOtra = GetEstibador()->NewCajaDatos();
    pOtra->NewObjeto(ETipo::Variable)->SetIdentificador(ID("CONTADOR"), false);          // the other box already has this name
    VCMapObjeto *pInstruccion = Instruccion(EMIComandoInstruccion::If, {'$' + m_pContador->GetFullID().GetTexto()});
    // A move to the box where the object already is gets refused.
    QVERIFY(!GetEstibador()->MoverMapObjeto(m_pContador, m_pDatos));
    // The name is taken in the other box, so the variable arrives there as CONTADOR1. The
    // reference must follow both changes at once, box and name.
    QVERIFY(GetEstibador()->MoverMapObjeto(m_pContador, pOtra));
    QVERIFY(pOtra->GetObjeto(ETipo::Variable, ID("CONTADOR1")) && !m_pDatos->GetObjeto(ETipo::Variable, ID("CONTADOR")));
    QCOMPARE(GetParamInstruccion(pInstruccion, 1), '$' + pOtra->m_szID + "@CONTADOR1");
    // The folder of the project lists the objects of a box as well, and must follow the move. The
    // old box is searched for both names, in case an entry stayed behind under either of them.
    QVERIFY(pOtra->m_carpetaProyecto.GetItem(ETipo::Variable, ID("CONTADOR1")));
    for (char const *pszID : {"CONTADOR", "CONTADOR1"})
        QVERIFY(!m_pDatos->m_carpetaProyecto.GetItem(ETipo::Variable, ID(pszID)));
}

// References in a box that can't be locked stay unchanged. The others are updated.
void tst_Referencias::cajaSinBloqueo()
{
    const QString szContador = '$' + m_pContador->GetFullID().GetTexto();
    VCMapObjeto *pInstruccion = Instruccion(EMIComandoInstruccion::If, {szContador});
    VCMapObjeto *pCampo = CrearCampo(m_pVentas, EMITipoCampo::FormulaNumerica, "Calculado");
    pCampo->SetDataPropiedad(FilaCampo::Formula, VCFormula(szContador));
    // The instruction is in the application and the field in the data box, so just the first of
    // them is out of reach for the rename.
    m_pAplicacion->QuitaBloqueo();
    QVERIFY(m_pContador->SetIdentificador(ID("CUENTA"), false));
    QCOMPARE(GetParamInstruccion(pInstruccion, 1), szContador);
    QCOMPARE(Formula(pCampo), '$' + m_pDatos->m_szID + "@CUENTA");
}

void tst_Referencias::usos()
{
    VCMapObjeto const *pNombre = GetCampoNombre(m_pClientes);
    VCMapObjeto *pIf = Instruccion(EMIComandoInstruccion::If, {"#CLIENTES.NAME = \"\" & $" + m_pContador->GetFullID().GetTexto()});
    QVERIFY(m_pProceso->UsasElObjeto(pNombre) && m_pProceso->UsasElObjeto(m_pContador));
    // The sales table has a NAME too, but the instruction names that of the customers. A search by
    // the bare ID would confuse them.
    QVERIFY(!m_pProceso->UsasElObjeto(GetCampoNombre(m_pVentas)));
    QVERIFY(m_pVentas->UsasElObjeto(m_pClientes));                           // through its pointer field

    // This form of the search also records where the object is used. The process is the user, and
    // each use points to the instruction and the property in which the reference stands.
    VCIdentificadorTotalConUsos usos;
    QVERIFY(m_pProceso->UsasElObjeto(pNombre, usos));
    QCOMPARE(usos, VCIdentificadorTotal(ETipo::Proceso, m_pProceso->GetFullID()));
    QCOMPARE(usos.m_aUsos.size(), 1);
    QVERIFY(usos.m_aUsos[0].m_pMapObjeto == pIf && usos.m_aUsos[0].m_nPropiedad == FilaInstruccion::Parametro1);

    QList<VCIdentificadorTotal> usuarios;
    GetEstibador()->GetObjetosQueLoUsan(m_pContador, usuarios);
    QCOMPARE(usuarios, {VCIdentificadorTotal(ETipo::Proceso, m_pProceso->GetFullID())});
    // Both searches expect the same process. Without this, the result of the first one would
    // satisfy the check of the second.
    usuarios.clear();
    // The same search, but by type and ID instead of by object. The process uses the sales table
    // as its associated table, without any formula that names it.
    GetEstibador()->GetObjetosQueLoUsan(VCIdentificadorTotal(ETipo::Tabla, m_pVentas->GetFullID()), usuarios);
    QVERIFY(usuarios.contains(VCIdentificadorTotal(ETipo::Proceso, m_pProceso->GetFullID())));
}

void tst_Referencias::dependencias()
{
    const QString szContador = '$' + m_pContador->GetFullID().GetTexto();
    // One formula with the variable twice: the list of used objects must have it once, and the
    // list with uses must count both places.
    Instruccion(EMIComandoInstruccion::If, {szContador + " = " + szContador});
    QList<VCIdentificadorTotal> usados;
    m_pProceso->GetObjetosQueUsas(usados);
    QCOMPARE(usados, QList<VCIdentificadorTotal>({{ETipo::Tabla, m_pVentas->GetFullID()}, {ETipo::Variable, m_pContador->GetFullID()}}));
    // Called again with the list already filled, to see that no entry is repeated.
    m_pProceso->GetObjetosQueUsas(usados);
    QCOMPARE(usados.size(), 2);
    QList<VCIdentificadorTotalConUsos> conUsos;
    m_pProceso->GetObjetosQueUsas(conUsos);
    QCOMPARE(conUsos.size(), 2);
    QCOMPARE(conUsos[1].m_aUsos.size(), 2);                                  // the formula names the variable twice
    // Given the same list with two entries, it returns it empty, so what the list held before is
    // dropped.
    m_pProceso->GetObjetosQueUsasDeTuCaja(usados);
    QVERIFY(usados.isEmpty());                                               // all used objects are in the other box
    QList<VCIdentificadorRef> tablas;
    m_pProceso->GetObjetosQueUsas(ETipo::Tabla, tablas);
    QCOMPARE(tablas.size(), 1);
}

void tst_Referencias::contenidos()
{
    // Puts the same word in a parameter and in the comment, with different case. Both matches
    // belong to one object, so there is one item with two codes, the comment first.
    VCMapObjeto *pInstruccion = Instruccion(EMIComandoInstruccion::If, {"\"Texto raro\" = #NAME"});
    pInstruccion->SetComentarios("otro texto RARO");
    VCFoundMapObjetos hallados;
    m_pAplicacion->GetAllObjetosByContent("raro", hallados, Qt::CaseInsensitive);
    QCOMPARE(hallados.GetItems().size(), 1);
    VCFoundMOItem *pItem = hallados.find(pInstruccion);
    QVERIFY(pItem);
    QCOMPARE(pItem->m_aCodigos, QList<int>({VCFoundMOItem::Comentarios, FilaInstruccion::Parametro1}));
    hallados.deleteItem(pItem);
    QVERIFY(!hallados.find(pInstruccion) && hallados.GetItems().isEmpty());
    // The search starts in the application but must find the sales table too, which is in the
    // inherited box. The process is found because of the table it is associated with.
    m_pAplicacion->GetAllObjetosByContent("ventas", hallados, Qt::CaseInsensitive);
    QVERIFY(hallados.find(m_pVentas) && hallados.find(m_pVentas)->m_aCodigos.contains(VCFoundMOItem::Identificador));
    QVERIFY(hallados.find(m_pProceso)->m_aCodigos.contains(VCFoundMOItem::TablaAsociada));
    hallados.clear();
    // The ID is VENTAS, in capitals, so the lowercase text no longer finds the table.
    m_pAplicacion->GetAllObjetosByContent("ventas", hallados, Qt::CaseSensitive);
    QVERIFY(!hallados.find(m_pVentas));
    // An instruction can also be found by the description of its command, which isn't stored in
    // any of its parameters.
    m_pAplicacion->GetObjetosByContent(GetDescripcionComandoInstruccion(EMIComandoInstruccion::If), hallados, Qt::CaseSensitive);
    QVERIFY(hallados.find(pInstruccion));
}

void tst_Referencias::scripts()
{
    QVERIFY(m_pProceso->SetDataPropiedad(FilaProceso::FicheroScript, QString("(CurrentProject)/a.js")));
    // The property holds the macro, but the comparison is made with the resolved path, which has
    // the ID of the box in place of it. Asking with the macro itself finds nothing.
    QVERIFY(m_pProceso->UsasElScript(m_pAplicacion->m_szID + "/a.js") && !m_pProceso->UsasElScript("(CurrentProject)/a.js"));
    QString szPath = m_pAplicacion->m_szID + "/a.js";
    // The way back: the ID of the own box at the start of the path is replaced by the macro, in
    // the string passed.
    QVERIFY(m_pAplicacion->PonerMacrosJavaScript_Path(szPath));
    QCOMPARE(szPath, QString("(CurrentProject)/a.js"));
    VCFormula resuelta;
    // The mark at the start makes this a JavaScript formula, and GetFormulaJavaScript() returns
    // the text without it. In the ordinary formula further down, the same path is just a literal,
    // so nothing is resolved and the result is false.
    QVERIFY(m_pAplicacion->ResolverMacrosJavaScript_Formula(VCFormula(QString("/*JAVASCRIPT*/#include \"(CurrentProject)/a.js\"")), resuelta));
    QCOMPARE(resuelta.GetFormulaJavaScript(), "#include \"" + m_pAplicacion->m_szID + "/a.js\"");
    QVERIFY(!m_pAplicacion->ResolverMacrosJavaScript_Formula(VCFormula(QString("\"(CurrentProject)/a.js\"")), resuelta));
    // Resolves the macros in the objects of the box for good: the property itself now has the path
    // with the ID.
    m_pAplicacion->ResolverMacrosJavaScript();
    QCOMPARE(*static_cast<QString const *>(m_pProceso->GetDataPropiedad(FilaProceso::FicheroScript)), m_pAplicacion->m_szID + "/a.js");
}

void tst_Referencias::errores()
{
    // Runs the check on one object and returns its errors. GetErrores() must return true exactly
    // when it has recorded something; if not, the text returned matches no expectation, and so the
    // test fails with it.
    const auto errores = [](VCMapObjeto *pObjeto) {
        VCMapErrorInfo info(pObjeto->GetTipo(), pObjeto->GetIdentificador(), nullptr);
        const bool bHay = pObjeto->GetErrores(&info);
        const QStringList asz = Errores(&info);
        return bHay == !asz.isEmpty() ? asz : QStringList("GetErrores and its record disagree");
    };
    QCOMPARE(errores(m_pVentas), QStringList());
    // A table without fields is an error in itself, recorded for the number of fields.
    QCOMPARE(errores(Nuevo(m_pDatos, ETipo::Tabla, "VACIA")), QStringList(En(FilaTabla::NumeroDeCampos, "Ninguno")));

    VCMapObjeto *pCampo = CrearCampo(m_pVentas, EMITipoCampo::FormulaNumerica, "Calculado");
    // #TOTAL exists, so the one error is the unknown #NADA. It is recorded in the field but found
    // by checking its table.
    pCampo->SetDataPropiedad(FilaCampo::Formula, VCFormula(QString("#TOTAL * #NADA")));
    QCOMPARE(errores(m_pVentas), QStringList(En(FilaCampo::Formula, "Error: Campo inexistente NADA")));
    pCampo->SetDataPropiedad(FilaCampo::Formula, VCFormula(QString("#TOTAL *")));
    QCOMPARE(errores(m_pVentas), QStringList(En(FilaCampo::Formula, "Error: Falta un operando")));
    // The formula names the field that it calculates.
    pCampo->SetDataPropiedad(FilaCampo::Formula, VCFormula(QString("#CALCULADO + 1")));
    QVERIFY(errores(m_pVentas).join('|').contains("recursivo"));
    VCMapObjeto *pSuma = m_pVentas->NewObjeto(ETipo::Actualizacion)->NewObjeto(ETipo::ComponenteActualizacion);
    // The second condition gives another result on another day although no record changes, and
    // this must be reported. strstr() returns null for the first one, where no such warning is
    // expected.
    for (char const *pszCondicion : {"#TOTAL > 5", "#TOTAL > day(today())"}) {
        pSuma->SetDataPropiedad(FilaComponenteActualizacion::Condicion, VCFormula(QString(pszCondicion)));
        QCOMPARE(errores(pSuma).join('|').contains("Mañana"), strstr(pszCondicion, "today") != nullptr);
    }

    QVERIFY(errores(Nuevo(m_pAplicacion, ETipo::Rejilla, "REJILLA")).contains(En(VCMapErrorInfo::TablaOrigen, "sin tabla")));
    // A reference to a table that doesn't exist, in a box that does. The error is recorded for the
    // origin table and not for a property.
    VCIdentificadorRef nada;
    nada.SetID(m_pDatos->m_szID + "@NADA");
    static_cast<VCMapObjDeTabla *>(m_pProceso)->SetTablaAsociada(nada);
    QVERIFY(errores(m_pProceso).join('|').contains(En(VCMapErrorInfo::TablaOrigen, "Tabla inexistente: ")));
    static_cast<VCMapObjDeTabla *>(m_pProceso)->SetTablaAsociada(m_pVentas->GetFullID());
    QCOMPARE(errores(m_pProceso), QStringList());
    // The references of the process are unchanged, but without inheritance the application may no
    // longer use what they lead to.
    m_pAplicacion->m_aIDCajasHeredadas.clear();
    m_pAplicacion->m_aCajasHeredadas.clear();
    QVERIFY(errores(m_pProceso).join('|').contains("no heredado"));
}

void tst_Referencias::erroresDeInstrucciones()
{
    // The records belong to the caller. qDeleteAll() frees them but leaves the pointers in the
    // list, so the list has to be cleared before it is used again.
    QList<VCMapErrorInfo *> errores;
    // Without parameters there is no variable to set. The error comes back in the record of an
    // object that contains the instruction, hence the search through the subobjects with
    // Errores().
    VCMapObjeto *pInstruccion = Instruccion(EMIComandoInstruccion::SetVariableLocal, {});
    QVERIFY(m_pAplicacion->GetObjetosConErrores(errores));
    QCOMPARE(errores.size(), 1);
    QVERIFY(Errores(errores[0]).first().startsWith(En(FilaInstruccion::Parametro1, "Variable inexistente: ")));
    qDeleteAll(errores);
    errores.clear();
    // A deactivated instruction isn't checked, and the box has no other error.
    SetDesactivadaInstruccion(pInstruccion, true);
    QVERIFY(!m_pAplicacion->GetObjetosConErrores(errores));
    SetDesactivadaInstruccion(pInstruccion, false);
    // An empty parameter stands for the object itself.
    SetComandoInstruccion(pInstruccion, EMIComandoInstruccion::InterfazMostrar);
    QVERIFY(!m_pAplicacion->GetObjetosConErrores(errores));
    SetComandoInstruccion(pInstruccion, EMIComandoInstruccion::FiltrarLista);
    // Only the instruction is wrong, not its parameters: none would be right in this process.
    QVERIFY(m_pAplicacion->GetObjetosConErrores(errores));
    QCOMPARE(Errores(errores[0]), QStringList(En(FilaInstruccion::Comando, "No puede usarse con este origen: Ficha")));
    qDeleteAll(errores);

    Nuevo(m_pProceso, ETipo::Variable, "N");
    const QString szProceso = m_pProceso->GetFullID().GetTexto();
    // Parameters are stored as text, so the mode is written as its number.
    const auto modo = [](EMIModoEjecucionInstruccion eModo) { return QString::number(int(eModo)); };
    // Each case is an instruction with the start of the warning expected; an empty text means that
    // it must give none.
    struct {
        EMIComandoInstruccion eComando;
        QStringList parametros;
        QString szAviso;
    } const aAvisos[] = {
        {EMIComandoInstruccion::For, {"N", "1", "N < 3"}, ""},                                // the loop changes N
        {EMIComandoInstruccion::EjecutarProceso, {szProceso, modo(EMIModoEjecucionInstruccion::LocalSincrono)}, ""},
        {EMIComandoInstruccion::EjecutarProceso, {szProceso, modo(EMIModoEjecucionInstruccion::ServidorSincrono)},
         En(FilaInstruccion::Parametro2, "El servidor trabaja con una copia")},
    };
    // Turns the same instruction into a valid block with a ModificarCampo inside. The process now
    // changes its record, which matters for the cases where it runs itself: on the server it would
    // work with a copy, locally it wouldn't.
    SetComandoInstruccion(pInstruccion, EMIComandoInstruccion::If);
    SetParamInstruccion(pInstruccion, 1, "1");
    VCMapObjeto *pCampo = pInstruccion->NewObjeto(ETipo::Instruccion);
    SetComandoInstruccion(pCampo, EMIComandoInstruccion::ModificarCampo);
    SetParamInstruccion(pCampo, 1, "NAME");
    for (auto const &aviso : aAvisos) {
        VCMapObjeto *pOtra = Instruccion(aviso.eComando, aviso.parametros);
        VCMapErrorInfo info(pOtra->GetTipo(), pOtra->GetIdentificador(), nullptr);
        QCOMPARE(pOtra->GetErrores(&info), !aviso.szAviso.isEmpty());
        // value(0) gives an empty string if nothing was recorded, so a missing warning fails the
        // check instead of reading past the end of the list.
        QVERIFY2(aviso.szAviso.isEmpty() || Errores(&info).value(0).startsWith(aviso.szAviso), qPrintable(Errores(&info).join('|')));
    }
}

// Needs no display, just an application object without windows. The .moc file is included because
// the class with Q_OBJECT is declared in this .cpp.
QTEST_GUILESS_MAIN(tst_Referencias)
#include "tst_referencias.moc"
