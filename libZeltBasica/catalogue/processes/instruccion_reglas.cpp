// Finds the choices for the parameters of an instruction, and the data that it and its nested instructions work on.
#include "catalogue/processes/instruccion_reglas.h"
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/views/alternadorlista.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/forms/control.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "catalogue/processes/instruccion.h"
#include "catalogue/integration/intercomunicador.h"
#include "catalogue/reglas.h"
#include "catalogue/data/variable.h"
#include "model/values/vcenumlist.h"
#include "script/io/vcsqldatabaserun.h"
#include <QTextCodec>

using namespace ParametroInstruccion;
using EComando = EMIComandoInstruccion;

static EMIParametroInstruccion GetParametro(VCMapObjeto const *pInstr, int n)
{
    return GetParametroInstruinfo(GetComandoInstruccion(pInstr), n);
}

// --- Names that instructions give to the objects they create -----------------------------------------------------------

// Returns the first instruction of an object that acepta() accepts, including nested ones; null if there is none.
template <typename Acepta>
static VCMapObjeto *BuscaInstruccion(VCMapObjeto const *pObjeto, Acepta acepta)
{
    if (VCContenedorMapObjetos::Sublista const *pInstrucciones = pObjeto->GetSublista(EMITipoMapObjeto::Instruccion)) {
        for (VCMapObjeto *pInstr : *pInstrucciones) {
            if (acepta(pInstr))
                return pInstr;
            if (VCMapObjeto *pInterior = BuscaInstruccion(pInstr, acepta))
                return pInterior;
        }
    }
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Instruccion)
        return nullptr;
    for (int i = 0; i < VCMapObjeto::GetNumeroTiposSubObjetos(pObjeto->GetTipo()); i++) {
        const EMITipoMapObjeto eHijo = VCMapObjeto::GetTipoSubObjeto(pObjeto->GetTipo(), i);
        if (eHijo == EMITipoMapObjeto::Instruccion || !VCMapObjeto::EsSubObjetoDelObjeto(eHijo, EMITipoMapObjeto::Instruccion))
            continue;
        QList<VCMapObjeto const *> hijos;
        pObjeto->GetObjetos(eHijo, hijos);
        for (VCMapObjeto const *pHijo : qAsConst(hijos)) {
            if (VCMapObjeto *pInstr = BuscaInstruccion(pHijo, acepta))
                return pInstr;
        }
    }
    return nullptr;
}

// Returns the parameter that defines the names from which eElegido chooses one; Ninguno for other parameters.
static EMIParametroInstruccion GetParametroQueNombra(EMIParametroInstruccion eElegido)
{
    switch (eElegido) {
    case hBD: return nBD;
    case hCesta: return nCesta;
    case hFicha: return nFicha;
    case hFichero: return nFichero;
    case hObjeto: return nObjeto;
    case hInterprete: return nInterprete;
    default: return ParametroInstruccion::Ninguno;
    }
}

static QString GetNombreDado(VCMapObjeto const *pInstr, EMIParametroInstruccion eNombra)
{
    for (int n = 1; n <= MaxParametrosInstruccion; n++) {
        if (GetParametro(pInstr, n) == eNombra)
            return GetParamInstruccion(pInstr, n);
    }
    return QString();
}

static VCMapObjeto *BuscaQuienNombra(VCMapObjeto const *pInstr, EMIParametroInstruccion eNombra, QString const &szNombre)
{
    if (szNombre.isEmpty())
        return nullptr;
    return BuscaInstruccion(pInstr->GetObjetoPrincipal(),
                            [&](VCMapObjeto const *pOtra) { return GetNombreDado(pOtra, eNombra) == szNombre; });
}

// --- Objects that parameters refer to ----------------------------------------------------------------------------------

static VCIdentificadorRef GetReferencia(VCMapObjeto const *pInstr, int n)
{
    VCIdentificadorRef id;
    id.SetID(GetParamInstruccion(pInstr, n));
    return id;
}

