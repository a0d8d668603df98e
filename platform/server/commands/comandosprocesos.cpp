// Commands that run objects of the boxes: processes, functions, searches, formulas.
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "comandosgrupos.h"
#include "formula/vcanalisisformula.h"
#include "formula/vcformula.h"
#include "model/vcgestormensajes.h"
#include "peticionfichas.h"
#include "processes/data/objetosdatos.h"
#include "processes/data/vccalculadordatos.h"
#include "processes/data/vcprocesadorlistadatos.h"
#include "processes/vcintento.h"
#include "processes/vcrunvariables.h"
#include "processes/vctransaccionexception.h"
#include "protocol/users/vuser.h"
#include "records/vcficha.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "runs/procesadoresservidor.h"
#include "runs/vcejecucion.h"
#include "runs/vcencargo.h"
#include "runs/vcsesionpropia.h"
#include "services/http/vchttprequestkorlan.h"
#include "services/http/vchttpresponse.h"
#include "vcacceso.h"
#include "vcconexion.h"
#include "vcservidor.h"
#include <QScopeGuard>
#include <QSettings>

// --- processes

// Parameter nParam is the process's identifier. The next one is "v" if the client has sent variables.
static VCEncargo LeeEncargo(VCPeticion const &peticion, int nParam, EMIOrigenDeDatos eOrigen)
{
    VCEncargo encargo {peticion.Param(nParam), eOrigen, {}, {}};
    if (eOrigen != EMIOrigenDeDatos::Ninguno)
        encargo.entrada = peticion.cargas.last();
    if (peticion.Param(nParam + 1) == QLatin1String("v"))
        encargo.variables = peticion.cargas.first();
    return encargo;
}

static void EnviaVariables(VCPeticion &peticion, int nParam, VCProcesador const &procesador)
{
    if (peticion.Param(nParam) != QLatin1String("v"))
        return;
    QByteArray variables;
    procesador.m_pRunVariables->SaveVariablesModificadas(variables);
    peticion.conexion.AddToEnvio(variables);
}

static void EnviaSalida(VCConexion &conexion, VCProcesador const *pSalida)
{
    auto const *pLista = qobject_cast<VCProcesadorLista const *>(pSalida);
    VCRegistro const *pRegistro = pSalida && !pLista ? pSalida->GetFicha()->m_pRegistro : nullptr;
    conexion.AddToEnvio(pLista ? 2 : pRegistro ? 1 : 0, 1);
    if (pLista)
        conexion.AddToEnvio(pLista->GetTabladir());
    else if (pRegistro)
        conexion.AddToEnvio(*pRegistro);
}

// Runs a process in the client's transaction. If the process is interrupted, rolls back the whole transaction, unless its
// owner does this. With bSigueSiOcupada a locked record only rolls back what the process has done.
static unsigned short EjecutaEnPrestada(VCEjecucion &ejecucion, VCProcesador &procesador, VCTransaccionPtr const &pTransaccion)
{
    ejecucion.Presta(pTransaccion);
    procesador.m_nTransaccion = pTransaccion->nNumero;
    const std::function<bool()> vuelve = pTransaccion->bSigueSiOcupada ? ejecucion.MarcaTransaccion(pTransaccion->nNumero) : nullptr;
    const auto deshace = [&] {
        if (pTransaccion->eFin == VCTransaccion::Abierta)
            ejecucion.m_servidor.m_fichas.Deshace(pTransaccion, VCTransaccion::Deshecha);
        pTransaccion->bPerdida = true;       // the client may continue with it: its commit must fail
        return pTransaccion->GetCodigo();
    };
    try {
        const unsigned short nError = VCEncargo::Ejecuta(ejecucion, procesador);
        return pTransaccion->eFin != VCTransaccion::Abierta || procesador.EstaSinFondo() ? deshace() : nError;
    } catch (VCTransaccionException const &fin) {
        return vuelve && fin.m_nError == eFichaBloqueada && vuelve() ? static_cast<unsigned short>(eFichaBloqueada) : deshace();
    } catch (...) {
        if (!pTransaccion->bRevocada)        // otherwise its owner rolls it back, or a part of it
            deshace();
        throw;
    }
}

