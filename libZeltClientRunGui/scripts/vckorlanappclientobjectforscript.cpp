/*
 * Carries out what client scripts ask of the application: global variables, regeneration, baskets,
 * reports, messages, language and style. A textual reference is first turned into an identifier or
 * a loaded object, then the work goes to the branch in m_pSucursal or to one of the client's
 * global managers. Basket and report calls also compare tables before they act, because record
 * numbers have a meaning only within their own table. Whatever needs a window tests isGuiThread()
 * first; outside that thread it is left out or the call returns without effect.
 */
#include "vckorlanappclientobjectforscript.h"
#include "boxes/registry/vcmapestibador.h"
#include "model/vcmapobjeto.h"
#include "processes/lanzador.h"
#include "processes/vcintento.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/mail/vcgestorkurioclient.h"
#include "protocol/mail/vckrtlmail.h"
#include "protocol/sockets/vcsslinfo.h"
#include "records/vcficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "script/evaluacionscript.h"
#include "script/info/vcinfoprojectforscript.h"
#include "script/records/vckorlanregisterlistobjectforscript.h"
#include "script/records/vregister.h"
#include "services/carpetasusuario.h"
#include "services/memoria.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "session/vcmainsucursalrunapp.h"
#include "shell/vcapplicationmap.h"
#include "shell/windows/vcmainwindow.h"
#include "tools/reports/vcimpresorinformes.h"
#include "vscreen.h"
#include <QGuiApplication>
#include <QMenu>
#include <QStyleFactory>

using AppCliente = VCKorlanAppClientObjectForScript;
using ListaDeScript = VCKorlanRegisterListObjectForScript;

// The branch must outlive this object, which keeps the bare pointer.
AppCliente::VCKorlanAppClientObjectForScript(VCMainSucursalRun *pSucursal, QObject *pParent)
    : VCKorlanApplicationObjectForScript(pParent)
    , m_pSucursal(pSucursal)
{
}

// Converts a reference. Returns an empty identifier, which no object has, if the text doesn't name a loaded box.
static VCIdentificadorRef IdRefDeScript(QString const &szIdRef)
{
    // The result of the conversion decides. After a failure a fresh identifier is returned,
    // whatever the call may have left in id.
    VCIdentificadorRef id;
    return GetEstibador()->ConvertStringToIdRef(szIdRef, id) ? id : VCIdentificadorRef();
}

// --- The application and its user --------------------------------------------------------------------------------------

VCProcesador *AppCliente::CrearProcesadorSinOrigen() { return m_pSucursal->CreaProcesadorSinOrigen(nullptr); }
// The box is that of the instance that the branch runs, so the answer is the same from whichever
// box the script comes.
QObject *AppCliente::mainProjectInfo() { return VCInfoProjectForScript::De(GetEstibador()->GetCaja(m_pSucursal->GetInstancia()->m_szCaja)); }
QString AppCliente::userName() const { return m_pSucursal->m_szUsuario; }
bool AppCliente::isAdministrator() const { return m_pSucursal->m_usuario.isAdministrator(); }
// Looked up by the name of the branch's server. Null if there is no branch.
QObject *AppCliente::sslInfo() const { return m_pSucursal ? GetGestorEnganchesClient()->GetSslInfo(m_pSucursal->m_szServidor) : nullptr; }

// The leading :: is needed: without it, name lookup would stop at this method, which takes three
// arguments, and the call wouldn't compile. The main window is passed along only on the GUI
// thread.
VCProcesador *AppCliente::EjecutarObjeto(VCMapObjeto const *pObjeto, VCProcesador *pEntrada, bool &bOk)
{
    return ::EjecutarObjeto(pObjeto, pEntrada, bOk, isGuiThread() ? GetMainWindow() : nullptr);
}

QString AppCliente::clientCachePath() const
{
    QString szCarpeta;
    GetPathDirCacheCajasServer(m_pSucursal->m_szServidor, szCarpeta);
    return szCarpeta;
}