static VCMapObjeto *GetObjetoReferencia(VCMapObjeto const *pInstr, int n)
{
    const EMITipoMapObjeto eRefiere = _apParametrosInstruccion[GetParametro(pInstr, n)].eRefiere;
    return eRefiere == EMITipoMapObjeto::Ninguno ? nullptr : GetEstibador()->GetObjeto(eRefiere, GetReferencia(pInstr, n));
}

static VCMapObjeto *GetObjetoTotal(VCMapObjeto const *pInstr, int n)
{
    VCIdentificadorTotal id;
    return id.SetIDCompuesto(GetParamInstruccion(pInstr, n)) ? id.GetMapObjeto() : nullptr;
}

// Returns the object for which the handle in parameter 1 was created.
static VCMapObjeto *GetObjetoManejado(VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pCrea = BuscaQuienNombra(pInstr, nObjeto, GetParamInstruccion(pInstr, 1));
    return pCrea ? GetObjetoTotal(pCrea, 2) : nullptr;
}

// Returns the view in the control that parameter 1 names. Without a control returns the main object.
static VCMapObjeto const *GetVista(VCMapObjeto const *pInstr)
{
    QList<VCMapObjeto const *> objetos;
    VCMapObjeto const *pVista = pInstr->GetObjetoPrincipal()->ObtenerObjetosFromIdCompuestoControl(GetParamInstruccion(pInstr, 1), objetos);
    return pVista && pVista->GetTipo() == EMITipoMapObjeto::Control ? GetMapObjetoPVCFinalControl(pVista) : pVista;
}

static VCMapObjeto const *GetTablaParametros(VCMapObjeto const *pInstr)
{
    VCIdentificadorRef tabla;
    GetTablaPropiedadInstruccion(1, const_cast<VCMapObjeto *>(pInstr), tabla);
    return tabla.IsEmpty() ? nullptr : GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla);
}

// Returns the object whose children the parameter refers to by their identifier; null if it is missing.
static VCMapObjeto const *GetContenedor(VCMapObjeto const *pInstr, EMIParametroInstruccion eParametro)
{
    VCMapObjeto const *pPrincipal = pInstr->GetObjetoPrincipal();
    switch (eParametro) {
    case iCampo:
    case iCampoTabla:
    case iPuntero:
    case iIndice:
    case iPlural: return GetTablaParametros(pInstr);
    case iVarObjeto: return GetObjetoManejado(pInstr);
    case iVarVista: return GetVista(pInstr);
    case iSubcontrol:
        return pPrincipal->GetObjeto(EMITipoMapObjeto::Control, VCIdentificadorPrimario(GetParamInstruccion(pInstr, 1)));
    case iDock: {
        VCMapCaja const *pCaja = pInstr->GetCaja();
        return pCaja ? pCaja->GetObjeto(EMITipoMapObjeto::Marco, VCIdentificadorPrimario("AUTOEXEC")) : nullptr;
    }
    default: return pPrincipal;
    }
}

VCMapObjeto *GetObjetoPropiedadInstruccion(int n, VCMapObjeto const *pInstr)
{
    const EMIParametroInstruccion eParametro = GetParametro(pInstr, n);
    VCParametroInstruinfo const &info = _apParametrosInstruccion[eParametro];
    switch (info.eDato) {
    case EMITipoDeDato::Referencia: return GetObjetoReferencia(pInstr, n);
    case EMITipoDeDato::IdentificadorTotal: return GetObjetoTotal(pInstr, n);
    case EMITipoDeDato::Identificador: {
        VCMapObjeto const *pContenedor = GetContenedor(pInstr, eParametro);
        const VCIdentificadorPrimario id(GetParamInstruccion(pInstr, n));
        if (!pContenedor)
            return nullptr;
        return eParametro == iPlural ? BuscaHistorico(pContenedor, id, pInstr) : pContenedor->GetObjeto(info.eRefiere, id);
    }
    case EMITipoDeDato::Texto: return eParametro == hCesta ? GetObjetoReferencia(pInstr, n) : nullptr;
    default: return nullptr;
    }
}

// --- Data that instructions work on ------------------------------------------------------------------------------------

// Limits the recursion: a copy of a record can be made inside the block that works on this
// copy, so that its table depends on itself.
static constexpr int nVueltasMaximas = 50;

