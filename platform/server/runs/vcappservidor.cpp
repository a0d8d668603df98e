/*
 * Answers the calls that scripts make on the application object by forwarding them to the current
 * run. A reference arrives as text, is resolved against the loaded boxes and then leads to the
 * run's data object of that box, which reads, writes or rebuilds. An unknown reference becomes an
 * empty identifier, so that lookups end in null, 0 or false. Messages take another way: they are
 * delivered through the server's mail and then marked on the run.
 */
#include "vcappservidor.h"
#include "boxes/registry/vcmapestibador.h"
#include "correo.h"
#include "procesadoresservidor.h"
#include "processes/vcintento.h"
#include "protocol/mail/vckrtlmail.h"
#include "script/evaluacionscript.h"
#include "script/info/vcinfoprojectforscript.h"
#include "vcdatosservidor.h"
#include "vcejecucion.h"
#include "vcservidor.h"
#include <QCoreApplication>

VCAppServidor::VCAppServidor(VCEjecucion &ejecucion)
    : VCKorlanApplicationObjectForScript(nullptr), m_ejecucion(ejecucion)
{
    m_szExeName = QCoreApplication::applicationName();
}

// Returns an empty identifier, which no object has, if szIdRef names no loaded box.
static VCIdentificadorRef RefDeScript(QString const &szIdRef)
{
    VCIdentificadorRef id;
    // Whatever a failed conversion leaves in id is dropped here.
    return GetEstibador()->ConvertStringToIdRef(szIdRef, id) ? id : VCIdentificadorRef();
}

// Gets the data object of the box that szIdRef names and puts the object's own identifier into id.
// Callers must test for null before they use either. The cast is unchecked, so GetDatos() must
// return a VCDatosServidor.
static VCDatosServidor *DatosDeScript(VCEjecucion &ejecucion, QString const &szIdRef, VCIdentificadorPrimario &id)
{
    return static_cast<VCDatosServidor *>(ejecucion.GetDatos(RefDeScript(szIdRef), id));
}

static VCTablaPtr TablaDeScript(VCEjecucion &ejecucion, QString const &szIdRef)
{
    VCIdentificadorPrimario id;
    VCDatosServidor const *pDatos = DatosDeScript(ejecucion, szIdRef, id);
    return pDatos ? pDatos->GetTabla(id) : nullptr;
}

VCProcesador *VCAppServidor::CrearProcesadorSinOrigen() { return m_ejecucion.CreaProcesadorSinOrigen(nullptr); }
QString VCAppServidor::userName() const { return m_ejecucion.GetNombreUsuario(); }
bool VCAppServidor::isAdministrator() const { return m_ejecucion.EsAdministrador(); }

VCProcesador *VCAppServidor::EjecutarObjeto(VCMapObjeto const *pObjeto, VCProcesador *pEntrada, bool &bOk)
{
    // pEntrada is dereferenced, so the caller must pass a context.
    return EjecutaObjetoEnServidor(pObjeto, *pEntrada, bOk);
}

QObject *VCAppServidor::mainProjectInfo()
{
    // The box is that of the session's instance, which needn't be the box that contains the
    // script.
    const QString szCaja = m_ejecucion.m_pCatalogo->m_instancias.value(m_ejecucion.m_pSesion->nInstancia).szCaja;
    return VCInfoProjectForScript::De(GetEstibador()->GetCaja(szCaja));
}

// --- global variables

std::optional<VCDato> VCAppServidor::GetGlobal(QString const &szIdRefVar, std::optional<int> nElemento)
{
    const VCIdentificadorRef id = RefDeScript(szIdRefVar);
    // The presence of nElemento chooses the access, not its value: element 0 is still an element
    // of an array.
    return nElemento ? m_ejecucion.GetVariableGlobal(id, *nElemento) : m_ejecucion.GetVariableGlobal(id);
}

void VCAppServidor::setGlobalVar(QString const &szIdRefVar, QVariant const &var)
{
    m_ejecucion.SetVariableGlobal(RefDeScript(szIdRefVar), DatoDeVariante(var));
}

void VCAppServidor::setGlobalVarArray(QString const &szIdRefVar, int nSubindex, QVariant const &var)
{
    m_ejecucion.SetVariableGlobal(RefDeScript(szIdRefVar), nSubindex, DatoDeVariante(var));
}

int VCAppServidor::globalVarArraySize(QString const &szIdRefVar)
{
    VCIdentificadorPrimario id;
    VCDatosServidor *pDatos = DatosDeScript(m_ejecucion, szIdRefVar, id);
    // 0 stands for an unknown box as well as for a variable that isn't an array.
    return pDatos ? pDatos->MideVariable(id) : 0;
}

// --- rebuilding

bool VCAppServidor::regenIndexes(QString const &szIdRefTabla, bool)
{
    const VCTablaPtr pTabla = TablaDeScript(m_ejecucion, szIdRefTabla);
    // Here true means that the rebuilding succeeded, while regenDataArea() only reports whether
    // the table was found.
    return pTabla && m_ejecucion.RegeneraIndices(*pTabla) == eBien;
}

bool VCAppServidor::regenDataArea(QString const &szIdRefTabla, bool)
{
    const VCTablaPtr pTabla = TablaDeScript(m_ejecucion, szIdRefTabla);
    if (pTabla)
        m_ejecucion.RegeneraDatos(*pTabla);
    return pTabla != nullptr;
}

bool VCAppServidor::regenComplexIndex(QString const &szIdRefIdxComplejo, bool)
{
    VCIdentificadorPrimario id;
    VCDatosServidor const *pDatos = DatosDeScript(m_ejecucion, szIdRefIdxComplejo, id);
    return pDatos
        && m_ejecucion.m_servidor.m_complejos.Rehaz(m_ejecucion, pDatos->m_instancia.nCodigo, id, m_ejecucion.GetAvance(id.GetTexto()));
}

// --- messages

void VCAppServidor::Envia(QString const &szUsuario, QString const &szAsunto, QString const &szTexto, qint8 nTipo)
{
    VCKrtlMail mail;
    mail.m_destinatario.m_szUsuario = szUsuario;
    mail.m_nTipo = nTipo;
    mail.m_szAsunto = szAsunto;
    mail.m_szTexto = szTexto;
    // Delivery comes first: if it throws, neither the run nor the tally of VCIntento records a
    // message.
    ReparteCorreo(m_ejecucion.m_servidor, m_ejecucion.m_pSesion->nUsuario, {mail}, m_ejecucion.m_conCadaEncargo);
    m_ejecucion.DejaFirme();
    VCIntento::Suma(szAsunto);
}

void VCAppServidor::sendUserMessage(QString const &szUser, QString const &szAsunto, QString const &szMsg)
{
    Envia(szUser, szAsunto, szMsg, VCKrtlMail::eNormal);
}

void VCAppServidor::sendUserWarning(QString const &szUser, QString const &szAsunto, QString const &szMsg)
{
    Envia(szUser, szAsunto, szMsg, VCKrtlMail::eAtencion);
}

void VCAppServidor::sendUserAlert(QString const &szUser, QString const &szAsunto, QString const &szMsg)
{
    Envia(szUser, szAsunto, szMsg, VCKrtlMail::eAlerta);
}
