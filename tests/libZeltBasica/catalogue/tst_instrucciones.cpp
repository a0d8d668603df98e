/*
 * Checks the instructions of processes: the table of commands, the texts that describe them, and
 * the way an instruction depends on those around it. Most tests build a small process with Instr,
 * nesting instructions by passing a block as the parent. They then ask an instruction which data
 * it works on, which values its parameters may take or which commands its place allows. The
 * answers come from enclosing blocks, from other instructions and from the variables of the
 * process, so the order in which a test adds instructions is part of what it checks.
 */
#include "catalogue/views/cesta.h"
#include "catalogue/processes/instruccion.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/data/variable.h"
#include "solucionprueba.h"
#include <QtTest/QTest>

using C = EMIComandoInstruccion;

class tst_Instrucciones : public QObject
{
    Q_OBJECT
private slots:
    void comandos();
    void desconocido();
    void descripcion();
    void bloques();
    void variablesDeRetorno();
    void datosEnVigor();
    void copiaDeSiMisma();
    void elecciones();
    void valorQueNoSeOfrece();
    void dondeSePermite();
    void barraDeProgreso();
};

// Instructions that stored processes may contain, but that users aren't offered.
static constexpr int NumeroPendientes = 41;

// Parameters are numbered from 1, so the first text goes to parameter 1; those not given are left
// as they are. The command is set first, since the meaning of a parameter depends on it. These
// calls do more than store values: a block receives its first inner instruction, and the process
// may receive variables.
static VCMapObjeto *Instr(VCMapObjeto *pPadre, C eComando, QStringList const &aszParametros = {})
{
    VCMapObjeto *pInstr = pPadre->NewObjeto(EMITipoMapObjeto::Instruccion);
    SetComandoInstruccion(pInstr, eComando);
    for (int i = 0; i < aszParametros.size(); i++)
        SetParamInstruccion(pInstr, i + 1, aszParametros[i]);
    return pInstr;
}

// Returns this group and its subgroups, as in the dialog for choosing an instruction.
static QList<int> GruposDelSelector(int nDesde)
{
    QList<int> grupos {nDesde}, subgrupos;
    GetSubgruposDelGrupoInstruccion(EINGruposInstrucciones(nDesde), subgrupos);
    for (int nGrupo : qAsConst(subgrupos))
        grupos += GruposDelSelector(nGrupo);
    return grupos;
}

void tst_Instrucciones::comandos()
{
    const QList<int> grupos = GruposDelSelector(int(EINGruposInstrucciones::Ninguno));
    int nPendientes = 0;
    for (int i = 0; i < NumeroComandosInstruccion; i++) {
        const C eComando = C(i);
        QString szIcono;
        GetMimeSourceIcosComandoInstruccion(eComando, szIcono);
        QVERIFY(szIcono.startsWith(":/Resources/"));
        QVERIFY(!GetDescripcionComandoInstruccion(eComando).isEmpty());
        QVERIFY(GetNumeroMinimoParametrosComandoInstruccion(eComando) <= GetNumeroParametrosComandoInstruccion(eComando));
        // A parameter has a description exactly if the command has that parameter. With two
        // parameters, numbers 1 and 2 must have a text and 3 to 6 must not.
        for (int n = 1; n <= 6; n++)
            QCOMPARE(GetDescripcionParamInstruccion(eComando, n).isEmpty(), n > GetNumeroParametrosComandoInstruccion(eComando));
        const EINGruposInstrucciones eGrupo = GetGrupoInstrucciones(eComando);
        const bool bPendiente = eGrupo == EINGruposInstrucciones::Pendientes;
        // A command whose group can't be reached from the root could not be chosen in the dialog.
        // Pending ones are exempt.
        QVERIFY2(bPendiente || grupos.contains(int(eGrupo)), qPrintable(GetDescripcionComandoInstruccion(eComando)));
        nPendientes += bPendiente;
    }
    QCOMPARE(nPendientes, NumeroPendientes);
    // Processes keep commands as numbers. If the numbering shifted, existing processes would
    // change their meaning, and this comparison would fail.
    QCOMPARE(int(C::CalcularFormulaSobreLista), 290);
    QVERIFY(EsInstruccionGUI(C::Pregunta) && !EsInstruccionGUI(C::Mensaje));
    QVERIFY(AceptaOrigenComandoInstruccion(C::CargarHistorico, EMIOrigenDeDatos::Lista)
            && !AceptaOrigenComandoInstruccion(C::CargarHistorico, EMIOrigenDeDatos::Ninguno));
}