static EMIOrigenDeDatos GetOrigen(VCMapObjeto *pInstr, VCIdentificadorRef &tabla, int nVueltas);

static void GetTablaFichaMemoria(VCMapObjeto const *pInstr, VCIdentificadorRef &tabla, int nVueltas)
{
    VCMapObjeto *pCrea = BuscaQuienNombra(pInstr, nFicha, GetParamInstruccion(pInstr, 1));
    if (pCrea && GetComandoInstruccion(pCrea) == EComando::CrearNuevaFichaMemoria)
        tabla = GetReferencia(pCrea, 2);
    else if (pCrea && nVueltas < nVueltasMaximas)
        GetOrigen(pCrea, tabla, nVueltas + 1);
}

static void GetTablaCesta(VCMapObjeto const *pInstr, VCIdentificadorRef &tabla)
{
    if (VCMapObjeto const *pCrea = BuscaQuienNombra(pInstr, nCesta, GetParamInstruccion(pInstr, 1)))
        tabla = GetReferencia(pCrea, 1);
    else if (VCMapObjeto const *pCesta = GetObjetoReferencia(pInstr, 1))
        tabla = GetIDTablaAsociada(pCesta);
}

static EMIOrigenDeDatos GetDestino(VCMapObjeto *pInstr, VCIdentificadorRef &tabla, int nVueltas)
{
    using B = EMICuerpoInstruccion;
    const B eCuerpo = GetInstruinfo(GetComandoInstruccion(pInstr)).eCuerpo;
    tabla = VCIdentificadorRef();
    switch (eCuerpo) {
    case B::Ninguno:
    case B::Mismo: return EMIOrigenDeDatos::Ninguno;
    case B::Ficha:
    case B::Lista: GetOrigen(pInstr, tabla, nVueltas); break;
    case B::FichaTabla2: tabla = GetReferencia(pInstr, 2); break;
    case B::ListaTabla1: tabla = GetReferencia(pInstr, 1); break;
    case B::FichaMemoria: GetTablaFichaMemoria(pInstr, tabla, nVueltas); break;
    case B::ListaCesta: GetTablaCesta(pInstr, tabla); break;
    case B::ListaIndiceComplejo:
        if (VCMapObjeto const *pIndice = GetObjetoReferencia(pInstr, 1))
            tabla = GetTablaBusquedasIndiceComplejo(pIndice);
        break;
    case B::FichaPuntero:
    case B::ListaPuntero:
    case B::ListaPlural: {
        VCIdentificadorRef origen;
        GetOrigen(pInstr, origen, nVueltas);
        VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, origen);
        const VCIdentificadorPrimario id(GetParamInstruccion(pInstr, 1));
        if (!pTabla)
            break;
        const bool bPlural = eCuerpo == B::ListaPlural;
        if (VCMapObjeto const *pEnlace = bPlural ? BuscaHistorico(pTabla, id, pInstr) : pTabla->GetObjeto(EMITipoMapObjeto::Campo, id))
            tabla = bPlural ? GetIDTablaHistorico(pEnlace) : GetIDTablaEnlazada(pEnlace);
        break;
    }
    case B::FichaDestino1:
    case B::ListaDestino1:
        if (VCMapObjeto const *pObjeto = GetObjetoReferencia(pInstr, 1))
            pObjeto->GetDestino(tabla);
        break;
    case B::FichaVista:
    case B::ListaVista:
        if (VCMapObjeto const *pVista = GetVista(pInstr))
            tabla = GetIDTablaAsociada(pVista);
        break;
    case B::DestinoProceso: {
        VCMapObjeto const *pProceso = GetObjetoReferencia(pInstr, 1);
        return pProceso ? pProceso->GetDestino(tabla) : EMIOrigenDeDatos::Ninguno;
    }
    case B::DestinoObjeto: {
        VCMapObjeto const *pObjeto = GetObjetoManejado(pInstr);
        return pObjeto ? pObjeto->GetDestino(tabla) : EMIOrigenDeDatos::Ninguno;
    }
    case B::OrigenVista: {
        VCMapObjeto const *pVista = GetVista(pInstr);
        return pVista ? pVista->GetOrigen(tabla) : EMIOrigenDeDatos::Ninguno;
    }
    }
    return eCuerpo < B::Lista ? EMIOrigenDeDatos::Ficha : EMIOrigenDeDatos::Lista;
}

