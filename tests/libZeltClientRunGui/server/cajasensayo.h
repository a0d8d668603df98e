/*
 * Builds in memory the boxes that the server tests deploy, and writes each one to a file.
 * EscribeCajasEnsayo() creates a data box and an application box that inherits it, fills the first
 * with tables, indexes and triggers, and then the second with processes, functions and a search
 * that use those tables. A test steers a run through two global variables: the run raises LLEGADAS
 * when it reaches its waiting point and goes on when SIGUE changes. The tests compare notes,
 * totals and return values exactly, so a changed text here also changes what they must expect.
 */
#pragma once
#include "../platform/sample/piezas/piezas.cpp"
#include "boxes/historiatablas.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/data/actualizacion.h"
#include "catalogue/data/busqueda.h"
#include "catalogue/data/componenteactualizacion.h"
#include "catalogue/data/trigger.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/processes/funcion.h"
#include "catalogue/processes/proceso.h"
#include "ficheros.h"
#include "protocol/cargaskrtl.h"

// Boxes for tests of triggers and processes. Triggers and processes note what they do: in the table DIARIO, whose
// records disappear if their transaction is rolled back, and in global variables, which don't change back. The name of a
// record in APUNTES selects what its triggers do.

inline QByteArray Anota(QByteArray const &baFormula, int nSangria = 0)
{
    // Indentation decides which block an instruction belongs to, so each line starts with a line
    // break and 8 + nSangria spaces. With nSangria 4 the lines have 12 spaces and fall under an If
    // that is written with 8.
    const QByteArray baLinea = '\n' + QByteArray(8 + nSangria, ' ');
    // The note goes through TEXTO, so the object needs this variable and loses the value that it
    // had. baFormula is inserted as it is: a constant text needs its own quotes, as in
    // Anota("\"uno\"").
    return baLinea + "SetVariableLocal | TEXTO | " + baFormula + baLinea + "CrearNuevaFichaMemoria | nota | DIARIO"
        + baLinea + "    ModificarCampo | NAME | TEXTO" + baLinea + "AltaFicha | nota";
}

// Returns instructions that add 1 to LLEGADAS and then wait until SIGUE isn't 0.
inline QByteArray Espera(int nSangria = 0)
{
    const QByteArray baLinea = '\n' + QByteArray(8 + nSangria, ' ');
    // The loop counts in I, so a value that the caller kept there is lost. LLEGADAS is raised
    // before the loop: a test that sees the new number knows that the instructions before it have
    // been carried out.
    return baLinea + "ModificarVariableGlobal | LLEGADAS | $tallerdat.kcd@LLEGADAS + 1"
        + baLinea + "For | I | 0 | $tallerdat.kcd@SIGUE = 0 | 1" + baLinea + "    Esperar | 10";
}

inline VCMapObjeto *ConVariables(VCMapObjeto *pObjeto)
{
    Variable(pObjeto, "TEXTO", EMITipoVariable::Alfabetico);
    Variable(pObjeto, "I", EMITipoVariable::Numerico);
    return pObjeto;
}

inline void CreaTriggersEnsayo(VCMapObjeto *pApuntes)
{
    for (int i = 0; i < NumeroTiposTrigger; i++) {
        const EMITipoTrigger eTipo = EMITipoTrigger(i);
        // The note joins the trigger's identifier and the master's total at that moment, for
        // example "A3 10", so DIARIO shows the order of the triggers and also when the total was
        // updated.
        QByteArray baTexto = Anota('"' + GetIdentificadorTrigger(eTipo).GetBytes() + " \" + #CUENTAS.SALDO");
        // The types come in groups of three, and the first of each group runs before the write. It
        // can still refuse the record or alter it: with "retoca" an IMPORTE of 5 is stored as 10.
        if (i % 3 == 0) {
            baTexto += R"(
        If | #NAME = "niega"
            Mensaje | "Ese no"
            SetRetornoProcesoNo
        If | #NAME = "retoca"
            ModificarCampo | IMPORTE | #IMPORTE * 2)";
        } else if (eTipo == EMITipoTrigger::AltaPosterior) {
            // These cases act once the record has been inserted. "choca" gives its account the
            // code 2, which another account has; "sin fin" inserts a copy with the same name,
            // whose own trigger does so again. The last If gets its body from Espera(4), which
            // writes with 12 spaces.
            baTexto += R"(
        If | #NAME = "choca"
            ModificarFichaMaestro | CUENTAS
                ModificarCampo | ID | 2
        If | #NAME = "deshace"
            SettingsSetString | "Ensayo" | "Trigger" | "motivo" | "no puede ser"
            DeshacerTransaccion
        If | #NAME = "sin fin"
            CrearCopiaFichaMemoria | otro
            ProcesarFichaMemoria | otro
                ModificarCampo | ID | 0
            AltaFicha | otro
        If | #NAME = "espera")" + Espera(4);
        }
        Escribe(CrearTriggerTabla(pApuntes, eTipo), baTexto);
    }
}

