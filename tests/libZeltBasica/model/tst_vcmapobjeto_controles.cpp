/*
 * Checks how a form resolves a dotted path to a control, how it finds event connections and their
 * slots, and which variables a grid makes for its events. Each test builds its objects in a new
 * SolucionPrueba, with Hijo adding the named children. Objects are linked by full ID, so the
 * target of a link is built first. The path test builds the same tree again for each row of
 * sendas_data.
 */
#include "../catalogue/solucionprueba.h"
#include "catalogue/forms/control.h"
#include "catalogue/frames/dock.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/forms/subcontrol.h"
#include "catalogue/data/variable.h"
#include <QtTest/QTest>

class tst_VCMapObjeto_Controles : public QObject
{
    Q_OBJECT
private slots:
    void sendas_data();
    void sendas();
    void eventos();
    void variablesDeEventos();
};

// NewObjeto gives an automatic identifier, which is then replaced by the fixed one that the tests
// look up.
static VCMapObjeto *Hijo(VCMapObjeto *pPadre, EMITipoMapObjeto eTipo, char const *pszID)
{
    VCMapObjeto *pHijo = pPadre->NewObjeto(eTipo);
    pHijo->SetIdentificador(VCIdentificadorPrimario(pszID), true);
    return pHijo;
}

// An empty objeto means that the path leads nowhere. The column por lists the objects on the way,
// the last one included; after a failure it keeps the parts found, as FICHAS for FICHAS.X.
void tst_VCMapObjeto_Controles::sendas_data()
{
    QTest::addColumn<QString>("senda");
    QTest::addColumn<QString>("objeto");                               // identifier of the object that the path leads to
    QTest::addColumn<QString>("por");
    QTest::addColumn<QString>("error");
    QTest::newRow("itself") << "" << "PRINCIPAL" << "" << "";
    QTest::newRow("control") << "NOMBRE" << "NOMBRE" << "NOMBRE" << "";
    QTest::newRow("control of a sub-form") << "FICHAS.DATOS.EDAD" << "EDAD" << "FICHAS DATOS EDAD" << "";
    QTest::newRow("column of a shown grid") << "VISTA.COLUMNA1" << "COLUMNA1" << "VISTA COLUMNA1" << "";
    // The leading dot starts at the frame instead of the form. MARCO leads to AUTOEXEC, LADO is
    // its dock, and NOMBRE is found in the form set in that dock.
    QTest::newRow("from the frame") << ".MARCO.LADO.NOMBRE" << "NOMBRE" << "AUTOEXEC LADO NOMBRE" << "";
    QTest::newRow("status bar") << ".MARCO.STATUS_BAR" << "AUTOEXEC" << "AUTOEXEC" << "";
    // A path of one part gets the short message. Longer ones give the whole path and the number of
    // the missing part, counted from 1; the leading dot doesn't count, so in .MARCO.X the X is
    // part 2.
    QTest::newRow("one part that is missing") << "X" << "" << "" << "X inexistente";
    QTest::newRow("second part missing") << "FICHAS.X" << "" << "FICHAS" << "FICHAS.X\nParte nº 2 inexistente: X";
    QTest::newRow("below a plain control") << "NOMBRE.X" << "" << "NOMBRE" << "NOMBRE.X\nParte nº 2 inexistente: X";
    QTest::newRow("dock missing") << ".MARCO.X" << "" << "AUTOEXEC" << ".MARCO.X\nParte nº 2 inexistente: X";
}

void tst_VCMapObjeto_Controles::sendas()
{
    QFETCH(QString, senda);
    SolucionPrueba solucion;
    VCMapObjeto *pSubformulario = solucion.Nuevo(EMITipoMapObjeto::Formulario), *pRejilla = solucion.Nuevo(EMITipoMapObjeto::Rejilla);
    Hijo(pSubformulario, EMITipoMapObjeto::Control, "EDAD");
    Hijo(pRejilla, EMITipoMapObjeto::Columna, "COLUMNA1");
    VCMapObjeto *pFormulario = solucion.Nuevo(EMITipoMapObjeto::Formulario);
    pFormulario->SetIdentificador(VCIdentificadorPrimario("PRINCIPAL"), true);
    SetTipoControl(Hijo(pFormulario, EMITipoMapObjeto::Control, "NOMBRE"), EMITipoControl::EdicionAlfabetica);
    VCMapObjeto *pFichas = Hijo(pFormulario, EMITipoMapObjeto::Control, "FICHAS");
    SetTipoControl(pFichas, EMITipoControl::SeparadorDeFormularios);
    // Without this link FICHAS.DATOS.EDAD would have no form in which to look for EDAD.
    SetFormularioSubcontrol(Hijo(pFichas, EMITipoMapObjeto::Subcontrol, "DATOS"), pSubformulario->GetFullID());
    VCMapObjeto *pVista = Hijo(pFormulario, EMITipoMapObjeto::Control, "VISTA");
    SetTipoControl(pVista, EMITipoControl::VistaDeDatos);
    SetIdObjetoControl(pVista, 0, IdTotal(pRejilla));
    VCMapObjeto *pMarco = solucion.Nuevo(EMITipoMapObjeto::Marco);
    pMarco->SetIdentificador(VCIdentificadorPrimario("AUTOEXEC"), true);
    SetIdObjetoDock(Hijo(pMarco, EMITipoMapObjeto::Dock, "LADO"), IdTotal(pFormulario));

    QList<VCMapObjeto const *> objetos;
    QString szError;
    VCMapObjeto const *pObjeto = pFormulario->AnalizarIdCompuestoControl(senda, objetos, szError);
    // A failed lookup returns null, which is compared as an empty identifier.
    QTEST(pObjeto ? pObjeto->GetIdentificador().GetTexto() : QString(""), "objeto");
    QTEST(szError.isNull() ? QString("") : szError, "error");
    QStringList aszPor;
    for (VCMapObjeto const *pPor : qAsConst(objetos))
        aszPor.append(pPor->GetIdentificador().GetTexto());
    QTEST(aszPor.join(' '), "por");
    // Both lookups must give the same object, or null for the same failed paths.
    if (!senda.contains("STATUS_BAR"))
        QCOMPARE(pFormulario->ObtenerObjetosFromIdCompuestoControl(senda, objetos), pObjeto);

    solucion.pAplicacion->m_szNombre = "Tienda";
    // The frame goes last, since the checks above need it. Paths with a leading dot now fail, and
    // the message names the project, so m_szNombre is set before.
    solucion.pAplicacion->DeleteObjeto(pMarco);
    if (senda.startsWith('.')) {
        QVERIFY(!pFormulario->AnalizarIdCompuestoControl(senda, objetos, szError));
        QCOMPARE(szError, QString("El proyecto Tienda no tiene Marco AUTOEXEC"));
    }
}