// Returns the data that an instruction works on: those of the nearest block around it that has data of its own, else those
// of the process, else those of the main object.
static EMIOrigenDeDatos GetOrigen(VCMapObjeto *pInstr, VCIdentificadorRef &tabla, int nVueltas)
{
    for (VCMapObjeto *pBloque = GetInstruccionPadreInstruccion(pInstr); pBloque; pBloque = GetInstruccionPadreInstruccion(pBloque)) {
        if (const EMIOrigenDeDatos eOrigen = GetDestino(pBloque, tabla, nVueltas); eOrigen != EMIOrigenDeDatos::Ninguno)
            return eOrigen;
    }
    tabla = VCIdentificadorRef();
    VCMapObjeto *pProceso = GetProcesoInstruccion(pInstr), *pPrincipal = pInstr->GetObjetoPrincipal();
    if (pProceso->GetTipo() == EMITipoMapObjeto::Instruccion)
        return EMIOrigenDeDatos::Ninguno;                  // an instruction without a process
    const EMIOrigenDeDatos eOrigen = pProceso->GetOrigen(tabla);
    return eOrigen == EMIOrigenDeDatos::Ninguno && pPrincipal != pProceso ? pPrincipal->GetOrigen(tabla) : eOrigen;
}

EMIOrigenDeDatos GetOrigenInstruccion(VCMapObjeto *pInstr, VCIdentificadorRef &tabla)
{
    return GetOrigen(pInstr, tabla, 0);
}

EMIOrigenDeDatos GetDestinoInstruccion(VCMapObjeto *pInstr, VCIdentificadorRef &tabla)
{
    return GetDestino(pInstr, tabla, 0);
}

void GetTablaPropiedadInstruccion(int, VCMapObjeto *pInstr, VCIdentificadorRef &tabla)
{
    switch (GetComandoInstruccion(pInstr)) {
    case EComando::APIKORGetCampoNombrePorID:
    case EComando::APIKORGetNumeroCampoPorID:
    case EComando::CargarLista: tabla = GetReferencia(pInstr, 1); break;
    default: GetOrigen(pInstr, tabla, 0);
    }
}

bool GetPermiteComandoInstruccion(VCMapObjeto *pInstr, EMIComandoInstruccion eComando)
{
    VCIdentificadorRef tabla;
    if (GetGrupoInstrucciones(eComando) == EINGruposInstrucciones::Pendientes
        || !AceptaOrigenComandoInstruccion(eComando, GetOrigenInstruccion(pInstr, tabla)))
        return false;
    VCMapObjeto const *pPrincipal = pInstr->GetObjetoPrincipal();
    switch (eComando) {
    case EComando::AddFichaSalida: return pPrincipal->GetDestino(tabla) != EMIOrigenDeDatos::Ninguno;
    case EComando::AddListaSalida: return pPrincipal->GetDestino(tabla) == EMIOrigenDeDatos::Lista;
    case EComando::InterfazActivarSubcontrol:
    case EComando::InterfazEstaActivoSubcontrol:
    case EComando::InterfazEjecutarManejadorEvento:
    case EComando::InterfazHabilitarSubcontrol:
    case EComando::InterfazEstaHabilitadoSubcontrol:
        return pPrincipal->EsAparcable() || pPrincipal->GetTipo() == EMITipoMapObjeto::Marco;
    default: return true;
    }
}

// --- Choices -----------------------------------------------------------------------------------------------------------

// Converts a stored parameter to a value as in its list of choices. TextoDeValor() converts it back.
static QVariant ValorDeTexto(EMITipoDeDato eDato, QString const &szTexto)
{
    switch (eDato) {
    case EMITipoDeDato::Identificador: return QVariant::fromValue(VCIdentificadorPrimario(szTexto));
    case EMITipoDeDato::Referencia: {
        VCIdentificadorRef id;
        id.SetID(szTexto);
        return QVariant::fromValue(id);
    }
    case EMITipoDeDato::IdentificadorTotal: {
        VCIdentificadorTotal id;
        id.SetIDCompuesto(szTexto);
        return QVariant::fromValue(id);
    }
    case EMITipoDeDato::Entero8:
    case EMITipoDeDato::Natural8: return szTexto.toInt();
    default: return szTexto;
    }
}

