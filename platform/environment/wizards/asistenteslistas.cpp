// Wizards "Nuevo formulario", "Nueva rejilla" and "Nuevo gráfico".
#include "boxes/vcmapcaja.h"
#include "frame/vcventanaentorno.h"
#include "model/vcmapobjdetabla.h"
#include "project/objetosproyecto.h"
#include "wizards/form/vcnuevoformulariowizard.h"
#include "wizards/lists/vcnuevarejillawizard.h"
#include "wizards/lists/vcnuevochartwizard.h"

// Returns the current object if it is a table, otherwise its table.
static VCIdentificadorRef GetTablaPropuesta(VCVentanaEntorno const &v)
{
    // The selected object isn't judged itself, but the main object it belongs to. With nothing
    // selected this is null, and the steps below then lead to an empty reference.
    VCMapObjeto const *pObjeto = v.GetObjetoActual() ? v.GetObjetoActual()->GetObjetoPrincipal() : nullptr;
    if (pObjeto && pObjeto->GetTipo() == EMITipoMapObjeto::Tabla)
        return pObjeto->GetFullID();
    // The cast also accepts null and gives null for a class not tied to a table, so both cases end
    // in the empty reference, which proposes no table.
    auto const *pDeTabla = dynamic_cast<VCMapObjDeTabla const *>(pObjeto);
    return pDeTabla ? pDeTabla->GetTablaAsociada() : VCIdentificadorRef();
}

static void NuevoFormulario(VCVentanaEntorno &v)
{
    // CreaYAbre() supplies the box and receives the new object. Null means that the wizard was
    // cancelled. The wizard lives only inside the lambda, so the object it returns must not depend
    // on it.
    CreaYAbre(v, [&v](VCMapCaja *pCaja) {
        VCNuevoFormularioWizard asistente(pCaja, GetTablaPropuesta(v), true, &v);
        return asistente.exec() == QDialog::Accepted ? asistente.CreateFormulario() : nullptr;
    });
}

static void NuevaRejilla(VCVentanaEntorno &v)
{
    CreaYAbre(v, [&v](VCMapCaja *pCaja) {
        // The proposed table is read when the command runs, so it follows the selection of that
        // moment and not the one at registration.
        VCNuevaRejillaWizard asistente(pCaja, GetTablaPropuesta(v), true, &v);
        return asistente.exec() == QDialog::Accepted ? asistente.GetNewRejilla() : nullptr;
    });
}

static void NuevoChart(VCVentanaEntorno &v)
{
    CreaYAbre(v, [&v](VCMapCaja *pCaja) {
        // Unlike the two wizards above, this one gets no proposed table, so the selection has no
        // effect on it.
        VCNuevoChartWizard asistente(pCaja, &v);
        return asistente.exec() == QDialog::Accepted ? asistente.CreateChart() : nullptr;
    });
}

static void AddAsistentesListas(VCVentanaEntorno &v)
{
    using C = VCComando;
    // Shared by the three commands, which each keep a copy. It reads the current box without
    // checking for null, so it relies on eCajaEditable being tested first. In a data box all three
    // stay off.
    const auto enAplicacion = [&v] { return v.GetCajaActual()->m_eTipoCaja == VCMapCaja::CajaAplicacion; };
    v.AddComando({C::eObjeto, 30, Drafton::tr("Nuevo &formulario..."), "mo_formulario", {}, C::eCajaEditable, [&v] { NuevoFormulario(v); },
                  enAplicacion, C::eEnBarra | C::eEnPortada});
    v.AddComando({C::eObjeto, 40, Drafton::tr("Nue&va rejilla..."), "mo_rejilla", {}, C::eCajaEditable, [&v] { NuevaRejilla(v); },
                  enAplicacion, C::eEnBarra | C::eEnPortada});
    // Has no placement flags, unlike the two commands above, which also ask for the bar and the
    // start page.
    v.AddComando({C::eObjeto, 50, Drafton::tr("Nuevo &gráfico..."), "mo_chart", {}, C::eCajaEditable, [&v] { NuevoChart(v); },
                  enAplicacion});
}

static const VCExtension extensionAsistentesListas(410, AddAsistentesListas);