void tst_Instrucciones::desconocido()
{
    SolucionPrueba solucion;
    // No command has the number 300. It must be kept as it is, without a description and with its
    // parameter hidden, and it must not be added to the commands offered.
    VCMapObjeto *pInstr = Instr(solucion.Nuevo(EMITipoMapObjeto::Proceso), C(300), {"X"});
    QCOMPARE(int(GetComandoInstruccion(pInstr)), 300);
    QCOMPARE(GetDescripcionInstruccion(pInstr), QString());
    QCOMPARE(pInstr->ResuelveTipoDeDatoPropiedad(FilaInstruccion::Parametro1), EMITipoDeDato::Ninguno);
    QVERIFY(!pInstr->IsVisiblePropiedad(FilaInstruccion::Parametro1));
    VCEnumList lista;
    pInstr->GetItemsPropiedad(FilaInstruccion::Comando, lista);
    QCOMPARE(lista.m_aValores.size(), NumeroComandosInstruccion - NumeroPendientes);
}

void tst_Instrucciones::descripcion()
{
    SolucionPrueba solucion;
    // The name of the box appears in the description below, where the full ID of the table is
    // shown as CLIENTE@Datos.
    solucion.pDatos->m_szNombre = "Datos";
    VCMapObjeto const *pCliente = solucion.Tabla("CLIENTE");
    VCMapObjeto *pProceso = solucion.Nuevo(EMITipoMapObjeto::Proceso);
    // The command has six parameters and three are given. The empty ones keep their commas, so
    // that each value can be recognised by its position.
    QCOMPARE(GetDescripcionInstruccion(Instr(pProceso, C::CargarLista, {pCliente->GetFullID().GetTexto(), "PORNOMBRE", "\"A\""})),
             QString("Cargar lista ( CLIENTE@Datos, PORNOMBRE, \"A\", , ,  )"));
    // The stored 1 is shown as the text of that choice.
    QCOMPARE(GetDescripcionInstruccion(Instr(pProceso, C::ArrayOrdenar, {"LISTA", "1", "OK"})), QString("Array: Ordenar ( LISTA, Descendente, OK )"));
    // Features are combined as bits and shown in binary: 5 is 4 + 1, hence 101.
    QCOMPARE(GetDescripcionInstruccion(Instr(pProceso, C::InterfazSetDockFeatures, {"D", "5"})), QString("Interfaz: Set dock features ( D, 101 )"));
    QCOMPARE(GetDescripcionInstruccion(Instr(pProceso, C::Else)), QString("Else"));
}

void tst_Instrucciones::bloques()
{
    SolucionPrueba solucion;
    VCMapObjeto *pProceso = solucion.Nuevo(EMITipoMapObjeto::Proceso);
    VCMapObjeto *pIf = Instr(pProceso, C::If, {"1"});
    // A block is never left without an instruction, so the If brings its first one with it.
    QCOMPARE(pIf->GetNumeroObjetos(EMITipoMapObjeto::Instruccion), 1);
    VCMapObjeto *pPrimera = pIf->GetSublista(EMITipoMapObjeto::Instruccion)->first();
    VCMapObjeto *pSegunda = Instr(pIf, C::Mensaje, {"\"A\"", "0"});
    SetDesactivadaInstruccion(pIf, true);
    // Deactivating a block reaches the instructions inside it.
    QVERIFY(GetDesactivadaInstruccion(pPrimera) && GetDesactivadaInstruccion(pSegunda));
    // Allowed, because pSegunda remains in the block.
    QVERIFY(pIf->DeleteObjeto(pPrimera));
    SetDesactivadaInstruccion(pIf, false);
    // Deactivated on its own, to see that emptying it also makes it active again.
    SetDesactivadaInstruccion(pSegunda, true);
    QVERIFY(!pIf->DeleteObjeto(pSegunda));                              // the last instruction of a block is only emptied
    QVERIFY(!GetDesactivadaInstruccion(pSegunda));
    QCOMPARE(GetComandoInstruccion(pSegunda), C::Libre);
    QVERIFY(IsEmptyParamInstruccion(pSegunda, 1));
    // Rem isn't a block, so the change of command removes the inner instructions.
    SetComandoInstruccion(pIf, C::Rem);
    QCOMPARE(pIf->GetNumeroObjetos(EMITipoMapObjeto::Instruccion), 0);
    // Unlike the last instruction of a block, this one can really be deleted from the process.
    QVERIFY(pProceso->DeleteObjeto(pIf));
}