static QString TextoDeValor(EMITipoDeDato eDato, QVariant const &valor)
{
    QString szTexto;
    switch (eDato) {
    case EMITipoDeDato::Identificador: return valor.value<VCIdentificadorPrimario>().GetTexto();
    case EMITipoDeDato::Referencia: return valor.value<VCIdentificadorRef>().GetTexto();
    case EMITipoDeDato::IdentificadorTotal: valor.value<VCIdentificadorTotal>().GetIDCompuesto(szTexto); return szTexto;
    default: return valor.toString();
    }
}

static void AddItemsComandos(VCMapObjeto const *pInstr, VCEnumList &lista)
{
    const int nPropio = int(GetComandoInstruccion(pInstr));
    for (int n = 0; n < NumeroComandosInstruccion; n++) {
        if (n == nPropio || GetGrupoInstrucciones(EComando(n)) != EINGruposInstrucciones::Pendientes)
            lista.addItem(GetDescripcionComandoInstruccion(EComando(n)), n);
    }
}

static void AddItemsNombresDados(VCMapObjeto const *pInstr, EMIParametroInstruccion eNombra, VCEnumList &lista)
{
    BuscaInstruccion(pInstr->GetObjetoPrincipal(), [&](VCMapObjeto const *pOtra) {
        const QString szNombre = GetNombreDado(pOtra, eNombra);
        if (!szNombre.isEmpty() && !lista.m_aValores.contains(szNombre))
            lista.addItem(szNombre, szNombre);
        return false;
    });
}

static void AddItemsTextos(QStringList const &aszTextos, VCEnumList &lista)
{
    for (QString const &szTexto : aszTextos)
        lista.addItem(szTexto, szTexto);
}

static void AddItemsTexto(VCMapObjeto const *pInstr, EMIParametroInstruccion eParametro, VCEnumList &lista)
{
    VCMapCaja const *pCaja = pInstr->GetCaja();
    if (const EMIParametroInstruccion eNombra = GetParametroQueNombra(eParametro); eNombra != ParametroInstruccion::Ninguno)
        AddItemsNombresDados(pInstr, eNombra, lista);
    if (eParametro == hCesta && pCaja) {
        VCEnumList cestas;
        AddItemsObjetosCaja(pInstr, EMITipoMapObjeto::Cesta, cestas, {}, false);
        for (int i = 0; i < cestas.m_aValores.size(); i++)
            lista.addItem(cestas.m_aszTextos[i], cestas.m_aValores[i].value<VCIdentificadorRef>().GetTexto());
    } else if (eParametro == tDriver) {
        VCSqlDataBaseRun::GetAllDriverList(lista);
    } else if (eParametro == tCodec) {
        for (QByteArray const &baCodec : QTextCodec::availableCodecs())
            lista.addItem(QString::fromLatin1(baCodec), QString::fromLatin1(baCodec));
    } else if (eParametro == tPaleta && pCaja) {
        VCGestorPaletas paletas;
        pCaja->CargaGestorAllPaletasUid(paletas);
        AddItemsTextos(paletas.m_mapPaletas.keys(), lista);
    } else if (eParametro == tFuente && pCaja) {
        QMap<QString, QFont> fuentes;
        pCaja->CargaAllDefinesFontUid(fuentes);
        AddItemsTextos(fuentes.keys(), lista);
    }
}