// --- Global variables --------------------------------------------------------------------------------------------------

std::optional<VCDato> AppCliente::GetGlobal(QString const &szIdRefVar, std::optional<int> nElemento)
{
    const VCIdentificadorRef id = IdRefDeScript(szIdRefVar);
    // Tests whether an index was given, not its value. An nElemento of 0 therefore reads element 0
    // of an array, while a missing one reads the variable as a whole.
    return nElemento ? m_pSucursal->GetVariableGlobal(id, *nElemento) : m_pSucursal->GetVariableGlobal(id);
}

void AppCliente::setGlobalVar(QString const &szIdRefVar, QVariant const &var)
{
    m_pSucursal->SetVariableGlobal(IdRefDeScript(szIdRefVar), DatoDeVariante(var));
}

void AppCliente::setGlobalVarArray(QString const &szIdRefVar, int nSubindex, QVariant const &var)
{
    m_pSucursal->SetVariableGlobal(IdRefDeScript(szIdRefVar), nSubindex, DatoDeVariante(var));
}

int AppCliente::globalVarArraySize(QString const &szIdRefVar) { return m_pSucursal->GetVariableGlobal_ArraySize(IdRefDeScript(szIdRefVar)); }

// --- Regeneration ------------------------------------------------------------------------------------------------------

template <typename Regenera>
bool AppCliente::EnSucursalDeDatos(QString const &szIdRef, bool bConDialogo, Regenera pRegenera)
{
    // The three regen methods share these steps and differ only in the member function that they
    // pass. The reference is split in two: the box finds the branch that holds the data, and the
    // identifier names the table or index within it.
    QString szCaja;
    VCIdentificadorPrimario id;
    IdRefDeScript(szIdRef).Partir(szCaja, id);
    VCMainSucursalRunData *pDatos = m_pSucursal->GetSucursalDatos(szCaja);
    // Outside the GUI thread the dialog is dropped but the work still goes on. The next line
    // relies on this to ask for the main window only on the GUI thread.
    bConDialogo = bConDialogo && isGuiThread();
    // False if no branch holds the box's data, or if the operation itself returns false. The
    // parentheses around pDatos->*pRegenera are required, because a call binds more tightly than
    // ->*.
    return pDatos && (pDatos->*pRegenera)(id, bConDialogo, bConDialogo ? GetMainWindow() : nullptr);
}

bool AppCliente::regenIndexes(QString const &szIdRefTabla, bool bProgressDialog)
{
    return EnSucursalDeDatos(szIdRefTabla, bProgressDialog, &VCMainSucursalRunData::RegenerarIndicesTabla);
}

bool AppCliente::regenDataArea(QString const &szIdRefTabla, bool bProgressDialog)
{
    return EnSucursalDeDatos(szIdRefTabla, bProgressDialog, &VCMainSucursalRunData::RegenerarDatosTabla);
}

bool AppCliente::regenComplexIndex(QString const &szIdRefIdxComplejo, bool bProgressDialog)
{
    return EnSucursalDeDatos(szIdRefIdxComplejo, bProgressDialog, &VCMainSucursalRunData::RegenerarIndiceComplejo);
}

// --- Baskets -----------------------------------------------------------------------------------------------------------

namespace {

// A global basket, with the branch that owns it.
struct VCCestaDeScript
{
    VCCestaDeScript(VCMainSucursalRun *pSucursal, QString const &szIdRef)
    {
        // The call fills id and returns the owner, which can be another branch than pSucursal.
        // Callers must therefore use pDuena for each operation on the basket. The cast gives null
        // if there is no owner or if it is of another class.
        pDuena = qobject_cast<VCMainSucursalRunApp *>(pSucursal->GetSucursalCesta(IdRefDeScript(szIdRef), id));
        // Keeps a rule that the methods below depend on: if pTabla isn't null, pDuena isn't
        // either. That is why they test only pTabla.
        pTabla = pDuena ? pDuena->GetMapTablaCesta(id) : nullptr;
    }

