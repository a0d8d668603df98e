// Web pages as views of the window.
#include "catalogue/frames/action.h"
#include "controls/vcviewpvc.h"
#include "model/vcmapobjeto.h"
#include "shell/vcgestorrecursos.h"
#include "vcventanacliente.h"
#include "web/vcwebview.h"

VCViewDezAzodaz *VCVentanaCliente::AbreWeb(QUrl const &url, QString const &szTitulo, bool bInspector)
{
    auto *pWeb = new VCWebView(true);
    if (bInspector)
        pWeb->MuestraInspector();
    pWeb->load(url);
    auto *pView = new VCViewDezAzodazGenerico;
    pView->InitWidget(pWeb);
    pView->m_szTitulo = !szTitulo.isEmpty() ? szTitulo : !url.host().isEmpty() ? url.host() : tr("Página web");
    pView->m_icono = QIcon(GetGestorRecursos()->GetPathResource(QStringLiteral("tc_visorhtml"), 0));
    AddView(pView);
    return pView;
}

// The address is the text of the action's constant; without one, the browser's home page.
void VCVentanaCliente::AbrePaginaDeAction(VCMapObjeto const *pAction)
{
    VCMapObjeto const *pConstante = GetIDObjetoComandoAction(pAction).GetMapObjeto();
    AbreWeb(pConstante ? VCWebView::GeneraUrlOk(pConstante->GetNombre()) : VCWebView::GetUrlHomeGuardada(), pAction->GetNombre(),
            GetComandoAction(pAction) == EMIComandoAction::PaginaWebConInspector);
}
