/*
 * Walks a path of names from a view to a control inside it. ResolverRutaControl() uses up the
 * leading parts to find the view that holds the target, and hands back the last part as an
 * identifier. GetControlDeRuta() and GetControlPVCDeRuta() then look that up in the view found,
 * the first for a widget, the second for a view.
 */
#include "rutascontrol.h"
#include "catalogue/forms/control.h"
#include "formblock/vcpvcontrolblocformularios.h"
#include "forms/vcpvcontrolformulario.h"
#include "multiview/vcpvcontrolmultivista.h"

// Follows the first part of the path. If it names a container of pages, also the second part, which names the page.
static VCPVControl *PasoDeFormulario(VCPVControlFormulario &formulario, QStringList &partes)
{
    // The caller's loop runs only with two parts or more, so the second takeFirst() below has one
    // to take.
    const int nControl = formulario.LocalizaControl(VCIdentificadorPrimario(partes.takeFirst()));
    if (nControl < 0)
        return nullptr;
    VCMapObjeto const *pControl = formulario.GetMapControl(nControl);
    if (ContieneSubformulariosControl(pControl))
        return formulario.GetSubFormulario(nControl, formulario.LocalizaSubFormulario(nControl, VCIdentificadorPrimario(partes.takeFirst())));
    // After an ordinary control the walk stays in the same form: for "A.B" with A a button, B is
    // looked up in the form that holds A.
    switch (GetTipoControl(pControl)) {
    case EMITipoControl::AreaDeScroll: return formulario.GetFormularioScrollArea(nControl);
    case EMITipoControl::VistaDeDatos: return formulario.GetControlPVC(nControl);
    default: return &formulario;
    }
}

// Returns the form of a form block, whatever name the path has for it. Null if pVista isn't a form
// block, or if the path doesn't begin at a form.
static VCPVControl *FormularioDeBloc(VCPVControl const *pDesde, VCPVControl const *pVista)
{
    auto const *pBloc = qobject_cast<VCPVControlBlocFormularios const *>(pVista);
    return pBloc && pDesde->GetTipo() == VCPVControl::DataViewForm ? pBloc->GetFormulario() : nullptr;
}

// A step removes at least one part, so the loop ends. A path of one part returns pDesde itself.
VCPVControl *ResolverRutaControl(VCPVControl *pDesde, QString const &szRuta, VCIdentificadorPrimario &idUltimo)
{
    QStringList partes;
    PartirIDCampo(szRuta, partes);
    VCPVControl *pVista = pDesde;
    while (pVista && partes.size() > 1) {
        if (auto *pFormulario = qobject_cast<VCPVControlFormulario *>(pVista)) {
            pVista = PasoDeFormulario(*pFormulario, partes);
            continue;
        }
        const QString szParte = partes.takeFirst();
        auto const *pMultiVista = qobject_cast<VCPVControlMultiVista *>(pVista);
        pVista = pMultiVista ? pMultiVista->GetPVCHijo(szParte) : FormularioDeBloc(pDesde, pVista);
    }
    // Also empty if the last two parts named a container and its page: "A.B" then leaves nothing,
    // and the page's form is itself the target.
    idUltimo = pVista && !partes.isEmpty() ? VCIdentificadorPrimario(partes.first()) : VCIdentificadorPrimario();
    return pVista;
}

QWidget *GetControlDeRuta(VCPVControl *pDesde, QString const &szRuta)
{
    VCIdentificadorPrimario id;
    VCPVControl *pVista = ResolverRutaControl(pDesde, szRuta, id);
    if (auto const *pMultiVista = qobject_cast<VCPVControlMultiVista *>(pVista))
        return pMultiVista->GetPVCHijo(id.GetTexto());
    auto *pFormulario = qobject_cast<VCPVControlFormulario *>(pVista);
    // Either a form block, whose form is the result whatever the last part says, or null.
    if (!pFormulario)
        return FormularioDeBloc(pDesde, pVista);
    return id.IsEmpty() && pDesde->GetTipo() == VCPVControl::DataViewForm ? pFormulario : pFormulario->GetControl(id);
}

// Unlike GetControlDeRuta(), returns null for a path that ends in a form block.
VCPVControl *GetControlPVCDeRuta(VCPVControl *pDesde, QString const &szRuta)
{
    VCIdentificadorPrimario id;
    VCPVControl *pVista = ResolverRutaControl(pDesde, szRuta, id);
    if (auto const *pMultiVista = qobject_cast<VCPVControlMultiVista *>(pVista))
        return pMultiVista->GetPVCHijo(id.GetTexto());
    auto *pFormulario = qobject_cast<VCPVControlFormulario *>(pVista);
    if (!pFormulario)
        return nullptr;
    return id.IsEmpty() && pDesde->GetTipo() == VCPVControl::DataViewForm ? pFormulario : pFormulario->GetControlPVC(id);
}