void tst_Instrucciones::variablesDeRetorno()
{
    SolucionPrueba solucion;
    VCMapObjeto *pProceso = solucion.Nuevo(EMITipoMapObjeto::Proceso);
    const auto variable = [pProceso](char const *psz) { return pProceso->GetObjeto(EMITipoMapObjeto::Variable, VCIdentificadorPrimario(psz)); };
    // Naming a variable that receives a result is enough to create it in the process, with the
    // type that the command returns: a Boolean for OK and an array for PUERTOS.
    Instr(pProceso, C::TCPServicioEsIniciado, {"", "OK", "PUERTOS"});
    QVERIFY(variable("OK") && variable("PUERTOS"));
    QCOMPARE(GetTipoVariable(variable("OK")), EMITipoVariable::Booleano);
    QVERIFY(!GetArrayVariable(variable("OK")) && GetArrayVariable(variable("PUERTOS")));
    Instr(pProceso, C::SetVariableLocal, {"LIBRE", "1"});               // a variable of unknown type isn't created
    QVERIFY(!variable("LIBRE"));
    // OK already exists, so it keeps its type although this command uses it for a size. No second
    // variable is created, and the total stays at two.
    Instr(pProceso, C::ArrayGetSize, {"PUERTOS", "OK"});
    QCOMPARE(GetTipoVariable(variable("OK")), EMITipoVariable::Booleano);
    QCOMPARE(pProceso->GetNumeroObjetos(EMITipoMapObjeto::Variable), 2);
}

void tst_Instrucciones::datosEnVigor()
{
    SolucionPrueba solucion;
    VCMapObjeto *pFactura = solucion.Tabla("FACTURA"), *pCliente = solucion.Tabla("CLIENTE");
    solucion.Puntero(pFactura, pCliente);
    VCMapObjeto *pProceso = solucion.Nuevo(EMITipoMapObjeto::Proceso, pFactura);
    pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Lista));
    VCIdentificadorRef tabla;
    // Asks the first instruction inside the block, so it needs a block that has one. The table is
    // returned through the shared variable, which the comparisons after each call read; it must be
    // checked before the next call replaces it.
    const auto dentro = [&](VCMapObjeto *pBloque) {
        return GetOrigenInstruccion(pBloque->GetSublista(EMITipoMapObjeto::Instruccion)->first(), tabla);
    };
    VCMapObjeto *pRecorre = Instr(pProceso, C::RecorrerListaSoloLectura);
    QCOMPARE(GetOrigenInstruccion(pRecorre, tabla), EMIOrigenDeDatos::Lista);
    // The loop itself sees the list of the process, but the instructions inside it see one record
    // at a time.
    QCOMPARE(dentro(pRecorre), EMIOrigenDeDatos::Ficha);
    QCOMPARE(tabla, pFactura->GetFullID());
    // An If changes no data. The record of the loop passes through it, which is what allows a
    // master to be read inside.
    VCMapObjeto *pIf = Instr(pRecorre, C::If, {"1"});
    VCMapObjeto *pMaestro = Instr(pIf, C::LeerFichaMaestro, {"CLIENTE"});
    // The pointer from FACTURA to CLIENTE is the only one, so it is the only master offered.
    QCOMPARE(Elecciones(pMaestro, FilaInstruccion::Parametro1), QStringList("CLIENTE"));
    QCOMPARE(dentro(pMaestro), EMIOrigenDeDatos::Ficha);
    QCOMPARE(tabla, pCliente->GetFullID());

    // The basket exists only as an instruction of this process. The next one finds it by name and
    // takes its table from it.
    Instr(pProceso, C::CestaCrearLocal, {pCliente->GetFullID().GetTexto(), "Mis clientes"});
    QCOMPARE(dentro(Instr(pProceso, C::CestaProcesar, {"Mis clientes"})), EMIOrigenDeDatos::Lista);
    QCOMPARE(tabla, pCliente->GetFullID());
    // The block has the same data as the process.
    QCOMPARE(dentro(Instr(pProceso, C::BDRecorrerLista, {"BD"})), EMIOrigenDeDatos::Lista);
    QCOMPARE(tabla, pFactura->GetFullID());
}

