// Prepaid vouchers: the server adds up their payments. Also a function, a dynamic library,
// a filter (lupa) and an attached file.
#include "catalogue/data/traspasocampo.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/fichaextension.h"
#include "catalogue/grids/columna.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/integration/dllfuncion.h"
#include "catalogue/integration/dllfuncionparam.h"
#include "catalogue/processes/funcion.h"
#include "catalogue/views/lupa.h"
#include "muestras/muestra.h"

// n counts from 1 and may not exceed the three names. The count in muestraBonos, at the end, must
// keep to that.
static VCValoresTaller Bono(int n)
{
    static char const *const apszTitulares[] = {"Taxis del Duero", "Autoescuela Norte", "Repartos Vega"};
    return {{"NAME", QString::fromUtf8(apszTitulares[n - 1])}};
}

// Payments 1 to 6 go to vouchers 2, 3, 1, 2, 3 and 1, with amounts from 25 to 150. Voucher 1 thus
// gets 75 + 150 = 225, voucher 2 gets 125 and voucher 3 gets 175.
static VCValoresTaller Consumo(int n)
{
    return {{"BONOS", n % 3 + 1}, {"IMPORTE", 25 * n}};
}

static void CreaTablasBonos(VCMapCaja *pDatos)
{
    using T = EMITipoMapObjeto;
    VCMapObjeto *pBonos = Maestra(pDatos, "BONOS", "Bono|Voucher", "Bonos|Vouchers");
    CampoImporte(pBonos, "GASTADO", "Gastado|Spent");
    VCMapObjeto *pConsumos = NuevaTabla(pDatos, "CONSUMOS", "Consumo|Payment", "Consumos|Payments", EMITipoTabla::Historico);
    // Makes the field BONOS in the payments, on which the sum below, the form and the grid rely.
    // Both tables must exist by now.
    CrearEnlace(pBonos, pConsumos, true);
    CampoImporte(pConsumos, "IMPORTE", "Importe|Amount");

    // Keeps GASTADO in the voucher equal to the sum of its payments, which is why the sample
    // records of Bono give no value for it.
    SumaEnMaestro(pConsumos, "BONOS", "GASTADO", "#IMPORTE");

    // For servers that have an older version, in which this field was called EUROS.
    VCMapObjeto *pTraspaso = Nuevo(pConsumos, T::TraspasoCampo, "DE_EUROS");
    // The new field is given by identifier, the old one by its bare name, since the table has no
    // field EUROS here.
    pTraspaso->SetDataPropiedad(FilaTraspasoCampo::CampoNuevo, Id("IMPORTE"));
    pTraspaso->SetDataPropiedad(FilaTraspasoCampo::CampoViejo, QStringLiteral("EUROS"));
}

// The form shows the holder through an additional record: the voucher to which the payment points.
static VCMapObjeto *FormularioDeConsumo(VCMapCaja *pCaja)
{
    VCMapObjeto *pFormulario = Formulario(pCaja, "CONSUMOS", "F_CONSUMO", "Consumo|Payment");
    SetSiempreCuadroDeDialogoFormulario(pFormulario, true);
    // Follows the pointer field BONOS of the payment to the voucher and makes that record known to
    // the form as BONO.
    Nuevo(pFormulario, EMITipoMapObjeto::FichaExtension, "BONO")->SetDataPropiedad(FilaFichaExtension::CampoPuntero, Id("BONOS"));
    Filas filas(pFormulario, 420, 150);
    filas.Campo(EMITipoControl::EdicionNumerica, "#BONOS", 90);
    filas.Campo(EMITipoControl::EdicionNumerica, "#IMPORTE", 110);
    VCMapObjeto *pTitular = filas.Ancho(EMITipoControl::TextoEstatico, "", 24);
    // With this, #NAME is read from the voucher. Without it, the formula would be asked of the
    // payment that the form edits.
    SetIDFichaExtensionControl(pTitular, Id("BONO"));
    SetContenidoControl(pTitular, Formula("#NAME"));
    filas.AceptarYCancelar();
    return pFormulario;
}

// Creates a function. Returns the name by which formulas call it.
static QByteArray FuncionConIva(VCMapCaja *pCaja)
{
    // The argument of a call arrives in the variable BASE, so Parametro1 must name a variable of
    // this function. An amount of 100 returns 121.
    VCMapObjeto *pFuncion = Nuevo(pCaja, EMITipoMapObjeto::Funcion, "CON_IVA", "Con IVA|With VAT");
    Variable(pFuncion, "BASE", EMITipoVariable::Numerico, 2);
    pFuncion->SetDataPropiedad(FilaFuncion::Parametro1, Id("BASE"));
    Escribe(pFuncion, "SetDatoRetornoProceso | BASE * 1.21");
    return "fun:" + pFuncion->GetFullID().GetTexto().toUtf8();
}

