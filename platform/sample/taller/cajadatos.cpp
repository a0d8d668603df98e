/*
 * Defines the data model of the workshop: static tables, tables with their fields and indexes, the
 * links between them, and a trigger that guards the deletion of orders. CreaTablas() does this in
 * one pass, and hands the pointer of a finished table to the calls that create its dependents, so
 * masters come before the tables that refer to them. CreaEstados() also draws a coloured dot for
 * each order state. Forms, formulas and scripts refer to tables, fields and indexes by their
 * identifiers as text, so the compiler won't notice if one is renamed here alone.
 */
#include "cajastaller.h"
#include "piezas/piezas.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/data/trigger.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/tablaestaticaitem.h"
#include <QPainter>

static QImage Bola(QColor const &color)
{
    QImage imagen(32, 32, QImage::Format_ARGB32);
    // A new QImage holds uninitialised pixels, so it has to be cleared before painting.
    imagen.fill(Qt::transparent);
    QPainter pintor(&imagen);
    pintor.setRenderHint(QPainter::Antialiasing);
    pintor.setPen(QPen(Qt::white, 4));                                           // visible in a selected row
    pintor.setBrush(color);
    // The pen is centred on the outline, so it adds 2 pixels on each side: the circle from 3 to 29
    // covers 1 to 31 and isn't cut off by the 32-pixel image.
    pintor.drawEllipse(3, 3, 26, 26);
    return imagen;
}

static VCMapObjeto *CreaEstados(VCMapCaja *pCaja)
{
    // The keys are also written as literals below: "A" is the initial state of an order, and "F"
    // stops its deletion. Change them together.
    VCMapObjeto *pEstados = Estatica(pCaja, "ESTADOS", "Estados", {{"A", "Abierta"}, {"C", "En curso"}, {"T", "Terminada"}, {"F", "Facturada"}});
    // Colours are paired with the items by position, and the loop doesn't check the index. A new
    // state therefore needs a colour here at the same position, or the loop reads past the end of
    // the array.
    const QColor aColores[] = {QColor(214, 69, 65), QColor(235, 162, 41), QColor(66, 150, 88), QColor(90, 110, 140)};
    int i = 0;
    for (VCMapObjeto *pItem : *pEstados->GetSublista(EMITipoMapObjeto::TablaEstaticaItem)) {
        // The drawing's identifier is derived from the item's: an item "C" gets "ESTADO_C".
        const QByteArray baID = "ESTADO_" + pItem->GetIdentificador().GetBytes();
        SetIDDibujoTablaEstaticaItem(pItem, Dibujo(pCaja, baID, Bola(aColores[i++]))->GetFullID());
    }
    return pEstados;
}

