/*
 * Checks what objects of the catalogue report after their properties are set: origins, visible
 * properties, permitted children, lists of variables, script paths and stored drawings. init()
 * builds a box with the table CLIENTES before each test and cleanup() deletes it again, so that no
 * test sees the objects of another. Most objects come from Nuevo(), which ties them to CLIENTES if
 * their type can belong to a table. The tests then change one property at a time and ask the
 * object, or a helper function of the catalogue, for the effect.
 */
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/forms/fichaextension.h"
#include "catalogue/processes/funcion.h"
#include "catalogue/integration/intercomunicador.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/graphics/svg.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcenumlist.h"
#include "model/vcmapobjdetabla.h"
#include <QtTest/QTest>

// Processes and related kinds of map object.
class tst_procesos : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void cleanup();
    void origenYDestino();
    void parametros();
    void intercomunicadores();
    void manejadorDeEvento();
    void fichaDeExtension();
    void dibujoSvg();

private:
    VCMapObjeto *Nuevo(EMITipoMapObjeto eTipo);
    VCMapCaja *m_pCaja = nullptr;
    VCMapObjeto *m_pClientes = nullptr;
};

void tst_procesos::init()
{
    m_pCaja = GetEstibador()->NewCajaDatos();
    m_pClientes = m_pCaja->NewObjeto(EMITipoMapObjeto::Tabla);
    m_pClientes->SetIdentificadorOnly(VCIdentificadorPrimario("CLIENTES"), false);
    CrearCampoCodigo(m_pClientes, EMIModoGenerarClaves::No);
}

// The pointers in the members keep their old addresses until the next init() replaces them, so
// nothing may use them in between.
void tst_procesos::cleanup()
{
    GetEstibador()->DeleteAllCajasDatos();
}

VCMapObjeto *tst_procesos::Nuevo(EMITipoMapObjeto eTipo)
{
    VCMapObjeto *pObjeto = m_pCaja->NewObjeto(eTipo);
    // static_cast checks nothing at run time, so this question has to come before the cast to
    // VCMapObjDeTabla.
    if (pObjeto->EsObjetoAsociadoTabla())
        static_cast<VCMapObjDeTabla *>(pObjeto)->SetTablaAsociada(m_pClientes->GetFullID());
    return pObjeto;
}

void tst_procesos::origenYDestino()
{
    VCMapObjeto *pProceso = Nuevo(EMITipoMapObjeto::Proceso);
    pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    VCIdentificadorRef tabla;
    // GetOrigen() gives two answers: the kind of origin as its result, and the table through the
    // reference passed to it.
    QCOMPARE(pProceso->GetOrigen(tabla), EMIOrigenDeDatos::Ficha);
    QCOMPARE(tabla, m_pClientes->GetFullID());
    static_cast<VCMapObjDeTabla *>(pProceso)->SetTablaAsociada(VCIdentificadorRef());
    // Without a table there is no origin, whatever the property says.
    QCOMPARE(pProceso->GetOrigen(tabla), EMIOrigenDeDatos::Ninguno);

    QVERIFY(pProceso->IsEnableAltaTipoSubObjeto(EMITipoMapObjeto::Instruccion));
    QVERIFY(!pProceso->IsVisiblePropiedad(FilaProceso::FicheroScript));
    // Changing the language swaps what the process may hold: instructions are no longer accepted
    // as children, and the property for the script file appears.
    pProceso->SetDataPropiedad(FilaProceso::Lenguaje, static_cast<signed char>(VCFormula::eJavaScript));
    QVERIFY(!pProceso->IsEnableAltaTipoSubObjeto(EMITipoMapObjeto::Instruccion));
    QVERIFY(pProceso->IsVisiblePropiedad(FilaProceso::FicheroScript));
    QCOMPARE(pProceso->GetDataPropiedadTextoEnum(FilaProceso::Lenguaje), QString("JavaScript"));
}

// The property for the next parameter is visible once the one before it has a value.
void tst_procesos::parametros()
{
    VCMapObjeto *pFuncion = Nuevo(EMITipoMapObjeto::Funcion);
    QVERIFY(pFuncion->IsVisiblePropiedad(FilaFuncion::Parametro1) && !pFuncion->IsVisiblePropiedad(FilaFuncion::Parametro2));
    VCMapObjeto *pVariable = pFuncion->NewObjeto(EMITipoMapObjeto::Variable);
    pFuncion->SetDataPropiedad(FilaFuncion::Parametro1, pVariable->GetIdentificador());
    QVERIFY(pFuncion->IsVisiblePropiedad(FilaFuncion::Parametro2));
    QCOMPARE(pFuncion->GetObjetoPropiedad(FilaFuncion::Parametro1), pVariable);
    VCEnumList lista;
    pFuncion->GetItemsPropiedad(FilaFuncion::Parametro2, lista);
    // The list starts with an entry for no variable. VARIABLE is still offered although Parametro1
    // already uses it.
    QCOMPARE(lista.m_aszTextos, QStringList({".Ninguno", "VARIABLE"}));

    // Parametro2 stays empty here. The count of 2 below shows that a gap does not end the list of
    // a function's variables, and that OTRA counts although no such variable was created in the
    // function.
    pFuncion->SetDataPropiedad(FilaFuncion::Parametro3, VCIdentificadorPrimario("OTRA"));
    QList<VCIdentificadorPrimario> variables;
    GetIdVariablesFuncion(pFuncion, variables);
    QCOMPARE(variables.size(), 2);
}