    // Return the record numbers that a script passes. Nothing or 0 if its records are of another table than the basket.
    std::optional<VCTabladir> Posiciones(ListaDeScript const *pLista) const
    {
        // Tables are compared by address, so both sides must refer to the same loaded object. The
        // record numbers of another table would point to unrelated records.
        if (!pTabla || !pLista || pLista->GetMapTabla() != pTabla)
            return std::nullopt;
        return pLista->GetProcesador()->GetTabladir();
    }
    unsigned int Posicion(VRegister const *pFicha) const
    {
        // The record, its GetFicha() and the m_pRegistro in it can each be null, and any gap leads
        // to 0. A record whose own m_nDir is 0 gives the same answer, so it is neither added nor
        // removed.
        VCRegistro const *pRegistro = pFicha && pFicha->GetFicha() ? pFicha->GetFicha()->m_pRegistro : nullptr;
        return pTabla && pRegistro && pRegistro->GetMapTabla() == pTabla ? pRegistro->m_nDir : 0;
    }

    VCIdentificadorPrimario id;
    VCMainSucursalRunApp *pDuena;
    VCMapObjeto const *pTabla;                            // null: there is no such basket
};

}

// Loads the basket into a list. A list without a processor first receives the basket's table. A
// list that already has another table is refused and keeps its contents.
bool AppCliente::getBasket(QString const &szIdRefCesta, ListaDeScript *pVRL)
{
    const VCCestaDeScript cesta(m_pSucursal, szIdRefCesta);
    if (!cesta.pTabla || !pVRL)
        return false;
    // The lines below need a processor, and a list has none until it has a table.
    if (!pVRL->GetProcesador())
        pVRL->setTable(cesta.pTabla->GetFullID());
    // Tested after setTable, so it also catches a list that didn't take the table.
    if (pVRL->GetMapTabla() != cesta.pTabla)
        return false;
    // The list receives a copy, so a script can change it freely and put it back with setBasket.
    pVRL->GetProcesador()->SetTabladir(cesta.pDuena->CreaCopiaTabladirCesta(cesta.id));
    return true;
}

// Success means that the tables match, not that there are records. A list with the right table and
// no records is passed on as well, and the result is true.
bool AppCliente::setBasket(QString const &szIdRefCesta, ListaDeScript *pVRL)
{
    const VCCestaDeScript cesta(m_pSucursal, szIdRefCesta);
    const auto posiciones = cesta.Posiciones(pVRL);
    if (posiciones)
        cesta.pDuena->SetTabladirCesta(cesta.id, &*posiciones);
    return posiciones.has_value();
}

// A record of another table is passed over in silence: the append and remove methods return
// nothing, unlike getBasket and setBasket.
void AppCliente::appendToBasket(QString const &szIdRefCesta, VRegister *pVR)
{
    const VCCestaDeScript cesta(m_pSucursal, szIdRefCesta);
    if (const unsigned int nDir = cesta.Posicion(pVR))
        cesta.pDuena->AddDirToCesta(cesta.id, nDir);
}

void AppCliente::appendToBasket(QString const &szIdRefCesta, ListaDeScript *pVRL)
{
    const VCCestaDeScript cesta(m_pSucursal, szIdRefCesta);
    if (auto posiciones = cesta.Posiciones(pVRL))
        cesta.pDuena->AddTabladirToCesta(cesta.id, *posiciones);
}

void AppCliente::removeFromBasket(QString const &szIdRefCesta, VRegister *pVR)
{
    const VCCestaDeScript cesta(m_pSucursal, szIdRefCesta);
    if (const unsigned int nDir = cesta.Posicion(pVR))
        cesta.pDuena->QuitarDirDeCesta(cesta.id, nDir);
}

