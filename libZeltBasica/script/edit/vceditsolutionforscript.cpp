#include "vceditsolutionforscript.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "model/vcmapobjeto.h"
#include "services/sessions/vcsitio.h"
#include "vceditprojectforscript.h"

VCEditSolutionForScript::VCEditSolutionForScript(VCSitio *pSitio, QObject *pParent)
    : VCEditForScript(pSitio, pParent)
    , m_pSitio(pSitio)
{
}

QObject *VCEditSolutionForScript::newProjectApp(QString const &szName) { return InitCaja(GetEstibador()->NewCajaAplicacion(m_pSitio), szName); }
QObject *VCEditSolutionForScript::newProjectDat(QString const &szName) { return InitCaja(GetEstibador()->NewCajaDatos(m_pSitio), szName); }

QObject *VCEditSolutionForScript::InitCaja(VCMapCaja *pCaja, QString const &szNombre)
{
    pCaja->m_bCreadaPorScript = true;
    pCaja->m_szNombre = szNombre;
    pCaja->m_szVersion = QStringLiteral("1.0");
    pCaja->AddIdioma(QLocale());
    pCaja->SetModified();
    auto *pProyecto = new VCEditProjectForScript(pCaja, this);
    connect(pProyecto, &VCEditProjectForScript::nuevoMapObjeto, this, &VCEditSolutionForScript::nuevoMapObjeto);
    connect(pProyecto, &VCEditProjectForScript::proyectoGuardado, this, &VCEditSolutionForScript::proyectoGuardado);
    return pProyecto;
}
