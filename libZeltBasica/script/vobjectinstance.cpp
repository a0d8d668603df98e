/*
 * Runs searches, locators and processes for scripts. The object is looked up in the registry, an
 * input processor holds its variables and data, and a run gives an output processor, which is
 * wrapped as a list or a record for the script. The object must be chosen before exec(). For a
 * process it must also be chosen before its variables and input data are set, because choosing it
 * replaces the input processor. The result belongs to the instance and is deleted at the next
 * choice or run.
 */
#include "vobjectinstance.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/processes/instruccion.h"
#include "catalogue/processes/proceso.h"
#include "evaluacionscript.h"
#include "formula/vccalculador.h"
#include "records/vcficha.h"
#include "processes/vcprocesadorficha.h"
#include "processes/vcprocesadorlista.h"
#include "processes/vcrunvariables.h"
#include "records/vctabladir.h"
#include "script/info/vcinfoobjectforscript.h"
#include "script/records/vckorlanregisterlistobjectforscript.h"
#include "vckorlanrootobjectforscript.h"
#include "script/records/vregister.h"

// Returns an object for scripts that owns the processor. Deletes a processor of another class and returns null.
template <typename Objeto, typename Procesador>
static std::unique_ptr<Objeto> Envuelve(VCProcesador *pSalida)
{
    // Deletes the processor on the early return; release() hands it over only after its class has
    // been checked. A null pSalida also fails the cast and gives null.
    VCProcesadorDestroyer salida(pSalida);
    if (!qobject_cast<Procesador *>(pSalida))
        return nullptr;
    // Without a QObject parent, the unique_ptr is the only owner.
    std::unique_ptr<Objeto> pObjeto = std::make_unique<Objeto>(static_cast<Procesador *>(salida.release()), nullptr);
    pObjeto->m_bProcesadorPropio = true;
    return pObjeto;
}

VObjectInstance::VObjectInstance(VCKorlanRootObjectForScript *pRaiz, QObject *pParent)
    : VCVariablesScript(pParent)
    , m_pRaiz(pRaiz)
{
}

// Defined here because the header only declares VCProcesador, and unique_ptr needs the complete
// class to delete it.
VObjectInstance::~VObjectInstance() = default;

QObject *VObjectInstance::objectInfo() const { return VCInfoObjectForScript::De(m_pObjeto); }
void VObjectInstance::PonProcesador(VCProcesador *pProcesador) { m_pEntrada.reset(pProcesador); }
void VObjectInstance::LimpiarProcesadorEntrada() { m_pEntrada.reset(); }

void VObjectInstance::CrearProcesadorEntradaSinOrigen()
{
    // Without a root no input is created, and Ejecuta() checks the input before it uses the root.
    if (m_pRaiz)
        PonProcesador(m_pRaiz->CrearProcesadorSinOrigen());
}

void VObjectInstance::CrearProcesadorEntradaOrigenFicha(VCMapObjeto const *pTabla)
{
    if (m_pRaiz && pTabla)
        PonProcesador(m_pRaiz->CrearProcesadorFicha(pTabla->GetFullID()));
}

void VObjectInstance::CrearProcesadorEntradaOrigenLista(VCMapObjeto const *pTabla)
{
    if (m_pRaiz && pTabla)
        PonProcesador(m_pRaiz->CrearProcesadorLista(pTabla->GetFullID()));
}

VCDato const *VObjectInstance::BuscaVariable(QString const &szID) const
{
    // Looks in the input processor, which setVar() writes to and the run receives, not in the
    // output.
    return m_pEntrada && m_pEntrada->m_pRunVariables ? m_pEntrada->m_pRunVariables->GetDato(VCIdentificadorPrimario(szID)) : nullptr;
}

void VObjectInstance::setVar(QString szID, QVariant valor)
{
    if (m_pEntrada && m_pEntrada->m_pRunVariables)
        m_pEntrada->m_pRunVariables->SetDato(VCIdentificadorPrimario(szID), DatoDeVariante(valor));
}

void VObjectInstance::PonObjeto(EMITipoMapObjeto eTipo, QString const &szIdRef)
{
    // If the lookup gives null, the previous object is forgotten too, and a run returns false.
    m_pObjeto = GetEstibador()->GetObjeto(eTipo, szIdRef);
    if (m_pObjeto && m_pEntrada)
        m_pEntrada->InitObjetoMain(m_pObjeto);
}

void VObjectInstance::PonObjetoConSuEntrada(EMITipoMapObjeto eTipo, QString const &szIdRef)
{
    // The old input goes first: if the object or its table isn't found, no input of the previous
    // process is left and exec() returns false.
    LimpiarProcesadorEntrada();
    VCMapObjeto const *pObjeto = GetEstibador()->GetObjeto(eTipo, szIdRef);
    VCIdentificadorRef tabla;
    // A record or list origin needs a processor for the table that GetOrigen() writes to tabla;
    // other origins need one without a source. A null object also reaches the default branch,
    // which then creates nothing.
    switch (pObjeto ? pObjeto->GetOrigen(tabla) : EMIOrigenDeDatos::Ninguno) {
    case EMIOrigenDeDatos::Ficha: CrearProcesadorEntradaOrigenFicha(GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla)); break;
    case EMIOrigenDeDatos::Lista: CrearProcesadorEntradaOrigenLista(GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla)); break;
    default:
        if (pObjeto)
            CrearProcesadorEntradaSinOrigen();
    }
    // Comes last because PonObjeto() initialises the input processor with the object only if that
    // processor already exists.
    PonObjeto(eTipo, szIdRef);
}