void tst_VCMapObjeto_Controles::eventos()
{
    SolucionPrueba solucion;
    VCMapObjeto *pFormulario = solucion.Nuevo(EMITipoMapObjeto::Formulario);
    // Each connection names the slot HACE_ plus its own identifier. The connection is returned so
    // that D can also get its action.
    const auto conecta = [pFormulario](char const *pszID, char const *pszControl, EMISignalEventoConnect eSignal) {
        VCMapObjeto *pEvento = Hijo(pFormulario, EMITipoMapObjeto::EventoConnect, pszID);
        pEvento->SetDataPropiedad(FilaEventoConnect::Control, QString(pszControl));
        pEvento->SetDataPropiedad(FilaEventoConnect::Senal, static_cast<signed char>(eSignal));
        pEvento->SetDataPropiedad(FilaEventoConnect::ManejadorDeEvento, VCIdentificadorPrimario(QByteArray("HACE_") + pszID));
        return pEvento;
    };
    using S = EMISignalEventoConnect;
    VCMapObjeto *pHace = Hijo(pFormulario, EMITipoMapObjeto::EventoSlot, "HACE_B");
    // C is made before B, so a search by creation order would find C. A sorts before both, but it
    // has the control BOTON and doesn't match a search without one.
    conecta("C", "", S::OnShow);
    VCMapObjeto const *pB = conecta("B", "", S::OnShow), *pA = conecta("A", "BOTON", S::OnShow);
    // Two connections have no control: the first one by identifier is found.
    QCOMPARE(pFormulario->GetEventoConnect(S::OnShow), pB);
    // Two steps: the signal leads to connection B, and its handler name leads to the slot HACE_B.
    QCOMPARE(pFormulario->GetEventoSlot(S::OnShow), pHace);
    QCOMPARE(pFormulario->GetEventoConnect(S::OnShow, "BOTON"), pA);
    QVERIFY(!pFormulario->GetEventoSlot(S::OnShow, "BOTON"));          // this connection names a slot that doesn't exist
    VCMapObjeto const *pAction = solucion.Nuevo(EMITipoMapObjeto::Action);
    conecta("D", "", S::AccionDisparada)->SetDataPropiedad(FilaEventoConnect::Accion, pAction->GetFullID());
    // The action leads to connection D, but no slot HACE_D was made, so the second lookup gives
    // null.
    QVERIFY(pFormulario->GetEventoConnect(pAction->GetFullID()) && !pFormulario->GetEventoSlotAction(pAction->GetFullID()));
}

void tst_VCMapObjeto_Controles::variablesDeEventos()
{
    SolucionPrueba solucion;
    VCMapObjeto *pRejilla = solucion.Nuevo(EMITipoMapObjeto::Rejilla);
    QList<VCMapObjeto *> variables;
    QVERIFY(pRejilla->CreaVariablesEventParam(variables));
    // QCOMPARE leaves the function if the size differs, so the indexes below stay in range.
    QCOMPARE(variables.size(), 3);
    QVERIFY(GetArrayVariable(variables[0]) && !GetArrayVariable(variables[1]));
    QCOMPARE(GetPersistenciaVariable(variables[2]), EMIPersistenciaVariable::Memoria);
    // The same grid returns false once its variables are in the list.
    QVERIFY(!pRejilla->CreaVariablesEventParam(variables));
    QVERIFY(!solucion.Nuevo(EMITipoMapObjeto::Proceso)->CreaVariablesEventParam(variables));
}

QTEST_MAIN(tst_VCMapObjeto_Controles)
#include "tst_vcmapobjeto_controles.moc"
