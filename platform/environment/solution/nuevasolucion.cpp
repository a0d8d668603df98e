// Creates a solution with the settings of its wizard.
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/frames/objetosestandar.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "shell/vcapplicationmap.h"
#include "wizards/solution/vcnuevasolucionwizard.h"

namespace {

// The new box inherits pDatos, unless null, and those boxes ticked in the wizard that it doesn't inherit through pDatos.
VCMapCaja *CreaCajaDePlantilla(VCSolucionAbierta &solucion, VCNuevaSolucionWizard &asistente, VCMapCaja *pCaja, QString const &szNombre,
                               VCMapCaja *pDatos)
{
    // Read here once because two later steps depend on it: which ticked boxes may be inherited,
    // and whether the standard frame is made.
    const bool bAplicacion = pCaja->m_eTipoCaja == VCMapCaja::CajaAplicacion;
    pCaja->m_szNombre = szNombre;
    asistente.GetIdiomasToCaja(pCaja);
    static_cast<VCApplicationMap *>(GetApplication())->SetIdiomasCaja(pCaja);        // language for its first texts
    if (pDatos)
        pCaja->AddCajaHeredada(pDatos);
    QList<VCMapCaja *> marcadas;
    asistente.GetCajasShared(marcadas);
    for (VCMapCaja const *pCabecera : qAsConst(marcadas)) {
        // A ticked data box is skipped if pDatos is given, because pDatos took it in its own call.
        // Any other ticked box is skipped unless the new box is an application box. Example: with
        // both templates and boxes D (data) and A (application) ticked, the first call adds D to
        // the data box and skips A; the second skips D and adds A.
        if (pCabecera->m_eTipoCaja == VCMapCaja::CajaDatos ? pDatos != nullptr : !bAplicacion)
            continue;
        // A ticked box that can't be loaded is left out, and the creation goes on without it.
        if (VCMapCaja *pBase = GetEstibador()->LoadCajaConRastreo(solucion.GetSitio(), pCabecera->m_szID, pCabecera->m_szNombre, nullptr))
            pCaja->AddCajaHeredada(pBase);
    }
    if (bAplicacion)
        mapwizard_createMarcoEstandar(pCaja, szNombre);
    // Callers must test for null, which means that the solution didn't take the box.
    return solucion.AddCaja(pCaja) ? pCaja : nullptr;
}

void NuevaSolucion(VCVentanaEntorno &v)
{
    VCSolucionAbierta &solucion = v.GetSolucion();
    VCNuevaSolucionWizard asistente(&v);
    asistente.AddServidores(GetEstibador()->m_aszServidores);
    asistente.SetServidor(solucion.GetServidor());
    asistente.OfreceLocal();
    // Crea() runs only after the wizard is accepted. A local solution is passed as an empty server
    // name.
    if (asistente.exec() != QDialog::Accepted
        || !solucion.Crea(asistente.GetNombre(), asistente.EsLocal() ? QString() : asistente.GetServidor(), asistente.EsShared()))
        return;
    VCMapCaja *pDatos = nullptr, *pAplicacion = nullptr;
    if (asistente.TienePlantillaConCajasDatos()) {
        pDatos = CreaCajaDePlantilla(solucion, asistente, GetEstibador()->NewCajaDatos(), asistente.GetNombreCaja1(), nullptr);
        // The application box would inherit the data box, so it isn't attempted without it.
        if (!pDatos)
            return;
    }
    if (asistente.TienePlantillaConCajasAplicacion()) {
        // The first name in the wizard belongs to the first box made, so an application box
        // without a data box takes name 1, not name 2.
        const QString szNombre = pDatos ? asistente.GetNombreCaja2() : asistente.GetNombreCaja1();
        pAplicacion = CreaCajaDePlantilla(solucion, asistente, GetEstibador()->NewCajaAplicacion(), szNombre, pDatos);
    }
    v.SetCajaActual(pDatos ? pDatos : pAplicacion);      // work begins with the tables
}

void AddNuevaSolucion(VCVentanaEntorno &v)
{
    v.AddComando({VCComando::eSolucion, 0, Drafton::tr("&Nueva solución..."), "tg_add", {}, VCComando::eSiempre,
                  [&v] { NuevaSolucion(v); }, {}, VCComando::eEnPortada});
    // The solution can ask for the same wizard through its signal. With the window as context, the
    // connection ends when the window is destroyed.
    QObject::connect(&v.GetSolucion(), &VCSolucionAbierta::nuevaPedida, &v, [&v] { NuevaSolucion(v); });
}

const VCExtension extensionNuevaSolucion(2, AddNuevaSolucion);
}