void AppCliente::removeFromBasket(QString const &szIdRefCesta, ListaDeScript *pVRL)
{
    const VCCestaDeScript cesta(m_pSucursal, szIdRefCesta);
    if (auto posiciones = cesta.Posiciones(pVRL))
        cesta.pDuena->QuitarTabladirDeCesta(cesta.id, *posiciones);
}

// --- Reports -----------------------------------------------------------------------------------------------------------

// Prints a report with a copy of the list. Does nothing if the list is of another table than the report. prepara selects
// the printer or the file; false: don't print.
template <typename Prepara>
static void ImprimeParaScript(ListaDeScript const *pLista, QString const &szIdRefInforme, Prepara prepara)
{
    // The report is looked up by type and reference. The list must have a VCProcesadorListaClient
    // as its processor; the cast below gives null for a missing processor and for one of another
    // class.
    VCMapObjeto const *pInforme = GetEstibador()->GetObjeto(EMITipoMapObjeto::Informe, szIdRefInforme);
    auto *pOriginal = pLista ? qobject_cast<VCProcesadorListaClient *>(pLista->GetProcesador()) : nullptr;
    VCIdentificadorRef tabla;
    if (pInforme)
        pInforme->GetOrigen(tabla);
    // The null tests must stay in front. GetOrigen has filled tabla only if there is a report, and
    // EsTuTablaOrigen is called on pOriginal.
    if (!pOriginal || !pInforme || !pOriginal->EsTuTablaOrigen(tabla))
        return;
    // A duplicate, so that giving it the report as main object doesn't disturb the list that the
    // script goes on using. The static_cast relies on DuplicarProcesador returning an object of
    // the original's class.
    auto *pCopia = static_cast<VCProcesadorListaClient *>(pOriginal->DuplicarProcesador());
    pCopia->InitObjetoMain(pInforme);
    VCImpresorInformes impresor(pCopia);
    if (prepara(impresor))
        impresor.Run();
}

void AppCliente::printReport(ListaDeScript *pRegList, QString const &szIdRefReport, QString const &szIdRefLogicPrinter)
{
    ImprimeParaScript(pRegList, szIdRefReport, [&](VCImpresorInformes &impresor) {
        // pRegList needs no test here, since ImprimeParaScript calls the lambda only after finding
        // a processor in the list.
        return impresor.InitPrinterFromInforme(pRegList->GetProcesador()->GetProcesadorPrincipal()->m_pParentWidget,
                                               GetEstibador()->GetObjeto(EMITipoMapObjeto::ImpresoraLogica, szIdRefLogicPrinter));
    });
}

void AppCliente::printReportToPrinter(ListaDeScript *pRegList, QString const &szIdRefReport, QString const &szPrinterName, bool bHighRes)
{
    // Capturing by reference is enough in the report methods, because the lambda runs before
    // ImprimeParaScript returns.
    ImprimeParaScript(pRegList, szIdRefReport,
                      [&](VCImpresorInformes &impresor) { return impresor.InitPrinterFromSysPrinter(szPrinterName, bHighRes); });
}

void AppCliente::printReportToFile(ListaDeScript *pRegList, QString const &szIdRefReport, QString const &szPath)
{
    ImprimeParaScript(pRegList, szIdRefReport, [&](VCImpresorInformes &impresor) { return impresor.InitPrinterModeFile(szPath); });
}

// --- Internal messages -------------------------------------------------------------------------------------------------

void AppCliente::sendUserMessage_private(QString const &szUser, QString const &szAsunto, QString const &szMsg, int nTipo)
{
    // The three public methods differ only in the nTipo that they pass. The sender is the branch's
    // own user, whatever the script gives as arguments.
    VCKrtlMail kurio;
    kurio.m_remitente.m_szUsuario = m_pSucursal->m_szUsuario;
    kurio.m_destinatario.m_szUsuario = szUser;
    // Both ends have the branch's server, so szUser is a user of that same server.
    kurio.m_remitente.m_szServidor = kurio.m_destinatario.m_szServidor = m_pSucursal->m_szServidor;
    kurio.m_nTipo = qint8(nTipo);
    kurio.m_szAsunto = szAsunto;
    kurio.m_szTexto = szMsg;
    VCIntento::NoSeDeshace(szAsunto);
    GetGestorKurioClient()->EnviarKurio(kurio);
}