template <EMIOrigenDeDatos eOrigen> static unsigned short EjecutaProceso(VCPeticion &peticion)
{
    std::optional<VCEnTransaccion> transaccion;
    if (peticion.Param(0).toUInt(nullptr, 16) != 0 && transaccion.emplace(peticion, peticion.Param(0)).m_nError != eBien)
        return transaccion->m_nError;
    VCEjecucion ejecucion(peticion);
    ejecucion.MarcaLoFirme([&] { peticion.conexion.GuardaFirme(); }, [&] { peticion.conexion.OlvidaFirme(); });
    VCProcesadorDestroyer pProcesador;
    unsigned short nError = LeeEncargo(peticion, 1, eOrigen).Prepara(ejecucion, pProcesador);
    bool bFirme = false;
    if (nError == eBien) {
        nError = transaccion ? EjecutaEnPrestada(ejecucion, *pProcesador, transaccion->m_pTransaccion)
                             : VCEncargo::Ejecuta(ejecucion, *pProcesador);
        bFirme = pProcesador->DejaAlgoFirme();
    }
    if (nError != eBien)
        return ejecucion.Explica(nError, bFirme);
    ejecucion.CuentaMensajes(bFirme);
    peticion.conexion.AddToEnvio(pProcesador->m_datoRetorno);
    EnviaVariables(peticion, 2, *pProcesador);
    EnviaSalida(peticion.conexion, pProcesador->m_pProcesadorSalida.get());
    return eBien;
}

template <EMIOrigenDeDatos eOrigen> static unsigned short EncolaProceso(VCPeticion &peticion)
{
    if (!peticion.EsDeSuFamilia(peticion.Param(2)))
        return eNoAutorizado;
    const VCEncargo encargo = LeeEncargo(peticion, 0, eOrigen);
    VCEjecucion ejecucion(peticion);
    VCProcesadorDestroyer pProcesador;
    if (const unsigned short nError = encargo.Prepara(ejecucion, pProcesador))           // invalid input: refused now, not later
        return nError;
    VCSesion const &sesion = *peticion.pSesion;
    peticion.servidor.m_colas.Encola({sesion.nFamilia, sesion.nNumero, sesion.nUsuario, sesion.nInstancia, 0}, encargo,
                                     [&peticion] { peticion.conexion.GuardaRespuesta(); });
    return eBien;
}

// --- functions

// True: the client asks which version the server has. For this it needs no user account. The four parameters are
// settings of both the server and the client.
static bool EsFuncionVersion(VCPeticion const &peticion, QString *pszVersion = nullptr)
{
    const QSettings ajustes(peticion.servidor.m_almacen.GetSenda(QStringLiteral("server.ini")), QSettings::IniFormat);
    const auto ajuste = [&ajustes](const char *pszNombre) { return ajustes.value(QLatin1String(pszNombre)).toString(); };
    if (pszVersion)
        *pszVersion = ajustes.value(QStringLiteral("version/answer"), QStringLiteral("23.1.3.16018")).toString();
    const QString szFuncion = ajuste("version/function");
    return !szFuncion.isEmpty() && peticion.Param(0) == ajuste("version/instance") && peticion.Param(1) == szFuncion
        && peticion.Param(2) == ajuste("version/user")
        && peticion.Param(3) == QLatin1String(EncriptaPassword(ajuste("version/password")));
}

// Finds the instance by its identifier, otherwise by the alias of its box.
static VCInstanciaServidor const *InstanciaDeFuncion(VCPeticion const &peticion)
{
    VCInstanciaServidor const *pPorAlias = nullptr;
    const VCIdentificadorPrimario id(peticion.Param(0));
    const QReadLocker versiones(&peticion.servidor.m_cerrojoVersiones);
    for (VCInstanciaServidor const &instancia : peticion.pCatalogo->m_instancias) {
        if (VCIdentificadorPrimario(instancia.szIdentificador) == id)
            return &instancia;
        VCMapCaja const *pCaja = GetEstibador()->GetCaja(instancia.szCaja);
        if (!pPorAlias && pCaja && VCIdentificadorPrimario(pCaja->m_szAlias) == id)
            pPorAlias = &instancia;
    }
    return pPorAlias;
}

static unsigned short PuedeFuncionRemota(VCPeticion &peticion)
{
    if (EsFuncionVersion(peticion))
        return eBien;
    const VCResultadoLogin login = CompruebaLogin(peticion.servidor.m_almacen, peticion.Param(2), peticion.Param(3).toLatin1(),
                                                  peticion.conexion.EsDeEstaCuenta());
    if (login.nError != eBien)
        return login.nError;
    VCInstanciaServidor const *pInstancia = InstanciaDeFuncion(peticion);
    if (!pInstancia)
        return eInstanciaDesconocida;
    peticion.nUsuario = login.nUsuario;
    return peticion.pCatalogo->PuedeInstancia(login.nUsuario, *pInstancia) ? eBien : eNoAutorizado;
}