bool VObjectInstance::CopiaEnEntrada(VRegister const *pRegister)
{
    VCProcesadorFicha *pEntrada = qobject_cast<VCProcesadorFicha *>(m_pEntrada.get());
    // The cast also gives null when there is no input yet, so a record set before the process is
    // refused.
    if (!pEntrada || !pRegister || !pRegister->GetFicha() || pRegister->GetProcesador()->GetMapTabla() != pEntrada->GetMapTabla())
        return false;
    pEntrada->GetFicha()->CopyFrom(pRegister->GetFicha());
    return true;
}

bool VObjectInstance::CopiaEnEntrada(VCKorlanRegisterListObjectForScript const *pLista)
{
    VCProcesadorLista *pEntrada = qobject_cast<VCProcesadorLista *>(m_pEntrada.get());
    // Two lists without a table would compare as equal, so a null table is refused first.
    if (!pEntrada || !pLista || !pLista->GetMapTabla() || pLista->GetMapTabla() != pEntrada->GetMapTabla())
        return false;
    // The input gets a new VCTabladir built from the script's list, which keeps its own.
    pEntrada->SetTabladir(new VCTabladir(pLista->GetProcesador()->GetTabladir()));
    return true;
}

VCProcesador *VObjectInstance::Ejecuta(bool &bOk)
{
    // Set first, so that callers can pass an uninitialised bOk and get false when nothing is run.
    bOk = false;
    VCProcesador *pSalida = m_pObjeto && m_pEntrada ? m_pRaiz->EjecutarObjeto(m_pObjeto, m_pEntrada.get(), bOk) : nullptr;
    if (pSalida)
        pSalida->SetProcesadorPadre(m_pRaiz->GetProcesador());
    return pSalida;
}

// --- Searches and locators ---------------------------------------------------------------------------------------------

VQuery::VQuery(VCKorlanRootObjectForScript *pRaiz, QObject *pParent) : VObjectInstance(pRaiz, pParent) { CrearProcesadorEntradaSinOrigen(); }
VQuery::~VQuery() = default;
QObject *VQuery::result() const { return m_pResultado.get(); }

void VQuery::setQuery(QString szIdRefQuery)
{
    m_pResultado.reset();
    PonObjeto(EMITipoMapObjeto::Busqueda, szIdRefQuery);
}

bool VQuery::exec()
{
    // Deleted before the run, so a list that the script got earlier from result() is gone even if
    // this run fails.
    m_pResultado.reset();
    bool bOk;
    // bOk is about the run, not the result: an output that isn't a list is deleted by Envuelve(),
    // and result() is null.
    m_pResultado = Envuelve<VCKorlanRegisterListObjectForScript, VCProcesadorLista>(Ejecuta(bOk));
    return bOk;
}

VFinder::VFinder(VCKorlanRootObjectForScript *pRaiz, QObject *pParent) : VObjectInstance(pRaiz, pParent) { CrearProcesadorEntradaSinOrigen(); }
VFinder::~VFinder() = default;
QObject *VFinder::result() const { return m_pResultado.get(); }

void VFinder::setFinder(QString szIdRefFinder)
{
    m_pResultado.reset();
    PonObjeto(EMITipoMapObjeto::Localizador, szIdRefFinder);
}

bool VFinder::exec()
{
    m_pResultado.reset();
    bool bOk;
    m_pResultado = Envuelve<VRegister, VCProcesadorFicha>(Ejecuta(bOk));
    return bOk;
}

// --- Processes ---------------------------------------------------------------------------------------------------------

VProcess::VProcess(VCKorlanRootObjectForScript *pRaiz, QObject *pParent) : VObjectInstance(pRaiz, pParent) {}
VProcess::~VProcess() = default;

void VProcess::Limpia()
{
    m_pFicha.reset();
    m_pLista.reset();
}

void VProcess::setProcess(QString szIdRefProcess)
{
    Limpia();
    // The kind of input depends on the process, so it is created here, whereas searches and
    // locators create theirs in the constructor.
    PonObjetoConSuEntrada(EMITipoMapObjeto::Proceso, szIdRefProcess);
}

bool VProcess::exec(int nRunIn, QString szIdRefCola)
{
    Limpia();
    bool bOk = false;
    if (!m_pObjeto || !m_pEntrada)
        return false;
    VCMapObjeto const *pCola = szIdRefCola.isEmpty() ? nullptr : GetEstibador()->GetObjeto(EMITipoMapObjeto::Cola, szIdRefCola);
    // Values outside the enum run in this thread: 2 gives RunInServer, but 4 and -1 give
    // RunInThisThread.
    const auto eModo = EMIModoEjecucionInstruccion(nRunIn > RunInThisThread && nRunIn <= RunInServerAsync ? nRunIn : int(RunInThisThread));
    // Without a queue, or if its identifier isn't found, an empty reference is passed.
    VCProcesador *pSalida = m_pRaiz->EjecutarProceso(eModo, pCola ? pCola->GetFullID() : VCIdentificadorRef(), m_pObjeto, m_pEntrada.get(), bOk);
    if (pSalida)
        pSalida->SetProcesadorPadre(m_pRaiz->GetProcesador());
    // Envuelve() takes ownership in both branches. A null output goes to the second one and leaves
    // both results null.
    if (qobject_cast<VCProcesadorFicha *>(pSalida))
        m_pFicha = Envuelve<VRegister, VCProcesadorFicha>(pSalida);
    else
        m_pLista = Envuelve<VCKorlanRegisterListObjectForScript, VCProcesadorLista>(pSalida);
    return bOk;
}

QObject *VProcess::result() const
{
    if (m_pFicha)
        return m_pFicha.get();
    return m_pLista.get();
}