static void AddItemsObjeto(VCMapObjeto const *pInstr, VCEnumList &lista)
{
    VCMapObjeto const *pVista = GetComandoInstruccion(pInstr) == EComando::InterfazCambiarVistaAlternador ? GetVista(pInstr) : nullptr;
    if (pVista && pVista->GetTipo() == EMITipoMapObjeto::AlternadorLista) {
        QList<VCIdentificadorTotal> ids;
        QList<VCMapObjeto const *> objetos;
        GetIdObjetosAlternadorLista(pVista, ids);
        for (VCIdentificadorTotal const &id : qAsConst(ids)) {
            if (VCMapObjeto const *pObjeto = id.GetMapObjeto())
                objetos.append(pObjeto);
        }
        AddItemsIdTotal(objetos, lista);
    } else if (VCMapCaja const *pCaja = pInstr->GetCaja(); pCaja && GetComandoInstruccion(pInstr) == EComando::CrearManejadorObjeto) {
        pCaja->GetAllObjetosManejadorCreable(lista, false);
    }
}

// Lists the parameters of the protocol's client function.
static void AddItemsParametrosFuncion(VCMapObjeto const *pInstr, VCEnumList &lista)
{
    VCMapObjeto const *pProtocolo = GetObjetoReferencia(pInstr, 1);
    VCMapObjeto const *pFuncion = pProtocolo ? GetIntercomunicadorProtocoloTCP(pProtocolo, EMITipoIntercomunicador::Cliente) : nullptr;
    QList<VCIdentificadorPrimario> variables;
    if (pFuncion)
        GetIdVariablesIntercomunicador(pFuncion, variables);
    for (VCIdentificadorPrimario const &variable : qAsConst(variables))
        lista.addItem(variable.GetTexto(), QVariant::fromValue(variable));
}

static VCFiltroObjeto GetFiltro(EMIParametroInstruccion eParametro)
{
    if (eParametro == iPuntero)
        return EsCampoDeMaestro;
    if (eParametro == iContenedor)
        return [](VCMapObjeto const *pControl) { return EsTipoContenedorFormulariosControl(pControl); };
    if (eParametro == vArray)
        return [](VCMapObjeto const *pVariable) { return GetArrayVariable(pVariable); };
    if (const int nTipo = _apParametrosInstruccion[eParametro].nDeclara; nTipo != VCParametroInstruinfo::NoDeclara) {
        return [nTipo, bArray = eParametro == vPuertos](VCMapObjeto const *pVariable) {
            return int(GetTipoVariable(pVariable)) == nTipo && GetArrayVariable(pVariable) == bArray;
        };
    }
    return {};
}

// Adds the stored value to the choices if it is missing there, for example because its box isn't loaded: editors write back
// what they show. Leaves out values that depend on parameter 1 and are no longer valid for it.
static void AddValorGuardado(VCMapObjeto const *pInstr, int n, EMIParametroInstruccion eParametro, VCEnumList &lista)
{
    const EMITipoDeDato eDato = _apParametrosInstruccion[eParametro].eDato;
    const QString szGuardado = GetParamInstruccion(pInstr, n);
    const bool bDependiente = eParametro == iCampoTabla || eParametro == iSubcontrol
        || (eParametro == iIndice && GetComandoInstruccion(pInstr) == EComando::CargarLista);
    if (szGuardado.isEmpty() || (bDependiente && GetContenedor(pInstr, eParametro)))
        return;
    for (QVariant const &valor : qAsConst(lista.m_aValores)) {
        if (TextoDeValor(eDato, valor) == szGuardado)
            return;
    }
    lista.addItem(szGuardado, ValorDeTexto(eDato, szGuardado));
}