void tst_procesos::intercomunicadores()
{
    VCMapObjeto *pProtocolo = Nuevo(EMITipoMapObjeto::ProtocoloTCP);
    VCMapObjeto *pServidor = pProtocolo->NewObjeto(EMITipoMapObjeto::Intercomunicador);
    QCOMPARE(pServidor->GetIdentificador().GetTexto(), QString("SERVER"));
    QVERIFY(pServidor->SetDataPropiedad(FilaIntercomunicador::Tipo, static_cast<signed char>(EMITipoIntercomunicador::Cliente)));
    QCOMPARE(GetIntercomunicadorProtocoloTCP(pProtocolo, EMITipoIntercomunicador::Cliente), pServidor);
    VCMapObjeto *pOtro = pProtocolo->NewObjeto(EMITipoMapObjeto::Intercomunicador);
    QCOMPARE(pOtro->GetIdentificador().GetTexto(), QString("SERVER"));
    // SetDataPropiedad() returns false when it refuses a value. The protocol already has a
    // Cliente, and it accepts no second one.
    QVERIFY(!pOtro->SetDataPropiedad(FilaIntercomunicador::Tipo, static_cast<signed char>(EMITipoIntercomunicador::Cliente)));
    QVERIFY(!pProtocolo->IsEnableAltaTipoSubObjeto(EMITipoMapObjeto::Intercomunicador));

    // Rows 1 and 3 get a variable and row 2 gets none, which leaves a gap. Unlike
    // GetIdVariablesFuncion(), this list does not go past it.
    for (int nFila : {1, 3})
        pOtro->SetDataPropiedad(nFila, VCIdentificadorPrimario("V"));
    QList<VCIdentificadorPrimario> variables;
    GetIdVariablesIntercomunicador(pOtro, variables);
    QCOMPARE(variables.size(), 1);                           // the list ends at the first empty variable
}

void tst_procesos::manejadorDeEvento()
{
    VCMapObjeto *pSlot = Nuevo(EMITipoMapObjeto::Formulario)->NewObjeto(EMITipoMapObjeto::EventoSlot);
    SetLenguajeEventoSlot(pSlot, VCFormula::eJavaScript);
    QCOMPARE(GetLenguajeScript(pSlot), int(VCFormula::eJavaScript));
    QString szPath;
    GetPathFileScript(pSlot, szPath);
    // The slot and its form keep the identifiers they were created with, and the extension .js
    // follows from the language set above.
    QCOMPARE(szPath, m_pCaja->m_szID + "/FORMULARIO/FORMULARIO/MEVENTO.js");
}

void tst_procesos::fichaDeExtension()
{
    VCMapObjeto *pExtra = m_pCaja->NewObjeto(EMITipoMapObjeto::Tabla);
    SetTipoTabla(pExtra, EMITipoTabla::MaestroExtension);
    pExtra->SetDataPropiedad(FilaTabla::TablaDeDatosPadre, m_pClientes->GetFullID());
    CrearCampoCodigo(pExtra, EMIModoGenerarClaves::No);
    VCMapObjeto *pFormulario = Nuevo(EMITipoMapObjeto::Formulario);
    // The form still belongs to CLIENTES, which is no extension table, so nothing is created and
    // the result is null. Only after the form moves to pExtra does the same call succeed, and the
    // new object then refers to the parent table, CLIENTES.
    QVERIFY(!CreateFichaExtensionParaFormularioDeTablaExtension(pFormulario));
    static_cast<VCMapObjDeTabla *>(pFormulario)->SetTablaAsociada(pExtra->GetFullID());
    VCMapObjeto *pExtension = CreateFichaExtensionParaFormularioDeTablaExtension(pFormulario);
    QVERIFY(pExtension);
    QCOMPARE(GetTablaFichaExtension(pExtension), m_pClientes);
    QCOMPARE(pExtension->GetObjetoPropiedad(FilaFichaExtension::Tabla), m_pClientes);

    // Sets what the form may do with the additional record when its own record is deleted.
    pExtension->SetDataPropiedad(FilaFichaExtension::BajaFichaPrincipal, static_cast<unsigned char>(1 | 8));
    // Only the property for operation 1 was set, to 1 | 8 = 9, so operations 0 and 3 answer no.
    // For operation 1, permission 2 is granted, while 1 and 3 are not.
    QVERIFY(EsPreFichaExtensionOnOperacion(pExtension, 1) && !EsPreFichaExtensionOnOperacion(pExtension, 0));
    QVERIFY(
        hayPermisoOperacionFichaExtension(pExtension, 1, 2) && !hayPermisoOperacionFichaExtension(pExtension, 1, 1));
    QVERIFY(
        !hayPermisoOperacionFichaExtension(pExtension, 1, 3) && !hayPermisoOperacionFichaExtension(pExtension, 3, 0));
}

void tst_procesos::dibujoSvg()
{
    VCMapObjeto *pSvg = Nuevo(EMITipoMapObjeto::Svg);
    // The byte E1 before "<" is not valid UTF-8, so a conversion to text and back would change the
    // drawing. It has to return byte for byte, including the line break.
    const QByteArray baDibujo("<svg>\n\xE1</svg>");
    SetImagenSvg(pSvg, baDibujo);
    QCOMPARE(GetImagenSvg(pSvg), baDibujo);
}

QTEST_GUILESS_MAIN(tst_procesos)
#include "tst_procesos.moc"