void AppCliente::sendUserMessage(QString const &szUser, QString const &szAsunto, QString const &szMsg)
{
    sendUserMessage_private(szUser, szAsunto, szMsg, VCKrtlMail::eNormal);
}

void AppCliente::sendUserWarning(QString const &szUser, QString const &szAsunto, QString const &szMsg)
{
    sendUserMessage_private(szUser, szAsunto, szMsg, VCKrtlMail::eAtencion);
}

void AppCliente::sendUserAlert(QString const &szUser, QString const &szAsunto, QString const &szMsg)
{
    sendUserMessage_private(szUser, szAsunto, szMsg, VCKrtlMail::eAlerta);
}

// Each message gives its sender, subject and text on separate lines. Since join puts the row of 50
// hyphens only between messages, a single message has none, and without messages the text is
// empty.
QString AppCliente::getUserMessages()
{
    QList<VCKrtlMail *> kurios;
    GetGestorKurioClient()->GetKuriosRecibidos(kurios);
    QStringList textos;
    for (VCKrtlMail const *pKurio : qAsConst(kurios))
        textos.append(pKurio->m_remitente.m_szUsuario + '\n' + pKurio->m_szAsunto + '\n' + pKurio->m_szTexto);
    return textos.join('\n' + QString(50, '-') + '\n');
}

// --- Language, screen and style ----------------------------------------------------------------------------------------

void AppCliente::setCurrentLocale(QString const &szLocale)
{
    // Null outside the GUI thread, or if the application isn't a VCApplicationMap; the call then
    // does nothing.
    if (auto *pApp = isGuiThread() ? qobject_cast<VCApplicationMap *>(GetApplication()) : nullptr)
        pApp->SetCurrentLocale(QLocale(szLocale), false);
}

QObject *AppCliente::screen()
{
    if (!isGuiThread())
        return nullptr;
    // One VScreen serves until the primary screen changes. The exchange stores the new object
    // before the old one is deleted, so m_pScreen doesn't point to a deleted object. On the first
    // call the old pointer is null, and deleting null has no effect.
    if (!m_pScreen || m_pScreen->GetScreen() != QGuiApplication::primaryScreen())
        delete std::exchange(m_pScreen, new VScreen(QGuiApplication::primaryScreen(), this));
    return m_pScreen;
}

// Uses the window's menu of styles if there is one, so that the menu marks the new style.
bool AppCliente::setStyle(QString const &szStyleName)
{
    VCApplication *pApp = GetApplication();
    if (!pApp || !isGuiThread())
        return false;
    // Null if there is no window or it has no such menu. The loop then walks an empty list, and
    // the style is set at the end.
    QMenu const *pMenu = GetMainWindow() ? GetMainWindow()->GetMenuEstilos() : nullptr;
    for (QAction *pAction : pMenu ? pMenu->actions() : QList<QAction *>()) {
        // An empty name looks for the entry whose data is true. Any other name must equal the text
        // exactly, so "fusion" doesn't match an entry called "Fusion".
        if (szStyleName.isEmpty() ? pAction->data().toBool() : pAction->text() == szStyleName) {
            pAction->trigger();
            return true;
        }
    }
    // Also reached when the menu exists but no entry fits, so a style that the menu lacks can
    // still be tried.
    return szStyleName.isEmpty() ? pApp->SetCurrentEstiloSistema() : pApp->SetCurrentEstilo(szStyleName, false);
}

// Empty if there is no application object.
QString AppCliente::style() const
{
    QString szEstilo;
    if (GetApplication())
        GetApplication()->GetNombreCurrentEstilo(szEstilo);
    return szEstilo;
}

QStringList AppCliente::styles() const { return QStyleFactory::keys(); }