void GetItemsPropiedadInstruccion(int n, VCMapObjeto *pInstr, VCEnumList &lista)
{
    if (n == FilaInstruccion::Comando)
        AddItemsComandos(pInstr, lista);
    const EMIParametroInstruccion eParametro = GetParametro(pInstr, n);
    VCParametroInstruinfo const &info = _apParametrosInstruccion[eParametro];
    if (eParametro == lParametros)
        AddItemsParametrosFuncion(pInstr, lista);
    if (info.eEditor == EMITipoEditor::Indicadores) {
        for (int i = 0; i < info.pTextos->nTextos; i++)
            lista.addItem(info.pTextos->Texto(i), 1 << i);
        return;
    }
    const bool bElegible = info.eDato == EMITipoDeDato::Identificador || info.eDato == EMITipoDeDato::Referencia
        || info.eDato == EMITipoDeDato::IdentificadorTotal || info.eEditor == EMITipoEditor::EleccionTextos || info.pTextos;
    if (!bElegible)
        return;

    if (eParametro == tCodec)
        lista.addItem(QString(), QString());
    else if (n > GetNumeroMinimoParametrosComandoInstruccion(pInstr))
        lista.addItemNinguno(ValorDeTexto(info.eDato, QString()));
    if (info.pTextos) {
        for (int i = 0; i < info.pTextos->nTextos; i++) {
            if (*info.pTextos->apszTextos[i])
                lista.addItem(info.pTextos->Texto(i), i);
        }
    } else if (eParametro == iPlural) {
        AddItemsHistoricos(GetContenedor(pInstr, eParametro), pInstr, lista);
    } else if (info.eDato == EMITipoDeDato::Identificador) {
        AddItemsHijos(GetContenedor(pInstr, eParametro), info.eRefiere, lista, false, GetFiltro(eParametro));
    } else if (info.eDato == EMITipoDeDato::Referencia) {
        AddItemsObjetosCaja(pInstr, info.eRefiere, lista, {}, false);
    } else if (info.eDato == EMITipoDeDato::IdentificadorTotal) {
        AddItemsObjeto(pInstr, lista);
    } else {
        AddItemsTexto(pInstr, eParametro, lista);
    }
    AddValorGuardado(pInstr, n, eParametro, lista);
}

// --- Changes -----------------------------------------------------------------------------------------------------------

// Creates the local variable for the result of an instruction if it doesn't exist yet.
static void DeclaraVariable(VCMapObjeto const *pInstr, int n)
{
    const EMIParametroInstruccion eParametro = GetParametro(pInstr, n);
    const int nTipo = _apParametrosInstruccion[eParametro].nDeclara;
    const VCIdentificadorPrimario id(GetParamInstruccion(pInstr, n));
    VCMapObjeto *pPrincipal = const_cast<VCMapObjeto *>(pInstr->GetObjetoPrincipal());
    if (nTipo == VCParametroInstruinfo::NoDeclara || id.IsEmpty() || pPrincipal->GetObjeto(EMITipoMapObjeto::Variable, id)
        || !VCMapObjeto::EsSubObjetoDelObjeto(pPrincipal->GetTipo(), EMITipoMapObjeto::Variable))
        return;
    VCMapObjeto *pVariable = pPrincipal->NewObjeto(EMITipoMapObjeto::Variable);
    pVariable->SetIdentificadorOnly(id, true);
    SetTipoVariable(pVariable, EMITipoVariable(nTipo));
    SetArrayVariable(pVariable, eParametro == vPuertos);
}

void PostSetPropiedadInstruccion(int n, VCMapObjeto *pInstr)
{
    if (n >= FilaInstruccion::Parametro1 && n <= MaxParametrosInstruccion) {
        DeclaraVariable(pInstr, n);
    } else if (n == FilaInstruccion::Comando) {
        if (GetInstruinfo(GetComandoInstruccion(pInstr)).eCuerpo == EMICuerpoInstruccion::Ninguno)
            pInstr->DeleteAllObjetos(EMITipoMapObjeto::Instruccion);
        else if (pInstr->GetNumeroObjetos(EMITipoMapObjeto::Instruccion) == 0)
            pInstr->NewObjeto(EMITipoMapObjeto::Instruccion);
    }
}

// A block always contains an instruction: its last one isn't deleted, but cleared.
bool OnDeleteInstruccion(VCMapObjeto *pInstr)
{
    VCMapObjeto const *pBloque = GetInstruccionPadreInstruccion(pInstr);
    if (!pBloque || pBloque->GetNumeroObjetos(EMITipoMapObjeto::Instruccion) != 1)
        return true;
    SetComandoInstruccion(pInstr, EComando::Libre);
    for (int n = 1; n <= MaxParametrosInstruccion; n++)
        SetParamInstruccion(pInstr, n, QString());
    SetDesactivadaInstruccion(pInstr, GetDesactivadaInstruccion(pBloque));
    pInstr->RemoveAllBreakPoints();
    return false;
}
