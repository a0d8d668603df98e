// Insertion points: forms and actions can declare that they belong into a form, menu or toolbar of another box.
#include "catalogue/forms/control.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/frames/insertaren.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/forms/subcontrol.h"
#include "model/vcmapobjeto.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "vcmapestibador.h"
#include <QScopeGuard>

using ETipo = EMITipoMapObjeto;

// Replaces each insertion point by one copy of it for each object that is declared for it.
// punto: returns the object that an entry refers to, or null. pon: makes a copy refer to another object.
template <typename Punto, typename Pon>
static void SustituyePuntos(VCMapObjeto *pContenedor, ETipo eEntrada, Punto punto, Pon pon)
{
    VCContenedorMapObjetos::Sublista const *pEntradas = pContenedor->GetSublista(eEntrada);
    if (!pEntradas)
        return;
    const VCContenedorMapObjetos::Sublista entradas = *pEntradas;
    int nLugar = 0;
    for (VCMapObjeto *pEntrada : entradas) {
        VCMapObjeto const *pPunto = punto(pEntrada);
        if (!pPunto || !pPunto->TieneEstilo(VCMapObjeto::PuntoInsercion)) {
            nLugar++;
            continue;
        }
        QList<VCMapObjeto const *> insertados;
        GetEstibador()->GetObjetosParaInsertarEn(pPunto->GetTipo(), pPunto->GetFullID(), insertados);
        for (VCMapObjeto const *pInsertado : qAsConst(insertados)) {
            VCMapObjeto *pNueva = pContenedor->InsertNewObjeto(eEntrada, nLugar++);
            pNueva->SetIgualA_Especial(*pEntrada);
            pon(pNueva, pInsertado, pInsertado->GetSubObjetoInsertarEn(pPunto->GetFullID()));
        }
        pContenedor->DeleteObjeto(pEntrada);
    }
}

static void SustituyeFormularios(VCMapObjeto *pControl)
{
    if (!ContieneSubformulariosControl(pControl))
        return;
    SustituyePuntos(pControl, ETipo::Subcontrol, GetMapObjetoFormularioSubcontrol,
                    [](VCMapObjeto *pNuevo, VCMapObjeto const *pFormulario, VCMapObjeto const *pInsertarEn) {
                        SetFormularioSubcontrol(pNuevo, pFormulario->GetFullID());
                        SetIconoSubcontrol(pNuevo, GetIconoFormulario(pFormulario));
                        pNuevo->SetNombres(pFormulario->GetNombres());
                        SetCondicionVisibleSubcontrol(pNuevo, GetCondicionVisibleInsertarEn(pInsertarEn));
                        SetFlagsTablasExtensionSubcontrol(pNuevo, GetFlagsTablasExtensionInsertarEn(pInsertarEn));
                        SetIconoAltaSubcontrol(pNuevo, GetIconoAltaInsertarEn(pInsertarEn));
                        SetIconoBajaSubcontrol(pNuevo, GetIconoBajaInsertarEn(pInsertarEn));
                    });
}

static void SustituyeAcciones(VCMapObjeto *pMenu)
{
    SustituyePuntos(pMenu, ETipo::LanzadorAction,
                    [](VCMapObjeto const *pLanzador) {
                        return GetEstiloLanzadorAction(pLanzador) == EMIEstiloLanzadorAction::Accion
                            ? GetEstibador()->GetObjeto(ETipo::Action, GetActionLanzadorAction(pLanzador)) : nullptr;
                    },
                    [](VCMapObjeto *pNuevo, VCMapObjeto const *pAccion, VCMapObjeto const *) { SetActionLanzadorAction(pNuevo, pAccion->GetFullID()); });
}

template <typename Hace>
static void CadaHijo(VCContenedorMapObjetos const *pContenedor, ETipo eTipo, Hace hace)
{
    if (VCContenedorMapObjetos::Subcaja const *pHijos = pContenedor->GetSubcaja(eTipo)) {
        for (VCMapObjeto *pHijo : *pHijos)
            hace(pHijo);
    }
}

// Only for programs that run applications, after loading the boxes. The development environment must not
// call it: the inserted entries would be saved.
void VCMapEstibador::ResolverPuntosDeInsercion()
{
    for (VCMapCajaAplicacion *pCaja : GetCajasAplicacion()) {
        const bool bLibre = !pCaja->m_bBloqueada;
        const auto alSalir = qScopeGuard([=] {
            if (bLibre)
                pCaja->QuitaBloqueo();
        });
        pCaja->m_bBloqueada = true;
        CadaHijo(pCaja, ETipo::Formulario, [](VCMapObjeto *pFormulario) { CadaHijo(pFormulario, ETipo::Control, SustituyeFormularios); });
        CadaHijo(pCaja, ETipo::Menu, SustituyeAcciones);
        CadaHijo(pCaja, ETipo::Toolbar, SustituyeAcciones);
    }
}