static unsigned short FuncionRemota(VCPeticion &peticion)
{
    if (peticion.nUsuario == 0) {
        QString szVersion;
        EsFuncionVersion(peticion, &szVersion);
        peticion.conexion.AddToEnvio(VCDato(szVersion));
        return eBien;
    }
    QList<VCDato> argumentos;
    for (int i = 0; i < peticion.cargas.size(); i++) {
        argumentos.append(VCDato());
        peticion.LeeCarga(i, argumentos.last());
    }
    VCInstanciaServidor const *pInstancia = InstanciaDeFuncion(peticion);
    const auto pSesion = pInstancia ? VCSesionPropia::Abre(peticion.servidor, peticion.nUsuario, *pInstancia) : nullptr;
    if (!pSesion)
        return eCajaDesconocida;
    const QReadLocker versiones(&peticion.servidor.m_cerrojoVersiones);
    VCEjecucion ejecucion(peticion.servidor, pSesion->m_pSesion, pSesion->m_clave, &peticion.conexion);
    VCMapObjeto const *pFuncion = ejecucion.GetObjeto(EMITipoMapObjeto::Funcion, peticion.Param(1));
    if (!pFuncion || !pFuncion->TieneEstilo(VCMapObjeto::EjecutableRemoto))
        return eProcesoNoEjecutable;
    const VCProcesadorDestroyer pProcesador(PreparaFuncion(ejecucion, pFuncion, argumentos));
    const unsigned short nError = VCEncargo::Ejecuta(ejecucion, *pProcesador);
    peticion.conexion.Anuncia(pProcesador->DejaAlgoFirme() ? nPorcentajeFirme : nPorcentajeSinRastro);
    peticion.conexion.AddToEnvio(pProcesador->m_datoRetorno);
    return nError;
}

// --- searches and formulas

static unsigned short EjecutaBusquedaPedida(VCPeticion &peticion)
{
    if (!peticion.EsDeSuFamilia(peticion.Param(2)))
        return eNoAutorizado;
    VCEjecucion ejecucion(peticion);
    VCMapObjeto const *pBusqueda = ejecucion.GetObjeto(EMITipoMapObjeto::Busqueda, peticion.Param(0));
    if (!pBusqueda)
        return eBusquedaNoHecha;
    const VCProcesadorDestroyer pContexto(ejecucion.CreaProcesadorSinOrigen(pBusqueda));
    const QByteArray variables = peticion.cargas.value(0);
    if (!variables.isEmpty() && !pContexto->m_pRunVariables->LoadVariablesModificadas(variables))
        throw VCCargaCorrupta();
    ejecucion.m_pPedido = pBusqueda;
    ejecucion.Empieza();
    const VCProcesadorDestroyer pLista(EjecutarBusqueda(pBusqueda, *pContexto));
    if (!pLista)
        return eBusquedaNoHecha;
    EnviaVariables(peticion, 1, *pContexto);
    peticion.conexion.AddToEnvio(static_cast<VCProcesadorLista &>(*pLista).GetTabladir());
    return eBien;
}

// Checks a formula whose text a client has sent. If the formula uses more than the data of the application
// (a script, a library, another server, objects of other boxes, formulas in fields), a box that the
// program has open must contain the same formula.
static bool EsFormulaAdmitida(VCEjecucion &ejecucion, VCFormula const &formula)
{
    const auto ajeno = [&ejecucion](VCNombreFormula const &nombre) {
        if (nombre.eClase == VCNombreFormula::Libreria || nombre.eClase == VCNombreFormula::Remota)
            return true;
        QString szCaja;
        VCIdentificadorPrimario id;
        nombre.ref.Partir(szCaja, id);
        return !szCaja.isEmpty() && !ejecucion.Alcanza(szCaja);
    };
    const auto dinamico = [](VCPasoFormula const &paso) {            // the text of a field may also come from the client
        return paso.ePaso == VCPasoFormula::FuncionCampo && (paso.nDato & 255) == VCCalculador::eCalcDynamicFormula;
    };
    VCAnalisisFormula const &analisis = formula.GetAnalisis();
    if (formula.GetClase() != VCFormula::eScript && std::none_of(analisis.m_nombres.begin(), analisis.m_nombres.end(), ajeno)
        && std::none_of(analisis.m_pasos.begin(), analisis.m_pasos.end(), dinamico))
        return true;
    QList<qint32> const &instancias = ejecucion.GetInstancias();
    return std::any_of(instancias.begin(), instancias.end(), [&](qint32 nInstancia) {
        return ejecucion.m_servidor.m_almacen.Valor(QStringLiteral("SELECT instr(bytes, ?) FROM cajas WHERE caja = ?"),
                                                    {ImagenKrtl(formula.GetFormula()),
                                                     ejecucion.m_pCatalogo->m_instancias.value(nInstancia).szCaja})
            .toBool();
    });
}

