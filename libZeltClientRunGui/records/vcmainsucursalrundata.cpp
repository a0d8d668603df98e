/*
 * Builds up and takes down the branch of a data box. Opening it receives the instance and its box,
 * creates a cache for each table, makes the branch known to the manager and to the data branches
 * below it, and creates the global variables and the tables in memory. The maps filled on the way
 * are keyed by table or box, and the later lookups of tables and branches depend on them.
 */
#include "vcmainsucursalrundata.h"
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/tabla.h"
#include "memory/vcruntablamemclient.h"
#include "session/operacionesrun.h"
#include "records/vcregfileinfo.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "records/caches/vccacheregistrostabla.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcrunvariablesglobalesclient.h"

VCMainSucursalRunData::VCMainSucursalRunData(VCMainSucursalRun *pRaiz)
    : VCMainSucursalRun(pRaiz)
{
    // RegistralaComoHistoricoEnMaestros() relies on this flag before it casts a daughter to this
    // class.
    m_bDatos = true;
}

VCMainSucursalRunData::~VCMainSucursalRunData()
{
    DestruyeCachesRegistros();
    DestruyeVariablesGlobales();
    DestruyeTablasEnMemoria();
}

// --- Opening -----------------------------------------------------------------------------------------------------------

bool VCMainSucursalRunData::Conectar(QString const &szServidor, QString const &szClave, unsigned int nInstancia, QString const &szCaja,
                                     unsigned short *pnError, bool bNuevaClave, VCProgressModalDialog *pProgreso)
{
    if (pProgreso) {
        pProgreso->setValue(0);
        pProgreso->setDescripcion(tr("Cargando proyectos de datos"));
    }
    // pnError is written through without a check and must not be null, whereas pProgreso may be.
    return Abre({szServidor, szClave, nInstancia, szCaja, bNuevaClave, pProgreso}, *pnError);
}

VCMapCaja *VCMainSucursalRunData::RecibeInstancia(VCKrtlClientSocket &socket, VCProgressModalDialog *pProgreso)
{
    // The instance comes before the box in the reply, so the two reads can't change places.
    socket.m_pSocket->ReadResponse(m_instancia);
    return GetEstibador()->LoadCajaDatosFromKrtl(socket, pProgreso);
}

void VCMainSucursalRunData::PonCaja(VCMapCaja *pCaja)
{
    // The site received with the instance has to outlast SetCajaInfoBase(), so it is kept and put
    // back.
    const QString szSolucion = m_instancia.m_szSitio;
    m_instancia.SetCajaInfoBase(pCaja);
    m_instancia.m_szSitio = szSolucion;
}

void VCMainSucursalRunData::Registra()
{
    // The caches come first, so that whoever finds the branch through the manager finds them, too.
    CreaCachesRegistros();
    GetGestorSucursalesRun()->AddSucursalRunData(this);
}

void VCMainSucursalRunData::Completa()
{
    RegistrateComoHistoricoEnMaestros();
    CreaVariablesGlobales();
    CreaTablasEnMemoria();
}

static QList<VCMapObjeto const *> GetTablas(VCMapCaja const *pCaja)
{
    QList<VCMapObjeto const *> tablas;
    if (pCaja)
        pCaja->GetObjetos(EMITipoMapObjeto::Tabla, tablas);
    return tablas;
}

void VCMainSucursalRunData::CreaCachesRegistros()
{
    // Residence isn't looked at here, so tables in memory get a cache object as well.
    for (VCMapObjeto const *pTabla : GetTablas(m_instancia.GetCaja()))
        m_caches.insert(pTabla->GetIdentificador(), new VCCacheRegistrosTabla(pTabla));
}

void VCMainSucursalRunData::DestruyeCachesRegistros()
{
    // qDeleteAll() leaves the pointers in the map. Without clear(), a lookup or the destructor's
    // second call would reach deleted caches.
    qDeleteAll(m_caches);
    m_caches.clear();
}

void VCMainSucursalRunData::CreaTablasEnMemoria()
{
    for (VCMapObjeto const *pTabla : GetTablas(m_instancia.GetCaja())) {
        if (GetResidenciaTabla(pTabla) == EMIResidenciaTabla::Memoria)
            m_tablasEnMemoria.insert(pTabla->GetIdentificador(), new VCRunTablaMemClient(this, pTabla));
    }
}

void VCMainSucursalRunData::DestruyeTablasEnMemoria()
{
    qDeleteAll(m_tablasEnMemoria);
    m_tablasEnMemoria.clear();
}

void VCMainSucursalRunData::CreaVariablesGlobales()
{
    // A repeated call replaces the variables instead of leaking the former ones.
    DestruyeVariablesGlobales();
    m_pVariablesGlobales = new VCRunVariablesGlobalesClient(this);
}

void VCMainSucursalRunData::DestruyeVariablesGlobales()
{
    // The member is already null while the object is being destroyed, and calling this again only
    // deletes null.
    delete std::exchange(m_pVariablesGlobales, nullptr);
}

// --- Tables ------------------------------------------------------------------------------------------------------------

VCCacheRegistrosTabla *VCMainSucursalRunData::GetCacheRegistros(VCIdentificadorRef const &ref)
{
    QString szCaja;
    Id idTabla;
    ref.Partir(szCaja, idTabla);
    VCMainSucursalRunData const *pSucursal = GetSucursalDatos(szCaja);
    return pSucursal ? pSucursal->GetCacheRegistros(idTabla) : nullptr;
}

bool VCMainSucursalRunData::EsTablaEnMemoria(Id const &idTabla) const
{
    VCMapObjeto const *pTabla = GetMapTabla(idTabla);
    return pTabla && GetResidenciaTabla(pTabla) == EMIResidenciaTabla::Memoria;
}

bool VCMainSucursalRunData::LoadInfoTabla(Id const &idTabla, VCRegFileInfo &info)
{
    // A table in memory is answered without a request. An unknown table doesn't count as one and
    // goes on to the server.
    if (EsTablaEnMemoria(idTabla)) {
        VCRunTablaMemClient *pEnMemoria = GetTablaEnMemoria(idTabla);
        return pEnMemoria && pEnMemoria->LoadInfoTabla(info);
    }
    VCLlamadaRun llamada(*this, eOpLoadInfoTabla);
    llamada.Tabla(idTabla);
    return llamada.Ejecuta({}, [&](VCKrtlBlockingSocket &s) { s.ReadResponse(info); });
}

// --- Plural links ------------------------------------------------------------------------------------------------------

void VCMainSucursalRunData::RegistralaComoHistoricoEnMaestros(VCMainSucursalRunData *pSucursal)
{
    // Goes down the whole tree with the same branch, but a daughter without data is passed over
    // together with everything below it.
    for (VCMainSucursalRun *pHija : qAsConst(m_hijas)) {
        if (!pHija->m_bDatos)
            continue;
        auto *pDatos = static_cast<VCMainSucursalRunData *>(pHija);
        // A later branch for the same box replaces the earlier entry.
        pDatos->m_historicas.insert(pSucursal->m_instancia.m_szCaja, pSucursal);
        pDatos->RegistralaComoHistoricoEnMaestros(pSucursal);
    }
}

VCMainSucursalRunData *VCMainSucursalRunData::GetSucursalHistorica(QString const &szCaja)
{
    // The branch's own box goes first, then the registered ones, and only a box found in neither
    // is left to GetSucursalDatos().
    VCMainSucursalRunData *pSucursal = szCaja == m_instancia.m_szCaja ? this : m_historicas.value(szCaja);
    return pSucursal ? pSucursal : GetSucursalDatos(szCaja);
}
