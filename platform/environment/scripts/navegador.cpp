// Command in "Herramientas" that opens the web browser in a tab.
#include "frame/vcventanaentorno.h"
#include "web/vcwebview.h"

static void AddNavegador(VCVentanaEntorno &v)
{
    v.AddComando({VCComando::eHerramientas, 50, Drafton::tr("Navegador &web"), "tc_visorhtml", {}, VCComando::eSiempre,
                  [&v] { v.MDICreateVistaWeb(VCWebView::GetUrlHomeGuardada(), Drafton::tr("Navegador web"), true, false); }});
}

static const VCExtension extensionNavegador(450, AddNavegador);
