// The report designer in the running application. Each report is a file of the user. One menu entry edits it, another one
// shows its preview. If the file doesn't exist, it is written from a constant. The files lie beside the caches, because each
// address of a server has a cache of its own.
#include "muestras/muestra.h"

static char const szInformeEnBlancoXml[] = R"X(<VERadizo version="2.20.1" name="Líneas" type="report">
<options><pagesize>A4</pagesize><fontname>Inter</fontname><fontsize>10</fontsize></options>
<pageheader height="20"/><details><detail id="Detail1" height="10"/></details><pagefooter height="10"/>
</VERadizo>)X";

static void EntradaDeDiseno(VCMuestrario &m, QByteArray const &baID, char const *pszNombre, QByteArray const &baFichero,
                            VCMapObjeto const *pInicial, QByteArray const &baInstrucciones)
{
    VCMapObjeto *pProceso = Proceso(m.pAplicacion, baID, pszNombre);
    Variable(pProceso, "SENDA", EMITipoVariable::Alfabetico);
    Variable(pProceso, "OK", EMITipoVariable::Booleano);
    Escribe(pProceso, "SetVariableLocal | SENDA | sysCacheClientPath + \"../" + baFichero + "\"\n"
                      "ExisteFichero | SENDA | OK\n"
                      "If | OK = 0\n"
                      "  FicheroAbrir | F | SENDA | 2 | OK\n"
                      "    FicheroGrabarLinea | F | ~" + pInicial->GetFullID().GetBytes() + " | OK\n" + baInstrucciones);
    m.Entrada("Informes|Reports", "VER_" + baID, pszNombre, {pProceso});
}

static void CreaMuestraDisenador(VCMuestrario &m)
{
    VCMapObjeto const *pFactura = De(EMITipoMapObjeto::Constante, "XML_FACTURA");
    VCMapObjeto const *pEnBlanco = Nuevo(m.pAplicacion, EMITipoMapObjeto::Constante, "XML_EN_BLANCO", szInformeEnBlancoXml);
    const QByteArray baEdita = "InformePersonalizableEditar | SENDA";
    const QByteArray baMuestra = "\n  InformePersonalizablePrevisualizar | 1 | SENDA";
    EntradaDeDiseno(m, "DISENAR_FACTURA", "Diseñar mi factura|Design my invoice", "mi_factura.vrz", pFactura, baEdita);
    EntradaDeDiseno(m, "MI_FACTURA", "Mi factura de la orden 4|My invoice for order 4", "mi_factura.vrz", pFactura,
                    "CargarLista | ORDENES | ID | 4" + baMuestra + R"( | "empresa:Taller Hermanos Ruiz")");
    EntradaDeDiseno(m, "DISENAR_LINEAS", "Diseñar mi informe de líneas|Design my order lines report", "mis_lineas.vrz", pEnBlanco, baEdita);
    EntradaDeDiseno(m, "MIS_LINEAS", "Mi informe de líneas|My order lines report", "mis_lineas.vrz", pEnBlanco,
                    "CargarLista | LINEAS | ORDENES" + baMuestra);
}

static const VCMuestra muestraDisenador("diseñador de informes", CreaMuestraDisenador, {}, {"personalizables"});