// CUENTAS is created before APUNTES is linked to it, and the triggers and complex indexes come
// after the fields that their formulas name.
inline void CreaDatosEnsayo(VCMapCaja *pCaja)
{
    // Kept on disk, so both values outlive a crash of the server. A test that kills the server
    // during LENTO sees 1 in LLEGADAS before, and 2 once the process has been started again.
    for (char const *pszID : {"LLEGADAS", "SIGUE"})
        SetPersistenciaVariable(Variable(pCaja, pszID, EMITipoVariable::Numerico), EMIPersistenciaVariable::Disco);
    SetPersistenciaVariable(Variable(pCaja, "FRASE", EMITipoVariable::Alfabetico), EMIPersistenciaVariable::Memoria);
    Maestra(pCaja, "DIARIO", "Nota", "Notas");
    VCMapObjeto *pSinTrigger = Maestra(pCaja, "SIN_TRIGGER", "Ficha", "Fichas");
    Campo(pSinTrigger, EMITipoCampo::Numerico, "DEBE", "Debe", 3)->SetDataPropiedad(FilaCampo::Signo, true);
    // These boxes define no function noHay, so MALO has no value. SIN_VALOR adds 1 to it and must
    // not overwrite a stored DEBE with the result.
    Campo(pSinTrigger, EMITipoCampo::FormulaNumerica, "MALO", "Malo")->SetDataPropiedad(FilaCampo::Formula, Formula("noHay(1)"));
    Campo(pSinTrigger, EMITipoCampo::Numerico, "GRUPO", "Grupo", 1);
    // The same fields in both orders: the first index is searched by DEBE alone, the second by one
    // GRUPO and a range of DEBE inside it.
    Indice(pSinTrigger, EMITipoIndice::AceptaRepetidas, {"DEBE", "GRUPO"});
    Indice(pSinTrigger, EMITipoIndice::AceptaRepetidas, {"GRUPO", "DEBE"});
    Maestra(pCaja, "EN_MEMORIA", "Ficha", "Fichas")->SetDataPropiedad(FilaTabla::ResideEn, qint8(EMIResidenciaTabla::Memoria));
    CrearTriggerTabla(Maestra(pCaja, "CON_TRIGGER", "Ficha", "Fichas"), EMITipoTrigger::AltaPosterior);
    VCMapObjeto *pCuentas = Maestra(pCaja, "CUENTAS", "Cuenta", "Cuentas");
    Campo(pCuentas, EMITipoCampo::Numerico, "SALDO", "Saldo", 3);
    VCMapObjeto *pApuntes = ConVariables(Maestra(pCaja, "APUNTES", "Apunte", "Apuntes"));
    CrearEnlace(pCuentas, pApuntes, true);
    Campo(pApuntes, EMITipoCampo::Numerico, "IMPORTE", "Importe", 3);
    // Makes the server keep SALDO as the sum of IMPORTE of the account's entries: 3 and 1 give 4,
    // and an entry changed from 10 to 7 leaves 7.
    VCMapObjeto *pActualizacion = pApuntes->NewObjeto(EMITipoMapObjeto::Actualizacion);
    pActualizacion->SetDataPropiedad(FilaActualizacion::CampoEnlazado, Id("CUENTAS"));
    VCMapObjeto *pSaldo = pActualizacion->NewObjeto(EMITipoMapObjeto::ComponenteActualizacion);
    pSaldo->SetDataPropiedad(FilaComponenteActualizacion::Campo, Id("SALDO"));
    pSaldo->SetDataPropiedad(FilaComponenteActualizacion::Valor, Formula("#IMPORTE"));
    CreaTriggersEnsayo(pApuntes);

    IndiceComplejo(pCaja, "APUNTES", "POR_CUENTA", EMITipoIndice::AceptaRepetidas, {"#CUENTAS.NAME", "#IMPORTE"});
    // Finds pieces of words, such as "rand" in "Caja grande". The condition leaves out entries
    // whose IMPORTE is 1 or less.
    IndiceComplejo(pCaja, "APUNTES", "TROZOS", EMITipoIndice::TrozosDePalabras, {"#CUENTAS.NAME"})
        ->SetDataPropiedad(FilaIndiceComplejo::CondicionParaIndexar, Formula("#IMPORTE > 1"));
    // Indexes the words of an entry's NAME but answers with accounts, because ResolucionDir leads
    // from each entry to its master. Two entries of one account with the same word give this
    // account once.
    VCMapObjeto *pDeCuentas = IndiceComplejo(pCaja, "APUNTES", "CUENTAS_CON", EMITipoIndice::Palabras, {"#NAME"});
    SetTablaBusquedasIndiceComplejo(pDeCuentas, pCuentas->GetFullID());
    pDeCuentas->SetDataPropiedad(FilaIndiceComplejo::ResolucionDir, Formula("#CUENTAS"));
}