void tst_Instrucciones::copiaDeSiMisma()
{
    SolucionPrueba solucion;
    VCMapObjeto *pAlta = Instr(solucion.Nuevo(EMITipoMapObjeto::Proceso), C::AltaFicha, {"F"});
    // The copy stands inside AltaFicha and both name F. Looking for the origin of F must not go
    // round in circles: it ends with a record whose table is unknown.
    VCMapObjeto *pCopia = Instr(pAlta, C::CrearCopiaFichaMemoria, {"F"});
    VCIdentificadorRef tabla;
    QCOMPARE(GetOrigenInstruccion(pCopia, tabla), EMIOrigenDeDatos::Ficha);
    QVERIFY(tabla.IsEmpty());
}

void tst_Instrucciones::elecciones()
{
    SolucionPrueba solucion;
    VCMapObjeto *pProceso = solucion.Nuevo(EMITipoMapObjeto::Proceso);
    VCMapObjeto const *pCesta = solucion.Nuevo(EMITipoMapObjeto::Cesta);
    Instr(pProceso, C::FicheroAbrir, {"entrada", "\"a\"", "0"});
    // The file was opened one level further out, and its name must be offered inside the If too.
    VCMapObjeto *pLee = Instr(Instr(pProceso, C::If, {"1"}), C::FicheroLeerLinea);
    QCOMPARE(Elecciones(pLee, FilaInstruccion::Parametro1), QStringList("entrada"));
    VCMapObjeto *pCestas = Instr(pProceso, C::CestaLimpiar);
    VCEnumList lista;
    pCestas->GetItemsPropiedad(FilaInstruccion::Parametro1, lista);
    QCOMPARE(lista.m_aValores, QVariantList {pCesta->GetFullID().GetTexto()});
    // A value taken from the list can be stored as it is, and it then leads back to the same
    // basket.
    SetParamInstruccion(pCestas, 1, lista.m_aValores[0].toString());
    QCOMPARE(pCestas->GetObjetoPropiedad(FilaInstruccion::Parametro1), pCesta);

    VCMapObjeto *pCarpetas = Instr(pProceso, C::SDXRecorrerCarpetas);
    pCarpetas->GetItemsPropiedad(FilaInstruccion::Parametro1, lista);
    QCOMPARE(lista.m_aValores, QVariantList({1, 2, 3}));
    VCMapObjeto *pDock = Instr(pProceso, C::InterfazSetDockFeatures);
    pDock->GetItemsPropiedad(FilaInstruccion::Parametro2, lista);
    // The values are single bits, which can be added together.
    QCOMPARE(lista.m_aValores, QVariantList({1, 2, 4, 8}));
    // The condition of an If is written freely, so there is nothing to choose from.
    QVERIFY(Elecciones(Instr(pProceso, C::If), 1).isEmpty());

    // One Boolean, one time and one array of times: enough to see whether the choices are filtered
    // by type, by being an array, by both or not at all.
    for (auto [pszID, eTipo, bArray] : {std::tuple("HECHO", EMITipoVariable::Booleano, false), {"HORA", EMITipoVariable::Hora, false},
                                        {"HORAS", EMITipoVariable::Hora, true}}) {
        VCMapObjeto *pVariable = pProceso->NewObjeto(EMITipoMapObjeto::Variable);
        pVariable->SetIdentificadorOnly(VCIdentificadorPrimario(pszID), false);
        SetTipoVariable(pVariable, eTipo);
        SetArrayVariable(pVariable, bArray);
    }
    QCOMPARE(Elecciones(Instr(pProceso, C::ArraySet), 1), QStringList("HORAS"));
    QCOMPARE(Elecciones(Instr(pProceso, C::ArrayEliminarAll), 1), QStringList("HORAS"));
    // The stored value is offered although its type is wrong.
    QCOMPARE(Elecciones(Instr(pProceso, C::SettingsGetInt, {"", "", "", "HORA"}), 4), QStringList("HORA"));
    // The result of sorting is a Boolean, so HECHO is suitable.
    QVERIFY(Elecciones(Instr(pProceso, C::ArrayOrdenar), 3).contains("HECHO"));
    // Any variable can be assigned, so all three are offered.
    QCOMPARE(Elecciones(Instr(pProceso, C::SetVariableLocal), 1).size(), 3);
}