void CreaTablas(VCMapCajaDatos *pCaja)
{
    VCMapObjeto const *pEstados = CreaEstados(pCaja);
    VCMapObjeto const *pProvincias = Estatica(pCaja, "PROVINCIAS", "Provincias",
        {{"0", "Madrid"}, {"1", "Toledo"}, {"2", "Segovia"}, {"3", "Ávila"}, {"4", "Cuenca"}, {"5", "Soria"}, {"6", "Burgos"}, {"7", "León"}});
    VCMapObjeto const *pTiposIva = Estatica(pCaja, "TIPOSIVA", "Tipos de IVA", {{"G", "21 %"}, {"R", "10 %"}, {"S", "4 %"}});

    VCMapObjeto *pClientes = NuevaTabla(pCaja, "CLIENTES", "Cliente", "Clientes");
    CrearCampoCodigo(pClientes, EMIModoGenerarClaves::SiguienteAlUltimo)->SetNombre("Código");
    CrearCampoNombre(pClientes)->SetNombre("Nombre");
    Campo(pClientes, EMITipoCampo::Alfa40, "NIF", "NIF", 6);                     // 3 characters in 2 bytes
    Campo(pClientes, EMITipoCampo::AlfaLatin1, "TELEFONO", "Teléfono", 20);
    CrearCampoPunteroEstatica(pClientes, pProvincias)->SetNombre("Provincia");
    // The initial content is a formula, so it gives the date on which a client is added, not the
    // date on which the box was built.
    Campo(pClientes, EMITipoCampo::Fecha, "FECHA_ALTA", "Fecha de alta")->SetDataPropiedad(FilaCampo::ContenidoInicial, Formula("today()"));
    CampoImporte(pClientes, "LIMITE", "Límite de crédito");
    Campo(pClientes, EMITipoCampo::Booleano, "ACTIVO", "Activo")->SetDataPropiedad(FilaCampo::ContenidoInicial, Formula("1"));
    CampoObjeto(pClientes, EMITipoCampoObjeto::Dibujo, "FOTO", "Foto");
    CampoObjeto(pClientes, EMITipoCampoObjeto::Texto, "NOTAS", "Notas");
    CrearIndiceCodigo(pClientes)->SetNombre("Código");
    CrearIndiceNombre(pClientes)->SetNombre("Nombre");
    // The index accepts each key once, so two clients can't have the same NIF.
    Indice(pClientes, EMITipoIndice::ClaveUnica, {"NIF"})->SetNombre("NIF");
    CrearIndicePalabras(pClientes)->SetNombres(Nombres("Palabras|Words"));
    CrearIndiceTrozos(pClientes)->SetNombres(Nombres("Trozos de palabras|Parts of words"));

    // A table that extends clients with data that only companies have.
    VCMapObjeto *pFiscales = NuevaTabla(pCaja, "FISCALES", "Datos fiscales", "Datos fiscales", EMITipoTabla::MaestroExtension, pClientes);
    // No code is generated, because a record here takes the code of the client that it extends.
    CrearCampoCodigo(pFiscales, EMIModoGenerarClaves::No)->SetNombre("Cliente");
    Campo(pFiscales, EMITipoCampo::Alfa128, "RAZON", "Razón social", 28);
    // With 3 characters in 2 bytes, 16 bytes hold the 24 characters of a Spanish IBAN.
    Campo(pFiscales, EMITipoCampo::Alfa40, "IBAN", "IBAN", 16);
    CrearIndiceCodigo(pFiscales);

    VCMapObjeto *pVehiculos = NuevaTabla(pCaja, "VEHICULOS", "Vehículo", "Vehículos", EMITipoTabla::SubMaestro, pClientes);
    CrearCampoCodigo(pVehiculos, EMIModoGenerarClaves::SiguienteAlUltimo)->SetNombre("Código");       // after the client's code
    CrearCampoNombre(pVehiculos)->SetNombre("Modelo");
    Campo(pVehiculos, EMITipoCampo::Alfa40, "MATRICULA", "Matrícula", 6);
    Campo(pVehiculos, EMITipoCampo::Numerico, "KM", "Kilómetros");
    CampoObjeto(pVehiculos, EMITipoCampoObjeto::Dibujo, "FOTO", "Foto");
    CrearIndiceCodigo(pVehiculos);
    Indice(pVehiculos, EMITipoIndice::ClaveUnica, {"MATRICULA"});
    // Keys consist of the client and then the plate, so one client's vehicles are adjacent. The
    // order form names this index as POR_CLIENTE, hence the fixed identifier.
    Indice(pVehiculos, EMITipoIndice::AceptaRepetidas, {"CLIENTES", "MATRICULA"})->SetIdentificadorOnly(Id("POR_CLIENTE"), true);

    VCMapObjeto *pArticulos = NuevaTabla(pCaja, "ARTICULOS", "Artículo", "Artículos");
    CrearCampoCodigo(pArticulos, EMIModoGenerarClaves::SiguienteAlUltimo)->SetNombre("Código");
    CrearCampoNombre(pArticulos)->SetNombre("Nombre");
    Campo(pArticulos, EMITipoCampo::AlfaLatin1, "CODBAR", "Código de barras", 13);
    Campo(pArticulos, EMITipoCampo::AlfaLatin1, "REFPROV", "Referencia|Reference", 13);      // equal length: they share an index
    CampoImporte(pArticulos, "PRECIO", "Precio");
    CrearCampoPunteroEstatica(pArticulos, pTiposIva)->SetNombre("IVA");
    CampoObjeto(pArticulos, EMITipoCampoObjeto::Dibujo, "FOTO", "Foto");
    CrearIndiceCodigo(pArticulos);
    CrearIndiceNombre(pArticulos);
    // One article is entered under two separate keys, its barcode and its supplier reference, so a
    // search in this index can find it by either.
    VCMapObjeto *pClaves = Indice(pArticulos, EMITipoIndice::MultiplesClaves, {"CODBAR", "REFPROV"});
    pClaves->SetIdentificadorOnly(Id("CLAVES"), true);
    // Must equal the number of fields in the index's list above.
    pClaves->SetDataPropiedad(FilaIndice::NumeroDeClaves, static_cast<unsigned char>(2));

    VCMapObjeto *pOrdenes = NuevaTabla(pCaja, "ORDENES", "Orden", "Órdenes");
    CrearCampoCodigo(pOrdenes, EMIModoGenerarClaves::SiguienteAlUltimo)->SetNombre("Código");
    CrearEnlace(pVehiculos, pOrdenes, true);                                     // also adds a pointer to the vehicle's client
    VCMapObjeto *pFecha = Campo(pOrdenes, EMITipoCampo::Fecha, "FECHA", "Fecha");
    pFecha->SetDataPropiedad(FilaCampo::ContenidoInicial, Formula("today()"));
    VCMapObjeto *pEstado = CrearCampoPunteroEstatica(pOrdenes, pEstados);
    pEstado->SetNombre("Estado");
    // The inner quotes make this a text constant in the formula. Without them, A would be read as
    // a name.
    pEstado->SetDataPropiedad(FilaCampo::ContenidoInicial, Formula("\"A\""));
    CampoImporte(pOrdenes, "TOTAL", "Total", 4);
    CampoObjeto(pOrdenes, EMITipoCampoObjeto::TextoEnriquecido, "OBSERVACIONES", "Observaciones");
    CrearIndiceCodigo(pOrdenes)->SetNombre("Código");
    Indice(pOrdenes, EMITipoIndice::AceptaRepetidas, {"FECHA"})->SetNombre("Fecha");

    VCMapObjeto *pLineas = NuevaTabla(pCaja, "LINEAS", "Línea", "Líneas", EMITipoTabla::Historico);
    CrearEnlace(pOrdenes, pLineas, true);
    CrearEnlace(pArticulos, pLineas, true);
    Campo(pLineas, EMITipoCampo::Numerico, "CANTIDAD", "Cantidad");
    // The article only supplies the initial price. The line has its own PRECIO, and the amount
    // below is calculated from that one.
    CampoImporte(pLineas, "PRECIO", "Precio")->SetDataPropiedad(FilaCampo::ContenidoInicial, Formula("#ARTICULOS.PRECIO"));
    // A discount above 100 would make the factor (100 - DTO) negative, and with it the amount.
    Campo(pLineas, EMITipoCampo::Numerico, "DTO", "Descuento", 1)->SetDataPropiedad(FilaCampo::Maximo, 100.0);
    VCMapObjeto *pImporte = Campo(pLineas, EMITipoCampo::FormulaNumerica, "IMPORTE", "Importe");
    pImporte->SetDataPropiedad(FilaCampo::Decimales, static_cast<unsigned char>(2));
    // For 3 units at 20.00 with a discount of 10, this gives 3 * 20 * 90 / 100 = 54.00. The
    // rounding agrees with the 2 decimals set above.
    pImporte->SetDataPropiedad(FilaCampo::Formula, Formula("round(#CANTIDAD * #PRECIO * (100 - #DTO) / 100, 2)"));
    // Totals the amounts in the order: lines of 54.00 and 12.50 give a TOTAL of 66.50.
    SumaEnMaestro(pLineas, "ORDENES", "TOTAL", "#IMPORTE");

    // Runs before an order is deleted. An invoiced order is refused with a message; for others the
    // lines are loaded and deleted first, so that none remain without their order. The two
    // conditions exclude each other, which keeps the lines of an invoiced order when its deletion
    // is refused.
    Escribe(CrearTriggerTabla(pOrdenes, EMITipoTrigger::BajaAnterior), R"(
        If | #ESTADOS = "F"
            Mensaje | )" + Bilingue("Una orden facturada no puede eliminarse.|An invoiced order can't be deleted.") + R"(
            SetRetornoProcesoNo
        If | #ESTADOS ! "F"
            CargarHistorico | LINEAS
                RecorrerListaEliminandoFichas)");
}
