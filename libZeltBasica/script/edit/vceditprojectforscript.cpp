#include "vceditprojectforscript.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "script/info/vcinfoobjectforscript.h"
#include "script/info/vcinfoprojectforscript.h"
#include "vceditfolderforscript.h"
#include "vceditobjectforscript.h"
#include "vceditscriptfileforscript.h"
#include "vceditscriptfolderforscript.h"

VCEditProjectForScript::VCEditProjectForScript(VCMapCaja *pCaja, QObject *pParent)
    : VCEditForScript(pCaja, pParent)
    , m_pCaja(pCaja)
{
}

VCEditProjectForScript::~VCEditProjectForScript() = default;

QObject *VCEditProjectForScript::projectInfo() const { return m_pCaja->GetProjectInfo(); }
void VCEditProjectForScript::setAlias(QString const &szAlias) { PonTexto(m_pCaja->m_szAlias, szAlias); }
void VCEditProjectForScript::setVersion(QString const &szVersion) { PonTexto(m_pCaja->m_szVersion, szVersion); }
void VCEditProjectForScript::setComments(QString const &szComments) { PonTexto(m_pCaja->m_szComentarios, szComments); }

void VCEditProjectForScript::PonTexto(QString &szDeLaCaja, QString const &szTexto)
{
    if (!m_pCaja->m_bBloqueada)
        return;
    szDeLaCaja = szTexto;
    m_pCaja->SetModified();
}

bool VCEditProjectForScript::save(bool bProtect)
{
    if (!m_pCaja->IsModified() || !m_pCaja->m_bBloqueada)
        return false;
    m_pCaja->RefreshNombreAndVersionCajasHeredadas();
    if (!GetEstibador()->SaveCaja(m_pCaja, bProtect))
        return false;
    emit proyectoGuardado(m_pCaja, bProtect);
    return true;
}

// Refuses circular inheritance, and boxes outside the registry, because the object of a script may own and delete them.
bool VCEditProjectForScript::addLegacyProject(QObject *pProjectInfo)
{
    auto const *pInfo = qobject_cast<VCInfoProjectForScript *>(pProjectInfo);
    VCMapCaja *pOtra = pInfo && pInfo->GetCaja() ? GetEstibador()->GetCaja(pInfo->id()) : nullptr;
    if (!m_pCaja->m_bBloqueada || !pOtra || pOtra == m_pCaja || m_pCaja->HeredasDeLaCaja(pOtra->m_szID)
        || pOtra->HeredasDeLaCaja_Recursivo(m_pCaja->m_szID))
        return false;
    m_pCaja->AddCajaHeredada(pOtra);
    return true;
}

// --- Objects and their folders -----------------------------------------------------------------------------------------

QObject *VCEditProjectForScript::newObject(int nType)
{
    if (!m_pCaja->m_bBloqueada || !VCInfoObjectForScript::EsTipo(nType) || !m_pCaja->EsTipoValidoParaContenerlo(EMITipoMapObjeto(nType)))
        return nullptr;
    VCMapObjeto *pObjeto = m_pCaja->NewObjeto(EMITipoMapObjeto(nType));
    emit nuevoMapObjeto(pObjeto);
    return new VCEditObjectForScript(pObjeto, this);
}

QObject *VCEditProjectForScript::newFolder(QString const &szName)
{
    if (!m_pCaja->m_bBloqueada)
        return nullptr;
    VCProyectoCarpeta *pCarpeta = m_pCaja->NewCarpetaProyecto();
    pCarpeta->m_szTitulo = szName;
    return new VCEditFolderForScript(pCarpeta, this);
}

void VCEditProjectForScript::setCurrentFolder(QObject *pProyectFolder)
{
    auto const *pCarpeta = qobject_cast<VCEditFolderForScript *>(pProyectFolder);
    if (!pCarpeta || !pCarpeta->GetCarpeta()->EresDescendienteDe(&m_pCaja->m_carpetaProyecto))
        return;
    m_pCaja->m_pItemProyectoActual = pCarpeta->GetCarpeta();
    m_pCaja->m_bItemProyectoActualEsObjeto = true;
}

// --- Files -------------------------------------------------------------------------------------------------------------

VCBankDir *VCEditProjectForScript::CarpetaDeScripts() const { return m_pCarpetaScripts ? m_pCarpetaScripts.data() : &m_pCaja->m_bankDir; }

QObject *VCEditProjectForScript::newScriptFile(QString const &szName)
{
    return SiSeDeja([&] { return new VCEditScriptFileForScript(CarpetaDeScripts()->NewItemFile(szName), this); });
}

QObject *VCEditProjectForScript::newScriptFolder(QString const &szName)
{
    return SiSeDeja([&] { return new VCEditScriptFolderForScript(CarpetaDeScripts()->NewItemDir(szName), this); });
}

void VCEditProjectForScript::setCurrentScriptFolder(QObject *pScriptFolder)
{
    if (auto const *pCarpeta = qobject_cast<VCEditScriptFolderForScript *>(pScriptFolder))
        m_pCarpetaScripts = pCarpeta->GetCarpeta();
}
