// Handlers of a form's fields and buttons. When one fails, its changes are rolled back.
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/processes/eventoslot.h"
#include "muestras/muestra.h"

// If nothing is left for the next supplier, the script fails, and the amounts given to the others are rolled back.
static char const szScriptReparto[] = R"(
var mio = theRoot.dataView().root().content(), otros = todos("PROVEEDORES", "ID", "MUESTRASDAT"), queda = mio.fieldToDouble("SALDO");
for (var i = 0; i < otros.size(); i++) {
    if (otros.readAt(i).fieldToInt("ID") == mio.fieldToInt("ID"))
        continue;
    var otro = otros.readLockingAt(i);
    if (queda < 100)
        throw texto("No queda para ", "Nothing is left for ") + otro.fieldToString("NAME");
    otro.setField("SALDO", otro.fieldToDouble("SALDO") + 100);
    otro.modifyRegister();
    queda -= 100;
}
mio.setField("SALDO", queda);
theRoot.dataView().updateControls();
)";

// Runs when the balance loses the focus. Exactly 100 is accepted, the same limit that the sharing
// script applies before each supplier, so the two numbers must change together.
static char const szScriptSaldo[] = R"(
if (theRoot.dataView().root().content().fieldToDouble("SALDO") < 100)
    throw texto("Con menos de 100 no hay reparto", "Less than 100 can't be shared out");
)";

static void CreaManejadores(VCMuestrario &m)
{
    char const *pszNombre = "Proveedores, con guiones|Suppliers, with scripts";
    VCMapObjeto *pFormulario = Formulario(m.pAplicacion, "PROVEEDORES", "F_JS_PROVEEDOR", "Proveedor|Supplier");
    // Adds the style to those the form already has, instead of replacing them.
    pFormulario->SetEstilos(pFormulario->GetEstilos() | VCMapObjeto::BloqueoDuro);
    Filas filas(pFormulario, 460, 110);
    filas.Campo(EMITipoControl::EdicionAlfabetica, "#NAME");
    filas.Campo(EMITipoControl::EdicionNumerica, "#SALDO", 130);
    const auto conScript = [&](VCMapObjeto *pManejador, char const *pszScript) {
        SetLenguajeEventoSlot(pManejador, 1);
        SetFileScriptEventoSlot(pManejador, "#include \"" + m.pAplicacion->m_szID + "/js/comun.js\"\n" + QString::fromUtf8(pszScript));
        return pManejador;
    };
    // This handler keeps the language of the commands, so one form mixes both kinds. ED_NAME and
    // ED_SALDO are the controls of the two fields added above.
    Escribe(Manejador(pFormulario, "MAYUSCULAS", EMISignalEventoConnect::ValueChanged, "ED_NAME"), "ModificarCampo | NAME | upper(#NAME)");
    conScript(Manejador(pFormulario, "MIRA_SALDO", EMISignalEventoConnect::PierdeFoco, "ED_SALDO"), szScriptSaldo);
    // Has no signal of its own, because the button below runs it. With a balance of 250 and two
    // other suppliers, 250 goes to 150 and then to 50, which is kept. With a third one, 50 is less
    // than 100, so the script throws and the two amounts already given are undone.
    VCMapObjeto *pReparte = conScript(Nuevo(pFormulario, EMITipoMapObjeto::EventoSlot, "REPARTE"), szScriptReparto);
    filas.Botones({{"Repartir|Share out", pReparte}, {"Aceptar|OK", EMIComandosControl::Aceptar}, {"Cancelar|Cancel", EMIComandosControl::Cancelar}});

    VCMapObjeto *pRejilla = Rejilla(m.pAplicacion, "PROVEEDORES", "REJ_JS_PROVEEDORES", pszNombre);
    SetFormularioModificacionRejilla(pRejilla, IdTotal(pFormulario));
    Estira(Columna(pRejilla, "#NAME", "Nombre|Name", 230));
    SetFormatoNumericoCuerpoColumna(Columna(pRejilla, "#SALDO", "Saldo|Balance", 110, true), EMITipoFormatoNumerico::Local);
    m.Entrada("Scripts", "JS_PROVEEDORES", pszNombre, {De(EMITipoMapObjeto::Busqueda, "BUS_PROVEEDORES"), pRejilla});
}

// By name this example would come before the two it needs. "scripts" writes comun.js, and the list
// of requirements puts both first.
static const VCMuestra muestraManejadores("manejadores", CreaManejadores, {}, {"proveedores", "scripts"});