static unsigned short CalculaFormulaLista(VCPeticion &peticion)
{
    auto pFichas = std::make_unique<VCTabladir>();
    peticion.LeeCarga(0, *pFichas);
    const VCTablaPtr pTabla = Tabla(peticion, 0);
    if (!pTabla)
        return eTablaDesconocida;
    VCEjecucion ejecucion(peticion);
    const VCFormula formula(QString::fromUtf8(peticion.Param(1).toLatin1()));
    if (!EsFormulaAdmitida(ejecucion, formula))
        return eNoAutorizado;
    const std::unique_ptr<VCProcesadorLista> pLista(VCProcesadorListaDatos::CreaCon(ejecucion.CreaFicha(pTabla->pTabla->GetFullID()), std::move(pFichas)));
    const int nModo = peticion.Param(2).toInt();
    if (nModo < VCProcesadorLista::eSuma || nModo > VCProcesadorLista::eMinimo)
        return eErrorOperacion;
    ejecucion.Empieza();
    // Checks the formula first, so that an error is reported once, not for each record.
    if (QString szError; !pLista->m_pCalculador->Verificar(formula, szError)) {
        VCCalculador::SendMensajeErrorFormula(szError);
        return ejecucion.Explica(eProcesoNoEjecutable, false);
    }
    VCDato resultado;
    const VCIntento intento;                              // ends the calculation at a record without a value
    try {
        pLista->CalcularFormulaLista(formula, VCProcesadorLista::EModoCalculo(nModo), resultado);
    } catch (VCTransaccionException const &) {
        VCCalculador::SendMensajeErrorFormula(intento.GetMotivo());
        return ejecucion.Explica(eProcesoNoEjecutable, false);
    }
    peticion.conexion.AddToEnvio(resultado);
    return eBien;
}

// --- HTTP requests that a client has received

static constexpr quint32 nMaximoPeticionHttp = 64u << 20;

static unsigned short SirveHttp(VCPeticion &peticion)
{
    VCHttpRequestKorlan request(nullptr);
    VCHttpResponse response(nullptr);
    QByteArray imagen;
    if (!ExpandeKrtl(peticion.cargas.first(), imagen, nMaximoPeticionHttp) || !LeeImagenKrtl(imagen, request))
        throw VCCargaCorrupta();
    VCEjecucion ejecucion(peticion);
    ejecucion.MarcaLoFirme([&] { peticion.conexion.GuardaFirme(); }, [&] { peticion.conexion.OlvidaFirme(); });
    const VCProcesadorDestroyer pProcesador(CreaProcesadorHttp(ejecucion, request, response));
    request.m_pCaja = GetEstibador()->GetCaja(Instancia(peticion).szCaja);
    request.m_pProcesador = pProcesador.get();
    ejecucion.Empieza();
    request.Procesar(&response, QString());
    peticion.conexion.AddToEnvio(response);
    return eBien;
}

static constexpr unsigned eLargo = eNoSeEspera | eAvanza;

const VCFilaComando _aComandosProcesos[] = {
    {46, "l", FuncionRemota, 1, eSinVersiones | eLargo, PuedeFuncionRemota},
    {47, "v", EjecutaProceso<EMIOrigenDeDatos::Ninguno>, 1, eGuardaRespuesta | eLargo},
    {48, "vb", EjecutaProceso<EMIOrigenDeDatos::Ficha>, 1, eGuardaRespuesta | eLargo},
    {49, "vb", EjecutaProceso<EMIOrigenDeDatos::Lista>, 1, eGuardaRespuesta | eLargo},
    {59, "v", EncolaProceso<EMIOrigenDeDatos::Ninguno>, 0, eGuardaRespuesta},
    {60, "vb", EncolaProceso<EMIOrigenDeDatos::Ficha>, 0, eGuardaRespuesta},
    {61, "vb", EncolaProceso<EMIOrigenDeDatos::Lista>, 0, eGuardaRespuesta},
    {62, "v", EjecutaBusquedaPedida, 0, eLargo},
    {63, "b", CalculaFormulaLista, 0, eLargo},
    {64, "b", SirveHttp, -1, eGuardaRespuesta | eLargo, ExigeInstancia},
};
const int _nComandosProcesos = int(std::size(_aComandosProcesos));