// Editors write back the value that they show. So a stored value is always offered, unless it is known to be wrong.
void tst_Instrucciones::valorQueNoSeOfrece()
{
    SolucionPrueba solucion;
    VCMapObjeto *pCliente = solucion.Tabla("CLIENTE"), *pProceso = solucion.Nuevo(EMITipoMapObjeto::Proceso);
    solucion.Campo(pCliente, "NOMBRE", EMITipoCampo::AlfaUTF16);
    // The process can't be found, since the solution has no such box. It is still offered, after
    // those that exist.
    VCMapObjeto *pInstr = Instr(pProceso, C::EjecutarProceso, {"OTRACAJA@PROCESO", "0"});
    QCOMPARE(Elecciones(pInstr, FilaInstruccion::Parametro1).last(), QString("OTRACAJA@PROCESO"));
    // As the table is unknown, nobody can tell whether it has the field APELLIDO, so the stored
    // name is kept.
    pInstr = Instr(pProceso, C::APIKORGetNumeroCampoPorID, {"OTRACAJA@TABLA", "APELLIDO"});
    QCOMPARE(Elecciones(pInstr, FilaInstruccion::Parametro2), QStringList("APELLIDO"));
    SetParamInstruccion(pInstr, 1, pCliente->GetFullID().GetTexto());   // now it is known that the table has no such field
    QCOMPARE(Elecciones(pInstr, FilaInstruccion::Parametro2), QStringList("NOMBRE"));
}

void tst_Instrucciones::dondeSePermite()
{
    SolucionPrueba solucion;
    VCMapObjeto const *pTabla = solucion.Tabla("CLIENTE");
    VCMapObjeto *pProceso = solucion.Nuevo(EMITipoMapObjeto::Proceso, pTabla);
    pProceso->SetDataPropiedad(FilaProceso::Origen, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    VCMapObjeto *pInstr = Instr(pProceso, C::Libre);
    // Asks about commands without setting them: pInstr remains empty. A process that works on a
    // record may read a field, but has no list to sort.
    QVERIFY(GetPermiteComandoInstruccion(pInstr, C::GetCampo) && !GetPermiteComandoInstruccion(pInstr, C::OrdenarLista));
    QVERIFY(!GetPermiteComandoInstruccion(pInstr, C::Pendiente49) && !GetPermiteComandoInstruccion(pInstr, C::AddFichaSalida));
    // Adding a record to the output needs a destination of that kind, which the process lacked
    // until now.
    pProceso->SetDataPropiedad(FilaProceso::Destino, static_cast<signed char>(EMIOrigenDeDatos::Ficha));
    QVERIFY(GetPermiteComandoInstruccion(pInstr, C::AddFichaSalida));
    QVERIFY(!GetPermiteComandoInstruccion(pInstr, C::InterfazActivarSubcontrol));
    // Commands on the interface are refused in a plain process but allowed in an event handler of
    // a form. The handler also works on the record of the form, so GetCampo is allowed there too.
    VCMapObjeto *pManejador = solucion.Nuevo(EMITipoMapObjeto::Formulario, pTabla)->NewObjeto(EMITipoMapObjeto::EventoSlot);
    pInstr = Instr(pManejador, C::Libre);
    QVERIFY(GetPermiteComandoInstruccion(pInstr, C::InterfazActivarSubcontrol) && GetPermiteComandoInstruccion(pInstr, C::GetCampo));
}

void tst_Instrucciones::barraDeProgreso()
{
    SolucionPrueba solucion;
    VCMapObjeto *pSin = solucion.Nuevo(EMITipoMapObjeto::Proceso), *pCon = solucion.Nuevo(EMITipoMapObjeto::Proceso);
    // A deactivated instruction doesn't count, so this process has no progress to show.
    SetDesactivadaInstruccion(Instr(pSin, C::SetPorcentajeHecho, {"50"}), true);
    // Here the instruction is active but inside an If, so the blocks have to be searched as well.
    Instr(Instr(pCon, C::If, {"1"}), C::SetPorcentajeHecho, {"50"});
    QVERIFY(!pSin->ManejaProgressBar());
    QVERIFY(pCon->ManejaProgressBar());
}

QTEST_MAIN(tst_Instrucciones)
#include "tst_instrucciones.moc"