// Describes the C function double cbrt(double) of the system's mathematics library. The types of
// the result and of the parameter must match that signature, or the call would pass wrong values.
// "cbrt" is the symbol in the library, while formulas use the identifier CBRT, which ends the
// returned name.
static QByteArray RaizCubica(VCMapCaja *pCaja)
{
    constexpr auto nDouble = static_cast<signed char>(EMITipoDatoDllFuncion::Double);
    VCMapObjeto *pLibreria = Nuevo(pCaja, EMITipoMapObjeto::Dll, "MATEMATICAS", "libm.so.6");
    VCMapObjeto *pFuncion = Nuevo(pLibreria, EMITipoMapObjeto::DllFuncion, "CBRT", "cbrt");
    pFuncion->SetDataPropiedad(FilaDllFuncion::Retorno, nDouble);
    Nuevo(pFuncion, EMITipoMapObjeto::DllFuncionParam, "X")->SetDataPropiedad(FilaDllFuncionParam::Tipo, nDouble);
    return "dll:" + pLibreria->GetFullID().GetTexto().toUtf8() + ".CBRT";
}

static void CreaBonos(VCMuestrario &m)
{
    CreaTablasBonos(m.pDatos);
    VCMapCaja *pCaja = m.pAplicacion;
    VCMapObjeto *pFormulario = FormularioDeConsumo(pCaja);
    VCMapObjeto *pRejilla = Rejilla(pCaja, "CONSUMOS", "REJ_CONSUMOS", "Consumos de bonos|Voucher payments");
    // One form serves for adding and for changing, so a new field in it appears in both.
    SetFormularioAltaRejilla(pRejilla, IdTotal(pFormulario));
    SetFormularioModificacionRejilla(pRejilla, IdTotal(pFormulario));
    Estira(Columna(pRejilla, "#BONOS.NAME", "Bono|Voucher", 230));
    SumaEnPie(Columna(pRejilla, "#IMPORTE", "Importe|Amount", 100, true));
    // FuncionConIva creates the function while this formula is put together, and its result is the
    // name to call. Call it once per box; another column can reuse the returned name.
    Columna(pRejilla, "formatNumber(" + FuncionConIva(pCaja) + "(#IMPORTE), 2, 1)", "Con IVA|With VAT", 100, true);
    SetFormatoNumericoCuerpoColumna(Columna(pRejilla, "#BONOS.GASTADO", "Gastado|Spent", 100, true), EMITipoFormatoNumerico::Local);

    VCMapObjeto *pTodos = Busqueda(pCaja, "CONSUMOS", "BUS_CONSUMOS", "Consumos|Payments", "BONOS");
    VCMapObjeto *pLupa = DeTabla(pCaja, EMITipoMapObjeto::Lupa, "CONSUMOS", "LUPA_GRANDES", "De más de 100|Above 100");
    // Strictly above 100: of the sample payments, the one of exactly 100 stays out, and those of
    // 125 and 150 remain.
    pLupa->SetDataPropiedad(FilaLupa::FormulaFiltro, Formula("#IMPORTE > 100"));
    m.Entrada("Fichas|Records", "VER_CONSUMOS", "Consumos de bonos|Voucher payments", {pTodos, pRejilla});
    // Same search and grid as the entry before, with the filter between them.
    m.Entrada("Fichas|Records", "VER_GRANDES", "Consumos de más de 100|Voucher payments above 100", {pTodos, pLupa, pRejilla});

    VCMapObjeto *pRaiz = Proceso(pCaja, "RAIZ_CUBICA", "Raíz cúbica de 1728, por una librería|Cube root of 1728, by a library");
    // 12 * 12 * 12 = 1728, so the message shows 12 if the library was called correctly.
    Escribe(pRaiz, "Mensaje | formatNumber(" + RaizCubica(pCaja) + "(1728), 0, 1)");
    m.Entrada("Conexiones|Connections", "VER_RAIZ_CUBICA", "Raíz cúbica de 1728, por una librería|Cube root of 1728, by a library", {pRaiz});

    Adjunto(pCaja, "CONDICIONES", "condiciones.txt", "Los bonos caducan al año de su compra.\n");
}

// Vouchers stand before payments because Consumo points to vouchers 1 to 3. Fewer vouchers would
// leave payments that point to none.
static const VCMuestra muestraBonos("bonos", CreaBonos, {{"BONOS", 3, Bono}, {"CONSUMOS", 6, Consumo}});