inline void CreaProcesosEnsayo(VCMapCaja *pCaja)
{
    using O = EMIOrigenDeDatos;
    const auto proceso = [pCaja](char const *pszID, QByteArray const &baTexto, O eOrigen = O::Ninguno, char const *pszTabla = nullptr) {
        VCMapObjeto *pProceso = ConVariables(Proceso(pCaja, pszID, pszID, eOrigen, pszTabla));
        Escribe(pProceso, baTexto);
        return pProceso;
    };
    // Creates the process without instructions and links it to a file js/ID.js. The path is stored
    // only after the macros have been put into it.
    const auto script = [&](char const *pszID, QByteArray const &baTexto) {
        VCMapObjeto *pProceso = proceso(pszID, "");
        pProceso->SetDataPropiedad(FilaProceso::Lenguaje, static_cast<signed char>(1));
        QString szFichero = Fichero(pCaja, QByteArray("js/") + pszID + ".js", baTexto);
        pCaja->PonerMacrosJavaScript_Path(szFichero);                // replaces the box's name, as the environment does
        pProceso->SetDataPropiedad(FilaProceso::FicheroScript, szFichero);
        return pProceso;
    };
    proceso("ANOTA", Anota("TEXTO + \" de \" + sysUserName") + "\n        SetDatoRetornoProceso | I + 1");
    // The result depends on the language of the run. In es_ES a TEXTO of "1.234,56" gives 1234.56
    // + 12.50, so the process returns "1247.06 31/12/26 1".
    proceso("PRECIO", R"(
        SetDatoRetornoProceso | "" + (parseNumber(TEXTO) + parseNumber("12,50")) + " " + toDate("31/12/26") + " " + isNumeric(TEXTO))");
    proceso("LENTO", Anota("\"uno\"") + "\n        SetPorcentajeHecho | 40" + Espera() + Anota("\"dos\""));
    proceso("SIN_VALOR", "CargarLista | SIN_TRIGGER | ID\n RecorrerListaLecturaEscritura\n  ModificarCampo | DEBE | #MALO + 1");
    proceso("ARREPENTIDO", Anota("\"uno\"") + "\n        DeshacerTransaccion");
    proceso("SUBE", "CargarLista | CUENTAS | ID\n RecorrerListaLecturaEscritura\n  ModificarCampo | SALDO | #SALDO + 1");
    // Reads the master's total at four moments of one transaction: 0 before the entry is added, 5
    // after it, and 6 with the new name once SUBE has added 1. The result is "0 5 Caja chica 6".
    proceso("RELEE", R"(
        CrearNuevaFichaMemoria | apunte | APUNTES
            ModificarCampo | CUENTAS | 1
            ModificarCampo | IMPORTE | 5
            SetVariableLocal | TEXTO | "" + #CUENTAS.SALDO
        AltaFicha | apunte
            SetVariableLocal | TEXTO | TEXTO + " " + #CUENTAS.SALDO
            ModificarFichaMaestro | CUENTAS
                ModificarCampo | NAME | "Caja chica"
            EjecutarProceso | SUBE | 0
            SetVariableLocal | TEXTO | TEXTO + " " + #CUENTAS.NAME + " " + #CUENTAS.SALDO
        SetDatoRetornoProceso | TEXTO)");
    proceso("REPITE", R"(
        CrearNuevaFichaMemoria | cuenta | CUENTAS
            ModificarCampo | ID | 1
            ExisteEnIndicesClaveUnica | I | TEXTO
        SetDatoRetornoProceso | TEXTO)");
    // The inner list holds the entries of all accounts, so with two accounts each IMPORTE grows by
    // 2. Each account is written after the entries, when the copy that the process has read holds
    // an old total.
    proceso("REPASA", R"(
        CargarLista | CUENTAS | ID
            RecorrerListaLecturaEscritura
                CargarLista | APUNTES | ID
                    RecorrerListaLecturaEscritura
                        ModificarCampo | IMPORTE | #IMPORTE + 1
                ModificarCampo | NAME | #NAME + ".")");
    // Equal processes that differ only in who sends them to the server: MANDA sends MANDATO_SUYO,
    // the form's script sends MANDATO_DE_GUION, and nothing in the box sends MANDATO.
    for (char const *pszID : {"MANDATO", "MANDATO_SUYO", "MANDATO_DE_GUION"})
        proceso(pszID, "EjecutarComandoSistema | TEXTO | I\nSetDatoRetornoProceso | I");
    proceso("MANDATO_LUEGO", "EjecutarComandoSistema | \"true\" | I\nModificarVariableGlobal | LLEGADAS | I + 5");
    // The last argument of EjecutarProceso selects where the process runs: 0 within the caller's
    // run, 1 in the background, 2 on the server, 3 in the server's queue.
    proceso("LUEGO", "EjecutarProceso | MANDATO_LUEGO | 1");
    proceso("MANDA", "EjecutarProceso | MANDATO_SUYO | 2\nEjecutarProceso | LUEGO | 2");
    SetFileScriptEventoSlot(pCaja->NewObjeto(EMITipoMapObjeto::Formulario)->NewObjeto(EMITipoMapObjeto::EventoSlot),
                            "var p = new VProcess(theRoot);\np.setProcess('TALLER/MANDATO_DE_GUION');\np.exec(2);");
    proceso("INFORMA", R"(
        Mensaje | "Empieza"
        Mensaje | "Empieza"
        CrearNuevaFichaMemoria | apunte | APUNTES
            ModificarCampo | NAME | "niega"
            ModificarCampo | CUENTAS | 1
        AltaFicha | apunte
        Mensaje | "Acaba")");
    proceso("NIEGA", "Mensaje | \"Hoy no\"\nSetRetornoProcesoNo");
    proceso("ENCARGA", "CrearManejadorObjeto | otro | ANOTA\nSetVariableLocalObjeto | otro | TEXTO | \"encargo\"\nDispararObjeto | otro | 3");
    proceso("ENCARGA_Y_SUBE", Anota("\"uno\"") + "\nEjecutarProceso | ENCARGA | 2\nEjecutarProceso | SUBE | 0");
    for (char const *pszModo : {"2", "3"})
        proceso((QByteArray("DELEGA_") + pszModo).constData(), QByteArray("EjecutarProceso | LENTO | ") + pszModo + "\nSetVariableLocal | I | 1");
    proceso("POR_PARTES", "EjecutarProceso | ANOTA | 0" + Espera() + "\n        EjecutarProceso | ANOTA | 0");
    proceso("SIN_FONDO", Anota("\"uno\""));
    // The call is written in a second step, when the process that it names already exists.
    Escribe(De(EMITipoMapObjeto::Proceso, "SIN_FONDO"), "EjecutarProceso | SIN_FONDO | 0");
    // 7 and 3001 have no common factor, so the 3000 names are all different, and their order isn't
    // that of the IDs: I = 428 gives 2996, I = 429 gives 2.
    proceso("LLENA", R"(
        For | I | 0 | I < 3000 | 1
            CrearNuevaFichaMemoria | ficha | SIN_TRIGGER
                ModificarCampo | NAME | "Ficha " + (I * 7 % 3001)
            AltaFicha | ficha)");
    for (char const *pszTabla : {"SIN_TRIGGER", "EN_MEMORIA"}) {
        proceso((QByteArray("SIN_LA_SEGUNDA_") + pszTabla).constData(), QByteArray("CargarLista | ") + pszTabla + R"( | ID
            SeleccionarFichaPorPosicion | 2
            EliminarFichaSeleccionada
            RecorrerListaLecturaEscritura
                ModificarCampo | NAME | #NAME + ".")");
    }
    proceso("LEE_LO_QUE_CAMBIA", R"(
        CargarLista | SIN_TRIGGER | ID
            RecorrerListaSoloLectura
                SetVariableLocal | TEXTO | TEXTO + #NAME + " "
                If | I % 3 = 2
                    CargarLista | SIN_TRIGGER | ID
                        RecorrerListaLecturaEscritura
                            ModificarCampo | NAME | #NAME + "x"
                SetVariableLocal | I | I + 1)");
    // The account is changed, and so locked, before LLEGADAS is set. The loop has a condition that
    // is always true and a step of 0.
    proceso("SIN_FIN", R"(
        CargarLista | CUENTAS | ID | 1
            RecorrerListaLecturaEscritura
                ModificarCampo | SALDO | 999
        ModificarVariableGlobal | LLEGADAS | 1
        For | I | 0 | 1 | 0)");
    // The inner loop stands in a try whose catch does nothing, so an exception alone can't end
    // this script.
    script("SIN_FIN_JS", R"(
        theRoot.beginTrans("sin fin");
        var cuentas = new VRegisterList(theRoot);
        cuentas.setTable("TALLERDAT/CUENTAS");
        cuentas.load("ID", [1]);
        var cuenta = cuentas.readLockingAt(0);
        cuenta.setField("SALDO", 999);
        cuenta.modifyRegister();
        theApp.setGlobalVar("TALLERDAT/LLEGADAS", 1);
        for (;;) try { for (;;); } catch (e) {})");
    script("CUENTA_SIN_FIN_JS", "for (var cuentas = new VRegisterList(theRoot);;) cuentas.size();");
    ConDestino(proceso("SU_CUENTA", "SetDatoRetornoProceso | #NAME\nLeerFichaMaestro | CUENTAS\n  AddFichaSalida", O::Ficha, "APUNTES"),
               O::Ficha, "CUENTAS");
    ConDestino(proceso("MAYORES", "FiltrarLista | #IMPORTE > I\nAddListaSalida", O::Lista, "APUNTES"), O::Lista, "APUNTES");
    // The value of the last expression in TEXTO becomes the return value, so a test can send any
    // script and read its result.
    script("EVALUA", "eval(theRoot.varToString('TEXTO'));");
    proceso("BAJA", "GetFicheroURL | \"file://\" + TEXTO | TEXTO + \".copia\" | I\nSetDatoRetornoProceso | I");
    script("MANTIENE", R"(
        var bien = theApp.regenDataArea("TALLERDAT/APUNTES", false) && theApp.regenIndexes("TALLERDAT/APUNTES", false)
            && theApp.regenComplexIndex("TALLERDAT/POR_CUENTA", false) && !theApp.regenIndexes("TALLERDAT/NO_HAY", false);
        theApp.sendUserMessage("ana", "Mantenimiento", "Bien: " + bien);)");
    script("AVISA", "theApp.sendUserMessage('ana', 'Aviso', '');");
    // The message goes out at once, but the notes belong to a transaction that is never committed.
    // The loop ends only when something outside stops it, such as a full disk.
    script("AVISA_Y_ESCRIBE", R"(
        theApp.sendUserMessage("ana", "Empieza", "");
        theRoot.beginTrans("notas");
        for (var nota = new VRegister(theRoot);;) {
            nota.setTable("TALLERDAT/DIARIO");
            nota.setField("NAME", "nota");
            nota.addRegister();
        })");
    // The note is committed before LLEGADAS is raised, so a test that then kills the server knows
    // that the record is already permanent.
    script("APUNTA_Y_ESPERA", R"(
        theRoot.beginTrans("nota");
        var nota = new VRegister(theRoot);
        nota.setTable("TALLERDAT/DIARIO");
        nota.setField("NAME", "nota");
        nota.addRegister();
        theRoot.commitTrans();
        theApp.setGlobalVar("TALLERDAT/LLEGADAS", theApp.globalVarToInt("TALLERDAT/LLEGADAS") + 1);
        while (!theApp.globalVarToInt("TALLERDAT/SIGUE"))
            theApp.wait(10);
        theResponse.setBody("apuntada");)")
        ->SetEstilos(VCMapObjeto::AccesibleWeb);
    script("ASOMA", R"(
        var ficha = new VRegister(theRoot), lista = new VRegisterList(theRoot);
        var cuentas = new VRegisterList(theRoot);
        cuentas.setTable("TALLERDAT/CUENTAS");
        cuentas.load("ID", [1]);
        [ficha.setTable("AJENA/SECRETOS"), ficha.fieldToString("NAME"), lista.setTable("AJENA/SECRETOS"), lista.size(),
         cuentas.loadPlurals("APUNTES").size()].join())");
    script("SALUDO", R"(theResponse.setBody("Hola, " + theRequest.GET("quien") + " y " + theApp.userName()))")
        ->SetEstilos(VCMapObjeto::AccesibleWeb);

    for (char const *pszID : {"DOBLE", "PRIVADA"}) {
        VCMapObjeto *pFuncion = Nuevo(pCaja, EMITipoMapObjeto::Funcion, pszID);
        pFuncion->SetDataPropiedad(FilaFuncion::Parametro1, Variable(pFuncion, "N", EMITipoVariable::Numerico)->GetIdentificador());
        Escribe(pFuncion, "SetDatoRetornoProceso | N * 2");
    }
    De(EMITipoMapObjeto::Funcion, "DOBLE")->SetEstilos(VCMapObjeto::EjecutableRemoto);
    for (auto const &[pszID, baTexto] : {std::pair("NOTA_LEJANA", Anota("\"lejana\"")), {"AJUSTE_LEJANO", "SettingsSetInt | \"Ensayo\" | \"Lejos\" | \"n\" | 1"}}) {
        VCMapObjeto *pLejana = ConVariables(Nuevo(pCaja, EMITipoMapObjeto::Funcion, pszID));
        pLejana->SetEstilos(VCMapObjeto::EjecutableRemoto);
        Escribe(pLejana, baTexto);
    }
    // TEXTO must hold the server's address. The remote note comes first, and the process's own
    // note can still fail after it.
    proceso("PIDE_NOTA_LEJANA", "        SetVariableLocal | I | rfc:TALLER.NOTA_LEJANA(TEXTO, \"ana\", \"\")" + Anota("\"cercana\""));
    VCMapObjeto *pBusqueda = ConVariables(Busqueda(pCaja, "APUNTES", "DESDE", "Desde", "ID"));
    pBusqueda->SetDataPropiedad(FilaBusqueda::FormulaFiltro, Formula("#IMPORTE > I - 1"));
}

inline void Hereda(VCMapCaja *pCaja, VCMapCaja *pHeredada)
{
    // The four lists run in parallel, one position for each inherited box. The inherited box must
    // already have its ID, name and version, because they are copied here.
    pCaja->m_aIDCajasHeredadas.append(pHeredada->m_szID);
    pCaja->m_aNombresCajasHeredadas.append(pHeredada->m_szNombre);
    pCaja->m_aVersionesCajasHeredadas.append(pHeredada->m_szVersion);
    pCaja->m_aCajasHeredadas.append(pHeredada);
}

// Creates a data box with a table of details of CUENTAS. pszPlural: name of the plural link from CUENTAS to this table.
// Several such boxes can use the same name, as boxes of separate projects may do.
inline VCMapCajaDatos *CreaCajaGemela(VCMapCaja *pDatos, QByteArray const &baAlias, char const *pszTabla, char const *pszPlural)
{
    VCMapCajaDatos *pCaja = GetEstibador()->NewCajaDatos();
    pCaja->m_szID = pCaja->m_bankDir.m_szNombre = baAlias.toLower() + ".kcd";
    pCaja->m_szAlias = pCaja->m_szNombre = baAlias;
    Hereda(pCaja, pDatos);
    VCMapObjeto *pCuentas = pDatos->GetObjeto(EMITipoMapObjeto::Tabla, Id("CUENTAS"));
    CrearEnlace(pCuentas, Maestra(pCaja, pszTabla, "Detalle", "Detalles"), true);
    // Needs the link created above: it fills m_plurales, whose first entry is then stored again
    // under the name pszPlural instead of its own.
    GetEstibador()->CreaHistoricos(pCaja);
    pCaja->m_plurales = {{pCuentas->GetFullID().GetTexto() + '.' + pszPlural, pCaja->m_plurales.first()}};
    AnotaHistoria(*pCaja);
    return pCaja;
}

// Writes the boxes as files to deploy. Must run in a separate process, because the test's own process gets the same boxes
// from the server. Two boxes have the names of the car workshop's boxes, so that TallerPrueba opens them. The application
// doesn't inherit the third one, AJENA. pAmplia: adds what a single test needs.
using AmpliaEnsayo = void (*)(VCMapCaja *pDatos, VCMapCaja *pAplicacion);
inline bool EscribeCajasEnsayo(QString const &szCarpeta, AmpliaEnsayo pAmplia)
{
    VCMapCaja *pDatos = GetEstibador()->NewCajaDatos(), *pAplicacion = GetEstibador()->NewCajaAplicacion();
    pDatos->m_szID = pDatos->m_bankDir.m_szNombre = "tallerdat.kcd";
    pDatos->m_szAlias = pDatos->m_szNombre = "TALLERDAT";
    pAplicacion->m_szID = pAplicacion->m_bankDir.m_szNombre = "taller.kca";
    pAplicacion->m_szAlias = pAplicacion->m_szNombre = "TALLER";
    pAplicacion->AddIdioma(QLocale("es_ES"));
    Hereda(pAplicacion, pDatos);
    CreaDatosEnsayo(pDatos);
    CreaProcesosEnsayo(pAplicacion);
    // Called when both boxes are complete, so the function can refer to anything in them and can
    // still add inherited boxes before the files are written.
    if (pAmplia)
        pAmplia(pDatos, pAplicacion);
    // AJENA also has a plural link called APUNTES from CUENTAS, so the script ASOMA can tell
    // whether a search by this name stays within the inherited boxes.
    Maestra(CreaCajaGemela(pDatos, "AJENA", "APUNTES", "APUNTES"), "SECRETOS", "Secreto", "Secretos");
    const QList<VCMapCaja *> cajas = GetEstibador()->GetAllCajas();
    return std::all_of(cajas.begin(), cajas.end(), [&](VCMapCaja *pCaja) { return EscribeFichero(szCarpeta + '/' + pCaja->m_szID, ImagenKrtl(*pCaja)); });
}
