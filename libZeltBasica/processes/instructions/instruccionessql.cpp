// Instructions for external SQL databases. Parameter 1: name of the connection, which the main processor keeps.
#include "script/io/vcsqldatabaserun.h"
#include "tablainstrucciones.h"
#include "processes/vcprocesador.h"
#include <QScopeGuard>

static VCSqlDataBaseRun *GetBase(VCProcesador const &proceso, VCMapObjeto const *pInstr)
{
    return proceso.GetBaseDatosExterna(GetParamInstruccion(pInstr, 1));
}

static void EjecutaBDCrearManejador(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szOrigen = CalculaTexto(proceso, pInstr, 3), szOpciones = CalculaTextoOpcional(proceso, pInstr, 4),
                  szServidor = CalculaTextoOpcional(proceso, pInstr, 5);
    const int nPuerto = IsEmptyParamInstruccion(pInstr, 6) ? -1 : CalculaEntero(proceso, pInstr, 6);
    if (!GetBase(proceso, pInstr))
        proceso.AddBaseDatosExterna(GetParamInstruccion(pInstr, 1), std::make_shared<VCSqlDataBaseRun>());
    GetBase(proceso, pInstr)->configure(GetParamInstruccion(pInstr, 2), szOrigen, szOpciones, szServidor, nPuerto);
}

static void EjecutaBDConectar(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szUsuario = CalculaTextoOpcional(proceso, pInstr, 2), szPassword = CalculaTextoOpcional(proceso, pInstr, 3);
    VCSqlDataBaseRun *pBase = GetBase(proceso, pInstr);
    const bool bOk = pBase && pBase->open(szUsuario, szPassword);
    QString szMensaje;
    if (!pBase) {
        szMensaje = VCProcesador::tr("El manejador de base de datos '%1' no ha sido inicializado").arg(GetParamInstruccion(pInstr, 1));
    } else if (!bOk) {
        szMensaje = pBase->getLastError();
    } else {
        const auto cierra = qScopeGuard([pBase] { pBase->close(); });
        proceso.EjecutarSubProceso(pInstr);
        szMensaje = pBase->getLastError();                // error of a command, which isn't reported elsewhere
        if (szMensaje.isEmpty())
            szMensaje = VCProcesador::tr("Conectado correctamente");
    }
    GuardaRetorno(proceso, pInstr, 4, bOk);
    GuardaRetorno(proceso, pInstr, 5, szMensaje);
}

static void EjecutaBDSql(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szComando = CalculaTexto(proceso, pInstr, 2);
    const bool bSoloAvanzar = proceso.CalculaParametroInstruccion(pInstr, 4).GetValor() > VCDecimal();
    VCSqlDataBaseRun *pBase = GetBase(proceso, pInstr);
    const bool bOk = pBase && pBase->executeSQL(szComando, bSoloAvanzar);
    GuardaRetorno(proceso, pInstr, 3, bOk ? pBase->numRows() : -1);
    if (bOk)
        proceso.EjecutarSubProceso(pInstr);
}

static void EjecutaBDRecorrerLista(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCProcesador const *pPrincipal = proceso.GetProcesadorPrincipal();
    VCSqlDataBaseRun *pBase = GetBase(proceso, pInstr);
    if (!pBase || !pBase->isActive())
        return;
    if (!pBase->isForwardOnly())                          // forward-only results can't go back
        pBase->goBeforeFirstRecord();
    while (pBase->nextRegister()) {
        const VCSqlDataBaseRun::VCPasada pasada(*pBase);
        proceso.EjecutarSubProceso(pInstr);
        if (pPrincipal->m_bFinalizar)
            return;
    }
}

static void EjecutaBDFinalizarRecorrerLista(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCSqlDataBaseRun *pBase = GetBase(proceso, pInstr);
    if (pBase && pBase->isActive())
        pBase->goAfterLastRecord();
}

// An empty text empties variables of any type; the number 0 would become "0" in a text.
static void GuardaColumna(VCProcesador &proceso, VCMapObjeto const *pInstr, QVariant const &valor)
{
    GuardaRetorno(proceso, pInstr, 3, valor.isNull() ? VCDato(QString()) : VCDato(valor));
}

static void EjecutaBDGetColumnaPorNombre(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCSqlDataBaseRun const *pBase = GetBase(proceso, pInstr);
    GuardaColumna(proceso, pInstr, pBase ? pBase->getColumn(CalculaTexto(proceso, pInstr, 2)) : QVariant());
}

static void EjecutaBDGetColumnaPorNum(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCSqlDataBaseRun const *pBase = GetBase(proceso, pInstr);
    GuardaColumna(proceso, pInstr, pBase ? pBase->getColumn(CalculaEntero(proceso, pInstr, 2)) : QVariant());
}

static void EjecutaBDGetNombreColumnaPorNum(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCSqlDataBaseRun const *pBase = GetBase(proceso, pInstr);
    GuardaRetorno(proceso, pInstr, 3, pBase ? pBase->getColumnName(CalculaEntero(proceso, pInstr, 2)) : QString());
}

static void EjecutaBDGetNumColumnas(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCSqlDataBaseRun const *pBase = GetBase(proceso, pInstr);
    GuardaRetorno(proceso, pInstr, 2, pBase ? pBase->getColumnCount() : 0);
}

static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesSql[] = {
    {EMIComandoInstruccion::BDConectar, EjecutaBDConectar},
    {EMIComandoInstruccion::BDFinalizarRecorrerLista, EjecutaBDFinalizarRecorrerLista},
    {EMIComandoInstruccion::BDGetColumnaPorNombre, EjecutaBDGetColumnaPorNombre},
    {EMIComandoInstruccion::BDGetColumnaPorNum, EjecutaBDGetColumnaPorNum},
    {EMIComandoInstruccion::BDGetNombreColumnaPorNum, EjecutaBDGetNombreColumnaPorNum},
    {EMIComandoInstruccion::BDGetNumColumnas, EjecutaBDGetNumColumnas},
    {EMIComandoInstruccion::BDRecorrerLista, EjecutaBDRecorrerLista},
    {EMIComandoInstruccion::BDCrearManejador, EjecutaBDCrearManejador},
    {EMIComandoInstruccion::BDSql, EjecutaBDSql},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesSql(aInstruccionesSql);
